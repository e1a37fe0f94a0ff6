// The vocabulary of the firm database. Records store the keys and the German words; screens translate
// them when they draw.

import type { DocStatus, ItemType } from "../model/documents.ts";
import type { FirmData } from "../model/firm.ts";
import type { Branch } from "../model/settings.ts";
import type { CalendarEvent, Site } from "../model/sites.ts";

export type Tone = "gray" | "blue" | "green" | "red" | "amber" | "violet" | "brand";

interface Label {
  label: string;
  tone: Tone;
}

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

export const TYPE_LABEL = {
  arbeit: "Arbeit",
  maschine: "Maschine/Fahrt",
  material: "Material",
  sonstiges: "Sonstiges",
} as const satisfies Record<ItemType, string>;
export const TYPES = Object.keys(TYPE_LABEL) as ItemType[];

export const STATUS = {
  entwurf: { label: "Entwurf", tone: "gray" },
  offen: { label: "Offen", tone: "blue" },
  angenommen: { label: "Angenommen", tone: "green" },
  abgelehnt: { label: "Abgelehnt", tone: "red" },
  abgelaufen: { label: "Abgelaufen", tone: "amber" },
  teilbezahlt: { label: "Teilbezahlt", tone: "amber" },
  bezahlt: { label: "Bezahlt", tone: "green" },
  ueberfaellig: { label: "Überfällig", tone: "red" },
  storniert: { label: "Storniert", tone: "gray" },
  storno: { label: "Storno", tone: "violet" },
} as const satisfies Record<DocStatus, Label>;

export const SITE_STATUS = {
  geplant: { label: "Geplant", tone: "blue" },
  aktiv: { label: "In Arbeit", tone: "amber" },
  fertig: { label: "Abgeschlossen", tone: "green" },
} as const satisfies Record<Site["status"], Label>;

export const EVENT_KINDS = {
  einsatz: { label: "Einsatz", tone: "brand" },
  besichtigung: { label: "Besichtigung / Aufmaß", tone: "amber" },
  kunde: { label: "Kundentermin", tone: "blue" },
  intern: { label: "Intern", tone: "gray" },
} as const satisfies Record<CalendarEvent["kind"], Label>;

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

export type Category<B extends Branch = Branch> = (typeof BRANCHES)[B]["cats"][number];

/** The categories of all branches; the catalog sorts by their place in this list. */
export const CATEGORIES: readonly Category[] = [
  ...new Set(Object.values(BRANCHES).flatMap((branch): readonly Category[] => branch.cats)),
];

export function isBranch(key: unknown): key is Branch {
  return typeof key === "string" && Object.hasOwn(BRANCHES, key);
}

export function branchOf(data: FirmData | null | undefined): Branch {
  const branch = data?.settings?.company?.branch;
  return isBranch(branch) ? branch : "allgemein";
}
