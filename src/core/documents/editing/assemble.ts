// A new offer or invoice, from whatever the user started it with: a customer, a site, another document, a model offer,
// signed work reports or measurements.

import { fmtDate, type ISODate } from "../../base/dates.ts";
import { byId, clone } from "../../base/records.ts";
import * as region from "../../base/region.ts";
import { compare } from "../../base/text.ts";
import { vatIn } from "../../data/country.ts";
import type { FirmData } from "../../data/firm.ts";
import { langOf, newDoc, newItem } from "../../data/index.ts";
import type { DocLang } from "../../data/settings.ts";
import { copyItems, itemsFor, nPos } from "../../sales/categories.ts";
import type { WorkReport } from "../../sites/report.ts";
import { reversed } from "../calc.ts";
import { asPrinted, type Doc, type DocType, type Item } from "../doc.ts";
import { tr } from "../doclang/index.ts";
import { rowsInLang, switchLang } from "./wording.ts";

/** What the address of a new document may name besides its type. */
export interface Origin {
  kunde?: string | undefined;
  baustelle?: string | undefined;
  /** A document to copy. */
  dup?: string | undefined;
  /** A document to make this one from: an invoice from its offer. */
  von?: string | undefined;
  /** An offer category. */
  kat?: string | undefined;
  aufmass?: string | undefined;
  /** Work reports, joined by ",". */
  berichte?: string | undefined;
}

/** What the user is told about the new document. */
export type Notice =
  | { about: "optional" }
  | { about: "plan" | "reports" | "deductions"; n: number }
  | { about: "category"; n: number; name: string };

/** Lengths and areas that were measured on a plan. */
export interface Measured {
  plan: string;
  items: readonly { name: string; qty: number; unit: string }[];
}

export interface Sources {
  /** Hands a site's measurements over, once. */
  takeMeasured?: ((siteId: string) => Measured | null) | undefined;
  /** Turns the invoice that was made from an offer into a down payment or a final invoice. */
  bill?(invoice: Doc, offer: Doc): Draft | null;
}

export interface Draft {
  doc: Doc;
  notice: Notice | null;
}

export function assemble(
  data: FirmData,
  type: DocType,
  origin: Origin,
  sources: Sources = {},
): Draft {
  const customer = byId(data.customers, origin.kunde);
  const site = byId(data.sites, origin.baustelle);
  const copied = byId(data.docs, origin.dup);
  const source = invoiceOf(data, copied ?? byId(data.docs, origin.von));

  let draft: Draft = {
    doc: newDoc(data, type, { customerId: customer?.id ?? null }),
    notice: null,
  };
  const { doc } = draft;
  if (site) {
    doc.siteId = site.id;
    doc.customerId ??= byId(data.customers, site.customerId)?.id ?? null;
  }
  if (source) draft = fromSource(data, doc, source, Boolean(copied));
  if (source && !copied && type === "rechnung") {
    draft = sources.bill?.(draft.doc, source) ?? draft;
  }
  if (site && !draft.doc.subject) draft.doc.subject = site.name;
  draft.doc.bkp ||= byId(data.sites, draft.doc.siteId)?.bkp;

  if (type === "angebot" && origin.aufmass && site) {
    const measured = sources.takeMeasured?.(site.id);
    if (measured) draft = fromPlan(data, draft.doc, measured);
  }
  const reports = type === "rechnung" ? signedReports(data, origin.berichte) : [];
  if (reports.length > 0) draft = fromReports(data, draft.doc, reports, source);
  if (type === "angebot" && !source) draft = fromCategory(data, draft, origin.kat);

  if (source || reports.length > 0)
    draft.doc = inLangOf(data, draft.doc, source, reports.length > 0);
  return draft;
}

// ---- From another document ----

/** Whoever copies a cancellation wants the invoice that it takes back. */
function invoiceOf(data: FirmData, doc: Doc | undefined): Doc | undefined {
  if (!doc?.isStorno) return doc;
  return byId(data.docs, doc.refId) ?? { ...reversed(doc), status: "storniert" };
}

function fromSource(data: FirmData, base: Doc, source: Doc, isCopy: boolean): Draft {
  const taken = source.items.filter(({ optional }) => isCopy || !optional);
  const doc: Doc = {
    ...base,
    items: copyItems(taken).map((item) => ({
      ...item,
      optional: base.type === "angebot" && item.optional,
    })),
    customerId: byId(data.customers, source.customerId)?.id ?? null,
    subject: source.subject,
    discount: { ...source.discount },
    taxMode: source.taxMode,
    reference: source.reference || "",
    bkp: source.bkp || "",
    notes: isCopy ? source.notes : "",
    siteId: base.siteId ?? source.siteId,
  };
  if (source.bkpOff) doc.bkpOff = true;
  if (source.addrSide) doc.addrSide = source.addrSide;
  if (source.addrUse) doc.addrUse = source.addrUse;
  if (source.addr) doc.addr = clone(source.addr);
  if (sharesWording(source, base)) {
    Object.assign(doc, { intro: source.intro, outro: source.outro });
  }
  if (isCopy && byId(data.offerCats, source.cat)) doc.cat = source.cat;
  if (!isCopy) Object.assign(doc, { sourceId: source.id, sourceNumber: source.number });
  else if (source.status === "storniert") Object.assign(doc, placeInOrder(source));
  // An order is billed as it was offered, wherever the firm has moved meanwhile. Any other copy is written here.
  if (source.land && doc.sourceId) doc.land = source.land;
  else if (source.land) doc.items = doc.items.map(inThisCountry);
  const isShorter = taken.length < source.items.length;
  return { doc, notice: isShorter ? { about: "optional" } : null };
}

/** The copy of a cancelled invoice takes its place: what was paid down before is not billed again. */
function placeInOrder(invoice: Doc): Partial<Doc> {
  const { sourceId, sourceNumber, reportIds, partial, agreed, deductions } = invoice;
  const place = { sourceId, sourceNumber, reportIds, partial, agreed, deductions };
  return clone(Object.fromEntries(Object.entries(place).filter(([, value]) => value)));
}

function inThisCountry(item: Item): Item {
  return { ...item, vat: vatIn(region.code(), item.vat) };
}

function sharesWording(source: Doc, { type }: Doc): boolean {
  return source.type === type && !source.isStorno;
}

// ---- From measurements, work reports and model offers ----

function fromPlan(data: FirmData, doc: Doc, { plan, items }: Measured): Draft {
  const measured = items.map((row) => ({ ...newItem(data), ...asPrinted(row) }));
  const rows = rowsInLang(data, measured, langOf(data, doc));
  return {
    doc: { ...doc, items: [heading(data, plan), ...rows] },
    notice: { about: "plan", n: rows.length },
  };
}

function heading(data: FirmData, name: string): Item {
  return { ...newItem(data, "title"), name };
}

/** Those of one day stay in the order in which they were asked for. */
function signedReports(data: FirmData, ids = ""): WorkReport[] {
  return [...new Set(ids.split(","))]
    .flatMap((id) => byId(data.reports, id) ?? [])
    .filter(({ signature }) => signature)
    .sort((a, b) => compare(a.date, b.date));
}

function fromReports(
  data: FirmData,
  base: Doc,
  reports: readonly WorkReport[],
  source: Doc | undefined,
): Draft {
  const dates = reports.map(({ date }) => date);
  const siteId = base.siteId || reports.find((report) => report.siteId)?.siteId;
  const site = byId(data.sites, siteId);
  const customerId = base.customerId ?? byId(data.customers, reports[0]?.customerId)?.id ?? null;
  const lang = nextLang(data, { ...base, customerId }, source);
  const doc: Doc = {
    ...base,
    customerId,
    items: reports.flatMap((report) => reportItems(data, report, lang)),
    reportIds: reports.map(({ id }) => id),
    siteId,
    ...servedOn(dates[0] ?? base.date, dates.at(-1) ?? base.date),
    subject:
      base.subject ||
      (site
        ? `${site.name} – ${tr("Regiearbeiten", lang)}`
        : tr("Regiearbeiten laut Arbeitsbericht", lang)),
  };
  return { doc, notice: { about: "reports", n: reports.length } };
}

function servedOn(first: ISODate, last: ISODate): Partial<Doc> {
  return first === last
    ? { serviceMode: "date", serviceDate: first }
    : { serviceMode: "period", serviceFrom: first, serviceTo: last };
}

/** A work report as positions of an invoice: a heading, then its hours and material. */
function reportItems(data: FirmData, report: WorkReport, lang: DocLang): Item[] {
  const billed = report.lines.filter(({ qty }) => Number(qty) > 0);
  return [
    heading(data, tr(`Arbeitsbericht ${report.number} vom ${fmtDate(report.date)}`, lang)),
    ...billed.map((line) => ({
      ...newItem(data),
      name: line.name,
      desc: line.desc || "",
      ...asPrinted({ qty: Number(line.qty), price: line.price || 0 }),
      unit: line.unit || (line.kind === "arbeit" ? "Std" : "Stk"),
      vat: line.vat ?? (Number(data.settings.tax.defaultVat) || 19),
      type: line.kind,
    })),
  ];
}

function fromCategory(data: FirmData, draft: Draft, id: string | undefined): Draft {
  const category = byId(data.offerCats, id);
  if (!category) return draft;
  const doc = { ...draft.doc, cat: category.id };
  if (category.items.length === 0) return { ...draft, doc };
  doc.items = itemsFor(data, category, langOf(data, doc));
  return { doc, notice: { about: "category", n: nPos(category), name: category.name } };
}

// ---- Language ----

function nextLang(data: FirmData, doc: Doc, source: Doc | undefined): DocLang {
  if (source) return langOf(data, source);
  return byId(data.customers, doc.customerId)?.lang || langOf(data, doc);
}

/** A document goes on in the language of what it was made from. */
function inLangOf(data: FirmData, doc: Doc, source: Doc | undefined, hasReports: boolean): Doc {
  const lang = nextLang(data, doc, source);
  const items = hasReports ? rowsInLang(data, doc.items, lang) : doc.items;
  const isSame = source && sharesWording(source, doc);
  return switchLang(data, { ...doc, items, ...(isSame && { lang }) }, lang, false);
}
