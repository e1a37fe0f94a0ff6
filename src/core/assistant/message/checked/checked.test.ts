import { expect, test } from "vitest";
import { serviceNamed } from "../../library/index.ts";
import type { Piece } from "../position/position.ts";
import { checkFigures } from "./checked.ts";

/** "25 lfm Hecke schneiden", however that was read */
function piece(work: string): Piece {
  const [, qty, unit = "", text = ""] = /^(\S+) (\S+) (.+)$/.exec(work) ?? [];
  const read = { text, qty: Number(qty), unit, noQty: false, also: "" };
  return { ...read, lib: null, match: null, price: null } as Piece & object;
}

test.each([
  // Worked out where nobody says so
  ["Nettoyer les 2 bureaux. Les vitres, il y en a 14", "28 Stk vitres", "?"],
  ["2 Bäder. Neue Armaturen, 6 Stück", "12 Stk Armaturen", "?"],
  ["In 3 Zimmern je 4 Steckdosen", "4 Stk Steckdosen", "?"],
  ["3 tepiha 2x3 m", "6 m² tepiha", "?"],
  ["In jedem Zimmer 16 m² Teppich", "16 m² Teppich", "?"],
  ["2 salles de bain, 6 m² de sol et 22 m² de mur chacune", "6 m² sol", "?2 salles, 22 m²"],
  ["Mauer 12 m, davon 3 m mit Zaun", "12 lfm 3 m mit Zaun", "?"],
  ["Par étage 45 m² de murs", "45 m² murs", "?"],
  ["2 Wände streichen, 4 x 2,5 m", "10 m² Wände streichen", "?2 Wände streichen"],
  ["Laminat 60 m², Küche 10 m² nicht", "60 m² Laminat", "?Küche 10 m² nicht"],
  ["Laminat 60 m², Küche 10 m² nicht", "10 m² Laminat Küche nicht", "?60 m²"],
  // Who reads the sentence finds the same.
  ["In 3 Zimmern je 4 Steckdosen", "12 Stk Steckdosen", ""],
  ["Randsteine auf beiden Seiten, je 12 m", "24 lfm Randsteine", ""],
  ["Parquet dans les chambres (14 m² et 12,5 m²)", "26.5 m² parquet", ""],
  ["Laminat: 4 x 5 m und 3 x 4 m", "32 m² Laminat", ""],
  // Measured, and in no position
  ["Laminat im Flur, 12 m². Das Zimmer hat 20 m²", "12 m² Laminat", "?"],
  ["Laminat in 2 Zimmern, das eine 12 m², das andere etwa 20", "12 m² Laminat, das andere 20", "?"],
  ["12 Zimmer à 65 m², 4 Korridore: Reinigung", "780 m² Reinigung", "4 Korridore"],
  ["3 Büros, je ca. 25 m²", "75 m² Büros", ""],
  ["Flur 3 x 1,5 m, Küche 4 x 3 m fliesen", "12 m² Küche fliesen", "3 x 1,5 m"],
  ["Die Hecke ist 25 m lang, 3 m hoch", "25 lfm Hecke", "3 m hoch"],
  ["Laminat 20 m², Sockelleisten 24 m Teppich raus mache ich selbst", "20 m² Laminat", "24 m"],
  ["4 Fenster im OG streichen. Im EG 3 neue.", "4 Stk Fenster im OG streichen", "?"],
  ["4 fenêtres à l'étage, au rez 3 nouvelles", "3 Stk fenêtres nouvelles", "?"],
  // Not all of it
  ["Die Hälfte der 20 Läden streichen", "20 Stk Läden streichen", "?"],
  ["Drei Fenster sind kaputt, bitte zwei davon ersetzen", "3 Stk Fenster ersetzen", "?"],
  ["Peindre 3 chambres (12 m² et 14 m²), parquet dans la plus grande", "26 m² parquet", "?"],
  ["Rollrasen 300 m², ohne Terrasse mit 40 m²", "300 m² Rollrasen, ohne Terrasse mit 40 m²", "?"],
  ["20 m Zaun, davon 5 m erneuern", "20 lfm Zaun, davon 5 m erneuern", "?"],
  ["Gardhi 20 m, 5 m me ndrru, tjerat me i ly", "20 lfm gardhi, 5 m me ndrru", "?"],
  ["Wände streichen 60 m², davon 20 m² in Grau", "60 m² Wände streichen, davon 20 m² in Grau", ""],
  // How often
  ["Büro reinigen 90 m². Geputzt wird 3x pro Woche.", "90 m² Büro reinigen", "3x pro Woche"],
  ["Nettoyer 90 m², deux fois par an", "90 m² nettoyer deux fois par an", ""],
  // Left of a sentence, or counted of something else
  ["Hecke schneiden, 30 m auf beiden Seiten", "30 lfm auf beiden Seiten", "?"],
  ["Carrelage, 6 m² au sol puis du neuf", "6 m² au sol puis du neuf", "?"],
  ["Refaire le plafond, 13 m²", "13 m² refaire le plafond", ""],
  ["6 Türen streichen, oben noch 2 dazu", "2 Stk oben noch dazu", "?"],
  ["Die Hecke schneiden, die andere 20", "20 Stk andere schneiden", "?"],
  ["Ein Regal, 5 Böden", "5 Stk Böden", "?"],
  ["Die Hecke auf 1,80 schneiden", "1.8 Stk schneiden", "?"],
  ["Një mur 2,50 m me një derë", "1 Stk mur 2,50 m me derë", "?"],
  ["Silikon? Dusche und Wanne, zusammen 7 m", "1 Stk Dusche", "?7 m"],
  ["Parkett im Wohnzimmer 28 m², Flur", "28 m² Parkett im Wohnzimmer, Flur", "?"],
  ["Parkett im Wohnzimmer und Flur, 28 m²", "28 m² Parkett im Wohnzimmer, Flur", ""],
  ["Vordach bauen (4 Pfeiler)", "4 Stk Vordach bauen (Pfeiler)", "?"],
  ["Wandregal (6 Böden) montieren", "6 Stk Wandregal (Böden) montieren", "?"],
  ["Regal, 2,50 m mit Schubladen (8 Fächer)", "2.5 lfm mit Schubladen (8 Fächer)", "?"],
  ["Ein Zaun mit 2 Toren und 12 Pfosten, 20 m", "20 lfm 12 Pfosten", "?2 Toren"],
  ["2 Meter 50 Hag setzen", "2 lfm 50 Hag setzen", "?"],
  ["Zaun 20 m, mit einem Törchen", "1 Stk mit einem Törchen", "20 m"],
  ["Küche streichen und im Bad die Decke, 8 m²", "8 m² Küche streichen und im Bad die Decke", "?"],
  ["Gewächshaus aufbauen (24 Scheiben)", "24 Stk Gewächshaus aufbauen (Scheiben)", "?"],
  ["Vitres à nettoyer (16 fenêtres)", "16 Stk vitres à nettoyer (fenêtres)", ""],
  [
    "Changer deux fenêtres et quelques tuiles, une dizaine",
    "10 Stk changer deux fenêtres et quelques tuiles",
    "?",
  ],
  [
    "Im Bad 20 m² fliesen, im Flur sind es nur 6",
    "20 m² im Bad fliesen im Flur sind es nur 6",
    "?",
  ],
  [
    "On a une terrasse à refaire 5 m sur 4 il faut enlever les lames",
    "1 Stk terrasse à refaire 5 m sur 4 il faut enlever les lames",
    "?",
  ],
  ["Hecke 25 m, und die hinten 12", "25 lfm Hecke und die hinten 12", "?"],
  ["Fliesen im Bad 6 m² und 22 an der Wand", "6 m² Fliesen im Bad und 22 an der Wand", "?"],
  ["Prizat, ne zyre 5, ne bodrum 3", "3 Stk prizat ne zyre 5, ne bodrum", "?"],
  ["Wände im Zimmer 3 streichen 40 m²", "40 m² Wände im Zimmer 3", ""],
  ["Waschbecken im Zimmer 12 versetzen", "12 Stk Waschbecken im Zimmer versetzen", "?"],
  ["Das Waschbecken in Zimmer 3 und 4 tauschen", "1 Stk Waschbecken tauschen", "?"],
  ["In Büro 3 Steckdosen setzen", "3 Stk Steckdosen setzen", ""],
  ["Banesa e re 85 m2 u kry renovimi", "85 m² banesa e re u kry renovimi", "?"],
  ["Wand 4 Meter auf 2 Meter 50 dazu", "8 m² Wand 4 Meter auf 2 Meter 50", "?"],
  ["Briefkastenanlage 8 Fächer", "8 Stk Briefkastenanlage Fächer", "?"],
  ["Eine Wallbox mit 15 m Kabel montieren", "15 lfm Wallbox Kabel montieren", "?"],
  ["Pose d'un poêle à bois avec conduit de 6 m", "6 lfm pose d'un poêle avec conduit", "?"],
  ["Einen Zaun mit 20 m Länge bauen", "20 lfm Zaun bauen", ""],
  ["Repeindre les volets (10 paires)", "10 Stk repeindre les volets", "?"],
  ["Repeindre les volets (10 paires)", "10 Stk repeindre les volets (paires)", ""],
  ["Me kontrollu kulmin, jane thy 20 tjegulla", "20 Stk kontrollu kulmin, tjegulla", "?"],
  // What it may cost, where no position has that price
  ["Laminat 12 m². Der Nachbar zahlt 30 €/m²", "12 m² Laminat", "Der Nachbar zahlt 30 €/m²"],
  ["Laminat 12 m² für 90 € pro Besuch", "12 m² Laminat", "90 € pro Besuch"],
  ["Laminat 12 m². Unsere Wohnung hat 80 m²", "12 m² Laminat", ""],
  ["Rasen 300 m². Die 3 Obstbäume schneiden wir selbst", "300 m² Rasen", ""],
  ["Laminat 12 m², 2. Stock, ab 15 Uhr, in 3 Wochen, max. 900 €", "12 m² Laminat", "max. 900 €"],
])("what a letter measures is compared with its positions: %s → %s", (letter, work, found) => {
  const item = piece(work);
  checkFigures(letter, [item]);
  expect((item.noQty ? "?" : "") + item.also).toBe(found);
});

test("the size of a room is no other room's, nor of what is removed there", () => {
  const laid = { ...piece("28 m² parquet dans le salon"), lib: serviceNamed("Parkett verlegen") };
  const torn = { ...piece("7 m² enlever la moquette"), lib: serviceNamed("Bodenbelag entfernen") };
  const letter = "Parquet dans le salon 28 m² et dans le couloir 7 m², enlever la moquette";
  checkFigures(letter, [laid, torn]);
  expect([laid.noQty, torn.noQty]).toEqual([false, true]);
});

test("a thing whose own verb was lost may not be wanted anew", () => {
  const wall = piece("8 m² Stützmauer");
  const drive = piece("54 m² Einfahrt teeren");
  checkFigures("Die Einfahrt teeren, 54 m², und die Stützmauer, 8 m², verputzen", [drive, wall]);
  expect([drive.isUnsure ?? false, wall.isUnsure]).toEqual([false, true]);
});
