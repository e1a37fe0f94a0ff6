import { expect, test } from "vitest";
import type { Protocol } from "./protocol.ts";
import * as pv from "./protocol.ts";
import { address } from "./site.ts";
import { cellMinutes, minutes, parseTime } from "./time.ts";

test.each([
  ["07:30", 450],
  ["7.30", 450],
  ["7h30", 450],
  ["0730", 450],
  ["7", 420],
  ["24:00", 1440],
  ["24:30", undefined],
  ["730", undefined],
  ["7:60", undefined],
  ["", undefined],
])("the time %s", (text, time) => {
  expect(parseTime(text)).toBe(time);
});

test("work past midnight counts, and a break never makes less than nothing", () => {
  expect(minutes({ from: "22:00", to: "06:00", pause: 30 })).toBe(450);
  expect(minutes({ from: "07:00", to: "07:00" })).toBe(1440);
  expect(minutes({ from: "07:00", to: "08:00", pause: 90 })).toBe(0);
  expect(minutes({ from: "07:00", h: 7.5 })).toBe(450);
  expect(cellMinutes([{ h: 1 }, { from: "8", to: "9" }])).toBe(120);
  expect(cellMinutes(8)).toBe(0);
});

test("an address leaves out what is missing", () => {
  expect(address({ street: "Lindenweg 4", zip: "79098", city: "Freiburg" })).toBe(
    "Lindenweg 4, 79098 Freiburg",
  );
  expect(address({ street: "", zip: "", city: "Freiburg" })).toBe("Freiburg");
});

test.each([
  ["2026-01-04", 1],
  ["2026-01-05", 2],
  ["2026-12-14", 51],
  ["2027-01-01", 53],
])("the week of %s", (day, week) => {
  expect(pv.week(day)).toBe(week);
});

test("points of a protocol by whom they concern", () => {
  const points = [
    { id: "1", group: "Maler ", status: "erledigt" },
    { id: "2", group: "", status: "dringend" },
    { id: "3", group: "Maler", status: "info" },
  ] as Protocol["points"];
  const ids = pv
    .grouped({ points })
    .map((group) => [group.group, group.points.map(({ id }) => id)]);
  expect(ids).toEqual([
    ["", ["2"]],
    ["Maler", ["1", "3"]],
  ]);
  expect(pv.open({ points }).map(({ id }) => id)).toEqual(["2"]);
});
