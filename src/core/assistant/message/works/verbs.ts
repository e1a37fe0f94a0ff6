// Which things a verb is meant for: "WC und Lavabo montieren", "3 Fenster, neu lackieren".

import {
  carries,
  isAbout,
  isCleaning,
  isContextOf,
  isFacade,
  isMaking,
  isPainting,
  isRemoval,
  isRemoving,
  isVerb,
  namesService,
} from "../../library/index.ts";
import { meant } from "../../library/meant.ts";
import { form, says, workOf } from "../../words/lexicon.ts";
import { COUNT, figuresIn } from "../../words/quantities.ts";
import { norm, words } from "../../words/text.ts";
import { UPRIGHT } from "../letter.ts";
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
  isUnknownVerb,
  NO_VERB,
  namesDoing,
  namesOne,
  namesPlace,
  namesRoom,
  namesSide,
  namesSurface,
  naming,
  painted,
  removes,
  scoreOf,
  serviceIn,
  withVerb,
} from "../roles.ts";
import { isClose, type Part, type Work } from "./parts.ts";
import { isState } from "./wanted.ts";

/** So much more a text has to say of a work. */
const MORE = 0.5;
const LITTLE = 0.3;

export const verbIn = (text: string) => asWritten(text, words(text).find(isVerb));
/** Also one that nobody knows: "raboter la porte", "die Statue abbeizen" */
export const doingIn = (text: string) =>
  verbIn(text) ?? text.match(DOING)?.findLast((word) => naming(word).length > 0);
const DOING = new RegExp(
  `(?<!\\p{L})\\p{L}\\p{Ll}{2,}(?:er|ir|dre|ttre)(?= (?:les?|la|une?|du|des|m[ao]n|mes|notre|nos|\\d+) | l['’])|(?<=\\s)(?!${NO_VERB})\\p{Ll}{4,}(?:en|ern|eln)(?=[\\s.]*$)`,
  "gu",
);
const lastVerb = (text: string) => words(meant(text)).findLast(isVerb) ?? "";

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
    if (verb && said.length > 1 && (isVerb(verb) || (isTiled && TILING.test(text))))
      return isClose(joint) ? asWritten(text, verb) : undefined;
    if (hasVerb(text) || !(isClose(joint) || joint.startsWith(","))) return undefined;
  }
  return undefined;
}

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
const isListed = (written: string) => {
  const text = written.replace(HAVE, "");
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
const HAVE = /^\s*(?:wir haben|ich habe?|nous avons|on a|j['’]ai|kemi|kam)(?= \d)/iu;
const OPEN = ["new", "asks", "wish", "fault", "been", "office"] as const;

/** "Wir haben ein Café und möchten den Boden reinigen": a sentence of its own */
const WISHING =
  /^\s*(?:po |man )?(?:m[öo]cht|m[üu](?:ss|ß)|woll|brauch|h[äa]tt|w[üu]rd|such|cherch|voudr|aimer|souhait|du[ae]|k[ëe]rko)\p{L}*\s/iu;

/** "Die Dachrinne hinten ist auf 6 m abgerissen": what happened to one thing is no verb for others. */
const IS_SO =
  /^\s*(?:der|die|das|unsere?|meine?) \p{Lu}.*(?<!\p{L})(?:ist|wurde|hat) (?!zu ).*\p{Ll}{3,}(?:t|en)[\s.]*$/u;

/** "5 portes à peindre des deux côtés", "Decken streichen lassen", "ein Boiler mit Montage" */
const HOW = new RegExp(
  `(?<= à \\p{L}+(?:er|ir|re)) .*|\\slassen(?=[\\s.]*$)|\\s${form("with")} ${form("included")}[\\s.]*$`,
  "u",
);

/** "Wände 20 m² fliesen", but not "Fliesen" */
const TILING = /\sfliesen[\s.]*$/u;

/** "Pose d'une douche et d'un lavabo" */
export function verbBefore(text: string): string | undefined {
  const said = naming(meant(text));
  const at = said.findIndex((word) => isVerb(word) || namesService(word));
  const isFirst = isVerb(said[at] ?? "") && said.slice(at).some((word) => !isVerb(word));
  return isFirst ? asWritten(text, said[at]) : undefined;
}

/** "Mettre des volets", "si possible vérifier l'étanchéité" */
export const OWN_FIRST = new RegExp(
  `^\\s*(?:(?:si possible|aussi|également|éventuellement|puis) )*((?:\\p{Ll}|\\p{Lu}(?=\\p{Ll}+ (?:aussi |également |encore )?(?:les? |la |l['’])))\\p{Ll}+(?<!(?<!f)i)(?:er|ir|dre|ttre)|shto\\p{Ll}*) (?:(?:aussi|également|encore) )?(?:${COUNT}|un|les? |la |des |l['’])`,
  "u",
);

/** They tell nothing without their thing. */
const PARTICLE = /^(?:rein|raus|runter|hin|dran|drauf|weg|ab)$/;
/** "Teppich raus, Laminat auch" */
const GONE = /^(?:raus|runter|weg)$/;

/** "Der Teppich muss raus und Fussleisten brauch ich auch": those are to come. */
const WANTED_TOO =
  /(?<!\p{L})(?:br[äa]uch|ben[öo]tig)\p{L}* (?:ich|wir)(?!\p{L}| (?:\p{L}+ )?(?:nicht|kein))|(?<!\p{L})il (?:me|nous) fau(?:t|drait)(?!\p{L})|(?<!\p{L})(?:m[ëe]|na) duhe[tn](?! me )(?!\p{L})/iu;

const NEW_ONES = new RegExp(
  `(?:brauch|m[öo]cht|h[äa]tt|faut|faudrait|voudr|aimer|souhait|duhe[tn]|du[ae])\\p{L}* .*(?:(?:${COUNT}\\d*|${form("one")}) (?:neue[nrs]?|nouve\\p{L}+) |(?:${COUNT}\\d*|${form("one")}) \\p{L}+ (?:t[ëe] (?:reja|rinj)|[ei] re|i ri|neu[fv]\\p{L}*)(?!\\p{L}))`,
  "iu",
);
const NEEDED = /(?<!\p{L})(?:br[äa]uch|ben[öo]tig)\p{L}* /iu;
const CARE =
  /^(?:ge|ab|an|neu|ver)*(?:strich|streich|lackier|lasier|schl[ie]+f|siegel|reinig|putz(?<!ver.*)|pein[dt]|repein|laqu|vern|ponc|vitrif|nettoy|ly|lyer|ngjyros|pastr)/;

/** Who has the next thing painted or sanded wants no new ones of these. */
const THERE = /^(?:Treppe|Möbelmontage)$/;

/** With the verb that reaches it, where that tells more of the work. */
const MOUNTING = /^(?:pose|mont|install|(?:ver)?leg|setz|einbau|shtr)/iu;
export function lent({ text, joint }: Part, behind?: string, before?: string): string {
  const said = behind ?? before;
  // "Wir brauchen einen Elektriker, der uns 6 Steckdosen setzt"
  if (words(text).some((word) => says("tradesman", word))) return text;
  // "Nettoyer les vitres, budget 250 €"
  if (/^\s*(?:notre |mon |unser |mein )?(?:budget|buxhet)/iu.test(text)) return text;
  const verb = (workOf(said ?? "") || said)?.replace(OF_HOMES, "reinigen");
  // "Repassage aussi"
  const [first = ""] = naming(text);
  // But "Wohnung" and "appartement" only end like it.
  const isNamed = namesDoing(first) || /\p{L}{3}j(?:a|en)$/u.test(first);
  const isDoing = isNamed && isStranger(first) && !namesPlace(first);
  const isOwn =
    isDoing || INFINITIVE.test(text) || TO_DO.test(text) || TASK_OF.test(text) || WISHES.test(text);
  if (
    !verb ||
    isOwn ||
    says("fault", verb) ||
    // "Poser 12 m de plinthes et la porte du balcon frotte"
    (MOUNTING.test(verb) && says("fault", meant(text))) ||
    hasVerb(text) ||
    says("task", text) ||
    (WANTED_TOO.test(text) && (PARTICLE.test(verb) || isRemoval(norm(verb)))) ||
    (PARTICLE.test(verb) && !(GONE.test(verb) && says("also", text) && !says("new", text)))
  )
    return text;
  const isNext = isClose(joint) || isThereToo({ text, joint });
  // "Die Küche und das Bad rausreissen"
  if (isRemoval(norm(verb)) && (says("new", text) || !(isNext || behind || says("also", text))))
    return text;
  // "Wir brauchen 3 neue Türen und die Wände streichen": nobody paints those.
  if (NEW_ONES.test(text) && CARE.test(norm(verb))) return text;
  // "Ich bräuchte 6 neue Steckdosen und 2 Lampen müssten aufgehängt werden"
  if (behind && NEEDED.test(text) && says("new", text)) return text;
  // "Poser un grillage, avec 3 portails"
  if (before && !behind && WITH_SOME.test(text)) return text;
  // "Ajouter 2 prises"
  if (OWN_FIRST.test(text) && !isThing(norm(OWN_FIRST.exec(text)?.[1] ?? ""))) return text;
  const more = withVerb(besidesToo(text), verb);
  // "Fenster reinigen. Und den Boden jede Woche"
  const isOfIt = isSurface(besidesOften(text)) || OF_IT.test(text);
  if (isCleaning(verb) && isOfIt && !says("new", text)) return more;
  const service = serviceIn(more);
  // "Peindre les murs 40 m², 3 portes neuves", but not "la nouvelle porte"
  const isNewOne = says("new", text) && !THE.test(text) && (hasFigure(text) || namesOne(text));
  if (!behind && isNewOne && isPainting(service)) return text;
  // "Balkon und 3 Türen streichen": a place, where no service is known by it
  const isBalcony = (word: string) => says("balcony", word) && !serviceIn(word);
  const things = words(text).filter(
    (word) => isThing(word) && !namesSurface(word) && !isBalcony(word),
  );
  const isOf = (word: string) => isAbout(word, service);
  // "Fenster putzen und die Haustür", "14 volets à peindre. La porte d'entrée aussi.": nobody wants a new one.
  const own = serviceIn(text);
  const isNew = /(?:bau|montier|setz|verleg)en|^Treppe$/.test(own?.de ?? "") && !says("new", text);
  const isMore = isAlso({ text, joint });
  const isThere = THE.test(text) || isMore || (isCleaning(verb) && !isRemoval(norm(verb)));
  // "Scheiben reinigen, Dach auch": no new roof
  if (isMore && things.length > 0 && isCleaning(verb) && !isCleaning(own?.de ?? "")) return more;
  const isIts = isThere || (!isRemoval(norm(verb)) && service !== own && things.some(isOf));
  if (isNew && !isMaking(norm(verb)) && isIts && (isNext || isMore || behind)) return more;
  // "Treppe, Parkett 30 m² schleifen"
  if (behind && CARE.test(norm(verb)) && THERE.test(own?.de ?? "")) return more;
  // "Den Tisch abschleifen und die Bank"
  const isCleanedToo = isNext && isCleaning(verb) && !naming(text).some(namesRoom);
  if (!own && !service && (isThereToo({ text, joint }) || isCleanedToo)) return more;
  // "Können Sie mähen? Die Hecke auch."
  if (service && things.length > 0 && !things.some(isOf)) return text;
  // "Spüle und Geschirrspüler anschliessen"
  const isListed = isClose(joint) || verb === behind;
  if (!service)
    return isListed && isMaking(norm(verb)) && (behind || !hasFigure(text)) ? more : text;
  // "Peinture des murs, 4 prises"
  const isSame = hasFigure(text) && service === serviceIn(text) && isOf(norm(verb));
  return isSame || scoreOf(more) - scoreOf(text) >= MORE ? more : text;
}

/** "Endreinigung 85 m², Backofen auch": an oven is only cleaned. */
export const cleaningOf = ({ text }: Work) =>
  verbIn(text)?.replace(OF_HOMES, "reinigen") ?? "reinigen";
const OF_HOMES = /^(?:end|grund|bau|bauend|umzugs|unterhalts|b[üu]ro)reinigung$/iu;

/** "La taille d'un rosier", behind "pose de bordures" */
const TASK_OF =
  /^\s*(?:la |le |les |l['’])?(?:taille|tonte|coupe|pose|peinture|r[ée]fection|\p{L}{3,}(?:age|ement|ation|ition)) (?:de |du |des |d['’])/iu;
/** "Il faudrait aussi sabler la façade", whatever that is */
const WISHES =
  /^\s*(?:il (?:faut|faudrait)|(?:(?:nous|on|je) |j['’])(?:voudr|aimer|souhait)\p{L}+)(?: aussi| [ée]galement| encore| ensuite)* \p{Ll}{4,} (?:(?:les?|la|une?|des|du|nos|notre|\d+) |l['’])/iu;

/** "Un grand nettoyage, puis un nettoyage deux fois par semaine" are two, though one service. */
export const isCleanedAfter = (before: string, text: string) =>
  [before, text].every(isCleaning) &&
  THOROUGH.test(before) &&
  !THOROUGH.test(text) &&
  besidesOften(before) === before &&
  besidesOften(text) !== text;
const THOROUGH =
  /(?<!\p{L})(?:gr(?:and|os) (?:m[ée]nage|nettoy)|(?:grund|end|bau(?:end)?)reinigung|pastrim\p{L}* (?:i|t[ëe]) (?:madh|p[ëe]rgjithsh[ëe]m))|apr[èe]s travaux|fin de chantier/iu;

/** "Dessoucher", but not "escalier" */
const INFINITIVE = /^\s*\p{Ll}{4,}(?:(?<!i)er|ir)[\s.]*$/u;

/** "Une porte à raboter", "ein Tor zum Richten" */
const TO_DO =
  / (?:à (?!manger|coucher|laver)\p{Ll}{3,}(?:er|ir|re)|zu(?:m \p{L}| \p{Ll})\p{Ll}{2,}(?:en|ern|eln))[\s.]*$/u;

const WITH_SOME = new RegExp(`^\\s*${form("with")}\\s\\d`, "iu");

/** "Nettoyage du hall et de l'escalier" */
const OF_IT = /^\s*(?:du |des |de la |de l['’])/iu;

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
const THE = new RegExp(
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
const OWN_VERB = /\p{Lu}\p{L}+ \p{Ll}{4,}t[\s.]*$/u;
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
  const thing = withOuter(objectOf(works, text), last.text) || (isOpen ? sidesIn(works) : "");
  const [figure] = figuresIn(last.text);
  const isCounted = figure?.kind !== "count" || serviceIn(`${thing} ${text}`)?.unit === "Stk";
  const isBoth = figure && isCounted && isClose(joint) && !hasFigure(text);
  const size = isBoth ? last.text.slice(figure.from, figure.to) : "";
  last.isShared ||= !figure;
  // "Kellertreppe abschleifen und lasieren"
  last.isAsked ||= isClose(joint);
  // Both sides of a wall? That is open for "spachteln" and for "streichen".
  const isSum = size !== "" && last.isSum === true && isBuilt(last);
  works.push({ text: `${size} ${thing} ${text}`.trim(), isSum, isAsked: true });
}

/** What a text leaves open is told by one of so many works before it. */
export const NEAR = 3;

/** An outer wall stays one: "murs extérieurs à isoler et à peindre" */
const OUTER = /(?<!\p{L})(?:au(?:ss|ß)en|ext[ée]rieure?s?|jasht\p{L}*)(?!\p{L})/iu;
const withOuter = (side: string, said: string) => {
  const [outer = ""] = OUTER.exec(said) ?? [];
  return [side, ...(outer && says("wall", side) ? [outer] : [])].join(" ");
};

/** The walls, the ceiling or the floor that was named last */
export function sidesIn(works: readonly Work[]): string {
  const sidesOf = ({ text }: Work) => words(text).filter(namesSide);
  const work = works.slice(-NEAR).findLast((it) => sidesOf(it).length > 0);
  if (!work) return "";
  const sides = sidesOf(work).map((word) => asWritten(work.text, word));
  return withOuter(sides.join("/"), work.text);
}

/** They stay works of their own when they are painted. */
const BUILT =
  /^(?:Ständerwand|Vorsatzschale|Mauerwerk|Abgehängte Decke|Innenputz|Aussenputz|Spachtel|Tapezieren)/;
export const isBuilt = ({ text }: Pick<Work, "text">) => BUILT.test(serviceIn(text)?.de ?? "");

/** The same on the wall or ceiling that a work is about: "Trennwand 22 m²", then "streichen" */
function onSide(work: Work, verb: string): Work | undefined {
  const said = words(work.text);
  const side =
    said.find((word) => says("wall", word) || says("ceiling", word)) ??
    (isBuilt(work) ? said.find(isThing) : undefined);
  const own = serviceIn(work.text);
  const isGone = side && own && isRemoving(own) && carries(side, own);
  if (!side || isGone || isRemoval(lastVerb(verb))) return undefined;
  const text = `${withOuter(asWritten(work.text, side) ?? side, work.text)} ${verb}`;
  const service = serviceIn(text);
  if (!service || service === own) return undefined;
  const [figure] = figuresIn(work.text.replace(UPRIGHT, "$1 x $2 m"));
  const isSize = figure?.unit === service.unit;
  const size = isSize ? `${String(figure.qty).replace(".", ",")} ${figure.unit} ` : "";
  return { text: size + text, isSum: isSize, isAsked: true };
}

/** Whether a verb tells what is done to a thing: "Parkett 20 m²", "3 Fenster" */
function isOpenTo(work: Work, verb: string): boolean {
  if (hasVerb(work.text) || isBuilt(work)) return false;
  const service = serviceIn(withVerb(work.text, verb));
  const isIts = (word: string) => isAbout(word, service);
  const things = words(work.text).filter(isThing);
  return !serviceIn(work.text) || [lastVerb(verb), ...things].every(isIts);
}

const ALL_OF_IT = new RegExp(form("all"), "giu");

/**
 * "Alles spachteln und streichen": to each thing that this can be done to. The second verb is for the same ones. What
 * a wall measured before is only proposed.
 */
export function addToAll(
  works: Work[],
  things: readonly Work[],
  { text, joint }: Part,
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
    else if (isSecond && (!next || isOfSame(work.text, { text, joint }, false)))
      work.text += `${joint}${text}`;
    else {
      const isSame = (other: Work) => serviceIn(other.text) === serviceIn(next?.text ?? "");
      if (!next || (!isSecond && !isBuilt(work) && works.some(isSame))) return [];
      works.push({ ...next, isSum: next.isSum && (work.isSum || !isSecond) });
      return works.slice(-1);
    }
    return [work];
  });
}

/** "8 dyer, ngjyrosje 260 m2": what is measured anew is another work. */
const ownMeasure = (last: string, text: string) =>
  hasFigure(last) ? figuresIn(text).find(({ kind }) => kind === "measure") : undefined;

/** "Abschleifen und versiegeln" is one work, "mähen und vertikutieren" two. */
const isStrange = (text: string) => isUnknownVerb(text) && !words(text).some(isVerb);

/** "Fliesen abschlagen und entsorgen" */
export const DISPOSED = /(?<!\p{L})(?:entsorg|[ée]vacu|larg(?:u|oj|im))/iu;

/** Whether a verb tells more of the work before it. A window is painted, but plaster stays a work of its own. */
function isOfSame(last: string, { text, joint }: Part, isFirst: boolean): boolean {
  if (DISPOSED.test(text)) return true;
  const isDone = hasVerb(last) || (isBuilt({ text: last }) && !removes(text));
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
  // "Oferte per fasaden, 220 m2 stiropor dhe ngjyre"
  const sides = works.filter((work) => words(work.text).some(isFacade)).toReversed();
  const thing = [last, ...sides.map((work) => work.text)]
    .flatMap((said) => said.match(/\p{L}+/gu) ?? [])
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

/** "Arbeitsplatte schleifen und ölen" */
export const isStranger = (word: string) =>
  ![isVerb, isColour, namesRoom, namesService].some((is) => is(word));
