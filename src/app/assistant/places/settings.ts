// The tabs of the settings, and what people call the things in them.

import { hasAny } from "../../../core/assistant/questions/concepts.ts";
import { anyWord, pattern } from "../../../core/assistant/questions/patterns.ts";
import { norm, readings, stems, unlikeTermin } from "../../../core/assistant/words/text.ts";
import * as region from "../../../core/base/region.ts";
import { type TextKey, t } from "../../base/i18n.ts";
import { pages } from "../../frame/nav.ts";
import type { Answer } from "../answer.ts";
import { E_INVOICES } from "../help.ts";
import { type NamedPlace, namedIn, type Place, placeAt } from "./place.ts";

const setting = (label: TextKey, tab: string, words: string, note?: TextKey): NamedPlace => ({
  ...{ way: ["Einstellungen", label], href: `#/einstellungen/${tab}`, words: stems(words), note },
});

export const APPEARANCE = setting(
  "Sprache & Darstellung",
  "darstellung",
  `sprache vom programm, sprache des programm, programmsprache, dunkelmodus, dunkles design, dark mode,
  mode sombre, langue du programme, langue du logiciel, gjuhen e program, gjuha e program`,
);

/** Swiss invoices have their code from the bank account, others from the settings of documents. */
const QR_INVOICES = `
    qr rechnung, qr code auf, qr facture, facture qr, factures qr, qr fatur, fatura qr, faturen qr, fature qr, faturat qr`;
const SWISS_QR = setting("Bank & Steuer", "bank", QR_INVOICES);

/** The first one that is named. */
export const SETTINGS: readonly NamedPlace[] = [
  SWISS_QR,
  setting("E-Rechnung & Archiv", "erechnung", E_INVOICES.join()),
  setting(
    "Fahrzeuge & Kosten",
    "kosten",
    `stundensatz, stundensatze, stundenansatz, verrechnungssatz, stundenverrechnung, dieselpreis, spritpreis, lohnkosten,
    taux horaire, tarif horaire, prix de lheure, prix du diesel, prix du gasoil, cmimin e ores, cmimi i ores,
    cmimin per ore, cmimin e naft, cmimi i naft`,
    "Die Preise der Arbeitsstunden für Angebote stehen unter „Leistungen“.",
  ),
  setting(
    "Dokumente & Nummern",
    "dokumente",
    `zahlungsziel, zahlungsfrist, zahlungsbeding, mahngebuhr, mahnfrist, nummernkreis, rechnungsnummer, angebotsnummer,
    gultigkeit, angebote gultig, angebote gelten, validite, falzmarke, girocode, rechnungskreis, angebotskreis,
    ${QR_INVOICES}, delai de paiement, delais de paiement, conditions de paiement, echeance par defaut,
    numeros de facture, numero de facture, numerotation, series de numero, numerimi i dokument, numerimin e dokument,
    frais de rappel, afati i pages, afatin e pages, afatin per pages, numrat e fatur, numrin e fatur, numri i fatur,
    numrat e ofert`,
  ),
  setting(
    "Bank & Steuer",
    "bank",
    `bankverbindung, bankdaten, bankkonto, kontonummer, kontodaten, =iban, =ibanin, =ibani, =bic, kontoinhaber,
    steuernummer, steuersatz, ust id, ustid, umsatzsteuer, mehrwertsteuer, mwst, finanzamt, kleinunternehm,
    coordonnees bancaires, compte bancaire, compte en banque, =rib, =siret, =siren, =tva, escompte, decennale,
    llogari bankar, llogarine bankar, llogarise bankar, llogaria bankar, llogarine e bank, llogaria e bank, numrin fiskal,
    numri fiskal, tvsh`,
  ),
  setting(
    "Firma & Logo",
    "firma",
    `logo, briefkopf, firmendaten, firmenname, firmenadress, firmenanschrift, unsere adresse, unsere anschrift,
    meine adresse, meine anschrift, mon adresse, adresen time, adresse der firma, akzentfarbe, en tete,
    nom de l entreprise, adresse de l entreprise, notre adresse, coordonnees de l entreprise, emrin e firm,
    emri i firm, adresen e firm, adresa e firm, adresen tone, te dhenat e firm`,
  ),
  setting(
    "Textvorlagen",
    "texte",
    `textvorlage, =texte, =texten, rechnungstext, angebotstext, =textes, standardtext, einleitungstext, schlusstext,
    grussformel, textes types, textes standard, texte standard, formule de politesse, tekstet, tekstin standard`,
  ),
  setting(
    "DATEV & Steuerberater",
    "datev",
    "steuerberater, datev, kontenrahmen, fiduciaire, expert comptable",
  ),
  setting(
    "Benutzer & Sicherheit",
    "benutzer",
    `=rechte, benutzerrecht, zugriffsrecht, benutzerrolle, berechtigung, =droits, droits dacces, autorisations, te drejta,
    te drejtat`,
  ),
  APPEARANCE,
];

/** What is asked for in many ways elsewhere, but is a tab here. */
const TABS: readonly NamedPlace[] = [
  setting(
    "Bank & Steuer",
    "bank",
    "=bank, banque, =banka, bankes, =steuer, =steuern, impot, tatim",
  ),
  setting("E-Mail-Versand", "email", "email, e mail, =mail, =mails, mailit, postfach, messagerie"),
  setting(
    "Datensicherung",
    "sicherung",
    "datensicherung, sicherung, backup, sauvegarde, kopj, ruajtj",
  ),
  setting(
    "Personal & Lohn",
    "personal",
    "personal, =lohn, personnel, salaire, =paie, =paga, pagave",
  ),
  setting(
    "Benutzer & Sicherheit",
    "benutzer",
    "benutzer, passwort, utilisateur, perdorues, fjalekalim",
  ),
  setting("Pelmor Cloud", "cloud", "=cloud, =cloudin"),
  setting("Firmen", "firmen", "=firmen, =entreprises, =firmat"),
  setting("KI-Assistent", "assistent", "ki assistent, assistant ia, asistenti ai"),
];

/** The tab that is called so: "Einstellungen für E-Mail" */
export function tabOf(name: string): string | undefined {
  return namedIn(readings(name), [...TABS, ...SETTINGS])?.href;
}

/** "Hap parkun e automjeteve" opens "Parku i automjeteve". */
const rootOf = (name: string) =>
  norm(unlikeTermin(name))
    .split(" ")
    .map((word) => word.replace(/(?:[aeiou][ns]?|[nst])$/, ""))
    .join(" ");

/** A page by its name in the menu or a word of it, or as its address has it: "Versicherungen" */
export function pageCalled(name: string): { label: TextKey; path: string } | undefined {
  const root = rootOf(name);
  if (root === "") return undefined;
  const all = pages().map(({ label, nav }) => ({
    names: [rootOf(t(label as never)), rootOf(nav)],
    page: { label: label as TextKey, path: nav === "dashboard" ? "/" : `/${nav}` },
  }));
  const isWord = ({ names: [label = ""] }: (typeof all)[number]) => label.split(" ").includes(root);
  return (all.find(({ names }) => names.includes(root)) ?? all.find(isWord))?.page;
}

/** A tab of the settings by its name on the screen */
export function tabCalled(name: string): Place | undefined {
  const isCalled = (label: string) => norm(t(label as never)) === norm(name);
  return [...TABS, ...SETTINGS].find(({ way }) => isCalled(way.at(-1) ?? ""));
}

/** A tab of the settings or a page of the menu, by its name on the screen */
export function placeCalled(name: string): Answer | null {
  const tab = tabCalled(name);
  return tab ? placeAt(tab) : screenCalled(name);
}

export function screenCalled(name: string): Answer | null {
  const page = pageCalled(name);
  return page ? placeAt({ way: [page.label], href: `#${page.path}` }) : null;
}

/** The tab of the tax advisor is opened in every country, but listed only where his program is known. */
export const isOffered = (place: Place) =>
  place === SWISS_QR
    ? region.code() === "CH"
    : !place.href.endsWith("/datev") || region.has("datev");

/** "Wie ändere ich die Sprache?" is about the program, unless it names papers or those who get them. */
const LANGUAGE = anyWord`sprache, langue, gjuh[eë]n?, gjuha`;
const OF_PAPERS = pattern`
  dokument|document|brief|lettre|let[eë]r|\p{L}+ auf \p{L}+isch|pdf|positionen|katalog|catalogue`;
export const asksForLanguage = (text: string) =>
  LANGUAGE.test(text) &&
  !OF_PAPERS.test(text) &&
  !hasAny(text, "invoice", "offer", "customer", "people");
