// Backups where there is no desktop program: a download, a folder that the browser may write to, and what it keeps.

import { useEffect, useState } from "preact/hooks";
import { fmtDateTime } from "../../core/base/dates.ts";
import { fmtNum } from "../../core/base/money.ts";
import { t } from "../base/i18n.ts";
import { firm, S } from "../base/state.ts";
import * as backup from "../data/backup.tsx";
import * as store from "../data/store.ts";
import { Card } from "../frame/settings/fields.tsx";
import { type Fact, Facts } from "../frame/settings/lists.tsx";
import { Button, Note } from "../ui/index.tsx";

/**
 * Draws the backup cards for the browser: a download by hand, a daily copy into a chosen folder,
 * and a look at the storage in use. The first two read the state of the backup at each drawing and
 * keep none of their own, so a change shows once the page is drawn again. Only the storage card
 * has state, because the browser tells the used space asynchronously. The name of the storage
 * place is worked out here for the About tab too.
 */
export function DownloadCard() {
  // A missing record and a missing time both lead to the text that there is no backup yet.
  const last = S.meta?.backup.last;
  return (
    <Card
      icon="download"
      title={t("Sicherung herunterladen")}
      text={t(
        "Speichert alle Daten (verschlüsselt) in eine Datei. Legen Sie diese auf einen USB-Stick oder in Ihre Cloud. Zum Wiederherstellen brauchen Sie Ihr Passwort.",
      )}
    >
      <div class="actions">
        <Button cls="btn-primary" icon="download" onClick={backup.download}>
          {t("Sicherung jetzt herunterladen")}
        </Button>
        <span class="muted">
          {last
            ? t("Letzte Sicherung: {d}", { d: fmtDateTime(last) })
            : t("Noch keine Sicherung erstellt.")}
        </span>
      </div>
    </Card>
  );
}

export function BrowserBackupCard() {
  // These values make three cases, checked in this order: the browser cannot do it, it can but the
  // backup is off, or the backup is active.
  const { supported, auto, dirName } = backup.status();
  // Has to come before the check of auto: otherwise a browser without support would be offered the
  // button to choose a folder.
  if (!supported) {
    return (
      <Card
        icon="folder"
        title={t("Automatische Sicherung")}
        text={t(
          "Automatische Sicherung wird nur in Microsoft Edge und Google Chrome unterstützt. Bitte laden Sie die Sicherung regelmäßig herunter.",
        )}
      />
    );
  }
  if (!auto) {
    return (
      <Card
        icon="folder"
        title={t("Automatische Sicherung")}
        text={t(
          "Wählen Sie einen Ordner (z. B. auf einem USB-Stick, OneDrive oder Google Drive). Die App legt dort täglich automatisch eine Sicherung ab.",
        )}
      >
        <div class="actions">
          <Button icon="folder" onClick={backup.chooseFolder}>
            {t("Ordner wählen")}
          </Button>
        </div>
      </Card>
    );
  }
  // Reached only with the automatic backup on, so the folder's name goes into the text without a
  // check. writeToFolder() is wrapped in a function because it needs an argument of its own; the
  // other handlers are handed over as they are.
  return (
    <Card icon="folder" title={t("Automatische Sicherung")}>
      <p>
        <b>{t("Aktiv – Ordner „{n}“", { n: dirName })}</b>
        <br />
        <span class="muted">
          {t(
            "Einmal täglich wird eine Sicherung in diesen Ordner geschrieben (die letzten 30 Tage bleiben erhalten).",
          )}{" "}
          {t("Bilder und Anhänge enthält nur die Sicherung, die Sie selbst herunterladen.")}
        </span>
      </p>
      <div class="actions foot">
        <Button icon="database" onClick={() => backup.writeToFolder(true)}>
          {t("Jetzt sichern")}
        </Button>
        <Button icon="folder" onClick={backup.chooseFolder}>
          {t("Anderen Ordner wählen")}
        </Button>
        <Button cls="btn-ghost" onClick={backup.disable}>
          {t("Deaktivieren")}
        </Button>
      </div>
    </Card>
  );
}

/** What the place is called that holds the data. */
export function storageName(): string {
  // There is no default branch, so a new mode of the store needs a case here, or the function
  // would end without a text.
  switch (store.mode) {
    case "file":
      return t("Ordner (Windows-Programm)");
    case "idb":
      return t("Datenbank dieses Browsers (IndexedDB)");
    case "local":
      return t("Kleiner Speicher dieses Browsers (localStorage)");
  }
}

/**
 * 1024 × 1024 bytes. A usage of 3,670,016 bytes gives 3.5.
 */
const MEGABYTE = 1_048_576;

export function StorageCard() {
  // Undefined while the estimate is pending and also when the browser gives none. The row is left
  // out in both cases.
  const [used, setUsed] = useState<number>();
  useEffect(() => {
    // Asked once, when the card appears. The figure does not follow later writes while the card
    // stays open.
    store.estimate().then((estimate) => setUsed(estimate?.usage));
  }, []);
  const { customers, docs, catalog } = firm();
  // The order of the three lists has to match the label. With 12 customers, 340 documents and 25
  // catalog entries the row reads "12 / 340 / 25".
  const facts: Fact[] = [
    [t("Speicherort"), storageName()],
    [
      t("Kunden / Dokumente / Leistungen"),
      [customers, docs, catalog].map(({ length }) => length).join(" / "),
    ],
  ];
  // Compared with undefined and not tested for truth, because 0 is a real answer and gets its row.
  if (used !== undefined) facts.push([t("Belegt"), `${fmtNum(used / MEGABYTE, 1)} MB`]);
  return (
    <Card icon="database" title={t("Speicher")}>
      <Facts facts={facts} />
      <Note kind="warn">
        {t(
          "Wichtig: Wenn Sie die Browserdaten löschen („Verlauf löschen“ mit „Cookies und Websitedaten“), werden auch diese Daten gelöscht. Deshalb regelmäßig sichern!",
        )}
      </Note>
    </Card>
  );
}
