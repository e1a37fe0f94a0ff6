// What an invoice lacks before it can be sent as data.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Words the details an invoice still needs before it can be issued as structured data, covering
 * the company, the customer, the numbers and the service period. Each German phrase is a key for a
 * pair of translations, Albanian first and French second. The object only supplies wording: it
 * checks no invoice and decides nothing about which detail is required.
 */
export default {
  "E-Mail-Adresse der Firma (Einstellungen → Firma)": [
    "E-mail-i i firmës (Cilësimet → Firma)",
    "Adresse e-mail de l’entreprise (Paramètres → Entreprise)",
  ],
  "Telefonnummer der Firma": ["Numri i telefonit të firmës", "Téléphone de l’entreprise"],
  "Name, PLZ und Ort der Firma (Einstellungen → Firma)": [
    "Emri, kodi postar dhe vendi i firmës (Cilësimet → Firma)",
    "Nom, NPA et localité de l’entreprise (Paramètres → Entreprise)",
  ],
  "SIRET der Firma (Einstellungen → Bank & Steuer)": [
    "SIRET i firmës (Cilësimet → Banka & Tatimi)",
    "SIRET de l’entreprise (Paramètres → Banque & impôts)",
  ],
  "USt-IdNr. der Firma mit Länderkürzel wie „DE“ (Einstellungen → Bank & Steuer)": [
    "Nr. i TVSH-së së firmës me kodin e shtetit, p.sh. „DE“ (Cilësimet → Banka & Tatimi)",
    "N° TVA de l’entreprise avec le code du pays, p. ex. « FR » (Paramètres → Banque & impôts)",
  ],
  "Steuernummer oder USt-IdNr. (Einstellungen → Bank & Steuer)": [
    "Numri tatimor ose Nr. i TVSH-së (Cilësimet → Banka & Tatimi)",
    "Numéro fiscal ou n° TVA (Paramètres → Banque & impôts)",
  ],
  "Gültige IBAN (Einstellungen → Bank & Steuer)": [
    "IBAN i vlefshëm (Cilësimet → Banka & Tatimi)",
    "IBAN valide (Paramètres → Banque & impôts)",
  ],
  "E-Mail-Adresse des Kunden": ["E-mail-i i klientit", "Adresse e-mail du client"],
  "PLZ und Ort des Kunden": ["Kodi postar dhe vendi i klientit", "NPA et localité du client"],
  "E-Mail-Adresse oder SIREN des Kunden": [
    "E-mail-i ose SIREN i klientit",
    "Adresse e-mail ou SIREN du client",
  ],
  "Land des Kunden": ["Shteti i klientit", "Pays du client"],
  "USt-IdNr. des Kunden mit Länderkürzel wie „DE“": [
    "Nr. i TVSH-së së klientit me kodin e shtetit, p.sh. „DE“",
    "N° TVA du client avec le code du pays, p. ex. « FR »",
  ],
  "Rechnungsnummer ohne Leer- und Sonderzeichen (Einstellungen → Dokumente & Nummern)": [
    "Numri i faturës pa hapësira dhe shenja të veçanta (Cilësimet → Dokumentet & numrat)",
    "Numéro de facture sans espaces ni caractères spéciaux (Paramètres → Documents & numéros)",
  ],
  "Leistungszeitraum, der nach seinem Beginn endet": [
    "Periudha e punës që mbaron pas fillimit të saj",
    "Période de prestation qui se termine après son début",
  ],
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
