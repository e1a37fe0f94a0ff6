// Attendance: what phones stamp, and what the office does with it.

import type { Texts } from "../../core/base/i18n.ts";

export default {
  "Stempel aus Pelmor Team: Arbeitsbeginn, Material, Baustelle, Pause und Feierabend – mit Prüfung des Standorts.":
    [
      "Shënime nga Pelmor Team: fillimi i punës, materiali, kantieri, pauza dhe mbarimi – me kontroll të vendndodhjes.",
      "Pointages de Pelmor Team : début du travail, matériel, chantier, pause et fin du travail – avec contrôle de la position.",
    ],
  Anträge: ["Kërkesat", "Demandes"],
  "Jetzt abholen": ["Merri tani", "Récupérer maintenant"],
  "Stempel nachtragen": ["Shto shënim", "Ajouter un pointage"],
  "Stempeln mit dem Handy ist ausgeschaltet.": [
    "Shënimi me telefon është i fikur.",
    "Le pointage par mobile est désactivé.",
  ],
  "Unter „Standorte & Regeln“ einschalten.": [
    "Ndize te „Vendet & rregullat“.",
    "À activer sous « Lieux & règles ».",
  ],
  "Die Firma ist nicht mit Pelmor Cloud verbunden.": [
    "Firma nuk është e lidhur me Pelmor Cloud.",
    "L'entreprise n'est pas connectée à Pelmor Cloud.",
  ],
  "Ohne Pelmor Cloud kommen keine Stempel vom Handy an.": [
    "Pa Pelmor Cloud nuk arrijnë shënime nga telefoni.",
    "Sans Pelmor Cloud, aucun pointage n'arrive des mobiles.",
  ],
  "Zu Pelmor Cloud": ["Te Pelmor Cloud", "Vers Pelmor Cloud"],
  "Die Firma hat noch keinen Standort.": [
    "Firma nuk ka ende vendndodhje.",
    "L'entreprise n'a pas encore de position.",
  ],
  "Arbeitsbeginn und Feierabend in der Firma werden abgelehnt, bis er festgelegt ist.": [
    "Fillimi dhe mbarimi i punës në firmë refuzohen derisa të caktohet.",
    "Le début et la fin du travail dans l'entreprise sont refusés tant qu'elle n'est pas définie.",
  ],
  Festlegen: ["Cakto", "Définir"],
  "{n} Baustelle ohne Standort": ["{n} kantier pa vendndodhje", "{n} chantier sans position"],
  "{n} Baustellen ohne Standort": ["{n} kantiere pa vendndodhje", "{n} chantiers sans position"],
  "Dort wird „Auf der Baustelle“ abgelehnt. Standort unter „Standorte & Regeln“ festlegen.": [
    "Atje refuzohet „Në kantier“. Cakto vendndodhjen te „Vendet & rregullat“.",
    "« Sur le chantier » y est refusé. Définir la position sous « Lieux & règles ».",
  ],

  "In Stunden übernehmen": ["Merr në orë", "Reprendre dans les heures"],
  "Noch keine Stempel": ["Ende asnjë shënim", "Pas encore de pointage"],
  "Sobald Mitarbeitende einen Handy-Zugang haben (Mitarbeiter → Handy), stempeln sie in Pelmor Team. Die Stempel erscheinen hier.":
    [
      "Sapo punëtorët të kenë qasje me telefon (Punëtorët → Telefoni), shënojnë në Pelmor Team. Shënimet dalin këtu.",
      "Dès que les collaborateurs ont un accès mobile (Collaborateurs → Mobile), ils pointent dans Pelmor Team. Les pointages apparaissent ici.",
    ],
  "Tag: {d}": ["Dita: {d}", "Jour : {d}"],
  Jetzt: ["Tani", "Maintenant"],
  "Stand: {z}": ["Gjendja: {z}", "État : {z}"],
  "seit {z}": ["që nga {z}", "depuis {z}"],
  "nicht eingestempelt": ["pa shënim", "pas de pointage"],
  "zu prüfen": ["për kontroll", "à vérifier"],
  Hinweise: ["Vërejtje", "Remarques"],
  "ohne Handy": ["pa telefon", "sans mobile"],
  "{n} abgelehnt": ["{n} refuzuar", "{n} refusés"],
  "in Stunden": ["në orë", "dans les heures"],
  "Mitarbeiter → Stunden": ["Punëtorët → Orët", "Collaborateurs → Heures"],
  "Nach Baustelle": ["Sipas kantierit", "Par chantier"],

  "ohne Beginn": ["pa fillim", "sans début"],
  "Feierabend fehlt": ["mungon mbarimi", "fin manquante"],
  prüfen: ["kontrollo", "vérifier"],
  "> 10 h": ["> 10 h", "> 10 h"],
  "Ohne Arbeitsbeginn gestempelt.": [
    "Shënuar pa fillim të punës.",
    "Pointé sans début du travail.",
  ],
  "Feierabend fehlt.": ["Mungon mbarimi i punës.", "La fin du travail manque."],
  "Mindestens ein Stempel ist zu prüfen.": [
    "Së paku një shënim duhet kontrolluar.",
    "Au moins un pointage est à vérifier.",
  ],

  "In der Firma": ["Në firmë", "Dans l'entreprise"],
  "Pause beendet": ["Pauza mbaroi", "Pause terminée"],
  "Fahrt zur Baustelle": ["Rruga për në kantier", "Trajet vers le chantier"],
  Lager: ["Depoja", "Dépôt"],
  Lieferant: ["Furnitori", "Fournisseur"],

  "Im Büro nachgetragen": ["Shtuar në zyrë", "Ajouté au bureau"],
  "Auf Antrag nachgetragen": ["Shtuar me kërkesë", "Ajouté sur demande"],
  "Im Büro geändert": ["Ndryshuar në zyrë", "Modifié au bureau"],
  Nachgereicht: ["Dërguar më vonë", "Transmis après coup"],
  "Ort ohne Standort": ["Vend pa vendndodhje", "Lieu sans position"],
  "Start mit Materialfahrt": ["Fillim me marrje materiali", "Début avec trajet matériel"],
  "Nicht eingeplant": ["Jo i planifikuar", "Non planifié"],
  "Alte Position": ["Vendndodhje e vjetër", "Position ancienne"],
  "Ohne Standort": ["Pa vendndodhje", "Sans position"],
  "Standort ungenau": ["Vendndodhje e pasaktë", "Position imprécise"],
  "Ohne Zonenprüfung": ["Pa kontroll të zonës", "Sans contrôle de zone"],
  "Erweiterter Radius": ["Rreze e zgjeruar", "Rayon élargi"],

  "ohne Zonenprüfung": ["pa kontroll të zonës", "sans contrôle de zone"],
  "Radius {r}": ["Rrezja {r}", "Rayon {r}"],
  "eigene Regel": ["rregull vetjak", "règle propre"],
  "wie Firma": ["si firma", "comme l'entreprise"],
  "ohne Zone": ["pa zonë", "sans zone"],

  "Keine Stempel an diesem Tag.": ["Asnjë shënim këtë ditë.", "Aucun pointage ce jour-là."],
  abgelehnt: ["refuzuar", "refusé"],
  "im Büro: {n}": ["në zyrë: {n}", "au bureau : {n}"],
  "Abstand {d}": ["Largësia {d}", "Distance {d}"],
  "Position nach 90 Tagen gelöscht": [
    "Vendndodhja u fshi pas 90 ditësh",
    "Position effacée après 90 jours",
  ],
  vorher: ["më parë", "avant"],
  wiederhergestellt: ["rikthyer", "rétabli"],
  "Auf der Karte ansehen": ["Shiko në hartë", "Voir sur la carte"],
  "Als Standort": ["Si vendndodhje", "Comme position"],
  "Diesen Punkt als Standort übernehmen": [
    "Merre këtë pikë si vendndodhje",
    "Reprendre ce point comme position",
  ],
  "Als Standort übernehmen?": ["Të merret si vendndodhje?", "Reprendre comme position ?"],
  "Der Punkt dieses Stempels ({a}) wird der Standort von „{n}“. Bitte vorher auf der Karte prüfen, ob er wirklich dort liegt.":
    [
      "Pika e këtij shënimi ({a}) bëhet vendndodhja e „{n}“. Kontrolloje më parë në hartë nëse është vërtet atje.",
      "Le point de ce pointage ({a}) devient la position de « {n} ». Vérifiez d'abord sur la carte s'il s'y trouve vraiment.",
    ],
  "Standort gespeichert.": ["Vendndodhja u ruajt.", "Position enregistrée."],

  "Bitte den Mitarbeiter wählen.": ["Zgjidh punëtorin.", "Merci de choisir le collaborateur."],
  "Bitte die Zeit angeben.": ["Shëno orën.", "Merci d'indiquer l'heure."],
  "Bitte den Grund angeben.": ["Shëno arsyen.", "Merci d'indiquer le motif."],
  "Bitte die Baustelle wählen.": ["Zgjidh kantierin.", "Merci de choisir le chantier."],
  "Grund der Änderung": ["Arsyeja e ndryshimit", "Motif de la modification"],
  "z. B. Handy vergessen, Feierabend nicht gestempelt": [
    "p.sh. telefoni i harruar, mbarimi i pashënuar",
    "p. ex. mobile oublié, fin du travail non pointée",
  ],
  "Jede Korrektur wird mit Name, Zeit und Grund gespeichert und beim Stempel angezeigt.": [
    "Çdo korrigjim ruhet me emër, orë dhe arsye dhe shfaqet te shënimi.",
    "Chaque correction est enregistrée avec nom, heure et motif, et affichée près du pointage.",
  ],
  "Stempel löschen?": ["Të fshihet shënimi?", "Supprimer le pointage ?"],
  "Der Stempel bleibt mit dem Grund sichtbar (durchgestrichen) und kann wiederhergestellt werden.":
    [
      "Shënimi mbetet i dukshëm me arsyen (i vijëzuar) dhe mund të rikthehet.",
      "Le pointage reste visible avec le motif (barré) et peut être rétabli.",
    ],

  "Woche in Stunden übernehmen": ["Merr javën në orë", "Reprendre la semaine dans les heures"],
  "Keine Stempel in dieser Woche": ["Asnjë shënim këtë javë", "Aucun pointage cette semaine"],
  "• = Hinweis an diesem Tag (Pause, Feierabend fehlt, Standort zu prüfen). Ein Klick öffnet den Tag.":
    [
      "• = vërejtje për këtë ditë (pauza, mungon mbarimi, vendndodhja për kontroll). Një klikim e hap ditën.",
      "• = remarque ce jour-là (pause, fin manquante, position à vérifier). Un clic ouvre le jour.",
    ],
  "Keine Stempel in diesem Zeitraum.": [
    "Asnjë shënim në këtë periudhë.",
    "Aucun pointage durant cette période.",
  ],
  "In Stunden übernehmen?": ["Të merren në orë?", "Reprendre dans les heures ?"],
  "Die gestempelten Zeiten von {n} Tag werden als Einträge (Baustelle, Beginn, Ende, Pause) in die Stunden geschrieben. Tage mit von Hand erfassten Stunden bleiben unverändert; frühere Übernahmen werden ersetzt.":
    [
      "Orët e shënuara të {n} dite shkruhen si regjistrime (kantieri, fillimi, mbarimi, pauza) te orët. Ditët me orë të shkruara me dorë mbeten të pandryshuara; marrjet e mëparshme zëvendësohen.",
      "Les temps pointés de {n} jour sont inscrits dans les heures (chantier, début, fin, pause). Les jours saisis à la main restent inchangés ; les reprises précédentes sont remplacées.",
    ],
  "Die gestempelten Zeiten von {n} Tagen werden als Einträge (Baustelle, Beginn, Ende, Pause) in die Stunden geschrieben. Tage mit von Hand erfassten Stunden bleiben unverändert; frühere Übernahmen werden ersetzt.":
    [
      "Orët e shënuara të {n} ditëve shkruhen si regjistrime (kantieri, fillimi, mbarimi, pauza) te orët. Ditët me orë të shkruara me dorë mbeten të pandryshuara; marrjet e mëparshme zëvendësohen.",
      "Les temps pointés de {n} jours sont inscrits dans les heures (chantier, début, fin, pause). Les jours saisis à la main restent inchangés ; les reprises précédentes sont remplacées.",
    ],
  "{n} Tag übernommen.": ["U mor {n} ditë.", "{n} jour repris."],
  "{n} Tage übernommen.": ["U morën {n} ditë.", "{n} jours repris."],
  "{n} Tag mit eigenen Stunden nicht überschrieben.": [
    "{n} ditë me orë të veta nuk u mbishkrua.",
    "{n} jour avec ses propres heures non écrasé.",
  ],
  "{n} Tage mit eigenen Stunden nicht überschrieben.": [
    "{n} ditë me orë të veta nuk u mbishkruan.",
    "{n} jours avec leurs propres heures non écrasés.",
  ],
  "{n} Tag noch offen (Feierabend fehlt).": [
    "{n} ditë ende e hapur (mungon mbarimi).",
    "{n} jour encore ouvert (fin manquante).",
  ],
  "{n} Tage noch offen (Feierabend fehlt).": [
    "{n} ditë ende të hapura (mungon mbarimi).",
    "{n} jours encore ouverts (fin manquante).",
  ],
  "Tage (CSV für Excel)": ["Ditët (CSV për Excel)", "Jours (CSV pour Excel)"],
  "Alle Stempel mit Prüfung (CSV)": [
    "Të gjitha shënimet me kontroll (CSV)",
    "Tous les pointages avec contrôle (CSV)",
  ],
  "PDF zum Unterschreiben": ["PDF për nënshkrim", "PDF à signer"],
} satisfies Texts;
