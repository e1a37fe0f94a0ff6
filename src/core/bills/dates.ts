// The dates of an invoice, in German, French, Italian and English.

import { addDays, daysBetween, type ISODate, pad, parseISO, toISO } from "../base/dates.ts";
import type { Cents } from "../base/money.ts";
import { literal } from "../base/text.ts";
import { amountsIn } from "./amounts.ts";
import { plain } from "./lines.ts";
import { isRealDay } from "./paymentCode.ts";
import { PRICE } from "./pieces.ts";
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
  // "Seite 1 / 10.12.2026": a month behind which a year follows is no year.
  [
    /(?<!\d)(\d{1,2}) ?[./] ?(\d{1,2}) ?[./] ?'?(\d{4}|\d{2}(?!(?<=0\d|1[0-2]) ?[./] ?(?:20)?\d\d(?!\d)))(?!\d)/g,
    "dmy",
  ],
  // On scans a point may be a comma.
  [/(?<![\w.,-])(\d{1,2})[.,-](\d{1,2})[.,-](20\d\d)(?!\d)/g, "dmy"],
  [/(?<!\d)(\d{4})-(\d{2})-(\d{2})(?!\d)/g, "ymd"],
  [/(?<![\w/-])(20\d\d)\/(\d{2})\/(\d{2})(?![\w/-])/g, "ymd"],
  [/(?<!\d)(\d{1,2})(?:[.°]|er|o(?= ))? ?([a-z]{3,10})(?:\.? |\.)(\d{4})(?!\d)/gi, "dmy"],
  // "8. Dez. 26", but not "2 Set 20" or "8. Mai 20 Stunden"
  [
    /(?<![\d.,])(\d{1,2})(?:\.|er)? ?(?!set\b|mag\b)([a-z]{3,10})\.? ?'?([23]\d)(?=$|[\t;)]|,? ?$)/gi,
    "dmy",
  ],
  [/\b([a-z]{3,10})\.? (\d{1,2}), (\d{4})(?!\d)/gi, "mdy"],
];

interface Found {
  index: number;
  end: number;
  /** Empty when there is no such day in this century. */
  day: ISODate | "";
}

/** What all of them have: most of a long bill is no date. */
const MAYBE_DATE = /\d ?[./,-] ?\d{1,2} ?[./,-] ?'?\d{2}|[a-z][. ]{1,2}(?:\d{1,2}, )?'?\d{2}/i;

/** A row is searched from several sides, and lists name the same days again and again. */
const searched = new Map<string, readonly Found[]>();
const MOST_KEPT = 10_000;

function datesIn(text: string): readonly Found[] {
  if (!MAYBE_DATE.test(text)) return [];
  const known = searched.get(text);
  if (known) return known;
  if (searched.size >= MOST_KEPT) searched.clear();
  const found = search(text);
  searched.set(text, found);
  return found;
}

function search(text: string): Found[] {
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
  const sorted = found.filter(({ month }) => month > 0).sort((a, b) => a.index - b.index);
  // Two forms may have found the same date.
  return sorted.filter(({ index }, i) => index >= (sorted[i - 1]?.end ?? 0));
}

/** The first date of a text; nothing when that is no real day of this century. */
export function dateIn(text: string): ISODate | "" {
  return datesIn(plain(text))[0]?.day ?? "";
}

// ---- Scans ----

/** "12.03", "12|03", "12l03", "12:03"; "12/03-2026" is an invoice's number. */
const BETWEEN = String.raw`(?: ?[./] ?|[.,:;/|lI!'\\·•]{1,2})`;
const LABELLED = String.raw`(?:dat(?:um|e)|\b(?:vom|bis|am|den|du|le))\b\W{0,3}`;
/** A "1" may be a stroke and a "0" an "O", and within a number there may be a blank. */
const DAY = String.raw`[\dlIO]{2}|\|\d(?=\D0)|(?<=${LABELLED}|[,:\t] ?)\d \d`;
const MONTH = String.raw`[01lIO] ?[\dlIO]`;
/** Two digits are a year only between strokes: "12:03:26" is a time, "12.03 | 26" a price. */
const YEAR = String.raw`2 ?[0Oo] ?[23] ?\d|(?<=[/|lI]\d\d[/|lI])[23]\d`;
const MISREAD = [
  new RegExp(
    String.raw`(?<![\w.,/-])(${DAY})${BETWEEN}(${MONTH})${BETWEEN}(${YEAR})(?!\w|[.,:/|]\d)`,
    "g",
  ),
  // "Datum 12 03 2026", "vom 12.032026"
  new RegExp(String.raw`(?<=${LABELLED})(\d\d)\W?(\d\d)\W?(20[23]\d)(?!\w)`, "gi"),
];

/** Writes the dates in order that a scan leaves legible without doubt. */
export function legible(row: string): string {
  return MISREAD.reduce((text, form) => text.replace(form, mended), row);
}

function mended(found: string, ...parts: string[]): string {
  const [day = "", month = "", year = ""] = parts
    .slice(0, 3)
    .map((part) => part.replace(/ /g, "").replace(/[lI|]/g, "1").replace(/o/gi, "0"));
  const iso = `${year.padStart(4, "20")}-${month}-${day}`;
  return !isRealDay(iso) || dateIn(found) === iso ? found : `${day}.${month}.${iso.slice(0, 4)}`;
}

export interface Dates {
  date?: ISODate;
  due?: ISODate;
  /** Until the whole amount is due. */
  days?: number;
}

/** So many days after its own date a bill may be due. */
const LATEST = 180;

/** `rows` are plain; `number` is the invoice's or the credit note's. */
export function readDates(
  rows: readonly string[],
  number = "",
  isCredit = false,
  total?: Cents,
): Dates {
  const said = whole(rows).map(withMonthEnds);
  const end = said.findIndex((row) => words.SMALL_PRINT.test(row));
  const own = said.slice(0, Math.max(0, end));
  const read = datesAmong(own, number, isCredit, total);
  const isAtOnce = own.some((row) => words.AT_ONCE.test(row) && words.TERM.test(row));
  // The small print holds where the bill itself says nothing else.
  const isTold = read.date && (read.due || read.days !== undefined || isAtOnce);
  return isTold ? read : datesAmong(said, number, isCredit, total);
}

function datesAmong(
  said: readonly string[],
  number: string,
  isCredit: boolean,
  total?: Cents,
): Dates {
  const now = current(said);
  const sentences = sentencesOf(withTerms(now, total));
  const term = lastTerm(now);
  const asked = askedDate(sentences);
  const named = datesOf(now);
  const date = ownDate(withoutNumber(said, number), later(term, dueDate(named)) || asked, isCredit);
  // Hardly a bill is due in a year: then the contract or the guarantee ends, unless it is said to be payable.
  const near = (dates: readonly Mention[]) =>
    dates.filter(({ day }) => !date || day <= addDays(date, LATEST));
  const labelled = later(term, dueDate(near(named), date));
  // "Bitte überweisen Sie bis 30.12.2026. Bei Zahlung bis 16.12.2026 gewähren wir 2 % Skonto."
  const latest = labelled === term ? later(term, asked) : labelled;
  const dues = [latest, labelled, asked].filter((day) => day && day >= date);
  const days = paymentDays(sentences, date, total);
  const due =
    dues.find((day) => !date || day <= addDays(date, LATEST)) ||
    dueDate(named, date, words.PAYABLE_UNTIL) ||
    (date && days === undefined
      ? dueDate(near(datesOf(withYears(now, date))), date) || askedDate(withYears(sentences, date))
      : "");
  const end = date && days !== undefined && days <= LATEST ? addDays(date, days) : "";
  const [monthEnd] = sentences.flatMap((each) => MONTH_END.exec(each) ?? []);
  const counted = end && monthEnd ? addDays(endOfMonth(end), Number(/\d*$/.exec(monthEnd))) : end;
  // "2 % Skonto bis 28.11.2026, 30 Tage netto": the only date is that of the discount.
  const last = due && due !== term ? due : later(due, counted);
  return {
    ...(date && { date }),
    ...(last && last >= date && { due: last }),
    ...(days !== undefined && { days }),
  };
}

// ---- The invoice's own date ----

/** Stands for the invoice's number: "RE-2026-12-07" is the seventh one of December, and "12" is in many dates. */
const NUMBER = "№";

/** "Rechnung 118 | Auftrag 5512 | 12.05.2026": the date behind an order's number is the invoice's again. */
const ORDERED = new RegExp(
  String.raw`(?<=${NUMBER}.*(?:\t|[·•/,–-] ))(?:(?:ihre?|unsere?|votre|notre) )?(?:${words.EARLIER.source})[a-z]*` +
    String.raw`(?:${words.NO.source})?[ .:]*(?!\d\d?(?:[./]| ?[–-]))[a-z/-]*\d[\w/.-]*(?=\t| ?[·•/,–-] )`,
  "gi",
);

function withoutNumber(rows: readonly string[], number: string): readonly string[] {
  if (!number) return rows;
  const written = literal(number);
  const own = new RegExp(
    String.raw`(?<![\w/-]|\d[.,])${written}(?![\w/-]|[.,]\d|\.? [a-z]+\.? 20\d\d)`,
    "gi",
  );
  return rows.map((row) => row.replace(own, NUMBER).replace(ORDERED, ""));
}

const labelled = (label: RegExp) => words.anyOf`(?:${label})(?:[^\d№.;,]|\.(?! [a-z])){0,30}@`;

/** "12.05.2026", "12.05.2026 / Sachbearbeiter Urs Keller", "Le 12 mai 2026 – Lot 5", but not "12.05.2026, Lieferung" */
const ALONE = words.anyOf`^\W*(?:(?:vom|den|du|le|il)\W+)?@(?:\W*$|(?:\x2C| ?[/·•–-]) ?(?!${words.SERVICE})[a-z])`;
/** "12.05.2026 14:33": the day of a receipt; on invoices those of rents, drives and alarms are written so. */
const TILL = /@,? \d\d?:\d\d\b/;

/** What tells that a date (@) is the invoice's, the surest first; the last ones may as well tell when it is due. */
const EVIDENCE = [
  words.anyOf`${labelled(words.INVOICE_DATE)}, № (?:vom|v\.|du|del|of|from)\W*@`,
  words.anyOf`(?<![\w-])(?:${words.ANY_DATE})\W*@`,
  // "Duderstadt, den 12.05.2026"
  /(?:^|[–|·•-] )\W*(?:\d{4,5} )?[A-Z][^\d:№]*, ?(?:(?:den|le|il|am) )?@(?! [a-z])/,
  words.anyOf`№\W*@, @\W*№, №\W+[a-z.-]+ \d+\W+@$, ^\W*(?:ihre |votre )?[a-z]*(?:${words.INVOICE})[ a-z']* (?:vom|du|del)\W*@`,
  ALONE,
  // "Strasbourg le 12/05/2026"
  /^[A-Z][a-z-]+ (?:den|le) @\W*$/i,
  TILL,
  // Any other, where no sentence goes on.
  /@(?!.*[a-z]{2} [a-z]{2})/i,
];

/** On a credit note: its own day, and that of the invoice it is for. */
const CREDITED = labelled(words.CREDIT_DATE);
const BILLED = words.anyOf`${labelled(words.BILL_DATE)}, \b(?:${words.INVOICE}) (?:vom|du|del) @`;

const OTHER_DATE = words.anyOf`${words.DUE}, ${words.EARLIER}`;
/** "@ bis 20.11.2026", "2.11. - @" */
const PERIOD = /@ ?(?:[-–]|bis|au) ?\d|(?:^|\d[./]|(?<!\d)\d\d?) ?(?:[-–]|bis|au) ?@/;

function ownDate(rows: readonly string[], due: ISODate | "", isCredit: boolean): ISODate | "" {
  const isReceipt = rows.some((row) => words.RECEIPT.test(row));
  const mentions = datesOf(rows);
  const ranked = mentions.map(({ day, about, text, cell }) => {
    if (isCredit && CREDITED.test(text)) return { day, rank: 0 };
    // Many programs write "Rechnungsdatum" on credit notes too: it counts where nothing better is.
    if (isCredit && BILLED.test(text)) return { day, rank: EVIDENCE.length - 1.5 };
    const found = EVIDENCE.findIndex((each) => each.test(text));
    const isOfTill = isReceipt && EVIDENCE[found] === TILL && !words.STAY.test(about);
    const rank = isOfTill ? EVIDENCE.indexOf(ALONE) - 0.5 : found;
    const isOther =
      rank > 0 && (OTHER_DATE.test(about) || PERIOD.test(text) || LAST_DAY.test(`${about} `));
    // "Auftrag 7712 Datum 12.05.2026" may be either's.
    if (isOther) return { day, rank: rank === 1 ? EVIDENCE.length : -1 };
    // "AGB, Stand 01.03.2024", but not "HRB-Register 4711 | 12.05.2026"
    if (rank === EVIDENCE.length - 1 && words.SMALL_DATE.test(cell)) return { day, rank: -1 };
    const isMaybeDue = rank >= EVIDENCE.indexOf(ALONE) && !TILL.test(text);
    return { day, rank: isMaybeDue && due && day >= due ? -1 : rank };
  });
  const known = ranked.filter(({ rank }) => rank >= 0);
  return known.sort((a, b) => a.rank - b.rank)[0]?.day ?? firstOf(mentions, due);
}

/** Where nothing else tells the invoice's day: the first one that isn't plainly another's. */
function firstOf(mentions: readonly Mention[], due: ISODate | ""): ISODate | "" {
  const isOwn = ({ day, text }: Mention) =>
    !OTHER_DATE.test(text) &&
    !PERIOD.test(text) &&
    !LAST_DAY.test(text.split("@")[0] ?? "") &&
    !words.NOT_BILLED.test(text) &&
    (!due || (day < due && due <= addDays(day, LATEST)));
  return mentions.find(isOwn)?.day ?? "";
}

/** "Donnerstag, " and "netto " in front of a date don't tell what it is about. */
const SAID = words.anyOf`\b(?!(?:${words.DAY_WORDS})\b)[a-z]{4}`;

interface Mention {
  day: ISODate;
  /** The words in front of it, beside it or above it. */
  about: string;
  /** What it is about and what follows; the date itself is an "@". */
  text: string;
  /** Its own cell alone, from the date before to the end. */
  cell: string;
}

function datesOf(rows: readonly string[]): Mention[] {
  const table = rows.map((row) => row.split("\t"));
  return table.flatMap((row, i) =>
    row.flatMap((cell, column) =>
      datesIn(cell).flatMap(({ index, end, day }, nth, all) => {
        const before = cell.slice(all[nth - 1]?.end ?? 0, index);
        // "Auftrag: | 771204 vom 04.05.2026"
        const isSaid = nth > 0 || /№|\bbis\b/i.test(before) || SAID.test(before);
        const label = isSaid ? "" : labelOf(table, i, column);
        if (!day || label === undefined) return [];
        const about = `${label} ${before}`.trim();
        const behind = `@${cell.slice(end)}`;
        return [{ day, about, text: `${about} ${behind}`, cell: before + behind }];
      }),
    ),
  );
}

const LABEL = words.anyOf`dat[aeu]m?\b, ${words.ANY_DATE}, ${words.INVOICE_DATE}, ${OTHER_DATE}`;

/** Heads that count even beside an amount: "Rechnungsdatum | Rechnungsbetrag | Fällig am". */
const SURE = words.anyOf`${words.INVOICE_DATE}, ${words.DUE}`;

/** No label; "1ère mise en circulation" and "1. Zulassung" are. */
const VALUE = /№|\d(?![e&]re |\. [A-Z])/;

/** So many lines the terms of payment may have. */
const MOST_TERMS = 5;

/** "77694 Kehl", "Holz Kern GmbH · Lindenweg 14 · 77694 Kehl" */
const TOWN = /^(?:.* )?\d{4,5} [A-Z][a-z][^\d:]*$/i;

/** What a date alone in its cell is about; nothing for the days in a list of services or payments. */
function labelOf(
  table: readonly (readonly string[])[],
  row: number,
  column: number,
): string | undefined {
  const cells = (at: number) => table[at] ?? [""];
  // "Lieferdatum entspricht Rechnungsdatum" and "Bestellung vom 4.5.2026" have nothing to do with what follows.
  const isOpen = (text: string) => !/entspricht/.test(text) && datesIn(text).length === 0;
  const isLabel = (text = "") => !VALUE.test(text) && isOpen(text) && LABEL.test(text);
  const own = cells(row);
  const beside = own[column - 1] ?? "";
  if (isLabel(beside)) return beside;

  const inColumn = (at: number) =>
    (own.length > 1 && cells(at).length === own.length && cells(at)[column]) || "";
  const isDay = (text: string) => /^[\d./]+$/.test(text) && dateIn(text) !== "";
  const isLast = column === own.length - 1;
  if ([row - 1, row + 1].map(inColumn).some(isDay)) {
    // "Konditionen | Fällig am | Betrag" stands above terms or instalments, "Rechnung | Fällig am" above other bills.
    const rowsAbove = Array.from({ length: MOST_TERMS }, (_, i) => row - 1 - i);
    const top = rowsAbove.find((at) => !isDay(inColumn(at))) ?? row;
    const isAlone = own.filter((cell) => dateIn(cell)).length === 1;
    if (isAlone && words.DUE.test(inColumn(top)) && !words.INVOICE.test(cells(top).join()))
      return [inColumn(top), ...own.filter(isEarly)].join(" ");
    if (!isLast) return undefined;
  }

  const head = inColumn(row - 1);
  if (head && !VALUE.test(head)) {
    const isPosition =
      own.some((cell) => PRICE.test(cell)) && !own.some((cell) => cell.includes(NUMBER));
    return isPosition && !SURE.test(head) ? undefined : head;
  }
  // "07.12.2026 | Autokran | 500,00" is the day of the work.
  const isWork = column === 0 && own.length > 1 && PRICE.test(own.at(-1) ?? "");
  if (isWork && !own.some((cell) => cell.includes(NUMBER))) return own[1];
  // Empty cells leave no gap: the last one may stand below the last head.
  const above = cells(row - 1);
  // "Rechnung 118 | Fällig am" may go on in the next row.
  const isCut = column === 0 && above.slice(0, -1).some((cell) => VALUE.test(cell));
  const heads = [isLast || isCut ? above.at(-1) : above[column], above.join("\t")];
  // Beside the date stands the reader's name, his street or his town.
  const isAddress =
    own.length === 2 &&
    !OTHER_DATE.test(beside) &&
    [row, row + 1, row + 2].some((at) => TOWN.test(cells(at)[0] ?? ""));
  return heads.find(isLabel) ?? (isOpen(beside) && !isAddress ? beside : "");
}

// ---- When it is due ----

/** Behind "z. B.", "gem." and "12. Mai" none ends. */
const SENTENCE =
  /(?<!\b(?:gem|inkl|zzgl|abzgl|max|ggf|evtl)\.)(?<=(?:\bab|[Nn]et \d\d|[a-z]{3}|[.,]\d\d|\d{4}|[)%€])[.,]) (?=(?!IBAN)[A-Z]|\d+ ?%)/;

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

const MONTHS_END = /\b(?:ende|fine?|(?:the )?end of) ([a-z]{3,9})\b\.?(?: (20\d\d)(?!\d))?/gi;

/** "Zahlbar bis Ende Januar 2027" */
function withMonthEnds(row: string): string {
  if (!words.ASKED.test(row)) return row;
  return row.replace(MONTHS_END, (found, month: string, year?: string) => {
    const first = dateIn(`1. ${month} ${year ?? 2027}`);
    const [, , day] = first && endOfMonth(first).split("-");
    const before = /^fin /i.test(found) ? "le " : "";
    return day ? `${before}${day}. ${month}${year ? ` ${year}` : ""}` : found;
  });
}

/** "unter Angabe der", "bis zum", "Fälligkeit und", "avant le", "mit 2 %" */
const UNFINISHED =
  / (?:[a-z]*(?:e[mnrs]|as|ie|\bbis|uf|\bz?u[mr]|\bvom|am|hne)|in|von|nach|mit|und|oder|d[ue]|l[ea]s?|au|et|sous),?$|%$/;

/** A full stop, or a verb: "schriftlich zu melden", "wird zurückgenommen" */
const ENDED = /[.!?:]$| (?:zu [a-z]+en|[a-z]*ge[a-z]{3,}en|melden|angeben|erhalten)$/;

/** "bis zum 9. | Januar 2027", "bis zum 5. Dezember | 2026" */
const IN_DATE = / \d\d?(?:\.\n[A-Z][a-z]+|(?:\.|er)? [A-Za-z]{3,}\n)\b ?20\d\d/;

/** "2. Abschlagsrechnung AR-118" */
const NUMBERED = words.anyOf`^(?:[\d.]+ )?[a-z]*(?:${words.INVOICE})\b(?! (?:vom|du|del|of)\b).{0,30}\d$`;
/** "vom 12.12.2026 zum Bauvorhaben", "12.12.2026 / BV Kita" */
const DATED = words.anyOf`^(?:vom|du|del|of) \d, ^\d[\d./]+\W+(?:${words.SITE})`;

/** "Rechnung 118 / Kunde 4711 / Fällig am" */
const UP_TO_DATE = words.anyOf`
  \d\D*(?:${words.DUE}|${words.INVOICE_DATE}|\b(?:${words.ANY_DATE}))[a-z]*(?: am| bis)? ?:?$`;

function goesOn(row: string, next: string): boolean {
  if (UP_TO_DATE.test(row) && /^\d/.test(next)) return true;
  if (IN_DATE.test(`${row.slice(-20)}\n${next}`)) return true;
  if (NUMBERED.test(row) && DATED.test(next)) return true;
  if (ENDED.test(row)) return false;
  return (
    (row.length > 20 && UNFINISHED.test(row)) ||
    (row.length > 40 && /^[a-z%]/.test(next)) ||
    // "innerhalb von 14 | Tagen", "auf das Konto DE12 34 | 56, zu überweisen"
    (/\d$/.test(row) && /^(?:Tage|[\d ]+, [a-z])/.test(next))
  );
}

/** Ends of lines and cells where a sentence goes on. */
const GOES_ON = /(?<![.\d])[\n\t](?=(?:: ?)?[a-z\d]|(?:CHF|EUR|€) \d)|(?<= bis)[\n\t]/g;
/** "Zahlung bar | 5 Tage à 20,00", "30 Tage netto | 2 Fenster", "Lieferzeit 45 Tage | 30 Tage netto": here none does. */
const BEGINS =
  /(?<!:)\n(?=\d+ (?:Tage|jours|giorni)[ \t](?!(?:nach|ab|des|apres) ))|\n(?=\d)(?<= (?:net(?:to|ti)?|ohne Abzug)\n)|\t(?=\d+ (?:Tage|jours|giorni) )(?<=\d (?:Tagen?|jours|giorni)\b.*\t)/g;

function sentencesOf(rows: readonly string[]): string[] {
  const text = rows.join("\n").replace(BEGINS, ".\n").replace(GOES_ON, " ");
  return current(text.split(/[\n\t]/));
}

/** "bis Freitag, den 20.11." */
const LAST_DAY = /\b(?:bis|spatestens|d'ici|jusqu'au|avant|au plus tard|zum(?= $))\b\D{0,20}$/i;
/** Behind another day it is the end of a period. */
const ON_DAY =
  /(?<![./]\d\d?[./]\d* )\b(?:bis|spatestens|am|le|jusqu'au|a partir du|(?:zum|per|dem|au)(?= $))\b\D{0,20}$/i;
const TO_PAY =
  /^(?:[Nn]r\.|[^\d.]){0,50} (?:fallig|zahlbar|belast|\w*zu ?\w*(?:zahl|weis|gleich)|\w*zahlen\b|uberweisen|begleichen)/;
/** "auf das Konto DE12 3456 zu überweisen" */
const ACCOUNT = /\b[A-Z]{2}\d\d(?: ?\d{1,4})+\b/;
/** "Zahlbar in 30 Tagen": a day beside them is about something else. */
const COUNTED = new RegExp(`\\d{1,3} ${words.DAYS.source}`, "i");

const COUNTS = new Map(
  Object.entries({
    ...{ einer: 1, eines: 1, einem: 1, un: 1, zwei: 2, deux: 2, drei: 3, trois: 3, vier: 4 },
    ...{ acht: 8, huit: 8, otto: 8, zehn: 10, dix: 10, dieci: 10, ten: 10, vierzehn: 14 },
    ...{ quinze: 15, quindici: 15, zwanzig: 20, vingt: 20, venti: 20 },
    ...{ dreissig: 30, dreißig: 30, trente: 30, trenta: 30, thirty: 30, sechzig: 60, soixante: 60 },
  }),
);
/** A guarantee and a rent have months too: only those within which somebody pays count. */
const IN_MONTHS = String.raw`(?<=\b(?:inner[a-z]+|binnen|zahlungsziel:?|zahlungsfrist:?|sous|d')(?: ?\S+) )(?:monat(?:en?|s)?|mois)\b`;
const COUNT = new RegExp(
  String.raw`\b(?:\d{1,3} ?|(?:${[...COUNTS.keys()].join("|")}) )(?:${words.DAYS.source}|${IN_MONTHS})|(?<=(?:^|terms:? |payment:? )net )\d{1,3}\b(?![.,]\d| [a-z])`,
  "gi",
);
/** "30 jours fin de mois": the month in which the days end is still free, "le 10" some days more. */
const MONTH_END =
  /\d ?(?:(?:j(?:ours|rs)?|gg)\.?|giorni),? (?:(?:net(?:t[oi])?|data fattura),? )?(?:fin de mois|fine mese)(?: le \d+)?/i;

/** "Innert 30 Tagen", "30 jours", "Innerhalb von 30 Tagen nach Rechnungsdatum" */
const ONLY_DAYS = new RegExp(
  String.raw`^(?:: ?)?((?:${words.WITHIN.source}) )?(?:${COUNT.source})(?: (?:nach|ab|des|de|from|after) (?:la )?\w+)?(?=,|$)`,
  "i",
);

/** "30 Tage netto 595,00", but not "5 Tage Montage 595,00" */
const DAYS_FIRST = words.anyOf`^(?:(?:${words.WHOLE}|${words.WITHIN}) )?\d{1,3} ?${words.DAYS}(?! (?!${words.WHOLE}|${words.CURRENCY})[a-z])`;

/** Days alone in a cell or a row are terms of payment where the label beside or above them says so. */
function withTerms(rows: readonly string[], total?: Cents): string[] {
  const table = rows.map((row) => row.split("\t"));
  return table.map((row, i) => {
    const above = table[i - 1] ?? [];
    // "Zahlung per Lastschrift" isn't the head of "Mietdauer | 30 Tage".
    const isPair = row.length === 2 && !/\d/.test(row[0] ?? "");
    const heads = isPair || above.length < row.length ? [] : above;
    const sum = row.length === 1 ? (above.at(-1) ?? "") : "";
    const isBelowTotal = amountsIn(sum).some((each) => each === total);
    const cells = row.map((cell, column) => {
      // The last head of a table, "Lieferzeit", doesn't go on in the first cell below.
      const payable = column === 0 && heads.length > 1 ? "Zahlbar" : "zahlbar";
      const [found, within] = ONLY_DAYS.exec(cell) ?? [];
      if (!found || words.TERM.test(cell)) return cell;
      const head = column === row.length - 1 ? heads.at(-1) : "";
      const isTerm = [row[column - 1], heads[column], head].some(
        (label = "") => words.TERMS.test(label) && !isWholeTerm(label),
      );
      return isTerm || isBelowTotal || (within && /\d$/.test(sum)) ? `${payable} ${cell}` : cell;
    });
    // "30 Tage netto | 45 Tage": the others are those of the delivery.
    const isSaid = cells.some(isWholeTerm);
    return cells.filter((cell) => !isSaid || !ONLY_DAYS.test(cell)).join("\t");
  });
}

function isWholeTerm(cell: string): boolean {
  return (
    COUNTED.test(cell) && words.TERM.test(cell) && !/%/.test(cell) && !words.DISCOUNT.test(cell)
  );
}

function later(a: ISODate | "", b: ISODate | ""): ISODate | "" {
  return b > a ? b : a;
}

/** The first day of a text, where no words but "spätestens Freitag" stand in front of it and no sentence goes on. */
function dayAlone(text: string): ISODate | "" {
  const [found] = datesIn(text);
  if (!found) return "";
  const isSaid = SAID.test(text.slice(0, found.index));
  const goesOn = /^[^\t]*[a-z]{2} [a-z]{2}/i.test(text.slice(found.end));
  return isSaid || goesOn ? "" : found.day;
}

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

/** The first one that isn't before the bill's own date. */
function dueDate(
  dates: readonly Mention[],
  from: ISODate | "" = "",
  label = words.DUE,
): ISODate | "" {
  const due = dates.filter(({ day, about }) => day >= from && label.test(about));
  return (due.find(({ about }) => !isEarly(about)) ?? due[0])?.day ?? "";
}

/** "Bitte zahlen Sie 50,00 € bis zum 20.10.", "Der Betrag wird am 5.2. von Ihrem Konto abgebucht." */
function askedDate(sentences: readonly string[]): ISODate | "" {
  return sentences.map(askedIn).reduce(later, "");
}

/** Whoever asks for his money "bis zum 15.05." means the next one. */
function withYears(sentences: readonly string[], date: ISODate): string[] {
  const year = Number(date.slice(0, 4));
  return sentences.map((sentence) =>
    sentence.replace(/(?<![\d.])\d\d?(?:\.\d\d?\.|\.? [A-Za-z]{3,9}\b)(?! ?\d)/g, (day) => {
      const next = dateIn(`${day} ${year}`);
      return next ? `${day} ${next < date ? year + 1 : year}` : day;
    }),
  );
}

function askedIn(sentence: string): ISODate | "" {
  const asked = datesIn(sentence).find(({ index, end }) => {
    const before = sentence.slice(0, index).slice(-200);
    const behind = sentence.slice(end).replace(ACCOUNT, "").slice(0, 60);
    const isAsked = (LAST_DAY.test(before) && words.ASKED.test(before)) || TO_PAY.test(behind);
    const isDue = words.PAID_ON.test(before) || (isAsked && !COUNTED.test(before + behind));
    return isDue && ON_DAY.test(before) && !words.DISCOUNT.test(behind);
  });
  return asked?.day ?? "";
}

/** No rank: these days are about something else. */
const NONE = 3;

function paymentDays(
  sentences: readonly string[],
  from: ISODate | "",
  total?: Cents,
): number | undefined {
  const sums = [total, ...sentences.filter((each) => words.REST.test(each)).flatMap(amountsIn)];
  const isAsked = (text = "") => amountsIn(text).some((sum) => sums.includes(sum));
  const asked = sentences.findIndex((each) => isAsked(each.split(COUNTED)[0]));
  /** Words of paying are the surest; "5 Tage netto 120,00" may be the rent of a machine. */
  const rankOf = (sentence: string, i: number) => {
    if (words.PAYING.test(sentence)) return 0;
    const hasSum = amountsIn(sentence).length > 0;
    if (words.RENT.test(sentence) || (hasSum && !isAsked(sentence))) return NONE;
    const isTerm = words.TERM.test(sentence);
    const isOwed = words.OWED.test(sentence) || (hasSum && words.TOTAL.test(sentence));
    if (isTerm && (isOwed || !hasSum)) return 1;
    if (isOwed) return 2;
    if (!hasSum || !DAYS_FIRST.test(sentence)) return NONE;
    if (asked >= 0 && i > asked) return 1;
    return isTerm ? 2 : NONE;
  };
  const terms = sentences.flatMap((sentence, i) => {
    const clauses = sentence.split(",").filter((clause) => !words.OTHER_TIME.test(clause));
    const days = Array.from(clauses.join(",").matchAll(COUNT), ([found]) => inDays(found, from));
    const rank = days.length > 0 ? rankOf(sentence, i) : NONE;
    return rank === NONE ? [] : [{ days, rank, isEarly: isEarly(sentence) }];
  });
  const isWhole = terms.some(({ rank, isEarly }) => rank === 0 && !isEarly);
  const last = isWhole ? 0 : Math.max(1, Math.min(...terms.map(({ rank }) => rank)));
  const [first, second] = terms.filter(({ rank }) => rank <= last);
  // Behind the days with a discount stand those without, often in the next line.
  const isNext = first?.isEarly || second?.isEarly;
  const days = [...(first?.days ?? []), ...((isNext && second?.days) || [])];
  return days.length > 0 ? Math.max(...days) : undefined;
}

function isEarly(text: string): boolean {
  return /[1-9]\S* ?%/.test(text) || words.DISCOUNT.test(text);
}

function inDays(found: string, from: ISODate | ""): number {
  const [, written = "", unit = ""] = /^(\d+|\S+) ?(.*)/.exec(found.toLowerCase()) ?? [];
  const count = COUNTS.get(written) ?? Number(written);
  if (unit.startsWith("mo")) return from ? daysBetween(from, inMonths(from, count)) : 30 * count;
  return count * (/^[ws]/.test(unit) ? 7 : 1);
}

/** The same day of a later month, or its last one. */
function inMonths(day: ISODate, count: number): ISODate {
  const date = parseISO(day);
  const last = new Date(date.getFullYear(), date.getMonth() + count + 1, 0);
  last.setDate(Math.min(date.getDate(), last.getDate()));
  return toISO(last);
}

function endOfMonth(day: ISODate): ISODate {
  const date = parseISO(day);
  return toISO(new Date(date.getFullYear(), date.getMonth() + 1, 0));
}
