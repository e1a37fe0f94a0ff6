import { globSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { expect, test } from "vitest";
import type { Texts } from "../../core/base/i18n.ts";
import texts from "./index.ts";

const placeholders = (text: string) => (text.match(/\{\w+\}/g) ?? []).sort().join();

test("every text has both translations, with its own placeholders, in one place", () => {
  const seen = new Set<string>();
  const faults: string[] = [];
  for (const [german, translations] of texts.flatMap((area: Texts) => Object.entries(area))) {
    if (seen.has(german)) faults.push(`stands twice: ${german}`);
    seen.add(german);
    for (const translation of translations) {
      if (!translation.trim()) faults.push(`empty: ${german}`);
      if (placeholders(translation) !== placeholders(german)) faults.push(`parameters: ${german}`);
      if (/<\/?[a-z]|\u00a0/i.test(translation)) faults.push(`markup or hard space: ${german}`);
    }
  }
  expect(faults).toEqual([]);
});

/** The compiler tests only what screens say. */
const SAID = /\btranslate\(\s*"([^"]+)"/g;

test("what the logic puts into words by itself is translated too", () => {
  const rows = new Set(texts.flatMap((area: Texts) => Object.keys(area)));
  const core = join(import.meta.dirname, "../../core");
  const missing = globSync("**/*.ts", { cwd: core, exclude: ["**/*.test.ts"] })
    .flatMap((file) => [...readFileSync(join(core, file), "utf8").matchAll(SAID)])
    .map(([, text = ""]) => text)
    .filter((text) => !rows.has(text));
  expect(missing).toEqual([]);
});
