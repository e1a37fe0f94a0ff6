/*
 * Checks the time grid from the single time up to the whole list: reading and showing times,
 * working minutes, breaks and warnings of a day, the order of entries, and cells in their
 * different forms. Times are minutes after midnight throughout, so 07:30 is 450.
 */
import { expect, test } from "vitest";
import { absenceOf, asList, cellOf, setCell } from "./cells.ts";
import {
  cellMinutes,
  entries,
  fmtTime,
  minutes,
  parseTime,
  siteMinutes,
  type TimeEntry,
  type TimeGrid,
} from "./time.ts";
import { checkDay, suggestPause } from "./workday.ts";

// Dot and small "h" are read as a colon, and minutes need two digits. 24:00 is allowed as the end
// of a day, but nothing after it; "730" is refused because it is ambiguous.
test.each([
  ["07:30", 450],
  ["7.30", 450],
  ["7h30", 450],
  ["0730", 450],
  [" 7 ", 420],
  ["24:00", 1440],
  ["24:30", undefined],
  ["730", undefined],
  ["7:5", undefined],
  ["7H30", undefined],
  ["7:60", undefined],
  ["", undefined],
])("the time %s", (text, time) => {
  expect(parseTime(text)).toBe(time);
});

test("a time is shown on the day's own clock", () => {
  expect([450, 1440, undefined].map(fmtTime)).toEqual(["07:30", "00:00", ""]);
});

test("work past midnight counts, and a break never makes less than nothing", () => {
  // The end moves to the next day: 1800 - 1320 - 30 = 450.
  expect(minutes({ from: "22:00", to: "06:00", pause: 30 })).toBe(450);
  // An end equal to the start means a full day, not zero.
  expect(minutes({ from: "07:00", to: "07:00" })).toBe(1440);
  expect(minutes({ from: "07:00", to: "08:00", pause: 90 })).toBe(0);
  // With only one of the two times, the plain hours count.
  expect(minutes({ from: "07:00", h: 7.5 })).toBe(450);
  expect(minutes({ h: -1 })).toBe(0);
  expect(cellMinutes([{ h: 1 }, { from: "8", to: "9" }])).toBe(120);
  // A bare number is no list of entries, so it adds no minutes here.
  expect(cellMinutes(8)).toBe(0);
});

const at = (from: string, to: string, pause = 0): TimeEntry => ({ from, to, pause });

// `rest` is in minutes and takes in both the entered pause and gaps between entries, though not a
// gap of ten minutes. Entries may come in any order: with 07:00 to 12:00 and 12:30 to 16:00 the
// gap gives 30.
test.each<[name: string, day: TimeEntry[], rest: number, warn: string[]]>([
  ["half an hour is enough for eight and a half", [at("07:00", "16:00", 30)], 30, []],
  ["ten hours need 45 minutes", [at("07:00", "17:30", 30)], 30, ["pause45"]],
  ["ten minutes are no break", [at("07:00", "12:00"), at("12:10", "16:00")], 0, ["pause30"]],
  ["a gap is a break", [at("12:30", "16:00"), at("07:00", "12:00")], 30, []],
  ["overlapping work", [at("07:00", "12:00"), at("11:00", "15:00")], 0, ["overlap", "pause30"]],
  [
    "nobody rests behind a short entry inside a long one",
    [at("07:00", "15:00"), at("08:00", "09:00"), at("14:00", "14:30")],
    0,
    ["overlap", "pause45"],
  ],
  ["plain hours count as work", [{ h: 8 }, at("17:00", "19:00")], 0, ["pause45"]],
  ["eleven hours", [at("06:00", "18:00", 60)], 60, ["max10"]],
  ["a break as long as the work", [at("07:00", "08:00", 60)], 60, ["pauseLong"]],
])("%s", (_, day, rest, warn) => {
  const check = checkDay(day);
  expect([check.rest, check.warn]).toEqual([rest, warn]);
});

test("the usual break grows with the day", () => {
  const ends = ["13:00", "13:05", "16:45", "16:50", ""];
  // 6 h need no break and 9 h 45 min still get 30 minutes; five minutes more lead to the next
  // step. Without an end there is nothing to suggest.
  expect(ends.map((to) => suggestPause("07:00", to))).toEqual([0, 30, 30, 45, 0]);
  expect(suggestPause("22:00", "06:00")).toBe(30);
});

test("entries come newest day first, then by person and start", () => {
  const time: TimeGrid = {
    "2026-02": { b: { 3: [{ site: "s", h: 1 }] }, a: { 3: 8, 20: [{ site: "s", h: 2 }] } },
    "2026-03": {
      b: {
        1: [
          { site: "s", ...at("13:00", "16:00") },
          { site: "s", ...at("07:00", "12:00") },
        ],
      },
      a: { 1: [{ site: "x", h: 1 }], 10: "U" },
    },
  };
  const rows = entries({ time }).map(({ iso, emp, i, min }) => [iso, emp, i, min]);
  // The third column is the place in the stored cell, not in the sorted list: the morning of "b"
  // was entered second, so its 1 comes before the 0. Plain hours and absence codes give no rows.
  expect(rows).toEqual([
    ["2026-03-01", "a", 0, 60],
    ["2026-03-01", "b", 1, 300],
    ["2026-03-01", "b", 0, 180],
    ["2026-02-20", "a", 0, 120],
    ["2026-02-03", "b", 0, 60],
  ]);
  // 300 + 180 + 120 + 60; the hour on site "x" stays out.
  expect(siteMinutes({ time }, "s")).toBe(660);
});

test("a day is read as entries, and an empty one is no day", () => {
  const time: TimeGrid = {};
  setCell(time, "a", "2026-03-05", 7.5);
  // Month and employee are created on the way, and the day is a key without a leading zero.
  expect(time).toEqual({ "2026-03": { a: { 5: 7.5 } } });
  expect(asList(cellOf(time, "a", "2026-03-05"))).toMatchObject([{ h: 7.5, site: "", from: "" }]);
  setCell(time, "a", "2026-03-05", []);
  // An empty list removes the day but leaves the row of the employee.
  expect(time).toEqual({ "2026-03": { a: {} } });

  // Older databases hold hours as text.
  expect(["7,5", "U", "0", "Q"].map((cell) => asList(cell).length)).toEqual([1, 0, 0, 0]);
  // A code comes back in capitals; hours, as text or number, are no absence.
  expect(["7,5", "u", "0", "Q", 8].map(absenceOf)).toEqual(["", "U", "", "Q", ""]);
  const list = [{ h: 1 }];
  expect(asList(list)).toEqual(list);
  // The entries are copies, so changing one does not change the grid.
  expect(asList(list)[0]).not.toBe(list[0]);
});
