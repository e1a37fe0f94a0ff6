// The post-calculation of a site: whether the job pays.

import { type Cents, cents, toCents } from "../base/money.ts";
import { byId } from "../base/records.ts";
import type { FirmData } from "../data/firm.ts";
import type { PayrollSettings } from "../data/settings.ts";
import { isRevenue } from "../data/status.ts";
import type { Doc } from "../documents/doc.ts";
import { totalsOf } from "../documents/totals.ts";
import type { Employee } from "../staff/employee.ts";
import { regularCharges } from "../staff/estimate.ts";
import { estimate, USUAL_VEHICLE } from "./costing.ts";
import { distance } from "./geo.ts";
import type { Site } from "./site.ts";
import { type Booked, entries, siteEntries } from "./time.ts";

export interface SiteResult {
  /** The offers that make the plan. */
  offers: Doc[];
  invoices: Doc[];
  offerNet: Cents;
  billed: Cents;
  planMin: number;
  min: number;
  /** Employee → minutes. */
  byEmp: ReadonlyMap<string, number>;
  /** Dates with entries. */
  days: number;
  labor: Cents;
  vehicle: Cents;
  perTrip: Cents;
  /** From the office, one way; 0 when nobody knows. */
  km: number;
  /** Kind of cost → sum, in the order in which the kinds came. */
  other: ReadonlyMap<string, Cents>;
  otherSum: Cents;
  total: Cents;
  /** What was invoiced, else what was offered. */
  basis: Cents;
  basisIsOffer: boolean;
  result: Cents;
  /** Percent. */
  margin: number;
  /** Share of the planned time that is used up; 0 without a plan. */
  progress: number;
  /** Newest day first. */
  entries: readonly Booked[];
}

interface Books extends Pick<FirmData, "customers" | "employees" | "settings" | "time"> {
  docs: readonly Doc[];
}

export function result(site: Site, data: Books): SiteResult {
  const docs = data.docs.filter(({ siteId }) => siteId === site.id);
  return calculate(site, docs, siteEntries(data, site.id), data);
}

/**
 * For many sites, or for the few that are named: hours and documents are gone through once, not once for each. Each
 * result is worked out when first asked for: a long list shows few rows.
 */
export function results(data: Books, few?: readonly Site[]): (site: Site) => SiteResult {
  const wanted = few && new Set(few.map(({ id }) => id));
  const isWanted = (id = "") => id !== "" && (!wanted || wanted.has(id));
  const docs = Map.groupBy(
    data.docs.filter(({ siteId }) => isWanted(siteId)),
    ({ siteId }) => siteId ?? "",
  );
  const booked = Map.groupBy(
    entries(data, ({ site }) => isWanted(site)),
    ({ e }) => e.site ?? "",
  );
  const known = new WeakMap<Site, SiteResult>();
  return (site) => {
    const own =
      known.get(site) ?? calculate(site, docs.get(site.id) ?? [], booked.get(site.id) ?? [], data);
    known.set(site, own);
    return own;
  };
}

function calculate(
  site: Site,
  docs: readonly Doc[],
  booked: readonly Booked[],
  data: Books,
): SiteResult {
  const offers = plannedBy(docs);
  const invoices = docs.filter(isRevenue);
  const offerNet = netOf(offers);
  const billed = netOf(invoices);
  const planned = offers.reduce((sum, doc) => sum + estimate(doc, data.settings.costs).hours, 0);
  const planMin = Math.round(planned * 60);

  const { min, byEmp, labor } = work(booked, data);
  const days = new Set(booked.map(({ iso }) => iso)).size;
  const { km, perTrip } = trip(site, data);
  const vehicle = cents(perTrip * days);
  const other = otherCosts(site);
  const otherSum = cents([...other.values()].reduce((sum, cost) => sum + cost, 0));
  const total = cents(labor + vehicle + otherSum);

  const basis = billed > 0 ? billed : offerNet;
  const left = cents(basis - total);
  return {
    offers,
    invoices,
    offerNet,
    billed,
    planMin,
    min,
    byEmp,
    days,
    labor,
    vehicle,
    perTrip,
    km,
    other,
    otherSum,
    total,
    basis,
    basisIsOffer: billed <= 0 && offerNet > 0,
    result: left,
    margin: basis === 0 ? 0 : (left / basis) * 100,
    progress: planMin === 0 ? 0 : min / planMin,
    entries: booked,
  };
}

/** Whether work was done that no invoice asks for. Down payments leave the rest of the offer to be billed. */
export function isUnbilled(sum: SiteResult): boolean {
  const { billed, offerNet, invoices, min, otherSum } = sum;
  const isOpen = billed === 0 || (billed < offerNet && invoices.every(({ partial }) => partial));
  return isOpen && (min > 0 || otherSum > 0);
}

function netOf(docs: readonly Doc[]): Cents {
  return cents(docs.reduce((sum, doc) => sum + totalsOf(doc).net, 0));
}

/** The accepted offers; as long as there is none, all that the customer may still accept. */
export function plannedBy(docs: readonly Doc[]): Doc[] {
  const offers = docs.filter(
    ({ type, status }) => type === "angebot" && status !== "abgelehnt" && status !== "entwurf",
  );
  const accepted = offers.filter(({ status }) => status === "angenommen");
  return accepted.length > 0 ? accepted : offers;
}

function work(booked: readonly Booked[], { employees, settings }: Books) {
  const byEmp = new Map<string, number>();
  const costs = new Map<string, number>();
  let min = 0;
  let labor = 0;
  for (const entry of booked) {
    const { emp } = entry;
    let cost = costs.get(emp);
    if (cost === undefined) {
      cost = hourCost(byId(employees, emp), settings.payroll);
      costs.set(emp, cost);
    }
    min += entry.min;
    byEmp.set(emp, (byEmp.get(emp) ?? 0) + entry.min);
    labor += toCents((entry.min / 60) * cost);
  }
  return { min, byEmp, labor: cents(labor) };
}

const DAYS_A_YEAR = 5 * 52;

/** What a paid hour of somebody costs the firm, in currency units. */
export function hourCost(employee: Employee | null | undefined, rates: PayrollSettings): number {
  if (!employee) return 0;
  const { kind, payType, hourlyRate, monthlySalary, dailyHours } = employee;
  const rate =
    payType === "salary"
      ? ((monthlySalary || 0) * 12) / ((dailyHours || 8) * DAYS_A_YEAR)
      : hourlyRate || 0;
  return rate * (1 + (kind === "minijob" ? miniJobCharges(rates) : regularCharges(rates)) / 100);
}

function miniJobCharges(rates: PayrollSettings): number {
  const { miniKv, miniRv, miniTax, miniU1, miniU2, u3, accident } = rates;
  return miniKv + miniRv + miniTax + miniU1 + miniU2 + u3 + accident;
}

/** From the office to the site and back with the firm's first vehicle. */
function trip(site: Site, { customers, settings }: Books): { km: number; perTrip: Cents } {
  const { company, costs } = settings;
  const zip = site.zip || byId(customers, site.customerId)?.zip || "";
  const km = distance(company.zip, zip, costs.roadFactor)?.road ?? 0;
  const { consumption, wear } = costs.vehicles[0] ?? USUAL_VEHICLE;
  return { km, perTrip: toCents(km * 2 * ((consumption / 100) * costs.fuelPrice + wear)) };
}

function otherCosts({ costs }: Site): Map<string, Cents> {
  const sums = new Map<string, Cents>();
  for (const { kind, amount } of costs) {
    const key = kind || "sonstiges";
    sums.set(key, cents((sums.get(key) ?? 0) + toCents(amount)));
  }
  return sums;
}
