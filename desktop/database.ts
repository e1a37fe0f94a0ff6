// The database of the active firm: one file of keys, read once and written whole with every change.

import { isRecord } from "../src/core/base/records.ts";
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

const ELSEWHERE: Failure =
  "Die Daten dieser Firma wurden inzwischen auf einem anderen Computer geändert oder aus einer Kopie zurückgeholt. Bitte melden Sie sich ab und wieder an.";

const HEAD = /^{"format":"pelmor-store","v":1,"savedAt":"([^"]*)"/;
const HEAD_LENGTH = 100;

/** One call at a time: callers queue. */
export class Database {
  readonly #place: Place;
  #store: Store | null = null;
  /** When the version on the disk was saved. A write that failed may have reached it all the same. */
  readonly #known = new Set<string>();

  constructor(place: Place) {
    this.#place = place;
  }

  async get(key: string): Promise<JsonBytes | null> {
    const json = (await this.readStore()).get(key);
    return json ? new JsonBytes(json) : null;
  }

  async putAll(entries: Record<string, unknown>): Promise<void> {
    const store = new Map(await this.readStore());
    await this.refuseOutdated();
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
    this.#known.clear();
  }

  /** For whoever begins with the firm: computers may share its folder on a network drive. */
  async catchUp(): Promise<void> {
    // A drive that is away for a moment is told by the next write.
    if (this.#store && (await this.#isOutdated().catch(() => false))) this.forget();
  }

  /** What came there from another computer or out of a copy must not be replaced by what is known here. */
  async refuseOutdated(): Promise<void> {
    if (await this.#isOutdated()) throw new Error(ELSEWHERE);
  }

  async #isOutdated(): Promise<boolean> {
    const savedAt = await this.#savedAt();
    return savedAt !== undefined && !this.#known.has(savedAt);
  }

  /** When the file on the disk was written; unknown for one that is missing or damaged. */
  async #savedAt(): Promise<string | undefined> {
    const head = await this.#place.disk.readHead(await this.#place.file(), HEAD_LENGTH);
    return HEAD.exec(head?.toString() ?? "")?.[1];
  }

  async readStore(): Promise<Store> {
    if (this.#store) return this.#store;
    const { disk } = this.#place;
    const file = await this.#place.file();
    const savedAt = await this.#savedAt();
    const kept = await disk.readKept(file, parseStore);
    if (kept === "damaged") {
      throw new Error(`${DAMAGED}: ${file}`);
    }
    if (kept === "missing") await this.#place.mayBeNew();
    if (savedAt) this.#known.add(savedAt);
    this.#store = kept === "missing" ? new Map() : kept.value;
    return this.#store;
  }

  async #writeStore(store: Store): Promise<void> {
    const { disk, file, now } = this.#place;
    const savedAt = new Date(now()).toISOString();
    this.#known.add(savedAt);
    const head = `{"format":"pelmor-store","v":1,"savedAt":"${savedAt}","keys":`;
    const content = [Buffer.from(head), ...joinMembers(store), Buffer.from("}")];
    await disk.write(await file(), content, { keepPrevious: true });
    this.#known.clear();
    this.#known.add(savedAt);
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
