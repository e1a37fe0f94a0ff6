// What a row tells by itself of how it was read: no thing, two works in one, a number that belongs to another thing.

import { isCleaning, isVerb } from "../../library/index.ts";
import { form, says } from "../../words/lexicon.ts";
import { figuresIn } from "../../words/quantities.ts";
import { folded, words } from "../../words/text.ts";
import { standardUnit } from "../../words/units.ts";
import type { Piece } from "../position/position.ts";
import {
  hasVerb,
  isRequest,
  isSameThing,
  isThing,
  namesOne,
  namesPlace,
  namesSurface,
  naming,
} from "../roles.ts";
import { COUNTED } from "./place.ts";
import { isSame } from "./worked.ts";

/** Nobody can be sure of its quantity. */
export const isMisread = (item: Piece) => MISREAD.some((is) => is(item));

/** "Am Boden dann neue drauf", "sur les deux faces": what is left of a sentence that was read wrongly */
function isRemnant({ text, unit, match, lib, price }: Piece): boolean {
  if (match || lib || price !== null || unit === "Stk") return false;
  const isWhere = (word: string) => namesSurface(word) || namesPlace(word);
  const said = naming(text).filter((word) => !isVerb(word) && !EXTENT.test(word));
  // "Wand 24 m²" and "refaire le plafond" tell what is meant.
  if (said.length === 0) return naming(text).length > 0 && !isCleaning(text);
  return said.every(isWhere) && AFTER.test(text) && !isRequest(text);
}
const EXTENT = /^(?:beiden?|seiten?|faces?|cotes?|anet?|krejt|alles|partout)$/;

const AFTER =
  /(?<!\p{L})(?:dann|danach|neue[nrs]?|puis|ensuite|du neuf|pastaj|mandej|t[ëe] reja)(?!\p{L})/iu;

/** "Mit Schubladen (8 Fächer)", 2,50 m: what a thing has, in a row of its own. But "mit einem Törchen" is one more. */
const isOnlyItsPart = ({ text, match, lib }: Piece) =>
  !(match || lib) && HAVING.test(text) && !isRequest(text) && !namesOne(text);
const HAVING = new RegExp(`^\\s*${form("with")} (?!(?:[eiu]|ia|m[aeu]) )`, "iu");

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

/** "Repeindre le mur 20 m² et débroussailler": nobody mows a wall, that is another size. */
const isMownWall = ({ text }: Piece) => MOWN_WALL.test(folded(text));
const MOWN_WALL =
  /^\s*(?:wand|wande|decke|mauer|murs?|plafonds?|muri?n?|mure(?:t|ve)?|tavani?n?|plafoni?n?) (?:neu |me |a )?(?:mahen|jaten|roden|vertikutieren|entrumpeln|debroussailler|tondre|faucher|elaguer|desherber|debarrasser|kosit\p{L}*|kors\p{L}*|krasit\p{L}*)\s*$/u;

/** "Laminat 14 m², 18 m² verlegen": is that more of it? */
const isHalfRead = ({ also, unit }: Piece) =>
  unit === "m²" && figuresIn(also)[0]?.unit === unit && naming(also).length === 0;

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

/** Nobody paints or lays 12 pieces of them: the unit was lost, or how long they are isn't told. */
const UNCOUNTED =
  /^(?:Wände|Decke|Fassade) streichen|^(?:Zaun mont|Dachrinne mont|Sockelleisten|Tapezieren|Innenputz|Aussenputz|Spachtel|Laminat|Vinyl|Parkett|Estrich|Rasen anlegen|WDVS|Asphalt)/;

/** "Rollrasen, ohne die Terrasse mit 40 m²" */
const LESS =
  /(?<!\p{L})(?:ohne|au(?:ss|ß)er|abz[üu]glich|sans|sauf|hormis|moins|pa|p[ëe]rve[çcq]) [^,]*\d ?(?:m²|m2|qm|m)(?!\p{L})/iu;

/** Nobody read that it is declined. But "bruits de pas" are steps. */
const DECLINED = /(?<!\p{L})(?:nicht|jo|non|(?<!de )pas)[\s.]*$/iu;

/** Pieces are whole, and nobody counts walls. But the firm may sell posts of a fence. */
const isUncounted = ({ qty, unit, lib, match }: Piece) =>
  unit === "Stk" &&
  (qty % 1 !== 0 || (UNCOUNTED.test(lib?.de ?? "") && standardUnit(match?.unit) !== unit));

const hasStray = ({ text }: Piece) =>
  ONE_MORE.test(text) || STRAY.test(text.replace(/\([^()]*\)/gu, ""));
const isDeclined = ({ text, unit }: Piece) =>
  LESS.test(text) || (unit !== "Stk" && DECLINED.test(text));

const MISREAD = [
  isRemnant,
  isNameless,
  isSomebody,
  isOfLess,
  isOneHedge,
  isOnlyItsPart,
  isInTwoPlaces,
  isRunOn,
  isWallWithDoor,
  isMownWall,
  isHalfRead,
  countsAnother,
  isOfChecked,
  isUncounted,
  hasStray,
  isDeclined,
];
