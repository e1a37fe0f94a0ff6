// Numbers that the service sets aside for this computer, so that no two computers give out the same one.

import { type ISODate, todayISO } from "../../base/dates.ts";
import type { FirmData } from "../../data/firm.ts";
import {
  countFrom,
  firstFree,
  goOnWith,
  type NextNumber,
  nextRunning,
} from "../../data/numbers.ts";
import type { NumberKind } from "../../data/settings.ts";
import type { SyncState } from "./state.ts";

/** So far behind its range a number is from an old pool. */
const OLDEST = 50;
const FEWEST = 2;
const AT_ONCE = 3;
/** No two invoices may ever carry the same number: theirs are there before the first is written. */
const ALWAYS: NumberKind = "rechnung";
/** Under this key stands the number of the computer itself. */
const COMPUTER = "computer";

/** One for each range, and for each year where the range begins anew. */
export function poolKey({ settings }: FirmData, kind: NumberKind, date: ISODate): string {
  return `${kind}:${settings.numbers[kind].yearly ? date.slice(0, 4) : "all"}`;
}

/**
 * Where none is left, an invoice gets one of a series that only this computer writes, such as RE-2027-0015-2. Null: it
 * counts as if it were alone, and so does a computer that has left the others, after the last reserved one.
 */
export function pooled(
  data: FirmData,
  { on, pool }: SyncState,
  kind: NumberKind,
  date: ISODate,
  take: boolean,
): NextNumber | null {
  const range = data.settings.numbers[kind];
  const key = poolKey(data, kind, date);
  const start = nextRunning(range, date);
  const numbers = usable(pool[key], start);
  const reserved = firstFree(data, kind, date, numbers);
  if (take) pool[key] = reserved ? numbers.filter((n) => n > reserved.n) : [];
  const computer = on && kind === ALWAYS && pool[COMPUTER]?.[0];
  const own = () => firstFree(data, kind, date, countFrom(start), `-${computer}`);
  const next = reserved ?? (computer ? own() : null);
  if (take && next) goOnWith(range, Math.max(start, next.n + 1), date);
  return next;
}

const usable = (numbers: readonly number[] = [], next: number) =>
  numbers.filter((n) => n >= next - OLDEST);

export interface Refill {
  key: string;
  /** Numbers below are given out already. */
  min: number;
  count: number;
}

/** What has to be asked for. Other ranges follow once somebody uses them here: what is set aside leaves a gap. */
export function refills(data: FirmData, { pool }: SyncState, date: ISODate = todayISO()): Refill[] {
  const ranges = (Object.keys(data.settings.numbers) as NumberKind[])
    .map((kind) => ({
      kind,
      key: poolKey(data, kind, date),
      min: nextRunning(data.settings.numbers[kind], date),
      count: AT_ONCE,
    }))
    .filter(({ kind, key }) => kind === ALWAYS || pool[key])
    .filter(({ key, min }) => usable(pool[key], min).length < FEWEST);
  return pool[COMPUTER] ? ranges : [{ key: COMPUTER, min: 1, count: 1 }, ...ranges];
}

export function fill({ pool }: SyncState, key: string, from: number, to: number): void {
  const added = Array.from({ length: to - from + 1 }, (_, i) => from + i);
  pool[key] = [...new Set([...(pool[key] ?? []), ...added])].sort((a, b) => a - b);
}
