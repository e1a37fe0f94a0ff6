/*
 * Bills offers in parts and checks positions, wording, sums and links. The helpers carry the flow:
 * an order goes in as the first document of a firm, `bill` derives an invoice from it through
 * `assemble`, and `issue` also stores that invoice so that later ones take it into account. The
 * tests then change statuses on the stored objects and ask the billing functions again, so the
 * order of steps within a test matters.
 */
import { expect, test } from "vitest";
import { toCents } from "../../base/money.ts";
import * as region from "../../base/region.ts";
import type { FirmData } from "../../data/firm.ts";
import { applyCountry, emptyData } from "../../data/index.ts";
import type { Doc, Item } from "../doc.ts";
import { assemble } from "../editing/assemble.ts";
import { switchLang } from "../editing/wording.ts";
import { invoice, item, offer, work } from "../fixtures.ts";
import { totalsOf } from "../totals.ts";
import { build } from "../xrechnung/index.ts";
import {
  billedGross,
  type DownPaymentPlan,
  deductedBy,
  downPayment,
  finalInvoice,
  isBilledWhole,
  lostDeductions,
  missingDeductions,
  partialsOf,
} from "./billing.ts";
import { cancellation } from "./cancel.ts";

const THIRTY: DownPaymentPlan = { kind: "abschlag", mode: "pct", value: 30, note: "" };

/**
 * The order has to come first, because `bill` takes `docs[0]` as its source.
 */
function firmWith(order: Doc, ...docs: Doc[]): FirmData {
  return { ...emptyData(), docs: [order, ...docs] };
}

/**
 * Without a plan this makes the final invoice. An empty plan still counts as one, so `bill(data,
 * {})` is a down payment of 30 %. The result is not stored.
 */
function bill(data: FirmData, plan?: Partial<DownPaymentPlan>): Doc {
  return assemble(
    data,
    "rechnung",
    { von: data.docs[0]?.id },
    {
      bill: (doc, order) =>
        plan
          ? downPayment(data, doc, order, { ...THIRTY, ...plan })
          : finalInvoice(data, doc, order),
    },
  ).doc;
}

/**
 * The invoice is computed before it is pushed, so it never counts itself among the earlier ones.
 * The returned object is the one in `data.docs`: setting its status later changes what the billing
 * functions see. `fields` come last and can turn it into a draft.
 */
function issue(data: FirmData, plan: Partial<DownPaymentPlan>, fields: Partial<Doc> = {}): Doc {
  const doc: Doc = { ...bill(data, plan), number: "RE-1", status: "offen", ...fields };
  data.docs.push(doc);
  return doc;
}

const line = ({ name, desc, unit, price, vat }: Item) => [name, desc, unit, price, vat].join(" | ");
const mixed = [work(1000), work(500, { vat: 7 })];

/**
 * Prices are in euros, net and gross plan values in cents. Of `mixed`, 30 % is 300 at 19 % and 150
 * at 7 %; a net 150 splits 1000 : 500 into 100 and 50. The rate is named only where there are
 * several.
 */
const lines: [name: string, order: Doc, plan: Partial<DownPaymentPlan>, expected: string[]][] = [
  [
    "a percentage",
    offer({ items: [work(10_000)] }),
    {},
    ["1. Abschlag | 30 % der Auftragssumme laut Angebot AN-2026-0017 | pauschal | 3000 | 19"],
  ],
  [
    "a share of two rates",
    offer({ items: mixed }),
    { kind: "anzahlung", note: "bei Lieferung" },
    [
      "1. Anzahlung – bei Lieferung | 30 % der Auftragssumme laut Angebot AN-2026-0017 (Anteil 19 % USt.) | pauschal | 300 | 19",
      "1. Anzahlung – bei Lieferung | 30 % der Auftragssumme laut Angebot AN-2026-0017 (Anteil 7 % USt.) | pauschal | 150 | 7",
    ],
  ],
  [
    "a French offer",
    offer({ items: mixed, lang: "fr" }),
    { mode: "net", value: toCents(150) },
    [
      "1er acompte | Montant partiel selon l’offre AN-2026-0017 (part 19 % TVA) | forfait | 100 | 19",
      "1er acompte | Montant partiel selon l’offre AN-2026-0017 (part 7 % TVA) | forfait | 50 | 7",
    ],
  ],
];
test.each(lines)("the positions of a down payment: %s", (_, order, plan, expected) => {
  expect(bill(firmWith(order), plan).items.map(line)).toEqual(expected);
});

test("a down payment's position follows the language of its invoice, but for what the firm wrote", () => {
  const data = firmWith(offer({ items: mixed }));
  const german = bill(data, { note: "bei Lieferung" });
  // Stands for a text typed by hand: it has to survive the change of language, while the generated
  // description next to it is translated.
  Object.assign(german.items[1] ?? {}, { desc: "Material" });
  const french = switchLang(data, german, "fr");
  expect(french.items.map(line)).toEqual([
    "1er acompte – bei Lieferung | 30 % du montant de la commande selon l’offre AN-2026-0017 (part 19 % TVA) | pauschal | 300 | 19",
    "1er acompte – bei Lieferung | Material | pauschal | 150 | 7",
  ]);
  expect(switchLang(data, french, "de").items).toEqual(german.items);
});

test("down payments are counted until they are cancelled, and deducted once issued", () => {
  const data = firmWith(offer({ items: mixed, discount: { type: "amount", value: 100 } }));
  const [order] = data.docs as [Doc];
  const first = issue(data, { value: 10 }, { number: "RE-1" });
  const second = issue(data, { mode: "gross", value: toCents(500) }, { number: "RE-2" });
  // A draft takes a number in the sequence of parts, but is not deducted until it is issued.
  const draft = issue(data, { value: 20 }, { number: "RE-3", status: "entwurf" });
  expect(totalsOf(second).gross).toBe(toCents(500));
  expect(draft.partial).toMatchObject({
    n: 3,
    before: billedGross([first, second]),
    offerGross: totalsOf(order).gross,
  });

  const final = bill(data);
  const { full, ded, gross } = totalsOf(final);
  expect(final.deductions?.map(({ number }) => number)).toEqual(["RE-1", "RE-2"]);
  expect(full?.gross).toBe(totalsOf(order).gross);
  expect(ded?.gross).toBe(billedGross([first, second]));
  // Rounding in each tax group may shift the rest by a cent, so a difference of one cent passes.
  expect(Math.abs(gross - totalsOf(order).gross + billedGross([first, second]))).toBeLessThan(2);
  expect(missingDeductions(data.docs, final)).toEqual([]);

  // Issued only after the final invoice was made, so that invoice lacks it. Its deductions are
  // copies and don't follow later changes.
  draft.status = "offen";
  expect(missingDeductions(data.docs, final).map(({ number }) => number)).toEqual(["RE-3"]);
  second.status = "storniert";
  data.docs.push(invoice({ sourceId: order.id, isStorno: true }));
  expect(partialsOf(data.docs, order.id)).toEqual([first, draft]);
  expect(first.intro, "nothing is done yet").not.toMatch(/ausgeführt/);
  // The copy stays; whoever opens the final invoice is told.
  expect(final.deductions).toHaveLength(2);
  expect(lostDeductions(data.docs, final).map(({ number }) => number)).toEqual(["RE-2"]);
  // The cancelled twin lists the same deductions but no longer counts, so only `final` is found.
  data.docs.push(final, { ...final, id: "gone", status: "storniert" });
  expect(deductedBy(data.docs, first)).toEqual([final]);
  expect(deductedBy(data.docs, draft)).toEqual([]);
});

test("nothing is left to bill of an offer with an issued invoice, or with parts that make it up", () => {
  const data = firmWith(offer({ items: mixed }));
  const [order] = data.docs as [Doc];
  const isWhole = () => isBilledWhole(data.docs, order);
  expect(isWhole()).toBe(false);
  issue(data, { value: 60 });
  // The order is 1190 + 535 = 1725 gross. Parts of 1035 and 690 leave nothing; cancelling the
  // second opens 690 again.
  const last = issue(data, { value: 40 }, { number: "RE-2" });
  expect(isWhole()).toBe(true);
  last.status = "storniert";
  expect(isWhole()).toBe(false);
  // A draft of the final invoice doesn't close the order; the same object does once it has a
  // number and an open status.
  const final: Doc = { ...bill(data), status: "entwurf" };
  data.docs.push(final);
  expect(isWhole()).toBe(false);
  Object.assign(final, { number: "RE-3", status: "offen" });
  expect(isWhole()).toBe(true);
});

test("an offer without issued down payments becomes a plain invoice, without optional positions", () => {
  const data = firmWith(offer({ items: [work(100), item({ optional: true })] }));
  // With only a draft there is nothing to deduct: `finalInvoice` returns null and the invoice
  // stays as it was assembled.
  issue(data, {}, { status: "entwurf" });
  const plain = bill(data);
  expect([plain.items.length, plain.deductions, plain.partial]).toEqual([1, undefined, undefined]);
});

test("who is promised to pay 400 euros pays 400 euros, on every paper about it", () => {
  const data = firmWith(offer({ items: [work(1000)] }));
  const part = issue(data, { mode: "gross", value: toCents(400) });
  // 336.13 plus 19 % rounds to 399.99, so the sum can't come from the position alone.
  // `downPayment` keeps the promised 400 in `agreed`, which holds only as long as the positions
  // still match it.
  expect(totalsOf(part)).toMatchObject({ net: toCents(336.13), gross: toCents(400) });
  expect(totalsOf(bill(data)).gross).toBe(toCents(790));
  const back = cancellation(data, part);
  expect(totalsOf(back).gross).toBe(toCents(-400));
  for (const doc of [part, back]) {
    expect(build(doc, data.settings, null)).toContain("<ram:DuePayableAmount>400.00<");
  }
  // Another price is another agreement.
  expect(totalsOf({ ...part, items: [work(340)] }).gross).toBe(toCents(404.6));
});

test("the part that completes an order leaves nothing for the final invoice", () => {
  // Half of 100.01 is 50.01 twice: a cent too much.
  const data = firmWith(offer({ items: [work(70.01), work(30, { vat: 7 })] }));
  // The order is 83.31 + 32.10 = 115.41 gross. The first half takes 57.71 and leaves 57.70; a
  // second 57.71 is within `LAST_CENTS` of that, so `nextShare` bills exactly the 57.70. The first
  // has to be stored before the second is made.
  const halves = [issue(data, { value: 50 }), issue(data, { value: 50 }, { number: "RE-2" })];
  expect(billedGross(halves)).toBe(totalsOf(data.docs[0] as Doc).gross);
  expect(totalsOf(bill(data)).gross).toBe(0);
});

test("a cancelled invoice that is copied takes its place in the order", () => {
  const data = firmWith(offer({ items: [work(10_000)] }));
  const copyOf = (source: Doc) => assemble(data, "rechnung", { dup: source.id }).doc;
  const cancel = (invoice: Doc) => {
    const taken = cancellation(data, invoice);
    invoice.status = "storniert";
    data.docs.push(taken);
    return taken;
  };
  const part = issue(data, { mode: "gross", value: toCents(400) });
  // `cancel` runs before either copy is made. Copying the cancellation or the cancelled invoice
  // has to give the same positive part.
  const again = [cancel(part), part].map(copyOf);
  for (const copy of again) {
    expect([copy.partial, totalsOf(copy).gross]).toEqual([part.partial, toCents(400)]);
  }
  data.docs.push({ ...(again[0] as Doc), number: "RE-3", status: "offen" });

  const final: Doc = { ...bill(data), number: "RE-4", status: "offen", reportIds: ["report"] };
  data.docs.push(final);
  // 11,900 gross less the 400 of the reissued part; the cancelled original is not deducted as
  // well.
  expect(totalsOf(final).gross).toBe(toCents(11_500));
  expect(copyOf(final), "the order is billed already").not.toHaveProperty("sourceId");
  applyCountry(data, "CH");
  // Once the final invoice is cancelled the order is open again, so copies keep their link to it.
  // They also keep its country, although the firm has moved to another.
  for (const copy of [cancel(final), final].map(copyOf)) {
    expect(totalsOf(copy).gross).toBe(toCents(11_500));
    const { sourceId, sourceNumber, reportIds } = final;
    expect(copy).toMatchObject({ sourceId, sourceNumber, reportIds, land: "DE" });
    expect(missingDeductions(data.docs, copy)).toEqual([]);
  }
  applyCountry(data, "DE");
});

test("an order that was offered in euros is billed in euros to its end", () => {
  const data = firmWith(offer({ items: mixed }));
  issue(data, {});
  applyCountry(data, "CH");
  const rest = bill(data);
  expect([rest.land, rest.items[0]?.vat]).toEqual(["DE", 19]);
  // `downPayment` words its positions within the offer's country, hence "USt." and not the Swiss
  // name.
  const next = bill(data, {});
  expect([next.land, next.items[0]?.desc]).toEqual([
    "DE",
    expect.stringContaining("(Anteil 19 % USt.)"),
  ]);
  applyCountry(data, "DE");
});

test("Swiss firms name their own tax", () => {
  const data = firmWith(offer({ items: [work(100, { vat: 8.1 }), work(100, { vat: 2.6 })] }));
  // The region is shared module state, so it is set before the words are built and put back
  // afterwards.
  region.set("CH");
  expect(bill(data, {}).items[0]?.desc).toContain("(Anteil 8.1 % MWST)");
  region.set("DE");
});
