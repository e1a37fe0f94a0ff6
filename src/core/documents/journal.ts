// The invoice journal for the tax advisor: one line an invoice.

import { csv, csvAmount } from "../base/csv.ts";
import { fmtDate } from "../base/dates.ts";
import { cents } from "../base/money.ts";
import { custName, paidDate, STATUS, status } from "../data/index.ts";
import type { Customer } from "../sales/customer.ts";
import { totals } from "./calc.ts";
import type { Doc } from "./doc.ts";
import { serviceDate } from "./layout/index.ts";

const COLUMNS = [
  "Rechnungsnr.",
  "Datum",
  "Leistungsdatum",
  "Fällig",
  "Kundennr.",
  "Kunde",
  "Betreff",
  "Netto",
  "USt",
  "Brutto",
  "Bezahlt",
  "Offen",
  "Status",
  "Bezahlt am",
] as const;

/** `recipientOf` answers whom an invoice is addressed to. */
export function journal(
  invoices: readonly Doc[],
  recipientOf: (invoice: Doc) => Customer | null,
): string {
  const rows = invoices.map((invoice) => {
    const { net, vat, gross, paid } = totals(invoice);
    const recipient = recipientOf(invoice);
    const state = status(invoice);
    const isCancelled = state === "storniert" || state === "storno";
    return [
      invoice.number,
      fmtDate(invoice.date),
      serviceDate(invoice),
      fmtDate(invoice.dueDate),
      recipient?.number,
      custName(recipient),
      invoice.subject,
      csvAmount(net),
      csvAmount(vat),
      csvAmount(gross),
      csvAmount(paid),
      csvAmount(isCancelled ? cents(0) : cents(gross - paid)),
      STATUS[state].label,
      fmtDate(paidDate(invoice)),
    ];
  });
  return csv(COLUMNS, rows);
}
