// Attendance: what phones stamp, and what the office does with it.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Holds the German-keyed texts for time stamps, the week plan, late requests, bad weather, rules
 * and positions, each with an Albanian then a French translation. Order in the pair carries the
 * language, so swapping the two still type-checks but shows the wrong one. Counts have separate
 * singular and plural keys, such as „{n} Tag übernommen.“ and „{n} Tage übernommen.“, since {n}
 * alone cannot change the wording. Keys are case-sensitive: „Ohne Zonenprüfung“ and „ohne
 * Zonenprüfung“ are two entries. Limits such as 90 days, ± 150 m or 50 m to 50 km are plain text,
 * so a changed limit means editing the key and both translations.
 */
export default {
  "Stempel aus Pelmor Team: Arbeitsbeginn, Material, Baustelle, Pause und Feierabend – mit Prüfung des Standorts.":
    [
      "Shënime nga Pelmor Team: fillimi i punës, materiali, kantieri, pauza dhe mbarimi – me kontroll të vendndodhjes.",
      "Pointages de Pelmor Team : début du travail, matériel, chantier, pause et fin du travail – avec contrôle de la position.",
    ],
  Anträge: ["Kërkesat", "Demandes"],
  "Jetzt abholen": ["Merri tani", "Récupérer maintenant"],
  Stempeluhr: ["Shënimi i orarit", "Pointage"],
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
      "Sapo punonjësit të kenë qasje me telefon (Punonjës → Telefoni), shënojnë në Pelmor Team. Shënimet dalin këtu.",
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
  "{n} abgelehnt": ["{n} refuzuar", "{n} refus"],
  "in Stunden": ["në orë", "dans les heures"],
  "Mitarbeiter → Stunden": ["Punonjës → Orët", "Collaborateurs → Heures"],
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

  "Bitte den Mitarbeiter wählen.": ["Zgjidh punonjësin.", "Merci de choisir le collaborateur."],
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

  // The week plan
  "Keine Mitarbeitenden": ["Asnjë punonjës", "Aucun collaborateur"],
  "Vorwoche übernehmen": ["Merr javën e kaluar", "Reprendre la semaine précédente"],
  "Mo → Fr": ["Hë → Pr", "lu → ve"],
  "Montag für die ganze Woche übernehmen": [
    "Merre të hënën për tërë javën",
    "Reprendre le lundi pour toute la semaine",
  ],
  "Grau = aus einem Termin mit Baustelle und Mitarbeitenden. Die Handys sehen den Plan in „Woche“ nach dem nächsten Abgleich und bekommen eine Mitteilung, wenn er sich ändert.":
    [
      "Gri = nga një termin me kantier dhe punëtorë. Telefonat e shohin planin te „Java“ pas sinkronizimit të ardhshëm dhe marrin njoftim kur ndryshon.",
      "Gris = d'un rendez-vous avec chantier et collaborateurs. Les mobiles voient le plan sous « Semaine » après la prochaine synchronisation et reçoivent une notification quand il change.",
    ],
  "Zuerst den Montag wählen.": ["Zgjidh së pari të hënën.", "Choisissez d'abord le lundi."],
  "{n} Eintrag übernommen.": ["U mor {n} shënim.", "{n} entrée reprise."],
  "{n} Einträge übernommen.": ["U morën {n} shënime.", "{n} entrées reprises."],
  "In der Vorwoche ist nichts eingeplant, das hier noch fehlt.": [
    "Në javën e kaluar nuk ka asgjë të planifikuar që mungon këtu.",
    "La semaine précédente ne contient rien qui manque encore ici.",
  ],

  // Forgotten stamps
  "Offene Anträge": ["Kërkesat e hapura", "Demandes ouvertes"],
  "Vergessene Stempel, vom Handy nachgereicht": [
    "Shënime të harruara, të dërguara më vonë nga telefoni",
    "Pointages oubliés, transmis après coup depuis le mobile",
  ],
  "Keine offenen Anträge.": ["Asnjë kërkesë e hapur.", "Aucune demande ouverte."],
  "Grund: {g}": ["Arsyeja: {g}", "Motif : {g}"],
  "gesendet {d}": ["dërguar {d}", "envoyé le {d}"],
  "übernommen von {n}": ["pranuar nga {n}", "repris par {n}"],
  "abgelehnt von {n}": ["refuzuar nga {n}", "refusé par {n}"],
  offen: ["i hapur", "ouvert"],
  übernommen: ["pranuar", "repris"],
  Ablehnen: ["Refuzo", "Refuser"],
  "Stempel übernommen.": ["Shënimi u pranua.", "Pointage repris."],
  "Antrag ablehnen?": ["Të refuzohet kërkesa?", "Refuser la demande ?"],
  "Antwort an die Person": ["Përgjigje për personin", "Réponse à la personne"],
  "z. B. bitte im Büro melden": [
    "p.sh. të lutem paraqitu në zyrë",
    "p. ex. merci de passer au bureau",
  ],

  // Bad weather
  "Schlechtwetter vom Handy: für Saison-Kurzarbeitergeld (DE) oder Schlechtwetterentschädigung (CH) muss der Arbeitsausfall täglich dokumentiert werden. Das DWD-Wetter des Ortes ist ein Hinweis, kein amtlicher Nachweis.":
    [
      "Moti i keq nga telefoni: për Saison-Kurzarbeitergeld (DE) ose Schlechtwetterentschädigung (CH) humbja e punës duhet dokumentuar çdo ditë. Moti i DWD-së për vendin është udhëzim, jo dëshmi zyrtare.",
      "Intempéries du mobile : pour l'indemnité saisonnière de chômage partiel (DE) ou l'indemnité en cas d'intempéries (CH), la perte de travail doit être documentée chaque jour. La météo DWD du lieu est une indication, pas une preuve officielle.",
    ],
  "Schlechtwetter-Meldungen": ["Lajmërimet për mot të keq", "Annonces d'intempéries"],
  "Noch keine Meldungen. Mitarbeitende melden Schlechtwetter in Pelmor Team.": [
    "Ende asnjë lajmërim. Punonjësit e lajmërojnë motin e keq në Pelmor Team.",
    "Pas encore d'annonce. Les collaborateurs annoncent les intempéries dans Pelmor Team.",
  ],
  Frost: ["Ngricë", "Gel"],
  Sturm: ["Stuhi", "Tempête"],
  Hitze: ["Vapë", "Canicule"],
  "Ausfall anerkannt": ["Humbja u pranua", "Perte reconnue"],
  Anerkennen: ["Prano", "Reconnaître"],
  Zurücksetzen: ["Rikthe", "Réinitialiser"],
  "DWD-Wetter noch nicht geladen": [
    "Moti i DWD-së ende i pangarkuar",
    "Météo DWD pas encore chargée",
  ],
  "Das Wetter konnte nicht geladen werden.": [
    "Moti nuk u ngarkua dot.",
    "La météo n'a pas pu être chargée.",
  ],

  // Rules
  Regeln: ["Rregullat", "Règles"],
  "Stempeln mit dem Handy": ["Shënimi me telefon", "Pointage par mobile"],
  "Arbeitsbeginn, Material holen, Auf der Baustelle, In der Firma, Pause und Feierabend in Pelmor Team.":
    [
      "Fillimi i punës, marrja e materialit, në kantier, në firmë, pauza dhe mbarimi në Pelmor Team.",
      "Début du travail, retrait de matériel, sur le chantier, dans l'entreprise, pause et fin du travail dans Pelmor Team.",
    ],
  "Standort ist Pflicht": ["Vendndodhja është e detyrueshme", "Position obligatoire"],
  "Ohne Erlaubnis für den Standort lässt sich Pelmor Team nicht benutzen. Der Standort wird nur beim Tippen auf einen Status gelesen, nie im Hintergrund.":
    [
      "Pa lejen për vendndodhjen Pelmor Team nuk mund të përdoret. Vendndodhja lexohet vetëm kur preket një gjendje, kurrë në sfond.",
      "Sans l'autorisation de position, Pelmor Team ne peut pas être utilisé. La position n'est lue qu'en touchant un statut, jamais en arrière-plan.",
    ],
  "Stunden automatisch übernehmen": [
    "Merr orët automatikisht",
    "Reprendre les heures automatiquement",
  ],
  "Nach Feierabend kommen die gestempelten Zeiten von selbst in die Stunden der Mitarbeitenden (Mitarbeiter → Stunden), nach jeder Korrektur neu. Von Hand erfasste Stunden bleiben unverändert; ein Tag ohne Feierabend wartet und wird hier angezeigt.":
    [
      "Pas mbarimit të punës orët e shënuara kalojnë vetë te orët e punonjësve (Punonjës → Orët), pas çdo korrigjimi sërish. Orët e shkruara me dorë mbeten të pandryshuara; një ditë pa mbarim pret dhe shfaqet këtu.",
      "Après la fin du travail, les temps pointés passent d'eux-mêmes dans les heures des collaborateurs (Collaborateurs → Heures), à nouveau après chaque correction. Les heures saisies à la main restent inchangées ; un jour sans fin attend et s'affiche ici.",
    ],
  "Zonenprüfung für alle": ["Kontrolli i zonës për të gjithë", "Contrôle de zone pour tous"],
  "Mit Radius": ["Me rreze", "Avec rayon"],
  "Ohne Zonenprüfung (Standort nur speichern)": [
    "Pa kontroll të zonës (vendndodhja vetëm ruhet)",
    "Sans contrôle de zone (position seulement enregistrée)",
  ],
  "Radius (Meter)": ["Rrezja (metra)", "Rayon (mètres)"],
  "Auf der Baustelle: nur im Radius dieser Baustelle. Arbeitsbeginn und Feierabend: im Radius der Firma oder einer eigenen Baustelle. Material holen und Pause: überall, der Standort wird gespeichert. Standorte ungenauer als ± 150 m werden abgelehnt.":
    [
      "Në kantier: vetëm brenda rrezes së atij kantieri. Fillimi dhe mbarimi i punës: brenda rrezes së firmës ose të një kantieri të vet. Marrja e materialit dhe pauza: kudo, vendndodhja ruhet. Vendndodhjet më të pasakta se ± 150 m refuzohen.",
      "Sur le chantier : seulement dans le rayon de ce chantier. Début et fin du travail : dans le rayon de l'entreprise ou d'un de ses chantiers. Retrait de matériel et pause : partout, la position est enregistrée. Les positions moins précises que ± 150 m sont refusées.",
    ],
  "Radius von 50 m bis 50 km; mehr als 1 km oder ohne Zonenprüfung wird bei jedem Stempel und in den Stunden vermerkt.":
    [
      "Rrezja nga 50 m deri në 50 km; mbi 1 km ose pa kontroll të zonës shënohet te çdo shënim dhe te orët.",
      "Rayon de 50 m à 50 km ; plus de 1 km ou sans contrôle de zone est noté à chaque pointage et dans les heures.",
    ],
  "Datenschutz und Recht": ["Mbrojtja e të dhënave dhe ligji", "Protection des données et droit"],
  "Standort nur im Moment des Stempelns – keine Ortung im Hintergrund, keine Bewegungsprofile.": [
    "Vendndodhja vetëm në çastin e shënimit – pa gjurmim në sfond, pa profile lëvizjeje.",
    "Position seulement au moment du pointage – pas de localisation en arrière-plan, pas de profils de déplacement.",
  ],
  "Jede Person bestätigt auf dem Handy einmal die Information dazu (im Dossier unter „Handy“ sichtbar).":
    [
      "Çdo person e konfirmon një herë në telefon informacionin për këtë (duket në dosje te „Telefoni“).",
      "Chaque personne confirme une fois l'information sur son mobile (visible dans le dossier sous « Mobile »).",
    ],
  "Koordinaten werden nach 90 Tagen gelöscht; Zeiten und Prüfergebnis bleiben 2 Jahre (§ 16 ArbZG).":
    [
      "Koordinatat fshihen pas 90 ditësh; orët dhe rezultati i kontrollit mbeten 2 vjet (§ 16 ArbZG).",
      "Les coordonnées sont effacées après 90 jours ; les heures et le résultat du contrôle restent 2 ans (§ 16 ArbZG).",
    ],
  "Die Firma muss die Mitarbeitenden vorher informieren und, wo es einen Betriebsrat gibt, ihn beteiligen (§ 87 Abs. 1 Nr. 6 BetrVG; § 26 BDSG, Art. 88 DSGVO). In der Schweiz: Art. 26 ArGV 3, Information der Mitarbeitenden.":
    [
      "Firma duhet t'i informojë punonjësit më parë dhe, ku ka Betriebsrat, ta përfshijë atë (§ 87 par. 1 nr. 6 BetrVG; § 26 BDSG, neni 88 GDPR). Në Zvicër: neni 26 ArGV 3, informimi i punonjësve.",
      "L'entreprise doit informer les collaborateurs au préalable et associer le comité d'entreprise s'il existe (§ 87 al. 1 ch. 6 BetrVG ; § 26 BDSG, art. 88 RGPD). En Suisse : art. 26 OLT 3, information des collaborateurs.",
    ],
  "Der Standort des Browsers kann mit speziellen Apps gefälscht werden. Pelmor lehnt ungenaue und alte Positionen ab und zeigt Auffälliges an – eine Garantie gegen Fälschung ist es nicht.":
    [
      "Vendndodhja e shfletuesit mund të falsifikohet me aplikacione të veçanta. Pelmor i refuzon vendndodhjet e pasakta dhe të vjetra dhe tregon çdo gjë të dyshimtë – garanci kundër falsifikimit nuk është.",
      "La position du navigateur peut être falsifiée avec des applications spéciales. Pelmor refuse les positions imprécises et anciennes et signale ce qui est suspect – ce n'est pas une garantie contre la falsification.",
    ],
  "Regel pro Mitarbeiter": ["Rregulli për punonjës", "Règle par collaborateur"],
  "Für Mitarbeitende, die weit weg von Baustelle oder Firma beginnen (z. B. Monteure, Fahrer).": [
    "Për punonjësit që fillojnë larg kantierit ose firmës (p.sh. montues, shoferë).",
    "Pour les collaborateurs qui commencent loin du chantier ou de l'entreprise (p. ex. monteurs, chauffeurs).",
  ],
  Zonenprüfung: ["Kontrolli i zonës", "Contrôle de zone"],
  "Wie Firma ({r})": ["Si firma ({r})", "Comme l'entreprise ({r})"],
  "Eigener Radius": ["Rreze vetjake", "Rayon propre"],

  // Positions
  Standorte: ["Vendndodhjet", "Positions"],
  "Adresse suchen über OpenStreetMap oder Koordinaten / Google-Maps-Link einfügen": [
    "Kërko adresën me OpenStreetMap ose ngjit koordinatat / linkun e Google Maps",
    "Chercher l'adresse avec OpenStreetMap ou coller des coordonnées / un lien Google Maps",
  ],
  OpenStreetMap: ["OpenStreetMap", "OpenStreetMap"],
  "von Hand": ["me dorë", "à la main"],
  "aus Stempel": ["nga shënimi", "d'un pointage"],
  festgelegt: ["i caktuar", "définie"],
  fehlt: ["mungon", "manquante"],
  "Standort: {n}": ["Vendndodhja: {n}", "Position : {n}"],
  "Noch kein Standort.": ["Ende pa vendndodhje.", "Pas encore de position."],
  "Auf der Karte prüfen": ["Kontrollo në hartë", "Vérifier sur la carte"],
  "Adresse suchen (OpenStreetMap)": [
    "Kërko adresën (OpenStreetMap)",
    "Chercher l'adresse (OpenStreetMap)",
  ],
  "Suche …": ["Po kërkohet …", "Recherche …"],
  "Gefundene Orte": ["Vendet e gjetura", "Lieux trouvés"],
  "Nichts gefunden. Adresse prüfen oder Koordinaten einfügen.": [
    "Nuk u gjet asgjë. Kontrollo adresën ose ngjit koordinatat.",
    "Rien trouvé. Vérifiez l'adresse ou collez des coordonnées.",
  ],
  "OpenStreetMap antwortet nicht.": [
    "OpenStreetMap nuk përgjigjet.",
    "OpenStreetMap ne répond pas.",
  ],
  "OpenStreetMap antwortet nicht ({s}).": [
    "OpenStreetMap nuk përgjigjet ({s}).",
    "OpenStreetMap ne répond pas ({s}).",
  ],
  "Gesendet wird nur die Adresse, nie ein Kundenname.": [
    "Dërgohet vetëm adresa, kurrë emri i klientit.",
    "Seule l'adresse est envoyée, jamais le nom d'un client.",
  ],
  "Kartendaten © OpenStreetMap-Mitwirkende (ODbL)": [
    "Të dhënat e hartës © kontribuesit e OpenStreetMap (ODbL)",
    "Données cartographiques © les contributeurs d'OpenStreetMap (ODbL)",
  ],
  "Oder von Hand": ["Ose me dorë", "Ou à la main"],
  "Koordinaten oder Link aus Google Maps / OpenStreetMap": [
    "Koordinatat ose linku nga Google Maps / OpenStreetMap",
    "Coordonnées ou lien de Google Maps / OpenStreetMap",
  ],
  "Keine Koordinaten erkannt.": ["Nuk u njohën koordinata.", "Aucune coordonnée reconnue."],
  "Standort für Pelmor Team": ["Vendndodhja për Pelmor Team", "Position pour Pelmor Team"],
  "„Auf der Baustelle“ wird abgelehnt, bis er festgelegt ist.": [
    "„Në kantier“ refuzohet derisa të caktohet.",
    "« Sur le chantier » est refusé tant qu'elle n'est pas définie.",
  ],
} satisfies Texts;
