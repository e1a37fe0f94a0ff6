/*
 * Checks how rows from the dialogs become cells of the time grid, and what booking them does to
 * the site. Each test builds a small firm of two people and one site, changes it in place and then
 * looks at the grid and the status. The table in the middle calls `dayOf` alone, which writes
 * nothing.
 */
import { expect, test } from "vitest";
import { emptyData, newEmployee } from "../data/index.ts";
import { bookCrew, dayOf, lastCrew, storeDay } from "./hours.ts";
import { newSite } from "./site.ts";
import type { TimeCell, TimeEntry } from "./time.ts";

const DAY = "2026-03-05";

/**
 * Takes one cell per employee id and puts it on day 5 of March 2026, the day that `DAY` names.
 */
function firm(cells: Record<string, TimeCell> = {}) {
  const data = emptyData("bau");
  data.employees = ["a", "b"].map((id) => ({ ...newEmployee(null), id, lastName: id }));
  data.sites = [{ ...newSite(), id: "s" }];
  data.time = {
    "2026-03": Object.fromEntries(Object.entries(cells).map(([id, cell]) => [id, { 5: cell }])),
  };
  return data;
}

const entry: TimeEntry = { site: "s", from: "13:00", to: "15:00", pause: 0, note: "" };

test("the crew's work comes behind what each did already, and begins the site", () => {
  const data = firm({ a: 8 });
  expect(bookCrew(data, DAY, ["a", "b"], entry)).toEqual([]);
  expect(data.time["2026-03"]).toMatchObject({ a: { 5: [{ h: 8 }, entry] }, b: { 5: [entry] } });
  expect(data.sites[0]?.status).toBe("aktiv");
  expect(lastCrew(data, "s")).toEqual(["a", "b"]);
  expect(lastCrew(data, "t")).toEqual([]);
});

test("nobody loses a day off, nor is half of a crew booked", () => {
  const data = firm({ b: "K" });
  expect(bookCrew(data, DAY, ["a", "b"], entry).map(({ id }) => id)).toEqual(["b"]);
  // Absences are looked up for the whole crew before the first write, so "a" has no cell either.
  expect(data.time["2026-03"]).toEqual({ b: { 5: "K" } });
});

const row = (fields: TimeEntry): TimeEntry => ({
  site: "",
  from: "",
  to: "",
  pause: 0,
  note: "",
  ...fields,
});

// Undefined stands for an empty day, null for a row that still needs work. 07:00 to 08:00 less a
// break of 60 leaves 0 minutes, yet an end was entered: null. A lone start counts as untouched.
test.each<[name: string, rows: TimeEntry[], cell: TimeCell | undefined | null]>([
  ["an untouched row is nothing", [row({ from: "07:00" })], undefined],
  ["plain hours are a number", [row({ h: 7.333 })], 7.333],
  ["with a note they are an entry", [row({ h: 6, note: "Lager" })], [row({ h: 6, note: "Lager" })]],
  ["hours without an end", [row({ from: "07:00", site: "s", h: 6 })], [row({ site: "s", h: 6 })]],
  ["a site without an end", [row({ from: "07:00", site: "s" })], null],
  ["a break as long as the work", [row({ from: "07:00", to: "08:00", pause: 60 })], null],
  ["a time that can't be read", [row({ from: "07:00", to: "25" })], null],
  [
    "stamps that somebody has looked at",
    [{ ...entry, src: "stempel" }, row({ from: "15:00" })],
    [entry],
  ],
])("%s", (_, rows, cell) => {
  expect(dayOf(rows)).toEqual(cell);
});

test("a day replaces the one before it", () => {
  const data = firm({ a: [entry] });
  storeDay(data, "a", DAY, "U");
  storeDay(data, "b", DAY, [entry]);
  // Only a list of entries begins its sites, so the status below comes from the cell of "b", not
  // from the "U".
  expect(data.time["2026-03"]).toEqual({ a: { 5: "U" }, b: { 5: [entry] } });
  expect(data.sites[0]?.status).toBe("aktiv");
});
