// What an offer or invoice is called.

import type { Doc } from "./doc.ts";

/** The German word; screens translate it. */
export function typeLabel({ type, isStorno, partial, deductions }: Doc) {
  if (type === "angebot") return "Angebot";
  if (isStorno) return "Stornorechnung";
  if (partial) return partial.kind === "anzahlung" ? "Anzahlungsrechnung" : "Abschlagsrechnung";
  return deductions?.length ? "Schlussrechnung" : "Rechnung";
}
