// The settings of e-invoice, archive, DATEV, job costs and payroll.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Supplies the Albanian and French wording for settings that cover e-invoicing, the sealed
 * archive, DATEV, job costing and payroll. Each German text is the key to a pair, Albanian at
 * index 0 and French at index 1. Many entries are long explanations beside short field labels, so
 * they tell the user what a setting means and when to leave it alone. Nothing is calculated here:
 * rates, accounts and prices appear only as labels or advice, and slots in braces wait for values
 * from the calling code. `satisfies Texts` checks the table without widening its keys.
 */
export default {
  "E-Rechnung": ["E-faturë", "Facture électronique"],
  "Gilt für alle ausgestellten Rechnungen. Fehlen Pflichtangaben, entsteht ein normales PDF und Pelmor zeigt, was fehlt.":
    [
      "Vlen për të gjitha faturat e lëshuara. Kur mungojnë të dhëna të detyrueshme, krijohet një PDF i zakonshëm dhe Pelmor tregon çka mungon.",
      "Valable pour toutes les factures émises. S’il manque des mentions obligatoires, un PDF normal est créé et Pelmor indique ce qui manque.",
    ],
  "Jede Rechnung ist ein normales PDF mit eingebetteten Rechnungsdaten nach EN 16931. Ihre Kunden können es lesen und automatisch verbuchen.":
    [
      "Çdo faturë është një PDF i zakonshëm me të dhënat e faturës brenda, sipas EN 16931. Klientët tuaj mund ta lexojnë dhe ta kontabilizojnë vetvetiu.",
      "Chaque facture est un PDF normal avec des données intégrées selon EN 16931. Vos clients peuvent la lire et la comptabiliser automatiquement.",
    ],
  "Ohne eingebettete Daten. Für Rechnungen an Firmen ab 2027/2028 nicht mehr ausreichend.": [
    "Pa të dhëna brenda. Në Gjermani nuk mjafton më për fatura ndaj firmave nga 2027/2028.",
    "Sans données intégrées. Insuffisant en Allemagne pour les factures aux entreprises à partir de 2027/2028.",
  ],
  "ZUGFeRD 2.3 / Factur-X, Profil EN 16931, als PDF/A-3b": [
    "ZUGFeRD 2.3 / Factur-X, profili EN 16931, si PDF/A-3b",
    "ZUGFeRD 2.3 / Factur-X, profil EN 16931, en PDF/A-3b",
  ],
  "Für Behörden mit Leitweg-ID zusätzlich XRechnung 3.0 (im Rechnungs-Menü)": [
    "Për institucione me Leitweg-ID edhe XRechnung 3.0 (në menunë e faturës)",
    "Pour les administrations allemandes avec ID de routage, en plus XRechnung 3.0 (dans le menu de la facture)",
  ],
  "Pflicht: Empfang seit 2025, Versand ab 2027 (über 800.000 € Umsatz) bzw. 2028": [
    "Detyrim: pranimi që nga 2025, dërgimi nga 2027 (mbi 800.000 € qarkullim) ose 2028",
    "Obligation en Allemagne : réception depuis 2025, envoi dès 2027 (plus de 800 000 € de chiffre d’affaires) ou 2028",
  ],
  "Factur-X (= ZUGFeRD 2.3), Profil EN 16931, als PDF/A-3b": [
    "Factur-X (= ZUGFeRD 2.3), profili EN 16931, si PDF/A-3b",
    "Factur-X (= ZUGFeRD 2.3), profil EN 16931, en PDF/A-3b",
  ],
  "Frankreich: Empfang von E-Rechnungen ab 1.9.2026 für alle Firmen, Versand für KMU ab 1.9.2027": [
    "Francë: pranimi i e-faturave nga 1.9.2026 për të gjitha firmat, dërgimi për firmat e vogla dhe të mesme nga 1.9.2027",
    "France : réception des factures électroniques dès le 1.9.2026 pour toutes les entreprises, envoi dès le 1.9.2027 pour les PME",
  ],
  "Versand an Firmen über eine Plateforme agréée (PA) – Pelmor erstellt die Factur-X-Datei, die Plattform wählen Sie selbst":
    [
      "Dërgimi te firmat përmes një plateforme agréée (PA) – Pelmor krijon skedarin Factur-X, platformën e zgjidhni vetë",
      "Envoi aux entreprises par une plateforme agréée (PA) – Pelmor crée le fichier Factur-X, vous choisissez la plateforme",
    ],

  "Jede ausgestellte Rechnung wird beim Speichern mit einem SHA-256-Siegel versiegelt. Die Siegel sind zu einer Kette verbunden – eine nachträgliche Änderung wäre sofort sichtbar.":
    [
      "Çdo faturë e lëshuar vuloset gjatë ruajtjes me një vulë SHA-256. Vulat janë të lidhura në zinxhir – një ndryshim i mëvonshëm do të shihej menjëherë.",
      "Chaque facture émise est scellée à l’enregistrement avec un sceau SHA-256. Les sceaux forment une chaîne – une modification ultérieure serait visible aussitôt.",
    ],
  "Siegel in der Kette": ["Vula në zinxhir", "Sceaux dans la chaîne"],
  "Kette begonnen": ["Zinxhiri filloi", "Début de la chaîne"],
  "Jetzt prüfen": ["Kontrollo tani", "Contrôler"],
  "{n} Rechnungen geprüft, {e} Siegel": [
    "U kontrolluan {n} fatura, {e} vula",
    "{n} factures contrôlées, {e} sceaux",
  ],
  "geändert: {l}": ["të ndryshuara: {l}", "modifiées : {l}"],
  "Abweichung gefunden": ["U gjet një mospërputhje", "Écart constaté"],
  "Ein ZIP mit allen Rechnungen (ZUGFeRD-PDF), XRechnungen, Angeboten, Mahnungen, dem Rechnungsausgangsbuch, der Prüfkette und einer Verfahrensdokumentation – für Steuerberater oder Betriebsprüfung.":
    [
      "Një ZIP me të gjitha faturat (PDF ZUGFeRD), XRechnung, ofertat, Mahnungen, librin e faturave, zinxhirin e kontrollit dhe dokumentimin e procedurës – për këshilltarin tatimor ose kontrollin tatimor.",
      "Un ZIP avec toutes les factures (PDF), offres, rappels, le journal des factures, la chaîne de contrôle et une documentation de procédure – pour la fiduciaire ou un contrôle fiscal.",
    ],
  "Archiv erstellen": ["Krijo arkivin", "Créer les archives"],

  "Steuerberater & DATEV": ["Steuerberater & DATEV", "Fiduciaire & DATEV"],
  "Berater- und Mandantennummer bekommen Sie von Ihrem Steuerberater. Ohne sie kann DATEV die Datei nicht zuordnen.":
    [
      "Numrin e këshilltarit dhe të klientit i merrni nga Steuerberater-i. Pa to, DATEV nuk e lidh dot skedarin.",
      "Votre fiduciaire vous donne les numéros de conseiller et de mandant. Sans eux, DATEV ne peut pas attribuer le fichier.",
    ],
  "Name der Kanzlei": ["Emri i zyrës", "Nom du cabinet"],
  "Wirtschaftsjahr beginnt im": ["Viti fiskal fillon në", "L’exercice commence en"],
  Konten: ["Llogaritë", "Comptes"],
  "Vorschlag mit den DATEV-Standardkonten. Die Erlöse werden brutto auf Automatikkonten gebucht, DATEV rechnet die Umsatzsteuer heraus. Bitte die Zuordnung einmal mit Ihrem Steuerberater abstimmen.":
    [
      "Propozim me llogaritë standarde të DATEV. Të ardhurat kontabilizohen bruto në llogari automatike, DATEV e nxjerr vetë TVSH-në. Ju lutem kontrollojeni një herë me Steuerberater-in.",
      "Proposition avec les comptes standard de DATEV. Les produits sont comptabilisés TVA comprise sur des comptes automatiques, DATEV en déduit la TVA. Veuillez vérifier une fois avec votre fiduciaire.",
    ],
  "Erlöse 19 % USt": ["Të ardhurat 19 % TVSH", "Produits 19 % TVA"],
  "Erlöse 7 % USt": ["Të ardhurat 7 % TVSH", "Produits 7 % TVA"],
  "Erlöse ohne USt (0 %)": ["Të ardhurat pa TVSH (0 %)", "Produits sans TVA (0 %)"],
  "Erlöse Kleinunternehmer § 19 UStG": [
    "Të ardhurat Kleinunternehmer § 19 UStG",
    "Produits petite entreprise § 19 UStG",
  ],
  "Bank (für Zahlungseingänge)": ["Banka (për pagesat e marra)", "Banque (paiements reçus)"],
  "Standardkonten eingesetzt.": ["Llogaritë standarde u vendosën.", "Comptes standard repris."],
  "Standardkonten SKR {k} einsetzen": [
    "Vendos llogaritë standarde SKR {k}",
    "Reprendre les comptes standard SKR {k}",
  ],
  "Debitoren (Kunden)": ["Debitorët (klientët)", "Débiteurs (clients)"],
  Kundenkonten: ["Llogaritë e klientëve", "Comptes clients"],
  "Ein Debitorenkonto je Kunde (empfohlen)": [
    "Një llogari debitori për çdo klient (e rekomanduar)",
    "Un compte débiteur par client (recommandé)",
  ],
  "Ein Sammeldebitor für alle Kunden": [
    "Një debitor i përbashkët për të gjithë klientët",
    "Un débiteur collectif pour tous les clients",
  ],
  "Startwert Debitorenkonten": [
    "Vlera fillestare e llogarive të debitorëve",
    "Premier compte débiteur",
  ],
  "Beispiel: Kunde {k} wird zu Debitor {d}.": [
    "Shembull: klienti {k} bëhet debitori {d}.",
    "Exemple : le client {k} devient le débiteur {d}.",
  ],
  Export: ["Eksporti", "Export"],
  "Ein ZIP mit Buchungsstapel und Debitoren im DATEV-Format, dem Rechnungsausgangsbuch, den Rechnungen als PDF und einem Hinweisblatt für die Kanzlei.":
    [
      "Një ZIP me regjistrimet dhe debitorët në formatin DATEV, librin e faturave, faturat si PDF dhe një fletë me shënime për zyrën.",
      "Un ZIP avec les écritures et les débiteurs au format DATEV, le journal des factures, les factures en PDF et une notice pour le cabinet.",
    ],
  "Rechnungen als PDF beilegen": ["Shto faturat si PDF", "Joindre les factures en PDF"],
  "ZUGFeRD-PDF je Rechnung im Ordner „Belege“ – für DATEV Unternehmen online oder die Ablage.": [
    "Një PDF ZUGFeRD për çdo faturë në dosjen „Belege“ – për DATEV Unternehmen online ose arkivin.",
    "Un PDF ZUGFeRD par facture dans le dossier « Belege » – pour DATEV Unternehmen online ou le classement.",
  ],
  "Zahlungseingänge mitbuchen": [
    "Kontabilizo edhe pagesat e marra",
    "Comptabiliser aussi les paiements reçus",
  ],
  "Bank an Debitor. Nur einschalten, wenn Ihr Steuerberater die Kontoauszüge nicht selbst bucht – sonst wird doppelt gebucht.":
    [
      "Banka ndaj debitorit. Ndizeni vetëm nëse Steuerberater-i nuk i kontabilizon vetë ekstraktet e bankës – përndryshe kontabilizohet dy herë.",
      "Banque à débiteur. À activer seulement si votre fiduciaire ne comptabilise pas elle-même les relevés de compte – sinon tout est comptabilisé deux fois.",
    ],
  "Zuletzt exportiert: {a} – {b} am {d} ({n} Rechnungen).": [
    "Eksporti i fundit: {a} – {b} më {d} ({n} fatura).",
    "Dernier export : {a} – {b} le {d} ({n} factures).",
  ],
  "DATEV-Export erstellen": ["Krijo eksportin DATEV", "Créer l’export DATEV"],

  "Kraftstoff und Fahrt": ["Karburanti dhe udhëtimi", "Carburant et déplacement"],
  "Grundlage für die Kalkulation unter „Kosten“. Den Dieselpreis passen Sie hier an, wenn er sich ändert.":
    [
      "Baza për llogaritjen te „Kostot“. Kur ndryshon çmimi i naftës, ndryshojeni këtu.",
      "Base du calcul sous « Coûts ». Adaptez ici le prix du diesel lorsqu’il change.",
    ],
  "Dieselpreis (€/l)": ["Çmimi i naftës (€/l)", "Prix du diesel (€/l)"],
  "Ø Geschwindigkeit (km/h)": ["Ø Shpejtësia (km/h)", "Ø Vitesse (km/h)"],
  "Personen pro Fahrt": ["Persona për udhëtim", "Personnes par trajet"],
  Straßenfaktor: ["Faktori i rrugës", "Facteur routier"],
  "Luftlinie × Faktor": ["vijë ajrore × faktori", "vol d’oiseau × facteur"],
  "Lohnkosten je Stunde (€)": ["Kostoja e pagës për orë (€)", "Coût salarial par heure (€)"],
  "falls keine Mitarbeiter angelegt sind": [
    "kur nuk ka punonjës të regjistruar",
    "si aucun collaborateur n’est saisi",
  ],
  "Verrechnungssatz (€/Std.)": ["Tarifa për orë (€/orë)", "Tarif horaire (€/h)"],
  "für Flächenleistungen": ["për shërbime me sipërfaqe", "pour les prestations à la surface"],
  "Materialeinkauf (% vom Verkauf)": [
    "Blerja e materialit (% e shitjes)",
    "Achat de matériel (% de la vente)",
  ],
  "Arbeitsstunden pro Einsatztag": ["Orë pune për ditë", "Heures de travail par jour"],
  Fahrzeuge: ["Automjetet", "Véhicules"],
  "Neues Fahrzeug": ["Automjet i ri", "Nouveau véhicule"],
  "Fahrzeug hinzufügen": ["Shto automjet", "Ajouter un véhicule"],
  "Verschleiß = Reifen, Wartung, Versicherung, Wertverlust je Kilometer (Erfahrungswert 0,10–0,30 €).":
    [
      "Amortizimi = gomat, mirëmbajtja, sigurimi, humbja e vlerës për kilometër (zakonisht 0,10–0,30 €).",
      "Usure = pneus, entretien, assurance, perte de valeur par kilomètre (en général 0,10–0,30 €).",
    ],
  "Verbrauch (l/100 km)": ["Konsumi (l/100 km)", "Consommation (l/100 km)"],
  "Verschleiß (€/km)": ["Amortizimi (€/km)", "Usure (€/km)"],

  "Voreingestellt sind die gesetzlichen Werte 2026. Ändern Sie diese nur, wenn sich Beitragssätze ändern oder Ihre Krankenkasse andere Umlagen verlangt.":
    [
      "Janë vendosur vlerat ligjore të vitit 2026. Ndryshojini vetëm kur ndryshojnë kontributet ose arka shëndetësore kërkon kontribute të tjera.",
      "Les valeurs légales allemandes de 2026 sont préréglées. Ne les modifiez que si les taux changent ou si votre caisse maladie demande d’autres cotisations.",
    ],
  "Mindestlohn und Grenzen": ["Paga minimale dhe kufijtë", "Salaire minimum et limites"],
  "Mindestlohn (€/Std.)": ["Paga minimale (€/orë)", "Salaire minimum (€/h)"],
  "Minijob-Grenze (€/Monat)": ["Kufiri i Minijob (€/muaj)", "Limite Minijob (€/mois)"],
  "Obergrenze Midijob (€)": ["Kufiri i sipërm Midijob (€)", "Plafond Midijob (€)"],
  "Kirchensteuer (%)": ["Tatimi i kishës (%)", "Impôt ecclésiastique (%)"],
  "Niedersachsen 9 %": ["Niedersachsen 9 %", "Basse-Saxe 9 %"],
  "Sozialversicherung (Gesamtbeitrag in %)": [
    "Sigurimet sociale (kontributi i plotë në %)",
    "Assurances sociales (cotisation totale en %)",
  ],
  Rentenversicherung: ["Sigurimi i pensionit", "Assurance vieillesse"],
  Arbeitslosenversicherung: ["Sigurimi i papunësisë", "Assurance chômage"],
  Krankenversicherung: ["Sigurimi shëndetësor", "Assurance maladie"],
  "Ø Zusatzbeitrag KV": ["Ø Kontributi shtesë KV", "Ø Supplément maladie"],
  Pflegeversicherung: ["Sigurimi i kujdesit", "Assurance dépendance"],
  "Zuschlag Kinderlose": ["Shtesa pa fëmijë", "Supplément sans enfants"],
  "BBG Rente (€/Monat)": ["BBG pensioni (€/muaj)", "Plafond vieillesse (€/mois)"],
  "BBG Kranken (€/Monat)": ["BBG shëndeti (€/muaj)", "Plafond maladie (€/mois)"],
  "Arbeitgeber: Umlagen und Unfallversicherung (%)": [
    "Punëdhënësi: kontributet dhe sigurimi nga aksidentet (%)",
    "Employeur : cotisations et assurance accidents (%)",
  ],
  "U1 (Krankheit)": ["U1 (sëmundje)", "U1 (maladie)"],
  "U2 (Mutterschaft)": ["U2 (lindje)", "U2 (maternité)"],
  "U3 (Insolvenzgeld)": ["U3 (falimentim)", "U3 (insolvabilité)"],
  "Unfallversicherung SVLFG/BG": [
    "Sigurimi nga aksidentet SVLFG/BG",
    "Assurance accidents SVLFG/BG",
  ],
  "Minijob (Pauschalabgaben in %)": [
    "Minijob (kontributet fikse në %)",
    "Minijob (cotisations forfaitaires en %)",
  ],
  "Krankenversicherung AG": ["Sigurimi shëndetësor (punëdhënësi)", "Assurance maladie (employeur)"],
  "Rentenversicherung AG": [
    "Sigurimi i pensionit (punëdhënësi)",
    "Assurance vieillesse (employeur)",
  ],
  geschätzt: ["e përafërt", "estimé"],
  Pauschsteuer: ["Tatimi fiks", "Impôt forfaitaire"],
  "RV-Anteil Minijobber": ["Pjesa e punonjësit (pensioni)", "Part vieillesse du salarié"],
} satisfies Texts;
