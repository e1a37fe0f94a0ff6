// Services by height or size: "Heckenschnitt bis 2 m Höhe", "Container 7 m³".

import type { CatalogItem } from "../../../sales/service.ts";
import { servicesIn } from "../../words/services.ts";
import { words } from "../../words/text.ts";

/** "Container 7 m³" */
export const sizeIn = (text: string) => /(?<!\d )(?<!\d)(\d+) ?m[³3]/.exec(text)?.[1];

const HEIGHT =
  /(\d+(?:[.,]\d+)?)\s*(?:m|meter|mètres?|metra)?\s*(?:hoch|h[oö]he|(?:de )?haut|(?:t[ëe]|[ei]) (?:lart|nalt)|lart[ëe]si(?![^\d,]{0,6}\d))|(?:höhe|hauteur|lart[ëe]si)[^\d,]{0,6}(\d+(?:[.,]\d+)?)/iu;
/** "2 Birken (ca. 12 m) fällen" */
const TALL = /(?<![\d.,])(\d+(?:[.,]\d+)?) ?(?:m|meter|m[èe]tres?|metra)(?!\p{L})/iu;
export const LIMIT = /(?<!\p{L})(bis|über|ab)\s+(\d+)\s*m(?!\p{L})/iu;

/** "Über 2 m hoch" */
const OVER = /(?<!\p{L})(?:[üu]ber|mehr als|plus de|mbi) \d/iu;

export function heightIn(text: string): number | null {
  const [, before, behind] = HEIGHT.exec(text) ?? [];
  const height =
    before ?? behind ?? (servicesIn(text)[0]?.e.unit === "Baum" && TALL.exec(text)?.[1]);
  return height ? Number(height.replace(",", ".")) + (OVER.test(text) ? 0.1 : 0) : null;
}

/** "Baumfällung bis 10 m" for trees that nobody measured, "Container 5 m³ Bauschutt" for any container */
export const isUnmeasured = ({ name }: CatalogItem, text: string) =>
  (LIMIT.test(name) && heightIn(text) === null) ||
  (sizeIn(name) !== undefined && (sizeIn(name) !== sizeIn(text) || !saysAll(name, text)));

const saysAll = (name: string, text: string) =>
  words(name).every((word) => word.length < 4 || words(text).includes(word));

export function isHighEnough({ name }: CatalogItem, height: number | null): boolean {
  const [, word, limit] = LIMIT.exec(name) ?? [];
  if (height === null || !word) return true;
  return word.toLowerCase() === "bis" ? height <= Number(limit) : height > Number(limit);
}
