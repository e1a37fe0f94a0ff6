// What later rooms bring into the editor. Until one is there, what it would do is not offered.

import type { Doc } from "../../../core/documents/doc.ts";
import type { Measured } from "../../../core/documents/editing/assemble.ts";
import type { Site } from "../../../core/sites/site.ts";

export interface Joins {
  // Online acceptance
  isChangedOnline(offer: Doc): boolean;
  /** `then` runs after every change of the link. */
  shareOnline(offer: Doc, then: () => unknown): unknown;

  // Sites and plans
  newSite(preset: Partial<Site>, then: (site: Site) => unknown): unknown;
  takeMeasured(siteId: string): Measured | null;
}

export const joins: Partial<Joins> = {};

export function join(parts: Partial<Joins>): void {
  Object.assign(joins, parts);
}
