// The numbers of a sentence, in texts without accents, and what can be worked out of them: who reads it finds the same.

import { form } from "../../words/lexicon.ts";
import { COUNT, figuresIn, NUMBER_OR_WORD, numberOf } from "../../words/quantities.ts";
import { remembered } from "../../words/remembered.ts";

const NUMBERS = new RegExp(`(?<![\\p{L}\\d])${NUMBER_OR_WORD}`, "gu");

/** "Auf beiden Seiten" */
const BOTH = /(?<!\p{L})(?:beide[nrs]?|te dyja)(?!\p{L})/gu;
const SIDES = /(\d+(?:[.,]\d+)?) ?m? ?(?:[x×*]|mal) ?(\d+(?:[.,]\d+)?)/gu;

const multiplied = remembered((text) =>
  text.replace(SIDES, (_, one, other) => String(numberOf(one) * numberOf(other))),
);

/** "4 x 5", "vier mal fünf Meter", "12 m sur 3 m" */
export const productsIn = remembered((sentence) => [
  ...figuresIn(sentence).flatMap(({ kind, from, to, qty }) =>
    kind === "product" ? [{ from, to, area: qty }] : [],
  ),
  ...[...sentence.matchAll(SIDES)].map(({ 0: said, 1: one = "", 2: other = "", index: from }) => ({
    from,
    to: from + said.length,
    area: numberOf(one) * numberOf(other),
  })),
]);

export const numbersIn = remembered((text): readonly number[] =>
  [...text.replace(BOTH, "2").matchAll(NUMBERS)].map(({ 0: number }) => numberOf(number)),
);
export const isSame = (one: number, other: number) => Math.abs(one - other) < 0.06;

/**
 * "2 Zimmer (14 m² und 16 m²)", "3 Decken, je 20 m²", "4 x 5 m": who reads the sentence finds the same, with one of these
 * numbers where it matters.
 */
export function isWorkedOut(qty: number, sentence: string, by?: readonly number[]): boolean {
  const isSum = (sizes: readonly number[]) =>
    sizes.some((_, from) => {
      let sum = 0;
      let hasIt = by === undefined;
      return sizes.slice(from).some((size) => {
        sum += size;
        hasIt ||= by?.some((number) => isSame(number, size)) === true;
        return hasIt && isSame(sum, qty);
      });
    });
  const sizes = figuresIn(sentence).map((figure) => figure.qty);
  return (
    isSum(numbersIn(multiplied(sentence))) ||
    isSum(sizes) ||
    (by ?? [undefined]).some((number) => isTimes(qty, sentence, number))
  );
}
export const HIGH = `${form("dimension")}\\p{L}*`;
const BY = new RegExp(`${HIGH}|[x×] ?\\d`, "u");

/** "Je 20 m²", "22 m² par salle", "4 m lang und 3 m hoch", with this number */
export function isTimes(qty: number, sentence: string, by?: number): boolean {
  const { counts, sizes } = factorsIn(sentence);
  const isWith = (number: number, others: ReadonlySet<number>) =>
    [...others].some((other) => isSame(number * other, qty));
  if (by === undefined) return [...counts].some((count) => isWith(count, sizes));
  return (counts.has(by) && isWith(by, sizes)) || (sizes.has(by) && isWith(by, counts));
}

const factorsIn = remembered((sentence) => {
  const said = numbersIn(sentence);
  const sizes = BY.test(sentence)
    ? [...said, ...numbersIn(multiplied(sentence))]
    : eachIn(sentence);
  return { counts: new Set(said), sizes: new Set(sizes) };
});

/** What there is of each: "je 5 m² Boden und 20 m² Wand", "22 m² par salle" */
export const eachIn = remembered((sentence): readonly number[] =>
  EACH.flatMap((each) => [...multiplied(sentence).matchAll(each)])
    .flatMap(([, ...numbers]) => numbers)
    .flatMap((number) => (number ? [numberOf(number)] : [])),
);
const SIZE = `(${NUMBER_OR_WORD})(?![.,]?\\d| €)`;
const AREA = "(?:m2|m²|qm)";

const EACH = [
  // "2 murs de 12 m²"
  new RegExp(
    `(?<![\\p{L}\\d.,])${COUNT}\\d* \\p{L}{3,} (?:de|a|zu|von|nga) ${SIZE}(?= ?${AREA})`,
    "gu",
  ),
  // "6 m² de sol et 22 m² de mur chacune"
  new RegExp(
    `${SIZE}(?= ?${AREA}[^,;\\d]{0,25} ${form("and")} \\d[\\d.,]* ?${AREA}[^,;\\d]{0,25} (?:chacune?|secil[ae])(?!\\p{L}))`,
    "gu",
  ),
  // But "il y en a 14"
  new RegExp(
    `(?<!(?<!\\p{L})(?:y|en|on|il|elle) )${form("each")} (?:(?:${form("about", "with", "measures")}|de) )*${SIZE}(?: ?${AREA}[^,;\\d]* ${form("and")} ${SIZE}(?= ?${AREA}))?`,
    "gu",
  ),
  new RegExp(
    `${SIZE}(?: ?m2)?[^,;\\d]{0,25} (?:chacune?|secil[ae]|(?:par|pro) (?!${form("time")}|des )\\p{L}{3}|per (?:dhom|banj))`,
    "gu",
  ),
];

/** "3 Teppiche, je 6 m²", "3 Teppiche 2 x 3 m": the sizes of one */
export const sizesOfOne = remembered((sentence): readonly number[] => {
  const several = SEVERAL.exec(sentence);
  if (!several) return [];
  const behind = sentence.slice(several.index + several[0].length);
  const [, sides = ""] = BY_SIDES.exec(behind) ?? [];
  return [...eachIn(behind), ...numbersIn(multiplied(sides))];
});

/** "2 Wände streichen, insgesamt 8 x 2,5 m" are not twice as much, and "alle 4 Wände, 4 x 5 m" are those of a room. */
export const timesAll = remembered((sentence): readonly number[] => {
  const [, sides = ""] = ALL_SIDES.exec(sentence) ?? ALL_WALLS.exec(sentence) ?? [];
  const [area = 0] = numbersIn(multiplied(sides));
  const counts = numbersIn(sentence).filter((count) => count > 1);
  return area ? counts.map((count) => count * area) : [];
});
const ALL_SIDES = new RegExp(`${form("together")} (?:${form("about")} )?(${SIDES.source})`, "u");

const ALL_WALLS = new RegExp(
  `(?<![\\p{L}\\d.,])(?:4|vier|quatre|kater) (?:wande|murs|mure)(?!\\p{L})(?:(?!${form("each")})[^;.\\d])*(${SIDES.source})`,
  "u",
);

const SEVERAL = new RegExp(
  `(?<![\\p{L}\\d.,]|${form("with")} )(?!1 )(?:${COUNT}\\d?|${BOTH.source}) \\p{L}{3}`,
  "u",
);

const BY_SIDES = new RegExp(
  `^(?:(?!${form("one", "together")}|${form("and")} ${form("article")})[^,;.\\d])*(?:, )?(${SIDES.source})`,
  "u",
);

/** "Deux trois prises", "vingt trente mètres" */
export const numbersOfTwo = remembered((sentence) =>
  [...sentence.matchAll(TWO)].flatMap((two) => two.slice(1).map(numberOf)),
);

const TWO = new RegExp(
  `(?<![\\p{L}\\d-])(?!\\d)(${NUMBER_OR_WORD})[ -](?!\\d)(${NUMBER_OR_WORD})`,
  "gu",
);
