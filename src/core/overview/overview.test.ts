/*
 * Checks the figures, cash flow, revenue chart, follow-ups, first steps and picture of the start
 * page. Invoices and offers from the fixtures mostly run through `survey` for a fixed day, and its
 * result feeds `figures`, `cashflow` and `monthlySums`; the other functions take documents or firm
 * data directly. Country and language are shared state outside the tests, so a test that changes
 * them has to set them back to German.
 */
import { describe, expect, test } from "vitest";
import { addDays, parseISO } from "../base/dates.ts";
import { setLang } from "../base/i18n.ts";
import { type Cents, setLocale, toCents } from "../base/money.ts";
import { applyCountry, emptyData } from "../data/index.ts";
import type { Company } from "../data/settings.ts";
import type { Doc } from "../documents/doc.ts";
import { customer, invoice, offer, paid, work } from "../documents/fixtures.ts";
import { photoFor } from "./banner.ts";
import { axisLabel, chart, monthlySums, sparkLine } from "./chart.ts";
import { cashflow, figures } from "./figures.ts";
import { followUps } from "./followUps.ts";
import { firstSteps } from "./steps.ts";
import { survey } from "./survey.ts";

const TODAY = "2026-04-15";
const day = (count: number) => addDays(TODAY, count);
const over = (docs: Doc[]) => survey({ docs }, TODAY);
/** No VAT, so that sums are easy to read. */
const bill = (euros: number, fields: Partial<Doc> = {}) =>
  invoice({ items: [work(euros, { vat: 0 })], date: TODAY, dueDate: day(10), ...fields });

describe("key figures", () => {
  test("count issued invoices, and compare with the same stretch of last year", () => {
    // This year has 300 + 100 = 400. Last year counts up to and including 15 April, so 200 and not
    // the 900 of the day after: (400 − 200) / 200 is 100 %. Payments go by their own date: 40 and
    // the 20 on the invoice of 2022 fall in April, the 200 of 31 March don't.
    const docs = [
      bill(300),
      bill(100, { date: "2026-01-01", payments: [paid(40, { date: "2026-04-02" })] }),
      bill(5, { status: "entwurf" }),
      bill(6, { status: "storniert" }),
      bill(-6, { isStorno: true }),
      bill(200, { date: "2025-04-15", payments: [paid(200, { date: "2026-03-31" })] }),
      bill(900, { date: "2025-04-16" }),
      bill(90, { date: "2022-03-01", payments: [paid(20, { date: "2026-04-01" })] }),
    ];
    expect(figures(over(docs))).toMatchObject({
      revenue: toCents(400),
      change: 100,
      paidThisMonth: toCents(60),
      accepted: undefined,
    });
    // The first five have none from last year, and a change against zero has no percentage.
    expect(figures(over(docs.slice(0, 5))).change).toBeUndefined();
  });

  test("tell how many answered offers were accepted", () => {
    const offers = (["angenommen", "angenommen", "abgelehnt", "offen"] as const).map((status) =>
      offer({ status, validUntil: day(-1) }),
    );
    const found = over([...offers, offer({ validUntil: TODAY })]);
    // Two of three answers; the unanswered offers don't enter the share.
    expect(figures(found).accepted).toBe(67);
    expect(found.openOffers).toHaveLength(1);
  });
});

/**
 * The limits 80 and 50 belong to the better state, so each is tested together with the value just
 * below it.
 */
const states: [inTerm: number, late: number, state: string, score: number][] = [
  [80, 20, "good", 80],
  [79, 21, "watch", 79],
  [50, 50, "watch", 50],
  [49, 51, "critical", 49],
  [0, 0, "none", 100],
];
test.each(states)("%d in term and %d late are %s", (inTerm, late, state, score) => {
  // Drops invoices over 0, so the last row has no open invoice at all and gives "none".
  const docs = [bill(inTerm), bill(late, { dueDate: day(-1) })].filter(
    ({ items: [item] }) => item?.price,
  );
  expect(cashflow(over(docs))).toMatchObject({ state, score });
});

test("what a firm that moved is owed in its old money is late all the same", () => {
  const late = bill(100, { dueDate: day(-1), land: "CH" });
  // The sum leaves out money of another country, but the score counts it: 0 of 100 is in term.
  expect(cashflow(over([late]))).toMatchObject({ state: "critical", score: 0, late: { sum: 0 } });
});

test("open money stands in one place each, and what is due soon is expected", () => {
  // Each amount is a power of two, so a sum shows which invoices are in it: 7 is 1 + 2 + 4. The
  // one without a due date is in term but never expected; the one due in 8 days misses the 7 days
  // and makes the 30 days 1 + 2 = 3.
  const docs = [
    bill(1, { dueDate: TODAY }),
    bill(2, { dueDate: day(8) }),
    bill(4, { dueDate: undefined }),
    bill(8, { dueDate: day(-3) }),
    bill(16, { dueDate: day(-9), reminders: [{ level: 1 }] as Doc["reminders"] }),
  ];
  expect(cashflow(over(docs))).toMatchObject({
    inTerm: { sum: toCents(7), count: 3 },
    late: { sum: toCents(8), count: 1 },
    reminded: { sum: toCents(16), count: 1 },
    in7Days: toCents(1),
    in30Days: toCents(3),
  });
  expect(over(docs).overdue.map(({ doc }) => doc.dueDate)).toEqual([day(-9), day(-3)]);
});

describe("the revenue chart", () => {
  test("has four round steps that reach the largest month", () => {
    // The largest month decides the step: a quarter of 12,345.67 is about 3,086, and 5,000 is the
    // first round step of which four reach it. The 70,000 from Switzerland are left out, or the
    // axis would go far higher.
    const docs = [
      bill(12_345.67, { date: "2025-02-01" }),
      bill(10, { date: "2026-02-28" }),
      bill(-10, { date: "2026-03-01" }),
      bill(70_000, { date: "2026-02-01", land: "CH" }),
    ];
    const found = over(docs);
    const drawn = chart(monthlySums(found, 2026), monthlySums(found, 2025));
    expect(drawn.lines.map(({ label }) => label)).toEqual([
      "0 €",
      "5.000 €",
      "10 T€",
      "15 T€",
      "20 T€",
    ]);
    // The plot is 240 − 14 − 28 = 198 high, so the lines stand 49.5 apart, counted up from 212.
    expect(drawn.lines.map(({ y }) => y)).toEqual([212, 162.5, 113, 63.5, 14]);
    const february = drawn.bars.filter(({ month }) => month === 1);
    // Last year's bars come first: 12,345.67 of 20,000 on 198 is 122.2, and 10 is 0.1.
    expect(february.map(({ height }) => Math.round(height * 10) / 10)).toEqual([122.2, 0.1]);
    expect(drawn.bars.find(({ value }) => value < 0)?.height).toBe(0);

    // Two years without a cent still have an axis that can be read.
    const empty = monthlySums(found, 2020);
    const labels = chart(empty, empty).lines.map(({ label }) => label);
    expect(labels).toEqual(["0 €", "5 €", "10 €", "15 €", "20 €"]);
  });

  test("writes amounts short, in the way of the country", () => {
    const label = (country: string, euros: number) => {
      // The locale outlives the call, so it is put back before the text is returned.
      setLocale(country);
      const text = axisLabel(toCents(euros));
      setLocale("DE");
      return text;
    };
    expect(label("DE", 9500)).toBe("9.500 €");
    expect(label("DE", 12_500)).toBe("12,5 T€");
    expect(label("CH", 10_000)).toBe("10 k CHF");
    setLang("fr");
    expect(label("FR", 20_000)).toBe("20 k €");
    setLang("de");
  });

  test("adds up the months of this year in a line, once there are two", () => {
    const sums = [100, 0, 300, 999] as Cents[];
    // The running totals are 100, 100 and 400; the 999 lies after the third month. A quarter of
    // the largest gives 30 − 3 − 0.25 × 24 = 21.
    expect(sparkLine(sums, 3)).toEqual(["0.0,21.0", "42.0,21.0", "84.0,3.0"]);
    expect(sparkLine(sums, 1)).toEqual([]);
    expect(sparkLine([0, 0] as Cents[], 2)).toEqual([]);
  });
});

const at = (count: number) => parseISO(day(count)).getTime();
/**
 * `undefined` means that the offer isn't listed. Unless a row says otherwise, the offer is 30 days
 * old, which is why "saved", being no contact, still gives 30.
 */
const waiting: [what: string, offer: Partial<Doc>, days: number | undefined][] = [
  ["13 days old", { date: day(-13) }, undefined],
  ["14 days old", { date: day(-14) }, 14],
  ["without a number", { number: "" }, undefined],
  ["accepted", { status: "angenommen" }, undefined],
  ["sent online", { online: { sentAt: at(-20) } as Doc["online"] }, 20],
  ["mailed", { history: [{ at: at(-3), ev: "email", by: "", info: "" }] }, undefined],
  ["followed up", { history: [{ at: at(-14), ev: "followup", by: "", info: "" }] }, 14],
  ["saved", { history: [{ at: at(-3), ev: "saved", by: "", info: "" }] }, 30],
  ["run out 60 days ago", { date: day(-90), validUntil: day(-60) }, 90],
  ["run out 61 days ago", { date: day(-90), validUntil: day(-61) }, undefined],
];
test.each(waiting)("an offer that is %s", (_, fields, days) => {
  const doc = offer({ number: "AN-1", date: day(-30), validUntil: day(5), ...fields });
  expect(followUps({ docs: [doc] }, TODAY)[0]?.days).toBe(days);
});

test("a new firm has five things to do", () => {
  const data = emptyData("bau");
  const done = (backup = 0) =>
    firstSteps(data, backup)
      .filter(({ isDone }) => isDone)
      .map(({ id }) => id);
  expect(done()).toEqual([]);
  // The tax number alone finishes no step; "bank" is done once the IBAN is there too.
  data.settings.tax.vatId = "DE1";
  expect(done()).toEqual([]);
  data.settings.bank.iban = "DE89370400440532013000";
  data.customers.push(customer());
  data.ui.catalogReviewed = true;
  data.docs.push(offer());
  const all = ["bank", "customer", "prices", "offer", "backup"];
  expect(done(1)).toEqual(all);

  // In France a firm without VAT has its SIRET only.
  applyCountry(data, "FR");
  data.settings.tax.vatId = "";
  expect(done(1)).toEqual(all.slice(1));
  data.settings.fr.siret = "123 456 789 00012";
  expect(done(1)).toEqual(all);
  applyCountry(data, "DE");
});

/**
 * The parts match inside words, as "holz" in "Rheinholz". "Trockenbau" is in none of them and is
 * found as a trade; plain "Meier" leaves it to the branch.
 */
const firms: [company: Partial<Company>, photo: string][] = [
  [{ name: "Rheinholz GmbH" }, "schreiner"],
  [{ name: "Meier", slogan: "Trockenbau und mehr" }, "maler"],
  [{ name: "Elektroinstallation Kurz" }, "sanitaer"],
  [{ name: "Meier", branch: "garten" }, "garten"],
  [{ name: "Meier", branch: "allgemein" }, "schreiner"],
];
test.each(firms)("%o gets the picture %s", (company, photo) => {
  const data = emptyData("bau");
  Object.assign(data.settings.company, company);
  expect(photoFor(data)).toBe(photo);
});

test("what a firm sells says more than its branch", () => {
  const data = emptyData("reinigung");
  // The scaffolding's 100 outweighs the 50 of the invoice, so the cleaning branch isn't asked.
  const items = [work(100, { name: "Gerüst stellen" }), work(10, { name: "Parkett" })];
  data.docs = [offer({ items }), invoice({ items: [work(50, { name: "Dachrinne" })] })];
  expect(photoFor(data)).toBe("bau");
});
