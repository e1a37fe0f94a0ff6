// Everything that keeps the firm's data safe, and the way to delete them.

import { host } from "../base/host.ts";
import { t } from "../base/i18n.ts";
import * as backup from "../data/backup.tsx";
import { isAdmin } from "../data/session.ts";
import { Card } from "../frame/settings/fields.tsx";
import { Button } from "../ui/index.tsx";
import { BrowserBackupCard, DownloadCard, StorageCard } from "./backupBrowser.tsx";
import { FolderCard, HostBackupCard } from "./backupDesktop.tsx";
import { wipe } from "./wipe.tsx";
import { loadYesterday } from "./yesterday.ts";

/**
 * Arranges the cards for saving, restoring and deleting the firm's data, with one set for the
 * desktop program and another for the browser. host() decides at each drawing which set appears.
 * The work itself lies in imported handlers that are handed to the buttons, and no state is kept
 * here. The cards for restoring and deleting serve both sets but get their text from outside,
 * because what is replaced or deleted differs between the two.
 */
export function BackupTab() {
  // The desktop set has a download card of its own, because its text has to say that images,
  // attachments and PDF files stay in the document folder and must be copied separately. The text
  // of DownloadCard speaks of all data and would be wrong there.
  return host() ? (
    <>
      <FolderCard />
      <HostBackupCard />
      <Card
        icon="download"
        title={t("Sicherung herunterladen")}
        text={t(
          "Speichert Kunden, Dokumente und alle anderen Einträge (verschlüsselt) in eine Datei. Bilder, Anhänge und PDF-Dateien liegen im Dokumentenordner: Für einen anderen Computer kopieren Sie auch diesen ganzen Ordner. Zum Wiederherstellen brauchen Sie Ihr Passwort.",
        )}
      >
        <div class="actions">
          <Button icon="download" onClick={backup.download}>
            {t("Sicherung speichern unter …")}
          </Button>
        </div>
      </Card>
      <RestoreCard
        text={t(
          "Ersetzt alle Daten durch eine Sicherungsdatei. Danach melden Sie sich mit dem Passwort aus der Sicherung an.",
        )}
      />
      <WipeCard
        text={t(
          "Löscht die Datenbank und alle Benutzer. Die PDF-Dateien im Ordner bleiben erhalten. Erstellen Sie vorher eine Sicherung.",
        )}
      />
    </>
  ) : (
    <>
      <DownloadCard />
      <BrowserBackupCard />
      <RestoreCard
        text={t(
          "Ersetzt alle Daten auf diesem Computer durch eine Sicherungsdatei. Danach melden Sie sich mit dem Passwort aus der Sicherung an.",
        )}
      />
      <StorageCard />
      <WipeCard
        text={t(
          "Löscht alle Daten und Benutzer von diesem Computer, z. B. vor dem Verkauf des PCs. Erstellen Sie vorher eine Sicherung.",
        )}
      />
    </>
  );
}

/**
 * The two buttons and their handlers are the same on both platforms. Only the text differs, and it
 * describes the way through a backup file, not the button for yesterday's state.
 */
function RestoreCard({ text }: { text: string }) {
  return (
    <Card icon="upload" title={t("Wiederherstellen")} text={text}>
      <div class="actions">
        <Button icon="upload" onClick={backup.restoreFromFile}>
          {t("Sicherung wiederherstellen")}
        </Button>
        <Button icon="clock" onClick={loadYesterday}>
          {t("Stand von gestern laden")}
        </Button>
      </div>
    </Card>
  );
}

function WipeCard({ text }: { text: string }) {
  // Null leaves out the whole card, so other users do not see the button at all. The right is
  // asked at each drawing.
  if (!isAdmin()) return null;
  return (
    <Card icon="alert" title={t("Alle Daten löschen")} text={text}>
      <div class="actions">
        <Button cls="btn-danger" icon="trash" onClick={wipe}>
          {t("Alle Daten löschen …")}
        </Button>
      </div>
    </Card>
  );
}
