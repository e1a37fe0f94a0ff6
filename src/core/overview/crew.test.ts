/*
 * Checks how `crew` sorts four employees into places, absent, free and missing. Appointments and a
 * time grid go in through `look`, which flattens the result to names so that the expected values
 * stay short. Most cases play on one Monday, with hours looked up on the Friday before.
 */
import { expect, test } from "vitest";
import { employee, site } from "../documents/fixtures.ts";
import { type CalendarEvent, newEvent } from "../sites/event.ts";
import type { TimeGrid } from "../sites/time.ts";
import type { empName } from "../staff/employee.ts";
import { crew } from "./crew.ts";

const [ada, ben, cem, dora] = ["Ada", "Ben", "Cem", "Dora"].map((firstName) =>
  employee({ id: firstName, firstName, lastName: "Ohm", startDate: "2026-01-05" }),
) as [ReturnType<typeof employee>, ...ReturnType<typeof employee>[]];
/**
 * Handed over in reverse, so the alphabetical results below show that `crew` sorts. The filter
 * also drops `undefined` from the type, which the cast above leaves for all but the first.
 */
const employees = [dora, cem, ben, ada].filter((one) => one !== undefined);
const roof = site({ id: "roof", name: "Dach" });

const event = (empIds: string[], fields: Partial<CalendarEvent> = {}) => ({
  ...newEvent(),
  date: "2026-03-16",
  empIds,
  ...fields,
});
const names = (people: readonly Parameters<typeof empName>[0][]) =>
  people.map((one) => one?.firstName ?? "").join(" ");

const MONDAY = "2026-03-16";
const look = (events: CalendarEvent[], time: TimeGrid = {}, today = MONDAY) => {
  const found = crew({ employees, events, sites: [roof], time }, today);
  return {
    places: found?.places.map(({ site, event, employees }) => [
      site?.name ?? event?.title,
      names(employees),
    ]),
    absent: found?.absent.map(({ employee, code }) => `${employee.firstName} ${code}`),
    free: names(found?.free ?? []),
    missing: names(found?.missing ?? []),
    last: found?.last,
  };
};

test("appointments say who is where, then hours; who is sick is away", () => {
  const events = [
    event(["Ada"], { title: "Aufmaß", from: "10:00" }),
    event(["Ada", "Ben"], { siteId: "roof", from: "07:00" }),
    event(["Cem"], { siteId: "roof" }),
  ];
  // Ada's appointment at 07:00 beats the one at 10:00, though it is listed later. Dora has no
  // appointment and comes to the roof by her hours. Cem's "k" counts in lower case too and
  // outweighs his appointment.
  const time = { "2026-03": { Dora: { 16: [{ site: "roof", h: 4 }] }, Cem: { 16: "k" } } };
  expect(look(events, time)).toMatchObject({
    places: [["Dach", "Ada Ben Dora"]],
    absent: ["Cem K"],
    free: "",
  });
});

test("typed hours and paid holidays name no place", () => {
  // "F" is not in `AWAY`, a bare 8 is no list, and "gone" matches no site, so all three end up
  // free.
  const time = { "2026-03": { Ada: { 16: "F" }, Ben: { 16: 8 }, Cem: { 16: [{ site: "gone" }] } } };
  // The whole-day appointment sorts as an empty start and so comes before the one on the roof.
  const events = [
    event(["Dora"], { siteId: "roof" }),
    event(["Dora"], { title: "Messe", allDay: true }),
  ];
  expect(look(events, time)).toMatchObject({
    places: [["Messe", "Dora"]],
    free: "Ada Ben Cem",
  });
  // A Sunday: nobody is free on a day without work.
  expect(look([], time, "2026-03-15").free).toBe("");
});

test("hours are missed on the last working day, where the firm writes any", () => {
  // With an empty grid nobody is missed, but the last working day is still told.
  expect(look([])).toMatchObject({ missing: "", last: "2026-03-13" });
  const time = { "2026-03": { Ada: { 13: 8 }, Ben: { 13: [] }, Cem: { 13: "U" } } };
  // Ben's empty list counts as no entry, just like Dora's missing cell; Cem's absence code is one.
  expect(look([], time).missing).toBe("Ben Dora");
  // The Tuesday after Easter.
  expect(look([], time, "2026-04-07").last).toBe("2026-04-02");
  expect(crew({ employees: [], events: [], sites: [], time }, MONDAY)).toBeUndefined();
});
