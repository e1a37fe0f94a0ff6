// What tells more of a work that was named before, or tells it twice.

import { carries, isCleaning, isContextOf, isFamily, isVerb } from "../../library/index.ts";
import { form, says, workOf } from "../../words/lexicon.ts";
import { cutPrice, hasPrice } from "../../words/prices.ts";
import { COUNT, figuresIn, without } from "../../words/quantities.ts";
import { remembered } from "../../words/remembered.ts";
import { norm, words } from "../../words/text.ts";
import { NUMBER } from "../marks.ts";
import {
  besidesPlaces,
  hasFigure,
  hasVerb,
  isAtHome,
  isOnlyVerb,
  isOnWalls,
  isOnWindows,
  isThing,
  namesRoom,
  namesSurface,
  naming,
  plainRooms,
  serviceIn,
  TOWN,
  withVerb,
} from "../roles.ts";
import { sidesIn } from "./moreDone.ts";
import { replacing } from "./replaced.ts";
import { isFlooring } from "./services.ts";
import type { Work } from "./types.ts";
import { isStranger, verbIn } from "./verbs.ts";

/** Replaces the works of the same kind that have no quantity: "2 Bäder fliesen, Boden je 6 m²". */
export function tell(works: Work[], work: Work): void {
  const service = serviceIn(work.text);
  const sidesOf = (text: string) =>
    (["wall", "ceiling", "floor"] as const).filter((side) => says(side, text));
  const surfaces = sidesOf(work.text);
  for (const general of works.toReversed()) {
    const { unit } = serviceIn(general.text) ?? {};
    if (!unit) continue;
    if (unit !== service?.unit || !isFamily(serviceIn(general.text), service)) break;
    const own = sidesOf(general.text);
    const isOther = own.length > 0 && !own.some((side) => surfaces.includes(side));
    // "50 m² Wohnung streichen, Wände 130 m²", "Zimmer streichen, es hat 28 m². Die Wandfläche ist 95 m²"
    const isFloor = general.isSum || isOfRoom(general.text, work.text);
    const isGuess = HOME.test(general.text) || (isFloor && ALL_WALLS.test(work.text));
    const isSized = sizeIn(general.text) && !isGuess && !isSameCeiling(general.text, work.text);
    if (isSized || isOther) continue;
    general.isTold = true;
    // "Die Plättli ersetzen. Boden 5 m², Wand 19 m²"
    const verb = replacing(general.text);
    if (verb && !hasVerb(work.text)) work.text = withVerb(work.text, verb);
  }
  works.push(work);
}

/** "Wohnzimmer (28 m²) streichen", then "die Wände im Wohnzimmer 55 m²": the first is its floor. */
function isOfRoom(general: string, text: string): boolean {
  const [rooms = [], own = []] = [general, text].map((said) => words(said).filter(namesRoom));
  return own.some((room) => rooms.includes(room)) && !words(general).some(namesSurface);
}
/** "85 m² Wohnung, Wände und Decken in Weiss streichen. Die Decken sind 85 m²" */
const isSameCeiling = (general: string, text: string) =>
  [general, text].every((said) => says("ceiling", said) && !words(said).some(namesRoom)) &&
  sizeIn(general)?.qty === sizeIn(text)?.qty;
const ALL_WALLS = /(?<!\p{L})(?:w[äa]nde|wandfl[äa]che|murs|muret)/iu;
const HOME = new RegExp(
  `(?:m²|m2|qm)[ -]${form("home")}|${form("home")}\\p{L}* (?:de |mit |von |me )?\\d`,
  "iu",
);

/** The words that a work is known by: "fliesen" in "2 Bäder fliesen" */
export const coreOf = remembered((text): string => {
  const service = serviceIn(text);
  const said = text.match(/\p{L}+/gu) ?? [];
  const own = said.filter((word) => service && carries(norm(word), service) && !namesSurface(word));
  return [...new Set(own)].join(" ");
});

/** What was told so many works ago is no longer spoken of. */
const LATEST = 100;

/** "Wände je 22 m²" are tiled where the bathroom is, and painted where the rooms are. */
export function topicOf(works: readonly Work[], text: string): string | null {
  // "Peinture murs 155 m². Sol PVC 60 m²"
  const isLaid = isFlooring(text);
  const tried = new Set<string>();
  for (const { text: said } of works.slice(-LATEST).reverse()) {
    const own = coreOf(said);
    if (tried.has(own)) continue;
    tried.add(own);
    // "Trennwand 12 m². Wände 95 m²": other walls aren't built.
    if (PARTITION.test(own)) continue;
    // "Wandfliesen 22 m², Boden 6 m²"
    const core = workOf(own) || own.replace(/^(?:Wand|Boden)(?=flies|plätt)/, "");
    const service = serviceIn(withVerb(text, core));
    // "Teppichfliesen 60 m², Wände 95 m²": carpet is for no wall.
    const isIts = says("floor", text) || !isFlooring(said);
    // "Fliesen entfernen 12 m², Wände 40 m²" are two.
    const isOpen = !hasFigure(said) || words(said).some(namesSurface);
    const isOn = (word: string) =>
      service !== null && (isContextOf(word, service) || (isOpen && STRIPPED.test(service.de)));
    if (core && service && words(text).some(isOn))
      return isIts && (!isLaid || isFlooring(said)) ? core : null;
  }
  return null;
}
/** "Alte Fliesen abschlagen (Wand 16 m², Boden 4 m²)" */
const STRIPPED = /^(?:Fliesen ab|Tapeten ent|Putz ab)/;
const PARTITION = /^\s*(?:neue )?(?:trenn|zwischen|ständer)w[aä]nde?\s*$/iu;

/** "Wände streichen: Küche 20 m², Flur 18 m²", "18 m² Parkett im Zimmer und 12 m² im Büro" */
export function inRoom(last: Work, text: string, isSame: boolean): string | null {
  const [figure] = figuresIn(text);
  const own = sizeIn(last.text);
  const isRoom =
    isAtHome(text) || words(text).some((word) => namesRoom(word) || says("balcony", word));
  // "Changer les sols": with whatever
  const isOpen = last.isHeading || words(last.text).some(namesSurface);
  const usual = serviceIn(last.text)?.unit ?? (isOpen ? "m²" : null);
  // "Zaun 12 m links und 8 m rechts streichen": measured as the first one
  const isAlike = usual !== "pauschal" && own?.unit === figure?.unit;
  if (!figure?.unit || (usual !== figure.unit && !isAlike)) return null;
  if (own && !(isSame && isRoom)) return null;
  // "Nettoyer 10 fenêtres", and then something of 57 m²
  if (isOnWindows(serviceIn(last.text)) && hasFigure(last.text) && figure.unit === "m²")
    return null;
  // "Teppich durch Parkett ersetzen. Es sind drei Zimmer mit 49 m²"
  if (!own && THERE_ARE.test(text) && !isOnWalls(serviceIn(last.text)))
    return `${last.text} ${String(figure.qty).replace(".", ",")} ${figure.unit}`;
  // "Den Flur streichen. Der Flur hat 9 m²"
  const rooms = (said: string) => words(said).filter(namesRoom).join();
  const isItsRoom = isRoom && rooms(last.text) === rooms(text);
  if ((!isSame && !isRoom) || (isItsRoom && !own))
    return `${last.text} ${text.slice(figure.from, figure.to)}`;
  // "Parkett im Salon (7 x 5 m) und im Büro (4 x 3 m)"
  const unsized =
    own?.kind === "product"
      ? last.text.slice(0, own.from) + last.text.slice(own.to)
      : without(last.text, own);
  // "Fliesen Bad 24 m² à 85 €, Küche 8 m² à 95 €"
  const said = hasPrice(text) ? cutPrice(unsized).rest : unsized;
  const room = text.replace(ABOUT, "");
  // "Treppenhausreinigung: Tiefgarage 350 m²": that is cleaned too, but at another price.
  if (isCleaning(last.text) && PART.test(last.text) && !PART.test(room))
    return withVerb(room, verbIn(last.text) ?? "reinigen");
  // "Schlafzimmer Wände 42 m², Kinderzimmer 36 m²": walls as well
  const side =
    last.core && hasFigure(last.text) && words(last.text).some(namesRoom) ? sidesIn([last]) : "";
  const doing = last.core && (side ? withVerb(side, last.core) : last.core);
  const core = inShort(doing ?? besidesRooms(` ${said}`).trim()).replace(LOOSE, "");
  // "Den Flur neu streichen lassen": German has its verb at the end.
  const isDone = side
    ? GERMAN_VERB.test(last.core ?? "")
    : GERMAN_VERB.test(core) && naming(core.replace(/ lassen\s*$/, "")).every(isVerb);
  if (isDone) return `${room} ${core}`;
  // "Du vinyle dans le couloir (30 m²), la cuisine (7 m²)"
  return `${core} ${IN.test(last.text) && THE_ROOM.test(room) ? "dans " : ""}${room}`;
}
const IN = /(?<!\p{L})dans /iu;
const THE_ROOM = /^\s*(?:(?:les?|la) |l['’])/iu;

const THERE_ARE = new RegExp(
  `^\\s*(?:(?:es|das) sind|il y a|ce sont|jan[ëe]) (?:${COUNT})\\d? ${form("rooms")}`,
  "iu",
);

/** What is left of "den Flur" */
const LOOSE = /^(?:den|die|das|der) (?=\p{Ll})/u;
const GERMAN_VERB = /^[^A-ZÄÖÜ]*\p{Ll}{3,}(?:en|ern|eln)\s*$/u;

/** What is cleaned apart from the rooms of a building */
const PART = /treppenh|stiegenh|escalier|shkall|fenster|vitre|dritar/iu;

/** "Il s'agit du salon (35 m²)", "es geht um das Büro (12 m²)" */
const ABOUT =
  /^\s*(?:(?:il s['’]agit|ce serait|c['’]est|es geht um|es handelt sich um|[de]a?s w[äa]re|b[ëe]het fjal[ëe] p[ëe]r)\s)?(?:d(?:as|ie|en|er)\s)?/iu;

/** "35 m²", "7 x 5 m" */
export const sizeIn = (text: string) =>
  figuresIn(text).find(
    ({ kind, unit }) => (kind === "measure" || kind === "product") && unit !== "Stk",
  );

/** Without the talk around it: "Wände/Decken streichen" */
function inShort(work: string): string {
  const short = `${sidesIn([{ text: work, isAsked: true }])} ${coreOf(work)}`.trim();
  // "Dépose de la vieille moquette" isn't known by the carpet alone.
  return naming(work).length > 3 && serviceIn(short) === serviceIn(work) ? short : work;
}

/** "Wohnzimmer (28 m²), Schlafzimmer (16 m²) und den Flur": the last one has no size. */
export function inUnmeasuredRoom(last: Work, before: string, text: string): string | null {
  const [figure] = figuresIn(before);
  const isOwn =
    figure?.kind === "measure" &&
    words(before.slice(0, figure.from)).some(namesRoom) &&
    naming(before.slice(figure.to)).length === 0;
  if (!isOwn || !serviceIn(last.text) || !words(text).some(namesRoom)) return null;
  const work = last.core ?? besidesRooms(without(last.text, figuresIn(last.text)[0]));
  return `${inShort(work)} ${text.replace(ARTICLE, "")}`;
}
const ARTICLE = new RegExp(`^\\s*(?:${form("article")}\\s*)['’]?`, "iu");

/** "Hecke vorne", "bari pas shpise", where another place follows */
const AT = new RegExp(
  `\\s(?:vorne?|hinten|links|rechts|oben|unten|(?:vor|hinter|devant|derri[èe]re|para|pas|mbrapa|p[ëe]rpara|prapa)(?: (?:\\p{L}{2,8} )?${form("home")}\\p{L}*)?)(?=\\s+(?:à |me |\\p{Ll}+(?:en|ern|eln)(?!\\p{L}))|\\s*$)`,
  "giu",
);

const ROOMS = new RegExp(
  `(?:\\s(?:${form("where")}|de(?=\\sla?[ '’])))?(?:\\s(?:der|den|le|la|les|du|des|notre|nos|m[ao]n|mes|unsere[mnr]?|meine[mnr]?|\\d+))?\\s(?:l['’])?(\\p{L}+)(?:${NUMBER}|\\s\\d{1,2}(?=\\s*$))?(?:\\s?:)?`,
  "giu",
);
export const besidesRooms = (text: string) =>
  plainRooms(text)
    // "Laminat 20 m² (Wohnzimmer), 12 m² (Büro)"
    .replace(/\s*\(([\p{L} ]+)\)/gu, (said, at) => (naming(at).every(namesRoom) ? "" : said))
    .replace(AT, "")
    .replace(ROOMS, (said, word) => (namesRoom(norm(word)) ? "" : said));

/** "Lampe im Flur, Strahler im Bad": of what is counted, each thing is one more. */
export function addsThing(before: string, text: string): boolean {
  const service = serviceIn(text);
  // "Nettoyage du hall", "nettoyage de la cave", "nettoyage du canapé"
  const said = naming(text).filter((word) => !says("around", word));
  const isOther = (word: string) =>
    (namesRoom(word) || (said.length === 2 && isStranger(word))) && !words(before).includes(word);
  if (isCleaning(text) && said.some(isOther)) return true;
  // "Treppenhausreinigung", "Kellerreinigung"
  const rooms = said.map((word) => CLEANED_ROOM.exec(word)?.[1] ?? "").filter(namesRoom);
  if (rooms.some((room) => !words(before).some((word) => word.startsWith(room)))) return true;
  const isNew = (word: string) =>
    service !== null &&
    (carries(word, service) || (isThing(word) && isContextOf(word, service))) &&
    !isVerb(word) &&
    !says("step", word) &&
    !words(before).includes(word);
  return ["Stk", "Std"].includes(service?.unit ?? "") && naming(text).some(isNew);
}

const CLEANED_ROOM = /^(?!gebaude)(\p{L}{3,}?)n?(?:reinigung|putzen)$/u;

/** "Wir suchen einen Bodenleger", "une entreprise de nettoyage" */
export function isTrade(text: string): boolean {
  if (hasFigure(text)) return false;
  if (PLACED.test(text)) return true;
  const named = besidesPlaces(
    text.replace(SEARCH, "").replace(TOWN, "").replace(ON_SITE, ""),
  ).filter((word) => !says("around", word));
  return (
    isOnlyVerb(FIRM_OF.exec(text)?.[1] ?? "") ||
    (named.length > 0 && named.every((word) => says("tradesman", word)))
  );
}
/** "Wir möchten die Gartenpflege neu vergeben" */
const PLACED =
  /(?<!\p{L})(?:vergeben|ausschreiben|confier)[\s.]*$|(?<!\p{L})(?:lots?|gewerke?) (?:\p{L}|\/)+[\s.]*$/iu;
export const SEARCH = /^.*(?<!\p{L})(?:such|cherch|k[ëe]rko)\p{L}*/iu;
/** "Einen Maler für eine Baustelle in Ulm" */
const ON_SITE =
  /(?<!\p{L})(?:für|pour|sur|auf|p[ëe]r|n[ëe]) (?:\p{L}{2,8} )?(?:baustelle|bauvorhaben|neubau|umbau|chantier|kantier|nd[ëe]rtim)\p{L}*/iu;
const FIRM_OF =
  /(?<!\p{L})(?:entreprise|soci[ée]t[ée]|firm[aëe]|kompani|betrieb)\s(?:(?:.*\s)?(?:de|pour|f[üu]r|p[ëe]r)\s)?(\p{L}+)[\s.]*$/iu;

/** Also one that nobody knows */
export const VERB = /^\p{Ll}{3,}(?:en|rn|ln|(?<!i)er|ir|re)$/u;
