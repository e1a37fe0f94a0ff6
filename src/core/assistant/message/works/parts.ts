// The parts of a sentence: each names one thing, with its figures.

import { isAbout } from "../../library/index.ts";
import { form, says } from "../../words/lexicon.ts";
import { hasPrice } from "../../words/prices.ts";
import { COUNT, figuresIn, UNIT } from "../../words/quantities.ts";
import { remembered } from "../../words/remembered.ts";
import { norm, words } from "../../words/text.ts";
import { unitOf } from "../../words/units.ts";
import { UPRIGHT } from "../lengths.ts";
import {
  hasFigure,
  hasMeasure,
  hasVerb,
  isOnlyVerb,
  isPlace,
  isSurface,
  isThing,
  isUnknownVerb,
  loneFigure,
  namesPlace,
  namesRoom,
  namesSide,
  namesSurface,
  naming,
  removes,
  scoreOf,
  serviceIn,
  withVerb,
} from "../roles.ts";
import { AND, isClose, JOINTS, LISTED } from "./joints.ts";
import { isNotOurs } from "./refused.ts";
import { byArticles, byContents, byFigures, byWishes } from "./runOn.ts";
import { EACH_BEFORE } from "./several.ts";
import type { Part } from "./types.ts";

/** "Parkett im Flur und Wohnzimmer", "Fliesen an Wand und Boden" */
const inBoth = (before: string, start = "\\s") =>
  new RegExp(
    `(?<=${start}(?:an|auf|f[üu]r|im|in|in der|aux?|sur|dans|dans le|dans la|n[ëe]) )(\\p{L}+) ${AND} ${before}(\\p{L}+)(?![\\p{L}-]| (?:\\d|(?:nuk|po|ka|[ëe]sht[ëe]|ist|hat|läuft|est|ne|fuit)(?!\\p{L})))`,
    "giu",
  );
const IN_BOTH = inBoth("(?:(?:dans )?(?:la|les?) )?");
/** "Wände im Flur und im Büro, zusammen 95 m²" */
const TOGETHER = inBoth("(?:(?:(?:dans )?(?:la|les?)|im|in der|n[ëe]) )?", "(?:^|\\s)");

/** "Peinture 2 couches murs et plafonds : 240 m²": one size for both */
const SIDES = new RegExp(
  `(?<=^\\D*\\p{L}[^,;]* )(\\p{L}+) ${AND} (${form("article")} )?(\\p{L}+)(?![\\p{L}-])(.*)$`,
  "iu",
);

/** "Bad, Küche und Flur fliesen 24 m²", "carreler la cuisine et le salon, 24 m²": one size for all */
const A_ROOM = `(?:(?:${form("article")} )|l['’])?\\p{L}+`;
const SIZED_ROOMS = new RegExp(
  `(?<!\\p{L})(${A_ROOM}(?:, ${A_ROOM})*) ${AND} (${A_ROOM})(?![\\p{L}-])([^\\d]*)(?=(\\d.*)$)`,
  "giu",
);
function asOnePlace(
  said: string,
  first: string,
  last: string,
  before: string,
  size: string,
  at: number,
  whole: string,
): string {
  const rooms = [...first.split(", "), last];
  const isRoom = (text: string) => naming(text).length === 1 && naming(text).every(namesRoom);
  const from = rooms.findLastIndex((room) => !isRoom(room)) + 1;
  const isOneThing = (text: string) =>
    !JOINTS.test(text) && !hasFigure(text) && !words(text).some(namesRoom);
  const [figure] = figuresIn(size);
  const [next = ""] = size.slice(figure?.to).split(JOINTS);
  const isForAll =
    figure?.from === 0 &&
    figure.unit === "m²" &&
    [before.replace(/[\s,]+$/, ""), next].every(isOneThing) &&
    !OF_LAST.test(before) &&
    !NO_LIST.test(whole.slice(0, at) + rooms.slice(0, from + 1).join(", "));
  if (!isForAll || rooms.length - from < 2) return said;
  return [...rooms.slice(0, from), rooms.slice(from).join("/")].join(", ") + before;
}
/** "Die Wand zwischen Küche und Bad", "3 dhoma edhe korridori" */
const NO_LIST = /(?:\d|(?<!\p{L})(?:zwischen|entre|mes|midis)(?: \p{L}+)?) \p{L}+$/iu;
/** "La cuisine et le salon de 24 m²", "Bad und Küche je 12 m²" */
const OF_LAST = new RegExp(
  `(?:(?<!\\p{L})(?:de|von|mit|avec|me|prej|à)|${form("each")}|\\()\\s*$`,
  "iu",
);

/** "Den Flur streichen, 40 m², Wände und Decke", "… Wände und Decke 40 m²": what the size is for, in one row */
const AREA = `(?:${form("about")} ){0,3}\\d[\\d.,]* ?(?:m²|m2|qm)`;
const COLOURED = `(?:(?:in|en|me(?: t[ëe])?) )?${form("colour")}\\p{L}*`;
const BOTH_SIDES = new RegExp(
  `(?<=, (?:${form("article")} )?)(\\p{L}+) ${AND} (${form("article")} )?(\\p{L}+)(?=(?: ${COLOURED})?(?:[\\s.?!]*(?:$|,)| ${AND} | \\(?${AREA}))`,
  "iu",
);

/** "Wände und Decke weiss, 60 m²" */
const COLOURED_SIDES = new RegExp(
  `(${form("wall", "ceiling")}\\p{L}* ${COLOURED}), (?=${AREA})`,
  "giu",
);

/** "Juste les murs, 28 m², en blanc" */
const COLOUR_BEHIND = new RegExp(
  `(${form("wall", "ceiling")}\\p{L}*),? (${AREA}),? (${COLOURED}(?: cass[ée])?)(?=[\\s.]*(?:$|,))`,
  "giu",
);

/** "Pour le lot cloisons / doublages": a trade, whose works are told elsewhere */
const LOT = /(?<!\p{L})(?:lots?|gewerke?) \p{L}+(?:\s+(?:\/|et|und)\s+\p{L}+)+(?=[\s.:]*$)/iu;

/** "Den Boden, 45 m² PVC, erneuern lassen" */
const APPOSED =
  /(?<=(?:den|die|das|unseren?|meinen?) \p{Lu}\p{L}+), ((?:ca\.? |etwa |rund )?\d+ ?(?:m²|m2|qm|m|Quadratmeter|Meter)(?: \p{Lu}\p{L}+)?), (?=(?:neu |bitte )?\p{Ll}{4,}(?:en|ern|eln)(?: lassen)?[\s.]*$)/gu;

const ITS_SIZE = `(?<=(?:^\\s*|, |\\s${AND} )(?:${form("article")} |l['’])?\\p{L}+(?: \\p{L}+){0,4}), `;
const IS_DUE =
  "(?=(?:sont|est|seraient|doivent|devraient|sind|ist|m[üu](?:ss|ß)\\p{L}*|soll\\p{L}*|duhe[tn]|jan[ëe]) )";
/** "Les stores, 6 pièces, sont aussi à nettoyer", "die Storen, 6 Stück, müssen gereinigt werden" */
const COUNTED_IN_IT = new RegExp(
  `${ITS_SIZE}((?:${form("about")} )?${COUNT}\\d*(?:[.,]\\d+)? ?\\p{L}+[²³2]?\\.?), ${IS_DUE}`,
  "giu",
);
/** "Die Gartenmauer, 8 m lang 1,5 m hoch, muss verputzt werden" */
const UPRIGHT_IN_IT = new RegExp(
  `${ITS_SIZE}((?:${form("about")} )?${UPRIGHT.source}), (?:(?:(?:est|sont) )?(?=à )|${IS_DUE})`,
  "giu",
);

/** "Wohnzimmer 28 m² Schlafzimmer 16 m²", as people write in chats */
const NEXT_ROOM =
  /(?<=\d ?(?:m²|m2|qm)) (\p{L}{3,})(?=(?: \p{L}+){0,2} \d[\d.,]* ?(?:m²|m2|qm)(?!\p{L}))/gu;

/** "Türen 3 Zargen 5 einbauen", as people count in chats */
const COUNTED_BEHIND =
  /(?<=^\s*|[,:] )\p{L}{4,} \d{1,3}(?:,? \p{L}{4,} \d{1,3})+(?=(?: (?:\p{Ll}{4,}(?:en|ern|eln)|à \p{Ll}+(?:er|ir|re)))?(?:[\s.]*$|,))/gu;
function countedFirst(list: string): string {
  const said = words(list).filter((word) => !/\d/.test(word));
  // But "Türen 3 Breite 86"
  const isCounted = (word: string) =>
    !namesPlace(word) && !unitOf(word) && !says("time", word) && !says("dimension", word);
  const areThings = said.some(isThing) && said.every(isCounted);
  return areThings ? list.replace(/(\p{L}+) (\d+)(,?)/gu, "$2 $1,").replace(/,$/, "") : list;
}

/** "Notre garage (2 portes) est à crépir, 45 m²", "salon (3 fenêtres) à peindre 40 m²": which one it is */
const ITS_DOORS =
  /(?<=(?:garage|garazh\p{L}*|hall[ei]|hangar|schuppen|schopf|d[ée]p[ôo]t?|fassaden?|fa[çc]ades?|fasad\p{L}*|\p{L}*zimmer|stube|k[üu]che|b[üu]ro|raum|salon|s[ée]jour|chambre|cuisine|bureau|pi[èe]ce|dhom\p{L}*|kuzhin\p{L}*|w[äa]nde?|murs?|muret?)) \((?:(?:mit|avec|me) )?\d+ (?:tor|t[üu]r|port|der|dyer|fen|dritar)\p{L}*\)(?=.*\d ?(?:m²|m2|qm))/giu;

/** "Toutes les vitres (22 fenêtres et 3 baies vitrées)": all of them are told one by one. */
const COUNTED = `(?:${COUNT}\\d*|${form("one")}) (?!${UNIT})\\p{L}[^\\d,()]*`;
const ALL_TOLD = new RegExp(
  `(?<!\\p{L})(?:tou(?:te)?s les|(?:alle|s[äa]mtliche)[nr]?|t[ëe] gjith[ëa]|krejt) (\\p{L}+) \\((${COUNTED}(?:(?:,| ${AND}) ${COUNTED}){1,19})\\)`,
  "giu",
);

/** "Einbauschrank mit 6 Türen und 4 Schubladen": they are its own. */
const INSIDE =
  "(?:\\p{L}*t[üu]r|portes?|der[aëe]|dyer|schubl|tiroir|sirtar|f[aä]ch|\\p{L}*b[oö]den|haken|crochet|casier|tablar|tablette|[ée]tag[èe]re|rayon|rafte|ndarje|spiegel|miroir|pasqyr|kleiderstange|penderie)\\p{L}*";
const PART = `(?:${form("each")} )?(?:${COUNT}\\d*|${form("one")}) (?:\\p{L}+ )?${INSIDE}`;
const OF_FURNITURE = new RegExp(
  `(${form("furniture")}\\p{L}*(?: sur mesures?| nach ma(?:ss|ß)| me mas[ëe])?)( \\p{L}{3,}(?:en|ern|eln))?,? (?:(?:${form("with")}|à) |\\()(${PART}(?:(?:,| ${AND}) ${PART})*)(?:\\)|(?=[\\s.]*$|,| \\p{L}{3,}(?:en|ern|eln)(?:[\\s.]*$|,)| (?:à|me)(?: [eiu])? \\p{L}{4,}(?:[\\s.]*$|,)))`,
  "giu",
);

export const partsOf = remembered((sentence): readonly Part[] => {
  const split = alike(
    sentence
      .replace(COUNTED_BEHIND, countedFirst)
      .replace(ITS_DOORS, "")
      .replace(
        OF_FURNITURE,
        (_, thing, verb = "", parts) => `${thing} (${parts.split(LISTED).join("/")})${verb}`,
      )
      .replace(ALL_TOLD, (said, all, each) => (isThing(norm(all)) ? each : said))
      .replace(/\(([^()]*)\)(\s*(?=[\p{L}\d]))?/gu, aside)
      .replace(APPOSED, " ($1) ")
      .replace(COUNTED_IN_IT, " ($1) ")
      .replace(UPRIGHT_IN_IT, " $1 ")
      .replace(NEXT_ROOM, (said, room, at, whole) => {
        const before =
          whole
            .slice(0, at)
            .split(/\d[\d.,]* ?(?:m²|m2|qm)/u)
            .at(-2) ?? "";
        const areRooms = namesRoom(norm(room)) && words(before).some(namesRoom);
        return areRooms ? `, ${said.trimStart()}` : said;
      })
      .replace(LOT, (said) => said.replace(/\s+(?:\/|et|und)\s+/gu, "/"))
      .replace(says("together", sentence) ? TOGETHER : IN_BOTH, (said, first, second) => {
        // But "priza në banjo edhe plafon i varur"
        const both = [first, second];
        const isWhere = both.every((word) => namesRoom(norm(word))) || both.every(isSurface);
        return isWhere ? `${first}/${second}` : said;
      })
      .replace(SIZED_ROOMS, asOnePlace)
      .replace(COLOUR_BEHIND, "$1 $3 $2")
      .replace(COLOURED_SIDES, "$1 ")
      .replace(SIDES, (said, first, article = "", second, behind) => {
        const areSides = [first, second].every((word) => namesSurface(norm(word)));
        const [size, ...more] = figuresIn(behind).filter(({ unit }) => unit === "m²");
        if (!areSides || !size || more.length > 0) return said;
        const before = behind.slice(0, size.from);
        // "Murs et plafonds, 28 m² de parquet"
        const [next = ""] = behind.slice(size.to).split(JOINTS);
        const isOther = words(before + next).some(isThing) || EACH_BEFORE.test(before);
        return isOther ? said : `${first}/${article}${second}${behind}`;
      })
      .replace(BOTH_SIDES, (said, first, article = "", second) => {
        const areSides = [first, second].every((word) => namesSurface(norm(word)));
        const sizes = figuresIn(sentence).filter(({ unit }) => unit === "m²");
        // "Wohnzimmer (28 m²) und Flur streichen, Wände und Decke": of the corridor nobody knows.
        const isOne = sizes.length === 1 && words(sentence).filter(namesRoom).length < 2;
        // "Wohnzimmer (5 x 4 m) streichen, Wände und Decke": so large is only the ceiling.
        const [size] = sizes;
        const before = sentence.slice(0, size?.from);
        const isFloor =
          size?.kind === "product" ||
          (before.endsWith("(") && namesRoom(words(before).at(-1) ?? ""));
        return areSides && isOne && !isFloor ? `${first}/${article}${second}` : said;
      })
      .split(JOINTS),
  );
  const parts: Part[] = [];
  for (let at = 0; at < split.length; at += 2) {
    const [first = "", ...more] = byWishes(split[at] ?? "", hasMeasure(split[at - 2] ?? ""))
      .flatMap(byArticles)
      .flatMap(byContents)
      .flatMap(byFigures);
    parts.push({ text: first, joint: split[at - 1] ?? "" });
    for (const text of more) parts.push({ text, joint: " " });
  }
  return renewed(gathered(framed(withCrew(parts.filter(({ text }) => text.trim())))));
});

/** "Gartenpflege 3 Stunden, 2 Mann", "Gartenpflege, 2 Mann, 3 Stunden": so many work these hours. */
function withCrew(parts: readonly Part[]): readonly Part[] {
  const at = parts.findIndex(({ text }) => isCrew(text));
  const [before, crew, behind] = [parts[at - 1], parts[at], parts[at + 1]];
  if (!before || !crew || ![before, behind].some((part) => part && isTimed(part.text)))
    return parts;
  const text = `${before.text.trimEnd()} (${crew.text.trim()})`;
  return parts.with(at - 1, { ...before, text }).toSpliced(at, 1);
}
export const isCrew = (text: string) =>
  figuresIn(text)[0]?.kind === "count" &&
  naming(text).length > 0 &&
  naming(text).every((word) => says("people", word) || says("tradesman", word));
const isTimed = (text: string) =>
  figuresIn(text).some(({ unit }) => unit === "Std" || unit === "Tag");

/** "Rollladen / Storen montieren" is one work with two names, "Dusche / Badewanne" are two. */
function alike(split: readonly string[]): string[] {
  const all = split.slice(0, 1);
  for (let at = 1; at < split.length; at += 2) {
    const [joint = "", next = ""] = split.slice(at, at + 2);
    const last = all.at(-1) ?? "";
    if (/^\s+\/\s+$/.test(joint) && isOneWork(last, next)) all.push(all.pop() + joint + next);
    else all.push(joint, next);
  }
  return all;
}

function isOneWork(first: string, second: string): boolean {
  const service = serviceIn(`${first}/${second}`);
  // "Fliesen / Platten 20 m²"
  const isOtherName = (word: string) =>
    service?.unit === "m²" &&
    hasMeasure(second) &&
    scoreOf(word) === 0 &&
    !namesSide(word) &&
    !namesPlace(word);
  return (
    !(hasFigure(first) && hasFigure(second)) &&
    [first, second].every((text) => naming(text).length > 0) &&
    naming(`${first} ${second}`).every((word) => isAbout(word, service) || isOtherName(word))
  );
}

/** "5 Innentüren inkl. Zargen lackieren", "les 5 portes et leurs cadres" */
function framed(parts: readonly Part[]): Part[] {
  const all: Part[] = [];
  for (const part of parts) {
    const last = all.at(-1);
    const isIts = last && FRAME.test(part.text) && !(hasVerb(last.text) && hasVerb(part.text));
    // "Tür 350 €, Zarge 120 €"
    const arePaid = [last, part].every((it) => it && hasPrice(it.text));
    if (isIts && !arePaid && !hasFigure(part.text) && words(last.text).some(isThing))
      last.text += part.joint + part.text;
    else all.push({ ...part });
  }
  return all;
}
const FRAME = new RegExp(`^\\s*(?:${form("article")}\\s+|leurs?\\s+)?${form("frame")}`, "iu");

/** "Mauer (12 m lang, 1,5 m hoch)" is one part, "Küche (Wände 38 m², Decke 14 m²)" names several. */
function aside(whole: string, told: string, behind = ""): string {
  // "Aussenlampe montieren (Lampe haben wir schon)"
  if (isNotOurs(told)) return `, ${told}${behind && ", "}`;
  const each = told.split(LISTED);
  // "Sanitäranlagen (4 WC, 2 Urinale)": also what nobody knows beside it
  const isWork = (part: string) => scoreOf(part) > 0 || isSurface(part);
  const areWorks =
    each.every(
      (part) => hasFigure(part) && (isWork(part) || (!isPlace(part) && !hasMeasure(part))),
    ) && each.some(isWork);
  if (areWorks && each.length > 1) return `, ${told}${behind}`;
  return whole.replace(/,\s+/g, "; ").replace(LISTED, "/");
}

/** "Teppich im Büro (20 m²) und im Flur (9 m²) entfernen": the verb behind the last room belongs to the carpet. */
function gathered(parts: readonly Part[]): Part[] {
  const all = parts.map((part) => ({ ...part }));
  for (const [at, part] of all.entries()) {
    const thing = all.slice(0, at).findLast(({ text }) => !isPlace(text));
    const [size] = figuresIn(part.text);
    if (!thing || !size || ![thing, part].every(({ text }) => hasMeasure(text))) continue;
    const end = size.to + (part.text[size.to] === ")" ? 1 : 0);
    // "28 m² Parkett im Zimmer und 12 m² im Flur schleifen"
    const [own = part.text, room = own.slice(0, end), verb = own.slice(end)] =
      DONE_THERE.exec(part.text) ?? [];
    const isThere = room.length > end;
    // "Kabel 20 m à 2 €, 3 Stunden Verlegen à 55 €"
    const isLabour = size.unit === "Std" && hasPrice(verb);
    if (hasVerb(thing.text) || !isPlace(room) || !isDoing(verb) || isLabour) continue;
    // "Laminat 8 m² und Flur 40 m² streichen"
    const service = serviceIn(thing.text + verb);
    if (
      ![null, service].includes(serviceIn(isThere ? room : own)) ||
      !words(thing.text).some((word) => isAbout(word, service))
    )
      continue;
    thing.text += verb;
    part.text = room;
    // "… abschleifen und versiegeln"
    const next = all[at + 1];
    if (!next || !isClose(next.joint) || !isOnlyVerb(next.text)) continue;
    thing.text += next.joint + next.text;
    next.text = "";
  }
  return all.filter(({ text }) => text);
}

const isDoing = (text: string) => isOnlyVerb(text) || isUnknownVerb(text);
const DONE_THERE =
  /^(\s*\d[\d.,]* ?(?:m²|m2|qm|m|meter|m[èe]tres?|metra) .*\S)( (?:neu )?\p{Ll}{4,}(?:en|ern|eln)(?: lassen)?| à \p{Ll}+(?:er|re)| me (?:[eiu] )+\p{Ll}+)[\s.]*$/u;

/** "Alte Fliesen raus, neue verlegen": what is new is what was old. */
function renewed(parts: readonly Part[]): Part[] {
  let thing = "";
  const renewal = (said: string) =>
    /^(?:t.*|neu)$/i.test(said) ? `${thing} ${said}` : `${said} ${thing}`;
  return parts.map((part) => {
    const text =
      thing && scoreOf(part.text) === 0
        ? part.text.replace(NEW, renewal).replace(REPLACED, (verb) => withVerb(thing, verb))
        : part.text;
    if (text !== part.text) return { ...part, text, isRenewed: true };
    // "Der Putz muss runter, 12 m², und neu gemacht werden"
    if (thing && loneFigure(part.text)) return part;
    const said = part.text.match(/papier peint|\p{L}+/giu) ?? [];
    const things = removes(part.text) ? said.filter((word) => isThing(norm(word))) : [];
    // "Die Wand ist feucht, der Putz muss runter"
    thing = things.find((word) => !namesSurface(norm(word))) ?? things[0] ?? "";
    return part;
  });
}

/** "Tapete entfernen und ersetzen" */
const REPLACED = /(?<=^\s*)(?:ersetz|austausch|erneuer|remplac|nd[ëe]?rr)\p{L}*(?=[\s.]*$)/iu;

/** "Neu" alone, "neu machen", "neue verlegen", "la refaire", "të reja", "du nouveau au sol", "une neuve, 30 m²" */
const WHERE =
  "(?:au|aux|à|dans|sur|sous|le long|autour|im|ins?|am|an|auf|in|n[ëe]|mbi|tek?)(?!\\p{L})";
const NEW = new RegExp(
  `(?<!\\p{L})(?:${[
    "(?<=^\\s*)[Nn]eu(?=\\W*$| (?:machen|bauen|aufbauen|erstellen)\\W*$)",
    "(?<=^\\s*(?:(?:puis|il faut) )?)(?:l[ae]s? )?refaire(?: (?:à|en) neuf)?(?=\\W*$)",
    `(?<=krejt |me \\p{L}+ )t[ëe] r[ei](?=\\W*$| ${WHERE})`,
    "[Nn]eue(?<end>[rs]) \\p{Ll}{3,}e\\k<end>(?= (?:hin|ine|rein|drauf)(?!\\p{L}))",
    `[Nn]eu(?:e[nrs]?|s)(?= (?:\\p{Ll}{4,}|hin|ine|rein|drauf)(?!\\p{L})| ${WHERE})`,
    "[Tt][ëe] rejat?(?!\\p{L})",
    `(?:[Dd]u|[Dd]e la|[Uu]ne?|[Ll][ae]|[Dd]es?) (?:nouve\\p{L}+|neu(?:f|ve)s?)(?=[\\s,.]*(?:\\d|$)| ${WHERE})`,
  ].join("|")})`,
  "u",
);
