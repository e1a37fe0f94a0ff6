// What a vehicle costs: fuel, power and everything else, each with its receipt.

import { csv, csvAmount } from "../base/csv.ts";
import { fmtDate, type ISODate, todayISO } from "../base/dates.ts";
import { translate } from "../base/i18n.ts";
import { type Cents, cents, fmtAmount, fmtMoney, fmtNum, toCents } from "../base/money.ts";
import { byId, uid } from "../base/records.ts";
import { compare } from "../base/text.ts";
import type { FirmData } from "../data/firm.ts";
import type { StoredFile } from "../dossiers/file.ts";
import { empName } from "../staff/employee.ts";
import { type Figure, log, readMeter, type Vehicle } from "./vehicle.ts";

/**
 * The keys are what an expense stores as its kind. addExpense passes the German label through
 * translate for the log, while expensesCsv writes it as it stands.
 */
export const EXP = {
  tanken: "Betankung",
  laden: "Ladevorgang",
  andere: "Andere Ausgabe",
} as const;

export interface Expense {
  id: string;
  kind: keyof typeof EXP;
  date: ISODate;
  /** Currency units. */
  amount: number;
  /** Litres or kWh. */
  qty: Figure;
  /**
   * bookExpense takes an empty reading as 0, which leaves a meter of 0 or more as it is.
   */
  meter: Figure;
  siteId: string;
  empId: string;
  note: string;
  /** "uebermittelt" once the accountant has it. */
  state: "offen" | "uebermittelt";
  docs: StoredFile[];
  by: string;
  /** Told from a phone. */
  via?: "handy";
}

export function newExpense(by: string): Expense {
  return {
    id: uid(),
    kind: "tanken",
    date: todayISO(),
    amount: 0,
    qty: "",
    meter: "",
    siteId: "",
    empId: "",
    note: "",
    state: "offen",
    docs: [],
    by,
  };
}

/**
 * Books first, then writes the log entry under the expense's own author. The amount is held in
 * currency units, so toCents comes before fmtMoney: 85.5 is logged as 85,50 €.
 */
export function addExpense(vehicle: Vehicle, expense: Expense): void {
  const { kind, amount, by } = expense;
  bookExpense(vehicle, expense);
  log(vehicle, by, translate(EXP[kind]), fmtMoney(toCents(amount)));
}

/** The meter only goes on: a receipt that is handed in late tells an older reading. */
export function bookExpense(vehicle: Vehicle, expense: Expense): void {
  const { meter, date } = expense;
  vehicle.expenses.push(expense);
  // Strictly above: with the meter at 900, a receipt that tells 800 is still stored but moves
  // neither the reading nor its date. A vehicle without a usable reading counts as 0.
  if (Number(meter) > (Number(vehicle.meter.value) || 0)) readMeter(vehicle, meter, date);
}

export function isHandedOn({ state }: Expense): boolean {
  return state === "uebermittelt";
}

export function unitOf({ kind, qty }: Pick<Expense, "kind" | "qty">): "kWh" | "l" | "" {
  // A charge has its unit even without a quantity. Any other kind, "andere" included, counts as
  // litres once a quantity is filled in.
  return kind === "laden" ? "kWh" : qty === "" ? "" : "l";
}

export function sumsOf(expenses: readonly Expense[], year: string) {
  const ofYear = expenses.filter(({ date }) => date.startsWith(year));
  const quantity = (wanted: Expense["kind"]) =>
    ofYear.reduce((sum, { kind, qty }) => sum + (kind === wanted ? Number(qty) : 0), 0);
  // Amounts become cents before they are added, so float fractions do not pile up: 85.5 and 1234
  // give 8,550 + 123,400 = 131,950.
  return {
    amount: cents(ofYear.reduce((sum, { amount }) => sum + toCents(amount), 0)),
    litres: quantity("tanken"),
    kWh: quantity("laden"),
  };
}

/** Behind a minus, grouped digits would pass for a formula. */
function amountText(amount: Cents): string {
  return amount < 0 ? csvAmount(amount) : fmtAmount(amount);
}

// The accountant reads German, whatever language the screens have.
const HEADER = [
  "Datum",
  "Fahrzeug",
  "Kennzeichen",
  "Art",
  "Kilometer/Stunden",
  "Menge",
  "Einheit",
  "Betrag",
  "Baustelle",
  "Person",
  "Notiz",
  "Status",
];

export function expensesCsv(
  { sites, employees }: Pick<FirmData, "sites" | "employees">,
  list: readonly (readonly [Pick<Vehicle, "name" | "plate">, Expense])[],
): string {
  // The cells must keep the order of HEADER. toSorted works on a copy, so the caller's list stays
  // as it was; a site that is no longer there leaves its cell empty.
  const rows = list
    .toSorted(([, a], [, b]) => compare(a.date, b.date))
    .map(([{ name, plate }, expense]) => [
      fmtDate(expense.date),
      name,
      plate,
      EXP[expense.kind],
      expense.meter,
      fmtNum(expense.qty, 2),
      unitOf(expense),
      amountText(toCents(expense.amount)),
      byId(sites, expense.siteId)?.name,
      empName(byId(employees, expense.empId)),
      expense.note,
      isHandedOn(expense) ? "an Buchhaltung übermittelt" : "zu bearbeiten",
    ]);
  return csv(HEADER, rows);
}
