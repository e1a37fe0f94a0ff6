// What an employee's month costs in Germany and what he gets of it. An estimate: the payroll office makes the
// binding one.

import type { ISODate } from "../base/dates.ts";
import { type Cents, cents, rnd, toCents } from "../base/money.ts";
import type { PayrollSettings } from "../data/settings.ts";
import type { Employee } from "./employee.ts";
import { type Inputs, lohnsteuer2026 } from "./lohnsteuer2026.ts";
import { type MonthCells, type MonthResult, type MonthSums, sumMonth } from "./payroll.ts";

/** Pension, unemployment, health and care insurance. */
const INSURANCES = ["rv", "av", "kv", "pv"] as const;
type Insurance = (typeof INSURANCES)[number];

/** What only the employer pays: levies, accident insurance, flat-rate tax. */
export type EmployerShare = Insurance | "umlagen" | "unfall" | "steuer";

/** What the employee's kind of work decides. */
interface Shares {
  /** A midi job lies in the transition range: the employee pays less. */
  kind: "regular" | "minijob" | "midijob";
  lst: Cents;
  soli: Cents;
  kist: Cents;
  /** What the employee and the employer pay, in the order in which it is listed. */
  an: Partial<Record<Insurance, Cents>>;
  ag: Partial<Record<EmployerShare, Cents>>;
  years?: number | undefined;
  /** Pays the care surcharge. */
  childless?: boolean;
}

export type Warning = "Stundenlohn unter dem Mindestlohn" | "Minijob-Grenze überschritten";

export interface PayrollResult extends MonthSums, MonthResult, Shares {
  warn: Warning[];
  anTotal: Cents;
  agTotal: Cents;
  tax: Cents;
  net: Cents;
  cost: Cents;
}

/** `month` is "YYYY-MM"; `rates` are the firm's payroll settings. */
export function calc(
  employee: Employee,
  month: string,
  cells: MonthCells | undefined,
  rates: PayrollSettings,
): PayrollResult {
  const sums = sumMonth(employee, cells, month);
  const hourly = employee.payType !== "salary";
  const rate = Number(employee.hourlyRate) || 0;
  const gross = toCents(hourly ? sums.paidHours * rate : employee.monthlySalary);
  const isMini = employee.kind === "minijob";
  const shares = isMini ? miniJob(employee, gross, rates) : regular(employee, month, gross, rates);
  const warn: Warning[] = [];
  if (hourly && rate > 0 && rate < rates.minWage) warn.push("Stundenlohn unter dem Mindestlohn");
  if (isMini && gross > toCents(rates.minijobLimit)) warn.push("Minijob-Grenze überschritten");
  const tax = cents(shares.lst + shares.soli + shares.kist);
  const anTotal = total(shares.an);
  const agTotal = total(shares.ag);
  return {
    ...sums,
    ...shares,
    hourly,
    rate,
    gross,
    warn,
    anTotal,
    agTotal,
    tax,
    net: cents(gross - tax - anTotal),
    cost: cents(gross + agTotal),
  };
}

function total(shares: Partial<Record<string, Cents>>): Cents {
  return cents(Object.values(shares).reduce<number>((sum, share = 0 as Cents) => sum + share, 0));
}

function percent(base: number, rate: number): Cents {
  return cents((base * rate) / 100);
}

const NO_TAX = { lst: cents(0), soli: cents(0), kist: cents(0) };

function miniJob({ rvExempt }: Employee, gross: Cents, rates: PayrollSettings): Shares {
  const { miniRvAn, miniKv, miniRv, miniTax, miniU1, miniU2, u3, accident } = rates;
  return {
    kind: "minijob",
    ...NO_TAX,
    an: { rv: percent(gross, rvExempt ? 0 : miniRvAn) },
    ag: {
      kv: percent(gross, miniKv),
      rv: percent(gross, miniRv),
      steuer: percent(gross, miniTax),
      umlagen: percent(gross, miniU1 + miniU2 + u3),
      unfall: percent(gross, accident),
    },
  };
}

function regular(employee: Employee, month: string, gross: Cents, rates: PayrollSettings): Shares {
  const extra = Number(isSet(employee.kvZusatz) ? employee.kvZusatz : rates.kvZusatzAvg) || 0;
  const years = age(employee.birthDate, `${month}-01`);
  const children = Number(employee.children) || 0;
  const childless = children === 0 && (years === undefined || years >= 23);
  const reductions = Math.min(4, Math.max(0, children - 1));

  const employer = {
    rv: rates.rv / 2,
    av: rates.av / 2,
    kv: (rates.kv + extra) / 2,
    pv: rates.pv / 2,
  };
  const surcharge = (childless ? rates.pvChildless : 0) - reductions * rates.pvReduction;
  const own = { ...employer, pv: employer.pv + surcharge };
  const isMidi = gross > toCents(rates.minijobLimit) && gross <= toCents(rates.midijobLimit);
  const { an, ag } = (isMidi ? reduced : full)(gross, own, employer, rates);
  return {
    kind: isMidi ? "midijob" : "regular",
    ...wageTax(employee, month, gross, rates.churchRate, {
      KVZ: extra,
      PVZ: childless ? 1 : 0,
      PVA: reductions,
    }),
    an,
    ag: {
      ...ag,
      umlagen: percent(Math.min(gross, toCents(rates.bbgRv)), rates.u1 + rates.u2 + rates.u3),
      unfall: percent(gross, rates.accident),
    },
    years,
    childless,
  };
}

function isSet(value: unknown): boolean {
  return value !== "" && value !== null && value !== undefined;
}

type Rates = Readonly<Record<Insurance, number>>;
type Split = Record<"an" | "ag", Record<Insurance, Cents>>;

function each(share: (insurance: Insurance) => Cents): Record<Insurance, Cents> {
  const [rv, av, kv, pv] = INSURANCES.map(share) as [Cents, Cents, Cents, Cents];
  return { rv, av, kv, pv };
}

function full(gross: Cents, own: Rates, employer: Rates, rates: PayrollSettings): Split {
  const pension = Math.min(gross, toCents(rates.bbgRv));
  const health = Math.min(gross, toCents(rates.bbgKv));
  const base = { rv: pension, av: pension, kv: health, pv: health };
  return {
    an: each((name) => percent(base[name], own[name])),
    ag: each((name) => percent(base[name], employer[name])),
  };
}

/** In the transition range the employee pays on a reduced wage, and the employer the rest of the whole (§ 20a SGB IV). */
function reduced(gross: Cents, own: Rates, employer: Rates, rates: PayrollSettings): Split {
  const { rv, av, kv, kvZusatzAvg, pv } = rates;
  const from = toCents(rates.minijobLimit);
  const to = toCents(rates.midijobLimit);
  const rise = to / (to - from);
  const factor = rnd((28 / (rv + av + kv + kvZusatzAvg + pv)) * 10_000) / 10_000;
  const base = rise * (gross - from);
  const whole = factor * from + (rise - (from / (to - from)) * factor) * (gross - from);
  return {
    an: each((name) => percent(base, own[name])),
    ag: each((name) => {
      const all = percent(whole, employer[name] * 2);
      return cents(Math.max(0, all - percent(base, employer[name])));
    }),
  };
}

function wageTax(
  employee: Employee,
  month: string,
  gross: Cents,
  churchRate: number,
  insurance: Pick<Inputs, "KVZ" | "PVZ" | "PVA">,
): typeof NO_TAX {
  if (gross <= 0) return NO_TAX;
  const born = Number(employee.birthDate?.slice(0, 4)) || 0;
  const isOld = born > 0 && Number(month.slice(0, 4)) - born >= 65;
  const { LSTLZZ, SOLZLZZ, BK } = lohnsteuer2026({
    LZZ: 2,
    RE4: gross,
    STKL: Number(employee.taxClass) || 1,
    ZKF: Number(employee.childAllowance) || 0,
    ...insurance,
    R: employee.church ? 1 : 0,
    ALTER1: isOld ? 1 : 0,
    AJAHR: isOld ? born + 65 : 0,
  });
  // Whole hundredths first: a rate such as 8.1 must not lose a cent to floating point.
  const kist = Math.floor(Math.round(BK * churchRate * 100) / 10_000);
  return { lst: cents(LSTLZZ), soli: cents(SOLZLZZ), kist: cents(kist) };
}

/** Whole years on a day. */
export function age(birthDate: ISODate | undefined, day: ISODate): number | undefined {
  if (!birthDate) return undefined;
  const years = Number(day.slice(0, 4)) - Number(birthDate.slice(0, 4));
  return day.slice(5) < birthDate.slice(5) ? years - 1 : years;
}

/** What a firm pays on top of a regular wage, in percent of it. */
export function regularCharges(rates: PayrollSettings): number {
  const { rv, av, kv, kvZusatzAvg, pv, u1, u2, u3, accident } = rates;
  return (rv + av + kv + kvZusatzAvg + pv) / 2 + u1 + u2 + u3 + accident;
}

/** What an hour that is paid by the hour costs the firm on average, in currency units; minijobs count as regular work. */
export function hourCost(
  employees: readonly Employee[],
  rates: PayrollSettings,
): number | undefined {
  const paid = employees
    .filter(({ active, payType }) => active !== false && payType !== "salary")
    .map(({ hourlyRate }) => Number(hourlyRate) || 0)
    .filter((rate) => rate > 0);
  if (paid.length === 0) return undefined;
  const average = paid.reduce((sum, rate) => sum + rate, 0) / paid.length;
  return rnd(average * (1 + regularCharges(rates) / 100) * 100) / 100;
}
