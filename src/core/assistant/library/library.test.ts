/*
 * Checks the library's search and its usual prices against the real data, without mocks. Free text
 * goes through libRank, whose ranked hits are compared by German name and, where a case gives one,
 * by score. The remaining tests cover classOf on an edited service and the usual prices against
 * the sample catalogs.
 */
import { expect, test } from "vitest";
import { seedCatalog } from "../../data/index.ts";
import { classOf, libRank, library, serviceNamed } from "./index.ts";
import { priced, usualPrice } from "./usual.ts";

test("each standard service is found first by its own name, in German and French", () => {
  expect(library()).toHaveLength(142);
  // A name counts as lost if another service, or none, comes first, whether or not the unit is
  // given. The French name too must lead to the entry's German one.
  const lost = library().flatMap(({ de, fr, unit }) =>
    [de, fr].filter((name) => libRank(name)[0]?.e.de !== de || libRank(name, unit)[0]?.e.de !== de),
  );
  expect(lost).toEqual([]);
});

/**
 * After the unit come names and scores in turn, best hit first. A last score may be left out, and
 * a case with no hits expects that nothing is found.
 */
const cases: [text: string, unit: string | null, ...hits: (string | number)[]][] = [
  ["shtru kocka", null, "Pflasterarbeiten", 2.6125],
  ["pllaka", null, "Fliesen verlegen", 1.9, "Wandfliesen verlegen", 1.9],
  ["prish pllakat", null, "Fliesen abschlagen", 2.65],
  ["Wandfliesen", null, "Wandfliesen verlegen", 2.3125],
  ["isolirung", null, "WDVS Fassadendämmung", 1.5, "Wärmedämmung innen", 1.5, "Dachdämmung", 1.5],
  // Swiss tilers lay "Platten".
  ["Bodenplatten verlegen", "m²", "Bodenfliesen verlegen"],
  ["Bodenplatten betonieren", "m²", "Bodenplatte betonieren"],
  ["Platten verlegen im Bad", "m²", "Fliesen verlegen"],
  ["Gipskarton Platten im Bad", "m²", "Ständerwand Trockenbau"],
  ["Solaranlage aufs Dach", null, "Photovoltaikanlage montieren"],
  ["panele diellore mbi kulm", null, "Photovoltaikanlage montieren"],
  ["Stromleitung in die Garage", null, "Kabel verlegen"],
  ["poser une ligne électrique", "lfm", "Kabel verlegen"],
  ["Stromleitungen im ganzen Haus erneuern", null, "Elektroinstallation"],
  ["Rasen", null, "Rasen anlegen", 2],
  ["kosit barin", null, "Rasen mähen", 2.75],
  ["heq tapetat", null, "Tapeten entfernen", 2.65],
  ["Fenster", "Stk", "Fenster einbauen", 2.5],
  ["Fenster", "m²", "Fenster einbauen", 1.5],
  ["vmc", null, "Lüftung montieren", 2],
  ["Balkon", null, "Balkon sanieren", 2],
  ["Decke", null],
  ["plafond suspendu", null, "Abgehängte Decke"],
  ["Entsorgung vom alten Material", null, "Entsorgung Bauschutt"],
  ["Steckdosen in der Küche setzen", null, "Steckdose montieren"],
  ["Erdaushub abtragen", null, "Erdaushub"],
  ["renovim komplet ne banjo", null, "Badsanierung komplett"],
  ["Reparatur im Bad", null],
  ["Die Wände müssen gestrichen werden", null, "Wände streichen"],
  ["Lattenzaun muss weg", null, "Alten Zaun abbauen"],
  // Longer than the word, or ordinary words that look like one of the trades.
  ["vmcs", null],
  ["240qm", null],
  ["Wir suchen das Paket, das vorhanden sein sollte", null],
];
for (const [text, unit, ...hits] of cases) {
  test(`${text} (${unit ?? "no unit"})`, () => {
    const found = libRank(text, unit).flatMap(({ e, score }) => [e.de, Number(score.toFixed(4))]);
    // Only as much as the case lists is compared, so further hits may follow. With no hits the
    // length 0 becomes undefined and the whole result must be empty; slice(0, 0) would pass
    // whatever was found.
    expect(found.slice(0, hits.length || undefined)).toEqual(hits);
  });
}

test("a service of the firm is read again when its name changes", () => {
  // The same object is changed below, so an answer remembered by object alone would fail here.
  const service = { name: "Hecke schneiden", unit: "lfm" } as Parameters<typeof classOf>[0];
  expect(classOf(service)?.de).toBe("Heckenschnitt");
  service.name = "Parkett verlegen";
  expect(classOf(service)?.de).toBe("Parkett verlegen");
});

test("what a service usually costs is near to what the sample catalogs ask for it", () => {
  expect(priced.filter((name) => !serviceNamed(name))).toEqual([]);
  const samples = ["bau", "garten", "reinigung"].flatMap(seedCatalog);
  const far = samples.filter((item) => {
    const service = serviceNamed(item.name);
    // Without a service or a usual price the item is measured against itself, giving 1, and
    // passes. Asking 90 where 40 is usual gives 2.25, which is too far; 80 gives exactly 2 and
    // still passes.
    const ratio = item.price / ((service && usualPrice(service, item.unit)) ?? item.price);
    return ratio > 2 || ratio < 0.5;
  });
  expect(far).toEqual([]);
});
