/*
 * Builds invoices with and without payments and checks which wording defaultsOf picks for a given
 * day, level and language, then which deadline defaultDeadline proposes. The placeholder {faellig}
 * is still in the texts at this point.
 */
import { expect, test } from "vitest";
import { applyCountry, emptyData } from "../../data/index.ts";
import { invoice, paid } from "../fixtures.ts";
import { defaultDeadline, defaultsOf, type Level } from "./reminders.ts";

test("a reminder says what is true of its invoice", () => {
  const data = emptyData();
  const due = { dueDate: "2026-03-28" };
  const text = (level: Level, today: string, lang: "de" | "fr", ...payments: number[]) => {
    const doc = invoice({ ...due, lang, payments: payments.map((amount) => paid(amount)) });
    return defaultsOf(data, doc, level, today).text;
  };
  expect(text(1, "2026-03-29", "de")).toBe(data.settings.texts.reminder1);
  expect(text(1, "2026-03-29", "de", 100)).toContain("noch nicht ganz beglichen wurde");
  // On the due date itself the invoice isn't late yet, and the sentence for that also replaces the
  // one about a part payment.
  expect(text(1, "2026-03-28", "de", 100)).toMatch(/^wir möchten .* ist am \{faellig\} fällig/);
  expect(text(2, "2026-03-29", "de")).toContain("keinen Zahlungseingang");
  expect(text(2, "2026-03-29", "de", 100)).toMatch(
    /bis heute erst ein Teil des Betrags .*, obwohl/,
  );
  for (const land of ["CH", "FR"]) {
    applyCountry(data, land);
    for (const level of [1, 2] as const) {
      const changed = [text(level, "2026-03-29", "fr", 100), text(level, "2026-03-29", "fr")];
      // One pattern has to match the partly paid invoice and miss the unpaid one, in the wording
      // of either country.
      expect(changed[0], `${land} ${level}`).toMatch(/entièrement réglée|qu’une partie du/);
      expect(changed[1]).not.toMatch(/entièrement réglée|qu’une partie du/);
    }
    expect(text(1, "2026-03-20", "fr")).toMatch(/sera (échu|exigible) le \{faellig\}/);
  }
  // The loop ends on FR, which the tests after this one shouldn't start with.
  applyCountry(data, "DE");
});

test("no reminder gives less time than its invoice", () => {
  const data = emptyData();
  // Seven days from 2026-03-20 make 2026-03-27; only the due date in April is later and wins.
  const deadline = (dueDate: string) => defaultDeadline(data, { dueDate }, "2026-03-20");
  expect([deadline("2026-03-10"), deadline("2026-04-15"), deadline("")]).toEqual([
    "2026-03-27",
    "2026-04-15",
    "2026-03-27",
  ]);
});
