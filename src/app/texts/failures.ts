// What the program may fail with, where no screen has the words already.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Maps each German message, which doubles as its lookup key, to a pair: Albanian first, French
 * second. Swapping the two still satisfies a pair of strings, so the order has to be kept by hand.
 * Changing a German sentence changes the key, so code that asks for the old wording no longer
 * matches an entry. Marks such as {n} and {s} must stay spelled alike in key and translations;
 * "HTTP {n}" and "{s}" therefore map to themselves. The two long messages about a firm's damaged
 * or absent data end without a full stop in all three languages. first.ts puts this table last in
 * its list.
 */
export default {
  "Kein Zugriff": ["Nuk ka qasje", "Accès refusé"],
  "In einem anderen Programm geöffnet": [
    "E hapur në një program tjetër",
    "Ouvert dans un autre programme",
  ],
  "Kein Zugriff oder in einem anderen Programm geöffnet": [
    "Nuk ka qasje ose është e hapur në një program tjetër",
    "Accès refusé ou ouvert dans un autre programme",
  ],
  "Die Datei lässt sich gerade nicht lesen oder schreiben": [
    "Skedari nuk mund të lexohet ose të shkruhet tani",
    "Le fichier ne peut pas être lu ou écrit pour le moment",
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
  "Der Datenträger oder die Datei ist nicht erreichbar": [
    "Disku ose skedari nuk është i arritshëm",
    "Le disque ou le fichier n’est pas accessible",
  ],
  "Die Datei wurde inzwischen verschoben, geändert oder gelöscht. Bitte noch einmal auswählen.": [
    "Skedari ndërkohë u zhvendos, u ndryshua ose u fshi. Ju lutem zgjidheni përsëri.",
    "Le fichier a été déplacé, modifié ou supprimé entre-temps. Veuillez le choisir à nouveau.",
  ],
  "Nicht gefunden": ["Nuk u gjet", "Introuvable"],
  "Die Datenbank dieser Firma ist beschädigt, ihre vorige Fassung auch. Es wurde nichts verändert. Stellen Sie die letzte Tagessicherung wieder her: Sie liegt im Ordner „Sicherungen“ der Firma. Die beschädigten Dateien bleiben hier":
    [
      "Baza e të dhënave e kësaj firme është e dëmtuar, edhe versioni i saj i mëparshëm. Asgjë nuk u ndryshua. Riktheni kopjen e fundit ditore: ajo ndodhet në dosjen „Kopjet rezervë“ të firmës. Skedarët e dëmtuar mbeten këtu",
      "La base de données de cette entreprise est endommagée, sa version précédente aussi. Rien n’a été modifié. Restaurez la dernière sauvegarde quotidienne : elle se trouve dans le dossier « Sauvegardes » de l’entreprise. Les fichiers endommagés restent ici",
    ],
  "Die Daten dieser Firma sind nicht da. Bitte schließen Sie ihr Laufwerk an oder wählen Sie den Ordner, in dem die Firma jetzt liegt. Sind die Daten verloren, legen Sie unter „Firma wechseln“ eine neue Firma an und stellen dort Ihre letzte Sicherung wieder her. Sie lagen hier":
    [
      "Të dhënat e kësaj firme nuk janë aty. Ju lutem lidhni diskun e tyre ose zgjidhni dosjen ku ndodhet firma tani. Nëse të dhënat kanë humbur, krijoni te „Ndërro firmën“ një firmë të re dhe riktheni atje kopjen tuaj të fundit rezervë. Ato ndodheshin këtu",
      "Les données de cette entreprise sont introuvables. Veuillez brancher leur disque ou choisir le dossier où se trouve maintenant l’entreprise. Si les données sont perdues, créez une nouvelle entreprise sous « Changer d’entreprise » et restaurez-y votre dernière sauvegarde. Elles se trouvaient ici",
    ],
  "In diesem Ordner liegen keine Daten von Pelmor": [
    "Në këtë dosje nuk ka të dhëna të Pelmor-s",
    "Ce dossier ne contient pas de données Pelmor",
  ],
  "Die Firma oder ihr Ordner wurde gewechselt. Bitte laden Sie die Seite neu.": [
    "Firma ose dosja e saj u ndërrua. Ju lutem ringarkoni faqen.",
    "L’entreprise ou son dossier a changé. Veuillez recharger la page.",
  ],
  "Die Daten dieser Firma wurden inzwischen auf einem anderen Computer geändert oder aus einer Kopie zurückgeholt. Bitte melden Sie sich ab und wieder an.":
    [
      "Të dhënat e kësaj firme ndërkohë u ndryshuan në një kompjuter tjetër ose u rikthyen nga një kopje. Ju lutem dilni dhe hyni përsëri.",
      "Entre-temps, les données de cette entreprise ont été modifiées sur un autre ordinateur ou rétablies à partir d’une copie. Veuillez vous déconnecter, puis vous reconnecter.",
    ],
  "Diese Daten wurden mit einer neueren Version von Pelmor gespeichert. Bitte installieren Sie das Update. Es wurde nichts verändert.":
    [
      "Këto të dhëna u ruajtën me një version më të ri të Pelmor. Ju lutem instaloni përditësimin. Asgjë nuk u ndryshua.",
      "Ces données ont été enregistrées avec une version plus récente de Pelmor. Veuillez installer la mise à jour. Rien n’a été modifié.",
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
  "Ungültiger Pfad": ["Shteg i pavlefshëm", "Chemin non valable"],
  "Kein Programm zum Öffnen gefunden": [
    "Nuk u gjet program për ta hapur",
    "Aucun programme trouvé pour l’ouvrir",
  ],
  "Das Archiv ist zu groß. Bitte einen kürzeren Zeitraum wählen.": [
    "Arkivi është shumë i madh. Ju lutem zgjidhni një periudhë më të shkurtër.",
    "L’archive est trop volumineuse. Veuillez choisir une période plus courte.",
  ],
  "Die Bankdatei ist beschädigt oder unvollständig. Bitte laden Sie sie im E-Banking noch einmal herunter.":
    [
      "Skedari i bankës është i dëmtuar ose jo i plotë. Ju lutem shkarkojeni edhe një herë nga e-banking.",
      "Le fichier bancaire est endommagé ou incomplet. Veuillez le télécharger à nouveau depuis l’e-banking.",
    ],
  "Die PDF-Datei ist beschädigt.": [
    "Skedari PDF është i dëmtuar.",
    "Le fichier PDF est endommagé.",
  ],
  "Die PDF-Datei ist zu aufwendig.": [
    "Skedari PDF është tepër i ndërlikuar.",
    "Le fichier PDF est trop complexe.",
  ],
  "Die PDF-Datei ist mit einem Passwort geschützt.": [
    "Skedari PDF është i mbrojtur me fjalëkalim.",
    "Le fichier PDF est protégé par un mot de passe.",
  ],
  "Senden fehlgeschlagen: SMTP-Server fehlt": [
    "Dërgimi dështoi: mungon serveri SMTP",
    "Échec de l’envoi : le serveur SMTP manque",
  ],
  "Senden fehlgeschlagen: Nur verschlüsselte Verbindungen (SSL/TLS oder STARTTLS)": [
    "Dërgimi dështoi: vetëm lidhje të enkriptuara (SSL/TLS ose STARTTLS)",
    "Échec de l’envoi : connexions chiffrées uniquement (SSL/TLS ou STARTTLS)",
  ],
  "Das Zertifikat des Mail-Servers ist nicht vertrauenswürdig. Bitte den Server prüfen oder den Anbieter fragen.":
    [
      "Certifikata e serverit të e-mail-it nuk është e besueshme. Ju lutem kontrolloni serverin ose pyesni ofruesin.",
      "Le certificat du serveur de messagerie n’est pas fiable. Vérifiez le serveur ou demandez au fournisseur.",
    ],
  "Der Server ist nicht erreichbar": ["Serveri nuk arrihet", "Le serveur est injoignable"],
  "HTTP {n}": ["HTTP {n}", "HTTP {n}"],
  "{s}": ["{s}", "{s}"],
  "Bitte die Server-Adresse angeben (https://…).": [
    "Ju lutem jepni adresën e serverit (https://…).",
    "Veuillez indiquer l’adresse du serveur (https://…).",
  ],
  "Pelmor Cloud ist nicht erreichbar. Bitte Internetverbindung und Server-Adresse prüfen.": [
    "Pelmor Cloud nuk arrihet. Ju lutem kontrolloni internetin dhe adresën e serverit.",
    "Pelmor Cloud est injoignable. Vérifiez la connexion Internet et l’adresse du serveur.",
  ],
  "Nicht mit Pelmor Cloud verbunden.": [
    "Pa lidhje me Pelmor Cloud.",
    "Pas connecté à Pelmor Cloud.",
  ],
  "Nur https-Adressen": ["Vetëm adresa https", "Adresses https uniquement"],
  "Kalender größer als 15 MB": ["Kalendari është mbi 15 MB", "Calendrier de plus de 15 Mo"],
  "Unter diesem Link liegt kein Kalender (iCal).": [
    "Në këtë link nuk ka kalendar (iCal).",
    "Ce lien ne mène à aucun calendrier (iCal).",
  ],
  "Link nicht gefunden – bitte den Link im Kalender neu kopieren.": [
    "Linku nuk u gjet – ju lutem kopjojeni përsëri te kalendari.",
    "Lien introuvable – veuillez le copier à nouveau dans le calendrier.",
  ],
} satisfies Texts;
