// What a customer's message asks for: its works, each with quantity, price and the services that it may mean.

import type { Lang } from "../base/i18n.ts";
import { joined } from "../base/text.ts";
import type { Unit } from "../data/tables.ts";
import type { CatalogItem } from "../sales/service.ts";
import { type CatalogIndex, indexOf, isNamed } from "./catalog.ts";
import { type Contact, contact, nameOf, withoutAddress } from "./contact.ts";
import { isDoubtful, isLeft } from "./doubts.ts";
import { type LearnedChoices, learnedFor, learnKey } from "./learned.ts";
import {
  classOf,
  isFacade,
  isFamily,
  isVerb,
  type LibraryEntry,
  libRank,
  namesService,
  serviceNamed,
} from "./library/index.ts";
import { type Pick, pick } from "./pick.ts";
import { BULLET, INTRO, LINE, piecesOf } from "./pieces.ts";
import { cutPrice, type Figure, figuresIn, oneOf, without } from "./quantities.ts";
import { besidesPlaces, isOnWalls, namesPlace, namesRoom, ONE, SURFACE } from "./roles.ts";
import { SAID } from "./talk.ts";
import { norm, stems, words } from "./text.ts";
import { unitOf } from "./units.ts";
import { content } from "./words.ts";
import type { Piece as Sentence } from "./works.ts";

export interface Piece {
  /** As written, without quantity and price. */
  text: string;
  qty: number;
  /** No quantity was written, or none that is sure. */
  noQty: boolean;
  unit: string | null;
  /** The unit stood in the message. */
  unitGiven: boolean;
  /** For one unit, in currency units. */
  price: number | null;
  match: CatalogItem | null;
  lib: LibraryEntry | null;
  /** Up to three, best first. */
  libs: LibraryEntry[];
  /** Up to six services of the catalog to choose from. */
  cands: CatalogItem[];
  key: string;
  learned: "c" | "lib" | "free" | null;
  /** The service may be another one: it doesn't say all that the customer wrote. */
  isUnsure: boolean;
  /** What he wrote beside it and no position has. */
  also: string;
}

export interface Extract {
  items: Piece[];
  contact: Contact;
  lang: Lang | null;
}

export function extract(
  message: string,
  catalog: readonly CatalogItem[] = [],
  learned?: LearnedChoices,
): Extract {
  const text = tidied(message);
  const sender = contact(text.replace(/[\ue001-\ue003]/g, ""));
  const index = indexOf(catalog);
  const lang = langOf(text);
  const items: Piece[] = [];
  const others: { text: string; at: number }[] = [];
  const used = new Set<string>();
  const isAboutFacade = words(text).some((word) => isFacade(word) || OUTER_WALL.test(word));
  for (const sentence of piecesOf(withoutAddress(text, sender))) {
    if (isTalk(sentence.text, sender) || priced(items, sentence.text)) continue;
    const piece = read(sentence, index, lang, learned);
    // "Die Fassade hat Algen. Reinigen und streichen": not at the price of a room's walls.
    const isOpen = piece?.lib?.de === "Wände streichen" && !words(piece.text).some(isInside);
    if (isOpen && isAboutFacade && !piece.learned) piece.match = null;
    if (piece) {
      // Charged twice?
      piece.isUnsure ||= items.some((item) => isSame(item, piece));
      items.push(piece);
      for (const word of words(sentence.text)) used.add(word);
    } else others.push({ text: sentence.text, at: items.length });
  }
  for (const { text, at } of others) {
    const item = items[at - 1] ?? items[0];
    if (item && isLeft(text, used, sender)) item.also = joined(", ", item.also, bare(text));
  }
  return { items, contact: sender, lang };
}

const isSame = (a: Piece, b: Piece) =>
  !a.noQty &&
  a.qty === b.qty &&
  a.unit === b.unit &&
  a.match === b.match &&
  a.lib === b.lib &&
  (a.match ?? a.lib) !== null;

const OUTER_WALL = /^(?:haus|aussen)wand/;
const isInside = (word: string) => SURFACE.test(word) || namesPlace(word);

// ---- From the message to its pieces ----

const FRACTIONS: Readonly<Record<string, string>> = { "½": "5", "¼": "25", "¾": "75" };

const LONGEST = 50_000;

/** Where the letter that is answered begins: a mail program's line, or the head of a copied mail. */
const ANSWERED = new RegExp(
  `\\n[ \\t]*(?:${[
    "[-_]{3,} ?(?:Urspr|Original|Message|Mesazh|Weitergel)",
    "(?:Am|Le|On|Më) [^\\n]{5,90}(?:\\n[^\\n]{0,60})?(?:schrieb|a écrit|wrote|shkroi)[^\\n]{0,90}:[ \\t]*(?:\\n|$)",
    "(?:Von|De|From|Nga) ?: [^\\n]+\\n[ \\t]*(?:Gesendet|Datum|Envoyé|Date|Sent|Dërguar|An|À|To) ?:",
  ].join("|")})`,
  "u",
);

/** The customer's own letter. A forwarded one begins with its head. */
export function ownLetter(message: string): string {
  const at = message.search(ANSWERED);
  return at > 0 && message.slice(0, at).trim() ? message.slice(0, at) : message;
}

/** "[12.01.27, 18:22:10] Beat Kunz: Hoi", as chats are copied */
const CHAT = /^\u200e?\[?(?=[^\]\n]{0,12}\d:\d\d)[\d.:/, ]{10,22}\]?(?: -)? ([^:\n]{2,40}): /gmu;

/** "12 m lang und 3,5 m breit" */
const SPREAD =
  /(\d+(?:[.,]\d+)?) ?(?:m|meter|m[eè]tres?|metra) (?:lang|de long|[et]e gjat[eë]) ?(?:,|und|et|sur|dhe|x) ?(?:ca\.? ?)?(\d+(?:[.,]\d+)?) ?(?:m|meter|m[eè]tres?|metra) (?:breit|tief|de large|[et]e gjer[eë])(?!\p{L})/giu;

/** Without lines that only introduce a list, and without the firm's own letter below the answer. */
function tidied(message: string): string {
  return (
    ownLetter(message.slice(0, LONGEST))
      .replace(CHAT, "Von: $1\n")
      .normalize("NFC")
      .replace(/[^\S\n]*\|[^\S\n]*/g, ", ")
      .replace(/[^\S\n]+/g, " ")
      .replace(
        /^ *(?:[-–*•·]|\(?\d{1,2}[.)]|0\d(?= \p{L})|[a-h]\)|(?:Pos(?:ition)?\.?|Los) ?\d[\d.]*[:)]?)\s+(?=\p{L}|\d)/gmu,
        BULLET,
      )
      // "Wir brauchen:", then lines without bullets
      .replace(/(?<=: *\n{1,2}(?:.+\n)*)(?=\p{L}.*$)/gmu, LINE)
      .replace(/^\s*>.*$/gm, "")
      .replace(/:\s*$/gm, `:${INTRO}`)
      // Its full stop ends no sentence: "im 2. Stock".
      .replace(/(\d\.)\s+(?=(?:Stock|Etage|OG|UG|Ober|Unter|Geschoss))/g, "$1")
      .replace(SPREAD, "$1 x $2 m")
      // "1) Rinne reinigen 2) Ziegel ersetzen"
      .replace(/(?<=\s)\d{1,2}\)\s+/g, `\n${BULLET}`)
      // "1. Abbruch 120 m², 2. neuer Dachstuhl"
      .replace(/(?<=(?:^|[:\n] *|\ue001)1\. .*, )\d{1,2}\. (?=\p{L}|\d)/gu, `\n${BULLET}`)
      .replace(/(\d*)\s?([½¼¾])/g, (_, whole, part) => `${whole || 0},${FRACTIONS[part]}`)
      .replace(/(?<![\d/.,])1\/2(?=\s*\p{L})/gu, "0,5")
  );
}

// ---- What is no work ----

/** "J'ai déjà le carrelage" */
const THERE =
  /(?<!\p{L})(?:j['’]ai d[ée]j[àa]|(?:nous|on) (?:avons|a) d[ée]j[àa]|(?:haben|habe) (?:wir|ich) (?:schon|bereits|selbst)|besorgen wir|i kom vet|e kemi vet)(?!\p{L})/iu;

function isTalk(piece: string, sender: Contact): boolean {
  const isThere = THERE.test(piece) && !figuresIn(piece).some(({ unit }) => unit);
  return (
    isThere ||
    piece.trim().length < 2 ||
    piece.includes("@") ||
    norm(piece) === norm(nameOf(sender))
  );
}

/** "Bitte 45 €/m² für den Anstrich": the price of a work that was named before. */
function priced(items: readonly Piece[], text: string): boolean {
  const [, of] = PRICE_OF.exec(text) ?? [];
  const isSaid = items.length > 0 && of !== undefined;
  // "Preis je Meter ca. 85 €"
  const { price, per = isSaid ? (unitOf(of) ?? "Stk") : undefined, rest } = cutPrice(text, 1);
  if (!per || price === null || figuresIn(rest).length > 0) return false;
  const service = libRank(rest)[0]?.e ?? null;
  const item = items.findLast(
    ({ lib, unit }) =>
      unit === per && (!service || lib?.de === service.de || isFamily(serviceOf(lib), service)),
  );
  if (!item || item.price !== null) return isSaid;
  item.price = price;
  return true;
}

/** "Preis pro Tür", "prix du gravier" */
const PRICE_OF =
  /^\W*(?:preis|prix|[cç]mimi)\s+(?:pro|je|par|per|p[eë]r|au|du|de la|des|le|la)\s+(\p{L}+\d?)/iu;

const serviceOf = (entry: LibraryEntry | null) => entry && serviceNamed(entry.de);

// ---- The words of a work ----

const ARTICLES = new RegExp(
  `^(?:${oneOf(`
    der, die, das, den, dem, ein, eine[nmrs]?, für, fuer, um, zu, und, la, le, les, une?, du, des, de, et, pour, per, për,
    një, nje, i, e, u, të?, te, dhe, edhe`)}(?![\\p{L}-])|[ld]['’])\\s*`,
  "iu",
);
const EDGES = /^[\s:,.)'’–-]+|[\s:,.(–-]+$/g;
const LAST = new RegExp(
  `[\\s,]+${oneOf(`
    von, mit, auf, zu, à, de, sur, pour, prej, me, rreth, merci, für, und, et, dhe, svp, s['’]il vous pla[iî]t,
    ju lutem, lang, de long, gemacht, können, werden, lassen, wäre, sind`)}$`,
  "iu",
);

/** What stands before them is talk: "pour la cuisine il faut 6 prises". */
const ASKS = /^(?:faut|faudrait|voudrais|brauch|mochte|hatte|benotig|duhe[nt]|dua)/;

/** What a place or a kind of work adds. */
const LOSS = 0.3;

/** Without what the figures leave behind, and without the talk around the work. */
function bare(text: string): string {
  let work = text
    .replace(/\(\s*\)|\((?![^)]*\))/g, " ")
    // "Hecke (18 m lang, 2 m hoch)"
    .replace(/\(\s*(?:(?:lang|long|e gjat[ëe])[;,]\s*)?/giu, "(")
    .replaceAll(";", ",")
    .replace(/\s+/g, " ")
    .replace(/[\s,;]+(?=\))|\s+(?=[,.;:])/g, "")
    .replace(/,{2,}/g, ",")
    .replace(EDGES, "");
  const tidy = work;
  const best = libRank(work)[0];
  const said = [...work.matchAll(/[\p{L}\d]+/gu)];
  const rest = ({ 0: word, index }: RegExpExecArray) => work.slice(index + word.length);
  const isSame = (text: string, word: string) => {
    const hit = libRank(text)[0];
    if (ASKS.test(norm(word))) return hit?.e === best?.e;
    const isThing = (word: string) => (namesService(word) || isFacade(word)) && !isVerb(word);
    const isTalk = !words(work.slice(0, -text.length || undefined)).some(isThing);
    return isTalk && hit?.e === best?.e && (hit?.score ?? 0) >= (best?.score ?? 0) - LOSS;
  };
  // "Den Öltank ausbauen und entsorgen"
  const namesWork = ({ 0: word, index }: RegExpExecArray) =>
    /^(?:und|et|dhe|edhe)$/i.test(word) && words(work.slice(0, index)).some(isVerb);
  // As much as can go without a loss, or the talk at the beginning when nothing is known.
  const end = best
    ? said.findLast(
        (word) => SAID.has(norm(word[0])) && !namesWork(word) && isSame(rest(word), word[0]),
      )
    : said[said.findIndex(([word]) => !SAID.has(norm(word))) - 1];
  if (end) work = rest(end).replace(EDGES, "");
  for (const edge of [ARTICLES, ARTICLES, ARTICLES, LAST, LAST]) work = work.replace(edge, "");
  work = work.replace(EDGES, "");
  return content(work).length > 0 ? work : tidy;
}

const MOST_CANDIDATES = 6;
const MOST_HITS = 4;
const MOST_SERVICES = 3;

/** The figure by which the work is paid. */
function figureOf(piece: string): Figure | undefined {
  const figures = figuresIn(piece);
  const [first, second] = figures;
  const usual = libRank(piece)[0]?.e.unit;
  // "3 Fenster 1,2 x 1,4 m"
  if (first?.kind === "product" && first.unit !== usual) return second ?? first;
  // "2 peupliers de 15 m"
  if (first?.unit === "lfm" && usual && COUNTED.has(usual) && !LONG.test(piece)) {
    return figures.find(({ kind }) => kind === "count") ?? first;
  }
  // "3 pièces à repeindre, 180 m²"
  const isTheirs = ({ kind, unit }: Figure) => kind === "measure" && unit === usual;
  return (first?.unit === "Stk" && usual !== "Stk" && figures.find(isTheirs)) || first;
}

/** A fence of 2 x 12 m is not 24 m² long, two helpers are not two hours, and a tree of 12 m is one tree. */
function measures({ kind, unit }: Figure, usual: string, isLong: boolean): boolean {
  if (kind === "product") return usual === unit;
  if (kind === "count") return !TIMES.has(usual);
  if (unit === "l") return !COUNTED.has(usual);
  if (unit !== "lfm" || usual === "pauschal") return unit !== "lfm";
  return isLong || !(COUNTED.has(usual) || TIMES.has(usual));
}

function read(
  { text: piece, isWork, ...sentence }: Sentence,
  catalog: CatalogIndex,
  lang: Lang | null,
  choices?: LearnedChoices,
): Piece | null {
  const figure = figureOf(piece);
  // "2 Zimmer Laminat (eines 16 m², das andere 14 m²)"
  const isSum = sentence.isSum || figuresIn(piece).filter(({ unit }) => unit === "m²").length > 1;
  const { price, per, rest } = cutPrice(without(piece, figure), figure?.qty ?? 1);
  // "1 Container 7 m³" has no other word.
  const isTall = figure?.unit === "lfm" && libRank(piece)[0]?.e.unit === "Baum";
  const isAlone = figure?.unit === "Container" && content(rest).every((word) => SAID.has(word));
  const text = bare(
    isTall ? cutPrice(piece, 1).rest : isAlone ? piece.replace(/^\D*\d+\s+/, "") : rest,
  );
  const written = figure?.unit ?? null;
  const choice = pick(text, catalog, written, learnedFor(text, choices));
  const hits = catalog.hits(text, written).slice(0, MOST_HITS);
  if (!isWork && !isMeant(text, figure, choice, price)) return null;

  const { match, E, libs, learned } = choice;
  const usual = match?.c.unit || E?.unit || choice.unit || null;
  const isLong = LONG.test(piece) || /^Lackier/.test(E?.de ?? "");
  const isOff = figure !== undefined && usual !== null && !measures(figure, usual, isLong);
  const named = isOff ? bare(cutPrice(piece, 1).rest) : text;
  const counted = figure?.kind === "count" && !(usual && COUNTED.has(usual)) ? "Stk" : usual;
  const unit = isOff ? usual : (written ?? counted);
  const found = [match, ...hits].flatMap((hit) => (hit ? [hit.c] : []));
  const cands = new Set([...found, ...(E ? catalog.ofKind(E) : [])]);
  // Two helpers for 6 hours work 12.
  const people = unit && TIMES.has(unit) ? Number(PEOPLE.exec(piece)?.[1] ?? 1) : 1;
  const isSure = figure && !isOff && figure.kind !== "range";
  const isOne = unit !== null && COUNTED.has(unit) && ONE.test(piece);
  return {
    text: named,
    qty: isSum ? sumOf(piece, written) : figure && !isOff ? figure.qty * people : 1,
    noQty:
      isSum ||
      people > 1 ||
      isOfPart(text, figure, usual) ||
      FLAT.test(piece) ||
      (isOnWalls(E) && isRoomSize(piece, figure)) ||
      (!isSure && !isOne && unit !== "pauschal"),
    unit,
    unitGiven: written !== null && !isOff,
    // "3 Tage, Stundensatz 55 €"
    price: per && unit && per !== unit ? null : price,
    match: match?.c ?? null,
    lib: E,
    libs: libs.slice(0, MOST_SERVICES).map(({ e }) => e),
    cands: [...cands].slice(0, MOST_CANDIDATES),
    key: learnKey(text),
    learned: learned ?? null,
    isUnsure: !learned && isDoubtful(text, match?.c ?? null, match ? classOf(match.c) : E, lang),
    also: "",
  };
}

/** "4 Wände verputzen", "moquette dans deux pièces (18 et 22 m²)", "Treppe, 13 Stufen": not by what it is paid. */
function isOfPart(text: string, figure: Figure | undefined, usual: string | null): boolean {
  if (figure?.kind !== "count" && figure?.unit !== "Stk") return false;
  if (usual === "m²") return AREA_LEFT.test(text) || words(text).some((word) => SURFACE.test(word));
  return STEPS.test(text);
}
const AREA_LEFT = /\d ?(?:m²|m2|qm)(?!\p{L})/iu;
const STEPS = /stufe|marche|shkall/i;

/** "Alle Wände weiss (3-Zimmer-Wohnung, 78 m²)": the walls measure more. */
const FLAT = /\d[ -]?zi(?:mmer|\.)?(?:[ -]?(?:wohnung|whg)|, \d+ ?(?:m2|m²|qm)\))/iu;

/** "Das Wartezimmer (25 m²) streichen", "peindre une chambre de 12 m²": the walls measure more. */
function isRoomSize(text: string, figure: Figure | undefined): boolean {
  if (figure?.unit !== "m²") return false;
  const [, room = ""] = SIZED.exec(text.slice(0, figure.from)) ?? [];
  return namesRoom(norm(room)) || /^une?$/i.test(room) || AREA.test(text.slice(figure.to));
}
const SIZED = /(\p{L}+)\s*(?:\(|\s(?:von|mit|de|me|prej)\s)\s*$/u;
const AREA = /^\W*(?:au sol|(?:wohn|grund|boden)fläche)/i;

/** Sold by the metre */
const LONG =
  /heck|haie|gardh|zaun|cl[ôo]ture|gel[äa]nder|garde-corps|rampe|handl[äa]uf|leiste|plinthe|kab[eë]?l|câble|rohr|rinne/iu;

const PEOPLE =
  /(?<![\p{L}\d.,])(\d{1,2})\s+(?:mann|leuten?|personen|handwerkern?|helfern?|arbeitern?|malern?|gärtnern?|ouvriers|personnes|hommes|pun[eë]?tor[eë]?|veta)(?!\p{L})/iu;

function sumOf(text: string, unit: Unit | null): number {
  const rooms = figuresIn(text).filter((figure) => figure.unit === unit);
  return Math.round(rooms.reduce((sum, { qty }) => sum + qty, 0) * 100) / 100;
}

const COUNTED: ReadonlySet<string> = new Set([
  "Stk",
  "Baum",
  "Container",
  "Sack",
  "Fahrt",
  "Einsatz",
]);
const TIMES: ReadonlySet<string> = new Set(["Std", "Tag", "Monat", "Saison"]);

const FEW_WORDS = 4;
const OFTEN_TALK = new Set<Unit | null>([null, "km", "Std", "Tag", "Monat", "Stk", "l", "t"]);

/** Sentences without a figure are talk, unless they ask for a service. */
function isMeant(
  text: string,
  figure: Figure | undefined,
  { match, libs, learned }: Pick,
  price: number | null,
): boolean {
  if (learned) return true;
  // "Laub: 30 €/Std."
  if (!figure) return match !== null ? isNamed(match.c, text) : price !== null && libs.length > 0;
  if (match || libs.length > 0) return true;
  // "Wir haben einen Garten von 300 m²"
  const said = besidesPlaces(text);
  return said.length > 0 && (said.length <= FEW_WORDS || !OFTEN_TALK.has(figure.unit));
}

// ---- Language ----

const SMALL_WORDS: Readonly<Record<Lang, ReadonlySet<string>>> = {
  sq: new Set(
    stems(`
      dhe, edhe, me, per, nje, eshte, asht, jane, kan, kane, ka, te, ne, qe, nga, tek, ku, si, sa, jasht, brenda, mund,
      duhet, kam, kemi, une, do, po, jo, mua, pershendetje, faleminderit`),
  ),
  de: new Set(
    stems(`
      und, der, die, das, mit, fur, fuer, bitte, wir, ich, ist, ein, eine, einen, im, zu, von, den, dem, sie, uns,
      hallo, gruss, grusse, gruezi, danke, auf, vom, zum`),
  ),
  fr: new Set(
    stems(`
      et, le, la, les, de, des, pour, avec, une, un, est, nous, je, du, au, vous, bonjour, merci, svp, sur, dans`),
  ),
};

export function langOf(message: string): Lang | null {
  const said = words(message);
  let best: Lang | null = null;
  let most = 0;
  for (const lang of ["sq", "de", "fr"] as const) {
    const count = said.filter((word) => SMALL_WORDS[lang].has(word)).length;
    if (count <= most) continue;
    best = lang;
    most = count;
  }
  return best;
}
