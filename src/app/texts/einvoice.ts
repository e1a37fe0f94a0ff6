// What an invoice lacks before it can be sent as data.

import type { Texts } from "../../core/base/i18n.ts";

export default {
  "E-Mail-Adresse der Firma (Einstellungen → Firma)": [
    "E-maili i firmës (Cilësimet → Firma)",
    "Adresse e-mail de l’entreprise (Paramètres → Entreprise)",
  ],
  "Telefonnummer der Firma": ["Numri i telefonit të firmës", "Téléphone de l’entreprise"],
  "Name und Ort der Firma (Einstellungen → Firma)": [
    "Emri dhe vendi i firmës (Cilësimet → Firma)",
    "Nom et localité de l’entreprise (Paramètres → Entreprise)",
  ],
  "SIRET oder N° TVA der Firma (Einstellungen → Bank & Steuer)": [
    "SIRET ose N° TVA i firmës (Cilësimet → Banka & Tatimi)",
    "SIRET ou n° TVA de l’entreprise (Paramètres → Banque & impôts)",
  ],
  "Steuernummer oder USt-IdNr. (Einstellungen → Bank & Steuer)": [
    "Numri tatimor ose Nr. i TVSH-së (Cilësimet → Banka & Tatimi)",
    "Numéro fiscal ou n° TVA (Paramètres → Banque & impôts)",
  ],
  "Gültige IBAN (Einstellungen → Bank & Steuer)": [
    "IBAN i vlefshëm (Cilësimet → Banka & Tatimi)",
    "IBAN valide (Paramètres → Banque & impôts)",
  ],
  "E-Mail-Adresse des Kunden": ["E-maili i klientit", "Adresse e-mail du client"],
  "PLZ und Ort des Kunden": ["Kodi postar dhe vendi i klientit", "NPA et localité du client"],
  "USt-IdNr. des Kunden (für § 13b)": [
    "Nr. i TVSH-së së klientit (për § 13b)",
    "N° TVA du client (pour § 13b)",
  ],
  "Eigene USt-IdNr. (für § 13b)": [
    "Nr. i TVSH-së së firmës (për § 13b)",
    "N° TVA de l’entreprise (pour § 13b)",
  ],
  "Mindestens eine Position": ["Të paktën një pozicion", "Au moins une position"],
} satisfies Texts;
