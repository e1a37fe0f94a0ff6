// Documents on their way out: files, print, e-invoices, the yearly archive.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Supplies the Albanian and French wordings, in that order, for messages about saving PDFs,
 * exporting e-invoices and building the archive, keyed by the German sentence. XRechnung and
 * ZUGFeRD have separate texts for missing data, since only the ZUGFeRD group goes on to say that a
 * normal PDF is created meanwhile. Both format names stay untranslated, whereas the settings
 * section quoted in brackets is translated and has to match the label shown there. {n} and {name}
 * must keep their spelling in each translation. One failed file and several failed files use
 * different keys, as the sentences inflect differently.
 */
export default {
  "Im Ordner zeigen": ["Trego në dosje", "Afficher dans le dossier"],
  "PDF konnte nicht im Ordner gespeichert werden": [
    "PDF-ja nuk u ruajt dot në dosje",
    "Le PDF n’a pas pu être enregistré dans le dossier",
  ],
  "{n} PDF-Datei konnte nicht geschrieben werden": [
    "{n} skedar PDF nuk u shkrua dot",
    "{n} fichier PDF n’a pas pu être écrit",
  ],
  "{n} PDF-Dateien konnten nicht geschrieben werden": [
    "{n} skedarë PDF nuk u shkruan dot",
    "{n} fichiers PDF n’ont pas pu être écrits",
  ],
  "Die PDF-Datei ist im Ordner markiert. Ziehen Sie sie einfach in die E-Mail.": [
    "Skedari PDF është i shënuar në dosje. Thjesht tërhiqeni në e-mail.",
    "Le fichier PDF est sélectionné dans le dossier. Glissez-le simplement dans l’e-mail.",
  ],
  "PDF gespeichert ({name}). Bitte im E-Mail-Programm als Anhang hinzufügen.": [
    "PDF-ja u ruajt ({name}). Ju lutem shtojeni si bashkëngjitje në programin e e-mail-it.",
    "PDF enregistré ({name}). Veuillez l’ajouter en pièce jointe dans votre messagerie.",
  ],
  "XRechnung: Angaben fehlen": ["XRechnung: mungojnë të dhëna", "XRechnung : données manquantes"],
  "Für eine gültige E-Rechnung (XRechnung) fehlen noch folgende Angaben:": [
    "Për një e-faturë të vlefshme (XRechnung) mungojnë ende këto të dhëna:",
    "Pour une facture électronique valable (XRechnung), il manque encore :",
  ],
  "Für Privatkunden ist keine E-Rechnung nötig – das PDF reicht aus.": [
    "Për klientët privatë nuk duhet e-faturë – mjafton PDF-ja.",
    "Les clients privés n’ont pas besoin de facture électronique – le PDF suffit.",
  ],
  "Trotzdem exportieren": ["Eksporto gjithsesi", "Exporter quand même"],
  "Bitte die Rechnung zuerst speichern und abschließen.": [
    "Ju lutem ruajeni dhe mbylleni faturën më parë.",
    "Veuillez d’abord enregistrer et finaliser la facture.",
  ],
  "ZUGFeRD ist in den Einstellungen ausgeschaltet (E-Rechnung & Archiv).": [
    "ZUGFeRD është i çaktivizuar te cilësimet (E-faturë & arkiv).",
    "ZUGFeRD est désactivé dans les paramètres (Facture électronique & archives).",
  ],
  "E-Rechnung: Angaben fehlen": [
    "E-fatura: mungojnë të dhëna",
    "Facture électronique : données manquantes",
  ],
  "Für eine gültige E-Rechnung (ZUGFeRD) fehlen noch folgende Angaben:": [
    "Për një e-faturë të vlefshme (ZUGFeRD) mungojnë ende këto të dhëna:",
    "Pour une facture électronique valable (ZUGFeRD), il manque encore :",
  ],
  "Bis dahin wird ein normales PDF erstellt.": [
    "Deri atëherë krijohet një PDF i zakonshëm.",
    "D’ici là, un PDF normal est créé.",
  ],
  "Archiv konnte nicht erstellt werden": [
    "Arkivi nuk u krijua dot",
    "Les archives n’ont pas pu être créées",
  ],
} satisfies Texts;
