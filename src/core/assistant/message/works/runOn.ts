// Things that nothing parts, as people speak: "enlever la baignoire carreler le sol", "6 Steckdosen 3 Schalter".

import { isCleaning, isVerb } from "../../library/index.ts";
import { STOP } from "../../words/content.ts";
import { form, says, TALK } from "../../words/lexicon.ts";
import { behindPrice } from "../../words/prices.ts";
import { COUNT, figuresIn } from "../../words/quantities.ts";
import { norm, words } from "../../words/text.ts";
import { unitOf } from "../../words/units.ts";
import {
  FRENCH,
  hasFigure,
  hasMeasure,
  hasVerb,
  isBroken,
  isThing,
  namesRoom,
  namesSurface,
  naming,
  OBJECT,
  scoreOf,
  serviceIn,
} from "../roles.ts";
import { EACH_BEFORE, EACH_BEHIND } from "./several.ts";

/**
 * "Me i hek pllakat me e nxjerr vasken", "enlever la baignoire carreler le sol", as people speak. Behind one measured
 * room the next one is more of the same: "… 28 m² et dans le couloir 7 m² il faut enlever la moquette".
 */
export function byWishes(text: string, isMeasured: boolean): string[] {
  const parts: string[] = [];
  let from = 0;
  for (const { index } of text.matchAll(WISH)) {
    const before = text.slice(Math.max(from, index - NEAR), index);
    const behind = text.slice(index + 1, index + NEAR);
    const areWhole = [before, behind].every(
      (it) => naming(it).some((word) => !isVerb(word)) || hasFigure(it),
    );
    const isNext = NEEDED.test(behind)
      ? isTold(before) || (isMeasured && hasMeasure(before))
      : hasVerb(before) && isNextWish(before, behind);
    if (!areWhole || !isNext) continue;
    parts.push(text.slice(from, index));
    from = index + 1;
  }
  return [...parts, text.slice(from)];
}
const INFINITIVE = `(?:${FRENCH}|(?:re)?faire)`;
/** "Une terrasse de 5 m sur 4 il faut enlever les vieilles lames", "es müssen die alten Dielen raus" */
const MUST = [
  `(?:il (?:me |nous )?)?(?:faut|faudrait|faudra) (?:aussi |d['’]abord |encore )?${INFINITIVE}${OBJECT}`,
  "(?:man|es|dann) (?:m[üu](?:ss|ß)|soll)\\p{L}* (?:auch |noch |zuerst )?(?:die|das|der|den|eine?n?|alles?|neue[nrs]?) \\p{L}",
  // "… und Wände 22 m² die alten Fliesen müssen vorher raus"
  "(?:die|der|das) (?:alten? )?\\p{L}{3,} (?:m[üu](?:ss|ß)|soll|komm)\\p{L}* ",
  "les? (?:(?:vieux|vieil|ancien)\\p{L}* )?\\p{L}{3,} doi(?:t|vent) ",
  "duhe[tn] (?:edhe )?me (?:(?:i|e|u|ia) )*\\p{L}{3,} (?:t[ëe] )?\\p{L}{3}",
].join("|");
const NEEDED = new RegExp(`^(?:${MUST})`, "u");
/** But "refaire la salle de bain il faut enlever la baignoire" and "muri që u rrëzu duhet me e ndërtu" are one. */
function isTold(text: string): boolean {
  const said = naming(text);
  const isWet = (word: string) => says("wet", word) || /^bains?$/.test(word);
  const isOnlyRoom =
    said.some((word) => namesRoom(word) || isWet(word)) &&
    !said.some((word) => isThing(word) && !isWet(word));
  const isSize = hasFigure(text) && said.length === 0;
  return (isSize || hasVerb(text)) && !isOnlyRoom && !/(?<!\p{L})q[ëe] [^,\d]*$/iu.test(text);
}
const WISH = new RegExp(
  [
    `\\s(?=${MUST})`,
    "\\s(?=me (?:(?:i|e|u|ia) )*\\p{L}{3,} \\p{L}{3})",
    `\\s(?=${INFINITIVE}${OBJECT})`,
    "(?<=\\p{Ll}(?:en|ern|eln)|\\s(?:raus|rein|weg|runter))\\s(?=\\p{L}{3}|\\d+ \\p{L}{4})",
    // "Rasen mähen 200 m² den Baum fällen"
    "(?<=\\d ?(?:m|m[²2]|qm))\\s(?=(?:die|das|den|eine?n?) \\p{L})",
  ].join("|"),
  "gu",
);

/** Whether another thing is done behind, and what stands there is no more of the first one. */
function isNextWish(before: string, behind: string): boolean {
  const last = words(before).at(-1) ?? "";
  const [next = "", then = ""] = words(behind);
  // "Për me pastru", "ça ne doit pas dépasser 2000 francs"
  if (STOP.has(last) || TALK.has(last) || last === "pas") return false;
  if (next === "me") return /^me (?:i|e|u|ia) /.test(behind) || isVerb(then);
  // "Mettre une douche", but not "pour mettre", "faire poser" or "le miroir"
  const isNoun = (word: string) => isThing(word) || namesRoom(word) || namesSurface(word);
  if (DOING_FIRST.test(behind)) {
    const isOpen = ONLY_INFINITIVE.test(last) && !isNoun(last);
    return !isNoun(next) && !isOpen;
  }
  // "Die 3 kaputten Fliesen tauschen" tells which ones.
  if (isBroken(last) && WHICH.test(before)) return false;
  // "Badewanne ausbauen Boden fliesen", but not "alte fliesen entfernen"
  const isObject = GERMAN.test(behind) || isNoun(next);
  const isEnd = isVerb(last) || unitOf(last) !== null;
  return isEnd && !isVerb(next) && !unitOf(then) && isObject && hasVerb(behind);
}
const WHICH = new RegExp(`(?<!\\p{L})(?:${form("article")}|${COUNT}\\d*|beiden) \\p{L}+$`, "iu");
const DOING_FIRST = new RegExp(`^${INFINITIVE}${OBJECT}`, "u");
const ONLY_INFINITIVE = new RegExp(`^${INFINITIVE}$`, "u");
const GERMAN = /^(?:(?:die|das|den|eine?n?|neue[nrs]?|alte[nrs]?|\d+) |\p{Lu})/u;

/** "6 prises un interrupteur", "eine Wallbox fürs Auto das Kabel sind 15 m", as people speak. */
export function byArticles(text: string): string[] {
  for (const { 0: all, 1: before = "", 2: thing = "", index } of text.matchAll(BOTH)) {
    if ([before, thing].every((word) => serviceIn(word)?.unit === "Stk"))
      return [text.slice(0, index + before.length), text.slice(index + all.length - thing.length)];
  }
  for (const { 1: before = "", 2: thing = "", index } of text.matchAll(ARTICLE)) {
    const at = index + before.length;
    // "Arroser la haie"
    const isDone = hasVerb(` ${before}`) || DOING.test(text.slice(index));
    const isWhole = scoreOf(before) > 0 && !isDone && !INSTEAD.test(text.slice(0, index));
    if (isWhole && isThing(norm(thing)))
      return [text.slice(0, at), ...byArticles(text.slice(at).trimStart())];
  }
  return [text];
}
/** "Statt der Badewanne eine Dusche" tells what has to go. */
const INSTEAD =
  /(?<!\p{L})(?:(?:an)?statt|anstelle|au lieu|[àa] la place|n[ëe] vend)(?: (?:von|de|du|de la|t[ëe]|der|des|dem|den|einer|eines))*\s*$/iu;
const ARTICLE = new RegExp(
  `(?<!\\p{L})(\\p{L}+)\\s+(?:${form("one")}|das|die|la|les?)\\s+(?=(\\p{L}+))`,
  "giu",
);
const DOING = /^\p{L}{2,}(?<!i)(?:er|ir|dre|ttre|ment)\s+(?:une?|la|les?)\s/iu;
/** "Wc e lavaman", but not "pllaka e dyshemes" */
const BOTH = /(?<!\p{L})(\p{L}+)\s+e\s+(\p{L}+(?<!ve|s|it|ut))(?!\p{L})/giu;

/** "Eine Decke mit 12 Spots" is two works, but not a staircase with 16 steps. */
export function byContents(text: string): string[] {
  const [, one = "", first = "", more = "", next = ""] = ONE_THEN.exec(text) ?? [];
  const two = [first, next].map((word) => serviceIn(word));
  // "Une porte 3 prises", as people speak
  if (two[0] !== two[1] && two.every((service) => service?.unit === "Stk")) return [one, more];
  const [, fence = "", door = "", gate = ""] = WITH_GATE.exec(text) ?? [];
  if (hasMeasure(fence)) return [fence, door || `1 ${gate}`];
  const [, cleaned = "", joint = "", windows = ""] = WITH_WINDOWS.exec(text) ?? [];
  const isTold = words(windows).length > 1 || hasVerb(windows);
  if (isCleaning(cleaned) && hasMeasure(cleaned))
    return [cleaned, isTold ? windows : joint + windows];
  const [, whole = "", count = "", thing = ""] = CONTENTS.exec(text) ?? [];
  const [service, other] = [serviceIn(whole), serviceIn(thing)];
  // "Lackieren der Holztreppe mit 15 Stufen", "Treppe mit 15 Stufen lackieren"
  const own = serviceIn(words(whole).at(-1) ?? "");
  const isIts = own === other || own === serviceIn(words(thing)[0] ?? "");
  const isOther = service !== null && other?.unit === "Stk" && other !== service && !isIts;
  return isOther ? [whole, `${count} ${thing}`] : [text];
}
/** "Zaun 20 m mit Tor": the gate has a price of its own. */
const WITH_GATE =
  /^(.*(?:zaun|cl[ôo]ture|grillage|gardh|rrethoj)(?!\p{L}* (?:i|e|t[ëe]) gj).*?) (?:((?:mit einer|avec une|me nj[ëei]) (?:t[üu]re?|porte|der[ëe]))|(?:mit|avec|me) ((?:garten)?tor|gartent[üu]re?|portail|portillon|der[ëe]|kapi[jac]?\p{L}*))[\s.]*$/iu;
const ONE_THEN = new RegExp(
  `^(.*(?<!\\p{L})${form("one")} (\\p{L}+)) ((?:${COUNT})\\d? (\\p{L}+).*)$`,
  "iu",
);
/** "Nettoyage maison 140 m² avec les vitres": they are paid apart. */
const WITH_WINDOWS = new RegExp(
  `^(.+) (${form("with")} )(?:(?:den|allen|toutes|les) )*((?:fenster|fen[êe]tre|vitre|dritar)\\p{L}*.*)$`,
  "iu",
);
const CONTENTS = new RegExp(
  `^(.+?) ${form("with")} (${COUNT}\\d?|${form("one")}) (\\p{L}.*)$`,
  "iu",
);

/** "6 Steckdosen 3 Schalter" and "Wand 8 m² Boden 20 m²" are two works each. */
export function byFigures(text: string): string[] {
  const [first, second] = figuresIn(text)
    .filter(({ kind }) => kind !== "product" && kind !== "lump")
    .sort((a, b) => a.from - b.from);
  if (!first || !second) return [text];
  const [before, between, behind] = [
    text.slice(0, first.from),
    text.slice(first.to, second.from),
    text.slice(second.to, second.to + NEAR),
  ].map(
    (part) =>
      scoreOf(part) > 0 ||
      words(part).some(namesSurface) ||
      // "3 Türen 5 Zargen", but "3 Türen 3 Zargen lackieren"
      (ONLY_FRAMES.test(part) && says("frame", part)),
  );
  // "2 Trennwände mit je 12 m² Gipskarton": the same walls
  const [thing, size, made] = [
    text.slice(first.to, second.from),
    text.slice(0, second.from),
    text.slice(second.to),
  ];
  const isEach = EACH_BEFORE.test(size) || EACH_BEHIND.test(made);
  if (first.kind === "count" && second.unit === "m²" && isEach && isSameWork(thing, made))
    return [text];
  // "2 ouvriers pour 3 jours pour démolir un garage": so long they work.
  const isTime = second.unit === "Tag" || second.unit === "Std";
  if (first.kind === "count" && isTime && says("people", thing)) return [text];
  // "Kabel 25 m 10 Steckdosen"
  const isNext = text.slice(first.to, second.from).trim() === "";
  if (!between) return isNext && before && behind ? cutAt(text, second.from) : [text];
  // "Pflaster, 55 m² mit Randsteinen 24 m"
  const unit = before ? null : serviceIn(text.slice(first.to, second.from))?.unit;
  if (unit && unit === second.unit && unit !== first.unit && first.kind === "measure")
    return cutAt(text, first.to);
  if (before && first.kind !== "count") return cutAt(text, behindPrice(text, first.to));
  return behind ? cutAt(text, second.from) : [text];
}

const isSameWork = (one: string, other: string) =>
  serviceIn(one) !== null && serviceIn(one) === serviceIn(other);

const ONLY_FRAMES = /^\s*\p{L}+[\s.]*$/u;

/** Within so many letters a list names its next work. */
const NEAR = 200;

const cutAt = (text: string, at: number) => [text.slice(0, at), ...byFigures(text.slice(at))];
