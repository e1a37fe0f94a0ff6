/*
 * Turns short lists of clock times and statuses into stamps, lets day() read them, and compares
 * segments, sums and warnings with fixed figures. Most cases go through dayOf, which looks back
 * from LATER, and booked, which shortens the hour entries to one line of text each. The last test
 * puts the clock inside the day instead, since only then does an open segment run on. The cases
 * with clock changes need a local time zone with European summer time.
 */
import { expect, test } from "vitest";
import { at, byMonth, stamped } from "./fixtures.ts";
import { type Day, day, entries, KIND, now, type Stamp } from "./index.ts";

const DAY = "2026-05-28";
/**
 * Noon of the following day, so a day in May without an end is unfinished ("noend") and not still
 * running.
 */
const LATER = at("2026-05-29", "12:00");

type Told = Parameters<typeof stamped>[2];

const dayOf = (told: Told[], iso = DAY, swiss = false) =>
  day({ stamps: byMonth(stamped("e", iso, ...told)) }, "e", iso, LATER, swiss);

const booked = (today: Day) =>
  entries(today)?.map(({ site, from, to, pause }) => `${site} ${from}–${to} ${pause}`);

test("a day is told from one stamp to the next, and its work belongs to the sites", () => {
  const told: Told[] = [
    ["06:30", "start", "firm"],
    ["06:45", "material"],
    ["07:30", "site", "a"],
    ["12:00", "pause"],
    ["12:30", "resume"],
    ["14:00", "site", "b"],
    ["17:00", "end"],
  ];
  // Work is 15 firm + 45 material + 360 at a + 180 at b = 600 minutes. That is over 540, so 45
  // minutes of pause are needed and 30 are too few. It is not over 600, so max10 stays out.
  const today = dayOf(told);
  expect(today.segs.map(({ kind, site }) => `${KIND[kind]} ${site}`)).toEqual([
    "Firma ",
    "Material ",
    "Baustelle a",
    "Pause ",
    "Baustelle a",
    "Baustelle b",
  ]);
  expect(today).toMatchObject({
    open: false,
    work: 600,
    pause: 30,
    material: 45,
    firm: 15,
    bySite: { a: 360, b: 180 },
    need: 45,
    warn: ["pause45"],
  });
  expect(booked(today)).toEqual(["a 06:30–14:00 30", "b 14:00–17:00 0"]);
  expect(dayOf(told, DAY, true).warn).toEqual(["pauseCH"]);
});

const refused = { ok: false, why: "far", flags: ["far"] } satisfies Partial<Stamp>;

// Hours are null where entries() gives no list, and [] where the list is empty. With the short
// pauses, 420 − 28 = 392 minutes are work, but neither 14 reaches the 15 that count as rest. In
// the row with seconds, 25 seconds round to 0 and 59:25 to 59 minutes; the whole span of 59:50
// would have given 60.
test.each<[name: string, told: Told[], work: number, warn: string, hours: string[] | null]>([
  [
    "nine hours without a pause",
    [
      ["07:00", "start", "a"],
      ["16:00", "end"],
    ],
    540,
    "pause30",
    ["a 07:00–16:00 0"],
  ],
  [
    "six hours need none",
    [
      ["07:00", "start", "a"],
      ["13:00", "end"],
    ],
    360,
    "",
    ["a 07:00–13:00 0"],
  ],
  [
    "a minute more does",
    [
      ["07:00", "start", "a"],
      ["13:01", "end"],
    ],
    361,
    "pause30",
    ["a 07:00–13:01 0"],
  ],
  [
    "short pauses are no rest",
    [
      ["07:00", "start", "a"],
      ["09:00", "pause"],
      ["09:14", "resume"],
      ["12:00", "pause"],
      ["12:14", "resume"],
      ["14:00", "end"],
    ],
    392,
    "pause30",
    ["a 07:00–14:00 28"],
  ],
  [
    "more than ten hours",
    [
      ["06:00", "start"],
      ["12:00", "pause"],
      ["12:45", "resume"],
      ["17:00", "end"],
    ],
    615,
    "max10",
    [" 06:00–17:00 45"],
  ],
  [
    "no beginning",
    [
      ["07:00", "site", "a"],
      ["08:00", "end"],
    ],
    60,
    "nostart",
    ["a 07:00–08:00 0"],
  ],
  ["only an end", [["17:00", "end"]], 0, "nostart", null],
  [
    "no end",
    [
      ["07:00", "start", "a"],
      ["09:00", "site", "b"],
    ],
    120,
    "noend",
    null,
  ],
  ["a refused try is no work", [["07:00", "start", "a", refused]], 0, "", null],
  [
    "a doubtful place",
    [
      ["07:00", "start", "a", { flags: ["acc"] }],
      ["08:00", "end"],
    ],
    60,
    "check",
    ["a 07:00–08:00 0"],
  ],
  [
    "the way back belongs to the last site, a pause at the end to it as well",
    [
      ["07:00", "start", "a"],
      ["10:00", "firm"],
      ["11:00", "pause"],
      ["11:20", "end"],
    ],
    240,
    "",
    ["a 07:00–11:20 20"],
  ],
  [
    "who takes a pause after his end is not paid for the time between",
    [
      ["07:00", "start", "a"],
      ["12:00", "end"],
      ["13:00", "pause"],
      ["13:30", "resume"],
      ["16:00", "end"],
    ],
    450,
    "",
    ["a 07:00–12:00 0", "a 13:30–16:00 0"],
  ],
  [
    "a day of pauses only",
    [
      ["07:00", "pause"],
      ["08:00", "end"],
    ],
    0,
    "nostart",
    [],
  ],
  [
    "seconds are rounded part by part",
    [
      ["07:00:20", "start", "a"],
      ["07:00:45", "site", "b"],
      ["08:00:10", "end"],
    ],
    59,
    "",
    ["b 07:00–08:00 0"],
  ],
  [
    "an end at midnight belongs to the next day",
    [
      ["18:00", "start", "a"],
      ["24:00", "end"],
    ],
    0,
    "noend",
    null,
  ],
])("%s", (_, told, work, warn, hours) => {
  const today = dayOf(told);
  expect([today.work, today.warn.join()]).toEqual([work, warn]);
  expect(booked(today) ?? null).toEqual(hours);
});

test("Swiss pauses begin earlier, and short ones count", () => {
  const until = (end: string, ...pause: Told[]) =>
    dayOf([["07:00", "start", "a"], ...pause, [end, "end"]], DAY, true);
  // A step must be exceeded, not just reached: 330 minutes need no pause, 331 need 15 and 541 need
  // 60.
  expect([until("12:30"), until("12:31"), until("16:01")].map(({ need }) => need)).toEqual([
    0, 15, 60,
  ]);
  // 346 minutes less the pause leave 331 of work, so 15 are needed and exactly met.
  expect(until("12:46", ["09:00", "pause"], ["09:15", "resume"]).warn).toEqual([]);
});

test.each([
  ["an hour less in March", "2026-03-29", ["01:00", "04:00"], 120, "a 01:00–04:00 0"],
  ["an hour more in October", "2026-10-25", ["01:00", "04:00"], 240, "a 01:00–04:00 0"],
])("the clocks change: %s", (_, iso, [from = "", to = ""], work, hours) => {
  const today = dayOf(
    [
      [from, "start", "a"],
      [to, "end"],
    ],
    iso,
  );
  // Work is the time that really passed, two hours in March and four in October, while the entries
  // keep the clock times.
  expect(today.work).toBe(work);
  expect(booked(today)).toEqual([hours]);
});

test("an end in the repeated hour of October makes no day of 23 hours", () => {
  const stamps = stamped("e", "2026-10-25", ["01:50", "start", "a"], ["03:10", "end"]);
  const [start, end] = stamps as [Stamp, Stamp];
  // Shifted in milliseconds, because 02:50 and 02:10 occur twice that night and a clock time can't
  // say which is meant. The start becomes the first 02:50 and the end the second 02:10, 20 minutes
  // later although the clock reads earlier. The entry therefore ends at 03:10, which keeps its
  // length right.
  start.at += 60 * 60_000;
  end.at -= 60 * 60_000;
  const today = day({ stamps: byMonth(stamps) }, "e", "2026-10-25", end.at + 1);
  expect([today.work, booked(today)]).toEqual([20, ["a 02:50–03:10 0"]]);
});

test("today runs on, and tells where somebody is", () => {
  const stamps = byMonth(
    stamped("e", DAY, ["07:00", "start", "a"], ["09:00", "pause"], ["09:30", "resume"]),
    stamped("f", DAY, ["07:00", "start", "a"], ["09:00", "end"]),
    stamped("g", DAY, ["07:00", "start", "a", refused]),
  );
  const time = at(DAY, "10:00");
  // 120 minutes before the pause and 30 since it make 150. The open segment ends at the given
  // time, so there is no "noend".
  expect(day({ stamps }, "e", DAY, time)).toMatchObject({ open: true, work: 150, warn: [] });
  expect(["e", "f", "g"].map((id) => now({ stamps }, id, time))).toMatchObject([
    { st: "resume", since: at(DAY, "09:30"), kind: "site", site: "a" },
    { st: "end", since: at(DAY, "09:00"), kind: "" },
    { st: "off", since: null },
  ]);
});
