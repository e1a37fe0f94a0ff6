// What the words of a message are: talk, a thing, a place, a surface, or what is to be done.

import { isFacade, isRemoval, isVerb, type LibraryEntry, namesService } from "../library/index.ts";
import { meant } from "../library/meant.ts";
import { content, STOP } from "../words/content.ts";
import { form, QUALITIES, says, TALK } from "../words/lexicon.ts";
import { cutPrice } from "../words/prices.ts";
import { COUNT, figuresIn, isNumber, without } from "../words/quantities.ts";
import { remembered } from "../words/remembered.ts";
import { isOfRoom, servicesIn } from "../words/services.ts";
import { norm, words } from "../words/text.ts";
import { unitOf } from "../words/units.ts";
import { UPRIGHT } from "./lengths.ts";

/** From here on a text names a thing of the trades. */
export const THING = 1.6;
export const scoreOf = (text: string) => servicesIn(text)[0]?.score ?? 0;
export const serviceIn = (text: string) => servicesIn(text)[0]?.e ?? null;

export const hasFigure = (text: string) => figuresIn(text).length > 0;
export const hasMeasure = (text: string) => figuresIn(text).some(({ kind }) => kind === "measure");

/** "18 m²", as it stands there */
export const measureIn = (text: string) => {
  const [figure] = figuresIn(text);
  return figure ? text.slice(figure.from, figure.to).replace(ABOUT, "") : "";
};

// ---- Words ----

/** The words that tell of a work, without the talk around it. */
export const naming = (text = "") => namingOf(text);
const namingOf = remembered((text): readonly string[] =>
  words(text).filter(
    (word) =>
      ![STOP, TALK, QUALITIES].some((known) => known.has(word)) &&
      !isNumber(word) &&
      // "Einen Container"
      (!unitOf(word) || namesService(word)) &&
      !/^\d/.test(word) &&
      // "Hof"
      (word.length > 3 || namesService(word) || isVerb(word) || says("place", word)),
  ),
);

/** "Dhoma e gjumit", "3 dhoma gjumi", "chambre d'amis": what a room is for makes no other thing of it. */
export const ROOM =
  /(?<!\p{L})(?:(dhom\p{L}*) (?:(?:e|t[ëe]|s[ëe]) \p{L}{2,}(?:it|ut|s|ve)|gjumi|ndej\p{L}*)|(chambres?) (?:des? |d['’])(?:enfants?|amis?|parents?|b[ée]b[ée]))(?!\p{L})/giu;
export const plainRooms = (text: string) => text.replace(ROOM, "$1$2");

/** "Fliesen" and "Decke", but neither "verlegen" nor "Küche" */
export const isThing = (word: string) =>
  (namesService(word) || says("ceiling", word)) && !isVerb(word) && !namesPlace(word);

/** "Gardhi" and "gardhin", "Hecke" and "Hecken": one thing, in another form */
export function isSameThing(one: string, other: string): boolean {
  if (one === other) return true;
  let same = 0;
  while (same < one.length && one[same] === other[same]) same++;
  const isForm = same > 2 && Math.max(one.length, other.length) - same <= ENDING;
  return isForm && serviceIn(one) === serviceIn(other);
}
const ENDING = 2;

/** A word of the text, as it stands there. */
export const asWritten = (text: string, word: string | undefined) =>
  text.match(/\p{L}+/gu)?.find((said) => norm(said) === word) ?? word;

/** Its first thing, as it stands there. */
export const thingIn = (text: string | undefined) =>
  text?.match(/\p{L}+/gu)?.find((word) => isThing(norm(word)));

/** "Die Tür klemmt", "die Farbe blättert ab" */
export const isBroken = (text: string) => says("fault", meant(text)) || says("worn", meant(text));

/** "Ein neues WC", "1 Tür" */
export const namesOne = remembered(
  (text) => says("one", besidesOften(text).replace(SOME, "")) || ONE.test(text),
);
/** "Quelqu'un", "ein paar Stauden", "un devis pour changer les lavabos" */
const SOME =
  /[Uu]ne? (?:devis|prix|offre|estimation) pour (?:\p{Ll}+ )?(?:les|des|nos|mes) |(?:[Uu]ne?|[Ee]ine?n?|[Nn]j[ëe]) (?:artisan|entreprise|professionnel|sp[ée]cialiste|Handwerker|Firma|Fachmann|Betrieb|mjesht[ëe]r|firm[ëe])|[Qq]uelqu['’]un|[Ee]in paar(?!\p{L})|[Uu]n peu(?!\p{L})|[Nn]j[ëe] pal[ëe]/u;
/** But not "1 tetor" */
const ONE = new RegExp(
  `(?<![\\p{L}\\d.,])1(?![\\p{L}\\d]|[.,]\\d|\\.?\\s?${form("uncounted")})`,
  "iu",
);

/** Cleaned each for itself, at no price of a room */
export const namesAppliance = (word: string) => APPLIANCE.test(word);
const APPLIANCE =
  /^(?:\p{L}*(?:ofen|ofens|herd|maschinen?)|kuhlschr\p{L}+|gefrier\p{L}+|dunstabzug\p{L}*|mikrowell\p{L}+|fours?|frigo\p{L}*|refrigerat\p{L}+|congelat\p{L}+|hottes?|lave|furr(?:a|e|at|en)|frigorifer\p{L}*|sh?poret\p{L}*|aspirator\p{L}*|lavastovil\p{L}*|lavatric\p{L}*)$/u;

export const isColour = (word: string) => says("colour", word);

// ---- Places ----

export const namesPlace = remembered(
  (word) => says("place", word) && !isInPlace(word) && scoreOf(word) < THING,
);

/** A "Kellerregal", a "Küchenplatte" and a "Hausmeister" are no places, a "Kellerraum" is one. */
function isInPlace(word: string): boolean {
  const [, thing = ""] = PLACE.exec(word) ?? [];
  if (/^(?:platte|ofen$|bank$|pult$)/.test(thing)) return true;
  return thing.length > 4 && !["place", "sameThing"].some((list) => says(list as "place", thing));
}
const PLACE = new RegExp(`^${form("place")}(?!ement|ation|ung)(?:en|er|s|n)?(\\p{L}{3,})`, "u");

/** What the whole flat measures is another figure. */
export const namesRoom = (word: string) =>
  says("wet", word) || (namesPlace(word) && !says("home", word));

/** "80 m² vor dem Haus", "15 m derrière": that is no size of the house. */
export const isAtHome = (text: string) => AT_HOME.test(text);
const AT = "(?:vor|hinter|neben|devant|derri[èe]re|para|pas|mbrapa|p[ëe]rpara|prapa)";
const AT_HOME = new RegExp(
  `(?<!\\p{L})${AT} (?:\\p{L}{2,8} )?${form("home")}|\\d ?m\\S* ${AT}[\\s.]*$`,
  "iu",
);
const isAt = (word: string) => new RegExp(`^${AT}$`, "u").test(word);
export const isHome = (text: string) => says("home", text) && !isAtHome(text);

/** What a text says besides "Garten" and "3 Zimmer". */
export const besidesPlaces = (text: string) =>
  naming(plainRooms(text)).filter((word) => !namesPlace(word) && !says("wet", word));

/** "Eine Wohnung in Lörrach" */
export const TOWN = /\s(?:in|ne|në|à|bei)\s+\p{Lu}\p{Ll}+/gu;

/** "Le salon (28 m² au sol)" */
const ON_FLOOR =
  /(\(\D*\d[\d.,]* ?(?:m²|m2|qm)) (?:au sol|bodenfl[äa]che|grundfl[äa]che|dysheme)(?=\))/giu;

/** "Wohnzimmer (28 m², Deckenhöhe 3,10 m)" */
const HIGH =
  /(?<=\(\D*\d[\d.,]* ?(?:m²|m2|qm))[,;]? (?:(?:decken|raum)?h[öo]e?he|hauteur(?: sous plafond)?|lart[ëe]si\p{L}*) (?:(?:von|de|prej) )?[\d.,]+ ?m(?=\))/iu;

/** But "das Haus hat 160 m² Fassade" */
const isItsFacade = (text: string) =>
  words(text).some(isFacade) && !says("measures", text) && !HAVE.test(text);
const HAVE = /(?<!\p{L})(?:haben|avons|ke(?:mi|na)|kam)(?!\p{L})/iu;

export const isPlace = remembered((text): boolean => {
  // "Preis je Meter 85 €"
  if (says("office", text)) return false;
  // "Hilfe im Garten"
  if (isOfRoom(serviceIn(text))) return false;
  // "In der Küche 12 m² PVC": of windows it is only the material.
  if (hasMeasure(text) && /(?<!\p{L})PVC(?!\p{L})/iu.test(text)) return false;
  // "Salle de bain 17 m²" below what is done there, but "salle de bain" alone is to be renewed.
  const room = hasMeasure(text) ? text.replace(BATHROOM, "$1") : text;
  const said = naming(
    plainRooms(withoutFigure(meant(room.replace(HIGH, "")).replace(ON_FLOOR, "$1"))).replace(
      TOWN,
      "",
    ),
  );
  // "Wir planen den Umbau unserer Wohnung, 110 m²", but not "die Fassade vom Haus, 210 m²"
  const isDwelling =
    hasMeasure(text) && !scoreOf(text) && !hasVerb(text) && isHome(text) && !isItsFacade(text);
  // "J'ai acheté un vieux garage de 6 x 4 m"
  const isGot = says("bought", text) || says("been", text);
  const isSide = (word: string) =>
    /^(?:innen|aussen|interieur|exterieur|brenda|jashte?)$/.test(word);
  // "12 m² dans l'entrée", but a balcony alone may be a work.
  const isThere = IN_PLACE.test(text);
  return (
    isDwelling ||
    said.every(
      (word) =>
        namesPlace(word) ||
        (isThere && says("balcony", word)) ||
        (isAt(word) && isAtHome(text)) ||
        (isSide(word) && said.some(namesPlace)) ||
        (isGot && says("old", word)),
    )
  );
});

const IN_PLACE = new RegExp(`^\\s*\\d[\\d.,]* ?(?:m²|m2|qm) ${form("where")}\\s`, "iu");

/** Walls, ceilings and floors are no works, but tell where another one is done. */
export const namesSurface = (word: string) =>
  says("wall", word) || says("ceiling", word) || says("floor", word);

export const isSurface = remembered((text): boolean => {
  // "Les murs en blanc", but not "Weissputz"
  const isShade = (word: string) => isColour(word) && !namesService(word);
  const said = besidesPlaces(
    withoutFigure(text.replace(BATHROOM, "$1").replace(OF_SHOWER, "")),
  ).filter((word) => !isShade(word));
  // "Isolation extérieure, façades 210 m²"
  return said.length > 0 && said.every(hasFigure(text) ? namesSide : namesSurface);
});

/** "Une salle de bain de 5 m² au sol" */
export const BATHROOM = /(?<!\p{L})(salles?) de bains?(?!\p{L})/giu;

/** "Wände in der Dusche": there it is no work of its own. */
const OF_SHOWER =
  /(?<=\p{L}{3})(?: nur| seulement| vet[ëe]m)? (?:in der|bei der|de la|dans la|autour de la|[ei]|n[ëe]) (?:dusche|douche|dush\p{L}*)(?!\p{L})/giu;

/** Not "Fassadenanstrich" */
export const namesSide = (word: string) =>
  namesSurface(word) || (isFacade(word) && !namesService(word));

/** Its floor says little of them. */
export const isOnWalls = (service: LibraryEntry | null) =>
  /^(?:Wand|Wände|Tape|Innenputz|Spachtel|Mauerwerk|Fensterrein|Fassad|WDVS|Aussenputz)/.test(
    service?.de ?? "",
  );
export const isOnWindows = (service: LibraryEntry | null) => service?.de === "Fensterreinigung";

// ---- What is done ----

/** Things that end like verbs: "backofen", as people write in chats */
export const NO_VERB =
  "\\p{Ll}*(?:ofen|k[aä]sten|balken|pfosten|brunnen|becken|rahmen|schuppen|matratzen|gardinen|storen|kissen|t[üu]ren|dosen|lampen|leisten|treppen|hecken|rinnen|scheiben|stufen)(?!\\p{L})";
/** Verbs, also those that nobody knows. */
const GERMAN =
  `(?!${NO_VERB})` +
  "(?!(?:drau(?:ss|ß)|drinn|au(?:ss|ß)|inn|ob|unt|hint|morg|dazwisch|inzwisch|nachst|jed|weg|geg|neb|hab|geb|geh|seh|steh|lieg|(?:un)?eb|off|trock)en(?!\\p{L}))\\p{Ll}{3,}(?:en|ern|eln)";
/** "Plancher" and "clair" are none. */
const NO_INFINITIVE =
  "(?:clair|noir|cuir|soir|(?:coul|mir|tir|lav|s[ée]ch|r[ée]serv|trott|compt|arros|urin)oir|hiver|fer|foyer|plancher|rocher|cadre|c[èe]dre|cylindre|ordre|lettre)(?!\\p{L})";
export const FRENCH = `(?!(?:part|compt|dat)[ei]r d)(?!${NO_INFINITIVE})\\p{Ll}{2,}(?<!(?<!f)i)(?:er|ir|dre|ttre)`;
/** What stands behind a French verb. */
export const OBJECT = `(?:(?: (?:ca\\.|env(?:iron|\\.)|à peu près))? (?:les?|la|une?|du|des?|aux?|m[ao]n?|mes|notre|nos|\\d+|${COUNT}) | [ld]['’])`;

/** "Me u qit pllaka", "Keller entrümpeln", "nous souhaitons faire poser du parquet" */
const REQUESTS = [
  /(?<!\p{L})me\s+(?:(?:i|e|u|ma|na|m[iu]|ia|jau|t[ëe])\s+)+\p{L}{2}/iu,
  // "Das Fallrohr verlängern um 2 m"
  new RegExp(`\\s${GERMAN}(?: (?:um|auf|bis))?[\\s.()]*$`, "u"),
  new RegExp(
    `^(?:\\W*|(?:\\W*|.* )(?:${form("asks")}\\p{L}*(?:-\\p{L}+)?|pour|faire|de|à|y|les?|la) )(?:d['’])?${FRENCH}(?=${OBJECT})`,
    "iu",
  ),
];
/** "Les vitres seraient à faire", "die Türen sind zu streichen" */
const DUE =
  /(?<!\p{L})(?:(?:est|sont|serai(?:t|ent)|sera|seront) (?:aussi )?à \p{L}+re?|(?:ist|sind|w[äa]ren?) (?:\p{L}+ )?zu \p{L}+en)(?!\p{L})/iu;
export const isDue = (text: string) => DUE.test(text);
export const isRequest = remembered(
  (text) =>
    isDue(text) ||
    ((!READ.test(text) || says("worn", text)) &&
      !countsThings(text) &&
      REQUESTS.some((request) => request.test(withoutFigure(text)))),
);

/** "5 zargen", as people write in chats: what is counted does nothing. But "6 Türen, 2 streichen" are two of them. */
function countsThings(text: string): boolean {
  const [, counted] = COUNTED.exec(text) ?? [];
  return counted !== undefined && !isVerb(norm(counted));
}
const COUNTED = new RegExp(
  `(?<![\\p{L}\\d.,])${COUNT}\\d* (?:neue |alte )?(?!(?:ab|an|auf|aus|ein|ent|nach|um|ver)\\p{L}{5})(\\p{Ll}{2,}(?<!ier)(?:en|ern|eln))[\\s.]*$`,
  "u",
);
/** "Gute Bewertungen gelesen" is done, "neu gestalten" isn't. */
const READ = /\s(?:\p{Ll}{2,4})?ge(?!stalt|b|h|nehm)\p{Ll}{3,}en[\s.]*$/u;

/** "Die Fliesen werden erneuert", "Reparatur und Wartung" */
const DONE = /\p{Ll}{3}t (?:werden|wird)(?!\p{L})|(?<!woh)\p{L}ung(?!\p{L})/iu;

/** "Moosentfernung", "sablage", also what nobody knows */
export const namesDoing = (word: string) => /\p{L}{3}(?:age|ment|tion|ung|imi?)$/u.test(word);

export const hasVerb = remembered(
  (text) => words(meant(text)).some(isVerb) || isRequest(text) || DONE.test(text),
);

export const withoutFigure = (text: string) => without(text, figuresIn(text)[0]);

/** "Den Öltank ausbauen" */
export const removes = remembered((text) => words(meant(text)).some(isRemoval));

/** "Neu fliesen", but not "neue Fliesen" */
const TILING = /(?:neu|auch|dann|noch)\s+fliesen\W*$/u;

/** "Weiss streichen": of what stands before. But "Boden neu fliesen" says what. */
export const isOnlyVerb = remembered((text): boolean => {
  const said = naming(meant(besidesOften(text)));
  const isTiled = TILING.test(text);
  const isDone = (word: string) => isVerb(word) || (isTiled && word === "fliesen");
  return (
    said.length > 0 &&
    !SHORT_NOUN.test(text) &&
    said.every((word) => isDone(word) || isColour(word) || says("also", word) || says("all", word))
  );
});

/** "Den Weg", "die Uhr", "1 pot de peinture": nobody knows words of three letters, and yet it is a thing. */
const SHORT_NOUN =
  /(?<!\p{L})(?:[Dd](?:en|ie|as)|[Ee]inen?|[Uu]nseren?) \p{Lu}\p{Ll}{1,2}(?!\p{L})|\d \p{Ll}{3} d(?:e |['’])/u;

/** "Muss", "die müsste mal": before what is to be done */
const DUE_TO =
  "(?:(?:der|die|das|den|sie|es|er) )?(?:m[üu](?:ss|ß)\\p{L}*|soll\\p{L}*|geh[öo]r(?:t|en)) (?:(?:man|ma|wir|mal|auch|noch|wieder|neu|dringend|bitte|nur|einmal) )*";
/** "Vertikutieren", "muss gekürzt werden", "die sollte geschnitten werden", "me i trajtu", "lessiver" */
const UNKNOWN = new RegExp(
  `^\\s*(?:(?:(?:d[ea]s|die|den) m[üu](?:ss|ß)\\p{L}* (?:man|ma|wir) |[Kk][öo]nn\\p{L}* (?:[Ss]ie|ihr|[Dd]u|man) (?:d[ea]s|die|den|ihn|sie|es) (?:auch |bitte |wieder )?)?(?:[Bb]itte |neu |auch |vorher |wieder )?${GERMAN}|${DUE_TO}\\p{Ll}{3,}(?:t|en|ern|eln)(?: werden)?|(?:duhe[tn] )?me (?:[eiu] )+\\p{L}{3,}|(?:(?:puis|ensuite|aussi|bien) )?(?!faire)${FRENCH}(?<!oir))[\\s.]*$`,
  "u",
);
export const isUnknownVerb = (text: string) =>
  UNKNOWN.test(withoutFigure(text)) &&
  !countsThings(text) &&
  scoreOf(text) === 0 &&
  !says("office", text);

/** "Alle Wände weiss" are to be painted. */
export function painted(text: string): string {
  const said = besidesPlaces(text.replace(UP_TO, "").replace(KNOWING, " "));
  // Not "Weissputz"
  const isColoured =
    said.some((word) => isColour(word) && !namesService(word)) && said.some(namesSurface);
  if (!isColoured || hasVerb(text)) return text;
  if (/\p{L}*(?:ve|et|it|at|in)(?: (?:me|t[eë]|krejt|gjith[eë]))* bardh/iu.test(text))
    return `${text} me lyer`;
  return withVerb(text, FRENCH_SIDE.test(text) ? "peindre" : "streichen");
}

/** "Für die Decke weiss ich das Mass noch nicht" */
const KNOWING = /(?<!\p{L})wei(?:ss|ß) (?:ich|man|nicht|noch nicht|nur)(?!\p{L})/giu;
/** "Ein Schrank, weiss bis zur Decke" */
const UP_TO = /(?<!\p{L})(?:bis|jusqu['’]|deri) ?(?:\p{L}+ ){0,2}\p{L}+/giu;
const FRENCH_SIDE = /(?<!\p{L})(?:murs?|plafonds?|sols?)(?!\p{L})/iu;

/** A verb behind German words, before those of the others. */
export const withVerb = (text: string, verb: string) =>
  /^(?:\p{Ll}+(?:en|rn|ln|t)|raus|runter|weg)$/u.test(verb)
    ? `${text} ${verb}`
    : `${verb} ${text.replace(HAVING, "").replace(THE, (article) => article.toLowerCase())}`;
/** "Bonsoir j'ai 2 pommiers" */
const HAVING = new RegExp(
  `^\\s*(?:${form("greeting")},? )?(?:(?:on|il y) a|nous avons|j['’]ai|kam|kemi) (?=${COUNT}|${form("one")})`,
  "iu",
);
const THE =
  /^\s*(?:L['’]|(?:Dans|Aux?|Seulement|Juste|Murs?|Sols?|Plafonds?|Vet[ëe]m|Muret|Tavani|Les?|La|Une?|Des|M[ao]n?|Mes|Notre|Nos)\s)/u;

/** "Der alte kann weg": one of those that were named before. */
export const isOldOne = (text: string) =>
  says("old", text) &&
  naming(meant(text)).every((word) => isVerb(word) || says("old", word) || says("link", word));

// ---- Figures ----

/** "Bitte ein Angebot für Parkett" */
export const OFFER =
  /^.*(?:(?:angebots?|offerte|preise?n?|devis|prix|ofert[eë]?n?|[cç]mim|termin|rendez-vous|combien(?: vous prenez| prenez-vous| demandez-vous)?)(?: (?:mach|geb|schick|erstell|unterbreit|faire|envoyer)\p{L}*)? (?:für|pour|p[eë]r) |(?<!\p{L})(?:wegen|es geht um|il s['’]agit (?:de |d['’])|concernant|b[ëe]het fjal[ëe] p[ëe]r) )/iu;

/** "14 m² à reprendre", "4 heures par mois" */
const BEHIND = new RegExp(
  ` à \\p{L}+re?(?!\\p{L})| (?:sur|auf|n[ëe]) ${COUNT}\\d* (?:niveaux|[ée]tages|etagen|stockwerken?|kate?)(?!\\p{L})| (?:pro|im|in der|par|n[ëe]) ${form("time")}\\p{L}*`,
  "iu",
);

/** "Zweimal" */
const TIMES_WORD = "(?:zwei|drei|vier|f[üu]nf|sechs)";
/** "Alle zwei Wochen", "une fois par mois", "dy herë në vit" */
export const OFTEN = `(?<!\\p{L})(?:${[
  `(?:alle|jede[nrs]?|tous les|toutes les|chaque|[cçq]do) (?:${COUNT}\\d* ?)?`,
  `(?:${COUNT}\\d* ?|${form("one")} ?|ein|${TIMES_WORD})(?:x|mal|fois|her[eë]|${form("visits")}|soirs?|matins?|abende?|vormittage?|mbr[ëe]mje) (?:(?:pro|im|in der|die|par|n[eë]) |l['’](?=an))`,
].join("|")})${form("time", "season")}\\p{L}*(?: ${COUNT}\\d* ?(?:x|mal|fois|her[eë])(?!\\p{L}))?`;
/** "1x wöchentlich", "14 passages", "nach Bedarf" */
const TIMES = `(?<!\\p{L})(?:${COUNT}\\d* ?(?:x(?! ?\\d)|mal|fois|her[eë]|${form("visits")}(?=[\\s.)]*$))|${TIMES_WORD}mal|selten|(?:nach|bei) bedarf|rarement|si besoin|sipas nevoj[eë]s)(?!\\p{L})`;
/** "Wöchentlich", "montags", "le lundi et le jeudi" */
export const REGULAR = `(?<!\\p{L})(?:\\p{L}*(?:jähr|monat|wöchent|täg)lich|(?:mon|diens|donners|frei|sams|sonn)tags|mittwochs|le (?:lun|mar|mercre|jeu|vendre|same)di)(?!\\p{L})`;
const EXCEPT = "(?: (?:sauf|au(?:ss|ß)er|p[ëe]rve[çc]) [^,]*)?";
const HOW_OFTEN = new RegExp(`(?:${OFTEN}|${TIMES}|${REGULAR})${EXCEPT}`, "giu");
export const besidesOften = remembered((text) => text.replace(HOW_OFTEN, ""));

export const oftenIn = (text: string) => text.match(HOW_OFTEN)?.join(" ") ?? "";

/** "Alle 2 Wochen von April bis Oktober", but not "4 Stunden alle 2 Wochen" */
export function isOften(text: string): boolean {
  const rest = besidesOften(text);
  return (
    rest !== text &&
    !hasMeasure(rest) &&
    naming(rest).every((word) => says("time", word) || says("visits", word))
  );
}

/** Other words of two letters name nothing that is ordered. */
const SHORT_THING = /(?<!\p{L})(?:WC|TV)(?!\p{L})/iu;

/** "25 m²" or "das sind etwa 25 m²": the work is named before. */
export const loneFigure = remembered((text): string | null => {
  const [figure] = figuresIn(text);
  if (!figure?.unit || figure.kind === "lump") return null;
  const before = text.slice(0, figure.from);
  const isTalk = (word: string) => TALK.has(word) || QUALITIES.has(word);
  // "On en aurait 30 m²", "la mienne fait 140 m²", "er hat 7 m²"
  if (!words(before).every((word) => /^(?:en|la|le|er|hat)$/.test(word) || isTalk(word)))
    return null;
  const behind = text.slice(figure.to).replace(BEHIND, "");
  const { price } = cutPrice(behind);
  const { rest } = cutPrice(behind.replace(PRICED_ASIDE, ""));
  // "Elle fait 24 m² en bois"
  const isMore = SHORT_THING.test(rest) || !content(rest).every(isTalk);
  if (isMore && !says("amounts", text)) return null;
  const wall = UPRIGHT.exec(text.slice(figure.from).replace(ABOUT, ""));
  if (wall?.index === 0) return wall[0];
  // "Je 4 x 5 m"
  const [each = ""] = (figure.kind === "product" && EACH.exec(before)) || [];
  return each + text.slice(figure.from, price === null && !isMore ? figure.to : undefined);
});
const EACH = new RegExp(`${form("each")}\\s*$`, "iu");
/** "5 Stück (Tür 150 €, Zarge 80 €)" */
const PRICED_ASIDE = /\([^()]*€[^()]*\)/u;
const ABOUT = new RegExp(`^${form("about")}\\s*`, "iu");

const BESIDE = [
  "letter",
  "office",
  "aside",
  "around",
  "time",
  "greeting",
  "thanks",
  "people",
  "kin",
  "tradesman",
  "also",
  "when",
] as const;
/** Words like this stand where a letter speaks of other things than its works. */
export const isOfTalk = (word: string) => BESIDE.some((list) => says(list, word));
