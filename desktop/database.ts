// The database of the active firm: one file of keys, read once and written whole with every change.

import { isRecord } from "../src/core/base/util.ts";
import { JsonBytes } from "../src/core/base/wire.ts";
import type { Failure } from "../src/core/failures.ts";
import type { Disk } from "./files.ts";
import type { FirmFolder } from "./folders.ts";
import { joinMembers, members, parseOutline, toJson } from "./json.ts";

/** Each value as its JSON text, the way it came and goes. */
type Store = ReadonlyMap<string, Uint8Array>;

interface Place {
  disk: Disk;
  /** Asked anew each time: the folder's name may change. */
  file: () => Promise<string>;
  /** Fails when the firm can't be without a database. */
  mayBeNew: () => Promise<void>;
  now: () => number;
}

const DAMAGED: Failure =
  "Die Datenbank dieser Firma ist beschädigt, ihre vorige Fassung auch. Es wurde nichts verändert. Verschieben Sie beide Dateien, starten Sie Pelmor neu und stellen Sie die letzte Tagessicherung wieder her. Die Dateien liegen hier";

/** One call at a time: callers queue. */
export class Database {
  readonly #place: Place;
  #store: Store | null = null;

  constructor(place: Place) {
    this.#place = place;
  }

  async get(key: string): Promise<JsonBytes | null> {
    const json = (await this.readStore()).get(key);
    return json ? new JsonBytes(json) : null;
  }

  async putAll(entries: Record<string, unknown>): Promise<void> {
    const store = new Map(await this.readStore());
    for (const [key, value] of Object.entries(entries)) {
      if (value === null || value === undefined) store.delete(key);
      else store.set(key, toJson(value));
    }
    await this.#writeStore(store);
    this.#store = store;
  }

  /** The next request reads the file of the firm that is active then. */
  forget(): void {
    this.#store = null;
  }

  async readStore(): Promise<Store> {
    if (this.#store) return this.#store;
    const { disk } = this.#place;
    const file = await this.#place.file();
    const kept = await disk.readKept(file, parseStore);
    if (kept === "damaged") {
      throw new Error(`${DAMAGED}: ${file}`);
    }
    if (kept === "missing") await this.#place.mayBeNew();
    this.#store = kept === "missing" ? new Map() : kept.value;
    return this.#store;
  }

  async #writeStore(store: Store): Promise<void> {
    const { disk, file, now } = this.#place;
    const savedAt = new Date(now()).toISOString();
    const head = `{"format":"pelmor-store","v":1,"savedAt":"${savedAt}","keys":`;
    const content = [Buffer.from(head), ...joinMembers(store), Buffer.from("}")];
    await disk.write(await file(), content, { keepPrevious: true });
  }
}

/** Whether a folder holds more than sample data. What can't be read may be anything. */
export async function holdsFirm(disk: Disk, folder: FirmFolder): Promise<boolean> {
  const file = await folder.findDatabase();
  if (!file) return false;
  const store = await disk.readKept(file, parseStore);
  const meta = typeof store === "object" && store.value.get("meta");
  return !(meta && JSON.parse(String(meta))?.demo);
}

function parseStore(bytes: Buffer): Store | null {
  const content = parseOutline(bytes);
  if (!isRecord(content) || !isRecord(content.keys)) return null;
  return members(members(bytes).get("keys") as Buffer);
}
