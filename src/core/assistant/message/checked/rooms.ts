// Quantities that are those of one room, of the next one, or its number.

import { isCleaning, isVerb } from "../../library/index.ts";
import { form } from "../../words/lexicon.ts";
import { figuresIn, NUMBER_OR_WORD, numberOf, UNIT } from "../../words/quantities.ts";
import { remembered } from "../../words/remembered.ts";
import { words } from "../../words/text.ts";
import { withNumbers } from "../marks.ts";
import type { Piece } from "../position/position.ts";
import { isSameThing, isThing, isUnknownVerb, namesRoom } from "../roles.ts";
import { tellsOfOne } from "../works/each.ts";
import { allOf, hasSome } from "../works/patterns.ts";
import { eachIn, isTimes } from "./worked.ts";

/** Tells nothing of all that is wanted. */
export const isOfSomeRoom = (item: Piece, sentence: string, items: readonly Piece[]) =>
  isNumberOfRoom(item, sentence) ||
  isOfRoom(item, sentence) ||
  isOfOneRoom(item, sentence, items) ||
  isOfFirstRoom(item, sentence) ||
  isOfNextRoom(item, sentence, items);

/** "Waschbecken im Zimmer 12 versetzen": twelve? And "das Waschbecken in Zimmer 3 und 4" may be two. */
function isNumberOfRoom({ qty, unit, text }: Piece, sentence: string): boolean {
  if (unit !== "Stk") return false;
  if (qty === 1)
    return (
      isInRooms(withNumbers(sentence)) &&
      words(text).some((word) => isThing(word) && sentence.includes(word))
    );
  return roomsIn(sentence).some(
    ([, number = "", next = ""]) =>
      Number(number) === qty &&
      (next === "" || isVerb(next) || isUnknownVerb(next) || NO_THINGS.test(next)),
  );
}
const NO_THINGS = /^(?:me|a|bitte|svp)$/;
const WHICH_ROOM = `${form("where")} (?:${form("article")} )?(?:\\p{L}*(?:zimmer|raum|buro)|${form("numbered")}|dhomen|zyren)`;

const roomsIn = allOf(
  new RegExp(
    `${WHICH_ROOM} (\\d{1,3})(?![\\d.,]*\\d|\\. ?\\p{L}| ?(?:${UNIT}))(?: (\\p{L}+))?`,
    "gu",
  ),
);

const isInRooms = hasSome(
  new RegExp(`${WHICH_ROOM} \\d{1,3} ${form("and")} \\d{1,3}(?![\\d.,]*\\d| ?(?:${UNIT}))`, "u"),
);

/** "In jedem Zimmer 16 m² Teppich": in how many? */
export const isOfRoom = ({ qty, unit }: Piece, sentence: string) =>
  (isOfEvery(sentence) || (tellsOfOne(sentence) && !isTimes(qty, sentence))) &&
  figuresIn(sentence).some((figure) => figure.qty === qty && (figure.unit ?? "Stk") === unit);

const isOfEvery = hasSome(
  /(?:in|dans|ne) (?:(?:jede[mr]|chacune?|secil[ei]n)(?: davon)?(?!\p{L}| \p{L})|(?:jede[mrs]?|chaque|cdo) \p{L}*(?:zimmer|raum|bad|wohnung|buro|chambre|piece|appart|bureau|salle|dhom|banj|banes|zyr))/u,
);

/** "Im Wohnzimmer und im Flur je 20 m² Laminat", in one row of 20 m² */
function isOfOneRoom({ qty, lib }: Piece, sentence: string, items: readonly Piece[]): boolean {
  if (qty === 1 || !eachIn(sentence).includes(qty)) return false;
  const rooms = new Set(words(sentence).filter(namesRoom));
  const alike = items.filter((item) => item.qty === qty && item.lib === lib);
  return rooms.size > 1 && alike.length < rooms.size;
}

/** "Parkett im Wohnzimmer 28 m², Flur auch": the size of one room in the row of two */
const isOfFirstRoom = ({ qty, unit, text }: Piece, sentence: string) =>
  unit === "m²" &&
  !isCleaning(text) &&
  roomsBehind(sentence).some(
    ([, before = "", number = "", behind = "", next = ""]) =>
      numberOf(number) === qty &&
      (namesRoom(before) || namesRoom(behind)) &&
      namesRoom(next) &&
      words(text).includes(next),
  );

const roomsBehind = allOf(
  new RegExp(
    `(?:(?<!\\p{L})(\\p{L}{3,}) \\(?)?(?:${form("about")} )?(?<![\\p{L}\\d.,])(${NUMBER_OR_WORD}) ?(?:m2|m²|qm)\\)?(?: (?:${form("where")} )?(?:${form("article")} )?(\\p{L}{3,})(?: (?!${form("and")} )[\\p{L}'’]+){0,2})?(?:,| ${form("and")}) (?:${form("where")} )?(?:${form("article")} )?(\\p{L}{3,})(?! \\(?(?:${form("about")} )?\\d)`,
    "gu",
  ),
);

/** "Parquet dans le salon 28 m² et le couloir 7 m², enlever la moquette": 7 m² of moquette, and no parquet in the corridor? */
function isOfNextRoom(item: Piece, sentence: string, items: readonly Piece[]): boolean {
  const rooms = roomSizesIn(sentence);
  const isThere = ({ text, also }: Piece, room: string) =>
    words(`${text} ${also}`).some((word) => isSameThing(word, room));
  return (
    rooms.some(({ room, qty }) => qty === item.qty && !items.some((it) => isThere(it, room))) &&
    rooms.some(({ room, qty }) =>
      items.some((it) => it.lib !== item.lib && it.qty === qty && isThere(it, room)),
    )
  );
}

const roomSizesIn = remembered((sentence) =>
  [...sentence.matchAll(ROOM_SIZE)].flatMap(({ 1: room = "", 2: number = "" }) =>
    namesRoom(room) ? [{ room, qty: numberOf(number) }] : [],
  ),
);

const ROOM_SIZE = new RegExp(
  `(?<!\\p{L})(\\p{L}{3,}) \\(?(?:${form("about")} )?(${NUMBER_OR_WORD}) ?(?:m2|m²|qm)(?!\\p{L})`,
  "gu",
);
