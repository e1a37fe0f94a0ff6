// The terms of payment that French law asks for, on paper and in the data.

import type { Settings } from "../data/settings.ts";
import type { Doc } from "./doc.ts";

const DISCOUNT = "Pas d’escompte pour paiement anticipé.";
const PENALTIES =
  "En cas de retard de paiement, des pénalités au taux de trois fois le taux d’intérêt légal sont exigibles.";
const RECOVERY =
  "Indemnité forfaitaire pour frais de recouvrement en cas de retard de paiement : 40 € (art. L441-10 et D441-5 du Code de commerce).";
const NO_RECOVERY =
  "Aucune indemnité forfaitaire pour frais de recouvrement n’est due par les particuliers.";

/** Those that an invoice was sent with stay when the firm changes its own. */
const termsOf = ({ terms }: Pick<Doc, "terms">, { fr }: Pick<Settings, "fr">) => terms ?? fr;

/** What the paper says; a term that the firm has emptied is left out. */
export function printedTerms(
  invoice: Pick<Doc, "terms">,
  settings: Pick<Settings, "fr">,
  isFirm: boolean,
): string[] {
  const fr = termsOf(invoice, settings);
  return [fr.discount ?? DISCOUNT, fr.penalties ?? PENALTIES, isFirm ? RECOVERY : ""];
}

/** The data need each of the three, under the code of its subject. */
export function codedTerms(
  invoice: Pick<Doc, "terms">,
  settings: Pick<Settings, "fr">,
  isFirm: boolean,
) {
  const fr = termsOf(invoice, settings);
  return [
    ["PMT", isFirm ? RECOVERY : NO_RECOVERY],
    ["PMD", fr.penalties || PENALTIES],
    ["AAB", fr.discount || DISCOUNT],
  ] as const;
}
