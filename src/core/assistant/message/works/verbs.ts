// The verb of a part, and the one before or behind that is meant for it too: "WC und Lavabo montieren".

import { isCleaning, isRemoval, isVerb, namesService } from "../../library/index.ts";
import { meant } from "../../library/meant.ts";
import { form, says } from "../../words/lexicon.ts";
import { norm, words } from "../../words/text.ts";
import {
  asWritten,
  besidesOften,
  hasFigure,
  hasVerb,
  isColour,
  isOldOne,
  isOnlyVerb,
  isSurface,
  isThing,
  NO_VERB,
  namesRoom,
  namesSurface,
  naming,
  painted,
  serviceIn,
  withVerb,
} from "../roles.ts";
import { isClose } from "./joints.ts";
import type { Part, Work } from "./types.ts";

export const verbIn = (text: string) => asWritten(text, words(text).find(isVerb));
/** Also one that nobody knows: "raboter la porte", "die Statue abbeizen" */
export const doingIn = (text: string) =>
  verbIn(text) ?? text.match(DOING)?.findLast((word) => naming(word).length > 0);
const DOING = new RegExp(
  `(?<!\\p{L})\\p{L}\\p{Ll}{2,}(?:er|ir|dre|ttre)(?= (?:les?|la|une?|du|des|m[ao]n|mes|notre|nos|\\d+) | l['’])|(?<=\\s)(?!${NO_VERB})\\p{Ll}{4,}(?:en|ern|eln)(?=[\\s.]*$)`,
  "gu",
);
export const lastVerb = (text: string) => words(meant(text)).findLast(isVerb) ?? "";

/** "WC und Lavabo montieren": German has its verb at the end. */
export function verbBehind(parts: readonly Part[], at: number): string | undefined {
  const isTiled = isSurface(parts[at]?.text ?? "");
  for (const { text: written, joint } of parts.slice(at + 1)) {
    // "Wände und Decke weiss"
    const text = painted(written);
    // "2 Rauchmelder und alles weiss streichen"
    if (ALL.test(text) || isOldOne(text) || WISHING.test(text) || IS_SO.test(text))
      return undefined;
    const said = naming(text.replace(HOW, ""));
    const verb = said.at(-1);
    if (verb && said.length > 1 && (isVerb(verb) || (isTiled && TILING.test(text)))) {
      const done = asWritten(text, verb) ?? verb;
      return isClose(joint) && !isApart(parts[at], text, done) ? done : undefined;
    }
    if (hasVerb(text) || !(isClose(joint) || joint.startsWith(","))) return undefined;
  }
  return undefined;
}

/** "Laminat 20 m² und Fenster putzen 5 Stk": each has its size, and nobody does that to a new floor. */
function isApart(part: Part | undefined, text: string, verb: string): boolean {
  const own = part?.text ?? "";
  const isSized = hasFigure(own) && hasFigure(text.slice(text.indexOf(verb) + verb.length));
  const isPossible =
    !isRemoval(norm(verb)) && (CARPET.test(own) || serviceIn(withVerb(own, verb)) !== null);
  return isSized && serviceIn(own) !== null && !isPossible;
}
/** It is also cleaned. */
const CARPET = /teppich|moquette|(?<!\p{L})tapis|tepi[hs]/iu;

/** "Teppich 60 m², Stühle reinigen", but nobody paints or cleans "4 neue Fenster". */
export function verbOfList(parts: readonly Part[], at: number): string | undefined {
  const end = parts.findIndex(({ text }, next) => next > at && !isListed(text));
  const { text = "", joint = "" } = parts[end] ?? {};
  const verb = naming(text.replace(HOW, "")).at(-1) ?? "";
  const isLast = joint.startsWith(",") && !isOnlyVerb(text) && isVerb(verb) && CARE.test(verb);
  // "Wand 24 m², Boden 6 m², die Decke streichen": only that one
  const isAlike = (part: Part) => isListed(part.text) && (THE.test(part.text) || !THE.test(text));
  return isLast && parts.slice(0, end).every(isAlike) ? asWritten(text, verb) : undefined;
}
const isListed = (text: string) => {
  const said = naming(text);
  const isIt = (word: string) => isThing(word) || namesSurface(word) || isStranger(word);
  return (
    (said.length === 1 || (said.length === 2 && hasFigure(text))) &&
    said.every(isIt) &&
    !words(text).some((word) => says("link", word)) &&
    !hasVerb(text) &&
    !OPEN.some((list) => says(list, text))
  );
};
const OPEN = ["new", "asks", "wish", "fault", "been", "office"] as const;

/** "Wir haben ein Café und möchten den Boden reinigen": a sentence of its own */
const WISHING =
  /^\s*(?:po |man |wir |ich )?(?:m[öo]cht|m[üu](?:ss|ß)|woll|brauch|h[äa]tt|w[üu]rd|such|cherch|voudr|aimer|souhait|du[ae]|k[ëe]rko)\p{L}*\s/iu;

/** "Die Dachrinne hinten ist auf 6 m abgerissen": what happened to one thing is no verb for others. */
const IS_SO =
  /^\s*(?:der|die|das|unsere?|meine?) \p{Lu}.*(?<!\p{L})(?:ist|wurde|hat) (?!zu ).*\p{Ll}{3,}(?:t|en)[\s.]*$/u;

/** "5 portes à peindre des deux côtés", "Decken streichen lassen", "ein Boiler mit Montage" */
const HOW = new RegExp(
  `(?<= à \\p{L}+(?:er|ir|re)) .*|\\slassen(?=[\\s.]*$)|\\s${form("with")} ${form("included")}[\\s.]*$`,
  "u",
);

/** "Wände 20 m² fliesen", "Wände fliesen 20 m²", but not "Fliesen" */
const TILING = /\sfliesen[\s.]*(?:\d.*)?$/u;

/** "Pose d'une douche et d'un lavabo" */
export function verbBefore(text: string): string | undefined {
  const said = naming(meant(text));
  const at = said.findIndex((word) => isVerb(word) || namesService(word));
  const isFirst = isVerb(said[at] ?? "") && said.slice(at).some((word) => !isVerb(word));
  return isFirst ? asWritten(text, said[at]) : undefined;
}
export const CARE =
  /^(?:ge|ab|an|neu|ver)*(?:strich|streich|lackier|lasier|schl[ie]+f|siegel|reinig|putz(?<!ver.*)|pein[dt]|repein|laqu|vern|ponc|vitrif|nettoy|ly|lyer|ngjy|pastr)/;

/** "Endreinigung 85 m², Backofen auch": an oven is only cleaned. */
export const cleaningOf = ({ text }: Work) =>
  verbIn(text)?.replace(OF_HOMES, "reinigen") ?? "reinigen";
export const OF_HOMES =
  /^(?:(?:end|grund|bau|bauend|umzugs|unterhalts|b[üu]ro)reinigung|(?:haus|fr[üu]hjahrs)putz)$/iu;

/** "Un grand nettoyage, puis un nettoyage deux fois par semaine" are two, though one service. */
export const isCleanedAfter = (before: string, text: string) =>
  [before, text].every(isCleaning) &&
  THOROUGH.test(before) &&
  !THOROUGH.test(text) &&
  besidesOften(before) === before &&
  besidesOften(text) !== text;
const THOROUGH =
  /(?<!\p{L})(?:gr(?:and|os) (?:m[ée]nage|nettoy)|(?:grund|end|bau(?:end)?)reinigung|pastrim\p{L}* (?:i|t[ëe]) (?:madh|p[ëe]rgjithsh[ëe]m))|apr[èe]s travaux|fin de chantier/iu;

/** "Et la porte aussi" */
export const besidesToo = (text: string) => text.replace(TOO, "").trim();
/** "Wir haben auch noch 3 Türen" */
const HAVING =
  "(?:(?:wir|ich) hab\\p{L}*|nous avons|on a|j['’]ai|kemi|kam) (?:aussi|encore|auch noch|auch|noch|edhe)";
const TOO = new RegExp(
  `^\\s*(?:${HAVING}|${form("joint")})(?=\\s)|\\s${form("also")}(?=[\\s.]|$)`,
  "giu",
);
/** "Die Haustür", "et le portail" */
export const THE = new RegExp(
  `^\\s*(?:${form("joint")}\\s+)?(?:(?:die|das|den|les?|la|unsere?n?|notre|nos)\\s|l['’])`,
  "iu",
);

/** "Wände streichen, 140 m². Und die Türen, 5 Stück": also those that are there, but not "und 5 neue Türen" */
export const isAlso = ({ text, joint }: Part) =>
  says("also", text) || hasToo(text) || (joint === "" && AND_THE.test(text) && !says("new", text));
const WE_HAVE = new RegExp(`^\\s*${HAVING} `, "iu");
export const hasToo = (text: string) => WE_HAVE.test(text);
const AND_THE =
  /^\s*(?:(?:und|et) (?:(?:die|das|den|les?|la|unsere?n?|notre|nos|meine?n?)\s|l['’])|(?:dhe|edhe) (?!laminat|parket|tapet)\p{L}{3,}(?:[ieëu]n|[eëar]t)(?!\p{L}))/iu;

/** "Wer die Wohnung streicht, die Löcher zumacht" */
export const OWN_VERB = /\p{Lu}\p{L}+ \p{Ll}{4,}t[\s.]*$/u;
/** "Derën", "portën" */
const ALBANIAN_THE = /^\s*\p{L}{2,}[eë]n[\s.]*$/iu;
/** "3 Türen lackieren und die Haustür", "enlever la clôture, 12 m, et le portail" */
export const isThereToo = ({ text, joint }: Part) =>
  (THE.test(text) || (/dhe/i.test(joint) && ALBANIAN_THE.test(text))) &&
  !OWN_VERB.test(text) &&
  !says("been", text) &&
  (/^,\s*$/.test(joint) || isClose(joint.replace(/^,/, "")));

/** "Beides schleifen" */
export const ALL = new RegExp(`^\\s*${form("all")}\\s`, "iu");

/** What a text leaves open is told by one of so many works before it. */
export const NEAR = 3;

/** "Fliesen abschlagen und entsorgen" */
export const DISPOSED = /(?<!\p{L})(?:entsorg|[ée]vacu|larg(?:u|oj|im))/iu;

/** "Arbeitsplatte schleifen und ölen" */
export const isStranger = (word: string) =>
  ![isVerb, isColour, namesRoom, namesService].some((is) => is(word));
