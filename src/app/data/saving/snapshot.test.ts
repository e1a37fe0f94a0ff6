/*
 * Holds `Snapshot` to what `JSON.stringify` writes, on a small firm that is changed in place. The
 * tests cover the text, which records are told as changed, and pieces that outlive later changes.
 */
import { expect, test } from "vitest";
import { Snapshot } from "./snapshot.ts";

const text = (snapshot: Snapshot, data: object) => Buffer.concat(snapshot.pieces(data)).toString();

/**
 * Spreading runs the generator to its end, and only that brings all kept texts up to date; null
 * stands for an unchanged record.
 */
function update(snapshot: Snapshot, data: object): object[] {
  return [...snapshot.refresh(data)].filter((record) => record !== null);
}

/**
 * Edge cases of JSON: `missing` is left out, and undefined and NaN within `odd` become null.
 */
const firm = () => ({
  v: 1,
  docs: [{ id: "d1", items: [{ name: "Größe „M“ – 5 €" }] }, { id: "d2" }],
  time: { "2026-03": { e1: { 2: 8, 3: "U" } }, "2026-04": {} },
  gobd: { chain: [{ n: 1 }, { n: 2 }], head: "ab" },
  files: {},
  missing: undefined,
  odd: [null, undefined, Number.NaN, [1], "x"],
});

test("gives the text that JSON.stringify gives, whatever changes in between", () => {
  const snapshot = new Snapshot();
  const data: ReturnType<typeof firm> & { more?: unknown } = firm();
  const steps = [
    () => undefined,
    () => Object.assign(data.docs[1] ?? {}, { note: "länger ".repeat(200_000) }),
    () => data.docs.reverse(),
    () => data.gobd.chain.push({ n: 3 }),
    () => delete data.more,
    () => data.docs.splice(0),
    () => Object.assign(data, { more: [{ a: undefined }], head: "\u2028" }),
  ];
  // One snapshot goes through all steps, so a kept text gone stale would show.
  for (const step of steps) {
    step();
    update(snapshot, data);
    expect(text(snapshot, data)).toBe(JSON.stringify(data));
  }
});

test("tells which records changed, also when nobody marked them", () => {
  const snapshot = new Snapshot();
  const data = firm();
  expect(update(snapshot, data)).toContain(data.docs[0]);
  expect(update(snapshot, data)).toEqual([]);
  // The change lies deep in an item, yet the whole document is told: its list is split no further.
  Object.assign(data.docs[0]?.items?.[0] ?? {}, { name: "Größe L" });
  expect(update(snapshot, data)).toEqual([data.docs[0]]);

  // One that came between the look and the text is in both: else its seal would be missing for good.
  const late = { id: "d3" };
  data.docs.push(late);
  expect(text(snapshot, data)).toBe(JSON.stringify(data));
  expect(update(snapshot, data)).toEqual([late]);
});

test("what was taken does not change any more", () => {
  const snapshot = new Snapshot();
  const data = firm();
  const before = JSON.stringify(data);
  const pieces = snapshot.pieces(data);
  data.docs.pop();
  Object.assign(data.docs[0] ?? {}, { id: "d9" });
  // Keeps new bytes for "d9" in a new array; the pieces still hold the old one.
  update(snapshot, data);
  expect(Buffer.concat(pieces).toString()).toBe(before);
});
