// How something is done, as people ask it who don't know what the program calls it.

import { expect, test } from "vitest";
import { translate } from "../../../core/base/i18n.ts";
import type { HELP } from "../help.ts";
import { answered } from "./cases.ts";
import { open, says } from "./firm.ts";

/**
 * The titles are taken from the entries of HELP, so the table below accepts the same titles as the
 * help itself. The import is for types only and loads nothing at run time.
 */
type Title = (typeof HELP)[number]["title"];
/**
 * Each entry pairs the German title, which also serves as the key for translate, with questions in
 * three languages. The Record makes all three languages compulsory, so an article without a
 * question in one of them would still need an empty list there. A question may share no word with
 * its title: "Wie setze ich eine Rechnung auf bezahlt?" has to find "Zahlung erfassen".
 */
const ARTICLES: readonly (readonly [Title, Record<"de" | "sq" | "fr", readonly string[]>])[] = [
  [
    "Rechnung stornieren",
    {
      de: [
        "Wie mache ich eine Rechnung rückgängig?",
        "Wie ziehe ich eine Rechnung zurück?",
        "Zeig mir wie ich eine Rechnung storniere",
        "Zeig mir die Anleitung zum Stornieren",
        "Storniere RE-2026-0030",
        "Was ist eine Stornorechnung?",
        "Stornorechnung erstellen",
        "Wie lösche ich etwas?",
        "Ich hab eine Rechnung doppelt geschrieben, wie krieg ich die wieder weg?",
      ],
      sq: [
        "Kam gabu nje fature, qysh me anulu?",
        "Trego si ta anuloj një faturë",
        "Anuloje RE-2026-0030",
        "Bëj një faturë anulimi",
        "Ndihmë fshij",
        "A ka udhëzim për anulim?",
      ],
      fr: [
        "J'ai fait une erreur sur une facture, comment l'annuler ?",
        "Montre-moi comment annuler une facture",
        "Annule RE-2026-0030",
        "Créer une facture d'annulation",
        "Aide supprimer",
        "Où est le mode d'emploi pour annuler ?",
      ],
    },
  ],
  [
    "Angebot online zur Annahme senden",
    {
      de: [
        "Wie kann ich ein Angebot online annehmen lassen?",
        "Wie nimmt der Kunde das Angebot an?",
        // Somebody of the demo firm is called Link.
        "Wie bekommt der Kunde den Link?",
        "Der Link zur Annahme?",
        "Wie bekomme ich eine Unterschrift vom Kunden?",
      ],
      sq: [
        "Si ta marr nënshkrimin e klientit?",
        "Si mund ta pranojë klienti ofertën?",
        "A mund ta nënshkruajë klienti online?",
        "Si e merr klienti linkun?",
      ],
      fr: [
        "Comment le client peut-il accepter l'offre ?",
        "Comment le client signe le devis ?",
        "Comment le client reçoit-il le lien ?",
        "Comment obtenir la signature du client ?",
      ],
    },
  ],
  [
    "Dokumente per E-Mail senden",
    {
      de: [
        "Wie richte ich E-Mail ein?",
        "Kann man Rechnungen per E-Mail senden?",
        "Wie schicke ich ein Angebot per WhatsApp?",
      ],
      sq: ["Si ta lidh email-in?"],
      fr: ["Comment connecter ma boîte mail ?", "Comment paramétrer ma messagerie ?"],
    },
  ],
  [
    "Angebot in Rechnung umwandeln",
    {
      de: [
        "Wie rechne ich ein Angebot ab?",
        "Wie rechne ich einen Auftrag ab?",
        "Angebot angenommen, wie mache ich die Rechnung?",
        "Wie mache ich aus AN-2026-0017 eine Rechnung?",
      ],
      sq: ["Si bëhet oferta faturë?"],
      fr: ["Comment facturer un devis accepté ?"],
    },
  ],
  [
    "Zahlung erfassen",
    {
      de: [
        "Wie markiere ich eine Rechnung als bezahlt?",
        "Wie setze ich eine Rechnung auf bezahlt?",
        "Teilzahlung erfassen?",
        "der kunde will in zwei raten zahlen, wie mach ich das",
        "Der Kunde will in Raten zahlen, geht das?",
      ],
      sq: [
        "Si ta shënoj një faturë si të paguar?",
        "klienti don me pagu me keste, si ta boj",
        "A mund të regjistroj një pagesë?",
        "Ndihmë pagesë",
      ],
      fr: [
        "Comment marquer une facture payée ?",
        "Le client a payé, comment je le note ?",
        "le client veut payer en deux fois, je fais comment",
        "Comment fonctionne le paiement partiel ?",
      ],
    },
  ],
  [
    "Mahnen",
    {
      de: ["Was mache ich, wenn der Kunde nicht zahlt?", "mahnen"],
      sq: ["Çka me bo kur klienti nuk paguan?", "Kujto pagsen"],
      fr: ["Que faire si un client ne paie pas ?"],
    },
  ],
  [
    "Handy eines Mitarbeiters verbinden (Pelmor Team)",
    {
      // The last one is all that is said.
      de: ["Wie lade ich einen Mitarbeiter ein?", "Hilfe Team", "verbinden"],
      sq: ["Si ta ftoj një punëtor?", "lidh", "Lidhja e telefonit"],
      fr: ["Comment inviter un employé ?", "connecter", "connecter téléphone"],
    },
  ],
  [
    "Einsatzplan der Woche",
    {
      de: [
        "Wie teile ich die Leute ein?",
        "Wo plane ich, wer wohin geht?",
        "Wie teile ich Luan morgen ein?",
        "Was ist der Einsatzplan?",
      ],
      sq: ["Si ta planifikoj javën?", "Ku gjej planin e javës?"],
      fr: [
        "Comment faire le planning ?",
        "Comment affecter les ouvriers aux chantiers ?",
        "Aide planning semaine",
        "C'est quoi le planning de la semaine ?",
      ],
    },
  ],
  [
    "Stempelzeiten und Stunden",
    {
      de: [
        "Wie stempeln die Mitarbeiter?",
        "können die leute ihre stunden am handy eintragen",
        "Wie funktioniert die Anwesenheit?",
        "Anwesenheit",
      ],
      sq: [
        "Si stemplojnë punëtorët?",
        "Si e shënojnë punëtorët orarin?",
        "A munet puntori me i shenu oret me telefon?",
        "a munen puntoret me shenu oret ne telefon",
      ],
      fr: [
        "Comment pointent les ouvriers ?",
        "les ouvriers peuvent noter leurs heures sur le téléphone ?",
      ],
    },
  ],
  [
    "Fahrzeuge mit QR-Code",
    {
      de: [
        "Wie meldet ein Mitarbeiter einen Schaden?",
        "Wie geht das mit den Fahrzeugen?",
        "QR-Code für Fahrzeuge",
      ],
      sq: ["Si ta shtyp etiketën e automjetit?", "Çka është automjeti?", "Kod QR automjete"],
      fr: [
        "Comment signaler un dégât sur un véhicule ?",
        "Comment ça marche avec les véhicules ?",
        "Code QR véhicule",
      ],
    },
  ],
  [
    "Daten sichern",
    {
      de: [
        "Wie stelle ich eine Sicherung wieder her?",
        "Ich möchte ein Backup machen",
        "Hilfe bei der Datensicherung",
      ],
      sq: ["Qysh me i rujt te dhenat?", "Kam nevojë për ndihmë me backup"],
      fr: ["Comment restaurer une sauvegarde ?", "Je voudrais faire une sauvegarde"],
    },
  ],
  [
    "Benutzer und Rollen",
    {
      de: [
        "Wie bekommt meine Buchhalterin Zugriff?",
        "Wie setze ich ein Passwort zurück?",
        "Benutzer einrichten",
        "Wie geht das mit der Buchhaltung?",
      ],
      sq: ["Si t'i jap qasje kontabilistit?", "Shto përdorues", "Kontabilisti"],
      fr: ["Comment donner accès à ma comptable ?", "Comptable", "Quel est le rôle du comptable ?"],
    },
  ],
  [
    "Dokumente auf Französisch",
    {
      de: ["Wie bekomme ich Angebote auf Französisch?"],
      sq: ["Si ta ndërroj gjuhën e faturës?"],
      fr: ["Comment changer la langue d'un devis ?"],
    },
  ],
  [
    "Angebot aus einer Kategorie",
    {
      de: [
        "Wie speichere ich ein Angebot als Vorlage?",
        "Wie kann ich hier eine Kategorie einfügen?",
      ],
      sq: ["Si ta ruaj ofertën si shabllon?"],
      fr: ["Comment utiliser un modèle de devis ?"],
    },
  ],
  [
    "Aufmaß aus einem Plan",
    {
      de: [
        "Wie messe ich die Wände aus?",
        "Wie lade ich einen Plan hoch?",
        "Wie kommt das Aufmaß ins Angebot?",
        "Aufmaß aus dem Plan",
        "Fläche im Plan messen",
        "Wand ausmessen",
      ],
      sq: ["Si ta ngarkoj një plan?", "Si mas nga plani?", "Matja", "Mat planin"],
      fr: [
        "Comment importer un plan ?",
        "Comment faire un métré ?",
        "C'est quoi le métré ?",
        "Métré sur plan",
      ],
    },
  ],
  [
    "Nachkalkulation einer Baustelle",
    {
      de: [
        "Wie weiß ich, ob sich eine Baustelle gelohnt hat?",
        "Ich verstehe die Nachkalkulation nicht",
      ],
      sq: ["Si ta shoh fitimin e një kantieri?"],
      fr: ["Comment savoir si un chantier est rentable ?", "Suivre le budget d'un chantier"],
    },
  ],
  [
    "Arbeitsbericht mit Unterschrift",
    {
      de: ["Wie unterschreibt der Kunde den Arbeitsbericht?", "Wie halte ich Regiestunden fest?"],
      sq: ["Si e nënshkruan klienti raportin?", "Si funksionon raporti i punës?"],
      fr: ["Comment le client signe le rapport de travail ?"],
    },
  ],
  [
    "Angebot aus einer Kundennachricht",
    {
      de: ["Wie wird aus einer E-Mail ein Angebot?"],
      sq: ["Si ta kthej një WhatsApp në ofertë?"],
      fr: ["Comment transformer un WhatsApp en devis ?", "Comment marche « Depuis un message » ?"],
    },
  ],
  [
    "E-Rechnung",
    {
      de: ["Was ist eine E-Rechnung?", "Wie erstelle ich eine E-Rechnung?"],
      sq: ["Çka është e-fatura?", "Si ta bëj një e-faturë?"],
      fr: ["C'est quoi une facture électronique ?", "Comment envoyer une facture électronique ?"],
    },
  ],
  [
    "Was kann Ruvo?",
    {
      de: ["Wie funktioniert Ruvo?", "Was ist Pelmor?"],
      sq: ["Çfarë di Ruvo?"],
      fr: ["Que peut faire Ruvo ?"],
    },
  ],
];

// Runs once for each language and puts it into the test's name, so a failure tells which language
// broke. Without "as const" lang would be a plain string and could not pick a list out of the
// Record.
test.each(["de", "sq", "fr"] as const)("everyday questions find their article, in %s", (lang) => {
  // Has to come before the expected titles are built: translate is given no language below, so it
  // depends on the one that is open.
  open(lang);
  // Flattens the table into pairs of question and expected title, taking just the questions of
  // lang. In French the entry "Dokumente auf Französisch" gives one pair, "Comment changer la
  // langue d'un devis ?" with the translated title.
  const asked = ARTICLES.flatMap(([title, { [lang]: questions }]) =>
    questions.map((question) => [question, translate(title)]),
  );
  // Asks every question first and compares the whole list at once, so a failure shows all the
  // questions that went astray and not merely the first. The text must equal the title exactly; a
  // title with anything added fails. The default for question only satisfies the type, as each
  // pair was built with one.
  expect(asked.map(([question = ""]) => [question, says(question)])).toEqual(asked);
});

// Each tells is a function, so its translate calls run when it is called and not while this list
// is being built. Pieces such as "rows": are spelled as in JSON, with the quotes of the key, so
// they speak of the shape of an answer and not just of its words.
answered([
  {
    // Where the help doesn't tell it, the figures do.
    tells: () => ["#/rechnungen", `"rows":`],
    de: ["Wo sehe ich offene Rechnungen?", "Wo kann ich die offenen Rechnungen sehen?"],
    sq: ["Si i shoh faturat e hapura?"],
    fr: ["Où voir les factures ouvertes ?"],
  },
  {
    // The link alone could come from an answer that merely points to the page; asking for rows as
    // well demands that the reports themselves are listed.
    tells: () => ["#/berichte", `"rows":`],
    de: ["Wo sehe ich die Arbeitsberichte?"],
    sq: ["Ku i shoh raportet?"],
    fr: ["Où voir les rapports ?"],
  },
  {
    // The quote before the title pins it to the very start of what is said. There is no closing
    // quote, so the text may go on after the title.
    tells: () => [`"say":"${translate("Mitarbeiter anlegen")}`],
    de: ["Wie mache ich einen neuen Mitarbeiter?"],
    sq: ["Si e bëj një punëtor të ri?"],
    fr: ["Comment ajouter un ouvrier ?"],
  },
  {
    // One title covers customers, sites and appointments alike, so the link to the sites is needed
    // to show that the answer is about a site.
    tells: () => [`"say":"${translate("Kunde, Baustelle oder Termin anlegen")}`, "#/baustellen"],
    de: ["Wie mache ich eine neue Baustelle?"],
    sq: ["Si e bëj një kantier të ri?"],
    fr: ["Comment ouvrir un chantier ?"],
  },
  {
    // This question starts with "Wo kann ich", just like the one for open invoices further up,
    // which expects figures. What differs is that something is to be created, and that has to lead
    // to the help.
    tells: () => [`"say":"${translate("Neue Rechnung beginnen")}`],
    de: ["Wo kann ich eine neue Rechnung anlegen?"],
    sq: ["Ku e krijoj një faturë të re?"],
    fr: ["Où créer une facture ?"],
  },
  {
    // Where no article tells of it, the page does where it is done.
    tells: () => [translate("Fristen"), "#/fristen"],
    de: ["Wie trage ich eine Frist ein?"],
    sq: ["Si ta shtoj një afat?"],
    fr: ["Comment ajouter une échéance ?"],
  },
  {
    // The German and Albanian questions contain the word for an invoice, and the link keeps them
    // apart from the page of one's own invoices. With its closing quote the link must match in
    // full and not just as the beginning of a longer one.
    tells: () => [translate("Eingangsrechnungen"), `"href":"#/eingang"`],
    de: ["Wie lade ich eine Eingangsrechnung hoch?"],
    sq: ["Si ta regjistroj një faturë hyrëse?"],
    fr: ["Comment importer une facture fournisseur ?"],
  },
  {
    // The first piece is a closing quotation mark with a full stop, so the sentence has to end in
    // something quoted. The empty French list means that no question is put for this entry in
    // French.
    tells: () => ["“.", `"href":"#/rechnungen"`],
    de: ["Wie finde ich eine alte Rechnung?"],
    sq: ["Si ta gjej një faturë të vjetër?"],
    fr: [],
  },
  {
    // Vehicles have an article of their own, which the table above expects for "Wie geht das mit
    // den Fahrzeugen?". Adding one is expected to lead to the page of the vehicle fleet instead.
    tells: () => [translate("Fuhrpark"), `"href":"#/fuhrpark"`],
    de: ["Wie füge ich ein Fahrzeug hinzu?"],
    sq: ["Si ta shtoj një automjet?"],
    fr: ["Comment ajouter un véhicule ?"],
  },
]);

// The counterpart to the table of articles: these questions share their first words or their verbs
// with requests for help, but have to be answered from the data. Loosening how help is recognised
// is likely to show here first.
test("what only begins alike asks for the firm's data", () => {
  open("de");
  // Close to "Wie teile ich die Leute ein?", which finds the article on weekly planning. Here
  // nobody asks how he should do it, but how it stands.
  expect(says("Wie sind die Leute diese Woche eingeteilt?")).toContain("eingeplant");
  // Signing belongs to the article on accepting offers online, yet "Wie viele" asks for a number,
  // so accepted offers have to be told.
  expect(says("Wie viele Angebote hat der Kunde unterschrieben?")).toContain("angenommen");
  // Only the first name is asked for, and the full name has to come back, which shows that the
  // employee was looked up. "Wie teile ich Luan morgen ein?" in the table names somebody too and
  // still gets the article.
  expect(says("Kann ich Arben nächste Woche anders einteilen?")).toContain("Arben Krasniqi");
  // No period is named in the question, and the answer is expected to speak of the current month.
  expect(says("Wie verteilen sich die Stunden auf die Leute?")).toContain("Stunden diesen Monat");
  expect(says("Wie hoch ist die Rechnung von Faller?")).toContain("Faller");
  expect(says("Wie sehe ich, ob ein Angebot angenommen wurde?")).toContain("angenommen");
  // Opened anew, because the last question is checked against a firm and a language other than the
  // German ones above.
  open("fr");
  // The town begins with "Montre", as does "Montre-moi comment annuler une facture" in the table.
  // Were only the beginning of the word compared, this would be taken for a request to be shown
  // something.
  expect(says("Les clients à Montreux")).toContain("clients");
});
