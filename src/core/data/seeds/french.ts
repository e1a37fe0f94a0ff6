// The French texts of the sample services, by their German ones. Whoever adds a service to one of the
// lists is led here by the compiler.

import type { ALLGEMEIN } from "./allgemein.ts";
import type { BAU } from "./bau.ts";
import type { GARTEN } from "./garten.ts";
import type { REINIGUNG } from "./reinigung.ts";

/**
 * A union of the literal row tuples of the four lists. `as const` on a list keeps its texts as
 * literals, so `Service[0]` is the union of the exact German names and `Service[1]` that of the
 * exact descriptions. Both tables below depend on this: if one list's texts widened to `string`,
 * the whole union would collapse to `string`, and a missing translation would no longer be an
 * error. A new list has to be added here as well, or its texts go unchecked. The imports are
 * type-only, so using the tables loads none of the lists at run time.
 */
type Service = (typeof GARTEN | typeof BAU | typeof REINIGUNG | typeof ALLGEMEIN)[number];

/**
 * Keyed by the exact German name, so a row's first field is the lookup key: "Decke streichen"
 * gives "Peinture du plafond". `Record` demands an entry for each name in the union, and a key
 * that no list contains is rejected too, so renaming a service means changing its key here, down
 * to signs such as "–", "×" and "²". A name used by several lists has one entry: "Kleinmaterial"
 * costs 20 in ALLGEMEIN and 25 in BAU, yet both share "Petites fournitures". Such a key stays as
 * long as one list still uses it. The grouping is for readers; order has no effect on lookup.
 */
export const NAMES: Readonly<Record<Service[0], string>> = {
  "Gartenpflege (Arbeitsstunde)": "Entretien de jardin (heure de travail)",
  "Stundenlohn Helfer": "Tarif horaire aide-jardinier",
  "Stundenlohn Facharbeiter": "Tarif horaire jardinier qualifié",
  Heckenschnitt: "Taille de haie",
  "Heckenschnitt bis 2 m Höhe": "Taille de haie jusqu’à 2 m de hauteur",
  "Heckenschnitt über 2 m Höhe": "Taille de haie de plus de 2 m de hauteur",
  "Baum- und Strauchschnitt": "Taille d’arbres et d’arbustes",
  Obstbaumschnitt: "Taille d’arbre fruitier",
  Rosenschnitt: "Taille de rosiers",
  Staudenrückschnitt: "Rabattage des vivaces",
  "Laub entfernen": "Ramassage des feuilles mortes",
  "Unkraut entfernen": "Désherbage",
  Beetpflege: "Entretien des massifs",
  Gießdienst: "Service d’arrosage",
  "Grünflächenpflege Pauschale": "Forfait entretien des espaces verts",
  "Rasen mähen": "Tonte du gazon",
  Vertikutieren: "Scarification du gazon",
  "Rasen aerifizieren": "Aération du gazon",
  "Rasen düngen": "Fertilisation du gazon",
  "Rasen nachsäen": "Regarnissage du gazon",
  "Rasen neu ansäen": "Semis de gazon",
  "Rasenkanten stechen": "Découpe des bords de gazon",
  "Rollrasen verlegen": "Pose de gazon en rouleaux",
  "Rollrasen (Material)": "Gazon en rouleaux (fourniture)",
  "Rasensaat (Material)": "Semences de gazon (fourniture)",
  "Mähkante setzen": "Pose d’une bordure de tonte",
  "Baumfällung bis 10 m": "Abattage d’arbre jusqu’à 10 m",
  "Baumfällung mit Seilklettertechnik": "Démontage d’arbre par grimpeur",
  Kronenpflege: "Taille d’entretien de la couronne",
  "Stubben fräsen": "Rognage de souche",
  "Häckseln von Schnittgut": "Broyage de branches",
  Pflasterarbeiten: "Travaux de pavage",
  "Altes Pflaster aufnehmen": "Dépose d’un ancien pavage",
  "Schottertragschicht einbauen": "Couche de fondation en grave",
  "Randsteine setzen": "Pose de bordures",
  "Terrassenplatten verlegen": "Pose de dalles de terrasse",
  "Holzterrasse bauen": "Construction d’une terrasse en bois",
  "Rasengittersteine verlegen": "Pose de dalles gazon",
  "Gartenweg mit Kies anlegen": "Aménagement d’une allée en gravier",
  "Palisaden setzen": "Pose de palissades",
  "L-Steine setzen": "Pose d’éléments de soutènement en L",
  "Natursteinmauer / Trockenmauer": "Mur en pierre naturelle / mur en pierre sèche",
  "Hochbeet bauen": "Construction d’un potager surélevé",
  "Fundament für Gartenhaus": "Fondation pour abri de jardin",
  "Entwässerungsrinne setzen": "Pose d’un caniveau",
  "Pflasterfugen neu verfüllen": "Réfection des joints de pavage",
  "Zaunbau (Montage)": "Pose de clôture (montage)",
  "Doppelstabmattenzaun 1,23 m (Material)": "Clôture à panneaux double fil 1,23 m (fourniture)",
  "Zaunpfosten setzen": "Pose de poteaux de clôture",
  "Sichtschutzzaun Holz montieren": "Montage d’une clôture brise-vue en bois",
  Maschendrahtzaun: "Clôture en grillage",
  "Gartentor montieren": "Pose d’un portail de jardin",
  "Alten Zaun abbauen": "Démontage d’une ancienne clôture",
  Pflanzarbeiten: "Travaux de plantation",
  "Heckenpflanzen 100–125 cm (Material)": "Plants de haie 100–125 cm (fourniture)",
  "Heckenpflanzen pflanzen": "Plantation de haie",
  "Baum pflanzen": "Plantation d’arbre",
  "Stauden pflanzen": "Plantation de vivaces",
  "Bodendecker (Material)": "Plantes couvre-sol (fourniture)",
  "Pflanzerde / Substrat": "Terre de plantation / substrat",
  "Minibagger inkl. Fahrer": "Mini-pelle avec conducteur",
  "Minibagger ohne Fahrer": "Mini-pelle sans conducteur",
  "Radlader inkl. Fahrer": "Chargeuse sur pneus avec conducteur",
  "Bagger An- und Abtransport": "Amenée et repli de la pelle",
  "Erdaushub mit Bagger": "Excavation à la pelle mécanique",
  Handschachtung: "Excavation à la main",
  "Boden planieren und verdichten": "Nivellement et compactage du sol",
  Bodenaustausch: "Remplacement du sol",
  "Mutterboden andecken": "Mise en place de terre végétale",
  "Wurzelstock mit Bagger entfernen": "Dessouchage à la pelle mécanique",
  Rüttelplatte: "Plaque vibrante",
  "LKW / Kipper inkl. Fahrer": "Camion-benne avec chauffeur",
  Winterdienst: "Service hivernal",
  "Schneeräumung Gehweg / Einfahrt": "Déneigement trottoir / accès",
  "Streuen (Gehwege)": "Épandage de sel ou de gravillon (trottoirs)",
  "Schneeräumung mit Radlader/Traktor": "Déneigement à la chargeuse ou au tracteur",
  Schneeabtransport: "Évacuation de la neige",
  "Streusalz 25 kg": "Sel de déneigement 25 kg",
  "Streusplitt 25 kg": "Gravillon antidérapant 25 kg",
  "Winterdienst Saisonpauschale": "Forfait saisonnier service hivernal",
  "Bereitschaftspauschale Winterdienst": "Forfait de permanence service hivernal",
  "Pflasterreinigung (Hochdruck)": "Nettoyage de pavés (haute pression)",
  "Terrassenreinigung mit Imprägnierung": "Nettoyage de terrasse avec imprégnation",
  Dachrinnenreinigung: "Nettoyage de gouttières",
  "Hof und Wege kehren": "Balayage de la cour et des allées",
  "Holz streichen / ölen": "Peinture / huilage du bois",
  "Gartenräumung / Entrümpelung": "Débarras de jardin",
  "Tropfbewässerung verlegen": "Pose d’un arrosage goutte à goutte",
  "Bewässerungsanlage installieren": "Installation d’un arrosage automatique",
  "Regentonne / Zisterne anschließen": "Raccordement d’un récupérateur d’eau / d’une citerne",
  "Außenwasser winterfest machen": "Mise hors gel de l’eau extérieure",
  "Betonsteinpflaster 20×10×8 cm": "Pavés en béton 20×10×8 cm",
  "Mutterboden liefern": "Livraison de terre végétale",
  "Rindenmulch liefern und verteilen": "Livraison et épandage d’écorces",
  "Kies 16/32": "Gravier 16/32",
  "Splitt 2/5": "Gravillon 2/5",
  "Schotter 0/32": "Grave 0/32",
  "Sand 0/2": "Sable 0/2",
  Fertigbeton: "Béton prêt à l’emploi",
  Unkrautvlies: "Géotextile anti-mauvaises herbes",
  "Pflanzerde 50 l": "Terreau 50 l",
  Anfahrt: "Déplacement",
  "Fahrtkosten je km": "Frais de déplacement par km",
  "Hubsteiger / Arbeitsbühne": "Nacelle élévatrice",
  "Motorsense / Freischneider": "Débroussailleuse",
  "Grünschnitt-Entsorgung": "Évacuation des déchets verts",
  "Container 7 m³ Grünschnitt": "Benne 7 m³ déchets verts",
  "Container 5 m³ Bauschutt": "Benne 5 m³ gravats",
  "Erdaushub entsorgen": "Évacuation des terres d’excavation",
  "Wurzeln / Stubben entsorgen": "Évacuation de racines / souches",
  "Beratung / Aufmaß vor Ort": "Conseil / métré sur place",
  Gartenplanung: "Conception de jardin",
  "Montage Gartenhaus / Gartenmöbel": "Montage d’abri / de mobilier de jardin",
  Kleinmengenzuschlag: "Supplément petites quantités",

  "Facharbeiter (Arbeitsstunde)": "Ouvrier qualifié (heure de travail)",
  "Helfer (Arbeitsstunde)": "Manœuvre (heure de travail)",
  "Meister / Bauleitung": "Contremaître / direction des travaux",
  "Abbruch Innenwand (nicht tragend)": "Démolition de cloison intérieure (non porteuse)",
  "Fliesen abschlagen": "Dépose de carrelage",
  "Bodenbelag entfernen": "Dépose de revêtement de sol",
  Entkernung: "Curage intérieur",
  "Mauerwerk erstellen": "Exécution de maçonnerie",
  "Betonarbeiten Fundament": "Bétonnage de fondations",
  "Bodenplatte betonieren": "Bétonnage d’une dalle de sol",
  "Mauerdurchbruch herstellen": "Percement d’une ouverture dans un mur",
  "Ständerwand Trockenbau": "Cloison en plaques de plâtre",
  Vorsatzschale: "Contre-cloison",
  "Abgehängte Decke": "Faux plafond",
  "Spachtelarbeiten Q2": "Travaux d’enduit Q2",
  "Spachtelarbeiten Q3": "Travaux d’enduit Q3",
  "Bodenfliesen verlegen": "Pose de carrelage au sol",
  "Wandfliesen verlegen": "Pose de carrelage mural",
  "Abdichtung Nassbereich": "Étanchéité de pièce d’eau",
  "Silikonfuge erneuern": "Réfection de joint en silicone",
  "Wände streichen": "Peinture des murs",
  "Decke streichen": "Peinture du plafond",
  "Raufaser tapezieren": "Pose de papier ingrain",
  "Abklebe- und Schutzarbeiten": "Travaux de masquage et de protection",
  "Laminat verlegen": "Pose de sol stratifié",
  "Vinylboden verlegen": "Pose de sol en vinyle",
  "Estrich verlegen": "Exécution de chape",
  "Sockelleisten montieren": "Pose de plinthes",
  "Zementestrich schwimmend": "Chape flottante en ciment",
  "Fließestrich Anhydrit": "Chape fluide en anhydrite",
  Heizestrich: "Chape sur chauffage au sol",
  Verbundestrich: "Chape adhérente",
  "Wärmedämmung unter Estrich": "Isolation thermique sous chape",
  Trittschalldämmung: "Isolation contre les bruits de pas",
  "Estrich schleifen": "Ponçage de chape",
  "CM-Feuchtigkeitsmessung": "Mesure d’humidité à la bombe à carbure",
  "Zuschlag Kleinfläche": "Supplément petite surface",
  "WDVS Fassadendämmung": "Isolation thermique extérieure de façade",
  "Fassade streichen": "Peinture de façade",
  "Gerüst stellen": "Mise en place d’échafaudage",
  "Gerüst Standzeitverlängerung": "Prolongation de location d’échafaudage",
  "Gipskartonplatte 12,5 mm": "Plaque de plâtre 12,5 mm",
  "Fliesenkleber 25 kg": "Colle à carrelage 25 kg",
  "Zementestrich 40 kg": "Mortier de chape 40 kg",
  "Dispersionsfarbe 12,5 l": "Peinture dispersion 12,5 l",
  Kleinmaterial: "Petites fournitures",
  "Transporter / Pritsche": "Fourgon / camionnette à plateau",
  "Container 7 m³ Baumischabfall": "Benne 7 m³ déchets de chantier mélangés",
  Bauendreinigung: "Nettoyage de fin de chantier",

  "Unterhaltsreinigung Büro": "Nettoyage d’entretien de bureaux",
  "Unterhaltsreinigung (Stunde)": "Nettoyage d’entretien (heure)",
  Sanitärreinigung: "Nettoyage des sanitaires",
  Küchenreinigung: "Nettoyage de cuisine",
  "Monatspauschale Unterhaltsreinigung": "Forfait mensuel nettoyage d’entretien",
  "Grundreinigung Hartboden": "Nettoyage de fond de sols durs",
  Teppichreinigung: "Nettoyage de moquette",
  "Grundreinigung Wohnung": "Nettoyage de fond d’appartement",
  Fensterreinigung: "Nettoyage de fenêtres",
  "Glasfassade reinigen": "Nettoyage de façade vitrée",
  "Wintergarten reinigen": "Nettoyage de véranda",
  Treppenhausreinigung: "Nettoyage de cage d’escalier",
  "Treppenhaus Monatspauschale": "Forfait mensuel cage d’escalier",
  Baugrobreinigung: "Nettoyage grossier de chantier",
  Desinfektionsreinigung: "Nettoyage désinfectant",
  Graffitientfernung: "Élimination de graffitis",
  Hausmeisterdienst: "Service de conciergerie",
  "Außenanlagen kehren": "Balayage des extérieurs",
  Mülltonnenservice: "Sortie des poubelles",
  Reinigungsmittel: "Produits de nettoyage",
  "Hygienepapier und Seife": "Papier hygiénique et savon",
  "Zuschlag Wochenende / Feiertag": "Supplément week-end / jour férié",

  Arbeitsstunde: "Heure de travail",
  Meisterstunde: "Heure de maître artisan",
  Helferstunde: "Heure d’auxiliaire",
  "Montage pauschal": "Montage au forfait",
  Entsorgung: "Évacuation des déchets",
  Notdienstzuschlag: "Supplément service d’urgence",
};

/**
 * Keyed by the description text alone, not by service, so rows with the same German wording share
 * one French text. "zweimal deckend weiß" serves both walls and ceilings, and "je Stunde" serves
 * hourly rows in BAU and ALLGEMEIN, so a translation has to suit each row that uses it. When one
 * of several such rows is reworded, add the new key and keep the old one for the rest. The
 * compiler checks keys, not what the French says: if "bis 12 cm Dicke, Schutt bereitstellen"
 * became 15 cm, it would demand the new key, but the "12 cm" in the translation must be changed by
 * hand.
 */
export const DESCS: Readonly<Record<Service[1], string>> = {
  "je Mitarbeiter": "par collaborateur",
  "je Stunde": "par heure",
  "eine Seite und Krone, Schnittgut aufnehmen":
    "un côté et le dessus, ramassage des déchets de taille",
  "beide Seiten und Krone, Schnittgut aufnehmen":
    "les deux côtés et le dessus, ramassage des déchets de taille",
  "auslichten und in Form schneiden, Schnittgut zusammentragen":
    "éclaircissage et mise en forme, mise en tas des branches",
  "Erhaltungsschnitt, Baum bis 5 m Höhe": "taille d’entretien, arbre jusqu’à 5 m de hauteur",
  "Triebe einkürzen, Totholz entfernen, Schnittgut aufnehmen":
    "raccourcir les pousses, enlever le bois mort, ramassage des déchets de taille",
  "bodennah zurückschneiden und Beet abräumen": "coupe au ras du sol et nettoyage du massif",
  "von Rasen, Beeten und Wegen": "sur le gazon, les massifs et les allées",
  "mit der Wurzel, auf Wegen und in Beeten": "avec les racines, dans les allées et les massifs",
  "jäten, Boden lockern und Kanten nachziehen":
    "désherber, ameublir la terre et reprendre les bords",
  "Beete und Kübel durchdringend wässern": "arrosage en profondeur des massifs et des bacs",
  "Rasen mähen, Beete jäten und Wege sauber halten":
    "tonte, désherbage des massifs et entretien des allées",
  "Schnittgut aufnehmen, Ränder nachschneiden": "ramassage de l’herbe coupée, finition des bords",
  "kreuzweise, Moos und Rasenfilz aufnehmen":
    "en passes croisées, ramassage de la mousse et du feutre",
  "Boden belüften und Löcher mit Sand füllen":
    "carottage du sol et remplissage des trous avec du sable",
  "Langzeitdünger gleichmäßig ausbringen": "épandage régulier d’un engrais longue durée",
  "lückige Stellen aufrauen, säen und anwalzen": "griffer, semer et rouler les zones dégarnies",
  "Boden lockern, planieren, säen und walzen, ohne Saatgut":
    "ameublir, niveler, semer et rouler, sans les semences",
  "entlang von Beeten und Wegen": "le long des massifs et des allées",
  "Boden vorbereiten, verlegen, anwalzen und wässern":
    "préparation du sol, pose, roulage et arrosage",
  "Spiel- und Gebrauchsrasen, frisch geschält": "gazon d’agrément et de jeu, fraîchement récolté",
  "Spiel- und Gebrauchsrasen, 1 kg für rund 40 m²":
    "gazon d’agrément et de jeu, 1 kg pour environ 40 m²",
  "bündig in Beton, ohne Steine": "à fleur du sol dans le béton, sans les pierres",
  "frei stehender Baum, in transportable Stücke zerlegt":
    "arbre isolé, débité en tronçons transportables",
  "Baum stückweise abtragen, Kletterer und Bodenmann":
    "démontage par tronçons, un grimpeur et un homme au sol",
  "Totholz entfernen und Krone auslichten": "enlever le bois mort et éclaircir la couronne",
  "bis 40 cm Durchmesser, 20 cm tief": "jusqu’à 40 cm de diamètre, 20 cm de profondeur",
  "Häcksler mit Bedienung, Hackgut bleibt vor Ort":
    "broyeur avec opérateur, le broyat reste sur place",
  "im Splittbett verlegen, abrütteln und verfugen, ohne Material":
    "pose sur lit de gravillon, compactage et jointoiement, hors fournitures",
  "Steine aufnehmen und seitlich lagern": "dépose des pavés et stockage sur place",
  "30 cm stark, lagenweise verdichtet, ohne Schotter":
    "épaisseur 30 cm, compactage par couches, sans la grave",
  "in Beton mit Rückenstütze, ohne Steine": "sur béton avec épaulement, sans les bordures",
  "im Splittbett mit Zuschnitt, ohne Platten":
    "sur lit de gravillon avec découpes, sans les dalles",
  "Unterkonstruktion und Dielen montieren, ohne Material":
    "montage de la structure et des lames, hors fournitures",
  "verlegen, mit Erde füllen und ansäen, ohne Material":
    "pose, remplissage de terre et semis, hors fournitures",
  "auskoffern, Vlies und Kies einbauen, ohne Material":
    "décaissement, pose du géotextile et du gravier, hors fournitures",
  "in Beton, auf Höhe und Flucht, ohne Palisaden":
    "dans le béton, réglage en hauteur et en alignement, sans les palissades",
  "bis 80 cm Höhe auf Betonfundament, ohne Material":
    "jusqu’à 80 cm de hauteur sur fondation en béton, hors fournitures",
  "Steine von Hand setzen und hinterfüllen, ohne Material":
    "pose des pierres à la main et remblayage, hors fournitures",
  "aufbauen, auskleiden und schichtweise füllen, ohne Material":
    "montage, pose du revêtement intérieur et remplissage par couches, hors fournitures",
  "Streifenfundament bis 10 m² Grundfläche, ohne Beton":
    "semelle filante jusqu’à 10 m² de surface, sans le béton",
  "in Beton setzen und anschließen, ohne Rinne":
    "pose dans le béton et raccordement, sans le caniveau",
  "Fugen auskratzen und neuen Fugensand einkehren":
    "gratter les joints et les remplir de sable neuf",
  "Zaunfelder ausrichten und an den Pfosten befestigen":
    "alignement des panneaux et fixation aux poteaux",
  "verzinkt und beschichtet, mit Pfosten und Haltern":
    "galvanisée et laquée, avec poteaux et fixations",
  "Loch ausheben und Pfosten einbetonieren, ohne Pfosten":
    "creusage et scellement au béton, sans les poteaux",
  "Elemente bis 1,80 m Höhe, ohne Material": "panneaux jusqu’à 1,80 m de hauteur, hors fournitures",
  "bis 1,50 m Höhe spannen und befestigen, ohne Material":
    "tension et fixation jusqu’à 1,50 m de hauteur, hors fournitures",
  "einflügelig, Pfosten einbetonieren und Tor einstellen, ohne Tor":
    "un vantail, scellement des poteaux et réglage, sans le portail",
  "Zaun, Pfosten und Fundamente entfernen": "enlever la clôture, les poteaux et les fondations",
  "Fläche vorbereiten, pflanzen und angießen": "préparation de la surface, plantation et arrosage",
  "Hainbuche, Liguster oder Thuja, mit Ballen": "charme, troène ou thuya, en motte",
  "Pflanzgraben ausheben, setzen und einschlämmen, ohne Pflanzen":
    "creuser la tranchée, planter et arroser abondamment, sans les plantes",
  "Pflanzgrube ausheben, Baum setzen und anbinden, ohne Baum":
    "creuser la fosse, planter et tuteurer, sans l’arbre",
  "auslegen, setzen und angießen, ohne Pflanzen":
    "disposition, plantation et arrosage, sans les plantes",
  "im Topf, rund 8 Stück je m²": "en pot, environ 8 pièces par m²",
  "lose, torfreduziert": "en vrac, à teneur réduite en tourbe",
  "bis 2,5 t, Kraftstoff inklusive": "jusqu’à 2,5 t, carburant compris",
  "bis 2,5 t, Kraftstoff nach Verbrauch": "jusqu’à 2,5 t, carburant selon consommation",
  "bis 5 t, Kraftstoff inklusive": "jusqu’à 5 t, carburant compris",
  "mit Tieflader, bis 25 km": "avec remorque surbaissée, jusqu’à 25 km",
  "leichter bis mittelschwerer Boden, seitlich lagern": "sol léger à moyen, dépôt sur place",
  "an Leitungen und engen Stellen, bis 1,25 m Tiefe":
    "près des conduites et aux endroits étroits, jusqu’à 1,25 m de profondeur",
  "auf Höhe abziehen und abrütteln": "mise à niveau et compactage à la plaque vibrante",
  "Boden ausheben, Schotter einbauen und verdichten, ohne Material":
    "excavation, mise en place et compactage de la grave, hors fournitures",
  "20 cm auftragen und fein planieren, ohne Boden":
    "couche de 20 cm et nivellement fin, sans la terre",
  "roden und Loch verfüllen": "arrachage et remblayage du trou",
  "bis 150 kg, Gerät ohne Bedienung": "jusqu’à 150 kg, machine sans opérateur",
  "bis 12 t, Kraftstoff inklusive": "jusqu’à 12 t, carburant compris",
  "Gehweg und Zugang räumen und streuen, Streugut inklusive":
    "déneigement et épandage sur le trottoir et l’accès, produits compris",
  "je Räumung, Schnee seitlich lagern": "par passage, neige déposée sur le côté",
  "je Streugang, Streugut inklusive": "par passage, produits d’épandage compris",
  "Höfe und Parkplätze, Fahrer inklusive": "cours et parkings, conducteur compris",
  "eine LKW-Ladung, Laden inklusive": "un chargement de camion, chargement compris",
  "Auftausalz für Treppen und steile Wege": "fondant pour escaliers et chemins en pente",
  "Körnung 2/5, ohne Salz": "granulométrie 2/5, sans sel",
  "November bis März, räumen und streuen bis 100 m²":
    "de novembre à mars, déneigement et épandage jusqu’à 100 m²",
  "Wetterbeobachtung und Rufbereitschaft": "surveillance de la météo et disponibilité sur appel",
  "mit Flächenreiniger, Wasser vom Hausanschluss":
    "avec nettoyeur de surfaces, eau fournie sur place",
  "reinigen, trocknen lassen und imprägnieren": "nettoyage, séchage et imprégnation",
  "Rinne ausräumen und Fallrohr spülen": "vidage de la gouttière et rinçage de la descente",
  "Kehricht aufnehmen und mitnehmen": "ramassage et évacuation des balayures",
  "anschleifen und zweimal behandeln": "ponçage léger et deux couches",
  "räumen, sortieren und verladen": "débarras, tri et chargement",
  "Tropfrohr verlegen und anschließen, ohne Material":
    "pose et raccordement du tuyau, hors fournitures",
  "Regner, Ventile und Steuerung bis 200 m² Fläche, ohne Material":
    "arroseurs, vannes et programmateur jusqu’à 200 m², hors fournitures",
  "an das Fallrohr anschließen, mit Überlauf": "raccordement à la descente, avec trop-plein",
  "Leitungen absperren, entleeren und ausblasen": "fermer, vidanger et purger les conduites",
  "grau, befahrbar": "gris, carrossables",
  "gesiebt, frei Baustelle": "criblée, rendu chantier",
  "7 cm stark": "épaisseur 7 cm",
  "lose, frei Baustelle": "en vrac, rendu chantier",
  "C20/25, erdfeucht oder plastisch, frei Baustelle":
    "C20/25, consistance terre humide ou plastique, rendu chantier",
  "150 g/m², wasserdurchlässig": "150 g/m², perméable à l’eau",
  "für Beete und Kübel": "pour massifs et bacs",
  "Hin- und Rückfahrt": "aller et retour",
  "ab Firmensitz, Hin- und Rückweg": "depuis le siège de l’entreprise, aller et retour",
  "bis 18 m Arbeitshöhe, ohne Bediener": "jusqu’à 18 m de hauteur de travail, sans opérateur",
  "mit Bediener, Kraftstoff inklusive": "avec opérateur, carburant compris",
  "laden, abfahren und Annahmegebühr": "chargement, transport et taxe de décharge",
  "stellen, abholen und entsorgen": "mise en place, enlèvement et élimination",
  "unbelasteter Boden, laden, abfahren und Deponiegebühr":
    "terre non polluée, chargement, transport et taxe de décharge",
  "Wünsche besprechen und Maße aufnehmen": "discussion du projet et prise des mesures",
  "Entwurf im Maßstab 1:100 mit Pflanzliste": "projet à l’échelle 1:100 avec liste des plantes",
  "nach Anleitung des Herstellers, ohne Fundament":
    "selon la notice du fabricant, sans la fondation",
  "für kleine Aufträge": "pour les petites commandes",

  "bis 12 cm Dicke, Schutt bereitstellen":
    "jusqu’à 12 cm d’épaisseur, gravats entreposés sur place",
  "mit Kleberresten, Schutt bereitstellen":
    "avec les restes de colle, gravats entreposés sur place",
  "Teppich, PVC oder Laminat aufnehmen": "moquette, PVC ou stratifié",
  "Einbauten, Beläge und Verkleidungen ausbauen":
    "dépose des aménagements, revêtements et habillages",
  "bis 24 cm Dicke, ohne Steine und Mörtel":
    "jusqu’à 24 cm d’épaisseur, sans les briques ni le mortier",
  "schalen, bewehren und betonieren, ohne Material":
    "coffrage, ferraillage et bétonnage, hors fournitures",
  "20 cm stark, mit Schalung und Bewehrung, ohne Material":
    "épaisseur 20 cm, avec coffrage et ferraillage, hors fournitures",
  "Türöffnung schneiden und Sturz einbauen, Statik gesondert":
    "ouverture de porte avec pose du linteau, étude statique en sus",
  "beidseitig einfach beplankt und gedämmt, ohne Material":
    "une plaque de chaque côté et isolation, hors fournitures",
  "einfach beplankt und gedämmt, ohne Material": "une plaque et isolation, hors fournitures",
  "Metallprofile mit Gipskarton, ohne Material":
    "profilés métalliques et plaques de plâtre, hors fournitures",
  "Fugen und Schrauben spachteln, für Raufaser und Fliesen":
    "joints et vis enduits, pour papier ingrain et carrelage",
  "ganze Fläche abziehen und schleifen, für feine Anstriche":
    "toute la surface enduite et poncée, pour peintures fines",
  "im Dünnbett verlegen und verfugen, ohne Material":
    "pose collée et jointoiement, hors fournitures",
  "zwei Schichten mit Dichtband und Manschetten, ohne Material":
    "deux couches avec bandes et manchettes, hors fournitures",
  "alte Fuge ausschneiden, reinigen und neu abdichten":
    "enlever l’ancien joint, nettoyer et refaire l’étanchéité",
  "zweimal deckend weiß": "deux couches couvrantes, blanc",
  "Untergrund vorbereiten und kleben, ohne Anstrich":
    "préparation du support et collage, sans la peinture",
  "Böden, Fenster und Möbel abdecken": "protection des sols, des fenêtres et des meubles",
  "schwimmend mit Zuschnitt, ohne Material": "pose flottante avec découpes, hors fournitures",
  "bis 50 mm Dicke, von Hand abziehen und glätten, ohne Material":
    "jusqu’à 50 mm d’épaisseur, tirée et lissée à la main, hors fournitures",
  "auf Gehrung schneiden und befestigen, ohne Leisten":
    "coupe d’onglet et fixation, sans les plinthes",
  "60 mm auf Dämmschicht, ohne Material": "60 mm sur couche isolante, hors fournitures",
  "50 mm, pumpen und nivellieren, ohne Material":
    "50 mm, pompage et mise à niveau, hors fournitures",
  "65 mm über Fußbodenheizung, ohne Material": "65 mm sur chauffage au sol, hors fournitures",
  "40 mm auf Haftbrücke, ohne Material": "40 mm sur pont d’adhérence, hors fournitures",
  "Platten dicht gestoßen verlegen, ohne Material":
    "pose des panneaux à joints serrés, hors fournitures",
  "mit Randstreifen und Folie, ohne Material": "avec bandes de rive et film, hors fournitures",
  "Oberfläche anschleifen und absaugen": "ponçage de la surface et aspiration",
  "je Messstelle, mit Protokoll": "par point de mesure, avec procès-verbal",
  "für Flächen unter 30 m²": "pour les surfaces de moins de 30 m²",
  "Platten kleben und dübeln, armieren und verputzen, ohne Material":
    "collage et chevillage des panneaux, armature et crépi, hors fournitures",
  "reinigen, grundieren und zweimal streichen":
    "nettoyage, couche de fond et deux couches de peinture",
  "Auf- und Abbau mit vier Wochen Standzeit":
    "montage et démontage, quatre semaines de location comprises",
  "je weitere Woche": "par semaine supplémentaire",
  "Bauplatte für Wand und Decke": "plaque standard pour murs et plafonds",
  "flexibel, für innen und außen": "flexible, pour l’intérieur et l’extérieur",
  "Trockenmörtel, für 1 m² bei 20 mm Dicke": "mortier sec, pour 1 m² en 20 mm d’épaisseur",
  "weiß, für rund 75 m² je Anstrich": "blanche, pour environ 75 m² par couche",
  "Schrauben, Dübel, Klebeband und Ähnliches": "vis, chevilles, ruban adhésif et similaires",
  "bis 3,5 t, ohne Fahrer": "jusqu’à 3,5 t, sans chauffeur",
  "Böden, Fenster, Türen und Sanitär bezugsfertig reinigen":
    "sols, fenêtres, portes et sanitaires, prêts à l’emménagement",

  "je Reinigung: Böden, Schreibtische und Papierkörbe":
    "par passage : sols, bureaux et corbeilles à papier",
  "je Reinigung: WC, Waschbecken, Armaturen und Böden":
    "par passage : WC, lavabos, robinetterie et sols",
  "Teeküche: Arbeitsflächen, Spüle und Geräte außen":
    "coin cuisine : plans de travail, évier et extérieur des appareils",
  "Büro bis 150 m², zweimal je Woche": "bureaux jusqu’à 150 m², deux fois par semaine",
  "alte Pflegeschicht entfernen und neu beschichten":
    "décapage de l’ancienne couche de protection et nouvelle application",
  "Sprühextraktion, Flecken vorbehandeln": "injection-extraction, prétraitement des taches",
  "alle Räume mit Küche und Bad": "toutes les pièces, cuisine et salle de bains comprises",
  "Glas beidseitig, Rahmen und Falz": "vitres des deux côtés, cadres et feuillures",
  "von außen, ohne Hubsteiger": "par l’extérieur, sans la nacelle",
  "Glas innen und außen, Dach und Profile": "vitres intérieures et extérieures, toit et profilés",
  "drei Etagen: Stufen, Podeste, Geländer und Eingang":
    "trois étages : marches, paliers, rampe et entrée",
  "drei Etagen, wöchentliche Reinigung": "trois étages, nettoyage hebdomadaire",
  "Baureste und Verpackungen entfernen, besenrein": "enlèvement des restes et emballages, balayage",
  "Griffe, Schalter und Kontaktflächen wischdesinfizieren":
    "désinfection des poignées, interrupteurs et surfaces de contact",
  "mit Probefläche, Untergrund wird geschont": "avec surface d’essai, sans abîmer le support",
  "Kontrollgang und kleine Reparaturen": "tournée de contrôle et petites réparations",
  "Wege, Hof und Stellplätze": "allées, cour et places de stationnement",
  "Tonnen zur Leerung bereitstellen und zurückstellen":
    "sortie des conteneurs pour la collecte et rentrée",
  "Reiniger, Tücher und Müllbeutel": "produits, chiffons et sacs-poubelle",
  "Toilettenpapier, Papierhandtücher und Handseife": "papier toilette, essuie-mains et savon",
  "je Arbeitsstunde": "par heure de travail",

  "aufbauen, ausrichten und befestigen": "montage, alignement et fixation",
  "Altteile und Verpackungen fachgerecht entsorgen":
    "élimination conforme des anciennes pièces et des emballages",
  "außerhalb der Geschäftszeiten": "en dehors des heures d’ouverture",
};
