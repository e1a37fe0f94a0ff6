// Photos of the sites.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Gives the Albanian and French wordings, in that order, for adding, editing and deleting site
 * photos and for presenting them as references, each found by its German text. No entry here has a
 * slot for a value, so the texts are complete as written. One of them starts with a dash because
 * it continues a sentence begun elsewhere, and its translations must stay fragments too. The
 * Albanian sample captions deliberately remain German, and one tells the user that this text comes
 * out in the catalogue, whereas French translates the samples.
 */
export default {
  Fotos: ["Fotot", "Photos"],
  "– die Fotos dürfen in den Referenzen erscheinen (ohne Name und Adresse des Kunden).": [
    "– fotot mund të dalin te referencat (pa emrin dhe adresën e klientit).",
    "– les photos peuvent figurer dans les références (sans nom ni adresse du client).",
  ],
  "Text für die Referenzen": ["Teksti për referencat", "Texte pour les références"],
  "z. B. Badsanierung mit bodengleicher Dusche, Großformatfliesen 60 × 120": [
    "p.sh. Badsanierung mit bodengleicher Dusche, Großformatfliesen 60 × 120 (në gjermanisht – del në katalog)",
    "p. ex. rénovation de salle de bains avec douche à l’italienne, grands carreaux 60 × 120",
  ],
  "Fotos hierher ziehen": ["Tërhiqni fotot këtu", "Glissez les photos ici"],
  "Foto bearbeiten": ["Ndrysho foton", "Modifier la photo"],
  "Fotos werden verkleinert und gespeichert …": [
    "Fotot po zvogëlohen dhe ruhen …",
    "Les photos sont réduites et enregistrées …",
  ],
  "Foto nicht gefunden": ["Fotoja nuk u gjet", "Photo introuvable"],
  "z. B. Dusche fertig verfugt": ["p.sh. Dusche fertig verfugt", "p. ex. douche jointoyée"],
  Zeitpunkt: ["Koha", "Moment"],
  "Titelbild dieser Baustelle im Katalog": [
    "Fotoja kryesore e këtij kantieri në katalog",
    "Image de couverture de ce chantier dans le catalogue",
  ],
  "Foto löschen?": ["Të fshihet fotoja?", "Supprimer la photo ?"],
  "Das Foto wird endgültig gelöscht.": [
    "Fotoja fshihet përgjithmonë.",
    "La photo sera définitivement supprimée.",
  ],
} satisfies Texts;
