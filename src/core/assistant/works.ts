// From the parts of a sentence to the works that it asks for: a part is a work of its own, or tells more of one before.

import { form, says, workOf } from "./lexicon.ts";
import {
  asksForWork,
  carries,
  isCleaning,
  isContextOf,
  isFamily,
  isMaking,
  isRemoval,
  isToGo,
  isVerb,
  meant,
} from "./library/index.ts";
import { countIn, EACH_BEFORE, isClose, multiplied, type Part, type Work } from "./parts.ts";
import { cutPrice } from "./prices.ts";
import { figuresIn, without } from "./quantities.ts";
import {
  asWritten,
  besidesPlaces,
  hasFigure,
  hasMeasure,
  hasVerb,
  isColour,
  isOldOne,
  isOnlyVerb,
  isPlace,
  isRequest,
  isSurface,
  isThing,
  isUnknownVerb,
  loneFigure,
  measureIn,
  namesOne,
  namesPlace,
  namesRoom,
  namesSide,
  namesSurface,
  naming,
  OFFER,
  painted,
  removes,
  scoreOf,
  serviceIn,
  THING,
  withVerb,
} from "./roles.ts";
import { norm, words } from "./text.ts";
import {
  ALL,
  addToAll,
  addVerb,
  isBuilt,
  isStranger,
  lent,
  NEAR,
  sidesIn,
  verbBefore,
  verbBehind,
  verbIn,
} from "./verbs.ts";

/** A sentence while it is read. */
interface Reading {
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
  /** "Alles schleifen": what the verb was for. Another one may follow. */
  all: readonly Work[];
  /** What a verb before its things reaches: "enlever le papier peint et la moquette". */
  leading: string | undefined;
}

/** A part of it, with what stands around. */
interface Said extends Part {
  before: Part | undefined;
  next: Part | undefined;
  /** The work before it, in the same sentence and in any. */
  last: Work | undefined;
  earlier: Work | undefined;
  /** "WC und Lavabo montieren": the verb that reaches it from behind. */
  behind: string | undefined;
}

/** Adds the works of a sentence. */
export function addWorks(
  works: Work[],
  parts: readonly Part[],
  isList: boolean,
  count: number,
): void {
  const heading = works.at(-1);
  const reading: Reading = {
    works,
    start: works.length,
    parts,
    isList,
    open: "",
    count: Math.max(count, countIn(heading?.text ?? "")),
    isEach: false,
    all: [],
    leading: heading?.isHeading ? verbIn(heading.text) : undefined,
  };
  parts.forEach((part, at) => {
    const said = heard(reading, part, at);
    const isOut = isRefused(said.text) && !isSupplied(said);
    const isTaken = isOut || TAKING.some((take) => take(reading, said));
    if (!isTaken) addWork(reading, said);
  });
  const { open } = reading;
  if (open.trim()) works.push({ text: open, isAsked: isToGo(open) });
}

function heard(reading: Reading, part: Part, at: number): Said {
  const { works, parts, start } = reading;
  // "Je 5 m² Boden und 22 m² Wand"
  const each = multiplied(part.text, reading.count, reading.isEach);
  // But "2 Kabel je 25 m" and "22 m² par salle" say nothing of what follows.
  const before = part.text.slice(0, figuresIn(part.text)[0]?.from);
  const isLed = reading.isEach || EACH_BEFORE.test(before);
  reading.isEach = each !== part.text && countIn(before) === 1 && isLed;
  const earlier = works.at(-1);
  const text = painted(oldOne(each, works));
  if (!reading.isEach) reading.count = Math.max(reading.count, countIn(text));
  return {
    ...part,
    text,
    before: parts[at - 1],
    next: parts[at + 1],
    last: works.length > start ? earlier : undefined,
    earlier,
    behind: verbBehind(parts, at),
  };
}

const OLD = new RegExp(`${form("old")}\\p{L}*`, "iu");

/** "Ein neuer Zaun, 20 m. Der alte kann weg." */
function oldOne(text: string, works: readonly Work[]): string {
  if (!isOldOne(text)) return text;
  const earlier = works.findLast((work) => hasFigure(work.text)) ?? works.at(-1);
  const things = earlier?.text.match(/\p{L}+/gu)?.filter((word) => isThing(norm(word)));
  const thing = things?.find((word) => !namesSurface(norm(word))) ?? things?.[0];
  return thing ? text.replace(OLD, `$& ${thing}`) : text;
}

/** "Decken nicht", "keine Türen", "streichen machen wir selbst" */
const isRefused = (text: string) =>
  NOT.test(text) || says("others", text) || THERE.test(text) || isDate(text);

/** "Das Laminat (28 m²) haben wir schon gekauft", "Das WC ist da, bitte montieren": the work is still wanted. */
function isSupplied({ text, next }: Said): boolean {
  const service = serviceIn(text);
  const isLaid = service && ["verlegen", "montieren"].some((verb) => isContextOf(verb, service));
  if (!isLaid || NOT.test(text)) return false;
  const said = words(next?.text);
  const isBought = says("bought", text) && (hasFigure(text) || words(text).some(isMaking));
  return isBought || (said.some(isMaking) && !said.some(isThing));
}

/** "Montage im April" */
function isDate(text: string): boolean {
  const [task = "", ...others] = naming(text);
  return WHEN.test(text) && isMaking(task) && others.length === 0;
}
const WHEN = /\s(?:im|ab|bis|en|d[eè]s|n[eë])\s+\p{L}+[\s.]*$/iu;
/** But "wäre schön" and "merrni me vete" (take it with you) are wishes. */
const THERE = new RegExp(`${form("there")}(?<!schön|me vete)[\\s.]*$`, "iu");
const NOT =
  /^\s*(?:wann kommt|wie lange|combien de temps|keine?n?|pas de|aucune?)\s|^(?:\s*\p{L}+){1,2}\s+(?:nicht|pas|jo)[\s.]*$/iu;

// ---- What tells more of the works before ----

/** Tried in this order. */
const TAKING = [takeFigure, takeSurface, takeRoom, takeVerb];

/** "Das sind etwa 25 m²" */
function takeFigure(reading: Reading, { text, joint, last, next }: Said): boolean {
  const figure = loneFigure(text);
  if (!figure && !isOnlyPrice(text)) return false;
  // The size of the flat was only a guess: "Kemi banese 90 m2, me ngjyros, muret jan 200 m2".
  if (figure && last?.isSum) {
    last.text = `${without(last.text, figuresIn(last.text)[0])} ${figure}`;
    last.isSum = false;
    return true;
  }
  const lacking = reading.works
    .slice(-NEAR)
    .findLast((work) => !figure || lacks(work, figure, work === last));
  if (lacking) {
    lacking.text += ` ${figure ?? text}`;
    lacking.isAsked ||= lacking === last;
  }
  // "Hecke 12 m und 8 m schneiden"
  else if (!(figure && last && AND.test(joint) && addSize(last, figure)))
    reading.open += `${text}${next?.joint ?? ""}`;
  return true;
}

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
  // "Mosaik verlegen, 1 Container"
  if (unit === "Container") return false;
  return figuresIn(text).every(({ kind, unit }) => kind === "count" || unit === "Stk");
}

/** "Boden je 6 m²" of a bathroom that is tiled */
function takeSurface(reading: Reading, { text, joint, last, behind }: Said): boolean {
  const { works, open } = reading;
  if (!isSurface(text)) return false;
  const isIts = behind && serviceIn(withVerb(text, behind));
  const core = isIts ? behind : (topicOf(works, text) ?? behind);
  if (core && hasFigure(text)) {
    // "Wände und Decken 145 m²" below "Maler"
    const isBoth = isOnSurface(open);
    if (isBoth) reading.open = "";
    tell(works, { text: withVerb(isBoth ? open + text : text, core), isAsked: true, core });
    return true;
  }
  // "Peinture de 2 chambres, murs et plafonds, total 150 m²"
  if (!last || !core || words(last.text).some(namesSurface)) return false;
  last.text += `${joint}${text}`;
  return true;
}

/** "Flur 12 m²" */
function takeRoom(reading: Reading, { text, joint, last, next, behind }: Said): boolean {
  // "Flur 9 m² und Bad 6 m² streichen"
  if (!isPlace(text) || (behind && serviceIn(withVerb(text, behind)))) return false;
  const { works } = reading;
  if (!hasFigure(text)) {
    // "Wände streichen, Bad neu", "die Küche soll erneuert werden"
    const isDone = says("new", text) || /erneuer|ersetz|defekt|kaputt/i.test(meant(text));
    if (isDone && says("wet", text) && !/\d/.test(text)) works.push({ text, isAsked: true });
    // "Wohnzimmer streichen 40 m², Flur auch": the user is asked about it.
    else if (says("also", text)) works.push({ text, isAsked: false });
    // "Hecke schneiden, 3 m hoch"
    else if (last && /\d/.test(text)) last.text += `${joint}${text}`;
    return true;
  }
  const general = works.slice(-NEAR).findLast((work) => serviceIn(work.text));
  const told = general && inRoom(general, text, last !== undefined);
  if (told) {
    const isSum = says("home", text) && !isCleaning(told);
    tell(works, { text: told, isAsked: true, isSum });
  } else if (last && !hasFigure(last.text)) last.text += `${joint}${text}`;
  else if (next) reading.open += `${text}${next.joint}`;
  // "9 radiateurs, maison de 150 m²"
  else if (last && !says("home", text)) works.push({ text, isAsked: true });
  return true;
}

/** "Könnten Sie den entfernen?", "il faudrait les changer" */
const IT = /(?<!\p{L})(?:den|das|die|sie|ihn|es|les?|la)\s+\p{Ll}+[\s.]*$/u;

/** "Neu lackieren": what stands before it. */
function takeVerb(reading: Reading, { text, joint, last, earlier, next }: Said): boolean {
  const { works, start } = reading;
  const isOnly = isOnlyVerb(text);
  if (!isOnly && !isUnknownVerb(text)) return false;
  // "2 Rauchmelder und alles weiss streichen, 140 m²"
  if (ALL.test(text) && next && loneFigure(next.text)) return false;
  // "Wände: 210 m². Decken: 85 m². Alles spachteln und streichen."
  const isForAll = says("all", text) && !hasMeasure(text);
  const before = isClose(joint) ? reading.all : [];
  const said = isForAll ? works.slice(last ? start : 0) : before;
  reading.all = addToAll(works, said, { text, joint }, !isForAll);
  if (reading.all.length > 0) return true;
  if (last) {
    addVerb(works, start, { text, joint });
    return true;
  }
  // "Es regnet am Kamin rein. Bitte abdichten."
  const isNoun = /^\p{Lu}/u.test(asWritten(text, naming(text).find(isVerb)) ?? "");
  const isOpen =
    earlier &&
    !isNoun &&
    !earlier.isHeading &&
    (!hasFigure(earlier.text) ||
      IT.test(text) ||
      (/^\s*bitte/iu.test(text) && !hasVerb(earlier.text)));
  if (isOpen) {
    // "Neue Trennwand 12 m². Bitte auch streichen."
    const isMore =
      isBuilt(earlier) && addToAll(works, [earlier], { text, joint }, false).length > 0;
    if (!isMore) earlier.text += ` ${text}`;
    earlier.isAsked = true;
    return true;
  }
  // "Isoler et repeindre la façade"
  if (!isOnly || !next || !isClose(next.joint) || isOnlyVerb(next.text)) return false;
  const things = naming(next.text).filter((word) => !isVerb(word));
  works.push({ text: `${text} ${things.join(" ")}`, isAsked: true, isShared: true });
  return true;
}

// ---- Works of their own ----

function addWork(reading: Reading, said: Said): void {
  const { works, start, isList } = reading;
  const { last, earlier, next, joint } = said;
  const text = reached(reading, said);
  const isEnum = works.length > start + 1;
  if (last && isDetail(text, said, last, isList, isEnum)) {
    last.text += `${joint}${text}`;
    return;
  }
  // "Wände und Decke streichen 60 m²" has one quantity for both.
  if (next && isSide(reading, said) && !hasFigure(text)) {
    reading.open += `${text}${next.joint}`;
    return;
  }
  if (covers(works.slice(start), text)) return;
  if (earlier && countsIt(earlier.text, text)) {
    earlier.text += `, ${text}`;
    return;
  }

  const { open } = reading;
  reading.open = "";
  const areRooms = open !== "" && isPlace(open);
  // "Im Flur 9 m² und in der Küche 11 m² Fliesen"
  const isSecond = areRooms && hasMeasure(open) && hasMeasure(text) && !says("home", open);
  if (isSecond)
    works.push({ text: `${open.slice(0, -joint.length)} ${coreOf(text)}`, isAsked: true });
  // "Der Flur (12 m²) braucht einen neuen Boden, am liebsten Fliesen"
  // But "Boden 30 m² beschichten, Laminat 28 m²" are two.
  const areTwo =
    last !== undefined &&
    ((hasVerb(last.text) && hasVerb(text)) ||
      (hasFigure(text) && naming(last.text).some(isUnknown)));
  const isFloor =
    last !== undefined && !areTwo && !serviceIn(last.text) && isCovered(last.text, text);
  if (last) {
    last.isShared ||= said.isRenewed;
    // "Les boiseries sont à laquer, 6 portes"
    const isSame = text !== said.text && isFamily(serviceIn(last.text), serviceIn(text));
    const isIts = isSame && hasFigure(text) && !hasFigure(last.text) && !addsThing(text, last.text);
    last.isTold ||= isFloor || isIts;
  }
  const size = isFloor && !hasFigure(text) ? ` ${measureIn(last.text)}` : "";
  const isSum = areRooms && !hasFigure(text);
  const whole = (isSum || !areRooms ? open + text : text) + size;
  const isNext = works.some(({ isAsked }) => isAsked);
  const isAsked = isWanted(whole, said, isNext, isList || (isEnum && NOUN.test(text)));
  // "Abdichtung und Platten"
  const isOneMore = last?.isAsked === true && isClose(joint) && isNoun(text);
  works.push({ text: whole, isSum, isAsked: isAsked || isOneMore });
}

/** "Wände" before "Decke streichen", and "peindre les murs" before "les plafonds, 140 m²" */
function isSide({ parts }: Reading, { text, next }: Said): boolean {
  if (!next) return false;
  if (isSurface(text))
    return isClose(next.joint) ? words(next.text).some(namesSurface) : isOnSurface(next.text);
  const behind = parts[parts.indexOf(next) + 1]?.text ?? "";
  const isSized = hasMeasure(next.text) || loneFigure(behind) !== null;
  return isClose(next.joint) && isSized && isSurface(next.text) && isOnSurface(text);
}

const isOnSurface = (text: string) => isSurface(text.replace(verbIn(text) ?? "", ""));

/** The part with the verb and the place that are meant for it too. */
function reached(reading: Reading, said: Said): string {
  const { works, leading } = reading;
  const { last, behind } = said;
  // "Die Decke hat Schimmel, 4 m². Danach neu streichen."
  const isOpen = isOnlyVerb(said.text) && !says("all", said.text);
  const text = `${isOpen ? sidesIn(works) : ""} ${said.text}`.trim();
  const isMore = says("also", text) || (last && hasFigure(text) && !hasFigure(last.text));
  const before = isMore && works.findLast(({ isAsked }) => isAsked);
  // "Küche abbauen und 3 Fenster": new ones.
  const verb = before && !removes(before.text) ? verbIn(before.text) : undefined;
  const full = lent({ ...said, text }, behind, leading ?? verb);
  reading.leading = verbBefore(text) ?? leading;
  const heading = works.findLast((work) => work.isHeading);
  return heading ? placed(full, heading.text) : full;
}

/** "Aménager les combles : isolation 60 m²" */
function placed(text: string, heading: string): string {
  const place = heading
    .match(/\p{L}+/gu)
    ?.find(
      (word) =>
        !serviceIn(word) &&
        !isVerb(norm(word)) &&
        scoreOf(`${text} ${word}`) - scoreOf(text) >= 0.5,
    );
  return place ? `${text} ${place}` : text;
}

/** "Terrasse, mit Betonplatten", but "Fassade dämmen, mit neuem Putz" is two works. */
function isDetail(
  text: string,
  { joint, behind, next }: Said,
  last: Work,
  isList: boolean,
  isEnum: boolean,
): boolean {
  // "5 Innentüren inkl. Zargen", "Innentüren inkl. Zargen 7 Stk"
  const [size] = figuresIn(text);
  const own = serviceIn(last.text);
  const isItsSize = !hasFigure(last.text) && size?.unit === own?.unit;
  const isOfIt =
    /inkl/iu.test(joint) && scoreOf(text) === 0 && !hasVerb(text) && !removes(last.text);
  if (isOfIt && (size ? isItsSize : own && own === serviceIn(`${last.text} ${text}`))) return true;
  // "Ein Zaun, mit einer Gartentür"; "Dielen 48 m² schleifen, oben kommt Kork hinein, 36 m²"
  if (hasFigure(text) || WITH_ONE.test(text) || (next && loneFigure(next.text))) return false;
  const service = serviceIn(`${last.text} ${text}`);
  const isSame = service === serviceIn(last.text);
  if (QUALITY.test(text) && !words(text).some(isVerb) && isSame) return true;
  // "Fichte weiss"
  const said = besidesPlaces(text);
  const isThing = (isEnum && NOUN.test(text)) || namesOne(text) || hasVerb(text) || said.length > 2;
  const isFree = ![behind, isList, isThing, AND.test(joint), says("office", text)].some(Boolean);
  return isFree && (scoreOf(text) === 0 || said.some(isColour));
}
const AND = new RegExp(`(?:${form("and")}|&)\\s*$`, "iu");
const WITH_ONE = new RegExp(`^\\s*${form("with")} (?:${form("one")}|einer)\\s`, "iu");
const QUALITY = new RegExp(`^\\s*${form("quality")}\\s|\\s(?:compris|inclus)e?s?[\\s.]*$`, "iu");
const isNoun = (text: string) => ONE_NOUN.test(text) && naming(text).length === 1;
const ONE_NOUN = new RegExp(`^\\s*(?:${form("article")}\\s+)?\\p{Lu}[\\p{L}-]+[\\s.]*$`, "u");
/** "Glaswand": in a list it is a thing of its own. */
const NOUN = /^\s*\p{Lu}\p{Ll}+[\s.]*$/u;

/** "5 m² Boden und 22 m² Wand, alles fliesen" */
function covers(works: readonly Work[], text: string): boolean {
  const bare = works.filter((work) => isSurface(work.text));
  if (bare.length === 0 || hasFigure(text) || serviceIn(text)?.unit !== "m²") return false;
  // "Boden 7 m², Wände 26 m², Trennwand Glas"
  if (!hasVerb(text) && !says("all", text) && !says("asks", text)) return false;
  // "Murs 95 m², reboucher les trous"
  if (naming(text).some(isUnknown)) return false;
  for (const work of bare) {
    work.text = withVerb(work.text, coreOf(text));
    work.isAsked = true;
  }
  return true;
}

const isUnknown = (word: string) =>
  isStranger(word) && !namesSurface(word) && !namesPlace(word) && !says("anyhow", word);

/** "Fensterreinigung im Haus, 22 Fenster" */
function countsIt(work: string, text: string): boolean {
  const [thing = "", ...others] = naming(text);
  const isDone = hasVerb(work) && !hasFigure(work) && !says("new", text);
  const isIn = (word: string) =>
    word === thing ? isDone : word.length > thing.length + 2 && word.startsWith(thing);
  return thing !== "" && others.length === 0 && hasFigure(text) && words(work).some(isIn);
}

/** Whether a floor gets this covering. */
const isCovered = (floor: string, covering: string) =>
  says("floor", floor) &&
  /^(?:Laminat|Vinyl|Parkett|Teppich|Boden|Fliesen)/.test(serviceIn(covering)?.de ?? "");

// ---- Whether somebody wants it ----

/** The most words of a work that nobody knows. What is longer is talk. */
const MOST_UNKNOWN = 4;

/** What is only named may be talk. */
function isWanted(text: string, said: Said, isNext: boolean, isList: boolean): boolean {
  if (hasFigure(text)) return scoreOf(text) > 0 || removes(text);
  if (asksForWork(text) || isToGo(text)) return true;
  const isKnown = scoreOf(text) >= THING;
  const named = naming(meant(isKnown ? text : text.replace(WHERE, "")));
  const isShort = named.length > 0 && named.length <= MOST_UNKNOWN;
  if (says("fault", meant(text)) && (isKnown || isShort)) return true;
  if (isKnown)
    return (isShort && isRequest(text) && !says("office", text)) || isNamed(text, said, isList);
  const isDone = says("task", text) || named.some((word) => isMaking(word) || isRemoval(word));
  // "Ein Angebot für Spülmaschine anschliessen"
  const wish = isDone ? text.replace(OFFER, "") : text;
  if (!isShort || says("office", wish)) return false;
  if (wish !== text) return true;
  // "Treppe abschleifen"
  if (named.some((word) => isThing(word) || namesSide(word)) && named.some(isVerb)) return true;
  const isIn = said.before !== undefined;
  const isOne = namesOne(text);
  if (isList) return isIn || hasVerb(text);
  if (says("asks", text)) return isDone || isOne || named.some(isThing);
  return isNext && (isDone || (isIn && isRequest(text)) || (isOne && (isIn || MORE.test(text))));
}

/** "Dusche, WC und Lavabo": each a thing of its own, but not in "Fliesen in Bad und WC". */
function isNamed(text: string, { before, next }: Said, isList: boolean): boolean {
  if (isList || [MORE, WITH_ONE].some((sign) => sign.test(text))) return true;
  if (namesOne(text) || says("new", text) || says("asks", text)) return true;
  if (!before && !next) return OFFER.test(text);
  if (next && figuresIn(next.text)[0]?.kind === "count") return true;
  const [thing = "", ...others] = naming(text.replace(WHERE, "").replace(WITH, ""));
  return others.length === 0 && isThing(thing);
}
/** "Edhe interneti ne 4 dhoma" */
const MORE = new RegExp(`^\\s*${form("joint", "also")}\\s`, "iu");
const WHERE = new RegExp(`\\s${form("where")}\\s.*$`, "iu");
const WITH = new RegExp(` ${form("with")} .*`, "iu");

// ---- What is told in parts ----

/** Replaces the works of the same kind that have no quantity: "2 Bäder fliesen, Boden je 6 m²". */
function tell(works: Work[], work: Work): void {
  const service = serviceIn(work.text);
  const sidesOf = (text: string) =>
    (["wall", "ceiling", "floor"] as const).filter((side) => says(side, text));
  const surfaces = sidesOf(work.text);
  for (const general of works.toReversed()) {
    const { unit } = serviceIn(general.text) ?? {};
    if (!unit) continue;
    if (unit !== service?.unit || !isFamily(serviceIn(general.text), service)) break;
    const own = sidesOf(general.text);
    const isOther = own.length > 0 && !own.some((side) => surfaces.includes(side));
    // "50 m² Wohnung streichen, Wände 130 m²"
    const isSized = hasMeasure(general.text) && !HOME.test(general.text);
    general.isTold ||= !isSized && !isOther;
  }
  works.push(work);
}

const HOME = new RegExp(
  `(?:m²|m2|qm)[ -]${form("home")}|${form("home")}\\p{L}* (?:de |mit |von |me )?\\d`,
  "iu",
);

/** The words that a work is known by: "fliesen" in "2 Bäder fliesen" */
function coreOf(text: string): string {
  const service = serviceIn(text);
  const said = text.match(/\p{L}+/gu) ?? [];
  const own = said.filter((word) => service && carries(norm(word), service) && !namesSurface(word));
  return [...new Set(own)].join(" ");
}

const FLOORING = /^(?:Laminat|Vinyl|Parkett|Teppich)/;

/** "Wände je 22 m²" are tiled where the bathroom is, and painted where the rooms are. */
function topicOf(works: readonly Work[], text: string): string | null {
  for (const work of works.toReversed()) {
    const own = coreOf(work.text);
    // "Wandfliesen 22 m², Boden 6 m²"
    const core = workOf(own) || own.replace(/^(?:Wand|Boden)(?=flies|plätt)/, "");
    const service = serviceIn(withVerb(text, core));
    // "Teppichfliesen 60 m², Wände 95 m²": carpet is for no wall.
    const isIts = says("floor", text) || !FLOORING.test(serviceIn(work.text)?.de ?? "");
    if (core && service && words(text).some((word) => isContextOf(word, service)))
      return isIts ? core : null;
  }
  return null;
}

/** "Wände streichen: Küche 20 m², Flur 18 m²", "18 m² Parkett im Zimmer und 12 m² im Büro" */
function inRoom(last: Work, text: string, isSame: boolean): string | null {
  const [figure] = figuresIn(text);
  const own = figuresIn(last.text).find(({ kind, unit }) => kind === "measure" && unit !== "Stk");
  const isRoom = words(text).some(namesRoom);
  if (!figure?.unit || serviceIn(last.text)?.unit !== figure.unit) return null;
  if (own && !(isSame && isRoom)) return null;
  if (!isSame && !isRoom) return `${last.text} ${text.slice(figure.from, figure.to)}`;
  const work = last.core ?? besidesRooms(without(last.text, own));
  return `${naming(work).length > 3 ? coreOf(work) : work} ${text}`;
}
const ROOMS = new RegExp(
  `(?:\\s${form("where")})?(?:\\s(?:der|den|le|la|les|du|des|\\d+))?\\s(\\p{L}+)`,
  "giu",
);
const besidesRooms = (text: string) =>
  text.replace(ROOMS, (said, word) => (namesRoom(norm(word)) ? "" : said));

// ---- The whole message ----

/** Without what is told elsewhere. */
export function settled(works: readonly Work[]): Work[] {
  // From behind: "Rasen vertikutieren, düngen und nachsäen, 220 m²" is one size for all.
  for (const [i, work] of [...works.entries()].toReversed()) compare(work, works[i + 1]);
  // "Für die Badsanierung bitten wir um ein Angebot: Dusche, WC, Lavabo"
  const isWhole = ({ text }: Work) =>
    !hasFigure(text) && /komplett/.test(serviceIn(text)?.de ?? "");
  const parts = works.filter((work) => work.isAsked && !work.isTold && !isWhole(work));
  // "Wir suchen einen Maler" for what follows.
  const isOther = parts.some((work) => !isTrade(work.text));
  return works.filter(
    (work) =>
      !work.isTold && !(parts.length > 1 && isWhole(work)) && !(isOther && isTrade(work.text)),
  );
}

/** "Lampe im Flur, Strahler im Bad": of what is counted, each thing is one more. */
function addsThing(before: string, text: string): boolean {
  const service = serviceIn(text);
  const isNew = (word: string) =>
    service !== null &&
    carries(word, service) &&
    !isVerb(word) &&
    !says("step", word) &&
    !words(before).includes(word);
  return ["Stk", "Std"].includes(service?.unit ?? "") && naming(text).some(isNew);
}

export const isTrade = (text: string) => !hasFigure(text) && says("tradesman", coreOf(text));

function compare(work: Work, next: Work | undefined): void {
  if (!next || hasFigure(work.text)) return;
  const service = serviceIn(work.text);
  const isSame = service !== null && service === serviceIn(next.text);
  if (hasMeasure(next.text)) {
    if (work.isShared) work.text += ` ${measureIn(next.text)}`;
    // "Einen Zaun setzen? Doppelstabmatten, 46 m"
    const isIts = figuresIn(next.text).some(({ unit }) => unit === service?.unit);
    work.isTold ||= isSame && isIts && !hasVerb(next.text) && !words(work.text).some(namesRoom);
  }
  // "Die Treppe ist abgetreten, die Stufen sollen belegt werden", but not "Lampe im Flur, Strahler im Bad"
  else if (!hasFigure(next.text) && isSame && work.isAsked && !work.isTold) {
    const isOneMore = addsThing(work.text, next.text.replace(WITH, ""));
    // What is to be done tells more than what is broken.
    const told = says("fault", meant(work.text)) && next.isAsked ? work : next;
    told.isTold ||= !isOneMore;
  }
}
