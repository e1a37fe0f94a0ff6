// Files in the firm folder, as records of the desktop program hold them. Paths are written with the German folder
// names. Computers that share a firm join in here: what is written goes to the others, what is missing comes from them.

import type { Lang } from "../../core/base/i18n.ts";
import type { Content, KxNative, RootInfo } from "../../core/channels.ts";
import { Failure, type FailureCode } from "../../core/failures.ts";
import { host } from "../base/host.ts";
import { signal } from "../base/signal.ts";

// ---- What the host tells about the folder ----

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

/** Where a file lies, as the user finds it on this computer. */
export function winPath(path: string): string {
  const { root = "", folders = {} } = info ?? {};
  const separator = root.includes("\\") ? "\\" : "/";
  const parts = path.split("/");
  const file = parts.pop() ?? "";
  const places = parts.map((part) => (Object.hasOwn(folders, part) ? folders[part] : part));
  return [root, ...places, file].join(separator);
}

// ---- Its files ----

export interface FolderSync {
  put(path: string): unknown;
  /** The file from another computer, written into the firm folder; nothing when none has it. */
  fetch(path: string): Promise<Uint8Array<ArrayBuffer> | null>;
  remove(path: string): unknown;
}

/** Files have come that were missing when they were asked for. */
export const arrived = signal();

let sync: FolderSync | undefined;

export function setFolderSync(other: FolderSync | undefined): void {
  sync = other;
}

function bridge(): KxNative {
  const found = host();
  if (!found) throw new Error("The browser has no firm folder.");
  return found;
}

/** Answers where the file lies on this computer. */
export async function writeFile(path: string, content: Content): Promise<string> {
  const place = await bridge().writeFile(path, content);
  sync?.put(path);
  return place;
}

export function hasFile(path: string): Promise<boolean> {
  return bridge().exists(path);
}

export async function readFile(path: string): Promise<Uint8Array<ArrayBuffer> | null> {
  return (await bridge().readFile(path)) ?? (await sync?.fetch(path)) ?? null;
}

export async function deleteFile(path: string): Promise<void> {
  await bridge().deleteFile(path);
  sync?.remove(path);
}

/**
 * Opens a file with the system's program for it; one that could do harm is shown in its folder. The system would blame
 * that program for a file that no computer has.
 */
export async function openFile(path: string, missing: FailureCode = "file:gone"): Promise<void> {
  if (!(await hasFile(path)) && !(await sync?.fetch(path))) throw new Failure(missing);
  await bridge().openFile(path);
}

export async function show(path: string): Promise<void> {
  await host()?.showFile(path);
}

/** A folder inside the firm folder, or that folder itself. */
export async function openRoot(path = ""): Promise<void> {
  await host()?.openRoot(path);
}
