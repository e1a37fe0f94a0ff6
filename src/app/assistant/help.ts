// Short articles on how the program does things, and the search in them.

import { type Concept, conceptsIn, has, hasAny } from "../../core/assistant/questions/concepts.ts";
import { FILLERS } from "../../core/assistant/questions/fillers.ts";
import { isUsual, METRE } from "../../core/assistant/questions/leftOut.ts";
import { period } from "../../core/assistant/questions/period/period.ts";
import { isNear } from "../../core/assistant/questions/spelling.ts";
import { content, STOP } from "../../core/assistant/words/content.ts";
import {
  matchesAny,
  norm,
  readings,
  stems,
  unlikeTermin,
  words,
} from "../../core/assistant/words/text.ts";
import * as i18n from "../../core/base/i18n.ts";
import * as region from "../../core/base/region.ts";
import { type TextKey, t } from "../base/i18n.ts";
import type { Answer, Way } from "./answer.ts";
import { mayDraft } from "./message/work.ts";

interface Article {
  title: TextKey;
  text: TextKey;
  /** Absent where the answer has no screen of its own. */
  href?: string;
  /** Words of the three languages by which it is found, beside its title. */
  words: readonly string[];
}

export const FROM_MESSAGE = "Angebot aus einer Kundennachricht";
export const NEW_INVOICE = "Neue Rechnung beginnen";
export const NEW_OFFER = "Neues Angebot beginnen";
export const CONVERT = "Angebot in Rechnung umwandeln";
export const WEEK_PLAN = "Einsatzplan der Woche";
export const NEW_RECORD = "Kunde, Baustelle oder Termin anlegen";
export const E_INVOICE = "E-Rechnung";
export const IN_PARTS = "Anzahlung oder Abschlag abrechnen";

/** As it is called, also in the settings. */
export const E_INVOICES = stems(`
  e rechnung, erechnung, elektronische rechnung, xrechnung, zugferd, factur x, facture electronique,
  factures electronique, e facture, nje e fatur, eshte e fatur, osht e fatur, efatur, fatura elektronik,
  faturen elektronik, fature elektronik, faturat elektronik`);

/** Words that are written the same everywhere have one entry. */
export const HELP: readonly Article[] = [
  {
    title: "Rechnung stornieren",
    text: "Eine ausgestellte Rechnung wird nie gelöscht. Wählen Sie in der Rechnung „⋮ → Stornieren“: Es entsteht eine Stornorechnung mit eigener Nummer, und die alte Rechnung bleibt im Archiv (GoBD).",
    href: "#/rechnungen",
    words: stems(`
      storno, stornorechnung, stornieren, stornim, anulo, anulu, anulim, annuler, annulation, loschen, fshij, supprimer, gutschrift,
      avoir, krediti, credit, korrigieren, corriger, andern, modifier, ndryshoj, ndryshu, fatur, rechnung, facture`),
  },
  {
    title: "Angebot online zur Annahme senden",
    text: "Speichern Sie das Angebot und wählen Sie „⋮ → Online zur Annahme senden“. Ihr Kunde öffnet den Link, unterschreibt und nimmt an; seine Antwort steht von selbst im Angebot. Dafür brauchen Sie ein Konto der Pelmor Cloud.",
    href: "#/angebote",
    words: stems(`
      online, ligne, unterschreib, signe, signer, nenshkruaj, link, annahme, unterschrift, nenshkrim, pranim, signature,
      accepter, lien`),
  },
  {
    title: "Dokumente per E-Mail senden",
    text: "Tragen Sie in den Einstellungen unter „E-Mail-Versand“ das Postfach Ihrer Firma ein, bei manchen Anbietern mit einem App-Passwort. Danach senden Sie jedes Dokument direkt von seiner Seite, das PDF hängt schon daran.",
    href: "#/einstellungen/email",
    words: stems(`
      email, mail, dergo, dergoj, dergu, dergim, sende, senden, schick, schicken, verschick, envoyer, gmail, smtp,
      postfach, rechnung, facture`),
  },
  {
    title: CONVERT,
    text: "Ihr Kunde hat zugesagt? Wählen Sie unter „Angebote“ am Ende der Zeile „⋮ → In Rechnung umwandeln“. Alle Positionen werden übernommen.",
    href: "#/angebote",
    words: stems(`
      umwandeln, wandle, wandeln, transformer, konverto, konvertu, kthe, fature, rechnung, angebot, convertir, facture`),
  },
  {
    title: "Zahlung erfassen",
    text: "Ist das Geld da, klicken Sie in der Rechnung auf „Als bezahlt markieren“. Kam nur ein Teil, erfassen Sie den Betrag als Teilzahlung.",
    href: "#/rechnungen",
    words: stems(
      `
      zahlung, bezahlt, buche, buchen, pagese, pagesa, paguar, paiement, paye, teilbetrag,
      eingegangen, enregistrer, regjistro, regjistroj`,
    ),
  },
  {
    title: "Mahnen",
    text: "Überfällige Rechnungen sind rot markiert. „Zahlungserinnerung / Mahnung“ in der Rechnung schreibt den Brief für Sie.",
    href: "#/rechnungen",
    words: stems(
      "mahnung, mahnen, zahlungserinnerung, erinnerung, kujtese, vertejtje, verejtje, vonese, rappel, relance, uberfallig",
    ),
  },
  {
    title: "Handy eines Mitarbeiters verbinden (Pelmor Team)",
    text: "Öffnen Sie den Mitarbeiter und auf seiner Seite „Handy“, dann erstellen Sie eine Einladung. Er scannt den QR-Code mit seinem Handy; die Einladung gilt 7 Tage und nur einmal. Dafür brauchen Sie ein Konto der Pelmor Cloud.",
    href: "#/mitarbeiter",
    words: stems(`
      handy, telefon, celular, team, einladung, ftese, lidh, connecter, relier, jumeler, associer, appairer, portable,
      telephone, koppeln, kopple`),
  },
  {
    title: WEEK_PLAN,
    text: "Unter „Anwesenheit“ geben Sie im Einsatzplan jedem für jeden Tag eine Baustelle, die Firma, Urlaub oder krank. Der Montag lässt sich für die ganze Woche übernehmen, und auch die Vorwoche.",
    href: "#/anwesenheit",
    words: stems(`
      einsatzplan, urlaub, ferien, krank, krankmeldung, abwesenheit, abwesend, absent, conge, maladie, malade,
      absence, pushim, semure, mungese, plan, javor, java, jave, kush, planning, semaine, affectation, intervention`),
  },
  {
    title: "Stempelzeiten und Stunden",
    text: "Ihre Leute stempeln auf dem Handy in „Pelmor Team“: Beginn, Baustelle, Pause, Feierabend. Unter „Anwesenheit“ sehen Sie, wer wo ist. Nach Feierabend kommen die Zeiten von selbst in die Stunden.",
    href: "#/anwesenheit",
    words: stems(`
      stempel, stempeln, gestempelt, eingestempelt, anwesenheit, prezenc, orari, pointage, presence, feierabend`),
  },
  {
    title: "Fahrzeuge mit QR-Code",
    text: "Unter „Fuhrpark“ drucken Sie für jedes Fahrzeug ein QR-Etikett. Mit „Pelmor Team“ scannt es der Mitarbeiter, wenn er das Fahrzeug nimmt und zurückbringt, und meldet Schäden mit Foto.",
    href: "#/fuhrpark",
    words: stems(`
      kodi, kodin, fahrzeug, fuhrpark, parku, parc, automjet, makin, kamion, etikett, etiquett, vehicule, camion, schaden`),
  },
  {
    title: "Daten sichern",
    text: "Speichern Sie unter „Einstellungen → Datensicherung“ eine Sicherung auf einen USB-Stick, oder wählen Sie einen Ordner für automatische Sicherungen. Mit einem Konto der Pelmor Cloud gibt es zusätzlich eine verschlüsselte Kopie.",
    href: "#/einstellungen/sicherung",
    words: stems("sicherung, sichern, backup, kopje, ruaj, sauvegarde, daten, dhena, donnees"),
  },
  {
    title: "Benutzer und Rollen",
    text: "Unter „Einstellungen → Benutzer & Sicherheit“ fügt der Administrator Benutzer hinzu: Büro, Bauleiter (ohne Preise) oder Buchhaltung (nur lesen). Jeder meldet sich mit eigenem Namen und Passwort an.",
    href: "#/einstellungen/benutzer",
    words: stems(`
      benutzer, rolle, rechte, berechtigung, zugriff, droits, autorisation, acces, drejtat, qasje, perdorues,
      bauleiter, buchhaltung, kontabilist, kontabilitet, utilisateur, role, comptable, comptabilite, passwort,
      fjalekalim`),
  },
  {
    title: "Dokumente auf Französisch",
    text: "Wählen Sie die Sprache der Dokumente beim Kunden oder in den Einstellungen für die ganze Firma. Angebote und Rechnungen entstehen dann auf Französisch, auch die Positionen aus dem Katalog.",
    href: "#/kunden",
    words: stems("sprache, gjuh, frengjisht, franzosisch, francais, langue"),
  },
  {
    title: "Angebot aus einer Kategorie",
    text: "Kategorien bewahren die Positionen eines Musterangebots auf. Im Angebot fügen Sie sie mit „Aus Kategorie“ ein, und ein neues Angebot der Kategorie beginnt schon damit.",
    href: "#/angebote",
    words: stems(
      "kategorie, kategori, vorlage, muster, shabllon, shembull, model, categorie, modele, exemple",
    ),
  },
  {
    title: "Aufmaß aus einem Plan",
    text: "Laden Sie bei der Baustelle einen Plan als PDF oder Bild hoch, messen Sie darin Längen und Flächen und übernehmen Sie das Aufmaß in ein neues Angebot. PDFs aus CAD-Programmen bringen Maßstab und Raumflächen von selbst mit.",
    href: "#/baustellen",
    words: stems(`
      plan, plane, aufmass, matje, matja, messen, messung, flache, siperfaq, metrage, mesure, surface`),
  },
  {
    title: "Nachkalkulation einer Baustelle",
    text: "Die Nachkalkulation der Baustelle stellt Stunden, Material und Fahrten dem Angebot gegenüber. Den Gewinn zeigt sie erst, wenn abgerechnet ist; bis dahin sehen Sie das restliche Budget.",
    href: "#/baustellen",
    words: stems(`
      nachkalkulation, nachkalkulieren, kalkulation, fitim, humbje, buxhet, gewinn, verlust, budget, marge, rentabilite, rentabilitat,
      calcul, kalkulim`),
  },
  {
    title: "Arbeitsbericht mit Unterschrift",
    text: "Halten Sie Stunden und Material des Tages in einem Arbeitsbericht fest. Der Kunde unterschreibt auf dem Bildschirm, und ein Klick macht daraus die Rechnung.",
    href: "#/berichte",
    words: stems(`
      arbeitsbericht, bericht, raport, regiebericht, unterschrift, unterschreiben, nenshkrim, rapport, signature`),
  },
  {
    title: FROM_MESSAGE,
    text: "Wählen Sie im Menü „Neu“ den Eintrag „Aus Nachricht“ und fügen Sie den Text aus WhatsApp oder einer E-Mail ein. Ruvo findet Mengen und passende Leistungen und legt einen Entwurf an, den Sie vor dem Senden prüfen.",
    words: stems(`
      nachricht, kundennachricht, mesazh, whatsapp, text, message, entwurf, draft, brouillon, kunde,
      schreibt`),
  },
  {
    title: "Was kann Ruvo?",
    text: "Ruvo beantwortet Fragen zu Ihren Rechnungen, Angeboten, Baustellen, Stunden, Fristen und Terminen, erklärt das Programm und macht aus Kundennachrichten Entwürfe. Alles bleibt auf diesem Computer, ohne Internet und ohne KI.",
    words: stems("ruvo, kann, ndihm, cfare, peux, assistent, asistent, hilfe, aide, fragen"),
  },
  {
    title: NEW_INVOICE,
    text: "Wählen Sie im Menü „Neu“ den Eintrag „Neue Rechnung“. Gibt es schon ein Angebot, wählen Sie unter „Angebote“ am Ende seiner Zeile „⋮ → In Rechnung umwandeln“, ohne etwas abzuschreiben.",
    href: "#/neu/rechnung",
    words: stems(`
      fature, rechnung, facture, mache, machen, lege, anlegen, erstell, schreib, stelle, stellen, ausstell, faire,
      creer, ecrire, krijo, shkruaj`),
  },
  {
    title: NEW_OFFER,
    text: "Wählen Sie im Menü „Neu“ den Eintrag „Neues Angebot“. Hat der Kunde geschrieben, was er braucht, macht „Aus Nachricht“ daraus einen Entwurf.",
    href: "#/neu/angebot",
    words: stems(`
      oferte, angebot, offerte, offre, devis, mache, machen, lege, anlegen, erstell, schreib, faire, creer, ecrire,
      krijo, shkruaj`),
  },
  {
    title: IN_PARTS,
    text: "Öffnen Sie das Angebot und wählen Sie „Angebot abrechnen …“, dann „Anzahlungs- / Abschlagsrechnung“ mit Prozentsatz oder Betrag. Später steht dort auch „Schlussrechnung“: Sie zieht ab, was schon verlangt ist.",
    href: "#/angebote",
    words: stems(`
      finale, definitive, anzahlung, anzahlungsrechnung, abschlag, abschlagsrechnung, schlussrechnung, teilrechnung,
      akonto, akontorechnung, acompte, situation, paradhenie, parapagim, pjesshme, perfundimtare`),
  },
  {
    title: "Dokumente drucken",
    text: "Öffnen Sie das Dokument und klicken Sie auf „Drucken“, oder drücken Sie Strg + P. „PDF“ speichert es stattdessen als Datei.",
    href: "#/rechnungen",
    words: stems(`
      drucke, drucken, druckt, ausdrucken, ausdruck, imprime, imprimer, impression, printo, printoj, printu, shtyp,
      shtypi, rechnung, facture, fature, angebot, devis, offre, oferte`),
  },
  {
    title: "Rabatt gewähren",
    text: "Im Angebot und in der Rechnung steht bei jeder Position „Rabatt %“, und unter den Positionen „Rabatt auf Gesamtbetrag“.",
    href: "#/angebote",
    words: stems(`
      rabatt, nachlass, rabais, remise, reduction, zbritje, zbritjen, rechnung, facture, fature, angebot, devis, oferte`),
  },
  {
    title: "Stunden der Mitarbeiter",
    text: "Unter „Mitarbeiter → Zeiterfassung“ stehen die Stunden des Monats: eine Zeile für jeden, ein Feld für jeden Tag. Dort tragen Sie sie ein und ändern sie.",
    href: "#/mitarbeiter",
    words: stems("zeiterfassung, arbeitszeit, arbeitsstunden, stundenzettel"),
  },
  {
    title: "Mitarbeiter anlegen",
    text: "Wählen Sie unter „Mitarbeiter“ oben rechts „Neuer Mitarbeiter“ und tragen Sie Name, Eintritt und Lohn ein. Danach steht er im Einsatzplan und in den Stunden.",
    href: "#/mitarbeiter",
    words: stems(`
      mitarbeiter, angestellt, lehrling, anlegen, lege, hinzu, shto, shtu, ajouter, einstellen, krijo, creer, punetor,
      puntor, punonjes, punesoj, punesu, employe, collaborateur, salarie, ouvrier, apprenti, embauch`),
  },
  {
    title: NEW_RECORD,
    text: "Wählen Sie im Menü „Neu“, was Sie anlegen möchten: eine Baustelle, einen Kunden, einen Termin, einen Arbeitsbericht, einen Kontakt oder eine Leistung.",
    words: stems(`
      kunden, klient, client, baustelle, kantier, punisht, chantier, termin, takim, rendez, kontakt, contact,
      leistung, sherbim, prestation, lege, anlegen, einrichten, hinzu, shto, shtu, krijo, creer, ajouter, enregistrer, regjistro,
      regjistroj`),
  },
  {
    title: E_INVOICE,
    text: "Eine E-Rechnung ist eine Datei, die der Computer des Empfängers selbst liest. Behörden und viele Firmen verlangen sie, Privatkunden brauchen nur das PDF. In der Rechnung finden Sie sie hinter dem Pfeil neben „PDF“.",
    href: "#/rechnungen",
    words: stems("xrechnung, zugferd, electronique, elektronike, elektronisch"),
  },
];

/** Whether an article is found by this very word, not only by its beginning: "Linke" is no "Link". */
export const isExplained = (word: string) => HELP.some((one) => one.words.includes(norm(word)));

/** Whether an article is called by it. */
export const isTitled = (word: string) =>
  HELP.some(({ title }) => words(t(title as never)).includes(norm(word)));

const isLong = (word: string) => word.length > 3;

/** "Storniere" and "stornieren", "Nachricht" and "Kundennachricht"; neither "lien" in "client" nor "tung" in "Buchhaltung". "Ouvrir" is no misspelt "ouvrier", "Anzahl" no "Anzahlung", the French "date" no "Daten" and "page" no "pagesë", "Elektro" nothing electronic, "Kredit" no "notë krediti", a "raport i punës" hires nobody, and a "Wand" isn't "umwandeln". */
function fits(a: string, b: string): boolean {
  if (WHOLE.has(a) || WHOLE.has(b)) return a === b;
  const [short, long] = a.length < b.length ? [a, b] : [b, a];
  if (!isLong(short)) return a === b;
  return (
    long.startsWith(short) ||
    (short.length > 4 && long.endsWith(short) && !APART.test(long)) ||
    (short.length > 5 && a[0] === b[0] && isNear(a, b) && isMeant(a, b))
  );
}

/** A word that people use is misspelt for none that means something else. */
function isMeant(word: string, other: string): boolean {
  const known = conceptsIn(other);
  return !isUsual(word) || [...conceptsIn(word)].some((concept) => known.has(concept));
}

const WHOLE = new Set(["anzahl", "date", "elektro", "kredit", "page", "punes", "wand"]);
/** "Gewährleistung" is no "Leistung", who looks for "Stammdaten" makes no backup, and who signs writes no message, and who puts up a fence no invoice. */
const APART = /^(?:gewahr|stamm|unterschr|aufstell)/;

/** Words that half of the articles have, and "diese Woche", which asks for no plan of the week. */
const PAPERS = ["invoice", "offer"] as const satisfies Concept[];
const GENERAL = [...PAPERS, "customer", "site"] as const satisfies Concept[];
const isGeneral = (word: string) =>
  period(word) !== null ||
  /^do[ck]ument/.test(word) ||
  (hasAny(word, ...GENERAL) && !isOwnPaper(word));
/** "Stornorechnung", "Kundennachricht" */
export const isOwnPaper = (word: string) =>
  /.{3}(?:rechnung|nachricht)$/.test(word) && isExplained(word);
const STAFF =
  /^(?:team|comptab|buchhalt|kontabil|mitarbeiter|punon|punetor|employe|(?:arbeit|travail|punes?)$)/;

/** What is done to anything in the program: it chooses no article by itself. */
const ANY_TASK = stems(`
  einricht, install, instal, =lege, hinzu, shto, shtu, ajout, ander, modif, ndrysh`);
const isAnyTask = (word: string) => has(word, "create") || matchesAny([` ${word}`], ANY_TASK);
/** A mailbox is connected too, but who names nothing means a phone. */
const isConnected = (word: string) => matchesAny([` ${word}`], CONNECT);
const CONNECT = stems("verbind, connect, lidh");

/** "Einer" and "möchte" tell nothing of what is asked. */
const isFiller = (word: string) =>
  STOP.has(word) || has(word, "explain") || matchesAny([` ${word}`], FILLERS);

/** One word of content that fits. */
export const ONE = 0.9;

/** "Machen" tells less than what is made, "senden" and "drucken" a little less than what is sent, "Abschlagsrechnung" more than "Rechnung". */
function weightOf(word: string, known: readonly string[] = []): number {
  if (isOwnPaper(word) && known.includes(word)) return 2;
  if (hasAny(word, "send", "print")) return ONE;
  const isVerb = isAnyTask(word) || isConnected(word) || has(word, "change");
  return word === "faire" || isVerb ? 0.5 : 1;
}

/** Answers with the very article whose title is asked: it was offered below another one. */
export const CHOSEN = Number.POSITIVE_INFINITY;

/** All articles that share a word with the question, the best first. Where it is loose, all words count alike. */
function articlesFor(question: string, isLoose = false) {
  const said = content(
    unlikeTermin(question)
      .replace(/mot de passe/i, "passwort")
      .replace(METRE, "aufmass"),
  );
  // No word may be missed where nothing else is known: "Est-ce que Ott a payé ?"
  const counts = (word: string) => isLoose || isLong(word);
  const asked = [...new Set(said)].filter((word) => counts(word) && !/^neue[rs]$/.test(word));
  const general = new Set(
    asked.filter((word) => !isLoose && (isGeneral(word) || STAFF.test(word))),
  );
  const telling = asked.filter((word) => !isFiller(word));
  return HELP.map((article) => {
    const title = [...words(t(article.title as never)), ...words(article.title)];
    const known = [...article.words, ...title.filter((word) => !isFiller(word))].filter(counts);
    const hits = asked.filter((word) => known.some((other) => fits(word, other)));
    const isChosen = !hits.every(
      (word) =>
        isAnyTask(word) ||
        (!isLoose && isConnected(word)) ||
        (isFiller(word) && !article.words.includes(word)),
    );
    const weight = hits.reduce((sum, word) => sum + (isLoose ? 1 : weightOf(word, known)), 0);
    const fit = isChosen ? weight : 0;
    const exact = hits.filter((word) => known.includes(word)).length;
    const missed = asked.filter(
      (word) =>
        !hits.includes(word) &&
        !general.has(word) &&
        !isFiller(word) &&
        (isLoose || weightOf(word) === 1),
    );
    const tells = hits.filter((word) => !general.has(word) && weightOf(word, known) >= 1).length;
    const isVerb = hits.every((word) => weightOf(word) < ONE);
    const found = { article, exact, missed, fit, tells, isVerb };
    if (t(article.title as never) === question) return { ...found, score: CHOSEN };
    // "Neue Rechnung beginnen", but "Kunden anlegen" asks for no offer out of his message.
    const isBegun = article.title === NEW_INVOICE || article.title === NEW_OFFER;
    const isMade =
      isBegun && has(question, "create") && hits.some((word) => hasAny(word, ...PAPERS));
    const isAny = !hits.every((word) => general.has(word)) || isMade;
    // What only shares "Rechnung" is no answer, but may be the next question.
    return { ...found, score: isAny ? fit : 0 };
  })
    .filter(({ fit, score }) => fit > 0 || score === CHOSEN)
    .sort((a, b) => b.score - a.score || b.fit - a.fit || b.exact - a.exact)
    .map((found) => ({ ...found, isGuess: found.score <= 1 && telling.length > 2 }));
}

/** The article that shares most words with the question, at least so many. One word among many would be a guess, and where it is strict, any word that the article lacks. */
export function helpAnswer(question: string, least: number, isStrict = false): Answer | null {
  const [best] = articlesFor(question);
  if (!best || best.score < least) return null;
  if ((isStrict || best.isGuess) && best.missed.length > 0) return null;
  return told(best.article, question);
}

/** Where nothing else knows an answer: the article that has all words of the question, as in "Wie lösche ich etwas?", or else, of a task, most of those that tell its subject. */
export function looseHelp(question: string, isTask: boolean): Answer | null {
  const [whole] = articlesFor(question, true);
  if (whole?.missed.length === 0) return told(whole.article, question);
  const [best] = isTask ? articlesFor(question) : [];
  const isMeant = best && best.tells > 0 && best.tells >= best.missed.length;
  return isMeant ? told(best.article, question) : null;
}

function told({ title, text, href }: Article, question: string): Answer {
  return {
    say: t(title as never),
    text: inOwnCountry(t(text as never)),
    more: wayOf(title, title === NEW_RECORD ? beganAt(question) : href),
  };
}

const SUGGESTED = 2;

/** An article comes with the next ones that share words with the question, however it was found. */
export function withOthers(question: string, answer: Answer): Answer {
  const isIt = ({ title }: Article) => answer.say.endsWith(t(title as never));
  if (!answer.text || !HELP.some(isIt)) return answer;
  // What shares the subject goes first, and nothing but a verb suggests no article.
  const found = [...articlesFor(question), ...articlesFor(question, true)]
    .filter(({ isVerb }) => !isVerb)
    .sort((a, b) => Number(b.tells > 0) - Number(a.tells > 0));
  const others = [...new Set(found.map(({ article }) => article))].filter((one) => !isIt(one));
  const chips = others.slice(0, SUGGESTED).map(({ title }) => t(title as never));
  return { ...answer, chips };
}

/** The title that is typed, as it is written: "mahnen", "Neue Rechnug beginnen". Answers from before a change of language still offer their articles by the titles of then. */
export function asTitled(text: string): string {
  const said = words(text);
  const isAsked = ({ title }: Article) =>
    [title, i18n.sq.get(title), i18n.fr.get(title)].some(
      (one) => text === one || (!OF_DATA.has(title) && isTyped(said, words(one))),
    );
  const article = HELP.find(isAsked);
  return article ? t(article.title as never) : text;
}

/** The firm has them, too: whoever types them asks for its own. */
const OF_DATA: ReadonlySet<TextKey> = new Set<TextKey>([WEEK_PLAN, "Stunden der Mitarbeiter"]);

export const isTyped = (said: readonly string[], title: readonly string[]) =>
  said.length === title.length &&
  said.every((word, at) => {
    const meant = title[at] ?? "";
    return word === meant || (isLong(word) && !isUsual(word) && isNear(word, meant));
  });

/** The rules of German books are no others' business. */
const inOwnCountry = (text: string) =>
  region.code() === "DE" ? text : text.replace(/\s\(GoBD\)/, "");

/** What the invoices of some countries don't have is explained to nobody there. */
export const asksForEInvoice = (text: string) =>
  region.has("einvoice") && matchesAny(readings(text), E_INVOICES);

/** Where the menu "Neu" begins each of them. */
const BEGINNINGS = [
  ["#/kunden?neu=1", "kunde, kunden, klient, client"],
  ["#/baustellen", "baustell, kantier, punisht, chantier"],
  ["#/termine", "termin, takim, rendez vous, =rdv"],
  ["#/berichte", "arbeitsbericht, rapport, raport"],
  ["#/adressbuch", "kontakt, contact"],
  ["#/leistungen", "leistung, sherbim, prestation"],
].map(([href, named = ""]) => ({ href, named: stems(named) }));

/** The screen of what is to be added, if only that is named. */
function beganAt(question: string): string | undefined {
  const read = readings(question);
  const [only, ...others] = BEGINNINGS.filter(({ named }) => matchesAny(read, named));
  return others.length === 0 ? only?.href : undefined;
}

function wayOf(title: TextKey, href: string | undefined): Way | undefined {
  if (title === FROM_MESSAGE)
    return mayDraft() ? { label: t("Aus Nachricht"), message: "" } : undefined;
  return href ? { label: t("Öffnen"), href } : undefined;
}
