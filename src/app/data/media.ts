// Photos, plans and stored files: the database holds their records, the bytes lie beside it, in the firm folder on the
// desktop and encrypted in the store in the browser. Backups of a browser carry those bytes.

import { isRecord } from "../../core/base/records.ts";
import type { FirmData } from "../../core/data/firm.ts";
import type { Blob64 } from "../../core/data/meta.ts";
import { host } from "../base/host.ts";
import { readOnly } from "../base/roles.ts";
import { decryptBytes, encryptBytes } from "../base/sec.ts";
import { dataKey, firm } from "../base/state.ts";
import { deleteFile, readFile, writeFile } from "./folder.ts";
import { flush, save } from "./saving/index.ts";
import { get, put, putAll } from "./store.ts";

export interface MediaRecord {
  id: string;
  title?: string;
  /** Path in the firm folder; absent in the browser. */
  rel?: string;
}

/** Lists every record of a kind, with the path that the desktop gives one from a browser. */
type Source = (data: FirmData) => readonly { record: MediaRecord; path: string }[];

/** Also the members of a backup file. */
export type MediaName = "photos" | "plans" | "files";
export const MEDIA_NAMES: readonly MediaName[] = ["photos", "plans", "files"];

/** What the keys of the store begin with. */
const KEYS = { photos: "photo", plans: "plan", files: "file" } as const;

const sources = new Map<MediaName, Source>();

export function addMedia(name: MediaName, source: Source): void {
  sources.set(name, source);
}

export function mediaKey(name: MediaName, id: string) {
  return `${KEYS[name]}:${id}` as const;
}

/** On the desktop the record already names its path. */
export async function writeMedia(
  name: MediaName,
  { id, rel }: MediaRecord,
  content: Uint8Array<ArrayBuffer>,
): Promise<void> {
  if (rel) await writeFile(rel, content);
  else await put(mediaKey(name, id), await encryptBytes(dataKey(), content));
}

/** Nothing when the bytes are missing. */
export async function readMedia(
  name: MediaName,
  { id, rel }: MediaRecord,
): Promise<Uint8Array<ArrayBuffer> | null> {
  if (host()) return rel ? readFile(rel) : null;
  const blob = await get(mediaKey(name, id));
  return blob ? decryptBytes(dataKey(), blob) : null;
}

/**
 * Deletes the bytes of a record that is gone, as soon as the stored firm doesn't name them any more: after a failed save
 * the record comes back. A failure leaves a file behind, and nothing else.
 */
export async function removeMedia(name: MediaName, { id, rel }: MediaRecord): Promise<void> {
  // The record of one who only reads would come back without its bytes.
  if (readOnly() || !(await stored())) return;
  try {
    if (!host()) await put(mediaKey(name, id), null);
    else if (rel) await deleteFile(rel);
  } catch (error) {
    console.error(error);
  }
}

let asked: Promise<boolean> | undefined;

/** What goes at once waits for one save: a failing disk isn't tried again for each file. */
function stored(): Promise<boolean> {
  asked ??= Promise.resolve().then(() => {
    asked = undefined;
    return flush();
  });
  return asked;
}

/** Record id → encrypted bytes. Nothing on the desktop and when there are none. */
export async function exportMedia(name: MediaName): Promise<Record<string, Blob64> | undefined> {
  if (host()) return undefined;
  const found: Record<string, Blob64> = {};
  for (const { record } of sources.get(name)?.(firm()) ?? []) {
    const blob = await get(mediaKey(name, record.id));
    if (blob) found[record.id] = blob;
  }
  return Object.keys(found).length > 0 ? found : undefined;
}

/**
 * Takes the bytes out of a backup. The desktop can only put them where they belong when somebody has signed in: until
 * then they wait, as they are, in the firm folder.
 */
export async function importMedia(name: MediaName, blobs: unknown): Promise<void> {
  if (!isRecord(blobs)) return;
  const known = Object.entries(blobs).filter(([id]) => /^[\w-]+$/.test(id));
  if (!host()) {
    await putAll(
      Object.fromEntries(known.map(([id, blob]) => [mediaKey(name, id), blob as Blob64])),
    );
    return;
  }
  for (const [id, blob] of known) await writeFile(waitingRoom(name, id), JSON.stringify(blob));
}

function waitingRoom(name: MediaName, id: string): string {
  return `Daten/Wiederherstellung/${KEYS[name]}-${id}.json`;
}

let settling: Promise<void> = Promise.resolve();

/** After a sign-in on the desktop: bytes out of a browser's backup become files of the firm folder. */
export function settleMedia(): void {
  settling = settleAll().catch(console.error);
}

/** What the records name and no place holds: a backup of the desktop program carries no files. */
export async function missingMedia(): Promise<string[]> {
  await settling;
  const missing: string[] = [];
  for (const [name, source] of sources) {
    for (const { record, path } of source(firm())) {
      const { id, title, rel = path } = record;
      const isThere = (await host()?.exists(rel)) ?? (await get(mediaKey(name, id)));
      if (!isThere) missing.push(title || rel.slice(rel.lastIndexOf("/") + 1));
    }
  }
  return missing;
}

async function settleAll(): Promise<void> {
  if (!host() || readOnly()) return;
  const settled: string[] = [];
  for (const [name, source] of sources) {
    for (const { record, path } of source(firm())) {
      if (record.rel) continue;
      const waiting = waitingRoom(name, record.id);
      // One that is damaged must not keep the others waiting.
      if (await settle(waiting, path).catch(console.error)) {
        record.rel = path;
        settled.push(waiting);
      }
    }
  }
  if (settled.length === 0) return;
  save();
  if (await flush()) for (const waiting of settled) await deleteFile(waiting);
}

async function settle(waiting: string, path: string): Promise<boolean> {
  const text = await readFile(waiting);
  if (!text) return false;
  const blob: Blob64 = JSON.parse(new TextDecoder().decode(text));
  await writeFile(path, await decryptBytes(dataKey(), blob));
  return true;
}
