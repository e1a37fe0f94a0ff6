// What a text asks for and what a service is called, read the same way: what is worked on, what is done to it, where,
// and of what kind it is.

import type { CatalogItem } from "../../../sales/service.ts";
import { isSpelt, type LibraryService, namesService, serviceNamed } from "../../library/index.ts";
import { meant } from "../../library/meant.ts";
import { STOP } from "../../words/content.ts";
import { says, TALK } from "../../words/lexicon.ts";
import { remembered } from "../../words/remembered.ts";
import { servicesIn } from "../../words/services.ts";
import { norm, unbound, words } from "../../words/text.ts";
import { withThings } from "../../words/things.ts";
import { standardUnit } from "../../words/units.ts";
import { type Act, actOf } from "./acts.ts";
import { partsOf } from "./parts.ts";
import { isMaterial, type Part, partOf, stemOf } from "./senses.ts";

export interface Reading {
  parts: readonly Part[];
  /** What it is about */
  heads: readonly Part[];
  acts: ReadonlySet<Act>;
  /** What is done, in words that no list knows */
  others: readonly string[];
  /** It says what is wrong, not what is to be done. */
  isBroken: boolean;
  sides: ReadonlySet<string>;
  materials: ReadonlySet<string>;
  /** "Nicht tragend" */
  not: readonly string[];
  /** The text with what is done in words of its own, and without how a thing is */
  plain: string;
}

export const reading = (text: string) => read(unbound(text));

const read = remembered((text): Reading => {
  const own = written(text);
  const saying = waysIn(own, text);
  const all = words(own).map((word) => partsIn(word, saying));
  const parts = all.flat();
  const acts = new Set(
    parts.flatMap(({ word, isMain, isHow }) => (isMain && !isHow && actOf(word)) || []),
  );
  // A "réfection" may be either.
  if (/r[ée]fection/iu.test(own)) acts.add("make");
  const others = parts.filter(({ role, sense }) => role === "act" && sense === null);
  const not = own.matchAll(/(?<!\p{L})(?:nicht|non|pas|jo)[ -]?(\p{L}+)/giu);
  const sensesOf = (isIt: (part: Part) => boolean) =>
    new Set(parts.flatMap((part) => (part.sense && isIt(part) ? [part.sense] : [])));
  return {
    parts,
    heads: headsOf(all, acts, text),
    acts,
    others: others.map(({ word }) => word),
    isBroken: acts.size === 0 && says("fault", own),
    sides: sensesOf(({ role }) => role === "side"),
    materials: sensesOf(({ sense }) => isMaterial(sense)),
    not: [...not].map(([, word = ""]) => stemOf(norm(word))),
    plain: words(own)
      .flatMap((word, at) => plainly(word, all[at] ?? []))
      .join(" "),
  };
});

// ---- The text ----

/** Elsewhere it is a floor. */
const PLASTIC =
  /(?<=(?:fen[êe]tre|fenster|t[üu]r|porte|dritar|dyer|der[ëe])\p{L}*(?: \p{L}+){0,2} )(?:(?:en|aus|prej) )?pvc(?!\p{L})|(?<!\p{L})(?:pvc|kunststoff)[- ]?(?=fenster|t[üu]r|balkont|haust)/giu;

const written = (text: string) =>
  meant(
    withThings(text)
      .replace(PLASTIC, " plastik ")
      .replace(/auf- und ab(?=bau)/iu, "auf"),
  )
    .replace(/papiers? peints?/giu, "tapete")
    // "4.5 Zimmer" is one figure.
    .replace(/(?<=\d)[.,](?=\d)/g, "k")
    .replace(/(?<=dach(?!\p{L}).*)(?<!\p{L})decken/iu, "eindecken");

/** What comes with a thing, or where it is, isn't what the text is about. */
const WITH =
  / (?:mit|inkl\.?|inklusive|samt|avec|y compris) (?:(?:de[rmn]|une?|eine[rmn]?) )?\p{L}+|\(.*?\)/giu;
const WHERE =
  /(?:^| )(?:für|f[üu]rs|unter|auf|in|im|ins|an|am|aus|über|vor|vom|bis zu[mr]|avec|jusqu['’](?:au|[àa])|entre|sur|sous|pour|en|dans|[àa]|aux?|n[ëe]|p[ëe]r|te) (?:(?:de[rmn]|die|das|une?|la|les?|unser\p{L}*|notre|nos) |l['’])?\p{L}+/giu;

/** "Boiler entkalken", "détartrage de chauffe-eau": also what no list knows */
const VERBS = [
  /(?<=[\p{L})] )\p{Ll}{3,}(?:en|ern|eln)(?=$|[\s,/]+(?:und|mit|\p{Ll}+en|\d))/gu,
  /^\p{Lu}\p{Ll}+(?:age|ement|ation)(?= (?:de|du|des|d['’])(?!\p{L}))/gu,
  /^\p{L}{4,}er(?= (?:les?|la|une?|du|des) | [ld]['’])/gu,
] as const;

/** "Terrazzoboden geschliffen" and "porte laquée" tell how it is, unless it has to be done. What is delivered is bought. */
const HOW = /^(?!geliefert)(?:\p{L}{2,4})?ge\p{L}{2,}(?:t|en)$|iert$/u;
const DUE = /(?<!\p{L})(?:werden|wird|m[üu]\p{L}*|soll\p{L}*|lassen|neu)(?!\p{L})/iu;

interface Ways {
  isMain: (word: string) => boolean;
  /** Not only where it is */
  isPlaced: (word: string) => boolean;
  isVerb: (word: string) => boolean;
  isHow: (word: string) => boolean;
}

function waysIn(own: string, text: string): Ways {
  const core = own.replace(WITH, "");
  const among = (...texts: readonly string[]) => {
    const known = new Set(texts.flatMap(words));
    return (word: string) => known.has(word);
  };
  const isDone = among(...(own.match(/\p{L}{3,}ée?s?(?!\p{L})/gu) ?? []));
  const isDue = DUE.test(text);
  return {
    isMain: among(core),
    isPlaced: among(core.replace(WHERE, "")),
    isVerb: among(...VERBS.flatMap((verbs) => core.match(verbs) ?? [])),
    isHow: (word) => isDone(word) || (HOW.test(word) && !isDue),
  };
}

// ---- Its words ----

/** They say nothing of a work. */
const NEUTRAL =
  /^(?:arbeit(?:en)?|stunden?|lohn|bau|werk|belage?|belag|anlagen?|systeme?|elemente?|flachen?|blatt|bereich|travaux|execution|realisation|effectuer|heures?|tarif|befall|punime?|pune|or[ea]|neu\p{L}{0,2}|alte?[nrs]?|nouve\p{L}*|neuf|ancien\p{L}*|komplett|inkl|inklusive|samt|compris|bis|nach|ab|ca|je|pro|q2|cat|rj45|din|dn|kwp?|couches?|faces?|immeubles?|magasins?|dyqan\p{L}*|voll(?:er)?)$/u;
/** "Pflastersteine", "Türblatt" */
const TAIL = /^(?:platten?|steine?|blatter|farben?|massen?|s?pauschalen?|kosten)$/;
/** "Endreinigung" is about no end. */
const MODIFIER = /^(?:end|grund|fein|grob|unterhalts?|bau|form|neu|voll|teil|kombi|winter|warme)$/;
const OUTER_WALL = /^(?:aussen|haus)wand/;

const isTelling = (word: string) =>
  !STOP.has(word) &&
  !TALK.has(word) &&
  (word.length > 2 || /\d/.test(word) || namesService(word)) &&
  !NEUTRAL.test(word);

function partsIn(word: string, { isMain, isPlaced, isVerb, isHow }: Ways): Part[] {
  if (!isTelling(word)) return [];
  const all = (OUTER_WALL.test(word) ? ["fassade"] : partsOf(word)).filter(
    (part, at) => !NEUTRAL.test(part) && !(at > 0 && TAIL.test(part)),
  );
  return all.map((own, at): Part => {
    const part = { ...partOf(own), isMain: isMain(word), isPlaced: isPlaced(word) };
    if (isHow(own) && actOf(own)) return { ...part, role: "kind", isHow: true };
    const isUnknown = part.role === "kind" && part.sense === null;
    if (isUnknown && isVerb(own) && !says("anyhow", own)) return { ...part, role: "act" };
    if (!part.isMain) return { ...part, role: "kind" };
    // "Thujahecke" is a hedge, and not twice.
    const isLast = all.slice(at + 1).every((other) => actOf(other) !== null);
    if (!isLast && part.role === "thing") return { ...part, sense: null, role: "kind" };
    return isUnknown && at > 0 ? { ...part, role: "piece" } : part;
  });
}

function headsOf(
  all: readonly (readonly Part[])[],
  acts: ReadonlySet<Act>,
  text: string,
): readonly Part[] {
  // What a word is, stands last: "Dachrinnenreinigung" is about a gutter.
  const last = all.flatMap(
    (parts) => parts.findLast(({ role, word }) => role !== "act" && !MODIFIER.test(word)) ?? [],
  );
  // A frame is painted with the door or window that it is around.
  const heads = last.filter(
    ({ word, isPlaced }) =>
      isPlaced && !/\d/.test(word) && !(acts.has("paint") && says("frame", word)),
  );
  const isNoun = ({ role, word }: Part) => role === "thing" && actOf(word) === null;
  const ranked = [
    heads.filter(isNoun),
    heads.filter(({ role }) => role === "side"),
    heads.filter(({ role }) => role === "kind" || role === "piece"),
    heads,
    all.flat().filter(isNoun),
  ];
  const about = ranked.find((some) => some.length > 0) ?? [];
  // "Türen, Fenster und Heizkörper" are all meant, of "Fenster Holz" only the first.
  const isList = /\p{L}(?:,| und| \/|\/| et| dhe) ?\p{L}/u.test(text);
  return isList ? about : about.slice(0, 1);
}

// ---- The services of the firm ----

/** "Mauerabbruch" as "Mauer Abbruch", and nothing for "geölt" */
function plainly(word: string, parts: readonly Part[]): string[] {
  const last = parts.at(-1);
  if (last?.isHow) return [];
  const isCut = last?.role === "act" && parts.length > 1;
  return isCut ? [word.slice(0, -last.word.length), last.word] : [word];
}

/** The standard service that one of the firm is. A firm spells right: "goutte à goutte" is no gutter. */
export function kindOf({ name, nameFr = "", unit }: CatalogItem): LibraryService | null {
  const own = serviceNamed(name);
  if (own) return own;
  const text = `${reading(name).plain} ${reading(nameFr).plain}`;
  const isIt = (e: LibraryService) => words(meant(text)).some((word) => isSpelt(word, e));
  return servicesIn(text, standardUnit(unit)).find(({ e }) => isIt(e))?.e ?? null;
}
