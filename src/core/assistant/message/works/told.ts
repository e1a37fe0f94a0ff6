// What tells more of a work that was named before, or tells it twice.

import { joined } from "../../../base/text.ts";
import { carries, isCleaning, isContextOf, isFamily, isVerb, meant } from "../../library/index.ts";
import { form, says, workOf } from "../../words/lexicon.ts";
import { COUNT, figuresIn, without } from "../../words/quantities.ts";
import { remembered } from "../../words/remembered.ts";
import { folded, norm, words } from "../../words/text.ts";
import { NUMBER } from "../letter.ts";
import {
  asWritten,
  besidesOften,
  besidesPlaces,
  hasFigure,
  hasMeasure,
  hasVerb,
  isOnlyVerb,
  isSameThing,
  isThing,
  measureIn,
  namesOne,
  namesPlace,
  namesRoom,
  namesSurface,
  naming,
  OFFER,
  oftenIn,
  plainRooms,
  removes,
  scoreOf,
  serviceIn,
  THING,
  TOWN,
  withVerb,
} from "../roles.ts";
import { countIn, LISTED, type Work } from "./parts.ts";
import { replacing } from "./replaced.ts";
import { isStranger, NEAR, sidesIn, verbIn } from "./verbs.ts";
import { WITH } from "./wanted.ts";

// ---- How some of them are ----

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

/** "6 Fenster, vier sind 120 x 140 cm" is read as two sentences. */
export function described(line: string): string[] {
  const { index, 0: joint = "" } = THEN_SOME.exec(folded(line)) ?? { index: 0 };
  const [whole, some] = [line.slice(0, index), line.slice(index + joint.length)];
  return hasFigure(whole) && !isOfSome(whole) && isDescription(some, whole)
    ? [whole, some]
    : [line];
}

/** Four of six windows that were named before are no more windows: how they are stands with those. */
export function describes(sentence: string, works: readonly Work[]): boolean {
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

// ---- What is told in parts ----

/** Replaces the works of the same kind that have no quantity: "2 Bäder fliesen, Boden je 6 m²". */
export function tell(works: Work[], work: Work): void {
  const service = serviceIn(work.text);
  const sidesOf = (text: string) =>
    (["wall", "ceiling", "floor"] as const).filter((side) => says(side, text));
  const surfaces = sidesOf(work.text);
  for (const general of works.toReversed()) {
    const { unit } = serviceIn(general.text) ?? {};
    if (!unit) continue;
    if (unit !== service?.unit || !isFamily(serviceIn(general.text), service)) break;
    const own = sidesOf(general.text);
    const isOther = own.length > 0 && !own.some((side) => surfaces.includes(side));
    // "50 m² Wohnung streichen, Wände 130 m²", "Zimmer streichen, es hat 28 m². Die Wandfläche ist 95 m²"
    const isGuess = HOME.test(general.text) || (general.isSum && ALL_WALLS.test(work.text));
    const isSized = sizeIn(general.text) && !isGuess;
    if (isSized || isOther) continue;
    general.isTold = true;
    // "Die Plättli ersetzen. Boden 5 m², Wand 19 m²"
    const verb = replacing(general.text);
    if (verb && !hasVerb(work.text)) work.text = withVerb(work.text, verb);
  }
  works.push(work);
}

const ALL_WALLS = /(?<!\p{L})(?:w[äa]nde|wandfl[äa]che|murs|muret)/iu;
const HOME = new RegExp(
  `(?:m²|m2|qm)[ -]${form("home")}|${form("home")}\\p{L}* (?:de |mit |von |me )?\\d`,
  "iu",
);

/** The words that a work is known by: "fliesen" in "2 Bäder fliesen" */
export const coreOf = remembered((text): string => {
  const service = serviceIn(text);
  const said = text.match(/\p{L}+/gu) ?? [];
  const own = said.filter((word) => service && carries(norm(word), service) && !namesSurface(word));
  return [...new Set(own)].join(" ");
});

const FLOORING = /^(?:Laminat|Vinyl|Parkett|Teppich)/;
/** What was told so many works ago is no longer spoken of. */
const LATEST = 100;

/** "Wände je 22 m²" are tiled where the bathroom is, and painted where the rooms are. */
export function topicOf(works: readonly Work[], text: string): string | null {
  const tried = new Set<string>();
  for (const { text: said } of works.slice(-LATEST).reverse()) {
    const own = coreOf(said);
    if (tried.has(own)) continue;
    tried.add(own);
    // "Wandfliesen 22 m², Boden 6 m²"
    const core = workOf(own) || own.replace(/^(?:Wand|Boden)(?=flies|plätt)/, "");
    const service = serviceIn(withVerb(text, core));
    // "Teppichfliesen 60 m², Wände 95 m²": carpet is for no wall.
    const isIts = says("floor", text) || !FLOORING.test(serviceIn(said)?.de ?? "");
    if (core && service && words(text).some((word) => isContextOf(word, service)))
      return isIts ? core : null;
  }
  return null;
}

/** "Wände streichen: Küche 20 m², Flur 18 m²", "18 m² Parkett im Zimmer und 12 m² im Büro" */
export function inRoom(last: Work, text: string, isSame: boolean): string | null {
  const [figure] = figuresIn(text);
  const own = sizeIn(last.text);
  const isRoom = words(text).some(namesRoom);
  // "Changer les sols": with whatever
  const isOpen = last.isHeading || words(last.text).some(namesSurface);
  const usual = serviceIn(last.text)?.unit ?? (isOpen ? "m²" : null);
  if (!figure?.unit || usual !== figure.unit) return null;
  if (own && !(isSame && isRoom)) return null;
  // "Den Flur streichen. Der Flur hat 9 m²"
  const rooms = (said: string) => words(said).filter(namesRoom).join();
  const isItsRoom = isRoom && rooms(last.text) === rooms(text);
  if ((!isSame && !isRoom) || (isItsRoom && !own))
    return `${last.text} ${text.slice(figure.from, figure.to)}`;
  // "Parkett im Salon (7 x 5 m) und im Büro (4 x 3 m)"
  const said =
    own?.kind === "product"
      ? last.text.slice(0, own.from) + last.text.slice(own.to)
      : without(last.text, own);
  const room = text.replace(ABOUT, "");
  // "Treppenhausreinigung: Tiefgarage 350 m²": that is cleaned too, but at another price.
  if (isCleaning(last.text) && PART.test(last.text) && !PART.test(room))
    return withVerb(room, verbIn(last.text) ?? "reinigen");
  const core = inShort(last.core ?? besidesRooms(` ${said}`).trim()).replace(LOOSE, "");
  // "Den Flur neu streichen lassen": German has its verb at the end.
  const isDone = GERMAN_VERB.test(core) && naming(core.replace(/ lassen\s*$/, "")).every(isVerb);
  return isDone ? `${room} ${core}` : `${core} ${room}`;
}

/** What is left of "den Flur" */
const LOOSE = /^(?:den|die|das|der) (?=\p{Ll})/u;
const GERMAN_VERB = /^[^A-ZÄÖÜ]*\p{Ll}{3,}(?:en|ern|eln)\s*$/u;

/** What is cleaned apart from the rooms of a building */
const PART = /treppenh|stiegenh|escalier|shkall|fenster|vitre|dritar/iu;

/** "Il s'agit du salon (35 m²)", "es geht um das Büro (12 m²)" */
const ABOUT =
  /^\s*(?:(?:il s['’]agit|ce serait|c['’]est|es geht um|es handelt sich um|[de]a?s w[äa]re|b[ëe]het fjal[ëe] p[ëe]r)\s)?(?:d(?:as|ie|en|er)\s)?/iu;

/** "35 m²", "7 x 5 m" */
const sizeIn = (text: string) =>
  figuresIn(text).find(
    ({ kind, unit }) => (kind === "measure" || kind === "product") && unit !== "Stk",
  );

/** Without the talk around it: "Wände/Decken streichen" */
const inShort = (work: string) =>
  naming(work).length > 3
    ? `${sidesIn([{ text: work, isAsked: true }])} ${coreOf(work)}`.trim()
    : work;

/** "Wohnzimmer (28 m²), Schlafzimmer (16 m²) und den Flur": the last one has no size. */
export function inUnmeasuredRoom(last: Work, before: string, text: string): string | null {
  const [figure] = figuresIn(before);
  const isOwn =
    figure?.kind === "measure" &&
    words(before.slice(0, figure.from)).some(namesRoom) &&
    naming(before.slice(figure.to)).length === 0;
  if (!isOwn || !serviceIn(last.text) || !words(text).some(namesRoom)) return null;
  const work = last.core ?? besidesRooms(without(last.text, figuresIn(last.text)[0]));
  return `${inShort(work)} ${text.replace(ARTICLE, "")}`;
}
const ARTICLE = new RegExp(`^\\s*(?:${form("article")}\\s*)['’]?`, "iu");

const ROOMS = new RegExp(
  `(?:\\s${form("where")})?(?:\\s(?:der|den|le|la|les|du|des|notre|nos|m[ao]n|mes|unsere[mnr]?|meine[mnr]?|\\d+))?\\s(\\p{L}+)(?:${NUMBER}|\\s\\d{1,2}(?=\\s*$))?(?:\\s?:)?`,
  "giu",
);
export const besidesRooms = (text: string) =>
  plainRooms(text).replace(ROOMS, (said, word) => (namesRoom(norm(word)) ? "" : said));

// ---- The whole message ----

/** Without what is told elsewhere. */
export function settled(all: readonly Work[]): Work[] {
  const works = all.filter((work, i) => !isKindOf(work, all.slice(i + 1)));
  for (const [i, work] of works.entries()) {
    tellFault(work, works.slice(i + 1));
    tellSearch(work, works.slice(i + 1));
    tellWhole(work, works.slice(i + 1, i + 1 + NEAR));
  }
  for (const [i, work] of works.entries()) work.isIntro &&= isIntro(work, works.slice(i + 1));
  // From behind: "Rasen vertikutieren, düngen und nachsäen, 220 m²" is one size for all.
  for (const [i, work] of [...works.entries()].toReversed()) compare(work, works[i + 1]);
  // "Für die Badsanierung bitten wir um ein Angebot: Dusche, WC, Lavabo"
  // "Wir planen die Renovierung des Badezimmers (8 m²). Gewünscht sind: neues WC, Dusche"
  const areOfBath =
    works.filter(({ text, isAsked }) => isAsked && IN_BATH.test(serviceIn(text)?.de ?? "")).length >
    1;
  const isWhole = ({ text }: Work) =>
    (!hasFigure(text) || (areOfBath && PLANNED.test(text))) &&
    /komplett/.test(serviceIn(text)?.de ?? "");
  const parts = works.filter((work) => work.isAsked && !work.isTold && !isWhole(work));
  for (const work of works) work.isIntro ||= parts.length > 1 && isWhole(work);
  // "Wir suchen einen Maler" for what follows.
  const isOther = parts.some((work) => !isTrade(work.text));
  // "Parkett 30 m². Das Parkett haben wir schon gekauft, ihr müsst es nur verlegen."
  const isAgain = ({ text }: Work, at: number) => {
    if (!says("bought", text) || hasFigure(text)) return false;
    const service = serviceIn(text);
    const things = naming(text).filter((word) => !isVerb(word) && !says("bought", word));
    // "3 peme me i mbjell, pemet i blej unë"
    const isNamed = (work: string) =>
      things.every((thing) => words(work).some((word) => isSameThing(word, thing)));
    const isSame = (other: Work) =>
      hasFigure(other.text) &&
      ((service !== null && serviceIn(other.text) === service) || isNamed(other.text));
    return works.slice(0, at).some(isSame);
  };
  // "Vous faites la pose de carrelage ? Une salle de bains, 6 m² au sol"
  const isTopic = ({ text }: Work, at: number) =>
    DO_YOU.test(text) &&
    !hasFigure(text) &&
    works
      .slice(at + 1)
      .some((next) => next.isAsked && isFamily(serviceIn(text), serviceIn(next.text)));
  return works.filter(
    (work, at) =>
      !work.isTold &&
      !isTopic(work, at) &&
      !isAgain(work, at) &&
      !work.isIntro &&
      !(isOther && isTrade(work.text)),
  );
}

/** What people call the whole, and the works that it consists of */
const WHOLES: readonly (readonly [whole: RegExp, parts: RegExp])[] = [
  [/^Gartenpflege/, /^(?:Rasen|Hecke|Baum|Stubben|Pflanz|Laub|Unkraut)/],
  [/^Elektroinst/, /^(?:Steckdose|Lichtsch|Leuchte|Kabel|Sicherung|Netzwerk|Gegenspr)/],
  [/^Sanitärinst/, /^(?:WC|Waschb|Dusch|Badew|Armatur|Boiler|Wasserl|Abwasser)/],
  [/^Heizungsinst/, /^(?:Heizkörper|Wärmepumpe|Fussbodenheizung)/],
  [/^Dacharbeiten/, /^Dach/],
];

/** "Ein Angebot für die Gartenpflege? Rasen mähen 300 m², Hecke schneiden 20 m": what follows tells it. */
function isIntro({ text }: Work, later: readonly Work[]): boolean {
  const isAsking = OFFER.test(text) || says("asks", text) || says("office", text);
  if (!isAsking || hasFigure(text) || says("new", text)) return false;
  const service = serviceIn(text)?.de ?? "";
  const [, parts] = WHOLES.find(([whole]) => whole.test(service)) ?? [];
  // "Ein Angebot für den Trockenbau. Ständerwand 30 m² …"
  const isOne = OFFER.test(text) && naming(text.replace(OFFER, "")).length === 1;
  const isSame = (next: Work) => hasMeasure(next.text) && serviceIn(next.text)?.de === service;
  if (isOne && later.some(isSame)) return true;
  // "Die Renovierung der Wohnung"
  const isAll = (word: string) => says("whole", word) || namesPlace(word) || says("around", word);
  const isOfPlace = !service && says("whole", text) && naming(text.replace(OFFER, "")).every(isAll);
  const isPart = ({ text }: Work) => isOfPlace || parts?.test(serviceIn(text)?.de ?? "");
  // "Jemanden für die Elektrik. Es geht um 12 Steckdosen"
  const least = SOMEONE.test(text) ? 1 : 2;
  return (
    later.filter((work) => work.isAsked && hasFigure(work.text) && isPart(work)).length >= least
  );
}

const SOMEONE = /(?<!\p{L})(?:jemand(?:en)?|wen|quelqu['’]un|dik[ëe]) (?:f[üu]r|pour|p[ëe]r) /iu;

/** "Verlegt ihr Fliesen?", "machen Sie auch Malerarbeiten?", but not "könnten Sie …" */
const DO_YOU =
  /^\s*(?:\p{L}{3} )?(?:(?:est-ce que )?vous (?!(?:pou[vr]|voud|sere|aure)\p{L}*ez)\p{L}+e[zs]|(?!(?:pou[vr]|voud|aur)\p{L}*ez)\p{L}+e[zs]-vous|(?!k[öo]nn|w[üu]rd|m[öo]cht|h[äa]tt)\p{L}+(?:t ihr|en sie)(?! bitte)|a (?:b[ëeoa]ni?|punoni?|merreni))(?!\p{L})/iu;

/** "Lampe im Flur, Strahler im Bad": of what is counted, each thing is one more. */
export function addsThing(before: string, text: string): boolean {
  const service = serviceIn(text);
  // "Nettoyage du hall", "nettoyage de la cave", "nettoyage du canapé"
  const said = naming(text).filter((word) => !says("around", word));
  const isOther = (word: string) =>
    (namesRoom(word) || (said.length === 2 && isStranger(word))) && !words(before).includes(word);
  if (isCleaning(text) && said.some(isOther)) return true;
  const isNew = (word: string) =>
    service !== null &&
    (carries(word, service) || (isThing(word) && isContextOf(word, service))) &&
    !isVerb(word) &&
    !says("step", word) &&
    !words(before).includes(word);
  return ["Stk", "Std"].includes(service?.unit ?? "") && naming(text).some(isNew);
}

const IN_BATH = /^(?:WC|Wasch|Dusch|Badew|Armatur|Sanitär dem|Wandfl|Bodenfl|Fliesen)/;
const PLANNED =
  /(?<!\p{L})(?:(?:wir|ich) plan|(?:nous|on|je) (?:pr[ée]vo|projet|envisag)|(?:po )?planifik|(?:kam|kemi) n[ëe] plan)/iu;

/** "Wir suchen einen Bodenleger", "une entreprise de nettoyage" */
export function isTrade(text: string): boolean {
  if (hasFigure(text)) return false;
  if (PLACED.test(text)) return true;
  const named = besidesPlaces(text.replace(SEARCH, "").replace(TOWN, "")).filter(
    (word) => !says("around", word),
  );
  return (
    isOnlyVerb(FIRM_OF.exec(text)?.[1] ?? "") ||
    (named.length > 0 && named.every((word) => says("tradesman", word)))
  );
}
/** "Wir möchten die Gartenpflege neu vergeben" */
const PLACED =
  /(?<!\p{L})(?:vergeben|ausschreiben|confier)[\s.]*$|(?<!\p{L})(?:lots?|gewerke?) (?:\p{L}|\/)+[\s.]*$/iu;
const SEARCH = /^.*(?<!\p{L})(?:such|cherch|k[ëe]rko)\p{L}*/iu;
const FIRM_OF =
  /(?<!\p{L})(?:entreprise|soci[ée]t[ée]|firm[aëe]|kompani|betrieb)\s(?:(?:.*\s)?(?:de|pour|f[üu]r|p[ëe]r)\s)?(\p{L}+)[\s.]*$/iu;

/** "Für unser Büro (320 m²) suchen wir eine Reinigungsfirma. Unterhaltsreinigung zweimal pro Woche": as large as that */
function tellSearch(work: Work, later: readonly Work[]): void {
  const [size] = figuresIn(work.text);
  if (!size || !SEARCH.test(work.text) || !isTrade(without(work.text, size))) return;
  const isIts = ({ text, isAsked }: Work) =>
    isAsked && !hasFigure(text) && isFamily(serviceIn(work.text), serviceIn(text));
  const wish = later.find(isIts);
  if (!wish) return;
  work.isTold = true;
  wish.text = `${measureIn(work.text)} ${wish.text}`;
}

/** "6 tuiles sont cassées. Pouvez-vous remplacer les tuiles ?", "la gouttière fuit, réparer la gouttière (8 m)" */
function tellFault(work: Work, later: readonly Work[]): void {
  const isBroken = ({ text }: Work) =>
    (["fault", "worn"] as const).some((list) => says(list, meant(text)));
  if (!isBroken(work)) return;
  const said = words(work.text);
  const wish = later.find(
    (next) =>
      next.isAsked &&
      naming(next.text).some(
        (word) => !isVerb(word) && said.some((other) => isSameThing(other, word)),
      ) &&
      hasVerb(next.text) &&
      !isBroken(next) &&
      (!serviceIn(work.text) || isFamily(serviceIn(work.text), serviceIn(next.text))) &&
      words(next.text).every((word) => !namesRoom(word) || said.includes(word)) &&
      !(hasFigure(work.text) && hasFigure(next.text)),
  );
  if (!wish) return;
  work.isTold = true;
  if (hasFigure(work.text)) wish.text = `${measureIn(work.text)} ${wish.text}`;
}

/** "Die Terrasse soll neu gemacht werden. Alte Platten raus und neue rein, 32 m²": the parts tell the whole. */
function tellWhole(work: Work, parts: readonly Work[]): void {
  const { text, isAsked } = work;
  if (!isAsked || hasFigure(text) || removes(text) || !ANEW.test(text)) return;
  const service = serviceIn(text);
  const things = naming(text).filter((word) => !isVerb(word));
  const isPlace = (word: string) => namesRoom(word) || namesSurface(word) || says("balcony", word);
  const isIn = (part: string) => (word: string) =>
    words(part).some((other) => isSameThing(other, word));
  const isSwapped = parts.some((part) => removes(part.text));
  const made = parts.find(({ text: part, isAsked }) => {
    const isNamed = things.some((word) => !namesRoom(word)) && things.every(isIn(part));
    const isIts = service ? isFamily(service, serviceIn(part)) : isNamed;
    const isTold = isSwapped ? isIts || things.every(isPlace) : isNamed && hasMeasure(part);
    return isAsked && isTold && !removes(part);
  });
  if (!made) return;
  work.isTold = true;
  const where = things
    .filter(isPlace)
    .filter((word) => !parts.some((part) => isIn(part.text)(word)));
  made.details = joined(", ", made.details, ...where.map((word) => asWritten(text, word)));
}
const ANEW =
  /(?<!\p{L})(?:neu (?:(?:ge)?mach|werden)|erneuer|ersetz|sanier|renov|r[ée]nov|(?:re)?fai(?:re|te)|remplac|rinov|ndrr|nd[ëe]rr|(?:me u )?b[oë]\p{L}* .*(?:[ei]|t[ëe]) r(?:e|i)(?!\p{L}))/iu;

/** "Es ist ein Satteldach mit 160 m². Bitte das Dach neu eindecken": the size is that of the work. */
function isKindOf(work: Work, later: readonly Work[]): boolean {
  if (!hasMeasure(work.text) || hasVerb(work.text) || serviceIn(work.text)) return false;
  const kinds = naming(work.text);
  const unit = sizeIn(work.text)?.unit;
  const isOfKind = (word: string) =>
    isThing(word) && kinds.some((kind) => kind.length > word.length && kind.endsWith(word));
  const wish = later.find(
    ({ text }) => !hasFigure(text) && serviceIn(text)?.unit === unit && naming(text).some(isOfKind),
  );
  if (wish) Object.assign(wish, { text: `${measureIn(work.text)} ${wish.text}`, isSum: true });
  return wish !== undefined;
}

/** Also one that nobody knows */
export const VERB = /^\p{Ll}{3,}(?:en|rn|ln|(?<!i)er|ir|re)$/u;
/** "La porte du cellier", "la porte de la cave": the same thing, each with what the other one hasn't */
function areTwo(one: string, other: string): boolean {
  const [own, others] = [one, other].map((text) =>
    naming(text).filter(
      (word) =>
        !isVerb(word) &&
        !says("fault", word) &&
        !says("worn", word) &&
        (namesRoom(word) || isThing(word) || !VERB.test(asWritten(text, word) ?? word)),
    ),
  ) as [string[], string[]];
  return (
    own.some((word) => isThing(word) && others.includes(word)) &&
    own.some((word) => !others.includes(word)) &&
    others.some((word) => !own.includes(word))
  );
}

/** "Ein Zaun ums Grundstück" */
const ALL_AROUND =
  /(?<!\p{L})(?:rund )?(?:um (?:das|den|die|mein|unser)\p{L}*|ums|autour d[eu](?: la| notre| mon)?|rreth) \p{L}+/iu;

/** They don't tell what is done. */
const MADE = /(?<!\p{L})(?:ge)?mach(?:en|t)(?!\p{L})|(?<!\p{L})(?:à|faire) (?:re)?faire(?!\p{L})/iu;

const WINDOW = /^(?:fen[eê]t|fenster|vitre|scheibe|dritar|xham)/u;

function compare(work: Work, next: Work | undefined): void {
  if (!next || next.isOther || hasFigure(work.text)) return;
  const service = serviceIn(work.text);
  const isSame = service !== null && service === serviceIn(next.text);
  // "Les vitres une fois par mois, 10 fenêtres"
  const [thing = "", ...others] = naming(besidesOften(work.text));
  const isCount = figuresIn(next.text)[0]?.kind === "count" && others.length === 0;
  const [counted = "", ...more] = naming(next.text);
  const isWindow = [thing, counted].every((word) => WINDOW.test(word));
  if (isCount && more.length === 0 && (isWindow || isSameThing(thing, counted))) {
    work.isTold = true;
    next.details = joined(", ", next.details, oftenIn(work.text));
  }
  // "Das Dach ist undicht. 30 Ziegel ersetzen": the remedy tells the fault.
  // "Das Dach muss gemacht werden. 20 Ziegel austauschen"
  const isOpen = MADE.test(work.text) && !words(work.text).some(isVerb);
  const isRemedy =
    (isOpen || says("fault", meant(work.text))) && next.isAsked && !namesOne(work.text);
  if (isSame && isRemedy && service.unit === "m²" && figuresIn(next.text)[0]?.kind === "count")
    work.isTold = true;
  if (hasMeasure(next.text)) {
    if (work.isShared) work.text += ` ${measureIn(next.text)}`;
    // "Einen Zaun setzen? Doppelstabmatten, 46 m"
    const isIts = figuresIn(next.text).some(({ unit }) => unit === service?.unit);
    // "Den Sitzplatz machen. 25 m² Platten verlegen"
    const isPart = isOpen && next.isAsked && [service, null].includes(serviceIn(next.text));
    const isAnew = isPart || (isSame && !hasVerb(next.text));
    work.isTold ||= isAnew && isIts && !words(work.text.replace(ALL_AROUND, "")).some(namesRoom);
    const isLost = (word: string) => serviceIn(word) && !norm(next.text).includes(word);
    const thing = isPart && work.isTold && naming(work.text).find(isLost);
    if (thing) next.details = joined(", ", next.details, asWritten(work.text, thing));
  }
  // "Die Treppe ist abgetreten, die Stufen sollen belegt werden", but not "Lampe im Flur, Strahler im Bad"
  else if (!hasFigure(next.text) && isSame && work.isAsked && !work.isTold) {
    const isOneMore =
      areTwo(work.text, next.text) || addsThing(work.text, next.text.replace(WITH, ""));
    // What is to be done tells more than what is broken.
    const told = says("fault", meant(work.text)) && next.isAsked ? work : next;
    told.isTold ||= !isOneMore;
    // "3 Zimmer und einen Flur streichen"
    const kept = told === work ? next : work;
    const isOther = (word: string) => namesRoom(word) && !words(kept.text).includes(word);
    const rooms = naming(told.text).filter(isOther);
    if (told.isTold && rooms.length > 0 && words(kept.text).some(namesRoom))
      kept.details = joined(
        ", ",
        kept.details,
        ...rooms.map((room) => asWritten(told.text, room)),
        told.details,
      );
  }
}
