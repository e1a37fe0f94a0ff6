// The invoice that takes another one back: the same positions with negative amounts.

import { fmtDate } from "../../base/dates.ts";
import { clone } from "../../base/records.ts";
import type { FirmData } from "../../data/firm.ts";
import { addrMode, langOf, newDoc } from "../../data/index.ts";
import { copyItems } from "../../sales/categories.ts";
import { reversed } from "../calc.ts";
import type { Doc } from "../doc.ts";
import { tr } from "../doclang/index.ts";

/** An issued invoice that still counts. */
export function canCancel({ type, status, isStorno }: Doc): boolean {
  // Cancellations are invoices too, so `isStorno` has to be ruled out separately.
  return type === "rechnung" && status !== "entwurf" && status !== "storniert" && !isStorno;
}

/** Not numbered yet. */
export function cancellation(data: FirmData, invoice: Doc): Doc {
  const { id, number, date, subject, cust, addr } = invoice;
  // Only these four carry amounts and come back negated; the rest is read from the invoice itself.
  const { items, discount, agreed, deductions } = reversed(invoice);
  const lang = langOf(data, invoice);
  const heading = tr(`Storno zu Rechnung ${number}`, lang);
  // The defaults of `newDoc` come first so that the fields below win. Customer and address are
  // cloned, so later edits to either document don't reach the other.
  const doc: Doc = {
    ...newDoc(data, "rechnung", { lang }),
    status: "offen",
    isStorno: true,
    refId: id,
    refNumber: number,
    refDate: date,
    customerId: invoice.customerId,
    cust: clone(cust),
    addrUse: addrMode(invoice, cust),
    subject: subject ? `${heading} – ${subject}` : heading,
    intro: tr(`wir stornieren hiermit die Rechnung Nr. ${number} vom ${fmtDate(date)}.`, lang),
    outro: "",
    taxMode: invoice.taxMode,
    discount: { ...discount },
    items: copyItems(items),
    serviceMode: invoice.serviceMode,
    serviceDate: invoice.serviceDate,
    serviceFrom: invoice.serviceFrom,
    serviceTo: invoice.serviceTo,
    dueDate: "",
    payDays: 0,
  };
  if (addr) doc.addr = clone(addr);
  // Without it, a part agreed at 400.00 could be taken back as 399.99.
  if (agreed) doc.agreed = agreed;
  if (invoice.land) doc.land = invoice.land;
  // The totals must be worked out the same way as on the invoice, or the two might not cancel out.
  if (invoice.isRestTaxed) doc.isRestTaxed = true;
  if (deductions?.length) doc.deductions = deductions;
  // Storing it and marking the invoice as "storniert" are left to the caller.
  return doc;
}
