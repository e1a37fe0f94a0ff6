/*
 * Checks the time plan from the window and its bars up to lanes, the order of sites and the work
 * of subcontractors, then the diagram with its boxes, its file and its text colours. Small
 * factories build phases, sites and boxes, so that a test names just the fields it is about.
 * Wherever the plan depends on the current day, a fixed day is passed in, which keeps the results
 * the same whenever the tests run. Most expectations sit on a border, such as a bar that ends one
 * day before the window, because a change by one day shows there first.
 */
import { expect, test } from "vitest";
import { type Box, ink, layout, toDrawio } from "./diagram.ts";
import type { Phase } from "./phase.ts";
import {
  barOf,
  inLanes,
  monthsOf,
  nextJobs,
  placeOf,
  planned,
  removeSub,
  shownSites,
  spanText,
  windowOf,
} from "./plan.ts";
import { newSite, type Site } from "./site.ts";
import { IDS, T } from "./trades.ts";

/**
 * The start date also serves as the id, so a result can be recognised by its day. The given fields
 * are spread last and win over the defaults.
 */
const phase = (from: string, to: string, fields: Partial<Phase> = {}): Phase => ({
  id: from,
  trade: "maler",
  from,
  to,
  budget: null,
  by: "",
  note: "",
  ...fields,
});
/**
 * Starts from newSite, so fields that a test does not name keep the values of a new site; the
 * given fields come last and win even over the plan.
 */
const site = (plan: Phase[], fields: Partial<Site> = {}): Site => ({
  ...newSite(),
  plan,
  ...fields,
});

test("the window begins two weeks before this one, also across a change of the clocks", () => {
  // The Monday of this week is 2026-03-30. The window has to find it by itself, so the day is
  // deliberately not a Monday.
  const wednesday = "2026-04-01";
  // Two weeks before Monday 2026-03-30 is 2026-03-16, and 13 weeks are 91 days.
  expect(windowOf(13, 0, wednesday)).toEqual({ start: "2026-03-16", days: 91 });
  // A shift moves the window by 28 days whatever its length: -14 + 28 = 14 days after 2026-03-30
  // gives 2026-04-13.
  expect(windowOf(52, 1, wednesday)).toEqual({ start: "2026-04-13", days: 364 });
  const window = windowOf(13, 0, wednesday);
  // The clocks in Europe change on 2026-03-29, a day of 23 hours. The next day must still lie
  // exactly one day further, 14 and not a little less; multiplying by 91 turns the shares of the
  // window back into days.
  expect([placeOf("2026-03-29", window) * 91, placeOf("2026-03-30", window) * 91]).toEqual([
    13, 14,
  ]);
  // The first entry begins with the window, not with its month, and has the 16 days that are left
  // of March. The last one is cut at the end: 91 - 16 - 30 - 31 = 14. The lengths always add up to
  // the days of the window.
  expect(monthsOf(window)).toEqual([
    { day: "2026-03-16", days: 16 },
    { day: "2026-04-01", days: 30 },
    { day: "2026-05-01", days: 31 },
    { day: "2026-06-01", days: 14 },
  ]);
});

test("bars end at the edges of the window, and the shortest is still seen", () => {
  // The window covers 364 days, so its last day is 2027-10-03 and 2027-10-04 is the first day
  // after it.
  const window = { start: "2026-10-05", days: 364 };
  // The last day counts in full, so one day lies inside: 1 / 364 is about 0.0027. That is less
  // than the narrowest width, and the bar is widened to 0.006.
  expect(barOf("2026-01-01", "2026-10-05", window)).toEqual({ left: 0, width: 0.006 });
  // A phase that reaches beyond both edges is cut to the whole window, so the shares stay between
  // 0 and 1.
  expect(barOf("2026-01-01", "2028-01-01", window)).toEqual({ left: 0, width: 1 });
  // The phase ends the day before the window begins. Its end is placed at the start of the next
  // day, which is exactly 0, and 0 already counts as outside.
  expect(barOf("2026-01-01", "2026-10-04", window)).toBeUndefined();
  // The counterpart on the right: the phase begins at 364 / 364 = 1, the first place outside.
  expect(barOf("2027-10-04", "2028-01-01", window)).toBeUndefined();
});

test("work at the same time gets a lane of its own", () => {
  // The plan is out of order on purpose, since lanes only come out right when planned has sorted
  // the phases by their start first.
  const plan = [
    phase("2026-03-10", "2026-03-20"),
    phase("2026-03-01", "2026-03-10"),
    phase("2026-03-11", "2026-03-12"),
    phase("2026-03-21", "2026-03-21"),
  ];
  // Characters from the eighth on are the day of the id. The phase of the 10th starts on the day
  // the first one ends; both work that day, so it needs lane 1. The one of the 11th finds lane 0
  // free, as its end on the 10th lies before it. On the 21st both lanes are free, and the lowest
  // is taken.
  expect(inLanes(planned(site(plan))).map(({ phase, lane }) => [phase.id.slice(8), lane])).toEqual([
    ["01", 0],
    ["10", 1],
    ["11", 0],
    ["21", 0],
  ]);
  // The year is cut from the start even when the two years differ, so the reader sees only that of
  // the end.
  expect(spanText("2026-12-28", "2027-01-05")).toBe("28.12. – 05.01.2027");
});

test("running sites stand first, finished ones last, the latest of them before the others", () => {
  // The sites stand in an order that no expected result has. One running site has no start, and
  // the last one has a status outside the known three; the cast is needed because the type forbids
  // it.
  const sites = [
    site([], { name: "a", status: "fertig", end: "2026-01-01" }),
    site([], { name: "b", status: "fertig", end: "2026-02-01" }),
    site([], { name: "c", status: "aktiv", start: "2026-02-01" }),
    site([], { name: "d", status: "aktiv", start: "" }),
    site([], { name: "e", status: "" as "aktiv" }),
  ];
  // The names are joined to one word, so a single string shows both which sites are there and in
  // what order.
  const names = (...shown: Site["status"][]) =>
    shownSites(sites, new Set(shown))
      .map(({ name }) => name)
      .join("");
  // Running sites come by their start, where a missing one sorts before any date: d, c. The
  // unknown status counts as planned, which puts e in the middle and lets it be found under that
  // status alone. Finished sites come by their end, the latest first: b, a.
  expect([names("aktiv", "geplant", "fertig"), names("geplant")]).toEqual(["dceba", "e"]);
});

test("a subcontractor's next work is known, and falls to the firm when he goes", () => {
  const sub = { id: "x", name: "", trade: "", contact: "", phone: "", email: "", notes: "" };
  // On 2026-03-10 the first phase is over by one day, the second lies ahead, and the one on the
  // other site has its last day. The phase without a subcontractor starts earlier than that one
  // and must not be mistaken for his work.
  const sites = [
    site([
      phase("2026-03-01", "2026-03-09", { by: "x" }),
      phase("2026-05-01", "2026-05-02", { by: "x" }),
    ]),
    site([phase("2026-03-05", "2026-03-10", { by: "x" }), phase("2026-03-01", "2026-03-30")]),
  ];
  // The sites are shared, not copied: removeSub changes the phases in place, and the check at the
  // end reads them through the same array.
  const data = { sites, subs: [sub] };
  // The phase of May is found first, then replaced by the one that began on 2026-03-05, because a
  // last day equal to today still counts and the earlier start wins. This has to be asked before
  // the removal, which empties the field it is looked up by.
  expect(nextJobs(sites, "2026-03-10").get("x")?.phase.id).toBe("2026-03-05");
  // The entries are evaluated from left to right. The first call removes him and reports true; the
  // second no longer finds him and reports false without touching the sites.
  expect([removeSub(data, "x"), removeSub(data, "x")]).toEqual([true, false]);
  // Every phase of both sites now has an empty executor, so the joined text is empty. A single id
  // left behind would show up here.
  expect(sites.flatMap(({ plan }) => plan.map(({ by }) => by)).join("")).toBe("");
});

// ---- The diagram ----

const box = (id: string, exec?: string): Box => ({
  id,
  title: id,
  lines: [],
  ...(exec !== undefined && { exec }),
});
/**
 * The key is what a phase names in exec; the empty key stands for the firm itself. The ids get a
 * prefix, so that they differ from those of sites and phases.
 */
const executors = new Map(["", "x", "y"].map((key) => [key, box(`x-${key}`)]));

test("boxes stand level with what they belong to and never overlap", () => {
  // The smallest whole chain: firm, site, phase and executor. The phase names the empty key, so
  // the work is done by the firm.
  const one = layout(box("firm"), [{ site: box("s"), phases: [box("p", "")] }], executors);
  expect(one).toMatchObject({ width: 1198, height: 122 });
  // Each kind of box has a column of its own, from 24 for the firm to 954 for the executor, and
  // the small differences in y keep all four in one row. The list is complete: the executors x and
  // y, named by no phase, get no box.
  expect(one.nodes.map(({ id, x, y }) => [id, x, y])).toEqual([
    ["firm", 24, 26],
    ["s", 314, 24],
    ["p", 644, 34],
    ["x-", 954, 32],
  ]);

  // Covers three cases at once: an executor named by two phases with another one between them, a
  // second site with an executor of its own, and a phase that names none.
  const groups = [
    { site: box("a"), phases: [box("1", "x"), box("2", ""), box("3", "x")] },
    { site: box("b"), phases: [box("4", "y")] },
    { site: box("c"), phases: [box("n")] },
  ];
  const { nodes, edges } = layout(box("firm"), groups, executors);
  // The executors are the last nodes. They follow the order in which the phases first name them,
  // x, firm, y, and not the order of the map, which begins with the firm. Their places grow
  // downwards, by 70 and 90, so that none covers another.
  expect(nodes.slice(-3).map(({ id, y }) => [id, y])).toEqual([
    ["x-x", 88],
    ["x-", 158],
    ["x-y", 248],
  ]);
  // Each pair is the id of the start and that of the end, written together: "firma" is firm to a,
  // and "1x-x" is phase 1 to the executor x. The edges of the firm to all sites come first; after
  // them each site is followed to its phase and on to the executor.
  expect(edges.slice(0, 5).map(({ from, to }) => from + to)).toEqual([
    "firma",
    "firmb",
    "firmc",
    "a1",
    "1x-x",
  ]);
});

test("the file holds every box and edge, with its texts as texts", () => {
  // One box holds what can damage the file: characters with a meaning in markup, an empty line, a
  // control character that XML 1.0 does not allow, and a line break inside a text.
  const evil = { ...box("s"), title: 'A & "B" <i>', lines: ["", "x\u0001\ny"], dashed: true };
  const model = layout(box("firm"), [{ site: evil, phases: [] }], executors);
  // The entries are all alike, because only their number and the escaping matter here. The const
  // assertion keeps each one a tuple; without it the type would be an array of strings.
  const legend = Array.from({ length: 7 }, () => ["A & B", "#f2c200", "Gelb"] as const);
  // The checks below address lines by their index, so the file must keep one element on one line.
  // A line break from a text that got through unchanged would shift everything after it.
  const lines = toDrawio(model, { name: "<Karte>", legend }).split("\n");
  // The name stands in an attribute and is escaped once.
  expect(lines[1]).toContain('name="&lt;Karte&gt;"><mxGraphModel dx="1284"');
  // The label is HTML inside an XML attribute, so a text is escaped twice: & becomes &amp; for the
  // HTML and then &amp;amp; for the attribute, while the tags of the label itself are escaped
  // once. The empty line leaves no element, the control character is gone, and the line break is
  // written as a character reference.
  expect(lines[5]).toContain(
    'value="&lt;b&gt;A &amp;amp; &quot;B&quot; &amp;lt;i&amp;gt;&lt;/b&gt;&lt;br&gt;&lt;font style=&quot;font-size:11px&quot;&gt;x&#xa;y&lt;/font&gt;"',
  );
  // The mark on the box must reach the style of its cell, here at the end of the other settings.
  expect(lines[5]).toContain("strokeWidth=2;fontSize=12;dashed=1;");
  // Edges refer to boxes by their place among the nodes and not by their own ids: n0 is the firm,
  // n1 the site.
  expect(lines[6]).toContain('source="n0" target="n1"><mxGeometry relative="1"');
  // A legend entry is plain text, not HTML, so its & is escaped just once, unlike that in the
  // title of the box.
  expect(lines[7]).toContain('id="l0" value="A &amp; B"');
  // The total catches a line too many or too few anywhere after the lines checked above, such as a
  // lost legend entry.
  expect(lines.length).toBe(16);
});

test("texts on the colours of all trades read well", () => {
  // The colours are picked from the trades themselves, so the check follows the list that is
  // really used and not a copy of it.
  const hard = IDS.filter((id) => ["#9aa5ae", "#4db5ea", "#f07d18"].includes(T[id].color));
  // The set folds equal answers into one, so a single trade with another text colour makes it
  // differ. If no trade had one of these colours the set would be empty, and the comparison would
  // fail as well.
  expect(new Set(hard.map((id) => ink(T[id].color)))).toEqual(new Set(["#1b2328"]));
  // The counterpart: on these darker colours the text has to be white.
  expect([ink("#3b4048"), ink("#2d5db0"), ink("#b83a2e")]).toEqual(Array(3).fill("#ffffff"));
});
