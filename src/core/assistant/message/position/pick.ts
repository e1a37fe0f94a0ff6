// Which service a piece of a message means: one of the firm's catalog, one of the library, or none.

import { byId } from "../../../base/records.ts";
import { joined } from "../../../base/text.ts";
import type { Unit } from "../../../data/tables.ts";
import type { CatalogItem } from "../../../sales/service.ts";
import {
  carries,
  classOf,
  isCleaning,
  isContextOf,
  isFamily,
  isMaking,
  isPainting,
  isSameWay,
  isSwept,
  isVerb,
  type LibraryHit,
  type LibraryService,
  libRank,
  namesService,
  serviceNamed,
} from "../../library/index.ts";
import { meant, WITHOUT } from "../../library/meant.ts";
import { content } from "../../words/content.ts";
import { form, says } from "../../words/lexicon.ts";
import { type CatalogHit, isIn } from "../../words/ranking.ts";
import { remembered } from "../../words/remembered.ts";
import { norm, words } from "../../words/text.ts";
import { standardUnit } from "../../words/units.ts";
import {
  hasVerb,
  isColour,
  namesAppliance,
  namesPlace,
  namesSurface,
  naming,
  serviceIn,
} from "../roles.ts";
import { type CatalogIndex, namedIn } from "./catalog.ts";
import { cleaningIn } from "./cleaning.ts";
import { isDoing, likeness } from "./doings.ts";
import { heightIn, isHighEnough, LIMIT, sizeIn } from "./heights.ts";
import { inGerman } from "./inGerman.ts";
import type { Learned } from "./learned.ts";
import { ofSomeKind, plainest, SAME_KIND, simplest, THING } from "./plainest.ts";
import { isStandard, special } from "./special.ts";

export interface Pick {
  match: CatalogHit | null;
  /** The service of the library. */
  E: LibraryService | null;
  libs: readonly LibraryHit[];
  /** What the firm chose for these words before. */
  learned?: "c" | "lib" | "free";
  /** Another service of the firm may be meant as well. */
  isOpen?: boolean;
  /** The text in the firm's words */
  read?: string;
  /** Usual for the customer's own words. */
  unit?: string | null;
}

/** An almost exact name of the catalog. */
const EXACT = 1;
/** The unit counts so much in the ranking, whatever the words say. */
const UNIT = 0.3;
/** The words have to be worth this much. */
const LIKELY = 0.45;
const CHOSEN = 9;

export function pick(
  told: string,
  catalog: CatalogIndex,
  unit: Unit | null,
  learned: Learned | null,
  details?: string,
): Pick {
  const said = inGerman(told, catalog);
  const found = picked(said, catalog, unit, learned, details);
  return said === told ? found : { read: said, ...found };
}

function picked(
  said: string,
  catalog: CatalogIndex,
  unit: Unit | null,
  learned: Learned | null,
  details?: string,
): Pick {
  const { text: told, c, isOpen } = cleaningIn(said, catalog, unit, details);
  // "Wände und Decken streichen": at the price of most of it
  const text = says("wall", told) ? told.replace(CEILING_TOO, "") : told;
  // Who has a yard swept pays for no new building.
  const libs = libRank(text, unit).filter(({ e }) => !(isSwept(text) && isCleaning(e.de)));
  const E = libs[0]?.e ?? null;
  const found = chosen(learned, catalog, libs);
  if (found) return found;
  if (c) {
    const whole = catalog.saying(said).filter((own) => own.c === c || own.more === 0);
    const own = special(whole, c, classOf(c), unit)?.c ?? c;
    return { match: { c: own, score: EXACT }, E: classOf(own), libs, read: text, isOpen };
  }
  // A sofa has neither the price of a room nor that of a new building.
  if (isCleaning(text) && (UPHOLSTERED.test(text) || isAppliance(text)))
    return { match: null, E: null, libs, unit: "Stk" };
  const best = bestOf(text, catalog, unit, libs, heightIn(joined(", ", text, details)));
  const isNew =
    best &&
    isRepair(text) &&
    !isMending(best.c.name, classOf(best.c)) &&
    !isMendedBy(classOf(best.c), text);
  const match = isNew ? null : best;
  // Offered, but not taken: "Estrich grundieren" has not the price of a new one.
  const other = otherWork(text, E);
  const names = norm(`${match?.c.name} ${match?.c.nameFr}`);
  const isTakenAway =
    says("taken", other ?? "") &&
    E?.de.startsWith("Entsorgung") &&
    catalog.items.some(({ name }) => GREEN.test(name));
  const isOther =
    other && !isTakenAway && !names.includes(other.replace(/^(?:zu(?=r)|ge)/, "").slice(0, STEM));
  // "Pousser la neige": nobody keeps it, whatever the verb.
  if (isOther && UNWANTED.test(E?.de ?? "") && doingsIn(text).includes(other))
    return { match, E, libs, isOpen: true };
  return isOther
    ? { match: null, E: null, libs, unit: E?.unit ?? match?.c.unit }
    : { match, E, libs, isOpen: match !== null && (match.isOpen || saysNoThing(match.c)) };
}

const UNWANTED = /^(?:Winterdienst|Laub|Unkraut|Schimmel)/;

/** "Montage pauschal": of what? */
const saysNoThing = ({ name }: CatalogItem) =>
  content(name).every(isMaking) && !words(name).some(namesService);

const CEILING_TOO = new RegExp(
  `(?:\\s*/\\s*|\\s${form("and")}\\s)(?:${form("article")}\\s)?${form("ceiling")}\\p{L}*`,
  "iu",
);
const UPHOLSTERED =
  /(?<!\p{L})(?:\p{L}*(?:sofa|couch|sessel|matratze|polster|stühle?)|canap[ée]|fauteuil|matelas|chaise|divan|kolltuk|kauç|kauq|dyshek)(?!\p{L}{4})/iu;

/** "Backofen reinigen", but not "Endreinigung mit Backofen" */
function isAppliance(text: string): boolean {
  const things = naming(text).filter((word) => !(isVerb(word) && ONLY_CLEANED.test(word)));
  return things.length > 0 && things.every(namesAppliance);
}
const ONLY_CLEANED = /^(?:reinig|putz|sauber|nettoy|menage|lav|pastr)/;

/** "2 Fenster reparieren" has not the price of new ones. */
export const isRepair = (text: string) =>
  (says("repair", text) || says("fault", text.replace(OFF_WHITE, ""))) &&
  !words(text).some(isMaking) &&
  !NEW_ONE.test(text);
/** "Rollladenreparatur", and joints are renewed, but who has windows renewed gets new ones. */
export const isMending = (name: string, service: LibraryService | null) =>
  isRepair(name) ||
  /reparatur|sanier/i.test(name) ||
  (/erneuer/i.test(name) && service !== null && isContextOf("reparieren", service));
/** "WC verstopft": a cleaning of pipes is known by what it mends. */
const isMendedBy = (service: LibraryService | null, text: string) =>
  service !== null &&
  isCleaning(service.de) &&
  words(meant(text)).some((word) => says("fault", word) && carries(word, service));
const OFF_WHITE = /blanc cass[ée]/iu;
/** "Lavamani është i thyem, e dojmë një të ri" */
const NEW_ONE =
  /(?<!\p{L})(?:eine?n? neue[nrs]?|un (?:neuf|nouveau)|une (?:neuve|nouvelle)|nj[ëe] t[ëe] r[ie])(?=[\s.,]*$)/iu;

/** By so many letters a verb is known in another form: "Grundierung" */
const STEM = 5;

/** "Estrich grundieren", "Tür muss gekürzt werden", "sceller le carrelage", "me e zhvendos prizen" */
const DOINGS = [
  /(?<=\s)\p{Ll}{3,}(?:en|ern|eln)(?=[\s.,)]*$| (?:und|oder|lassen|im|in|an|auf|um|bis)(?!\p{L}))/gu,
  /(?<=\s)(?:ge\p{Ll}{3,}t|\p{Ll}{4,}iert)(?!\p{L})/gu,
  // Not "wohnzimmer streichen"
  /^\p{Ll}{3,}(?:er|ir|dre|ttre)(?= )(?!.* \p{Ll}{3,}(?:[^i\P{Ll}]en|ern|eln)[\s.,)]*$)/gu,
  /^\p{Lu}\p{Ll}+(?:er|ir|dre|ttre)(?= (?:les?|la|une?|du|des?|aux?) | [ld]['’])/gu,
  /(?<=(?<!\p{L})me (?:(?:i|e|u|ma|na|mi|t[ëe]) )+)\p{L}{3,}|^kontrollu(?!\p{L})/giu,
] as const;

const doingsIn = (text: string) => DOINGS.flatMap((doing) => text.match(doing) ?? []).map(norm);

/** A word for what is to be done that the service doesn't know: it is another work, at another price. */
function otherWork(text: string, service: LibraryService | null): string | undefined {
  const said = words(text);
  if (service?.de === "Wände streichen") {
    const tile = said.find((word) => /flies|carrel|faienc|pllak|parket|laminat/.test(word));
    if (tile) return tile;
    const surfaces = said.filter(namesSurface);
    if (surfaces.length > 0 && surfaces.every((word) => says("floor", word))) return surfaces[0];
    // "Sockelleisten streichen" are no walls.
    const isBuilt = (word: string) => ["lfm", "Stk"].includes(serviceIn(word)?.unit ?? "");
    const thing = words(meant(text)).find((word) => isBuilt(word) && !isVerb(word));
    if (thing && surfaces.length === 0) return thing;
  }
  const isUsual = (word: string) =>
    naming(word).length === 0 ||
    namesPlace(word) ||
    isVerb(word) ||
    isColour(word) ||
    (service !== null && (isContextOf(word, service) || isItsVerb(word, service))) ||
    says("anyhow", word) ||
    namesService(word);
  const doings = doingsIn(text);
  return said.find((word) => says("fitting", word)) ?? doings.find((word) => !isUsual(word));
}

/** "Zaun aufstellen" is "Zaun montieren", and "Fliesen kleben" "verlegen". But a lawn is watered. */
const isItsVerb = (word: string, { de }: LibraryService) =>
  OWN_VERBS.some(([services, verbs]) => services.test(de) && verbs.test(word));
const OWN_VERBS = [
  [
    /^(?:Zaun|Ständerwand|Kaminofen)/,
    /^(?:(?:auf|hin)?(?:ge)?stell|(?:ge)?erricht|auf(?:ge)?bau|ein(?:ge)?z[io][eg])/,
  ],
  [/^Estrich|betonieren/, /^(?:(?:ver|ge)?g(?:ie|o)ss|ein(?:ge)?br[ia][nc])/],
  [
    /(?:boden|laminat|parkett|leisten|mosaik|fliesen) (?:verlegen|montieren)|^tapezieren/i,
    /^(?:(?:an|auf|ver)?(?:zu|ge)?kleb|coller$)/,
  ],
  [
    /^(?:Winterdienst|Laub|Entsorgung)/,
    /^(?:weg|fort|zusammen)?(?:zu|ge)?(?:schieb|schob|raum|bring|brach|schaff)|^(?:deblay|degag)er$/,
  ],
  [/^Möbel/, /^(?:zusammen|auf)(?:zu|ge)?(?:bau|setz|schraub|stell)|^assembler$/],
  [/liefern/, /^(?:(?:an|her)?(?:zu|ge)?(?:bring|brach)|(?:ap|am)porter$|amener$)/],
] as const;

/** "Schnittgut mitnehmen": at the price of its disposal */
export const GREEN = /gr[üu]n(?:schnitt|gut|abf[aä]ll)/i;

/** What was chosen and is gone since counts no more. */
function chosen(
  learned: Learned | null,
  catalog: CatalogIndex,
  libs: readonly LibraryHit[],
): Pick | null {
  if (!learned) return null;
  const best = libs[0]?.e ?? null;
  if ("free" in learned) {
    return { match: null, E: null, libs, learned: "free", unit: best?.unit ?? null };
  }
  if ("c" in learned) {
    const c = byId(catalog.items, learned.c);
    return c ? { match: { c, score: 1 }, E: classOf(c) ?? best, libs, learned: "c" } : null;
  }
  const e = serviceNamed(learned.lib);
  if (!e) return null;
  const others = libs.filter((hit) => hit.e !== e);
  return { match: null, E: e, libs: [{ e, score: CHOSEN }, ...others], learned: "lib" };
}

/** Nothing rather than a service that only resembles it: its price would stand in the offer. */
function bestOf(
  text: string,
  catalog: CatalogIndex,
  unit: Unit | null,
  libs: readonly LibraryHit[],
  height: number | null,
): (CatalogHit & { isOpen?: boolean }) | null {
  const e = libs[0]?.e;
  const quality = QUALITY.exec(text)?.[0].toLowerCase();
  const isQuality = (name: string) =>
    !quality || (QUALITY.exec(name)?.[0].toLowerCase() ?? quality) === quality;
  // "Fassadenreinigung"
  const isCleaned = isCleaning(text) && !isPainting(e);
  // "Tapete überstreichen"
  const isPainted = (c: CatalogItem) =>
    words(c.name).some((word) => likeness(word, "streichen")) || isPainting(classOf(c));
  const hasMaking = words(text).some(isMaking);
  // The library has read which standard service is meant: another one isn't.
  const standard = e ? catalog.same(e).find(isStandard) : undefined;
  const fits = (c: CatalogItem) =>
    (c === standard || !isStandard(c) || !(e ? standard : hasVerb(text))) &&
    !(isCleaned && (isPainted(c) || MADE.test(c.name))) &&
    isQuality(c.name) &&
    (!FACADE.test(c.name) || OUTSIDE.test(text) || e?.de === "Gerüst stellen") &&
    (!/trockenbau|gipskarton|fliesen/i.test(c.name) || !GLASS.test(text)) &&
    (!/trockenbau/i.test(c.name) || !WOODEN.test(text)) &&
    // "Një mur me gips karton": not at the price of the boards
    !(c.type === "material" && e?.unit === "m²" && (says("wall", text) || says("ceiling", text))) &&
    (!/raufaser/i.test(c.name) || !PATTERNED.test(text)) &&
    (!/^glasfassade/i.test(c.name) || GLASS.test(text)) &&
    // Who wants new windows has none repaired.
    (!/reparatur/i.test(c.name) || isRepair(text) || !(says("new", text) || hasMaking)) &&
    // "Pouvez-vous arroser ?"
    (!/bewässerungsanlage/i.test(c.name) || !WATERING.test(text)) &&
    // "Déplacement de 2 interrupteurs"
    !(c.unit === "Fahrt" && e && classOf(c) !== e && !norm(text).includes(norm(c.name))) &&
    (c.unit !== "Container" || unit === "Container" || CONTAINER.test(text)) &&
    (!/nicht tragend/i.test(c.name) || !BEARING.test(text)) &&
    (!/nassbereich/i.test(c.name) || !DRY.test(text)) &&
    isHighEnough(c, height) &&
    !isOnlyBase(c, text) &&
    // A fence to be painted is not set anew.
    !(isPainting(e) && classOf(c) && !isPainted(c)) &&
    !isForOthers(c, text) &&
    isSameWay(c, text);
  const taken = usualOf(text, catalog, unit, libs, height, fits);
  const fitting = catalog.saying(text.replace(WITHOUT, "")).filter(({ c }) => fits(c));
  const isNamed =
    taken && special(fitting, taken.c, e ?? null, unit, taken.isSure)?.isOpen === false;
  const offered = taken
    ? plainest(taken, text, catalog, e, fits)
    : ofSomeKind(text, catalog, e, fits);
  const usual = isNamed ? taken : offered;
  const own = special(fitting, usual?.c ?? null, e ?? null, unit, usual?.isSure);
  return own ? { ...own, score: EXACT } : (usual ?? simplest(text, catalog, e, fits));
}

/** Who wants "chauffage au sol" wants no "Chape sur chauffage au sol". */
function isOnlyBase({ name, nameFr = "" }: CatalogItem, text: string): boolean {
  const names = [name, nameFr].map((whole) => whole.split(ON));
  if (names.every(({ length }) => length < 2) || ON.test(text)) return false;
  const said = content(text);
  const isSaid = (part: string | undefined) => words(part).some((word) => said.includes(word));
  return names.some(([, base]) => isSaid(base)) && !names.some(([own]) => isSaid(own));
}
const ON = / (?:auf|unter|sur|sous) /iu;

/** "Türen lackieren" is not for windows, though one standard service is for both. */
function isForOthers(c: CatalogItem, text: string): boolean {
  const said = thingsIn(text);
  if (said.length === 0 || isStandard(c)) return false;
  const own = thingsIn(joined(", ", c.name, c.nameFr));
  return (
    own.length > 0 &&
    !said.some(({ word, e }) => own.some((thing) => isFamily(thing.e, e)) || isIn(word, c))
  );
}

/** What is counted or measured by its length: a terrace may be a place. */
const thingsIn = remembered((text) =>
  words(meant(text)).flatMap((word) => {
    const e = isVerb(word) || isDoing(word) ? null : serviceIn(word);
    return e && THING.has(e.unit) ? [{ word, e }] : [];
  }),
);

function usualOf(
  text: string,
  catalog: CatalogIndex,
  unit: Unit | null,
  libs: readonly LibraryHit[],
  height: number | null,
  fits: (c: CatalogItem) => boolean,
): (CatalogHit & { isSure?: boolean }) | null {
  const e = libs[0]?.e;
  const limits = height && e ? catalog.ofKind(e).filter((c) => LIMIT.test(c.name) && fits(c)) : [];
  const farness = (c: CatalogItem) => Math.abs(Number(LIMIT.exec(c.name)?.[2]) - (height ?? 0));
  const [high] = limits.sort((a, b) => farness(a) - farness(b));
  if (high) return { c: high, score: EXACT, isSure: true };
  // The firm's own "Estrich grundieren", whatever else comes close
  const named = catalog.named(text);
  // But of "Laminat mit Trittschalldämmung" not the insulation
  const asked = catalog.named(text.replace(EXTRA, ""));
  const isExtra = (c: CatalogItem) =>
    e !== undefined && named.includes(c) && !asked.includes(c) && !isFamily(classOf(c), e);
  const isAsked = (c: CatalogItem) => fits(c) && !isExtra(c);
  const exact = named.find(isAsked) ?? catalog.named(meant(text)).find(isAsked);
  if (exact) return { c: exact, score: EXACT, isSure: true };
  // "Shtru te ri" and "au plafond" don't say what with.
  const saysNothing = (word: string) => isVerb(word) || namesSurface(word);
  if (!e && content(text).every(saysNothing)) return null;
  const hits = catalog.hits(text, unit);
  const likely = firstOf(hits, MOST_NAMED, ({ c }) => isAsked(c));
  const [first] = likely;
  if (first && first.score >= EXACT) return first;

  const same = e ? catalog.same(e).filter(fits) : [];
  const size = sizeIn(text);
  const sized = size && e && catalog.ofKind(e).find(({ name }) => sizeIn(name) === size);
  if (sized) return { c: sized, score: EXACT, isSure: true };
  const compound = catalog.compounds(meant(text)).find(fits);
  if (compound) return { c: compound, score: EXACT };
  const isNamed = namedIn(text);
  // "Bordsteine" are "Randsteine", not "L-Steine".
  const isOfKind = (c: CatalogItem) =>
    !same.some(isStandard) || same.includes(c) || !classOf(c) || isFamily(classOf(c), e ?? null);
  // "Montage Küche" is no "Montage pauschal".
  const isOther = (c: CatalogItem) => e !== undefined && saysNoThing(c);
  const likeliest = likely.find(({ c }) => isNamed(c) && isOfKind(c) && !isOther(c));
  if (likeliest) return likeliest;
  if (e) {
    const close = hits.find(({ c }) => same.includes(c))?.c;
    const standard = same.find(isStandard);
    // The standard one, unless another says more of the text
    const said = catalog.hits(text, null);
    const worthOf = (c?: CatalogItem) => said.find((hit) => hit.c === c)?.score ?? 0;
    const usual =
      (worthOf(close) > worthOf(standard) ? close : (standard ?? close)) ??
      same.find((item) => standardUnit(item.unit) === (unit ?? e.unit)) ??
      same[0];
    // "Sichtschutzzaun": the firm has a price of its own for it, not only for fences.
    const own = hits.find(
      ({ c }) => catalog.ofKind(e).includes(c) && sharesName(c, text, e) && fits(c),
    );
    const isNamedOnly = !hasVerb(text) && !(usual && sharesName(usual, text, e));
    const c = own && isNamedOnly ? own.c : usual;
    return c ? { c, score: SAME_KIND } : null;
  }
  if (!first) return null;
  const worth = unit && standardUnit(first.c.unit) === unit ? first.score - UNIT : first.score;
  return worth >= LIKELY ? first : null;
}

/** Of thousands of services only as many are looked at as it takes. */
function firstOf<T>(all: readonly T[], most: number, isIt: (one: T) => boolean): T[] {
  const found: T[] = [];
  for (const one of all) {
    if (found.length === most) break;
    if (isIt(one)) found.push(one);
  }
  return found;
}

const EXTRA = new RegExp(`(?<=\\p{L}),? ${form("with")} .*$`, "isu");

const LONG = 10;
const sharesName = ({ name }: CatalogItem, text: string, e: LibraryService) =>
  words(name).some((word) => word.length >= LONG && carries(word, e) && words(text).includes(word));

const WATERING = /(?<!\p{L})(?:arroser|gie(?:ss|ß)en|w[äa]ssern|bew[äa]ssern)(?!\p{L})/iu;

/** Who has a terrace cleaned wants no new one. */
const MADE = /(?:bau|verleg|montier|setz|anleg)en(?!\p{L})/iu;

/** "Dämmung 60 m²" may be that of a roof. */
export const FACADE = /fassad/i;
export const OUTSIDE = /fa[sçc]+ad|aussen|außen|ext[ée]rieur|jasht|wdvs|hauswand/i;

/** "25 peme" are no containers for wood. */
const CONTAINER = /conta?in|kontej?n|mulde|benne/i;

/** A wall of it is no plasterboard. */
const GLASS = /(?<!\p{L})(?:ver)?glas|vitr[ée]|xham/iu;

const WOODEN = /(?<!\p{L})(?:aus|mit|en|de|me|prej) (?:holz|bois|dru)|holzwand/iu;
const PATTERNED = /(?:foto|muster|struktur|vinyl|glasfaser)tapet|panoramique/i;

/** "Wand entfernen (4 x 2,5 m, tragend)" */
const BEARING = /(?<!nicht )(?<!\p{L})tragend|(?<!non )porteur|(?<!jo )mbajt[ëe]s/iu;

/** They are sealed in another way than a shower. */
export const DRY =
  /keller|dach|balkon|terrass|fundament|au(?:ss|ß)en|toit|kulm|ballkon|balcon|cave|sous-sol|bodrum|gara[gz]/i;

/** "Spachtelung Q3" is not paid like Q2. */
const QUALITY = /(?<![\p{L}\d])q[1-4](?![\p{L}\d])/iu;

const MOST_NAMED = 10;
