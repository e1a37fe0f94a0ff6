// The firms of this installation, which of them is active, and where each keeps its files.

import { randomBytes } from "node:crypto";
import { basename, dirname, join, resolve } from "node:path";
import { isLang, type Lang } from "../src/core/base/i18n.ts";
import { FORBIDDEN_IN_NAMES, isReserved } from "../src/core/base/text.ts";
import type { FirmList } from "../src/core/channels.ts";
import { Failure } from "../src/core/failures.ts";
import type { Config, ConfigData, Profile } from "./config.ts";
import { holdsFirm } from "./database.ts";
import { type Disk, firstFree, isWithin } from "./files.ts";
import { FirmFolder } from "./folders.ts";

const FIRM_DIR = { de: "Meine Firma", sq: "Firma ime", fr: "Mon entreprise" };
const NEW_FIRM_DIR = { de: "Neue Firma", sq: "Firmë e re", fr: "Nouvelle entreprise" };
const DEMO_DIR = "Demo";

interface Place {
  disk: Disk;
  config: Config;
  /** Where new firms get their folders. */
  base: string;
  /** Replaces the folder of whichever firm is active. */
  dataDir: string | undefined;
  now: () => number;
}

export class Firms {
  readonly #place: Place;

  private constructor(place: Place) {
    this.#place = place;
  }

  static async open(place: Place): Promise<Firms> {
    const firms = new Firms(place);
    await firms.#ensureProfiles();
    await firms.#leaveEmpty();
    return firms;
  }

  get active(): Profile {
    return activeOf(this.#place.config.data);
  }

  get folder(): FirmFolder {
    const { dataDir } = this.#place;
    return this.#folderOf(this.active, dataDir);
  }

  #folderOf({ dir, folderLang }: Profile, dataDir?: string): FirmFolder {
    const lang = isLang(folderLang) ? folderLang : "de";
    return new FirmFolder(this.#place.disk, dataDir || dir, lang);
  }

  list(): FirmList {
    const list = this.#place.config.data.profiles.map(({ id, name, demo, dir, createdAt }) => ({
      id,
      name,
      demo: Boolean(demo),
      dir,
      createdAt,
    }));
    const { before } = this.#place.config.data;
    return { active: this.active.id, ...(before && { before }), list };
  }

  async create(firm: { name: string; demo: boolean; lang: Lang }): Promise<void> {
    const { config, now } = this.#place;
    const lang = isLang(firm.lang) ? firm.lang : undefined;
    const profile: Profile = {
      id: randomBytes(6).toString("hex"),
      name: firm.name,
      dir: firm.demo
        ? await this.#demoDir()
        : await this.#freeDir(slug(firm.name || NEW_FIRM_DIR[lang ?? "de"])),
      demo: firm.demo,
      createdAt: now(),
      ...(lang && { folderLang: lang }),
    };
    await config.change((draft) => {
      draft.profiles.push(profile);
      draft.before = draft.active;
      draft.active = profile.id;
    });
  }

  /** False when there is no such firm. */
  async switchTo(id: string): Promise<boolean> {
    const { config } = this.#place;
    if (!config.data.profiles.some((firm) => firm.id === id)) return false;
    await config.change((draft) => {
      if (id !== draft.active) draft.before = draft.active;
      draft.active = id;
    });
    return true;
  }

  async rename(id: string, name: string): Promise<void> {
    await this.#edit(id, (firm) => {
      firm.name = name.slice(0, 120);
    });
  }

  /** The folder of a real firm always stays. */
  async remove(id: string): Promise<void> {
    const { disk, config, base } = this.#place;
    const firm = config.data.profiles.find((profile) => profile.id === id);
    if (!firm || firm === this.active) return;
    await config.change((draft) => {
      draft.profiles = draft.profiles.filter((profile) => profile.id !== id);
    });
    const isOwnFolder = isWithin(firm.dir, base) && resolve(firm.dir) !== resolve(base);
    const inUse = [this.folder.root, ...config.data.profiles.map(({ dir }) => dir)];
    if (!firm.demo || !isOwnFolder || inUse.some((dir) => isWithin(dir, firm.dir))) return;
    // Somebody may have restored his own backup there.
    if (await holdsFirm(disk, this.#folderOf(firm)).catch(() => true)) return;
    await disk.removeFolder(firm.dir).catch(console.warn);
  }

  /** A firm without data follows the language of the screens; later only `setFolderLang` changes it. */
  async followLang(lang: Lang): Promise<void> {
    const { id, folderLang, lastDaily } = this.active;
    // A firm that had a backup has data, even if its drive is away for now.
    if (!lastDaily && !(await this.folder.findDatabase())) {
      if (folderLang === lang) return;
      const dir = await this.#dirIn(lang);
      await this.#edit(id, (firm) => {
        firm.folderLang = lang;
        firm.dir = dir;
      });
    } else if (!isLang(folderLang)) {
      await this.#edit(id, (firm) => {
        firm.folderLang = lang;
      });
      if (lang !== "de") logKept(await this.folder.renameFolders());
    } else if (!(await this.folder.isNamedInLang())) {
      logKept(await this.folder.renameFolders());
    }
  }

  /** Answers the folders that kept their old name. */
  async setFolderLang(lang: Lang): Promise<string[]> {
    await this.#edit(this.active.id, (firm) => {
      firm.folderLang = lang;
    });
    return this.folder.renameFolders();
  }

  /** Takes over a firm that is in the folder already, else brings the own files there. */
  async moveTo(dir: string): Promise<void> {
    const target = new FirmFolder(this.#place.disk, dir, this.folder.lang);
    if (!(await target.findDatabase())) {
      if (await this.#lostFolder()) throw new Failure("firm:none", dir);
      await this.folder.copyTo(target);
    }
    await this.#edit(this.active.id, (firm) => {
      firm.dir = target.root;
    });
  }

  /** Only a firm with data has backups. */
  get hadData(): boolean {
    return !this.#place.dataDir && Boolean(this.active.lastDaily);
  }

  /** A new firm in the place of one that is away would be written over it once that is back. */
  async refuseLost(): Promise<void> {
    const lost = await this.#lostFolder();
    if (lost) throw new Failure("firm:away", lost);
  }

  /**
   * Where a firm that had data kept them, when that folder is gone: its drive is away, or somebody renamed the firm's
   * folder, which the last backup then began anew.
   */
  async #lostFolder(): Promise<string | null> {
    if (!this.hadData) return null;
    const folder = dirname(await this.folder.databaseFile());
    return (await this.#place.disk.exists(folder)) ? null : folder;
  }

  async noteBackup(day: string): Promise<void> {
    await this.#edit(this.active.id, (firm) => {
      firm.lastDaily = day;
    });
  }

  /** There always is a firm: the active one can't be removed. */
  async #ensureProfiles(): Promise<void> {
    const { config, base, now } = this.#place;
    if (config.data.profiles.length > 0) return;
    await config.change((draft) => {
      const dir = join(base, FIRM_DIR.de);
      draft.profiles = [{ id: "main", name: "", dir, createdAt: now() }];
      draft.active = "main";
    });
  }

  /** Who began a new firm and left it at that starts with the last one that holds data, not with an empty program. */
  async #leaveEmpty(): Promise<void> {
    const { config, dataDir } = this.#place;
    const { profiles, before } = config.data;
    // What can't be read may be a firm.
    const find = (firm: Profile) =>
      this.#folderOf(firm)
        .findDatabase()
        .catch(() => "unreadable");
    const isEmpty = async (firm: Profile) => !firm.lastDaily && !(await find(firm));
    if (dataDir || profiles.length < 2 || !(await isEmpty(this.active))) return;
    const last = profiles.filter(({ id }) => id === before);
    for (const firm of [...last, ...profiles.toReversed()]) {
      if (!(await isEmpty(firm))) return void (await this.switchTo(firm.id));
    }
  }

  /** The firm may be gone by now. */
  async #edit(id: string, edit: (firm: Profile) => void): Promise<void> {
    const { config } = this.#place;
    if (!config.data.profiles.some((firm) => firm.id === id)) return;
    await config.change((draft) => {
      for (const firm of draft.profiles) if (firm.id === id) edit(firm);
    });
  }

  /** A firm's folder appears with its first file, so the list counts as well as the disk. */
  #freeDir(name: string, parent = this.#place.base): Promise<string> {
    const { disk, config, base } = this.#place;
    return firstFree(
      join(parent, name),
      async (dir) =>
        // Whatever lies there goes with the demo firm.
        isWithin(dir, join(base, DEMO_DIR)) ||
        config.data.profiles.some((firm) => isWithin(firm.dir, dir)) ||
        (await disk.exists(dir)),
    );
  }

  async #demoDir(): Promise<string> {
    const { disk, config, base } = this.#place;
    const dir = join(base, DEMO_DIR);
    const isTaken =
      config.data.profiles.some((firm) => !firm.demo && isWithin(firm.dir, dir)) ||
      // Of a firm that was restored there and left the list.
      (await holdsFirm(disk, new FirmFolder(disk, dir, "de")).catch(() => true));
    return isTaken ? this.#freeDir(DEMO_DIR) : dir;
  }

  /** The active firm's folder, which takes a name of the language while it is only planned. */
  async #dirIn(lang: Lang): Promise<string> {
    const { disk, dataDir } = this.#place;
    const { dir } = this.active;
    const names = [FIRM_DIR, NEW_FIRM_DIR].find((table) =>
      Object.values(table).includes(basename(dir)),
    );
    if (dataDir || !names || names[lang] === basename(dir) || (await disk.exists(dir))) return dir;
    return this.#freeDir(names[lang], dirname(dir));
  }
}

/** A firm's name as the name of a folder, on Windows too. */
export function slug(name: string): string {
  const bare = name.replace(FORBIDDEN_IN_NAMES, "").replace(/\s+/g, " ").trim();
  const short = [...bare]
    .slice(0, 60)
    .join("")
    .replace(/[. ]+$/, "");
  return isReserved(short) ? `Firma ${short}` : short || "Firma";
}

function activeOf({ profiles, active }: Readonly<ConfigData>): Profile {
  return profiles.find((firm) => firm.id === active) ?? (profiles[0] as Profile);
}

function logKept(folders: string[]): void {
  if (folders.length > 0) console.warn("Folders in use keep their name for now:", folders);
}
