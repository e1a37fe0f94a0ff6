// What phones tell of their people: stamps, forgotten ones, clothing that somebody needs, a day that the weather has
// spoilt.

import { fmtDate, todayISO } from "../../../base/dates.ts";
import { translate } from "../../../base/i18n.ts";
import { byId } from "../../../base/records.ts";
import {
  G,
  type GearItem,
  type GearLine,
  isOffered,
  linesText,
  newRequest,
  nextNo,
} from "../../../fleet/gear.ts";
import { folderOf } from "../../../sites/site.ts";
import * as sky from "../../../sites/weather.ts";
import {
  add,
  cfg,
  check,
  dayOf,
  FIRM,
  find,
  followStamp,
  hm,
  isMaterial,
  MAT,
  REQ_ST,
  ruleOf,
  ST,
  type Stamp,
  WX,
} from "../../../staff/attendance/index.ts";
import { empName } from "../../../staff/employee.ts";
import type { Outcome, Payload, Told } from "../message.ts";
import { keep, type Office, senderOf, siteName } from "./office.ts";
import { between, date, day, oneOf, recordId, rows, text, timeOf } from "./payload.ts";

/**
 * Turns what employees report about themselves into stamps, requests and bad-weather reports in
 * the firm's data. Payload values pass through the readers first; what doesn't fit is replaced by
 * a default, dropped or refused. New records take the message's id and are added only if it isn't
 * there yet, while consent overwrites a field of the employee. Records tell two times apart: `at`
 * is the phone's, capped shortly after arrival, and `rx` is when the message was received. Only
 * `weather` has to wait; the others finish in one go.
 */
type Data = Pick<Office, "data">;

const refused = (): Outcome => ({ warn: translate("Nicht übernommen.") });

/**
 * An id that no site has becomes "", so the result names an existing site or none.
 */
const siteIdIn = ({ data }: Data, value: unknown) => byId(data.sites, text(value))?.id ?? "";

/** Where somebody was, as far as his phone could tell. */
function positionIn(d: Payload) {
  // Half a position is no position: a latitude of 48.1 without a longitude leaves both null. The
  // accuracy is judged on its own.
  const [lat, lon] = [between(d.lat, -90, 90), between(d.lon, -180, 180)];
  const isWhole = lat !== null && lon !== null;
  return {
    lat: isWhole ? lat : null,
    lon: isWhole ? lon : null,
    acc: between(d.acc, 0, 1_000_000),
  };
}

// ---- Stamps ----

export function stamp({ data }: Data, told: Told): Outcome {
  const { d, employee, message, receivedAt } = told;
  const st = oneOf(ST, d.st, null);
  if (!st) return refused();
  const at = timeOf(told);
  const id = recordId(message);
  if (!find(data, id)) {
    const rule = ruleOf(data, employee.id);
    // Only a start has a mode. The ones are mere fillers, as `oneOf` looks at the keys alone.
    const mode = st === "start" ? oneOf({ site: 1, firm: 1, material: 1 }, d.mode, "") : "";
    const made: Stamp = {
      id,
      emp: employee.id,
      at,
      rx: receivedAt,
      st,
      mode,
      site: placeIn({ data }, { st, mode }, d),
      zone: d.zone === FIRM ? FIRM : siteIdIn({ data }, d.zone),
      src: oneOf(MAT, d.src, ""),
      ok: d.ok !== false,
      why: oneOf({ far: 1, nocoords: 1 }, d.why, ""),
      ...positionIn(d),
      dist: between(d.dist, 0, 1e8),
      gpsAt: between(d.gpsAt, 0, 1e14),
      rule: { radius: rule.radius, free: rule.free },
      flags: [],
      via: "handy",
      by: empName(employee),
      note: text(d.note, 200),
      edits: [],
    };
    // Checked when the stamp is complete but before it is added, so `check` doesn't meet it among
    // the firm's stamps.
    made.flags = check(data, made);
    add(data, made);
    // The office may have been closed for weeks.
    const { on, auto } = cfg(data);
    // Stays inside the branch for new stamps: a repeated message must not set off the follow-up
    // again.
    if (on && auto) followStamp(data, made);
  }
  return { silent: true, ref: hm(at), text: `${translate(ST[st].label)} ${hm(at)}` };
}

/** Where a stamp leads. A site that is gone by now keeps its id: the day was spent there all the same. */
function placeIn(data: Data, stamp: Pick<Stamp, "st" | "mode">, { site }: Payload): string {
  if (stamp.st === "site") return siteIdIn(data, site) || text(site, 40);
  // Here an unknown site is dropped, and other kinds of stamp get "" even if the phone named a
  // site.
  return stamp.st === "travel" || isMaterial(stamp) ? siteIdIn(data, site) : "";
}

/**
 * Two digits each: "07:05" passes, "7:05" and "24:00" don't.
 */
const TIME = /^([01]\d|2[0-3]):[0-5]\d$/;

export function request({ data }: Data, told: Told): Outcome {
  const { d, employee, message, receivedAt } = told;
  const on = date(d.date);
  const time = text(d.time);
  const st = REQ_ST.find((st) => st === d.st);
  // ISO dates sort as text, so this refuses tomorrow and later. Unlike `day`, nothing falls back
  // to today: a request for the wrong day would be misleading.
  if (!on || on > todayISO() || !TIME.test(time) || !st) return refused();
  const id = recordId(message);
  data.stampReqs ??= [];
  if (!byId(data.stampReqs, id)) {
    // `date` and `time` are those of the stamp asked for; `at` is when the phone asked.
    data.stampReqs.push({
      id,
      emp: employee.id,
      at: timeOf(told),
      rx: receivedAt,
      date: on,
      time,
      st,
      site: d.site === FIRM ? FIRM : siteIdIn({ data }, d.site),
      why: text(d.why),
      status: "offen",
    });
  }
  return {
    silent: true,
    text: translate("Antrag für einen Stempel"),
    ref: `${fmtDate(on)} ${time}`,
  };
}

export function consent(_: Data, told: Told): Outcome {
  const { d, employee, receivedAt } = told;
  // A `v` that is missing, zero or not a number counts as 1.
  employee.gpsConsent = { at: timeOf(told), v: Number(d.v) || 1, lang: text(d.lang, 5) };
  // Never moves backwards: with 2000 on record, a message received at 1500 leaves 2000.
  employee.updatedAt = Math.max(employee.updatedAt ?? 0, receivedAt);
  return { silent: true, text: translate("Info zur Standortprüfung bestätigt") };
}

// ---- The weather ----

export async function weather(office: Office, told: Told): Promise<Outcome> {
  const { data } = office;
  const { d, employee, message, receivedAt } = told;
  const id = recordId(message);
  const site = byId(data.sites, text(d.site));
  const at = timeOf(told);
  const on = dayOf(at);
  // Without a known site the report is still taken, and its pictures go to the staff folder.
  const docs = await keep(office, told, `${site ? folderOf(site) : "Personal"}/Schlechtwetter`, {
    cat: "foto",
    title: `${translate("Schlechtwetter")} ${fmtDate(on)}`,
  });
  // `||` also passes over an empty zip, so the company's own is used then. If no weather is found,
  // the report is filed with `wx` null.
  const found = await office.weather(site?.zip || data.settings.company.zip, on);
  data.badWeather ??= [];
  // Checked after both waits, with none before the push, so a second run of the message finds the
  // record of the first.
  if (!byId(data.badWeather, id)) {
    data.badWeather.push({
      id,
      emp: employee.id,
      at,
      rx: receivedAt,
      site: site?.id ?? "",
      reason: oneOf(WX, d.reason, "andere"),
      note: text(d.note, 500),
      ...positionIn(d),
      status: "neu",
      docs,
      wx: found ? { ...found, text: sky.text(found, "de"), src: sky.SOURCE } : null,
      by: empName(employee),
    });
  }
  return {
    text: translate("Schlechtwetter gemeldet: {s}", { s: siteName(site) }),
    ref: fmtDate(on),
    href: "#/anwesenheit?tab=wetter",
  };
}

// ---- Clothing ----

const MOST_LINES = 40;
const MOST_PIECES = 50;

export function gear({ data }: Data, told: Told): Outcome {
  const { d, employee, message, receivedAt } = told;
  const { requests } = G(data);
  const id = recordId(message);
  let asked = byId(requests, id);
  // A repeated message skips all this and answers with the number already given, without drawing
  // another.
  if (!asked) {
    const lines = linesIn({ data }, d);
    if (lines.length === 0) return { warn: translate("Keine gültigen Artikel.") };
    const on = day(dayOf(timeOf(told)));
    // `newRequest` supplies the defaults; whatever follows the spread replaces them.
    asked = {
      ...newRequest(employee.id),
      id,
      no: nextNo(data, on),
      date: on,
      lines,
      comment: text(d.comment),
      replace: Boolean(d.replace),
      reason: text(d.reason),
      via: "handy",
      history: [{ at: receivedAt, by: senderOf(employee), ev: "gesendet" }],
    };
    requests.push(asked);
  }
  return {
    ref: asked.no,
    text: translate("Antrag {n}: {l}", { n: asked.no, l: linesText(asked) }),
    href: "#/ausruestung",
  };
}

/** A request has one line for each item: who asks for two sizes has it tell how many of each. */
function linesIn({ data }: Data, d: Payload): GearLine[] {
  const { items } = G(data);
  // Item, then size, then pieces. Maps keep the order of insertion, so lines and sizes stay in the
  // phone's order.
  const wanted = new Map<GearItem, Map<string, number>>();
  for (const row of rows(d.lines, MOST_LINES)) {
    const item = byId(items, text(row.itemId));
    // Rounded before the limits apply: 2.6 becomes 3, while 0.4 becomes 0 and drops the row. What
    // isn't a number fails both comparisons and is dropped too.
    const qty = between(Math.round(Number(row.qty)), 1, MOST_PIECES);
    if (!item || !isOffered(item) || !qty) continue;
    const size = text(row.size, 20);
    const sizes = wanted.get(item) ?? new Map<string, number>();
    // Rows with the same item and size add up: 2 and then 1 of M make 3.
    wanted.set(item, sizes.set(size, (sizes.get(size) ?? 0) + qty));
  }
  return [...wanted].map(([{ id, name }, sizes]) => {
    const [first = ""] = sizes.keys();
    // Two of M and one of L give "2× M + 1× L" with a `qty` of 3; a single size stays plain "M",
    // as the quantity already says how many.
    const each = [...sizes].map(([size, qty]) => `${qty}×\u00a0${size || "—"}`).join(" + ");
    const qty = [...sizes.values()].reduce((sum, qty) => sum + qty, 0);
    return { itemId: id, name, qty, size: sizes.size > 1 ? each : first, issued: [] };
  });
}
