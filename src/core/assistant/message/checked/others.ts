// Quantities of another thing in the sentence: of a part, of a material, or the half of a number.

import { isCleaning, isVerb, namesService } from "../../library/index.ts";
import { form, says } from "../../words/lexicon.ts";
import { COUNT, NUMBER_OR_WORD, numberOf, UNIT, unitNamed } from "../../words/quantities.ts";
import { folded, words } from "../../words/text.ts";
import type { Piece } from "../position/position.ts";
import { isThing, namesOne, namesPlace, namesSurface, naming, serviceIn } from "../roles.ts";
import { allOf } from "../works/patterns.ts";
import { isSame } from "./worked.ts";

export const isOfOther = (item: Piece, sentence: string) =>
  isOfParts(item, sentence) || isLengthOfPart(item, sentence);

/** "Ein Zaun mit 2 Toren und 12 Pfosten, 20 m": 20 m of posts? */
export function isAmongParts({ text, match, lib }: Piece, sentences: readonly string[]): boolean {
  const [noun = "", ...others] = naming(text).filter((word) => !isVerb(word));
  if (match || lib || !noun || others.length > 1) return false;
  const among = new RegExp(
    `\\p{L}{3} (?:mit|samt|avec|me(?= (?:${COUNT})\\d* )) [^.,;:]* ${form("and")} ${COUNT}\\d* ${noun}(?!\\p{L})`,
    "iu",
  );
  return sentences.some((sentence) => among.test(sentence));
}

/** "Vordach bauen (4 Pfeiler)": whether somebody counted the thing, or what it has */
function isOfParts({ qty, unit, text, match, lib }: Piece, sentence: string): boolean {
  if (unit !== "Stk" || (qty === 1 && (match || lib || namesOne(sentence)))) return false;
  return partsIn(sentence).some(
    ({ 0: said, 1: number = "", 2: part = "" }) =>
      (numberOf(number) === qty || qty === 1) &&
      (!namesService(part) ||
        INSIDE.test(part) ||
        (said.startsWith("(") && namesOther(part, text))) &&
      unitNamed(part) === undefined &&
      words(text).includes(part) &&
      naming(text).some((word) => word !== part && !isVerb(word)),
  );
}

/** "Wandregal (6 Böden)" */
const INSIDE = /^(?:boden$|tablar|schubl|fach|faech|tiroir|case|rayon|raft|sirtar)/;

/** "Gewächshaus aufbauen (24 Scheiben)": nobody wants glass. */
const namesOther = (part: string, text: string) =>
  !isCleaning(text) &&
  !words(text).some((word) => PANE.test(word) && word !== part) &&
  naming(text.split("(")[0]).some(
    (word) =>
      !isVerb(word) &&
      !namesPlace(word) &&
      !namesSurface(word) &&
      serviceIn(word) !== serviceIn(part),
  );
const PANE = /^(?:fen[eê]t|fenster|vitre|scheibe|dritar|xham)/u;

const partsIn = allOf(
  // "Briefkastenanlage 8 Fächer"
  new RegExp(
    `(?:\\(|\\p{L} ${form("with")} |\\p{L}{4},? (?=\\S+ (?:tablare?|schublade|facher|tiroir|case|casier|rayon|sirtar)))(?:${form("about")} )?(${NUMBER_OR_WORD}) (\\p{L}{4,})`,
    "gu",
  ),
);

/** "Eine Wallbox mit 15 m Kabel montieren", "la pose d'un poêle avec conduit de 6 m": one thing, and how long a part of it is */
const isLengthOfPart = ({ qty, unit, lib }: Piece, sentence: string) =>
  unit === "lfm" &&
  lengthsIn(sentence).some(({ 1: thing = "", 2: before = "", 3: number = "", 4: behind = "" }) => {
    const own = serviceIn(thing);
    const isOne = own ? own.unit === "Stk" && own !== lib : namesOne(thing);
    const isPart = [...naming(before), ...naming(behind)].some(
      (word) => !isVerb(word) && !says("dimension", word),
    );
    return isOne && isPart && isSame(numberOf(number), qty);
  });

const lengthsIn = allOf(
  new RegExp(
    `(\\p{L}[^,;.:\\d()]*) ${form("with")} ([^,;.:\\d()]{2,30} )?(${NUMBER_OR_WORD}) ?(?:m|meter|metres?|metra)(?![\\p{L}\\d²³])((?: (?:de |d['’])?\\p{L}+)?)`,
    "gu",
  ),
);

/** "2 Meter 50 Zaun" that was read as 2 m of "50 Zaun" */
export function isCutNumber({ text, qty, unit }: Piece, letter: string): boolean {
  const [, rest] = /(?:^|\s)(\d{2})(?=\s\p{L})/u.exec(text) ?? [];
  const cut = `(?<![\\d.,])${qty} ?(?:m|meter|metres?|metra) ${rest}(?!\\d)`;
  return unit === "lfm" && rest !== undefined && new RegExp(cut, "iu").test(letter);
}

/** "2 Meter 50 dazu eine Tür": nobody read the centimetres. */
const BROKEN = new RegExp(
  `(\\d+) ?(?:m|meter|metres?|metra) (\\d{2})(?!\\d|[.,/]\\d| ?(?:[€%x×]|${UNIT}|cm|mm))`,
  "u",
);

/** "Sockelleisten 2 Meter 50 montieren", in a row of 2 m. But "Kabel 25 m, 10 Steckdosen" */
const isShortened = (qty: number, sentence: string) => {
  const found = BROKEN.exec(sentence);
  if (!found || Number(found[1]) !== qty || !found[0].includes("met")) return false;
  const [next = ""] = words(sentence.slice(found.index + found[0].length));
  return !isThing(next);
};

export const isCutOff = ({ text, qty, unit, match, lib }: Piece, sentences: readonly string[]) =>
  BROKEN.test(folded(text)) ||
  (unit === "lfm" && sentences.some((sentence) => isShortened(qty, sentence))) ||
  (unit === "Stk" &&
    !(match || lib) &&
    sentences.some((sentence) => Number(BROKEN.exec(sentence)?.[2]) === qty));

/** "Carrelage 12 m² à la cuisine et 8 dans l'entrée": no 8 pieces */
export const hasLostUnit = ({ qty, unit, lib }: Piece, letter: string) =>
  unit === "Stk" &&
  lib !== null &&
  lib.unit !== "Stk" &&
  [...letter.matchAll(UNCOUNTED_THERE)].some(
    ([, size = "", number = size]) => numberOf(number) === qty,
  );

const UNCOUNTED_THERE = new RegExp(
  // "Tarraca 4 me 5 me pllaka"
  `\\d ${form("with")} (${NUMBER_OR_WORD}) ${form("with")} |\\d ?(?:m2|m²|qm|m)(?!\\p{L})[^.;\\n]*${form("and")} (${NUMBER_OR_WORD}) ${form("where")} `,
  "gu",
);
