/*
 * Checks both directions of the base64 conversion against Node's Buffer, first with the built-in
 * methods where the platform has them, then through the fallback loops.
 */
import { expect, test } from "vitest";
import { b64ToBytes, bytesToB64 } from "./bytes.ts";

test("base64 goes there and back with and without the platform's help", () => {
  // Longer than four chunks of 24,576 bytes, so the fallback has to join five pieces.
  const bytes = Uint8Array.from({ length: 100_001 }, (_, i) => (i * 7) % 256);
  const expected = Buffer.from(bytes).toString("base64");
  const { toBase64 } = Uint8Array.prototype;
  const { fromBase64 } = Uint8Array;
  try {
    for (const native of [true, false]) {
      if (!native) {
        Object.assign(Uint8Array.prototype, { toBase64: undefined });
        Object.assign(Uint8Array, { fromBase64: undefined });
      }
      expect(bytesToB64(bytes)).toBe(expected);
      expect(Buffer.from(b64ToBytes(expected)).equals(Buffer.from(bytes))).toBe(true);
      expect(() => b64ToBytes("kein*Base64")).toThrow();
    }
  } finally {
    // Restored even after a failed expectation, since the change is global.
    if (toBase64) Object.assign(Uint8Array.prototype, { toBase64 });
    if (fromBase64) Object.assign(Uint8Array, { fromBase64 });
  }
});
