/*
 * Checks what is derived from a document's stored status, its payments and the calendar, and how
 * its history grows. The cases for `status` hand in a fixed day, so they give the same result
 * whenever they run. `addHistory` reads the clock itself, so its test puts a fake one in place and
 * moves it on between the calls.
 */
import { afterEach, expect, test, vi } from "vitest";
import type { Doc, DocStatus, HistoryEntry } from "../documents/doc.ts";
import { invoice, offer, paid, work } from "../documents/fixtures.ts";
import { addHistory, isRevenue, paidDate, status } from "./index.ts";

// Without this, the fake clock would stay in place for tests that run later.
afterEach(() => {
  vi.useRealTimers();
});

const TODAY = "2026-03-15";
const YESTERDAY = "2026-03-14";

/**
 * `work(100)` comes to 119 with VAT, so one payment of 59.5 is half of it and two settle it.
 */
const half = { items: [work(100)], payments: [paid(59.5)] };
const whole = { items: [work(100)], payments: [paid(59.5), paid(59.5)] };

/**
 * The dates sit on both sides of the limit: a document is still in time on its last day. With
 * `work(-100)` the gross is -119 and, unpaid, so is the open sum. That isn't settled, yet never
 * late, as only a positive open sum can be overdue; paying -119 brings it to zero.
 */
const cases: [name: string, doc: Doc, expected: DocStatus][] = [
  ["an offer on its last day", offer({ validUntil: TODAY }), "offen"],
  ["an offer a day later", offer({ validUntil: YESTERDAY }), "abgelaufen"],
  ["an accepted offer", offer({ validUntil: YESTERDAY, status: "angenommen" }), "angenommen"],
  ["half paid in time", invoice({ ...half, dueDate: TODAY }), "teilbezahlt"],
  ["half paid and late", invoice({ ...half, dueDate: YESTERDAY }), "ueberfaellig"],
  ["paid late", invoice({ ...whole, dueDate: YESTERDAY }), "bezahlt"],
  ["an invoice over nothing", invoice({ items: [], dueDate: YESTERDAY }), "bezahlt"],
  ["money to give back", invoice({ items: [work(-100)], dueDate: YESTERDAY }), "offen"],
  ["money given back", invoice({ items: [work(-100)], payments: [paid(-119)] }), "bezahlt"],
  ["a paid draft", invoice({ ...whole, status: "entwurf" }), "entwurf"],
  ["a cancelled invoice", invoice({ ...whole, status: "storniert" }), "storniert"],
  ["a cancellation", invoice({ isStorno: true, items: [work(-100)] }), "storno"],
];
for (const [name, doc, expected] of cases) {
  test(`${name} shows as ${expected}`, () => expect(status(doc, TODAY)).toBe(expected));
}

test("revenue is what was invoiced and not taken back", () => {
  const docs = [
    invoice(),
    offer(),
    invoice({ status: "entwurf" }),
    invoice({ status: "storniert" }),
    invoice({ isStorno: true }),
  ];
  expect(docs.map(isRevenue)).toEqual([true, false, false, false, false]);
});

test("an invoice was paid on the day of its latest payment, in whatever order they were entered", () => {
  // The later day stands first, so taking the payment entered last would give the wrong one.
  const payments = [paid(5, { date: "2026-04-09" }), paid(5, { date: "2026-03-31" })];
  expect(paidDate({ payments })).toBe("2026-04-09");
  expect(paidDate({ payments: [] })).toBe("");
});

test("saving again within a quarter of an hour moves the entry, unless somebody else did it", () => {
  vi.useFakeTimers({ now: Date.UTC(2026, 2, 15, 9) });
  const record: { history?: HistoryEntry[] } = {};
  const minutes = () =>
    record.history?.map(({ by, at }) => `${by} ${new Date(at).getUTCMinutes()}`);
  addHistory(record, "saved", "Ana");
  vi.advanceTimersByTime(10 * 60_000);
  addHistory(record, "saved", "Ana");
  expect(minutes()).toEqual(["Ana 10"]);
  addHistory(record, "saved", "Ben");
  vi.advanceTimersByTime(15 * 60_000);
  addHistory(record, "saved", "Ben");
  // Ana's second save moved her entry from minute 0 to 10. Ben's came exactly 15 minutes after his
  // first, and only less than that merges, so he has two.
  expect(minutes()).toEqual(["Ana 10", "Ben 10", "Ben 25"]);
  addHistory(record, "pdf", "Ben");
  addHistory(record, "pdf", "Ben");
  // Only "saved" merges: two "pdf" entries in the same moment both stay, which makes three and
  // two.
  expect(record.history).toHaveLength(5);
});
