/*
 * Checks the sample services as a new firm gets them and as `addSamples` adds them to an existing
 * catalog. The first tests go through each branch's list and the French texts that `fill` looks up
 * by the German ones. The last one follows a garden firm in France that takes up a second branch,
 * so that merging by name and the change of the VAT rate are tested together.
 */
import { expect, test } from "vitest";
import { DESCS, fill, NAMES } from "../catalogFr.ts";
import { addSamples, BRANCHES, emptyData, seedCatalog, TYPES } from "../index.ts";
import type { Branch } from "../settings.ts";

/** Services in each category, in the order of the branch's categories. */
const COUNTS: Record<Branch, number[]> = {
  garten: [15, 9, 5, 16, 7, 7, 12, 9, 6, 4, 11, 4, 5, 4],
  bau: [4, 4, 5, 4, 4, 4, 9, 2, 2, 5, 3, 2, 4],
  reinigung: [5, 3, 3, 2, 4, 4, 2, 2],
  allgemein: [5, 2, 1, 1, 2],
};

for (const branch of Object.keys(COUNTS) as Branch[]) {
  test(`the sample services of ${branch} are complete in both languages`, () => {
    const services = seedCatalog(branch);
    const counts = BRANCHES[branch].cats.map(
      (cat) => services.filter((service) => service.cat === cat).length,
    );
    expect(counts).toEqual(COUNTS[branch]);
    // Each row gets its own `uid`, so a set of the ids is as large as the list.
    expect(new Set(services.map(({ id }) => id)).size).toBe(services.length);
    for (const service of services) {
      expect(service).toMatchObject({ vat: 19, seed: true });
      expect(service.price).toBeGreaterThanOrEqual(0.25);
      expect(TYPES).toContain(service.type);
      expect(service.nameFr && service.descFr).toBeTruthy();
    }
  });
}

test("French names are distinct, so that a position finds its way back into German", () => {
  const names = Object.values(NAMES);
  // Keeps a name that stands earlier in the list too, so a failure prints the duplicates
  // themselves.
  expect(names.filter((name, at) => names.indexOf(name) !== at)).toEqual([]);
  // Documents print these as they are.
  expect([...names, ...Object.values(DESCS)].filter((text) => /['\u00a0]|^$/.test(text))).toEqual(
    [],
  );
});

test("only texts that are missing and known are filled in", () => {
  const own = { ...seedCatalog("garten")[3], nameFr: "Haies", descFr: "", desc: "von Hand" };
  expect(fill(own as Parameters<typeof fill>[0])).toMatchObject({ nameFr: "Haies", descFr: "" });
  // Every plain object inherits a "constructor", so a lookup that doesn't ask for own keys would
  // fill in a function here.
  const odd = { ...own, name: "constructor", nameFr: "" };
  expect(fill(odd as Parameters<typeof fill>[0]).nameFr).toBe("");
});

test("samples of a second branch come once, with the prices of the first", () => {
  const data = emptyData("garten");
  data.settings.company.land = "FR";
  const anfahrt = () => data.catalog.filter(({ name }) => name === "Anfahrt");
  // Three of the 52 are garden services too.
  expect(addSamples(data, ["garten", "bau"])).toBe(49);
  expect(anfahrt().map(({ price }) => price)).toEqual([25]);
  // The seeds carry the German 19, and `addSamples` changes it as it pushes.
  expect(data.catalog.at(-1)).toMatchObject({ name: "Bauendreinigung", vat: 20 });
  expect(addSamples(data, ["garten", "bau"])).toBe(0);
});
