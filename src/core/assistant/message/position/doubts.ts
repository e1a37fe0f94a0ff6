// Whether a service says all that the customer wrote, or another one may be meant.

import type { Lang } from "../../../base/i18n.ts";
import type { CatalogItem } from "../../../sales/service.ts";
import {
  carries,
  isAbout,
  isCleaning,
  isContextOf,
  isFamily,
  isMaking,
  isRemoving,
  isSpelt,
  isVerb,
  type LibraryService,
  namesService,
} from "../../library/index.ts";
import { meant } from "../../library/meant.ts";
import { form, says, WITH_PARTS } from "../../words/lexicon.ts";
import { COUNT } from "../../words/quantities.ts";
import { norm, unbound, words } from "../../words/text.ts";
import { standardUnit } from "../../words/units.ts";
import {
  hasVerb,
  isColour,
  namesPlace,
  namesSide,
  namesSurface,
  naming,
  OFTEN,
  plainRooms,
  serviceIn,
} from "../roles.ts";
import { isPartOf } from "./compounds.ts";
import { likeness } from "./doings.ts";
import { FACADE, heightIn, isRepair, OUTSIDE } from "./pick.ts";
import { doesOther, isStandard } from "./special.ts";

/** Behind them stands where, of what or for whom it is done. */
const isLink = (word: string) => says("where", word) || says("link", word);

/** "7 radiateurs à purger", "décollage moquette" */
const ACT = /^\p{L}{3,}(?:er|ir|dre|ttre|age)$/u;

/** "Remplacer le parquet par du carrelage" */
const SWAPPED = /^(?:par|gegen|durch)$/;
/** Behind them stands of what kind a thing is: "prise pour voiture", "pllaka e betonit". */
const OF_WHAT = /^(?:de|du|des|d|pour|fur|e|i|te|per)$/;
/** Other Albanian words behind them are qualities: "pllaka të vjetra". */
const GENITIVE = /(?:it|ut|es|ve)$/;
const isRoom = (word: string) => namesPlace(word) || says("wet", word);

/** Whether it makes another thing of the one before. A room doesn't, nor what a part belongs to: "robinet de la baignoire". */
function isKind(written: string, lang: Lang | null): boolean {
  const word = norm(written);
  if (lang === "sq" && !GENITIVE.test(word)) return false;
  // In German the others are no nouns, elsewhere they are names of brands and towns.
  if (/^\p{Lu}/u.test(written) !== (lang === "de")) return false;
  if (isLink(word) || isRoom(word) || EXPLAINING.some((list) => says(list, word))) return false;
  return !COUNTED.test(serviceIn(word)?.unit ?? "");
}
const EXPLAINING = ["around", "dimension", "time", "old", "new", "people"] as const;
const COUNTED = /^(?:Stk|Baum)$/;

const OF = /^(?:de|du|des|d|von|vom)$/;

/** By so many letters a word is known in another form. */
const STEM = 5;

/** Whether another service may be meant than the one that was found. */
export function isDoubtful(
  said: string,
  c: CatalogItem | null,
  service: LibraryService | null,
  lang: Lang | null,
  unit: string | null,
): boolean {
  const name = c?.name ?? service?.de ?? "";
  const names = [name, c?.nameFr ?? service?.fr ?? ""];
  if (name === "") return false;
  // "Kies ums Haus, 40 m": the work is paid by another unit than the material.
  const sold = standardUnit(c?.unit ?? "");
  // "Dachboden ausbauen: Gipskarton 70 m²": at the price of the boards alone?
  if (c?.type === "material" && /^(?:m²|lfm)$/.test(sold ?? "") && !DELIVERED.test(said))
    return true;
  // "Zaun 1,40 m hoch": not at the price of one of 1,23 m
  if (c && isOtherHeight(c.name, said)) return true;
  // "12 tuja": to be cut, or planted?
  if (unit === "Stk" && /^hecken/i.test(name)) return true;
  // "20 Ziegel": the name of the service doesn't say what was counted.
  if (unit === "Stk" && /^dacharbeit/i.test(name)) return true;
  if (c && unit !== sold && SOLD.has(sold) && !SOLD.has(unit ?? "")) return true;
  // "Dégraisser le sol de la cuisine, 35 m²": not at the price of a visit for each
  if (c && unit === "m²" && sold === "Einsatz") return true;
  if (names.some((name) => isJust(name, said))) return false;
  const text = withoutOld(said.replace(ASIDE, ""), service);
  return (
    naming(text).every(namesSide) ||
    says("bought", text) ||
    (ONCE.test(name) && REPEATED.test(said)) ||
    OTHERS.some(([of, isOther]) => of.test(name) && isOther(text)) ||
    KINDS.some(([of, kind]) => of.test(name) && kind.test(text) && !kind.test(name)) ||
    isOnOtherSide(text, name) ||
    isInstead(text, service) ||
    (isRepair(meant(text)) && !REPAIRS.test(name)) ||
    // "Laminat liefern"
    (DELIVERED.test(text) && !words(meant(text)).some(isMaking) && !GOODS.test(name)) ||
    // A new lavatory hasn't the price of its seat.
    (c !== null &&
      service !== null &&
      !isStandard(c) &&
      (doesOther(c, said, service) || isPartOf(c.name, service, said, "de"))) ||
    leavesOut(text, service, names.join(" "), lang) ||
    (service ? isOtherThan(service, text, name, lang) : !hasWordOf(text, names.join(" ")))
  );
}

/** But "bis 2 m" is for all that are lower. */
function isOtherHeight(name: string, said: string): boolean {
  const own = /(?<!(?:bis|über|ab) )(?<![\d.,])(\d+[.,]\d+) ?m(?![\p{L}²³\d])/iu.exec(name)?.[1];
  const height = own && heightIn(said);
  return Boolean(height) && height !== Number(own?.replace(",", "."));
}

/** "Remplacer la moquette par du parquet": what goes is a work of its own. */
const withoutOld = (text: string, service: LibraryService | null) =>
  COVERING.test(service?.de ?? "")
    ? text.replace(BY, (said, old: string) => (serviceIn(old)?.unit === "m²" ? "" : said))
    : text;
const COVERING = /^(?:Laminat|Vinylboden|Parkett|Teppichboden|Fliesen|Bodenfliesen) verlegen/;
/** But "laminati me vendosje" is laid. */
const BY =
  /(?<!\p{L})(?:(?:les?|la|de[rsn]|d[ui]e?|das|[ei]|t[ëe]) |l['’])?(\p{L}{4,})(?: (?:im|in de[rm]|dans(?: la| le)?|n[ëe]) \p{L}+)? (?:par|durch|gegen|me(?! (?:gjith[ëe]? )?(?:vendos|shtrim|montim|instalim))) (?=\p{L})/giu;

function isOtherThan(
  service: LibraryService,
  text: string,
  name: string,
  lang: Lang | null,
): boolean {
  const said = words(meant(text));
  return (
    !said.some((word) => isSpelt(word, service)) ||
    isPartOf(text, service, name, lang) ||
    // A ceiling is no suspended one.
    (service.need && !said.some((word) => isContextOf(word, service))) ||
    // Mown or made anew?
    (service.de === "Rasen anlegen" && !NEW_LAWN.test(text) && !hasVerb(text)) ||
    // "Remplacer le sol (lino à enlever)": and what comes then?
    (isRemoving(service) && said.some(isMaking))
  );
}

/** "Außen" alone doesn't mean the "Außenanlagen", but "Stauden schneiden" the "Staudenschnitt". */
const hasWordOf = (text: string, names: string) => {
  const isDone = hasVerb(text);
  const isOf = (word: string) => (own: string) =>
    own.startsWith(word.slice(0, -2)) && (isDone || Math.abs(word.length - own.length) <= 2);
  return words(text).some((word) => word.length > 3 && words(names).some(isOf(word)));
};

const SOLD: ReadonlySet<string> = new Set(["t", "kg", "l", "Sack", "m³"]);

/** Whether somebody wrote the name of a service and nothing else. */
function isJust(name: string, said: string): boolean {
  const [whole, own] = [said, name].map((text) => ` ${norm(text)} `) as [string, string];
  return own.trim() !== "" && whole.includes(own) && naming(whole.replace(own, " ")).length === 0;
}

const REPEATED = new RegExp(OFTEN, "iu");
/** Nobody has it done twice a year. */
const ONCE = /montieren|bauen|verlegen|setzen|streichen|bauendreinigung/i;

/** "Au-dessus de", "le long de la", "entlang dem", "prapa" */
const BESIDE = [
  "(?:(?:au-desso?us|le long|à c[ôo]t[ée]|autour|en face|au bout|au fond|pr[èe]s) (?:de (?:la |l['’])?|du |des )|(?:devant|derrière) (?:les? |la |l['’]))",
  "(?:(?:neben|über|unter|hinter|vor|entlang|gegenüber|rund um) (?:de[mnrs]|die|das) )",
  "(?:(?:mbi|pran[ëe]|af[ëe]r|prapa|(?:p[ëe]r)?gjat[ëe]|n[ëe]n) )",
].join("|");

/** How often, when, where and how far it is done makes no other work of it: "avant d'emménager", "bis Decke". */
const ASIDE = new RegExp(
  [
    OFTEN,
    `(?<!\\p{L})(?:${BESIDE})\\p{L}+(?: de travail)?(?!\\p{L})`,
    "(?<=(?<!\\p{L})salles?) (?:à manger|de (?:jeux?|réunions?|séjour|classe|sport)|d['’]attente)(?!\\p{L})",
    // "Pour arroser", "zum Giessen"
    "(?<!\\p{L})(?:pour \\p{L}{3,}(?:er|ir|re)|zum \\p{L}{3,}en)(?=[\\s.]*$)",
    "(?<!\\p{L})(?:avec|en|mit|aus|me|prej) (?:de la )?(?:laine|ouate|(?:glas|stein|mineral)wolle|lesh)(?: de \\p{L}+| xhami| guri)?",
    "(?<!\\p{L})(?:avant de |avant d['’]|para se me |vor dem |vor der )\\p{L}+(?: brenda| mrena)?",
    // "Demolim i murit mes kuzhines edhe dhomes"
    "(?<!\\p{L})(?:zwischen|entre|mes|midis) (?:(?:de[mnr]|la|les?|l['’]) ?)?\\p{L}+(?: (?:und|et|e?dhe) (?:(?:de[mnr]|la|les?|l['’]) ?)?\\p{L}+)?(?: (?:s[ëe] )?(?:dites|gjumit))?",
    WITH_PARTS,
    // A partition is insulated, and a suspended ceiling is made of plasterboard.
    "(?<=faux[- ]plafonds?[^,]*)(?<!\\p{L})(?:en )?placo\\p{L}*",
    "(?<=(?:cloison|st[äa]nderw|trennw|leichtbauw|ndar)[^,]*)(?<!\\p{L})(?:mit|avec|me) (?:d[äa]mmung|isolation|izolim\\p{L}*)",
    "(?<!\\p{L})(?:mit|avec|me) (?:\\p{L}+)?garan[tcç]i\\p{L}*(?: (?:de|p[ëe]r) \\p{L}+)?",
    "(?<!\\p{L})(?:double|triple) vitrages?(?!\\p{L})",
    "(?<!\\p{L})(?:hors|sans(?: la)?) fournitures?(?!\\p{L})",
    "(?<!\\p{L})(?:avant|apr[èe]s) (?:le \\d+(?:er)?|fin|début|mi)[ -]\\p{L}+",
    // "Il est très vieux", "le papier peint est à enlever avant", "te vjetrat pllakat"
    "(?<!\\p{L})(?:avant|auparavant)(?=[\\s.,]*$)",
    "(?<!\\p{L})vjetrat(?= \\p{L})",
    "(?<!\\p{L})(?:qui|ils?|elles?) (?:est|sont|devient) (?:(?:très|trop|assez|bien|vraiment) )*(?:vieux|vieille|ancien|d['’]origine)\\p{L}*",
    "(?<!\\p{L})qui (?:date|commence à dater|a (?:plus de )?\\d+ ans)(?: (?:un peu|pas mal|de \\S+))?(?=[\\s.,]*$)",
    // "Si ce n'est pas trop cher", "wenn es nicht zu teuer ist"
    "(?<!\\p{L})(?:si (?:ce n['’]est|c['’]est|ça (?:ne )?co[ûu]te) pas trop cher|(?:wenn|falls|sofern) (?:es |das )?nicht (?:zu |allzu )teuer(?: (?:ist|wird))?|n[ëe]se (?:nuk |s['’]?)\\p{L}+ shum[ëe] shtrenjt\\p{L}*)",
    "(?<!\\p{L})toute?s? (?=l)",
    // To many laminate is one.
    "(?<!\\p{L})(?:parquets?|parketi?n?) (?=(?:en )?(?:stratifi|laminat))",
    // "Silikonfugen Dusche erneuern"
    "(?<=(?<!\\p{L})sili[ck]on\\p{L}* )(?:dusche|badewanne|waschbecken|spüle|douche|baignoire|[ée]vier|lavabo|dush|vask)\\p{L}*",
    "(?<!\\p{L})(?:beidseitig|auf beiden seiten|des deux c[ôo]t[ée]s|nga t[eë] dy an[eë]t)",
    "(?<!\\p{L})(?:bis (?:(?:zur|unter die|an die) )?decke|jusqu['’]au plafond|deri n[eë] (?:tavan|plafon))(?!\\p{L})",
  ].join("|"),
  "giu",
);

/** "Insektenschutz für 4 Fenster" is no window. */
export function isForThem(said: string, service: LibraryService | null): boolean {
  const [, word = "", thing = ""] = FOR_SOME.exec(said) ?? [];
  const isUnknown = (word: string) =>
    naming(word).length > 0 &&
    !isVerb(word) &&
    !isRoom(word) &&
    !ASKED.test(word) &&
    !(["office", "aside"] as const).some((list) => says(list, word));
  return (
    service !== null &&
    carries(norm(thing), service) &&
    !carries(norm(word), service) &&
    isUnknown(norm(word))
  );
}
const FOR_SOME = new RegExp(
  `(\\p{L}{4,})\\s+(?:für|pour|p[eë]r)\\s+(?:${COUNT}\\d*)\\s+(?:\\p{L}+e[ns]? )?(\\p{L}+)`,
  "iu",
);
const ASKED =
  /^(?:anfrag|auftrag|bestell|kost|commande|demande|estim|kerkes|porosi|einbau|montage|pose$)/;

const NEW_LAWN =
  /neu|angelegt|s[äa]en|roll|saat|engazon|semis|mbjell|rouleau|nouve|gatsh[ëe]m|(?:i|t[ëe]) r(?:i|e|inj)(?!\p{L})/iu;

const DELIVERED = /liefer|(?<!\p{L})livr(?:er|aison)|(?<!\p{L})fourni(?:r|ture)(?!s)/iu;
const GOODS = /liefer|material|kies|splitt|sand|schotter|erde|mulch|beton|pflaster|\(|\d/i;

/** Their work is the same for what is broken. */
const REPAIRS = /reparier|sanier|erneuer|reinig|dacharbeit|behandel|arbeitsstunde/i;

/** Where a text says that, or lacks it, another work is meant than the service that was found. */
const OTHERS: readonly (readonly [name: RegExp, isOther: (text: string) => boolean])[] = [
  // "Dämmung" is not always that of a façade.
  [FACADE, (text) => !OUTSIDE.test(text) && !/stirop/i.test(text)],
  // "Die Wände außen streichen"
  [/^w[aä]nde streichen/i, (text) => OUTSIDE.test(text)],
  // "Das Zimmer und die Decke": the walls too
  [/^decken? /i, (text) => !says("wall", text) && isOfRoom(text)],
  // "WC höher setzen": the same one, at another place
  [/montieren|einbauen/i, (text) => MOVED.test(text)],
  // "16 m² Boden, 40 m² Wände, neues Laminat": by the size of the walls?
  [/^(?:laminat|vinylboden|parkett|teppichboden) verlegen/i, (text) => says("wall", text)],
  // "Dalles de plafond"
  [/flies|platten/i, (text) => says("ceiling", text)],
  // "Gipskarton" is for ceilings and slopes too, and "au mur" it makes no wall.
  [/trockenbau/i, (text) => !/w[aä]nd|mur|cloison|ndar/i.test(text.replace(ON_WALL, ""))],
  // Two layers, or what resists fire and damp, cost more.
  [/trockenbau|vorsatz|abgeh[äa]ngt/i, (text) => SPECIAL.test(text)],
  // "Riss in der Decke verspachteln"; "un enduit des deux côtés" is plaster.
  [/^spachtel/i, (text) => HOLE.test(text) || (PLASTER.test(text) && !FILLING.test(text))],
  // "Moquette murale"
  [/^bodenbelag/i, (text) => /(?<!\p{L})mur(?:ale?|aux)/iu.test(text)],
  // "Boden spachteln": levelled, not filled like a wall
  [/^spachtel/i, (text) => says("floor", text)],
  // "Alte Platten aufnehmen und entsorgen": not only laid aside
  [/aufnehmen/i, (text) => says("taken", text) || DISPOSED.test(text)],
  // A new building is cleaned at another price than an office.
  [/bauend/i, (text) => !/bau|endrein|chantier|travaux|nd[eë]rt|r[eé]nov/i.test(text)],
  // "Wasseranschluss Küche"
  [/^küche/i, (text) => /\p{L}anschl[uü]ss|raccord|lidhj/iu.test(text)],
  // "La cave à débarrasser": nobody knows of what
  [/^entsorgung bauschutt/i, (text) => CLEARED.test(text) && !RUBBLE.test(text)],
  [/^erdaushub/i, (text) => /septi|sickergr|klärgr/i.test(text)],
  // "Parkett verlegen, schleifen und versiegeln": the price is that of the second work only
  [/^(?!.*verleg).*schleifen/i, (text) => LAID.test(text)],
  // "Neues Garagentor"
  [/^gartentor/i, (text) => /gara[gz]/i.test(text)],
  // "Sicherungen austauschen": the fuses, or all of their box?
  [/^sicherungskast/i, (text) => FUSES.test(text) && !FUSE_BOX.test(text)],
];

/** Of a kind that has another price: "une porte coupe-feu", "Lichtschacht" */
const KINDS: readonly (readonly [name: RegExp, kind: RegExp])[] = [
  [
    /^innent[üu]r/i,
    /coupe-feu|blind[ée]e|se[ck]tion(?:nel|al)|basculant|brandschutz|sicherheitst|(?<!\p{L})automati|kund[ëe]r zjarr|blinduar/iu,
  ],
  [/^gartentor/i, /(?<!\p{L})(?:[ée]lectri|elektr|motoris)/iu],
  [/^zaun/i, /elektroz|weidez|wildz|bauz|cl[ôo]ture [ée]lectri|rrethoj\p{L}* elektr/iu],
  [/^kontrollschacht/i, /(?:licht|l[üu]ftungs|aufzugs?|lift)sch[äa]cht/iu],
  [/^rasen/i, /kunstr|synth[ée]ti|artifici/iu],
  [/^innenputz/i, /lehm|(?<!\p{L})argile/iu],
  [/^terrassenplatten/i, /b[ée]ton (?:d[ée]sactiv|cir[ée]|imprim|d[ée]corati)|betonuar/iu],
  [/^boiler/i, /sola[ir]|thermodynam|w[äa]rmepump/iu],
  [/^dusche/i, /gartend|au(?:ss|ß)end|douches? ext[ée]rieur|dush\p{L}* (?:i |t[ëe] )?jasht/iu],
  [/^badewanne/i, /baln[ée]o|whirl|jacuzzi/iu],
];
const MOVED =
  /(?<!\p{L})(?:h[öo]her|tiefer|niedriger|weiter \p{L}+) (?:zu )?(?:ge)?(?:setz|h[äa]ng|leg|mont)|(?<!\p{L})(?:versetz|verschieb|d[ée]plac(?:er|é)|rehauss|zhvendos)/iu;
const LAID =
  /(?<!\p{L})(?:(?:ver(?:zu)?)?legen|(?:ver|ge)legt|ein(?:zu|ge)?b(?:au|ring|rach)\p{L}*|pose[rz]?|shtr\p{L}+)(?!\p{L})/iu;
const FUSES = /(?<!\p{L})(?:sicherung(?:en)?|fusibles?|siguresa\p{L}*|siguresen)(?!\p{L})/iu;
const FUSE_BOX = /kast|schrank|verteil|tabl|tabel|coffret|bo[îi]te|armoire|panneau|kuti|dollap/iu;
const CLEARED = /entr[üu]mpel|d[ée]barrass/iu;
const RUBBLE =
  /schutt|m[üu]ll|abf[äa]ll|grün|holz|gravat|d[ée]chet|d[ée]blai|bois|branch|mbetj|mbetur/iu;
const isOfRoom = (text: string) => words(ITS_CEILING.exec(text)?.[1] ?? "").some(namesPlace);
const ITS_CEILING = new RegExp(
  `^(.*\\p{L})[\\s,]+${form("and")}\\s(?:${form("article")}\\s)?${form("ceiling")}`,
  "iu",
);
const SPECIAL =
  /(?<!\p{L})(?:doppelt|zweilagig|zweifach|deux plaques|double (?:peau|plaque|parement)|dyfish|dy shtres|brandschutz|feuchtraum|schallschutz|coupe-feu|hydrofuge|phonique|acousti\p{L}*|akusti\p{L}*|f ?(?:30|60|90)(?!\d))/iu;
const ON_WALL =
  /(?<!\p{L})(?:an|auf) (?:der |die |den |eine[rn]? )?w[aä]nde?n?|(?:au|sur|contre) (?:les? |un )?murs?|n[eë] mur\p{L}*/giu;
const DISPOSED = /(?<!\p{L})(?:entsorg|abtransport|abf[üu]hr|[ée]vacu|d[ée]charge)/iu;
const HOLE =
  /(?<!\p{L})(?:riss|risse|bohrl\p{L}+|d[üu]bell\p{L}+|loch|l[öo]cher|trous?|fissures?|vrim\p{L}*|plasaritj\p{L}*)(?!\p{L})/iu;
const PLASTER = /(?<!\p{L})(?:un enduit|enduits?\s+\p{L})/iu;
const FILLING = /liss|ratiss|rebouch|finition|pein|placo|pl[âa]tre|joint|fissur|trou|plafond|q\d/i;

/** "Le plafond en placo" is no wall. */
function isOnOtherSide(text: string, name: string): boolean {
  const [sides = [], own = []] = [text, name].map((text) =>
    SIDES.filter((side) => says(side, text.replace(COMPOUND, " $1$2 "))),
  );
  return own.length > 0 && sides.some((side) => !own.includes(side));
}
const SIDES = ["wall", "ceiling", "floor"] as const;

/** "Ndërrimi i vaskës me kabinë dushi": the bathtub goes too. */
function isInstead(text: string, service: LibraryService | null): boolean {
  const old = serviceIn(INSTEAD.exec(text)?.[1] ?? "");
  return old !== null && !isFamily(old, service);
}
const INSTEAD = /(?<!\p{L})nd[ëe]?rr\p{L}* (?:[ei]|t[ëe]|s[ëe]) (\p{L}+) me \p{L}/iu;
/** "Ständerwand", "Vinylboden", "Wandfliesen" */
const COMPOUND = /\p{L}+(?<!dach)(wand|decke|boden)|(wand|boden)(?=flies)/giu;

/**
 * Whether a service leaves out what the customer wrote: another verb, a second thing, or what nobody knows. Places,
 * materials and qualities are no other work.
 */
function leavesOut(
  text: string,
  service: LibraryService | null,
  name: string,
  lang: Lang | null,
): boolean {
  const own = words(norm(name).replaceAll("schnitt", "schneid")).filter((it) => it.length > 3);
  // "Grundieren" is known by "Grundierung", but "Deckenauslässe" not by "Decke".
  const isForm = (word: string) => (known: string) =>
    known.includes(word.replace(/^(?:ab|aus)?ge|^ab/, "").slice(0, STEM)) &&
    word.length < known.length + STEM;
  const telling = new Set(naming(plainRooms(text)));
  const understood = new Set(words(meant(text)));
  const said = unbound(text).match(/[\p{L}\d]+/gu) ?? [];
  const isUsed = (word: string) =>
    isAbout(word, service) ||
    (word.length > 2 && own.some(isForm(word))) ||
    // "Couper la haie" is "Taille de haie".
    own.some((name) => likeness(word, name) !== null);
  const isUsual = (word: string) =>
    isUsed(word) ||
    isColour(word) ||
    /farben?$|^(?:dispersion|kosten$|l?lac?k$|laque$|vernis$)/.test(word) ||
    namesPlace(word) ||
    // "12 lauriers": what is planted, whatever its name
    (service?.de === "Pflanzarbeiten" && !isVerb(word) && !namesService(word)) ||
    (GROUND.test(word) && OUTDOORS.test(service?.de ?? "")) ||
    says("anyhow", word) ||
    /^shto(?:h|j|n)/.test(word) ||
    namesSurface(word) ||
    says("extent", word) ||
    says("also", word) ||
    (says("taken", word) && /^Entsorg/.test(service?.de ?? "")) ||
    says("dimension", word) ||
    says("fault", word);
  const isItsThing = (word: string) => isUsed(word) && !isVerb(word) && !namesSurface(word);

  return said.some((written, at) => {
    const word = norm(written);
    // "BA13" tells of what kind it is, and "sauge" which green: "vert sauge".
    const isShade = lang === "fr" && isColour(norm(said[at - 1]));
    if (!telling.has(word) || isUsual(word) || isShade || /\d/.test(word)) return false;
    // Every thing is mounted, laid or made anew.
    if (isVerb(word)) {
      // "Entfernen und entsorgen", "nettoyage" for a "Treppenhausreinigung"
      const isSame = isCleaning(word) && isCleaning(name);
      if (isSame || (service !== null && isRemoving(service) && GONE.test(word))) return false;
      const isRenewed = /^(?:Stk|lfm)$/.test(service?.unit ?? "") && word.startsWith("erneuer");
      return !isMaking(word) && !isRenewed && !/^(?:refai|crea|liefer|livr|shto)/.test(word);
    }
    const [first = "", before = ""] = [norm(said[at - 2]), norm(said[at - 1])];
    // "Peinture des boiseries", "peinture extérieure des volets"
    const isDone = isVerb(first) || (lang === "fr" && isVerb(norm(said[at - 3])));
    const isObject = (OF.test(before) && isDone) || [before, first].some((it) => SWAPPED.test(it));
    const link = isLink(before) ? before : says("article", before) && isLink(first) ? first : "";
    if (!isObject && link) {
      if (before === "a" && lang !== "de" && ACT.test(word)) return true;
      const owner = norm(said[at - (link === before ? 2 : 3)]);
      // "Remplacement de la cuvette des WC"
      const isPart = isLink(norm(said[at + 1])) && isItsThing(norm(said[at + 2]));
      // "Le long du trottoir", "prerja e gardhit të gjelbër"
      const isTold = isRoom(owner) || says("around", owner) || !understood.has(word);
      return OF_WHAT.test(link) && !isTold && !isPart && isKind(written, lang);
    }
    // "Abbruch Trennwand Gipskarton"
    if (service !== null && isRemoving(service) && BOARD.test(word)) return false;
    // "Parquet chêne", "Parkett Eiche"
    if (WOOD.test(word) && MADE_OF_WOOD.test(before)) return false;
    if (word.startsWith("massi") && WOOD.test(before)) return false;
    if (namesService(word)) return !isFamily(serviceIn(word), service);
    if (lang === "de") {
      if (!/^\p{Lu}/u.test(written)) return false;
    } else if (lang !== null && at > 0 && /^\p{Lu}/u.test(written)) {
      // "De la marque Acova"
      return false;
    } else if (ACT.test(word) && (!before || isVerb(before))) return true;
    // "12 Steckdosen, Wallbox"
    const isOneMore = service?.unit === "Stk" && text.includes(`, ${written}`);
    if (isOneMore && !EXPLAINING.some((list) => says(list, word))) return true;
    // "L'ancien carrelage", "parquet massif". In Albanian it stands behind: "xhyrs dyert" is a verb.
    return !isItsThing(before) && ((lang === "sq" && at === 0) || !isItsThing(norm(said[at + 1])));
  });
}

/** "Désherber l'allée", "terrasse en pavés": where it is done */
const GROUND =
  /^(?:allee|cour|chemin|terrass|einfahrt|auffahrt|vorplatz|weg|hof|rrug|oborr|tarrac)/;
const OUTDOORS = /^(?:Unkraut|Laub|Pflaster|Winterdienst|Hochdruck)/;
const WOOD =
  /^(?:chene|hetre|noyer|frene|erable|pin|sapin|eiche|buche|nussbaum|esche|ahorn|larche|fichte)$/;
const MADE_OF_WOOD = /^(?:parquet|park?ett?i?n?|dielen|lames?|portes?|escalier|treppe|turen?)$/;
const BOARD = /^(?:ri)?gips|^placo|^knauf/;
const GONE = /^(?:entsorg|abtransport|abgefahr|abfahr|[ée]vacu|larg[ou]|bart)/;
