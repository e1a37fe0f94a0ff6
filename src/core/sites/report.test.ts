/*
 * Follows a work report from its first hours to the invoice: creation, wording for the customer,
 * seal, totals and billing. The tests build on two helpers, a report with one line of work and one
 * of material, and a firm with one site and two employees. Each call of a helper builds its data
 * anew, so a test may change it freely.
 */
import { expect, test } from "vitest";
import { addTexts } from "../base/i18n.ts";
import { emptyData } from "../data/index.ts";
import { customer, employee, invoice, site } from "../documents/fixtures.ts";
import { billedBy, hash, intact, newReport, status, totals, type WorkReport } from "./report.ts";
import { billingFault, createReport, forCustomer, importHours } from "./reporting.ts";

/**
 * Enough for status and billing, which only ask whether there is a signature; the test of the seal
 * puts in a real hash.
 */
const SIGNED = { name: "Miriam Baum", at: 1, strokes: [], hash: "" };

function report(fields: Partial<WorkReport> = {}): WorkReport {
  const lines: WorkReport["lines"] = [
    { id: "a", kind: "arbeit", name: "Arbeitszeit", desc: "", qty: 8, unit: "Std", price: 45 },
    { id: "b", kind: "material", name: "Sand", desc: "", qty: 0.125, unit: "t", price: 33.33 },
  ];
  // The given fields come last and win. The fixed id is the one that the invoices below name in
  // reportIds.
  return { ...newReport(), id: "r", number: "AB-2026-0001", date: "2026-03-14", lines, ...fields };
}

/**
 * Nils has a job and Ada has none, so both forms of a work line's name can be tested.
 */
function firm() {
  const data = emptyData("bau");
  data.sites = [site({ id: "site", customerId: "baum" })];
  data.employees = [
    employee({ id: "nils", firstName: "Nils", lastName: "Ohm", job: "Maurer" }),
    employee({ id: "ada", firstName: "Ada", lastName: "Roth", job: "" }),
  ];
  return data;
}

test("the seal covers what the customer confirmed, in the same words for years", () => {
  const old = report({ id: "x", number: "1", lines: [], weather: "" });
  // Worked out by `sha256sum` from the text itself: stored seals rest on it.
  expect(hash(old)).toBe("a57652c4ed1914fec25495e12aaa29c0e89c661c2b4e520dfe896ba9bb4ccabb");
  const signed = report();
  // The hash is taken before the signature is there; content leaves the signature out, so it still
  // fits afterwards.
  signed.signature = { ...SIGNED, hash: hash(signed) };
  const [hours, sand] = signed.lines as [WorkReport["lines"][0], WorkReport["lines"][0]];
  // Prices, VAT and the prices switch are not sealed, an empty weather counts as none, and a
  // quantity of "8" is read as 8. The order of the lines is sealed, as are quantities, weather and
  // customer.
  const changes: [isIntact: boolean, change: Partial<WorkReport>][] = [
    [true, { lines: [{ ...hours, price: 99, vat: 7 }, sand], prices: true, weather: "" }],
    [true, { lines: [{ ...hours, qty: "8" as unknown as number }, sand] }],
    [false, { lines: [{ ...hours, qty: 8.5 }, sand] }],
    [false, { lines: [sand, hours] }],
    [false, { weather: "Regen" }],
    [false, { customerId: "other" }],
  ];
  for (const [isIntact, change] of changes) {
    expect(intact({ ...signed, ...change }), JSON.stringify(change)).toBe(isIntact);
  }
  expect(intact(report())).toBe(false);
});

test("the customer reads services in his language, and nothing that the report doesn't say", () => {
  const data = firm();
  data.customers = [customer({ id: "baum", lang: "fr" })];
  const [service] = data.catalog as [(typeof data.catalog)[0]];
  // The service has a French description, but the line in the report has none, so only the name
  // may be translated.
  Object.assign(service, { name: "Sand", desc: "", nameFr: "Sable", descFr: "livré et étalé" });
  const { lines } = forCustomer(data, report({ customerId: "baum" }));
  expect(lines).toMatchObject([{ name: "Temps de travail" }, { name: "Sable", desc: "" }]);
  // Whatever his language is by now.
  const signed = report({ customerId: "baum", weather: "Regen, 6 bis 9 °C, trocken" });
  signed.signature = SIGNED;
  // Hands over a copy, so that a change made in place would show up against the original.
  expect(forCustomer(data, structuredClone(signed))).toEqual(signed);
});

test("each line is rounded to the cent by itself, and only what is billed counts", () => {
  const [, sand] = report().lines;
  const back = { ...sand, qty: -1 };
  // 0.125 × 33.33 is 4.16625, so each line gives 417 cents and two give 834; rounding only the sum
  // of 8.3325 would give 833. The line with a quantity of -1 is skipped.
  expect(totals({ lines: [sand, sand, back] as WorkReport["lines"] })).toMatchObject({ net: 834 });
});

test("a report is billed while an invoice holds, be it a draft", () => {
  const bill = (fields: object) => billedBy([invoice({ reportIds: ["r"], ...fields })]);
  const signed = report({ signature: SIGNED });
  expect(status(signed, bill({ status: "entwurf" }))).toBe("abgerechnet");
  expect(status(signed, bill({ status: "storniert" }))).toBe("unterschrieben");
  expect(status(signed, bill({ isStorno: true }))).toBe("unterschrieben");
  expect(status(report(), new Map())).toBe("offen");
});

test("a new report has a number of its year, the site's customer and the booked hours", () => {
  const data = firm();
  // 07:30 to 16:00 less 30 minutes makes 8 hours; with the 0.4 booked beside it, Nils has 8.4 on
  // the 14th. His entry on the 15th must not count.
  const entry = { site: "site", from: "07:30", to: "16:00", pause: 30 };
  data.time = {
    "2026-03": {
      nils: { 14: [entry, { site: "site", h: 0.4 }], 15: [entry] },
      gone: { 14: [{ site: "site", from: "07:00", to: "09:00", pause: 0 }] },
    },
  };
  // Ada is only planned, and booked hours go before planned ones, so she gets no line. The day
  // runs from the earliest start to the latest end, with the longest pause.
  const created = createReport(data, { siteId: "site", date: "2026-03-14", empIds: ["ada"] });
  expect(created).toMatchObject({ customerId: "baum", from: "07:00", to: "16:00", pause: 30 });
  expect(created.number).toBe("AB-2026-0001");
  expect(data.reports).toEqual([created]);
  // A function, because importHours puts a new array in place of lines.
  const rows = () => created.lines.map(({ name, desc, qty }) => [name, desc, qty]);
  const expected = [
    ["Arbeitszeit", "", 2],
    ["Arbeitszeit Maurer", "Nils Ohm", 8.4],
  ];
  expect(rows()).toEqual(expected);

  created.lines.push(...report().lines.slice(1));
  created.from = "06:00";
  // A second import replaces the hours instead of doubling them. Nils is found by his empId; the
  // line of "gone" has none and is found by its name, empty description and equal quantity.
  // Material stays.
  expect(importHours(data, created)).toBe(2);
  expect(rows()).toEqual([...expected, ["Sand", "", 0.125]]);
  // A start that is already entered is kept, and the end and pause with it.
  expect(created.from).toBe("06:00");
});

test("without booked hours the planned ones count", () => {
  // 07:00 to 15:45 less 30 minutes is 495 minutes, or 8.25 hours, for each person planned. An id
  // without an employee still gets a line, with an empty empId.
  const planned = { from: "07:00", to: "15:45", pause: 30, empIds: ["nils", "gone"] };
  const { lines } = createReport(firm(), { siteId: "site", date: "2026-03-14", ...planned });
  expect(lines.map(({ empId, qty, price }) => [empId, qty, price])).toEqual([
    ["nils", 8.25, 45],
    ["", 8.25, 45],
  ]);
});

test("hours are named in the language of the customer", () => {
  const data = firm();
  data.customers = [customer({ id: "baum", lang: "fr" })];
  const planned = { siteId: "site", from: "07:00", to: "08:00", empIds: ["nils", "ada"] };
  // Creates a new report with each call, so it picks up the changes made to data in between.
  const names = () => createReport(data, planned).lines.map(({ name }) => name);
  expect(names()).toEqual(["Temps de travail Maurer", "Temps de travail"]);
  // Whoever entered Ada works in Albanian and kept the job that the program proposed.
  addTexts({ Bauhelfer: ["Punëtor ndërtimi", "Aide de chantier"] });
  Object.assign(data.employees.find(({ id }) => id === "ada") ?? {}, { job: "Punëtor ndërtimi" });
  expect(names()[1]).toBe("Temps de travail Aide de chantier");
  // Without a customer on record the wording falls back to German, for the job as well.
  data.customers = [];
  expect(names()[1]).toBe("Arbeitszeit Bauhelfer");
});

test("only signed reports of one customer become an invoice, and only once", () => {
  const signed = report({ signature: SIGNED, customerId: "baum" });
  const other = { ...signed, id: "s", customerId: "roth" };
  const open = { docs: [] };
  const billed = { docs: [invoice({ reportIds: ["r"] })] };
  expect(billingFault(open, [signed])).toBeNull();
  // The second report also has another customer, but a lacking signature is reported first.
  expect(billingFault(open, [signed, { ...other, signature: null }])).toBe("unsigned");
  expect(billingFault(billed, [signed])).toBe("billed");
  expect(billingFault(open, [{ ...signed, customerId: "" }])).toBe("noCustomer");
  expect(billingFault(open, [signed, other])).toBe("customers");
});
