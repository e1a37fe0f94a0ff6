// Numbers as people dictate them: "fünfunddreißig", "cent vingt". Simple ones are words of `quantities.ts`.

import { COUNT, isNumber, numberOf } from "../words/quantities.ts";
import { folded, norm, stems } from "../words/text.ts";

const numbered = (word: string) => (word === "ein" ? 1 : isNumber(word) ? numberOf(word) : 0);

/** "Zweihundertfünfundsechzig" */
const GERMAN = /^(?:(\p{L}*)hundert(?:und)?)?(?:(\p{L}+)und)?(\p{L}*)$/u;
const COMPOUND =
  /(?<!\p{L})\p{L}*(?:hundert|(?:ein|zwei|drei|vier|nf|chs|ben|cht|eun)und)\p{L}+/giu;

function german(written: string): string {
  const [, hundreds, units = "", rest = ""] = GERMAN.exec(norm(written)) ?? [];
  const parts = [units, rest].filter(Boolean).map(numbered);
  const times = hundreds === undefined ? 0 : hundreds === "" ? 1 : numbered(hundreds);
  if (parts.includes(0) || (hundreds && times === 0)) return written;
  return String(parts.reduce((sum, value) => sum + value, times * 100));
}

const FRENCH = `(?:${stems(`un, deux, trois, quatre, cinq, six, sept, huit, neuf, dix, onze, douze, treize, quatorze, quinze, seize,
  vingts?, trente, quarante, cinquante, soixante, septante, huitante, nonante, cents?`).join(
  "|",
)})`;
const ROW = new RegExp(`(?<![\\p{L}-])${FRENCH}(?:[ -](?:et[ -])?${FRENCH})+(?![\\p{L}-])`, "gu");
const SMALL = new Map([
  ["un", 1],
  ["neuf", 9],
]);

/** "Deux cent cinquante", but "deux trois prises" are two or three. */
function french(row: string): number | null {
  let sum = 0;
  let last = 0;
  for (const word of row.split(/[ -]/)) {
    if (word === "et") continue;
    const value = SMALL.get(word) ?? numbered(word.replace(/(?<=vingt|cent)s$/, ""));
    const isTimes = (value === 100 && sum < 10) || (value === 20 && last === 4);
    if (last > 0 && !isTimes && !(last >= 20 && value < last)) return null;
    sum = isTimes ? sum - last + Math.max(last, 1) * value : sum + value;
    last = isTimes ? last * value : value;
  }
  return sum;
}

// ---- Telephones ----

const ONES = new Map([["null", 0], ["zero", 0], ["eins", 1], ["nje", 1], ...SMALL]);
const DIALLED = new RegExp(
  `(?<![\\p{L}\\d])(?:null|zero)(?:[ -](?:(?:${[...ONES.keys()].join("|")}|${FRENCH})(?!\\p{L})|\\d+|${COUNT}))+`,
  "gu",
);
const LEAST_DIGITS = 9;

/** "Zéro six quarante deux dix huit trente cinq onze" */
function telephone(row: string): string | null {
  const parts: number[] = [];
  for (const word of row.split(/[ -]/)) {
    const value = ONES.get(word) ?? (/^\d/.test(word) ? Number(word) : numbered(word));
    const last = parts.at(-1) ?? 0;
    // "Quarante deux", "soixante douze", "dix huit"
    const isTens = last >= 20 && last % 10 === 0;
    const isMore = last === 10 ? value > 6 : isTens && value < ([60, 80].includes(last) ? 20 : 10);
    if (last === 4 && word.startsWith("vingt")) parts.splice(-1, 1, 80);
    else if (isMore && value < 20 && IS_FRENCH.test(word)) parts.splice(-1, 1, last + value);
    else parts.push(value);
  }
  const arePairs = parts.slice(2).every((part) => part > 9);
  const number = parts.map((part) => (arePairs && part > 9 ? ` ${part}` : part)).join("");
  return number.replace(/ /g, "").length < LEAST_DIGITS ? null : number;
}
const IS_FRENCH = new RegExp(`^${FRENCH}$`);

// ---- Lengths ----

/** What may stand behind a length that ends in its centimetres: no thing that they could count */
const BEHIND = stems(`
  hoch, lang, breit, tief, und, mit, auf, mal, bitte, danke, de, et, avec, sur, par, pour, merci, puis, en, dans, edhe, dhe, me,
  ne, te, e, i, per, flm, x`).join("|");

/** "Acht Meter lang", "zwei Meter zwanzig hoch", "deux mètres cinquante de haut", "2 m 50 avec une porte" */
const LENGTH = new RegExp(
  `(?<![\\p{L}\\d.,]|\\p{L}(?:zet|dhjete) e )(?:${COUNT}|\\d{1,2}) (?:meter|metres?|metra|m(?= \\d{2}(?!\\d)))(?: (?:e )?(?:${COUNT}|\\d{2})(?=\\s*(?:$|[,.)]|(?:${BEHIND})(?!\\p{L}))))?(?![\\p{L}\\d]| (?:carre|cub|katror|kub))`,
  "gimu",
);

function length(row: string): string | null {
  const [metres = 0, more] = row
    .split(" ")
    .filter((word) => /^\d/.test(word) || isNumber(word))
    .map((word) => Number(word) || numberOf(word));
  // "12 Meter" can be read as it stands.
  if (more === undefined ? /^\d/.test(row) : more < 10) return null;
  return `${metres}${more ? `,${more}` : ""} m`;
}

/** Writes figures for the rows of number words that it can read. */
function replaced(text: string, rows: RegExp, read: (row: string) => number | string | null) {
  const found = [...folded(text).matchAll(rows)].toReversed();
  return found.reduce((text, { 0: row, index }) => {
    const number = read(row);
    return number === null
      ? text
      : `${text.slice(0, index)}${number}${text.slice(index + row.length)}`;
  }, text);
}

export const withLengths = (text: string) => replaced(text, LENGTH, length);

export const inFigures = (text: string) =>
  replaced(replaced(text.replace(COMPOUND, german), DIALLED, telephone), ROW, french);
