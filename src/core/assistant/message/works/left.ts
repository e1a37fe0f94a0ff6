// What a customer wrote and no position says: it is shown to the user, who knows what was meant.

import { isCleaning, isVerb } from "../../library/index.ts";
import { meant } from "../../library/meant.ts";
import { form, says } from "../../words/lexicon.ts";
import { COUNT, figuresIn } from "../../words/quantities.ts";
import { norm, words } from "../../words/text.ts";
import {
  besidesOften,
  hasMeasure,
  hasVerb,
  isHome,
  isOfTalk,
  isPlace,
  isSameThing,
  isSurface,
  isThing,
  loneFigure,
  measureIn,
  namesPlace,
  namesSurface,
  naming,
  OFFER,
  oftenIn,
  plainRooms,
  removes,
  serviceIn,
  withoutFigure,
} from "../roles.ts";
import { isPostBox } from "../sender/address.ts";
import type { Contact } from "../sender/contact.ts";
import { isKnownTown } from "../sender/towns.ts";
import { isPartOfIt, isRemedy } from "./faults.ts";
import { anyOf } from "./patterns.ts";
import { renews } from "./replaced.ts";
import { isOnlyRepair } from "./settled.ts";
import { isStain, isState, PESTS, STILL } from "./statements.ts";
import { AFTERWARDS, ON_BOTH } from "./taken/verb.ts";
import type { Heard } from "./types.ts";
import { isOfOffer } from "./wanted.ts";
import { isNewFloor } from "./wholes.ts";

/** "Repeindre le magasin", told by "peindre les murs" */
const AGAIN = /^re(?=pein|pos|fai)/;

/** "Trocknung 2 Wochen", "tharje me makina 2 javë" */
const LASTS = `(?:\\d+|${COUNT}) ${form("time")}`;
const DURATION = new RegExp(`\\s${LASTS}\\p{L}*`, "giu");

const THEN = /(?<!\p{L})(?:danach|nachher|dann|puis|ensuite|pastaj|mandej)(?!\p{L})/iu;

/** "Die alten nehmen Sie bitte mit" */
const isToGo = (text: string) => removes(text) || says("taken", text) || TAKEN.test(text);
const TAKEN =
  /(?<!\p{L})(?:entsorg|abtransport|[ée]vacu)|(?<!\p{L})nehm\p{L}+\s.*(?<!\p{L})mit[\s.!]*$/iu;

/** "Wann könnten Sie anfangen?" */
const ASKING =
  /^\s*(?:und |et |dhe )?(?:(?:(?:bis|ab|seit|für) )?wann|wie|was|wo|ob|(?:(?:d['’]ici|pour|(?:à )?partir de|jusqu['’]à) )?quand|quel|combien|comment|o[ùu]|(?:(?:deri|prej|nga) )?kur|si(?! possible| besoin)|sa)(?!\p{L})/iu;

/** "Können Sie auch beim Umzug helfen?", "Umzug und Endreinigung", but "der Umzug ist am 31. März" only tells when. */
const isMoveToo = (text: string) => says("moving", text) && (HELP.test(text) || ALONE.test(text));
const HELP = /(?<!\p{L})(?:h[äae]lf|hilf|aide|ndihm)/iu;
const ALONE = /^\s*(?:unseren? |notre )?\p{L}+[\s.]*$/iu;

/** "Der Abfluss in der Küche gluckert": what a thing does that nobody knows the word for */
const DOES =
  /^\s*(?:[Dd]er|[Dd]ie|[Dd]as|[Uu]nsere?|[Mm]eine?) \p{Lu}\p{L}+ (?:.* )?\p{Ll}{3,}(?:t|en)[\s.]*$/u;

const BEING =
  "(?<!\\p{L}|nuk )(?:ist|isch|sind|wurden?|est|sont|(?:a|ont) été|[ëe]sht[ëe]|[ao]sht|jan[ëe]?) (?:(?:auch|leider|ziemlich|sehr|total|so|ganz|zu|etwas|aussi|tr[èe]s|assez|trop|un peu|shum[ëe]) )*";
const SHAPE =
  "(?:schmal|eng|breit|gro(?:ss|ß)|klein|hoch|frei|offen|leer|neu|gut|schön|hell|[ée]troit|large|grand|petit|haut|libre|ouvert|vide|neu[fv]|bon|beau|belle)e?s?(?!\\p{L})";
const IS = new RegExp(`${BEING}(?!${SHAPE})\\p{L}+[\\s.]*$`, "iu");
/** "Außerdem ist ein Heizkörper kalt": German puts its verb before what it tells of. */
const BESIDES =
  "^\\s*(?:au(?:ss|ß)erdem|zudem|dazu|[üu]brigens|leider|auch|weiterhin|seit \\p{L}+|momentan|derzeit|aktuell|neuerdings) (?:ist|isch|sind|wird|werden|bleib\\p{L}*) ";
/** "Die Treppe ist schmal", "Gerüst haben wir" */
const PLAIN = new RegExp(
  `${BEING}${SHAPE}|${BESIDES}.*(?<!\\p{L})${SHAPE}[\\s.]*$|(?:en|in) (?:(?:assez|tr[èe]s|plut[ôo]t|recht|sehr|ganz) )*(?:bon [ée]tat|gutem zustand)|(?<!\\p{L})(?:haben wir|hab(?:e)? ich|[ei] (?:kemi|kam))[\\s.]*$`,
  "iu",
);

/** "Die Dachrinne", "les stores", "prizat": of what a sentence tells */
const SUBJECT = new RegExp(
  `(?:${BESIDES}(?:auch |noch )?(?:eine? )?|^\\s*(?:(?:und|et|e?dhe) )?)(?:(?:der|die|das|den|unsere?n?|meine?n?|les?|la|nos|notre|mes|m[ao]n) |l['’])?(\\p{L}[\\p{L}-]{3,}) `,
  "iu",
);

const BY_KIN = new RegExp(
  `^\\s*(?:\\p{L}{2,7} )?(?:${form("kin")}|kinder|enfants|femme|[ée]pouse|fille|parents|eltern|grua|f[ëe]mij)\\p{L}* `,
  "iu",
);

/** "Malervlies wäre mir wichtig", "ma femme veut aussi un débroussaillage" */
const MATTERS = anyOf(
  "^(?!\\s*(?:es|das|ist|recht|sehr|ziemlich) ).*(?<!\\p{L}|nicht (?:so )?)(?:wichtig|n[öo]tig|dringend|f[äa]llig)[\\s.!]*$",
  "^(?!\\s*(?:il|ce|c['’]est|est|assez|tr[èe]s|plut[ôo]t) ).*(?<!\\p{L}|pas (?:tr[èe]s )?)(?:importante?s?|urgente?s?|n[ée]cessaires?|à c(?:œ|oe)ur)[\\s.!]*$",
  "^\\s*mos (?:[ei] )?harro\\p{L}* ",
  "^(?!\\s*(?:[ëe]sht[ëe]|osht|shum[ëe]) ).*(?<!\\p{L}|nuk [ëe]sht[ëe] )(?:(?:e|i|t[ëe]) (?:r[ëe]nd[ëe]sish|nevoj|domosdo)\\p{L}+|urgjent\\p{L}*)[\\s.!]*$",
  // But "il reste du parquet"
  "^\\s*(?:il (?:(?:nous|me) )?)?reste(?:nt|ra|rait)? (?:(?:aussi|encore) )?(?:(?:les?|la) |l['’])(?!(?:m[êe]me|place|question) )",
  `^\\s*(?:\\p{L}{2,7} )?(?:frau|mann|grua|gruaja|burri|femme|mari) (?:will|m[öo]chte|h[äa]tte|w[üu]nscht|veut|voudrait|aimerait|don|do|dojke) `,
);

/** "Den Abfluss kriegt mein Mann nicht frei", "on n'arrive pas à ouvrir le velux" */
const FAILED =
  /(?<!\p{L})(?:krieg|bekomm|bring|schaff)\p{L}* .*(?<!\p{L})nicht |(?:ne |n['’])arriv\p{L}+ (?:pas|plus) à /iu;

/** "Der Schuppen hat ein Loch im Dach", "il y a de l'eau dans la cave", "on a un souci avec la marquise" */
const AILING = anyOf(
  PESTS,
  "(?<!\\p{L})(?:hat|haben|a|ont|ka|kan[ëe]) (?:(?:eine?n?|une?|des|nj[ëe]|ni) )?(?:\\p{Ll}+ )?(?:loch|l[öo]cher|risse?|beulen?|dellen?|leck|trous?|fissures?|fuites?|vrim\\p{L}*|plasaritj\\p{L}*)(?!\\p{L})",
  "(?<!\\p{L})(?:ist|sind) (?:eine? |\\d+ )?\\p{Lu}\\p{L}+ (?:lose|locker|ab|gebrochen|gesprungen|verfault|morsch)[\\s.]*$",
  // "Das Schild darüber ist voll Taubendreck"
  "(?<!\\p{L})(?:ist|sind) (?:\\p{Ll}+ )?voll(?:er)? (?:mit |von )?\\p{L}",
  "(?<!\\p{L})(?:est|sont) (?:\\p{Ll}+ )?(?:couvert|plein|rempli)e?s? d",
  "(?<!\\p{L})(?:[ëe]sht[ëe]|jan[ëe]) (?:\\p{Ll}+ )?(?:plot|mbuluar) (?:me )?\\p{L}",
  "^\\s*es (?:riecht|stinkt|zieht) ",
  "(?:il y a|ka) (?:(?:de l['’]|de la |du |plot |shum[ëe] ))?(?:eau|humidit[ée]|moisissures?|uj[ëei]?|lag[ëe]shti\\p{L}*|myk\\p{L}*)(?: |[\\s.]*$)",
  "(?<!\\p{L})(?:l['’]eau est|das wasser ist|uji [ëeao]sht[ëe]?) (?!ferm|coup|abgest|zu|mbyll)",
  "(?<!\\p{L})(?:soucis?|ennuis?) avec ",
  // "Dann wäre da noch die Sache mit dem Vordach"
  "(?<!\\p{L})sache mit (?:de[mnr]|unse\\p{L}+) ",
  "(?<!\\p{L})denk\\p{L}+ (?:sie |ihr )?(?:(?:bitte|auch|noch) )*an (?:das|die|den|unser\\p{L}*) ",
  "(?<!\\p{L})(?:à voir sur place|vor ort (?:anschauen|ansehen))",
);
/** "Was würde ein Vordach kosten?", "quel serait le prix d'une marquise ?" */
const PRICE_OF = new RegExp(
  `(?:kost|teuer|prix|co[ûu]t|kusht|[çc]mim).*(?<!\\p{L})${form("one")} |(?<!\\p{L})${form("one")} .*(?:kosten|teuer)`,
  "iu",
);

/** "Wir interessieren uns für eine Pergola", "on rêve d'une véranda" */
const DREAMT = /(?<!\p{L})(?:interessier|tr[äa]um|int[ée]ress|r[êe]v|interesoh|[ëe]nd[ëe]rr)/iu;

const OF_ONE = /(?<!\p{L})von einer \p{Lu}/u;
/** "Est-ce qu'on pourrait mettre une grille au soupirail ?" */
const COULD_ONE = /^\s*est-ce (?:qu['’]on|que (?:l['’]on|vous)) (?:peut|pouvez|pourr\p{L}+) /iu;

/** "Bei der Haustür bin ich nicht sicher", "pour les volets je ne sais pas encore", "për derën nuk e di sa është" */
const UNSURE =
  /(?<!\p{L})(?:(?:nicht|noch nicht|un) ?(?:ganz )?(?:sicher|entschieden|schl[üu]ssig)|wei(?:ss|ß) (?:.* )?nicht|wissen (?:.* )?nicht|[üu]berleg\p{L}*|sai[st] pas|savons pas|h[ée]sit\p{L}*|pas (?:encore )?(?:s[ûu]rs?|d[ée]cidée?s?)|nuk (?:[ei] )?dim?|s['’]?(?:[ei] )?dim?|(?:nuk |s['’]?)jem?a?m?i? (?:[ei]|t[ëe]) sigurt\p{L}*)(?!\p{L})/iu;
const TRIED =
  /(?<!\p{L})(?:(?:essayé|tenté) d(?:e |['’])|(?:versucht|probiert),? .*zu\p{L}* ?\p{L}+en(?!\p{L})|(?:kam|kemi) (?:provu|tentu)\p{L}* me )/iu;
const REACHED =
  /erreich|anruf|anzuruf|joindre|appel|contact|kontakt|telefon|thirr|find|trouv|gjet/iu;
const OF_IT =
  /(?<!\p{L})(?:beim?|f[üu]rs?|wegen|pour|quant|concernant|p[ëe]r) (?:de[rnm]|die|das|les?|la|l['’]|unsere?n?|notre|nos|\p{L}{4})/iu;
/** "Vergessen Sie die Terrasse nicht", "que faire pour la terrasse ?", "la terrasse si possible" */
const POINTED =
  /(?<!\p{L})(?:vergess\p{L}*|was ist mit|wenn m[öo]glich|eventuell|evtl|vielleicht|je nach preis|anschau\p{L}*|n['’]oublie[zr]?|que faire (?:pour|de|avec)|quid d\p{L}*|si possible|peut-[êe]tre|[ée]ventuellement|mos e harro\p{L}*|ndoshta|n[ëe]se ka mund[ëe]si|[çc]ka me bo me)(?!\p{L})/iu;

/** "Im Kirschbaum ist ein Wespennest" */
const HOLDS =
  /^\s*(?:[Ii][mn]|[Aa][mn]|[Aa]uf|[Uu]nter[mn]?|[Hh]inter[mn]?|[Bb]eim) .*(?:ist|sind|hängt) (?:eine? )?\p{Lu}\p{L}+[\s.]*$/u;

/** "Im Bad läuft der Siphon aus", "vor dem Haus hat sich ein Stein gesenkt", but not "im Hof steht der Container" */
const HAPPENS = new RegExp(
  "^\\s*(?:(?:[Bb]ei uns|[Oo]ben|[Uu]nten|[Dd]raussen|[Dd]raußen) )?(?:[Ii][mn]|[Aa][mn]|[Aa]uf|[Uu]nter[mn]?|[Hh]inter[mn]?|[Vv]or[mn]?|[Nn]eben|[Üü]ber[mn]?|[Bb]eim) (?:(?:de[mnr]|unsere[mnr]|meine[mnr]) )?\\p{Lu}[\\p{L}-]+ " +
    "(?:(?:hat|haben) sich|(?!(?:hat|ist|steht|liegt|wohnt|lebt|parkt|gibt|kommt|bleibt|befindet|spielt|arbeitet|macht|reicht|passt|beginnt|endet|findet|gilt|soll|will|sollt|könnt|möcht)(?!\\p{L}))\\p{Ll}{3,}(?:t|en))(?: sich)? " +
    "(?:der|die|das|eine?|unsere?|meine?) (\\p{Lu}[\\p{L}-]+)",
  "u",
);
/** "Para shtëpisë është ulë një kubëz" */
const SUNK =
  /^\s*(?:para|prapa|mbrapa|n[ëe]n|mbi) \p{L}+ (?:[ëe]sht[ëe]|[ao]sht|jan[ëe]) \p{L}+ nj[ëei] \p{L}{3}/iu;

/** "Sali Beat", "Sehr geehrter Herr Lorenz" */
const ADDRESSED = new RegExp(
  `^\\s*(?:${form("greeting")}|(?:sehr )?(?:geehrt|lieb|wert)e[rns]?|ch[eè]re?s?|(?:[ie] |t[ëe] )?nderuar\\p{L}*)(?:\\s+[\\p{L}'’]+\\.?){0,4}[\\s,!.]*$`,
  "iu",
);

/** "Hallo Herr Baumann", "tung, a punoni me rrymë?", but not "salut, vous faites le carrelage ?" */
const TITLED =
  /(?<!\p{L})(?:herrn?|frau|familie|fam|monsieur|madame|m|mr|mme|zoti|zonja|znj|geehrt\p{L}*|lieber?|ch[eè]re?s?|nderuar\p{L}*|prej|nga|a punoni)(?!\p{L})/iu;
const NAMED = new RegExp(`\\s${form("article", "one")}\\s?\\p{L}{3}`, "iu");

/** "Was ist mit dem Malervlies?", "po shkallët?": whatever it is */
const WHAT_OF =
  /^\s*(?:und |et |e?dhe )?(?:(?:was ist mit|wie (?:ist|sieht) es mit|quid d|et (?:pour|concernant) |qu['’]en est-il d|[çc]ka me )(?!.*(?:garant|zeit))|po \p{L}{3,}[tai][\s.]*$|.*(?<!\p{L})(?:est|sont|serai(?:en)?t) possibles?[\s.]*$)/iu;

/** "Bitte ein Angebot inkl. Material" */
const WITH_GOODS =
  /^\s*(?:(?:inkl\.?|inklusive|mit|avec|me|y compris) )?(?:(?:la )?fourniture (?:du |de )?)?(?:materiale?n?|mat[ée]riel|mat[ée]riaux|materiali?n?)[\s.]*$/iu;

/** "Wir feiern im Garten" */
const FEAST =
  /(?<!\p{L})(?:feier[nt]|heirat|f[êe]t(?:er|ons)|(?:me|nous) mari|festojm|martohe)\p{L}*[^\d]*$/iu;

/** "Wir sind 4 Personen und wohnen im 2. Stock" */
const LIVING =
  /^\s*(?:wohnen?|leben|habit(?:e|ons)|(?:jetoj|banoj)\p{L}*) (?:i[mn]|au|dans|n[ëe]) /iu;

/** Below a name it is no wish: "Architecte d'intérieur". */
const PROFESSION = /(?<!\p{L})architecte (?:d['’]int[ée]rieure?s?|paysagiste)(?!\p{L})/iu;

/** "Den Schlüssel erhalten Sie beim Hausmeister" */
const KEY =
  /(?<!\p{L})(?:schl[üu]ssel|cl[ée]s?|[çc]el[ëe]s\p{L}*)(?!\p{L}).*(?<!\p{L})(?:erhalten|bekommen|holen|liegt|liegen|beim?|chez|aupr[èe]s|tek?)(?!\p{L})/iu;

/** "Pläne im Anhang" */
const ATTACHED =
  /(?<!\p{L})(?:im anhang|anbei|in der (?:anlage|beilage)|en annexe|ci-joint\p{L}*|en pi[èe]ces? jointes?|bashk[ëe]ngjit\p{L}*)(?!\p{L})/iu;

/** "Bei uns in der Küche leckt der Geschirrspüler": where it is all that a message tells, it is to be mended. */
export const isTrouble = (text: string) =>
  naming(text).some((word) => !namesPlace(word) && !isOfTalk(word)) &&
  (says("fault", meant(text)) || HAPPENS.test(text)) &&
  !BILL.test(text);
export const BILL = /(?<!\p{L})(?:rechnung|mahnung|facture|rappel|fatur)/iu;

const isSideOf = (text: string) => (word: string) =>
  namesSurface(word) && words(text).some((other) => isSameThing(other, word));

/** What a part says besides talk */
interface Said {
  text: string;
  /** Without the offer, how long it takes and the like */
  wish: string;
  telling: readonly string[];
  things: readonly string[];
  places: readonly string[];
}

function saidIn({ text, isListed }: Heard, sender: Contact, isIntro: boolean): Said {
  const names = new Set(words(Object.values(sender).join(" ")));
  const isTalk = (word: string) =>
    names.has(word) ||
    namesPlace(word) ||
    isOfTalk(word) ||
    (isIntro && !isListed && says("whole", word));
  const wish = text
    .replace(OFFER, "")
    .replace(DURATION, "")
    .replace(PROFESSION, "")
    .replace(AFTERWARDS, "")
    .replace(ON_BOTH, " ");
  // "Dritaret një herë në muaj" are known by the windows, "dy herë në javë" only by that.
  const [besides = [], all = []] = [besidesOften(wish), wish].map((said) =>
    naming(said).filter((word) => !isTalk(word)),
  );
  const telling = besides.length > 0 ? besides : all;
  const isDone = (word: string) =>
    isVerb(word) || (["fault", "worn", "anyhow"] as const).some((list) => says(list, word));
  const named = telling.filter((word) => !isDone(word));
  // "L'ancienne moquette est à évacuer"
  const isOldOnly = named.every((word) => says("old", word));
  const things = isOldOnly ? named : named.filter((word) => !says("old", word));
  return { text, wish, telling, things, places: naming(wish).filter(namesPlace) };
}

const AREA = /(?<=\p{L}{4})n?flache$/u;
/** Whether a work tells the same. */
function toldBy({ things, telling, places }: Said, works: readonly string[]) {
  // "Fassade" in "160 m² Fassadenfläche", "Wände" in "40 m² Wandfläche"
  const isArea = (it: string, word: string) =>
    AREA.test(it) && isSameThing(it.replace(AREA, ""), word);
  const hasThings = (work: string) =>
    things.every((word) => words(work).some((it) => isSameThing(it, word) || isArea(it, word)));
  // "La porte de la cave" isn't that of the cellar next to it. But "Laminat in Bad und Flur" may be two works.
  const isThere = (place: string) =>
    works.some((work) => words(work).includes(place) && hasThings(work));
  const isElsewhere = (work: string) => words(work).some(namesPlace) && !places.every(isThere);
  const isDoing = (word: string) => (it: string) =>
    it.replace(AGAIN, "") === word.replace(AGAIN, "");
  return (work: string): boolean => {
    if (things.length > 0) return hasThings(work) && !isElsewhere(work);
    // "Peindre 2 chambres" isn't told by "peindre 4 portes".
    const isOfOther =
      places.length > 0 &&
      !places.some((place) => words(work).includes(place)) &&
      ["Stk", "Einsatz"].includes(serviceIn(work)?.unit ?? "");
    return !isOfOther && telling.some((word) => words(work).some(isDoing(word)));
  };
}

/**
 * Whether somebody may want what no work says. Whatever isn't known to be talk is shown: nobody knows all words of the
 * trades.
 */
export function isLeft(
  heard: Heard,
  works: readonly string[],
  sender: Contact,
  isIntro: boolean,
): boolean {
  const { text } = heard;
  const said = saidIn(heard, sender, isIntro);
  const { wish, telling, things, places } = said;
  if (isMoveToo(text)) return !works.some((work) => says("moving", work));
  // "Das Parkett haben wir schon gekauft": the price is without it.
  if (says("bought", text) && things.some(isThing) && !works.some((work) => says("bought", work)))
    return true;
  // "Das Thermostat lässt sich nicht drehen", beside "Thermostatventil tauschen"
  const isMended = (word: string) => works.some((work) => words(work).some(isPartOfIt(word)));
  if (says("fault", meant(text)) && things.some(isMended)) return false;
  // "20 Dachziegel sind kaputt", beside "20 Dachziegel ersetzen"
  const isRenewed = (word: string) =>
    works.some(
      (work) =>
        (renews(work) || says("repair", work) || isRemedy(work)) &&
        words(work).some((other) => isSameThing(other, word)) &&
        figuresIn(text).every(({ qty }) => figuresIn(work).some((figure) => figure.qty === qty)),
    );
  const broken = things.filter(isThing);
  if (says("fault", meant(text)) && broken.length > 0 && broken.every(isRenewed)) return false;
  // "Den Boden im Flur erneuern, 12 m²", told by "12 m² Laminat verlegen, Flur"
  const isSized = works.some((work) => work.includes(measureIn(text)));
  const floor = isSized ? plainRooms(withoutFigure(text)) : text;
  if (isNewFloor(floor, works) || WITH_GOODS.test(text)) return false;
  if (FEAST.test(text) || LIVING.test(text)) return false;
  // "Lahr, 12.03.2026" above the letter
  if (isKnownTown(text.replace(/^\s+|[\s.,]+$/g, "")) && !things.some(isThing)) return false;
  // "Jede Woche danach nur den Saal": beside a cleaning that is done once
  const often = THEN.test(text) ? oftenIn(text) : "";
  if (often && works.length > 0 && !works.some((work) => work.includes(often))) return true;
  const isTold = toldBy(said, works);
  if (works.some((work) => isTold(work) && (!isToGo(text) || isToGo(work)))) return false;
  // "Die Küche ist verstopft", beside a shower that is too
  const isThere = (work: string) => places.some((place) => words(work).includes(place));
  const isOther = works.length > 0 && places.length > 0 && !works.some(isThere);
  const isOfRoom = isOther && words(wish).slice(0, 2).some(namesPlace);
  if (isOfRoom && says("fault", meant(text))) return true;
  // "Der im Flur soll weg", but not "der muss weg"
  if (isToGo(text)) return naming(text).some((word) => !isVerb(word)) || says("old", text);
  // "Peindre 2 portes. Il y a une tache au plafond": but whoever has the ceiling painted tells why.
  if (isStain(text) && !hasVerb(text))
    return (
      works.length > 0 &&
      words(text).some((word) => namesSurface(word) || namesPlace(word)) &&
      !works.some((work) => words(work).some(isSideOf(text)))
    );
  // "8 m à remplacer"
  if (loneFigure(text) || (isSurface(text) && hasMeasure(text)))
    return works.length > 0 && !works.some((work) => work.includes(measureIn(text)));
  if (works.length > 0 && AILING.test(text)) return true;
  // "Flur auch", "im Estrich"
  if (telling.length === 0 || (isPlace(wish) && !/\d/.test(wish))) return isRoomLeft(heard, works);
  if (WHAT_OF.test(text) && things.length > 0) return true;
  // "Was kostet eine neue Pergola?"
  if (ASKING.test(text)) return telling.some(isThing) || says("new", text) || PRICE_OF.test(text);
  if (works.some((work) => work !== "") && isOnlyRepair(text)) return false;
  const isTask = !TITLED.test(text) && (things.some(isThing) || NAMED.test(text));
  if ((ADDRESSED.test(text) && !isTask) || ATTACHED.test(text) || isOfOffer(text)) return false;
  if ((KEY.test(text) && !says("fault", text)) || isPostBox(text)) return false;
  // "J'ai essayé de débroussailler le talus, mais sans succès"
  if (works.length > 0 && TRIED.test(text) && !REACHED.test(text)) return true;
  // "La serrure est dure": whoever tells how a thing is may want it mended.
  if (isState(text)) return works.length > 0 && things.length > 0 && isToMend(said);
  // Below the greeting stand names and professions.
  if (heard.isSigned) return (telling.some(isThing) && words(text).length > 1) || says("new", text);
  return (
    works.length > 0 ||
    OFFER.test(text) ||
    (!says("office", wish) &&
      (telling.some(isThing) || hasVerb(wish) || says("one", wish) || DOES.test(wish)))
  );
}

/** Whether a room is named that no work is done in. */
function isRoomLeft({ text, isListed, isMore }: Heard, works: readonly string[]): boolean {
  // "Büro 220 m² streichen, Küche 12 m² auch"
  if (hasMeasure(text) && works.some((work) => work.includes(measureIn(text)))) return false;
  const isRoom = (word: string) => namesPlace(word) || says("wet", word) || says("balcony", word);
  const isOpen = POINTED.test(text) || (UNSURE.test(text) && OF_IT.test(text));
  const rooms = isPlace(text) || isOpen ? naming(text).filter(isRoom) : [];
  if (rooms.length === 0) return false;
  // "Garage 40 m²": no work has its size.
  const [size] = figuresIn(text);
  const isSized = (work: string) =>
    figuresIn(work).some(({ qty, unit }) => qty === size?.qty && unit === size.unit);
  if (size?.kind === "measure" && !isHome(text)) return works.length > 0 && !works.some(isSized);
  if (works.some((work) => work.trim() === text.trim())) return false;
  if (says("also", text)) return true;
  const isIn = (work: string) =>
    rooms.every((room) => words(work).some((word) => isSameThing(word, room)));
  // "Jeden Dienstag: Bad, Küche, überall saugen"
  const isCleaned = isListed === true && works.some(isCleaning) && !/\d/.test(text);
  // "Toilette und Teeküche bitte auch"
  return (isMore === true || isOpen || isCleaned) && !works.some(isIn);
}

/** Whether who tells of a thing may want something done about it. */
const isToMend = ({ text, telling, things }: Said) =>
  // "Übrigens hätten wir noch eine alte Ölheizung"
  (says("one", text) && STILL.test(text)) ||
  // "Die Dachrinne hat der Hagel verbeult": whatever became of it
  (isThing(norm(SUBJECT.exec(text)?.[1])) && !PLAIN.test(text)) ||
  // "Die Kinder haben die Tapete bemalt", "ma femme rêve d'un sauna"
  (BY_KIN.test(text) && (things.some(isThing) || says("one", text))) ||
  FAILED.test(text) ||
  things.includes(norm(HAPPENS.exec(text)?.[1])) ||
  (things.some(isThing) && SUNK.test(text)) ||
  MATTERS.test(text) ||
  ((says("one", text) || OF_ONE.test(text)) && DREAMT.test(text)) ||
  (says("one", text) && COULD_ONE.test(text)) ||
  (UNSURE.test(text) && (OF_IT.test(text) || things.some(isThing))) ||
  (telling.length > 1 && (IS.test(text) || HOLDS.test(text)));
