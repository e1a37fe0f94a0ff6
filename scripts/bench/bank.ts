// Reads a bank file of 5,000 bookings into a firm with as many bills and documents, and books a year for the tax advisor.

import { esc } from "../../src/core/base/text.ts";
import { type Bill, blank, fromGross } from "../../src/core/bills/bill.ts";
import { parse } from "../../src/core/bills/camt.ts";
import { build } from "../../src/core/bills/datev.ts";
import { match } from "../../src/core/bills/matching.ts";
import type { FirmData } from "../../src/core/data/firm.ts";
import { emptyData } from "../../src/core/data/index.ts";
import { qrr, scor } from "../../src/core/documents/qrbill.ts";
import { totalsOf } from "../../src/core/documents/totals.ts";
import { custName } from "../../src/core/sales/customer.ts";
import type { Ratio } from "../bench.ts";
import { fillFirm } from "../firm.ts";

/**
 * Works without a browser: the core functions run in this process on data made here. `bankFile`
 * writes bookings that fit the invoices and bills of the same firm, so `match` has real partners
 * to find, and `quickest` times that reading as well as `build`.
 */
const READING = 2000;
const YEAR = 150;
const ROUNDS = 5;
const BOOKINGS = 5000;

export async function bench(): Promise<Ratio[]> {
  const data = fillFirm(emptyData("bau"));
  // Amounts are whole cents and differ from bill to bill, from 5000 (50.00) to 9999 (99.99). The
  // 300 supplier names repeat.
  data.bills = Array.from({ length: BOOKINGS }, (_, i) => ({
    ...blank(),
    ...fromGross(5000 + i, 19),
    supplier: `Lieferant ${i % 300} GmbH`,
  }));
  // Made before the clock starts, so that only parsing and matching are timed.
  const file = bankFile(data, data.bills);
  const reading = quickest(() => {
    match(data, parse(file)?.entries ?? [], {
      open: (doc) => totalsOf(doc).open,
      name: ({ cust }) => custName(cust),
      refs: ({ number }) => [qrr(number), scor(number)],
    });
  });
  const year = quickest(() => build(data, { from: "2025-01-01", to: "2025-12-31" }));
  return [
    { name: "reading 5,000 bank bookings, of 2,000 ms", ratio: reading / READING, limit: 1 },
    { name: "a year's bookings for the tax advisor, of 150 ms", ratio: year / YEAR, limit: 1 },
  ];
}

/** Other programs on the machine only ever add to it. */
function quickest(run: () => void): number {
  // `run` has to be synchronous, as the clock stops once it returns. What it returns is dropped.
  const times = Array.from({ length: ROUNDS }, () => {
    const start = performance.now();
    run();
    return performance.now() - start;
  });
  return Math.min(...times);
}

function bankFile({ docs }: FirmData, bills: readonly Bill[]): string {
  const invoices = docs.filter(({ type }) => type === "rechnung");
  const entries = Array.from({ length: BOOKINGS }, (_, i) => {
    // Starts over when the invoices run out. With none at all the index is NaN and `doc`
    // undefined, so each booking becomes an outgoing one.
    const doc = invoices[i % invoices.length];
    // Even bookings pay an invoice in full, odd ones pay the bill with the same index: booking 1
    // goes out with 5001 cents, written as 50.01.
    const isIn = i % 2 === 0 && doc !== undefined;
    const amount = isIn ? totalsOf(doc).gross : (bills[i]?.gross ?? 0);
    // Names go into XML as text, where a bare "&" would break the file.
    const name = esc(isIn ? custName(doc.cust) : bills[i]?.supplier);
    // The other party of the booking: whoever pays when money comes in, whoever is paid when it
    // goes out.
    const role = isIn ? "Dbtr" : "Cdtr";
    return `<Ntry><Amt Ccy="EUR">${(amount / 100).toFixed(2)}</Amt>
      <CdtDbtInd>${isIn ? "CRDT" : "DBIT"}</CdtDbtInd><Sts>BOOK</Sts>
      <BookgDt><Dt>2026-03-05</Dt></BookgDt><AcctSvcrRef>${i}</AcctSvcrRef><NtryDtls><TxDtls>
      <RltdPties><${role}><Nm>${name}</Nm></${role}></RltdPties>
      <RmtInf><Ustrd>Rechnung ${esc(isIn ? doc.number : i)} vom Februar</Ustrd></RmtInf>
      </TxDtls></NtryDtls></Ntry>`;
  });
  return `<Document xmlns="urn:iso:std:iso:20022:tech:xsd:camt.053.001.08">${entries.join("")}</Document>`;
}
