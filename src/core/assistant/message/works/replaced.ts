// Who has a floor or tiles replaced pays for two works: the old ones go, and new ones are laid.

import { isVerb } from "../../library/index.ts";
import { says } from "../../words/lexicon.ts";
import { figuresIn } from "../../words/quantities.ts";
import { words } from "../../words/text.ts";
import { isSameThing, isThing, naming, removes, serviceIn } from "../roles.ts";
import { isCovering } from "./services.ts";
import type { Work } from "./types.ts";

/** What is done to the old ones, by the verb for both. */
const VERBS: readonly (readonly [said: RegExp, removed: string])[] = [
  [/(?<!\p{L})(?:ersetz|ersatz|erneuer|(?:aus)?(?:tausch|wechsel))\p{L}*/iu, "entfernen"],
  [/(?<!\p{L})(?:remplac|chang)\p{L}*/iu, "enlever"],
  [/(?<!\p{L})(?:nd[eë]?rr|z[eë]vend[eë]s)\p{L}*/iu, "hequr"],
];
/** "Die Rinne erneuern", "ndërro prizën" */
export const renews = (text: string) => VERBS.some(([said]) => said.test(text));

/** "Teppich durch Laminat ersetzen" */
const BY =
  /(?<=\S)\s+(?:durch|gegen|par|contre|me(?! [eiu] )) (?:(?:eine?n?|neue[ns]?|une?|du|de la|nj[ëe]) )*\p{L}+/iu;

/** "Ein paar Fliesen ersetzen", "remplacer une lame" and "3 Fliesen" are repairs. */
const SOME =
  /(?<!\p{L})(?:einzelne|einige|paar|eine?|quelques|certaine?s|une?|disa|nj[ëe]|pak)(?!\p{L})/iu;
const isWhole = (text: string) => {
  const [figure] = figuresIn(text);
  return figure ? figure.unit === "m²" : !SOME.test(text);
};

export const replacing = (text: string) =>
  isCovering(text) && isWhole(text) && !removes(text)
    ? VERBS.map(([said]) => said.exec(text)?.[0]).find(Boolean)
    : undefined;

/** "Den alten reissen wir selbst raus", "l'ancien est déjà enlevé" */
const BY_THEM = new RegExp(
  `(?<!\\p{L})(?:alte[nrs]?|ancien\\p{L}*|vjet[ëe]r\\p{L}*)(?!\\p{L})[^.!?\\n]*(?<!\\p{L})(?:${[
    "selbst",
    "selber",
    "(?:schon|bereits) (?:raus|weg|drau(?:ss|ß)en|entfernt|abgeschlagen|ausgebaut)",
    "(?:wir|ich) (?:\\p{L}+ )*(?:raus|weg|ab)",
    "d[ée]j[àa]",
    "nous-m[êe]mes",
    "moi-m[êe]me",
    "vet[ëe]?",
  ].join("|")})(?!\\p{L})`,
  "iu",
);

/** "Wandfliesen ersetzen, 18 m²": without a removal of theirs, one is added. */
export function withRemovals(works: Work[], message: string): Work[] {
  if (!works.some(({ text }) => replacing(text)) || BY_THEM.test(message)) return works;
  const gone = new Set(
    works.filter(({ text }) => removes(text)).map(({ text }) => serviceIn(text)),
  );
  /** "Der alte Teppich muss entsorgt werden": paid with its removal */
  const disposed = new Set<Work>();
  const all = works.flatMap((work) => {
    if (!work.isAsked || !replacing(work.text)) return [work];
    const [said, removed] = VERBS.find(([said]) => said.test(work.text)) ?? [/$/, ""];
    const text = work.text.replace(BY, "").replace(said, removed);
    const things = words(text).filter(isThing);
    if (things.length === 0 || !removes(text) || gone.has(serviceIn(text))) return [work];
    const isIts = (other: Work) => things.some((thing) => isDisposalOf(thing, other.text));
    const disposal = works.find(isIts);
    if (disposal) disposed.add(disposal);
    const details = disposal && DISPOSED.exec(disposal.text)?.[0];
    return [{ ...work, text, details }, work];
  });
  return all.filter((work) => !disposed.has(work));
}

const isDisposalOf = (thing: string, text: string) =>
  says("old", text) &&
  DISPOSED.test(text) &&
  naming(text).some((word) => isSameThing(word, thing)) &&
  naming(text).every((word) => isSameThing(word, thing) || isVerb(word) || says("old", word));
const DISPOSED = /(?<!\p{L})(?:entsorg|[ée]vacu)\p{L}*/iu;
