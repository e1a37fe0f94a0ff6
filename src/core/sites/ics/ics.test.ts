/*
 * Checks the calendar text in both directions: what `build` writes, what `parse` reads, and the
 * dates that `expand` makes of a rule. Many tests write an appointment and read it back, so both
 * sides must agree on ends, midnights and escapes. The others feed handwritten lines through
 * `read` and `event`, as other programs might send them. Expected times are those of Berlin, also
 * where the text gives UTC.
 */
import { expect, test } from "vitest";
import { build, expand, fold, type IcsEntry, type Occurrence, parse } from "./index.ts";

/**
 * A fixed window keeps the results independent of today, on which the default end of `parse`
 * depends.
 */
const year = { from: "2026-01-01", until: "2026-12-31" };

const entry = (fields: Partial<IcsEntry> = {}): IcsEntry => ({
  uid: "a@pelmor",
  title: "Abnahme",
  date: "2026-03-03",
  from: "09:00",
  to: "10:00",
  ...fields,
});

const read = (...lines: string[]) =>
  parse(["BEGIN:VCALENDAR", ...lines, "END:VCALENDAR"].join("\r\n"), year);
/**
 * Every event shares the UID "x", which is what ties a changed date to its series.
 */
const event = (...lines: string[]) => ["BEGIN:VEVENT", "UID:x", ...lines, "END:VEVENT"];

test("a file is written line by line as other programs expect it", () => {
  const text = build([entry({ location: "Hof, links" })], { name: "Bau; Co", stamp: 0 });
  const lines = text.split("\r\n");
  expect([lines[5], lines[6]]).toEqual(["X-WR-CALNAME:Bau\\; Co", "X-WR-TIMEZONE:Europe/Berlin"]);
  // The empty string at the end shows that the last line is closed by a line break too.
  expect(lines.slice(lines.indexOf("BEGIN:VEVENT"))).toEqual([
    "BEGIN:VEVENT",
    "UID:a@pelmor",
    "DTSTAMP:19700101T000000Z",
    "DTSTART;TZID=Europe/Berlin:20260303T090000",
    "DTEND;TZID=Europe/Berlin:20260303T100000",
    "SUMMARY:Abnahme",
    "LOCATION:Hof\\, links",
    "END:VEVENT",
    "END:VCALENDAR",
    "",
  ]);
});

/**
 * The third column holds only what differs from the written fields or needs a closer look. For the
 * night, 22:00 to 06:00 ends on the next date, but reads as one day without `endDate`.
 */
const kept: [name: string, written: Partial<IcsEntry>, read: Partial<Occurrence>][] = [
  ["texts with every special sign", { title: "a,b;c\\n\nd", uid: "a;1,2\\" }, { endDate: "" }],
  ["a whole day", { from: "" }, { allDay: true, endDate: "", to: "" }],
  ["whole days over a clock change", { date: "2026-03-28", endDate: "2026-03-30", from: "" }, {}],
  ["several days with times", { endDate: "2026-03-05", from: "18:00" }, { to: "10:00" }],
  ["several days until midnight", { endDate: "2026-03-05", to: "00:00" }, { to: "00:00" }],
  ["a night", { from: "22:00", to: "06:00" }, { endDate: "", to: "06:00" }],
  ["a late start without end", { from: "23:30", to: "" }, { to: "23:59" }],
];
test.each(kept)("what was written reads the same: %s", (_, fields, expected) => {
  const { uid, title, date } = entry(fields);
  // An absent `endDate` can't be compared as it is, since `parse` answers "" for a single day; the
  // cases that care name it themselves.
  const wanted = fields.endDate ? { endDate: fields.endDate } : {};
  expect(parse(build([entry(fields)]), year)).toMatchObject([
    { uid, title, date, ...wanted, ...expected },
  ]);
});

// The space that begins a continued line counts as well: 150 signs become 75, then 1 + 74, then 1
// + 1. "ü" has 2 octets and the crane 4, so after 74 signs both move to the next line, 1 + 2 + 4 =
// 7.
test("lines hold 75 octets, and no character is cut", () => {
  const sizes = (line: string) =>
    fold(line)
      .split("\r\n")
      .map((part) => Buffer.byteLength(part));
  expect(sizes("x".repeat(75))).toEqual([75]);
  expect(sizes("x".repeat(150))).toEqual([75, 75, 2]);
  expect(sizes(`${"x".repeat(74)}ü🏗`)).toEqual([74, 7]);
  const long = "Übergabe 🏗 ".repeat(30);
  expect(parse(build([entry({ title: long })]), year)[0]?.title).toBe(long);
});

/**
 * Dates are month and day within 2026. With WKST=SU the first week runs from 01-04, which lies
 * before the start and isn't counted, so the three are 01-05, 01-18 and 01-19. A month without a
 * 31st is passed over and uses up no count. Rules that aren't worked out, such as BYWEEKNO or
 * HOURLY, leave just the first date.
 */
const series: [rule: string, start: string, dates: string][] = [
  ["FREQ=WEEKLY;BYDAY=MO,WE,FR;COUNT=3", "2026-01-07", "01-07 01-09 01-12"],
  ["FREQ=WEEKLY;INTERVAL=2;UNTIL=20260405T215959Z", "2026-03-09", "03-09 03-23"],
  ["FREQ=WEEKLY;INTERVAL=2;WKST=SU;BYDAY=SU,MO;COUNT=3", "2026-01-05", "01-05 01-18 01-19"],
  ["FREQ=DAILY;COUNT=3", "2026-10-24", "10-24 10-25 10-26"],
  ["FREQ=DAILY;BYDAY=MO,TU,WE,TH,FR;COUNT=3", "2026-03-27", "03-27 03-30 03-31"],
  ["FREQ=MONTHLY;COUNT=3", "2026-01-31", "01-31 03-31 05-31"],
  ["FREQ=MONTHLY;BYDAY=2TU;COUNT=3", "2026-01-13", "01-13 02-10 03-10"],
  ["FREQ=MONTHLY;BYDAY=-1FR;COUNT=2", "2026-01-30", "01-30 02-27"],
  ["FREQ=MONTHLY;BYMONTHDAY=-1;COUNT=2", "2026-01-31", "01-31 02-28"],
  ["FREQ=MONTHLY;BYDAY=MO,TU,WE,TH,FR;BYSETPOS=-1;COUNT=2", "2026-01-30", "01-30 02-27"],
  ["FREQ=YEARLY;BYMONTH=3;BYDAY=-1SU", "2010-03-28", "03-29"],
  ["FREQ=YEARLY", "2024-02-29", ""],
  ["FREQ=DAILY;INTERVAL=200", "1999-12-31", "04-13 10-30"],
  ["FREQ=YEARLY;INTERVAL=9999", "2026-05-11", "05-11"],
  ["FREQ=MONTHLY;INTERVAL=6;UNTIL=99991231T235959Z", "2026-05-11", "05-11 11-11"],
  ["FREQ=YEARLY;BYWEEKNO=20", "2026-05-11", "05-11"],
  ["FREQ=HOURLY", "2026-05-11", "05-11"],
];
test.each(series)("%s from %s on", (rule, start, dates) => {
  expect(
    expand(start, rule, year)
      .map((day) => day.slice(5))
      .join(" "),
  ).toBe(dates);
});

// The rule gives 3, 10, 17 and 24 March. Dates that are left out still use up the count, so no 31
// March follows. The moved one keeps 03-17 in its uid though it takes place on 03-19.
test("a changed date takes the place of its own, a cancelled one leaves it free", () => {
  const found = read(
    ...event("DTSTART:20260303", "RRULE:FREQ=WEEKLY;COUNT=4", "EXDATE;VALUE=DATE:20260310"),
    ...event("DTSTART:20260319", "RECURRENCE-ID:20260317"),
    ...event("DTSTART:20260324", "RECURRENCE-ID:20260324", "STATUS:CANCELLED"),
  );
  expect(found.map(({ uid, date }) => `${uid} ${date}`)).toEqual([
    "x#2026-03-03 2026-03-03",
    "x#2026-03-17 2026-03-19",
  ]);
});

// 23:59:59 UTC on the 17th is 00:59 on the 18th in Berlin; as the series starts at 08:00, its last
// day is still the 17th. In October the end falls on 07:00 by the winter clock, an hour before the
// start of 08:00, and yet the 26th belongs to the series.
test("a series ends on its last day, however its end is told", () => {
  const days = (start: string, end: string) =>
    read(...event(`DTSTART:${start}`, `RRULE:FREQ=DAILY;UNTIL=${end}`)).length;
  expect(days("20260316T080000", "20260317T235959Z")).toBe(2);
  expect(days("20260316T080000", "20260317T070000Z")).toBe(2);
  expect(days("20260316T080000", "20260317")).toBe(2);
  // Cut one second before its third date.
  expect(days("20260316T080000", "20260318T065959Z")).toBe(2);
  // The clocks change between.
  expect(days("20261024T060000Z", "20261026T060000Z")).toBe(3);
});

test("times of other programs are read as they are meant", () => {
  const found = read(
    ...event("DTSTART:20260302T090000Z", "DURATION:PT1H30M"),
    ...event('DTSTART;TZID="Zone: (UTC-03:00)":20260303T090000', "DTEND:20260303T100000"),
    ...event("DTSTART:20260304T230000", "DURATION:PT2H"),
    ...event("DTSTART:20260305T080000", "DTEND:20260307T000000"),
    ...event("DTSTART:20260330T230000Z"),
    ...event("DTSTART:20260401", "DURATION:P999999999D"),
    ...event("DTSTART:20260231"),
    ...event("SUMMARY:ohne Beginn"),
  );
  // Eight events give six rows: 31 February and the event without a beginning are dropped. 23:00
  // and two hours make 1380 + 120 = 1500 minutes, which is 01:00 one day later. An end at midnight
  // belongs to the day before, and the huge duration stops at the last day with four digits in its
  // year.
  expect(found.map(({ date, from, to, endDate }) => [date, from, to, endDate].join(" "))).toEqual([
    "2026-03-02 10:00 11:30 ",
    "2026-03-03 09:00 10:00 ",
    "2026-03-04 23:00 01:00 2026-03-05",
    "2026-03-05 08:00 00:00 2026-03-06",
    "2026-03-31 01:00  ",
    "2026-04-01   9999-12-31",
  ]);
});

test("folded lines, quoted colons and alarms leave the texts of the appointment alone", () => {
  const [found] = read(
    ...event(
      'DESCRIPTION;ALTREP="data:a;b":Tor',
      "\tcode",
      "DTSTART:20260303",
      "BEGIN:VALARM",
      "DESCRIPTION:Alarm",
      "END:VALARM",
      "SUMMARY:Schl\\, uss",
    ),
  );
  expect(found).toMatchObject({ notes: "Torcode", title: "Schl, uss" });
  const nameless = read(
    "BEGIN:VEVENT",
    "END:VEVENT",
    "BEGIN:VEVENT",
    "DTSTART:20260101",
    "END:VEVENT",
  );
  // The first event has no start and yields nothing, but its place is counted, so the second is
  // number 1.
  expect(nameless[0]?.uid).toBe("import-1");
  // Without a window the earliest day is 0000-01-01, so even the year 0 is shown.
  expect(parse("BEGIN:VEVENT\nDTSTART:00000101\nEND:VEVENT")[0]?.date).toBe("0000-01-01");
});
