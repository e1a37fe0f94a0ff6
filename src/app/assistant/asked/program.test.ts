// How something is done in the program, and where.

import { expect, test, vi } from "vitest";
import { fr, sq, translate } from "../../../core/base/i18n.ts";
import { frequentQuestions } from "../../frame/questions.ts";
import { HELP } from "../help.ts";
import { answered } from "./cases.ts";
import { ask, LUAN, open, says, UNKNOWN } from "./firm.ts";

// Texts are given in German and translated while the case runs, so one expectation serves all
// three languages. Where a part begins with "say", the title has to open the sentence; without it
// the text may stand elsewhere in the answer. Paths that begin with "#/" say which screen the
// answer leads to. An empty list asks nothing in that language.
answered([
  {
    // Of the program itself
    tells: () => [translate("Benutzer und Rollen")],
    de: ["Welche Rollen gibt es?", "Was darf die Buchhaltung?", "Wer kann die Preise sehen?"],
    sq: ["Çfarë rolesh ka?", "Çka mund të shohë kontabilisti?"],
    fr: [
      ...["Quels rôles existe-t-il ?", "Que peut voir le comptable ?", "Qui peut voir les prix ?"],
      "Quels droits a le chef de chantier ?",
    ],
  },
  {
    // Some of these speak of invoices, but the worry is about losing them with the computer, so no
    // list of invoices may come first.
    tells: () => [`"say":"${translate("Daten sichern")}`],
    de: [
      "Wie mache ich ein Backup auf einen USB-Stick?",
      "Wie oft soll ich sichern?",
      "Was passiert, wenn der Computer kaputt geht?",
      "Gehen meine Daten verloren, wenn der Computer kaputt geht?",
      "Mein Computer ist kaputt, sind meine Rechnungen weg?",
    ],
    sq: [
      "Si të bëj një kopje rezervë në USB?",
      "Si kaloj në një kompjuter të ri?",
      "Kompjuteri m'u prish, a i humba faturat?",
    ],
    fr: [
      "Comment faire une sauvegarde sur une clé USB ?",
      "Comment passer sur un nouvel ordinateur ?",
      "Comment installer le programme sur un autre ordinateur ?",
      "Mon ordinateur est cassé, est-ce que mes factures sont perdues ?",
    ],
  },
  {
    // What to do orders no invoice.
    tells: () => [`"say":"${translate("Rechnung stornieren")}`],
    de: [
      "Ich habe eine falsche Rechnung geschickt, was mache ich?",
      "Ich habe mich bei der Rechnung vertan, was jetzt?",
    ],
    sq: ["Kam dërguar një faturë gabim, çka të bëj?"],
    fr: ["J'ai envoyé une mauvaise facture, qu'est-ce que je fais ?"],
  },
  {
    tells: () => [`"say":"${translate("Mahnen")}`],
    de: [
      "Die Rechnung ist überfällig, was mache ich jetzt?",
      "Der Kunde zahlt nicht, was soll ich machen?",
    ],
    sq: ["Klienti nuk e paguan faturën, çka bëj?"],
    fr: ["Le client ne paie pas la facture, je fais quoi ?"],
  },
  {
    // "How many" normally calls for a count. Here the question is how many there may be, which the
    // firm's data can't tell.
    tells: () => [`"say":"${translate("Benutzer und Rollen")}`],
    de: ["Wie viele Benutzer kann ich haben?"],
    sq: ["Sa përdorues mund të kem?"],
    fr: ["Combien d'utilisateurs puis-je avoir ?"],
  },
  {
    // The word for a photo leads to three places, depending on what is named beside it: damage to
    // a vehicle here, an offer and a building site in cases further down.
    tells: () => [`"say":"${translate("Fahrzeuge mit QR-Code")}`],
    de: ["Wie mache ich ein Foto vom Schaden?"],
    sq: ["Si ta bëj një foto të dëmit në makinë?"],
    fr: ["Comment prendre une photo du dégât sur la camionnette ?"],
  },
  {
    tells: () => [`"say":"${translate("Stempelzeiten und Stunden")}`],
    de: ["Wofür ist die Seite Anwesenheit?"],
    sq: ["Për çka shërben faqja Prezenca?"],
    fr: ["À quoi sert la page Présence ?"],
  },
  {
    // The texts go through an arrow function because map also passes the index, which translate
    // would get in the place of its values for the placeholders. A single word that fits two
    // articles has to yield both.
    tells: () => ["CSV für Steuerberater", "Benutzer und Rollen"].map((text) => translate(text)),
    de: ["Buchhaltung"],
    sq: ["Kontabiliteti"],
    fr: ["Où est la comptabilité ?"],
  },
  {
    // This is a complaint without any "how" or "where", and still the article about sending has to
    // open the answer.
    tells: () => [`"say":"${translate("Dokumente per E-Mail senden")}`],
    de: ["Die E-Mail geht nicht raus"],
    sq: ["Emaili nuk shkon"],
    fr: ["Le mail ne part pas"],
  },
  {
    // Whether the program needs the internet follows from where its data are kept, so both
    // questions share an article. The same question about the assistant has another article, which
    // a test near the end checks.
    tells: () => [translate("Wo sind meine Daten?")],
    de: ["Wo werden meine Daten gespeichert?", "Brauche ich Internet für Pelmor?"],
    sq: ["Ku ruhen të dhënat e mia?", "A më duhet internet për të punuar?"],
    fr: ["Où sont enregistrées mes données ?", "Faut-il internet pour travailler ?"],
  },
  {
    tells: () => [`"say":"${translate("Handy eines Mitarbeiters verbinden (Pelmor Team)")}`],
    de: ["Wie lange gilt die Einladung für Pelmor Team?", "Muss jeder ein Smartphone haben?"],
    sq: ["Sa kohë vlen ftesa për Pelmor Team?"],
    fr: ["Combien de temps l'invitation est-elle valable ?"],
  },
  {
    // The language of one customer concerns his documents. That of the program itself is a matter
    // of its appearance and has a case of its own below.
    tells: () => [`"say":"${translate("Dokumente auf Französisch")}`],
    de: ["Wie stelle ich die Sprache eines Kunden um?"],
    sq: ["Si ta ndryshoj gjuhën e një klienti?"],
    fr: ["Comment changer la langue d'un client ?"],
  },
  {
    // Somebody of the demo firm is called Link.
    tells: () => [`"say":"${translate("Angebot online zur Annahme senden")}`],
    de: ["Wie lange gilt der Link für den Kunden?"],
    sq: [],
    fr: [],
  },
  {
    // Only the path is asked for, so the wording of the answer is free as long as it leads to the
    // settings for e-mail.
    tells: () => ["#/einstellungen/email"],
    de: ["Wo finde ich den E-Mail-Versand?"],
    sq: ["Ku e gjej dërgimin e e-mailave?"],
    fr: ["Où trouver l'envoi d'e-mails ?"],
  },
  {
    // The second question never says "cloud": two computers that work together are enough to lead
    // there.
    tells: () => ["#/einstellungen/cloud"],
    de: ["Wo finde ich die Cloud?", "Wie können zwei Computer zusammen arbeiten?"],
    sq: ["Ku e gjej cloud-in?"],
    fr: ["Où trouver le cloud ?"],
  },
  {
    // Calls for help that name no subject end at the help page, as do questions about the price or
    // how to reach somebody. No article's title is expected for them.
    tells: () => ["#/hilfe"],
    de: [
      "Problem mit Pelmor",
      "Wie fange ich an?",
      "Wie erreiche ich euch?",
      "Was kostet Pelmor?",
      "Wo gibt es Hilfe?",
    ],
    sq: ["Si të filloj?", "A ka udhëzime?", "Kam një problem", "Problem me Pelmor"],
    fr: ["Problème avec Pelmor", "Par où commencer ?", "Y a-t-il un mode d'emploi ?", "Support"],
  },
  {
    // "New" belongs to the phone here. The article on adding an employee would be wrong, although
    // an employee and something new are both mentioned.
    tells: () => [`"say":"${translate("Handy eines Mitarbeiters verbinden (Pelmor Team)")}`],
    de: ["Ein Mitarbeiter hat ein neues Handy, was muss ich machen?"],
    sq: ["Punëtori ka telefon të ri, çka bëj?"],
    fr: ["Un salarié a un nouveau téléphone, que faire ?"],
  },
  {
    // What a screen is for
    tells: () => ["#/adressbuch"],
    de: ["Wofür ist das Adressbuch?"],
    sq: ["Për çka është libri i adresave?"],
    fr: ["À quoi sert le carnet d'adresses ?"],
  },
  {
    // A customer of the demo firm is called "… du Parc".
    tells: () => ["#/fuhrpark"],
    de: ["Wie funktioniert der Fuhrpark?", "Wo trage ich neue Kilometer vom Auto ein?"],
    sq: ["Si funksionon parku i automjeteve?"],
    fr: ["Comment marche le parc de véhicules ?", "Où noter le contrôle technique ?"],
  },
  {
    // Here the price of a kilometre is asked for, which is a setting. The kilometres that a
    // vehicle has driven are entered with the vehicles, as the case before this one expects.
    tells: () => ["#/einstellungen/kosten"],
    de: ["Wo stelle ich ein, was ein Kilometer kostet?"],
    sq: ["Ku e ndryshoj çmimin e kilometrit?"],
    fr: ["Où changer le prix du kilomètre ?"],
  },
  {
    // The expected text is that of a button, so the answer has to name the thing to press. Writing
    // an offer from the start would miss the question.
    tells: () => [translate("Bild einfügen …")],
    de: ["Wie füge ich ein Bild in das Angebot ein?"],
    sq: ["Si ta shtoj një foto në ofertë?"],
    fr: ["Comment ajouter une photo dans le devis ?"],
  },
  {
    // Asking for leave, granting it and looking who has asked all meet at the open requests.
    // Entering an absence that is already settled leads to the weekly plan instead, in cases
    // below.
    tells: () => [translate("Offene Anträge")],
    de: ["Wo genehmige ich den Urlaub?", "Wer hat Urlaub beantragt?"],
    sq: ["Si kërkon pushim një punëtor?", "Si me kërku pushim", "ku i shoh kërkesat për pushim"],
    fr: [
      "Comment un ouvrier demande ses congés ?",
      "comment faire une demande de congé",
      "qui a demandé des congés",
    ],
  },
  {
    tells: () => ["#/einstellungen/info"],
    de: ["Wo sehe ich die Version?", "Gibt es ein Update?"],
    sq: ["Ku e shoh versionin?"],
    fr: ["Où voir la version ?"],
  },
  {
    // The language that is asked for differs from the one in use: from German and French one way,
    // from Albanian the other. Only the way to the setting is told, and the dark screen is found
    // on the same page.
    tells: () => ["#/einstellungen/darstellung"],
    de: [
      "Kann ich das Programm auf Albanisch stellen?",
      "Wie stelle ich die Sprache auf Albanisch um?",
      "Wo stelle ich den dunklen Bildschirm ein?",
    ],
    sq: ["Si ta kthej programin në gjermanisht?"],
    fr: ["Comment passer le programme en allemand ?"],
  },
  {
    // "Where", "what is", "show me" and "how does it work" are four ways to the same article. None
    // of them may be taken as a wish to see the figures of one particular site.
    tells: () => [`"say":"${translate("Nachkalkulation einer Baustelle")}`],
    de: [
      "Wo finde ich die Nachkalkulation?",
      "Was ist eine Nachkalkulation?",
      "Zeig mir die Nachkalkulation",
      "Wie geht die Nachkalkulation?",
    ],
    sq: ["Ku e gjej kalkulimin?"],
    fr: ["Où trouver la rentabilité ?", "Où est la rentabilité ?"],
  },
  {
    // Two words without a question are enough, and the order to connect something is answered with
    // how to do it.
    tells: () => [`"say":"${translate("Handy eines Mitarbeiters verbinden (Pelmor Team)")}`],
    de: ["Handy verbinden", "Handy einrichten"],
    sq: ["Lidh telefonin"],
    fr: ["Connecter le téléphone"],
  },
  {
    // The article speaks of offers only, so the match can't rest on the word for invoice in the
    // question. It has to come from the word for a template.
    tells: () => [`"say":"${translate("Angebot aus einer Kategorie")}`],
    de: ["Rechnung Vorlage"],
    sq: ["Modeli i faturës"],
    fr: ["Modèle de facture"],
  },
  {
    // What the screens call so is nobody's name.
    tells: () => ["#/adressbuch"],
    de: ["Wo ist das Adressbuch?"],
    sq: ["Ku është libri i adresave?"],
    fr: ["Où est le carnet d'adresses ?"],
  },
  {
    // The bare word has to do as well as the full question.
    tells: () => ["#/karte"],
    de: ["Karte", "Wo ist die Karte?"],
    sq: ["Harta"],
    fr: ["Carte"],
  },
  {
    // "Show me the time for payment" names a setting and no customer, so it leads to the page with
    // the rules for documents.
    tells: () => ["#/einstellungen/dokumente"],
    de: ["Wo sind die Nummernkreise?", "Zeig mir das Zahlungsziel"],
    sq: ["Ku është numërimi i dokumenteve?"],
    fr: ["Où sont les séries de numéros ?"],
  },
  {
    tells: () => ["#/einstellungen/email"],
    de: ["Zeig mir den E-Mail-Versand"],
    sq: [],
    fr: ["Comment marche l'envoi d'e-mails ?"],
  },
  {
    // This question and the next one both ask about a special kind of invoice, but the settings
    // lie on different pages. What precedes the word for invoice decides.
    tells: () => ["#/einstellungen/erechnung"],
    de: ["Wo stelle ich die E-Rechnung ein?"],
    sq: ["Ku e rregulloj faturën elektronike?"],
    fr: ["Où régler la facture électronique ?"],
  },
  {
    tells: () => ["#/einstellungen/dokumente"],
    de: ["Wo stelle ich die QR-Rechnung ein?", "Wo stelle ich den Rechnungskreis ein?"],
    sq: ["Ku e rregulloj faturën QR?"],
    fr: ["Où régler la facture QR ?"],
  },
  {
    // The path is also the beginning of each single settings page's path, so by itself it doesn't
    // say which of them is meant.
    tells: () => ["#/einstellungen"],
    de: ["Wo stelle ich die Rechnungsfarben ein?"],
    sq: [],
    fr: [],
  },
  {
    tells: () => ["#/einstellungen/texte"],
    de: ["Wo ändere ich die Texte der Rechnung?"],
    sq: ["Ku i ndryshoj tekstet e faturës?"],
    fr: ["Où changer les textes de la facture ?"],
  },
  {
    // Asking how to make a payslip leads to the overview of wages with the employees. The wage of
    // one person who is named leads to his own page, in a case further down.
    tells: () => [translate("Lohnübersicht"), "#/mitarbeiter"],
    de: ["Wo finde ich die Lohnabrechnung?", "Wie erstelle ich eine Lohnabrechnung?"],
    sq: ["Ku e gjej listën e pagave?"],
    fr: ["Où trouver la fiche de paie ?", "Comment faire une fiche de paie ?"],
  },
  {
    // These are statements and not questions, and the answer is the text under which the help is
    // found.
    tells: () => [translate("Passwort vergessen?")],
    de: ["Ich habe mein Passwort vergessen", "Passwort vergessen"],
    sq: ["Kam harruar fjalëkalimin", "Harrova fjalëkalimin"],
    fr: ["J'ai oublié mon mot de passe", "Mot de passe oublié"],
  },
  {
    // In Albanian the same word for a copy also stands in the term for a backup. What is copied
    // decides: an offer is duplicated, while a copy in reserve leads to the saving of data.
    tells: () => [translate("Duplizieren")],
    de: ["Wie mache ich eine Kopie von einem Angebot?"],
    sq: ["Si të bëj një kopje të ofertës?"],
    fr: ["Comment faire une copie d'un devis ?"],
  },
  {
    tells: () => [translate("Was ist der GiroCode?")],
    de: ["Was ist der QR-Code auf der Rechnung?"],
    sq: ["Çka është kodi QR në faturë?"],
    fr: [],
  },
  {
    tells: () => [translate("Daten sichern")],
    de: ["Wo finde ich die Sicherungskopie?"],
    sq: ["Ku gjej kopjen rezervë?"],
    fr: ["Où trouver la sauvegarde ?"],
  },
  {
    // The slash at the end matters: the answer has to lead to the page of the customer who is
    // named, and not to the list of all. Without a name, the list is enough, as in the case about
    // customer data below.
    tells: () => ["#/kunden/", translate("Bearbeiten")],
    de: ["Wie ändere ich die Adresse von Faller?", "neue Telefonnummer von Seger eintragen"],
    sq: ["si e ndrroj adresen e Fallerit"],
    fr: ["où changer le numéro de Faller"],
  },
  {
    // The same subject as in an earlier case, but typed in haste: small letters, no question mark,
    // and Albanian without its special letters.
    tells: () => [`"say":"${translate("Mahnen")}`],
    de: ["kunde zahlt nicht, was tun"],
    sq: ["si e dergoj nje vrejtje per pagese", "si e dergoj nje opomene"],
    fr: ["le client ne paie pas, que faire"],
  },
  {
    // There is no article on PDF files by themselves. Wanting one of an invoice or an offer is
    // answered with how documents are printed.
    tells: () => [`"say":"${translate("Dokumente drucken")}`],
    de: ["wie bekomme ich ein pdf von der rechnung", "angebot als pdf"],
    sq: ["si e ruaj faturen si pdf"],
    fr: ["avoir la facture en pdf"],
  },
  {
    // Changing an invoice leads to cancelling it. A customer's name beside it may not turn the
    // answer into a list of his invoices.
    tells: () => [`"say":"${translate("Rechnung stornieren")}`],
    de: ["rechnung ändern faller", "rechnung falsch, was nun"],
    sq: ["si e ndryshoj faturen"],
    fr: ["modifier une facture faller", "la facture est fausse, je fais comment"],
  },
  {
    // The German verb of the first question has several meanings and the article's title doesn't
    // contain it, so the offer beside it has to carry the meaning.
    tells: () => [`"say":"${translate("Neues Angebot beginnen")}`],
    de: ["wie gebe ich ein Angebot ab", "Wie beginne ich ein Angebot?"],
    sq: ["si e jap nje oferte"],
    fr: ["comment je remets un devis"],
  },
  {
    // The second German question hardly says what is wanted. Hours and a "how" have to be enough.
    tells: () => [`"say":"${translate("Stunden der Mitarbeiter")}`],
    de: ["stunden nachtragen", "wie mach ich das mit den stunden"],
    sq: ["si i shkruj oret"],
    fr: ["où est-ce qu'on met les heures"],
  },
  {
    // Deleting, correcting and cancelling are the same to the one who asks, so all of them lead
    // here. The path is that of the list of invoices.
    tells: () => [translate("Rechnung stornieren"), "#/rechnungen"],
    de: ["Wie storniere ich eine Rechnung?", "rechnung löschen", "Rechnung berichtigen"],
    sq: ["Si ta anuloj një faturë?", "qysh me e anulu faturen"],
    fr: ["Comment annuler une facture ?", "comment faire un avoir"],
  },
  {
    tells: () => [translate("Neue Rechnung beginnen"), "#/neu/rechnung"],
    de: ["Wie schreibe ich eine neue Rechnung?", "Wie stelle ich eine Rechnung?"],
    sq: ["qysh me bo nje fature te re"],
    fr: ["Comment créer une nouvelle facture ?"],
  },
  {
    // Both kinds of documents are named, so the articles on a new invoice and on a new offer would
    // each fit in part. The one on turning one into the other has to open the sentence, and the
    // path is that of the offers, where it starts.
    tells: () => [`"say":"${translate("Angebot in Rechnung umwandeln")}`, "#/angebote"],
    de: ["Wie mache ich aus einem Angebot eine Rechnung?"],
    sq: [
      "si ta bej nje fature nga oferta",
      "oferten me e kthy ne fature",
      "qysh me bo fature prej ofertes",
    ],
    fr: [
      "Comment faire une facture à partir d'un devis ?",
      "comment je fais une facture a partir d'un devis",
    ],
  },
  {
    // One French question also speaks of making an invoice from an offer, in nearly the words of
    // the case before. The deposit is the rarer word and has to win.
    tells: () => [`"say":"${translate("Anzahlung oder Abschlag abrechnen")}`, "#/angebote"],
    de: ["Wie schreibe ich eine Abschlagsrechnung?", "Wie verlange ich eine Anzahlung?"],
    sq: ["si ta bej nje fature paradhenie", "Ku e bëj faturën e paradhënies?"],
    fr: [
      "comment je fais une facture d'acompte ?",
      "Comment créer une facture d'acompte à partir d'un devis ?",
      "comment faire un acompte",
    ],
  },
  {
    // With a kind of document named, its list is expected beside the article. A later case speaks
    // of documents in general and asks for the article alone.
    tells: () => [`"say":"${translate("Dokumente drucken")}`, "#/rechnungen"],
    de: ["Wie drucke ich eine Rechnung?", "Rechnung drucken"],
    sq: ["si ta shtyp faturen"],
    fr: ["comment imprimer une facture"],
  },
  {
    // "Write" and "invoice" are both in the German question, but what is written is a discount, so
    // this may not become a new invoice. A later case repeats the question and expects the title
    // anywhere in the answer.
    tells: () => [`"say":"${translate("Rabatt gewähren")}`, "#/angebote"],
    de: ["Wie schreibe ich einen Rabatt in die Rechnung?"],
    sq: ["si te jap zbritje ne fature"],
    fr: ["comment mettre une remise sur la facture"],
  },
  {
    tells: () => [translate("Neues Angebot beginnen"), "#/neu/angebot"],
    de: ["wie mache ich ein angebot"],
    sq: ["si te bej nje oferte"],
    fr: ["comment écrire un devis"],
  },
  {
    // Here somebody wants to see hours or note them down. Exporting and printing them have cases
    // of their own, and their answers differ.
    tells: () => [translate("Stunden der Mitarbeiter"), "#/mitarbeiter"],
    de: ["Wo sehe ich die Stunden der Mitarbeiter?"],
    sq: ["ku i shoh oret e puntorve", "si me i shenu oret"],
    fr: ["où voir les heures des ouvriers ?"],
  },
  {
    tells: () => [translate("Mitarbeiter anlegen"), "#/mitarbeiter"],
    de: ["Wie lege ich einen neuen Mitarbeiter an?", "Wie füge ich einen Mitarbeiter hinzu?"],
    sq: ["si mundem me shtu nje puntor te ri", "si te shtoj nje punetor te ri"],
    fr: ["comment ajouter un employé"],
  },
  {
    // This article covers customers, sites and appointments alike, so its title alone wouldn't
    // show that the question was understood. The path tells them apart: a new customer here, the
    // appointments in the next case.
    tells: () => [translate("Kunde, Baustelle oder Termin anlegen"), "#/kunden?neu=1"],
    de: ["Wie kann ich einen neuen Kunden anlegen?"],
    sq: ["si ta shtoj nje klient te ri"],
    fr: ["comment ajouter un nouveau client"],
  },
  {
    tells: () => [translate("Kunde, Baustelle oder Termin anlegen"), "#/termine"],
    de: ["Wie lege ich einen Termin an?"],
    sq: ["si ta shtoj nje termin"],
    fr: ["comment ajouter un rendez-vous"],
  },
  {
    // The second German question doesn't mention e-mail at all, and sending an offer still has to
    // mean that.
    tells: () => [translate("Dokumente per E-Mail senden"), "#/einstellungen/email"],
    de: ["wie schick ich ein angebot per mail", "Wie schicke ich ein Angebot?"],
    sq: ["qysh e dergoj oferten me email"],
    fr: ["comment envoyer un devis par mail"],
  },
  {
    tells: () => [translate("Mahnen"), "#/rechnungen"],
    de: ["Wie schicke ich eine Mahnung?", "Wie sende ich dem Kunden eine Zahlungserinnerung?"],
    sq: ["Si të dërgoj kujtesë?"],
    fr: ["Comment envoyer un rappel ?"],
  },
  {
    // The invoices and offers are only where the logo appears. It is set once for the firm, so the
    // answer leads to the firm's settings and not to a document.
    tells: () => [translate("Firma & Logo"), "#/einstellungen/firma"],
    de: [
      "Wo stelle ich das Logo ein?",
      "Wie mache ich mein Logo auf die Rechnung?",
      "Wie ändere ich das Logo auf den Rechnungen?",
    ],
    sq: ["ku e ndrroj logon"],
    fr: ["où est-ce que je change le logo sur les devis"],
  },
  {
    // The bank account and the rate of tax share a page, so such different questions have the same
    // answer.
    tells: () => [translate("Bank & Steuer"), "#/einstellungen/bank"],
    de: ["Wo ändere ich die Bankverbindung?", "wie stelle ich die mehrwertsteuer um"],
    sq: ["ku e ndryshoj llogarinë bankare"],
    fr: ["où changer le RIB ?", "comment changer le taux de TVA"],
  },
  {
    tells: () => [translate("Fahrzeuge & Kosten"), "#/einstellungen/kosten"],
    de: ["Wo ändere ich den Stundensatz?"],
    sq: ["ku e ndryshoj çmimin e orës"],
    fr: ["comment modifier le taux horaire ?"],
  },
  {
    // How long offers are valid and how long customers may take to pay are both rules for new
    // documents. Neither may be answered with the offers or invoices that are there already.
    tells: () => [translate("Dokumente & Nummern"), "#/einstellungen/dokumente"],
    de: ["Wo stelle ich die Zahlungsfrist ein?", "Wo lege ich fest, wie lange Angebote gelten?"],
    sq: ["si ta ndryshoj afatin e pagesës"],
    fr: ["où régler le délai de paiement ?"],
  },
  {
    tells: () => [translate("Zeiterfassung"), "#/mitarbeiter"],
    de: ["Wo trage ich die Stunden ein?"],
    sq: ["ku i shënoj orët"],
    fr: ["où je saisis les heures"],
  },
  {
    // An invoice from a supplier is one that came in, so it has its own list. It is the word for
    // supplier that keeps this apart from writing a new invoice.
    tells: () => [translate("Eingangsrechnungen"), "#/eingang"],
    de: ["Wo trage ich eine Lieferantenrechnung ein?"],
    sq: ["ku e shënoj faturën e furnitorit"],
    fr: ["comment on saisit une facture fournisseur"],
  },
  {
    // Sick leave and holidays are both entered in the weekly plan, so the questions may name
    // either. That they speak of an employee doesn't lead to the page of the employees.
    tells: () => [translate("Einsatzplan der Woche"), "#/anwesenheit"],
    de: [
      "Wie kann ich einen Mitarbeiter krank melden?",
      "Wo trage ich Urlaub ein?",
      "Wo erfasse ich eine Krankmeldung?",
    ],
    sq: ["ku e shënoj pushimin"],
    fr: ["où saisir un congé"],
  },
  {
    tells: () => [translate("Einsatzplan der Woche"), "#/anwesenheit"],
    de: ["Wie funktioniert der Einsatzplan der Woche?", "Wie trage ich eine Krankmeldung ein?"],
    sq: ["Si funksionon plani i javës?", "si te shtyp orarin e javes", "si ta regjistroj pushimin"],
    fr: [
      "Comment fonctionne le planning de la semaine ?",
      "comment imprimer le planning de la semaine",
      "comment on saisit un arret maladie",
      "comment entrer un congé",
      "comment enregistrer une absence",
    ],
  },
  {
    tells: () => [translate("Benutzer und Rollen"), "#/einstellungen/benutzer"],
    de: ["Wie füge ich einen Benutzer hinzu?"],
    sq: ["Si ta shtoj një përdorues?"],
    fr: ["Comment ajouter un utilisateur ?"],
  },
  {
    tells: () => [translate("Daten sichern"), "#/einstellungen/sicherung"],
    de: ["Wie sichere ich meine Daten?", "Wie mache ich ein Backup?"],
    sq: ["Si t'i ruaj të dhënat?", "si bej backup"],
    fr: ["Comment sauvegarder mes données ?", "comment faire une sauvegarde"],
  },
  {
    // The question names both the invoices and the advisor. What is exported decides the list, and
    // the expected button belongs to that list: incoming invoices and hours have other ones below.
    tells: () => ["#/rechnungen", translate("CSV für Steuerberater")],
    de: ["Wie exportiere ich die Rechnungen für den Steuerberater?"],
    sq: ["si t'i eksportoj faturat"],
    fr: ["Comment exporter les factures ?"],
  },
  {
    tells: () => ["#/termine", translate("Importieren (.ics)")],
    de: ["Wie importiere ich Termine?"],
    sq: ["Si t'i importoj terminet?"],
    fr: ["Comment importer des rendez-vous ?"],
  },
  {
    // Each list has its own way to the advisor.
    tells: () => ["#/anwesenheit", translate("Export")],
    de: [
      "Wie exportiere ich die Stunden für den Steuerberater?",
      "Stunden exportieren",
      "Wie schicke ich die Stunden an den Steuerberater?",
    ],
    sq: ["si me i eksportu oret", "si me i dergu oret te kontabilisti"],
    fr: [
      "comment exporter les heures pour le comptable",
      "comment envoyer les heures au comptable",
    ],
  },
  {
    tells: () => ["#/eingang", translate("CSV für Treuhänder / Steuerberater")],
    de: ["Wie exportiere ich die Eingangsrechnungen?"],
    sq: ["si t'i eksportoj faturat hyrëse"],
    fr: ["comment exporter les factures fournisseurs"],
  },
  {
    // A stamp that was forgotten is added later, while one that is wrong is corrected, as the next
    // case has it. Both are done on the same page, so only the name of the button shows which was
    // understood.
    tells: () => ["#/anwesenheit", translate("Stempel nachtragen")],
    de: [
      "Gestern vergessen zu stempeln, wie korrigiere ich das?",
      "wie trage ich einen stempel nach",
    ],
    sq: [],
    fr: ["j'ai oublié de pointer hier, comment je corrige"],
  },
  {
    tells: () => ["#/anwesenheit", translate("Stempel korrigieren")],
    de: ["Wie korrigiere ich einen Stempel?", "Stempelzeit ändern"],
    sq: [],
    fr: ["comment corriger un pointage"],
  },
  {
    tells: () => ["#/kunden", translate("Bearbeiten")],
    de: ["Wie ändere ich die Adresse von einem Kunden?", "kundendaten ändern"],
    sq: ["si me ndrru adresen e klientit"],
    fr: ["où modifier l'adresse d'un client", "comment modifier un client"],
  },
  {
    // There is no button for closing a site: it is told as a matter of editing it, starting from
    // the list.
    tells: () => ["#/baustellen", translate("Bearbeiten")],
    de: ["Wie schließe ich eine Baustelle ab?"],
    sq: ["si me mbyll nje kantier"],
    fr: ["comment clôturer un chantier"],
  },
  {
    // "Yesterday" doesn't ask for yesterday's hours here. The verb does the deciding: to enter or
    // correct them is a matter of how, and no sum is wanted.
    tells: () => [translate("Stunden der Mitarbeiter"), "#/mitarbeiter"],
    de: [
      "wo trag ich stunden ein",
      "stunden aufschreiben",
      "Wie korrigiere ich die Stunden von gestern?",
    ],
    sq: ["si mi shti oret e punes", "si mi shkru oret e punes", "si me i ndrru oret"],
    fr: ["comment corriger mes heures d'hier", "comment rentrer les heures", "modifier les heures"],
  },
  {
    tells: () => [translate("Mahnen"), "#/rechnungen"],
    de: ["eine Mahnung schreiben", "Wie verschicke ich eine Mahnung für eine Rechnung?"],
    sq: ["si me dergu nje kujtese per pagese", "ku muj me bo nje kujtese"],
    fr: ["envoyer un rappel", "comment je peux relancer un client"],
  },
  {
    // Nobody who asks where it is done wants one at once.
    tells: () => [translate("Neue Rechnung beginnen"), "#/neu/rechnung"],
    de: ["Wo schreibe ich eine Rechnung?"],
    sq: ["ku muj me bo nje fature"],
    fr: ["où faire une facture"],
  },
  {
    tells: () => [`"say":"${translate("Angebot in Rechnung umwandeln")}`, "#/angebote"],
    de: ["Wie mache ich ein Angebot zur Rechnung?"],
    sq: ["si e bej nje oferte ne fature"],
    fr: ["comment passer un devis en facture"],
  },
  {
    tells: () => ["#/baustellen", translate("Fotos")],
    de: ["Wie füge ich ein Foto zur Baustelle hinzu?", "kann ich ein foto zur baustelle hochladen"],
    sq: ["Si ta shtoj një foto te kantieri?"],
    fr: ["Comment ajouter une photo au chantier ?"],
  },
  {
    // The logo is reached again with other verbs and with "can I" instead of "where", and this
    // time only the path has to fit.
    tells: () => ["#/einstellungen/firma"],
    de: ["wie kann ich mein logo auf die rechnung machen", "Wie kommt das Logo aufs Angebot?"],
    sq: ["si ta vendos logon ne fature"],
    fr: ["Comment mettre mon logo sur la facture ?"],
  },
  {
    tells: () => ["#/einstellungen/benutzer"],
    de: ["wo seh ich wer welche rechte hat", "Wo finde ich die Rechte der Benutzer?"],
    sq: ["ku i shoh te drejtat e perdoruesve"],
    fr: ["Où voir les droits des utilisateurs ?"],
  },
  {
    // The question is for the number itself, but what is expected is the page on which it stands.
    tells: () => ["#/einstellungen/bank"],
    de: ["unsere iban", "Wie lautet unsere USt-IdNr?"],
    sq: ["ku e gjej IBAN-in tonë"],
    fr: ["Où est notre IBAN ?"],
  },
  {
    // With a name the answer leads to that employee's own page. His id is looked up by place in
    // the list, and the word for the wage has to be there, too.
    tells: ({ data }) => [`#/mitarbeiter/${data.employees[LUAN]?.id}`, translate("Lohn")],
    de: ["Wie ändere ich den Stundenlohn von Luan?"],
    sq: ["si ta ndryshoj pagen e Luanit"],
    fr: ["Comment changer le salaire de Luan ?"],
  },
  {
    tells: () => [translate("Rabatt gewähren")],
    de: ["Wie schreibe ich einen Rabatt in die Rechnung?"],
    sq: ["si te bej zbritje ne fature"],
    fr: ["Comment faire un rabais sur la facture ?"],
  },
  {
    // The German question calls them "people" and speaks of "the app" without its name, and has to
    // reach the same article as those that connect a phone.
    tells: () => [translate("Handy eines Mitarbeiters verbinden (Pelmor Team)")],
    de: ["Wie bekommen die Leute die App aufs Handy?"],
    sq: ["si ta vendos aplikacionin ne telefon"],
    fr: ["Comment installer l'application sur le téléphone ?"],
  },
  {
    // Nothing is entered here, nor sent.
    tells: () => [translate("Einsatzplan der Woche")],
    de: ["Trag für Luan morgen Urlaub ein"],
    sq: ["shëno pushim për Luanin nesër"],
    fr: ["Note un congé pour Luan demain"],
  },
  {
    // The passive and "one" have to do as well as "I", and so do forms of the verbs that are only
    // spoken.
    tells: () => [translate("Neue Rechnung beginnen"), "#/neu/rechnung"],
    de: ["wie legt man eine rechnung an"],
    sq: ["si e boj nje fature", "si bahet nje fature"],
    fr: ["comment je fais une facture", "comment on fait une facture"],
  },
  {
    tells: () => [translate("Neues Angebot beginnen"), "#/neu/angebot"],
    de: ["wie macht man ein angebot"],
    sq: ["si e boj nje oferte"],
    fr: ["comment fait-on un devis"],
  },
  {
    // An absence of somebody is no new employee.
    tells: () => [translate("Einsatzplan der Woche"), "#/anwesenheit"],
    de: ["abwesenheit für einen mitarbeiter anlegen wie", "wie meldet man einen arbeiter krank"],
    sq: ["si ta shtoj nje pushim per nje puntor", "si e qes nje puntor ne pushim"],
    fr: [
      "comment j'ajoute une absence pour un ouvrier",
      "comment ajouter une absence pour un ouvrier",
      "comment mettre un ouvrier en congé",
    ],
  },
  {
    // The hours have a PDF of their own. Printing them may not lead to the article on printing
    // documents, although the verb is the same as in the next case.
    tells: () => [translate("Stundennachweise (PDF)"), "#/mitarbeiter"],
    de: ["Wie drucke ich den Stundenzettel?", "Kann ich die Stunden als PDF ausdrucken?"],
    sq: ["si me i shtyp oret"],
    fr: ["comment imprimer la feuille d'heures"],
  },
  {
    tells: () => [`"say":"${translate("Dokumente drucken")}`],
    de: ["Dokument drucken"],
    sq: ["Printo dokumentin", "Si t'i printoj dokumentet?", "Printoji faturat"],
    fr: ["Imprimer le document"],
  },
  {
    // It hires nobody.
    tells: () => [`"say":"${translate("Arbeitsbericht mit Unterschrift")}`],
    de: ["Wie schreibe ich den Arbeitsbericht?"],
    sq: ["Si ta shkruaj raportin e punës?"],
    fr: ["Comment écrire le rapport de travail ?"],
  },
  {
    // Headings alone, and what looks like a name
    tells: () => ["#/einstellungen/bank"],
    de: ["Bankverbindung"],
    sq: ["Llogaria bankare"],
    fr: ["Coordonnées bancaires"],
  },
  {
    // Buttons whose words only another language has
    tells: () => ["#/einstellungen/firma"],
    de: ["Logo hochladen"],
    sq: ["Ngarko logon"],
    fr: ["Charger un logo"],
  },
  {
    // "Your" is part of the label on the screen, and the expected text has the colon that it ends
    // with.
    tells: () => [translate("Aus Ihrem Leistungskatalog:")],
    de: ["Ihr Katalog"],
    sq: ["Katalogu juaj"],
    fr: ["Votre catalogue"],
  },
  {
    // To open something is an order that is carried out, so the sentence has to begin by saying
    // that it was. The next case only asks where the page is and expects its name instead.
    tells: () => [`"say":"${translate("Geöffnet.")}`, "#/kunden"],
    de: ["Öffne die Kunden"],
    sq: ["Hapi klientët"],
    fr: ["Ouvre les clients"],
  },
  {
    tells: () => [translate("Kunden"), "#/kunden"],
    de: ["Wo ist die Seite Kunden?"],
    sq: ["Ku është faqja Klientët?"],
    fr: ["Où est la page Clients ?"],
  },
  {
    // What is made decides, not what it is for.
    tells: () => [`"say":"${translate("Mahnen")}`, "#/rechnungen"],
    de: ["Wie mache ich eine Erinnerung für die unbezahlte Rechnung?"],
    sq: ["si te bej nje kujtese per faturen e papaguar", "si te bej nje paralajmerim"],
    fr: ["comment faire un rappel pour une facture impayée"],
  },
]);

test.each(["de", "sq", "fr"] as const)(
  "an article that is offered below another one opens, in %s",
  (lang) => {
    // The language has to be set before any title is translated, since translate goes by the firm
    // that is open.
    open(lang);
    const titles = HELP.map(({ title }) => translate(title));
    // Asked as it stands, a title has to come back as the sentence of its own article. Comparing
    // whole lists shows at once which of the articles is taken for another.
    expect(titles.map((title) => ask(title)?.say)).toEqual(titles);
    // Answers from before a change of language keep theirs.
    const others = [sq, fr].map((texts) => HELP.map(({ title }) => texts.get(title) ?? title));
    // First come the German titles, then the Albanian and the French ones, with the German title
    // where a translation is absent. Whichever of them is asked, the answer is in the language
    // that is set now.
    for (const other of [HELP.map(({ title }) => title), ...others])
      expect(other.map((title) => ask(title)?.say)).toEqual(titles);
    const { chips } = ask(translate("Wie storniere ich eine Rechnung?")) ?? {};
    // Only suggestions that are titles of articles are counted, and there have to be two of them.
    // Others may stand among them without failing the test.
    expect(titles.filter((title) => chips?.includes(title))).toHaveLength(2);
  },
);

test.each(["de", "sq", "fr"] as const)(
  "the help page's own questions have its answers, in %s",
  (lang) => {
    open(lang);
    // Each entry begins with its question in German, and the rest of it isn't needed here.
    const questions = frequentQuestions().map(([question]) => translate(question));
    // The answer's sentence repeats the question word for word, which shows that it was found as
    // this very question and not as something similar.
    expect(questions.map(says)).toEqual(questions);
  },
);

test("below an article stand those with which the question shares words, small ones apart", () => {
  open("de");
  // "Plan" is enough for a suggestion, as it is part of the title's first word, though the
  // question is about something else.
  expect(ask("Wie lade ich einen Plan hoch?")?.chips).toEqual(["Einsatzplan der Woche"]);
  // An empty list is stricter than no suggestions: an answer without the field, or no answer at
  // all, would fail here.
  expect(ask("Wie lege ich eine Kategorie an?")?.chips).toEqual([]);
  expect(ask("verbinden")?.chips).toEqual([]);
  // "Faire" alone suggests no new invoice.
  open("fr");
  expect(ask("Comment faire une sauvegarde ?")?.chips).toEqual([]);
});

test("the rules of German books, and the export for them, are told to German firms alone", () => {
  // The answer is searched as text, so a path to the export is found wherever in it the link
  // stands.
  const leadsToExport = (question: string) => JSON.stringify(ask(question)).includes("/datev");
  open("de");
  expect(leadsToExport("Wo trage ich den Steuerberater ein?")).toBe(true);
  expect(ask("Wie storniere ich eine Rechnung?")?.text).toContain("GoBD");
  open("fr");
  // After the word for keeping records, no opening bracket may follow up to the end. The text
  // therefore has to end without a remark in brackets, such as one on the German rules.
  expect(ask("comment faire un avoir")?.text).toMatch(/archive[^(]*$/);
  expect(leadsToExport("Où changer la fiduciaire ?")).toBe(false);
  // Even when the export is asked for by name, a French firm isn't told of it.
  expect(says("Où est l'export DATEV ?")).not.toContain(translate("DATEV-Export"));
  // The French firm is still open at this point, so the German one has to be opened again for the
  // last two questions.
  open("de");
  expect(says("Wo ist der DATEV-Export?")).toContain("Rechnungen → DATEV-Export");
  expect(says("Export für den Steuerberater")).toContain("CSV für Steuerberater");
});

test("only the desktop program has a folder of documents", () => {
  const questions = {
    de: "Wo finde ich den Dokumentenordner?",
    sq: "Ku e gjej dosjen e dokumenteve?",
    fr: "Où trouver le dossier des documents ?",
  };
  for (const lang of ["de", "sq", "fr"] as const) {
    open(lang);
    // A window without kxNative stands for the browser. There the folder isn't merely left out of
    // an answer: the question counts as not understood.
    vi.stubGlobal("window", {});
    expect(says(questions[lang])).toBe(translate(UNKNOWN));
    // An empty object will do, so what counts is that kxNative is there and not what it can do.
    vi.stubGlobal("window", { kxNative: {} });
    expect(says(questions[lang])).toContain(translate("Dokumentenordner"));
  }
  vi.unstubAllGlobals();
});

test("who asks how something is done gets its article", () => {
  open("de");
  // The questions include one with a spelling mistake and one in Albanian, although the program is
  // set to German. The titles that come back are German all the same.
  const titles = [
    ["Wie schreibe ich eine Rechnung?", "Neue Rechnung beginnen"],
    ["wie lege ich eine neue rechnung an", "Neue Rechnung beginnen"],
    ["Si ta bëj një faturë?", "Neue Rechnung beginnen"],
    ["Wie verschicke ich eine Rechnung?", "Dokumente per E-Mail senden"],
    ["Wie funktioniert die Nachkalkulation?", "Nachkalkulation einer Baustelle"],
    ["Wie plane ich die Woche?", "Einsatzplan der Woche"],
    ["wie stornire ich eine rechnung", "Rechnung stornieren"],
    ["Wie lege ich eine neue Baustelle an?", "Kunde, Baustelle oder Termin anlegen"],
    ["Was kannst du?", "Was kann Ruvo?"],
  ] as const;
  // The whole sentence has to be the title, with nothing before or after it. Comparing the lists
  // at once shows all the mismatches together.
  expect(titles.map(([question]) => says(question))).toEqual(titles.map(([, title]) => title));
});

test("a field of the screens is nobody's name, unless people are called so, too", () => {
  open("de");
  // The text is compared without translating it, because the German texts are the ones that
  // translate starts from.
  expect(says("Zeig mir die Stammdaten")).toBe(UNKNOWN);
  // The order to open somebody is taken as a search for a person. Not finding one has to be said,
  // with the name, instead of the question being called unknown.
  expect(says("Öffne Klein")).toContain("„Klein“ finde ich nicht");
});

test("who speaks of the program's words, but of his firm, gets the firm's data", () => {
  open("de");
  // Each of these shares words with a question about the program. "Who can see the prices?" is
  // about roles, while "who can't pay his invoices?" is about customers, and what something costs
  // "us" is an expense and no price of the program.
  for (const [question, part] of [
    ["Ruvo, welche Rechnungen sind offen?", "offene Rechnungen"],
    ["Wer kann seine Rechnungen nicht zahlen?", "offene Rechnungen"],
    ["Was kostet uns das Internet?", "Rheinfunk"],
    ["Welche Kunden muss ich anrufen?", "wartet"],
    ["Wo arbeitet die andere Firma?", "eingeplant"],
  ] as const)
    expect(says(question)).toContain(part);
});

test("whether Ruvo needs the internet is told by its own article", () => {
  open("de");
  // The word for internet also leads to the article on where the data are kept, so naming the
  // assistant has to outweigh it.
  expect(says("Geht Ruvo ohne Internet?")).toBe("Was kann Ruvo?");
  open("fr");
  expect(says("Que sait faire Ruvo ?")).toBe(translate("Was kann Ruvo?"));
});

test("the name of a button does what the button does, for whom it is there", () => {
  open("de");
  // The first text of each row is what the answer has to begin, and the rest are ways to say it.
  // They come in three languages while the program is set to German, and the result is the German
  // name each time.
  for (const [begins, ...names] of [
    ["Neuer Termin", "Neuer Termin", "Nouveau rendez-vous", "Takim i ri", "Neuen Termin eintragen"],
    ["Neuer Kunde", "Neuer Kunde", "Nouveau client", "Klient i ri", "einen neuen Kunden"],
    [
      "Neue Rechnung",
      "Öffne eine neue Rechnung",
      "Ouvre une nouvelle facture",
      "Hap një faturë të re",
    ],
    ["Neue Baustelle", "Neue Baustelle", "Nouveau chantier", "Kantier i ri"],
    ["Neues Angebot", "Neues Angebot", "Nouveau devis", "Ofertë e re"],
  ])
    expect(names.map((name) => ask(name)?.begins)).toEqual(names.map(() => begins));
  // A word that can't be used doesn't stop the button. It is named first, and the form is opened
  // without the day.
  expect(ask("Neuer Termin morgen")).toMatchObject({
    say: "Nicht berücksichtigt: „morgen“. Geöffnet.",
    begins: "Neuer Termin",
  });
  // Small differences change the meaning: the plural asks for a list, the question mark asks
  // something, and the last one tells of a customer who hasn't paid. None of them may open an
  // empty form.
  for (const other of ["Neue Kunden", "Neuer Termin?", "Neuer Kunde hat nicht bezahlt"])
    expect(ask(other)?.begins, other).toBeUndefined();
  // For a new employee the way to the button is told in words.
  expect(says("Neuer Mitarbeiter")).toContain("Mitarbeiter → Neuer Mitarbeiter");
  // The second argument opens the firm in another role. The same words that began an offer above
  // may begin nothing now.
  open("de", "bauleiter");
  expect(ask("Neues Angebot")?.begins).toBeUndefined();
});

test("each question about the program itself has its answer", () => {
  open("de");
  // Each question stands with one part of its answer, a title, a button or a path. They are kept
  // in German apart from a few in French, which the German program has to understand, too.
  const answers = {
    "Was ist Pelmor Team?": "Handy eines Mitarbeiters verbinden",
    "Kann ich alles auf einen USB-Stick sichern?": "Daten sichern",
    "Mes données ont disparu": "#/hilfe",
    "Was bedeutet § 35a?": "§ 35a",
    "C'est quoi un acompte ?": "Anzahlung oder Abschlag abrechnen",
    "Warum kann ich die Rechnung nicht löschen?": "Warum kann ich eine Rechnung nicht löschen?",
    "Wie werden die Kilometer berechnet?": "Wie werden die Kilometer berechnet?",
    "Wie lange gilt ein Angebot?": "#/einstellungen/dokumente",
    "Was ist der KI-Assistent?": "#/einstellungen/assistent",
    "E-Mail-Versand": "#/einstellungen/email",
    "Wo ist Bank & Steuer": "#/einstellungen/bank",
    "Wo ist der Arbeitsbericht von gestern?": "AB-2026",
    "Zeig mir die Baustellen auf der Karte": "#/karte",
    "Comment importer un relevé bancaire ?": "Bankdatei einlesen",
    "Wen kann ich anrufen, wenn etwas nicht geht?": "#/hilfe",
    Anleitung: "#/hilfe",
    "Wo ist der Katalog?": "Aus Ihrem Leistungskatalog",
    "Warum gehen meine Mails nicht raus?": "Dokumente per E-Mail senden",
    "Wie ändere ich den Text unter der Rechnung?": "#/einstellungen/texte",
    "Was steht in der Fusszeile der Rechnung?": "#/einstellungen/bank",
    "Wie kommen die Termine in den Google Kalender?": "Exportieren (.ics)",
    "Wo trage ich Feiertage ein?": "Feiertage eintragen",
    "Wo stelle ich die Arbeitszeit ein?": "Sollstunden pro Tag",
    "Der Kunde hat nur die Hälfte bezahlt, was mache ich?": "Zahlung erfassen",
    "Ein Mitarbeiter hat gekündigt, was muss ich machen?": "Stammdaten bearbeiten",
    "Wie ändere ich die Reihenfolge im Angebot?": "Nach oben",
    "Wie mache ich eine neue Seite im Angebot?": "Seitenumbruch",
    "Wo sehe ich die Referenzen?": "#/referenzen",
    "Was ist ein Regiebericht?": "Arbeitsbericht mit Unterschrift",
    "Wo melde ich einen Mitarbeiter bei der Krankenkasse an?": "#/versicherungen",
    "Wie mache ich eine Auftragsbestätigung?": "Auftragsbestätigung (PDF)",
    "Wie berechne ich die Anfahrt?": "#/kosten",
    "Wie gebe ich Werkzeug aus?": "#/ausruestung",
    "Was bedeutet überfällig?": "Mahnen",
    "Comment me déconnecter ?": "Unten in der Seitenleiste",
    Abmelden: "Unten in der Seitenleiste",
  };
  // The suggestions are emptied before the search, so that a title offered only below another
  // article doesn't pass for the answer. Spreading a result that is undefined adds nothing, so a
  // question without an answer ends up among the missed ones and doesn't stop the test.
  const missed = Object.entries(answers).filter(
    ([question, part]) => !JSON.stringify({ ...ask(question), chips: [] }).includes(part),
  );
  // Expecting an empty list makes a failure show all the missed questions with their parts, not
  // just the first.
  expect(missed).toEqual([]);
});
