// What a place measures, as a text of its own: "Flur 12 m²", "le balcon fait 8 m²".

import { isFacade } from "../../library/index.ts";
import { form, says } from "../../words/lexicon.ts";
import { hasPrice } from "../../words/prices.ts";
import { COUNT, type Figure, figuresIn, unitNamed, without } from "../../words/quantities.ts";
import { folded, norm } from "../../words/text.ts";
import { measureIn, namesPlace, naming, serviceIn } from "../roles.ts";
import type { Work } from "./types.ts";

/** "Küche 12 m², Bad 8 m²: Boden fliesen" */
export function areaOf(rooms: string): string {
  const areas = figuresIn(rooms).filter(({ unit }) => unit === "m²");
  return areas.length > 1 ? sumOf(rooms, "m²") : measureIn(rooms);
}

export function sumOf(sizes: string, unit: string): string {
  const figures = figuresIn(sizes).filter((figure) => figure.unit === unitNamed(unit));
  const sum = figures.reduce((total, { qty }) => total + qty, 0);
  return `${String(Math.round(sum * 100) / 100).replace(".", ",")} ${unit}`;
}

/** "Le balcon fait 8 m²", "die Terrasse ist 5 x 4 m gross": the place, and what it measures */
export function placeSize(text: string): { place: string; size: string; unit: string } | null {
  const [figure, more] = figuresIn(text);
  const [, place = ""] = MEASURES.exec(text.slice(0, figure?.from)) ?? [];
  const isSize = figure?.kind === "product" || figure?.kind === "measure";
  if (naming(place).length === 0 || !isSize || figure.unit === "Stk" || more) return null;
  const isMore = naming(text.slice(figure.to)).some((word) => !says("dimension", word));
  const unit = figure.unit ?? "";
  return isMore
    ? null
    : { unit, place, size: `${String(figure.qty).replace(".", ",")} ${figure.unit}` };
}
/** "La chambre de mon fils", "das Zimmer meiner Tochter" */
const WHOSE =
  "(?:(?:de|von) (?:ma|mon|mes|notre|nos|meine[mnr]|unsere[mnr]) \\p{L}+|des \\p{L}+|(?:meine|unsere)[rs] \\p{L}+|der (?:kinder|eltern))";
const MEASURES = new RegExp(
  `^\\s*(?:${form("joint")}\\s+)?(?:${form("article")}\\s*['’]?)?(?:${COUNT} )?((?:salle d(?:e |['’]))?\\p{L}+) (?:[ei] |${WHOSE} )?${form("measures")} (?:${form("about")} )?$`,
  "iu",
);

/** "Fensterreinigung im Büro (90 m²)": what the place measures stands beside the work. */
export function besidesPlace(work: Work): Work {
  const [figure] = figuresIn(work.text);
  const [, place = ""] = SIZED.exec(work.text.slice(0, figure?.from)) ?? [];
  const isIts = (namesPlace(norm(place)) || says("around", place)) && !isFacade(norm(place));
  if (figure?.unit !== "m²" || !isIts) return work;
  return { ...work, text: without(work.text, figure), details: measureIn(work.text) };
}
/** "Im Büro (Parterre, 90 m²)", "une boutique de 90 m²" */
const SIZED = /(\p{L}+)\s*(?:\([^()]*|\s(?:von|mit|de|me|prej|ca\.?)\s)?\s*$/iu;

export const isTotal = (text: string) => TOTAL.test(folded(text));
const TOTAL = new RegExp(
  `${form("together")}:?(?: ${form("about")}){0,3} \\d|\\d ?(?:m²|m2|qm|m|ml|lfm|stuck|stk|pieces|cope)? ${form("together")}`,
  "iu",
);

/** "Gerüst für 30 Tage", "Mulde 2 Tage": how long it is left there */
export const isLeft = (said: string, { unit }: Figure) =>
  (unit === "Tag" || unit === "Monat") &&
  !hasPrice(said) &&
  LEFT_THERE.has(serviceIn(said)?.de ?? "");
const LEFT_THERE: ReadonlySet<string> = new Set(["Gerüst stellen", "Container Bauschutt"]);
