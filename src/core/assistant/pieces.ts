// A message in sentences, and what stands in their headings.

import { joined } from "../base/text.ts";
import { BULLET, INTRO, MARKS } from "./letter.ts";
import { form, says, workOf } from "./lexicon.ts";
import { isFamily, meant } from "./library/index.ts";
import { countIn, LISTED, type Part, partsOf, type Work } from "./parts.ts";
import { COUNT, figuresIn, unitNamed, WHOLE } from "./quantities.ts";
import {
  hasFigure,
  hasVerb,
  isOnWalls,
  isPlace,
  isThing,
  loneFigure,
  measureIn,
  namesPlace,
  scoreOf,
  serviceIn,
  THING,
} from "./roles.ts";
import { folded, stems, words } from "./text.ts";
import { addWorks, isTrade, settled } from "./works.ts";

/** All that a message may ask for, in its order. */
export function worksOf(message: string): Work[] {
  const works: Work[] = [];
  /** "Zimmer (14 m²): Laminat verlegen" */
  let area = "";
  /** What stands below a heading is wanted. */
  let isList = false;
  let isSubject = false;
  /** "2 Bäder: je 1 Dusche" */
  let count = 1;
  for (const line of listed(summed(message)).split(SENTENCES).flatMap(headed).flatMap(described)) {
    const sentence = line.replace(MARKS, "").replace(GREETING, "").trim();
    if (SUBJECT.test(sentence)) {
      isSubject = true;
      continue;
    }
    const isHeading = sentence.endsWith(":");
    if (describes(sentence, works)) continue;
    const start = works.length;
    const trade = tradeIn(sentence);
    if (trade) works.push({ text: trade, isAsked: false, isTold: true });
    else addWorks(works, asked(partsOf(sentence.replace(/:$/, ""))), isList, count);

    const found = works.slice(start);
    for (const work of found) {
      work.isHeading = isHeading || isSubject;
      work.isTold ||= line.endsWith(INTRO) || (isSubject && !hasFigure(work.text));
      work.isAsked ||= line.startsWith(BULLET) && !isPlace(work.text);
      if (area) inArea(work, area);
    }
    if (isList) tellHeadings(works.slice(0, start), found);
    const isRoom = isPlace(sentence) && !loneFigure(sentence);
    area = isHeading || isRoom ? areaOf(sentence) : "";
    isList = isHeading || isSubject;
    count = isHeading ? countIn(sentence) : 1;
    isSubject = false;
  }
  return settled(works);
}

/** "Wir suchen einen Schreiner: 7 Zimmertüren, Einbauschrank" */
function headed(line: string): string[] {
  const [, heading = "", list = ""] = /^(.+:) (.+,.+)$/su.exec(line) ?? [];
  const isOpen = heading && !hasFigure(heading) && (isTrade(heading) || scoreOf(heading) < THING);
  return isOpen && scoreOf(list) >= THING ? [heading, list] : [line];
}

/** "Kostenvoranschlag Maler:" tells what is done below, "Elektroarbeiten:" that it is. */
function tradeIn(heading: string): string | undefined {
  const trade = hasFigure(heading) ? undefined : /\p{L}+(?=\s*:$)/u.exec(heading)?.[0];
  if (!trade || !(says("tradesman", trade) || /arbeiten$/.test(trade))) return undefined;
  return workOf(trade) || trade;
}

/** "Vielen Dank für die Badsanierung und die Beratung" asks for nothing. */
function asked(parts: Part[]): Part[] {
  const end = parts.findIndex(({ text }) => isThanks(text));
  return end < 0 ? parts : parts.slice(0, end);
}

// ---- How some of them are ----

/** "Vier Fenster sind", but not "deux sont à repeindre" */
const SOME = `${COUNT}\\d?\\s+(?:(\\p{L}+)\\s+)?(?:sind|haben|messen|sont|font|mesurent|ont|jane?|kane?)\\s+(?!(?:zu|a|per t)\\s)`;
const OF_SOME = new RegExp(`^\\s*${SOME}`, "u");
const THEN_SOME = new RegExp(`,\\s+(?=${SOME})`, "u");
const isOfSome = (text: string) => OF_SOME.test(folded(text));

/** "Vier Fenster sind 120 x 140 cm, zwei sind kleiner" asks for nothing, "zwei sind undicht" does. */
const isDescription = (text: string) =>
  isOfSome(text) &&
  text.split(LISTED).every((part) => isOfSome(part) || scoreOf(part) < THING) &&
  !says("fault", meant(text)) &&
  !hasVerb(text);

/** "6 Fenster, vier sind 120 x 140 cm" is read as two sentences. */
function described(line: string): string[] {
  const { index, 0: joint = "" } = THEN_SOME.exec(folded(line)) ?? { index: 0 };
  const [whole, some] = [line.slice(0, index), line.slice(index + joint.length)];
  return hasFigure(whole) && !isOfSome(whole) && isDescription(some) ? [whole, some] : [line];
}

/** Four of six windows that were named before are no more windows: how they are stands with those. */
function describes(sentence: string, works: readonly Work[]): boolean {
  if (!isDescription(sentence)) return false;
  const [, thing = ""] = OF_SOME.exec(folded(sentence)) ?? [];
  const counts = sentence.split(LISTED).filter(isOfSome).map(countIn);
  const count = counts.reduce((sum, some) => sum + some, 0);
  const whole = works.findLast(({ text }) => {
    const [figure] = figuresIn(text);
    const isCounted = figure?.kind === "count" || figure?.unit === "Stk";
    const isIts = !serviceIn(thing) || isFamily(serviceIn(thing), serviceIn(text));
    return isCounted && isIts && figure.qty >= count;
  });
  if (whole) whole.details = joined(", ", whole.details, sentence.replace(/[\s.]+$/, ""));
  return whole !== undefined;
}

// ---- The size of a room ----

const NUMBER = `${WHOLE}(?:[.,]\\d+)?`;
const MORE = `(?:,|\\s${form("and")}|\\s?[+&])\\s+${NUMBER}\\s?\\1(?!\\p{L})`;
/** What ends a row of two: "2 Zimmer (13 m², 17 m²)", but not "Laminat 13 m², 17 m² Parkett" */
const END_OF_TWO = "(?=\\s*(?:[).:;!?]|,(?!\\s*\\d)|$))";
/** "12 m², 14 m² et 10 m² au sol", "3 Hecken (12 m, 8 m und 15 m)" */
const SIZES = new RegExp(
  `(?<![\\p{L}\\d.,'’]|\\d |[x×*] ?)${NUMBER}\\s?(m²|m2|qm|m)(?:(?:${MORE}){2,}(?: au sol)?|(?<![\\d\\s]m)${MORE}${END_OF_TWO})`,
  "gimu",
);

/** "20 m² an der Wand und acht am Boden" */
const WHERE = `\\s${form("where")}\\s`;
const ALIKE = new RegExp(
  `(?:m2|m²|qm|quadratmeter|metres? carres?|metra? katrore?)${WHERE}(?:\\p{L}+\\s){0,2}?\\p{L}+(?:,|\\s${form("and")})\\s(?:\\d+(?:[.,]\\d+)?|${COUNT})(?=${WHERE})`,
  "u",
);

/** A number without a unit has that of the one before. */
function withUnits(message: string): string {
  const { index, 0: said = "" } = ALIKE.exec(folded(message)) ?? { index: -1 };
  const end = index + said.length;
  return index < 0 ? message : withUnits(`${message.slice(0, end)} m²${message.slice(end)}`);
}

/** The sizes of several rooms are one. */
const summed = (message: string) =>
  withUnits(message)
    .replace(ROW, paired)
    .replace(SIZES, (sizes, unit) => sumOf(sizes, unit));

const ROW = /^([^:\n\d]+?) ?: (\d[^:\n]+)$/gmu;

/** "Wände und Decke streichen: 45 m² und 18 m²": each thing has its own. */
function paired(line: string, heading: string, row: string): string {
  const [things, sizes] = [partsOf(heading), row.split(LISTED)];
  const isEach = things.length === sizes.length && sizes.every(loneFigure);
  return isEach
    ? things.map(({ text, joint }, at) => `${joint}${text} ${sizes[at]}`).join("")
    : line;
}

/** "Küche 12 m², Bad 8 m²: Boden fliesen" */
function areaOf(rooms: string): string {
  const areas = figuresIn(rooms).filter(({ unit }) => unit === "m²");
  return areas.length > 1 ? sumOf(rooms, "m²") : measureIn(rooms);
}

function sumOf(sizes: string, unit: string): string {
  const figures = figuresIn(sizes).filter((figure) => figure.unit === unitNamed(unit));
  const sum = figures.reduce((total, { qty }) => total + qty, 0);
  return `${sum.toFixed(2).replace(".", ",")} ${unit}`;
}

/** It is proposed for what is done to its floor and ceiling. */
function inArea(work: Work, area: string): void {
  const service = serviceIn(work.text);
  if (hasFigure(work.text) || service?.unit !== "m²" || isOnWalls(service)) return;
  work.text = `${area} ${work.text}`;
  work.isSum = true;
}

/** "Bad sanieren: Dusche, WC" is told by what follows. */
function tellHeadings(works: readonly Work[], found: readonly Work[]): void {
  if (!found.some(({ isAsked }) => isAsked)) return;
  const isTaken = found.some(({ isSum }) => isSum);
  for (const heading of works.filter((work) => work.isHeading)) {
    // "Rénovation d'un escalier de 15 marches : ponçage, vitrification"
    const isWhole = /komplett/.test(serviceIn(heading.text)?.de ?? "");
    const isThing = scoreOf(heading.text) >= THING && !isWhole && !isPlace(heading.text);
    const isCounted = figuresIn(heading.text).some(
      ({ unit }) => ["m²", "Std"].includes(unit ?? "") || isThing,
    );
    heading.isTold ||= isTaken || !isCounted;
  }
}

// ---- Lines ----

/** "Dusche", "WC": below each other, or among works, they are a list, also without dashes. */
function listed(message: string): string {
  const lines = message.split("\n").filter((line) => line.trim());
  const end = lines.findIndex((line, at) => at > 0 && isThanks(line) && words(line).length < 4);
  const items = lines.map((line, at) => (end < 0 || at < end) && isItem(line));
  const isWork = (at: number) => {
    const line = lines[at] ?? "";
    return items[at] || line.endsWith(INTRO) || hasFigure(line);
  };
  return lines
    .map((line, at) => (items[at] && (isWork(at - 1) || isWork(at + 1)) ? BULLET + line : line))
    .join("\n");
}

const LONGEST_ITEM = 40;

/** "Wasserhahn Küche", but "Elektro" is a heading. */
function isItem(line: string): boolean {
  if (line.length > LONGEST_ITEM || line.startsWith(BULLET)) return false;
  const said = words(line);
  const isBare = said.length < 4 && said.every((word) => isThing(word) || namesPlace(word));
  return (
    isBare && said.some(isThing) && scoreOf(line) >= THING && serviceIn(line)?.unit !== "pauschal"
  );
}

/** What stands behind it is told by the letter. */
const SUBJECT = /^(?:betreff|betrifft|objet|sujet|subject|subjekti|tema)\s*:$/iu;

/** "Hallo Malermeister," */
const GREETING = new RegExp(`^\\s*${form("greeting")}(?:\\s+\\p{L}+){0,3}\\s*[,!]`, "iu");
/** But "merci de passer" and "merci d'enlever aussi le carrelage" are wishes. */
const PLEASE =
  "\\s+d(?:e\\s+|['’]\\s?)(?:(?:nous|me|bien|vouloir|aussi|également|y|le|la|les)\\s+|l['’])*(?!avoir|être)\\p{L}+(?:er|ir|re)(?!\\p{L})";
const THANKS = new RegExp(`^\\s*(?:mit |avec (?:nos |mes )?)?${form("thanks")}(?!${PLEASE})`, "iu");

/** But "merci pour votre devis : 3 fenêtres" asks for some. */
const isThanks = (text: string) =>
  THANKS.test(text) &&
  !figuresIn(text).some(({ unit }) => unit) &&
  !/: \d{1,2} \p{L}{3}/u.test(text);

// ---- Sentences ----

/** Their full stop ends no sentence. */
const SHORT = stems(`
  z, B, ca, inkl, Inkl, exkl, bzw, evtl, ev, ggf, vgl, max, min, resp, usw, etc, lfd, div, zzgl, Stk, St, Ste, Nr, Str,
  str, Hr, Fr, fr, SFr, Sfr, sfr, Fam, Dr, M, Tel, Pos, env, No, rr, i, A, u, a, d, h`).join("|");

/** "4 Std. Regie", but not "Laub entfernen 4 Std." */
const HOURS = "(?:^|[,;:\\n\ue001]|und|noch|et)\\s*\\d+(?:[.,]\\d+)?\\s?Std";
const END = `(?<!(?<!\\p{L})(?:${SHORT})|${HOURS})[.!?]+\\s+`;

const CLOSING =
  "(?:[Gg]r(?:uss|uß|üsse|üße)|[Ll][Gg]|[Mm]f[Gg]|[Mm]erci|[Dd]anke|[Ff]lm|[Ff]aleminderit)";

const SENTENCES = new RegExp(
  [
    "\\n",
    ";",
    "[•·]",
    "(?<=^|\\s)[-–*]\\s+",
    `${END}(?=\\p{Lu})`,
    "[.!?]+\\s*$",
    `(?<=\\p{L}{2}|m[²³23]|m[²³23]?\\))${END}(?=\\p{L}|\\d)`,
    // "Dachrinne 14 m. neue Haustür", but "Zaun 14 m. lang"
    `(?<=\\d ?m)[.!?]\\s+(?=\\p{L}{2}|\\d)(?!lang|long|${form("dimension")})`,
    // "Zaun 20 m, Preis je Meter 85 €"
    `,\\s+(?=(?:[Pp]reis|[Pp]rix|[ÇçCc]mimi)\\s+(?:je|pro|par|per|au|le)\\s)`,
    // "Dachrinne neu machen Gruss Horst"
    `\\s+(?=${CLOSING}(?:\\s+\\p{L}+){0,2}\\s*$)`,
    // "Noch eine neue Dusche ja meldet euch mal danke"
    `\\s+(?=(?:ja )?(?:[Mm]elde[tn]|[Rr]appelez|[Mm]'?thirr\\p{L}*)[\\s-]\\p{L}+(?:\\s+\\p{L}+){0,3}\\s*$)`,
    // "Wandfliesen: 24 m²" is one work.
    `(?<=:)\\s+(?!${COUNT})`,
    // "Wir brauchen: 3 Türen", but "Türen: 3 Stück"
    "(?<=(?<!\\p{L})\\p{Ll}+(?:en|t):)\\s+(?=\\S+ (?!Stück|Stunden|Meter)\\p{Lu}\\p{Ll}{3})",
  ].join("|"),
  "gmu",
);
