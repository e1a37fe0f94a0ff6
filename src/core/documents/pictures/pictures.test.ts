/*
 * Checks the size limit for kept pictures, the removal of a plain background and the layout of
 * attachment pages. The background tests paint small synthetic photos in memory, run cutOut on
 * them and read single pixels back, so every expected number can be worked out by hand. cutOut
 * changes the pixels it is given, which is why each test paints its own photo.
 */
import { describe, expect, test } from "vitest";
import type { Annex } from "../doc.ts";
import { H, W } from "../page.ts";
import { annexLabel, annexPage, type Box, cutOut, keptSize, type Pixels } from "./index.ts";

test("a picture is kept with 1600 pixels at most, and never enlarged", () => {
  expect(keptSize(4000, 3000)).toEqual({ w: 1600, h: 1200 });
  expect(keptSize(3000, 4000)).toEqual({ w: 1200, h: 1600 });
  expect(keptSize(800, 600)).toEqual({ w: 800, h: 600 });
  // The scale is 0.08, so the short side would round from 0.24 to 0; it is held at 1.
  expect(keptSize(20_000, 3)).toEqual({ w: 1600, h: 1 });
});

// ---- Without background ----

const SIDE = 100;
const GROUND = [236, 234, 230];

/** A picture of 100 × 100 pixels on a light ground, with a rectangle of one grey. */
function photo({ x, y, w, h }: Box, grey: number): Pixels {
  const data = new Uint8ClampedArray(SIDE * SIDE * 4);
  for (let at = 0; at < SIDE * SIDE; at++) {
    const [column, row] = [at % SIDE, Math.floor(at / SIDE)];
    const isInside = column >= x && column < x + w && row >= y && row < y + h;
    data.set(isInside ? [grey, grey, grey, 255] : [...GROUND, 255], at * 4);
  }
  return { data, width: SIDE, height: SIDE };
}

const colour = ({ data }: Pixels, x: number, y: number) => [
  ...data.subarray((y * SIDE + x) * 4, (y * SIDE + x) * 4 + 4),
];

describe("an object is taken off its background", () => {
  const object = { x: 30, y: 40, w: 50, h: 20 };

  test("the ground becomes white, the picture ends around the object", () => {
    const picture = photo(object, 60);
    // A hole in the object is no background: nothing leads there from the border.
    picture.data.set([...GROUND, 255], (50 * SIDE + 50) * 4);
    // The margin is 4 % of the longer side plus 4, here 2 + 4 = 6, on each side of the object: x
    // is 30 - 6 = 24 and the width 50 + 12 = 62.
    expect(cutOut(picture, 38)).toEqual({ x: 24, y: 34, w: 62, h: 32 });
    expect(colour(picture, 0, 0)).toEqual([255, 255, 255, 255]);
    expect(colour(picture, 31, 41)).toEqual([60, 60, 60, 255]);
    expect(colour(picture, 50, 50)).toEqual([...GROUND, 255]);
  });

  test("an edge in a colour near the ground's fades into the white", () => {
    const picture = photo(object, 200);
    expect(cutOut(picture, 38)).not.toBeNull();
    const [edge = 0] = colour(picture, 30, 45);
    // 58 away from the ground: 0.85 × (1 − 20 / 45.6) of the way to white.
    expect(edge).toBe(226);
    expect(colour(picture, 31, 45)[0]).toBe(200);
  });

  // Each case ends at another check. No pixel is left outside the mask; the speck leaves 97.75 %
  // background, over the 97 % limit; the filling object leaves 3.96 %, under the 4 % limit. In the
  // last one grey is the border's median, and 70 of the 200 sampled pixels lie far from it,
  // exactly the 35 % that is refused.
  test.each([
    ["there is nothing but ground", { x: 0, y: 0, w: 0, h: 0 }],
    ["the object is a speck", { x: 50, y: 50, w: 15, h: 15 }],
    ["the object fills the picture", { x: 1, y: 1, w: 98, h: 98 }],
    ["the border shows other things", { x: 0, y: 20, w: 100, h: 80 }],
  ])("the picture stays as it is when %s", (_, box) => {
    const picture = photo(box, 60);
    const before = picture.data.slice();
    expect(cutOut(picture, 38)).toBeNull();
    expect(picture.data).toEqual(before);
  });
});

// ---- Attachments ----

test("a page of an attachment names it and holds its picture between the margins", () => {
  const plan = { title: "Plan" } as Annex;
  expect(annexLabel(plan, "de", 1, { number: 2, count: 3 })).toBe("Anlage 1 – Plan (2/3)");
  expect(annexLabel(plan, "fr", 2, { number: 1, count: 1 })).toBe("Annexe 2 – Plan");
  expect(annexLabel({ title: "" }, "de", 3)).toBe("Anlage 3");

  const pictureOf = (w: number, h: number) => annexPage("", { id: "a", w, h }).items[1];
  const wide = pictureOf(100, 50);
  // The width limits this picture and the height the next one, which is then centred between the
  // sides.
  expect(wide).toMatchObject({ x: 28, y: 40, w: W - 56 });
  const high = pictureOf(100, 1000);
  expect(high).toMatchObject({ y: 40, h: H - 68, x: (W - (H - 68) / 10) / 2 });
});
