// The firm's catalog as messages are held against it. A message is read again at every change of it: what was found
// for a piece stays known until a service changes.

import type { CatalogItem } from "../../../sales/service.ts";
import {
  isCleaning,
  isMaking,
  isSwept,
  type LibraryService,
  library,
  namesService,
} from "../../library/index.ts";
import { expanded } from "../../words/albanian.ts";
import { content, hit } from "../../words/content.ts";
import { form, patternOf } from "../../words/lexicon.ts";
import { figuresIn, unitNamed, without } from "../../words/quantities.ts";
import { type CatalogHit, rank } from "../../words/ranking.ts";
import { remembered } from "../../words/remembered.ts";
import { norm, words } from "../../words/text.ts";
import { tied, withNumbers } from "../marks.ts";
import { choosing } from "./best.ts";
import { kindOf } from "./reading.ts";
import { stemOf } from "./senses.ts";

export interface CatalogIndex {
  items: readonly CatalogItem[];
  hits(text: string, unit: string | null): readonly CatalogHit[];
  /** All that come close to a service of the library: "Rasen düngen" to "Rasen anlegen". */
  ofKind(service: LibraryService): readonly CatalogItem[];
  /** Those whose whole name stands in the text, the longest first. */
  named(text: string): readonly CatalogItem[];
  /** The one whose name the text is, beside a quantity. */
  called(text: string): Called | null;
  /** The letter with names of services in one piece: "Rindenmulch liefern und verteilen" is no second work. */
  inOnePiece(letter: string): string;
  /** The one that a text asks for */
  best: ReturnType<typeof choosing>;
  cleanings: readonly CatalogItem[];
  /** Cleaning is what the firm lives by. */
  isCleaner: boolean;
}

export interface Called {
  item: CatalogItem;
  /** In the language of the text */
  name: string;
}

const MOST_TEXTS = 1000;

interface Seen extends Pick<CatalogItem, "name" | "nameFr" | "unit" | "price" | "type"> {
  item: CatalogItem;
}

let last: { seen: readonly Seen[]; index: CatalogIndex } | undefined;

/**
 * Also makes ready, so that the first reading answers at once. As long as it gives back the same index, no service has
 * changed.
 */
export function indexOf(catalog: readonly CatalogItem[]): CatalogIndex {
  const isKnown = last?.seen.length === catalog.length && last.seen.every(isUnchanged(catalog));
  if (!isKnown || !last?.seen.every(isPricedAsBefore)) {
    const seen = catalog.map((item) => ({ ...item, item }));
    // Names take long to go through, and prices change none of them.
    last = { seen, index: isKnown && last ? { ...last.index } : build([...catalog]) };
  }
  return last.index;
}

const isPricedAsBefore = ({ item, price, type }: Seen) =>
  item.price === price && item.type === type;

const isUnchanged = (catalog: readonly CatalogItem[]) => (seen: Seen, at: number) => {
  const { item, name, nameFr, unit } = seen;
  const isSame = item.name === name && item.nameFr === nameFr && item.unit === unit;
  return isSame && catalog[at] === item;
};

function build(items: readonly CatalogItem[]): CatalogIndex {
  const kinds = new Map<LibraryService, CatalogItem[]>();
  const kindsOf = new Map(items.map((item) => [item, kindOf(item)]));
  for (const [item, kind] of kindsOf) {
    const list = kind && kinds.get(kind);
    if (list) list.push(item);
    else if (kind) kinds.set(kind, [item]);
  }
  const known = new Map<string, readonly CatalogHit[]>();
  const related = relation(items);
  const named = naming(items);
  const cleanings = items.filter(({ name }) => isCleaning(name) || isSwept(name));
  return {
    items,
    cleanings,
    best: choosing(kindsOf),
    isCleaner: cleanings.length > items.length / 3,
    hits(text, unit) {
      const key = `${unit}|${text}`;
      let hits = known.get(key);
      if (!hits) {
        hits = rank(text, related(text), unit ?? undefined);
        if (known.size >= MOST_TEXTS) known.clear();
        known.set(key, hits);
      }
      return hits;
    },
    named,
    called: calling(items),
    inOnePiece: joining(items),
    ofKind: (service) => kinds.get(service) ?? [],
  };
}

function naming(items: readonly CatalogItem[]): (text: string) => CatalogItem[] {
  const byFirst = new Map<string, { item: CatalogItem; name: string }[]>();
  for (const item of items) {
    for (const written of [item.name, item.nameFr]) {
      const [first, ...rest] = words(written?.replace(HOURLY, ""));
      if (!first) continue;
      const entry = { item, name: [first, ...rest, ""].join(" ") };
      byFirst.set(first, [...(byFirst.get(first) ?? []), entry]);
    }
  }
  return (text) => {
    const said = words(text);
    const found = [...new Set(said)].flatMap((first) => {
      const entries = byFirst.get(first);
      if (!entries) return [];
      const behind = `${said.slice(said.indexOf(first)).join(" ")} `;
      return entries.filter(({ name }) => behind.startsWith(name) || behind.includes(` ${name}`));
    });
    return found.sort((a, b) => b.name.length - a.name.length).map(({ item }) => item);
  };
}

/** What a figure and its unit take beside a name, at most */
const BESIDE = 100;

function calling(items: readonly CatalogItem[]): (text: string) => Called | null {
  const byName = new Map<string, Called | undefined>();
  for (const item of items) {
    for (const name of new Set([item.name, item.nameFr ?? ""])) {
      const key = words(name).join(" ");
      // Nobody knows which of two with one name is meant.
      const isOther = byName.has(key) && byName.get(key)?.item !== item;
      if (key) byName.set(key, isOther ? undefined : { item, name });
    }
  }
  const isUnit = (word = "") => unitNamed(word) !== undefined || VISITS.test(word);
  const nameIn = (text: string) => {
    const said = words(withNumbers(text));
    // "Container 5 m³ Bauschutt", and behind it of which there were seven
    const [first, last] = [said[0], said.at(-1)];
    return (
      byName.get(said.join(" ")) ??
      (isUnit(last) ? byName.get(said.slice(0, -1).join(" ")) : undefined) ??
      (isUnit(first) ? byName.get(said.slice(1).join(" ")) : undefined)
    );
  };
  const longest = Math.max(0, ...[...byName.keys()].map((name) => name.length));
  return remembered((text) => {
    if (text.length > longest + BESIDE) return null;
    const others = figuresIn(text).map((figure) => without(text, figure));
    return [text, ...others].map(nameIn).find((called) => called !== undefined) ?? null;
  });
}

/** "7 arbres", "7 passages" */
const VISITS = /^(?:baumen?|arbres?|passages?|interventions?)$/;

/** The same words */
export const isSame = (name: string | undefined, text: string) =>
  words(name).join(" ") === words(text).join(" ");

/** Several words, and nothing else: then no other service is meant. */
export const isCalled = ({ name, nameFr }: CatalogItem, text: string) =>
  words(text).length > 1 && [name, nameFr].some((own) => isSame(own, text));

function joining(items: readonly CatalogItem[]): (letter: string) => string {
  const own = items.flatMap(({ name, nameFr }) => [name, nameFr ?? ""]);
  const standard = library().flatMap(({ de, fr }) => [de, fr]);
  const names = [...new Set([...own, ...standard])].flatMap((name) =>
    [...name.matchAll(BOTH), ...name.matchAll(SIZED)].map(([all, word = "", other, size = ""]) => {
      const next = other
        ? `-? ${JOINT} ${patternOf(norm(other))}`
        : ` ${size.replace(/[.,]/, "[.,]").replace(" ", " ?")}`;
      const both = new RegExp(`(?<!\\p{L})${patternOf(norm(word))}${next}(?!\\p{L})`, "giu");
      return { both, others: content(name.replace(all, " ")) };
    }),
  );
  const inOne = remembered((sentence) => {
    const said = words(sentence);
    return names.reduce(
      (text, { both, others }) =>
        others.every((word) => said.includes(word)) ? text.replace(both, tied) : text,
      sentence,
    );
  });
  return (letter) => letter.replace(SENTENCE, inOne);
}
/** Also "Radlader inkl. Fahrer" and "Transporter / Pritsche" */
const JOINT = `(?:${form("and")}|inkl\\.?|/)`;
const BOTH = new RegExp(`(\\p{L}+)-? ${JOINT} (?=(\\p{L}+))`, "giu");
/** "Fliesenkleber 25 kg", but not "bis 2 m Höhe" */
const SIZED = /(\p{L}{3,})(?<!bis|über)() (\d+(?:[.,]\d+)? ?(?:kg|l|m))(?![\p{L}²³])/giu;
const SENTENCE = /(?:inkl\.|[^.!?;\n])+/gi;

/** Of a long catalog only the services that share a word with the text are ranked. */
function relation(items: readonly CatalogItem[]): (text: string) => CatalogItem[] {
  const placesByWord = new Map<string, number[]>();
  items.forEach(({ name, nameFr }, at) => {
    for (const word of new Set(words(`${name} ${nameFr ?? ""}`))) {
      const places = placesByWord.get(word);
      if (places) places.push(at);
      else placesByWord.set(word, [at]);
    }
  });
  const known = new Map<string, number[]>();
  const placesOf = (said: string) => {
    let places = known.get(said);
    if (!places) {
      places = [...placesByWord].flatMap(([word, at]) => (hit(said, word) ? at : []));
      if (known.size >= MOST_TEXTS) known.clear();
      known.set(said, places);
    }
    return places;
  };
  return (text) => {
    const places = new Set(content(text).flatMap(expanded).flatMap(placesOf));
    return items.filter((_, at) => places.has(at));
  };
}

const ALL = 0.8;

/** Whether one of its names stands in the text, as good as whole. "Fliesen" are no "Fliesenkleber". */
export const isNamed = (item: CatalogItem, text: string) => namedIn(text)(item);

/** The same for many services */
export function namedIn(text: string): (item: CatalogItem) => boolean {
  const said = telling(text).flatMap(expanded);
  const isWhole = (name: string | undefined) => {
    const whole = telling(name?.replace(HOURLY, ""));
    // "80 m² Rollrasen" is to be laid.
    const things = whole.filter((word) => !isMaking(word));
    const sought = things.length > 0 ? things : whole;
    const found = sought.filter((word) => said.some((other) => stands(word, other)));
    // "Büro reinigen" is "Unterhaltsreinigung Büro".
    const usual = isCleaning(text) ? sought.filter((word) => USUAL.test(word)) : [];
    const all = new Set([...found, ...usual]);
    return found.length > 0 && all.size >= ALL * sought.length;
  };
  return ({ name, nameFr }) => [name, nameFr].some(isWhole);
}

/** With "WC" */
const telling = (text?: string) => [
  ...content(text),
  ...words(text).filter((word) => word.length < 3 && namesService(word)),
];

/** "Gartenpflege (Arbeitsstunde)" */
export const HOURLY = /\((?:arbeits)?stunde\)|\(heure[^)]*\)/i;

const USUAL = /^(?:unterhalts)?reinig(?:ung|en)$/;

const ENDING = 2;

const stands = (word: string, said: string) =>
  word === said ||
  stemOf(word) === stemOf(said) ||
  (word.length >= 4 && said.includes(word)) ||
  (said.length >= 4 && word.startsWith(said) && word.length <= said.length + ENDING);
