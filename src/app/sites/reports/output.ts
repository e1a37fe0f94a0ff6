// The report on paper: preview, print and PDF.

import { todayISO } from "../../../core/base/dates.ts";
import { fileSafe } from "../../../core/base/text.ts";
import { custName } from "../../../core/data/index.ts";
import { report as layOut } from "../../../core/documents/layout/index.ts";
import type { Page } from "../../../core/documents/page.ts";
import type { WorkReport } from "../../../core/sites/report.ts";
import { forCustomer } from "../../../core/sites/reporting.ts";
import { firm } from "../../base/state.ts";
import { ctx, custOf, pdfBytes, printPages, storePdf } from "../../sales/delivery/index.ts";
import { siteOf } from "../records.ts";

/**
 * Lays out a work report in one way for preview, printer and PDF, so all of them show the same
 * pages. The report first passes through forCustomer. One that carries a signature is laid out in
 * the language stored with it; otherwise the choice of language is left to ctx.
 */
export function pagesOf(report: WorkReport): Page[] {
  const { customerId, siteId, prices, signature } = report;
  const site = siteOf(siteId) ?? null;
  return layOut(forCustomer(firm(), report), {
    ...ctx({ customerId, lang: signature?.lang }),
    site,
    prices,
  });
}

const titleOf = ({ number }: WorkReport) => `Arbeitsbericht ${number}`;

export function print(report: WorkReport): Promise<void> {
  return printPages(pagesOf(report), titleOf(report));
}

export async function savePdf(report: WorkReport): Promise<void> {
  const { number, customerId, date } = report;
  const name = `${fileSafe(`Arbeitsbericht_${number}_${custName(custOf({ customerId }))}`)}.pdf`;
  const bytes = await pdfBytes(pagesOf(report), titleOf(report));
  // A date such as 2024-03-05 files the PDF under 2024. A report with an empty date goes under the
  // current year.
  const year = (date || todayISO()).slice(0, 4);
  await storePdf(`Arbeitsberichte/${year}/${name}`, bytes);
}
