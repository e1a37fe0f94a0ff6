// The assistant.

import type { Texts } from "../../core/base/i18n.ts";

export default {
  "Andere Leistung wählen – Ruvo merkt es sich": [
    "Zgjidh shërbim tjetër – Ruvo e mban mend",
    "Choisir une autre prestation – Ruvo s’en souvient",
  ],
  "Ihr Katalog": ["Katalogu juaj", "Votre catalogue"],
  "Pelmor-Bibliothek": ["Biblioteka Pelmor", "Bibliothèque Pelmor"],
  "Aus Nachricht": ["Nga mesazhi", "Depuis un message"],
  "Nachricht lesen": ["Lexo mesazhin", "Lire le message"],
  "Entwurf anlegen": ["Krijo skicën", "Créer le brouillon"],
  "Fragen Sie Ruvo …": ["Pyetni Ruvo-in …", "Demandez à Ruvo …"],
  "lokal · ohne Internet": ["lokal · pa internet", "local · sans Internet"],
  "letzte Woche": ["javën e kaluar", "la semaine dernière"],
  "Das darf Ihre Benutzerrolle nicht sehen.": [
    "Roli juaj i përdoruesit nuk e lejon këtë.",
    "Votre rôle d’utilisateur ne permet pas de voir cela.",
  ],
  "Entwurf von Ruvo aus einer Nachricht ({d}). Bitte prüfen.": [
    "Skicë nga Ruvo sipas një mesazhi ({d}). Ju lutem kontrolloni.",
    "Brouillon créé par Ruvo à partir d’un message ({d}). À vérifier.",
  ],
  "Zu klären:": ["Për t'u sqaruar:", "À clarifier :"],
  "Menge für „{x}“?": ["Sasia për „{x}“?", "Quantité pour « {x} » ?"],
  "Preis für „{x}“?": ["Çmimi për „{x}“?", "Prix pour « {x} » ?"],
  "Ihr Preis in Dokumenten: Median {p} ({n}×, {min}–{max}, zuletzt {d})": [
    "Çmimi juaj në dokumente: mediana {p} ({n}×, {min}–{max}, së fundi {d})",
    "Votre prix dans les documents : médiane {p} ({n}×, {min}–{max}, dernier {d})",
  ],
  "Was kann Ruvo?": ["Çka bën Ruvo?", "Que fait Ruvo ?"],
  "Der KI-Assistent hat einen Angebotsentwurf für {c} angelegt.": [
    "Asistenti AI krijoi një skicë oferte për {c}.",
    "L’assistant IA a créé un brouillon de devis pour {c}.",
  ],
} satisfies Texts;
