// Backup files: one JSON text with the record that is readable before login and the encrypted database. A password of
// a user inside opens it on any computer. In the browser they are also written to a folder by themselves.

import { fmtDateTime, stamp, todayISO } from "../../core/base/dates.ts";
import { parseLarge } from "../../core/base/largeJson.ts";
import { isRecord } from "../../core/base/records.ts";
import { fileSafe } from "../../core/base/text.ts";
import type { FirmData } from "../../core/data/firm.ts";
import { type Blob64, isNewer, type Meta, type User } from "../../core/data/meta.ts";
import { Failure } from "../../core/failures.ts";
import { VERSION } from "../base/build.ts";
import { changed } from "../base/changes.ts";
import { host } from "../base/host.ts";
import { t } from "../base/i18n.ts";
import { readOnly } from "../base/roles.ts";
import { decryptBytes, hasSaneRounds, type Sealed } from "../base/sec.ts";
import { firm, S } from "../base/state.ts";
import {
  confirm,
  modal,
  Note,
  pickFile,
  download as saveAs,
  toast,
  whileWaiting,
} from "../ui/index.tsx";
import { info } from "./folder.ts";
import { exportMedia, importMedia, MEDIA_NAMES, type MediaName, missingMedia } from "./media.ts";
import { undisturbed } from "./oneWindow.tsx";
import * as profiles from "./profiles.ts";
import { addAfterSave, flush, restart, saveMeta, snapshot } from "./saving/index.ts";
import { toJson } from "./saving/job.ts";
import { APP, addFarewell, blankMeta } from "./session.ts";
import * as store from "./store.ts";

const FORMAT = "pelmor-backup";
const NAME = "Pelmor_Sicherung_";
const DAILY = /^Pelmor_Sicherung_\d{4}-\d{2}-\d{2}\.json$/;
const KEPT = 30;
const AUTO_AGE = 6 * 3600 * 1000;
/** Long enough to read that the backup is back. */
const RELOAD_DELAY = 700;
const NO_GUARD = { fails: 0, until: 0 };

export interface Backup extends Partial<Record<MediaName, Record<string, Blob64>>> {
  format: typeof FORMAT;
  createdAt: string;
  firm: string;
  meta: Meta;
  data: Blob64;
}

// ---- Writing ----

/** With `photos` a browser adds the bytes of photos, plans and stored files; the desktop has them as files. */
export async function build({ photos = false } = {}): Promise<Blob> {
  const { name } = firm().settings.company;
  const { meta, data } = await snapshot();
  const parts = compose(name, meta ?? blankMeta(), data);
  for (const kind of photos ? MEDIA_NAMES : []) {
    const blobs = await exportMedia(kind);
    if (!blobs) continue;
    // Each by itself: all of them can be longer than a text may be.
    const members = Object.entries(blobs).map(([id, blob]) => `"${id}":${JSON.stringify(blob)}`);
    parts.push(
      `,"${kind}":{`,
      ...members.flatMap((member, i) => (i > 0 ? [",", member] : [member])),
      "}",
    );
  }
  return new Blob([...parts, "}"], { type: "application/json" });
}

/** Without its last brace. */
function compose(name: string, meta: Meta, data: BlobPart): BlobPart[] {
  const head = {
    format: FORMAT,
    v: 1,
    createdAt: new Date().toISOString(),
    app: `Pelmor ${VERSION}`,
    firm: name,
    meta: { ...meta, guard: NO_GUARD },
  };
  return [JSON.stringify(head).slice(0, -1), ',"data":', data];
}

export async function download(): Promise<void> {
  await flush();
  const name = fileSafe(firm().settings.company.name) || "Firma";
  const saved = await saveAs(await build({ photos: true }), `${NAME}${name}_${stamp()}.json`);
  if (!saved) return;
  await noteBackup();
  const message = t("Sicherung heruntergeladen. Bitte auf USB-Stick oder in der Cloud ablegen.");
  toast(message, { timeout: 6000 });
  changed();
}

/** The user has a backup now: nobody reminds him for a while. */
export async function noteBackup(): Promise<void> {
  if (!S.meta) return;
  S.meta.backup.last = Date.now();
  // The backup is good even where the firm's own store takes nothing more.
  await saveMeta().catch(console.error);
}

// ---- Restoring ----

export async function restoreFromFile(): Promise<void> {
  const file = await pickFile(".json");
  if (!file) return;
  await restore(
    await file
      .arrayBuffer()
      .then(parse)
      .catch(() => null),
  );
}

function parse(content: ArrayBuffer): unknown {
  return parseLarge(new Uint8Array(content));
}

export function valid(backup: unknown): backup is Backup {
  if (!isRecord(backup) || backup.format !== FORMAT) return false;
  const { meta, data } = backup;
  if (!isRecord(meta) || meta.app !== APP || !Array.isArray(meta.users)) return false;
  return meta.users.length > 0 && meta.users.every(isUser) && isBlob(data);
}

function isUser(user: unknown): user is User {
  if (!isRecord(user) || typeof user.id !== "string" || typeof user.name !== "string") return false;
  const { wrap } = user;
  return isBlob(wrap) && "salt" in wrap && "iter" in wrap && hasSaneRounds(wrap.iter);
}

function isBlob(blob: unknown): blob is Blob64 {
  if (!isRecord(blob)) return false;
  return [blob.iv, blob.ct].every(
    (text) => typeof text === "string" && /^.{4}/.test(text) && text.length % 4 === 0,
  );
}

/**
 * Whoever is signed in has the key to the backups of his own firm. Null: it doesn't open this one, which would replace
 * good data.
 */
async function contentOf({ meta, data }: Backup): Promise<FirmData | null | undefined> {
  const { dek, meta: own } = S;
  const keys = new Set(own?.users.map(({ wrap }) => wrap.ct));
  if (!dek || !meta.users.some(({ wrap }) => keys.has(wrap.ct))) return undefined;
  return decryptBytes(dek, data).then(
    (content) => parseLarge(content) as FirmData,
    () => null,
  );
}

/** A backup from a file or from the cloud takes the place of the firm's data. */
export async function restore(backup: unknown): Promise<void> {
  const parts = isRecord(backup) ? [backup, backup.meta] : [];
  if (parts.some((part) => isRecord(part) && isNewer(part))) throw new Failure("firm:newer");
  const content = valid(backup) ? await contentOf(backup) : null;
  if (!valid(backup) || content === null) {
    toast(t("Die Datei ist keine gültige Sicherung."), { kind: "err" });
    return;
  }
  const isWanted = await confirm({
    title: t("Sicherung wiederherstellen?"),
    text: <Question backup={backup} madeOn={content?.sync?.dev} />,
    ok: t("Wiederherstellen"),
    danger: true,
  });
  if (!isWanted) return;
  const replace = () => undisturbed(() => replaceBy(backup));
  await restart(() => whileWaiting(t("Sicherung wiederherstellen"), replace));
}

function Question({ backup, madeOn }: { backup: Backup; madeOn: string | undefined }) {
  const { sync } = S.data ?? {};
  // One of another computer catches up with the firm at once.
  const isForAll = !madeOn || madeOn === sync?.dev;
  const { firm: name, meta } = backup;
  const createdAt = Date.parse(backup.createdAt);
  const users = meta.users.map((user) => user.name).join(", ");
  return (
    <>
      <b>{t("Sicherung vom {d}", { d: createdAt ? fmtDateTime(createdAt) : "?" })}</b>
      <br />
      {[name, users].filter(Boolean).join(" · ")}
      <br />
      <br />
      {S.meta
        ? t("Alle aktuellen Daten dieser Firma werden durch die Sicherung ersetzt.")
        : t("Die Daten werden auf diesem Computer eingerichtet.")}{" "}
      {sync?.on &&
        `${
          isForAll
            ? t("Das gilt für alle Computer dieser Firma.")
            : t(
                "Die Sicherung ist von einem anderen Computer: Was seitdem geändert wurde, kommt durch den Abgleich zurück.",
              )
        } `}
      {t("Danach melden Sie sich mit dem Passwort aus der Sicherung an.")}
    </>
  );
}

async function replaceBy(backup: Backup): Promise<void> {
  const replaced = await keepReplaced();
  const isLost = !replaced && (await store.get("meta").then(Boolean, () => true));
  // The database comes last: until it is there, the old one still holds.
  for (const kind of MEDIA_NAMES) await importMedia(kind, backup[kind]);
  const own = { ...blankMeta(), ...backup.meta };
  const state = { ...own.backup, last: Date.now(), auto: false, dirName: "" };
  const meta: Meta = { ...own, guard: NO_GUARD, backup: state, restored: true };
  const { data } = backup;
  // Nothing of what was there is kept: a newer backup of the day must not be replaced by this one.
  const rest = replaced ? { replaced } : { damage: stamp() };
  // Nor is it known which numbers were given out since.
  const toTell = isLost && { olderFrom: backup.createdAt };
  await store.putAll({ meta, data, data_prev: null, ...rest, ...toTell });
  if (backup.firm) await profiles.rename(profiles.active().id, backup.firm).catch(console.error);
  toast(t("Sicherung wiederhergestellt."));
  await new Promise((resolve) => setTimeout(resolve, RELOAD_DELAY));
}

/**
 * Whoever picked the wrong file gets his firm back. Answers the data that tell which numbers are given out: after several
 * backups without a sign-in still the first.
 */
async function keepReplaced(): Promise<Sealed | undefined> {
  // What can't be read is what the backup is wanted for.
  const nothing = () => undefined;
  const [meta, data] = [
    await store.get("meta").catch(nothing),
    await store.get("data").catch(nothing),
  ];
  if (!meta || !data) return undefined;
  const parts = [...compose(profiles.active().name, meta, await envelope(data)), "}"];
  const file = new Blob(parts, { type: "application/json" });
  const name = `${NAME}vor_Wiederherstellung_${stamp()}`;
  const newest = (await store.get("replaced")) ?? data;
  const bridge = host();
  if (!bridge) {
    await saveAs(file, `${name}.json`);
    return newest;
  }
  let path = `Sicherungen/${name}.json`;
  for (let n = 2; await bridge.exists(path); n++) path = `Sicherungen/${name}_${n}.json`;
  await bridge.writeFile(path, new Uint8Array(await file.arrayBuffer()));
  return newest;
}

async function envelope({ iv, ct }: Sealed): Promise<BlobPart> {
  if (typeof ct === "string") return JSON.stringify({ iv, ct });
  return toJson(iv, new Uint8Array(await ct.arrayBuffer()));
}

const NAMED = 8;

/** After the first sign-in: pictures and attachments that the backup did not carry must not be found missing one by one. */
export async function tellMissing(): Promise<void> {
  if (!S.meta?.restored) return;
  // The other computers of the firm send theirs as soon as somebody opens one.
  const areComing = host() && firm().sync?.on;
  const missing = areComing ? [] : await missingMedia();
  delete S.meta.restored;
  await saveMeta();
  if (missing.length === 0) return;
  const more = missing.length - NAMED;
  modal({
    title: t("Diese Dateien fehlen noch"),
    size: "sm",
    body: (
      <div class="grid">
        <ul class="c12">
          {missing.slice(0, NAMED).map((name, i) => (
            <li key={`${i}${name}`}>
              <b>{name}</b>
            </li>
          ))}
          {more > 0 && <li>{t("… und {n} weitere", { n: more })}</li>}
        </ul>
        <p class="c12">
          {t(
            "Bilder, Anhänge und PDF-Dateien sind nicht in der Sicherung. Sie liegen im Dokumentenordner des bisherigen Computers.",
          )}
        </p>
        {info && (
          <Note kind="plain" icon="folder" cls="c12">
            {t("Kopieren Sie daraus alles außer dem Ordner „{n}“ hierher:", {
              n: info.folders.Daten ?? "Daten",
            })}
            <br />
            <b>{info.root}</b>
          </Note>
        )}
      </div>
    ),
    actions: [{ label: t("Verstanden"), cls: "btn-primary" }],
  });
}

/** The last change went with a damaged database: an invoice that left the firm may be missing. */
export async function tellOlder(): Promise<void> {
  const savedAt = readOnly() ? undefined : await store.get("olderFrom");
  if (savedAt === undefined) return;
  const written = Date.parse(savedAt);
  modal({
    title: t("Bitte prüfen Sie Ihre letzte Eingabe"),
    size: "sm",
    dismiss: false,
    body: (
      <p>
        {t(
          "Die Datenbank dieser Firma war beschädigt. Was nach dem {d} gespeichert wurde, kann fehlen. Bitte sehen Sie nach, und prüfen Sie die nächste Rechnungsnummer.",
          { d: written ? fmtDateTime(written) : "?" },
        )}{" "}
        {/* Otherwise it comes back from the other computers. */}
        {!firm().sync?.on &&
          t(
            "Gibt es eine neuere Sicherung, stellen Sie besser gleich diese wieder her: „Einstellungen → Datensicherung“.",
          )}
      </p>
    ),
    actions: [
      {
        label: t("Verstanden"),
        cls: "btn-primary",
        onClick: (close) => {
          close();
          // On a full disk it is told once more.
          return store.put("olderFrom", null).catch(console.error);
        },
      },
    ],
  });
}

// ---- The browser's folder ----

type Access = { mode: "readwrite" };

declare global {
  // Chromium's; the compiler doesn't know them.
  interface FileSystemHandle {
    queryPermission(access: Access): Promise<PermissionState>;
    requestPermission(access: Access): Promise<PermissionState>;
  }
  interface Window {
    showDirectoryPicker?(options: Access): Promise<FileSystemDirectoryHandle>;
  }
}

const ACCESS: Access = { mode: "readwrite" };

let folder: FileSystemDirectoryHandle | null = null;
let needsPermission = false;
let isWriting = false;

export interface BackupStatus {
  supported: boolean;
  auto: boolean;
  dirName: string;
  last: number;
  needsPermission: boolean;
}

export function supported(): boolean {
  return store.mode === "idb" && window.showDirectoryPicker !== undefined;
}

/** The desktop's host writes its daily backups by itself. */
export function status(): BackupStatus {
  const { last, auto, dirName } = (S.meta ?? blankMeta()).backup;
  if (host()) {
    return { supported: false, auto: true, dirName: "Sicherungen", last, needsPermission: false };
  }
  return { supported: supported(), auto, dirName, last, needsPermission };
}

/** True once the folder is kept, whatever the first backup in it gave. */
export async function chooseFolder(): Promise<boolean> {
  try {
    const chosen = await window.showDirectoryPicker?.(ACCESS);
    if (!chosen || !S.meta) return false;
    await store.put("backupDir", chosen);
    folder = chosen;
    Object.assign(S.meta.backup, { auto: true, dirName: chosen.name });
    await saveMeta();
  } catch (error) {
    const isCancelled = error instanceof DOMException && error.name === "AbortError";
    if (!isCancelled) toast(t("Ordner konnte nicht verwendet werden."), { kind: "err" });
    return false;
  }
  await writeToFolder(true);
  return true;
}

export async function disable(): Promise<void> {
  if (!S.meta) return;
  Object.assign(S.meta.backup, { auto: false, dirName: "" });
  folder = null;
  needsPermission = false;
  await store.putAll({ backupDir: null, meta: S.meta });
  changed();
}

export async function loadHandle(): Promise<FileSystemDirectoryHandle | null> {
  if (supported() && S.meta?.backup.auto) folder = (await store.get("backupDir")) ?? null;
  return folder;
}

/** Answers whether a backup was written. Only a click of the user may ask for permission. */
export async function writeToFolder(mayAsk: boolean): Promise<boolean> {
  try {
    const target = folder ?? (await loadHandle());
    if (!target || !S.meta) return false;
    needsPermission = !(await isAllowed(target, mayAsk));
    if (needsPermission) return false;
    // The one from before a damage may hold what was lost with it.
    const damage = await store.get("damage");
    const isSince = damage?.startsWith(todayISO());
    const file = `${NAME}${isSince ? damage : todayISO()}.json`;
    await writeBackup(target, file);
    const now = Date.now();
    Object.assign(S.meta.backup, { last: now, lastAuto: now });
    await saveMeta();
    await prune(target, file);
    if (mayAsk) toast(t("Sicherung im Ordner „{n}“ gespeichert.", { n: target.name }));
    return true;
  } catch (error) {
    console.error(error);
    if (mayAsk) toast(t("Automatische Sicherung fehlgeschlagen."), { kind: "err" });
    return false;
  } finally {
    changed();
  }
}

async function isAllowed(target: FileSystemDirectoryHandle, mayAsk: boolean): Promise<boolean> {
  const state = await target.queryPermission(ACCESS);
  if (state !== "prompt" || !mayAsk) return state === "granted";
  return (await target.requestPermission(ACCESS)) === "granted";
}

async function writeBackup(target: FileSystemDirectoryHandle, name: string): Promise<void> {
  const backup = await build();
  const file = await target.getFileHandle(name, { create: true });
  const writer = await file.createWritable();
  await writer.write(backup);
  // Only now the file takes the place of an older one.
  await writer.close();
}

/** `written` stays even where a clock that is behind makes it the oldest. */
async function prune(target: FileSystemDirectoryHandle, written: string): Promise<void> {
  const names: string[] = [];
  for await (const name of target.keys()) if (DAILY.test(name)) names.push(name);
  for (const name of names.sort().slice(0, -KEPT)) {
    if (name !== written) await target.removeEntry(name).catch(console.error);
  }
}

/** At most every six hours, without asking anybody. */
export async function afterSave(): Promise<void> {
  const { auto, lastAuto = 0 } = (S.meta ?? blankMeta()).backup;
  // The clock may have been ahead when the last one was written.
  const isRecent = Math.abs(Date.now() - lastAuto) < AUTO_AGE;
  if (host() || isWriting || !auto || isRecent) return;
  isWriting = true;
  await writeToFolder(false);
  isWriting = false;
}

addAfterSave(afterSave);
addFarewell(() => status().auto && writeToFolder(false));
