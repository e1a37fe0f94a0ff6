// The trades: every kind of work that a firm does, and which of them a document's positions belong to.

import { addDays, daysBetween, type ISODate, todayISO } from "../base/dates.ts";
import { type Cents, cents, toCents } from "../base/money.ts";
import { uid } from "../base/records.ts";
import type { FirmData } from "../data/firm.ts";
import type { Branch } from "../data/settings.ts";
import { isRevenue } from "../data/status.ts";
import type { Doc, Item } from "../documents/doc.ts";
import { totalsOf } from "../documents/totals.ts";
import type { CatalogItem } from "../sales/service.ts";
import { estimate } from "./costing.ts";
import type { Phase } from "./phase.ts";
import { plannedBy } from "./result.ts";
import type { Site } from "./site.ts";

/** In the usual order of the work on a site. A colour follows what one thinks of there. */
export const T = {
  geruest: {
    label: "Gerüst & Baustelleneinrichtung",
    color: "#f07d18",
    why: "Orange wie Warnwesten und Absperrungen",
  },
  abbruch: { label: "Abbruch & Rückbau", color: "#8a939b", why: "Grau wie Staub und Schutt" },
  erde: { label: "Erdarbeiten & Fundament", color: "#8b5a2b", why: "Braun wie Erde" },
  rohbau: {
    label: "Rohbau & Beton",
    color: "#3b4048",
    why: "Anthrazit wie Beton – die grobe Arbeit",
  },
  dach: { label: "Dach & Zimmerei", color: "#b83a2e", why: "Ziegelrot" },
  fenster: { label: "Fenster & Türen", color: "#4db5ea", why: "Hellblau wie Glas" },
  elektro: { label: "Elektro", color: "#f2c200", why: "Gelb wie das Warnzeichen für Strom" },
  sanitaer: { label: "Sanitär & Heizung", color: "#2d5db0", why: "Blau wie Wasser" },
  trockenbau: { label: "Trockenbau & Putz", color: "#cbb68c", why: "Beige wie Gips" },
  fliesen: { label: "Fliesen & Boden", color: "#0fa39a", why: "Türkis wie ein Bad" },
  maler: {
    label: "Maler & Fassade",
    color: "#8b5cc7",
    why: "Violett für Farbe und Oberfläche – der letzte Schliff",
  },
  pflaster: {
    label: "Pflaster & Außenanlagen",
    color: "#6b7c93",
    why: "Blaugrau wie Pflasterstein",
  },
  zaun: { label: "Zaun & Tore", color: "#b07a43", why: "Holzbraun" },
  pflege: { label: "Pflege & Pflanzen", color: "#3fa34d", why: "Grün wie Pflanzen" },
  rasen: { label: "Rasen", color: "#93cc4f", why: "Hellgrün wie frischer Rasen" },
  baum: { label: "Baumarbeiten", color: "#1f6a3a", why: "Dunkelgrün wie eine Baumkrone" },
  wasser: { label: "Bewässerung", color: "#3e7fd0", why: "Blau wie Wasser" },
  winter: { label: "Winterdienst", color: "#a7d3f2", why: "Eisblau" },
  baurein: { label: "Bau- & Sonderreinigung", color: "#9aa5ae", why: "Grau wie Baustaub" },
  grund: { label: "Grundreinigung", color: "#1c6e8c", why: "Petrol: gründlich, in die Tiefe" },
  unterhalt: { label: "Unterhaltsreinigung", color: "#22b5a9", why: "Türkis: sauber und frisch" },
  glas: { label: "Glas & Fenster", color: "#4db5ea", why: "Hellblau wie Glas" },
  treppe: { label: "Treppenhaus", color: "#8b5cc7", why: "Violett: gemeinsame Flächen im Haus" },
  hausmeister: { label: "Hausmeisterdienst", color: "#f07d18", why: "Orange wie Arbeitskleidung" },
  allgemein: { label: "Allgemein", color: "#b4bcc3", why: "Hellgrau: ohne bestimmtes Gewerk" },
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

/** A firm may have stored trades that the program doesn't know. */
function known(trade: string) {
  return T[Object.hasOwn(T, trade) ? (trade as Trade) : "allgemein"];
}

export function label(trade: string): string {
  return known(trade).label;
}

export function color(trade: string): string {
  return known(trade).color;
}

/** Why it has its colour. */
export function why(trade: string): string {
  return known(trade).why;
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

/** The trade that a position tells by itself. */
export function ofItem(
  { name }: Pick<Item, "name">,
  { catalog }: Pick<FirmData, "catalog">,
): string | undefined {
  const service = name && catalog.find((own) => own.name === name || own.nameFr === name);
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

// ---- What a site may cost ----

type Books = Pick<FirmData, "docs" | "catalog">;

/** The documents whose positions make the budget of a site. */
export function sourceDocs({ id }: Pick<Site, "id">, { docs }: Pick<FirmData, "docs">): Doc[] {
  const own = docs.filter(({ siteId, isStorno }) => siteId === id && !isStorno);
  const offers = plannedBy(own);
  if (offers.length > 0) return offers;
  const invoices = own.filter(isRevenue);
  if (invoices.length > 0) return invoices;
  return own.filter(({ type, status }) => type === "angebot" && status !== "abgelehnt");
}

export function offerSplit(site: Pick<Site, "id">, data: Books): Map<string, Cents> {
  const parts = new Map<string, Cents>();
  for (const doc of sourceDocs(site, data)) {
    for (const [trade, part] of split(doc, data)) add(parts, trade, part);
  }
  return parts;
}

function add(sums: Map<string, Cents>, trade: string, amount: Cents): void {
  sums.set(trade, cents((sums.get(trade) ?? 0) + amount));
}

export interface Budget {
  /** Trade → net budget; only what is not zero. */
  by: Map<string, Cents>;
  /** The same as the documents alone give it. */
  auto: Map<string, Cents>;
  costs: Map<string, Cents>;
  total: Cents;
}

export function budget(site: Pick<Site, "id" | "plan" | "costs">, data: Books): Budget {
  const auto = offerSplit(site, data);
  const own = new Map<string, Cents>();
  for (const { trade, budget } of site.plan) {
    // An emptied field may have been stored as an empty text.
    if (String(budget ?? "") !== "") add(own, trade, toCents(budget));
  }
  const costs = new Map<string, Cents>();
  for (const { trade, amount } of site.costs) if (trade) add(costs, trade, toCents(amount));
  const by = new Map([...auto, ...own]);
  for (const [trade, amount] of by) if (amount === 0) by.delete(trade);
  const total = cents([...by.values()].reduce((sum, amount) => sum + amount, 0));
  return { by, auto, costs, total };
}

/** The trades that have an amount, in the order of the work. */
export function ordered(amounts: ReadonlyMap<string, number>): string[] {
  const place = (trade: string) => {
    const at = (IDS as string[]).indexOf(trade);
    return at < 0 ? IDS.length : at;
  };
  return [...amounts]
    .filter(([, amount]) => amount)
    .map(([trade]) => trade)
    .sort((a, b) => place(a) - place(b));
}

// ---- When ----

type Planned = Pick<Site, "id" | "start" | "end">;

/** A first plan: the trades one after the other, each as long as its share of the offer. */
export function suggest(
  site: Planned,
  data: Books & Pick<FirmData, "settings">,
  today: ISODate = todayISO(),
): Phase[] {
  const by = offerSplit(site, data);
  const trades = ordered(by);
  const total = trades.reduce((sum, trade) => sum + (by.get(trade) ?? 0), 0);
  const start = site.start || today;
  const span = daysOf(site, start, data);
  let at = 0;
  return trades.map((trade, i) => {
    // Deductions may outweigh the work.
    const part = total > 0 ? (by.get(trade) ?? 0) / total : 1 / trades.length;
    const share = Math.round(span * part);
    const length = Math.max(1, i === trades.length - 1 ? span - at : share);
    const until = Math.min(at + length, span);
    const phase: Phase = {
      id: uid(),
      trade,
      from: addDays(start, Math.min(at, span - 1)),
      to: addDays(start, until - 1),
      budget: null,
      by: "",
      note: "",
    };
    at = Math.min(until, span - 1);
    return phase;
  });
}

const LEAST_DAYS = 5;

/** Without an end, two people work through the hours of the offer, five days a week. */
function daysOf(site: Planned, start: ISODate, data: Pick<FirmData, "docs" | "settings">): number {
  if (site.end && site.end >= start) return daysBetween(start, site.end) + 1;
  const hours = sourceDocs(site, data).reduce(
    (sum, doc) => sum + estimate(doc, data.settings.costs).hours,
    0,
  );
  return Math.max(LEAST_DAYS, Math.round(((hours / 8 / 2) * 7) / 5));
}

const TWO_WEEKS = 14;

/** From when to when a phase lasts, also where it doesn't say so itself. */
export function range(
  phase: Pick<Phase, "from" | "to">,
  site: Pick<Site, "start" | "end">,
): [from: ISODate, to: ISODate] {
  const from = phase.from || site.start || todayISO();
  const to = [phase.to, site.end].find((end) => end && end >= from);
  return [from, to || addDays(from, TWO_WEEKS - 1)];
}
