/*
 * Pins down `label` and `outcome` on one firm whose only customer is c1. The helper `about` builds
 * a conflict from a path and the other version's text, and returns both strings as a pair.
 */
import { expect, test } from "vitest";
import type { Conflict } from "../../../core/cloud/sync/state.ts";
import { emptyData } from "../../../core/data/index.ts";
import { customer } from "../../../core/documents/fixtures.ts";
import { S } from "../../base/state.ts";
import { label, outcome } from "./label.ts";

test("a conflict tells which record it is about, and which version is a deletion", () => {
  const here = customer({ id: "c1", number: "K-7", company: "Quitte" });
  S.data = { ...emptyData(), customers: [here] };
  const about = (p: string, other: string | null, rest: Partial<Conflict> = {}) => {
    const conflict: Conflict = { id: "", p, kept: "local", other, at: 0, dev: "b", ...rest };
    return [label(conflict), outcome(conflict)];
  };
  const text = JSON.stringify(here);
  // c2 is not in the firm, so it counts as deleted here, and its name can only come from the other
  // version's text. The patterns stop at "vom", before the date, so its format does not matter.
  expect([
    about("a/customers/c1", text),
    about("a/customers/c1", null),
    about("a/customers/c2", text),
    about("a/customers/c1", text, { isTwin: true }),
  ]).toEqual([
    ["Kunde: K-7 · Quitte", expect.stringMatching(/^Behalten: .* andere Fassung vom/)],
    ["Kunde: K-7 · Quitte", expect.stringMatching(/^Behalten: .* gelöscht$/)],
    ["Kunde: K-7 · Quitte", expect.stringMatching(/^Gelöscht · die andere Fassung vom/)],
    ["Kunde: K-7 · Quitte", expect.stringMatching(/^Diese Nummer wurde auf zwei/)],
  ]);
});
