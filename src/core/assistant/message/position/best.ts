// Which of the firm's services a text asks for: the one whose name says most of it and adds least. Both are read the
// same way, see `reading.ts`. Of several that are as good the cheapest is offered, with a question.

import type { CatalogItem } from "../../../sales/service.ts";
import type { LibraryService } from "../../library/index.ts";
import { type Asked, type Fit, fitOf, type Name } from "./fit.ts";
import { reading } from "./reading.ts";
import type { Part } from "./senses.ts";

export interface Best {
  c: CatalogItem;
  /** Another one may be meant as well. */
  isOpen: boolean;
  /** Its name says all of the text. */
  isWhole: boolean;
  /** And what is to be done */
  isDone: boolean;
}

/** For whoever asks with a text. Of a long catalog only the services that share a word or a kind with it are compared. */
export function choosing(
  kinds: ReadonlyMap<CatalogItem, LibraryService | null>,
): (text: string, asked: Omit<Asked, "said">) => Best | null {
  const byWord = new Map<string, Name[]>();
  const byKind = new Map<LibraryService, Name[]>();
  for (const [c, e] of kinds) {
    const all = [c.name, c.nameFr ?? ""].filter(Boolean).map(reading);
    for (const own of all) {
      const name = { c, e, own, all };
      if (e) enter(byKind, e, name);
      const isTelling = ({ role }: Part) => role !== "act" || own.heads.length === 0;
      const telling = own.parts.filter(isTelling);
      for (const key of new Set(telling.flatMap(keysOf))) enter(byWord, key, name);
    }
  }
  return (text, asked) => {
    const said = reading(text);
    const alike = said.parts.flatMap(keysOf).flatMap((key) => byWord.get(key) ?? []);
    const names = new Set([...((asked.e && byKind.get(asked.e)) || []), ...alike]);
    return bestOf([...names].flatMap((name) => fitOf(name, { ...asked, said }) ?? []));
  };
}

const keysOf = ({ stem, sense }: { stem: string; sense: string | null }) =>
  sense ? [stem, sense] : [stem];

function enter<K>(index: Map<K, Name[]>, key: K, name: Name) {
  const names = index.get(key);
  if (names) names.push(name);
  else index.set(key, [name]);
}

/** From here on one says more of the text than another. */
const MORE = 0.09;

function rank(a: Fit, b: Fit): number {
  const more = b.said - a.said;
  return (
    Number(a.isLoose) - Number(b.isLoose) ||
    Number(a.isUncounted) - Number(b.isUncounted) ||
    (Math.abs(more) > MORE ? more : 0) ||
    Number(a.isSpecial) - Number(b.isSpecial) ||
    Number(b.isSame) - Number(a.isSame) ||
    // "Türen streichen" for who doesn't say "lackieren"
    (a.isSpecial ? 0 : more)
  );
}

function bestOf(fits: readonly Fit[]): Best | null {
  // A name in one language may say more than the other: "Coupe d’arbres" fells them.
  const each = Map.groupBy(fits.toSorted(rank), ({ c }) => c);
  const services = [...each.values()].flatMap(([best, ...others]) =>
    best ? [{ ...best, isSpecial: [best, ...others].every(({ isSpecial }) => isSpecial) }] : [],
  );
  const [best, ...others] = services.sort((a, b) => rank(a, b) || a.c.price - b.c.price);
  if (!best) return null;
  const isEqual = (other: Fit) => rank(best, other) === 0 && other.c.price !== best.c.price;
  return {
    c: best.c,
    isWhole: best.isWhole,
    isDone: best.isDone,
    isOpen: best.isLoose || (best.isSpecial && !best.isTold) || others.some(isEqual),
  };
}
