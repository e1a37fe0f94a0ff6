// A firm's own service for something special: "Kupferdachrinne halbrund" beside "Dachrinne montieren". What its name
// has of the customer's words decides, not how much else stands in it.

import type { CatalogItem } from "../../../sales/service.ts";
import {
  classOf,
  isFamily,
  isMaking as isMade,
  isVerb,
  type LibraryService,
  namesService,
} from "../../library/index.ts";
import { STOP } from "../../words/content.ts";
import { says } from "../../words/lexicon.ts";
import { norm, words } from "../../words/text.ts";
import { standardUnit, unitOf } from "../../words/units.ts";
import { namesDoing, namesPlace, namesSurface, naming } from "../roles.ts";

/** A service, with those of the customer's words that its name has. */
export interface Saying {
  c: CatalogItem;
  said: ReadonlySet<string>;
  /** It is about this thing, and nothing else is done to it. */
  isMeant: boolean;
  /** Nothing else stands in the text. */
  isAll: boolean;
  /** What its name has besides */
  more: number;
}

interface Name {
  c: CatalogItem;
  words: readonly string[];
  /** What is done, where it is more than laying or mounting. */
  doings: readonly string[];
}

const MOST_TEXTS = 1000;
/** Words that begin alike stand together. */
const START = 3;

/** Those whose names have a word of a text, for whoever asks with it. */
export function sayings(items: readonly CatalogItem[]): (text: string) => readonly Saying[] {
  const byStart = new Map<string, Map<string, Name[]>>();
  for (const c of items) {
    for (const name of [readIn(c, c.name, "de"), readIn(c, c.nameFr, "fr")]) {
      for (const word of name.words) {
        const start = word.slice(0, START);
        const known = byStart.get(start) ?? new Map<string, Name[]>();
        byStart.set(start, known);
        known.set(word, [...(known.get(word) ?? []), name]);
      }
    }
  }
  const namesWith = (said: string) => {
    const known = [...(byStart.get(said.slice(0, START)) ?? [])];
    return known.flatMap(([word, names]) =>
      isForm(said, word) || word.startsWith(said) || said.startsWith(word) ? names : [],
    );
  };
  const found = new Map<string, readonly Saying[]>();
  return (text) => {
    let all = found.get(text);
    if (!all) {
      const said = telling(text);
      const names = new Set(said.filter((word) => !isMaking(word)).flatMap(namesWith));
      const done = doneIn(text).filter((word) => naming(word).length > 0 && !isMaking(word));
      all = [...names].map((name) => sayingOf(name, said, done));
      if (found.size >= MOST_TEXTS) found.clear();
      found.set(text, all);
    }
    return all;
  };
}

const telling = (text: string | undefined) => [
  ...new Set(
    words(text).filter(
      (word) =>
        (word.length > 2 || namesService(word)) &&
        !STOP.has(word) &&
        !/^\d/.test(word) &&
        !unitOf(word),
    ),
  ),
];

function readIn(c: CatalogItem, name: string | undefined, lang: "de" | "fr"): Name {
  const own = telling(name);
  const isDone = (word: string, at: number) =>
    lang === "de" ? isVerb(word) && !HOW.test(word) : at === 0 && isFrenchDoing(word);
  const done = lang === "de" ? doneIn(name) : [];
  const doings = own.filter((word, at) => done.includes(word) || isDone(word, at));
  return { c, words: own, doings: doings.filter((word) => !isMaking(word)) };
}

/** "Bodenplatte betonieren": also what no list knows */
const doneIn = (text = "") => (text.match(DONE) ?? []).map(norm).filter((word) => !HOW.test(word));
const DONE = /(?<=\s)\p{Ll}{3,}(?:en|ern|eln)(?!\p{L})/gu;
/** "Terrazzoboden geschliffen" is how it is. */
const HOW = /^\p{L}{0,5}ge\p{L}+(?:t|en)$/u;
/** "Ponçage de chape", "taille de rosiers" */
const isFrenchDoing = (word: string) =>
  isVerb(word) || FRENCH.test(word) || (namesDoing(word) && !namesService(word));
const FRENCH = /^(?:taille|tonte|semis|coupe|entretien)$/;

/** Whatever is new is made in some way. */
const isMaking = (word: string) => isMade(word) || MADE.test(word);
const MADE =
  /^(?:(?:her|er|auf)?stellen|(?:an)?legen|machen|bauen|liefern|mieten|monter|faire|refaire|fournir|location)$/;
const isOtherDoing = (word: string) => isVerb(word) && !isMaking(word);

function sayingOf(
  { c, words: own, doings }: Name,
  text: readonly string[],
  done: readonly string[],
): Saying {
  const said = new Set<string>();
  const used = new Set<string>();
  for (const word of text) {
    for (const name of own) {
      const isSame = isForm(word, name) || (isOtherDoing(word) && isDoingIn(word, name));
      // "Dachrinne aus Kupfer" is a "Kupferdachrinne", and the other way round.
      const others = isSame ? [] : text.filter((other) => isJoined(name, word, other));
      const parts = isSame ? [] : own.filter((other) => isJoined(word, name, other));
      if (!isSame && others.length + parts.length === 0) continue;
      for (const it of [word, ...others]) said.add(it);
      for (const it of [name, ...parts]) used.add(it);
    }
  }
  // Who wants it cleaned wants no new one.
  const isOther =
    text.some((word) => (done.includes(word) || isOtherDoing(word)) && !said.has(word)) ||
    doings.some((word) => !used.has(word));
  return {
    c,
    said,
    isMeant: !isOther && [...said].some(isThing),
    isAll: text.every(
      (word) => said.has(word) || naming(word).length === 0 || isMaking(word) || namesPlace(word),
    ),
    more: own.filter((word) => !used.has(word) && !isMaking(word) && !HOURLY.test(word)).length,
  };
}

const HOURLY = /stunde(?:nlohn)?$|^(?:heure|tarif|horaire|travail)$/;

const isThing = (word: string) =>
  naming(word).length > 0 &&
  !isVerb(word) &&
  !isMaking(word) &&
  !namesPlace(word) &&
  !namesSurface(word) &&
  !says("wet", word) &&
  // Not every fence "aus Holz"
  !says("material", word);

const ENDINGS = /^(?:e|en|er|ern|es|em|n|s|x)?$/;

/** "Schiebetüren" and "Schiebetür", "coulissantes" and "coulissants" */
function isForm(one: string, other: string): boolean {
  let same = 0;
  while (same < one.length && one[same] === other[same]) same++;
  if (same === one.length && same === other.length) return true;
  return same >= START && ENDINGS.test(one.slice(same)) && ENDINGS.test(other.slice(same));
}

/** By so many letters what is done is known in another form: "reinigen" in "Pflasterreinigung" */
const STEM = 5;
const isDoingIn = (word: string, name: string) =>
  name.includes(word.replace(/^ge/, "").slice(0, STEM));

/** Whether a word is made of two others: "Aussensteckdose" of "Steckdosen aussen" */
function isJoined(whole: string, first: string, last: string): boolean {
  if (first.length < 4 || last.length < 3 || !whole.startsWith(first.slice(0, -1))) return false;
  const at = whole.indexOf(last.slice(0, 4), first.length - 1);
  return at >= 0 && at <= first.length + 2 && isForm(whole.slice(at), last);
}

interface Own {
  c: CatalogItem;
  /** Another one may be meant as well. */
  isOpen: boolean;
}

/** The service that says more of the text than the one that was found. */
export function special(
  all: readonly Saying[],
  found: CatalogItem | null,
  e: LibraryService | null,
  unit: string | null,
): Own | null {
  const known = all.filter(({ c }) => c === found).map(({ said }) => said);
  const paidSo = (c: CatalogItem | null) => (c && standardUnit(c.unit) === unit ? 1 : 0);
  const better = all.filter(
    ({ c, said, isMeant, isAll, more }) =>
      isMeant &&
      c !== found &&
      known.every((less) => isMore(said, less, paidSo(c) > paidSo(found))) &&
      (found ? isAll || isKind(c, e) : isAll && more === 0) &&
      // Who has tiles laid doesn't buy them.
      (c.type !== "material" || found?.type === "material"),
  );
  const rank = (a: Saying, b: Saying) =>
    b.said.size - a.said.size || paidSo(b.c) - paidSo(a.c) || a.more - b.more;
  const [best, ...others] = better.sort(rank);
  if (!best) return null;
  const isTwo = others.some((other) => other.c !== best.c && rank(best, other) === 0);
  const isUsual = isTwo && found && !paidSo(best.c);
  return { c: isUsual ? found : best.c, isOpen: isTwo || !best.isAll };
}

const isKind = (c: CatalogItem, e: LibraryService | null) => {
  const own = classOf(c);
  return own === e || isFamily(own, e);
};

/** At the unit of the text as much is enough. */
const isMore = (all: ReadonlySet<string>, less: ReadonlySet<string>, isPaidSo: boolean) =>
  [...less].every((word) => all.has(word) || isMaking(word)) &&
  (isPaidSo || [...all].some((word) => !less.has(word) && !isMaking(word)));
