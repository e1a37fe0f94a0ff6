// The database of the active firm: one file of keys, read once and written whole with every change.

import { randomBytes } from "node:crypto";
import { crc32 } from "node:zlib";
import { isRecord } from "../src/core/base/records.ts";
import { JsonBytes } from "../src/core/base/wire.ts";
import { codeOf, Failure } from "../src/core/failures.ts";
import { type Disk, ifBroken, previousOf } from "./files.ts";
import type { FirmFolder } from "./folders.ts";
import { joinMembers, members, parseOutline, toJson } from "./json.ts";
import { alone } from "./lock.ts";

/** Each value as its JSON text, the way it came and goes. */
type Values = ReadonlyMap<string, Uint8Array>;

interface Store {
  values: Values;
  /**
   * Its checksum was right, or the page, which alone can read the data, has written them. A file of an older program
   * has none: until then it may be damaged, and replaces nothing.
   */
  isProven: boolean;
  /** As JSON text. */
  savedAt?: Uint8Array | undefined;
  /** The version before a damaged one, which stays in the file until the first write: every start finds it there. */
  isOlder?: boolean;
}

interface Place {
  disk: Disk;
  /** Asked anew each time: the folder's name may change. */
  file: () => Promise<string>;
  /** Fails when the folder of a firm that had data is gone. */
  refuseLost: () => Promise<void>;
  hadData: () => boolean;
  now: () => number;
}

const VERSION = 1;

/** Tells one saved state from every other: computers may save in the same millisecond. */
const HEAD = /^{"format":"pelmor-store","v":\d+,"savedAt":"[^"]*"(,"mark":"[^"]*")?/;
const HEAD_LENGTH = 120;

/** The last member holds the checksum of everything before it. */
const sumOf = (pieces: readonly Uint8Array[]) =>
  pieces
    .reduce((sum, piece) => crc32(piece, sum), 0)
    .toString(16)
    .padStart(8, "0");
const TAIL = /^,"sum":"([0-9a-f]{8})"}$/;
const TAIL_LENGTH = ',"sum":"00000000"}'.length;

/** One call at a time: callers queue. */
export class Database {
  readonly #place: Place;
  #store: Store | null = null;
  /** How the file on the disk begins. A write that failed may have reached it all the same. */
  readonly #known = new Set<string>();
  /** Whether the file was there and whole when it was last read or written. */
  #isOnDisk = false;
  /** The files that the next write keeps aside. */
  #damaged: string[] = [];

  constructor(place: Place) {
    this.#place = place;
  }

  async get(key: string): Promise<JsonBytes | null> {
    const json = (await this.readStore()).values.get(key);
    return json ? new JsonBytes(json) : null;
  }

  async putAll(entries: Record<string, unknown>): Promise<void> {
    const before = await this.readStore().catch((error) => {
      // A backup: a whole firm may take the place of one that can't be read.
      if (codeOf(error) === "firm:damaged" && entries.meta && entries.data) return null;
      throw error;
    });
    const values = new Map(before?.values);
    for (const [key, value] of Object.entries(entries)) {
      if (value === null || value === undefined) values.delete(key);
      else values.set(key, toJson(value));
    }
    const store = { values, isProven: before?.isProven || "data" in entries };
    await this.#writeStore(store, !before || Boolean(before.isOlder));
    this.#store = store;
  }

  /**
   * For a page that can't open the data: without a checksum only a password tells that they are damaged. False when there
   * is no version before them.
   */
  async goBack(): Promise<boolean> {
    const { disk } = this.#place;
    const file = await this.#place.file();
    const { isProven, isOlder } = await this.readStore();
    if (isProven || isOlder || !(await disk.exists(file))) return false;
    const bytes = await disk.read(previousOf(file));
    const previous = bytes && parseStore(bytes);
    if (!previous || isWithoutFirm(previous)) return false;
    await this.refuseOutdated();
    this.#store = this.#older(file, previous);
    return true;
  }

  /**
   * Two keys tell of the damage, from the first write on in the file itself. The page deletes `olderFrom` when somebody has
   * read of it; `damage` stays, and tells backups and the exchange with other computers from those before it.
   */
  #older(damaged: string, { values, isProven, savedAt = toJson("") }: Store): Store {
    this.#damaged = [damaged];
    // Of two damages that nobody has read of, the first one's time holds.
    const marked = new Map([["olderFrom", savedAt], ...values]);
    marked.set("damage", toJson(randomBytes(6).toString("base64url")));
    return { values: marked, isProven, isOlder: true };
  }

  /** The next request reads the file of the firm that is active then. */
  forget(): void {
    this.#store = null;
    this.#known.clear();
    this.#isOnDisk = false;
    this.#damaged = [];
  }

  /** For whoever begins with the firm: computers may share its folder on a network drive. */
  async catchUp(): Promise<void> {
    // A drive that is away for a moment is told by the next write.
    if (this.#store && (await this.#isOutdated().catch(() => false))) this.forget();
  }

  /** What came there from another computer or out of a copy must not be replaced by what is known here. */
  async refuseOutdated(): Promise<void> {
    if (await this.#isOutdated()) throw new Failure("firm:changed");
  }

  async #isOutdated(): Promise<boolean> {
    const head = await this.#readHead();
    return head !== undefined && !this.#known.has(head);
  }

  /** Nothing for a file that is missing or damaged. */
  async #readHead(): Promise<string | undefined> {
    const reading = this.#place.disk.readHead(await this.#place.file(), HEAD_LENGTH);
    const wasWhole = this.#store && !this.#store.isOlder;
    const head = await (wasWhole ? reading : reading.catch(ifBroken));
    return HEAD.exec(head?.toString() ?? "")?.[0];
  }

  /** Gone or damaged since it was read: the version before it is older than what is known here. */
  async #isLost(file: string): Promise<boolean> {
    if (!this.#isOnDisk || (await this.#readHead())) return false;
    // Another computer may be replacing it at this moment.
    return alone(this.#place.disk, file, async () => !(await this.#readHead()));
  }

  async #isWhole(file: string): Promise<boolean> {
    const bytes = await this.#place.disk.read(file).catch(ifBroken);
    return Boolean(bytes && parseStore(bytes)?.isProven);
  }

  async readStore(): Promise<Store> {
    if (this.#store) return this.#store;
    const { disk } = this.#place;
    const file = await this.#place.file();
    const head = await this.#readHead();
    const reading = disk.readKept(file, parseStore, isWithoutFirm);
    let kept = (await reading.catch(ifBroken)) ?? "damaged";
    if (kept === "missing") {
      await this.#place.refuseLost();
      if (this.#place.hadData()) kept = "damaged";
    }
    if (head) this.#known.add(head);
    this.#isOnDisk = Boolean(head);
    this.#damaged = kept === "damaged" ? [file, previousOf(file)] : [];
    if (kept === "damaged") throw new Failure("firm:damaged", file);
    if (kept === "missing") this.#store = { values: new Map(), isProven: true };
    else this.#store = kept.isOlder ? this.#older(file, kept.value) : kept.value;
    return this.#store;
  }

  async #writeStore({ values, isProven }: Store, isOlder: boolean): Promise<void> {
    const { disk, now } = this.#place;
    // Somebody may have renamed the firm's folder by now: begun anew, it would lie in two places.
    await this.#place.refuseLost();
    const file = await this.#place.file();
    const isOverDamage = isOlder || (await this.#isLost(file));
    const savedAt = new Date(now()).toISOString();
    const mark = isProven ? `,"mark":"${randomBytes(6).toString("base64url")}"` : "";
    const head = `{"format":"pelmor-store","v":${VERSION},"savedAt":"${savedAt}"${mark}`;
    const content = [Buffer.from(`${head},"keys":`), ...joinMembers(values)];
    content.push(Buffer.from(isProven ? `,"sum":"${sumOf(content)}"}` : "}"));
    this.#known.add(head);
    // In place of one that has disappeared, an empty one tells of the damage if this write is cut off.
    if (isOverDamage) await disk.create(file, "");
    // A write that stops half-way may leave the version before alone: nothing is lost then.
    this.#isOnDisk &&= isOverDamage;
    await disk.write(file, content, {
      keepPrevious: isProven && !isOverDamage,
      last: async (land) => {
        for (; this.#damaged[0]; this.#damaged.shift()) {
          await disk.copyAside(this.#damaged[0]).catch(ifBroken);
        }
        await alone(disk, file, async () => {
          // Only the reading was: a drive was ill for a moment, or what this computer remembered of the file.
          if (isOverDamage && (await this.#isWhole(file))) this.#known.clear();
          await this.refuseOutdated();
          await land();
        });
      },
    });
    this.#known.clear();
    this.#known.add(head);
    this.#isOnDisk = true;
  }
}

/** Whether a folder holds more than sample data. What can't be read may be anything. */
export async function holdsFirm(disk: Disk, folder: FirmFolder): Promise<boolean> {
  const file = await folder.findDatabase();
  if (!file) return false;
  const store = await disk.readKept(file, parseStore, isWithoutFirm);
  const meta = typeof store === "object" && store.value.values.get("meta");
  return !(meta && JSON.parse(String(meta))?.demo);
}

/** Damage can make a firm disappear from a file without a checksum that is otherwise whole. */
function isWithoutFirm({ values, isProven }: Store): boolean {
  return !isProven && !(values.has("meta") && values.has("data"));
}

function parseStore(bytes: Buffer): Store | null {
  const end = bytes.length - TAIL_LENGTH;
  const sum = end > 0 && TAIL.exec(bytes.toString("latin1", end))?.[1];
  const isWhole = sum ? sum === sumOf([bytes.subarray(0, end)]) : isRecord(parseOutline(bytes));
  if (!isWhole) return null;
  const content = members(bytes);
  if (Number(content.get("v")) > VERSION) throw new Failure("firm:newer");
  const keys = content.get("keys");
  // Whoever writes a mark also writes a checksum.
  if (keys?.[0] !== BRACE || (content.has("mark") && !sum)) return null;
  return { values: members(keys), isProven: Boolean(sum), savedAt: content.get("savedAt") };
}

const BRACE = "{".charCodeAt(0);
