// Names of the firm's records in a question.

import { STOP } from "../words/content.ts";
import { unsigned } from "../words/signed.ts";
import {
  folded,
  matchesAny,
  norm,
  oneOf,
  readings,
  stems,
  unbound,
  verbatim,
  words,
} from "../words/text.ts";
import { FILLERS } from "./fillers.ts";
import { isAsked, isNear } from "./spelling.ts";

interface Named {
  id: string;
  names: readonly (string | undefined)[];
}

/** Albanian puts an ending behind a name: "fatura e Velanit" is Velani's. */
const ENDING = /^(?:it|in|i|s|t|e|se|es|ve|n|u|un|ut)?(?: |$)/;

/** Who bears the longest name that stands in the text. With `inShort` its first words are enough: "Werkstatt Huber". */
export function findName(
  text: string,
  candidates: readonly Named[],
  inShort = false,
): string | null {
  const read = verbatim(text);
  const isSaid = (name: string) => read.some((reading) => stands(name, reading));
  let longest = 2;
  let found: string | null = null;
  for (const { id, names } of candidates) {
    for (const given of names) {
      const name = norm(given);
      if (name.length <= longest || /^[\d ]+$/.test(name)) continue;
      const [first = ""] = name.split(" ", 1);
      const said =
        isSaid(name) || (APOSTROPHE.test(given ?? "") && isSaid(norm(unbound(given))))
          ? name
          : inShort && first !== name && isSaid(first) && beginnings(given).findLast(isSaid);
      // Whose whole name it is goes first.
      const length = said ? said.length - Number(said !== name) : 0;
      if (length <= longest) continue;
      longest = length;
      found = id;
    }
  }
  return found;
}

/** "Hôtel d'Or" is parted where "l'" stands before it. */
const APOSTROPHE = /['’`´]/;

function stands(name: string, text: string): boolean {
  for (let at = text.indexOf(` ${name}`); at >= 0; at = text.indexOf(` ${name}`, at + 1)) {
    if (ENDING.test(text.slice(at + 1 + name.length))) return true;
  }
  return false;
}

/** All whose names hold as well what the text says of the name of one: "Müller" is Anna and Bernd. */
export function findNamesakes<One extends Named>(
  text: string,
  candidates: readonly One[],
  id: string,
): { said: string; all: One[] } {
  const own = (one: Named | undefined) => (one?.names ?? []).flatMap(words).filter(isOwn);
  const found = candidates.find((one) => one.id === id);
  const his = own(found);
  const heard = (text.match(/\p{L}+/gu) ?? []).flatMap((said) => {
    const name = his.find((name) => stands(name, ` ${norm(said)}`) || isSame(name, norm(said)));
    return name ? [{ said, name }] : [];
  });
  // "Schmidt" is all of a surname, and only a part of "Schmidt Elektro GmbH".
  const isWhole = (one: Named | undefined) =>
    (one?.names ?? []).some((name) => {
      const parts = words(name).filter(isOwn);
      return parts.length === heard.length && heard.every(({ name }) => parts.includes(name));
    });
  // "Müller GmbH" is no other Müller.
  const read = ` ${norm(text)}`;
  const full = (found?.names ?? [])
    .map(norm)
    .find((name) => name.split(" ").length > heard.length && stands(name, read));
  const isHis = (one: One) =>
    heard.every(({ name }) => own(one).includes(name)) &&
    (isWhole(one) || !isWhole(found)) &&
    (!full || one.names.some((name) => norm(name) === full));
  return {
    said: heard.map(({ said }) => said).join(" "),
    all: heard.length > 0 ? candidates.filter(isHis) : [],
  };
}

// ---- Parts of names ----

interface PartlyNamed extends Named {
  /** Goes before others that fit as well. */
  isFirst?: boolean;
}

/** They stand in the names of many, and are said of others too. */
const TITLES = new Set(
  stems(`
    gmbh, ag, kg, ohg, gbr, ug, ek, mbh, cie, sa, sas, sarl, sagl, eurl, sci, scm, snc, firma, firme, familie, famille,
    familja, herr, frau, monsieur, madame, zoti, zonja`),
);

/** "Autohaus Schnurr" and "AUTOHAUS SCHNURR GmbH" are one. */
export const essence = (name: string) =>
  words(name)
    .filter((word) => !TITLES.has(word))
    .join(" ");

/** The text without the whole name of one: in "Telefon Werkstatt Huber" it names no garage. */
export function withoutName(typed: string, names: readonly (string | undefined)[]): string {
  const text = unsigned(typed);
  const plain = folded(text);
  const [said = ""] = names
    .flatMap((name = "") => [words(name).join(" "), ...beginnings(name)])
    .filter(Boolean)
    .flatMap((name) => new RegExp(asTyped(name), "u").exec(plain)?.[0] ?? [])
    .sort((a, b) => b.length - a.length);
  const at = plain.indexOf(said);
  return text.slice(0, at) + text.slice(at + said.length);
}

/** "Werkstatt Huber" of "Werkstatt Huber & Söhne GmbH": one word names too many. */
function beginnings(name = ""): string[] {
  const parts = words(essence(name));
  return parts
    .map((_, i) => parts.slice(0, i + 1))
    .filter((some) => some.filter(isOwn).length > 1)
    .map((some) => some.join(" "));
}

/** The text with a number in place of the whole name that it stands for. */
export function numbered(text: string, name: string, number: string): string {
  const said = new RegExp(asTyped(name), "u").exec(folded(text));
  return said ? text.slice(0, said.index) + number + text.slice(said.index + said[0].length) : text;
}

const asTyped = (name: string) =>
  `(?<![\\p{L}\\d])${name.replaceAll(" ", "[^\\p{L}\\d]+").replaceAll("ss", "(?:ss|ß)")}(?![\\p{L}\\d])`;

const isOwn = (word: string) => !STOP.has(word) && !TITLES.has(word);

/** As `findName`, but "Schmidt Elektro" is no Hans Schmidt where a "Schmidt Elektro GmbH" bears both words. */
export function findFullest(text: string, candidates: readonly Named[]): string | null {
  const id = findName(text, candidates, true);
  const first = candidates.find((one) => one.id === id);
  if (!first) return null;
  const said = words(text).filter((word) => !TITLES.has(word));
  const hears = ({ names }: Named) => {
    const own = names.flatMap((name) => words(name)).filter(isOwn);
    return (word: string | undefined) =>
      word !== undefined && own.some((other) => isSame(other, word));
  };
  const at = said.findIndex(hears(first));
  /** How many words beside each other are his, with the first one of whom was found. */
  const fits = (one: Named) => {
    const isHis = hears(one);
    let [from, to] = [at, at];
    while (isHis(said[to])) to++;
    while (to > at && isHis(said[from - 1])) from--;
    return to - from;
  };
  let [best, most] = [first, at < 0 ? Number.POSITIVE_INFINITY : fits(first)];
  for (const one of candidates) {
    const count = fits(one);
    if (count > most) [best, most] = [one, count];
  }
  return best.id;
}

const WORK = new RegExp(
  `${oneOf("sanierung, renovierung, modernisierung, erneuerung, dammung, abdichtung, eindeckung, reparatur, anbau, ausbau, umbau")}$`,
);

/** "Dachsanierung" is done to "das Dach", and "Garagenanbau" builds "die Garage". */
export const thingsIn = (name: string): string =>
  words(name)
    .flatMap((word) => (WORK.test(word) ? word.replace(WORK, "") : []))
    .join(" ");

/** They tell two of one name apart, but name none: "Welche Rechte hat er?" */
const SIDES = new Set(
  stems(
    "links, linke, linken, linker, rechts, rechte, rechten, rechter, gauche, droite, droit, droits, majtas, djathtas",
  ),
);

/**
 * Who is meant by a part of his name: "Haus C", "Kinzigwerke". Nobody when it could be several. `short` are the words
 * of three letters that may be names, see `shortNames`.
 */
export function findPart(
  text: string,
  candidates: readonly PartlyNamed[],
  short: readonly string[] = [],
): string | null {
  const [only, ...others] = findParts(text, candidates, short);
  return only && others.length === 0 ? only.id : null;
}

/** All whom a part of a name fits as well. The rarer a word is among the names, the more it tells. */
export function findParts<One extends PartlyNamed>(
  text: string,
  candidates: readonly One[],
  short: readonly string[] = [],
): One[] {
  const names = short.map(norm);
  const tells = (word: string) => /^\D{4}/.test(word) || names.includes(word);
  const said = new Set(wordsOf(text));
  if (said.size === 0) return [];
  const heardOf = candidates.map(({ names }) => {
    const all = new Set(names.flatMap((name) => words(name?.replace(ELIDED, " "))));
    const own = [...all].filter(isOwn);
    return [...said].filter((word) => own.some((other) => isSame(other, word)));
  });
  const bearers = new Map<string, number>();
  for (const word of heardOf.flat()) bearers.set(word, (bearers.get(word) ?? 0) + 1);

  let best = 0;
  let found: One[] = [];
  for (const [i, candidate] of candidates.entries()) {
    const heard = heardOf[i] ?? [];
    if (!heard.some((word) => tells(word) && !SIDES.has(word))) continue;
    const score = heard.reduce((sum, word) => sum + 1 / (bearers.get(word) ?? 1), 0);
    if (score < best) continue;
    if (score > best) found = [];
    best = score;
    found.push(candidate);
  }
  const first = found.filter(({ isFirst }) => isFirst);
  return first.length > 0 ? first : found;
}

/** Who alone bears all words of a name: "Ärztehaus" is one, but "Cabinet Hurst" is no "Cabinet Faller". */
export function findOwner(name: string, candidates: readonly Named[]): string | null {
  const said = words(name).filter(isOwn);
  const [only, ...others] = candidates.filter(({ names }) => {
    const own = names.flatMap((name) => words(name));
    return said.length > 0 && said.every((word) => own.some((other) => isSame(other, word)));
  });
  return only && others.length === 0 ? only.id : null;
}

/** Other words for what a text names: a "Hausmeister" may be written down as "Hauswart". */
export const alike = (text: string, groups: readonly (readonly string[])[]) =>
  groups
    .filter((names) => matchesAny(readings(text), names))
    .flat()
    .join(" ");

/** "D" names a house, but not in "d'escalier". */
const ELIDED = /(?<![\p{L}\d])(?:[dl]|qu)['’`´](?=\p{L})/giu;

/** "A" names a house; the small words "a", "à", "e" and "i" don't. */
function wordsOf(text: string): string[] {
  const typed = text.replace(ELIDED, " ").match(/[\p{L}\p{N}]+/gu) ?? [];
  const isSmall = (word: string, i: number) =>
    /^[aeiouy]$/.test(norm(word)) && (i === 0 || norm(word) === word.normalize("NFD")[0]);
  return typed.filter((word, i) => !isSmall(word, i)).map(norm);
}

const ENDING_LENGTH = 3;

/** "Adresa e Kiferit" */
export const OF_HIM = /(?<=^\w{5,})(?:it|in)$/;

function isSame(a: string, b: string): boolean {
  if (a === b) return true;
  const [short, long] = a.length < b.length ? [a, b] : [b, a];
  if (short.length < 5) return false;
  const isInflected = long.startsWith(short) && long.length - short.length <= ENDING_LENGTH;
  // "Montre" is no typing error in "Contre-cloisons".
  // "Kifer" is Kiefer, but "aller" is no Faller.
  const isMistyped =
    long.length > 5 &&
    (short.length > 5 || a[0] === b[0]) &&
    (isNear(a, b) || isNear(a, b.replace(OF_HIM, "")));
  // "Ce matin" asks for no Martin.
  return isInflected || (isMistyped && !isAsked(b) && !matchesAny([` ${b}`], FILLERS));
}
