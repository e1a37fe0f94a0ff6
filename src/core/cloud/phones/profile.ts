// Everything that one employee's phone shows, as one value. The app on the phone knows these names; phones in other
// languages than the firm's get the usual words translated.

import { addDays, type ISODate, mondayOf } from "../../base/dates.ts";
import { fr, sq } from "../../base/i18n.ts";
import { cur } from "../../base/money.ts";
import { byId, stableJSON } from "../../base/records.ts";
import * as region from "../../base/region.ts";
import { sha256 } from "../../base/sha256.ts";
import { compare, joined } from "../../base/text.ts";
import type { FirmData } from "../../data/firm.ts";
import { type Booking, isOut } from "../../fleet/booking.ts";
import { account, byDate, G, issuedOf, sizesOf, statusOf } from "../../fleet/gear.ts";
import { meterUnit, type Vehicle } from "../../fleet/vehicle.ts";
import type { Protocol } from "../../sites/protocol.ts";
import { address, label, type Site } from "../../sites/site.ts";
import { doneTasks, type Task } from "../../sites/task.ts";
import {
  cfg,
  dayOf,
  firmGeo,
  geoOf,
  month,
  ofDay,
  okPoint,
  plannedSites,
  planOf,
  ruleOf,
} from "../../staff/attendance/index.ts";
import { type Employee, empName } from "../../staff/employee.ts";
import { shiftMonth } from "../../staff/month.ts";
import { sollOf } from "../../staff/payroll.ts";
import { isLead } from "./access.ts";
import { allowed, isOf, sitesOf } from "./scope.ts";

const DAY = 86_400_000;

/**
 * Upper limits for what goes to a phone. `access` and `note` count characters, the others entries
 * of a list.
 */
const MOST = {
  requests: 30,
  notices: 20,
  choice: 300,
  access: 1000,
  contacts: 8,
  done: 5,
  note: 300,
  stampRequests: 30,
  badWeather: 20,
};

/**
 * Taken from what profileOf returns, so hashOf and toldBy are checked against its real shape
 * whenever a field changes.
 */
export type Profile = ReturnType<typeof profileOf>;

/**
 * One reading of the clock serves all parts, so that the day, the notices and the attendance agree
 * even when the call runs across midnight.
 */
export function profileOf(data: FirmData, employee: Employee, now = Date.now()) {
  const today = dayOf(now);
  const { company, design } = data.settings;
  const own = sitesOf(data, employee, today);
  // Used twice: it keeps a person's own sites out of `all`, and it limits the notices to those
  // sites.
  const ownIds = new Set(own.map(({ id }) => id));
  const others = data.sites.filter(({ id, status }) => status !== "fertig" && !ownIds.has(id));
  // Asks for today alone and only sets the `today` flag; which sites are somebody's own is decided
  // by sitesOf.
  const planned = plannedSites(data, employee.id, today, today);
  const short = (site: Site) => shortSite(site, planned.has(site.id));
  return {
    v: 1,
    at: now,
    role: isLead(employee) ? "lead" : "worker",
    firm: { name: company.name, color: design.color },
    emp: { id: employee.id, name: empName(employee), sizes: employee.sizes ?? {} },
    cur: cur(),
    ch: region.code() === "CH",
    gear: gearOf(data, employee, today),
    requests: requestsOf(data, employee, today),
    vehicles: (data.vehicles ?? [])
      .filter((vehicle) => allowed(vehicle, employee, today))
      .map((vehicle) => vehicleOf(data, vehicle, employee)),
    notices: noticesOf(data, ownIds, now),
    done: Object.fromEntries(employee.mobile?.done ?? []),
    sites: own.map((site) => ({
      ...short(site),
      ...details(site),
      ...(isLead(employee) && { lead: leadPart(site) }),
    })),
    all: others.slice(0, MOST.choice).map(short),
    att: attendanceOf(data, employee, now),
  };
}

/** What the phone shows is the same, whenever it was put together and in whatever order a computer keeps its lists. */
export function hashOf({ at: _, ...profile }: Profile): string {
  const { vehicles, notices, sites, all } = profile;
  // toSorted makes copies, so the profile itself keeps the order in which the phone is to show its
  // lists.
  const sorted = <R extends { id: string }>(list: readonly R[]) =>
    list.toSorted((a, b) => compare(a.id, b.id));
  const lists = { vehicles: sorted(vehicles), notices: sorted(notices), sites: sorted(sites) };
  // The time is fixed at 0, since a real one would give another hash at each call. Gear, requests
  // and attendance are not sorted here: a change in their order changes the hash.
  return sha256(stableJSON({ ...profile, ...lists, all: sorted(all), at: 0 }));
}

/** The words of other languages for a German one; nothing for what somebody has named himself. */
function words(german: string): { fr: string; sq: string } | undefined {
  const [french, albanian] = [fr.get(german), sq.get(german)];
  // One translation is enough. With "Këpucë" in Albanian and an empty French text, the French
  // falls back to the German word.
  if (!french && !albanian) return undefined;
  return { fr: french || german, sq: albanian || german };
}

// ---- Clothing ----

function gearOf(data: FirmData, { id }: Employee, today: ISODate) {
  const year = Number(today.slice(0, 4));
  // Names and units go out in German with their translations beside them; `n` and `un` are
  // undefined where there are none. A missing `rest` becomes null, as JSON would drop an undefined
  // one.
  const items = account(data, id, year).map(({ item, per, rest }) => ({
    id: item.id,
    name: item.name,
    n: words(item.name),
    unit: item.unit ?? "",
    un: words(item.unit ?? ""),
    kind: item.size ?? "model",
    sizes: sizesOf(item),
    per,
    rest: rest ?? null,
  }));
  return { year, items };
}

function requestsOf(data: FirmData, { id }: Employee, today: ISODate) {
  // On 2026-05-20 this is 2025-05-20, and a request of that very day still counts. ISO dates can
  // be compared as text.
  const first = addDays(today, -365);
  // The filter makes a new list, so sorting in place leaves the firm's own requests as they are.
  // Sorting has to come before the cut, which keeps the first 30.
  return G(data)
    .requests.filter(({ empId, date }) => empId === id && date >= first)
    .sort(byDate)
    .slice(0, MOST.requests)
    .map((request) => ({
      no: request.no,
      date: request.date,
      status: statusOf(request),
      replace: Boolean(request.replace),
      lines: request.lines.map((line) => ({
        name: line.name,
        n: words(line.name),
        qty: Number(line.qty) || 0,
        size: line.size ?? "",
        issued: issuedOf(line),
      })),
    }));
}

// ---- Vehicles ----

function vehicleOf(data: FirmData, vehicle: Vehicle, employee: Employee) {
  const { id, name, plate, internalNo, brand, model, kind, meter } = vehicle;
  // A meter that reads 0 or is no number is sent as an empty text. The spread at the end adds
  // `state`, `with` and `since`.
  return {
    id,
    name,
    plate: plate || internalNo || "",
    model: joined(" ", brand, model),
    kind,
    unit: meterUnit(vehicle),
    meter: Number(meter.value) || "",
    ...stateOf(data, vehicle, employee),
  };
}

/** Who has taken over a vehicle that another has not given back can do so himself. */
function stateOf(data: FirmData, { bookings, status }: Vehicle, employee: Employee) {
  const out = bookings.filter(isOut);
  // His own open booking wins over others, wherever it stands in the list: if Ben's comes first
  // and Ana's second, Ana's phone still says "mir".
  const own = out.find((booking) => isOf(booking, employee));
  if (own) return { state: "mir", with: "", since: own.out?.date ?? "" };
  // With several open bookings of others, the first in the list names the holder. An open booking
  // also hides the vehicle's status, such as "werkstatt".
  const [other] = out;
  if (other) return { state: "andere", with: holderOf(data, other), since: "" };
  return { state: status || "frei", with: "", since: "" };
}

function holderOf({ employees }: FirmData, { empId, driverId, borrower }: Booking): string {
  // The employee booked comes before the driver; the borrower's name is used only when neither
  // gives a name.
  const person = byId(employees, empId) ?? byId(employees, driverId);
  return empName(person) || (borrower.name ?? "");
}

// ---- Sites ----

function shortSite(site: Site, today: boolean) {
  const { id, name, city } = site;
  const place = geoOf(site);
  // A site without a position has no `lat` and `lon` at all, rather than empty ones.
  return {
    id,
    name: name || label(site),
    place: city ?? "",
    ...(place && { lat: place.lat, lon: place.lon }),
    today,
  };
}

function details(site: Site) {
  const { number, status, access = "", contacts = [] } = site;
  // Contacts with neither name nor phone are dropped before the limit, so they take no place from
  // others. Their e-mail addresses are not passed on. A status other than "geplant" or "aktiv" is
  // sent as an empty text.
  return {
    no: number,
    addr: address(site),
    st: status === "geplant" || status === "aktiv" ? status : "",
    access: access.slice(0, MOST.access),
    contacts: contacts
      .filter(({ name, phone }) => name || phone)
      .slice(0, MOST.contacts)
      .map(({ role, name, phone }) => ({ role, rn: words(role), name, phone })),
  };
}

/** Neither prices nor wages. */
function leadPart({ tasks = [], pvs = [], photos, costs }: Site) {
  const open = tasks.filter(({ status }) => status !== "erledigt");
  // The highest number counts, not the place in the list: of 3, 5 and 4 it takes 5. Without
  // protocols it stays undefined, and the phone gets null.
  const latest = pvs.reduce<Protocol | undefined>(
    (last, protocol) => (last && last.no >= protocol.no ? last : protocol),
    undefined,
  );
  // All open tasks are sent, followed by at most five done ones. Of costs and photos only the
  // number goes out.
  return {
    tasks: [...open, ...doneTasks(tasks).slice(0, MOST.done)].map(taskOf),
    pv: latest ? protocolOf(latest) : null,
    pvs: pvs.length,
    photos: photos.length,
    costs: costs.length,
  };
}

function taskOf({ id, title, note = "", due = "", resp = "", status }: Task) {
  const done = status === "erledigt";
  return { id, title, note: note.slice(0, MOST.note), due, resp, done };
}

function protocolOf(protocol: Protocol) {
  const { id, cid = "", no, date, time = "", place = "", title = "", final } = protocol;
  const { updatedAt, createdAt, attendees, points, photos, remarks = "", next = "" } = protocol;
  return {
    ...{ id, cid, no, date, time, place, title },
    final: Boolean(final),
    upd: updatedAt || createdAt || 0,
    attendees: attendees.map(({ id, role = "", firm = "", name = "", phone = "", at }) => {
      // An attendee without a recorded time gets "ja" in its place.
      return { id, role, firm, name, phone, at: at || "ja" };
    }),
    points: points.map(({ id, ref, group = "", text = "", resp = "", status, due = "", from }) => {
      return { id, ref, group, text, resp, status: status || "offen", due, from };
    }),
    photos: photos.length,
    remarks,
    next,
  };
}

function noticesOf({ notices = [], sites }: FirmData, own: ReadonlySet<string>, now: number) {
  // Filtering comes before the cut, so notices of other sites can't use up the 20 places. The cut
  // keeps the end of the list and relies on new ones being appended.
  return notices
    .filter(({ siteId, at }) => own.has(siteId) && at >= now - 60 * DAY)
    .slice(-MOST.notices)
    .map(({ id, at, siteId, no = "", title = "", rev = "", note = "", isNew }) => {
      const site = byId(sites, siteId)?.name ?? "";
      return { id, at, site, no, title, rev, note, isNew: Boolean(isNew) };
    });
}

// ---- Attendance ----

function attendanceOf(data: FirmData, employee: Employee, now: number) {
  const { on, gps, acc } = cfg(data);
  // With stamping off the other fields are missing, not empty. Readers have to ask whether `week`
  // or `reqs` is there, as toldBy does.
  if (!on) return { on };
  const { id } = employee;
  const today = dayOf(now);
  const swiss = region.code() === "CH";
  // The current month and the one before it: in May 2026 "2026-05" and "2026-04".
  const months = [today.slice(0, 7), shiftMonth(today.slice(0, 7), -1)];
  const place = firmGeo(data);
  const isRecent = ({ emp, at }: { emp: string; at: number }) => emp === id && at >= now - 60 * DAY;
  return {
    on,
    v: 2,
    gps,
    ...ruleOf(data, id),
    acc,
    firm: okPoint(place) ? { lat: place.lat, lon: place.lon } : null,
    today: ofDay(data, today, id)
      .filter(({ del }) => !del)
      .map(({ id, at, st, site = "", zone = "", mode = "", src = "", ok }) => {
        // Only an explicit false counts as not ok; a stamp without the field is sent as ok.
        return { id, at, st, site, zone, mode, src, ok: ok !== false };
      }),
    consent: employee.gpsConsent?.at ?? null,
    week: weekOf(data, id, today),
    months: months.map((ym) => month(data, id, ym, now, swiss)),
    daily: Math.round(sollOf(employee) * 60),
    reqs: (data.stampReqs ?? [])
      .filter(isRecent)
      .slice(-MOST.stampRequests)
      .map(({ id, date, time, st, site = "", status, answer = "" }) => {
        return { id, date, time, st, site, status, answer };
      }),
    weather: (data.badWeather ?? [])
      .filter(isRecent)
      .slice(-MOST.badWeather)
      .map(({ id, at, site, reason, status }) => ({ id, at, site, reason, status })),
  };
}

const PLANNED_DAYS = 14;

function weekOf(data: FirmData, employeeId: string, today: ISODate) {
  // Counting from Monday instead of today keeps the list the same all week, so a new day alone
  // changes neither the hash nor `wk`. On Wednesday 2026-05-20 it runs from 2026-05-18 to
  // 2026-05-31.
  const monday = mondayOf(today);
  return Array.from({ length: PLANNED_DAYS }, (_, i) => {
    const iso = addDays(monday, i);
    // Days without a plan get empty texts, so there is an entry for each of the 14 days.
    const { k = "", site = "", note = "", from = "" } = planOf(data, employeeId, iso) ?? {};
    return { iso, k, site, note, from };
  });
}

// ---- Whether somebody has to look at his phone ----

/** What he was told, to be compared with what comes next. */
export function toldBy({ notices, requests, att }: Profile) {
  // `from` is left out, so a change to it alone wakes nobody, though it does change the hash of
  // the profile.
  const week = "week" in att ? att.week.map(({ iso, k, site, note }) => [iso, k, site, note]) : [];
  const reqs = "reqs" in att ? att.reqs : [];
  // `wk` is the first Monday, a space and a hash of the days, such as "2026-05-18 …"; mondayIn
  // reads the date back from it. It is empty while stamping is off.
  return {
    told: notices.map(({ id }) => id),
    rs: Object.fromEntries(requests.map(({ no, status }) => [no, status as string])),
    wk: week.length > 0 ? `${week[0]?.[0]} ${sha256(stableJSON(week))}` : "",
    aq: Object.fromEntries(reqs.map(({ id, status }) => [id, status as string])),
  };
}

/**
 * All fields may be missing. Without `told` each notice counts as new, while without `rs`, `aq` or
 * `wk` those parts give no news.
 */
type Told = Partial<ReturnType<typeof toldBy>>;

/** What he has asked for himself is no news, but the answer is. */
export function isNews({ told = [], rs = {}, wk, aq = {} }: Told, now: ReturnType<typeof toldBy>) {
  // A changed plan counts only within the same Monday. From "2026-05-18 …" to "2026-05-25 …" the
  // list has merely moved on, and an empty `wk` before or now is no news either.
  return (
    now.told.some((id) => !told.includes(id)) ||
    isAnswered(rs, now.rs) ||
    isAnswered(aq, now.aq) ||
    Boolean(wk && now.wk !== wk && mondayIn(now.wk) === mondayIn(wk))
  );
}

/** Every Monday the phones show the next days; nobody has to be woken for that. */
const mondayIn = (wk: string) => wk.split(" ")[0];

type Answers = Readonly<Record<string, string>>;

/**
 * An entry has to be there before and have another status now: "offen" to "genehmigt" is news, a
 * new request or one that has gone is not. Object.hasOwn keeps ids from matching names that every
 * object inherits.
 */
const isAnswered = (before: Answers, now: Answers) =>
  Object.entries(now).some(([id, status]) => Object.hasOwn(before, id) && before[id] !== status);
