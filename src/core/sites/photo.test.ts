/*
 * Checks how the pictures of a site are put in order for a catalog and how a cut-out is
 * calculated, with plain values and no image files. The order is tested through ids alone: the
 * album goes through ordered, which asks cover for its first picture, and the result is reduced to
 * ids. The cut-out is tested with a table of shapes for one picture size.
 */
import { expect, test } from "vitest";
import { centred, cover, ordered, type Photo } from "./photo.ts";

/**
 * Only id and phase vary, because cover and ordered read nothing else of a photo. All get the same
 * date, so no expected order here can come from the dates.
 */
const photo = (id: string, phase: Photo["phase"]): Photo => ({
  id,
  phase,
  title: "",
  date: "2026-03-14",
  w: 1600,
  h: 1200,
});

test("a catalog shows the cover first, then from the result back to the beginning", () => {
  // A1 stands before A2 on purpose: cover takes the last finished picture in the array, so the
  // fallback can be told apart from a search that starts at the front.
  const photos = [
    photo("P1", "vorher"),
    photo("A1", "nachher"),
    photo("D1", "waehrend"),
    photo("A2", "nachher"),
  ];
  const ids = (coverPhoto: string) => ordered({ photos, coverPhoto }).map(({ id }) => id);
  // D1 is found by its id and leads. The others follow by phase, A1 and A2 in the order of the
  // array, then P1; D1 is left out of its own phase, otherwise it would appear twice.
  expect(ids("D1")).toEqual(["D1", "A1", "A2", "P1"]);
  // No photo has this id, so the last finished one, A2, becomes the cover and A1 follows as the
  // rest of its phase. A cover that was deleted therefore needs no repair in the album.
  expect(ids("gone")).toEqual(["A2", "A1", "D1", "P1"]);
  // With neither a match by id nor a finished picture, the first of the array is the last resort.
  expect(cover({ photos: photos.slice(0, 1), coverPhoto: "" })?.id).toBe("P1");
  // Without photos cover gives undefined, and ordered must answer with an empty list instead of a
  // list that holds undefined.
  expect(ordered({ photos: [], coverPhoto: "" })).toEqual([]);
});

test("a cut-out comes from the middle and is never enlarged", () => {
  // All rows cut a picture of 1600 × 1200. Shape 1 is bound by the height: 1200 wide, so (1600 -
  // 1200) / 2 = 200 is cut off at the left, and 1400 does not enlarge it. Shape 2 is bound by the
  // width: 1600 × 800, so y is 200, and the output shrinks to 500 × 250. Shape 4 / 3 fits exactly,
  // and 9000 still gives 1600.
  const cases: [aspect: number, widest: number, x: number, y: number, w: number, h: number][] = [
    [1, 1400, 200, 0, 1200, 1200],
    [2, 500, 0, 200, 500, 250],
    [4 / 3, 9000, 0, 0, 1600, 1200],
  ];
  for (const [aspect, widest, x, y, w, h] of cases) {
    // x and y belong to the cut in the source picture, w and h to the size of the output. The
    // width and height of the cut are not compared here.
    expect(centred(1600, 1200, aspect, widest)).toMatchObject({ x, y, w, h });
  }
});
