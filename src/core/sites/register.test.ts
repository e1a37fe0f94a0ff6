/*
 * Checks how revisions count on, which scale stands for a drawing, and who still gets to see a
 * notice. The notices run through one small set of data that notify changes in place, so the steps
 * of that test build on each other.
 */
import { expect, test } from "vitest";
import { site } from "../documents/fixtures.ts";
import type { Drawing, DrawingNotice } from "./drawing.ts";
import { nextRev, notify, scaleText, unseen } from "./register.ts";

const plan: Drawing = {
  id: "plan",
  title: "Grundriss",
  kind: "pdf",
  ext: "pdf",
  size: 1,
  pages: 1,
  date: "2026-03-14",
  scale: { 10: { m: 1, n: 50 }, 2: { m: 1, cal: true } },
  marks: [],
};

test("the next revision follows the last one", () => {
  const cases = { "": "B", A: "B", b: "c", Y: "Z", Z: "", 1: "2", "09": "10", 99: "100", A1: "" };
  for (const [rev, next] of Object.entries(cases)) expect(nextRev(rev), rev).toBe(next);
  expect(nextRev("007")).toBe("008");
});

test("the first page with a scale tells it", () => {
  // Page 2 comes before page 10 by number, though not as text. It has a scale without n, which
  // gives an empty object; null means that no page has a scale.
  expect(scaleText(plan)).toEqual({});
  expect(scaleText({ scale: { 3: { m: 1, n: 100 } } })).toEqual({ n: 100 });
  expect(scaleText({ scale: {} })).toBeNull();
});

test("everybody but its author sees a notice, until he has seen it or its site is gone", () => {
  const data = { notices: [] as DrawingNotice[], sites: [site({ id: "s" })] };
  notify(data, "s", plan, { id: "ada", name: "Ada" }, { count: 3 });
  notify(data, "gone", plan, null);
  expect(unseen(data, "ada")).toEqual([]);
  expect(unseen(data, "nils")).toMatchObject([{ count: 3, isNew: true, by: "Ada" }]);
  const [first] = data.notices;
  // Only the presence of the user's key counts, not its value.
  if (first) first.seen.nils = 1;
  expect(unseen(data, "nils")).toEqual([]);
  // With the two from above this makes 202 notices; the oldest two drop out, the first among them.
  for (let i = 0; i < 200; i++) notify(data, "s", plan, null, { isVersion: true });
  expect(data.notices).toHaveLength(200);
  expect(data.notices).not.toContain(first);
});
