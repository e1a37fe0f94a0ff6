// The key figures at the top of the start page, and how soon the open money comes in.

import { addDays } from "../base/dates.ts";
import type { Cents } from "../base/money.ts";
import * as region from "../base/region.ts";
import { type Survey, type Surveyed, sumOf } from "./survey.ts";

export interface Figures {
  /** Net, of this year. */
  revenue: Cents;
  /** Percent against the same stretch of last year; nothing when there was no revenue in it. */
  change: number | undefined;
  paidThisMonth: Cents;
  /** Percent of the answered offers; nothing while there are none. */
  accepted: number | undefined;
}

export function figures({ today, year, revenue, recent, offers }: Survey): Figures {
  const start = `${year}-01-01`;
  const end = `${year}-12-31`;
  const startBefore = `${year - 1}-01-01`;
  const todayBefore = `${year - 1}${today.slice(4)}`;
  let sum = 0;
  let before = 0;
  for (const { doc, sums } of recent) {
    if (!region.hasSameMoney(doc)) continue;
    const { date } = doc;
    if (date >= start && date <= end) sum += sums.net;
    if (date >= startBefore && date <= todayBefore) before += sums.net;
  }
  const month = today.slice(0, 7);
  let paid = 0;
  for (const { doc, paidOn } of revenue) {
    if (paidOn < month || !region.hasSameMoney(doc)) continue;
    for (const { date, amount } of doc.payments) if (date.startsWith(month)) paid += amount;
  }
  const answers = (answer: string) => offers.filter(({ status }) => status === answer).length;
  const yes = answers("angenommen");
  const no = answers("abgelehnt");
  return {
    revenue: sum as Cents,
    change: before === 0 ? undefined : Math.round(((sum - before) / Math.abs(before)) * 100),
    paidThisMonth: paid as Cents,
    accepted: yes + no === 0 ? undefined : Math.round((yes / (yes + no)) * 100),
  };
}

export interface Bucket {
  sum: Cents;
  count: number;
}

export interface Cashflow {
  state: "none" | "good" | "watch" | "critical";
  /** Percent of the open money that is not late. */
  score: number;
  inTerm: Bucket;
  /** Late, and nobody has sent a reminder yet. */
  late: Bucket;
  reminded: Bucket;
  in7Days: Cents;
  in30Days: Cents;
}

export function cashflow({ today, open, overdue }: Survey): Cashflow {
  const inTerm = open.filter(({ status }) => status !== "ueberfaellig");
  const isReminded = ({ doc }: Surveyed) => doc.reminders.length > 0;
  const expected = (days: number) => {
    const until = addDays(today, days);
    return sumOf(
      inTerm.filter(({ doc: { dueDate } }) => dueDate && dueDate <= until),
      "open",
    );
  };
  const all = inAnyMoney(open);
  const score = all > 0 ? Math.round((inAnyMoney(inTerm) / all) * 100) : 100;
  return {
    state: open.length === 0 ? "none" : score >= 80 ? "good" : score >= 50 ? "watch" : "critical",
    score,
    inTerm: bucket(inTerm),
    late: bucket(overdue.filter((invoice) => !isReminded(invoice))),
    reminded: bucket(overdue.filter(isReminded)),
    in7Days: expected(7),
    in30Days: expected(30),
  };
}

/** For shares: what is owed in the money of an earlier country is late all the same. */
function inAnyMoney(invoices: readonly Surveyed[]): number {
  return invoices.reduce((sum, { sums }) => sum + sums.open, 0);
}

function bucket(invoices: readonly Surveyed[]): Bucket {
  return { sum: sumOf(invoices, "open"), count: invoices.length };
}
