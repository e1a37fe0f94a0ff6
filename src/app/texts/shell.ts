// Navigation and everything around the screens.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Maps each German text of the navigation and the frame to a pair of translations, Albanian first
 * and French second. The German wording is itself the key, so rewording a text here means
 * rewording it wherever it is asked for. A placeholder such as {n} has to stand unchanged in both
 * translations, though its place in the sentence may differ. `satisfies Texts` checks the shape
 * and still leaves the exact keys in the type of the export.
 */
export default {
  Übersicht: ["Pasqyra", "Aperçu"],
  Verkauf: ["Shitja", "Vente"],
  Angebote: ["Ofertat", "Offres"],
  Rechnungen: ["Faturat", "Factures"],
  Stammdaten: ["Të dhënat bazë", "Données de base"],
  Kunden: ["Klientët", "Clients"],
  Leistungen: ["Shërbimet", "Prestations"],
  Mitarbeiter: ["Punonjës", "Collaborateurs"],
  Einstellungen: ["Cilësimet", "Paramètres"],
  Hilfe: ["Ndihmë", "Aide"],
  Sperren: ["Kyç", "Verrouiller"],
  Abmelden: ["Dil", "Se déconnecter"],
  "Suchen: Kunde, Nummer, Betreff …": [
    "Kërko: klient, numër, subjekt …",
    "Rechercher : client, numéro, objet …",
  ],
  "Neues Angebot": ["Ofertë e re", "Nouvelle offre"],
  "{n} überfällig": ["{n} me vonesë", "{n} en retard"],
  "In einem anderen Fenster geöffnet": [
    "E hapur në një dritare tjetër",
    "Ouvert dans une autre fenêtre",
  ],
  "Hier weiterarbeiten": ["Vazhdo këtu", "Continuer ici"],
  "Dein Betrieb.": ["Biznesi juaj.", "Votre entreprise."],
  "Schweizer QR-Rechnung und MWST": ["QR-fatura zvicerane dhe TVSH", "QR-facture suisse et TVA"],
  Jahr: ["Viti", "Année"],
  Monat: ["Muaji", "Mois"],
  "… und {n} weitere": ["… dhe {n} të tjera", "… et {n} autres"],
} satisfies Texts;
