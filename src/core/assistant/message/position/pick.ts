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
  isMaking,
  isSwept,
  isVerb,
  type LibraryHit,
  type LibraryService,
  namesService,
  serviceNamed,
} from "../../library/index.ts";
import { meant } from "../../library/meant.ts";
import { content } from "../../words/content.ts";
import { form, says } from "../../words/lexicon.ts";
import type { CatalogHit } from "../../words/ranking.ts";
import { servicesIn } from "../../words/services.ts";
import { norm, words } from "../../words/text.ts";
import { thingOf, withThings } from "../../words/things.ts";
import { withNumbers } from "../marks.ts";
import {
  isColour,
  namesAppliance,
  namesDoing,
  namesPlace,
  namesSurface,
  naming,
  serviceIn,
} from "../roles.ts";
import { actOf } from "./acts.ts";
import type { CatalogIndex } from "./catalog.ts";
import { cleaningIn } from "./cleaning.ts";
import { isAboutSame, isDoneOtherwise, isOtherDoing, isSaid, namesIt, saysOf } from "./fit.ts";
import { heightIn, sizeIn } from "./heights.ts";
import { inGerman } from "./inGerman.ts";
import type { Remembered } from "./learned.ts";
import { reading } from "./reading.ts";

export interface Pick {
  match: CatalogHit | null;
  /** The service of the library. */
  E: LibraryService | null;
  libs: readonly LibraryHit[];
  /** What the firm chose for these words before. */
  learned?: "c" | "lib" | "free";
  /** Another service of the firm may be meant as well. */
  isOpen?: boolean;
  /** Its name says all of the text. */
  isWhole?: boolean;
  /** The text in the firm's words */
  read?: string;
  /** Usual for the customer's own words. */
  unit?: string | null;
}

/** An almost exact name of the catalog. */
const EXACT = 1;
const CHOSEN = 9;

interface Figure {
  /** As it is written */
  unit: Unit | null;
  /** "2 Fliesen" are counted. */
  paidBy: Unit | null;
}

export function pick(
  told: string,
  catalog: CatalogIndex,
  figure: Figure,
  learned: Remembered | null,
  details?: string,
): Pick {
  const said = inGerman(withNumbers(told));
  const sure = picked(said, catalog, figure, learned, details);
  const near = sure.match || sure.learned ? null : nearest(said, catalog, figure.unit);
  const found = near ? { ...sure, match: near, isOpen: true } : sure;
  return said === told ? found : { read: said, ...found };
}

/** From here on a service has so many words of a text that it may be meant, though it isn't known to fit. */
const NEAR = 0.78;

function nearest(text: string, catalog: CatalogIndex, unit: Unit | null): CatalogHit | null {
  const [hit] = catalog.hits(text, unit);
  // "Mur, 44 m²": of which nobody knows what is to be done
  if (!hit || hit.score < NEAR || !isAboutSame(text, hit.c)) return null;
  return isOtherDoing(text, hit.c) ? null : hit;
}

function picked(
  said: string,
  catalog: CatalogIndex,
  { unit, paidBy }: Figure,
  learned: Remembered | null,
  details?: string,
): Pick {
  const { text: told, c, isOpen } = cleaningIn(said, catalog, unit, details);
  // "Wände und Decken streichen": at the price of most of it
  const text = says("wall", told) ? told.replace(CEILING_TOO, "") : told;
  // Who has a yard swept pays for no new building.
  const libs = servicesIn(text, unit).filter(({ e }) => !(isSwept(text) && isCleaning(e.de)));
  const E = libs[0]?.e ?? null;
  const height = heightIn(joined(", ", text, details));
  const choose = (text: string) =>
    catalog.best(text, {
      e: E,
      unit: paidBy,
      height,
      size: sizeIn(text),
      named: catalog.named(text),
    });
  const found = chosen(learned, catalog, libs);
  // What somebody chose for these words is sure, but "Türen" may have been chosen for painting them.
  if (found) {
    const isElse = found.match !== null && isDoneOtherwise(text, found.match.c);
    return { ...found, isOpen: isElse || learned?.isOther === true };
  }
  if (c) {
    const best = choose(said);
    // "Dachfenster putzen" beside "Fenster putzen", where all of it was said
    const isCloser =
      best && isSaid(best.c, said) && saysOf(said, best.c) > saysOf(said, c) + SYNONYM;
    const own = isCloser ? best : { c, isOpen };
    return {
      match: { c: own.c, score: EXACT },
      E: classOf(own.c),
      libs,
      read: text,
      isOpen: own.isOpen,
    };
  }
  const own = choose(text.replace(ON_FLOOR, "Bodenfliesen"));
  // A sofa has neither the price of a room nor that of a new building.
  const isThing = isCleaning(text) && (UPHOLSTERED.test(text) || isAppliance(text));
  if (isThing && !(own && namesIt(text, own.c))) return { match: null, E: null, libs, unit: "Stk" };
  const best = own && { ...own, score: EXACT };
  const isNew =
    best &&
    isRepair(text) &&
    !best.isDone &&
    !isMending(best.c.name, classOf(best.c)) &&
    !isMendedBy(classOf(best.c), text);
  // A torn strap is changed, a window that sticks is not.
  const isPiece = isNew && reading(text).heads.some(({ word }) => thingOf(word));
  const match = isPiece && namesIt(text, best.c) ? { ...best, isOpen: true } : isNew ? null : best;
  // Offered, but not taken: "Estrich grundieren" has not the price of a new one.
  const other = otherWork(text, E);
  const names = norm(`${match?.c.name} ${match?.c.nameFr}`);
  const isTakenAway =
    says("taken", other ?? "") &&
    E?.de.startsWith("Entsorgung") &&
    catalog.items.some(({ name }) => GREEN.test(name));
  const isItsOwn =
    match &&
    // But who waters a lawn lays none.
    ((match.isWhole && actOf(norm(other)) !== "make") || namesIt(other ?? "", match.c));
  const isOther =
    other &&
    !isTakenAway &&
    !isItsOwn &&
    !names.includes(other.replace(/^(?:zu(?=r)|ge)/, "").slice(0, STEM));
  // "Pousser la neige": nobody keeps it, whatever the verb.
  if (isOther && UNWANTED.test(E?.de ?? "") && doingsIn(text).includes(other))
    return { match, E, libs, isOpen: true };
  return isOther
    ? { match: null, E: null, libs, unit: E?.unit ?? match?.c.unit }
    : {
        match,
        E,
        libs,
        isOpen: match !== null && (match.isOpen || saysNoThing(match.c)),
        isWhole: match?.isWhole === true,
      };
}

/** Where tiles are those of the floor */
const FLOORED =
  "(?<!\\p{L})(?:eingang|diele|flur|korridor|wohnzimmer|keller|garage|laden|antid[ée]rapante?s?|rutschfeste?|entr[ée]e|couloir|salon|s[ée]jour|cave|magasin|local de vente|korridor\\p{L}*|bodrum\\p{L}*|garazh\\p{L}*|dhom\\p{L}*)(?!\\p{L})";
/** But not beside walls, rooms that have both, and what broke */
const NOT_ONLY =
  "(?:wand|w[äa]nd|mur|(?<!\\p{L})bad|bains|banj|k[üu]che|cuisine|kuzhin|dusch|douch|gespr|ersetz|cass|remplac|thy|nd[ëe]?rr)";
const TILES = `(?<!${NOT_ONLY}.*)(?<!\\p{L})(?:fliesen|carrelages?|pllaka\\p{L}*)(?!\\p{L})(?!.*${NOT_ONLY})`;
/** "Carrelage dans l'entrée", "Fliesen im Flur": there nobody tiles the walls. */
const ON_FLOOR = new RegExp(`${TILES}(?=.*${FLOORED})|(?<=${FLOORED}.*)${TILES}`, "giu");

const UNWANTED = /^(?:Winterdienst|Laub|Unkraut|Schimmel)/;

/** One name may have the text's own word and the other another one for the same. */
const SYNONYM = 0.3;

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
  (says("repair", text) || says("fault", isOnRoof(text) ? text : text.replace(NO_FAULT, ""))) &&
  !words(text).some(isMaking) &&
  !NEW_ONE.test(text);
/** "Rollladenreparatur", and joints are renewed, but who has windows renewed gets new ones. */
export const isMending = (name: string, service: LibraryService | null) =>
  reading(name).acts.has("repair") ||
  (/erneuer/i.test(name) && service !== null && isContextOf("reparieren", service));
/** "WC verstopft": a cleaning of pipes is known by what it mends. */
const isMendedBy = (service: LibraryService | null, text: string) =>
  service !== null &&
  isCleaning(service.de) &&
  words(meant(text)).some((word) => says("fault", word) && carries(word, service));
/** Where tiles are missing, nobody wants a new roof. */
const isOnRoof = (text: string) => serviceIn(text)?.de === "Dacharbeiten";
/** What is missing is to be mounted. */
const NO_FAULT =
  /blanc cass[ée]|(?<!\p{L})(?:fehl(?:t|en)|manqu(?:e|ent)|mungo(?:n|jn[ëe]))(?!\p{L})/iu;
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

/** But "ouvrir un passage" is a thing. */
const doingsIn = (text: string) =>
  DOINGS.flatMap((doing) => withThings(text).match(doing) ?? []).map(norm);
/** "Imprägnierung Terrasse", "détartrage de la douche" */
const namedDoings = (text: string) =>
  reading(text).parts.flatMap(({ word, role }) =>
    role === "act" && namesDoing(word) ? [word] : [],
  );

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
  // The user is asked about a lump sum anyway.
  const doings = [...doingsIn(text), ...(service?.unit === "pauschal" ? [] : namedDoings(text))];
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
  [/^Mauerwerk/, /^hoch(?:ge|zu)?z[io][eg]/],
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
  [
    /liefern/,
    /^(?:(?:an|her)?(?:zu|ge)?(?:bring|brach)|verteil|ab(?:ge|zu)?lad|(?:ap|am)porter$|amener$)/,
  ],
] as const;

/** "Schnittgut mitnehmen": at the price of its disposal */
export const GREEN = /gr[üu]n(?:schnitt|gut|abf[aä]ll)/i;

/** What was chosen and is gone since counts no more. */
function chosen(
  learned: Remembered | null,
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

/** "Dämmung 60 m²" may be that of a roof. */
export const FACADE = /fassad/i;
export const OUTSIDE = /fa[sçc]+ad|aussen|außen|ext[ée]rieur|jasht|wdvs|hauswand/i;

/** They are sealed in another way than a shower. */
export const DRY =
  /keller|dach|balkon|terrass|fundament|au(?:ss|ß)en|toit|kulm|ballkon|balcon|cave|sous-sol|bodrum|gara[gz]/i;
