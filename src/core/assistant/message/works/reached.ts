// The verb and the place of other parts that are meant for this one too.

import { isCleaning, isRemoval, isVerb } from "../../library/index.ts";
import { meant } from "../../library/meant.ts";
import { form, says } from "../../words/lexicon.ts";
import { hasPrice } from "../../words/prices.ts";
import { figuresIn } from "../../words/quantities.ts";
import { norm } from "../../words/text.ts";
import {
  besidesOften,
  hasFigure,
  hasMeasure,
  hasVerb,
  isOnlyVerb,
  isOnWindows,
  isPlace,
  isSurface,
  isThing,
  measureIn,
  namesAppliance,
  namesOne,
  namesRoom,
  naming,
  removes,
  scoreOf,
  serviceIn,
  withVerb,
} from "../roles.ts";
import { isClose, isIncluding } from "./joints.ts";
import { lent, OF_IT, OWN_FIRST } from "./lent.ts";
import { sidesIn } from "./moreDone.ts";
import { isBuilt } from "./services.ts";
import { isStain, isState } from "./statements.ts";
import type { Reading, Told } from "./taken/reading.ts";
import { isTrade } from "./told.ts";
import type { Part, Work } from "./types.ts";
import {
  besidesToo,
  cleaningOf,
  doingIn,
  hasToo,
  isAlso,
  isThereToo,
  NEAR,
  OF_HOMES,
  verbBefore,
} from "./verbs.ts";
import { MORE } from "./wanted.ts";

/** The part with the verb and the place that are meant for it too. */
export function reached(reading: Reading, said: Told): string {
  const { works } = reading;
  const { last, behind } = said;
  // "Démolition du mur, peinture 20 m² et parquet": a new one
  const isOver = last && !removes(last.text) && (hasVerb(last.text) || says("new", last.text));
  const leading = isOver && isRemoval(norm(reading.leading)) ? undefined : reading.leading;
  if (leading && isGoneAsWell(reading.parts, said, leading)) return withVerb(said.text, leading);
  // "Entrümpelung: meine Mutter ist ins Heim gezogen"
  const isTalk = isState(said.text) || says("office", said.text);
  if (leading && isTalk && !hasFigure(said.text) && !naming(said.text).some(isThing))
    return said.text;
  // "Wir brauchen einen Elektriker und 3 Lampen montiert"
  // "Repeindre le plafond, il y a une tache"
  if (isTrade(said.text) || (isStain(said.text) && !hasVerb(said.text))) return said.text;
  const cleaned = cleanedWith(reading, said);
  if (cleaned) return cleaned;
  // "Isoler le grenier, 60 m², avec de la ouate"
  if (last?.isAsked && MADE_OF.test(said.text) && !hasFigure(said.text)) return said.text;
  // "Die Decke hat Schimmel, 4 m². Danach neu streichen."
  // "Parkett schleifen, Wände streichen. Schleifen 35 €/m²": of what was named before
  const isPrice = hasPrice(said.text) && works.some((work) => work.isAsked && hasVerb(work.text));
  const isOpen =
    isOnlyVerb(said.text) && !isPrice && !says("all", said.text) && !HOUSEWORK.test(said.text);
  // "Abgehängte Decke 60 m², Innenputz 210 m², Anstrich 270 m²": not of that ceiling
  const isOther = (work: Work) =>
    isBuilt(work.text) && hasMeasure(said.text) && measureIn(work.text) !== measureIn(said.text);
  const near = works.slice(-NEAR).filter((work) => !isOther(work));
  const text = `${isOpen ? sidesIn(near, said.text) : ""} ${said.text}`.trim();
  // "Fenster reinigen. Und den Boden einmal pro Woche, 90 m²"
  const isCleaned =
    MORE.test(text) &&
    isSurface(besidesOften(text)) &&
    works.some((work) => work.isAsked && isCleaning(work.text));
  const isThere = isDoneThere(said, text);
  const isMore =
    isThere ||
    isCleaned ||
    isCaredToo(said, text) ||
    isMeant(reading, said, text) ||
    (last && hasFigure(text) && !hasFigure(last.text));
  const before = isMore && works.findLast(({ isAsked }) => isAsked);
  // "Zaun abreissen, Gartentor auch"
  const isGoneToo =
    says("also", text) &&
    !says("new", text) &&
    !says("asks", text) &&
    works.every((work) => !work.isAsked || removes(work.text));
  // "Küche abbauen und 3 Fenster": new ones.
  const verb =
    before && (isThere || isGoneToo || !removes(before.text)) ? doingIn(before.text) : undefined;
  const thing = isCleaned ? text.replace(MORE, "") : text;
  // "À refaire : 25 m² et les joints"
  const isOpenVerb = isThere && says("new", verb ?? "");
  const full = lent({ ...said, text: thing }, behind, leading ?? (isOpenVerb ? undefined : verb));
  // "Peindre les murs 120 m², carrelage 15 m², 3 portes": it reaches no further than what it isn't done to.
  const isLaid = hasMeasure(text) && serviceIn(text)?.unit === "m²";
  const isAnother = full === thing && isLaid && !isCleaning(leading ?? "");
  // "Changer le tableau, ajouter 6 prises et 3 interrupteurs"
  reading.leading = verbBefore(text) ?? (OWN_FIRST.test(text) || isAnother ? undefined : leading);
  const heading = works.findLast((work) => work.isHeading);
  return cleanedToo(heading ? placed(full, heading.text) : full, works);
}

/** It is cleaned too, and not at the price of a new one. */
function cleanedWith(reading: Reading, said: Told): string | undefined {
  const { last, earlier, text } = said;
  const cleaned = [last, earlier].find((work) => work?.isAsked && isCleaning(work.text));
  if (!cleaned) return undefined;
  if (isAppliance(text) || (last === cleaned && isIncluded(reading, said)))
    return withVerb(besidesToo(text.replace(WITH_IT, "")), cleaningOf(cleaned));
  // "Treppenhausreinigung wöchentlich. Die Tiefgarage (450 m²) nur einmal im Jahr"
  const where = besidesOften(text);
  const isPart = where !== text && hasMeasure(where) && isPlace(where);
  return isPart ? withVerb(text, cleaningOf(cleaned)) : undefined;
}

/** "3 Fenster ersetzen. Die Haustür quietscht auch": nobody wants a new one. */
function isMeant(reading: Reading, said: Told, text: string): boolean {
  // But "nennen Sie uns auch einen Termin"
  // "Je voudrais aussi des robinets": new ones
  const isNew = (says("asks", text) || THINKING.test(text)) && FURTHER.test(text);
  return (
    isAlso({ ...said, text }) &&
    !says("fault", meant(text)) &&
    !isNew &&
    !says("office", text) &&
    (!isState(text) || hasToo(text)) &&
    !isOneToBuild(reading, said) &&
    !asksYou(text)
  );
}

/** "Türen lackieren und die Fenster": the same is done to what is there. */
function isDoneThere(said: Told, text: string): boolean {
  const { last, joint } = said;
  if (!(last?.isAsked || hasFigure(last?.text ?? "")) || hasFigure(text)) return false;
  if (says("been", text) || says("fault", meant(text))) return false;
  const isNext = isClose(joint.replace(/^,/, "")) && naming(text).some(isThing);
  // "5 Teppiche reinigen und eine Sofagarnitur"
  const isOneMore = () =>
    isClose(joint) &&
    namesOne(text) &&
    !naming(text).some(namesRoom) &&
    isCleaning(last?.text ?? "");
  return isNext || isThereToo(said) || isOneMore();
}

/** "5 Türen lackieren und das Geländer 5 m": nobody wants a new one. */
const isCaredToo = (said: Told, text: string) =>
  said.last?.isAsked === true &&
  hasFigure(text) &&
  (isThereToo(said) ||
    (isClose(said.joint) && (DEFINITE.test(text) || isDoneAlike(said.last.text, text)))) &&
  !hasVerb(text) &&
  !says("new", text) &&
  CARING.test(doingIn(said.last.text) ?? "");

/** "Carreler la terrasse. Et aussi un petit muret de 5 m": tiled, or built? */
export function isOneToBuild({ works }: Reading, { text, joint }: Told): boolean {
  const before = works.findLast(({ isAsked }) => isAsked)?.text ?? "";
  return (
    joint === "" &&
    A_LENGTH.test(text) &&
    figuresIn(text)[0]?.unit === "lfm" &&
    !hasVerb(text) &&
    !isPlace(text) &&
    !isCleaning(before) &&
    COATING.test(doingIn(before) ?? "")
  );
}
const A_LENGTH = new RegExp(`^\\s*(?:${form("joint", "also")}\\s)+${form("one")} \\D*\\d`, "iu");
const COATING =
  /streich|strich|lackier|lasier|putz|flies|pl[äa]ttl|pein|laqu|vernis|carrel|cr[ée]pi|^ly|ngjyr|llak|lakir|suvat|pllak|shtr/iu;

/** "2 Türen lackieren und 3 Fenster": one service for both */
const isDoneAlike = (last: string, text: string) =>
  serviceIn(last)?.unit === "Stk" &&
  serviceIn(withVerb(text, doingIn(last) ?? "")) === serviceIn(last);

const isBareThing = (text: string) => !(hasFigure(text) || hasVerb(text) || says("new", text));

/** "Dépose baignoire, lavabo et WC": the one between them goes too. */
function isGoneAsWell(parts: readonly Part[], { text, last, next }: Told, verb: string): boolean {
  const rest = next ? parts.slice(parts.indexOf(next)) : [];
  const service = serviceIn(withVerb(text, verb));
  return (
    isRemoval(norm(verb)) &&
    service?.unit === "Stk" &&
    service === serviceIn(last?.text ?? "") &&
    isBareThing(text) &&
    rest.every((part) => isBareThing(part.text)) &&
    (rest.some(({ joint }) => isClose(joint)) || OF_IT.test(text))
  );
}
/** "Bauendreinigung 95 m². Fenster 7 Stück": who only has something cleaned wants no new ones. */
function cleanedToo(text: string, works: readonly Work[]): string {
  const asked = works.filter((work) => work.isAsked);
  const isOpen =
    /^(?:Fenster ein|Rollladen)/.test(serviceIn(text)?.de ?? "") &&
    !hasVerb(text) &&
    !says("new", text) &&
    !says("fault", meant(text)) &&
    figuresIn(text).every(({ kind, unit }) => kind === "count" || unit === "Stk");
  // "Dritaret me i pastru, 12 copë, edhe roletat, 6 copë"
  const isShutter = /^Rollladen/.test(serviceIn(text)?.de ?? "");
  const isOther = ({ text }: Work) =>
    !isCleaning(text) || (!isShutter && isOnWindows(serviceIn(text)));
  if (!isOpen || asked.length === 0 || asked.some(isOther)) return text;
  const verb = asked
    .at(-1)
    ?.text.match(/\p{L}+/gu)
    ?.find((word) => isCleaning(word))
    ?.replace(OF_HOMES, "reinigen");
  return withVerb(text, verb && isVerb(norm(verb)) ? verb : "reinigen");
}

/** "Faire un bon ménage à la fin": not only of the walls */
const HOUSEWORK = /(?<!\p{L})ménage/iu;

/** "Endreinigung, inkl. Fenster", "nettoyage, avec les vitres et le four": cleaned as well */
function isIncluded({ parts }: Reading, { before }: Told): boolean {
  const said = parts.slice(0, before ? parts.indexOf(before) + 2 : 1);
  const first = said.findLastIndex(
    ({ text, joint }) => WITH_IT.test(text) || isIncluding(joint) || INSIDE.test(text),
  );
  const isOne = ({ text }: Part) =>
    naming(text).length === 1 && !hasFigure(text) && !hasVerb(text) && !HANDING.test(text);
  const things = INSIDE.test(said[first]?.text ?? "") ? said.slice(first + 1) : said.slice(first);
  return first >= 0 && things.length > 0 && things.every(isOne);
}
const WITH_IT = new RegExp(
  `^\\s*${form("with")}\\s(?!\\p{L}*garan)(?:${form("article")}\\s)?`,
  "iu",
);
/** "Umzugsreinigung mit Fenstern, Backofen" */
const INSIDE = new RegExp(
  `\\p{L}.* ${form("with")} (?!\\p{L}*garan)(?:${form("article")}\\s)?\\p{L}+$`,
  "iu",
);
/** "Endreinigung 85 m², Backofen und Kühlschrank auch" */
function isAppliance(text: string): boolean {
  const things = naming(besidesToo(text));
  return things.length > 0 && things.every(namesAppliance) && !hasVerb(text) && !says("new", text);
}

/** They come with it. */
const HANDING =
  /material|mat[ée]riel|mittel|produi|produkt|ger[äa]t|fahrt|d[ée]plac|mwst|tva|steuer|garan|abnahm|[üu]bergab|[ée]tat des lieux|dor[ëe]zim/iu;

/** "Arbeiten Sie auch samstags?", but not "können Sie auch die Türen?" */
function asksYou(text: string): boolean {
  // "Le sol se décolle aussi"
  if (/(?<!\p{L})(?:se |s['’])\p{L}+(?:e|ent)(?!\p{L})/iu.test(text)) return true;
  const [, de, fr] = YOU.exec(text) ?? [];
  const verb = norm(de ?? fr ?? "");
  return verb !== "" && naming(verb).length > 0 && !isVerb(verb) && !says("task", verb);
}
const YOU = /^\s*(\p{L}+en) (?:sie|ihr)(?!\p{L})|(?<!\p{L})vous (\p{L}+ez)(?!\p{L})/iu;

const MADE_OF = /^\s*(?:mit|aus|ohne|avec|en|sans|pa) /iu;
const CARING =
  /streich|strich|lackier|lasier|[öo]l|schleif|reinig|putz|reparier|richt|pein|laqu|vernis|ponc|nettoy|r[ée]par|^ly|llak|lakir|vernik|pastr|rregull|ndreq/iu;
/** "Parmakun" is the one that is there, "një parmak" a new one. */
const DEFINITE = /^\s*(?!laminat|parket|tapet)\p{L}{3,}(?:[ieëu]n)(?!\p{L})/iu;
/** "Wir denken auch an eine Pergola", "j'aurais aussi besoin d'une marquise" */
const FURTHER = new RegExp(
  `${form("also")} (?:(?:an|für|à|pour|p[ëe]r) |besoin d['’])?(?:des|${form("one")}|neue?)(?!\\p{L})`,
  "iu",
);
const THINKING =
  /(?<!\p{L})(?:woll(?:en|t)|denk|dachte|[üu]berleg|soll\p{L}* .* her(?!\p{L})|pens|pr[ée]v(?:oir|oyez)|mendoj)/iu;

/** "Aménager les combles : isolation 60 m²" */
function placed(text: string, heading: string): string {
  // "Me rregullu kuzhinën: me lidh enëlarësen": nobody knows that thing, but it is no kitchen.
  if (scoreOf(text) === 0 && naming(text).some((word) => !isVerb(word))) return text;
  const place = heading
    .match(/\p{L}+/gu)
    ?.find(
      (word) =>
        naming(word).length > 0 &&
        !serviceIn(word) &&
        !says("wet", word) &&
        !isVerb(norm(word)) &&
        scoreOf(`${text} ${word}`) - scoreOf(text) >= 0.5,
    );
  return place ? `${text} ${place}` : text;
}
