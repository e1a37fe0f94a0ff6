// A firm's own service for something special: "Kupferdachrinne halbrund" beside "Dachrinne montieren". What its name
// has of the customer's words decides, not how much else stands in it.

import type { CatalogItem } from "../../../sales/service.ts";
import {
  carries,
  classOf,
  isContextOf,
  isFamily,
  isKeyOf,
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
import { isDoing, likeness, parted } from "./doings.ts";

/** A service, with those of the customer's words that its name has. */
export interface Saying {
  c: CatalogItem;
  said: ReadonlySet<string>;
  /** It is about this thing, and nothing else is done to it. */
  isMeant: boolean;
  /** Nothing else stands in the text. */
  isAll: boolean;
  /** It has another verb for the same work. */
  isFar: boolean;
  /** What its name has besides */
  more: number;
  /** With another place or side: "Decke mit Raufaser tapezieren" */
  isElsewhere: boolean;
}

interface Name {
  c: CatalogItem;
  words: readonly string[];
  /** What is done, where it is more than laying or mounting. */
  doings: readonly string[];
  /** "Dämmung unter Estrich" */
  above: readonly string[];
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
    words(text)
      .flatMap(parted)
      .filter(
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
    lang === "de"
      ? (isVerb(word) && !HOW.test(word)) || CARRIED.test(word)
      : at === 0 && isFrenchDoing(word);
  const done = lang === "de" ? doneIn(name) : [];
  const doings = own.filter((word, at) => done.includes(word) || isDone(word, at));
  const above = words(name).filter((_, at, all) => BELOW.has(all[at - 1] ?? ""));
  return { c, words: own, doings: doings.filter((word) => !isMaking(word)), above };
}

const BELOW: ReadonlySet<string> = new Set(["unter", "sous"]);

/** "Bodenplatte betonieren": also what no list knows */
const doneIn = (text = "") => (text.match(DONE) ?? []).map(norm).filter((word) => !HOW.test(word));
const DONE = /(?<=\s)\p{Ll}{3,}(?:en|ern|eln)(?!\p{L})/gu;
/** "Terrazzoboden geschliffen" is how it is. */
const HOW = /^\p{L}{0,5}ge\p{L}+(?:t|en)$/u;
/** "Bagger An- und Abtransport" is no digging. */
const CARRIED = /^(?:an|ab)?transport$/;
/** "Ponçage de chape", "taille de rosiers" */
const isFrenchDoing = (word: string) =>
  isVerb(word) || FRENCH.test(word) || (namesDoing(word) && !namesService(word));
const FRENCH = /^(?:taille|tonte|semis|coupe|entretien)$/;

/** Whatever is new is made in some way. */
export const isMaking = (word: string) => isMade(word) || MADE.test(word);
const MADE =
  /^(?:(?:her|er|auf)?stellen|(?:an)?legen|machen|bauen|ziehen|liefern|mieten|monter|faire|refaire|fournir|location)$/;
const isOtherDoing = (word: string) => isVerb(word) && !isMaking(word);

function sayingOf(
  { c, words: own, doings, above }: Name,
  text: readonly string[],
  done: readonly string[],
): Saying {
  const said = new Set<string>();
  const used = new Set<string>();
  const close = new Set<string>();
  for (const word of text) {
    for (const name of own) {
      const like = isForm(word, name) ? "verb" : likeness(word, name);
      const isClose = like === "verb" || (isOtherDoing(word) && isDoingIn(word, name));
      const isSame = isClose || like !== null;
      if (isClose) close.add(word);
      // "Dachrinne aus Kupfer" is a "Kupferdachrinne", and the other way round.
      const others = isSame ? [] : text.filter((other) => isJoined(name, word, other));
      const parts = isSame ? [] : own.filter((other) => isJoined(word, name, other));
      if (!isSame && others.length + parts.length === 0) continue;
      for (const it of [word, ...others]) said.add(it);
      for (const it of [name, ...parts]) used.add(it);
    }
  }
  // "Estrich aus Anhydrit" is a "Fliessestrich Anhydrit".
  const isHeadOf = (word: string) => (name: string) =>
    !used.has(name) && word.length > 3 && name.endsWith(word) && namesService(word);
  for (const word of said.size > 0 ? text : []) {
    const name = said.has(word) ? undefined : own.find(isHeadOf(word));
    if (!name) continue;
    said.add(word);
    used.add(name);
  }
  // Who wants it cleaned wants no new one.
  const isOther =
    text.some((word) => (done.includes(word) || isOtherDoing(word)) && !said.has(word)) ||
    doings.some((word) => !used.has(word));
  const isAll = text.every(
    (word) => said.has(word) || naming(word).length === 0 || isMaking(word) || namesPlace(word),
  );
  const isBelow = text.some((word) => BELOW.has(word));
  const its = [...said].filter((word) => isBelow || !above.includes(word));
  // "Wände streichen": a wall is a thing where nothing else stands there.
  const isWhole = isAll && its.some(isDoing) && !its.every(isDoing);
  const more = own.filter((word) => !used.has(word) && !isMaking(word) && !ANYHOW.test(word));
  return {
    c,
    said,
    isMeant: !isOther && (its.some(isThing) || isWhole),
    isAll,
    isFar: its.some((word) => isDoing(word) && !close.has(word)),
    more: more.length,
    isElsewhere: more.some((word) => namesPlace(word) || namesSurface(word)),
  };
}

/** "Gartenpflege (Stunde)", and the warmth that an insulation is for */
const ANYHOW = /stunde(?:nlohn)?$|^(?:heure|tarif|horaire|travail|warme|thermique)$/;

const isThing = (word: string) =>
  naming(word).length > 0 &&
  !isVerb(word) &&
  !isDoing(word) &&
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
  if (at >= 0 && at <= first.length + 2 && isForm(whole.slice(at), last)) return true;
  // "Anhydritestrich" of a "Fliessestrich Anhydrit"
  const head = whole.slice(first.length);
  return whole.startsWith(first) && head.length > 3 && last.endsWith(head);
}

interface Own {
  c: CatalogItem;
  /** Another one may be meant as well. */
  isOpen: boolean;
}

/** The service that says more of the text than the one that was found, maybe by its size or its whole name. */
export function special(
  all: readonly Saying[],
  found: CatalogItem | null,
  e: LibraryService | null,
  unit: string | null,
  isSure = false,
): Own | null {
  const known = all.filter(({ c }) => c === found);
  const paidSo = (c: CatalogItem | null) => {
    const own = standardUnit(c?.unit ?? "");
    return c && (own === unit || (own === "Baum" && unit === "Stk")) ? 1 : 0;
  };
  // "Fischgrätparkett" is more than "Parkett", "toit" is all that a roof is known by.
  const isMoreThan = (said: ReadonlySet<string>) =>
    known.length > 0 || (found !== null && !(e && [...said].some((word) => isKeyOf(word, e))));
  const fitting = all.filter(
    ({ c, said, isMeant, isAll, more }) =>
      isMeant &&
      c !== found &&
      ((found && isKind(c, e)) || (isAll && (more === 0 || isMoreThan(said)))) &&
      // Who has tiles laid doesn't buy them.
      (c.type !== "material" || found?.type === "material"),
  );
  const better = fitting.filter((own) =>
    known.every(
      (less) =>
        isMore(own.said, less.said, paidSo(own.c) > paidSo(found)) ||
        (!isSure && isNearer(own, less)),
    ),
  );
  const rank = (a: Saying, b: Saying) =>
    b.said.size - a.said.size || paidSo(b.c) - paidSo(a.c) || nearness(a, b) || a.more - b.more;
  const [best, ...others] = better.sort(rank);
  if (!best) {
    const isOpen = !isSure && fitting.some((own) => known.some((other) => isAlike(own, other)));
    return found && isOpen ? { c: found, isOpen } : null;
  }
  const isTwo = others.some((other) => other.c !== best.c && rank(best, other) === 0);
  const isUsual = isTwo && found && !paidSo(best.c);
  // "Wurzelstock raus": with a digger?
  const isGuess = known.length === 0 && best.more > 0;
  return {
    c: isUsual ? found : best.c,
    isOpen: isTwo || !best.isAll || isGuess || best.isElsewhere,
  };
}

/** Whether they say as much, at the same unit. */
const isSaid = (one: Saying, other: Saying) =>
  one.isAll &&
  other.isAll &&
  one.said.size === other.said.size &&
  standardUnit(one.c.unit) === standardUnit(other.c.unit);

/** "Türen lackieren" beside "Türen streichen" or "Lackierarbeiten (Türen, Fenster, Heizkörper)" */
const isNearer = (one: Saying, other: Saying) => isSaid(one, other) && nearness(one, other) < 0;

/** Who asks for nothing special gets the plainest, then the same verb. */
const nearness = (a: Saying, b: Saying) =>
  Number(!isPlain(a)) - Number(!isPlain(b)) ||
  Number(a.isFar) - Number(b.isFar) ||
  Number(a.more > 0) - Number(b.more > 0);

/** "Laminat verlegen" may be that "schwimmend" or "verklebt", "Hecke stutzen" one of two plain ones. */
const isAlike = (one: Saying, other: Saying) =>
  isSaid(one, other) &&
  one.isFar === other.isFar &&
  (one.more > 0 ? !isPlain(other) : other.more === 0) &&
  one.c.price !== other.c.price;

/** What nobody has to ask for: a standard service, or the usual quality */
const isPlain = ({ c, more }: Saying) =>
  more === 0 || isStandard(c) || /(?<!\p{L})Q2(?!\d)/u.test(c.name);

/** "Boiler entkalken" for whoever wants a new one */
export function doesOther(c: CatalogItem, text: string, service: LibraryService): boolean {
  const said = telling(text);
  const isSame = (doing: string) =>
    carries(doing, service) ||
    isContextOf(doing, service) ||
    // "Schnee räumen" is "Schneeräumung".
    norm(service.de).includes(doing.replace(/e?n$/, "")) ||
    (says("fault", text) && likeness(doing, "reparieren") !== null) ||
    said.some((word) => isForm(word, doing) || likeness(word, doing) || isDoingIn(word, doing));
  const german = readIn(c, c.name, "de").doings;
  const french = readIn(c, c.nameFr, "fr").doings;
  return !isStandard(c) && german.length > 0 && ![...german, ...french].some(isSame);
}

export const isStandard = (c: CatalogItem) => classOf(c)?.de === c.name;

const isKind = (c: CatalogItem, e: LibraryService | null) => {
  const own = classOf(c);
  return own === e || isFamily(own, e);
};

/** At the unit of the text as much is enough. */
const isMore = (all: ReadonlySet<string>, less: ReadonlySet<string>, isPaidSo: boolean) =>
  [...less].every((word) => all.has(word) || isMaking(word)) &&
  (isPaidSo || [...all].some((word) => !less.has(word) && !isMaking(word)));
