/*
 * Compares the payment text line by line, since a field is known by its position alone, and checks
 * symbols by their size, their format bits and the longest text they take.
 */
import { describe, expect, test } from "vitest";
import { encode, epc } from "./qr.ts";

describe("epc", () => {
  test("puts every field on its line", () => {
    const payment = {
      name: "Maler Müller",
      iban: "de89 3704 0044 0532 0130 00",
      amountCents: 123450,
    };
    expect(epc({ ...payment, bic: "cobade ff", text: "RE-2026-0042" }).split("\n")).toEqual([
      ...["BCD", "002", "1", "SCT", "COBADEFF", "Maler Müller", "DE89370400440532013000"],
      ...["EUR1234.50", "", "", "RE-2026-0042"],
    ]);
    expect(epc(payment).split("\n")).toHaveLength(11);
  });

  test("keeps lines in place and within their length", () => {
    // The line break becomes one space, so the name has 93 characters and loses the last 23; the
    // text has 202 and is cut to 140.
    const name = `Müller\r\nMaler ${"x".repeat(80)}`;
    const lines = epc({ name, amountCents: 5, text: `a\n${"y".repeat(200)}` }).split("\n");
    expect(lines[5]).toBe(name.replace("\r\n", " ").slice(0, 70));
    expect(lines[7]).toBe("EUR0.05");
    expect(lines[10]).toBe(`a ${"y".repeat(138)}`);
    expect(lines).toHaveLength(11);
  });
});

describe("encode", () => {
  test.each([
    ["L", 0b01],
    ["M", 0b00],
    ["Q", 0b11],
    ["H", 0b10],
  ] as const)("keeps level %s, rows from the top", (level, indicator) => {
    const { size, mod } = encode("1", level);
    expect(size).toBe(21);
    // The first two format bits stand in row 8 from the left, masked with 10.
    const bits = (Number(mod[8]?.[0]) << 1) | Number(mod[8]?.[1]);
    expect(bits ^ 0b10).toBe(indicator);
  });

  test("refuses what no symbol holds", () => {
    // Each ü takes two bytes in UTF-8: 1165 make 2330 and just fit version 40 at level M, which
    // holds 2331; one more makes 2332.
    expect(encode("ü".repeat(1165), "M").size).toBe(177);
    expect(() => encode("ü".repeat(1166), "M")).toThrow();
  });
});
