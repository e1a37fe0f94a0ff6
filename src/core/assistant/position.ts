// A work as a position of the offer: its words, its quantity, and the services that it may mean.

import type { Lang } from "../base/i18n.ts";
import { joined } from "../base/text.ts";
import type { Unit } from "../data/tables.ts";
import type { CatalogItem } from "../sales/service.ts";
import { type CatalogIndex, isNamed } from "./catalog.ts";
import { isDoubtful, isForThem } from "./doubts.ts";
import { type LearnedChoices, learnedFor, learnKey } from "./learned.ts";
import { UPRIGHT } from "./letter.ts";
import { form, says, TALK } from "./lexicon.ts";
import {
  classOf,
  isFacade,
  isMaking,
  isVerb,
  type LibraryEntry,
  libRank,
  meant,
  namesService,
} from "./library/index.ts";
import { countIn, EACH_BEFORE, type Work } from "./parts.ts";
import { isUnmeasured, type Pick, pick } from "./pick.ts";
import { cutPrice } from "./prices.ts";
import { COUNT, type Figure, figuresIn, without } from "./quantities.ts";
import {
  besidesOften,
  besidesPlaces,
  isOnWalls,
  isThing,
  namesOne,
  namesRoom,
  namesSide,
  namesSurface,
  naming,
  removes,
  serviceIn,
} from "./roles.ts";
import { isSingular } from "./singular.ts";
import { norm, words } from "./text.ts";
import { TOLD } from "./wanted.ts";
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
  /** The service may be another one: it doesn't say all that the customer wrote. */
  isUnsure: boolean;
  /** What he wrote beside it and no position has. */
  also: string;
}

const MOST_CANDIDATES = 6;
const MOST_HITS = 4;
const MOST_SERVICES = 3;

/** Nothing when it is only talk. */
export function positionOf(
  { text: told, isAsked, ...work }: Work,
  catalog: CatalogIndex,
  lang: Lang | null,
  choices?: LearnedChoices,
): Piece | null {
  // A hedge is paid by its length.
  const said = serviceIn(told)?.unit === "m²" ? told.replace(UPRIGHT, "$1 x $2 m") : told;
  const figure = figureOf(said);
  // "Hochbeet (2 x 1 m)"
  const isSize = figure?.kind === "product" && serviceIn(said)?.unit !== figure.unit;
  const written = isSize ? null : (figure?.unit ?? null);
  const { price, per, rest: whole } = cutPrice(said, figure?.qty ?? 1);
  const rest = without(whole, figureOf(whole));
  // The price of a tree goes by its height.
  const isTall = written === "lfm" && serviceIn(said)?.unit === "Baum";
  // "1 Container 7 m³" has no other word.
  const named = written === "Container" ? said.replace(/^\D*\d+\s+/, "") : rest;
  // "12 Büros à 15 m²" is all figure.
  const sized = figure ? said.slice(figure.from, figure.to) : "";
  const isAll = naming(named).length === 0 && words(sized).some(namesRoom);
  const text = bare(isAll ? sized : isTall ? whole : named);
  const choice = pick(
    text.replace(INCLUDING, ""),
    catalog,
    written,
    learnedFor(text, choices),
    work.details,
  );
  if (!isAsked && !isMeant({ told, text }, figure, choice, price)) return null;
  if (!text && !choice.match && !choice.E) return null;

  const { E: lib, libs, learned } = choice;
  // "12 Kirschlorbeer pflanzen" has no price by the hour.
  const isHourly =
    !learned && figure?.kind === "count" && lib?.unit === "Stk" && choice.match?.c.unit === "Std";
  const match = isHourly ? null : choice.match;
  const service = match ? classOf(match.c) : lib;
  const usual = match?.c.unit || lib?.unit || choice.unit || null;
  // "Pergola 4 x 3 m" is one.
  const isOff =
    figure !== undefined &&
    (figure.kind === "product" || usual !== null) &&
    !measures(figure, usual, said);
  const isCount = figure?.kind === "count" || (figure?.kind === "range" && !figure.unit);
  const counted = isCount && !COUNTED.has(usual) ? "Stk" : usual;
  // "Spachteln nach Bedarf, 75 €/Std."
  const usually = figure ? counted : (per ?? usual);
  const unit =
    (isOff ? usual : (written ?? usually)) ??
    (isPiece(said) ? "Stk" : says("layer", said) ? "m²" : null);
  // "2 Zimmer Laminat (eines 16 m², das andere 14 m²)"
  // and "Hecken (Thuja 20 m, Buche 15 m)"
  const isLong = written === "lfm" && /\([^)]*\d ?m[,;] [^)]*\d ?m\)/u.test(said);
  const areas = figuresIn(said).filter((other) => other.unit === (isLong ? written : "m²"));
  const isSum = work.isSum || areas.length > 1;
  // Two helpers for 6 hours work 12.
  const people = TIMES.has(unit) ? Number(PEOPLE.exec(said)?.[1] ?? 1) : 1;
  // But "le tableau est à 15 mètres" asks for none.
  const isOne =
    namesOne(said) ||
    (service !== null &&
      unit !== "Einsatz" &&
      figure?.unit !== "lfm" &&
      isSingular(said, service, lang));
  // "Laminat in 2 Zimmern, je 4 x 5 m", "3 Teppiche 2 x 3 m"
  const before = said.slice(0, figure?.from);
  const isOfEach = EACH_BEFORE.test(before) || OF_EACH.test(before);
  const things = figure?.kind === "product" && isOfEach ? countIn(before) : 1;
  const isSure =
    (figure && !isOff && figure.kind !== "range") ||
    (COUNTED.has(unit) && isOne) ||
    unit === "pauschal";
  const hits = catalog.hits(text, written).slice(0, MOST_HITS);
  const cands = [match, ...hits].flatMap((hit) => (hit ? [hit.c] : []));
  return {
    text: joined(", ", isOff ? bare(whole) : text, work.details),
    qty: isSum
      ? sumOf(said, written)
      : figure && !isOff
        ? figure.qty * people * things
        : (lengthIn(said, figure, usual) ?? 1),
    noQty:
      !isSure ||
      // "Wand 5 m streichen", "poser la crédence 3 m": how high?
      (written === "lfm" && usual === "m²" && !says("byMetre", said)) ||
      isSum ||
      people > 1 ||
      // "2 descentes de 6 m"
      (figure?.kind === "measure" && written === "lfm" && LONG_EACH.test(before)) ||
      EACH.test(text) ||
      // "Treppenhausreinigung, 3 Eingänge mit je 4 Etagen"
      (unit === "Einsatz" && STOREYS.test(said)) ||
      isOfOther(said, text, figure, usual, lib),
    unit,
    unitGiven: written !== null && !isOff,
    // "3 Tage, Stundensatz 55 €"
    price: per && unit && per !== unit ? null : price,
    match: match?.c ?? null,
    lib,
    libs: libs.slice(0, MOST_SERVICES).map(({ e }) => e),
    cands: [...new Set([...cands, ...(lib ? catalog.ofKind(lib) : [])])].slice(0, MOST_CANDIDATES),
    key: learnKey(text),
    learned: learned ?? null,
    isUnsure:
      !learned &&
      (isDoubtful(choice.read ?? text, match?.c ?? null, service, lang, unit) ||
        (match !== null && isUnmeasured(match.c, joined(", ", text, work.details))) ||
        // Whoever is paid for tiles wants to be paid for what is below them too.
        serviceIn(INCLUDING.exec(text)?.[0] ?? "") !== null ||
        isForThem(said, service)),
    also: "",
  };
}

/** "Bad fliesen (inkl. Abdichtung)" is paid as tiles. */
const INCLUDING = /\s*\((?:inkl|samt|y compris|p[ëe]rfshir)[^()]*\)/iu;

const STOREYS = new RegExp(
  `(?<![\\p{L}\\d.,])${COUNT}\\d*\\s+(?:etagen|stockwerke?n?|geschosse?n?|[ée]tages|niveaux|kate)(?!\\p{L})`,
  "iu",
);
const LONG_EACH = new RegExp(
  `(?<![\\p{L}\\d.,])(?:${COUNT})\\d?\\s+\\p{L}+\\s+(?:à|de|von|zu|me|nga)\\s+$`,
  "iu",
);
/** A size right behind things that were counted */
const OF_EACH = new RegExp(
  `(?<![\\p{L}\\d.,])${COUNT}\\d?\\s+(?:\\p{L}+\\s+){1,2}(?:\\(|(?:à|de|von|zu|me|nga)\\s+)?$`,
  "iu",
);

/** "10 metra gyp per secilen": nobody knows for how many. */
const EACH =
  /(?<!\p{L})(?:jeweils|chacune?|secil\p{L}*|(?:pro|je|par|p[ëe]r) (?:zimmer|raum|etage|pi[èe]ce|chambre|[ée]tage|dhom[ëe]))(?!\p{L})/iu;

/** The most words beside a count, such as "2 Kinder", that are a work nobody knows. */
const FEW_WORDS = 4;

/** What nobody asks for is talk, unless it has a figure or names a service. */
function isMeant(
  { told, text }: { told: string; text: string },
  figure: Figure | undefined,
  { match, libs, learned }: Pick,
  price: number | null,
): boolean {
  if (learned) return true;
  // "Laub: 30 €/Std."
  if (!figure) {
    // "Im Moment liegt da Schotter"
    if (match) return isNamed(match.c, text) && !says("been", told);
    return price !== null && libs.length > 0;
  }
  if (match || libs.length > 0) return true;
  // "Wir haben einen Garten von 300 m²"
  const said = telling(text).length;
  return said > 0 && said <= FEW_WORDS && !TOLD.test(told) && !HAPPENED.test(told);
}

/** "Il y a déjà eu 2 infiltrations" */
const HAPPENED =
  /(?<!\p{L})(?:(?:a|ai|avons|ont) (?:déjà )?eu|(?:gab es|hatten wir|wir hatten) (?:schon|bereits)|(?:ka|kemi|kena) pas(?:ur|ë)?)(?!\p{L})/iu;

/** What tells of a work that nobody knows */
const telling = (text: string) =>
  besidesPlaces(text).filter((word) => !says("office", word) && !says("home", word));

// ---- The quantity ----

const COUNTED: ReadonlySet<string | null> = new Set([
  "Stk",
  "Baum",
  "Container",
  "Sack",
  "Fahrt",
  "Einsatz",
]);
const TIMES: ReadonlySet<string | null> = new Set(["Std", "Tag", "Monat", "Saison"]);
const PEOPLE = new RegExp(`(?<![\\p{L}\\d.,])(\\d{1,2})\\s+${form("people")}`, "iu");

/** "Einen Haltegriff", "Dampfabzug einbauen": nobody knows the thing, but it is counted. Repairs take hours. */
function isPiece(said: string): boolean {
  const [thing] = besidesPlaces(said).filter((word) => !isVerb(word));
  if (!thing || says("fault", said) || says("layer", said) || namesSurface(thing)) return false;
  // "Eine Terrassenüberdachung"
  const isOther =
    !says("single", thing) && (["around", "extent"] as const).some((list) => says(list, thing));
  return !isOther && (namesOne(said) || words(meant(said)).some(isMaking));
}

/** The figure by which the work is paid. */
function figureOf(said: string): Figure | undefined {
  const figures = figuresIn(said);
  const [first, second] = figures;
  const usual = libRank(said)[0]?.e.unit ?? null;
  // "3 Fenster 1,2 x 1,4 m"
  if (first?.kind === "product" && (first.unit !== usual || OF_ONE.test(said)))
    return second ?? first;
  // "2 peupliers de 15 m"
  const isSize = first?.unit === "lfm" || first?.unit === "m²";
  if (isSize && COUNTED.has(usual) && !says("byMetre", said))
    return figures.find(({ kind }) => kind === "count") ?? first;
  // "Im Haus 3 brauchen wir 9 Fenster"
  const counts = figures.filter(({ kind }) => kind === "count");
  const counted = counts.find(({ to }) => words(said.slice(to)).slice(0, 2).some(namesService));
  if (first?.kind === "count" && counted) return counted;
  // "3 pièces à repeindre, 180 m²"
  const isOfRooms = first?.unit === "Stk" && usual !== "Stk";
  return (isOfRooms && figures.find(({ unit }) => unit === usual)) || first;
}

/** "2 tapis (un de 2 x 3 m, l'autre plus petit)" */
const OF_ONE = new RegExp(`^\\s*${COUNT}\\d? [^()]*\\(${form("first")} [^()]*\\d`, "iu");

/** A fence of 2 x 12 m is not 24 m² long, two helpers are not two hours, and a tree of 12 m is one tree. */
function measures({ kind, unit, from, to }: Figure, usual: string | null, said: string): boolean {
  if (kind === "product") return usual === unit;
  if (kind === "count") return !TIMES.has(usual);
  // "Eine Dusche, das Bad ist 6 m² gross"
  if (unit === "m²" && usual === "Stk") return !says("one", said);
  // "Le chauffe-eau (200 litres)"
  if (unit === "l") return usual === null || usual === unit;
  // "Taille des arbustes 2x"
  if (unit === "Stk" && /[2-9]x$/.test(said.slice(from, to).trim())) return !TIMES.has(usual);
  if (unit !== "lfm") return true;
  return (
    usual !== "pauschal" &&
    (says("byMetre", said) ||
      // "Rahmen streichen, 18 lfm"
      /l/i.test(said.slice(from, to)) ||
      ![COUNTED, TIMES].some((units) => units.has(usual)))
  );
}

/** The walls around "10 x 12 m, 6 m hoch" */
const HOUSE = /(\d+(?:[.,]\d+)?) x (\d+(?:[.,]\d+)?) x (\d+(?:[.,]\d+)?) m(?!\p{L})/iu;

function sumOf(text: string, unit: Unit | null): number {
  const [long = 0, wide = 0, high = 0] = (HOUSE.exec(text) ?? [])
    .slice(1)
    .map((size) => Number(size.replace(",", ".")));
  if (high && isOnWalls(serviceIn(text))) return Math.round(2 * (long + wide) * high);
  const sizes = figuresIn(text).flatMap((figure) => (figure.unit === unit ? [figure.qty] : []));
  const sum = Math.round(sizes.reduce((sum, qty) => sum + qty, 0) * 100) / 100;
  // "20 m² (Küche 12 m², Bad 8 m²)"
  return (sizes.length > 2 && Math.max(...sizes) * 2 === sum ? sum / 2 : sum) || 1;
}

/** "2 x 15 m" of a gutter, and a hedge of "22 x 2,5 m": the length is only proposed. */
function lengthIn(said: string, figure: Figure | undefined, usual: string | null): number | null {
  if (figure?.kind !== "product" || usual !== "lfm") return null;
  const sides = said.slice(figure.from, figure.to).match(/\d+(?:[.,]\d+)?/g) ?? [];
  const [first = 1, second = 1] = sides.map((side) => Number(side.replace(",", ".")));
  // "Fussleisten im Zimmer 5 x 4 m"
  if (AROUND.test(said)) return 2 * (first + second);
  return first < MOST_TIMES && Number.isInteger(first) ? first * second : Math.max(first, second);
}
const MOST_TIMES = 5;
const AROUND = /leiste|sockel|plinth|llajsn/i;

/** Whether the figure counts or measures something else than what is paid for. */
function isOfOther(
  said: string,
  text: string,
  figure: Figure | undefined,
  usual: string | null,
  lib: LibraryEntry | null,
): boolean {
  // "Treppe, 13 Stufen", "4 Wände verputzen", "moquette dans deux pièces (18 et 22 m²)"
  if (figure?.kind === "count" || figure?.unit === "Stk") {
    const isArea =
      usual === "m²" && (AREA.test(text) || says("rooms", said) || words(text).some(namesSurface));
    return isArea || says("step", text);
  }
  if (figure?.unit !== "m²" || OF_WALLS.test(said.slice(figure.to))) return false;
  // "Mauer im Garten 6 x 1,20 m"
  if (figure.kind === "product" && FREE_WALL.test(said)) return false;
  // The walls measure more than "das Wartezimmer (25 m²)", "une chambre de 12 m²" and "3-Zimmer-Wohnung, 78 m²".
  const isOfWall = figure.kind !== "product" || words(said).some(namesSurface);
  const sized = isOfWall ? SIZED : BESIDE;
  const [, room = ""] = sized.exec(said.slice(0, figure.from)) ?? [];
  const isRoom =
    namesRoom(norm(room)) ||
    /^une?$/i.test(room) ||
    (["home", "around"] as const).some((list) => says(list, room));
  // "Wohnung 78 m² streichen", "Wohnzimmer 32 m² und Flur 12 m² streichen", "Büro 120 m², Wände streichen"
  const clause = said.slice(0, figure.to) + said.slice(figure.to).replace(/,.*$/su, "");
  const isOfPlace =
    (says("home", said) || words(said).some(namesRoom)) &&
    !(words(clause).some(namesSide) || OF_SIDE.test(said)) &&
    !isOfThing(clause, figure);
  // But "les murs du salon (52 m²)" are the walls.
  const isOfIts = WALLS_OF.test(said.slice(0, figure.from));
  return ((isRoom || isOfPlace) && !isOfIts && isOnWalls(lib)) || FLAT.test(said);
}
const FREE_WALL = /mauer(?!werk)|(?<!\p{L})(?:un|le) mur(?!\p{L})|(?<!\p{L})muri?n?(?!\p{L})/iu;
/** "Wandfliesen im Bad 24 m²". Nobody measures the floor of a staircase. */
const OF_SIDE = /wand(?=fl|pl)|mural|treppenh|stiegenh|cage d['’]escalier|shkall/iu;
/** "45 m² Innenputz im Keller" */
const isOfThing = (said: string, { from, to }: Figure) =>
  [words(said.slice(0, from)).at(-1), words(said.slice(to))[0]].some(
    (word) => word !== undefined && isThing(word),
  );
const AREA = /\d ?(?:m²|m2|qm)(?!\p{L})/iu;
const SIZED = /([\p{L}\d]+)\s*(?:\(|\s(?:von|mit|de|me|prej)\s)\s*$/u;
/** "La chambre (35 m² de murs)" */
const OF_WALLS = /^\s*(?:de )?(?:murs?|wand|w[äa]nde|mure?)(?!\p{L}* (?:streichen|fliesen))/iu;
/** "Zimmer 4 x 5 m streichen" */
const BESIDE = /(\p{L}+)\s*(?:\(|\s(?:von|mit|de|me|prej|ca\.?)\s)?\s*$/u;
const WALLS_OF =
  /(?:murs|w[äa]nde|muret) (?:du |de la |des |de l['’]|de[rs] |von |e )\p{L}+(?: [àa] \p{L}+)?\s*\((?:env\p{L}*\.? |ca\.? |rreth )?$/iu;
const FLAT = /\d[ -]?zi(?:mmer|\.)?(?:[ -]?(?:wohnung|whg)|, \d+ ?(?:m2|m²|qm)\))/iu;

// ---- The words ----

const EDGES = /^[\s:,.)'’–-]+|[\s:,.(–-]+$/g;
const LEADING = new RegExp(
  `^(?:(?:${form("leading", "article")}(?!-| fois par)|fois (?=l[ae])|[ld]['’])\\s*)+`,
  "iu",
);
const TRAILING = new RegExp(`(?:[\\s,]+${form("trailing")})+$`, "iu");

/** Without what the figures leave behind, and without the talk around the work. */
export function bare(text: string): string {
  const tidy = text
    .replace(/\(\s*\)|\((?![^)]*\))/g, " ")
    .replace(/\(\s*[,;]\s*/g, "(")
    // "Hecke (18 m lang, 2 m hoch)"
    .replace(/\(\s*(?:(?:lang|long|e gjat[ëe])[;,]\s*)?/giu, "(")
    .replaceAll(";", ",")
    .replace(/\s+/g, " ")
    .replace(/[\s,]+(?=[),])|\s+(?=[.:])/g, "")
    // "2 puntor per 3 dite per me ndihmu"
    .replace(/(?<!\p{L})(\p{L}+) \1(?!\p{L})/giu, "$1")
    .replace(EDGES, "");
  const work = withoutTalk(tidy)
    .replace(EDGES, "")
    .replace(LEADING, "")
    .replace(SURE, "")
    .replace(ASKED, "")
    .replace(TRAILING, "")
    // "Schimmel im Bad Können Sie das entfernen"
    .replace(REQUEST, " ")
    // "Alles streichen Es sind 3 Schlafzimmer"
    .replace(/(?<=\p{L} )(?:Es sind|Das sind|Il y a|Jan[eë]?) (?:(?:das|die|der|nga) )?/gu, "")
    // "3 Türen ausgetauscht werden mit Zargen"
    .replace(/(?<=\p{L}t) werden?(?= )| (?:werden?|wird)(?= \p{L}+t$)/u, "")
    // "Treppe muss abgeschliffen"
    .replace(/ (?:m(?:u|ü|ue)ss(?:t?en?)?|soll(?:te?n?|en)?|sött(?:ed)?)(?= )/, "")
    // "Wallbox auch brauchen, 11 kW"
    .replace(/(?: auch)? brauchen(?=,)/u, "")
    // "Zimmertür klemmt, die gehobelt"
    .replace(/(?<=\p{L}),? (?:die|der|das|sie|es) (?=(?:neu|\p{Ll}{4,}(?:t|en))$)/u, ", ")
    .replace(EDGES, "");
  return words(work).some(namesService) || content(work).length > 0 ? work : tidy;
}

/** "Terrasse en bois, est-ce réaliste" */
const SURE =
  /[\s,]+(?:est-ce|c['’]est|ist das|geht das) (?:r[ée]aliste|possible|faisable|machbar|m[öo]glich|realistisch)$/iu;
/** "Streichen der Küche ein Angebot machen", "4 portes me faire un devis" */
const ASKED =
  /(?<=\p{L}\P{L}+)(?:(?:mir|uns|me|nous|na|ma)\s+)?(?:\p{Ll}+(?:er|ir)\s+)?(?:(?:eine?n?|un|votre|ihre?|nj[eë])\s+)(?:offert|angebot|kostenvoranschlag|devis|offre|ofert)\p{L}*(?:\s+\p{Ll}+)?$/iu;
const REQUEST =
  /\s(?:k[öo]nn(?:t?en sie|t(?:et)? ihr|t?est du)|pouvez-vous|pourriez-vous)(?: (?:das|die|den|es|bitte|auch|mir|uns|me|nous|le|la|les))* /iu;

/** What the name of a place adds to a work */
const LOSS = 0.3;

/** "Një kumbull me i krasit": its thing stands before it. */
const ONLY_VERB = /^me (?:(?:i|e|u|ia) )+\p{L}+[\s.]*$/iu;

/** As much of its beginning can go as says nothing of the work. */
function withoutTalk(text: string): string {
  const said = [...text.matchAll(/[\p{L}\d]+/gu)];
  // "10 lavandes à planter"
  const others = words(besidesOften(text));
  const often = new Set(words(text).filter((word) => !others.includes(word)));
  const isTalk = ({ 0: word, index }: RegExpExecArray) =>
    word !== "à" &&
    // "Ein Vordach über der Haustür"
    !(word.length > 2 && says("link", word) && naming(text.slice(0, index)).length > 0) &&
    // "La marche cassée" of a staircase, but "ça marche"
    !(says("step", word) && /(?<!\p{L})(?:les?|la|une|des)\s+$/iu.test(text.slice(0, index))) &&
    !(ONLY_VERB.test(text.slice(index)) && naming(text.slice(0, index)).length > 0) &&
    // "Treppenhaus 1x wöchentlich"
    !often.has(norm(word)) &&
    // "Kontroll i krejt kulmit"
    !/\s[ei]\s$/.test(text.slice(0, index)) &&
    (TALK.has(norm(word)) || says("office", word));
  const behind = ({ 0: word, index }: RegExpExecArray) => text.slice(index + word.length);
  const isThere = (word: string) => isThing(word) || isFacade(word);
  const [best] = libRank(text);
  const isBefore = (word: RegExpExecArray) => {
    const [rest] = libRank(behind(word));
    if (!best || rest?.e !== best.e) return false;
    // "Pour la cuisine il faut 6 prises"
    const before = words(text.slice(0, word.index));
    // But "muri duhet suvatuar": the wall.
    if (says("asks", word[0])) return !before.some(namesSurface);
    return rest.score >= best.score - LOSS && !before.some(isThere);
  };
  // "Für unser Objekt ein Angebot zur Dachreinigung"
  const saysNothing = ({ index }: RegExpExecArray) => telling(text.slice(0, index)).length === 0;
  // But "unser Treppenhaus muss gereinigt werden": only a verb would be left.
  // And "klemmt noch die Balkontür" tells what is wrong.
  const isWhole = (word: RegExpExecArray) =>
    !says("fault", text.slice(0, word.index + word[0].length)) &&
    // "L'évier est bouché": what is?
    !(naming(behind(word)).every(isDone) && naming(text.slice(0, word.index)).length > 0) &&
    (namesObject(behind(word)) || !namesObject(text.slice(0, word.index)));
  const end = said.findLast(
    (word) => isTalk(word) && isWhole(word) && (best ? isBefore : saysNothing)(word),
  );
  // "Na u ka prish frigoriferi" tells what broke, "prish frigoriferi" what is torn down.
  const isTorn = end && !removes(text) && removes(behind(end));
  return end && !isTorn ? behind(end) : text;
}

const isDone = (word: string) => says("fault", word);

/** Whether a text says more than what is to be done, and when. */
const namesObject = (text: string) =>
  (text.match(/\p{L}+/gu) ?? []).some(
    (word) =>
      isThing(norm(word)) ||
      namesRoom(norm(word)) ||
      (/^\p{Lu}/u.test(word) && naming(word).length > 0),
  );
