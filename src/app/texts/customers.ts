// Customers.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Translates the customer form's labels, such as customer type, address parts, VAT number and
 * buyer reference, from the German key into an Albanian and French pair, in that order.
 */
export default {
  Privatkunde: ["Klient privat", "Client privé"],
  "Firma / Gewerbe": ["Firmë / Biznes", "Entreprise / commerce"],
  Ansprechpartner: ["Personi i kontaktit", "Interlocuteur"],
  PLZ: ["Kodi postar", "NPA"],
  Ort: ["Qyteti", "Localité"],
  "USt-IdNr.": ["Nr. i TVSH-së (USt-IdNr.)", "N° TVA"],
  "Leitweg-ID / Käuferreferenz": [
    "Leitweg-ID / Referenca e blerësit",
    "ID de routage / référence acheteur",
  ],
  Kundenadresse: ["Adresa e klientit", "Adresse du client"],
  Adresse: ["Adresa", "Adresse"],
} satisfies Texts;
