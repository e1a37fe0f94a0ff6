// Which service a piece of a message means: one of the firm's catalog, one of the library, or none.

import { byId } from "../base/records.ts";
import type { Unit } from "../data/tables.ts";
import type { CatalogIndex } from "./catalog.ts";
import type { Learned } from "./learned.ts";
import {
  CLEAR,
  classOf,
  isFamily,
  type LibraryHit,
  type LibraryService,
  libRank,
  serviceNamed,
} from "./library/index.ts";
import { type CatalogHit, rank } from "./ranking.ts";

export interface Pick {
  match: CatalogHit | null;
  /** The service of the library. */
  E: LibraryService | null;
  libs: readonly LibraryHit[];
  /** What the firm chose for these words before. */
  learned?: "c" | "lib" | "free";
  /** Of the customer's own words. */
  unit?: Unit | null;
}

/** An almost exact name of the catalog. */
const EXACT = 1;
/** From here on the name of a service stands in the text. */
export const NAMED = 0.75;
const SAME_KIND = 0.5;
const CHOSEN = 9;

export function pick(
  text: string,
  catalog: CatalogIndex,
  unit: Unit | null,
  learned: Learned | null,
): Pick {
  const libs = libRank(text, unit);
  const E = libs[0]?.e ?? null;
  return chosen(learned, catalog, libs) ?? { match: bestOf(text, catalog, unit, libs), E, libs };
}

/** What was chosen and is gone since counts no more. */
function chosen(
  learned: Learned | null,
  catalog: CatalogIndex,
  libs: readonly LibraryHit[],
): Pick | null {
  if (!learned) return null;
  const best = libs[0]?.e ?? null;
  if ("free" in learned) {
    return { match: null, E: null, libs, learned: "free", unit: best?.unit ?? null };
  }
  if ("c" in learned) {
    const c = byId(catalog.items, learned.c);
    return c ? { match: { c, score: 1 }, E: classOf(c) ?? best, libs, learned: "c" } : null;
  }
  const e = serviceNamed(learned.lib);
  if (!e) return null;
  const others = libs.filter((hit) => hit.e !== e);
  return { match: null, E: e, libs: [{ e, score: CHOSEN }, ...others], learned: "lib" };
}

function bestOf(
  text: string,
  catalog: CatalogIndex,
  unit: Unit | null,
  libs: readonly LibraryHit[],
): CatalogHit | null {
  const first = catalog.hits(text, unit)[0] ?? null;
  const [clearest] = libs;
  if (!clearest) return first;
  const { e, score } = clearest;
  const kind = first && classOf(first.c);
  if (first && (first.score >= EXACT || kind === e)) return first;

  const same = catalog.ofKind(e);
  const [one] = same;
  if (one) {
    const [best] = rank(`${e.de} ${e.fr}`, same, unit ?? undefined);
    const c = same.find((item) => item.unit === (unit ?? e.unit)) ?? one;
    return best ?? { c, score: SAME_KIND };
  }
  // A weak guess of the library leaves the catalog's service as it is.
  const stays = first && (first.score >= NAMED || isFamily(kind, e) || score < CLEAR);
  return stays ? first : null;
}
