// Reads a supplier's invoice from its text, by the words that invoices use in German, French, Italian and English.
// Everything is a proposal: the bill waits to be checked.

import { ibanClean, ibanValid } from "../base/iban.ts";
import type { Cents } from "../base/money.ts";
import { norm } from "../base/text.ts";
import { amount, readSums } from "./amounts.ts";
import { dateIn, readDates } from "./dates.ts";
import type { ReadInvoice } from "./fill.ts";
import { below, LIST, plain, rowsOf } from "./lines.ts";
import { fmtUid } from "./paymentCode.ts";

export { linesOf, pageLines, scanLines } from "./lines.ts";
export { amount, dateIn };

/** The reading firm: its own name, account and number stand on the invoice too. */
export interface OwnFirm {
  ownName?: string;
  ownIban?: string;
  ownUid?: string;
}

export interface TextFields extends ReadInvoice {
  vat?: Cents;
  days?: number;
}

/** What is not found is not there. */
export function parse(text: string | readonly string[], own: OwnFirm = {}): TextFields {
  const rows = rowsOf(text);
  const plainRows = rows.map(plain);
  const whole = plainRows.join("\n");
  const credit = isCredit(plainRows);
  const number = (credit && numberIn(plainRows, CREDIT_NUMBER)) || numberIn(plainRows, NUMBER);
  const cur = currencyOf(whole);
  const iban = accountIn(whole, own);
  const uid = uidIn(plainRows, own);
  const supplier = supplierIn(rows, own);
  return {
    ...(number && { number }),
    ...readDates(plainRows, number),
    ...readSums(credit ? plainRows.map(unsigned) : plainRows, cur === "CHF"),
    ...(cur && { cur }),
    ...(iban && { iban }),
    ...(uid && { uid }),
    ...(supplier && { supplier }),
    ...(credit && { credit }),
  };
}

// ---- Kind and number ----

const CREDIT =
  "gutschrift|rechnungskorrektur|stornorechnung|(?:facture d')?avoir|note de credit|nota di credito|credit note";
const NO = "[ -]*(?:nummer|number|numero|num|n(?:[ro°q]|9(?!\\S))?|#)(?![a-z])";
const CREDIT_NUMBER = new RegExp(`(?:${CREDIT})s?${NO}`, "gi");
const NUMBER = new RegExp(
  `(?:rechnung|faktura|beleg|quittung|bescheid|honorarnote|\\br(?:e|g|echn?)[.-]{1,2}|invoice|facture(?: d(?:e |')(?!origine)[a-z]+)?|(?:note|avis|appel) d\\S{0,3} ?\\S{5,12}|fattura)s?${NO}|\\bkassenzeichen|(?<=^|\\t)(?:rechnung|facture|invoice|fattura|nummer|numero|n°)(?=\\t\\D*\\bdat[aeu]m?\\b\\D*$)|(?:n°|no|numero|n\\.) ?(?:de )?(?:facture|fattura)`,
  "gi",
);
/** A heading, alone or with the number. "Gutschrift Treuebonus" and "Gutschrift Nr. 5  -20,00" are positions. */
const CREDIT_TITLE = new RegExp(`^(?:${CREDIT})(?:s?${NO}.*| \\S*\\d\\S*)?$`, "i");

function isCredit(rows: readonly string[]): boolean {
  const isTitle = (cell: string) => CREDIT_TITLE.test(cell);
  return rows.some((row) => row.split("\t").some(isTitle) && amount(row) === undefined);
}

/** Some programs write the amounts of a credit note below zero. */
function unsigned(row: string): string {
  return row.replace(/(?<!\S)-(?=\d)/g, "");
}

/** "RE-2026-17", and with a blank inside "P 41.220.987-2026". */
const VALUE = /(?:\b[A-Z]{1,3} (?=\d))?[A-Za-z\d][\w/.-]{1,30}/g;
const FIRST_VALUE = new RegExp(`^${VALUE.source}`);
/** The head of a table: its numbers stand in the next line. */
const HEAD = /datum|date|nummer|nr|kunde|client|seite|page|fallig|auftrag|bestell/i;
/** In the heading, or beside a word that alone says little. "Facture de janvier 2026" tells the month. */
const TITLE = new RegExp(
  `(?:^|\\t)(?:(?:\\d{1,2}\\. ?)?[a-z]*rechnung|faktura|${CREDIT}|facture(?: d[e'] ?[a-z]+(?! (?:\\d\\d?/)?20\\d\\d(?!\\S)))?|fattura|invoice|nummer|number|numero|nr\\.?|n°)(?: ?/ ?\\S+)? ?:?\\s(?!\\S*[,']\\d)(?=\\S*\\d|(?!(?:vom|an|du) )[a-z]{1,3} \\d{4}\\S)`,
  "i",
);

function numberIn(rows: readonly string[], label: RegExp): string | undefined {
  for (const [i, row] of rows.entries()) {
    const labels = Array.from(row.matchAll(label), ({ 0: words, index }) => {
      return { index, behind: row.slice(index + words.length).replace(/^\./, "") };
    });
    for (const { behind } of labels) {
      const [word = ""] = FIRST_VALUE.exec(behind.replace(/^\s*[:#.]?\s*/, "")) ?? [];
      if (isNumber(word)) return trimmed(word);
      // A number of letters only: what a later label tells belongs to another invoice.
      if (/^[A-Z]{2,}$/.test(word) && !HEAD.test(word)) return undefined;
    }
    const head = labels.find(({ behind }) => {
      const [cell = ""] = behind.split("\t");
      return cell.split(/[\s:]+/).every((word) => !word || HEAD.test(word));
    });
    const under =
      head && !LIST.test(row) && below(rows, i, head.index).match(VALUE)?.find(isNumber);
    if (under) return trimmed(under);
  }
  const titled = rows.flatMap((row) => {
    return row
      .split(TITLE)
      .slice(1)
      .map((behind) => behind.match(VALUE)?.[0] ?? "");
  });
  return titled.find(isNumber);
}

const trimmed = (word: string) => word.replace(/[.:]+$/, "");

/** A date is none, nor is "2/3" for the second part of three. */
function isNumber(word: string): boolean {
  const isDate = word.length <= "31.12.2026".length && dateIn(word);
  return /\d/.test(word) && !isDate && !/^\d\/\d$/.test(word);
}

// ---- Money and accounts ----

/** Of as many signs the first counts. */
const SIGNS: readonly [currency: string, sign: RegExp][] = [
  ["CHF", /\bCHF\b|\bFr\. ?\d/g],
  ["EUR", /\bEUR\b|€|\beuros?\b/gi],
  // On scans "§ 13" is "$ 13".
  ["USD", /\bUSD\b|US\$|\$(?= ?\d[\d,.]*\.\d\d)|(?<=\.\d\d ?)\$/g],
  ["GBP", /\bGBP\b|£/g],
];

function currencyOf(text: string): string | undefined {
  const counts = SIGNS.map(([currency, sign]) => ({ currency, n: text.match(sign)?.length ?? 0 }));
  const most = counts.reduce((best, each) => (each.n > best.n ? each : best));
  return most.n > 0 ? most.currency : undefined;
}

/** It may go on in the next line. On scans a zero may be an O. */
const ACCOUNT = /\b(?=([A-Z]{2}[\dO]{2}(?:\s?[A-Z\d]{4}){2,7}(?:\s?[A-Z\d]{1,4})?)\b)/g;

function accountIn(text: string, { ownIban }: OwnFirm): string | undefined {
  for (const [, found = ""] of text.matchAll(ACCOUNT)) {
    const groups = found.split(/\s/);
    // A word in capitals behind the account looks like its last group.
    for (; groups.length > 0; groups.pop()) {
      const written = groups.join("");
      const iban = [written, written.replaceAll("O", "0")].find(ibanValid);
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

// ---- Supplier ----

const FIRM =
  /^(?:SARL|SAS|SA|EURL) \S.*|^.*?\S (?:AG|GmbH|GMBH|mbH|MBH|PartG(?: mbB)?|S\.?A\.?(?:S\.?U?|R\.?L)?\.?|S\.?[àäa] ?r\.?l\.?|Sagl|EURL|KG|OHG|UG(?: \(haftungsbeschränkt\))?|a\. ?G\.|VVaG|GbR|e\. ?K\.|eG|Ltd\.?|LLC|SE|Inc\.?|Srl|SpA|BV|ApS|Genossenschaft|Coop|Co\.(?:,? Ltd\.?)?)(?: & Co\.? ?\w+)?(?=[\s,)]|$)/u;
const TOWN = /(?<!\S)(?:[A-Z]{1,2}-)?\d{4,5} \p{Lu}/u;
/** Addresses that are not the sender's. */
const PLACE =
  /^(?:baustelle|bauvorhaben|bv|objekt|(?:(?:liefer|leistungs|einsatz)(?:adresse|anschrift|ort))|chantier|adresse)\b/i;
/** How a letter begins that is addressed to a person. */
const ADDRESSEE = /^(?:an|herrn?|frau|familie|firma|fa|m|mr|mme|monsieur|madame)\b/i;
/** So many lines of a page may stand above the town of its letterhead: name, owner, office and street. */
const LETTERHEAD = 4;
const HEADING = new RegExp(`rechnung|facture|fattura|invoice|${CREDIT}`, "i");
/** On narrow receipts it stands below the name. */
const LEGAL_FORM = /^(?:GmbH|mbH|AG|KG|UG|OHG|SARL|SAS|SA|e\. ?K\.)(?: & Co\.? ?\w+)?$/;
/** Who owns the firm, or what kind of body it is, stands below the name too. */
const ABOUT =
  /^(?:Inh(?:\.|aber\S*) .*?(?= [–—-] | ?[|·•,]|$)|(?:Körperschaft|Anstalt) des öffentlichen Rechts)/;
/** Marketplaces name the seller so. */
const SOLD_BY = /^(?:verkauft (?:von|durch)|vendu par|venduto da|sold by):? /i;
/** Between a name and what stands beside it, also a sentence before. */
const BREAK = /[|·•]|, | [–—-] |: |(?<=\p{Ll}{5}|\d{4})\. (?=\p{Lu})/u;
const BANK = /bank|sparkasse|banque|caisse|banca/i;

function supplierIn(rows: readonly string[], { ownName }: OwnFirm): string | undefined {
  const letters = (text: string) => norm(text).replace(/[^a-z\d]/g, "");
  const own = letters(ownName ?? "");
  // Suppliers leave out what stands behind the name: "Wehnhardt GmbH" is Wehnhardt GmbH & Co. KG.
  const isOwn = (name: string) => name.includes(own) || (name.length > 3 && own.startsWith(name));
  const isForeign = (name: string) =>
    name.length <= 80 &&
    !/@|www\.|http|\d{4}/.test(name) &&
    !(own.length > 3 && isOwn(letters(name)));
  const columns = rows.map((row) => row.replace(SOLD_BY, "").split("\t"));
  const cells = columns.flatMap((row, i) => {
    return row.map((cell, column) => {
      const above = columns[i - 1]?.[column] ?? "";
      if (!above || !isForeign(above)) return cell;
      return LEGAL_FORM.test(cell) ? `${above} ${cell}` : cell.replace(ABOUT, above);
    });
  });
  const lines = cells.map((cell) => cell.split(BREAK).map((part) => part.trim()));
  const firms = lines
    .flat()
    .map((part) => FIRM.exec(part)?.[0] ?? "")
    .filter((name) => name && isForeign(name));
  // A bank stands in the foot, beside the account.
  const firm = firms.find((name) => !BANK.test(name)) ?? firms[0];
  if (firm) return firm;
  // Above the address stands who sends the letter: "Malerei Huber · Weg 1 · 80339 München".
  const sender = lines.find((parts) => {
    return parts.length > 2 && !PLACE.test(parts[0] ?? "") && parts.some((part) => TOWN.test(part));
  });
  if (sender?.[0] && isForeign(sender[0])) return sender[0];
  // Or it is the letterhead: the page begins with the name, and soon comes the town.
  const town = cells.slice(0, LETTERHEAD + 1).findIndex((cell) => TOWN.test(cell));
  const letterhead = cells.slice(0, town + 1);
  const [name = ""] = letterhead.filter((cell) => !HEADING.test(cell));
  const ownWords = norm(ownName ?? "").match(/[a-z]{4,}/g) ?? [];
  const isAddressee = ADDRESSEE.test(name) || ownWords.some((word) => letters(name).includes(word));
  return name && !isAddressee && !/\d/.test(name) && isForeign(name) ? name : undefined;
}
