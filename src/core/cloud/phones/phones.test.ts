import { expect, test } from "vitest";
import { addDays } from "../../base/dates.ts";
import { addTexts } from "../../base/i18n.ts";
import type { FirmData } from "../../data/firm.ts";
import { emptyData } from "../../data/index.ts";
import { employee, site, vehicle } from "../../documents/fixtures.ts";
import { type Booking, type Departure, newBooking } from "../../fleet/booking.ts";
import { G, newRequest } from "../../fleet/gear.ts";
import { newEvent } from "../../sites/event.ts";
import { notify } from "../../sites/register.ts";
import { newTask } from "../../sites/task.ts";
import { at, byMonth, stamped } from "../../staff/attendance/fixtures.ts";
import { newAccess } from "./access.ts";
import { knows } from "./known.ts";
import { type MessageKind, readMessage } from "./message.ts";
import { hashOf, isNews, profileOf, toldBy } from "./profile.ts";
import { allowed, sitesOf } from "./scope.ts";

const TODAY = "2026-05-20";
const NOON = at(TODAY, "12:00");

const phone = newAccess({ role: "", id: "m", key: "", invite: null });
const ana = employee({ id: "ana", firstName: "Ana", lastName: "Berisha", mobile: phone });
const lead = employee({ id: "ben", firstName: "Ben", mobile: { ...phone, role: "lead" } });

const booking = (fields: Partial<Booking>): Booking => ({
  ...newBooking("zuteilung"),
  from: "2026-05-01",
  to: "2026-05-10",
  ...fields,
});
const out: Departure = {
  ...{ date: "2026-05-04", meter: "", fuel: "", condition: "", material: [], note: "" },
};

const firm = (fields: Partial<FirmData> = {}): FirmData => ({
  ...emptyData(),
  employees: [ana, lead],
  ...fields,
});

test.each<[name: string, fields: Parameters<typeof vehicle>[0], isOwn: boolean]>([
  ["free for all is nobody's own", {}, false],
  ["who may drive it", { perms: { drive: ["ana"] } }, true],
  ["who may operate it", { perms: { operate: ["ana"] } }, true],
  ["who looks after it", { respId: "ana" }, true],
  ["who never brought it back", { bookings: [booking({ driverId: "ana", out })] }, true],
  ["whose time with it is over", { bookings: [booking({ empId: "ana" })] }, false],
  [
    "who will have it, until nobody knows when",
    { bookings: [booking({ empId: "ana", to: "" })] },
    true,
  ],
  [
    "whose booking was cancelled",
    { bookings: [booking({ empId: "ana", to: "", status: "storniert" })] },
    false,
  ],
])("a vehicle belongs to the phone of %s", (_, fields, isOwn) => {
  expect(allowed(vehicle(fields), ana, TODAY)).toBe(isOwn);
});

test("somebody's own sites are those that he was or will be on; who leads has all that run", () => {
  const sites = ["plan", "event", "hours", "vehicle", "old", "done", "other"].map((id) =>
    site({ id, status: id === "done" ? "fertig" : "aktiv" }),
  );
  const data = firm({
    sites,
    plan: {
      "2026-06-10": { ana: { k: "site", site: "plan" } },
      [TODAY]: { ana: { k: "site", site: "done" } },
    },
    events: [
      {
        ...newEvent(),
        siteId: "event",
        empIds: ["ana"],
        date: "2026-03-01",
        endDate: "2026-04-25",
      },
      { ...newEvent(), siteId: "old", empIds: ["ana"], date: "2026-04-01" },
      { ...newEvent(), siteId: "event", empIds: ["ben"], date: TODAY },
      { ...newEvent(), siteId: "other", empIds: ["ben"], date: TODAY },
    ],
    time: { "2026-04": { ana: { 2: [{ site: "hours", h: 8 }] } } },
    vehicles: [vehicle({ bookings: [booking({ operatorId: "ana", siteId: "vehicle" })] })],
  });
  const ids = (person: typeof ana) => sitesOf(data, person, TODAY).map(({ id }) => id);
  expect(ids(ana)).toEqual(["plan", "event", "hours", "vehicle"]);
  expect(ids(lead)).toEqual(["plan", "event", "hours", "vehicle", "old", "other"]);
  const { sites: shown } = profileOf(data, lead, NOON);
  expect(shown.filter(({ today }) => today).map(({ id }) => id)).toEqual(["event", "other"]);
});

test("a phone shows its own person's things, and no site part, prices or papers of others", () => {
  addTexts({ Bauherr: ["Investitori", "Maître d'ouvrage"], Sicherheitsschuhe: ["Këpucë", ""] });
  const contacts = [
    { role: "Bauherr", name: "Frau Ohm", phone: "1", email: "ohm@example.org" },
    { role: "Nachbar", name: "", phone: "", email: "x" },
  ];
  const roof = site({
    id: "roof",
    ...{ number: "B-7", name: "Dach", city: "Bern", access: "Schlüssel 7", contacts },
    tasks: [newTask("Gerüst", "", "x"), { ...newTask("Fertig", "", "x"), status: "erledigt" }],
  });
  const data = firm({
    sites: [roof, site({ id: "far", name: "Weit weg", access: "geheim", contacts })],
    plan: { [TODAY]: { ana: { k: "site", site: "roof" } } },
    vehicles: [
      vehicle({
        id: "mine",
        respId: "ana",
        meter: { value: 0 },
        bookings: [booking({ empId: "ben", out }), booking({ driverId: "ana", out })],
      }),
      vehicle({
        id: "lent",
        respId: "ana",
        bookings: [booking({ borrower: { name: "Frau Zu" }, out })],
      }),
      vehicle({ id: "shop", respId: "ana", status: "werkstatt" }),
      vehicle({ id: "his", respId: "ben" }),
    ],
  });
  G(data).items.push({ id: "own", name: "Kappe rot", perYear: 1, unit: "Stk", size: "model" });
  const shown = profileOf(data, ana, NOON);
  expect(shown).toMatchObject({
    role: "worker",
    cur: "€",
    ch: false,
    emp: { name: "Ana Berisha" },
  });
  expect(shown.vehicles).toMatchObject([
    { id: "mine", state: "mir", since: "2026-05-04", with: "", meter: "", unit: "km" },
    { id: "lent", state: "andere", since: "", with: "Frau Zu" },
    { id: "shop", state: "werkstatt" },
  ]);
  const person = { role: "Bauherr", rn: { sq: "Investitori", fr: "Maître d'ouvrage" } };
  expect(shown.sites).toEqual([
    {
      ...{ id: "roof", name: "Dach", place: "Bern", today: true, no: "B-7", st: roof.status },
      ...{ addr: expect.stringContaining("Bern"), access: "Schlüssel 7" },
      contacts: [{ ...person, name: "Frau Ohm", phone: "1" }],
    },
  ]);
  expect(shown.all).toEqual([
    { id: "far", name: "Weit weg", place: expect.anything(), today: false },
  ]);
  const named = shown.gear.items.map(({ name, n }) => [name, n]);
  expect(named).toContainEqual(["Sicherheitsschuhe", { sq: "Këpucë", fr: "Sicherheitsschuhe" }]);
  expect(named).toContainEqual(["Kappe rot", undefined]);
  const [first] = profileOf(data, lead, NOON).sites;
  expect(first).toMatchObject({
    lead: { tasks: [{ title: "Gerüst", done: false }, { done: true }], pv: null, photos: 0 },
  });
});

test("time that passes changes nothing on a phone, whatever was left open", () => {
  const yesterday = addDays(TODAY, -1);
  const stamps = byMonth(
    stamped("ana", yesterday, ["07:00", "start", "roof"], ["12:00", "pause"]),
    stamped("ana", TODAY, ["05:55", "start", "roof"]),
  );
  const data = firm({ sites: [site({ id: "roof" }), site({ id: "a" })], stamps });
  const hash = (time: string) => hashOf(profileOf(data, ana, at(TODAY, time)));
  const first = hash("06:00");
  expect(["06:02", "12:01", "17:30", "23:59"].map(hash)).toEqual(Array(4).fill(first));
  // Another computer keeps its lists in another order.
  data.sites.reverse();
  expect(hash("06:00")).toBe(first);
  Object.assign(
    data.stamps ?? {},
    byMonth(stamped("ana", TODAY, ["05:55", "start"], ["12:00", "end"])),
  );
  expect(hash("12:01")).not.toBe(first);
});

test("a phone is woken by answers, new drawings and another week, not by its own requests", () => {
  const request = { ...newRequest("ana"), no: "VE-1", date: TODAY };
  const asked = {
    ...{ id: "r", emp: "ana", at: NOON, rx: NOON, date: TODAY, time: "07:00", st: "start" },
    ...{ site: "", why: "", status: "offen" },
  } as const;
  const data = firm({ sites: [site({ id: "roof" })] });
  const plan = { [TODAY]: { ana: { k: "site", site: "roof" } } } as const;
  let before = toldBy(profileOf(data, ana, NOON));
  const steps: [isNews: boolean, step: () => unknown][] = [
    [false, () => G(data).requests.push(request)],
    [true, () => Object.assign(request, { status: "genehmigt" })],
    [false, () => Object.assign(data, { stampReqs: [asked] })],
    [true, () => Object.assign(data, { stampReqs: [{ ...asked, status: "nein" }] })],
    [true, () => Object.assign(data, { plan })],
    [
      true,
      () =>
        notify(
          data,
          "roof",
          {
            id: "p",
            title: "EG",
            kind: "pdf",
            ext: "pdf",
            size: 1,
            pages: 1,
            date: TODAY,
            scale: {},
            marks: [],
          },
          null,
        ),
    ],
    [false, () => undefined],
  ];
  for (const [i, [news, step]] of steps.entries()) {
    step();
    const now = toldBy(profileOf(data, ana, NOON));
    expect([i, isNews(before, now)]).toEqual([i, news]);
    before = now;
  }
  const nextMonday = toldBy(profileOf(data, ana, at("2026-05-25", "00:01")));
  expect(nextMonday.wk).not.toBe(before.wk);
  expect(isNews(before, nextMonday)).toBe(false);
  // Stamping was off: there was no week that could have changed.
  expect(isNews({ ...before, wk: "" }, before)).toBe(false);
  data.settings.att = { on: false };
  expect(profileOf(data, ana, NOON).att).toEqual({ on: false });
});

test.each<[name: string, value: unknown, isRead: boolean]>([
  ["what the app sends", { id: "5f1c", kind: "take", at: 1, d: {} }, true],
  ["one without content", { id: "5f1c", kind: "consent" }, true],
  ["a kind that every object has", { id: "5f1c", kind: "constructor" }, false],
  ["an id that is any text", { id: "a/b+c==", kind: "take" }, true],
  ["an id that no table can hold", { id: "__proto__", kind: "take" }, false],
  ["an id that is none", { id: 5, kind: "take" }, false],
  ["no message", "take", false],
])("%s is read: %j", (_, value, isRead) => {
  expect(readMessage(value) !== null).toBe(isRead);
});

test("what a message speaks of may be unknown here", () => {
  const roof = site({ id: "roof", tasks: [{ ...newTask("Gerüst", "", "x"), id: "task" }] });
  const data = firm({ sites: [roof], vehicles: [vehicle({ id: "van" })] });
  const item = G(data).items[0]?.id;
  const cases: [kind: MessageKind, known: object, unknown: object][] = [
    ["take", { vehicleId: "van", siteId: "" }, { vehicleId: "van", siteId: "new" }],
    ["damage", { vehicleId: "van" }, { vehicleId: "new" }],
    ["stamp", { zone: "firm" }, { zone: "new" }],
    ["gear", { lines: [{ itemId: item }] }, { lines: [{ itemId: item }, { itemId: "new" }] }],
    ["task", { site: "roof", op: "done", id: "task" }, { site: "roof", op: "done", id: "new" }],
    ["pv", { site: "roof", photos: [] }, { site: "roof", photos: [{ pid: "new" }] }],
  ];
  const isKnown = (kind: MessageKind, d: object, employee = lead) => {
    const message = readMessage({ id: "m", kind, d });
    return message && knows(data, { employee, message, d: message.d });
  };
  for (const [kind, known, unknown] of cases) {
    expect([isKnown(kind, known), isKnown(kind, unknown)], kind).toEqual([true, false]);
  }
  // He may lead since a moment ago.
  expect(isKnown("task", { site: "roof" }, ana)).toBe(false);
});
