/*
 * Compares the hash with Node's own. Each "ä" takes two bytes in UTF-8, so 56 of them make 112
 * bytes.
 */
import { createHash } from "node:crypto";
import { expect, test } from "vitest";
import { sha256 } from "./sha256.ts";

test("SHA-256 agrees with the platform's at every padding length", () => {
  for (const length of [0, 1, 55, 56, 63, 64, 65, 119, 120, 1000]) {
    const text = "ä".repeat(length);
    expect(sha256(text)).toBe(createHash("sha256").update(text).digest("hex"));
  }
});
