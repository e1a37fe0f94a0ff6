// How people write lengths.

import { langOf } from "../words/language.ts";
import { form } from "../words/lexicon.ts";

/** "4,5 m" */
export const LENGTH = "(\\d+(?:[.,]\\d+)?) ?(?:m|meter|m[eè]tres?|metra)";

/** "Trennwand, 4,5 m lang und 2,8 m hoch", "Wand 5 m, 2,5 m hoch" */
export const UPRIGHT = new RegExp(
  `${LENGTH}(?: (?:lang|breit|de (?:long|large)|(?:t?e|i) gj(?:at|er|an)[eë]?))?[;, ]*(?:und|et|sur|par|e?dhe)? ?${LENGTH}? (?:hoch|de haut|(?:t?e|i) (?:lart|nalt)[eë]?)(?!\\p{L})`,
  "iu",
);

/** "8 x 4 m, 1,6 m tief", "4 x 5 m, 20 cm dick", "10 x 12 m, thellësia 1 m" */
export const withDepth = (text: string) =>
  text.replace(DEEP, (said, area: string, ...depths: (string | undefined)[]) => {
    const [depth = "", unit = ""] = depths.slice(0, 4).filter(Boolean);
    const metres = Number(depth.replace(",", ".")) / (/^c/i.test(unit) ? 100 : 1);
    return metres > 0 ? `${area} x ${String(metres).replace(".", ",")} m` : said;
  });
const DEPTH = "(\\d+(?:[.,]\\d+)?) ?(cm|m(?:eter|[eè]tres?|etra)?)(?![\\p{L}\\d²³])";
const DEEP = new RegExp(
  `(\\d[\\d.,]* ?x ?\\d+(?:[.,]\\d+)?) ?m,? (?:(?:und|et|e?dhe|sur|auf) )?(?:ca\\. ?)?(?:${form("dimension")}\\p{L}*:? (?:von |de )?${DEPTH}|${DEPTH} (?:(?:de |en |d['’]|[ei] |t[ëe] )?${form("dimension")}\\p{L}*))`,
  "iu",
);

/** "Zaun 15 m, h 1,80 m", "clôture H 1,80 m" */
export const withHeights = (letter: string) =>
  letter.replace(SHORT_HEIGHT, () => `${HEIGHT[langOf(letter) ?? "de"]} `);
const SHORT_HEIGHT =
  /(?<=(?:\d ?m(?: lang| de long| [ei] gjat[ëe])?|\p{L}{3})[,;]? \(?(?:und |et |e?dhe )?)h\.? ?[:=]? ?(?=\d[\d.,]* ?c?m(?![\p{L}\d²³]))/giu;
const HEIGHT = { de: "Höhe", fr: "hauteur", sq: "lartësia" };
