// Where in the program something is entered or changed: "Wo ändere ich die Bankverbindung?"

import type { Found } from "../../core/assistant/intent.ts";
import { matchesAny, readings, stems } from "../../core/assistant/text.ts";
import { type TextKey, t } from "../base/i18n.ts";
import type { Answer } from "./answer.ts";
import { CHOSEN, helpAnswer } from "./help.ts";

interface Place {
  /** From the menu on. */
  way: readonly TextKey[];
  href: string;
  words: readonly string[];
  note?: TextKey;
}

const setting = (label: TextKey, tab: string, words: string, note?: TextKey): Place => ({
  ...{ way: ["Einstellungen", label], href: `#/einstellungen/${tab}`, words: stems(words), note },
});

/** The first one that is named. */
const SETTINGS: readonly Place[] = [
  setting(
    "Fahrzeuge & Kosten",
    "kosten",
    `stundensatz, stundensatze, stundenansatz, verrechnungssatz, stundenverrechnung, dieselpreis, spritpreis, lohnkosten, taux horaire,
    tarif horaire, prix de lheure, prix du diesel, prix du gasoil, cmimin e ores, cmimi i ores, cmimin per ore,
    cmimin e naft, cmimi i naft`,
    "Die Preise der Arbeitsstunden für Angebote stehen unter „Leistungen“.",
  ),
  setting(
    "Dokumente & Nummern",
    "dokumente",
    `zahlungsziel, zahlungsfrist, zahlungsbeding, mahngebuhr, mahnfrist, nummernkreis, rechnungsnummer,
    angebotsnummer, gultigkeit, angebote gultig, angebote gelten, validite, falzmarke, girocode, delai de paiement, delais de paiement, echeance par defaut,
    numeros de facture, numero de facture, numerotation, frais de rappel, afati i pages, afatin e pages,
    afatin per pages, numrat e fatur, numrin e fatur, numri i fatur, numrat e ofert`,
  ),
  setting(
    "Bank & Steuer",
    "bank",
    `bankverbindung, bankdaten, bankkonto, kontonummer, kontodaten, =iban, =ibanin, =ibani, =bic, kontoinhaber,
    steuernummer, steuersatz, ust id, ustid, umsatzsteuer, mehrwertsteuer, mwst, finanzamt, kleinunternehm,
    coordonnees bancaires, compte bancaire, compte en banque, =rib, =siret, =siren, =tva, decennale,
    llogari bankar, llogarine bankar, llogarise bankar, llogaria bankar, llogarine e bank, llogaria e bank, numrin fiskal,
    numri fiskal, tvsh`,
  ),
  setting(
    "Firma & Logo",
    "firma",
    `logo, briefkopf, firmendaten, firmenname, firmenadress, firmenanschrift, unsere adresse, unsere anschrift,
    adresse der firma, akzentfarbe, en tete, nom de l entreprise, adresse de l entreprise, notre adresse,
    coordonnees de l entreprise, emrin e firm, emri i firm, adresen e firm, adresa e firm, adresen tone, te dhenat e firm`,
  ),
  setting(
    "Textvorlagen",
    "texte",
    `textvorlage, standardtext, einleitungstext, schlusstext, grussformel, textes types, textes standard,
    texte standard, formule de politesse, tekstet, tekstin standard`,
  ),
  setting(
    "DATEV & Steuerberater",
    "datev",
    "steuerberater, datev, kontenrahmen, fiduciaire, expert comptable",
  ),
  setting(
    "Sprache & Darstellung",
    "darstellung",
    `sprache vom programm, sprache des programm, programmsprache, dunkelmodus, dunkles design, dark mode,
    mode sombre, langue du programme, langue du logiciel, gjuhen e program, gjuha e program`,
  ),
];

const LISTS: readonly Place[] = [
  {
    way: ["Eingangsrechnungen"],
    href: "#/eingang",
    words: stems(`
      lieferantenrechnung, eingangsrechnung, facture fournisseur, factures fournisseur, facture dun fournisseur,
      facture d un fournisseur, fature furnitor, faturen e furnitor, faturat e furnitor, fature hyrese`),
  },
];

/** The help tells more of them. */
const ARTICLES: readonly (readonly [title: TextKey, words: readonly string[]])[] = [
  ["Kunde, Baustelle oder Termin anlegen", stems("termin, rendez vous, =rdv, takim")],
  ["Stunden der Mitarbeiter", stems("=stunden, arbeitszeit, arbeitsstunden, =heures, =ore, =oret")],
];

/** "Wo trage ich die Stunden ein?" */
const ENTERS = stems(`
  trage ich, tragt man, tragen wir, eintrag, eintragt, erfass, gebe ich, gibt man, geben wir, eingeb, je saisi,
  on saisi, saisir, je note, on note, noter, jentre, j entre, on entre, entrer, enregistr, shenoj, shenohe, me shenu,
  shkruaj, shkruhe, regjistr`);

const CHANGES = ENTERS.concat(
  stems(`
    andere, andern, andert, stelle ich, stellt man, stellen wir, einstell, umstell, hinterleg, lege ich, legt man,
    legen wir, festleg, passe ich, anpass, bearbeit, setze ich, wechsel, wechsle, aktualisier, hochlad, lade ich,
    fuge ich, wo finde, wo steht, wo stehen, wo ist, wo sehe, je change, on change, changer, change t on, modifi,
    je mets, on met, mettre, indique, defini, je regle, regler, parametr, configur, adapter, ajout, ou trouv,
    auf die rechnung, auf den rechnung, auf meine rechnung, auf meinen rechnung, auf unsere rechnung, auf unseren rechnung,
    auf das angebot, auf die angebot, auf den angebot, sur la facture, sur les facture, sur mes facture, sur nos facture,
    sur le devis, sur les devis, sur mes devis, sur nos devis, ou est, ou se trouve, ou sont, ndrysh, nderro, nderru, ndrro, ndrru, vendos, caktoj, me caktu, rregulloj, ku gjej,
    ku e gjej, ku i gjej, ku eshte, ku osht, ku asht, shtoj, me shtu`),
);

/** "Wie viele Stunden …" and "Wer hat seine Stunden nicht eingetragen?" ask for no place. */
const ASKS_WHERE =
  /^\W*(?:wo|wie(?!\s*(?:viel|lang|hoch|oft|alt))|où|ou|comment|ku|si|qysh)(?!\p{L})/iu;

export function placeOf(text: string, found: Found): Answer | null {
  const read = readings(text);
  const isIn = ({ words }: Place) => matchesAny(read, words);
  const enters = ASKS_WHERE.test(text) && matchesAny(read, ENTERS);
  // "Wo finde ich die Steuernummer von Kiefer?"
  const isOurs = !Object.values(found).some(Boolean);
  const place =
    (isOurs && matchesAny(read, CHANGES) && SETTINGS.find(isIn)) || (enters && LISTS.find(isIn));
  if (!place) {
    const [title] = (enters && ARTICLES.find(([, words]) => matchesAny(read, words))) || [];
    return title ? helpAnswer(t(title as never), CHOSEN) : null;
  }
  const { way, href, note } = place;
  const p = way.map((step) => t(step as never)).join(" → ");
  return {
    say: t("Das finden Sie unter „{p}“.", { p }),
    note: note && t(note as never),
    more: { label: t("Öffnen"), href },
  };
}
