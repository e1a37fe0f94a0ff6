// The parts of a sentence: each names one thing, with its figures.

import { isRemoval, isVerb, namesService } from "./library/index.ts";
import { COUNT, type Figure, figuresIn, folded } from "./quantities.ts";
import {
  hasFigure,
  hasVerb,
  isSurface,
  namesPlace,
  namesRoom,
  ONE,
  SURFACE,
  scoreOf,
  serviceIn,
} from "./roles.ts";
import { norm, stems, words } from "./text.ts";
import { unitOf } from "./units.ts";
import { STOP } from "./words.ts";

export interface Part {
  text: string;
  /** What parts it from the one before. */
  joint: string;
  /** "Laminat raus, neues rein": it replaces what the one before removes. */
  isRenewed?: boolean;
}

const MEANT = stems(
  "das sind, das waren, das ist, sind so, sind ca, sind etwa, jane, jan, elle fait, il fait, ca fait, soit",
);
/** "Die Wand zwischen Küche und Bad" */
const BETWEEN = "(?<![\\p{L}'’])(?:zwischen|entre|mes|midis)\\s+(?:\\p{L}+\\s+){0,2}\\p{L}+";
/** "Fliesen an Wand und Boden" */
const ON_BOTH =
  /(?<=\s(?:an|auf|f[üu]r|aux?|sur|n[ëe])\s)(\p{L}+) (?:und|et|dhe) (\p{L}+)(?=,|$)/gu;
/** "Parkett im Flur und Wohnzimmer" */
const IN_BOTH =
  /(?<=\s(?:im|in|in der|dans|dans le|dans la|n[ëe]) )(\p{L}+) (?:und|et|dhe|edhe) (\p{L}+)(?! \d)/gu;
const JOINTS = new RegExp(
  `(,\\s+(?:(?:und|plus|sowie|ausserdem|zusätzlich|dann|danach|anschliessend|et|puis|dhe|edhe|pastaj|dazu|inkl\\.|inklusive|y compris|bashk[eë] me)\\s+)?|,(?=\\p{L})|\\s*[+&]\\s*|\\s+/\\s+|(?<!${BETWEEN}|m[üu]ss(?:en)?|soll(?:en)?)\\s+(?:${stems(`
    und dann noch, und dann, und auch, und dazu, dazu, und, sowie, plus, ausserdem, außerdem, zusätzlich, danach,
    anschliessend, anschließend, nachher, dann, inkl\\., inklusive, si dhe, si edhe, dhe, edhe, gjithashtu, pastaj, mandej,
    e(?= (?:me|nj[ëe]) ),
    bashk[eë] me, ainsi que, et puis, et, puis, ensuite, y compris`).join(
    "|",
  )})\\s+|\\s+(?=(?:${MEANT.join("|")})\\s))`,
  "iu",
);

/** "Wände und Decken" belong together rather than what a comma parts. */
export const isClose = (joint: string) => /^\s+(?:und|et|dhe|edhe|&)\s+$/iu.test(joint);

export function partsOf(sentence: string): Part[] {
  // "Mauer (12 m lang, 1,5 m hoch)" is one part.
  const whole = sentence.replace(/\(([^()]*)\)/g, (aside, told: string) => {
    const each = told.split(/,\s+|\s+(?:und|et|dhe|edhe)\s+/);
    const areWorks = each.every(
      (part) => hasFigure(part) && (scoreOf(part) > 0 || isSurface(part)),
    );
    return areWorks && each.length > 1
      ? `, ${told}`
      : aside.replace(/,\s+/g, "; ").replace(/ (?:und|et|dhe|edhe) /g, "/");
  });
  const split = whole
    .replace(ON_BOTH, "$1/$2")
    .replace(IN_BOTH, (said, first, second) =>
      [first, second].every((word) => namesRoom(norm(word))) ? `${first}/${second}` : said,
    )
    .split(JOINTS);
  const parts: Part[] = [];
  for (let at = 0; at < split.length; at += 2) {
    const [first = "", ...more] = byArticles(split[at] ?? "")
      .flatMap(byContents)
      .flatMap(byFigures);
    parts.push({ text: first, joint: split[at - 1] ?? "" });
    for (const text of more) parts.push({ text, joint: " " });
  }
  return renewed(parts.filter(({ text }) => text.trim()));
}

/** "6 prises un interrupteur", "eine Wallbox fürs Auto das Kabel sind 15 m", as people speak. */
function byArticles(text: string): string[] {
  for (const { 0: all, 1: before = "", 2: thing = "", index } of text.matchAll(AND)) {
    const areBoth = [before, thing].every((word) => serviceIn(word)?.unit === "Stk");
    if (areBoth)
      return [text.slice(0, index + before.length), text.slice(index + all.length - thing.length)];
  }
  for (const { 1: before = "", 2: thing = "", index } of text.matchAll(ARTICLE)) {
    const at = index + before.length;
    const ahead = text.slice(0, at);
    const isWhole = scoreOf(before) > 0 || ONE.test(ahead.replace(/\S+$/, ""));
    const isNoun = !STOP.has(norm(before)) && !BEFORE.test(before) && !hasVerb(` ${before}`);
    if (isWhole && isNoun && isThing(norm(thing))) {
      return [ahead, ...byArticles(text.slice(at).trimStart())];
    }
  }
  return [text];
}
const ARTICLE = /(?<!\p{L})(\p{L}+)\s+(?:eine?n?|une?|nj[ëe]|das|die|la|les?)\s+(?=(\p{L}+))/giu;
/** "Une fuite sous la douche" */
const BEFORE =
  /^(?:unter|über|neben|hinter|vor|gegen|ohne|durch|sous|sur|derrière|devant|contre|chez|par|vers|entre|mbi|nën|pranë)$/iu;
/** "Wc e lavaman", but not "pllaka e dyshemes" */
const AND = /(?<!\p{L})(\p{L}+)\s+e\s+(\p{L}+(?<!ve|s))(?!\p{L})/giu;
export const isThing = (word: string) => namesService(word) && !isVerb(word) && !namesPlace(word);

/** "Eine Decke mit 12 Spots" is two works, but not a staircase with 16 steps. */
function byContents(text: string): string[] {
  const [, whole = "", count = "", thing = ""] = WITH.exec(text) ?? [];
  const [service, other] = [serviceIn(whole), serviceIn(thing)];
  const isOther = service !== null && other?.unit === "Stk" && other !== service;
  return isOther && service.unit !== "Std" ? [whole, `${count} ${thing}`] : [text];
}
const WITH = new RegExp(
  `^(.+?) (?:mit|avec|me) (${COUNT}\\d?|eine[rmn]?|une?|nj[ëe]) (\\p{L}.*)$`,
  "iu",
);

/** "6 Steckdosen 3 Schalter" and "Wand 8 m² Boden 20 m²" are two works each. */
function byFigures(text: string): string[] {
  const [first, second] = figuresIn(text)
    .filter(({ kind }: Figure) => kind !== "product" && kind !== "lump")
    .sort((a, b) => a.from - b.from);
  if (!first || !second) return [text];
  const [before, between, behind] = [
    text.slice(0, first.from),
    text.slice(first.to, second.from),
    text.slice(second.to),
  ].map((part) => scoreOf(part) > 0 || words(part).some((word) => SURFACE.test(word)));
  if (!between) return [text];
  if (before && first.kind !== "count") return cutAt(text, first.to);
  return behind ? cutAt(text, second.from) : [text];
}

const cutAt = (text: string, at: number) => [text.slice(0, at), ...byFigures(text.slice(at))];

/** "Alte Fliesen raus, neue verlegen": what is new is what was old. */
function renewed(parts: readonly Part[]): Part[] {
  let thing = "";
  return parts.map((part) => {
    if (thing && scoreOf(part.text) === 0) {
      const text = part.text.replace(NEW_ONES, (said) =>
        /ne?[ou]/i.test(said) ? `${said} ${thing}` : `${thing} ${said}`,
      );
      if (text !== part.text) return { ...part, text, isRenewed: true };
    }
    const said = part.text.match(/\p{L}+/gu) ?? [];
    const isOld = said.some((word) => isRemoval(norm(word)));
    thing = (isOld && said.find((word) => isThing(norm(word)))) || "";
    return part;
  });
}

const NEW_ONES =
  /(?<!\p{L})(?:(?<=^\s*)neu(?=\W*$)|neue[nrs]?(?= (?:verlegen|montieren|einbauen|setzen|rein|hin)(?!\p{L}))|t[ëe] rejat?(?!\p{L})|(?:du|un|le|de|des) nouve\p{L}+(?=[\s,.]*(?:\d|$)))/iu;

// ---- "Je 6 m²" ----

const EACH = `(?<!\\p{L})(?:je|jeweils|jeweilig|à|a|chacune?|secil[ai]|nga)(?!\\p{L})`;
const EACH_BEFORE = new RegExp(`${EACH}\\s*(?:(?:ca\\.?|ka|hat|fait)\\s*)?$`, "iu");
const EACH_BEHIND = /^\s*(?:je|jeweils|chacune?|pro|par|secil[ai])(?!\p{L})/iu;

/** How many there are of what a text speaks of: "2 Bäder fliesen". */
export function countIn(text: string): number {
  if (/(?<!\p{L})(?:beiden?|les deux)\s/iu.test(text)) return 2;
  for (const { 1: number = "", 2: thing = "" } of folded(text).matchAll(COUNTED)) {
    if (!unitOf(thing) && !TIME.test(thing)) return figuresIn(`${number} Fenster`)[0]?.qty ?? 1;
  }
  return 1;
}
const COUNTED = new RegExp(`(?<![\\p{L}\\d.,'’/x])(${COUNT}\\d?)\\s+(\\p{L}{3,})`, "gu");
const TIME =
  /^(?:tage?n?|wochen?|monate?n?|jahre?n?|stunden?|uhr|jours?|semaines?|mois|ans|dit|jave|muaj)/;

/** "Je 6 m²" of two bathrooms are 12 m². */
export function multiplied(text: string, count: number, isEach: boolean): string {
  const [figure] = figuresIn(text);
  if (figure?.kind !== "measure" && figure?.kind !== "count") return text;
  const [before, behind] = [text.slice(0, figure.from), text.slice(figure.to)];
  // "3 Decken (je 20 m²)" are read as 60 m² already.
  const own = countIn(before);
  const each = EACH_BEHIND.test(behind) ? Math.max(own, count) : own > 1 ? 1 : count;
  if (each < 2 || !(isEach || EACH_BEFORE.test(before) || EACH_BEHIND.test(behind))) return text;
  const qty = String(Math.round(figure.qty * each * 100) / 100).replace(".", ",");
  return `${before.replace(EACH_BEFORE, "")} ${qty} ${figure.unit ?? ""} ${behind.replace(EACH_BEHIND, "")}`;
}
