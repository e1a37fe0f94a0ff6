// Months as the program shortens them, where they need company: "Jan" is a name, and "jan", "mar" and "tet" are words.

import { oneOf } from "./text.ts";

const MONTHS: Readonly<Record<string, string>> = {
  ...{ jan: "januar", shk: "shkurt", mar: "mars", pri: "prill", qer: "qershor", kor: "korrik" },
  ...{ gus: "gusht", sht: "shtator", tet: "tetor", nen: "nentor", dhj: "dhjetor" },
};
const MONTH = oneOf(Object.keys(MONTHS).join(", "));

const DURING = oneOf(
  "im, vom, bis, ab, seit, nach, vor, en, depuis, anfang, mitte, ende, muaji, muajin",
);
/** What is told by months */
const SUMS = oneOf(`
  umsatz, rechnungen, zahlung, einnahme, ausgabe, kosten, angebote, offerten, berichte, termine, fristen, stunden,
  uberstunden, urlaub, abwesen, krank, ca(?= ), affaires, recettes, depenses, factures, paiements, devis, offres,
  heures, conges, absences, ventes`);
/** "Faturat jan" are those of January, but "fatura jan" and "faturat jan hapur" tell that they are. */
const ALBANIAN = oneOf(`
  qarkullimi, xhiroja, shitjet, faturat, ofertat, pagesat, shpenzimet, oret, pushimet, mungesat, terminet, takimet, afatet,
  raportet`);

/** "Stunden Luan Jan", but not "Stunden von Luan und Jan" */
const WHOSE = "(?: (?!(?:und|et|dhe|edhe|mit|avec|me) )\\w+){0,2}";

const SHORT = new RegExp(
  `(?<= )${MONTH}(?= |$)(?:${[
    `(?<= (?:${DURING}|${SUMS}\\w*(?: von| de)?) \\w+)`,
    `(?<= (?:${SUMS}\\w*|${ALBANIAN})(?: (?:von|de|fur|pour|e|te|i|per))?${WHOSE} \\w+)(?=$)`,
    `(?<= ${ALBANIAN}(?: e| te| ne| \\w+ deri)? \\w+)(?= (?:dhe|edhe|deri|me) )`,
    "(?= (?:20[2-4]\\d|bis|umsatz|rechnungen|zahlungen|ausgaben|angebote|offerten)(?: |$))",
  ].join("|")})`,
  "g",
);

/** A reading with these months in full. */
export const inFull = (reading: string) =>
  reading.replace(SHORT, (month) => MONTHS[month] ?? month);

/** The program's "Nën 2025" is November, but "nën 2025 euro" is less. */
const NOVEMBER = /(?<!\p{L})n[eë]n\.?(?= 20[2-4]\d(?!\d| ?(?:€|eur|chf|fr|km|or[eë])))/giu;
export const withNovember = (text: string) => text.replace(NOVEMBER, "nëntor");
