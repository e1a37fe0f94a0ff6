// The plan viewer and measuring.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Supplies the Albanian and French wording for the plan viewer: moving and zooming, setting the
 * scale, drawing lengths and surfaces, and the list of results. The German text is the key and the
 * pair holds Albanian first, French second. The hints follow the order of the work, since a plan
 * needs a scale, chosen, read or calibrated, before a measurement has a real length. Numbers come
 * in through the names in braces, which each translation repeats.
 */
export default {
  Messen: ["Mat", "Mesurer"],
  Verschieben: ["Zhvendos", "Déplacer"],
  Verkleinern: ["Zvogëlo", "Réduire"],
  Vergrößern: ["Zmadho", "Agrandir"],
  "Vorherige Seite": ["Faqja e mëparshme", "Page précédente"],
  "Nächste Seite": ["Faqja tjetër", "Page suivante"],
  "Seite {a} von {b}": ["Faqja {a} nga {b}", "Page {a} sur {b}"],
  "Plan konnte nicht geöffnet werden": ["Plani nuk u hap", "Le plan n’a pas pu être ouvert"],
  "Ziehen zum Verschieben · Strg + Mausrad zum Zoomen": [
    "Tërhiqni për ta zhvendosur · Ctrl + rrota e mausit për zmadhim",
    "Glisser pour déplacer · Ctrl + molette pour zoomer",
  ],
  "Punkte anklicken · Doppelklick oder Enter beendet · Esc bricht ab": [
    "Klikoni pikat · klikim i dyfishtë ose Enter e mbyll · Esc e ndërpret",
    "Cliquer les points · double-clic ou Entrée termine · Échap annule",
  ],
  "Ecken anklicken · Doppelklick, Enter oder Klick auf den ersten Punkt schließt die Fläche": [
    "Klikoni këndet · klikim i dyfishtë, Enter ose klikim te pika e parë e mbyll sipërfaqen",
    "Cliquer les angles · double-clic, Entrée ou clic sur le premier point ferme la surface",
  ],
  "Zwei Punkte einer bekannten Strecke anklicken, z. B. eine Bemaßung": [
    "Klikoni dy pika të një gjatësie të njohur, p.sh. një kuotë",
    "Cliquer deux points d’une distance connue, p. ex. une cote",
  ],
  "Noch kein Maßstab: wählen Sie ihn rechts oder kalibrieren Sie mit einer bekannten Strecke.": [
    "Ende pa shkallë: zgjidheni djathtas ose kalibroni me një gjatësi të njohur.",
    "Pas encore d’échelle : choisissez-la à droite ou calibrez avec une distance connue.",
  ],

  "Maßstab kalibrieren": ["Kalibro shkallën", "Calibrer l’échelle"],
  "Wie lang ist die Strecke zwischen den beiden Punkten in Wirklichkeit?": [
    "Sa e gjatë është në të vërtetë largësia mes dy pikave?",
    "Quelle est la distance réelle entre les deux points ?",
  ],
  "Länge in Metern": ["Gjatësia në metra", "Longueur en mètres"],
  "Bitte eine Länge größer 0 angeben.": [
    "Ju lutem shënoni një gjatësi më të madhe se 0.",
    "Veuillez indiquer une longueur supérieure à 0.",
  ],
  "— wählen —": ["— zgjidh —", "— choisir —"],
  "Kalibriert mit einer bekannten Strecke.": [
    "E kalibruar me një gjatësi të njohur.",
    "Calibré avec une distance connue.",
  ],
  "Aus dem Plan gelesen: 1:{n}. Gilt nur, wenn das PDF im Originalmaßstab gespeichert ist.": [
    "E lexuar nga plani: 1:{n}. Vlen vetëm nëse PDF-ja është ruajtur në shkallën origjinale.",
    "Lu dans le plan : 1:{n}. Valable seulement si le PDF est enregistré à l’échelle d’origine.",
  ],
  "1:{n} – gilt nur, wenn das PDF im Originalmaßstab gespeichert ist.": [
    "1:{n} – vlen vetëm nëse PDF-ja është ruajtur në shkallën origjinale.",
    "1:{n} – valable seulement si le PDF est enregistré à l’échelle d’origine.",
  ],
  "Kein Maßstab. Wählen Sie den Maßstab des Plans oder kalibrieren Sie mit einer bekannten Strecke.":
    [
      "Pa shkallë. Zgjidhni shkallën e planit ose kalibroni me një gjatësi të njohur.",
      "Pas d’échelle. Choisissez l’échelle du plan ou calibrez avec une distance connue.",
    ],
  "Bei Fotos und Scans: mit einer bekannten Strecke kalibrieren.": [
    "Te fotot dhe skanimet: kalibroni me një gjatësi të njohur.",
    "Pour les photos et scans : calibrer avec une distance connue.",
  ],
  "Mit bekannter Strecke kalibrieren": [
    "Kalibro me një gjatësi të njohur",
    "Calibrer avec une distance connue",
  ],
  Messungen: ["Matjet", "Mesures"],
  "Keine Messungen auf dieser Seite.": [
    "Nuk ka matje në këtë faqe.",
    "Aucune mesure sur cette page.",
  ],
  "Wählen Sie oben „Länge“ oder „Fläche“ und klicken Sie auf den Plan.": [
    "Zgjidhni lart „Gjatësi“ ose „Sipërfaqe“ dhe klikoni në plan.",
    "Choisissez « Longueur » ou « Surface » en haut et cliquez sur le plan.",
  ],
  "Summe Längen": ["Shuma e gjatësive", "Total des longueurs"],
  "Summe Flächen": ["Shuma e sipërfaqeve", "Total des surfaces"],
  "Im Plan gelesen": ["E lexuar në plan", "Lu dans le plan"],
  "{n} Raumfläche im Text des Plans gefunden – bitte prüfen.": [
    "U gjet {n} sipërfaqe dhome në tekstin e planit – ju lutem kontrolloni.",
    "{n} surface de pièce trouvée dans le texte du plan – à vérifier.",
  ],
  "{n} Raumflächen im Text des Plans gefunden – bitte prüfen.": [
    "U gjetën {n} sipërfaqe dhomash në tekstin e planit – ju lutem kontrolloni.",
    "{n} surfaces de pièces trouvées dans le texte du plan – à vérifier.",
  ],
  "In diesem Plan steht kein lesbarer Text (z. B. ein Scan). Messen Sie selbst.": [
    "Ky plan nuk ka tekst të lexueshëm (p.sh. skanim). Matni vetë.",
    "Ce plan ne contient pas de texte lisible (p. ex. un scan). Mesurez vous-même.",
  ],
  "Als Liste kopieren": ["Kopjo si listë", "Copier comme liste"],
  "Keine Werte mit Maßstab ausgewählt.": [
    "Nuk janë zgjedhur vlera me shkallë.",
    "Aucune valeur à l’échelle n’est choisie.",
  ],
  "Kopiert.": ["U kopjua.", "Copié."],
  "Kopieren nicht möglich.": ["Kopjimi nuk është i mundur.", "Copie impossible."],
} satisfies Texts;
