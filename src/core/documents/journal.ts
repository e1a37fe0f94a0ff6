// The invoice journal for the tax advisor: one line an invoice.

import { csv, csvAmount, csvDate, csvDates } from "../base/csv.ts";
import { cents } from "../base/money.ts";
import * as region from "../base/region.ts";
import { custName, paidDate, STATUS, status } from "../data/index.ts";
import type { Customer } from "../sales/customer.ts";
import { totals } from "./calc.ts";
import type { Doc } from "./doc.ts";
import { serviceDate } from "./layout/index.ts";

const columns = () => [
  "Rechnungsnr.",
  "Datum",
  "Leistungsdatum",
  "Fällig",
  "Kundennr.",
  "Kunde",
  "Betreff",
  "Netto",
  region.code() === "CH" ? "MWST" : "USt",
  "Brutto",
  "Bezahlt",
  "Offen",
  "Status",
  "Bezahlt am",
];

/** `recipientOf` answers whom an invoice is addressed to. */
export function journal(
  invoices: readonly Doc[],
  recipientOf: (invoice: Doc) => Customer | null,
): string {
  // Who was in another country before has invoices in other money, which don't add up with the rest.
  const hasOtherMoney = invoices.some((invoice) => !region.hasSameMoney(invoice));
  const moneyOf = ({ land }: Doc) => region.R[land ?? region.code()].currency;
  const rows = invoices.map((invoice) => {
    const { net, vat, gross, paid } = totals(invoice);
    const recipient = recipientOf(invoice);
    const state = status(invoice);
    const isCancelled = state === "storniert" || state === "storno";
    return [
      invoice.number,
      csvDate(invoice.date),
      csvDates(serviceDate(invoice)),
      csvDate(invoice.dueDate),
      recipient?.number,
      custName(recipient),
      invoice.subject,
      csvAmount(net),
      csvAmount(vat),
      csvAmount(gross),
      csvAmount(paid),
      csvAmount(isCancelled ? cents(0) : cents(gross - paid)),
      STATUS[state].label,
      csvDate(paidDate(invoice)),
      ...(hasOtherMoney ? [moneyOf(invoice)] : []),
    ];
  });
  return csv(hasOtherMoney ? [...columns(), "Währung"] : columns(), rows);
}
