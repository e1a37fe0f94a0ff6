/*
 * Checks the calendar from single appointments to whole files: clashes, working days, the ranges
 * of the views, export and import, and subscribed calendars. Import and export are tested as a
 * round trip, where toIcs and build write the text and parse and takeIn read it back into the same
 * data. The dates are fixed and chosen for their edges, such as Easter, the change of the clocks
 * and the turn of a year.
 */
import { expect, test } from "vitest";
import { emptyData } from "../data/index.ts";
import { newEmployee } from "../staff/employee.ts";
import { inOrder, listed, monthOf, stepped, weekOf } from "./agenda.ts";
import { type CalendarEvent, clashes, eventsOn, newEvent, workdays } from "./event.ts";
import { takeIn, toIcs } from "./exchange.ts";
import { FEED_COLORS, isDue, makerOf, newFeed, norm, toEvents } from "./feed.ts";
import { build, parse } from "./ics/index.ts";
import { newSite } from "./site.ts";

/**
 * The given fields come last and replace the defaults, so each test names just what matters to it.
 */
const event = (fields: Partial<CalendarEvent> = {}): CalendarEvent => ({
  ...newEvent(),
  title: "Einsatz",
  date: "2026-03-30",
  empIds: ["e"],
  ...fields,
});

/**
 * The number n is how many clashes each of the two finds in the other. A night ends at midnight
 * here, so 22:00 to 06:00 leaves the early morning of its own day free.
 */
const pairs: [name: string, a: Partial<CalendarEvent>, b: Partial<CalendarEvent>, n: 0 | 1][] = [
  ["one after the other", { from: "10:00", to: "11:00" }, { from: "11:00", to: "12:00" }, 0],
  ["an hour without an end", { from: "10:00", to: "" }, { from: "10:30", to: "11:00" }, 1],
  ["a night until midnight", { from: "22:00", to: "06:00" }, { from: "05:00", to: "07:00" }, 0],
  ["a whole day", { allDay: true, from: "", to: "" }, { from: "05:00", to: "07:00" }, 1],
  [
    "several days, whatever the times",
    { date: "2026-03-28", endDate: "2026-03-30", to: "08:00" },
    { from: "20:00", to: "21:00" },
    1,
  ],
  ["somebody else", { empIds: ["f"] }, {}, 0],
];
test.each(pairs)("appointments clash or not: %s", (_, first, second, n) => {
  const [a, b] = [event(first), event(second)];
  const data = { events: [a, b], time: {} };
  // Clashes must be found from both sides. When the first belongs to "f", asking for "e" still
  // finds the second one, but the second finds nothing, hence 1 and 0.
  expect([clashes(a, "e", data).length, clashes(b, "e", data).length]).toEqual(
    first.empIds ? [1, 0] : [n, n],
  );
});

test("a day off clashes on each day of an appointment, also over the change of the clocks", () => {
  // The days lie in two months of the grid. 29 March, when the clocks change, carries an "A" that
  // is not reported, and the small "u" comes back as "U".
  const time = { "2026-03": { e: { 28: "U", 29: "A", 30: "K" } }, "2026-04": { e: { 1: "u" } } };
  const found = clashes(event({ date: "2026-03-28", endDate: "2026-04-01" }), "e", {
    events: [],
    time,
  });
  expect(found).toEqual([
    { day: "2026-03-28", code: "U" },
    { day: "2026-03-30", code: "K" },
    { day: "2026-04-01", code: "U" },
  ]);
});

test("work is repeated on working days, over Easter and from a Saturday on", () => {
  // Good Friday, the weekend and Easter Monday, 3 to 6 April, are left out.
  expect(workdays("2026-04-02", "2026-04-08")).toEqual(["2026-04-02", "2026-04-07", "2026-04-08"]);
  // The first day is kept although it is a Saturday; only the Sunday after it is skipped.
  expect(workdays("2026-10-24", "2026-10-26")).toEqual(["2026-10-24", "2026-10-26"]);
});

test("weeks, months and steps keep their days", () => {
  expect(weekOf("2026-10-25")).toEqual(
    ["19", "20", "21", "22", "23", "24", "25"].map((day) => `2026-10-${day}`),
  );
  // February 2027 starts on a Monday and would fit into four weeks, but five are the least. March
  // 2026 starts on a Sunday, so its grid begins on 23 February and 30 March needs a sixth week.
  expect(["2027-02-09", "2026-03-01", "2026-10-05"].map((day) => monthOf(day).length)).toEqual([
    35, 42, 35,
  ]);
  expect(stepped("monat", "2026-12-31", 1)).toBe("2027-01-01");
  // A month step lands on the first, so the 31st cannot spill over into a wrong month.
  expect(stepped("monat", "2027-01-31", -1)).toBe("2026-12-01");
  expect(stepped("woche", "2026-03-28", 1)).toBe("2026-04-04");
});

test("several days stand in each of them, and once in the list", () => {
  const long = event({ title: "b", date: "2026-03-28", endDate: "2026-03-30", allDay: true });
  const short = event({ title: "a", from: "06:00" });
  // A whole day sorts by an empty start, which puts "b" before "a" at 06:00.
  expect(inOrder(eventsOn([short, long], "2026-03-30"))).toEqual([long, short]);
  const later = event({ date: "2026-05-30" });
  // The list reaches 60 days, to 28 May, so 30 May is missing. What began on 28 March stands under
  // the first listed day.
  expect([...listed([short, later, long], "2026-03-29")]).toEqual([
    ["2026-03-29", [long]],
    ["2026-03-30", [short]],
  ]);
});

// ---- Files ----

const NOBODY = { kind: "intern", siteId: "", empId: "" } as const;

test.each([
  ["itself", true],
  ["through another calendar", false],
])("what the firm exports it takes in again %s: nothing doubled, lost or changed", (_, isOwn) => {
  const data = emptyData();
  const site = { ...newSite(), id: "s", number: "B-1", name: "Dach" };
  data.sites = [site];
  data.employees = [{ ...newEmployee(data), id: "e", firstName: "Bent" }];
  // The notes are chosen to be confused with the lines that the export adds, such as "Kunde:" and
  // "Mitarbeiter:", and hold characters with a meaning in the file format.
  data.events = [
    event({ siteId: "s", notes: "Kunde: ruft an\nTor; links" }),
    event({
      uid: "a,b;c@google",
      date: "2026-03-28",
      endDate: "2026-03-30",
      allDay: true,
      siteId: "s",
      notes: "Mitarbeiter: zwei",
    }),
    event({ uid: "import-0", title: "Ohne Namen", from: "22:00", to: "06:00" }),
  ];
  // takeIn works on data.events, so the comparison needs a deep copy.
  const before = structuredClone(data.events);
  const text = build(data.events.map((event) => toIcs(event, data)));
  expect(text).toContain("DESCRIPTION:Baustelle: B-1 Dach\\nMitarbeiter: Bent\\nKunde: ruft an");
  expect(takeIn(parse(text), NOBODY, data, isOwn)).toEqual({ added: 0, updated: 3 });
  // The time of the update may differ, and the times of a whole day mean nothing, so neither is
  // compared.
  const plain = ({ updatedAt: _, allDay, from, to, ...event }: CalendarEvent) =>
    allDay ? event : { ...event, from, to };
  expect(data.events.map(plain)).toEqual(before.map(plain));

  // The text still names the site that is now gone; that line must not end up in the notes.
  data.sites = [];
  takeIn(parse(text), NOBODY, data, true);
  expect(data.events.map(({ notes }) => notes)).toEqual(before.map(({ notes }) => notes));

  // What somebody typed is no fact, whoever was deleted since.
  data.sites = [site];
  const [first] = data.events;
  // With no customer or employee to name, the typed "Kunde:" line could be mistaken for an
  // exported one.
  Object.assign(first ?? {}, { customerId: "deleted", empIds: [] });
  takeIn(parse(build(data.events.map((event) => toIcs(event, data)))), NOBODY, data, true);
  expect(first?.notes).toBe("Kunde: ruft an\nTor; links");
});

test("a second file of nameless appointments leaves those of the first alone", () => {
  const data = emptyData();
  // These events have no UID, so they can only be told apart by what they contain: another day or
  // another title makes a new one, and an exact repeat adds nothing.
  const file = (date: string, title: string) =>
    parse(`BEGIN:VEVENT\nDTSTART:${date}\nSUMMARY:${title}\nEND:VEVENT`, { from: "2026-01-01" });
  const take = (date: string, title: string) => takeIn(file(date, title), NOBODY, data).added;
  expect([take("20260301", "a"), take("20260302", "a"), take("20260301", "b")]).toEqual([1, 1, 1]);
  expect(take("20260301", "a")).toBe(0);
});

test("an import brings site and person along and keeps what was chosen before", () => {
  const data = emptyData();
  data.sites = [{ ...newSite(), id: "s", customerId: "c" }];
  const items = parse("BEGIN:VEVENT\nUID:x\nDTSTART:20260301\nEND:VEVENT", { from: "2026-01-01" });
  // The same UID twice in one file counts as one appointment.
  const twice = [...items, ...items.map((item) => ({ ...item, title: "Neu" }))];
  expect(takeIn(twice, { kind: "kunde", siteId: "s", empId: "e" }, data).added).toBe(1);
  // The second import adds its person, but its kind and empty site do not replace the earlier
  // choice.
  takeIn(items, { kind: "intern", siteId: "", empId: "f" }, data);
  expect(data.events).toMatchObject([
    { uid: "x", kind: "kunde", siteId: "s", customerId: "c", empIds: ["e", "f"], allDay: true },
  ]);
});

test("a calendar link gets its name and a colour that is free", () => {
  const links = [
    "https://calendar.google.com/x",
    "https://outlook.office365.com/x",
    "https://a.de/",
  ];
  expect(links.map(makerOf)).toEqual(["Google", "Outlook", ""]);
  expect(norm(" WebCals://a.de/b ")).toBe("https://a.de/b");
  const feeds = FEED_COLORS.map((color) => ({ ...newFeed("", "", []), color }));
  expect(newFeed("", "", feeds).color).toBe(FEED_COLORS[0]);
  // Here the first colour is the only free one; above, all were taken and the choice fell back to
  // it.
  expect(newFeed("", "", feeds.slice(1)).color).toBe(FEED_COLORS[0]);
  const minutes = (n: number) => n * 60_000;
  // The last fetch lies 25 and then 31 minutes back, and only the second is due.
  expect([25, 31].map((n) => isDue({ at: minutes(60 - n) }, minutes(60)))).toEqual([false, true]);
});

test("a calendar shows three months back and thirteen ahead", () => {
  const days = ["20260101", "20260110", "20270514", "20270516"];
  const text = days.map((day) => `BEGIN:VEVENT\nDTSTART:${day}\nEND:VEVENT`).join("\n");
  const found = toEvents({ id: "f" }, text, "2026-04-10");
  expect(found.map(({ date }) => date)).toEqual(["2026-01-10", "2027-05-14"]);
  // The id counts the events that were kept: 14 May is third in the file but second in range,
  // hence 1.
  expect(found[1]).toMatchObject({ id: "cal:f:1", kind: "extern", feed: "f", allDay: true });
});
