// Whether somebody wants what a part of a message names, or only speaks of it.

import {
  asksForWork,
  isCleaning,
  isMaking,
  isRemoval,
  isToGo,
  isVerb,
} from "../../library/index.ts";
import { meant } from "../../library/meant.ts";
import { form, says, TALK } from "../../words/lexicon.ts";
import { cutPrice } from "../../words/prices.ts";
import { figuresIn } from "../../words/quantities.ts";
import { norm } from "../../words/text.ts";
import {
  besidesOften,
  hasFigure,
  hasMeasure,
  hasVerb,
  isDue,
  isRequest,
  isThing,
  namesDoing,
  namesOne,
  namesPlace,
  namesSide,
  naming,
  OFFER,
  removes,
  scoreOf,
  THING,
} from "../roles.ts";
import { isAside } from "./aside.ts";
import type { Part } from "./parts.ts";

/** A part of a sentence, with those around it */
export interface Said extends Part {
  before: Part | undefined;
  next: Part | undefined;
}

/** The most words of a work that nobody knows. What is longer is talk. */
const MOST_UNKNOWN = 4;

/** "Mon père ne peut plus s'occuper de son jardin", "sie kann sich nicht mehr um den Garten kümmern": why he writes */
export const NO_LONGER = new RegExp(
  [
    "(?:ne |n['’])(?:peu|pouv|arriv)\\p{L}+ plus (?:à )?(?:s['’]occuper d|entretenir |gérer )",
    "(?<!\\p{L})(?:kann|k[öo]nn|schaff)\\p{L}* .*nicht mehr (?:.* )?(?:kümmern|pflegen|schaffen)[\\s.]*$",
    "(?<!\\p{L})(?:nuk|s['’]) ?(?:mund\\p{L}*) m[ëeao] .*(?:kujdes|mir[ëe]mba)\\p{L}*",
  ].join("|"),
  "iu",
);

/** "Drei Absagen bekommen", "gern gibt es auch Kaffee", "Zeit, mich zu entscheiden" */
export const TOLD = new RegExp(
  [
    "(?<!\\p{L})(?:haben|hatten|habe?|hat|schon) (?:.* )?(?:ge(?:schrieben|schickt|sprochen|lesen|h[öo]rt|sehen)|bekommen|erhalten|\\p{Ll}+en lassen)[\\s.]*$",
    "(?<!\\p{L})gibt(?:['’]?s| es)(?: (?:nat[üu]rlich|auch|gern))*[\\s.]*$",
    // "Wir müssen es der Versicherung vorlegen"
    "(?<!\\p{L})(?:der|dem|unsere[rm]|meine[rm]) \\p{L}+ (?:vorlegen|vorzeigen|weiterleiten)[\\s.]*$",
    // "Soll besenrein sein"
    "^\\s*(?:(?:es|das|alles) )?soll\\p{L}* (?:\\p{Ll}+ ){1,2}sein[\\s.]*$",
    "(?<!\\p{L})(?:mich|uns) zu \\p{Ll}+en[\\s.]*$",
    // "Wir haben zwei Katzen, bitte Tür zu lassen", "merci de fermer la porte"
    "(?:t[üu]re?n?|tor|fenster) (?:bitte )?(?:immer )?(?:zu|auf|offen|geschlossen) ?(?:lassen|machen|halten)[\\s.]*$",
    "(?<!\\p{L})(?:fermer|ouvrir|laisser) (?:bien )?l[ae]s? (?:porte|portail|fen[êe]tre)s?(?: \\p{L}+)?[\\s.]*$|(?<!\\p{L})mbyll\\p{L}* (?:der|dritar)",
    // "Anfahrt über die Bergstrasse", "accès par la cour"
    "^\\s*(?:die |der |l['’])?(?:anfahrt|zufahrt|zugang|acc[èe]s) (?:ist|erfolgt|geht|se fait|est|[üu]ber|durch|von|via|par) ",
    // "Nous confirmons la pose pour le 3 mai"
    "^\\s*(?:(?:je|nous) (?:vous )?confirm|(?:wir|ich|hiermit) best[äa]tig)\\p{L}+ ",
    // "Liefern Sie die Spots?"
    "^\\s*(?:liefern|besorgen|bringen|stellen) (?:sie|ihr) (?:auch )?(?:die|das|den) \\p{L}+(?: mit)?[\\s.?]*$",
    // "Je fournis la peinture"
    "^\\s*(?:j['’]|(?:je|on|nous) )(?:fourni|apport)(?:s|t|ssons|e|ons) [^,]*$",
    NO_LONGER.source,
    // "Mein Mann kann das leider nicht mehr", "je n'arrive plus à le faire"
    "(?<!\\p{L})(?:kann|k[öo]nn|schaff)\\p{L}* (?:ich |wir )?(?:das|es) (?:\\p{L}+ ){0,3}nicht(?: mehr)?[\\s.]*$",
    "(?:ne |n['’])(?:peu|pouv|arriv)\\p{L}+ (?:plus|pas) (?:à )?(?:le |l['’]|ça )?(?:faire|ça)?(?: \\p{L}+-m[êe]mes?)?[\\s.]*$",
  ].join("|"),
  "iu",
);

/** "Wir bauen ein Haus mit 2 Etagen à 110 m²", "po renovojm banesën": what the works are for */
export const isProject = (text: string) =>
  PROJECT.test(text) ||
  (MOVING.test(text) && !isRequest(text) && !isCleaning(text)) ||
  (scoreOf(text) < THING && (HAS_PLACE.test(text) || (HOME.test(text) && !hasVerb(text))));
/** "Nous emménageons dans nos nouveaux bureaux (210 m², 2 WC)" */
const MOVING =
  /^\s*(?:(?:nous|on|je) (?:d[ée]|em)m[ée]nag\p{L}+ (?:dans|de|du|le|en|à|au|fin|bient[ôo]t|d[ée]but) |(?:wir|ich) (?:be)?ziehen? (?=.*(?:\p{L}*büros?|\p{L}*räume|\p{L}*wohnung|\p{L}*haus)(?!\p{L}))|(?:po )?(?:zhvendos|shp[ëe]rngul|transfero)\p{L}* (?:n[ëe]|nga) )/iu;
/** "Kam një lokal 60 m2 që dua me e bo kafiteri" */
const HAS_PLACE = new RegExp(`^\\s*(?:e )?(?:kam|kemi) (?:nj[ëe] )?${form("place")}`, "iu");
/** "Mietshaus 4 Stock", "banesa, 72 m2, e dua gati për qira", but not "Wohnung 72 m²" below a work */
const HOME = new RegExp(
  `^\\s*(?:${form("article")} )?${form("home")}\\p{L}*(?: (?=.*\\d)(?=.*\\p{L} \\p{L})| \\d+ (?:stock|etagen|[ée]tages|kat))`,
  "iu",
);
const PROJECT = new RegExp(
  `^\\s*(?:${[
    "(?:wir|ich) habe?n?(?=.*gebaut)",
    "(?:(?:nous|on) (?:avons|a)|j['’]ai) (?:construit|fait construire)",
    "(?:k[ao]m|kemi|kena) (?:bo|b[ëe]r[ëe]|nd[ëe]rtu\\p{L}*)",
    "(?:wir|ich) (?:bauen?|renovieren?|sanieren?)",
    "(?:je|nous|on) (?:constru|r[ée]nov)\\p{L}+",
    "po (?:i |e )?(?:nd[ëe]rto|renovo|rinovo)\\p{L}*",
  ].join("|")}) (?:\\p{L}+ ){0,2}${form("home")}`,
  "iu",
);

/** "Wir bauen um und brauchen …", "on rénove": why something is wanted */
export const isOccasion = (text: string) =>
  OCCASION.test(text) || (PROJECT.test(text) && !hasFigure(text));
const OCCASION = new RegExp(
  `^\\s*(?:${form("greeting")},? )?(?:${[
    "(?:wir|ich) (?:sind (?:gerade )?am )?(?:bauen?|renovieren?|sanieren?|modernisieren?|ziehen?)(?: (?:gerade|bald|jetzt|demnächst|derzeit|momentan|(?:im|ende|anfang|nächst\\p{L}+) \\p{L}+))*(?: (?:um|an|aus|neu|ein))?",
    "(?:je|nous|on) (?:r[ée]nov|d[ée]m[ée]nag|emm[ée]nag|refai(?!\\p{L}* (?:les?|la|une?)))\\p{L}*(?: (?:bientôt|actuellement|en ce moment))?",
    "(?:po |jemi duke )(?:[ei] )?(?:renovo|rinovo|nd[ëe]rto)\\p{L}*",
  ].join("|")})[\\s.]*$`,
  "iu",
);

/** "Das Angebot senden Sie bitte an die Verwaltung", but not "Angebot Treppenlift" */
export const isOfOffer = (text: string) =>
  ON_PAPER.test(text) &&
  !OFFER.test(text) &&
  scoreOf(text) < THING &&
  // In German, nothing else has a capital.
  (FOREIGN_PAPER.test(text) ||
    (text.match(/(?<=\S )\p{Lu}\p{L}+/gu) ?? []).every(
      (word) =>
        ON_PAPER.test(`${word}.`) ||
        TALK.has(norm(word)) ||
        OF_LETTER.some((list) => says(list, word)),
    ));
const FOREIGN_PAPER = /(?<!\p{L})(?:devis|facture|offre|ofert[ëa]|fatur[ëa])n?(?!\p{L})/iu;
const OF_LETTER = ["office", "letter", "time", "thanks"] as const;
const ON_PAPER =
  /(?<!\p{L})(?:(?:Angebot|Offerte|Kostenvoranschlag|Rechnung)(?!\p{L})|(?:devis|offre|facture|[Oo]fert[ëe]n?|[Ff]atur[ëe]n?) (?:est|sera|doit|à|au|par|avant|d[ée]taill|compar|n[ëe]|deri|t[ëe]|m[ae]|na)|(?:devis|offre|facture|ofert[ëe]n?|fatur[ëe]n?)[\s.?]*$)/u;

/** "Das alte Laminat raus und Eichenparkett rein" */
const GOES_IN = /^\s*(?:\p{Ll}+ )?\p{Lu}[\p{L}-]+ (?:rein|hin|drauf)[\s.]*$/u;

/** What is only named may be talk. */
export function isWanted(text: string, said: Said, isNext: boolean, isList: boolean): boolean {
  if (isProject(text)) return false;
  if (hasFigure(text)) {
    // "Me shtru plloqa ne teras 35 m2", "5 Teppiche reinigen"
    const isDone = (hasMeasure(text) || isCleaning(text)) && hasVerb(text) && !says("been", text);
    return scoreOf(text) > 0 || removes(text) || isDone || isOffered(text) || isLeftToDo(text);
  }
  if (isOfOffer(text) || TOLD.test(text) || isAside(text)) return false;
  if (asksForWork(text) || isToGo(text) || isToDo(text)) return true;
  const isKnown = scoreOf(text) >= THING;
  // "Für das Haus (4 Etagen, 12 Wohnungen) suchen wir …": what it is like makes a wish no talk.
  const core = says("asks", text) ? besidesOften(text.replace(/\([^()]*\)/g, " ")) : text;
  const named = naming(
    meant(isKnown ? core : core.replace(SEASON, "").replace(AMID, "").replace(WHERE, "")),
  );
  const isShort = named.length > 0 && named.length <= MOST_UNKNOWN;
  // "Eine Familie mit zwei Kindern und einem Hund"
  if (isShort && named.every(isTold)) return false;
  if ((says("fault", meant(text)) || isDue(text)) && (isKnown || isShort)) return true;
  // What a work costs that was named before is no other one.
  if (isKnown && !isNext && PRICE_OF.test(text)) return true;
  // "Choisir les couleurs ensemble", "die Möbel behalten": shown beside the work
  if (NO_TASK.test(text)) return false;
  // "Enlever les dalles et mettre du carrelage, emporter les déchets verts"
  if (
    isNext &&
    !says("office", text) &&
    TASK.test(text) &&
    ((MORE.test(text) && !says("anyhow", text)) || TASK.test(said.before?.text ?? ""))
  )
    return true;
  if (isKnown && GOES_IN.test(text)) return true;
  // "Élaguer le vieux noyer devant la maison"
  const isShortWish = isShort || named.filter((word) => !isWhere(word)).length <= MOST_UNKNOWN;
  if (isKnown)
    return (isShortWish && isRequest(text) && !says("office", text)) || isNamed(text, said, isList);
  // "…, ob Sie so etwas anbieten"
  if (ASKING.test(text) && !named.some(isThing)) return false;
  const isDone =
    says("task", text) ||
    named.some((word) => isMaking(word) || isRemoval(word)) ||
    (WE_WISH.test(text) && named.some(isStranger));
  // "Ein Angebot für Spülmaschine anschliessen"
  const thing = text.replace(OFFER, "");
  const isNamedDoing = thing !== text && naming(thing).some(isTask);
  const wish = isDone || isNamedDoing || namesOne(thing) ? thing : text;
  if (says("office", wish) || isState(text)) return false;
  // "Im Haus meiner Eltern soll ein Treppenlift eingebaut werden", "die alte Ölheizung soll raus"
  const things = named.filter((word) => !isVerb(word) && !isWhere(word));
  if (isDone && says("wish", text) && things.length > 0 && things.length < MOST_UNKNOWN)
    return true;
  if (!isShort) return false;
  // "Die Wohnung muss geräumt werden"
  const isOfPlace = named.some(namesPlace) && !named.some((word) => says("whole", word));
  if (isOfPlace && says("wish", text) && named.some(isVerb)) return true;
  if (wish !== text) return true;
  // "Me i montu do rafte"
  if (isDone && ME_DO.test(text) && named.some((word) => !isVerb(word))) return true;
  // "Beete hacken"
  const order = besidesOften(text).replace(THERE, "").replace(/\s+/g, " ");
  if (ORDER.test(order) && naming(order.replace(/\s\p{L}+[\s.]*$/u, "")).length > 0) return true;
  // "Treppe abschleifen"
  const hasObject = named.some((word) => isThing(word) || namesSide(word)) || ONE_TASK.test(text);
  if (hasObject && named.some(isVerb)) return true;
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

/** "Wir möchten an unserem Haus einen Wintergarten anbauen", whatever that is */
const WE_WISH =
  /(?<!\p{L})(?:m[öo]chten?|wollen|w[üu]rden? gern) .*(?<!\p{L})eine?n? (?:\p{Ll}+ )?\p{Lu}\p{L}+ \p{Ll}{4,}(?:en|ern|eln)(?: lassen)?[\s.]*$/u;
const isStranger = (word: string) =>
  !isVerb(word) && !namesPlace(word) && !OF_LETTER.some((list) => says(list, word));

/** "Rissanierung", but neither "Wohnung" nor "Versicherung" */
const isTask = (word: string) =>
  namesDoing(word) && !namesPlace(word) && !OF_LETTER.some((list) => says(list, word));

/** "J'ai un dressing à monter", "ragréage à prévoir" */
function isToDo(text: string): boolean {
  const verb = norm(TO_DO.exec(text)?.[1]);
  return verb === "prevoir" || isVerb(verb);
}

/** "Un terrain de 500 m² à débroussailler", "eine Wiese zum Mulchen", whatever that is. But "une maison à vendre" is none. */
const isLeftToDo = (text: string) =>
  LEFT_TO_DO.test(text) && scoreOf(text) < THING && naming(text).length > 1;

const NO_TASK = new RegExp(
  [
    "^\\s*(?:(?:et|puis|on|nous|je|veut|voulons|veux|voudrais?|aimerais) )*(?:choisir|discuter|parler|garder|laisse[rz]|vendre|envoye[rz]|demander|attendre|payer|expliquer|comparer|d[ée]cider|recevoir|donner|indiquer|dire|rappeler|confirmer|contacter|convenir)(?!\\p{L})",
    "\\s(?:behalten|verkaufen|mitbringen|zeigen|vorschlagen|empfehlen|besprechen|ausw[äa]hlen|aussuchen|vergleichen|abwarten|geben|nennen|mitteilen|sagen|vorlegen|vorzeigen|weiterleiten)[\\s.]*$",
    "(?<!\\p{L})me (?:(?:i|e|[ij]a) )?(?:zgjedh|bisedu|shit[uë]?|pagu|dor[ëe]?zu)\\p{L}*(?!\\p{L})",
  ].join("|"),
  "iu",
);

/** "Mettre des dalles", also behind "on voudrait" */
const TALKING =
  "avoir|être|savoir|faire|voir|prendre|passer|venir|aller|choisir|discuter|parler|laisser|garder|fermer|ouvrir|vendre|acheter|conna[iî]tre|envoyer|fixer|demander|attendre|payer|r[ée]gler|montrer|expliquer|comparer|d[ée]cider|recevoir|donner|rappeler|confirmer|contacter|convenir";
const TASK = new RegExp(
  `^(?:.*(?:voudr|aimer|souhait|faudrai|faut|dois|doit|pouvez|pourriez|pouvoir|merci d)\\p{L}*\\S* )?\\s*(?:(?:et |de |aussi |puis )*)(?!${TALKING})\\p{Ll}{2,}(?<!(?<!f)i)(?:er|ir|dre|ttre) (?:les?|la|des|du|une?|nos|notre|mon|ma|mes|\\d+) \\p{L}`,
  "iu",
);

const LEFT_TO_DO = new RegExp(
  [
    `(?<=(?<!\\p{L})(?:une?|des|nos|notre|\\d+) [^,]*\\p{L}{3}[^,]*)(?<!(?:plus|pas|encore)) à (?!${TALKING}|louer|assurer|nourrir|habiter|vivre|manger|coucher|partir|finir|terminer|r[ée]nover)\\p{Ll}{4,}(?:er|ir|re)(?!\\p{L})`,
    "(?<=\\p{L}{3}[^,]*) zum (?!Wohn|Ess|Schlaf|Arbeit|Verkauf|Vermiet|Verschenk|Abhol|Leb)\\p{Lu}\\p{L}{3,}(?:en|ern|eln)[\\s.]*$",
    "(?<=\\p{L}{3}[^,]*) p[ëe]r me (?:[eiu] )?(?!jet|ban|fjet|ndej|shit|hap|lësh|lesh)\\p{L}{4,}",
  ].join("|"),
  "u",
);

/** "Die Rosen schneiden", whatever it is done to */
const ONE_TASK =
  /^\s*(?:(?:[Bb]itte|[Dd]ann|noch|auch|[Dd]ie|[Dd]en|[Dd]as|[Uu]nsere?n?|[Aa]lle) )*\p{Lu}\p{L}+ \p{Ll}+[\s.]*$/u;

/** "Ein Angebot für 2 Hochbeete", whatever that is */
const isOffered = (text: string) => OFFER.test(text) && naming(text.replace(OFFER, "")).length > 0;

const ORDER = /^\s*(?:\p{Lu}[\p{L}-]+ ){1,2}\p{Ll}{4,}(?:en|ern|eln)[\s.]*$/u;

/** "Den Dunstabzug im Restaurant reinigen" */
const THERE = new RegExp(
  `\\s${form("where")}\\s(?:${form("article")}\\s)?\\p{L}+(?=\\s+\\p{Ll}+(?:en|ern|eln)[\\s.]*$)`,
  "iu",
);

const isWhere = (word: string) =>
  namesPlace(word) ||
  word === "lassen" ||
  (["wet", "around", "kin"] as const).some((list) => says(list, word));

export const ME_DO = /(?<!\p{L})me (?:(?:i|e|u|m[aiu]|na|ia) )+\p{L}{2}/iu;

/** "Brauche wallbox in der garage", as people write in chats */
const isOrdered = (text: string) =>
  naming(ORDERED.exec(text)?.[1]).some((word) => !isVerb(word) && !isTold(word));
const ORDERED =
  /(?<!\p{L})(?:(?:brauch|ben[öo]tig)\p{L}*|besoin (?:de |d['’])|na duhe[tn]) (?:neue[nrs]? )?(\p{L}{4,})/iu;
const isTold = (word: string) => says("people", word) || says("time", word);

/** "Dusche, WC und Lavabo": each a thing of its own, but not in "Fliesen in Bad und WC". */
function isNamed(text: string, { before, next }: Said, isList: boolean): boolean {
  if (isList || [MORE, ADDED, WITH_ONE].some((sign) => sign.test(text))) return true;
  if (namesOne(text) || says("new", text) || says("asks", text) || SERVICED.test(text)) return true;
  // "Les vitres une fois par trimestre"
  const once = besidesOften(text);
  if (once !== text && !/\d/.test(once) && !isState(text) && !SOMEONE.test(text)) return true;
  // "Endreinigung einer Wohnung."
  if (!before && !next) return OFFER.test(text) || (TO_BE_DONE.test(text) && !isState(text));
  if (next && figuresIn(next.text)[0]?.kind === "count") return true;
  const [thing = "", ...others] = naming(
    [WHERE, WITH, OWNER].reduce((said, more) => said.replace(more, ""), text),
  );
  return others.length === 0 && isThing(thing);
}
/** "Entretien annuel de la chaudière" */
const SERVICED =
  /^\s*(?:l['’]|une? )?(?:entretien|r[ée]vision|contr[ôo]le|d[ée]pannage|wartung|kontrolle|servisim\p{L}*)(?: \p{L}+)? (?:de |du |des |d['’]|der |des |i |e )/iu;
const TO_BE_DONE = new RegExp(
  `^\\s*(?:${form("article")}\\s)?\\p{L}{4,}(?:age|ement|tion|ung|imi?)(?!\\p{L})`,
  "iu",
);
/** "Der Hauswart kommt einmal pro Woche" */
const SOMEONE = new RegExp(
  `(?<!\\p{L})(?:kommt|vient|vjen)(?!\\p{L})|^\\s*(?:${form("article")}\\s)?${form("tradesman", "people", "kin")}`,
  "iu",
);
/** "Was kostet der m² Parkett?" */
const PRICE_OF =
  /(?<!\p{L})(?:was|wie ?viel) kost|combien (?:co[uû]te|vaut|pour)|sa (?:kusht|[oeë]sht[eë]? m|del|b[oë]n)/iu;
/** "Edhe interneti ne 4 dhoma" */
export const MORE = new RegExp(`^\\s*${form("joint", "also")}\\s`, "iu");
/** "Regenrinne dazu" */
const ADDED = /\s(?:dazu|zus[äa]tzlich|en plus)[\s.]*$/iu;
/** "Wann könnten Sie anfangen?" */
const ASKING =
  /^\s*(?:und )?(?:(?:können|dürfen|müssen|bekommen) wir|(?:(?:bis|ab|seit|für) )?wann|wer|wie|was|wo|ob|welche[nrs]?|(?:(?:d['’]ici|pour|(?:à )?partir de|jusqu['’]à) )?quand|comment|quel(?:le)?s?|o[ùu]|(?:(?:deri|prej|nga) )?kur|si|[çc]far[ëe])(?!\p{L})/iu;
/** "Könnten Sie im März die Gräber pflegen?" */
const SEASON =
  /\s(?:im|en|au|n[ëe]) (?:j[aä]n|feb|f[ée]v|m[aä]r|a[pv]r|ma[ij]|jui?n|juil|jul|aug|ao[uû]t|sep|o[ck]t|nov|de[zc]|d[ée]c|fr[üu]h|sommer|herbst|winter|printemps|automne|hiver|pranver|ver[eë]|vjesht|dim[eë]r)\p{L}*/giu;
/** "Wir möchten an unserem Haus einen Wintergarten anbauen": behind the place stands what is wanted. */
const AMID = new RegExp(
  `\\s${form("where")}\\s(?:(?:\\p{L}+\\s)?\\p{L}+(?=\\s(?:eine?n?|das|die|den)\\s)|(?:\\p{L}+\\s){0,3}?\\p{L}+(?=\\s(?:une?|nj[ëe])\\s))`,
  "iu",
);
export const WHERE = new RegExp(`\\s${form("where")}\\s.*$`, "iu");
export const WITH_ONE = new RegExp(`^\\s*${form("with")} (?:${form("one")}|einer)\\s`, "iu");
/** "La porte du garage", "tabllon e rrymës" */
const OWNER =
  / (?:du |de la |des (?!deux)|de l['’]|(?:[ei]|t[ëe]|s[ëe]) (?=\p{L}+(?:[ëe]s|it|ut|ve)(?!\p{L}))).*/iu;
export const WITH = new RegExp(` ${form("with")} .*`, "iu");

// ---- Talk ----

/** Who uses one of them wants something. */
const WISHES = ["wish", "asks", "need", "repair", "fault", "worn"] as const;

/** "Wir hatten telefoniert", "ma fille quitte son studio", "die Treppe ist schmal", but not "die Tür ist kaputt" */
export function isState(text: string): boolean {
  const said = meant(text);
  if (OFFICE.test(text) || TOLD.test(text) || isAside(text)) return true;
  if (isDue(text) || isLeftToDo(text) || WISHES.some((list) => says(list, said))) return false;
  if (SOMEBODY.test(text)) return true;
  // "Der Backofen ist leider ziemlich schlimm"
  const [, thing] = ALAS.exec(text) ?? [];
  if (naming(thing).some((word) => !isWhere(word) && !isTold(word))) return false;
  const isOpen = (["new", "taken", "also"] as const).some((list) => says(list, said));
  return (says("been", text) || TELLING.test(text)) && !isOpen && !BROKEN.test(text);
}

/**
 * "Das Haus hat 145 m²", "die Heizung ist von 1998", "on a une cheminée": whoever only tells how a thing is, how large or
 * how old, orders nothing. "Wir haben 9 Fenster" may be what is to be done.
 */
export function isStatement(text: string): boolean {
  // "Wir haben ein Problem im Bad": which one, that follows.
  const said = meant(naming(text).some(isThing) ? text : text.replace(PROBLEM, " "));
  const isOrder =
    WISHES.some((list) => says(list, said)) ||
    (["new", "taken", "whole", "bought"] as const).some((list) => says(list, said)) ||
    (says("one", text) && STILL.test(text)) ||
    (says("old", said) && !hasFigure(text) && !DATED.test(text)) ||
    ((BROKEN.test(text) || DAMAGE.test(text)) && naming(text).some(isThing)) ||
    HAS_PESTS.test(text) ||
    TO_DO.test(text) ||
    hasVerb(text);
  const isCounted =
    says("amounts", text) ||
    figuresIn(text).some(({ kind, unit }) => kind === "count" || unit === "Stk");
  // "Tache d'environ 2 m² au plafond"
  if (isStain(text) && !isOrder) return true;
  // "Un dressing sur mesure" measures nothing.
  return (
    STATING.test(text.replace(/sur mesures?/giu, "")) &&
    !isOrder &&
    !isCounted &&
    cutPrice(text).price === null
  );
}
/** How large it is, nobody pays for. */
export const isStain = (text: string) => STAIN.test(text);
const STAIN =
  /^\s*(?:(?:eine?n?|une?|la|des|nj[ëe]|kemi|il y a|on a|wir haben|es hat) |j['’]ai )*(?:\p{L}*flecke?n?|t[aâ]ches?|auréoles?|njoll\p{L}*)(?!\p{L})/iu;
/** "Es hat noch einen Heizkörper im Flur" */
export const STILL = /(?<!\p{L})(?:noch|encore|aussi|ende|edhe)(?!\p{L})/iu;
const PROBLEM = /(?<!\p{L})probl[eè]m\p{L}*/giu;
/** Whoever has them wants to be rid of them. */
export const PESTS =
  "(?<!\\p{L})(?:wespen|hornissen|ameisen|marder|ratten|m[äa]use(?!\\p{L})|gu[êe]pes?|frelons?|fourmis|souris|rats(?!\\p{L})|gr[ëe]r[ëe]z|buburrec|milingon|minj(?!\\p{L}))";
const HAS_PESTS = new RegExp(PESTS, "iu");
/** "Die Fugen sind schwarz", "l'électricité n'est plus aux normes" */
const DAMAGE =
  /schäden|schaden|d[ée]g[âa]t|(?<!\p{L})(?:loch|löcher|leck|beulen?|trous?|vrim[aëe]?)(?!\p{L})|(?<!\p{L})(?:schwarz|noire?s?|(?:plus|pas) aux normes)(?!\p{L})/iu;
const DATED = /(?<!\p{L})(?:von|aus|de|prej|nga) (?:19|20)\d\d(?!\d)/iu;
/** "Un cerisier à élaguer" */
const TO_DO = /(?<!\p{L})à (\p{L}{2,}(?:er|ir|re))(?!\p{L})/iu;
const STATING = new RegExp(
  `(?<!\\p{L})(?:${[
    "ist|isch|sind|hat|hab|habe|haben|händ|hend|misst|messen|beträgt|betragen|umfasst|stammt|liegt|steht",
    "(?<!si ce n['’])est|sont|(?:on|elle|il|y) a|avons|fait|font|mesure|mesurent|date|j['’]ai",
    "[ëe]sht[ëe]|[ao]sht|jan[ëe]?|ka|kan[ëe]?|kemi|kam",
  ].join("|")})(?!\\p{L})`,
  "iu",
);

const ALAS =
  /^(.*)(?<!\p{L})(?:ist|sind|isch|est|sont|[ëe]sht[ëe]|[ao]sht|jan[ëe]) (?:\p{L}+ )?(?:leider|malheureusement|h[ée]las|fatkeq[ëe]sisht|mjerisht)(?!\p{L})/iu;

/** "Unser Sohn ist ausgezogen", "ma belle-mère sera là", "ich bin die neue Hauswartin" */
const SOMEBODY = new RegExp(
  [
    `^\\s*(?:\\p{L}+[-'’ ]){0,2}${form("kin", "people", "tradesman")}\\p{L}* \\p{Ll}`,
    "(?<!\\p{L})(?:bin|suis|jam) ",
  ].join("|"),
  "iu",
);

/** "Schicken Sie die Rechnung bitte an die Allianz" */
const OFFICE =
  /^\s*(?:bitte )?(?:schick|send|schreib|sprech|lass|denk|beacht|ber[üu]cksichtig|nenn|sag|teil|geb|gib|ruf|meld|klingel|l[äa]ut|envoy|appel|sonn|contact)(?:en|e|et|t|ez|n)?[ -](?:sie|uns|mich|ihr|euch|nous|moi|la|le|deux)(?!\p{L})/iu;

const TELLING = new RegExp(
  [
    "(?<![\\p{L}-]|chez )(?:(?:wir|ich|mir|je|nous|on|kemi|kena|kam|jemi)\\s|j['’])",
    "^\\s*(?:(?:und|aber|denn|weil|et|mais|car|dhe|edhe|se) )?(?:es|er|sie|ils?|elles?)\\s(?!s['’]agit|y a)",
    // "Unser Hund bellt", "ma fille quitte"
    "^\\s*(?:mein|unser|m[ao]n?|notre)\\p{L}* \\p{L}+ \\p{Ll}+[te]\\s",
    // "Po dal prej banesës"
    "^\\s*(?:po )?(?:dal|dalim|l[ëe]shoj\\p{L}*|dor[ëe]zoj\\p{L}*)\\s",
    // "L'assurance a accepté", "la clé sera chez moi"
    "(?<!\\p{L})(?:a|ont) (?:\\p{L}+ )?\\p{L}{2,}(?:é|is|u|it)(?!\\p{L})|(?<!\\p{L})(?:sera|seront|aura|auront) (?!à )",
    // "Nach der Räumung"
    "^\\s*(?:nach|vor|bis|seit|apr[èe]s|avant|dès|depuis|suite|pas|para|deri)\\s",
    // "Die Platten liefert der Eigentümer"
    "\\s\\p{Ll}{3,}t (?:der|unser|mein|jemand)\\p{L}*(?!\\p{L})",
  ].join("|"),
  "iu",
);

/** "Ist verbogen", "est tordue": who tells what became of a thing wants it mended. */
const BROKEN =
  /(?<!\p{L})(?:ist|sind) (?:der|die|das|ein|eine) \p{L}+ \p{L}*(?:ge|ver|zer)\p{L}{2,}(?:t|en)(?!\p{L})|(?<!\p{L})(?:ist|sind|est|sont|osht|[ëe]sht[ëe]) (?:\p{L}+ )?(?:\p{L}*(?:ge|ver|zer)\p{L}{2,}(?:t|en)|\p{L}{3,}(?:ée?|ue)s?|[ei] \p{L}+u[rm])(?!\p{L})/iu;
