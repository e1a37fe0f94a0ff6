// The figure by which a work is paid, and whether it is sure.

import type { Unit } from "../../../data/tables.ts";
import {
  isCleaning,
  isFacade,
  isMaking,
  isVerb,
  type LibraryEntry,
  namesService,
} from "../../library/index.ts";
import { meant, WITH_CEILING } from "../../library/meant.ts";
import { form, says } from "../../words/lexicon.ts";
import { COUNT, type Figure, figuresIn } from "../../words/quantities.ts";
import { servicesIn } from "../../words/services.ts";
import { norm, words } from "../../words/text.ts";
import {
  besidesPlaces,
  isOnWalls,
  isThing,
  namesOne,
  namesRoom,
  namesSide,
  namesSurface,
  naming,
  serviceIn,
} from "../roles.ts";
import { isLeft } from "../works/sizes.ts";

export const COUNTED: ReadonlySet<string | null> = new Set([
  "Stk",
  "Baum",
  "Container",
  "Sack",
  "Fahrt",
  "Einsatz",
]);
export const TIMES: ReadonlySet<string | null> = new Set(["Std", "Tag", "Monat", "Saison"]);

/** "Einen Haltegriff", "Dampfabzug einbauen": nobody knows the thing, but it is counted. Repairs take hours. */
export function isPiece(said: string): boolean {
  const [thing] = besidesPlaces(said).filter((word) => !isVerb(word));
  if (!thing || says("fault", said) || says("layer", said) || namesSurface(thing)) return false;
  // "Eine Terrassenüberdachung"
  const isOther =
    !says("single", thing) && (["around", "extent"] as const).some((list) => says(list, thing));
  return !isOther && (namesOne(said) || words(meant(said)).some(isMaking));
}

/** The figure by which the work is paid. */
export function figureOf(said: string): Figure | undefined {
  const figures = figuresIn(said).filter(
    (figure) => !isCutTo(said, figure) && !isInside(said, figure) && !isLeft(said, figure),
  );
  const [first, second] = figures;
  const [service] = [said.replace(SIZED_PLACE, ""), said].flatMap((text) => servicesIn(text));
  const usual = service?.e.unit ?? null;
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

/** "Unterhaltsreinigung Büro (220 m², 2 WCs)": the brackets tell of the place, and not what is done. */
const SIZED_PLACE = /\([^()\d]*\d[\d.,]* ?(?:m²|m2|qm)[^()]*\)?/giu;

/** "Hecke auf 2 m schneiden", "tailler la haie à 2 mètres": that is how high it stays. */
const isCutTo = (said: string, { unit, qty, from, to }: Figure) =>
  unit === "lfm" &&
  qty < LEAST_LENGTH &&
  HEDGE.test(said) &&
  /(?<!\p{L})(?:auf|à|n[ëe])(?: (?:ca\.?|etwa|rund|environ|rreth))?\s*$/iu.test(
    said.slice(0, from),
  ) &&
  !/^\s*(?:l[äa]nge|lang|de long|gjat[ëe]si)/iu.test(said.slice(to));
const HEDGE = /hecke|(?<!\p{L})haies?(?!\p{L})|gardh\p{L}* (?:e |t[ëe] )?gjelb/iu;
const LEAST_LENGTH = 5;

/** "2 tapis (un de 2 x 3 m, l'autre plus petit)" */
const OF_ONE = new RegExp(`^\\s*${COUNT}\\d? [^()]*\\(${form("first")} [^()]*\\d`, "iu");

/** A fence of 2 x 12 m is not 24 m² long, two helpers are not two hours, and a tree of 12 m is one tree. */
export function measures(
  { kind, unit, from, to }: Figure,
  usual: string | null,
  said: string,
): boolean {
  if (kind === "product") return usual === unit;
  if (kind === "count") return !TIMES.has(usual);
  // "Eine Dusche, das Bad ist 6 m² gross"
  if (unit === "m²" && usual === "Stk") return !says("one", said);
  // "Le chauffe-eau (200 litres)" tells how large it is, "200 l Blumenerde" how much is wanted.
  if (unit === "l") return !COUNTED.has(usual) || naming(said.slice(0, from)).length === 0;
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

/** "Den alten Öltank raus, 3000 Liter": how large it is */
const isInside = (said: string, { unit }: Figure) => unit === "l" && VESSEL.test(said);
const VESSEL =
  /tank(?!en)|boiler|speicher|k[üu]hlschrank|aquarium|frigo|zistern|regentonne|(?<!\p{L})(?:fass|cuves?|citernes?|ballon|r[ée]servoir|bojler\p{L}*|cistern\p{L}*|rezervuar\p{L}*)(?!\p{L})/iu;

export function sumOf(text: string, unit: Unit | null): number {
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
export function lengthIn(
  said: string,
  figure: Figure | undefined,
  usual: string | null,
): number | null {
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
export function isOfOther(
  told: string,
  text: string,
  figure: Figure | undefined,
  usual: string | null,
  lib: LibraryEntry | null,
): boolean {
  const said = told.replace(WITH_CEILING, (also) => " ".repeat(also.length));
  // "Treppe, 13 Stufen", "4 Wände verputzen", "moquette dans deux pièces (18 et 22 m²)"
  if (figure?.kind === "count" || figure?.unit === "Stk") {
    const isArea =
      usual === "m²" && (AREA.test(text) || says("rooms", said) || words(text).some(namesSurface));
    return isArea || (lib !== null && says("step", text));
  }
  if (figure?.unit !== "m²" || OF_WALLS.test(said.slice(figure.to))) return false;
  // "Mauer im Garten 6 x 1,20 m"
  if (figure.kind === "product" && FREE_WALL.test(said)) return false;
  // "Fassade streichen, das Haus ist 10 x 12 m", "Wände streichen (Wohnung hat 68 m²)"
  if (isOnWalls(lib) && isOfHome(said, figure)) return true;
  // The walls measure more than "das Wartezimmer (25 m²)", "une chambre de 12 m²" and "3-Zimmer-Wohnung, 78 m²".
  const isOfWall = figure.kind !== "product" || words(said).some(namesSurface);
  const sized = isOfWall ? SIZED : BESIDE;
  const [, room = ""] = sized.exec(said.slice(0, figure.from)) ?? [];
  const isRoom =
    namesRoom(norm(room)) ||
    /^une?$/i.test(room) ||
    ((["home", "around"] as const).some((list) => says(list, room)) && !isFacade(norm(room)));
  // "Wohnung 78 m² streichen", "Wohnzimmer 32 m² und Flur 12 m² streichen", "Büro 120 m², Wände streichen"
  const clause = said.slice(0, figure.to) + said.slice(figure.to).replace(/,.*$/su, "");
  const isOfPlace =
    (says("home", said) || words(said.replace(THERE, "")).some(namesRoom)) &&
    !(words(clause).some(namesSide) || OF_SIDE.test(said)) &&
    !isOfThing(clause, figure);
  // But "les murs du salon (52 m²)" are the walls.
  const isOfIts = WALLS_OF.test(said.slice(0, figure.from));
  // A flat is cleaned by its floor.
  return (
    ((isRoom || isOfPlace) && !isOfIts && isOnWalls(lib)) || (FLAT.test(said) && !isCleaning(said))
  );
}
/** "Verputz im zweiten Stock, 140 m²", "crédence derrière les fourneaux, 6 m²" */
const THERE =
  /(?<!\p{L})(?:devant|derri[èe]re|mbrapa|prapa|p[ëe]rpara)(?!\p{L})|(?<!\p{L})(?:im|au|n[ëe]) (?:\p{L}+ |\d+\S* )?(?:(?:ober|erd|dach)?(?:stock|geschoss)|[ée]tage|kat[ei]?n?)(?: (?:e |t[ëe] )?(?:par|dyt|tret)[ëe]?)?(?!\p{L})/giu;
/** How large the flat or the house is, and not its walls */
const isOfHome = (said: string, { kind, from, to }: Figure) =>
  (kind === "product" ? HOUSE_IS : HOME_IN_BRACKETS).test(said.slice(0, from)) ||
  HOME_BEHIND.test(said.slice(from, to) + said.slice(to));
const HOUSE_IS =
  /(?:haus|maison|sht[ëe]pi\p{L}*) (?:ist|hat|misst|fait|mesure|ka|[ëe]sht[ëe]|osht)(?: \p{L}+)?\s*$/iu;
const HOME_IN_BRACKETS = new RegExp(
  `\\((?:(?:${form("article")} ?['’]?)?${form("home")}\\p{L}*|surface habitable)(?: ${form("measures")}| i)*;?(?: ${form("about")}){0,3}\\s*$`,
  "iu",
);
const HOME_BEHIND = new RegExp(`^[\\d.,]+ ?(?:m²|m2|qm)[ -]${form("home")}\\p{L}*\\)`, "iu");
const FREE_WALL = /mauer(?!werk)|(?<!\p{L})(?:un|le) mur(?!\p{L})|(?<!\p{L})muri?n?(?!\p{L})/iu;
/** "Wandfliesen im Bad 24 m²", "Garagenwand 20 m²". Nobody measures the floor of a staircase. */
const OF_SIDE =
  /\p{L}{4,}w[äa]nde?(?!\p{L})|wand(?=fl|pl)|mural|vitres d|treppenh|stiegenh|cage d['’]escalier|shkall/iu;
/** "45 m² Innenputz im Keller", but not "Schlafzimmer 14 m² Tapete ab" */
const isOfThing = (said: string, { from, to }: Figure) =>
  !namesRoom(norm(/^\s*(\p{L}+) $/u.exec(said.slice(0, from))?.[1])) &&
  [
    words(said.slice(0, from)).at(-1),
    words(said.slice(to)).find((word) => !says("link", word)),
  ].some((word) => word !== undefined && isThing(word));
const AREA = /\d ?(?:m²|m2|qm)(?!\p{L})/iu;
const SIZED = /([\p{L}\d]+)\s*(?:\(|\s(?:von|mit|de|me|prej)\s)\s*$/u;
/** "La chambre (35 m² de murs)" */
const OF_WALLS =
  /^\s*(?:de )?(?:wandfläche|(?:murs?|wand|w[äa]nde|mure?)(?!\p{L}* (?:streichen|fliesen)))/iu;
/** "Zimmer 4 x 5 m streichen" */
const BESIDE = /(\p{L}+)\s*(?:\(|\s(?:von|mit|de|me|prej|ca\.?)\s)?\s*$/u;
const WALLS_OF =
  /(?:murs|w[äa]nde|muret|vitres|fen[êe]tres|fenster|scheiben|dritaret) (?:du |de la |des |de l['’]|de[rs] |von |e )\p{L}+(?: [àa] \p{L}+)?\s*\((?:env\p{L}*\.? |ca\.? |rreth )?$/iu;
const FLAT = /\d[ -]?zi(?:mmer|\.)?(?:[ -]?(?:wohnung|whg)|, \d+ ?(?:m2|m²|qm)\))/iu;
