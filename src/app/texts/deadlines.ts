// All dates that must not be missed.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Provides the Albanian and French texts for the list of deadlines, keyed by the German wording.
 * Singular and plural are separate whole sentences, because more than the noun changes: one
 * request gives "{n} kërkesë për veshje pret miratimin", three give "{n} kërkesa për veshje presin
 * miratimin". The table itself holds no plural rule, so the code that looks a text up has to
 * choose the key by the number and then fill in {n}. A new counted message needs both forms, each
 * with its two translations. In the entries for notice period and end of contract, {n} sits after
 * a colon and stands for that detail, not for a count of items.
 */
export default {
  "Ausweise, Bewilligungen, Fahrzeuge, Sozialversicherungen und Baustellen – an einem Ort.": [
    "Dokumentet, lejet, automjetet, sigurimet sociale dhe kantieret – në një vend.",
    "Pièces d’identité, autorisations, véhicules, assurances sociales et chantiers – en un seul endroit.",
  ],
  "Bald fällig": ["Së shpejti në afat", "Bientôt échus"],
  Bereich: ["Fusha", "Domaine"],
  "Alle Bereiche": ["Të gjitha fushat", "Tous les domaines"],
  Kleidung: ["Veshja", "Vêtements"],
  "Keine Fristen für diesen Filter.": [
    "Asnjë afat për këtë filtër.",
    "Aucune échéance pour ce filtre.",
  ],
  "Keine Fristen": ["Nuk ka afate", "Aucune échéance"],
  "Ablaufdaten von Ausweisen und Bewilligungen, Fristen der Fahrzeuge und Aufgaben erscheinen hier, sobald sie erfasst sind.":
    [
      "Datat e skadimit të dokumenteve dhe lejeve, afatet e automjeteve dhe detyrat shfaqen këtu sapo të regjistrohen.",
      "Les dates d’expiration des pièces d’identité et des autorisations, les échéances des véhicules et les tâches apparaissent ici dès qu’elles sont saisies.",
    ],
  "Kündigungsfrist: {n}": ["Afati i prishjes: {n}", "Délai de résiliation : {n}"],
  "Vertragsende: {n}": ["Fundi i kontratës: {n}", "Fin du contrat : {n}"],
  "{n} Antrag für Kleidung wartet auf Genehmigung": [
    "{n} kërkesë për veshje pret miratimin",
    "{n} demande de vêtements en attente d’approbation",
  ],
  "{n} Anträge für Kleidung warten auf Genehmigung": [
    "{n} kërkesa për veshje presin miratimin",
    "{n} demandes de vêtements en attente d’approbation",
  ],
  "offen: {a}": ["e hapur: {a}", "ouvert : {a}"],
  "{n} Eingangsrechnung zu prüfen oder zu verbuchen": [
    "{n} faturë hyrëse për t'u kontrolluar ose për t'u kontabilizuar",
    "{n} facture fournisseur à contrôler ou à comptabiliser",
  ],
  "{n} Eingangsrechnungen zu prüfen oder zu verbuchen": [
    "{n} fatura hyrëse për t'u kontrolluar ose për t'u kontabilizuar",
    "{n} factures fournisseurs à contrôler ou à comptabiliser",
  ],
  "{n} Eingangsrechnung: Prüfung ausstehend": [
    "{n} faturë hyrëse në pritje të kontrollit",
    "{n} facture fournisseur : contrôle en attente",
  ],
  "{n} Eingangsrechnungen: Prüfung ausstehend": [
    "{n} fatura hyrëse në pritje të kontrollit",
    "{n} factures fournisseurs : contrôle en attente",
  ],
} satisfies Texts;
