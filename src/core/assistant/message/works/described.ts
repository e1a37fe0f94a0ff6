// How some of the counted things are: "sechs Fenster, vier sind undicht" asks for no ten.

import { joined } from "../../../base/text.ts";
import { isFamily, isVerb } from "../../library/index.ts";
import { meant } from "../../library/meant.ts";
import { form, says } from "../../words/lexicon.ts";
import { COUNT, figuresIn, numberOf, UNIT } from "../../words/quantities.ts";
import { folded, norm, words } from "../../words/text.ts";
import {
  hasFigure,
  hasVerb,
  isBroken,
  isDue,
  isSameThing,
  isThing,
  naming,
  scoreOf,
  serviceIn,
  THING,
} from "../roles.ts";
import { LISTED } from "./joints.ts";
import { countIn } from "./several.ts";
import type { Work } from "./types.ts";

/** "Vier Fenster sind", but not "deux sont à repeindre" */
const ARE =
  "sind|haben|messen|davon|gehen|klemmen|sont|font|mesurent|ont|ne(?= [^,]*(?:plus|pas)(?!\\p{L}))|d'entre elles|dont|jane?|kane?|nuk|prej tyre";
const TO_DO = "(?:zu|per t) |a \\p{L}+(?:er|ir|re)(?!\\p{L})";
const SOME = `(?:${COUNT}\\d?|${form("one")})\\s+(?:(\\p{L}+)\\s+)?(?:${ARE})\\s+(?!${TO_DO})`;
const OF_SOME = new RegExp(`^\\s*${SOME}`, "u");
const THEN_SOME = new RegExp(`,\\s+(?=${SOME})`, "u");
const isOfSome = (text: string) => OF_SOME.test(folded(text));

/**
 * "Vier Fenster sind 120 x 140 cm, zwei sind kleiner" asks for nothing, "zwei sind undicht" does, unless something is
 * done to all of them: "4 Storen ersetzen, zwei klemmen".
 */
const isDescription = (text: string, whole: string) =>
  isOfSome(text) &&
  text.split(LISTED).every((part) => isOfSome(part) || scoreOf(part) < THING) &&
  !(["asks", "new"] as const).some((list) => says(list, meant(text))) &&
  (says("fault", meant(text)) ? words(whole).some(isVerb) : !hasVerb(text));

const A_NUMBER = `(?:${COUNT}\\d*|${form("one")})`;
const SOME_OF = `(${A_NUMBER})`;
const NO_UNIT = `(?!${UNIT}|m[èe]tres?|st[üu]ck|pi[èe]ces|cop[ëe]|${form("uncounted", "time")})`;
const OURS = "(?: (?:den|unseren|meinen|les|nos|mes))?";
const HAVING = "(?:(?:wir|ich) hab\\p{L}*|es gibt|on a|nous avons|j['’]ai|il y a|kemi|kam)";
const THEM = "(?:davon|dont|d['’]entre (?:eux|elles)|prej tyre)";

/** "2 von 6 Fenstern sind undicht", "sur 6 volets, 2 sont à repeindre": only so many are meant. */
export function onlySome(letter: string): string {
  const isLess = (some = "", all = "") => amountOf(some) < amountOf(all);
  return letter
    .replace(OUT_OF, (said, some, all) => (isLess(some, all) ? `${some} ` : said))
    .replace(OF_ALL, (said, all, thing, verb = "", some) =>
      isLess(some, all) ? `${some} ${thing}${verb} ` : said,
    )
    .replace(OF_THEM, (said, all, thing, verb = "", behind, before, rest) => {
      const some = behind ?? before;
      return isLess(some, all) && isNeeded(rest) ? `${some} ${thing}${verb} ${rest}` : said;
    });
}
const amountOf = (number: string) => (says("one", number) ? 1 : numberOf(folded(number)));
const isNeeded = (text: string) =>
  isBroken(text) ||
  isDue(text) ||
  /^\s*à \p{L}+re?(?!\p{L})/u.test(text) ||
  words(text).some(isVerb);

const OUT_OF = new RegExp(
  `(?<![\\p{L}\\d.,])${SOME_OF} (?:von|der|unserer|meiner|des|de|sur|prej|nga)${OURS} ${SOME_OF} ${NO_UNIT}(?=\\p{L}{3})`,
  "giu",
);
const OF_ALL = new RegExp(
  // But "von 3 Schränken und 2 Matratzen" names both.
  `(?<!\\p{L})(?:von|sur|prej|nga)${OURS} ${SOME_OF} ${NO_UNIT}(\\p{L}{4,}),?( (?!${form("joint")})\\p{Ll}{3,}(?= ${A_NUMBER} ))? ${SOME_OF} (?=\\p{L})`,
  "giu",
);
const OF_THEM = new RegExp(
  `(?<=^\\s*|[.!?:]\\s+)(?:${HAVING} )?${SOME_OF} ${NO_UNIT}(\\p{L}{3,}),? (?:${THEM}( \\p{Ll}{3,}(?= ${A_NUMBER} ))? ${SOME_OF}|${SOME_OF}(?: ${THEM})?(?= (?:${THEM}|sind|sont|nuk|ne|jan[ëe]?) )) ([^.!?\\n]+)`,
  "gimu",
);

/** "6 Fenster, vier sind 120 x 140 cm" is read as two sentences. */
export function described(line: string): string[] {
  const { index, 0: joint = "" } = THEN_SOME.exec(folded(line)) ?? { index: 0 };
  const [whole, some] = [line.slice(0, index), line.slice(index + joint.length)];
  return hasFigure(whole) && !isOfSome(whole) && isDescription(some, whole)
    ? [whole, some]
    : [line];
}

/** "Das Laminat soll hell sein", "le carrelage doit être gris": how that has to look which was named before */
function looks(sentence: string, works: readonly Work[]): boolean {
  const { thing = "", how = "" } = LOOKS.exec(sentence)?.groups ?? {};
  const isDone = (word: string) =>
    isVerb(word) ||
    (naming(word).some(isThing) && !says("material", word)) ||
    (["new", "also", "fault", "worn", "taken", "time", "dimension"] as const).some((list) =>
      says(list, word),
    );
  if (!thing || hasFigure(how) || words(how).some(isDone) || STATE.test(how)) return false;
  const work = works.findLast(
    ({ text, isAsked }) =>
      (isAsked || hasFigure(text)) &&
      words(text).some((word) => isThing(word) && isSameThing(word, norm(thing))),
  );
  if (work) work.details = joined(", ", work.details, how.trim());
  return work !== undefined;
}
const SHOULD = "(?:soll|m[üu](?:ss|ß)|d[oe]i?(?:t|vent|vrai)|duhe[tn])\\p{L}*";
const LOOKS = new RegExp(
  `^\\s*(?:(?:und|et|e?dhe) )?(?:${form("article")} ?['’]?)?(?:neuen? |nouve\\p{L}+ )?(?<thing>\\p{L}{3,})(?: t[ëe] (?:reja|rinj)| [ei] r[ei])? ${SHOULD} (?:être |t[ëe] je(?:t|n)[ëe] )?(?<how>(?:\\p{L}+[ -]){0,3}?\\p{L}+)(?: sein)?[\\s.!]*$`,
  "iu",
);
/** Whoever wants a door to be tight wants it mended. */
const STATE =
  /(?<!\p{L})(?:weg|raus|fertig|da|dicht|sauber|zu|auf|offen|anders|ganz|pr[êe]te?s?|propres?|étanches?|gati|past[ëe]r\p{L}*)(?!\p{L})/iu;

/** Four of six windows that were named before are no more windows: how they are stands with those. */
export function describes(sentence: string, works: readonly Work[]): boolean {
  if (looks(sentence, works)) return true;
  if (!isOfSome(sentence)) return false;
  const [, thing = ""] = OF_SOME.exec(folded(sentence)) ?? [];
  // "Drei Firmen haben schon abgesagt"
  if (says("uncounted", thing)) return false;
  const counts = sentence.split(LISTED).filter(isOfSome).map(countIn);
  const count = counts.reduce((sum, some) => sum + some, 0);
  const whole = works.findLast(({ text }) => {
    const [figure] = figuresIn(text);
    const isCounted = figure?.kind === "count" || figure?.unit === "Stk";
    const isIts = !serviceIn(thing) || isFamily(serviceIn(thing), serviceIn(text));
    return isCounted && isIts && figure.qty >= count && isDescription(sentence, text);
  });
  const details = sentence.charAt(0).toLowerCase() + sentence.slice(1).replace(/[\s.]+$/, "");
  if (whole) whole.details = joined(", ", whole.details, details);
  return whole !== undefined;
}

/** "Maison de 1985, 160 m², radiateurs": what it is like */
export const isOfBuilding = (sentence: string) =>
  BUILT_IN.test(sentence) && !hasVerb(sentence) && !says("asks", sentence);
const BUILT_IN =
  /^\s*(?:\p{L}{1,5}['’ ])?\p{L}*(?:maison|villa|immeuble|appartement|haus|wohnung|sht[ëe]pi\p{L}*|banes\p{L}*) (?:\p{L}+ ){0,2}?(?:de|en|von|aus|baujahr|bj\.?|vitit) (?:19|20)\d\d(?!\d)/iu;
