// "Sieben", "vingt et un", "dymbëdhjetë": numbers of times and papers as words.

import { folded, norm, oneOf, stems, withUmlauts } from "../words/text.ts";

/** From two on. */
const SMALL = [
  `zwei, drei, vier, funf, sechs, sieben, acht, neun, zehn, elf, zwolf, dreizehn, vierzehn, funfzehn, sechzehn,
  siebzehn, achtzehn, neunzehn`,
  `deux, trois, quatre, cinq, six, sept, huit, neuf, dix, onze, douze, treize, quatorze, quinze, seize, dix sept,
  dix huit, dix neuf`,
  `dy, tre, kater, pese, gjashte, shtate, tete, nente, dhjete, njembedhjete, dymbedhjete, trembedhjete,
  katermbedhjete, pesembedhjete, gjashtembedhjete, shtatembedhjete, tetembedhjete, nentembedhjete`,
].map(stems);
/** From twenty on. */
const TENS = [
  "zwanzig, dreissig, vierzig, funfzig, sechzig, siebzig, achtzig, neunzig",
  "vingt, trente, quarante, cinquante, soixante",
  "njezet, tridhjete, dyzet, pesedhjete, gjashtedhjete, shtatedhjete, tetedhjete, nentedhjete",
].map(stems);

/**
 * The place of a word in its list is its value: "vierzig" is third in its list, so 20 + 2 * 10 =
 * 40. A word put in or left out shifts all behind it.
 */
const said = (lists: typeof SMALL, first: number, step: number) =>
  lists.flatMap((list) => list.map((word, i) => [word, first + i * step] as const));
/**
 * The first three serve compounds only. Alone they get no entry in VALUES, so an article like "un"
 * doesn't become a 1.
 */
const ONES = [["ein", 1], ["un", 1], ["nje", 1], ...said(SMALL, 2, 1)] as const;
/**
 * Each of the tens is joined with the numbers up to 19 in four ways, so "vingt et un" is 20 + 1 =
 * 21, and "soixante dix" is 60 + 10 = 70.
 */
const VALUES: ReadonlyMap<string, number> = new Map([
  ...said(SMALL, 2, 1),
  ...said(TENS, 20, 10).flatMap(([ten, tens]) => [
    [ten, tens] as const,
    ...ONES.flatMap(([one, ones]) =>
      [`${one}und${ten}`, `${ten} ${one}`, `${ten} et ${one}`, `${ten} e ${one}`].map(
        (word) => [word, tens + ones] as const,
      ),
    ),
  ]),
  ["tri", 3],
]);

/**
 * COUNTED looks for one of these ahead without taking it in, and a number with none behind it
 * stays a word. No end of word is asked for, so "monat" also fits "monaten".
 */
const THINGS = oneOf(`
  tage?n?, woche, monat, jahr, jours?, semaines?, mois, ans?, annees?, dit, jav, mua?j, vit, vjet,
  rechnung, angebot, offerte, zahlung, factures, devis, offres, paiements, fatur, ofert, pages`);
const BESIDE = oneOf("letzt, vergang, vorig, nachst, kommend, dernier, prochain");
/** "Les vingt et un derniers jours" */
const COUNTED = new RegExp(
  `(?<![\\p{L}\\d])(?:\\p{L}+[ -](?:et? )?)?(\\p{L}+)(?= (?:${BESIDE}\\p{L}* )?${THINGS})`,
  "gu",
);

/** "Die letzten sieben Tage" are the last 7. */
export function inFigures(text: string): string {
  let read = "";
  let end = 0;
  // Positions are found in the folded text but cut the typed one, so folding must keep the length.
  for (const { 0: all, 1: last = "", index } of folded(text).matchAll(COUNTED)) {
    const to = index + all.length;
    // The match with the word before it is tried first, then its last word alone: "vingt et un" is
    // found whole, "letzten sieben" only as "sieben".
    const found = [index, to - last.length].flatMap((from) => {
      const word = norm(text.slice(from, to));
      const value = VALUES.get(word) ?? VALUES.get(withUmlauts(word));
      return value ? { from, value } : [];
    })[0];
    // `end` stays where it was, so the skipped words are copied with the next piece.
    if (!found) continue;
    read += `${text.slice(end, found.from)}${found.value}`;
    end = to;
  }
  return read + text.slice(end);
}
