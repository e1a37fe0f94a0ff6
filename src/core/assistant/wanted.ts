// Whether somebody wants what a part of a message names, or only speaks of it.

import { form, says } from "./lexicon.ts";
import {
  asksForWork,
  isContextOf,
  isMaking,
  isRemoval,
  isToGo,
  isVerb,
  meant,
} from "./library/index.ts";
import type { Part } from "./parts.ts";
import { figuresIn } from "./quantities.ts";
import {
  hasFigure,
  hasMeasure,
  hasVerb,
  isDue,
  isRequest,
  isThing,
  namesOne,
  namesSide,
  naming,
  OFFER,
  removes,
  scoreOf,
  serviceIn,
  THING,
} from "./roles.ts";
import { words } from "./text.ts";

/** A part of a sentence, with those around it */
export interface Said extends Part {
  before: Part | undefined;
  next: Part | undefined;
}

/** "Decken nicht", "keine Türen", "streichen machen wir selbst" */
export const isRefused = (said: Said) =>
  isOurs(said) ||
  (!isSupplied(said) &&
    (isDeclined(said.text) ||
      isOwn(said.text) ||
      says("others", said.text) ||
      says("praise", said.text) ||
      isDate(said.text)));

/** "Der Teppich bleibt", "das Fundament ist schon gegossen": nothing is asked of it, unless what follows does. */
export const isSettled = (said: Said) =>
  !isSupplied(said) && [THERE, GONE, STAYS, PAST].some((state) => state.test(said.text));

/** "Fenster brauche ich nicht", "les plafonds ne sont pas à peindre", but not "das muss nicht sofort sein" */
const isDeclined = (text: string) =>
  NOT.test(text) ||
  (NEEDED.test(text) && says("not", text) && !NOT_SO.test(text) && !ABLE.test(text));
/** Who can't do it himself wants it done. */
const ABLE = /(?<!\p{L})(?:k[öa]nn|pouv|peux|peut|mun[dj])/iu;
/** "Der Teppich bleibt drin", "restent en place" */
const STAYS =
  /(?<!\p{L})(?:bleib(?:t|en) (?:drin|dran|da|stehen|so)|restent? en place|(?:ist|sind) (?:ganz|noch|fast) neu)[\s.]*$/iu;
/** "Die Möbel sind bis dann weg" */
const GONE =
  /(?<!\p{L})(?:ist|sind) (?:(?:\p{L}+ ){0,3}weg|(?:schon|bereits) (?:ab|raus|runter))[\s.]*$/iu;
/** "Das Fundament ist schon gegossen", "wurde letztes Jahr erneuert", "est déjà faite" */
const PAST =
  /(?<!\p{L})(?:(?:ist|sind|wurden?) (?:schon|bereits|letzt\p{L}+ \p{L}+|gerade|frisch|k[üu]rzlich) \p{L}+(?:t|en)|(?:est|sont|a été|ont été) (?:déjà|récemment) \p{L}+|(?:a|ont) été (?:\p{L}+[ns]tal|refai|pein|repein|taill|chang|remplac|r[ée]vis|r[ée]nov|pos|nettoy)\p{L}*(?: (?:l['’]an dernier|en \p{L}+|cette année))?)[\s.]*$|^\s*(?:letzt\p{L}+ \p{L}+|gestern) (?:wurden?|haben|hat) .*(?:t|en)[\s.]*$/iu;
const NOT = new RegExp(
  `^\\s*(?:wann kommt|wie lange|wie \\p{L}+t man|combien de temps|(?:bitte )?keine?n?|pas (?:de|besoin)|aucune?)\\s|^\\s*(?:${form("article")}\\s+)?\\p{L}+\\s+(?:(?:bitte|aber|auch)\\s+)?(?:nicht|pas|jo)[\\s.]*$|(?:nuk|mos) (?:[ei] )?\\p{L}+ni[\\s.]*$`,
  "iu",
);
const NEEDED = new RegExp(
  `${form("need")}|(?<!\\p{L})(?:ne )?pas (?:à )?\\p{L}{3,}(?:er|ir|re)(?!\\p{L})`,
  "iu",
);
const NOT_SO = new RegExp(`${form("not")}\\s+${form("yet")}`, "iu");

/** "Die Möbel räumen wir selbst raus", "la moquette, je m'en occupe", "Elektrik macht mein Schwager" */
const isOwn = (text: string) =>
  (OWN.test(text) && !says("not", text) && !ASKED_US.test(text)) || KIN.test(text);
/** "Können wir die Wand selbst einreissen?" */
const ASKED_US = /^\s*(?:können|pouvons)/iu;
const OWN = new RegExp(
  [
    "(?<!\\p{L})(?:wir|ich|mir|mer)\\s(?:.*\\s)?s[eäö]lb(?:st|er)(?!\\p{L})",
    "s[eäö]lb(?:st|er)[\\s.)]*$",
    "(?:[üu]bernehm|mach|erledig)\\p{L}* (?:wir|ich)[\\s.)]*$",
    "(?:nous|moi|soi|lui|elle|eux)-m[êe]mes?(?!\\p{L})",
    "(?<!\\p{L}|(?<!\\p{L})me )vet[ëe]?(?!\\p{L})",
    "(?<!\\p{L})(?:m['’]|nous |s['’])en (?:occup|charg)",
    "(?:je l['’]ai|nous l['’]avons|on l['’]a) (?:déjà )?\\p{L}+(?:é|[iu][st]?)e?s?(?!\\p{L})",
    // "Je peux démonter les volets", but not "je peux avoir un devis ?"
    "^\\s*(?:je peux|nous pouvons) (?!avoir|recevoir|vous|savoir)",
    "k[üu]mmer\\p{L}* (?:ich mich|wir uns)",
  ].join("|"),
  "iu",
);
const DONE_BY = "(?:mach|[üu]bern[ie][mh]|erledig|fai[ts]|fera|occup|charg|b[oëe]n)\\p{L}*";
const KIN = new RegExp(
  [
    `${form("kin")}\\s(?:.*\\s)?${DONE_BY}`,
    `${form("tradesman")} (?:kommt|vient|passe|vjen)(?!\\p{L})|^\\s*(?:unser|mein|notre|mon) ${form("tradesman")}`,
    `(?<!\\p{L})(?:${DONE_BY}|\\p{L}{3,}t)\\s(?:der|mein|unser)?e?\\s?${form("kin")}\\p{L}*(?:\\s\\p{L}{2,4})?[\\s.]*$`,
    `(?<!\\p{L})${DONE_BY}\\s(?:der|mein|unser|notre|mon)\\p{L}*\\s${form("tradesman")}[\\s.]*$`,
    `c['’]est (?:.* )?${form("kin")} qui`,
    `(?<!\\p{L})(?:wird|werden|est|sont|[ëe]sht[ëe]) (?:.* )?(?:vom|von|durch|par|nga) (?:\\p{L}+ )?${form("kin")}`,
    `(?<!\\p{L})(?:[ei] ka|(?:ka|kan[ëe]?|e|i) b[oëe]\\p{L}*) ${form("kin")}`,
  ].join("|"),
  "iu",
);

/** "La peinture, nous la ferons nous-mêmes", but not "5 Türen montieren, die kaufen wir selbst" */
function isOurs({ text, next }: Said): boolean {
  const said = next?.text ?? "";
  if (!THEM.test(said)) return false;
  // "Les poignées, je les achète"
  const isOnlyThing = !hasVerb(text) && !hasFigure(text);
  return says("gets", said) ? isOnlyThing : isOwn(said) || isDeclined(said) || says("others", said);
}
const THEM = new RegExp(
  [
    "(?:das|die|den|darum|s) \\p{L}+(?:e|en|ed|et|t) (?:wir|ich|mir|mer|mein)\\p{L}*(?!\\p{L})",
    "(?:nous|je|on) (?:l['’]|la |les? |m['’]en |nous en |s['’]en )",
    "c['’]est |ce n['’]est ",
    "[ei] \\p{L}+ ",
  ]
    .map((them) => `^\\s*${them}`)
    .join("|"),
  "iu",
);

/** "Das Laminat (28 m²) haben wir schon gekauft", "Das WC ist da, bitte montieren": the work is still wanted. */
function isSupplied({ text, next }: Said): boolean {
  const service = serviceIn(text);
  const isLaid = service && ["verlegen", "montieren"].some((verb) => isContextOf(verb, service));
  if (!isLaid || isDeclined(text)) return false;
  const said = words(next?.text);
  const isBought = says("bought", text) && (hasFigure(text) || words(text).some(isMaking));
  return isBought || (said.some(isMaking) && !said.some(isThing));
}

/** "Montage im April" */
function isDate(text: string): boolean {
  const [task = "", ...others] = naming(text);
  return WHEN.test(text) && isMaking(task) && others.length === 0;
}
const WHEN = /\s(?:im|ab|bis|en|d[eè]s|n[eë])\s+\p{L}+[\s.]*$/iu;
/** But "wäre schön" and "merrni me vete" (take it with you) are wishes. */
const THERE = new RegExp(`${form("there")}(?<!schön|me vete)[\\s.]*$`, "iu");

/** The most words of a work that nobody knows. What is longer is talk. */
const MOST_UNKNOWN = 4;

/** What is only named may be talk. */
export function isWanted(text: string, said: Said, isNext: boolean, isList: boolean): boolean {
  if (hasFigure(text)) {
    // "Me shtru plloqa ne teras 35 m2"
    const isDone = hasMeasure(text) && hasVerb(text) && !says("been", text);
    return scoreOf(text) > 0 || removes(text) || isDone;
  }
  if (asksForWork(text) || isToGo(text)) return true;
  const isKnown = scoreOf(text) >= THING;
  const named = naming(meant(isKnown ? text : text.replace(SEASON, "").replace(WHERE, "")));
  const isShort = named.length > 0 && named.length <= MOST_UNKNOWN;
  if ((says("fault", meant(text)) || isDue(text)) && (isKnown || isShort)) return true;
  if (isKnown)
    return (isShort && isRequest(text) && !says("office", text)) || isNamed(text, said, isList);
  const isDone = says("task", text) || named.some((word) => isMaking(word) || isRemoval(word));
  // "Ein Angebot für Spülmaschine anschliessen"
  const thing = text.replace(OFFER, "");
  const wish = isDone || namesOne(thing) ? thing : text;
  if (!isShort || says("office", wish)) return false;
  if (wish !== text) return true;
  // "Treppe abschleifen"
  if (named.some((word) => isThing(word) || namesSide(word)) && named.some(isVerb)) return true;
  const isIn = said.before !== undefined;
  const isOne = namesOne(text);
  if (isList) return isIn || hasVerb(text);
  if (says("asks", text)) {
    // "Könnten Sie die Gräber pflegen?"
    const isTask = named.length > 1 && says("wish", text) && isRequest(text) && !ASKING.test(text);
    return isDone || isOne || isTask || named.some(isThing) || isOrdered(text);
  }
  return isNext && (isDone || (isIn && isRequest(text)) || (isOne && (isIn || MORE.test(text))));
}

/** "Brauche wallbox in der garage", as people write in chats */
const isOrdered = (text: string) =>
  naming(ORDERED.exec(text)?.[1]).some((word) => !isVerb(word) && !isTold(word));
const ORDERED =
  /(?<!\p{L})(?:(?:brauch|ben[öo]tig)\p{L}*|besoin (?:de |d['’])|na duhe[tn]) (\p{L}{4,})/iu;
const isTold = (word: string) => says("people", word) || says("time", word);

/** "Dusche, WC und Lavabo": each a thing of its own, but not in "Fliesen in Bad und WC". */
function isNamed(text: string, { before, next }: Said, isList: boolean): boolean {
  if (isList || [MORE, ADDED, WITH_ONE].some((sign) => sign.test(text))) return true;
  if (namesOne(text) || says("new", text) || says("asks", text)) return true;
  if (!before && !next) return OFFER.test(text);
  if (next && figuresIn(next.text)[0]?.kind === "count") return true;
  const [thing = "", ...others] = naming(text.replace(WHERE, "").replace(WITH, ""));
  return others.length === 0 && isThing(thing);
}
/** "Edhe interneti ne 4 dhoma" */
export const MORE = new RegExp(`^\\s*${form("joint", "also")}\\s`, "iu");
/** "Regenrinne dazu" */
const ADDED = /\s(?:dazu|zus[äa]tzlich|en plus)[\s.]*$/iu;
/** "Wann könnten Sie anfangen?" */
const ASKING = /^\s*(?:und )?(?:wann|wie|was|wo|ob|quand|comment|o[ùu]|kur|si)(?!\p{L})/iu;
/** "Könnten Sie im März die Gräber pflegen?" */
const SEASON =
  /\s(?:im|en|au|n[ëe]) (?:j[aä]n|feb|f[ée]v|m[aä]r|a[pv]r|ma[ij]|jui?n|juil|jul|aug|ao[uû]t|sep|o[ck]t|nov|de[zc]|d[ée]c|fr[üu]h|sommer|herbst|winter|printemps|automne|hiver|pranver|ver[eë]|vjesht|dim[eë]r)\p{L}*/giu;
export const WHERE = new RegExp(`\\s${form("where")}\\s.*$`, "iu");
export const WITH_ONE = new RegExp(`^\\s*${form("with")} (?:${form("one")}|einer)\\s`, "iu");
export const WITH = new RegExp(` ${form("with")} .*`, "iu");
