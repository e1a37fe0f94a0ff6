/*
 * Tests how typed or pasted places are read, and how distances are measured and worded. Each row
 * pairs a text with its point, or with null where it must be refused. The link from osmUrl is fed
 * back to parseCoords, so both have to change together.
 */
import { expect, test } from "vitest";
import { dist, fmtDist, osmUrl, parseCoords } from "./places.ts";

const ZURICH = { lat: 47.3769, lon: 8.5417 };

test.each([
  ["47.3769, 8.5417", ZURICH],
  [" 47,3769 8,5417 ", ZURICH],
  ["47.3769;8.5417", ZURICH],
  ["47.37°N, 8.54°E", { lat: 47.37, lon: 8.54 }],
  ["47.37 N, 8.54 E", { lat: 47.37, lon: 8.54 }],
  ["-33.1234567, 151", { lat: -33.123457, lon: 151 }],
  [osmUrl(ZURICH), ZURICH],
  ["https://maps.example/#map=15/47.3769/8.5417", ZURICH],
  ["https://maps.example/place/Bau/@47.3769,8.5417,17z/data=!3d1!4d2", ZURICH],
  ["https://maps.example/?api=1&Query=47.3769%2c 8.5417", ZURICH],
  ["https://maps.example/data=!3d47.3769!4d8.5417", ZURICH],
  // The first form decides, also where it is wrong.
  ["https://maps.example/?mlat=95&mlon=8#@47.3769,8.5417", null],
  ["0, 0", null],
  ["91, 8", null],
  ["Bahnhofstrasse 12, 8001", null],
  ["", null],
])("%s is read as a place on the map", (text, point) => {
  expect(parseCoords(text)).toEqual(point);
});

test("distances are whole metres", () => {
  // One degree of latitude on this sphere.
  expect(dist({ lat: 47, lon: 8 }, { lat: 48, lon: 8 })).toBe(111_195);
  // 1449 m is 1.449 km and is shortened to "1,4 km"; 2000 m loses its ",0".
  expect([null, 849.6, 1000, 1449, 2000].map(fmtDist)).toEqual([
    "",
    "850 m",
    "1 km",
    "1,4 km",
    "2 km",
  ]);
});
