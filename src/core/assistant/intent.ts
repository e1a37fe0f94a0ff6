// What a question asks for.

import { type Concept, conceptsIn } from "./concepts.ts";

/** Ids of the records that a question names. */
export interface Found {
  cust?: string | null;
  emp?: string | null;
  site?: string | null;
  doc?: string | null;
}

/** Each intent with the concepts that must all occur, the most first. */
const INTENTS = [
  ["offer.draft", ["create offer", "create invoice"]],
  ["buy", ["buy"]],
  ["inv.overdue", ["invoice overdue", "overdue"]],
  ["offer.waiting", ["offer waiting"]],
  ["offer.rate", ["offer rate"]],
  ["offer.open", ["offer open", "offer"]],
  ["inv.open", ["invoice open", "who open", "open customer"]],
  ["payments", ["payin"]],
  ["top.customers", ["best customer"]],
  ["revenue", ["revenue"]],
  ["hours.missing", ["hours missing"]],
  ["vacation.left", ["vacation left"]],
  ["absent", ["absent who", "absent"]],
  ["crew", ["who work"]],
  ["hours", ["hours"]],
  ["site.budget", ["site budget", "budget"]],
  ["sites.active", ["site active", "site"]],
  ["deadlines", ["deadline"]],
  ["calendar", ["calendar"]],
  ["reports", ["reports"]],
  ["contact", ["contact"]],
  ["price", ["price"]],
  ["invoices", ["invoice"]],
] as const;

export type Intent =
  (typeof INTENTS)[number][0] | "doc" | "site.hours" | "site" | "customer" | "employee";

const patterns = INTENTS.flatMap(([id, list]) =>
  list.map((pattern) => ({ id, concepts: pattern.split(" ") as Concept[] })),
);

export function intent(question: string, found: Found = {}): Intent | null {
  const said = conceptsIn(question);
  // Between patterns of the same length the earlier one wins.
  let best: (typeof patterns)[number] | undefined;
  for (const pattern of patterns) {
    if (pattern.concepts.length <= (best?.concepts.length ?? 0)) continue;
    if (pattern.concepts.every((concept) => said.has(concept))) best = pattern;
  }

  if (found.doc && (best?.concepts.length ?? 0) < 2) return "doc";
  if (best?.id === "hours" && !found.emp && said.has("site") && found.site) return "site.hours";
  if (best?.id === "sites.active" && found.site && !said.has("active")) return "site";
  if (best) return best.id;
  if (found.site) return "site";
  if (found.cust) return "customer";
  return found.emp ? "employee" : null;
}
