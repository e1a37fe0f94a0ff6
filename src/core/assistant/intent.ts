// What a question asks for.

import { type Concept, conceptsIn } from "./concepts.ts";

/** Ids of the records that a question names. */
export interface Found {
  cust?: string | null;
  emp?: string | null;
  site?: string | null;
  doc?: string | null;
}

/** Each intent with the concepts that must all occur. Where patterns of the same length fit, the first one wins. */
const INTENTS = [
  ["offer.draft", ["create offer", "create invoice"]],
  ["buy", ["buy"]],
  [
    "inv.overdue",
    ["invoice overdue", "overdue payin", "overdue paid", "overdue customer", "overdue"],
  ],
  ["offer.waiting", ["offer waiting"]],
  ["offer.rate", ["offer rate"]],
  ["offer.open", ["offer runs off", "offer open", "offer"]],
  [
    "inv.open",
    [
      ...["invoice open", "who open", "open customer", "open payin", "open paid", "open money"],
      ...["payin stands", "left money", "left paid", "owes"],
    ],
  ],
  ["deadlines", ["must paid invoice", "must paid"]],
  ["payments", ["paid who", "paid invoice", "payin", "paid"]],
  ["top.customers", ["best customer"]],
  ["revenue", ["revenue"]],
  ["hours.missing", ["hours not person", "hours missing", "hours all"]],
  ["vacation.left", ["vacation left"]],
  ["hours", ["hours absent", "long work", "long"]],
  ["absent", ["absent who", "missing person", "when back", "absent"]],
  ["crew", ["who work site", "who work", "person site", "person free"]],
  ["hours", ["hours"]],
  ["price", ["price budget", "price hours"]],
  ["site.budget", ["site budget", "budget", "spent"]],
  ["sites.active", ["site active", "site"]],
  ["deadlines", ["runs off", "deadline"]],
  ["calendar", ["stands at", "calendar"]],
  ["reports", ["reports"]],
  ["contact", ["contact"]],
  ["price", ["price"]],
  ["invoices", ["invoice"]],
  ["crew", ["plan"]],
  ["calendar", ["when"]],
] as const;

export type Intent =
  (typeof INTENTS)[number][0] | "doc" | "site.hours" | "site" | "customer" | "employee";

const patterns = INTENTS.flatMap(([id, list]) =>
  list.map((pattern) => ({ id, concepts: pattern.split(" ") as Concept[] })),
);

const PAYLESS: ReadonlySet<Intent> = new Set<Intent>([
  "hours",
  "revenue",
  "deadlines",
  "payments",
  "contact",
]);

export function intent(question: string, found: Found = {}): Intent | null {
  const said = conceptsIn(question);
  let best: (typeof patterns)[number] | undefined;
  for (const pattern of patterns) {
    if (pattern.concepts.length <= (best?.concepts.length ?? 0)) continue;
    if (pattern.concepts.every((concept) => said.has(concept))) best = pattern;
  }

  const { cust, emp, site, doc } = found;
  if (doc && best?.id !== "offer.draft") return "doc";
  // Neither wages nor taxes stand in the data, whatever else is said of them.
  if (said.has("pay") && (!best || PAYLESS.has(best.id))) return null;
  switch (best?.id) {
    case "payments":
      // "Hat Velani bezahlt?" asks for what he owes.
      return cust && said.has("paid") && !said.has("payin") ? "inv.open" : "payments";
    case "hours":
      return !emp && site ? "site.hours" : "hours";
    case "sites.active":
      return site ? "site" : "sites.active";
    case "contact":
      return emp && !cust ? "employee" : "contact";
    case undefined:
      break;
    default:
      return best?.id ?? null;
  }

  if (emp && said.has("where")) return "crew";
  if (site) return said.has("person") ? "crew" : "site";
  if (cust) return said.has("open") ? "inv.open" : "customer";
  return emp ? "employee" : null;
}
