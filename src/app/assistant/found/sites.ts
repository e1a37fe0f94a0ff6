// The site that a question means, by a part of its name, its street or its city, or by its customer.

import { type Concept, has, hasAny } from "../../../core/assistant/questions/concepts.ts";
import { aims, type Found, type Intent } from "../../../core/assistant/questions/intent/intents.ts";
import { asksWhereToFind } from "../../../core/assistant/questions/intent/phrases.ts";
import {
  alike,
  findName,
  findPart,
  findParts,
  thingsIn,
} from "../../../core/assistant/questions/names.ts";
import { anyWord, everyWord, pattern } from "../../../core/assistant/questions/patterns.ts";
import { isAsked, isKnown } from "../../../core/assistant/questions/spelling.ts";
import { rank } from "../../../core/assistant/words/ranking.ts";
import { norm, stems, words } from "../../../core/assistant/words/text.ts";
import { unitOf } from "../../../core/assistant/words/units.ts";
import { joined } from "../../../core/base/text.ts";
import type { Site } from "../../../core/sites/site.ts";
import { canView } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import { namesOf } from "./records.ts";

/** What may be asked of a site. Elsewhere the words of its name have their usual sense. */
const OF_SITES = aims(
  null,
  "crew",
  "absent",
  "hours",
  "hours.missing",
  "site.budget",
  "sites.active",
  "calendar",
  "deadlines",
  "reports",
  "contact",
);

/** What is asked of a customer's site, not of him, also where no word names one. */
const AT_SITES = aims("crew", "hours", "hours.missing", "site.budget");

/** Who names one besides the customer, as in "Badsanierung Brandner", asks these of the site, too. */
const OF_HIS_SITE = aims(
  null,
  "site",
  "sites.active",
  "contact",
  "customer",
  "reports",
  "calendar",
);

/** "Wann haben wir das Bad bei Brandner gemacht?" */
const WORK = ["began", "begins", "made", "done", "ends"] as const satisfies Concept[];

/** The site of the customer whom a question names; nothing where it may be about himself. */
export function siteOfCustomer(
  question: string,
  aim: Intent | null,
  { cust, emp, site, doc }: Found,
): string | null | undefined {
  if (!cust || site || emp) return undefined;
  const asksWhen = (aim === "calendar" || aim === "sites.active") && has(question, "when");
  const isAtSite = AT_SITES.has(aim) || (asksWhen && hasAny(question, ...WORK));
  if (!isAtSite || !canView("sites"))
    return doc || !OF_HIS_SITE.has(aim) ? undefined : (siteOfHis(question, cust) ?? undefined);
  const own = firm().sites.filter(({ customerId }) => customerId === cust);
  const [only, ...others] = own;
  return findPart(question, own.map(called)) ?? (others.length === 0 && only ? only.id : null);
}

/** The site of a customer that a question names by a word of its own: "Badsanierung Brandner". */
export function siteOfHis(question: string, cust: string | null | undefined): string | null {
  if (!cust || !canView("sites")) return null;
  const own = firm().sites.filter(({ customerId }) => customerId === cust);
  const his = words(namesOf({ cust }));
  const named = (question.match(/[\p{L}\d]+/gu) ?? [])
    .filter((word) => !his.includes(norm(word)) && !isAsked(norm(word)))
    .join(" ");
  const sites = own.map(called);
  return findPart(named, sites) ?? findPart(joined(" ", named, alike(named, ROOMS)), sites);
}

const called = ({ id, name }: Site) => ({ id, names: [name, thingsIn(name)] });

/** All that are called so. Those at work go first. */
export function sitesNamed(name: string, aim: Intent | null): Site[] {
  const isOfSite = OF_SITES.has(aim) && !isAsked(norm(name));
  if (!isOfSite || !canView("sites")) return [];
  const all = firm().sites.map((site) => ({
    ...{ ...called(site), isFirst: site.status === "aktiv", site },
  }));
  return findParts(joined(" ", name, alike(name, ROOMS)), all, [name]).map(({ site }) => site);
}

/** Who asks in one language may have named his sites in another. */
const FLATS = [stems("wohnung, appartement, logement, banes")];

export const ROOMS = [
  ...FLATS,
  ...[
    "banjat, banjot, banjo, banja, bader, bains",
    "shkallet, shkallat, shkalle, =treppe, =treppen, treppenhaus, escalier",
    "papafingo, nenkulm, nenkulmi, dachgeschoss, combles",
    "palest, turnhalle, gymnase",
    "shkolla, shkolle, schulhaus, =schule, ecole",
    "fasada, fasade, fassade, facade",
  ].map(stems),
];

/** What is done there names a site as well, but not where its price is asked for. */
export const WORKS = [
  `
    lyerj, me ly, ngjyros, bojatis, streich, =malen, =maler, anstrich, anstreich, malerarbeiten, fassadenanstrich,
    innenanstrich, peint`,
  "pllaka, pllakat, pllakave, fliesen, fliesenarbeiten, carrelage, carreler",
].map(stems);

/** "Qui est au bureau ?" means no site, and neither a "sous-traitant" nor "des sous" a "sous-sol". */
const OFFICE = everyWord`büro, bureau, zyrë, zyre, sous[- ]traitants?, sous(?!-)`;

export const isService = (question: string) => rank(question, firm().catalog).length > 0;

function mayNameSite(question: string, aim: Intent | null): boolean {
  switch (aim) {
    // "Welche Fahrzeuge stehen auf der Büroetage?"
    case "vehicle":
      return has(question, "which");
    case "bills":
      return hasAny(question, "expenses", "bought");
    case "inv.open":
      return has(question, "money") && !has(question, "invoice");
    case "inv.overdue":
      return has(question, "late") && !has(question, "invoice");
    // "Was kostet die Büroetage?" names no service.
    case "price":
      return OF_ONE.test(question) && !isService(question);
    // "Où trouver carrelage ?" asks for a thing, "Wo finde ich das Dachgeschoss?" for one place.
    case null:
      return !asksWhereToFind(question) || THE.test(question) || !isService(question);
    default:
      return OF_SITES.has(aim);
  }
}

const THE = anyWord`die, der, das, den, les?, la, l(?=['’])`;

/** "Was kostet die Renovierung?", but not "eine Renovierung" */
const OF_ONE = pattern`
  (?<!\p{L})(?:
    kostet (?:die|der|das)|chantier|baustelle|kantieri\p{L}*|coûtent? (?:les?|la)|bisher
    |bis (?:jetzt|heute)|jusqu['’](?:à|ici)|deri (?:tash|tani|sot)|kushton(?! nj[ei])
  )(?!\p{Ll})`;

/** The one that a part of its name or its place names. `short` are words of three letters that may be names. */
export function siteIn(
  question: string,
  aim: Intent | null,
  short: readonly string[],
): string | null {
  if (!canView("sites") || !mayNameSite(question, aim)) return null;
  const asksWho = hasAny(question, "person", "people", "goes", "runs");
  // "Wer ist heute in Kehl?", but not "Telefon Kehl" or "Welche Baustellen sind in Kehl?"
  const hasCity = aim
    ? aim !== "contact" && !(aim === "sites.active" && has(question, "sites"))
    : asksWho && !has(question, "customer");
  const sites = (hasStreet: boolean) =>
    firm().sites.map(({ id, name, street, city, status }) => ({
      id,
      names: [name, thingsIn(name), hasStreet ? street : "", hasCity ? city : ""],
      isFirst: hasStreet && status === "aktiv",
    }));
  // "Büroetage" alone can only be a site; in a sentence it may be an office.
  const isAlone = words(question).length < 3;
  const text = question.replace(OFFICE, " ");
  const isWhole = aim || isAlone || (asksWho && text === question);
  // "Dach" says nothing of a site, "Dachgeschoss" does, but not in "Wie viele Quadratmeter Bodenfliesen?"
  const isMeasured = has(question, "count") && words(question).some((word) => unitOf(word));
  const isPart = (word: string) =>
    !isKnown(word) || (word.length > 7 && !isMeasured && !isAsked(word));
  const named = isWhole ? text : words(question).filter(isPart).join(" ");
  const whole = joined(" ", named, alike(named, FLATS));
  // "École" in the name of a site tells more than in its street, unless all of that is said.
  const isByName =
    !firm().sites.some(({ street }) => saysStreet(question, street)) && !has(question, "contact");
  // "Kur nisim te shkallët në Lahr?": the stairs tell which of those in Lahr.
  const things = aim === "price" ? ROOMS : [...ROOMS, ...WORKS];
  const inAllLanguages = joined(" ", whole, alike(named, things));
  return (
    (isByName ? findPart(whole, sites(false), short) : null) ??
    findPart(inAllLanguages, sites(true), short)
  );
}

/** "Termine in Lahr": where several sites are, none of them is meant alone. */
export function townIn(
  question: string,
  aim: Intent | null,
  short: readonly string[],
): string | null {
  if (!canView("sites")) return null;
  const cities = firm().sites.map(({ city }) => ({ id: city, names: [city] }));
  const town = findName(question, cities);
  const own = words(town ?? "").filter((word) => word.length > 3);
  const rest = question.replace(/\p{L}+/gu, (word) =>
    own.some((name) => norm(word).startsWith(name)) ? " " : word,
  );
  return town && !siteIn(rest, aim, short) ? town : null;
}

/** Without the number of the house. */
function saysStreet(question: string, street: string | undefined): boolean {
  const plain = norm(street)
    .replace(/\d+\s?[a-z]?(?= |$)/g, "")
    .trim();
  return plain.length > 3 && norm(question).includes(plain);
}
