// What is said of a thing that was named before: that it is broken, or that another one is wanted.

import { joined } from "../../../../base/text.ts";
import { form, says } from "../../../words/lexicon.ts";
import { hasPrice } from "../../../words/prices.ts";
import { COUNT, figuresIn } from "../../../words/quantities.ts";
import { words } from "../../../words/text.ts";
import {
  hasFigure,
  hasVerb,
  isOnlyVerb,
  isSameThing,
  isThing,
  isUnknownVerb,
  namesPlace,
  namesSurface,
  naming,
  removes,
  scoreOf,
  THING,
  TOWN,
  withVerb,
} from "../../roles.ts";
import { isClose } from "../joints.ts";
import { anyOf } from "../patterns.ts";
import { WITH } from "../wanted.ts";
import type { Reading, Told } from "./reading.ts";

/** "Schimmel an der Wand, 8 m². Muss weg": of what was named before */
export function takeGone(_: Reading, { text, last, earlier }: Told): boolean {
  if (!earlier || last || earlier.isHeading || !GONE.test(text)) return false;
  if (!removes(earlier.text)) earlier.text = withVerb(earlier.text, "entfernen");
  earlier.isAsked = true;
  return true;
}
const GONE =
  /^\s*(?:muss|soll(?:te)?|m[üu]sste) (?:(?:bitte|alles|auch|dringend|vorher|ganz) )*(?:weg|raus|runter)(?!\p{L})/iu;

/** "Die Haustür ist alt. Bitte durch eine neue aus Holz ersetzen": one work, of the thing that was named before. */
export function takeSwap(_: Reading, { text, earlier }: Told): boolean {
  const found = SWAPS.map((swap) => swap.exec(text)).find(Boolean);
  const [, verb = "", other = "", behind = ""] = found ?? [];
  // "Der alte Zaun soll weg und durch einen neuen ersetzt werden" is two works.
  if (!found || !earlier || earlier.isHeading || removes(earlier.text)) return false;
  const thing = besidesState(earlier.text).replace(BROKEN, "");
  earlier.text = verb ? `${withVerb(thing, verb)} ${other}` : `${thing} ${other} ${behind}`;
  earlier.isAsked = true;
  return true;
}
const SWAPS = [
  // "Il faudrait la remplacer par un neuf de 200 litres"
  /^.*(?<!\p{L})(?:l[ae]s? |l['’])((?:remplac|[ée]chang|chang)er) ((?:par|contre) .+)$/iu,
  // "Me e ndrru me nje te re"
  /^.*(?<!\p{L})(me (?:(?:e|i|ma|na) )+(?:nd[eë]?rr|z[eë]vend[eë]s)\p{L}*) (me .+)$/iu,
  // "Bitte durch einen neuen ersetzen", "wir möchten sie gegen eine Wärmepumpe tauschen"
  /^(?:(?:.*\s)?(?:ihn|sie|es|diese[nsr]?|bitte))?()\s*((?:durch|gegen) .+?) ((?:ersetz|(?:aus)?tausch|auswechsel)\p{L}+)[\s.]*$/iu,
];
const BROKEN = new RegExp(`\\s${form("fault")}.*$`, "iu");
/** "Nous avons une baignoire", "la porte est vieille": the thing alone */
export const besidesState = (text: string) => text.replace(HAVING, "").replace(STATE, "");
const HAVING = /^\s*(?:(?:on|il y) a|nous avons|j['’]ai) /iu;
/** What is said of a thing: "ist kaputt", "ne marche plus" */
const STATE =
  /\s(?:ist|isch|sind|war|hat|fait|font|date|geht|l[äa]uft|macht|schlie(?:ss|ß)t|est|sont|a|ne|n['’]\p{L}+|fuit|[ëe]sht[ëe]|[ao]sht|nuk|s['’]\p{L}+|po|u)(?!\p{L}).*$/iu;
/** What it speaks of stands before: "unsere Klingel ist alt und soll durch eine mit Video ersetzt werden". */
export function takeRest(_: Reading, { text, joint, last, earlier }: Told): boolean {
  if (earlier && NEW_ONE.test(text) && !naming(text.replace(WITH, "")).some(isThing)) {
    earlier.text += `, ${text.slice(text.search(NEW_ONE))}`;
    earlier.isAsked = true;
    return true;
  }
  // "Le radiateur ne chauffe plus, à purger ou remplacer"
  if (last && EITHER.test(text)) {
    last.text += `${joint}${text}`;
    last.isAsked = true;
    return true;
  }
  if (!last || naming(text).some(isThing)) return false;
  const isOfSome = !hasFigure(last.text) && SOME_OF.test(text);
  const isSame = isClose(joint) && !hasFigure(text) && REST.test(text);
  if (!isOfSome && (!isSame || isOnlyVerb(text) || isUnknownVerb(text))) return false;
  last.text += `${joint}${text}`;
  last.isAsked ||= !MOVES.test(text);
  return true;
}
const EITHER = /^\s*à \p{Ll}{3,}(?:er|ir|re) (?:ou|et) (?:à )?\p{Ll}{3,}(?:er|ir|re)[\s.]*$/u;
/** "Das Kellerfenster ist kaputt. Können Sie ein neues mit Gitter einbauen?", "llogarit një të ri me montim" */
const NEW_ONE = new RegExp(
  [
    "(?<!\\p{L})eine?n? neue[nrs]?(?= (?:mit|aus|f[üu]r) | \\p{Ll}{4,}(?:en|ern|eln)(?!\\p{L}))",
    "(?<!\\p{L})(?:un (?:neuf|nouveau)|une (?:neuve|nouvelle))(?= (?:avec|en|de|pour) |[\\s.?]*$)",
    "(?<!\\p{L}|(?<!\\p{L})me )nj[ëe] t[ëe] r(?:i|e)(?= (?:me|prej|p[ëe]r|nga) |[\\s.?]*$)",
  ].join("|"),
  "u",
);
/** "Die Rollläden sind zu schwer, können Sie 5 Stück umrüsten?", "Fenster putzen, 12 Stück doppelflügelig" */
const SOME_OF = new RegExp(
  `(?:${COUNT}\\d*) (?:[Ss]tück|[Ss]tk\\.?|davon) \\P{Lu}*(?:en|ern|eln)[\\s.]*$|^\\s*(?:${COUNT}\\d*) Stück \\P{Lu}+$`,
  "u",
);
/** "Die Tanne ist 15 m hoch und neigt sich" */
const MOVES = /^\s*\p{Ll}{3,}t sich[\s.]*$/u;
const REST = new RegExp(
  `${MOVES.source}|^\\s*(?:m[üu](?:ss|ß)|soll|geh[öo]r)\\p{L}*\\s(?!.*(?<!\\p{L})(?:die|den|das) \\p{Lu}).*\\p{Ll}{3,}(?:t|en|ern|eln)[\\s.]*$`,
  "u",
);

/** "Tür kürzen, schleift am Teppich", "er macht kein warmes Wasser mehr": how the thing is that was named before */
export function takeCause(
  { works }: Reading,
  { text, joint, last, earlier, before }: Told,
): boolean {
  // "5 Türen kürzen? Wir haben Parkett gelegt, und jetzt schleifen sie"
  const asked = (last ?? earlier)?.isThere ? works.findLast(({ isAsked }) => isAsked) : undefined;
  const work = asked ?? last ?? earlier;
  // "Il est vernis et très rayé"
  const isMore =
    work?.isAsked &&
    isClose(joint) &&
    IT_DOES.test(before?.text ?? "") &&
    VERY.test(text) &&
    !naming(text).some(isThing);
  if (isMore) {
    work.details = joined(", ", work.details, text.trim());
    return true;
  }
  const [said = ""] = IT_DOES.exec(text) ?? [];
  const rest = text.slice(said.length);
  const isCounted = figuresIn(rest).some(({ unit }) => unit !== "l") || hasPrice(rest);
  // "Sie lässt sich kaum noch schieben"
  const isDone = hasVerb(rest) && !LETS.test(text);
  if (!said || !work || work.isHeading || isCounted || removes(rest) || isDone) return false;
  if (WANTING.some((list) => says(list, text))) return false;
  // "Es ist ein Eichenparkett" tells of the one before.
  const isIts = (word: string) =>
    says("material", word) ||
    words(work.text).some((it) => isSameThing(it, word) || (isThing(it) && word.endsWith(it)));
  const isOther = (word: string) => (isThing(word) || namesSurface(word)) && !isIts(word);
  if (!FULL.test(rest) && naming(rest.replace(AT_THING, "")).some(isOther)) return false;
  // "Es ist ein Einfamilienhaus in Olten"
  if (says("one", rest) && scoreOf(rest) < THING && naming(rest.replace(TOWN, "")).some(isBuilding))
    return true;
  const how = (last ? text : text.replace(IT_IS, "")).trim();
  // "Es ist dringend"
  const isTalk = (word: string) => says("letter", word) || says("kin", word);
  if (how !== text.trim() && (naming(how).every(isTalk) || says("kin", how) || AT_MINE.test(how)))
    return true;
  if (work.isAsked) work.details = joined(", ", work.details, how);
  else if (!(says("fault", text) || NO_MORE.test(text))) return false;
  else Object.assign(work, { text: work.text + (joint || " ") + text, isAsked: true });
  return true;
}
/** "La gouttière déborde, elle est pleine de feuilles" */
const FULL = /^\s*(?:(?:toute )?pleine?s? de |voller? |plot )/iu;
const LETS = /(?<!\p{L})l[äa]sst sich (?:kaum|nicht|schwer|nur)(?!\p{L})/iu;
const VERY =
  /^\s*(?:très|trop|assez|un peu|vraiment|sehr|ganz|ziemlich|etwas|shum[ëe]) \p{Ll}+[\s.]*$/iu;
const IT_IS =
  /^\s*(?:c['’]est|ce sont|(?:es|das) (?:ist|sind)|[ëe]sht[ëe]|jan[ëe]) (?!\p{L}+ (?:à|zu) )/iu;
/** "C'est chez moi à Annecy" */
const AT_MINE =
  /^(?:chez (?:moi|nous)|bei (?:mir|uns)|te (?:un[ëe]|ne|na))(?: (?:à|in|n[ëe]) \p{Lu}[\p{L}-]+)?[\s.]*$/u;
const isBuilding = (word: string) =>
  namesPlace(word) || (says("around", word) && !says("material", word));
const IT_DOES = anyOf(
  "^\\s*(?:und )?jetzt \\p{L}+en sie(?!\\p{L})",
  "^\\s*(?:(?:und|denn|weil|da) )?(?:(?:er|sie) (?!ist )\\p{L}{3,}t|(?:der|die|das|er|sie|es)? ?(?:ist(?! (?:das|es|so) )|isch|hat|macht|geht(?! (?:das|es))|l[äa]uft|schleift|klemmt|l[äa]sst|schlie(?:ss|ß)t))(?![\\p{L}])",
  `^\\s*(?:(?:et|car) )?(?:c['’]est(?! (?:(?:assez|très|plutôt|vraiment) )?(?:à|pour|en|aussi|la|le|possible|bon|tout|urgent|pressé)(?!\\p{L}))|(?:ils?|elles?|[çc]a) (?:(?:est|sont)(?! à )|(?:ne |n['’])(?!y )\\p{L}+|(?=${form("fault")})\\p{L}+))(?!\\p{L})`,
  "^\\s*(?:(?:se|dhe) )?nuk (?:po )?(?:b[oë]n|punon|mbyllet|hapet)(?= )",
);
const NO_MORE =
  /(?<!\p{L})(?:kein\p{L}*|nicht|nid|ne|n['’]\p{L}+|nuk) (?:.* )?(?:mehr|plus|m[ëeao])(?!\p{L})/iu;
const WANTING = ["wish", "asks", "need", "new", "also", "taken"] as const;
const AT_THING = new RegExp(`\\s(?:${form("where")}|gegen|contre)\\s.*$`, "iu");
