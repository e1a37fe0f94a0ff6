// Beginnings of words by which services and verbs are known, and how well a word fits them, also a misspelt one.

import { norm, stems } from "../words/text.ts";
import { VERBS } from "./verbs.ts";

export interface Stem {
  k: string;
  /** Nothing but this very word, a noun in all its cases. */
  exact: boolean;
  isVerb: boolean;
}

/** "@LAY =rein": a list of verbs, and a whole word */
export function stemsOf(field: string): Stem[] {
  return field
    .split(/\s+/)
    .filter(Boolean)
    .flatMap((word) => {
      const isVerb = word.startsWith("@");
      const all = isVerb ? VERBS[word.slice(1) as keyof typeof VERBS].split(/\s+/) : [word];
      return all.map((word) => {
        const k = norm(word).replaceAll(" ", "");
        return { k, exact: word.startsWith("=") || k.length <= 3, isVerb };
      });
    });
}

/** They look like misspelt words of the trades: "suchen" and "souche", "paket" and "parket". */
export const ORDINARY = new Set(
  stems(`
    duschwanne, duschwannen, abnahme, durchrechnen, durchrechnet, ausfrasen, abrechnung, abschluss, anhang, anhangen, ansehen, ausgeraumt, ausrichtung, ausser, ausserdem, ausserhalb,
    ausstellung, auszubessern, ausbessern, brennen, einkauf, elektroauto, elektroautos, entfetten, erreichen, fliegengitter, gefallen, gemacht, kanten, kosten,
    kostenrahmen, kostenvoranschlag, leistungen, leistungsverzeichnis, lieber, locher, luften, machen, naturlich,
    restaurant, schrauben, termin, termine, terminvorschlag, tragen, wachsen, baugesellschaft, speicher, gleichen,
    schatzungsweise, trockenhaube, trockenhauben, wintergarten, zuschutten, aufschutten, zugeschuttet, aufgeschuttet, versicherungsnummer, dachkante, dachkanten, duschwanne, duschwannen,
    carre, carres, changement, entre, entreprise, entreprises, refais, refaisons, location, vitrification, telephonique, faisable, clipsable,
    mirupafshim, pafshim, tungjatjeta, qershor, qershori, perzemert, perzemerte, perzemerta, shkollen, shkolles, rrenjet,
    suche, suchen, sollte, sollten, schnell, schnelle, schnelles, schauen, schalten, schaden, schutz, schutzen, schatten,
    helfen, vorhanden, vorhandene, vorhandenen, paket, pakete, netto, geandert, bewahren, entfernt, entfernen, entfernung,
    abfahrt, planer, planieren, markieren, markiert, markierung, markierungen, marquage, marquages, gestellt, aufheben, ausgeben, verzug, siegel, mobil, mobile,
    ensuite, conduire, condition, conditions, restaurer, ouvrir, versicherung, versicherungen, austausch, austauschen, austauscht, ausgetauscht, deplacer, percent,
    terrain, terrains, metres, places, poses, bouches, shtepise, shkolla, shkolle, udhezim, ndihme, perseri, perseritje, dimeror, perndryshe, immeuble, immeubles, ausgebessert, bewertung, bewertungen, schneiden, schneidet, aufbau, aufbauen, aufgebaut`),
);

export const TYPO = 0.75;
export const BEGINNING = 0.95;

/** How well a word fits a stem with the same first letter. */
export function strength(word: string, { k, exact, isVerb }: Stem): number {
  if (word === k) return 1;
  if (exact) return !isVerb && isDeclined(word, k) ? BEGINNING : 0;
  if (word.startsWith(k)) return BEGINNING;
  // Shorter words with one letter changed are other words: "material" and "maler".
  if (k.length < 6 || ORDINARY.has(word)) return 0;
  const lengths = [k.length - 1, k.length, k.length + 1];
  return lengths.some((n) => word.length >= n && isNear(word.slice(0, n), k)) ? TYPO : 0;
}

/** "Des Daches", "des Bodens", "e derës" */
const isDeclined = (word: string, k: string) =>
  (word === `${k}s` ? k.length > 3 : word === `${k}es` && /.{2}[^e]$/.test(k)) &&
  !ORDINARY.has(word);

/** At most one letter is missing, added or changed. */
function isNear(a: string, b: string): boolean {
  if (Math.abs(a.length - b.length) > 1) return false;
  let at = 0;
  while (at < a.length && a[at] === b[at]) at++;
  const restA = a.slice(a.length >= b.length ? at + 1 : at);
  const restB = b.slice(b.length >= a.length ? at + 1 : at);
  return restA === restB;
}
