// What a text asks for and what a service is called, read the same way: what is worked on, what is done to it, and of
// what kind it is.

import type { CatalogItem } from "../../../sales/service.ts";
import {
  isSpelt,
  type LibraryService,
  libRank,
  namesService,
  serviceNamed,
} from "../../library/index.ts";
import { meant } from "../../library/meant.ts";
import { STOP } from "../../words/content.ts";
import { says, TALK } from "../../words/lexicon.ts";
import { remembered } from "../../words/remembered.ts";
import { norm, stems, unbound, words } from "../../words/text.ts";
import { standardUnit } from "../../words/units.ts";
import { namesPlace, serviceIn } from "../roles.ts";
import { type Act, actOf } from "./acts.ts";
import { partsOf } from "./parts.ts";

/** A piece belongs to a thing that is known, and is another one: the slats of a fence. */
type Role = "act" | "thing" | "side" | "room" | "kind" | "piece";

export interface Part {
  word: string;
  /** Without its ending */
  stem: string;
  /** What other words for the same have too, in whatever language. */
  sense: string | null;
  role: Role;
  /** Not only beside it */
  isMain?: boolean;
  isHow?: boolean;
}

export interface Reading {
  parts: readonly Part[];
  /** What it is about */
  heads: readonly Part[];
  /** The text with what is done in words of its own, and without how it is */
  plain: string;
  acts: ReadonlySet<Act>;
  isBroken: boolean;
  /** What is done, in words that no list knows */
  others: readonly string[];
  sides: ReadonlySet<string>;
  materials: ReadonlySet<string>;
  /** "Nicht tragend" */
  not: readonly string[];
}

/** Of what something is made, and how it is, in three languages */
// biome-ignore format: a line has one sense
const KINDS = stems(`
  holz bois dru drur drunj holzern, kupfer cuivre baker bakr, zink zinc titanzink, stahl acier celik inox edelstahl chromstahl, aluminium alu alumin,
  kunststoff pvc plastik plastique, glas verre vitr xham, beton, naturstein pierre gur, granit, marmor marbre mermer, kork liege,
  gips trockenbau vorsatzschale gipskarton rigips platr platre placo knauf, keramik ceramique, mineralwolle steinwolle glaswolle laine, maschendraht grillage grillagee,
  eiche chene lis, buche hetre ahu, baum arbre pem pema peme pemen pemet pemeve pemesh, obst kirsch apfel birn fruitier cerisier pommier poirier prunier frut,
  elektrisch electrique elektrik motorisiert motorise, doppelt double dyfish, aussen exterieur exterieure jasht jashtem, innen interieur interieure brenda brendshem,
  schutt gravat gravats mbeturina mbeturinat mbetjet, grunschnitt grungut grunabfall schnittgut,
  tragend porteur porteuse mbajt, fallrohr regenrohr, garage garagen garazh`).flatMap((line) => {
  const all = line.split(/\s+/).filter(Boolean);
  return all.map((word) => [word, all[0] ?? ""] as const);
});

const ENDING =
  /(?<=\p{L}{3})(?:ungen|ung|ern|er|en|em|e?es?|n|s|x|ig|ige[nrs]?|(?<=\p{L}{4})(?:age|ements?|[ai]tion|ieren))$/u;
export const stemOf = (word: string) => (/\d/.test(word) ? word : word.replace(ENDING, ""));
const SENSES = new Map(KINDS.map(([word, sense]) => [stemOf(word), sense]));

const SIDES = ["wall", "ceiling", "floor"] as const;
const sideOf = (word: string) =>
  (/^mauern?$/.test(word) ? "wall" : null) ??
  SIDES.find((side) => says(side, word.replace(/(?<=boden)s$/, ""))) ??
  (/^(?:fassad|fasad|facad|wdvs|ite$|kapot)/.test(word) ? "front" : null) ??
  (/^(?:dach|dacher|toit|toitur|toiture|kulm\p{L}*|cati\p{L}*)$/u.test(word) ? "roof" : null);

const NEUTRAL =
  /^(?:arbeit(?:en)?|stunden?|lohn|bau|werk|belage?|anlagen?|systeme?|elemente?|flachen?|travaux|execution|realisation|effectuer|heures?|tarif|punime?|pune|or[ea]|neu\p{L}{0,2}|belag|blatt|bereich|alte?[nrs]?|nouve\p{L}*|neuf|ancien\p{L}*|komplett|inkl|inklusive|compris|bis|ab|ca|je|pro|q2)$/u;

/** What is disposed of is not all the same. */
const isWaste = (service: LibraryService | null) => service?.de === "Entsorgung Bauschutt";

function partOf(word: string): Part {
  const stem = stemOf(word);
  const act = actOf(word);
  const side = sideOf(word);
  const kind = SENSES.get(stem);
  const service = act && act !== "make" ? null : serviceIn(word);
  if (side) return { word, stem, sense: side, role: "side" };
  if (PART.test(word)) return { word, stem, sense: null, role: "piece" };
  if (isWaste(service)) return { word, stem, sense: kind ?? null, role: "piece" };
  if (kind === "baum") return { word, stem, sense: kind, role: "thing" };
  if (kind) return { word, stem, sense: kind, role: "kind" };
  if (service && !(act && !namesService(word)))
    return {
      word,
      stem,
      sense: service.de,
      role: namesPlace(word) || (word !== "wc" && says("wet", word)) ? "room" : "thing",
    };
  if (act) return { word, stem, sense: act, role: "act" };
  return { word, stem, sense: null, role: namesPlace(word) ? "room" : "kind" };
}

const isTelling = (word: string) =>
  !STOP.has(word) &&
  !TALK.has(word) &&
  (word.length > 2 || /\d/.test(word) || namesService(word)) &&
  !NEUTRAL.test(word);

/** What comes with a thing, or where it is, isn't what it is about. */
const WITH =
  / (?:mit|inkl\.?|inklusive|samt|avec|y compris) (?:(?:de[rmn]|une?|eine[rmn]?) )?\p{L}+|\(.*?\)/giu;
const WHERE =
  / (?:für|f[üu]rs|unter|auf|in|im|ins|an|am|aus|über|vor|avec|sur|sous|pour|en|dans|[àa]|aux?|n[ëe]|p[ëe]r|te) (?:(?:de[rmn]|die|das|une?|la|les?|unser\p{L}*|notre|nos) |l['’])?\p{L}+/giu;

/** Elsewhere it is a floor. */
const PLASTIC =
  /(?<=(?:fen[êe]tre|fenster|t[üu]r|porte|dritar|dyer|der[ëe])\p{L}*(?: \p{L}+){0,2} )(?:(?:en|aus|prej) )?pvc(?!\p{L})|(?<!\p{L})(?:pvc|kunststoff)[- ]?(?=fenster|t[üu]r|balkont|haust)/giu;

/** Only a part of what a service is known for: a cistern is no lavatory. */
const PART =
  /^(?:spulkast|chasse|siphon|sitze?$|abattant|brille|deckel|ventil|disjoncteur|sicherung(?:en)?$|schloss|zylinder|griff)/;
/** "Boiler entkalken": also what no list knows */
const VERB = /(?<=[\p{L})] )\p{Ll}{3,}(?:en|ern|eln)(?=$|[\s,/]+(?:und|mit|\p{Ll}+en|\d))/gu;

/** "Détartrage de chauffe-eau" */
const FRENCH =
  /^\p{Lu}\p{Ll}+(?:age|ement|ation)(?= (?:de|du|des|d['’])(?!\p{L}))|^\p{L}{4,}er(?= (?:les?|la|une?|du|des) | [ld]['’])/gu;
/** "Terrazzoboden geschliffen" is how it is, unless it has to be done. */
const HOW = /^(?:\p{L}{2,4})?ge\p{L}{2,}(?:t|en)$|iert$/u;
const DUE = /(?<!\p{L})(?:werden|wird|m[üu]\p{L}*|soll\p{L}*|lassen|neu)(?!\p{L})/iu;

const read = remembered((text): Reading => {
  const own = meant(text.replace(PLASTIC, " plastik ").replace(/auf- und ab(?=bau)/iu, "auf"))
    .replace(/papiers? peints?/giu, "tapete")
    .replace(/(?<=dach(?!\p{L}).*)(?<!\p{L})decken/iu, "eindecken");
  const core = own.replace(WITH, "");
  const main = new Set(words(core));
  const placed = new Set(words(core.replace(WHERE, "")));
  const verbs = new Set(
    [...(core.match(VERB) ?? []), ...(text.match(FRENCH) ?? [])].flatMap(words),
  );
  const isDue = DUE.test(text);
  // "Porte laquée"
  const done = new Set((own.match(/\p{L}{3,}ée?s?(?!\p{L})/gu) ?? []).map(norm));
  const isHow = (word: string) => done.has(word) || (HOW.test(word) && !isDue);
  const parts: Part[] = [];
  const heads: Part[] = [];
  const acts = new Set<Act>();
  const others: string[] = [];
  const plain: string[] = [];
  for (const word of words(own)) {
    if (!isTelling(word)) {
      plain.push(word);
      continue;
    }
    const all = OUTER_WALL.test(word)
      ? ["fassade"]
      : partsOf(word).filter((part, at) => !NEUTRAL.test(part) && !(at > 0 && TAIL.test(part)));
    const own = all.map((part, at): Part => {
      const found = partOf(part);
      if (isHow(part) && actOf(part)) return { ...found, role: "kind", isHow: true };
      // "Thujahecke" is a hedge, and not twice.
      const isLast = !all.slice(at + 1).some((other) => actOf(other) === null);
      if (!isLast && found.role === "thing")
        return { ...found, sense: null, role: "kind", isMain: placed.has(word) };
      const isRest = at > 0 && found.role === "kind" && found.sense === null;
      return {
        ...found,
        role: isRest ? "piece" : found.role,
        isMain: placed.has(word),
      };
    });
    const last = own.at(-1);
    const isCut = last?.role === "act" && own.length > 1;
    if (!last?.isHow) plain.push(isCut ? `${word.slice(0, -last.word.length)} ${last.word}` : word);
    for (const found of own) {
      const isOther =
        found.role === "kind" &&
        found.sense === null &&
        verbs.has(found.word) &&
        !says("anyhow", found.word);
      const part: Part = isOther
        ? { ...found, role: "act" }
        : main.has(word)
          ? found
          : { ...found, role: "kind" };
      parts.push(part);
      const act = main.has(word) && !isHow(found.word) ? actOf(found.word) : null;
      if (isOther) others.push(part.word);
      else if (act) acts.add(act);
    }
    // "Dachrinnenreinigung" is about a gutter, "Endreinigung" about no end.
    const head = own.findLast((part) => part.role !== "act" && !MODIFIER.test(part.word));
    if (all.length > 0 && head && placed.has(word) && !/\d/.test(word)) heads.push(head);
  }
  // Painted with the door or window that it is around
  const named = heads.filter(({ word }) => !(acts.has("paint") && says("frame", word)));
  const isNoun = ({ role, word }: Part) => role === "thing" && actOf(word) === null;
  const about =
    [
      named.filter(isNoun),
      named.filter(({ role }) => role === "side"),
      named.filter(({ role }) => role === "kind" || role === "piece"),
      named,
      parts.filter(isNoun),
    ].find((some) => some.length > 0) ?? [];
  // "Türen, Fenster und Heizkörper" are all meant, of "Fenster Holz" only the first.
  const isList = /\p{L}(?:,| und| \/|\/| et| dhe) ?\p{L}/u.test(text);
  return {
    parts,
    heads: isList ? about : about.slice(0, 1),
    plain: plain.join(" "),
    acts,
    isBroken: acts.size === 0 && says("fault", own),
    others,
    sides: new Set(parts.flatMap(({ role, sense }) => (role === "side" && sense ? [sense] : []))),
    not: [...own.matchAll(/(?<!\p{L})(?:nicht|non|pas|jo)[ -]?(\p{L}+)/giu)].map(([, word = ""]) =>
      stemOf(norm(word)),
    ),
    materials: new Set(
      parts.flatMap(({ sense }) => (sense && MATERIALS.has(sense) ? [sense] : [])),
    ),
  };
});
/** "Endreinigung" is about no end. */
const MODIFIER = /^(?:end|grund|fein|grob|unterhalts?|bau|form|neu|voll|teil|kombi|winter|warme)$/;
/** "Pflastersteine", "Türblatt" */
const TAIL = /^(?:platten?|steine?|blatt|blatter|farben?|massen?|s?pauschalen?|kosten)$/;
const OUTER_WALL = /^(?:aussen|haus)w[a]nd/;
const MATERIALS: ReadonlySet<string> = new Set(
  "holz kupfer zink stahl aluminium kunststoff glas beton naturstein gips kork".split(" "),
);

/** What the library knows a service of the firm as, without how it is: "Parkett, geölt" is laid. */
export const kindOf = (item: CatalogItem): LibraryService | null => {
  const own = serviceNamed(item.name);
  if (own) return own;
  const text = `${reading(item.name).plain} ${reading(item.nameFr ?? "").plain}`;
  // A firm spells its services right: "goutte à goutte" is no gutter.
  const isIt = (e: LibraryService) => words(meant(text)).some((word) => isSpelt(word, e));
  return libRank(text, standardUnit(item.unit)).find(({ e }) => isIt(e))?.e ?? null;
};

export const reading = (text: string) => read(unbound(text));
