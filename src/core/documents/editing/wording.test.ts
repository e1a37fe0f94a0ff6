/*
 * Compares documents written in one language and then switched with the same documents begun in
 * the other: the printed text has to be identical. `DOCUMENTS` holds one writer per kind of
 * document, and each is run in both directions on firms that differ only in the language of their
 * customer. The tests after that check the opposite, that typed words are left alone even where
 * they resemble the program's.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { library } from "../../assistant/library/index.ts";
import { emptyData, inLang, newItem } from "../../data/index.ts";
import type { DocLang } from "../../data/settings.ts";
import { addTravel, defaults } from "../../sites/costing.ts";
import { createReport, designation } from "../../sites/reporting.ts";
import { downPayment } from "../actions/billing.ts";
import { cancellation } from "../actions/cancel.ts";
import type { Doc } from "../doc.ts";
import { texts } from "../doclang/index.ts";
import { customer, employee, firm, offer, site, work } from "../fixtures.ts";
import { type Ctx, invoice, quote } from "../layout/index.ts";
import { read } from "../layout/inspect.ts";
import { assemble } from "./assemble.ts";
import { switchLang } from "./wording.ts";

// Months count from 0, so this is 20 March 2026, nine in the morning. Dates taken from the clock
// are then the same in both documents of a comparison. Real timers come back after each test.
beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2026, 2, 20, 9) });
});
afterEach(() => vi.useRealTimers());

type Data = ReturnType<typeof emptyData>;

/** The firm's only customer reads this language. */
function firmFor(lang: DocLang): Data {
  // The language enters through the customer alone. `Zz` is used wherever a person would have
  // typed something, so that those places read the same in both languages.
  const cust = customer({ id: "cust", lang });
  const garden = site({ id: "site", name: "Zz", customerId: "cust" });
  const crew = [employee({ job: "Zz" })];
  return {
    ...emptyData(),
    settings: firm("CH"),
    customers: [cust],
    sites: [garden],
    employees: crew,
  };
}

/**
 * Also called just to learn the language that a new document gets, which the writers need for
 * choosing words.
 */
const begin = (data: Data, type: Doc["type"] = "angebot") =>
  assemble(data, type, { kunde: "cust" }).doc;

/**
 * Stored in `data.docs` because a copy is requested by id only. Id and number are fixed, so they
 * cannot make two prints differ.
 */
function issued(data: Data, doc: Doc): Doc {
  const invoice: Doc = { ...doc, id: "issued", number: "RE-1", status: "offen" };
  data.docs.push(invoice);
  return invoice;
}

function partOf(data: Data): Doc {
  const items = [work(10, { name: "Zz", vat: 8.1 }), work(10, { name: "Zz", vat: 2.6 })];
  const order = offer({
    id: "order",
    items,
    cust: null,
    customerId: "cust",
    lang: begin(data).lang,
  });
  // The order must be stored before `assemble` runs, which is given nothing but its id. The two
  // VAT rates make the down payment cover more than one rate.
  data.docs.push(order);
  const plan = { kind: "abschlag", mode: "pct", value: 30, note: "Zz" } as const;
  const bill = (draft: Doc) => downPayment(data, draft, order, plan);
  return assemble(data, "rechnung", { von: "order" }, { bill }).doc;
}

function ofReport(data: Data): Doc {
  const [service] = data.catalog;
  const report = createReport(data, { siteId: "site", date: "2026-03-02", signature: {} as never });
  const line = { desc: "", qty: 1, unit: "Std", price: 9 };
  // The material line bears the name of a catalog service in the document's language, the work
  // line one made by `designation`. Both are the program's words and have to change with the
  // language.
  const used = service && inLang(service, begin(data).lang).name;
  report.lines = [
    { id: "1", kind: "arbeit", name: designation(data, report, "Zz"), ...line },
    { id: "2", kind: "material", name: used ?? "", ...line },
  ];
  return assemble(data, "rechnung", { berichte: report.id }).doc;
}

/** Everything that the program writes into documents by itself. */
const DOCUMENTS: Record<string, (data: Data) => Doc> = {
  "services of the catalog": (data) => {
    const doc = begin(data);
    const services = data.catalog.map((service) => inLang(service, doc.lang));
    return { ...doc, items: services.map((service) => newItem(data, "item", service)) };
  },
  "services that the assistant proposes": (data) => {
    const doc = begin(data);
    const names = library().map((service) => service[doc.lang]);
    return { ...doc, items: names.map((name) => work(9, { name, desc: "" })) };
  },
  travel: (data) => {
    const doc = begin(data, "rechnung");
    const job = { ...defaults(doc, data.settings), km: 1200 };
    // `addTravel` writes into `doc`, so its answer is not used. Both forms of the journey are
    // covered, there and back as well as one way.
    for (const roundTrip of [true, false]) addTravel(data, doc, { ...job, roundTrip });
    return doc;
  },
  "what was measured on a plan": (data) => {
    const names = { de: ["Fläche 1", "Länge 2", "Raum"], fr: ["Surface 1", "Longueur 2", "Pièce"] };
    const items = names[begin(data).lang].map((name) => ({ name, qty: 1, unit: "m²" }));
    const takeMeasured = () => ({ plan: "Zz", items });
    const origin = { kunde: "cust", baustelle: "site", aufmass: "1" };
    return assemble(data, "angebot", origin, { takeMeasured }).doc;
  },
  "work reports": ofReport,
  "a down payment": partOf,
  "the copy of a bill over work reports": (data) =>
    assemble(data, "rechnung", { dup: issued(data, ofReport(data)).id }).doc,
  "the cancellation of work reports": (data) => cancellation(data, issued(data, ofReport(data))),
  "the cancellation of a down payment": (data) => cancellation(data, issued(data, partOf(data))),
};

function print(data: Data, doc: Doc): string {
  const { lang } = doc;
  // The standard texts are taken in the document's own language, not the customer's, so a switched
  // document is printed entirely in its new one.
  const s = { ...data.settings, texts: texts(data.settings, lang) };
  const ctx: Ctx = { s, lang, cust: customer({ id: "cust" }), logo: null };
  return read((doc.type === "angebot" ? quote : invoice)(doc, ctx));
}

test.each(Object.entries(DOCUMENTS))(
  "a document says the same, whichever language it was begun in: %s",
  (_, write) => {
    for (const [from, to] of [
      ["de", "fr"],
      ["fr", "de"],
    ] as const) {
      // Two separate firms, because writers store orders, invoices and reports in the data they
      // get; with a shared one, the first run would affect the second.
      const [data, other] = [firmFor(from), firmFor(to)];
      expect(print(data, switchLang(data, write(data), to))).toBe(print(other, write(other)));
    }
  },
);

test.each([
  [
    "de",
    "fr",
    ["Arbeitszeit und Material", "Arbeitszeit vor Ort", "Regiearbeiten Süd", "Länge des Zauns"],
    ["Raum", "Rolle", "30 % der Auftragssumme laut Angebot vom 12.03.2026", "Zz"],
  ],
  [
    "fr",
    "de",
    ["Temps de travail du samedi", "Pièce", "Montant partiel selon l’offre de mars"],
    [],
  ],
] as const)(
  "what people typed stays, also beside the program's words: %s",
  (from, to, ...typed) => {
    const data = firmFor(from);
    // `Raum` and `Pièce` are also names from the plan measurement above. Here each stands with a
    // description of its own and is expected to stay.
    const items = typed.flat().map((name) => work(9, { name, desc: name }));
    const doc = { ...begin(data), subject: "Rechnung für den Garten", items };
    expect(switchLang(data, doc, to)).toMatchObject({ subject: doc.subject, items });
  },
);

test("a site keeps its name beside the program's words, also where those are others", () => {
  const data = firmFor("de");
  // Only the words after the dash may change, although the site's name stands in the same string.
  // The way back has to restore the subject exactly. `land` is France while the firm is Swiss, so
  // the words cannot be looked up by the firm's country alone.
  const subject = "Hôtel Mandant, Tel. 5 – Regiearbeiten";
  const doc: Doc = { ...begin(data, "rechnung"), land: "FR", subject };
  const french = switchLang(data, doc, "fr");
  expect(french.subject).toBe("Hôtel Mandant, Tel. 5 – Travaux en régie");
  expect(switchLang(data, french, "de").subject).toBe(subject);
});
