// What the job of one offer or invoice costs the firm, and what is left of its net amount.

import { type Cents, cents, fmtNum, rnd, toCents } from "../base/money.ts";
import { byId } from "../base/records.ts";
import { compare, joined, norm } from "../base/text.ts";
import type { FirmData } from "../data/firm.ts";
import { langOf } from "../data/language.ts";
import type { Settings } from "../data/settings.ts";
import { type Doc, type DocType, type Item, newItem } from "../documents/doc.ts";
import { tr } from "../documents/doclang/index.ts";
import { totalsOf } from "../documents/totals.ts";
import { type Customer, custName } from "../sales/customer.ts";
import { hourCost } from "../staff/estimate.ts";
import { distance } from "./geo.ts";

/** The saved inputs of one document, in currency units, kilometres and hours. Results are never stored. */
export interface JobCosting {
  /** From the office to the customer, one way. */
  km: number;
  /** Whether `km` comes from the postcodes. */
  kmAuto: boolean;
  trips: number;
  roundTrip: boolean;
  vehicleId: string;
  /** Litres per 100 km. */
  consumption: number;
  /** Per km. */
  wear: number;
  /** Per litre. */
  fuelPrice: number;
  speed: number;
  crew: number;
  /** Labour cost of an hour. */
  rate: number;
  /** Of all persons together. */
  jobHours: number;
  materialCost: number;
  machines: { name: string; hours: number; rate: number }[];
  extras: { name: string; amount: number }[];
  updatedAt?: number;
}

type CostSettings = Settings["costs"];

// ---- What a document tells ----

export interface Estimate {
  stdHours: number;
  areaHours: number;
  hours: number;
  /** Sales price of the material, in currency units. */
  materialNet: number;
  /** What it may have cost, in currency units. */
  material: number;
}

const HOURS = /^(std|h|stunde)/i;

export function estimate(doc: Doc, settings: CostSettings): Estimate {
  const { lines } = totalsOf(doc);
  const billingRate = settings.billingRate || 45;
  let stdHours = 0;
  let work = 0;
  let material = 0;
  for (const { id, kind, type, unit, qty, optional } of doc.items) {
    if (kind !== "item" || optional) continue;
    const net = lines[id] ?? 0;
    if (type === "material") material += net;
    else if (type !== "arbeit") continue;
    else if (HOURS.test(String(unit ?? "").trim())) stdHours += Number(qty) || 0;
    else work += net;
  }
  const areaHours = billingRate > 0 ? work / 100 / billingRate : 0;
  const share = Number(settings.materialPct) || 0;
  return {
    stdHours,
    areaHours,
    hours: rnd((stdHours + areaHours) * 10) / 10,
    materialNet: material / 100,
    material: cents((material * share) / 100) / 100,
  };
}

/** Who has no vehicle in his settings still gets there. */
export const USUAL_VEHICLE = { id: "", name: "", consumption: 10, wear: 0.15 };

/** `laborRate` is what an hour of the firm's own people costs, if that is known. */
export function defaults(
  doc: Doc,
  { company, costs }: Pick<Settings, "company" | "costs">,
  customer?: Pick<Customer, "zip"> | null,
  laborRate?: number | null,
): JobCosting {
  const { id, consumption, wear } = costs.vehicles[0] ?? USUAL_VEHICLE;
  const way = customer && distance(company.zip, customer.zip, costs.roadFactor);
  const { hours, material } = estimate(doc, costs);
  const crew = costs.crew || 2;
  return {
    km: way?.road ?? 0,
    kmAuto: Boolean(way),
    trips: Math.max(1, Math.ceil(hours / (crew * (costs.dayHours || 8)))),
    roundTrip: true,
    vehicleId: id,
    consumption,
    wear,
    fuelPrice: costs.fuelPrice,
    speed: costs.speed,
    crew,
    rate: laborRate || costs.laborRate,
    jobHours: hours,
    materialCost: material,
    machines: [],
    extras: [],
  };
}

// ---- The sums ----

export interface JobResult {
  kmTotal: number;
  liters: number;
  travelHours: number;
  fuel: Cents;
  wear: Cents;
  travelLabor: Cents;
  travel: Cents;
  jobLabor: Cents;
  machines: Cents;
  extras: Cents;
  material: Cents;
  total: Cents;
  revenue: Cents;
  result: Cents;
  /** Percent. */
  margin: number;
  perTrip: Cents;
}

const num = (value: unknown) => Number(value) || 0;
const sum = (amounts: readonly number[]) => cents(amounts.reduce((sum, each) => sum + each, 0));

export function compute(job: Partial<JobCosting>, doc?: Doc | null): JobResult {
  const trips = num(job.trips);
  const rate = num(job.rate);
  const speed = num(job.speed);
  const kmTotal = num(job.km) * trips * (job.roundTrip ? 2 : 1);
  const liters = (kmTotal * num(job.consumption)) / 100;
  const travelHours = speed > 0 ? kmTotal / speed : 0;

  const fuel = toCents(liters * num(job.fuelPrice));
  const wear = toCents(kmTotal * num(job.wear));
  const travelLabor = toCents(travelHours * num(job.crew) * rate);
  const travel = sum([fuel, wear, travelLabor]);
  const jobLabor = toCents(num(job.jobHours) * rate);
  const machines = sum(
    (job.machines ?? []).map((each) => toCents(num(each.hours) * num(each.rate))),
  );
  const extras = sum((job.extras ?? []).map(({ amount }) => toCents(amount)));
  const material = toCents(job.materialCost);
  const total = sum([travel, jobLabor, material, machines, extras]);

  const revenue = doc ? totalsOf(doc).net : cents(0);
  const result = cents(revenue - total);
  return {
    kmTotal,
    liters,
    travelHours,
    fuel,
    wear,
    travelLabor,
    travel,
    jobLabor,
    machines,
    extras,
    material,
    total,
    revenue,
    result,
    margin: revenue === 0 ? 0 : (result / revenue) * 100,
    perTrip: trips === 0 ? travel : (Math.round(travel / trips) as Cents),
  };
}

/** The travel cost as a position: so many trips at a price in steps of 50 cents. */
export function travelPrice(job: JobCosting): { trips: number; price: number } {
  const trips = Math.max(1, Math.round(num(job.trips)));
  return { trips, price: Math.ceil(compute(job).travel / trips / 50) / 2 };
}

/** Adds the travel as a position to an offer or a draft, in the language of the document. */
export function addTravel(data: FirmData, doc: Doc, job: JobCosting): Item {
  const { trips, price } = travelPrice(job);
  const lang = langOf(data, doc);
  const way = job.roundTrip ? " (Hin- und Rückfahrt)" : "";
  const item: Item = {
    ...newItem(data),
    name: tr("Anfahrt / Fahrtkosten", lang),
    desc: tr(`${fmtNum(job.km, 0)} km${way} je Einsatz`, lang),
    qty: trips,
    unit: "Fahrt",
    price,
    type: "maschine",
  };
  doc.items.push(item);
  doc.updatedAt = Date.now();
  return item;
}

export function takesTravel({ type, status }: Pick<Doc, "type" | "status">): boolean {
  return type === "angebot" || status === "entwurf";
}

// ---- The list of all documents ----

export interface JobRow {
  doc: Doc;
  customer: Customer | null | undefined;
  customerName: string;
  /** What a search looks through. */
  text: string;
}

/** Newest first, without what was cancelled. */
export function jobRows({ docs, customers }: Pick<FirmData, "docs" | "customers">): JobRow[] {
  return docs
    .filter(({ isStorno, status }) => !isStorno && status !== "storniert")
    .sort((a, b) => compare(b.date, a.date))
    .map((doc) => {
      const customer = customerOf(doc, customers);
      const customerName = custName(customer);
      const text = norm(joined(" ", doc.number, doc.subject, customerName, customer?.city));
      return { doc, customer, customerName, text };
    });
}

/** As the document knew him. */
export function customerOf(
  { cust, customerId }: Pick<Doc, "cust" | "customerId">,
  customers: readonly Customer[],
): Customer | null | undefined {
  return cust ?? byId(customers, customerId);
}

export function findJobs(rows: readonly JobRow[], type: DocType | "alle", query: string): JobRow[] {
  const sought = norm(query.trim());
  return rows.filter(
    ({ doc, text }) => (type === "alle" || doc.type === type) && text.includes(sought),
  );
}

/** What an hour of the firm's own people costs, or else what the settings say. */
export function laborRate({ employees, settings }: Pick<FirmData, "employees" | "settings">) {
  return hourCost(employees, settings.payroll) ?? settings.costs.laborRate;
}
