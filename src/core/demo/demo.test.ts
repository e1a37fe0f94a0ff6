/*
 * Builds whole demo firms for several countries and days and checks that they hold together as
 * real books would. Nothing is compared with a stored copy; the tests state rules instead, such as
 * dates that fall on working days, numbers that do not repeat and hours that begin after an
 * employee's start. Further tests look for words left in the wrong language, for plausible growth
 * over the year, and for documents that stay recent as the clock moves on.
 */
import { afterEach, expect, test } from "vitest";
import { addDays, type ISODate, parseISO, toISO } from "../base/dates.ts";
import type { CountryCode } from "../base/money.ts";
import * as region from "../base/region.ts";
import { isRevenue, migrate, newEmployee, status } from "../data/index.ts";
import type { Doc } from "../documents/doc.ts";
import { verify } from "../documents/gobd.ts";
import { totalsOf } from "../documents/totals.ts";
import { figures } from "../overview/figures.ts";
import { survey } from "../overview/survey.ts";
import { readyToBill, totals } from "../sites/report.ts";
import { entries, isList } from "../sites/time.ts";
import { permits } from "../staff/papers.ts";
import { dayInfo, isWorkday } from "../staff/payroll.ts";
import { build } from "./index.ts";

// The region is shared by the whole module, so it is put back after each test, lest a Swiss or
// French firm colour the next one.
afterEach(() => void region.set("DE"));

/**
 * The moment at which the demo is made, 8:40 local time. Histories are later compared with it, so
 * nothing in the firm may have happened after it.
 */
const morning = (day: ISODate) => parseISO(day).setHours(8, 40);
const make = (land: CountryCode, day: ISODate) =>
  build({ land, lang: land === "FR" ? "fr" : "de", now: morning(day) }).data;

// A Monday, a Saturday, the first day of a year, one after Easter.
const days: [CountryCode, ISODate][] = [
  ["DE", "2027-03-15"],
  ["DE", "2026-08-22"],
  ["CH", "2027-01-01"],
  ["FR", "2026-04-07"],
];
test.each(days)("a demo firm in %s as of %s is in order", (land, today) => {
  const data = make(land, today);
  const { docs, sites, employees, time, reports, events } = data;

  expect(verify(data)).toMatchObject({ ok: true, unsealed: [], changed: [] });
  const numbers = docs.map(({ number }) => number).filter(Boolean);
  // Leaves room for one document without a number. A repeated number beside it would make the set
  // smaller still and fail the test.
  expect(new Set(numbers).size).toBe(docs.length - 1);
  expect(docs.filter(({ date }) => date > today || !isWorkday(date))).toEqual([]);
  expect(docs.filter(({ items }) => items.some(({ name }) => !name))).toEqual([]);

  const states = docs.filter(isRevenue).map((doc) => status(doc, today));
  for (const state of ["bezahlt", "teilbezahlt", "offen"]) expect(states).toContain(state);
  expect(states.filter((state) => state === "ueberfaellig")).toHaveLength(2);
  expect(new Set(sites.map(({ status }) => status)).size).toBe(3);
  const year = data.ui.refs?.year ?? today;
  expect(sites.some(({ refConsent, end }) => refConsent && end?.startsWith(year))).toBe(true);
  const tiles = sites.flatMap(({ costs }) => costs).find(({ text }) => text.includes("60 × 60"));
  expect(tiles?.trade).toBe("fliesen");

  const booked = entries({ time });
  expect(booked.filter(({ iso }) => !isWorkday(iso) || iso > today)).toEqual([]);
  // The hours are nested by month, then employee, then day, so two levels have to be opened to
  // reach the cells.
  const cells = Object.values(time).flatMap((month) => Object.values(month).flatMap(Object.values));
  expect(cells.filter((cell) => isList(cell) && cell.length !== 1)).toEqual([]);
  for (const [month, rows] of Object.entries(time)) {
    const days = Object.values(rows).flatMap((row) => Object.keys(row).map(Number));
    expect(days.filter((day) => dayInfo(month, day).weekend)).toEqual([]);
  }
  // The last month is whole: its wages can be looked at.
  const lastMonth = addDays(`${today.slice(0, 7)}-01`, -1);
  // The day before the first of this month lies in the month before, across a new year too:
  // 2027-01-01 leads to 2026-12-31, and its first seven characters give the key "2026-12".
  const offered = permits(newEmployee(data));
  const phones = new Set(
    Object.values(data.stamps ?? {}).flatMap((list) => list.map(({ emp }) => emp)),
  );
  for (const { id, startDate, permitType, mobile } of employees) {
    expect(booked.filter(({ emp, iso }) => emp === id && iso < startDate)).toEqual([]);
    if (permitType) expect(offered).toContain(permitType);
    // Must hold both ways: whoever has a mobile has stamped, and whoever has stamped has a mobile.
    expect(Boolean(mobile)).toBe(phones.has(id));
    const filled = Object.keys(time[lastMonth.slice(0, 7)]?.[id] ?? {}).length;
    expect(filled).toBeGreaterThanOrEqual(18);
  }

  // The shortest way leads to somebody in the firm's own town.
  const { city } = data.settings.company;
  // The keys of the groups are the texts "true" and "false". A group that nobody falls into is
  // absent from the result, hence the empty lists as defaults.
  const { true: here = [], false: away = [] } = Object.groupBy(
    docs.filter(({ id }) => data.calcs[id]),
    ({ cust }) => `${cust?.city === city}`,
  );
  const kmOf = ({ id }: Doc) => data.calcs[id]?.km ?? 0;
  const nearest = Math.min(...here.map(kmOf));
  expect(nearest).toBeGreaterThan(0);
  expect(nearest).toBeLessThanOrEqual(Math.min(...away.map(kmOf)));

  expect(events.filter(({ date }) => !isWorkday(date))).toEqual([]);
  // On a working day the calendar must have something for today; on a Saturday such as 2026-08-22
  // it must be empty that day.
  expect(events.some(({ date }) => date === today)).toBe(isWorkday(today));
  const histories = [
    ...(data.bills ?? []),
    ...(data.vehicles ?? []),
    ...(data.gear?.requests ?? []),
  ];
  const written = histories.flatMap(({ history }) => history.map(({ at }) => at));
  expect(Math.max(...written)).toBeLessThan(morning(today));
  expect(readyToBill(data)).toHaveLength(1);
  expect(reports).toHaveLength(3);
  // The invoice written from a report has to bill the same net amount as that report.
  const billed = docs.find(({ reportIds }) => reportIds);
  const signed = reports.find(({ id }) => billed?.reportIds?.includes(id));
  expect(billed && totalsOf(billed).net).toBe(signed && totals(signed).net);
  // A fresh firm must already have the current shape, so migrating it may change none of its
  // values. It works on a clone, as a change made in place would otherwise alter both sides of the
  // comparison.
  expect(migrate(structuredClone(data))).toMatchObject(data);
});

test("a French firm has no German word, and a Swiss one no ß", () => {
  // Turns the texts of a firm into one string, so that a single pattern can search them all,
  // however deep they are nested.
  const words = (land: CountryCode) => {
    const { catalog, docs, sites, events, reports, vehicles, bills, insurances } = make(
      land,
      "2026-10-12",
    );
    const subjects = docs.map(({ subject }) => subject);
    // The German texts of the services stay beside the French ones.
    const services = land === "CH" && [catalog, docs.map(({ items }) => items)];
    return JSON.stringify([
      services,
      subjects,
      sites,
      events,
      reports,
      vehicles,
      bills,
      insurances,
    ]);
  };
  expect(words("FR").match(/\w*(?:ß|Fliesen|Wand|arbeiten)\w*/g)).toBeNull();
  // No line of a calendar begins with a colon.
  expect(words("FR").match(/\w* [:;?!]/g)).toBeNull();
  // Unlike the French check, this one covers the catalog and the items of the documents too.
  expect(words("CH").match(/\w*ß\w*/g)).toBeNull();
});

test("in January and in summer the firm grows as a firm does", () => {
  for (const day of ["2027-01-09", "2028-01-12", "2027-01-20", "2027-02-24", "2027-07-06"]) {
    // The day is passed to expect as its message, so a failure tells which one it was. A missing
    // change becomes 999 and fails, rather than passing as no growth.
    const { change } = figures(survey(make("DE", day), day));
    expect(Math.abs(change ?? 999), day).toBeLessThan(100);
  }
});

test("the demo follows the clock", () => {
  const newest = (day: ISODate) => make("DE", day).docs.at(-1)?.date ?? "";
  // The last document in the list is taken as the newest, which relies on documents being added in
  // the order of their dates. For the real today it may be at most 7 days old.
  expect(newest("2026-11-04")).toBe("2026-11-03");
  expect(newest(toISO(new Date())) > addDays(toISO(new Date()), -8)).toBe(true);
});
