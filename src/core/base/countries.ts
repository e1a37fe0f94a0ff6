// Countries by the names that people write into an address.

import { norm } from "./text.ts";

/** ISO 3166, and XK for Kosovo, which has no code there. */
const CODES = `
  AD AE AF AG AI AL AM AO AQ AR AS AT AU AW AX AZ BA BB BD BE BF BG BH BI BJ BL BM BN BO BQ BR BS BT BV BW BY BZ CA CC
  CD CF CG CH CI CK CL CM CN CO CR CU CV CW CX CY CZ DE DJ DK DM DO DZ EC EE EG EH ER ES ET FI FJ FK FM FO FR GA GB GD
  GE GF GG GH GI GL GM GN GP GQ GR GS GT GU GW GY HK HM HN HR HT HU ID IE IL IM IN IO IQ IR IS IT JE JM JO JP KE KG KH
  KI KM KN KP KR KW KY KZ LA LB LC LI LK LR LS LT LU LV LY MA MC MD ME MF MG MH MK ML MM MN MO MP MQ MR MS MT MU MV MW
  MX MY MZ NA NC NE NF NG NI NL NO NP NR NU NZ OM PA PE PF PG PH PK PL PM PN PR PS PT PW PY QA RE RO RS RU RW SA SB SC
  SD SE SG SH SI SJ SK SL SM SN SO SR SS ST SV SX SY SZ TC TD TF TG TH TJ TK TL TM TN TO TR TT TV TW TZ UA UG UM US UY
  UZ VA VC VE VG VI VN VU WF WS XK YE YT ZA ZM ZW`
  .trim()
  .split(/\s+/);

/** The names of most addresses, and those that no list of countries has. */
const USUAL: Readonly<Record<string, readonly string[]>> = {
  DE: [
    "Deutschland",
    "Allemagne",
    "Germany",
    "Gjermania",
    "BRD",
    "Bundesrepublik Deutschland",
    "D",
  ],
  CH: ["Schweiz", "Suisse", "Svizzera", "Switzerland", "Zvicra"],
  FR: ["Frankreich", "France", "F"],
  AT: ["Österreich", "Oesterreich", "Autriche", "Austria", "A"],
  LI: ["Liechtenstein", "Fürstentum Liechtenstein", "FL"],
  AL: ["Shqipëria"],
  BA: ["Bosnien", "Bosnien-Herzegowina", "Bosnie"],
  BE: ["B"],
  BY: ["Weißrussland"],
  CZ: ["Tschechei", "Tschechische Republik", "République tchèque", "Czech Republic"],
  GB: [
    "Großbritannien",
    "Grande-Bretagne",
    "England",
    "Angleterre",
    "Schottland",
    "Wales",
    "Nordirland",
    "UK",
  ],
  GR: ["EL"],
  IT: ["I"],
  LU: ["L"],
  MK: ["Mazedonien", "Macédoine"],
  NL: ["Holland", "Hollande"],
  SK: ["Slowakische Republik"],
  US: ["USA", "Vereinigte Staaten von Amerika"],
  XK: ["Kosova"],
};

const usual = new Map(
  Object.entries(USUAL).flatMap(([code, names]) => names.map((name) => [norm(name), code])),
);

const LANGUAGES = ["de", "fr", "it", "en", "sq"];

let names: ReadonlyMap<string, string> | undefined;

/** Every country in every language of our users and their neighbours. Slow, so made when a rare name comes. */
function allNames(): ReadonlyMap<string, string> {
  const all = new Map(CODES.map((code) => [norm(code), code]));
  for (const language of LANGUAGES) {
    const display = new Intl.DisplayNames(language, { type: "region" });
    for (const code of CODES) {
      const name = display.of(code) ?? code;
      all.set(norm(name), code);
      all.set(norm(withoutUmlauts(name)), code);
    }
  }
  return all;
}

/** "Tuerkei", as some keyboards have it. */
function withoutUmlauts(name: string): string {
  return name.replace(/[äöü]/gi, (letter) => `${norm(letter)}e`);
}

/** The code after ISO 3166, of a name or of the code itself; nothing for a country that nobody knows. */
export function isoCountry(country: unknown): string | undefined {
  const name = norm(country).trim();
  if (!name) return undefined;
  const code = usual.get(name);
  if (code) return code;
  names ??= allNames();
  return names.get(name);
}
