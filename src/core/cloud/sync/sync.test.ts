/*
 * Plays the exchange between the computers of one firm without any network: a firm is taken apart
 * into paths and texts, changed, and put together again. Where two computers meet, a test hands
 * ops made by hand, or taken from a copied firm, to receive, then looks at the data and at the
 * conflicts left in the sync state. Merging, number ranges, drafts with one number and parted seal
 * chains are tried on their own as well. Order counts within a test, since most of them go on with
 * the same data and sync state from step to step.
 */
import { afterEach, expect, test } from "vitest";
import { stableJSON } from "../../base/records.ts";
import type { FirmData } from "../../data/firm.ts";
import { emptyData } from "../../data/index.ts";
import type { Doc } from "../../documents/doc.ts";
import { customer, employee, invoice, offer } from "../../documents/fixtures.ts";
import { setDevice, sweep, verify } from "../../documents/gobd.ts";
import type { Site } from "../../sites/site.ts";
import type { Employee } from "../../staff/employee.ts";
import { newAccess, newPhones } from "../phones/access.ts";
import { changes, receive, takeOther } from "./changes.ts";
import { merge } from "./merge.ts";
import { fill, pooled, refills } from "./pool.ts";
import { hash, put, read, recordsOf } from "./records.ts";
import { partDrafts, renumber } from "./renumber.ts";
import { partSeals } from "./seals.ts";
import { keep } from "./spread.ts";
import { type Conflict, newSync, type SyncState } from "./state.ts";

// The device is set by a call and is no part of the data that a test builds, so it is put back
// before the next test begins.
afterEach(() => setDevice(""));

/**
 * Lies in the year of the ranges and numbers used below, such as rechnung:2026. A day of another
 * year asks for another range, as the pool test shows with 2027-01-02.
 */
const DAY = "2026-05-04";
/**
 * Does nothing and returns at once, for the third argument of changes. The merge test has a
 * variable of the same name that hides this one.
 */
const rest = () => undefined;

test("records carry the hash that all computers agree on", () => {
  // A literal value on purpose: hashes are stored in the base of each computer and travel with an
  // op as the version it replaces. If the calculation changed, equal records would look different
  // to computers that still have the old hashes.
  expect(hash("abc")).toBe("7aigaz.x8u780");
});

/**
 * Paths of different shapes, each with a value to write there. The first letter chooses the place:
 * g leads into the settings, a to an entry of a list by its id, f to one field of such an entry, b
 * to a seal by chain and number, o to a field of the firm itself.
 */
const PATHS: [path: string, value: unknown][] = [
  ["g/bank", { bic: "", holder: "", iban: "DE1", name: "" }],
  ["t/2026-05/e1/4", 8],
  ["p/2026-05-04/e1", { k: "firm" }],
  ["s/2026-05/s1", { id: "s1", at: 1 }],
  ["a/customers/c1", { id: "c1", company: "Quitte" }],
  ["f/employees/e1/mobile", { role: "lead" }],
  ["b/legacy/1", { n: 1, link: "x" }],
  ["b/b7/1", { n: 1, dev: "b7", link: "y" }],
  ["o/bankSeen", ["k1"]],
];

test("each record goes into a firm and out of it again, and leaves nothing empty behind", () => {
  // The path f/employees/e1/mobile writes into an employee, so e1 has to exist before the loop
  // comes to it.
  const data = { ...emptyData(), employees: [{ id: "e1" } as Employee] };
  const before = new Map(recordsOf(data));
  for (const [path, value] of PATHS) {
    put(data, path, JSON.stringify(value));
    expect(JSON.parse(read(data, path) ?? "")).toEqual(value);
  }
  // An empty firm has records of its own, such as the groups of its settings, so the list may hold
  // more than the paths written here.
  expect([...recordsOf(data)].map(([path]) => path)).toEqual(
    expect.arrayContaining(PATHS.map(([path]) => path)),
  );
  // Writing a seal moves the head of its chain along: the entry without a dev sets head to its
  // link x, the one of b7 sets heads.b7 to y. Without that, the next seal would not follow on the
  // one that came in.
  expect([data.gobd?.head, data.gobd?.heads]).toEqual(["x", { b7: "y" }]);
  // Null deletes a record. The bank belongs to the settings, which an empty firm has too, so it
  // gets its former text back instead of being deleted.
  for (const [path] of PATHS)
    put(data, path, path === "g/bank" ? (before.get(path) ?? null) : null);
  expect(new Map(recordsOf(data))).toEqual(before);
  // A month or day left without entries has no path of its own, so comparing records would not
  // show it. That is why the containers themselves are looked at.
  expect([data.time, data.stamps, data.plan]).toEqual([{}, {}, {}]);
});

test("what belongs to one computer neither leaves it nor comes in", () => {
  const access = { users: {}, recovery: "own" };
  const own = {
    access,
    sync: newSync(),
    mobile: newPhones(),
    pdfsLeft: [],
    handedOver: ["d1"],
  };
  const data: FirmData = { ...emptyData(), ...own };
  const paths = [...recordsOf(data)].map(([path]) => path);
  // The pattern is anchored for o/ui and o/v, so that a field which merely begins with these
  // letters is not taken for one of them.
  expect(
    paths.filter((path) => /access|sync|mobile|pdfsLeft|handed|^o\/ui|^o\/v$/.test(path)),
  ).toEqual([]);
  put(data, "o/access", `{"users":{},"recovery":"foreign"}`);
  // Compares the object itself and not its content: even an equal copy put in its place would
  // fail.
  expect(data.access).toBe(access);
});

test("what a computer with an older version of the program writes is completed", () => {
  const data = emptyData();
  put(data, "a/sites/s1", `{"id":"s1","name":"Dach"}`);
  put(data, "g/bank", `{"iban":"DE1"}`);
  // Neither photos nor costs stood in the text that came in, nor bic in that of the bank. They are
  // filled in on writing, so that code which goes through these lists finds an empty one instead
  // of nothing.
  expect(data.sites[0]).toMatchObject({ name: "Dach", photos: [], costs: [] });
  expect(data.settings.bank).toMatchObject({ iban: "DE1", bic: "" });
});

test("an open dialog keeps its record, and a phone its access", () => {
  const data = emptyData();
  const employee = { id: "e1", firstName: "Ute", mobile: { role: "lead" } } as unknown as Employee;
  data.employees.push(employee);
  put(data, "a/employees/e1", `{"id":"e1","firstName":"Uta"}`);
  // The incoming text is written into the object that is already there, so whoever holds a
  // reference to it sees the new name. The phone has a path of its own, f/employees/e1/mobile; its
  // absence from the employee's text therefore doesn't count as a deletion.
  expect(data.employees[0]).toBe(employee);
  expect(employee).toEqual({ id: "e1", firstName: "Uta", mobile: { role: "lead" } });
});

/**
 * The letter is the id and the digit the version: a1 and a2 are the same entry before and after a
 * change, b1 is another one.
 */
const entries = (...names: string[]) => names.map((name) => ({ id: name.slice(0, 1), name }));

/**
 * Before is the version both sides began with, null where none is known. In the row of the site, a
 * was changed here only and becomes a2; b was removed here and c there, each untouched by the
 * other side, so both go; d was removed here but changed there, so d2 stays; e is new and comes
 * in. A removal thus holds only against an entry that the other side left alone.
 */
const MERGES: [
  name: string,
  path: string,
  before: unknown,
  own: unknown,
  other: unknown,
  merged: unknown,
][] = [
  [
    "of one year the higher number counts, and a new pattern stays",
    "g/numbers",
    { kunde: { pattern: "K", year: 2026, yearly: true, next: 5 } },
    { kunde: { pattern: "KD", year: 2026, yearly: true, next: 7 } },
    { kunde: { pattern: "K", year: 2026, yearly: true, next: 6 } },
    { kunde: { pattern: "KD", year: 2026, yearly: true, next: 7 } },
  ],
  [
    "the later year goes on with its own count",
    "g/numbers",
    null,
    { kunde: { year: 2026, yearly: true, next: 88 } },
    { kunde: { year: 2027, yearly: true, next: 3 } },
    { kunde: { year: 2027, yearly: true, next: 3, earlier: { 2026: 88 } } },
  ],
  [
    "a range without years never falls back",
    "g/numbers",
    null,
    { kunde: { year: 2026, yearly: false, next: 1088 } },
    { kunde: { year: 2027, yearly: false, next: 1001 } },
    { kunde: { year: 2027, yearly: false, next: 1088 } },
  ],
  ["bank bookings are united", "o/bankSeen", null, ["a", "b"], ["a", "c"], ["a", "c", "b"]],
  [
    "files by document",
    "o/files",
    { a: "1", b: "1" },
    { a: "2", b: "1" },
    { a: "1", c: "1" },
    { a: "2", c: "1" },
  ],
  [
    "clothing by request",
    "o/gear",
    {
      requests: [
        { id: "a", no: 1 },
        { id: "b", no: 1 },
      ],
    },
    {
      requests: [
        { id: "a", no: 2 },
        { id: "b", no: 1 },
      ],
    },
    {
      requests: [
        { id: "a", no: 1 },
        { id: "b", no: 3 },
        { id: "c", no: 1 },
      ],
    },
    {
      requests: [
        { id: "a", no: 2 },
        { id: "b", no: 3 },
        { id: "c", no: 1 },
      ],
    },
  ],
  [
    "of a site what each has entered, changed and removed, and what one removed while the other changed it",
    "a/sites/s1",
    {
      id: "s1",
      name: "Dach",
      notes: "",
      customerId: null,
      costs: entries("a1", "b1", "c1", "d1"),
      updatedAt: 1,
    },
    {
      id: "s1",
      name: "Bad",
      notes: "",
      customerId: null,
      costs: entries("a2", "c1"),
      updatedAt: 3,
    },
    {
      id: "s1",
      name: "Dach",
      notes: "Tor",
      customerId: null,
      costs: entries("a1", "b1", "d2", "e1"),
      updatedAt: 2,
    },
    {
      id: "s1",
      name: "Bad",
      notes: "Tor",
      customerId: null,
      costs: entries("a2", "d2", "e1"),
      updatedAt: 3,
    },
  ],
  [
    "of a vehicle all that was told of it, and what was put into it and taken out",
    "a/vehicles/v1",
    { equipment: ["Seil", "Axt"], history: [{ at: 1, ev: "a" }] },
    { equipment: ["Seil"], history: [1, 4].map((at) => ({ at, ev: "a" })) },
    { equipment: ["Seil", "Axt", "Zange"], history: [1, 3].map((at) => ({ at, ev: "a" })) },
    { equipment: ["Seil", "Zange"], history: [1, 3, 4].map((at) => ({ at, ev: "a" })) },
  ],
  [
    "of a phone what it was told last",
    "f/employees/e1/mobile",
    { lastSeen: 1, ph: "a", pubAt: 1, role: "" },
    { lastSeen: 3, ph: "b", pubAt: 3, role: "" },
    { lastSeen: 2, ph: "c", pubAt: 2, role: "lead" },
    { lastSeen: 3, ph: "b", pubAt: 3, role: "lead" },
  ],
  [
    "what both have taken of a phone",
    "f/employees/e1/mobile",
    { pubAt: 1, done: [["a", "1"]] },
    {
      pubAt: 2,
      done: [
        ["a", "1"],
        ["b", "2"],
      ],
    },
    {
      pubAt: 3,
      done: [
        ["a", "1"],
        ["c", "3"],
      ],
    },
    {
      pubAt: 3,
      done: [
        ["a", "1"],
        ["b", "2"],
        ["c", "3"],
      ],
    },
  ],
  [
    "the key of a new phone, which was told nothing yet",
    "f/employees/e1/mobile",
    { id: "m", key: "k", old: [], invite: null, ph: "a", pubAt: 1 },
    { id: "m", key: "l", old: ["k"], invite: { at: 5 }, ph: "b", pubAt: 5 },
    { id: "m", key: "k", old: [], invite: null, ph: "c", pubAt: 6 },
    { id: "m", key: "l", old: ["k"], invite: { at: 5 }, ph: "", pubAt: 6 },
  ],
  [
    "the key of a new phone, which has used its invitation, and not that of the one before",
    "f/employees/e1/mobile",
    { id: "m", key: "y", old: [], createdAt: 1, invite: { at: 3 }, ph: "a", pubAt: 3 },
    { id: "m", key: "x", old: ["y"], createdAt: 1, invite: null, ph: "b", pubAt: 5 },
    { id: "m", key: "y", old: [], createdAt: 1, invite: { at: 3 }, ph: "c", pubAt: 6 },
    { id: "m", key: "x", old: ["y"], createdAt: 1, invite: null, ph: "", pubAt: 6 },
  ],
  [
    "a phone that was locked and set up anew",
    "f/employees/e1/mobile",
    { id: "m", key: "k", createdAt: 1, pubAt: 1 },
    { id: "m", key: "k", createdAt: 1, pubAt: 1, gone: true },
    { id: "n", key: "l", createdAt: 2, pubAt: 2 },
    { id: "n", key: "l", createdAt: 2, pubAt: 2 },
  ],
];

test.each(MERGES)("%s", (_, path, before, ...rest) => {
  const [own, other, merged] = rest;
  const text = JSON.stringify;
  const both = (mine: unknown, theirs: unknown) =>
    JSON.parse(merge(path, text(before), text(mine), text(theirs), "local"));
  expect(both(own, other)).toEqual(merged);
  // Two computers merge the same pair from opposite sides, and have to come to the same record or
  // they would send each other corrections. Bank bookings are left out because the order of their
  // list depends on the side: here a, c, b.
  if (path !== "o/bankSeen") expect(both(other, own)).toEqual(merged);
});

test("whoever was changed here meanwhile stays, and the other version waits in the list", () => {
  const data = { ...emptyData(), customers: [customer({ id: "c1", company: "hier" })] };
  // Joined, but with an empty base: nothing tells which version came first, so a differing record
  // counts as changed on both sides.
  const sync = { ...newSync(), joined: true };
  const from = { at: 5, dev: "b", prefer: "local" } as const;
  const v = JSON.stringify({ id: "c1", company: "dort" });
  expect(receive(data, sync, { p: "a/customers/c1", v }, from)).toBe(false);
  expect(sync.conflicts).toMatchObject([{ kept: "local", other: v, at: 5, dev: "b" }]);
  // Their next version replaces the one before; a deletion is a version too.
  receive(data, sync, { p: "a/customers/c1", v: null }, from);
  // toMatchObject wants lists of equal length, so this also proves that the deletion took the
  // place of the earlier entry instead of standing beside it.
  expect(sync.conflicts).toMatchObject([{ kept: "local", other: null }]);
  expect(data.customers[0]?.company).toBe("hier");
  // The list doesn't grow for ever, but what this computer had before it joined is nowhere else.
  const [one] = sync.conflicts as [Conflict];
  const old = (kept: Conflict["kept"]) => Array.from({ length: 300 }, () => ({ ...one, kept }));
  sync.conflicts = [...old("local"), ...old("remote")];
  receive(data, sync, { p: "a/customers/c1", v }, from);
  // The list is cut to 500 entries, but not evenly: all 300 whose own version gave way to the
  // firm's remain, which leaves room for 200 of the others. Dropping one of the former would lose
  // the last copy of what was here.
  expect(Map.groupBy(sync.conflicts, ({ kept }) => kept).get("remote")).toHaveLength(300);
  expect(sync.conflicts).toHaveLength(500);
  // Whoever joins takes the firm's.
  receive(data, newSync(), { p: "a/customers/c1", v }, { ...from, prefer: "remote" });
  expect(data.customers[0]?.company).toBe("dort");
});

test("nobody is asked where both computers came to the same, or heard the same of a customer", () => {
  const online = { id: "l1", key: "", sentAt: 1, expiresAt: 9, hash: "", viewedAt: 2 };
  const answer = { kind: "accept", at: 3, name: "", note: "", strokes: null, hash: "", ua: "" };
  const first = offer({ id: "o1", status: "offen" });
  // A deep copy, so that a version written into the data can't change the next one through a
  // shared object. The fields come last and may replace online, status and history.
  const version = (views: number, fields: Partial<Doc> = {}): Doc =>
    structuredClone({ ...first, online: { ...online, views, answer: null }, ...fields });
  // The answer brings a new status and an event in the history. betterTold leaves both out when it
  // compares, so this still counts as the same offer, only with more known about it.
  const accepted = (views: number) =>
    version(views, {
      status: "angenommen",
      online: { ...online, views, answer } as Doc["online"],
      history: [{ at: 3, ev: "online-accept", by: "Kunde", info: "" }],
    });
  // Lets the versions arrive one after the other with the same sync state, and returns status,
  // views and the number of conflicts.
  const meet = (own: Doc, ...theirs: Doc[]) => {
    const data = { ...emptyData(), docs: [own] };
    const sync = { ...newSync(), joined: true, dev: "a" };
    for (const doc of theirs) {
      const op = { p: "a/docs/o1", v: stableJSON(doc) };
      receive(data, sync, op, { at: 5, dev: "b", prefer: "local" });
    }
    return [data.docs[0]?.status, data.docs[0]?.online?.views, sync.conflicts.length];
  };
  // The answer weighs more than any number of views: accepted with 2 views stays against 1 and
  // even against 3 without an answer, and gives way only to accepted with 3.
  expect(meet(accepted(2), version(1), version(3), accepted(3))).toEqual(["angenommen", 3, 0]);
  // For the same reason the version with the answer wins here, although the views fall from 2 to
  // 1.
  expect(meet(version(2), accepted(1))).toEqual(["angenommen", 1, 0]);
  const changed = version(1, { subject: "Dach" });
  // A subject that somebody typed makes the two differ in more than what the service told, so
  // betterTold returns nothing and the own version stays with a conflict.
  expect(meet(changed, version(1))).toEqual(["offen", 1, 1]);
  // The other one has changed it in the same way since.
  expect(meet(changed, version(1), structuredClone(changed))).toEqual(["offen", 1, 0]);
});

test("a phone that another computer has locked stays locked, and nobody is asked", () => {
  const mobile = { ...newAccess({ role: "", id: "m", key: "k", invite: null }), lastSeen: 9 };
  const data = { ...emptyData(), employees: [employee({ id: "e1", mobile })] };
  const sync = { ...newSync(), joined: true };
  const p = "f/employees/e1/mobile";
  // The phone here doesn't have this hash, so it counts as changed since, while the op names the
  // same hash as the version it replaces. For other records that would be a conflict; a locked
  // phone goes regardless, or a change as small as lastSeen would open it again.
  keep(sync.base, p, "older");
  receive(data, sync, { p, v: null, b: "older" }, { at: 5, dev: "b", prefer: "local" });
  expect([data.employees[0]?.mobile, sync.conflicts]).toEqual([undefined, []]);
});

test("both versions of a merged record can be had, and what came later stays", () => {
  const gear = (...names: string[]) =>
    JSON.stringify({ items: names.map((name, i) => ({ id: `${i}`, name })) });
  // Reads data only when called, which is why it may stand before the declaration.
  const names = () => data.gear?.items.map(({ name }) => name);
  const data: FirmData = emptyData();
  const sync = { ...newSync(), joined: true };
  const from = { at: 5, dev: "b", prefer: "local" } as const;
  put(data, "o/gear", gear("Hose hier", "Helm", "Jacke"));
  receive(data, sync, { p: "o/gear", v: gear("Hose dort", "Helm", "Jacke") }, from);
  // The other computer goes on with what it knows.
  put(data, "o/gear", gear("Hose hier", "Helm hier", "Jacke"));
  receive(data, sync, { p: "o/gear", v: gear("Hose dort", "Helm dort", "Jacke") }, from);
  put(data, "o/gear", gear("Hose hier", "Helm hier", "Weste"));
  // Each arrival put one item in question, first the trousers and then the helmet, and each got an
  // entry of its own. The jacket was changed only here and is in neither.
  expect(sync.conflicts).toHaveLength(2);
  for (const conflict of sync.conflicts) takeOther(data, conflict);
  // Taking the other version exchanges just the items that were in question. Had the whole text
  // been put back, the later change from Jacke to Weste would be lost.
  expect(names()).toEqual(["Hose dort", "Helm dort", "Weste"]);
});

test("only what two computers changed of one site is asked, and never half of it is taken", () => {
  const data = emptyData();
  const first = { id: "s1", street: "Weg 1", city: "Ulm", photos: entries("a1") };
  // Each op carries the whole site: whatever the fields don't name arrives as it was in first,
  // also the street.
  const arrive = (sync: SyncState, fields: object) => {
    const op = { p: "a/sites/s1", v: stableJSON({ ...first, ...fields }) };
    receive(data, sync, op, { at: 5, dev: "b", prefer: "local" });
  };
  const sync = { ...newSync(), joined: true, dev: "a" };
  // The first arrival creates the site and leaves in the sync state what both sides began with.
  // The later merges compare against that.
  arrive(sync, {});
  const [site] = data.sites as [Site];
  site.street = "Weg 2";
  arrive(sync, { photos: entries("a1", "b1") });
  // The arriving street is still Weg 1 as at the beginning, so only this computer has changed it
  // and Weg 2 stays. The new photo comes in beside it.
  expect([site.street, site.photos.length, sync.conflicts]).toEqual(["Weg 2", 2, []]);
  arrive(sync, { photos: entries("a1", "b1", "c1"), city: "Bonn" });
  // Street and city are one address. The street was changed here and the city there, so mixing
  // them would give Weg 2 in Bonn, a place nobody entered. The own address stays whole, while the
  // third photo is still taken.
  expect([site.street, site.city, site.photos.length]).toEqual(["Weg 2", "Ulm", 3]);
  // The next version of the same place is enough; a photo alone adds nothing to the list.
  arrive(sync, { photos: entries("a1"), city: "Köln" });
  arrive(sync, { photos: entries("a1", "d1"), city: "Köln" });
  expect(sync.conflicts).toHaveLength(1);
  site.name = "Dach";
  takeOther(data, sync.conflicts[0] as Conflict);
  // The address comes over as a whole, street and city together. The name was entered after the
  // conflict arose and wasn't in question, so it stays.
  expect(site).toMatchObject({ street: "Weg 1", city: "Köln", name: "Dach" });
  expect(site.photos).toEqual(entries("a1", "d1"));

  // Where nobody knows what both began with, one version stays whole and the other waits, however often it changes.
  const late = { ...newSync(), joined: true, dev: "a" };
  // This sync state is new and knows no common version, so nothing can be merged. The second
  // arrival replaces the first in the list.
  for (const name of ["Bad", "Tor"]) arrive(late, { name, photos: entries("e1") });
  expect([site.name, site.photos.length, late.conflicts.length]).toEqual(["Dach", 2, 1]);
  expect(late.conflicts[0]?.other).toContain("Tor");
  // Whatever the answer, no photo goes: neither one that only this version had, nor one that has come since.
  (site.photos as unknown[]).push(...entries("f1"));
  takeOther(data, late.conflicts[0] as Conflict);
  // The answer brings the other name, but the photos are united: first e1 of the other version,
  // then a1 and d1, which were here already, and f1, which was added after the conflict.
  expect(site).toMatchObject({ name: "Tor", photos: entries("e1", "a1", "d1", "f1") });
});

test("an invoice without its seal waits for the next save", async () => {
  const data = { ...emptyData(), docs: [invoice({ status: "offen", number: "RE-1" })] };
  // A new sync state each time has no base, so every record counts as changed. If the invoice is
  // missing, it is held back for want of a seal, not because it was sent before.
  const sent = async () => (await changes(data, newSync(), rest)).map(({ p }) => p);
  expect(await sent()).not.toContainEqual(expect.stringMatching(/^a.docs/));
  sweep(data);
  expect(await sent()).toContainEqual(expect.stringMatching(/^a.docs/));
});

test("a computer gives out its own numbers, and none that a record has", () => {
  const data = emptyData();
  Object.assign(data.settings.numbers.rechnung, { next: 60, year: 2026 });
  const sync = { ...newSync(), on: true };
  // The number of the computer itself is asked for first, then the range of the year, beginning
  // with the next number of the settings.
  const [computer, first] = refills(data, sync, DAY);
  expect([computer, first]).toMatchObject([{ count: 1 }, { key: "rechnung:2026", min: 60 }]);
  fill(sync, "rechnung:2026", 57, 59);
  // A number far behind the others, put in front because the pool is ascending. It must be passed
  // over, not given out.
  sync.pool["rechnung:2026"]?.unshift(9);
  data.docs.push(invoice({ number: "RE-2026-0057" }));
  const take = (date: string) => pooled(data, sync, "rechnung", date, true)?.n;
  // The pool holds 9, 57, 58 and 59. The 9 lies far behind and 57 is on an invoice, so 58 and 59
  // are given out; after that the pool is empty and, without a number of its own, the computer
  // gets none.
  expect([take(DAY), take(DAY), take(DAY)]).toEqual([58, 59, undefined]);
  expect(data.settings.numbers.rechnung.next).toBe(60);
  // From then on in a series of its own.
  fill(sync, computer?.key ?? "", 2, 2);
  const next = (isTaken: boolean) => pooled(data, sync, "rechnung", DAY, isTaken)?.num;
  // With false the number is only looked at, so the same one comes again; with true it is used up.
  // The ending 2 is the number of this computer, which keeps its series apart from those that
  // others count from 60 on.
  expect([next(false), next(true), next(true)]).toEqual([
    "RE-2026-0060-2",
    "RE-2026-0060-2",
    "RE-2026-0061-2",
  ]);
  expect(pooled(data, sync, "angebot", DAY, false)).toBeNull();
  expect(pooled(data, { ...sync, on: false }, "rechnung", DAY, false)).toBeNull();
  // Numbers that the others have left far behind are none.
  fill(sync, "rechnung:2026", 60, 62);
  data.settings.numbers.rechnung.next = 200;
  // With the next number at 200, the 60 to 62 set aside are of no use any more, and a new range is
  // asked for from 200 on.
  expect(refills(data, sync, DAY)).toMatchObject([{ key: "rechnung:2026", min: 200 }]);
  // A new year begins anew.
  expect(refills(data, sync, "2027-01-02")).toMatchObject([{ key: "rechnung:2027", min: 1 }]);
  fill(sync, "rechnung:2027", 1, 3);
  // Taking the first number of 2027 also moves the settings to that year.
  expect([take("2027-01-02"), data.settings.numbers.rechnung.year]).toEqual([1, 2027]);
  // Whoever sets the next number has written those before it elsewhere.
  const typed = { next: 20, year: 2027, at: Date.now() };
  Object.assign(data.settings.numbers.rechnung, { next: 20, typed });
  // While the typed number is fresh, nothing is asked for unless the caller insists with the last
  // argument.
  expect(refills(data, sync, "2027-01-03")).toEqual([]);
  expect(refills(data, sync, "2027-01-03", true)).toMatchObject([{ min: 20 }]);
  // The settings hold this same object, so changing it here makes the typed number an old one
  // there, and the range is asked for without insisting.
  typed.at = 0;
  expect(refills(data, sync, "2027-01-03")).toMatchObject([{ key: "rechnung:2027", min: 20 }]);
  fill(sync, "rechnung:2027", 20, 21);
  expect(pooled(data, sync, "rechnung", "2027-01-03", false)?.n).toBe(20);
  // A computer that counted without the others has used what was set aside here.
  data.docs.push(...[20, 21].map((n) => invoice({ number: `RE-2027-00${n}` })));
  // Both numbers set aside, 20 and 21, now stand on invoices, so the range counts as empty and the
  // next begins at 22.
  expect(refills(data, sync, "2027-01-03")).toMatchObject([{ min: 22 }]);
  data.settings.numbers.rechnung.pattern = "RE";
  data.docs.push(invoice({ number: "RE" }));
  // A pattern without a place for a count can't tell one number from the next, so there is no
  // range to ask for.
  expect(refills(data, sync, "2027-01-03")).toEqual([]);
});

test("drafts that came back with one number get their own, and none that is out changes", () => {
  const number = "RE-2026-0001";
  const drafts = ["a", "b", "c"].map((id) => invoice({ id, number, status: "entwurf", date: DAY }));
  const data: FirmData = { ...emptyData(), docs: drafts, handedOver: ["b"] };
  const ops = drafts.map(({ id }) => ({ p: `a/docs/${id}`, v: "" }));
  expect(partDrafts(data, ops)).toBe(true);
  // The second run finds nothing left to part and says so; otherwise each exchange would give the
  // drafts new numbers again.
  expect(partDrafts(data, ops)).toBe(false);
  const numbers = drafts.map((doc) => doc.number);
  // The draft b is in handedOver and counts as out, so it keeps the number and a and c give way.
  expect([new Set(numbers).size, numbers[1]]).toEqual([3, number]);
});

test("a draft that arrives with the number of an invoice that is out gets another one", () => {
  const number = "RE-2026-0001";
  const [sent, draft, twin] = (["offen", "entwurf", "offen"] as const).map((status, i) =>
    invoice({ id: `d${i}`, number, status, date: DAY }),
  ) as [Doc, Doc, Doc];
  const data: FirmData = { ...emptyData(), docs: [sent, draft] };
  const sync = newSync();
  // The document is already in the data when this runs; the op only names by its path which one
  // has just arrived.
  const arrives = ({ id }: Doc) =>
    renumber(data, sync, [{ p: `a/docs/${id}`, v: "" }], { dev: "b", at: 5 });
  arrives(draft);
  // The draft gives way although nobody is asked, since its number has not gone out to anyone.
  expect([sent.number, draft.number === number, sync.conflicts]).toEqual([number, false, []]);
  // Two that are out keep theirs, and somebody is told.
  data.docs.push(twin);
  arrives(twin);
  // Neither number may change once both are out, so the entry marked isTwin is all that happens.
  expect([sent.number, twin.number, sync.conflicts]).toMatchObject([
    number,
    number,
    [{ p: "a/docs/d2", isTwin: true }],
  ]);
});

test("invoices that two copies of a firm sealed on their own keep valid seals", () => {
  const data = { ...emptyData(), docs: [invoice({ status: "offen", number: "RE-1" })] };
  // Sealed before the copy is made, so both firms share this first entry. The next one each of
  // them seals continues from it, with the same place in the chain but a different invoice.
  sweep(data);
  const copy = structuredClone(data);
  for (const [firm, number] of [
    [data, "RE-2"],
    [copy, "RE-3"],
  ] as const) {
    firm.docs.push(invoice({ status: "offen", number }));
    sweep(firm);
  }
  const ops = [...recordsOf(data)].map(([p, v]) => ({ p, v }));
  // Has to come before the firm's records are received: both have a second seal on the same path,
  // and the firm's would otherwise meet the copy's own there. Afterwards the shared first entry is
  // left on the old chain, and the seal of RE-3 stands on the chain named copy.
  partSeals(copy, "copy", ops);
  const from = { at: 0, dev: "a", prefer: "remote" } as const;
  for (const op of ops) receive(copy, newSync(), op, from);
  expect(copy.docs.map(({ number }) => number).sort()).toEqual(["RE-1", "RE-2", "RE-3"]);
  // One entry shared, one of the firm and one on the chain of the copy make three; no invoice is
  // left without a seal.
  expect(verify(copy)).toMatchObject({ ok: true, entries: 3, unsealed: [] });
});
