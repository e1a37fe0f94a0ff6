// What the desktop host tells about the firm's folder. In the browser there is none.

import type { Lang } from "../core/base/i18n.ts";
import type { RootInfo } from "../core/channels.ts";
import { host } from "./host.ts";

export let info: RootInfo | null = null;

/** The program runs without it: a failure goes to the console only. */
export async function load(): Promise<void> {
  info = (await host()?.info().catch(logged)) ?? null;
}

/** Names the firm's folders in a language, as long as the firm has no data. */
export async function nameFolders(lang: Lang): Promise<void> {
  const bridge = host();
  if (!bridge) return;
  const done = await bridge.initFolders(lang).catch(logged);
  if (done !== undefined) await load();
}

function logged(error: unknown): undefined {
  console.error(error);
}
