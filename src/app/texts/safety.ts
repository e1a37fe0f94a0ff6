// The settings that keep the firm's data safe: users, backups, firms, deletion.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Maps German interface sentences to their translations, each value a pair with Albanian first and
 * French second, so swapping the two shows the wrong language. The German text is itself the key:
 * changing one character, even a dash or a typographic quote, makes a different key. Markers such
 * as {n}, {d} and {p} must reappear unchanged in both translations, and singular and plural are
 * separate keys, as with "{n} PDF-Datei gespeichert." and "{n} PDF-Dateien gespeichert.". Figures
 * like 60 Tage are fixed wording, so a new figure needs a new key and two new translations.
 * LÖSCHEN stays German in both languages because it is the word to type.
 */
export default {
  "Mein Zugang": ["Hyrja ime", "Mon accès"],
  "Passwort ändern": ["Ndrysho fjalëkalimin", "Changer le mot de passe"],
  "Jeder Benutzer hat ein eigenes Passwort und eine Rolle. Die Rolle bestimmt, was er sieht und ändern darf.":
    [
      "Çdo përdorues ka fjalëkalimin dhe rolin e vet. Roli përcakton çfarë sheh dhe çfarë mund të ndryshojë.",
      "Chaque utilisateur a son propre mot de passe et un rôle. Le rôle détermine ce qu’il voit et peut modifier.",
    ],
  "Benutzer hinzufügen": ["Shto përdorues", "Ajouter un utilisateur"],
  Rolle: ["Roli", "Rôle"],
  "Zusätzliche Rechte": ["Të drejta shtesë", "Droits supplémentaires"],
  "Letzte Anmeldung": ["Hyrja e fundit", "Dernière connexion"],
  Sie: ["Ju", "Vous"],
  alle: ["të gjitha", "tous"],
  "Rechte gespeichert.": ["Të drejtat u ruajtën.", "Droits enregistrés."],
  "Benutzer entfernen?": ["Të hiqet përdoruesi?", "Retirer l’utilisateur ?"],
  "„{n}“ kann sich danach nicht mehr anmelden.": [
    "„{n}“ nuk mund të hyjë më pas kësaj.",
    "« {n} » ne pourra plus se connecter.",
  ],
  "Automatisch sperren nach": ["Kyçe vetvetiu pas", "Verrouiller automatiquement après"],
  Nie: ["Kurrë", "Jamais"],
  "{n} Minuten": ["{n} minuta", "{n} minutes"],
  "Daten verschlüsselt mit AES-256-GCM": [
    "Të dhënat të enkriptuara me AES-256-GCM",
    "Données chiffrées avec AES-256-GCM",
  ],
  "Schlüssel aus Ihrem Passwort (PBKDF2, 400.000 Runden)": [
    "Çelësi nga fjalëkalimi juaj (PBKDF2, 400.000 raunde)",
    "Clé tirée de votre mot de passe (PBKDF2, 400 000 tours)",
  ],
  "Nach 5 Fehlversuchen wird die Anmeldung kurz gesperrt": [
    "Pas 5 përpjekjesh të gabuara, hyrja kyçet për pak kohë",
    "Après 5 échecs, la connexion est bloquée un moment",
  ],
  "Erstellt am {d}. Ein neuer Code macht den alten ungültig.": [
    "U krijua më {d}. Një kod i ri e bën të pavlefshëm të vjetrin.",
    "Créé le {d}. Un nouveau code rend l’ancien non valable.",
  ],
  "Neuen Code erzeugen": ["Krijo kod të ri", "Générer un nouveau code"],
  "Ihr aktuelles Passwort": ["Fjalëkalimi juaj i tanishëm", "Votre mot de passe actuel"],
  Bestätigen: ["Konfirmo", "Confirmer"],
  "Das aktuelle Passwort ist falsch.": [
    "Fjalëkalimi i tanishëm është i gabuar.",
    "Le mot de passe actuel est incorrect.",
  ],
  "Passwort setzen für {n}": ["Vendos fjalëkalimin për {n}", "Définir le mot de passe de {n}"],
  "Aktuelles Passwort": ["Fjalëkalimi i tanishëm", "Mot de passe actuel"],
  "Passwort gespeichert.": ["Fjalëkalimi u ruajt.", "Mot de passe enregistré."],
  "Neuen Wiederherstellungscode erzeugen": [
    "Krijo kod të ri rikthimi",
    "Générer un nouveau code de récupération",
  ],
  "Neuer Wiederherstellungscode": ["Kodi i ri i rikthimit", "Nouveau code de récupération"],
  "Bewahren Sie diesen Code sicher auf. Der alte Code ist ab sofort ungültig.": [
    "Ruajeni këtë kod në vend të sigurt. Kodi i vjetër nuk vlen më.",
    "Conservez ce code en lieu sûr. L’ancien code n’est plus valable.",
  ],
  "Jeder Benutzer meldet sich mit eigenem Namen und Passwort an und sieht nur diese Firma.": [
    "Çdo përdorues hyn me emrin dhe fjalëkalimin e vet dhe sheh vetëm këtë firmë.",
    "Chaque utilisateur se connecte avec son nom et son mot de passe et ne voit que cette entreprise.",
  ],
  Hinzufügen: ["Shto", "Ajouter"],
  "Benutzer angelegt.": ["Përdoruesi u krijua.", "Utilisateur créé."],
  "Bitte Name und gültigen Benutzernamen angeben.": [
    "Ju lutem shkruani emrin dhe një emër përdoruesi të vlefshëm.",
    "Veuillez indiquer un nom et un nom d’utilisateur valable.",
  ],

  "Sicherung herunterladen": ["Shkarko kopjen rezervë", "Télécharger la sauvegarde"],
  "Speichert Kunden, Dokumente und alle anderen Einträge (verschlüsselt) in eine Datei. Bilder, Anhänge und PDF-Dateien liegen im Dokumentenordner: Für einen anderen Computer kopieren Sie auch diesen ganzen Ordner. Zum Wiederherstellen brauchen Sie Ihr Passwort.":
    [
      "Ruan klientët, dokumentet dhe të gjitha shënimet e tjera (të enkriptuara) në një skedar. Fotot, bashkëngjitjet dhe skedarët PDF ndodhen në dosjen e dokumenteve: për një kompjuter tjetër kopjoni edhe gjithë këtë dosje. Për t’i rikthyer ju duhet fjalëkalimi juaj.",
      "Enregistre les clients, les documents et toutes les autres entrées (chiffrés) dans un fichier. Les images, les pièces jointes et les fichiers PDF se trouvent dans le dossier des documents : pour un autre ordinateur, copiez aussi tout ce dossier. Pour les restaurer, il vous faut votre mot de passe.",
    ],
  "Diese Dateien fehlen noch": ["Këta skedarë ende mungojnë", "Ces fichiers manquent encore"],
  "Bilder, Anhänge und PDF-Dateien sind nicht in der Sicherung. Sie liegen im Dokumentenordner des bisherigen Computers.":
    [
      "Fotot, bashkëngjitjet dhe skedarët PDF nuk janë në kopjen rezervë. Ata ndodhen në dosjen e dokumenteve të kompjuterit të mëparshëm.",
      "Les images, les pièces jointes et les fichiers PDF ne sont pas dans la sauvegarde. Ils se trouvent dans le dossier des documents de l’ancien ordinateur.",
    ],
  "Kopieren Sie daraus alles außer dem Ordner „{n}“ hierher:": [
    "Kopjoni prej saj gjithçka përveç dosjes „{n}“ këtu:",
    "Copiez-en tout le contenu, sauf le dossier « {n} », ici :",
  ],
  "Speichert alle Daten (verschlüsselt) in eine Datei. Legen Sie diese auf einen USB-Stick oder in Ihre Cloud. Zum Wiederherstellen brauchen Sie Ihr Passwort.":
    [
      "Ruan të gjitha të dhënat (të enkriptuara) në një skedar. Vendoseni në një USB ose në cloud-in tuaj. Për t’i rikthyer ju duhet fjalëkalimi juaj.",
      "Enregistre toutes les données (chiffrées) dans un fichier. Placez-le sur une clé USB ou dans votre cloud. Pour les restaurer, il vous faut votre mot de passe.",
    ],
  "Sicherung speichern unter …": ["Ruaj kopjen rezervë si …", "Enregistrer la sauvegarde sous …"],
  "Sicherung jetzt herunterladen": ["Shkarko tani kopjen rezervë", "Télécharger la sauvegarde"],
  "Letzte Sicherung: {d}": ["Kopja e fundit: {d}", "Dernière sauvegarde : {d}"],
  "Noch keine Sicherung erstellt.": [
    "Ende nuk është krijuar kopje rezervë.",
    "Aucune sauvegarde pour l’instant.",
  ],
  "Ersetzt alle Daten durch eine Sicherungsdatei. Danach melden Sie sich mit dem Passwort aus der Sicherung an.":
    [
      "Zëvendëson të gjitha të dhënat me një skedar rezervë. Pastaj hyni me fjalëkalimin e kopjes rezervë.",
      "Remplace toutes les données par un fichier de sauvegarde. Vous vous connectez ensuite avec le mot de passe de la sauvegarde.",
    ],
  "Ersetzt alle Daten auf diesem Computer durch eine Sicherungsdatei. Danach melden Sie sich mit dem Passwort aus der Sicherung an.":
    [
      "Zëvendëson të gjitha të dhënat në këtë kompjuter me një skedar rezervë. Pastaj hyni me fjalëkalimin e kopjes rezervë.",
      "Remplace toutes les données de cet ordinateur par un fichier de sauvegarde. Vous vous connectez ensuite avec le mot de passe de la sauvegarde.",
    ],

  "Alle Angebote, Rechnungen und Mahnungen werden beim Speichern automatisch als PDF in diesem Ordner abgelegt. Auch die Datenbank liegt hier – nicht im Browser.":
    [
      "Të gjitha ofertat, faturat dhe kujtesat ruhen vetvetiu si PDF në këtë dosje. Edhe baza e të dhënave është këtu – jo në shfletues.",
      "Toutes les offres, factures et rappels sont automatiquement enregistrés en PDF dans ce dossier. La base de données s’y trouve aussi – pas dans le navigateur.",
    ],
  "PDF-Dateien nach Jahr": ["skedarë PDF sipas vitit", "fichiers PDF par année"],
  "CSV für den Steuerberater": ["CSV për kontabilistin", "CSV pour la fiduciaire"],
  "tägliche Sicherung (60 Tage)": [
    "kopje e përditshme (60 ditë)",
    "sauvegarde quotidienne (60 jours)",
  ],
  "verschlüsselte Datenbank": ["baza e të dhënave e enkriptuar", "base de données chiffrée"],
  "Sprache der Ordnernamen": ["Gjuha e emrave të dosjeve", "Langue des noms de dossiers"],
  "Ordner öffnen": ["Hap dosjen", "Ouvrir le dossier"],
  "Alle PDFs neu erstellen": ["Krijo të gjitha PDF-të nga e para", "Recréer tous les PDF"],
  "Ordner ändern …": ["Ndrysho dosjen …", "Changer de dossier …"],
  "{n} PDF-Datei gespeichert.": ["U ruajt {n} skedar PDF.", "{n} fichier PDF enregistré."],
  "{n} PDF-Dateien gespeichert.": ["U ruajtën {n} skedarë PDF.", "{n} fichiers PDF enregistrés."],
  "Die Ordner wurden umbenannt.": ["Dosjet u riemërtuan.", "Les dossiers ont été renommés."],
  "Einige Ordner sind gerade geöffnet und behalten vorerst ihren Namen. Sie funktionieren trotzdem; beim nächsten Start versucht Pelmor es erneut.":
    [
      "Disa dosje janë të hapura dhe e mbajnë për tani emrin. Ato punojnë gjithsesi; në nisjen tjetër Pelmor provon përsëri.",
      "Certains dossiers sont ouverts et gardent leur nom pour l’instant. Ils fonctionnent quand même ; Pelmor réessaiera au prochain démarrage.",
    ],
  "Neuer Ordner: {p}. Bitte erneut anmelden.": [
    "Dosja e re: {p}. Ju lutem hyni përsëri.",
    "Nouveau dossier : {p}. Veuillez vous reconnecter.",
  ],
  "Automatische Sicherung": ["Kopja rezervë automatike", "Sauvegarde automatique"],
  "Aktiv – täglich im Ordner „{n}“": [
    "Aktive – çdo ditë në dosjen „{n}“",
    "Active – chaque jour dans le dossier « {n} »",
  ],
  "Die erste Sicherung wird beim nächsten Speichern erstellt.": [
    "Kopja e parë krijohet në ruajtjen tjetër.",
    "La première sauvegarde sera créée au prochain enregistrement.",
  ],
  "Zusätzlicher Ordner (USB-Stick, OneDrive …)": [
    "Dosje shtesë (USB, OneDrive …)",
    "Dossier supplémentaire (clé USB, OneDrive …)",
  ],
  keiner: ["asnjë", "aucun"],
  "Zusätzlichen Ordner wählen": ["Zgjidh dosje shtesë", "Choisir un dossier supplémentaire"],
  "Anderen Ordner wählen": ["Zgjidh dosje tjetër", "Choisir un autre dossier"],
  "Sicherung gespeichert.": ["Kopja rezervë u ruajt.", "Sauvegarde enregistrée."],
  "Die Sicherung konnte nicht gespeichert werden.": [
    "Kopja rezervë nuk u ruajt dot.",
    "La sauvegarde n’a pas pu être enregistrée.",
  ],
  "Die Sicherung liegt auf diesem Computer, aber nicht im zusätzlichen Ordner {p}. Ist der USB-Stick eingesteckt?":
    [
      "Kopja rezervë është në këtë kompjuter, por jo në dosjen shtesë {p}. A është futur USB-ja?",
      "La sauvegarde est sur cet ordinateur, mais pas dans le dossier supplémentaire {p}. La clé USB est-elle branchée ?",
    ],
  "Automatische Sicherung wird nur in Microsoft Edge und Google Chrome unterstützt. Bitte laden Sie die Sicherung regelmäßig herunter.":
    [
      "Kopja rezervë automatike punon vetëm në Microsoft Edge dhe Google Chrome. Ju lutem shkarkojeni rregullisht kopjen.",
      "La sauvegarde automatique n’est possible que dans Microsoft Edge et Google Chrome. Veuillez télécharger régulièrement la sauvegarde.",
    ],
  "Wählen Sie einen Ordner (z. B. auf einem USB-Stick, OneDrive oder Google Drive). Die App legt dort täglich automatisch eine Sicherung ab.":
    [
      "Zgjidhni një dosje (p.sh. në USB, OneDrive ose Google Drive). Programi ruan aty çdo ditë vetvetiu një kopje.",
      "Choisissez un dossier (p. ex. sur une clé USB, OneDrive ou Google Drive). L’application y dépose chaque jour une sauvegarde.",
    ],
  "Aktiv – Ordner „{n}“": ["Aktive – dosja „{n}“", "Active – dossier « {n} »"],
  "Bilder und Anhänge enthält nur die Sicherung, die Sie selbst herunterladen.": [
    "Fotot dhe bashkëngjitjet i përmban vetëm kopja që shkarkoni vetë.",
    "Seule la sauvegarde que vous téléchargez vous-même contient les images et les pièces jointes.",
  ],
  "Einmal täglich wird eine Sicherung in diesen Ordner geschrieben (die letzten 30 Tage bleiben erhalten).":
    [
      "Një herë në ditë ruhet një kopje në këtë dosje (mbeten 30 ditët e fundit).",
      "Une sauvegarde est écrite chaque jour dans ce dossier (les 30 derniers jours sont conservés).",
    ],
  Deaktivieren: ["Çaktivizo", "Désactiver"],
  Speicher: ["Hapësira ruajtëse", "Stockage"],
  Speicherort: ["Vendi i ruajtjes", "Emplacement"],
  "Ordner (Windows-Programm)": ["Dosje (programi për Windows)", "Dossier (programme Windows)"],
  "Datenbank dieses Browsers (IndexedDB)": [
    "Baza e të dhënave e këtij shfletuesi (IndexedDB)",
    "Base de données de ce navigateur (IndexedDB)",
  ],
  "Kleiner Speicher dieses Browsers (localStorage)": [
    "Hapësira e vogël e këtij shfletuesi (localStorage)",
    "Petit stockage de ce navigateur (localStorage)",
  ],
  "Kunden / Dokumente / Leistungen": [
    "Klientë / dokumente / shërbime",
    "Clients / documents / prestations",
  ],
  Belegt: ["E zënë", "Occupé"],
  "Wichtig: Wenn Sie die Browserdaten löschen („Verlauf löschen“ mit „Cookies und Websitedaten“), werden auch diese Daten gelöscht. Deshalb regelmäßig sichern!":
    [
      "E rëndësishme: Nëse fshini të dhënat e shfletuesit (historikun bashkë me cookies dhe të dhënat e faqeve), fshihen edhe këto të dhëna. Prandaj ruani rregullisht një kopje!",
      "Important : si vous effacez les données du navigateur (historique avec cookies et données de sites), ces données sont effacées aussi. Sauvegardez donc régulièrement !",
    ],

  "Stand von gestern laden": ["Ngarko gjendjen e djeshme", "Charger l’état d’hier"],
  "Stand von gestern laden?": ["Të ngarkohet gjendja e djeshme?", "Charger l’état d’hier ?"],
  "Die App speichert beim ersten Anmelden jedes Tages eine Kopie. Alle Änderungen seit {d} gehen verloren.":
    [
      "Programi ruan një kopje në hyrjen e parë të çdo dite. Të gjitha ndryshimet që nga {d} humbasin.",
      "L’application garde une copie à la première connexion de chaque jour. Toutes les modifications depuis le {d} seront perdues.",
    ],
  "Die Daten dieser Firma sind beschädigt, eine Kopie vom {d} ist noch ganz. Was danach kam, fehlt darin: Haben Sie eine neuere Sicherung, nehmen Sie besser diese. Sonst prüfen Sie nach dem Laden die nächste Rechnungsnummer.":
    [
      "Të dhënat e kësaj firme janë të dëmtuara, një kopje e datës {d} është ende e plotë. Ajo që erdhi më pas mungon në të: nëse keni një kopje rezervë më të re, merrni më mirë atë. Përndryshe kontrolloni pas ngarkimit numrin e ardhshëm të faturës.",
      "Les données de cette entreprise sont endommagées, une copie du {d} est encore intacte. Ce qui a suivi y manque : si vous avez une sauvegarde plus récente, prenez plutôt celle-ci. Sinon, vérifiez après le chargement le prochain numéro de facture.",
    ],
  "Bitte prüfen Sie Ihre letzte Eingabe": [
    "Ju lutem kontrolloni shënimin tuaj të fundit",
    "Veuillez vérifier votre dernière saisie",
  ],
  "Die Datenbank dieser Firma war beschädigt. Was nach dem {d} gespeichert wurde, kann fehlen. Bitte sehen Sie nach, und prüfen Sie die nächste Rechnungsnummer.":
    [
      "Baza e të dhënave e kësaj firme ishte e dëmtuar. Ajo që u ruajt pas datës {d} mund të mungojë. Ju lutem shikoni çfarë mungon dhe kontrolloni numrin e ardhshëm të faturës.",
      "La base de données de cette entreprise était endommagée. Ce qui a été enregistré après le {d} peut manquer. Veuillez vérifier ce qui manque, ainsi que le prochain numéro de facture.",
    ],
  "Gibt es eine neuere Sicherung, stellen Sie besser gleich diese wieder her: „Einstellungen → Datensicherung“.":
    [
      "Nëse ka një kopje rezervë më të re, më mirë rikthejeni menjëherë atë: „Cilësimet → Kopja rezervë“.",
      "S’il existe une sauvegarde plus récente, restaurez-la plutôt tout de suite : « Paramètres → Sauvegarde ».",
    ],
  "Die Sicherung ist von einem anderen Computer: Was seitdem geändert wurde, kommt durch den Abgleich zurück.":
    [
      "Kopja vjen nga një kompjuter tjetër: ndryshimet e mëvonshme kthehen me sinkronizimin.",
      "La sauvegarde vient d’un autre ordinateur : ce qui a été modifié depuis revient par la synchronisation.",
    ],
  "Das gilt für alle Computer dieser Firma.": [
    "Kjo vlen për të gjithë kompjuterët e kësaj firme.",
    "Cela vaut pour tous les ordinateurs de cette entreprise.",
  ],
  Laden: ["Ngarko", "Charger"],
  "Kein älterer Stand vorhanden.": [
    "Nuk ka gjendje më të vjetër.",
    "Aucun état antérieur disponible.",
  ],
  "Der ältere Stand konnte nicht gelesen werden.": [
    "Gjendja e vjetër nuk mund të lexohej.",
    "L’état antérieur n’a pas pu être lu.",
  ],
  "Älterer Stand geladen.": ["U ngarkua gjendja e vjetër.", "État antérieur chargé."],

  "Alle Daten löschen": ["Fshi të gjitha të dhënat", "Supprimer toutes les données"],
  "Alle Daten löschen …": ["Fshi të gjitha të dhënat …", "Supprimer toutes les données …"],
  "Löscht die Datenbank und alle Benutzer. Die PDF-Dateien im Ordner bleiben erhalten. Erstellen Sie vorher eine Sicherung.":
    [
      "Fshin bazën e të dhënave dhe të gjithë përdoruesit. Skedarët PDF në dosje mbeten. Krijoni më parë një kopje rezervë.",
      "Supprime la base de données et tous les utilisateurs. Les fichiers PDF du dossier sont conservés. Faites d’abord une sauvegarde.",
    ],
  "Löscht alle Daten und Benutzer von diesem Computer, z. B. vor dem Verkauf des PCs. Erstellen Sie vorher eine Sicherung.":
    [
      "Fshin të gjitha të dhënat dhe përdoruesit nga ky kompjuter, p.sh. para se ta shisni. Krijoni më parë një kopje rezervë.",
      "Supprime toutes les données et tous les utilisateurs de cet ordinateur, p. ex. avant de le vendre. Faites d’abord une sauvegarde.",
    ],
  "Alle Kunden, Dokumente, Einstellungen und Benutzer werden von diesem Computer gelöscht. Das kann nicht rückgängig gemacht werden.":
    [
      "Të gjithë klientët, dokumentet, cilësimet dhe përdoruesit fshihen nga ky kompjuter. Kjo nuk kthehet mbrapsht.",
      "Tous les clients, documents, paramètres et utilisateurs seront supprimés de cet ordinateur. Cette action est irréversible.",
    ],
  "Ihr Passwort": ["Fjalëkalimi juaj", "Votre mot de passe"],
  "Endgültig löschen": ["Fshi përgjithmonë", "Supprimer définitivement"],
  "Bitte LÖSCHEN eingeben.": ["Ju lutem shkruani LÖSCHEN.", "Veuillez saisir LÖSCHEN."],

  "Firmen auf diesem Computer": ["Firmat në këtë kompjuter", "Entreprises sur cet ordinateur"],
  "Jede Firma hat eigene Daten, eigene Benutzer und ein eigenes Passwort. Wechseln: Firma oben in der Seitenleiste anklicken.":
    [
      "Çdo firmë ka të dhënat, përdoruesit dhe fjalëkalimin e vet. Për ta ndërruar: klikoni firmën lart në shiritin anësor.",
      "Chaque entreprise a ses propres données, utilisateurs et mots de passe. Pour changer : cliquez sur l’entreprise en haut de la barre latérale.",
    ],
  Demo: ["Demo", "Démo"],
  "Browser-Datenbank dieses Computers": [
    "Baza e shfletuesit të këtij kompjuteri",
    "Base de données du navigateur de cet ordinateur",
  ],
  Geöffnet: ["E hapur", "Ouverte"],
  "Aus der Liste entfernen": ["Hiqe nga lista", "Retirer de la liste"],
  "Firma aus der Liste entfernen?": [
    "Të hiqet firma nga lista?",
    "Retirer l’entreprise de la liste ?",
  ],
  "Die Demo-Firma und ihre Beispieldaten werden gelöscht.": [
    "Firma demo dhe të dhënat e saj shembull fshihen.",
    "L’entreprise démo et ses données d’exemple seront supprimées.",
  ],
  "„{n}“ wird nur aus der Liste entfernt. Die Daten bleiben auf dem Computer.": [
    "„{n}“ hiqet vetëm nga lista. Të dhënat mbeten në kompjuter.",
    "« {n} » est seulement retirée de la liste. Les données restent sur l’ordinateur.",
  ],
} satisfies Texts;
