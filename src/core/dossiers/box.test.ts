/*
 * Checks how the documents of a category are sorted, counted per year and narrowed to the shown
 * year, and which years, reminders and periods are offered when filing. The year cases share one
 * list of documents and one category with years and months, which the period cases override field
 * by field. Results are compared as titles, because the helper uses the title as the id.
 */
import { expect, test } from "vitest";
import { ALL_YEARS, likelyPeriod, listed, reminderChoices, yearChoices } from "./box.ts";
import type { StoredFile } from "./file.ts";

const file = (id: string, filed: string, fields: Partial<StoredFile> = {}): StoredFile => ({
  id,
  cat: "lohn",
  title: id,
  name: `${id}.pdf`,
  ext: "pdf",
  mime: "application/pdf",
  size: 1,
  addedAt: new Date(`${filed}T12:00`).getTime(),
  addedBy: "",
  expires: "",
  remind: 30,
  note: "",
  old: false,
  ...fields,
});

/**
 * Six of the seven belong to "lohn". "ohne Jahr" has no year of its own, so its filing date puts
 * it in 2025.
 */
const docs = [
  file("Mai", "2026-06-02", { year: 2026, month: 5 }),
  file("ganzes Jahr", "2026-12-01", { year: 2026 }),
  file("Juni", "2026-07-02", { year: 2026, month: 6 }),
  file("Juni, falsch", "2026-07-01", { year: 2026, month: 6, old: true }),
  file("nachgereicht", "2026-08-01", { year: 2024, month: 12 }),
  file("ohne Jahr", "2025-03-01"),
  file("anderswo", "2026-07-02", { cat: "vertrag" }),
];
const PAYSLIPS = { id: "lohn", label: "Lohnabrechnungen", years: true, months: true };

/**
 * 1999 has no documents, so the newest year, 2026, is shown instead.
 */
const cases: [wanted: number | undefined, year: number, current: string][] = [
  [undefined, 2026, "Juni, Mai, ganzes Jahr"],
  [2025, 2025, "ohne Jahr"],
  [ALL_YEARS, ALL_YEARS, "Juni, Mai, ganzes Jahr, ohne Jahr, nachgereicht"],
  [1999, 2026, "Juni, Mai, ganzes Jahr"],
];
test.each(cases)("of the year %s the box shows %s: %s", (wanted, year, current) => {
  const shown = listed(docs, PAYSLIPS, wanted);
  expect(shown).toMatchObject({ year, count: 6 });
  // The count for 2026 includes the earlier version, although `current` leaves it out.
  expect(shown.years).toEqual([
    [2026, 4],
    [2025, 1],
    [2024, 1],
  ]);
  expect(shown.current.map(({ id }) => id).join(", ")).toBe(current);
});

test("without years the newest comes first, and earlier versions stand apart", () => {
  const shown = listed(docs, { id: "lohn", label: "Lohn" });
  expect(shown.current.map(({ id }) => id)).toEqual([
    "ganzes Jahr",
    "nachgereicht",
    "Juni",
    "Mai",
    "ohne Jahr",
  ]);
  expect(shown.earlier.map(({ id }) => id)).toEqual(["Juni, falsch"]);
});

test("a year or reminder that a document has already is among the choices", () => {
  expect(yearChoices(2026)).toHaveLength(12);
  // Twelve years run from 2027 down to 2016; 2009 lies outside them and is added at the end.
  expect(yearChoices(2026, 2009).slice(-2)).toEqual([2016, 2009]);
  expect(yearChoices(2026, 2026)).toHaveLength(12);
  expect(reminderChoices(45)).toEqual([14, 30, 45, 60, 90]);
});

/**
 * In January the month before is December of the previous year, hence 2025/12.
 */
const periods: [today: string, fields: object, year: number, month: number][] = [
  ["2026-06-02", {}, 2026, 5],
  ["2026-01-09", {}, 2025, 12],
  ["2026-01-09", { months: false, yearBack: 1 }, 2025, 0],
  ["2026-01-09", { months: false }, 2026, 0],
  ["2026-01-09", { years: false }, 0, 0],
];
test.each(periods)("what is filed on %s with %o is of %s/%s", (today, fields, year, month) => {
  expect(likelyPeriod({ ...PAYSLIPS, ...fields }, today, true)).toEqual({ year, month });
});
