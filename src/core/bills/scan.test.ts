/*
 * Follows a scanned bill from its pages to its filled fields. Pages are judged blank or not, cut
 * into bills and written as a PDF; payment codes are parsed, then `applyQr` and after it
 * `applyText` fill a bill. Where both are used, the order matters: the text is weighed against the
 * amounts and payee that the code has already set. Most tests are tables of cases whose name is
 * passed to `expect`, so that a failure tells which one broke.
 */
import { expect, test } from "vitest";
import type { Cents } from "../base/money.ts";
import { bill } from "../documents/fixtures.ts";
import { payload } from "../documents/qrbill.ts";
import type { Bill } from "./bill.ts";
import { isBlank } from "./blankPage.ts";
import { applyQr, applyText, type ReadInvoice } from "./fill.ts";
import { due, parse, type QrPayment, swico } from "./paymentCode.ts";
import { cuts, groups, imagesPdf } from "./scan.ts";

const TODAY = "2026-05-29";
const INFO = "//S1/10/10201409/11/190512/20/1400.000-53/30/106017086/31/180508/32/7.7/40/2:10;0:30";

/** A Swiss bill as this program writes it, with single lines changed. Lines count from 1. */
function swiss(changes: Record<number, string> = {}, length?: number): string {
  // The changes in the tests below address these lines by number, for example 4 for the IBAN, 19
  // for the amount, 20 for the currency and 30 for the message.
  const { lines } = payload({
    iban: "CH93 0076 2011 6238 5295 7",
    creditor: { name: "Zürich Bau AG", street: "Weg 1a", zip: "8000", city: "Zürich" },
    amountCents: 125050,
    reference: "R-17",
  });
  lines.push(INFO);
  for (const [at, text] of Object.entries(changes)) lines[Number(at) - 1] = text;
  // Without a length, `slice` keeps all lines; with 27 the code breaks off early.
  return lines.slice(0, length).join("\r\n");
}

test("a Swiss payment code is read with what its issuer added", () => {
  // A byte order mark in front must not keep the code from being recognised.
  const payment = parse(`\ufeff${swiss()}`);
  expect(payment).toMatchObject({
    kind: "ch",
    iban: "CH9300762011623852957",
    supplier: "Zürich Bau AG",
    address: { street: "Weg 1a", zip: "8000", city: "Zürich", country: "CH" },
    amount: 125050,
    cur: "CHF",
    refType: "SCOR",
    bill: { number: "10201409", date: "2019-05-12", uid: "CHE-106.017.086", rate: 7.7, days: 30 },
  });
  // The term is the entry without discount in `2:10;0:30`, so 30 days are added to 2019-05-12.
  expect(due(payment as QrPayment)).toBe("2019-06-11");

  const cases: [changes: Record<number, string>, expected: Partial<QrPayment>][] = [
    [
      { 20: "USD", 19: "1'250.50" },
      { cur: "CHF", amount: 125050 as Cents },
    ],
    [{ 19: "12,50" }, { amount: 1250 as Cents }],
    [{ 19: "1,250" }, { amount: 125000 as Cents }],
    [{ 19: "1,250.50" }, { amount: 125050 as Cents }],
    [{ 19: "" }, { amount: 0 as Cents }],
    [
      { 5: "K", 7: "Weg 1", 8: "8000 Zürich", 9: "", 10: "" },
      { address: { street: "Weg 1", zip: "", city: "8000 Zürich", country: "CH" } },
    ],
  ];
  for (const [changes, expected] of cases) expect(parse(swiss(changes))).toMatchObject(expected);
  // Too few lines, another version, no IBAN and a plain web address all give undefined instead of
  // an exception or a half-filled payment.
  for (const text of [swiss({}, 27), swiss({ 2: "0300" }), swiss({ 4: "" }), "https://a.example"]) {
    expect(parse(text)).toBeUndefined();
  }
});

test("a code for SEPA transfers is read", () => {
  // The IBAN and the reference are given with spaces in them, which have to be gone from the
  // result. A reference also changes `refType` from NON to SCOR.
  const code = (amount: string, ref = "") =>
    parse(
      ["BCD", "002", "1", "SCT", "BIC", "Holz", "DE89 3704", amount, "", ref, "Danke"].join("\n"),
    );
  expect(code("EUR12.5")).toMatchObject({ amount: 1250, cur: "EUR", refType: "NON", msg: "Danke" });
  expect(code("EUR")).toMatchObject({ amount: 0, iban: "DE893704", supplier: "Holz" });
  expect(code("EUR1", "17 4")).toMatchObject({ refType: "SCOR", ref: "174" });
});

test("what the issuer adds: escapes, several rates, and nothing that can't be", () => {
  // With two rates the net amounts add up, 1000 + 51.80 = 1051.80, and so do the taxes, 80.00 +
  // 1.30 = 81.30, while `rate` holds 8. An impossible date, a UID that is too short, a rate that
  // is no number and a term of 400 days are each left out, which leaves an empty object. A
  // repeated field takes its last value, and only an unknown prefix gives undefined.
  const cases: [info: string, expected: object | undefined][] = [
    [
      "//S1/10/A\\/7\\\\b/32/8:1000;2.5:51.8",
      { number: "A/7\\b", rate: 8, net: 105180, vat: 8130 },
    ],
    ["//S1/11/190231/30/12345678/32/x/40/0:400", {}],
    ["//S1/10/1/10/2/40/3:5;2:14/11", { number: "2", days: 14 }],
    ["//S2/10/1", undefined],
  ];
  for (const [info, expected] of cases) expect(swico(info), info).toEqual(expected);
});

test("a scan is cut behind each payment code and between files", () => {
  const page = (file: number, qr = false) => ({ file, qr });
  // A cut is the index of the page that begins the next bill: 1 follows the payment code, 2 begins
  // another file.
  expect([...cuts([page(0, true), page(0), page(1)])]).toEqual([1, 2]);
  // The empty back of a page belongs to it.
  const back = (file: number) => ({ ...page(file), isBlank: true });
  // The cut after the code on page 0 waits until page 3, since blank pages 1 and 2 still belong to
  // it. Page 7 is cut although it is blank, because its file is new, and page 8 then needs no cut
  // of its own.
  const bothSides = [page(0, true), back(0), back(0), page(0), back(0), page(0, true), back(0)];
  expect([...cuts([...bothSides, back(1), page(1)])]).toEqual([3, 7]);
  // The arguments are the number of pages, the cuts and the pages to leave out. A group that loses
  // all its pages disappears instead of staying as an empty one.
  expect(groups(3, new Set([1, 2]), new Set([0]))).toEqual([[1], [2]]);
  expect(groups(4, new Set([2]), new Set([1]))).toEqual([[0], [2, 3]]);
  expect(groups(1, new Set(), new Set([0]))).toEqual([]);
});

test("a page that begins another bill is told from whatever belongs to the one before", () => {
  const reader = ["Zimmerei Harkwald GmbH", "Sägeweg 4", "79871 Eisenbach"];
  // Every page carries a date and a total, so these alone can't decide the cut; supplier, number,
  // recipient and added lines make the difference.
  const page = (heading: string, supplier: string, total: string, to = reader) => [
    ...[supplier, "Weg 1", "80339 München"],
    ...to,
    heading,
    "Datum 02.07.2026",
    `Rechnungsbetrag ${total}`,
  ];
  const bill = page("Rechnung Nr. RE-118447", "Dachhandel Lörcher GmbH", "119,00 €");
  // The same lines that `page` writes for the supplier of the first bill. An invoice addressed to
  // him is one he charges on, so it stays with his bill.
  const roofer = ["Dachhandel Lörcher GmbH", "Weg 1", "80339 München"];
  const cases: [name: string, next: string[], isCut: boolean][] = [
    ["another supplier", page("Rechnung Nr. 2026-17", "Holz Krämer GmbH", "50,00 €"), true],
    ["another number", page("Rechnung Nr. RE-118502", "Dachhandel Lörcher GmbH", "50,00 €"), true],
    ["the same bill", page("Rechnung Nr. RE-118447", "Dachhandel Lörcher GmbH", "50,00 €"), false],
    [
      "its second page",
      [...page("Rechnung Nr. 2026-17", "Holz Krämer GmbH", "1,00 €"), "Seite 2/2"],
      false,
    ],
    [
      "a delivery note",
      page("Lieferschein Nr. LS-0310", "Dachhandel Lörcher GmbH", "1,00 €"),
      false,
    ],
    [
      "what it charges on",
      page("Rechnung Nr. K-77", "Kranverleih Ost GmbH", "1,00 €", roofer),
      false,
    ],
    [
      "a statement",
      [...page("Rechnung Nr. 99", "Holz Krämer GmbH", "1,00 €"), "offen: RE-118447"],
      false,
    ],
    [
      "terms",
      ["Allgemeine Geschäftsbedingungen", "Die Rechnung ist binnen 14 Tagen fällig."],
      false,
    ],
  ];
  for (const [name, next, isCut] of cases) {
    // Both pages share a file and have no payment code, which leaves the text as the only reason
    // for a cut.
    const found = cuts([bill, next].map((lines) => ({ file: 0, qr: false, lines })));
    expect([...found], name).toEqual(isCut ? [1] : []);
  }

  // Bills that don't say whom they are for.
  const short = (number: string) => [`Rechnung Nr. ${number}`, "Datum 02.07.2026", "Total 50,00 €"];
  const pages = [
    ["Farben Kern GmbH", ...short("K-4711")],
    ["Holz Boll GmbH", ...short("B-99812")],
  ];
  expect([...cuts(pages.map((lines) => ({ file: 0, qr: false, lines })))]).toEqual([1]);
});

test("only a page without a line of text is blank, whatever dust, grain and edges a scanner adds", () => {
  type Paint = (x: number, y: number) => number | undefined;
  const judge = (paint: Paint, width = 707, height = 1000) => {
    const data = new Uint8ClampedArray(width * height * 4);
    for (let at = 0; at < width * height; at++) {
      // Gives 0 to 8 in a fixed pattern, so the picture is grainy but the same on each run.
      const grain = (at * 7919) % 9;
      // Fills red, green and blue and leaves out the fourth byte, alpha. Where nothing is painted
      // the paper has 246.
      data.fill((paint(at % width, Math.floor(at / width)) ?? 246) - grain, at * 4, at * 4 + 3);
    }
    return isBlank({ data, width, height });
  };
  /** Strokes as letters have them, as high as small print. */
  const line =
    (light: number, from: number, to: number): Paint =>
    (x, y) =>
      y > 500 && y < 508 && x > from && x < to && x % 4 < 2 ? light : undefined;
  // Light strokes mark the limit: 233 is 13 darker than the paper and counts as the other side
  // shining through, 220 is 26 darker and counts as print. The shadow falls from 250 to about 165,
  // but so gradually that it isn't text. A strip 100 pixels wide is never called blank here, even
  // with nothing on it.
  const cases: [name: string, expected: boolean, paint: Paint, width?: number][] = [
    ["paper", true, () => undefined],
    ["a shadow", true, (x, y) => 250 - (x + y) / 20],
    ["dust", true, (x, y) => (x % 90 < 2 && y % 70 < 2 ? 60 : undefined)],
    ["dark edges", true, (x, y) => (x < 12 || y > 985 ? 30 : undefined)],
    ["a punched hole", true, (x, y) => (Math.hypot(x - 50, y - 365) < 10 ? 30 : undefined)],
    ["the other side shines through", true, line(233, 100, 600)],
    ["a faint receipt", false, line(220, 100, 250)],
    ["a single amount", false, line(60, 500, 590)],
    ["on its side", false, (x, y) => line(60, 500, 590)(y, x)],
    ["white on black", false, (x, y) => 255 - (line(0, 100, 600)(x, y) ?? 225)],
    ["a strip", false, () => undefined, 100],
  ];
  for (const [name, expected, paint, width] of cases) {
    expect(judge(paint, width), name).toBe(expected);
  }
});

test("the pages of a bill become a file whose every part is where it says", () => {
  const pictures = [
    { jpg: Uint8Array.of(0xff, 0xd8, 1), w: 2000, h: 1000 },
    { jpg: Uint8Array.of(0xff, 0xd8, 2), w: 1000, h: 2000 },
  ];
  const title = `Zürich (${"x".repeat(111)})(`;
  // As latin1 each byte becomes one character, so the byte offsets in the file can be used as
  // positions in the text.
  const text = Buffer.from(imagesPdf(pictures, title)).toString("latin1");
  // The width is that of A4 in the picture's orientation and the height follows its ratio: 841.89
  // / 2 = 420.95 here, 595.28 * 2 = 1190.56 for the upright one.
  expect(text).toContain("q 841.89 0 0 420.95 0 0 cm /Im0 Do Q");
  expect(text).toContain("/MediaBox [0 0 595.28 1190.56]");
  // The title is cut to 120 characters before its parentheses are escaped, so the last of its 121
  // is gone. A letter outside ASCII becomes a question mark.
  expect(text).toContain(`/Producer (Pelmor) /Title (Z?rich \\(${"x".repeat(111)}\\))`);
  expect(text).toContain("stream\n\xff\xd8\x02\nendstream");
  const table = Number(/startxref\n(\d+)\n%%EOF\n$/.exec(text)?.[1]);
  // The first entry belongs to object 0, so that `entries[id]` is the one for object `id`.
  const [, size, ...entries] = text.slice(table).split("\n");
  expect(size).toBe("0 10");
  for (let id = 1; id < 10; id++) {
    expect(text.slice(Number.parseInt(entries[id] ?? "", 10)).startsWith(`${id} 0 obj\n`)).toBe(
      true,
    );
  }
});

/**
 * Today's date counts as not typed, so a date that was read may replace it; any other date stays.
 */
const fresh = (fields: Partial<Bill> = {}) =>
  bill({
    ...{ supplier: "", number: "", date: TODAY, rate: 19, gross: 0 as Cents },
    ...fields,
  });

test("a payment code fills what is empty and always tells where the money goes", () => {
  const payment = parse(swiss({ 32: INFO.replace("7.7", "7.7:1000") })) as QrPayment;
  // The issuer names 1000.00 net at 7.7 %, which makes 1077.00, but 1250.50 is asked. Net and
  // gross are kept, the difference becomes the tax, and the bill is marked unsure.
  expect(applyQr(fresh(), payment, TODAY)).toMatchObject({
    supplier: "Zürich Bau AG",
    number: "10201409",
    date: "2019-05-12",
    due: "2019-06-11",
    ...{ cur: "CHF", rate: 7.7, net: 100000, vat: 25050, gross: 125050, unsure: true },
    pay: { iban: "CH9300762011623852957", refType: "SCOR", uid: "CHE-106.017.086" },
  });
  const typed = { gross: 100 as Cents, number: "7", date: "2026-01-01" };
  expect(applyQr(fresh(typed), payment, TODAY)).toMatchObject({
    ...typed,
    ...{ cur: "EUR", rate: 19, pay: { refType: "SCOR" } },
  });
  // A net of 1000.00 can't be part of 107.70, so it is worked out from the rate instead: 107.70 /
  // 1.077 = 100.00.
  const tooMuch = { ...payment, amount: 10770 as Cents };
  expect(applyQr(fresh(), tooMuch, TODAY)).toMatchObject({ net: 10000, vat: 770, gross: 10770 });
  // Without an amount in the code, the total comes from the issuer's taxes: 1000.00 + 77.00.
  const open = { ...payment, amount: 0 as Cents };
  expect(applyQr(fresh(), open, TODAY)).toMatchObject({ net: 100000, vat: 7700, gross: 107700 });
});

test("what was read from an invoice fills the rest", () => {
  const total = 11900 as Cents;
  const net = 10000 as Cents;
  // Amounts that were read win over the rate, so a rate of 0 may stand beside a tax of 19.00. A
  // net above the total is dropped and worked out at 19 %. An amount in a currency that isn't
  // accepted is not taken at all, and a typed amount keeps its currency too.
  const cases: [name: string, fields: Partial<Bill>, read: ReadInvoice, expected: object][] = [
    ["net and total", {}, { total, net, rate: 0 }, { rate: 0, net: 10000, vat: 1900 }],
    ["no tax and no rate", {}, { total, net: total }, { rate: 0, net: 11900, vat: 0 }],
    ["net above the total", {}, { total, net: 12000 as Cents }, { net: 10000, gross: 11900 }],
    ["pounds", {}, { total, cur: "GBP" }, { cur: "GBP", gross: 11900 }],
    ["yen", {}, { total, cur: "JPY" }, { cur: "EUR", gross: 0 }],
    ["typed", { gross: 5 as Cents }, { total, cur: "CHF" }, { cur: "EUR", gross: 5 }],
    ["a credit note", {}, { credit: true }, { kind: "gutschrift" }],
    [
      "a paid bill is no credit note",
      { payments: [{ amount: 5 } as Bill["payments"][0]] },
      { credit: true },
      { kind: "rechnung" },
    ],
    [
      "the account of the payment code wins",
      { pay: { iban: "A", refType: "QRR", ref: "", uid: "" } },
      { iban: "B", ref: "C" },
      { pay: { iban: "A", refType: "QRR", ref: "C", uid: "" } },
    ],
  ];
  for (const [name, fields, read, expected] of cases) {
    expect(applyText(fresh(fields), read, TODAY), name).toMatchObject(expected);
  }
});

test("a text of another bill than the payment code's gives nothing, and the amounts are marked", () => {
  const code = parse(swiss({ 30: "Rechnung RE-17" })) as QrPayment;
  // Three codes that tell less and less: `code` has the issuer's number, `unnamed` has only RE-17
  // in its message, and `bought` has no number at all.
  const unnamed = { ...code, bill: undefined };
  const bought = { ...unnamed, msg: "" };
  // Supplier, number and account all differ from the code's, so a match has to come from what each
  // case adds.
  const read: ReadInvoice = { supplier: "Praxis Dr. Lörcher AG", number: "D-5", iban: "DE1" };
  const part = 5000 as Cents;
  const payee = ["Zahlbar an", "Zürich Bau AG"];
  const cases: [name: string, code: QrPayment, read: ReadInvoice, isSame: boolean][] = [
    ["another number and total", unnamed, { total: part, lines: payee }, false],
    ["another number than the issuer tells", code, { total: part, lines: payee }, false],
    ["another payee, who isn't on the paper", bought, { total: part }, false],
    ["another payee, but the same total", bought, { total: code.amount }, true],
    ["the same total, but another payee and number", unnamed, { total: code.amount }, false],
    ["another payee, who is on the paper", bought, { total: part, lines: payee }, true],
    ["its amount is on it", bought, { total: part, lines: ["Rate\t1'250.50"] }, true],
    ["his account is on it", bought, { lines: ["CH93 0076 2011 6238 5295 7"] }, true],
    ["the code names the bill", unnamed, { number: "RE-17", total: part }, true],
    [
      "the same total, which may stand on a page of the code's own bill",
      bought,
      { total: code.amount, unsure: true },
      false,
    ],
  ];
  for (const [name, code, more, isSame] of cases) {
    const text = { ...read, due: "2026-06-28", ...more };
    const filled = applyText(applyQr(fresh(), code, TODAY), text, TODAY, code);
    // The due date shows whether the text was accepted, since this one can only come from the
    // text.
    expect(filled.due === text.due, name).toBe(isSame);
    if (!isSame)
      expect(filled, name).toMatchObject({ number: code.bill?.number ?? "", unsure: true });
  }
});

test("the text says how much of a payment code's amount is tax", () => {
  const code = parse(swiss({ 32: "" })) as QrPayment;
  const read: ReadInvoice = { total: code.amount, net: code.amount, rate: 0, cur: "USD" };
  // Without tax information the code's amount is split at the bill's own 19 %: 1250.50 / 1.19 =
  // 1050.84. It stays unsure until a text with the same total confirms the split.
  const estimate = { rate: 19, net: 105084, gross: 125050, unsure: true };
  const filled = () => applyQr(fresh(), code, TODAY);
  expect(applyText(filled(), read, TODAY, code)).toMatchObject({
    ...{ rate: 0, net: 125050, vat: 0, cur: "CHF", unsure: false },
  });
  const other = { ...read, total: 5 as Cents };
  // The estimate stays when the totals differ, and also when `applyText` isn't given the code,
  // because the amounts are then already filled.
  for (const bill of [applyText(filled(), other, TODAY, code), applyText(filled(), read, TODAY)]) {
    expect(bill).toMatchObject(estimate);
  }
});

test("where a payment code and the text beside it contradict each other, the amounts are marked", () => {
  // 8.1 % of 500.00 is 40.50. In the first row that agrees with the text although 580.50 is asked,
  // as the other 40.00 may be untaxed; a tax of 43.50 would be on the whole sum and contradicts
  // the code. If no amount is asked, the code stands for 540.50, so a total of 580.50 is marked
  // even with the same tax.
  const cases: [taxes: string, asked: string, total: number, vat: number, unsure: boolean][] = [
    ["8.1:500", "580.50", 58050, 4050, false],
    ["8.1:500", "580.50", 58050, 4350, true],
    ["8.1:100", "120.00", 12000, 0, true],
    ["8.1:500", "540.50", 54050, 0, true],
    ["8.1", "540.50", 54050, 4050, false],
    ["8.1", "540.50", 54050, 0, true],
    ["8.1:500", "", 54050, 4050, false],
    ["8.1:500", "", 58050, 4050, true],
  ];
  for (const [taxes, asked, total, vat, unsure] of cases) {
    const code = parse(swiss({ 19: asked, 32: INFO.replace("7.7", taxes) })) as QrPayment;
    const read = { total: total as Cents, net: (total - vat) as Cents };
    const bill = applyText(applyQr(fresh(), code, TODAY), read, TODAY, code);
    expect(bill.unsure, `${taxes}, ${asked}: ${total}, ${vat}`).toBe(unsure);
  }
});

test("a phone bill stays whole however many pages it has, and takes no longer for each", {
  timeout: 40_000,
}, () => {
  // Dates, times, phone numbers and amounts fill each page with figures that could be mistaken for
  // those of another bill.
  const calls = Array.from({ length: 50 }, (_, i) => {
    return `${10 + (i % 20)}.11.2026\t08:${10 + i}:00\t0171 ${100200 + i}\tMobilfunk\t0,${10 + i}`;
  });
  const head = ["Nordfunk GmbH", "Rechnung 2026118 vom 05.12.2026"];
  const sums = ["Netto\t100,00", "MwSt 19 %\t19,00", "Gesamt\t119,00"];
  const pages = Array.from({ length: 80 }, (_, page) => {
    // Only the first page has sums, but each repeats supplier and number, which holds all 80
    // together.
    return { file: 0, qr: false, lines: [...head, ...(page === 0 ? sums : calls)] };
  });
  expect([...cuts(pages)]).toEqual([]);
});
