// A part that is a work of its own, with what waited for it.

import { joined } from "../../../base/text.ts";
import {
  isCleaning,
  isContextOf,
  isFamily,
  isMaking,
  isPainting,
  isVerb,
} from "../../library/index.ts";
import { form, says } from "../../words/lexicon.ts";
import { figuresIn } from "../../words/quantities.ts";
import { norm, words } from "../../words/text.ts";
import {
  hasFigure,
  hasMeasure,
  hasVerb,
  isOnWindows,
  isPlace,
  isThing,
  isUnknownVerb,
  loneFigure,
  measureIn,
  namesDoing,
  namesOne,
  namesPlace,
  namesRoom,
  namesSide,
  naming,
  removes,
  serviceIn,
  withVerb,
} from "../roles.ts";
import { isOfEarlier, isUnknown, NOUN } from "./earlier.ts";
import { isNoun } from "./heard.ts";
import { isClose } from "./joints.ts";
import { isThat } from "./lent.ts";
import { isOneToBuild, reached } from "./reached.ts";
import { isCovering, isFlooring } from "./services.ts";
import { besidesPlace, isTotal } from "./sizes.ts";
import type { Reading, Told } from "./taken/reading.ts";
import { isRegular } from "./taken/room.ts";
import { isOnSurface } from "./taken/surface.ts";
import { addsThing, coreOf, tell } from "./told.ts";
import type { Work } from "./types.ts";
import { doingIn, verbBefore } from "./verbs.ts";
import { isWanted } from "./wanted.ts";

export function addWork(reading: Reading, said: Told): void {
  const { works, start, isList } = reading;
  const { last, joint } = said;
  const text = reached(reading, said);
  const isEnum = works.length > start + 1;
  if (isOfEarlier(reading, said, text, isEnum)) return;

  const { open } = reading;
  reading.open = "";
  const areRooms = open !== "" && isPlace(open);
  // "Im Flur 9 m² und in der Küche 11 m² Fliesen"
  const [[size], [own]] = [figuresIn(open), figuresIn(text)];
  const areSizes =
    [size, own].every((it) => it?.kind === "measure" || it?.kind === "product") &&
    size?.unit === own?.unit;
  // "Zimmer 28 m², Flur 8 m², zusammen 36 m² Laminat"
  const isOfAll = areRooms && areSizes && isTotal(text);
  const isSecond = areRooms && areSizes && !isOfAll && !says("home", open);
  if (isSecond)
    works.push({ text: `${open.slice(0, -joint.length)} ${coreOf(text)}`, isAsked: true });
  const isSum = areRooms && !hasFigure(text);
  // "Die Hausfassade hübsch machen 180 m² und 3 Türen": the area wasn't that of a room.
  if (areRooms && !isSum && !isSecond && !isOfAll) works.push({ text: open, isAsked: false });
  const more = last ? takenOver(last, text, said) : "";
  const whole = (isSum || !areRooms ? open + text : text) + more;
  const isNext = works.some(({ isAsked }) => isAsked);
  const isAsked =
    isRegular(whole) || isWanted(whole, said, isNext, isList || (isEnum && NOUN.test(text)));
  // "Abdichtung und Platten"
  const isOneMore = last?.isAsked === true && isClose(joint) && isNoun(text);
  const details = isOfAll ? open.replace(/[\s,]+$/, "") : undefined;
  const isOpen =
    (last !== undefined && isDoneToo(last, whole)) ||
    isOneToBuild(reading, said) ||
    isNewToo(said, text) ||
    isDoneNext(said, text) ||
    isGoneToo(said, text) ||
    // "Laminat 30 m² oder Parkett 30 m²": nobody pays for both.
    (isNext && INSTEAD.test(said.text));
  // "Wir haben ein Büro, 150 m², und brauchen eine Reinigung": the floor is what is cleaned.
  const isFloor = isCleaning(whole) && !isOnWindows(serviceIn(whole));
  const work: Work = {
    text: whole,
    isSum: isSum && !isFloor,
    isOpen,
    isAsked: isAsked || isOneMore,
    details,
  };
  // "Déneigement de l'entrée et du parking"
  const isWhere = (word: string) => namesPlace(word) || says("around", word);
  if (
    last &&
    !work.isAsked &&
    isClose(joint) &&
    !hasFigure(whole) &&
    naming(whole).every(isWhere)
  ) {
    last.details = joined(", ", last.details, whole.trim());
    return;
  }
  // "Repeindre le magasin, les murs font 65 m² en blanc"
  if (last && !hasFigure(last.text) && hasMeasure(whole) && isOnSurface(whole)) tell(works, work);
  else works.push(isOnWindows(serviceIn(whole)) ? besidesPlace(work) : work);
}

const INSTEAD = new RegExp(`^\\s*${form("or")}`, "iu");

/** "4 Fenster, 3 Türen streichen", "peindre les murs 40 m², 3 portes": painted too, or new ones? */
const isNewToo = ({ text: own, isListed, joint, before }: Told, text: string) =>
  (isListed || (joint.startsWith(",") && isPaintedSide(before?.text))) &&
  text !== own &&
  hasFigure(own) &&
  /(?:einbau|montier|verleg)en/.test(serviceIn(own)?.de ?? "");

/** "Laminat 20 m² und Fenster putzen 5 Stk": a new one, or cleaned too? */
const isDoneNext = ({ next }: Told, text: string) =>
  next !== undefined &&
  isClose(next.joint) &&
  (isCleaning(next.text) || (removes(next.text) && !says("old", next.text))) &&
  isFlooring(text) &&
  !hasVerb(text) &&
  !says("new", text);

/** "20 m² Laminat und 15 m² Teppich entfernen", "démolir le mur 10 m² et cloison 12 m²": gone too, or new ones? */
const isGoneToo = ({ text: own }: Told, text: string) =>
  removes(text) &&
  !removes(own) &&
  hasMeasure(own) &&
  serviceIn(own) !== null &&
  !says("old", own) &&
  !isThat(own);

const isPaintedSide = (text = "") =>
  hasVerb(text) && hasMeasure(text) && words(text).some(namesSide) && isPainting(serviceIn(text));

/** Whether the verb before may be meant for these things too, that would be new ones without it. */
function isDoneToo({ text: last, isOpen }: Work, text: string): boolean {
  const [own, before] = [serviceIn(text), serviceIn(last)];
  // "Fenster putzen, Teppich 60 m²", "prish pllakat 15 m² edhe laminat 20 m²": a new one?
  const isGoing = removes(last) && isVerb(norm(verbBefore(last)));
  const isFloorToo = (isCleaning(last) || isGoing) && isFlooring(text);
  if (isFloorToo && !hasVerb(text) && !says("new", text)) return true;
  const isNew = /(?:einbau|montier)en/.test(own?.de ?? "") && figuresIn(text)[0]?.kind === "count";
  // Nobody paints a lamp or a socket.
  const isElectric = /^(?:Leuchte|Steckdose|Lichtschalter)/.test(own?.de ?? "");
  if (!isNew || hasVerb(text) || says("new", text) || (isElectric && isPainting(before)))
    return false;
  const doing = norm(doingIn(last));
  if (!doing || isMaking(doing) || ADDS.test(doing)) return !doing && isOpen === true;
  // "Decke abhängen mit 8 Spots"
  const isKnown = isVerb(doing) || (before !== null && isContextOf(doing, before));
  return !isKnown || says("repair", doing) || serviceIn(withVerb(text, doing)) !== own;
}

/** "Ajouter 5 prises, 2 interrupteurs" */
const ADDS = /^(?:r?ajout|erganz|hinzuf|shto)/;

/** Where this tells the work before it anew, that one goes, and its size may be this one's too. */
function takenOver(last: Work, text: string, told: Told): string {
  const { text: own, joint, isRenewed, next } = told;
  // "Verputz der Fassade und Anstrich der Fassade, 240 m²": one size for both
  const isOnSame =
    isClose(joint) &&
    !hasFigure(last.text) &&
    naming(text).some((word) => namesSide(word) && words(last.text).includes(word));
  // "Neue am Boden (7 m²) und an den Wänden (24 m²)": the old ones were on both.
  const areMore = hasMeasure(own) && next !== undefined && hasMeasure(next.text);
  last.isShared ||= (isRenewed && !areMore) || isOnSame;
  if (!last.isShared && isDoneOnIt(last, text, told)) {
    last.isShared = true;
    // "Das Dach decken und Photovoltaik, 40 m²": the whole roof?
    last.isSum ||= !hasVerb(text) && !isUnknownVerb(text) && !naming(text).some(namesDoing);
  }
  // "Les boiseries sont à laquer, 6 portes"
  const [before, service] = [serviceIn(last.text), serviceIn(text)];
  // But "Hausputz, 16 Fenster": a house isn't counted by its windows.
  const isSame =
    text !== own && isFamily(before, service) && isOnWindows(before) === isOnWindows(service);
  // But "2 Zimmer streichen, 4 Türen", "die Fassade streichen und 12 m Zaun": nobody paints a place by its doors.
  const isArea = figuresIn(text)[0]?.unit === "m²";
  const isOfPlace = !isArea && (words(last.text).some(namesRoom) || isPlaceOnly(last.text));
  const isOpenCount =
    !hasFigure(last.text) && !namesOne(last.text) && !isOfPlace && !areRooms(last.text, text);
  const isIts =
    isSame && !isClose(joint) && hasFigure(text) && isOpenCount && !addsThing(text, last.text);
  // "Boden 30 m² beschichten, Laminat 28 m²" are two.
  const areTwo =
    (hasVerb(last.text) && hasVerb(text)) || (hasFigure(text) && naming(last.text).some(isUnknown));
  // "Estrich 36 m², darauf ein Epoxidharz"
  const isOpen = !hasFigure(text) && !(next && loneFigure(next.text));
  if (isOpen && ON_IT.test(text) && hasMeasure(last.text)) return ` ${measureIn(last.text)}`;
  // "Der Flur (12 m²) braucht einen neuen Boden, am liebsten Fliesen"
  const isFloor = !areTwo && !serviceIn(last.text) && isCovered(last.text, text);
  last.isTold ||= isFloor || isIts;
  return isFloor && !hasFigure(text) ? ` ${measureIn(last.text)}` : "";
}

/** "Wohnzimmer, Küche 12 m² und Flur streichen": two rooms, and only one of them measured */
function areRooms(one: string, other: string): boolean {
  const [own, others] = [one, other].map((text) => words(text).filter(namesRoom));
  return own?.length === 1 && others?.length === 1 && own[0] !== others[0];
}

/**
 * "Das Dach reinigen und gegen Moos behandeln, 140 m²", "alten Rasen abtragen und Rollrasen verlegen, 120 m²": it names
 * no other thing.
 */
function isDoneOnIt(last: Work, text: string, { text: own, joint, next }: Told): boolean {
  const size = hasFigure(own) ? own : (next && loneFigure(next.text)) || "";
  // "Alte Fliesen raus, neue rein": the size of the new ones is proposed for them elsewhere.
  if (removes(last.text) && serviceIn(last.text)) return false;
  const areas = words(last.text).filter((word) => isThing(word) && serviceIn(word)?.unit === "m²");
  const isOther = (word: string) =>
    !areas.some((area) => word.endsWith(area)) &&
    (isThing(word) || namesPlace(word) || namesSide(word));
  return (
    isClose(joint) &&
    !hasFigure(last.text) &&
    figuresIn(size)[0]?.unit === "m²" &&
    areas.length > 0 &&
    !naming(text).some(isOther)
  );
}

/** "Die Fassade streichen", "Wände streichen", but not "die Türen am Balkon" */
function isPlaceOnly(text: string): boolean {
  const isPart = (word: string) => namesPlace(word) || namesSide(word) || says("balcony", word);
  const said = naming(text).filter((word) => !isVerb(word));
  return said.some(isPart) && said.every((word) => isPart(word) || !isThing(word));
}

const ON_IT =
  /(?<!\p{L})(?:dr?auf|darauf|obendrauf|dar[üu]ber|par-dessus|dessus|sip[ëe]r)(?!\p{L})/iu;

/** Whether a floor gets this covering. */
const isCovered = (floor: string, covering: string) =>
  says("floor", floor) && (isFlooring(covering) || isCovering(covering));
