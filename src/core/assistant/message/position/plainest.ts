// Of several services for one work, the one that is offered to whoever asks for none of them.

import { joined } from "../../../base/text.ts";
import type { CatalogItem } from "../../../sales/service.ts";
import { isSpelt, type LibraryService, library, serviceNamed } from "../../library/index.ts";
import { content } from "../../words/content.ts";
import { type CatalogHit, closeness } from "../../words/ranking.ts";
import { words } from "../../words/text.ts";
import { standardUnit } from "../../words/units.ts";
import { type CatalogIndex, namedIn } from "./catalog.ts";
import { doesOther } from "./special.ts";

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

/** The special ones of a general service: "Bodenfliesen verlegen" of "Fliesen verlegen" */
export function kindsOf(service: LibraryService): LibraryService[] {
  const own = words(service.de);
  const isKind = (name: string) => own.every((word) => words(name).some((it) => it.endsWith(word)));
  return library().flatMap(({ de, unit }) => {
    const isOther = de !== service.de && unit === service.unit;
    return (isOther && isKind(de) && serviceNamed(de)) || [];
  });
}
