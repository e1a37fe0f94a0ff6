// What else is done to a thing that was named before: "Wände spachteln und streichen", "alles schleifen".

import {
  carries,
  isAbout,
  isContextOf,
  isFacade,
  isMaking,
  isRemoval,
  isRemoving,
  isVerb,
  namesService,
} from "../../library/index.ts";
import { OUTDOORS } from "../../library/meant.ts";
import { form, says } from "../../words/lexicon.ts";
import { figuresIn } from "../../words/quantities.ts";
import { norm, words } from "../../words/text.ts";
import { UPRIGHT } from "../lengths.ts";
import {
  asWritten,
  besidesOften,
  hasFigure,
  hasVerb,
  isThing,
  isUnknownVerb,
  namesOne,
  namesRoom,
  namesSide,
  naming,
  removes,
  scoreOf,
  serviceIn,
  withVerb,
} from "../roles.ts";
import { isClose, isIncluding } from "./joints.ts";
import { isBuilt } from "./services.ts";
import { isState } from "./statements.ts";
import type { Part, Work } from "./types.ts";
import { DISPOSED, isStranger, lastVerb, NEAR } from "./verbs.ts";

const LITTLE = 0.3;

/** "3 Fenster, neu lackieren", "Fassade 320 m² dämmen und streichen" */
export function addVerb(works: Work[], start: number, part: Part): void {
  const { text, joint } = part;
  const last = works.at(-1) as Work;
  if (isOfSame(last.text, part, works.length === start + 1)) {
    last.text += `${joint}${text}`;
    // "Mein Mann wollte Eiche, ich weiss" tells only who likes what.
    last.isAsked ||= hasVerb(text) || !isState(last.text);
    return;
  }
  // "Refaire le plafond : remettre du placo, enduire et peindre"
  const isOpen = !hasFigure(text) && !says("all", text);
  const thing = withOuter(objectOf(works, text), last.text) || (isOpen ? sidesIn(works, text) : "");
  const [figure] = figuresIn(last.text);
  const isCounted = figure?.kind !== "count" || serviceIn(`${thing} ${text}`)?.unit === "Stk";
  const isOnIt = thing !== "" || !staysThere(last.text, text);
  const isBoth = figure && isCounted && isClose(joint) && !hasFigure(text) && isOnIt;
  const size = isBoth ? last.text.slice(figure.from, figure.to) : "";
  last.isShared ||= !figure && !ownMeasure(last.text, text);
  // "Kellertreppe abschleifen und lasieren"
  last.isAsked ||= isClose(joint);
  // Both sides of a wall? That is open for "spachteln" and for "streichen".
  const isSum = size !== "" && last.isSum === true && isBuilt(last.text);
  works.push({ text: `${size} ${thing} ${text}`.trim(), isSum, isAsked: true });
}

/** An outer wall stays one: "murs extérieurs à isoler et à peindre" */
const OUTER = new RegExp(`(?<!\\p{L})(?:au(?:ss|ß)en(?!\\p{L})|${OUTDOORS})`, "iu");
const withOuter = (side: string, said: string) => {
  const [outer = ""] = OUTER.exec(said) ?? [];
  return [side, ...(outer && says("wall", side) ? [outer] : [])].join(" ");
};

/** "Wände streichen 60 m², Abbruch": what is painted isn't torn down. */
const staysThere = (work: string, verb: string) => removes(verb) && hasVerb(work) && !removes(work);

/** The walls, the ceiling or the floor that was named last, and that this may be done to */
export function sidesIn(works: readonly Work[], verb = ""): string {
  const sidesOf = ({ text }: Work) => {
    if (staysThere(text, verb)) return [];
    const sides = words(text).filter(namesSide);
    // "Tapeten an den Wänden. Entfernen": not the walls
    const onThem = removes(verb)
      ? naming(text).filter((word) => isThing(word) && !namesSide(word))
      : [];
    return sides.length > 0 && onThem.length > 0 ? onThem : sides;
  };
  const work = works.slice(-NEAR).findLast((it) => sidesOf(it).length > 0);
  if (!work) return "";
  const sides = sidesOf(work).map((word) => asWritten(work.text, word));
  return withOuter(sides.join("/"), work.text);
}

/** The same on the wall or ceiling that a work is about: "Trennwand 22 m²", then "streichen" */
function onSide(work: Work, verb: string): Work | undefined {
  const said = words(work.text);
  const side =
    said.find((word) => says("wall", word) || says("ceiling", word)) ??
    (isBuilt(work.text) ? said.find(isThing) : undefined);
  const own = serviceIn(work.text);
  const isGone = side && own && isRemoving(own) && carries(side, own);
  if (!side || isGone || isRemoval(lastVerb(verb))) return undefined;
  const done = (thing: string) => `${withOuter(thing, work.text)} ${verb}`;
  const whole = done(asWritten(work.text, side) ?? side);
  // Who fills a "Trennwand" builds no other one.
  const text = serviceIn(whole) === own && side.endsWith("wand") ? done("Wand") : whole;
  const service = serviceIn(text);
  if (!service || service === own) return undefined;
  const [figure] = figuresIn(work.text.replace(UPRIGHT, "$1 x $2 m"));
  const isSize = figure?.unit === service.unit;
  const size = isSize ? `${String(figure.qty).replace(".", ",")} ${figure.unit} ` : "";
  return { text: size + text, isSum: isSize, isAsked: true };
}

/** Whether a verb tells what is done to a thing: "Parkett 20 m²", "3 Fenster" */
function isOpenTo(work: Work, verb: string): boolean {
  if (hasVerb(work.text) || isBuilt(work.text) || COMES_WITH.test(work.text)) return false;
  const service = serviceIn(withVerb(work.text, verb));
  const isIts = (word: string) => isAbout(word, service);
  const things = words(work.text).filter(isThing);
  return !serviceIn(work.text) || [lastVerb(verb), ...things].every(isIts);
}

/** "Trennwand 12 m², mit zwei Türen. Dann alles streichen": the doors are new. */
export const COMES_WITH = new RegExp(`^\\s*${form("with")}\\s`, "iu");

const ALL_OF_IT = new RegExp(form("all"), "giu");

/**
 * "Alles spachteln und streichen": to each thing that this can be done to. The second verb is for the same ones. What
 * a wall measured before is only proposed.
 */
export function addToAll(
  works: Work[],
  things: readonly Work[],
  { text }: Part,
  isSecond: boolean,
): Work[] {
  const said = text.replace(ALL_OF_IT, "");
  const first = [...said.matchAll(/[\p{L}\d]+/gu)].find(
    ({ 0: word }) => /\d/.test(word) || naming(word).length > 0,
  );
  const verb = said.slice(first?.index).trim();
  return things.flatMap((work) => {
    const next = onSide(work, verb);
    if (isOpenTo(work, verb)) work.text += ` ${verb}`;
    else {
      const isSame = (other: Work) => serviceIn(other.text) === serviceIn(next?.text ?? "");
      if (!next || (!isSecond && !isBuilt(work.text) && works.some(isSame))) return [];
      works.push({ ...next, isSum: next.isSum && (work.isSum || !isSecond) });
      return works.slice(-1);
    }
    return [work];
  });
}

/** "8 dyer, ngjyrosje 260 m2", "eine Dusche, Malerarbeiten 30 m²": what is measured anew is another work. */
const ownMeasure = (last: string, text: string) =>
  hasFigure(last) || isBesidePiece(last, text)
    ? figuresIn(text).find(({ kind }) => kind === "measure")
    : undefined;
/** Beside "eine Dusche" or "WC verstopft", but neither "eine Treppe, streichen 12 m²" nor "un portail, peinture 12 m²" */
function isBesidePiece(last: string, text: string): boolean {
  const unit = serviceIn(last)?.unit;
  const isPiece = unit === "Einsatz" || (unit === "Stk" && namesOne(last));
  return isPiece && DOING.test(text) && !/^Lackier/.test(serviceIn(`${last} ${text}`)?.de ?? "");
}
const DOING = /^\s*(?:\p{Lu}\p{L}+|\p{L}+(?:ture|tion|[^n]age|ement|je|im))(?!\p{L})/u;

/** "Abschleifen und versiegeln" is one work, "mähen und vertikutieren" two. */
const isStrange = (text: string) => isUnknownVerb(text) && !words(text).some(isVerb);

/** Whether a verb tells more of the work before it. A window is painted, but plaster stays a work of its own. */
function isOfSame(last: string, { text, joint }: Part, isFirst: boolean): boolean {
  if (DISPOSED.test(text)) return true;
  // "3 Innentüren inkl. Demontage": new ones, and the old ones go.
  const isNew = !removes(last) && !OLD.test(last);
  if (isIncluding(joint) && removes(text) && isNew) return false;
  const isDone = hasVerb(last) || (isBuilt(last) && !removes(text));
  const isOther = isDone && (removes(last) !== removes(text) || isStrange(text));
  if (ownMeasure(last, text) || isOther || isNextStep(last, text)) return false;
  if (scoreOf(text) === 0) return true;

  const service = serviceIn(`${last}${joint}${text}`);
  if (!service || !carries(lastVerb(text), service)) return false;
  const before = serviceIn(last);
  // "Rasenfläche 900 m², alle 14 Tage mähen"
  const isIts = before?.unit !== "m²" || service === serviceIn(besidesOften(text));
  return isDone ? service === before : isFirst && isIts;
}

const OLD = new RegExp(`${form("old")}|(?<!\\p{L})(?:alte[rs]|vieil|vjet)`, "iu");

/** "Parkett verlegen, schleifen und versiegeln": two services, each with its price */
function isNextStep(last: string, text: string): boolean {
  const thing = words(last).find(isThing);
  const [before, next] = [serviceIn(last), serviceIn(`${thing} ${text}`)];
  return (
    thing !== undefined &&
    next?.need === true &&
    next !== before &&
    !isRemoving(next) &&
    words(last).some(isMaking) &&
    isContextOf(lastVerb(text), next)
  );
}

/** What a verb is done to, where it begins a work of its own. */
function objectOf(works: readonly Work[], text: string): string {
  const last = works.at(-1)?.text ?? "";
  const own = ownMeasure(last, text);
  const isNew = isStrange(text) && hasVerb(last);
  if (own && isBesidePiece(last, text)) return "";
  // "Oferte per fasaden, 220 m2 stiropor dhe ngjyre"
  const sides = works.filter((work) => words(work.text).some(isFacade)).toReversed();
  const thing = [last, ...sides.map((work) => work.text)]
    .flatMap((said) =>
      (said.match(/\p{L}+/gu) ?? []).filter(
        (word) => !namesSide(norm(word)) || !staysThere(said, text),
      ),
    )
    .filter((word) => !isVerb(norm(word)))
    .find((word) => {
      if (isNew) return namesService(norm(word));
      const more = `${word} ${text}`;
      const service = serviceIn(more);
      const isMore = scoreOf(more) > scoreOf(text) + LITTLE;
      const isIts =
        service !== null && (carries(lastVerb(text), service) || isNextStep(last, text));
      return isMore && isIts && (!own || own.unit === service.unit);
    });
  if (thing || own) return thing ?? "";
  // "Balkon abdichten und neu fliesen", "Arbeitsplatte schleifen und ölen"
  const said = naming(last).filter((word) => !KIND_OF_ROOM.test(word));
  const isIts = said.some(isThing) ? (word: string) => says("around", word) : isStranger;
  const railing = last.match(/[\p{L}-]+/gu)?.find((word) => says("byMetre", word));
  // "Küche (12 m²) verputzen und streichen"
  const object = said.find(isIts) ?? (railing ? undefined : said.find(namesRoom));
  return asWritten(last, object) ?? railing ?? "";
}

/** "Dhoma e gjumit" */
const KIND_OF_ROOM = /^(?:gjumit|dites|ndenjes|femijeve|pritjes)$/;
