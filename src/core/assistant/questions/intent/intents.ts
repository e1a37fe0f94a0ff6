// What can be asked for: the concepts that mean it, and what its answer tells besides.

import type { Concept } from "../concepts.ts";

/** Ids of the records that a question names. */
export interface Found {
  /**
   * Null, undefined and an empty string all mean that no customer is named, as byThing only tests
   * whether there is one. A customer turns off the rules there that speak of sites or services at
   * large, and keeps "contract" from leading to "deadlines".
   */
  cust?: string | null;
  /**
   * Besides steering byThing, this reaches patternOf: a question that matches FINDS, such as "où
   * trouver", skips the "buy" pattern once an employee is named, even if none of the OWN concepts
   * is said.
   */
  emp?: string | null;
  /**
   * May hold a town by the time byThing reads it, since intent() puts the town here when the site
   * is null or undefined. An ending "draft" question about a town therefore gives "site" and not
   * "sites.active". An empty string would stay and keep the town out, because ?? only passes over
   * null and undefined.
   */
  site?: string | null;
  /** Where several sites are, or appointments without one. */
  town?: string | null;
  /**
   * When set, byThing doesn't answer a question about the pace of paying with "payments" but goes
   * on to its later rules.
   */
  doc?: string | null;
  /** A supplier has no record of his own: his name, as one of his bills has it. */
  supplier?: string | null;
}

/**
 * Looks at whatever values the object holds, so a town or a supplier counts too, and so does a
 * field added to Found later. An empty object, nulls and empty strings all give true. Pass the
 * plain Found: the object that intent() builds from it also carries the question's concepts and
 * functions, which are truthy, and would give false even where no record is named.
 */
export const isNobody = (found: Found) => !Object.values(found).some(Boolean);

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
  ["inv.open", ["invoice answered"]],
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
        "payin missing",
        "payin deadline",
        "deposit missing",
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
  ["revenue", ["revenue", "billed count", "billed what", "billed compared"]],
  [
    "hours.missing",
    ["hours not person", "hours not people", "hours missing", "hours all", "unentered person"],
  ],
  ["vacation.left", ["vacation left"]],
  [
    "hours",
    [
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
  ["site.budget", ["site budget"]],
  [
    "price",
    ["price hours people", "price revenue", "price budget", "price hours", "price reports"],
  ],
  ["site.budget", ["site price", "budget", "spent"]],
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
      "obliged inspection",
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

/**
 * The first part is read from INTENTS, whose "as const" keeps the ids literal; without it they
 * would widen to string and a mistyped id would compile. The ids written out here have no pattern,
 * so patternOf can't find them and a rule such as those in byThing has to return them. For the
 * same reason tells() knows their subjects from TOLD alone, and as TOLD is partial, a new id
 * without an entry there compiles but tells nothing.
 */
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

/** What questions may ask for, of which something is true. */
export const aims = (...list: readonly (Intent | null)[]): ReadonlySet<Intent | null> =>
  new Set(list);

/**
 * One entry for each phrase, in the order of INTENTS, which patternOf relies on: it replaces its
 * best only with a longer pattern, so the earlier of two equals stays. With "invoice", "overdue"
 * and "paid" said, "invoice overdue", "overdue paid" and "paid invoice" all fit with two concepts,
 * and the first gives "inv.overdue". The order within a phrase matters only for its first word, as
 * patternOf skips patterns that begin with "draft" when "unfinished" is said. The cast hides
 * typos: a word that isn't a concept compiles, but its pattern never fits.
 */
export const patterns = INTENTS.flatMap(([id, list]) =>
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
  absent: ["site", "hours"],
  crew: ["hours"],
  hours: ["site", "absent", "vacation", "expenses", "overtime"],
  "site.budget": ["price", "hours", "material", "bought", "expenses"],
  "site.hours": ["site", "hours", "budget", "expenses", "material", "bought"],
  site: ["site", "hours", "price", "budget", "spent", "expenses", "material", "bought"],
  "sites.active": ["contact", "customer"],
  calendar: ["customer", "site"],
  reports: ["customer", "site"],
  price: ["invoice"],
  customer: ["customer", "contact", "responsible", "revenue", "owes"],
  licence: ["vehicle", "licence"],
  employee: ["contact", "hours", "birthday", "pay", "price", "spent"],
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
  doc: [
    "tax",
    "pay",
    "invoice",
    "offer",
    "paid",
    "payin",
    "owes",
    "deadline",
    "overdue",
    "customer",
  ],
};

/** Whether an answer says something of a subject: payments say nothing of a "Telefon". */
export const tells = (aim: Intent, subject: Concept) =>
  Boolean(TOLD[aim]?.includes(subject)) ||
  patterns.some(({ id, concepts }) => id === aim && concepts.includes(subject));
