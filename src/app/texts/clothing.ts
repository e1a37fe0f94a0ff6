// Work clothing and protective equipment.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Supplies the Albanian and French wording for work clothing, from a person's yearly allocation
 * through request, approval, order and handover to the article names themselves. The German text
 * is the key, followed by Albanian and then French. The same stages recur as button labels, status
 * messages and field names, so a term changed in one place should be changed across the group.
 * Keys here use the spelling with ss, as in Grösse and ausserhalb; writing ß would make a
 * different key that no longer matches.
 */
export default {
  "Jahreszuteilung pro Person, Anträge, Bestellschein und Ausgabe.": [
    "Ndarja vjetore për person, kërkesat, fletëporosia dhe dhënia.",
    "Dotation annuelle par personne, demandes, bon de commande et remise.",
  ],
  "Neuer Antrag": ["Kërkesë e re", "Nouvelle demande"],
  "Übersicht pro Person": ["Pasqyra për person", "Aperçu par personne"],
  "Artikel & Zuteilung": ["Artikujt & ndarja", "Articles & dotation"],

  // Requests
  "Name, Nummer, Artikel …": ["Emri, numri, artikulli …", "Nom, numéro, article …"],
  "Keine Anträge": ["Nuk ka kërkesa", "Aucune demande"],
  "Ein Antrag enthält Artikel, Menge und Grösse pro Person. Das Sekretariat genehmigt, bestellt und erfasst die Ausgabe.":
    [
      "Një kërkesë përmban artikujt, sasinë dhe madhësinë për person. Sekretaria miraton, porosit dhe regjistron dhënien.",
      "Une demande contient les articles, la quantité et la taille par personne. Le secrétariat approuve, commande et saisit la remise.",
    ],
  "Antrag für Kleidung und Ausrüstung": [
    "Kërkesë për veshje dhe pajisje",
    "Demande de vêtements et d’équipement",
  ],
  "Antrag {n}": ["Kërkesa {n}", "Demande {n}"],
  Antragsdatum: ["Data e kërkesës", "Date de la demande"],
  Artikel: ["Artikulli", "Article"],
  "Rest {n} von {p}": ["Mbeten {n} nga {p}", "Reste {n} sur {p}"],
  festzulegen: ["për t'u caktuar", "à définir"],
  "{n}: Menge": ["{n}: sasia", "{n} : quantité"],
  "{n}: weniger": ["{n}: më pak", "{n} : moins"],
  "{n}: mehr": ["{n}: më shumë", "{n} : plus"],
  "{n}: Grösse": ["{n}: madhësia", "{n} : taille"],
  "Ersatz ausserhalb der Zuteilung": ["Zëvendësim jashtë ndarjes", "Remplacement hors dotation"],
  "für beschädigte oder unbrauchbar gewordene Ausrüstung": [
    "për pajisje të dëmtuara ose të papërdorshme",
    "pour un équipement endommagé ou devenu inutilisable",
  ],
  Grund: ["Arsyeja", "Motif"],
  "z. B. Schuhe auf der Baustelle beschädigt": [
    "p.sh. këpucët u dëmtuan në kantier",
    "p. ex. chaussures endommagées sur le chantier",
  ],
  Kommentar: ["Komenti", "Commentaire"],
  "Bitte die Person wählen.": ["Ju lutem zgjidhni personin.", "Veuillez choisir la personne."],
  "Bitte mindestens einen Artikel mit Menge angeben.": [
    "Ju lutem shënoni të paktën një artikull me sasi.",
    "Veuillez indiquer au moins un article avec sa quantité.",
  ],
  "Bitte den Grund für den Ersatz angeben.": [
    "Ju lutem shënoni arsyen e zëvendësimit.",
    "Veuillez indiquer le motif du remplacement.",
  ],
  "Antrag senden": ["Dërgo kërkesën", "Envoyer la demande"],
  "Antrag {n} gesendet.": ["Kërkesa {n} u dërgua.", "Demande {n} envoyée."],
  "Antrag gespeichert.": ["Kërkesa u ruajt.", "Demande enregistrée."],
  "Über diesen Antrag wurde inzwischen entschieden.": [
    "Për këtë kërkesë është vendosur ndërkohë.",
    "Une décision a été prise entre-temps sur cette demande.",
  ],

  // What becomes of them
  Bestelldatum: ["Data e porosisë", "Date de commande"],
  "Bestelldatum beim Lieferanten": [
    "Data e porosisë te furnitori",
    "Date de commande chez le fournisseur",
  ],
  Grösse: ["Madhësia", "Taille"],
  "Rest der Zuteilung": ["Mbetja e ndarjes", "Reste de la dotation"],
  ausserhalb: ["jashtë", "hors dotation"],
  "Jetzt ausgeben": ["Jep tani", "Remettre maintenant"],
  Ausgabedatum: ["Data e dhënies", "Date de remise"],
  "Bestellschein (PDF)": ["Fletëporosia (PDF)", "Bon de commande (PDF)"],
  Genehmigen: ["Mirato", "Approuver"],
  "Als bestellt markieren": ["Shëno si të porositur", "Marquer comme commandée"],
  "Ausgabe erfassen": ["Regjistro dhënien", "Saisir la remise"],
  "Antrag abgelehnt.": ["Kërkesa u refuzua.", "Demande refusée."],
  "Antrag genehmigt.": ["Kërkesa u miratua.", "Demande approuvée."],
  "Bestellung erfasst.": ["Porosia u regjistrua.", "Commande saisie."],
  "Alles ausgegeben.": ["Gjithçka u dha.", "Tout a été remis."],
  "Teilausgabe erfasst – der Rest bleibt offen.": [
    "Dhënia e pjesshme u regjistrua – pjesa tjetër mbetet e hapur.",
    "Remise partielle saisie – le reste demeure ouvert.",
  ],
  "Bitte eine ausgegebene Menge eintragen.": [
    "Ju lutem shënoni një sasi të dhënë.",
    "Veuillez saisir une quantité remise.",
  ],
  "Ausgabe erfasst": ["Dhënia u regjistrua", "Remise saisie"],
  Geändert: ["Ndryshuar", "Modifiée"],

  // People
  "Ausgegeben / Jahreszuteilung, +laufende Anträge. Ersatz ausserhalb der Zuteilung zählt nicht.": [
    "Dhënë / ndarja vjetore, +kërkesat në vazhdim. Zëvendësimi jashtë ndarjes nuk llogaritet.",
    "Remis / dotation annuelle, +demandes en cours. Le remplacement hors dotation ne compte pas.",
  ],
  "Zuteilung {p} · ausgegeben {o} · laufend {r} · Rest {x}": [
    "Ndarja {p} · dhënë {o} · në vazhdim {r} · mbeten {x}",
    "Dotation {p} · remis {o} · en cours {r} · reste {x}",
  ],
  "Zuteilung {y}": ["Ndarja {y}", "Dotation {y}"],
  Ausgabeverlauf: ["Historiku i dhënieve", "Historique des remises"],
  "Noch keine Anträge.": ["Ende asnjë kërkesë.", "Aucune demande pour l’instant."],
  "Ausserhalb der Zuteilung": ["Jashtë ndarjes", "Hors dotation"],

  // Items
  "Artikel und Jahreszuteilung pro Person": [
    "Artikujt dhe ndarja vjetore për person",
    "Articles et dotation annuelle par personne",
  ],
  Jahresmenge: ["Sasia vjetore", "Quantité annuelle"],
  "Neuer Artikel": ["Artikull i ri", "Nouvel article"],
  "Kleidergrösse XS–XXXL": ["Madhësia e veshjes XS–XXXL", "Taille de vêtement XS–XXXL"],
  "Schuhgrösse 36–49": ["Numri i këpucëve 36–49", "Pointure 36–49"],
  "Je nach Modell oder «Standard»": [
    "Sipas modelit ose «standard»",
    "Selon le modèle ou « standard »",
  ],
  "Ausgabeperioden pro Jahr": ["Periudhat e dhënies në vit", "Périodes de remise par an"],
  "Eine (ganzes Jahr)": ["Një (gjithë viti)", "Une (toute l’année)"],
  "Zwei (Januar–Juni, Juli–Dezember)": [
    "Dy (janar–qershor, korrik–dhjetor)",
    "Deux (janvier–juin, juillet–décembre)",
  ],
  "Jahresmenge leer = festzulegen (ohne feste Zuteilung, jeder Antrag wird einzeln genehmigt). Bei zwei Perioden ist in der ersten Jahreshälfte die Hälfte der Jahresmenge vorgesehen.":
    [
      "Sasia vjetore bosh = për t'u caktuar (pa ndarje të caktuar, çdo kërkesë miratohet veç). Me dy periudha, në gjysmën e parë të vitit parashihet gjysma e sasisë vjetore.",
      "Quantité annuelle vide = à définir (sans dotation fixe, chaque demande est approuvée individuellement). Avec deux périodes, la moitié de la quantité annuelle est prévue pour le premier semestre.",
    ],
  "Der Artikel wird in Anträgen verwendet und wurde deaktiviert.": [
    "Artikulli përdoret në kërkesa dhe u çaktivizua.",
    "L’article est utilisé dans des demandes et a été désactivé.",
  ],

  // What firms call their clothes
  Arbeitsschuhe: ["Këpucë pune", "Chaussures de travail"],
  Arbeitsschuh: ["Këpucë pune", "Chaussure de travail"],
  Sicherheitsschuh: ["Këpucë sigurie", "Chaussure de sécurité"],
  Schuhe: ["Këpucë", "Chaussures"],
  Arbeitshose: ["Pantallona pune", "Pantalon de travail"],
  Hose: ["Pantallona", "Pantalon"],
  Hosen: ["Pantallona", "Pantalons"],
  Regenhose: ["Pantallona shiu", "Pantalon de pluie"],
  Arbeitsjacke: ["Xhaketë pune", "Veste de travail"],
  Jacken: ["Xhaketa", "Vestes"],
  Regenjacke: ["Xhaketë shiu", "Veste de pluie"],
  Winterjacke: ["Xhaketë dimri", "Veste d’hiver"],
  Softshelljacke: ["Xhaketë softshell", "Veste softshell"],
  Fleecejacke: ["Xhaketë fleece", "Veste polaire"],
  Arbeitskleidung: ["Veshje pune", "Vêtements de travail"],
  Weste: ["Jelek", "Gilet"],
  Pullover: ["Pulovër", "Pull"],
  Poloshirt: ["Bluzë polo", "Polo"],
  Poloshirts: ["Bluza polo", "Polos"],
  "T-Shirt": ["Bluzë T-shirt", "T-shirt"],
  Socken: ["Çorape", "Chaussettes"],
  Arbeitshandschuhe: ["Doreza pune", "Gants de travail"],
  Schutzbrille: ["Syze mbrojtëse", "Lunettes de protection"],
  Gehörschutz: ["Mbrojtëse për veshë", "Protection auditive"],
  Helm: ["Helmetë", "Casque"],
  Kappe: ["Kapelë", "Casquette"],
  Gummistiefel: ["Çizme gome", "Bottes en caoutchouc"],
  Knieschoner: ["Mbrojtëse për gjunjë", "Genouillères"],
  Staubmaske: ["Maskë pluhuri", "Masque antipoussière"],
} satisfies Texts;
