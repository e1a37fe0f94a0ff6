// From the parts of a sentence to the works that it asks for.

import {
  asksForWork,
  carries,
  isCleaning,
  isContextOf,
  isFacade,
  isFamily,
  isMaking,
  isRemoval,
  isToGo,
  isVerb,
  meant,
  namesService,
} from "./library/index.ts";
import { countIn, isClose, isThing, multiplied, type Part } from "./parts.ts";
import { cutPrice, type Figure, figuresIn, oneOf, without } from "./quantities.ts";
import {
  asWritten,
  besidesPlaces,
  hasFigure,
  hasMeasure,
  hasPrice,
  hasVerb,
  IS_NEW,
  isColour,
  isOnlyVerb,
  isOrder,
  isPlace,
  isRequest,
  isSurface,
  isUnknownVerb,
  isWhole,
  loneFigure,
  NEW,
  NOT,
  namesRoom,
  naming,
  ONE,
  painted,
  QUALIFIES,
  removes,
  scoreOf,
  serviceIn,
  THING,
  telling,
  withVerb,
} from "./roles.ts";
import { FILLING } from "./talk.ts";
import { norm, stems, words } from "./text.ts";

export interface Piece {
  text: string;
  /** It asks for a work; others are talk, unless they hold a figure or name a service of the catalog. */
  isWork: boolean;
  /** Its quantity is that of the rooms: "Zimmer 20 m², Flur 12 m², beide Laminat". */
  isSum?: boolean;
  /** The next one is done on the same thing: "Wände spachteln und streichen, 28 m²". */
  isShared?: boolean;
  /** What follows tells it in parts: "2 Bäder fliesen, Boden je 6 m², Wände je 22 m²". */
  isTold?: boolean;
  /** Introduces what follows. */
  isHeading?: boolean;
  /** "Murs 110 m²" below "peintre": the work without its surface. */
  core?: string;
}

/** A sentence while it is read. */
interface Reading {
  /** Of the whole message. */
  pieces: Piece[];
  /** Where the sentence begins among them. */
  start: number;
  parts: readonly Part[];
  /** Below a heading all is wanted. */
  isList: boolean;
  /** Rooms that wait for their work: "Zimmer 20 m², Flur 12 m², beide Laminat" */
  open: string;
  /** "Je 6 m²" is meant for each of so many. */
  count: number;
  isEach: boolean;
  /** What a verb before its things reaches: "enlever le papier peint et la moquette". */
  leading: string | undefined;
}

/** A part of it, with what stands around. */
interface Said extends Part {
  before: Part | undefined;
  next: Part | undefined;
  /** The piece before it, in the same sentence and in any. */
  last: Piece | undefined;
  earlier: Piece | undefined;
  /** "WC und Lavabo montieren": the verb that reaches it from behind. */
  behind: string | undefined;
}

/** Adds the works of a sentence. What is no work of its own tells more of one before. */
export function addWorks(
  pieces: Piece[],
  parts: readonly Part[],
  isList: boolean,
  count: number,
): void {
  const heading = pieces.at(-1);
  const reading: Reading = {
    pieces,
    start: pieces.length,
    parts,
    isList,
    open: "",
    count: Math.max(count, countIn(heading?.text ?? "")),
    isEach: false,
    leading: heading?.isHeading ? verbIn(heading.text) : undefined,
  };
  parts.forEach((part, at) => {
    const said = heard(reading, part, at);
    const isTaken = NOT.test(said.text) || TAKING.some((take) => take(reading, said));
    if (!isTaken) addWork(reading, said);
  });
  const { open } = reading;
  if (open.trim()) pieces.push({ text: open, isWork: asksForWork(open) || isToGo(open) });
}

function heard(reading: Reading, part: Part, at: number): Said {
  const { pieces, parts, start } = reading;
  // "Je 5 m² Boden und 22 m² Wand"
  const isListed = isClose(part.joint) || figuresIn(part.text)[0]?.kind === "count";
  const each = multiplied(part.text, reading.count, reading.isEach && isListed);
  reading.isEach = each !== part.text;
  const own = painted(
    oldOne(each, pieces.findLast((piece) => hasFigure(piece.text)) ?? pieces.at(-1)),
  );
  if (!hasMeasure(own) && !reading.isEach) reading.count = Math.max(reading.count, countIn(own));
  const earlier = pieces.at(-1);
  return {
    ...part,
    text: own,
    before: parts[at - 1],
    next: parts[at + 1],
    last: pieces.length > start ? earlier : undefined,
    earlier,
    behind: verbBehind(parts, at),
  };
}

/** "Ein neuer Zaun. Der alte kann weg." */
function oldOne(text: string, earlier: Piece | undefined): string {
  const isOld = earlier && words(meant(text)).some(isRemoval) && naming(meant(text)).every(isVerb);
  if (!isOld || !OLD.test(text)) return text;
  const thing = earlier.text.match(/\p{L}+/gu)?.find((word) => isThing(norm(word)));
  return thing ? text.replace(OLD, `$& ${thing}`) : text;
}
const OLD = /(?<!\p{L})(?:alten?|ancien(?:ne)?s?|vjet[ëe]r\p{L}*)(?!\p{L})/iu;

/** What a part can tell of the works before it, tried in this order. */
const TAKING = [takeFigure, takeSurface, takeRoom, takeVerb];

/** "Das sind etwa 25 m²" */
function takeFigure(reading: Reading, { text, last, next }: Said): boolean {
  const figure = loneFigure(text);
  if (!figure && !isOnlyPrice(text)) return false;
  const near = reading.pieces.slice(-NEAR);
  // The size of the flat was only a guess: "Kemi banese 90 m2, me ngjyros, muret jan 200 m2".
  const guess = figure && last?.isSum && figuresIn(last.text).length === 1 && last;
  if (guess) {
    guess.text = `${without(guess.text, figuresIn(guess.text)[0])} ${figure}`;
    guess.isSum = false;
    return true;
  }
  const lacking = near.findLast((piece) => !figure || lacks(piece, figure, piece === last));
  if (lacking && !reading.open) {
    lacking.text += ` ${figure ?? text}`;
    lacking.isWork ||= lacking === last || scoreOf(lacking.text) > 0;
  } else reading.open += `${text}${next?.joint ?? ""}`;
  return true;
}

/** "Boden je 6 m²" of a bathroom that is tiled */
function takeSurface({ pieces, isList }: Reading, { text, joint, last, behind }: Said): boolean {
  if (!isSurface(text)) return false;
  const core = behind ?? topicOf(pieces, text);
  if (core && (hasFigure(text) || isList)) {
    tell(pieces, { text: withVerb(text, core), isWork: true, core });
    return true;
  }
  // "Peinture de 2 chambres, murs et plafonds, total 150 m²"
  if (!last || !core || behind || words(last.text).some(isSurface)) return false;
  last.text += `${joint}${text}`;
  return true;
}

/** "Flur 12 m²" */
function takeRoom(reading: Reading, { text, joint, last, next, behind }: Said): boolean {
  if (!isPlace(text) || behind) return false;
  const { pieces } = reading;
  // "Wände streichen, Bad neu"
  if (last && !hasFigure(text) && NEW_ROOM.test(text)) {
    pieces.push({ text, isWork: true });
    return true;
  }
  // "Wohnzimmer streichen 40 m², Flur auch"
  if (last && hasFigure(last.text) && !/\d/.test(text) && ALSO.test(text)) {
    pieces.push({ text, isWork: false });
    return true;
  }
  const isFlat = words(text).some(isWhole);
  // "Hecke schneiden, 3 m hoch"
  if (last && !hasFigure(text) && /\d/.test(text)) last.text += `${joint}${text}`;
  if (!hasFigure(text) || (last && isFlat && serviceIn(last.text)?.unit !== "m²")) return true;
  const general = pieces.slice(-NEAR).findLast((piece) => serviceIn(piece.text));
  const told = general && inRoom(general, text, last !== undefined);
  if (told) tell(pieces, { text: told, isWork: true, isSum: isFlat && !isCleaning(told) });
  else if (last && !hasFigure(last.text)) last.text += `${joint}${text}`;
  else if (next) reading.open += `${text}${next.joint}`;
  else if (last) pieces.push({ text, isWork: true });
  return true;
}

const NEW_ROOM =
  /^\W*(?:(?:eine?|une?|nj[ëe]) )?(?:neue?s? (?:bad|küche)|(?:bad|küche) (?:komplett )?neu|nouvelle (?:salle de bains?|cuisine)|(?:banjo|kuzhin[ëe]) e re)\W*$/iu;

/** "Neu lackieren": what stands before it. */
function takeVerb({ pieces, start }: Reading, { text, joint, last, earlier, next }: Said): boolean {
  // "Die Decke hat Schimmel, 4 m². Bitte behandeln und streichen."
  if (!last && earlier?.isWork && isBid(text) && !hasVerb(earlier.text)) {
    earlier.text += ` ${text}`;
    return true;
  }
  const isOnly = isOnlyVerb(text);
  if (!isOnly && !isUnknownVerb(text)) return false;
  // "Und schauen, warum …"
  if (OFFICE.test(text)) return true;
  if (last) {
    addVerb(pieces, start, { text, joint });
    return true;
  }
  // "Könnten Sie am Wochenende streichen?"
  const isTold = earlier && (hasFigure(earlier.text) || words(text).some(isColour));
  if (isTold && !hasFigure(text) && isFamily(serviceIn(text), serviceIn(earlier.text))) return true;
  // "Es regnet am Kamin rein. Bitte abdichten."
  const isNoun = /^\p{Lu}/u.test(asWritten(text, naming(text).find(isVerb)) ?? "");
  const isBare = earlier && !isNoun && !earlier.isHeading && !hasFigure(text + earlier.text);
  if (isBare && !hasPrice(text)) {
    earlier.text += ` ${text}`;
    earlier.isWork = true;
    return true;
  }
  if (earlier && isOnly && naming(text).some(isVerb) && scoreOf(text) === 0) {
    const isMore = scoreOf(`${earlier.text} ${text}`) > scoreOf(earlier.text);
    if (isMore && !isNoun) addVerb(pieces, start, { text, joint: ", " });
    return true;
  }
  // "Isoler et repeindre la façade"
  if (!isOnly || !next || !isClose(next.joint) || isOnlyVerb(next.text)) return false;
  const things = telling(next.text).filter((word) => !isVerb(word));
  pieces.push({ text: `${text} ${things.join(" ")}`, isWork: true, isShared: true });
  return true;
}

const isBid = (text: string) =>
  /^\s*bitte \p{Ll}{5,}(?:en|ern|eln)[\s.]*$/iu.test(text) && !OFFICE.test(text);

function addWork(reading: Reading, said: Said): void {
  const { pieces, start, isList } = reading;
  const { last, next, joint } = said;
  const text = reached(reading, said);
  const isEnum = pieces.length > start + 1;
  if (last && isDetail(text, said, last, isList, isEnum)) {
    last.text += `${joint}${text}`;
    return;
  }
  if (next && goesWith(text, next)) {
    reading.open += `${text}${next.joint}`;
    return;
  }
  if (covers(pieces.slice(start), text)) return;

  if (last && !hasFigure(last.text) && countsIt(last.text, text)) {
    last.text += `, ${text}`;
    return;
  }

  const { open } = reading;
  reading.open = "";
  const areRooms = open !== "" && isPlace(open);
  // "Im Flur 9 m² und in der Küche 11 m² Fliesen"
  const isSecond = areRooms && isClose(joint) && hasMeasure(text) && WHERE.test(` ${text}`);
  if (isSecond) pieces.push({ text: `${coreOf(text)} ${open}`, isWork: true });
  // "Der Flur (12 m²) braucht einen neuen Boden, am liebsten Fliesen"
  const isFloor = last !== undefined && !serviceIn(last.text) && isCovered(last.text, text);
  if (last) {
    last.isShared ||= said.isRenewed;
    // "Neuer Boden, 16 m² Laminat"
    last.isTold ||= isFloor;
    // "Les boiseries sont à laquer, 6 portes"
    const isSame = text !== said.text && isFamily(serviceIn(last.text), serviceIn(text));
    last.isTold ||= isSame && hasFigure(text) && !hasFigure(last.text);
  }
  const isSum = areRooms && !hasFigure(text);
  const size = isFloor && !hasFigure(text) ? ` ${measureIn(last.text)}` : "";
  const whole = (isSum || !areRooms ? open + text : text) + size;
  const isNext = pieces.some(({ isWork }) => isWork);
  const isWork = isWanted(whole, said, isNext, isList || (isEnum && NOUN.test(text)));
  pieces.push({ text: whole, isSum, isWork: isWork || (isFloor && last.isWork) });
}

/** "Fensterreinigung im Haus, 22 Fenster" */
function countsIt(work: string, text: string): boolean {
  const [thing = "", ...others] = naming(text);
  const isIn = (word: string) => word.length > thing.length + 2 && word.startsWith(thing);
  return others.length === 0 && thing.length > 3 && hasFigure(text) && words(work).some(isIn);
}

/** The part with the verb and the place that are meant for it too. */
function reached(reading: Reading, said: Said): string {
  const { pieces, isList, leading } = reading;
  const { last, behind } = said;
  // "Die Decke hat Schimmel, 4 m². Danach neu streichen."
  const earlier = pieces.slice(-NEAR).findLast((piece) => words(piece.text).some(isSide))?.text;
  const surface = isOnlyVerb(said.text) && earlier && words(earlier).find(isSide);
  const text = surface ? `${asWritten(earlier, surface)} ${said.text}` : said.text;
  const isMore = ALSO.test(text) || (last && hasFigure(text) && !hasFigure(last.text));
  const before = isMore && pieces.findLast(({ isWork }) => isWork);
  const full = lent(
    { ...said, text },
    behind,
    leading ?? (before ? verbIn(before.text) : undefined),
  );
  reading.leading = verbBefore(text) ?? leading;
  const heading = isList && pieces.findLast((piece) => piece.isHeading);
  return heading ? placed(full, heading.text) : full;
}

const isSide = (word: string) => isSurface(word) || isFacade(word);

/** "Terrasse, mit Betonplatten", but "Fassade dämmen, mit neuem Putz" is two works. */
function isDetail(
  text: string,
  { joint, behind, next }: Said,
  last: Piece,
  isList: boolean,
  isEnum: boolean,
): boolean {
  if (hasFigure(text)) return false;
  // "Ein Zaun, mit einer Gartentür"
  const own = serviceIn(text);
  if (own?.unit === "Stk" && own !== serviceIn(last.text) && WITH_ONE.test(text)) return false;
  // "Dielen 48 m² schleifen, oben kommt Kork hinein, 36 m²"
  if (hasFigure(last.text) && next && loneFigure(next.text)) return false;
  const service = serviceIn(`${last.text} ${text}`);
  if (
    QUALIFIES.test(text) &&
    !words(text).some(isVerb) &&
    (!service || service === serviceIn(last.text))
  )
    return true;
  return !AND.test(joint) && !behind && !isList && isQuality(text, isEnum);
}
const WITH_ONE = /^\s*(?:mit|avec|me) (?:eine[rmn]?|une?|nj[ëe])\s/iu;
const AND = /(?:und|et|dhe|edhe|&)\s*$/i;

/** "5 m² Boden und 22 m² Wand, alles fliesen" */
function covers(pieces: readonly Piece[], text: string): boolean {
  const bare = pieces.filter((piece) => isSurface(piece.text) && !serviceIn(piece.text));
  if (bare.length === 0 || hasFigure(text) || serviceIn(text)?.unit !== "m²") return false;
  for (const piece of bare) {
    piece.text = withVerb(piece.text, coreOf(text));
    piece.isWork = true;
  }
  return true;
}

/** A figure that stands alone belongs to one of so many pieces before it. */
const NEAR = 3;

const isOnlyPrice = (text: string) => {
  const { price, rest } = cutPrice(text, 1);
  return price !== null && telling(rest).length === 0;
};

/** "WC und Lavabo montieren": German has its verb at the end. */
function verbBehind(parts: readonly Part[], at: number): string | undefined {
  for (let i = at + 1; i < parts.length; i++) {
    const { text, joint } = parts[i] as Part;
    const said = telling(text);
    const verb = said.findLast(isVerb);
    if (verb && said.length > 1 && said.at(-1) === verb)
      return isClose(joint) ? asWritten(text, verb) : undefined;
    if (hasVerb(text) || !(isClose(joint) || joint.startsWith(","))) return undefined;
  }
  return undefined;
}

const verbIn = (text: string) => asWritten(text, words(text).find(isVerb));

/** "Pose d'une douche et d'un lavabo" */
function verbBefore(text: string): string | undefined {
  const said = telling(meant(text)).filter((word) => !FILLING.has(word));
  const at = said.findIndex((word) => isVerb(word) || namesService(word));
  const isFirst =
    isVerb(said[at] ?? "") &&
    words(text).includes(said[at] ?? "") &&
    said.slice(at).some((word) => !isVerb(word));
  return isFirst ? asWritten(text, said[at]) : undefined;
}

/** With the verb that reaches it, where that tells more of the work. */
function lent({ text, joint }: Part, behind: string | undefined, before?: string): string {
  const said = behind ?? before;
  const verb = TRADES[norm(said)] ?? said;
  if (!verb || hasVerb(text) || MAKES.test(text) || OFTEN.test(text) || PARTICLE.test(verb))
    return text;
  if (isRemoval(norm(verb)) && (IS_NEW.test(text) || !isClose(joint))) return text;
  const more = withVerb(text, verb);
  // "Können Sie mähen? Die Hecke auch."
  const service = serviceIn(more);
  const things = words(text).filter((word) => isThing(word) && !isSurface(word));
  const isOf = (thing: string) =>
    service !== null && (carries(thing, service) || isContextOf(thing, service));
  if (service && things.length > 0 && !things.some(isOf)) return text;
  // "Wände streichen, neue Bodenbeläge"
  if (scoreOf(verb) > 0 && IS_NEW.test(text)) return text;
  // "Spüle und Geschirrspüler anschliessen"
  const isListed = isClose(joint) || verb === behind;
  if (scoreOf(more) === 0)
    return isListed && isMaking(norm(verb)) && !hasFigure(text) ? more : text;
  const isSame = hasFigure(text) && serviceIn(more) !== null && serviceIn(more) === serviceIn(text);
  return isSame || scoreOf(more) - scoreOf(text) >= 0.5 ? more : text;
}

/** "Aménager les combles : isolation 60 m²" */
function placed(text: string, heading: string): string {
  const place = heading.match(/\p{L}+/gu)?.find((word) => {
    const service = serviceIn(`${text} ${word}`);
    const isMore = scoreOf(`${text} ${word}`) - scoreOf(text) >= 0.5;
    // "Entkernung: Küche ausbauen"
    const isPlace = !serviceIn(word) || isFamily(serviceIn(word), service);
    return isMore && isPlace && !isVerb(norm(word)) && isFamily(service, serviceIn(text));
  });
  return place ? `${text} ${place}` : text;
}

/** Whether a floor gets this covering. */
const isCovered = (floor: string, covering: string) =>
  words(floor).some((word) => /^(?:fuss)?boden$|^sol$|^dysheme/.test(word)) &&
  /^(?:Laminat|Vinyl|Parkett|Teppich|Boden|Fliesen)/.test(serviceIn(covering)?.de ?? "");

/** "Bitte auch die Heizkörper" */
export const ALSO = /(?<!\p{L})(?:auch|ebenfalls|aussi|également|gjithashtu)(?!\p{L})/iu;

/** "Me bo suvatim" */
const MAKES = /(?<!\p{L})me (?:b[oa]|b[ëe]r[ëe])(?!\p{L})/iu;

const PARTICLE = /^(?:rein|raus|runter|hin|dran|drauf|weg|ab)$/;

/** "2 fois par an" */
const OFTEN =
  /(?<!\p{L})(?:fois|mal|an|mois|jahr|monat|woche|semaine|jav[ëe]|muaj|her[ëe])(?!\p{L})/iu;

/** "3 Fenster, neu lackieren", "Fassade 320 m² dämmen und streichen" */
function addVerb(pieces: Piece[], start: number, part: Part): void {
  const { text, joint } = part;
  const last = pieces.at(-1) as Piece;
  // "Wohnzimmer 28 m², Schlafzimmer 15 m², beides schleifen"
  const verb = words(meant(text)).findLast(isVerb) ?? "";
  const isMeant = ({ text: thing }: Piece) => {
    const service = serviceIn(`${thing} ${text}`);
    return !hasVerb(thing) && (!serviceIn(thing) || (service !== null && carries(verb, service)));
  };
  const bare = BOTH.test(text) ? pieces.slice(start).filter(isMeant) : [];
  if (bare.length > 0) {
    for (const piece of bare) piece.text += ` ${text.replace(BOTH, "")}`;
    return;
  }
  if (isOfSame(last.text, part, pieces.length === start + 1)) {
    last.text += `${joint}${text}`;
    last.isWork ||= asksForWork(last.text) || isToGo(last.text) || hasFigure(last.text);
    return;
  }
  const thing = objectOf(pieces, start, text);
  const [figure] = figuresIn(last.text);
  const isCounted = figure?.kind !== "count" || serviceIn(`${thing} ${text}`)?.unit === "Stk";
  const isBoth = figure && isCounted && isClose(joint) && !hasFigure(text);
  const size = isBoth ? last.text.slice(figure.from, figure.to) : "";
  if (isClose(joint) && !figure) last.isShared = true;
  // "Kellertreppe abschleifen und lasieren"
  last.isWork ||= isClose(joint) && isRequest(last.text) && !OFFICE.test(last.text);
  pieces.push({ text: `${size} ${thing} ${text}`.trim(), isWork: true });
}

/** "8 dyer, ngjyrosje 260 m2": what is measured anew is another work. */
const ownMeasure = (last: string, text: string) =>
  hasFigure(last) ? figuresIn(text).find(({ kind }) => kind === "measure") : undefined;

/** Whether a verb tells more of the work before it. A window is painted, but plaster stays a work of its own. */
function isOfSame(last: string, { text, joint }: Part, isFirst: boolean): boolean {
  if (DISPOSED.test(text)) return true;
  if (SUPPLIED.test(last) && words(text).some(isMaking)) return true;
  const isDone = hasVerb(last);
  const isOther = isDone && removes(last) !== words(meant(text)).some(isRemoval);
  if (ownMeasure(last, text) || isOther || (isDone && isStrange(text))) return false;
  if (scoreOf(text) === 0) return true;

  const both = `${last}${joint}${text}`;
  const service = serviceIn(both);
  if (!service || !carries(words(meant(text)).findLast(isVerb) ?? "", service)) return false;
  const before = serviceIn(last);
  if (isDone) return service === before;
  const isKnown = before !== null || hasFigure(last) || isFirst;
  return (isKnown && before?.unit !== "m²") || (!before && scoreOf(both) > scoreOf(text) + LITTLE);
}

/** "Abschleifen und versiegeln" is one work, "mähen und vertikutieren" two. */
const isStrange = (text: string) => isUnknownVerb(text) && !words(text).some(isVerb);

/** What a verb is done to, where it begins a work of its own. */
function objectOf(pieces: readonly Piece[], start: number, text: string): string {
  const last = pieces.at(-1)?.text ?? "";
  const own = ownMeasure(last, text);
  const isNew = isStrange(text) && hasVerb(last);
  const verb = words(meant(text)).findLast(isVerb) ?? "";
  // "Oferte per fasaden, 220 m2 stiropor dhe ngjyre"
  const around = pieces.filter(
    (piece, i) =>
      piece.isHeading || (i >= start && !piece.isWork) || words(piece.text).some(isFacade),
  );
  const said = [last, ...around.toReversed().map((piece) => piece.text)];
  const thing = said
    .flatMap((text) => text.match(/\p{L}+/gu) ?? [])
    .filter((word) => !isVerb(norm(word)))
    .find((word) => {
      if (isNew) return namesService(norm(word));
      const of = serviceIn(`${word} ${text}`);
      const isMore = scoreOf(`${word} ${text}`) > scoreOf(text) + LITTLE;
      return isMore && of !== null && carries(verb, of) && (!own || own.unit === of.unit);
    });
  const isKnown = own || naming(last).some(isThing);
  return thing ?? (isKnown ? "" : (asWritten(last, naming(last).find(isStranger)) ?? ""));
}

/** "Arbeitsplatte schleifen und ölen" */
const isStranger = (word: string) =>
  ![isVerb, isColour, namesRoom, namesService].some((is) => is(word));

const BOTH = /^\s*(?:beides?|alles?|les deux|tou[st]|t[ëe] dyja|krejt)\s/iu;

/** "Rollrasen liefern und verlegen" */
const SUPPLIED = /(?<!\p{L})(?:liefer\p{L}*|fournir|livrer|sjell\p{L}*)\W*$/iu;

/** "Fliesen abschlagen und entsorgen" */
const DISPOSED = /(?<!\p{L})(?:entsorg\p{L}+|[ée]vacu\p{L}+)/iu;

// ---- What is told in parts ----

/** Replaces the works of the same kind that have no quantity: "2 Bäder fliesen, Boden je 6 m²". */
function tell(pieces: Piece[], piece: Piece): void {
  const { text } = piece;
  const service = serviceIn(text);
  const surfaces = words(text).filter(isSurface);
  for (const general of pieces.toReversed()) {
    const { unit } = serviceIn(general.text) ?? {};
    const own = words(general.text).filter(isSurface);
    const isOther = own.length > 0 && !own.some((word) => surfaces.some((it) => alike(word, it)));
    if (!unit) continue;
    if (unit !== service?.unit || !isFamily(serviceIn(general.text), service)) break;
    if (hasMeasure(general.text) || isOther) continue;
    general.isTold = true;
  }
  pieces.push(piece);
}
const alike = (a: string, b: string) => a.slice(0, 3) === b.slice(0, 3);

/** The words that a work is known by: "fliesen" in "2 Bäder fliesen" */
function coreOf(text: string): string {
  const service = serviceIn(text);
  const said = text.match(/\p{L}+/gu) ?? [];
  const own = said.filter((word) => service && carries(norm(word), service) && !isSurface(word));
  return [...new Set(own)].join(" ");
}

/** "Wände je 22 m²" are tiled where the bathroom is, and painted where the rooms are. */
const TRADES: Readonly<Record<string, string>> = {
  maler: "streichen",
  malerarbeiten: "streichen",
  peintre: "peindre",
  fliesenleger: "fliesen",
  plattenleger: "fliesen",
  carreleur: "carreler",
};

function topicOf(pieces: readonly Piece[], text: string): string | null {
  for (const piece of pieces.toReversed()) {
    // "Wandfliesen 22 m², Boden 6 m²"
    const own = coreOf(piece.text);
    const core =
      TRADES[norm(own)] ??
      own.replace(/(?:Wand|Boden)(?=flies|plätt)(\p{L})/gu, (_, first) => first.toUpperCase());
    const service = serviceIn(withVerb(text, core));
    if (core && service && words(text).some((word) => isContextOf(word, service))) return core;
  }
  return null;
}
const LITTLE = 0.3;

/** "Wände streichen: Küche 20 m², Flur 18 m²", "18 m² Parkett im Zimmer und 12 m² im Büro" */
function inRoom(last: Piece, text: string, isSame: boolean): string | null {
  const [figure] = figuresIn(text);
  const own = figuresIn(last.text).find(({ kind, unit }) => kind === "measure" && unit !== "Stk");
  if (!figure?.unit || serviceIn(last.text)?.unit !== figure.unit) return null;
  if (own && (!isSame || !words(text).some(namesRoom))) return null;
  if (isSame || words(text).some(namesRoom)) {
    const work = last.core ?? besidesRooms(without(last.text, own));
    return `${telling(work).length > 3 ? coreOf(work) : work} ${text}`;
  }
  return `${last.text} ${text.slice(figure.from, figure.to)}`;
}
const WHERE = /\s(?:ins?|im|am|auf|dans|au|n[ëe])\s.*$/iu;
const ROOMS = /(?:\s(?:le|la|les|du|des))?\s(\p{L}+)/gu;
const besidesRooms = (text: string) =>
  text.replace(WHERE, "").replace(ROOMS, (said, word) => (namesRoom(norm(word)) ? "" : said));

// ---- Kinds of works ----

/** Whether a work has no quantity yet, or only "2 Fuhren" where it is paid by "6 m³". */
function lacks({ text }: Piece, figure: string, isSame: boolean): boolean {
  const service = serviceIn(text);
  if (!service) return isSame && !hasFigure(text);
  const unit = figuresIn(figure)[0]?.unit;
  // "Neue Heizung. Beheizte Fläche 160 m²"
  if (service.unit === "pauschal" && unit === "m²") return false;
  // "Mosaik verlegen, 1 Container"
  if (unit === "Container" && !FILLS.test(text)) return false;
  const isCount = ({ kind, unit }: Figure) => kind === "count" || unit === "Stk";
  return figuresIn(text).every((figure) => isCount(figure) && service.unit === unit);
}

/** What a container is for */
const FILLS =
  /container|mulde|benne|kontejner|entsorg|schutt|schnitt|aushub|gravat|d[ée]chet|mbetur/iu;

/** "Glaswand": in a list it is a thing of its own. */
const NOUN = /^\s*\p{Lu}\p{Ll}+\s*$/u;

/** "Fichte weiss" */
const isQuality = (text: string, isNext: boolean) =>
  !(isNext && NOUN.test(text)) &&
  !ONE.test(text) &&
  !hasVerb(text) &&
  besidesPlaces(text).length <= 2 &&
  (scoreOf(text) === 0 || besidesPlaces(text).some(isColour));

/** "Wände und Decke streichen 60 m²" has one quantity for both. */
function goesWith(text: string, next: Part): boolean {
  // "Neue Ziegel + Unterspannbahn 160 m²"
  const isLaid = /^\s*\+\s*$/.test(next.joint) && scoreOf(next.text) === 0;
  if (isLaid && !hasFigure(text) && hasMeasure(next.text)) return true;
  if (!isClose(next.joint) || hasFigure(text) || !figuresIn(next.text)[0]?.unit) return false;
  const [a, b] = [serviceIn(text), serviceIn(next.text)];
  return isSurface(text) || (asksForWork(text) && isFamily(a, b));
}

/** Whether somebody asks for it. What is only named may be talk. */
function isWanted(text: string, said: Said, isNext: boolean, isList: boolean): boolean {
  const isKnown = scoreOf(text) >= THING;
  const named = naming(meant(isKnown ? text : text.replace(WHERE, "")));
  const isShort = named.length > 0 && named.length <= MOST_UNKNOWN;
  if (hasFigure(text)) return scoreOf(text) > 0 || (hasVerb(text) && isShort);
  if (asksForWork(text) || isToGo(text)) return true;
  if (named.some(isFault) && (isKnown || isShort)) return true;
  if (OFFICE.test(text)) return isKnown && (CHECKED.test(text) || isNamed(text, said, isList));
  if (isKnown) {
    return isOrder(text) || (isNext && isRequest(text) && isShort) || isNamed(text, said, isList);
  }
  if (!isShort) return false;
  const isDone = naming(meant(text)).some((word) => isMaking(word) || isRemoval(word));
  const isIn = said.before !== undefined;
  // "Et une trappe d'accès."
  if (isNext && MORE.test(text) && ONE.test(text) && !WORDS.test(text)) return true;
  if (ONE.test(text) && WANTS.test(text)) return true;
  // "Je souhaite faire poncer les joints"
  if (WISHES.test(text) && hasVerb(text) && named.some(isThing)) return true;
  return (
    (isNext && (isDone || TASK.test(text) || (isIn && (isRequest(text) || ONE.test(text))))) ||
    (isList && (isIn || hasVerb(text))) ||
    (isDone && (ASKS.test(text) || /(?:^|\s)(?:bitte|svp|merci de|lutem)\s/iu.test(text)))
  );
}

/** "Dusche, WC und Lavabo": each a thing of its own, but not in "Fliesen in Bad und WC". */
function isNamed(text: string, said: Said, isList: boolean): boolean {
  const { before, next, last, joint } = said;
  // "Le carrelage est cassé et les joints sont noirs"
  if (last?.isWork && isClose(joint) && naming(text).length <= MOST_UNKNOWN) return true;
  if (isList || [MORE, ONE, WITH_ONE, NEW, ASKS].some((sign) => sign.test(text))) return true;
  if (!before && !next) return false;
  if (next && figuresIn(next.text)[0]?.kind === "count") return true;
  const [thing = "", ...others] = telling(
    text.replace(WHERE, "").replace(/ (?:mit|avec|me) .*/u, ""),
  );
  return others.length === 0 && namesService(thing) && !isVerb(thing);
}

/** The most words of a work that nobody knows. What is longer is talk. */
const MOST_UNKNOWN = 4;

/** "Den E-Check machen" */
const TASK = /\s(?:machen|erledigen|faire)\W*$/iu;

/** What is asked of the office is no work. */
export const OFFICE = new RegExp(
  `(?<!\\p{L})${oneOf(`
    termin, preis, angebot, offert, kostenvoranschlag, foto, rechnung, vorschl, besicht, anruf, ruf, meld, erreich,
    schau, guck, pruf, prüf, schick, send, mitteil, vorbei, kommen, park, abhol, anschau, anseh, bestätig,
    rendez, devis, prix, photo, appel, passer, venir, takim`)}`,
  "iu",
);

/** "Sicherungskasten prüfen" */
const CHECKED = /^\W*\p{Lu}\p{L}+ (?:über)?prüfen\W*$/u;

/** "Die Treppe ist locker" */
const isFault = (word: string) => FAULTS.some((fault) => word.startsWith(fault));
const FAULTS = stems(`
  undicht, tropf, defekt, kaputt, klemm, leck, locker, wackel, abgetret, gesprung, geriss, beschadig, verstopf, fuit, grinc, schleift, quietsch, knarr, fissur,
  bouche, casse, pikon, problem`);

/** "Und eine Frage noch" */
const WORDS = /frage|question|pyetje|bitte|schön|gute|bonne?|idee|idée|wunsch/iu;

/** "Edhe interneti ne 4 dhoma" */
const MORE = /^\s*(?:und|ausserdem|außerdem|zusätzlich|dazu|plus|et|aussi|edhe|dhe)\s/iu;

/** "Wir brauchen ein Bücherregal" */
const WANTS =
  /(?<!\p{L})(?:brauch|bräucht|benötig|wünsch|hätten? gern|besoin|faudrait|nevoj|duhet)/iu;

const WISHES = /(?<!\p{L})(?:souhait|voudr|aimer|möcht|würde)/iu;

/** "Suche jemanden für den Winterdienst", "das WC wird neu" */
const ASKS = new RegExp(
  `(?<!\\p{L})${oneOf(`
    bekommen, erhalten, bruu?ch\\p{L}*, sollen? .+ neue[nrs]?, könnt\\p{L}*, können, kannst, pouvez, pourriez, brauch\\p{L}*, bräucht\\p{L}*, benötig\\p{L}*, suchen?, hätten?, wünsch\\p{L}*, (?:wird|werden|soll|muss|alle|auch) neu,
    wäre (?:auch |noch )?(?:schön|toll|gut), cherch\\p{L}+, besoin, faut, faudrait, nécessaires?, nötig, notwendig, erforderlich, nevoj\\p{L}*, duhe[nt]`)}(?!\\p{L})`,
  "iu",
);

// ---- The whole message ----

/** Without what is told elsewhere. */
export function settled(pieces: readonly Piece[]): Piece[] {
  for (const [i, piece] of pieces.entries()) compare(piece, pieces[i + 1]);
  // "Für die Badsanierung bitten wir um ein Angebot: Dusche, WC, Lavabo"
  const isWhole = ({ text }: Piece) =>
    !hasFigure(text) && /komplett/.test(serviceIn(text)?.de ?? "");
  const parts = pieces.filter((piece) => piece.isWork && !piece.isTold && !isWhole(piece));
  const works = pieces.filter((piece) => !piece.isTold && !(parts.length > 1 && isWhole(piece)));
  // "Wir suchen einen Maler"
  const isOther = (piece: Piece) => piece.isWork && !isTrade(piece.text);
  return works.some(isOther) ? works.filter((piece) => !isTrade(piece.text)) : works;
}

export const isTrade = (text: string) => !hasFigure(text) && TRADESMAN.test(coreOf(text));

const TRADESMAN = new RegExp(
  `^${oneOf(`
    maler, fliesenleger, plattenleger, elektriker, klempner, dachdecker, peintre, carreleur, [ée]lectricien, plombier,
    couvreur, moler, elektricist, hidraulik`)}$`,
  "iu",
);

function compare(piece: Piece, next: Piece | undefined): void {
  if (!next || hasFigure(piece.text)) return;
  const service = serviceIn(piece.text);
  const isSame = service !== null && service === serviceIn(next.text);
  if (hasMeasure(next.text)) {
    if (piece.isShared) piece.text += ` ${measureIn(next.text)}`;
    // "Einen Zaun setzen? Doppelstabmatten, 46 m"
    const isIts = isSame && figuresIn(next.text)[0]?.unit === service.unit;
    piece.isTold ||= isIts && !hasVerb(next.text) && !words(piece.text).some(namesRoom);
  } else if (isSame && !hasFigure(next.text) && !words(next.text).some(namesRoom)) {
    // "Die Treppe ist abgetreten, die Stufen sollen belegt werden"
    next.isTold ||= piece.isWork && coreOf(next.text) !== "";
  }
}

export const measureIn = (text: string) => {
  const [figure] = figuresIn(text);
  return figure ? text.slice(figure.from, figure.to) : "";
};
