// Who has a floor or tiles replaced pays for two works: the old ones go, and new ones are laid.

import { figuresIn } from "../../words/quantities.ts";
import { norm, words } from "../../words/text.ts";
import { isThing, removes, serviceIn } from "../roles.ts";
import type { Work } from "./parts.ts";

/** What is done to the old ones, by the verb for both. */
const VERBS: readonly (readonly [said: RegExp, removed: string])[] = [
  [/(?<!\p{L})(?:ersetz|ersatz|erneuer|(?:aus)?(?:tausch|wechsel))\p{L}*/iu, "entfernen"],
  [/(?<!\p{L})(?:remplac|chang)\p{L}*/iu, "enlever"],
  [/(?<!\p{L})(?:nd[eë]?rr|z[eë]vend[eë]s)\p{L}*/iu, "hequr"],
];
/** "Teppich durch Laminat ersetzen" */
const BY =
  /(?<=\p{L}) (?:durch|gegen|par|contre|me) (?:(?:eine?n?|neue[ns]?|une?|du|de la|nj[ëe]) )*\p{L}+/iu;
const COVERING =
  /^(?:Laminat|Vinylboden|Parkett|Teppichboden|Fliesen|Wandfliesen|Bodenfliesen) verlegen/;

export const replacing = (text: string) =>
  COVERING.test(serviceIn(text)?.de ?? "") &&
  !removes(text) &&
  // "3 Fliesen ersetzen" is a repair.
  figuresIn(text)[0]?.kind !== "count"
    ? VERBS.map(([said]) => said.exec(text)?.[0]).find(Boolean)
    : undefined;

/** "Den alten reissen wir selbst raus", "l'ancien est déjà enlevé" */
const BY_THEM =
  /(?<!\p{L})(?:alte[nrs]?|ancien\p{L}*|vjet[ëe]r\p{L}*)(?!\p{L})[^.!?\n]*(?<!\p{L})(?:selbst|selber|wir|schon|bereits|d[ée]j[àa]|nous|je|vet[ëe]?)(?!\p{L})/iu;

/** "Wandfliesen ersetzen, 18 m²": without a removal of theirs, one is added. */
export function withRemovals(works: Work[], message: string): Work[] {
  if (!works.some(({ text }) => replacing(text)) || BY_THEM.test(message)) return works;
  const gone = new Set(
    works.filter(({ text }) => removes(text)).map(({ text }) => serviceIn(text)),
  );
  return works.flatMap((work) => {
    if (!work.isAsked || !replacing(work.text)) return [work];
    const [said, removed] = VERBS.find(([said]) => said.test(work.text)) ?? [/$/, ""];
    const text = work.text.replace(BY, "").replace(said, removed);
    const isOld = words(text).some((word) => isThing(norm(word))) && removes(text);
    return isOld && !gone.has(serviceIn(text))
      ? [{ ...work, text, details: undefined }, work]
      : [work];
  });
}
