// Sample services of building and finishing firms: name, description, unit, net price, type, category.

import type { SeedRow } from "./row.ts";

// biome-ignore format: a service is a line
export const BAU = [
  ["Facharbeiter (Arbeitsstunde)", "je Stunde", "Std", 52, "arbeit", "Sonstiges"],
  ["Helfer (Arbeitsstunde)", "je Stunde", "Std", 41, "arbeit", "Sonstiges"],
  ["Meister / Bauleitung", "je Stunde", "Std", 69, "arbeit", "Sonstiges"],

  ["Abbruch Innenwand (nicht tragend)", "bis 12 cm Dicke, Schutt bereitstellen", "m²", 34, "arbeit", "Abbruch & Entkernung"],
  ["Fliesen abschlagen", "mit Kleberresten, Schutt bereitstellen", "m²", 24, "arbeit", "Abbruch & Entkernung"],
  ["Bodenbelag entfernen", "Teppich, PVC oder Laminat aufnehmen", "m²", 8.5, "arbeit", "Abbruch & Entkernung"],
  ["Entkernung", "Einbauten, Beläge und Verkleidungen ausbauen", "m²", 58, "arbeit", "Abbruch & Entkernung"],

  ["Mauerwerk erstellen", "bis 24 cm Dicke, ohne Steine und Mörtel", "m²", 59, "arbeit", "Rohbau & Beton"],
  ["Betonarbeiten Fundament", "schalen, bewehren und betonieren, ohne Material", "m³", 155, "arbeit", "Rohbau & Beton"],
  ["Bodenplatte betonieren", "20 cm stark, mit Schalung und Bewehrung, ohne Material", "m²", 42, "arbeit", "Rohbau & Beton"],
  ["Mauerdurchbruch herstellen", "Türöffnung schneiden und Sturz einbauen, Statik gesondert", "Stk", 650, "arbeit", "Rohbau & Beton"],

  ["Ständerwand Trockenbau", "beidseitig einfach beplankt und gedämmt, ohne Material", "m²", 38, "arbeit", "Trockenbau"],
  ["Vorsatzschale", "einfach beplankt und gedämmt, ohne Material", "m²", 29, "arbeit", "Trockenbau"],
  ["Abgehängte Decke", "Metallprofile mit Gipskarton, ohne Material", "m²", 43, "arbeit", "Trockenbau"],
  ["Spachtelarbeiten Q2", "Fugen und Schrauben spachteln, für Raufaser und Fliesen", "m²", 7.5, "arbeit", "Trockenbau"],
  ["Spachtelarbeiten Q3", "ganze Fläche abziehen und schleifen, für feine Anstriche", "m²", 12.5, "arbeit", "Trockenbau"],

  ["Bodenfliesen verlegen", "im Dünnbett verlegen und verfugen, ohne Material", "m²", 52, "arbeit", "Fliesen"],
  ["Wandfliesen verlegen", "im Dünnbett verlegen und verfugen, ohne Material", "m²", 57, "arbeit", "Fliesen"],
  ["Abdichtung Nassbereich", "zwei Schichten mit Dichtband und Manschetten, ohne Material", "m²", 26, "arbeit", "Fliesen"],
  ["Silikonfuge erneuern", "alte Fuge ausschneiden, reinigen und neu abdichten", "lfm", 9.5, "arbeit", "Fliesen"],

  ["Wände streichen", "zweimal deckend weiß", "m²", 9.5, "arbeit", "Maler & Tapezierer"],
  ["Decke streichen", "zweimal deckend weiß", "m²", 10.8, "arbeit", "Maler & Tapezierer"],
  ["Raufaser tapezieren", "Untergrund vorbereiten und kleben, ohne Anstrich", "m²", 10.5, "arbeit", "Maler & Tapezierer"],
  ["Abklebe- und Schutzarbeiten", "Böden, Fenster und Möbel abdecken", "Std", 46, "arbeit", "Maler & Tapezierer"],

  ["Laminat verlegen", "schwimmend mit Zuschnitt, ohne Material", "m²", 18.5, "arbeit", "Boden"],
  ["Vinylboden verlegen", "schwimmend mit Zuschnitt, ohne Material", "m²", 21, "arbeit", "Boden"],
  ["Estrich verlegen", "bis 50 mm Dicke, von Hand abziehen und glätten, ohne Material", "m²", 22, "arbeit", "Boden"],
  ["Sockelleisten montieren", "auf Gehrung schneiden und befestigen, ohne Leisten", "lfm", 6.5, "arbeit", "Boden"],

  ["Zementestrich schwimmend", "60 mm auf Dämmschicht, ohne Material", "m²", 18, "arbeit", "Estrich"],
  ["Fließestrich Anhydrit", "50 mm, pumpen und nivellieren, ohne Material", "m²", 15.5, "arbeit", "Estrich"],
  ["Heizestrich", "65 mm über Fußbodenheizung, ohne Material", "m²", 21.5, "arbeit", "Estrich"],
  ["Verbundestrich", "40 mm auf Haftbrücke, ohne Material", "m²", 19.5, "arbeit", "Estrich"],
  ["Wärmedämmung unter Estrich", "Platten dicht gestoßen verlegen, ohne Material", "m²", 5.5, "arbeit", "Estrich"],
  ["Trittschalldämmung", "mit Randstreifen und Folie, ohne Material", "m²", 4.9, "arbeit", "Estrich"],
  ["Estrich schleifen", "Oberfläche anschleifen und absaugen", "m²", 5.9, "arbeit", "Estrich"],
  ["CM-Feuchtigkeitsmessung", "je Messstelle, mit Protokoll", "Stk", 75, "arbeit", "Estrich"],
  ["Zuschlag Kleinfläche", "für Flächen unter 30 m²", "pauschal", 180, "sonstiges", "Estrich"],

  ["WDVS Fassadendämmung", "Platten kleben und dübeln, armieren und verputzen, ohne Material", "m²", 84, "arbeit", "Fassade & Dämmung"],
  ["Fassade streichen", "reinigen, grundieren und zweimal streichen", "m²", 24, "arbeit", "Fassade & Dämmung"],

  ["Gerüst stellen", "Auf- und Abbau mit vier Wochen Standzeit", "m²", 10.5, "maschine", "Gerüst"],
  ["Gerüst Standzeitverlängerung", "je weitere Woche", "m²", 0.45, "maschine", "Gerüst"],

  ["Gipskartonplatte 12,5 mm", "Bauplatte für Wand und Decke", "m²", 4.3, "material", "Material"],
  ["Fliesenkleber 25 kg", "flexibel, für innen und außen", "Sack", 21.5, "material", "Material"],
  ["Zementestrich 40 kg", "Trockenmörtel, für 1 m² bei 20 mm Dicke", "Sack", 7.9, "material", "Material"],
  ["Dispersionsfarbe 12,5 l", "weiß, für rund 75 m² je Anstrich", "Stk", 69, "material", "Material"],
  ["Kleinmaterial", "Schrauben, Dübel, Klebeband und Ähnliches", "pauschal", 25, "material", "Material"],

  ["Minibagger inkl. Fahrer", "bis 2,5 t, Kraftstoff inklusive", "Std", 88, "maschine", "Maschinen"],
  ["Transporter / Pritsche", "bis 3,5 t, ohne Fahrer", "Tag", 95, "maschine", "Maschinen"],
  ["Anfahrt", "Hin- und Rückfahrt", "Fahrt", 30, "maschine", "Maschinen"],

  ["Container 5 m³ Bauschutt", "stellen, abholen und entsorgen", "Container", 390, "sonstiges", "Entsorgung"],
  ["Container 7 m³ Baumischabfall", "stellen, abholen und entsorgen", "Container", 690, "sonstiges", "Entsorgung"],

  ["Bauendreinigung", "Böden, Fenster, Türen und Sanitär bezugsfertig reinigen", "m²", 4.9, "arbeit", "Sonstiges"],
] as const satisfies readonly SeedRow<"bau">[];
