// Of several services for one work, the one that is offered to whoever asks for none of them.

import { joined } from "../../../base/text.ts";
import type { CatalogItem } from "../../../sales/service.ts";
import {
  carries,
  isSpelt,
  isSwept,
  isVerb,
  type LibraryService,
  library,
  serviceNamed,
} from "../../library/index.ts";
import { meant } from "../../library/meant.ts";
import { content } from "../../words/content.ts";
import { says } from "../../words/lexicon.ts";
import { type CatalogHit, closeness, isIn } from "../../words/ranking.ts";
import { words } from "../../words/text.ts";
import { standardUnit } from "../../words/units.ts";
import { BATHROOM, besidesPlaces, naming } from "../roles.ts";
import { type CatalogIndex, namedIn } from "./catalog.ts";
import { isPartOf } from "./compounds.ts";
import { isDoing } from "./doings.ts";
import { doesOther, isMaking } from "./special.ts";

/** What is counted or measured by its length */
export const THING: ReadonlySet<string> = new Set(["Stk", "lfm"]);
export const SAME_KIND = 0.5;

interface Found extends CatalogHit {
  isOpen?: boolean;
  /** It was named, or measured. */
  isSure?: boolean;
}

/** "Parkett verlegen" may be solid or not: the cheapest, with a question, where the text names none more closely. */
export function plainest(
  found: Found,
  text: string,
  catalog: CatalogIndex,
  e: LibraryService | undefined,
  fits: (c: CatalogItem) => boolean,
): Found {
  if (!e || found.isSure) return found;
  const isPlain = namedIn(joined(", ", text, e.de));
  const kind = catalog.ofKind(e);
  if (isPlain(found.c) || !kind.includes(found.c)) return found;
  const named = (c: CatalogItem) =>
    content(text).reduce((sum, word) => sum + closeness(word, c), 0);
  const least = named(found.c);
  const others = kind.filter(
    (c) =>
      c !== found.c &&
      c.type === found.c.type &&
      standardUnit(c.unit) === standardUnit(found.c.unit) &&
      words(c.name).some((word) => isSpelt(word, e)) &&
      fits(c) &&
      !doesOther(c, text, e) &&
      named(c) >= least,
  );
  if (others.length === 0 || others.some(isPlain)) return found;
  const [c = found.c] = [found.c, ...others].sort((a, b) => a.price - b.price);
  return { ...found, c, isOpen: true };
}

/** A blocked drain may be paid by the visit or as a whole, a tree by the piece, but no square metre is. */
const isPaidLike = (own: string | null, usual: string) =>
  own === usual ||
  (JOBS.has(usual) && own !== null && (JOBS.has(own) || own === "Stk" || own === "Std"));
const JOBS: ReadonlySet<string> = new Set(["Einsatz", "pauschal", "Baum"]);

/** "Waschtisch montieren inkl. Siphon" for a washbasin, and of several for it the cheapest */
export function simplest(
  text: string,
  catalog: CatalogIndex,
  e: LibraryService | undefined,
  fits: (c: CatalogItem) => boolean,
): (CatalogHit & { isOpen: boolean }) | null {
  // Snow is driven away too.
  if (!e || e.unit === "Fahrt") return null;
  const all = catalog.ofKind(e).filter(
    (c) =>
      // "Arrosage goutte à goutte" is no gutter, and the seat no lavatory.
      words(meant(c.name)).some((word) => isSpelt(word, e)) &&
      !isPartOf(c.name, e, text, "de") &&
      !doesOther(c, text, e),
  );
  // A door, a gutter or a new lawn of another kind is still one, but earth is no rubble, and "Dämmung" may be any.
  const isMade = e.unit === "m²" && (says("new", text) || words(text).some(isMaking));
  if (all.length > 1 && !isMade && !THING.has(e.unit)) return null;
  // Who sweeps yards cleans no house.
  const isSuch = (c: CatalogItem) =>
    isPaidLike(standardUnit(c.unit), e.unit) && isSwept(c.name) === isSwept(text);
  const saidOf = (c: CatalogItem) => naming(text).filter((word) => isIn(word, c)).length;
  const [c] = all
    .filter((c) => c.type !== "material" && fits(c) && isSuch(c))
    .sort((a, b) => saidOf(b) - saidOf(a) || a.price - b.price);
  if (!c) return null;
  const said = joined(", ", text, e.de);
  // "Helferstunde" for a helper, "Bäume fällen" for "abattre un arbre"
  const isNamed =
    namedIn(said)({ ...c, name: meant(c.name) }) ||
    catalog
      .saying(said)
      .some((own) => own.c === c && own.more === 0 && [...own.said].some(isDoing));
  return { c, score: SAME_KIND, isOpen: all.length > 1 || !isNamed };
}

/** "Fliesen verlegen", where the firm has one price for floors and one for walls. A shower has both. */
export function ofSomeKind(
  text: string,
  catalog: CatalogIndex,
  e: LibraryService | undefined,
  fits: (c: CatalogItem) => boolean,
): (CatalogHit & { isOpen: boolean; isSure?: boolean }) | null {
  const isPlain = (word: string) => isVerb(word) || (e && carries(word, e));
  const said = besidesPlaces(text.replace(BATHROOM, "$1"));
  if (!e || catalog.ofKind(e).length > 0 || !said.every(isPlain)) return null;
  const [kind] = kindsOf(e)
    .flatMap((kind) => simplest(text, catalog, kind, fits) ?? [])
    .sort((a, b) => a.c.price - b.c.price);
  return kind ? { ...kind, isOpen: true } : null;
}

/** The special ones of a general service: "Bodenfliesen verlegen" of "Fliesen verlegen" */
function kindsOf(service: LibraryService): LibraryService[] {
  const own = words(service.de);
  const isKind = (name: string) => own.every((word) => words(name).some((it) => it.endsWith(word)));
  return library().flatMap(({ de, unit }) => {
    const isOther = de !== service.de && unit === service.unit;
    return (isOther && isKind(de) && serviceNamed(de)) || [];
  });
}
