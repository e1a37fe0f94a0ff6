/*
 * Checks how written numbers become links and digits to dial, and which numbers a typed text
 * finds.
 */
import { expect, test } from "vitest";
import { callLink, dialledAbroad, numberMatcher } from "./phone.ts";

// The zero behind +49 goes, with or without brackets. Behind +39 it stays, as it does where no
// country's code stands in front.
test.each([
  ["+49 (0)40 / 555-13", "tel:+494055513"],
  ["0041 ( 0 ) 31 555", "tel:004131555"],
  ["(0)40 555", "tel:040555"],
  ["+41 79 222 00 52", "tel:+41792220052"],
  ["+49 0171 3920066", "tel:+491713920066"],
  ["+39 06 555", "tel:+3906555"],
])("%s is called as %s", (number, link) => {
  expect(callLink(number)).toBe(link);
});

test.each([
  ["0151 234 56 78", "DE", "491512345678"],
  ["079 222 00 52", "CH", "41792220052"],
  ["(0)79 222 00 52", "CH", "41792220052"],
  ["0049 (0)151 234", "FR", "49151234"],
  ["+33 6 12 34", "DE", "3361234"],
  ["", "DE", ""],
] as const)("%s in %s is %s from anywhere", (number, country, digits) => {
  expect(dialledAbroad(number, country)).toBe(digits);
});

// The first is found by its end: 491713920051 ends with 1713920051. "50667" has five digits, one
// too few for a search.
test.each([
  ["+49 171 39200-51", "0171 3920051", true],
  ["017139200", "+49 (0)171 / 39 200 51", true],
  ["0041 079 123 45 67", "+41 79 123 45 67", true],
  ["0171 39200 52", "0171 3920051", false],
  // A postcode, a name.
  ["50667", "0221 50667 1", false],
  ["Haus 1713920", "0171 3920051", false],
])("%s finds %s: %s", (typed, number, isFound) => {
  expect(numberMatcher(typed)(number)).toBe(isFound);
});
