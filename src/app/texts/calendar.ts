// The calendar, its appointments, and calendars from outside.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Maps the German wording of the calendar screens to its translations, covering appointments, .ics
 * import and export, and connected outside calendars. The German text is itself the key, and its
 * value is a pair with Albanian first and French second. Both entries are plain strings, so
 * swapping them still compiles and shows users the wrong language. `satisfies Texts` checks the
 * table's shape while keeping its literal keys. A key is matched as a whole string, so changing a
 * dash, an ellipsis or a „ quote in it means changing the text that looks it up too.
 */
export default {
  "Einsätze, Besichtigungen und Kundentermine – mit Baustelle und Mitarbeitern. Über .ics mit Outlook und dem Handy austauschen.":
    [
      "Punë në terren, inspektime dhe takime me klientë – me kantier dhe punonjës. Shkëmbim përmes .ics me Outlook dhe telefonin.",
      "Interventions, visites et rendez-vous clients, avec chantier et collaborateurs. Échange par .ics avec Outlook et le mobile.",
    ],
  "Kalender ({n})": ["Kalendarët ({n})", "Calendriers ({n})"],
  "Importieren (.ics)": ["Importo (.ics)", "Importer (.ics)"],
  "Exportieren (.ics)": ["Eksporto (.ics)", "Exporter (.ics)"],
  Woche: ["Java", "Semaine"],
  Liste: ["Lista", "Liste"],
  "Alle Mitarbeiter": ["Të gjithë punonjësit", "Tous les collaborateurs"],
  "Alle Baustellen": ["Të gjitha kantieret", "Tous les chantiers"],
  "ab {d}": ["nga {d}", "dès le {d}"],
  "Legen Sie einen Termin an oder importieren Sie eine .ics-Datei aus Outlook oder vom Handy.": [
    "Shtoni një termin ose importoni një skedar .ics nga Outlook ose telefoni.",
    "Créez un rendez-vous ou importez un fichier .ics d’Outlook ou du mobile.",
  ],
  "Termin am {d}": ["Termin më {d}", "Rendez-vous le {d}"],
  "Woche anzeigen": ["Shfaq javën", "Afficher la semaine"],
  "+{n} weitere": ["+{n} të tjera", "+{n} autres"],
  "Keine geplanten Termine.": ["Asnjë termin i planifikuar.", "Aucun rendez-vous prévu."],
  "Termin planen": ["Planifiko termin", "Planifier un rendez-vous"],
  Morgen: ["Nesër", "Demain"],
  "Urlaub am {d}": ["pushim më {d}", "vacances le {d}"],
  "krank am {d}": ["i sëmurë më {d}", "malade le {d}"],

  "Termin bearbeiten": ["Ndrysho terminin", "Modifier le rendez-vous"],
  "Termin gespeichert.": ["Termini u ruajt.", "Rendez-vous enregistré."],
  "Termin angelegt.": ["Termini u krijua.", "Rendez-vous créé."],
  "{n} Termine angelegt.": ["U krijuan {n} termine.", "{n} rendez-vous créés."],
  "Bitte eine Uhrzeit angeben oder „ganztägig“ wählen.": [
    "Ju lutem jepni një orë ose zgjidhni „gjithë ditën“.",
    "Veuillez indiquer une heure ou choisir « toute la journée ».",
  ],
  "z. B. Einsatz Badsanierung, Aufmaß, Abnahme": [
    "p.sh. punë në banjë, matje, pranim",
    "p. ex. rénovation de salle de bains, métré, réception",
  ],
  "Bis (mehrtägig)": ["Deri më (disa ditë)", "Jusqu’au (plusieurs jours)"],
  "Wiederholen bis": ["Përsërit deri më", "Répéter jusqu’au"],
  "Es werden {n} Termine angelegt – je Arbeitstag einer (ohne Wochenenden und Feiertage).": [
    "Krijohen {n} termine – një për çdo ditë pune (pa fundjava dhe festa).",
    "{n} rendez-vous seront créés : un par jour ouvrable (sans week-ends ni jours fériés).",
  ],
  "Adresse oder Treffpunkt": ["Adresa ose vendi i takimit", "Adresse ou lieu de rendez-vous"],
  "Aus einer .ics-Datei importiert. Beim nächsten Import derselben Datei wird dieser Termin aktualisiert.":
    [
      "I importuar nga një skedar .ics. Te importimi i ardhshëm i të njëjtit skedar ky termin përditësohet.",
      "Importé d’un fichier .ics. Au prochain import du même fichier, ce rendez-vous sera mis à jour.",
    ],
  "Noch keine Mitarbeiter angelegt.": ["Ende pa punonjës.", "Pas encore de collaborateurs."],
  "Termin löschen?": ["Të fshihet termini?", "Supprimer le rendez-vous ?"],

  "Keine Termine für diese Auswahl.": [
    "Asnjë termin për këtë zgjedhje.",
    "Aucun rendez-vous pour cette sélection.",
  ],
  "Termine exportieren (.ics)": ["Eksporto terminet (.ics)", "Exporter les rendez-vous (.ics)"],
  "Die Datei öffnen Sie in Outlook (Datei → Öffnen und exportieren → Importieren), in Google Kalender (Einstellungen → Importieren) oder per E-Mail auf dem Handy.":
    [
      "Skedarin e hapni në Outlook (Skedari → Hap dhe eksporto → Importo), në Google Calendar (Cilësimet → Importo) ose me e-mail në telefon.",
      "Ouvrez le fichier dans Outlook (Fichier → Ouvrir et exporter → Importer), dans Google Agenda (Paramètres → Importer) ou par e-mail sur le mobile.",
    ],
  "ab heute": ["nga sot", "dès aujourd’hui"],
  "alle Termine": ["të gjitha terminet", "tous les rendez-vous"],
  Exportieren: ["Eksporto", "Exporter"],
  "Die Datei konnte nicht gelesen werden.": [
    "Skedari nuk mund të lexohej.",
    "Le fichier n’a pas pu être lu.",
  ],
  "Das ist keine Kalenderdatei (.ics).": [
    "Ky nuk është skedar kalendari (.ics).",
    "Ce n’est pas un fichier de calendrier (.ics).",
  ],
  "Keine Termine zum Importieren.": ["Asnjë termin për importim.", "Aucun rendez-vous à importer."],
  "{a} Termine neu, {b} aktualisiert.": [
    "{a} termine të reja, {b} të përditësuara.",
    "{a} nouveaux rendez-vous, {b} mis à jour.",
  ],
  "Termine importieren": ["Importo terminet", "Importer des rendez-vous"],
  "Mitarbeiter zuordnen": ["Cakto punonjësin", "Attribuer à un collaborateur"],
  "— keiner —": ["— askush —", "— aucun —"],
  "Auch vergangene Termine übernehmen": [
    "Merr edhe terminet e kaluara",
    "Reprendre aussi les rendez-vous passés",
  ],
  Importieren: ["Importo", "Importer"],
  "{n} Termin gefunden": ["U gjet {n} termin", "{n} rendez-vous trouvé"],
  "{n} Termine gefunden": ["U gjetën {n} termine", "{n} rendez-vous trouvés"],
  "{a} neu, {b} schon vorhanden (werden aktualisiert).": [
    "{a} të reja, {b} ekzistojnë tashmë (përditësohen).",
    "{a} nouveaux, {b} déjà présents (seront mis à jour).",
  ],
  vorhanden: ["ekziston", "présent"],

  "Aus dem Kalender „{n}“ – ändern Sie diesen Termin dort.": [
    "Nga kalendari „{n}“ – ndryshojeni këtë termin atje.",
    "Du calendrier « {n} » : modifiez ce rendez-vous là-bas.",
  ],
  "Bitte den kompletten Link (beginnt mit https://) einfügen.": [
    "Ju lutem vendosni linkun e plotë (fillon me https://).",
    "Veuillez coller le lien complet (commence par https://).",
  ],
  "Dieser Kalender ist schon verbunden.": [
    "Ky kalendar është i lidhur tashmë.",
    "Ce calendrier est déjà connecté.",
  ],
  "{n} Termin aus „{c}“ übernommen.": [
    "U mor {n} termin nga „{c}“.",
    "{n} rendez-vous repris de « {c} ».",
  ],
  "{n} Termine aus „{c}“ übernommen.": [
    "U morën {n} termine nga „{c}“.",
    "{n} rendez-vous repris de « {c} ».",
  ],
  "Google Kalender & andere Kalender": [
    "Google Calendar & kalendarë të tjerë",
    "Google Agenda & autres calendriers",
  ],
  Verbinden: ["Lidh", "Connecter"],
  "Wird verbunden …": ["Po lidhet …", "Connexion …"],
  "Kalender verbinden geht im Windows-Programm. Im Browser lässt Google den Abruf nicht zu.": [
    "Lidhja e kalendarëve bëhet në programin për Windows. Në shfletues Google nuk e lejon leximin.",
    "La connexion de calendriers se fait dans le programme Windows. Dans le navigateur, Google n’autorise pas la lecture.",
  ],
  "So finden Sie den Link im Google Kalender": [
    "Kështu e gjeni linkun në Google Calendar",
    "Où trouver le lien dans Google Agenda",
  ],
  "Google Kalender am Computer öffnen (calendar.google.com) und links beim Kalender ⋮ → „Einstellungen und Freigabe“ wählen.":
    [
      "Hapni Google Calendar në kompjuter (calendar.google.com) dhe majtas te kalendari zgjidhni ⋮ → „Cilësimet dhe ndarja“.",
      "Ouvrez Google Agenda sur l’ordinateur (calendar.google.com) et choisissez à gauche, près de l’agenda, ⋮ → « Paramètres et partage ».",
    ],
  "Ganz unten „Privatadresse im iCal-Format“ kopieren und hier einfügen.": [
    "Krejt poshtë kopjoni „Adresa private në formatin iCal“ dhe vendoseni këtu.",
    "Tout en bas, copiez « Adresse secrète au format iCal » et collez-la ici.",
  ],
  "Den Link wie ein Passwort behandeln: wer ihn hat, sieht Ihre Termine.": [
    "Trajtojeni linkun si fjalëkalim: kush e ka, i sheh terminet tuaja.",
    "Traitez ce lien comme un mot de passe : qui le possède voit vos rendez-vous.",
  ],
  "Neue Termine aus Pelmor bringen Sie mit „Exportieren (.ics)“ in den Google Kalender. Google aktualisiert abonnierte Kalender nur alle paar Stunden – deshalb liest Pelmor, statt zu schreiben.":
    [
      "Terminet e reja nga Pelmor i çoni në Google Calendar me „Eksporto (.ics)“. Google i përditëson kalendarët e abonuar vetëm çdo disa orë – prandaj Pelmor lexon në vend që të shkruajë.",
      "Les nouveaux rendez-vous de Pelmor passent dans Google Agenda avec « Exporter (.ics) ». Google n’actualise les agendas abonnés que toutes les quelques heures : c’est pourquoi Pelmor lit au lieu d’écrire.",
    ],
  "Kalender trennen?": ["Të shkëputet kalendari?", "Déconnecter le calendrier ?"],
  "Die Termine aus „{n}“ verschwinden aus Pelmor. Im Kalender selbst bleibt alles.": [
    "Terminet nga „{n}“ zhduken nga Pelmor. Në vetë kalendarin mbetet gjithçka.",
    "Les rendez-vous de « {n} » disparaissent de Pelmor. Dans le calendrier lui-même, tout reste.",
  ],
  "{n} Termine · aktualisiert {d}": [
    "{n} termine · përditësuar më {d}",
    "{n} rendez-vous · actualisé le {d}",
  ],
  "noch nicht abgerufen": ["ende i palexuar", "pas encore lu"],
  "Wird aktualisiert …": ["Po përditësohet …", "Actualisation …"],
  "Im Browser nicht möglich – bitte im Windows-Programm verbinden.": [
    "Në shfletues nuk është e mundur – ju lutem lidheni në programin për Windows.",
    "Impossible dans le navigateur : veuillez connecter dans le programme Windows.",
  ],
  "Kalender nicht erreichbar": ["Kalendari nuk arrihet", "Calendrier inaccessible"],
} satisfies Texts;
