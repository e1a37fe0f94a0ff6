// Sample services of cleaning and caretaking firms: name, description, unit, net price, type, category.

import type { SeedRow } from "./row.ts";

// biome-ignore format: a service is a line
export const REINIGUNG = [
  ["Unterhaltsreinigung Büro", "je Reinigung: Böden, Schreibtische und Papierkörbe", "m²", 0.35, "arbeit", "Unterhaltsreinigung"],
  ["Unterhaltsreinigung (Stunde)", "je Mitarbeiter", "Std", 33, "arbeit", "Unterhaltsreinigung"],
  ["Sanitärreinigung", "je Reinigung: WC, Waschbecken, Armaturen und Böden", "m²", 1.4, "arbeit", "Unterhaltsreinigung"],
  ["Küchenreinigung", "Teeküche: Arbeitsflächen, Spüle und Geräte außen", "Einsatz", 18, "arbeit", "Unterhaltsreinigung"],
  ["Monatspauschale Unterhaltsreinigung", "Büro bis 150 m², zweimal je Woche", "Monat", 480, "arbeit", "Unterhaltsreinigung"],

  ["Grundreinigung Hartboden", "alte Pflegeschicht entfernen und neu beschichten", "m²", 5.9, "arbeit", "Grundreinigung"],
  ["Teppichreinigung", "Sprühextraktion, Flecken vorbehandeln", "m²", 4.5, "arbeit", "Grundreinigung"],
  ["Grundreinigung Wohnung", "alle Räume mit Küche und Bad", "m²", 6.5, "arbeit", "Grundreinigung"],

  ["Fensterreinigung", "Glas beidseitig, Rahmen und Falz", "m²", 3.4, "arbeit", "Glas & Fenster"],
  ["Glasfassade reinigen", "von außen, ohne Hubsteiger", "m²", 2.9, "arbeit", "Glas & Fenster"],
  ["Wintergarten reinigen", "Glas innen und außen, Dach und Profile", "m²", 5.9, "arbeit", "Glas & Fenster"],

  ["Treppenhausreinigung", "drei Etagen: Stufen, Podeste, Geländer und Eingang", "Einsatz", 32, "arbeit", "Treppenhaus"],
  ["Treppenhaus Monatspauschale", "drei Etagen, wöchentliche Reinigung", "Monat", 129, "arbeit", "Treppenhaus"],

  ["Bauendreinigung", "Böden, Fenster, Türen und Sanitär bezugsfertig reinigen", "m²", 4.8, "arbeit", "Bau- & Sonderreinigung"],
  ["Baugrobreinigung", "Baureste und Verpackungen entfernen, besenrein", "m²", 2.2, "arbeit", "Bau- & Sonderreinigung"],
  ["Desinfektionsreinigung", "Griffe, Schalter und Kontaktflächen wischdesinfizieren", "m²", 1.9, "arbeit", "Bau- & Sonderreinigung"],
  ["Graffitientfernung", "mit Probefläche, Untergrund wird geschont", "m²", 39, "arbeit", "Bau- & Sonderreinigung"],

  ["Hausmeisterdienst", "Kontrollgang und kleine Reparaturen", "Std", 39, "arbeit", "Hausmeisterdienst"],
  ["Außenanlagen kehren", "Wege, Hof und Stellplätze", "m²", 0.3, "arbeit", "Hausmeisterdienst"],
  ["Winterdienst", "Gehweg und Zugang räumen und streuen, Streugut inklusive", "Einsatz", 49, "arbeit", "Hausmeisterdienst"],
  ["Mülltonnenservice", "Tonnen zur Leerung bereitstellen und zurückstellen", "Monat", 28, "arbeit", "Hausmeisterdienst"],

  ["Reinigungsmittel", "Reiniger, Tücher und Müllbeutel", "Monat", 18, "material", "Material"],
  ["Hygienepapier und Seife", "Toilettenpapier, Papierhandtücher und Handseife", "Monat", 35, "material", "Material"],

  ["Anfahrt", "Hin- und Rückfahrt", "Fahrt", 20, "maschine", "Sonstiges"],
  ["Zuschlag Wochenende / Feiertag", "je Arbeitsstunde", "Std", 12, "arbeit", "Sonstiges"],
] as const satisfies readonly SeedRow<"reinigung">[];
