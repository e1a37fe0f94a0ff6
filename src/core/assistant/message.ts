// What a customer's message asks for: its works, each with quantity, price and the services that it may mean.

import type { Lang } from "../base/i18n.ts";
import type { Unit } from "../data/tables.ts";
import type { CatalogItem } from "../sales/service.ts";
import { type CatalogIndex, indexOf } from "./catalog.ts";
import { type Contact, contact, nameOf } from "./contact.ts";
import { type LearnedChoices, learnedFor, learnKey } from "./learned.ts";
import { CLEAR, type LibraryEntry, libRank } from "./library/index.ts";
import { NAMED, type Pick, pick } from "./pick.ts";
import { COUNT, cutPrice, cutQuantity, folded, hasMeasure, type Quantity } from "./quantities.ts";
import { norm, stems, words } from "./text.ts";
import { content } from "./words.ts";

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
  const sender = contact(text);
  const index = indexOf(catalog);
  const items = piecesOf(text)
    .filter((piece) => !isTalk(piece, sender))
    .map((piece) => read(piece, index, learned))
    .filter((piece) => piece !== null);
  return { items, contact: sender, lang: langOf(text) };
}

// ---- From the message to its pieces ----

const FRACTIONS: Readonly<Record<string, string>> = { "½": "5", "¼": "25", "¾": "75" };

/** Without lines that only introduce a list, and without the firm's own letter below the answer. */
function tidied(message: string): string {
  return message
    .normalize("NFC")
    .replaceAll("\r", "")
    .split("\n")
    .filter((line) => !/:\s*$|^\s*>/.test(line))
    .map((line) => line.replace(/^\s*(?:\(?\d{1,2}[.)]|[a-h]\))\s+(?=\p{L}|\d)/u, ""))
    .join("\n")
    .replace(/(\d*)\s?([½¼¾])/g, (_, whole: string, part: string) => {
      return `${whole || 0},${FRACTIONS[part]}`;
    });
}

/** Their full stop ends no sentence. */
const SHORT = stems(`
  z, B, ca, inkl, exkl, bzw, evtl, ev, max, min, resp, usw, lfd, Stk, Std, St, Ste, Nr, Str, Hr, Fr, Fam, Dr, M, Tel, Pos,
  env, No, rr, u, a, d, h, qm, m`).join("|");

const SEPARATORS = new RegExp(
  [
    "\\n",
    ";",
    "[•·]",
    "(?<=^|\\s)[-–*]\\s+",
    `(?<!(?<!\\p{L})(?:${SHORT}))[.!?]+\\s+(?=\\p{Lu})`,
    "[.!?]+\\s*$",
    "(?<=\\p{L}{5})[.!?]\\s+(?=\\p{L})",
    ":\\s+",
    `,\\s+(?=${COUNT})`,
    `\\s+(?:und|dhe|edhe|et|sowie|plus)\\s+(?=${COUNT})`,
  ].join("|"),
  "gu",
);

function piecesOf(text: string): string[] {
  const pieces = text
    .split(SEPARATORS)
    .map((piece) => piece.trim())
    .filter(Boolean);
  return joinFigures(pieces).flatMap(divided);
}

/** "Wandfliesen: 24 m²" is one work, and so is "Hecke, 30 m lang". */
function joinFigures(pieces: readonly string[]): string[] {
  const joined: string[] = [];
  let waiting = "";
  for (const piece of pieces) {
    const quantity = cutQuantity(piece);
    const isFigure = quantity?.unit && isBare(quantity.rest);
    const before = joined.at(-1);
    if (!isFigure) {
      joined.push(waiting ? `${waiting} ${piece}` : piece);
      waiting = "";
    } else if (before !== undefined && !cutQuantity(before) && namesWork(before)) {
      joined[joined.length - 1] = `${before}, ${piece}`;
    } else waiting = piece;
  }
  return joined;
}

const LENGTH = new Set(["lang", "lange", "lange", "long", "longueur", "gjate", "gjatesi", "total"]);
const isBare = (rest: string) => content(cutPrice(rest, 1).rest).every((word) => LENGTH.has(word));
const namesWork = (text: string) => libRank(text).length > 0 || content(text).length <= 3;

const JOINING =
  /,\s+|,(?=\p{L})|\s+(?:und|sowie|plus|ausserdem|außerdem|dann|si dhe|si edhe|dhe|edhe|gjithashtu|pastaj|ainsi que|et|puis)\s+/iu;

/** Several works in one sentence: each part that clearly is one begins a new piece. */
function divided(piece: string): string[] {
  const parts = piece.split(JOINING).filter((part) => part.trim());
  const isWork = (part: string) => hasMeasure(part) || (libRank(part)[0]?.score ?? 0) >= CLEAR;
  const works = parts.map(isWork);
  if (works.filter(Boolean).length < 2) return [piece];
  const first = works.indexOf(true);
  const pieces = [parts.slice(0, first + 1).join(" ")];
  for (let at = first + 1; at < parts.length; at++) {
    const part = parts[at] ?? "";
    if (works[at]) pieces.push(part);
    else pieces.push(`${pieces.pop()} ${part}`);
  }
  return pieces;
}

// ---- What is no work ----

const THANKS =
  /^(?:mit freundlichen|freundliche|beste|viele|liebe|herzliche|schone) gru?|^(?:lg|mfg|vg|tel|telefon|natel|handy|mobile?|e-?mail|adress?e?|adr|cordialement|(?:meilleures )?salutations|merci|danke|vielen dank|besten dank|herzlichen dank|faleminderit|rrofsh\p{L}*)(?!\p{L})/u;

function isTalk(piece: string, sender: Contact): boolean {
  if (piece.length < 3 || piece.includes("@")) return true;
  const { street, zip, city, phone } = sender;
  const address = [street, zip && `${zip} ${city}`, phone].filter((part) => part !== undefined);
  if (address.some((part) => piece.replace(/\s+/g, " ").includes(part))) return true;
  if (norm(piece) === norm(nameOf(sender))) return true;
  return THANKS.test(folded(piece)) && !hasMeasure(piece);
}

// ---- One piece ----

/** "Grüezi Herr Weiss, wir brauchen noch": what follows is the work. */
const OPENING = new RegExp(
  `^(?:(?:${stems(`
    hallo, hello, hi, hoi, guten tag, guten morgen, guten abend, gruezi, gruezi mitenand, bonjour, bonsoir, salut,
    pershendetje, tung, mirdita, miredita, sehr geehrte[rs]?, liebe[rs]?, damen und herren,
    (?:herr|frau|monsieur|madame|zoti|zonja)(?: \\p{L}+(?=,))?,
    wir, ich, und, dann, auch, noch, ausserdem, bitte, brauchen?, brauchten?, braeuchten?, benotigen?, mochten?,
    moechten?, hatten?, haetten?, gerne?, suchen?, wollen, wurden?, sollten?, mussten?, muss, eine offerte fur, ein angebot fur, offerte fur, angebot fur,
    nous, je, avons, ai, besoin, j['’]ai, j['’]aimerais, voudrais, voudrions, aimerions, souhaitons, souhaite,
    il faudrait, et, puis, aussi, svp, de, un devis pour, devis pour,
    une, ne, kam, kemi, kena, na, me, duhen, duhet, dua, duam, dojna, du, nevoje, per, edhe, dhe, nje oferte per, oferte per`).join(
    "|",
  )})(?!\\p{L})[\\s,!.]*)+`,
  "u",
);

const ENDING =
  /(?:[\s,]+(?:von|mit|auf|zu|à|de|d['’]|sur|pour|prej|me|rreth|für|und|et|dhe|bitte|svp|s['’]il vous pla[iî]t|ju lutem|total|lang|de long)(?!\p{L})\.?)+$/iu;

/** Without what the figures leave behind, and without the words around the work. */
function bare(text: string): string {
  const tidy = text
    .replace(/\(\s*\)/g, " ")
    .replace(/\s+/g, " ")
    .replace(/\s+(?=[,.;:])/g, "")
    .replace(/^[\s:,.–-]+|[\s:,.–-]+$/g, "");
  const start = OPENING.exec(folded(tidy))?.[0].length ?? 0;
  const work = tidy.slice(start).replace(ENDING, "");
  return content(work).length > 0 ? work.replace(/^[\s:,.–-]+|[\s:,.–-]+$/g, "") : tidy;
}

const MOST_CANDIDATES = 6;
const MOST_HITS = 4;
const MOST_SERVICES = 3;

function read(piece: string, catalog: CatalogIndex, choices?: LearnedChoices): Piece | null {
  const quantity = cutQuantity(piece);
  const { price, rest } = cutPrice(quantity?.rest ?? piece, quantity?.qty ?? 1);
  const text = bare(rest);
  const written = quantity?.unit ?? null;
  const choice = pick(text, catalog, written, learnedFor(text, choices));
  if (!isMeant(text, quantity, choice)) return null;

  const { match, E, libs, learned } = choice;
  const usual = match?.c.unit || E?.unit || choice.unit || null;
  // A fence of 2 x 12 m is not 24 m² long.
  const isOff = quantity?.isProduct && usual !== null && usual !== written;
  const unit = isOff ? usual : (written ?? usual);
  const hits = catalog.hits(text, written).slice(0, MOST_HITS);
  const found = [match, ...hits].flatMap((hit) => (hit ? [hit.c] : []));
  const cands = new Set([...found, ...(E ? catalog.ofKind(E) : [])]);
  const isKnown = quantity && !isOff && !quantity.isRange;
  return {
    text,
    qty: quantity && !isOff ? quantity.qty : 1,
    noQty: !isKnown && unit !== "pauschal" && !isOne(text, unit),
    unit,
    unitGiven: written !== null && !isOff,
    price,
    match: match?.c ?? null,
    lib: E,
    libs: libs.slice(0, MOST_SERVICES).map(({ e }) => e),
    cands: [...cands].slice(0, MOST_CANDIDATES),
    key: learnKey(text),
    learned: learned ?? null,
  };
}

/** "Ein neues WC" */
const isOne = (text: string, unit: string | null) =>
  (unit === "Stk" || unit === "Baum" || unit === "Container") &&
  /(?<!\p{L})(?:eine?[nms]?|une?|nj[ëe])(?!\p{L})/iu.test(text);

const FEW_WORDS = 4;
const COUNTED_WORK = new Set<Unit | null>([null, "km", "Std", "Tag"]);

/** Sentences without a figure are talk, unless they name a service. */
function isMeant(text: string, quantity: Quantity | null, { match, libs, learned }: Pick): boolean {
  if (learned) return true;
  const isClear = (libs[0]?.score ?? 0) >= CLEAR || (match?.score ?? 0) >= NAMED;
  if (!quantity) return isClear;
  if (match || libs.length > 0) return true;
  const said = content(text).length;
  return said > 0 && (said <= FEW_WORDS || !COUNTED_WORK.has(quantity.unit));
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
