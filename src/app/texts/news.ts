// The bell and the band that offers a new version.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Maps German wordings for update notices and change notifications to an Albanian and a French
 * text, in that order. The German sentence is itself the key, so rewording it here means changing
 * it wherever it is looked up too. Names in braces are slots for values and must survive unchanged
 * in both translations, while units around them may differ: with {m} as 12, "12 MB" becomes "12
 * Mo" in French. Singular and plural are separate entries, as in "{n} Dokument hinzugefügt" and
 * "{n} Dokumente hinzugefügt", because the noun and verb change in the translations. The satisfies
 * clause checks the table against Texts at compile time without widening its type.
 */
export default {
  "Neue Version von Pelmor": ["Version i ri i Pelmor", "Nouvelle version de Pelmor"],
  "Pelmor {v} ist verfügbar (installiert: {c}).": [
    "Pelmor {v} është gati (i instaluar: {c}).",
    "Pelmor {v} est disponible (installée : {c}).",
  ],
  "Neue Version: Pelmor {v}": ["Version i ri: Pelmor {v}", "Nouvelle version : Pelmor {v}"],
  "Installiert ist {c}.": ["I instaluar është {c}.", "La version {c} est installée."],
  "Installiert ist {c}. Ein Klick genügt – Pelmor startet danach neu, Ihre Daten bleiben erhalten.":
    [
      "I instaluar është {c}. Mjafton një klikim – Pelmor rihapet pastaj vetë, të dhënat tuaja ruhen.",
      "La version {c} est installée. Un clic suffit – Pelmor redémarre ensuite, vos données sont conservées.",
    ],
  "Installiert ist {c}. Herunterladen, Pelmor schließen und die Datei öffnen – Ihre Daten bleiben erhalten.":
    [
      "I instaluar është {c}. Shkarkojeni, mbyllni Pelmor dhe hapni skedarin – të dhënat tuaja ruhen.",
      "La version {c} est installée. Téléchargez le fichier, fermez Pelmor et ouvrez-le – vos données sont conservées.",
    ],
  "Jetzt aktualisieren": ["Përditëso tani", "Mettre à jour"],
  Später: ["Më vonë", "Plus tard"],
  "Pelmor wird aktualisiert": ["Pelmor po përditësohet", "Mise à jour de Pelmor"],
  "Wird geladen …": ["Po shkarkohet …", "Téléchargement …"],
  "Wird geladen … {p} %": ["Po shkarkohet … {p} %", "Téléchargement … {p} %"],
  "Wird geladen … {m} MB": ["Po shkarkohet … {m} MB", "Téléchargement … {m} Mo"],
  "Wird installiert – Pelmor schließt sich und startet gleich neu …": [
    "Po instalohet – Pelmor mbyllet dhe rihapet menjëherë …",
    "Installation – Pelmor se ferme et redémarre aussitôt …",
  ],
  "Update nicht möglich: {e}": ["Përditësimi nuk u bë: {e}", "Mise à jour impossible : {e}"],
  "Das Update läuft schon.": [
    "Përditësimi është tashmë në punë.",
    "La mise à jour est déjà en cours.",
  ],
  Zeitüberschreitung: ["Koha mbaroi", "Délai dépassé"],
  "Update-Angaben ungültig": [
    "Të dhënat e përditësimit janë të pavlefshme",
    "Indications de mise à jour non valides",
  ],
  "Prüfsumme stimmt nicht – die Datei wurde nicht installiert.": [
    "Shuma e kontrollit nuk përputhet – skedari nuk u instalua.",
    "La somme de contrôle ne correspond pas – le fichier n’a pas été installé.",
  ],

  "Alle löschen": ["Fshiji të gjitha", "Tout effacer"],
  "und {n} weitere": ["dhe {n} të tjera", "et {n} autres"],
  "Keine Benachrichtigungen. Hier erscheint, was andere Benutzer auf anderen Computern ändern, und wenn eine neue Version da ist.":
    [
      "Asnjë njoftim. Këtu shfaqet çfarë ndryshojnë përdoruesit e tjerë në kompjuterë të tjerë, dhe kur ka version të ri.",
      "Aucune notification. Vous verrez ici ce que d’autres utilisateurs modifient sur d’autres ordinateurs, et quand une nouvelle version est disponible.",
    ],
  "{n} (anderer Computer)": ["{n} (kompjuter tjetër)", "{n} (autre ordinateur)"],
  "Ein anderer Computer": ["Një kompjuter tjetër", "Un autre ordinateur"],
  "{n} hat etwas geändert": ["{n} ndryshoi diçka", "{n} a modifié quelque chose"],

  Kunde: ["Klienti", "Client"],
  Dokument: ["Dokumenti", "Document"],
  Termin: ["Termini", "Rendez-vous"],
  Arbeitsbericht: ["Raporti i punës", "Rapport de travail"],
  Fahrzeug: ["Automjeti", "Véhicule"],
  Eingangsrechnung: ["Fatura hyrëse", "Facture fournisseur"],
  Kontakt: ["Kontakti", "Contact"],
  Leistung: ["Shërbimi", "Prestation"],
  Versicherung: ["Sigurimi", "Assurance"],
  neu: ["i ri", "nouveau"],
  geändert: ["ndryshuar", "modifié"],
  gelöscht: ["fshirë", "supprimé"],
  "{n} Dokument hinzugefügt": ["u shtua {n} dokument", "{n} document ajouté"],
  "{n} Dokumente hinzugefügt": ["u shtuan {n} dokumente", "{n} documents ajoutés"],
  "Stunden: {n} Eintrag": ["Orët: {n} shënim", "Heures : {n} saisie"],
  "Stunden: {n} Einträge": ["Orët: {n} shënime", "Heures : {n} saisies"],
  "Einsatzplan: {n} Einträge": ["Plani i punës: {n} shënime", "Planning : {n} saisies"],
} satisfies Texts;
