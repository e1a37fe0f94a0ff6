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
import type { NumberKind, NumberRange } from "../../data/settings.ts";
import type { SyncState } from "./state.ts";

/** So far behind its range a number is from an old pool. */
const OLDEST = 50;
const FEWEST = 2;
const TYPING = 60_000;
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
  const start = nextRunning(range, date);
  const { reserved, later } = setAside(data, pool, kind, date);
  if (take) pool[poolKey(data, kind, date)] = later;
  const computer = on && kind === ALWAYS && pool[COMPUTER]?.[0];
  const own = () => firstFree(data, kind, date, countFrom(start), `-${computer}`);
  const next = reserved ?? (computer ? own() : null);
  if (take && next) goOnWith(range, Math.max(start, next.n + 1), date);
  return next;
}

/** Whoever signs out of the account himself has left the others, too. */
export function leave({ pool }: SyncState): void {
  delete pool[COMPUTER];
}

/** The first one that can be given out, and those behind it. */
function setAside(data: FirmData, pool: SyncState["pool"], kind: NumberKind, date: ISODate) {
  const range = data.settings.numbers[kind];
  const least = Math.max(nextRunning(range, date) - OLDEST, typedFor(range, date));
  const numbers = (pool[poolKey(data, kind, date)] ?? []).filter((n) => n >= least);
  const reserved = firstFree(data, kind, date, numbers);
  return { reserved, later: reserved ? numbers.filter((n) => n > reserved.n) : [] };
}

/** Below the number that somebody has set, all may stand on paper already. */
const typedFor = ({ typed, yearly }: NumberRange, date: ISODate) =>
  typed && (!yearly || typed.year === Number(date.slice(0, 4))) ? typed.next : 0;

export interface Refill {
  key: string;
  /** Numbers below are given out already. */
  min: number;
  count: number;
}

/**
 * What has to be asked for. Other ranges follow once somebody uses them here: what is set aside leaves a gap. The service
 * never goes back, so a number that somebody is typing waits until he is done, or `isWriting` a document.
 */
export function refills(
  data: FirmData,
  { pool }: SyncState,
  date: ISODate = todayISO(),
  isWriting = false,
): Refill[] {
  const isShort = (kind: NumberKind) => {
    const { typed } = data.settings.numbers[kind];
    if (typed && !isWriting && Math.abs(Date.now() - typed.at) < TYPING) return false;
    const { reserved, later } = setAside(data, pool, kind, date);
    return !reserved || later.length + 1 < FEWEST;
  };
  const ranges = (Object.keys(data.settings.numbers) as NumberKind[])
    .map((kind) => ({ kind, key: poolKey(data, kind, date) }))
    .filter(({ kind, key }) => (kind === ALWAYS || pool[key]) && isShort(kind))
    .flatMap(({ kind, key }) => {
      const start = nextRunning(data.settings.numbers[kind], date);
      // A pattern without the running number may have none.
      const free = firstFree(data, kind, date, countFrom(start));
      return free ? [{ key, min: free.n, count: AT_ONCE }] : [];
    });
  return pool[COMPUTER] ? ranges : [{ key: COMPUTER, min: 1, count: 1 }, ...ranges];
}

export function fill({ pool }: SyncState, key: string, from: number, to: number): void {
  const added = Array.from({ length: to - from + 1 }, (_, i) => from + i);
  pool[key] = [...new Set([...(pool[key] ?? []), ...added])].sort((a, b) => a - b);
}
