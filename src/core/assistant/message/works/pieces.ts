// A message in sentences, and what stands in their headings.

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
import { COUNT, figuresIn } from "../../words/quantities.ts";
import { apart, norm, stems, words } from "../../words/text.ts";
import { BULLET, INTRO, MARKS } from "../letter.ts";
import {
  besidesOften,
  hasFigure,
  hasMeasure,
  hasVerb,
  isOfTalk,
  isOnlyVerb,
  isPlace,
  isRequest,
  isThing,
  loneFigure,
  measureIn,
  namesDoing,
  namesPlace,
  namesSurface,
  naming,
  oftenIn,
  scoreOf,
  serviceIn,
  THING,
  withVerb,
} from "../roles.ts";
import { isSmallTalk } from "../talk.ts";
import { isAside } from "./aside.ts";
import { clausesOf } from "./clauses.ts";
import { described, describes, isOfBuilding } from "./described.ts";
import { isBought, withLabour } from "./hours.ts";
import { countIn, type Heard, type Part, partsOf, type Work } from "./parts.ts";
import { withRemovals } from "./replaced.ts";
import { settled } from "./settled.ts";
import { areaOf, carried, inArea, summed } from "./sizes.ts";
import { spread } from "./spread.ts";
import { besidesRooms, isTrade } from "./told.ts";
import { addWorks, WE_REPAIR } from "./works.ts";

/** All that a message may ask for, in its order, and what its parts say. */
export function worksOf(message: string): { works: Work[]; heard: Heard[] } {
  const works: Work[] = [];
  const heard: Heard[] = [];
  /** Below the greeting at the end */
  let isSigned = false;
  /** "Zimmer (14 m²): Laminat verlegen" */
  let area = "";
  /** "Zweimal pro Woche: Böden wischen, Küche putzen" */
  let often = "";
  /** "Salle de réunion : murs 45 m²" */
  let room = "";
  /** "Demontage:" above a list */
  let doing: string | undefined;
  /** What stands below a heading is wanted. */
  let isList = false;
  let isSubject = false;
  let isQuality = false;
  /** "2 Bäder: je 1 Dusche" */
  let count = 1;
  /** "Chambre 1 : parquet 12 m²", then "chambre 2 : idem 11 m²" */
  let before = "";
  let wereSeveral = false;
  const sentences = listed(inOneLine(summed(message)).replace(AND_AGAIN, "\n")).split(SENTENCES);
  const lines = withSubjects(sentences)
    .map(apart)
    .flatMap(clausesOf)
    .filter((clause) => !isSmallTalk(clause))
    .flatMap(headed)
    .flatMap(described);
  const all = spread(lines);
  for (const [at, line] of all.entries()) {
    const written = line.replace(MARKS, "").replace(GREETING, "").trim();
    // "Bad: neuer Boiler. Küche: nur streichen": not the boiler
    const isThere =
      isList && room !== "" && works.some(({ isAsked }) => isAsked) && isVerbFirst(written);
    const isAgain = isSameAgain(written);
    // "Chambre 1 : parquet 12 m², murs 32 m²", then "chambre 2 : idem 11 m²": of which?
    const isOfAll = isAgain && hasFigure(written) && wereSeveral;
    if (isOfAll) area = areaOf(written);
    const sentence: string = isAgain
      ? (isOfAll ? besidesFigures(written) : written).replace(AGAIN, before)
      : isThere
        ? `${room} ${written}`
        : written;
    if (SUBJECT.test(sentence)) {
      isSubject = true;
      continue;
    }
    // "Finition : enduit gratté": how the work is that stands above
    if (QUALITY.test(sentence)) {
      isQuality = true;
      continue;
    }
    const above = isQuality ? works.findLast(({ isAsked }) => isAsked) : undefined;
    isQuality = false;
    if (above) {
      above.details = joined(", ", above.details, sentence.replace(/[\s.]+$/, ""));
      continue;
    }
    const isHeading = sentence.endsWith(":");
    const isBelow = line.startsWith(BULLET) || (isList ? !hasVerb(sentence) : isShort(sentence));
    if (!isHeading && !isBelow) doing = undefined;
    if (describes(sentence, works) || isAside(sentence)) continue;
    if (works.length > 0 && isOfBuilding(sentence)) {
      heard.push({ text: sentence, beside: undefined });
      continue;
    }
    isSigned = !PS.test(sentence) && (isSigned || (works.length > 0 && isClosing(sentence)));
    const start = works.length;
    const trade = tradeIn(sentence);
    if (trade) works.push({ text: trade, isAsked: false, isTold: true });
    // "Schlafzimmer (18 m²):" tells nothing of what stands above it.
    else if (!(isHeading && heard.at(-1)?.isListed && isPlace(sentence) && hasMeasure(sentence))) {
      const own = withLabour(asked(partsOf(sentence.replace(/:$/, ""))), works, all[at + 1]);
      const parts = own.map((part) =>
        doing && !isHeading ? { ...part, text: doneTo(part.text, doing) } : part,
      );
      const said = addWorks(works, parts, isList, count);
      // What follows tells a heading, but not "der Carport braucht ein neues Dach, und wo wir dabei sind:".
      const isOwn = ({ text }: Heard) => !isHeading || hasFigure(text) || says("new", text);
      const others = isHeading ? said.slice(0, -1).filter(isOwn) : said;
      if (!isSubject)
        for (const part of others)
          heard.push({ ...part, isListed: isList || line.startsWith(BULLET), isSigned });
    }

    // "Petra Keller, Leitung" below the greeting is a profession.
    const isOwn = ({ text }: Work) =>
      hasFigure(text) || words(text).some(isVerb) || isRequest(text) || says("asks", text);
    if (isSigned) works.splice(start, works.length, ...works.slice(start).filter(isOwn));
    const found = works.slice(start);
    if (!isHeading && found.length > 0) {
      before = besidesRooms(` ${besidesFigures(sentence)}`).trim();
      wereSeveral = found.length > 1;
    }
    for (const work of found) {
      work.isHeading = isHeading || isSubject;
      work.isIntro = found.length === 1;
      work.isTold ||= line.endsWith(INTRO) || (isSubject && !hasFigure(work.text));
      // "– Objektmanagement –" stands below a name.
      work.isAsked ||= line.startsWith(BULLET) && !isSigned && !isPlace(work.text);
      work.isAsked ||= isBought(work.text);
      if (area) inArea(work, area);
      const isToldThere = hasFigure(work.text) || isAgain;
      if (room && !words(work.text).some(namesPlace) && isToldThere)
        work.details = joined(", ", work.details, room);
      if (often && besidesOften(work.text) === work.text)
        work.details = joined(", ", work.details, often);
    }
    if (isList) tellHeadings(works.slice(0, start), found, sentence);
    if (isHeading || !line.startsWith(BULLET)) room = isHeading ? roomIn(sentence) : "";
    const isRoom = isPlace(sentence) && !loneFigure(sentence);
    if (isHeading || isRoom || !line.startsWith(BULLET))
      area = isHeading || isRoom ? areaOf(sentence) : "";
    if (isHeading || !line.startsWith(BULLET)) often = isHeading ? oftenIn(sentence) : "";
    if (isHeading) doing = WE_REPAIR.test(sentence) ? undefined : doingIn(sentence);
    isList = isHeading || isSubject;
    count = isHeading ? countIn(sentence) : 1;
    isSubject = false;
  }
  const found = withRemovals(carried(settled(works)), message);
  const intros = works.filter(({ isIntro }) => isIntro).map(({ text }) => text.trim());
  return { works: found, heard: heard.filter(({ text }) => !intros.includes(text.trim())) };
}

/** "Dachrinne: muss neu", "volets : à changer": one sentence. Below "Dachrinne: Ziegel, Blech" it is a heading. */
function withSubjects(sentences: readonly string[]): string[] {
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
function headed(line: string): string[] {
  const [, heading = "", list = ""] = /^(.+:) (.+,.+)$/su.exec(line) ?? [];
  const isOpen = heading && !hasFigure(heading) && (isTrade(heading) || scoreOf(heading) < THING);
  return isOpen && scoreOf(list) >= THING ? [heading, list] : [line];
}

const SAME =
  "(?:idem|pareil(?:lement)?|(?:la )?m[êe]me chose|ditt?o|(?:das|die) ?(?:selbe|gleiche)|genau ?so|nj[ëe]soj|e nj[ëe]jta|po ashtu)(?!\\p{L})";
const AGAIN = new RegExp(`(?<!\\p{L})${SAME}(?: (?:auch|aussi|edhe)(?!\\p{L}))?`, "iu");
/** "… und im Kinderzimmer das Gleiche, 14 m²": a sentence of its own */
const AND_AGAIN = new RegExp(
  `(?:,?\\s+(?:und|et|e?dhe|dann)(?: dann| puis)? (?=(?:im|in|dans|n[ëe]) )|, )(?=[^,.;:\\n\\d]{3,30} ${SAME})|(?<=${SAME},? \\d[\\d.,]* ?(?:m²|m2|qm)), `,
  "giu",
);
/** "Même chose pour celle du voisin" */
const THAT_OF = /(?<!\p{L})(?:celles?|celui|ceux)(?!\p{L})/giu;
/** "Idem", "das Gleiche im Schlafzimmer, 14 m²": nothing else stands there. */
function isSameAgain(text: string): boolean {
  const rest = text.replace(AGAIN, "").replace(THAT_OF, " ");
  const isWhere = (word: string) =>
    namesPlace(word) || (["wet", "around"] as const).some((list) => says(list, word));
  return rest !== text && naming(besidesFigures(rest)).every(isWhere);
}
const besidesFigures = (text: string) =>
  figuresIn(text)
    .toSorted((a, b) => b.from - a.from)
    .reduce((rest, { from, to }) => `${rest.slice(0, from)} ${rest.slice(to)}`, text)
    .replace(/(?: (?:da|das|es) sind(?: es)?)?[\s.,:]+$/, "");

const isVerbFirst = (sentence: string) => isOnlyVerb(partsOf(sentence)[0]?.text ?? "");

/** "Salle de réunion :", but not "nous aimerions :" */
function roomIn(heading: string): string {
  const name = heading.slice(0, -1).trim();
  const [first = "", ...others] = words(name.replace(ARTICLE, ""));
  const isRoom = namesPlace(first) || says("wet", first);
  return isRoom && others.length < 4 && !hasMeasure(name) && !hasVerb(name) ? name : "";
}
const ARTICLE = new RegExp(`^\\s*${form("article")}\\s`, "iu");

/** "Kostenvoranschlag Maler:" tells what is done below, "Elektroarbeiten:" that it is. */
function tradeIn(heading: string): string | undefined {
  const trade = hasFigure(heading) ? undefined : /\p{L}+(?=\s*:$)/u.exec(heading)?.[0];
  if (!trade || !(says("tradesman", trade) || /arbeiten$/.test(trade))) return undefined;
  return workOf(trade) || trade;
}

const isShort = (line: string) => words(line).length <= MOST_WORDS && !hasVerb(line);

/** "Malerarbeiten:", "Demontage:", but not "Umbau:" or "Lieferung und Montage:" */
function doingIn(heading: string): string | undefined {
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

/** What the heading says is done to each thing below it: "Türen, 4 Stück" below "Malerarbeiten:" */
function doneTo(text: string, doing: string): string {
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

/** "Vielen Dank für die Badsanierung und die Beratung" asks for nothing. */
function asked(parts: Part[]): Part[] {
  const end = parts.findIndex(({ text }) => isThanks(text));
  if (end < 0) return parts;
  // "Danke für das Angebot, bitte noch 2 Steckdosen dazu"
  const next = parts.findIndex(
    ({ text }, at) => at > end && (hasFigure(text) || PLEASED.test(text)),
  );
  return parts.filter((_, at) => at < end || (next > 0 && at >= next));
}

/** "Bad sanieren: Dusche, WC" is told by what follows. */
function tellHeadings(works: readonly Work[], found: readonly Work[], sentence: string): void {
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
      continue;
    }
    // "Rénovation d'un escalier de 15 marches : ponçage, vitrification"
    const isWhole = /komplett/.test(serviceIn(heading.text)?.de ?? "");
    const isThing = scoreOf(heading.text) >= THING && !isWhole && !isPlace(heading.text);
    // "2 Hecken schneiden: Thuja 20 m, Liguster 15 m"
    const isMeasured =
      service?.unit === "lfm" &&
      found.every(({ text }) => figuresIn(text).some(({ unit }) => unit === "lfm"));
    const isCounted = figuresIn(heading.text).some(
      ({ unit }) => ["m²", "Std"].includes(unit ?? "") || (isThing && !isMeasured),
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

// ---- Lines ----

/** "Zimmer 14 m²", "Flur 5 m²", below each other: one work is meant for all of them. */
function inOneLine(message: string): string {
  const isRoom = (line: string | undefined) => {
    const said = line?.replace(MARKS, "") ?? "";
    const isSized = figuresIn(said).some(({ kind, unit }) => kind === "measure" || unit === "m²");
    return isSized && isPlace(said) && partsOf(said).length === 1;
  };
  return message.split("\n").reduce((text, line, at, lines) => {
    const joint = isRoom(lines[at - 1]) && isRoom(line) ? ", " : "\n";
    return text + (at > 0 ? joint : "") + (joint === ", " ? line.replace(MARKS, "") : line);
  }, "");
}

/** "Dusche", "WC": below each other, or among works, they are a list, also without dashes. */
function listed(message: string): string {
  const lines = message.split("\n").filter((line) => line.trim());
  const end = lines.findIndex((line, at) => at > 0 && isClosing(line));
  let isBelow = false;
  const items = lines.map((line, at) => {
    isBelow = (isBelow && !/[.?!]\s*$/.test(line)) || line.endsWith(INTRO);
    return (end < 0 || at < end) && (isItem(line) || (isBelow && TASK.test(line)));
  });
  const isWork = (at: number) => {
    const line = lines[at] ?? "";
    return items[at] || line.endsWith(INTRO) || hasFigure(line) || isNote(line);
  };
  return lines
    .map((line, at) => (items[at] && (isWork(at - 1) || isWork(at + 1)) ? BULLET + line : line))
    .join("\n");
}

/** "Neues WC, wandhängend" */
const isNote = (line: string) =>
  line.length <= 1.5 * LONGEST_ITEM && !/[.?!,]\s*$/.test(line) && scoreOf(line) >= THING;

/** "Beete pflegen nach Bedarf" */
const TASK = /^\s*\p{Lu}[\p{L}-]+ \p{Ll}{4,}(?:en|ern|eln)(?: \p{L}+){0,4}\s*$/u;

const LONGEST_ITEM = 40;

const MOST_WORDS = 6;
const isTaskOf = (line: string, first: string) =>
  !namesPlace(first) &&
  (scoreOf(first) >= THING || ((isVerb(first) || namesDoing(first)) && scoreOf(line) >= THING));

/** "Wasserhahn Küche", but "Elektro" is a heading. */
function isItem(line: string): boolean {
  if (line.length > LONGEST_ITEM || line.startsWith(BULLET)) return false;
  const said = words(line);
  // "Déneigement de l'allée en hiver"
  const isTask =
    said.length <= MOST_WORDS && !/[.?!,]\s*$/.test(line) && isTaskOf(line, said[0] ?? "");
  const isBare =
    isTask || (said.length < 4 && said.every((word) => isThing(word) || namesPlace(word)));
  return (
    isBare && said.some(isThing) && scoreOf(line) >= THING && serviceIn(line)?.unit !== "pauschal"
  );
}

/** What stands behind it is told by the letter. */
const SUBJECT = /^(?:betreff|betrifft|objet|sujet|subject|subjekti|tema)\s*:$/iu;

const QUALITY =
  /^(?:support|finition|teinte|coloris|mati[èe]re|mat[ée]riau|style|untergrund|ausf[üu]hrung|farbton|oberfl[äa]che)\s*:$/iu;

/** "Hallo Malermeister,", "Grüezi Herr Steiner" on a line of its own */
const GREETING = new RegExp(
  `^\\s*${form("greeting")}(?:(?:\\s+\\p{L}+){0,3}\\s*[,!]|\\s+(?:herr|frau|monsieur|madame|m\\.|mme|zoti|zonja|z\\.)(?:\\s+[\\p{L}-]+){1,2}\\s*$)|^\\s*(?:(?:sehr )?(?:geehrt|lieb|wert)e[rs]?|ch[eè]re?|(?:[ie]|t[ëe]) nderuar) \\p{L}*(?:team|[ée]quipe|ekip)(?: \\p{L}+)?\\s*$|^\\s*o (?:mjesht[ëe]r|usta|shefi?|vlla)(?!\\p{L})`,
  "iu",
);
/** But "merci de passer", "merci de m'envoyer …" and "merci d'enlever aussi le carrelage" are wishes. */
const PLEASE =
  "\\s+d(?:e\\s+|['’]\\s?)(?:(?:nous|me|bien|vouloir|aussi|également|y|le|la|les)\\s+|[lm]['’])*(?!avoir|être|[nv]otre)\\p{L}+(?:er|ir|re)(?!\\p{L})";
const THANKS = new RegExp(
  `^\\s*(?:mit |avec (?:nos |mes )?)?${form("thanks")}(?!${PLEASE}|\\s+(?:gott|dich|euch)(?!\\p{L}))`,
  "iu",
);

/** But "merci pour votre devis : 3 fenêtres" and "danke im Voraus für ein Angebot über 3 Fenster" ask for some. */
const isThanks = (text: string) =>
  THANKS.test(text) &&
  !AWAITED.test(text) &&
  !figuresIn(text).some(({ unit }) => unit) &&
  !/: \d{1,2} \p{L}{3}/u.test(text);

const IN_ADVANCE_OF =
  "(?:im voraus|schon (?:mal|jetzt)|d['’]avance|par avance|(?:q[ëe] )?(?:paraprakisht|p[ëe]rpara))";
const ANY_OFFER =
  "(?:ein(?:e|en)? (?:\\p{L}+ )?(?:angebot|offerte|kostenvoranschlag|preis)|une? (?:\\p{L}+ )?(?:devis|offre|prix)|nj[ëe] (?:ofert|[çc]mim)\\p{L}*)";
/** A work behind an offer that is still to come */
const AWAITED = new RegExp(
  `^[^.;\\n]*(?:${IN_ADVANCE_OF}[^.;\\n]* \\p{L}*(?:angebot|offerte|kostenvoranschlag|devis|offre|ofert\\p{L}*)|(?:für|pour|p[ëe]r) ${ANY_OFFER}) (?:für|über|zu[mr]?|pour|concernant|de|d['’]|p[ëe]r) ?(?!(?:de[mnr]|die|das) (?:\\p{L}+ )?(?:zeit|mühe)|moi|nous|uns|mich|mua|ne(?!\\p{L}))[\\p{L}\\d]`,
  "iu",
);

const PLEASED =
  /(?<!\p{L})(?:bitte|k[öo]nn(?:t?en sie|t?et? ihr|t?est du)|s['’]il (?:vous|te) pla[iî]t|svp|stp|pou[vr]\p{L}*[- ]vous|(?:ju|t[ëe]) lutem)(?!\p{L})/iu;

const isClosing = (text: string) =>
  isThanks(text) && (words(text).length < 5 || IN_ADVANCE.test(text));
/** "Merci d'avance pour votre offre" */
const IN_ADVANCE =
  /^\s*(?:merci (?:d['’]avance|par avance|de votre)|(?:vielen |besten )?dank im voraus)(?!\p{L})/iu;
const PS = /^\s*(?:p\.? ?s|nb|nachtrag)(?!\p{L})/iu;

// ---- Sentences ----

/** Their full stop ends no sentence. */
export const SHORT = stems(`
  z, B, Jg, Bj, ca, inkl, Inkl, exkl, bzw, evtl, ev, ggf, vgl, abzügl, abzugl, max, Max, min, Min, resp, usw, etc, lfd, div, zzgl, Stk, St, Ste, Nr, Str,
  str, Hr, Fam, znj, Znj, Dr, M, Tel, Pos, env, No, rr, i, A, u, a, d, h`).join("|");
/** "Fr. 20", but not "20 Fr." */
const FRANCS = "(?<!\\d\\s?)[Ss]?[Ff]r";

/** "4 Std. Regie", but not "Laub entfernen 4 Std." */
const HOURS = "(?:^|[,;:\\n\u0086]|und|noch|et)\\s*\\d+(?:[.,]\\d+)?\\s?Std";
const END = `(?<!(?<![\\p{L}\\d])(?:${SHORT}|${FRANCS})|${HOURS})[.!?]+\\s+`;

const CLOSING =
  "(?:[Gg]r(?:uss|uß|üsse|üße)|[LlVv][Gg]|[Mm]f[Gg]|[Mm]erci(?: au revoir)?|(?:[Vv]ielen|[Bb]esten|[Hh]erzlichen) [Dd]ank|[Dd]anke|[Ff]lm|[Ff]aleminderit|[Mm]e t[ëe] mira)";

/** "Liebe" before "Grüße" */
const DEAR = "(?:[Ll]ieb|[Vv]iel|[Bb]est|[Ss]chön|[Hh]erzlich|[Ff]reundlich)e[nr]?";

const SENTENCES = new RegExp(
  [
    "\\n",
    ";",
    "[•·]",
    "(?<=^|\\s)[-–*]\\s+",
    `${END}(?=\\p{Lu})`,
    "[.!?]+\\s*$",
    // But "12 Fr. pro m²" is one price.
    `(?<=\\p{L}{2}|\\dh|€|m[²³23]|(?:\\p{L}{2}|m[²³23]?|\\d)\\))${END}(?!(?:pro|je|par|per)\\s)(?=\\p{L}|\\d)`,
    // "Un mur de 4 m sur 2.5. j'ai déjà le papier"
    "(?<=\\d)[.!?]+\\s+(?=(?:j['’]ai|nous|on|ich|wir|kam|kemi)\\s)",
    // "La maison date de 1960. 4 portes"
    "(?<=(?<![\\d.,])(?:19|20)\\d\\d)[.!?]\\s+(?=\\p{L}{2}|\\d)",
    // "Dachrinne 14 m. neue Haustür", but "Zaun 14 m. lang"
    `(?<=\\d ?m)[.!?]\\s+(?=\\p{L}{2}|\\d|a \\p{L})(?!lang|long|${form("dimension")})`,
    // "Zaun 20 m, Preis je Meter 85 €"
    `,\\s+(?=(?:[Pp]reis|[Pp]rix|[ÇçCc]mimi)\\s+(?:je|pro|par|per|au|le)\\s)`,
    // "Das sind zwölf Meter die alten Ziegel müssen runter", as people speak
    `(?<=(?:das (?:sind|w[äa]ren)|[çc]a fait|jan[ëe]?)(?: [\\p{L}\\d.,]+){1,4} ?(?:m[²2]?|qm|meter|quadratmeter|m[èe]tres(?: carr[ée]s)?|metra(?: katror)?|st[üu]ck))\\s+(?=(?:die|der|das|les?|la|il faut|ich|wir) \\p{L}|\\p{L}{4,}[aeië]t (?:(?:e|t[ëe]) \\p{L}+ )?(?:me|duhe[tn]) )`,
    // "Wir wollen den Keller trockenlegen lassen da ist eine Wand feucht"
    "(?<=\\p{Ll}{3,}en lassen)\\s+(?=(?:da|und dann|dann|der|die|das|es) \\p{L}+ )",
    // "Dachrinne neu machen Gruss Horst"
    `(?<!(?<!\\p{L})${DEAR})\\s+(?=(?:${DEAR} )?${CLOSING}(?:\\s+\\p{L}+){0,2}(?:, \\p{L}+)?\\s*$)`,
    // "Noch eine neue Dusche ja meldet euch mal danke"
    `\\s+(?=(?:ja |voilà )?(?:[Mm]elde[tn]|[Rr]uf(?:t|en)?|[Mm]erci de (?:me|nous)|[Jj]u lutem me|[Rr]appelez|[Mm]'?thirr\\p{L}*)[\\s-]\\p{L}+(?:\\s+\\p{L}+){0,5}\\s*$)`,
    "\\s+(?=[Mm]erci de (?:(?:me|nous) (?:r[ae]?ppel|(?:re)?contact|r[ée]pond)|votre (?:r[ée]ponse|retour)))",
    "\\s+(?=(?:(?:voilà|voici) )?(?:mon num[ée]ro|meine? (?:nummer|handy)|numri im)(?!\\p{L}))",
    // "Emporter les déchets verts je suis à Annecy"
    "(?<=\\p{L}{3})\\s+(?=(?:je suis|on est|nous sommes|j['’]habite|on habite|ich wohne|wir wohnen|banoj|banojm[ëe]) (?:à|au|in|n[ëe]) )",
    // "Peindre les murs du salon, idem pour la chambre"
    `,\\s+(?=${SAME})`,
    // "Wandfliesen: 24 m²" is one work.
    `(?<=:)\\s+(?!${COUNT}|${form("about")} \\d)`,
    // "Wir brauchen: 3 Türen", but "Türen: 3 Stück"
    "(?<=(?<!\\p{L})\\p{Ll}+(?:en|t):)\\s+(?=\\S+ (?!Stück|Stunden|Meter)\\p{Lu}\\p{Ll}{3})",
  ].join("|"),
  "gmu",
);
