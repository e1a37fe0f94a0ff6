// The clothing of one employee, in his dossier.

import { fmtDate, todayISO } from "../../../core/base/dates.ts";
import {
  type AccountRow,
  account,
  byDate,
  type GearRequest,
  linesText,
} from "../../../core/fleet/gear.ts";
import type { Employee } from "../../../core/staff/employee.ts";
import { t, tWord, withColon } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { Button } from "../../ui/index.tsx";
import { detailDialog, RequestBadge } from "./detail.tsx";
import { Allotment } from "./people.tsx";
import { G, mayChange } from "./records.ts";
import { requestDialog } from "./request.tsx";

/**
 * The upper card counts the current year only, while the history below lists the employee's
 * requests of all years. Requesting is offered to those who may change, but the details open for
 * everybody who sees the card.
 */
export function GearCard({ employee: { id } }: { employee: Employee }) {
  // The ISO date begins with the year: "2025-03-14" gives 2025.
  const year = Number(todayISO().slice(0, 4));
  // filter makes a new array, so sorting it leaves the order of the stored requests alone.
  const requests = G()
    .requests.filter(({ empId }) => empId === id)
    .sort(byDate);
  return (
    <div class="gear-card">
      <section class="card">
        <div class="card-head">
          <h2>{t("Zuteilung {y}", { y: year })}</h2>
          {mayChange() && (
            <div class="end">
              <Button
                cls="btn-ghost btn-sm"
                icon="plus"
                onClick={() => requestDialog(undefined, id)}
              >
                {t("Neuer Antrag")}
              </Button>
            </div>
          )}
        </div>
        <ul class="allotments">
          {account(firm(), id, year).map((row) => (
            <li key={row.item.id} class={row.rest === 0 ? "full" : ""}>
              <span>{tWord(row.item.name)}</span>
              {row.rest !== undefined && <Allotment row={row} />}
              <span class="n">
                <Share row={row} />
              </span>
            </li>
          ))}
        </ul>
      </section>
      <section class="card">
        <div class="card-head">
          <h2>{t("Ausgabeverlauf")}</h2>
        </div>
        {requests.length > 0 ? (
          <ul class="records">
            {requests.map((request) => (
              <li key={request.id}>
                <button type="button" onClick={() => detailDialog(request)}>
                  <span>
                    <b>{request.no}</b> · {linesText(request)}
                    <small>{factsOf(request)}</small>
                  </span>
                  <RequestBadge request={request} />
                </button>
              </li>
            ))}
          </ul>
        ) : (
          <p class="card-body hint">{t("Noch keine Anträge.")}</p>
        )}
      </section>
    </div>
  );
}

/**
 * An undefined rest means that no allotment is settled for the item, so only the number handed out
 * is shown with a note. Otherwise per 5, out 2 and open 1 read "2 / 5 +1". A rest of 0 is a
 * settled allotment that is used up, so test for undefined and not for falsy.
 */
function Share({ row: { per, out, open, rest } }: { row: AccountRow }) {
  if (rest === undefined) return `${out} · ${t("festzulegen")}`;
  return (
    <>
      <b>{out}</b> / {per}
      {open > 0 && <em>+{open}</em>}
    </>
  );
}

/**
 * The date comes first, followed by a remark if the request lies outside the allotment. The reason
 * is added only to that remark: without replace it isn't shown even if there is one. filter drops
 * the empty part, so no separator is left dangling.
 */
function factsOf({ date, replace, reason }: GearRequest): string {
  const outside = t("Ausserhalb der Zuteilung");
  const why = replace && (reason ? `${withColon(outside)} ${reason}` : outside);
  return [fmtDate(date), why].filter(Boolean).join(" · ");
}
