// Turns the weeks of 2,000 appointments of 8 people and two calendars from outside, and opens the plan of 300 sites.

import type { FirmData } from "../../src/core/data/firm.ts";
import type { Kx } from "../../tests/page.ts";
import type { Ratio } from "../bench.ts";
import { openFirm } from "../benchPage.ts";

declare const KX: Kx & {
  util: typeof import("../../src/core/base/dates.ts");
  trades: typeof import("../../src/core/sites/trades.ts");
};
declare const timeOf: typeof import("../benchPage.ts").timeOf;

const TURNING = 50;
const OPENING = 150;
const ROUNDS = 7;

export async function bench(): Promise<Ratio[]> {
  const page = await openFirm();
  // Playwright sends a function as text, so fillPlans and measure see only what the page has and
  // what they are given. They share the page: what the first fills in, the second opens.
  await page.evaluate(fillPlans);
  const [week, plan, diagram] = await page.evaluate(measure, ROUNDS);
  await page.context().browser()?.close();
  return [
    { name: "another week of the calendar, of 50 ms", ratio: week / TURNING, limit: 1 },
    { name: "opening the time plan of all sites, of 150 ms", ratio: plan / OPENING, limit: 1 },
    { name: "opening their diagram, of 150 ms", ratio: diagram / OPENING, limit: 1 },
  ];
}

/** Runs in the page: half of it lies behind today, half before. */
function fillPlans(): void {
  const { db, util, trades } = KX;
  const data = KX.S.data as FirmData;
  const today = util.todayISO();
  const people = data.employees.slice(0, 8).map(({ id }) => id);
  // The days go from 100 before today to 99 after it, ten appointments on each. Of eight people
  // every fourth one takes part, so two per appointment: for i = 1 those at places 3 and 7.
  data.events = Array.from({ length: 2000 }, (_, i) => ({
    ...db.newEvent(),
    id: `e${i}`,
    title: `Einsatz ${i}`,
    date: util.addDays(today, (i % 200) - 100),
    siteId: data.sites[i % data.sites.length]?.id ?? "",
    empIds: people.filter((_, n) => (i + n) % 4 === 0),
  }));
  // One appointment a day in each calendar, from 90 days ago to 309 days ahead.
  data.calFeeds = ["a", "b"].map((id) => ({
    id,
    name: id,
    url: "",
    color: "#8e24aa",
    at: Date.now(),
    error: "",
    events: Array.from({ length: 400 }, (_, i) => ({
      id: `cal:${id}:${i}`,
      uid: "",
      title: "Termin",
      date: util.addDays(today, i - 90),
      endDate: "",
      from: "18:00",
      to: "19:00",
      allDay: false,
      place: "",
      notes: "",
      kind: "extern",
      empIds: [],
      siteId: "",
      customerId: "",
      feed: id,
    })),
  }));
  data.sites.forEach((site, i) => {
    site.status = "aktiv";
    // Four to eight trades per site, as far as there are that many. They start 6 days apart and
    // end 8 days after their start, so neighbours overlap: on the first site one runs from day -60
    // to -52, the next from -54 to -46.
    site.plan = trades.IDS.slice(0, 4 + (i % 5)).map((trade, n) => {
      const from = util.addDays(today, (i % 90) - 60 + n * 6);
      const to = util.addDays(from, 8);
      return { id: `${i}-${n}`, trade, from, to, budget: null, by: "", note: "" };
    });
  });
  KX.session.save();
}

/** The quietest round counts: other programs on the machine only ever add to it. */
async function measure(rounds: number): Promise<[week: number, plan: number, diagram: number]> {
  const rest = () => new Promise((resolve) => setTimeout(resolve, 200));
  // A selector that finds nothing is passed over in silence, so these have to follow the markup of
  // the page.
  const press = (selector: string) => document.querySelector<HTMLElement>(selector)?.click();
  // Each round goes back to the page `before` and lets it settle. Only `run` is timed, so each
  // round starts from the same place.
  const best = async (before: string, run: () => void) => {
    let least = Number.POSITIVE_INFINITY;
    for (let round = 0; round < rounds; round++) {
      KX.app.go(before);
      await rest();
      least = Math.min(least, await timeOf(run));
    }
    return least;
  };
  // The address names today, so each round turns away from the same week instead of wandering on.
  const week = await best(`/termine?v=woche&d=${KX.util.todayISO()}`, () =>
    press(".period-step button:last-child"),
  );
  const open = () => best("/hilfe", () => KX.app.go("/karte"));
  const plan = await open();
  // The last button switches from the time plan to the diagram. The second open() measures the
  // diagram because this choice outlasts the way over the help page, so the plan has to be
  // measured first.
  KX.app.go("/karte");
  press(".gantt-tools .seg button:last-child");
  return [week, plan, await open()];
}
