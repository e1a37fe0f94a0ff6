// The firm folder. Paths always come with the German folder names; on disk the folders are named in
// the firm's language, and one that already has another language's name stays in use.

import { join, resolve, sep } from "node:path";
import { LANGS, type Lang } from "../src/core/base/i18n.ts";
import { Failure } from "../src/core/failures.ts";
import { type Disk, isWithin, previousOf } from "./files.ts";

type Names = readonly [german: string, albanian: string, french: string];

const byKey = (names: readonly Names[]) => new Map(names.map((row) => [row[0], row]));

const TOP = byKey([
  ["Angebote", "Ofertat", "Offres"],
  ["Rechnungen", "Faturat", "Factures"],
  ["Mahnungen", "Kujtesat", "Rappels"],
  ["Export", "Eksporti", "Export"],
  ["Sicherungen", "Kopjet rezervë", "Sauvegardes"],
  ["Daten", "Të dhënat", "Données"],
  ["Baustellen", "Kantieret", "Chantiers"],
  ["Personal", "Personeli", "Personnel"],
  ["Fuhrpark", "Automjetet", "Véhicules"],
  ["Eingangsrechnungen", "Faturat hyrëse", "Factures fournisseurs"],
  ["Sozialversicherungen", "Sigurimet sociale", "Assurances sociales"],
]);

const SUB = byKey([
  ["Plaene", "Planet", "Plans"],
  ["Fotos", "Fotot", "Photos"],
  ["Dokumente", "Dokumentet", "Documents"],
  ["Protokolle", "Procesverbalet", "Procès-verbaux"],
  ["Schlechtwetter", "Moti i keq", "Intempéries"],
  ["Kleidung", "Veshjet", "Vêtements"],
  ["Anwesenheit", "Prezenca", "Présences"],
]);

const FOLDER_NAMES = new Map([...TOP, ...SUB]);

const DATABASE = "pelmor-daten.json";

export class FirmFolder {
  readonly root: string;
  readonly lang: Lang;
  readonly #disk: Disk;

  constructor(disk: Disk, root: string, lang: Lang) {
    this.#disk = disk;
    this.root = resolve(root);
    this.lang = lang;
  }

  /** Where a path of the page lies on disk. */
  async safe(path: string, { isFolder = false } = {}): Promise<string> {
    const parts = path.split(/[\\/]+/).filter((part) => part !== "");
    if (!isWithin(resolve(this.root, parts.join(sep)), this.root)) {
      throw new Failure("file:path");
    }
    const folderCount = isFolder ? parts.length : parts.length - 1;
    let place = this.root;
    for (const [depth, part] of parts.entries()) {
      const keys = depth === 0 ? TOP : SUB;
      const isKey = depth < folderCount && keys.has(part);
      place = join(place, isKey ? await this.physical(part, place) : part);
    }
    return place;
  }

  /** The name that a folder has on disk, or will get. */
  async physical(key: string, parent = this.root): Promise<string> {
    const [wanted, ...others] = variants(key, this.lang);
    for (const name of [wanted, ...others]) {
      if (await this.#disk.isFolder(join(parent, name))) return name;
    }
    return wanted;
  }

  /** German name → name on disk. All are asked for at once: on a network drive each answer takes its time. */
  async folders(): Promise<Record<string, string>> {
    const nameOf = async (key: string) => [
      key,
      TOP.has(key) ? await this.physical(key) : variants(key, this.lang)[0],
    ];
    return Object.fromEntries(await Promise.all([...FOLDER_NAMES.keys()].map(nameOf)));
  }

  async backupDir(): Promise<string> {
    return join(this.root, await this.physical("Sicherungen"));
  }

  async databaseFile(): Promise<string> {
    return (await this.findDatabase()) ?? join(this.root, await this.physical("Daten"), DATABASE);
  }

  /** Looks under every name, so that an empty folder of the right name never hides the data. */
  async findDatabase(): Promise<string | null> {
    for (const name of variants("Daten", this.lang)) {
      const file = join(this.root, name, DATABASE);
      for (const version of [file, previousOf(file)]) {
        if (await this.#disk.exists(version)) return file;
      }
    }
    return null;
  }

  async isNamedInLang(): Promise<boolean> {
    const names = await this.folders();
    return [...TOP.keys()].every((key) => names[key] === variants(key, this.lang)[0]);
  }

  /** Answers the folders that kept their old name. */
  async renameFolders(): Promise<string[]> {
    const failed: string[] = [];
    const renameIn = async (parent: string, keys: Iterable<string>) => {
      const names = new Set(await this.#disk.list(parent).catch(() => []));
      for (const key of keys) {
        const [wanted, ...others] = variants(key, this.lang);
        const current = others.find((name) => names.has(name));
        if (!current || !(await this.#disk.isFolder(join(parent, current)))) continue;
        const isDone =
          !names.has(wanted) &&
          (await this.#disk.renameFolder(join(parent, current), join(parent, wanted)));
        if (!isDone) failed.push(join(parent, current));
      }
    };

    await renameIn(this.root, TOP.keys());
    for (const key of TOP.keys()) {
      const top = join(this.root, await this.physical(key));
      await renameIn(top, SUB.keys());
      for (const name of await this.#disk.list(top).catch(() => [])) {
        await renameIn(join(top, name), SUB.keys());
      }
    }
    return failed;
  }

  /**
   * A copy that broke off must not look like a firm: the database comes last and in one step. Only then its previous
   * version follows: people move their firm because a disk is failing.
   */
  async copyTo(target: FirmFolder): Promise<void> {
    const database = await this.findDatabase();
    const versions = database ? [database, previousOf(database)] : [];
    const isEmpty = await this.#disk.list(target.root).then(
      (names) => names.length === 0,
      () => false,
    );
    await this.#disk.copyFolder(this.root, target.root, (path) => !versions.includes(path));
    const [current, previous] = await Promise.all(versions.map((file) => this.#disk.read(file)));
    const file = await target.databaseFile();
    if (current) await this.#disk.write(file, current);
    if (previous) await this.#disk.write(previousOf(file), previous);
    if (isEmpty) await target.renameFolders();
  }
}

/** Every name a folder can have, that of the language first. */
function variants(key: string, lang: Lang): [wanted: string, ...others: string[]] {
  const names = FOLDER_NAMES.get(key) ?? [key];
  const wanted = names[LANGS.indexOf(lang)] ?? key;
  return [wanted, ...new Set(names.filter((name) => name !== wanted))];
}
