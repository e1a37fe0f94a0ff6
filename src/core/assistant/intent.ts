// What a question asks for.

import { addDays, todayISO } from "../base/dates.ts";
import { comparedIn } from "./compared.ts";
import { type Concept, conceptsIn } from "./concepts.ts";
import { rankIn } from "./extreme.ts";
import { limitIn } from "./limit.ts";
import { isPaidByUs } from "./ours.ts";
import { period } from "./period.ts";

/** Ids of the records that a question names. */
export interface Found {
  cust?: string | null;
  emp?: string | null;
  site?: string | null;
  doc?: string | null;
  /** A supplier has no record of his own: his name, as one of his bills has it. */
  supplier?: string | null;
}

/** Each intent with the concepts that must all occur. Where patterns of the same length fit, the first one wins. */
const INTENTS = [
  [
    "reports",
    [
      ...["unbilled invoice", "unbilled revenue", "unbilled billed"],
      ...["which obliged create invoice", "whom obliged send invoice"],
    ],
  ],
  ["offer.draft", ["create offer", "create invoice", "fresh offer", "fresh invoice"]],
  ["buy", ["buy"]],
  [
    "inv.overdue",
    [
      "invoice waiting",
      "invoice overdue",
      "overdue payin",
      "overdue paid",
      "overdue customer",
      "overdue",
    ],
  ],
  ["offer.waiting", ["offer waiting"]],
  ["offer.rate", ["offer rate"]],
  [
    "offer.open",
    [
      "draft",
      "offer unfinished",
      "offer valid",
      "offer long left",
      "offer runs off",
      "offer rate not",
      "offer open",
      "offer",
    ],
  ],
  [
    "inv.open",
    [
      ...[
        "invoice open",
        "who open",
        "open customer",
        "open payin",
        "open paid",
        "all paid",
        "open money",
        "paid not",
        "owes best customer",
        "open best customer",
        "owes least",
      ],
      ...["payin stands", "left money", "left paid", "owes", "invoice deadline", "money when"],
    ],
  ],
  ["payments", ["paid who", "paid invoice", "payin", "paid"]],
  ["top.customers", ["person best revenue", "best customer", "least customer"]],
  ["revenue", ["revenue", "billed count", "billed what"]],
  ["hours.missing", ["hours not person", "hours missing", "hours all", "unentered person"]],
  ["vacation.left", ["vacation left"]],
  [
    "hours",
    [
      "hours absent",
      "hours people",
      "person work best",
      "people work best",
      "person work least",
      "long work",
      "long",
    ],
  ],
  [
    "absent",
    [
      "absent who",
      "long absent left",
      "long absent",
      "long left",
      "missing person",
      "person not where",
      "people absent",
      "people missing",
      "people work absent",
      "when back",
      "absent",
    ],
  ],
  [
    "crew",
    [
      "who work site",
      "who work",
      "person site",
      "person free",
      "person helps",
      "all where",
      "person where",
      "people work",
      "people free",
      "people list",
      "people where",
      "people count",
    ],
  ],
  ["hours", ["hours"]],
  ["price", ["price revenue", "price budget", "price hours", "price reports"]],
  ["site.budget", ["site budget", "budget", "spent"]],
  [
    "sites.active",
    ["site when back", "site planned", "site active", "site late", "what ends", "site"],
  ],
  ["deadlines", ["overdue term", "term site", "obliged unfinished"]],
  [
    "deadlines",
    [
      "valid long left",
      "valid when",
      "paper when",
      "valid paper",
      "deadline stands at",
      "deadline left",
      "runs off",
      "insured vehicle",
      "tyres",
      "leased",
      "vehicle when back",
      "vehicle when",
      "vehicle garage",
      "vehicle inspection",
      "garage when",
      "deadline",
    ],
  ],
  ["calendar", ["offer calendar", "stands at", "free day", "calendar"]],
  ["reports", ["reports unsigned", "reports"]],
  ["contact", ["person site customer", "contact site customer", "contact"]],
  ["price", ["price"]],
  ["invoices", ["invoice obliged unfinished", "invoice draft", "invoice"]],
  ["crew", ["plan"]],
  ["calendar", ["when"]],
  ["reports", ["unbilled"]],
] as const;

export type Intent =
  | (typeof INTENTS)[number][0]
  | "doc"
  | "taxes"
  | "bills"
  | "vehicle"
  | "clothes"
  | "licence"
  | "site.hours"
  | "site"
  | "customer"
  | "employee";

const patterns = INTENTS.flatMap(([id, list]) =>
  list.map((pattern) => ({ id, concepts: pattern.split(" ") as Concept[] })),
);

/** Answers tell the subjects by whose words they are found, and these. */
const TOLD: Readonly<Partial<Record<Intent, readonly Concept[]>>> = {
  bills: [
    "bills",
    "bought",
    "credit",
    "expenses",
    "fuel",
    "price",
    "spent",
    "paid",
    "payin",
    "invoice",
    "owes",
    "deadline",
    "overdue",
  ],
  deadlines: ["contract", "licence"],
  clothes: ["clothes"],
  "inv.open": ["deadline", "overdue", "customer"],
  "inv.overdue": ["owes", "deadline"],
  invoices: ["customer", "revenue"],
  revenue: ["invoice", "customer"],
  taxes: ["paid", "pay", "tax", "invoice", "revenue", "customer"],
  payments: ["revenue", "customer"],
  "offer.open": ["deadline", "customer", "overdue"],
  "offer.rate": ["customer"],
  "offer.waiting": ["customer"],
  absent: ["site"],
  crew: ["hours"],
  hours: ["site", "absent", "vacation", "expenses", "overtime"],
  "site.budget": ["price", "hours", "material", "bought"],
  "site.hours": ["site", "hours", "budget", "expenses", "material", "bought"],
  site: ["site", "hours", "price", "budget", "spent", "expenses", "contact", "material", "bought"],
  "sites.active": ["contact", "customer"],
  calendar: ["customer", "site"],
  reports: ["customer", "site"],
  price: ["invoice"],
  customer: ["customer", "contact", "responsible", "revenue", "owes"],
  licence: ["vehicle", "licence"],
  employee: ["contact", "hours", "birthday", "pay"],
  vehicle: [
    "vehicle",
    "site",
    "budget",
    "responsible",
    "condition",
    "fuel",
    "price",
    "spent",
    "expenses",
    "contact",
  ],
  doc: ["invoice", "offer", "paid", "payin", "owes", "deadline", "overdue", "customer"],
};

/** Whether an answer says something of a subject: payments say nothing of a "Telefon". */
export const tells = (aim: Intent, subject: Concept) =>
  Boolean(TOLD[aim]?.includes(subject)) ||
  patterns.some(({ id, concepts }) => id === aim && concepts.includes(subject));

const PAYLESS: ReadonlySet<Intent> = new Set<Intent>([
  "hours",
  "revenue",
  "deadlines",
  "payments",
  "contact",
  "calendar",
  "crew",
]);

const SUMS: ReadonlySet<Intent> = new Set<Intent>([
  "hours",
  "revenue",
  "payments",
  "top.customers",
]);

/** What is asked of a vehicle: where it is, or what it needs. */
const SOUGHT = ["which", "person", "where", "free", "back"] as const satisfies Concept[];
const DUE = [
  ...["deadline", "term", "garage", "inspection", "tyres", "insured", "leased", "contact"],
  ...["calendar", "bills", "not"],
] as Concept[];

const COSTS = [
  ...["price", "spent", "paid", "expenses", "bills", "invoice", "offer", "money"],
] as Concept[];

const UNRANKED: ReadonlySet<Intent> = new Set<Intent>(["sites.active", "calendar"]);

/** "Umsatz 2026 im Vergleich zu 2025" has a sum for each. */
const hasBoth = (question: string) => comparedIn(question, todayISO()).length > 1;

const isRankedBy = (said: ReadonlySet<Concept>) =>
  (["best", "most"] as const).some((concept) => said.has(concept));

const isOfMost = (said: ReadonlySet<Concept>) => isRankedBy(said) || said.has("least");

/** "Was wird noch fertig?" */
const isEnding = (said: ReadonlySet<Concept>) => said.has("done") && said.has("willBe");

/** "Darf Luan den Anhänger fahren?" */
const MAY_DRIVE =
  /(?<!\p{L})(?:darf .*fahren|(?:peut|a le droit de) (?:\p{L}+ )?(?:conduire|tracter|tirer)|a (?:mund|muj)\p{L}* .*(?:vozi|ngas|nget|t[eë]rhek)|kann .*ziehen)/iu;

const ASKS =
  /^\W*(?:welche|quel|cila|cile|was (?:kann|können|soll|muss|müssen|darf|haben|hat|ist|sind)|qu['’]est|(?:wer|wann|qui|quand|kush|kur)(?!\p{L}))/iu;

/** "Wann geht es bei den Treppenhäusern los?" */
const LOS = /(?<!\p{L})wann .*\slos(?!\p{L})/iu;

const OURS =
  /^\W*(?:(?:welche|wie viele) lieferanten haben|(?:wer sind|liste) unsere|qui sont (?:nos|mes)|quels fournisseurs (?:a|on a)|(?:cil[eë]t|sa) furnitor\p{L}* (?:i )?k(?:emi|ena)|cil[eë]t jan[eë] furnitor|(?:(?:unsere|alle) )?lieferanten(?:liste)?\W*$|(?:(?:nos|tous les) )?fournisseurs\W*$|furnitor[eë]t(?: tan[eë])?\W*$)/iu;
const PHONE_BILL =
  /(?<!\p{L})(?:telefonrechnung|factures? (?:de |du )?(?:téléphone|internet)|fatur\p{L}* (?:e |s[eë] )?(?:telefonit|internetit))(?!\p{L})/iu;

const CALLED = /(?<!\p{L})(?:angerufen|appelée?|téléphoné|thirr\p{L}*)(?!\p{L})/iu;

/** "Welche Leistungen bieten wir an?" */
const SERVICES =
  /(?<!\p{L})(?:welche leistungen (?:bieten|haben|machen|kosten|sind)|quelles (?:sont nos )?prestations|(?:cilat|[cçq]far[eë]|[cçq]ka) (?:jan[eë] )?sh[eë]rbime\p{L}*)(?!\p{L})/iu;
const OF_SERVICE = /(?<!\p{L})(?:leistung|prestation|sh[eë]rbimi)/iu;
export const asksForServices = (question: string) => SERVICES.test(question);

/** "Wer kam gestern zu spät?" is told by what they stamped. */
const LATE_AT_WORK =
  /(?<!\p{L})(?:als letzte[rn]? (?:gekommen|da|erschienen)|arrivée? en dernier|ardh\p{L}* i fundit|(?:kam|kommt|kamen|erschienen?)(?!\p{L}).* (?:zu spät|verspätet)|(?:zu spät|verspätet) (?:zur arbeit )?(?:gekommen|da|dran|erschienen|angefangen)|(?:arriv\p{L}*|venue?s?|commencé) (?:\p{L}+ )?en retard|(?:ardh\p{L}*|erdh\p{L}*|fillu\p{L}*) (?:\p{L}+ )?(?:me vones|von)\p{L}*|(?:me vones|von)\p{L}* (?:ka |kan[eë] )?(?:ardh|erdh)\p{L}*)(?!\p{L})/iu;
export const isLateAtWork = (question: string) => LATE_AT_WORK.test(question);

const LIVES = /(?<!\p{L})(?:wohn(?:t|en)|habit(?:e|ent)|bano(?:n|j?n[eë]))(?!\p{L})/iu;
export const livesIn = (question: string) => LIVES.test(question);

/** "Welche Rechnung ist zur Hälfte bezahlt?" */
const IN_PART =
  /(?<!\p{L})(?:zur hälfte|teilweise|zum teil|(?:einen|nur) teil|à moitié|en partie|partiellement|une partie|gjysm\p{L}*|pjes[eë]risht|nj[eë] pjes[eë])(?!\p{L})/iu;
export const isInPart = (question: string) => IN_PART.test(question);

/** "Wie viele sind wir ohne Büro?" */
const EXCEPT = /(?<!\p{L})(?:ohne|außer|ausser|sans|sauf|hormis|pa|p[eë]rve[cç]|pos)(?!\p{L})/iu;

const NEEDED =
  /(?<!\p{L})(?:brauch(?:en|t|e)|benötig\p{L}*|nous faut|avons besoin|a besoin|na duhe[nt])(?!\p{L})/iu;

/** "Wie viel haben wir von Brandner schon bekommen?" */
const HAS_GIVEN =
  /(?<!\p{L})(?:(?:bekommen|erhalten|gekriegt)(?!\p{L}.* noch)\W*$|(?:on a|avons|a-t-on|ai) (?:déjà )?(?:reçu|touché)|ka(?:n[eë])? dh[eëa]n[eë]?|kemi marr[eë]?)(?!\p{L})/iu;

/** "Welche Rechnungen haben wir diese Woche bekommen?" are those of suppliers. */
const RECEIVED =
  /(?<!\p{L})(?:rechnung(?:en)?(?!\p{L}).*(?:haben wir|habe ich).* (?:bekommen|erhalten|gekriegt)|rechnung(?:en)?(?!\p{L}).* (?:rein|herein|an)gekommen|welche (?:neuen )?rechnungen sind .*eingegangen|neue (?:eingangs|lieferanten)rechnung(?:en)?|factures?(?!\p{L}).*(?:(?:on a|avons|a-t-on|ai) (?:\p{L}+ )?reçue?s?|(?:sont|est) arrivée?s?)|fatur\p{L}*(?!\p{L}).*(?:ka(?:n[eë])? ardh\p{L}*|kemi (?:marr|pranu)\p{L}*))(?!\p{L})/iu;
export const areReceived = (question: string) => RECEIVED.test(question);

const NEW_CUSTOMERS =
  /(?<!\p{L})(?:neue kunden|nouveaux clients|klient\p{L}* t[eë] rinj)(?!\p{L})/iu;

const CALLS =
  /(?<!\p{L})(?:anrufen|anzurufen|nachtelefonieren|nachfassen|nachhaken|appeler|rappeler|thirr\p{L}*|therras)(?!\p{L})/iu;

const JOINED =
  /(?<!\p{L})(?:neueste[rn]? (?:mitarbeiter|kolleg|angestellte)\p{L}*|derni[eè]re? (?:employée?|salariée?|embauchée?|recrue)|pun[eë]tori i fundit|bei uns (?:angefangen|begonnen|eingetreten)|(?:neu )?(?:dazugekommen|eingestellt|eingetreten)|(?:arrivée?s?|entrée?s?|embauchée?s?)(?= (?:cette|en|chez|dans|ce|l))|commencé chez nous|(?:fillu|nis|ardh|hyr)\p{L}*(?: \p{L}+){0,2} (?:te ne|n[eë] firm\p{L}*)|pun[eë]suar)(?!\p{L})/iu;
export const asksForNewStaff = (question: string) => JOINED.test(question);

/** "Was bekommen wir noch von Seger und wann?" */
const GETS =
  /(?<!\p{L})(?:(?:bekommen|kriegen|erwarten) wir|(?:bekomme|kriege) ich|(?:doit|devons)[- ](?:on|nous) recevoir|on (?:attend|reçoit)|(?:kemi|kam) me marr[eë]?|na vijn[eë])(?!\p{L})/iu;

/** "Die teuerste Baustelle", but not "plus cher que prévu" */
const THAN = /(?<!\p{L})(?:plus ch[eè]re?s? qu|shtrejt\p{L}* se(?!\p{L}))/iu;
export const isDearest = (question: string) =>
  conceptsIn(question).has("dearest") && !THAN.test(question);

/** What the firm has earned in a time stands nowhere, but what it has billed does. */
const PROFIT =
  /(?<!\p{L})(?:(?:haben|hatten) wir (?:\p{L}+ )*verdient|verdienen wir|gewinn|(?:on a|avons|nous avons|a[- ]t[- ]on) (?:\p{L}+ )?(?:gagné|fait des profits)|bénéfices?|kemi (?:pas )?fitu\p{L}*|fitim\p{L}*)(?!\p{L})/iu;
export function isOfProfit(question: string): boolean {
  const said = conceptsIn(question);
  const isOther = OF_OTHERS.some((one) => said.has(one));
  return PROFIT.test(question) && !isOther;
}
const OF_OTHERS = [...["site", "offer", "customer", "people", "where", "lost", "tax"]] as Concept[];

/** "Wie weit sind wir bei Faller?" asks for his sites, but not "… mit seiner Rechnung?" */
const PROGRESS =
  /(?<!\p{L})(?:wie weit (?:sind|seid|ist|bin)|wie (?:läuft|laeuft|steht)(?:['’]?s| es)? (?:\p{L}+ )?(?:bei|mit|um)|(?:wie ist der|aktueller) stand|was ist der stand|(?:où|ou) (?:(?:est-ce qu['’]|qu['’])?on )?en (?:est|sont|sommes)|en est[- ]on|on en est (?:où|ou)|(?:ça|cela|les travaux) avance(?:nt)?|avancement|(?:deri )?ku (?:kemi|kena|jemi|jena) (?:mb[eë]?rri\p{L}*|arrit\p{L}*|me pun\p{L}*)|ku ka (?:mb[eë]?rri\p{L}*|arrit\p{L}*)|si (?:po )?(?:shkon|ec[eë]n?|shkojn[eë]) pun\p{L}*)(?!\p{L})/iu;
export const asksForProgress = (question: string) => PROGRESS.test(question) && !FAR.test(question);
const NOT_OF_WORKS = [
  ...["offer", "invoice", "paid", "payin", "owes", "money", "budget", "revenue", "calendar"],
  ...["contact", "reports", "bills", "overdue", "hours"],
] as Concept[];

/** "Wer liefert uns das Werkzeug?" */
const SUPPLIES =
  /(?<!\p{L})(?:(?:be)?liefert uns|nous (?:fournit|vend)|na (?:shet|furnizon))(?!\p{L})/iu;

/** "Bei wem haben wir am meisten eingekauft?" */
const FROM_WHOM =
  /(?<!\p{L})(?:bei wem|von wem|wo|où|chez qui|à qui|auprès de qui|te kush|te cili|(?:nga|prej) kujt|ku)(?!\p{L})/iu;
const BUYS = /(?<!ver)kauf|(?<!\p{L})(?:ach[eè]t|bl[eë](?:r[eë]?|j|jm[eë]|jn[eë])?(?!\p{L}))/iu;
export const asksFromWhom = (question: string) => FROM_WHOM.test(question) && BUYS.test(question);

const COMPLETE = /(?<!\p{L})(?:vollständig|komplett|complètes|t[eë] plota|komplet)(?!\p{L})/iu;

const LARGEST_INVOICE =
  /(?<!\p{L})(?:\p{L}*rechnung (?:\p{L}+ ){0,3}(?:gr(?:ö|oe|o)(?:ß|ss)te|höchste|teuerste|kleinste)|(?:gr(?:ö|oe|o)(?:ß|ss)te|höchste|kleinste)n? (?:\p{L}+ )?rechnung|(?:plus (?:grosse|haute|petite)s? |montant )facture|facture (?:\p{L}+ )?la plus (?!récent|recent|ancien|vieille)|fatur\p{L}* (?:\p{L}+ )*m[aeë] (?:t[eë] |e |i )?(?:m[ae]dh|vog[eë]?l))/iu;
export const isOfLargestInvoice = (question: string) => LARGEST_INVOICE.test(question);

const EACH_CUSTOMER =
  /(?<!\p{L})(?:jede[rnms]? kunden?|(?:pro|je) kunden?|chaque client|par client|secil\p{L}* klient\p{L}*|p[eë]r klient)(?!\p{L})/iu;
export const asksForEachCustomer = (question: string) => EACH_CUSTOMER.test(question);

const MONTH =
  /(?<!\p{L})(?:welche[rnms]? monat|quel (?:\p{L}+ )?mois|(?:notre|le|mon) (?:meilleur|pire) mois|(?:bester|schlechtester) monat|muaji m[ae] i (?:mir|keq)\p{L}*|cil(?:i|in|it) muaj)(?!\p{L})/iu;
export const asksForMonth = (question: string) => MONTH.test(question);

const BILLED =
  /(?<!\p{L})(?:(?:sind|ist|wurden?) .*(?:ab|ver)gerechnet|(?:sont|est|ont été) (?:déjà )?facturés?|(?:jan[eë]|jon|[eë]sht[eë]|osht) (?:t[eë] )?fatur(?:u|uar[ai]?))(?!\p{L})/iu;
export const isBilled = (question: string) => BILLED.test(question);

/** How fast somebody pays stands in no list. */
const FASTEST = /(?<!\p{L})(?:am schnellsten|le plus (?:vite|rapidement)|m[aeë] shpejt)(?!\p{L})/iu;

/** "Welche Baustelle ist am weitesten weg?" */
const FAR = /(?<!\p{L})(?:weit(?:esten)? weg|le plus loin|m[aeë] larg)/iu;

const MORE = /(?<!\p{L})(?:mehr|weniger|plus de|moins de|m[aeë] (?:shum[eë]?|pak))(?!\p{L})/iu;

const PER_DAY = /(?<!\p{L})(?:(?:am|pro|je) tag|täglich|par jour|n[eë] dit[eë])(?!\p{L})/iu;

/** It has been, or is today. */
function isOneDay(question: string): boolean {
  const day = period(question);
  return day !== null && day.from === day.to && day.from <= todayISO();
}

/** What is left is told for a year. */
function isWholeYear(question: string): boolean {
  const days = period(question, todayISO(), true);
  return days === null || days.key === "yearOf";
}

/** "Wann ist der letzte Arbeitstag von Luan?" */
const LAST_DAY =
  /(?<!\p{L})(?:letzter? arbeitstag|dernier jour (?:de travail|chez nous)|dita e fundit e pun[eë]s)(?!\p{L})/iu;

/** A day or a week that isn't over. */
function isThisWeek(question: string): boolean {
  const days = period(question, todayISO(), true);
  return days !== null && days.to >= todayISO() && days.to < addDays(days.from, A_WEEK);
}
const A_WEEK = 7;

const STAFF_ONLY: ReadonlySet<Concept> = new Set<Concept>([
  ...(["people", "person", "which", "needs", "work", "withUs"] as const),
]);

/** "Wer ist bei Faller?" */
const WHO_IS_AT =
  /^\W*(?:wer|qui|kush) (?:ist|sind|est|[oea]sht[eë]?|[eë]sht[eë]) (?:\p{L}+ )?(?:bei|beim|chez|te)(?!\p{L})/iu;

const OF_FLEET: ReadonlySet<Concept> = new Set<Concept>(["vehicle", "all", "list"]);

/** A question with what was found in it. */
export interface Asked extends Found {
  question: string;
  said: ReadonlySet<Concept>;
  saysAny(...concepts: Concept[]): boolean;
  saysAll(...concepts: Concept[]): boolean;
  best: (typeof patterns)[number] | undefined;
}

/** Nothing when no answer has it, and undefined when the next kind may know. */
export type Aim = Intent | null | undefined;

/** The longest pattern whose concepts all occur. */
function patternOf(question: string, said: ReadonlySet<Concept>) {
  let best: (typeof patterns)[number] | undefined;
  // "Wie viele Angebote machen wir?" and "Welche Rechnungen haben wir erstellt?" order none.
  const isNews = said.has("fresh") && !said.has("create") && question.includes("?");
  // "Das Angebot für Kiefer fertig machen"
  const isBegun = said.has("unfinished") && !said.has("fresh") && !/\d/.test(question);
  // "Mach mir eine Liste der offenen Rechnungen"
  const isListed = said.has("list") && said.has("open");
  const isOrder =
    !isListed &&
    !ASKS.test(question) &&
    !isNews &&
    !isBegun &&
    (!said.has("count") || /\d/.test(question));
  for (const pattern of patterns) {
    if (pattern.id === "offer.draft" && !isOrder) continue;
    // "Welche Baustelle ist noch nicht fertig?" asks for no draft.
    if (pattern.concepts[0] === "draft" && said.has("unfinished")) continue;
    if (pattern.concepts.length <= (best?.concepts.length ?? 0)) continue;
    if (pattern.concepts.every((concept) => said.has(concept))) best = pattern;
  }
  return best;
}

/** What a question asks for, as its kinds are told apart one after another. */
const KINDS = [byThing, bySupplier, byRank, byStaff, byPattern];

export function intent(question: string, found: Found = {}): Intent | null {
  const said = conceptsIn(question);
  const asked: Asked = {
    ...found,
    question,
    said,
    saysAny: (...concepts) => concepts.some((concept) => said.has(concept)),
    saysAll: (...concepts) => concepts.every((concept) => said.has(concept)),
    best: patternOf(question, said),
  };
  for (const kind of KINDS) {
    const aim = kind(asked);
    if (aim !== undefined) return aim;
  }
  return withoutPattern(asked);
}

/** Contracts, months, licences, vehicles: what one word of the question settles. */
export function byThing({ question, said, saysAny, best, cust, emp, site }: Asked): Aim {
  // "Welche Verträge laufen aus?", but a customer's is an offer.
  if (said.has("contract") && !cust && !site && !saysAny("offer", "invoice", "create"))
    return "deadlines";
  // "Was wird noch fertig?" asks for no drafts.
  if (isEnding(said) && said.has("draft") && !saysAny("offer", "invoice", "obliged"))
    return site ? "site" : "sites.active";
  // "Welcher Monat war der beste?"
  const isOfOtherSums = saysAny(
    "hours",
    "work",
    "site",
    "absent",
    "bills",
    "expenses",
    "offer",
    "payin",
  );
  if (asksForMonth(question) && isOfMost(said)) return isOfOtherSums ? null : "revenue";
  if (FAR.test(question) || (said.has("paid") && FASTEST.test(question))) return null;
  // "Welche Baustellen vom September sind abgerechnet?"
  const isAnySite = said.has("site") && !site && !cust && !saysAny("unbilled", "money", "count");
  if (isAnySite && said.has("which") && isBilled(question)) return "sites.active";
  // "Welche Leistungen kosten mehr als 50 Euro?"
  if (!cust && !site && !emp && asksForServices(question) && limitIn(question)) return "price";
  // When a vehicle was in the garage stands in no list.
  const isOver = said.has("past") || said.has("last");
  if (said.has("vehicle") && saysAny("garage", "inspection") && isOver && said.has("when"))
    return null;
  // What became of an accepted offer stands in no list, nor does what is still to be bought.
  if (said.has("offer") && said.has("unbilled") && said.has("rate")) return null;
  if (said.has("material") && said.has("missing")) return null;
  // "Wer hat einen Anhängerführerschein?", but not "Wann läuft er ab?"
  const runsOff = saysAny("when", "deadline", "off", "valid", "paper");
  const isOther = /permis de (?:construire|démolir|travail|séjour)/i.test(question);
  const mayDrive = emp && said.has("vehicle") && MAY_DRIVE.test(question);
  const isLicence = said.has("licence") && (emp || saysAny("person", "which")) && !isOther;
  if ((isLicence || mayDrive) && !runsOff) return "licence";
  // "Wer hat den Transporter?", but not "Wann muss er zum TÜV?"
  const isDue = [...DUE].some((concept) => said.has(concept));
  const isSought = [...SOUGHT].some((concept) => said.has(concept));
  // "Ist der Transporter repariert?", but not "Ist die Tankrechnung bezahlt?"
  const isTold = saysAny("condition", "fuel") && !saysAny("invoice", "insured", "inspection");
  // "Was hat uns der Transporter gekostet?", but not "Was hat der TÜV gekostet?"
  const asksForCost = saysAny("spent", "expenses") || (said.has("price") && period(question));
  const isCost = asksForCost && !isDue && !saysAny("insured", "leased") && !site;
  const isOldest = saysAny("oldest", "recent") && !said.has("invoice");
  // "Hat Sven ein Auto?"
  const isHis = emp && !saysAny("absent", "hours", "work", "damaged");
  if (said.has("vehicle") && (isCost || isTold || isOldest || ((isSought || isHis) && !isDue)))
    return "vehicle";
  // "Mehr Umsatz als im Juli?"
  const isOfBilled = !emp && (said.has("revenue") || best?.id === "invoices");
  const isDivided = saysAny("monthly", "average") || (said.has("share") && cust);
  if (said.has("average") && said.has("offer")) return null;
  if (isOfBilled && isDivided && !saysAny("offer", "open", "bills", "paid")) return "revenue";
  if (said.has("compared") && best && SUMS.has(best.id) && !hasBoth(question)) return null;
  return undefined;
}

/** Who is to be called, what was bought, and what the firm itself has to pay. */
export function bySupplier({
  question,
  said,
  saysAny,
  best,
  cust,
  emp,
  site,
  doc,
  supplier,
}: Asked): Aim {
  // "Wen muss ich heute anrufen?", "Bei welchen Kunden müssen wir nachfassen?"
  const isToCall = said.has("waiting") && saysAny("person", "customer") && CALLS.test(question);
  if (isToCall && !cust && !emp && !site && !saysAny("invoice", "paid")) return "offer.waiting";
  if (supplier) return "bills";
  // "Wie weit sind wir bei Faller?"
  const isOfWorks = !NOT_OF_WORKS.some((one) => said.has(one)) && !saysAny("vehicle", "absent");
  if (!emp && isOfWorks && asksForProgress(question)) return site ? "site" : "sites.active";
  // "Was haben wir für die Büroetage gekauft?", but not "Was hat Faller gekauft?"
  const isPurchase =
    said.has("bought") &&
    !saysAny("buy", "vehicle", "offer", "customer") &&
    (!said.has("person") ||
      SUPPLIES.test(question) ||
      (isRankedBy(said) && asksFromWhom(question)));
  // "Haben wir eine Gutschrift bekommen?"
  const isCredit = said.has("credit") && saysAny("sent", "supplier");
  if (isCredit && !cust && !saysAny("create", "invoice")) return "bills";
  if (isPurchase && !emp && (site || !cust)) return site ? "site.budget" : "bills";
  // "Wer wartet noch auf Schuhe?", but not "Was haben die Schuhe gekostet?"
  if (said.has("clothes") && !saysAny(...COSTS)) return "clothes";
  if (said.has("clothes") && said.has("spent")) return null;
  if (doc && best?.id !== "offer.draft") return "doc";
  // "Hat er die Anzahlung überwiesen?"
  if (cust && said.has("deposit") && (!said.has("invoice") || saysAny("paid", "payin")))
    return "payments";
  // "Acomptes reçus"
  if (said.has("deposit") && saysAny("sent", "payin") && !saysAny("invoice", "offer", "obliged"))
    return "payments";
  // "Was muss ich zahlen?", but not "Kush duhet me pagu?", which asks for others.
  const isOurs = !cust && !saysAny("customer", "pay") && (said.has("whom") || !said.has("person"));
  const mustPay = isOurs && said.has("paid") && saysAny("must", "obliged");
  // "Haben wir die Versicherung bezahlt?"
  const paysFor = !cust && said.has("paid") && saysAny("insured", "leased", "garage");
  const owesSupplier =
    said.has("supplier") && saysAny("invoice", "paid", "open", "owes", "overdue");
  const checks = said.has("check") && said.has("invoice");
  const isReceived = !cust && !saysAny("customer", "money") && areReceived(question);
  const isBill = (said.has("bills") || isReceived) && !saysAny("unbilled", "pay");
  // "Welche Lieferanten haben wir?"
  const listsSuppliers = said.has("supplier") && OURS.test(question);
  // "Sa e kemi faturën e telefonit?"
  const isOfPhone = !cust && !emp && said.has("invoice") && PHONE_BILL.test(question);
  // "Welcher Lieferant kostet uns am meisten?"
  const ranksSuppliers = said.has("supplier") && isRankedBy(said);
  // "À qui doit-on le plus d'argent ?"
  const owesOthers = isOurs && said.has("whom") && said.has("owes") && !said.has("invoice");
  if (
    isBill ||
    owesOthers ||
    mustPay ||
    paysFor ||
    owesSupplier ||
    checks ||
    ranksSuppliers ||
    listsSuppliers ||
    isOfPhone
  )
    return "bills";
  // Wages stand in no bill.
  const isOfOthers = cust || site || said.has("customer") || said.has("pay");
  if (!isOfOthers && isPaidByUs(question)) return "bills";
  return undefined;
}

/** The best, the dearest or the oldest of a list, and sums that no list has. */
export function byRank({ question, said, saysAny, best, cust, emp, site }: Asked): Aim {
  // "Welche Baustelle hat am meisten gebracht?" would need a ranking that no list has.
  const isRanked = saysAny("best", "least") && !said.has("count");
  if (site && said.has("dearest")) return "site.budget";
  // "Welche Baustelle hat die meisten Leute?"
  if (said.has("site") && !site && said.has("people") && isRankedBy(said) && !said.has("hours"))
    return "crew";
  // "Wie viel Umsatz hat jeder Kunde gebracht?"
  if (asksForEachCustomer(question) && saysAny("revenue", "brings", "billed"))
    return "top.customers";
  // "Welche Baustelle kostet mehr als 10.000 Euro?"
  const isOfCosts = said.has("site") && !site && !emp && saysAny("price", "spent");
  if (isOfCosts && limitIn(question)?.isDays === false) return "site.budget";
  // "Quel chantier coûte le plus cher ?", "Welche Baustelle bringt uns am meisten ein?"
  const isOfResult =
    saysAny("price", "spent", "earned", "brings") && (isRankedBy(said) || said.has("least"));
  if (
    said.has("site") &&
    !site &&
    !saysAny("hours", "people") &&
    (isOfResult || isDearest(question))
  )
    return "site.budget";
  // "Auf welcher Baustelle haben wir letzte Woche am meisten gearbeitet?"
  const isOfWork = saysAny("work", "long") && !saysAny("person", "people", "budget");
  if (said.has("site") && !site && !emp && isRankedBy(said) && isOfWork) return "hours";
  if (isRanked && best && UNRANKED.has(best.id)) return null;
  // "Was haben wir bei Seger verdient?"
  if (said.has("earned") && !said.has("offer") && !emp && (site || cust)) return "site.budget";
  // "Wer ist der jüngste Mitarbeiter?"
  const isOfAge = saysAny("eldest", "youngest") && saysAny("person", "people");
  const isOfThings = saysAny("customer", "invoice", "offer", "vehicle", "site", "paid", "payin");
  if (isOfAge && !isOfThings && !emp && !saysAny("owes", "absent", "overdue")) return "employee";
  // "Wer hat am meisten auf der Büroetage gearbeitet?"
  const isOfSite = site && !emp && said.has("person") && saysAny("hours", "work", "past");
  if (isOfSite && isRankedBy(said) && !saysAny("absent", "vacation", "ill")) return "hours";
  // "Welcher Kunde hat die meisten Angebote bekommen?"
  const isOfOffers = said.has("offer") && said.has("customer") && !cust;
  if (isOfOffers && isOfMost(said) && !saysAny("rate", "waiting", "invoice", "revenue"))
    return "offer.open";
  // "Wer hat gestern am längsten gearbeitet?"
  const isLongest = said.has("oldest") && said.has("person") && said.has("work");
  if (isLongest && !cust && !saysAny("withUs", "absent", "since", "vacation")) return "hours";
  // When somebody leaves stands with his contract.
  if (emp && LAST_DAY.test(question)) return "deadlines";
  // "Wer hat diesen Monat Geburtstag?"
  if (said.has("birthday") && !emp) return "employee";
  // Which hours of a site were overtime, stands nowhere.
  const isOfSites = site || cust || (said.has("site") && !emp && !said.has("person"));
  if (said.has("overtime") && !saysAny("wage", "price", "spent")) return isOfSites ? null : "hours";
  // "Was verdient Luan?"
  if (emp && said.has("wage") && !site && !cust) return "employee";
  // What the invoices of a time charged is known, what the firm has to pay of it isn't.
  const isCharged =
    said.has("tax") && !saysAny("fuel", "supplier") && !/imp[oô]t|tatim/i.test(question);
  const isToPay = saysAny("obliged", "must") && !said.has("when");
  if (isCharged && period(question) && (isToPay || !saysAny("obliged", "willPay", "paid", "valid")))
    return "taxes";
  // Neither other taxes nor the wages of all stand in the data, whatever else is said of them. Nor does the weather.
  if (said.has("pay") && (best ? PAYLESS.has(best.id) : !site || said.has("tax"))) return null;
  if (said.has("weather") && (!best || best.id === "sites.active")) return null;
  return undefined;
}

/** When somebody came, went or began here. */
export function byStaff({ question, said, saysAny, cust, emp, site }: Asked): Aim {
  if (emp && !site && !cust && !said.has("calendar")) {
    const came = saysAny("began", "came");
    // "Um wie viel Uhr hat Nadine am Freitag angefangen?", "Von wann bis wann hat Marek gestern gearbeitet?"
    const asksForHour = saysAny("when", "count") && (came || saysAny("quit", "past"));
    // "Hat Luan heute schon angefangen?"
    const isBegin = asksForHour || said.has("began");
    if (isBegin && !said.has("absent") && isOneDay(question)) return "hours";
    // "Wann ist Tobias in die Firma gekommen?"
    const isOfFirm = said.has("withUs") && saysAny("when", "count", "long");
    if (isOfFirm && !period(question) && (came || said.has("personal"))) return "employee";
  }
  const isOfStaff = !cust && !site && saysAny("person", "people");
  // "Wer hat heute schon Feierabend?"
  const isOfWorkday = !saysAny("site", "invoice", "offer", "paid", "hours", "withUs");
  if (isOfStaff && !emp && said.has("quit") && isOfWorkday) return "hours";
  // "Wer wohnt in Kehl?"
  if (isOfStaff && !emp && !said.has("customer") && livesIn(question)) return "employee";
  // "Wer hat heute schon gestempelt?"
  if (said.has("stamped") && (emp || isOfStaff)) return "hours";
  // "Wer ist heute zu spät gekommen?"
  const isLate = isLateAtWork(question) || (emp && said.has("late") && !cust && !site);
  if ((emp || isOfStaff) && isLate && !saysAny("invoice", "paid", "payin")) return "hours";
  // "Wer hat mehr als 40 Stunden gearbeitet?", but what it was on each day is told by no answer.
  if (isOfStaff && said.has("hours") && limitIn(question))
    return PER_DAY.test(question) ? null : "hours";
  // "Wer ist am längsten bei uns?", "Wer hat zuletzt bei uns angefangen?"
  const isRankedByEntry =
    (saysAny("oldest", "last", "personal", "first") || isRankedBy(said)) && said.has("withUs");
  // "Wer hat dieses Jahr bei uns angefangen?"
  const isNewHere = !emp && isOfStaff && JOINED.test(question) && !isOneDay(question);
  if (isNewHere && !saysAny("customer", "invoice", "offer")) return "employee";
  const isOfDays =
    saysAny("absent", "customer", "free") || (said.has("past") && !said.has("began"));
  if (isOfStaff && !emp && isRankedByEntry && !isOfDays) return "employee";
  // "Wer hat dieses Jahr am meisten Urlaubstage genommen?"
  const isTaken = said.has("past") && !saysAny("hours", "still");
  if (isOfStaff && !emp && said.has("vacation") && isOfMost(said) && isTaken) return "absent";
  return undefined;
}

/** "Cili punëtor ka ma shumë pushim?" */
const hasMostDays = ({ question, said, saysAny, cust, site }: Asked) =>
  !cust &&
  !site &&
  saysAny("person", "people") &&
  said.has("vacation") &&
  isRankedBy(said) &&
  !saysAny("hours", "past", "long", "oldest") &&
  isWholeYear(question);

/** What the pattern means beside the names that were found. */
export function byPattern(asked: Asked): Aim {
  const { question, said, saysAny, saysAll, best, cust, emp, site } = asked;
  switch (best?.id) {
    case "payments":
      if (!cust && isInPart(question)) return "inv.open";
      // "Wie kommen wir in die Wohnung rein?"
      if (said.has("access") && !saysAny("paid", "money"))
        return site || cust ? "site" : "sites.active";
      // "Hat Velani bezahlt?" and "Wann muss er zahlen?" ask for what he owes, "Wann hat er bezahlt?" doesn't.
      if (said.has("payin")) return said.has("obliged") && !cust ? "inv.open" : "payments";
      if (saysAny("obliged", "willPay")) return "inv.open";
      return cust && !saysAny("when", "amount", "what", "which") ? "inv.open" : "payments";
    case "deadlines":
      // "Hat Luan nächste Woche was zu tun?"
      if (emp && said.has("todo")) return "crew";
      // "Kur duhet me u kry Wohnung 7?"
      if (site && said.has("when") && saysAny("done", "ends") && !said.has("term")) return "site";
      // "Ich brauche die Nummer der Werkstatt"
      if (said.has("contact") && !emp) return "contact";
      // "Sind die Kinzigwerke schon fällig?"
      if (cust && !site && !saysAny("term", "vehicle", "garage", "insured")) return "inv.open";
      // "Wann ist der Service bei Brandner?" is no vehicle's.
      return (cust || site) && said.has("garage") && !said.has("vehicle")
        ? "calendar"
        : "deadlines";
    case "calendar": {
      if (cust && !emp && GETS.test(question) && !said.has("calendar")) return "inv.open";
      // "Was machen wir diese Woche fertig?"
      if (isEnding(said) && !cust && !emp && !site && !said.has("when")) return "sites.active";
      // "Wer ist nächste Woche auf dem Dach?"
      if (site && said.has("person") && !said.has("calendar")) return "crew";
      // "Wie viele Leute haben wir nächsten Mittwoch in Lahr?"
      if (said.has("people") && said.has("count") && !said.has("calendar")) return "crew";
      // "Ist Nadine nächsten Montag da?"
      if (emp && saysAny("where", "free") && !said.has("calendar")) return "crew";
      // "Wann war das Dachgeschoss fertig?", but "Wann fangen wir dort morgen an?" asks for an hour.
      if (site && saysAny("done", "ends")) return "site";
      const runsSince = site && !emp && said.has("since");
      const isBeginning = saysAny("began", "begins") || runsSince || LOS.test(question);
      const isOfWork = isBeginning || (cust && saysAny("done", "ends"));
      if (!said.has("calendar") && isOfWork && !period(question)) {
        if (site) return "site";
        if (cust) return "sites.active";
      }
      return emp && saysAny("personal", "began") ? "employee" : "calendar";
    }
    case "hours.missing":
      // "Wie viele Stunden fehlen uns dort noch?"
      if (site && !said.has("person")) return "site.hours";
      // "Wie viele Stunden haben alle gearbeitet?"
      return said.has("count") && !said.has("missing") && !said.has("not")
        ? "hours"
        : "hours.missing";
    case "hours":
      // "Sind die Stunden von letzter Woche komplett?"
      if (!emp && !site && !cust && COMPLETE.test(question)) return "hours.missing";
      // "Wie lange wartet er schon auf Antwort?"
      if (cust && said.has("answered")) return "offer.waiting";
      // "Cili punëtor ka ma shumë pushim?"
      if (hasMostDays(asked)) return "vacation.left";
      // "Wie lange ist er schon bei uns?", "Wie lange haben wir ihn schon?"
      if (emp && (said.has("personal") || (said.has("long") && saysAll("already", "needs"))))
        return "employee";
      // "Wer war gestern auf der Büroetage und wie lange?"
      return !emp && site && !saysAll("person", "past") ? "site.hours" : "hours";
    case "sites.active":
      if (emp) return "crew";
      // "Comment on rentre sur le chantier Steinmetz ?", "Wann wird er fertig?"
      if (cust && (said.has("access") || (said.has("when") && saysAny("ends", "done"))))
        return "site";
      if (site && said.has("people")) return "crew";
      // "I kujt është kantieri?"
      if (site && said.has("customer") && said.has("who")) return "contact";
      return site ? "site" : "sites.active";
    case "reports":
      // "Les chantiers terminés mais pas encore facturés"
      if (said.has("site") && said.has("done") && !site && !said.has("reports"))
        return "sites.active";
      // "Was können wir dort in Rechnung stellen?", but "Ist es schon abgerechnet?"
      return site && said.has("unbilled") && !saysAny("reports", "what", "may")
        ? "site"
        : "reports";
    case "price":
      // "Was kostet die Büroetage bis jetzt?"
      if (site && !emp) return "site.budget";
      // What somebody costs an hour is his wage.
      return said.has("wage") || emp ? null : "price";
    case "contact":
      if (cust) return "contact";
      if (site) return saysAny("customer", "person") ? "contact" : "site";
      return emp ? "employee" : "contact";
    case "site.budget":
      // "Was kostet uns Luan?"
      return emp && !site && !cust ? null : "site.budget";
    case "inv.open":
      // "Welche Angebote über 5000 Euro laufen noch?"
      if (said.has("offer") && !saysAny("invoice", "paid", "owes") && limitIn(question))
        return "offer.open";
      // "Cilat fatura kanë skadu?"
      if (saysAll("invoice", "expired") && !said.has("undue")) return "inv.overdue";
      // "Ist auf der Wohnung noch Geld da?"
      return site ? "site.budget" : "inv.open";
    case "crew":
      // Who belongs to the office is told by no list.
      if (saysAll("people", "count") && !said.has("free") && EXCEPT.test(question)) return null;
      // Nor is how many a site needs.
      if (saysAll("people", "count") && NEEDED.test(question)) return null;
      if (site && said.has("access")) return "site";
      // "Wer macht die Buchhaltung, wie ist da die Nummer?"
      if (said.has("contact") && !emp && !said.has("day")) return "contact";
      // "Liegt die Baustelle im Plan?"
      return site && !saysAny("person", "people", "work", "day", "where", "goes") ? "site" : "crew";
    case "inv.overdue":
      if (said.has("undue")) return "inv.open";
      // "Ist die Büroetage im Verzug?"
      if (site && said.has("late") && !said.has("invoice")) return "site";
      // "Rappel contrôle technique"
      return said.has("vehicle") && !said.has("invoice") ? "deadlines" : "inv.overdue";
    case "absent":
      if (hasMostDays(asked)) return "vacation.left";
      // "Hat Luan mehr Urlaub als Marek?"
      if (emp && said.has("vacation") && MORE.test(question)) return "vacation.left";
      // "Luan ist krank, wer kann für ihn einspringen?"
      if (emp && said.has("person") && saysAny("free", "helps")) return "crew";
      // "Wann kommt der Kunde?"
      if (cust && !emp && !said.has("absent")) return "calendar";
      // "Kush ka qenë dje në Büroetage edhe sa gjatë?"
      if (site && saysAll("person", "past") && !saysAny("absent", "ill", "vacation"))
        return "hours";
      // "Wie lange brauchen wir dort noch?"
      return site && !emp && !saysAny("person", "ill", "vacation") ? "site" : "absent";
    default:
      return best?.id;
  }
}

/** What is asked for where no pattern fits. */
export function withoutPattern({ question, said, saysAny, cust, emp, site }: Asked): Intent | null {
  const isNobody = !emp && !cust && !site;
  // "Unsere günstigste Leistung"
  const isOfService =
    asksForServices(question) ||
    (OF_SERVICE.test(question) && /^(?:larg|small)est$/.test(rankIn(question) ?? ""));
  if (isNobody && isOfService) return "price";
  if (cust && said.has("count") && !saysAny("offer", "invoice") && HAS_GIVEN.test(question))
    return "payments";
  // "Welche Mitarbeiter haben wir?"
  const isStaffOnly = [...said].every((concept) => STAFF_ONLY.has(concept));
  if (said.has("people") && said.has("which") && isStaffOnly && isNobody) return "crew";
  // "Wie viele Tage haben wir dort gearbeitet?"
  const isWork = emp ? !said.has("personal") : said.has("past") && !site && !cust;
  if (isWork && said.has("work") && said.has("count")) return "hours";
  // "Hat Sabine heute Geburtstag?"
  if (emp && said.has("personal")) return "employee";
  if (emp && saysAny("where", "work", "free", "day", "made")) return "crew";
  if (site && said.has("customer")) return "contact";
  if (site) return saysAny("person", "people", "goes") && !said.has("access") ? "crew" : "site";
  // "Wie lange wartet er schon auf Antwort?"
  if (cust && said.has("answered")) return "offer.waiting";
  // "Ich muss Frau Seger anrufen"
  if (cust && said.has("waiting") && !said.has("open")) return "customer";
  const isWhoIsAt = WHO_IS_AT.test(question) && !said.has("responsible");
  // "Wer kommt am Montag zu Faller?"
  if (cust && said.has("person") && (said.has("day") || isWhoIsAt)) return "crew";
  // "Kommt Herr Kiefer morgen?", "Sind wir diese Woche bei Faller?"
  const isOfTalk = saysAny("sent", "rate", "answered") || CALLED.test(question);
  if (cust && !isOfTalk && isThisWeek(question)) return "calendar";
  // "Ist das Bad von Brandner fertig?"
  if (cust && saysAny("done", "ends") && !saysAny("money", "open")) return "site";
  // "Hat uns Seger mehr gebracht als Faller?"
  if (
    cust &&
    !emp &&
    !site &&
    said.has("brings") &&
    saysAny("best", "most", "count", "compared", "made")
  )
    return "revenue";
  // "Hat er die Fassade angenommen?"
  if (cust && said.has("rate")) return "offer.rate";
  // "La dernière fois qu'on était chez Faller ?"
  if (cust && said.has("past") && rankIn(question) === "newest") return "calendar";
  // "Was ist mit dem Geld von Faller?"
  if (cust) return saysAny("open", "money", "obliged", "left") ? "inv.open" : "customer";
  if (emp) return "employee";
  // "Wer ist heute gekommen?"
  if (said.has("person") && said.has("came") && said.has("day") && !said.has("not")) return "crew";
  // "Haben wir diese Woche schon Geld bekommen?"
  if (said.has("money") && said.has("sent")) return "payments";
  // "Was haben wir gestern gemacht?"
  if (said.has("made") && said.has("what") && !said.has("money") && period(question)) return "crew";
  if (said.has("made") && saysAny("count", "money") && !said.has("condition")) return "revenue";
  if (said.has("person") && said.has("not") && said.has("comes")) return "absent";
  // "Wie viele Fahrzeuge haben wir?", but "Wie viele Reifen?"
  if (said.has("vehicle") && saysAny("count", "list") && !saysAny("tyres", "leased", "insured"))
    return "vehicle";
  // "Unsere Fahrzeuge"
  if (said.has("vehicle") && [...said].every((concept) => OF_FLEET.has(concept))) return "vehicle";
  // "Was ist mit dem Transporter?", but "Können wir ihn am 13. haben?"
  if (said.has("vehicle") && !saysAny("who", "which", "count", "free"))
    return said.has("needs") || period(question) ? "vehicle" : "deadlines";
  // "Ist das Rücklicht schon repariert?"
  if (said.has("damaged") && !said.has("create")) return "vehicle";
  // "Wie viele Kunden haben wir?"
  const isPlain = [...said].every((concept) => concept === "customer" || concept === "needs");
  const isOfPlace = isPlain && /\s(?:in|aus|à|nga|n[eë])\s/i.test(question);
  if (isPlain && NEW_CUSTOMERS.test(question)) return "customer";
  if (
    said.has("customer") &&
    (saysAny("count", "which", "list", "last", "recent") || isOfPlace) &&
    !said.has("not")
  )
    return "customer";
  // "Arbeiten wir am Samstag?"
  if (said.has("work") && said.has("day")) return "crew";
  // "Ist das Team am Freitag komplett?"
  if (said.has("people") && said.has("day")) return "crew";
  // "Was ist noch offen?"
  return said.has("open") && (said.has("count") || said.has("what")) ? "inv.open" : null;
}
