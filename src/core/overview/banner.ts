// Which picture suits a firm on its start page.

import type { Cents } from "../base/money.ts";
import type { FirmData } from "../data/firm.ts";
import { branchOf } from "../data/index.ts";
import type { Branch } from "../data/settings.ts";
import type { Doc } from "../documents/doc.ts";
import { byText, split, type Trade } from "../sites/trades.ts";

/** German, shown translated. */
export const PHOTOS = {
  bau: "Bau & Rohbau",
  dach: "Dach",
  elektro: "Elektro",
  sanitaer: "Sanitär & Heizung",
  maler: "Maler & Ausbau",
  schreiner: "Schreiner & Holz",
  pflaster: "Pflaster & Einfahrt",
  garten: "Garten & Landschaft",
  reinigung: "Reinigung",
} as const;

export type Photo = keyof typeof PHOTOS;

/**
 * `Object.keys` is typed as `string[]`; the cast holds because `PHOTOS` is a fixed literal.
 */
export const PHOTO_KEYS = Object.keys(PHOTOS) as Photo[];

/**
 * `Object.hasOwn` looks at own keys only, so "toString" is no photo although every object inherits
 * it.
 */
export function isPhoto(key: unknown): key is Photo {
  return typeof key === "string" && Object.hasOwn(PHOTOS, key);
}

/**
 * Typed over every `Trade`, so a new trade doesn't compile until it is listed here. `allgemein`
 * has no picture on purpose: `photoFor` then goes on to its next source.
 */
const OF_TRADE: Readonly<Record<Trade, Photo | undefined>> = {
  geruest: "bau",
  abbruch: "bau",
  erde: "bau",
  rohbau: "bau",
  fliesen: "bau",
  dach: "dach",
  fenster: "schreiner",
  elektro: "elektro",
  sanitaer: "sanitaer",
  trockenbau: "maler",
  maler: "maler",
  pflaster: "pflaster",
  zaun: "garten",
  pflege: "garten",
  rasen: "garten",
  baum: "garten",
  wasser: "garten",
  winter: "garten",
  baurein: "reinigung",
  grund: "reinigung",
  unterhalt: "reinigung",
  glas: "reinigung",
  treppe: "reinigung",
  hausmeister: "reinigung",
  allgemein: undefined,
};

/**
 * Takes a plain string because `split` names its trades so; an unknown one gives nothing.
 */
function photoOf(trade: string | undefined): Photo | undefined {
  return trade && Object.hasOwn(OF_TRADE, trade) ? OF_TRADE[trade as Trade] : undefined;
}

const OF_BRANCH: Readonly<Record<Branch, Photo>> = {
  bau: "bau",
  garten: "garten",
  reinigung: "reinigung",
  allgemein: "schreiner",
};

/** Parts of words in the names of firms; the first that is found decides. */
const IN_NAMES: readonly (readonly [photo: Photo, parts: RegExp])[] = [
  ["schreiner", /schrein|tischler|holz|zimmerei|menuis|ébénist/i],
  ["reinigung", /reinig|clean|nettoy|facility|hausmeister|gebäudeservice/i],
  ["garten", /garten|gärtn|landschaft|jardin|paysag/i],
  ["pflaster", /pflaster|pavage|tiefbau/i],
  ["sanitaer", /sanitär|heizung|installat|chauffag|klima/i],
  ["dach", /dach|toiture|spengler|bedachung/i],
];

/** What the firm calls itself says most, then what it sells, then its branch. */
export function photoFor(data: FirmData): Photo {
  const { name, slogan } = data.settings.company;
  const text = `${name} ${slogan}`;
  // Each `??` asks the next source only when the one before found nothing. "Elektroinstallation"
  // stops at the first, since "installat" stands in the list for `sanitaer`, so `byText` isn't
  // asked.
  return (
    IN_NAMES.find(([, parts]) => parts.test(text))?.[0] ??
    photoOf(byText(text)) ??
    mostSold(data) ??
    OF_BRANCH[branchOf(data)]
  );
}

const DOCS_LOOKED_AT = 60;

/**
 * Adds up by photo, not by trade: 60 for `geruest` and 50 for `erde` make 110 for `bau` and beat
 * 100 for `dach`.
 */
function mostSold(data: FirmData): Photo | undefined {
  const sums = new Map<Photo, number>();
  for (const doc of lastOf(data.docs)) {
    for (const [trade, amount] of parts(doc, data)) {
      const photo = photoOf(trade);
      if (photo) sums.set(photo, (sums.get(photo) ?? 0) + amount);
    }
  }
  // The sort is stable, so of equal sums the photo met first wins. Without sums the result is
  // undefined and the branch decides.
  return [...sums].sort(([, a], [, b]) => b - a)[0]?.[0];
}

/** In the order of the list. */
function lastOf(docs: readonly Doc[]): Doc[] {
  const found: Doc[] = [];
  // Walks back from the end until 60 documents are found; cancellations are skipped and don't use
  // up a place.
  for (let i = docs.length - 1; i >= 0 && found.length < DOCS_LOOKED_AT; i--) {
    const doc = docs[i];
    if (doc && !doc.isStorno) found.unshift(doc);
  }
  return found;
}

/** A damaged document must not keep the start page from its picture. */
function parts(doc: Doc, data: FirmData): Iterable<readonly [trade: string, amount: Cents]> {
  try {
    return split(doc, data);
  } catch {
    return [];
  }
}
