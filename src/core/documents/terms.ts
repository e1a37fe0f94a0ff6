// What a customer agrees to when he accepts an offer. A signature counts only for the terms it was given for.

import { stableJSON } from "../base/records.ts";
import { sha256 } from "../base/sha256.ts";
import { num, totals } from "./calc.ts";
import type { Doc } from "./doc.ts";

/** Links that are on their way hold it: the same terms must always give the same hash. */
export function termsHash(offer: Doc): string {
  const { number, date, validUntil, taxMode, discount, items } = offer;
  return sha256(
    stableJSON({
      number,
      date,
      validUntil: validUntil || "",
      taxMode,
      discount: discount ?? null,
      items: items.map((item) => ({
        kind: item.kind || "",
        name: item.name || "",
        desc: item.desc || "",
        unit: item.unit || "",
        qty: num(item.qty),
        price: num(item.price),
        vat: num(item.vat),
        discount: num(item.discount),
        optional: Boolean(item.optional),
        ...(item.color && { color: item.color }),
      })),
      gross: totals(offer).gross,
    }),
  );
}
