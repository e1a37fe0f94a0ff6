// What a heading tells of the works below it: the room, what is done there, the size of all.

import { joined } from "../../../base/text.ts";
import {
  isCleaning,
  isContextOf,
  isPainting,
  isRemoval,
  isVerb,
  type LibraryService,
} from "../../library/index.ts";
import { form, says, workOf } from "../../words/lexicon.ts";
import { figuresIn } from "../../words/quantities.ts";
import { isOfRoom } from "../../words/services.ts";
import { norm, words } from "../../words/text.ts";
import { BULLET, MARKS } from "../marks.ts";
import {
  hasFigure,
  hasMeasure,
  hasVerb,
  isOfTalk,
  isOnWindows,
  isPlace,
  isThing,
  measureIn,
  namesDoing,
  namesPlace,
  namesSurface,
  naming,
  scoreOf,
  serviceIn,
  THING,
  withVerb,
} from "../roles.ts";
import { partsOf } from "./parts.ts";
import { isWholeRoom } from "./services.ts";
import { areaOf } from "./sizes.ts";
import { isTrade } from "./told.ts";
import type { Work } from "./types.ts";

/** "Dachrinne: muss neu", "volets : à changer": one sentence. Below "Dachrinne: Ziegel, Blech" it is a heading. */
export function withSubjects(sentences: readonly string[]): string[] {
  const all: string[] = [];
  for (const sentence of sentences) {
    const last = all.at(-1) ?? "";
    const isOfIt = isSubjectOnly(last) && !sentence.startsWith(BULLET) && tellsNoThing(sentence);
    if (isOfIt) all.splice(-1, 1, `${last.replace(/\s*:\s*$/, "")} ${sentence.trimStart()}`);
    else all.push(sentence);
  }
  return all;
}
const isSubjectOnly = (text: string) =>
  /\p{L}\s*:\s*$/u.test(text) &&
  words(text).length <= 3 &&
  (words(text).some(isThing) || isUnknown(text)) &&
  ![SUBJECT, QUALITY].some((label) => label.test(text.replace(MARKS, "").trim())) &&
  !hasFigure(text) &&
  !hasVerb(text) &&
  !isPlace(text);
/** "Malervlies: bitte anschauen": a noun that no list has, but not "Termin:" */
const isUnknown = (text: string) =>
  /^\s*(?:(?:[Dd]er|[Dd]ie|[Dd]as|[Ll]es?|[Ll]a) |[Ll]['’])?\p{L}{5,}\s*:/u.test(text) &&
  naming(text).length > 0 &&
  !naming(text).some(
    (word) =>
      isVerb(word) || isOfTalk(word) || LABEL.test(word) || LABELS.some((list) => says(list, word)),
  );
const LABEL =
  /^(?:kontakt|adress|zugang|zustand|untergrund|haustier|parkpl|hinweis|bemerk|anmerk|beginn|wunsch|datum|notiz|contact|acces|disponib|etat|remarque|debut|lieu|afat|verejtje|fillim|vendi)/;
const LABELS = ["together", "material", "colour"] as const;
const tellsNoThing = (text: string) =>
  words(text).length > 0 &&
  !ANSWERED.test(text) &&
  !hasFigure(text) &&
  !words(text).some((word) => isThing(word) || namesPlace(word) || namesSurface(word));
/** "Türen: nein", "parquet : déjà fait" */
const ANSWERED =
  /^\s*(?:nein|ja|keine?|schon|bereits|nicht|non|oui|aucune?|pas|d[ée]j[àa]|jo|po|tashm[ëe])(?!\p{L})/iu;

/** "Wir suchen einen Schreiner: 7 Zimmertüren, Einbauschrank" */
export function headed(line: string): string[] {
  const [, heading = "", list = ""] = /^(.+:) (.+,.+)$/su.exec(line) ?? [];
  const isOpen = heading && !hasFigure(heading) && (isTrade(heading) || scoreOf(heading) < THING);
  return isOpen && scoreOf(list) >= THING ? [heading, list] : [line];
}

/** "Salle de réunion :", but not "nous aimerions :" */
export function roomIn(heading: string): string {
  const name = heading.slice(0, -1).trim();
  const [first = "", ...others] = words(name.replace(ARTICLE, ""));
  const isRoom = namesPlace(first) || says("wet", first);
  return isRoom && others.length < 4 && !hasMeasure(name) && !hasVerb(name) ? name : "";
}
const ARTICLE = new RegExp(`^\\s*${form("article")}\\s`, "iu");

/** "Kostenvoranschlag Maler:" tells what is done below, "Elektroarbeiten:" that it is. */
export function tradeIn(heading: string): string | undefined {
  const trade = hasFigure(heading) ? undefined : /\p{L}+(?=\s*:$)/u.exec(heading)?.[0];
  if (!trade || !(says("tradesman", trade) || /arbeiten$/.test(trade))) return undefined;
  return workOf(trade) || trade;
}

/** "Malerarbeiten:", "Demontage:", but not "Umbau:" or "Lieferung und Montage:" */
export function doingIn(heading: string): string | undefined {
  const [verb = "", ...others] =
    heading.match(/\p{L}+/gu)?.filter((word) => isVerb(norm(word))) ?? [];
  const doing = workOf(verb) || verb;
  // "Demontage und Entsorgung:"
  const isClear =
    others.every((word) => /^entsorg|évacu/i.test(word)) &&
    !hasFigure(heading) &&
    !/^(?:aus|um)bau(?!en$)/i.test(doing);
  const isOther = isRemoval(norm(doing)) || isCleaning(doing) || isPainting(serviceIn(doing));
  return isClear && (isOther || says("repair", doing)) ? doing : undefined;
}

/** "Bauendreinigung: Böden 90 m²", "nettoyage complet après travaux : sols 90 m²": which cleaning the floors get */
export function cleanedAs(text: string, cleaning: string): string {
  const isFloor = hasMeasure(text) && words(text).some(namesSurface) && !hasVerb(text);
  return isFloor && !isCleaning(text) ? withVerb(text, cleaning) : text;
}
export const cleaningIn = (heading: string): string =>
  joined(
    " ",
    heading.match(/\p{L}+/gu)?.find((word) => isCleaning(word)),
    isCleaning(heading) ? AFTER.exec(heading)?.[0] : undefined,
  );
const AFTER =
  /(?<!\p{L})(?:nach|apr[èe]s|pas|de fin de)(?: (?:de[mrn]|les?|la|unsere[mr]|nos))? \p{L}+/iu;

/** "Hochdruckreinigung:" above "Terrasse 40 m²", but neither "Terrasse:" nor "Gartenpflege:" */
export function taskIn(heading: string): string {
  const task = heading.replace(/\s*:\s*$/, "");
  const service = scoreOf(task) >= THING ? serviceIn(task) : null;
  const isKnown = service ? service.unit !== "pauschal" && !isOfRoom(service) : isCleaning(task);
  return isKnown && naming(task).length < 4 && !hasFigure(task) && !isWhere(task) ? task : "";
}
/** "Hochdruckreinigung" above "- Terrasse 40 m²" is a heading without a colon. */
export function withColons(message: string): string {
  const isDoing = (word: string) => isVerb(word) || namesDoing(word);
  const lines = message.split("\n");
  const isHeading = (line: string, next: string) => {
    const isAbove = next.startsWith(BULLET) && !line.startsWith(BULLET);
    const task = isOutside(next.replace(MARKS, "")) ? taskIn(line.replace(MARKS, "")) : "";
    return task !== "" && (isAbove || naming(task).every(isDoing));
  };
  return lines
    .map((line, at) =>
      isHeading(line, lines[at + 1] ?? "") ? `${line.replace(MARKS, "").trimEnd()}:` : line,
    )
    .join("\n");
}
/** "Terrasse 40 m²", "toit 90 m²" */
export const isOutside = (text: string) =>
  hasMeasure(text) && says("outside", text) && isWhere(text) && !hasVerb(text);
const isWhere = (text: string) =>
  naming(text).every((word) => says("outside", word) || namesPlace(word));

/** What the heading says is done to each thing below it: "Türen, 4 Stück" below "Malerarbeiten:" */
export function doneTo(text: string, doing: string): string {
  const things = words(text).filter((word) => isThing(word) || says("wet", word));
  // "Cuisine 10 m²" below what is done to the tiles is a room.
  const isRoom = hasMeasure(text) && isPlace(text);
  if (things.length === 0 || isRoom || hasVerb(text) || says("new", text)) return text;
  // But "Weissputz" is a work.
  const own = serviceIn(text);
  if (own && !/(?:bau|montier|setz|verleg)en|montage/.test(own.de)) return text;
  const more = withVerb(text, doing);
  const service = serviceIn(more);
  // "Gerüst" below "Malerarbeiten:"
  const isOf = (thing: string) =>
    service !== null && isContextOf(thing, service) && !namesSurface(thing);
  return isPainting(service) && !things.some(isOf) ? text : more;
}

/** "Bad sanieren: Dusche, WC" is told by what follows. */
export function tellHeadings(
  works: readonly Work[],
  found: readonly Work[],
  sentence: string,
): void {
  if (!found.some(({ isAsked }) => isAsked)) return;
  const isTaken = found.some(({ isSum }) => isSum);
  const areRooms = partsOf(sentence).every(({ text }) => hasMeasure(text) && isPlace(text));
  const sizes = areRooms ? areaOf(sentence) : "";
  const isFound = (service: LibraryService) =>
    found.some(({ text }) => serviceIn(text) === service);
  for (const heading of works.filter((work) => work.isHeading)) {
    // "Teppich raus und Laminat verlegen: Zimmer 14 m², Flur 8 m²": both are done in all rooms.
    const service = serviceIn(heading.text);
    if (sizes && service?.unit === "m²" && !hasFigure(heading.text) && !isFound(service)) {
      Object.assign(heading, { text: `${sizes} ${heading.text}`, isSum: true, isTold: false });
      // "Fensterreinigung: Büro 40 m², Flur 50 m²"
      if (isOnWindows(service)) for (const room of found) room.isTold = true;
      continue;
    }
    // "Rénovation d'un escalier de 15 marches : ponçage, vitrification"
    const isThing =
      scoreOf(heading.text) >= THING && !isWholeRoom(heading.text) && !isPlace(heading.text);
    // "2 Hecken schneiden: Thuja 20 m, Liguster 15 m"
    const isMeasured =
      service?.unit === "lfm" &&
      found.every(({ text }) => figuresIn(text).some(({ unit }) => unit === "lfm"));
    const isCounted = figuresIn(heading.text).some(
      ({ unit }) => ["m²", "Std", "Tag"].includes(unit ?? "") || (isThing && !isMeasured),
    );
    // "Une entreprise pour nos bureaux (310 m²) : ménage 3 fois par semaine": cleaned once
    const size = measureIn(heading.text);
    const isCleanedBelow =
      size !== "" &&
      naming(heading.text).some(namesPlace) &&
      scoreOf(heading.text.replace(size, "")) < THING &&
      found.some(
        ({ text, details }) => isCleaning(text) && `${text} ${details ?? ""}`.includes(size),
      );
    heading.isTold ||= isTaken || !isCounted || isCleanedBelow;
  }
}

/** What stands behind it is told by the letter. */
export const SUBJECT = /^(?:betreff|betrifft|objet|sujet|subject|subjekti|tema)\s*:$/iu;

export const QUALITY =
  /^(?:support|finition|teinte|coloris|mati[èe]re|mat[ée]riau|style|untergrund|ausf[üu]hrung|farbton|oberfl[äa]che)\s*:$/iu;
