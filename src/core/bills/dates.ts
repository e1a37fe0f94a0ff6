// The dates of an invoice, in German, French, Italian and English.

import { addDays, type ISODate, pad, parseISO, toISO } from "../base/dates.ts";
import { below, columnAt, LIST, plain } from "./lines.ts";
import { isRealDay } from "./paymentCode.ts";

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
  /** Empty when there is no such day in this century. */
  day: ISODate | "";
  rest: string;
}

function firstDate(text: string): Found | undefined {
  const found = FORMS.flatMap(([form, order]): Found[] => {
    for (const match of text.matchAll(form)) {
      const part = (name: string) => match[order.indexOf(name) + 1] ?? "";
      const month = monthOf(part("m"));
      if (!month) continue;
      const day = `${part("y").padStart(4, "20")}-${pad(month)}-${pad(Number(part("d")))}`;
      const isThere = day.startsWith("20") && isRealDay(day);
      const rest = text.slice(match.index + match[0].length);
      return [{ index: match.index, day: isThere ? day : "", rest }];
    }
    return [];
  });
  return found.sort((a, b) => a.index - b.index)[0];
}

/** The first date of a text; nothing when that is no real day of this century. */
export function dateIn(text: string): ISODate | "" {
  return firstDate(plain(text))?.day ?? "";
}

function datesIn(text: string): ISODate[] {
  const days: ISODate[] = [];
  for (let next = firstDate(text); next; next = firstDate(next.rest)) {
    if (next.day) days.push(next.day);
  }
  return days;
}

// ---- What a date is about ----

const INVOICE_DATE =
  /rechnungsdatum|datum der rechnung|(?<!jours )date de (?:la )?facture|data (?:della )?fattura|invoice date|date of issue|issue date/i;
const ANY_DATE = /\b(?:datum|date|data|emise? le)\b/i;
const DUE =
  /zahlbar (?:bis|spatestens|am)|fallig|zahlungsziel|pa(?:yable|iement) (?:jusqu'au|au plus tard le|d'ici le|le)|(?<!avis d.{1,3})ch\S{1,2}ance|a (?:payer|regler) (?:avant|au plus tard) le|scadenza|pagabile entro|date limite|netto bis|due date|date due|payment due|\bdue (?:on|by)\b/i;
const ORDERED = /liefer|bestell|auftrag|livraison|commande|consegna|order|deliver/i;
const EARLIER = new RegExp(`${ORDERED.source}|angebot|offert|vertrag|devis|contrat`, "i");
const OTHER_DATE = new RegExp(`${DUE.source}|${ORDERED.source}`, "i");
/** The next payments for energy, the next inspection. */
const NEXT =
  /\bnachste(?!\w* \w*tag)|prochain|(?:neue|kunftige|monatliche|weitere)\w* (?:\w+ )?abschl[a-z]+|abschlage\b|abschlagsplan|erstmals/i;

/** "Bitte zahlen Sie 50,00 € bis zum 20.10.", and the day on which the supplier takes the money himself. */
const ASKED =
  /(?:\bzahl|uberweis|begleich|ausgleich).{0,80}?\b(?:bis|spatestens am)\b|\b(?:am|zum|per)\b(?=[^\n,]{6,24}? fallig)|(?<![\d.] )\bbis\b(?=.{6,24}?(?:\s[^\d.]{0,50})?\s(?:fallig|zahlbar|zu \w*(?:zahl|weis|gleich)))|\b(?:ziehen|(?:ab)?buch(?:en|ung)|lastschrift|einzug|pr\S{3,4}ve|\w*betrag\b.{0,60}?\swird).{0,90}?\b(?:am|le|(?:zum|dem|au)(?= \d))\b/gis;
/** "Zahlungsziel 21 Tage": a day behind that is about something else. */
const DUE_IN_DAYS = new RegExp(
  `(?:${DUE.source})\\W*(?:\\w+ )?\\d{1,3} (?:tage|days|jours|giorni)`,
  "i",
);
const DISCOUNT = /skonto|escompte|sconto|discount/i;
const UNTIL = /\bbis\b|avant le|entro il/i;

const DAYS =
  /(?:innert|innerhalb(?: von)?|binnen|within|dans les|dans un delai de|\ba|entro|\bsous|\bzahl\w*:?(?: erbeten)?(?: in)?|kondition(?:en)?:?|delai de paiement ?:?)\s(\d{1,3}) (?:tage|days|jours|giorni)|(\d{1,3}) (?:tagen?|jours|giorni|days),? (?:netto|net|rein|ohne abzug|fin de mois|date de facture)|\bterms:? net (\d{1,3})(?![\d.,])/gi;

/** Who is not content has fewer days. */
const COMPLAINT =
  /reklam|beanstand|mangel|einw[ae]nd|umtausch|ruck(?:gabe|send)|widerruf|reclam|echange|retour/i;

/** "30 jours fin de mois": the month in which the days end is still free. */
const MONTH_END = /\d jours,? (?:net,? )?fin de mois/i;

function endOfMonth(day: ISODate): ISODate {
  const date = parseISO(day);
  return toISO(new Date(date.getFullYear(), date.getMonth() + 1, 0));
}

export interface Dates {
  date?: ISODate;
  due?: ISODate;
  /** Until the whole amount is due. */
  days?: number;
}

/** `rows` are plain; `number` is the invoice's. */
export function readDates(rows: readonly string[], number = ""): Dates {
  const term = lastTerm(rows);
  const asked = rows.map((row) => (NEXT.test(row) ? "" : row.replace(DUE_IN_DAYS, "")));
  const due = later(term, labelled(asked, DUE)) || askedDate(asked);
  const days = paymentDays(rows);
  const date =
    labelled(rows, INVOICE_DATE) ||
    dateBeside(rows, number) ||
    labelled(rows, ANY_DATE, OTHER_DATE) ||
    anyDate(rows, due);
  const end = date && days !== undefined && days <= 180 ? addDays(date, days) : undefined;
  const counted = end && rows.some((row) => MONTH_END.test(row)) ? endOfMonth(end) : end;
  const last = term ? later(due, counted) : due || counted;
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
    const date =
      dateIn(row.slice(found.index + found[0].length)) ||
      dateIn(below(rows, i, found.index)) ||
      dateIn(rows[i + 1] ?? "");
    if (date) return date;
  }
  return "";
}

function cellAt(row: string, at: number): string {
  return row.split("\t")[columnAt(row, at)] ?? "";
}

/** The days in a list of services are none of the invoice. */
function isList(rows: readonly string[], head: number, at: number): boolean {
  const row = rows[head] ?? "";
  const isDay = (next = "") => dateIn(next.split("\t")[columnAt(row, at)] ?? "") !== "";
  return LIST.test(row) || (isDay(rows[head + 1]) && isDay(rows[head + 2]));
}

/** The first one, but rather none of the order or the contract. */
function anyDate(rows: readonly string[], due: ISODate | ""): ISODate | undefined {
  const found = rows.flatMap((row) => {
    const { index = 0, day = "" } = firstDate(row) ?? {};
    return day && day !== due ? [{ day, isEarlier: EARLIER.test(row.slice(0, index)) }] : [];
  });
  return (found.find(({ isEarlier }) => !isEarlier) ?? found[0])?.day;
}

/** "Rechnung Nr. 2026-1187 vom 12. Mai 2026" */
function dateBeside(rows: readonly string[], number: string): ISODate | "" {
  if (!number) return "";
  for (const row of rows) {
    const [before = "", after] = row.split(number);
    const date = after === undefined ? "" : dateIn(after) || dateIn(before);
    if (date) return date;
  }
  return "";
}

function later(a: ISODate | "", b: ISODate | "" = ""): ISODate | "" {
  return b > a ? b : a;
}

/** Whoever pays early may take off a discount: the last of these days is the one for the whole amount. */
function lastTerm(rows: readonly string[]): ISODate | "" {
  const first = rows.findIndex((row) => DISCOUNT.test(row) && (DUE.test(row) || UNTIL.test(row)));
  const terms =
    first < 0 ? [] : rows.slice(first).map((row) => (ORDERED.test(row) ? [] : datesIn(row)));
  // They may go on in the next lines, or stand in a table.
  const end = terms.findIndex((days, i) => i > 1 && days.length === 0);
  return (end < 0 ? terms : terms.slice(0, end)).flat().sort().at(-1) ?? "";
}

function askedDate(rows: readonly string[]): ISODate | "" {
  const text = rows.join("\n");
  const asked = Array.from(text.matchAll(ASKED), ({ 0: words, index }) => {
    const behind = text.slice(index + words.length).slice(0, 60);
    return DISCOUNT.test(behind) ? "" : dateIn(behind.slice(0, 30));
  });
  return asked.find(Boolean) ?? "";
}

function paymentDays(rows: readonly string[]): number | undefined {
  const terms = rows.map((row) =>
    Array.from(row.matchAll(DAYS))
      .filter(
        ({ index }) =>
          !COMPLAINT.test(
            row
              .slice(0, index)
              .split(/[.!;,]\s|\t/)
              .at(-1) ?? "",
          ),
      )
      .map(([, within, net, terms]) => Number(within ?? net ?? terms)),
  );
  const first = terms.findIndex(({ length }) => length > 0);
  if (first < 0) return undefined;
  // Behind the days with a discount stand those without, often in the next line.
  const lines = DISCOUNT.test(rows[first] ?? "") ? 2 : 1;
  return Math.max(...terms.slice(first, first + lines).flat());
}
