// Firms, users, saving and backups.

import type { Texts } from "../../core/base/i18n.ts";

export default {
  "Alles, auch Löhne, Einstellungen und Benutzer.": [
    "Gjithçka, edhe pagat, cilësimet dhe përdoruesit.",
    "Tout, y compris les salaires, les paramètres et les utilisateurs.",
  ],
  "Das darf nur ein Administrator.": [
    "Këtë mund ta bëjë vetëm një administrator.",
    "Seul un administrateur peut le faire.",
  ],
  "Benutzername ist bereits vergeben.": [
    "Emri i përdoruesit është i zënë.",
    "Ce nom d’utilisateur est déjà pris.",
  ],
  "Diesen Benutzer gibt es nicht mehr.": [
    "Ky përdorues nuk ekziston më.",
    "Cet utilisateur n’existe plus.",
  ],
  "Diese Firma ist bereits eingerichtet.": [
    "Kjo firmë është krijuar tashmë.",
    "Cette entreprise est déjà configurée.",
  ],
  "Die Daten dieser Firma sind beschädigt. Bitte eine Sicherung wiederherstellen.": [
    "Të dhënat e kësaj firme janë të dëmtuara. Ju lutem riktheni një kopje rezervë.",
    "Les données de cette entreprise sont endommagées. Veuillez restaurer une sauvegarde.",
  ],
  "Speichern fehlgeschlagen": ["Ruajtja dështoi", "Échec de l’enregistrement"],
  "Änderungen nicht gespeichert": ["Ndryshimet nuk u ruajtën", "Modifications non enregistrées"],
  "Die letzten Änderungen konnten nicht gespeichert werden. Wenn Sie fortfahren, gehen sie verloren.":
    [
      "Ndryshimet e fundit nuk mund të ruheshin. Nëse vazhdoni, ato humbasin.",
      "Les dernières modifications n’ont pas pu être enregistrées. Si vous continuez, elles seront perdues.",
    ],
  "Änderungen verwerfen": ["Hidhi ndryshimet", "Abandonner les modifications"],
  Zurück: ["Kthehu", "Retour"],
  "Neue Firma": ["Firmë e re", "Nouvelle entreprise"],
  "Neue Firma anlegen": ["Krijo firmë të re", "Créer une nouvelle entreprise"],
  "Demo-Firma ansehen": ["Shiko firmën demo", "Voir l’entreprise démo"],
  "Firmen verwalten": ["Menaxho firmat", "Gérer les entreprises"],
} satisfies Texts;
