// Compares the works of the whole message: one that others tell, or that only leads to them, is left out.

import { joined } from "../../../base/text.ts";
import {
  isCleaning,
  isFamily,
  isRemoval,
  isVerb,
  type LibraryService,
} from "../../library/index.ts";
import { meant } from "../../library/meant.ts";
import { says } from "../../words/lexicon.ts";
import { figuresIn, without } from "../../words/quantities.ts";
import { norm, words } from "../../words/text.ts";
import {
  asWritten,
  besidesOften,
  hasFigure,
  hasMeasure,
  hasVerb,
  isBroken,
  isOnWalls,
  isOnWindows,
  isSameThing,
  isThing,
  measureIn,
  namesOne,
  namesPlace,
  namesRoom,
  namesSurface,
  naming,
  OFFER,
  oftenIn,
  removes,
  serviceIn,
  withVerb,
} from "../roles.ts";
import { tellKinds } from "./kinds.ts";
import type { Work } from "./parts.ts";
import { addsThing, isTrade, SEARCH, sizeIn, VERB } from "./told.ts";
import { cleaningOf, isCleanedAfter, NEAR } from "./verbs.ts";
import { WITH } from "./wanted.ts";

/** Without what is told elsewhere. */
export function settled(all: readonly Work[]): Work[] {
  const works = all.filter((work, i) => !isKindOf(work, all.slice(i + 1)));
  for (const [i, work] of works.entries()) tellSize(work, works.slice(0, i));
  for (const [i, work] of works.entries()) {
    cleanToo(work, works.slice(0, i));
    work.isOpen ||= isOfBoards(work, works[i - 1]);
    tellFault(work, works.slice(i + 1));
    tellSearch(work, works.slice(i + 1));
    tellRoom(work, works.slice(i + 1));
    tellWhole(work, works.slice(i + 1, i + 1 + NEAR));
    tellHours(work, works.slice(i + 1));
    tellTerrace(work, works[i + 1]);
    const later = works.slice(i + 1).filter(({ isAsked }) => isAsked);
    work.isTold ||= isNewFloor(
      work.text,
      later.map(({ text }) => text),
    );
  }
  tellKinds(works);
  for (const [i, work] of works.entries()) work.isIntro &&= isIntro(work, works.slice(i + 1));
  // From behind: "Rasen vertikutieren, düngen und nachsäen, 220 m²" is one size for all.
  for (const [i, work] of [...works.entries()].toReversed()) compare(work, works[i + 1]);
  // "Für die Badsanierung bitten wir um ein Angebot: Dusche, WC, Lavabo"
  // "Wir planen die Renovierung des Badezimmers (8 m²). Gewünscht sind: neues WC, Dusche"
  const areOfBath =
    works.filter(({ text, isAsked }) => isAsked && IN_BATH.test(serviceIn(text)?.de ?? "")).length >
    1;
  const isWhole = ({ text }: Work) =>
    (!hasFigure(text) || (areOfBath && PLANNED.test(text))) &&
    /komplett/.test(serviceIn(text)?.de ?? "");
  const parts = works.filter((work) => work.isAsked && !work.isTold && !isWhole(work));
  for (const work of works) work.isIntro ||= parts.length > 1 && isWhole(work);
  // "Wir suchen einen Maler" for what follows.
  const isOther = parts.some((work) => !isTrade(work.text));
  // "Parkett 30 m². Das Parkett haben wir schon gekauft, ihr müsst es nur verlegen."
  const isAgain = ({ text }: Work, at: number) => {
    if (!says("bought", text) || hasFigure(text)) return false;
    const service = serviceIn(text);
    const things = naming(text).filter((word) => !isVerb(word) && !says("bought", word));
    // "3 peme me i mbjell, pemet i blej unë"
    const isNamed = (work: string) =>
      things.every((thing) => words(work).some((word) => isSameThing(word, thing)));
    const isSame = (other: Work) =>
      hasFigure(other.text) &&
      ((service !== null && serviceIn(other.text) === service) || isNamed(other.text));
    return works.slice(0, at).some(isSame);
  };
  // "Vous faites la pose de carrelage ? Une salle de bains, 6 m² au sol"
  const isTopic = ({ text }: Work, at: number) =>
    DO_YOU.test(text) &&
    !hasFigure(text) &&
    works
      .slice(at + 1)
      .some(
        (next) =>
          next.isAsked &&
          (isFamily(serviceIn(text), serviceIn(next.text)) || isPartOf(next.text, text)),
      );
  // "Die Rinne ist verbogen, 8 m. Bitte ein Angebot für die Reparatur": of what was named before
  const isAllOfIt = ({ text }: Work, at: number) =>
    isOnlyRepair(text) && works.slice(0, at).some((other) => other.isAsked && !other.isTold);
  return works.filter(
    (work, at) =>
      !work.isTold &&
      !isAllOfIt(work, at) &&
      !isTopic(work, at) &&
      !isAgain(work, at) &&
      !work.isIntro &&
      !(isOther && isTrade(work.text)),
  );
}

/** "Die Reparatur", "les travaux": it doesn't say of what. */
export const isOnlyRepair = (text: string) => {
  const said = naming(text.replace(OFFER, "")).filter((word) => !says("office", word));
  return !hasFigure(text) && said.length > 0 && said.every((word) => REPAIRS.test(word));
};
const REPAIRS =
  /^(?:reparatur(?:en|arbeiten)?|instandsetzung|instandstellung|behebung|arbeiten|reparations?|travaux|riparimi?n?|punimet|punet)$/;

const IN_BATH = /^(?:WC|Wasch|Dusch|Badew|Armatur|Sanitär dem|Wandfl|Bodenfl|Fliesen)/;
const PLANNED =
  /(?<!\p{L})(?:(?:wir|ich) plan|(?:nous|on|je) (?:pr[ée]vo|projet|envisag)|(?:po )?planifik|(?:kam|kemi) n[ëe] plan)/iu;

/** What people call the whole, and the works that it consists of */
const WHOLES: readonly (readonly [whole: RegExp, parts: RegExp])[] = [
  [/^Gartenpflege/, /^(?:Rasen|Hecke|Baum|Stubben|Pflanz|Laub|Unkraut)/],
  [/^Elektroinst/, /^(?:Steckdose|Lichtsch|Leuchte|Kabel|Sicherung|Netzwerk|Gegenspr)/],
  [/^Sanitärinst/, /^(?:WC|Waschb|Dusch|Badew|Armatur|Boiler|Wasserl|Abwasser)/],
  [/^Heizungsinst/, /^(?:Heizkörper|Wärmepumpe|Fussbodenheizung)/],
  [/^Dacharbeiten/, /^Dach/],
];

/** But whoever has a roof mended and its gutter replaced wants both. */
export const isPartOf = (part: string, whole: string) =>
  !says("repair", whole) &&
  WHOLES.some(
    ([name, parts]) =>
      name.test(serviceIn(whole)?.de ?? "") && parts.test(serviceIn(part)?.de ?? ""),
  );

/** "Ein Angebot für die Gartenpflege? Rasen mähen 300 m², Hecke schneiden 20 m": what follows tells it. */
function isIntro({ text }: Work, later: readonly Work[]): boolean {
  const isAsking = OFFER.test(text) || says("asks", text) || says("office", text);
  if (!isAsking || hasFigure(text) || says("new", text)) return false;
  const service = serviceIn(text)?.de ?? "";
  const [, parts] = WHOLES.find(([whole]) => whole.test(service)) ?? [];
  // "Ein Angebot für den Trockenbau. Ständerwand 30 m² …"
  const isOne = OFFER.test(text) && naming(text.replace(OFFER, "")).length === 1;
  const isSame = (next: Work) => hasMeasure(next.text) && serviceIn(next.text)?.de === service;
  if (isOne && later.some(isSame)) return true;
  // "Die Renovierung der Wohnung"
  const isAll = (word: string) => says("whole", word) || namesPlace(word) || says("around", word);
  const isOfPlace = !service && says("whole", text) && naming(text.replace(OFFER, "")).every(isAll);
  // "Könnten Sie mir eine Offerte für das Schlafzimmer machen?"
  const only = OFFER.test(text) ? naming(text.replace(OFFER, "").replace(MADE, "")) : [];
  if (!service && only.length > 0 && only.every(namesPlace)) return later.some((it) => it.isAsked);
  const isPart = ({ text }: Work) => isOfPlace || parts?.test(serviceIn(text)?.de ?? "");
  // "Jemanden für die Elektrik. Es geht um 12 Steckdosen"
  const least = SOMEONE.test(text) ? 1 : 2;
  return (
    later.filter((work) => work.isAsked && hasFigure(work.text) && isPart(work)).length >= least
  );
}

const SOMEONE = /(?<!\p{L})(?:jemand(?:en)?|wen|quelqu['’]un|dik[ëe]) (?:f[üu]r|pour|p[ëe]r) /iu;

/** "Verlegt ihr Fliesen?", "machen Sie auch Malerarbeiten?", but not "könnten Sie …" */
const DO_YOU =
  /^\s*(?:\p{L}{3} )?(?:(?:est-ce que )?vous (?!(?:pou[vr]|voud|sere|aure)\p{L}*ez)\p{L}+e[zs]|(?!(?:pou[vr]|voud|aur)\p{L}*ez)\p{L}+e[zs]-vous|(?!k[öo]nn|w[üu]rd|m[öo]cht|h[äa]tt)\p{L}+(?:t ihr|en sie)(?! bitte)|a (?:b[ëeoa]ni?|punoni?|merreni))(?!\p{L})/iu;

/** "Für unser Büro (320 m²) suchen wir eine Reinigungsfirma. Unterhaltsreinigung zweimal pro Woche": as large as that */
function tellSearch(work: Work, later: readonly Work[]): void {
  const [size] = figuresIn(work.text);
  if (!size || !SEARCH.test(work.text) || !isTrade(without(work.text, size))) return;
  const isIts = ({ text, isAsked }: Work) =>
    isAsked && !hasFigure(text) && isFamily(serviceIn(work.text), serviceIn(text));
  const wish = later.find(isIts);
  if (!wish) return;
  work.isTold = true;
  wish.text = `${measureIn(work.text)} ${wish.text}`;
}

/** "Den Rasen mähen und die Hecke schneiden. Rasen 200 m², Hecke 30 m": each is as large as that. */
function tellSize(work: Work, earlier: readonly Work[]): void {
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

/** "Wir renovieren unser Wohnzimmer, 5 x 4 m. Wir möchten Parkett": as large as that */
function tellRoom(work: Work, later: readonly Work[]): void {
  const rooms = naming(work.text.replace(RENOVATING, ""));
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

const SHORTEST = 3;

/** "Thermostatventil" of a thermostat. But shutters are no part of a window. */
export const isPartOfIt = (thing: string) => (word: string) =>
  thing.length > LONG &&
  word.length > thing.length + SHORTEST &&
  word.startsWith(thing) &&
  !isVerb(thing) &&
  !namesPlace(thing) &&
  serviceIn(thing) === null;
const LONG = 6;

/** "6 tuiles sont cassées. Pouvez-vous remplacer les tuiles ?", "la gouttière fuit, réparer la gouttière (8 m)" */
function tellFault(work: Work, later: readonly Work[]): void {
  if (!isBroken(work.text)) return;
  // "Dépose du plafond abîmé": that is a work.
  const isDone = words(work.text).some(
    (word) => isRemoval(word) && !(["fault", "worn"] as const).some((list) => says(list, word)),
  );
  const said = words(work.text);
  // "Das Flachdach ist undicht. Das Dach abdichten"
  const isIts = (word: string) =>
    !isVerb(word) &&
    said.some(
      (other) =>
        isSameThing(other, word) ||
        (isThing(word) && other.endsWith(word)) ||
        isPartOfIt(other)(word),
    );
  // "Der Putz bröckelt ab, neu verputzen"
  const isAnew = (next: Work) =>
    !isDone &&
    naming(next.text).some(
      (word) =>
        isVerb(word) &&
        said.some((other) => other.length > SHORTEST && word.endsWith(`${other}en`)),
    );
  // "Die Dusche ist undicht. Wir brauchen eine neue Duschtasse"
  // "Die Treppe knarrt, da müssten 3 Stufen repariert werden"
  const isPart = (next: Work) =>
    serviceIn(work.text) !== null &&
    serviceIn(work.text) === serviceIn(next.text) &&
    (says("step", next.text) ||
      naming(next.text).some((word) =>
        said.some((other) => isThing(other) && word.startsWith(other.slice(0, -1))),
      ));
  const isSized = ({ text }: Work) => {
    const [own, size] = [work.text, text].map((it) => figuresIn(it)[0]);
    return own && size && (isDone || own.qty !== size.qty);
  };
  const wish = later.find(
    (next) =>
      next.isAsked &&
      (naming(next.text).some(isIts) || isPart(next) || isAnew(next)) &&
      (hasVerb(next.text) || says("new", next.text)) &&
      !isBroken(next.text) &&
      (!serviceIn(work.text) ||
        isFamily(serviceIn(work.text), serviceIn(next.text)) ||
        isAnew(next) ||
        // "Le papier peint se décolle. Il faut l'enlever": nobody wants a new one.
        removes(next.text)) &&
      words(next.text).every((word) => !namesRoom(word) || said.includes(word)) &&
      !isSized(next),
  );
  if (!wish) return;
  work.isTold = true;
  if (hasFigure(work.text) && !hasFigure(wish.text))
    wish.text = `${measureIn(work.text)} ${wish.text}`;
}

/** "Poser du placo, faire les joints": not at the price of those between tiles */
const isOfBoards = ({ text }: Work, before: Work | undefined) =>
  serviceIn(text)?.de === "Fugen erneuern" && BOARDS.test(before?.text ?? "");
const BOARDS = /(?<!\p{L})(?:placo|ba ?13|(?:ri)?gips(?!er)|trockenbau|knauf)/iu;

/** "Büroreinigung 200 m² mit 3 WC": nobody wants new ones. */
function cleanToo(work: Work, earlier: readonly Work[]): void {
  const { text } = work;
  const asked = earlier.filter(({ isAsked }) => isAsked);
  const before = asked.at(-1);
  const service = serviceIn(text)?.de ?? "";
  // "Büroreinigung: 180 m², 2 WC, 10 Fenster"
  const isWindow =
    service === "Fenster einbauen" &&
    asked.every((work) => isCleaning(work.text) && !isOnWindows(serviceIn(work.text)));
  const isFixture = (FIXTURE.test(service) || isWindow) && !hasVerb(text);
  const isWish = (["new", "asks", "fault", "worn"] as const).some((list) => says(list, text));
  if (before && isFixture && !isWish && !INCLUDED.test(text) && isCleaning(before.text))
    work.text = withVerb(
      text.replace(BESIDES, ""),
      cleaningOf(before).replace(CLEANER, "reinigen"),
    );
}
const INCLUDED = /(?<!\p{L})(?:inbegriffen|enthalten|compris|inclus|p[ëe]rfshi)/iu;
/** "Avec 2 wc" */
const BESIDES = /^\s*(?:mit|avec|me|und|et|dhe) /iu;
const CLEANER = /^(?:\p{L}*reinigung|putz(?:frau|hilf|kraft))\p{L}*$/iu;
const FIXTURE = /^(?:WC|Waschb|Dusche|Badew)/;

/** "Eine Putzhilfe, 3 Stunden pro Woche. Staubsaugen, Bad und Küche putzen": who is paid by the hour does it in them. */
function tellHours(work: Work, later: readonly Work[]): void {
  const isHourly = figuresIn(work.text).some(({ unit }) => unit === "Std");
  if (!work.isAsked || !isHourly || !isCleaning(work.text)) return;
  const isRoom = (word: string) => namesRoom(word) || says("floor", word);
  const isWithin = ({ text, isAsked }: Work) =>
    isAsked &&
    !hasFigure(text) &&
    besidesOften(text) === text &&
    !ONCE.test(text) &&
    naming(text).every((word) => isRoom(word) || isCleaning(word) || MOPPED.test(word));
  for (const part of later.filter(isWithin)) {
    part.isTold = true;
    work.details = joined(", ", work.details, part.text.trim());
  }
}
const ONCE = /(?<!\p{L})(?:einmalig|einmal|une fois|nj[ëe] her[ëe])(?!\p{L})/iu;
const MOPPED =
  /(?<!\p{L})(?:wischen|\p{L}*fshes\p{L}*|aspirat\p{L}*|b[üu]geln|aufr[äa]umen|serpill\p{L}+|repass\p{L}+|hekuros\p{L}*)(?!\p{L})/iu;

/** "Die Terrasse soll neu gemacht werden. Alte Platten raus und neue rein, 32 m²": the parts tell the whole. */
function tellWhole(work: Work, parts: readonly Work[]): void {
  const { isAsked } = work;
  // "Me faire un devis pour la peinture" makes nothing anew.
  const text = work.text.replace(OFFER, "");
  if (!isAsked || hasFigure(text) || removes(text) || !ANEW.test(text)) return;
  const service = serviceIn(text);
  // "Refaire la salle de bain": one place
  const things = naming(text.replace(OF_BATH, "")).filter((word) => !isVerb(word));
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
  if (!made) return;
  work.isTold = true;
  const where = things
    .filter(isPlace)
    .filter((word) => !parts.some((part) => isIn(part.text)(word)));
  made.details = joined(", ", made.details, ...where.map((word) => inFull(text, word)));
}
const OF_BATH = /(?<=(?<!\p{L})salles?) de bains?(?!\p{L})/giu;
const inFull = (text: string, word: string) =>
  new RegExp(`(?<!\\p{L})${word}${OF_BATH.source}`, "iu").exec(text)?.[0] ?? asWritten(text, word);
const SWAPPED = /(?<!\p{L})(?:ersetz|ersatz|austausch|remplac|chang|nd?[ëe]?rr)/iu;
const ANEW =
  /(?<!\p{L})(?:neu (?:(?:ge)?mach|werden)|erneuer|ersetz|sanier|renov|r[ée]nov|(?:re)?fai(?:re|te)|remplac|rinov|ndrr|nd[ëe]rr|(?:me u )?b[oë]\p{L}* .*(?:[ei]|t[ëe]) r(?:e|i)(?!\p{L}))/iu;

/** "Ein neuer Sitzplatz im Garten. 30 m² Platten verlegen": they are laid there. */
function tellTerrace(work: Work, next: Work | undefined): void {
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
  return laid.length > 0 && (isAll || said.filter(namesPlace).every(isThere));
}
const EVERYWHERE = /^(?:alle[nrs]?|uberall|tout|tous|toutes|partout|gjith\p{L}*|krejt|kudo)$/u;
const NEW_FLOOR =
  /(?<!\p{L})(?:neu|ersetz|erneuer|wechsel|nouve|chang|refai|remplac|[ei] re(?!\p{L})|t[ëe] r|nd[ëe]?rr)/iu;
const LAID = /^(?:Laminat|Vinyl|Parkett|Teppich|Bodenfl|Fliesen) /;

/** "Es ist ein Satteldach mit 160 m². Bitte das Dach neu eindecken": the size is that of the work. */
function isKindOf(work: Work, later: readonly Work[]): boolean {
  if (!hasMeasure(work.text) || hasVerb(work.text) || serviceIn(work.text)) return false;
  const kinds = naming(work.text);
  const unit = sizeIn(work.text)?.unit;
  const isOfKind = (word: string) =>
    isThing(word) && kinds.some((kind) => kind.length > word.length && kind.endsWith(word));
  const wish = later.find(
    ({ text }) => !hasFigure(text) && serviceIn(text)?.unit === unit && naming(text).some(isOfKind),
  );
  if (wish) Object.assign(wish, { text: `${measureIn(work.text)} ${wish.text}`, isSum: true });
  return wish !== undefined;
}

/** "La porte du cellier", "la porte de la cave": the same thing, each with what the other one hasn't */
function areTwo(one: string, other: string): boolean {
  const [own, others] = [one, other].map((text) =>
    naming(text).filter(
      (word) =>
        !isVerb(word) &&
        !says("fault", word) &&
        !says("worn", word) &&
        (namesRoom(word) || isThing(word) || !VERB.test(asWritten(text, word) ?? word)),
    ),
  ) as [string[], string[]];
  return (
    own.some((word) => isThing(word) && others.includes(word)) &&
    own.some((word) => !others.includes(word)) &&
    others.some((word) => !own.includes(word))
  );
}

/** "Laminat im Wohnzimmer und Teppich im Schlafzimmer entfernen": two floors, though one service */
function areGone(one: string, other: string): boolean {
  const thingsOf = (text: string) =>
    naming(text).filter((word) => isThing(word) && !namesSurface(word) && !says("old", word));
  const [own, others] = [thingsOf(one), thingsOf(other)];
  const isNew = (word: string) => !own.some((it) => isSameThing(it, word));
  return removes(one) && removes(other) && own.length > 0 && others.some(isNew);
}

/** "Ein Zaun ums Grundstück" */
const ALL_AROUND =
  /(?<!\p{L})(?:rund )?(?:um (?:das|den|die|mein|unser)\p{L}*|ums|autour d[eu](?: la| notre| mon)?|rreth) \p{L}+/iu;

/** They don't tell what is done. */
const MADE = /(?<!\p{L})(?:ge)?mach(?:en|t)(?!\p{L})|(?<!\p{L})(?:à|faire) (?:re)?faire(?!\p{L})/iu;

/** It names no thing and no place. */
const isOnlyDone = (text: string) =>
  naming(text).every(
    (word) =>
      isVerb(word) || (["letter", "time", "when"] as const).some((list) => says(list, word)),
  );

const WINDOW = /^(?:fen[eê]t|fenster|vitre|scheibe|dritar|xham)/u;

function compare(work: Work, next: Work | undefined): void {
  if (!next || next.isOther || hasFigure(work.text)) return;
  // "Un grand nettoyage, puis un nettoyage deux fois par semaine, 210 m²"
  if (isCleanedAfter(work.text, next.text)) {
    const size = hasMeasure(next.text) ? ` ${measureIn(next.text)}` : "";
    Object.assign(work, { text: work.text + size, isSum: size !== "" });
    return;
  }
  const service = serviceIn(work.text);
  const isSame = service !== null && service === serviceIn(next.text);
  // "Les vitres une fois par mois, 10 fenêtres"
  const [thing = "", ...others] = naming(besidesOften(work.text));
  const isCount = figuresIn(next.text)[0]?.kind === "count" && others.length === 0;
  const [counted = "", ...more] = naming(next.text);
  const isWindow = [thing, counted].every((word) => WINDOW.test(word));
  if (isCount && more.length === 0 && (isWindow || isSameThing(thing, counted))) {
    work.isTold = true;
    next.details = joined(", ", next.details, oftenIn(work.text));
  }
  // "Das Dach ist undicht. 30 Ziegel ersetzen": the remedy tells the fault.
  // "Das Dach muss gemacht werden. 20 Ziegel austauschen"
  const isOpen = MADE.test(work.text) && !words(work.text).some(isVerb);
  const isRemedy =
    (isOpen || says("fault", meant(work.text))) && next.isAsked && !namesOne(work.text);
  if (isSame && isRemedy && service.unit === "m²" && figuresIn(next.text)[0]?.kind === "count")
    work.isTold = true;
  if (hasMeasure(next.text)) {
    // "Démolition du mur, peinture 20 m²": nobody measured that wall.
    const isAlike = !/^(?:Abbruch|Entkern)/.test(service?.de ?? "") || removes(next.text);
    if (work.isShared && isAlike) work.text += ` ${measureIn(next.text)}`;
    // "Einen Zaun setzen? Doppelstabmatten, 46 m"
    const isIts = figuresIn(next.text).some(({ unit }) => unit === service?.unit);
    // "Den Sitzplatz machen. 25 m² Platten verlegen"
    const isPart = isOpen && next.isAsked && [service, null].includes(serviceIn(next.text));
    // "Wir möchten vor dem Einzug streichen lassen. Es geht um das Wohnzimmer (28 m²)"
    const isAnew = isPart || (isSame && (!hasVerb(next.text) || isOnlyDone(work.text)));
    const rooms = words(work.text.replace(ALL_AROUND, "")).filter(namesRoom);
    const isNew = says("new", work.text);
    // "Ich hätte gern den Keller isoliert. Kellerdecke 65 m² dämmen"
    const isItsPart =
      isSame &&
      rooms.length > 0 &&
      rooms.every((room) =>
        words(next.text).some((word) => word !== room && word.startsWith(room)),
      );
    // "Im Garten einen neuen Rasen, etwa 120 m² Rollrasen"
    const isThere = isNew && !says("also", next.text) && !words(next.text).some(namesRoom);
    if (!work.isTold && isIts && (isItsPart || (isAnew && (rooms.length === 0 || isThere)))) {
      const where = isNew ? rooms.map((room) => asWritten(work.text, room)) : [];
      Object.assign(work, { isTold: true, isIntro: isNew });
      next.details = joined(", ", next.details, ...where);
    }
    const isLost = (word: string) => serviceIn(word) && !norm(next.text).includes(word);
    const thing = isPart && work.isTold && naming(work.text).find(isLost);
    if (thing) next.details = joined(", ", next.details, asWritten(work.text, thing));
  }
  // "Die Treppe ist abgetreten, die Stufen sollen belegt werden", but not "Lampe im Flur, Strahler im Bad"
  else if (!hasFigure(next.text) && isSame && work.isAsked && !work.isTold) {
    const isOneMore =
      areTwo(work.text, next.text) ||
      addsThing(work.text, next.text.replace(WITH, "")) ||
      areGone(work.text, next.text);
    // What is to be done tells more than what is broken.
    const told = says("fault", meant(work.text)) && next.isAsked ? work : next;
    told.isTold ||= !isOneMore;
    // "3 Zimmer und einen Flur streichen"
    const kept = told === work ? next : work;
    const isRoom = (word: string) => namesRoom(word) || says("balcony", word);
    const isOther = (word: string) => isRoom(word) && !words(kept.text).includes(word);
    const rooms = naming(told.text).filter(isOther);
    if (told.isTold && rooms.length > 0 && words(kept.text).some(isRoom))
      kept.details = joined(
        ", ",
        kept.details,
        ...rooms.map((room) => asWritten(told.text, room)),
        told.details,
      );
  }
}
