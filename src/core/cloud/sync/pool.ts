// Numbers that the service sets aside for this computer, so that no two computers give out the same one.

import { type ISODate, todayISO } from "../../base/dates.ts";
import type { FirmData } from "../../data/firm.ts";
import { firstFree, goOnWith, type NextNumber, nextRunning } from "../../data/numbers.ts";
import type { NumberKind } from "../../data/settings.ts";
import type { SyncState } from "./state.ts";

/** So far behind its range a number is from an old pool. */
const OLDEST = 50;
const FEWEST = 2;

/** One for each range, and for each year where the range begins anew. */
export function poolKey({ settings }: FirmData, kind: NumberKind, date: ISODate): string {
  return `${kind}:${settings.numbers[kind].yearly ? date.slice(0, 4) : "all"}`;
}

/** Null when there is none: then this computer counts by itself. */
export function pooled(
  data: FirmData,
  { pool }: SyncState,
  kind: NumberKind,
  date: ISODate,
  take: boolean,
): NextNumber | null {
  const range = data.settings.numbers[kind];
  const key = poolKey(data, kind, date);
  const numbers = usable(pool[key], nextRunning(range, date));
  const next = firstFree(data, kind, date, numbers);
  if (take) pool[key] = next ? numbers.filter((n) => n > next.n) : [];
  if (take && next) goOnWith(range, Math.max(nextRunning(range, date), next.n + 1), date);
  return next;
}

const usable = (numbers: readonly number[] = [], next: number) =>
  numbers.filter((n) => n >= next - OLDEST);

export interface Refill {
  key: string;
  /** Numbers below are given out already. */
  min: number;
}

/** No two invoices may ever carry the same one: theirs are there before the first is written. */
const ALWAYS: NumberKind = "rechnung";

/** What has to be asked for. Other ranges follow once somebody uses them here: what is set aside leaves a gap. */
export function refills(data: FirmData, { pool }: SyncState, date: ISODate = todayISO()): Refill[] {
  return (Object.keys(data.settings.numbers) as NumberKind[])
    .map((kind) => ({
      kind,
      key: poolKey(data, kind, date),
      min: nextRunning(data.settings.numbers[kind], date),
    }))
    .filter(({ kind, key }) => kind === ALWAYS || pool[key])
    .filter(({ key, min }) => usable(pool[key], min).length < FEWEST);
}

export function fill({ pool }: SyncState, key: string, from: number, to: number): void {
  const added = Array.from({ length: to - from + 1 }, (_, i) => from + i);
  pool[key] = [...new Set([...(pool[key] ?? []), ...added])].sort((a, b) => a - b);
}
