// The disk as the host uses it. A file is written whole or not at all, and a file that can't be read
// is never taken for a missing one.

import * as node from "node:fs/promises";
import { basename, dirname, extname, isAbsolute, join, relative, resolve, sep } from "node:path";
import { setTimeout as pause } from "node:timers/promises";
import type { Content } from "../src/core/channels.ts";
import { codeOf, Failure, type FailureCode } from "../src/core/failures.ts";

export type FileSystem = Pick<
  typeof node,
  | "chmod"
  | "cp"
  | "lstat"
  | "mkdir"
  | "open"
  | "readdir"
  | "readFile"
  | "realpath"
  | "rename"
  | "rm"
  | "stat"
  | "writeFile"
>;

/**
 * What `readKept` found: neither of the two versions is there, or none that can be used. `isOlder`: the newer one is
 * damaged, and has to be kept aside before the file is written.
 */
export type Kept<T> = { value: T; isOlder?: boolean } | "missing" | "damaged";

// Virus scanners, indexers and sync programs hold files for a moment.
const PASSING = new Set(["EACCES", "EAGAIN", "EBUSY", "EIO", "EMFILE", "EPERM", "UNKNOWN"]);
const LONGEST_PAUSE = 640;
const OWNER_ONLY = 0o600;

const CODES = new Map<string, FailureCode>([
  // A network drive that is switched off, a cloud folder without a connection. Windows mostly has no name for it.
  ...["EHOSTDOWN", "EHOSTUNREACH", "ENETUNREACH", "ENOTCONN", "ESTALE", "ETIMEDOUT", "UNKNOWN"].map(
    (code) => [code, "file:away"] as const,
  ),
  ["EACCES", "file:access"],
  ["EBUSY", "file:busy"],
  ["EDQUOT", "file:full"],
  ["EIO", "file:broken"],
  ["ENOENT", "file:missing"],
  ["ENOSPC", "file:full"],
  ["ENOTDIR", "file:missing"],
  ["EPERM", "file:held"],
  ["EROFS", "file:readonly"],
]);

/** What `write` does besides. */
interface Writing {
  /** The version before stays beside the file, for `readKept`. */
  keepPrevious?: boolean;
  /** Other users of the computer can't read it. */
  isSecret?: boolean;
  /** Everything is on the disk, and `land` puts it in the file's place. */
  last?: (land: () => Promise<void>) => Promise<void>;
}

export class Disk {
  /** This computer's name for files that another one may write at the same time. */
  owner = "";
  readonly #fs: FileSystem;

  constructor(fs: FileSystem = node) {
    this.#fs = fs;
  }

  /** null only when there is no such file. */
  read(path: string): Promise<Buffer<ArrayBuffer> | null> {
    return orMissing(null, () => patiently(path, () => this.#fs.readFile(path)));
  }

  /** Its first bytes; null only when there is no such file. */
  readHead(path: string, length: number): Promise<Buffer | null> {
    return orMissing(null, () =>
      patiently(path, async () => {
        const file = await this.#fs.open(path);
        try {
          const { buffer, bytesRead } = await file.read(Buffer.alloc(length), 0, length, 0);
          return buffer.subarray(0, bytesRead);
        } finally {
          await file.close();
        }
      }),
    );
  }

  async write(
    path: string,
    content: Content | readonly Uint8Array[],
    writing?: Writing,
  ): Promise<void> {
    await this.makeFolder(dirname(path));
    const mode = writing?.isSecret ? OWNER_ONLY : undefined;
    const write = async (temporary: string) => {
      await this.#fs.writeFile(temporary, content, { flush: true, mode });
      // One that was left over keeps its rights.
      if (mode) await this.hide(temporary);
    };
    await this.#replace(path, write, writing);
  }

  /** Keeps a file from other users of the computer, where the disk knows users. */
  async hide(path: string): Promise<void> {
    await this.#fs.chmod(path, OWNER_ONLY).catch(() => {});
  }

  /** False when there is such a file already. */
  async create(path: string, content: string): Promise<boolean> {
    return patiently(path, async () => {
      try {
        await this.#fs.writeFile(path, content, { flag: "wx" });
        return true;
      } catch (error) {
        if (systemCode(error) === "EEXIST") return false;
        throw error;
      }
    });
  }

  /**
   * Reads a file written with `keepPrevious`. `parse` answers null for damaged content, and the previous version takes
   * its place. So it does for one that `isSuspect`, which counts where there is no better one.
   */
  async readKept<T>(
    path: string,
    parse: (bytes: Buffer) => T | null,
    isSuspect: (value: T) => boolean = () => false,
  ): Promise<Kept<T>> {
    const load = async (version: string): Promise<Kept<T>> => {
      const bytes = await this.read(version);
      if (!bytes) return "missing";
      const value = parse(bytes);
      return value === null ? "damaged" : { value };
    };
    // A bad spot of the disk damages a file as well.
    const current = (await load(path).catch(ifBroken)) ?? "broken";
    if (typeof current === "object" && !isSuspect(current.value)) return current;
    const previous = await load(previousOf(path));
    if (typeof previous === "object" && !isSuspect(previous.value)) {
      return { ...previous, isOlder: current !== "missing" || (await this.#isLost(path)) };
    }
    if (current === "broken") return load(path);
    if (typeof current === "object") return current;
    if (typeof previous === "object") return previous;
    return current === previous ? current : "damaged";
  }

  /** A write that was cut off leaves its new version; a disk that was repaired, or a virus scanner, leaves nothing. */
  async #isLost(path: string): Promise<boolean> {
    const names = await this.list(dirname(path));
    const isNew = (name: string) => name.startsWith(basename(path)) && name.endsWith(".tmp");
    return !names.some(isNew) && !(await this.exists(path));
  }

  async setAside(path: string): Promise<void> {
    await this.#rename(path, await this.#asideOf(path));
  }

  /** For a file that is replaced in one step: until then it tells of its damage at every start. */
  async copyAside(path: string): Promise<void> {
    if (!(await this.exists(path))) return;
    const aside = await this.#asideOf(path);
    const copy = (temporary: string) => this.#fs.cp(path, temporary, { preserveTimestamps: true });
    // Another computer may be replacing it at this moment.
    await orMissing(undefined, () => this.#replace(aside, copy));
  }

  async #asideOf(path: string): Promise<string> {
    const aside = await firstFree(`${path}.defekt`, (name) => this.exists(name));
    console.warn(`Damaged, kept as ${aside}`);
    return aside;
  }

  /** Gives it another name, with a number behind it. */
  async keep(path: string): Promise<void> {
    const extension = extname(path);
    const bare = path.slice(0, -extension.length);
    const free = await firstFree(bare, (name) => this.exists(name + extension));
    await this.#rename(path, free + extension);
  }

  exists(path: string): Promise<boolean> {
    return orMissing(false, () => patiently(path, async () => Boolean(await this.#fs.stat(path))));
  }

  isFolder(path: string): Promise<boolean> {
    return orMissing(false, () =>
      patiently(path, async () => (await this.#fs.stat(path)).isDirectory()),
    );
  }

  /** The names in a folder; none when it is missing. */
  list(folder: string): Promise<string[]> {
    return orMissing([], () => patiently(folder, () => this.#fs.readdir(folder)));
  }

  async makeFolder(folder: string): Promise<void> {
    await patiently(folder, () => this.#fs.mkdir(folder, { recursive: true }));
  }

  /** False when something in the folder is in use; that lasts longer than a moment. */
  async renameFolder(from: string, to: string): Promise<boolean> {
    try {
      await this.#fs.rename(from, to);
      return true;
    } catch {
      return false;
    }
  }

  async remove(file: string): Promise<void> {
    await patiently(file, () => this.#fs.rm(file, { force: true }));
  }

  async removeFolder(folder: string): Promise<void> {
    await patiently(folder, () => this.#fs.rm(folder, { recursive: true, force: true }));
  }

  /** Copies what the other folder doesn't have yet. */
  async copyFolder(from: string, to: string, isWanted: (path: string) => boolean): Promise<void> {
    await this.makeFolder(to);
    for (const name of await this.list(from)) {
      const source = join(from, name);
      const target = join(to, name);
      if (!isWanted(source)) continue;
      const entry = await patiently(source, () => this.#fs.lstat(source));
      if (entry.isDirectory()) await this.copyFolder(source, target, isWanted);
      else if (!(await this.exists(target))) {
        // A copy that broke off must not leave half a file that the next one takes for a whole.
        await this.#replace(target, (temporary) =>
          this.#fs.cp(source, temporary, { preserveTimestamps: true }),
        );
      }
    }
  }

  /** The path without links on the way, to compare two folders. */
  async real(path: string): Promise<string> {
    return orMissing(resolve(path), () => patiently(path, () => this.#fs.realpath(path)));
  }

  async #replace(
    path: string,
    write: (temporary: string) => Promise<void>,
    { keepPrevious = false, last = (land) => land() }: Writing = {},
  ): Promise<void> {
    const temporary = `${path}${this.owner && `.${this.owner}`}.tmp`;
    try {
      await patiently(path, () => write(temporary));
      await last(async () => {
        const isMoved = keepPrevious && (await this.#rename(path, previousOf(path)));
        await patiently(path, () => this.#fs.rename(temporary, path)).catch(async (error) => {
          if (isMoved) await this.#rename(previousOf(path), path).catch(() => {});
          throw error;
        });
      });
    } catch (error) {
      // Alone with the version before, it tells that nothing is damaged.
      const isAlone = keepPrevious && !(await this.exists(path).catch(() => true));
      if (!isAlone) await this.#fs.rm(temporary, { force: true }).catch(() => {});
      throw error;
    }
  }

  /** False when there is no such file. */
  #rename(from: string, to: string): Promise<boolean> {
    return orMissing(false, async () => {
      await patiently(from, () => this.#fs.rename(from, to));
      return true;
    });
  }
}

export function previousOf(path: string): string {
  return `${path}.bak`;
}

/** For `catch`: nothing, where the disk can't read a file although it is there. */
export function ifBroken(error: unknown): undefined {
  if (codeOf(error) !== "file:broken") throw error;
}

/** The path itself, or with " 2", " 3" … behind it. */
export async function firstFree(
  path: string,
  isTaken: (path: string) => Promise<boolean>,
): Promise<string> {
  let free = path;
  for (let count = 2; await isTaken(free); count++) free = `${path} ${count}`;
  return free;
}

/** Also true for the folder itself. */
export function isWithin(path: string, folder: string): boolean {
  const way = relative(folder, path);
  return way !== ".." && !way.startsWith(`..${sep}`) && !isAbsolute(way);
}

/** Tries again while something else holds the file for a moment. */
export async function patiently<T>(path: string, work: () => Promise<T>): Promise<T> {
  for (let ms = 10; ; ms *= 2) {
    try {
      return await work();
    } catch (error) {
      if (!PASSING.has(systemCode(error)) || ms > LONGEST_PAUSE) throw explain(error, path);
    }
    await pause(ms);
  }
}

async function orMissing<T>(missing: T, work: () => Promise<T>): Promise<T> {
  try {
    return await work();
  } catch (error) {
    if (codeOf(explain(error, "")) === "file:missing") return missing;
    throw error;
  }
}

/** What the file system says, as a failure that has words. */
export function explain(error: unknown, path: string): unknown {
  const isOfSystem = error instanceof Error && "syscall" in error;
  const code = CODES.get(systemCode(error)) ?? (isOfSystem ? "file:failed" : undefined);
  return code ? new Failure(code, path, { cause: error }) : error;
}

function systemCode(error: unknown): string {
  return error instanceof Error && "code" in error ? String(error.code) : "";
}
