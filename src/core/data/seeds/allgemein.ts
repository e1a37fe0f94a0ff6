// Sample services of every other trade: name, description, unit, net price, type, category.

import type { SeedRow } from "./row.ts";

// biome-ignore format: a service is a line
export const ALLGEMEIN = [
  ["Arbeitsstunde", "je Stunde", "Std", 48, "arbeit", "Arbeit"],
  ["Meisterstunde", "je Stunde", "Std", 65, "arbeit", "Arbeit"],
  ["Helferstunde", "je Stunde", "Std", 38, "arbeit", "Arbeit"],
  ["Beratung / Aufmaß vor Ort", "Wünsche besprechen und Maße aufnehmen", "Std", 55, "arbeit", "Arbeit"],
  ["Montage pauschal", "aufbauen, ausrichten und befestigen", "pauschal", 150, "arbeit", "Arbeit"],

  ["Anfahrt", "Hin- und Rückfahrt", "Fahrt", 30, "maschine", "Fahrt"],
  ["Fahrtkosten je km", "ab Firmensitz, Hin- und Rückweg", "km", 0.85, "maschine", "Fahrt"],

  ["Kleinmaterial", "Schrauben, Dübel, Klebeband und Ähnliches", "pauschal", 20, "material", "Material"],
  ["Entsorgung", "Altteile und Verpackungen fachgerecht entsorgen", "pauschal", 45, "sonstiges", "Entsorgung"],

  ["Notdienstzuschlag", "außerhalb der Geschäftszeiten", "Einsatz", 75, "sonstiges", "Sonstiges"],
  ["Kleinmengenzuschlag", "für kleine Aufträge", "pauschal", 25, "sonstiges", "Sonstiges"],
] as const satisfies readonly SeedRow<"allgemein">[];
