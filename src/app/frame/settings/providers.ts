// Tabs and cards of the settings that other domains fill.

import type { ComponentType } from "preact";

/** "mail" and "cloud" are tabs; "banner" is a card of the firm's tab. */
export type Place = "mail" | "cloud" | "banner";

const providers = new Map<Place, ComponentType>();

export function provide(place: Place, content: ComponentType): void {
  providers.set(place, content);
}

export function providerOf(place: Place): ComponentType | undefined {
  return providers.get(place);
}

let openExport: (() => unknown) | undefined;

/** The dialog that makes the tax advisor's files; its card stands in the settings as soon as there is one. */
export function setDatevExport(open: () => unknown): void {
  openExport = open;
}

export function datevExport(): (() => unknown) | undefined {
  return openExport;
}
