// The settings that documents are made from: firm, bank and taxes, numbers, wording.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Pairs German setting labels and hints, used as keys, with their Albanian and French wording, in
 * that order. Rates and amounts are plain text inside the keys: changing 8,1 % means editing the
 * key, both translations and whatever code asks for that key. Some hints quote another label, so
 * they must change together: „Nächste Nr.“ reappears as „Nr. tjetër“ and « Prochain n° », exactly
 * as that label is translated. Names in braces, such as {NR} or {betrag}, stay untranslated in
 * both languages, since users are told to type them. Counts need two keys, "{n} Beispiel-Leistung"
 * for one and "{n} Beispiel-Leistungen" for several.
 */
export default {
  "Anschrift der Firma": ["Adresa e firmës", "Adresse de l’entreprise"],
  "Steuernummer oder USt-IdNr.": [
    "Numri tatimor ose nr. i TVSH-së (USt-IdNr.)",
    "Numéro fiscal ou n° TVA",
  ],
  "IBAN für die Rechnungen": ["IBAN për faturat", "IBAN pour les factures"],
  "Schweizer IBAN für die QR-Rechnung": [
    "IBAN zviceran për QR-faturën",
    "IBAN suisse pour la QR-facture",
  ],

  "Banner in der Übersicht": ["Baneri te pasqyra", "Bannière de l’aperçu"],
  "Ein Foto passend zu Ihrem Gewerk, links Ihr Logo und die Begrüßung.": [
    "Një foto që i përshtatet zanatit tuaj, majtas logoja juaj dhe përshëndetja.",
    "Une photo adaptée à votre métier, à gauche votre logo et les salutations.",
  ],
  "Land & Sprache": ["Shteti & gjuha", "Pays & langue"],
  "Land der Firma": ["Shteti i firmës", "Pays de l’entreprise"],
  "wenn beim Kunden nichts anderes steht": [
    "kur te klienti nuk shkruan ndryshe",
    "sauf indication contraire chez le client",
  ],
  "Deutschland: Euro, USt. 19 % / 7 %, E-Rechnung (XRechnung/ZUGFeRD) und DATEV-Export.": [
    "Gjermani: euro, TVSH 19 % / 7 %, e-faturë (XRechnung/ZUGFeRD) dhe eksport DATEV.",
    "Allemagne : euro, TVA 19 % / 7 %, facture électronique (XRechnung/ZUGFeRD) et export DATEV.",
  ],
  "Schweiz: Beträge in CHF, MWST 8,1 % / 2,6 % / 3,8 %, QR-Rechnung mit Zahlteil. Angebote und Rechnungen auf Deutsch oder Französisch – je Kunde einstellbar.":
    [
      "Zvicër: shumat në CHF, TVSH 8,1 % / 2,6 % / 3,8 %, QR-faturë me pjesën e pagesës. Ofertat dhe faturat në gjermanisht ose frëngjisht – sipas klientit.",
      "Suisse : montants en CHF, TVA 8,1 % / 2,6 % / 3,8 %, QR-facture avec section paiement. Offres et factures en allemand ou en français – au choix pour chaque client.",
    ],
  "Frankreich: Euro, TVA 20 % / 10 % / 5,5 %, Devis und Factures auf Französisch mit den Pflichtangaben, Factur-X, Autoliquidation.":
    [
      "Francë: euro, TVA 20 % / 10 % / 5,5 %, devis dhe factures në frëngjisht me të dhënat e detyrueshme, Factur-X, autoliquidation.",
      "France : euro, TVA 20 % / 10 % / 5,5 %, devis et factures en français avec les mentions obligatoires, Factur-X, autoliquidation.",
    ],
  "Land auf {n} umstellen?": ["Të ndërrohet shteti në {n}?", "Changer le pays en {n} ?"],
  "Währung, Steuersätze der Leistungen und die Vorlagen werden angepasst. Bereits geschriebene Angebote und Rechnungen bleiben unverändert.":
    [
      "Monedha, normat e TVSH-së te shërbimet dhe shabllonet përshtaten. Ofertat dhe faturat e shkruara tashmë nuk ndryshojnë.",
      "La monnaie, les taux de TVA des prestations et les modèles sont adaptés. Les offres et factures déjà écrites restent inchangées.",
    ],
  Umstellen: ["Ndërro", "Changer"],
  Firmendaten: ["Të dhënat e firmës", "Données de l’entreprise"],
  "Zusatz / Slogan": ["Shtesë / slogan", "Complément / slogan"],
  "optional, erscheint unter dem Namen": [
    "opsionale, del nën emër",
    "facultatif, figure sous le nom",
  ],
  "z. B. Garten- und Landschaftsbau · Pflege · Pflaster": [
    "p.sh. Garten- und Landschaftsbau · Pflege · Pflaster",
    "p. ex. Jardins · Entretien · Pavage",
  ],
  Webseite: ["Faqja e internetit", "Site web"],
  Wetter: ["Moti", "Météo"],
  "Wetter anzeigen": ["Shfaq motin", "Afficher la météo"],
  "Die Vorhersage folgt der Postleitzahl Ihres Ortes und Ihrer Baustellen, mit den Messwerten der Schweizer Stationen (Zürich, Bern, Basel, Genf, Lugano, Chur, Sion …). Sie steht in der Übersicht, bei den Terminen und im Arbeitsbericht.":
    [
      "Parashikimi ndjek kodin postar të vendit tuaj dhe të kantiereve, me matjet e stacioneve zvicerane (Zürich, Bern, Basel, Genf, Lugano, Chur, Sion …). Del te pasqyra, te terminet dhe te raporti i punës.",
      "Les prévisions suivent le NPA de votre localité et de vos chantiers, avec les mesures des stations suisses (Zurich, Berne, Bâle, Genève, Lugano, Coire, Sion …). Elles figurent dans l’aperçu, dans les rendez-vous et dans le rapport de travail.",
    ],
  "Die Vorhersage des Deutschen Wetterdienstes für Ihren Ort und Ihre Baustellen steht in der Übersicht, bei den Terminen und im Arbeitsbericht. An einen öffentlichen Wetterdienst geht dafür nur die Koordinate der Postleitzahl.":
    [
      "Parashikimi i shërbimit gjerman të motit (DWD) për vendin tuaj dhe kantieret del te pasqyra, te terminet dhe te raporti i punës. Për këtë, një shërbim publik i motit merr vetëm koordinatën e kodit postar.",
      "Les prévisions du service météo allemand (DWD) pour votre localité et vos chantiers figurent dans l’aperçu, dans les rendez-vous et dans le rapport de travail. Seule la coordonnée du NPA est transmise à un service météo public.",
    ],

  "Logo & Farbe": ["Logoja & ngjyra", "Logo & couleur"],
  "Das Logo erscheint auf allen Dokumenten und auf dem Anmeldebildschirm. Ohne Logo steht oben nur der Firmenname.":
    [
      "Logoja del në të gjitha dokumentet dhe në ekranin e hyrjes. Pa logo, lart del vetëm emri i firmës.",
      "Le logo figure sur tous les documents et sur l’écran de connexion. Sans logo, seul le nom de l’entreprise est affiché en haut.",
    ],
  Logo: ["Logoja", "Logo"],
  "Noch kein Logo": ["Ende pa logo", "Pas encore de logo"],
  "Logo ändern": ["Ndrysho logon", "Changer le logo"],
  "Logo entfernen": ["Hiqe logon", "Retirer le logo"],
  "Logo auf Dokumenten anzeigen": [
    "Shfaq logon në dokumente",
    "Afficher le logo sur les documents",
  ],
  "Position des Logos": ["Vendi i logos", "Position du logo"],
  "Kundenadresse (Vorschlag für neue Dokumente)": [
    "Adresa e klientit (propozim për dokumente të reja)",
    "Adresse du client (proposition pour les nouveaux documents)",
  ],
  "Links (Fenster links)": ["Majtas (dritarja majtas)", "À gauche (fenêtre à gauche)"],
  "Rechts (Fenster rechts)": ["Djathtas (dritarja djathtas)", "À droite (fenêtre à droite)"],
  "Musterrechnung ansehen": ["Shiko faturën shembull", "Voir la facture modèle"],
  Logogröße: ["Madhësia e logos", "Taille du logo"],
  "Akzentfarbe im PDF": ["Ngjyra theksuese në PDF", "Couleur d’accent du PDF"],
  "Eigene Farbe": ["Ngjyrë tjetër", "Autre couleur"],
  "„{f}“ ist ein Ordner, der sich hier nicht öffnen lässt. Bitte die Dateien darin auswählen.": [
    "„{f}“ është një dosje që nuk hapet këtu. Ju lutem zgjidhni skedarët në të.",
    "« {f} » est un dossier qui ne peut pas être ouvert ici. Veuillez choisir les fichiers qu’il contient.",
  ],
  "Das Bild konnte nicht gelesen werden.": [
    "Fotografia nuk mund të lexohej.",
    "L’image n’a pas pu être lue.",
  ],
  "Logo gespeichert.": ["Logoja u ruajt.", "Logo enregistré."],

  Branchen: ["Branshet", "Branches"],
  "Bestimmt die Beispiel-Leistungen. Firmen mit mehreren Gewerken wählen weitere Branchen dazu – Ihre eigenen Leistungen bleiben erhalten.":
    [
      "Përcakton shërbimet shembull. Firmat me disa zanate zgjedhin edhe branshe të tjera – shërbimet tuaja mbeten.",
      "Détermine les prestations d’exemple. Les entreprises à plusieurs métiers ajoutent d’autres branches – vos propres prestations sont conservées.",
    ],
  "Beispiel-Leistungen der gewählten Branchen hinzufügen": [
    "Shto shërbimet shembull të bransheve të zgjedhura",
    "Ajouter les prestations d’exemple des branches choisies",
  ],
  "Alle Beispiel-Leistungen sind schon vorhanden.": [
    "Të gjitha shërbimet shembull ekzistojnë tashmë.",
    "Toutes les prestations d’exemple existent déjà.",
  ],
  "{n} Beispiel-Leistung hinzugefügt.": [
    "U shtua {n} shërbim shembull.",
    "{n} prestation d’exemple ajoutée.",
  ],
  "{n} Beispiel-Leistungen hinzugefügt.": [
    "U shtuan {n} shërbime shembull.",
    "{n} prestations d’exemple ajoutées.",
  ],

  Bankverbindung: ["Llogaria bankare", "Coordonnées bancaires"],
  "Erscheint in der Fusszeile und im QR-Zahlteil der Rechnungen. Für die QR-Rechnung braucht es eine Schweizer IBAN (CH oder LI); mit einer QR-IBAN wird eine QR-Referenz erzeugt.":
    [
      "Del në fund të faqes dhe në pjesën e pagesës QR të faturave. Për QR-faturën duhet një IBAN zviceran (CH ose LI); me QR-IBAN krijohet një referencë QR.",
      "Figure dans le pied de page et dans la section paiement QR des factures. La QR-facture exige un IBAN suisse (CH ou LI) ; avec un QR-IBAN, une référence QR est créée.",
    ],
  "Erscheint in der Fußzeile und im GiroCode (QR-Code zum Bezahlen) auf Rechnungen.": [
    "Del në fund të faqes dhe te GiroCode (kodi QR për pagesë) në fatura.",
    "Figure dans le pied de page et dans le GiroCode (code QR de paiement) des factures.",
  ],
  "Erscheint in der Fußzeile der Rechnungen.": [
    "Del në fund të faqes në fatura.",
    "Figure au pied des factures.",
  ],
  IBAN: ["IBAN", "IBAN"],
  BIC: ["BIC", "BIC"],
  Bank: ["Banka", "Banque"],
  Kontoinhaber: ["Mbajtësi i llogarisë", "Titulaire du compte"],
  "IBAN gültig": ["IBAN i vlefshëm", "IBAN valide"],
  "IBAN ungültig": ["IBAN i pavlefshëm", "IBAN non valide"],
  Steuer: ["Tatimi", "Impôts"],
  "Steuernummer oder USt-IdNr. ist Pflichtangabe auf jeder Rechnung (§ 14 UStG). Fragen Sie im Zweifel Ihren Steuerberater.":
    [
      "Numri tatimor ose USt-IdNr. është i detyrueshëm në çdo faturë (§ 14 UStG). Kur nuk jeni të sigurt, pyesni këshilltarin tatimor.",
      "Le numéro fiscal ou le n° TVA est obligatoire sur chaque facture. En cas de doute, demandez à votre fiduciaire.",
    ],
  Steuernummer: ["Numri tatimor (Steuernummer)", "Numéro fiscal"],
  "falls vorhanden": ["nëse ekziston", "si disponible"],
  Finanzamt: ["Zyra tatimore (Finanzamt)", "Office des impôts"],
  "Standard-Steuersatz": ["Norma standarde e TVSH-së", "Taux de TVA par défaut"],
  "Rechnungen mit Umsatzsteuer (19 % / 7 %)": [
    "Fatura me TVSH (19 % / 7 %)",
    "Factures avec TVA (19 % / 7 %)",
  ],
  "Kleinunternehmer (§ 19 UStG)": ["Biznes i vogël (§ 19 UStG)", "Petite entreprise (§ 19 UStG)"],
  "Keine Umsatzsteuer, Hinweis wird automatisch gedruckt": [
    "Pa TVSH, shënimi shtypet vetvetiu",
    "Sans TVA, la mention est imprimée automatiquement",
  ],
  "Mit MWST-Pflicht gehört die MWST-Nummer (CHE-… MWST) auf jede Rechnung (Art. 26 MWSTG). Fragen Sie im Zweifel Ihren Treuhänder.":
    [
      "Kush ka detyrim për TVSH, e shkruan numrin e TVSH-së (CHE-… MWST) në çdo faturë (Art. 26 MWSTG). Kur nuk jeni të sigurt, pyesni kontabilistin (Treuhänder).",
      "Si vous êtes assujetti, le numéro de TVA (CHE-… TVA) doit figurer sur chaque facture (art. 26 LTVA). En cas de doute, demandez à votre fiduciaire.",
    ],
  "Rechnungen mit MWST (8,1 % / 2,6 % / 3,8 %)": [
    "Fatura me TVSH (8,1 % / 2,6 % / 3,8 %)",
    "Factures avec TVA (8,1 % / 2,6 % / 3,8 %)",
  ],
  "Umsatz unter CHF 100 000 im Jahr – Rechnungen ohne MWST": [
    "Qarkullim nën CHF 100 000 në vit – fatura pa TVSH",
    "Chiffre d’affaires inférieur à CHF 100 000 par an – factures sans TVA",
  ],
  "Gilt für neue Dokumente.": [
    "Vlen për dokumentet e reja.",
    "Valable pour les nouveaux documents.",
  ],

  "TVA & mentions légales": [
    "TVA & të dhënat ligjore (mentions légales)",
    "TVA & mentions légales",
  ],
  "SIRET, Rechtsform, Kapital und RCS/RM stehen in der Fußzeile jeder Rechnung (Code de commerce). Fragen Sie im Zweifel Ihr Expert-comptable.":
    [
      "SIRET, forma juridike, kapitali dhe RCS/RM dalin në fund të çdo fature (Code de commerce). Kur nuk jeni të sigurt, pyesni kontabilistin (expert-comptable).",
      "SIRET, forme juridique, capital et RCS/RM figurent au pied de chaque facture (Code de commerce). En cas de doute, demandez à votre expert-comptable.",
    ],
  SIRET: ["SIRET", "SIRET"],
  Rechtsform: ["Forma juridike", "Forme juridique"],
  "z. B. SARL, SAS, EI": ["p.sh. SARL, SAS, EI", "p. ex. SARL, SAS, EI"],
  Stammkapital: ["Kapitali themeltar", "Capital social"],
  "nur Gesellschaften": ["vetëm shoqëritë", "sociétés uniquement"],
  "RCS / RM": ["RCS / RM", "RCS / RM"],
  "Handels- oder Handwerksregister": [
    "regjistri tregtar ose i zejtarëve",
    "registre du commerce ou des métiers",
  ],
  "Rechnungen mit TVA (20 % / 10 % / 5,5 %)": [
    "Fatura me TVA (20 % / 10 % / 5,5 %)",
    "Factures avec TVA (20 % / 10 % / 5,5 %)",
  ],
  "Keine TVA – „TVA non applicable, art. 293 B du CGI“ wird automatisch gedruckt": [
    "Pa TVA – „TVA non applicable, art. 293 B du CGI“ shtypet vetvetiu",
    "Sans TVA – « TVA non applicable, art. 293 B du CGI » est imprimé automatiquement",
  ],
  "Für Bau- und Ausbauarbeiten Pflicht auf jedem Devis und jeder Rechnung. Leer lassen, wenn Ihre Tätigkeit nicht darunter fällt.":
    [
      "E detyrueshme për punët e ndërtimit në çdo devis dhe çdo faturë. Lëreni bosh nëse nuk vlen për punën tuaj.",
      "Obligatoire pour les travaux de construction sur chaque devis et chaque facture. Laissez vide si votre activité n’est pas concernée.",
    ],
  Versicherer: ["Siguruesi", "Assureur"],
  Vertragsnummer: ["Numri i kontratës", "Numéro de contrat"],
  "Adresse des Versicherers": ["Adresa e siguruesit", "Adresse de l’assureur"],
  "Räumlicher Geltungsbereich": ["Territori i mbuluar", "Couverture géographique"],
  "Pflichtangaben auf Rechnungen": [
    "Të dhënat e detyrueshme në fatura",
    "Mentions obligatoires sur les factures",
  ],
  "Skonto (escompte)": ["Zbritja për pagesë të hershme (escompte)", "Escompte"],
  "Bei Firmenkunden druckt Pelmor zusätzlich die Pauschale von 40 € für Beitreibungskosten (art. L441-10 Code de commerce).":
    [
      "Te klientët firma, Pelmor shtyp edhe shumën fikse prej 40 € për shpenzimet e arkëtimit (art. L441-10 Code de commerce).",
      "Pour les clients professionnels, Pelmor imprime en plus l’indemnité forfaitaire de 40 € pour frais de recouvrement (art. L441-10 du Code de commerce).",
    ],
  "Hinweis zum ermäßigten TVA-Satz": [
    "Shënimi për normën e ulët të TVA",
    "Mention du taux de TVA réduit",
  ],
  "Bei 10 % oder 5,5 % für Privatkunden: Der Kunde bestätigt auf dem Devis/der Rechnung, dass die Wohnung älter als zwei Jahre ist (art. 279-0 bis CGI).":
    [
      "Me 10 % ose 5,5 % për klientë privatë: klienti konfirmon në devis/faturë se banesa është më e vjetër se dy vjet (art. 279-0 bis CGI).",
      "À 10 % ou 5,5 % pour les particuliers : le client atteste sur le devis ou la facture que le logement a plus de deux ans (art. 279-0 bis CGI).",
    ],

  Muster: ["Modeli", "Modèle"],
  Stellen: ["Shifra", "Chiffres"],
  "Nächste Nr.": ["Nr. tjetër", "Prochain n°"],
  "Jährlich neu": ["Çdo vit nga 1", "Repart chaque année"],
  Platzhalter: ["Fushat e gatshme", "Variables"],
  "Jahr zweistellig": ["viti me dy shifra", "année à deux chiffres"],
  "laufende Nummer": ["numri rendor", "numéro courant"],
  "Ohne {NR} bekommen alle dieselbe Nummer.": [
    "Pa {NR} të gjithë marrin të njëjtin numër.",
    "Sans {NR}, tous reçoivent le même numéro.",
  ],
  "Haben Sie bisher andere Nummern verwendet, tragen Sie unter „Nächste Nr.“ die nächste freie Nummer ein.":
    [
      "Nëse deri tani keni përdorur numra të tjerë, shkruani te „Nr. tjetër“ numrin e parë të lirë.",
      "Si vous utilisiez d’autres numéros jusqu’ici, saisissez sous « Prochain n° » le prochain numéro libre.",
    ],
  Standardwerte: ["Vlerat standarde", "Valeurs par défaut"],
  "Zahlungsziel (Tage)": ["Afati i pagesës (ditë)", "Délai de paiement (jours)"],
  "Angebot gültig (Tage)": ["Vlefshmëria e ofertës (ditë)", "Validité de l’offre (jours)"],
  "Standard-Einheit": ["Njësia standarde", "Unité par défaut"],
  "Frist bei Mahnungen (Tage)": ["Afati te kujtesat (ditë)", "Délai des rappels (jours)"],
  "Gebühr Zahlungserinnerung (€)": ["Tarifa e kujtesës (€)", "Frais du rappel de paiement (€)"],
  "Gebühr 1. Mahnung (€)": ["Tarifa e paralajmërimit të 1-rë (€)", "Frais du 1er rappel (€)"],
  "Gebühr letzte Mahnung (€)": [
    "Tarifa e paralajmërimit të fundit (€)",
    "Frais du dernier rappel (€)",
  ],
  "Optionen für Dokumente": ["Opsionet e dokumenteve", "Options des documents"],
  "§ 35a-Hinweis für Privatkunden": [
    "Shënimi § 35a për klientë privatë",
    "Mention § 35a pour les clients privés",
  ],
  "Weist Arbeits-, Maschinen- und Fahrtkosten aus – Ihre Kunden können 20 % davon von der Steuer absetzen.":
    [
      "Tregon kostot e punës, makinerive dhe udhëtimit – klientët tuaj zbresin 20 % të tyre nga tatimi.",
      "Indique les frais de travail, de machines et de déplacement – vos clients peuvent en déduire 20 % de leurs impôts.",
    ],
  "Aufbewahrungshinweis für Privatkunden": [
    "Shënimi i ruajtjes për klientë privatë",
    "Mention de conservation pour les clients privés",
  ],
  "Pflichthinweis bei Leistungen an einem Grundstück (§ 14 Abs. 4 Nr. 9 UStG).": [
    "Shënim i detyrueshëm për punë në një pronë (§ 14 Abs. 4 Nr. 9 UStG).",
    "Mention obligatoire en Allemagne pour les travaux sur un terrain ou un bâtiment.",
  ],
  "GiroCode auf Rechnungen": ["GiroCode në fatura", "GiroCode sur les factures"],
  "QR-Code, mit dem Kunden per Banking-App bezahlen. Benötigt eine gültige IBAN.": [
    "Kod QR me të cilin klientët paguajnë nga aplikacioni i bankës. Duhet një IBAN i vlefshëm.",
    "Code QR que les clients scannent avec leur application bancaire pour payer. Nécessite un IBAN valide.",
  ],
  "Unterschriftsfeld im Angebot": [
    "Fusha e nënshkrimit në ofertë",
    "Zone de signature dans l’offre",
  ],
  "Kunde kann das Angebot unterschrieben zurücksenden.": [
    "Klienti mund ta kthejë ofertën të nënshkruar.",
    "Le client peut renvoyer l’offre signée.",
  ],
  "Falz- und Lochmarken": ["Shenjat e palosjes dhe shpimit", "Repères de pliage et de perforation"],
  "Kleine Striche am linken Rand für Fensterbriefumschläge.": [
    "Viza të vogla në anën e majtë për zarfe me dritare.",
    "Petits traits dans la marge gauche pour les enveloppes à fenêtre.",
  ],
  "Versendete Rechnungen schützen": ["Mbro faturat e dërguara", "Protéger les factures envoyées"],
  "Versendete Rechnungen sind schreibgeschützt (GoBD). Korrektur per Storno.": [
    "Faturat e dërguara nuk ndryshohen (GoBD). Korrigjimi bëhet me faturë anulimi.",
    "Les factures envoyées ne peuvent plus être modifiées. Correction par facture d’annulation.",
  ],

  Standardtext: ["Teksti standard", "Texte standard"],
  "Sprache der Texte": ["Gjuha e teksteve", "Langue des textes"],
  "Texte für Kunden auf Deutsch und auf Französisch – oben die Sprache wählen. Die Anrede wird automatisch eingefügt.":
    [
      "Tekste për klientët në gjermanisht dhe frëngjisht – zgjidhni gjuhën lart. Përshëndetja shtohet vetvetiu.",
      "Textes pour les clients en allemand et en français – choisissez la langue ci-dessus. La formule d’appel est ajoutée automatiquement.",
    ],
  "Texte auf Angeboten und Rechnungen sind immer auf Deutsch, weil Ihre Kunden deutsch sind. Die Anrede („Sehr geehrte Frau …“) wird automatisch eingefügt.":
    [
      "Tekstet në oferta dhe fatura janë gjithmonë në gjermanisht, sepse klientët tuaj janë gjermanë. Përshëndetja („Sehr geehrte Frau …“) shtohet vetvetiu.",
      "Les textes des offres et des factures sont toujours en allemand, car vos clients sont allemands. La formule d’appel (« Sehr geehrte Frau … ») est ajoutée automatiquement.",
    ],
  "Platzhalter: {anrede}, {kunde}, {nummer}, {datum}, {betrag}, {faellig}, {gueltig}, {firma}, {inhaber}":
    [
      "Fushat e gatshme: {anrede}, {kunde}, {nummer}, {datum}, {betrag}, {faellig}, {gueltig}, {firma}, {inhaber}",
      "Variables : {anrede}, {kunde}, {nummer}, {datum}, {betrag}, {faellig}, {gueltig}, {firma}, {inhaber}",
    ],
  Grußformel: ["Përshëndetja në fund", "Formule de salutation"],
  "E-Mail-Text Angebot": ["Teksti i e-mail-it për ofertë", "Texte de l’e-mail pour l’offre"],
  "E-Mail-Text Rechnung": ["Teksti i e-mail-it për faturë", "Texte de l’e-mail pour la facture"],
  "E-Mail-Text Nachfassen": ["Teksti i e-mail-it për rikujtim", "Texte de l’e-mail de relance"],
} satisfies Texts;
