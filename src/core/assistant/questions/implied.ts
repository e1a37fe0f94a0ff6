// What a question asks for that names nothing of the firm.

import { matchesAny, readings, stems, words } from "../words/text.ts";
import { unitOf } from "../words/units.ts";
import { has } from "./concepts.ts";
import { isThisWeek } from "./intent/asked.ts";
import type { Intent } from "./intent/intents.ts";
import { leftOut } from "./leftOut.ts";
import { period } from "./period/period.ts";

const OWN = stems(
  "=ich, =wir, =uns, =je, =jai, =on, =nous, =kam, =kemi, =jam, =jemi, =mund, =was, =etwas, quelque chose, =diqka, =dicka",
);

export function implied(text: string): Intent | null {
  // "Hab ich morgen was?", "Wen kann ich morgen schicken?"
  if (asksForDays(text)) return has(text, "person") ? "crew" : "calendar";
  // "Was macht der Quadratmeter Putz?"
  const isPerArea = words(text).some((word) => ["m²", "m³"].includes(unitOf(word) ?? ""));
  return isPerArea && !has(text, "count") && !period(text) ? "price" : null;
}

/** It speaks of nothing but days to come. */
function asksForDays(text: string): boolean {
  if (!matchesAny(readings(text), OWN) || has(text, "count")) return false;
  return isThisWeek(text) && leftOut(text, "").length === 0;
}
