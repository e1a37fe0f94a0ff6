// "CHF 45.-", "45,50 Euro", "Fr. 1'200": an amount of money is written in many ways, and its readers know one of them, "45 €".

import { WHOLE } from "./quantities.ts";

const AMOUNT = `(${WHOLE}(?:[.,]\\d{1,2}(?!\\d))?)`;
const DASH = "[.,][-–—]{1,2}";
/** The full stop of "45 Fr. pro m²" ends no sentence. */
const FRANCS = "[Ss]?[Ff][Rr]s?(?!\\p{L})(?:\\.(?= ?/|-| \\p{Ll}))?";
const CURRENCY = `(?:€|(?:[Ee][Uu][Rr](?:[Oo][Ss]?)?|[Cc][Hh][Ff]|[Ff]ranken|[Ff]rancs?|[Ff]rang[aëe]|FRAN(?:KEN|CS?|G[AËE]))(?!\\p{L})|${FRANCS})`;
/** "800 Franke", "800 Stutz", as Swiss Germans write it, but not "2 Franke Armaturen" */
const FRANKE = "(?:[Ff]ranke|[Ss]tutz)(?!\\p{L}| \\p{Lu}\\p{Ll})";
const TIME = "(?:[01]?\\d|2[0-4])(?:[.,:–-]\\d+)? ?(?:[Ss]td|[Ss]tunden?|h|[Uu]hr)(?!\\p{L})";
const DAY =
  "(?:0?[1-9]|[12]\\d|3[01])\\. ?(?:(?:0?[1-9]|1[0-2])\\.(?!\\d)|Jan|Feb|Mär|Apr|Mai|Ju[nl]|Aug|Sep|Okt|Nov|Dez)";
/** But "Fr 6 Std", "Fr. 8-12 Uhr", "Fr 12.3." and "Fr 15. Mai" are Fridays, unlike "à Fr. 12.10" and "20 m², Fr. 12.10." */
const FRIDAY = `(?<!(?:à|zu|je|nga) |\\d ?(?:m²|m2|qm|m|lfm|[Ss]tk|[Ss]td)\\.?,? (?=[Ff]r\\.? ?\\d+\\.\\d\\d\\.(?! ?[\\p{Ll}\\d])))[Ff]r\\.? ?(?:${TIME}|${DAY})`;
/** "CHF 40-45 pro m²", "CHF 900 bis 1'000" */
const FROM = "(\\d[\\d.,'’]*(?:[-–]| bis ))?";
const AHEAD = `(?!${FRIDAY})(${CURRENCY})[.:]? ?${FROM}${AMOUNT}(?:${DASH})?`;
const BEHIND = `${AMOUNT}(?: ?${DASH}(?: ?${CURRENCY})?| ?(?:${CURRENCY}|${FRANKE}))`;
/** "8 CHF 45 pro Stück": the currency belongs to what follows it. */
const OF_NEXT = `\\d+ (?=${CURRENCY}\\.? ?\\d[\\d.,'’]*[-–—]* ?(?:[,;)/\\n]|$|(?:pro|je|par|la|le|das|der|die) ))`;
/** Without the blank of "45 € / Stk.": it is one price. */
const MONEY = new RegExp(
  `(?<![\\p{L}\\d.,'’/])(?:${OF_NEXT}|(?:${BEHIND}|${AHEAD})(?: (?=/))?)`,
  "gu",
);
const IN_EUROS = new RegExp(`${AMOUNT} €`, "gu");

/** The letter with all amounts as "45 €", and what gives a text of it the customer's own ones back. */
export function inEuros(letter: string) {
  const written = new Map<string, string>();
  const text = letter.replace(
    MONEY,
    (said: string, behind = "", sign = "", from = "", ahead = "") => {
      const amount = behind || ahead;
      if (!amount) return said;
      written.set(amount, from ? `${amount} ${sign}` : said);
      return `${from}${amount} €`;
    },
  );
  // What "45 pro m²" is paid in, only the firm knows.
  const asWritten = (text: string) =>
    text.replace(IN_EUROS, (_, amount: string) => written.get(amount) ?? amount);
  return { text, asWritten };
}
