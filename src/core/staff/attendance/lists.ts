// What leaves the program of the stamps: two tables for spreadsheets, and the list that both sides sign.

import { csv } from "../../base/csv.ts";
import { addDays, fmtDate, fmtDateTime, type ISODate } from "../../base/dates.ts";
import { decimalMark } from "../../base/money.ts";
import { byId } from "../../base/records.ts";
import { joined } from "../../base/text.ts";
import type { FirmData } from "../../data/firm.ts";
import type { DocLang } from "../../data/settings.ts";
import { tr } from "../../documents/doclang/index.ts";
import { own, type SheetSpec } from "../../documents/layout/index.ts";
import { type Employee, empName } from "../employee.ts";
import { FLAG } from "./check.ts";
import { type Day, day, WARN, type Warning } from "./day.ts";
import { people, placeName, placeText } from "./people.ts";
import { WX, WX_STATUS } from "./requests.ts";
import { cfg } from "./rules.ts";
import { ST, type Stamp } from "./stamp.ts";
import { range } from "./stamps.ts";
import { dayOf, fmtMin, hm } from "./times.ts";

/**
 * The tables need the name, but a Day knows its employee only by id, so both travel together.
 */
export interface StaffDay {
  employee: Employee;
  day: Day;
}

/** Day by day everybody who has stamped. */
export function stampedDays(
  data: FirmData,
  from: ISODate,
  to: ISODate,
  now = Date.now(),
  swiss = false,
): StaffDay[] {
  const found: StaffDay[] = [];
  for (let iso = from; iso <= to; iso = addDays(iso, 1)) {
    // Asked day by day, so the result is ordered by date first and by name within it. People also
    // names those who could have stamped but didn't; their empty days are dropped below.
    for (const employee of people(data, iso, iso)) {
      const own = day(data, employee.id, iso, now, swiss);
      if (!own.empty) found.push({ employee, day: own });
    }
  }
  return found;
}

/**
 * Both conditions are needed: an open day shows no end even where endAt holds a time. The
 * spreadsheet gets an empty cell, the sheet to sign puts "offen" there.
 */
const endOf = ({ endAt, open }: Day) => (endAt === null || open ? "" : hm(endAt));
const startOf = ({ startAt }: Day) => (startAt === null ? "" : hm(startAt));

/**
 * Turns minutes per site id into text: 425 minutes on a site called Dach give "Dach 7:05". A site
 * that is gone has an empty name, and trim then leaves just the time.
 */
function sitesOf(data: FirmData, { bySite }: Day): string {
  const sites = Object.entries(bySite);
  return sites
    .map(([id, minutes]) => `${placeName(data, id)} ${fmtMin(minutes)}`.trim())
    .join(", ");
}

// ---- For spreadsheets, whose readers expect the German words ----

const DAYS = [
  "Datum",
  "Mitarbeiter",
  "Beginn",
  "Ende",
  "Arbeitszeit",
  "Arbeitszeit (Std.)",
  "Pause (Min.)",
  "Material (Min.)",
  "Firma (Min.)",
  "Fahrt (Min.)",
  "Baustellen",
  "Hinweise",
];

export function daysCsv(data: FirmData, days: readonly StaffDay[]): string {
  // Nothing but the position ties a cell to its heading in DAYS. Working time comes twice: 425
  // minutes as 7:05 for reading and, divided by 60, as 7,08 for calculating. Pause, material, firm
  // and travel stay plain minutes.
  const rows = days.map(({ employee, day }) => [
    fmtDate(day.iso),
    empName(employee),
    startOf(day),
    endOf(day),
    fmtMin(day.work),
    (day.work / 60).toFixed(2).replace(".", decimalMark()),
    day.pause,
    day.material,
    day.firm,
    day.travel,
    sitesOf(data, day),
    day.warn.map((warning) => WARN[warning]).join(" "),
  ]);
  return csv(DAYS, rows);
}

/**
 * These headings follow the order of the cells in stampsCsv; a column added to one list needs the
 * same place in the other.
 */
const STAMPS = [
  "Datum",
  "Zeit",
  "Mitarbeiter",
  "Status",
  "Ort",
  "Abstand (m)",
  "Genauigkeit (m)",
  "Ergebnis",
  "Hinweise",
  "Quelle",
  "Angekommen",
  "Änderungen",
];

/** Every stamp, also the deleted and the refused ones. */
export function stampsCsv(data: FirmData, from: ISODate, to: ISODate): string {
  // Nothing is filtered after range. A stamp whose employee is gone still gets its row, with an
  // empty name.
  const rows = range(data, from, to).map((stamp) => {
    const { at, rx, emp, st, dist, acc, flags, via, by, edits = [] } = stamp;
    // Date and time come from at, the arrival from rx, so a stamp that reached the data later
    // shows both moments. A flag without a label is written as it stands; hasOwn keeps names that
    // objects inherit from being taken for labels.
    return [
      fmtDate(dayOf(at)),
      hm(at),
      empName(byId(data.employees, emp)),
      ST[st].label,
      placeText(data, stamp),
      dist,
      acc === null ? null : Math.round(acc),
      resultOf(stamp),
      flags
        .map((flag) => (Object.hasOwn(FLAG, flag) ? FLAG[flag as keyof typeof FLAG] : flag))
        .join(", "),
      via === "buero" ? `Büro (${by})` : "Handy",
      rx ? fmtDateTime(rx) : "",
      edits.map(editText).join(" | "),
    ];
  });
  return csv(STAMPS, rows);
}

/**
 * Deletion goes first: a refused stamp that was deleted reads "gelöscht". Only an ok of exactly
 * false means refused; a stamp without a result counts as "gültig".
 */
function resultOf({ del, ok }: Stamp): string {
  if (del) return "gelöscht";
  return ok === false ? "abgelehnt" : "gültig";
}

/**
 * Gives for example "02.03.2026 18:00 Maren: geändert – vertippt"; stampsCsv puts " | " between
 * several changes.
 */
function editText({ at, by, what, why }: Stamp["edits"][number]): string {
  return joined(" – ", `${fmtDateTime(at)} ${by}: ${what}`, why);
}

const BAD_WEATHER = [
  "Datum",
  "Zeit",
  "Mitarbeiter",
  "Baustelle",
  "Grund",
  "Notiz",
  "DWD-Wetter",
  "Status",
  "Fotos",
];

/** The record that a firm needs for short-time allowance; the oldest day first. */
export function badWeatherCsv({ badWeather = [], employees, sites }: FirmData): string {
  // toSorted works on a copy; sort would reorder the firm's own list during an export. An unknown
  // reason is written as it stands, and a site that is gone leaves its cell empty.
  const rows = badWeather
    .toSorted((a, b) => a.at - b.at)
    .map(({ at, emp, site, reason, note, wx, status, docs }) => [
      fmtDate(dayOf(at)),
      hm(at),
      empName(byId(employees, emp)),
      byId(sites, site)?.name,
      Object.hasOwn(WX, reason) ? WX[reason] : reason,
      note,
      wx?.text,
      WX_STATUS[status].label,
      docs.length,
    ]);
  return csv(BAD_WEATHER, rows);
}

// ---- For signing ----

const SHORT = {
  nostart: "ohne Beginn",
  noend: "Feierabend fehlt",
  check: "Standort prüfen",
  pause30: "Pause zu kurz",
  pause45: "Pause zu kurz",
  pauseCH: "Pause zu kurz",
  max10: "über 10 h",
} as const satisfies Record<Warning, string>;

/**
 * The days come ready made, so from and to serve only for the wording of the period and must match
 * the range the days were collected for. Only the warnings are translated into lang here; title,
 * headings and info are given in German.
 */
export function daysSheet(
  data: FirmData,
  days: readonly StaffDay[],
  from: ISODate,
  to: ISODate,
  lang: DocLang,
): SheetSpec & { title: string } {
  // A single day is named once, "02.03.2026"; a longer range becomes "02.03.2026 – 08.03.2026".
  const period = from === to ? fmtDate(from) : `${fmtDate(from)} – ${fmtDate(to)}`;
  const title = `Anwesenheit ${period}`;
  return {
    title,
    label: title,
    info: [
      ["Zeitraum", period],
      ["Quelle", "Stempel aus Pelmor Team, Korrekturen im Büro mit Grund protokolliert"],
      ["Standortprüfung", ruleText(data)],
    ],
    blocks: [
      {
        title: "Arbeitszeiten",
        cols: [
          { label: "Datum", w: 1.1 },
          { label: "Mitarbeiter", w: 1.8 },
          { label: "Beginn", w: 0.8 },
          { label: "Ende", w: 0.8 },
          { label: "Pause", w: 0.8, a: "r" },
          { label: "Arbeit", w: 0.8, a: "r" },
          { label: "Baustellen", w: 2.4 },
          { label: "Hinweise", w: 1.6 },
        ],
        rows: days.map(({ employee, day }) => [
          fmtDate(day.iso),
          own(empName(employee)),
          startOf(day),
          endOf(day) || "offen",
          fmtMin(day.pause),
          fmtMin(day.work),
          own(sitesOf(data, day)),
          own(day.warn.map((warning) => tr(SHORT[warning], lang)).join(", ")),
        ]),
        empty: "Keine Stempel im Zeitraum.",
      },
    ],
    sign: ["Datum, Unterschrift Arbeitgeber", "Datum, Unterschrift Mitarbeiter/in"],
  };
}

/**
 * The order decides: without gps the zone is not even looked at. The text tells the settings at
 * the moment the sheet is made, not those under which the stamps were made.
 */
function ruleText(data: FirmData): string {
  const { gps, free, radius } = cfg(data);
  if (!gps) return "ohne Standort";
  if (free) return "Pflicht, ohne Zonenprüfung";
  return `Pflicht, Radius ${radius} m um Firma und Baustellen`;
}
