/*
 * Sends values through pack and unpack as one joined message and checks that they return unchanged
 * and that a shortened message throws.
 */
import { expect, test } from "vitest";
import { JsonBytes, pack, unpack } from "./wire.ts";

const travel = (value: unknown) => unpack(new Uint8Array(Buffer.concat(pack(value))));

test("values come back as they were sent, bytes as bytes", () => {
  const photo = Uint8Array.from([0, 255, 1]);
  const data = new JsonBytes(new TextEncoder().encode('{"ct":"ä"}'));
  const message = [
    "Rechnungen/Ä.pdf",
    photo,
    { data, meta: null, deep: [photo, new Uint8Array()] },
  ];
  expect(travel(message)).toEqual(message);
  expect(travel(Buffer.from(photo))).toEqual(photo);
  for (const plain of [undefined, null, 0, "", "é\u0000"]) expect(travel(plain)).toBe(plain);
});

test("a message that broke off is refused", () => {
  const whole = Buffer.concat(pack([new Uint8Array(100)]));
  // The head still announces 100 bytes, so the part would end one byte past the shortened message.
  expect(() => unpack(whole.subarray(0, -1))).toThrow();
});
