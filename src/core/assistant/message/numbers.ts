// Numbers as people dictate them: "fünfunddreißig", "cent vingt". Simple ones are words of `quantities.ts`.

import { isNumber, numberOf } from "../words/quantities.ts";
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

export function inFigures(text: string): string {
  const read = text.replace(COMPOUND, german);
  const rows = [...folded(read).matchAll(ROW)].toReversed();
  return rows.reduce((text, { 0: row, index }) => {
    const number = french(row);
    return number === null
      ? text
      : `${text.slice(0, index)}${number}${text.slice(index + row.length)}`;
  }, read);
}
