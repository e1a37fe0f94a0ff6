/*
 * Checks the text of the notices against the dependencies in package.json: each needs a table row
 * and a licence section.
 */
import { expect, test } from "vitest";
import { dependencies, notices } from "./notices.ts";

test("whatever is built into the program is named, and its licence travels with it", () => {
  const text = notices();
  for (const name of Object.keys(dependencies())) {
    expect(text.toLowerCase()).toMatch(new RegExp(`^\\|.*${name}`, "m"));
    // The language models have no licence file of their own.
    const owner = name.replace(/^@tesseract.js-data.*/, "tesseract.js");
    // The "=" ends a separator line, so only a section's heading matches.
    expect(text.toLowerCase()).toContain(`=\n\n${owner}/licen`);
  }
  expect(text).toContain("LIBERATION FONT SOFTWARE");
});
