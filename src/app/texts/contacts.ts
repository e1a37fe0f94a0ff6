// The address book.

import type { Texts } from "../../core/base/i18n.ts";

export default {
  Adressbuch: ["Libri i adresave", "Carnet d’adresses"],
  "Neuer Kontakt": ["Kontakt i ri", "Nouveau contact"],
  "Garage / Werkstatt": ["Garazh / punëtori", "Garage / atelier"],
  "Behörde / Amt": ["Institucion / zyrë", "Autorité / office"],
  "Treuhand / Buchhaltung": ["Treuhand / kontabilitet", "Fiduciaire / comptabilité"],
  "Kontakt zuordnen": ["Cakto kontakt", "Associer un contact"],
} satisfies Texts;
