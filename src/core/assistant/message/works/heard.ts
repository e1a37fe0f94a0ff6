// A part of a sentence in full: with the thing that it only hints at, and what is done to it.

import { isAbout, isPainting, isVerb } from "../../library/index.ts";
import { meant } from "../../library/meant.ts";
import { form, says } from "../../words/lexicon.ts";
import { COUNT, figuresIn, without } from "../../words/quantities.ts";
import { norm, words } from "../../words/text.ts";
import {
  hasFigure,
  hasMeasure,
  hasVerb,
  isBroken,
  isColour,
  isOldOne,
  isOnlyVerb,
  isSurface,
  isThing,
  namesPlace,
  namesRoom,
  namesSide,
  namesSurface,
  naming,
  painted,
  removes,
  serviceIn,
  thingIn,
  withVerb,
} from "../roles.ts";
import { capital } from "../sender/address.ts";
import { isClose } from "./joints.ts";
import { countIn, EACH_BEFORE, multiplied } from "./several.ts";
import { EACH_VISIT } from "./taken/details.ts";
import type { Reading, Told } from "./taken/reading.ts";
import { isItsColour } from "./taken/surface.ts";
import { besidesState } from "./taken/thing.ts";
import { topicOf } from "./told.ts";
import type { Part, Work } from "./types.ts";
import { verbBehind, verbIn, verbOfList } from "./verbs.ts";

export function heard(reading: Reading, part: Part, at: number): Told {
  const { works, parts, start } = reading;
  // "Je 5 m² Boden und 22 m² Wand"
  const isVisit = EACH_VISIT.test(part.text) && hasMeasure(works.at(-1)?.text ?? "");
  const each = isVisit ? part.text : multiplied(part.text, reading.count, reading.isEach);
  // But "2 Kabel je 25 m" and "22 m² par salle" say nothing of what follows.
  const before = part.text.slice(0, figuresIn(part.text)[0]?.from);
  const isLed = reading.isEach || EACH_BEFORE.test(before);
  reading.isEach = each !== part.text && countIn(before) === 1 && isLed;
  const earlier = works.at(-1);
  const last = works.length > start ? earlier : undefined;
  const others = othersOfIt(each, last);
  const added = furtherOnes(others, earlier);
  const more = !part.joint || isClose(part.joint) ? moreOfIt(added, earlier) : added;
  const named = ofIt(inFull(oldOne(asIt(more, earlier), works), works), works);
  const whole = faultToo(named, part, earlier);
  const own = ofNext(ofBoth(whole, last), parts[at + 1]) + faultOfAll(whole, parts.slice(at + 1));
  const alike = doneAlike(own, works, last);
  const text = allPainted(last && isItsColour(alike, last) ? alike : painted(alike), last);
  if (!reading.isEach) reading.count = Math.max(reading.count, countIn(text));
  const behind = verbBehind(parts, at);
  // "Peinture : murs 60 m², 5 portes à laquer"
  const isTopic = isSurface(text) && topicOf(works, text) !== null;
  const listed = isTopic ? undefined : verbOfList(parts, at);
  return {
    ...part,
    text,
    before: parts[at - 1],
    next: parts[at + 1],
    last,
    earlier,
    behind: behind ?? listed,
    isListed: !behind && listed !== undefined,
  };
}

/** "6 Türen streichen und 2 ersetzen", "6 portes à peindre et 2 à changer": others of the same */
function othersOfIt(text: string, last: Work | undefined): string {
  const thing = thingIn(last?.text);
  // "Abattre 2 arbres et tailler les 5 autres", but "die restlichen 18 m² streichen" measures something else.
  if (thing && REMAINING.test(text) && !hasMeasure(text))
    return text.replace(REMAINING, (_, before, behind) => `${before ?? behind} ${thing}`);
  // "… et en changer 2"
  const said = text.replace(/^\s*en (\p{Ll}{3,}) (\d+)[\s.]*$/u, "$2 à $1");
  const [, count = "", before = "", verb = ""] = OTHERS.exec(said) ?? [];
  const [all] = figuresIn(last?.text ?? "");
  const isOther = isVerb(norm(verb)) && !words(last?.text).includes(norm(verb));
  if (!last || !thing || all?.kind !== "count" || !isOther) return text;
  // "Wir haben 5 Türen, 3 lackieren und 2 ersetzen": not all of them
  const isSome = !hasVerb(last.text) && (figuresIn(`${count} ${thing}`)[0]?.qty ?? 0) < all.qty;
  if (isSome) last.isTold = true;
  return isSome || hasVerb(last.text) ? `${count} ${thing} ${before}${verb}` : text;
}
const REMAINING = new RegExp(
  `(?<!\\p{L})(?:(?:les|die|den) )?(${COUNT}\\d*) (?:autres|anderen?|[üu]brigen|restlichen|(?:t[ëe] )?tjer\\p{L}*)(?=[\\s.]*$| \\p{Ll})|(?<!\\p{L})die (?:anderen|[üu]brigen|restlichen) (${COUNT}\\d*)(?! \\p{Lu})`,
  "u",
);
const OTHERS = new RegExp(
  `^\\s*(${COUNT}\\d*) ((?:à|zu|me(?: [eiu])?) )?(\\p{Ll}{3,})[\\s.]*$`,
  "u",
);

/** "5 Steckdosen ersetzen und im Büro 3 zusätzliche montieren", "et en poser 3 nouvelles": of what was counted before */
function furtherOnes(text: string, last: Work | undefined): string {
  const [, before = "", number = "", german = "", other = "", behind = ""] =
    FURTHER.exec(text) ?? [];
  const [figure] = figuresIn(last?.text ?? "");
  const isCounted = last && (figure?.kind === "count" || figure?.unit === "Stk");
  const thing = isCounted && thingIn(last.text);
  if (!number || !thing || naming(before + behind).some(isThing)) return text;
  // "Wir haben 4 alte Fenster und möchten 2 neue"
  const isOld = says("old", last.text);
  if (isOld && !hasVerb(last.text)) last.isTold = true;
  const count = says("one", number) ? "1" : number;
  if (german) return `${before}${count} ${german} ${thing}${behind}`;
  // "À l'étage 4 de plus"
  const [first, end] = THERE.test(before) ? ["", ` ${before.trim()}`] : [before, ""];
  return `${first.replace(OF_THEM, "")}${count} ${thing} ${other}${behind}${end}`;
}
const FURTHER = new RegExp(
  `^(.*?)(?<!\\p{L})(${COUNT}\\d?|${form("one")}) (?:((?:zus[äa]tzlich|weiter|neu)e[nrs]?)|(suppl[ée]mentaires?|nouve(?:aux?|lles?)|de plus|en plus|shtes[ëe]|t[ëe] (?:reja|rinj|tjer[ëae])))((?:\\s+(?:${form("where")}\\s.*|\\p{Ll}{4,}(?:en|ern|eln)(?: lassen)?|à \\p{Ll}+))?[\\s.]*)$`,
  "iu",
);
const THERE = new RegExp(`^\\s*(?:${form("where")}|à)\\s`, "iu");
const OF_THEM = /(?<!\p{L})en (?=\p{Ll}{3,}(?:er|ir|re) $)/u;

/** "Une prise ne marche plus, et en rajouter 3 dans le garage", "eine Lampe im Flur und noch zwei im Keller" */
function moreOfIt(text: string, last: Work | undefined): string {
  const [, count = "", where = ""] = MORE_OF_IT.exec(text) ?? [];
  const thing = thingIn(last?.text);
  if (!count || !thing || naming(where).some(isThing)) return text;
  // "Vous faites aussi les prises ? Il m'en faudrait 3 dans le salon"
  if (last && !hasFigure(last.text) && DO_YOU.test(last.text)) last.isTold = true;
  return `${count} ${thing} ${where}`;
}
const DO_YOU = /(?<!\p{L})(?:vous (?:faites|posez|installez)|(?:machen|montieren) sie)(?!\p{L})/iu;
const MORE_OF_IT = new RegExp(
  `(?<!\\p{L})(?:en (?:\\p{L}+ ){0,2}|(?:noch|encore|edhe) )(${COUNT}\\d?|${form("one")}) (?:davon |weitere |(?:de|en) plus |autres |t[ëe] tjera )?((?:${form("where")}|f[üu]r|pour|p[ëe]r)\\s.+)$`,
  "iu",
);

/** "Wir möchten eine Trennwand. Die Wand ist 12 m² gross": she is */
function asIt(text: string, earlier: Work | undefined): string {
  const [said = "", article = "die", thing = ""] = IS_SO.exec(text) ?? [];
  const isShort = (word: string) => word.length > thing.length && word.endsWith(norm(thing));
  if (!thing || namesRoom(norm(thing)) || !hasFigure(text) || !earlier || hasFigure(earlier.text))
    return text;
  return words(earlier.text).some(isShort)
    ? `${IT[article.toLowerCase()]}${text.slice(said.length)}`
    : text;
}
const IS_SO =
  /^\s*(?:(der|die|das) )?(\p{Lu}\p{L}{2,})(?= (?:ist|w[äa]re|hat|misst|wird) | \d[\d.,]* ?(?:m²|m2|qm|m)(?: gross| groß)?[\s.]*$)/iu;
const IT: Readonly<Record<string, string>> = { der: "er", die: "sie", das: "es" };

/** "Ma terrasse est toute grise. Il faudrait la nettoyer au karcher" */
function ofIt(written: string, works: readonly Work[]): string {
  // "On nous a volé le portail. Il faut en poser un nouveau"
  const [, one = ""] = A_NEW_ONE.exec(written) ?? [];
  const lost =
    one &&
    works
      .at(-1)
      ?.text.match(/\p{L}+/gu)
      ?.findLast((word) => isThing(norm(word)));
  const text = lost ? written.replace(A_NEW_ONE, `$1 ${lost}`) : written;
  // "Der Heizkörper ist kalt. Können Sie den entlüften oder das Ventil tauschen?"
  if (DO_THAT.test(text)) {
    const broken = works.at(-1)?.text ?? "";
    const it = says("fault", meant(broken)) && thingIn(broken);
    return it ? text.replace(DO_THAT, `$& ${it}`) : text;
  }
  if (!DO_IT.test(text)) return text;
  const told = works.slice(works.findLastIndex(({ isAsked }) => isAsked) + 1);
  const thing = told
    .filter((work) => !hasFigure(work.text))
    .map((work) => besidesState(work.text).trim())
    .findLast((said) => naming(said).some(isThing));
  return thing ? text.replace(DO_IT, (_, verb) => withVerb(thing, verb)) : text;
}
const DO_THAT =
  /(?<=(?<!\p{L})k[öo]nn\p{L}* (?:sie|ihr|du) )(?:den|die|das)(?= (?:\p{Ll}+ )?\p{Ll}{4,}(?:en|ern|eln) (?:oder|und) )/iu;
const A_NEW_ONE =
  /(?<!\p{L})en (\p{L}{3,}(?:er|re) une? (?:nouveau|nouvelle|autre))(?=[\s,.?]|$)/iu;
const DO_IT = /(?<!\p{L})(?:les? |la |l['’])(\p{Ll}{3,}(?:er|ir|re))(?= (?:au|à la|avec|en) )/u;

/** "Löcher zuspachteln, alles weiss": one more work, but not in "Wände streichen, alles weiss" */
const allPainted = (text: string, last: Work | undefined) =>
  last && (isPainting(serviceIn(last.text)) ? isColouredThing(text) : ALL_WHITE.test(text))
    ? withVerb(text, (isPainting(serviceIn(last.text)) && verbIn(last.text)) || "streichen")
    : text;
/** "Küche streichen, Türen grau" */
const isColouredThing = (text: string) =>
  !hasVerb(text) &&
  !hasFigure(text) &&
  naming(text).some(isColour) &&
  /^Lackier/.test(serviceIn(withVerb(text, "streichen"))?.de ?? "");
const ALL_WHITE = /^\s*alles (?:in |wieder |neu )*wei(?:ss|ß)[\s.]*$/iu;

/** "Der Wasserhahn tropft. Können Sie den Hahn austauschen?": its short name alone tells nothing. */
function inFull(text: string, works: readonly Work[]): string {
  const [, short = ""] = THAT.exec(text) ?? [];
  if (!short || hasFigure(text)) return text;
  const isWhole = (word: string) =>
    isThing(norm(word)) && norm(word).endsWith(norm(short)) && norm(word) !== norm(short);
  const broken = works.filter((work) => isBroken(work.text));
  const whole = broken.flatMap((work) => work.text.match(/\p{L}+/gu) ?? []).find(isWhole);
  return whole ? text.replace(short, whole) : text;
}
const THAT =
  /(?<!\p{L})(?:[Dd]en|[Dd]ie|[Dd]as|[Bb]itte) (\p{Lu}\p{L}{2,}) (?:\p{Ll}+ )*\p{Ll}+(?:en|ern|eln)(?!\p{L})/u;

/** "Repeindre le salon. Les plafonds sont à refaire aussi": painted as well */
function doneAlike(text: string, works: readonly Work[], last: Work | undefined): string {
  const side = text.replace(REDONE, "");
  if (side === text || !isSurface(side)) return text;
  const made = works.filter((work) => !removes(work.text));
  const verb = topicOf(made, side);
  if (!verb) return text;
  // "Vous posez du carrelage ? J'ai une cuisine de 12 m², le sol est à refaire"
  const isIts = last && hasMeasure(last.text) && !words(last.text).some(namesSurface);
  return isIts && !says("also", text) ? side : withVerb(side, verb);
}
const REDONE =
  /(?<=\p{L} )(?:(?:(?:est|sont|serai(?:t|ent)) (?:aussi |également )?)?à (?:re)?faire|(?:m[üu](?:ss|ß)|soll)\p{L}* (?:auch |noch )?(?:neu )?gemacht werden|duhe[tn] (?:edhe )?me u b[oë]\p{L}*|(?:neu machen|erneuern))(?: aussi| également)?(?!\p{L})|(?<!\p{L})(?:[àa] )?refaire (?=(?:(?:les?|la|aussi) )*(?:sol|mur|plafond))/iu;

const OLD = new RegExp(`${form("old")}\\p{L}*`, "iu");

const OF = "(?:du |de la |des |de l['’])\\p{L}+";
const OF_ONE = new RegExp(
  `^\\s*${OF}(?: (?:de|à) \\p{L}+)?(?: avant (?:l['’]|la |le |fin |début )?\\p{L}+)?[\\s.]*$`,
  "iu",
);
const UP_TO_OF = new RegExp(`^.*?(?= ${OF})`, "iu");

/** "Changer les joints de la baignoire et de la douche": nobody wants a new one. "La porte du salon et de la cave" are two. */
function ofBoth(text: string, last: Work | undefined): string {
  const [head = ""] = (OF_ONE.test(text) && UP_TO_OF.exec(last?.text ?? "")) || [];
  const isOne = serviceIn(head)?.unit === "Stk" && words(text).some(namesRoom);
  const areTwo = words(head).some(isThing) && (isOne || words(text).some(isThing));
  return areTwo ? `${without(head, figuresIn(head)[0])} ${text.trim()}` : text;
}

/** "Rollladen klemmt, Haustür auch", "la prise ne marche plus, la lampe non plus" */
function faultToo(text: string, { joint }: Part, earlier: Work | undefined): string {
  const thing = text.replace(TOO, "");
  // "2 Steckdosen gehen nicht und die Lampe im Flur"
  const isNext =
    isClose(joint) &&
    THE_ONE.test(text) &&
    !hasFigure(text) &&
    naming(text).every((word) => isThing(word) || namesPlace(word));
  if ((thing === text && !isNext) || !earlier || !isBareThing(thing)) return text;
  const isIt = (word: string) => isThing(norm(word)) && !says("fault", word);
  const { 0: last = "", index = 0 } =
    [...earlier.text.matchAll(/\p{L}+/gu)].findLast(([word]) => isIt(word)) ?? {};
  const fault = last && earlier.text.slice(index + last.length);
  if (!says("fault", meant(fault)) || hasFigure(fault)) return text;
  if (isNext && words(meant(fault)).some((word) => isVerb(word) && !says("fault", word)))
    return text;
  return (
    thing +
    (isNext ? OF_ONE_THING.reduce((said, [all, one]) => said.replace(all, one), fault) : fault)
  );
}
const THE_ONE =
  /^\s*(?:(?:der|die|das|unsere?|meine?|la|le|notre|mon|ma) |l['’])\p{L}|^\s*\p{L}{3,}(?:a|i|u)(?: [ei] \p{L}+)?[\s.]*$/iu;
/** "Gehen nicht", "ne marchent pas", "nuk punojnë", told of one */
const OF_ONE_THING: readonly (readonly [all: RegExp, one: string])[] = [
  [/(?<= )sind(?!\p{L})/u, "ist"],
  [/(?<=^\s*\p{Ll}{2,})en(?= |$)/u, "t"],
  [/(?<= )sont(?!\p{L})/u, "est"],
  [/(?<=^\s*fui)ent(?!\p{L})/u, "t"],
  [/(?<=^\s*(?:ne |n['’])?\p{Ll}{2,})ent(?!\p{L})/u, "e"],
  [/(?<= )jan[ëe]?(?!\p{L})/u, "është"],
  [/(?<=\p{Ll}[oe])jn[ëe]?(?!\p{L})/u, "n"],
];
const TOO =
  /\s(?:(?:auch|ebenfalls|ebenso|aussi|également|gjithashtu)(?: nicht)?|non plus)[\s.]*$/iu;

/** "Waschbecken, Dusche und WC sind verstopft": each of them, and nobody wants a new one. */
function faultOfAll(text: string, behind: readonly Part[]): string {
  const at = behind.findIndex(({ text }) => !isBareThing(text));
  const { text: end = "", joint = "" } = behind[at] ?? {};
  if (!isClose(joint) || !says("fault", meant(end)) || !isBareThing(text)) return "";
  const { 0: fault = "", index } = ARE.exec(end) ?? BROKEN.exec(end) ?? {};
  const isTheirs = naming(end.slice(0, index)).length < 3 && words(fault).length < 7;
  return isTheirs && !ONE_IS.test(end) ? fault : "";
}
const isBareThing = (text: string) =>
  isThing(naming(text)[0] ?? "") &&
  (naming(text).length < 3 || naming(text).slice(1).every(namesRoom)) &&
  !naming(text).slice(1).some(isVerb) &&
  !hasMeasure(text) &&
  !OPEN_WISH.some((list) => says(list, meant(text)));
const OPEN_WISH = ["new", "asks", "wish", "need", "fault", "worn", "task"] as const;
const ONE_IS = /(?<!\p{L})(?:ist|isch|hat|est|a|[ëeoa]sht[ëe]?|ka|u)(?!\p{L})/iu;
/** "WC und Waschbecken verstopft" */
const BROKEN = /(?<=^\s*\p{L}+) \p{Ll}{4,}[\s.]*$/u;
/** What is said of several: "sind verstopft", "ne ferment plus", "jon zan" */
const ARE =
  /(?<=\p{L}{2}) (?:(?:sind|sont|jan[ëe]?|jon[ëe]?|nuk|s['’]?(?:jan|jon|po)\p{L}*) |(?:ne |n['’])?\p{Ll}{2,}ent(?!\p{L})|\p{Ll}{2,}(?:en|ern|eln|jn[ëe]?|in)(?=\s|$))[^\p{Lu}]*$/u;

/** "Verputz und Anstrich der Fassade", "suvatimi dhe ngjyrosja e fasadës": both are done to it. */
function ofNext(text: string, next: Part | undefined): string {
  if (!next || !isClose(next.joint) || !isNoun(text) || isOnlyVerb(text)) return text;
  const [, of = "", thing = ""] = OF_THING.exec(next.text) ?? [];
  const whole = `${text} ${/imin?\s*$/u.test(text) ? "i" : of} ${thing}`;
  const service = namesSide(norm(thing)) ? serviceIn(whole) : null;
  // But "Parkett und Anstrich der Wände"
  return isAbout(norm(thing), service) ? whole : text;
}
const OF_THING = /^\s*\p{L}+ (der|des|von|du|de la|de l['’]|e|i) ?(\p{L}+)/iu;

/** "Celui du salon", "das im Bad" */
const THAT_ONE =
  /(?:(?<=^\s*)(?:et )?|(?<=^\s*(?:de |d['’])?\p{L}+(?:er|ir|re) ))(?:celui|celle)(?= (?:du|des?|dans|en|qui) )|^\s*(?:(?:das|die|den)(?= (?:im|in der|vom) ))/iu;

const TILES = /(?<=wand|boden)(?:fliesen|platten|plättli)$/iu;
/** "Ein neuer Zaun, 20 m. Der alte kann weg.", "le volet de la chambre est bloqué, celui du salon grince" */
function oldOne(text: string, works: readonly Work[]): string {
  const isThat = THAT_ONE.test(text);
  if (!isThat && !isOldOne(text)) return text;
  const thingsOf = ({ text }: Work) =>
    text
      .replace(MADE_OF, "")
      .match(/[\p{L}-]+/gu)
      ?.filter((word) => words(word).some(isThing)) ?? [];
  const isLoose = (word: string) => !namesSurface(norm(word));
  // "Papier peint, 1 seul mur. Et arracher l'ancien": a wall isn't what was there before.
  const earlier =
    works.findLast((work) => hasFigure(work.text) && thingsOf(work).some(isLoose)) ??
    works.findLast((work) => thingsOf(work).some(isLoose)) ??
    works.at(-1);
  const things = earlier && thingsOf(earlier);
  const last = things?.find(isLoose) ?? things?.[0];
  // "22 m² Wandfliesen und 6 m² Bodenfliesen, die alten müssen raus": all of them
  const kind = TILES.exec(last ?? "")?.[0];
  const areSeveral =
    kind !== undefined &&
    works.filter((work) => thingsOf(work).some((word) => word.toLowerCase().endsWith(kind)))
      .length > 1;
  const thing = areSeveral ? capital(kind) : (last ?? NEW_NOUN.exec(works.at(-1)?.text ?? "")?.[1]);
  if (!thing) return text;
  // "Neue Rutsche. Die alte bitte demontieren"
  if (!isThat && earlier && NEW_NOUN.test(earlier.text)) earlier.isAsked = true;
  return isThat
    ? text.replace(THAT_ONE, (said) =>
        /^\s*d/i.test(said)
          ? `${said} ${thing}`
          : `${/celle/i.test(said) ? "la" : "le"} ${thing.replace(/(?<=\p{L}{3})s$/u, "")}`,
      )
    : text.replace(OLD, `$& ${thing}`);
}

/** "Eine Arbeitsplatte aus Eiche": no tree */
const MADE_OF = /(?<=\p{L}) (?:aus|en|prej) (?:\p{Ll}+ )?\p{L}+/gu;
/** "Neue Rutsche, 3 m lang": whatever it is */
const NEW_NOUN = /(?<!\p{L})[Nn]eue[nrs]? (\p{Lu}[\p{L}-]{3,})/u;

export const isNoun = (text: string) => ONE_NOUN.test(text) && naming(text).length === 1;
const ONE_NOUN = new RegExp(`^\\s*(?:${form("article")}\\s+)?\\p{Lu}[\\p{L}-]+[\\s.]*$`, "u");
