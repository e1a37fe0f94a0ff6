// From the parts of a sentence to the works that it asks for: a part is a work of its own, or tells more of one before.

import { joined } from "../base/text.ts";
import { form, says } from "./lexicon.ts";
import {
  carries,
  isCleaning,
  isContextOf,
  isFamily,
  isToGo,
  isVerb,
  meant,
} from "./library/index.ts";
import {
  countIn,
  EACH_BEFORE,
  type Heard,
  isClose,
  multiplied,
  type Part,
  type Work,
} from "./parts.ts";
import { cutPrice } from "./prices.ts";
import { figuresIn, without } from "./quantities.ts";
import { isByThem, isForbidden, isRefused, isSettled } from "./refused.ts";
import {
  asWritten,
  besidesOften,
  besidesPlaces,
  hasFigure,
  hasMeasure,
  hasVerb,
  isColour,
  isOldOne,
  isOnlyVerb,
  isOnWindows,
  isPlace,
  isSameThing,
  isSurface,
  isThing,
  loneFigure,
  measureIn,
  namesOne,
  namesPlace,
  namesRoom,
  namesSide,
  namesSurface,
  naming,
  painted,
  removes,
  scoreOf,
  serviceIn,
  withVerb,
} from "./roles.ts";
import { besidesPlace } from "./sizes.ts";
import {
  AND,
  EACH_VISIT,
  isOnSurface,
  isRegular,
  isTaken,
  type Reading,
  type Told,
} from "./taken.ts";
import { norm, words } from "./text.ts";
import { addsThing, coreOf, isTrade, topicOf } from "./told.ts";
import {
  doingIn,
  isAlso,
  isStranger,
  isThereToo,
  lent,
  sidesIn,
  verbBefore,
  verbBehind,
  verbIn,
} from "./verbs.ts";
import { isState, isWanted, ME_DO, MORE, WHERE, WITH_ONE } from "./wanted.ts";

/** Adds the works of a sentence. Gives back what was said in it, without what nobody wants. */
export function addWorks(
  works: Work[],
  parts: readonly Part[],
  isList: boolean,
  count: number,
): Heard[] {
  const heading = works.at(-1);
  const above = isList ? sidesAbove(works) : [];
  const reading: Reading = {
    works,
    start: works.length,
    parts,
    isList,
    open: "",
    count: Math.max(count, countIn(heading?.text ?? "")),
    isEach: false,
    above,
    all: above,
    leading: heading?.isHeading ? verbIn(heading.text) : undefined,
  };
  const wished: Heard[] = [];
  let isOurs = false;
  let there = "";
  parts.forEach((part, at) => {
    const said = heard(reading, part, at);
    // "On a déjà le carrelage et la colle"
    const isMore = isOurs && isThereToo(said) && !hasVerb(said.text) && !hasFigure(said.text);
    isOurs = isMore || isRefused(said) || isWithTheirs(parts, at);
    if (isOurs) {
      // "Streichen Sie die Decke nicht, nur die Wände 60 m²"
      if (isForbidden(said.text)) reading.leading ??= verbIn(said.text);
      return;
    }
    if (isSettled(said)) {
      works.push({ text: said.text, isAsked: false, isThere: true });
      there = said.text.match(/\p{L}+/gu)?.find((word) => isThing(norm(word))) ?? "";
      return;
    }
    // "Die Fenster sind neu, die müssen nur abgedeckt werden"
    const thing = there && !naming(said.text).some(isThing) ? `${there} ` : "";
    there = "";
    if (!isTaken(reading, said)) addWork(reading, said);
    const work = works.at(-1);
    const beside = work?.isBeside && work.text === said.text ? work : undefined;
    const isFirst =
      works.length === reading.start && (AND.test(part.joint) || MORE.test(part.text));
    wished.push({ text: thing + said.text, beside, isMore: isFirst });
  });
  const { open } = reading;
  // "12 Büros à 15 m² und ein Flur täglich"
  const isRow = hasFigure(open) && parts.some(({ text }) => besidesOften(text) !== text);
  if (open.trim()) works.push({ text: open, isAsked: isToGo(open) || isRow });
  if (parts.length > 1) addPrice(works.slice(reading.start), parts.at(-1)?.text ?? "");
  return wished;
}

/** "Toilettenpapier und Seife kaufen wir selbst" */
function isWithTheirs(parts: readonly Part[], at: number): boolean {
  const [{ text } = { text: "" }, next, then] = parts.slice(at, at + 3);
  if (!next || !isClose(next.joint) || hasVerb(text) || hasFigure(text)) return false;
  const isWish = says("asks", text) || says("new", text) || namesOne(text);
  return !isWish && naming(text).length < 3 && isByThem({ ...next, before: undefined, next: then });
}

/** "2 Zimmer streichen, 16 m² und 20 m², das sind 12 Fr. pro m²": the price is that of both. */
function addPrice(works: readonly Work[], end: string): void {
  const { price, per, rest } = cutPrice(end, 1);
  const isOnly = price !== null && per && !hasFigure(rest) && !naming(rest).some(isThing);
  const last = works.at(-1)?.text ?? "";
  const service = isOnly && hasFigure(last) ? serviceIn(last) : null;
  const alike = works.filter(({ text }) => service !== null && serviceIn(text) === service);
  for (const work of alike.slice(0, -1)) {
    if (cutPrice(work.text, 1).price === null) work.text += ` ${price} €/${per}`;
  }
}

/** "Wände 90 m², Decken 35 m²: spachteln und streichen" */
function sidesAbove(works: readonly Work[]): readonly Work[] {
  const headings = works.slice(works.findLastIndex(({ isHeading }) => !isHeading) + 1);
  const areSides = headings.every(({ text }) => isSurface(text) && hasMeasure(text));
  return headings.length > 1 && areSides ? headings : [];
}

function heard(reading: Reading, part: Part, at: number): Told {
  const { works, parts, start } = reading;
  // "Je 5 m² Boden und 22 m² Wand"
  const isVisit = EACH_VISIT.test(part.text) && hasMeasure(works.at(-1)?.text ?? "");
  const each = isVisit ? part.text : multiplied(part.text, reading.count, reading.isEach);
  // But "2 Kabel je 25 m" and "22 m² par salle" say nothing of what follows.
  const before = part.text.slice(0, figuresIn(part.text)[0]?.from);
  const isLed = reading.isEach || EACH_BEFORE.test(before);
  reading.isEach = each !== part.text && countIn(before) === 1 && isLed;
  const earlier = works.at(-1);
  const last = works.length > start ? earlier : undefined;
  const own = ofNext(ofBoth(inFull(oldOne(each, works), works), last), parts[at + 1]);
  const text = painted(doneAlike(own, works));
  if (!reading.isEach) reading.count = Math.max(reading.count, countIn(text));
  return {
    ...part,
    text,
    before: parts[at - 1],
    next: parts[at + 1],
    last,
    earlier,
    behind: verbBehind(parts, at),
  };
}

/** "Der Wasserhahn tropft. Können Sie den Hahn austauschen?": its short name alone tells nothing. */
function inFull(text: string, works: readonly Work[]): string {
  const [, short = ""] = THAT.exec(text) ?? [];
  if (!short || isThing(norm(short))) return text;
  const isWhole = (word: string) => isThing(norm(word)) && norm(word).endsWith(norm(short));
  const broken = works.filter((work) => says("fault", meant(work.text)));
  const whole = broken.flatMap((work) => work.text.match(/\p{L}+/gu) ?? []).find(isWhole);
  return whole ? text.replace(short, whole) : text;
}
const THAT =
  /(?<!\p{L})(?:den|die|das) (\p{Lu}\p{L}{3,}) (?:\p{Ll}+ )*\p{Ll}+(?:en|ern|eln)(?!\p{L})/u;

/** "Repeindre le salon. Les plafonds sont à refaire aussi": painted as well */
function doneAlike(text: string, works: readonly Work[]): string {
  const side = text.replace(REDONE, "");
  const verb = side !== text && isSurface(side) ? topicOf(works, side) : null;
  return verb ? withVerb(side, verb) : text;
}
const REDONE =
  /(?<=\p{L} )(?:(?:est|sont|serai(?:t|ent)) (?:aussi |également )?à (?:re)?faire|(?:m[üu](?:ss|ß)|soll)\p{L}* (?:auch |noch )?(?:neu )?gemacht werden|duhe[tn] (?:edhe )?me u b[oë]\p{L}*)(?: aussi| également)?(?!\p{L})/iu;

const OLD = new RegExp(`${form("old")}\\p{L}*`, "iu");

const OF = "(?:du |de la |des |de l['’])\\p{L}+";
const OF_ONE = new RegExp(`^\\s*${OF}(?: (?:de|à) \\p{L}+)?[\\s.]*$`, "iu");
const UP_TO_OF = new RegExp(`^.*?(?= ${OF})`, "iu");

/** "Changer les joints de la baignoire et de la douche": nobody wants a new one. "La porte du salon et de la cave" are two. */
function ofBoth(text: string, last: Work | undefined): string {
  const [head = ""] = (OF_ONE.test(text) && UP_TO_OF.exec(last?.text ?? "")) || [];
  const isOne = serviceIn(head)?.unit === "Stk" && words(text).some(namesRoom);
  const areTwo = words(head).some(isThing) && (isOne || words(text).some(isThing));
  return areTwo ? `${without(head, figuresIn(head)[0])} ${text.trim()}` : text;
}

/** "Verputz und Anstrich der Fassade", "suvatimi dhe ngjyrosja e fasadës": both are done to it. */
function ofNext(text: string, next: Part | undefined): string {
  if (!next || !isClose(next.joint) || !isNoun(text) || isOnlyVerb(text)) return text;
  const [, of = "", thing = ""] = OF_THING.exec(next.text) ?? [];
  const whole = `${text} ${/imin?\s*$/u.test(text) ? "i" : of} ${thing}`;
  const service = namesSide(norm(thing)) ? serviceIn(whole) : null;
  // But "Parkett und Anstrich der Wände"
  const isOnIt = service && (isContextOf(norm(thing), service) || carries(norm(thing), service));
  return isOnIt ? whole : text;
}
const OF_THING = /^\s*\p{L}+ (der|des|von|du|de la|de l['’]|e|i) ?(\p{L}+)/iu;

/** "Celui du salon", "das im Bad" */
const THAT_ONE =
  /^\s*(?:(?:et )?(?:celui|celle)(?= (?:du|des?|dans|en|qui) )|(?:das|die|den)(?= (?:im|in der|vom) ))/iu;

/** "Ein neuer Zaun, 20 m. Der alte kann weg.", "le volet de la chambre est bloqué, celui du salon grince" */
function oldOne(text: string, works: readonly Work[]): string {
  const isThat = THAT_ONE.test(text);
  if (!isThat && !isOldOne(text)) return text;
  const thingsOf = ({ text }: Work) =>
    text.match(/[\p{L}-]+/gu)?.filter((word) => words(word).some(isThing)) ?? [];
  const isLoose = (word: string) => !namesSurface(norm(word));
  // "Papier peint, 1 seul mur. Et arracher l'ancien": a wall isn't what was there before.
  const earlier =
    works.findLast((work) => hasFigure(work.text) && thingsOf(work).some(isLoose)) ??
    works.findLast((work) => thingsOf(work).some(isLoose)) ??
    works.at(-1);
  const things = earlier && thingsOf(earlier);
  const thing = things?.find(isLoose) ?? things?.[0];
  if (!thing) return text;
  return isThat
    ? text.replace(
        THAT_ONE,
        (said) => `${/^\s*d/i.test(said) ? said : /celle/i.test(said) ? "la" : "le"} ${thing}`,
      )
    : text.replace(OLD, `$& ${thing}`);
}

function addWork(reading: Reading, said: Told): void {
  const { works, start, isList } = reading;
  const { last, joint } = said;
  const text = reached(reading, said);
  const isEnum = works.length > start + 1;
  if (isOfEarlier(reading, said, text, isEnum)) return;

  const { open } = reading;
  reading.open = "";
  const areRooms = open !== "" && isPlace(open);
  // "Im Flur 9 m² und in der Küche 11 m² Fliesen"
  const [[size], [own]] = [figuresIn(open), figuresIn(text)];
  const areSizes = [size, own].every((it) => it?.kind === "measure") && size?.unit === own?.unit;
  const isSecond = areRooms && areSizes && !says("home", open);
  if (isSecond)
    works.push({ text: `${open.slice(0, -joint.length)} ${coreOf(text)}`, isAsked: true });
  const isSum = areRooms && !hasFigure(text);
  // "Die Hausfassade hübsch machen 180 m² und 3 Türen": the area wasn't that of a room.
  if (areRooms && !isSum && !isSecond) works.push({ text: open, isAsked: false });
  const more = last ? takenOver(last, text, said) : "";
  const whole = (isSum || !areRooms ? open + text : text) + more;
  const isNext = works.some(({ isAsked }) => isAsked);
  const isAsked =
    isRegular(whole) || isWanted(whole, said, isNext, isList || (isEnum && NOUN.test(text)));
  // "Abdichtung und Platten"
  const isOneMore = last?.isAsked === true && isClose(joint) && isNoun(text);
  const work = { text: whole, isSum, isAsked: isAsked || isOneMore };
  // "Déneigement de l'entrée et du parking"
  const isWhere = (word: string) => namesPlace(word) || says("around", word);
  if (
    last &&
    !work.isAsked &&
    isClose(joint) &&
    !hasFigure(whole) &&
    naming(whole).every(isWhere)
  ) {
    last.details = joined(", ", last.details, whole.trim());
    return;
  }
  works.push(isOnWindows(serviceIn(whole)) ? besidesPlace(work) : work);
}

/** Whether it tells more of a work before, or waits for the next one. */
function isOfEarlier(reading: Reading, said: Told, text: string, isEnum: boolean): boolean {
  const { works, start, isList } = reading;
  const { last, earlier, next, joint } = said;
  if (last && isDetail(text, said, last, isList, isEnum)) last.text += `${joint}${text}`;
  // "Ein Einbauschrank, 3 m breit, mit Schiebetüren"
  else if (last && isPartOfPiece(last.text, text))
    last.details = joined(", ", last.details, text.trim());
  // "Wände und Decke streichen 60 m²" has one quantity for both.
  else if (next && isSide(reading, said) && !hasFigure(text) && reading.parts.some(isMeasured))
    reading.open += text + next.joint;
  else if (last && (isOnlyFault(text) || isItsProblem(last.text, text))) {
    last.text += `${joint}${text}`;
    last.isAsked = true;
  } else if (covers(works.slice(start), text)) return true;
  else if (earlier && countsIt(earlier.text, text))
    earlier.text += `, ${text.slice(Math.min(...figuresIn(text).map(({ from }) => from)))}`;
  else return false;
  return true;
}

const isMeasured = ({ text }: Part) => hasMeasure(text);

/** "Das Tor ist breit und klemmt seit dem Winter", but not "le robinet fuit et le WC coule" */
const isOnlyFault = (text: string) =>
  !says("wet", text.replace(WHERE, "")) &&
  besidesPlaces(text).length > 0 &&
  besidesPlaces(text).every((word) => says("fault", word));

/** "Wir haben ein Problem mit dem Waschbecken, das Wasser läuft nicht ab" */
const isItsProblem = (last: string, text: string) =>
  PROBLEM.test(last) && says("fault", meant(text)) && !naming(text).some(isThing);
const PROBLEM = /(?<!\p{L})probl[eè]m\p{L}* (?:mit|avec|me) /iu;

/** Where this tells the work before it anew, that one goes, and its size may be this one's too. */
function takenOver(last: Work, text: string, { text: own, joint, isRenewed, next }: Told): string {
  // "Verputz der Fassade und Anstrich der Fassade, 240 m²": one size for both
  const isOnSame =
    isClose(joint) &&
    !hasFigure(last.text) &&
    naming(text).some((word) => namesSide(word) && words(last.text).includes(word));
  last.isShared ||= isRenewed || isOnSame;
  // "Les boiseries sont à laquer, 6 portes"
  const isSame = text !== own && isFamily(serviceIn(last.text), serviceIn(text));
  const isIts = isSame && hasFigure(text) && !hasFigure(last.text) && !addsThing(text, last.text);
  // "Boden 30 m² beschichten, Laminat 28 m²" are two.
  const areTwo =
    (hasVerb(last.text) && hasVerb(text)) || (hasFigure(text) && naming(last.text).some(isUnknown));
  // "Estrich 36 m², darauf ein Epoxidharz"
  const isOpen = !hasFigure(text) && !(next && loneFigure(next.text));
  if (isOpen && ON_IT.test(text) && hasMeasure(last.text)) return ` ${measureIn(last.text)}`;
  // "Der Flur (12 m²) braucht einen neuen Boden, am liebsten Fliesen"
  const isFloor = !areTwo && !serviceIn(last.text) && isCovered(last.text, text);
  last.isTold ||= isFloor || isIts;
  // "Die Fensterläden streichen, 8 Flügel"
  const isBare = isIts && !words(text).some(isThing);
  const things = isBare ? words(last.text).filter(isThing) : [];
  if (things.length > 0) return ` ${things.map((word) => asWritten(last.text, word)).join(" ")}`;
  return isFloor && !hasFigure(text) ? ` ${measureIn(last.text)}` : "";
}

const ON_IT =
  /(?<!\p{L})(?:dr?auf|darauf|obendrauf|dar[üu]ber|par-dessus|dessus|sip[ëe]r)(?!\p{L})/iu;

/** "Wände" before "Decke streichen", and "peindre les murs" before "les plafonds, 140 m²" */
function isSide({ parts }: Reading, { text, next }: Told): boolean {
  if (!next) return false;
  if (isSurface(text))
    return isClose(next.joint) ? words(next.text).some(namesSurface) : isOnSurface(next.text);
  const behind = parts[parts.indexOf(next) + 1]?.text ?? "";
  const isSized = hasMeasure(next.text) || loneFigure(behind) !== null;
  return isClose(next.joint) && isSized && isSurface(next.text) && isOnSurface(text);
}

/** The part with the verb and the place that are meant for it too. */
function reached(reading: Reading, said: Told): string {
  const { works, leading } = reading;
  const { last, behind } = said;
  // "Wir brauchen einen Elektriker und 3 Lampen montiert"
  if (isTrade(said.text)) return said.text;
  // "Isoler le grenier, 60 m², avec de la ouate"
  if (last?.isAsked && MADE_OF.test(said.text) && !hasFigure(said.text)) return said.text;
  // "Die Decke hat Schimmel, 4 m². Danach neu streichen."
  const isOpen = isOnlyVerb(said.text) && !says("all", said.text);
  const text = `${isOpen ? sidesIn(works) : ""} ${said.text}`.trim();
  // "Fenster reinigen. Und den Boden einmal pro Woche, 90 m²"
  const isCleaned =
    MORE.test(text) &&
    isSurface(besidesOften(text)) &&
    works.some((work) => work.isAsked && isCleaning(work.text));
  // But "nennen Sie uns auch einen Termin"
  // "Je voudrais aussi des robinets": new ones
  const isNew = says("asks", text) && FURTHER.test(text);
  const isMeant =
    isAlso({ ...said, text }) &&
    !isNew &&
    !says("office", text) &&
    !isState(text) &&
    !asksYou(text);
  const isNext = isClose(said.joint.replace(/^,/, "")) && naming(text).some(isThing);
  const isThere =
    (last?.isAsked || hasFigure(last?.text ?? "")) &&
    !hasFigure(text) &&
    !says("been", text) &&
    !says("fault", meant(text)) &&
    (isNext || isThereToo(said));
  const isMore =
    isThere || isCleaned || isMeant || (last && hasFigure(text) && !hasFigure(last.text));
  const before = isMore && works.findLast(({ isAsked }) => isAsked);
  // "Küche abbauen und 3 Fenster": new ones.
  const verb = before && (isThere || !removes(before.text)) ? doingIn(before.text) : undefined;
  const thing = isCleaned ? text.replace(MORE, "") : text;
  // "À refaire : 25 m² et les joints"
  const isOpenVerb = isThere && says("new", verb ?? "");
  const full = lent({ ...said, text: thing }, behind, leading ?? (isOpenVerb ? undefined : verb));
  reading.leading = verbBefore(text) ?? leading;
  const heading = works.findLast((work) => work.isHeading);
  return heading ? placed(full, heading.text) : full;
}

/** "Arbeiten Sie auch samstags?", but not "können Sie auch die Türen?" */
function asksYou(text: string): boolean {
  // "Le sol se décolle aussi"
  if (/(?<!\p{L})(?:se |s['’])\p{L}+(?:e|ent)(?!\p{L})/iu.test(text)) return true;
  const [, de, fr] = YOU.exec(text) ?? [];
  const verb = norm(de ?? fr ?? "");
  return verb !== "" && naming(verb).length > 0 && !isVerb(verb) && !says("task", verb);
}
const YOU = /^\s*(\p{L}+en) (?:sie|ihr)(?!\p{L})|(?<!\p{L})vous (\p{L}+ez)(?!\p{L})/iu;

const MADE_OF = /^\s*(?:mit|aus|ohne|avec|en|sans|pa) /iu;
const FURTHER = new RegExp(`${form("also")} (?:des|${form("one")}|neue?)(?!\\p{L})`, "iu");

/** "Aménager les combles : isolation 60 m²" */
function placed(text: string, heading: string): string {
  const place = heading
    .match(/\p{L}+/gu)
    ?.find(
      (word) =>
        naming(word).length > 0 &&
        !serviceIn(word) &&
        !says("wet", word) &&
        !isVerb(norm(word)) &&
        scoreOf(`${text} ${word}`) - scoreOf(text) >= 0.5,
    );
  return place ? `${text} ${place}` : text;
}

/** "Terrasse, mit Betonplatten", but "Fassade dämmen, mit neuem Putz" is two works. */
function isDetail(
  text: string,
  { joint, behind, next }: Told,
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
  // "Trockenbauwand, doppelt beplankt, 45 m²"
  const isBetween = next && /^,/.test(joint) && figuresIn(loneFigure(next.text) ?? "")[0]?.unit;
  const isIts = own ? own.unit === isBetween : isMaterial(text);
  if (isBetween && isIts && !hasFigure(last.text) && !hasFigure(text))
    return (scoreOf(text) === 0 || isMaterial(text)) && !hasVerb(text) && !namesOne(text);
  // "Ein Zaun, mit einer Gartentür"; "Dielen 48 m² schleifen, oben kommt Kork hinein, 36 m²"
  if (hasFigure(text) || WITH_ONE.test(text) || (next && loneFigure(next.text))) return false;
  const service = serviceIn(`${last.text} ${text}`);
  const isSame = service === serviceIn(last.text);
  const isDone = says("task", text) || ME_DO.test(text) || words(text).some(isVerb);
  if (QUALITY.test(text) && !isDone && isSame) return true;
  // "Fichte weiss"
  const said = besidesPlaces(text);
  const isThing = (isEnum && NOUN.test(text)) || namesOne(text) || hasVerb(text) || said.length > 2;
  const isFree = ![behind, isList, isThing, AND.test(joint), says("office", text)].some(Boolean);
  return isFree && (scoreOf(text) === 0 || said.some(isColour));
}
/** "Fensterbänke, Marmor, 6 Stück" */
const isMaterial = (text: string) => naming(text).every((word) => says("material", word));
/** What a single thing comes with, but not "mit neuem Putz" or "mit einer Gartentür" */
const isPartOfPiece = (piece: string, text: string) =>
  /^St/.test(serviceIn(piece)?.unit ?? "") &&
  QUALITY.test(text) &&
  !hasVerb(piece) &&
  !hasVerb(text) &&
  !hasFigure(text) &&
  !says("new", text) &&
  !WITH_ONE.test(text);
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
  // "Wand 24 m², Boden 6 m², die Decke streichen"
  if (!says("all", text) && words(text).some(namesSurface)) return false;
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

/** "Fensterreinigung im Haus, 22 Fenster", "Fenster putzen. 6 grosse Scheiben", "die Fenster, das sind 4 Stück" */
function countsIt(work: string, text: string): boolean {
  const [thing = "", ...others] = naming(text.replace(WITH_ITS, ""));
  if (thing === "" || others.length > 0 || !hasFigure(text)) return false;
  if (hasFigure(work) || says("new", text)) return false;
  const service = isCleaning(work) ? serviceIn(work) : null;
  const isSame =
    service !== null && service === serviceIn(withVerb(thing, verbIn(work) ?? "reinigen"));
  const isIn = (word: string) =>
    isSameThing(word, thing)
      ? hasVerb(work)
      : word.length > thing.length + 2 && word.startsWith(thing);
  return isSame || says("amounts", text) || words(work).some(isIn);
}

/** "12 Fenster inkl. Rahmen" */
const WITH_ITS = new RegExp(`\\s${form("included", "with")}\\p{L}*\\.?\\s.*$`, "iu");

/** Whether a floor gets this covering. */
const isCovered = (floor: string, covering: string) =>
  says("floor", floor) &&
  /^(?:Laminat|Vinyl|Parkett|Teppich|Boden|Fliesen)/.test(serviceIn(covering)?.de ?? "");
