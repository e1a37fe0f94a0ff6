// What is said where there is no answer.

import { type TextKey, t } from "../base/i18n.ts";
import type { Answer } from "./answer.ts";

/**
 * Order counts: the chips are cut from the front, so the first three go with a refusal and the
 * first four with an unknown question.
 */
export const EXAMPLES = [
  "Welche Rechnungen sind offen?",
  "Wer arbeitet heute wo?",
  "Umsatz letzten Monat",
  "Welche Fristen laufen bald ab?",
  "Angebote ohne Antwort",
  "Wie storniere ich eine Rechnung?",
] as const satisfies TextKey[];

/**
 * Translates at each call, so the chips follow the language set by then; a count beyond the list
 * just gives all six.
 */
const examples = (count: number) => EXAMPLES.slice(0, count).map((example) => t(example));

export function refuse(): Answer {
  return {
    say: t(
      "Ich helfe nur bei der Arbeit Ihrer Firma: Angebote, Rechnungen, Baustellen, Material, Mitarbeiter und Pelmor.",
    ),
    chips: examples(3),
  };
}

export function unknown(): Answer {
  return {
    say: t(
      "Dazu habe ich keine Antwort in Ihren Daten. Ich kenne: Rechnungen, Angebote, Umsatz, Baustellen, Stunden, Urlaub, Fristen, Termine, Kunden und den Leistungskatalog.",
    ),
    chips: examples(4),
  };
}
