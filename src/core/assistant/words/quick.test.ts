/*
 * Holds patterns rewritten by quick against their originals, one sign at a time.
 */
import { expect, test } from "vitest";
import { quick } from "./quick.ts";

test.each([/\p{L}/iu, /\p{L}/u, /\p{Lu}/u, /[^\p{Ll}\d]/u, /^[\p{L}\d]\p{L}?$/iu])(
  "%s finds the same when it is quick",
  (pattern) => {
    // Spreading splits by code point, so the emoji stays one sign.
    const signs = [..."aZßẞÉçłŁžΩжЖễﬁ7²µ€–’[-] 😀"];
    const found = (own: RegExp) => signs.filter((sign) => own.test(sign));
    expect(found(quick(pattern))).toEqual(found(pattern));
  },
);
