// Monthly time sheets, a page for each employee.

import { fmtDate, MONTHS } from "../../base/dates.ts";
import { fmtMoney, fmtNum, toCents } from "../../base/money.ts";
import type { Site } from "../../sites/site.ts";
import { hasTimes, type TimeCell } from "../../sites/time.ts";
import { type Employee, empName, jobOn } from "../../staff/employee.ts";
import { dayInfo, daysIn, type MonthResult, NAMES, parseCell } from "../../staff/payroll.ts";
import * as doclang from "../doclang/index.ts";
import type { Page } from "../page.ts";
import { BOTTOM, COL, CW, ML, MM, XR } from "./geometry.ts";
import { sheetHead } from "./heads.ts";
import { type Ctx, Doc } from "./page.ts";
import { headerBand, signatureLine } from "./pieces.ts";
import { cutToFit, join, own, say, type Words } from "./words.ts";

/**
 * `cells` is keyed by the day of the month without a leading zero, and days may be missing. `res`
 * is printed as it comes; nothing here checks it against the cells.
 */
export interface TimeSheet {
  emp: Employee;
  /** The employee's days of the month. */
  cells: Readonly<Record<string, TimeCell>>;
  res: MonthResult;
}

export interface TimeSheetCtx extends Ctx {
  /** For the names of the sites. */
  sites?: readonly Site[];
}

/**
 * Indexed by the weekday number of `dayInfo`, with Sunday as 0.
 */
const WD = ["So", "Mo", "Di", "Mi", "Do", "Fr", "Sa"];

/** Left edges, but right ones for break and hours. */
const COLUMNS = {
  date: ML + 6,
  weekday: ML + 64,
  times: ML + 90,
  pause: ML + 222,
  hours: ML + 262,
  notes: ML + 274,
} as const;

/** `month` is "YYYY-MM". */
export function timesheets(list: readonly TimeSheet[], month: string, ctx: TimeSheetCtx): Page[] {
  const [year, number] = month.split("-");
  const label = `Stundennachweis ${MONTHS[Number(number) - 1]} ${year}`;
  const doc = new Doc({ ...ctx, cust: null, docLabel: label });
  // Without sites in the context this is an empty map, and the remarks do without site names.
  const sites = new Map(ctx.sites?.map((site) => [site.id, site]));
  list.forEach((sheet, index) => {
    // The document already has its first page, so a new one is begun from the second sheet on. The
    // steps below build on the `doc.y` that the one before has left, up to the signatures, which
    // have a fixed place.
    if (index > 0) doc.addBlankPage();
    head(doc, sheet, label);
    days(doc, sheet, month, sites);
    sums(doc, sheet.res);
    signatures(doc);
  });
  return doc.finish();
}

function head(doc: Doc, { emp, res }: TimeSheet, label: string): void {
  sheetHead(doc);
  doc.text(ML, 44 * MM, label, { size: 15, font: "B", color: doc.brand });
  // Hourly staff show their rate, others the monthly salary. An amount of 0 turns into an empty
  // value below, and the loop then skips the row without leaving a gap.
  const pay = toCents(res.hourly ? res.rate : emp.monthlySalary);
  const rows: [label: string, value: Words, isBold?: boolean][] = [
    ["Mitarbeiter", own(empName(emp)), true],
    ["Personal-Nr.", own(emp.number)],
    ["Tätigkeit", own(jobOn(doclang.get(), emp.job))],
    [res.hourly ? "Stundenlohn" : "Monatsgehalt", pay ? fmtMoney(pay) : ""],
    ["Sollstunden/Tag", fmtNum(Number(emp.dailyHours) || 8, 2, 2)],
  ];
  doc.y = 52 * MM;
  for (const [name, value, isBold] of rows) {
    if (!value) continue;
    doc.text(ML, doc.y, name, { size: 8.5, color: COL.muted });
    doc.text(ML + 95, doc.y, value, { font: isBold ? "B" : "R" });
    doc.y += 12.5;
  }
  doc.y += 10;
}

function days(
  doc: Doc,
  { cells }: TimeSheet,
  month: string,
  sites: ReadonlyMap<string, Site>,
): void {
  const title = headerBand(doc, 17);
  doc.text(COLUMNS.date, doc.y + 11.5, "Datum", title);
  // As a unit the same word is written small in French.
  const day = say("Tag");
  doc.text(COLUMNS.weekday, doc.y + 11.5, own(day.charAt(0).toUpperCase() + day.slice(1)), title);
  doc.text(COLUMNS.times, doc.y + 11.5, "Beginn – Ende", title);
  doc.text(COLUMNS.pause, doc.y + 11.5, "Pause", { ...title, align: "r" });
  doc.text(COLUMNS.hours, doc.y + 11.5, "Stunden", { ...title, align: "r" });
  doc.text(COLUMNS.notes, doc.y + 11.5, "Baustelle / Bemerkung", title);
  doc.y += 17;

  // A month always fits on its page.
  const count = daysIn(month);
  // Rows are 13.2 high, or lower if the month would otherwise reach into the 95 kept free below.
  // Of these the sums take 14 + 6 × 13 = 92 at most.
  const height = Math.min(13.2, (BOTTOM - 95 - doc.y) / count);
  for (let day = 1; day <= count; day++) {
    dayRow(doc, month, day, cells[day], height, sites);
    doc.y += height;
  }
  doc.line(ML, doc.y, XR, doc.y);
}

function dayRow(
  doc: Doc,
  month: string,
  day: number,
  cell: TimeCell | undefined,
  height: number,
  sites: ReadonlyMap<string, Site>,
): void {
  const { iso, wd, weekend, holiday } = dayInfo(month, day);
  const { h, code, list = [] } = parseCell(cell);
  // A holiday that falls on a weekend gets the color of the holiday.
  const fill = holiday ? "#fbeeee" : weekend ? "#f3f5f3" : null;
  if (fill) doc.rect(ML, doc.y, CW, height, { fill });

  // Measured from the lower edge, so the text keeps its distance from the row below even when rows
  // are made lower. All columns use this one baseline.
  const y = doc.y + height - 3.6;
  doc.text(COLUMNS.date, y, fmtDate(iso), { size: 8.5 });
  const weekday = { size: 8.5, color: weekend ? COL.light : COL.text };
  doc.text(COLUMNS.weekday, y, WD[wd], weekday);

  // Entries without times still count for site and note further down, but give neither a span nor
  // a break.
  const timed = list.filter(hasTimes);
  const spans = timed.map(({ from, to }) => `${from}–${to}`).join(", ");
  // A break that is missing or no number counts as 0, so 15 and nothing give "15 Min.".
  const pause = timed.reduce((sum, entry) => sum + (Number(entry.pause) || 0), 0);
  // 222 - 90 - 34 = 98 for the spans. The 34 are left to the break, which is aligned right and
  // grows towards them.
  const room = COLUMNS.pause - COLUMNS.times - 34;
  doc.text(COLUMNS.times, y, cutToFit(own(spans), "R", 8, room), { size: 8 });
  if (pause > 0) doc.text(COLUMNS.pause, y, `${pause} Min.`, { size: 8, align: "r" });
  const hours = { size: 8.5, font: "B", align: "r" } as const;
  if (h > 0) doc.text(COLUMNS.hours, y, fmtNum(h, 2, 2), hours);

  // A site with several entries on a day is named once, in the order of first mention. An id that
  // is not in the map is passed over.
  const siteIds = new Set(list.map(({ site }) => site));
  const labels = Array.from(siteIds, (id) => sites.get(id ?? ""))
    .filter((site) => site !== undefined)
    .map(({ number, name }) => [number, name].filter(Boolean).join(" "));
  const notes = list.map(({ note }) => note).filter(Boolean);
  // Code, holiday, sites and notes in this order; parts that are empty leave no separator behind,
  // so a free holiday reads just "Karfreitag".
  const remark = join(
    " · ",
    code && NAMES[code],
    holiday,
    own(labels.join(", ")),
    own(notes.join(", ")),
  );
  const cut = cutToFit(remark, "R", 8, XR - 2 - COLUMNS.notes);
  doc.text(COLUMNS.notes, y, cut, { size: 8, color: COL.muted });
}

function sums(doc: Doc, res: MonthResult): void {
  const rows: [label: string, value: string][] = [
    ["Gearbeitete Stunden", fmtNum(res.worked, 2, 2)],
    ["Urlaub / Krank / Feiertag (Tage)", `${res.U} / ${res.K} / ${res.F}`],
  ];
  // One of the two is enough for the row, which then shows the other as well, if need be as 0.
  if (res.A || res.M) rows.push(["Unfall / Militär (Tage)", `${res.A} / ${res.M}`]);
  if (res.over > 0) rows.push(["Überstunden", fmtNum(res.over, 2, 2)]);
  rows.push(["Bezahlte Stunden", fmtNum(res.paidHours, 2, 2)]);
  rows.push(["Bruttolohn", fmtMoney(res.gross)]);
  doc.y += 14;
  // The last row is set in bold, so the gross pay has to be pushed last.
  rows.forEach(([label, value], index) => {
    const font = index === rows.length - 1 ? "B" : "R";
    doc.text(ML, doc.y, label, { color: COL.muted });
    doc.text(ML + 200, doc.y, value, { font, align: "r" });
    doc.y += 13;
  });
}

/**
 * Placed from the foot of the page and not from `doc.y`, so they stand at the same height on all
 * sheets. The sums must end above them.
 */
function signatures(doc: Doc): void {
  const y = BOTTOM - 22;
  signatureLine(doc, ML, y, 190, "Datum, Unterschrift Mitarbeiter");
  signatureLine(doc, XR - 190, y, 190, "Datum, Unterschrift Arbeitgeber");
}
