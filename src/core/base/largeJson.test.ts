/*
 * Sets tiny limits so that small samples take the member-by-member path, and compares the result
 * with the value that was serialized.
 */
import { expect, test } from "vitest";
import { parseLarge } from "./largeJson.ts";

const bytes = (text: string) => new TextEncoder().encode(text);

test("reads member by member what JSON.parse reads whole", () => {
  // Brackets, commas and escaped quotes inside texts must not count as structure.
  const backup = {
    firm: 'Müller, "Söhne" {GmbH} \\',
    users: [{ name: "a]b" }, [], 7, null],
    data: { iv: "x", ct: "y".repeat(40) },
    none: {},
  };
  for (const indent of [0, 2]) {
    expect(parseLarge(bytes(JSON.stringify(backup, null, indent)), 8)).toEqual(backup);
  }
});

test("a text that broke off is refused, wherever that was", () => {
  const whole = JSON.stringify({ a: [1, { b: "}" }], c: { d: [2] } });
  // Covers every proper prefix, from the empty text to the one lacking only its last brace.
  for (let end = 0; end < whole.length; end++) {
    expect(() => parseLarge(bytes(whole.slice(0, end)), 4), whole.slice(0, end)).toThrow(
      SyntaxError,
    );
  }
});
