// The cloud account, its backups, the sync of several computers, and offers that customers accept online.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Supplies the Albanian and French wording for the cloud screens, keyed by the German text itself,
 * so rewording a German sentence makes a new key. The order in a pair is fixed, Albanian first and
 * French second, because only the position tells them apart. Placeholders stay unchanged in both
 * translations, and their meaning depends on the sentence: {n} is a count for conflicts, an offer
 * number in the refusal message and a person's name in the acceptance message. Limits such as 30
 * minutes or 10 characters are written out, so changing one means editing the key and both
 * translations. Button names quoted inside sentences are translated too and must match the real
 * labels.
 */
export default {
  // Account
  Verbunden: ["I lidhur", "Connecté"],
  Konto: ["Llogaria", "Compte"],
  Server: ["Serveri", "Serveur"],
  "Server-Adresse": ["Adresa e serverit", "Adresse du serveur"],
  "Letzte Sicherung": ["Kopja e fundit", "Dernière sauvegarde"],
  "noch keine": ["ende asnjë", "aucune"],
  "Letzter Fehler": ["Gabimi i fundit", "Dernière erreur"],
  "Sicherung in Pelmor Cloud gespeichert.": [
    "Kopja rezervë u ruajt në Pelmor Cloud.",
    "Sauvegarde enregistrée dans Pelmor Cloud.",
  ],
  "Nach Änderungen höchstens alle 30 Minuten, verschlüsselt. Andere Computer übernehmen die Änderungen dadurch nicht.":
    [
      "Pas ndryshimeve, më së shumti çdo 30 minuta, e enkriptuar. Kompjuterët e tjerë nuk i marrin ndryshimet prej saj.",
      "Après des modifications, au plus toutes les 30 minutes, chiffrée. Les autres ordinateurs ne reprennent pas les modifications pour autant.",
    ],
  Versionen: ["Versionet", "Versions"],
  "Noch keine Sicherung.": ["Ende asnjë kopje rezervë.", "Aucune sauvegarde."],
  Größe: ["Madhësia", "Taille"],
  "Mit Pelmor Cloud verbunden.": ["U lidh me Pelmor Cloud.", "Connecté à Pelmor Cloud."],
  "Automatische Sicherung auf dem Pelmor-Server – verschlüsselt auf diesem Computer, bevor sie hochgeladen wird. Bei einem neuen Computer holen Sie alles mit einem Klick zurück.":
    [
      "Kopje rezervë automatike në serverin e Pelmor – e enkriptuar në këtë kompjuter para se të ngarkohet. Në një kompjuter të ri i ktheni të gjitha me një klikim.",
      "Sauvegarde automatique sur le serveur Pelmor – chiffrée sur cet ordinateur avant l’envoi. Sur un nouvel ordinateur, vous récupérez tout en un clic.",
    ],
  "Ende-zu-Ende verschlüsselt: der Server kann Ihre Daten nicht lesen": [
    "E enkriptuar nga skaji në skaj: serveri nuk mund t’i lexojë të dhënat tuaja",
    "Chiffrée de bout en bout : le serveur ne peut pas lire vos données",
  ],
  "Versionen der letzten Wochen bleiben erhalten": [
    "Versionet e javëve të fundit ruhen",
    "Les versions des dernières semaines sont conservées",
  ],
  "mind. 10 Zeichen, nicht Ihr Pelmor-Passwort": [
    "së paku 10 shenja, jo fjalëkalimi juaj i Pelmor",
    "au moins 10 caractères, pas votre mot de passe Pelmor",
  ],
  "Pelmor Cloud ist eine Sicherungskopie, kein Abgleich zwischen Computern: Was auf einem Computer erfasst wird, erscheint nicht auf einem anderen.":
    [
      "Pelmor Cloud është kopje rezervë, jo sinkronizim mes kompjuterëve: çka shënohet në një kompjuter, nuk shfaqet në një tjetër.",
      "Pelmor Cloud est une sauvegarde, pas une synchronisation : ce qui est saisi sur un ordinateur n’apparaît pas sur un autre.",
    ],
  "Bitte eine gültige E-Mail-Adresse angeben.": [
    "Ju lutem jepni një adresë të vlefshme e-mail-i.",
    "Veuillez indiquer une adresse e-mail valable.",
  ],
  "Für diese E-Mail gibt es bereits ein Konto. Bitte „Anmelden“ wählen.": [
    "Për këtë e-mail ka tashmë një llogari. Ju lutem zgjidhni „Hyr“.",
    "Il existe déjà un compte pour cet e-mail. Veuillez choisir « Se connecter ».",
  ],
  "E-Mail oder Passwort falsch.": [
    "E-mail-i ose fjalëkalimi është i gabuar.",
    "E-mail ou mot de passe incorrect.",
  ],
  "Dieser Computer ist nicht mehr bei Pelmor Cloud angemeldet. Er sichert dort nichts mehr und gleicht sich nicht mehr ab.":
    [
      "Ky kompjuter nuk është më i lidhur me Pelmor Cloud. Atje nuk ruan më asgjë dhe nuk sinkronizohet më.",
      "Cet ordinateur n’est plus connecté à Pelmor Cloud. Il n’y sauvegarde plus rien et ne se synchronise plus.",
    ],

  // A new computer
  "Melden Sie sich mit Ihrem Pelmor-Cloud-Konto an. Danach melden Sie sich mit dem Passwort aus der Sicherung an.":
    [
      "Hyni me llogarinë tuaj Pelmor Cloud. Pastaj hyni me fjalëkalimin nga kopja rezervë.",
      "Connectez-vous avec votre compte Pelmor Cloud. Ensuite, connectez-vous avec le mot de passe de la sauvegarde.",
    ],
  "Sicherung wählen": ["Zgjidh kopjen rezervë", "Choisir une sauvegarde"],
  "Für dieses Konto gibt es noch keine Sicherung.": [
    "Për këtë llogari nuk ka ende kopje rezervë.",
    "Il n’y a pas encore de sauvegarde pour ce compte.",
  ],

  // Several computers
  "Änderungen erscheinen nach wenigen Sekunden auf den anderen Computern dieser Firma – verschlüsselt, der Server kann nichts lesen.":
    [
      "Ndryshimet shfaqen pas pak sekondash në kompjuterët e tjerë të kësaj firme – të enkriptuara, serveri nuk lexon dot asgjë.",
      "Les modifications apparaissent après quelques secondes sur les autres ordinateurs de cette entreprise – chiffrées, le serveur ne peut rien lire.",
    ],
  "Abgleich eingeschaltet.": ["Sinkronizimi u ndez.", "Synchronisation activée."],
  "Abgleich ausschalten?": ["Të fiket sinkronizimi?", "Désactiver la synchronisation ?"],
  "Schreiben danach mehrere Computer Rechnungen, können zwei davon dieselbe Nummer bekommen.": [
    "Nëse pastaj disa kompjuterë shkruajnë fatura, dy prej tyre mund të marrin të njëjtin numër.",
    "Si plusieurs ordinateurs établissent ensuite des factures, deux d’entre elles peuvent porter le même numéro.",
  ],
  "Dieser Computer sendet und empfängt dann keine Änderungen mehr. Die Daten bleiben hier.": [
    "Ky kompjuter nuk dërgon e nuk merr më ndryshime. Të dhënat mbeten këtu.",
    "Cet ordinateur n’enverra et ne recevra plus de modifications. Les données restent ici.",
  ],
  "Fotos, Pläne und Dokumente, die hier noch niemand geöffnet hat, bleiben in Pelmor Cloud. Sie fehlen hier, bis sich dieser Computer wieder mit demselben Konto abgleicht.":
    [
      "Fotot, planet dhe dokumentet që këtu nuk i ka hapur ende askush mbeten në Pelmor Cloud. Këtu mungojnë derisa ky kompjuter të sinkronizohet përsëri me të njëjtën llogari.",
      "Les photos, plans et documents que personne n’a encore ouverts ici restent dans Pelmor Cloud. Ils manquent ici jusqu’à ce que cet ordinateur se synchronise de nouveau avec le même compte.",
    ],
  Ausschalten: ["Fike", "Désactiver"],
  "Der Stand der Firma wird übernommen …": [
    "Po merret gjendja e firmës …",
    "Reprise des données de l’entreprise …",
  ],
  "Zuletzt abgeglichen": ["Sinkronizuar së fundi", "Dernière synchronisation"],
  "noch nicht": ["ende jo", "pas encore"],
  Dateien: ["Skedarët", "Fichiers"],
  "Speicher für Dateien": ["Hapësira për skedarë", "Espace pour les fichiers"],
  "Weitere Computer: dort „Aus Pelmor Cloud wiederherstellen“ wählen – danach gleichen sie sich von selbst ab.":
    [
      "Kompjuterë të tjerë: zgjidhni atje „Rikthe nga Pelmor Cloud“ – pastaj sinkronizohen vetë.",
      "Autres ordinateurs : y choisir « Restaurer depuis Pelmor Cloud » – ils se synchronisent ensuite tout seuls.",
    ],
  "Dokumente, Fotos und Pläne gehen verschlüsselt mit; auf einem anderen Computer werden sie beim ersten Öffnen geholt und im Firmenordner abgelegt.":
    [
      "Dokumentet, fotot dhe planet shkojnë bashkë, të enkriptuara; në një kompjuter tjetër merren kur hapen për herë të parë dhe ruhen në dosjen e firmës.",
      "Les documents, photos et plans suivent, chiffrés ; sur un autre ordinateur, ils sont récupérés à la première ouverture et déposés dans le dossier de l’entreprise.",
    ],
  "Fotos, Pläne und Dokumente werden im Browser nicht abgeglichen, nur ihre Einträge.": [
    "Në shfletues fotot, planet dhe dokumentet nuk sinkronizohen, vetëm shënimet e tyre.",
    "Dans le navigateur, les photos, plans et documents ne sont pas synchronisés, seulement leurs entrées.",
  ],
  "{n} Konflikte: auf zwei Computern gleichzeitig geändert": [
    "{n} konflikte: ndryshuar njëkohësisht në dy kompjuterë",
    "{n} conflits : modifiés en même temps sur deux ordinateurs",
  ],
  "Fassung dieses Computers": ["varianti i këtij kompjuteri", "version de cet ordinateur"],

  // Offers that are accepted online
  "Angebot {n} online zur Annahme": [
    "Oferta {n} online për pranim",
    "Offre {n} en ligne pour acceptation",
  ],
  "Für die Online-Annahme liegt das Angebot verschlüsselt auf Pelmor Cloud. Bitte zuerst unter Einstellungen → Pelmor Cloud anmelden.":
    [
      "Për pranimin online oferta qëndron e enkriptuar në Pelmor Cloud. Ju lutem hyni së pari te Cilësimet → Pelmor Cloud.",
      "Pour l’acceptation en ligne, l’offre est déposée chiffrée sur Pelmor Cloud. Veuillez d’abord vous connecter sous Paramètres → Pelmor Cloud.",
    ],
  "Ihr Kunde bekommt einen Link. Dort sieht er das Angebot, lädt das PDF und nimmt es mit Name und Unterschrift an – oder lehnt ab. Die Antwort erscheint hier im Angebot.":
    [
      "Klienti juaj merr një link. Atje e sheh ofertën, e shkarkon PDF-në dhe e pranon me emër e nënshkrim – ose e refuzon. Përgjigjja shfaqet këtu në ofertë.",
      "Votre client reçoit un lien. Il y voit l’offre, télécharge le PDF et l’accepte avec son nom et sa signature – ou la refuse. La réponse apparaît ici dans l’offre.",
    ],
  "Ende-zu-Ende verschlüsselt: der Schlüssel steht nur im Link, der Server kann das Angebot nicht lesen.":
    [
      "E enkriptuar nga skaji në skaj: çelësi është vetëm në link, serveri nuk mund ta lexojë ofertën.",
      "Chiffrée de bout en bout : la clé se trouve uniquement dans le lien, le serveur ne peut pas lire l’offre.",
    ],
  "Link erstellen": ["Krijo linkun", "Créer le lien"],
  "Neuen Link erstellen": ["Krijo link të ri", "Créer un nouveau lien"],
  "Link erstellt": ["Linku u krijua", "Lien créé"],
  "Link erstellt. Senden Sie ihn jetzt an Ihren Kunden.": [
    "Linku u krijua. Dërgojani tani klientit tuaj.",
    "Lien créé. Envoyez-le maintenant à votre client.",
  ],
  "Link für den Kunden": ["Linku për klientin", "Lien pour le client"],
  "Link kopiert.": ["Linku u kopjua.", "Lien copié."],
  "Link zum Angebot senden": ["Dërgo linkun e ofertës", "Envoyer le lien vers l’offre"],
  "E-Mail an {e}": ["E-mail te {e}", "E-mail à {e}"],
  "Beim Kunden ist keine E-Mail-Adresse hinterlegt – Link kopieren und z. B. per WhatsApp senden.":
    [
      "Te klienti nuk ka adresë e-mail-i – kopjoni linkun dhe dërgojeni p.sh. me WhatsApp.",
      "Aucune adresse e-mail n’est enregistrée pour le client – copier le lien et l’envoyer p. ex. par WhatsApp.",
    ],
  "Kundenansicht öffnen": ["Hap pamjen e klientit", "Ouvrir la vue du client"],
  "Zum Scannen mit dem Handy": ["Për skanim me telefon", "À scanner avec le mobile"],
  "Status prüfen": ["Kontrollo statusin", "Vérifier le statut"],
  "online, {d}": ["online, {d}", "en ligne, {d}"],
  "online, mit Nachricht": ["online, me mesazh", "en ligne, avec message"],
  "geöffnet {d}": ["hapur {d}", "ouverte {d}"],
  "noch nicht geöffnet": ["ende pa hapur", "pas encore ouverte"],
  "Noch keine Antwort.": ["Ende pa përgjigje.", "Pas encore de réponse."],
  "Geöffnet, aber noch nicht beantwortet.": [
    "E hapur, por ende pa përgjigje.",
    "Ouverte, mais pas encore de réponse.",
  ],
  "Das Angebot ist bereits beantwortet.": [
    "Oferta ka marrë tashmë përgjigje.",
    "L’offre a déjà reçu une réponse.",
  ],
  "Link zurückziehen?": ["Të tërhiqet linku?", "Retirer le lien ?"],
  "Der Kunde kann das Angebot über diesen Link danach nicht mehr öffnen.": [
    "Klienti pastaj nuk mund ta hapë më ofertën me këtë link.",
    "Le client ne pourra plus ouvrir l’offre avec ce lien.",
  ],
  Zurückziehen: ["Tërhiqe", "Retirer"],
  "Das Angebot wurde nach dem Versand geändert. Senden Sie einen neuen Link, damit der Kunde die aktuelle Fassung annimmt.":
    [
      "Oferta u ndryshua pas dërgimit. Dërgoni një link të ri, që klienti të pranojë versionin aktual.",
      "L’offre a été modifiée après l’envoi. Envoyez un nouveau lien pour que le client accepte la version actuelle.",
    ],
  "Dieser Link galt bis {d}. Bitte erstellen Sie einen neuen.": [
    "Ky link vlente deri më {d}. Ju lutem krijoni një të ri.",
    "Ce lien était valable jusqu’au {d}. Veuillez en créer un nouveau.",
  ],
  "Das Angebot wurde danach geändert: Die Unterschrift gilt nicht für die aktuelle Fassung.": [
    "Oferta u ndryshua më pas: nënshkrimi nuk vlen për versionin aktual.",
    "L’offre a été modifiée depuis : la signature ne vaut pas pour la version actuelle.",
  ],
  "Angenommen von {n} am {d}.": ["Pranuar nga {n} më {d}.", "Acceptée par {n} le {d}."],
  "Abgelehnt am {d}.": ["Refuzuar më {d}.", "Refusée le {d}."],
  "{c} hat das Angebot {n} abgelehnt.": ["{c} e refuzoi ofertën {n}.", "{c} a refusé l’offre {n}."],
  "Die Antwort auf das Angebot {n} ist nicht lesbar. Bitte fragen Sie den Kunden.": [
    "Përgjigjja për ofertën {n} nuk lexohet. Ju lutem pyetni klientin.",
    "La réponse à l’offre {n} est illisible. Veuillez demander au client.",
  ],
} satisfies Texts;
