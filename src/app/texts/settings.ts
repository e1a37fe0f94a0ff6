// Settings, cloud account, sync.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Pairs German labels and notices with Albanian first and French second, covering roles, document
 * numbering, syncing between computers, cloud account, file limits and trade names. Some entries
 * quote others and must change together: the notice about used-up invoice numbers names the
 * section „Nummernkreise“, so its translations repeat „Numërimi i dokumenteve“ and « Séries de
 * numéros » exactly as that key's own entry gives them. Datensicherung is likewise quoted inside a
 * restore hint in safety.ts. LÖSCHEN is left untranslated in the confirmation prompt, since the
 * user types that very word, while "Strg + S" becomes "Ctrl + S" in both languages. Markers such
 * as {k}, {d}, {a} and {b} carry over unchanged.
 */
export default {
  "Versendete Rechnungen sind schreibgeschützt. Korrektur per Storno.": [
    "Faturat e dërguara nuk ndryshohen. Korrigjimi bëhet me faturë anulimi.",
    "Les factures envoyées ne peuvent plus être modifiées. Correction par facture d’annulation.",
  ],
  "Firma & Logo": ["Firma & Logoja", "Entreprise & logo"],
  "Bank & Steuer": ["Banka & Tatimi", "Banque & impôts"],
  Textvorlagen: ["Shabllonet e tekstit", "Modèles de texte"],
  "Benutzer & Sicherheit": ["Përdoruesit & Siguria", "Utilisateurs & sécurité"],
  Datensicherung: ["Kopja rezervë", "Sauvegarde"],
  Über: ["Rreth programit", "À propos"],
  Nummernkreise: ["Numërimi i dokumenteve", "Séries de numéros"],
  "Alle Rechnungsnummern sind vergeben. Bitte in den Einstellungen unter „Nummernkreise“ die laufende Nummer in das Muster der Rechnungen aufnehmen.":
    [
      "Të gjithë numrat e faturave janë dhënë. Ju lutem te Cilësimet, nën „Numërimi i dokumenteve“, shtojeni numrin rendor në modelin e faturave.",
      "Tous les numéros de facture sont attribués. Veuillez ajouter le numéro courant au modèle des factures dans les paramètres, sous « Séries de numéros ».",
    ],
  Administrator: ["Administrator", "Administrateur"],
  "Deutsche Begriffe zusätzlich anzeigen": [
    "Shfaq edhe termat gjermanë",
    "Afficher aussi les termes allemands",
  ],
  "Zur Bestätigung LÖSCHEN eingeben": [
    "Shkruani LÖSCHEN për konfirmim",
    "Pour confirmer, saisissez LÖSCHEN",
  ],
  "Häufige Fragen": ["Pyetje të shpeshta", "Questions fréquentes"],
  "Strg + S": ["Ctrl + S", "Ctrl + S"],
  "Computer abgleichen": ["Sinkronizo kompjuterët", "Synchroniser les ordinateurs"],
  "Noch zu senden": ["Ende për t'u dërguar", "Encore à envoyer"],
  "{n} Konflikt: auf zwei Computern gleichzeitig geändert": [
    "{n} konflikt: ndryshuar njëkohësisht në dy kompjuterë",
    "{n} conflit : modifié en même temps sur deux ordinateurs",
  ],
  "Behalten: {k} · die andere Fassung vom {d}": [
    "U mbajt: {k} · varianti tjetër i {d}",
    "Conservée : {k} · l’autre version du {d}",
  ],
  "Behalten: {k} · auf dem anderen Computer gelöscht": [
    "U mbajt: {k} · u fshi në kompjuterin tjetër",
    "Conservée : {k} · supprimé sur l’autre ordinateur",
  ],
  "Gelöscht · die andere Fassung vom {d}": [
    "U fshi · varianti tjetër i {d}",
    "Supprimé · l’autre version du {d}",
  ],
  "Diese Nummer wurde auf zwei Computern vergeben, an verschiedene Einträge.": [
    "Ky numër u dha në dy kompjuterë, për regjistrime të ndryshme.",
    "Ce numéro a été attribué sur deux ordinateurs, à des fiches différentes.",
  ],
  "Fassung der Firma": ["varianti i firmës", "version de l’entreprise"],
  "Passt so": ["Në rregull", "C’est correct"],
  "Andere Fassung übernehmen": ["Merr variantin tjetër", "Reprendre l’autre version"],
  "Sicherungskopie automatisch hochladen": [
    "Ngarko kopjen rezervë automatikisht",
    "Envoyer la sauvegarde automatiquement",
  ],
  "Logo hochladen": ["Ngarko logon", "Charger un logo"],
  "Pelmor Cloud": ["Pelmor Cloud", "Pelmor Cloud"],
  "Konto erstellen": ["Krijo llogari", "Créer un compte"],
  "Cloud-Passwort": ["Fjalëkalimi i Cloud", "Mot de passe cloud"],
  "Aus Pelmor Cloud wiederherstellen": ["Rikthe nga Pelmor Cloud", "Restaurer depuis Pelmor Cloud"],
  "Das Cloud-Passwort muss mindestens 10 Zeichen lang sein.": [
    "Fjalëkalimi i Cloud duhet të ketë së paku 10 shenja.",
    "Le mot de passe cloud doit comporter au moins 10 caractères.",
  ],
  "KI-Assistent (Tobrin, Claude)": [
    "Asistenti AI (Tobrin, Claude)",
    "Assistant IA (Tobrin, Claude)",
  ],
  "Schnittstelle einschalten": ["Ndize ndërfaqen", "Activer l’interface"],
  läuft: ["punon", "en cours"],
  Zugangsdatei: ["Skedari i qasjes", "Fichier d’accès"],
  "Neuen Schlüssel erzeugen": ["Krijo çelës të ri", "Générer une nouvelle clé"],
  "So funktioniert Pelmor – in 7 Schritten.": [
    "Si funksionon Pelmor – në 7 hapa.",
    "Voici comment fonctionne Pelmor – en 7 étapes.",
  ],
  "Dateien noch zu senden": ["Skedarë për t'u dërguar", "Fichiers encore à envoyer"],
  Cashflow: ["Rrjedha e parave", "Trésorerie"],
  Gesund: ["E shëndetshme", "Sain"],
  Beobachten: ["Për t’u ndjekur", "À surveiller"],
  Kritisch: ["Kritike", "Critique"],
  "Im Zahlungsziel": ["Brenda afatit", "Dans le délai de paiement"],
  "Im Mahnverfahren": ["Në procedurë kujtese", "En procédure de rappel"],
  "Erwartet in 7 Tagen: {a} · in 30 Tagen: {b}": [
    "Pritet brenda 7 ditëve: {a} · brenda 30 ditëve: {b}",
    "Attendu dans 7 jours : {a} · dans 30 jours : {b}",
  ],
  "Firma & Team": ["Firma & ekipi", "Entreprise & équipe"],
  "Finanzen & Steuer": ["Financat & tatimi", "Finances & impôts"],
  "Dokumente & Vorlagen": ["Dokumentet & shabllonet", "Documents & modèles"],
  Hauptbranche: ["Branshi kryesor", "Branche principale"],
  "Weitere Branchen": ["Branshe të tjera", "Autres branches"],
  Buchhaltung: ["Kontabiliteti", "Comptabilité"],
  "Nur lesen und exportieren": ["Vetëm shikim dhe eksport", "Lecture et export seulement"],
  "Nur lesen: Sie sind als Buchhaltung angemeldet. PDF, Druck und E-Rechnung sind möglich, Änderungen nicht.":
    [
      "Vetëm shikim: jeni hyrë si kontabilitet. PDF, printimi dhe e-fatura janë të mundshme, ndryshimet jo.",
      "Lecture seule : vous êtes connecté en tant que comptabilité. PDF, impression et facture électronique sont possibles, les modifications non.",
    ],
  "Jahresarchiv (ZIP)": ["Arkivi vjetor (ZIP)", "Archives annuelles (ZIP)"],
  Büro: ["Zyra", "Bureau"],
  Bauleiter: ["Përgjegjësi i kantierit", "Chef de chantier"],
  "Angebote, Rechnungen, Kunden, Leistungen, Baustellen und Termine – ohne Löhne und Einstellungen.":
    [
      "Ofertat, faturat, klientët, shërbimet, kantieret dhe terminet – pa paga dhe cilësime.",
      "Offres, factures, clients, prestations, chantiers et rendez-vous – sans salaires ni paramètres.",
    ],
  "Baustellen, Karte, Termine, Arbeitsberichte und Stunden der Kolonne – ohne Preise, Angebote, Rechnungen und Löhne.":
    [
      "Kantieret, harta, terminet, raportet e punës dhe orët e grupit – pa çmime, oferta, fatura dhe paga.",
      "Chantiers, carte, rendez-vous, rapports de travail et heures de l'équipe – sans prix, offres, factures ni salaires.",
    ],
  "Nur lesen und exportieren: Angebote, Rechnungen, Zahlungen und Kunden, PDF, CSV, DATEV und Jahresarchiv – ändert nichts.":
    [
      "Vetëm shikim dhe eksport: ofertat, faturat, pagesat dhe klientët, PDF, CSV, DATEV dhe arkivi vjetor – nuk ndryshon asgjë.",
      "Lecture et export seulement : offres, factures, paiements et clients, PDF, CSV, DATEV et archives annuelles – ne modifie rien.",
    ],
  "Rolle geändert: {r}": ["Roli u ndryshua: {r}", "Rôle modifié : {r}"],
  "Schön, dass Sie da sind.": ["Mirë se erdhët.", "Ravi de vous revoir."],
  Angebotskategorien: ["Kategoritë e ofertave", "Catégories d'offres"],
  Anhängen: ["Shto në fund", "Ajouter à la fin"],
  Ersetzen: ["Zëvendëso", "Remplacer"],
  "Nein, behalten": ["Jo, mbaji", "Non, garder"],
  Maßstab: ["Shkalla", "Échelle"],
  Kalibrieren: ["Kalibro", "Calibrer"],
  Länge: ["Gjatësi", "Longueur"],
  Fläche: ["Sipërfaqe", "Surface"],
  "Als Aufmaß in neues Angebot": ["Si matje në ofertë të re", "Métré dans une nouvelle offre"],
  "Nicht übernommen: {f}. Erlaubt sind PDF, JPG, PNG und WebP bis 40 MB.": [
    "Nuk u mor: {f}. Lejohen PDF, JPG, PNG dhe WebP deri 40 MB.",
    "Non repris : {f}. Sont acceptés PDF, JPG, PNG et WebP jusqu'à 40 Mo.",
  ],
  "Kalender hinzufügen": ["Shto kalendar", "Ajouter un calendrier"],
  "Geheimer iCal-Link": ["Linku sekret iCal", "Lien iCal secret"],
  Trennen: ["Shkëput", "Déconnecter"],
  "Google Kalender": ["Google Calendar", "Google Agenda"],
  "Die E-Mail ist zu groß (mehr als 25 MB).": [
    "E-mail-i është shumë i madh (mbi 25 MB).",
    "L'e-mail est trop volumineux (plus de 25 Mo).",
  ],
  "E-Mail-Versand": ["Dërgimi i e-mail-it", "Envoi d'e-mails"],
  "Banner ändern": ["Ndrysho banerin", "Modifier la bannière"],
  "Ohne Foto (grün)": ["Pa foto (jeshile)", "Sans photo (vert)"],
  "Bau & Rohbau": ["Ndërtim & konstruksion", "Construction & gros œuvre"],
  Dach: ["Çati", "Toiture"],
  "Maler & Ausbau": ["Bojaxhi & përfundime", "Peinture & aménagement"],
  "Schreiner & Holz": ["Zdrukthëtari & dru", "Menuiserie & bois"],
  "Pflaster & Einfahrt": ["Kalldrëm & hyrje", "Pavage & accès"],
  "Garten & Landschaft": ["Kopsht & peizazh", "Jardin & paysage"],
  "fällig oder überfällig": ["në afat ose me vonesë", "échu ou en retard"],
  "Die Datei ist größer als 30 MB.": [
    "Skedari është më i madh se 30 MB.",
    "Le fichier dépasse 30 Mo.",
  ],
  "frühere Version": ["version i mëparshëm", "version antérieure"],
  "Nur für berechtigte Personen": [
    "Vetëm për personat e autorizuar",
    "Réservé aux personnes autorisées",
  ],
  Musterrechnung: ["Faturë shembull", "Facture modèle"],
} satisfies Texts;
