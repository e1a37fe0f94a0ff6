// The standard services of the trades, known by the words that customers use for them.

import type { Unit } from "../../data/tables.ts";
import type { CatalogItem } from "../../sales/service.ts";
import { content } from "../words/content.ts";
import { QUALITIES, says, TALK } from "../words/lexicon.ts";
import { remembered } from "../words/remembered.ts";
import { stems, words } from "../words/text.ts";
import { standardUnit } from "../words/units.ts";
import { meant } from "./meant.ts";
import { LIST } from "./services.ts";
import { BEGINNING, ORDINARY, type Stem, stemsOf, strength, TYPO } from "./stems.ts";
import { ALL_VERBS } from "./verbs.ts";

export interface LibraryEntry {
  de: string;
  fr: string;
  unit: Unit;
}

export interface LibraryService extends LibraryEntry {
  /** Its place in the list: the general service stands before the special ones. */
  i: number;
  keys: readonly Stem[];
  /** They tell services with the same keys apart. */
  ctx: readonly Stem[];
  /** Without one of them the text means another service. */
  need: boolean;
}

export interface LibraryHit {
  e: LibraryService;
  score: number;
}

const LEAST = 1.4;

const services: readonly LibraryService[] = LIST.map(([de, fr, unit, keys, context], i) => {
  const need = context.startsWith("!");
  const ctx = stemsOf(need ? context.slice(1) : context);
  return { i, de, fr, unit, keys: stemsOf(keys), ctx, need };
});

export const library = (): readonly LibraryEntry[] => services;

/** By its German name. */
export const serviceNamed = (name: string) => services.find(({ de }) => de === name) ?? null;

// ---- One word ----

interface Reference extends Stem {
  e: LibraryService;
  isKey: boolean;
}

const byFirst = new Map<string, Reference[]>();
/** Those that also count inside a compound word. */
const byText = new Map<string, Reference[]>();

function enter(index: Map<string, Reference[]>, key: string, reference: Reference) {
  const list = index.get(key);
  if (list) list.push(reference);
  else index.set(key, [reference]);
}

for (const e of services) {
  for (const isKey of [true, false]) {
    for (const stem of isKey ? e.keys : e.ctx) {
      const reference = { ...stem, e, isKey };
      enter(byFirst, stem.k.charAt(0), reference);
      if (!stem.exact && stem.k.length >= 4) enter(byText, stem.k, reference);
    }
  }
}

/** Inside a longer word */
const COMPOUND = 0.8;

interface WordHits {
  keys: ReadonlyMap<LibraryService, number>;
  ctx: ReadonlyMap<LibraryService, number>;
}

const hitsOf = remembered((word) => find(word.replace(FINISHING, "")));

/** Over a terrace stands another work than under it, a town is none, a cooker no kitchen, and what painters glue on is no paint. */
const OTHER =
  /^(?:an)?(?:maler|streich)(?:vlies|gewebe|krepp|folie)|uberdach|(?<!nass)bereich(?:e[ns]?|s)?$|versicherung|^cuisinier|^hydrofug|^kuhlschr|^gefrierschr|^prishtin|^prizren|^rrafsh/;
/** Who finishes a loft takes nothing out of it. */
const FINISHING = /(?<=dach|geschoss|boden|keller|innen)ausbau$/;

/** "Scarification" has no "çati". */
const NO_ROOF = /cations?$/;

/** What is longer is no word: a link, or a picture as text. */
const LONGEST_WORD = 50;

function find(word: string): WordHits {
  const keys = new Map<LibraryService, number>();
  const ctx = new Map<LibraryService, number>();
  if (word.length > LONGEST_WORD || OTHER.test(word)) return { keys, ctx };
  const add = ({ e, isKey }: Reference, value: number) => {
    const hits = isKey ? keys : ctx;
    if (value > (hits.get(e) ?? 0)) hits.set(e, value);
  };
  for (const reference of byFirst.get(word.charAt(0)) ?? []) {
    add(reference, strength(word, reference));
  }
  const isWhole = ORDINARY.has(word) || NO_ROOF.test(word);
  for (let n = 4; n <= word.length - 3 && !isWhole; n++) {
    // One letter is no part of a word: "gestrichen" has no "Estrich".
    for (let at = 2; at + n <= word.length; at++) {
      for (const reference of byText.get(word.slice(at, at + n)) ?? []) add(reference, COMPOUND);
    }
  }
  return { keys, ctx };
}

/** Whether a normalised word names a work; "verlegen" alone names none. */
export const namesService = (word: string) => hitsOf(word).keys.size > 0;

const verbs = stemsOf(ALL_VERBS);

const removals = stemsOf("@DEMO");
/** They only begin like a verb. */
const NO_VERB = /^(?:anschliessend|abattants?|rauspund|montags?|montant|einbau(?!en$)\p{L}{2,})$/u;
/** "Ersatzfenster" and "Tropfbewässerung" are things, "Montagearbeiten" and "tropfende" none. */
const THING_WITH_VERB =
  /^(?:anschluss|austausch|ersatz|flick|klemm|montage|renovier|sanier|tropf)(?!ung|end|arbeit|kosten|pauschal|service|preis)\p{L}{4,}$/u;
const isAny = (word: string, stems: readonly Stem[]) =>
  !OTHER.test(word) &&
  !NO_VERB.test(word) &&
  !THING_WITH_VERB.test(word) &&
  stems.some((stem) => stem.k[0] === word[0] && strength(word, stem) >= BEGINNING);

/** No service is known by it alone, and yet it is a thing. */
export const isFacade = (word: string) => /^fa(?:ss?|c)ad/.test(word);

/** Whether it tells what is to be done. */
export const isVerb = remembered(
  (word) => isAny(word, verbs) || (SETS.test(word) && isAny(word.replace(SETS, "en"), verbs)),
);
/** "Wer setzt uns 6 Steckdosen?" */
const SETS = /(?<=\p{L}{3})t$/u;

const making = stemsOf("@LAY @INST");
export const isMaking = (word: string) => isAny(word, making);

/** The services that end with less than there was. */
const removing = new Set(
  services.filter(({ de, keys, ctx }) => {
    const all = new Set([...keys, ...ctx].map(({ k }) => k));
    return (
      removals.every(({ k }) => all.has(k)) ||
      /Abbruch|Rückbau|entfernen|durchbruch|schutt/i.test(de)
    );
  }),
);

export const isRemoving = (service: LibraryService) => removing.has(service);

/** "Graffitientfernung", "Schneeräumung" */
const GOES =
  /entfern|räum|entsorg|abbau|ausbau|abbruch|abtrag|abtransport|rückbau|demont|entrümpel|(?<!ab)fäll(?:ung|en)|rod(?:en|ung)/i;

export const takesAway = (service: LibraryService) =>
  removing.has(service) || GOES.test(service.de);

const painting = new Set(services.filter(({ keys }) => keys.some(({ k }) => k === "streich")));
export const isPainting = (service: LibraryService | null | undefined) =>
  Boolean(service && painting.has(service));

const cleaning = stemsOf("@CLEAN karcher hochdruck");

/** "Dachrinnenreinigung" */
export const isCleaning = remembered((text) =>
  words(meant(text)).some((word) =>
    cleaning.some(({ k, exact }) => (exact ? word === k : word.includes(k))),
  ),
);

/** Who sweeps or disinfects cleans too, but has a price of his own for it. */
export const isSwept = (text: string) => SWEPT.test(text);
const SWEPT = /(?<!\p{L})(?:(?:ge)?kehr(?:en|t)(?!\p{L})|balay|desinf[ie]|d[ée]sinfect|dezinf)/iu;

/** Whether a thing is to go. */
export const isRemoval = remembered((word) => isAny(word, removals));

// ---- What is done ----

const withStem = (stem: RegExp) =>
  new Set(services.filter(({ keys, ctx }) => [...keys, ...ctx].some(({ k }) => stem.test(k))));

const cleaned = withStem(/reinig/);
/** Known by the verb alone */
const cleansAll = new Set(services.filter(({ keys }) => keys.some(({ k }) => k === "reinig")));
const ground = withStem(/^schleif$/);
const trimmed = new Set(services.filter(({ de }) => /schnitt|fällung/.test(de)));

/** Who says one of the words means only such a service: "die Terrasse reinigen" lays none. */
const DOINGS: readonly (readonly [
  words: string,
  but: string,
  fits: (e: LibraryService) => boolean,
])[] = [
  ["@CLEAN karcher", "", (e) => cleaned.has(e)],
  [
    "schleif abschleif geschliff abgeschliff =poncer =abschliffe =schliffe",
    "",
    (e) => ground.has(e),
  ],
  // "Die Hecke rausreissen" is no trimming, and to plant one neither.
  // But ground that is taken off is dug.
  ["@DEMO", "@LAY @INST", (e) => takesAway(e) || e.de === "Erdaushub"],
  [
    "pflanz bepflanz gepflanzt planter plantat mbjell =rein =setzen =gesetzt ersetz ersatz remplac",
    "schneid schnitt geschnitt taill krasit shkurt prerj",
    (e) => !trimmed.has(e),
  ],
];
const doings = DOINGS.map(([words, but, fits]) => ({
  words: stemsOf(words),
  but: stemsOf(but),
  fits,
}));

// ---- A text ----

const CONTEXT = 0.75;
const MOST_CONTEXT = 2;

const BOUGHT: ReadonlySet<string> = new Set(["kg", "l", "Sack"]);

const MOST_TEXTS = 2000;
const ranked = new Map<string, readonly LibraryHit[]>();

/** The services that a text speaks of, best first. */
export function libRank(text: string, unit?: string | null): readonly LibraryHit[] {
  const key = `${unit}|${text}`;
  let hits = ranked.get(key);
  if (!hits) {
    hits = rankedBy(text, unit);
    if (ranked.size >= MOST_TEXTS) ranked.clear();
    ranked.set(key, hits);
  }
  return hits;
}

function rankedBy(text: string, unit: string | null | undefined): LibraryHit[] {
  const keys = new Map<LibraryService, number>();
  const ctx = new Map<LibraryService, number>();
  const said = words(meant(text));
  const isCovered = said.some((word) => COVERS.test(word));
  const isTorn = said.some(isRemoval);
  // "Déposer le carrelage, sol et murs"
  const isOnIt = said.some((word) => !isVerb(word) && !SURFACE.test(word) && namesService(word));
  said.forEach((word, at) => {
    if (/^\d/.test(word) || said.indexOf(word) < at) return;
    const hits = hitsOf(word);
    // "Alte Treppe abbrechen und entsorgen"
    if (isTorn && isOnIt && word.startsWith("entsorg")) return;
    const isObject = (isCovered && !COVERS.test(word)) || (isOnIt && SURFACE.test(word));
    const isThere = isPlace(said, at) && !isAllThereIs(said, at);
    const weight = isThere ? (ROOM.test(word) ? 0 : PLACE) : isObject ? PLACE : 1;
    for (const [e, value] of weight ? hits.keys : []) {
      keys.set(e, Math.max(value * weight, keys.get(e) ?? 0));
    }
    for (const [e, value] of hits.ctx) ctx.set(e, value + (ctx.get(e) ?? 0));
  });
  // "Sanitärreinigung" installs nothing.
  const told = said.map((word) =>
    word.replace(/^(\p{L}+)(?=reinigung$)/u, (thing) => (namesService(thing) ? "" : thing)),
  );
  const isSaid = (stems: readonly Stem[]) => told.some((word) => isAny(word, stems));
  const done = doings.filter(({ words, but }) => isSaid(words) && !isSaid(but));
  // A terrace or a gutter is cleaned, not the building.
  const isOther = (word: string) =>
    isFacade(word) ||
    /^(?:dach|solar|stein)/.test(word) ||
    [...hitsOf(word).keys.keys()].some((e) => !cleaned.has(e));
  const hasThing = said.some((word) => !isVerb(word) && !ROOM.test(word) && isOther(word));
  const found: LibraryHit[] = [];

  for (const [e, key] of keys) {
    const context = Math.min(MOST_CONTEXT, ctx.get(e) ?? 0);
    if (done.some(({ fits }) => !fits(e)) || (hasThing && !context && cleansAll.has(e))) continue;
    if (e.need && !context) continue;
    // Who writes "putzen" means that, also where windows are counted, and "Zaun streichen" is painting.
    // "25 kg Fliesenkleber" is bought, not laid.
    if (unit && BOUGHT.has(unit) && e.unit === "m²") continue;
    const other = e.need || painting.has(e) ? 0 : -0.5;
    // Walls are no metres.
    const isThing = unit === "lfm" && painting.has(e) && e.unit === "Stk";
    const fit = unit ? (unit === e.unit ? 0.5 : isThing ? 0.3 : other) : 0;
    const score = 2 * key + CONTEXT * context + fit;
    if (score >= LEAST) found.push({ e, score });
  }
  return found.sort((a, b) => b.score - a.score || a.e.i - b.e.i);
}

/** "Die Dusche fliesen" builds none. */
const COVERS =
  /^(?:(?:ge|ver)?fliest?(?:en)?|carreler|lackier(?:en|t)|laquer|streichen|gestrichen|(?:re)?peindre|peinture|lyerj[ae]|verputz(?:en|t)|(?:ge)?tapezier(?:en|t))$/;

const SURFACE = /^(?:b[oö]den?|sols?|dysheme\p{L}*|w[aä]nde?n?|murs?|mur[ei]t?)$/u;

/** In "Steckdosen in der Küche" nobody asks for a kitchen. */
const PLACE = 0.8;
const ROOM =
  /^(?:bad|banj|bain|kuch|kuzhin|cuisin|dusch|douch|wc|toilett|garten|jardin|kopsht|balkon|balcon)/;
/** "Une douche à la place de la baignoire" */
const FIXTURE = /^(?:dusch|douch|wc|toilett)/;
const ABOVE = new Set(stems("uber, ubers, unter, unters, devant"));
const isWhere = (word: string) => says("where", word) || ABOVE.has(word);
const ARTICLES = new Set(
  stems("der, dem, den, das, die, unser, unserer, unserem, la, le, les, l, notre, nos, mon, ma"),
);

function isPlace(said: readonly string[], at: number): boolean {
  // "In der neuen Küche"
  const [before = "", first = ""] = said
    .slice(0, at)
    .filter((word) => !/^neue/.test(word))
    .toReversed();
  if (isWhere(before) || (ARTICLES.has(before) && isWhere(first))) return true;
  if (isBetween(said, at)) return true;
  // "Le carrelage de la cuisine", "Mischbatterie Küche"
  const isThing = (word: string) => !isVerb(word) && !ROOM.test(word) && namesService(word);
  const isRoom = ROOM.test(said[at] ?? "") && !FIXTURE.test(said[at] ?? "");
  return isRoom && said.slice(0, at).some(isThing);
}

/** "Renovation im Bad", "Pflege im Garten": nothing else there is named, also none that nobody knows. */
function isAllThereIs(said: readonly string[], at: number): boolean {
  const room = said[at] ?? "";
  if (!ROOM.test(room) || FIXTURE.test(room)) return false;
  const services = [...hitsOf(room).keys.keys()];
  const isAside = (word: string) =>
    content(word).length === 0 || TALK.has(word) || QUALITIES.has(word) || SOME.test(word);
  const isGarden = /^(?:garten|jardin|kopsht)/.test(room);
  const isDone = (word: string) => {
    const { ctx } = hitsOf(word);
    // Who has something repaired in his bathroom gets no new one.
    const isOfAll = isGarden || (says("whole", word) && !says("repair", word));
    return isOfAll && services.some((e) => (ctx.get(e) ?? 0) > COMPOUND);
  };
  return said
    .map((word) => word.replace(/^(?:komplett?|total|gesamt|complet)/, ""))
    .every((word) => word === room || isAside(word) || isDone(word));
}

/** "Kleine Arbeiten im Garten" */
const SOME = /^(?:klein|petit|divers|verschieden|ndryshm)/;

/** "Zwischen Küche und Bad die Wand" */
function isBetween(said: readonly string[], at: number): boolean {
  const from = said.findLastIndex((word, i) => i < at && BETWEEN.has(word));
  const before = said.slice(from + 1, at).filter((word) => !ARTICLES.has(word));
  return from >= 0 && (before.length === 0 || (before.length === 2 && AND.has(before[1] ?? "")));
}
const BETWEEN = new Set(stems("zwischen, entre, mes, midis"));
const AND = new Set(stems("und, et, dhe, edhe"));

/** "Die alte Holzterrasse muss weg": also where no service is known for it. */
export function isToGo(text: string): boolean {
  const said = words(meant(text));
  return said.some(isRemoval) && said.some((word) => !isRemoval(word) && namesService(word));
}

// ---- The services of the firm ----

type Named = Pick<CatalogItem, "name" | "nameFr" | "unit">;
const classes = new WeakMap<CatalogItem, Named & { e: LibraryService | null }>();

/** The standard service that one of the firm's catalog is. */
export function classOf(item: CatalogItem): LibraryService | null {
  const { name, nameFr, unit } = item;
  const known = classes.get(item);
  if (known && known.name === name && known.nameFr === nameFr && known.unit === unit)
    return known.e;
  const ranked = () => libRank(`${name} ${nameFr ?? ""}`, standardUnit(unit))[0]?.e;
  const e = serviceNamed(name) ?? ranked() ?? null;
  classes.set(item, { name, nameFr, unit, e });
  return e;
}

/** Whether they are about the same thing. Removing it and making it are two families. */
export function isFamily(a: LibraryService | null, b: LibraryService | null): boolean {
  if (!a || !b || a.need !== b.need) return false;
  const keys = new Set(a.keys.map(({ k }) => k));
  return b.keys.some(({ k }) => keys.has(k));
}

/** Whether a normalised word tells where or how a service is done. */
export const isContextOf = (word: string, service: LibraryService) => hitsOf(word).ctx.has(service);

/** Whether a normalised word is one that a service is known by: "fliesen", but not the wall that is tiled. */
export function carries(word: string, service: LibraryService): boolean {
  const { keys, ctx } = hitsOf(word);
  return keys.has(service) || (isVerb(word) && ctx.has(service));
}

/** Whether a normalised word has to do with a service at all. */
export const isAbout = (word: string, service: LibraryService | null) =>
  service !== null && (carries(word, service) || isContextOf(word, service));

/** What stands behind the word that a service is known by: the "streifen" of a "Kiesstreifen" */
export function headOf(word: string, { keys }: LibraryService): string {
  const ends = keys.flatMap(({ k, exact }) => {
    const at = exact ? (word.startsWith(k) && k.length > 2 ? 0 : -1) : word.indexOf(k);
    return at < 0 ? [] : [at + k.length];
  });
  return ends.length > 0 ? word.slice(Math.max(...ends)) : "";
}

/** Whether a word names a service as it is written: "Kosten" is no misspelt "Kasten" for sure. */
export const isSpelt = (word: string, service: LibraryService) =>
  (hitsOf(word).keys.get(service) ?? 0) > TYPO;
