// What a cleaner's services are called: customers name the windows, the stairs or the office, and how often.

import type { Unit } from "../../../data/tables.ts";
import type { CatalogItem } from "../../../sales/service.ts";
import { isCleaning, isSwept, isVerb } from "../../library/index.ts";
import { says } from "../../words/lexicon.ts";
import { servicesIn } from "../../words/services.ts";
import { norm } from "../../words/text.ts";
import { standardUnit } from "../../words/units.ts";
import { hasVerb, namesPlace, namesSurface, naming, OFTEN } from "../roles.ts";
import { WITH } from "../works/wanted.ts";
import type { CatalogIndex } from "./catalog.ts";

/** "3x pro Woche", "tous les soirs", "Mo–Fr abends" */
const REGULAR = [
  // But once a year is another work.
  `(?:${OFTEN})(?<!(?<!\\p{L})(?:jahr|ans?|vit)\\p{L}*)`,
  "(?:pro|im|in der|jeden?|alle|par|chaque|tou(?:te)?s les|n[ëe]|[çcq]do) (?:(?:\\d+|deux|trois|zwei|drei|dy|tre) )?(?:tag|woche|monat|montag|freitag|jour|soir|matin|semaine|mois|lundi|vendredi|dit|jav|muaj|mbr[ëe]mje)\\p{L}*",
  "(?:täg|wöchent|monat)lich\\p{L}*|regelmä(?:ss|ß)ig\\p{L}*|r[ée]guli[eè]r\\p{L}*",
  "(?<!\\p{L})(?:abends|morgens|nachts|(?:montag|dienstag|mittwoch|donnerstag|freitag|samstag)s)(?!\\p{L})",
  "(?<!\\p{L})(?:mo(?:ntag)?|lu(?:ndi)?|(?:e )?h[ëe]n[ëe]) ?(?:[-–]|bis|au|à|deri) ?(?:do|fr|sa|je|ve|premt)\\p{L}*",
].join("|");

const HOW_OFTEN = new RegExp(`(?:(?:\\d+ ?x|\\p{L}+ (?:mal|fois|her[ëe])) )?(?:${REGULAR})`, "giu");

/** "Vom ganzen Haus", but no "Treppenhaus" */
const HOUSE =
  "(?<!\\p{L})(?:(?:reihen|ferien|wohn|\\p{L}*familien)?h[aä]us(?:es)?|villa|loft|studio)(?!\\p{L})";

/** The first that stands in a text tells the service. A word also stands for longer ones. */
// biome-ignore format: a service is a line
const SERVICES: readonly (readonly [said: string, name: RegExp, isThing?: "thing"])[] = [
  ["grobe?n? ?(?:bau)?reinig|grossi[eè]r|(?<!\\p{L})trash[ëe]", /grob/i],
  ["d[ée]sinf|dezinf", /^desinf/i],
  ["(?<!\\p{L})(?:(?:ge)?kehr(?:en|t)|balay)", /kehren/i],
  ["bau(?:end|fein)?reinig|feinreinig|neubau|umbau|renov|chantier|apr[èe]s (?:les )?travaux|nd[ëe]rtim", /bau(?:end|fein)/i],
  ["hochdruck|k[äa]rcher|haute pression", /hochdruck/i],
  ["d[ée]capage", /hartboden/i, "thing"],
  ["fenster|scheibe|glasfl|verglas|vitr[ei]|fen[êe]tre|xham|dritar", /^fenster/i, "thing"],
  ["teppich|moquette|(?<!\\p{L})tapis(?!s)|tepih|tapison", /^teppich/i, "thing"],
  ["treppenh[äa]us|cages? d['’]escalier|shkall", /^treppenhausrein/i, "thing"],
  ["(?<!\\p{L})wc|toilet|sanitä|sanitaires|tualet", /^sanitär/i, "thing"],
  ["(?<!wasch)küche|cuisine|kuzhin", /^küche/i, "thing"],
  [`(?:grundrein|gründlich)(?!.*b[oö]den).*(?:wohnung|zimmer|appart|banes|${HOUSE})|(?:wohnung|${HOUSE})(?!.*b[oö]den).*grundrein`, /wohnung/i],
  ["grundrein.*boden|grundrein|décapage", /^grundrein/i],
  ["unterhaltsrein|d['’]entretien|mir[ëe]mbajt", /^unterhalts/i],
  ["büro|praxis|kanzlei|bureau|cabinet|(?<!\\p{L})zyr", /^unterhalts/i, "thing"],
  [REGULAR, /^unterhalts/i],
  ["wohnung|umzug|abgabe|endreinig|appart(?!enance)|logement|fin de bail|banes|(?<!\\p{L})final|dor[ëe]zim", /wohnung/i],
  ["grand (?:m[ée]nage|nettoyage)|p[ëe]rgjithsh[ëe]?m|gjeneral", /wohnung/i],
  ["pflaster|gehweg|einfahrt|hofplatten", /pflaster/i, "thing"],
  ["boden|plattenb|(?<!\\p{L})sols?(?!\\p{L})|dysheme", /hartboden/i, "thing"],
];
/** "Fensterscheiben", but "Bürostühle" are no office. */
const ENDING =
  "(?:\\p{L}{0,4}|[äa]chen|\\p{L}*(?:h[äa]us|rein|putz|fl[äa]ch|r[äa]um|boden|b[öo]den|scheib|ement)\\p{L}*)(?!\\p{L})";
const CLEANED = SERVICES.map(([said, name, isThing]) => ({
  said: new RegExp(`\\p{L}*(?:${said})${isThing ? ENDING : "\\p{L}*"}`, "iu"),
  name,
  isThing,
}));

/** Whatever is cleaned regularly. A lift, a pool or a home is no office. */
const ANYTHING = CLEANED.find((_, at) => SERVICES[at]?.[0] === REGULAR);
/** At home or in a workshop */
const ANYWHERE = CLEANED.find(({ said }) => said.test("grand nettoyage"));
/** "Grand nettoyage de l'atelier", "pastrim i përgjithshëm i restorantit", but "de printemps" */
const OF_PLACE =
  /(?<!\p{L})(?:(?:du|de (?:la|notre|mon|ma)|de l['’]) ?\p{L}{3}|[ie] \p{L}{3,}(?:it|s[ëe]?)(?!\p{L})|sall[ae](?!\p{L}| de bain))/iu;
/** But an hour there is like one in an office. */
const HOME = new RegExp(
  `wohnung|appart(?!enance)|logement|(?<!\\p{L})(?:g[îi]tes?|saal)(?!\\p{L})|banes|${HOUSE}`,
  "iu",
);
const ROUGH =
  /gara[gzj]|parkhaus|parkdeck|parking|werkstatt|lagerhall|produktionshall|turnhall|entrep[ôo]t|hangar|depo(?!s)|keller|waschk[üu]che|(?<!\p{L})caves?(?!\p{L})|buanderie|bodrum/iu;
const isNoPlace = (word: string) =>
  !namesPlace(word) &&
  !namesSurface(word) &&
  !TALKED.some((list) => says(list, word)) &&
  !isVerb(word);
const TALKED = ["office", "aside", "around", "time", "when", "also", "whole", "people"] as const;
const CLEANER = /(?<!\p{L})(?:femme|dame|aide) de (?=m[ée]nage)/iu;

/** Nobody has a hedge, snow or a journey cleaned. */
const TENDED =
  /^(?:Rasen mähen|Heckenschnitt|Baum|Laub|Unkraut|Gartenpflege|Winterdienst|Anfahrt|Transport)/;

/** "Nettoyer la salle, toilettes comprises" */
const TOO = /,[^,]+ (?:compris|inclus|inklusive|inbegriffen|p[ëe]rfshi)\p{L}*/giu;

interface Cleaning {
  /** With the name of the service in place of what is cleaned */
  text: string;
  c?: CatalogItem;
  /** Only how often it is cleaned tells the service: "Aufzug reinigen, wöchentlich". */
  isOpen?: boolean;
}

/** The firm's own service. To a cleaner also things without a verb are to be cleaned, unless they are new. */
export function cleaningIn(
  text: string,
  { cleanings, isCleaner, named }: CatalogIndex,
  unit: Unit | null,
  details = "",
): Cleaning {
  const isCleaned = isCleaning(text) || isSwept(text);
  // "Les vitres seraient à faire"
  const isOther = hasVerb(text) && !says("task", text);
  const isOpen = !isCleaned && isCleaner && !isOther && !says("fault", text) && !says("new", text);
  if (!isOpen && !isCleaned) return { text };
  const whole = ` ${norm(text)} `;
  const own = cleanings.find(({ name, nameFr }) =>
    [name, nameFr || name].some((own) => whole.includes(` ${norm(own)} `)),
  );
  if (own) return { text, c: own };
  // "Endreinigung mit Fenstern", but "mit Hochdruck"
  const core = text
    .replace(/\([^()]*\)?/g, "")
    .replace(TOO, "")
    .replace(WITH, "");
  const meant = CLEANED.find(({ said, isThing }) =>
    said.test(isThing ? core : `${text}, ${details}`),
  );
  const known = cleanings.filter(({ name }) => meant?.name.test(name));
  // "Ménage, 3 heures par semaine"
  const c = known.find((item) => standardUnit(item.unit) === unit) ?? known[0];
  if (c && meant && (isCleaned || meant.isThing)) {
    const rest = [meant.said, HOW_OFTEN].reduce((rest, known) => rest.replace(known, ""), text);
    const others = rest
      .replace(CLEANER, "")
      .replace(/\p{L}+/gu, (word) => (isCleaning(word) ? "" : word));
    // But "140 m² Verkaufsfläche" is cleaned like one.
    const isSized = unit === "m²" || unit === "Std";
    const isOpen =
      (meant === ANYTHING &&
        (ROUGH.test(others) ||
          (unit !== "Std" && HOME.test(others)) ||
          (!isSized && naming(others).some(isNoPlace)))) ||
      (meant === ANYWHERE && OF_PLACE.test(others) && !says("home", others));
    return { text: `${c.name} ${others}`.trim(), c, isOpen };
  }
  // "Jemanden zum Putzen, 3 Stunden"
  const hourly = cleanings.find(
    (item) => standardUnit(item.unit) === "Std" && /^unterhalts/i.test(item.name),
  );
  if (!meant && isCleaned && unit === "Std" && hourly) return { text: hourly.name, c: hourly };
  // But a journey that the firm has in its catalog stays one.
  const [service] = servicesIn(text);
  const isThing = isOpen && service && !TENDED.test(service.e.de) && named(text).length === 0;
  return { text: isThing ? `${text} reinigen` : text };
}
