// Orders that are billed in parts: whatever the customer has paid in the end is what he ordered for.

import { afterAll, beforeAll, expect, test } from "vitest";
import { fontFiles } from "../../../../scripts/fontFiles.ts";
import { type Cents, fmtMoney } from "../../base/money.ts";
import { emptyData } from "../../data/index.ts";
import { share, totals } from "../calc.ts";
import type { Doc, DownPayment } from "../doc.ts";
import { assemble } from "../editing/assemble.ts";
import { customer, deduction, firm, offer, work } from "../fixtures.ts";
import * as layout from "../layout/index.ts";
import { read } from "../layout/inspect.ts";
import { totalsOf } from "../totals.ts";
import { useFonts } from "../ttf.ts";
import { build } from "../xrechnung/index.ts";
import { downPayment, finalInvoice } from "./billing.ts";

beforeAll(() => useFonts(fontFiles));
afterAll(() => useFonts({}));

/**
 * Both tests draw from this one state, so a draw added anywhere changes every order after it, and
 * the second test sees other orders when it runs alone.
 */
let state = 1;
/** From 0 to 1, the same in every run. */
function random(): number {
  // Math.imul can return a negative number. The shift wraps the sum into 0 to 2 ** 32 - 1, without
  // which pick could get a negative index.
  state = (Math.imul(state, 1_664_525) + 1_013_904_223) >>> 0;
  return state / 2 ** 32;
}
/**
 * A choice that is listed twice is twice as likely: 19 % comes up in half of the positions. The
 * choices are worked out before the draw, also those that aren't taken.
 */
const pick = <T>(...choices: T[]) => choices[Math.floor(random() * choices.length)] as T;
const some = (max: number, decimals: number) => Number((random() * max).toFixed(decimals));

function randomOrder(): Doc {
  const position = () =>
    work(some(900, pick(2, 4)), {
      qty: some(40, pick(0, 2, 4)),
      vat: pick(19, 19, 7, 0),
      discount: pick(0, 0, some(30, 2)),
    });
  const discount = pick(
    { type: "percent", value: pick(0, 3, some(10, 2)) } as const,
    { type: "amount", value: some(20, 2) } as const,
  );
  // The fixed first position keeps the sum well above zero, so that share always has something to
  // divide by and no discount reaches its cap.
  const items = [work(500), ...Array.from({ length: pick(0, 1, 2, 5) }, position)];
  return offer({ items, discount });
}

type Part = Pick<DownPayment, "mode" | "value">;

function randomParts(whole: number): Part[] {
  return Array.from({ length: pick(1, 2, 3) }, () => {
    const mode = pick<Part["mode"]>("pct", "gross", "net");
    // Percent for "pct", otherwise whole cents, as share expects them: of 59500 cents at most
    // 17850.
    const value = mode === "pct" ? pick(30, 25, some(33, 2)) : Math.round(random() * whole * 0.3);
    return { mode, value };
  });
}

const sum = (amounts: readonly number[]) => amounts.reduce((total, amount) => total + amount, 0);

test("10,000 orders less one to three down payments are their final invoices", () => {
  for (let run = 0; run < 10_000; run++) {
    const order = randomOrder();
    const whole = totals(order).gross;
    const parts = randomParts(whole).map(({ mode, value }) => share(order, mode, value));
    const deductions = parts.map(({ groups }) => deduction(groups));
    // Subtracts what the down payments really came to, not what was asked for, since a percentage
    // is rounded for each rate.
    const rest = whole - sum(parts.map(({ gross }) => gross));
    expect([run, totals({ ...order, deductions }).gross]).toEqual([run, rest]);
  }
});

test("so they are on the way from the offer to the paper and the data", () => {
  const settings = firm();
  const cust = customer();
  const empty = emptyData();
  // Writes an amount as it reads on the paper, with a plain space and an en dash for the minus.
  const shown = (amount: number) =>
    fmtMoney(amount as Cents)
      .replace("\u00a0", " ")
      .replace("-", "–");
  for (let run = 0; run < 200; run++) {
    const order = randomOrder();
    const data = { ...empty, settings, customers: [cust], docs: [order] };
    const bill = (sources: Parameters<typeof assemble>[3]) =>
      assemble(data, "rechnung", { von: order.id }, sources).doc;
    const whole = totalsOf(order).gross;
    const charged = randomParts(whole).map((part, index) => {
      const plan = { kind: "abschlag", ...part, note: "" } as const;
      const doc = bill({ bill: (draft, from) => downPayment(data, draft, from, plan) });
      // The final invoice is given data and not the list of charged amounts, so each down payment
      // has to be among the documents, numbered and no longer a draft, before it is made.
      data.docs.push({ ...doc, number: `RE-${index}`, status: "offen" });
      return totalsOf(doc).gross;
    });
    const final = bill({ bill: (draft, from) => finalInvoice(data, draft, from) });
    Object.assign(final, { number: "RE-9", status: "offen", cust });
    const rest = whole - sum(charged);

    const paper = read(layout.invoice(final, { s: settings, lang: "de", cust, logo: null }));
    // Skips the amounts of the positions, so that the first match below is the whole and the next
    // ones are the down payments.
    const sums = paper.slice(paper.indexOf("Gesamtleistung\n"));
    const amounts = [...sums.matchAll(/^–?[\d.]+,\d\d €$/gm)].map(([text]) => text);
    const xml = build(final, settings, cust);
    // The run stands on both sides only to name the order that failed.
    expect([
      run,
      ...amounts.slice(0, charged.length + 1),
      sums.includes(`\nZu zahlender Betrag\n${shown(rest)}\n`),
      xml.match(/<ram:DuePayableAmount>(.*?)</)?.[1],
    ]).toEqual([
      run,
      shown(whole),
      ...charged.map((amount) => shown(-amount)),
      true,
      (rest / 100).toFixed(2),
    ]);
  }
});
