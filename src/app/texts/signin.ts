// First start, login, support.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Holds the texts for setting up a firm, logging in, recovering access and asking for help, keyed
 * by the German wording with Albanian before French. Several texts spell out rules in figures: at
 * least 4 characters for a password, 2–30 for a user name, tax rates such as 19 % / 7 % or 8,1 %.
 * A changed figure therefore needs a new key and both translations, and the 4 stands in more than
 * one entry. The parameters {n}, {s}, {p} and {y} must reappear in each translation. A key may
 * stand in one area only, so general words such as "Weiter" or "Drucken" must not be added to
 * another.
 */
export default {
  Anmelden: ["Hyr", "Se connecter"],
  "Passwort vergessen?": ["Keni harruar fjalëkalimin?", "Mot de passe oublié ?"],
  Benutzername: ["Emri i përdoruesit", "Nom d’utilisateur"],
  "Passwort oder PIN": ["Fjalëkalimi ose PIN", "Mot de passe ou PIN"],
  Wiederherstellungscode: ["Kodi i rikthimit", "Code de récupération"],
  "Passwort falsch. Bitte erneut versuchen.": [
    "Fjalëkalim i gabuar. Provoni përsëri.",
    "Mot de passe incorrect. Veuillez réessayer.",
  ],
  "Zu viele Fehlversuche. Bitte {s} Sekunden warten.": [
    "Shumë përpjekje të gabuara. Prisni {s} sekonda.",
    "Trop de tentatives. Veuillez attendre {s} secondes.",
  ],
  "Zurück zu {n}": ["Kthehu te {n}", "Retour à {n}"],
  Gesperrt: ["E kyçur", "Verrouillé"],
  Entsperren: ["Shkyç", "Déverrouiller"],
  "Fertig – los geht’s": ["Gati – fillojmë", "Terminé – c’est parti"],
  "Willkommen bei Pelmor": ["Mirë se vini në Pelmor", "Bienvenue dans Pelmor"],
  "Aus Sicherungsdatei": ["Nga skedari rezervë", "Depuis un fichier de sauvegarde"],
  "Aus Pelmor Cloud": ["Nga Pelmor Cloud", "Depuis Pelmor Cloud"],
  "Mit Ihrem Pelmor-Cloud-Konto anmelden": [
    "Hyni me llogarinë tuaj Pelmor Cloud",
    "Se connecter avec votre compte Pelmor Cloud",
  ],
  "Firma wechseln": ["Ndërro firmën", "Changer d’entreprise"],
  "Garten- & Landschaftsbau": ["Kopshtari & peizazh", "Jardinage & paysagisme"],
  "Bau & Ausbau": ["Ndërtim & përfundime", "Construction & second œuvre"],
  "Gebäudereinigung & Hausmeisterdienst": [
    "Pastrim ndërtesash & mirëmbajtje",
    "Nettoyage & conciergerie",
  ],
  "Handwerk & Dienstleistung (allgemein)": [
    "Zeje & shërbime (të përgjithshme)",
    "Artisanat & services (général)",
  ],
  Reinigungskraft: ["Pastrues/e", "Agent de nettoyage"],
  "Problem melden": ["Raporto problem", "Signaler un problème"],
  "Hallo Pelmor-Team, ich habe eine Frage:": [
    "Përshëndetje ekipi i Pelmor, kam një pyetje:",
    "Bonjour l’équipe Pelmor, j’ai une question :",
  ],
  "Hilfe am Bildschirm (Windows-Schnellhilfe)": [
    "Ndihmë në ekran (Windows Quick Assist)",
    "Aide à l’écran (Assistance rapide Windows)",
  ],
  "Drücken Sie die Windows-Taste, tippen Sie „Schnellhilfe“ und öffnen Sie die App.": [
    "Shtypni tastin Windows, shkruani „Quick Assist“ (ose „Schnellhilfe“) dhe hapeni.",
    "Appuyez sur la touche Windows, tapez « Assistance rapide » et ouvrez l’application.",
  ],

  "Einen Gedanken voraus.": ["Një mendim përpara.", "Une idée d’avance."],
  "Angebote, Rechnungen, Baustellen und Stunden – sicher, offline und in Ihrer Sprache.": [
    "Oferta, fatura, kantiere dhe orë pune – të sigurta, pa internet dhe në gjuhën tuaj.",
    "Offres, factures, chantiers et heures – en sécurité, hors ligne et dans votre langue.",
  ],
  "E-Rechnung nach XRechnung und ZUGFeRD": [
    "E-faturë sipas XRechnung dhe ZUGFeRD",
    "Facture électronique selon XRechnung et ZUGFeRD",
  ],
  "Factur-X, TVA und Pflichtangaben für Frankreich": [
    "Factur-X, TVSH dhe të dhënat e detyrueshme për Francën",
    "Factur-X, TVA et mentions obligatoires pour la France",
  ],
  "Baustellen, Stunden und Arbeitsberichte mit Unterschrift": [
    "Kantiere, orë dhe raporte pune me nënshkrim",
    "Chantiers, heures et rapports de travail signés",
  ],
  "Termine – auch mit Outlook und Handy": [
    "Termine – edhe me Outlook dhe telefon",
    "Rendez-vous – aussi avec Outlook et le mobile",
  ],
  "Verschlüsselt auf Ihrem Computer gespeichert": [
    "Të enkriptuara në kompjuterin tuaj",
    "Données chiffrées sur votre ordinateur",
  ],
  "Deutsch, Shqip und Français – Dokumente auf Deutsch oder Französisch": [
    "Gjermanisht, shqip dhe frëngjisht – dokumente gjermanisht ose frëngjisht",
    "Allemand, albanais et français – documents en allemand ou en français",
  ],
  "Umsatz {y} (netto)": ["Qarkullimi {y} (neto)", "Chiffre d’affaires {y} (hors TVA)"],
  "Angebot online angenommen": ["Oferta u pranua online", "Offre acceptée en ligne"],
  "mit Unterschrift · vor 2 Minuten": [
    "me nënshkrim · para 2 minutash",
    "avec signature · il y a 2 minutes",
  ],
  Firma: ["Firma", "Entreprise"],
  Sprache: ["Gjuha", "Langue"],
  "Ihre Daten bleiben auf Ihrem Computer": [
    "Të dhënat tuaja mbeten në kompjuterin tuaj",
    "Vos données restent sur votre ordinateur",
  ],
  "Frage zu Pelmor": ["Pyetje për Pelmor", "Question sur Pelmor"],
  "Fragen?": ["Pyetje?", "Des questions ?"],
  "Das ist noch eine Beispielnummer – vor dem Verkauf kommt hier die echte Nummer hin.": [
    "Ky është ende numër shembull – para shitjes vjen këtu numri i vërtetë.",
    "Ce numéro est encore un exemple – le vrai le remplacera avant la vente.",
  ],

  Willkommen: ["Mirë se vini", "Bienvenue"],
  Zugang: ["Hyrja", "Accès"],
  Sicherheit: ["Siguria", "Sécurité"],
  "In wenigen Schritten ist Ihr Büro eingerichtet. Alle Daten bleiben auf diesem Computer und werden verschlüsselt gespeichert.":
    [
      "Zyra juaj është gati në pak hapa. Të gjitha të dhënat mbeten në këtë kompjuter dhe ruhen të enkriptuara.",
      "Votre bureau est prêt en quelques étapes. Toutes les données restent sur cet ordinateur et sont enregistrées chiffrées.",
    ],
  "Neu einrichten": ["Fillo nga e para", "Nouvelle configuration"],
  "Firma, Benutzer und Passwort anlegen": [
    "Krijoni firmën, përdoruesin dhe fjalëkalimin",
    "Créer l’entreprise, l’utilisateur et le mot de passe",
  ],
  "Demo ansehen": ["Shiko demon", "Voir la démo"],
  "Mit Beispieldaten ausprobieren – ohne Risiko": [
    "Provojeni me të dhëna shembull – pa rrezik",
    "Essayer avec des données d’exemple – sans risque",
  ],
  "Demo wird vorbereitet …": ["Demoja po përgatitet …", "Préparation de la démo …"],
  "Sicherung wiederherstellen": ["Rikthe kopjen rezervë", "Restaurer une sauvegarde"],
  "Aus einer Sicherungsdatei oder aus Pelmor Cloud": [
    "Nga një skedar rezervë ose nga Pelmor Cloud",
    "Depuis un fichier de sauvegarde ou Pelmor Cloud",
  ],
  "Datei vom USB-Stick oder aus dem Ordner „Sicherungen“": [
    "Skedar nga USB-ja ose nga dosja „Kopjet rezervë“",
    "Fichier d’une clé USB ou du dossier « Sauvegardes »",
  ],
  "Ihre Daten und alle PDF-Dateien werden hier gespeichert:": [
    "Të dhënat tuaja dhe të gjitha PDF-të ruhen këtu:",
    "Vos données et tous les fichiers PDF sont enregistrés ici :",
  ],

  "Ihre Firmendaten": ["Të dhënat e firmës suaj", "Les données de votre entreprise"],
  "Diese Angaben erscheinen auf Angeboten und Rechnungen. Sie können sie später jederzeit ändern.":
    [
      "Këto të dhëna dalin në oferta dhe fatura. Mund t’i ndryshoni kurdo më vonë.",
      "Ces indications figurent sur les offres et les factures. Vous pourrez les modifier à tout moment.",
    ],
  "In welchem Land ist Ihre Firma?": [
    "Në cilin shtet është firma juaj?",
    "Dans quel pays se trouve votre entreprise ?",
  ],
  "bestimmt Steuern, Währung und Rechnungsregeln": [
    "përcakton taksat, monedhën dhe rregullat e faturave",
    "détermine taxes, monnaie et règles de facturation",
  ],
  "Euro · USt. 19 % / 7 % · E-Rechnung · DATEV": [
    "Euro · TVSH 19 % / 7 % · E-faturë · DATEV",
    "Euro · TVA 19 % / 7 % · Facture électronique · DATEV",
  ],
  "CHF · MWST 8,1 % · QR-Rechnung · Deutsch oder Französisch": [
    "CHF · TVSH 8,1 % · QR-faturë · Gjermanisht ose frëngjisht",
    "CHF · TVA 8,1 % · QR-facture · Allemand ou français",
  ],
  "Euro · TVA 20 % / 10 % / 5,5 % · Factur-X · Devis und Factures": [
    "Euro · TVSH 20 % / 10 % / 5,5 % · Factur-X · Devis dhe factures",
    "Euro · TVA 20 % / 10 % / 5,5 % · Factur-X · Devis et factures",
  ],
  "Sprache Ihrer Angebote und Rechnungen": [
    "Gjuha e ofertave dhe faturave tuaja",
    "Langue de vos offres et factures",
  ],
  "je Kunde änderbar": ["mund të ndryshohet për çdo klient", "modifiable par client"],
  Branche: ["Branshi", "Branche"],
  "bestimmt die Beispiel-Leistungen": [
    "përcakton shërbimet shembull",
    "détermine les prestations d’exemple",
  ],
  Firmenname: ["Emri i firmës", "Nom de l’entreprise"],
  Inhaber: ["Pronari", "Propriétaire"],
  "Straße und Hausnummer": ["Rruga dhe numri", "Rue et numéro"],
  Telefon: ["Telefoni", "Téléphone"],
  "z. B. Muster Ausbau GmbH": ["p.sh. Shembull Ndërtim GmbH", "p. ex. Exemple Rénovation SARL"],
  "Mobil / Telefon 2": ["Celulari / Telefoni 2", "Mobile / Téléphone 2"],
  "E-Mail": ["E-mail-i", "E-mail"],
  optional: ["opsionale", "facultatif"],
  Weiter: ["Përpara", "Suivant"],
  "Bitte mindestens Firmenname und Ort angeben.": [
    "Ju lutem shkruani së paku emrin e firmës dhe qytetin.",
    "Veuillez indiquer au moins le nom de l’entreprise et la localité.",
  ],

  "Ihr Zugang": ["Hyrja juaj", "Votre accès"],
  "Mit Benutzername und Passwort (oder PIN) melden Sie sich an. Das Passwort schützt und verschlüsselt alle Daten.":
    [
      "Hyni me emrin e përdoruesit dhe fjalëkalimin (ose PIN-in). Fjalëkalimi mbron dhe enkripton të gjitha të dhënat.",
      "Vous vous connectez avec le nom d’utilisateur et le mot de passe (ou PIN). Le mot de passe protège et chiffre toutes les données.",
    ],
  "Ihr Name": ["Emri juaj", "Votre nom"],
  "mindestens 4 Zeichen": ["së paku 4 shenja", "au moins 4 caractères"],
  "Passwort wiederholen": ["Përsëritni fjalëkalimin", "Répéter le mot de passe"],
  "Tipp: Ein Passwort mit mindestens 8 Zeichen ist sicherer als eine kurze PIN.": [
    "Këshillë: Një fjalëkalim me së paku 8 shenja është më i sigurt se një PIN i shkurtër.",
    "Conseil : un mot de passe d’au moins 8 caractères est plus sûr qu’un PIN court.",
  ],
  Einrichten: ["Krijo", "Configurer"],
  "Verschlüsselung wird eingerichtet …": [
    "Enkriptimi po përgatitet …",
    "Mise en place du chiffrement …",
  ],
  "Bitte Name und Benutzername angeben.": [
    "Ju lutem shkruani emrin dhe emrin e përdoruesit.",
    "Veuillez indiquer le nom et le nom d’utilisateur.",
  ],
  "Benutzername: 2–30 Zeichen, nur Buchstaben, Zahlen, Punkt, Minus.": [
    "Emri i përdoruesit: 2–30 shenja, vetëm shkronja, numra, pikë, minus.",
    "Nom d’utilisateur : 2 à 30 caractères, seulement lettres, chiffres, point, tiret.",
  ],
  "Das Passwort muss mindestens 4 Zeichen lang sein.": [
    "Fjalëkalimi duhet të ketë së paku 4 shenja.",
    "Le mot de passe doit comporter au moins 4 caractères.",
  ],
  "Die Passwörter stimmen nicht überein.": [
    "Fjalëkalimet nuk përputhen.",
    "Les mots de passe ne correspondent pas.",
  ],
  Schwach: ["I dobët", "Faible"],
  Gut: ["I mirë", "Bon"],
  Stark: ["I fortë", "Fort"],

  "Ihr Wiederherstellungscode": ["Kodi juaj i rikthimit", "Votre code de récupération"],
  "Falls Sie Ihr Passwort vergessen, können Sie mit diesem Code wieder auf Ihre Daten zugreifen. Ohne Passwort und ohne Code sind die Daten nicht wiederherstellbar.":
    [
      "Nëse harroni fjalëkalimin, me këtë kod hyni përsëri te të dhënat tuaja. Pa fjalëkalim dhe pa kod, të dhënat nuk mund të rikthehen.",
      "Si vous oubliez votre mot de passe, ce code vous redonne accès à vos données. Sans mot de passe et sans code, les données sont perdues.",
    ],
  Herunterladen: ["Shkarko", "Télécharger"],
  Drucken: ["Printo", "Imprimer"],
  Kopieren: ["Kopjo", "Copier"],
  Kopiert: ["U kopjua", "Copié"],
  "Kopieren nicht möglich – bitte abschreiben.": [
    "Kopjimi nuk është i mundur – ju lutem shënojeni.",
    "Copie impossible – veuillez le noter.",
  ],
  "Ich habe den Code sicher aufbewahrt (z. B. ausgedruckt im Ordner).": [
    "E kam ruajtur kodin në vend të sigurt (p.sh. të printuar në dosje).",
    "J’ai conservé le code en lieu sûr (p. ex. imprimé dans un classeur).",
  ],
  "Erstellt am": ["Krijuar më", "Créé le"],
  "Sicher aufbewahren! Mit diesem Code kann der Zugang wiederhergestellt werden.": [
    "Ruajeni në vend të sigurt! Me këtë kod mund të rikthehet hyrja.",
    "À conserver en lieu sûr ! Ce code permet de rétablir l’accès.",
  ],

  "Willkommen zurück! Bitte melden Sie sich an.": [
    "Mirë se u kthyet! Ju lutem hyni.",
    "Ravi de vous revoir ! Veuillez vous connecter.",
  ],
  "Demo-Firma mit Beispieldaten. Alles, was Sie hier tun, bleibt in dieser Demo.": [
    "Firmë demo me të dhëna shembull. Çdo gjë që bëni këtu mbetet në këtë demo.",
    "Entreprise démo avec des données d’exemple. Tout ce que vous faites ici reste dans cette démo.",
  ],
  "Demo-Zugang: Passwort „{p}“": [
    "Hyrja në demo: fjalëkalimi „{p}“",
    "Accès démo : mot de passe « {p} »",
  ],
  Benutzer: ["Përdoruesi", "Utilisateur"],
  "Alle Benutzer": ["Të gjithë përdoruesit", "Tous les utilisateurs"],
  "Prüfe …": ["Po kontrollohet …", "Vérification …"],
  "Die Daten dieser Firma können nicht geöffnet werden": [
    "Të dhënat e kësaj firme nuk mund të hapen",
    "Les données de cette entreprise ne peuvent pas être ouvertes",
  ],
  "Keine Daten gefunden.": ["Nuk u gjetën të dhëna.", "Aucune donnée trouvée."],
  "Zugang wiederherstellen": ["Rikthe hyrjen", "Rétablir l’accès"],
  "Geben Sie Ihren Wiederherstellungscode ein und vergeben Sie ein neues Passwort.": [
    "Shkruani kodin e rikthimit dhe vendosni një fjalëkalim të ri.",
    "Saisissez votre code de récupération et choisissez un nouveau mot de passe.",
  ],
  "Neues Passwort oder PIN": ["Fjalëkalimi ose PIN-i i ri", "Nouveau mot de passe ou PIN"],
  "Passwort setzen": ["Vendos fjalëkalimin", "Définir le mot de passe"],
  "Neues Passwort gesetzt. Bitte jetzt anmelden.": [
    "Fjalëkalimi i ri u vendos. Ju lutem hyni tani.",
    "Nouveau mot de passe défini. Veuillez vous connecter.",
  ],
  "Zu viele Fehlversuche. Bitte später erneut versuchen.": [
    "Shumë përpjekje të gabuara. Provoni përsëri më vonë.",
    "Trop de tentatives. Veuillez réessayer plus tard.",
  ],
  "Der Code ist ungültig.": ["Kodi nuk është i vlefshëm.", "Le code n’est pas valide."],
  "Erneut versuchen": ["Provo përsëri", "Réessayer"],
  "Ordner wählen": ["Zgjidh dosjen", "Choisir un dossier"],
} satisfies Texts;
