/*
 * Builds small firms in memory, seals their invoices and compares the chain, the seals on the
 * documents and the report of `verify` with what they must be. A firm holds the very objects that
 * a test keeps, so a change to one is seen by the next sweep. The sealing computer is state of the
 * module under test and has to be set before a sweep.
 */
import { createHash } from "node:crypto";
import { afterEach, expect, test } from "vitest";
import type { FirmData } from "../data/firm.ts";
import { emptyData } from "../data/index.ts";
import type { Doc } from "./doc.ts";
import { invoice, offer, paid, work } from "./fixtures.ts";
import { contentHash, rehome, type SealChain, sealAll, setDevice, sweep, verify } from "./gobd.ts";

// A test that ends as computer "A" would otherwise leave the next one with entries that carry a
// `dev` and hash differently.
afterEach(() => setDevice(""));

function firm(...docs: Doc[]): FirmData & { gobd: SealChain } {
  return { ...emptyData(), docs, gobd: { chain: [], head: "", startedAt: 0 } };
}

/**
 * Node's own digest, so a mistake in the project's `sha256` can't stand on both sides of a
 * comparison.
 */
const sha256 = (text: string) => createHash("sha256").update(text).digest("hex");

test("seals what is issued, once, and again only when its content changes", () => {
  const draft = invoice({ status: "entwurf" });
  const storno = invoice({ number: "RE-2026-0043", isStorno: true });
  const data = firm(draft, offer(), storno);
  // The draft isn't issued and the offer is no invoice: the cancellation alone is sealed, as n 1.
  expect(sweep(data)).toBe(1);
  draft.status = "offen";
  expect(sweep(data)).toBe(1);

  // None of these is a hashed field, and a cancelled invoice still counts as issued, so the old
  // seal holds.
  draft.payments.push(paid(100));
  draft.notes = "ruft zurück";
  draft.status = "storniert";
  expect(sweep(data)).toBe(0);

  draft.subject = "Anderer Betreff";
  expect(sweep(data)).toBe(1);
  expect(data.gobd.chain.map(({ n, number, ver }) => [n, number, ver])).toEqual([
    [1, "RE-2026-0043", 1],
    [2, "RE-2026-0042", 1],
    [3, "RE-2026-0042", 2],
  ]);
  expect(draft.history.map(({ ev, info }) => [ev, info])).toEqual([
    ["sealed", ""],
    ["sealed", "Version 2"],
  ]);
  expect(verify(data)).toMatchObject({ ok: true, entries: 3, invoices: 2, unsealed: [] });
});

test("hashes stay what they are in the archives of earlier years", () => {
  const doc = invoice({ id: "d1", items: [], cust: null, updatedAt: 1_773_480_600_000 });
  const data = firm(doc);
  sealAll(data);
  // Spelled out, not computed: keys are sorted, and fields without a value, such as `addr`, are
  // missing. Another order or field would change the hash of invoices sealed long ago.
  const content =
    '{"cust":null,"date":"2026-03-14","discount":{"type":"percent","value":0},"dueDate":"2026-03-28",' +
    `"intro":"${doc.intro}","items":[],"number":"RE-2026-0042","outro":"${doc.outro}","payDays":14,` +
    '"reference":"","serviceDate":"2026-03-12","serviceFrom":"","serviceMode":"date","serviceTo":"",' +
    '"subject":"Gartenpflege im Frühjahr","taxMode":"standard","type":"rechnung"}';
  const hash = sha256(content);
  expect(contentHash(doc)).toBe(hash);
  expect(doc.seal?.link).toBe(sha256(`|1|d1|RE-2026-0042|1|1773480600000|${hash}`));
});

test("the first seals of a firm follow date and number", () => {
  const data = firm(
    invoice({ number: "RE-3", date: "2026-02-01" }),
    invoice({ number: "RE-2", date: "2026-01-01" }),
    invoice({ number: "RE-1", date: "2026-01-01" }),
  );
  expect(sealAll(data)).toBe(3);
  expect(data.gobd.chain.map(({ number }) => number)).toEqual(["RE-1", "RE-2", "RE-3"]);
});

type Sealed = ReturnType<typeof firm>;

/**
 * A changed time breaks entry 1 alone: entry 2 was hashed with the stored link of entry 1, which
 * stays as it was. An emptied chain is noticed because the head still names its last link.
 */
const tampering: [name: string, change: (data: Sealed, first: Doc) => void, found: object][] = [
  [
    "an entry's time",
    ({ gobd }) => Object.assign(gobd.chain[0] ?? {}, { at: 1 }),
    { ok: false, brokenLinks: ["1"], changed: [] },
  ],
  [
    "an invoice's positions",
    (_, first) => first.items.push(work(1)),
    { ok: false, brokenLinks: [], changed: ["RE-1"] },
  ],
  [
    "the last entry taken away",
    ({ gobd }) => gobd.chain.pop(),
    { ok: false, brokenLinks: ["head"], changed: ["RE-2"] },
  ],
  [
    "the whole chain taken away",
    ({ gobd }) => gobd.chain.splice(0),
    { ok: false, brokenLinks: ["head"], changed: ["RE-1", "RE-2"] },
  ],
  [
    "an older version put back",
    (data, first) => {
      // The copy includes the seal of version 1, which fits the old content; the entry of version
      // 2 in the chain gives the swap away.
      const before = structuredClone(first);
      first.subject = "neu";
      sweep(data);
      Object.assign(first, before);
    },
    { ok: false, brokenLinks: [], changed: ["RE-1"] },
  ],
  [
    "a seal taken off",
    (_, first) => delete first.seal,
    { ok: true, brokenLinks: [], unsealed: ["RE-1"] },
  ],
];

for (const [name, change, found] of tampering) {
  test(`finds ${name}`, () => {
    const first = invoice({ number: "RE-1" });
    const data = firm(first, invoice({ number: "RE-2" }));
    sweep(data);
    change(data, first);
    expect(verify(data)).toMatchObject(found);
  });
}

test("computers that share a firm each have a chain of their own", () => {
  const docs = [1, 2, 3, 4].map((n) => invoice({ number: `RE-${n}` }));
  const data = firm(...docs);
  const seal = (computer: string, ...nth: number[]) => {
    setDevice(computer);
    sweep(
      data,
      docs.filter((_, i) => nth.includes(i)),
    );
  };
  seal("A", 0, 2);
  seal("B", 1);
  expect(data.gobd.chain.map(({ dev, n }) => `${dev}${n}`)).toEqual(["A1", "A2", "B1"]);
  // RE-4 was never sealed, which is reported but doesn't count against `ok`.
  expect(verify(data).ok).toBe(true);

  // B's end has not arrived yet, A's is wrong.
  data.gobd.heads = { A: "x" };
  expect(verify(data).brokenLinks).toEqual(["A:head"]);
});

test("a chain that was built alone continues the computer's own", () => {
  const docs = [1, 2, 3].map((n) => invoice({ number: `RE-${n}` }));
  const data = firm(...docs);
  setDevice("A");
  sweep(data, docs.slice(0, 1));
  setDevice("");
  // Skips the first invoice, whose seal holds, and starts a chain without computer: n 1 and 2,
  // which become A2 and A3.
  sweep(data);
  expect(rehome(data, "A")).toBe(2);
  // The seal on the invoice must get the new link too, or `verify` would find no entry for it.
  expect(data.gobd).toMatchObject({ head: "", heads: { A: docs[2]?.seal?.link } });
  expect(data.gobd.chain.map(({ dev, n }) => `${dev}${n}`)).toEqual(["A1", "A2", "A3"]);
  expect(verify(data)).toMatchObject({ ok: true, entries: 3, unsealed: [] });
  expect(rehome(data, "A")).toBe(0);
});
