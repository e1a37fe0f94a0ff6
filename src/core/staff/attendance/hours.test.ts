/*
 * Follows stamps on their way into the hours table data.time, and on to the sums of a month. Each
 * test builds its own firm and then books in one of three ways: autoHours for recent days,
 * followStamp after a correction, toHours for chosen days. Cells are compared whole, because a
 * cell made from stamps may be replaced or removed while a typed one has to stay. Within a test
 * the steps build on each other, so their order matters.
 */
import { expect, test } from "vitest";
import { emptyData } from "../../data/index.ts";
import { employee } from "../../documents/fixtures.ts";
import type { TimeCell } from "../../sites/time.ts";
import { at, byMonth, stamped } from "./fixtures.ts";
import {
  autoHours,
  correct,
  day,
  followStamp,
  month,
  ofDay,
  type Stamp,
  setPlan,
  toHours,
} from "./index.ts";

const NOW = at("2026-05-29", "12:00");

function firm(...days: Stamp[][]) {
  const data = emptyData("bau");
  data.employees = [employee({ id: "e" }), employee({ id: "f", dailyHours: 4.5 })];
  data.stamps = byMonth(...days);
  return data;
}

const shift = (emp: string, iso: string) =>
  stamped(emp, iso, ["07:00", "start", "s"], ["16:00", "end"]);

const entry = (to: string): TimeCell => [
  { site: "s", from: "07:00", to, pause: 0, note: "Stempeluhr", src: "stempel" },
];

test("finished days become hours by themselves, after each correction anew", () => {
  const data = firm(
    shift("e", "2026-05-28"),
    stamped("e", "2026-05-29", ["07:00", "start", "s"]),
    shift("deleted", "2026-05-28"),
  );
  // The result counts changed cells, so the second call must give 0. The running 29th and the
  // person missing from the employees add nothing.
  expect([autoHours(data, 14, NOW), autoHours(data, 14, NOW)]).toEqual([1, 0]);
  expect(data.time["2026-05"]).toEqual({ e: { 28: entry("16:00") } });

  const [start, end] = ofDay(data, "2026-05-28", "e") as [Stamp, Stamp];
  correct(data, end, { at: at("2026-05-28", "15:30"), st: "end", place: "" }, "Maren", "vertippt");
  expect([autoHours(data, 14, NOW), autoHours(data, 14, NOW)]).toEqual([1, 0]);
  expect(data.time["2026-05"]).toEqual({ e: { 28: entry("15:30") } });

  // With one stamp deleted and the other refused, no work is left. The cell goes away, which
  // counts as a change, but the employee's empty record remains.
  start.del = true;
  end.ok = false;
  expect([autoHours(data, 14, NOW), autoHours(data, 14, NOW)]).toEqual([1, 0]);
  expect(data.time["2026-05"]).toEqual({ e: {} });
});

test("only the last two weeks are looked at, and never what somebody has typed", () => {
  const days = ["14", "15", "18", "19", "20", "21"];
  const typed = { 18: 8, 19: "K", 20: [{ site: "s", h: 2 }], 21: "" };
  const data = firm(...days.map((date) => shift("e", `2026-05-${date}`)));
  data.time = { "2026-05": { e: { ...typed, 13: entry("12:00"), 22: entry("12:00") } } };
  // The window reaches back to the 15th. The three changes are the 15th booked, the 21st filled
  // because its cell is an empty text, and the 22nd removed because no stamps support it. The 13th
  // and 14th are too old to be touched.
  expect(autoHours(data, 14, NOW)).toBe(3);
  expect(data.time["2026-05"]?.e).toEqual({
    ...typed,
    13: entry("12:00"),
    15: entry("16:00"),
    21: entry("16:00"),
  });
});

test("hours from long ago follow a corrected stamp, also to another day", () => {
  const data = firm(shift("e", "2026-05-04"));
  data.time = { "2026-05": { e: { 6: 8 } } };
  const [start, end] = ofDay(data, "2026-05-04", "e") as [Stamp, Stamp];
  const hoursAfter = (stamp: Stamp, date: string, time: string) => {
    const { st } = stamp;
    const moment = at(`2026-05-${date}`, time);
    correct(data, stamp, { at: moment, st, place: "s" }, "Maren", "vertippt");
    followStamp(data, stamp, NOW);
    return data.time["2026-05"]?.e;
  };
  expect(hoursAfter(end, "04", "15:00")).toEqual({ 4: entry("15:00"), 6: 8 });
  // Start and end now lie on different days, so the result in between is not checked. Once the end
  // has followed, the 4th is gone and the 5th is booked.
  hoursAfter(start, "05", "07:00");
  expect(hoursAfter(end, "05", "15:00")).toEqual({ 5: entry("15:00"), 6: 8 });
  hoursAfter(start, "06", "07:00");
  // The 6th already holds a typed 8, which wins over the stamps, while the cell of the 5th still
  // disappears.
  expect(hoursAfter(end, "06", "15:00")).toEqual({ 6: 8 });

  // Somebody takes over what a deleted employee has asked for.
  const [asked] = shift("deleted", "2026-05-04") as [Stamp];
  data.stamps = byMonth(shift("deleted", "2026-05-04"));
  followStamp(data, asked, NOW);
  expect(Object.keys(data.time["2026-05"] ?? {})).toEqual(["e"]);
});

test("the note of the hours tells how the place was tested", () => {
  const wide = (radius: number) => ({ flags: ["wide"], rule: { radius, free: false } });
  const notes = (fields: Partial<Stamp>) => {
    const told = stamped(
      "e",
      "2026-05-28",
      ["07:00", "start", "s", wide(1500)],
      ["16:00", "end", "s", fields],
    );
    const data = firm(told);
    autoHours(data, 14, NOW);
    return data.time["2026-05"]?.e?.[28];
  };
  expect(notes(wide(2500))).toMatchObject([{ note: "Stempeluhr (Radius 2,5 km)" }]);
  // The start still has its wider radius here, but the note names only the missing zone test of
  // the end.
  expect(notes({ flags: ["nozone"] })).toMatchObject([{ note: "Stempeluhr (ohne Zonenprüfung)" }]);
});

test("the office books the days that it chooses, and hears what was left out", () => {
  const data = firm(
    shift("e", "2026-01-12"),
    shift("e", "2026-01-13"),
    stamped("e", "2026-01-14", ["07:00", "start", "s"]),
    stamped("e", "2026-01-15", ["16:00", "end"]),
  );
  data.time = { "2026-01": { e: { 13: 8 } } };
  const days = [12, 13, 14, 15, 16].map((date) => day(data, "e", `2026-01-${date}`, NOW));
  // Five days go in and three are counted: the 12th is booked, the 13th keeps its typed 8, and
  // just one of the others is open.
  expect(toHours(data, days)).toEqual({ done: 1, kept: 1, open: 1 });
  expect(data.time["2026-01"]).toEqual({ e: { 12: entry("16:00"), 13: 8 } });
});

test("a month counts each day that somebody should have worked, until today", () => {
  const data = firm(
    shift("f", "2026-05-04"),
    stamped("f", "2026-05-06", ["07:00", "start", "s"], ["08:00", "travel", "s"]),
  );
  // The 1st is a holiday, the 2nd and 3rd a weekend.
  data.time = { "2026-05": { f: { 5: "u" } } };
  const sums = (until: string) => month(data, "f", "2026-05", at("2026-05-06", until));
  // 540 minutes on the 4th and 60 on the 6th make 600; the travel still running is not in it. Due
  // are 2 × 270, as the 5th is taken out by its "u".
  expect(sums("10:00")).toMatchObject({ work: 600, soll: 540, saldo: 60, workdays: 2 });
  expect(sums("10:00").days.map(({ iso, end }) => [iso, end])).toEqual([
    ["2026-05-04", at("2026-05-04", "16:00")],
    ["2026-05-06", null],
  ]);
  setPlan(data, "f", "2026-05-06", { k: "krank" });
  // The sick day no longer owes its 270 minutes, so the balance rises from 60 to 330.
  expect(sums("12:00").saldo).toBe(330);
  expect(month(data, "f", "2026-06", NOW)).toMatchObject({ days: [], soll: 0 });
  // Nobody owes hours for the days before his first.
  Object.assign(data.employees[1] ?? {}, { startDate: "2026-05-06" });
  // From the 6th to the 29th there are 18 weekdays. Ascension Day, Whit Monday and the sick day
  // planned above leave 15, at 4.5 hours each.
  expect(month(data, "f", "2026-05", NOW).soll).toBe(15 * 270);
});
