// The trades: every kind of work that a firm does, and which of them a document's positions belong to.

import type { Cents } from "../base/money.ts";
import type { FirmData } from "../data/firm.ts";
import type { Branch } from "../data/settings.ts";
import type { Doc, Item } from "../documents/doc.ts";
import { totalsOf } from "../documents/totals.ts";
import type { CatalogItem } from "../sales/service.ts";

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

// ---- Which trade a work belongs to ----

/** By the category of the catalog. Material, machines and disposal belong to the work that they are for. */
export const CAT: Readonly<Record<string, Trade>> = {
  "Abbruch & Entkernung": "abbruch",
  "Rohbau & Beton": "rohbau",
  Trockenbau: "trockenbau",
  Fliesen: "fliesen",
  Boden: "fliesen",
  "Maler & Tapezierer": "maler",
  "Fassade & Dämmung": "maler",
  Gerüst: "geruest",
  Pflege: "pflege",
  Pflanzen: "pflege",
  Reinigung: "pflege",
  "Bau- & Sonderreinigung": "baurein",
  Arbeit: "allgemein",
  Rasen: "rasen",
  Baumarbeiten: "baum",
  Bau: "pflaster",
  "Zaun & Tore": "zaun",
  "Erdarbeiten & Bagger": "erde",
  Winterdienst: "winter",
  Bewässerung: "wasser",
  Unterhaltsreinigung: "unterhalt",
  Grundreinigung: "grund",
  "Glas & Fenster": "glas",
  Treppenhaus: "treppe",
  Hausmeisterdienst: "hausmeister",
};

/** By German and French words. The first match decides, so the special trades stand before the general ones. */
const WORDS: readonly (readonly [trade: Trade, words: RegExp])[] = [
  [
    "elektro",
    /elektr|électri|steckdos|\bprises?\b|kabel|câble|schalter|interrupteur|sicherung|leuchte|lampe|beleuchtung|éclairage|unterverteil/i,
  ],
  [
    "sanitaer",
    /sanitär|sanitaire|heizung|chauffage|heizkörper|radiat|\bwc\b|dusche|douche|badewanne|baignoire|waschtisch|lavabo|wasserleitung|abwasser|plomberie/i,
  ],
  ["fenster", /fenster|fenêtre|\btür(?:en?)?\b|\bportes?\b|verglas|vitrage|rollladen|volet/i],
  [
    "dach",
    /\bdach|toit|ziegel|tuile|zimmerei|zimmermann|charpent|dachrinne|chéneau|gouttière|spengler|ferblant/i,
  ],
  ["geruest", /gerüst|échafaud|baustelleneinrichtung|installation de chantier|bauzaun/i],
  ["abbruch", /abbruch|abriss|rückbau|démoli|entkernung|curage|abschlagen|\bdépose\b/i],
  ["pflaster", /pflaster|pavé|pavage|randstein|bordure|dallage|\ballée|einfahrt/i],
  [
    "erde",
    /erdarbeit|aushub|bagger|pelle|fundament|terrassement|excavation|fouille|fondation|drainage/i,
  ],
  [
    "trockenbau",
    /trockenbau|gips|plâtr|ständerwand|cloison|abgehängt|faux plafond|spachtel|enduis|\bputz|crépi/i,
  ],
  [
    "fliesen",
    /fliese|carrel|faïence|estrich|chape|parkett|parquet|laminat|stratifié|vinyl|\bboden|\bsols?\b/i,
  ],
  [
    "maler",
    /maler|streich|peint|anstrich|farbe|tapez|papier peint|fassade|façade|dämm|isolation|lasur/i,
  ],
  ["rohbau", /rohbau|mauer|maçonn|beton|béton|bewehr|schalung|coffrage|radier/i],
];

export function byText(text: string): Trade | undefined {
  return WORDS.find(([, words]) => words.test(text))?.[0];
}

/** The trade that a position tells by itself. A firm may have stored trades that the program doesn't know. */
export function ofItem(
  { name }: Pick<Item, "name">,
  { catalog }: Pick<FirmData, "catalog">,
): string | undefined {
  const service = name && catalog.find((known) => known.name === name || known.nameFr === name);
  return (service && tradeOf(service)) || byText(name);
}

function tradeOf({ trade, cat }: CatalogItem): string | undefined {
  return trade || (Object.hasOwn(CAT, cat) ? CAT[cat] : undefined);
}

/**
 * The net amount of a document by trade; the parts add up to it. A position without a trade of its own counts to the
 * work before it, or else to the title above.
 */
export function split(doc: Doc, data: Pick<FirmData, "catalog">): Map<string, Cents> {
  const { lines, sub, net } = totalsOf(doc);
  const factor = sub === 0 ? 1 : net / sub;
  const parts = new Map<string, number>();
  let section: string | undefined;
  let last: string | undefined;
  for (const item of doc.items) {
    if (item.kind === "title") {
      section = byText(item.name);
      last = undefined;
    }
    if (item.kind !== "item" || item.optional) continue;
    last = ofItem(item, data) ?? last;
    const trade = last ?? section ?? "allgemein";
    parts.set(trade, (parts.get(trade) ?? 0) + Math.round((lines[item.id] ?? 0) * factor));
  }
  const [largest] = [...parts].sort(([, a], [, b]) => b - a);
  if (largest) {
    const sum = [...parts.values()].reduce((sum, part) => sum + part, 0);
    parts.set(largest[0], largest[1] + net - sum);
  }
  return parts as Map<string, Cents>;
}
