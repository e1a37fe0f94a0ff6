// The dates of an invoice, in German, French, Italian and English.

import { addDays, type ISODate, pad, parseISO, toISO } from "../base/dates.ts";
import { below, columnAt, plain } from "./lines.ts";
import { isRealDay } from "./paymentCode.ts";
import * as words from "./words.ts";

/** Three letters and more of a name mean its month. */
const MONTHS = [
  "januar janvier january gennaio",
  "februar fevrier february febbraio",
  "marz maerz mars march marzo",
  "april avril aprile",
  "mai may maggio",
  "juni juin june giugno",
  "juli juillet july luglio",
  "august aout agosto",
  "september septembre settembre",
  "oktober octobre october ottobre",
  "november novembre",
  "dezember decembre december dicembre",
].map((names) => names.split(" "));

/** Of a name or a number; 0 for any other word. */
function monthOf(word: string): number {
  const isName = (name: string) => name.startsWith(word.toLowerCase());
  return Number(word) || MONTHS.findIndex((names) => names.some(isName)) + 1;
}

/** Each with the order of day, month and year. */
const FORMS: readonly [form: RegExp, order: string][] = [
  [/(?<!\d)(\d{1,2}) ?[./] ?(\d{1,2}) ?[./] ?(\d{4}|\d{2})(?!\d)/g, "dmy"],
  // On scans a point may be a comma.
  [/(?<![\w.,-])(\d{1,2})[.,-](\d{1,2})[.,-](20\d\d)(?!\d)/g, "dmy"],
  [/(?<!\d)(\d{4})-(\d{2})-(\d{2})(?!\d)/g, "ymd"],
  [/(?<!\d)(\d{1,2})(?:\.|er)? ?([a-z]{3,10})\.? (\d{4})(?!\d)/gi, "dmy"],
  [/\b([a-z]{3,10})\.? (\d{1,2}), (\d{4})(?!\d)/gi, "mdy"],
];

interface Found {
  index: number;
  end: number;
  /** Empty when there is no such day in this century. */
  day: ISODate | "";
}

function datesIn(text: string): Found[] {
  const found = FORMS.flatMap(([form, order]) =>
    Array.from(text.matchAll(form), (match) => {
      const part = (name: string) => match[order.indexOf(name) + 1] ?? "";
      const month = monthOf(part("m"));
      const day = `${part("y").padStart(4, "20")}-${pad(month)}-${pad(Number(part("d")))}`;
      const isThere = day.startsWith("20") && isRealDay(day);
      const end = match.index + match[0].length;
      return { index: match.index, end, month, day: isThere ? day : ("" as const) };
    }),
  );
  return found.filter(({ month }) => month > 0).sort((a, b) => a.index - b.index);
}

/** The first date of a text; nothing when that is no real day of this century. */
export function dateIn(text: string): ISODate | "" {
  return datesIn(plain(text))[0]?.day ?? "";
}

// ---- What a date is about ----

const OTHER_DATE = words.anyOf`${words.DUE}, ${words.EARLIER}`;

export interface Dates {
  date?: ISODate;
  due?: ISODate;
  /** Until the whole amount is due. */
  days?: number;
}

/** `rows` are plain; `number` is the invoice's. */
export function readDates(rows: readonly string[], number = ""): Dates {
  const said = whole(rows).flatMap((row) => row.split(SENTENCE));
  const now = current(said);
  const sentences = sentencesOf(now);
  const term = lastTerm(now);
  const due = later(term, labelled(now, words.DUE)) || askedDate(sentences);
  // "RE-2026-12-07" is the seventh one of December.
  const others = dateIn(number) ? rows.map((row) => row.replaceAll(number, "")) : rows;
  const date =
    labelled(said, words.INVOICE_DATE) ||
    dateBeside(rows, number) ||
    labelled(others, words.ANY_DATE, OTHER_DATE) ||
    anyDate(others, due) ||
    anyDate(rows, due);
  const days = paymentDays(sentences);
  const end = date && days !== undefined && days <= 180 ? addDays(date, days) : "";
  const counted = end && sentences.some((each) => MONTH_END.test(each)) ? endOfMonth(end) : end;
  // "2 % Skonto bis 28.11.2026, 30 Tage netto": the only date is that of the discount.
  const last = due && due !== term ? due : later(due, counted);
  return {
    ...(date && { date }),
    ...(last && { due: last }),
    ...(days !== undefined && { days }),
  };
}

/** The date behind the first such label that has one, or below it. */
function labelled(rows: readonly string[], label: RegExp, other?: RegExp): ISODate | "" {
  for (const [i, row] of rows.entries()) {
    const found = label.exec(row);
    if (!found) continue;
    // In a table's head each column is about something else.
    const isHead = row.includes("\t") && !/\d/.test(row);
    const about = isHead ? cellAt(row, found.index) : row;
    if (other?.test(about) || (other && isHead && isList(rows, i, found.index))) continue;
    const behind = row.slice(found.index + found[0].length);
    const [own = "", ...cells] = behind.split("\t");
    const date = dateIn(own) || dayAlone(cells.join(" ")) || dayAlone(below(rows, i, found.index));
    if (date) return date;
  }
  return "";
}

/** The first day of a text, where no words but "spätestens Freitag" stand in front of it and no sentence goes on. */
function dayAlone(text: string): ISODate | "" {
  const [found] = datesIn(text);
  if (!found) return "";
  const isSaid = /\b(?!\w+tag\b|spatestens)[a-z]{4}/i.test(text.slice(0, found.index));
  const goesOn = /^[^\t]*[a-z]{2} [a-z]{2}/i.test(text.slice(found.end));
  return isSaid || goesOn ? "" : found.day;
}

function cellAt(row: string, at: number): string {
  return row.split("\t")[columnAt(row, at)] ?? "";
}

/** The days in a list of services are none of the invoice. */
function isList(rows: readonly string[], head: number, at: number): boolean {
  const row = rows[head] ?? "";
  const isDay = (next = "") => dateIn(next.split("\t")[columnAt(row, at)] ?? "") !== "";
  return words.LIST.test(row) || (isDay(rows[head + 1]) && isDay(rows[head + 2]));
}

/** "Rechnung Nr. 2026-1187 vom 12. Mai 2026" */
function dateBeside(rows: readonly string[], number: string): ISODate | "" {
  if (!number) return "";
  for (const row of rows) {
    const at = row.indexOf(number);
    const [before, after] = [row.slice(0, at), row.slice(at + number.length)];
    // A short one stands in other numbers and dates, too.
    const isWhole = at >= 0 && !/(?:[\w/-]|\d\.)$/.test(before) && !/^(?:[\w/-]|\.\d)/.test(after);
    const date = isWhole && (dateIn(after) || dateIn(before));
    if (date) return date;
  }
  return "";
}

/** "@ bis 20.11.2026", "2.11. - @" */
const PERIOD = /@ ?(?:[-–]|bis|au) ?\d|\d[./] ?(?:[-–]|bis|au) ?@/;

/** The first one, but rather none of the order or the contract, nor that of a period. */
function anyDate(rows: readonly string[], due: ISODate | ""): ISODate | "" {
  const found = rows.flatMap((row) => {
    const [{ index, end, day } = { index: 0, end: 0, day: "" }] = datesIn(row);
    const before = row.slice(0, index);
    const isOther = words.EARLIER.test(before) || PERIOD.test(`${before}@${row.slice(end)}`);
    return day && day !== due ? [{ day, isOther }] : [];
  });
  return (found.find(({ isOther }) => !isOther) ?? found[0])?.day ?? "";
}

// ---- When it is due ----

/** Behind "z. B." and "12. Mai" none ends. */
const SENTENCE = /(?<=(?:\bab|[a-z]{3}|[.,]\d\d|\d{4}|[)%€])[.,]) (?=[A-Z]|\d+ ?%)/;

/** Without what is said about the next payment or inspection. */
function current(rows: readonly string[]): string[] {
  return rows.flatMap((row) => row.split(SENTENCE)).filter((each) => !words.NEXT.test(each));
}

/** Running text without the breaks at the ends of its lines. */
function whole(rows: readonly string[]): string[] {
  const joined: string[] = [];
  for (const [i, row] of rows.entries()) {
    const before = rows[i - 1] ?? "";
    const isText = !`${before}${row}`.includes("\t");
    if (isText && goesOn(before, row)) joined.push(`${joined.pop()} ${row}`);
    else joined.push(row);
  }
  return joined;
}

/** "unter Angabe der", "bis zum", "avant le", "mit 2 %" */
const UNFINISHED = / (?:[a-z]*(?:e[mnrs]|as|ie|is|uf|um|am|hne)|d[ue]|l[ea]s?|au|et|sous),?$|%$/;

/** A full stop, or a verb: "schriftlich zu melden", "wird zurückgenommen" */
const ENDED = /[.!?]$| (?:zu [a-z]+en|[a-z]*ge[a-z]{3,}en|melden|angeben|erhalten)$/;

function goesOn(row: string, next: string): boolean {
  // "bis zum 9. | Januar 2027"
  if (ENDED.test(row)) return / \d\d?\.$/.test(row) && /^[A-Z]\w+ 20/.test(next);
  return (
    (row.length > 20 && UNFINISHED.test(row)) ||
    (row.length > 40 && /^[a-z%]/.test(next)) ||
    // "innerhalb von 14 | Tagen"
    (/\d$/.test(row) && /^Tage/.test(next))
  );
}

/** Ends of lines and cells where a sentence goes on. */
const GOES_ON = /(?<!\.)[\n\t](?=[a-z\d])/g;

function sentencesOf(rows: readonly string[]): string[] {
  const text = rows.join("\n").replace(GOES_ON, " ");
  return current(text.split(/[\n\t]/));
}

/** "bis Freitag, den 20.11." */
const LAST_DAY = /\b(?:bis|spatestens|d'ici|avant|au plus tard)\b\D{0,20}$/i;
/** Behind another day it is the end of a period. */
const ON_DAY =
  /(?<![./]\d\d?[./]\d* )\b(?:bis|spatestens|am|le|(?:zum|per|dem|au)(?= $))\b\D{0,20}$/i;
const TO_PAY = /^[^\d.]{0,50} (?:fallig|zahlbar|\w*zu ?\w*(?:zahl|weis|gleich))/;
/** "Zahlbar in 30 Tagen": a day beside them is about something else. */
const COUNTED = new RegExp(`\\d{1,3} ${words.DAYS.source}`, "i");

const COUNT = new RegExp(`\\d{1,3}(?= ${words.DAYS.source})|(?<=terms:? net )\\d{1,3}\\b`, "gi");
const WITHIN = words.anyOf`(?:${words.WITHIN}) $`;
const WHOLE = words.anyOf`^ \w+,? (?:${words.WHOLE})`;
/** "30 jours fin de mois": the month in which the days end is still free. */
const MONTH_END = /\d jours,? (?:net,? )?fin de mois/i;

function later(a: ISODate | "", b: ISODate | ""): ISODate | "" {
  return b > a ? b : a;
}

/** So many lines the terms of payment may have. */
const MOST_TERMS = 5;

/** Whoever pays early may take off a discount: the last of these days is the one for the whole amount. */
function lastTerm(rows: readonly string[]): ISODate | "" {
  const first = rows.findIndex((row) => words.DISCOUNT.test(row) && words.UNTIL.test(row));
  if (first < 0) return "";
  // They may go on in the next lines, or stand in a table.
  const terms = rows
    .slice(first, first + MOST_TERMS)
    .filter((row) => words.TERM.test(row) || dayAlone(row));
  const days = terms.flatMap((row) => datesIn(row).map(({ day }) => day));
  return days.sort().at(-1) ?? "";
}

/** "Bitte zahlen Sie 50,00 € bis zum 20.10.", "Der Betrag wird am 5.2. von Ihrem Konto abgebucht." */
function askedDate(sentences: readonly string[]): ISODate | "" {
  return sentences.map(askedIn).reduce(later, "");
}

function askedIn(sentence: string): ISODate | "" {
  const asked = datesIn(sentence).find(({ index, end }) => {
    const before = sentence.slice(0, index).slice(-200);
    const behind = sentence.slice(end, end + 60);
    const isAsked = (LAST_DAY.test(before) && words.ASKED.test(before)) || TO_PAY.test(behind);
    const isDue = words.PAID_ON.test(before) || (isAsked && !COUNTED.test(before + behind));
    return isDue && ON_DAY.test(before) && !words.DISCOUNT.test(behind);
  });
  return asked?.day ?? "";
}

function paymentDays(sentences: readonly string[]): number | undefined {
  const about = (subject: RegExp) =>
    sentences
      .filter((sentence) => subject.test(sentence))
      .map(daysIn)
      .filter(({ length }) => length > 0);
  const terms = about(words.TERM);
  // Behind the days with a discount stand those without, often in the next line.
  const days = (terms.length > 0 ? terms : about(words.OWED)).slice(0, 2).flat();
  return days.length > 0 ? Math.max(...days) : undefined;
}

function daysIn(sentence: string): number[] {
  const found = Array.from(sentence.matchAll(COUNT)).filter(({ 0: days, index }) => {
    const behind = sentence.slice(index + days.length).slice(0, 60);
    return WITHIN.test(sentence.slice(0, index).slice(-60)) || WHOLE.test(behind);
  });
  return found.map(([days]) => Number(days));
}

function endOfMonth(day: ISODate): ISODate {
  const date = parseISO(day);
  return toISO(new Date(date.getFullYear(), date.getMonth() + 1, 0));
}
