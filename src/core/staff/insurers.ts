// The Swiss health insurers that are approved by the Federal Office of Public Health (BAG), which numbers them.
// Source: its list of 1 October 2026.

import { norm } from "../base/text.ts";

/** "Beruf" is a fund of a trade. */
export interface Insurer {
  /**
   * Text, though the tables hold numbers, so lookups must compare it as text.
   */
  bag: string;
  short: string;
  name: string;
  /**
   * Carries the prefix "CHE-", which the tables leave out.
   */
  uid: string;
  /**
   * Postcode and town in one text; search() looks into it, too.
   */
  place: string;
  /**
   * Stays a string for a row that names no group, because insurer() fills in a default.
   */
  group: string;
  /**
   * "CH", a list of cantons or "Beruf". Some entries carry an addition such as "(Region 2)", so
   * splitting at the commas does not give bare cantons.
   */
  area: string;
  /** Runs daily-allowance insurance for firms, and no basic insurance. */
  ktgOnly: boolean;
}

/**
 * Typed by hand like the rows, so it has to be changed together with them.
 */
export const STAND = "2026-10-01";

/**
 * Read by position. All columns but the first are strings, so two swapped values still compile and
 * end up in the wrong field. `group` stands last because it may be left out.
 */
type Row = readonly [
  bag: number,
  short: string,
  name: string,
  uid: string,
  place: string,
  area: string,
  group?: string,
];

/**
 * The order here, alphabetical by short name without regard to case, is the order in which
 * search() lists its hits.
 */
const BASIC: readonly Row[] = [
  [1560, "Agrisano", "Agrisano Krankenkasse AG", "496.636.075", "5201 Brugg AG", "CH"],
  [
    1507,
    "AMB Assurances",
    "AMB Assurances SA",
    "383.575.104",
    "1934 Le Châble",
    "VS",
    "Groupe Mutuel",
  ],
  [32, "Aquilana", "Aquilana Versicherungen", "107.860.582", "5401 Baden", "CH"],
  [1542, "Assura", "Assura-Basis SA", "203.697.177", "1009 Pully", "CH"],
  [312, "Atupri", "Atupri Gesundheitsversicherung AG", "191.743.207", "3008 Bern", "CH"],
  [
    343,
    "Avenir",
    "Avenir Krankenversicherung AG",
    "115.747.083",
    "1919 Martigny",
    "CH",
    "Groupe Mutuel",
  ],
  [1322, "Birchmeier", "Krankenkasse Birchmeier", "108.590.563", "5444 Künten", "AG"],
  [
    290,
    "CONCORDIA",
    "CONCORDIA Schweiz. Kranken- und Unfallversicherung AG",
    "112.992.321",
    "6002 Luzern",
    "CH, FL",
  ],
  [8, "CSS", "CSS Kranken-Versicherung AG", "110.130.047", "6002 Luzern", "CH"],
  [820, "curaulta", "curaulta", "108.918.310", "7144 Vella", "GR"],
  [881, "EGK", "EGK Grundversicherungen AG", "317.024.660", "4242 Laufen", "CH"],
  [
    134,
    "Einsiedler",
    "Einsiedler Krankenkasse",
    "108.619.178",
    "8840 Einsiedeln",
    "GL, LU, NW, OW, SG, SZ, UR, ZG, ZH",
  ],
  [1386, "Galenos", "Galenos AG", "272.377.083", "8050 Zürich", "CH", "Visana"],
  [
    780,
    "Glarner",
    "Genossenschaft Glarner Krankenversicherung",
    "107.739.934",
    "8762 Schwanden",
    "GL, SG, SZ",
  ],
  [1562, "Helsana", "Helsana Versicherungen AG", "102.695.608", "8081 Zürich", "CH"],
  [376, "KPT", "KPT Krankenkasse AG", "112.983.842", "3001 Bern", "CH"],
  [
    360,
    "Luzerner Hinterland",
    "Krankenkasse Luzerner Hinterland",
    "107.866.521",
    "6144 Zell LU",
    "AG, BE, LU, NW, OW, SO, SZ, UR, ZG, ZH",
  ],
  [
    1479,
    "Mutuel",
    "Mutuel Krankenversicherung AG",
    "115.747.953",
    "1919 Martigny",
    "CH",
    "Groupe Mutuel",
  ],
  [455, "ÖKK", "ÖKK Kranken- und Unfallversicherungen AG", "106.844.103", "7302 Landquart", "CH"],
  [
    1535,
    "Philos",
    "Philos Krankenversicherung AG",
    "115.748.007",
    "1919 Martigny",
    "CH",
    "Groupe Mutuel",
  ],
  [1401, "rhenusana", "rhenusana", "108.585.421", "9435 Heerbrugg", "CH"],
  [1568, "sana24", "sana24 AG", "110.550.573", "3000 Bern 16", "CH", "Visana"],
  [1509, "Sanitas", "Sanitas Grundversicherungen AG", "110.227.511", "8021 Zürich", "CH"],
  [
    923,
    "SLKK",
    "Genossenschaft Krankenkasse SLKK",
    "107.298.953",
    "8050 Zürich",
    "AG, AI, AR, BE, BL, BS, FR, GL, GR, LU, NW, OW, SG, SH, SO, SZ, TG, UR, ZG, ZH, VS (Region 2)",
  ],
  [941, "sodalis", "sodalis gesundheitsgruppe", "105.755.313", "3930 Visp", "BE, VS"],
  [
    246,
    "Steffisburg",
    "Genossenschaft Krankenkasse Steffisburg",
    "107.592.039",
    "3612 Steffisburg",
    "AG, BE, GL, NW, OW, SO, SZ, UR, VS, ZG, ZH",
  ],
  [
    194,
    "Sumiswalder",
    "Sumiswalder Krankenkasse",
    "107.232.368",
    "3454 Sumiswald",
    "AG, AI, AR, BE, BL, BS, FR, GL, GR, LU, NW, OW, SG, SH, SO, SZ, TG, UR, VS, ZG, ZH",
  ],
  [1384, "SWICA", "SWICA Krankenversicherung AG", "109.337.400", "8401 Winterthur", "CH, FL"],
  [
    1113,
    "Vallée d’Entremont",
    "Caisse-maladie de la vallée d’Entremont société coopérative",
    "108.307.939",
    "1937 Orsières",
    "VS",
    "Groupe Mutuel (Zusammenarbeit)",
  ],
  [1555, "Visana", "Visana AG", "375.956.898", "3000 Bern 16", "CH", "Visana"],
  [
    1040,
    "Visperterminen",
    "Verein Krankenkasse Visperterminen",
    "108.685.809",
    "3932 Visperterminen",
    "VS (Region 2)",
  ],
  [966, "vita surselva", "vita surselva", "108.920.330", "7130 Ilanz", "CH"],
  [509, "Vivao Sympany", "Vivao Sympany AG", "108.905.164", "4002 Basel", "CH"],
  [
    1318,
    "Wädenswil",
    "Stiftung Krankenkasse Wädenswil",
    "110.206.124",
    "8820 Wädenswil",
    "AG, SZ, ZG, ZH",
  ],
];

/**
 * Standing in this table is what sets `ktgOnly`. These rows reach `LIST` but not `basic`, so
 * search() finds them only if it is given a list that holds them.
 */
const DAILY_ALLOWANCE: readonly Row[] = [
  [
    1402,
    "Bildende Künstler/innen",
    "Taggeldkasse bildende KünstlerInnen",
    "101.722.579",
    "8022 Zürich",
    "Beruf",
  ],
  [1491, "Gewerbliche", "Gewerbliche Krankenkasse", "112.327.483", "3001 Bern", "Beruf"],
  [1520, "Hotela", "HOTELA Krankenkasse", "110.388.746", "1820 Montreux", "CH"],
  [
    1522,
    "Metallbaufirmen",
    "Krankenkasse Schweizerischer Metallbaufirmen",
    "107.837.695",
    "8152 Glattbrugg",
    "Beruf",
  ],
  [
    1179,
    "Mutuelle Neuchâteloise",
    "Mutuelle Neuchâteloise Assurance Maladie",
    "110.398.377",
    "1919 Martigny",
    "NE",
    "Groupe Mutuel",
  ],
];

/**
 * The number 32 becomes "32", and the uid gets its prefix. The table that a row comes from decides
 * `ktgOnly`, as the row itself does not say it.
 */
function insurer(row: Row, ktgOnly: boolean): Insurer {
  const [bag, short, name, uid, place, area, group = ""] = row;
  return { bag: String(bag), short, name, uid: `CHE-${uid}`, place, area, group, ktgOnly };
}

/** Those that an employee can have his basic insurance with. */
export const basic: readonly Insurer[] = BASIC.map((row) => insurer(row, false));

/**
 * The entries of `basic` are the same objects here, not copies, and stand before the others.
 */
export const LIST: readonly Insurer[] = [
  ...basic,
  ...DAILY_ALLOWANCE.map((row) => insurer(row, true)),
];

/**
 * Looks through both tables, unlike search() with its default list. A missing number turns into
 * the text "undefined", which no entry has, and so gives null. The whole text must be equal: "032"
 * does not find 32.
 */
export function byBag(bag: string | number | undefined): Insurer | null {
  return LIST.find((entry) => entry.bag === String(bag)) ?? null;
}

/** Those whose name begins so come first. */
export function search(query: string, list: readonly Insurer[] = basic): readonly Insurer[] {
  // The query goes through the same norm() as the names, or the two could not be compared. A query
  // of blanks is empty after the trim.
  const wanted = norm(query).trim();
  // Hands back the list itself, not a copy.
  if (!wanted) return list;
  // The number has to match in full: "1384" finds its insurer, "138" does not find it by number.
  const isFirst = ({ short, name, bag }: Insurer) =>
    norm(short).startsWith(wanted) || norm(name).startsWith(wanted) || bag === wanted;
  // The three parts are searched as one text, so a query may run from the name into the place.
  // Digits can hit a postcode: "32" brings number 32 first, and later the insurer in 3932.
  const isFound = ({ short, name, place }: Insurer) =>
    norm(`${short} ${name} ${place}`).includes(wanted);
  const first = list.filter(isFirst);
  // Whoever begins with the query also contains it and would be listed twice without the check
  // against `first`. Both groups keep the order of the list.
  return [...first, ...list.filter((entry) => !first.includes(entry) && isFound(entry))];
}
