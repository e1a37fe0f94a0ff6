/*
 * Checks the translation tables against each other and against the source code that uses them. The
 * first test looks at each entry by itself, the second compares directions to a settings tab with
 * the tab's own name, and the third searches the core sources for texts that have no entry. The
 * last two read source files as plain text, so they depend on how those files are written. Each
 * test gathers its findings in a list and expects it to be empty, so one run names them together.
 */
import { globSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { expect, test } from "vitest";
import type { Texts } from "../../core/base/i18n.ts";
import texts from "./index.ts";

/**
 * Sorted, because word order differs between languages: "{a} von {b}" and "{b} … {a}" both give
 * "{a},{b}". Repeats are kept, so a placeholder used twice in German must be used twice in the
 * translation. A text without placeholders gives an empty string.
 */
const placeholders = (text: string) => (text.match(/\{\w+\}/g) ?? []).sort().join();

test("every text has both translations, with its own placeholders, in one place", () => {
  // Spans the areas, since the same key in two files breaks no rule of the compiler.
  const seen = new Set<string>();
  const faults: string[] = [];
  for (const [german, translations] of texts.flatMap((area: Texts) => Object.entries(area))) {
    if (seen.has(german)) faults.push(`stands twice: ${german}`);
    seen.add(german);
    for (const translation of translations) {
      // Trimmed first, so a translation of nothing but spaces counts as empty.
      if (!translation.trim()) faults.push(`empty: ${german}`);
      if (placeholders(translation) !== placeholders(german)) faults.push(`parameters: ${german}`);
      if (/<\/?[a-z]|\u00a0/i.test(translation)) faults.push(`markup or hard space: ${german}`);
    }
  }
  expect(faults).toEqual([]);
});

test("the way to a tab of the settings names the tab as it is called there", () => {
  // Keyed by German text, so that a tab's label can be looked up for its own translations below.
  const rows = new Map(texts.flatMap((area: Texts) => Object.entries(area)));
  const source = readFileSync(join(import.meta.dirname, "../settings/tabs.ts"), "utf8");
  // Takes the label, the second string, from lines indented by exactly two spaces in the form
  // `key: ["word", "Label"]`. An entry wrapped over several lines or indented otherwise is not
  // found.
  const tabs = [...source.matchAll(/^ {2}\w+: \["\w+", "(.+)"\]/gm)].map(([, label = ""]) => label);
  const faults: string[] = [];
  for (const [german, translations] of rows) {
    // One text may hold several ways. Each runs from the arrow to the next full stop, closing
    // bracket, comma or closing quotation mark, so "Einstellungen → Pelmor Cloud." gives "Pelmor
    // Cloud". Ways directly after "Google Kalender (" are left out.
    for (const [, way = ""] of german.matchAll(
      /(?<!Google Kalender \()Einstellungen → ([^.),“]+)/g,
    )) {
      // The way may go on after the label, as "Pelmor Cloud öffnen" does, or give only the first
      // half of a double name: "A" finds the tab "A & B".
      const tab = tabs.find((label) => way.startsWith(label) || label.startsWith(`${way} & `));
      // With the full label, the translations must carry the tab's translated name. With the short
      // form the names are empty, so only the translated word for the settings and the arrow are
      // required. A tab without an entry gives undefined, which then fails the comparison.
      const names = tab && way.startsWith(tab) ? rows.get(tab) : ["", ""];
      // The order matches the pairs in the tables: index 0 is Albanian, index 1 French.
      const told = ["Cilësimet → ", "Paramètres → "].every((to, at) =>
        translations[at]?.includes(to + names?.[at]),
      );
      if (!tab || !told) faults.push(german);
    }
  }
  // Stands before the check of the faults, so that a pattern that no longer fits tabs.ts shows up
  // as such and not as a long list of wrong ways.
  expect(tabs).toContain("Pelmor Cloud");
  expect(faults).toEqual([]);
});

/** The compiler tests only what screens say. */
const SAID = /\btranslate\(\s*"([^"]+)"/g;

// Sees only a string in double quotes written directly as the first argument of `translate`. A
// text passed as a variable or a template is not looked up here.
test("what the logic puts into words by itself is translated too", () => {
  const rows = new Set(texts.flatMap((area: Texts) => Object.keys(area)));
  const core = join(import.meta.dirname, "../../core");
  // The paths found are relative to `core`, hence the join before reading. `matchAll` works on a
  // copy of the pattern, so the shared global SAID carries no position from one file into the
  // next.
  const missing = globSync("**/*.ts", { cwd: core, exclude: ["**/*.test.ts"] })
    .flatMap((file) => [...readFileSync(join(core, file), "utf8").matchAll(SAID)])
    .map(([, text = ""]) => text)
    .filter((text) => !rows.has(text));
  expect(missing).toEqual([]);
});
