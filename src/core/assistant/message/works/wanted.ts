// Whether somebody wants what a part of a message names, or only speaks of it.

import { isCleaning, isMaking, isRemoval, isToGo, isVerb } from "../../library/index.ts";
import { meant } from "../../library/meant.ts";
import { form, says, TALK } from "../../words/lexicon.ts";
import { figuresIn } from "../../words/quantities.ts";
import { asksForWork } from "../../words/services.ts";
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
import { isProject } from "./occasions.ts";
import { anyOf } from "./patterns.ts";
import { isState, isTold, isWhere, TOLD } from "./statements.ts";
import { isLeftToDo, isToDo, TALKING } from "./toDo.ts";
import type { Part } from "./types.ts";

/** A part of a sentence, with those around it */
export interface Said extends Part {
  before: Part | undefined;
  next: Part | undefined;
}

/** The most words of a work that nobody knows. What is longer is talk. */
const MOST_UNKNOWN = 4;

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
  /(?<!\p{L})(?:(?:(?:\p{Lu}\p{Ll}+)?(?:[Aa]ngebot|[Oo]fferte)|Kostenvoranschlag|Rechnung)(?!\p{L})|(?:devis|offre|facture|[Oo]fert[ëe]n?|[Ff]atur[ëe]n?) (?:est|sera|doit|à|au|par|avant|d[ée]taill|compar|n[ëe]|deri|t[ëe]|m[ae]|na)|(?:devis|offre|facture|ofert[ëe]n?|fatur[ëe]n?)[\s.?]*$)/u;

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
  // "Den Balkon neu machen", but of a bathroom the works follow.
  if (isShort && says("task", text) && says("new", text) && !says("wet", text)) return true;
  // "Im Haus meiner Eltern soll ein Treppenlift eingebaut werden", "die alte Ölheizung soll raus"
  const things = named.filter((word) => !isVerb(word) && !isWhere(word));
  if (isDone && says("wish", text) && things.length > 0 && things.length < MOST_UNKNOWN)
    return true;
  if (!isShort) return false;
  // "Die Wohnung muss geräumt werden"
  const isOfPlace = named.some(namesPlace) && !named.some((word) => says("whole", word));
  if (isOfPlace && says("wish", text) && named.some(isVerb)) return true;
  if (wish !== text) return true;
  // "Beete hacken"
  const order = besidesOften(text).replace(THERE, "").replace(/\s+/g, " ");
  if (ORDER.test(order) && naming(order.replace(/\s\p{L}+[\s.]*$/u, "")).length > 0) return true;
  // "Treppe abschleifen"
  const hasObject =
    [ONE_TASK, FRENCH_TASK].some((task) => task.test(text)) ||
    named.some((word) => isThing(word) || namesSide(word));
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

const NO_TASK = anyOf(
  "^\\s*(?:(?:(?:pouvez|pourriez)-vous|et|puis|on|nous|je|me|veut|voulons|veux|voudrais?|aimerais) )*(?:choisir|discuter|parler|garder|laisse[rz]|vendre|envoye[rz]|demander|attendre|payer|expliquer|comparer|d[ée]cider|recevoir|donner|indiquer|dire|rappeler|confirmer|contacter|convenir)(?!\\p{L})",
  "\\s(?:behalten|verkaufen|mitbringen|zeigen|vorschlagen|empfehlen|besprechen|ausw[äa]hlen|aussuchen|vergleichen|abwarten|geben|nennen|mitteilen|sagen|vorlegen|vorzeigen|weiterleiten)[\\s.]*$",
  "(?<!\\p{L})me (?:(?:i|e|[ij]a) )?(?:zgjedh|bisedu|shit[uë]?|pagu|dor[ëe]?zu)\\p{L}*(?!\\p{L})",
);
/** "Mettre des dalles", also behind "on voudrait" */
const TASK = new RegExp(
  `^(?:.*(?:voudr|aimer|souhait|faudrai|faut|dois|doit|pouvez|pourriez|pouvoir|merci d)\\p{L}*\\S* )?\\s*(?:(?:et |de |aussi |puis )*)(?!${TALKING})\\p{Ll}{2,}(?<!(?<!f)i)(?:er|ir|dre|ttre) (?:les?|la|des|du|une?|nos|notre|mon|ma|mes|\\d+) \\p{L}`,
  "iu",
);

/** "Die Rosen schneiden", whatever it is done to */
const ONE_TASK =
  /^\s*(?:(?:[Bb]itte|[Dd]ann|noch|auch|[Dd]ie|[Dd]en|[Dd]as|[Uu]nsere?n?|[Aa]lle) )*\p{Lu}\p{L}+ \p{Ll}+[\s.]*$/u;

/** "Brancher le lave-vaisselle" */
const FRENCH_TASK =
  /^\s*\p{L}{2,}(?:er|ir|dre|ttre) (?:(?:les?|la|une?) |l['’])[\p{L}-]{3,}[\s.]*$/u;

/** "Ein Angebot für 2 Hochbeete", whatever that is */
const isOffered = (text: string) => OFFER.test(text) && naming(text.replace(OFFER, "")).length > 0;

const ORDER = /^\s*(?:\p{Lu}[\p{L}-]+ ){1,2}\p{Ll}{4,}(?:en|ern|eln)[\s.]*$/u;

/** "Den Dunstabzug im Restaurant reinigen" */
const THERE = new RegExp(
  `\\s${form("where")}\\s(?:${form("article")}\\s)?\\p{L}+(?=\\s+\\p{Ll}+(?:en|ern|eln)[\\s.]*$)`,
  "iu",
);

export const ME_DO = /(?<!\p{L})me (?:(?:i|e|u|m[aiu]|na|ia) )+\p{L}{2}/iu;

/** "Brauche wallbox in der garage", as people write in chats */
const isOrdered = (text: string) =>
  naming(ORDERED.exec(text)?.[1]).some((word) => !isVerb(word) && !isTold(word));
const ORDERED =
  /(?<!\p{L})(?:(?:brauch|ben[öo]tig)\p{L}*|besoin (?:de |d['’])|na duhe[tn]) (?:neue[nrs]? )?(\p{L}{4,})/iu;

/** "Dusche, WC und Lavabo": each a thing of its own, but not in "Fliesen in Bad und WC". */
function isNamed(text: string, { before, next }: Said, isList: boolean): boolean {
  if (isList || [MORE, ADDED, WITH_ONE].some((sign) => sign.test(text))) return true;
  if (namesOne(text) || says("new", text) || says("asks", text) || SERVICED.test(text)) return true;
  // "Les vitres une fois par trimestre"
  const once = besidesOften(text);
  if (once !== text && !/\d/.test(once) && !isState(text) && !SOMEONE.test(text)) return true;
  // "Endreinigung einer Wohnung."
  if (!before && !next) return OFFER.test(text) || (TO_BE_DONE.test(meant(text)) && !isState(text));
  if (next && figuresIn(next.text)[0]?.kind === "count") return true;
  // "La mise à la terre de la maison"
  return [text, meant(text)].some(isOneThing);
}
function isOneThing(text: string): boolean {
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
  / (?:du |de la |des (?!deux)|de l['’]|(?:[ei]|t[ëe]|s[ëe]) (?=\p{L}+(?:[ëe]s|s[ëe]|it|ut|ve)(?!\p{L}))).*/iu;
export const WITH = new RegExp(` ${form("with")} .*`, "iu");
