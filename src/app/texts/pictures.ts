// Pictures of positions, and attachments of documents.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Translates the German texts for position images and document attachments into Albanian and
 * French, in that order. The attachment messages distinguish pages merged into the PDF from files
 * that travel separately with the e-mail, and give a reason such as a password, an undisplayable
 * file or the page limit. That limit of 40 pages is written out in two keys and their
 * translations, so all of them must change together. {f} stands for a file and {n} for the first
 * page left out: with 12, the French reads "dès la page 12". Quotation marks around {f} belong to
 * each language's text, not to the inserted value.
 */
export default {
  "Bitte ein Bild wählen (JPG, PNG, WebP).": [
    "Ju lutem zgjidhni një fotografi (JPG, PNG, WebP).",
    "Veuillez choisir une image (JPG, PNG, WebP).",
  ],
  "„{f}“ lässt sich nicht öffnen. Bitte als JPG oder PNG speichern.": [
    "„{f}“ nuk hapet. Ju lutem ruajeni si JPG ose PNG.",
    "« {f} » ne peut pas être ouvert. Veuillez l’enregistrer en JPG ou PNG.",
  ],
  "Bild wird vorbereitet …": ["Fotografia po përgatitet …", "Préparation de l’image …"],
  "Diese Position gibt es nicht mehr.": [
    "Ky pozicion nuk ekziston më.",
    "Cette position n’existe plus.",
  ],

  // The picture's dialog
  "Bild der Position": ["Fotografia e pozicionit", "Image de la position"],
  Darstellung: ["Paraqitja", "Affichage"],
  Originalfoto: ["Fotografia origjinale", "Photo d’origine"],
  Stärke: ["Forca", "Intensité"],
  "mehr = auch hellgraue Schatten weg": [
    "më shumë = hiqen edhe hijet gri të çelura",
    "plus = enlève aussi les ombres gris clair",
  ],
  "Größe auf dem Dokument": ["Madhësia në dokument", "Taille sur le document"],
  "Für Gegenstände auf hellem, gleichmäßigem Hintergrund (z. B. Produktfoto): der Hintergrund wird weiß und das Bild auf den Gegenstand zugeschnitten.":
    [
      "Për sende në prapavijë të çelur dhe të njëtrajtshme (p.sh. foto produkti): prapavija bëhet e bardhë dhe fotografia pritet sipas sendit.",
      "Pour des objets sur un fond clair et uni (p. ex. photo de produit) : le fond devient blanc et l’image est recadrée sur l’objet.",
    ],
  "Anderes Bild …": ["Fotografi tjetër …", "Autre image …"],
  "Wird berechnet …": ["Po llogaritet …", "Calcul en cours …"],
  "Hintergrund entfernt · {w} × {h} px": [
    "Prapavija u hoq · {w} × {h} px",
    "Arrière-plan supprimé · {w} × {h} px",
  ],
  "Kein gleichmäßiger Hintergrund erkannt – das Originalfoto bleibt.": [
    "Nuk u gjet prapavijë e njëtrajtshme – mbetet fotografia origjinale.",
    "Aucun arrière-plan uni reconnu – la photo d’origine reste.",
  ],
  freigestellt: ["pa prapavijë", "détourée"],

  // Attachments
  Anlagen: ["Shtojcat", "Annexes"],
  "Dokument anhängen": ["Bashkëngjit dokument", "Joindre un document"],
  "Z. B. Pläne, Regieberichte, Datenblätter: PDFs und Bilder kommen als Seiten hinter das Dokument, andere Dateien gehen mit der E-Mail mit.":
    [
      "P.sh. plane, raporte pune, fletë teknike: PDF-të dhe fotografitë shtohen si faqe pas dokumentit, skedarët e tjerë shkojnë me e-mail-in.",
      "P. ex. plans, rapports de régie, fiches techniques : les PDF et les images s’ajoutent comme pages après le document, les autres fichiers partent avec l’e-mail.",
    ],
  "ins PDF": ["në PDF", "dans le PDF"],
  "Die Seiten werden hinter dem Dokument ins PDF eingefügt.": [
    "Faqet shtohen në PDF pas dokumentit.",
    "Les pages sont insérées dans le PDF après le document.",
  ],
  "nur per E-Mail": ["vetëm me e-mail", "par e-mail seulement"],
  "Mit Passwort geschützt: nicht im PDF, eigener Anhang der E-Mail": [
    "I mbrojtur me fjalëkalim: jo në PDF, bashkëngjitje më vete e e-mail-it",
    "Protégé par mot de passe : pas dans le PDF, pièce jointe séparée de l’e-mail",
  ],
  "Nicht darstellbar: nicht im PDF, eigener Anhang der E-Mail": [
    "Nuk mund të shfaqet: jo në PDF, bashkëngjitje më vete e e-mail-it",
    "Impossible à afficher : pas dans le PDF, pièce jointe séparée de l’e-mail",
  ],
  "Nicht im PDF: höchstens 40 Seiten Anlagen": [
    "Jo në PDF: më së shumti 40 faqe shtojca",
    "Pas dans le PDF : au plus 40 pages d’annexes",
  ],
  "Ab Seite {n} nicht im PDF: höchstens 40 Seiten Anlagen": [
    "Nga faqja {n} jo në PDF: më së shumti 40 faqe shtojca",
    "Pas dans le PDF dès la page {n} : au plus 40 pages d’annexes",
  ],
  "Nicht im PDF, sondern eigener Anhang der E-Mail: {f}": [
    "Jo në PDF, por bashkëngjitje më vete e e-mail-it: {f}",
    "Pas dans le PDF, mais pièce jointe séparée de l’e-mail : {f}",
  ],
  "{f} (ab Seite {n})": ["{f} (nga faqja {n})", "{f} (dès la page {n})"],
} satisfies Texts;
