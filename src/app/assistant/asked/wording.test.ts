// The same question in other words.

import { expect, test } from "vitest";
import { type Lang, translate } from "../../../core/base/i18n.ts";
import { ask, open, REFUSED, says } from "./firm.ts";

// Asks things in two ways and expects one answer: as people type or say them, and in a plain form
// that serves as the measure. For the most part the expected text isn't written down but is itself
// the answer to the plain question, so a change of the sample data or of a sentence reaches both
// sides. `says` gives the words of an answer, `ask` the whole of it with its rows. `open` sets
// firm and language for what follows, so it has to come before the questions of a language and
// before `translate`. Where the comparison would prove too little, the later tests name the
// sentence or row itself.
test("everyday misspellings of short words are understood", () => {
  // Each entry has its language, what was typed and what was meant. The slips are of several
  // kinds: a letter left out ("offne"), a sound written as heard ("ki", "tüf") and an ending
  // dropped ("nächst woch").
  const pairs: readonly (readonly [Lang, string, string])[] = [
    ["de", "wan kommt der tüf", "Wann kommt der TÜV?"],
    ["de", "wer hat nächst woch urlaub", "Wer hat nächste Woche Urlaub?"],
    ["de", "offne rechnungn", "Offene Rechnungen"],
    ["fr", "ki travaille demin", "Qui travaille demain ?"],
    ["fr", "coment corriger les heures", "Comment corriger les heures ?"],
    ["fr", "chifre d'afaire septembre", "Chiffre d'affaires septembre"],
    ["sq", "kush punon nesr", "Kush punon nesër?"],
    ["sq", "sa na ka borgj faller", "Sa na ka borxh Faller?"],
  ];
  for (const [lang, typed, meant] of pairs) {
    // The firm is opened anew for each pair, because the languages change from one pair to the
    // next.
    open(lang);
    // `toBe` compares the texts letter by letter, so the typed words must leave no trace in the
    // answer.
    expect(says(typed)).toBe(says(meant));
  }
});

test("a word more, another spelling or a clause beside it ask the same", () => {
  // The left question may be longer, shorter or in dialect; the right one sets the meaning. Many
  // pairs fix a reading that isn't plain: "RE2026-15" is filled up to "RE-2026-0015", "1 muj" is
  // 30 days, and "Jan" is the month and no person. Words for a time depend on `TODAY`, 13 October
  // 2026: last Friday is 9 October, June is the one of 2027, and Easter runs from 26 to 29 March,
  // so it is the next one too. A clause that just gives the reason, such as being on the phone,
  // has to change nothing.
  const pairs: Readonly<Record<Lang, readonly (readonly [string, string])[]>> = {
    de: [
      ["wo stell ich die zahlungsfrist um", "Wo stelle ich die Zahlungsfrist ein?"],
      ["Wer hat diesen Monat noch Urlaub?", "Wer hat diesen Monat Urlaub?"],
      [
        "Sabine, wann muss die Meldung an die SOKA raus?",
        "Wann muss die Meldung an die SOKA raus?",
      ],
      ["Nummer vom Architekten der Baustelle Steinbrenner", "Telefon vom Architekten"],
      ["was schulden wir dem Werkzeugkontor", "Was schulden wir Werkzeug-Kontor Ortenau?"],
      ["Bis wann muss der Bericht zur SOKA-BAU?", "Wann ist die Meldung an die SOKA-BAU fällig?"],
      [
        "Steh vor Haus C und komm nicht rein, wie ist die Nummer vom Hauswart?",
        "Nummer Hauswart Haus C",
      ],
      ["Wann muss der nächste Wagen zum Service?", "Wann muss das nächste Auto zum Service?"],
      ["Welcher Wagen ist frei?", "Welches Auto ist frei?"],
      ["Neuen Wagen anlegen", "Neues Auto anlegen"],
      ["Was ist schon ewig offen?", "Überfällige Rechnungen"],
      ["Welche Lieferantenrechnungen sind seit langem offen?", "Überfällige Lieferantenrechnungen"],
      ["sämtliche Baustellen in Lahr", "Alle Baustellen in Lahr"],
      ["Wer hat schon lange nicht bezahlt?", "Wer ist mit der Zahlung im Verzug?"],
      ["Endtermin Büroetage", "Wann ist die Büroetage fertig?"],
      ["Wer hat gestern nichts aufgeschrieben?", "Wer hat gestern keine Stunden eingetragen?"],
      ["Welche Prüfungen stehen bald an?", "Welches Fahrzeug muss bald zum TÜV?"],
      [
        "überfällige rechnungen ohne mahnung",
        "Welche überfälligen Rechnungen haben wir noch nicht gemahnt?",
      ],
      ["was ist bei faller noch zu tun", "Welche Fristen gibt es für Faller?"],
      ["letzte drei zahlungen", "Die letzten drei Zahlungen"],
      ["mit welchem auto ist sven unterwegs", "Welches Auto fährt Sven?"],
      ["haben wir alle baustellen abgerechnet", "Welche Baustellen sind noch nicht abgerechnet?"],
      [
        "Bei welchen Rechnungen fehlt noch die zweite Hälfte?",
        "Welche Rechnungen sind zur Hälfte bezahlt?",
      ],
      ["wieviele mahnungen sind draussen", "Wie viele Mahnungen haben wir verschickt?"],
      [
        "Was kommt in den nächsten 14 Tagen rein, wenn alle pünktlich zahlen?",
        "Was kommt in den nächsten 14 Tagen rein?",
      ],
      ["rechnung 2026-0026 bezahlt?", "RE-2026-0026 bezahlt?"],
      ["wer hat am Freitag noch nichts zu tun", "Wer ist am Freitag frei?"],
      ["wann muss der TÜV beim Bus gemacht werden", "Wann muss der Transporter zum TÜV?"],
      ["was haben wir bei Schnurr bestellt", "Was haben wir bei Schnurr gekauft?"],
      [
        "welche baustellen müssen wir noch abrechnen",
        "Welche Baustellen sind noch nicht abgerechnet?",
      ],
      [
        "aufträge die fertig aber noch nicht abgerechnet sind",
        "Welche fertigen Baustellen sind noch nicht abgerechnet?",
      ],
      ["letztes Angebot zeigen", "Was ist das letzte Angebot?"],
      ["Wie ändere ich die Sprache?", "Wo ändere ich die Sprache vom Programm?"],
      ["Umsatz 2026 ohne MwSt", "Umsatz 2026"],
      ["wie legt man eine baustelle an", "Wie lege ich eine Baustelle an?"],
      ["gröste rechnung dieses jahr", "größte Rechnung dieses Jahr"],
      ["grösten kunden dieses jahr", "größte Kunden dieses Jahr"],
      ["welche angebote über 5000 euro laufen noch", "offene Angebote über 5000 Euro"],
      ["Was wird diesen Monat noch fertig?", "Welche Baustellen werden diesen Monat fertig?"],
      ["Können wir den Anhänger am 20. haben?", "Ist der Anhänger am 20. frei?"],
      ["Hat Luan nächste Woche was zu tun?", "Wo arbeitet Luan nächste Woche?"],
      ["Wer hat die Duschen in der Turnhalle gefliest?", "Wer hat in der Turnhalle gearbeitet?"],
      ["Kilometerstand Pritsche", "Kilometerstand Pritschenwagen"],
      ["wie mahne ich einen kunden der nicht zahlt", "Wie schicke ich eine Mahnung?"],
      ["Was haben wir bei Frau Seger verdient?", "Gewinn Baustelle Seger"],
      ["Was müssen wir noch verrechnen?", "Was ist abzurechnen?"],
      ["Wen kann ich morgen nach Lahr schicken?", "Wer arbeitet morgen wo?"],
      ["Kriegt Steinbrenner noch ne Rechnung von uns?", "Was ist bei Steinbrenner abzurechnen?"],
      ["Herr Kiefer will wissen was das Laminat jetzt kostet", "Was kostet Laminat?"],
      ["Wie viele Leute haben wir morgen in Lahr?", "Wer ist morgen in Lahr?"],
      ["Wie viel hat Seger bis jetzt gezahlt?", "Wie viel hat Seger insgesamt gezahlt?"],
      ["Wer bekommt diese Woche noch Geld von uns?", "Was müssen wir diese Woche zahlen?"],
      ["Was kann ich jetzt verrechnen?", "Was ist abzurechnen?"],
      ["Was müssen wir jetzt bezahlen?", "Was müssen wir noch zahlen?"],
      ["Wie hoch ist die Miete für unsere Werkstatt?", "Was kostet uns die Miete?"],
      ["Was ist bei Frau Seger hängen geblieben?", "Gewinn Baustelle Seger"],
      ["Wie viele Arbeiter haben wir?", "Wie viele Mitarbeiter haben wir?"],
      ["Wer ist im Urlaub, ich muss die Einteilung machen", "Wer ist im Urlaub?"],
      ["Kann Marek einen Anhänger ziehen?", "Darf Marek den Anhänger fahren?"],
      ["unsere Lieferanten", "Welche Lieferanten haben wir?"],
      ["Welche Mitarbeiter haben wir?", "Wie viele Mitarbeiter haben wir?"],
      ["unsere Mitarbeiter", "Wie viele Mitarbeiter haben wir?"],
      ["Kunden", "Welche Kunden haben wir?"],
      ["RE2026-15", "RE-2026-0015"],
      ["Mahnung für RE 2026 0024", "Mahnung für RE-2026-0024"],
      ["offen", "Was ist noch offen?"],
      ["Preisliste", "Welche Leistungen bieten wir an?"],
      ["Angebotsquote", "Annahmequote"],
      ["Wer hat uns am meisten Geld gebracht?", "Größte Kunden"],
      ["Wie viele Mitarbeiter fehlen heute?", "Wer fehlt heute?"],
      ["Wie viel ist noch offen von Seger, ich telefoniere gerade mit ihr", "Was schuldet Seger?"],
      ["Wen muss ich heute anrufen?", "Angebote ohne Antwort"],
      ["Was muss ich bestellen?", "Was muss ich noch bestellen?"],
      ["Was muss in der Wohnung 7 noch gemacht werden?", "Offene Aufgaben Wohnung 7"],
      ["Welche Angebote sind offen und wie lange gelten sie noch?", "Offene Angebote"],
      ["Wie kommen wir in die Wohnung 7 rein?", "Schlüssel Wohnung 7"],
      ["Wie viele sind wir?", "Wie viele Mitarbeiter haben wir?"],
      ["Ich müsste mal wissen, was Steinbrenner noch schuldet", "Was schuldet Steinbrenner noch?"],
      ["Haben wir im September Geld bekommen?", "Zahlungseingänge im September"],
      ["Kommt Herr Kiefer morgen ins Büro?", "Termine mit Kiefer morgen"],
      ["Sind wir diese Woche bei Faller?", "Termine mit Faller diese Woche"],
      ["Wer hat an Weihnachten Urlaub?", "Urlaub vom 24.12. bis 26.12."],
      ["Wer hat an Ostern Urlaub?", "Urlaub vom 26.3. bis 29.3."],
      ["Zeig mir die offenen Angebote", "Offene Angebote"],
      ["Wem muss ich eine Rechnung schicken?", "Was ist abzurechnen?"],
      ["Wer ist der Bauleiter auf der Büroetage?", "Bauleiter Büroetage"],
      ["Sind alle Stunden vom September eingetragen?", "Fehlende Stunden September"],
      ["Welcher Mitarbeiter hat am meisten Urlaub?", "Wer hat noch am meisten Urlaub?"],
      ["Krankmeldung eintragen", "Wie trage ich eine Krankmeldung ein?"],
      ["Wie hoch ist die Telefonrechnung?", "Ist die Telefonrechnung bezahlt?"],
      ["Welche Lieferanten haben wir?", "Größte Lieferanten"],
      ["Welche Rechnungen an Faller sind bezahlt?", "Zahlungen von Faller"],
      ["Wie viele Tage haben wir auf dem Dachgeschoss gearbeitet?", "Stunden Dachgeschoss"],
      ["Schaden melden", "Fahrzeuge mit QR-Code"],
      ["Ist das Bad von Brandner fertig?", "Wann war das Bad von Brandner fertig?"],
      ["Haben wir einen Kunden in Gengenbach?", "Welche Kunden haben wir in Gengenbach?"],
      ["Zeig mir die Kunden in Lahr", "Kunden in Lahr"],
      ["Nadine, wann ist die Besprechung?", "Wann ist die Besprechung?"],
      ["Anzahl Mitarbeiter", "Wie viele Mitarbeiter haben wir?"],
      ["Wie hoch ist die Anzahl der offenen Rechnungen?", "Offene Rechnungen"],
      ["anzahl lieferanten", "Wie viele Lieferanten haben wir?"],
      ["Anzahl Stunden Luan September", "Stunden Luan September"],
      ["Auftragsbestand", "Welche angenommenen Angebote sind noch nicht abgerechnet?"],
      ["Anzahlungen 2026", "Welche Anzahlungen haben wir 2026 bekommen?"],
      ["unterschriebene Rapporte", "unterschriebene Arbeitsberichte"],
      ["Bei wem haben wir Ausstände?", "Offene Rechnungen"],
      ["Was kostet ein Facharbeiter?", "Preis Arbeiter"],
      ["Urlaubstage im September", "Urlaub im September"],
      ["Abwesend im September", "Wer war im September 2026 abwesend?"],
      ["Fristen im Juni", "Fristen im Juni 2027"],
      ["Termine letzten Freitag", "Termine am 9.10.2026"],
      ["Wer arbeitete am Freitag?", "Wer hat am Freitag gearbeitet?"],
      ["Zahlungen Jan", "Zahlungen Januar"],
      ["Einnahmen von Jan", "Einnahmen Januar"],
      ["Stunden Luan Jan", "Stunden Luan Januar"],
      ["Umsatzübersicht über 2025", "Umsatz 2025"],
      ["Öffnet die Baustellen", "Öffne die Baustellen"],
      ["Rentabilität pro Baustelle", "Nachkalkulation aller Baustellen"],
      ["Nachkalkulation", "Budget einer Baustelle"],
      ["Rechnung anlegen", "Rechnung erstellen"],
      ["Wer war gestern hier?", "Wer war gestern da?"],
      ["Wer hat noch nicht geantwortet?", "Angebote ohne Antwort"],
      ["Wo muss ich nachfassen?", "Angebote ohne Antwort"],
      ["Top 5 Kunden", "Größte Kunden"],
      ["Angenommene Angebote ohne Rechnung", "Auftragsbestand"],
    ],
    sq: [
      ["cilat fatura i kemi na per me i pagu", "cilat fatura duhet me i pagu"],
      ["punishte qe ka mbaru e hala ska fature", "cilat punishte kan mbaru e s'jan faturu"],
      ["qmimi per lyrje muri", "qmimi per lyerje muri"],
      ["qarkullimi jan", "qarkullimi janar"],
      ["A kemi humbur para?", "A kemi humb para?"],
      ["Shkoni te faturat", "Hap faturat"],
      ["Kush është i smutë?", "Kush është i sëmurë?"],
      ["Sa për qind e ofertave janë pranuar?", "Sa përqind e ofertave janë pranuar?"],
      ["faturat Nën 2025", "faturat nëntor 2025"],
      ["ku e gjej qelsin per banesen 7 te Falleri", "ku eshte qelesi per Wohnung 7"],
      [
        "si me shkru oret kur e kan harru me shtyp orën",
        "si me shkru oret kur e kan harru me stemplu",
      ],
      ["sa kushton nji thes çimento", "Was kostet ein Sack Zement"],
      ["sa e kemi qiran e depos", "sa e kemi qiranë"],
      ["sa i merr ora Svenit", "sa e ka rrogën Sveni"],
      ["a ka hy ne pune Nadine sot", "a ka fillu Nadine sot"],
      ["a u paraqit Nadine sot", "a ka fillu Nadine sot"],
      ["a osht naj vetur e prishur", "a ka dëme në vetura"],
      ["sa lek na hyn sivjet deri tash", "pagesat prej janarit deri sot"],
      ["qka kemi na me pagu kete jave", "qka kemi me pagu kete jave"],
      ["deri kur duhet me e qu raportin te SOKA-BAU", "kur e kena SOKA-BAU"],
      ["afati i SOKA-BAU", "kur e kena SOKA-BAU"],
      ["objektet ne Offenburg", "Kantieret në Offenburg"],
      ["te gjitha objektet ne Lahr", "Të gjitha kantieret në Lahr"],
      ["kush ka kohe qe s'ka pagu", "Kush është me vonesë me pagesë?"],
      ["klientët", "Cilët klientë kemi?"],
      ["kush vonon me pagesë", "Cilat fatura janë me vonesë?"],
      ["katalogu", "Cilat shërbime ofrojmë?"],
      ["ofertat e skadume", "Ofertat e skaduara"],
      ["a i kem faturu krejt objektet", "Cilat kantiere nuk janë faturuar?"],
      ["ofertat ma t'mdhaja se 10000", "Ofertat mbi 10000 euro"],
      ["kush nuk ka punu dje", "Wer hat gestern nicht gearbeitet?"],
      ["faturat qe jan vonu ma shum se 1 muj", "Cilat fatura janë me vonesë më shumë se 30 ditë?"],
      ["sa fitum vitin e kalum", "Sa kemi fituar vitin e kaluar?"],
      ["sa or ka bo Arbeni kit jav", "Sa orë ka punuar Arbeni këtë javë?"],
      ["sa or kem bo n'shtator", "Sa orë kemi punuar në shtator?"],
      ["kush o sot n'pun", "Kush punon sot?"],
      ["sa kohe shtese i ka Luani", "Orët shtesë të Luanit"],
      ["qarkullimi 2026 pa TVSH", "qarkullimi 2026"],
      ["sa pushim i ka met Tobiasit", "sa pushim i ka mbet Tobiasit"],
      ["sa pare na kan met me i marr", "Kush na ka borxh?"],
      ["kur ka fillu me punu te ne Nadine", "prej kur punon Nadine te ne"],
      ["kur ka ardh Nadine ne firme", "prej kur punon Nadine te ne"],
      ["qe sa kohe punon Nadine te ne", "prej kur punon Nadine te ne"],
      ["desha me dit kush punon sot", "kush punon sot"],
      ["o shef kush punon sot", "kush punon sot"],
      ["orari i javes", "plani i javes"],
      ["cilave kliente duhet mju qu kujtese", "kujt duhet me i dergu kujtese"],
      ["çka mbarojmë këtë javë", "cilat kantiere mbarojnë këtë javë"],
      ["a osht e lir rimorkja me 20", "A është rimorkio e lirë më 20?"],
      ["qka kemi per me faturu ende", "cka duhet me faturu"],
      ["sa e kem qmimin per laminat", "sa kushton laminati"],
      ["sa kemi fitu te kantieri i katrin seger", "fitimi kantieri katrin seger"],
      ["Me thirri Faller, a ia kemi dergu faturen?", "faturat Faller"],
      ["cilat raporte nuk jane ende nenshkru", "raportet e panenshkruara"],
      ["sa kushton me i ly muret", "sa kushton me i lye muret"],
      ["qka mundem me faturu tash", "cka duhet me faturu"],
      ["cka nuk guxoj me harru javen tjeter", "afatet javen tjeter"],
      ["sa vetë jemi në firmë", "sa puntor i kena"],
      ["sa punonjës kemi", "sa puntor i kena"],
      ["cilët klientë duhet me i thirr", "oferta pa përgjigje"],
      ["sa punëtorë mungojnë sot", "kush mungon sot"],
      ["cilat fatura kanë skadu", "faturat me vonesë"],
      ["kush është në pushim, duhet me ba planin", "kush është në pushim"],
      ["si ta shtojme nje klient", "si ta shtoj nje klient"],
      ["furnitorët", "cilët furnitorë i kemi"],
      ["sa orë mbesin te banjat", "orët te Bäder, Haus C"],
      ["kur fillon puna te shkallët", "kur fillon puna te Treppenhäuser"],
      ["sa i kena pagu Schnurrit", "sa i kemi pagu Schnurr"],
      ["cilat oferta jan ende hapun", "ofertat e hapura"],
      ["qka kem me bo nesër", "cka duhet me kry neser"],
      ["sa e kemi faturën e telefonit", "a është pagu fatura e telefonit"],
      ["kush është me pushim mjekësor", "kush osht i smurt"],
      ["cili punëtor ka ma shumë pushim", "kush ka ende ma shumti pushim"],
      ["a ka puna te Faller këtë javë", "terminet me Faller këtë javë"],
      ["kujt duhet me i dërgu faturë", "cka duhet me faturu"],
      ["kush ka pushim për Krishtlindje", "pushimet prej 24.12. deri 26.12."],
      ["numri i punëtorëve", "sa puntor i kena"],
      ["numri i klienteve", "sa klientë kemi"],
      ["sa është numri i faturave të hapura", "faturat e hapura"],
      ["Çmimi i prishjes së murit", "Sa kushton Abbruch Innenwand?"],
      ["Takimet të premten e kaluar", "Takimet më 9.10.2026"],
      ["Cilat fatura nuk janë ende me vonesë?", "Faturat pa kalu afati"],
      ["Skadencat", "Afatet"],
      ["Faturat pa përgjigje", "Faturat e hapura"],
      ["Klientët më të vegjël", "Klienti më i vogël"],
      ["Notat e kreditit nga furnitorët", "Nota krediti nga furnitorët"],
      ["Kush ka hyrë në punë këtë vit?", "Kush ka fillu te ne këtë vit?"],
    ],
    fr: [
      ["quels devis on a gagné en septembre", "devis gagnés en septembre"],
      ["date de fin combles", "Quand finit le chantier combles ?"],
      ["clients qui n'ont pas payé depuis longtemps", "Qui est en retard de paiement ?"],
      ["quels contrôles arrivent bientôt", "Quels contrôles techniques arrivent bientôt ?"],
      ["quels devis sont ouverts depuis longtemps ?", "Devis sans réponse"],
      ["nos clients", "Quels clients avons-nous ?"],
      ["catalogue", "Quelles sont nos prestations ?"],
      ["collaborateurs", "Combien de collaborateurs avons-nous ?"],
      ["Quels devis attendent une réponse ?", "Offres sans réponse"],
      ["combien de jours d'absence en septembre", "Absences en septembre"],
      ["le chantier le plus rentable", "Quel chantier rapporte le plus ?"],
      ["Quels chantiers ne sont pas rentables ?", "Quels chantiers sont en perte ?"],
      ["Recettes de septembre", "Chiffre d'affaires de septembre"],
      ["quel est le loyer de l'atelier", "Combien nous coûte le loyer ?"],
      ["qu'est ce qu'on doit à Schnurr", "Combien doit-on à Schnurr ?"],
      ["montant total des devis envoyés ce mois", "Quels devis avons-nous envoyés ce mois-ci ?"],
      ["facture 2026-0019", "RE-2026-0019"],
      ["qui n'a rien à faire vendredi", "Qui est libre vendredi ?"],
      ["sur quels chantiers on a travaillé le mois dernier", "Heures par chantier le mois dernier"],
      ["travaux terminés mais pas facturés", "Chantiers finis mais pas encore facturés"],
      ["qui a la camionnette en ce moment", "qui a le fourgon en ce moment"],
      ["jours de maladie cette année, par personne", "jours de maladie cette année"],
      ["rappelle-moi les factures ouvertes", "factures ouvertes"],
      ["On peut avoir la remorque le 20 ?", "La remorque est libre le 20 ?"],
      ["total facturé à Foyers du Ried en 2026 hors taxe", "facturé à Foyers du Ried en 2026"],
      ["Bonjour, j'ai Brandner au téléphone, il demande où en est sa facture", "factures Brandner"],
      ["qu'est-ce qu'on termine cette semaine ?", "chantiers qui se terminent cette semaine"],
      ["rendez-vous terminés hier", "rendez-vous hier"],
      ["Combien de véhicules sont libres ?", "Quels véhicules sont libres ?"],
      ["rapports pas encore signés", "rapports non signés"],
      ["comment relancer un client qui paie pas", "comment envoyer une relance"],
      ["Seger a payé, qu'est-ce qui reste ouvert ?", "Seger factures ouvertes"],
      ["Qui a écrit la facture de Faller ?", "factures Faller"],
      ["Seger a payé combien jusqu'à maintenant ?", "Seger a payé combien en tout ?"],
      ["On a gagné combien sur les combles de Mme Seger ?", "bénéfice combles Seger"],
      ["qu'est ce que je peux facturer maintenant", "rapports à facturer"],
      ["A quelle heure je vois Kieffer pour son devis ?", "rendez-vous Kieffer"],
      ["comment on rentre sur le chantier steinmetz", "code d'accès chantier Steinmetz"],
      [
        "Qu'est-ce que je ne dois pas oublier la semaine prochaine ?",
        "échéances semaine prochaine",
      ],
      ["combien on est dans l'entreprise", "combien de salariés avons-nous ?"],
      ["on est combien ?", "combien de salariés avons-nous ?"],
      ["combien de collaborateurs avons-nous ?", "combien de salariés avons-nous ?"],
      ["Qui est en congé, je dois faire le planning", "Qui est en congé ?"],
      ["João peut tracter une remorque ?", "João a le droit de conduire la remorque ?"],
      ["comment j'ajoute un chantier", "comment ajouter un chantier"],
      ["comment j'ajoute un client", "comment ajouter un client"],
      ["nos fournisseurs", "Quels fournisseurs avons-nous ?"],
      ["quels clients dois-je appeler", "devis sans réponse"],
      ["quels clients n'ont pas reçu de facture", "rapports à facturer"],
      ["qui est en congé maladie ?", "qui est malade ?"],
      ["Qu'est-ce qu'on a fait hier ?", "qui a travaillé où hier ?"],
      ["Est-ce que M. Kieffer vient demain ?", "rendez-vous Kieffer demain"],
      ["À combien s'élèvent les factures impayées de Steinmetz ?", "factures ouvertes Steinmetz"],
      ["montre-moi les chantiers en retard", "chantiers en retard"],
      ["Quels sont les horaires de Luan demain ?", "où travaille Luan demain ?"],
      ["À qui dois-je envoyer une facture ?", "rapports à facturer"],
      ["nombre de salariés", "combien de salariés avons-nous ?"],
      ["Quel est le nombre d'ouvriers ?", "combien de salariés avons-nous ?"],
      ["nb de fournisseurs", "combien de fournisseurs avons-nous ?"],
      ["carnet de commandes", "quels devis acceptés ne sont pas encore facturés"],
      ["Qu'avons-nous vendu le mois dernier ?", "Chiffre d'affaires du mois dernier"],
      ["Où trouver le ciment ?", "Où acheter du ciment ?"],
      ["Créer une facture", "Faire une facture"],
      ["Qui sera là lundi ?", "Qui travaille lundi ?"],
      ["Luan est allé où hier ?", "Où était Luan hier ?"],
      ["Heures non saisies", "Heures manquantes"],
      ["Tu m'affiches les chantiers ?", "Affiche les chantiers"],
      ["le prix d'une heure de manoeuvre", "le prix d'une heure de manœuvre"],
      [
        "pointure de Thierry pour les chaussures de sécu",
        "pointure de Thierry pour les chaussures",
      ],
    ],
  };
  // Written out rather than taken from the keys of `pairs`, whose type would be plain strings and
  // no longer fit `open`.
  for (const lang of ["de", "sq", "fr"] as const) {
    // Once for each language is enough, as asking changes nothing that a later question needs.
    open(lang);
    // Both columns are asked in full and compared as lists, so one run shows each pair that
    // differs and not just the first.
    expect(pairs[lang].map(([question]) => says(question))).toEqual(
      pairs[lang].map(([, plain]) => says(plain)),
    );
  }
});

// The words in brackets tell what the answer was narrowed to. They show that "combles" or "cages
// d'escalier" was understood as a work; taken for a supplier, it would lead to what the firm has
// to pay.
test("a work is named as the question does, and its words make no supplier of it", () => {
  open("fr");
  // The brackets belong to the expected text: without them the name could also be found in a
  // subject or in a sentence about something not found.
  for (const [question, work] of [
    ["montant du devis cages d'escalier", "(cages d'escalier)"],
    ["facture pour les combles", "(combles)"],
    ["facture de la station de pompage nord", "(station de pompage nord)"],
  ] as const) {
    // What comes back is the wording of the question, in small letters and in French, and not the
    // title that the work has in the data.
    expect(says(question)).toContain(work);
  }
  // Here the name is typed in small letters and comes back with capitals, so it isn't the typed
  // text that is repeated. This is why it stands outside the loop above.
  expect(says("facture station du ladhof")).toContain("(Station du Ladhof)");
});

// The site is named, not the customer or a number, and the kind of document narrows further what
// was found.
test("documents are found by the site that they are for", () => {
  open("de");
  // One of the two invoices below: the narrower word must not bring the other one along.
  expect(ask("Schlussrechnung Ausbau Dachgeschoss")?.rows).toHaveLength(1);
  // The general word takes the final invoice for an invoice like the other, so the site has two.
  expect(ask("Rechnungen Ausbau Dachgeschoss")?.rows).toHaveLength(2);
  // The count at the start shows that the site picks a single offer, and its name has to stand in
  // the same sentence.
  expect(says("Angebot Ausbau Dachgeschoss")).toMatch(/^1 Angebot .*Ausbau Dachgeschoss/);
});

// When the whole of what was ordered is billed already, a bare "none found" would sound as if an
// invoice were still to be written. So the answer gives the reason and shows the invoice that did
// bill it.
test("who asks for a final invoice learns that the whole work is billed without one", () => {
  // Each entry has two questions: the first about a work that is fully billed, the second about
  // the offices, where the same sentence would be wrong. The site may be named, as in German and
  // Albanian, or just the customer, as in French.
  for (const [lang, question, office] of [
    [
      "de",
      "Haben wir für die Badsanierung Weingartenstraße schon eine Schlussrechnung geschrieben?",
      "Schlussrechnung Büroetage",
    ],
    [
      "sq",
      "A e kemi bo faturen perfundimtare per Badsanierung Weingartenstraße?",
      "Fatura përfundimtare Büroetage",
    ],
    ["fr", "Avons-nous déjà fait la facture finale pour Brandner ?", "Facture finale bureaux"],
  ] as const) {
    // Has to come before `translate` below, which takes no language and goes by the one that is
    // open.
    open(lang);
    // The German sentence is the key, and what comes back is its wording in the language of the
    // entry.
    const none = translate("Keine Schlussrechnung: Was bestellt war, ist schon ganz abgerechnet.");
    // The empty object stands in for a missing answer, so the checks below fail with a message
    // instead of the destructuring throwing.
    const { say, rows } = ask(question) ?? {};
    // Tied to the start with `^`: the reason comes first, and what was found may follow it.
    expect(say).toMatch(new RegExp(`^${none}`));
    // The same invoice for all three entries, since the bathroom and the customer lead to one
    // work.
    expect(rows?.[0]?.t).toContain("RE-2026-0026");
    // The counter-check: a final invoice for the offices is still to come, so nobody may be told
    // that all is billed. The text beside it is shown when this fails.
    expect(says(office), "one of its floors isn't billed yet").not.toContain(none);
  }
});

// Unlike the slips and longer sentences above, these are different words for one thing, and partly
// different languages. The firm stays German throughout, so an Albanian or French question has to
// be understood and yet answered in German.
test("other words for the same thing ask the same", () => {
  open("de");
  // The pairs also draw borders. "Noch nicht fertig" means the sites that are running, while
  // "s'jan fillu hala" means those that are planned. "Wie lange ist Tobias noch im Urlaub?" asks
  // for the day he is back, and a delay counted in days is the same matter as being late at all. A
  // request for help leads to what the assistant can do, not to a refusal.
  const pairs = [
    ["Mit wem machen wir am meisten Geschäft?", "Beste Kunden"],
    ["Ist Luan am Donnerstag frei?", "Wo ist Luan am Donnerstag?"],
    ["Projektliste", "Baustellenliste"],
    ["Projektstatus", "Baustellenliste"],
    ["Gewinnmarge 2026", "Gewinn 2026"],
    ["Welche Baustellen sind nicht rentabel?", "Welche Baustellen machen Verlust?"],
    ["Restferien Luan", "Resturlaub Luan"],
    ["Was ist ueberfaellig?", "Was ist überfällig?"],
    ["Haben wir Regie?", "Arbeitsberichte"],
    ["Baustellenrapporte", "Arbeitsberichte"],
    ["Ist Luan am Montag auf der Baustelle Haus C?", "Luan Montag"],
    ["was macht luan am donnerstag", "Wo ist Luan am Donnerstag?"],
    ["Takimet e nesërme", "Termine morgen"],
    ["Qu'est-ce que j'ai demain ?", "Termine morgen"],
    ["Est-ce qu'on a quelque chose jeudi ?", "Termine am Donnerstag"],
    ["À quelle heure est mon rendez-vous avec Kiefer ?", "Termin Kiefer"],
    ["Welche Rechnungen haben wir im September erstellt?", "Rechnungen September"],
    ["Quelles factures dois-je encore écrire ?", "Was ist abzurechnen?"],
    ["Welche Mitarbeiter sind heute in Kehl?", "Wer ist heute in Kehl?"],
    ["Was haben wir im August fakturiert?", "Umsatz August"],
    ["Wie viel haben wir im August verrechnet?", "Umsatz August"],
    ["Wann müssen die Kinzigwerke zahlen?", "Kinzigwerke offene Posten"],
    ["Qu'est-ce qu'on doit encore régler ?", "Was müssen wir noch zahlen?"],
    ["Wie lange läuft das Angebot für Wohnhöfe noch?", "Offene Angebote Wohnhöfe"],
    ["Steinbrenner a combien de jours de retard ?", "Ist Steinbrenner im Verzug?"],
    ["Qu'est-ce que j'ai jeudi ?", "Termine am Donnerstag"],
    ["Wie lange ist Tobias noch im Urlaub?", "Wann kommt Tobias wieder?"],
    ["Qui doit de l'argent ?", "Offene Rechnungen"],
    ["Kush s'i ka shënu orët?", "Fehlende Stunden"],
    ["kush osht i smurt", "Wer ist krank?"],
    ["kush ska ardh sot", "Wer fehlt heute?"],
    ["kush e ka marr kombin", "Wer hat den Transporter?"],
    ["cka duhet me kry sot", "Was ist heute zu erledigen?"],
    ["cilat punishte s'jan fillu hala", "geplante Baustellen"],
    // Neither those that are finished nor offers that are
    ["Welche Baustellen sind noch nicht fertig?", "Welche Baustellen laufen gerade?"],
    ["quels chantiers ne sont pas encore finis", "Welche Baustellen laufen gerade?"],
    ["cilat punishte s'jan kry hala", "Welche Baustellen laufen gerade?"],
    ["Was muss in der Wohnung 7 noch fertig werden?", "Offene Aufgaben Wohnung 7"],
    ["Wem haben wir noch keine Rechnung geschickt?", "Was ist abzurechnen?"],
    ["Welche Rechnungen muss ich noch stellen?", "Was ist abzurechnen?"],
    ["Was habe ich letzten Monat verdient?", "Was haben wir letzten Monat verdient?"],
    ["Combien j'ai gagné le mois dernier ?", "Was haben wir letzten Monat verdient?"],
    ["Kannst du mir helfen?", "Was kannst du?"],
    ["Können Sie mir helfen?", "Was kannst du?"],
    ["A mundesh me m'ndihmu?", "Was kannst du?"],
    ["Çka mundesh me bo?", "Was kannst du?"],
    ["ähm also welche rechnungen sind überfällig", "Welche Rechnungen sind überfällig?"],
    ["was hat die letzte rechnung an faller gekostet", "letzte Rechnung an Faller"],
    ["wieviel haben wir im juni eingenommen", "Zahlungen Juni"],
    ["sa vrejtje kemi dergu", "Wie viele Mahnungen haben wir verschickt?"],
    ["cilat fatura si kane pagu", "Offene Rechnungen"],
    ["sa i faturojme oren", "Was kostet eine Arbeitsstunde?"],
    ["sa kushton ora e punes", "Was kostet eine Arbeitsstunde?"],
    ["wie viele stempel fehlen", "Wer hat heute nicht gestempelt?"],
    ["Abwesenheiten im August", "Wer hat im August gefehlt?"],
    ["kush osht n'pushim javen tjeter", "Wer ist nächste Woche im Urlaub?"],
  ] as const;
  // Left and right are asked one after the other and compared as lists in the same order, so a
  // difference is shown at the place of its pair.
  expect(pairs.map(([question]) => says(question))).toEqual(pairs.map(([, plain]) => says(plain)));
});

// Mostly fragments, where a single word has to carry the meaning. The answers are checked by what
// they say, since a plain question beside them could misread the same word.
test("a word of a record, a month or a thing is enough", () => {
  open("de");
  // The start shows that one open offer is left, and the end, tied with `$`, that the work was
  // understood and nothing else was added.
  expect(says("Angebot Vinylboden")).toMatch(/^1 offenes Angebot .*\(Vinylboden\)$/);
  // In small letters here and with a capital in the next check: the name is quoted as typed.
  // "umsatz mit" isn't part of it.
  expect(says("umsatz mit zumstein")).toContain("„zumstein“ finde ich nicht");
  // "Frau" is a form of address and is left out of the name that was looked for.
  expect(says("Hat Frau Zumstein schon bezahlt?")).toContain("„Zumstein“ finde ich nicht");
  // It asks for the one that was, not for the coming one.
  expect(says("Hat Nadine im August Urlaub gehabt?")).toContain("Aug 2026");
  // Asked in French while the firm is German, so the service appears under its German name. To
  // paint a ceiling has to find the ceiling and not the walls.
  expect(ask("Combien pour peindre un plafond ?")?.rows?.[0]?.t).toBe("Decke streichen");
  // Asked in the singular, and the answer counts one and uses the verb that goes with it.
  expect(says("Welche Lieferantenrechnung ist überfällig?")).toMatch(/^1 Rechnung ist überfällig/);
  // What he has taken belongs to a year, so the year has to stand in the answer though the
  // question names none.
  expect(says("Combien de congés Luan a déjà pris ?")).toContain("2026 ");
  // "Wartung" is part of a longer title, and the nearest date has to be the first row.
  expect(ask("Wann ist die nächste Wartung?")?.rows?.[0]?.t).toBe("Wartung und Service");
  // What we owe goes to a supplier, so an unknown name is missed among the suppliers, and not
  // among customers, employees and sites as with his turnover above.
  expect(says("Was schulden wir Zumstein?")).toContain("nicht unter Ihren Lieferanten");
  // About 2000 characters of filler before a word that would be understood alone. The text as a
  // whole is refused, and the one known word must not pull an answer out of it.
  expect(says(`${"bla ".repeat(500)} Umsatz`)).toBe(REFUSED);
});

// Two kinds of wrapping have to fall away: the request to be told ("Sag mir", "Dis-moi", "Me
// thuj"), and a subject set in front and taken up again by a pronoun. In "Was ist mit der Rechnung
// von Faller, ist die schon bezahlt?" the second half asks, but just the first one says of whom.
test("who asks to be told, or names first what he asks of, gets the same answer", () => {
  // One plain question serves for several wrapped ones, and French has three entries, because the
  // wrapping takes different forms around a question, a list and a yes or no.
  for (const [lang, plain, questions] of [
    ["de", "Wer arbeitet morgen?", ["Sag mir, wer morgen arbeitet", "Sag mal wer arbeitet morgen"]],
    [
      "fr",
      "Qui travaille demain ?",
      ["Dis-moi qui travaille demain", "Tu sais qui travaille demain ?"],
    ],
    ["sq", "Kush punon nesër?", ["Me thuj kush punon neser", "Më thuaj kush punon nesër"]],
    ["fr", "Factures ouvertes", ["Dis-moi les factures ouvertes"]],
    [
      "de",
      "Hat Faller bezahlt?",
      [
        "Was ist mit der Rechnung von Faller, ist die schon bezahlt?",
        "Wie steht es mit Faller, hat er bezahlt?",
        "Sag mir bitte, ob Faller bezahlt hat",
      ],
    ],
    [
      "fr",
      "Faller a payé ?",
      [
        "Tu sais si Faller a payé ?",
        "Dis-moi si Faller a payé",
        "La facture de Faller, elle est payée ?",
        "Qu'en est-il de la facture de Faller, est-elle déjà payée ?",
      ],
    ],
    ["sq", "A ka pagu Faller?", ["Çka u bë me faturën e Fallerit, a është paguar?"]],
  ] as const) {
    // French comes up more than once, so the language is set for each entry and not for each
    // language.
    open(lang);
    // The plain answer is repeated as often as there are questions, so two lists of one length are
    // compared and a failure shows which wording differs.
    expect(questions.map((question) => says(question))).toEqual(questions.map(() => says(plain)));
  }
});

// Text that was pasted can look the same and still hold other characters. Each question is asked
// once as it stands and three times altered, and `toEqual` compares the whole answers, so rows and
// links must not change either.
test("a question that was copied, or typed with two blanks, is the same", () => {
  open("de");
  // Three languages under a German firm, with a list of names, an accented letter and apostrophes
  // among them, as these are what a careless split into words would break.
  for (const question of [
    "Was schulden Faller, Seger und Brandner?",
    "Si e bëj një punëtor të ri?",
    "J'ai des rendez-vous aujourd'hui ou demain ?",
  ]) {
    // The measure is the answer to the unaltered text, taken first and used for all three checks
    // below.
    const answer = ask(question);
    // Each blank is doubled, also the one that French sets before the question mark.
    expect(ask(question.replace(/ /g, "  "))).toEqual(answer);
    // NFD takes an accented letter apart: "ë" becomes "e" and a mark of its own, two characters
    // that look like one. Of these questions just the Albanian one is changed by it.
    expect(ask(question.normalize("NFD"))).toEqual(answer);
    // Puts a zero-width space after the first blank that has a letter behind it: "Was schulden"
    // looks as before, but its second word now begins with a character that nobody sees. It isn't
    // whitespace for `\s` or `trim`, so it has to be dealt with apart from blanks. The `u` flag is
    // what makes `\p{L}` mean a letter.
    expect(ask(question.replace(/ (?=\p{L})/u, " \u200b"))).toEqual(answer);
  }
});
