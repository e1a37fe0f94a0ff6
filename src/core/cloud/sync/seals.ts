// Two copies of a firm that issued invoices on their own before they were connected: each went on with the same chain of
// seals.

import { stableJSON } from "../../base/records.ts";
import type { FirmData } from "../../data/firm.ts";
import { rehome } from "../../documents/gobd.ts";
import type { Op } from "./state.ts";

/** What the firm's chain doesn't have of this computer's goes on as a chain of its own. */
export function partSeals(data: FirmData, chain: string, firm: readonly Op[]): void {
  const { gobd } = data;
  if (!gobd) return;
  const known = new Map(firm.map(({ p, v }) => [p, v]));
  const shared = gobd.chain.filter(
    (entry) => !entry.dev && known.get(`b/legacy/${entry.n}`) === stableJSON(entry),
  );
  const own = new Set(shared);
  gobd.chain = gobd.chain.filter((entry) => !own.has(entry));
  rehome(data, chain);
  gobd.chain = [...shared, ...gobd.chain];
  gobd.head = shared.toSorted((a, b) => a.n - b.n).at(-1)?.link ?? "";
}
