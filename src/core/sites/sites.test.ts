/*
 * Checks how an address is put together, and the helpers of a protocol: calendar week, grouping
 * and open points.
 */
import { expect, test } from "vitest";
import type { Protocol } from "./protocol.ts";
import * as pv from "./protocol.ts";
import { address } from "./site.ts";

test("an address leaves out what is missing", () => {
  expect(address({ street: "Lindenweg 4", zip: "79098", city: "Freiburg" })).toBe(
    "Lindenweg 4, 79098 Freiburg",
  );
  expect(address({ street: "", zip: "", city: "Freiburg" })).toBe("Freiburg");
});

// The days around New Year: a week belongs to the year of its Thursday, so 2025-12-29 is already
// in week 1 and 2027-01-03 still in week 53.
test.each([
  ["2025-12-29", 1],
  ["2026-01-01", 1],
  ["2026-01-04", 1],
  ["2026-01-05", 2],
  ["2026-12-14", 51],
  ["2026-12-28", 53],
  ["2027-01-01", 53],
  ["2027-01-03", 53],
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
  // "Maler " and "Maler" fall into one group, and the points without a name come first.
  expect(ids).toEqual([
    ["", ["2"]],
    ["Maler", ["1", "3"]],
  ]);
  // Neither what is done nor what is mere information counts as open.
  expect(pv.open({ points }).map(({ id }) => id)).toEqual(["2"]);
});
