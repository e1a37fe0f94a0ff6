// Where in the program something is entered or changed: "Wo ändere ich die Bankverbindung?"

import { has } from "../../core/assistant/questions/concepts.ts";
import type { Found } from "../../core/assistant/questions/intent/intents.ts";
import { matchesAny, readings, stems } from "../../core/assistant/words/text.ts";
import { byId } from "../../core/base/records.ts";
import { joined } from "../../core/base/text.ts";
import { empName } from "../../core/staff/employee.ts";
import { type TextKey, t } from "../base/i18n.ts";
import { isAdmin } from "../base/roles.ts";
import { firm } from "../base/state.ts";
import { payOf } from "../staff/pay.ts";
import type { Answer } from "./answer.ts";
import { employeeLink } from "./answers/common.ts";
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
    coordonnees bancaires, compte bancaire, compte en banque, =rib, =siret, =siren, =tva, escompte, decennale,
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
    "Benutzer & Sicherheit",
    "benutzer",
    `=rechte, benutzerrecht, zugriffsrecht, benutzerrolle, berechtigung, =droits, droits dacces, autorisations, te drejta,
    te drejtat`,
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

const IN_MENU = "Öffnen Sie das Dokument: Dort steht es im Menü „⋮“.";

/** Where lists do more than show: "Wie exportiere ich die Rechnungen?" */
const ACTIONS: readonly Place[] = [
  {
    way: ["Rechnungen", "CSV für Steuerberater"],
    href: "#/rechnungen",
    words: stems("exportier, datev export, exporter, eksport"),
  },
  {
    way: ["Angebote", "Duplizieren"],
    href: "#/angebote",
    words: stems(`
      angebot kopier, angebot duplizier, offerte kopier, copier un devis, copier une offre, copier le devis,
      dupliquer un devis, dupliquer une offre, dupliquer le devis, kopjoj oferten, kopjoj nje ofert, kopju oferten`),
    note: IN_MENU,
  },
  {
    way: ["Rechnungen", "Duplizieren"],
    href: "#/rechnungen",
    words: stems(`
      rechnung kopier, rechnung duplizier, copier une facture, copier la facture, dupliquer une facture,
      dupliquer la facture, kopjoj faturen, kopjoj nje fatur, kopju faturen`),
    note: IN_MENU,
  },
  {
    way: ["Baustellen", "Fotos"],
    href: "#/baustellen",
    words: stems("=foto, =fotos, =bild, =bilder, =photo, =photos, =fotot, =fotografi"),
  },
];

type Titled = readonly (readonly [title: TextKey, words: readonly string[]])[];

/** The help tells more of them. */
const ARTICLES: Titled = [
  ["Kunde, Baustelle oder Termin anlegen", stems("termin, rendez vous, =rdv, takim")],
  [
    "Einsatzplan der Woche",
    stems("urlaub, =ferien, =krank, krankmeld, conge, vacances, maladie, pushim, semur"),
  ],
  ["Zahlung erfassen", stems("=zahlung, zahlungseingang, paiement, pages")],
  ["Fahrzeuge mit QR-Code", stems("=schaden, degat, demtim")],
  ["Stunden der Mitarbeiter", stems("=stunden, arbeitszeit, arbeitsstunden, =heures, =ore, =oret")],
];

/** They are asked for in many words: "Wie bekommen die Leute die App aufs Handy?" */
const WAYS: Titled = [
  [
    "Handy eines Mitarbeiters verbinden (Pelmor Team)",
    stems("=app, lapp, lappli, lapplication, application sur, aplikacion"),
  ],
  ["Rabatt gewähren", stems("rabatt, preisnachlass, nachlass, =remise, =rabais, zbritj")],
];

/** "Trag für Luan morgen Urlaub ein", "Schick Brandner eine Mahnung": it isn't done here. */
const REMINDERS = stems(`
  =mahne, =mahnen, mahnt man, mahnung, zahlungserinner, =erinnerung, =erinnere, erinnert man, un rappel, rappel de paiement, relancer, =relance,
  kujtes, vertejtje, verejtje, paralajmer, kujtu klient, kujtoj klient, kujtu kons, kujtoj kons`);

const ORDERS =
  /^\W*(?:bitte )?(?:trage?|erfasse?|notiere?|saisis|note|inscris|sh[eë]no|regjistro)(?!\p{L})/iu;
const REMINDS =
  /^\W*(?:bitte )?(?:schreibe?|schicke?|sende?|mache?|[eé]cris|envoie|fais|d[eë]rgo|shkruaj|b[eë]j)(?!\p{L}).* (?:mahnung|zahlungserinnerung|rappel|relance|kujtes[eë]|v[eë]rejtje)(?!\p{L})/iu;

/** "Urlaub eintragen", "saisir des congés" */
const ENTRY =
  /^\W*(?:(?:\p{L}+\s){1,2}(?:eintragen|erfassen|eingeben|melden)|(?:saisir|noter|enregistrer|inscrire|me (?:sh[eë]nu|regjistru))\s.{3,20})[.!]*$/iu;

/** "Wie kommt das Logo auf die Rechnung?" */
const ON_PAPER =
  /(?<!\p{L})(?:auf|aufs|in|unter|sur|dans|n[eë]) (?:\p{L}+ )?(?:rechnung|angebot|offerte|dokument|brief|facture|devis|offre|document|fatur|ofert)/iu;

/** What somebody earns stands with him. */
const WAGES = stems(`
  stundenlohn, monatslohn, =lohn, =gehalt, salaire horaire, =salaire, =paga, =pagen, =rrogen`);

/** "Unsere IBAN" */
const OWN_NUMBERS =
  /(?<!\p{L})(?:unsere?|meine?|notre|mon|jon[eë]|ton[eë])(?!\p{L}).*(?<!\p{L})(?:iban|bic|ust-?id\p{L}*|ust-id-?n\p{L}*|steuernummer|siret|siren|num[eé]ro de tva|numri(?:n)? fiskal)|(?<!\p{L})(?:iban(?:i|in)?|numri fiskal) (?:yn[eë]|jon[eë])(?!\p{L})/iu;

/** "Wo trage ich die Stunden ein?" */
const ENTERS = stems(`
  trage ich, tragt man, tragen wir, eintrag, eintragt, erfass, gebe ich, gibt man, geben wir, eingeb, je saisi,
  on saisi, saisir, je note, on note, noter, jentre, j entre, on entre, entrer, enregistr, shenoj, shenohe, me shenu,
  shkruaj, shkruhe, regjistr`);

const CHANGES = ENTERS.concat(
  stems(`
    andere, andern, andert, stelle ich, stellt man, stellen wir, einstell, umstell, hinterleg, lege ich, legt man,
    legen wir, festleg, passe ich, anpass, bearbeit, setze ich, wechsel, wechsle, aktualisier, hochlad, lade ich,
    fuge ich, wo finde, wo find, wo steht, wo stehen, wo ist, wo seh, je change, on change, changer, change t on, modifi,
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
  const titleIn = (list: Titled) => list.find(([, words]) => matchesAny(read, words))?.[0];
  const asksWhere = ASKS_WHERE.test(text);
  const enters = (asksWhere && matchesAny(read, ENTERS)) || ORDERS.test(text) || ENTRY.test(text);
  const changes = matchesAny(read, CHANGES);
  // "Wo finde ich die Steuernummer von Kiefer?"
  const isOurs = !Object.values(found).some(Boolean);
  if (asksWhere && changes && (isOurs || found.emp) && matchesAny(read, WAGES))
    return wageOf(found);
  if (asksForSheets(text, asksWhere)) return placeAt(SHEETS);
  const isSet = changes || (asksWhere && ON_PAPER.test(text)) || OWN_NUMBERS.test(text);
  const place =
    (isOurs && isSet && SETTINGS.find(isIn)) ||
    (enters && LISTS.find(isIn)) ||
    (isOurs && (asksWhere || MAY.test(text)) && ACTIONS.find(isIn));
  if (!place) {
    const title =
      (enters && titleIn(ARTICLES)) ||
      (asksWhere && titleIn(WAYS)) ||
      (asksWhere && !has(text, "offer") && matchesAny(read, REMINDERS) && "Mahnen") ||
      (REMINDS.test(text) && "Mahnen");
    return title ? helpAnswer(t(title as never), CHOSEN) : null;
  }
  return placeAt(place);
}

function placeAt({ way, href, note }: Place): Answer {
  const p = way.map((step) => t(step as never)).join(" → ");
  return {
    say: t("Das finden Sie unter „{p}“.", { p }),
    note: note && t(note as never),
    more: { label: t("Öffnen"), href },
  };
}

/** "Wie drucke ich den Stundenzettel?", "Kann ich die Stunden als PDF haben?" */
const SHEETS: Place = {
  way: ["Mitarbeiter", "Lohnübersicht", "Stundennachweise (PDF)"],
  href: "#/mitarbeiter",
  words: [],
};
const asksForSheets = (text: string, asksWhere: boolean) =>
  has(text, "hours") &&
  (has(text, "print") || /(?<!\p{L})pdf(?!\p{L})/iu.test(text)) &&
  (asksWhere || MAY.test(text) || !has(text, "count")) &&
  !has(text, "reports");

const MAY =
  /^\W*(?:kann (?:ich|man)|können wir|puis[- ]je|peut[- ]on|on peut|a mund(?:em|et)?|a muj)(?!\p{L})/iu;

function wageOf({ emp }: Found): Answer {
  const person = byId(firm().employees, emp);
  const p = joined(" → ", t("Mitarbeiter"), empName(person), t("Lohn"));
  return {
    say: t("Das finden Sie unter „{p}“.", { p }),
    rows: person && isAdmin() ? [{ t: t("Lohn"), v: payOf(person) }] : [],
    more: { label: t("Öffnen"), href: person ? employeeLink(person) : "#/mitarbeiter" },
  };
}
