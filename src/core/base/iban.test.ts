/*
 * Checks validation with and without blanks, and grouping by four.
 */
import { expect, test } from "vitest";
import { fmtIban, ibanValid } from "./iban.ts";

// After the valid first row: one character short, wrong check digits, a valid Swiss number,
// letters for check digits.
test.each([
  ["de89 3704 0044 0532 0130 00", true],
  ["DE8937040044053201300", false],
  ["DE88370400440532013000", false],
  ["CH9300762011623852957", true],
  ["DEXX370400440532013000", false],
])("IBAN %s", (iban, valid) => {
  expect(ibanValid(iban)).toBe(valid);
  expect(fmtIban("ch9300762011623852957")).toBe("CH93 0076 2011 6238 5295 7");
});
