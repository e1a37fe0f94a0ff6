// What the working-time law asks of a day: breaks and the longest time.

import { hasTimes, minutes, spanOf, type TimeEntry } from "./time.ts";

/** Shorter breaks don't count as rest. */
const LEAST_REST = 15;
const LONGEST_DAY = 600;

export const WARN = {
  overlap: "Die Zeiten überschneiden sich.",
  max10: "Mehr als 10 Stunden Arbeitszeit an einem Tag (§ 3 ArbZG).",
  pause30: "Pause zu kurz: bei mehr als 6 Stunden mindestens 30 Minuten (§ 4 ArbZG).",
  pause45: "Pause zu kurz: bei mehr als 9 Stunden mindestens 45 Minuten (§ 4 ArbZG).",
  pauseLong: "Die Pause ist länger als die Arbeitszeit.",
} as const;

export type Warning = keyof typeof WARN;

/** The usual break between a start and an end, in minutes. */
export function suggestPause(from: unknown, to: unknown): 0 | 30 | 45 {
  const span = spanOf({ from: String(from ?? ""), to: String(to ?? "") });
  const length = span ? span[1] - span[0] : 0;
  if (length > 585) return 45;
  return length > 360 ? 30 : 0;
}

export interface DayCheck {
  /** All in minutes. */
  work: number;
  rest: number;
  need: 0 | 30 | 45;
  warn: Warning[];
}

/** Everything that one person did on one day. */
export function checkDay(entries: readonly TimeEntry[]): DayCheck {
  const warn = new Set<Warning>();
  const work = entries.reduce((sum, entry) => sum + minutes(entry), 0);
  const spans = entries
    .filter(hasTimes)
    .map((entry) => ({ span: spanOf(entry) ?? [0, 0], pause: Number(entry.pause) || 0 }))
    .sort((a, b) => a.span[0] - b.span[0]);

  let rest = 0;
  let until: number | undefined;
  for (const { span, pause } of spans) {
    const [start, end] = span;
    if (pause >= LEAST_REST) rest += pause;
    if (until !== undefined) {
      // From the latest end so far: whoever works through a short entry has no gap behind it.
      const gap = start - until;
      if (gap < 0) warn.add("overlap");
      else if (gap >= LEAST_REST) rest += gap;
    }
    until = Math.max(until ?? 0, end);
  }
  if (spans.some(({ span: [start, end], pause }) => pause >= end - start)) warn.add("pauseLong");
  if (work > LONGEST_DAY) warn.add("max10");

  const need = work > 540 ? 45 : work > 360 ? 30 : 0;
  if (rest < need) warn.add(need === 45 ? "pause45" : "pause30");
  return { work, rest, need, warn: [...warn] };
}
