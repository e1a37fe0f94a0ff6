/*
 * Holds the reading of quantities and prices against short German, French and Albanian phrases.
 * The first table takes the leading figure of a phrase and compares it as one string. The second
 * settles the currency, reads the figure, cuts it out of the text and expects the price found in
 * the rest, or null where a number is no price.
 */
import { expect, test } from "vitest";
import { withCurrency } from "./currency.ts";
import { inEuros } from "./money.ts";
import { cutPrice } from "./prices.ts";
import { figuresIn, without } from "./quantities.ts";

// A plain measure is written without its kind, the other kinds come first: "20 bis 25 m²" keeps
// the upper end as "range 25 m²". An empty string means that no figure may be found.
test.each([
  ["1 200 m² Rasen", "1200 m²"],
  ["1.200 m2", "1200 m²"],
  ["1'850 kg Stahl", "1850 kg"],
  ["0.125 m³ Beton", "0.125 m³"],
  ["2,5 Std.", "2.5 Std"],
  ["20 metra katror pllaka", "20 m²"],
  ["20 metra pllaka", "20 lfm"],
  ["12 mètres linéaires", "12 lfm"],
  ["200 kilogrammes de sable", "200 kg"],
  ["10 tonelata zhavorr", "10 t"],
  ["6 metra kubik beton", "6 m³"],
  ["Fliesen 30x60, 25 m²", "25 m²"],
  ["Hecke 2 m hoch, 30 m lang", "30 lfm"],
  ["Hecke, Höhe 2 m, Länge 30 m", "30 lfm"],
  ["20 bis 25 m² Parkett", "range 25 m²"],
  ["Terrasse 4 x 5,5 m", "product 22 m²"],
  ["Graben 10 x 2 x 0,8 m", "product 16 m³"],
  ["Fenster 120 x 140 cm", ""],
  ["2 x 15 m² Fliesen", "30 m²"],
  ["Steckdosen, 12 Stk. à 38.50", "12 Stk"],
  ["3 Zimmer à 15 m²", "45 m²"],
  ["2 Wände je 12 m² streichen", "24 m²"],
  ["Bagger, 2 Tage à 8 Std. à 95 €", "16 Std"],
  ["deux cents mètres carrés", "200 m²"],
  ["3 Decken", "count 3"],
  ["Steckdosen: 8", "count 8"],
  ["Haus Nr. 12 am Hang", ""],
  ["Fliesen bis 1,20 m", ""],
  ["eine Treppe mit 16 Stufen", ""],
  ["clôture 60 m hauteur 1,50 m", "60 lfm"],
  ["Boiler 300 l, 11 kW stark", ""],
  ["3 Fenster", "count 3"],
  // What the floor and the flat are called counts nothing, nor does a height.
  ["Im 1. Stock 3 Fenster", "count 3"],
  ["au 2e étage 4 portes", "count 4"],
  ["à l'étage 3 fenêtres", "count 3"],
  ["dans le 3 pièces 4 portes", "count 4"],
  ["haie jusqu'à 2 m de hauteur 25 m", "25 lfm"],
  ["gardhi deri 2 m lartësi 25 m", "25 lfm"],
  ["zwei neue Fenster", "count 2"],
  ["Entsorgung pauschal", "lump 1 pauschal"],
  ["Baujahr 2020", ""],
  ["am 15 März um 14 h, in 3 Tagen", ""],
  ["20 pa suva", "count 20"],
  ["45 min Arbeitszeit", "0.75 Std"],
  ["1 h 30 min de travail", "1.5 Std"],
  ["45 minuta punë", "0.75 Std"],
  ["in 10 min, 20 Minuten entfernt", ""],
])("%s → %s", (text, expected) => {
  // Measures come before sizes, counts and lump sums wherever they stand, so a row also tests
  // which kind wins. Further figures go unchecked.
  const [figure] = figuresIn(text);
  const { kind = "", qty = "", unit = "" } = figure ?? {};
  // The unit of a count is null, which the defaults above let through; the filter below drops it,
  // leaving "count 3".
  const parts = [kind === "measure" ? "" : kind, qty, unit];
  expect(parts.filter(Boolean).join(" ")).toBe(expected);
});

test.each([
  ["Fliesen 20 m² à 45 €", 45],
  ["Zaun 1.200 €", 1200],
  ["Zaun CHF 1'234.50", 1234.5],
  ["Parkett 30 m², Fr. 38.50/m2", 38.5],
  ["3 Türen je 450.-", 450],
  ["25 m2 à 38.50", 38.5],
  ["15 m Dachrinne, 45,50 pro Meter", 45.5],
  ["45m2 me 12 euro metri katror", 12],
  ["20 m² Fliesen, Preis wie letztes Mal 45 pro m²", 45],
  ["30 m² parquet, 38 le mètre carré", 38],
  ["3 Türen, 450 das Stück", 450],
  ["3 portes, 450 € chacune", 450],
  ["Lavendel pflanzen auf 20 m², 8 pro m²", null],
  ["3 Türen zu je 320", 320],
  ["Bodenleger 2 Stk je 15,5 m²", null],
  ["Fliesen, maximal 40 €/m²", 40],
  // Beside a quantity it may be the sum for all, and what may be spent is no price.
  ["20 m² Fliesen für 900 €", null],
  ["Decke streichen, 14 m², 900 €", null],
  ["Terrasse, Budget 5'000 Fr.", null],
  // A currency begins a word.
  ["Dauerlauf 20", null],
  ["Hafr 20", null],
])("%s costs %s", (written, expected) => {
  // The figure's from and to are places in this very string, so reading and cutting must both get
  // it, not the phrase as written.
  const text = withCurrency(inEuros(written).text);
  const [figure] = figuresIn(text);
  // With "20 m²" cut out, its 20 can't be taken for the price.
  expect(cutPrice(without(text, figure), figure).price).toBe(expected);
});
