// From the parts of a sentence to the works that it asks for: a part is a work of its own, or tells more of one before.

import { isCleaning, isToGo, isVerb } from "../../library/index.ts";
import { form, says } from "../../words/lexicon.ts";
import { cutPrice, hasPrice } from "../../words/prices.ts";
import { figuresIn } from "../../words/quantities.ts";
import { words } from "../../words/text.ts";
import {
  besidesOften,
  hasFigure,
  hasMeasure,
  hasVerb,
  isPlace,
  isRequest,
  isSurface,
  isThing,
  loneFigure,
  namesOne,
  namesRoom,
  naming,
  removes,
  serviceIn,
  thingIn,
  withVerb,
} from "../roles.ts";
import { heard, isNoun } from "./heard.ts";
import { isClose } from "./joints.ts";
import { isOccasion } from "./occasions.ts";
import {
  isByThem,
  isDeclined,
  isForbidden,
  isKeptThing,
  isPaidElsewhere,
  isRefused,
  isSettled,
} from "./refused.ts";
import { countIn } from "./several.ts";
import { addTotal, shareEach, shareHours, shareSize, sizeCeiling } from "./shared.ts";
import { isTotal } from "./sizes.ts";
import { isStain, isStatement } from "./statements.ts";
import { AND } from "./taken/quantity.ts";
import type { Reading, Told } from "./taken/reading.ts";
import { isTaken } from "./taken/taken.ts";
import type { Heard, Part, Work } from "./types.ts";
import { isThereToo, verbIn } from "./verbs.ts";
import { MORE } from "./wanted.ts";
import { addWork } from "./work.ts";

/** What the parts before tell of the next one. */
interface Talk {
  /** They do it themselves, or want none of it. */
  isOurs: boolean;
  /** "Das Haus hat …": what the place has */
  isTelling: boolean;
  /** What is there already */
  there: string;
}

/** Adds the works of a sentence. Gives back what was said in it, without what nobody wants. */
export function addWorks(
  works: Work[],
  written: readonly Part[],
  isList: boolean,
  count: number,
): Heard[] {
  const parts = written.map(asCorrected);
  const reading = begun(works, parts, isList, count);
  const wished: Heard[] = [];
  const talk: Talk = { isOurs: false, isTelling: false, there: "" };
  for (const [at, part] of parts.entries()) {
    if (isTalk(parts, at)) continue;
    const said = heard(reading, part, at);
    // "On a déjà le carrelage et la colle"
    const told = besidesSize(said, parts, at);
    const isOursToo =
      talk.isOurs && isThereToo(said) && !hasVerb(said.text) && !hasFigure(said.text);
    talk.isOurs = isOursToo || isRefused(told) || isWithTheirs(parts, at);
    if (talk.isOurs) {
      // "Streichen Sie die Decke nicht, nur die Wände 60 m²"
      const isOnly = ONLY.test(parts[at + 1]?.text ?? "") && !removes(said.text);
      if (isForbidden(said.text) || isOnly) reading.leading ??= verbIn(said.text);
      if (BY_FIRM.test(said.text)) tellReplaced(works, said.text);
      continue;
    }
    const isOneHad = isOneOfTheirs(said);
    const isToldToo = talk.isTelling && isAmongThem(said, works);
    // "Laminat, das Zimmer hat 32 m², und Sockelleisten": only how large it is
    const isItsSize = said.last?.isAsked === true && !says("home", said.text);
    talk.isTelling = (talk.isTelling && isPlain(said.text)) || (isHad(said.text) && !isItsSize);
    if (isToldToo || isOneHad || isSettled(told)) {
      works.push({ text: said.text, isAsked: false, isThere: true });
      // "Il y a une tache au plafond" may be a wish.
      if (isOneHad && isStain(said.text)) wished.push({ text: said.text, beside: undefined });
      talk.there = thingIn(said.text) ?? "";
      continue;
    }
    wished.push(added(reading, part, said, talk, at));
  }
  end(reading);
  return wished;
}

/** "5 Türen brauchen wir nicht mehr, nur noch 3": three doors */
function asCorrected(part: Part, at: number, parts: readonly Part[]): Part {
  const [, figure] = CORRECTED.exec(part.joint + part.text) ?? [];
  const before = parts[at - 1]?.text ?? "";
  const thing = figure && hasFigure(before) && isDeclined(before) ? thingIn(before) : undefined;
  return thing ? { ...part, text: `${figure} ${thing}` } : part;
}
const CORRECTED =
  /^[\s,]*(?:(?:sondern|nur|noch|jetzt|aber|mais|seulement|plus|que|de|por|vet[ëe]m|ve[çc]) )*(\d[\d.,]*(?: ?(?:m²|m2|qm|m|lfm))?)[\s.]*$/iu;

function begun(works: Work[], parts: readonly Part[], isList: boolean, count: number): Reading {
  const heading = works.at(-1);
  const above = isList ? sidesAbove(works) : [];
  // "12 Fenster ersetzen. Laminat in 3 Zimmern, je 20 m²": of those three
  const each = parts.findIndex(({ text }) => says("each", text));
  const areCounted = parts.slice(0, Math.max(0, each)).some(({ text }) => countIn(text) > 1);
  return {
    works,
    start: works.length,
    parts,
    isList,
    open: "",
    count: areCounted ? count : Math.max(count, countIn(heading?.text ?? "")),
    isEach: false,
    above,
    all: above,
    leading: heading?.isHeading && !WE_REPAIR.test(heading.text) ? verbIn(heading.text) : undefined,
  };
}

/** A price, a person, dirt: it names no work. */
function isTalk(parts: readonly Part[], at: number): boolean {
  const [part, next] = parts.slice(at, at + 2);
  if (!part || part.isAmount) return true;
  // "Wir renovieren unsere Wohnung, 90 m²"
  if (next && !loneFigure(next.text) && isOccasion(part.text)) return true;
  const isSomeone = isSomebody(part.text) && !isByHour(part.text, next?.text);
  // "Die Fenster sind voller Staub, bitte putzen"
  const isDirt = DIRT.test(part.text) && !naming(part.text).some(isThing);
  return isSomeone || isDirt || isPaidElsewhere(part, next);
}

const ONLY = /^\s*(?:nur|lediglich|juste|seulement|uniquement|vet[ëe]m|ve[çc])\s/iu;

const isHad = (text: string) => HAS.test(text) && isStatement(text);
/** "Il y a une chape, un peu fissurée", but not "wir haben eine Hecke, 20 m" */
const isOneOfTheirs = ({ text, next }: Told) =>
  isHad(text) && isOneThing(text) && !hasFigure(next?.text ?? "");

/** "Das Haus hat 145 m², Fussbodenheizung im Erdgeschoss, oben Heizkörper" */
function isAmongThem(said: Told, works: readonly Work[]): boolean {
  // But a balcony is cleaned with it, and "sie hat 85 m², Wände und Decken" tells what is painted.
  const isCleaned = says("balcony", said.text) && works.some(({ text }) => isCleaning(text));
  return isOnlyNamed(said) && !isSurface(said.text) && !isCleaned;
}

/** Adds what a part asks for. Gives back what was said. */
function added(reading: Reading, part: Part, said: Told, talk: Talk, at: number): Heard {
  const { works, start, parts } = reading;
  const count = works.length;
  if (part.isSold) works.push({ text: sold(reading, said), isAsked: true });
  else if (!isTaken(reading, said)) addWork(reading, said);
  const work = works.at(-1);
  // "Die Fenster sind neu, die müssen nur abgedeckt werden"
  const isOwn = works.length > count && work?.isAsked;
  const isOpen = talk.there && !isOwn && !naming(said.text).some(isThing);
  const thing = isOpen ? `${talk.there} ` : "";
  talk.there = "";
  const isFirst = works.length === start || (isPlace(part.text) && !hasFigure(part.text));
  // "3 Zimmer und der Flur, insgesamt 180 m²": it is in the total.
  const isInTotal = parts.slice(at + 1).some(({ text }) => isTotal(text));
  return {
    text: thing + said.text,
    beside: work?.isBeside && work.text === said.text ? work : undefined,
    isMore:
      !isInTotal &&
      ((isFirst && (AND.test(part.joint) || MORE.test(part.text))) || isAmongRooms(parts, at)),
  };
}

/** What only the whole sentence tells: prices and sizes for several works */
function end({ works, start, parts, open }: Reading): void {
  // "12 Büros à 15 m² und ein Flur täglich"
  const isRow = hasFigure(open) && parts.some(({ text }) => besidesOften(text) !== text);
  if (open.trim()) works.push({ text: open, isAsked: isToGo(open) || isRow });
  const found = works.slice(start);
  if (parts.length > 1) addPrice(found, parts.at(-1)?.text ?? "");
  addTotal(found, parts);
  shareSize(found, parts);
  shareEach(found, parts);
  shareHours(found, parts);
  sizeCeiling(found, parts);
}

/** "Nous réparons la maison et il nous faut : 5 portes": new ones */
export const WE_REPAIR =
  /(?<!\p{L})(?:po (?:[ei] )?(?:rregullo|meremeto)j\p{L}*|(?:nous|on|je) r[ée]par(?:ons|e)|(?:wir|ich) reparieren?) /iu;

/** "Küche ersetzen: alte Küche ausbauen …", then "die neue wird von Ikea montiert": only the old one is left to do. */
function tellReplaced(works: readonly Work[], text: string): void {
  const things = naming(text).filter((word) => isThing(word) || says("wet", word));
  const isOfIt = (work: Work) => words(work.text).some((word) => things.includes(word));
  const isGone = works.some((work) => isOfIt(work) && removes(work.text));
  for (const work of works.filter(isOfIt))
    work.isTold ||=
      isGone && !removes(work.text) && !hasFigure(work.text) && REPLACES.test(work.text);
}
const BY_FIRM = /(?<!\p{L})(?:von|durch|par|nga) (?:(?:der|dem|le|la) )?\p{Lu}/u;
const REPLACES = /(?<!\p{L})(?:ersetz|austausch|erneuer|remplac|chang|nd[ëe]?rr)/iu;

/** "Streichen: Küche 300 €, Flur 200 €": a room has the verb of the one before or of the heading. */
function sold({ leading }: Reading, { text, last }: Told): string {
  const verb = isPlace(text) ? (verbIn(last?.text ?? "") ?? leading) : undefined;
  const done = verb ? withVerb(text, verb) : text;
  return serviceIn(done) ? done : text;
}

/** "Kinderzimmer 14 m², Flur, Schlafzimmer 18 m²": the one that nobody measured */
function isAmongRooms(parts: readonly Part[], at: number): boolean {
  const { text = "" } = parts[at] ?? {};
  const isSized = (part: Part | undefined) =>
    part !== undefined && hasMeasure(part.text) && isPlace(part.text);
  return (
    naming(text).length === 1 &&
    naming(text).every(namesRoom) &&
    !hasFigure(text) &&
    isSized(parts[at - 1]) &&
    isSized(parts[at + 1])
  );
}

/** "Mein Mann und ich möchten …", "der Mieter ist raus": nothing is done to them. */
function isSomebody(text: string): boolean {
  const named = naming(text).filter((word) => !isVerb(word));
  const isOne = (word: string) => says("kin", word) || says("people", word);
  return named.length > 0 && named.every(isOne) && !/\d/.test(text);
}

/** "Helfer, 8 Stunden" */
const isByHour = (text: string, next = "") =>
  serviceIn(text)?.unit === "Std" && loneFigure(next) !== null && hasHours(next);
const hasHours = (text: string) =>
  figuresIn(text).some(({ unit }) => unit === "Std" || unit === "Tag");

/** "Il y a beaucoup de poussière", "osht plot pluhur": why it is to be cleaned */
const DIRT = new RegExp(
  `^\\s*(?:(?:(?:es|wir|mir|jetzt|il y|on|aty|nous|(?:${form("article")} )?${form("home")}\\p{L}*) )?(?:hat|gibt|ist|isch|liegt|haben|hend|händ|a|avons|ka|kemi|est|[oa]sht|[ëe]sht[ëe])(?= )|(?:nach|après|pas|seit|depuis) (?:(?:de[mnr]|em|unserem|les?|la|nos|notre) )?\\p{L}+,?| )*\\s*(?:(?:sehr|recht|ziemlich|noch|auch|überall|encore|aussi|partout|edhe) )*(?:(?:viel|voller?|einiges an|beaucoup de|pas mal de|pleine?s? de|shum[ëe]|plot(?: me)?) )?(?:bau)?(?:staub|schmutz|dreck|poussi[èe]re|salet[ée]s?|pluhur|papast[ëe]rti|zhul)(?: \\p{L}+){0,3}[\\s.]*$`,
  "iu",
);

/** "Une chape", but a balcony or a cellar may be cleaned too. */
const isOneThing = (text: string) =>
  says("one", text) && !says("balcony", text) && naming(text).some(isThing);
const HAS = /(?<!\p{L})(?:hat|haben|il y a|elle a|on a|avons|ka|kemi)(?!\p{L})/iu;
const isPlain = (text = "") =>
  // "Fussbodenheizung" only ends like what is done.
  !words(text).some(isVerb) &&
  !isRequest(text) &&
  !hasFigure(text) &&
  !(["wish", "asks", "new", "fault"] as const).some((list) => says(list, text));
/** A thing without a number, a verb or a wish, also behind it */
const isOnlyNamed = ({ text, next, behind }: Told) =>
  !behind && !/\d/.test(text) && naming(text).some(isThing) && [text, next?.text].every(isPlain);

/** "Waschbecken und WC bleiben" */
const STAY = /(?<!\p{L})(?:bleiben|sind|restent|sont|mbe(?:s|t)\p{L}*|jan[ëe])(?!\p{L})/iu;

/** "Fliesen haben wir schon, 18 m², nur verlegen": what is to be done stands behind the size. */
function besidesSize(said: Told, parts: readonly Part[], at: number): Told {
  const isSize = said.next && loneFigure(said.next.text);
  return isSize && parts[at + 2] ? { ...said, next: parts[at + 2] } : said;
}

/** "Toilettenpapier und Seife kaufen wir selbst" */
function isWithTheirs(parts: readonly Part[], at: number): boolean {
  const [{ text } = { text: "" }, next, then] = parts.slice(at, at + 3);
  if (!next || hasVerb(text) || hasFigure(text)) return false;
  const said = { ...next, before: undefined, next: then };
  if (isKeptThing(said)) return true;
  const isWish = says("asks", text) || says("new", text) || namesOne(text);
  // "Waschbecken, Spiegel und WC bleiben"
  if (!isClose(next.joint))
    return !isWish && isNoun(text) && isNoun(next.text) && isWithTheirs(parts, at + 1);
  return (
    !isWish &&
    naming(text).length < 3 &&
    (isByThem(said) || (STAY.test(next.text) && isSettled(said)))
  );
}

/** "2 Zimmer streichen, 16 m² und 20 m², das sind 12 Fr. pro m²": the price is that of both. */
function addPrice(works: readonly Work[], end: string): void {
  const { price, per, rest } = cutPrice(end);
  const isOnly = price !== null && per && !hasFigure(rest) && !naming(rest).some(isThing);
  const last = works.at(-1)?.text ?? "";
  const service = isOnly && hasFigure(last) ? serviceIn(last) : null;
  const alike = works.filter(({ text }) => service !== null && serviceIn(text) === service);
  for (const work of alike.slice(0, -1)) {
    if (!hasPrice(work.text)) work.text += ` ${price} €/${per}`;
  }
}

/** "Wände 90 m², Decken 35 m²: spachteln und streichen" */
function sidesAbove(works: readonly Work[]): readonly Work[] {
  const headings = works.slice(works.findLastIndex(({ isHeading }) => !isHeading) + 1);
  const areSides = headings.every(({ text }) => isSurface(text) && hasMeasure(text));
  return headings.length > 1 && areSides ? headings : [];
}
