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
