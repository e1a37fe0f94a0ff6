// The standard services of the trades, known by the words that customers use for them.

import type { Unit } from "../../data/tables.ts";
import type { CatalogItem } from "../../sales/service.ts";
import { WITH_PARTS } from "../words/lexicon.ts";
import { remembered } from "../words/remembered.ts";
import { norm, stems, words } from "../words/text.ts";
import { standardUnit } from "../words/units.ts";
import { LIST } from "./services.ts";
import { ALL_VERBS, VERBS } from "./verbs.ts";

export interface LibraryEntry {
  de: string;
  fr: string;
  unit: Unit;
}

interface Stem {
  k: string;
  /** Nothing but this very word. */
  exact: boolean;
}

export interface LibraryService extends LibraryEntry {
  /** Its place in the list: the general service stands before the special ones. */
  i: number;
  keys: readonly Stem[];
  /** They tell services with the same keys apart. */
  ctx: readonly Stem[];
  /** Without one of them the text means another service. */
  need: boolean;
}

export interface LibraryHit {
  e: LibraryService;
  score: number;
}

/** From here on a text names the service; less only supports a service of the catalog. */
const CLEAR = 2.4;
/** The thing is named, but not what is to be done with it. */
const NAMED = 1.9;
const LEAST = 1.4;

const services: readonly LibraryService[] = LIST.map(([de, fr, unit, keys, context], i) => {
  const need = context.startsWith("!");
  const ctx = stemsOf(need ? context.slice(1) : context);
  return { i, de, fr, unit, keys: stemsOf(keys), ctx, need };
});

function stemsOf(field: string): Stem[] {
  const full = field.replace(/@(\w+)/g, (_, group: keyof typeof VERBS) => VERBS[group]);
  return full
    .split(/\s+/)
    .filter(Boolean)
    .map((word) => {
      const k = norm(word).replaceAll(" ", "");
      return { k, exact: word.startsWith("=") || k.length <= 3 };
    });
}

export const library = (): readonly LibraryEntry[] => services;

/** By its German name. */
export const serviceNamed = (name: string) => services.find(({ de }) => de === name) ?? null;

// ---- One word ----

interface Reference extends Stem {
  e: LibraryService;
  isKey: boolean;
}

const byFirst = new Map<string, Reference[]>();
/** Those that also count inside a compound word. */
const byText = new Map<string, Reference[]>();

function enter(index: Map<string, Reference[]>, key: string, reference: Reference) {
  const list = index.get(key);
  if (list) list.push(reference);
  else index.set(key, [reference]);
}

for (const e of services) {
  for (const isKey of [true, false]) {
    for (const stem of isKey ? e.keys : e.ctx) {
      const reference = { ...stem, e, isKey };
      enter(byFirst, stem.k.charAt(0), reference);
      if (!stem.exact && stem.k.length >= 4) enter(byText, stem.k, reference);
    }
  }
}

/** They look like misspelt words of the trades: "suchen" and "souche", "paket" and "parket". */
const ORDINARY = new Set(
  stems(`
    abnahme, durchrechnen, durchrechnet, ausfrasen, abrechnung, abschluss, anhang, anhangen, ansehen, ausgeraumt, ausrichtung, ausserdem, ausserhalb,
    ausstellung, auszubessern, ausgebessert, ausbessern, brennen, einkauf, elektroauto, elektroautos, entfetten, erreichen, fliegengitter, gefallen, gemacht, kanten, kosten,
    kostenrahmen, kostenvoranschlag, leistungen, leistungsverzeichnis, lieber, locher, luften, machen, naturlich,
    restaurant, schrauben, termin, termine, terminvorschlag, tragen, wachsen, baugesellschaft, speicher, gleichen,
    schatzungsweise, wintergarten, zuschutten, aufschutten, zugeschuttet, aufgeschuttet, versicherungsnummer,
    carre, carres, changement, entre, entreprise, entreprises, refais, refaisons, location, vitrification, telephonique, faisable, clipsable,
    mirupafshim, pafshim, tungjatjeta, shkollen, shkolles, rrenjet,
    suche, suchen, sollte, sollten, schnell, schnelle, schnelles, schauen, schalten, schaden, schutz, schutzen, schatten,
    helfen, vorhanden, vorhandene, vorhandenen, paket, pakete, netto, geandert, bewahren, entfernt, entfernen, entfernung,
    abfahrt, planer, planieren, markieren, markiert, gestellt, aufheben, ausgeben, verzug, siegel, mobil, mobile,
    ensuite, conduire, condition, conditions, restaurer, ouvrir, versicherung, versicherungen, austausch, austauschen, austauscht, ausgetauscht, deplacer, percent,
    terrain, terrains, shtepi, shtepia, shtepise, shtepine, shkolla, shkolle, udhezim, ndihme, ndihma, perseri, perseritje, dimeror, perndryshe, immeuble, immeubles, ausgebessert, bewertung, bewertungen, schneiden, schneidet, aufbau, aufbauen, aufgebaut`),
);

const TYPO = 0.75;
const COMPOUND = 0.8;
const BEGINNING = 0.95;

/** How well a word fits a stem with the same first letter. */
function strength(word: string, { k, exact }: Stem): number {
  if (word === k) return 1;
  if (exact) return 0;
  if (word.startsWith(k)) return BEGINNING;
  // Shorter words with one letter changed are other words: "material" and "maler".
  if (k.length < 6 || ORDINARY.has(word)) return 0;
  const lengths = [k.length - 1, k.length, k.length + 1];
  return lengths.some((n) => word.length >= n && isNear(word.slice(0, n), k)) ? TYPO : 0;
}

/** At most one letter is missing, added or changed. */
function isNear(a: string, b: string): boolean {
  if (Math.abs(a.length - b.length) > 1) return false;
  let at = 0;
  while (at < a.length && a[at] === b[at]) at++;
  const restA = a.slice(a.length >= b.length ? at + 1 : at);
  const restB = b.slice(b.length >= a.length ? at + 1 : at);
  return restA === restB;
}

interface WordHits {
  keys: ReadonlyMap<LibraryService, number>;
  ctx: ReadonlyMap<LibraryService, number>;
}

const hitsOf = remembered((word) => find(word.replace(FINISHING, "")));

/** Over a terrace stands another work than under it, and a town is none. */
const OTHER = /uberdach|(?<!nass)bereich(?:e[ns]?|s)?$|^prishtin|^prizren|^rrafsh/;
/** Who finishes a loft takes nothing out of it. */
const FINISHING = /(?<=dach|geschoss|boden|keller|innen)ausbau$/;

/** What is longer is no word: a link, or a picture as text. */
const LONGEST_WORD = 50;

function find(word: string): WordHits {
  const keys = new Map<LibraryService, number>();
  const ctx = new Map<LibraryService, number>();
  if (word.length > LONGEST_WORD || OTHER.test(word)) return { keys, ctx };
  const add = ({ e, isKey }: Reference, value: number) => {
    const hits = isKey ? keys : ctx;
    if (value > (hits.get(e) ?? 0)) hits.set(e, value);
  };
  for (const reference of byFirst.get(word.charAt(0)) ?? []) {
    add(reference, strength(word, reference));
  }
  for (let n = 4; n <= word.length - 3 && !ORDINARY.has(word); n++) {
    // One letter is no part of a word: "gestrichen" has no "Estrich".
    for (let at = 2; at + n <= word.length; at++) {
      for (const reference of byText.get(word.slice(at, at + n)) ?? []) add(reference, COMPOUND);
    }
  }
  return { keys, ctx };
}

/** Whether a normalised word names a work; "verlegen" alone names none. */
export const namesService = (word: string) => hitsOf(word).keys.size > 0;

const verbs = stemsOf(ALL_VERBS);

const removals = stemsOf("@DEMO");
/** They only begin like a verb. */
const NO_VERB = /^(?:anschliessend|rauspund|montags?|montant|einbau(?!en$)\p{L}{2,})$/u;
const isAny = (word: string, stems: readonly Stem[]) =>
  !OTHER.test(word) &&
  !NO_VERB.test(word) &&
  stems.some((stem) => stem.k[0] === word[0] && strength(word, stem) >= BEGINNING);

/** No service is known by it alone, and yet it is a thing. */
export const isFacade = (word: string) => /^fa(?:ss?|c)ad/.test(word);

/** Whether it tells what is to be done. */
export const isVerb = remembered(
  (word) => isAny(word, verbs) || (SETS.test(word) && isAny(word.replace(SETS, "en"), verbs)),
);
/** "Wer setzt uns 6 Steckdosen?" */
const SETS = /(?<=\p{L}{3})t$/u;

const making = stemsOf("@LAY @INST");
export const isMaking = (word: string) => isAny(word, making);

/** The services that end with less than there was. */
const removing = new Set(
  services.filter(({ de, keys, ctx }) => {
    const all = new Set([...keys, ...ctx].map(({ k }) => k));
    return (
      removals.every(({ k }) => all.has(k)) ||
      /Abbruch|Rückbau|entfernen|durchbruch|schutt/i.test(de)
    );
  }),
);

export const isRemoving = (service: LibraryService) => removing.has(service);

/** Whether a service of the firm may be meant: "Estrich raus" is no new one, and "Boden 7 m²" removes none. */
export function isSameWay(item: CatalogItem, text: string): boolean {
  const e = classOf(item);
  const isGone = isRemoved(text);
  const isLess = e !== null && isRemoving(e);
  return isGone ? isLess || GOES.test(item.name) : !(isLess && e.need);
}

const isRemoved = remembered((text) => words(meant(text)).some(isRemoval));

/** "Graffitientfernung", "Schneeräumung" */
const GOES =
  /entfern|räum|entsorg|abbau|ausbau|abbruch|abtrag|abtransport|rückbau|demont|entrümpel|fällung/i;

const painting = new Set(services.filter(({ keys }) => keys.some(({ k }) => k === "streich")));
export const isPainting = (service: LibraryService) => painting.has(service);

const cleaning = stemsOf("@CLEAN karcher hochdruck");

/** "Dachrinnenreinigung" */
export const isCleaning = remembered((text) =>
  words(meant(text)).some((word) =>
    cleaning.some(({ k, exact }) => (exact ? word === k : word.includes(k))),
  ),
);

/** Whether a thing is to go. */
export const isRemoval = remembered((word) => isAny(word, removals));

// ---- What is done ----

const withStem = (stem: RegExp) =>
  new Set(services.filter(({ keys, ctx }) => [...keys, ...ctx].some(({ k }) => stem.test(k))));

const cleaned = withStem(/reinig/);
const ground = withStem(/^schleif$/);
const trimmed = new Set(services.filter(({ de }) => /schnitt|fällung/.test(de)));

/** Who says one of the words means only such a service: "die Terrasse reinigen" lays none. */
const DOINGS: readonly (readonly [
  words: string,
  but: string,
  fits: (e: LibraryService) => boolean,
])[] = [
  ["@CLEAN karcher", "", (e) => cleaned.has(e)],
  [
    "schleif abschleif geschliff abgeschliff =poncer =abschliffe =schliffe",
    "",
    (e) => ground.has(e),
  ],
  // "Die Hecke rausreissen" is no trimming, and to plant one neither.
  ["@DEMO", "@LAY @INST", (e) => removing.has(e) || GOES.test(e.de)],
  [
    "pflanz bepflanz gepflanzt planter plantat mbjell =rein =setzen =gesetzt ersetz ersatz remplac",
    "schneid schnitt geschnitt taill krasit shkurt prerj",
    (e) => !trimmed.has(e),
  ],
];
const doings = DOINGS.map(([words, but, fits]) => ({
  words: stemsOf(words),
  but: stemsOf(but),
  fits,
}));

// ---- A text ----

const CONTEXT = 0.75;
const MOST_CONTEXT = 2;

const BOUGHT: ReadonlySet<string> = new Set(["kg", "l", "Sack"]);

const MOST_TEXTS = 2000;
const ranked = new Map<string, readonly LibraryHit[]>();

/** The services that a text speaks of, best first. */
export function libRank(text: string, unit?: string | null): readonly LibraryHit[] {
  const key = `${unit}|${text}`;
  let hits = ranked.get(key);
  if (!hits) {
    hits = rankedBy(text, unit);
    if (ranked.size >= MOST_TEXTS) ranked.clear();
    ranked.set(key, hits);
  }
  return hits;
}

function rankedBy(text: string, unit: string | null | undefined): LibraryHit[] {
  const keys = new Map<LibraryService, number>();
  const ctx = new Map<LibraryService, number>();
  const said = words(meant(text));
  const isCovered = said.some((word) => COVERS.test(word));
  const isTorn = said.some(isRemoval);
  // "Déposer le carrelage, sol et murs"
  const isOnIt = said.some((word) => !isVerb(word) && !SURFACE.test(word) && namesService(word));
  said.forEach((word, at) => {
    if (/^\d/.test(word) || said.indexOf(word) < at) return;
    const hits = hitsOf(word);
    // "Alte Treppe abbrechen und entsorgen"
    if (isTorn && isOnIt && word.startsWith("entsorg")) return;
    const isObject = (isCovered && !COVERS.test(word)) || (isOnIt && SURFACE.test(word));
    const weight = isPlace(said, at) ? (ROOM.test(word) ? 0 : PLACE) : isObject ? PLACE : 1;
    for (const [e, value] of weight ? hits.keys : []) {
      keys.set(e, Math.max(value * weight, keys.get(e) ?? 0));
    }
    for (const [e, value] of hits.ctx) ctx.set(e, value + (ctx.get(e) ?? 0));
  });
  const isSaid = (stems: readonly Stem[]) => said.some((word) => isAny(word, stems));
  const done = doings.filter(({ words, but }) => isSaid(words) && !isSaid(but));
  // A terrace or a gutter is cleaned, not the building.
  const isOther = (word: string) =>
    isFacade(word) ||
    /^(?:dach|solar|stein)/.test(word) ||
    [...hitsOf(word).keys.keys()].some((e) => !cleaned.has(e));
  const hasThing = said.some((word) => !isVerb(word) && !ROOM.test(word) && isOther(word));
  const found: LibraryHit[] = [];

  for (const [e, key] of keys) {
    if (done.some(({ fits }) => !fits(e)) || (hasThing && e.de === "Bauendreinigung")) continue;
    const context = Math.min(MOST_CONTEXT, ctx.get(e) ?? 0);
    if (e.need && !context) continue;
    // Who writes "putzen" means that, also where windows are counted, and "Zaun streichen" is painting.
    // "25 kg Fliesenkleber" is bought, not laid.
    if (unit && BOUGHT.has(unit) && e.unit === "m²") continue;
    const other = e.need || painting.has(e) ? 0 : -0.5;
    // Walls are no metres.
    const isThing = unit === "lfm" && painting.has(e) && e.unit === "Stk";
    const fit = unit ? (unit === e.unit ? 0.5 : isThing ? 0.3 : other) : 0;
    const score = 2 * key + CONTEXT * context + fit;
    if (score >= LEAST) found.push({ e, score });
  }
  return found.sort((a, b) => b.score - a.score || a.e.i - b.e.i);
}

/** What people mean by words that say something else, or too little. */
// biome-ignore format: a line each
const MEANT: readonly (readonly [said: RegExp, meant: string])[] = [
  // "Die Tür schliesst nicht mehr", "macht keinen Ton", "ne ferme plus", "schliesst schlecht", but not "ne shpi pas ores 17"
  [/(?<!\p{L})(?:funktionier|gehen|geht|schlie(?:ss|ß)|öffne|brenn|heiz|läuft)\p{L}* (?:sich )?nicht(?: mehr| richtig)*(?: ab| an| auf| zu)?/giu, "defekt"],
  [/(?<!\p{L})nicht (?:mehr |richtig )*(?:funktionier|gehen|geht|schlie(?:ss|ß)|öffne|brenn|heiz|läuft)\p{L}*/giu, "defekt"],
  [/(?<!\p{L})(?:funktionier|ga+h?|lauf|schlü+s|brenn|heiz)\p{L}* (?:nüm+\p{L}*|n[öi]d (?:meh|richtig))(?: ab| a| uf| zue)?(?!\p{L})/giu, "defekt"],
  [/(?<!\p{L})(?:macht keine?n? \p{L}+|ne (?!(?:sommes|suis|ai|avons|avez|ont|sa[iv]\p{L}*|v[eo]u\p{L}*) )(?:se |s['’])?\p{L}+ (?:pas(?! or[eë]s)|plus))/giu, "defekt"],
  [/(?<!\p{L})(?:ferme|marche|schlie(?:ss|ß)t|läuft) (?:mal|schlecht|langsam)/giu, "defekt"],
  [/(?<!\p{L})(?:wird|werden) (?:\p{L}+ )?nicht (?:mehr |richtig |ganz )*(?:warm|hei(?:ss|ß)|kalt|hell)(?!\p{L})/giu, "defekt"],
  [/(?<!\p{L})(?:ist|sind) nicht (?:mehr |ganz |richtig )*(?:dicht|gerade|eben|stabil|fest|schön|gut|in ordnung)(?!\p{L})/giu, "defekt"],
  [/(?<!ce )(?<!\p{L})n['’]est (?:pas|plus) (?:tr[èe]s |bien )?(?:droite?|[ée]tanche|stable|fixe|belle|beau|bonne?|plate?)(?!\p{L})/giu, "defekt"],
  // Who cuts its branches fells no tree.
  [/(?<!\p{L})(?:couper|pre[rj]?\p{L}?) (?:(?:les|des|quelques|do|disa) )?(?:branches?|deg[ëe]\p{L}{0,2})(?: (?:du|de la|des|[ei]|t[ëe]) \p{L}+)?/giu, "taille arbre"],
  // "Ob der Kamin in Ordnung ist", "oxhaku a është mirë": somebody is to find out.
  [/(?<!(?<!\p{L})(?:weil|da|dass|was|wenn) .*)(?<!\p{L})(?:in ordnung|noch (?:gut|dicht)) (?:ist|sind)(?=\W*$)/giu, "defekt"],
  [/(?<=(?<!\p{L})si .+ )(?:est|sont) (?:encore )?(?:en (?:bon )?[ée]tat|en ordre|bonne?s?)(?!\p{L})/giu, "defekt"],
  [/(?<=\p{L} )a (?:[ëe]sht[ëe]|jan[ëe]) (?:(?:i|e|t[ëe]|n[ëe]) )?(?:mir|rregull)\p{L}*/giu, "defekt"],
  // "Barzahlung ist kein Problem"
  [/(?<!\p{L})(?:kein|pas de|s?['’]?ka) probl[eè]m\p{L}*/giu, ""],
  // "Jetzt geht die Klingel nicht mehr"
  [/(?<!\p{L})(?:funktioniert|geht|läuft|brennt|heizt|schlie(?:ss|ß)t) (?:die|der|das|unsere?|meine?) \p{L}+ (?:\p{L}+ )?nicht(?: mehr| richtig)?/giu, "$& defekt"],
  // Whatever it doesn't do any more: "der Kamin zieht nicht richtig"
  [/(?<!\p{L})(?!brauch|soll|will|m[öo]cht|wohn|arbeit|leb|gibt|hat|komm|wird|muss|kann|passt)\p{Ll}{3,}t (?:sich )?nicht (?:mehr|richtig)(?!\p{L})/gu, "defekt"],
  // Albanian has one word for what broke and what is torn down: "mu ka prish bojleri", "nuk po punon".
  [/(?<!\p{L})(?:(?:m['’]?|na )u (?:ka )?|m[ae] ka |na (?:[ei] )?ka |(?:[ëe]sht[ëe]|[ao]sht) (?:e |i )?)(?:prish|thy|shtremb|k[eë]put|kris|gris|ndryshk|ngec)\p{L}*/giu, "defekt"],
  // "Muri u rrzu", but not "muri duhet me u rrzu"
  [/(?<!me )(?<!\p{L})u (?:ka )?(?:rr[eë]?zu|shemb|prish|thy|plas|liru|shk[eë]put|kalb|shtremb|k[eë]put|kris|gris|ndryshk|ngec)\p{L}*/giu, "defekt"],
  [/(?<!\p{L})(?:s['’]|nuk )(?:po )?(?:[eiu] )?(?:ndal|mban|pun|mbyll|mbush|hap|nxeh|ndez|ngroh|ngri|zbre)\p{L}*/giu, "defekt"],
  // Whatever it doesn't do: "zilja nuk bjen", but not "nuk duhet"
  [/(?<!\p{L})(?:s['’]|nuk )(?:po )?(?:[eiu] )?(?!duh|mund|muj|kan|jan|shkon|[ëe]sht|[oa]sht|vjen|vijn|din|kusht|pagu|nevoj|banon|jeton|punon\p{L})\p{L}{2,}(?:en|et|on|an|in|jn[ëe])(?!\p{L})/giu, "defekt"],
  [/(?<!\p{L})(?:s['’]?|nuk )ka(?:n[ëe]?)? (?:drit|rrym|uj[ëei]?(?!\p{L})|ngrohj|presion)\p{L}*/giu, "defekt"],
  // "Olluqet me i pastru prej gjetheve"
  [/(?<=(?<!\p{L})pastr\p{L}* )(?:prej|nga) \p{L}+/giu, ""],
  // "Eine Dusche statt der Wanne", "Küche streichen ohne Decke"
  [/(?<!\p{L})(?:ohne|sans|statt|anstatt|anstelle|au lieu|n[ëe] vend) (?:(?:de[rsnm]|die|das|de|d['’]une?|la|les?|l['’]|du|t[ëe]) ?)*\p{L}{3,}/giu, ""],
  // "Vrimat me i mbyll para se me lye", "vor dem Streichen"
  [/(?<!\p{L})(?:para se me \p{L}+|avant (?:de |d['’])\p{L}+(?:er|ir|re)|vor dem \p{Lu}\p{Ll}+en)(?!\p{L})/giu, ""],
  // "Repeindre le couloir, plafonds compris"
  [/(?:murs|plafonds?) (?:compris|inclus)(?!\p{L})/giu, ""],
  // The tap of a washbasin is no washbasin, nor is a door's pane a door.
  [/(?<=(?:robinet|m[ée]langeur|mitigeur|rubinet|bateri|vitre|carreau)\p{L}* )(?:de la |du |de l['’]|des |de |[ei] )(?:lavabo|douche|baignoire|[ée]vier|lavaman|dush|port|fen[eê]tr|der|dritar)\p{L}*(?: d['’]entr[ée]e)?/giu, ""],
  [/(?<!\p{L})f[äe]nscht\p{L}*/giu, "Fenster"],
  [/(?<!\p{L})(?:abfl[uü]ss|siphon)\p{L}*(?= (?:\p{L}+ ){0,3}(?:reinig|putz|durchsp[uü]l|frei))/giu, "$& Rohrreinigung"],
  // "Den Keller räumen" is no room.
  [/(?<!\p{L})(?:ge)?räum(?:en|t)(?!\p{L})/gu, "ausräumen"],
  [/portes?-fen[eê]tres?/giu, "Balkontür"],
  [/lave-?mains?(?!\p{L})/giu, "lavabo"],
  // Of a gutter nobody rakes leaves.
  [/(?<=(?:goutti|chéneau|rinne).*)(?:pleine?s? de|voller|voll) (?:feuilles|laub|mousse|moos)/giu, "verstopft"],
  // Who has it painted means the walls, not the steps.
  [/(?<=pein.*)cages? d['’]escaliers?|cages? d['’]escaliers?(?=.*pein)/giu, "Treppenhaus"],
  [/fensterl[äa]den?(?!\p{L})/giu, "volet"],
  [/(?:fen[eê]tres? de toit|dritar\p{L}* (?:e |t[ëe] )?(?:kulm|[çc]ati)\p{L}*)/giu, "Dachfenster"],
  // On their outside doors and windows are no façade.
  [/(?<=(?:t[üu]r|fenster|(?<!\p{L})der[aëe]|dyer|dritar|(?<!\p{L})porte|fen[êe]tre|volet|l[äa]den)\p{L}*(?: \p{L}+){0,2} )(?:(?:nga|von|de) |à l['’])?(?:au(?:ss|ß)en|jasht[ëe]?|l?['’]?ext[ée]rieure?s?)(?!\p{L})/giu, ""],
  [/(?<!\p{L})au(?:ss|ß)en (?=(?:\d+ |die |alle )?(?:fenster|t[üu]r))/giu, ""],
  // "Fenster aus PVC", but "sol en PVC" is a floor.
  [/(?<!(?:b[oö]den|bode|belag|sols?|rev[êe]tement|dysheme\p{L}*|pod\p{L}?) )(?<!\p{L})(?:me|prej|aus|durch|en|par) (?:du )?pvc(?!\p{L})/giu, ""],
  [/(?<!\p{L})priz\p{L}* (?:(?:t[ëe]|p[ëe]r) )?(?:rrjet|internet)\p{L}*/giu, "netzwerkdose"],
  [/(?<!\p{L})(?:led[- ]?(?:panel|pannea)\p{L}*|(?:panel|pannea)\p{L}* led)(?!\p{L})/giu, "Leuchte"],
  [/(?<!\p{L})(?:[ëe]sht[ëe]|[ao]sht|u) (?:[ei] )?(?:bllok(?!\p{L})|blloku\p{L}*|z[aë]n[ëe]?(?!\p{L}))/giu, "verstopft"],
  [/glaskeramik/giu, ""],
  [/murs? de cl[ôo]ture/giu, "mur"],
  [/garde-?corps/giu, "Geländer"],
  [/plates?-bandes?/giu, ""],
  [/(?:joints?|fugen?) (?:(?:de la|du|der|des|an der|um die) )?(?:baignoire|douche|lavabo|badewanne|waschbeckens?)/giu, "silikonfuge"],
  // "Silikonin krejt rreth vaskës", "Silikon rund um die Badewanne"
  [/(?<!\p{L})sili[ck]on\p{L}* (?:(?:krejt|rreth|p[ëe]rreth|n[ëe]|t[ëe]|[ie]|rund|um|in|an|bei|de[rs]?|die|autour|dans|la|du) )+(?:vask|dush|douch|badewann|baignoir|wann|lavaman|waschbeck|lavabo)\p{L}*/giu, "silikonfuge"],
  [/(?<!\p{L})pastrim\p{L}* (?:i )?(?:final|p[ëe]rfundimtar)\p{L}*/giu, "Endreinigung"],
  // "6 peme frutore me i mbjell", "planter 3 arbres fruitiers"
  [/(?<!\p{L})pem\p{L}*(?: frut\p{L}*)? (?:me )?(?:[iu] )?mbjell\p{L}*|(?<!\p{L})arbres?(?: fruitiers?)? à planter|(?<!\p{L})plant(?:er|ation)(?: (?:d['’]|de|des|les|une?|\d+))* ?arbres?(?: fruitiers?)?/giu, "Baum pflanzen"],
  // Of wood, not a tree to be cut
  [/(?<!\p{L})(?:prej|nga|me) dru(?:ri|rit|ni|nit|nj)?(?!\p{L})/giu, "holz"],
  [/(?<!\p{L})bari?n? [ie] keq/giu, "unkraut"],
  [/(?<!\p{L})[zs]meril\p{L}*/giu, "schleifen"],
  [/(?<!\p{L})mur\p{L}? ndar[ëe]s\p{L}*/giu, "Trennwand"],
  // No lamps
  [/(?<!\p{L})lamperi\p{L}*/giu, "lambris"],
  // What belongs to a thing is no other one: "lavaman i ri me armatur", "Türen lackieren mit Rahmen"
  [new RegExp(`(?<=\\p{L}{3} )${WITH_PARTS}`, "giu"), ""],
  [/(?<!\p{L})lave-?(?=vaisselle|linge)/giu, ""],
  [/(?<!\p{L})portes? de (?:la )?douche(?!\p{L})|duscht[üu]r(?:en)?(?!\p{L})/giu, "Duschwand"],
  // "Badezimmertür", "Nebeneingangstür"
  [/(?<!\p{L})(\p{L}{3,})(?<!haus|zimmer|eingangs|wohnungs|innen|terrassen|balkon|garten|schiebe)tür(?=en|\P{L}|$)/giu, "$1 tür"],
  // "Der alte Zaun muss weg": on its own the word is a path.
  [/(?<!\p{L})weg (?:muss|mue?ss?|soll|kommt)(?!\p{L})/giu, "$& entfernen"],
  [/(?<!\p{L})(?:muss|müssen|sollen?|kann|kommt|kommen) (?:weg|ab)(?!\p{L})/giu, "$& entfernen"],
  [/(?<!(?<!\p{L})(?:gebe?n?|ziehen?) .*)(?<=(?:\p{L}{3}|\)) )(?:ab(?=$| \()|weg(?=,|$| \d| \(| mit ))/giu, "$& entfernen"],
  [/(?<=alte[nrs]? \p{L}{3,30} )entsorgen(?!\p{L})/giu, "$& entfernen"],
  [/sauber ?(?:zu )?(?:machen|macht|gemacht)/giu, "reinigen"],
  // "Tepihu me u la": in French the word is an article.
  [/(?<!\p{L})me (?:(?:i|e|u|ma|mi|na) )*la(?!\p{L})/giu, "$& pastrim"],
  [/couches? de blanc|coup de (?:blanc|pinceau)/giu, "peinture"],
  [/(?<!\p{L})(?:dal|qit|nxjerr)\p{L}* jasht\p{L}*/giu, "largim"],
  // "Vrimat me i mbyll para se me lyer"
  [/(?<!\p{L})(?:para se|bevor|avant (?:de |d['’])).*/giu, ""],
  // Only a date
  [/(?<!\p{L})avant (?=l['’]|la |le |fin |d[ée]but )/giu, ""],
  [/(?<![\p{L}-])Dosen(?!\p{L})/giu, "Steckdosen"],
  // Only that of a shower is one of its own.
  [/(?<!\p{L})parois?(?! (?:de douche|vitr|en verre))(?!\p{L})/giu, "mur"],
  // Who fills or paints a partition builds none.
  [/(?:(?:trenn|zwischen|leichtbau)w[aä]nde?|cloisons?)(?= (?:\p{L}+ )?(?:spachtel|verputz|streich|enduire|peindre))/giu, "mur"],
  // A ditch is dug.
  [/(?<!\p{L})(?:hap|[qç]el)\p{L}* (?:nj?[eëi] )?kanal\p{L}*|(?<!\p{L})kanal me e (?:hap|[qç]el)\p{L}*/giu, "germim"],
  // One of concrete is no tile, nor is a worktop. But "pllaka betoni" are several.
  [/(?<!\p{L})pllak(?:[eë]?n? (?:e )?|a e )beton\p{L}*/giu, "dalle beton"],
  [/(?<!\p{L})kub[eë]z\p{L}* (?:(?:prej|nga) )?gur\p{L}*/giu, "kubeza"],
  [/(?<!\p{L})pllak\p{L}* (?:e |t[ëe] )?pun[ëe]s/giu, "Arbeitsplatte"],
  // "5 Fenster mit 3 Scheiben"
  [/(?<!\p{L})(?:mit|avec|[aà]|me) (?:\d|zwei|drei|deux|trois|dy|tri|tre) (?:scheib|fl[üu]gel|vitr|battant|xham|kanat)\p{L}*/giu, ""],
  [/(?<!\p{L})tok[eë] (?:[et] ?[eë]? )?(?:re|mir[eë]|kopsht\p{L}*)(?!\p{L})/giu, "humus"],
  [/(?<!\p{L})der[aeë]n? (?:(?:e|t[ëe]) )?ballkon\p{L}*/giu, "Balkontür"],
  // "Nuk punon shkarkimi i dushit": the drain, not the shower
  [/(?<!\p{L})shkarkim\p{L}* (?:[ie]|t[eë]) \p{L}{3,}/giu, "abfluss verstopft"],
  [/(?<!\p{L})hap\p{L}* (?:nj[eë] )?der\p{L}* n[eë] mur\p{L}*/giu, "Mauerdurchbruch"],
  [/(?<!\p{L})tabel\p{L}* (?:e )?(?:reklam|emr|inform)\p{L}*/giu, "reklame"],
  // A car
  [/(?<!\p{L})(?:vetur|makin|kerr)\p{L}* elektrik\p{L}*/giu, ""],
  // Rock wool
  [/lesh (?:guri|xhami)/giu, ""],
  // Keys are fetched, switches aren't.
  [/(?<!\p{L})[cçq]ele?s\p{L}* (?:[ie] )?(?:marr|merr|dor[ëe]z)\p{L}*/giu, ""],
  // "6 arbustes le long de la clôture"
  [/(?<!\p{L})(?:le long (?:de la |du |de l['’]|des )|entlang (?:de[rs]|dem|unsere[rs]) |p[ëe]rgjat[ëe] )\p{L}+/giu, ""],
  // "Planter 5 arbustes près de la clôture"
  [/(?<=\p{L} )(?:af[ëe]r|pran[ëe]|(?:pr[èe]s|à c[ôo]t[ée]) (?:de la |du |des |de l['’])|neben (?:de[mnr]|unsere[mnr]?)) ?\p{L}+/giu, ""],
  // Insulation inside a partition is that of no façade.
  [/(?<!\p{L})(?:d[äa]mmung|isolation|izolim\p{L}*) (?:in|dans|n[ëe]) (?:(?:der|die|la|les?) )?(?:\p{L}*w[äa]nde?|cloisons?|murs?|mur\p{L}{1,2})(?!\p{L})/giu, "$& innen"],
  [/(?<!\p{L})(?:neu )?s[äa]en(?!\p{L})/giu, "neu ansäen"],
  // "Grünabfall alles mitnehmen"
  [/(?:gr[üu]n(?:abf[aä]ll|schnitt|gut)|schnittgut|gartenabf[äa]ll|d[ée]chets verts|mbeturin)\p{L}*(?= [^,.]*(?:mit(?:zu|ge)?n[eo]hm|mitnimm|emport|marr[ëe]))/giu, "$& entsorgen"],
  // "Poser une terrasse en bois" lays no slabs.
  [/terrass[ae]n? (?:en|aus|mit|in) (?:bois|holz|wpc|composite|l[äa]rche|dielen)|tarr?ac\p{L}* (?:prej |me |nga )?(?:druri|drunj)\p{L}*/giu, "holzterrasse"],
  // It is no inner door.
  [/(?<!\p{L})(?:der[aeë]n?|porte)(?: automati\p{L}+)? (?:(?:p[ëe]r|du|de|e|i|t[ëe]) )?(?:garazh|garage|oborr)\p{L}*/giu, "portail"],
  [/(?<=(?:dritar|fen[eê]tr|fenster)\p{L}* )PVC/giu, ""],
  [/(?:LED-?|Leuchtstoff|Neon)(?:r[öo]hren?|-?leisten?|-?b[äa]nder|-?streifen|-?strips?)|(?:dalles?|panneaux?) LED/giu, "Leuchten"],
  [/(?<=(?:abfl[uo](?:ss|ß)|rohr|klo|wc|toilette|spüle)(?!\p{L}).*(?<!nicht)) (?:dicht|zu)(?=[\s.!]*$)/giu, " verstopft"],
  [/(?:apfel|birn|kirsch|pflaumen|zwetschgen)(?=b[äa]um)/giu, "Obst"],
  // Swiss for the tiles of a floor
  [/bod[ae]?platt[ae]n?(?!\p{L})/giu, "Bodenfliesen"],
  [/(?<!\p{L})(?:auf|unter) putz(?!\p{L})/giu, ""],
  [/(?<!\p{L})wurzeln?(?= (?:bitte |auch )*(?:aus)?(?:ge)?fr[äa]s)/giu, "stubben"],
  [/streichputz/giu, "Innenputz"],
  // Who seals or plasters it means the foot of the wall.
  [/(?<!\p{L})sockel(?!\p{L})(?=.* (?:neu )?(?:abdicht|verputz|streich|isolier|dämm|sanier|reinig))/giu, "Aussenwand"],
  // They are rooms.
  [/g[äa]ste-?wc|(?:wc|toiletten|dusch)-?r[äa]um(?:e[ns]?)?(?!\p{L})/giu, "Gästezimmer"],
  // To the Swiss it is the attic. But a crack in it is one in the floor.
  [/(?<!(?:riss|l[öo]ch|sch[äa]den|fuge)\p{L}* )(?<!\p{L})(?:im|in den|in unserem) estrich(?!\p{L})/giu, "im Zimmer"],
  // Who writes this in French is a property manager.
  [/(?:notre|votre|la|une|cette) r[ée]gie(?!\p{L})|r[ée]gie (?:du|de|des)(?!\p{L})/giu, " "],
  // "Rasen, 14 x pro Jahr"
  [/(?:rasen|gazon|pelouse|bar[ie]n?).*(?:(?:pro|im|par|n[ëe]) (?:jahr|monat|woche|an|mois|semaine|vit|muaj|jav[ëe])|w[öo]chentlich|alle \d+ (?:wochen|tage)|[cç]do (?:\p{L}+ )?(?:jav|muaj|dit)\p{L}*)/giu, "$& mähen"],
  // Albanian has one word for fence and hedge.
  [/gardh\p{L}* (?:i|e|t[ëe]) gj(?:elb|all)\p{L}*/giu, "hecke"],
  [/(?<!\p{L})(?:prer?j?\p{L}*|krasit\p{L}*|shkurt\p{L}*) (?:e )?gardh\p{L}*|gardh\p{L}* .*me (?:[eiu] )+(?:pre|krasit|shkurt)\p{L}*/giu, "$& hecke"],
  [/(?<!\p{L})(armoires?|commodes?|schr[aä]nke?|dollap\p{L}*) (?:à |mit |me )?\d (?:portes|t[üu]ren|dyer)/giu, "$1"],
  [/(?<!\p{L})barres? d['’]appui/giu, "haltegriff"],
  // "Crépi intérieur": "crépi" alone is for a façade.
  [/(?<!\p{L})cr[ée]pi(?=s? (?:int[ée]rieur|du (?:salon|couloir|s[ée]jour)))/giu, "enduit"],
  [/(?<!\p{L})(?:neue[nr]? wand(?!\p{L})|wand (?:rein|hin|einzieh|aufstell))/giu, "$& trennwand"],
];

export const meant = remembered((text) =>
  MEANT.reduce((read, [said, meant]) => read.replace(said, meant), text),
);

/** "Die Dusche fliesen" builds none. */
const COVERS =
  /^(?:(?:ge|ver)?fliest?(?:en)?|carreler|lackier(?:en|t)|laquer|streichen|gestrichen|peindre|repeindre|verputz(?:en|t)|(?:ge)?tapezier(?:en|t))$/;

const SURFACE = /^(?:b[oö]den?|sols?|dysheme\p{L}*|w[aä]nde?n?|murs?|mur[ei]t?)$/u;

/** In "Steckdosen in der Küche" nobody asks for a kitchen. */
const PLACE = 0.8;
const ROOM =
  /^(?:bad|banj|bain|kuch|kuzhin|cuisin|dusch|douch|wc|toilett|garten|jardin|kopsht|balkon|balcon)/;
/** "Une douche à la place de la baignoire" */
const FIXTURE = /^(?:dusch|douch|wc|toilett)/;
const WHERE = new Set(
  stems(
    "im, in, am, an, auf, beim, vor, hinter, neben, uber, unter, devant, dans, au, aux, sur, sous, ne, te, tek, nder",
  ),
);
const ARTICLES = new Set(
  stems("der, dem, den, das, die, unser, unserer, unserem, la, le, les, l, notre, nos, mon, ma"),
);

function isPlace(said: readonly string[], at: number): boolean {
  // "In der neuen Küche"
  const [before = "", first = ""] = said
    .slice(0, at)
    .filter((word) => !/^neue/.test(word))
    .toReversed();
  if (WHERE.has(before) || (ARTICLES.has(before) && WHERE.has(first))) return true;
  // "Le carrelage de la cuisine", "Mischbatterie Küche"
  const isThing = (word: string) => !isVerb(word) && !ROOM.test(word) && namesService(word);
  const isRoom = ROOM.test(said[at] ?? "") && !FIXTURE.test(said[at] ?? "");
  return isRoom && said.slice(0, at).some(isThing);
}

/** "Die alte Holzterrasse muss weg": also where no service is known for it. */
export function isToGo(text: string): boolean {
  const said = words(meant(text));
  return said.some(isRemoval) && said.some((word) => !isRemoval(word) && namesService(word));
}

/** Whether somebody who writes this wants the work, also without a figure. "The door is open" asks for nothing. */
export function asksForWork(text: string): boolean {
  const best = libRank(text)[0];
  if (!best || best.score < NAMED) return false;
  const said = [...new Set(words(text))];
  if (said.some((word) => isVerb(word) || /(?:zieren|putzen|pflastern|verfugen)$/.test(word)))
    return true;
  const telling = said.map(hitsOf).filter(({ keys, ctx }) => keys.has(best.e) || ctx.has(best.e));
  return best.score >= CLEAR && telling.length > 1;
}

// ---- The services of the firm ----

const classes = new WeakMap<CatalogItem, { from: string; e: LibraryService | null }>();

/** The standard service that one of the firm's catalog is. */
export function classOf(item: CatalogItem): LibraryService | null {
  const name = `${item.name} ${item.nameFr ?? ""}`;
  const from = `${name}|${item.unit}`;
  let read = classes.get(item);
  if (read?.from !== from) {
    read = { from, e: libRank(name, standardUnit(item.unit))[0]?.e ?? null };
    classes.set(item, read);
  }
  return read.e;
}

/** Whether they are about the same thing. Removing it and making it are two families. */
export function isFamily(a: LibraryService | null, b: LibraryService | null): boolean {
  if (!a || !b || a.need !== b.need) return false;
  const keys = new Set(a.keys.map(({ k }) => k));
  return b.keys.some(({ k }) => keys.has(k));
}

/** Whether a normalised word tells where or how a service is done. */
export const isContextOf = (word: string, service: LibraryService) => hitsOf(word).ctx.has(service);

/** Whether a normalised word is one that a service is known by: "fliesen", but not the wall that is tiled. */
export function carries(word: string, service: LibraryService): boolean {
  const { keys, ctx } = hitsOf(word);
  return keys.has(service) || (isVerb(word) && ctx.has(service));
}

/** What stands behind the word that a service is known by: the "streifen" of a "Kiesstreifen" */
export function headOf(word: string, { keys }: LibraryService): string {
  const ends = keys.flatMap(({ k, exact }) => {
    const at = exact ? (word.startsWith(k) && k.length > 2 ? 0 : -1) : word.indexOf(k);
    return at < 0 ? [] : [at + k.length];
  });
  return ends.length > 0 ? word.slice(Math.max(...ends)) : "";
}

/** Whether a word names a service as it is written: "Kosten" is no misspelt "Kasten" for sure. */
export const isSpelt = (word: string, service: LibraryService) =>
  (hitsOf(word).keys.get(service) ?? 0) > TYPO;
