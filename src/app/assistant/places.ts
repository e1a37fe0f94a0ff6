// Where in the program something is entered or changed: "Wo ändere ich die Bankverbindung?"

import {
  asksHow,
  type Concept,
  conceptsIn,
  has,
  hasAny,
  isTopic,
} from "../../core/assistant/questions/concepts.ts";
import { type Found, isNobody } from "../../core/assistant/questions/intent/intents.ts";
import { anyWord } from "../../core/assistant/questions/patterns.ts";
import { period } from "../../core/assistant/questions/period/period.ts";
import { matchesAny, norm, readings, stems, words } from "../../core/assistant/words/text.ts";
import { byId } from "../../core/base/records.ts";
import * as region from "../../core/base/region.ts";
import { joined } from "../../core/base/text.ts";
import { empName } from "../../core/staff/employee.ts";
import { host } from "../base/host.ts";
import { type TextKey, t } from "../base/i18n.ts";
import { isAdmin } from "../base/roles.ts";
import { firm } from "../base/state.ts";
import { pages } from "../frame/nav.ts";
import { payOf } from "../staff/pay.ts";
import type { Answer } from "./answer.ts";
import { employeeLink } from "./answers/common.ts";
import { asksForEInvoice, CHOSEN, E_INVOICE, E_INVOICES, helpAnswer } from "./help.ts";
import { pageFor, taskIn } from "./tasks.ts";
import { unknown } from "./unanswered.ts";

/**
 * A spot in the program and the words that lead to it. placeAt turns it into an answer; the lists
 * below are searched by `words`, and the first match wins, so their order is part of the rules.
 */
export interface Place {
  /** From the menu on. */
  way: readonly TextKey[];
  /**
   * Starts with "#", which open.ts cuts off to get the route.
   */
  href: string;
  /**
   * Empty for places that the code picks itself instead of searching for them.
   */
  words: readonly string[];
  note?: TextKey;
}

/**
 * The label must be the tab's name on the screen, since placeCalled compares it with what the user
 * typed. `setting("Bank & Steuer", "bank", …)` leads to "#/einstellungen/bank". The words are
 * written without accents or umlauts: "gultigkeit" is there for "Gültigkeit".
 */
const setting = (label: TextKey, tab: string, words: string, note?: TextKey): Place => ({
  ...{ way: ["Einstellungen", label], href: `#/einstellungen/${tab}`, words: stems(words), note },
});

/**
 * Has a name of its own because placeOf also comes here by asksForLanguage, for questions that
 * hold none of these phrases.
 */
const APPEARANCE = setting(
  "Sprache & Darstellung",
  "darstellung",
  `sprache vom programm, sprache des programm, programmsprache, dunkelmodus, dunkles design, dark mode,
  mode sombre, langue du programme, langue du logiciel, gjuhen e program, gjuha e program`,
);

/** Swiss invoices have their code from the bank account, others from the settings of documents. */
const QR_INVOICES = `
    qr rechnung, qr code auf, qr facture, facture qr, factures qr, qr fatur, fatura qr, faturen qr, fature qr, faturat qr`;
/**
 * The same words stand under "Dokumente & Nummern" too. This one comes first in SETTINGS and wins
 * in Switzerland; elsewhere isOffered turns it down, and the search goes on to the other.
 * isOffered compares the object itself, so there must be only this one.
 */
const SWISS_QR = setting("Bank & Steuer", "bank", QR_INVOICES);

/** The first one that is named. */
const SETTINGS: readonly Place[] = [
  SWISS_QR,
  setting("E-Rechnung & Archiv", "erechnung", E_INVOICES.join()),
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
    angebotsnummer, gultigkeit, angebote gultig, angebote gelten, validite, falzmarke, girocode, rechnungskreis, angebotskreis, ${QR_INVOICES}, delai de paiement, delais de paiement, conditions de paiement, echeance par defaut,
    numeros de facture, numero de facture, numerotation, series de numero, numerimi i dokument, numerimin e dokument, frais de rappel, afati i pages, afatin e pages,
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
    `logo, briefkopf, firmendaten, firmenname, firmenadress, firmenanschrift, unsere adresse, unsere anschrift, meine adresse, meine anschrift, mon adresse, adresen time,
    adresse der firma, akzentfarbe, en tete, nom de l entreprise, adresse de l entreprise, notre adresse,
    coordonnees de l entreprise, emrin e firm, emri i firm, adresen e firm, adresa e firm, adresen tone, te dhenat e firm`,
  ),
  setting(
    "Textvorlagen",
    "texte",
    `textvorlage, =texte, =texten, rechnungstext, angebotstext, =textes, standardtext, einleitungstext, schlusstext, grussformel, textes types, textes standard,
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
  APPEARANCE,
];

/** What is asked for in many ways elsewhere, but is a tab here. */
const TABS: readonly Place[] = [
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
];

/** The tab that is called so: "Einstellungen für E-Mail" */
export function tabOf(name: string): string | undefined {
  // Both lists can be searched here, because the caller knows already that the settings are meant.
  // In placeOf, words as broad as "bank" or "personal" would catch too much, so TABS is left out
  // there.
  const read = readings(name);
  return [...TABS, ...SETTINGS].find(({ words }) => matchesAny(read, words))?.href;
}

/** A tab of the settings or a page of the menu, by its name on the screen */
export function placeCalled(name: string): Answer | null {
  // "Présence" is the page "Présences".
  const plain = (label: string) => norm(label).replace(/s$/, "");
  // Labels are compared as the user sees them, in the language in use, and not by their German
  // keys.
  const isCalled = (label: string) => plain(t(label as never)) === plain(name);
  const tab = [...TABS, ...SETTINGS].find(({ way }) => isCalled(way.at(-1) ?? ""));
  if (tab) return placeAt(tab);
  const page = pages().find(({ label }) => isCalled(label));
  if (!page) return null;
  // The start page has the bare route; for the other pages the key in the menu is the route as
  // well.
  const href = page.nav === "dashboard" ? "#/" : `#/${page.nav}`;
  return placeAt({ way: [page.label as TextKey], href, words: [] });
}

/** The tab of the tax advisor is opened in every country, but listed only where his program is known. */
const isOffered = (place: Place) =>
  place === SWISS_QR
    ? region.code() === "CH"
    : !place.href.endsWith("/datev") || region.has("datev");

/** "Wie ändere ich die Sprache?" is about the program, unless it names papers or those who get them. */
const LANGUAGE = anyWord`sprache, langue, gjuh[eë]n?, gjuha`;
/**
 * The part with "auf" catches papers that are wanted in a language, such as "Angebot auf
 * Englisch".
 */
const OF_PAPERS =
  /dokument|document|brief|lettre|let[eë]r|\p{L}+ auf \p{L}+isch|pdf|positionen|katalog|catalogue/iu;
/**
 * All three must hold: a word for language, no word for papers, and no invoice, offer, customer or
 * people among the concepts. "Wie ändere ich die Sprache?" passes, "Wie ändere ich die Sprache vom
 * Katalog?" doesn't.
 */
const asksForLanguage = (text: string) =>
  LANGUAGE.test(text) &&
  !OF_PAPERS.test(text) &&
  !hasAny(text, "invoice", "offer", "customer", "people");

/**
 * Looked at only when something is to be entered, and after the settings.
 */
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
    way: ["Baustellen", "Fotos"],
    href: "#/baustellen",
    words: stems("=foto, =fotos, =bild, =bilder, =photo, =photos, =fotot, =fotografi"),
  },
];

/**
 * Taken only where the region knows DATEV. Elsewhere the word leads to the last of EXPORTS, which
 * lists it too.
 */
const DATEV: Place = {
  way: ["Rechnungen", "DATEV-Export"],
  href: "#/rechnungen",
  words: stems("datev"),
};

/** What is to be exported, each with its own list. The advisor gets the invoices when nothing is named. */
const EXPORTS: readonly Place[] = [
  {
    way: ["Anwesenheit", "Export"],
    href: "#/anwesenheit",
    words: stems(`
      stunden, arbeitszeit, stempel, anwesenheit, zeiten, heure, pointage, presence, temps de travail, =ore, =oret, =oreve,
      prezenc, kohen e pun`),
  },
  {
    way: ["Mitarbeiter", "Lohnübersicht (CSV)"],
    href: "#/mitarbeiter",
    words: stems(
      "=lohn, =lohne, lohnubersicht, lohndaten, lohnabrechn, gehalt, salaire, =paie, =paga, =pagat, rrog",
    ),
  },
  {
    way: ["Eingangsrechnungen", "CSV für Treuhänder / Steuerberater"],
    href: "#/eingang",
    words: stems(`
      eingangsrechnung, lieferantenrechnung, facture fournisseur, factures fournisseur, factures des fournisseur,
      factures de fournisseur, faturat hyrese, faturat e furnitor, fature hyrese`),
  },
  {
    way: ["Termine", "Exportieren (.ics)"],
    href: "#/termine",
    words: stems("termin, kalender, rendez vous, =rdv, calendrier, agenda, takim, kalendar"),
  },
  {
    way: ["Rechnungen", "CSV für Steuerberater"],
    href: "#/rechnungen",
    words: stems(
      "rechnung, facture, fatur, umsatz, chiffre d affaire, qarkullim, buchhaltung, comptabilite, kontabilitet, datev",
    ),
  },
];
/**
 * One of these words is enough for an export, even without a question around it.
 */
const TO_EXPORT = stems("export, eksport, =csv, excel");

/** What the program reads from a file. Nothing else is. */
const IMPORTS: readonly Place[] = [
  {
    way: ["Termine", "Importieren (.ics)"],
    href: "#/termine",
    words: stems("termin, kalender, rendez vous, =rdv, calendrier, agenda, takim, kalendar"),
  },
  {
    way: ["Eingangsrechnungen"],
    href: "#/eingang",
    words: stems(`
      eingangsrechnung, lieferantenrechnung, =beleg, =belege, facture fournisseur, factures fournisseur, factures des fournisseur,
      factures de fournisseur, faturat hyrese, faturat e furnitor, fature hyrese`),
  },
  {
    way: ["Einstellungen", "Datensicherung"],
    href: "#/einstellungen/sicherung",
    words: stems("sicherung, backup, sauvegarde, kopj"),
  },
];
/**
 * Phrases with Excel count without a verb: whoever wants something "aus Excel" wants it imported.
 */
const TO_IMPORT = stems(`
  importier, importer, =importe, importoj, importoh, =importo, importu, aus excel, aus einer excel, aus meiner excel, depuis excel,
  depuis un excel, nga excel`);

/** "Wie importiere ich Kunden aus Excel?" */
function imported(read: readonly string[]): Answer | undefined {
  // Undefined lets placeOf go on, as the question isn't about importing.
  if (!matchesAny(read, TO_IMPORT)) return undefined;
  const place = IMPORTS.find(({ words }) => matchesAny(read, words));
  // An import of anything else is answered as unknown right here. Going on would lead customers
  // from Excel to a page that can't read them.
  return place ? placeAt(place) : unknown();
}

const ADVISOR = stems("steuerberat, treuhand, lohnburo, comptable, fiduciaire, kontabilist");

/**
 * Ways to say that the advisor is to get something, used beside the concept "send".
 */
const GETS = stems("kriegt, bekommt, =gebe, donner, transmett, =jap");

/** "Wie schicke ich die Stunden an den Steuerberater?" */
function exported(text: string, read: readonly string[], isTask: boolean): Place | undefined {
  // Sending counts as an export only if all come together: a task, the advisor, and a word for
  // sending or getting. "Wie schicke ich die Stunden an den Steuerberater?" has them, and
  // "stunden" then finds the export of "Anwesenheit".
  const isSent =
    isTask && matchesAny(read, ADVISOR) && (has(text, "send") || matchesAny(read, GETS));
  if (!isSent && !matchesAny(read, TO_EXPORT)) return undefined;
  // Tells whether a topic is named at all. Contact data doesn't count as one, as it isn't what is
  // to be exported.
  const isNamed = [...conceptsIn(text)].some(
    (concept) => isTopic(concept) && concept !== "contact",
  );
  if (region.has("datev") && matchesAny(read, DATEV.words)) return DATEV;
  // The order of EXPORTS matters: "factures fournisseur" also holds "facture", so the supplier's
  // invoices must stand before the list of one's own.
  const named = EXPORTS.find(({ words }) => matchesAny(read, words));
  // "Export für den Steuerberater"
  return named ?? ((isTask || words(text).length < 2) && !isNamed ? EXPORTS.at(-1) : undefined);
}

/** A stamp that is missing or wrong. */
const STAMPS = stems(
  "stempel, gestempel, auszustempel, einzustempel, eingestempel, ausgestempel, stempl, gestempl, pointage, =pointer, =pointe, =badger, =badge",
);
/**
 * Looked for before WRONG: a forgotten stamp that is to be corrected has to be added, as there is
 * none to change.
 */
const FORGOTTEN = stems(
  "vergess, nachtrag, trage ich, hinzu, fehlt, fehlen, oubli, manqu, ajout, harr, mungo, shto",
);
/**
 * Counts only together with a word from STAMPS. A question about stamps with neither list's words
 * goes on through placeOf.
 */
const WRONG = stems(`
  andere, andern, andert, falsch, verkehrt, losch, modifi, changer, supprim, faux, fausse, mauvais, erreur, trompe,
  ndrysh, ndrro, ndrru, gabim, rregull, fshi`);

/**
 * `edit` and `remove` name the last step on the way. Where one is missing, recordIn names the list
 * alone.
 */
interface Kept extends Place {
  edit?: TextKey;
  remove?: TextKey;
}
/** Records that are changed where they are listed. */
const RECORDS: readonly Kept[] = [
  {
    ...{ way: ["Angebote"], href: "#/angebote", remove: "Löschen" },
    words: stems("angebot, offerte, kostenvoranschl, devis, offre, ofert"),
  },
  {
    ...{ way: ["Kunden"], href: "#/kunden", edit: "Bearbeiten", remove: "Löschen" },
    words: stems("kunde, kunden, client, klient"),
  },
  {
    ...{ way: ["Mitarbeiter"], href: "#/mitarbeiter" },
    ...{ edit: "Stammdaten bearbeiten", remove: "Löschen" },
    words: stems(`
      mitarbeiter, angestellt, employe, salarie, collaborateur, ouvrier, punetor, puntor, punonjes`),
  },
  {
    ...{ way: ["Baustellen"], href: "#/baustellen" },
    ...{ edit: "Bearbeiten", remove: "Baustelle löschen" },
    words: stems("baustell, chantier, kantier, punisht"),
  },
  {
    ...{ way: ["Termine"], href: "#/termine" },
    words: stems("termin, rendez vous, =rdv, takim"),
  },
  {
    ...{ way: ["Leistungen"], href: "#/leistungen", edit: "Bearbeiten", remove: "Löschen" },
    words: stems("leistung, katalog, prestation, catalogue, sherbim"),
  },
  {
    ...{ way: ["Fuhrpark"], href: "#/fuhrpark" },
    words: stems("fahrzeug, vehicule, automjet"),
  },
];
const EDITS = stems(`
  andere, andern, andert, aktualisier, umbenenn, verschieb, schliesse ich, abschliess, =deplace, =deplacer, reporter, clotur, zhvendos, shtyj,
  =mbyll, modifi, =changer, =change, mettre a jour, renommer, ndrysh, ndrro, ndrru,
  perditeso, perditsu`);
/**
 * Goes before editing when a question holds words for both, as recordIn chooses the step by it.
 */
const REMOVES = stems("losch, entfern, supprim, effac, fshi, =hjek, =heq, =hek");
/** They have screens of their own, or aren't changed there. */
const NO_RECORDS = ["invoice", "hours", "bills", "reports", "absent"] as const satisfies Concept[];

/** "Wie ändere ich die Adresse von Faller?" */
function ownerOf({ cust, emp, site }: Found): Kept | undefined {
  // A customer goes before an employee, and he before a site. If none is named, no record has the
  // empty href, and the result is undefined.
  const href = cust ? "#/kunden" : emp ? "#/mitarbeiter" : site ? "#/baustellen" : "";
  const kept = RECORDS.find((record) => record.href === href);
  // A copy with the id behind the list's address, so the link opens the very record; the shared
  // entry in RECORDS stays as it is.
  return kept && { ...kept, href: `${href}/${cust ?? emp ?? site}` };
}

/** "Wie ändere ich die Adresse eines Kunden?" */
function recordIn(text: string, read: readonly string[], found: Found): Place | undefined {
  if (hasAny(text, ...NO_RECORDS)) return undefined;
  const isRemoved = matchesAny(read, REMOVES);
  // The named record is taken only for contact data. Other questions go by the kind of record in
  // the text.
  const own = has(text, "contact") ? ownerOf(found) : undefined;
  // For contact data of somebody named, entering is editing too: a phone number is added to a
  // record that exists already.
  const isEdited = matchesAny(read, EDITS) || (own && matchesAny(read, ENTERS));
  if (!isRemoved && !isEdited) return undefined;
  // "Wie ändere ich die Adresse eines Kunden?" names nobody, so "kunden" finds the list, and the
  // way becomes "Kunden → Bearbeiten".
  const kept = own ?? RECORDS.find(({ words }) => matchesAny(read, words));
  const step = isRemoved ? kept?.remove : kept?.edit;
  // Without a step the way ends at the list; without a record the result is undefined.
  return kept && step ? { ...kept, way: [...kept.way, step] } : kept;
}

const COPIES = stems("kopier, duplizier, copier, =copie, dupliqu, kopjo, kopju, dyfish");
/**
 * The offer stands first, so a question that names both papers is led to the offers.
 */
const PAPERS = [
  ["offer", "Angebote", "#/angebote"],
  ["invoice", "Rechnungen", "#/rechnungen"],
] as const satisfies (readonly [Concept, TextKey, string])[];

/** "Wie kopiere ich eine Rechnung?" */
function copied(text: string, read: readonly string[]): Place | undefined {
  // The empty array keeps the destructuring from failing when neither paper is named; `list` is
  // then undefined.
  const [, list, href] = PAPERS.find(([paper]) => has(text, paper)) ?? [];
  return list && matchesAny(read, COPIES)
    ? { way: [list, "Duplizieren"], href, words: [], note: IN_MENU }
    : undefined;
}

/**
 * The titles are the keys by which helpAnswer is given its article, so they must stay the same as
 * there.
 */
type Titled = readonly (readonly [title: TextKey, words: readonly string[]])[];

/** The help tells more of them. */
const ARTICLES: Titled = [
  ["Kunde, Baustelle oder Termin anlegen", stems("termin, rendez vous, =rdv, takim")],
  [
    "Einsatzplan der Woche",
    stems("urlaub, =ferien, =krank, krankmeld, conge, vacances, maladie, pushim, semur"),
  ],
  ["Zahlung erfassen", stems("=zahlung, zahlungseingang, paiement, pagese, pagesa")],
  ["Fahrzeuge mit QR-Code", stems("=schaden, degat, demtim")],
  [
    "Stunden der Mitarbeiter",
    stems(
      "=stunden, arbeitszeit, arbeitsstunden, =heures, =ore, =oret, temps de travail, kohen e pun",
    ),
  ],
];

/** They are asked for in many words: "Wie bekommen die Leute die App aufs Handy?" */
const WAYS: Titled = [
  [
    "Handy eines Mitarbeiters verbinden (Pelmor Team)",
    stems("=app, lapp, lappli, lapplication, application sur, aplikacion"),
  ],
  [
    "Rabatt gewähren",
    stems("rabatt, preisnachlass, nachlass, =remise, =rabais, =reduction, zbritj"),
  ],
];

/** "Trag für Luan morgen Urlaub ein", "Schick Brandner eine Mahnung": it isn't done here. */
const REMINDERS = stems(`
  =mahne, =mahnen, mahnt man, mahnung, zahlungserinner, =erinnerung, =erinnere, erinnert man, un rappel, rappel de paiement, relancer, =relance, kunden erinner, rappeler un client, rappeler le client,
  kujtu nje klient, kujtoj nje klient,
  kujtes, vertejtje, verejtje, paralajmer, kujtu klient, kujtoj klient, kujtu kons, kujtoj kons`);

/**
 * An order counts only at the beginning, after "bitte" at most. "Trag für Luan morgen Urlaub ein"
 * thus counts as entering, and "urlaub" leads to the article on the week's plan.
 */
const ORDERS =
  /^\W*(?:bitte )?(?:trage?|erfasse?|notiere?|saisis|note|inscris|sh[eë]no|regjistro)(?!\p{L})/iu;
/**
 * The verb at the beginning isn't enough; a word for a reminder has to follow. "Schick Brandner
 * eine Mahnung" fits, "Schick Brandner eine Rechnung" doesn't.
 */
const REMINDS =
  /^\W*(?:bitte )?(?:schreibe?|schicke?|sende?|mache?|[eé]cris|envoie|fais|d[eë]rgo|shkruaj|b[eë]j)(?!\p{L}).* (?:mahnung|zahlungserinnerung|rappel|relance|kujtes[eë]|v[eë]rejtje)(?!\p{L})/iu;

/** "Der Kunde zahlt nicht, was tun?" */
const WHAT_NOW =
  /(?<!\p{L})(?:zahlt|paie|paye|pagua[nj])(?!\p{L}).*(?<!\p{L})(?:was (?:tun|nun|jetzt|mach\p{L}* (?:ich|wir))|que faire|(?:je|on) fait? quoi|[cçq]ka (?:me )?b\p{L}+)(?!\p{L})|^\W*(?:was (?:tun|mach\p{L}* (?:ich|wir))|que faire|[cçq]ka (?:me )?b\p{L}+)\W+(?:wenn|falls|si|quand|kur|n[eë]se)(?!\p{L}).*(?:nicht|pas|nuk)(?!\p{L}).*(?:zahlt|paie|paye|pagua[nj])(?!\p{L})|^\W*(?:que faire|was (?:tun|mach\p{L}* (?:ich|wir)))\W.*(?:paie|paye) pas(?!\p{L})/iu;
/** "Das Angebot als PDF" */
const AS_FILE = /(?<!\p{L})pdf(?!\p{L})/iu;
/** "Die Rechnung ist falsch, was nun?" */
const IS_WRONG = anyWord`falsch, verkehrt, fausse, erreur, gabim`;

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
  trage ich, tragt man, tragen wir, nachtrag, eintrag, eintragt, erfass, gebe ich, gibt man, geben wir, eingeb, je saisi,
  on saisi, saisir, je note, on note, noter, jentre, j entre, on entre, entrer, enregistr, shenoj, shenohe, me shenu,
  shkruaj, shkruhe, regjistr`);

/**
 * Holds all of ENTERS, so whoever enters something also changes it. Looking for something counts
 * as well ("wo finde", "wo steht"), because a setting is changed where it is found.
 */
const CHANGES = ENTERS.concat(
  stems(`
    andere, andern, andert, stelle ich, stellt man, stellen wir, einstell, schalte ich, schaltet man, schalten wir, einschalt, umstell, hinterleg, lege ich, legt man,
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
  /(?:^\W*|[,.;]\s*)(?:wo|wie(?!\s*(?:viel|lang|hoch|oft|alt))|où|comment|ku|si|qysh)(?!\p{L})|^\W*ou(?!\p{L})|(?<!\p{L})(?:où|comment)[?!. ]*$/iu;

/**
 * Goes from the narrow cases to the broad ones and returns at the first that fits: wages, hour
 * sheets, stamps, tasks, import and export, folder, payslips, settings, then records and help
 * articles. Moving a step changes which answer wins for questions that fit several. Null means
 * that no place was found here, and it is for the caller to go on.
 */
export function placeOf(text: string, found: Found): Answer | null {
  const read = readings(text);
  const isIn = ({ words }: Place) => matchesAny(read, words);
  const titleIn = (list: Titled) => list.find(([, words]) => matchesAny(read, words))?.[0];
  const asksWhere = ASKS_WHERE.test(text);
  // An order or a short phrase such as "Urlaub eintragen" counts as entering without a question
  // word; the stems of ENTERS count only with one.
  const enters = (asksWhere && matchesAny(read, ENTERS)) || ORDERS.test(text) || ENTRY.test(text);
  const changes = matchesAny(read, CHANGES);
  // "Wo finde ich die Steuernummer von Kiefer?"
  const isOurs = isNobody(found);
  // Stands before the settings, as a wage belongs to the person. If a customer or site is named
  // instead, this is passed over.
  if (asksWhere && changes && (isOurs || found.emp) && matchesAny(read, WAGES))
    return wageOf(found);
  if (asksForSheets(text, asksWhere)) return placeAt(SHEETS);
  // "Ich habe gestern vergessen zu stempeln, wie korrigiere ich das?"
  const isTask = asksWhere || MAY.test(text) || asksHow(text);
  // Questions for a number, such as how many stamps are missing, want a figure. They skip stamps,
  // import, export, payslips and records.
  const isCount = has(text, "count");
  if (!isCount && matchesAny(read, STAMPS)) {
    if (matchesAny(read, FORGOTTEN)) return placeAt(stampAt("Stempel nachtragen"));
    if (matchesAny(read, WRONG)) return placeAt(stampAt("Stempel korrigieren"));
  }
  // "Wie klebe ich den QR-Code auf das Auto?"
  const isSetting = !has(text, "vehicle") && SETTINGS.some(isIn);
  // "Kann ich Arben nächste Woche anders einteilen?" asks for his plan.
  const isOfPlan = Boolean(found.emp) && period(text) !== null;
  // A word from the settings outranks a task, and so does an employee together with a period. Only
  // otherwise is taskIn asked.
  const task = isSetting || isOfPlan ? undefined : taskIn(text);
  if (task) return helpAnswer(t(task as never), CHOSEN);
  const toImport = isCount ? undefined : imported(read);
  if (toImport) return toImport;
  // Comes after the import, so a text with words for both is taken as an import.
  const toExport = isCount ? undefined : exported(text, read, isTask);
  if (toExport) return placeAt(toExport);
  // "Wie exportiere ich die Kunden nach Excel?"
  if (isOurs && isTask && has(text, "customer") && matchesAny(read, TO_EXPORT)) return unknown();
  // Only the desktop program keeps documents in one.
  if (matchesAny(read, FOLDER)) return host() ? placeAt(DOC_FOLDER) : unknown();
  if (!isCount && matchesAny(read, PAYSLIPS)) return placeAt(PAYROLL);
  // "Unsere IBAN" needs no verb to count, and "Wie kommt das Logo auf die Rechnung?" counts by the
  // paper it names.
  const isSet = changes || (asksWhere && ON_PAPER.test(text)) || OWN_NUMBERS.test(text);
  // Each link gives a place or something falsy, and the first place wins. Settings, language,
  // copies and photos need a question that names nobody. The supplier's invoices don't, since a
  // name may well be part of what is entered.
  const place =
    (isOurs && isSet && SETTINGS.find((place) => isIn(place) && isOffered(place))) ||
    (isOurs && isSet && asksForLanguage(text) && APPEARANCE) ||
    (enters && LISTS.find(isIn)) ||
    (isOurs && (asksWhere || MAY.test(text)) && (copied(text, read) ?? ACTIONS.find(isIn)));
  // Asked only after the search has failed, so a known setting leads to its own tab and the rest
  // to the first page of the settings.
  if (!place && isOurs && asksWhere && SETS.test(text)) return placeAt(ALL_SETTINGS);
  if (!place) {
    // If somebody is named, only questions on appointments, offers or contact data go on to the
    // records.
    const isKept = isOurs || hasAny(text, "calendar", "offer", "contact");
    const record = isTask && isKept && !isCount && recordIn(text, read, found);
    if (record) return placeAt(record);
    const isPaper = has(text, "invoice") || has(text, "offer");
    // The first title that fits is taken. "Wie trage ich eine Zahlung ein?", if it gets this far,
    // is an entry: "=zahlung" gives "Zahlung erfassen", and the checks for reminders and printing
    // aren't reached.
    const title =
      (isTask && hasAny(text, "create", "send") && asksForEInvoice(text) && E_INVOICE) ||
      (enters && titleIn(ARTICLES)) ||
      (asksWhere && titleIn(WAYS)) ||
      (asksWhere && !has(text, "offer") && matchesAny(read, REMINDERS) && "Mahnen") ||
      (asksWhere && has(text, "print") && has(text, "offer") && "Dokumente drucken") ||
      ((REMINDS.test(text) || WHAT_NOW.test(text)) && "Mahnen") ||
      (isPaper && AS_FILE.test(text) && "Dokumente drucken") ||
      (isPaper && IS_WRONG.test(text) && has(text, "invoice") && "Rechnung stornieren");
    if (title) return helpAnswer(t(title as never), CHOSEN);
    // The last attempt, and only if nobody is named: a question about a certain customer isn't
    // answered with a general page.
    const own = isOurs ? pageFor(text, true) : undefined;
    return own ? placeAt(own) : null;
  }
  return placeAt(place);
}

/** What isn't found among the settings is set there all the same: nobody begins an invoice by it. */
const SETS = /(?<!\p{L})(?:stell(?:e|t|en) (?:ich|man|wir)(?!\p{L}).* ein|einstellen)[?!. ]*$/iu;
/**
 * Without words, as only SETS leads here.
 */
const ALL_SETTINGS: Place = { way: ["Einstellungen"], href: "#/einstellungen", words: [] };

/**
 * Shares its address with the backup, so only the way tells the user what to look for on that tab.
 */
const DOC_FOLDER: Place = {
  way: ["Einstellungen", "Datensicherung", "Dokumentenordner"],
  href: "#/einstellungen/sicherung",
  words: [],
};
/**
 * A mere "Ordner" or "dossier" isn't listed, since it could mean anything. Apart from the full
 * name of the folder, each phrase names documents or invoices too.
 */
const FOLDER = stems(`
  dokumentenordner, dokumentordner, ordner mit den dokument, ordner der dokument, dateien von meinen rechnung, dateien meiner rechnung, dateien der rechnung,
  pdfs der rechnung, pdfs von den rechnung, fichiers de mes facture, fichiers des facture, skedaret e faturave, dossier des document, dossier de document,
  dossier avec les document, dosja e dokument, dosjen e dokument`);

/**
 * The note goes along with each answer, so nobody takes the figures there for a binding payslip.
 */
const PAYROLL: Place = {
  way: ["Mitarbeiter", "Lohnübersicht"],
  href: "#/mitarbeiter",
  words: [],
  note: "Schätzung. Die verbindliche Lohnabrechnung erstellt Ihr Steuerberater oder Lohnbüro.",
};
/**
 * "lohnubersicht" also stands in EXPORTS. As exported is asked first, a wish for a CSV has been
 * answered before this list is looked at.
 */
const PAYSLIPS = stems(`
  lohnabrechnung, gehaltsabrechnung, lohnzettel, gehaltszettel, lohnubersicht, fiche de paie, fiches de paie, fiche de paye,
  fiches de paye, bulletin de paie, bulletins de paie, bulletin de salaire, bulletins de salaire, fiche de salaire,
  fiches de salaire, decompte de salaire, decomptes de salaire, lista e pag, listen e pag, flete page, fleten e pag,
  fleta e pag, fletepag, llogaritja e pag, llogaritjen e pag`);

/**
 * The step stands only in the way shown; the link leads to the page itself in both cases.
 */
const stampAt = (step: TextKey): Place => ({
  ...{ way: ["Anwesenheit", step], href: "#/anwesenheit", words: [] },
});

/** Where neither a setting nor an article tells more. */
export function pageAt(text: string): Answer | null {
  // The counterpart to the call in placeOf, which passes true. Null if no page fits.
  const page = pageFor(text, false);
  return page ? placeAt(page) : null;
}

/**
 * Each step is translated on its own and then joined: DATEV becomes „Rechnungen → DATEV-Export“ in
 * German. A place without a note gives an answer without one.
 */
export function placeAt({ way, href, note }: Place): Answer {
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
/**
 * Hours must be meant, on paper or as a PDF. A bare "Stunden drucken" is enough, but a question
 * for a number needs a word for where or may besides. Reports are left out, as they are papers of
 * their own.
 */
const asksForSheets = (text: string, asksWhere: boolean) =>
  has(text, "hours") &&
  (has(text, "print") || AS_FILE.test(text)) &&
  (asksWhere || MAY.test(text) || !has(text, "count")) &&
  !has(text, "reports");

/**
 * "Kann ich …" is treated as a question for the way, so placeOf counts it as a task. It must stand
 * at the beginning.
 */
const MAY =
  /^\W*(?:kann (?:ich|man)|können wir|puis[- ]je|peut[- ]on|on peut|a mund(?:em|et)?|a muj)(?!\p{L})/iu;

/**
 * Everybody is told where the wage stands, but the amount itself is added for an admin only. If no
 * employee is named, or his record isn't found, there is no amount, and the link leads to the list
 * of employees.
 */
function wageOf({ emp }: Found): Answer {
  const person = byId(firm().employees, emp);
  const p = joined(" → ", t("Mitarbeiter"), empName(person), t("Lohn"));
  return {
    say: t("Das finden Sie unter „{p}“.", { p }),
    rows: person && isAdmin() ? [{ t: t("Lohn"), v: payOf(person) }] : [],
    more: { label: t("Öffnen"), href: person ? employeeLink(person) : "#/mitarbeiter" },
  };
}
