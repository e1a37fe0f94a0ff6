import { expect, test } from "vitest";
import { type Cents, toCents } from "../base/money.ts";
import { offer, title, work } from "../documents/fixtures.ts";
import type { CatalogItem } from "../sales/service.ts";
import { byText, split, type Trade } from "./trades.ts";

const words: [text: string, trade: Trade | undefined][] = [
  ["Kabel verlegen", "elektro"],
  ["WC-Anlage", "sanitaer"],
  ["Haustür", undefined],
  ["Tür einbauen", "fenster"],
  ["Fußboden schleifen", "fliesen"],
  ["ERDARBEITEN, AUSHUB", "erde"],
  ["Démolition d’un mur", "abbruch"],
  ["Entreprise Dupont", undefined],
  ["", undefined],
];
test.each(words)("%s belongs to %s", (text, trade) => {
  expect(byText(text)).toBe(trade);
});

const catalog = [
  { name: "Wand", cat: "Trockenbau" },
  { name: "Wand", cat: "Fliesen" },
  { name: "Kies", cat: "Material", trade: "eigenes" },
  { name: "Sockel", cat: "Material" },
] as CatalogItem[];

test("material counts to the work before it, else to the title, and nothing is lost in rounding", () => {
  const items = [
    work(10, { name: "Anfahrt" }),
    title("Elektroarbeiten"),
    work(20, { name: "Schrauben" }),
    work(30, { name: "Wand" }),
    work(40, { name: "Sockel" }),
    work(99, { name: "Wand", optional: true }),
    title("Sonstiges"),
    work(50, { name: "Kies" }),
  ];
  const euros = (units: number) => toCents(units);
  expect([...split(offer({ items }), { catalog })]).toEqual([
    ["allgemein", euros(10)],
    ["elektro", euros(20)],
    ["trockenbau", euros(70)],
    ["eigenes", euros(50)],
  ]);

  const thirds = offer({
    items: ["Kabel", "Dach", "Maler"].map((name) => work(3.33, { name })),
    discount: { type: "percent", value: 10 },
  });
  expect([...split(thirds, { catalog }).values()]).toEqual([299, 300, 300] as Cents[]);
});
