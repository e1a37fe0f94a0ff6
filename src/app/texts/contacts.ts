// The address book.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Holds the Albanian and French texts for the address book, from the contact list and its search
 * to the contact form and the link between a contact and a vehicle. The German text is the key,
 * and position 0 is Albanian, position 1 French; swapping the two still satisfies the type, so a
 * mix-up shows only on screen. Sample entries are adapted rather than copied: "Garage Muster"
 * stays in Albanian but becomes "Garage Dupont" in French. Quotation marks around {n} follow the
 * language, „{n}“ or « {n} ». The duplicate warning describes a two-step save, where a second
 * click on the save button creates the contact anyway, so its wording depends on that behaviour.
 */
export default {
  Adressbuch: ["Libri i adresave", "Carnet d’adresses"],
  "Neuer Kontakt": ["Kontakt i ri", "Nouveau contact"],
  "Garage / Werkstatt": ["Garazh / punëtori", "Garage / atelier"],
  "Behörde / Amt": ["Institucion / zyrë", "Autorité / office"],
  "Treuhand / Buchhaltung": ["Treuhand / kontabilitet", "Fiduciaire / comptabilité"],
  "Architekt / Planer": ["Arkitekt / projektues", "Architecte / planificateur"],
  "Ansprechpersonen der Firma: Versicherung, Garage, Lieferanten, Ämter – schnell gefunden, mit einem Klick angerufen.":
    [
      "Personat e kontaktit të firmës: sigurimi, garazhi, furnitorët, zyrat – gjenden shpejt, thirren me një klikim.",
      "Les interlocuteurs de l’entreprise : assurance, garage, fournisseurs, offices – vite trouvés, appelés en un clic.",
    ],
  "Für Handy und Outlook (vCard)": [
    "Për telefon dhe Outlook (vCard)",
    "Pour mobile et Outlook (vCard)",
  ],
  "Suchen: Firma, Name, Funktion, Nummer …": [
    "Kërko: firma, emri, funksioni, numri …",
    "Rechercher : entreprise, nom, fonction, numéro …",
  ],
  Anfangsbuchstabe: ["Shkronja e parë", "Initiale"],
  "Telefon und E-Mail": ["Telefoni dhe e-mail-i", "Téléphone et e-mail"],
  "Kein Kontakt gefunden.": ["Nuk u gjet asnjë kontakt.", "Aucun contact trouvé."],
  "Noch keine Kontakte": ["Ende asnjë kontakt", "Aucun contact pour l’instant"],
  "Erfassen Sie Ihre Ansprechpersonen – zum Beispiel bei der Versicherung, der Garage für die Fahrzeuge oder beim Lieferanten.":
    [
      "Regjistroni personat tuaj të kontaktit – për shembull te sigurimi, te garazhi i automjeteve ose te furnitori.",
      "Saisissez vos interlocuteurs – par exemple à l’assurance, au garage des véhicules ou chez le fournisseur.",
    ],
  "aus Sozialversicherungen": ["nga sigurimet sociale", "des assurances sociales"],
  "aus Baustelle {b}": ["nga kantieri {b}", "du chantier {b}"],

  // A number, an address
  Anrufen: ["Telefono", "Appeler"],
  "Nummer kopieren": ["Kopjo numrin", "Copier le numéro"],
  "E-Mail schreiben": ["Shkruaj e-mail", "Écrire un e-mail"],
  "Adresse kopieren": ["Kopjo adresën", "Copier l’adresse"],
  Mobile: ["Celulari", "Mobile"],

  // One contact
  "Kontakt bearbeiten": ["Ndrysho kontaktin", "Modifier le contact"],
  "z. B. Garage Muster": ["p.sh. Garage Muster", "p. ex. Garage Dupont"],
  "Vorname Nachname": ["Emri mbiemri", "Prénom nom"],
  "z. B. Kundenberater, Werkstattchef": [
    "p.sh. këshilltar klientësh, shef punëtorie",
    "p. ex. conseiller clientèle, chef d’atelier",
  ],
  "Zuständig für Fahrzeuge": ["Përgjegjës për automjetet", "Responsable des véhicules"],
  "z. B. Policennummer, Öffnungszeiten, Kundennummer bei der Garage": [
    "p.sh. numri i policës, orari, numri i klientit te garazhi",
    "p. ex. numéro de police, horaires d’ouverture, numéro de client au garage",
  ],
  "Bitte Firma oder Name angeben.": [
    "Shkruaj firmën ose emrin.",
    "Veuillez indiquer l’entreprise ou le nom.",
  ],
  "Bitte eine gültige E-Mail-Adresse eingeben.": [
    "Ju lutem shënoni një adresë e-mail-i të vlefshme.",
    "Veuillez saisir une adresse e-mail valide.",
  ],
  "„{n}“ steht schon im Adressbuch (gleiche Nummer, E-Mail oder Name). Nochmals „Speichern“ legt trotzdem einen zweiten Kontakt an.":
    [
      "„{n}“ është tashmë në librin e adresave (i njëjti numër, e-mail ose emër). Nëse shtypni përsëri „Ruaj“, krijohet megjithatë një kontakt i dytë.",
      "« {n} » figure déjà dans le carnet d’adresses (même numéro, e-mail ou nom). Un nouveau clic sur « Enregistrer » crée quand même un deuxième contact.",
    ],
  "Kontakt gespeichert.": ["Kontakti u ruajt.", "Contact enregistré."],
  "Kontakt löschen?": ["Të fshihet kontakti?", "Supprimer le contact ?"],
  "„{n}“ wird aus dem Adressbuch gelöscht.": [
    "„{n}“ fshihet nga libri i adresave.",
    "« {n} » sera supprimé du carnet d’adresses.",
  ],

  // At a vehicle
  "Kontakt zuordnen": ["Cakto kontakt", "Associer un contact"],
  "Zuordnung entfernen": ["Hiq caktimin", "Retirer l’association"],
  "Neuer Kontakt …": ["Kontakt i ri …", "Nouveau contact …"],
  "Garage, Händler oder Disponent für dieses Fahrzeug – aus dem Adressbuch zuordnen.": [
    "Garazhi, tregtari ose dispeçeri për këtë automjet – caktojeni nga libri i adresave.",
    "Garage, concessionnaire ou répartiteur pour ce véhicule – à associer depuis le carnet d’adresses.",
  ],
} satisfies Texts;
