// Opens the stamps of 25 people, and lets their hours follow a correction: two years of six stamps a day.

import { addDays, todayISO } from "../../src/core/base/dates.ts";
import type { FirmData } from "../../src/core/data/firm.ts";
import { emptyData } from "../../src/core/data/index.ts";
import { byMonth, stamped } from "../../src/core/staff/attendance/fixtures.ts";
import type { Kx } from "../../tests/page.ts";
import type { Ratio } from "../bench.ts";
import { openFirm } from "../benchPage.ts";
import { fillFirm } from "../firm.ts";

/**
 * Gives each employee a shift for each day, then times two screens and one calculation in the
 * page. `measure` runs there from its source alone, so the number of rounds is handed over and the
 * results come back as a tuple, in the order in which `bench` unpacks them.
 */
declare const KX: Kx & { att: typeof import("../../src/core/staff/attendance/index.ts") };
declare const timeOf: typeof import("../benchPage.ts").timeOf;

const OPENING = 150;
const FOLLOWING = 50;
const ROUNDS = 5;
const DAYS = 730;

export async function bench(): Promise<Ratio[]> {
  // The order matters: the stamps need the employees and the first site that `fillFirm` has put
  // in.
  const page = await openFirm(fillStamps(fillFirm(emptyData("bau"))));
  const [day, week, hours] = await page.evaluate(measure, ROUNDS);
  await page.context().browser()?.close();
  return [
    { name: "opening a day of attendance, of 150 ms", ratio: day / OPENING, limit: 1 },
    { name: "opening a week of attendance, of 150 ms", ratio: week / OPENING, limit: 1 },
    { name: "hours after a corrected stamp, of 50 ms", ratio: hours / FOLLOWING, limit: 1 },
  ];
}

function fillStamps(data: FirmData): FirmData {
  const site = data.sites[0]?.id ?? "";
  // Counts back from today, so the stamps are equally recent whenever this runs: index 0 is today,
  // index 729 lies 729 days back.
  const days = Array.from({ length: DAYS }, (_, i) => addDays(todayISO(), -i));
  // `flatMap` puts the shifts of all employees into one list, which `byMonth` takes as separate
  // arguments: 25 people and 730 days make 18,250.
  const shifts = data.employees.flatMap(({ id }) =>
    days.map((day) =>
      stamped(
        id,
        day,
        ["06:45", "start", "firm"],
        ["07:00", "travel", site],
        ["07:30", "site", site],
        ["12:00", "pause"],
        ["12:45", "resume"],
        ["16:30", "end", "firm"],
      ),
    ),
  );
  data.stamps = byMonth(...shifts);
  return data;
}

/** Runs in the page. The quietest round counts: other programs on the machine only ever add to it. */
async function measure(rounds: number): Promise<[day: number, week: number, hours: number]> {
  // Goes to the help screen before each run, since `run` would otherwise start on the very screen
  // it opens. The wait stays outside `timeOf`.
  const best = async (run: () => void) => {
    let least = Number.POSITIVE_INFINITY;
    for (let round = 0; round < rounds; round++) {
      KX.app.go("/hilfe");
      await new Promise((resolve) => setTimeout(resolve, 200));
      least = Math.min(least, await timeOf(run));
    }
    return least;
  };
  const day = await best(() => KX.app.go("/anwesenheit?tab=tag"));
  const week = await best(() => KX.app.go("/anwesenheit?tab=woche"));
  // Unlike the two screens, this takes the mean of all rounds: five runs that need 200 ms together
  // count as 40. `autoHours` is called directly, without a change of screen.
  const start = performance.now();
  for (let round = 0; round < rounds; round++) KX.att.autoHours(KX.S.data as FirmData);
  return [day, week, (performance.now() - start) / rounds];
}
