// One employee's month in detail: what he gets beside what the firm pays.

import type { ComponentChildren } from "preact";
import { type Cents, cents, fmtMoney, fmtNum } from "../../core/base/money.ts";
import { empName } from "../../core/staff/employee.ts";
import type { EmployerShare, PayrollResult } from "../../core/staff/estimate.ts";
import { KIND, type PayRow, taxClassOf } from "../../core/staff/month.ts";
import { type TextKey, t } from "../base/i18n.ts";
import { Icon, modal, Note } from "../ui/index.tsx";
import { edit } from "./dialog.tsx";
import { monthLabel, payRows } from "./state.ts";

/**
 * Serves both sides of the payslip, the employee's deductions and the employer's shares. The
 * Record over EmployerShare makes a share without a label a type error.
 */
const SHARES = {
  rv: "Rentenversicherung",
  av: "Arbeitslosenversicherung",
  kv: "Krankenversicherung",
  pv: "Pflegeversicherung",
  umlagen: "Umlagen U1/U2/U3",
  unfall: "Unfallversicherung (SVLFG/BG)",
  steuer: "Pauschsteuer 2 %",
} as const satisfies Record<EmployerShare, TextKey>;

export function payslip(employeeId: string, month: string): void {
  // Worked out again from id and month, so the dialog needs nothing from the table but these two.
  // Somebody with no row in that month gets no dialog.
  const row = payRows(month).find(({ employee }) => employee.id === employeeId);
  if (!row) return;
  const { employee, result } = row;
  modal({
    title: (
      <>
        <Icon name="euro" />
        {empName(employee)} · {monthLabel(month)}
      </>
    ),
    body: (
      <div class="payslip">
        <Facts row={row} />
        <div class="payslip-sides">
          <Employee result={result} />
          <Employer result={result} />
        </div>
        {result.warn.length > 0 && (
          <Note kind="warn" cls="above">
            {result.warn.map((warning) => (
              <p key={warning}>{t(warning)}</p>
            ))}
          </Note>
        )}
        <p class="hint">
          {t(
            "Schätzung. Die verbindliche Lohnabrechnung erstellt Ihr Steuerberater oder Lohnbüro.",
          )}
        </p>
      </div>
    ),
    actions: [
      { label: t("Schließen") },
      {
        label: t("Mitarbeiter bearbeiten"),
        icon: "edit",
        // The payslip closes before the employee's dialog opens, so the two do not lie on top of
        // each other. The figures belong to the moment of opening and would be out of date after
        // an edit.
        onClick(close) {
          close();
          edit(employee);
        },
      },
    ],
  });
}

function Facts({ row: { employee, result } }: { row: PayRow }) {
  const { U, K, F, worked, paidHours } = result;
  // Allowance and children go through Number(…) || 0, so a missing, empty or unreadable entry
  // shows as 0 and not as NaN. The labels are also the keys of the lines and have to differ from
  // each other.
  const facts = [
    [t("Art"), t(KIND[result.kind])],
    [t("Steuerklasse"), taxClassOf(employee)],
    [t("Kinderfreibeträge"), fmtNum(Number(employee.childAllowance) || 0, 1)],
    [t("Kinder unter 25 (Pflegeversicherung)"), Number(employee.children) || 0],
    [t("Kirchensteuer"), employee.church ? t("ja") : t("nein")],
    [t("Gearbeitete Stunden"), fmtNum(worked, 2)],
    [t("Urlaub / Krank / Feiertag"), `${U} / ${K} / ${F} ${t("Tage")}`],
    [t("Bezahlte Stunden"), fmtNum(paidHours, 2)],
  ] as const;
  return (
    <dl class="payslip-facts">
      {facts.map(([label, value]) => (
        <Line key={label} label={label} value={value} />
      ))}
    </dl>
  );
}

/**
 * Reads from top to bottom like a sum: gross, then what goes off, then net. Net is taken from the
 * result and not added up here.
 */
function Employee({ result }: { result: PayrollResult }) {
  const { gross, lst, soli, kist, an, net } = result;
  // Deductions are held as positive amounts and turned negative just for display: 250 is shown as
  // minus 250. cents makes the negated number an amount again.
  const off = (amount: Cents) => fmtMoney(cents(-amount));
  // Soli and church tax are left out when they are zero, while wage tax keeps its line even then.
  return (
    <dl class="payslip-side">
      <Line cls="strong" label={t("Bruttolohn")} value={fmtMoney(gross)} />
      <Line label={t("Lohnsteuer")} value={off(lst)} />
      {soli !== 0 && <Line label={t("Solidaritätszuschlag")} value={off(soli)} />}
      {kist !== 0 && <Line label={t("Kirchensteuer")} value={off(kist)} />}
      {sharesOf(an).map(([name, amount]) => (
        <Line key={name} label={t(SHARES[name])} value={off(amount)} />
      ))}
      <Line cls="result" label={t("Netto (Auszahlung)")} value={fmtMoney(net)} />
    </dl>
  );
}

/**
 * The total of the employer's shares comes first and its parts follow, so the parts must not be
 * added to it again. The last line is the whole cost to the firm.
 */
function Employer({ result: { ag, agTotal, cost } }: { result: PayrollResult }) {
  return (
    <dl class="payslip-side">
      <Line cls="strong" label={t("Arbeitgeber zahlt zusätzlich")} value={fmtMoney(agTotal)} />
      {sharesOf(ag).map(([name, amount]) => (
        <Line key={name} label={t(SHARES[name])} value={fmtMoney(amount)} />
      ))}
      <Line cls="result" label={t("Kosten gesamt für die Firma")} value={fmtMoney(cost)} />
    </dl>
  );
}

/**
 * Object.entries knows its keys merely as strings; the cast gives them back their names, which
 * SHARES needs for the label. The lines follow the order in which the shares were put into the
 * object.
 */
function sharesOf(shares: PayrollResult["ag"]): [EmployerShare, Cents][] {
  return Object.entries(shares) as [EmployerShare, Cents][];
}

/**
 * The div around each pair is allowed inside a dl and gives a class such as "strong" or "result"
 * one element that covers label and value.
 */
function Line(props: { label: string; value: ComponentChildren; cls?: string }) {
  return (
    <div class={props.cls}>
      <dt>{props.label}</dt>
      <dd>{props.value}</dd>
    </div>
  );
}
