// How something is done: what is done, and to what, lead to the article that tells it, or else to the page.

import { has } from "../../core/assistant/questions/concepts.ts";
import { SEES } from "../../core/assistant/questions/howTo.ts";
import { matchesAny, norm, readings, stems } from "../../core/assistant/words/text.ts";
import type { TextKey } from "../base/i18n.ts";
import { CONVERT, FROM_MESSAGE, WEEK_PLAN } from "./help.ts";
import { type NamedPlace, namedIn } from "./places/place.ts";

/** A question that has a word of each list asks for the article. The first one that fits is it. */
type Task = readonly [title: TextKey, things: readonly string[], verbs: readonly string[]];

/**
 * These lists are comma-separated strings, not arrays, so that a row can splice them between its
 * own words. A spliced list must not begin or end with a comma. This one stands on either side of
 * a row: in "Wie kommt eine WhatsApp ins Angebot?" it is the second word that the first row needs,
 * while further down it is the thing that is sent or accepted. A word added here therefore changes
 * all those rows and the page of the offers.
 */
const OFFERS = "angebot, offert, offre, =devis, ofert";
/**
 * An invoice can be the thing, as where it is cancelled, or the result: "Wie wird aus dem Rapport
 * eine Rechnung?" finds the article on reports, whose second list takes these words.
 */
const INVOICES = "rechnung, facture, fatur";
/**
 * "mitarbeiter" has to stay in this list. It is the word that taskIn adds for a named employee,
 * and no other list of the tasks holds it, so without it a name would no longer lead to the week
 * plan or to the connecting of a phone.
 */
const STAFF = `
  mitarbeiter, arbeiter, angestellt, =leute, =jungs, =azubi, lehrling, employe, salarie, ouvrier,
  collaborateur, =gars, =equipe, =equipes, punetor, puntor, punonjes,
  kolleg, collegue, koleg`;
/**
 * Used twice with different strictness: the task on QR codes needs a second word such as "scann"
 * beside the vehicle, while the page of the fleet is reached by the vehicle alone.
 */
const VEHICLES = `
  fahrzeug, =auto, =autos, =wagen, transporter, =bus, =lkw, vehicule, voiture, camion, fourgon, automjet, vetur, makin,
  kamion, furgon`;

/**
 * Order decides where two rows fit. "Wie storniere ich eine Rechnung auf Französisch?" has the
 * words of the French row and of the cancelling row, and gets the French article because that row
 * stands higher. A title may have several rows, since words of one pair would lead astray if mixed
 * with those of another. Words are written without umlauts or accents, as in "ruckgangig", and new
 * ones should keep to that. The titles are checked against TextKey while the lists are still
 * strings; the map at the end splits them once, when the module loads.
 */
const TASKS: readonly Task[] = (
  [
    [
      FROM_MESSAGE,
      `
      whatsapp, nachricht, kundennachricht, kundenanfrage, =message, =messages, mesazh, =sms, aus einer e mail,
      aus einer mail, aus einer email, a partir d un mail, a partir dun mail, nga nje email, prej nje email`,
      `${OFFERS}, einfug, einles, kopier, =coller, =colle, ngjit`,
    ],
    [
      "Dokumente auf Französisch",
      "franzosisch, francais, frengjisht, =sprache, =langue, gjuh",
      `${OFFERS}, ${INVOICES}, dokument, document, =alles, =tout, kunde, kunden, client, klient`,
    ],
    [
      "Angebot aus einer Kategorie",
      "vorlage, angebotsvorlage, muster, kategori, categorie, modele, devis type, shabllon",
      `${OFFERS}, position, benutz, nutze, verwend, anleg, speicher, utilis, creer, perdor, krijo`,
    ],
    [
      "Aufmaß aus einem Plan",
      "=plan, =plans, =plane, =plani, =planin, =planen, grundriss, =pdf",
      `
      hochlad, importier, importer, messe, messen, misst, mesurer, flache, surface, quadratmeter,
      metres carres, siperfaq, charger, ausmess, abmess, =mas, =mat, ngark, au chantier, zur baustelle`,
    ],
    [
      "Aufmaß aus einem Plan",
      "bauplan, grundriss, einen plan, un plan, nje plan",
      "hinzu, ajouter, charger, shtoj",
    ],
    [
      "Aufmaß aus einem Plan",
      "=wand, =wande, =raum, =raume, flache, =mur, =murs, surface, siperfaq",
      "=messe, =misst, messen, mesurer, =mas, =mat",
    ],
    [
      "Aufmaß aus einem Plan",
      "aufmass, =metre, matje",
      `${OFFERS}, =mache, =macht, nehme, erstell, =faire, creer, =bej, =bo`,
    ],
    [
      "Arbeitsbericht mit Unterschrift",
      "bericht, arbeitsbericht, tagesbericht, regiebericht, rapport, raport",
      `
      unterschr, =signe, signer, nenshkr, ${INVOICES}, facturer, abrechn, schreib, =mache, erstell, =faire,
      creer, =bej, =bo`,
    ],
    [
      "Arbeitsbericht mit Unterschrift",
      "regiestund, regiearbeit, bon de regie, bons de regie, heures de regie, oret e regjise, ore regjie",
      "unterschr, nenshkr, festhalt, erfass, dokumentier, notier, schreib, =mache, =faire, noter",
    ],
    [
      CONVERT,
      `${OFFERS}, =auftrag, =auftrage`,
      `
      =rechne, abrechn, facturer, wird aus, angebot angenommen, devis accepte, offre acceptee, d un devis a,
      dun devis a, faturoj`,
    ],
    [
      "Angebot online zur Annahme senden",
      OFFERS,
      `
      annehm, annimm, bestatig, zusag, valide, unterschreib, unterschrift, accepter, accepte, =signe, signer,
      signature, =prano, pranoj, pranon, nenshkr, online, en ligne, =link, =lien`,
    ],
    [
      "Angebot online zur Annahme senden",
      "kunde, kunden, client, klient",
      `
      unterschreib, unterschrift, zusag, online, en ligne, signer, =signe, signature, nenshkr, =den link, =einen link,
      =der link, =le lien, =un lien, =linkun, =linku, =nje link`,
    ],
    [
      "Rechnung stornieren",
      "note de credit, notes de credit, note kredit",
      "=faire, creer, etablir, =bej, =bo",
    ],
    [
      "Rechnung stornieren",
      INVOICES,
      "storno, ruckgangig, zuruckzieh, zurucknehm, losche, loschen, stornier, annul, supprim, anulo, fshij",
    ],
    [
      "Zahlung erfassen",
      `
      bezahlt, gezahlt, =zahlung, =zahlungen, teilzahlung, zahlungseingang, uberweisung, virement, =paye,
      =payee, =payes, =payees, =reglee, =reglees, paiement, =reglement, pagese, =paguar, =pagu, =anzahlung, =acompte,
      paradhen`,
      `
      markier, =setze, =setzt, =stelle, abhak, trage ich, eintrag, erfass, =buche, =buchen, verbuch, marquer, pointer,
      =mettre, noter, =note, saisir, enregistrer, indiquer, sheno, shenu, regjistr`,
    ],
    [
      "Dokumente per E-Mail senden",
      "=email, =e mail, =mail, =mails, emailin, =maili, mailin, mailversand, postfach, messagerie, gmail, outlook",
      `
      einricht, hinterleg, eintrag, verbind, verknupf, anschliess, einstell, connecter, relier, configurer, parametrer,
      =regler, lidh, konfigur, rregulloj, ajouter mon, ajouter notre, me e qit`,
    ],
    [
      "Zahlung erfassen",
      `
      =raten, ratenzahl, in teilen, in zwei teilen, en deux fois, en trois fois, en quatre fois, en plusieurs fois,
      en 2 fois, en 3 fois, en 4 fois, =keste, =kestet, ne dy here, ne tri here, ne dy pjese`,
      "zahlen, =zahlt, =payer, =paie, =paye, =regler, =pagu, =paguaj, =paguan",
    ],
    ["Dokumente per E-Mail senden", `${OFFERS}, ${INVOICES}`, "=maile, =mailt, mailen"],
    ["Mahnen", "kunde, kunden, zahlung, client, klient", "aufforder"],
    [
      "Stempelzeiten und Stunden",
      "zeiterfassung, =zeit, =zeiten, =stunden, arbeitszeit, =heures, =oret",
      "handy, telefon, telephone, =app, lappli, appli, aplikacion",
    ],
    ["Stempelzeiten und Stunden", STAFF, "=orarin"],
    [
      "Handy eines Mitarbeiters verbinden (Pelmor Team)",
      `${STAFF}, handy, telefon, telephone, portable`,
      `
      einlad, scann, scanne, invit, =fto, ftoj, ftes, koppel, kopple, verbind, connecter, relier, jumeler, associer,
      appairer, lidh`,
    ],
    [
      "Benutzer und Rollen",
      `
      benutzer, passwort, utilisateur, fjalekalim, perdorues, bauleiter, buchhalt, =buro, =bureau, =frau,
      chef de chantier, conducteur de travaux, comptable, =femme, kontabilist, =gruaja`,
      `
      zugang, zugriff, =preise, les prix, zurucksetz, reinitialis, festleg, =login, anmeld, =acces, un compte, qasje,
      hinzu, anleg, =andere, vergess, ajouter, creer, changer, shtoj, krijo, ndrysh`,
    ],
    [
      "Fahrzeuge mit QR-Code",
      `${VEHICLES}, =schaden, degat, dommage, =dem`,
      "ubernimm, scann, skan, etiket, etiquet, =qr, =melde, =meldet, =melden, signaler, declarer, lajmero, njofto",
    ],
    [
      "Daten sichern",
      "sicherung, =backup, sauvegarde, rezerv, =daten, donnees, dhena, =usb",
      `
      herstell, restaur, rikthe, ubertrag, transfer, speicher, =sichere, sichern, =kopiere, sauvegarder,
      =copier, ruaj, rujt`,
    ],
    [
      WEEK_PLAN,
      `${STAFF}, =wer, =kush, =planning, =woche, vorwoche, wochenplan, semaine, jave`,
      `
      einteil, zuteil, zuweis, ubernehm, aufteil, =verteile, verteilen wir, =plane, kopier, faire le planning, faire planning,
      planifier, affecter, repartir, organiser, copier, planifikoj, kopjoj, =ndaj, me i nda, ta bej planin`,
    ],
    [
      WEEK_PLAN,
      `${STAFF}, =wer, =qui, =kush, jave`,
      `
      trage ich ein wer, dire qui travaille, sur un chantier, sur un autre chantier, auf eine baustelle,
      auf eine andere baustelle, ne kantier tjeter, bo planin, bej planin`,
    ],
    [
      "Nachkalkulation einer Baustelle",
      "einer baustelle, eine baustelle, un chantier, nje kantier, ne kantier",
      "gewinn, =lohnt, gelohnt, draufzahl, je gagne, rentab, =marge, benefice, fitim",
    ],
  ] as const satisfies readonly (readonly [TextKey, string, string])[]
).map(([title, things, verbs]) => [title, stems(things), stems(verbs)]);

/** Without any other word: "Wie stempeln die Mitarbeiter?" */
const STAMP = stems(`
  =stempeln, =stempelt, =stemple, einstempel, =pointent, =pointer, =pointe, pointage, =stemplojne, =stemploj,
  =stemplon, stemplimi, stempelzeit, feierabend`);

/**
 * The asking word must open the text or follow a comma or semicolon, so "Ich habe einen Plan, wie
 * lade ich ihn hoch?" counts as well. The lookaheads take out questions for a fact or a place:
 * "Wie viel" and "Wo finde ich" fail, "Wo trage ich" passes. The last lookahead keeps "wie" from
 * matching inside "wieder". Umlauts and accents are spelled out here, unlike in the word lists,
 * because the text is tested as it comes. There is no g flag, so repeated tests carry no position
 * over from one call to the next.
 */
const HOW = new RegExp(
  `(?:^\\W*|[,;] *)(?:${[
    "wie(?! *(?:viel|lang|hoch|oft|alt|steht|läuft|ist|war|sieht|geht es))",
    "wo (?!find|seh|steh)\\p{L}+ (?:ich|man|wir|der kunde)|wo kann|où le client",
    "comment(?! (?:est|sont|va))|où (?!trouver|voir)(?:\\p{L}+(?:er|ir|re)|pointent)",
    "(?:si|qysh)(?! (?:[eë]sht[eë]|osht|asht|jan[eë]))|ku [ei] (?:(?!gje|sho|kam)\\p{L}+oj|zgjedh|n[eë]nshkruan)",
    "kann|können|könnte[nt]?|puis-je|peut-on|a m(?:un|uj)\\p{L}*|geht das|c['’]est possible|a bohet",
    "(?:est-ce qu(?:e |['’]))?(?:(?:les?|la|mes|nos|une?|mon) \\p{L}+|ils?|elles?) peu(?:t|vent)",
  ].join("|")})(?!\\p{L})`,
  "iu",
);

/** "Wie ist das Team?" asks for nothing that is done. */
export const asksForWay = (text: string) => HOW.test(text);

/** "Wie lade ich einen Plan hoch?" */
const PARTED =
  /^\W*w(?:ie|o) (\p{L}+) .*\s(ab|an|auf|aus|ein|her|fest|hin|hinzu|hoch|um|zu|zurück)[?!. ]*$/iu;

/** Who is named is one of the staff: "Wie teile ich Luan ein?" */
export function taskIn(text: string, isOfStaff: boolean): TextKey | undefined {
  // The rows look at words only, not at the kind of sentence. Without this check "Ist die Rechnung
  // storniert?" would meet "rechnung" and "stornier" and get the article on cancelling. The result
  // is the same undefined as when no row fits, so a caller can't tell the two apart.
  if (!asksForWay(text) || has(text, "count") || has(text, "bills")) return undefined;
  // Who speaks "am Telefon" asks for none, but hours may be entered "në telefon".
  const read = [...readings(text.replace(PARTED, "$& $2$1")), ` ${norm(text)}`];
  // A name is in no list, so this word stands in for it. In "Wie teile ich Luan ein?" the parted
  // verb has been joined to "einteile" above, which meets "einteil", and the added word meets the
  // staff: together they give the week plan. The leading space follows the form of the normalized
  // text before it.
  if (isOfStaff) read.push(" mitarbeiter");
  // Both lists are tested on their own, so the two words may stand in any order. "Wie lade ich
  // einen Plan hoch?" gains "hochlade" from PARTED; with "plan" this fits the first row on plans.
  // The row that stands first wins, not the one with the most hits.
  const found = TASKS.find(
    ([, things, verbs]) => matchesAny(read, things) && matchesAny(read, verbs),
  )?.[0];
  // "Wie sehe ich, ob ein Angebot angenommen wurde?"
  if (found === CONVERT && SEES.test(text)) return undefined;
  // "Wie schicke ich ein Angebot per WhatsApp?"
  if (found === FROM_MESSAGE && has(text, "send")) return "Dokumente per E-Mail senden";
  // Stamping needs one word only and so comes last. Tested earlier, it would take "Wie verbinde
  // ich ein Handy zum Stempeln?" away from the article on connecting a phone, which fits through
  // "handy" and "verbind".
  return found ?? (matchesAny(read, STAMP) ? "Stempelzeiten und Stunden" : undefined);
}

/**
 * The address is given without its "#/", so "fristen" becomes "#/fristen". The way lists the
 * labels from the outside in, such as the settings and then their tab. The words pass through
 * stems like those of the tasks, which is why both can share the lists at the top.
 */
const page = (href: string, way: readonly TextKey[], words: string): NamedPlace => ({
  ...{ way, href: `#/${href}`, words: stems(words) },
});

/** No article tells of them. */
const OWN_PAGES: readonly NamedPlace[] = [
  page("einstellungen/cloud", ["Einstellungen", "Pelmor Cloud"], "=cloud, pelmor cloud, =cloudin"),
  page(
    "einstellungen/bank",
    ["Einstellungen", "Bank & Steuer"],
    "bankkonto, bankverbindung, compte bancaire, llogarine bankar, llogari bankar",
  ),
  page("fristen", ["Fristen"], "=frist, =fristen, echeance, =afat, =afatin, =afati"),
  page(
    "eingang",
    ["Eingangsrechnungen"],
    `eingangsrechnung, lieferant, fournisseur, furnitor, fature hyrese, faturen hyrese, faturat hyrese`,
  ),
  page(
    "ausruestung",
    ["Kleidung & Ausrüstung"],
    "arbeitskleid, kleidung, werkzeug, ausrustung, vetement, outil, equipement, veshj, pajisj, vegla",
  ),
  page("mitarbeiter", ["Mitarbeiter"], "fuhrerschein, =permis, patent, arbeitsvertrag"),
  page(
    "fuhrpark",
    ["Fuhrpark"],
    `${VEHICLES}, =tuv, hauptuntersuchung, =mfk, controle technique, kontroll teknik, kontrollin teknik, kolaudim`,
  ),
  page(
    "baustellen",
    ["Baustellen"],
    "=notiz, =notizen, ajouter une note, ecrire une note, =notes, shenim",
  ),
];

/** Their articles are better, where one fits. */
const PAGES: readonly NamedPlace[] = [
  page("rechnungen", ["Rechnungen"], INVOICES),
  page("angebote", ["Angebote"], OFFERS),
  page("berichte", ["Arbeitsberichte"], "bericht, rapport, raport, =material, materiel, materiali"),
  page(
    "leistungen",
    ["Leistungen"],
    "leistung, katalog, =preis, =preise, prestation, =prix, sherbim, cmim",
  ),
  page("termine", ["Termine"], "termin, rendez vous, =rdv, takim"),
  page("kunden", ["Kunden"], "kunde, kunden, client, klient"),
  page("baustellen", ["Baustellen"], "baustell, chantier, kantier"),
  page("mitarbeiter", ["Mitarbeiter"], STAFF),
];

/** "Wie suche ich …?", but not "Wie komme ich zur Baustelle?" */
const DOES = new RegExp(
  [
    "^\\W*(?:wie|wo(?! find)) (?!seh|steh|lieg|komm|fahr|erreich|arbeit|hab|sind|bin|war|soll|verdien)\\p{L}+ (?:ich|man|wir)",
    "^\\W*(?:comment|où) (?!aller|joindre|contacter|trouver|voir)(?:\\p{L}+(?:er|ir|re))",
    "^\\W*(?:ku|si) (?:[eiu]|t[ëeai]) (?!gje|sho|kam)\\p{L}+oj(?!\\p{L})",
    "^\\W*(?:si t[ëeai]|si t['’]i|qysh me) (?!(?:[ei] )?(?:shk|arri))",
  ].join("|"),
  "iu",
);

/** Nothing is ordered here. */
const ORDERS = stems("bestell, commander, porosit");

/** The page where something is done. */
export const pageFor = (text: string, isOwn: boolean): NamedPlace | undefined => {
  // DOES is narrower than HOW: "Kann ich …" passes there but not here, and nothing before the
  // asking word is skipped except signs and spaces. Without it "Wie komme ich zur Baustelle?"
  // would meet "baustell" and open the list of sites instead of being left to others.
  if (!DOES.test(text) || has(text, "count") || has(text, "print")) return undefined;
  // Only the words of the question itself count here: no parted verb is joined and no name is
  // turned into "mitarbeiter". The verb matters for the form of the sentence alone, so "Wie suche
  // ich einen Termin?" finds its page by "termin".
  const read = readings(text);
  // This has to come before the lookup, which sees only the thing: "Wie bestelle ich Material?"
  // would otherwise lead to the work reports, because "material" is one of their words.
  if (matchesAny(read, ORDERS)) return undefined;
  // One call searches one list and never falls back to the other, so whoever wants both has to
  // call twice. The same page can stand in both with different words: a driving licence leads to
  // the staff page when isOwn is true, the word "Mitarbeiter" when it is false.
  return namedIn(read, isOwn ? OWN_PAGES : PAGES);
};
