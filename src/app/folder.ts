// Files in the firm folder, as records of the desktop program hold them. Paths are written with the German folder
// names. Computers that share a firm join in here: what is written goes to the others, what is missing comes from them.

import type { Content, KxNative } from "../core/channels.ts";
import { host } from "./host.ts";

export interface FolderSync {
  put(path: string): unknown;
  /** The file from another computer, written into the firm folder; nothing when none has it. */
  fetch(path: string): Promise<Uint8Array<ArrayBuffer> | null>;
  remove(path: string): unknown;
}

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

export async function readFile(path: string): Promise<Uint8Array<ArrayBuffer> | null> {
  return (await bridge().readFile(path)) ?? (await sync?.fetch(path)) ?? null;
}

export async function deleteFile(path: string): Promise<void> {
  await bridge().deleteFile(path);
  sync?.remove(path);
}

/** Opens a file with the system's program for it; one that could do harm is shown in its folder. */
export async function openFile(path: string): Promise<void> {
  if (sync && !(await bridge().exists(path))) await sync.fetch(path);
  const answer = await bridge().openFile(path);
  if (typeof answer === "string") throw new Error(answer);
}
