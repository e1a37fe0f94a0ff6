// All that a message asks for: its sentences, one after another, each with what the heading above it tells.

import { joined } from "../../../base/text.ts";
import { isPainting, isVerb } from "../../library/index.ts";
import { form, says } from "../../words/lexicon.ts";
import { apart, words } from "../../words/text.ts";
import { BULLET, CALLED, INTRO, MARKS, withNumbers } from "../marks.ts";
import {
  besidesOften,
  hasFigure,
  hasMeasure,
  hasVerb,
  isOnlyVerb,
  isPlace,
  isRequest,
  loneFigure,
  namesPlace,
  oftenIn,
  scoreOf,
  serviceIn,
  THING,
  withVerb,
} from "../roles.ts";
import { isSmallTalk } from "../talk.ts";
import { AGAIN, AND_AGAIN, besidesFigures, isSameAgain } from "./again.ts";
import { isAside } from "./aside.ts";
import { carried, inArea } from "./carried.ts";
import { clausesOf } from "./clauses.ts";
import { described, describes, isOfBuilding } from "./described.ts";
import {
  cleanedAs,
  cleaningIn,
  doingIn,
  doneTo,
  headed,
  isOutside,
  QUALITY,
  roomIn,
  SUBJECT,
  taskIn,
  tellHeadings,
  tradeIn,
  withColons,
  withSubjects,
} from "./headings.ts";
import { isBought, withLabour } from "./hours.ts";
import { BILL } from "./left.ts";
import { inOneLine, isShort, listed } from "./lists.ts";
import { partsOf } from "./parts.ts";
import { anyOf } from "./patterns.ts";
import { withRemovals } from "./replaced.ts";
import { addWorks, WE_REPAIR } from "./sentence.ts";
import { SENTENCES } from "./sentences.ts";
import { settled } from "./settled.ts";
import { countIn } from "./several.ts";
import { areaOf } from "./sizes.ts";
import { spread } from "./spread.ts";
import { summed } from "./summed.ts";
import { asked, isClosing } from "./thanks.ts";
import { besidesRooms } from "./told.ts";
import type { Heard, Work } from "./types.ts";

/** What the lines above tell of the next one. */
interface Above {
  /** "Zimmer (14 m²): Laminat verlegen" */
  area: string;
  /** "Zweimal pro Woche: Böden wischen, Küche putzen" */
  often: string;
  /** "Salle de réunion : murs 45 m²" */
  room: string;
  /** "Demontage:" above a list */
  doing: string | undefined;
  /** "Abdichtung:" above "Terrasse 30 m²" */
  task: string;
  /** "Bauendreinigung:" */
  cleaning: string;
  /** "2 Bäder: je 1 Dusche" */
  count: number;
  /** What stands below a heading is wanted. */
  isList: boolean;
  isSubject: boolean;
  isQuality: boolean;
  /** Below the greeting at the end */
  isSigned: boolean;
  /** "Chambre 1 : parquet 12 m²", then "chambre 2 : idem 11 m²" */
  before: string;
  wereSeveral: boolean;
  /** "Variante 1:" */
  isChoice: boolean;
}
const NOTHING: Above = {
  area: "",
  often: "",
  room: "",
  doing: undefined,
  task: "",
  cleaning: "",
  count: 1,
  isList: false,
  isSubject: false,
  isQuality: false,
  isSigned: false,
  before: "",
  wereSeveral: false,
  isChoice: false,
};

interface Line {
  written: string;
  /** Without marks and greeting, and with what the lines above tell of it */
  sentence: string;
  isBullet: boolean;
  /** It introduces what follows. */
  isHeading: boolean;
  isAgain: boolean;
}

/** What was found from the beginning of a message down to one of its lines. */
interface Found {
  works: Work[];
  heard: Heard[];
  subjects: Work[];
  above: Above;
}

/** All that a message may ask for, in its order, and what its parts say. */
export function worksOf(message: string): { works: Work[]; heard: Heard[] } {
  const { works, heard, subjects } = foundIn(linesOf(message));
  // "Betreff: Hecke schneiden", and below it only "können Sie mir ein Angebot machen?"
  const isOnly = !works.some((work) => work.isAsked && !subjects.includes(work));
  for (const work of isOnly ? subjects : [])
    Object.assign(work, { isAsked: isWish(work.text), isTold: false, isIntro: false });
  const found = withRemovals(carried(settled(works)), message);
  const intros = works.filter(({ isIntro }) => isIntro).map(({ text }) => text.trim());
  return { works: found, heard: heard.filter(({ text }) => !intros.includes(text.trim())) };
}

/**
 * Each line is read with all that stands above it. When a letter is edited, it is read again only from the line that
 * changed.
 */
function foundIn(lines: readonly string[]): Found {
  const { lines: old, found: known } = latest;
  // A line may also heed the next one.
  const isSame = (at: number) => lines[at] === old[at] && lines[at + 1] === old[at + 1];
  let same = 0;
  while (same < known.length && isSame(same)) same++;
  known.length = same;
  latest.lines = lines;
  const found = copied(known.at(-1) ?? { works: [], heard: [], subjects: [], above: NOTHING });
  for (let at = same; at < lines.length; at++) {
    const line = lines[at] ?? "";
    const isCalled = line.includes(CALLED);
    const written = isCalled ? withNumbers(line) : line;
    // "Fensterreinigung" below a name is what he lives by.
    if (isCalled && !found.above.isSigned) addCalled(found, written);
    else addLine(found, written, lines[at + 1]);
    known.push(copied(found));
  }
  return found;
}
/** The message that was read last, and what was found down to each of its lines. */
const latest: { lines: readonly string[]; found: Found[] } = { lines: [], found: [] };

/** Later lines change works that were found before. */
function copied({ works, heard, subjects, above }: Found): Found {
  const copies = new Map(works.map((work) => [work, { ...work }]));
  const copyOf = (work: Work) => copies.get(work) ?? work;
  return {
    works: works.map(copyOf),
    heard: heard.map((part) => ({ ...part, beside: part.beside && copyOf(part.beside) })),
    subjects: subjects.map(copyOf),
    above: { ...above },
  };
}

/** "Spachtelarbeiten Q2 7 m²", as the firm calls it: no line before or behind it takes that over. */
function addCalled({ works, heard, above }: Found, name: string): void {
  const text = name.replace(MARKS, "");
  const line = { written: text, sentence: text, isBullet: true, isHeading: false, isAgain: false };
  const work: Work = { text, isAsked: true, isCalled: true };
  works.push(work);
  heard.push({ text, beside: undefined, isListed: true });
  tellAbove(work, line, false, above);
  remember(line, [work], above);
}

function addLine({ works, heard, subjects, above }: Found, written: string, next?: string): void {
  const line = inFull(written, works, above);
  const { sentence } = line;
  if (isLabel(sentence, works, above)) return;
  const isBelow = line.isBullet || (above.isList ? !hasVerb(sentence) : isShort(sentence));
  if (!line.isHeading && !isBelow) above.doing = undefined;
  if (describes(sentence, works) || isAside(sentence)) return;
  if (works.length > 0 && isOfBuilding(sentence)) {
    heard.push({ text: sentence, beside: undefined });
    return;
  }
  above.isSigned =
    !PS.test(sentence) && (above.isSigned || (works.length > 0 && isClosing(sentence)));
  const start = works.length;
  heard.push(...read(line, works, above, next));
  if (above.isSigned) works.push(...works.splice(start).filter(isWishBelowName));
  const found = works.slice(start);
  for (const work of found) tellAbove(work, line, found.length === 1, above);
  if (above.isSubject) subjects.push(...found);
  if (above.isList) tellHeadings(works.slice(0, start), found, sentence);
  remember(line, found, above);
}

function linesOf(message: string): readonly string[] {
  const sentences = listed(inOneLine(summed(withColons(message))).replace(AND_AGAIN, "\n")).split(
    SENTENCES,
  );
  const lines = withSubjects(sentences)
    .map(apart)
    .flatMap(clausesOf)
    .filter((clause) => !isSmallTalk(clause))
    .flatMap(headed)
    .flatMap(described);
  return spread(lines);
}

function inFull(line: string, works: readonly Work[], above: Above): Line {
  const written = line.replace(MARKS, "").replace(GREETING, "").trim();
  // "Bad: neuer Boiler. Küche: nur streichen": not the boiler
  const isThere =
    above.isList &&
    above.room !== "" &&
    works.some(({ isAsked }) => isAsked) &&
    isVerbFirst(written);
  const isAgain = isSameAgain(written);
  // "Chambre 1 : parquet 12 m², murs 32 m²", then "chambre 2 : idem 11 m²": of which?
  const isOfAll = isAgain && hasFigure(written) && above.wereSeveral;
  if (isOfAll) above.area = areaOf(written);
  const again = () => (isOfAll ? besidesFigures(written) : written).replace(AGAIN, above.before);
  const sentence = isAgain ? again() : isThere ? `${above.room} ${written}` : written;
  return {
    written: line,
    sentence,
    isBullet: line.startsWith(BULLET),
    isHeading: sentence.endsWith(":"),
    isAgain,
  };
}

/** "Betreff:", "Finition :" and what stands behind that */
function isLabel(sentence: string, works: readonly Work[], above: Above): boolean {
  if (SUBJECT.test(sentence)) {
    above.isSubject = true;
    return true;
  }
  if (QUALITY.test(sentence)) {
    above.isQuality = true;
    return true;
  }
  // "Finition : enduit gratté": how the work is that stands above
  const work = above.isQuality ? works.findLast(({ isAsked }) => isAsked) : undefined;
  above.isQuality = false;
  if (work) work.details = joined(", ", work.details, sentence.replace(/[\s.]+$/, ""));
  return work !== undefined;
}

/** Adds the works of a line. Gives back what was said in it. */
function read(
  { sentence, isHeading, isBullet }: Line,
  works: Work[],
  { doing, task, cleaning, isList, isSubject, isSigned, count }: Above,
  next: string | undefined,
): Heard[] {
  const trade = tradeIn(sentence);
  if (trade) works.push({ text: trade, isAsked: false, isTold: true });
  if (trade) return [];
  const own = withLabour(asked(partsOf(sentence.replace(/:$/, ""))), works, next);
  // "Malerarbeiten:", "- Wände Salon 40 m²", "- Treppenhaus 60 m²": painted too
  const isNext =
    isBullet && hasFigure(works.at(-1)?.text ?? "") && isPainting(serviceIn(doing ?? ""));
  const done = (text: string) => {
    if (task && isOutside(text)) return withVerb(text, task);
    if (doing && isNext && hasMeasure(text) && isPlace(text)) return withVerb(text, doing);
    const floor = cleaning ? cleanedAs(text, cleaning) : text;
    return doing ? doneTo(floor, doing) : floor;
  };
  const parts = isHeading ? own : own.map((part) => ({ ...part, text: done(part.text) }));
  const said = addWorks(works, parts, isList, count);
  if (isSubject) return [];
  // What follows tells a heading, but not "der Carport braucht ein neues Dach, und wo wir dabei sind:".
  const isOwn = ({ text }: Heard) => !isHeading || hasFigure(text) || says("new", text);
  return (isHeading ? said.slice(0, -1).filter(isOwn) : said).map((part) => ({
    ...part,
    isListed: isList || isBullet,
    isSigned,
  }));
}

/** "Betreff: Heckenschnitt", but not "Rechnung Heckenschnitt" */
const isWish = (subject: string) => scoreOf(subject) >= THING && !BILL.test(subject);

/** "Petra Keller, Leitung" below the greeting is a profession. */
const isWishBelowName = ({ text }: Work) =>
  hasFigure(text) || words(text).some(isVerb) || isRequest(text) || says("asks", text);

function tellAbove(work: Work, line: Line, isOnly: boolean, above: Above): void {
  const { area, room, often, isSubject, isSigned } = above;
  work.isHeading = line.isHeading || isSubject;
  work.isIntro = isOnly;
  if (above.isList || line.isBullet) work.isListed = true;
  work.isTold ||= line.written.endsWith(INTRO) || (isSubject && !hasFigure(work.text));
  // "– Objektmanagement –" stands below a name.
  work.isAsked ||= line.isBullet && !isSigned && !isPlace(work.text);
  work.isAsked ||= isBought(work.text);
  work.isOpen ||= above.isChoice;
  if (area) inArea(work, area);
  // "Im Büro dasselbe, 11 m²", but beside walls nobody knows which of them.
  if (line.isAgain && !says("wall", line.sentence)) work.isSum = false;
  const isToldThere = hasFigure(work.text) || line.isAgain;
  if (room && !words(work.text).some(namesPlace) && isToldThere)
    work.details = joined(", ", work.details, room);
  if (often && besidesOften(work.text) === work.text)
    work.details = joined(", ", work.details, often);
}

function remember(
  { sentence, isHeading, isBullet }: Line,
  found: readonly Work[],
  above: Above,
): void {
  if (!isHeading && found.length > 0) {
    above.before = besidesRooms(` ${besidesFigures(sentence)}`).trim();
    above.wereSeveral = found.length > 1;
  }
  const isRoom = isPlace(sentence) && !loneFigure(sentence);
  if (isHeading || isRoom || !isBullet) above.area = isHeading || isRoom ? areaOf(sentence) : "";
  if (isHeading || !isBullet) {
    above.room = isHeading ? roomIn(sentence) : "";
    above.often = isHeading ? oftenIn(sentence) : "";
  }
  if (isHeading) above.doing = WE_REPAIR.test(sentence) ? undefined : doingIn(sentence);
  if (isHeading || !isBullet) above.task = isHeading ? taskIn(sentence) : "";
  if (isHeading || !isBullet) above.cleaning = isHeading ? cleaningIn(sentence) : "";
  above.isList = isHeading || above.isSubject;
  above.isChoice = isHeading && says("choice", sentence);
  above.count = isHeading ? countIn(sentence) : 1;
  above.isSubject = false;
}

const isVerbFirst = (sentence: string) => isOnlyVerb(partsOf(sentence)[0]?.text ?? "");

const GREETING = anyOf(
  // "Hallo Maler-Meister,"
  `^\\s*${form("greeting")}(?:\\s+[\\p{L}-]+){0,3}\\s*[,!]`,
  // "Grüezi Herr Steiner" on a line of its own
  `^\\s*${form("greeting")}\\s+(?:herr|frau|monsieur|madame|m\\.|mme|zoti|zonja|z\\.)(?:\\s+[\\p{L}-]+){1,2}\\s*$`,
  // "Sehr geehrter Herr Lorenz"
  "^\\s*(?:(?:sehr )?geehrte[rns]?|ch[eè]re?s?(?= m)|(?:[ie]|t[ëe]) nderuar\\p{L}*)(?:(?: [\\p{L}.-]+){1,6}\\s*[,!]|(?: [\\p{L}.-]+){1,3}\\s*$)",
  // "Hallo liebes Malerteam", "chère équipe de peinture"
  `^\\s*(?:(?:${form("greeting")}|(?:sehr )?(?:geehrt|wert)e[rs]?|ch[eè]re?|(?:[ie]|t[ëe]) nderuar)\\s+)+(?:l['’])?(?:[\\p{L}-]+\\s)?[\\p{L}-]*(?:team|[ée]quipe|ekip\\p{L}?)(?:\\s(?:(?:d[eu]|[ei]|vo[nm])\\s)?[\\p{L}-]+)?\\s*(?:[,!]|$)`,
  "^\\s*o (?:mjesht[ëe]r|usta|shefi?|vlla)(?!\\p{L})",
);
const PS = /^\s*(?:p\.? ?s|nb|nachtrag)(?!\p{L})/iu;
