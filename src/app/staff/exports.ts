// What leaves the program at the month's end: time sheets for signing, and the payroll office's table.

import { timesheets } from "../../core/documents/layout/index.ts";
import type { Page } from "../../core/documents/page.ts";
import { payrollCsv } from "../../core/staff/month.ts";
import { firm } from "../base/state.ts";
import {
  ctx,
  exportFile,
  pdfBytes,
  prepareLogo,
  printPages,
  storePdf,
} from "../sales/delivery/index.ts";
import { payRows } from "./state.ts";

async function sheetsOf(month: string): Promise<Page[]> {
  // The pages leave room for the logo as it is.
  await prepareLogo();
  const sheets = payRows(month).map(({ employee, cells, result }) => ({
    emp: employee,
    cells,
    res: result,
  }));
  return timesheets(sheets, month, { ...ctx({ items: [] }), sites: firm().sites });
}

const nameOf = (month: string) => `Stundennachweise_${month}`;

export async function savePdf(month: string): Promise<void> {
  const name = nameOf(month);
  const content = await pdfBytes(await sheetsOf(month), name);
  await storePdf(`Mitarbeiter/${month.slice(0, 4)}/${name}.pdf`, content);
}

export async function printSheets(month: string): Promise<void> {
  await printPages(await sheetsOf(month), nameOf(month));
}

export async function saveCsv(month: string): Promise<void> {
  const content = payrollCsv(month, payRows(month));
  await exportFile(`Lohnuebersicht_${month}.csv`, content, "text/csv;charset=utf-8");
}
