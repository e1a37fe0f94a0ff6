// "Chambre 2 : idem, 11 m²": the same once more.

import { says } from "../../words/lexicon.ts";
import { figuresIn } from "../../words/quantities.ts";
import { namesPlace, naming, plainRooms } from "../roles.ts";

export const SAME =
  "(?:idem|pareil(?:lement)?|(?:la )?m[êe]me chose|ditt?o|(?:das|die) ?(?:selbe|gleiche)|genau ?so|nj[ëe]soj|(?:(?:e|t[ëe]) )?nj[ëe]jt[ëea]?|po ashtu)(?!\\p{L})";
export const AGAIN = new RegExp(`(?<!\\p{L})${SAME}(?: (?:auch|aussi|edhe)(?!\\p{L}))?`, "iu");
const SIZE = "\\d[\\d.,]* ?(?:m²|m2|qm)";
/** "… und im Kinderzimmer das Gleiche, 14 m²", "edhe dhoma e gjumit 16 m² njejt": a sentence of its own */
export const AND_AGAIN = new RegExp(
  `(?:,?\\s+(?:und|et|e?dhe|dann)(?: dann| puis)? (?=(?:im|in|dans|n[ëe]|dhom\\p{L}*) )|, )(?=[^,.;:\\n\\d]{3,30} (?:${SIZE} )?${SAME})|(?<=${SAME},? ${SIZE}), `,
  "giu",
);
/** "Même chose pour celle du voisin" */
const THAT_OF = /(?<!\p{L})(?:celles?|celui|ceux)(?!\p{L})/giu;
/** "Idem", "das Gleiche im Schlafzimmer, 14 m²": nothing else stands there. */
export function isSameAgain(text: string): boolean {
  const rest = text.replace(AGAIN, "").replace(THAT_OF, " ");
  const isWhere = (word: string) =>
    namesPlace(word) || (["wet", "around"] as const).some((list) => says(list, word));
  return rest !== text && naming(plainRooms(besidesFigures(rest))).every(isWhere);
}
export const besidesFigures = (text: string) =>
  figuresIn(text)
    .toSorted((a, b) => b.from - a.from)
    .reduce((rest, { from, to }) => `${rest.slice(0, from)} ${rest.slice(to)}`, text)
    .replace(/(?: (?:da|das|es) sind(?: es)?)?[\s.,:]+$/, "");
