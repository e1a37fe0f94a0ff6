// Nobody's way is kept for longer than it is needed, and no stamp for longer than the law asks.

import type { FirmData } from "../../data/firm.ts";
import { DAY, dayOf, ymOf } from "./times.ts";

const KEEP_POSITIONS = 90 * DAY;
const KEEP = 730 * DAY;

interface Located {
  at: number;
  lat?: number | null;
  lon?: number | null;
  acc?: number | null;
}

/** Answers how much it has removed. */
export function prune(data: FirmData, now = Date.now()): number {
  const { stamps = {}, plan = {}, stampReqs = [], badWeather = [] } = data;
  const oldest = now - KEEP;
  let changes = removeBefore(stamps, ymOf(oldest)) + removeBefore(plan, dayOf(oldest));
  for (const list of [stampReqs, badWeather] as Located[][]) {
    const kept = list.filter(({ at }) => at >= oldest);
    if (kept.length < list.length) {
      list.splice(0, list.length, ...kept);
      changes++;
    }
  }
  return changes + forgetPositions(data, now);
}

/** Only where people were; answers how often. */
export function forgetPositions(
  { stamps = {}, stampReqs = [], badWeather = [] }: FirmData,
  now = Date.now(),
): number {
  const told = Object.values(stamps)
    .flat()
    .filter((stamp) => forgetPosition(stamp, now));
  for (const stamp of told) stamp.posGone = true;
  const asked = [...(stampReqs as Located[]), ...badWeather];
  return told.length + asked.filter((sent) => forgetPosition(sent, now)).length;
}

/** Months and days sort like their names. */
function removeBefore(byTime: Record<string, unknown>, first: string): number {
  const old = Object.keys(byTime).filter((key) => key < first);
  for (const key of old) delete byTime[key];
  return old.length;
}

function forgetPosition(record: Located, now: number): boolean {
  const { at, lat, lon } = record;
  if (at >= now - KEEP_POSITIONS || ((lat ?? null) === null && (lon ?? null) === null))
    return false;
  Object.assign(record, { lat: null, lon: null, acc: null });
  return true;
}
