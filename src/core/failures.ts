// What the host may fail with. It speaks German and puts the file behind it; the page has the other languages.

import type { Texts } from "./base/i18n.ts";

export const FAILURES = {
  "Kein Zugriff": ["Nuk ka qasje", "Accès refusé"],
  "In einem anderen Programm geöffnet": [
    "E hapur në një program tjetër",
    "Ouvert dans un autre programme",
  ],
  "Kein Zugriff oder in einem anderen Programm geöffnet": [
    "Nuk ka qasje ose është e hapur në një program tjetër",
    "Accès refusé ou ouvert dans un autre programme",
  ],
  "Kein Speicherplatz mehr": ["Nuk ka më vend në disk", "Plus d’espace disque"],
  "Der Datenträger meldet einen Fehler": [
    "Disku raporton një gabim",
    "Le disque signale une erreur",
  ],
  "Der Datenträger ist schreibgeschützt": [
    "Disku është i mbrojtur nga shkrimi",
    "Le disque est protégé en écriture",
  ],
  "Nicht gefunden": ["Nuk u gjet", "Introuvable"],
  "Die Datenbank dieser Firma ist beschädigt, ihre vorige Fassung auch. Es wurde nichts verändert. Verschieben Sie beide Dateien, starten Sie Pelmor neu und stellen Sie die letzte Tagessicherung wieder her. Die Dateien liegen hier":
    [
      "Baza e të dhënave e kësaj firme është e dëmtuar, edhe versioni i saj i mëparshëm. Asgjë nuk u ndryshua. Zhvendosni të dy skedarët, rinisni Pelmor dhe riktheni kopjen e fundit ditore. Skedarët ndodhen këtu",
      "La base de données de cette entreprise est endommagée, sa version précédente aussi. Rien n’a été modifié. Déplacez les deux fichiers, redémarrez Pelmor et restaurez la dernière sauvegarde quotidienne. Les fichiers se trouvent ici",
    ],
  "Der Ordner dieser Firma ist nicht da. Bitte schließen Sie sein Laufwerk an oder bringen Sie den Ordner an seinen Ort zurück. Ist er verloren, legen Sie eine neue Firma an und stellen dort Ihre letzte Sicherung wieder her. Der Ordner lag hier":
    [
      "Dosja e kësaj firme nuk është aty. Ju lutem lidhni diskun e saj ose kthejeni dosjen në vendin e vet. Nëse ka humbur, krijoni një firmë të re dhe riktheni atje kopjen tuaj të fundit rezervë. Dosja ndodhej këtu",
      "Le dossier de cette entreprise est introuvable. Veuillez brancher son disque ou remettre le dossier à sa place. S’il est perdu, créez une nouvelle entreprise et restaurez-y votre dernière sauvegarde. Le dossier se trouvait ici",
    ],
  "Die Firma oder ihr Ordner wurde gewechselt. Bitte laden Sie die Seite neu.": [
    "Firma ose dosja e saj u ndërrua. Ju lutem ringarkoni faqen.",
    "L’entreprise ou son dossier a changé. Veuillez recharger la page.",
  ],
  "Mit dieser Firma wurde inzwischen auf einem anderen Computer gearbeitet. Bitte melden Sie sich ab und wieder an.":
    [
      "Ndërkohë në këtë firmë është punuar në një kompjuter tjetër. Ju lutem dilni dhe hyni përsëri.",
      "Entre-temps, on a travaillé dans cette entreprise sur un autre ordinateur. Veuillez vous déconnecter, puis vous reconnecter.",
    ],
  "Der neue Ordner darf nicht im bisherigen Ordner der Firma liegen.": [
    "Dosja e re nuk mund të jetë brenda dosjes së tanishme të firmës.",
    "Le nouveau dossier ne peut pas se trouver dans le dossier actuel de l’entreprise.",
  ],
  "PowerShell ist nicht verfügbar.": [
    "PowerShell nuk është i disponueshëm.",
    "PowerShell n’est pas disponible.",
  ],
  "Für Dialoge fehlt ein Programm. Bitte zenity oder kdialog installieren.": [
    "Për dialogët mungon një program. Ju lutem instaloni zenity ose kdialog.",
    "Il manque un programme pour les dialogues. Veuillez installer zenity ou kdialog.",
  ],
} satisfies Texts;

export type Failure = keyof typeof FAILURES;
