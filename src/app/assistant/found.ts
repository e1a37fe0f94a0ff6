// Whose names stand in a question. Nobody finds here what his role may not see.

import {
  type Concept,
  has,
  hasAny,
  withoutPhrases,
} from "../../core/assistant/questions/concepts.ts";
import { intent } from "../../core/assistant/questions/intent/intent.ts";
import {
  type Found,
  type Intent,
  isNobody,
} from "../../core/assistant/questions/intent/intents.ts";
import { isUsual } from "../../core/assistant/questions/leftOut.ts";
import {
  alike,
  essence,
  findFullest,
  findName,
  findPart,
  findParts,
} from "../../core/assistant/questions/names.ts";
import { everyWord } from "../../core/assistant/questions/patterns.ts";
import { period } from "../../core/assistant/questions/period/period.ts";
import { shortNames } from "../../core/assistant/questions/shortNames.ts";
import { isAsked, isKnown } from "../../core/assistant/questions/spelling.ts";
import { rank } from "../../core/assistant/words/ranking.ts";
import { norm, stems, words } from "../../core/assistant/words/text.ts";
import { unitOf } from "../../core/assistant/words/units.ts";
import { byId } from "../../core/base/records.ts";
import { joined } from "../../core/base/text.ts";
import { formatNumber } from "../../core/data/index.ts";
import type { Doc } from "../../core/documents/doc.ts";
import { custName } from "../../core/sales/customer.ts";
import { empName } from "../../core/staff/employee.ts";
import { canView } from "../base/roles.ts";
import { firm } from "../base/state.ts";
import { namesOfSupplier, supplierFor, supplierOfKind } from "./suppliers.ts";

const seesCustomers = () => canView("customers") || canView("list");
const seesStaff = () => canView("staff") || canView("sites");

/** The records that bear a name which stands in the question. */
export function ents(question: string): Found {
  const found: Found = {};
  // "Stunden von Jan im August"
  const people = question.replace(DURING, (said) => (period(said) ? " " : said));
  if (seesCustomers()) found.cust = findFullest(people, customers());
  if (seesStaff()) found.emp = findName(people, employees());
  if (canView("sites")) {
    const sites = firm().sites.map(({ id, name, number }) => ({ id, names: [name, number] }));
    found.site = findName(question, sites);
  }
  if (canView("editor")) {
    const text = ` ${norm(withoutOthers(question))} `;
    const [named] = docsIn(question);
    found.doc = (named ?? numbered(text) ?? counted(text) ?? abridged(question))?.id;
  }
  return found;
}

/** In the order of the question. "RE-2026-0015-2" names no RE-2026-0015. */
export function docsIn(question: string): Doc[] {
  const text = ` ${norm(question)} `;
  const placeOf = ({ number }: Doc) => text.indexOf(` ${norm(number)} `);
  const named = firm().docs.filter((doc) => doc.number && placeOf(doc) >= 0);
  return named
    .filter((doc) => !named.some((other) => other.number.startsWith(`${doc.number}-`)))
    .sort((a, b) => placeOf(a) - placeOf(b));
}

const kindOf = (number: string) => /^[a-z]+/.exec(norm(number))?.[0] ?? "";

/** "AB-2026-0002" is no invoice 2026-0002: other letters before a number make it another paper's. */
function withoutOthers(question: string): string {
  const kinds = new Set(["nr", "no", ...firm().docs.map(({ number }) => kindOf(number))]);
  return question.replace(WITH_KIND, (said, joined = "", apart = "") =>
    kinds.has(norm(joined || apart)) ? said : " ",
  );
}
const WITH_KIND = /(?<![\p{L}\d])(?:(\p{L}{1,4})[-–/]|(\p{Lu}{2,3}) (?=20\d\d-))\d[\d/–-]*/gu;

/** A work report, or a supplier's bill, whose number stands in a question. */
export function otherPaper(question: string) {
  const { reports, bills = [] } = firm();
  const isNamed = ({ number }: { number: string }) => isNumber(number) && stands(number, question);
  const report = canView("reports") ? reports.find(isNamed) : undefined;
  if (report) return { aim: "reports", id: report.id, path: `/berichte/${report.id}` } as const;
  const bill = canView("bills") ? bills.find(isNamed) : undefined;
  return bill && ({ aim: "bills", id: bill.id, path: `/eingang/${bill.id}` } as const);
}

/** "4711" may be anything. */
const isNumber = (text: string) => /\d/.test(text) && /.[\p{L}/.–-]./u.test(text);

function stands(number: string, question: string): boolean {
  const [text, part] = [question.toLowerCase(), number.toLowerCase()];
  const at = text.indexOf(part);
  const isApart = (beside = "") => !/[\p{L}\d/–-]/u.test(beside);
  return at >= 0 && isApart(text[at - 1]) && isApart(text[at + part.length]);
}

const DURING = /(?<!\p{L})im \p{L}+/giu;

/** "RE-2026-0099": a number of ours that stands in no list. Suppliers have others. */
export function unknownNumber(question: string, { doc, supplier }: Found): string | undefined {
  const isKnown = doc || supplier || otherPaper(question);
  return isKnown || !canView("editor") ? undefined : numberIn(question);
}

/** The number of an invoice or offer as the firm writes them, whether there is one or not. */
export function numberIn(question: string): string | undefined {
  const { rechnung, angebot, bericht } = firm().settings.numbers;
  const kinds = [rechnung, angebot, bericht].map(({ pattern }) => kindOf(pattern));
  const [said = "", kind = ""] = OF_PAPER.exec(question) ?? [];
  return said && (!kind || kinds.includes(norm(kind))) ? said : undefined;
}
const OF_PAPER =
  /(?<=(?:rechnung|angebot|offerte|facture|devis|offre|fatur\p{L}*|ofert\p{L}*) (?:(?:nr\.?|n°|no\.?) ?)?)(?!20\d\d-20\d\d)(?:\p{L}{1,3}-)?\d{1,6}-\d{3,6}(?![\d-])|(?<![\p{L}\d-])(\p{L}{2})-20\d\d-\d{3,5}(?![\d-])/iu;

const isOfOffers = (text: string) => / (?:angebot|offre|devis|ofert)/.test(text);

/** "Rechnung 2026-0019" leaves out the "RE". An offer may have the same number. */
function numbered(text: string): Doc | undefined {
  const type = isOfOffers(text) ? "angebot" : "rechnung";
  return firm().docs.find((doc) => {
    const plain = norm(doc.number).replace(/^\D+/, "");
    return doc.type === type && /\d \d/.test(plain) && text.includes(` ${plain} `);
  });
}

/** "RE2026-30" is RE-2026-0030. */
function abridged(question: string): Doc | undefined {
  const [said] = codesIn(question);
  return said ? firm().docs.find(({ number }) => codesIn(number).includes(said)) : undefined;
}
const codesIn = (text: string) =>
  Array.from(text.matchAll(CODE), ([, kind, year, number]) =>
    norm([kind, year, Number(number)].join("-")),
  );
const CODE = /(?<![\p{L}\d-])(\p{L}{2,3})[\s-]?(20\d\d)[\s-]?(\d{1,5})(?![\d-])/giu;

/** "Rechnung 28" is the newest one whose number ends so. */
function counted(text: string): Doc | undefined {
  const found =
    / (?:(rechnung|facture|fatur)|angebot|offre|devis|ofert)\w* (?:(?:nr|no|numero) )?(\d{1,5}) (\S*)/.exec(
      text,
    );
  const [, invoice, number = "", next] = found ?? [];
  if (!found || /^20\d\d$/.test(number) || unitOf(next)) return undefined;
  // "Rechnung 2-131" has a number that isn't ours.
  if (/^\d/.test(next ?? "") && !/^20\d\d$/.test(next ?? "")) return undefined;
  const type = invoice ? "rechnung" : "angebot";
  return firm().docs.findLast((doc) => doc.type === type && runningOf(doc) === Number(number));
}

/** 15 of RE-2026-0015, and of RE-2026-0015-2 from the series of one computer. */
function runningOf({ number, type, date }: Doc): number {
  const last = (text: string) => Number(/\d+$/.exec(text)?.[0]);
  const plain = number.replace(/-\d+$/, "");
  const isSeries = formatNumber(firm().settings.numbers[type], last(plain), date) === plain;
  return last(isSeries ? plain : number);
}

/** Whether somebody or something of the firm is called so. */
export function isName(word: string): boolean {
  const all = [customers(), employees(), firm().sites.map(({ name }) => ({ names: [name] }))];
  return all.flat().some(({ names }) => names.some((name) => norm(name).includes(word)));
}

/** Whether a word of the question stands in what the firm offers, plans or notes: that is its work. */
export function isOfWork(question: string): boolean {
  const said = words(question).filter((word) => word.length > 4 && !isUsual(word));
  if (said.length === 0) return false;
  const { catalog, docs, sites, subs, events, contacts = [] } = firm();
  const texts = [
    ...catalog.flatMap(({ name, desc }) => [name, desc]),
    ...docs.flatMap(({ subject, items }) => [subject, ...items.map(({ name }) => name)]),
    ...sites.flatMap(({ notes, access, tasks = [] }) => [
      ...[notes, access],
      ...tasks.map(({ title }) => title),
    ]),
    ...subs.flatMap(({ name, trade, notes }) => [name, trade, notes]),
    ...contacts.flatMap(({ company, role, note }) => [company, role, note]),
    ...events.map(({ title }) => title),
  ];
  const known = new Set([...new Set(texts)].flatMap(words));
  return said.some((word) => known.has(word));
}

/** Whether one is called so whom the user's role may not see. */
export const isUnseen = (name: string) =>
  Boolean(
    (!seesCustomers() && findName(name, customers())) ||
      (!seesStaff() && findName(name, employees())),
  );

const customers = () =>
  firm().customers.map((customer) => {
    const { id, company, firstName, lastName, number } = customer;
    const person = joined(" ", firstName, lastName);
    return { id, names: [custName(customer), company, lastName, person, number] };
  });

const employees = () =>
  firm().employees.map((employee) => {
    const { id, firstName, lastName, number } = employee;
    return { id, names: [empName(employee), firstName, lastName, number] };
  });

/** Those of the records of which an answer speaks: their names or links stand in it. */
export function toldIn(told: string, found: Found): Found {
  const { customers, employees, sites } = firm();
  const isTold = (id = "", name = "") => told.includes(id) || (name !== "" && told.includes(name));
  const site = byId(sites, found.site);
  const cust = byId(customers, found.cust);
  const emp = byId(employees, found.emp);
  const hasEmp = emp && isTold(emp.id, empName(emp));
  // Where somebody is tells where he isn't, and a site is its customer's.
  const hasSite =
    site && (hasEmp || isTold(site.id, site.name) || isTold(site.customerId ?? site.id));
  const ofCust = sites.filter(({ customerId }) => customerId === cust?.id);
  const hasCust =
    cust &&
    (isTold(cust.id, custName(cust)) ||
      (hasSite && site.customerId === cust.id) ||
      ofCust.some(({ id }) => isTold(id)));
  return {
    ...found,
    cust: hasCust ? cust.id : null,
    emp: hasEmp ? emp.id : null,
    site: hasSite ? site.id : null,
  };
}

/** Before these a word names a time, whoever is called so. */
const IN =
  "im|in|am|an|ab|bis|seit|vom|zum|ende|anfang|mitte|nächste[nmr]?|letzte[nmr]?|en|début|fin|depuis|dès|n[eë]|deri|muajin";

/** Who is called "Jan" or "Montag" names no time by it. */
export function withoutNames(question: string, found: Found): string {
  const names = words(namesOf(found));
  // "Jan" alone is no month.
  const isName = (word: string) => names.includes(norm(word)) && period(`Umsatz ${word}`) !== null;
  return question.replace(WORD, (word) => (isName(word) ? " " : word));
}
const WORD = new RegExp(`(?<!(?<!\\p{L})(?:${IN})\\s)(?<!\\p{L})\\p{L}+`, "giu");

/** All names of the records that a question is about. */
export function namesOf({ cust, emp, site, supplier }: Found): string {
  const { sites } = firm();
  const people = [...customers(), ...employees()].filter(({ id }) => id === cust || id === emp);
  const place = sites.find(({ id }) => id === site);
  const all = [...people.flatMap(({ names }) => names), place?.name, place?.street, place?.city];
  return joined(" ", ...all, supplier ? namesOfSupplier(supplier) : "");
}

// ---- Parts of names ----

/** What may be asked of a customer, and of a site. Elsewhere their words have their usual sense. */
const OF_CUSTOMERS: ReadonlySet<Intent | null> = new Set<Intent | null>([
  null,
  "inv.open",
  "inv.overdue",
  "invoices",
  "revenue",
  "payments",
  "offer.open",
  "offer.waiting",
  "offer.rate",
  "hours",
  "crew",
  "reports",
  "contact",
  "calendar",
  "deadlines",
  "sites.active",
]);
const OF_SITES: ReadonlySet<Intent | null> = new Set<Intent | null>([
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
]);

/** What is asked of a customer's site, not of him, also where no word names one. */
const AT_SITES: ReadonlySet<Intent | null> = new Set<Intent | null>([
  "crew",
  "hours",
  "hours.missing",
  "site.budget",
]);

/** Who names one besides the customer, as in "Badsanierung Brandner", asks these of the site, too. */
const OF_HIS_SITE: ReadonlySet<Intent | null> = new Set<Intent | null>([
  null,
  "site",
  "sites.active",
  "contact",
  "customer",
  "reports",
  "calendar",
]);

/** The site of a customer that a question names by a word of its own: "Badsanierung Brandner". */
export function siteOfHis(question: string, cust: string | null | undefined): string | null {
  if (!cust || !canView("sites")) return null;
  const own = firm().sites.filter(({ customerId }) => customerId === cust);
  const his = words(namesOf({ cust }));
  const named = (question.match(/[\p{L}\d]+/gu) ?? [])
    .filter((word) => !his.includes(norm(word)) && !isAsked(norm(word)))
    .join(" ");
  const sites = own.map(({ id, name }) => ({ id, names: [name] }));
  return findPart(named, sites) ?? findPart(alike(named, ROOMS), sites);
}

/** "Wann haben wir das Bad bei Brandner gemacht?" */
const WORK = ["began", "begins", "made", "done", "ends"] as const satisfies Concept[];

const OF_STAFF: ReadonlySet<Intent | null> = new Set<Intent | null>([
  null,
  "crew",
  "absent",
  "hours",
  "vacation.left",
  "clothes",
  "deadlines",
  "contact",
]);

/** What may be asked of a supplier's bill. */
const OF_SUPPLIERS: ReadonlySet<Intent | null> = new Set<Intent | null>([
  "bills",
  "inv.open",
  "inv.overdue",
  "invoices",
  "payments",
]);

const asksWho = (question: string) => hasAny(question, "person", "people", "goes", "runs");

/** Who asks in one language may have named his sites in another. */
const FLATS = [stems("wohnung, appartement, logement, banes")];

export const ROOMS = [
  ...FLATS,
  ...[
    "banjat, banjot, banjo, banja, bader, bains",
    "shkallet, shkallat, shkalle, treppenhaus, escalier",
    "papafingo, nenkulm, nenkulmi, dachgeschoss, combles",
    "palestra, palestre, turnhalle, gymnase",
    "shkolla, shkolle, schulhaus, =schule, ecole",
    "fasada, fasade, fassade, facade",
  ].map(stems),
];

/** "Qui est au bureau ?" means no site, and a "sous-traitant" no "sous-sol". */
const OFFICE = everyWord`büro, bureau, zyrë, zyre, sous[- ]traitants?`;

/** "Quel est le loyer de l'atelier ?" */
export const HOW_MUCH = /^\W*(?:quel(?:le)? est|was ist|cila? (?:është|eshte|osht))(?!\p{L})/iu;

/** Nobody types "Renovierung Wohnung 7, 2. OG rechts". */
export function withParts(question: string, found: Found): Found {
  const aim = intent(question, found);
  const said = words(withoutPhrases(question)).filter((word) => !isKnown(word));
  const short = shortNames(question);
  if (aim === "bills") {
    // "Was schulden wir Elektro Müller?" asks for no customer or employee of that name.
    const supplier = findSupplier(question);
    if (supplier) return { supplier };
  }
  // "Wie viele Stunden waren es im Dachgeschoss bei Seger?"
  const asksWhen = (aim === "calendar" || aim === "sites.active") && has(question, "when");
  const isAtSite = AT_SITES.has(aim) || (asksWhen && hasAny(question, ...WORK));
  if (found.cust && !found.site && !found.emp && isAtSite && canView("sites")) {
    const own = firm().sites.filter(({ customerId }) => customerId === found.cust);
    const site = findPart(
      question,
      own.map(({ id, name }) => ({ id, names: [name] })),
    );
    const [only, ...others] = own;
    return { ...found, site: site ?? (others.length === 0 ? only?.id : null) ?? null };
  }
  if (found.cust && !found.site && !found.emp && !found.doc && OF_HIS_SITE.has(aim)) {
    const site = siteOfHis(question, found.cust);
    if (site) return { ...found, site };
  }
  if (found.cust || found.site || found.doc) return found;
  if (!found.emp && OF_STAFF.has(aim) && seesStaff()) {
    const emp = findPart(said.join(" "), employees(), short);
    if (emp) return { ...found, emp };
  }
  // "Wann müssen die Kinzigwerke zahlen?" asks for what they owe.
  if ((OF_CUSTOMERS.has(aim) || aim === "bills") && seesCustomers()) {
    const cust = customerIn(said, short);
    if (cust) return { ...found, cust };
  }
  if (OF_SUPPLIERS.has(aim) && !found.emp) {
    const supplier = findSupplier(question.replace(WAYS, " "));
    if (supplier) return { supplier };
  }
  // "Wann kommt die nächste Miete?"
  const isOfBill =
    aim === "deadlines" &&
    has(question, "when") &&
    !hasAny(question, "insured", "vehicle", "leased", "contract", "valid");
  const comes = isOfBill || aim === "calendar" || (aim === "absent" && has(question, "when"));
  const isNext = comes && !has(question, "calendar") && canView("bills");
  const biller = isNext && supplierOfKind(question);
  if (biller) return { supplier: biller };
  // "Was kostet uns die Miete?"
  const isCost =
    aim === "site.budget" || (!aim && (has(question, "count") || HOW_MUCH.test(question)));
  const supplier = isCost && canView("bills") && supplierFor(question);
  if (supplier) return { supplier };
  // "Was kostet die Versicherung?" names no service.
  const isRunning = aim === "price" && canView("bills");
  const runs = isRunning && rank(question, firm().catalog).length === 0;
  const owner = runs && supplierOfKind(question);
  if (owner) return { supplier: owner };
  const asksForBudget =
    (aim === "inv.open" && has(question, "money") && !has(question, "invoice")) ||
    (aim === "bills" && (has(question, "expenses") || has(question, "bought")));
  const isLate = aim === "inv.overdue" && has(question, "late") && !has(question, "invoice");
  // "Was kostet die Büroetage?" names no service.
  const isNoService =
    aim === "price" && OF_ONE.test(question) && rank(question, firm().catalog).length === 0;
  // "Welche Fahrzeuge stehen auf der Büroetage?"
  const isOfVehicles = aim === "vehicle" && has(question, "which");
  if (
    (OF_SITES.has(aim) || isOfVehicles || asksForBudget || isLate || isNoService) &&
    canView("sites")
  ) {
    // "Wer ist heute in Kehl?", but not "Telefon Kehl" or "Welche Baustellen sind in Kehl?"
    const hasCity = aim
      ? aim !== "contact" && !(aim === "sites.active" && has(question, "sites"))
      : asksWho(question) && !has(question, "customer");
    const sites = firm().sites.map(({ id, name, street, city, status }) => ({
      ...{
        id,
        names: hasCity ? [name, street, city] : [name, street],
        isFirst: status === "aktiv",
      },
    }));
    // "Büroetage" alone can only be a site; in a sentence it may be an office.
    const isAlone = words(question).length < 3;
    const text = question.replace(OFFICE, " ");
    const isWhole = aim || isAlone || (asksWho(question) && text === question);
    // "Dach" says nothing of a site, "Dachgeschoss" does, but not in "Wie viele Quadratmeter Bodenfliesen?"
    const isMeasured = has(question, "count") && words(question).some((word) => unitOf(word));
    const isPart = (word: string) =>
      !isKnown(word) || (word.length > 7 && !isMeasured && !isAsked(word));
    const named = isWhole ? text : words(question).filter(isPart).join(" ");
    const whole = joined(" ", named, alike(named, FLATS));
    // "École" in the name of a site tells more than in its street, unless all of that is said.
    const isStreet = firm().sites.some(({ street }) => saysStreet(question, street));
    const called = sites.map((site, i) => ({
      ...site,
      names: hasCity ? [firm().sites[i]?.name, firm().sites[i]?.city] : [firm().sites[i]?.name],
    }));
    const site =
      (isStreet || has(question, "contact") ? null : findPart(whole, called, short)) ??
      findPart(whole, sites, short) ??
      findPart(alike(named, ROOMS), sites);
    if (site) return { ...found, site };
  }
  // "Budget Wohnhöfe": that of the customer's site
  const cust = aim === "site.budget" && seesCustomers() && customerIn(said, short);
  return cust ? { ...found, cust } : found;
}

/** By a part of his name. A city is the home of many. */
function customerIn(said: readonly string[], short: readonly string[]): string | null {
  const cities = firm().customers.flatMap(({ city }) => words(city));
  const name = said.filter((word) => !cities.includes(word)).join(" ");
  return findPart(name, customers(), short);
}

/** All who are called so, where that leaves open who is meant. A city is the home of many. */
export function namesakes(name: string, aim: Intent | null): { cust?: string; emp?: string }[] {
  const { customers: all } = firm();
  if (all.some(({ city }) => words(city).includes(norm(name)))) return [];
  const staff = OF_STAFF.has(aim) && seesStaff() ? findParts(name, employees(), [name]) : [];
  const buyers = seesCustomers() ? findParts(name, customers(), [name]) : [];
  const found = [
    ...staff.map(({ id }) => ({ emp: id })),
    ...buyers.map(({ id }) => ({ cust: id })),
  ];
  return found.length > 1 ? found : [];
}

/** Without the number of the house. */
function saysStreet(question: string, street: string | undefined): boolean {
  const plain = norm(street)
    .replace(/\d+\s?[a-z]?(?= |$)/g, "")
    .trim();
  return plain.length > 3 && norm(question).includes(plain);
}

/** "Was kostet die Renovierung?", but not "eine Renovierung" */
const OF_ONE =
  /(?<!\p{L})(?:kostet (?:die|der|das)|chantier|baustelle|kantieri\p{L}*|coûtent? (?:les?|la)|bisher|bis (?:jetzt|heute)|jusqu['’](?:à|ici)|deri (?:tash|tani|sot)|kushton(?! nj[ei]))(?!\p{Ll})/iu;

/** Bills come by post, and money goes by the bank. */
const WAYS = everyWord`bank, banque, banka, bankë, post, poste, posta, postë`;

const findSupplier = (question: string) =>
  supplierCalled(question) ?? (canView("bills") ? supplierFor(question) : null);

/** By his name or a part of it. */
export function supplierCalled(question: string): string | null {
  if (!canView("bills")) return null;
  const names = new Map(firm().bills?.map(({ supplier }) => [essence(supplier), supplier]));
  const suppliers = [...names].map(([plain, name]) => ({ id: name, names: [name, plain] }));
  return (
    findName(question, suppliers) ??
    findPart(inSuppliers(question).join(" "), suppliers, shortNames(question))
  );
}

const ENDING = /^\w{5,}?(?=(?:it|in|i|s|t)$)/;

/** Words of suppliers' names. "Konto" is no part of "Kontor". */
function inSuppliers(text: string): string[] {
  const all = new Set(firm().bills?.flatMap(({ supplier }) => words(supplier)));
  // "Sa i kemi pagu Schnurrit?"
  const plain = words(text).map((word) => {
    const [name = word] = ENDING.exec(word) ?? [];
    return all.has(word) ? word : name;
  });
  // "Facture de la station de pompage": a work of ours, not the "Station du Ladhof".
  const works = firm()
    .docs.map(({ subject }) =>
      words(subject).filter((own) => own.length > 3 && plain.includes(own)),
    )
    .filter((heard) => new Set(heard).size > 1)
    .flat();
  const isName = (word: string) => all.has(word) && !works.includes(word);
  return plain.filter((word) => (!isKnown(word) || has(word, "garage")) && isName(word));
}

// ---- Names that nobody bears ----

const OWED =
  /(?:schulden wir|schulde ich|devons[- ]nous|doit[- ]on|on doit|kemi borxh|borxh kemi)\s+(?:(?:noch|de[mrn]|encore|aux?|à|la|le|ende|te)\s+)*(\p{Lu}[\p{L}&.-]*(?:\s\p{Lu}[\p{L}&.-]*)*)/u;

/** "Was haben wir bei Baustoff Meyer gekauft?" */
const BOUGHT_AT =
  /(?<!\p{L})(?:bei|beim|chez|te|nga)\s+(\p{Lu}[\p{L}&.-]*(?:\s\p{Lu}[\p{L}&.-]*)*)/u;

/** "Wer liefert uns Beton?", "Wo haben wir den Beton gekauft?" */
const THING =
  /(?<!\p{L})(?:liefert uns|(?:wo|bei wem) haben wir|nous (?:fournit|vend)|où (?:a-t-on|on a|avons-nous) acheté|na (?:shet|furnizon)|ku (?:[ei] )?kemi ble)\s+(?:(?:den|die|das|de|du|les?|la|des)\s+|l['’])?(\p{L}{3,})/iu;

/** To whom the firm is said to owe or to have paid something, though it has no bill of his. */
export function unknownSupplier(question: string, aim: Intent | null, found: Found) {
  if (aim !== "bills" || found.supplier || !canView("bills")) return undefined;
  const isBought = has(question, "bought") || has(question, "expenses");
  const thing = has(question, "bought") && THING.exec(question)?.[1];
  if (thing && !isUsual(norm(thing))) return thing;
  const name = (OWED.exec(question) ?? (isBought ? BOUGHT_AT.exec(question) : null))?.[1];
  if (!name || words(name).every(isKnown) || inSuppliers(name).length > 0) return undefined;
  return name;
}

const BEFORE_NAMES =
  /(?<=(?:^|[\s'’])(?:von|vom|bei|beim|für|mit|an|kund(?:e|en|in)|baustelle|firma|herrn?|frau|familie|chez|de|pour|avec|client|chantier|monsieur|madame|mme|klienti|klientit|kantieri|kantierin|familja|familjes|zoti|zonja|nga|te|me|për|e|i|hat|stunden|heures|ka|punu)\s+)(?!(?:herrn?|frau|familie|firma|monsieur|madame|famille|zoti|zonja|familja)(?!\p{L}))(\p{Lu}[\p{L}-]{2,})(?![\p{L}\d-])/giu;

/** At the end, behind these, a name may begin with a small letter. */
const BEFORE_ANY_NAME =
  /(?<=(?:^|\s)(?:mit|bei|firma|herrn?|frau|familie|avec|chez|client|monsieur|madame|famille|klienti|familja)\s+)\p{L}{4,}(?=[\s?.!]*$)/iu;

/** "Umsatz Zumstein", but not "Umsatz Übersicht". */
const AFTER_SUMS = ["invoice", "offer", "revenue", "payin", "hours"] as const satisfies Concept[];
const OF_ALL =
  /^(?:ubersicht|liste|gesamt|total|summe|stand|prognose|statistik|entw|vergleich|brutto|netto|erfass|eintrag|such|send)/;

function lastName(question: string): string[] {
  const [before = "", last = ""] = (question.match(/[\p{L}-]+/gu) ?? []).slice(-2);
  // "Angebot Vinylboden" names a service.
  const isService = () => rank(last, firm().catalog).length > 0;
  const isName = hasAny(before, ...AFTER_SUMS) && !OF_ALL.test(norm(last));
  return isName && last.length > 3 && !isService() ? [last] : [];
}

/** "Umsatz Jahr 2025", "Rechnungen Anfang 2026" */
const TIME =
  /^(?:(?:halb|geschafts|kalender)?jahr(?:es?)?|anfang|mitte|beginn|ende|monate?s?|quartals?|(?:kalender)?woche|tage?s?|annee|mois|trimestre|semestre|semaine|jour|viti[nt]?|muaji[nt]?|tremujori[nt]?|jav[ae][ns]?|dit[ae][ns]?)$/;

/** Somebody of whom the question speaks and whom the firm doesn't know: its sums would not be his. */
export function stranger(question: string, aim: Intent | null, found: Found): string | undefined {
  // Whoever may not see the customers is told so, not that there is none.
  const isKnowable =
    (OF_CUSTOMERS.has(aim) && seesCustomers()) ||
    (OF_STAFF.has(aim) && seesStaff()) ||
    (aim === "site.budget" && canView("sites"));
  if (!aim || aim === "contact" || aim === "deadlines" || !isKnowable || !isNobody(found))
    return undefined;
  const named = [...question.matchAll(BEFORE_NAMES)].map(([, name = ""]) => name);
  // "Was haben wir Zumstein verrechnet?"
  const billed = (aim === "revenue" && /(?<= wir )\p{Lu}[\p{L}-]{2,}/u.exec(question)) || [];
  const proper = [...named, ...billed, ...lastName(question)].filter((name) =>
    /^\p{Lu}/u.test(name),
  );
  return [...proper, ...(question.match(BEFORE_ANY_NAME) ?? [])].find(
    (name) =>
      !isKnown(norm(name)) &&
      !isName(norm(name)) &&
      !TIME.test(norm(name)) &&
      !period(name) &&
      !period(`vom ${name}`),
  );
}
