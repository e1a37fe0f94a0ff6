// Whether the quantities of the finished positions stand in the letter, and what it measures in a position. Nobody is
// asked how they were read: this finds what went wrong there.

import { joined } from "../../base/text.ts";
import { isCleaning, isVerb, namesService } from "../library/index.ts";
import { form, says } from "../words/lexicon.ts";
import { amountsIn, cutPrice, isLimit, type Open } from "../words/prices.ts";
import {
  COUNT,
  figuresIn,
  NUMBER_OR_WORD,
  numberOf,
  UNIT,
  unitNamed,
} from "../words/quantities.ts";
import { remembered } from "../words/remembered.ts";
import { folded, norm, words } from "../words/text.ts";
import { MARKS, withNumbers } from "./letter.ts";
import { inShort } from "./position/inShort.ts";
import type { Piece } from "./position/position.ts";
import { payFor } from "./position/total.ts";
import {
  hasVerb,
  isHome,
  isPlace,
  isRequest,
  isSameThing,
  isThing,
  isUnknownVerb,
  namesOne,
  namesPlace,
  namesRoom,
  namesSurface,
  naming,
  OFTEN,
  serviceIn,
} from "./roles.ts";
import { FROM_DAY } from "./works/days.ts";
import { listsOfOne, tellsOfOne } from "./works/each.ts";
import { isOthersPrice, isRefused, isSettled } from "./works/refused.ts";
import { SHORT } from "./works/sentences.ts";
import { isStain } from "./works/statements.ts";

/** Marks quantities that the customer doesn't plainly say, and the positions beside which he measures what none has. */
export function checkFigures(letter: string, items: readonly Piece[]): void {
  const text = folded(letter);
  const sentences = text.split(SENTENCES);
  const lists = listsOfOne(text);
  const written = new Set(numbersIn(text));
  const isDerived = ({ qty }: Piece) => qty !== 1 && !written.has(qty);
  const ofOne = sentences.flatMap((sentence) => [...sizesOfOne(sentence), ...timesAll(sentence)]);
  const ofTwo = new Set(sentences.flatMap(numbersOfTwo));
  const rooms = sentences.map(roomSizesIn);
  const firstRooms = sentences.flatMap((sentence) => [...sentence.matchAll(ROOM_BEHIND)]);
  const partly = sentences.filter((sentence) => PARTS_OF.some((part) => part.test(sentence)));
  const divided = sentences.filter((said) => SOME_DONE.test(said) || THE_REST.test(said));
  const both = sentences.flatMap((sentence) => [...sentence.matchAll(OF_BOTH)]);
  for (const item of items) {
    item.noQty ||=
      (item.qty !== 1 && ofOne.includes(item.qty)) ||
      (isDerived(item) && !sentences.some((sentence) => isWorkedOut(item.qty, sentence))) ||
      isRemnant(item) ||
      isNameless(item) ||
      isSomebody(item) ||
      isOfLess(item) ||
      isOneHedge(item) ||
      isOnlyItsPart(item) ||
      isAmongParts(item, sentences) ||
      isCutNumber(item, text) ||
      isInTwoPlaces(item) ||
      isRunOn(item) ||
      hasLostUnit(item, text) ||
      sentences.some((sentence) => isNumberOfRoom(item, sentence)) ||
      isWallWithDoor(item) ||
      isMownWall(item) ||
      isHalfRead(item) ||
      countsAnother(item) ||
      isOfChecked(item) ||
      sentences.some((sentence) => isHalfOfPairs(item, sentence, items)) ||
      ONE_MORE.test(item.text) ||
      STRAY.test(item.text.replace(/\([^()]*\)/gu, "")) ||
      (item.unit === "Stk" && (item.qty % 1 !== 0 || UNCOUNTED.test(item.lib?.de ?? ""))) ||
      (isOnlyPlace(item) && items.length > 1 && !items.some(({ text }) => isCleaning(text))) ||
      isCutOff(item, sentences) ||
      ofTwo.has(item.qty) ||
      [...sentences, ...lists].some((sentence) => isOfRoom(item, sentence)) ||
      rooms.some((sizes) => isOfNextRoom(item, sizes, items)) ||
      sentences.some((sentence) => isOfOneRoom(item, sentence, items)) ||
      isOfFirstRoom(item, firstRooms) ||
      sentences.some((sentence) => isMeasuredTogether(item, sentence)) ||
      partly.some((sentence) => isOfPart(item, sentence)) ||
      isOfBoth(item, both, items) ||
      divided.some((sentence) => isOfAll(item, sentence)) ||
      (ON_BOTH.test(item.text) && sentences.some((sentence) => isOfOneSide(item, sentence))) ||
      LESS.test(item.text) ||
      (item.unit !== "Stk" && DECLINED.test(item.text)) ||
      sentences.some((sentence) => isOfDays(item, sentence)) ||
      sentences.some((sentence) => isOfParts(item, sentence)) ||
      sentences.some((sentence) => isLengthOfPart(item, sentence));
    item.isUnsure ||= sentences.some((sentence) => hasOtherVerb(item, sentence));
  }

  checkPrices(letter, items);
  checkOften(letter, items);
  let next = 0;
  for (const sentence of sentences) {
    const from = text.indexOf(sentence, next);
    next = from + sentence.length;
    // What a room measures says nothing of a work elsewhere.
    if (ROOM.test(sentence) && isPlace(sentence.replace(ROOM, ""))) continue;
    const derived = items.filter(isDerived).filter(({ qty }) => isWorkedOut(qty, sentence));
    for (const { number, unit, at, end } of measuredIn(sentence)) {
      // "Flur 6 x 1,40 m" may stand there as 8,4 m².
      const products = productsIn(sentence).filter((it) => it.from <= at && at < it.to);
      const areas = products.map(({ area }) => area);
      // "4 x 5 m", "14 m² und 16 m²", but not "Flur 3 x 1,5 m und Küche 4 x 3 m" in a row of 12 m²
      const isIn = ({ qty, unit: own }: Piece) =>
        (unit !== "Stk" || own === "Stk") && isWorkedOut(qty, sentence, [number, ...areas]);
      if (derived.some(isIn)) continue;
      const isTold = ({ qty, text, also }: Piece) => {
        const said = numbersIn(folded(`${inShort(text)} ${also}`));
        return (
          isTimes(qty, sentence, number) ||
          (unit !== null && said.includes(number)) ||
          areas.some((area) => said.some((size) => isSame(size, area)))
        );
      };
      // "In 8 Bädern die Fugen erneuern, pro Bad 6 m": they are in the 48 m.
      const [, noun = ""] = words(sentence.slice(at));
      const isThere = unit === "Stk" && IN_THEM.test(sentence.slice(0, at)) && isPlace(noun);
      const isOfAllPlaces = ({ qty }: Piece) =>
        isThere && number > 1 && qty > number && qty % number === 0;
      if (items.some((item) => item.qty === number || isTold(item) || isOfAllPlaces(item)))
        continue;
      const isOther =
        unit !== null && isOfTwo(letter.slice(0, from + at), letter.slice(from + end));
      if (!isOther && isUnwanted(clauseAt(letter, from + at))) {
        const work = items.find((item) => isWithout(item, clauseAt(text, from + at), number, unit));
        if (work) work.noQty = true;
        if (work) work.also = joined(", ", work.also, clauseAt(letter, from + at).trim());
        continue;
      }
      const item = nearest(items, text, from + at);
      // "Zwei Tannen, die eine ist 10 m hoch, die andere 6": so many trees all the same.
      if (!item || (unit === null && COUNTED.has(item.unit ?? ""))) continue;
      const [whole = { from: at, to: end }] = products;
      const clause = clauseAt(letter, from + at).trim();
      const size = letter.slice(from + whole.from, from + whole.to).replace(/[\s.,]+$/, "");
      const said = isStain(clause) ? clause : size;
      // A second length is how high or how far.
      const isQuantity =
        unit === null || (unit === item.unit && unit !== "lfm" && !isStain(clause));
      // "La terrasse fait 15 m². Il faut peindre le mur": it has none yet.
      if (isQuantity && !(item.noQty && unit === "m²")) item.noQty = true;
      else if (!item.also.includes(said)) item.also = joined(", ", item.also, said);
    }
  }
}

const IN_THEM = /(?<!\p{L})(?:in|dans|ne)\s+$/u;

/** Nobody paints or lays 12 pieces of them: the unit was lost, or how long they are isn't told. */
const UNCOUNTED =
  /^(?:Wände|Decke|Fassade) streichen|^(?:Zaun mont|Dachrinne mont|Sockelleisten|Tapezieren|Innenputz|Aussenputz|Spachtel|Laminat|Vinyl|Parkett|Estrich|Rasen anlegen|WDVS|Asphalt)/;

/** "Mehr als 60 € pro m² sollte der Boden nicht kosten": what the user is to know where no position has that price. */
function checkPrices(letter: string, items: readonly Piece[]): void {
  for (const clause of letter.split(AS_WRITTEN).flatMap((sentence) => sentence.split(/,(?!\d)/))) {
    checkSum(clause, letter, items);
    const { price, per, rest, told } = cutPrice(clause);
    const isTold = (item: Piece) =>
      item.price === price || numbersIn(folded(`${item.text} ${item.also}`)).includes(price ?? 0);
    if (price === null || !per || items.some(isTold)) continue;
    const item = nearest(items, folded(letter), letter.indexOf(clause));
    // "Tonte de gazon 300 m² pour 60 CHF par passage"
    const said = figuresIn(rest).length > 0 && told ? told : clause.trim();
    if (item) item.also = joined(", ", item.also, said);
  }
  checkAmounts(letter, items);
}

/** "Gereinigt werden soll 3x pro Woche abends": how often a work is done makes its price, whoever read it. */
function checkOften(letter: string, items: readonly Piece[]): void {
  const inOne = (text: string) => folded(text).replace(/\s/g, "");
  const repeated = items.filter(
    ({ text, lib }) => REPEATED.test(lib?.de ?? "") || isCleaning(text),
  );
  for (const sentence of letter.split(AS_WRITTEN)) {
    for (const { 0: often, index } of sentence.matchAll(HOW_OFTEN)) {
      const isTold = ({ text, also }: Piece) => inOne(text + also).includes(inOne(often));
      if (items.some(isTold) || isUnwanted(sentence)) continue;
      // "Dritaret një herë në muaj", "einmal im Monat die Fenster": what stands before it, or behind
      const things = [
        ...naming(sentence.slice(0, index)).toReversed(),
        ...naming(sentence.slice(index + often.length)),
      ].filter((word) => !isVerb(word));
      const isOf = (thing: string) => (item: Piece) =>
        naming(item.text).some((word) => word.slice(0, STEM) === thing.slice(0, STEM));
      const thing = things.find((word) => repeated.some(isOf(word)));
      const at = letter.indexOf(sentence) + index;
      const item = thing ? repeated.find(isOf(thing)) : nearest(repeated, folded(letter), at);
      if (item) item.also = joined(", ", item.also, often);
    }
  }
}
/** By so many letters a word is known in another form. */
const STEM = 5;
const HOW_OFTEN = new RegExp(`${OFTEN}|jeden (?:morgen|abend|mittag)(?!\\p{L})`, "giu");
/** What is done again and again */
const REPEATED = /reinig|mähen|schnitt|pflege/i;

/** "Küche 4500 €, 12 Stunden Montage à 55 €": whatever else became of it, no amount of a letter is lost. */
function checkAmounts(letter: string, items: readonly Piece[]): void {
  const sum = items.reduce((sum, { price, qty }) => sum + (price ?? 0) * qty, 0);
  for (const { amount, at, told } of amountsIn(letter)) {
    const isTold = ({ text, also, price, qty, total }: Piece) =>
      price === amount ||
      isSame((price ?? 0) * qty, amount) ||
      // "Fenster putzen 80 €, Treppenhaus 120 €" in one row is charged as 80 €.
      numbersIn(folded(`${price === null ? text : ""} ${also} ${total ?? ""}`)).includes(amount);
    if (isSame(sum, amount) || items.some(isTold)) continue;
    const clause = clauseAt(letter, at).replace(MARKS, "").trim();
    const item = nearest(items, folded(letter), at);
    if (item) item.also = joined(", ", item.also, clause.length > LONGEST ? told : clause);
  }
}
/** What is shown of a clause beside a position */
const LONGEST = 60;

/** "Laminat 20 m². Wir hatten 900 € vereinbart": a sum that nobody heeded is no price of the catalog. */
function checkSum(clause: string, letter: string, items: readonly Piece[]): void {
  const { open, rest } = cutPrice(clause, null);
  if (!open || isOthersPrice(clause)) return;
  if (open.isLimit || BUDGET.test(clause)) {
    checkBudget(clause.trim(), open, letter, items);
    return;
  }
  if (!(open.isForAll || AGREED.test(clause) || words(rest).length === 0)) return;
  if (isLimit(clause)) return;
  const { amount, told } = open;
  const isTold = ({ text, also, price, qty, total }: Piece) =>
    price === amount ||
    isSame((price ?? 0) * qty, amount) ||
    numbersIn(folded(`${text} ${also} ${total ?? ""}`)).includes(amount);
  const unpaid = items.filter(({ price }) => price === null);
  if (unpaid.length === 0 || items.some(isTold)) return;
  const [only, other] = items;
  if (only && !other) payFor(only, open);
  const item = other && nearest(unpaid, folded(letter), letter.indexOf(clause));
  if (item) item.also = joined(", ", item.also, told);
}

/** "Budget 900 CHF max.": the user has to know, whatever the catalog says. */
function checkBudget(
  clause: string,
  { amount, isLimit, told }: Open,
  letter: string,
  items: readonly Piece[],
): void {
  const isTold = ({ text, also, total }: Piece) =>
    numbersIn(folded(`${text} ${also} ${total ?? ""}`)).includes(amount);
  const item = items.some(isTold)
    ? undefined
    : nearest(items, folded(letter), letter.indexOf(clause));
  if (item) item.also = joined(", ", item.also, isLimit ? told : clause);
}
const BUDGET = /(?<!\p{L})(?:budget|buxhet)/iu;

const AGREED =
  /(?<!\p{L})(?:vereinbart|ausgemacht|abgemacht|besprochen|convenus?|entendus?|d['’]accord sur|marr[ëe]vesh\p{L}*|kemi fol\p{L}*)(?!\p{L})/iu;

/** "Schlafzimmer (18 m²):" */
const ROOM = /\(?\d[\d.,]* ?(?:m2|m²|qm)\)? ?:\W*$/u;

/** "Am Boden dann neue drauf", "sur les deux faces": what is left of a sentence that was read wrongly */
function isRemnant({ text, unit, match, lib, price }: Piece): boolean {
  if (match || lib || price !== null || unit === "Stk") return false;
  const isWhere = (word: string) => namesSurface(word) || namesPlace(word);
  const said = naming(text).filter((word) => !isVerb(word) && !EXTENT.test(word));
  // "Wand 24 m²" and "refaire le plafond" tell what is meant.
  if (said.length === 0) return naming(text).length > 0 && !isCleaning(text);
  return said.every(isWhere) && AFTER.test(text) && !isRequest(text);
}

/** "Mit Schubladen (8 Fächer)", 2,50 m: what a thing has, in a row of its own. But "mit einem Törchen" is one more. */
const isOnlyItsPart = ({ text, match, lib }: Piece) =>
  !(match || lib) && HAVING.test(text) && !isRequest(text) && !namesOne(text);
const HAVING = new RegExp(`^\\s*${form("with")} (?!(?:[eiu]|ia|m[aeu]) )`, "iu");

/** "Ein Zaun mit 2 Toren und 12 Pfosten, 20 m": 20 m of posts? */
function isAmongParts({ text, match, lib }: Piece, sentences: readonly string[]): boolean {
  const [noun = "", ...others] = naming(text).filter((word) => !isVerb(word));
  if (match || lib || !noun || others.length > 1) return false;
  const among = new RegExp(
    `\\p{L}{3} (?:mit|samt|avec|me(?= (?:${COUNT})\\d* )) [^.,;:]* ${form("and")} ${COUNT}\\d* ${noun}(?!\\p{L})`,
    "iu",
  );
  return sentences.some((sentence) => among.test(sentence));
}

/** "2 Meter 50 Zaun" that was read as 2 m of "50 Zaun" */
function isCutNumber({ text, qty, unit }: Piece, letter: string): boolean {
  const [, rest] = /(?:^|\s)(\d{2})(?=\s\p{L})/u.exec(text) ?? [];
  const cut = `(?<![\\d.,])${qty} ?(?:m|meter|metres?|metra) ${rest}(?!\\d)`;
  return unit === "lfm" && rest !== undefined && new RegExp(cut, "iu").test(letter);
}

/** "Küche streichen und im Bad die Decke", 8 m²: two works in one row */
const isInTwoPlaces = ({ text }: Piece) => {
  const [, first = "", second = ""] = AND_THERE.exec(text) ?? [];
  return [first, second].every((part) => words(part).some((word) => namesPlace(word)));
};
const AND_THERE = new RegExp(
  `^([^(]*\\p{Ll}{3,}(?:en|ern|eln)) ${form("and")} (${form("where")} .* \\p{L}+)$`,
  "iu",
);

/** "Eine Hecke pflanzen": of how many plants? */
const isOneHedge = ({ text, qty, unit, lib }: Piece) =>
  qty === 1 && unit === "Stk" && /^Pflanz/.test(lib?.de ?? "") && HEDGE.test(text);
const HEDGE = /hecke|(?<!\p{L})haies?(?!\p{L})|(?<!\p{L})gardh/iu;

/** "Elektriker ersetzen": nobody is, so another thing was meant. */
const isSomebody = ({ text, match, lib }: Piece) => {
  const named = naming(text).filter((word) => !isVerb(word));
  const isOne = (word: string) =>
    (["tradesman", "kin", "people"] as const).some((list) => says(list, word));
  return !(match || lib) && hasVerb(text) && named.length > 0 && named.every(isOne);
};

/** "Mauer 12 m, davon 3 m mit Zaun": 12 m of "3 m mit Zaun"? */
const isOfLess = ({ qty, unit, text }: Piece) => {
  const [figure] = figuresIn(text);
  const isFirst = figure?.kind === "measure" && text.slice(0, figure.from).trim() === "";
  return isFirst && figure.unit === unit && !isSame(figure.qty, qty);
};

/** "Oben noch 2 dazu", "im Gang 1 demontieren": of what? */
const isNameless = ({ text, qty, unit, match, lib }: Piece) =>
  unit === "Stk" &&
  !(match || lib || isCleaning(text)) &&
  // A single word is the thing, though it may look like a verb: "panneaux".
  (words(text).length > 1 ||
    [namesSurface, (word: string) => WHICH.test(word)].some((is) => is(words(text)[0] ?? ""))) &&
  // "Kleine Teeküche"
  (qty > 1 || words(text).some((word) => isVerb(word) || says("fault", word))) &&
  naming(text).every(
    (word) =>
      isVerb(word) ||
      namesPlace(word) ||
      namesSurface(word) ||
      WHICH.test(word) ||
      NO_THING.some((list) => says(list, word)),
  );
const WHICH =
  /^(?:andere[nrs]?|autres?|tjetr\p{L}*|oben|unten|hinten|vorne?|draussen|drinnen|dazu|(?:klein|gross|petit|grand|vogel|vegjel|madh)\p{L}{0,2}|lart|nalt|poshte|jashte)$/u;
const NO_THING = ["also", "around", "fault", "new", "old", "when", "where", "with"] as const;

/** "Carrelage 12 m² à la cuisine et 8 dans l'entrée": no 8 pieces */
const hasLostUnit = ({ qty, unit, lib }: Piece, letter: string) =>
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

/** "Waschbecken im Zimmer 12 versetzen": twelve? And "das Waschbecken in Zimmer 3 und 4" may be two. */
function isNumberOfRoom({ qty, unit, text }: Piece, sentence: string): boolean {
  if (unit !== "Stk") return false;
  if (qty === 1)
    return (
      IN_ROOMS.test(withNumbers(sentence)) &&
      words(text).some((word) => isThing(word) && sentence.includes(word))
    );
  return [...sentence.matchAll(IN_ROOM)].some(
    ([, number = "", next = ""]) =>
      Number(number) === qty &&
      (next === "" || isVerb(next) || isUnknownVerb(next) || NO_THINGS.test(next)),
  );
}
const WHICH_ROOM = `${form("where")} (?:${form("article")} )?(?:\\p{L}*(?:zimmer|raum|buro)|${form("numbered")}|dhomen|zyren)`;
const IN_ROOM = new RegExp(
  `${WHICH_ROOM} (\\d{1,3})(?![\\d.,]*\\d|\\. ?\\p{L}| ?(?:${UNIT}))(?: (\\p{L}+))?`,
  "gu",
);
const IN_ROOMS = new RegExp(
  `${WHICH_ROOM} \\d{1,3} ${form("and")} \\d{1,3}(?![\\d.,]*\\d| ?(?:${UNIT}))`,
  "u",
);
const NO_THINGS = /^(?:me|a|bitte|svp)$/;

/** "Une terrasse 5 m sur 4 il faut enlever les lames": what was dictated in two sentences, in one row */
const isRunOn = ({ text, match, lib }: Piece) =>
  !(match || lib) &&
  (MINE.test(text) ||
    OWNED.test(text) ||
    naming(RUN_ON.exec(text.split(/[,(]/)[0] ?? "")?.[1]).length > 0);
/** "Vous faites les façades ? La mienne fait 120 m²" */
const MINE =
  /^\s*(?:l[ae]s? (?:mien|n[ôo]tre)|(?:meine?|unsere?)[rs]? (?:hat|haben|ist|sind|misst)(?!\p{L})|(?:imja|jona) (?:ka|[ëeo]sht))/iu;
/** "Vermiete eine Wohnung Zimmer 1": what somebody tells of himself is no work. */
const OWNED =
  /^\s*(?:vermieten?|besitzen?|betreiben?|verwalten?|lou(?:e|ons)|t(?:iens?|ient|enons)|poss[èe]d(?:e|ons)|g[èe]r(?:e|ons)|(?:jap|japim|mbaj|mbajm[ëe]) (?!mbi)) ?(?=\p{L})/iu;
const RUN_ON =
  /^(.*\p{L}{3}.*) (?:(?:il|elle|on|ça|es|das|sie|er|wir|ich|mir|man) (?:(?:me|nous|y) )?(?:faut|faudrait|fait|a|est|voudr\p{L}+|aimer\p{L}+|muss|m[üu]ssen|hat|ist|soll\p{L}*|br[äa]uch\p{L}*|h[äa]b\p{L}*|m[öo]cht\p{L}*|such\p{L}*)|(?:na|me|m[ëe]) duhe[tn]|kemi|kam|u (?:kry|mbaru|prish)\p{L}*)(?!\p{L})/iu;

/** "Një mur 2,50 m me derë": two works in one row */
const isWallWithDoor = ({ text, unit }: Piece) =>
  unit === "Stk" &&
  words(text).some((word) => says("wall", word) || word.endsWith("wand")) &&
  figuresIn(text).some((figure) => figure.kind === "measure" && figure.unit === "lfm");

/** "Laminat 14 m², 18 m² verlegen": is that more of it? */
const isHalfRead = ({ also, unit }: Piece) =>
  unit === "m²" && figuresIn(also)[0]?.unit === unit && naming(also).length === 0;

/** "Balkon 8 m²" beside other works: and what is done there? */
const isOnlyPlace = ({ text, match, lib }: Piece) =>
  !(match || lib) && naming(text).every((word) => namesPlace(word) || says("balcony", word));

const EXTENT = /^(?:beiden?|seiten?|faces?|cotes?|anet?|krejt|alles|partout)$/;

const AFTER =
  /(?<!\p{L})(?:dann|danach|neue[nrs]?|puis|ensuite|du neuf|pastaj|mandej|t[ëe] reja)(?!\p{L})/iu;

/** "2 Meter 50 dazu eine Tür": nobody read the centimetres. */
const BROKEN = new RegExp(
  `(\\d+) ?(?:m|meter|metres?|metra) (\\d{2})(?!\\d|[.,/]\\d| ?(?:[€%x×]|${UNIT}|eur|chf|fr|cm|mm))`,
  "u",
);
/** "Sockelleisten 2 Meter 50 montieren", in a row of 2 m. But "Kabel 25 m, 10 Steckdosen" */
const isShortened = (qty: number, sentence: string) => {
  const found = BROKEN.exec(sentence);
  if (!found || Number(found[1]) !== qty || !found[0].includes("met")) return false;
  const [next = ""] = words(sentence.slice(found.index + found[0].length));
  return !isThing(next);
};
const isCutOff = ({ text, qty, unit, match, lib }: Piece, sentences: readonly string[]) =>
  BROKEN.test(folded(text)) ||
  (unit === "lfm" && sentences.some((sentence) => isShortened(qty, sentence))) ||
  (unit === "Stk" &&
    !(match || lib) &&
    sentences.some((sentence) => Number(BROKEN.exec(sentence)?.[2]) === qty));

/** "In jedem Zimmer 16 m² Teppich": in how many? */
const isOfRoom = ({ qty, unit }: Piece, sentence: string) =>
  (EVERY_ROOM.test(sentence) || (tellsOfOne(sentence) && !isTimes(qty, sentence))) &&
  figuresIn(sentence).some((figure) => figure.qty === qty && (figure.unit ?? "Stk") === unit);

/** "Im Wohnzimmer und im Flur je 20 m² Laminat", in one row of 20 m² */
function isOfOneRoom({ qty, lib }: Piece, sentence: string, items: readonly Piece[]): boolean {
  if (qty === 1 || !eachIn(sentence).includes(qty)) return false;
  const rooms = new Set(words(sentence).filter(namesRoom));
  const alike = items.filter((item) => item.qty === qty && item.lib === lib);
  return rooms.size > 1 && alike.length < rooms.size;
}

/** "Silikon? Dusche und Wanne, zusammen 7 Meter": something is done along them, nobody wants new ones. */
function isMeasuredTogether({ qty, unit, text }: Piece, sentence: string): boolean {
  const [figure, ...others] = figuresIn(sentence);
  const said = words(sentence);
  const things = naming(text);
  return (
    unit === "Stk" &&
    qty === 1 &&
    figure?.kind === "measure" &&
    figure.unit === "lfm" &&
    others.length === 0 &&
    // Not "hallo zusammen"
    IN_ALL.test(sentence.slice(Math.max(0, figure.from - NEAR), figure.from)) &&
    !namesOne(text) &&
    !hasVerb(text) &&
    things.length > 0 &&
    things.every((word) => said.includes(word))
  );
}

/** "Parkett im Wohnzimmer 28 m², Flur auch": the size of one room in the row of two */
const isOfFirstRoom = ({ qty, unit, text }: Piece, rooms: readonly RegExpExecArray[]) =>
  unit === "m²" &&
  !isCleaning(text) &&
  rooms.some(
    ([, before = "", number = "", behind = "", next = ""]) =>
      numberOf(number) === qty &&
      (namesRoom(before) || namesRoom(behind)) &&
      namesRoom(next) &&
      words(text).includes(next),
  );
const ROOM_BEHIND = new RegExp(
  `(?:(?<!\\p{L})(\\p{L}{3,}) \\(?)?(?:${form("about")} )?(?<![\\p{L}\\d.,])(${NUMBER_OR_WORD}) ?(?:m2|m²|qm)\\)?(?: (?:${form("where")} )?(?:${form("article")} )?(\\p{L}{3,})(?: (?!${form("and")} )[\\p{L}'’]+){0,2})?(?:,| ${form("and")}) (?:${form("where")} )?(?:${form("article")} )?(\\p{L}{3,})(?! \\(?(?:${form("about")} )?\\d)`,
  "gu",
);

/** "Parquet dans le salon 28 m² et le couloir 7 m², enlever la moquette": 7 m² of moquette, and no parquet in the corridor? */
function isOfNextRoom(
  item: Piece,
  rooms: ReturnType<typeof roomSizesIn>,
  items: readonly Piece[],
): boolean {
  const isThere = ({ text, also }: Piece, room: string) =>
    words(`${text} ${also}`).some((word) => isSameThing(word, room));
  return (
    rooms.some(({ room, qty }) => qty === item.qty && !items.some((it) => isThere(it, room))) &&
    rooms.some(({ room, qty }) =>
      items.some((it) => it.lib !== item.lib && it.qty === qty && isThere(it, room)),
    )
  );
}
const roomSizesIn = (sentence: string) =>
  [...sentence.matchAll(ROOM_SIZE)].flatMap(({ 1: room = "", 2: number = "" }) =>
    namesRoom(room) ? [{ room, qty: numberOf(number) }] : [],
  );
const ROOM_SIZE = new RegExp(
  `(?<!\\p{L})(\\p{L}{3,}) \\(?(?:${form("about")} )?(${NUMBER_OR_WORD}) ?(?:m2|m²|qm)(?!\\p{L})`,
  "gu",
);

/** "Die Hälfte der 20 Fensterläden", "parquet dans la plus grande": less than all that was counted or measured */
const isOfPart = ({ qty }: Piece, sentence: string) =>
  qty !== 1 &&
  (([PARTLY, ONLY_SOME].some((part) => part.test(sentence)) &&
    (numbersIn(sentence).includes(qty) || isWorkedOut(qty, sentence))) ||
    // "4 Zimmer, davon 2, je 16 m²"
    (SOME_OF.test(sentence) && !numbersIn(sentence).includes(qty) && isWorkedOut(qty, sentence)));
const SOME_OF = new RegExp(`${form("partOf")} (?:\\p{L}+ )?(?:${COUNT})`, "u");

/** "20 m Zaun, davon 5 m erneuern", "gardhi 20 m, 5 m me ndrru, tjerat me i ly": the whole length in the row of a part */
function isOfAll({ qty }: Piece, sentence: string): boolean {
  const isMore = (before: string) => qty > 1 && numbersIn(before).includes(qty);
  const [, all = "", part = "", behind = ""] = SOME_DONE.exec(sentence) ?? [];
  if (isMore(all) && numberOf(part) < qty && hasVerb(behind)) return true;
  const [, before = "", rest = ""] = THE_REST.exec(sentence) ?? [];
  const [first, ...others] = numbersIn(before).filter((number) => number > 1);
  return isMore(before) && first === qty && others.some((it) => it < qty) && hasVerb(rest);
}
const SOME_DONE = new RegExp(
  `^(.*)${form("partOf")} (?:${form("about")} )?(${NUMBER_OR_WORD})([^,;]*)`,
  "u",
);
const THE_REST =
  /^(.*)(?<!\p{L})(?:rest|le reste|tjerat|pjes[ae]n? tjeter)(?!\p{L}| (?:mach|bleib|ist|est|reste))([^,;]*)/u;
/** "Drei Fenster sind kaputt, bitte zwei davon ersetzen", "davon sollen 5 m² verputzt werden" */
const ONLY_SOME = new RegExp(
  `(?<![\\p{L}\\d.,])(?:${COUNT})\\d* (?:davon|d['’]entre (?:eux|elles)|prej tyre)(?!\\p{L}|[,.;]| (?:mit|ohne|aus|im|in|am|an|auf|avec|sans|en|dans|aux?|pa|ne)(?!\\p{L})| me (?!(?:u|i|e) ))|(?<!\\p{L})davon (?:soll|muss|mocht|will|woll)\\p{L}* (?:\\p{L}+ )?(?:${COUNT})`,
  "u",
);
const PARTLY =
  /(?<!\p{L})(?:halfte|moitie|gjysm[ae]n?|drittel|viertel|un tiers|(?:zum )?teil(?:weise)?|en partie|pjeserisht|i[nm] (?:der |dem )?(?:grosse|kleine)re?[nrs]?|(?:le|la) plus (?:grande?|petite?)|ma (?:te|e|i) (?:madhe?|vogel))(?!\p{L})/u;

const PARTS_OF = [PARTLY, ONLY_SOME, SOME_OF];

/** "Rollrasen, ohne die Terrasse mit 40 m²" */
const LESS =
  /(?<!\p{L})(?:ohne|au(?:ss|ß)er|abz[üu]glich|sans|sauf|hormis|moins|pa|p[ëe]rve[çcq]) [^,]*\d ?(?:m²|m2|qm|m)(?!\p{L})/iu;

/** "Laminat 60 m², Küche 10 m² nicht": are the 10 m² in the 60? */
const isWithout = (item: Piece, clause: string, number: number, unit: string | null) =>
  item.unit === unit &&
  item.qty > number &&
  !words(item.text).some(namesRoom) &&
  naming(clause).some(namesRoom) &&
  !naming(clause.replace(/ de bains?/, "")).some((word) => isThing(word) || namesSurface(word));
/** Nobody read that it is declined. */
const DECLINED = /(?<!\p{L})(?:nicht|jo|non|pas)[\s.]*$/iu;

/** "Mo-Fr je 8 Std": how many in all? */
const isOfDays = ({ unit, qty }: Piece, sentence: string) =>
  unit === "Std" && FROM_DAY.test(sentence) && numbersIn(sentence).includes(qty);

/** "Fenster und Türen lackieren, 12 Stück": how many of each? */
function isOfBoth(item: Piece, both: readonly RegExpExecArray[], items: readonly Piece[]): boolean {
  const { qty, unit, lib } = item;
  // "Garage und Carport streichen, 60 m²"
  const isAlike = (other: Piece) =>
    other !== item && other.lib === lib && other.noQty && other.qty === 1;
  return both.some(
    ([, one = "", other = "", number = ""]) =>
      numberOf(number) === qty &&
      (unit === "Stk" ? isThing(one) && isThing(other) : lib !== null && items.some(isAlike)),
  );
}
const OF_BOTH = new RegExp(
  `(\\p{L}{4,}) ${form("and")} (?:${form("article")} )?(\\p{L}{4,})(?: \\p{L}+){0,2}, (?:${form("about")} )?(${NUMBER_OR_WORD}) ?${UNIT}`,
  "gu",
);

/** "8 m de gouttière des deux côtés": on each, or in all? */
const ON_BOTH =
  /(?<!\p{L})(?:beidseitig|beiden? seiten|des deux c[ôo]t[ée]s|n(?:[ëe]|ga) t[ëe] dy an[ëe]t)(?!\p{L})/iu;
const isOfOneSide = ({ qty, lib, text }: Piece, sentence: string) =>
  (ALONG.test(lib?.de ?? "") && !IN_ALL.test(sentence) && isOnce(qty, numbersIn(sentence))) ||
  (COATED.test(lib?.de ?? "") &&
    [sentence, folded(text)].flatMap(productsIn).some(({ area }) => isSame(area, qty)));
const ALONG = /^(?:Dachrinne|Geländer|Randstein|Sockelleisten)/;
/** But "12 m sur 3 m, avec des bordures des deux côtés (24 m)" */
const isOnce = (qty: number, said: readonly number[]) =>
  said.includes(qty) && !said.includes(qty / 2);
const COATED = /streichen|lasieren|^Lackier|putz$|^Tapez|^Spachtel|fliesen/;
const IN_ALL = new RegExp(form("together"), "u");

const EVERY_ROOM =
  /(?:in|dans|ne) (?:(?:jede[mr]|chacune?|secil[ei]n)(?: davon)?(?!\p{L}| \p{L})|(?:jede[mrs]?|chaque|cdo) \p{L}*(?:zimmer|raum|bad|wohnung|buro|chambre|piece|appart|bureau|salle|dhom|banj|banes|zyr))/u;

/** "Deux trois prises", "vingt trente mètres" */
const numbersOfTwo = (sentence: string) =>
  [...sentence.matchAll(TWO)].flatMap((two) => two.slice(1).map(numberOf));
const TWO = new RegExp(
  `(?<![\\p{L}\\d-])(?!\\d)(${NUMBER_OR_WORD})[ -](?!\\d)(${NUMBER_OR_WORD})`,
  "gu",
);

/** "Changer deux fenêtres et quelques tuiles", 10 pieces: two works in one row */
function countsAnother({ qty, unit, text }: Piece): boolean {
  const things = words(text).filter(isThing);
  return (
    COUNTED.has(unit ?? "") &&
    figuresIn(text).some(({ kind, qty: own, to }) => {
      const [thing = ""] = words(text.slice(to));
      const isOnly = things.every((word) => isSameThing(word, thing));
      // "Un escalier, 12 marches", "6 dritare, katër dritare janë 120 x 140 cm"
      const isIts = says("step", thing) || (isOnly && qty > 1);
      return kind === "count" && own !== qty && isThing(thing) && !isIts;
    })
  );
}

/** "Dach kontrollieren, Ziegel", 20 pieces: nobody checks 20 roofs. */
const isOfChecked = ({ qty, unit, text }: Piece) =>
  unit === "Stk" &&
  qty > 1 &&
  CHECKING.test(text) &&
  text.split(",").filter((part) => words(part).some((word) => isThing(word) && !isVerb(word)))
    .length > 1;
const CHECKING = /(?<!\p{L})(?:kontroll|[üu]berpr[üu]f|pr[üu]f|contr[ôo]l|v[ée]rifi|inspe[ck])/iu;

/** "Repeindre les volets (10 paires)": that are 20, unless the row tells that they are pairs. */
function isHalfOfPairs({ qty, unit }: Piece, sentence: string, items: readonly Piece[]): boolean {
  const isOfPairs = [...sentence.matchAll(PAIRS)].some(([, count]) => Number(count) === qty);
  const isTold = items.some((item) => item.qty === qty && PAIR.test(folded(item.text)));
  return isOfPairs && unit === "Stk" && !isTold;
}
const PAIRS = /(?<![\d.,])(\d+) (?:paires?|paare?|pale)(?!\p{L})/gu;
const PAIR = /(?<!\p{L})(?:paires?|paare?|pale)(?!\p{L})/u;

/** "Im Bad fliesen, im Flur sind es nur 6", "ndrru priza, ne dhome tjeter edhe 3": nobody read the second number. */
const ONE_MORE = new RegExp(
  [
    "(?<!\\p{L})(?:und|auch|noch|nur|et|encore|aussi|seulement|juste|e?dhe|vet[ëe]m)\\s\\d{1,3}[\\s.]*$",
    // "Die 6 Fenster im EG und die 4 im OG streichen"
    "(?<!\\p{L})(?:und|et|e?dhe) (?:eine[rs]?|une?|nj[ëe]) (?:(?:de|à|mit|von|zu|me|prej) )?\\d+ ?[x×]",
    "(?<!\\p{L})(?:und die|et les|e?dhe ato) \\d{1,3} (?:im|in|am|an|auf|oben|unten|aux?|à|dans|en|n[ëe]|lart|posht[ëe]) ",
  ].join("|"),
  "iu",
);

/** "Hecke schneiden 25 m, und die hinten 12", "Fliesen im Bad 6 m² und 22 an der Wand": a number that went into no row */
const SIDE_WORD =
  "(?:oben|unten|vorne?|hinten|links|rechts|drau(?:ss|ß)en|drinnen|devant|derri[èe]re|en haut|en bas|lart|posht[ëe]|para|mbrapa|prapa)(?!\\p{L})";
const STRAY = new RegExp(
  [
    `(?:${SIDE_WORD}|${form("where")} (?:${form("article")} )?(?!or[ëe])\\p{L}{3,}(?<!\\s${form("numbered")})) \\d{1,3}(?=\\s*(?:[,;](?!\\d)|$))`,
    `(?<=(?:${form("and")}|\\p{L}{4}(?<!\\s${form("numbered")})) )\\d{1,3} (?:${form("where")} \\p{L}|${SIDE_WORD})`,
    // "Steckdosen im Büro 5, im Keller 3"
    `${form("where")} ${form("numbered")} \\d{1,3}, ${form("where")} `,
  ].join("|"),
  "iu",
);

/** "Repeindre le mur 20 m² et débroussailler": nobody mows a wall, that is another size. */
const isMownWall = ({ text }: Piece) => MOWN_WALL.test(folded(text));
const MOWN_WALL =
  /^\s*(?:wand|wande|decke|mauer|murs?|plafonds?|muri?n?|mure(?:t|ve)?|tavani?n?|plafoni?n?) (?:neu |me |a )?(?:mahen|jaten|roden|vertikutieren|entrumpeln|debroussailler|tondre|faucher|elaguer|desherber|debarrasser|kosit\p{L}*|kors\p{L}*|krasit\p{L}*)\s*$/u;

/** "Vordach bauen (4 Pfeiler)": whether somebody counted the thing, or what it has */
function isOfParts({ qty, unit, text, match, lib }: Piece, sentence: string): boolean {
  if (unit !== "Stk" || (qty === 1 && (match || lib || namesOne(sentence)))) return false;
  return [...sentence.matchAll(PARTS)].some(
    ({ 0: said, 1: number = "", 2: part = "" }) =>
      (numberOf(number) === qty || qty === 1) &&
      (!namesService(part) ||
        INSIDE.test(part) ||
        (said.startsWith("(") && isOfOther(part, text))) &&
      unitNamed(part) === undefined &&
      words(text).includes(part) &&
      naming(text).some((word) => word !== part && !isVerb(word)),
  );
}
/** "Wandregal (6 Böden)" */
const INSIDE = /^(?:boden$|tablar|schubl|fach|faech|tiroir|case|rayon|raft|sirtar)/;
/** "Gewächshaus aufbauen (24 Scheiben)": nobody wants glass. */
const isOfOther = (part: string, text: string) =>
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
const PARTS = new RegExp(
  // "Briefkastenanlage 8 Fächer"
  `(?:\\(|\\p{L} ${form("with")} |\\p{L}{4},? (?=\\S+ (?:tablare?|schublade|facher|tiroir|case|casier|rayon|sirtar)))(?:${form("about")} )?(${NUMBER_OR_WORD}) (\\p{L}{4,})`,
  "gu",
);

/** "Eine Wallbox mit 15 m Kabel montieren", "la pose d'un poêle avec conduit de 6 m": one thing, and how long a part of it is */
const isLengthOfPart = ({ qty, unit, lib }: Piece, sentence: string) =>
  unit === "lfm" &&
  [...sentence.matchAll(WITH_LENGTH)].some(
    ({ 1: thing = "", 2: before = "", 3: number = "", 4: behind = "" }) => {
      const own = serviceIn(thing);
      const isOne = own ? own.unit === "Stk" && own !== lib : namesOne(thing);
      const isPart = [...naming(before), ...naming(behind)].some(
        (word) => !isVerb(word) && !says("dimension", word),
      );
      return isOne && isPart && isSame(numberOf(number), qty);
    },
  );
const WITH_LENGTH = new RegExp(
  `(\\p{L}[^,;.:\\d()]*) ${form("with")} ([^,;.:\\d()]{2,30} )?(${NUMBER_OR_WORD}) ?(?:m|meter|metres?|metra)(?![\\p{L}\\d²³])((?: (?:de |d['’])?\\p{L}+)?)`,
  "gu",
);

/** "Die Einfahrt teeren, 6 x 9 m, und die Stützmauer, 8 x 1 m, verputzen": nobody wants another wall. */
const hasOtherVerb = ({ text }: Piece, sentence: string) =>
  [...sentence.matchAll(OWN_VERB)].some(
    ({ 1: thing = "", 2: verb = "" }) =>
      isVerb(verb) && isThing(thing) && words(text).includes(thing) && !words(text).some(isVerb),
  );
const OWN_VERB =
  /(?<!\p{L})(?:die|den|das) (\p{L}{4,})(?: \p{L}+)?,? (?:\d(?:(?! (?:die|den|das) )[^;.:])*|\([^()]*\)),? (\p{L}{4,}(?:en|ern|eln))(?=[\s?!]*$)/gu;

const COUNTED: ReadonlySet<string> = new Set(["Stk", "Baum"]);

const SENTENCES = new RegExp(`\\n|;|(?<!(?<!\\p{L})(?:${SHORT}))[.!?]+(?:\\s|$)`, "iu");
/** "M. Dupont", but "20 m. Letztes Jahr …" */
const AS_WRITTEN = new RegExp(SENTENCES, "u");

// ---- Numbers, in texts without accents ----

const NUMBERS = new RegExp(`(?<![\\p{L}\\d])${NUMBER_OR_WORD}`, "gu");
/** "Auf beiden Seiten" */
const BOTH = /(?<!\p{L})(?:beide[nrs]?|te dyja)(?!\p{L})/gu;
const SIDES = /(\d+(?:[.,]\d+)?) ?m? ?[x×*] ?(\d+(?:[.,]\d+)?)/gu;
const multiplied = remembered((text) =>
  text.replace(SIDES, (_, one, other) => String(numberOf(one) * numberOf(other))),
);

/** "4 x 5", "vier mal fünf Meter", "12 m sur 3 m" */
const productsIn = remembered((sentence) => [
  ...figuresIn(sentence).flatMap(({ kind, from, to, qty }) =>
    kind === "product" ? [{ from, to, area: qty }] : [],
  ),
  ...[...sentence.matchAll(SIDES)].map(({ 0: said, 1: one = "", 2: other = "", index: from }) => ({
    from,
    to: from + said.length,
    area: numberOf(one) * numberOf(other),
  })),
]);

const numbersIn = remembered((text): readonly number[] =>
  [...text.replace(BOTH, "2").matchAll(NUMBERS)].map(({ 0: number }) => numberOf(number)),
);

const isSame = (one: number, other: number) => Math.abs(one - other) < 0.06;

// ---- What was worked out ----

/**
 * "2 Zimmer (14 m² und 16 m²)", "3 Decken, je 20 m²", "4 x 5 m": who reads the sentence finds the same, with one of these
 * numbers where it matters.
 */
function isWorkedOut(qty: number, sentence: string, by?: readonly number[]): boolean {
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

const HIGH = `${form("dimension")}\\p{L}*`;
const BY = new RegExp(`${HIGH}|[x×] ?\\d`, "u");

/** "Je 20 m²", "22 m² par salle", "4 m lang und 3 m hoch", with this number */
function isTimes(qty: number, sentence: string, by?: number): boolean {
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
const eachIn = remembered((sentence): readonly number[] =>
  EACH.flatMap((each) => [...multiplied(sentence).matchAll(each)])
    .flatMap(([, ...numbers]) => numbers)
    .flatMap((number) => (number ? [numberOf(number)] : [])),
);
const SIZE = `(${NUMBER_OR_WORD})(?![.,]?\\d| ?(?:€|eur|chf|fr))`;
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
function sizesOfOne(sentence: string): readonly number[] {
  const several = SEVERAL.exec(sentence);
  if (!several) return [];
  const behind = sentence.slice(several.index + several[0].length);
  const [, sides = ""] = BY_SIDES.exec(behind) ?? [];
  return [...eachIn(behind), ...numbersIn(multiplied(sides))];
}
/** "2 Wände streichen, insgesamt 8 x 2,5 m" are not twice as much, and "alle 4 Wände, 4 x 5 m" are those of a room. */
function timesAll(sentence: string): readonly number[] {
  const [, sides = ""] = ALL_SIDES.exec(sentence) ?? ALL_WALLS.exec(sentence) ?? [];
  const [area = 0] = numbersIn(multiplied(sides));
  const counts = numbersIn(sentence).filter((count) => count > 1);
  return area ? counts.map((count) => count * area) : [];
}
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

// ---- What is measured ----

interface Measured {
  number: number;
  /** Nothing where it is left out: "das andere 12". */
  unit: string | null;
  at: number;
  end: number;
}

const OF_WORKS: ReadonlySet<string> = new Set(["m²", "m³", "lfm", "Stk", "t", "kg", "Sack"]);
const MEASURED = new RegExp(
  `(?<![\\p{L}\\d.,/]|\\d )(?:${HIGH}:? )?(?<number>${NUMBER_OR_WORD})\\s*(?:(?<unit>${UNIT})|(?<thing>(?:[\\p{L}-]{4,}|wc)(?: \\p{L}{4,})?))(?: ${HIGH})?`,
  "gu",
);

/** But "à 38" is a price. */
const BARE = new RegExp(
  `(?!a )${form("each", "other")} (?:${form("about")} )?(${NUMBER_OR_WORD})(?=\\s*(?:$|,(?!\\d)|${form("and")}\\s))`,
  "gu",
);

/** "Die 6 Fenster im EG und die 4 im OG" */
const THE_OTHERS = new RegExp(
  `(?<=(?:${COUNT})\\d* \\p{L}{4,} [^,;]*${form("and")} (?:${form("article")} )?)(?<![\\d.,])(${NUMBER_OR_WORD})(?= ${form("where")} )`,
  "gu",
);

/** "Im EG 3 neue", whatever was named before */
const NEW_ONES = new RegExp(
  `(?<![\\p{L}\\d.,])(${NUMBER_OR_WORD}) (?:neue|weitere|nouve(?:aux|lles)|supplementaires|te (?:reja|rinj))(?=\\s*(?:$|[,;)]))`,
  "gu",
);

const POSTCODE = 1000;

function measuredIn(sentence: string): Measured[] {
  const bare = [...sentence.matchAll(BARE)].map(({ 0: said, 1: number = "", index: at }) => ({
    number: numberOf(number),
    unit: null,
    at,
    end: at + said.length,
  }));
  const counted = [THE_OTHERS, NEW_ONES]
    .flatMap((others) => [...sentence.matchAll(others)])
    .map(({ 0: said, 1: number = "", index: at }) => ({
      number: numberOf(number),
      unit: "Stk",
      at,
      end: at + said.length,
    }));
  const measured = [...sentence.matchAll(MEASURED)].flatMap(
    ({ 0: said, index: at, groups = {} }) => {
      const { number = "", unit, thing = "" } = groups;
      const isOfWork = unit
        ? OF_WORKS.has(unitNamed(unit) ?? "") && unit !== "x"
        : naming(thing).length > 0 && !says("uncounted", thing) && numberOf(number) < POSTCODE;
      const figure = { number: numberOf(number), unit: unitNamed(unit) ?? "Stk", at };
      const isOther = figure.number === 1 || isOfHome(sentence, at);
      return isOfWork && !isOther ? [{ ...figure, end: at + said.length }] : [];
    },
  );
  return [...bare, ...counted, ...measured];
}

/** "Die 3 Obstbäume schneiden wir selbst" */
function isUnwanted(text: string): boolean {
  const said = { text, joint: "", before: undefined, next: undefined };
  return isRefused(said) || isSettled(said);
}

/** "Sockelleisten 24 m den Teppich nehme ich raus": who declines what stands behind a size wants what it measures. */
function isOfTwo(before: string, behind: string): boolean {
  const [own = ""] = /[^,;.!?\n]*$/u.exec(before) ?? [];
  const [, next = ""] = NEXT_THING.exec(behind) ?? [];
  const isNamed = isThing(norm(next)) || /(?:ture|age)$/iu.test(next);
  return isNamed && words(own).some(isThing) && !words(own).includes(norm(next));
}
const NEXT_THING = new RegExp(
  `^ (?:${form("article")} |l['’])?(?:${form("old")}\\p{L}* )?(\\p{L}{4,}) (?!${form("and")})`,
  "iu",
);

function clauseAt(letter: string, at: number): string {
  CLAUSE.lastIndex = at;
  const [behind = "", before = ""] = CLAUSE.exec(letter) ?? [];
  return before + behind;
}
const CLAUSE = /(?<=([^,;.!?\n]*))(?:[^,;.!?\n]|[.,]\d)*/uy;

/** "Die Wohnung hat 110 m²", "un terrain de 800 m²" */
function isOfHome(sentence: string, at: number): boolean {
  const around = sentence.slice(Math.max(0, at - NEAR), at + NEAR);
  return isHome(around) || GROUND.test(around);
}
const NEAR = 25;
const GROUND = /(?<!\p{L})(?:terrain|grundstuck|parzelle|parcelle)/u;

/** The position whose words or quantity stand nearest to a place of the letter. */
function nearest(items: readonly Piece[], letter: string, at: number): Piece | undefined {
  const distances = items.map(({ text, qty }) => {
    const said = [...naming(text), ...(qty > 1 ? [String(qty).replace(".", ",")] : [])];
    const places = said.flatMap((word) => [letter.lastIndexOf(word, at), letter.indexOf(word, at)]);
    return Math.min(...places.filter((place) => place >= 0).map((place) => Math.abs(place - at)));
  });
  return items[distances.indexOf(Math.min(...distances))];
}
