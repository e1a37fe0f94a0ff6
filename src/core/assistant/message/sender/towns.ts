// Which towns there are, and how people write them.

import { isPlaceName, lookup } from "../../../sites/geo.ts";
import { norm, oneOf } from "../../words/text.ts";

/** French ones, which no table of postcodes lists */
export const FRENCH = oneOf(`
    paris, marseille, lyon, toulouse, nice, nantes, montpellier, strasbourg, bordeaux, lille, rennes, reims, toulon, saint[ -][ée]tienne, le havre, dijon,
    grenoble, angers, villeurbanne, n[îi]mes, aix[ -]en[ -]provence, clermont[ -]ferrand, le mans, brest, tours, amiens, annecy, limoges, metz, perpignan,
    besan[çc]on, orl[ée]ans, rouen, mulhouse, caen, nancy, saint[ -]denis, argenteuil, montreuil, roubaix, tourcoing, avignon, poitiers, versailles,
    courbevoie, cr[ée]teil, colmar, nanterre, pantin, vitry[ -]sur[ -]seine, boulogne[ -]billancourt, aubervilliers, asni[èe]res, colombes, rueil[ -]malmaison,
    la rochelle, antibes, cannes, calais, b[ée]ziers, pau, bayonne, valence, quimper, troyes, lorient, chamb[ée]ry, niort, belfort, saint[ -]malo, annemasse,
    gen[èe]ve, lausanne, fribourg, neuch[âa]tel, sion, vevey, montreux, nyon, yverdon, bienne, la chaux[ -]de[ -]fonds`);
const IS_FRENCH = new RegExp(`^${FRENCH}$`, "iu");

/** In all cases: "Prishtinë", "Prishtina", "Drenasit" */
const KOSOVAR = new RegExp(
  `^(?:${oneOf(`
    prishtin, prizren, pej, gjakov, ferizaj, gjilan, mitrovic, podujev, vushtrri, suharek, rahovec, lipjan, drenas, skenderaj,
    istog, klin, decan, kacanik, kamenic, viti, malishev, shtime, obiliq, dragash, fushe kosov, hani i elez, junik, komoran, shterpc`)})([aeiou]|en|es|it|in)?$`,
);
/** "Prej Pejës", "nga Winterthuri", "prej Winterthurit", but Vushtrri and Landshut are called so. */
export function townNamed(said: string): string {
  const [isKosovar, ending] = KOSOVAR.exec(norm(said)) ?? [];
  if (isPlaceName(said) || (isKosovar && !ending)) return said;
  return isKosovar ? said.replace(/[ëe][ns]$/u, "a").replace(ENDING, "") : said.replace(ENDING, "");
}
const ENDING = /(?<=\p{Lu}\p{L}+[gkh])ut$|(?<=\p{L}{4}[^aeiouy])(?:it?|ut)$|-\p{Ll}{1,2}$/u;
/** Whether a place is known by that name. */
export const isKnownTown = (name: string) => isPlaceName(name) || isKnownAbroad(name);
const isKnownAbroad = (name: string) => IS_FRENCH.test(name) || KOSOVAR.test(norm(name));

/** "80331 München", "33000 Bordeaux": whatever stands before them, they are no count of things. */
export function isPostcodeOf(zip: string, town: string): boolean {
  const [first = ""] = norm(town).split(" ");
  const isThere = (country: "DE" | "CH") =>
    norm(lookup(zip, country)?.name).split(/[^\p{L}]/u)[0] === first;
  return isThere("DE") || isThere("CH") || (zip.length > 4 && isKnownAbroad(town));
}
