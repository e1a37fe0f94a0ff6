// Records that all computers change all the time: both changes stay, where each concerns something else.

import { isRecord, stableJSON } from "../../base/records.ts";
import { compare } from "../../base/text.ts";
import { remember } from "../../bills/matching.ts";
import type { NumberRange } from "../../data/settings.ts";
import { allDone, type PhoneAccess } from "../phones/access.ts";

/** Whose value stays where both changed the same. */
export type Side = "local" | "remote";

/** What both began with, what stands here, and what came in. */
type Merge = (before: unknown, own: unknown, other: unknown, prefer: Side) => unknown;

const MERGES: Readonly<Record<string, Merge>> = {
  "g/numbers": mergeNumbers,
  "o/bankSeen": unite,
  "o/calcs": mergeEntries,
  "o/files": mergeEntries,
  "o/gear": mergeEntries,
};

/** The access of a phone: every computer that fetches notes there what the service tells. */
export const isAccess = (path: string) => /^f\/employees\/[^/]+\/mobile$/.test(path);

const mergeOf = (path: string): Merge | undefined => {
  if (isAccess(path)) return mergeAccess;
  return Object.hasOwn(MERGES, path) ? MERGES[path] : undefined;
};

export const isMerged = (path: string) => mergeOf(path) !== undefined;

export function merge(
  path: string,
  before: string | undefined,
  own: string,
  other: string,
  prefer: Side,
): string {
  const values = [before ?? "null", own, other].map((text): unknown => JSON.parse(text));
  return stableJSON(mergeOf(path)?.(values[0], values[1], values[2], prefer));
}

const isSame = (a: unknown, b: unknown) => stableJSON(a) === stableJSON(b);

const pick: Merge = (before, own, other, prefer) => {
  if (isSame(own, before)) return other;
  if (isSame(other, before)) return own;
  return prefer === "local" ? own : other;
};

/** By name, and lists of records by their ids. */
function mergeEntries(before: unknown, own: unknown, other: unknown, prefer: Side): unknown {
  if (!isRecord(own) || !isRecord(other)) return pick(before, own, other, prefer);
  const old = isRecord(before) ? before : {};
  const names = new Set([...Object.keys(other), ...Object.keys(own)]);
  const entries = [...names].map((name) => {
    const parts = [old[name], own[name], other[name]] as const;
    return [
      name,
      (isItems(own[name]) && isItems(other[name]) ? mergeItems : pick)(...parts, prefer),
    ];
  });
  return Object.fromEntries(entries);
}

const isItems = (value: unknown): value is { id: string }[] =>
  Array.isArray(value) && value.every((item) => isRecord(item) && typeof item.id === "string");

function mergeItems(before: unknown, own: unknown, other: unknown, prefer: Side): unknown {
  const [old, mine, theirs] = [before, own, other].map((items) =>
    Object.fromEntries(isItems(items) ? items.map((item) => [item.id, item]) : []),
  );
  const merged = mergeEntries(old, mine, theirs, prefer) as object;
  return Object.values(merged).filter((item) => item !== undefined);
}

type Access = Partial<PhoneAccess>;

/** Nobody has typed any of it, so nobody is asked: what was told to the phone last stays. */
function mergeAccess(before: unknown, own: unknown, other: unknown): unknown {
  const both: readonly Access[] = [own, other].filter(isRecord);
  const [earlier = {}, told = {}] = inOrder(both, ({ pubAt = 0 }) => pubAt);
  const known: Access = isRecord(before) ? before : {};
  // A used invitation leaves no time behind; whoever has the key of before has invited nobody.
  const [last = {}, invited = {}] = inOrder(both, ({ key, createdAt = 0, invite }) => {
    return key === known.key ? 0 : Math.max(createdAt, invite?.at ?? 0);
  });
  if (last.id !== invited.id) return invited;
  const merged = mergeEntries(before, own, other, told === own ? "local" : "remote") as Access;
  const done = allDone(earlier.done, told.done);
  if (done.length > 0) merged.done = done;
  if (last.key === invited.key) return merged;
  // What was told with the key before can't be read by the new phone.
  const { key, old, invite } = invited;
  return { ...merged, key, old, invite, ph: "" };
}

const inOrder = (both: readonly Access[], timeOf: (access: Access) => number) =>
  both.toSorted((a, b) => timeOf(a) - timeOf(b) || compare(stableJSON(a), stableJSON(b)));

function unite(_: unknown, own: unknown, other: unknown): unknown {
  if (!Array.isArray(own) || !Array.isArray(other)) return other;
  const data = { bankSeen: other };
  remember(data, own);
  return data.bankSeen;
}

type Range = Partial<NumberRange>;

/** No number is given out twice: each range goes on behind the highest. */
function mergeNumbers(before: unknown, own: unknown, other: unknown): unknown {
  if (!isRecord(own) || !isRecord(other)) return other;
  const old = isRecord(before) ? before : {};
  const merged: Record<string, unknown> = { ...own, ...other };
  for (const [kind, range] of Object.entries(own)) {
    const theirs = other[kind];
    if (isRecord(range) && isRecord(theirs)) merged[kind] = mergeRange(old[kind], range, theirs);
  }
  return merged;
}

function mergeRange(before: unknown, own: Range, other: Range): Range {
  const merged = mergeEntries(before, own, other, "remote") as Range;
  const nexts: Record<number, number> = {};
  for (const { year = 0, next, earlier } of [own, other]) {
    // Without a new beginning every year there is only one count.
    const counts = merged.yearly ? { ...earlier, [year]: next } : { 0: next };
    for (const [known, count] of Object.entries(counts)) {
      nexts[Number(known)] = Math.max(nexts[Number(known)] ?? 1, Number(count) || 1);
    }
  }
  const year = Math.max(own.year ?? 0, other.year ?? 0);
  if (!merged.yearly) return { ...merged, next: nexts[0], ...(year && { year }) };
  const { [year]: next, ...earlier } = nexts;
  const isFirst = Object.keys(earlier).length === 0;
  return { ...merged, next, year, ...(!isFirst && { earlier }) };
}
