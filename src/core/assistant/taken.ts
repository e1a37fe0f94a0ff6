// What tells more of the works before: a part may only be their quantity, size, room, surface or verb.

import { joined } from "../base/text.ts";
import { form, QUALITIES, says } from "./lexicon.ts";
import { isCleaning, isContextOf, isVerb, meant } from "./library/index.ts";
import { isClose, type Part, REASON, type Work } from "./parts.ts";
import { cutPrice } from "./prices.ts";
import { COUNT, figuresIn, without } from "./quantities.ts";
import {
  asWritten,
  besidesOften,
  hasFigure,
  hasMeasure,
  hasVerb,
  isOften,
  isOnlyVerb,
  isOnWalls,
  isOnWindows,
  isPlace,
  isRequest,
  isSameThing,
  isSurface,
  isThing,
  isUnknownVerb,
  loneFigure,
  measureIn,
  namesOne,
  namesPlace,
  namesRoom,
  namesSurface,
  naming,
  OFTEN,
  removes,
  scoreOf,
  serviceIn,
  THING,
  withVerb,
} from "./roles.ts";
import { placeSize } from "./sizes.ts";
import { norm, words } from "./text.ts";
import { inRoom, inUnmeasuredRoom, isTrade, tell, topicOf } from "./told.ts";
import { ALL, addToAll, addVerb, isBuilt, NEAR, OWN_FIRST, verbIn } from "./verbs.ts";
import { type Said, WITH } from "./wanted.ts";

/** A sentence while it is read. */
export interface Reading {
  /** Of the whole message. */
  works: Work[];
  /** Where the sentence begins among them. */
  start: number;
  parts: readonly Part[];
  /** Below a heading all is wanted. */
  isList: boolean;
  /** Rooms that wait for their work: "Zimmer 20 m², Flur 12 m², beide Laminat" */
  open: string;
  /** "Je 6 m²" is meant for each of so many. */
  count: number;
  isEach: boolean;
  /** The walls and ceilings of the heading */
  above: readonly Work[];
  /** "Alles schleifen": what the verb was for. Another one may follow. */
  all: readonly Work[];
  /** What a verb before its things reaches: "enlever le papier peint et la moquette". */
  leading: string | undefined;
}

/** A part of it, with the works around. */
export interface Told extends Said {
  /** The work before it, in the same sentence and in any. */
  last: Work | undefined;
  earlier: Work | undefined;
  /** "WC und Lavabo montieren": the verb that reaches it from behind. */
  behind: string | undefined;
}

/** Whether a part is no work of its own. What it tells is with the others then. */
export const isTaken = (reading: Reading, said: Told) => TAKING.some((take) => take(reading, said));

/** Tried in this order. */
const TAKING = [
  takeSwap,
  takeRest,
  takeLaid,
  takeMore,
  takeDetail,
  takeCause,
  takeWater,
  takeStill,
  takeSize,
  takeFigure,
  takeSurface,
  takeOther,
  takeCleaned,
  takeRoom,
  takeVerb,
];

/** "Die Haustür ist alt. Bitte durch eine neue aus Holz ersetzen": one work, of the thing that was named before. */
function takeSwap(_: Reading, { text, earlier }: Told): boolean {
  const found = SWAPS.map((swap) => swap.exec(text)).find(Boolean);
  const [, verb = "", other = "", behind = ""] = found ?? [];
  if (!found || !earlier || earlier.isHeading) return false;
  const thing = earlier.text
    .replace(STATE, "")
    .replace(BROKEN, "")
    .replace(/^\s*(?:ma|mon|mes)\s/iu, "");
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
/** What is said of a thing: "ist kaputt", "ne marche plus" */
const STATE =
  /\s(?:ist|isch|sind|war|hat|geht|l[äa]uft|macht|schlie(?:ss|ß)t|est|sont|a|ne|n['’]\p{L}+|fuit|[ëe]sht[ëe]|[ao]sht|nuk|s['’]\p{L}+|po|u)(?!\p{L}).*$/iu;
/** What it speaks of stands before: "unsere Klingel ist alt und soll durch eine mit Video ersetzt werden". */
function takeRest(_: Reading, { text, joint, last, earlier }: Told): boolean {
  if (earlier && NEW_ONE.test(text) && !naming(text.replace(WITH, "")).some(isThing)) {
    earlier.text += `, ${text.slice(text.search(NEW_ONE))}`;
    earlier.isAsked = true;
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
  `${MOVES.source}|^\\s*(?:m[üu](?:ss|ß)|soll|geh[öo]r)\\p{L}*\\s(?!.*(?<!\\p{L})(?:die|den|das) \\p{Lu}).*\\p{Ll}{3,}(?:t|en)[\\s.]*$`,
  "u",
);

/** "Es ist Wasser von oben gekommen": why something is to be done, or a leak. The user is asked about it. */
function takeWater({ works }: Reading, { text }: Told): boolean {
  const isElsewhere = (word: string) => isThing(word) || namesPlace(word) || namesSurface(word);
  // But "das Wasser läuft nicht ab" tells what is broken.
  if (
    !WATER.test(text) ||
    /defekt/.test(meant(text)) ||
    hasFigure(text) ||
    naming(text).some(isElsewhere)
  )
    return false;
  works.push({ text, isAsked: false, isBeside: true });
  return true;
}
const COMES =
  "(?:komm|gekomm|l[äa]uf|gelauf|tropf|getropf|flie(?:ss|ß)|geflossen|coul|entr|infiltr|rrjedh|piko|hyn|hyri)\\p{L}*";
const WATER = new RegExp(
  `(?<!\\p{L})(?:(?:wasser|eau|uji) .*${COMES}|${COMES} (?:.* )?(?:wasser|eau|uji?)(?!\\p{L}))`,
  "iu",
);
/** "Der alte Teppich liegt noch drin": nobody says who takes it out. The user is asked about it. */
function takeStill({ works }: Reading, { text }: Told): boolean {
  if (!STILL.test(text) || hasFigure(text) || !naming(text).some(isThing)) return false;
  works.push({ text, isAsked: false, isBeside: true });
  return true;
}
const STILL = new RegExp(
  [
    "(?<!\\p{L})noch (?:\\p{L}+ ){0,2}(?:drin|drauf|dran|drunter|drunten|verklebt)[\\s.]*$",
    "(?<!\\p{L})(?:y a|reste) encore (?:de la|du|des|l['’]|une?|les?|la) ?(?:\\p{L}+ )?\\p{L}+[\\s.]*$",
    "(?<!\\p{L})(?:ende|hala) (?:brenda|aty|aty brenda|posht[ëe]|nd[ëe]n)[\\s.]*$",
  ].join("|"),
  "iu",
);

/** "Parkett kaufe ich selbst, also nur verlegen" */
function takeLaid({ works }: Reading, { text, before }: Told): boolean {
  const only = text.replace(SO, "").trim();
  const laid = ONLY_LAID.test(text) && isOnlyVerb(only) ? works.filter(isLaid) : [];
  const named = naming(before?.text);
  const isNamed = (work: Work) => words(work.text).some((word) => named.includes(word));
  const work = laid.findLast(isNamed) ?? laid.at(-1);
  if (work) work.details = joined(", ", work.details, only);
  return work !== undefined;
}

/** "Bad neu, mit Dusche und Glaswand" */
function takeMore(_: Reading, { text, joint, before, last }: Told): boolean {
  const isMore = before && WITH_SOME.test(before.text) && isClose(joint);
  const isOwn = namesOne(text) || hasFigure(text) || hasVerb(text);
  if (!last || last.isBeside || !isMore || isOwn || says("new", text) || says("been", text))
    return false;
  last.details = joined(", ", last.details, text.trim());
  return true;
}

/** How often, how far, how old: it tells more of the work before, wherever that stands. */
function takeDetail(_: Reading, { text, last, earlier, next }: Told): boolean {
  if (earlier && RAIN.test(text)) return true;
  if (earlier && ONE_IS.test(text) && serviceIn(earlier.text)?.unit === "Baum") {
    earlier.text += `, ${text.trim()}`;
    return true;
  }
  // But "könnten Sie kommen, weil der Hahn tropft" tells what is wanted.
  if (last && (last.isAsked || last.isThere) && WHY.test(text) && !hasFigure(text)) {
    last.details = joined(", ", last.details, text.trim());
    return true;
  }
  // "Neue Trennwand 15 m², isoliert"
  const isFilled = last !== undefined && isBuilt(last) && FILLED.test(text);
  const isOfAny =
    isFilled ||
    (COLOUR.test(text) && (OPEN.test(text) || says("colour", text.replace(/hell|dunkel/iu, "")))) ||
    isOften(text) ||
    isIncluded(text) ||
    (earlier && hasMeasure(earlier.text) && EACH_VISIT.test(text)) ||
    (OF_THEM.test(text) && !naming(text).some(isThing)) ||
    [AGE, FAR, THICK, HIGH, SPACED, STOREYS, FLAT].some((it) => it.test(text));
  const work = isOfAny ? earlier : last;
  // "Hauteur sous plafond 2,40 m. Peinture des murs 40 m²"
  if (!work && (HIGH.test(text) || (isIncluded(text) && !next))) return true;
  const isKnown = hasVerb(text) || hasFigure(text) || scoreOf(text) >= THING;
  const isItsStep = last && STEPS.test(text) && serviceIn(last.text)?.de === "Treppe";
  const isItsPlace =
    (AT.test(text) || WITHOUT.test(text) || isTime(text)) && !hasFigure(text) && !hasVerb(text);
  if (!work || !(isOfAny || isItsStep || isItsPlace || (EXTENT.test(text) && !isKnown)))
    return false;
  work.details = joined(", ", work.details, text.trim());
  return true;
}
/** "Zwei Bäume fällen, der eine ist 10 m hoch, der andere etwa 6" */
const ONE_IS =
  /^\s*(?:(?:der|die) (?:eine|andere)|l['’](?:une?|autre)|nj[oe]na|nj[eë]r[ai]|tjetr[ai])\s(?:[\p{L}.]+ )*\d+(?:[.,]\d+)?(?: ?m\p{L}*)?(?: \p{L}+){0,3}[\s.]*$/iu;
const FILLED =
  /^\s*(?:(?:i|e|t[ëe]) )?(?:izoluar?|izolume?|isoliert|gedämmt|isolée?s?)(?: (?:mit|avec|me) \p{L}+)?[\s.]*$/iu;
/** "Tür kürzen, schleift am Teppich", "er macht kein warmes Wasser mehr": how the thing is that was named before */
function takeCause({ works }: Reading, { text, joint, last, earlier }: Told): boolean {
  // "5 Türen kürzen? Wir haben Parkett gelegt, und jetzt schleifen sie"
  const asked = (last ?? earlier)?.isThere ? works.findLast(({ isAsked }) => isAsked) : undefined;
  const work = asked ?? last ?? earlier;
  const [said = ""] = IT_DOES.exec(text) ?? [];
  const rest = text.slice(said.length);
  const isCounted = figuresIn(rest).some(({ unit }) => unit !== "l");
  if (!said || !work || work.isHeading || isCounted || removes(rest) || hasVerb(rest)) return false;
  if (WANTING.some((list) => says(list, text))) return false;
  if (naming(rest.replace(AT_THING, "")).some((word) => isThing(word) || namesSurface(word)))
    return false;
  if (work.isAsked) work.details = joined(", ", work.details, text.trim());
  else if (!(says("fault", text) || NO_MORE.test(text))) return false;
  else Object.assign(work, { text: work.text + (joint || " ") + text, isAsked: true });
  return true;
}
const IT_DOES = new RegExp(
  [
    "^\\s*(?:und )?jetzt \\p{L}+en sie(?!\\p{L})",
    "^\\s*(?:(?:und|denn|weil|da) )?(?:(?:er|sie) (?!ist )\\p{L}{3,}t|(?:der|die|das|er|sie|es)? ?(?:ist|isch|hat|macht|geht(?! (?:das|es))|l[äa]uft|schleift|klemmt))(?![\\p{L}])",
    `^\\s*(?:(?:et|car) )?(?:c['’]est(?! (?:(?:assez|très|plutôt|vraiment) )?(?:à|pour|en|aussi|la|le|possible|bon|tout|urgent|pressé)(?!\\p{L}))|(?:ils?|elles?|[çc]a) (?:(?:est|sont)(?! à )|(?:ne |n['’])(?!y )\\p{L}+|(?=${form("fault")})\\p{L}+))(?!\\p{L})`,
    "^\\s*(?:(?:se|dhe) )?nuk (?:po )?(?:b[oë]n|punon|mbyllet|hapet)(?= )",
  ].join("|"),
  "iu",
);
const NO_MORE =
  /(?<!\p{L})(?:kein\p{L}*|nicht|nid|ne|n['’]\p{L}+|nuk) (?:.* )?(?:mehr|plus|m[ëeao])(?!\p{L})/iu;
const WANTING = ["wish", "asks", "need", "new", "also", "taken"] as const;
const AT_THING = new RegExp(`\\s(?:${form("where")}|gegen|contre)\\s.*$`, "iu");

const WITH_SOME = new RegExp(`^\\s*(?:mit|avec) (?!${form("one")}|einer |\\d)`, "iu");

/** "Donc juste la pose", "also nur verlegen": he has the material. */
const ONLY_LAID =
  /(?<!\p{L})(?:nur|bloss|lediglich|juste|seulement|uniquement|vet[ëe]m|ve[çc])(?!\p{L})/iu;
const SO = /^\s*(?:also|donc|alors|pra)\s/iu;
const isLaid = ({ text, isAsked }: Work) => {
  const service = isAsked ? serviceIn(text) : null;
  return service !== null && ["verlegen", "montieren"].some((verb) => isContextOf(verb, service));
};

/** "4 Fenster, davon ein grosses mit 2,4 m" */
const OF_THEM = new RegExp(`^\\s*${form("partOf")}\\s${form("one")}`, "iu");

/** "Peinture partout, sans les plafonds" */
const WITHOUT = /^\s*(?:ohne|sans) /iu;

/** "Un escalier en métal, 12 marches" */
const STEPS = /^\s*\d+ (?:marches|stufen|shkall[ëe])[\s.]*$/iu;
/** "Le soir après 18h" */
const isTime = (text: string) => {
  const isOf = (word: string) =>
    /^(?:\d+h?\d*|preference|si|possible|liebsten|wenn|moglich)$/.test(word) ||
    (["time", "when", "article", "where", "link"] as const).some((list) => says(list, word));
  return EACH_TIME.test(text) || (says("time", text) && words(text).every(isOf));
};
const WHY = new RegExp(`^\\s*${REASON}`, "iu");
/** "Eine Rampe, an der Haustür" */
const AT = new RegExp(
  `^\\s*(?:${form("where")}|[àa](?!\\s\\p{L}+(?:er|ir|re)(?!\\p{L}))|bei|chez)\\s(?:${form("article")}\\s)?\\p{L}+(?:-\\p{L}+)*[\\s.]*$`,
  "iu",
);
/** "Osht 20 vjet i vjeter" */
const AGE =
  /^\s*(?:(?:er|sie|es|il|elle) )?(?:ist|sind|a|ont|[ëe]sht[ëe]|[ao]sht|ka) (?:\p{L}+ )?\d+ (?:jahre|ans|vje[tç])(?!\p{L})/iu;
/** "Es regnet schon rein", "c'est urgent car il pleut dans le grenier" */
const RAIN =
  /^\s*(?:.*(?:dringend|eilig|urgent|urgjent)\p{L}*,? )?(?:(?:denn|weil|car) )?(?:es regnet|der regen kommt|il pleut)(?: \p{L}+){0,3}[\s.]*$/iu;
/** "Die Wand ist 20 cm dick" */
const THICK = /(?<!\p{L})(?:ist|sind|est|fait|font|[ëe]sht[ëe]) (?:\p{L}+ )?\d+ ?cm(?!\p{L})/iu;
/** "Raumhöhe 2,50 m", "hauteur sous plafond 2,40 m", "zwischen 1 und 2 m hoch" */
const LENGTH = "(?:[\\d,.]+ ?(?:c?m|m(?:eter|[èe]tres?|etra))|\\d[,.]\\d+)";
const HIGH = new RegExp(
  [
    `^\\s*(?:${form("article")} ?)?(?:\\p{L}+ )?${form("dimension")}\\p{L}*(?: \\p{L}+){0,3}:? (?:${form("about")} )?${LENGTH}[\\s.]*$`,
    `^\\s*(?:zwischen|entre|mes) [\\d,.]+ \\p{L}+ ${LENGTH} (?:de )?${form("dimension")}`,
  ].join("|"),
  "iu",
);
/** "Environ 2 heures par passage" */
export const EACH_VISIT =
  /^\s*(?:\p{L}+\.? )?[\d.,]+ ?(?:h|std\.?|stunden?|heures?|or[ëe]) (?:pro|par|p[ëe]r|je) (?:passage|intervention|visite|fois|einsatz|besuch|mal|reinigung|her[ëe]|vizit[ëe])[\s.]*$/iu;
/** "Le tableau est à 15 mètres" */
const FAR =
  /(?<!\p{L})(?:est|se trouve) à \d+|\d ?m(?:eter)? (?:v[oe][mn] .*)?(?:entfernt|(?:weit )?weg)|\d ?m larg(?!\p{L})/iu;
/** "Bis zur Decke", "deux faces", "beide Seiten", "2 couches" */
const EXTENT =
  /^\s*(?:bis (?:zu|unter|an)|jusqu|deri (?:n[ëe]|te)|(?:\p{L}+ |\d+ ?x? ?)?(?:faces?|couches?|c[ôo]t[ée]s|seiten|seitig|anstriche?|schicht(?:en)?|an[ëe]t?|duar)[\s.]*$)/iu;
/** "Fournitures comprises", "Lieferung und Montage", "tout fourni posé", but not "Anfahrt" alone */
const isIncluded = (text: string) => says("included", text) && INCLUDED.test(text);
const INCLUDED = new RegExp(
  `^(?:[\\s/]*(?:${form("included", "all", "joint", "with", "article")}|main d['’]œuvre|d[ée]placement|installation|[ée]vacuation|entsorgung|anfahrt|material|mat[ée]ri|transport)\\p{L}*)+[\\s.]*$`,
  "iu",
);
/** "Avant chaque arrivée de locataires" */
const EACH_TIME = /^\s*(?:avant|apr[èe]s|vor|nach|para|pas) (?:chaque|jede[mnrs]?|[çc]do)\s/iu;
/** "Farbe hellgrau", "couleur gris clair" */
const COLOUR = /^\s*(?:farb(?:e|ton)|couleur|teinte|ngjyr[aeë]n?) ?:? (?:\p{L}+[\s.]*){1,3}$/iu;
const OPEN = /d[ée]finir|choi[xs]|wahl|offen/iu;
/** "Un plant tous les 80 cm", "3 Pflanzen pro Meter", but not "12 € pro Meter" */
const SPACED =
  /^(?!.*(?:€|\d ?(?:eur|chf|fr))).*(?:(?<!\p{L})(?:tous les|alle|jede|[çc]do) [\d,.]+ ?c?m(?!\p{L}|²|2)|\d \p{L}+ (?:par|pro|je|p[ëe]r) (?:laufm|m[èe]tre|meter|met[ëe]r|m(?![\p{L}²2])))/iu;
/** "Fin de bail, 4.5 pièces" */
const FLAT = /^\s*\d[.,]5[ -](?:pi[èe]ces|zimmer(?:wohnung)?|dhoma)[\s.]*$/iu;
/** "Immeuble de 4 étages", "ein Haus mit 6 Wohnungen" */
const STOREYS = new RegExp(
  `^\\s*(?:${form("where", "one", "article")}\\s)*(?!\\p{L}*(?:rein|putz|nettoy|pastr))\\p{L}+ (?:de|à|sur|mit|me) (?:${COUNT})\\d* (?:[ée]tages?|niveaux|appartements|logements|etagen|stockwerk|geschoss|wohnung|parteien|kate?|banesa)\\p{L}*(?: (?:${form("where", "link")}) \\p{L}+)?[\\s.]*$`,
  "iu",
);

/** "Büro und Küche putzen", "Endreinigung 82 m², Balkon und Keller": where it is cleaned, each room is more to do. */
function takeCleaned({ works, leading }: Reading, { text, behind, last }: Told): boolean {
  const said = naming(besidesOften(text));
  const isRoom = (word: string) => namesRoom(word) || says("balcony", word);
  if (said.length === 0 || !said.every(isRoom) || NO_ROOM.test(besidesOften(text))) return false;
  const verb = behind ?? leading;
  const isDone = verb !== undefined && isCleaning(verb);
  if (!isDone && !works.some((work) => isCleaning(work.text))) return false;
  // "Treppenhaus 1x wöchentlich", on a line of its own
  const isOwn = !last && besidesOften(text) !== text;
  if (isDone) works.push({ text: withVerb(text, verb), isAsked: true });
  else works.push({ text, isAsked: isOwn, isBeside: !isOwn });
  return true;
}
/** "In der Praxis" and "4 Stockwerke" tell where and how much. */
const NO_ROOM = new RegExp(
  `^\\s*(?!(?:du|des|de la|de l['’]|[ei])(?!\\p{L}))${form("where", "link")}|\\d`,
  "iu",
);

/** "Drei Steckdosen im Wohnzimmer und eine in der Küche": another one, but not in "2 Lampen, eine im Bad" */
function takeOther({ works }: Reading, { text, joint, last, before }: Told): boolean {
  const [, count = "", where = ""] = OTHER_ONE.exec(text) ?? [];
  const thing = last && without(last.text, figuresIn(last.text)[0]);
  const isMore = isClose(joint) && !OTHER_ONE.test(before?.text ?? "");
  if (!where || !thing || !(isMore || LAST_PLACE.test(thing))) return false;
  const same = thing.replace(LAST_PLACE, "").replace(UP_TO_ONE, "");
  works.push({ text: `${says("one", count) ? 1 : count} ${same} ${where}`, isAsked: true });
  return true;
}
const LAST_PLACE = new RegExp(`\\s${form("where")}\\s(?!.*\\s${form("where")}\\s).*$`, "iu");
const UP_TO_ONE = new RegExp(`^.*${form("one")}\\s`, "iu");
const OTHER_ONE = new RegExp(
  `^\\s*(${form("one")}|${COUNT}|\\d{1,2})\\s+((?:${form("where")}|f[üu]r|pour|p[ëe]r)\\s.+)$`,
  "iu",
);

/** "Terrassenplatten verlegen, der Balkon ist 8 m² gross" */
function takeSize(reading: Reading, { text, last, next }: Told): boolean {
  const { place = "", size = "", unit } = placeSize(text) ?? {};
  const { works } = reading;
  const isIts = (work: Work) => words(work.text).some((word) => isSameThing(word, norm(place)));
  // But a hedge that measures something is to be cut.
  const isWork = isThing(norm(place)) && !says("balcony", place) && !works.some(isIts);
  if (!size || isWork || says("home", place)) return false;
  // "Die Terrasse hat 45 m² und soll gereinigt werden"
  if (next && isClose(next.joint) && hasVerb(next.text) && !naming(next.text).some(isThing)) {
    next.text = `${place} ${size} ${next.text}`;
    return true;
  }
  const lacking = works
    .slice(-NEAR)
    .filter(
      (work) => (work.isAsked || (isIts(work) && !says("balcony", place))) && !isTrade(work.text),
    )
    .filter((work) => (serviceIn(work.text)?.unit ?? "m²") === unit)
    .filter((work) => lacks(work, size, work === last));
  for (const work of lacking) {
    work.text = `${size} ${work.text}`;
    // The floor says little of the walls.
    work.isSum = lacking.length > 1 || isOnWalls(serviceIn(work.text));
  }
  if (lacking.length === 0 && next) reading.open += `${size}${next.joint}`;
  return lacking.length > 0 || next !== undefined;
}

/** "Das sind etwa 25 m²" */
function takeFigure(reading: Reading, { text, joint, last, earlier, next }: Told): boolean {
  // "Parkett verlegen, 30 m² mit Sockelleisten"
  const isWith = last && hasMeasure(text) && !isDone(text) && WITH_IT.test(text);
  if (isWith && lacks(last, measureIn(text), true)) {
    last.text += ` ${text}`;
    return true;
  }
  const isItsSide = last && !hasFigure(last.text) && hasVerb(last.text) && isOn(last.text, text);
  const figure = loneFigure(text) ?? (isItsSide ? measureIn(text) : null);
  if (!figure && !isOnlyPrice(text)) return false;
  // The size of the flat was only a guess: "Kemi banese 90 m2, me ngjyros, muret jan 200 m2".
  if (figure && last?.isSum) {
    last.text = `${without(last.text, figuresIn(last.text)[0])} ${figure}`;
    last.isSum = false;
    return true;
  }
  // "Einen Epoxidboden in der Garage. Das sind 36 m².", "Graffiti entfernen? Etwa 4 m²."
  const isUnknown = (work: Work) =>
    work === earlier &&
    !serviceIn(work.text) &&
    (says("layer", work.text) || (work.isAsked && !last));
  const open = reading.works
    .slice(-NEAR)
    .filter((work) => !work.isThere || work === last)
    .filter((work) => !figure || lacks(work, figure, work === last || isUnknown(work)));
  // "Rasen mähen und Hecke schneiden. Es sind 600 m²": of the lawn.
  const [own] = figuresIn(figure ?? "");
  const isOf = (work: Work) => own !== undefined && serviceIn(work.text)?.unit === own.unit;
  const lacking = (last ? undefined : open.findLast(isOf)) ?? open.at(-1);
  if (lacking) {
    lacking.text += ` ${figure ?? text}`;
    // "Im Schlafzimmer die Wände streichen, es ist 20 m² gross": the room is.
    const isRoom = hasMeasure(text) ? words(lacking.text).some(namesRoom) : figure !== null;
    const isOfWalls = isOnWalls(serviceIn(lacking.text)) && !words(text).some(namesSurface);
    lacking.isSum ||= isRoom && isOfWalls && IT_IS.test(text);
    lacking.isAsked ||= lacking === last;
  }
  // "Hecke 12 m und 8 m schneiden"
  else if (!(figure && last && AND.test(joint) && addSize(last, figure)))
    reading.open += `${text}${next?.joint ?? ""}`;
  return true;
}

const isDone = (text: string) => isRequest(text) || words(text).some(isVerb);
const WITH_IT =
  /^\s*(?:\p{L}+\.? )?[\d.,]+ ?[\p{L}²³]+2? (?:mit|avec|inkl\.?|en(?! (?:tout|plus))|aus) \D+$/iu;
/** "Wände streichen, 62 m² Wandfläche" */
function isOn(work: string, text: string): boolean {
  const [side, ...others] = SIDES.filter((list) => says(list, text));
  const isOnly = SIDES.every((list) => says(list, work) === (list === side));
  return side !== undefined && others.length === 0 && isOnly && isSurface(text);
}
const SIDES = ["wall", "ceiling", "floor"] as const;

const IT_IS =
  /^\s*(?:(?:es|er|sie|das|il|elle|[cç]a) )?(?:ist|isch|hat|misst|fait|mesure|[ëe]sht[ëe]|[ao]sht|ka)\s/iu;

/** Whether it is one more size of the same kind. The sum is proposed. */
function addSize(work: Work, figure: string): boolean {
  const [[size], [more]] = [figuresIn(work.text), figuresIn(figure)];
  if (size?.kind !== "measure" || !more || size.unit !== more.unit) return false;
  const sum = (size.qty + more.qty).toFixed(2).replace(".", ",");
  work.text = `${without(work.text, size)} ${sum} ${size.unit}`;
  work.isSum = true;
  return true;
}

const isOnlyPrice = (text: string) => {
  const { price, rest } = cutPrice(text, 1);
  return price !== null && naming(rest).length === 0 && !says("office", rest);
};

/** Whether a work has no quantity yet, or only "2 Fuhren" where it is paid by "6 m³". */
function lacks({ text }: Work, figure: string, isSame: boolean): boolean {
  const service = serviceIn(text);
  if (!service) return isSame;
  const unit = figuresIn(figure)[0]?.unit;
  // "Neue Heizung. Beheizte Fläche 160 m²"
  if (service.unit === "pauschal" && unit === "m²") return false;
  // "Sol et 2 fenêtres. 28 m²"
  if (service.unit === "Stk" && unit === "m²" && (hasFigure(text) || !isSame)) return false;
  // "Mosaik verlegen, 1 Container"
  if (unit === "Container") return false;
  return figuresIn(text).every(({ kind, unit }) => kind === "count" || unit === "Stk");
}

/** "Boden je 6 m²" of a bathroom that is tiled */
function takeSurface(reading: Reading, { text, joint, last, earlier, behind }: Told): boolean {
  const { works, open } = reading;
  const isCleaned = earlier && isCleaning(earlier.text) && hasMeasure(earlier.text);
  // "Böden saugen/wischen"
  const isMopped = (word: string) => says("floor", word) || isCleaning(word);
  const isFloor = isCleaned && naming(text).every(isMopped) && !hasFigure(text);
  if (!isSurface(text) && !(isFloor && says("floor", text))) return false;
  // "Reinigung jeden Abend, 120 m², Böden, 2 WC": the floors are what was measured.
  if (
    isCleaned &&
    says("floor", text) &&
    !hasFigure(text) &&
    !isOnWindows(serviceIn(earlier.text))
  ) {
    earlier.details = joined(", ", earlier.details, text.trim());
    return true;
  }
  // "Déposer l'ancien carrelage, sol et murs, 24 m²"
  const isOnBoth = last && removes(last.text) && !isSurface(last.text) && !hasFigure(last.text);
  if (isOnBoth && !behind && (!hasFigure(text) || words(last.text).some(namesSurface))) {
    last.text += `${joint}${text}`;
    return true;
  }
  const isIts = behind && serviceIn(withVerb(text, behind));
  const core = isIts ? behind : (topicOf(works, text) ?? behind);
  if (core && hasFigure(text)) {
    // "Wände und Decken 145 m²" below "Maler"
    const isBoth = isOnSurface(open);
    if (isBoth) reading.open = "";
    tell(works, { text: withVerb(isBoth ? open + text : text, core), isAsked: true, core });
    return true;
  }
  // "Salon 32 m² streichen, Decke auch"
  if (last && core && says("also", text) && !words(last.text).some(namesSurface)) {
    works.push({ text: withVerb(text, core), isAsked: true });
    return true;
  }
  // "Peinture de 2 chambres, murs et plafonds, total 150 m²"
  if (!last || !core || words(last.text).some(namesSurface)) return false;
  last.text += `${joint}${text}`;
  return true;
}

/** "3 Etagen Treppenhaus jede Woche", but not "wir sind jede Woche im Büro" */
export function isRegular(text: string): boolean {
  const plain = besidesOften(text);
  return plain !== text && isPlace(plain) && !says("home", plain) && !SOMEBODY.test(text);
}
const SOMEBODY =
  /^\s*(?:wir|ich|nous|je|on|jemi|jam|kemi|un[ëe])(?!\p{L})|(?<!\p{L})(?:ist|sind|est|sont|[ëe]sht[ëe]|jan[ëe])(?!\p{L})/iu;

/** "Flur 12 m²" */
function takeRoom(
  reading: Reading,
  { text, joint, last, earlier, next, before, behind }: Told,
): boolean {
  // "Flur 9 m² und Bad 6 m² streichen"
  if (!isPlace(text) || (behind && serviceIn(withVerb(text, behind)))) return false;
  const { works, parts } = reading;
  if (!hasFigure(text)) {
    const general = last ?? earlier;
    // "Wände streichen, Bad neu", "die Küche soll erneuert werden"
    const isDone = says("new", text) || /erneuer|ersetz|defekt|kaputt/i.test(meant(text));
    const unmeasured = last && isClose(joint) && inUnmeasuredRoom(last, before?.text ?? "", text);
    if (unmeasured) works.push({ text: unmeasured, isAsked: true });
    else if (isDone && says("wet", text) && !/\d/.test(text)) works.push({ text, isAsked: true });
    // "Wohnzimmer streichen 40 m², Flur auch": the user is asked about it.
    else if (says("also", text) && naming(text).length > 0)
      works.push({ text, isAsked: false, isBeside: true });
    // "Tabela është e vjetër, duhet e re", "die müsste ersetzt werden"
    else if (last && isDone && naming(text).length === 0) {
      last.text += `${joint}${text}`;
      last.isAsked = true;
    }
    // "Rollläden, elektrisch"
    else if (last && words(text).some((word) => QUALITIES.has(word)))
      last.details = joined(", ", last.details, text.trim());
    // "Hecke schneiden, 3 m hoch"
    else if (last && /\d/.test(text)) last.text += `${joint}${text}`;
    // "3 Zimmer streichen und einen Flur", "Repeindre salon, cuisine, chambre", "Bitte streichen: Flur, Bad"
    else if (general && naming(text).length > 0 && isOfRooms(general, joint))
      general.details = joined(", ", general.details, text.trim());
    // "Treppenhaus, Flur, Bad streichen"
    else if (!last && next && isRoomDone(parts.slice(parts.indexOf(next))))
      reading.open += `${text}${next.joint}`;
    // "Fassade streichen und die Garage mit dazu"
    else if (last && isClose(joint) && THE_PLACE.test(text) && naming(text).length > 0)
      works.push({ text, isAsked: false, isBeside: true });
    // "Treppenhaus, jede Woche"
    else if (isRegular(text) || (next && isOften(next.text))) works.push({ text, isAsked: true });
    return true;
  }
  const general = works.slice(-NEAR).findLast((work) => !work.isThere && serviceIn(work.text));
  const told = general && inRoom(general, text, last !== undefined);
  if (told) {
    const isSum = says("home", text) && !isCleaning(told);
    tell(works, { text: told, isAsked: true, isSum });
  } else if (last && !hasFigure(last.text)) last.text += `${joint}${text}`;
  // "Fassade 120 m² und Garage 40 m² reinigen, einmal im Monat"
  else if (next && !isOften(next.text)) reading.open += `${text}${next.joint}`;
  // "9 radiateurs, maison de 150 m²"
  else if ((last || isOften(next?.text ?? "")) && !says("home", text))
    works.push({ text, isAsked: true });
  // "Büro 100 m² wöchentlich": to a cleaner it is a work.
  else if (besidesOften(text) !== text) works.push({ text, isAsked: true });
  return true;
}

/** Whether a room tells more of a work: one that is done in others, or the heading above. */
const isOfRooms = (work: Work, joint: string) =>
  (work.isHeading && hasVerb(work.text)) || (joint !== "" && words(work.text).some(namesRoom));

/** Whether rooms follow, and then what is done there */
function isRoomDone([part, ...others]: readonly Part[]): boolean {
  if (!part || hasFigure(part.text) || !/^,|^\s/.test(part.joint)) return false;
  const said = naming(part.text).filter((word) => !isVerb(word));
  const areRooms = said.length > 0 && said.every(namesRoom);
  return areRooms && (hasVerb(part.text) || isRoomDone(others));
}

/** "Im Garten" only tells where. */
const THE_PLACE = new RegExp(
  `^\\s*(?:${form("article")}\\s|l['’]|\\p{L}{4,}[eëi]n (?:bashk|nj[ëe]kohe)\\p{L}*[\\s.]*$)`,
  "iu",
);

const REQUESTED = /^\s*(?:bitte|k[öo]nn\p{L}*) /iu;

/** "Können Sie die abdichten?", "der müsste abgeschlagen werden" */
const THEM = new RegExp(
  [
    "\\s(?:den|das|die|sie|ihn|es) (?:(?:noch|mal|nochmals?|wieder|auch|neu|komplett|ganz|bitte|gleich) )*\\p{Ll}{3,}(?:en|ern|eln)[\\s.]*$",
    "^\\s*(?:[Dd]er|[Dd]ie|[Dd]as|[Ss]ie|[Ee]r|[Ee]s) (?:m[üu](?:ss|ß)|soll|kann|könn|geh[öo]r)\\p{L}*\\s",
  ].join("|"),
  "u",
);
/** "Könnten Sie den entfernen?", "il faudrait les changer" */
const isIt = (text: string) =>
  [text, besidesOften(text).trim()].some(
    (said) =>
      THEM.test(said) || ITS_VERB.test(said) || /^\s*à \p{Ll}{3,}(?:er|ir|re)[\s.]*$/iu.test(said),
  );
const HOW_OFTEN = new RegExp(OFTEN, "iu");
const ITS_VERB =
  /(?<!\p{L})(?:(?:den|das|die|sie|ihn|es|les?|la)\s+\p{Ll}+|me [ei] \p{L}{3,}(?: deri .*)?)[\s.?]*$/u;

/** "Évacuer les pierres et le reconstruire", "on voudrait la rabattre", "wir möchten sie zurückschneiden" */
const TO_IT = new RegExp(
  [
    "^\\s*(?:(?:[Jj]e|[Oo]n|[Nn]ous|[Ii]l|[Vv]ous|[Tt]u|[Pp]ou\\p{Ll}+)[ -].*)?(?:les? |la |l['’])\\p{Ll}{3,}(?:er|ir|re)[\\s.]*$",
    "^\\s*(?:[Ww]ir|[Ii]ch|[Mm]an|[Kk][öa]nn\\p{Ll}*) .*(?:sie|ihn|es) (?:bitte |gern |gerne )?\\p{Ll}{4,}(?:en|rn|ln)[\\s.]*$",
  ].join("|"),
  "u",
);

/** "Malerarbeiten", "peinture" */
const NOUN = /^\p{Lu}|(?:ture|tion|[^n]age|ement)$/u;

/** "On voudrait la rabattre à 2 m", "auf 2 m zurückschneiden" */
const CUT_TO = /(?<=\p{L}) (?:à|auf|n[ëe]) [\d,.]+ ?(?:m|cm)(?:eter|[èe]tres?|etra)?(?!\p{L})/iu;
/** "Neu lackieren": what stands before it. */
function takeVerb(reading: Reading, { joint, last, earlier, next, ...part }: Told): boolean {
  const { works, start } = reading;
  const text = part.text.replace(CUT_TO, "");
  const isOnly = isOnlyVerb(text);
  if (last && !isOnly && TO_IT.test(text) && naming(text).length < 2) {
    last.text += `${joint}${text}`;
    last.details = joined(", ", last.details, CUT_TO.exec(part.text)?.[0].trim());
    last.isAsked ||= says("asks", text);
    return true;
  }
  // "Edhe strehen" only ends like a German verb.
  if (!isOnly && (!isUnknownVerb(text) || /dhe|gjithashtu/i.test(joint))) return false;
  // "2 Rauchmelder und alles weiss streichen, 140 m²"
  // Not "alle 14 Tage mähen"
  const isAll = says("all", besidesOften(text));
  if (isAll && ALL.test(text) && next && loneFigure(next.text)) return false;
  // "Wände: 210 m². Decken: 85 m². Alles spachteln und streichen."
  const isForAll = isAll && !hasMeasure(text);
  const before = /^(?:,|$)/.test(joint) || isClose(joint) ? reading.all : [];
  const named = (reading.above.length > 0 ? reading.above : works.slice(last ? start : 0)).filter(
    (work) => !isTrade(work.text) && (work.isAsked || hasFigure(work.text)),
  );
  const said = isForAll ? named : before;
  reading.all = addToAll(works, said, { text, joint }, !isForAll);
  if (reading.all.length > 0) return true;
  if (last) {
    // "Es zieht durch die Fenster, können Sie die abdichten?"
    if (THEM.test(text) && !removes(text)) {
      last.text += `${joint}${text}`;
      last.isAsked ||= REQUESTED.test(text);
    } else addVerb(works, start, { text, joint });
    return true;
  }
  // "Es regnet am Kamin rein. Bitte abdichten."
  const isNoun = NOUN.test(asWritten(text, naming(text).find(isVerb)) ?? "");
  const isOpen =
    earlier &&
    !isNoun &&
    !earlier.isHeading &&
    (!hasFigure(earlier.text) ||
      isIt(text) ||
      (/(?<!\p{L})bitte(?!\p{L})/iu.test(text) &&
        (!hasVerb(earlier.text) || says("been", earlier.text) || says("fault", earlier.text))));
  if (isOpen) {
    // "Neue Trennwand 12 m². Bitte auch streichen."
    const isMore =
      isBuilt(earlier) && addToAll(works, [earlier], { text, joint }, false).length > 0;
    // "Können Sie das entfernen?"
    const core = besidesOften(text);
    const verbs = says("wish", core) ? naming(core).map((word) => asWritten(core, word)) : [];
    if (verbs.length > 0 && core !== text)
      earlier.details = joined(", ", earlier.details, HOW_OFTEN.exec(text)?.[0]);
    // "Der Rasen ist stark gewachsen. Können Sie ihn mähen?"
    const thing = earlier.text.replace(STATE, "");
    const isTold = isIt(text) && !says("fault", meant(earlier.text)) && !says("worn", earlier.text);
    if (isTold && hasFigure(thing) === hasFigure(earlier.text) && naming(thing).length > 0)
      earlier.text = thing;
    if (!isMore) earlier.text += ` ${verbs.join(" ") || text}`;
    earlier.isAsked = true;
    // What follows is done to it too.
    if (!isMore && isIt(text) && next && isOnlyVerb(next.text))
      reading.start = works.indexOf(earlier);
    return true;
  }
  // "Nettoyage deux fois par semaine et vitres"
  if (besidesOften(text) !== text) return false;
  // "Isoler et repeindre la façade"
  if (!isOnly || !next || !isClose(next.joint) || isOnlyVerb(next.text)) return false;
  // "Isoler et barder le pignon"
  const doing = norm(OWN_FIRST.exec(next.text)?.[1] ?? "");
  const things = naming(next.text).filter((word) => !isVerb(word) && word !== doing);
  // "Ponçage et vitrification du parquet" is one.
  if (serviceIn(`${text} ${things.join(" ")}`) === serviceIn(next.text)) {
    reading.open += `${text}${next.joint}`;
    return true;
  }
  works.push({ text: `${text} ${things.join(" ")}`, isAsked: true, isShared: true });
  return true;
}

export const AND = new RegExp(`(?:${form("and")}|&)\\s*$`, "iu");
export const isOnSurface = (text: string) => isSurface(text.replace(verbIn(text) ?? "", ""));
