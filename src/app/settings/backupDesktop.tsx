// The firm folder and the backups that the desktop program writes by itself.

import { useState } from "preact/hooks";
import { fmtDate } from "../../core/base/dates.ts";
import type { Lang } from "../../core/base/i18n.ts";
import type { KxNative } from "../../core/channels.ts";
import { Failure } from "../../core/failures.ts";
import { changed } from "../base/changes.ts";
import { host } from "../base/host.ts";
import { type TextKey, t, tn, tWord } from "../base/i18n.ts";
import { noteBackup } from "../data/backup.tsx";
import { flush, isAdmin, needAdmin, restart } from "../data/session.ts";
import { Card } from "../frame/settings/fields.tsx";
import { Facts } from "../frame/settings/lists.tsx";
import * as native from "../sales/native.ts";
import { attempt, Button, Field, LateSelect, toast, whileWaiting } from "../ui/index.tsx";

/** Works with the host on what is stored: the newest changes have to be there first. */
async function withHost(work: (bridge: KxNative) => Promise<unknown>): Promise<void> {
  // The common path of the actions for folder names and backups: store the newest changes, do the
  // work, load the host's information afresh, announce the change.
  const bridge = host();
  // Stands before the try block, so without a host nothing is stored, loaded or announced, and the
  // promise simply resolves.
  if (!bridge) return;
  try {
    // If flush() does not confirm, the work is skipped without an error from here. The host would
    // otherwise act on data that lack the newest changes.
    if (await flush()) await work(bridge);
  } finally {
    // Runs after a failure too, since the work may have changed something before it threw. The
    // cards read native.info, so it has to be fresh before changed() announces anything.
    await native.load();
    changed();
  }
}

// ---- The firm folder ----

const FOLDERS: readonly (readonly [name: string, note: TextKey])[] = [
  ["Angebote", "PDF-Dateien nach Jahr"],
  ["Rechnungen", "PDF-Dateien nach Jahr"],
  ["Mahnungen", "PDF-Dateien nach Jahr"],
  ["Export", "CSV für den Steuerberater"],
  ["Sicherungen", "tägliche Sicherung (60 Tage)"],
  ["Daten", "verschlüsselte Datenbank"],
];

/**
 * The German names in FOLDERS are keys, not necessarily the names on the disk. If the host reports
 * "Faturat" for "Rechnungen", the card shows "Faturat"; without an entry it shows the key.
 * Translating the keys would break the lookup.
 */
const onDisk = (folder: string) => native.info?.folders[folder] ?? folder;

export function FolderCard() {
  // Serves as the button's busy state and as its text at once, for example "3 / 120" while files
  // are written. It holds no text while nothing runs.
  const [progress, setProgress] = useState("");
  // The information may not be there yet. The path then stays blank, and the missing folderLang
  // keeps the language field off the card.
  const { root = "", folderLang } = native.info ?? {};
  const rewrite = async () => {
    try {
      const count = await native.regenerateAll((i, n) => setProgress(`${i} / ${n}`));
      toast(tn(count, "{n} PDF-Datei gespeichert.", "{n} PDF-Dateien gespeichert."));
    } finally {
      // Also needed after a failure, or the button would stay busy. The error itself goes on to
      // the caller.
      setProgress("");
    }
  };
  return (
    <Card
      icon="folder"
      title={t("Dokumentenordner")}
      text={t(
        "Alle Angebote, Rechnungen und Mahnungen werden beim Speichern automatisch als PDF in diesem Ordner abgelegt. Auch die Datenbank liegt hier – nicht im Browser.",
      )}
    >
      <p class="path">{root}</p>
      <Facts facts={FOLDERS.map(([name, note]) => [onDisk(name), tWord(note)])} />
      {isAdmin() && folderLang && (
        <Field label={t("Sprache der Ordnernamen")} cls="short">
          <LateSelect<Lang>
            value={folderLang}
            choices={[
              ["sq", "Shqip"],
              ["de", "Deutsch"],
              ["fr", "Français"],
            ]}
            onChange={(lang) => attempt(() => renameFolders(lang))}
          />
        </Field>
      )}
      <div class="actions foot">
        <Button icon="folder" onClick={() => native.openRoot()}>
          {t("Ordner öffnen")}
        </Button>
        <Button icon="refresh" busy={progress} onClick={rewrite}>
          {t("Alle PDFs neu erstellen")}
        </Button>
        <Button icon="convert" onClick={moveFolder}>
          {t("Ordner ändern …")}
        </Button>
      </div>
    </Card>
  );
}

function renameFolders(lang: Lang): Promise<void> {
  // This function is not async, so an error thrown here leaves the call directly and not through
  // the promise. Callers have to be ready for both, as with the wrapper in attempt().
  needAdmin();
  return withHost(async (bridge) => {
    const { ok } = await bridge.setFolders(lang);
    // A negative answer is no failure: some folders were open and keep their names for now. It is
    // told as information and not thrown, and withHost() then loads the names as they really are.
    if (ok) return toast(t("Die Ordner wurden umbenannt."));
    const message = t(
      "Einige Ordner sind gerade geöffnet und behalten vorerst ihren Namen. Sie funktionieren trotzdem; beim nächsten Start versucht Pelmor es erneut.",
    );
    toast(message, { kind: "info", timeout: 9000 });
  });
}

/** Long enough to read where the folder is now. */
const RELOAD_DELAY = 1500;

/** Nothing was chosen: the page goes on as before. */
class Unmoved extends Error {}

/**
 * A cancelled choice travels as an Unmoved error from changeRoot() through whileWaiting() and
 * restart() back to here. An ordinary return would look to restart() like finished work.
 */
async function moveFolder(): Promise<void> {
  try {
    // The other folder may hold other data: this page must not write into them.
    await restart(() => whileWaiting(t("Dokumentenordner"), changeRoot));
  } catch (error) {
    // Swallows only the cancelled choice. Real errors go on to the caller.
    if (!(error instanceof Unmoved)) throw error;
  }
}

async function changeRoot(): Promise<void> {
  const answer = await host()?.changeRoot();
  // A missing host gives no answer and is treated like a choice that changed nothing.
  if (!answer?.changed) throw new Unmoved();
  toast(t("Neuer Ordner: {p}. Bitte erneut anmelden.", { p: answer.root }));
  // Holds back the end of the work, and with it the restart, so that the message with the new path
  // stays readable.
  await new Promise((resolve) => setTimeout(resolve, RELOAD_DELAY));
}

// ---- Backups ----

export function HostBackupCard() {
  // A missing extra folder changes three things below: the row says that there is none, the
  // choosing button gets its other label, and the button for removal is left out.
  const { lastDaily, extraBackupDir } = native.info ?? {};
  return (
    <Card icon="database" title={t("Automatische Sicherung")}>
      <p>
        <b>{t("Aktiv – täglich im Ordner „{n}“", { n: onDisk("Sicherungen") })}</b>
        <br />
        <span class="muted">
          {lastDaily
            ? t("Letzte Sicherung: {d}", { d: fmtDate(lastDaily) })
            : t("Die erste Sicherung wird beim nächsten Speichern erstellt.")}
        </span>
      </p>
      <Facts
        facts={[[t("Zusätzlicher Ordner (USB-Stick, OneDrive …)"), extraBackupDir || t("keiner")]]}
      />
      <div class="actions foot">
        <Button cls="btn-primary" icon="database" onClick={backUp}>
          {t("Jetzt sichern")}
        </Button>
        <Button icon="folder" onClick={chooseExtra}>
          {extraBackupDir ? t("Anderen Ordner wählen") : t("Zusätzlichen Ordner wählen")}
        </Button>
        {extraBackupDir && (
          <Button cls="btn-ghost" onClick={() => withHost((bridge) => bridge.clearExtraBackup())}>
            {t("Entfernen")}
          </Button>
        )}
      </div>
    </Card>
  );
}

function backUp(): Promise<void> {
  return withHost(writeBackup);
}

function chooseExtra(): Promise<void> {
  return withHost(async (bridge) => {
    // Without a choice there is no backup and no message, but withHost() still loads the
    // information again.
    if (!(await bridge.chooseExtraBackup())) return;
    // writeBackup() compares the written path with the extra folder in native.info, so the new
    // folder has to be known by then. The loading at the end of withHost() would come too late.
    await native.load();
    await writeBackup(bridge);
  });
}

/** The host answers where it wrote last: that is the extra folder, unless its stick lies in a drawer. */
async function writeBackup(bridge: KxNative): Promise<void> {
  const file = await bridge.backupNow();
  // No path means that nothing was written. Throwing here keeps noteBackup() from recording a
  // backup that does not exist.
  if (!file) throw new Failure("backup:failed");
  // Comes before the check of the place: a backup that landed elsewhere still exists and is
  // recorded, even though the user then gets an error.
  await noteBackup();
  const extra = native.info?.extraBackupDir ?? "";
  // With the extra folder "E:\Copy" the path "E:\Copy\a.bak" passes, while "C:\Firm\a.bak" raises
  // the error that names the missing folder. If no extra folder is set, any path passes.
  if (!file.startsWith(extra)) throw new Failure("backup:away", extra);
  toast(t("Sicherung gespeichert."));
}
