// A message in pieces: each names one work with its figures, or is talk.

import { countIn, type Part, partsOf } from "./parts.ts";
import { COUNT, figuresIn, folded, oneOf } from "./quantities.ts";
import { hasFigure, isOnWalls, isPlace, loneFigure, scoreOf, serviceIn, THING } from "./roles.ts";
import { stems, words } from "./text.ts";
import { addWorks, isTrade, measureIn, type Piece, settled } from "./works.ts";

export function piecesOf(message: string): Piece[] {
  const pieces: Piece[] = [];
  /** "Zimmer (14 m²): Laminat verlegen" */
  let area = "";
  /** What stands below a heading is wanted. */
  let isList = false;
  let isSubject = false;
  /** "2 Bäder: je 1 Dusche" */
  let count = 1;
  for (const line of message.split(SENTENCES).flatMap(headed)) {
    const sentence = line.replace(ITEM, "").replace(INTRO, "").replace(GREETING, "").trim();
    if (SUBJECT.test(sentence)) {
      isSubject = true;
      continue;
    }
    const isHeading = sentence.endsWith(":");
    const start = pieces.length;
    const trade = hasFigure(sentence) ? null : TRADE.exec(sentence);
    if (trade) pieces.push({ text: workOf(trade[0]), isWork: false, isTold: true });
    else addWorks(pieces, asked(partsOf(sentence.replace(/:$/, ""))), isList, count);

    const found = pieces.slice(start);
    for (const piece of found) {
      piece.isHeading = isHeading || isSubject;
      piece.isTold ||= line.endsWith(INTRO);
      if (area) inArea(piece, area);
      if (ITEM.test(line)) piece.isWork ||= isItem(piece.text, line.startsWith(BULLET));
    }
    if (isList) tellHeadings(pieces.slice(0, start), found);
    const isRoom = isPlace(sentence) && !loneFigure(sentence);
    area = isHeading || isRoom ? areaOf(sentence) : "";
    isList = isHeading || isSubject;
    count = isHeading ? countIn(sentence) : 1;
    isSubject = false;
  }
  return settled(pieces);
}

/** "2 Zimmer (13 m², 17 m²)" are both meant. */
function areaOf(rooms: string): string {
  const figures = figuresIn(rooms).filter(({ unit }) => unit === "m²");
  if (figures.length < 2 || countIn(rooms) !== figures.length) return measureIn(rooms);
  const sum = figures.reduce((total, { qty }) => total + qty, 0);
  return `${sum.toFixed(2).replace(".", ",")} m²`;
}

/** "Wir suchen einen Schreiner: 7 Zimmertüren, Einbauschrank" */
function headed(line: string): string[] {
  const [, heading = "", list = ""] = /^(.+:) (.+,.+)$/su.exec(line) ?? [];
  const isOpen = heading && !hasFigure(heading) && (isTrade(heading) || scoreOf(heading) < THING);
  return isOpen && scoreOf(list) >= THING ? [heading, list] : [line];
}

/** "Vielen Dank für die Badsanierung und die Beratung" asks for nothing. */
function asked(parts: Part[]): Part[] {
  const end = parts.findIndex(({ text }) => isThanks(text));
  return end < 0 ? parts : parts.slice(0, end);
}

/** "Kostenvoranschlag Maler:" */
const TRADE = /\p{L}*(?:arbeiten|maler|gipser|plattenleger|fliesenleger)\s*:$/iu;
const workOf = (trade: string) => (/maler/i.test(trade) ? "streichen" : trade.slice(0, -1));

/** The size of a room is proposed for what is done to its floor and ceiling. */
function inArea(piece: Piece, area: string): void {
  const service = serviceIn(piece.text);
  if (hasFigure(piece.text) || service?.unit !== "m²" || isOnWalls(service)) return;
  piece.text = `${area} ${piece.text}`;
  piece.isSum = true;
}

const isItem = (text: string, hasBullet: boolean) =>
  words(text).length <= 5 && (scoreOf(text) >= THING || (hasBullet && !isPlace(text)));

/** "Bad sanieren: Dusche, WC" is told by what follows. */
function tellHeadings(pieces: readonly Piece[], found: readonly Piece[]): void {
  if (!found.some(({ isWork }) => isWork)) return;
  const isTaken = found.some(({ isSum }) => isSum);
  for (const heading of pieces.filter((piece) => piece.isHeading)) {
    const service = serviceIn(heading.text);
    const isCounted = figuresIn(heading.text).some(
      ({ unit }) => unit === service?.unit || unit === "m²",
    );
    heading.isTold ||= isTaken || !isCounted || !service || service.unit === "Stk";
  }
}

/** Begin a line of a list, with and without a bullet: what stands there is wanted, also without a verb. */
export const BULLET = "\ue001";
export const LINE = "\ue002";
/** Ends a line that only introduces the next ones. */
export const INTRO = "\ue003";
const ITEM = /^[\ue001\ue002]/;

/** What stands behind it is told by the letter. */
const SUBJECT = /^(?:betreff|betrifft|objet|sujet|subject|subjekti|tema)\s*:$/iu;

/** "Hallo Malermeister," */
const GREETING =
  /^\s*(?:mjesht[ëe]r|vlla|chef|hallo|hi|hoi|moin|guten (?:tag|morgen|abend)|gr[üu]e?zi|liebe[rs]?|bonjour|bonsoir|salut|p[ëe]rsh[ëe]ndetje|tung|mir[ëe]dit[aëe])(?:\s+\p{L}+){0,3}\s*[,!]/iu;

const THANKS = new RegExp(
  `^(?:(?:mit |avec (?:nos |mes )?)?${oneOf("freundliche[nr]?, beste[nr]?, viele[nr]?, liebe[nr]?, herzliche[nr]?, schone[nr]?")} gru|(?:avec (?:nos |mes )?)?${oneOf(`
    lg, mfg, vg, gruss, gruesse?, grusse, tel, telefon, natel, handy, mobile?, e-?mail, adress?e?, adr, cordialement,
    salutations,
    meilleures salutations, merci, danke, (?:vielen|besten|herzlichen) dank, faleminderit, flm, rrofsh\\p{L}*`)}(?!\\p{L}))`,
  "u",
);

const isThanks = (text: string) =>
  THANKS.test(folded(text.trim())) && !figuresIn(text).some(({ unit }) => unit);

// ---- Sentences ----

/** Their full stop ends no sentence. */
const SHORT = stems(`
  z, B, ca, inkl, Inkl, exkl, bzw, evtl, ev, ggf, vgl, max, min, resp, usw, etc, lfd, div, zzgl, Stk, St, Ste, Nr, Str,
  str, Hr, Fr, Fam, Dr, M, Tel, Pos, env, No, rr, i, A, u, a, d, h`).join("|");

/** "4 Std. Regie", but not "Laub entfernen 4 Std." */
const HOURS = "(?:^|[,;:\\n\ue001\ue002]|und|et)\\s*\\d+(?:[.,]\\d+)?\\s?Std";

const CLOSING =
  "(?:[Gg]r(?:uss|uß|üsse|üße)|[Ll][Gg]|[Mm]f[Gg]|[Mm]erci|[Dd]anke|[Ff]lm|[Ff]aleminderit)";

const SENTENCES = new RegExp(
  [
    "\\n",
    ";",
    "[•·]",
    "(?<=^|\\s)[-–*]\\s+",
    `(?<!(?<!\\p{L})(?:${SHORT})|${HOURS})[.!?]+\\s+(?=\\p{Lu})`,
    "[.!?]+\\s*$",
    `(?<=\\p{L}{2})(?<!(?<!\\p{L})(?:${SHORT})|${HOURS})[.!?]+\\s+(?=\\p{L}|\\d)`,
    // "Zaun 20 m, Preis je Meter 85 €"
    `,\\s+(?=(?:[Pp]reis|[Pp]rix|[ÇçCc]mimi)\\s+(?:je|pro|par|per|au|le)\\s)`,
    // "Dachrinne neu machen Gruss Horst"
    `\\s+(?=${CLOSING}(?:\\s+\\p{L}+){0,2}\\s*$)`,
    // "Wandfliesen: 24 m²" is one work.
    `(?<=:)\\s+(?!${COUNT})`,
    "(?<=\\p{Ll}{3}(?:en|t):)\\s+(?=\\S+ \\p{Lu}\\p{Ll}{3})",
  ].join("|"),
  "gmu",
);
