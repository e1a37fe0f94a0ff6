// What a piece of a message names: a thing, a place, a surface, or what is to be done.

import {
  carries,
  isContextOf,
  isRemoval,
  isVerb,
  type LibraryEntry,
  type LibraryService,
  libRank,
  meant,
  namesService,
} from "./library/index.ts";
import { cutPrice, figuresIn, isNumber, without } from "./quantities.ts";
import { FILLING, SAID, TELLS } from "./talk.ts";
import { norm, stems, words } from "./text.ts";
import { unitOf } from "./units.ts";
import { content, STOP } from "./words.ts";

/** From here on a text names a thing of the trades. */
export const THING = 1.6;
export const scoreOf = (text: string) => libRank(text)[0]?.score ?? 0;
export const serviceIn = (text: string) => libRank(text)[0]?.e ?? null;

export const hasFigure = (text: string) => figuresIn(text).length > 0;
export const hasMeasure = (text: string) => figuresIn(text).some(({ kind }) => kind === "measure");
export const hasPrice = (text: string) => cutPrice(text, 1).price !== null;

// ---- Words ----

/** "WC hängend" */
const QUALITY =
  /^(?:hangend|wandhangend|suspendue?s?|coulissant|elektrisch|electriques?|ebenerdig|bodeneben|bodengleich)/;

export const telling = (text: string) =>
  words(text).filter(
    (word) =>
      !STOP.has(word) &&
      !isNumber(word) &&
      !unitOf(word) &&
      !/^(?:\d|suchen?$|wochen?$|semaines?$|(?:tag|wochent|monat)lich$)/.test(word) &&
      !QUALITY.test(word) &&
      (word.length > 3 || (word.length > 1 && (namesService(word) || isVerb(word)))),
  );

/** Without the talk around it. */
export const naming = (text: string) =>
  telling(text).filter((word) => !FILLING.has(word) && !SAID.has(word));

// ---- Places ----

const PLACES = stems(`
  garten, kopsht, jardin, haus, shtepi, shpi, maison, wohnung, wohnflache, banes, appart, logement, zimmer, dhom, chambre,
  keller, treppenhaus, bodrum, cave, grundstuck, parzelle, parcelle, terrain, oborr, hof, cour, bad, banj, salle,
  kuch, kuzhin, cuisine, etage, stock, kate, flur, couloir, korridor, koridor, diele, eingang, buro, bureau, zyr, salon,
  sejour, raum, piece, local, geschoss, objekt, lokal, gebaude, batiment, habit, wohn, studio, garage, gehweg, einfahrt, praxis,
  laden, werkstatt`);
const ROOM = /(?:zimmer|raum|raume|flur|geschoss|wohnung|praxis|\p{L}bad|^empfang)n?$/u;
/** Their names are also those of works. */
const WET = /^(?:bad|bader|kuche|cuisine|banjo|kuzhine|wc)$/;
const WHOLE =
  /wohn(?!zimmer)|haus|flach|surface|appart|logement|maison|banes|shtepi|shpi|objekt|gebaude|batiment|studio/;

export const namesPlace = (word: string) =>
  (ROOM.test(word) || PLACES.some((place) => word.startsWith(place))) && scoreOf(word) < THING;

/** What the whole flat measures is another figure. */
export const namesRoom = (word: string) =>
  WET.test(word) || (namesPlace(word) && !WHOLE.test(word) && !namesService(word));

/** What a text says besides "Garten" and "3 Zimmer". */
export const besidesPlaces = (text: string) =>
  content(text).filter((word) => !FILLING.has(word) && !isNumber(word) && !namesPlace(word));
export const isPlace = (text: string) => {
  const own = withoutFigures(meant(text)).replace(TOWN, "");
  const said = telling(own).filter((word) => !FILLING.has(word));
  // "Wir planen den Umbau unserer Wohnung, 110 m²"
  const isDwelling = hasMeasure(text) && !scoreOf(text) && !hasVerb(text);
  return said.every(namesPlace) || (isDwelling && said.some(isWhole));
};
/** What the whole flat measures tells no quantity for sure. */
export const isWhole = (word: string) =>
  /^(?:(?:einfamilien|reihen|ferien|miet)?(?:haus|wohnung)|wohnflache|appartement|logement|maison|studio|banes\p{L}*|shtepi\p{L}*|shpi)$/u.test(
    word,
  );
/** "Eine Wohnung in Lörrach" */
const TOWN = /\s(?:in|ne|në|à|bei)\s+\p{Lu}\p{Ll}+/gu;

/** Walls, ceilings and floors are no works, but tell where another one is done. */
export const SURFACE =
  /^(?:(?:innen|aussen|ruck)?wande?|(?:wand|decken|boden)flachen?|(?:zimmer)?decken?|(?:fuss)?boden|murs?|plafonds?|sols?|mur(?:e|et|it|in)|tavan\p{L}{0,3}|dysheme\p{L}{0,2}|toke|podi?n?)$/u;
/** They measure more than the room. */
export const isOnWalls = (service: LibraryEntry | null) =>
  /^(?:Wand|Wände|Tape|Innenputz|Spachtel)/.test(service?.de ?? "");
export const isSurface = (text: string) => {
  const said = besidesPlaces(withoutFigures(text));
  return said.length > 0 && said.every((word) => SURFACE.test(word));
};

// ---- What is done ----

/** "Me u qit pllaka", "Keller entrümpeln", "die Fliesen werden erneuert": also where the word is unknown. */
const ACTS = [
  /(?<!\p{L})me\s+(?:(?:i|e|u|ma|na|mi|t[ëe])\s+)+\p{L}{2}/iu,
  /(?<!woh)\p{L}ung(?!\p{L})/iu,
  /\s\p{Ll}{4,}(?:en|ern|eln)[\s.()]*$/u,
  /\p{Ll}{3}t (?:werden|wird)(?!\p{L})/u,
  /^\W*(?:.*(?:souhait\p{L}+|voudr\p{L}+|aimer\p{L}+|faut|faudrait|pour|peux|pouvez|doi[st]|veux|voulons) )?(?:(?:faire|de|[àa]|y|les?|la) )*\p{Ll}{2,}(?<!i)(?:er|ir|dre|ttre) (?=(?:les?|la|une?|du|des?|aux?|m[ao]n?|mes|notre|nos|\d+) |[ld]['’])/u,
] as const;

export const hasVerb = (text: string) =>
  words(meant(text)).some(isVerb) || ACTS.some((act) => act.test(withoutFigures(text)));

const withoutFigures = (text: string) => without(text, figuresIn(text)[0]);

/** "Me i ra glet", "déboucher l'évier" */
export const isOrder = (text: string) => ACTS[0].test(text) || ACTS[4].test(text);

/** "Kamin neu verkleiden" */
export const isRequest = (text: string) =>
  isOrder(text) || /\s\p{Ll}{4,}(?:en|ern|eln)[\s.]*$/u.test(text);

/** "Den Öltank ausbauen" */
export const removes = (text: string) =>
  words(meant(text)).some(isRemoval) && !telling(text).every(isVerb);

/** "Weiss streichen": of what stands before. */
export const isOnlyVerb = (text: string) => {
  const said = naming(meant(text));
  const isDone = (word: string) =>
    isVerb(word) || isColour(word) || (word === "fliesen" && TILING.test(text));
  return said.length > 0 && said.every(isDone);
};

/** "Estrich grundieren", "Tür muss gekürzt werden", "sceller le carrelage", "me e zhvendos prizen" */
const DOINGS = [
  /(?<=\s)\p{Ll}{3,}(?:en|ern|eln)(?=[\s.,)]*$| (?:und|oder|lassen|im|in|an|auf)\s)/gu,
  /(?<=\s)(?:ge\p{Ll}{3,}t|\p{Ll}{4,}iert)(?!\p{L})/gu,
  /\p{L}{3,}(?:ier|icht|art|egel)ung(?!\p{L})/gu,
  /^(?!\p{L}*(?:neu|alt|klein|gro(?:ss|ß)|uns|wied|imm|em)er )\p{Ll}{3,}(?:er|ir|dre|ttre)(?= )/gu,
  /^\p{Lu}\p{Ll}+(?:er|ir|dre|ttre)(?= (?:les?|la|une?|du|des?|aux?|m[ao]n?|mes|notre|nos|\d+) | [ld]['’])/gu,
  /^\p{L}{3,}age(?= (?:du|des?) | d['’])/gu,
  /(?<=(?<!\p{L})me (?:i|e|u|ma|na|mi|t[ëe]) (?:(?:i|e|u) )?)\p{L}{3,}/giu,
] as const;
/** They leave open what is done, or only ask for it. */
export const ANYHOW = new Set(
  stems(`
    anbieten, aufschreiben, bringen, kommen, fehlen, innen, aussen, oben, unten, hinten, vorhanden, belegen, chiffrer,
    passer, venir, aller, savoir, avoir, creer, ajouter, fixer, mettre, remettre, tirer, verbogen, gebrochen, gerissen, fournir, amenager, prevoir, realiser, ndertu, bo, bere, shti, vu, gehort`),
);

/** Who changes them changes no door or window. */
const PIECES =
  /schloss$|^(?:schloss|zylinder|klinke|griff|scharnier|beschlag|serrure|cylindre|poignee|charniere|brav|dorez|shul)/;

/** What is mounted by the metre or the piece is no wall. */
const isBuilt = (service: LibraryEntry | null) =>
  service?.unit === "lfm" || service?.unit === "Stk";

/** A word for what is to be done that the service doesn't know: it is another work, at another price. */
export function otherWork(text: string, service: LibraryService): string | undefined {
  const said = words(text);
  const surfaces = said.filter((word) => SURFACE.test(word));
  const isFloor = surfaces.length > 0 && surfaces.every((word) => FLOOR.test(word));
  if (service.de === "Wände streichen") {
    if (isFloor) return surfaces[0];
    // "Sockelleisten streichen"
    const thing = said.find((word) => isBuilt(serviceIn(word)) && !isVerb(word));
    if (thing && surfaces.length === 0) return thing;
  }
  const isUsual = (word: string) =>
    isVerb(word) ||
    carries(word, service) ||
    isContextOf(word, service) ||
    [ANYHOW, FILLING, SAID, STOP].some((known) => known.has(word)) ||
    namesPlace(word) ||
    namesService(word);
  const doings = DOINGS.flatMap((doing) => text.match(doing) ?? []).map(norm);
  return said.find((word) => PIECES.test(word)) ?? doings.find((word) => !isUsual(word));
}

/** "Boden 40 m²" may become anything, and its paint is not that of walls. */
export const FLOOR = /^(?:(?:fuss)?boden|dyshem\p{L}*|sols?|podi?n?|toke)$/u;

/** "Vertikutieren" */
export const isUnknownVerb = (text: string) =>
  /^\s*(?:(?:neu |auch )?\p{Ll}{4,}(?:en|ern|eln)|(?:muss|müssen|soll|sollen) \p{Ll}{5,}t(?: werden)?)[\s.]*$/u.test(
    text,
  ) && scoreOf(text) === 0;
/** "Neu fliesen", but not "neue Fliesen" */
const TILING = /(?:neu|auch|dann|noch)\s+fliesen\W*$/u;
export const isColour = (word: string) =>
  /^(?:weiss|grau|blanc|bardh|farbig|frisch|bleue?$|blau$|rouge$|rot$|verte?$|grun$|gris|gelb$|jaune$|schwarz$|noire?$|beige$)/.test(
    word,
  );

/** "Alle Wände weiss" are to be painted. */
export const painted = (text: string) => {
  const said = besidesPlaces(text);
  const isColoured = said.some(isColour) && said.some((word) => SURFACE.test(word));
  return isColoured && !hasVerb(text) ? `${text} streichen` : text;
};

/** A word of the text, as it stands there. */
export const asWritten = (text: string, word: string | undefined) =>
  text.match(/\p{L}+/gu)?.find((said) => norm(said) === word) ?? word;

/** A verb behind German words, before those of the others. */
export const withVerb = (text: string, verb: string) =>
  /^\p{Ll}+(?:en|rn|ln|t)$/u.test(verb) ? `${text} ${verb}` : `${verb} ${text}`;

// ---- Kinds of parts ----

/** "Decken nicht" */
export const NOT =
  /^\s*(?:wann kommt|wie lange|combien de temps)\s|\s(?:von|durch) uns\s|\s(?:sind|ist|sont|est) (?:schon |bereits |déjà )?(?:vorhanden|da|erledigt|bestellt|geliefert|achetée?s?)[\s.]*$|\s(?:liefern|besorgen|stellen|bringen) (?:sie|wir|ihr)(?!\p{L})|\s(?:ist|sind) neu[\s.]*$|\s(?:schon|bereits|déjà)[\s.]*$|\s(?:macht|übernimmt)\s+(?:ein|mein|unser|der|die)|\s(?:selbst|selber|nous-mêmes|moi-même|vetë?|\p{L}*bleib(?:t|en))[\s.]*$|^\s*(?:keine?n?|pas de|aucune?)\s|^\s*(?:die |der |das |le |la |les )?\p{L}+\s+(?:nicht|pas|jo|bleib(?:t|en))[\s.]*$/iu;

/** "Terrasse, mit Betonplatten" */
export const QUALIFIES =
  /^\s*(?:mit|aus|ohne|avec|en|sans|pa|auf|unter|sur|sous)\s|\s(?:compris|inclus)e?s?[\s.]*$/iu;

/** "Ein neues WC" */
export const ONE = /(?<![\p{L}\d])(?:eine?[nms]?|nen|une?|nj[ëe]|1)(?![\p{L}\d]|[.,]\d)/iu;

/** "Decke streichen und neuer Teppichboden" */
export const NEW =
  /^\s*(?:(?:innen|au(?:ss|ß)en|oben|unten|vorne|hinten) )?(?:(?:neu|klein|gro(?:ss|ß)|weiter)e[mnrs]?|nouveau|nouvelle|petite?)\s/iu;

export const IS_NEW =
  /(?<!\p{L})(?:neue[mnrs]?|nouve\p{L}+|refaire|cr[ée]ation|t[ëe] r[ei]j?a?)(?!\p{L})/iu;

const BEHIND =
  / à \p{L}+re?(?!\p{L})| (?:pro|im|in der|par|n[ëe]) (?:monat|woche|jahr|mois|semaine|an|muaj|jav[ëe]|vit)(?!\p{L})/iu;

/** "25 m²" or "das sind etwa 25 m²": the work is named before. */
export function loneFigure(text: string): string | null {
  const [figure] = figuresIn(text);
  if (!figure?.unit || figure.kind === "lump") return null;
  const before = words(text.slice(0, figure.from));
  const isTalk = (word: string) => FILLING.has(word) || SAID.has(word);
  if (!before.every((word) => FILLING.has(word))) return null;
  // "14 m² à reprendre", "4 heures par mois"
  const { price, rest } = cutPrice(text.slice(figure.to).replace(BEHIND, ""), 1);
  const isAlone = content(rest).every(isTalk);
  if (!isAlone && !before.some((word) => TELLS.has(word))) return null;
  return text.slice(figure.from, price === null ? figure.to : undefined);
}
