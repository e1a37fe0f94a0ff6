// Details of a work: how often, how far, how old, with which material.

import { joined } from "../../../../base/text.ts";
import { isCleaning, isMaking, isVerb } from "../../../library/index.ts";
import { form, says } from "../../../words/lexicon.ts";
import { hasPrice } from "../../../words/prices.ts";
import { COUNT, figuresIn, numberOf } from "../../../words/quantities.ts";
import { norm, words } from "../../../words/text.ts";
import { isFinish, isMadeOf } from "../../finish.ts";
import {
  besidesOften,
  hasFigure,
  hasMeasure,
  hasVerb,
  isColour,
  isOften,
  isOnlyVerb,
  isOnWalls,
  isSurface,
  isThing,
  namesOne,
  naming,
  oftenIn,
  removes,
  scoreOf,
  serviceIn,
  THING,
} from "../../roles.ts";
import { isClose, isIncluding, REASON } from "../joints.ts";
import { COMES_WITH } from "../moreDone.ts";
import { anyOf } from "../patterns.ts";
import { isBuilt, isHeating, isLaid, isRadiator, isWholeRoom } from "../services.ts";
import type { Work } from "../types.ts";
import type { Reading, Told } from "./reading.ts";

/** "Parkett kaufe ich selbst, also nur verlegen" */
export function takeLaid({ works }: Reading, { text, before }: Told): boolean {
  const only = text.replace(SO, "").trim();
  // But "Bad: neuer Boiler. Küche: nur streichen"
  const isLaying = isOnlyVerb(only) && naming(only).some(isMaking);
  const laid =
    ONLY_LAID.test(text) && isLaying
      ? works.filter((work) => work.isAsked && isLaid(work.text))
      : [];
  const named = naming(before?.text);
  const isNamed = (work: Work) => words(work.text).some((word) => named.includes(word));
  const work = laid.findLast(isNamed) ?? laid.at(-1);
  if (work) work.details = joined(", ", work.details, only);
  return work !== undefined;
}

/** "Bad neu, mit Dusche und Glaswand" */
export function takeMore(_: Reading, { text, joint, before, last }: Told): boolean {
  const isMore = before && WITH_SOME.test(before.text) && isClose(joint);
  // "Endreinigung 78 m², mit Fenster und Backofen": each is cleaned.
  const isOwn = namesOne(text) || hasFigure(text) || hasVerb(text) || isCleaning(last?.text ?? "");
  if (!last || last.isBeside || !isMore || isOwn || says("new", text) || says("been", text))
    return false;
  last.details = joined(", ", last.details, text.trim());
  return true;
}

/** How often, how far, how old: it tells more of the work before, wherever that stands. */
export function takeDetail(reading: Reading, said: Told): boolean {
  const { text, last, earlier, before, next } = said;
  if (last && isInWhole(last, said)) {
    const joint = said.joint.replace(/^[\s,]+/, "");
    last.details = isClose(said.joint)
      ? `${last.details}${said.joint}${text.trim()}`
      : joined(", ", last.details, joint + text.trim());
    reading.open = reading.open.replace(said.joint, "");
    return true;
  }
  if (earlier && (RAIN.test(text) || (DRIPS.test(text) && OF_ROOF.test(earlier.text)))) return true;
  // "Falls ein neuer Boiler nötig ist, kaufe ich ihn selbst"
  const supplied = [text, ...(BY_HIM.test(text) ? [] : [next?.text ?? ""])].join(", ").trim();
  if (earlier && IF_NEEDED.test(text) && BY_HIM.test(supplied)) {
    const condition = supplied.charAt(0).toLowerCase() + supplied.slice(1);
    earlier.details = joined(", ", earlier.details, condition);
    return true;
  }
  if (earlier && isHeating(earlier.text) && areRadiatorsThere(text)) return true;
  const isWhy = WHY.test(text) && URGENT.test(before?.text ?? "") && !hasFigure(text);
  if (earlier && (URGENT.test(text) || (isWhy && !naming(text).some(isThing)))) return true;
  const detailed =
    last && isOfLast(last, text) ? last : earlier && isOfCounted(earlier, text) ? earlier : null;
  if (detailed) {
    detailed.details = joined(", ", detailed.details, text.trim());
    return true;
  }
  // "Büro reinigen, 220 m². Gereinigt werden soll zweimal pro Woche"
  if (earlier && !last && isCleanedOften(text) && isMeasuredCleaning(earlier.text)) {
    earlier.details = joined(", ", earlier.details, oftenIn(text));
    return true;
  }
  return takeKind(said) || takeQuality(said);
}

const isOfLast = (last: Work, text: string) =>
  !hasFigure(text) &&
  // "Putzfrau 3 Stunden pro Woche, vor allem für Bad und Küche"
  ((MAINLY.test(text) && figuresIn(last.text)[0]?.unit === "Std") ||
    // But "könnten Sie kommen, weil der Hahn tropft" tells what is wanted.
    ((last.isAsked || last.isThere) && WHY.test(text)));

/** What a room or several things consist of */
function isOfCounted({ text: work }: Work, text: string): boolean {
  const [figure] = figuresIn(work);
  // "Schlafzimmer tapezieren, 4,5 x 4 m, ein Fenster, eine Tür": what its walls have
  const isMeasured = figuresIn(work).some(({ kind }) => kind === "product");
  if (isMeasured && OPENING.test(text) && isOnWalls(serviceIn(work))) return true;
  // "Endreinigung der Wohnung, 95 m², 3 Zimmer und 2 Bäder": they are in the 95 m².
  if (ROOMS.test(text) && isCleaning(work) && hasMeasure(work) && says("home", work)) return true;
  // "2 Tore, ein grosses 4 m und ein kleines 1 m"
  return figure?.kind === "count" && (ONE_SIZE.test(text) || isSomeOf(figure.qty, text));
}

/** It makes another work of it, maybe at another price. */
function takeKind({ text, joint, last, earlier }: Told): boolean {
  // "Portes intérieures, laquées blanc, 5 pièces"
  // "WC ersetzen, ein Modell für 300 €"
  const isIt = isFinish(text) && !hasVerb(last?.text ?? "") && naming(last?.text).some(isThing);
  if (last && (isIt || MODEL.test(text))) last.text += `${joint}${text}`;
  else if (earlier && ONE_IS.test(text) && serviceIn(earlier.text)?.unit === "Baum")
    earlier.text += `, ${text.trim()}`;
  // "3 Türen, Eiche"
  else if (last && /^,/.test(joint) && isMadeOf(last.text, text))
    last.details = joined(", ", last.details, text.trim());
  // "Une cloison, avec une isolation phonique", "Trennwand, doppelt beplankt"
  else if (last && isBuilt(last.text) && OF_ITS_KIND.test(text) && !hasFigure(text))
    last.text += `, ${text.trim()}`;
  else if (last && isWithMaterial(last, text)) last.text += `, ${text.trim()}`;
  else return false;
  return true;
}

const MODEL = new RegExp(`^\\s*${form("one")} (?:\\p{Ll}+ )?(?:modell|mod[èe]le?)(?!\\p{L})`, "iu");

/** "Dach reparieren 90 m², mit neuen Ziegeln": what the same square metres are made of, but not "mit Sockelleisten" */
function isWithMaterial(last: Work, text: string): boolean {
  const isOwn = namesOne(text) || hasFigure(text) || hasVerb(text) || isSurface(text);
  const isMade = hasMeasure(last.text) && !isCleaning(last.text) && !removes(last.text);
  if (isOwn || !isMade || !COMES_WITH.test(text)) return false;
  return serviceIn(text)?.unit === figuresIn(last.text)[0]?.unit;
}

function takeQuality({ text, last, earlier, next }: Told): boolean {
  // "Neue Trennwand 15 m², isoliert"
  const isFilled = last !== undefined && isBuilt(last.text) && FILLED.test(text);
  const besidesPaint = text.replace(PAINT, "");
  const isPaint =
    PAINTED.test(serviceIn(earlier?.text ?? "")?.de ?? "") &&
    (COATS.test(text) || (besidesPaint !== text && naming(besidesPaint).every(isColour)));
  const isOfAny =
    isFilled ||
    isPaint ||
    (COLOUR.test(text) && (OPEN.test(text) || says("colour", text.replace(/hell|dunkel/iu, "")))) ||
    isOften(text.replace(HOUR, "")) ||
    (earlier && hasMeasure(earlier.text) && DAYS_A_WEEK.test(text.replace(HOUR, ""))) ||
    ONCE.test(text) ||
    isIncluded(text) ||
    (earlier && hasMeasure(earlier.text) && EACH_VISIT.test(text) && !hasVerb(text)) ||
    (OF_THEM.test(text) && !naming(text).some(isThing)) ||
    (earlier && isSomeCleaned(earlier.text, text)) ||
    [AGE, FAR, THICK, HIGH, SPACED, STOREYS, FLAT, ANEW].some((it) => it.test(text));
  const work = isOfAny ? earlier : last;
  // "Hauteur sous plafond 2,40 m. Peinture des murs 40 m²"
  if (!work && (HIGH.test(text) || (isIncluded(text) && !next))) return true;
  const isKnown = hasVerb(text) || hasFigure(text) || scoreOf(text) >= THING;
  const isItsStep = last && STEPS.test(text) && serviceIn(last.text)?.de === "Treppe";
  const isItsPlace =
    ((AT.test(text) || isTime(text)) && !hasFigure(text) && !hasVerb(text)) ||
    // "Der Garten hat 300 m², aber ohne die Terrasse mit 40 m²"
    (WITHOUT.test(text) && !hasVerb(text));
  if (!work || !(isOfAny || isItsStep || isItsPlace || (EXTENT.test(text) && !isKnown)))
    return false;
  // "Gartenarbeit, 45 € die Stunde"
  if (hasPrice(text)) work.text += ` ${text.trim()}`;
  else work.details = joined(", ", work.details, text.trim());
  return true;
}

/** "Wärmepumpe einbauen, wir haben 6 Heizkörper", "pompe à chaleur, maison avec 6 radiateurs": what it is to heat */
const areRadiatorsThere = (text: string) =>
  isRadiator(text) &&
  (WE_HAVE.test(text) || says("home", text)) &&
  !hasVerb(text) &&
  !(["new", "asks", "also", "fault"] as const).some((list) => says(list, text));
const WE_HAVE =
  /^\s*(?:(?:wir|ich) hab\p{L}*|(?:on|il y) a|nous avons|j['’]ai|kemi|kam)(?!\p{L})/iu;

const IF_NEEDED = /^\s*(?:falls|wenn|sollte|s['’]il (?:en )?faut|n[ëe]se)(?!\p{L})/iu;
const BY_HIM =
  /(?<!\p{L})(?:(?:kauf|besorg|bestell)\p{L}* (?:ich|wir)|(?:je|nous|on) (?:l['’]|les? |la )(?:ach[eè]t|command)\p{L}*|(?:blej|blejm[ëe]?|marr|marrim) (?:un[ëe]|ne|na|vet[ëe]?))(?!\p{L})/iu;
/** "Bad renovieren, 7 m², inkl. Abbruch und Entsorgung": a whole bathroom has them in its price. */
const isInWhole = ({ text: work, details = "" }: Work, { text, joint, before }: Told) =>
  GOING.test(text) &&
  isWholeRoom(work) &&
  (isIncluding(joint) ||
    (isClose(joint) && before !== undefined && details.endsWith(before.text.trim())));
export const GOING =
  /^\s*(?:(?:la|l['’]) ?)?(?:abbruch|demontage|r[üu]ckbau|ausbau|entsorgung|abtransport|d[ée]pose|d[ée]molition|[ée]vacuation|demolim\p{L}*|[çc]montim\p{L}*|heqj\p{L}*|prishj\p{L}*|largim\p{L}*)(?: (?:de[rs]?|vo[nm]|du|[ei]|t[ëe]) .*)?[\s.]*$/iu;
const isCleanedOften = (text: string) =>
  besidesOften(text) !== text &&
  !hasFigure(besidesOften(text)) &&
  naming(besidesOften(text)).every(
    (word) => (isVerb(word) && isCleaning(word)) || says("time", word),
  );
/** But not "eine Reinigungsfirma für 220 m²" */
const isMeasuredCleaning = (text: string) =>
  hasMeasure(text) && /(?:reinigen|putzen)(?!\p{L})/u.test(text);

/** "Zwei Bäume fällen, der eine ist 10 m hoch, der andere etwa 6" */
const ONE_IS =
  /^\s*(?:(?:der |die )?(?:eine[rs]?|andere)|l['’](?:une?|autre)|nj[oe]na|nj[eë]r[ai]|tjetr[ai])\s(?:[\p{L}.]+ )*\d+(?:[.,]\d+)?(?: ?m\p{L}*)?(?: tjetr[ai] \d+(?:[.,]\d+)? ?m\p{L}*)?(?: \p{L}+){0,3}[\s.]*$/iu;
const ONE_SIZE = new RegExp(
  `^\\s*(?:${form("one")}|einer) (?:(?:gro(?:ss|ß)|klein|breit|schmal|lang|kurz)\\p{L}*|(?:grand|petit|large|long|court)e?|[ei] (?:madh|vog)\\p{L}*)(?: (?:mit|von|de|à|me|prej))?(?: [\\d.,]+ ?c?m\\p{L}*)?(?: (?:breit|hoch|lang|de (?:large|haut|long)))?[\\s.]*$`,
  "iu",
);
/** "Trois fenêtres, une de 120 x 100 cm et deux de 60 x 80 cm en pvc" */
const isSomeOf = (all: number, text: string) => {
  const [, count = ""] = OF_SIDES.exec(text) ?? [];
  return count !== "" && (says("one", count) ? 1 : numberOf(norm(count))) < all;
};
const OF_SIDES = new RegExp(
  `^\\s*(${form("one")}|einer?|${COUNT}) (?:(?:de|à|mit|von|me|prej) )?\\d[\\d.,]* ?[x×] ?\\d[\\d.,]* ?(?:c?m)?(?: (?:en|aus|avec|mit|me|prej|nga) [^,]*)?[\\s.]*$`,
  "iu",
);
const OPENING = new RegExp(
  `^\\s*(?:${COUNT}\\d*|${form("one")}) (?:fenster|t[üu]r(?:en)?|portes?|fen[êe]tres?|der[ëe]|dritar[ëe])[\\s.]*$`,
  "iu",
);
const ROOMS = new RegExp(
  `^\\s*(?:(?:mit|avec|me) )?(?:${COUNT}\\d*|${form("one")}) (?:(?:schlaf)?zimmer|r[äa]ume?|b[äa]d(?:er)?|badezimmer|wc|k[üu]che|chambres?|pi[èe]ces?|salles? de bains?|cuisine|dhoma?|banjo|kuzhin[ëe])[\\s.]*$`,
  "iu",
);
const OF_ITS_KIND =
  /^\s*(?:(?:(?:beid|ein)seitig |doppelt |zweifach |einfach )+beplankt|double (?:peau|parement))[\s.]*$|^\s*(?:mit|avec|me) (?:(?:eine[rm]?|une|nj[ëe]) )?(?:(?:bonne|guter?) )?(?:schall(?:schutz|d[äa]mmung)|isolation (?:phoni|acousti)que|izolim\p{L}* (?:akustik|zanor)\p{L}*)[\s.]*$/iu;
const FILLED =
  /^\s*(?:(?:i|e|t[ëe]) )?(?:izoluar?|izolume?|isoliert|gedämmt|isolée?s?|beidseitig beplankt)(?: (?:mit|avec|me) \p{L}+)?[\s.]*$|^\s*(?:mit|avec|me) (?:une? (?:bonne )?)?(?:(?:w[äa]rme)?d[äa]mmung|isolation|izolim\p{L}*)(?: (?:thermique|termik)\p{L}*)?[\s.]*$/iu;

/** "Après 19h", behind how often */
const HOUR =
  /\s(?:(?:ab|nach|vor|gegen|um|d[èe]s|apr[èe]s|avant|vers|à|pas|para|prej|n[ëe]) (?:or[ëe]s )?\d{1,2}(?::\d\d)? ?(?:h\d{0,2}|uhr|heures?|or[ëe]s?)?|le (?:soir|matin)|abends|morgens|n[ëe] mbr[ëe]mje)[\s.]*$/iu;
/** "5 jours par semaine" */
const DAYS_A_WEEK =
  /^\s*(?:an )?[2-7] (?:jours?|tagen?|dit[ëe]) (?:par|pro|die|in der|n[ëe]) (?:semaine|woche|jav[ëe])[\s.]*$/iu;

/** "Garage reinigen, 350 m², nur einmal", "une fois pour commencer" */
const ONCE =
  /^\s*(?:(?:nur|erst ?mal|juste|seulement|vet[ëe]m|ve[çcq]) )?(?:ein ?mal(?:ig)?|une (?:seule )?fois|nj[ëe] her[ëe])(?: (?:zum|für den|pour|p[ëe]r) .+)?[\s.]*$/iu;

const WITH_SOME = new RegExp(`^\\s*(?:mit|avec) (?!${form("one")}|einer |\\d)`, "iu");

/** "Donc juste la pose", "also nur verlegen": he has the material. */
const ONLY_LAID =
  /(?<!\p{L})(?:nur|bloss|lediglich|juste|seulement|uniquement|vet[ëe]m|ve[çc])(?!\p{L})/iu;
const SO = /^\s*(?:also|donc|alors|pra)\s/iu;

/** "4 Fenster, davon ein grosses mit 2,4 m" */
const OF_THEM = new RegExp(`^\\s*${form("partOf")}\\s${form("one")}`, "iu");

/** "12 Fenster putzen, davon 3 Dachfenster": nobody wants new ones. */
const isSomeCleaned = (work: string, text: string) =>
  isCleaning(work) &&
  SOME_OF_THEM.test(text) &&
  !hasVerb(text) &&
  naming(text).every((word) => words(work).some((it) => isThing(it) && word.endsWith(it)));
const SOME_OF_THEM = new RegExp(`^\\s*${form("partOf")}\\s${COUNT}`, "iu");

/** "Peinture partout, sans les plafonds" */
const WITHOUT =
  /^\s*(?:(?:aber|nur|mais|por) )?(?:ohne|au(?:ss|ß)er|abz[üu]glich|sans|hors|sauf|hormis|moins|pa|p[ëe]rve[çcq]) /iu;

/** "Un escalier en métal, 12 marches" */
const STEPS = /^\s*\d+ (?:marches|stufen|shkall[ëe])[\s.]*$/iu;
/** "Le soir après 18h" */
const isTime = (text: string) => {
  const isOf = (word: string) =>
    /^(?:\d+h?\d*|preference|si|possible|liebsten|wenn|moglich)$/.test(word) ||
    (["time", "when", "article", "where", "link"] as const).some((list) => says(list, word));
  // "Après 18h", "le soir après 18 heures"
  const isHour =
    HOUR.test(` ${text}`) && naming(` ${text}`.replace(HOUR, "")).every(says.bind(null, "time"));
  return isHour || EACH_TIME.test(text) || (says("time", text) && words(text).every(isOf));
};
const WHY = new RegExp(`^\\s*${REASON}`, "iu");
/** "Eine Rampe, an der Haustür" */
const AT = new RegExp(
  `^\\s*(?:${form("where")}|[àa](?!\\s\\p{L}+(?:er|ir|re)(?!\\p{L}))|bei|chez)\\s(?:${form("article")}\\s)?\\p{L}+(?:-\\p{L}+)*[\\s.]*$`,
  "iu",
);
/** "Osht 20 vjet i vjeter" */
const AGE =
  /^\s*(?:(?:er|sie|es|il|elle) )?(?:ist|sind|a|ont|[ëe]sht[ëe]|[ao]sht|ka) (?:\p{L}+ )?\d+ (?:jahre|ans|vje[tç])(?!\p{L})/iu;
/** "Es regnet schon rein", "c'est urgent car il pleut dans le grenier" */
const RAIN =
  /^\s*(?:.*(?:dringend|eilig|urgent|urgjent)\p{L}*,? )?(?:(?:denn|weil|car) )?(?:es regnet|der regen kommt|il pleut)(?: \p{L}+){0,5}[\s.]*$/iu;
/** "C'est urgent car ça coule dans le grenier" */
const URGENT =
  /^\s*(?:(?:es|das|c['’]|il) ?(?:ist|isch|est|w[äa]re|serait) |[ëe]sht[ëe] )?(?:(?:sehr|ziemlich|tr[èe]s|assez|shum[ëe]) )?(?:dringend|eilig|urgent|urgjente?)[\s.!]*$/iu;
const MAINLY =
  /^\s*(?:vor allem|haupts[äa]chlich|insbesondere|surtout|principalement|essentiellement|sidomos|kryesisht)(?!\p{L})/iu;
/** "Es tropft schon in den Dachboden", behind a roof or a pipe */
const DRIPS =
  /^\s*(?:(?:es|[çc]a|il|po|das wasser|l['’]eau|uji) )?(?:tropft|rinnt|l[äa]uft|goutte|coule|pikon|rrjedh)(?: (?:schon|bereits|d[ée]j[àa]|tashm[ëe]|auch))? [^,\d]*$/iu;
const OF_ROOF =
  /dach|rinne|ziegel|kamin|schornstein|toit|tuile|goutti|chemin[ée]e|oxhak|kulm|tjegull|[uo]ll?uk|fenster|fen[êe]tre|rohr|tuyau|gyp/iu;
/** "Die Wand ist 20 cm dick", "Beton, 20 cm stark" */
const THICK =
  /^\s*(?:\p{L}+ )?(?:ca\.? |etwa |env\.? |environ )?\d+ ?cm (?:dick|stark|tief|d['’][ée]paisseur)[\s.]*$|(?<!\p{L})(?:ist|sind|est|fait|font|[ëe]sht[ëe]) (?:\p{L}+ )?\d+ ?cm(?!\p{L})/iu;
/** "Raumhöhe 2,50 m", "hauteur sous plafond 2,40 m", "zwischen 1 und 2 m hoch" */
const LENGTH = "(?:[\\d,.]+ ?(?:c?m|m(?:eter|[èe]tres?|etra))|\\d[,.]\\d+)";
const HIGH = anyOf(
  `^\\s*(?:${form("article")} ?)?(?:\\p{L}+ )?${form("dimension")}\\p{L}*(?: \\p{L}+){0,3}:? (?:${form("about")} )?${LENGTH}[\\s.]*$`,
  `^\\s*(?:zwischen|entre|mes) [\\d,.]+ \\p{L}+ ${LENGTH} (?:de )?${form("dimension")}`,
);
/** "Die Dachrinne ist undicht. Bitte neu in Zink" */
const ANEW = new RegExp(
  `^\\s*(?:(?:bitte|svp|ju lutem|beide|alle|alles) )*${form("new")} (?:in|aus|en|prej) ${form("material")}[\\s.]*$`,
  "iu",
);
/** "Environ 2 heures par passage" */
export const EACH_VISIT =
  /^\s*(?:\p{L}+\.? )?[\d.,]+ ?(?:h|std\.?|stunden?|heures?|or[ëe]) (?:pro|par|p[ëe]r|je) (?:passage|intervention|visite|fois|einsatz|besuch|mal|reinigung|her[ëe]|vizit[ëe]|woche|monat|semaine|mois|jav[ëe]|muaj)[\s.]*$/iu;
/** "Le tableau est à 15 mètres" */
const FAR =
  /(?<!\p{L})(?:est|se trouve) à \d+|\d ?m(?:eter)? (?:v[oe][mn] .*)?(?:entfernt|(?:weit )?weg)|\d ?m larg(?!\p{L})/iu;
/** "Bis zur Decke", "deux faces", "beide Seiten", "2 couches" */
const EXTENT =
  /^\s*(?:bis (?:zu|unter|an)|jusqu|deri (?:n[ëe]|te)|(?:(?:auf|von|sur|nga) )?(?:(?:den|les|des|t[ëe]) )?(?:\p{L}+ |\d+ ?x? ?)?(?:beidseitig|faces?|couches?|c[ôo]t[ée]s|seiten|seitig|anstriche?|schicht(?:en)?|an[ëe]t?|duar)[\s.]*$)/iu;
/** "Fournitures comprises", "Lieferung und Montage", "tout fourni posé", but not "Anfahrt" alone */
const isIncluded = (text: string) => says("included", text) && INCLUDED.test(text);
const INCLUDED = new RegExp(
  `^(?:[\\s/]*(?:${form("included", "all", "joint", "with", "article")}|main d['’]œuvre|d[ée]placement|installation|[ée]vacuation|entsorgung|anfahrt|material|mat[ée]ri|transport)\\p{L}*)+[\\s.]*$`,
  "iu",
);
/** "Avant chaque arrivée de locataires" */
const EACH_TIME = /^\s*(?:avant|apr[èe]s|vor|nach|para|pas) (?:chaque|jede[mnrs]?|[çc]do)\s/iu;
/** "Farbe hellgrau", "couleur gris clair" */
const COLOUR =
  /^\s*(?:farb(?:e|ton)|couleur|teinte|ngjyr[aeë]n?) ?:? (?:\p{L}+[\s.]*){1,3}(?:(?:p[ëe]rve[çcq]|au(?:ss|ß)er|sauf) [^\d]*)?$/iu;
/** "Murs 65 m². Peinture blanche mate." */
const PAINT =
  /^\s*(?:peinture|anstrich|wandfarbe|lyerje)(?= \p{L})|(?<!\p{L})(?:(?:seiden)?matt?e?s?|satiné?e?s?|velours|gl[äa]nzend|brillante?s?)(?!\p{L})/giu;
/** "Einmal grundieren, zweimal streichen", "deux couches de peinture", "dy herë bojë" */
const COATS = new RegExp(
  `^\\s*(?:${COUNT}|${form("one")}|ein|zwei|drei)\\d* ?(?:x|mal|fois|her[ëe]|couches?|duar) (?:de |d['’]|me )?(?:grund|streich|lack|lasier|fond|sous-couche|appr[êe]t|peint|boj|lye)\\p{L}*[\\s.]*$`,
  "iu",
);
const PAINTED = /streichen|^Lackier/;
const OPEN = /d[ée]finir|choi[xs]|wahl|offen/iu;
/** "Un plant tous les 80 cm", "3 Pflanzen pro Meter", but not "12 € pro Meter" */
const SPACED =
  /^(?!.*€).*(?:(?<!\p{L})(?:tous les|alle|jede|[çc]do) [\d,.]+ ?c?m(?!\p{L}|²|2)|\d \p{L}+ (?:par|pro|je|p[ëe]r) (?:laufm|m[èe]tre|meter|met[ëe]r|m(?![\p{L}²2])))/iu;
/** "Fin de bail, 4.5 pièces" */
const FLAT = /^\s*\d[.,]5[ -](?:pi[èe]ces|zimmer(?:wohnung)?|dhoma)[\s.]*$/iu;
/** "Immeuble de 4 étages", "ein Haus mit 6 Wohnungen" */
const STOREYS = new RegExp(
  `^\\s*(?:${COUNT})\\d* (?:stockwerke|etagen|geschosse|parteien|[ée]tages|niveaux|kate)[\\s.]*$|^\\s*(?:${form("where", "one", "article")}\\s)*(?!\\p{L}*(?:rein|putz|nettoy|pastr))\\p{L}+ (?:de|à|sur|mit|me) (?:${COUNT})\\d* (?:[ée]tages?|niveaux|appartements|logements|etagen|stockwerk|geschoss|wohnung|parteien|kate?|banesa)\\p{L}*(?: (?:${form("where", "link")}) \\p{L}+)?[\\s.]*$`,
  "iu",
);
