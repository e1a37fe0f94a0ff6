// Rooms: where a work is done, or more to do.

import { joined } from "../../../../base/text.ts";
import { isCleaning, isPainting, isVerb } from "../../../library/index.ts";
import { meant } from "../../../library/meant.ts";
import { form, QUALITIES, says } from "../../../words/lexicon.ts";
import { COUNT, figuresIn } from "../../../words/quantities.ts";
import { words } from "../../../words/text.ts";
import {
  besidesOften,
  hasFigure,
  hasMeasure,
  hasVerb,
  isHome,
  isOften,
  isOnWalls,
  isPlace,
  namesDoing,
  namesOne,
  namesRoom,
  namesSurface,
  naming,
  serviceIn,
  withVerb,
} from "../../roles.ts";
import { isClose } from "../joints.ts";
import { inRoom, inUnmeasuredRoom, tell } from "../told.ts";
import type { Part, Work } from "../types.ts";
import { cleaningOf, NEAR } from "../verbs.ts";
import { WITH } from "../wanted.ts";
import type { Reading, Told } from "./reading.ts";

/** "Büro und Küche putzen", "Endreinigung 82 m², Balkon und Keller": where it is cleaned, each room is more to do. */
export function takeCleaned(
  { works, leading, isList }: Reading,
  { text, joint, behind, last, before, next }: Told,
): boolean {
  // "Küche mit Backofen und Kühlschrank"
  const core = besidesOften(text);
  const said = naming(hasVerb(core) ? core : core.replace(WITH, ""));
  const isRoom = (word: string) => namesRoom(word) || says("balcony", word) || STAIRS.test(word);
  // "Treppenhaus 4 Etagen", on a line of its own, "edhe shkallet 3 kate"
  const isAlone = !last && !before && !next && !says("also", text);
  const bare = text.replace(STOREYS, "");
  const room = isAlone || (isList && !last) || naming(bare).length > 0 ? bare : text;
  if (said.length === 0 || !said.every(isRoom) || NO_ROOM.test(besidesOften(room))) return false;
  const cleaned = works.findLast((work) => isCleaning(work.text));
  // Stairs would be built otherwise.
  const isStairs = cleaned !== undefined && said.some((word) => STAIRS.test(word));
  const verb = behind ?? leading ?? (isStairs ? cleaningOf(cleaned) : undefined);
  const isDone = verb !== undefined && isCleaning(verb);
  if (!isDone && !cleaned) return false;
  // "Treppenhaus 1x wöchentlich", on a line of its own
  const isLine =
    !last && (isList || isAlone || besidesOften(text) !== text || isOften(next?.text ?? ""));
  // "Toilette und Teeküche bitte auch"
  const isToo = last?.isAsked === true && isClose(joint) && says("also", text);
  // "Endreinigung 92 m², dazu Balkon und Keller"
  const isOwn =
    isLine ||
    isToo ||
    [joint, isClose(joint) ? before?.joint : ""].some((it) => MORE.test(it ?? ""));
  if (isDone) works.push({ text: withVerb(text, verb), isAsked: true });
  else works.push({ text, isAsked: isOwn, isBeside: !isOwn });
  return true;
}
const STAIRS = /^(?:treppen?$|stiege|escalier|shkall)/;
const MORE = /dazu|plus|zus[äa]tzlich|au(?:ss|ß)erdem|ainsi que|gjithashtu|bashk[ëe] me/iu;
const STOREYS = new RegExp(
  `\\s\\(?${COUNT}\\d*\\s(?:etagen|stockwerke|geschosse|[ée]tages|niveaux|kate)\\)?`,
  "iu",
);
/** "In der Praxis" and "4 Stockwerke" tell where and how much. */
const NO_ROOM = new RegExp(
  `^\\s*(?!(?:du|des|de la|de l['’]|[ei])(?!\\p{L}))${form("where", "link")}|\\d`,
  "iu",
);

/** "3 Etagen Treppenhaus jede Woche", but not "wir sind jede Woche im Büro" */
export function isRegular(text: string): boolean {
  const plain = besidesOften(text);
  return plain !== text && isPlace(plain) && !says("home", plain) && !SOMEBODY.test(text);
}
const SOMEBODY =
  /^\s*(?:wir|ich|nous|je|on|jemi|jam|kemi|un[ëe])(?!\p{L})|(?<!\p{L})(?:ist|sind|est|sont|[ëe]sht[ëe]|jan[ëe])(?!\p{L})/iu;

/** "Flur 12 m²" */
export function takeRoom(
  reading: Reading,
  { text, joint, last, earlier, next, before, behind }: Told,
): boolean {
  // "Balkon 8 m², Fliesen"
  const isLaid = next && !hasFigure(next.text) && serviceIn(next.text)?.unit === "m²";
  if (!last && isLaid && isBalcony(text)) {
    reading.open += `${text}${next.joint}`;
    return true;
  }
  const { works, parts, leading } = reading;
  // "Flur 9 m² und Bad 6 m² streichen"
  const done = behind ? serviceIn(withVerb(text, behind)) : null;
  // But "Wohnung 120 m², Wände streichen" is one work.
  const areItsWalls =
    isHome(text) &&
    isOnWalls(done) &&
    next?.joint.startsWith(",") &&
    !hasFigure(next.text) &&
    words(next.text).some(namesSurface);
  if (!isPlace(text) || (done && !areItsWalls)) return false;
  // "Maison de 130 m², nous voulons une pompe à chaleur": one, not 130
  const isOne = next && (namesOne(next.text) || says("new", next.text));
  const isForHome = isOne && !last && isHome(text);
  if (isForHome && hasMeasure(text) && serviceIn(next.text)?.unit === "Stk") return true;
  // "Peindre 3 portes et le salon"
  const isNext = last && isClose(joint) && THE_ROOM.test(text) && isCounted(last.text);
  const service = isNext && leading ? serviceIn(withVerb(text, leading)) : null;
  if (isPainting(service)) return false;
  if (!hasFigure(text)) {
    const general = last ?? earlier;
    // "Wände streichen, Bad neu", "die Küche soll erneuert werden"
    const isDone = says("new", text) || /erneuer|ersetz|defekt|kaputt/i.test(meant(text));
    const unmeasured = last && isClose(joint) && inUnmeasuredRoom(last, before?.text ?? "", text);
    if (unmeasured) works.push({ text: unmeasured, isAsked: true });
    // "Das Treppenhaus neu machen"
    else if (
      isDone &&
      naming(text).length > 0 &&
      NEW_ROOM.some((list) => says(list, text)) &&
      !/\d/.test(text)
    )
      works.push({ text, isAsked: true });
    // "Wohnzimmer streichen 40 m², Flur auch": the user is asked about it.
    else if (says("also", text) && naming(text).length > 0)
      works.push({ text, isAsked: false, isBeside: true });
    // "Tabela është e vjetër, duhet e re", "die müsste ersetzt werden"
    else if (last && isDone && naming(text).length === 0) {
      last.text += `${joint}${text}`;
      last.isAsked = true;
    }
    // "Rollläden, elektrisch"
    else if (last && words(text).some((word) => QUALITIES.has(word)))
      last.details = joined(", ", last.details, text.trim());
    // "Hecke schneiden, 3 m hoch"
    else if (last && /\d/.test(text)) last.text += `${joint}${text}`;
    // "3 Zimmer streichen und einen Flur", "Repeindre salon, cuisine, chambre", "Bitte streichen: Flur, Bad"
    else if (general && naming(text).length > 0 && isOfRooms(general, joint))
      general.details = joined(", ", general.details, text.trim());
    // "Treppenhaus, Flur, Bad streichen"
    else if (!last && next && isRoomDone(parts.slice(parts.indexOf(next))))
      reading.open += `${text}${next.joint}`;
    // "Treppenhaus, jede Woche"
    else if (isRegular(text) || (next && isOften(next.text))) works.push({ text, isAsked: true });
    return true;
  }
  // "Sablage du sol :" above rooms
  const isKnown = ({ text, isHeading }: Work) =>
    serviceIn(text) !== null ||
    (hasVerb(text) && words(text).some(namesSurface)) ||
    (isHeading && (hasVerb(text) || naming(text).some(namesDoing)));
  const general = works.slice(-NEAR).findLast((work) => !work.isThere && isKnown(work));
  const told = general && inRoom(general, text, last !== undefined);
  if (told) {
    // "Den Flur streichen. Der Flur hat 9 m²": its floor says little of the walls.
    const isFloor =
      told.startsWith(general.text) &&
      words(general.text).some(namesRoom) &&
      !words(general.text).some(namesSurface) &&
      isOnWalls(serviceIn(told));
    const isSum = (isHome(text) && !isCleaning(told)) || isFloor;
    // "Küche streichen und Bad 12 m²": the kitchen too.
    const isOneMore = general === last && isClose(joint) && words(last.text).some(namesRoom);
    const work = { text: told, isAsked: true, isSum };
    if (isOneMore) works.push(work);
    else tell(works, work);
  } else if (last && !hasFigure(last.text)) last.text += `${joint}${text}`;
  // "Fassade 120 m² und Garage 40 m² reinigen, einmal im Monat"
  else if (next && !isOften(next.text)) reading.open += `${text}${next.joint}`;
  // "9 radiateurs, maison de 150 m²"
  // "Büro 100 m² wöchentlich": to a cleaner it is a work.
  else if (((last || isOften(next?.text ?? "")) && !isHome(text)) || besidesOften(text) !== text) {
    // "Treppenhausreinigung wöchentlich. Die Tiefgarage (450 m²) einmal im Jahr"
    const cleaned = works.findLast((work) => work.isAsked && isCleaning(work.text));
    const isCleanedToo = cleaned && besidesOften(text) !== text;
    works.push({ text: isCleanedToo ? withVerb(text, cleaningOf(cleaned)) : text, isAsked: true });
  }
  return true;
}

const NEW_ROOM = ["wet", "task"] as const;
/** "Le salon", "dhomën" */
const THE_ROOM = /^\s*(?:(?:les?|la)\s|l['’]|\p{L}{3,}[eëi]n[\s.]*$)/iu;
const isCounted = (text: string) =>
  figuresIn(text).some(({ kind, unit }) => kind === "count" || unit === "lfm");

const isBalcony = (text: string) =>
  hasMeasure(text) &&
  naming(text).length > 0 &&
  naming(text).every((word) => says("balcony", word));

/** Whether a room tells more of a work: one that is done in others, or the heading above. */
const isOfRooms = (work: Work, joint: string) =>
  (work.isHeading && hasVerb(work.text)) || (joint !== "" && words(work.text).some(namesRoom));

/** Whether rooms follow, and then what is done there */
function isRoomDone([part, ...others]: readonly Part[]): boolean {
  if (!part || hasFigure(part.text) || !/^,|^\s/.test(part.joint)) return false;
  const said = naming(part.text.replace(TILED, " verlegen")).filter((word) => !isVerb(word));
  const areRooms = said.length > 0 && said.every(namesRoom);
  return areRooms && (hasVerb(part.text) || isRoomDone(others));
}

/** "Die Küche fliesen" */
const TILED = / fliesen[\s.]*$/u;
