// What a question asks for that names nothing of the firm.

import { addDays, todayISO } from "../../base/dates.ts";
import { matchesAny, readings, stems, words } from "../words/text.ts";
import { unitOf } from "../words/units.ts";
import { comparedIn } from "./compared.ts";
import { has, hasAny } from "./concepts.ts";
import { isThisWeek } from "./intent/asked.ts";
import type { Intent } from "./intent/intents.ts";
import { leftOut } from "./leftOut.ts";
import { period } from "./period/period.ts";

const OWN = stems(
  "=ich, =wir, =uns, =je, =jai, =on, =nous, =kam, =kemi, =jam, =jemi, =isha, =ishim, =mund, =was, =etwas, quelque chose, =diqka, =dicka",
);

export function implied(text: string): Intent | null {
  if (areMonths(text)) return "revenue";
  // "Hab ich morgen was?", "Wen kann ich morgen schicken?"
  if (asksForDays(text)) return hasAny(text, "person", "where") ? "crew" : "calendar";
  // "Was macht der Quadratmeter Putz?"
  const isPerArea = words(text).some((word) => ["m²", "m³"].includes(unitOf(word) ?? ""));
  return isPerArea && !has(text, "count") && !period(text) ? "price" : null;
}

/** "September 2025 gegen September 2026": whoever holds them against each other alone means what they brought. */
function areMonths(text: string): boolean {
  const periods = comparedIn(text, todayISO());
  return (
    periods.length > 1 &&
    periods.every(({ from, to }) => from < todayISO() && to >= addDays(from, A_MONTH)) &&
    leftOut(text, "").length === 0
  );
}
const A_MONTH = 27;

/** It speaks of nothing but days to come, or of where somebody was. */
function asksForDays(text: string): boolean {
  if (!matchesAny(readings(text), OWN) || has(text, "count")) return false;
  const isOfDays = isThisWeek(text) || (has(text, "where") && period(text) !== null);
  return isOfDays && leftOut(text, "").length === 0;
}
