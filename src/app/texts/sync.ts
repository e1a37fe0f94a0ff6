// The exchange between the computers of a firm.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Gives the Albanian and French wording for texts about data shared between computers. The longest
 * entry quotes the name of another action in all three languages, so renaming that action means
 * changing the quotation in the key and in both translations. `as const` keeps the pairs as
 * read-only literals.
 */
export default {
  "Die Daten in Pelmor Cloud gehören zu einem anderen Firmenschlüssel. Diesen Computer bitte über „Aus Pelmor Cloud wiederherstellen“ einrichten.":
    [
      "Të dhënat në Pelmor Cloud i përkasin një çelësi tjetër të firmës. Konfiguroni këtë kompjuter përmes „Rikthe nga Pelmor Cloud“.",
      "Les données dans Pelmor Cloud appartiennent à une autre clé d’entreprise. Merci de configurer cet ordinateur avec « Restaurer depuis Pelmor Cloud ».",
    ],
  Eintrag: ["Shënim", "Entrée"],
  "Stunden {d}": ["Orët {d}", "Heures {d}"],
  "Einstellungen: {s}": ["Cilësimet: {s}", "Paramètres : {s}"],
} as const satisfies Texts;
