// The words of the demo firm for firms that write French.

export const FRENCH = {
  "Trockenbau · Fliesen · Sanierung": "Cloisons sèches · Carrelage · Rénovation",

  // Jobs
  "Malerarbeiten Treppenhaus": "Peinture de la cage d’escalier,",
  "Fliesenarbeiten Duschen, Turnhalle": "Carrelage des douches, salle de sport",
  "Vorsatzschalen Archiv, UG": "Contre-cloisons des archives, sous-sol",
  "Innenanstrich Schulhaus, Nordflügel": "Peinture intérieure de l’école, aile nord",
  "Abbruch und Entkernung Bürotrakt, 2. OG": "Démolition et curage des bureaux, 2e étage",
  "Ausbau Dachgeschoss": "Aménagement des combles",
  "Fliesenarbeiten Bäder, Haus B": "Carrelage des salles de bains, bâtiment B",
  "Bodenfliesen Foyer und Flure": "Carrelage de sol, hall et couloirs",
  "Renovierung Wohnung 3, 1. OG links": "Rénovation logement 3, 1er étage gauche",
  Badsanierung: "Rénovation de salle de bains,",
  "Fassadenanstrich Pumpwerk Nord": "Peinture de façade, station de pompage nord",
  "Fliesenarbeiten Bäder, Haus C": "Carrelage des salles de bains, bâtiment C",
  "Trockenbau Büroetage, 3. OG": "Cloisons et plafonds des bureaux, 3e étage",
  "Renovierung Wohnung 7, 2. OG rechts": "Rénovation logement 7, 2e étage droite",
  "Malerarbeiten Treppenhäuser Haus A–C": "Peinture des cages d’escalier, bâtiments A à C",
  "Laminat Wohnzimmer und Flur": "Stratifié, séjour et couloir",
  "Estrich Lagerhalle": "Chape de l’entrepôt",
  "Fassadendämmung Rückseite": "Isolation de la façade arrière",
  "Vinylboden Empfang und Wartezimmer": "Sol vinyle, accueil et salle d’attente",
  "Zusätzliche Türöffnungen, Archiv": "Ouvertures de portes supplémentaires, archives",

  // Earlier ones
  "Renovierung Wohnung 2, EG rechts": "Rénovation logement 2, rez-de-chaussée droite",
  "Trockenbau Verwaltung, EG": "Cloisons de l’administration, rez-de-chaussée",
  "Anstrich Lehrerzimmer und Flure": "Peinture, salle des professeurs et couloirs",
  "Fliesenarbeiten Bäder, Haus F": "Carrelage des salles de bains, bâtiment F",
  "Fliesen Küche und Diele": "Carrelage, cuisine et entrée",
  "Entkernung Halle 2": "Curage de la halle 2",
  "Renovierung Wohnung 5, 1. OG rechts": "Rénovation logement 5, 1er étage droite",
  "Anstrich Leitwarte und Büros": "Peinture, salle de contrôle et bureaux",
  "Fassadenanstrich Haus F": "Peinture de façade, bâtiment F",
  "Trennwände Praxis, 1. OG": "Cloisons du cabinet, 1er étage",
  "Trockenbau Verwaltung, 1. OG": "Cloisons de l’administration, 1er étage",
  "Estrich Anbau": "Chape de l’extension",
  "Fassadenanstrich Haus E": "Peinture de façade, bâtiment E",
  "Anstrich Turnhalle": "Peinture de la salle de sport",
  "Renovierung Wohnung 9, 3. OG links": "Rénovation logement 9, 3e étage gauche",
  "Fliesenarbeiten Bäder, Haus E": "Carrelage des salles de bains, bâtiment E",
  "Trockenbau Verwaltung, 2. OG": "Cloisons de l’administration, 2e étage",
  "Fliesenarbeiten Sozialräume": "Carrelage des locaux du personnel",
  "Renovierung Erdgeschoss": "Rénovation du rez-de-chaussée",
  "Estrich Tiefgarage, Abstellräume": "Chape du parking souterrain, débarras",
  "Anstrich Treppenhaus und Praxis": "Peinture, cage d’escalier et cabinet",
  "Renovierung Wohnung 1, EG links": "Rénovation logement 1, rez-de-chaussée gauche",
  "Trockenbau Kantine": "Cloisons et plafond de la cantine",
  "Fliesenarbeiten Schulküche": "Carrelage de la cuisine scolaire",
  "Renovierung Wohnung 6, 2. OG links": "Rénovation logement 6, 2e étage gauche",
  "Fliesenarbeiten Bäder, Haus D": "Carrelage des salles de bains, bâtiment D",
  "Anstrich Maschinenhaus": "Peinture de la salle des machines",
  "Trockenbau Büroetage, 1. OG": "Cloisons et plafonds des bureaux, 1er étage",
  "Vorarbeiten Dachboden": "Travaux préparatoires aux combles",
  "Fassadenanstrich Haus D": "Peinture de façade, bâtiment D",
  "Trennwände Labor": "Cloisons du laboratoire",
  "Fassadenanstrich Haus B": "Peinture de façade, bâtiment B",
  "Renovierung Wohnung 8, 3. OG rechts": "Rénovation logement 8, 3e étage droite",
  "Trockenbau Büroetage, 2. OG": "Cloisons et plafonds des bureaux, 2e étage",
  "Anstrich Aula und Eingang": "Peinture, grande salle et entrée",
  "Fassadenanstrich Pumpwerk Süd": "Peinture de façade, station de pompage sud",
  "Fliesenarbeiten Bäder, Haus A": "Carrelage des salles de bains, bâtiment A",
  "Estrich Büroetage, 2. OG": "Chape des bureaux, 2e étage",
  "Renovierung Wohnung 4, 1. OG rechts": "Rénovation logement 4, 1er étage droite",
  "Estrich Waschküchen, Haus B": "Chape des buanderies, bâtiment B",
  "Trockenbau Besprechungsräume, 2. OG": "Cloisons des salles de réunion, 2e étage",
  "Trockenbau Arbeitszimmer": "Cloisons du bureau",

  // Costs of the sites
  "Fliesen, Kleber und Dichtband": "Carrelage, colle et bande d’étanchéité",
  "Container Bauschutt 5 m³": "Benne à gravats 5 m³",
  "Wandfarbe und Abdeckmaterial": "Peinture murale et bâches",
  "Rollgerüst, vier Wochen": "Échafaudage roulant, quatre semaines",
  "Zwei Container Baumischabfall": "Deux bennes de déchets mélangés",
  "Gipskarton, Profile und Dämmung": "Plaques de plâtre, profilés et isolant",
  "Vinylboden und Sockelleisten": "Sol vinyle et plinthes",
  "Verschnitt und Verpackung": "Chutes et emballages",
  "Fliesen und Fliesenkleber (Einkauf)": "Carrelage et colle (achat)",
  "Feinsteinzeugfliesen 60 × 60, 175 m²": "Carrelage grès cérame 60 × 60, 175 m²",
  "Tapeten, Farbe und Laminat": "Papier peint, peinture et stratifié",
  "Abdichtung, Fliesen, Silikon": "Étanchéité, carrelage, silicone",
  "Container 3 m³": "Benne 3 m³",
  "Gerüstbau (Subunternehmer)": "Échafaudage (sous-traitant)",
  "Fassadenfarbe 120 l": "Peinture de façade 120 l",
  "Gipskarton, Profile, Spachtel (1. Lieferung)":
    "Plaques de plâtre, profilés, enduit (1re livraison)",
  "Tapeten und Farbe": "Papier peint et peinture",

  // References
  "Zwei Duschräume erneuert: rutschfest, hell und leicht zu reinigen.":
    "Deux locaux de douches refaits à neuf : antidérapants, clairs et faciles à nettoyer.",
  "Zwölf Klassenzimmer und die Flure, Zimmer für Zimmer bei laufendem Unterricht.":
    "Douze salles de classe et les couloirs, pièce par pièce, sans interrompre les cours.",
  "Aus einem leeren Dachboden wurden zwei Kinderzimmer und ein Arbeitszimmer.":
    "Un grenier vide est devenu deux chambres d’enfants et un bureau.",
  "Nach dreißig Jahren Mietzeit in drei Wochen wieder bezugsfertig.":
    "Après trente ans de location, de nouveau habitable en trois semaines.",
  "Bodengleiche Dusche und warme Farben in acht Tagen.":
    "Une douche à l’italienne et des couleurs chaudes en huit jours.",
  "Frischer Anstrich für ein Pumpwerk aus den Sechzigern, ohne einen Tag Stillstand.":
    "Une façade fraîche pour une station de pompage des années soixante, sans un jour d’arrêt.",

  // On the sites
  "Abnahme mit dem Kunden": "Réception avec le client",
  "Farbton der Decke mit dem Bauherrn klären":
    "Choisir la teinte du plafond avec le maître d’ouvrage",
  "Zweite Lieferung Gipskarton abrufen": "Appeler la deuxième livraison de plaques",
  "Leitungen vor dem Beplanken fotografieren": "Photographier les câbles avant de fermer",
  "Aufzug für Material reservieren": "Réserver l’ascenseur pour le matériel",
  "Fugenfarbe für das Dachgeschoss bestätigen lassen":
    "Faire confirmer la couleur des joints pour les combles",
  "Duschrinnen nachbestellen": "Recommander les caniveaux de douche",
  "Schlüssel vom Hauswart holen": "Chercher les clés chez le concierge",
  "Steckdosen vor dem Tapezieren abnehmen lassen":
    "Faire déposer les prises avant la pose du papier peint",
  "Aufmaß der drei Treppenhäuser": "Métré des trois cages d’escalier",
  "Eingang über den Hof, Code beim Empfang. Lastenaufzug bis 7:30 Uhr frei.":
    "Entrée par la cour, code à l’accueil. Monte-charge libre jusqu’à 7 h 30.",
  "Schlüssel im Tresor neben der Haustür. Parken nur im Innenhof.":
    "Clé dans le coffret à côté de la porte. Stationnement dans la cour seulement.",
  "Schlüssel im Büro. Ruhezeit zwischen 12 und 13 Uhr.":
    "Clé au bureau. Pas de bruit entre midi et 13 h.",
  "Leitungen in den Ständerwänden, vor dem Beplanken": "Câbles dans les cloisons, avant fermeture",

  // Protocols
  "Baustellenbüro, 3. OG": "Bureau de chantier, 3e étage",
  "Achsen und Wandhöhen sind angezeichnet und freigegeben.":
    "Les axes et les hauteurs des cloisons sont tracés et validés.",
  "Der Aufzug steht werktags bis 7:30 Uhr für Material bereit.":
    "L’ascenseur est réservé au matériel les jours ouvrés jusqu’à 7 h 30.",
  "Lage der Steckdosen im Besprechungsraum festlegen.":
    "Définir l’emplacement des prises dans la salle de réunion.",
  "Leitungen vor dem Beplanken prüfen und fotografieren.":
    "Contrôler et photographier les câbles avant de fermer les cloisons.",
  "Brandabschottung der Durchführung zum Treppenhaus: Zulassung vorlegen.":
    "Calfeutrement coupe-feu vers la cage d’escalier : présenter l’agrément.",
  "Die Decke im Flur wird 5 cm tiefer abgehängt, damit die Lüftung Platz hat.":
    "Le plafond du couloir descend de 5 cm pour laisser passer la ventilation.",

  // Appointments and reports
  "Einsatz:": "Intervention :",
  "Die Hausverwaltung ist vor Ort. Schlüssel vorher im Büro holen.":
    "La gérance est sur place. Prendre d’abord la clé au bureau.",
  "Aufmaß Treppenhäuser Haus A–C": "Métré des cages d’escalier, bâtiments A à C",
  "Angebot Laminat besprechen": "Discuter du devis stratifié",
  "Muster für Laminat mitnehmen": "Emporter les échantillons de stratifié",
  "Transporter zur Fahrzeugprüfung": "Fourgon au contrôle technique",
  "Zusätzlich beauftragt: zwei Revisionsöffnungen in der abgehängten Decke im Flur hergestellt, Ständerwand um 2,40 m verlängert und beplankt.":
    "Travaux supplémentaires : deux trappes de visite réalisées dans le faux plafond du couloir, cloison prolongée de 2,40 m et fermée.",
  "Mit der Bauleitung vor Ort abgenommen.": "Réceptionné sur place avec la direction des travaux.",
  "Revisionsklappe 30 × 30 cm": "Trappe de visite 30 × 30 cm",
  "Gipskartonplatte 12,5 mm": "Plaque de plâtre 12,5 mm",
  "CW-Profil 50 mm": "Montant 50 mm",
  "Spachtelarbeiten Q3 Büroflur, Deckenfelder geschlossen.":
    "Enduit de finition du couloir, plafond fermé.",

  // Drawing
  Besprechung: "Réunion",
  Großraumbüro: "Bureau ouvert",
  Teeküche: "Kitchenette",
  Archiv: "Archives",
  Flur: "Couloir",
  Schulungsraum: "Salle de formation",
  "Grundriss 3. OG": "Plan du 3e étage",

  // People
  Fliesenleger: "Carreleur",
  Trockenbauer: "Plaquiste",
  Malerin: "Peintre",
  Maler: "Peintre",
  Bürokauffrau: "Assistante administrative",
  "Beitragsnachweis übermitteln": "Transmettre la déclaration des cotisations",
  "Lohnnachweis für das Jahr": "Déclaration annuelle des salaires",
  Monatsmeldung: "Déclaration mensuelle",
  "Urlaubsansprüche abgleichen": "Vérifier les droits aux congés",
  Akontozahlung: "Acompte",
  "Jährliche Lohndeklaration": "Déclaration annuelle des salaires",
  Lohndeklaration: "Déclaration des salaires",
  "Eintritt melden": "Annoncer l’entrée",
  "Taggeldabrechnung prüfen": "Contrôler le décompte d’indemnités journalières",
  "Beiträge melden": "Déclarer les cotisations",

  // Supplier bills
  "Miete Werkstatt und Lager": "Loyer de l’atelier et du dépôt",
  "Buchhaltung und Löhne": "Comptabilité et paie",
  "Tankkarten, vier Fahrzeuge": "Cartes carburant, quatre véhicules",
  "Betriebshaftpflicht, Halbjahresbeitrag": "Responsabilité civile, cotisation semestrielle",
  "Mobilfunk, sechs Karten": "Téléphonie mobile, six cartes",
  "Akkuschrauber-Sets und Bits": "Lots de visseuses et embouts",
  "Bremsen hinten, Pritschenwagen": "Freins arrière, camion-plateau",
  "Planwerk, Jahreslizenz": "Planwerk, licence annuelle",
  "Rechnungsnummer folgt per E-Mail": "Numéro de facture à suivre par e-mail",
  "Rücksendung, ein Set": "Retour d’un lot",

  // Vehicles
  Transporter: "Fourgon",
  Pritschenwagen: "Camion-plateau",
  Anhänger: "Remorque",
  Bürowagen: "Voiture du bureau",
  Verbandskasten: "Trousse de secours",
  Feuerlöscher: "Extincteur",
  Spanngurte: "Sangles",
  Leiter: "Échelle",
  Warnleuchte: "Gyrophare",
  Plane: "Bâche",
  Stützrad: "Roue jockey",
  Ladekabel: "Câble de recharge",
  Hof: "Cour",
  "Rücklicht links gesprungen": "Feu arrière gauche fêlé",

  // Papers
  Ersthelfer: "Sauveteur secouriste",
  "Bedienung von Hubarbeitsbühnen": "Conduite de nacelles",
  Staplerschein: "Permis cariste",
  Arbeitsvertrag: "Contrat de travail",
  Name: "Nom",
  Tätigkeit: "Fonction",
  Beginn: "Début",
  Monatslohn: "Salaire mensuel",
  Stundenlohn: "Salaire horaire",
  Wochenstunden: "Heures par semaine",
  Urlaubstage: "Jours de congé",
  "Gültig bis": "Valable jusqu’au",
  Versicherungspolice: "Police d’assurance",
  Fahrzeug: "Véhicule",
  Gutschrift: "Avoir",
  Rechnung: "Facture",
  Datum: "Date",
  Leistung: "Prestation",
  Netto: "Montant hors TVA",
  Gesamt: "Total",
  "Zahlbar bis": "Payable jusqu’au",

  // Address book
  Gewerbekunden: "Clients professionnels",
  Werkstatt: "Atelier",
  Bestellungen: "Commandes",
  Verkauf: "Ventes",
  Buchhaltung: "Comptabilité",
  Firmenkunden: "Entreprises",
  Vermieter: "Bailleur",
} as const;
