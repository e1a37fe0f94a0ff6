// The firms of this installation: their list, folders, files, databases and backups.

import { join, relative } from "node:path";
import { isLang, type Lang } from "../src/core/base/i18n.ts";
import { createQueue, type Queue } from "../src/core/base/queue.ts";
import type { Channels } from "../src/core/channels.ts";
import { Failure } from "../src/core/failures.ts";
import { dailyBackup, utcDay } from "./backups.ts";
import { type Config, computerId, openConfig } from "./config.ts";
import { Database } from "./database.ts";
import { Disk, type FileSystem, isWithin } from "./files.ts";
import { Firms } from "./firms.ts";
import { FirmFolder } from "./folders.ts";
import type { System } from "./system.ts";
import { DIALOG } from "./texts.ts";

/**
 * What `openFirms` needs from outside. Without `now` it takes `Date.now`, without `fs` the `Disk`
 * falls back to Node's own file system.
 */
export interface Surroundings {
  system: System;
  /** `KX_USER_DATA` replaces the per-user data folder, `KX_DATA_DIR` the folder of whichever firm is active. */
  env: Readonly<Record<string, string | undefined>>;
  /** The program's resources, where the installer leaves its language. */
  resources: string;
  version: string;
  now?: () => number;
  fs?: FileSystem;
}

/**
 * `handlers` has to implement exactly these channels: a new one needs its name here and its
 * function there.
 */
export type FirmChannels = Pick<
  Channels,
  | "store:get"
  | "store:putAll"
  | "store:goBack"
  | "file:write"
  | "file:read"
  | "file:delete"
  | "file:exists"
  | "file:open"
  | "file:show"
  | "root:open"
  | "root:info"
  | "root:change"
  | "folders:init"
  | "folders:set"
  | "backup:chooseExtra"
  | "backup:clearExtra"
  | "backup:now"
  | "profiles:get"
  | "profiles:create"
  | "profiles:switch"
  | "profiles:rename"
  | "profiles:remove"
  | "computer:id"
>;

export interface FirmHost {
  handlers: FirmChannels;
  config: Config;
  /** Call it whenever the window begins a new page: after a change of firm the old page may not write. */
  pageLoaded(): void;
  /** Waits for what is still being written, then writes the backup of the day. Never fails. */
  close(): Promise<void>;
}

// The others could run a program; they are shown in their folder instead.
const HARMLESS =
  /\.(pdf|png|jpe?g|gif|bmp|webp|tiff?|heic|txt|csv|xml|docx?|xlsx?|pptx?|od[tsp]|rtf)$/i;

/** Fails when `config.json` is there but can't be read. */
export async function openFirms(surroundings: Surroundings): Promise<FirmHost> {
  const { system, env, resources, version, now = Date.now, fs } = surroundings;
  const disk = new Disk(fs);
  // `||` and not `??`: an empty `KX_USER_DATA` counts as unset.
  const config = await openConfig(disk, join(env.KX_USER_DATA || system.userData, "config.json"));
  // Becomes part of the name of temporary files, so that two computers writing to a shared folder
  // don't write into the same one. It has to be set before the firms are opened.
  disk.owner = (await computerId(config)).slice(0, 8);
  const dataDir = env.KX_DATA_DIR;
  const firms = await Firms.open({
    disk,
    config,
    base: join(system.documents, "Pelmor"),
    dataDir,
    now,
  });
  const database = new Database({
    disk,
    // A function and not a path: `firms.folder` is another one after a change of firm, and this
    // looks it up at each call.
    file: () => firms.folder.databaseFile(),
    refuseLost: () => firms.refuseLost(),
    hadData: () => firms.hadData,
    now,
  });
  const backup = () => dailyBackup({ disk, config, firms, database, version, now });

  // The files of a firm don't wait for its database; whoever moves or renames its folders has both.
  const withFiles = createQueue();
  const withDatabase = createQueue();
  // Files first, then the database. Work that holds the database must not wait for the files, or
  // the two could block each other; and work in here must not queue again on either, as it would
  // wait for itself.
  const alone: Queue = (work) => withFiles(() => withDatabase(work));

  // Pages count from 0. Those up to `lastStale` hold the data of a firm that is no longer active.
  let page = 0;
  // Below the first page's number, so page 0 may write.
  let lastStale = -1;
  // Belongs inside `alone`, after the firm has changed: no request can then come between the new
  // firm and the forgotten database. With page 0 showing, `lastStale` becomes 0 and its writes
  // fail with `firm:left`; the next page is 1 and may write.
  const leaveFirm = () => {
    database.forget();
    lastStale = page;
  };
  const write = <T>(queue: Queue, work: () => Promise<T>): Promise<T> => {
    // Its turn may come only after the next page has begun.
    const sender = page;
    // Compares the number taken at the call. Read only now, `page` could already be 1 for a write
    // that page 0 sent, and the old firm's data would land in the new one.
    return queue(async () => {
      if (sender > lastStale) return work();
      throw new Failure("firm:left");
    });
  };

  // Only the path is worked out in the queue. Opening or showing the file comes after, so a slow
  // program holds up nobody.
  const locate = (path: string) => withFiles(() => firms.folder.safe(path));

  /** null when the firm stays where it is. */
  const chooseRoot = async (): Promise<string | null> => {
    const { root, lang } = firms.folder;
    const texts = DIALOG[lang];
    const dir = await system.chooseFolder({ title: texts.root, start: root });
    if (dir === null) return null;
    // Links are resolved first, or the same folder under two names would pass for a move. Equality
    // is tested before `isWithin`, which is also true for the folder itself and would turn "no
    // change" into a failure.
    const [from, to] = [await disk.real(root), await disk.real(dir)];
    if (relative(from, to) === "") return null;
    if (isWithin(to, from)) throw new Failure("firm:inside");
    // A folder without a database is taken at once; one that has a database needs a yes.
    if (!(await new FirmFolder(disk, dir, lang).findDatabase())) return dir;
    const isWelcome = await system.ask({
      title: "Pelmor",
      message: texts.exists,
      detail: texts.existsDetail,
      yes: texts.use,
      no: texts.cancel,
    });
    return isWelcome ? dir : null;
  };

  const handlers: FirmChannels = {
    "store:get": (key) =>
      withDatabase(async () => {
        // With this key a page begins.
        if (key === "meta") await database.catchUp();
        return database.get(key);
      }),
    "store:putAll": (entries) =>
      write(withDatabase, async () => {
        await database.putAll(entries);
        const isDue = firms.active.lastDaily !== utcDay(now());
        // Only after the write, and its failure is just logged: the entries are saved already, and
        // the page must not take them for lost.
        if (entries.data && isDue) await backup().catch(console.error);
        return true as const;
      }),
    "store:goBack": () => write(withDatabase, () => database.goBack()),

    "file:write": (path, content) =>
      write(withFiles, async () => {
        // Resolved when its turn has come: work queued before may have renamed the folders.
        const file = await firms.folder.safe(path);
        await disk.write(file, content);
        return file;
      }),
    "file:read": (path) => withFiles(async () => disk.read(await firms.folder.safe(path))),
    "file:delete": (path) =>
      write(withFiles, async () => {
        // A file that is already gone counts as deleted too.
        await disk.remove(await firms.folder.safe(path));
        return true as const;
      }),
    "file:exists": (path) => withFiles(async () => disk.exists(await firms.folder.safe(path))),
    "file:open": async (path) => {
      const file = await locate(path);
      // The end of the resolved name decides: `a.PDF` is opened, `a.pdf.exe` only shown.
      if (HARMLESS.test(file)) await system.open(file);
      else await system.show(file);
      return true;
    },
    "file:show": async (path) => {
      await system.show(await locate(path));
      return true;
    },

    "root:open": async (path) => {
      const folder = await withFiles(async () => {
        const place = await firms.folder.safe(path, { isFolder: true });
        await disk.makeFolder(place);
        return place;
      });
      await system.open(folder);
      return true;
    },
    "root:info": () =>
      withFiles(async () => {
        const { folder, active } = firms;
        return {
          root: folder.root,
          dbFile: await folder.databaseFile(),
          backupDir: await folder.backupDir(),
          extraBackupDir: config.data.extraBackupDir ?? "",
          lastDaily: active.lastDaily ?? "",
          isDefault: !dataDir,
          version,
          installLang: await installLang(disk, resources),
          folderLang: folder.lang,
          folders: await folder.folders(),
        };
      }),
    "root:change": async () => {
      // The dialog stays open outside the queues, so other requests go on meanwhile. If another
      // firm has become active by then, the chosen folder wasn't meant for it and nothing moves.
      const { id } = firms.active;
      const dir = await chooseRoot();
      if (dir === null) return { changed: false };
      return alone(async () => {
        if (firms.active.id !== id) return { changed: false };
        await firms.moveTo(dir);
        leaveFirm();
        return { changed: true, root: firms.active.dir };
      });
    },
    "folders:init": (lang) =>
      alone(async () => {
        if (!isLang(lang)) return false;
        await firms.followLang(lang);
        return true;
      }),
    "folders:set": (lang) =>
      alone(async () => {
        if (!isLang(lang)) return { ok: false, failed: [] };
        // No `leaveFirm` here: the firm stays the same, and the database asks for its path anew
        // each time.
        const failed = await firms.setFolderLang(lang);
        // An unknown language also gives an empty `failed`, so only `ok` tells of success.
        return { ok: failed.length === 0, failed };
      }),

    "backup:chooseExtra": async () => {
      const dir = await system.chooseFolder({
        title: DIALOG[firms.folder.lang].extra,
        start: config.data.extraBackupDir ?? system.documents,
      });
      if (dir === null) return "";
      await config.change((draft) => {
        draft.extraBackupDir = dir;
      });
      // The folder is saved by now and stays so even if this backup fails, which the caller gets
      // to know.
      await withDatabase(backup);
      return dir;
    },
    "backup:clearExtra": async () => {
      await config.change((draft) => {
        delete draft.extraBackupDir;
      });
      return true;
    },
    "backup:now": () => withDatabase(backup),

    "profiles:get": async () => firms.list(),
    "profiles:create": (firm) =>
      alone(async () => {
        await firms.create(firm);
        leaveFirm();
        return firms.list();
      }),
    "profiles:switch": (id) =>
      alone(async () => {
        // Without a change of firm the page stays valid and goes on writing.
        if (await firms.switchTo(id)) leaveFirm();
        return firms.list();
      }),
    "profiles:rename": (id, name) =>
      alone(async () => {
        await firms.rename(id, name);
        return firms.list();
      }),
    "profiles:remove": (id) =>
      alone(async () => {
        await firms.remove(id);
        return firms.list();
      }),

    "computer:id": () => computerId(config),
  };

  return {
    handlers,
    config,
    // Leaves `lastStale` alone: a mere reload of the same firm makes no write stale.
    pageLoaded() {
      page++;
    },
    async close() {
      // Its turn comes after everything queued before in both queues. `catchUp` goes first, so
      // that a state another computer has replaced isn't what the backup starts from.
      await alone(async () => {
        await database.catchUp();
        await backup();
      }).catch(console.error);
    },
  };
}

/** The language chosen in the installer. */
async function installLang(disk: Disk, resources: string): Promise<Lang | ""> {
  // Whatever goes wrong with the reading, or a text that is no known language, gives "": a missing
  // hint must not make `root:info` fail.
  const bytes = await disk.read(join(resources, "install-lang.txt")).catch(() => null);
  const code = bytes?.toString().trim();
  return isLang(code) ? code : "";
}
