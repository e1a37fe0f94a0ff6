import { expect, test } from "vitest";
import { callLink } from "./phone.ts";

test.each([
  ["+49 (0)40 / 555-13", "tel:+494055513"],
  ["0041 ( 0 ) 31 555", "tel:004131555"],
  ["(0)40 555", "tel:040555"],
  ["+41 79 222 00 52", "tel:+41792220052"],
])("%s is called as %s", (number, link) => {
  expect(callLink(number)).toBe(link);
});
