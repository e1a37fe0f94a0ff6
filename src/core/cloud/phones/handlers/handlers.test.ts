/*
 * Runs the handlers for messages from phones against data in memory and an office whose files,
 * photos and weather are made up. Each test sends messages through tell(), which passes them
 * through readMessage() and adds the employee, vehicle and site. The outcome is then compared with
 * the records that were written. Data, list of files and message counter start afresh before each
 * test, but the employees are shared objects, so what a test writes to them remains.
 */
import { beforeEach, expect, onTestFinished, test, vi } from "vitest";
import { bytesToB64 } from "../../../base/bytes.ts";
import { addDays, todayISO } from "../../../base/dates.ts";
import { set } from "../../../base/region.ts";
import type { FirmData } from "../../../data/firm.ts";
import { emptyData } from "../../../data/index.ts";
import { employee, site, vehicle } from "../../../documents/fixtures.ts";
import type { StoredFile } from "../../../dossiers/file.ts";
import { newBooking } from "../../../fleet/booking.ts";
import { G } from "../../../fleet/gear.ts";
import { cellOf } from "../../../sites/cells.ts";
import { create, point } from "../../../sites/meeting.ts";
import { newTask } from "../../../sites/task.ts";
import { at } from "../../../staff/attendance/fixtures.ts";
import type { Employee } from "../../../staff/employee.ts";
import { recordsOf } from "../../sync/records.ts";
import { newAccess } from "../access.ts";
import { type MessageKind, type Outcome, readMessage } from "../message.ts";
import { handlersOf, type Office } from "./index.ts";

const today = todayISO();
const MINUTE = 60_000;

let data: FirmData;
let filed: string[];
let messages: number;
/**
 * Made once for the whole file: beforeEach puts this same object into the new data.
 */
const nils = employee({
  id: "nils",
  mobile: newAccess({ role: "lead", id: "m", key: "", invite: null }),
});
const ana = employee({ id: "ana", firstName: "Ana", lastName: "Berg" });

/**
 * The handlers are made only once, so data has to be a getter: tests replace the whole object, and
 * a plain property would hold on to the first one.
 */
const office: Office = {
  get data() {
    return data;
  },
  // Nothing is written to disk. The path is noted in filed, so that tests can check folder and
  // name.
  async file(folder, { bytes }, about) {
    const rel = `${folder}/${about.id}`;
    filed.push(rel);
    return { ...about, rel, size: bytes.length, addedAt: Date.now() } as StoredFile;
  },
  photo: async (place, { bytes }, about) => {
    // A first byte of 0 plays the picture that can't be read; see picture(0).
    if (bytes[0] === 0) return undefined;
    const photo = { ...about, w: 4, h: 3 };
    place.photos.push(photo);
    return photo;
  },
  weather: async (_, date) => {
    return { date, tmin: 2, tmax: 6, rain: 12.5, gust: 40, cond: "rain" };
  },
};
const handlers = handlersOf(office);

beforeEach(() => {
  set("DE");
  messages = 0;
  filed = [];
  data = {
    ...emptyData(),
    employees: [nils, ana],
    vehicles: [vehicle({ id: "van", name: "Transporter", meter: { value: 1000 } })],
    sites: [site({ id: "garden" }), site({ id: "roof", name: "Dach" })],
  };
});

/**
 * Functions and not constants, because data is replaced before each test and within one of them.
 */
const van = () => data.vehicles?.[0] as NonNullable<FirmData["vehicles"]>[number];
const garden = () => data.sites[0] as FirmData["sites"][number];
const roof = () => data.sites[1] as FirmData["sites"][number];
const picture = (first = 1) => ({ mime: "image/png", b64: bytesToB64(new Uint8Array([first, 2])) });

interface More {
  id?: string;
  from?: Employee;
  at?: number;
  files?: unknown;
  receivedAt?: number;
  /** The other site. */
  isRoof?: boolean;
}

/** Sends it as the inbox hands it over. */
async function tell(kind: MessageKind, d: object, more: More = {}): Promise<Outcome> {
  // Counts up from message-1 in each test unless an id is given, so two calls are two messages by
  // default. Passing the same id plays the repeat.
  const { id = `message-${++messages}`, from = nils, at = Date.now(), files, receivedAt } = more;
  // The detour through JSON leaves what a phone can really send: fields that are undefined vanish.
  const message = readMessage(JSON.parse(JSON.stringify({ id, kind, at, d, files })));
  if (!message) throw new Error("That is no message.");
  const told = { employee: from, message, d: message.d, receivedAt: receivedAt ?? Date.now() };
  const handler = handlers[kind] as (told: unknown) => Promise<Outcome>;
  // Vehicle and site are both handed over whatever the kind, and each handler takes what it needs.
  return handler({ ...told, vehicle: van(), site: more.isRoof ? roof() : garden() });
}

/** What can be taken, one of each kind. */
function ofEveryKind(): [MessageKind, object][] {
  const item = G(data).items[0]?.id;
  return [
    ["expense", { kind: "tanken", amount: 80.5 }],
    ["take", { meter: 1200 }],
    ["return", { meter: 1300, damage: "Spiegel ab" }],
    ["damage", { text: "Reifen platt" }],
    ["gear", { lines: [{ itemId: item, qty: 2, size: "42" }] }],
    ["stamp", { st: "start", zone: "garden" }],
    ["request", { date: today, time: "07:00", st: "end" }],
    ["weather", { site: "garden", reason: "regen" }],
    ["sitephoto", { pid: "photo-of-the-wall" }],
    ["cost", { amount: 12 }],
    ["task", { title: "Gerüst abbauen" }],
    ["pv", { points: [{ text: "Gerüst fehlt" }], close: true }],
  ];
}

test("two computers that take the same message write the same", async () => {
  // Only the date is faked. Real timers go on, so nothing that waits for one gets stuck.
  vi.useFakeTimers({ toFake: ["Date"] });
  onTestFinished(() => void vi.useRealTimers());
  const sent = Date.now();
  const before = structuredClone(data);
  const found: Record<string, string>[] = [];
  // Each round is one computer: it starts from the same data, but its clock stands one or two
  // minutes after the sending. Any record that takes its time from the computer and not from the
  // message would differ.
  for (const minute of [1, 2]) {
    data = structuredClone(before);
    // Both rounds have to use the same message ids, as records get theirs from them.
    messages = 0;
    vi.setSystemTime(sent + minute * MINUTE);
    // Taken from the copy, since the shared nils is no part of it and would carry changes from one
    // round to the next.
    const [from] = data.employees;
    const more = { from, at: sent, receivedAt: sent + 9, files: [picture()] };
    // The points of a protocol have ids of their own.
    const all = ofEveryKind().filter(([kind]) => kind !== "pv");
    for (const [kind, d] of [...all, ["consent", {}] as const]) await tell(kind, d, more);
    found.push(Object.fromEntries(recordsOf(data)));
  }
  expect(found[1]).toEqual(found[0]);
});

test("what can't be taken is refused in words, and changes nothing", async () => {
  const before = JSON.stringify({ ...data, gear: G(data) });
  // Every case names the kind, the payload and the words of refusal. "toString" and "constructor"
  // are there because each plain object inherits them: a lookup by bare name would find something.
  const cases: [MessageKind, object, string][] = [
    ["expense", { kind: "tanken", amount: 0 }, "Ohne Betrag."],
    ["damage", { text: "  " }, "Ohne Beschreibung."],
    ["gear", { lines: [{ itemId: "toString", qty: 1 }] }, "Keine gültigen Artikel."],
    ["gear", { lines: [{ itemId: G(data).items[0]?.id, qty: 51 }] }, "Keine gültigen Artikel."],
    ["stamp", { st: "constructor" }, "Nicht übernommen."],
    ["request", { date: addDays(today, 1), time: "07:00", st: "start" }, "Nicht übernommen."],
    ["request", { date: today, time: "27:00", st: "start" }, "Nicht übernommen."],
    ["sitephoto", {}, "Ohne Foto."],
    ["task", { op: "done", id: "nobody" }, "Aufgabe nicht gefunden."],
    ["task", { title: { toString: "x" } }, "Ohne Titel."],
  ];
  // The outcome has a warning and no ref or text, which is how a refusal differs from a message
  // taken with a warning.
  for (const [kind, d, warn] of cases) expect(await tell(kind, d), kind).toEqual({ warn });
  expect(JSON.stringify(data)).toBe(before);
  expect(await tell("sitephoto", {}, { files: [picture(0)] })).toEqual({
    warn: "Das Foto konnte nicht gelesen werden.",
  });
});

test("a message that two computers fetch becomes one record", async () => {
  for (const [i, [kind, d]] of ofEveryKind().entries()) {
    // The id is the same for both calls, and i milliseconds keep the times of the kinds apart.
    const message = { id: `message-of-${kind}`, at: Date.now() - i, files: [picture()] };
    const first = await tell(kind, d, message);
    const after = JSON.stringify(data);
    const again = await tell(kind, d, message);
    // Compared as text, so even a changed time or order within the data would show, not just a
    // second record.
    expect(JSON.stringify(data), kind).toBe(after);
    expect(again.ref, kind).toBe(first.ref);
  }
  // Counted as a set: a picture that is stored again under the same path counts once.
  expect(new Set(filed).size).toBe(5);
});

test("pictures lie where the record belongs, six at most, and an odd id names no other folder", async () => {
  // One has the wrong type and one isn't base64. They stand first to show that the limit counts
  // them as well.
  const files = [
    { mime: "text/html", b64: "PGI+" },
    { ...picture(), b64: "§" },
  ];
  // Seven files in all: the limit keeps the first six, and two of those are unusable, so four
  // documents remain. The id tries to climb out of the folder; the path shows 32 hex digits in its
  // place.
  const seven = {
    id: "..\\..\\x",
    files: [...files, ...Array.from({ length: 5 }, () => picture())],
  };
  await tell("expense", { amount: 5 }, seven);
  expect(van().expenses[0]?.docs).toHaveLength(4);
  expect(filed[0]).toMatch(/^Fuhrpark\/Transporter\/Belege\/[\da-f]{32}-1$/);
  // The site and the reason are both unknown. The report is still taken, with an empty site, the
  // reason "andere" and the weather that the office above supplies.
  await tell("weather", { site: "nowhere", reason: "regnerisch" }, { files: [picture()] });
  expect(filed.at(-1)).toMatch(/^Personal\/Schlechtwetter\//);
  expect(data.badWeather?.[0]).toMatchObject({
    reason: "andere",
    site: "",
    wx: { text: "Regen, 2 bis 6 °C, 12,5 mm Niederschlag", rain: 12.5 },
  });
});

// ---- Vehicles ----

test("a vehicle goes out and comes back, and only a later reading counts", async () => {
  // Planned for today without naming an employee, so whoever comes first may use it.
  van().bookings = [
    { ...newBooking("zuteilung"), id: "plan", from: today, to: today, siteId: "roof" },
  ];
  // 990 lies below the 1000 on the vehicle: the booking keeps it, the vehicle doesn't take it
  // over. "halb" is no known level and is stored as empty.
  const out = await tell("take", { meter: 990, fuel: "halb" });
  expect(out.text).toBe("Transporter: Abfahrt · Nils Ohm");
  expect(out.warn).toBe("");
  expect(van().bookings).toHaveLength(1);
  expect(van().bookings[0]).toMatchObject({
    ...{ id: "plan", empId: "nils", status: "unterwegs" },
    out: { meter: 990, fuel: "", by: "Nils Ohm (Handy)" },
  });
  expect(van().meter.value).toBe(1000);
  // A new message, not a repeat, so it meets the open trip and is told so.
  expect((await tell("take", {})).text).toBe("Transporter: war schon bei Nils Ohm ausgetragen");

  // The plan has had its departure, so Ana gets a booking of her own while Nils still has his.
  const other = await tell("take", {}, { from: ana });
  expect(other.warn).toBe("Noch bei Nils Ohm ausgetragen.");
  // 900 is less than the 990 of his departure. His own booking is closed although Ana's is open
  // too, and "off" alone makes the damage record checked below.
  const back = await tell("return", { meter: 900, off: true }, { from: nils });
  expect(back.warn).toBe("Der Zählerstand ist kleiner als bei der Abfahrt.");
  expect(back.text).toBe("Transporter: Rückgabe · Nils Ohm · ausser Betrieb");
  expect(van().bookings.map(({ status }) => status)).toEqual(["zurueck", "unterwegs"]);
  expect(van()).toMatchObject({ status: "ausser", meter: { value: 1000 } });
  expect(van().damages[0]).toMatchObject({ text: "Bei der Rückgabe gemeldet", usable: false });

  await tell("return", {}, { from: ana });
  // By now both trips are closed. There is no booking to end, yet 1100 is above 1000 and becomes
  // the vehicle's reading.
  const late = await tell("return", { meter: 1100 });
  expect(late.warn).toMatch(/^Keine offene Abfahrt gefunden/);
  expect(van().meter.value).toBe(1100);
  expect(van().history.map(({ ev }) => ev)).toContain("Rückgabe");
});

test("a receipt without its photo is taken and says so", async () => {
  // The amount comes as text with three decimals and is rounded to whole cents, 78,41. The higher
  // reading reaches the vehicle through the expense as well.
  const outcome = await tell("expense", { kind: "laden", amount: "78.405", qty: 31, meter: 1500 });
  expect(outcome).toMatchObject({
    ref: "78,41\u00a0€",
    text: "Transporter: Ladevorgang 78,41\u00a0€",
    href: "#/fuhrpark/van?tab=kosten",
    warn: "Ohne Foto des Belegs.",
  });
  expect(van().meter.value).toBe(1500);
});

// ---- People ----

test("a stamp keeps the time of the phone, unless its clock runs ahead", async () => {
  const receivedAt = Date.now();
  // Two hours late stays as it is, ten minutes ahead is cut to five, and a time of 0 is replaced
  // by that of receipt.
  const cases: [at: number, stored: number][] = [
    [receivedAt - 120 * MINUTE, receivedAt - 120 * MINUTE],
    [receivedAt + 10 * MINUTE, receivedAt + 5 * MINUTE],
    [0, receivedAt],
  ];
  // A longitude ends at 180. The latitude would be fine, but half a position is useless, so both
  // become null; the accuracy is read from its text.
  const position = { lat: 47.99, lon: 181, acc: "12" };
  for (const [at] of cases)
    await tell("stamp", { st: "site", site: "garden", ...position }, { at, receivedAt });
  const stamps = Object.values(data.stamps ?? {}).flat();
  // Sorted on both sides, so the order in which stamps are stored doesn't matter.
  expect(stamps.map(({ at }) => at).sort()).toEqual(cases.map(([, at]) => at).sort());
  expect(stamps[0]).toMatchObject({ site: "garden", zone: "", lat: null, lon: null, acc: 12 });
  expect(stamps.find(({ at }) => at < receivedAt)?.flags).toContain("late");
});

test("stamps that arrive weeks later become hours too", async () => {
  const day = addDays(today, -20);
  // Only the start names the place. The end completes the pair, and the cell of that past day gets
  // the site and the closing time.
  await tell("stamp", { st: "start", zone: "garden" }, { at: at(day, "07:00") });
  await tell("stamp", { st: "end" }, { at: at(day, "16:00") });
  expect(cellOf(data.time, "nils", day)).toMatchObject([{ site: "garden", to: "16:00" }]);
});

test("a request for clothing has one line for each item", async () => {
  const [shoes, trousers] = G(data).items;
  // An inactive item can't be requested: its line drops out without spoiling the rest of the
  // request.
  if (trousers) trousers.active = false;
  // Two sizes of the same shoes become one line of 1 + 2 = 3 pieces that still lists each size.
  const lines = [
    { itemId: shoes?.id, qty: 1, size: "42" },
    { itemId: trousers?.id, qty: 1 },
    { itemId: shoes?.id, qty: 2, size: "43" },
  ];
  const year = today.slice(0, 4);
  const { ref, text } = await tell("gear", { lines, replace: true, reason: "Sohle ab" });
  expect([ref, text]).toEqual([
    `VE-${year}-001`,
    `Antrag VE-${year}-001: 3× Sicherheitsschuhe 1×\u00a042 + 2×\u00a043`,
  ]);
});

// ---- Sites ----

test("a photo keeps the id that protocols name it by, unless any site has it", async () => {
  const pid = "0f0f-photo";
  await tell("sitephoto", { pid, cap: "Wand", phase: "danach" }, { files: [picture()] });
  // The same pid at another site: the photo is kept but named by its message, the second in this
  // test, so one id never means two photos.
  await tell("sitephoto", { pid }, { files: [picture()], isRoof: true });
  // "danach" is no known phase, so the photo gets "waehrend".
  expect(garden().photos[0]).toMatchObject({ id: pid, title: "Wand", phase: "waehrend" });
  expect(garden().photos).toHaveLength(1);
  expect(roof().photos.map(({ id }) => id)).toEqual(["message-2"]);
});

test("tasks are made, done and opened again", async () => {
  garden().tasks = [newTask("Treppe abdecken", "", "Maren")];
  const { id = "" } = garden().tasks?.[0] ?? {};
  expect((await tell("task", { op: "done", id })).text).toBe(
    "Garten Baum: Aufgabe erledigt – Treppe abdecken",
  );
  expect(garden().tasks?.[0]).toMatchObject({ status: "erledigt", doneBy: "Nils Ohm (Handy)" });
  // Opening again also clears when and by whom it was done.
  await tell("task", { op: "done", id, done: false });
  expect(garden().tasks?.[0]).toMatchObject({ status: "offen", doneAt: 0, doneBy: "" });
  // February has no 30th, so the task is made without a date and not refused.
  await tell("task", { title: "Gerüst", due: "2026-02-30" });
  expect(garden().tasks?.[1]).toMatchObject({ title: "Gerüst", due: "", remind: 3 });
});

test("a closed protocol stays: what comes for it begins the next", async () => {
  // The phone's own name for a protocol it has begun. The first message creates it, the next finds
  // it again by this name.
  const cid = "protocol-of-the-phone";
  const point = { text: "Gerüst fehlt", status: "planlos" };
  expect((await tell("pv", { cid, points: [point] })).text).toBe(
    "Garten Baum: Baustellenprotokoll Nr. 1 – neu",
  );
  const { text } = await tell("pv", { cid, title: "Rohbau", points: [point], close: true });
  expect(text).toBe("Garten Baum: Baustellenprotokoll Nr. 1 – geändert · abgeschlossen");
  // Carried over from protocol 1, it keeps its number 1.1, while the new point beside it is
  // counted in the second protocol as 2.1.
  const carried = { ref: "1.1", from: 1, text: "Gerüst steht", status: "erledigt" };
  expect((await tell("pv", { cid, points: [carried, { text: "Strom" }] })).ref).toBe("Nr. 2");
  const [first, second] = garden().pvs ?? [];
  expect(first).toMatchObject({ title: "Rohbau", final: { by: "Nils Ohm (Handy)" } });
  expect(second?.points.map(({ ref, text }) => `${ref} ${text}`)).toEqual([
    "1.1 Gerüst steht",
    "2.1 Strom",
  ]);
  // A phone without a network has not heard that the office has closed it, and sends each change.
  Object.assign(second ?? {}, { final: { at: Date.now(), by: "Maren" } });
  const change = () => tell("pv", { pvId: second?.id, points: [{ text: "Wasser" }] });
  // Both messages name the closed protocol 2. The first opens number 3, and the second must find
  // that one and not open a fourth.
  expect([(await change()).ref, (await change()).ref]).toEqual(["Nr. 3", "Nr. 3"]);
});

test("a phone drops only points of a protocol that it could know", async () => {
  const protocol = create(garden(), data);
  // An hour ago, one minute before the phone was last seen: points of this age may have reached
  // it, those made now can't have.
  const old = Date.now() - 60 * MINUTE;
  const add = (text: string, made: { at: number; emp?: string }) => {
    protocol.points.push(point(protocol, { text, made }));
  };
  add("bekannt, behalten", { at: old });
  add("bekannt, gestrichen", { at: old });
  add("vom Büro seither", { at: Date.now() });
  add("von einem anderen Handy", { at: Date.now(), emp: "ana" });
  // The latest publication is newer than the phone's last visit, so it proves nothing about what
  // the phone has. What counts is lastSeen.
  Object.assign(nils.mobile ?? {}, { pubAt: Date.now(), lastSeen: old + MINUTE });
  const [kept] = protocol.points;
  const news = { id: "made-on-the-phone", text: "neu vom Handy" };
  const send = (points: object[]) => tell("pv", { pvId: protocol.id, points });
  // The struck point is simply missing from the list. So are the last two, but the phone can't
  // know them, and they have to survive.
  await send([{ id: kept?.id, text: "behalten, geändert" }, news]);
  const texts = () => protocol.points.map(({ ref, text }) => `${ref} ${text}`);
  const rest = ["1.3 vom Büro seither", "1.4 von einem anderen Handy"];
  // The number 1.2 isn't given again: the new point is 1.5, after the four that existed.
  expect(texts()).toEqual(["1.1 behalten, geändert", "1.5 neu vom Handy", ...rest]);
  // Until it gets the protocol back it knows only its own id.
  await send([{ ...news, text: "neu, verbessert" }]);
  // The first point was known and is missing now, so it goes. The phone's own point is recognized
  // by its id and changed, keeping its number.
  expect(texts()).toEqual(["1.5 neu, verbessert", ...rest]);
});

test("the consent is kept with the employee", async () => {
  // The time is that of the message, not of its arrival, and the language is cut to its first five
  // characters.
  await tell("consent", { v: 2, lang: "sq-AL-x" }, { at: 5000 });
  expect(nils.gpsConsent).toEqual({ at: 5000, v: 2, lang: "sq-AL" });
});
