// A work as a position of the offer: its words, its quantity, and the services that it may mean.

import type { Lang } from "../../../base/i18n.ts";
import { joined } from "../../../base/text.ts";
import type { Unit } from "../../../data/tables.ts";
import type { CatalogItem } from "../../../sales/service.ts";
import {
  classOf,
  isCleaning,
  isVerb,
  type LibraryEntry,
  type LibraryService,
} from "../../library/index.ts";
import { meant } from "../../library/meant.ts";
import { form, says } from "../../words/lexicon.ts";
import { cutPrice, isAnyMetre, isOfGoods } from "../../words/prices.ts";
import { COUNT, type Figure, figuresIn, numberOf, without } from "../../words/quantities.ts";
import { folded, words } from "../../words/text.ts";
import { standardUnit } from "../../words/units.ts";
import { besidesFinish } from "../finish.ts";
import { UPRIGHT, withDepth } from "../lengths.ts";
import { withNumbers } from "../marks.ts";
import { hasVerb, isOnWindows, isThing, namesOne, namesRoom, naming, serviceIn } from "../roles.ts";
import { isPricedBefore } from "../works/goods.ts";
import { isOthersPrice } from "../works/refused.ts";
import { countIn, EACH_BEFORE } from "../works/several.ts";
import { isState, TOLD } from "../works/statements.ts";
import type { Work } from "../works/types.ts";
import { cutAsides } from "./asides.ts";
import { bare, telling } from "./bare.ts";
import { type Called, type CatalogIndex, HOURLY, isCalled, isNamed, isSame } from "./catalog.ts";
import { isDoubtful, isForThem } from "./doubts.ts";
import {
  COUNTED,
  figureOf,
  isOfOther,
  isPiece,
  lengthIn,
  measures,
  sumOf,
  TIMES,
} from "./figure.ts";
import { isUnmeasured } from "./heights.ts";
import { type LearnedChoices, learnedFor, learnKey } from "./learned.ts";
import { isRepair, type Pick, pick } from "./pick.ts";
import { isSingular } from "./singular.ts";
import { payFor } from "./total.ts";

export interface Piece {
  /** As written, without quantity and price. */
  text: string;
  qty: number;
  /** No quantity was written, or none that is sure. */
  noQty: boolean;
  unit: string | null;
  /** The unit stood in the message. "2x" has none: two trips as well as two pieces. */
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
  /** The sum that the price was worked out from, as it stands there */
  total?: string;
  /** That sum, where the price is a part of it */
  sum?: number;
  /** "70 m²": what a lump sum is paid for */
  size?: string;
}

const MOST_CANDIDATES = 6;
const MOST_HITS = 4;
const MOST_SERVICES = 3;

/** A work with its figure. */
interface Told {
  said: string;
  figure: Figure | undefined;
  /** The unit as it is written */
  written: Unit | null;
  /** "Wand 3,5 m lang 2,5 m hoch": by its area, whatever is done to it */
  isSide: boolean;
  /** "Apfelbaum schneiden, 3 Stück" */
  isCounted: boolean;
}

const MOST_WORKS = 1000;

/** What works were read as, while the services and choices of the firm stay the same */
const known = {
  catalog: undefined as CatalogIndex | undefined,
  choices: "",
  pieces: new Map<string, Piece | null>(),
};

/** Nothing when it is only talk. A letter is read again at each key, and most of its works are as before. */
export function positionOf(
  work: Work,
  catalog: CatalogIndex,
  lang: Lang | null,
  choices?: LearnedChoices,
): Piece | null {
  const { pieces } = known;
  // Other computers of the firm change the list in place.
  const chosen = JSON.stringify(choices) ?? "";
  const isSameFirm = known.catalog === catalog && known.choices === chosen;
  if (!isSameFirm || pieces.size >= MOST_WORKS) pieces.clear();
  Object.assign(known, { catalog, choices: chosen });
  const key = JSON.stringify([lang, work]);
  let piece = pieces.get(key);
  if (piece === undefined) {
    piece = readWork(work, catalog, lang, choices);
    pieces.set(key, piece);
  }
  // The rest of the letter changes it.
  return piece && { ...piece };
}

function readWork(
  { text: letter, isAsked, ...work }: Work,
  catalog: CatalogIndex,
  lang: Lang | null,
  choices?: LearnedChoices,
): Piece | null {
  const { rest: whole, also } = cutAsides(catalog.inOnePiece(letter));
  const named = catalog.called(whole);
  const sized = figured(whole, work.details);
  // "Forfait mensuel", "Container 7 m³": a figure in the name is none.
  const isAll = isSame(named?.name, withNumbers(whole));
  const told = isAll ? { ...sized, figure: undefined, written: null } : sized;
  const { said, figure, written } = told;
  const { per: paidBy, rest, told: paid, ...cut } = cutPrice(said, figure ?? null);
  // "Wir zahlen bisher 300 € für die Büroreinigung": shown beside it, like all amounts that are no price
  const isOld =
    (says("untilNow", said) && says("pays", said)) ||
    isOthersPrice(said) ||
    isPricedBefore(said) ||
    // "Material 350 €" is a row of its own.
    (figure !== undefined && figure.kind !== "lump" && isOfGoods(said));
  const { price, open } = isOld ? { price: null, open: undefined } : cut;
  const isByArea = paidBy === "lfm" && written === "m²" && paid && isOfAll(said, figure, paid);
  const per = isByArea && isAnyMetre(paid) ? "m²" : paidBy;
  const isNamedSo = (name = "") => figure?.kind === "lump" && isLumpSum(name);
  // The firm's own "Montage pauschal"
  const isLump = catalog
    .named(rest)
    .some(({ name, nameFr }) => isNamedSo(name) || isNamedSo(nameFr));
  const called = named ?? catalog.called(rest);
  const plain = isLump ? bare(rest) : wordsOf(told, rest);
  // "Étanchéité de pièce d'eau": all of the name tells the work.
  const text = called && !isSame(called.name, plain) ? called.name : plain;
  const counted = written ?? (figure?.kind === "count" ? "Stk" : null);
  const choose = (text: string) =>
    pick(
      text,
      catalog,
      { unit: written, paidBy: counted },
      learnedFor(text, choices),
      work.details,
    );
  // "Material (pauschal)"
  const core = besidesItsRooms(isNamedSo(serviceIn(rest)?.de) ? bare(rest) : text);
  const sought = core.replace(INCLUDING, "");
  const choice = asCalled(chosen(sought, work.details, choose), called);
  if (!isAsked && !isMeant({ told: whole, text }, figure, choice, price ?? open?.amount))
    return null;
  if (!text && !choice.match && !choice.E) return null;

  const { E: lib, libs, learned } = choice;
  // "12 Kirschlorbeer pflanzen" has no price by the hour.
  const own = standardUnit(choice.match?.c.unit ?? "");
  const isHourly = !learned && figure?.kind === "count" && lib?.unit === "Stk" && own === "Std";
  const match = isHourly ? null : choice.match;
  const service = match ? classOf(match.c) : lib;
  const usual = (match && own) || lib?.unit || choice.unit || (told.isSide ? "m²" : null);
  // "Pergola 4 x 3 m" is one.
  const isOff =
    figure !== undefined &&
    (figure.kind === "product" || usual !== null) &&
    !measures(figure, usual, said);
  const isTimes = figure !== undefined && /x\s*$/i.test(said.slice(figure.from, figure.to));
  // "1x Kleinmaterial", where the firm has a lump sum for it
  const isLumpOf = isTimes && match !== null && own === "pauschal";
  const unit = isLumpOf ? own : unitFor(told, isOff, usual, lib, per);
  const isSum = work.isSum || areSeveral(told);
  // Two helpers for 6 hours work 12, and two excavators for 3 days are paid for 6.
  const people = TIMES.has(unit) ? numberOf(folded(PEOPLE.exec(said)?.[1] ?? "1")) : 1;
  const isSure =
    (figure && !isOff && figure.kind !== "range") ||
    (COUNTED.has(unit) && isOne(told, service, unit, lang)) ||
    unit === "pauschal";
  const hits = catalog.hits(text, written).slice(0, MOST_HITS);
  const cands = [match, ...hits].flatMap((hit) => (hit ? [hit.c] : []));
  const details = joined(", ", text, work.details);
  const isSureOf = match !== null && isCalled(match.c, text);
  const item: Piece = {
    text: isOff ? joined(", ", bare(rest), work.details) : details,
    qty: quantityOf(told, isSum, isOff, usual, people),
    noQty:
      !isSure ||
      isSum ||
      people > 1 ||
      isUncounted(told, joined(", ", said, work.details), unit, usual) ||
      EACH.test(text) ||
      isOfOther(said, text, figure, usual, lib),
    unit,
    unitGiven: written !== null && !isOff && !isTimes,
    // "3 Tage, Stundensatz 55 €"
    price: per && unit && !isPaidBy(per, unit) ? null : price,
    match: match?.c ?? null,
    lib,
    libs: libs.slice(0, MOST_SERVICES).map(({ e }) => e),
    cands: [...new Set([...cands, ...(lib ? catalog.ofKind(lib) : [])])].slice(0, MOST_CANDIDATES),
    key: learnKey(sought),
    learned: learned ?? null,
    isUnsure:
      choice.isOpen === true ||
      (!learned &&
        !isSureOf &&
        // "Ein Weg aus Kies, 12 x 1 m": to be made, not at the price of a ton of gravel
        ((isOff && match?.c.type === "material") ||
          (work.isOpen && !isCleaning(match?.c.name ?? "")) ||
          isDoubtful(choice.read ?? core, match?.c ?? null, service, lang, unit, choice.isWhole) ||
          (match !== null && isUnmeasured(match.c, details)) ||
          // "5 l Silikon": the goods, or what is done with them?
          (unit === "l" && service !== null && usual !== unit) ||
          // Whoever is paid for tiles wants to be paid for what is below them too.
          serviceIn(INCLUDING.exec(text)?.[0] ?? "") !== null ||
          isForThem(said, service) ||
          // "Haustür, sie schliesst nicht richtig"
          (service !== null &&
            !says("new", said) &&
            !hasVerb(text) &&
            isRepair(meant(work.details ?? ""))))),
    also,
  };
  if (open) payFor(item, open);
  // "Rasen mähen pauschal 150 €"
  else if (paid && figure?.kind === "lump") item.total = paid;
  return item;
}

function figured(whole: string, details?: string): Told {
  // What is dug or filled is paid by its volume.
  const isVolume = serviceIn(whole)?.unit === "m³";
  const deep = isVolume ? withDepth(joined(", ", whole, details)) : whole;
  const told = / x .* x /.test(deep) ? deep : whole;
  const isSized = UPRIGHT.test(told) || figuresIn(told)[0]?.kind === "product";
  const isSide = !serviceIn(told) && isSized && A_SIDE.test(told);
  // A hedge is paid by its length.
  const isByArea = isSide || serviceIn(told)?.unit === "m²";
  const said = isByArea ? told.replace(UPRIGHT, "$1 x $2 m") : told;
  const figure = figureOf(said);
  const service = serviceIn(said);
  // "Hochbeet (2 x 1 m)"
  const isSize = figure?.kind === "product" && service?.unit !== figure.unit;
  const isCounted = figure?.unit === "Stk" && /Baum/.test(service?.de ?? "");
  const written = isSize || isCounted ? null : (figure?.unit ?? null);
  return { said, figure, written, isSide, isCounted };
}

/** Without quantity and price */
function wordsOf({ said, figure, written }: Told, whole: string): string {
  const own = figureOf(whole);
  const rest = without(whole, own);
  // "1 Container 7 m³" and "1 Fahrt" have no other word.
  const isVisit = written === "Fahrt" || written === "Einsatz";
  const isAlone = written === "Container" || (isVisit && naming(rest).length === 0);
  const named =
    own && isAlone
      ? whole.slice(0, own.from) + whole.slice(own.from).replace(/^\D*\d+\s+/, "")
      : rest;
  // "12 Büros à 15 m²" is all figure.
  const sized = figure ? said.slice(figure.from, figure.to) : "";
  const isAll =
    words(sized).some(namesRoom) &&
    (naming(named).length === 0 || (isCleaning(named) && naming(named).every(isVerb)));
  if (isAll) return bare(`${named.trim()} ${sized}`);
  // The price of a tree goes by its height, and a gate is known by its width.
  const service = serviceIn(said);
  const isSized = service?.unit === "Baum" || service?.de === "Gartentor montieren";
  return bare(written === "lfm" && isSized ? whole : named);
}

function unitFor(
  { said, figure, written, isCounted }: Told,
  isOff: boolean,
  usual: string | null,
  lib: LibraryEntry | null,
  per: string | null | undefined,
): string | null {
  const isCount =
    isCounted ||
    // "Nettoyer une fenêtre"
    (!figure && isOnWindows(lib) && ONE_WINDOW.test(said)) ||
    figure?.kind === "count" ||
    (figure?.kind === "range" && !figure.unit);
  const counted = isCount && !COUNTED.has(usual) ? "Stk" : usual;
  // "2x Anfahrt" are two trips.
  const told = written === "Stk" && COUNTED.has(usual) ? usual : written;
  // "Spachteln nach Bedarf, 75 €/Std."
  const usually = figure || isCount ? counted : (per ?? usual);
  return (
    (isOff ? usual : (told ?? usually)) ??
    (isPiece(said) ? "Stk" : says("layer", said) ? "m²" : null)
  );
}

/** Nobody has to say how many. But "le tableau est à 15 mètres" asks for none. */
const isOne = (
  { said, figure }: Told,
  service: LibraryService | null,
  unit: string | null,
  lang: Lang | null,
) =>
  namesOne(said) ||
  (service === null
    ? THE_ONE.test(said) || ONE_APPLIANCE.test(said)
    : unit !== "Einsatz" && figure?.unit !== "lfm" && isSingular(said, service, lang));

/** "2 Zimmer Laminat (eines 16 m², das andere 14 m²)", "Hecken (Thuja 20 m, Buche 15 m)" */
function areSeveral({ said, written }: Told): boolean {
  const isLong = written === "lfm" && /\([^)]*\d ?m[,;] [^)]*\d ?m\)/u.test(said);
  return figuresIn(said).filter(({ unit }) => unit === (isLong ? written : "m²")).length > 1;
}

function quantityOf(
  { said, figure, written }: Told,
  isSum: boolean,
  isOff: boolean,
  usual: string | null,
  people: number,
): number {
  if (isSum) return sumOf(said, written);
  if (!figure || isOff) return lengthIn(said, figure, usual) ?? 1;
  // "Laminat in 2 Zimmern, je 4 x 5 m", "3 Teppiche 2 x 3 m"
  const before = said.slice(0, figure.from);
  const isOfEach = EACH_BEFORE.test(before) || OF_EACH.test(before);
  const things = figure.kind === "product" && isOfEach ? countIn(before) : 1;
  return figure.qty * people * things;
}

/** A figure tells something, but not how much of it is wanted. */
const isUncounted = (
  { said, figure, written }: Told,
  whole: string,
  unit: string | null,
  usual: string | null,
) =>
  // "Wand 5 m streichen", "poser la crédence 3 m": how high?
  (written === "lfm" && usual === "m²" && !says("byMetre", said)) ||
  (written === "lfm" && usual === "m³") ||
  // "Hecke schneiden 40 m²": how long? "WC 38 m²": how many?
  (written === "m²" && (usual === "lfm" || usual === "Stk")) ||
  // "2 descentes de 6 m"
  (figure?.kind === "measure" && written === "lfm" && LONG_EACH.test(said.slice(0, figure.from))) ||
  (!figure && MAYBE.test(said)) ||
  // "Treppenhausreinigung, 3 Eingänge mit je 4 Etagen"
  (unit === "Einsatz" && STOREYS.test(whole));

/** "Parkett, geölt": the firm's price for the thing, and not that of the oiling. */
function chosen(text: string, details: string | undefined, choose: (text: string) => Pick): Pick {
  const whole = choose(text);
  const finished = whole.learned ? null : besidesFinish(text, details);
  if (!finished) return whole;
  const own = choose(finished.thing);
  const read = own.read ?? finished.thing;
  // "Fischgrätparkett geölt" may be a service of its own.
  if (whole.match && classOf(whole.match.c) === own.E) return { ...whole, read };
  if (finished.isOpen && !own.match) return whole;
  // Who only paints doors may be meant to do that.
  const isOther = finished.isOpen || (whole.match !== null && !own.match);
  return isOther ? { ...whole, isOpen: true } : { ...own, read };
}

/** Whoever writes the whole name of a service and nothing else means that one. */
const asCalled = (choice: Pick, called: Called | null): Pick =>
  called && isCalled(called.item, called.name) && !choice.learned
    ? { ...choice, match: { c: called.item, score: 1 }, E: classOf(called.item), isOpen: false }
    : choice;

/** "Laminat 30 m², 12 € der Meter", "30 m² Laminat à 12 € der Meter", but not "mit Leisten, 12 € der Meter" */
function isOfAll(said: string, figure: Figure | undefined, paid: string): boolean {
  const between = naming(said.slice(figure?.to, said.indexOf(paid)));
  const isFirst = naming(said.slice(0, figure?.from)).length === 0;
  return between.filter((word) => !isVerb(word)).length <= (isFirst ? 1 : 0);
}

const isLumpSum = (text = "") => figuresIn(text)[0]?.kind === "lump";

/** "Pro Baum" counts pieces too. */
const isPaidBy = (per: string, unit: string) =>
  per === unit || (per === "Stk" && COUNTED.has(unit));

const A_SIDE =
  /(?<!\p{L})(?:w[äa]nde?|murs?|muri|nj[ëe] mure?|decken?|b[öo]den|plafonds?|sols?|tavani?|dysheme\p{L}*)(?= (?:\p{Ll}+ ){0,5}\d|, \d)/iu;

const ONE_WINDOW = new RegExp(
  `(?<!\\p{L})${form("one")} (?:\\p{L}+ )?(?:fenster|scheibe|fen[êe]tre|vitre|dritare|xham)(?!\\p{L})`,
  "iu",
);

/** "Den Herd anschliessen": before several things it is "die". */
const THE_ONE = /^\W*den \p{L}{2,}[^n\P{L}] \p{Ll}{4,}(?:en|ern|eln)[\s.]*$/iu;

/** "Backofen reinigen", "nettoyage le four": who has several says so. */
const ONE_APPLIANCE =
  /(?<!\p{L}|(?:und|et|dhe) )(?:backofen|k[üu]hlschrank|geschirrsp[üu]ler|dunstabzug|[ck]uisini[èe]re|four|frigo|r[ée]frig[ée]rateur|hotte|furr[aëe]n?|frigoriferi?n?|shpor?etin?)(?!\p{L})/iu;

/** "Bad fliesen (inkl. Abdichtung)" is paid as tiles. */
const INCLUDING = /\s*\((?:inkl|samt|y compris|p[ëe]rfshir)[^()]*\)/iu;

/** "Unterhaltsreinigung Büro (2 WCs, kleine Küche)": they are cleaned with it. */
const besidesItsRooms = (text: string) =>
  text.replace(/\s*\(([^()]+)\)/gu, (said, rooms: string) => {
    const isOnlyToldOf =
      !HOURLY.test(said) && isCleaning(text.replace(said, "")) && naming(rooms).every(isItsRoom);
    return isOnlyToldOf ? "" : said;
  });
const isItsRoom = (word: string) =>
  namesRoom(word) || /^(?:wc|toilet|tualet)/.test(word) || !isThing(word);

const STOREYS = new RegExp(
  `(?<![\\p{L}\\d.,])${COUNT}\\d*\\s+(?:etagen|stockwerke?n?|geschosse?n?|[ée]tages|niveaux|kate)(?!\\p{L})`,
  "iu",
);
const LONG_EACH = new RegExp(
  `(?<![\\p{L}\\d.,])(?:${COUNT})\\d?\\s+(?:\\p{L}+\\s+){1,2}(?:à|de|von|zu|me|nga)\\s+$`,
  "iu",
);
/** A size right behind things that were counted, or behind "2 Wände streichen,". But the wall "mit 2 Türen" is one. */
const OF_EACH = new RegExp(
  `(?<![\\p{L}\\d.,]|${form("with")} )${COUNT}\\d?\\s+(?:(?:\\p{L}+\\s+){1,2}(?:\\(|(?:à|de|von|zu|me|nga)\\s+)?|(?:w[äa]nden?|decken|murs|plafonds|mure|tavane)(?!\\p{L})(?:(?!${form("together", "one")})[^\\d;.:])*(?<!(?:zimmer|raum|chambre|pi[èe]ce|dhom[ëea])\\s+))$`,
  "iu",
);

/** "Une nacelle sera peut-être nécessaire" */
const MAYBE =
  /(?<!\p{L})(?:peut-[êe]tre|[ée]ventuellement|vielleicht|eventuell|evtl|ndoshta)(?!\p{L})/iu;

/** "10 metra gyp per secilen": nobody knows for how many. */
const EACH =
  /(?<!\p{L})(?:jeweils|chacune?|secil\p{L}*|(?:pro|je|par|p[ëe]r|jede[mnrs]?|chaque|[çc]do) (?:zimmer|raum|etage|wohnung|b[üu]ro|pi[èe]ce|chambre|[ée]tage|appartement|logement|bureau|dhom[ëe]|banes[ëe]))(?!\p{L})/iu;

/** The most words beside a count, such as "2 Kinder", that are a work nobody knows. */
const FEW_WORDS = 4;

/** What nobody asks for is talk, unless it has a figure or names a service. */
function isMeant(
  { told, text }: { told: string; text: string },
  figure: Figure | undefined,
  { match, libs, learned }: Pick,
  price: number | null | undefined,
): boolean {
  if (learned) return true;
  // "Laub: 30 €/Std."
  if (!figure) {
    // "Im Moment liegt da Schotter"
    if (match) return isNamed(match.c, text) && !says("been", told) && !TOLD.test(told);
    return price != null && libs.length > 0;
  }
  if (match || libs.length > 0) return true;
  // "Wir haben einen Garten von 300 m²"
  // "Zufahrt 60 m²", but not "Tarif horaire"
  const isSized = figure.kind === "measure";
  const said = telling(text).filter((word) => isSized || !says("letter", word)).length;
  return (
    said > 0 && said <= FEW_WORDS && !(isState(told) && !hasVerb(told)) && !HAPPENED.test(told)
  );
}

/** "Il y a déjà eu 2 infiltrations" */
const HAPPENED =
  /(?<!\p{L})(?:(?:a|ai|avons|ont) (?:déjà )?eu|(?:gab es|hatten wir|wir hatten) (?:schon|bereits)|(?:ka|kemi|kena) pas(?:ur|ë)?)(?!\p{L})/iu;

const PEOPLE = new RegExp(
  `(?<![\\p{L}\\d.,])(\\d{1,2}|${COUNT})\\s+(?:(?!${form("time")})\\p{L}+e\\s+)?(?:${form("people", "tradesman")}|\\p{L}*${form("hired")})`,
  "iu",
);
