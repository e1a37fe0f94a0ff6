// What a part of a word stands for, whatever the language: a thing, a side of a room, what is done, or of what kind
// something is.

import { type LibraryService, namesService } from "../../library/index.ts";
import { says } from "../../words/lexicon.ts";
import { stems } from "../../words/text.ts";
import { thingOf } from "../../words/things.ts";
import { namesPlace, serviceIn } from "../roles.ts";
import { actOf } from "./acts.ts";

/** A piece belongs to a thing that is known, and is another one: the slats of a fence. */
type Role = "act" | "thing" | "side" | "room" | "kind" | "piece";

export interface Part {
  word: string;
  /** Without its ending */
  stem: string;
  /** Other words for the same have it too. */
  sense: string | null;
  role: Role;
  /** It doesn't only come with the thing. */
  isMain?: boolean;
  /** Nor does it tell where that is. */
  isPlaced?: boolean;
  /** "Geölt" */
  isHow?: boolean;
}

const ENDING =
  /(?<=\p{L}{3})(?:ungen|ung|ern|er|en|em|e?es?|n|s|x|ig|ige[nrs]?|(?<=\p{L}{4})(?:age|ements?|[ai]tion|ieren))$/u;
/** "Behandeln" and "Behandlung" */
export const stemOf = (word: string) =>
  /\d/.test(word) ? word : word.replace(ENDING, "").replace(/(?<=\p{L}{4})el$/u, "l");

const sensesOf = (lines: string) =>
  stems(lines).flatMap((line) => {
    const all = line.split(/\s+/);
    return all.map((word) => [stemOf(word), all[0] ?? ""] as const);
  });

/** A wall of one is none of another. */
// biome-ignore format: a line has one sense
const MATERIALS = new Map(sensesOf(`
  holz bois dru drur drunj holzern, kupfer cuivre baker bakr, zink zinc titanzink, stahl acier celik inox edelstahl chromstahl,
  aluminium alu alumin, kunststoff pvc plastik plastique, glas verre vitr xham, beton betoni betonit, naturstein pierre gur, kork liege,
  gips trockenbau vorsatzschale gipskarton rigips platr platre placo knauf`));

// biome-ignore format: a line has one sense
const KINDS = new Map(sensesOf(`
  granit, marmor marbre mermer, keramik ceramique, mineralwolle steinwolle glaswolle laine, maschendraht grillage grillagee,
  eiche chene lis, buche hetre ahu, obst kirsch apfel birn fruitier cerisier pommier poirier prunier frut,
  elektrisch electrique elektrik motorisiert motorise, doppelt double dyfish, tragend porteur porteuse mbajt,
  aussen exterieur exterieure jasht jashtem, innen interieur interieure brenda brendshem, garage garagen garazh, fallrohr regenrohr,
  hochdruck karcher pression presion, wochentlich woche semaine jave javor, zement ciment cimento, roll roulant rrota rota rrotulla,
  zarge rahmen cadre huisserie chambranle, styropor eps polystyren stiropor polistirol, flach plat plate sheshte, massiv massif masiv,
  raufaser ingrain, wandhangend hangend hange suspendu suspendue varur`));

/** What is felled and what is disposed of: the standard services for it are for many things. */
// biome-ignore format: a line has one sense
const THINGS = new Map(sensesOf(`
  baum arbre pem pema peme pemen pemet pemeve pemesh, strauch buisson arbuste shkurre shkurret shkurreve,
  schutt gravat gravats mbeturina mbeturinat mbetjet, grunschnitt grungut grunabfall schnittgut ast branche dege`));

/** Only a part of what a service is known for: a cistern is no lavatory. */
const PART =
  /^(?:spulkast|chasse|siphon|sitze?$|abattant|brille|deckel|ventil|disjoncteur|sicherung(?:en)?$|schloss|zylinder|griff)/;

const SIDES = [
  ["wall", /^mauern?$/],
  ["ceiling", /(?!)/],
  ["floor", /^bodens$/],
] as const;
const sideOf = (word: string) =>
  SIDES.find(([side, also]) => says(side, word) || also.test(word))?.[0] ??
  (/^(?:fassad|fasad|facad|wdvs|ite$|kapot)/.test(word) ? "front" : null) ??
  (/^(?:dach|dacher|toit|toiture|kulm\p{L}*|cati\p{L}*)$/u.test(word) ? "roof" : null);

const isWaste = (service: LibraryService | null) => service?.de === "Entsorgung Bauschutt";
const isRoom = (word: string) => namesPlace(word) || (word !== "wc" && says("wet", word));

export function partOf(word: string): Part {
  const stem = stemOf(word);
  const as = (role: Role, sense: string | null): Part => ({ word, stem, sense, role });
  const side = sideOf(word);
  if (side) return as("side", side);
  const known = thingOf(word);
  if (known) return as("thing", known);
  if (PART.test(word)) return as("piece", null);
  const act = actOf(word);
  const service = act && act !== "make" ? null : serviceIn(word);
  const thing = THINGS.get(stem);
  if (isWaste(service)) return as("piece", thing ?? null);
  if (thing) return as("thing", thing);
  const kind = MATERIALS.get(stem) ?? KINDS.get(stem);
  if (kind) return as("kind", kind);
  if (service && (!act || namesService(word)))
    return as(isRoom(word) ? "room" : "thing", service.de);
  return act ? as("act", act) : as(isRoom(word) ? "room" : "kind", null);
}

const materials: ReadonlySet<string> = new Set(MATERIALS.values());
export const isMaterial = (sense: string | null) => sense !== null && materials.has(sense);
