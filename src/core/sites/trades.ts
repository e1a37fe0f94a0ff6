// The trades: every kind of work that a firm does.

import type { Branch } from "../model/settings.ts";

/** In the usual order of the work on a site. */
export const T = {
  geruest: { label: "Gerüst & Baustelleneinrichtung" },
  abbruch: { label: "Abbruch & Rückbau" },
  erde: { label: "Erdarbeiten & Fundament" },
  rohbau: { label: "Rohbau & Beton" },
  dach: { label: "Dach & Zimmerei" },
  fenster: { label: "Fenster & Türen" },
  elektro: { label: "Elektro" },
  sanitaer: { label: "Sanitär & Heizung" },
  trockenbau: { label: "Trockenbau & Putz" },
  fliesen: { label: "Fliesen & Boden" },
  maler: { label: "Maler & Fassade" },
  pflaster: { label: "Pflaster & Außenanlagen" },
  zaun: { label: "Zaun & Tore" },
  pflege: { label: "Pflege & Pflanzen" },
  rasen: { label: "Rasen" },
  baum: { label: "Baumarbeiten" },
  wasser: { label: "Bewässerung" },
  winter: { label: "Winterdienst" },
  baurein: { label: "Bau- & Sonderreinigung" },
  grund: { label: "Grundreinigung" },
  unterhalt: { label: "Unterhaltsreinigung" },
  glas: { label: "Glas & Fenster" },
  treppe: { label: "Treppenhaus" },
  hausmeister: { label: "Hausmeisterdienst" },
  allgemein: { label: "Allgemein" },
} as const;

export type Trade = keyof typeof T;

export const IDS = Object.keys(T) as Trade[];

const BUILDING: readonly Trade[] = [
  "geruest",
  "abbruch",
  "erde",
  "rohbau",
  "dach",
  "fenster",
  "elektro",
  "sanitaer",
  "trockenbau",
  "fliesen",
  "maler",
  "pflaster",
  "allgemein",
];

export const BRANCH: Readonly<Record<Branch, readonly Trade[]>> = {
  bau: BUILDING,
  garten: ["erde", "pflaster", "zaun", "pflege", "rasen", "baum", "wasser", "winter", "allgemein"],
  reinigung: ["baurein", "grund", "unterhalt", "glas", "treppe", "hausmeister", "allgemein"],
  allgemein: BUILDING,
};

/** All trades, those of the firm's own branch first. */
export function forBranch(branch: Branch): Trade[] {
  return [...new Set([...BRANCH[branch], ...IDS])];
}

export function label(trade: string): string {
  return T[Object.hasOwn(T, trade) ? (trade as Trade) : "allgemein"].label;
}
