/*
 * Checks how labelSheets wraps and shortens vehicle names, by picking the text items of the first
 * sheet by their font size.
 */
import { expect, test } from "vitest";
import { emptyData } from "../../data/index.ts";
import { vehicle } from "../../documents/fixtures.ts";
import { labelSheets } from "./labels.ts";

const { settings } = emptyData();

test("each label says what fits on it", () => {
  const names = [
    "Transporter",
    "Mercedes-Benz Sprinter 317 CDI mit Dachgepäckträger, Werkstattregal und Anhängerkupplung",
    "Donaudampfschifffahrtsgesellschaftskapitän",
  ];
  const vehicles = names.map((name) => vehicle({ name, internalNo: "F-7" }));
  const [page] = labelSheets(vehicles, settings, ({ id }) => `https://cloud.example/team#fz=${id}`);
  const written = (page?.items ?? []).filter((item) => item.t === "text");
  const said = (size: number) => written.filter(({ s }) => s === size).map(({ v }) => v);
  // Size 11.5 belongs to titles alone. Three names give four lines, since only the second wraps; a
  // cut line ends in "…".
  expect(said(11.5)).toEqual([
    "Transporter",
    "Mercedes-Benz",
    "Sprinter 317 CDI …",
    "Donaudampfschif…",
  ]);
  expect(said(10)).toEqual(["F-7", "F-7", "F-7"]);
});
