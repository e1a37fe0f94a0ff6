/*
 * Checks the life of an attendance stamp: the flags it gets when it is checked, its correction,
 * its making from a request and its removal with age. Plans, appointments and radius rules come in
 * because they decide which flags apply. `correct`, `approve`, `setPlan` and `prune` change the
 * data they are given, so several tests depend on the order of their calls.
 */
import { expect, test } from "vitest";
import { emptyData, newEvent } from "../../data/index.ts";
import { employee, site } from "../../documents/fixtures.ts";
import type { Position } from "../../sites/position.ts";
import { at, byMonth, stamped } from "./fixtures.ts";
import {
  approve,
  type BadWeather,
  check,
  clampR,
  correct,
  find,
  newStamp,
  plannedSites,
  planOf,
  prune,
  range,
  relaxed,
  ruleOf,
  type Stamp,
  type StampRequest,
  setPlan,
} from "./index.ts";
import { DAY as DAY_MS, MINUTE } from "./times.ts";

const DAY = "2026-05-28";
const HERE: Position = { lat: 48, lon: 8, src: "osm", at: 0, by: "" };
const here = { lat: 48, lon: 8, acc: 20 };
/** About 2.2 km away. */
const away = { ...here, lat: 48.02 };

function firm() {
  const data = emptyData("bau");
  data.settings.company.geo = HERE;
  // "none" has a radius of 0, which counts as no rule of its own. Site "t" below has no position,
  // so no distance to it can be measured.
  data.employees = [
    employee({ id: "e" }),
    employee({ id: "wide", attRule: { mode: "radius", radius: 2500 } }),
    employee({ id: "free", attRule: { mode: "free" } }),
    employee({ id: "none", attRule: { mode: "radius", radius: 0 } }),
  ];
  data.sites = [site({ id: "s", geo: HERE }), site({ id: "t" })];
  return data;
}

/**
 * Without changes this stamp raises no flag: it lies at the site, is exact and arrives the moment
 * it is made. Each test changes only what it is about.
 */
const stamp = (fields: Partial<Stamp>): Stamp => ({
  ...newStamp({
    emp: "e",
    at: at(DAY, "07:00"),
    st: "site",
    place: "s",
    via: "handy",
    by: "",
    note: "",
  }),
  rx: at(DAY, "07:00"),
  ...here,
  ...fields,
});

// The 2.2 km of `away` lie outside the usual radius but inside 2500 and 3000. Times are tested at
// their edge: 15 minutes of delay pass, the smallest step more is late. "constructor" is a name
// that every plain object inherits, and it must still count as an unknown site.
test.each<[name: string, fields: Partial<Stamp>, flags: string]>([
  ["a good one", {}, ""],
  ["too far away", away, "far"],
  ["a wide rule lets it pass, and says so", { ...away, emp: "wide" }, "wide"],
  ["the rule of its moment counts", { ...away, rule: { radius: 3000, free: false } }, "wide"],
  ["no rule at all", { ...away, acc: 900, emp: "free" }, "nozone"],
  ["not exact", { acc: 151 }, "acc"],
  ["a site that lies nowhere", { site: "t" }, "nocoords"],
  ["a site that isn't there", { site: "constructor" }, "nocoords"],
  ["a start without a place", { st: "start", site: "" }, "nocoords"],
  [
    "a start with a material run",
    { st: "start", site: "s", mode: "material", ...away },
    "matstart",
  ],
  ["without a position", { lat: null, lon: null, acc: null }, "nogps"],
  ["a position that was removed later", { lat: null, lon: null, acc: null, posGone: true }, ""],
  ["an old position", { gpsAt: at(DAY, "06:57") }, "old"],
  ["sent 15 minutes later", { rx: at(DAY, "07:15") }, ""],
  ["sent later than that", { rx: at(DAY, "07:15") + 1 }, "late"],
  ["typed in the office", { via: "buero", lat: null, lon: null, rx: at(DAY, "18:00") }, "manual"],
  ["a refused try tells only why", { ...away, ok: false, why: "far", acc: 900, site: "t" }, "far"],
  [
    "a refused try at a place without position",
    { ...away, ok: false, why: "nocoords" },
    "nocoords",
  ],
])("a stamp is checked: %s", (_, fields, flags) => {
  expect(check(firm(), stamp(fields)).join()).toBe(flags);
});

test("only a day with a plan can be left; the plan goes before appointments", () => {
  const data = firm();
  const flags = (fields: Partial<Stamp> = {}) => check(data, stamp(fields)).join();
  // The appointment runs over two days, so it also covers `DAY`, its last one.
  data.events = [{ ...newEvent(), siteId: "s", empIds: ["e"], date: "2026-05-27", endDate: DAY }];
  expect(flags()).toBe("");
  expect(flags({ site: "t" })).toBe("unplanned,nocoords");
  data.events.push({ ...newEvent(), siteId: "t", empIds: ["e"], date: DAY });
  expect(flags({ site: "t" })).toBe("nocoords");
  // The leave hides both appointments of that day, so even site "s" is now unplanned; a start at
  // the firm is still accepted.
  setPlan(data, "e", DAY, { k: "urlaub" });
  expect(flags()).toBe("unplanned");
  expect(flags({ st: "start", site: "", zone: "firm" })).toBe("");
  // "s" comes from the 27th alone, since the leave covers the 28th. Once the plan is emptied, the
  // appointment at "t" counts again.
  expect([...plannedSites(data, "e", "2026-05-26", DAY)]).toEqual(["s"]);
  data.plan = {};
  expect([...plannedSites(data, "e", "2026-05-26", DAY)]).toEqual(["s", "t"]);
  expect(planOf(data, "constructor", DAY)).toBeNull();

  // A plan for a site that names none says nothing, so it isn't stored and the first appointment
  // of the day answers instead.
  setPlan(data, "e", DAY, { k: "site" });
  expect(data.plan).toEqual({});
  expect(planOf(data, "e", DAY)).toEqual({ k: "site", site: "s", from: "termin" });
});

test("a radius stays within its bounds, and one that says nothing is the firm's", () => {
  // Text that is empty or no number gives 1000, numbers are held between 50 and 50,000, and
  // fractions are rounded.
  expect(["", 10, 60_000, 1234.6, "x"].map(clampR)).toEqual([1000, 50, 50_000, 1235, 1000]);
  const data = firm();
  data.settings.att = { radius: 800 };
  // "free" still carries the firm's 800 although no radius binds it. An employee who doesn't exist
  // gets the firm's rule instead of an error.
  expect(["e", "wide", "free", "none", "gone"].map((id) => ruleOf(data, id))).toEqual([
    { radius: 800, free: false, own: false },
    { radius: 2500, free: false, own: true },
    { radius: 800, free: true, own: true },
    { radius: 800, free: false, own: false },
    { radius: 800, free: false, own: false },
  ]);
  expect(["e", "wide", "free"].map((id) => relaxed(ruleOf(data, id)))).toEqual([false, true, true]);
});

test("a correction keeps what stood there, and moves the stamp into its month", () => {
  const data = { ...firm(), stamps: byMonth(stamped("e", "2026-03-31", ["23:50", "site", "s"])) };
  const [told] = range(data, "2026-03-31", "2026-03-31") as [Stamp];
  // Has to be copied before the correction, which changes `told` itself.
  const old = { at: told.at, st: "site", site: "s" };
  correct(
    data,
    told,
    { at: at("2026-04-01", "00:10"), st: "end", place: "firm" },
    "Maren",
    "vertippt",
  );
  // Twenty minutes carry the stamp over midnight into another month's list, and the old list stays
  // behind empty. The place "firm" becomes a zone and clears the site.
  expect(data.stamps).toMatchObject({
    "2026-03": [],
    "2026-04": [
      { st: "end", site: "", zone: "firm", edits: [{ by: "Maren", why: "vertippt", old }] },
    ],
  });
  expect(find(data, told.id)).toBe(told);
});

test("a correction makes no stamp late or old, and forgets the way to another place", () => {
  const data = firm();
  // Received and located at 07:00. Moved to 06:00 it would look an hour late, and at 09:00 its
  // position two hours old, if the corrected time were compared with these.
  const told = stamp({ ...away, gpsAt: at(DAY, "07:00") });
  const flagsAt = (time: string, place = "s") => {
    correct(data, told, { at: at(DAY, time), st: "site", place }, "Maren", "vertippt");
    return check(data, told).join();
  };
  expect([flagsAt("06:00"), flagsAt("09:00")]).toEqual(["edited,far", "edited,far"]);
  expect(told.dist).toBe(2224);
  // The call stands first because it changes `told`: the 2224 m were measured to "s" and mean
  // nothing for "t".
  expect([flagsAt("09:00", "t"), told.dist]).toEqual(["edited,nocoords", null]);
});

// The place handed over is only the zone, empty or "firm", so the site has to survive from the
// stamp itself.
test.each([
  ["start", ""],
  ["start", "firm"],
  ["material", ""],
] as const)("a material run keeps its site when its time changes: %s %s", (st, zone) => {
  const mode = st === "start" ? "material" : "";
  const run = stamp({ st, site: "s", zone, mode });
  correct(firm(), run, { at: run.at + MINUTE, st, place: zone }, "Maren", "zu früh");
  expect(run).toMatchObject({ st, site: "s", zone, mode });
});

test("a request becomes the stamp that was forgotten", () => {
  const data = firm();
  const request: StampRequest = {
    id: "1",
    emp: "e",
    at: at(DAY, "18:00"),
    rx: at(DAY, "18:01"),
    date: DAY,
    time: "07:30",
    st: "start",
    site: "firm",
    why: "Akku leer",
    status: "offen",
  };
  const made = approve(data, request, "Maren");
  expect(range(data, DAY, DAY)).toEqual([made]);
  // The time comes from `date` and `time`, not from the evening when the request was made. `rx`
  // stays at 18:01, yet the stamp is flagged as a request and not as late.
  expect(made).toMatchObject({
    id: "req-1",
    at: at(DAY, "07:30"),
    rx: request.rx,
    zone: "firm",
    mode: "firm",
    via: "antrag",
    by: "Maren",
    note: "Akku leer",
    flags: ["request"],
  });
  // The request keeps the id of its stamp, so each can be found from the other.
  expect(request).toMatchObject({ status: "ok", by: "Maren", stampId: "req-1" });
});

test("positions go after 90 days, all else after two years, months as a whole", () => {
  const now = at("2026-05-28", "12:00");
  const sent = (days: number) => ({ at: now - days * DAY_MS, ...here });
  const data = firm();
  const days = ["2024-04-30", "2024-05-01", "2026-02-26", "2026-03-02"];
  data.stamps = byMonth(days.flatMap((day) => stamped("e", day, ["07:00", "site", "s", here])));
  data.plan = { "2024-05-27": { e: { k: "firm" } }, "2024-05-28": { e: { k: "firm" } } };
  const reports = [sent(731), sent(91), sent(89)] as BadWeather[];
  data.badWeather = reports;
  // One stamp goes and two lose their position; one planned day goes; one report goes and another
  // loses its position.
  expect(prune(data, now)).toBe(1 + 2 + 1 + 2);
  // The stamp of 1 May 2024 is older than two years but stays, because its month isn't wholly past
  // the limit. 26 February is 91 days back and loses its position, 2 March is 87 and keeps it.
  expect(
    Object.values(data.stamps)
      .flat()
      .map(({ lat, posGone }) => [lat, posGone]),
  ).toEqual([
    [null, true],
    [null, true],
    [48, undefined],
  ]);
  expect(Object.keys(data.plan)).toEqual(["2024-05-28"]);
  // Read through the array made above, so the old report must be taken out of that same array.
  expect(reports.map(({ lat }) => lat)).toEqual([null, 48]);
  // A second run finds nothing left: positions already removed aren't counted again.
  expect(prune(data, now)).toBe(0);
});
