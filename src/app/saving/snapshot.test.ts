/*
 * Checks the snapshot against `JSON.stringify`, which sets the expected text. The first test
 * changes one set of data step by step and keeps the same snapshot, so that leftovers of earlier
 * texts would show. Each round refreshes, joins, compares and then gives the memory back, as a
 * save does. Another test looks at which records `refresh` reports.
 */
import { expect, test } from "vitest";
import { Snapshot } from "./snapshot.ts";

const text = (bytes: Uint8Array) => new TextDecoder().decode(bytes);

/**
 * `refresh` is a generator: spreading it is what makes it run to the end. `null` stands for an
 * unchanged record.
 */
function update(snapshot: Snapshot, data: object): object[] {
  return [...snapshot.refresh(data)].filter((record) => record !== null);
}

/**
 * New objects at each call, so no test sees the changes of another. `undefined` members vanish
 * from the text, while `undefined` and `NaN` in a list become `null`.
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
  // The long note has 200,000 × 8 bytes, as "ä" takes two: 1.6 million, more than the 1,048,576
  // that the buffer starts with, so it has to grow.
  const steps = [
    () => undefined,
    () => Object.assign(data.docs[1] ?? {}, { note: "länger ".repeat(200_000) }),
    () => data.docs.reverse(),
    () => data.gobd.chain.push({ n: 3 }),
    () => delete data.more,
    () => data.docs.splice(0),
    () => Object.assign(data, { more: [{ a: undefined }], head: "\u2028" }),
  ];
  for (const step of steps) {
    step();
    update(snapshot, data);
    const bytes = snapshot.join(data);
    expect(text(bytes)).toBe(JSON.stringify(data));
    snapshot.giveBack(bytes.buffer);
  }
});

test("tells which records changed, also when nobody marked them", () => {
  const snapshot = new Snapshot();
  const data = firm();
  expect(update(snapshot, data)).toContain(data.docs[0]);
  expect(update(snapshot, data)).toEqual([]);
  // Changed deep inside the record and in place: the object stays the same, only its text differs.
  Object.assign(data.docs[0]?.items[0] ?? {}, { name: "Größe L" });
  expect(update(snapshot, data)).toEqual([data.docs[0]]);
});

test("memory that was lost on the way is replaced", () => {
  const snapshot = new Snapshot();
  const data = firm();
  structuredClone(null, { transfer: [snapshot.join(data).buffer] });
  expect(text(snapshot.join(data))).toBe(JSON.stringify(data));
});
