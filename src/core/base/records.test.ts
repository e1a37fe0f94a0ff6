/*
 * Checks lookup by id in a list that changes, and JSON with a fixed order of members.
 */
import { expect, test } from "vitest";
import { byId, stableJSON } from "./records.ts";

test("a record is found wherever it has moved to", () => {
  const list = ["a", "b", "c"].map((id) => ({ id }));
  const [a, b, c] = list;
  expect(byId(list, "b")).toBe(b);
  // b moves from place 1 to 0; its remembered place now holds c, so the list is searched again.
  list.shift();
  expect(byId(list, "b")).toBe(b);
  list.pop();
  expect(byId(list, "c")).toBeUndefined();
  list.push(c as never, a as never);
  expect([byId(list, "c"), byId(list, "a")]).toEqual([c, a]);
});

test("canonical JSON ignores the order of members and drops absent ones", () => {
  // Names sort as text, "10" before "9", while JavaScript itself lists 9 first.
  expect(stableJSON({ b: 1, a: [undefined, "ü"], 10: 0, 9: 0, c: undefined })).toBe(
    '{"10":0,"9":0,"a":[null,"ü"],"b":1}',
  );
});
