// "Über 10.000 Euro", "seit mehr als 30 Tagen": how large or old something is that is asked for.

import { inFull } from "../words/months.ts";
import { norm, oneOf } from "../words/text.ts";
import { pattern } from "./patterns.ts";

interface Limit {
  /** What is larger is meant, else what is smaller. */
  isLeast: boolean;
  /** Days, or units of the currency. */
  n: number;
  /** As the question has it. */
  said: string;
  isDays: boolean;
}

const LEAST = oneOf(
  "über, älter als, länger als, plus (?:vieux|vieilles?|anciens?|anciennes?|longtemps) que, m[aëe] (?:t[ëe] )?vjet[ëe]?ra se, m[aëe] gjat[ëe] se, mehr als, höher als, grösser als, größer als, plus de, plus d['’], au[- ]dessus de, dépass\\p{L}*, supérieure?s? à, mbi, m[aëe] shum[ëe] se, m[aëe] t[ëe] m[ëe]?dha(?:ja)? se",
);
const MOST = oneOf("unter, weniger als, kleiner als, moins de, n[ëe]n, m[aëe] pak se");
/** "Seit zwei Wochen nicht bezahlt" */
const SINCE = oneOf("seit, depuis, prej, q[eë]");
const ONE = oneOf("einem, einen, eine, ein, une, un, nj[ëe]");
const LIMIT = pattern`
  (?<!\p{L})(?:(${LEAST})|(${SINCE})|${MOST})\s*(
    \d{1,3}(?:[.'’ ]\d{3})+|\d+|${ONE}(?=\s)
  )(?!\d)\s*(\p{L}*)`;

const DAYS = [
  [/^(?:tag|jour|dit)/, 1],
  [/^(?:woche|semaine|jav)/, 7],
  [/^(?:monat|mois|muaj)/, 30],
] as const;

/** "10 mille", "15k", "një mijë" */
const THOUSANDS =
  /(?:(\d+) ?|(?<!\p{L})(?:ein|nj[ëe]) ?|(?<=\s))(?:k|tausend|mille|mij[ëe])(?!\p{L})/giu;

/** "Seit zwei Wochen" names a time. */
export const isSince = (limit: string) => /^(?:seit|depuis|prej|q[eë])(?!\p{L})/iu.test(limit);

export const limitIn = (typed: string): Limit | null => limitsIn(typed)[0] ?? null;

/** "Angebote über 5000 Euro, die seit mehr als zwei Wochen offen sind" sets two. */
export function limitsIn(typed: string): Limit[] {
  const text = inFull(typed).replace(THOUSANDS, (_, n = "1") => `${n}000`);
  return [...text.matchAll(new RegExp(LIMIT, "giu"))].flatMap((found) => read(found) ?? []);
}

function read([said, least, since, figure = "", unit]: readonly (
  | string
  | undefined
)[]): Limit | null {
  const days = DAYS.find(([name]) => name.test(norm(unit)))?.[1];
  const isOne = !/\d/.test(figure);
  const n = isOne ? 1 : Number(figure.replace(/\D/g, ""));
  // "Mehr als eine Rechnung" sets none.
  if (!days && (isOne || since)) return null;
  return {
    isLeast: Boolean(least || since),
    n: n * (days ?? 1),
    isDays: Boolean(days),
    said: said ?? "",
  };
}
