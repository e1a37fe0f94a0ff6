// Records that all computers change all the time: both changes stay, where each concerns something else.

import { isRecord, stableJSON } from "../../base/records.ts";
import { compare } from "../../base/text.ts";
import { remember } from "../../bills/matching.ts";
import type { NumberRange } from "../../data/settings.ts";
import { allDone, type PhoneAccess } from "../phones/access.ts";
import { hash } from "./records.ts";

/** Whose value stays where both changed the same. */
export type Side = "local" | "remote";

/** The signs of a version that all computers had, where its text would take too much room. */
export type Known = ReadonlySet<string>;

/** What both began with, what stands here, and what came in. */
type Merge = (before: unknown, own: unknown, other: unknown, prefer: Side) => unknown;

const MERGES: Readonly<Record<string, Merge>> = {
  "g/numbers": mergeNumbers,
  "o/bankSeen": unite,
  "o/calcs": mergeParts,
  "o/files": mergeParts,
  "o/gear": mergeParts,
};

/** The access of a phone: every computer that fetches notes there what the service tells. */
export const isAccess = (path: string) => /^f\/employees\/[^/]+\/mobile$/.test(path);

/**
 * Records that phones and several people add to at once. Offers, invoices, bills and prices are not among them: they
 * stay what one person wrote.
 */
export const hasParts = (path: string) => /^a\/(customers|employees|sites|vehicles)\//.test(path);

const mergeOf = (path: string): Merge | undefined => {
  if (isAccess(path)) return mergeAccess;
  if (hasParts(path)) return mergeParts;
  return Object.hasOwn(MERGES, path) ? MERGES[path] : undefined;
};

export const isMerged = (path: string) => mergeOf(path) !== undefined;

export function merge(
  path: string,
  before: string | Known | undefined,
  own: string,
  other: string,
  prefer: Side,
): string {
  const first: unknown = typeof before === "string" ? JSON.parse(before) : before;
  return stableJSON(mergeOf(path)?.(first, JSON.parse(own), JSON.parse(other), prefer));
}

type Tree = Record<string, unknown>;

/** Half of one version and half of the other would be wrong. */
const TOGETHER = [
  ["type", "salutation", "title", "firstName", "lastName", "company"],
  ["street", "addressExtra", "zip", "city", "country", "geo"],
  ["start", "end"],
  ["active", "startDate", "endDate"],
  ["iban", "bankName", "bankHolder"],
  ["kind", "payType", "hourlyRate", "monthlySalary", "dailyHours", "vacationDays", "grade"],
  ["taxClass", "childAllowance", "children", "church", "rvExempt", "healthInsurer", "kvZusatz"],
];
const GROUPS = new Map(TOGETHER.flatMap((names) => names.map((name) => [name, names.join("+")])));

function grouped(record: Tree): Tree {
  const parts: Tree = {};
  for (const [name, value] of Object.entries(record)) {
    const group = GROUPS.get(name);
    if (group) parts[group] = { ...(parts[group] as Tree | undefined), [name]: value };
    else parts[name] = value;
  }
  return parts;
}

/** Contacts of a site and the things in a vehicle have no ids: each is known by what it says. */
const nameOf = (item: unknown) =>
  isRecord(item) && typeof item.id === "string" ? item.id : JSON.stringify(item);

const byName = (items: readonly unknown[]) => new Map(items.map((item) => [nameOf(item), item]));

const isItems = (value: unknown): value is unknown[] =>
  Array.isArray(value) && byName(value).size === value.length;

const isEmpty = (value: unknown): boolean =>
  value === undefined ||
  value === null ||
  value === "" ||
  (typeof value === "object" && Object.values(value).every(isEmpty));

/** What is compared was read from texts whose members are in order. */
const signOf = (name: string, part: unknown) => hash(name + JSON.stringify(part));

/** A sign for each field and each entry of a list: enough to tell later what was changed. */
export function signsOf(value: unknown): string[] {
  if (!isRecord(value)) return [];
  return Object.entries(grouped(value)).flatMap(([name, part]) => {
    if (isItems(part)) return part.map((item) => signOf(name, item));
    return isEmpty(part) ? [] : [signOf(name, part)];
  });
}

function mergeParts(before: unknown, own: unknown, other: unknown, prefer: Side): unknown {
  if (!isRecord(own) || !isRecord(other)) return prefer === "local" ? own : other;
  const known: Known = before instanceof Set ? before : new Set(signsOf(before));
  const [mine, theirs] = [grouped(own), grouped(other)];
  const merged: Tree = {};
  for (const name of new Set([...Object.keys(theirs), ...Object.keys(mine)])) {
    const part = mergePart(name, mine[name], theirs[name], (...both) =>
      pick(known, name, ...both, prefer),
    );
    if (name.includes("+")) Object.assign(merged, part);
    else merged[name] = part;
  }
  return merged;
}

type Pick = (own: unknown, other: unknown) => unknown;

function mergePart(name: string, own: unknown, other: unknown, choose: Pick): unknown {
  if (name === "updatedAt") return Math.max(Number(own) || 0, Number(other) || 0);
  if (!Array.isArray(own) && !Array.isArray(other)) return choose(own, other);
  const [mine, theirs] = [own ?? [], other ?? []];
  if (name === "history" && Array.isArray(mine) && Array.isArray(theirs)) {
    // It is only added to.
    const lines = new Map([...theirs, ...mine].map((line) => [stableJSON(line), line]));
    return [...lines.values()].sort((a, b) => a.at - b.at);
  }
  if (!isItems(mine) || !isItems(theirs)) return choose(own, other);
  const [owns, others] = [byName(mine), byName(theirs)];
  return [...new Set([...others.keys(), ...owns.keys()])]
    .map((item) => choose(owns.get(item), others.get(item)))
    .filter((item) => item !== undefined);
}

/** What only one has changed stays so. What one has removed and the other changed stays changed. */
function pick(known: Known, name: string, own: unknown, other: unknown, prefer: Side): unknown {
  if (JSON.stringify(own) === JSON.stringify(other)) return own;
  const isOld = (part: unknown) => !isEmpty(part) && known.has(signOf(name, part));
  if (isOld(own)) return other;
  if (isOld(other)) return own;
  if (isEmpty(other)) return own ?? other;
  if (isEmpty(own)) return other;
  return prefer === "local" ? own : other;
}

const isSame = (a: unknown, b: unknown) => stableJSON(a) === stableJSON(b);

/** Of records that no person fills in: empty counts like anything else. */
function mergeFields(before: unknown, own: Tree, other: Tree, prefer: Side): Tree {
  const old = isRecord(before) ? before : {};
  const names = new Set([...Object.keys(other), ...Object.keys(own)]);
  const fields = [...names].map((name) => {
    if (isSame(own[name], old[name])) return [name, other[name]];
    const isOwn = isSame(other[name], old[name]) || prefer === "local";
    return [name, isOwn ? own[name] : other[name]];
  });
  return Object.fromEntries(fields);
}

type Access = Partial<PhoneAccess>;

/** Nobody has typed any of it, so nobody is asked: what was told to the phone last stays. */
function mergeAccess(before: unknown, own: unknown, other: unknown): unknown {
  if (!isRecord(own) || !isRecord(other)) return own ?? other;
  const both: readonly Access[] = [own, other];
  const [earlier = {}, told = {}] = inOrder(both, ({ pubAt = 0 }) => pubAt);
  const known: Access = isRecord(before) ? before : {};
  // A used invitation leaves no time behind; whoever has the key of before has invited nobody.
  const [last = {}, invited = {}] = inOrder(both, ({ key, createdAt = 0, invite }) => {
    return key === known.key ? 0 : Math.max(createdAt, invite?.at ?? 0);
  });
  if (last.id !== invited.id) return invited;
  const merged = mergeFields(before, own, other, told === own ? "local" : "remote") as Access;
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
  const merged = mergeFields(before, own, other, "remote") as Range;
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
