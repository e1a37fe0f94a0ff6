// Plan and budget by trade, the map of all sites, subcontractors.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Maps each German interface text for trade plans, budgets, the site map and subcontractors to a
 * pair: Albanian first, French second. Nothing in an entry names its language, so the order alone
 * carries it. The German wording is itself the key, so rewording it creates a different key.
 * Placeholders such as {g}, {v}, {s} and {n} stand unchanged in key and translations: with {n} as
 * 3, "{n} Baustellen" gives "3 kantiere" and "3 chantiers", while one site has its own singular
 * key. Some sentences quote a button or section label in their own language, so renaming that
 * label means changing them too.
 */
export default {
  "Budget nach Gewerk": ["Buxheti sipas zanatit", "Budget par corps de métier"],
  "aus den Angeboten, netto": ["nga ofertat, neto", "d’après les offres, hors TVA"],
  "Alle gezeigten Baustellen": ["Të gjitha kantieret e shfaqura", "Tous les chantiers affichés"],
  "Noch kein Plan. „Vorschlag aus Angebot“ legt je Gewerk einen Abschnitt mit Budget und Zeitraum an – danach passen Sie ihn an.":
    [
      "Ende pa plan. „Propozim nga oferta“ krijon për çdo zanat një pjesë me buxhet dhe periudhë – pastaj e përshtatni.",
      "Pas encore de plan. « Proposition tirée de l’offre » crée pour chaque corps de métier une étape avec budget et période ; vous l’adaptez ensuite.",
    ],
  "Noch kein Plan. Legen Sie die Gewerke mit Zeitraum an, oder verknüpfen Sie ein Angebot – dann wird das Budget je Gewerk aus den Positionen berechnet.":
    [
      "Ende pa plan. Shtoni zanatet me periudhë, ose lidhni një ofertë – atëherë buxheti për çdo zanat llogaritet nga pozicionet.",
      "Pas encore de plan. Ajoutez les corps de métier avec leur période ou liez une offre : le budget par corps de métier est alors calculé à partir des positions.",
    ],
  "Plan aus dem Angebot neu erstellen?": [
    "Të krijohet plani rishtas nga oferta?",
    "Recréer le plan à partir de l’offre ?",
  ],
  "Der bisherige Plan dieser Baustelle wird ersetzt.": [
    "Plani i deritanishëm i këtij kantieri zëvendësohet.",
    "Le plan actuel de ce chantier sera remplacé.",
  ],
  "Neu erstellen": ["Krijo rishtas", "Recréer"],
  "Im Angebot stehen keine Beträge. Der Plan bleibt, wie er ist.": [
    "Në ofertë nuk ka shuma. Plani mbetet siç është.",
    "L’offre ne contient aucun montant. Le plan reste tel quel.",
  ],
  "Ausgeführt von": ["Kryhet nga", "Exécuté par"],
  Budget: ["Buxheti", "Budget"],
  Rest: ["Mbetja", "Reste"],
  "Im Angebot, aber nicht im Plan: {g}": [
    "Në ofertë, por jo në plan: {g}",
    "Dans l’offre, mais pas dans le plan : {g}",
  ],
  "Budget aus den Positionen des Angebots (netto). Material und Maschinen zählen zum Gewerk der Arbeit davor. Kosten: Einträge unter „Material und Fremdkosten“ mit diesem Gewerk.":
    [
      "Buxheti nga pozicionet e ofertës (neto). Materiali dhe makineritë i takojnë zanatit të punës para tyre. Kostot: shënimet te „Materiali dhe kostot e jashtme“ me këtë zanat.",
      "Budget d’après les positions de l’offre (hors TVA). Le matériel et les machines comptent avec le corps de métier du travail qui précède. Coûts : entrées sous « Matériel et frais externes » avec ce corps de métier.",
    ],
  "Firma → Baustellen → Gewerke (Farbe) → wer sie ausführt. Klicken Sie auf einen Kasten zum Bearbeiten; mit gedrückter Maus verschieben.":
    [
      "Firma → kantieret → zanatet (ngjyra) → kush i kryen. Klikoni mbi një kuti për ta ndryshuar; zhvendoseni me mausin të shtypur.",
      "Entreprise → chantiers → corps de métier (couleur) → qui les exécute. Cliquez sur une case pour la modifier ; déplacez en maintenant le bouton de la souris.",
    ],
  "Die gespeicherte Datei öffnen und bearbeiten Sie in draw.io.": [
    "Skedarin e ruajtur e hapni dhe e ndryshoni në draw.io.",
    "Le fichier enregistré s’ouvre et se modifie dans draw.io.",
  ],
  "Für draw.io speichern": ["Ruaj për draw.io", "Enregistrer pour draw.io"],
  "Klicken Sie auf einen Balken, um ihn zu ändern. Den Plan einer Baustelle legen Sie in der Baustelle unter „Plan & Budget nach Gewerk“ an – mit einem Vorschlag aus dem Angebot.":
    [
      "Klikoni mbi një shirit për ta ndryshuar. Planin e një kantieri e krijoni te kantieri nën „Plani & buxheti sipas zanatit“ – me një propozim nga oferta.",
      "Cliquez sur une barre pour la modifier. Le plan d’un chantier se crée dans le chantier sous « Plan & budget par corps de métier », avec une proposition tirée de l’offre.",
    ],
  "ohne Plan": ["pa plan", "sans plan"],
  "Alle Baustellen auf einen Blick: wer wann was macht – die Farbe zeigt das Gewerk.": [
    "Të gjitha kantieret me një shikim: kush çfarë bën dhe kur – ngjyra tregon zanatin.",
    "Tous les chantiers d’un coup d’œil : qui fait quoi et quand ; la couleur indique le corps de métier.",
  ],
  "Keine Baustellen für diese Auswahl": [
    "Asnjë kantier për këtë zgjedhje",
    "Aucun chantier pour cette sélection",
  ],
  "Legen Sie eine Baustelle an oder zeigen Sie auch abgeschlossene Baustellen.": [
    "Shtoni një kantier ose shfaqni edhe kantieret e përfunduara.",
    "Créez un chantier ou affichez aussi les chantiers terminés.",
  ],
  "Zu den Baustellen": ["Te kantieret", "Vers les chantiers"],
  "3 Monate": ["3 muaj", "3 mois"],
  "6 Monate": ["6 muaj", "6 mois"],
  "12 Monate": ["12 muaj", "12 mois"],
  "{n} Baustelle": ["{n} kantier", "{n} chantier"],
  "{n} Baustellen": ["{n} kantiere", "{n} chantiers"],
  "Plan in der Baustelle anlegen": ["Krijo planin te kantieri", "Créer le plan dans le chantier"],
  "Gewerk bearbeiten": ["Ndrysho zanatin", "Modifier le corps de métier"],
  "Gewerk planen": ["Planifiko zanatin", "Planifier un corps de métier"],
  Von: ["Nga", "Du"],
  Bis: ["Deri", "Au"],
  "Neuer Subunternehmer …": ["Nënkontraktor i ri …", "Nouveau sous-traitant …"],
  "Budget netto": ["Buxheti neto", "Budget hors TVA"],
  "leer = aus dem Angebot ({v})": ["bosh = nga oferta ({v})", "vide = d’après l’offre ({v})"],
  "leer = kein Budget": ["bosh = pa buxhet", "vide = pas de budget"],
  "z. B. Material bestellt, Zugang über den Hof": [
    "p.sh. materiali i porositur, hyrja nga oborri",
    "p. ex. matériel commandé, accès par la cour",
  ],
  "Subunternehmer bearbeiten": ["Ndrysho nënkontraktorin", "Modifier le sous-traitant"],
  "Neuer Subunternehmer": ["Nënkontraktor i ri", "Nouveau sous-traitant"],
  "Bitte den Namen der Firma angeben.": [
    "Ju lutem jepni emrin e firmës.",
    "Veuillez indiquer le nom de l’entreprise.",
  ],
  "Subunternehmer löschen?": ["Të fshihet nënkontraktori?", "Supprimer le sous-traitant ?"],
  "Seine Einsätze in den Plänen werden der eigenen Firma zugeordnet.": [
    "Punët e tij në plane i kalojnë firmës sonë.",
    "Ses interventions dans les plans seront attribuées à votre entreprise.",
  ],
  "z. B. Elektro Brandhorst GmbH": ["p.sh. Elektro Brandhorst GmbH", "p. ex. Électricité Moulin"],
  "Eingeplant auf: {s}": ["I planifikuar në: {s}", "Prévu sur : {s}"],
  "Firmen, die für Sie einzelne Gewerke ausführen (z. B. Elektro, Fenster, Dach). Im Plan einer Baustelle wählen Sie, wer ein Gewerk ausführt – hier sehen Sie dann, wer wann wo arbeitet.":
    [
      "Firma që kryejnë për ju zanate të veçanta (p.sh. elektrika, dritaret, çatia). Në planin e një kantieri zgjidhni kush e kryen një zanat – këtu shihni pastaj kush punon kur dhe ku.",
      "Entreprises qui exécutent pour vous certains corps de métier (p. ex. électricité, fenêtres, toiture). Dans le plan d’un chantier, vous choisissez qui exécute un corps de métier ; vous voyez ici qui travaille où et quand.",
    ],
  "kein Einsatz geplant": ["asnjë punë e planifikuar", "aucune intervention prévue"],
} satisfies Texts;
