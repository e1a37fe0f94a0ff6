// Reads a supplier's invoice from its text, by the words that invoices use in German, French, Italian and English.
// Everything is a proposal: the bill waits to be checked.

import { ibanClean, ibanValid } from "../base/iban.ts";
import type { Cents } from "../base/money.ts";
import { norm } from "../base/text.ts";
import { amount, readSums } from "./amounts.ts";
import { moneyOf } from "./currency.ts";
import { dateIn, legible, readDates } from "./dates.ts";
import type { ReadInvoice } from "./fill.ts";
import { accented, below, plain, rowsOf } from "./lines.ts";
import { signed, unsigned } from "./minus.ts";
import { withDecimals } from "./misread.ts";
import { fmtUid } from "./paymentCode.ts";
import { PRICE } from "./pieces.ts";
import { type OwnFirm, supplierIn } from "./supplier.ts";
import type { Sums } from "./taxes.ts";
import {
  BILLED,
  CORRECTED,
  CORRECTION,
  CREDIT,
  CREDIT_HEADING,
  CREDIT_NUMBER,
  CREDIT_TITLE,
  GIVEN_BACK,
  HEAD,
  HEADING,
  INVOICE,
  INVOICE_NO,
  NO,
  NOT_TOTAL,
  NUMBER,
  OF_ARCHIVE,
  OWN_NO,
  PAIRED,
  RETURNED,
  TOTAL,
  WANTED,
} from "./words.ts";

export { linesOf, pageLines, scanLines } from "./lines.ts";
export type { OwnFirm };
export { amount, dateIn };

export interface TextFields extends ReadInvoice {
  vat?: Cents;
  days?: number;
}

/** So many lines an address may have. */
const ADDRESS = 5;

/** What is not found is not there. */
export function parse(text: string | readonly string[], own: OwnFirm = {}): TextFields {
  // Of a scan's dirt a point or a stroke may be left.
  const rows = unbroken(rowsOf(text).map(withoutSigns))
    .filter((row) => /[\p{L}\d]/u.test(row))
    .map(accented);
  const mended = withDecimals(withoutReader(rows, own).map(legible).map(unboxed).map(plain));
  const read = unpaired(mended);
  const { isCredit: credit, isMaybe } = kindOf(read);
  const plainRows = credit ? read.map(withoutCorrected).filter(Boolean) : read;
  const whole = plainRows.join("\n");
  const number =
    (credit && numberIn(plainRows, CREDIT_NUMBER, IN_CREDIT)) ||
    // An archive writes "Dokument-Nr. 4711" above it.
    (plainRows.some((row) => OF_ARCHIVE.test(row)) &&
      plainRows.map((_, i) => labelledIn(plainRows, i, INVOICE_NO)).find(Boolean)) ||
    numberIn(plainRows, NUMBER, IN_HEADING);
  const priced = plainRows.map(credit ? unsigned : signed);
  const sums = readSums(priced, moneyOf(priced).cur !== "EUR");
  const money = moneyOf(priced, sums.total);
  const iban = accountIn(whole, own) ?? accountIn(inColumns(plainRows), own);
  const uid = uidIn(plainRows, own);
  const supplier = supplierIn(rows, own);
  return {
    ...(number && { number: inRows(number, rows) }),
    ...readDates(plainRows, number, credit, sums.total),
    ...sums,
    ...(money.cur && { cur: money.cur }),
    ...(sums.total &&
      (money.unsure || isMaybe || (credit && isHalfSigned(plainRows, sums))) && { unsure: true }),
    ...(iban && { iban }),
    ...(uid && { uid }),
    ...(supplier && { supplier, lines: rows }),
    ...(credit && { credit }),
  };
}

/** A total below zero, but not its net: what stands in front of it may be a dash. */
function isHalfSigned(rows: readonly string[], { total = 0 as Cents, net = total }: Sums): boolean {
  const amounts: (number | undefined)[] = rows.map(amount);
  return net !== total && amounts.includes(-total) && amounts.includes(net);
}

/** A colon is no cell, nor the start of one: "Fällig am | : | 21.04.2026". */
function withoutSigns(row: string): string {
  return row.replace(/ ?\t[:.…]+(?:[ \t]+|$)/g, ":\t").trim();
}

/** Between two cells of a table, a scan may have the stroke. */
function unboxed(row: string): string {
  return row.replace(/^\[|\s*\|\s*/g, "\t").trim();
}

const DAY = String.raw`(?:\d\d?[./]\d\d?[./]\d{2,4}|20\d\d-\d\d-\d\d|\d\d?\. [a-z]+ 20\d\d)`;
const BETWEEN = "(?: ?/ ?| [–-] )";
/** "Rechnungsnr./Datum: 118220/12.05.2026", but not "Datum / Date: 12/05/2026" */
const PAIR = new RegExp(
  String.raw`^(${PAIRED.source}) ?(?:/|und|et) ?-?(${PAIRED.source})[\s:]+` +
    String.raw`(${DAY}|[^\t\n]{1,30}?(?=${BETWEEN}${DAY})|(?<=(?:kund|client)\D{0,40})[\w-]+(?= / ))` +
    String.raw`${BETWEEN}(${DAY}|[a-z\d][\w.-]*)(?![\w.,/])`,
  "gim",
);

/** Two values behind two labels, or below them: each gets its own. */
function unpaired(rows: readonly string[]): string[] {
  return rows.join("\n").replace(PAIR, "$1: $3\n$2: $4").split("\n");
}

const CELLS = /\t| \| /;
/** "Kunden-Nr.: 4711" */
const isPair = (cell: string) => /^[^\d:]+: ?[^\s:]/.test(cell);
/** "Fällig am: | 26.05.2026", "Nr.: RE- | 118", "Datum: 12. Mai | 2026", "Datum: 12. | Mai 2026", "Payable | le: " */
const PAIR_GOES_ON = new RegExp(
  [
    String.raw`: ?\n\S*\d|-\n[A-Z\d]`,
    String.raw`: ?\d\d?(?:\.|er)?(?: \p{L}{3,}\n|\n\p{L}{3,} )20\d\d`,
    String.raw`^\p{L}[^:\d\n]*\n\p{Ll}[^:]*:`,
  ].join("|"),
  "u",
);
/** "Datum 2. Mai | 2026", "Datum 2. | Mai 2026" */
const DAY_BROKEN = /(?<!\S)\d\d?(?:\.|er)?(?: \p{L}{3,}\n|\n\p{L}{3,} )20\d\d$/u;
/** "RE-2026- | 118", "Montag, | 12.05.2026", "Holz Kern · Weg 1 · 80339 | München" */
const GOES_ON =
  /\d-\n\d+(?=\t|$)|\s[A-Z]{1,3}-\n\d+(?=\t|$)|\bPartG\nmbB$|(?:tag|woch),\n\d|^\p{L}.*(?:[·•|,]| [–-]) .*(?:[·•|,]| [–-]) (?:[A-Z]{1,2}-)?\d{4,5}\n\p{Lu}[^\d\t]*$/u;

/** No row gets longer by what follows it. */
const LONGEST = 500;

/** "Zahlbar bis | 12.05.2026" and below it "spätestens:": in a narrow column a label goes on below. */
function withLabels(rows: readonly string[]): string[] {
  const joined: string[] = [];
  for (const row of rows) {
    const [, label = "", value = ""] = LABELLED.exec(joined.at(-1) ?? "") ?? [];
    const [rest = "", more = ""] = row.split("\t");
    const isRest =
      value !== "" &&
      !PRICE.test(value) &&
      /^[^\d]{1,20}$/.test(rest) &&
      (more === "" || (value.endsWith("-") && /^\d+$/.test(more))) &&
      (REST.test(rest) || /[-/]$/.test(label));
    const gap = label.endsWith("-") ? "" : " ";
    if (isRest) joined[joined.length - 1] = `${label}${gap}${rest}\t${value}${more}`;
    else joined.push(row);
  }
  return joined;
}

const LABELLED = /^([^\t\d]+[^\t\d:])\t([^\t]*\d[^\t]*|[A-Z]{1,3}-)$/;
const REST = /^(?:(?!zu[mr]? |vom |sur |pour )\p{Ll}\S*(?: \S+)?$|N[°ro]|\/ )|:$/u;

/** "27. März | Kunde 118" and below it "2026", perhaps behind the rest of a label. */
function withYears(rows: readonly string[]): string[] {
  const joined: string[] = [];
  for (const row of rows) {
    const [year = ""] = /(?<=^|\t)20\d\d$/.exec(row) ?? [];
    const above = year ? (joined.at(-1) ?? "").split("\t") : [];
    const at = above.findLastIndex(
      (cell) => /\d\S* \p{L}+\.?$/u.test(cell) && dateIn(`${cell} ${year}`) !== "",
    );
    const rest = at < 0 ? row : row.replace(/\t?20\d\d$/, "");
    if (at >= 0) joined[joined.length - 1] = above.with(at, `${above[at]} ${year}`).join("\t");
    if (rest) joined.push(rest);
  }
  return joined;
}

/** A number, a sender, and labels with their values one behind the other may go on in the next row. */
function unbroken(rows: readonly string[]): string[] {
  const joined: string[] = [];
  for (const row of withLabels(withYears(rows))) {
    const above = joined.at(-1) ?? "";
    const cells = above.split(CELLS);
    const last = cells.pop() ?? "";
    const [next] = row.split(CELLS);
    const [day] = DAY_BROKEN.exec(`${last}\n${next}`) ?? [];
    const isBroken =
      (day && dateIn(day.replace("\n", " ")) !== "") ||
      GOES_ON.test(`${above}\n${row}`) ||
      (cells.length > 0 && cells.every(isPair) && PAIR_GOES_ON.test(`${last}\n${next}`));
    if (isBroken && above.length + row.length < LONGEST) {
      joined[joined.length - 1] = `${above}${last.endsWith("-") ? "" : " "}${row}`;
    } else joined.push(row);
  }
  return joined;
}

/** On scans the reader's address may part a label beside it from its value. */
function withoutReader(rows: readonly string[], { ownName = "" }: OwnFirm): readonly string[] {
  const first = rows.findIndex((row) => ownName !== "" && norm(row) === norm(ownName));
  if (first < 0) return rows;
  const town =
    first + rows.slice(first, first + ADDRESS).findIndex((row) => /^\S*\d{4} \D+$/.test(row));
  return rows.filter((row, i) => i < first || i > town || row.includes("\t"));
}

// ---- Kind and number ----

const withoutCorrected = (row: string) => row.replace(CORRECTED, "").trim();

interface Kind {
  isCredit: boolean;
  /** The paper has the words of both. */
  isMaybe: boolean;
}

function kindOf(rows: readonly string[]): Kind {
  const isIn = (row: string, title: RegExp) =>
    row.split("\t").some((cell) => title.test(cell)) && amount(row) === undefined;
  const isHeading = (row: string) => isIn(withoutCorrected(row), CREDIT_HEADING);
  const first = rows.find(
    (row) => isHeading(row) || INVOICED.test(`${row} `) || amount(row) !== undefined,
  );
  const totals = rows
    .filter((row) => TOTAL.test(row) && !NOT_TOTAL.test(row))
    .flatMap((row) => amount(row) ?? []);
  // Whatever it is called, it gives money back.
  const isBack = totals.length > 0 && totals.every((total) => total < 0);
  const isHeaded = isHeading(first ?? "");
  const title = isHeaded
    ? rows.indexOf(first ?? "")
    : rows.findIndex((row) => isIn(row, CREDIT_TITLE));
  if (isBack || title < 0) return { isCredit: isBack, isMaybe: false };
  // Below its own title an invoice may name a credit note, and whoever corrects one may want the right sum.
  const day = dateIn(rows[title] ?? "");
  // What is credited was billed before.
  const isEarlier = (row: string) => day !== "" && dateIn(row) !== "" && dateIn(row) < day;
  const isBilled =
    !isHeaded && rows.slice(0, title).some((row) => BILLED.test(row) && !isEarlier(row));
  const isAsked =
    (!isHeaded || CORRECTION.test(rows[title] ?? "")) &&
    rows.some((row) => WANTED.test(row) && !GIVEN_BACK.test(row));
  const isMaybe = isBilled || isAsked;
  return { isCredit: !isMaybe || rows.some((row) => RETURNED.test(row)), isMaybe };
}

/** "RE-2026-17", and with a blank inside "P 41.220.987-2026"; no amount, and no town behind "AN". */
const VALUE = /(?:\b(?!AN )[A-Z]{1,3} (?=\d))?[A-Za-z\d][\wß/.-]{1,30}(?![\wß/.-]|[,']\d)/g;
const YEAR = String.raw`(?:20)?[2-4]\d`;
/** "Rechnungsnummer 900 118 22 Kundennummer 44718" */
const NEXT_LABEL = String.raw`(?:[A-Z][a-z]*(?:nummer|-?[Nn]r|datum|konto)|Datum|Date|Kunde|Client)\b|N°`;
/** "771 204 4418", "5 118 044 772", "FA 2605 0118", "2612 A 118", "26 / 118", "AR 3", "7": only where nothing else follows but the date. */
const APART = new RegExp(
  String.raw`^(?:(?:[A-Z]{1,3} ?)?(?:\d{2,8}(?: (?:\d{2,8}(?:-\d\d)?|[A-Z](?= \d)|\d+[A-Z][A-Z\d-]*))+|\d(?: \d{3}){2,}|${YEAR} [/-] \d+|\d+ [/-] ${YEAR})|(?!AN )[A-Z]{1,3} (?:[/-] \d+|\d)|\d)` +
    String.raw`(?= ?(?:$|[\t,;|·•]|[/–-] |(?:vom|v\.|du|DU|del|of)\b|${NEXT_LABEL}))`,
);
/** Neither "1. Zulassung", another column's head, nor "14. Juli" or "14 juillet 2026". */
const FIRST_VALUE = new RegExp(
  String.raw`^(?!\d\d?(?:\. [A-Z]|(?:er)? [a-z]{3,}\.? 20\d\d))${VALUE.source}`,
);
/** "Rechnungs-Nr. / Datum: ", "Rechnungsnummer (bitte angeben): ", "Facture de situation n° 2 - " */
const UP_TO_VALUE =
  /^(?:[\s.:#)]|\/(?=\t)|[/-] ?-?(?:[a-z]*datum|date)\b|\([^)\d]*\)|\d\d? [–-] (?:ref\S* |n(?:r\.?|°) |(?=[a-z]{1,4}[\d-])))+/i;

/** "Rechnung / Lieferschein Nr. " at the start of a cell, "Situation n° 2 – Facture " or "Objet : facture " */
const starting = ({ source }: RegExp) =>
  new RegExp(
    String.raw`(?<=^|\t| / |(?:rechnung|abschlag|facture|situation|acompte)[^\t\d]*\d* [–-] |^(?:objet|betreff) ?: |^(?:ihre|unsere|votre|notre) )(?:${source})s?\.?(?: ?/ ?[a-z°]+)?(?:${NO.source})?\.? ?:?\s`,
    "i",
  );
const IN_HEADING = starting(HEADING);
const IN_CREDIT = starting(CREDIT);
const INVOICED = starting(INVOICE);
const ONLY_NO = starting(NO);
const TITLE = new RegExp(`^(?:${HEADING.source}|${CREDIT.source})$`, "i");
/** The last resort: social insurances give each customer an "Abrechnungsnummer". */
const REFERENCE = starting(/ref(?:erence|\.)|abrechnung/);
/** "Abschlagsrechnung Nr. 02" */
const ORDINAL = /^0?\d$/;
/** "Rechnung 37308 Heiligenstadt", "Abschlagsrechnung Nr. 2" */
const UNSURE = /^\d+ [A-Z]|^0?\d(?!\S)/;

function first(text: string): string {
  const behind = text.replace(UP_TO_VALUE, "");
  return (APART.exec(behind) ?? FIRST_VALUE.exec(behind))?.[0] ?? "";
}

/** "Rechnung 05/2026", "Jahresabrechnung 2025/2026": the number itself may stand below. */
const MONTH = /^(?:(?:\d\d?|Q\d|I+V?|20\d\d)[/.]20\d\d|20\d\d\/\d\d)$/;

/** With the accents that it has on paper: "2026-118-Müller" */
function inRows(number: string, rows: readonly string[]): string {
  if (!/[a-z]{2}/i.test(number)) return number;
  for (const word of rows.join(" ").normalize("NFC").split(/\s+/)) {
    const at = plain(word).indexOf(number);
    if (at >= 0 && plain(word).length === word.length) return word.slice(at, at + number.length);
  }
  return number;
}

/** Behind its label, below it or in a heading: what stands further down belongs to other invoices. */
function numberIn(rows: readonly string[], label: RegExp, heading: RegExp): string | undefined {
  let month: string | undefined;
  for (const [i, row] of rows.entries()) {
    const number = labelledIn(rows, i, label);
    // Whoever counts "5/2026" has "4/2026" for the invoice before.
    if (number !== undefined) return (MONTH.test(number) && month) || number || undefined;
    const word = month ? undefined : headed([row], heading, UNSURE);
    if (word && !MONTH.test(word)) return word;
    month ??= word;
  }
  const isBelow = (row: string, i: number) => {
    // Between the title and "FA-118204" may stand the name in the letterhead beside them.
    const above = rows.slice(Math.max(0, i - (/[A-Z].*\d{4}/.test(row) ? 2 : 1)), i);
    const isTitled = above.some((each) => each.split("\t").some((cell) => TITLE.test(cell)));
    const word = first(row);
    const isAlone = /^(?:$| (?:vom|du|del|of|\/) \d)/.test(row.slice(word.length));
    return isTitled && row.startsWith(word) && isAlone && isNumber(word);
  };
  return (
    month ??
    headed(rows, ONLY_NO) ??
    headed(rows, heading) ??
    rows.filter(isBelow).map(first)[0] ??
    headed(rows, REFERENCE)
  );
}

/**
 * "unter Angabe der Rechnungsnummer": what stands below a sentence belongs to something else. "Ihre Rechnungsnummer" is
 * a label.
 */
const SAID = /(?:^|[ \t])(?:[Dd]e[rn]|[Dd]ie|[Ll][ea]|[Ii]hrer|ihre|votre) $| (?:Ihre|Votre) $/;

/** "Rechnung Nr. 118'204": without such a label it may be an amount. */
const GROUPED = /^\d{1,3}(?:'\d{3})+(?=$|[\t,;]| (?:vom|du|del|of)\b)/;

/** Empty for a number of letters only: what a later label tells belongs to another invoice. */
function labelledIn(rows: readonly string[], i: number, label: RegExp): string | undefined {
  const row = rows[i] ?? "";
  for (const { 0: words, index } of row.matchAll(new RegExp(label, "gi"))) {
    const behind = row.slice(index + words.length);
    const inGroups = (text: string) => (OWN_NO.test(words) ? GROUPED.exec(text) : null);
    const word = inGroups(behind.replace(UP_TO_VALUE, ""))?.[0] ?? first(behind);
    if (!ORDINAL.test(word) && isLabelled(word)) return trimmed(word);
    // "RECHNUNG NR. | KOMMISSION" are heads.
    if (/[a-z]/.test(words) && /^[A-Z]{2,}$/.test(word) && !HEAD.test(word)) return "";
    const [cell = ""] = behind.split("\t");
    const isSaid =
      SAID.test(row.slice(0, index)) || /(?:ummer|numero|facture)\.$/i.test(words + cell);
    // Below "Rechnung | Kunde" stands one number: it may be the customer's.
    const isEither = !OWN_NO.test(words) && row.includes("\t") && /^\S+$/.test(rows[i + 1] ?? "");
    const isHead =
      !isSaid && !isEither && cell.split(/[\s.:/-]+/).every((each) => !each || HEAD.test(each));
    const under = isHead ? below(rows, i, index) : "";
    // "Rechnungsnummer / Invoice", and below it "No."
    const isLabel = /^no\.?$/i.test(under);
    const next = isLabel ? below(rows, i + 1, rows[i + 1]?.indexOf(under) ?? 0) : under;
    // "und Kundennummer 4711 an."
    if (/^[a-z]{2,} [A-Za-z]/.test(next)) continue;
    // "Rechnungsnummer Kunde" has two numbers below.
    const apart = inGroups(next) ?? (/[a-z]/i.test(cell) ? null : APART.exec(next));
    const values = apart ?? next.match(VALUE) ?? [];
    const found = values.find(isNumber) ?? values.find(isLabelled);
    if (found) return trimmed(found);
  }
  return undefined;
}

/** Beside a title may stand the letterhead: "Facture | 8 bis, rue Haute", "Rechnung | 80339 München", "| 089 / 123 45 67" */
const LETTERHEAD = new RegExp(
  [
    String.raw`\t(?:\d{1,3}(?: ?(?:bis|ter|[a-d]))?,? [a-z.'-]{2,} [a-z]{2}[^\t]*`,
    String.raw`\d{4,5} [a-z]{2}[^\d\t]+`,
    String.raw`(?:\+|\(?0)\d+\)?[ /.-]+(?:\d+[ /.-]*){2,})(?=\t|$)`,
  ].join("|"),
  "gi",
);

/** Behind a heading a year tells what the invoice is for. */
function headed(rows: readonly string[], heading: RegExp, other?: RegExp): string | undefined {
  const behind = rows.flatMap((row) => row.replace(LETTERHEAD, "").split(heading).slice(1));
  const found = behind.filter((text) => !other?.test(text)).map(first);
  return found.find((word) => isNumber(word) && !/^20\d\d$/.test(word));
}

/** "2026-12-07": the seventh one of December. */
const isLabelled = (word: string) => isNumber(word) || /^20\d\d-\d\d-\d\d$/.test(word);

const trimmed = (word: string) => word.replace(/[.:]+$/, "");

/** On scans a street may have lost its blanks: "TorstraßeBerlin19". */
const STREET = /(?:str(?:a(?:ß|ss)e)?|weg|platz|gasse|allee)(?:[A-Z][a-z]+)?\d+[a-z]?$/;

/** A date is none, but "2026/12/08" is; nor is "2/3" for the second part of three. */
function isNumber(word: string): boolean {
  const isShort = word.length <= "31.12.2026".length;
  const isDate = isShort && !/^20\d\d\//.test(word) && dateIn(word);
  return /\d/.test(word) && !isDate && !/^\d\/\d$/.test(word) && !STREET.test(word);
}

// ---- Accounts ----

/** It may go on in the next line. On scans a zero may be an O, and a first digit stand there twice: "DEO05", "DES4". */
const ACCOUNT =
  /\b(?=([A-Z]{2}[OS]?[\dOS]{2}(?:\s?[A-Z\d]{4}){2,7}(?:\s?[A-Z\d]{1,4})?)(?![A-Za-z\d]))/g;

/** In a narrow column an account goes on below, whatever stands beside it. */
function inColumns(rows: readonly string[]): string {
  const cells = rows.map((row) => row.split("\t"));
  const columns = Math.max(0, ...cells.map(({ length }) => length));
  const column = (at: number) => cells.flatMap((row) => row[at] ?? []).join("\n");
  return Array.from({ length: columns }, (_, at) => column(at)).join("\n\n");
}

function accountIn(text: string, { ownIban }: OwnFirm): string | undefined {
  for (const [, found = ""] of text.matchAll(ACCOUNT)) {
    const groups = found.split(/\s/);
    // A word in capitals behind the account looks like its last group.
    for (; groups.length > 0; groups.pop()) {
      const written = groups.join("");
      const digits = written.replaceAll("O", "0").replace(/(?<=^..\d?)S/, "5");
      const iban = [written, digits, written.replace(/(?<=^..)[OS]/, "")].find(ibanValid);
      if (iban === ibanClean(ownIban)) break;
      if (iban) return iban;
    }
  }
  return undefined;
}

function uidIn(rows: readonly string[], { ownUid = "" }: OwnFirm): string | undefined {
  const own = ownUid.replace(/\D/g, "");
  const found = rows.map((row) => /CHE[-‐– ]?\d{3}[. ]?\d{3}[. ]?\d{3}/.exec(row)?.[0] ?? "");
  const digits = found.map((uid) => uid.replace(/\D/g, "")).find((uid) => uid && uid !== own);
  return digits && fmtUid(digits);
}
