// Firms, users, saving and backups.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Holds German messages as keys, with the Albanian and then the French wording as the value, for
 * refused actions, failed saves, and making or restoring a backup. It is plain data without logic;
 * the satisfies clause makes the compiler check the entries against Texts while the export keeps
 * its exact keys. Even punctuation is translated: "{k}: {v}" differs only in French, where a space
 * precedes the colon, so k = Total and v = 5 read "Total : 5" there and "Total: 5" in Albanian.
 * Both markers therefore have to stay in each version, and a reworded German sentence counts as a
 * new key.
 */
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
  "Der Zugang dieses Benutzers wurde außerhalb von Pelmor geändert. Ein Administrator kann ihm ein neues Passwort geben, oder Sie setzen eines mit dem Wiederherstellungscode.":
    [
      "Hyrja e këtij përdoruesi u ndryshua jashtë Pelmor-it. Një administrator mund t’i japë një fjalëkalim të ri, ose vendosni një ju me kodin e rikthimit.",
      "L’accès de cet utilisateur a été modifié en dehors de Pelmor. Un administrateur peut lui donner un nouveau mot de passe, ou vous en définissez un avec le code de récupération.",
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
  "{k}: {v}": ["{k}: {v}", "{k} : {v}"],
  Zurück: ["Kthehu", "Retour"],
  "Neue Firma": ["Firmë e re", "Nouvelle entreprise"],
  "Neue Firma anlegen": ["Krijo firmë të re", "Créer une nouvelle entreprise"],
  "Demo-Firma ansehen": ["Shiko firmën demo", "Voir l’entreprise démo"],
  "Firmen verwalten": ["Menaxho firmat", "Gérer les entreprises"],
  "Datei nicht gefunden": ["Skedari nuk u gjet", "Fichier introuvable"],

  "Sicherung heruntergeladen. Bitte auf USB-Stick oder in der Cloud ablegen.": [
    "Kopja rezervë u shkarkua. Ju lutem ruajeni në USB ose në cloud.",
    "Sauvegarde téléchargée. Veuillez la conserver sur une clé USB ou dans le cloud.",
  ],
  "Die Datei ist keine gültige Sicherung.": [
    "Skedari nuk është kopje rezervë e vlefshme.",
    "Le fichier n’est pas une sauvegarde valide.",
  ],
  "Sicherung wiederherstellen?": ["Të rikthehet kopja rezervë?", "Restaurer la sauvegarde ?"],
  Wiederherstellen: ["Rikthe", "Restaurer"],
  "Sicherung vom {d}": ["Kopja rezervë e {d}", "Sauvegarde du {d}"],
  "Alle aktuellen Daten dieser Firma werden durch die Sicherung ersetzt.": [
    "Të gjitha të dhënat e tanishme të kësaj firme zëvendësohen me kopjen rezervë.",
    "Toutes les données actuelles de cette entreprise seront remplacées par la sauvegarde.",
  ],
  "Die Daten werden auf diesem Computer eingerichtet.": [
    "Të dhënat vendosen në këtë kompjuter.",
    "Les données seront installées sur cet ordinateur.",
  ],
  "Danach melden Sie sich mit dem Passwort aus der Sicherung an.": [
    "Pastaj hyni me fjalëkalimin e kopjes rezervë.",
    "Vous vous connecterez ensuite avec le mot de passe de la sauvegarde.",
  ],
  "Sicherung wiederhergestellt.": ["Kopja rezervë u rikthye.", "Sauvegarde restaurée."],
  "Ordner konnte nicht verwendet werden.": [
    "Dosja nuk mund të përdoret.",
    "Impossible d’utiliser ce dossier.",
  ],
  "Sicherung im Ordner „{n}“ gespeichert.": [
    "Kopja rezervë u ruajt në dosjen „{n}“.",
    "Sauvegarde enregistrée dans le dossier « {n} ».",
  ],
  "Automatische Sicherung fehlgeschlagen.": [
    "Kopja rezervë automatike dështoi.",
    "La sauvegarde automatique a échoué.",
  ],
} satisfies Texts;
