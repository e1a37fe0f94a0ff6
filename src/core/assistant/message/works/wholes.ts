// The whole and its parts: "die Gartenpflege" is told by the lawn and the hedge below it.

import { joined } from "../../../base/text.ts";
import { isFamily, isVerb } from "../../library/index.ts";
import { says } from "../../words/lexicon.ts";
import { figuresIn } from "../../words/quantities.ts";
import { norm, words } from "../../words/text.ts";
import {
  asWritten,
  hasFigure,
  hasMeasure,
  isSameThing,
  measureIn,
  namesPlace,
  namesRoom,
  namesSurface,
  naming,
  OFFER,
  plainRooms,
  ROOM,
  removes,
  serviceIn,
  TOWN,
  withoutFigure,
} from "../roles.ts";
import type { Work } from "./types.ts";

export const IN_BATH = /^(?:WC|Wasch|Dusch|Badew|Armatur|Sanitär dem|Wandfl|Bodenfl|Fliesen)/;
export const PLANNED =
  /(?<!\p{L})(?:(?:wir|ich) plan|(?:nous|on|je) (?:pr[ée]vo|projet|envisag)|(?:po )?planifik|(?:kam|kemi) n[ëe] plan)/iu;

/** What people call the whole, and the works that it consists of */
const WHOLES: readonly (readonly [whole: RegExp, parts: RegExp])[] = [
  [/^Gartenpflege/, /^(?:Rasen|Hecke|Baum|Stubben|Pflanz|Laub|Unkraut)/],
  [/^Elektroinst/, /^(?:Steckdose|Lichtsch|Leuchte|Kabel|Sicherung|Netzwerk|Gegenspr)/],
  [/^Sanitärinst/, /^(?:WC|Waschb|Dusch|Badew|Armatur|Boiler|Wasserl|Abwasser)/],
  [/^Heizungsinst/, /^(?:Heizkörper|Wärmepumpe|Fussbodenheizung)/],
  [/^Dacharbeiten/, /^Dach/],
];

/** "Elektro", "toiture" */
export const namesWhole = (text: string) =>
  WHOLES.some(([name]) => name.test(serviceIn(text)?.de ?? ""));

/** But whoever has a roof mended and its gutter replaced wants both. */
export const isPartOf = (part: string, whole: string) =>
  !says("repair", whole) &&
  WHOLES.some(
    ([name, parts]) =>
      name.test(serviceIn(whole)?.de ?? "") && parts.test(serviceIn(part)?.de ?? ""),
  );

/** "Ein Angebot für die Gartenpflege? Rasen mähen 300 m², Hecke schneiden 20 m": what follows tells it. */
export function isIntro({ text }: Work, later: readonly Work[]): boolean {
  const isAsking = OFFER.test(text) || says("asks", text) || says("office", text);
  if (!isAsking || hasFigure(text) || says("new", text)) return false;
  const service = serviceIn(text)?.de ?? "";
  const [, parts] = WHOLES.find(([whole]) => whole.test(service)) ?? [];
  // "Ein Angebot für den Trockenbau. Ständerwand 30 m² …"
  const isOne = OFFER.test(text) && naming(text.replace(OFFER, "")).length === 1;
  const isSame = (next: Work) => hasMeasure(next.text) && serviceIn(next.text)?.de === service;
  if (isOne && later.some(isSame)) return true;
  // "Die Renovierung der Wohnung"
  const isAll = (word: string) =>
    namesPlace(word) || (["whole", "around", "old"] as const).some((list) => says(list, word));
  const said = naming(text.replace(OFFER, "").replace(TOWN, ""));
  const isOfPlace = !service && says("whole", text) && said.every(isAll);
  // "Könnten Sie mir eine Offerte für das Schlafzimmer machen?"
  const only = OFFER.test(text) ? naming(text.replace(OFFER, "").replace(MADE, "")) : [];
  if (!service && only.length > 0 && only.every(namesPlace)) return later.some((it) => it.isAsked);
  const isPart = ({ text }: Work) => isOfPlace || parts?.test(serviceIn(text)?.de ?? "");
  // "Pour l'électricité du garage : 4 prises, un tableau"
  const isIts = (work: Work) =>
    work.isAsked && (hasFigure(work.text) || (OFFER.test(text) && !isOfPlace));
  // "Nous voulons rénover une maison à Nantes. 9 fenêtres"
  const fewest = isOfPlace && says("home", text) ? 1 : 2;
  return later.filter((work) => isIts(work) && isPart(work)).length >= fewest;
}

/** "Die Terrasse soll neu gemacht werden. Alte Platten raus und neue rein, 32 m²": the parts tell the whole. */
export function tellWhole(work: Work, parts: readonly Work[]): void {
  const { isAsked } = work;
  // "Me faire un devis pour la peinture" makes nothing anew.
  const text = work.text.replace(OFFER, "");
  if (!isAsked || hasFigure(text) || removes(text) || !ANEW.test(text)) return;
  const service = serviceIn(text);
  // "Refaire la salle de bain": one place
  const things = naming(plainRooms(text.replace(OF_BATH, ""))).filter((word) => !isVerb(word));
  const isPlace = (word: string) => namesRoom(word) || namesSurface(word) || says("balcony", word);
  const isIn = (part: string) => (word: string) =>
    words(part).some((other) => isSameThing(other, word));
  const isSwapped = parts.some((part) => removes(part.text));
  // "Remplacer le WC, enlever la baignoire": not the room
  const isFixture = SWAPPED.test(text) && things.some((word) => says("wet", word));
  const made = parts.find(({ text: part, isAsked }) => {
    const isNamed = things.some((word) => !namesRoom(word)) && things.every(isIn(part));
    const isIts = service ? isFamily(service, serviceIn(part)) : isNamed;
    const isWhole = things.every(isPlace) && !isFixture;
    const isTold = isSwapped ? isIts || isWhole : isNamed && hasMeasure(part);
    return isAsked && isTold && !removes(part);
  });
  if (made) tellIn(made, text, things.filter(isPlace), parts);
  work.isTold ||= made !== undefined;
}
/** Where it is made, unless its parts say so */
function tellIn(made: Work, text: string, places: readonly string[], parts: readonly Work[]): void {
  const isNamed = (place: string) =>
    parts.some((part) => words(part.text).some((word) => isSameThing(word, place)));
  const where = places.filter((place) => !isNamed(place)).map((place) => inFull(text, place));
  made.details = joined(", ", made.details, ...where);
}

/** "Den Boden im Flur erneuern, 30 m². Altes Parkett raus und Laminat verlegen", "refaire le plafond, 12 m², enduit et peinture": each part is as large as the whole. */
export function tellSide(work: Work, behind: readonly Work[]): void {
  const [size, more] = figuresIn(work.text);
  if (!work.isAsked || size?.unit !== "m²" || more || serviceIn(work.text)) return;
  const text = withoutFigure(work.text);
  const things = naming(plainRooms(text.replace(OFFER, ""))).filter((word) => !isVerb(word));
  const [side, done] = DONE_ON.find(([side]) => things.some((word) => says(side, word))) ?? [];
  const isOnlySide = things.every((word) => namesSurface(word) || namesRoom(word));
  if (!side || !isOnlySide || ![ANEW, SWAPPED].some((it) => it.test(text))) return;
  const isIts = (part: Work) =>
    part.isAsked &&
    !hasFigure(part.text) &&
    done.test(serviceIn(part.text)?.de ?? "") &&
    words(part.text).every(
      (word) =>
        !(namesRoom(word) || namesSurface(word)) || things.includes(word) || says(side, word),
    );
  const end = behind.findIndex((part) => !isIts(part));
  const parts = end < 0 ? behind : behind.slice(0, end);
  const made = parts.find((part) => !removes(part.text));
  if (!made) return;
  work.isTold = true;
  const rooms = things.filter(namesRoom);
  for (const part of parts) part.text = `${measureIn(work.text)} ${part.text}`;
  tellIn(made, text, rooms.length > 0 ? rooms : things, parts);
}
const ON_WALL = /^(?:Spachtel|Wände|Decke|Innenputz|Putz|Tape)/;
const DONE_ON = [
  ["floor", /^(?:Laminat|Vinyl|Parkett|Teppich|Boden|Fliesen)/],
  ["ceiling", ON_WALL],
  ["wall", ON_WALL],
] as const;

const OF_BATH = /(?<=(?<!\p{L})salles?) de bains?(?!\p{L})/giu;
const inFull = (text: string, word: string) =>
  text.match(ROOM)?.find((room) => norm(room).startsWith(word)) ??
  new RegExp(`(?<!\\p{L})${word}${OF_BATH.source}`, "iu").exec(text)?.[0] ??
  asWritten(text, word);
const SWAPPED = /(?<!\p{L})(?:ersetz|ersatz|austausch|remplac|chang|nd?[ëe]?rr)/iu;
const ANEW =
  /(?<!\p{L})(?:neu (?:(?:ge)?mach|werden)|erneuer|ersetz|sanier|renov|r[ée]nov|(?:re)?fai(?:re|te)|remplac|rinov|ndrr|nd[ëe]rr|(?:me u )?b[oë]\p{L}* .*(?:[ei]|t[ëe]) r(?:e|i)(?!\p{L}))/iu;

/** "Ein neuer Sitzplatz im Garten. 30 m² Platten verlegen": they are laid there. */
export function tellTerrace(work: Work, next: Work | undefined): void {
  const service = serviceIn(work.text);
  const place = naming(work.text).find((word) => serviceIn(word) === service);
  const isOpen = work.isAsked && !hasFigure(work.text) && !removes(work.text);
  if (service?.de !== "Terrassenplatten verlegen" || !isOpen || !place || !next) return;
  const laid = serviceIn(next.text);
  const isIts =
    (next.isAsked || says("asks", next.text)) &&
    hasFigure(next.text) &&
    SLABS.test(next.text) &&
    !removes(next.text) &&
    !words(next.text).some((word) => namesRoom(word) || namesSurface(word)) &&
    (!laid || laid === service || laid.de === "Fliesen verlegen");
  if (!isIts) return;
  work.isTold = true;
  next.isAsked = true;
  if (laid !== service) next.text = next.text.replace(SLABS, `${asWritten(work.text, place)} $&`);
}
const SLABS =
  /(?<!\p{L})(?:\p{L}*platten|\p{L}*dielen|dalles?|lames? (?:en|de) bois|pllaka\p{L}*|d[ëe]rras\p{L}*)(?!\p{L})/iu;

/** "Brauche in allen Räumen neuen Boden": what is laid there tells it. */
export function isNewFloor(text: string, works: readonly string[]): boolean {
  const said = naming(text).filter((word) => !isVerb(word) && !EVERYWHERE.test(word));
  const floors = said.filter((word) => !namesPlace(word));
  const isFloor = floors.length > 0 && floors.every((word) => says("floor", word));
  if (!isFloor || /\d/.test(text) || !NEW_FLOOR.test(text) || removes(text)) return false;
  const laid = works.filter(
    (work) => hasMeasure(work) && LAID.test(serviceIn(work)?.de ?? "") && !removes(work),
  );
  const isThere = (place: string) => laid.some((work) => words(work).includes(place));
  const isAll = words(text).some((word) => EVERYWHERE.test(word));
  // "Changer le sol du salon, enlever la moquette et mettre du parquet, 27 m²"
  const isSwap = works.some(removes) && !laid.some((work) => words(work).some(namesPlace));
  return laid.length > 0 && (isAll || isSwap || said.filter(namesPlace).every(isThere));
}
const EVERYWHERE = /^(?:alle[nrs]?|uberall|tout|tous|toutes|partout|gjith\p{L}*|krejt|kudo)$/u;
const NEW_FLOOR =
  /(?<!\p{L})(?:neu|ersetz|erneuer|wechsel|nouve|chang|refai|remplac|[ei] re(?!\p{L})|t[ëe] r|nd[ëe]?rr)/iu;
const LAID = /^(?:Laminat|Vinyl|Parkett|Teppich|Bodenfl|Fliesen) /;

/** They don't tell what is done. */
export const MADE =
  /(?<!\p{L})(?:ge)?mach(?:en|t)(?!\p{L})|(?<!\p{L})(?:à|faire) (?:re)?faire(?!\p{L})/iu;
