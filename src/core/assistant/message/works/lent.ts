// A part without a verb takes the one beside it, where it is meant for both: "Türen lackieren und die Fenster".

import { isAbout, isCleaning, isMaking, isPainting, isRemoval } from "../../library/index.ts";
import { meant } from "../../library/meant.ts";
import { form, says, workOf } from "../../words/lexicon.ts";
import { COUNT } from "../../words/quantities.ts";
import { norm, words } from "../../words/text.ts";
import {
  besidesOften,
  hasFigure,
  hasVerb,
  isSurface,
  isThing,
  namesDoing,
  namesOne,
  namesPlace,
  namesRoom,
  namesSurface,
  naming,
  scoreOf,
  serviceIn,
  withVerb,
} from "../roles.ts";
import { isClose, THEN } from "./joints.ts";
import { isCovering, isFlooring } from "./services.ts";
import type { Part } from "./types.ts";
import {
  besidesToo,
  CARE,
  DISPOSED,
  isAlso,
  isStranger,
  isThereToo,
  OF_HOMES,
  OWN_VERB,
  THE,
} from "./verbs.ts";

/** So much more a text has to say of a work. */
const MORE = 0.5;

/** "Mettre des volets", "si possible vérifier l'étanchéité" */
export const OWN_FIRST = new RegExp(
  `^\\s*(?:(?:si possible|aussi|également|éventuellement|puis) )*((?:\\p{Ll}|\\p{Lu}(?=\\p{Ll}+ (?:aussi |également |encore )?(?:les? |la |l['’])))\\p{Ll}+(?<!(?<!f)i)(?:er|ir|dre|ttre)|shto\\p{Ll}*) (?:(?:aussi|également|encore) )?(?:${COUNT}|un|les? |la |des |notre |nos |m[ao]n |mes |l['’])`,
  "u",
);

/** They tell nothing without their thing. */
const PARTICLE = /^(?:rein|raus|runter|hin|dran|drauf|weg|ab)$/;
/** "Teppich raus, Laminat auch" */
const GONE = /^(?:raus|runter|weg)$/;

/** "Der Teppich muss raus und Fussleisten brauch ich auch": those are to come. */
const WANTED_TOO =
  /(?<!\p{L})(?:(?:br[äa]uch|ben[öo]tig)\p{L}* (?:ich|wir)|(?:ich|wir) (?:br[äa]uch|ben[öo]tig)\p{L}*)(?!\p{L}| (?:\p{L}+ )?(?:nicht|kein))|(?<!\p{L})il (?:me|nous) fau(?:t|drait)(?!\p{L})|(?<!\p{L})besoin d(?:e |['’])|(?<!\p{L})(?:m[ëe]|na) duhe[tn](?! me )(?!\p{L})|(?<!\p{L})nevoj[ëe] p[ëe]r /iu;
/** "Lyerja e mureve. Gjithashtu na duhen 3 dyer": nobody paints what he needs, but "wir brauchen auch 20 m² Decke" */
const areWanted = (text: string) =>
  WANTED_TOO.test(text) && (hasFigure(text) || namesOne(text)) && !naming(text).some(namesSurface);

const NEEDED = /(?<!\p{L})(?:br[äa]uch|ben[öo]tig)\p{L}* /iu;

/** Who has the next thing painted or sanded wants no new ones of these. */
const THERE = /^(?:Treppe|Möbelmontage)$/;

/** "Fliesen entfernen und dann Laminat", "enlever le papier peint et ensuite de la toile de verre", but not "dann das Laminat" */
const isLaid = (text: string) => SOME.test(text) || (isCovering(text) && !THAT.test(text));
/** "Abschlagen", "abgestemmt": only what is stuck */
const CHISELLED = /^(?:ab|weg|runter)(?:ge)?(?:schlag|schlägt|stemm|klopf|spitz)/iu;
const SOME = /^\s*(?:(?:ensuite|puis) )*(?:du|de la|des|de l['’]) ?\p{L}/iu;
export const isThat = (text: string) => THAT.test(text);
const THAT =
  /(?<!\p{L})(?:(?:die|das|den|der|les?|la|alte[nrs]?) |l['’]|(?:laminat|par[kq]u?et|tepih|vinil)[iu]n(?!\p{L})|pllakat(?!\p{L}))/iu;

/** With the verb that reaches it, where that tells more of the work. */
const MOUNTING =
  /^(?:pose|mont|install|(?:ver)?leg|setz|einbau|shtr|(?:aus)?(?:tausch|wechsel)|ersetz)/iu;
export function lent({ text, joint }: Part, behind?: string, before?: string): string {
  const said = behind ?? before;
  // "Wir brauchen einen Elektriker, der uns 6 Steckdosen setzt"
  if (words(text).some((word) => says("tradesman", word))) return text;
  // "Mardi, 3 portes à peindre"
  const named = naming(text);
  if (named.length > 0 && named.every((word) => says("time", word))) return text;
  // "Nettoyer les vitres, budget 250 €"
  if (/^\s*(?:notre |mon |unser |mein )?(?:budget|buxhet)/iu.test(text)) return text;
  const verb = (workOf(said ?? "") || said)?.replace(OF_HOMES, "reinigen");
  // "Repassage aussi"
  const [first = ""] = named;
  // But "Wohnung" and "appartement" only end like it.
  const isNamed = namesDoing(first) || /\p{L}{3}j(?:a|en)$/u.test(first);
  const isDoing = isNamed && isStranger(first) && !namesPlace(first);
  const isOwn =
    isDoing ||
    // "… der 4 Lampen aufhängt und eine Steckdose versetzt"
    (verb?.endsWith("t") && OWN_VERB.test(text)) ||
    (TRADE_WORK.test(first) && !isCuttings(first, verb)) ||
    INFINITIVE.test(text) ||
    TO_DO.test(text) ||
    TASK_OF.test(text) ||
    WISHES.test(text);
  if (
    !verb ||
    isOwn ||
    says("fault", verb) ||
    // "Poser 12 m de plinthes et la porte du balcon frotte"
    (MOUNTING.test(verb) && says("fault", meant(text))) ||
    hasVerb(text) ||
    says("task", text) ||
    (WANTED_TOO.test(text) && (PARTICLE.test(verb) || isRemoval(norm(verb)))) ||
    (CARE.test(norm(verb)) && !isCleaning(verb) && areWanted(text)) ||
    (PARTICLE.test(verb) && !(GONE.test(verb) && says("also", text) && !says("new", text)))
  )
    return text;
  const isNext = isClose(joint) || isThereToo({ text, joint });
  // "Die Küche und das Bad rausreissen"
  if (isRemoval(norm(verb)) && (says("new", text) || !(isNext || behind || says("also", text))))
    return text;
  // "Prish pllakat 15 m² edhe laminat 20 m²", "20 m² Laminat und 15 m² Fliesen abschlagen"
  const isNextLaid = THEN.test(joint + text) || (!behind && hasFigure(text));
  if (isRemoval(norm(verb)) && isNextLaid && isLaid(text)) return text;
  if (CHISELLED.test(verb) && isFlooring(text)) return text;
  // "Ich bräuchte 6 neue Steckdosen und 2 Lampen müssten aufgehängt werden", "neuer Zaun und Wände streichen"
  const isNewOne = says("new", text) && !THE.test(text) && !isSurface(text);
  if (isNewOne && (behind ? !isMaking(norm(verb)) || NEEDED.test(text) : CARE.test(norm(verb))))
    return text;
  // "Poser un grillage, avec 3 portails"
  if (before && !behind && WITH_SOME.test(text)) return text;
  // "Ajouter 2 prises"
  if (OWN_FIRST.test(text) && !isThing(norm(OWN_FIRST.exec(text)?.[1] ?? ""))) return text;
  const more = withVerb(besidesToo(text), verb);
  // "Fenster reinigen. Und den Boden jede Woche"
  const isOfIt = isSurface(besidesOften(text)) || OF_IT.test(text);
  if (isCleaning(verb) && isOfIt && !says("new", text)) return more;
  const service = serviceIn(more);
  // "24 m² Wandfliesen und 40 m² Wände streichen": nobody paints new tiles.
  if (behind && hasFigure(text) && isCovering(text) && isPainting(service)) return text;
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
  // "Me shtru kocka 40 m² edhe 3 priza": nobody lays those.
  if (!behind && LAYING.test(norm(verb)) && own?.unit === "Stk") return text;
  // "Peinture des murs, 4 prises"
  const isSame = hasFigure(text) && service === serviceIn(text) && isOf(norm(verb));
  return isSame || scoreOf(more) - scoreOf(text) >= MORE ? more : text;
}

const LAYING = /^(?:shtr|ngjit)/;

/** "Pflasterarbeiten", "Heckenschnitt", "Zaunbau": they tell already what is done. */
const TRADE_WORK = /(?:arbeiten|\p{L}{4}schnitt|\p{L}{4}(?<!unter|ober|innen|aussen)bau)$/u;
/** But "Heckenschnitt und Laub entsorgen" */
const isCuttings = (word: string, verb = "") =>
  word.endsWith("schnitt") && (isRemoval(norm(verb)) || DISPOSED.test(verb));

/** "La taille d'un rosier", behind "pose de bordures" */
const TASK_OF =
  /^\s*(?:la |le |les |l['’])?(?:taille|tonte|coupe|pose|peinture|r[ée]fection|\p{L}{3,}(?:age|ement|ation|ition)) (?:de |du |des |d['’])/iu;
/** "Il faudrait aussi sabler la façade", whatever that is */
const WISHES =
  /^\s*(?:il (?:faut|faudrait)|(?:(?:nous|on|je) |j['’])(?:voudr|aimer|souhait)\p{L}+)(?: aussi| [ée]galement| encore| ensuite)* \p{Ll}{4,} (?:(?:les?|la|une?|des|du|nos|notre|\d+) |l['’])/iu;

/** "Dessoucher", but not "escalier" */
const INFINITIVE = /^\s*\p{Ll}{4,}(?:(?<!i)er|ir)[\s.]*$/u;

/** "Une porte à raboter", "ein Tor zum Richten" */
const TO_DO =
  / (?:à (?!manger|coucher|laver)\p{Ll}{3,}(?:er|ir|re)|zu(?:m \p{L}| \p{Ll})\p{Ll}{2,}(?:en|ern|eln))[\s.]*$/u;

const WITH_SOME = new RegExp(`^\\s*${form("with")}\\s\\d`, "iu");

/** "Nettoyage du hall et de l'escalier" */
export const OF_IT = /^\s*(?:du |des |de la |de l['’])/iu;
