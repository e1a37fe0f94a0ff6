// The tab "Pelmor Cloud": is there a copy, and do the computers agree.

import { useState } from "preact/hooks";
import { fmtDateTime } from "../../core/base/dates.ts";
import type { StoredBackup } from "../../core/cloud/account.ts";
import { useChanges } from "../base/changes.ts";
import { t } from "../base/i18n.ts";
import { useSignals } from "../base/signal.ts";
import { save } from "../data/session.ts";
import { Badge, Button, Icon, Note, Switch } from "../ui/index.tsx";
import { account, connected, disconnect } from "./account.ts";
import { backupNow, list } from "./backups.ts";
import { joins, synced } from "./joins.ts";
import { Fact, Failed, kilobytes } from "./parts.tsx";
import { SignIn } from "./signIn.tsx";
import { mayLeave, SyncBox } from "./syncBox.tsx";

/**
 * Draws again on changes to the data and whenever synced fires. The sign-in form takes the place
 * of both cards as long as the address or the token is missing, so the cards below can count on a
 * connected account.
 */
export function CloudTab() {
  useChanges();
  useSignals(synced.on);
  if (!connected()) return <SignIn />;
  const { lastError } = account();
  // joins.sync is absent until join() has filled it in, and that counts as no error. If the backup
  // and the exchange both report the same text, it moves to the top and both cards get an empty
  // failure; two different texts each stay in their own card.
  const syncError = joins.sync?.status().err ?? "";
  // What keeps both from working is said once.
  const shared = lastError === syncError ? lastError : "";
  return (
    <>
      {shared && <Note kind="err">{shared}</Note>}
      <AccountCard failure={shared ? "" : lastError} isReached={!shared} />
      <SyncBox failure={shared ? "" : syncError} />
    </>
  );
}

/**
 * An empty failure doesn't mean that all is well: the tab may already show the text above. That is
 * why isReached comes separately and turns the badge gray.
 */
function AccountCard({ failure, isReached }: { failure: string; isReached: boolean }) {
  const { url, email, auto, lastBackup } = account();
  // null is a closed list, an empty array an open one without backups.
  const [versions, setVersions] = useState<readonly StoredBackup[] | null>(null);
  // Closing drops the list, so each opening asks the service again.
  const showVersions = async () => setVersions(versions ? null : await list());
  // A failed backup throws here, and the open list stays as it was. A closed list isn't fetched.
  const keepOne = async () => {
    await backupNow();
    if (versions) setVersions(await list());
  };
  // With the exchange running, mayLeave has to agree before disconnect clears the token. Otherwise
  // signing out goes ahead without a question.
  const signOut = async () => {
    if (!joins.sync?.status().on || (await mayLeave(t("Abmelden")))) await disconnect();
  };
  return (
    <section class="card">
      <div class="card-head">
        <Icon name="cloud" />
        <h2>{t("Pelmor Cloud")}</h2>
        <Badge tone={isReached ? "green" : "gray"}>{t("Verbunden")}</Badge>
        <span class="end">
          <Button cls="btn-ghost btn-sm" onClick={signOut}>
            {t("Abmelden")}
          </Button>
        </span>
      </div>
      {failure && <Failed text={failure} />}
      <dl class="told">
        <Fact name={t("Letzte Sicherung")}>
          {lastBackup ? fmtDateTime(lastBackup) : t("noch keine")}
        </Fact>
        <Fact name={t("Konto")}>{email}</Fact>
        <Fact name={t("Server")}>{url}</Fact>
      </dl>
      <div class="cloud-part">
        <Switch
          checked={auto !== false}
          hint={t(
            "Nach Änderungen höchstens alle 30 Minuten, verschlüsselt. Andere Computer übernehmen die Änderungen dadurch nicht.",
          )}
          onChange={(isOn) => {
            // A missing value counts as on, so only a stored false stops the uploads.
            account().auto = isOn;
            save();
          }}
        >
          {t("Sicherungskopie automatisch hochladen")}
        </Switch>
        <div class="actions">
          <Button cls="btn-secondary btn-sm" icon="cloudUp" onClick={keepOne}>
            {t("Jetzt sichern")}
          </Button>
          <Button
            cls="btn-ghost btn-sm"
            end="chevronDown"
            aria-expanded={versions !== null}
            onClick={showVersions}
          >
            {t("Versionen")}
          </Button>
        </div>
      </div>
      {versions && <Versions backups={versions} />}
    </section>
  );
}

/**
 * Gets only a list that has been loaded; while it is null the card leaves this part out.
 */
function Versions({ backups }: { backups: readonly StoredBackup[] }) {
  if (backups.length === 0) {
    return <p class="cloud-part muted">{t("Noch keine Sicherung.")}</p>;
  }
  return (
    <table class="table versions">
      <thead>
        <tr>
          <th>{t("Datum")}</th>
          <th>{t("Firma")}</th>
          <th class="num">{t("Größe")}</th>
        </tr>
      </thead>
      <tbody>
        {backups.map(({ id, createdAt, firm, size }) => (
          <tr key={id}>
            <td>{fmtDateTime(createdAt)}</td>
            <td>{firm}</td>
            <td class="num">{kilobytes(size)}</td>
          </tr>
        ))}
      </tbody>
    </table>
  );
}
