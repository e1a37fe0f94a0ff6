/*
 * Builds invoices as XML, reads them back with a small parser and compares what they say with the
 * sum rules of EN 16931, with the program's own totals and with expected texts. The parser turns
 * the XML into a tree, path lookups collect elements from it, and the rule check returns the names
 * of the broken rules, so an empty list means success. The same check runs over sample messages,
 * where they are present, and over random invoices with their cancellations. The later tests look
 * at single contents and at the helpers for countries, units and missing data. Random invoices
 * come from a seeded generator, so a failure can be repeated.
 */
import { existsSync, readdirSync, readFileSync } from "node:fs";
import { describe, expect, test } from "vitest";
import { cents } from "../../base/money.ts";
import type { Settings, TaxMode } from "../../data/settings.ts";
import type { Customer } from "../../sales/customer.ts";
import { share, totals } from "../calc.ts";
import type { Doc, Item } from "../doc.ts";
import { customer, deduction, firm, invoice, offer, paid, title, work } from "../fixtures.ts";
import { build, check, countryCode, type Profile, unitCode } from "./index.ts";

// ---- Reading an invoice back ----

interface Node {
  name: string;
  /**
   * The raw text between name and bracket, such as `schemeID="VA"`; tests compare it as a whole.
   */
  attributes: string;
  /**
   * Trimmed, with entities left as they are: "&amp;" stays "&amp;".
   */
  text: string;
  children: Node[];
}

/** As much of XML as invoices use; names lose their prefix. */
function parse(xml: string): Node {
  const root: Node = { name: "", attributes: "", text: "", children: [] };
  // The elements not yet closed, the innermost last. The nameless root stays at the bottom, so a
  // closing tag too many meets the name "" and throws.
  const open = [root];
  // The first two alternatives swallow comments and processing instructions without filling a
  // group, so the loop passes over them. A tag fills slash, name, attributes and empty; anything
  // up to the next "<" is text.
  const tokens = /<!--[\s\S]*?-->|<\?[\s\S]*?\?>|<(\/?)(?:[\w-]+:)?([\w-]+)([^>]*?)(\/?)>|([^<]+)/g;
  for (const [, slash, name, attributes = "", empty, text] of xml.matchAll(tokens)) {
    const parent = open.at(-1) as Node;
    if (text) parent.text += text.trim();
    if (!name) continue;
    if (slash) {
      if (open.pop()?.name !== name) throw new Error(`${name} ends where it never began`);
      continue;
    }
    const node = { name, attributes: attributes.trim(), text: "", children: [] };
    parent.children.push(node);
    // An element like <a/> has no closing tag to take it off the stack again, so it is never put
    // there.
    if (!empty) open.push(node);
  }
  // Only the root may be left; more means that an element was not closed.
  if (open.length !== 1) throw new Error(`${open.at(-1)?.name} never ends`);
  return root;
}

/** The elements with the last name of the path that lie somewhere within all the others. */
function all(node: Node, path: string, found: Node[] = []): Node[] {
  // The path "A B" finds B at any depth within A. A child with another name is searched with the
  // same path, one that fits with the rest of it. Results come in document order, and a found
  // element is not searched for more of its own name.
  const [name, ...within] = path.split(" ");
  for (const child of node.children) {
    if (child.name !== name) all(child, path, found);
    else if (within.length) all(child, within.join(" "), found);
    else found.push(child);
  }
  return found;
}

const texts = (node: Node, path: string) => all(node, path).map(({ text }) => text);
/**
 * A missing element counts as 0, so the sum rules can treat absent amounts like zero ones.
 */
const value = (node: Node, path: string) => Number(all(node, path)[0]?.text ?? 0);
const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);
/**
 * Whole cents, so that sums compare exactly: 1.15 * 100 is 114.99999999999999 in floating point,
 * and rounding makes it 115.
 */
const amount = (node: Node, path: string) => Math.round(value(node, path) * 100);

/** What EN 16931 demands of the sums, by the names of its rules. */
function brokenSumRules(xml: string): string[] {
  const root = parse(xml);
  const lines = all(root, "IncludedSupplyChainTradeLineItem");
  const settlement = all(root, "ApplicableHeaderTradeSettlement")[0] as Node;
  const [sums] = all(settlement, "SpecifiedTradeSettlementHeaderMonetarySummation") as [Node];
  // Only direct children of the header settlement count. Lines have allowances of their own,
  // already contained in their totals, and would be counted twice.
  const header = settlement.children.filter(({ name }) => name === "SpecifiedTradeAllowanceCharge");
  const taxes = settlement.children.filter(({ name }) => name === "ApplicableTradeTax");

  const isCharge = (node: Node) => texts(node, "Indicator")[0] === "true";
  // The amount carries no direction of its own: the indicator "true" makes it a charge and adds
  // it, else it is an allowance and subtracted.
  const signed = (node: Node) => amount(node, "ActualAmount") * (isCharge(node) ? 1 : -1);
  const lineTotal = (line: Node) => amount(line, "LineTotalAmount");
  // Category and rate together, such as "S 19", are the key that ties lines, allowances and tax
  // groups to each other.
  const kind = (node: Node) =>
    `${texts(node, "CategoryCode")[0]} ${value(node, "RateApplicablePercent")}`;
  const at = (name: string) => amount(sums, name);
  const currency = texts(settlement, "InvoiceCurrencyCode")[0];
  // A tax total may also be stated in a second currency; the sums need the one in the currency of
  // the invoice.
  const [tax] = sums.children.filter(
    ({ name, attributes }) => name === "TaxTotalAmount" && attributes.includes(`"${currency}"`),
  );
  const taxTotal = Math.round(Number(tax?.text ?? 0) * 100);

  // True means that the rule holds. The loops below add entries per tax group and per line, so the
  // key names the group or line that failed.
  const rules: Record<string, boolean> = {
    "BR-CO-10": at("LineTotalAmount") === sum(lines.map(lineTotal)),
    "BR-CO-11":
      at("AllowanceTotalAmount") === -sum(header.filter((node) => !isCharge(node)).map(signed)),
    "BR-CO-12": at("ChargeTotalAmount") === sum(header.filter(isCharge).map(signed)),
    "BR-CO-13":
      at("TaxBasisTotalAmount") ===
      at("LineTotalAmount") - at("AllowanceTotalAmount") + at("ChargeTotalAmount"),
    "BR-CO-14": taxTotal === sum(taxes.map((node) => amount(node, "CalculatedAmount"))),
    "BR-CO-15": at("GrandTotalAmount") === at("TaxBasisTotalAmount") + taxTotal,
    "BR-CO-16":
      at("DuePayableAmount") ===
      at("GrandTotalAmount") - at("TotalPrepaidAmount") + at("RoundingAmount"),
    "BR-CO-25":
      at("DuePayableAmount") <= 0 || all(settlement, "SpecifiedTradePaymentTerms").length > 0,
    "BR-27": lines.every((line) => value(line, "NetPriceProductTradePrice ChargeAmount") >= 0),
  };
  for (const group of taxes) {
    const basis = amount(group, "BasisAmount");
    const vat = (basis * value(group, "RateApplicablePercent")) / 100;
    // Works for a line, a header allowance or a tax group alike, since each holds a category and a
    // rate.
    const sameKind = (node: Node) => kind(node) === kind(group);
    // The rest of a final invoice carries the roundings of its down payments. The official rule leaves a whole euro.
    const least = header.some((node) => texts(node, "Reason")[0]?.startsWith("Abzug")) ? 2 : 0.5;
    // The VAT is rounded to a cent and may be off by half of one: 10005 cents at 19 % are 1900.95,
    // shown as 1901. The 1e-6 absorbs floating point errors at the limit.
    rules[`BR-CO-17 ${kind(group)}`] =
      Math.abs(amount(group, "CalculatedAmount") - vat) <= least + 1e-6;
    // The basis of a group must be its lines plus its share of the header allowances, exactly and
    // without tolerance.
    rules[`BR-S-08 ${kind(group)}`] =
      basis ===
      sum(lines.filter(sameKind).map(lineTotal)) + sum(header.filter(sameKind).map(signed));
  }
  for (const line of lines) {
    const price = value(line, "NetPriceProductTradePrice ChargeAmount");
    // The price may be meant for more than one unit. Without that quantity the value is 0, and 1
    // takes its place to avoid a division by zero.
    const per = value(line, "NetPriceProductTradePrice BasisQuantity") || 1;
    const allowances = sum(all(line, "SpecifiedTradeAllowanceCharge").map(signed));
    // In cents, before rounding: quantity -1 at 45.00 with an allowance of -4.50 gives -4500 + 450
    // = -4050.
    const exact = (value(line, "BilledQuantity") * price * 100) / per + allowances;
    rules[`line ${texts(line, "LineID")[0]}`] = Math.abs(lineTotal(line) - exact) <= 0.5 + 1e-6;
  }
  return Object.keys(rules).filter((rule) => !rules[rule]);
}

// ---- Sums ----

const SAMPLES = new URL("../../../../../shared/data/samples/e-invoice/", import.meta.url);
/**
 * A missing folder gives an empty list, and the test below is then skipped instead of failing.
 */
const samples = existsSync(SAMPLES)
  ? readdirSync(SAMPLES).filter((name) => name.includes("-cii"))
  : [];

test.skipIf(!samples.length)("the sum rules hold in the published sample messages", () => {
  for (const name of samples) {
    // The name stands on both sides only so that a failure shows which sample broke which rules.
    expect([name, ...brokenSumRules(readFileSync(new URL(name, SAMPLES), "utf8"))]).toEqual([name]);
  }
});

/** Always the same numbers from 0 to 1. */
function seeded(seed: number): () => number {
  let state = seed;
  return () => {
    // Math.imul keeps the lower 32 bits of the product, and ">>> 0" makes the state unsigned.
    // Divided by 2 ** 32 it stays below 1, so an index computed from it cannot run past the end of
    // a list.
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) >>> 0;
    return state / 2 ** 32;
  };
}

test("the sum rules hold in 1,000 random invoices, and their data show the totals of the program", () => {
  const random = seeded(16931);
  // Repeated choices weigh more: pick(1, 1, 1, 1, 1, 0) gives 1 in about five of six cases. All
  // arguments are evaluated before the choice, so random calls in the ones not chosen advance the
  // generator too.
  const pick = <T>(...choices: T[]) => choices[Math.floor(random() * choices.length)] as T;
  const decimals = (max: number, places: number) => Number((random() * max).toFixed(places));

  // Covers the awkward cases on purpose: prices with up to four decimals, negative prices and
  // quantities, a discount of 100 % or below zero, optional positions, and titles that carry no
  // amount.
  const position = (): Item =>
    pick(1, 1, 1, 1, 1, 0)
      ? work(decimals(900, pick(0, 2, 2, 3, 4)) * pick(1, 1, 1, 1, -1), {
          qty: decimals(40, pick(0, 1, 2, 3)) * pick(1, 1, 1, -1),
          vat: pick(19, 19, 7, 0),
          discount: pick(0, 0, 0, 3, 12.5, 100, -5),
          type: pick("arbeit", "material"),
          optional: pick(false, false, false, true),
        })
      : title("Titel");

  const settings = firm();
  for (let run = 0; run < 1000; run++) {
    // The first position is never optional, so each invoice has something to charge, whatever the
    // random ones turn out to be.
    const draft: Partial<Doc> = {
      items: [work(10), ...Array.from({ length: 1 + Math.floor(random() * 9) }, position)],
      taxMode: pick<TaxMode>("standard", "standard", "standard", "kleinunternehmer", "reverse"),
      discount: pick(
        { type: "percent", value: pick(0, 3, 7.5, 110, -10) },
        { type: "amount", value: decimals(300, 2) },
      ),
    };
    // None, one or two down payments, each taken as a percentage of an offer with the same items,
    // tax mode and discount.
    const downPayments = pick([], [], [pick(10, 33.3)], [25, 12.5]).map((percent) =>
      deduction(share(offer(draft), "pct", percent).groups),
    );
    const doc = invoice({
      ...draft,
      deductions: downPayments,
      payments: pick([], [paid(decimals(50, 2))]),
    });
    // Quantities, fixed discounts and deductions change their sign, but a percentage does not: 10
    // % of -20 is already -2 and gives -18, the mirror of 20 - 2. The items keep their ids, by
    // which the line totals are looked up below.
    const cancellation = invoice({
      ...doc,
      isStorno: true,
      payments: [],
      items: doc.items.map((line) => ({ ...line, qty: -line.qty })),
      discount: {
        ...doc.discount,
        value: doc.discount.value * (doc.discount.type === "amount" ? -1 : 1),
      },
      deductions: downPayments.map((down) => ({
        ...down,
        groups: down.groups.map((g) => ({ ...g, base: cents(-g.base), vat: cents(-g.vat) })),
      })),
    });
    // The totals of a cancellation are negative while its data show positive amounts, as a credit
    // note. The sign turns the expected numbers around.
    for (const [issued, sign] of [
      [doc, 1],
      [cancellation, -1],
    ] as const) {
      const xml = build(issued, settings, customer());
      const { lines, gross } = totals(issued);
      const root = parse(xml);
      // The last LineTotalAmount is the sum in the header, which slice(0, -1) removes to leave
      // those of the lines. The run is included so that a failure tells which round it was.
      const shown = {
        run,
        broken: brokenSumRules(xml),
        gross: amount(root, "GrandTotalAmount"),
        open: amount(root, "DuePayableAmount"),
        lines: texts(root, "LineTotalAmount")
          .slice(0, -1)
          .map((text) => Math.round(Number(text) * 100)),
      };
      // Titles and optional positions have no line in the data.
      const charged = issued.items.filter(({ kind, optional }) => kind === "item" && !optional);
      // "|| 0" turns -0 into 0: toEqual tells the two apart, and 0 * -1 gives -0.
      expect(shown).toEqual({
        run,
        broken: [],
        gross: gross * sign || 0,
        // Nothing is prepaid: an issued invoice is the same every time.
        open: gross * sign || 0,
        lines: charged.map(({ id }) => (lines[id] as number) * sign || 0),
      });
    }
  }
});

// ---- Contents ----

describe("an invoice as data", () => {
  // Shared by the tests of this group, so a test that needs other settings calls firm() for its
  // own copy to change.
  const german = firm();
  // Without a profile no options are passed, and build falls back on its default.
  const read = (doc: Partial<Doc>, settings = german, cust = customer(), profile?: Profile) =>
    parse(build(invoice(doc), settings, cust, profile && { profile }));

  test("a cancellation is a credit note that names its invoice", () => {
    const root = read({
      isStorno: true,
      refNumber: "RE-2026-0041",
      refDate: "2026-03-01",
      sourceNumber: "AN-2026-0017",
      items: [work(100, { qty: -2 })],
      payments: [paid(-20)],
    });
    expect(texts(root, "ExchangedDocument TypeCode")).toEqual(["381"]);
    expect(texts(root, "BilledQuantity")).toEqual(["2"]);
    expect(texts(root, "GrandTotalAmount")).toEqual(["238.00"]);
    // The payment of -20 does not show up as prepaid, just as in the random invoices.
    expect(texts(root, "TotalPrepaidAmount")).toEqual(["0.00"]);
    expect(texts(root, "InvoiceReferencedDocument IssuerAssignedID")).toEqual(["RE-2026-0041"]);
    expect(texts(root, "FormattedIssueDateTime DateTimeString")).toEqual(["20260301"]);
    expect(texts(root, "SpecifiedTradePaymentTerms Description")).toEqual([
      "Hiermit wird die Rechnung Nr. RE-2026-0041 vom 01.03.2026 vollständig storniert. Bereits gezahlte Beträge werden erstattet oder verrechnet.",
    ]);
    expect(all(root, "DueDateDateTime")).toEqual([]);
    // The document has a sourceNumber, but a cancellation refers to its invoice alone.
    expect(all(root, "ContractReferencedDocument")).toEqual([]);
  });

  test("a line says what was done, at the price that was entered", () => {
    const root = read({
      items: [
        title("Fassade"),
        work(0.125, {
          qty: 1000,
          unit: " M² ",
          desc: "Zweimal <Farbe>\u0007 & Putz",
          color: "RAL 7016",
        }),
        work(-45, { name: "", unit: "Paket", desc: "", discount: 10 }),
      ],
    });
    // The title takes the number 1 and gives no line; the two positions below it count as 1.1 and
    // 1.2.
    expect(texts(root, "LineID")).toEqual(["1.1", "1.2"]);
    expect(texts(root, "SpecifiedTradeProduct Name")).toEqual(["Hecke schneiden", "Position"]);
    // The control character is dropped, because XML forbids it, and the colour follows on a line
    // of its own. The entities are still there because the parser leaves them alone.
    expect(texts(root, "Description")[0]).toBe(
      "Zweimal &lt;Farbe&gt; &amp; Putz\nFarbton: RAL 7016",
    );
    // The price keeps its three decimals. BR-27 allows no negative price, so the minus of -45
    // moves to the quantity, which becomes -1.
    expect(texts(root, "ChargeAmount")).toEqual(["0.125", "45.00"]);
    expect(texts(root, "BilledQuantity")).toEqual(["1000", "-1"]);
    expect(all(root, "BilledQuantity").map(({ attributes }) => attributes)).toEqual([
      'unitCode="MTK"',
      'unitCode="C62"',
    ]);
    // 10 % of -45 is an allowance of -4.50, which brings the line to -40.50.
    expect(texts(root, "IncludedSupplyChainTradeLineItem ActualAmount")).toEqual(["-4.50"]);
  });

  test("an invoice without VAT says why, in the document and beside the rate", () => {
    const root = read({ taxMode: "kleinunternehmer", subject: "" });
    // One stands in the line and one in the tax group of the header.
    expect(texts(root, "CategoryCode")).toEqual(["E", "E"]);
    expect(texts(root, "RateApplicablePercent")).toEqual(["0", "0"]);
    expect(texts(root, "IncludedNote Content")).toEqual(["Kleinunternehmer gemäß § 19 UStG"]);
    expect(texts(root, "ExemptionReason")).toEqual(["Kleinunternehmer gemäß § 19 UStG"]);
  });

  test("a final invoice names what it deducts, and splits its discount over the work alone", () => {
    // The VAT fits the base of 10.00: at 19 % it is cents(190), which is 1.90.
    const down = (number: string, rate: number) =>
      deduction([{ rate, base: cents(10_00), vat: cents(rate * 10) }], { number, label: "" });
    // The discount of 20 falls on two equal bases, 10.00 each at 19 % and 7 %. The deductions are
    // grouped by rate: RE-1 and RE-2 make 20.00 at 19 %, RE-3 stays alone at 0 % and takes no part
    // of the discount. Each group names all three invoices.
    const root = read({
      items: [work(100), work(100, { vat: 7 })],
      discount: { type: "amount", value: 20 },
      deductions: [down("RE-1", 19), down("RE-2", 19), down("RE-3", 0)],
    });
    const allowances = all(root, "SpecifiedTradeAllowanceCharge").map(
      (node) =>
        `${value(node, "RateApplicablePercent")} %: ${texts(node, "ActualAmount")} ${texts(node, "Reason")}`,
    );
    const reason = "Abzug Abschlagsrechnung RE-1, Abschlagsrechnung RE-2, Abschlagsrechnung RE-3";
    expect(allowances).toEqual([
      "19 %: 10.00 Rabatt",
      "7 %: 10.00 Rabatt",
      `19 %: 20.00 ${reason}`,
      `0 %: 10.00 ${reason}`,
    ]);
  });

  test("the seller is identified by what the firm has", () => {
    // Looks at the children of the seller and one level below, which covers the plain ID, the
    // legal organization and the tax registrations.
    const ids = (settings: Settings) =>
      all(read({}, settings), "SellerTradeParty")[0]?.children.flatMap((child) =>
        [child, ...child.children]
          .filter(({ name }) => name === "ID")
          .map(({ attributes, text }) => `${attributes} ${text}`.trim()),
      );
    const small = firm();
    small.tax.vatId = "";
    expect(ids(german)).toEqual(['schemeID="FC" 06123/45678', 'schemeID="VA" DE123456789']);
    // Without a VAT id the tax number appears twice: as the plain ID of the seller and as a
    // registration.
    expect(ids(small)).toEqual(["06123/45678", 'schemeID="FC" 06123/45678']);
    const french = firm("FR");
    french.fr.siret = "732 829 320 00074";
    expect(ids(french)).toEqual(['schemeID="0002" 732829320', 'schemeID="VA" FR12123456789']);
    french.tax.vatId = "";
    // With neither a VAT id nor a tax number, the SIREN steps in as the registration "FC".
    expect(ids(french)).toEqual(['schemeID="0002" 732829320', 'schemeID="FC" 732829320']);
    french.tax.vatId = "FR12123456789";
    // Six digits are too few for a SIREN, so no legal organization is written.
    french.fr.siret = "732 829";
    expect(ids(french)).toEqual(['schemeID="VA" FR12123456789']);
  });

  test("public customers get their routing id, others what is at hand", () => {
    const reference = (doc: Partial<Doc>, fields: Partial<Customer>, profile?: Profile) =>
      texts(read(doc, german, customer(fields), profile), "BuyerReference");
    // The next lines go down the fallbacks: routing id, reference of the document, number of the
    // customer, and at last "-". The profile "en16931" leaves the element out.
    const leitwegId = "04011000-12345-03";
    expect(reference({ reference: "Hof 3" }, { leitwegId })).toEqual([leitwegId]);
    expect(reference({ reference: "Hof 3" }, {})).toEqual(["Hof 3"]);
    expect(reference({}, {})).toEqual(["K-1001"]);
    expect(reference({}, { number: "" })).toEqual(["-"]);
    expect(reference({}, {}, "en16931")).toEqual([]);
    const order = (doc: Partial<Doc>, fields: Partial<Customer>) =>
      texts(read(doc, german, customer(fields)), "BuyerOrderReferencedDocument IssuerAssignedID");
    // Here the routing id occupies the BuyerReference, so the reference of the document moves to
    // the order. Without one it is not repeated there.
    expect(order({ reference: "Hof 3" }, { leitwegId })).toEqual(["Hof 3"]);
    expect(order({ reference: "Hof 3" }, {})).toEqual([]);
  });

  test("the terms of payment are the sentence on the paper", () => {
    const terms = (fields: Partial<Doc>) =>
      all(read({ items: [work(100)], ...fields }), "SpecifiedTradePaymentTerms").map(
        (node) => texts(node, "Description")[0],
      );
    // The placeholders are filled in, and the "#" at the start of the second line disappears. The
    // amount is 100 plus 19 %, and the filled-in one has a no-break space before the euro sign,
    // unlike the typed one.
    const payText = "Bis {faellig} 119,00 €,\n#2 % Skonto binnen 7 Tagen: {betrag}";
    expect(terms({ payText })).toEqual([
      "Bis 28.03.2026 119,00 €,\n2 % Skonto binnen 7 Tagen: 119,00\u00a0€",
    ]);
    expect(terms({})[0]).toMatch(/^Bitte überweisen Sie .* 119,00\u00a0€ bis zum 28\.03\.2026/);
    // The element is there but holds no description, hence a list with one undefined.
    expect(terms({ payText: "" }), "a due date is enough").toEqual([undefined]);
    // BR-CO-25 wants terms wherever something is due, so a sentence stands in when both text and
    // date are missing.
    expect(terms({ payText: "", dueDate: "" })).toEqual(["Zahlbar sofort ohne Abzug"]);
  });

  test("France reads French, and finds its terms under their codes", () => {
    const french = firm("FR");
    // The discount terms are emptied, and the last note still has a sentence about them.
    Object.assign(french.fr, { siret: "732 829 320 00074", discount: "" });
    // Without an e-mail address the mailbox of the buyer falls back on the SIREN, which the end of
    // this test checks.
    const client = customer({ type: "firma", company: "Parc SAS", email: "", siren: "123456789" });
    const down = deduction([{ rate: 20, base: cents(10_00), vat: cents(2_00) }]);
    const root = read(
      {
        lang: "fr",
        items: [work(100, { vat: 20, discount: 5, color: "RAL 7016", desc: "" })],
        deductions: [down],
      },
      french,
      client,
      "en16931",
    );
    expect(texts(root, "SubjectCode")).toEqual(["PMT", "PMD", "AAB"]);
    expect(texts(root, "IncludedNote Content").at(-1)).toMatch(/^Pas d’escompte/);
    expect(texts(root, "BusinessProcessSpecifiedDocumentContextParameter ID")).toEqual(["M1"]);
    expect(texts(root, "Reason")).toEqual(["Remise", "Déduction Facture d’acompte RE-2026-0031"]);
    expect(texts(root, "SpecifiedTradeProduct Description")).toEqual(["Teinte : RAL 7016"]);
    expect(texts(root, "SpecifiedTradePaymentTerms Description")[0]).toMatch(
      /^Veuillez régler .* 28\/03\/2026/,
    );
    const [mailbox] = all(root, "BuyerTradeParty URIUniversalCommunication URIID");
    expect([mailbox?.attributes, mailbox?.text]).toEqual(['schemeID="0225"', "123456789"]);
  });
});

// Each row holds the country as typed, the land of the firm and the expected code. An empty
// country means the home of the firm, while an unknown name gives undefined and does not fall back
// on it.
test.each([
  ["Frankreich", "DE", "FR"],
  [" ch ", "DE", "CH"],
  ["Belgique", "FR", "BE"],
  ["Kosovo", "DE", "1A"],
  ["Atlantis", "DE", undefined],
  ["", "FR", "FR"],
])("the country %j of a firm in %s is %s", (country, home, code) => {
  expect(countryCode(country, home)).toBe(code);
});

test("units are found whatever their spelling", () => {
  // Words of other languages are translated before the lookup. "constructor" is a name that plain
  // objects inherit; it must end as "C62" like any unknown unit.
  const units = ["Std.", "lfm", "pauschal", "forfait", "orë", "Pièces", "constructor", ""];
  const codes = ["HUR", "MTR", "LS", "LS", "HUR", "H87", "C62", "C62"];
  expect(units.map(unitCode)).toEqual(codes);
});

test("the check names what is missing, and asks less of an invoice that is no XRechnung", () => {
  // The same settings are changed step by step down to the end of the test, so each expectation
  // depends on the changes before it.
  const settings = firm();
  expect(check(invoice(), settings, customer())).toEqual([]);

  Object.assign(settings.company, { email: "", phone: "", city: "" });
  Object.assign(settings.tax, { taxNo: "", vatId: "" });
  settings.bank.iban = "";
  // A title and an optional position do not count, so the invoice is still without a position.
  const nothing: Partial<Doc> = {
    items: [title("Leer"), work(5, { optional: true })],
    taxMode: "reverse",
  };
  const always = [
    "Name, PLZ und Ort der Firma (Einstellungen → Firma)",
    "Steuernummer oder USt-IdNr. (Einstellungen → Bank & Steuer)",
    "PLZ und Ort des Kunden",
    "USt-IdNr. des Kunden (für § 13b)",
    "Eigene USt-IdNr. (für § 13b)",
    "Mindestens eine Position",
  ];
  // With no customer the country is not reported, because an empty one counts as that of the firm.
  // The empty IBAN passes in this profile.
  expect(check(invoice(nothing), settings, null, "en16931")).toEqual(always);
  expect(check(invoice(nothing), settings, null)).toEqual([
    "E-Mail-Adresse der Firma (Einstellungen → Firma)",
    "Telefonnummer der Firma",
    ...always.slice(0, 2),
    "Gültige IBAN (Einstellungen → Bank & Steuer)",
    "E-Mail-Adresse des Kunden",
    ...always.slice(2),
  ]);

  // This IBAN is reported although the profile does not demand one, because something was entered.
  settings.bank.iban = "DE00 1234";
  settings.tax.vatId = "123 456 789";
  settings.company.land = "FR";
  settings.company.city = "Colmar";
  const stranger = customer({ email: "", country: "Atlantis", vatId: "98 765" });
  // The number contains a blank, which the French pattern refuses, and the period ends a day
  // before it begins.
  const period = {
    number: "F 7",
    serviceMode: "period",
    serviceFrom: "2026-03-02",
    serviceTo: "2026-03-01",
  };
  expect(check(invoice(period as Partial<Doc>), settings, stranger, "en16931")).toEqual([
    "SIRET der Firma (Einstellungen → Bank & Steuer)",
    "USt-IdNr. der Firma mit Länderkürzel wie „DE“ (Einstellungen → Bank & Steuer)",
    "Gültige IBAN (Einstellungen → Bank & Steuer)",
    "E-Mail-Adresse oder SIREN des Kunden",
    "Land des Kunden",
    "USt-IdNr. des Kunden mit Länderkürzel wie „DE“",
    "Rechnungsnummer ohne Leer- und Sonderzeichen (Einstellungen → Dokumente & Nummern)",
    "Leistungszeitraum, der nach seinem Beginn endet",
  ]);
  // Each remaining gap is closed by the least that suffices: a SIRET for the tax number, no IBAN
  // at all, a VAT id in loose spelling, and a SIREN in place of the customer's e-mail.
  settings.fr.siret = "73282932000074";
  settings.bank.iban = "";
  settings.tax.vatId = "fr 12.345678901";
  const known = customer({ email: "", siren: "732 829 320" });
  expect(check(invoice(), settings, known, "en16931")).toEqual([]);
});
