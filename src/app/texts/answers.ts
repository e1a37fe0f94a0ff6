// What the assistant answers, and its articles on the program.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Maps German wording, which doubles as the lookup key, to a pair of translations with Albanian
 * first and French second, so swapping the two strings would show the wrong language without a
 * type error. Changing a German key, even its punctuation, makes it a different key, so text that
 * asks for it must change with it. Names in braces must survive translation unchanged, though
 * their order may differ: "Für {d} fehlen bei {n} Personen die Stunden:" puts {n} before {d} in
 * French. Singular and plural are separate entries, as with "{n} Tag" and "{n} Tage", even where
 * the Albanian is identical. The closing satisfies checks the shape against Texts while keeping
 * the literal keys in the inferred type.
 */
export default {
  gestern: ["dje", "hier"],
  morgen: ["nesër", "demain"],
  "diese Woche": ["këtë javë", "cette semaine"],
  "nächste Woche": ["javën tjetër", "la semaine prochaine"],
  "diesen Monat": ["këtë muaj", "ce mois-ci"],
  "{n} Tag": ["{n} ditë", "{n} jour"],
  "{n} Tage": ["{n} ditë", "{n} jours"],
  "Nicht berücksichtigt: „{w}“.": ["Nuk u mor parasysh: „{w}“.", "Non pris en compte : « {w} »."],
  "Geöffnet.": ["U hap.", "C’est ouvert."],
  "Nicht geöffnet.": ["Nuk u hap.", "Ce n’est pas ouvert."],

  "Öffnen Sie das Dokument: Dort steht es im Menü „⋮“.": [
    "Hapeni dokumentin: aty gjendet te menyja „⋮“.",
    "Ouvrez le document : cela se trouve dans son menu « ⋮ ».",
  ],
  "Durchschnitt je Monat: {s} netto.": [
    "Mesatarja në muaj: {s} neto.",
    "Moyenne par mois : {s} HT.",
  ],
  "Urlaubstage {y}, die noch übrig sind:": [
    "Ditët e pushimit {y} që kanë mbetur:",
    "Jours de vacances {y} restants :",
  ],
  niemand: ["askush", "personne"],
  "am häufigsten": ["më shpesh", "le plus souvent"],
  "Nächster Termin": ["Termini i ardhshëm", "Prochain rendez-vous"],
  "Neueste offene Rechnung": ["Fatura e papaguar më e re", "Facture ouverte la plus récente"],
  "Älteste offene Rechnung": ["Fatura e papaguar më e vjetër", "Facture ouverte la plus ancienne"],
  "Größte offene Rechnung": ["Fatura e papaguar më e madhe", "Facture ouverte la plus élevée"],
  "Kleinste offene Rechnung": ["Fatura e papaguar më e vogël", "Facture ouverte la plus basse"],
  "Neuestes Angebot": ["Oferta e fundit", "Dernière offre"],
  "Ältestes Angebot": ["Oferta më e vjetër", "Offre la plus ancienne"],
  "Größtes Angebot": ["Oferta më e madhe", "Offre la plus élevée"],
  "Kleinstes Angebot": ["Oferta më e vogël", "Offre la plus basse"],
  "Durchschnitt je Rechnung {p}: {s} netto.": [
    "Mesatarja për faturë {p}: {s} neto.",
    "Moyenne par facture {p} : {s} HT.",
  ],
  "{c}: {r} % des Umsatzes {p} ({s} von {a} netto).": [
    "{c}: {r} % e qarkullimit {p} ({s} nga {a} neto).",
    "{c} : {r} % du chiffre d’affaires {p} ({s} sur {a} HT).",
  ],
  "Geburtstage {p}:": ["Ditëlindjet {p}:", "Anniversaires {p} :"],
  "In den Eingangsrechnungen stehen {v}, es bleiben {r}.": [
    "Në faturat hyrëse janë {v}, mbeten {r}.",
    "Les factures fournisseurs en contiennent {v}, il reste {r}.",
  ],
  "Kein Geburtstag {p}.": ["Asnjë ditëlindje {p}.", "Aucun anniversaire {p}."],
  "Gezählt werden die Stunden über dem Tagessoll.": [
    "Numërohen orët mbi orarin e parashikuar të ditës.",
    "Sont comptées les heures au-delà des heures prévues par jour.",
  ],

  // Invoices
  "{c} hat keine offenen Rechnungen.": [
    "{c} nuk ka fatura të papaguara.",
    "{c} n’a pas de facture ouverte.",
  ],
  "teilweise bezahlt": ["paguar pjesërisht", "paiement partiel"],
  "{p} von {s} bezahlt": ["{p} nga {s} të paguara", "{p} payés sur {s}"],
  "{n} offene Rechnung": ["{n} faturë e papaguar", "{n} facture ouverte"],
  "{n} offene Rechnungen": ["{n} fatura të papaguara", "{n} factures ouvertes"],
  "Ohne Fälligkeitsdatum": ["Pa datë skadimi", "Sans date d’échéance"],
  "Den {d} gibt es nicht.": ["Data {d} nuk ekziston.", "Le {d} n’existe pas."],
  "{n} offene Rechnung, zusammen {s}.": [
    "{n} faturë e papaguar, gjithsej {s}.",
    "{n} facture ouverte, {s} au total.",
  ],
  "{n} offene Rechnungen, zusammen {s}.": [
    "{n} fatura të papaguara, gjithsej {s}.",
    "{n} factures ouvertes, {s} au total.",
  ],
  "Keine Stunden eingetragen: {p}.": ["Nuk ka orë të shënuara: {p}.", "Aucune heure saisie : {p}."],
  "Alle abgeschlossenen Baustellen sind abgerechnet.": [
    "Të gjitha kantieret e përfunduara janë faturuar.",
    "Tous les chantiers terminés sont facturés.",
  ],
  "{d}: {n} von {m} Mitarbeitenden haben gestempelt.": [
    "{d}: {n} nga {m} punonjës e kanë shënuar fillimin.",
    "{d} : {n} collaborateurs sur {m} ont pointé.",
  ],
  "Kein Führerschein {c} eingetragen.": [
    "Asnjë patentë {c} e shënuar.",
    "Aucun permis {c} enregistré.",
  ],
  "bei allen eingetragen": ["e shënuar te të gjithë", "enregistré pour tous"],
  "ohne {c}": ["pa {c}", "sans {c}"],
  abgerechnet: ["me faturë", "avec facture"],
  "ohne Rechnung": ["pa faturë", "sans facture"],
  "Zu spät bezahlt": ["Paguar me vonesë", "Payé en retard"],
  "Von der Rechnung bis zur Zahlung im Schnitt: {d}": [
    "Mesatarisht nga fatura deri te pagesa: {d}",
    "De la facture au paiement, en moyenne : {d}",
  ],
  "Am schnellsten": ["Më shpejt", "Le plus vite"],
  "Am langsamsten": ["Më ngadalë", "Le plus lentement"],
  "Keine Anzahlungen.": ["Asnjë paradhënie.", "Aucun acompte."],
  Lieferanten: ["Furnitorë", "Fournisseurs"],
  "ohne Mahnung": ["pa kujtesë", "sans rappel"],
  "Mahnungen und Zahlungserinnerungen: {n}": [
    "Kujtesa dhe paralajmërime: {n}",
    "Rappels envoyés : {n}",
  ],
  "Keine überfälligen Rechnungen.": ["Asnjë faturë me vonesë.", "Aucune facture en retard."],
  "{n} Rechnung über {s}, davon offen: {o}.": [
    "{n} faturë, {s}, ende pa u paguar: {o}.",
    "{n} facture de {s}, reste à payer : {o}.",
  ],
  "{n} Rechnungen über {s}, davon offen: {o}.": [
    "{n} fatura, {s}, ende pa u paguar: {o}.",
    "{n} factures pour {s}, reste à payer : {o}.",
  ],
  "fällig {p}": ["me afat {p}", "échéance {p}"],
  "{n} Rechnung ist überfällig, zusammen {s}.": [
    "{n} faturë është me vonesë, gjithsej {s}.",
    "{n} facture est en retard, {s} au total.",
  ],
  "{n} Rechnungen sind überfällig, zusammen {s}.": [
    "{n} fatura janë me vonesë, gjithsej {s}.",
    "{n} factures sont en retard, {s} au total.",
  ],
  "seit {n} Tag überfällig": ["me vonesë {n} ditë", "en retard depuis {n} jour"],
  "seit {n} Tagen überfällig": ["me vonesë {n} ditë", "en retard depuis {n} jours"],
  "Umsatz {p}": ["Qarkullimi {p}", "Chiffre d’affaires {p}"],
  "Umsatz {p}: {s} netto aus {n} Rechnung.": [
    "Qarkullimi {p}: {s} neto nga {n} faturë.",
    "Chiffre d’affaires {p} : {s} HT, {n} facture.",
  ],
  "Umsatz {p}: {s} netto aus {n} Rechnungen.": [
    "Qarkullimi {p}: {s} neto nga {n} fatura.",
    "Chiffre d’affaires {p} : {s} HT, {n} factures.",
  ],
  "Gezählt werden ausgestellte Rechnungen nach Rechnungsdatum, ohne Entwürfe und Stornos.": [
    "Numërohen faturat e lëshuara sipas datës së faturës, pa skica dhe anulime.",
    "Sont comptées les factures émises, selon leur date, sans brouillons ni annulations.",
  ],
  "Keine Eingangsrechnung ist zu prüfen oder zu verbuchen.": [
    "Asnjë faturë hyrëse nuk pret kontrollin ose kontabilizimin.",
    "Aucune facture fournisseur n’est à contrôler ou à comptabiliser.",
  ],
  "Bezahlt {p}: {n} Zahlung, zusammen {s}.": [
    "Paguar {p}: {n} pagesë, gjithsej {s}.",
    "Payé {p} : {n} paiement, {s} au total.",
  ],
  "Bezahlt {p}: {n} Zahlungen, zusammen {s}.": [
    "Paguar {p}: {n} pagesa, gjithsej {s}.",
    "Payé {p} : {n} paiements, {s} au total.",
  ],
  "Bezahlt: {n} von {m} Rechnungen, zusammen {s}.": [
    "Të paguara: {n} nga {m} fatura, gjithsej {s}.",
    "Payées : {n} factures sur {m}, {s} au total.",
  ],
  "offen seit {d}": ["e hapur që nga {d}", "ouverte depuis le {d}"],
  "Den Gewinn der Firma kenne ich nicht, nur den Umsatz.": [
    "Fitimin e firmës nuk e di, vetëm qarkullimin.",
    "Je ne connais pas le bénéfice de l’entreprise, seulement son chiffre d’affaires.",
  ],
  "Keine Zahlungen {p}.": ["Asnjë pagesë {p}.", "Aucun paiement {p}."],
  "Zahlungseingang {p}: {n} Zahlung, zusammen {s}.": [
    "Pagesat e marra {p}: {n} pagesë, gjithsej {s}.",
    "Encaissements {p} : {n} paiement, {s} au total.",
  ],
  "Zahlungseingang {p}: {n} Zahlungen, zusammen {s}.": [
    "Pagesat e marra {p}: {n} pagesa, gjithsej {s}.",
    "Encaissements {p} : {n} paiements, {s} au total.",
  ],
  "Keine Rechnungen {p}.": ["Asnjë faturë {p}.", "Aucune facture {p}."],
  "Ihre kleinsten Kunden {p} (Umsatz netto):": [
    "Klientët tuaj më të vegjël {p} (qarkullimi neto):",
    "Vos plus petits clients {p} (chiffre d’affaires HT) :",
  ],
  "Ihre größten Kunden {p} (Umsatz netto):": [
    "Klientët tuaj më të mëdhenj {p} (qarkullimi neto):",
    "Vos plus gros clients {p} (chiffre d’affaires HT) :",
  ],

  // Offers
  "noch nicht überfällig": ["ende pa vonesë", "pas encore en retard"],
  "{s} netto": ["{s} neto", "{s} HT"],
  "{s} brutto": ["{s} bruto", "{s} TTC"],
  "Offene Angebote": ["Ofertat e hapura", "Offres ouvertes"],
  "Alle Angebote": ["Të gjitha ofertat", "Toutes les offres"],
  "Keine offenen Angebote.": ["Asnjë ofertë e hapur.", "Aucune offre ouverte."],
  "{n} offenes Angebot über {s} netto.": [
    "{n} ofertë e hapur, {s} neto.",
    "{n} offre ouverte, {s} HT.",
  ],
  "{n} offene Angebote über {s} netto.": [
    "{n} oferta të hapura, {s} neto.",
    "{n} offres ouvertes, {s} HT.",
  ],
  "{p}: {n} Angebot über {s} netto.": ["{p}: {n} ofertë, {s} neto.", "{p} : {n} offre, {s} HT."],
  "{p}: {n} Angebote über {s} netto.": ["{p}: {n} oferta, {s} neto.", "{p} : {n} offres, {s} HT."],
  "Kein Angebot wartet länger als 14 Tage auf Antwort.": [
    "Asnjë ofertë nuk pret përgjigje më gjatë se 14 ditë.",
    "Aucune offre n’attend de réponse depuis plus de 14 jours.",
  ],
  "{n} Angebot wartet seit 14 Tagen oder länger auf Antwort.": [
    "{n} ofertë pret përgjigje prej 14 ditësh ose më gjatë.",
    "{n} offre attend une réponse depuis 14 jours ou plus.",
  ],
  "{n} Angebote warten seit 14 Tagen oder länger auf Antwort.": [
    "{n} oferta presin përgjigje prej 14 ditësh ose më gjatë.",
    "{n} offres attendent une réponse depuis 14 jours ou plus.",
  ],
  "Kein Angebot wartet auf Antwort.": [
    "Asnjë ofertë nuk pret përgjigje.",
    "Aucune offre n’attend de réponse.",
  ],
  "{n} Angebot wartet auf Antwort.": [
    "{n} ofertë pret përgjigje.",
    "{n} offre attend une réponse.",
  ],
  "{n} Angebote warten auf Antwort.": [
    "{n} oferta presin përgjigje.",
    "{n} offres attendent une réponse.",
  ],
  "seit {n} Tag ohne Antwort": ["prej {n} dite pa përgjigje", "sans réponse depuis {n} jour"],
  "{p} wurde noch kein Angebot angenommen oder abgelehnt.": [
    "{p}: ende asnjë ofertë e pranuar ose e refuzuar.",
    "{p} : aucune offre acceptée ou refusée pour l’instant.",
  ],
  "{p}: {r} % der entschiedenen Angebote angenommen ({w} angenommen, {l} abgelehnt).": [
    "{p}: {r} % e ofertave me përgjigje u pranuan (të pranuara: {w}, të refuzuara: {l}).",
    "{p} : {r} % des offres avec réponse ont été acceptées (acceptées : {w}, refusées : {l}).",
  ],

  // People
  krank: ["i sëmurë", "malade"],
  Abwesend: ["Mungojnë", "Absents"],
  "{d}: {n} von {m} Mitarbeitenden eingeplant.": [
    "{d}: {n} nga {m} punonjës të planifikuar.",
    "{d} : {n} collaborateurs sur {m} planifiés.",
  ],
  "{d}: {n} von {m} Mitarbeitenden auf Baustellen.": [
    "{d}: {n} nga {m} punonjës në kantiere.",
    "{d} : {n} collaborateurs sur {m} sur les chantiers.",
  ],
  "{d}: kein Eintrag „{c}“.": ["{d}: asnjë shënim „{c}“.", "{d} : aucune entrée « {c} »."],
  "{d} ist niemand als abwesend eingetragen.": [
    "{d}: asnjë mungesë e shënuar.",
    "{d} : aucune absence notée.",
  ],
  "{d} ist {n} nicht als abwesend eingetragen.": [
    "{d}: asnjë mungesë e shënuar për {n}.",
    "{d} : aucune absence notée pour {n}.",
  ],
  "{d}: Hier ist niemand eingeplant.": [
    "{d}: këtu nuk është planifikuar askush.",
    "{d} : personne n’est planifié ici.",
  ],
  "{d} wieder da:": ["{d} kthehen:", "{d}, de retour :"],
  "{d} abwesend:": ["{d} mungojnë:", "{d}, absents :"],
  "Für {d} sind bei allen Stunden eingetragen.": [
    "Për {d} janë shënuar orët e të gjithëve.",
    "Toutes les heures sont saisies ({d}).",
  ],
  "{n}: Für {d} sind alle Stunden eingetragen.": [
    "{n}: për {d} janë shënuar të gjitha orët.",
    "{n} : toutes les heures sont saisies ({d}).",
  ],
  "Für {d} fehlen bei {n} Person die Stunden:": [
    "Për {d} mungojnë orët e {n} personi:",
    "Il manque les heures de {n} personne ({d}) :",
  ],
  "Für {d} fehlen bei {n} Personen die Stunden:": [
    "Për {d} mungojnë orët e {n} personave:",
    "Il manque les heures de {n} personnes ({d}) :",
  ],
  "{h} geplant": ["{h} të planifikuara", "{h} prévues"],
  "Gutschriften von Lieferanten": [
    "Nota krediti nga furnitorët",
    "Notes de crédit des fournisseurs",
  ],
  "am {d}": ["më {d}", "le {d}"],
  "{s} brutto, davon offen: {o}.": [
    "{s} bruto, ende pa u paguar: {o}.",
    "{s} TTC, reste à payer : {o}.",
  ],
  "Stunden {p}": ["Orët {p}", "Heures {p}"],
  "Stunden {p}:": ["Orët {p}:", "Heures {p} :"],
  "{n}: {h} Stunden {p}.": ["{n}: {h} orë {p}.", "{n} : {h} heures {p}."],
  "Für wen? Schreiben Sie den Namen des Mitarbeiters dazu.": [
    "Për kë? Shkruani edhe emrin e punonjësit.",
    "Pour qui ? Ajoutez le nom du collaborateur.",
  ],
  "{n}: {u} von {a} Urlaubstagen {y} genommen, {r} übrig.": [
    "{n}: {u} nga {a} ditë pushimi të marra në {y}, mbeten {r}.",
    "{n} : {u} jours de vacances pris sur {a} en {y}, {r} restants.",
  ],
  "Gezählt werden die Tage mit „{c}“ in den Stunden.": [
    "Numërohen ditët me „{c}“ te orët.",
    "Sont comptés les jours marqués « {c} » dans les heures.",
  ],

  // Sites
  "Keine Baustelle in Arbeit.": ["Asnjë kantier në punë.", "Aucun chantier en cours."],
  "{n} Baustelle in Arbeit.": ["{n} kantier në punë.", "{n} chantier en cours."],
  "{n} Baustellen in Arbeit.": ["{n} kantiere në punë.", "{n} chantiers en cours."],
  "{n} Baustelle geplant.": ["{n} kantier i planifikuar.", "{n} chantier prévu."],
  "{n} Baustellen geplant.": ["{n} kantiere të planifikuara.", "{n} chantiers prévus."],
  "{n} Baustelle abgeschlossen.": ["{n} kantier i përfunduar.", "{n} chantier terminé."],
  "{n} Baustellen abgeschlossen.": ["{n} kantiere të përfunduara.", "{n} chantiers terminés."],
  "{n} Baustelle wird fertig.": ["{n} kantier përfundon.", "{n} chantier se termine."],
  "{n} Baustellen werden fertig.": ["{n} kantiere përfundojnë.", "{n} chantiers se terminent."],
  "{n} Baustelle sollte schon fertig sein.": [
    "{n} kantier duhej të kishte përfunduar.",
    "{n} chantier devrait déjà être terminé.",
  ],
  "{n} Baustellen sollten schon fertig sein.": [
    "{n} kantiere duhej të kishin përfunduar.",
    "{n} chantiers devraient déjà être terminés.",
  ],
  "Keine Baustelle ist später dran als geplant.": [
    "Asnjë kantier nuk është me vonesë ndaj planit.",
    "Aucun chantier n’est en retard sur le planning.",
  ],
  "{n} Baustelle hat mehr Stunden als geplant.": [
    "{n} kantier ka më shumë orë se ç’ishin planifikuar.",
    "{n} chantier a plus d’heures que prévu.",
  ],
  "{n} Baustellen haben mehr Stunden als geplant.": [
    "{n} kantiere kanë më shumë orë se ç’ishin planifikuar.",
    "{n} chantiers ont plus d’heures que prévu.",
  ],
  "Keine Baustelle hat mehr Stunden als geplant.": [
    "Asnjë kantier nuk ka më shumë orë se ç’ishin planifikuar.",
    "Aucun chantier n’a plus d’heures que prévu.",
  ],
  "noch nicht abgerechnet": ["ende pa u faturuar", "encore à facturer"],
  "{n} ist geplant.": ["{n} është i planifikuar.", "{n} est prévu."],
  "{n} sind geplant.": ["{n} janë të planifikuar.", "{n} sont prévus."],
  "Welche Baustelle meinen Sie? Schreiben Sie den Namen oder die Nummer.": [
    "Për cilin kantier e keni fjalën? Shkruani emrin ose numrin.",
    "De quel chantier s’agit-il ? Indiquez son nom ou son numéro.",
  ],
  "Angebot (netto)": ["Oferta (neto)", "Offre (HT)"],
  "Abgerechnet (netto)": ["E faturuar (neto)", "Facturé (HT)"],
  "Noch nicht abgerechnet: das Ergebnis ist das restliche Budget des Angebots.": [
    "Ende e pafaturuar: rezultati është buxheti i mbetur i ofertës.",
    "Pas encore facturé : le résultat est le budget restant de l’offre.",
  ],

  // Dates
  "Nichts läuft ab und nichts ist überfällig.": [
    "Asgjë nuk skadon dhe asgjë nuk është me vonesë.",
    "Rien n’arrive à échéance et rien n’est en retard.",
  ],
  "{n} Frist ist fällig oder läuft bald ab:": [
    "{n} afat ka skaduar ose skadon së shpejti:",
    "{n} échéance est atteinte ou proche :",
  ],
  "{n} Fristen sind fällig oder laufen bald ab:": [
    "{n} afate kanë skaduar ose skadojnë së shpejti:",
    "{n} échéances sont atteintes ou proches :",
  ],
  "{n} Frist ist überfällig:": ["{n} afat ka kaluar:", "{n} échéance est dépassée :"],
  "{n} Fristen sind überfällig:": ["{n} afate kanë kaluar:", "{n} échéances sont dépassées :"],
  "{n} Frist:": ["{n} afat:", "{n} échéance :"],
  "{n} Fristen, nach Datum:": ["{n} afate, sipas datës:", "{n} échéances, par date :"],
  "Insgesamt: {a}": ["Në total: {a}", "En tout : {a}"],
  "bis 12 Uhr": ["deri në orën 12", "avant 12 h"],
  "ab 17 Uhr": ["nga ora 17", "après 17 h"],
  "ab 12 Uhr": ["nga ora 12", "après 12 h"],
  "Keine Termine {p}.": ["Asnjë termin {p}.", "Aucun rendez-vous {p}."],
  "{n} Termin {p}:": ["{n} termin {p}:", "{n} rendez-vous {p} :"],
  "{n} Termine {p}:": ["{n} termine {p}:", "{n} rendez-vous {p} :"],
  "Kein unterschriebener Arbeitsbericht wartet auf die Rechnung.": [
    "Asnjë raport pune i nënshkruar nuk pret faturën.",
    "Aucun rapport de travail signé n’attend sa facture.",
  ],
  "{n} unterschriebener Arbeitsbericht ist noch nicht abgerechnet.": [
    "{n} raport pune i nënshkruar ende nuk është faturuar.",
    "{n} rapport de travail signé n’est pas encore facturé.",
  ],
  "{n} unterschriebene Arbeitsberichte sind noch nicht abgerechnet.": [
    "{n} raporte pune të nënshkruara ende nuk janë faturuar.",
    "{n} rapports de travail signés ne sont pas encore facturés.",
  ],

  "Keine Arbeitsberichte.": ["Asnjë raport pune.", "Aucun rapport de travail."],
  "{n} Arbeitsbericht.": ["{n} raport pune.", "{n} rapport de travail."],
  "{n} Arbeitsberichte.": ["{n} raporte pune.", "{n} rapports de travail."],
  "Alle Arbeitsberichte sind unterschrieben.": [
    "Të gjitha raportet e punës janë të nënshkruara.",
    "Tous les rapports de travail sont signés.",
  ],
  "{n} Arbeitsbericht ist noch nicht unterschrieben.": [
    "{n} raport pune ende nuk është nënshkruar.",
    "{n} rapport de travail n’est pas encore signé.",
  ],
  "{n} Arbeitsberichte sind noch nicht unterschrieben.": [
    "{n} raporte pune ende nuk janë nënshkruar.",
    "{n} rapports de travail ne sont pas encore signés.",
  ],

  // Customers, documents, services
  "Keine Schlussrechnung: Was bestellt war, ist schon ganz abgerechnet.": [
    "S’ka faturë përfundimtare: gjithçka që u porosit është faturuar tashmë.",
    "Pas de facture finale : tout ce qui a été commandé est déjà facturé.",
  ],
  "„{n}“ heißen mehrere. Wen meinen Sie?": [
    "„{n}“ quhen disa. Për cilin e keni fjalën?",
    "Plusieurs s’appellent « {n} ». De qui s’agit-il ?",
  ],
  "Welchen Kunden meinen Sie? Schreiben Sie den Namen.": [
    "Për cilin klient e keni fjalën? Shkruani emrin.",
    "De quel client s’agit-il ? Indiquez son nom.",
  ],
  "Noch nicht ausgegeben": ["Ende pa u dhënë", "Pas encore remis"],
  "Keine Kontaktdaten eingetragen.": [
    "Nuk ka të dhëna kontakti.",
    "Aucune coordonnée enregistrée.",
  ],
  "Betrag (brutto)": ["Shuma (bruto)", "Montant (TTC)"],
  "Dazu finde ich nichts im Leistungskatalog.": [
    "Për këtë nuk gjej asgjë në katalogun e shërbimeve.",
    "Je ne trouve rien à ce sujet dans le catalogue des prestations.",
  ],
  "Aus Ihrem Leistungskatalog:": [
    "Nga katalogu juaj i shërbimeve:",
    "Dans votre catalogue des prestations :",
  ],
  "aus Ihrem Katalog": ["nga katalogu juaj", "de votre catalogue"],
  "noch in keinem Dokument": ["ende në asnjë dokument", "dans aucun document pour l’instant"],
  "Ihr Preis in Dokumenten: {p} (1×, {d})": [
    "Çmimi juaj në dokumente: {p} (1×, {d})",
    "Votre prix dans les documents : {p} (1×, {d})",
  ],
  "Katalogpreise sind Ihre eigenen Preise (Beispiele bei neuen Firmen), keine Marktpreise.": [
    "Çmimet e katalogut janë çmimet tuaja (shembuj te firmat e reja), jo çmime tregu.",
    "Les prix du catalogue sont les vôtres (des exemples pour une nouvelle entreprise), pas ceux du marché.",
  ],
  "Händler in Ihrer Nähe kenne ich ohne Internet nicht. Ruvo arbeitet nur mit Ihren eigenen Daten.":
    [
      "Pa internet nuk i njoh shitësit afër jush. Ruvo punon vetëm me të dhënat tuaja.",
      "Sans Internet, je ne connais pas les fournisseurs près de chez vous. Ruvo travaille uniquement avec vos propres données.",
    ],

  // Questions, and what has no answer
  "„{n}“ finde ich nicht unter Ihren Rechnungen und Angeboten.": [
    "„{n}“ nuk e gjej te faturat dhe ofertat tuaja.",
    "Je ne trouve pas « {n} » parmi vos factures et offres.",
  ],
  "„{n}“ finde ich nicht unter Ihren Lieferanten.": [
    "„{n}“ nuk e gjej te furnitorët tuaj.",
    "Je ne trouve pas « {n} » parmi vos fournisseurs.",
  ],
  "„{n}“ finde ich nicht unter Ihren Kunden, Mitarbeitern und Baustellen.": [
    "„{n}“ nuk e gjej te klientët, punonjësit dhe kantieret tuaja.",
    "Je ne trouve pas « {n} » parmi vos clients, collaborateurs et chantiers.",
  ],
  "Welche Rechnungen sind offen?": [
    "Cilat fatura janë të papaguara?",
    "Quelles factures sont ouvertes ?",
  ],
  "Wer arbeitet heute wo?": ["Kush ku punon sot?", "Qui travaille où aujourd’hui ?"],
  "Umsatz letzten Monat": ["Qarkullimi muajin e kaluar", "Chiffre d’affaires du mois dernier"],
  "Welche Fristen laufen bald ab?": [
    "Cilat afate skadojnë së shpejti?",
    "Quelles échéances approchent ?",
  ],
  "Angebote ohne Antwort": ["Ofertat pa përgjigje", "Offres sans réponse"],
  "Wie storniere ich eine Rechnung?": ["Si ta anuloj një faturë?", "Comment annuler une facture ?"],
  "Ich helfe nur bei der Arbeit Ihrer Firma: Angebote, Rechnungen, Baustellen, Material, Mitarbeiter und Pelmor.":
    [
      "Ndihmoj vetëm për punën e firmës suaj: oferta, fatura, kantiere, material, punonjës dhe Pelmor.",
      "J’aide uniquement pour le travail de votre entreprise : offres, factures, chantiers, matériel, collaborateurs et Pelmor.",
    ],
  "Dazu habe ich keine Antwort in Ihren Daten. Ich kenne: Rechnungen, Angebote, Umsatz, Baustellen, Stunden, Urlaub, Fristen, Termine, Kunden und den Leistungskatalog.":
    [
      "Për këtë nuk kam përgjigje në të dhënat tuaja. Njoh: faturat, ofertat, qarkullimin, kantieret, orët, pushimet, afatet, terminet, klientët dhe katalogun e shërbimeve.",
      "Je n’ai pas de réponse à cela dans vos données. Je connais : les factures, les offres, le chiffre d’affaires, les chantiers, les heures, les vacances, les échéances, les rendez-vous, les clients et le catalogue des prestations.",
    ],
  "Ich habe „Aus Nachricht“ geöffnet. Prüfen Sie die Positionen, dann entsteht ein Entwurf.": [
    "E hapa „Nga mesazhi“. Kontrolloni pozicionet, pastaj krijohet skica.",
    "J’ai ouvert « Depuis un message ». Vérifiez les positions, puis le brouillon sera créé.",
  ],

  "USt. {p}: {s} aus {n} Rechnung.": [
    "TVSH {p}: {s} nga {n} faturë.",
    "TVA {p} : {s}, {n} facture.",
  ],
  "USt. {p}: {s} aus {n} Rechnungen.": [
    "TVSH {p}: {s} nga {n} fatura.",
    "TVA {p} : {s}, {n} factures.",
  ],
  "Die Steuer in den Rechnungen Ihrer Lieferanten ist nicht abgezogen.": [
    "TVSH-ja në faturat e furnitorëve tuaj nuk është zbritur.",
    "La TVA des factures de vos fournisseurs n’est pas déduite.",
  ],
  "Ihre größten Lieferanten {p} (brutto):": [
    "Furnitorët tuaj më të mëdhenj {p} (bruto):",
    "Vos plus gros fournisseurs {p} (TTC) :",
  ],
  "Dazu ist bei keinem Fahrzeug etwas eingetragen.": [
    "Për këtë nuk ka asgjë të shënuar te asnjë automjet.",
    "Rien n’est saisi à ce sujet pour aucun véhicule.",
  ],
  "Gezählt werden die Belege, die beim Fahrzeug erfasst sind.": [
    "Numërohen faturat që janë shënuar te automjeti.",
    "Sont comptés les justificatifs saisis pour le véhicule.",
  ],
  "{n} Baustelle ist im Minus.": ["{n} kantier është në minus.", "{n} chantier est en perte."],
  "{n} Baustellen sind im Minus.": ["{n} kantiere janë në minus.", "{n} chantiers sont en perte."],
  "Keine Baustelle ist im Minus.": [
    "Asnjë kantier nuk është në minus.",
    "Aucun chantier n’est en perte.",
  ],
  "Das finden Sie unter „{p}“.": ["Këtë e gjeni te „{p}“.", "Vous trouverez cela sous « {p} »."],
  "Die Preise der Arbeitsstunden für Angebote stehen unter „Leistungen“.": [
    "Çmimet e orëve të punës për ofertat janë te „Shërbimet“.",
    "Les prix des heures de travail pour les offres se trouvent sous « Prestations ».",
  ],

  // How the program does things
  "Rechnung stornieren": ["Anulimi i faturës", "Annuler une facture"],
  "Eine ausgestellte Rechnung wird nie gelöscht. Wählen Sie in der Rechnung „⋮ → Stornieren“: Es entsteht eine Stornorechnung mit eigener Nummer, und die alte Rechnung bleibt im Archiv (GoBD).":
    [
      "Një faturë e lëshuar nuk fshihet kurrë. Zgjidhni te fatura „⋮ → Anulo faturën“: krijohet një faturë anulimi me numër të vet, dhe fatura e vjetër mbetet në arkiv (GoBD).",
      "Une facture émise n’est jamais supprimée. Choisissez « ⋮ → Annuler » dans la facture : une facture d’annulation avec son propre numéro est créée, et l’ancienne reste dans les archives (GoBD).",
    ],
  "Angebot online zur Annahme senden": [
    "Dërgimi i ofertës online për pranim",
    "Envoyer une offre en ligne pour acceptation",
  ],
  "Speichern Sie das Angebot und wählen Sie „⋮ → Online zur Annahme senden“. Ihr Kunde öffnet den Link, unterschreibt und nimmt an; seine Antwort steht von selbst im Angebot. Dafür brauchen Sie ein Konto der Pelmor Cloud.":
    [
      "Ruajeni ofertën dhe zgjidhni „⋮ → Dërgo online për pranim“. Klienti e hap linkun, nënshkruan dhe e pranon; përgjigjja e tij del vetë te oferta. Për këtë ju duhet një llogari e Pelmor Cloud.",
      "Enregistrez l’offre et choisissez « ⋮ → Envoyer en ligne pour acceptation ». Votre client ouvre le lien, signe et accepte ; sa réponse s’inscrit d’elle-même dans l’offre. Il vous faut pour cela un compte Pelmor Cloud.",
    ],
  "Dokumente per E-Mail senden": [
    "Dërgimi i dokumenteve me e-mail",
    "Envoyer des documents par e-mail",
  ],
  "Tragen Sie in den Einstellungen unter „E-Mail-Versand“ das Postfach Ihrer Firma ein, bei manchen Anbietern mit einem App-Passwort. Danach senden Sie jedes Dokument direkt von seiner Seite, das PDF hängt schon daran.":
    [
      "Shënoni te cilësimet, te „Dërgimi i e-mail-it“, kutinë postare të firmës suaj, te disa ofrues me një fjalëkalim aplikacioni. Pastaj çdo dokument e dërgoni drejtpërdrejt nga faqja e tij, me PDF-në të bashkëngjitur.",
      "Indiquez dans les paramètres, sous « Envoi d'e-mails », la boîte mail de votre entreprise ; certains fournisseurs demandent un mot de passe d’application. Ensuite, vous envoyez chaque document directement depuis sa page, avec le PDF déjà joint.",
    ],
  "Neue Rechnung beginnen": ["Fillimi i një fature të re", "Commencer une nouvelle facture"],
  "Neues Angebot beginnen": ["Fillimi i një oferte të re", "Commencer une nouvelle offre"],
  "Wählen Sie im Menü „Neu“ den Eintrag „Neue Rechnung“. Gibt es schon ein Angebot, wählen Sie unter „Angebote“ am Ende seiner Zeile „⋮ → In Rechnung umwandeln“, ohne etwas abzuschreiben.":
    [
      "Zgjidhni në menynë „E re“ „Faturë e re“. Nëse ka tashmë një ofertë, zgjidhni te „Ofertat“ në fund të rreshtit të saj „⋮ → Ktheje në faturë“, pa shkruar asgjë dy herë.",
      "Dans le menu « Nouveau », choisissez « Nouvelle facture ». S’il existe déjà une offre, choisissez sous « Offres », au bout de sa ligne, « ⋮ → Transformer en facture », sans rien recopier.",
    ],
  "Wählen Sie im Menü „Neu“ den Eintrag „Neues Angebot“. Hat der Kunde geschrieben, was er braucht, macht „Aus Nachricht“ daraus einen Entwurf.":
    [
      "Zgjidhni në menynë „E re“ „Ofertë e re“. Nëse klienti ka shkruar çfarë i duhet, „Nga mesazhi“ e bën prej tij një skicë.",
      "Dans le menu « Nouveau », choisissez « Nouvelle offre ». Si le client a écrit ce qu’il lui faut, « Depuis un message » en fait un brouillon.",
    ],
  "Stunden der Mitarbeiter": ["Orët e punonjësve", "Heures des collaborateurs"],
  "Unter „Mitarbeiter → Zeiterfassung“ stehen die Stunden des Monats: eine Zeile für jeden, ein Feld für jeden Tag. Dort tragen Sie sie ein und ändern sie.":
    [
      "Te „Punonjës → Regjistrimi i orëve“ janë orët e muajit: një rresht për secilin, një fushë për çdo ditë. Aty i shënoni dhe i ndryshoni.",
      "Sous « Collaborateurs → Saisie des heures » se trouvent les heures du mois : une ligne par personne, une case par jour. C’est là que vous les saisissez et les modifiez.",
    ],
  "Mitarbeiter anlegen": ["Punonjës i ri", "Ajouter un collaborateur"],
  "Wählen Sie unter „Mitarbeiter“ oben rechts „Neuer Mitarbeiter“ und tragen Sie Name, Eintritt und Lohn ein. Danach steht er im Einsatzplan und in den Stunden.":
    [
      "Te „Punonjës“ zgjidhni lart djathtas „Punonjës i ri“ dhe shënoni emrin, fillimin e punës dhe pagën. Pastaj ai del në planin e javës dhe te orët.",
      "Sous « Collaborateurs », choisissez en haut à droite « Nouveau collaborateur » et indiquez le nom, la date d’entrée et le salaire. Il figure ensuite dans le planning et dans les heures.",
    ],
  "Kunde, Baustelle oder Termin anlegen": [
    "Klient, kantier ose termin i ri",
    "Créer un client, un chantier ou un rendez-vous",
  ],
  "Wählen Sie im Menü „Neu“, was Sie anlegen möchten: eine Baustelle, einen Kunden, einen Termin, einen Arbeitsbericht, einen Kontakt oder eine Leistung.":
    [
      "Zgjidhni në menynë „E re“ çfarë doni të krijoni: një kantier, një klient, një termin, një raport pune, një kontakt ose një shërbim.",
      "Dans le menu « Nouveau », choisissez ce que vous voulez créer : un chantier, un client, un rendez-vous, un rapport de travail, un contact ou une prestation.",
    ],
  "Angebot in Rechnung umwandeln": [
    "Kthimi i ofertës në faturë",
    "Transformer une offre en facture",
  ],
  "Anzahlung oder Abschlag abrechnen": [
    "Fatura e paradhënies ose e pjesshme",
    "Facturer un acompte ou une situation",
  ],
  "Öffnen Sie das Angebot und wählen Sie „Angebot abrechnen …“, dann „Anzahlungs- / Abschlagsrechnung“ mit Prozentsatz oder Betrag. Später steht dort auch „Schlussrechnung“: Sie zieht ab, was schon verlangt ist.":
    [
      "Hapeni ofertën dhe zgjidhni „Faturo ofertën …“, pastaj „Faturë paradhënieje / e pjesshme“ me përqindje ose shumë. Më vonë aty del edhe „Faturë përfundimtare“: ajo e zbret shumën që është faturuar tashmë.",
      "Ouvrez l’offre et choisissez « Facturer l’offre … », puis « Facture d’acompte / de situation » avec un pourcentage ou un montant. Plus tard s’y trouve aussi « Facture finale » : elle déduit ce qui a déjà été facturé.",
    ],
  "Dokumente drucken": ["Printimi i dokumenteve", "Imprimer des documents"],
  "Öffnen Sie das Dokument und klicken Sie auf „Drucken“, oder drücken Sie Strg + P. „PDF“ speichert es stattdessen als Datei.":
    [
      "Hapeni dokumentin dhe klikoni „Printo“, ose shtypni Ctrl + P. „PDF“ e ruan si skedar.",
      "Ouvrez le document et cliquez sur « Imprimer », ou appuyez sur Ctrl + P. « PDF » l’enregistre dans un fichier.",
    ],
  "Rabatt gewähren": ["Dhënia e zbritjes", "Accorder un rabais"],
  "Im Angebot und in der Rechnung steht bei jeder Position „Rabatt %“, und unter den Positionen „Rabatt auf Gesamtbetrag“.":
    [
      "Te oferta dhe te fatura, çdo pozicion ka „Zbritje %“, dhe nën pozicione është „Zbritje për shumën e plotë“.",
      "Dans l’offre et la facture, chaque position a son « Rabais % », et sous les positions se trouve « Rabais sur le total ».",
    ],
  "Eine E-Rechnung ist eine Datei, die der Computer des Empfängers selbst liest. Behörden und viele Firmen verlangen sie, Privatkunden brauchen nur das PDF. In der Rechnung finden Sie sie hinter dem Pfeil neben „PDF“.":
    [
      "E-fatura është një skedar që kompjuteri i marrësit e lexon vetë. Institucionet dhe shumë firma e kërkojnë, klientëve privatë u mjafton PDF-ja. Te fatura e gjeni te shigjeta pranë „PDF“.",
      "Une facture électronique est un fichier que l’ordinateur du destinataire lit lui-même. Les administrations et beaucoup d’entreprises l’exigent, le PDF suffit aux particuliers. Dans la facture, elle se trouve sous la flèche à côté de « PDF ».",
    ],
  "Ist das Geld da, klicken Sie in der Rechnung auf „Als bezahlt markieren“. Kam nur ein Teil, erfassen Sie den Betrag als Teilzahlung.":
    [
      "Kur arrijnë paratë, klikoni te fatura „Shëno si të paguar“. Nëse erdhi vetëm një pjesë, shënoni shumën si pagesë të pjesshme.",
      "Quand l’argent est arrivé, cliquez sur « Marquer comme payée » dans la facture. S’il n’en est venu qu’une partie, saisissez le montant comme paiement partiel.",
    ],
  "Überfällige Rechnungen sind rot markiert. „Zahlungserinnerung / Mahnung“ in der Rechnung schreibt den Brief für Sie.":
    [
      "Faturat me vonesë janë të shënuara me të kuqe. „Kujtesë pagese / paralajmërim“ te fatura e shkruan letrën për ju.",
      "Les factures en retard sont marquées en rouge. « Rappel de paiement » dans la facture écrit la lettre pour vous.",
    ],
  "Handy eines Mitarbeiters verbinden (Pelmor Team)": [
    "Lidhja e telefonit të një punonjësi (Pelmor Team)",
    "Connecter le mobile d’un collaborateur (Pelmor Team)",
  ],
  "Öffnen Sie den Mitarbeiter und auf seiner Seite „Handy“, dann erstellen Sie eine Einladung. Er scannt den QR-Code mit seinem Handy; die Einladung gilt 7 Tage und nur einmal. Dafür brauchen Sie ein Konto der Pelmor Cloud.":
    [
      "Hapni punonjësin dhe në faqen e tij „Telefoni“, pastaj krijoni një ftesë. Ai e skanon kodin QR me telefonin e vet; ftesa vlen 7 ditë dhe vetëm një herë. Për këtë ju duhet një llogari e Pelmor Cloud.",
      "Ouvrez le collaborateur et, sur sa page, « Mobile », puis créez une invitation. Il scanne le code QR avec son mobile ; l’invitation est valable 7 jours et une seule fois. Il vous faut pour cela un compte Pelmor Cloud.",
    ],
  "Einsatzplan der Woche": ["Plani i javës", "Planning de la semaine"],
  "Unter „Anwesenheit“ geben Sie im Einsatzplan jedem für jeden Tag eine Baustelle, die Firma, Urlaub oder krank. Der Montag lässt sich für die ganze Woche übernehmen, und auch die Vorwoche.":
    [
      "Te „Prezenca“, në „Plani i javës“, i caktoni secilit për çdo ditë një kantier, firmën, pushim ose sëmundje. Planin e së hënës mund ta merrni për gjithë javën, po ashtu planin e javës së kaluar.",
      "Sous « Présences », attribuez à chacun dans le planning, pour chaque jour, un chantier, l’entreprise, des vacances ou une maladie. Vous pouvez reprendre le lundi pour toute la semaine, ou reprendre la semaine précédente.",
    ],
  "Stempelzeiten und Stunden": ["Shënimi i kohës dhe orët", "Pointages et heures"],
  "Ihre Leute stempeln auf dem Handy in „Pelmor Team“: Beginn, Baustelle, Pause, Feierabend. Unter „Anwesenheit“ sehen Sie, wer wo ist. Nach Feierabend kommen die Zeiten von selbst in die Stunden.":
    [
      "Njerëzit tuaj e shënojnë kohën në telefon me „Pelmor Team“: fillimi, kantieri, pauza, mbarimi i punës. Te „Prezenca“ shihni kush ku është. Pas mbarimit të punës, kohët hyjnë vetë te orët.",
      "Vos collaborateurs pointent sur leur mobile dans « Pelmor Team » : début, chantier, pause, fin du travail. Sous « Présences », vous voyez qui est où. Après la fin du travail, les temps passent d’eux-mêmes dans les heures.",
    ],
  "Fahrzeuge mit QR-Code": ["Automjetet me kod QR", "Véhicules avec code QR"],
  "Unter „Fuhrpark“ drucken Sie für jedes Fahrzeug ein QR-Etikett. Mit „Pelmor Team“ scannt es der Mitarbeiter, wenn er das Fahrzeug nimmt und zurückbringt, und meldet Schäden mit Foto.":
    [
      "Te „Parku i automjeteve“ printoni për çdo automjet një etiketë QR. Me „Pelmor Team“ punonjësi e skanon kur e merr dhe kur e kthen automjetin, dhe i lajmëron dëmet me foto.",
      "Sous « Parc de véhicules », imprimez une étiquette QR pour chaque véhicule. Avec « Pelmor Team », le collaborateur la scanne quand il prend et rend le véhicule, et signale les dégâts avec une photo.",
    ],
  "Daten sichern": ["Kopja rezervë e të dhënave", "Sauvegarder les données"],
  "Speichern Sie unter „Einstellungen → Datensicherung“ eine Sicherung auf einen USB-Stick, oder wählen Sie einen Ordner für automatische Sicherungen. Mit einem Konto der Pelmor Cloud gibt es zusätzlich eine verschlüsselte Kopie.":
    [
      "Ruani te „Cilësimet → Kopja rezervë“ një kopje rezervë në një USB, ose zgjidhni një dosje për kopje automatike. Me një llogari të Pelmor Cloud keni edhe një kopje të enkriptuar.",
      "Enregistrez sous « Paramètres → Sauvegarde » une sauvegarde sur une clé USB, ou choisissez un dossier pour les sauvegardes automatiques. Avec un compte Pelmor Cloud, il y a en plus une copie chiffrée.",
    ],
  "Benutzer und Rollen": ["Përdoruesit dhe rolet", "Utilisateurs et rôles"],
  "Unter „Einstellungen → Benutzer & Sicherheit“ fügt der Administrator Benutzer hinzu: Büro, Bauleiter (ohne Preise) oder Buchhaltung (nur lesen). Jeder meldet sich mit eigenem Namen und Passwort an.":
    [
      "Te „Cilësimet → Përdoruesit & Siguria“ administratori shton përdorues: zyra, përgjegjësi i kantierit (pa çmime) ose kontabiliteti (vetëm shikim). Secili hyn me emrin dhe fjalëkalimin e vet.",
      "Sous « Paramètres → Utilisateurs & sécurité », l’administrateur ajoute des utilisateurs : bureau, chef de chantier (sans prix) ou comptabilité (lecture seule). Chacun se connecte avec son propre nom et son mot de passe.",
    ],
  "Dokumente auf Französisch": ["Dokumentet në frëngjisht", "Documents en français"],
  "Wählen Sie die Sprache der Dokumente beim Kunden oder in den Einstellungen für die ganze Firma. Angebote und Rechnungen entstehen dann auf Französisch, auch die Positionen aus dem Katalog.":
    [
      "Zgjidhni gjuhën e dokumenteve te klienti ose te cilësimet për gjithë firmën. Ofertat dhe faturat dalin pastaj në frëngjisht, edhe pozicionet nga katalogu.",
      "Choisissez la langue des documents chez le client, ou dans les paramètres pour toute l’entreprise. Les offres et les factures sont alors en français, les positions du catalogue aussi.",
    ],
  "Angebot aus einer Kategorie": ["Ofertë nga një kategori", "Offre d’une catégorie"],
  "Kategorien bewahren die Positionen eines Musterangebots auf. Im Angebot fügen Sie sie mit „Aus Kategorie“ ein, und ein neues Angebot der Kategorie beginnt schon damit.":
    [
      "Kategoritë i ruajnë pozicionet e një oferte shembull. Te oferta i shtoni me „Nga kategoria“, dhe një ofertë e re e kategorisë fillon me to.",
      "Les catégories gardent les positions d’une offre modèle. Dans l’offre, insérez-les avec « D’une catégorie » ; une nouvelle offre de la catégorie commence déjà avec elles.",
    ],
  "Aufmaß aus einem Plan": ["Matje nga një plan", "Métré à partir d’un plan"],
  "Laden Sie bei der Baustelle einen Plan als PDF oder Bild hoch, messen Sie darin Längen und Flächen und übernehmen Sie das Aufmaß in ein neues Angebot. PDFs aus CAD-Programmen bringen Maßstab und Raumflächen von selbst mit.":
    [
      "Ngarkoni te kantieri një plan si PDF ose foto, matni në të gjatësi dhe sipërfaqe dhe merreni matjen në një ofertë të re. PDF-të nga programet CAD e sjellin vetë shkallën dhe sipërfaqet e dhomave.",
      "Ajoutez au chantier un plan en PDF ou en image, mesurez-y longueurs et surfaces, puis reprenez le métré dans une nouvelle offre. Les PDF issus de la CAO apportent d’eux-mêmes l’échelle et la surface des pièces.",
    ],
  "Nachkalkulation einer Baustelle": [
    "Kalkulimi përfundimtar i një kantieri",
    "Calcul final d’un chantier",
  ],
  "Die Nachkalkulation der Baustelle stellt Stunden, Material und Fahrten dem Angebot gegenüber. Den Gewinn zeigt sie erst, wenn abgerechnet ist; bis dahin sehen Sie das restliche Budget.":
    [
      "Kalkulimi përfundimtar i kantierit i krahason orët, materialin dhe udhëtimet me ofertën. Fitimin e tregon vetëm pasi të jetë faturuar; deri atëherë shihni buxhetin e mbetur.",
      "Le calcul final du chantier compare les heures, le matériel et les trajets à l’offre. Il ne montre le bénéfice qu’une fois le chantier facturé ; d’ici là, vous voyez le budget restant.",
    ],
  "Arbeitsbericht mit Unterschrift": ["Raport pune me nënshkrim", "Rapport de travail signé"],
  "Halten Sie Stunden und Material des Tages in einem Arbeitsbericht fest. Der Kunde unterschreibt auf dem Bildschirm, und ein Klick macht daraus die Rechnung.":
    [
      "Shënoni orët dhe materialin e ditës në një raport pune. Klienti nënshkruan në ekran, dhe me një klikim bëhet fatura.",
      "Notez les heures et le matériel du jour dans un rapport de travail. Le client signe à l’écran, et un clic en fait la facture.",
    ],
  "Angebot aus einer Kundennachricht": [
    "Ofertë nga mesazhi i klientit",
    "Offre à partir d’un message de client",
  ],
  "Wählen Sie im Menü „Neu“ den Eintrag „Aus Nachricht“ und fügen Sie den Text aus WhatsApp oder einer E-Mail ein. Ruvo findet Mengen und passende Leistungen und legt einen Entwurf an, den Sie vor dem Senden prüfen.":
    [
      "Zgjidhni në menynë „E re“ „Nga mesazhi“ dhe ngjitni tekstin nga WhatsApp ose nga një e-mail. Ruvo gjen sasitë dhe shërbimet që përshtaten dhe krijon një skicë, të cilën e kontrolloni para dërgimit.",
      "Dans le menu « Nouveau », choisissez « Depuis un message » et collez le texte de WhatsApp ou d’un e-mail. Ruvo trouve les quantités et les prestations qui conviennent et crée un brouillon, que vous vérifiez avant l’envoi.",
    ],
  "Ruvo beantwortet Fragen zu Ihren Rechnungen, Angeboten, Baustellen, Stunden, Fristen und Terminen, erklärt das Programm und macht aus Kundennachrichten Entwürfe. Alles bleibt auf diesem Computer, ohne Internet und ohne KI.":
    [
      "Ruvo u përgjigjet pyetjeve për faturat, ofertat, kantieret, orët, afatet dhe terminet tuaja, e shpjegon programin dhe bën skica nga mesazhet e klientëve. Gjithçka mbetet në këtë kompjuter, pa internet dhe pa KI.",
      "Ruvo répond aux questions sur vos factures, offres, chantiers, heures, échéances et rendez-vous, explique le programme et fait des brouillons à partir des messages de clients. Tout reste sur cet ordinateur, sans Internet et sans IA.",
    ],
} satisfies Texts;
