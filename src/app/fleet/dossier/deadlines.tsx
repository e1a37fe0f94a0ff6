// What must not be missed for this vehicle, and what was done last.

import { fmtDate, toISO } from "../../../core/base/dates.ts";
import { fmtMoney, fmtNum, toCents } from "../../../core/base/money.ts";
import { joined } from "../../../core/base/text.ts";
import {
  type DeadlineItem,
  DL,
  deadlineName,
  deadlines,
  lastDone,
  type VehicleDeadline,
} from "../../../core/fleet/deadline.ts";
import { meterUnit, type Vehicle } from "../../../core/fleet/vehicle.ts";
import { changed } from "../../base/changes.ts";
import { t } from "../../base/i18n.ts";
import { Button, Icon } from "../../ui/index.tsx";
import { DueDate, howFar } from "../marks.tsx";
import { mayChange } from "../records.ts";
import { deadline } from "./deadlineDialog.tsx";
import type { TabProps } from "./index.tsx";
import { shownTab } from "./shown.ts";

/**
 * Draws two lists from the vehicle: the open items that `deadlines` derives, and the records that
 * `lastDone` picks out as finished. A click on an open item goes through `settle`, which opens the
 * deadline dialog or, for an item without a record of its own, turns the dossier to another tab. A
 * finished entry opens the same dialog with its record. The small line under each name comes from
 * `factsOf` or `doneFacts`, which put in an empty string for whatever doesn't apply. Both lists
 * are worked out again at each drawing, so nothing is kept here.
 */
export function DeadlinesTab({ vehicle }: TabProps) {
  const open = deadlines(vehicle);
  const done = lastDone(vehicle);
  // Only an item with `src` has something the dialog can edit. Without it, a "dok" item leads to
  // the documents tab and one of another kind to the vehicle's own data.
  const settle = ({ src, kind }: DeadlineItem) => {
    if (src) {
      deadline(vehicle, src);
      return;
    }
    // `shownTab` is shared with the dossier, which takes its open tab from it. It is set before
    // `changed()`, so that whoever is told of the change already finds the new tab.
    shownTab.tab = kind === "dok" ? "docs" : "info";
    changed();
  };
  return (
    <div class="due-cols">
      <section class="card">
        <div class="card-head">
          <h2>{t("Offene Fristen")}</h2>
          {open.length > 0 && <span class="n">{open.length}</span>}
          {mayChange() && (
            <div class="end">
              <Button cls="btn-ghost btn-sm" icon="plus" onClick={() => deadline(vehicle)}>
                {t("Frist erfassen")}
              </Button>
            </div>
          )}
        </div>
        {open.length > 0 ? (
          <ul class="records">
            {open.map((item) => (
              <li key={item.id}>
                <button type="button" onClick={() => settle(item)}>
                  <span>
                    <b>{item.label}</b>
                    <small>{factsOf(vehicle, item)}</small>
                  </span>
                  <span class="r">
                    <DueDate item={item} />
                    <small>{howFar(item.date)}</small>
                  </span>
                </button>
              </li>
            ))}
          </ul>
        ) : (
          <p class="nothing">
            {t(
              "Keine offenen Fristen. Erfassen Sie Versicherung, Prüfung, Wartung, Verkehrssteuer, Leasing und Reifen – Pelmor erinnert rechtzeitig.",
            )}
          </p>
        )}
      </section>
      {done.length > 0 && (
        <section class="card">
          <div class="card-head">
            <h2>{t("Erledigt")}</h2>
          </div>
          <ul class="records done">
            {done.map((entry) => (
              <li key={entry.id}>
                <button type="button" onClick={() => deadline(vehicle, entry)}>
                  <Icon name="check" />
                  <span>
                    <b>{deadlineName(entry)}</b>
                    <small>{doneFacts(entry)}</small>
                  </span>
                  <span class="r">{fmtDate(entry.date)}</span>
                </button>
              </li>
            ))}
          </ul>
        </section>
      )}
    </div>
  );
}

function factsOf(vehicle: Vehicle, item: DeadlineItem): string {
  const { kind, label, meterAt, near, resp, status } = item;
  // A `meterAt` of 0 counts as none, just like a missing one.
  const reading = meterAt && t("bei {m} {u}", { m: fmtNum(meterAt, 0), u: meterUnit(vehicle) });
  // Here 0 does mean something, so the test is against undefined. Past the mark it stops at zero:
  // a `near` of -250 reads "noch 0", not a negative rest.
  const left = near !== undefined && `(${t("noch {n}", { n: fmtNum(Math.max(0, near), 0) })})`;
  // "dok" is ruled out before `DL` is asked for the name of the kind.
  return joined(
    " · ",
    // Without a name of its own it is called by its kind.
    kind === "dok" ? t("Dokument") : label === t(DL[kind]) ? "" : t(DL[kind]),
    joined(" ", reading || "", left || ""),
    resp,
    status === "geplant" ? t("Geplant") : "",
  );
}

/**
 * `doneAt` is turned into a day first, because `fmtDate` works on ISO days. An empty cost is left
 * out, but a cost of 0 is shown as an amount.
 */
function doneFacts({ doneAt, cost, note }: VehicleDeadline): string {
  return joined(
    " · ",
    doneAt ? t("erledigt am {d}", { d: fmtDate(toISO(new Date(doneAt))) }) : "",
    cost === "" ? "" : fmtMoney(toCents(cost)),
    note,
  );
}
