// The sums of a stored document, worked out once per change. Lists, counters and searches ask for thousands at a time.

import { totals } from "./calc.ts";
import type { Doc, Totals } from "./doc.ts";

/**
 * Records change in place and tell nobody, so the sums are kept with everything that they rest on: looking whether
 * that is still the same takes a third of the time. The result is shared and not to be changed.
 */
class Sums {
  private sums: Totals | undefined;
  private readonly seen: unknown[] = [];
  private at = 0;
  private isSame = true;

  of(doc: Doc): Totals {
    if (!this.hasSeen(doc) || !this.sums) {
      this.sums = undefined;
      this.sums = totals(doc);
    }
    return this.sums;
  }

  private hasSeen({ taxMode, discount, agreed, items, payments, deductions }: Doc): boolean {
    this.at = 0;
    this.isSame = true;
    this.see(taxMode);
    this.see(discount?.type);
    this.see(discount?.value);
    this.see(agreed);
    this.see(items.length);
    for (const item of items) {
      this.see(item.id);
      this.see(item.kind);
      this.see(item.qty);
      this.see(item.price);
      this.see(item.discount);
      this.see(item.vat);
      this.see(item.type);
      this.see(item.optional);
    }
    this.see(payments.length);
    for (const { amount } of payments) this.see(amount);
    for (const { groups } of deductions ?? []) {
      for (const group of groups ?? []) {
        this.see(group.rate);
        this.see(group.base);
        this.see(group.vat);
      }
    }
    if (this.seen.length !== this.at) {
      this.seen.length = this.at;
      this.isSame = false;
    }
    return this.isSame;
  }

  private see(value: unknown): void {
    if (this.seen[this.at] !== value) {
      this.seen[this.at] = value;
      this.isSame = false;
    }
    this.at++;
  }
}

const kept = new WeakMap<Doc, Sums>();

export function totalsOf(doc: Doc): Totals {
  let sums = kept.get(doc);
  if (!sums) {
    sums = new Sums();
    kept.set(doc, sums);
  }
  return sums.of(doc);
}
