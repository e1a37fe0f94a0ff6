/*
 * Checks how a working copy and its stored record drift apart and come together again. The tests
 * wrap a document from the fixtures with open or begin, change the copy through edit and the
 * stored record in place, then let follow or store join the two. They share data, which is built
 * anew before each test, so store may write into it freely.
 */
import { beforeEach, expect, test, vi } from "vitest";
import type { FirmData } from "../../data/firm.ts";
import { emptyData } from "../../data/index.ts";
import type { Doc } from "../doc.ts";
import { customer, firm, invoice, item, offer, paid, title, work } from "../fixtures.ts";
import {
  begin,
  faultOf,
  follow,
  holdsWork,
  isChanged,
  isLocked,
  open,
  store,
  type Working,
} from "./working.ts";

let data: FirmData;
/**
 * Documents carry her as “Alt”. A test can put “Neu” under the same id into the records to see
 * which version store keeps.
 */
const anna = customer({ lastName: "Alt" });

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2026, 2, 20, 9) });
  data = { ...emptyData(), settings: firm(), customers: [structuredClone(anna)] };
});

/**
 * Builds a new doc and leaves base alone. After open or begin both are one object, so writing into
 * doc directly would change base too and isChanged would stay false.
 */
const edit = (working: Working, changes: Partial<Doc>): Working => ({
  ...working,
  doc: { ...working.doc, ...changes },
});
const events = ({ history }: Doc) =>
  history.map(({ ev, by, info }) => `${ev} ${by} ${info}`.trim());

test("what came into the stored record while somebody typed is still there after saving", () => {
  const stored = invoice({ cust: anna, history: [{ at: 1, ev: "created", by: "Anna", info: "" }] });
  data.docs = [stored];
  let working = edit(open(stored), { subject: "Neu", items: [work(90)] });

  // open has cloned the record, so these writes reach the stored side only until follow fetches
  // them.
  stored.payments.push(paid(100));
  stored.seal = { n: 1, ver: 1, at: 2, hash: "h", link: "l" };
  stored.reference = "vom Kunden";
  stored.history.push({ at: 2, ev: "payment", by: "Bank", info: "100,00 €" });
  // The editor hears of some changes and not of others.
  working = follow(working, stored);
  // The subject differs from base and stays as typed; the reference was still as in base and is
  // taken over.
  expect(working.doc).toMatchObject({ subject: "Neu", reference: "vom Kunden" });
  expect(working.doc.payments).toHaveLength(1);
  // Comes after the last follow, so the copy knows neither this field nor the entry, and saving
  // must not undo them.
  stored.cancelledBy = "storno-1";
  stored.history.push({ at: 3, ev: "storno", by: "Bernd", info: "RE-9" });

  expect(store(data, working, "Anna")).toBe(stored);
  expect(stored).toMatchObject({
    subject: "Neu",
    reference: "vom Kunden",
    cancelledBy: "storno-1",
    seal: { hash: "h" },
  });
  expect(stored.payments).toHaveLength(1);
  expect(events(stored)).toEqual([
    "created Anna",
    "payment Bank 100,00 €",
    "storno Bernd RE-9",
    "saved Anna",
  ]);
});

test("following the stored record leaves the state of saving as it was", () => {
  const stored = offer();
  const clean = open(stored);
  const typed = edit(clean, { notes: "Schlüssel beim Nachbarn" });
  stored.status = "angenommen";
  stored.notes = "anderswo";
  // The untouched copy takes both new values, and its base moves along with it.
  expect(isChanged(follow(clean, stored))).toBe(false);
  const followed = follow(typed, stored);
  expect(isChanged(followed)).toBe(true);
  expect(followed.doc).toMatchObject({ status: "angenommen", notes: "Schlüssel beim Nachbarn" });
  // Typing what the record now holds leaves nothing to save, because the comparison is by content
  // with the new base.
  expect(isChanged(edit(followed, { notes: "anderswo" }))).toBe(false);
});

test("an issued invoice is locked, but not for somebody who was in the middle of it", () => {
  const stored = invoice({ status: "entwurf" });
  const clean = open(stored);
  const typed = edit(clean, { subject: "Neu" });
  stored.status = "offen";
  expect(isLocked(follow(clean, stored), true)).toBe(true);
  expect(isLocked(follow(clean, stored), false)).toBe(false);
  // The copy held unsaved typing when the draft became “offen”, so follow set isUnlocked.
  expect(isLocked(follow(typed, stored), true)).toBe(false);
  expect(isLocked(open(offer()), true)).toBe(false);
});

test("a new document takes its number with the first save and counts as unsaved once it holds anything", () => {
  const empty = begin(offer({ number: "", customerId: null, cust: null, items: [], history: [] }));
  expect(isChanged(empty)).toBe(false);
  expect(isChanged(edit(empty, { date: "2026-01-02" }))).toBe(true);
  // Nobody typed anything yet: it may go with its window.
  const opened = begin({ ...empty.doc, customerId: anna.id });
  // The customer alone makes a new document worth saving, but without positions it doesn't count
  // as work.
  expect([isChanged(opened), holdsWork(opened)]).toEqual([true, false]);
  const filled = begin({ ...opened.doc, items: [work(1)] });
  expect([isChanged(filled), holdsWork(filled)]).toEqual([true, true]);
  const stored = store(data, filled, "Anna");
  // The empty number makes store take one; the second save below finds it filled and keeps it.
  expect(stored.number).toMatch(/^AN-2026-\d+$/);
  expect(stored.cust).toEqual(anna);
  expect(events(stored)).toEqual(["created Anna"]);
  expect(data.docs).toEqual([stored]);
  expect(store(data, open(stored), "Anna").number).toBe(stored.number);
});

const conversions: [what: string, status: Doc["status"], fields: Partial<Doc>, after: object][] = [
  ["an open offer is accepted", "offen", {}, { status: "angenommen", invoiceId: "new" }],
  ["a refused one stays refused", "abgelehnt", {}, { status: "abgelehnt", invoiceId: "new" }],
  [
    "a down payment leaves the rest to be billed",
    "entwurf",
    { partial: {} as never },
    { status: "angenommen", invoiceId: undefined },
  ],
];
test.each(conversions)("%s when its invoice is saved", (_, status, fields, after) => {
  const source = offer({ status });
  data.docs = [source];
  // The id and number are fixed so that the table and the history entry can name them. sourceId is
  // what leads store to the offer.
  const made = invoice({ id: "new", cust: anna, sourceId: source.id, number: "RE-7", ...fields });
  store(data, begin(made), "Anna");
  // toMatchObject wants an expected key to exist even if its value is undefined, hence the key
  // before the spread.
  expect({ invoiceId: undefined, ...source }).toMatchObject(after);
  expect(events(source)).toEqual(["converted Anna RE-7"]);
});

/**
 * The table holds functions, so that each working copy is made inside its test.
 */
const copies: [what: string, working: () => Working, name: string][] = [
  ["a draft", () => open(offer({ cust: anna, status: "entwurf" })), "Neu"],
  ["a sent offer", () => open(offer({ cust: anna, status: "offen" })), "Alt"],
  ["an unlocked invoice", () => ({ ...open(invoice({ cust: anna })), isUnlocked: true }), "Neu"],
  ["a locked one", () => open(invoice({ cust: anna })), "Alt"],
];
test.each(copies)("%s keeps the right version of its customer", (_, make, name) => {
  data.customers = [{ ...anna, lastName: "Neu" }];
  const working = make();
  // With a record of the same id in place, store takes the path of updating, not that of adding.
  data.docs = [structuredClone(working.base)];
  expect(store(data, working, "Anna").cust?.lastName).toBe(name);
});

test("a document without a customer, a position or its whole period is not saved", () => {
  const fault = (doc: Doc) => faultOf(begin(doc), data.customers);
  const period = { serviceMode: "period", serviceFrom: "2026-03-01", serviceTo: "" } as const;
  // Positions are missing as well, but the customer is asked for first.
  expect(fault(offer({ customerId: null, cust: null, items: [] }))).toBe("customer");
  expect(fault(offer({ customerId: "gone", cust: null, items: [] }))).toBe("customer");
  expect(fault(offer({ cust: anna, items: [title("Flur"), item({ kind: "text" })] }))).toBe(
    "items",
  );
  expect(fault(invoice({ cust: anna, ...period }))).toBe("period");
  const early = { ...period, serviceTo: "2026-02-28" };
  expect(fault(invoice({ cust: anna, ...early }))).toBe("endsEarly");
  // The same half-filled period is no fault here, since only invoices are checked for it.
  expect(fault(offer({ cust: anna, ...period }))).toBeNull();
});

test("without a free number nothing changes", () => {
  // The only number this pattern is left with is already taken by the invoice below.
  data.settings.numbers.rechnung.pattern = "RE";
  data.docs = [invoice({ number: "RE" })];
  const before = structuredClone(data);
  const working = begin(invoice({ number: "", cust: anna }));
  expect(() => store(data, working, "Anna")).toThrow("Rechnungsnummern");
  expect(data).toEqual(before);
});
