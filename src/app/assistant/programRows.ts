// Which words ask for what of the program itself, each row with the article, setting or page that tells it.

import { stems, words } from "../../core/assistant/words/text.ts";
import { fr, sq } from "../../core/base/i18n.ts";
import { type TextKey, t, tWord } from "../base/i18n.ts";
import { type FrequentQuestion, frequentQuestions } from "../frame/questions.ts";
import type { Answer } from "./answer.ts";
import { CHOSEN, E_INVOICE, E_INVOICES, type HELP, helpAnswer, isTyped } from "./help.ts";
import { type Place, placeAt } from "./places/place.ts";

/**
 * Returns a function, so the title is translated and the article looked up when the answer is
 * given, not when the module loads. A direct use therefore needs two calls, as in
 * article("Benutzer und Rollen")(). The titles are taken from the type of HELP, so a title that no
 * article has fails to compile. The cast is only for t.
 */
export const article = (title: (typeof HELP)[number]["title"]) => () =>
  helpAnswer(t(title as never), CHOSEN);

/** Nothing where it concerns no firm of this country. */
const frequent = (question: FrequentQuestion) => (): Answer | null => {
  // The questions are read anew at each call and compared by their German text. If the question
  // isn't among them, the empty array leaves text undefined and the answer is null. For a row of
  // ROWS, ofProgramItself then answers with unknown() and doesn't go on to the next row.
  const [, text] = frequentQuestions().find(([one]) => one === question) ?? [];
  // Question and text are both translated here, so the answer comes in the language of the
  // program. The button leads to the help page as a whole, not to the single question.
  return text
    ? { say: t(question), text: tWord(text), more: { label: t("Öffnen"), href: "#/hilfe" } }
    : null;
};

/**
 * Takes the blank before the bracket along, so "Was ist ein Kleinunternehmer (§ 19 UStG)?" becomes
 * "Was ist ein Kleinunternehmer?". It has no g flag, so only the first bracket of a text goes.
 */
const inBrackets = / \(.*?\)/;

/** A question of the help page, typed as it stands there, in any language: "Passwort vergessen?" */
export function ofHelpPage(typed: string): Answer | null {
  // What was typed loses its bracket and is split in the same way as the questions below. Both
  // sides must go through the same steps, or a question copied from the page with its bracket
  // wouldn't be found.
  const said = words(typed.replace(inBrackets, ""));
  // Each question is compared in German, which is its key, then in Albanian and French. A
  // translation may be missing, hence the optional call. The first question that fits in one of
  // the languages is taken.
  const asked = frequentQuestions().find(([question]) =>
    [question, sq.get(question), fr.get(question)].some((one) =>
      isTyped(said, words(one?.replace(inBrackets, ""))),
    ),
  );
  // Only the German key is handed on, so it doesn't matter in which language the question was
  // typed: the answer is in the language of the program.
  return asked ? frequent(asked[0])() : null;
}

/**
 * The address is given without "#/", and the rest are the steps on the way. place("angebote",
 * "Angebote", "Position", "Nach oben") leads to "#/angebote" with three steps. Steps after the
 * first don't change the address; they only tell where to go on from there.
 */
export const place = (href: string, ...way: Place["way"]) => {
  // Built once and handed to placeAt at every call, so it must not be changed there. The answer
  // itself is made anew each time.
  const found = { way, href: `#/${href}` };
  return () => placeAt(found);
};
/**
 * Takes the tab first and the label second, and gives an answer function without any words. The
 * function of the same name in settings.ts has them the other way round and gives a place with its
 * words. setting("bank", "Bank & Steuer") leads to "#/einstellungen/bank".
 */
const setting = (tab: string, label: TextKey) =>
  place(`einstellungen/${tab}`, "Einstellungen", label);

/**
 * This and the lists below are plain text with commas, not yet stems, so that rows can join them
 * in a template: `${WHAT_IS}, ${NEEDS}`. They must not end with a comma, as the template puts its
 * own between them. Words are written small, without accents and apostrophes, such as "cest quoi"
 * and "erklar". New ones should look the same.
 */
const WHAT_IS = `
  was ist, was sind, was bedeutet, was heisst, was heisse, wozu, wofur, erklar, quest ce, cest quoi, a quoi sert,
  que veut dire, que signifie, cka eshte, cka osht, cka asht, cfare eshte, qka eshte, qka osht, =shpjego, per cka,
  per cfare`;
/**
 * Used with links and invitations: "Wie lange ist der Link gültig?" has "der link" and "gultig"
 * and gets the article on sending offers online. How long an offer is valid has a row of its own,
 * with NUMBERS. Verbs that are split in a sentence need both forms, hence "ablauf" and "lauft ab".
 */
const LASTS = `
  =gilt, =gelten, gultig, ablauf, =ablauft, lauft ab, verfall, =valable, =valables, =valide, validite, =expire,
  expirer, =vlen, =vlejne, vlefsh, skadon, skadoj`;
/**
 * Whether something works, works without something else, or is needed. "Geht das auch ohne
 * Internet?" has "=internet" from its row and "=geht" and "=ohne" from here, which leads to DATA.
 * These words are so common that the other list of a row has to name the thing clearly.
 */
const NEEDS = `
  =geht, =gehts, =lauft, funktionier, =ohne, brauch, benotig, notig, =muss, =mussen, =sans, =faut, =marche, fonctionn,
  besoin, =pa, =duhet, =punon, funksiono, nevoj`;
/**
 * Words that open nearly any question, so a row with this list is decided by its other lists.
 * Those must be narrow, or the row takes questions from all rows below it. "Was" isn't in here:
 * rows that want it add "=was" themselves, as the one for the footer does.
 */
const HOW = `
  =wie, =wo, =kann, =konnen, =comment, =ou, =peut, =puis, =si, =qysh, =ku, =mund, =muj, einricht, configur, konfigur`;

/**
 * Used in rows about a mishap, together with what went wrong. "Rechnung" alone leads nowhere here:
 * "Die Rechnung ist falsch, was tun?" needs "rechnung", "falsch" and "was tun" to reach the
 * article on cancelling.
 */
const INVOICES = "rechnung, facture, fatur";
/** Behind a mishap. */
const AND_THEN =
  "was mach, was tun, was nun, que faire, cka bej, cka te bej, cfare te bej, cka me bo";
/**
 * Wider than AND_THEN: it also takes "was muss", "was passiert", "wie bekomm" and a bare
 * "=comment". That is possible because its rows describe the case closely in their first list,
 * such as a new phone, a part payment or a notice. With a list as broad as INVOICES it would catch
 * too much.
 */
const WHAT_TO_DO = `
  was muss, was mach, was tun, was nun, was passiert, wie bekomm, wie verbind, wie trag, que faire, =comment, cka bej,
  cka te bej, cfare te bej, si ta`;

/**
 * Stands in a list of its own, apart from what happened to the computer, so that each device goes
 * with each mishap: "Laptop gestohlen" and "PC kaputt" both lead to BACKUP. For a new computer the
 * next row has whole phrases instead, as "neu" alone would say too little.
 */
const COMPUTERS = `
  computer, =pc, =pcs, laptop, notebook, =rechner, ordinateur, kompjuter`;

/**
 * The answers from here to ORDER have names because they serve several rows or keep the table
 * readable. This one is used for invitations, for the app on a phone and for a phone that is new,
 * lost or broken. Those rows stand far apart, as their place in the order counts and not their
 * answer.
 */
const PHONES = article("Handy eines Mitarbeiters verbinden (Pelmor Team)");
/**
 * Told for backups as such, for a USB stick, for a computer that is lost or broken and for the
 * move to a new one.
 */
const BACKUP = article("Daten sichern");
/**
 * Comes from the questions of the help page and so may be null, unlike the places. Its rows ask
 * about working without internet, where the data are kept and who can see them.
 */
const DATA = frequent("Wo sind meine Daten?");
/**
 * Opens the help page, where no article or setting would do. Lost documents come here before the
 * rows of DATA are tried: "Meine Daten sind verschwunden, wo sind sie?" would fit "meine daten"
 * and "wo sind" as well, but needs help and no explanation.
 */
const SUPPORT = place("hilfe", "Hilfe");
/**
 * For mails that don't go out and for the app password. The first of the two rows asks for a
 * reason or a meaning, the second needs only a mail and something like "nicht raus".
 */
const MAIL = article("Dokumente per E-Mail senden");
/**
 * "Der Kunde zahlt nicht, was tun?" must meet four lists: who, paying, the negation and the
 * question what to do. If "was tun" is missing, the sentence is no question about the program and
 * the row is passed over. What "überfällig" means is told by the same article in a later row.
 */
const REMINDERS = article("Mahnen");
/**
 * Language and dark mode are on the same tab. The first of its rows needs the program or its menu
 * to be named, the others a language with the word for it, or darkness with the screen.
 */
const LOOK = setting("darstellung", "Sprache & Darstellung");
/**
 * Has both the time an offer is valid and the time to pay. "Wie lange gilt ein Angebot?" comes
 * here through "ein angebot" and "wie lange gilt".
 */
const NUMBERS = setting("dokumente", "Dokumente & Nummern");
/**
 * Reached by the name of the report with a question for its meaning, or without the name by
 * writing down what was done on the site.
 */
const REPORTS = article("Arbeitsbericht mit Unterschrift");
/**
 * Clothes that are noted and tools that are handed out are both kept here. "Wie gebe ich Werkzeug
 * aus?" gets this far only because ofProgramItself leaves the supplier out when it looks for a
 * name.
 */
const EQUIPMENT = place("ausruestung", "Kleidung & Ausrüstung");
/**
 * Names the button that moves a position up. One row asks for the order within a paper, the other
 * for sorting positions, and both end here.
 */
const ORDER = place("angebote", "Angebote", "Position", "Nach oben");

/**
 * The papers that have positions. "Wie ändere ich die Reihenfolge im Angebot?" has "=reihenfolge"
 * from its row and "=angebot" from here. It keeps the rows for order and page breaks from
 * answering when no paper is named.
 */
const IN_PAPERS = "=angebot, =rechnung, =devis, =offre, =facture, ofert, fatur";

/** The first that has a word of each list is it. */
type Row = readonly [answer: () => Answer | null, lists: readonly (readonly string[])[]];
/**
 * Order decides: "Was ist Pelmor Team?" fits the row for phones and also the one for "Was kann
 * Ruvo?" with "was ist pelmor", so the narrower row stands higher. A word that is enough by itself
 * is put into both lists of its row, as "nachtmodus", "urlaubsantr" and "=logout" are. Every row
 * needs at least one list, since a row without any would fit every question. The texts become
 * stems once, at the end, when the module loads. An answer function runs only when its row is
 * chosen.
 */
export const ROWS: readonly Row[] = (
  [
    [
      article("Angebot online zur Annahme senden"),
      "der link, den link, annahmelink, kundenlink, =lien, linku",
      LASTS,
    ],
    [PHONES, "einladung, =invitation, =linvitation, ftes", LASTS],
    [PHONES, "pelmor team", `${WHAT_IS}, ${NEEDS}, =quel telephone, cfare telefon, cilin telefon`],
    [
      PHONES,
      "smartphone, ein eigenes handy",
      "muss jede, mussen alle, brauch, benotig, =faut, besoin, =duhet, nevoj",
    ],
    [
      setting("benutzer", "Benutzer & Sicherheit"),
      "wiederherstellungscode, code de recuperation, kodi i rikthimit, kodin e rikthimit",
    ],
    [
      // The cards of the help page
      SUPPORT,
      `
      haufige fragen, questions frequentes, pyetje te shpeshta, pyetjet e shpeshta, personliche hilfe,
      aide personnelle, ndihme personale, problem melden, signaler un probleme, raporto problem`,
    ],
    [
      // "Ruvo, wann muss ich …?" only speaks to it.
      article("Was kann Ruvo?"),
      `
      geht ruvo, lauft ruvo, funktioniert ruvo, braucht ruvo, macht ruvo, kann ruvo, ist ruvo, ruvo marche,
      ruvo fonctionne, faire ruvo, fait ruvo, est ruvo, besoin ruvo, punon ruvo, funksionon ruvo, ben ruvo, beje ruvo,
      di ruvo, eshte ruvo, was kann das programm, was macht das programm, was kann pelmor, was macht pelmor, was ist pelmor, que peut faire le logiciel,
      que peut faire le programme, que peut faire pelmor, cest quoi pelmor, quest ce que pelmor, cka mundet programi,
      cka di programi, cka mundet pelmor, cka eshte pelmor, cfare eshte pelmor`,
      "ruvo, =pelmor, =programm, =programme, =logiciel, =programi",
    ],
    [
      DATA,
      "=internet, =internetin, =internetit, =offline, hors ligne, hors connexion, =wlan, =wifi",
      NEEDS,
    ],
    [
      BACKUP,
      `
      =backup, =backups, datensicherung, sicherungskopie, sauvegarde, kopje rezerv, kopjen rezerv, kopja rezerv,
      =sicherung, =sicherungen, =gesichert, ich sichern, wir sichern, man sichern, sauvegarder`,
      `${HOW}, =wohin, =wann, =muss, =soll, =macht, =quand, =faut, =dois, =kur, =sa, =duhet`,
    ],
    [BACKUP, "=usb, usb stick, cle usb", "=daten, =alles, =sichern, =donnees, =tout, dhena, krejt"],
    [
      BACKUP,
      COMPUTERS,
      `
      kaputt, =defekt, gestohlen, geklaut, =weg, verschwunden, =verliere, verlier, verloren, =abgesturzt, =panne,
      casse, =vole, =volee, =perdu, =perds, =prish, prishet, prishur, =vidhet, vjedh, vodh, humb`,
    ],
    [
      BACKUP,
      `
      neuen computer, neuer computer, neuen pc, neuen laptop, neuen rechner, anderen computer, anderen pc,
      anderen laptop, anderen rechner, computer wechs, nouvel ordinateur, autre ordinateur, changer dordinateur,
      changer d ordinateur, kompjuter te ri, kompjuterin e ri, kompjuter tjeter, kompjuterin tjeter`,
      `${HOW}, was passiert, was mach, was tun, was ist wenn, que se passe, que faire, cka ndodh, cfare ndodh, cka bej, cka te bej`,
    ],
    [
      article("Rechnung stornieren"),
      INVOICES,
      `
      falsch, vertan, verschrieben, =fehler, stimmt nicht, mauvais, fausse, =faux, erreur, trompe, gabim, gabu`,
      AND_THEN,
    ],
    [
      REMINDERS,
      `${INVOICES}, =kunde, =client, klienti`,
      "zahlt, =paie, =paye, =regle, paguan, pagu",
      "=nicht, =pas, =nuk, =ska, =spo",
      AND_THEN,
    ],
    [REMINDERS, INVOICES, "uberfallig, en retard, vones, vonu", AND_THEN],
    [
      // Somebody has to look at it.
      SUPPORT,
      "verschwunden, disparu, zhduk",
      `${INVOICES}, =daten, =alles, dateien, dokument, donnees, fichiers, =tout, dhena, skedar`,
    ],
    [
      DATA,
      "alles auf meinem, alles auf diesem, meine daten, unsere daten, mes donnees, nos donnees, dhenat e mia, dhenat tona, dhenat e firm",
      `
      gespeichert, speichert, internet, =liegen, gelagert, abgelegt, =sicher, geschutzt, wo sind, wer sieht, wer kann, stocke,
      enregistre, securite, protege, ou sont, qui peut, qui voit, =ruhen, =ruhet, sigurt, mbrojtur, ku jane, kush mund,
      kush i sheh`,
    ],
    [
      DATA,
      "=daten, =donnees, =dhenat",
      "daten gespeichert, verschlussel, stockees, chiffre, =ruhen, =ruhet, enkript",
    ],
    [
      frequent("Passwort vergessen?"),
      "mein passwort, mein kennwort, mon passwort, fjalekalimin tim, harrova fjalekalim, harru fjalekalim, harruar fjalekalim",
      "ich habe, ich hab, hab ich, jai oublie, kam, harrova, =tim",
    ],
    [
      frequent("Was ist der GiroCode?"),
      "girocode, giro code, qr code auf der rechnung, qr code sur la facture, kodi qr ne fature",
      WHAT_IS,
    ],
    [frequent("Was ist ein Kleinunternehmer (§ 19 UStG)?"), "kleinunternehm", WHAT_IS],
    [frequent("Was bedeutet § 35a EStG?"), "35a", WHAT_IS],
    [
      frequent("Wie werden die Kilometer berechnet?"),
      "=kilometer, =km, entfernung, kilometr, =distance, =distances, distanc",
      `
      wie werden, wie wird, wie rechnet, wie berechnet, comment sont calcul, comment est calcul, comment calcul,
      si llogarit`,
    ],
    [
      frequent("Warum kann ich eine Rechnung nicht löschen?"),
      "=rechnung, =rechnungen, facture, fatur",
      `
      warum kann ich, wieso kann ich, warum lasst sich, pourquoi je ne peux, pourquoi ne puis, pse nuk mund, pse smund,
      pse smuj`,
    ],
    [article(E_INVOICE), E_INVOICES.join(), "=bekomme, =bekommt, =kriege, =obtenir, =marr"],
    [
      article("Anzahlung oder Abschlag abrechnen"),
      `
      abschlagsrechnung, anzahlungsrechnung, schlussrechnung, teilrechnung, akontorechnung, =acompte,
      facture de situation, paradhenie, parapagim`,
      WHAT_IS,
    ],
    [
      NUMBERS,
      "ein angebot, eine offerte, unsere angebote, un devis, une offre, nos devis, nje ofert, ofertat tona",
      "wie lange gilt, wie lange gelten, wie lange ist, wie lange sind, temps est valable, temps un, sa kohe vlen, sa gjate vlen",
    ],
    [
      setting("firmen", "Firmen"),
      `
      zweite firma, andere firma, weitere firma, neue firma, die firma, zwei firmen, mehrere firmen, demo firma,
      demofirma, beispielfirma, deuxieme entreprise, autre entreprise, seconde entreprise, deux entreprises,
      plusieurs entreprises, entreprise de demo, entreprise demo, dentreprise, d entreprise, firme te dyte,
      firme tjeter, firmen tjeter, dy firma, firme te re, =firmen, firma demo`,
      `
      lege ich, legt man, anleg, wechsle ich, wechselt man, wechseln, demo, beispiel, creer une, ajouter une,
      changer dentreprise, changer d entreprise, krijoj nje firm, shtoj nje firm, krijo nje firm, nderroj firmen,
      ndryshoj firmen`,
    ],
    [
      LOOK,
      "=programm, =pelmor, programme, logiciel, =program, programi, =app, =menu",
      `
      =sprache, albanisch, =deutsch, franzosisch, =langue, =langues, allemand, albanais, francais, =gjuhe, =gjuhen,
      gjermanisht, =shqip, frengjisht, =dunkel, =dunkler, =hell, =heller, =sombre, =clair, =erret`,
    ],
    // Documents are in German or French.
    [LOOK, "albanisch, albanais, =shqip", "=sprache, langue, gjuh"],
    [
      LOOK,
      "dunkle, dunkel, =dark, nachtmodus, =sombre, =erret",
      "bildschirm, =design, =modus, nachtmodus, =ansicht, =ecran, =mode, =ekran, =ekrani, =ekranin, =pamje, modalitet",
    ],
    [
      setting("firma", "Firma & Logo"),
      "startseite, =banner, page daccueil, page d accueil, =laccueil, banderole, =baner, =banerin, faqen e pare",
      "=bild, =foto, =photo, =image, =banner, =baner, =banerin, fotografi",
    ],
    [
      setting("assistent", "KI-Assistent"),
      "ki assistent, assistant ia, asistent ai, asistentin ai, asistenti ai",
      `${HOW}, ${WHAT_IS}`,
    ],
    [
      setting("info", "Über"),
      `
      =version, =versionin, =versioni, programmversion, =update, =updates, =aktualisierung, =aktualisierungen,
      mise a jour, mises a jour, =perditesim, =perditesimin, pelmor aktualis, programm aktualis`,
      `${HOW}, =welche, =gibt, =quelle, y a t il, =ai, =existe, =cili, =cilin, =cfare, =cka, =ka`,
    ],
    [
      setting("cloud", "Pelmor Cloud"),
      `
      =cloud, =lcloud, cloudin, =cloudi, zwei computer, zwei pcs, mehrere computer, zweiten computer, deux ordinateurs,
      plusieurs ordinateurs, deuxieme ordinateur, dy kompjuter, disa kompjuter`,
      `${HOW}, ${WHAT_IS}, ${NEEDS}, =kostet, =coute, =kushton`,
    ],
    [
      place("karte", "Karte"),
      `
      auf der karte, auf einer karte, die karte mit, die karte der, sur la carte, sur une carte, la carte des,
      la carte avec, ne harte, harta e, harten e, harta me, harten me`,
      "baustell, chantier, kantier",
    ],
    [
      place("rechnungen", "Rechnungen", "Bankdatei einlesen"),
      `
      kontoauszug, kontoauszuge, bankauszug, bankauszuge, bankdatei, releve bancaire, releves bancaires,
      releve de compte, releves de compte, fichier bancaire, skedarin e bank, ekstrakt`,
      HOW,
    ],
    [
      EQUIPMENT,
      `
      =jacke, =jacken, =hose, =hosen, =schuhe, =veste, =vestes, =pantalon, =chaussures, =xhakete, =kepuce, =kepucet,
      =pantallona`,
      `
      wo trage ich, wo schreib, wie trage ich, ou noter, ou inscrire, ou saisir, comment noter, ku e shenoj, ku shenoj,
      ku i shenoj, si e shenoj`,
    ],
    [
      SUPPORT,
      "tastenkurzel, tastenkombination, raccourci, shkurtes, =support, =hotline, kundendienst, =assistance, lassistance, mbeshtetj",
      `${HOW}, =welche, =gibt, =quels, =cilat, =kontakt, =contacter`,
    ],
    [
      SUPPORT,
      "=anrufen, rufe ich an, =fragen, hilft mir, =appeler, jappelle, maider, =telefonoj, =thirrur, =therras, me ndihmon",
      `
      nicht geht, nicht funktion, nicht weiter, ein problem, marche pas, fonctionne pas, un probleme, nuk punon,
      nuk funksion, nje problem`,
    ],
    [
      SUPPORT,
      `
      anleitung, handbuch, mode d emploi, mode demploi, =manuel, tutoriel, udhezim, udhezues, wie fange ich an,
      wie fangen wir an, womit fange ich, was muss ich zuerst, funktioniert das programm, funktioniert pelmor,
      bedient man das programm, par ou commencer, comment commencer, marche le programme, marche le logiciel,
      marche pelmor, fonctionne le logiciel, fonctionne pelmor, si te filloj, si ta filloj, ku te filloj,
      funksionon program, punon program, erreiche ich euch, erreicht man euch, erreiche ich pelmor, vous joindre,
      vous contacter, te ju kontaktoj, tju kontaktoj, suche ich etwas, suche ich was, sucht man etwas, suchfunktion,
      chercher quelque chose, kerkoj dicka, kerkoj diqka`,
      `${HOW}, =was, =womit, =gibt, y a t il, =a, =par`,
    ],
    [
      MAIL,
      `
      app passwort, mot de passe dapplication, mot de passe d application, passwort dapplication,
      passwort d application, =mails, =emails, =e mails, e mailat, emailat, =mailat`,
      `
      ${WHAT_IS}, warum gehen, wieso gehen, nicht raus, nicht weg, nicht an, pourquoi, partent pas, pse nuk,
      nuk shkojn, nuk dergohen`,
    ],
    [
      MAIL,
      "=mail, =email, =e mail, emaili, e maili, =maili, courriel",
      `
      nicht raus, nicht weg, nicht an, nicht versch, nicht gesend, nicht versend, part pas, partent pas, pas parti,
      nuk shkon, nuk po shkon, nuk dergohet, ska shku, nuk shkoi`,
    ],
    [
      article("Benutzer und Rollen"),
      "=benutzer, utilisateur, perdorues",
      "wie viele, wieviele, combien, =sa",
    ],
    [
      article("Fahrzeuge mit QR-Code"),
      "=schaden, degat, dommage, =dem, =demi, =demit, demtim",
      "=foto, =fotos, =photo, =photos, fotografi, =bild, =bilder",
    ],
    [
      setting("sicherung", "Datensicherung"),
      "automatisch gesichert, automatisch sicher, automatisch eine sicherung, automatische sicherung, sauvegarde automatique, ruhet automatik",
      HOW,
    ],
    [
      NUMBERS,
      `
      zeit zum zahlen, zeit zum bezahlen, zeit hat zum, tage der kunde, jours pour payer, temps pour payer,
      dite per te pagu, kohe per te pagu`,
      "wo stell, wie stell, wo ander, wie ander, =einstellen, =regler, =changer, =caktoj, =ndryshoj, =rregulloj",
    ],
    [setting("datev", "DATEV & Steuerberater"), "=datev", WHAT_IS],
    [
      setting("kosten", "Fahrzeuge & Kosten"),
      "=kilometer, kilometerpreis, kilometergeld, kilometersatz, =kilometre, =km, kilometr",
      `
      wo stell, wie stell, wo ander, wie ander, ou changer, comment changer, ou regler, ku e ndryshoj, si ta ndryshoj,
      ku e caktoj`,
    ],
    [
      setting("texte", "Textvorlagen"),
      `
      text unter, text am ende, text unten, text uber, text auf, texte en bas, texte sous, texte sur, tekstin poshte,
      tekstin nen, tekstin ne`,
      "=rechnung, =rechnungen, =angebot, =angebote, =angeboten, =facture, =factures, =devis, fatur, ofert",
    ],
    [
      setting("bank", "Bank & Steuer"),
      "=fusszeile, =fuszeile, pied de page, fundin e fatures, fundi i fatures",
      `${HOW}, =was`,
    ],
    [
      place("termine", "Termine", "Exportieren (.ics)"),
      "termin, kalender, rendez vous, =rdv, calendrier, agenda, kalendar",
      `
      =google, outlook, =iphone, aufs handy, auf mein handy, auf dem handy, auf meinem handy, mon telephone,
      mon portable, ne telefon, telefonin tim`,
    ],
    [
      PHONES,
      `
      auf dem handy, auf dem tablet, aufs handy, auf meinem handy, sur mon telephone, sur le telephone,
      sur une tablette, sur tablette, ne telefon, ne tablet`,
      `
      pelmor, geht das, den plan aufs, einsatzplan, =programm, ca marche, logiciel, le planning, programi, planin`,
    ],
    [
      SUPPORT,
      "=pelmor, =pelmorin, =programm, =programme, =logiciel, =programin",
      "was kostet, wie viel kostet, wie teuer, combien coute, sa kushton, =problem, =probleme, =frage, =question, =pyetje",
    ],
    [
      place("anwesenheit", "Anwesenheit", "Offene Anträge"),
      "offene antrage, offenen antrage, demandes ouvertes, kerkesat e hapura",
    ],
    [
      place("anwesenheit", "Anwesenheit", "Offene Anträge"),
      "=urlaub, =ferien, urlaubsantr, =conge, =conges, vacances, pushim",
      `
      beantrag, genehmig, bewillig, urlaubsantr, =antrag, =antrage, =demande, =demandes, demander, approuver, valider,
      =kerko, =kerkon, kerkoj, kerku, kerkohe, kerkes, aprovoj, miratoj`,
    ],
    [
      place("mitarbeiter", "Mitarbeiter", "Zeiterfassung", "Feiertage eintragen"),
      "feiertage, jours feries, dite feste, ditet e fest, festat",
      "trage ich, tragt man, =eintragen, =erfassen, noter, saisir, ajouter, =shenoj, =shtoj",
    ],
    [
      place("mitarbeiter", "Mitarbeiter", "Stammdaten bearbeiten", "Sollstunden pro Tag"),
      "=arbeitszeit, =arbeitszeiten, sollstunden, heures de travail, temps de travail, orarin e punes",
      "stelle ich, stellt man, =einstellen, =festlegen, lege ich, =regler, =definir, =caktoj, =rregulloj",
    ],
    [
      place("leistungen", "Leistungen"),
      "leistungskatalog, =katalog, =catalogue, =katalogu",
      `${WHAT_IS}, funktionier, fonctionn, =marche, funksion`,
    ],
    [
      PHONES,
      `
      neues handy, neues telefon, handy verlier, handy verlor, handy kaputt, code furs handy, nouveau telephone,
      nouveau portable, perdu son telephone, telefon te ri, humbi telefon, humb telefon`,
      WHAT_TO_DO,
    ],
    [
      article("Zahlung erfassen"),
      `
      nur die halfte gezahlt, nur die halfte bezahlt, nur einen teil gezahlt, nur einen teil bezahlt,
      paye que la moitie, paye quune partie, paye qu une partie, pagu vetem gjys, paguar vetem gjys`,
      WHAT_TO_DO,
    ],
    [
      place("mitarbeiter", "Mitarbeiter", "Stammdaten bearbeiten"),
      "=gekundigt, =kundigt, demission, licenci, largu nga puna, larguar nga puna",
      WHAT_TO_DO,
    ],
    [ORDER, "=reihenfolge, =lordre, l ordre, =renditjen", IN_PAPERS],
    [
      place("angebote", "Angebote", "Seitenumbruch"),
      "neue seite, seitenumbruch, nouvelle page, saut de page, faqe te re",
      IN_PAPERS,
    ],
    [
      // Somebody has to look at it.
      SUPPORT,
      `
      etwas geloscht, was geloscht, etwas ruckgangig, supprime quelque chose, efface quelque chose, fshi dicka,
      fshi diqka, mich vertan, mich geirrt, me suis trompe, =gabova, programm startet nicht, programm geht nicht,
      logiciel ne, programi nuk, programm ist langsam, programm hangt, programm sturzt, pelmor hangt,
      logiciel est lent, logiciel plante, programme est lent, programme plante, programi eshte i ngadal`,
      "=ich, =wie, =programm, =pelmor, =jai, =ai, =logiciel, =programme, =kam, =programi",
    ],
    [
      place("referenzen", "Referenzen"),
      "=referenzen, =references, referenca, referencat",
      `${HOW}, ${WHAT_IS}`,
    ],
    [
      REPORTS,
      "=regiebericht, =arbeitsbericht, =tagesbericht, rapport de travail, rapport de regie, raport pune",
      "was ist ein, was bedeutet, wozu, quest ce quun, cest quoi un, a quoi sert, cka eshte nje, cka osht nje, cfare eshte nje",
    ],
    [
      REPORTS,
      `
      schreibe ich auf, schreib ich auf, halte ich fest, notiere ich, notier ich, noter ce qui, noter ce quon,
      noter ce que, shenoj cka, shenoj cfare`,
      "was auf der baustelle, was wir gemacht, was gemacht wurde, sur le chantier, a fait, ne kantier, kemi bere, kemi bo",
    ],
    [
      place("versicherungen", "Sozialversicherungen"),
      `
      krankenkasse, sozialversicher, ausgleichskasse, berufsgenossenschaft, =urssaf, =suva, =ahv, caisse maladie,
      caisse de compensation, sigurimet shoqerore`,
      "melde ich, meldet man, =anmelden, =abmelden, wo sehe, wo finde, declarer, inscrire, annoncer, ou voir, lajmeroj, regjistroj, ku i",
    ],
    [
      place("angebote", "Angebote", "Auftragsbestätigung (PDF)"),
      "auftragsbestatig, confirmation de commande, konfirmim porosie, konfirmimin e porosise",
      `${HOW}, ${WHAT_IS}`,
    ],
    [
      place("angebote", "Angebote", "Position", "Bild einfügen …"),
      "=bild, =bilder, =foto, =fotos, =photo, =photos, =image, fotografi",
      `
      in das angebot, ins angebot, in ein angebot, im angebot, in die rechnung, auf das angebot, dans le devis,
      dans un devis, dans loffre, sur le devis, dans la facture, ne oferte, ne fature`,
    ],
    [
      place("angebote", "Angebote", "Überschrift"),
      "=titel, uberschrift, zwischentitel, =titre, =titres, =titull, =titullin",
      "=angebot, =rechnung, =position, =positionen, =devis, =offre, =facture, ofert, fatur",
    ],
    [
      ORDER,
      "=positionen, =position, =positions, =lignes, pozicion",
      "sortier, umsortier, verschieb, reihenfolge, nach oben, nach unten, deplacer, =ordre, zhvendos, =rendis, =renditjen",
    ],
    [
      place("kosten", "Kosten"),
      "=anfahrt, fahrtkosten, anfahrtskosten, =deplacement, frais de trajet, frais de deplacement, kostot e udhetimit",
      "berechne ich, berechnet man, rechne ich, wie wird, =calculer, =llogaris, llogarit",
    ],
    [
      EQUIPMENT,
      "=werkzeug, =outil, =outils, =vegla, =veglat, =vegel",
      "gebe ich, gibt man, =ausgeben, donner, =jap",
    ],
    [
      REMINDERS,
      "=uberfallig, en retard, ne vonese",
      "was bedeutet, was heisst, que veut dire, que signifie, cka do te thote, cfare do te thote",
    ],
    [
      () => ({ say: t("Unten in der Seitenleiste, neben Ihrem Namen: „Sperren“ und „Abmelden“.") }),
      `
      melde ich mich, meldet man sich, =mich abmelden, =ausloggen, logge ich mich, =logout, =sperre ich, =sperren,
      =deconnecter, me deconnecte, =verrouiller, =dal, =shkycem, =ckycem, =kycem, =mbyll, =kyc`,
      `
      =ab, =abmelden, =aus, =ausloggen, =logout, =programm, =pelmor, =bildschirm, =deconnecter, =deconnecte, =verrouiller, =programme,
      =logiciel, =ecran, nga programi, =programin, =ekranin`,
    ],
  ] as const satisfies readonly (readonly [() => Answer | null, ...string[]])[]
).map(([answer, ...lists]) => [answer, lists.map(stems)]);
