/*
 * Tests the week plan and its two ways of repeating, the length of an answer to a request, and the
 * table of bad weather. Each test starts from a new firm with an active employee a, an inactive b
 * and one site. Entries go in through setPlan, and data.plan is then compared directly, so what
 * gets replaced or left alone shows as well.
 */
import { expect, test } from "vitest";
import { emptyData, newEvent } from "../../data/index.ts";
import { employee, site } from "../../documents/fixtures.ts";
import { at } from "./fixtures.ts";
import {
  type BadWeather,
  refuse,
  repeatMonday,
  repeatWeek,
  type StampRequest,
  setPlan,
  week,
} from "./index.ts";
import { badWeatherCsv } from "./lists.ts";

const MONDAY = "2026-05-25";

function firm() {
  const data = emptyData("bau");
  data.employees = [employee({ id: "a", firstName: "Anna" }), employee({ id: "b", active: false })];
  data.sites = [site({ id: "s", name: "Dach" })];
  return data;
}

test("Monday's entry holds until Friday, whatever stood there; an appointment is no entry", () => {
  const data = firm();
  // planOf would lead to the site through this appointment, but repeatMonday reads only the plan's
  // own entries and so answers false at first.
  data.events = [{ ...newEvent(), siteId: "s", empIds: ["a"], date: MONDAY }];
  setPlan(data, "a", "2026-05-27", { k: "krank" });
  expect(repeatMonday(data, "a", MONDAY)).toBe(false);
  setPlan(data, "a", MONDAY, { k: "site", site: "s", note: "Leiter mitnehmen" });
  expect(repeatMonday(data, "a", MONDAY)).toBe(true);
  const planned = { a: { k: "site", site: "s", note: "Leiter mitnehmen" } };
  // The whole plan is compared: Wednesday's "krank" must be replaced, and Saturday and Sunday must
  // have no entry.
  expect(data.plan).toEqual(
    Object.fromEntries(
      week(MONDAY)
        .slice(0, 5)
        .map((day) => [day, planned]),
    ),
  );
});

test("the week before fills gaps only, once, and nobody's who is gone", () => {
  const data = firm();
  setPlan(data, "a", "2026-05-18", { k: "firm" });
  setPlan(data, "a", "2026-05-23", { k: "firm" });
  setPlan(data, "b", "2026-05-18", { k: "urlaub" });
  setPlan(data, "gone", "2026-05-18", { k: "firm" });
  setPlan(data, "a", MONDAY, { k: "krank" });
  const days = week(MONDAY).slice(0, 6);
  // The first run fills two gaps, Monday for b and Saturday for a. Monday for a is taken by
  // "krank", and "gone" has no record; b is inactive but still has one. The second run finds no
  // gap left.
  expect([repeatWeek(data, days), repeatWeek(data, days)]).toEqual([2, 0]);
  expect(data.plan).toMatchObject({
    [MONDAY]: { a: { k: "krank" }, b: { k: "urlaub" } },
    "2026-05-30": { a: { k: "firm" } },
  });
});

test("an answer to a request has its length", () => {
  const request = { id: "1", status: "offen" } as StampRequest;
  // The space in front doesn't use up any of the 200 characters that remain of 250.
  refuse(request, "Maren", ` ${"x".repeat(250)}`);
  expect(request).toMatchObject({ status: "nein", by: "Maren", answer: "x".repeat(200) });
});

test("the table of bad weather begins with the oldest day; what phones write runs nowhere", () => {
  const report = (fields: Partial<BadWeather>) =>
    ({
      emp: "a",
      site: "s",
      reason: "regen",
      note: "",
      status: "neu",
      docs: [],
      wx: null,
      ...fields,
    }) as BadWeather;
  const data = firm();
  // The newer day comes first here, so the expected order proves the sorting. Objects inherit
  // something called "constructor", which a plain lookup would find instead of keeping the word;
  // the note "=1+1" must come out with an apostrophe.
  data.badWeather = [
    report({ at: at("2026-03-03", "07:05"), note: "=1+1", status: "anerkannt" }),
    report({
      at: at("2026-03-02", "06:50"),
      site: "",
      reason: "constructor" as BadWeather["reason"],
      wx: { text: "Schnee, -4 bis 0 °C" } as BadWeather["wx"],
    }),
  ];
  expect(badWeatherCsv(data).split("\r\n").slice(1)).toEqual([
    "02.03.2026;06:50;Anna Ohm;;constructor;;Schnee, -4 bis 0 °C;neu;0",
    "03.03.2026;07:05;Anna Ohm;Dach;Regen;'=1+1;;Ausfall anerkannt;0",
  ]);
});
