// Whether the computers of the firm agree: first what has to be decided, then what failed, then the figures.

import { useEffect, useState } from "preact/hooks";
import { fmtDateTime } from "../../core/base/dates.ts";
import { fmtNum } from "../../core/base/money.ts";
import { t, tn } from "../base/i18n.ts";
import { isAdmin, readOnly } from "../data/session.ts";
import { Button, confirm, Icon, Spin, Switch, tellFailure, toast } from "../ui/index.tsx";
import { backupNow } from "./backups.ts";
import { type Joins, joins } from "./joins.ts";
import { Fact, Failed, OnlyCopies } from "./parts.tsx";

/**
 * The heading still counts all of them. Those beyond the limit move up as earlier ones are
 * resolved.
 */
const CONFLICTS_SHOWN = 20;
const GB = 1024 ** 3;

type Sync = Joins["sync"];

export function SyncBox({ failure }: { failure: string }) {
  const { sync } = joins;
  const [isBusy, setBusy] = useState(false);
  // Without a joined sync there is nothing to show. The return stands after `useState` because
  // hooks have to run in the same order at every render.
  if (!sync) return null;
  const { on, joining } = sync.status();
  const mayChange = isAdmin() && !readOnly();
  // `isBusy` locks the switch while the change runs, and it is also the switch's key: each change
  // of it builds the switch anew from `on`. So after a refused question or a failure it shows the
  // real state and not the position it was clicked to.
  const change = async (isOn: boolean) => {
    setBusy(true);
    try {
      await (isOn ? switchOn(sync) : switchOff(sync));
    } catch (error) {
      tellFailure(error);
    } finally {
      // A refused question shows the switch as it was.
      setBusy(false);
    }
  };
  return (
    <section class="card">
      <div class="cloud-part">
        <Switch
          key={String(isBusy)}
          checked={on}
          disabled={!mayChange || isBusy}
          hint={t(
            "Änderungen erscheinen nach wenigen Sekunden auf den anderen Computern dieser Firma – verschlüsselt, der Server kann nichts lesen.",
          )}
          onChange={change}
        >
          <b>{t("Computer abgleichen")}</b>
        </Switch>
      </div>
      {joining ? (
        <Joining {...joining} />
      ) : on ? (
        <Running sync={sync} failure={failure} mayChange={mayChange} />
      ) : (
        <div class="cloud-part">
          <OnlyCopies />
        </div>
      )}
    </section>
  );
}

/**
 * A failed backup is only logged and doesn't undo the switching on. An error thrown by `enable`
 * skips everything below and is told by the caller.
 */
async function switchOn(sync: Sync): Promise<void> {
  await sync.enable();
  // A new computer begins with the latest backup: in an older one the sync is still off.
  await backupNow(true).catch(console.warn);
  // Read again only now, since `enable` can return without throwing and still leave an error in
  // the status. Success is told only if there is none.
  const { err } = sync.status();
  if (err) toast(err, { kind: "err" });
  else toast(t("Abgleich eingeschaltet."));
}

async function switchOff(sync: Sync): Promise<void> {
  if (await mayLeave(t("Ausschalten"))) await sync.disable();
}

/** Whether this computer may go on without the others. */
export function mayLeave(ok: string): Promise<boolean> {
  // Resolves to the user's answer and switches nothing off itself: that is left to the caller, as
  // in `switchOff`. `ok` is the text of the confirming button. Without `joins.files` the sentence
  // about files drops out through the filter, and the other two are joined.
  return confirm({
    title: t("Abgleich ausschalten?"),
    text: [
      t("Dieser Computer sendet und empfängt dann keine Änderungen mehr. Die Daten bleiben hier."),
      // Whoever gives up the account next would lose them.
      joins.files &&
        t(
          "Fotos, Pläne und Dokumente, die hier noch niemand geöffnet hat, bleiben in Pelmor Cloud. Sie fehlen hier, bis sich dieser Computer wieder mit demselben Konto abgleicht.",
        ),
      t(
        "Schreiben danach mehrere Computer Rechnungen, können zwei davon dieselbe Nummer bekommen.",
      ),
    ]
      .filter(Boolean)
      .join(" "),
    ok,
  });
}

/**
 * Shown in place of the figures while the firm's state is being taken over. `all` may still be 0:
 * dividing by at least 1 then gives an empty bar instead of NaN.
 */
function Joining({ done, all }: { done: number; all: number }) {
  return (
    <div class="cloud-part joining" role="status">
      <p>
        <Spin />
        <span>{t("Der Stand der Firma wird übernommen …")}</span>
        <span>
          {fmtNum(done, 0)} / {fmtNum(all, 0)}
        </span>
      </p>
      <Bar part={done / Math.max(all, 1)} />
    </div>
  );
}

/**
 * `part` is a fraction: 0.25 fills a quarter, and 1.2 is capped at the full width. Hidden from
 * screen readers because both places that use it give the same figures as text.
 */
function Bar({ part }: { part: number }) {
  return (
    <div class="progress" aria-hidden="true">
      <i style={{ width: `${Math.min(part, 1) * 100}%` }} />
    </div>
  );
}

interface RunningProps {
  sync: Sync;
  failure: string;
  mayChange: boolean;
}

function Running({ sync, failure, mayChange }: RunningProps) {
  // Read afresh at each render and not kept in a state of its own, so the figures are as old as
  // the last render. An `at` of 0 reads as "noch nicht".
  const { at, pending } = sync.status();
  // Undefined where files are not exchanged. The rows about files are then left out, and the last
  // paragraph says that only the entries are synced.
  const files = joins.files?.status();
  return (
    <>
      <Conflicts sync={sync} mayChange={mayChange} />
      {failure && <Failed text={failure} />}
      {files?.err && <Failed what={t("Dateien")} text={files.err} />}
      <dl class="told">
        <Fact name={t("Zuletzt abgeglichen")}>{at ? fmtDateTime(at) : t("noch nicht")}</Fact>
        <Fact name={t("Noch zu senden")} waits={pending > 0}>
          {fmtNum(pending, 0)}
        </Fact>
        {files && (
          <Fact name={t("Dateien noch zu senden")} waits={files.waiting > 0}>
            {fmtNum(files.waiting, 0)}
          </Fact>
        )}
        {files && <Room />}
      </dl>
      <div class="cloud-part">
        <p class="aside">
          {t(
            "Weitere Computer: dort „Aus Pelmor Cloud wiederherstellen“ wählen – danach gleichen sie sich von selbst ab.",
          )}{" "}
          {files
            ? t(
                "Dokumente, Fotos und Pläne gehen verschlüsselt mit; auf einem anderen Computer werden sie beim ersten Öffnen geholt und im Firmenordner abgelegt.",
              )
            : t(
                "Fotos, Pläne und Dokumente werden im Browser nicht abgeglichen, nur ihre Einträge.",
              )}
        </p>
      </div>
    </>
  );
}

/**
 * Taken from what `usage` answers, so it follows that method's type. `Room` relies on null being
 * part of it, for figures that are not to be had.
 */
type Usage = Awaited<ReturnType<Joins["files"]["usage"]>>;

function Room() {
  // Three states: undefined while the answer is on its way ("…"), null if there is none or the
  // request failed ("–"), otherwise the figures.
  const [usage, setUsage] = useState<Usage | undefined>();
  useEffect(() => {
    // Asked once when the row appears, because of the empty list. Files sent later don't change
    // the figures until the row is mounted again. Both outcomes end in `setUsage`, so a failure
    // leaves no unhandled rejection.
    void joins.files?.usage().then(setUsage, () => setUsage(null));
  }, []);
  const name = t("Speicher für Dateien");
  if (!usage) return <Fact name={name}>{usage === null ? "–" : "…"}</Fact>;
  const { used, max, count } = usage;
  // Reaching the limit exactly counts as full. The class only marks the row: the text may show
  // more than the limit, while the bar stops at its end.
  const isFull = used >= max;
  return (
    <div class={isFull ? "full" : undefined}>
      <dt>{name}</dt>
      <dd>
        {fmtNum(used / GB, 2, 2)} / {fmtNum(max / GB, 0)} GB ·{" "}
        {count === 1 ? t("{n} Datei", { n: 1 }) : t("{n} Dateien", { n: fmtNum(count, 0) })}
        <Bar part={used / Math.max(max, 1)} />
      </dd>
    </div>
  );
}

/**
 * "Passt so" resolves with false and leaves things as they are, the other button with true and
 * takes the other version. A twin has only the first, since its two entries are different records
 * and not versions of one. Without `mayChange` the list is still shown, but without buttons.
 */
function Conflicts({ sync, mayChange }: Pick<RunningProps, "sync" | "mayChange">) {
  const conflicts = sync.conflicts();
  if (conflicts.length === 0) return null;
  return (
    <div class="conflicts">
      <h3>
        <Icon name="alert" />
        {tn(
          conflicts.length,
          "{n} Konflikt: auf zwei Computern gleichzeitig geändert",
          "{n} Konflikte: auf zwei Computern gleichzeitig geändert",
        )}
      </h3>
      <ul>
        {conflicts.slice(0, CONFLICTS_SHOWN).map((conflict) => (
          <li key={conflict.id}>
            <span>
              <b>{sync.label(conflict)}</b>
              <small>{sync.outcome(conflict)}</small>
            </span>
            {mayChange && (
              <>
                <Button cls="btn-secondary btn-sm" onClick={() => sync.resolve(conflict.id, false)}>
                  {t("Passt so")}
                </Button>
                {!conflict.isTwin && (
                  <Button cls="btn-ghost btn-sm" onClick={() => sync.resolve(conflict.id, true)}>
                    {t("Andere Fassung übernehmen")}
                  </Button>
                )}
              </>
            )}
          </li>
        ))}
      </ul>
    </div>
  );
}
