// What a firm keeps across restarts, under a few keys: in the host's database file, in the browser's database, or
// as the last resort in its small string storage. Everything but "meta" is encrypted before it comes here.

import { b64ToBytes } from "../../core/base/bytes.ts";
import { createQueue } from "../../core/base/queue.ts";
import { isRecord } from "../../core/base/records.ts";
import { JsonBytes } from "../../core/base/wire.ts";
import type { Blob64, Meta } from "../../core/data/meta.ts";
import { codeOf, Failure, type FailureCode } from "../../core/failures.ts";
import { host } from "../base/host.ts";
import {
  changeValue,
  deleteDatabase,
  deleteValues,
  HOLDER,
  openDatabase,
  readValue,
  refuseOvertaken,
  takeDatabase,
  writeValues,
} from "../base/idb.ts";
import type { Sealed } from "../base/sec.ts";

export type Mode = "file" | "idb" | "local";

export interface Stored {
  meta: Meta;
  data: Sealed;
  /** The database as it was at the first login of the day. */
  data_prev: Sealed;
  /** The database that a backup has taken the place of, until somebody signs in. */
  replaced: Sealed;
  /** When the version was written that has taken the place of a damaged database, until somebody knows. */
  olderFrom: string;
  /** The mark of the last damage: a name that the host makes up, in a browser its time. What lacks it is older. */
  damage: string;
  /** Where the browser writes its automatic backups. */
  backupDir: FileSystemDirectoryHandle;
  /** Bytes of photos, plans and stored files; the desktop has them in the firm folder. */
  [media: `${"photo" | "plan" | "file"}:${string}`]: Blob64;
}

/** A key without a value is deleted. */
export type Entries = { [Key in keyof Stored]?: Stored[Key] | JsonBytes<Blob> | null };

export let mode: Mode = "local";
/** The name of the browser's. */
let database = "";
let prefix = "kx:";

const IN_DATABASE = "idb";

/** On the desktop the host's store always belongs to the firm that is active there. */
export async function open(firm: { id: string; db?: string } = { id: "main" }): Promise<Mode> {
  prefix = prefixOf(firm.id);
  mode = host() ? "file" : await openBrowser(firm.db ?? databaseName(firm.id));
  return mode;
}

function prefixOf(firmId: string): string {
  return firmId === "main" ? "kx:" : `kx:${firmId}:`;
}

export function databaseName(firmId: string): string {
  return firmId === "main" ? "pelmor" : `pelmor-${firmId}`;
}

/**
 * A firm stays where it was set up. Otherwise a database that fails to open once, or works again after a while,
 * would show an empty program in place of the firm.
 */
async function openBrowser(name: string): Promise<Mode> {
  if (readItem("meta") !== null) return "local";
  try {
    await openDatabase(name);
    database = name;
    return "idb";
  } catch (error) {
    if (readItem(IN_DATABASE) !== null) throw explain(error);
    return "local";
  }
}

/** Whether a firm was ever set up in this browser. */
export function isSetUp(firmId: string): boolean {
  const keys = [IN_DATABASE, "meta"];
  return keys.some((key) => localStorage.getItem(prefixOf(firmId) + key) !== null);
}

/** Tells where the firm is while its database can't be asked. */
function markDatabase(hasFirm: boolean): void {
  try {
    if (hasFirm) localStorage.setItem(prefix + IN_DATABASE, "1");
    else localStorage.removeItem(prefix + IN_DATABASE);
  } catch {
    // Without the small storage nobody would look for a firm there.
  }
}

function readItem(key: string): string | null {
  try {
    return localStorage.getItem(prefix + key);
  } catch {
    return null;
  }
}

/** The browser's database, for a worker that writes there itself. */
export function databaseInUse(): { database: string; holder?: string } | undefined {
  return mode === "idb" ? { database, holder } : undefined;
}

// ---- The window that has the firm ----

/** This window's name, once it has the firm. */
let holder: string | undefined;
let overtaken = () => {};

/**
 * Whatever an older window still writes is refused from now on: one that was halted may wake up at any moment. On the
 * desktop there is only one.
 */
export async function take(window: string): Promise<void> {
  if (mode === "idb") await takeDatabase(database, window);
  if (mode === "local") localStorage.setItem(prefix + HOLDER, window);
  holder = window;
}

/** `run` hears that a newer window has taken the firm, as soon as this one tries to write. */
export function onOvertaken(run: () => void): void {
  overtaken = run;
}

export async function get<Key extends keyof Stored>(key: Key): Promise<Stored[Key] | undefined> {
  return ((await read(key)) ?? undefined) as Stored[Key] | undefined;
}

/** The firm's encrypted database. The host says by itself what is wrong with its file. */
export function readData(): Promise<Sealed | undefined> {
  const stored = get("data");
  return mode === "file" ? stored : stored.catch(unreadable);
}

export function unreadable(cause: unknown): never {
  throw new Failure("firm:unreadable", "", { cause });
}

async function read(key: string): Promise<unknown> {
  switch (mode) {
    case "file":
      return host()?.storeGet(key);
    case "idb":
      return readValue(database, key);
    case "local": {
      const item = localStorage.getItem(prefix + key);
      return item ? JSON.parse(item) : undefined;
    }
  }
}

/** Each browser tells it at length in its own way. */
const REASONS: readonly (readonly [RegExp, FailureCode])[] = [
  // Chromium calls it an "IOError" when a firm's data find no room on the disk.
  [/quota|no_space|full disk|write blobs/i, "file:full"],
  [/io ?error/i, "file:broken"],
];

/** The host explains its disk itself. */
function explain(error: unknown): unknown {
  const code = REASONS.find(([told]) => told.test(String(error)))?.[1];
  return code && mode !== "file" ? new Failure(code, "", { cause: error }) : error;
}

const queue = createQueue();

/** Writes land in the order of their calls: a small one never overtakes a large one and is then undone by it. */
export function inTurn(run: () => Promise<void>): Promise<void> {
  return queue(run).catch((error) => {
    if (codeOf(error) === "firm:elsewhere") overtaken();
    throw explain(error);
  });
}

export function putAll(entries: Entries): Promise<void> {
  return inTurn(() => write(entries));
}

async function write(entries: Entries): Promise<void> {
  switch (mode) {
    case "file": {
      const { backupDir: _, ...rest } = entries;
      const pairs = Object.entries(rest).map(([key, value]) => [key, value ?? null]);
      await host()?.storePutAll(Object.fromEntries(pairs));
      return;
    }
    case "idb":
      await writeValues(database, Object.fromEntries(Object.entries(entries).map(asBytes)), holder);
      if ("meta" in entries) markDatabase(Boolean(entries.meta));
      return;
    case "local":
      writeItems(await Promise.all(Object.entries(entries).map(itemOf)));
  }
}

function asBytes([key, value]: [string, unknown]): [string, unknown] {
  const isDatabase = isRecord(value) && typeof value.ct === "string" && !MEDIA.test(key);
  return [key, isDatabase ? { ...value, ct: new Blob([b64ToBytes(String(value.ct))]) } : value];
}

/** Without a text it is deleted. */
type Item = readonly [name: string, text: string | null];

async function itemOf([key, value]: [string, Entries[keyof Entries]]): Promise<Item> {
  const name = prefix + key;
  if (value instanceof JsonBytes) return [name, await value.bytes.text()];
  // A folder can't be written down.
  const isFolder = typeof value === "object" && value !== null && "kind" in value;
  const isNothing = value === undefined || value === null || isFolder;
  return [name, isNothing ? null : JSON.stringify(value)];
}

/** Whole or not at all: a database without the keys that were to come with it would never open again. */
function writeItems(changed: readonly Item[]): void {
  refuseOvertaken(readItem(HOLDER), holder);
  const items: Item[] = holder ? [...changed, [prefix + HOLDER, holder]] : [...changed];
  const before = items.map(([name]): Item => [name, localStorage.getItem(name)]);
  try {
    setItems(items);
  } catch (error) {
    for (const [name] of items) localStorage.removeItem(name);
    setItems(before);
    throw error;
  }
}

function setItems(items: readonly Item[]): void {
  for (const [name, text] of items) if (text === null) localStorage.removeItem(name);
  for (const [name, text] of items) if (text !== null) localStorage.setItem(name, text);
}

export function put<Key extends keyof Stored>(key: Key, value: Stored[Key] | null): Promise<void> {
  return putAll({ [key]: value } as Entries);
}

/** For windows that don't have the firm: what another has made of the record meanwhile stays. */
export function changeMeta(change: (meta: Meta) => void): Promise<void> {
  return inTurn(async () => {
    if (mode === "idb") return changeValue(database, "meta", (meta) => change(meta as Meta));
    const meta = await get("meta");
    if (!meta) return;
    change(meta);
    await write({ meta });
  });
}

const FIRM: Entries = {
  meta: null,
  data: null,
  data_prev: null,
  replaced: null,
  backupDir: null,
  olderFrom: null,
  damage: null,
};
const MEDIA = /^(photo|plan|file):/;

/** Deletes everything of the open firm. On the desktop the files in the firm folder stay. */
export function clear(): Promise<void> {
  return inTurn(async () => {
    if (mode === "idb") {
      await deleteValues(database, holder);
      markDatabase(false);
      return;
    }
    await write(FIRM);
    if (mode !== "local") return;
    // The names of the first firm's items begin like those of every other.
    const items = Object.keys(localStorage).filter((item) => item.startsWith(prefix));
    for (const item of items) {
      if (MEDIA.test(item.slice(prefix.length))) localStorage.removeItem(item);
    }
  });
}

/** Deletes what the demo firm keeps in this browser, while another firm is open. */
export async function removeDemo({ id, db = databaseName(id) }: { id: string; db?: string }) {
  const text = localStorage.getItem(`${prefixOf(id)}meta`);
  const meta = text ? JSON.parse(text) : await readValue(db, "meta").catch(() => "unreadable");
  // Somebody may have restored his own backup there.
  if (meta && !meta.demo) return;
  const items = Object.keys(localStorage).filter((item) => item.startsWith(prefixOf(id)));
  for (const item of items) localStorage.removeItem(item);
  // A browser without databases has none of it either.
  await deleteDatabase(db).catch(console.warn);
}

/** Asks the browser not to clear this storage when space runs out. */
export async function persist(): Promise<boolean> {
  if (mode === "file") return true;
  try {
    return (await navigator.storage?.persist?.()) ?? false;
  } catch {
    return false;
  }
}

export async function estimate(): Promise<StorageEstimate | undefined> {
  if (mode === "file") return undefined;
  try {
    return await navigator.storage?.estimate?.();
  } catch {
    return undefined;
  }
}
