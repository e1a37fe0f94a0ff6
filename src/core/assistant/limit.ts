// "Über 10.000 Euro", "seit mehr als 30 Tagen": how large or old something is that is asked for.

import { norm, oneOf } from "./text.ts";

export interface Limit {
  /** What is larger is meant, else what is smaller. */
  isLeast: boolean;
  /** Days, or units of the currency. */
  n: number;
  isDays: boolean;
}

const LEAST = oneOf(
  "über, mehr als, grösser als, größer als, plus de, dépass\\p{L}*, supérieure?s? à, mbi, m[aë] shumë se, m[aë] të m[ëe]dha se",
);
const MOST = oneOf("unter, weniger als, kleiner als, moins de, nën, m[aë] pak se");
const LIMIT = new RegExp(
  `(?<!\\p{L})(?:(${LEAST})|${MOST})\\s+(\\d{1,3}(?:[.'’ ]\\d{3})+|\\d+)(?!\\d)\\s*(\\p{L}*)`,
  "iu",
);

export function limitIn(text: string): Limit | null {
  const [, least, figure, unit] = LIMIT.exec(text) ?? [];
  if (!figure) return null;
  const isDays = /^(?:tag|jour|dit)/.test(norm(unit));
  return { isLeast: Boolean(least), n: Number(figure.replace(/\D/g, "")), isDays };
}
