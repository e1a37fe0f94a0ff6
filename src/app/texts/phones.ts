// Phone access.

import type { Texts } from "../../core/base/i18n.ts";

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
    "Un autre ordinateur relève les messages des mobiles, la dernière fois le {d}.",
  ],
  "Hier abholen?": ["T'i marrim këtu?", "Relever ici ?"],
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
  "Nicht übernommen.": ["Nuk u mor.", "Non repris."],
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
