// A number without a unit has that of the one beside it: "20 m² an der Wand und acht am Boden".

import { form, says } from "../../words/lexicon.ts";
import { COUNT } from "../../words/quantities.ts";
import { lineByLine } from "../../words/reworded.ts";
import { folded, norm } from "../../words/text.ts";
import { namesRoom, namesSurface } from "../roles.ts";

const WHERE = `\\s${form("where")}\\s`;
const ASIDE =
  "\\s(?:vorne?|hinten|oben|unten|links|rechts|innen|aussen|drinnen|draussen|devant|derriere|dehors|dedans|en haut|en bas|a gauche|a droite|para|perpara|mbrapa|prapa|lart|poshte|jashte?|brenda)(?!\\p{L})";
const NEXT = `(?:,|\\s(?:${form("and")}|sowie|ainsi que|plus))(?:\\s(?:noch|noch ?mals?|encore|edhe|auch|dann))*`;
const OTHER = `\\s(?:\\d+(?:[.,]\\d+)?|${COUNT})`;
const AREA = "(?:m2|m²|qm|quadratmeter|metres? carres?|metra? katrore?)";
const ALIKE = [
  // "20 m² an der Wand und acht am Boden"
  [
    `${AREA}(?:\\s\\p{L}+){0,4}?(?:${WHERE}(?:\\p{L}+\\s){0,2}?\\p{L}+|${ASIDE})${NEXT}${OTHER}(?=${WHERE}|${ASIDE})`,
    " m²",
  ],
  // "20 m vorne und 15 hinten", "20 m vorne und hinten nochmal 15"
  [
    `\\d ?(?:m|meter|metres?|metra)${ASIDE}${NEXT}(?:${OTHER}(?=${ASIDE})|${ASIDE}(?:\\s\\p{L}+)?${OTHER}(?=\\s*(?:$|[.,;!?](?!\\d))))`,
    " m",
  ],
].map(([found = "", unit = ""]) => [new RegExp(found, "u"), unit] as const);

const SQUARE = "\\d ?(?:m²|m2|qm)";
const IN_A_ROW = `(?:,| ${form("and")}) (?:${form("where")} )?(?:${form("article")} ?)?`;
/** "Boden 6 m², Wand 22", "22 muri" and "Boden 6, Wand 22 m²": the sides and rooms of one row */
const BESIDE = [
  `(?<=${SQUARE}(?: \\p{L}+)?${IN_A_ROW})(?<name>\\p{L}{3,})(?: ${form("measures")})?(?: ${form("about")})? (?<size>\\d{1,3}(?:[.,]\\d+)?)(?=\\s*(?:[;)!?]|[.,](?!\\d)|$|${form("and")}\\s))`,
  `(?<=${SQUARE}(?: \\p{L}+)?${IN_A_ROW})(?<size>\\d{1,3}(?:[.,]\\d+)?)(?= (?<name>\\p{L}{3,})\\s*(?:[,;)]|\\.(?!\\d)|$))`,
  `(?<!\\p{L})(?<name>\\p{L}{3,}) (?<size>\\d{1,3}(?:[.,]\\d+)?)(?=${IN_A_ROW}\\p{L}{3,} [\\d.,]*${SQUARE})`,
].map((beside) => new RegExp(beside, "gimu"));

const inRow: (message: string) => string = lineByLine((message) => {
  const text = BESIDE.reduce(
    (text, beside) =>
      text.replace(beside, (said, ...found) => {
        const { name = "", size = "" } = found.at(-1);
        // "Zimmer 2", "2 Wände"
        const isNumber = said === size || says("numbered", name);
        const isPlace = namesSurface(norm(name)) || (said !== size && namesRoom(norm(name)));
        return isPlace && !(isNumber && Number.parseFloat(size) < FIRST_SIZE) ? `${said} m²` : said;
      }),
    message,
  );
  return text === message ? text : inRow(text);
});
export const FIRST_SIZE = 6;

/** A number without a unit has that of the one before. */
export const withUnits = (message: string) =>
  ALIKE.reduce((text, [alike, unit]) => {
    let [before, rest] = ["", text];
    for (let found = alike.exec(folded(rest)); found; found = alike.exec(folded(rest))) {
      const end = found.index + found[0].length;
      before += rest.slice(0, end);
      rest = unit + rest.slice(end);
    }
    return before + rest;
  }, inRow(message));
