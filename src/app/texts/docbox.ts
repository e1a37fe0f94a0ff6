// The documents of dossiers.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Gives the Albanian and French wording for filing documents, keeping earlier versions and showing
 * when a document expires. The expiry entries form a series that the caller picks from: already
 * expired with a date, expiring today, in one day, in several days, or valid until a date. Today
 * has its own text without a number, so zero days should not go through the {n} entries; one day
 * uses "läuft in {n} Tag ab" and five days "läuft in {n} Tagen ab". Here {d} carries a date and
 * {n} a count. Singular and plural are kept as whole sentences, since pronouns and verbs change as
 * well, as in "le consulter" and "les consulter".
 */
export default {
  "Ergänzende Dokumente": ["Dokumente plotësuese", "Documents complémentaires"],
  "Alles, was in keine Kategorie passt – mit eigenem Titel.": [
    "Gjithçka që s’hyn në asnjë kategori – me titullin e vet.",
    "Tout ce qui n’entre dans aucune catégorie – avec son propre titre.",
  ],
  "Dokument hinzufügen": ["Shto dokument", "Ajouter un document"],
  "Noch nichts abgelegt.": ["Ende nuk është ruajtur asgjë.", "Rien n’est encore classé."],
  "{n} Dokument – zum Ansehen Ihr Passwort bestätigen.": [
    "{n} dokument – për ta parë, konfirmoni fjalëkalimin.",
    "{n} document – confirmez votre mot de passe pour le consulter.",
  ],
  "{n} Dokumente – zum Ansehen Ihr Passwort bestätigen.": [
    "{n} dokumente – për t’i parë, konfirmoni fjalëkalimin.",
    "{n} documents – confirmez votre mot de passe pour les consulter.",
  ],
  Freischalten: ["Hap mbrojtjen", "Déverrouiller"],
  "{n} frühere Version": ["{n} version i mëparshëm", "{n} version antérieure"],
  "{n} frühere Versionen": ["{n} versione të mëparshme", "{n} versions antérieures"],
  "abgelegt am {d}": ["ruajtur më {d}", "classé le {d}"],

  "abgelaufen seit {d}": ["skaduar më {d}", "expiré depuis le {d}"],
  "läuft heute ab": ["skadon sot", "expire aujourd’hui"],
  "läuft in {n} Tag ab": ["skadon pas {n} dite", "expire dans {n} jour"],
  "läuft in {n} Tagen ab": ["skadon pas {n} ditësh", "expire dans {n} jours"],
  "gültig bis {d}": ["vlen deri më {d}", "valable jusqu’au {d}"],

  "Speichern unter …": ["Ruaj si …", "Enregistrer sous …"],
  "Titel, Ablauf und Notiz": ["Titulli, skadimi dhe shënimi", "Titre, échéance et remarque"],
  "Als aktuelle Version markieren": ["Shëno si version aktual", "Marquer comme version actuelle"],
  "Als frühere Version markieren": [
    "Shëno si version të mëparshëm",
    "Marquer comme version antérieure",
  ],
  "Dokument löschen?": ["Të fshihet dokumenti?", "Supprimer le document ?"],

  "{n} Datei": ["{n} skedar", "{n} fichier"],
  "{n} Dateien": ["{n} skedarë", "{n} fichiers"],
  Erinnern: ["Kujto", "Rappel"],
  "{n} Tage vorher": ["{n} ditë para", "{n} jours avant"],
  "Bisherige Dokumente dieser Kategorie als frühere Version behalten": [
    "Mbaji dokumentet e deritanishme të kësaj kategorie si version të mëparshëm",
    "Conserver les documents actuels de cette catégorie comme version antérieure",
  ],
  Ablegen: ["Ruaj në dosje", "Classer"],
  "{n} Dokument abgelegt.": ["U ruajt {n} dokument.", "{n} document classé."],
  "{n} Dokumente abgelegt.": ["U ruajtën {n} dokumente.", "{n} documents classés."],
} satisfies Texts;
