// What the month comes to for everybody: from gross over what goes off to what is paid out, and what the firm adds.

import type { ComponentChildren } from "preact";
import { type Cents, cents, fmtMoney, fmtNum } from "../../core/base/money.ts";
import { empName } from "../../core/staff/employee.ts";
import type { PayrollResult } from "../../core/staff/estimate.ts";
import { KIND, type PayRow, sumOf, taxClassOf } from "../../core/staff/month.ts";
import { t, withColon } from "../base/i18n.ts";
import { Button, type Column, Note, Table } from "../ui/index.tsx";
import { printSheets, saveCsv, savePdf } from "./exports.ts";
import { payslip } from "./payslip.tsx";
import { payRows } from "./state.ts";
import "./payroll.css";

export function PayrollTab({ month }: { month: string }) {
  // The table, its sums and the warnings all use this one set of rows, so they cannot disagree.
  // Exports and the payslip get just the month, not these rows.
  const rows = payRows(month);
  return (
    <>
      <Warnings rows={rows} />
      <div class="card payroll">
        <Table
          label={t("Lohnübersicht")}
          rows={rows}
          columns={columnsOf(rows)}
          keyOf={({ employee }) => employee.id}
          onOpen={({ employee }) => payslip(employee.id, month)}
        />
      </div>
      <div class="after-table">
        <div class="actions">
          <Button
            cls="btn-primary"
            icon="download"
            disabled={rows.length === 0}
            onClick={() => savePdf(month)}
          >
            {t("Stundennachweise (PDF)")}
          </Button>
          <Button icon="printer" disabled={rows.length === 0} onClick={() => printSheets(month)}>
            {t("Drucken")}
          </Button>
          <Button icon="table" onClick={() => saveCsv(month)}>
            {t("Lohnübersicht (CSV)")}
          </Button>
        </div>
        <p class="hint">
          {t(
            "Lohnsteuer, Soli und Kirchensteuer nach dem amtlichen Programmablaufplan 2026 des BMF; Sozialversicherung mit den Werten aus Einstellungen → Personal & Lohn. Die verbindliche Lohnabrechnung erstellt Ihr Steuerberater oder Lohnbüro.",
          )}
        </p>
      </div>
    </>
  );
}

function Warnings({ rows }: { rows: readonly PayRow[] }) {
  // One pair for each warning, not for each employee: somebody with two warnings gets two lines
  // with his name, somebody with none gets no line.
  const warnings = rows.flatMap(({ employee, result }) =>
    result.warn.map((warning) => [empName(employee), warning] as const),
  );
  if (warnings.length === 0) return null;
  return (
    <Note kind="warn" cls="above">
      {warnings.map(([name, warning]) => (
        <p key={`${name} ${warning}`}>
          <b>{withColon(name)}</b> {t(warning)}
        </p>
      ))}
    </Note>
  );
}

/**
 * How a column picks its amount from a result. The same function serves the cells and the sum, so
 * a column cannot add up something other than what it shows.
 */
type Read = (result: PayrollResult) => Cents;

/**
 * Adding two amounts gives a plain number in TypeScript; cents makes it an amount again. It is
 * named because it is needed twice, as a column and folded below the wage tax. employer is shared
 * likewise.
 */
const duties: Read = ({ soli, kist }) => cents(soli + kist);
const employer: Read = ({ agTotal }) => agTotal;

/** What stands below an amount while its own column has no room. */
interface Fold {
  /** In narrow windows, or on small laptops too. */
  cls: "narrow" | "tight";
  head: string;
  /**
   * A function, since each row has its own value, while the sum below is one finished text.
   */
  cell(result: PayrollResult): string;
  sum: string;
}

/**
 * Built anew from the rows because both the sums and the widths depend on them. A column that is
 * hidden in smaller windows has its value folded below another: hours below gross, soli and church
 * tax below wage tax, the employer's shares below the total cost.
 */
function columnsOf(rows: readonly PayRow[]): Column<PayRow>[] {
  const total = (read: Read) => fmtMoney(cents(sumOf(rows, read)));
  const hours = fmtNum(
    sumOf(rows, ({ paidHours }) => paidHours),
    2,
  );
  // Makes a money column. A sum printed with 12 characters asks for 12ch + 14px, and the column
  // gets that or --least, whichever is greater. Head, cell and sum each go through withFold, so
  // the folded line stands at the same place in all three.
  const amount = (id: string, head: string, cls: string, read: Read, fold?: Fold) => ({
    id,
    head: withFold(fold, head, fold?.head),
    // The sum is the longest amount of its column, and none is ever cut.
    width: `max(var(--least), ${total(read).length}ch + 14px)`,
    cls: `num ${cls}`,
    cell: ({ result }: PayRow) =>
      withFold(fold, <Amount value={read(result)} />, fold?.cell(result)),
    sum: withFold(fold, total(read), fold?.sum),
  });
  // For the folds whose own columns are "roomy-only". The class here and the one of that column
  // belong together: if one is changed alone, the value may show twice or not at all.
  const folded = (head: string, read: Read): Fold => ({
    cls: "tight",
    head,
    cell: (result) => fmtMoney(read(result)),
    sum: total(read),
  });
  return [
    { id: "name", head: t("Mitarbeiter"), cell: nameCell, sum: t("Summe") },
    {
      id: "kind",
      head: t("Art"),
      width: 132,
      cls: "wide-only",
      cell: ({ result }) => <span class="two">{t(KIND[result.kind])}</span>,
      title: ({ result }) => t(KIND[result.kind]),
    },
    {
      id: "hours",
      head: t("Std."),
      width: `max(66px, ${hours.length}ch + 20px)`,
      cls: "num wide-only",
      cell: ({ result }) => fmtNum(result.paidHours, 2),
      sum: hours,
    },
    amount("gross", t("Bruttolohn"), "strong", ({ gross }) => gross, {
      cls: "narrow",
      head: t("Std."),
      // The unit is written out, as the amount above it is money and the line would otherwise be a
      // bare number among amounts.
      cell: ({ paidHours }) => `${fmtNum(paidHours, 2)} ${t("Std.")}`,
      sum: `${hours} ${t("Std.")}`,
    }),
    amount("tax", t("Lohnsteuer"), "muted", ({ lst }) => lst, folded(t("Soli + KiSt"), duties)),
    amount("duties", t("Soli + KiSt"), "muted roomy-only", duties),
    amount("insurance", t("SV Arbeitnehmer"), "muted", ({ anTotal }) => anTotal),
    amount("net", t("Netto (Auszahlung)"), "net", ({ net }) => net),
    amount("employer", t("AG-Anteile"), "muted roomy-only", employer),
    amount(
      "cost",
      t("Kosten gesamt"),
      "strong",
      ({ cost }) => cost,
      folded(t("AG-Anteile"), employer),
    ),
  ];
}

/**
 * Without a fold the content stands alone, with no empty line below it.
 */
function withFold(fold: Fold | undefined, content: ComponentChildren, below: string | undefined) {
  return (
    <>
      {content}
      {fold && <span class={`sub ${fold.cls}`}>{below}</span>}
    </>
  );
}

/**
 * Zero is dimmed, so that the amounts that count stand out in a long column.
 */
function Amount({ value }: { value: Cents }) {
  return <span class={value === 0 ? "dim" : undefined}>{fmtMoney(value)}</span>;
}

/**
 * The second line gives tax class and, for church members, the mark for church tax. The kind of
 * employment is added in narrow windows, where its own column is hidden; its title carries the
 * kind at any width.
 */
function nameCell({ employee, result }: PayRow) {
  const name = empName(employee);
  return (
    <>
      <b class="strong" title={name}>
        {name}
      </b>
      <span class="sub" title={t(KIND[result.kind])}>
        {t("StKl")} {taxClassOf(employee)}
        {employee.church && ` · ${t("KiSt")}`}
        <span class="narrow"> · {t(KIND[result.kind])}</span>
      </span>
    </>
  );
}
