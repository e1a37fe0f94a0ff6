import { beforeEach, expect, test, vi } from "vitest";
import { toCents } from "../../base/money.ts";
import type { FirmData } from "../../data/firm.ts";
import { emptyData, newSite } from "../../data/index.ts";
import type { WorkReport } from "../../sites/report.ts";
import { cancellation } from "../actions/cancel.ts";
import { totals } from "../calc.ts";
import type { Doc, DocType } from "../doc.ts";
import { texts } from "../doclang/index.ts";
import { customer, deduction, firm, invoice, item, offer, title, work } from "../fixtures.ts";
import { assemble, type Origin, type Sources } from "./assemble.ts";
import { switchLang } from "./wording.ts";

let data: FirmData;
const anna = customer({ lastName: "Alder" });
const marie = customer({ lastName: "Lefèvre", lang: "fr" });
const site = { ...newSite(), id: "site", name: "Wohnung Alder", customerId: anna.id, bkp: "285.1" };

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2026, 2, 20, 9) });
  data = { ...emptyData(), settings: firm(), customers: [anna, marie], sites: [site], docs: [] };
});

function make(type: DocType, origin: Origin, sources?: Sources) {
  return assemble(data, type, origin, sources);
}

test("a new offer knows its customer, its site and their language", () => {
  expect(make("angebot", { kunde: marie.id }).doc).toMatchObject({
    customerId: marie.id,
    lang: "fr",
    intro: texts(data.settings, "fr").quoteIntro,
    validUntil: "2026-04-19",
  });
  site.customerId = marie.id;
  expect(make("angebot", { baustelle: "site" }).doc).toMatchObject({
    customerId: marie.id,
    lang: "de",
    siteId: "site",
    subject: "Wohnung Alder",
    bkp: "285.1",
  });
  site.customerId = anna.id;
  const nobody = { kunde: "x", baustelle: "x", dup: "x", von: "x", kat: "x", berichte: "x" };
  expect(make("angebot", nobody).doc).toMatchObject({ customerId: null, items: [], subject: "" });
});

test("an invoice takes from its offer what was ordered, not what was offered besides", () => {
  const source = offer({
    cust: marie,
    lang: "fr",
    items: [title("Flur"), work(10), work(20, { optional: true })],
    intro: "Eigener Text",
    notes: "intern",
    payText: "anders",
    docs: [{ id: "plan" } as never],
    bkpOff: true,
    addrUse: "other",
    addr: { city: "Bern" },
  });
  data.docs = [source];
  const { doc, notice } = make("rechnung", { von: source.id });
  expect(notice).toEqual({ about: "optional" });
  expect(doc.items.map(({ name }) => name)).toEqual(["Flur", "Hecke schneiden"]);
  expect(doc.items[1]?.id).not.toBe(source.items[1]?.id);
  expect(doc).toMatchObject({
    sourceId: source.id,
    sourceNumber: source.number,
    lang: "fr",
    intro: texts(data.settings, "fr").invoiceIntro,
    outro: texts(data.settings, "fr").invoiceOutro,
    notes: "",
    number: "",
    status: "entwurf",
    date: "2026-03-20",
    bkpOff: true,
    addr: { city: "Bern" },
  });
  expect(doc).not.toHaveProperty("docs");
  expect(doc).not.toHaveProperty("payText");
});

test("a copy is the same document once more", () => {
  const source = offer({
    cust: anna,
    items: [work(10), work(20, { optional: true })],
    intro: "Eigener Text",
    outro: "",
    notes: "intern",
    cat: "bad",
  });
  data.docs = [source];
  data.offerCats = [
    { id: "bad", name: "Bad", color: "", items: [], lang: "de", from: "", updatedAt: 0 },
  ];
  const { doc, notice } = make("angebot", { dup: source.id });
  expect(notice).toBeNull();
  expect(doc.items.map(({ optional }) => optional)).toEqual([false, true]);
  expect(doc).toMatchObject({
    intro: "Eigener Text",
    outro: data.settings.texts.quoteOutro,
    notes: "intern",
    cat: "bad",
  });
  expect(doc).not.toHaveProperty("sourceId");
});

test.each([true, false])("a copy of a cancellation is the invoice, credits too", (isThere) => {
  const cancelled = invoice({
    cust: anna,
    status: "storniert",
    lang: "fr",
    subject: "Garten",
    items: [work(10, { qty: 3 }), work(5, { qty: -2 })],
    discount: { type: "amount", value: 50 },
    deductions: [deduction([{ rate: 19, base: toCents(10), vat: toCents(1.9) }])],
  });
  const source = cancellation(data, cancelled);
  data.docs = isThere ? [cancelled, source] : [source];
  const { doc } = make("rechnung", { dup: source.id });
  const { invoiceIntro: intro, invoiceOutro: outro } = texts(data.settings, "fr");
  expect(doc).toMatchObject({ lang: "fr", subject: expect.stringMatching(/Garten$/) });
  expect(doc.items.map(({ qty }) => qty)).toEqual([3, -2]);
  expect(totals(doc)).toEqual({ ...totals(cancelled), lines: expect.anything() });
  expect(doc).toMatchObject(isThere ? { subject: "Garten" } : { intro, outro });
});

const report = (id: string, date: string, fields: Partial<WorkReport> = {}): WorkReport => ({
  id,
  number: `AB-${id}`,
  siteId: "site",
  customerId: anna.id,
  date,
  from: "",
  to: "",
  pause: 0,
  work: "",
  lines: [
    { id: "l1", kind: "arbeit", name: "Facharbeiter", desc: "", qty: 4, unit: "", price: 52 },
    { id: "l2", kind: "material", name: "Kies", desc: "", qty: 2, unit: "", price: 30, vat: 7 },
    { id: "l3", kind: "material", name: "nichts", desc: "", qty: 0, unit: "t", price: 30 },
  ],
  notes: "",
  prices: true,
  signature: {} as never,
  createdAt: 0,
  ...fields,
});

test("signed work reports become an invoice, the earliest first", () => {
  data.reports = [
    report("2", "2026-03-05"),
    report("1", "2026-03-03"),
    report("3", "2026-03-01", { signature: null }),
  ];
  const { doc, notice } = make("rechnung", { berichte: "3,2,1" });
  expect(notice).toEqual({ about: "reports", n: 2 });
  expect(doc).toMatchObject({
    customerId: anna.id,
    siteId: "site",
    reportIds: ["1", "2"],
    subject: "Wohnung Alder – Regiearbeiten",
    serviceMode: "period",
    serviceFrom: "2026-03-03",
    serviceTo: "2026-03-05",
  });
  expect(doc.items.slice(0, 3)).toMatchObject([
    { kind: "title", name: "Arbeitsbericht AB-1 vom 03.03.2026" },
    { name: "Facharbeiter", qty: 4, unit: "Std", price: 52, vat: 19, type: "arbeit" },
    { name: "Kies", unit: "Stk", vat: 7, type: "material" },
  ]);
  expect(doc.items).toHaveLength(6);
  const oneDay = make("rechnung", { berichte: "1" }).doc;
  expect(oneDay).toMatchObject({ serviceMode: "date", serviceDate: "2026-03-03" });
  expect(make("rechnung", { berichte: "3" })).toMatchObject({ notice: null, doc: { items: [] } });

  data.reports[1] = report("1", "2026-03-05", { siteId: "", customerId: marie.id });
  const sameDay = make("rechnung", { berichte: "1,2" }).doc;
  expect(sameDay.reportIds).toEqual(["1", "2"]);
  const french = make("rechnung", { berichte: "1" }).doc;
  expect(french).toMatchObject({
    lang: "fr",
    subject: "Travaux en régie selon rapport de travail",
    items: [{ name: "Rapport de travail AB-1 du 05.03.2026" }, {}, {}],
  });
  // So they are when its language is chosen later.
  expect(switchLang(data, french, "de")).toMatchObject({
    subject: "Regiearbeiten laut Arbeitsbericht",
    items: [{ name: "Arbeitsbericht AB-1 vom 05.03.2026" }, {}, {}],
  });
  expect(switchLang(data, doc, "fr").subject).toBe("Wohnung Alder – Travaux en régie");
});

test("an offer begins with a plan's measurements or with the positions of its category", () => {
  const measured = { plan: "Grundriss", items: [{ name: "Flur", qty: 12.5, unit: "m²" }] };
  const origin = { baustelle: "site", aufmass: "1" };
  const fromPlan = make("angebot", origin, { takeMeasured: () => measured });
  expect(fromPlan.notice).toEqual({ about: "plan", n: 1 });
  expect(fromPlan.doc.items).toMatchObject([
    { kind: "title", name: "Grundriss" },
    { kind: "item", name: "Flur", qty: 12.5, unit: "m²", price: 0 },
  ]);

  const items = [title("Bad"), item({ name: "Fliesen legen" })];
  const bad = {
    id: "bad",
    name: "Bad",
    color: "",
    items,
    lang: "de",
    from: "",
    updatedAt: 0,
  } as const;
  data.offerCats = [{ ...bad }, { ...bad, id: "leer", items: [] }];
  const fromModel = make("angebot", { kat: "bad" });
  expect(fromModel.notice).toEqual({ about: "category", n: 1, name: "Bad" });
  expect(fromModel.doc.items.map(({ name }) => name)).toEqual(["Bad", "Fliesen legen"]);
  expect(fromModel.doc.items[0]?.id).not.toBe(items[0]?.id);
  expect(make("angebot", { kat: "leer" })).toMatchObject({ doc: { cat: "leer" }, notice: null });
});

test("a billing plan turns the invoice of an offer into a part of it", () => {
  const source = offer({ cust: anna });
  data.docs = [source];
  const bill = (doc: Doc) => ({ doc: { ...doc, items: [work(150)] }, notice: null });
  const { doc } = make("rechnung", { von: source.id }, { bill });
  expect(doc).toMatchObject({ sourceId: source.id, items: [{ price: 150 }] });
  expect(make("rechnung", { dup: source.id }, { bill }).doc.items).toMatchObject([{ price: 500 }]);
});
