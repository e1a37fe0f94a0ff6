// Makes new firm databases and brings loaded ones forward. Running it again changes nothing.

import { complete } from "../base/records.ts";
import { codeOf, R } from "../base/region.ts";
import { completeBill } from "../bills/bill.ts";
import { completeDoc } from "../documents/doc.ts";
import { Failure } from "../failures.ts";
import { completeVehicle } from "../fleet/vehicle.ts";
import { completeEvent } from "../sites/event.ts";
import { completeReport } from "../sites/report.ts";
import { completeSite, type Site } from "../sites/site.ts";
import { fill } from "./catalogFr.ts";
import type { FirmData } from "./firm.ts";
import { isNewer } from "./meta.ts";
import { addSamples, CATALOG_VERSION, seedCatalog } from "./seeds/index.ts";
import { defaultSettings } from "./settings.ts";
import { branchOf, isBranch } from "./tables.ts";

export function emptyData(branch = "allgemein"): FirmData {
  const settings = defaultSettings();
  settings.company.branch = isBranch(branch) ? branch : "allgemein";
  return {
    v: 1,
    settings,
    customers: [],
    catalog: seedCatalog(branch),
    catalogVersion: CATALOG_VERSION,
    docs: [],
    restsKept: true,
    employees: [],
    time: {},
    calcs: {},
    sites: [],
    subs: [],
    events: [],
    reports: [],
    ui: { onboardingDone: false },
    createdAt: Date.now(),
  };
}

/** Any older database, in place. One of a newer version is refused: what this one doesn't know would be lost. */
export function migrate(loaded: Partial<FirmData>): FirmData {
  if (isNewer(loaded)) throw new Failure("firm:newer");
  completeSettings(loaded);
  const data = completeLists(loaded);

  if ((data.catalogVersion ?? 1) < CATALOG_VERSION && branchOf(data) === "garten") {
    addSamples(data, ["garten"]);
    data.catalogVersion = CATALOG_VERSION;
  }
  for (const service of data.catalog) fill(service);
  if (!data.restsKept) keepRests(data);
  if (codeOf(data.settings) === "CH") moveToSwitzerland(data);
  data.v = 1;
  return data;
}

function completeSettings(data: Partial<FirmData>): void {
  data.settings ??= {} as FirmData["settings"];
  const { settings } = data;
  const { company } = settings;
  if (company && !company.branch) {
    const isGarden = data.catalog?.some(({ cat }) => cat === "Rasen" || cat === "Pflege");
    company.branch = isGarden ? "garten" : "allgemein";
  }
  // Older firms have their country as text only; the default would make all of them German.
  if (company && !company.land) company.land = codeOf(settings);
  if (company) company.country ??= R[codeOf(settings)].name;
  complete(settings, defaultSettings());
}

function completeLists(loaded: Partial<FirmData>): FirmData {
  const data = loaded as FirmData;
  complete(data, {
    customers: [],
    catalog: [],
    docs: [],
    ui: {},
    files: {},
    employees: [],
    time: {},
    calcs: {},
    sites: [],
    subs: [],
    offerCats: [],
    vehicles: [],
    insurances: [],
    notices: [],
    events: [],
    reports: [],
    bills: [],
    bankSeen: [],
  });
  for (const list of Object.keys(COMPLETE)) {
    for (const record of (data[list as "sites"] ?? []) as { id: string }[]) {
      completeRecord(list, record);
    }
  }
  return data;
}

const COMPLETE = {
  sites: completeSite,
  events: completeEvent,
  reports: completeReport,
  docs: completeDoc,
  bills: completeBill,
  vehicles: completeVehicle,
};

/** Adds what earlier versions of the program did not write. */
export function completeRecord(list: string, record: { id: string }): void {
  if (Object.hasOwn(COMPLETE, list)) COMPLETE[list as "sites"](record as Site);
}

/**
 * Earlier versions taxed the rest of a final invoice for itself, which was often a cent off. What was sent and paid so
 * must not ask for that cent today.
 */
function keepRests(data: FirmData): void {
  for (const doc of data.docs) {
    if (doc.status !== "entwurf" && doc.deductions?.length) doc.isRestTaxed = true;
  }
  data.restsKept = true;
}

/** Customers entered before the firm was told to be Swiss have Germany as their country. */
function moveToSwitzerland({ customers }: FirmData): void {
  for (const customer of customers) {
    const country = (customer.country ?? "").trim().toLowerCase();
    if (country === "deutschland" && /^\d{4}$/.test((customer.zip ?? "").trim())) {
      customer.country = "Schweiz";
    }
  }
}
