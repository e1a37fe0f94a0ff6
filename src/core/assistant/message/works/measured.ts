// A size, a room or the hours that are told apart from their work.

import { joined } from "../../../base/text.ts";
import { isCleaning, isFamily, isVerb, type LibraryService } from "../../library/index.ts";
import { says } from "../../words/lexicon.ts";
import { figuresIn, without } from "../../words/quantities.ts";
import { words } from "../../words/text.ts";
import {
  BATHROOM,
  besidesOften,
  hasFigure,
  hasMeasure,
  hasVerb,
  isOnWalls,
  isOnWindows,
  isSameThing,
  isThing,
  measureIn,
  namesPlace,
  namesRoom,
  namesSide,
  namesSurface,
  naming,
  removes,
  scoreOf,
  serviceIn,
  THING,
} from "../roles.ts";
import { isOfJoints } from "./services.ts";
import { isTrade, SEARCH, sizeIn } from "./told.ts";
import type { Work } from "./types.ts";
import { THE } from "./verbs.ts";

/** "Für unser Büro (320 m²) suchen wir eine Reinigungsfirma. Unterhaltsreinigung zweimal pro Woche": as large as that */
export function tellSearch(work: Work, later: readonly Work[]): void {
  const [size] = figuresIn(work.text);
  // "Für unser Büro (320 m², 2 WCs)": what it has is no work either.
  const sought = without(work.text, size).replace(SEARCH, "");
  if (!size || !SEARCH.test(work.text) || !isTrade(sought)) return;
  const place = work.text.slice(0, size.from);
  const isOfPlace = scoreOf(place) < THING && !naming(place).some(namesSide);
  const isIts = ({ text, isAsked }: Work) =>
    isAsked &&
    (isOfPlace || !hasFigure(text)) &&
    (isFamily(serviceIn(work.text), serviceIn(text)) ||
      (isOfPlace && isCleaning(text) && !isOnWindows(serviceIn(text))));
  const wish = later.find(isIts);
  if (!wish) return;
  work.isTold = true;
  if (!hasFigure(wish.text)) wish.text = `${measureIn(work.text)} ${wish.text}`;
}

/** "Den Rasen mähen und die Hecke schneiden. Rasen 200 m², Hecke 30 m": each is as large as that. */
export function tellSize(work: Work, earlier: readonly Work[]): void {
  const [size, more] = figuresIn(work.text);
  const things = naming(work.text);
  const isNamed = things.some((word) => isThing(word) || namesSurface(word));
  // "Fliesen entfernen. Fliesen 20 m² neu."
  const isOther = says("new", work.text) || says("also", work.text);
  if (!size || more || work.isTold || !isNamed || isOther) return;
  const isPaid = (service: LibraryService | null) =>
    !service ||
    service.unit === (size.unit ?? "Stk") ||
    (size.kind === "count" && isOnWindows(service));
  const isOf = ({ text, isAsked, isTold }: Work) =>
    isAsked &&
    !isTold &&
    !hasFigure(text) &&
    hasVerb(text) &&
    isPaid(serviceIn(text)) &&
    things.every((thing) => naming(text).some((word) => isSameThing(word, thing))) &&
    // "Repeindre la porte d'entrée, 5 portes"
    naming(text).every(
      (word) =>
        !(isThing(word) || namesPlace(word) || says("around", word)) ||
        things.some((thing) => isSameThing(word, thing)),
    );
  const wishes = earlier.filter(isOf);
  for (const wish of wishes) wish.text = `${measureIn(work.text)} ${wish.text}`;
  work.isTold = wishes.length > 0;
}

/** "Die Silikonfugen ersetzen? Badewanne und Lavabo, zusammen 5 m": nobody pays those by the metre. */
export function tellJoints(work: Work, earlier: readonly Work[]): void {
  const size = sizeIn(work.text);
  const isFixture = ({ text }: Work) =>
    serviceIn(text)?.unit === "Stk" && !hasVerb(text) && !says("new", text) && !says("asks", text);
  if (size?.unit !== "lfm" || !isFixture(work)) return;
  const at = earlier.findLastIndex((other) => !isFixture(other) || hasFigure(other.text));
  const wish = earlier[at];
  // "Silikonfugen erneuern: Dusche und Lavabo, 5 m"
  if (!(wish?.isAsked || wish?.isHeading) || hasFigure(wish.text) || !isOfJoints(wish.text)) return;
  const text = `${measureIn(work.text)} ${wish.text}`;
  Object.assign(wish, { text, isAsked: true, isTold: false, isIntro: false });
  for (const part of [...earlier.slice(at + 1), work]) {
    part.isTold = true;
    wish.details = joined(", ", wish.details, without(part.text, sizeIn(part.text)).trim());
  }
}

/** "Die alten Silikonfugen raus und neu machen": one price for both */
export function tellOldJoints(old: Work, next: Work | undefined): void {
  if (!next || !removes(old.text) || removes(next.text) || !isOfJoints(next.text)) return;
  const isIts = (word: string) => isVerb(word) || says("old", word) || isOfJoints(word);
  const said = naming(old.text);
  // "Rückbau 8 Std" is a work of its own.
  if (!said.every(isIts) || said.every(isVerb)) return;
  old.isTold = true;
  next.details = joined(", ", next.details, without(old.text, sizeIn(old.text)).trim());
  if (hasFigure(old.text) && !hasFigure(next.text))
    next.text = `${measureIn(old.text)} ${next.text}`;
}

/** "Wir haben 6 Storen. Die Storen bitte reparieren", "on a 6 volets. Les 6 volets sont à repeindre": the same ones */
export function tellThose(wish: Work, earlier: readonly Work[]): void {
  const thing = naming(wish.text).find(isThing);
  const [the = ""] = THE.exec(wish.text) ?? [];
  const areThere = the !== "" || ALBANIAN_THE.test(wish.text);
  if (!thing || !wish.isAsked || !areThere || !hasVerb(wish.text) || says("old", wish.text)) return;
  const counted = earlier.filter((work) => isOnlyCounted(work, thing));
  const numberOf = (works: readonly Work[]) =>
    works.reduce((sum, { text }) => sum + (figuresIn(text)[0]?.qty ?? 0), 0);
  const [own] = figuresIn(wish.text);
  const isOwn = (works: readonly Work[]) => !own || own.qty === numberOf(works);
  const those = [counted, ...counted.map((work) => [work])].find(isOwn) ?? [];
  for (const work of those) work.isTold = true;
  if (!own && those.length > 0)
    wish.text = `${the}${numberOf(those)} ${wish.text.slice(the.length)}`;
}
/** "Dyert me i ly", "me i ly dyert" */
const ALBANIAN_THE = /^\s*(?:me [iu] \p{L}+ )?\p{L}{2,}(?:[aeë]|r)t(?!\p{L})/iu;
const isOnlyCounted = ({ text, isTold }: Work, thing: string) =>
  !isTold &&
  isSameThing(naming(text).find(isThing) ?? "", thing) &&
  figuresIn(text).every(({ kind }) => kind === "count") &&
  hasFigure(text) &&
  !hasVerb(text) &&
  !(["new", "asks", "fault", "worn"] as const).some((list) => says(list, text));

/** "Wir renovieren unser Wohnzimmer, 5 x 4 m. Wir möchten Parkett": as large as that */
export function tellRoom(work: Work, later: readonly Work[]): void {
  const rooms = naming(work.text.replace(RENOVATING, "").replace(BATHROOM, "$1"));
  const wishes = later.filter(({ isAsked }) => isAsked);
  if (!RENOVATING.test(work.text) || !rooms.every(namesRoom) || wishes.length === 0) return;
  work.isTold = true;
  const size = sizeIn(work.text) && measureIn(work.text);
  const isThere = ({ text }: Work) =>
    words(text).every((word) => !namesRoom(word) || rooms.includes(word));
  for (const wish of size ? wishes.filter(isThere) : []) {
    const service = serviceIn(wish.text);
    if (hasFigure(wish.text) || service?.unit !== "m²") continue;
    Object.assign(wish, { text: `${size} ${wish.text}`, isSum: isOnWalls(service) });
  }
}
const RENOVATING =
  /^\s*(?:(?:wir|ich) (?:renovieren?|sanieren?|modernisieren?)|(?:nous|on|je) (?:r[ée]nov|refai)\p{L}*|po (?:[ei] )?(?:rinovo|renovo)\p{L}*)(?= )/iu;

/** "Eine Putzhilfe, 3 Stunden pro Woche. Staubsaugen, Bad und Küche putzen": who is paid by the hour does it in them. */
export function tellHours(work: Work, later: readonly Work[]): void {
  const isHourly = figuresIn(work.text).some(({ unit }) => unit === "Std");
  if (!work.isAsked || !isHourly || !isCleaning(work.text)) return;
  const isRoom = (word: string) => namesRoom(word) || says("floor", word);
  const isWithin = ({ text, isAsked, isCalled }: Work) =>
    isAsked &&
    !isCalled &&
    !hasFigure(text) &&
    besidesOften(text) === text &&
    naming(text).every((word) => isRoom(word) || isCleaning(word));
  for (const part of later.filter(isWithin)) {
    part.isTold = true;
    work.details = joined(", ", work.details, part.text.trim());
  }
}

/** "Es ist ein Satteldach mit 160 m². Bitte das Dach neu eindecken": the size is that of the work. */
export function isKindOf(work: Work, later: readonly Work[]): boolean {
  if (!hasMeasure(work.text) || hasVerb(work.text) || serviceIn(work.text)) return false;
  const kinds = naming(work.text);
  const unit = sizeIn(work.text)?.unit;
  const isOfKind = (word: string) =>
    isThing(word) && kinds.some((kind) => kind.length > word.length && kind.endsWith(word));
  const wish = later.find(
    ({ text }) => !hasFigure(text) && serviceIn(text)?.unit === unit && naming(text).some(isOfKind),
  );
  // "60 m² neuen Korkboden. Der alte Boden muss raus": two works on as much floor
  const isToCome =
    wish && removes(wish.text) && (says("new", work.text) || says("asks", work.text));
  if (wish) Object.assign(wish, { text: `${measureIn(work.text)} ${wish.text}`, isSum: true });
  return wish !== undefined && !isToCome;
}
