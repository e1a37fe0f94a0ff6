// The backup of the day: one file in the firm folder, one in an extra folder of the user's choice.

import { join } from "node:path";
import type { Lang } from "../src/core/base/i18n.ts";
import type { Config, Profile } from "./config.ts";
import type { Database } from "./database.ts";
import type { Disk } from "./files.ts";
import { type Firms, slug } from "./firms.ts";
import { joinMembers, parseJson, toJson } from "./json.ts";

const BACKUP_PREFIX: Record<Lang, string> = {
  de: "Pelmor_Sicherung_",
  sq: "Pelmor_Kopje_",
  fr: "Pelmor_Sauvegarde_",
};
const DAILY = /^Pelmor_(Sicherung|Kopje|Sauvegarde)_\d{4}-\d{2}-\d{2}\.json$/;
const KEPT = 60;
/** Holds the mark of the last damage. */
const HEAD_LENGTH = 80;
/**
 * A network drive that is switched off can take minutes to say so, and saving and closing would wait for it. One that
 * only sleeps is awake by then.
 */
const ANSWERS_WITHIN = 20_000;

interface Place {
  disk: Disk;
  config: Config;
  firms: Firms;
  database: Database;
  version: string;
  now: () => number;
}

/** Replaces the one of today. Answers the last file written, else null. */
export async function dailyBackup(place: Place): Promise<string | null> {
  const { disk, firms, database, now } = place;
  const today = utcDay(now());
  const content = await backupOf(place);
  if (!content) return null;

  let written: string | null = null;
  for (const folder of await targets(place)) {
    const file = join(folder, `${BACKUP_PREFIX[firms.folder.lang]}${today}.json`);
    try {
      const isThere = await answerOf(disk.exists(file));
      const { values, isProven, isOlder } = await database.readStore();
      const mayReplace = isProven && !isOlder;
      const damage = values.get("damage");
      // One from before the damage may hold the change that was lost with it.
      if (isThere && mayReplace && damage) {
        const head = await disk.readHead(file, HEAD_LENGTH);
        if (!head?.includes(Buffer.from(damage))) await disk.keep(file);
      }
      if (!isThere || mayReplace) await disk.write(file, content);
      written = file;
      await prune(disk, folder, file);
    } catch (error) {
      console.error(`No backup in ${folder}:`, error);
    }
  }
  if (written) await firms.noteBackup(today);
  return written;
}

async function answerOf<T>(answer: Promise<T>): Promise<T> {
  let timer: NodeJS.Timeout | undefined;
  const silence = new Promise<never>((_, fail) => {
    timer = setTimeout(() => fail(new Error("It does not answer.")), ANSWERS_WITHIN);
  });
  return Promise.race([answer, silence]).finally(() => clearTimeout(timer));
}

/** The backup file that the page restores; null for a firm without data. */
async function backupOf(place: Place): Promise<Uint8Array[] | null> {
  const { values } = await place.database.readStore();
  await place.database.refuseOutdated();
  const meta = values.get("meta");
  const data = values.get("data");
  const damage = values.get("damage");
  if (!meta || !data) return null;
  const guard = { fails: 0, until: 0 };
  const openMeta = { ...(parseJson(Buffer.from(meta)) as object), guard };
  return joinMembers([
    ["format", toJson("pelmor-backup")],
    ["v", toJson(1)],
    ...(damage ? [["damage", damage] as const] : []),
    ["createdAt", toJson(new Date(place.now()).toISOString())],
    ["app", toJson(`Pelmor ${place.version}`)],
    ["firm", toJson(place.firms.active.name)],
    ["meta", toJson(openMeta)],
    ["data", data],
  ]);
}

async function targets({ config, firms }: Place): Promise<string[]> {
  const own = await firms.folder.backupDir();
  const extra = config.data.extraBackupDir;
  return extra ? [own, join(extra, extraName(firms.active, config.data.profiles))] : [own];
}

/** Firms share the extra folder, and two may have one name. */
function extraName(firm: Profile, firms: readonly Profile[]): string {
  const nameOf = ({ id, name }: Profile) => slug(name || id);
  const name = nameOf(firm);
  const namesakes = firms.filter((one) => nameOf(one).toLowerCase() === name.toLowerCase());
  return namesakes.length > 1 ? `${name} ${firm.id}` : name;
}

export function utcDay(ms: number): string {
  return new Date(ms).toISOString().slice(0, 10);
}

/** `written` stays even where a clock that is behind makes it the oldest. */
async function prune(disk: Disk, folder: string, written: string): Promise<void> {
  const day = (name: string) => name.slice(-"YYYY-MM-DD.json".length);
  const files = (await disk.list(folder)).filter((name) => DAILY.test(name));
  files.sort((a, b) => day(b).localeCompare(day(a)));
  const old = files.slice(KEPT).map((name) => join(folder, name));
  for (const file of old) if (file !== written) await disk.remove(file);
}
