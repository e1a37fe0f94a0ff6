import { cpuUsage } from "node:process";
import { expect, test } from "vitest";
import {
  area,
  calibrate,
  length,
  ofRatio,
  type Point,
  perimeter,
  readLines,
  sharpness,
  type TextLine,
  textLines,
  value,
} from "./measure.ts";

const line = (s: string, fields: Partial<TextLine> = {}): TextLine => ({
  s,
  x: 0,
  y: 0,
  w: 40,
  h: 8,
  ...fields,
});

const ROOM: Point[] = [
  [0, 0],
  [4, 0],
  [4, 3],
  [0, 3],
];

test("lengths and areas follow the scale of their page", () => {
  expect([length(ROOM), perimeter(ROOM), area(ROOM)]).toEqual([11, 14, 12]);
  expect([length(ROOM.slice(0, 1)), perimeter(ROOM.slice(0, 2)), area(ROOM.slice(0, 2))]).toEqual([
    0, 4, 0,
  ]);
  const pts: [number, number][] = ROOM.map(([x, y]) => [x * 72, y * 72]);
  const drawing = { scale: { 1: { m: ofRatio(100) } } };
  // An inch at 1:100 is 2.54 m.
  expect(value(drawing, { page: 1, type: "len", pts })).toBeCloseTo(11 * 2.54, 9);
  expect(value(drawing, { page: 1, type: "area", pts })).toBeCloseTo(12 * 2.54 ** 2, 9);
  expect(value(drawing, { page: 2, type: "area", pts })).toBeNull();
  expect([calibrate([0, 0], [3, 4], 2), calibrate([1, 1], [1, 1], 2)]).toEqual([0.4, null]);
  expect(calibrate([0, 0], [3, 4], 0)).toBeNull();
});

test("a page is drawn anew only where that makes it sharper", () => {
  const page = { w: 2048, h: 1024, fit: 0.5 };
  const zooms = [0.05, 0.5, 1, 2, 12];
  expect(zooms.map((zoom) => sharpness(page, zoom, 2))).toEqual([1, 1, 2, 4, 4]);
});

test("the scale that a page names most often is its scale", () => {
  const cases: [scale: number | null, texts: string[]][] = [
    [50, ["1:50", "M 1:100", "Schnitt 1 : 50"]],
    [50, ["1:100", "1:50"]],
    [50, ["1:100 1:50 1:50"]],
    [100, ["Maßstab 1:100,"]],
    [200, ["(Échelle 1:200)"]],
    [null, ["1:75", "1:100.", "1:5", "11:50"]],
  ];
  for (const [scale, texts] of cases) {
    expect(readLines(texts.map((s) => line(s))).scale, texts.join()).toBe(scale);
  }
});

test("rooms have the name beside or above their area", () => {
  const cases: [text: string, name: string | null, area?: number][] = [
    ["Bad 6,45 m²", "Bad", 6.45],
    ["Küche NF: 12.5 m2", "Küche", 12.5],
    ["Zimmer Fläche = 9 m²", "Zimmer", 9],
    ["F: 3 m²", "Raum", 3],
    ["Fuge 0,3 m²", null],
    ["Park 5000 m²", null],
    ["Hof 1.234,50 m²", null],
    [`${"Ab".repeat(40)} 3 m²`, "Ab".repeat(30), 3],
  ];
  for (const [text, name, area] of cases) {
    const rooms = readLines([line(text)]).rooms.map((room) => [room.name, room.area]);
    expect(rooms, text).toEqual(name === null ? [] : [[name, area]]);
  }
  const stacked = [
    line("Flur", { y: 70 }),
    line("Wohnen", { y: 90 }),
    line("Bad", { x: 300, y: 95 }),
    line("18 m²", { y: 100 }),
  ];
  expect(readLines(stacked).rooms).toEqual([{ name: "Wohnen", area: 18, x: 20, y: 100 }]);
});

test("pieces side by side are one line, also among 20,000 of them", () => {
  const piece = (text: string, x: number, y: number) => ({ text, x, y, w: 10, h: 8 });
  const lines = textLines([
    piece("m²", 24, 10.5),
    piece("6,45", 12, 10),
    piece(" ", 0, 10),
    piece("Bad", 0, 11),
    piece("Flur", 90, 10),
  ]);
  expect(lines.map(({ s }) => s)).toEqual(["6,45 m²", "Flur", "Bad"]);

  const many = Array.from({ length: 20_000 }, (_, i) => piece("x", (i % 100) * 50, i / 10));
  const begun = cpuUsage();
  textLines(many);
  expect(cpuUsage(begun).user).toBeLessThan(1_500_000);
});
