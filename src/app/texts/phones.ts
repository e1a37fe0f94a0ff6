// Phone access.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Holds the Albanian and French wordings, in that order, for employee phone access, from
 * invitation and blocking to the results of messages received, time stamps, site work and QR
 * labels. The German text is the key, and its brace slots must reappear in both translations. {n}
 * has no fixed meaning: it is a count in "{n} Meldungen vom Handy übernommen." but a person in
 * "{n} scannt diesen Code", so check the sentence before reusing it. Limits such as the break
 * minutes and the 30 days around today are plain words, to be kept in step across key and
 * translations. French cites the same labour law as LTr instead of ArG.
 */
export default {
  // What phones have sent
  "Unbekannte Meldung vom Handy": ["Lajmërim i panjohur nga telefoni", "Message inconnu du mobile"],
  "Meldung vom Handy nicht lesbar": [
    "Lajmërimi nga telefoni nuk lexohet",
    "Message du mobile illisible",
  ],
  "Nicht übernommen.": ["Nuk u mor.", "Non repris."],
  "{n} Meldungen vom Handy übernommen.": [
    "U morën {n} lajmërime nga telefoni.",
    "{n} messages du mobile repris.",
  ],
  "Nichts Neues vom Handy.": ["Asgjë e re nga telefoni.", "Rien de nouveau du mobile."],
  "Ein anderer Computer holt die Meldungen vom Handy ab, zuletzt am {d}.": [
    "Një kompjuter tjetër i merr lajmërimet nga telefoni, së fundi më {d}.",
    "Un autre ordinateur récupère les messages des mobiles, la dernière fois le {d}.",
  ],
  "Hier abholen": ["Merri këtu", "Récupérer ici"],
  "Hier abholen?": ["T'i marrim këtu?", "Récupérer ici ?"],
  "Wird er nicht mehr benutzt, kann dieser Computer es übernehmen.": [
    "Nëse nuk përdoret më, mund ta bëjë ky kompjuter.",
    "S'il n'est plus utilisé, cet ordinateur peut prendre le relais.",
  ],

  "Handy-Zugang": ["Qasja me telefon", "Accès mobile"],
  Handy: ["Telefoni", "Mobile"],
  "Mit der Handy-Kamera scannen": [
    "Skanoje me kamerën e telefonit",
    "Scanner avec la caméra du mobile",
  ],
  "Zugang sperren": ["Blloko qasjen", "Bloquer l'accès"],
  "{n} Meldung vom Handy übernommen.": [
    "U mor {n} lajmërim nga telefoni.",
    "{n} message du mobile repris.",
  ],
  "QR-Etiketten": ["Etiketat QR", "Étiquettes QR"],
  Anwesenheit: ["Prezenca", "Présences"],
  "Stempel korrigieren": ["Korrigjo shënimin", "Corriger le pointage"],
  Arbeitsbeginn: ["Fillimi i punës", "Début du travail"],
  "Material holen": ["Marrje materiali", "Chercher du matériel"],
  Feierabend: ["Mbarimi i punës", "Fin du travail"],
  "Ausserhalb der Zone": ["Jashtë zonës", "Hors de la zone"],
  "Pause zu kurz (Art. 15 ArG: 15 Min. ab 5½ h, 30 Min. ab 7 h, 60 Min. ab 9 h).": [
    "Pauzë shumë e shkurtër (neni 15 ArG: 15 min pas 5½ orësh, 30 min pas 7 orësh, 60 min pas 9 orësh).",
    "Pause trop courte (art. 15 LTr : 15 min dès 5 h 30, 30 min dès 7 h, 60 min dès 9 h).",
  ],
  Einsatzplan: ["Plani i javës", "Planning"],
  Schlechtwetter: ["Moti i keq", "Intempéries"],
  "Standorte & Regeln": ["Vendet & rregullat", "Lieux & règles"],
  "Rolle in Pelmor Team": ["Roli në Pelmor Team", "Rôle dans Pelmor Team"],
  "Nur für Bauleiter in Pelmor Team.": [
    "Vetëm për Bauleiter në Pelmor Team.",
    "Réservé aux chefs de chantier dans Pelmor Team.",
  ],
  Anzahlungsrechnung: ["Faturë paradhënieje", "Facture d’acompte"],
  Abschlagsrechnung: ["Faturë e pjesshme (Abschlag)", "Facture d’acompte (situation)"],
  Schlussrechnung: ["Faturë përfundimtare", "Facture finale"],
  Seitenumbruch: ["Faqe e re", "Saut de page"],
  "Hintergrund entfernen": ["Hiq prapavinë", "Supprimer l’arrière-plan"],
  Klein: ["E vogël", "Petite"],
  Mittel: ["Mesatare", "Moyen"],
  Groß: ["E madhe", "Grande"],

  // What messages become
  "Keine gültigen Artikel.": ["Asnjë artikull i vlefshëm.", "Aucun article valable."],
  "Antrag {n}: {l}": ["Kërkesa {n}: {l}", "Demande {n} : {l}"],
  "Ohne Betrag.": ["Pa shumë.", "Sans montant."],
  "Ohne Foto des Belegs.": ["Pa foto të faturës.", "Sans photo du justificatif."],
  "{v}: war schon bei {n} ausgetragen": [
    "{v}: ishte marrë tashmë nga {n}",
    "{v} : déjà sorti par {n}",
  ],
  "Noch bei {n} ausgetragen.": ["Ende i marrë nga {n}.", "Encore sorti par {n}."],
  "Das Fahrzeug ist als nicht einsatzbereit markiert.": [
    "Automjeti është shënuar si jo gati për përdorim.",
    "Le véhicule est indiqué comme non disponible.",
  ],
  "Keine offene Abfahrt gefunden – nur Zählerstand und Meldung übernommen.": [
    "Nuk u gjet asnjë nisje e hapur – u morën vetëm gjendja e numëruesit dhe lajmërimi.",
    "Aucun départ ouvert trouvé – seuls le compteur et le message ont été repris.",
  ],
  "Bei der Rückgabe gemeldet": ["Lajmëruar gjatë kthimit", "Annoncé au retour"],
  "Ohne Beschreibung.": ["Pa përshkrim.", "Sans description."],
  "Antrag für einen Stempel": ["Kërkesë për një shënim", "Demande de pointage"],
  "Info zur Standortprüfung bestätigt": [
    "Informacioni për kontrollin e vendndodhjes u konfirmua",
    "Information sur le contrôle de position confirmée",
  ],
  "Schlechtwetter gemeldet: {s}": ["Moti i keq u lajmërua: {s}", "Intempéries annoncées : {s}"],
  Foto: ["Foto", "Photo"],
  "Ohne Foto.": ["Pa foto.", "Sans photo."],
  "Das Foto konnte nicht gelesen werden.": [
    "Fotoja nuk mund të lexohej.",
    "La photo n'a pas pu être lue.",
  ],
  "Neue Aufgabe": ["Detyrë e re", "Nouvelle tâche"],
  "Aufgabe erledigt": ["Detyra u krye", "Tâche terminée"],
  "Aufgabe wieder offen": ["Detyra është përsëri e hapur", "Tâche rouverte"],
  "Aufgabe nicht gefunden.": ["Detyra nuk u gjet.", "Tâche introuvable."],
  "Ohne Titel.": ["Pa titull.", "Sans titre."],
  "Baustellenprotokoll Nr. {n}": [
    "Procesverbali i kantierit nr. {n}",
    "Procès-verbal de chantier n° {n}",
  ],
  abgeschlossen: ["i mbyllur", "clôturé"],

  // The tab of an employee
  "Mitarbeitende können mit dem Handy Kleidung anfordern, Tankbelege fotografieren, Fahrzeuge per QR-Code nehmen und zurückgeben und Schäden melden. Dafür muss die Firma mit Pelmor Cloud verbunden sein.":
    [
      "Punonjësit mund të kërkojnë veshje, të fotografojnë faturat e karburantit, të marrin dhe të kthejnë automjete me kod QR dhe të lajmërojnë dëme me telefon. Për këtë firma duhet të jetë e lidhur me Pelmor Cloud.",
      "Avec leur mobile, les collaborateurs peuvent demander des vêtements, photographier les justificatifs de carburant, prendre et rendre des véhicules par code QR et annoncer des dommages. Pour cela, l'entreprise doit être connectée à Pelmor Cloud.",
    ],
  "Mit dem Handy-Zugang kann {n} Kleidung und Ausrüstung anfordern, Tank- und Ladebelege fotografieren, Fahrzeuge per QR-Code nehmen und zurückgeben, Schäden melden und neue Pläne seiner Baustellen sehen – ohne Pelmor auf dem Computer.":
    [
      "Me qasjen me telefon {n} mund të kërkojë veshje dhe pajisje, të fotografojë faturat e karburantit dhe të karikimit, të marrë dhe të kthejë automjete me kod QR, të lajmërojë dëme dhe të shohë planet e reja të kantiereve të veta – pa Pelmor në kompjuter.",
      "Avec l'accès mobile, {n} peut demander des vêtements et de l'équipement, photographier les justificatifs de carburant et de recharge, prendre et rendre des véhicules par code QR, annoncer des dommages et voir les nouveaux plans de ses chantiers – sans Pelmor sur l'ordinateur.",
    ],
  "Ende-zu-Ende verschlüsselt: eigener Schlüssel pro Mitarbeiter, Pelmor Cloud kann nichts lesen.":
    [
      "I enkriptuar nga skaji në skaj: çelës i veçantë për çdo punonjës, Pelmor Cloud nuk mund të lexojë asgjë.",
      "Chiffré de bout en bout : une clé propre à chaque collaborateur, Pelmor Cloud ne peut rien lire.",
    ],
  "Keine App aus dem Store nötig: die Seite wird auf dem Handy wie eine App installiert (Deutsch, Albanisch, Französisch).":
    [
      "Nuk duhet aplikacion nga dyqani: faqja instalohet në telefon si aplikacion (gjermanisht, shqip, frëngjisht).",
      "Aucune application à télécharger dans un store : la page s'installe sur le mobile comme une application (allemand, albanais, français).",
    ],
  "Handy-Zugang einrichten": ["Krijo qasjen me telefon", "Configurer l'accès mobile"],
  "Der Zugang existiert auf Pelmor Cloud nicht mehr.": [
    "Qasja nuk ekziston më në Pelmor Cloud.",
    "L'accès n'existe plus sur Pelmor Cloud.",
  ],
  "QR-Code der Einladung": ["Kodi QR i ftesës", "Code QR de l'invitation"],
  "{n} scannt diesen Code mit der Kamera des Handys (oder öffnet den Link). Die Einladung gilt bis {d} und nur einmal.":
    [
      "{n} e skanon këtë kod me kamerën e telefonit (ose e hap linkun). Ftesa vlen deri më {d} dhe vetëm një herë.",
      "{n} scanne ce code avec la caméra du mobile (ou ouvre le lien). L'invitation est valable jusqu'au {d} et une seule fois.",
    ],
  "Der Code enthält den Schlüssel – nur der Person selbst zeigen oder senden.": [
    "Kodi përmban çelësin – tregojani ose dërgojani vetëm vetë personit.",
    "Le code contient la clé – ne le montrer ou ne l'envoyer qu'à la personne elle-même.",
  ],
  "Link kopieren": ["Kopjo linkun", "Copier le lien"],
  "Per WhatsApp senden": ["Dërgo me WhatsApp", "Envoyer par WhatsApp"],
  "Verbunden seit {d}": ["I lidhur që nga {d}", "Connecté depuis le {d}"],
  "Einladung abgelaufen": ["Ftesa ka skaduar", "Invitation expirée"],
  "Zuletzt aktiv": ["Aktiv së fundi", "Dernière activité"],
  Gerät: ["Pajisja", "Appareil"],
  Mitteilungen: ["Njoftimet", "Notifications"],
  eingeschaltet: ["të ndezura", "activées"],
  ausgeschaltet: ["të fikura", "désactivées"],
  "Info zur Standortprüfung": [
    "Informacioni për kontrollin e vendndodhjes",
    "Information sur le contrôle de position",
  ],
  "bestätigt am {d}": ["konfirmuar më {d}", "confirmée le {d}"],
  "noch nicht bestätigt": ["ende pa konfirmuar", "pas encore confirmée"],
  "Zone beim Stempeln": ["Zona gjatë shënimit", "Zone lors du pointage"],
  "Neues Handy verbinden": ["Lidh telefon të ri", "Connecter un nouveau mobile"],
  "Neue Einladung": ["Ftesë e re", "Nouvelle invitation"],
  "Neues Handy verbinden?": ["Të lidhet telefon i ri?", "Connecter un nouveau mobile ?"],
  "Das bisherige Handy verliert den Zugang, sobald die neue Einladung benutzt wird.": [
    "Telefoni i deritanishëm e humb qasjen sapo të përdoret ftesa e re.",
    "Le mobile actuel perd l'accès dès que la nouvelle invitation est utilisée.",
  ],
  "Zugang sperren?": ["Të bllokohet qasja?", "Bloquer l'accès ?"],
  "Das Handy von {n} kann danach nichts mehr senden. Noch nicht abgeholte Meldungen werden vorher übernommen.":
    [
      "Telefoni i {n} pastaj nuk mund të dërgojë më asgjë. Lajmërimet që nuk janë marrë ende merren më parë.",
      "Le mobile de {n} ne pourra ensuite plus rien envoyer. Les messages pas encore récupérés sont repris auparavant.",
    ],
  "Zugang gesperrt.": ["Qasja u bllokua.", "Accès bloqué."],
  "Auf dem Handy": ["Në telefon", "Sur le mobile"],
  "Bauleiter sehen alle laufenden Baustellen und erfassen dort Fotos, Belege, Aufgaben und das Baustellenprotokoll – auch auf dem Tablet. Keine Preise, keine Löhne.":
    [
      "Bauleiter i shohin të gjitha kantieret në punë dhe regjistrojnë aty foto, fatura, detyra dhe procesverbalin e kantierit – edhe në tablet. Pa çmime, pa paga.",
      "Les chefs de chantier voient tous les chantiers en cours et y saisissent photos, justificatifs, tâches et procès-verbal de chantier – aussi sur tablette. Pas de prix, pas de salaires.",
    ],
  "Fahrzeuge: jene mit Fahr- oder Bedienberechtigung und laufenden Einsätzen. Baustellen: Termine und Stunden der letzten und nächsten 30 Tage – dort kommen auch die Mitteilungen über neue Pläne an.":
    [
      "Automjetet: ato me leje drejtimi ose përdorimi dhe me angazhime në vazhdim. Kantieret: terminet dhe orët e 30 ditëve të fundit dhe të ardhshme – aty mbërrijnë edhe njoftimet për planet e reja.",
      "Véhicules : ceux avec autorisation de conduire ou d'utiliser et engagements en cours. Chantiers : rendez-vous et heures des 30 derniers et prochains jours – c'est aussi là qu'arrivent les notifications de nouveaux plans.",
    ],
  "Noch keine Meldungen vom Handy.": [
    "Ende asnjë lajmërim nga telefoni.",
    "Pas encore de message du mobile.",
  ],
  Stempel: ["Shënim", "Pointage"],

  // Labels of vehicles
  "Scannen: nehmen, zurückgeben, Schaden melden": [
    "Skano: merr, kthe, lajmëro dëm",
    "Scanner : prendre, rendre, annoncer un dommage",
  ],
  "Für die QR-Etiketten muss die Firma mit Pelmor Cloud verbunden sein.": [
    "Për etiketat QR firma duhet të jetë e lidhur me Pelmor Cloud.",
    "Pour les étiquettes QR, l'entreprise doit être connectée à Pelmor Cloud.",
  ],
} satisfies Texts;
