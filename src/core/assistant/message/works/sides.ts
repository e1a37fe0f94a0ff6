// A room told by its sides: "Schlafzimmer (16 m² Boden, 40 m² Wände)". Which of them counts, tells the work.

import { form, says } from "../../words/lexicon.ts";
import { remembered } from "../../words/remembered.ts";
import { words } from "../../words/text.ts";
import { isSurface, isThing, measureIn, serviceIn } from "../roles.ts";
import { LISTED } from "./joints.ts";

/** "… neues Laminat" is as large as the floor, and "… neu streichen" as the walls. */
export const ofItsSide = (letter: string) => letter.replace(SENTENCE, (said) => sized(said));
/**
 * A mark ends a sentence only before a space or at the end, so "16.5 m²" stays whole. Marks and
 * line breaks aren't matched and outlast the replacement.
 */
const SENTENCE = /(?:[^.!?\n]|[.!?](?=\S))+/g;

const AREA = "\\d[\\d.,]* ?(?:m²|m2|qm)";
const SIDE = `(?:${AREA}(?: (?:de|am|an der))? \\p{L}+|(?:${form("article")} )?\\p{L}+(?: ${form("measures")})?:? ${AREA})`;
/**
 * At least two sides in a row, each with its area before or behind the noun. A single one changes
 * nothing.
 */
const SIDES = new RegExp(`\\(?(?<!\\p{L})${SIDE}(?:(?:,| ${form("and")}) ${SIDE})+\\)?`, "iu");

const ON_FLOOR =
  /^(?:Laminat|Vinylboden|Parkett|Teppichboden|Bodenbelag|Estrich|Trittschall|Boden a)/;
const ON_WALL = /^(?:Wände streichen|Tapezieren|Tapeten entfernen|Innenputz|Spachtel)/;
const ON_BOTH = /^(?:Fliesen|Wandfliesen|Bodenfliesen) verlegen/;

const sized = remembered((sentence) => {
  const [row = ""] = SIDES.exec(sentence) ?? [];
  const isAside = row.startsWith("(");
  const sides = row.replace(/^\(|\)$/g, "").split(LISTED);
  const floor = sides.find((side) => says("floor", side));
  const wall = sides.find((side) => says("wall", side));
  const [before = "", behind = ""] = row ? sentence.split(row) : [];
  // "Parkett 16 m² Boden, 40 m² Wände streichen" are two works.
  const isOfRoom = isAside || !words(before).some(isThing);
  if (!floor || !isOfRoom || !sides.every(isSurface)) return sentence;

  const works = (before + behind).split(LISTED);
  // Works not measured in m² are passed over, so they don't keep the others from being sized.
  const areas = works.flatMap((work) => {
    const service = serviceIn(work);
    return service?.unit === "m²" ? [service.de] : [];
  });
  // `every` holds for an empty list too, hence the check of its length.
  const isEach = (...names: RegExp[]) =>
    areas.length > 0 && areas.every((de) => names.some((name) => name.test(de)));
  // "Zimmer (16 m² Boden, 40 m² Wände), Laminat" becomes "Zimmer (16 m²), Laminat".
  if (isEach(ON_FLOOR)) return `${before}(${measureIn(floor)})${behind}`;
  // Tiles may go on both sides, so the row stays whole and only moves behind the work.
  if (isEach(ON_BOTH) && isAside) return `${before}${behind.trimEnd()} ${row}`;
  if (!wall || sides.length > 2 || !isEach(ON_FLOOR, ON_WALL)) return sentence;
  if (isEach(ON_WALL)) return before + wall + behind;
  const sizeOf = (de = "") =>
    ON_FLOOR.test(de) ? measureIn(floor) : ON_WALL.test(de) ? measureIn(wall) : "";
  // Here floor and wall works are mixed: each gets the size of its own side, and the others get
  // none.
  return works.map((work) => `${work} ${sizeOf(serviceIn(work)?.de)}`.trimEnd()).join(", ");
});
