// The firm's data as single records, each under a path, so that computers exchange only what changed:
//
//   g/<section>                        settings
//   t/<month>/<employee>/<day>         hours
//   p/<day>/<employee>                 week plan
//   s/<month>/<id>                     stamps
//   a/<list>/<id>                      a record of a list
//   f/<list>/<id>/<field>              a field of it that travels by itself
//   b/<computer>/<n>                   an entry of the seal chain
//   o/<key>                            anything else, as a whole

import { byId, complete, isRecord, stableJSON } from "../../base/records.ts";
import type { FirmData } from "../../data/firm.ts";
import { completeRecord } from "../../data/migrate.ts";
import { defaultSettings } from "../../data/settings.ts";
import type { SealEntry } from "../../documents/gobd.ts";

/** Of one computer, or worked out from the rest. */
const OWN = new Set([
  "access",
  "calFeeds",
  "cloud",
  "damage",
  "demo",
  "gobd",
  "handedOver",
  "mobile",
  "pdfsLeft",
  "sync",
  "ui",
  "v",
]);

/** These hold records, also while they are empty; of any other list its content tells. */
const LISTS = new Set([
  "badWeather",
  "bills",
  "catalog",
  "contacts",
  "customers",
  "docs",
  "employees",
  "events",
  "insurances",
  "notices",
  "offerCats",
  "reports",
  "sites",
  "stampReqs",
  "subs",
  "vehicles",
]);

/** One computer changes them all the time, while others work on the rest of the record. */
const SPLIT: Readonly<Record<string, readonly string[]>> = { employees: ["mobile"] };

/** The chain of a firm that had only one computer. */
const LEGACY = "legacy";

type Tree = Record<string, unknown>;
type Item = Tree & { id: string };

const splitOf = (list: string) => (Object.hasOwn(SPLIT, list) ? (SPLIT[list] ?? []) : []);
const isItem = (value: unknown): value is Item =>
  isRecord(value) && typeof value.id === "string" && value.id !== "";

/** A change test, no protection: two lanes of 32 bits over the UTF-16 units. */
export function hash(text: string): string {
  let a = 0x811c9dc5;
  let b = 0x01000193 ^ text.length;
  for (let i = 0; i < text.length; i++) {
    const unit = text.charCodeAt(i);
    a = Math.imul(a ^ unit, 0x01000193);
    b = Math.imul(b ^ unit, 0x5bd1e995);
  }
  return `${(a >>> 0).toString(36)}.${(b >>> 0).toString(36)}`;
}

/** Whoever rests in between meets changes of the user: each record is whole, and none that stays is left out. */
export function* recordsOf(data: FirmData): Generator<[path: string, text: string]> {
  for (const [key, value] of Object.entries(data)) {
    if (value === undefined || OWN.has(key)) continue;
    if (key === "settings") yield* leaves("g", value, 1);
    else if (key === "time") yield* leaves("t", value, 3);
    else if (key === "plan") yield* leaves("p", value, 2);
    else if (key === "stamps") yield* stampsOf(value);
    else if (isList(key, value)) yield* itemsOf(key, value);
    else yield [`o/${key}`, stableJSON(value)];
  }
  for (const entry of [...(data.gobd?.chain ?? [])]) yield [sealPath(entry), stableJSON(entry)];
}

function* leaves(path: string, value: unknown, depth: number): Generator<[string, string]> {
  if (value === undefined) return;
  if (depth === 0) yield [path, stableJSON(value)];
  else if (isRecord(value)) {
    for (const [name, part] of Object.entries(value))
      yield* leaves(`${path}/${name}`, part, depth - 1);
  }
}

function* stampsOf(months: Tree): Generator<[string, string]> {
  for (const [month, list] of Object.entries(months)) {
    for (const stamp of Array.isArray(list) ? [...list] : []) {
      if (isItem(stamp)) yield [`s/${month}/${stamp.id}`, stableJSON(stamp)];
    }
  }
}

function* itemsOf(list: string, items: readonly Item[]): Generator<[string, string]> {
  for (const item of items.filter(isItem)) {
    yield [`a/${list}/${item.id}`, stableJSON(withoutSplit(list, item))];
    for (const field of splitOf(list)) {
      const value = item[field];
      if (value !== undefined) yield [`f/${list}/${item.id}/${field}`, stableJSON(value)];
    }
  }
}

function isList(key: string, value: unknown): value is Item[] {
  if (!Array.isArray(value)) return false;
  return LISTS.has(key) || (value.length > 0 && value.every(isItem));
}

function withoutSplit(list: string, item: Item): Tree {
  const fields = splitOf(list);
  if (fields.length === 0) return item;
  return Object.fromEntries(Object.entries(item).filter(([name]) => !fields.includes(name)));
}

const sealPath = ({ dev, n }: SealEntry) => `b/${dev || LEGACY}/${n}`;

/** Null when there is no such record. */
export function read(data: FirmData, path: string): string | null {
  const value = find(data, path);
  return value === undefined ? null : stableJSON(value);
}

function find(data: FirmData, path: string): unknown {
  const [kind, first = "", second = "", third = ""] = path.split("/");
  const all = data as unknown as Tree;
  switch (kind) {
    case "g":
      return at(data.settings, first);
    case "t":
      return at(data.time, first, second, third);
    case "p":
      return at(data.plan, first, second);
    case "s":
      return listAt(data.stamps, first)?.find(({ id }) => id === second);
    case "a": {
      const item = itemAt(all, first, second);
      return item && withoutSplit(first, item);
    }
    case "f":
      return itemAt(all, first, second)?.[third];
    case "b":
      return data.gobd?.chain.find((entry) => sealPath(entry) === path);
    case "o":
      return OWN.has(first) || isList(first, all[first]) ? undefined : all[first];
  }
  return undefined;
}

function at(tree: unknown, ...names: string[]): unknown {
  let value = tree;
  for (const name of names) {
    value = isRecord(value) && Object.hasOwn(value, name) ? value[name] : undefined;
  }
  return value;
}

function listAt(tree: unknown, name: string): Item[] | undefined {
  const list = at(tree, name);
  return Array.isArray(list) ? list : undefined;
}

function itemAt(data: Tree, list: string, id: string): Item | undefined {
  const items = data[list];
  return isList(list, items) ? byId(items, id) : undefined;
}

/** Null deletes the record. */
export function put(data: FirmData, path: string, text: string | null): void {
  const [kind = "", first = "", second = "", third = ""] = path.split("/");
  const all = data as unknown as Tree;
  const value: unknown = text === null ? undefined : JSON.parse(text);
  const root = ROOTS.get(kind);
  if (root) {
    set(treeIn(all, root), [first, second, third].filter(Boolean), value);
    if (kind === "g") completeSection(data, first);
  } else if (kind === "s") putStamp(data, first, second, value);
  else if (kind === "a") putItem(all, first, second, value);
  else if (kind === "b") putSeal(data, path, value as SealEntry | undefined);
  else if (kind === "o" && !OWN.has(first)) set(all, [first], value);
  else if (kind === "f") {
    const item = itemAt(all, first, second);
    if (item) set(item, [third], value);
  }
}

const ROOTS = new Map([
  ["g", "settings"],
  ["t", "time"],
  ["p", "plan"],
]);

/** Not every computer gets a new version of the program on the same day: what an older one leaves out is added. */
function completeSection({ settings }: FirmData, name: string): void {
  const [own, defaults] = [at(settings, name), at(defaultSettings(), name)];
  if (isRecord(own) && isRecord(defaults)) complete(own, defaults);
}

function putStamp(data: FirmData, month: string, id: string, value: unknown): void {
  const months = treeIn(data as unknown as Tree, "stamps");
  setItem(months, month, id, value);
  if (listAt(months, month)?.length === 0) delete months[month];
}

function putItem(data: Tree, list: string, id: string, value: unknown): void {
  const own = itemAt(data, list, id);
  if (own && isRecord(value)) {
    for (const field of splitOf(list)) if (field in own) value[field] ??= own[field];
  }
  setItem(data, list, id, value);
  const item = itemAt(data, list, id);
  if (item) completeRecord(list, item);
}

function treeIn(tree: Tree, name: string): Tree {
  const found = tree[name];
  if (isRecord(found)) return found;
  const made: Tree = {};
  tree[name] = made;
  return made;
}

/** What becomes empty goes with the last value in it. */
function set(tree: Tree, [name = "", ...rest]: readonly string[], value: unknown): void {
  if (rest.length === 0) {
    if (value === undefined) delete tree[name];
    else tree[name] = renewed(tree[name], value);
    return;
  }
  if (value === undefined && !isRecord(tree[name])) return;
  const branch = treeIn(tree, name);
  set(branch, rest, value);
  if (Object.keys(branch).length === 0) delete tree[name];
}

function setItem(tree: Tree, name: string, id: string, value: unknown): void {
  const found = tree[name];
  const items: Item[] = Array.isArray(found) ? found : [];
  if (items !== found && value !== undefined) tree[name] = items;
  const own = byId(items, id);
  if (value === undefined) {
    if (own) items.splice(items.indexOf(own), 1);
  } else if (own) renewed(own, value);
  else items.push(value as Item);
}

/** Screens hold on to what they show: the objects stay, and take the new values over. */
function renewed(own: unknown, value: unknown): unknown {
  if (isRecord(own) && isRecord(value)) {
    for (const name of Object.keys(own)) if (!Object.hasOwn(value, name)) delete own[name];
    for (const [name, part] of Object.entries(value)) own[name] = renewed(own[name], part);
    return own;
  }
  if (Array.isArray(own) && Array.isArray(value) && value.every(isItem)) {
    const itemsById = new Map(own.filter(isItem).map((item) => [item.id, item]));
    const items = value.map((item) => renewed(itemsById.get(item.id), item));
    own.length = 0;
    for (const item of items) own.push(item);
    return own;
  }
  return value;
}

function putSeal(data: FirmData, path: string, entry: SealEntry | undefined): void {
  data.gobd ??= { chain: [], head: "", startedAt: Date.now() };
  const { gobd } = data;
  const place = gobd.chain.findIndex((known) => sealPath(known) === path);
  if (place >= 0) gobd.chain.splice(place, 1);
  if (entry) gobd.chain.splice(place >= 0 ? place : gobd.chain.length, 0, entry);

  const [, dev = ""] = path.split("/");
  let last: SealEntry | undefined;
  for (const known of gobd.chain) {
    if ((known.dev || LEGACY) === dev && known.n > (last?.n ?? 0)) last = known;
  }
  if (dev === LEGACY) gobd.head = last?.link ?? "";
  else gobd.heads = { ...gobd.heads, [dev]: last?.link ?? "" };
}
