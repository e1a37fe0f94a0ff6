/*
 * Checks which offices a country gets, how they are labelled and filed, and how their tasks are
 * sorted. The country is module-wide state that the tests switch, so it goes back to "DE" after
 * each one.
 */
import { afterEach, expect, test } from "vitest";
import * as region from "../base/region.ts";
import {
  byUrgency,
  folderOf,
  kindOf,
  newOffice,
  newTask,
  type TaskStatus,
  usualOffices,
} from "./offices.ts";

afterEach(() => void region.set("DE"));

test.each([
  ["CH", ["ahv", "fak", "bvg", "uvg Suva", "ktg", "gav"]],
  ["DE", ["kk", "bg BG BAU", "soka SOKA-BAU", "bav"]],
  ["FR", ["kk", "bg BG BAU", "soka SOKA-BAU", "bav"]],
])("the usual offices of %s", (land, expected) => {
  region.set(land);
  const offices = usualOffices();
  // Kinds without a usual name would leave a trailing space, hence the trim. "FR" gets the German
  // table, as does every country but "CH".
  expect(offices.map(({ kind, name }) => `${kind} ${name}`.trim())).toEqual(expected);
  expect(offices.filter(({ portal }) => portal).map(({ kind }) => kind)).toEqual(
    land === "CH" ? ["uvg"] : [],
  );
  expect(offices.find(({ kind }) => kind === "gav")?.applicable).toBe(
    land === "CH" ? "pruefen" : undefined,
  );
});

test("an office of another country keeps its kind under a general label", () => {
  // The country is still "DE" here, whose table lacks "uvg"; the stored kind is untouched and
  // finds its label again under "CH".
  expect(kindOf(newOffice("uvg")).label).toBe("Andere Stelle");
  region.set("CH");
  expect(kindOf(newOffice("uvg")).label).toBe("Unfallversicherung – UVG / Suva");
});

// Names that leave nothing usable, or that Windows reserves for devices even with an extension,
// fall back to the kind.
test.each([
  ["Suva Bern", "Suva_Bern"],
  ["", "other"],
  ["..", "other"],
  ["CON", "other"],
  ["Lpt1.Büro", "other"],
  ["Kasse AG.", "Kasse_AG"],
  ["../Daten", "..Daten"],
])("the papers of the office %j lie in the folder %j", (name, folder) => {
  expect(folderOf({ name, kind: "other" })).toBe(`Sozialversicherungen/${folder}`);
});

// Submitted and awaiting confirmation still count as open. A done task comes last despite the
// earliest date, even after an open one without a date.
test("what is open and due first comes first", () => {
  const task = (due: string, status: TaskStatus) => ({ ...newTask({ resp: "" }), due, status });
  const tasks = [
    task("2026-01-01", "erledigt"),
    task("", "offen"),
    task("2026-03-01", "uebermittelt"),
    task("2026-02-01", "bestaetigung"),
  ];
  expect(tasks.sort(byUrgency).map(({ due }) => due)).toEqual([
    "2026-02-01",
    "2026-03-01",
    "",
    "2026-01-01",
  ]);
});
