// The size or the number of a work that was named before, or one more of the same.

import { joined } from "../../../../base/text.ts";
import { isAbout, isCleaning, isMaking, isVerb } from "../../../library/index.ts";
import { form, says } from "../../../words/lexicon.ts";
import { hasPrice } from "../../../words/prices.ts";
import { COUNT, figuresIn, numberOf, without } from "../../../words/quantities.ts";
import { norm, words } from "../../../words/text.ts";
import { isOpen as isUnknown } from "../../position/fit.ts";
import { reading } from "../../position/reading.ts";
import type { Part } from "../../position/senses.ts";
import {
  besidesOften,
  hasFigure,
  hasMeasure,
  hasVerb,
  isOnWalls,
  isOnWindows,
  isRequest,
  isSameThing,
  isSurface,
  isThing,
  loneFigure,
  measureIn,
  namesDoing,
  namesOne,
  namesRoom,
  namesSurface,
  naming,
  removes,
  serviceIn,
} from "../../roles.ts";
import { isClose } from "../joints.ts";
import { isFlooring, isOnGround, isPlaster } from "../services.ts";
import { isLeft, isTotal, placeSize } from "../sizes.ts";
import { isTrade, sizeIn } from "../told.ts";
import type { Work } from "../types.ts";
import { isStranger, NEAR } from "../verbs.ts";
import type { Reading, Told } from "./reading.ts";

/** "Drei Steckdosen im Wohnzimmer und eine in der Küche": another one, but not in "2 Lampen, eine im Bad" */
export function takeOther({ works }: Reading, { text, joint, last, before }: Told): boolean {
  const [, count = "", where = ""] = OTHER_ONE.exec(text) ?? [];
  const thing = last && without(last.text, figuresIn(last.text)[0]);
  const isMore = isClose(joint) && !OTHER_ONE.test(before?.text ?? "");
  if (!where || !thing || !(isMore || LAST_PLACE.test(thing))) return false;
  // "Ein Regal im Flur montieren und eins im Bad"
  const verb = VERB_BEHIND.exec(thing)?.[0] ?? "";
  const same = thing
    .replace(verb, "")
    .replace(LAST_PLACE, "")
    .replace(UP_TO_ONE, "$1")
    .replace(/^\s*Et /u, "")
    .trim();
  // "3 prises dans le salon et une dans la chambre", "poser 3 prises …"
  const [task = ""] = INFINITIVE.exec(same) ?? [];
  const isOne = says("one", same) && says("one", count);
  const all = isOne ? same : `${task}${numbered(count)} ${same.slice(task.length).trim()}`;
  works.push({ text: `${all} ${where}${verb}`, isAsked: true, isOther: true });
  last.isAsked ||= !last.isThere;
  return true;
}
const INFINITIVE = /^\p{L}{3,}(?:er|ir|dre|ttre)\s+/u;
const numbered = (count: string) => (says("one", count) ? "1" : count);
const VERB_BEHIND = /(?<=\s\P{Ll}.*)\s\p{Ll}{4,}(?:en|ern|eln)[\s.]*$/u;
/** Where it is, or what it is for */
const AT = `(?:${form("where")}|à l['’]?(?=\\p{L})|(?:f[üu]rs?|zu[mr]|pour|p[ëe]r|devant|derri[èe]re|c[ôo]t[ée])(?!\\p{L}))`;
const THERE =
  "(?:derri[èe]re|devant|dehors|dedans|en (?:haut|bas)|[àa] l['’][ée]tage|oben|unten|hinten|vorne?|drau(?:ss|ß)en|drinnen|lart|posht[ëe]|jasht[ëe]|brenda)[\\s.]*$";
const LAST_PLACE = new RegExp(`\\s(?:${AT}\\s(?!.*\\s${AT}\\s).*$|${THERE})`, "iu");
/** Up to "poser une" or "eine" */
const UP_TO_ONE = new RegExp(
  `^.*?((?:(?<!\\p{L})(?:\\p{L}+(?:er|ir|dre|ttre)|me \\p{L}+) )?${form("one")}\\s)`,
  "iu",
);
const OTHER_ONE = new RegExp(
  `^\\s*(${form("one")}|${COUNT}|\\d{1,2})\\s+(${AT}\\s?.+|${THERE})$`,
  "iu",
);

/** "Terrassenplatten verlegen, der Balkon ist 8 m² gross" */
export function takeSize(reading: Reading, { text, last, next }: Told): boolean {
  const { place = "", size = "", unit } = placeSize(text) ?? {};
  const { works } = reading;
  const isIts = (work: Work) => words(work.text).some((word) => isSameThing(word, norm(place)));
  // But a hedge that measures something is to be cut.
  const isWork = isThing(norm(place)) && !says("balcony", place) && !works.some(isIts);
  if (!size || isWork || says("home", place)) return false;
  if (PLOT.test(place) && !works.some(isIts)) return true;
  // "Die Terrasse hat 45 m² und soll gereinigt werden"
  if (next && isClose(next.joint) && hasVerb(next.text) && !naming(next.text).some(isThing)) {
    next.text = `${place} ${size} ${next.text}`;
    return true;
  }
  const open = works
    .slice(-NEAR)
    .filter(
      (work) => (work.isAsked || (isIts(work) && !says("balcony", place))) && !isTrade(work.text),
    )
    .filter((work) => (serviceIn(work.text)?.unit ?? "m²") === unit)
    .filter((work) => lacks(work, size, work === last));
  // "Zimmer und Flur streichen. Das Zimmer hat 28 m²": says nothing of the corridor.
  const own = namesRoom(norm(place)) ? open.filter(isIts) : [];
  const lacking = own.length > 0 ? own : open;
  // "Teppich raus und Parkett verlegen. Das Zimmer hat 20 m²"
  const isOneFloor =
    lacking.every((work) => isFlooring(work.text)) &&
    lacking.filter((work) => !removes(work.text)).length === 1;
  for (const work of lacking) {
    work.text = `${size} ${work.text}`;
    // The floor says little of the walls.
    work.isSum = (lacking.length > 1 && !isOneFloor) || isOnWalls(serviceIn(work.text));
  }
  if (lacking.length === 0 && next) reading.open += `${size}${next.joint}`;
  return lacking.length > 0 || next !== undefined;
}

/** Nobody has all of it mown or paved. */
const PLOT = /^(?:grundst[üu]ck|parzelle|parcelle|terrain)/iu;

/** "Fenêtres : salon 3, chambres 4, soit 7 en tout" */
export function takeTotal({ works, start }: Reading, { text, earlier }: Told): boolean {
  const [[total], [own]] = [figuresIn(text), figuresIn(earlier?.text ?? "")];
  const isCount = [total, own].every((it) => it?.kind === "count" || it?.unit === "Stk");
  // "3 Std Fliesen, 5 Std Malerarbeiten, zusammen 8 Std"
  const areHours = [total, own].every((it) => it?.unit === "Std");
  const isBare = naming(text).every((word) => says("amounts", word) || says("together", word));
  if (!earlier || !total || !(isCount || areHours) || !isBare || !isTotal(text)) return false;
  const sumOf = (said: string) =>
    (said.match(/\d+(?:,\d+)?/g) ?? []).reduce((sum, number) => sum + numberOf(number), 0);
  if (areHours && own?.qty === total.qty) earlier.text += text.slice(total.to);
  else if (sumOf(earlier.text) === total.qty)
    earlier.text = `${total.qty} ${without(earlier.text, own)}`;
  // "2 Türen und 3 Fenster, insgesamt 5 Stück"
  else if (
    sumOf(
      works
        .slice(start)
        .map((work) => work.text)
        .join(" "),
    ) !== total.qty
  )
    return false;
  return true;
}

/** "Obstbaumschnitt, 4 Bäume", "Teppichreinigung, 3 Teppiche": those that the work before it is done to */
export function takeThings(_: Reading, { text, joint, last, behind }: Told): boolean {
  const [figure, ...others] = figuresIn(text);
  // "Neu säen, 6 m³ Erde": that is brought.
  const isOfThings = figure?.kind === "count" || MEASURED.includes(figure?.unit ?? "");
  if (!figure || !isOfThings || others.length > 0 || hasPrice(text) || behind) return false;
  const [thing = "", ...more] = naming(text);
  // "Pastrimi i dritareve çdo 3 muaj, 24 dritare": how often goes elsewhere.
  const isPlain = last && !hasFigure(last.text) && besidesOften(last.text) === last.text;
  const isOpen = isPlain && joint.includes(",") && !says("new", text);
  if (!isOpen) return false;
  // "Laubentfernung, 300 m² Rasen"
  const isNew = hasVerb(text) || naming(text).some((word) => ROLLED.test(word));
  const isDone = isOnGround(last.text) || isStrangeDoing(last.text);
  if (isDone && figure.unit === "m²" && thing && !isNew) {
    last.text += `, ${measureIn(text)}`;
    last.details = joined(", ", last.details, without(text, figure).replace(OF, "").trim());
    return true;
  }
  if (more.length > 0) return false;
  // "Desinfektion, 120 m² Boden", "Sanitärreinigung, 4 WCs", but not "Endreinigung, 2 Backöfen"
  const isPlace = figure.unit === "m²" ? !isFlooring(thing) : TOILET.test(thing);
  if (!(isCleaning(last.text) && isPlace) && !isDoneTo(last.text, thing)) return false;
  // "Vertikutieren, 300 m² Rasen" is "300 m² Rasen vertikutieren".
  const [verb = ""] = AS_NOUN.exec(last.text) ?? [];
  last.text = verb ? `${text.trim()} ${verb.toLowerCase()}` : `${last.text}, ${text.trim()}`;
  last.isAsked = true;
  return true;
}

/** "Rollrasen" is new. */
const ROLLED = /^(?:roll|rouleau|fertig|kunst)/;
const TOILET = /^(?:wcs?$|toilet|tualet)/;
const AS_NOUN = /(?<=^\s*)\p{Lu}\p{Ll}{3,}(?<!i)(?:en|ern|eln)(?=[\s.]*$)/u;
const MEASURED: readonly string[] = ["m²", "lfm", "Stk"];

/** "Schädlingsbekämpfung", and nothing else */
function isStrangeDoing(work: string): boolean {
  const [doing = "", ...others] = naming(work);
  const isStrange = namesDoing(doing) && isStranger(doing) && !says("home", doing);
  return isStrange && others.length === 0 && !serviceIn(work);
}

/** Whether a work says what is done to that thing, or only what is done */
function isDoneTo(work: string, thing: string): boolean {
  const { acts, heads, parts } = reading(work);
  const [own] = reading(thing).heads;
  if (!own || acts.size === 0) return false;
  const service = serviceIn(work);
  // What can be felled is a tree.
  const isTree = serviceIn(`${thing} fällen`)?.unit === "Baum";
  // "Türen ausbauen, 3 Türen": may be new ones.
  const isIt = ({ word, stem, sense }: Part) =>
    // "Dachrinnenreinigung, 24 m Rinne"
    ((stem === own.stem || isSameThing(word, thing) || word.includes(thing)) && !removes(work)) ||
    (sense === "baum" && isTree);
  // "Tonte, 300 m² de gazon", but not "Spachteln, 3 Türen"
  const isPossible = !service || isAbout(thing, service);
  const isOnlyDone = naming(work).length === 1 && heads.every(isUnknown) && isPossible;
  return parts.some(isIt) || isOnlyDone;
}

/** "Das Parkett im Flur abschleifen. 28 m² Eiche": what is there, and no work of its own */
export function takeMaterial(_: Reading, { text, earlier }: Told): boolean {
  const size = sizeIn(text);
  const isIt = (word: string) => says("material", word) || isPlaster(word);
  const isOnly =
    [text, ...naming(text)].some(isIt) &&
    naming(text).every((word) => isIt(word) || !isThing(word)) &&
    !hasVerb(text) &&
    !(["new", "asks", "also"] as const).some((list) => says(list, text));
  if (!size || !isOnly || !earlier?.isAsked || hasFigure(earlier.text)) return false;
  // "Teppich raus. 30 m² Eiche", "Platten verlegen. 30 m² Granit": that is the new floor.
  const isNew = removes(earlier.text) || (serviceIn(text) && words(earlier.text).some(isMaking));
  const rooms = words(earlier.text).filter(namesRoom);
  const isElsewhere = words(text).some((word) => namesRoom(word) && !rooms.includes(word));
  if (!hasVerb(earlier.text) || isNew || (rooms.length > 0 && isElsewhere)) return false;
  const service = serviceIn(earlier.text);
  if (service && service.unit !== size.unit) return false;
  const material = without(text, size).replace(OF, "").trim();
  // "120 m² Putz" may also be a new one, and a façade of wood has another price.
  const isOther = service !== null && serviceIn(`${earlier.text} ${material}`) !== service;
  earlier.isSum ||= isPlaster(text) || isOther;
  earlier.text = `${measureIn(text)} ${earlier.text}`;
  earlier.details = joined(", ", earlier.details, material);
  return true;
}
const OF = /^\s*d(?:e |['’])/u;
const TO_DO = / à \p{L}+re?(?=[\s.]*$)/u;

/** "Das sind etwa 25 m²" */
export function takeFigure(reading: Reading, { text, joint, last, earlier, next }: Told): boolean {
  // "Parkett verlegen, 30 m² mit Sockelleisten"
  const isWith = last && hasMeasure(text) && !isDone(text) && WITH_IT.test(text);
  if (isWith && lacks(last, measureIn(text), true)) {
    last.text += ` ${text}`;
    return true;
  }
  const isItsSide = last && !hasFigure(last.text) && hasVerb(last.text) && isOn(last.text, text);
  const figure = loneFigure(text) ?? (isItsSide ? measureIn(text) : null);
  if (!figure) return false;
  // "Einen Epoxidboden in der Garage. Das sind 36 m².", "Graffiti entfernen? Etwa 4 m²."
  const isUnknown = (work: Work) =>
    work === earlier &&
    !serviceIn(work.text) &&
    (says("layer", work.text) || (work.isAsked && !last));
  const open = reading.works
    .slice(-NEAR)
    .filter((work) => !work.isThere || work === last)
    .filter((work) => lacks(work, figure, work === last || isUnknown(work)));
  // "Rasen mähen und Hecke schneiden. Es sind 600 m²": of the lawn.
  const unit = figuresIn(figure)[0]?.unit;
  // "3 Büros putzen. Graffiti entfernen. Es sind 13 m²": of what nobody knows, for it stands there last.
  const isOf = (work: Work) =>
    unit !== undefined &&
    ((isUnknown(work) && !isTotal(text)) || serviceIn(work.text)?.unit === unit);
  const lacking = (last ? undefined : open.findLast(isOf)) ?? open.at(-1);
  if (lacking) {
    // "Jeden Tag ab 18, 250 m²" are no 18 250.
    // "Die Hecke ist viel zu hoch. Sie ist 25 m lang", "Hecke bis 2 m Höhe, 25 m": no height of 25 m
    const isLong = !/\d/.test(lacking.text) || serviceIn(lacking.text)?.unit === "lfm";
    const isEnd = isLong && says("dimension", words(lacking.text).at(-1) ?? "");
    const isApart = isEnd || /\d$/.test(lacking.text) || hasPrice(lacking.text);
    // "Parquet 45 €/m², 30 m² à poser"
    const [doing = ""] = (!hasVerb(lacking.text) && TO_DO.exec(text)) || [];
    lacking.text += (isApart ? ", " : " ") + figure + doing;
    // "Im Schlafzimmer die Wände streichen, es ist 20 m² gross": the room is.
    const isRoom = !hasMeasure(text) || words(lacking.text).some(namesRoom);
    // But "repeindre les murs du salon. Ça fait 61 m²": the walls are.
    const isOfThem = MAKES.test(text) && words(lacking.text).some(namesSurface);
    const isOfWalls =
      isOnWalls(serviceIn(lacking.text)) && !words(text).some(namesSurface) && !isOfThem;
    lacking.isSum ||= isRoom && isOfWalls && IT_IS.test(text);
    lacking.isAsked ||= lacking === last && !lacking.isThere;
  }
  // "50 m² à peindre et 3 portes à changer", "4 Std. Facharbeiter, 1 Fahrt": a work of its own
  else if ((isDone(text) && next && hasOwn(next.text)) || unit === "Fahrt") return false;
  // "Hecke 12 m und 8 m schneiden"
  else if (!(last && AND.test(joint) && addSize(last, figure)))
    reading.open += `${text}${next?.joint ?? ""}`;
  return true;
}

const isDone = (text: string) => isRequest(text) || words(text).some(isVerb);
/** "3 portes à changer", "une douche à poser" */
export const hasOwn = (text: string) => hasFigure(text) || namesOne(text);
const WITH_IT =
  /^\s*(?:\p{L}+\.? )?[\d.,]+ ?[\p{L}²³]+2? (?:mit|avec|inkl\.?|en(?! (?:tout|plus))|aus) \D+(?:(?:h[öo]he|hauteur) (?:von |de )?[\d.,]+ ?c?m[\s.]*)?$/iu;
/** "Wände streichen, 62 m² Wandfläche" */
function isOn(work: string, text: string): boolean {
  const [side, ...others] = SIDES.filter((list) => says(list, text));
  const isOnly =
    SIDES.every((list) => says(list, work) === (list === side)) ||
    // "Enlever le papier peint, 30 m² de murs"
    (side === "wall" &&
      serviceIn(work)?.de === "Tapeten entfernen" &&
      !SIDES.some((list) => says(list, work)));
  return side !== undefined && others.length === 0 && isOnly && isSurface(text);
}
const SIDES = ["wall", "ceiling", "floor"] as const;

const MAKES = /^\s*(?:[çc]a fait|das (?:sind|macht)|jan[ëe])(?!\p{L})/iu;
const IT_IS =
  /^\s*(?:(?:es|er|sie|das|il|elle|[cç]a) )?(?:ist|isch|hat|misst|fait|mesure|[ëe]sht[ëe]|[ao]sht|ka)\s/iu;

/** Whether it is one more size of the same kind. The sum is proposed. */
function addSize(work: Work, figure: string): boolean {
  const [[size], [more]] = [figuresIn(work.text), figuresIn(figure)];
  if (size?.kind !== "measure" || !more || size.unit !== more.unit) return false;
  const sum = (size.qty + more.qty).toFixed(2).replace(".", ",");
  work.text = `${without(work.text, size)} ${sum} ${size.unit}`;
  work.isSum = true;
  return true;
}

/** Whether a work has no quantity yet, or only "2 Fuhren" where it is paid by "6 m³". */
function lacks({ text }: Work, figure: string, isSame: boolean): boolean {
  const service = serviceIn(text);
  const unit = figuresIn(figure)[0]?.unit;
  // "Mosaik verlegen, 1 Container"
  if (unit === "Container") return false;
  // "3 Türen lackieren, 2 Fahrten"
  const isVisit = unit === "Fahrt" || unit === "Einsatz";
  const isMeasured = MEASURED.includes(service?.unit ?? "");
  if (isVisit && (hasFigure(text) || (unit === "Fahrt" && isMeasured))) return false;
  if (!service) return isSame;
  // "3 Türen, 2 Tage", "3 Türen, etwa 5 Stunden": how long it takes, or stays
  const isTime = unit === "Tag" || unit === "Std";
  const isByHour = service.unit === "Std" || isCleaning(text) || says("people", text);
  if (isTime && !isByHour && hasFigure(text)) return false;
  // "Nettoyer 10 fenêtres et la moquette. 90 m²"
  if (isOnWindows(service) && unit === "m²" && hasFigure(text)) return false;
  // "Neue Heizung. Beheizte Fläche 160 m²"
  if (service.unit === "pauschal" && unit === "m²") return false;
  // "Sol et 2 fenêtres. 28 m²"
  if (service.unit === "Stk" && unit === "m²" && (hasFigure(text) || !isSame)) return false;
  return figuresIn(text).every(
    (own) => own.kind === "count" || own.unit === "Stk" || isLeft(text, own),
  );
}

export const AND = new RegExp(`(?:${form("and")}|&)\\s*$`, "iu");
