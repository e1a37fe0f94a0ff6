// The accounts that a German firm's invoices are booked on at its tax advisor.

import type { Settings } from "../data/settings.ts";
import type { Customer } from "../sales/customer.ts";

type Datev = Settings["datev"];
export type Chart = Datev["skr"];

/** What the two usual charts of accounts propose. */
export const SKR: Readonly<Record<Chart, Readonly<Datev["accounts"]>>> = {
  "03": { bank: "1200", r19: "8400", r7: "8300", r0: "8200", rc: "8337", klein: "8195" },
  "04": { bank: "1800", r19: "4400", r7: "4300", r0: "4200", rc: "4337", klein: "4185" },
};

/** Accounts that the firm changed by hand outlive a change of the chart. */
export function changeChart(datev: Datev, chart: Chart): void {
  const proposed = Object.entries(SKR[chart === "03" ? "04" : "03"]);
  const isUntouched = proposed.every(
    ([name, account]) => String(datev.accounts[name as keyof Datev["accounts"]]) === account,
  );
  datev.skr = chart;
  if (isUntouched) datev.accounts = { ...SKR[chart] };
}

const USUAL = 10_000;
const LAST_DEBTOR = 69_999;

/** The account of a customer: the start value plus the digits of his number, as long as that is a debtor's account. */
export function debitor(
  customer: Pick<Customer, "number"> | null | undefined,
  { debMode, debStart, sammel }: Pick<Datev, "debMode" | "debStart" | "sammel">,
): string {
  const collective = String(sammel || USUAL);
  if (debMode === "sammel" || !customer) return collective;
  const number = Number(String(customer.number ?? "").replace(/\D/g, ""));
  const account = (debStart || USUAL) + number;
  return number > 0 && account <= LAST_DEBTOR ? String(account) : collective;
}
