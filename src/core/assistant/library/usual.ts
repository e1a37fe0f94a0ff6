// What one unit of a standard service usually costs. Nobody is charged these prices: they only tell whether an amount
// in a message is the price of one or the sum for all.

import type { LibraryEntry } from "./index.ts";

const PRICES: Readonly<Record<string, number>> = {
  // Floors and tiles
  "Laminat verlegen": 20,
  "Vinylboden verlegen": 24,
  "Parkett verlegen": 45,
  "Parkett schleifen und versiegeln": 30,
  "Teppichboden verlegen": 20,
  "Sockelleisten montieren": 7,
  "Bodenbelag entfernen": 8,
  "Trittschalldämmung verlegen": 5,
  "Estrich verlegen": 22,
  "Boden ausgleichen (Nivelliermasse)": 15,
  "Fliesen verlegen": 50,
  "Wandfliesen verlegen": 55,
  "Bodenfliesen verlegen": 50,
  "Fliesen abschlagen": 22,
  "Fugen erneuern": 12,
  "Silikonfuge erneuern": 10,
  "Abdichtung Nassbereich": 28,
  "Mosaik verlegen": 95,
  "Naturstein verlegen": 90,
  // Painting and plaster
  "Wände streichen": 10,
  "Decke streichen": 11,
  "Fassade streichen": 24,
  "Holz streichen / lasieren": 19,
  "Lackierarbeiten (Türen, Fenster, Heizkörper)": 90,
  Tapezieren: 12,
  "Tapeten entfernen": 5,
  Spachtelarbeiten: 10,
  "Schimmel behandeln": 25,
  Innenputz: 25,
  Aussenputz: 40,
  "Putz abschlagen": 18,
  "WDVS Fassadendämmung": 90,
  "Wärmedämmung innen": 55,
  Dachdämmung: 60,
  "Ständerwand Trockenbau": 42,
  "Abgehängte Decke": 45,
  Vorsatzschale: 32,
  // Taking down and building
  "Abbruch Innenwand": 35,
  "Dach abdecken": 18,
  "Alten Zaun abbauen": 14,
  "Altes Pflaster aufnehmen": 12,
  "Entsorgung Bauschutt": 60,
  Erdaushub: 30,
  "Fundament betonieren": 170,
  Betonarbeiten: 190,
  "Bodenplatte betonieren": 50,
  "Bewehrung verlegen": 2.5,
  Schalung: 45,
  "Mauerwerk erstellen": 65,
  "Natursteinmauer / Trockenmauer": 230,
  Stützmauer: 200,
  "Kies / Schotter liefern und einbauen": 55,
  "Sand liefern": 45,
  "Mutterboden / Humus liefern": 38,
  Asphaltarbeiten: 40,
  Dacharbeiten: 100,
  "Dachrinne montieren": 40,
  Glaserarbeiten: 150,
  "Gerüst stellen": 10,
  "Balkon sanieren": 150,
  "Geländer montieren": 180,
  // Pipes and cables
  "Abwasserleitung verlegen": 60,
  "Entwässerungsrinne setzen": 50,
  "Drainage verlegen": 40,
  "Wasserleitung verlegen": 40,
  "Fussbodenheizung verlegen": 55,
  "Kabel verlegen": 6,
  "Innentür einbauen": 200,
  "Steckdose montieren": 45,
  "Lichtschalter montieren": 45,
  "Leuchte montieren": 55,
  // Outside
  Pflasterarbeiten: 48,
  "Randsteine setzen": 28,
  "Terrassenplatten verlegen": 50,
  "Holzterrasse bauen": 85,
  "Rasen anlegen": 4,
  "Rasen mähen": 0.25,
  Heckenschnitt: 8,
  Pflanzarbeiten: 10,
  "Zaun montieren": 40,
  // Cleaning
  Hochdruckreinigung: 5,
  Bauendreinigung: 4.8,
  Fensterreinigung: 3.5,
};

export const usualPrice = (service: LibraryEntry, unit: string | null): number | undefined =>
  service.unit === unit ? PRICES[service.de] : undefined;

export const priced = Object.keys(PRICES);

/** Twice as much is as near as a quarter less: material may be in it, but nobody works for a third. */
export function distance(price: number, usual: number): number {
  const ratio = Math.log(price / usual);
  return ratio < 0 ? -2 * ratio : ratio;
}
