// Whether a service says all that the customer wrote, or another one may be meant.

import type { Lang } from "../../../base/i18n.ts";
import type { CatalogItem } from "../../../sales/service.ts";
import {
  carries,
  isFamily,
  isMaking,
  isRemoval,
  isRemoving,
  isSpelt,
  isVerb,
  type LibraryService,
} from "../../library/index.ts";
import { meant } from "../../library/meant.ts";
import { says, WITH_PARTS } from "../../words/lexicon.ts";
import { COUNT } from "../../words/quantities.ts";
import { norm, words } from "../../words/text.ts";
import { standardUnit } from "../../words/units.ts";
import { hasVerb, namesSide, naming, OFTEN, serviceIn } from "../roles.ts";
import { isPartOf } from "./compounds.ts";
import { heightIn } from "./heights.ts";
import { isRoom, leavesOut } from "./leftOut.ts";
import { KINDS, OTHERS } from "./otherKinds.ts";
import { isMending, isRepair } from "./pick.ts";
import { reading } from "./reading.ts";

/** Whether another service may be meant than the one that was found. */
export function isDoubtful(
  said: string,
  c: CatalogItem | null,
  service: LibraryService | null,
  lang: Lang | null,
  unit: string | null,
  isWhole = false,
): boolean {
  const name = c?.name ?? service?.de ?? "";
  const names = [name, c?.nameFr ?? service?.fr ?? ""];
  if (name === "") return false;
  // "Kies ums Haus, 40 m": the work is paid by another unit than the material.
  const sold = standardUnit(c?.unit ?? "");
  // "Dachboden ausbauen: Gipskarton 70 m²": at the price of the boards alone?
  if (c?.type === "material" && /^(?:m²|lfm)$/.test(sold ?? "") && !DELIVERED.test(said))
    return true;
  // "Remettre du gravier, 5 t": nor for putting it there
  const { acts } = reading(said);
  if (c?.type === "material" && (acts.has("make") || acts.has("spread")) && !acts.has("bring"))
    return true;
  // "Kiesweg 12 x 1 m": not at the price of the gravel
  if (meant(said).includes("Gartenweg") && !/weg/i.test(name)) return true;
  // "Zaun 1,40 m hoch": not at the price of one of 1,23 m
  if (c && isOtherHeight(c.name, said)) return true;
  // "12 tuja": to be cut, or planted?
  const isPlanted = /pflanzen$/i.test(name) && (says("new", said) || PLANTED.test(said));
  if (unit === "Stk" && /^hecken/i.test(name) && !isPlanted) return true;
  // "12 Arbeitsstunden": a skilled worker's, or a helper's?
  if (ONLY_HOURS.test(meant(said)) && !ONLY_HOURS.test(name)) return true;
  // "20 Ziegel", "4 arroseurs": the name of the service doesn't say what was counted.
  if (unit === "Stk" && /^(?:dacharbeit|bewässerung)/i.test(name)) return true;
  if (c && unit !== sold && SOLD.has(sold) && !SOLD.has(unit ?? "")) return true;
  // "Dégraisser le sol de la cuisine, 35 m²": not at the price of a visit for each
  if (c && unit === "m²" && sold === "Einsatz") return true;
  if (names.some((name) => isJust(name, said))) return false;
  const text = withoutOld(said.replace(ASIDE, ""), service);
  return (
    naming(text).every(namesSide) ||
    // "Abbruch": of what?
    (naming(text).every(isRemoval) && !hasWordOf(text, names.join(" "))) ||
    says("bought", text) ||
    (ONCE.test(name) && REPEATED.test(said)) ||
    OTHERS.some(([of, isOther]) => of.test(name) && isOther(text)) ||
    KINDS.some(([of, kind]) => of.test(name) && kind.test(text) && !kind.test(name)) ||
    isOnOtherSide(text, name) ||
    isInstead(text, service) ||
    (isRepair(meant(text)) && !isMending(name, service) && !REPAIRS.test(name)) ||
    // "Laminat liefern"
    (DELIVERED.test(text) && !words(meant(text)).some(isMaking) && !GOODS.test(name)) ||
    (!isWhole &&
      (leavesOut(text, service, names.join(" "), lang) ||
        (service ? isOtherThan(service, text, name, lang) : !hasWordOf(text, names.join(" ")))))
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

const PLANTED =
  /(?<!\p{L})(?:(?:ein|ge|an)?pflanz(?:en|t|ung)(?!\p{L})|plant(?:er|ation)|mbjell)/iu;

const ONLY_HOURS = /^\W*arbeitsstunden?\W*$/iu;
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
    "(?<!\\p{L})(?:mit|avec|me) (?:(?!abgabe|abnahme)\\p{L}+)?garan[tcç]i\\p{L}*(?: (?:de|p[ëe]r) \\p{L}+)?",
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

/** "Sichtfolie für 4 Fenster" is no window. */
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
const REPAIRS = /reinig|dacharbeit|behandel|arbeitsstunde/i;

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
