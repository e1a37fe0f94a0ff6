/*
 * Checks the customer functions: figures from documents, list order and search, typed names,
 * changing the type, validation, and storing or removing a record. Most tests build their records
 * from the shared fixtures and override just the fields under test. Those that store customers
 * work on `data`, which is made anew before each test, so number ranges start afresh as well.
 */
import { beforeEach, expect, test } from "vitest";
import { toCents } from "../base/money.ts";
import { clone } from "../base/records.ts";
import type { FirmData } from "../data/firm.ts";
import { emptyData } from "../data/index.ts";
import { customer, deduction, invoice, offer, paid, work } from "../documents/fixtures.ts";
import type { Customer } from "./customer.ts";
import {
  addCustomer,
  changeCustomer,
  customerRows,
  figuresOf,
  findCustomers,
  nameFields,
  newestFirst,
  problemOf,
  removeCustomer,
  setType,
  stats,
  tidy,
} from "./customers.ts";

let data: FirmData;
beforeEach(() => {
  data = emptyData();
});

test("revenue, this year's share and what is open follow the invoices that count", () => {
  // `more` comes last in the object, so a case can replace the date, due date or any other
  // default.
  const net = (price: number, more = {}) =>
    invoice({ items: [work(price)], date: "2026-03-14", dueDate: "2026-03-28", ...more });
  const docs = [
    net(100),
    net(200, { payments: [paid(238)] }),
    net(400, { payments: [paid(76)], dueDate: "2026-03-20" }),
    net(800, { date: "2025-12-31", payments: [paid(952)] }),
    net(1600, { status: "entwurf" }),
    net(3200, { status: "storniert" }),
    net(-3200, { isStorno: true }),
    // What its down payment brought in is counted there.
    net(500, {
      payments: [paid(476)],
      deductions: [deduction([{ rate: 19, base: toCents(100), vat: toCents(19) }])],
    }),
    offer({ status: "angenommen" }),
  ];
  // The draft and the cancelled pair add nothing to the sums. The invoice of 500 counts as 400,
  // because 100 was deducted for the down payment, and its 476 gross are paid. Open are 119 of the
  // first invoice and 476 - 76 = 400 of the third, which is overdue but still owed. Last year's
  // 800 is missing from `yearSum` alone. `invoices` counts whatever is not an offer, drafts and
  // cancelled ones included.
  expect(stats(docs, "2026-03-25")).toEqual({
    total: toCents(100 + 200 + 400 + 800 + 400),
    yearSum: toCents(100 + 200 + 400 + 400),
    open: toCents(119 + 400),
    quotes: 1,
    invoices: 8,
  });
  const [first] = docs;
  // `figuresOf` takes the real current day for its year and open sums, so the test compares the
  // total, which does not depend on the day.
  expect(figuresOf(docs)(first?.customerId ?? "").total).toBe(toCents(100));
  // An unknown id gets figures of zero instead of undefined.
  expect(figuresOf(docs)("nobody").invoices).toBe(0);
});

test("documents stand newest first, a later number before an earlier one of the same day", () => {
  const docs = [
    invoice({ date: "2026-03-01", number: "RE-1" }),
    invoice({ date: "2026-03-02", number: "" }),
    invoice({ date: "2026-03-02", number: "RE-3" }),
    invoice({ date: "2026-03-02", number: "RE-2" }),
  ];
  // Numbers are compared in descending order within a day, which puts an empty number behind the
  // others of that day.
  expect(newestFirst(docs).map(({ number }) => number)).toEqual(["RE-3", "RE-2", "", "RE-1"]);
});

test("customers stand by name as Germans sort it, and are found by any part of their record", () => {
  const rows = customerRows([
    customer({ firstName: "", lastName: "Zöller", city: "Zürich", phone: "0761 9" }),
    customer({ type: "firma", company: "Öztürk Bau", street: "Große Straße 1" }),
    customer({ firstName: "", lastName: "Ott", email: "ott@example.com" }),
  ]);
  const names = (type: "alle" | "privat" | "firma", query: string) =>
    findCustomers(rows, type, query).map(({ name }) => name);
  // The German collation places "Öztürk" between "Ott" and "Zöller"; a plain comparison of
  // character codes would put it last.
  expect(names("alle", "")).toEqual(["Ott", "Öztürk Bau", "Zöller"]);
  expect(names("firma", "")).toEqual(["Öztürk Bau"]);
  expect(names("alle", "zurich")).toEqual(["Zöller"]);
  // Normalising both sides makes "ß" and "SS" equal, and the words are matched as one piece of
  // text.
  expect(names("alle", "GROSSE STRASSE")).toEqual(["Öztürk Bau"]);
  // Type and query must both fit: the street belongs to a firm.
  expect(names("privat", "strasse")).toEqual([]);
});

test("a typed name becomes a firm or a person", () => {
  // The firm words match as whole words, so "Bau" makes a firm while "Bauer" and "Stadtwerke" stay
  // last names, and "Eva" is not taken for "e. V.". Without such a word, the last word typed is
  // the last name and the rest the first name.
  const cases: [typed: string, fields: Partial<Customer>][] = [
    ["Ott", { lastName: "Ott", firstName: "" }],
    [" Anna  Maria Ott ", { lastName: "Ott", firstName: "Anna Maria" }],
    ["Bauer", { lastName: "Bauer", firstName: "" }],
    ["Müller Bau", { type: "firma", company: "Müller Bau", salutation: "" }],
    ["Ott GMBH & Co", { type: "firma", company: "Ott GMBH & Co", salutation: "" }],
    ["Kita Sternschuppe e. V.", { type: "firma" }],
    ["Turnverein eV", { type: "firma" }],
    ["Stadtwerke", { lastName: "Stadtwerke" }],
    ["Eva Ott", { lastName: "Ott" }],
  ];
  for (const [typed, fields] of cases) expect(nameFields(typed), typed).toMatchObject(fields);
});

test("a lone last name moves into the firm's name, and stays there", () => {
  const record = customer({ firstName: "", lastName: "Ott" });
  setType(record, "firma");
  expect(record).toMatchObject({ company: "Ott", lastName: "" });
  // Switching back to a person changes the type alone; the moved name does not return.
  setType(record, "privat");
  expect(record).toMatchObject({ company: "Ott", lastName: "" });
  // With a first name present, the last name is a contact person's and must not become the firm's
  // name.
  const person = customer({ firstName: "Anna", lastName: "Ott" });
  setType(person, "firma");
  expect(person).toMatchObject({ company: "", lastName: "Ott" });
});

test("what can't be stored is named, with the field it concerns", () => {
  const cases: [entered: Partial<Customer>, field: string | undefined][] = [
    [{}, undefined],
    [{ firstName: "Anna", lastName: " " }, undefined],
    [{ firstName: "", lastName: " " }, "lastName"],
    [{ type: "firma", company: " " }, "company"],
    [{ email: "anna@post" }, "email"],
    [{ email: "a b@post.de" }, "email"],
    // An address without street, town and name is none: nobody asks for its mail.
    [{ bill: { country: "Deutschland", email: "rechnung@post" } }, undefined],
    [{ bill: { city: "Köln", email: "rechnung@post" } }, "bill"],
  ];
  for (const [entered, field] of cases) {
    // Tidying comes first because `problemOf` tests for empty strings: a name of one blank would
    // otherwise pass. It also drops a billing address that lacks street, town and company, and its
    // bad mail address with it.
    expect(problemOf(tidy(customer(entered)))?.field, JSON.stringify(entered)).toBe(field);
  }
});

test("a changed customer keeps what others wrote meanwhile, and his drafts follow", () => {
  const stored = addCustomer(data, customer({ phone: "1", bill: { city: "Köln" } }));
  data.docs = [
    invoice({ customerId: stored.id, status: "entwurf" }),
    invoice({ customerId: stored.id, cust: clone(stored) }),
  ];
  // Three states are needed: the record as opened, the edited draft, and the stored one, which
  // changes after the copy was taken. The edit left the phone at "1", so the stored "2" must
  // survive.
  const opened = clone(stored);
  const draft = { ...clone(opened), lastName: " Baum-Ott ", bill: undefined };
  stored.phone = "2";
  expect(changeCustomer(data, opened, tidy(draft))).toBe(stored);
  expect(stored).toMatchObject({ lastName: "Baum-Ott", phone: "2" });
  expect(stored).not.toHaveProperty("bill");
  // The draft gets a copy of the changed customer, while the second invoice, not a draft, keeps
  // the name it was made with.
  expect(data.docs.map(({ cust }) => cust?.lastName)).toEqual(["Baum-Ott", "Baum"]);

  // Saving after somebody deleted the customer must not bring him back.
  data.customers = [];
  expect(changeCustomer(data, opened, tidy(draft))).toBeUndefined();
  expect(data.customers).toEqual([]);
});

test("only the last customer's number is handed out again", () => {
  const [first, second] = [addCustomer(data, customer()), addCustomer(data, customer())];
  expect([first.number, second.number]).toEqual(["K-1001", "K-1002"]);
  removeCustomer(data, second);
  expect(addCustomer(data, customer()).number).toBe("K-1002");
  // K-1002 is in use again by now, so removing K-1001 leaves a gap and the count goes on to
  // K-1003.
  removeCustomer(data, first);
  expect(addCustomer(data, customer()).number).toBe("K-1003");
});
