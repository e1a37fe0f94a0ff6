/*
 * Checks the postcode lookup, the distances, the packed tables and the map links. Names and
 * distances come from the tables built into the program, while the packing test sends three rows
 * of its own through `pack` and `unpack`. The firm's country is state that the tests share: a
 * postcode without a prefix is looked up by it.
 */
import { afterEach, expect, test } from "vitest";
import { pack } from "../../../scripts/postcodes.ts";
import * as region from "../base/region.ts";
import { city, distance, lookup, mapsUrl, unpack } from "./geo.ts";

// The loop over the countries ends on FR, where a bare "10115" finds nothing, so `distance` would
// answer null in the next test.
afterEach(() => region.set("DE"));

test("a postcode belongs to the country that it names, else to the firm's", () => {
  // The names are the answers for a firm in DE, CH and FR. "D38440" fails because a prefix needs a
  // hyphen or a space behind it.
  const cases: [typed: string | number, de: string, ch: string, fr: string][] = [
    [" 38440 ", "Wolfsburg", "Wolfsburg", ""],
    [1067, "", "", ""],
    ["d-38440", "Wolfsburg", "Wolfsburg", "Wolfsburg"],
    ["DE 38440", "Wolfsburg", "Wolfsburg", "Wolfsburg"],
    ["8001", "", "Zürich", ""],
    ["CH-8001", "Zürich", "Zürich", "Zürich"],
    ["D38440", "", "", ""],
    ["CH-38440", "", "", ""],
    ["D-8001", "", "", ""],
    ["00000", "", "", ""],
    ["", "", "", ""],
  ];
  for (const [typed, ...names] of cases) {
    const found = (["DE", "CH", "FR"] as const).map((country) => {
      region.set(country);
      return city(typed);
    });
    expect(found, String(typed)).toEqual(names);
  }
  expect(lookup("9490", "CH")).toEqual({ lat: 47.14, lon: 9.53, name: "Vaduz", cc: "CH" });
  expect(lookup("3000", "CH")?.canton).toBe("BE");
});

test("roads are longer than the way through the air, and never nothing", () => {
  const munich = distance("10115", "80331");
  expect(munich?.air).toBeCloseTo(504, -1);
  expect(munich?.road).toBe(Math.round((munich?.air ?? 0) * 1.3));
  expect(distance("10115", "10115")).toEqual({ air: 0, road: 1 });
  expect(distance("10115", "80331", 0)?.road).toBe(1);
  // Four digits count as Swiss only, and the firm is in DE here.
  expect(distance("10115", "8001")).toBeNull();
});

test("a packed list comes back whole", () => {
  const rows = ["00001,Alpha,AG,0.12,0.15", "00003,Beta,BE,-0.11,0.18", "01067,Alpha,,51.05,13.73"];
  const packed = pack(["postcode,place,canton,lat,lon", ...rows].join("\n"));
  expect([...unpack(packed, "DE")]).toEqual([
    ["00001", { lat: 0.12, lon: 0.15, name: "Alpha", cc: "DE", canton: "AG" }],
    ["00003", { lat: -0.11, lon: 0.18, name: "Beta", cc: "DE", canton: "BE" }],
    ["01067", { lat: 51.05, lon: 13.73, name: "Alpha", cc: "DE" }],
  ]);
});

test("an address is one value of the link, whatever it holds", () => {
  // Unescaped, "&" would end the origin after "Weg 1" and "#" would begin the fragment.
  const { searchParams } = new URL(mapsUrl("Weg 1 & 2, 79102 Freiburg", "Straße #5"));
  expect(searchParams.get("origin")).toBe("Weg 1 & 2, 79102 Freiburg");
  expect(searchParams.get("destination")).toBe("Straße #5");
});
