/*
 * Checks how running numbers are written, handed out, given back and carried over from replaced
 * data. takeNumber asks the pool first and otherwise counts on in the range, passing over numbers
 * that records carry, so the tests set up ranges and documents and follow the next value. The pool
 * is one variable for the whole module and must be reset after each test.
 */
import { afterEach, expect, test } from "vitest";
import { invoice, offer } from "../documents/fixtures.ts";
import {
  emptyData,
  firstFree,
  formatNumber,
  isLastNumber,
  keepCounting,
  newCustomer,
  peekNumber,
  releaseNumber,
  setNumberPool,
  takeNumber,
} from "./index.ts";
import type { NumberRange } from "./settings.ts";

/**
 * A fixed day keeps the results independent of the clock.
 */
const DAY = "2026-03-05";

/**
 * Pins the invoice range to 2026, the year of DAY; a test overrides only what it needs.
 */
function firm(range: Partial<NumberRange> = {}) {
  const data = emptyData();
  Object.assign(data.settings.numbers.rechnung, { year: 2026 }, range);
  return data;
}

// A source that returns null means counting in the range itself.
afterEach(() => setNumberPool(() => null));

/**
 * Padding never shortens, so 123 stays whole at 2 digits. Zero digits count as 1, a huge count is
 * capped at 12, an empty pattern means the bare number, and an unknown placeholder stays as it is.
 */
const formats: [pattern: string, digits: number, n: number, date: string, text: string][] = [
  ["RE-{JJJJ}-{NR}", 4, 1, DAY, "RE-2026-0001"],
  ["{JJ}{MM}-{NR}", 3, 7, "2026-11-30", "2611-007"],
  ["{NR}/{NR}", 2, 123, DAY, "123/123"],
  ["", 0, 5, DAY, "5"],
  ["{NR}", 1e9, 5, DAY, "000000000005"],
  ["{XX}{NR}", 1, 5, DAY, "{XX}5"],
];
for (const [pattern, digits, n, date, text] of formats) {
  test(`the pattern "${pattern}" with ${digits} digits writes ${text}`, () => {
    expect(formatNumber({ pattern, digits, next: 1, yearly: false, year: 2026 }, n, date)).toBe(
      text,
    );
  });
}

test("a look changes nothing, a take moves on past numbers that documents carry", () => {
  const data = firm();
  // An offer blocks an invoice's number as well.
  data.docs.push(invoice({ number: "RE-2026-0001" }), offer({ number: "RE-2026-0002" }));
  expect(peekNumber(data, "rechnung", DAY)).toEqual({ n: 3, num: "RE-2026-0003" });
  expect(takeNumber(data, "rechnung", DAY)).toBe("RE-2026-0003");
  expect(data.settings.numbers.rechnung.next).toBe(4);
});

// The first take in 2026 sets 57 aside for 2025 and starts again at 1. From then on each date
// continues in its own year, in whatever order the days come.
test("a yearly range begins again in a later year, and each year goes on where it stopped", () => {
  const data = firm({ next: 57, year: 2025 });
  const { rechnung } = data.settings.numbers;
  const days = ["2026-01-02", "2025-12-30", "2026-01-03", "2025-12-31"];
  expect(days.map((day) => takeNumber(data, "rechnung", day))).toEqual([
    "RE-2026-0001",
    "RE-2025-0057",
    "RE-2026-0002",
    "RE-2025-0058",
  ]);
  // 0057 is no longer the last number of 2025, so giving it back does nothing. 0058 is, and the
  // count for 2025 returns to 58 while 2026 stays at 3.
  releaseNumber(data, "rechnung", "RE-2025-0057", "2025-12-30");
  releaseNumber(data, "rechnung", "RE-2025-0058", "2025-12-31");
  expect(peekNumber(data, "rechnung", "2025-12-31").num).toBe("RE-2025-0058");
  expect(rechnung).toMatchObject({ next: 3, year: 2026 });
});

// No count is stored for 2025, so the search starts at the current 3 and passes over the number in
// use. Taking 0004 stores 5 for 2025 and leaves 2026 at 3.
test("a firm from before the years were kept apart goes on without using a number twice", () => {
  const data = firm({ next: 3, year: 2026 });
  data.docs.push(invoice({ number: "RE-2025-0003" }));
  expect(takeNumber(data, "rechnung", "2025-12-30")).toBe("RE-2025-0004");
  expect(takeNumber(data, "rechnung", "2025-12-30")).toBe("RE-2025-0005");
  expect(takeNumber(data, "rechnung", DAY)).toBe("RE-2026-0003");
});

// The first call raises 2025 from 40 to 57 and opens 2026 at 3. The second has only lower counts,
// 50 and 2, which must not turn anything back, and its lack of a typed entry must not erase the
// one already taken over.
test("data out of a backup go on where those stopped that they replace, in each year", () => {
  const data = firm({ next: 40, year: 2025 });
  const typed = { next: 3, year: 2026, at: 1 };
  keepCounting(data, firm({ next: 3, year: 2026, earlier: { 2025: 57 }, typed }));
  keepCounting(data, firm({ next: 2, year: 2026, earlier: { 2025: 50 } }));
  expect(takeNumber(data, "rechnung", "2025-12-30")).toBe("RE-2025-0057");
  expect(takeNumber(data, "rechnung", DAY)).toBe("RE-2026-0003");
  expect(data.settings.numbers.rechnung.typed).toEqual(typed);
});

test("only the last number handed out comes back", () => {
  const data = firm();
  const { kunde } = data.settings.numbers;
  expect(takeNumber(data, "kunde")).toBe("K-1001");
  releaseNumber(data, "kunde", "K-1001");
  expect(kunde.next).toBe(1001);
  releaseNumber(data, "kunde", "K-0999");
  expect(kunde.next).toBe(1001);
  // Those set aside go on behind it.
  kunde.next = 1002;
  // The pool still offers 1002, so deleting K-1001 would leave a gap, although the range alone
  // would call it the last.
  setNumberPool(() => ({ n: 1002, num: "K-1002" }));
  expect(isLastNumber(data, "kunde", "K-1001")).toBe(false);
});

// Each running number gives the same text here. With one document in the way, the search stops
// after the second try instead of running forever.
test("a pattern without the running number ends the search, and refuses a second invoice", () => {
  const data = firm({ pattern: "RE-{JJJJ}" });
  data.settings.numbers.kunde.pattern = "K";
  data.docs.push(invoice({ number: takeNumber(data, "rechnung", DAY) }));
  expect(() => takeNumber(data, "rechnung", DAY)).toThrow("Alle Rechnungsnummern sind vergeben.");
  // The refusal comes before the range moves on, so next still stands where the first take left
  // it.
  expect(data.settings.numbers.rechnung.next).toBe(2);
  expect(peekNumber(data, "rechnung", DAY).num).toBe("RE-2026");

  // Only invoices are refused: a customer gets "K" a second time.
  data.customers.push({ ...newCustomer(), number: takeNumber(data, "kunde") });
  expect(takeNumber(data, "kunde")).toBe("K");
});

// 57 is passed over because an invoice has it. Once 58 and 59 are gone the pool returns null, and
// the range continues with its own 60.
test("numbers from the server come first, without those that a record already carries", () => {
  const data = firm({ next: 60 });
  let reserved = [57, 58, 59];
  setNumberPool((firmData, kind, date, take) => {
    const found = firstFree(firmData, kind, date, reserved);
    // Only a take uses numbers up, a look must not. Those passed over on the way are dropped as
    // well.
    if (found && take) reserved = reserved.filter((n) => n > found.n);
    return found;
  });
  data.docs.push(invoice({ number: "RE-2026-0057" }));
  expect(peekNumber(data, "rechnung", DAY).num).toBe("RE-2026-0058");
  const taken = [1, 2, 3].map(() => takeNumber(data, "rechnung", DAY));
  expect(taken).toEqual(["RE-2026-0058", "RE-2026-0059", "RE-2026-0060"]);
});
