// The cases of one employee, in his dossier.

import { fmtDate } from "../../../core/base/dates.ts";
import { fmtMoney, toCents } from "../../../core/base/money.ts";
import {
  byDate,
  CASE_KINDS,
  caseInfo,
  doneCount,
  type EmployeeCase,
} from "../../../core/staff/cases.ts";
import type { Employee } from "../../../core/staff/employee.ts";
import { t, tn } from "../../base/i18n.ts";
import { Button } from "../../ui/index.tsx";
import { mayChange } from "../dialog.tsx";
import { Entry, Share } from "../offices/marks.tsx";
import { CASE_ICONS, caseDialog } from "./dialog.tsx";

/**
 * Lists an employee's cases in a card and offers one button per kind to begin a new one. Both ways
 * lead into caseDialog: a button passes the kind, an entry passes the case itself. The entries are
 * sorted by byDate on a copy, so drawing the card leaves the order in the employee's record as it
 * is. factsOf supplies the short details below each title.
 */
export function CasesCard({ employee }: { employee: Employee }) {
  // An employee may have no cases field at all; the default makes that equal to an empty list, and
  // the hint is shown.
  const { cases = [] } = employee;
  return (
    <section class="card cases">
      <div class="card-head">
        <h2>{t("Vorgänge")}</h2>
        {mayChange() && (
          <div class="actions">
            {CASE_KINDS.map((kind) => (
              <Button
                key={kind}
                cls="btn-ghost btn-sm"
                icon={CASE_ICONS[kind]}
                onClick={() => caseDialog(employee, kind)}
              >
                {t(caseInfo(kind).short)}
              </Button>
            ))}
          </div>
        )}
      </div>
      {cases.length > 0 ? (
        <ul class="matters">
          {cases.toSorted(byDate).map((entry) => (
            <Entry
              key={entry.id}
              status={entry.status}
              title={`${t(caseInfo(entry.kind).label)} · ${fmtDate(entry.date)}`}
              facts={factsOf(entry)}
              onOpen={() => caseDialog(employee, entry)}
            >
              <Share done={doneCount(entry)} of={entry.checklist.length} />
            </Entry>
          ))}
        </ul>
      ) : (
        <p class="card-body hint">
          {t(
            "Beim Eintritt zeigt Pelmor eine Checkliste der Anschlüsse und Meldungen; bei Änderungen, Austritt, Unfall und Krankheit ebenso.",
          )}
        </p>
      )}
    </section>
  );
}

/**
 * Facts that don't apply become false and keep their place in the list. The first one counts what
 * is left: a checklist of 5 with 2 done gives 3 open points. Amounts are tested against the empty
 * string, which means "not entered", so a stored 0 would be shown as an amount. They are turned
 * into cents before being formatted.
 */
function factsOf(entry: EmployeeCase): (string | false)[] {
  const { checklist, ref, expected, received } = entry;
  return [
    tn(checklist.length - doneCount(entry), "{n} Punkt offen", "{n} Punkte offen"),
    ref !== "" && t("Schaden-Nr. {r}", { r: ref }),
    expected !== "" && t("erwartet {a}", { a: fmtMoney(toCents(expected)) }),
    received !== "" && t("erhalten {a}", { a: fmtMoney(toCents(received)) }),
  ];
}
