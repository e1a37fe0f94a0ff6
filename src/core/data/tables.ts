// The vocabulary of the firm database. Records store the keys and the German words; screens translate
// them when they draw.

import type { FirmData } from "./firm.ts";
import type { Branch } from "./settings.ts";

export type Tone = "gray" | "blue" | "green" | "red" | "amber" | "violet" | "brand";

export interface Label {
  label: string;
  tone: Tone;
}

/**
 * The type `Unit` is derived from this list, so a new unit is added here only. Records store the
 * words themselves: renaming one leaves older records with a word that is no longer listed.
 */
export const UNITS = [
  "Std",
  "m²",
  "m³",
  "lfm",
  "Stk",
  "pauschal",
  "kg",
  "t",
  "Tag",
  "Einsatz",
  "Fahrt",
  "Sack",
  "l",
  "km",
  "Baum",
  "Container",
  "Monat",
  "Saison",
] as const;
export type Unit = (typeof UNITS)[number];

/**
 * The order counts, of the branches and of their categories: `CATEGORIES` keeps a shared word
 * where it first occurs, so "Material" sorts at its place among the garden categories. `as const`
 * keeps the exact words for `Category`, while `satisfies` still demands an entry for every branch.
 */
export const BRANCHES = {
  garten: {
    label: "Garten- & Landschaftsbau",
    job: "Gärtner",
    cats: [
      "Pflege",
      "Rasen",
      "Baumarbeiten",
      "Bau",
      "Zaun & Tore",
      "Pflanzen",
      "Erdarbeiten & Bagger",
      "Winterdienst",
      "Reinigung",
      "Bewässerung",
      "Material",
      "Maschinen",
      "Entsorgung",
      "Sonstiges",
    ],
  },
  bau: {
    label: "Bau & Ausbau",
    job: "Bauhelfer",
    cats: [
      "Abbruch & Entkernung",
      "Rohbau & Beton",
      "Trockenbau",
      "Fliesen",
      "Maler & Tapezierer",
      "Boden",
      "Estrich",
      "Fassade & Dämmung",
      "Gerüst",
      "Material",
      "Maschinen",
      "Entsorgung",
      "Sonstiges",
    ],
  },
  reinigung: {
    label: "Gebäudereinigung & Hausmeisterdienst",
    job: "Reinigungskraft",
    cats: [
      "Unterhaltsreinigung",
      "Grundreinigung",
      "Glas & Fenster",
      "Treppenhaus",
      "Bau- & Sonderreinigung",
      "Hausmeisterdienst",
      "Material",
      "Sonstiges",
    ],
  },
  allgemein: {
    label: "Handwerk & Dienstleistung (allgemein)",
    job: "Mitarbeiter",
    cats: ["Arbeit", "Fahrt", "Material", "Entsorgung", "Sonstiges"],
  },
} as const satisfies Record<Branch, { label: string; job: string; cats: readonly string[] }>;

/**
 * `Category<"bau">` allows the words of that branch alone; without an argument, those of all
 * branches.
 */
export type Category<B extends Branch = Branch> = (typeof BRANCHES)[B]["cats"][number];

/** The categories of all branches; the catalog sorts by their place in this list. */
export const CATEGORIES: readonly Category[] = [
  ...new Set(Object.values(BRANCHES).flatMap((branch): readonly Category[] => branch.cats)),
];

/**
 * Asks for own keys only, since `in` would also accept inherited names such as "toString".
 */
export function isBranch(key: unknown): key is Branch {
  return typeof key === "string" && Object.hasOwn(BRANCHES, key);
}

/**
 * Copes with data that is absent or incomplete, and with an unknown key, by falling back to
 * "allgemein".
 */
export function branchOf(data: FirmData | null | undefined): Branch {
  const branch = data?.settings?.company?.branch;
  return isBranch(branch) ? branch : "allgemein";
}
