// The ZIP for the tax advisor, with everything of a period.

import { fileSafe } from "../../../core/base/text.ts";
import { type Entry, build as zip } from "../../../core/base/zip.ts";
import type { DatevExport, ExportOptions } from "../../../core/bills/datev.ts";
import { cp1252 } from "../../../core/bills/extf.ts";
import { notes } from "../../../core/bills/notes.ts";
import { VERSION } from "../../base/build.ts";
import { host } from "../../base/host.ts";
import { t } from "../../base/i18n.ts";
import { nextTask } from "../../base/nextTask.ts";
import { firm } from "../../base/state.ts";
import { save } from "../../data/session.ts";
import { withOwnNames } from "../../sales/archive.ts";
import * as native from "../../sales/native.ts";
import { csvString, fileName, hasEinvoice, pdfOf } from "../../sales/output/index.ts";
import { download, toast } from "../../ui/index.tsx";

/**
 * Builds the DATEV export of a period as one ZIP and hands it to the user. exportZip turns the CSV
 * texts of the content into entries, adds the PDF of each invoice when asked to, and ends with a
 * note for the tax advisor that needs the counts from that loop. store then saves the ZIP through
 * the host or downloads it in the browser. The date of the last export is written to the settings
 * only after that has succeeded.
 */
interface Options extends ExportOptions {
  pdfs: boolean;
}

export async function exportZip(
  content: DatevExport,
  options: Options,
  onProgress: (done: number, total: number) => void,
): Promise<void> {
  const { from, to, pdfs } = options;
  const { settings } = firm();
  const { csv, debCsv, invoices } = content;
  const now = Date.now();
  const tag = `${from}_${to}`;
  const entries: Entry[] = [
    { name: `EXTF_Buchungsstapel_${tag}.csv`, data: cp1252(csv) },
    ...(debCsv ? [{ name: `EXTF_Debitoren_${tag}.csv`, data: cp1252(debCsv) }] : []),
    { name: `Rechnungsausgangsbuch_${tag}.csv`, data: csvString(invoices) },
  ];
  // Without PDFs the list is empty: the loop is skipped and the notes report 0 PDFs and 0
  // e-invoices.
  const enclosed = pdfs ? invoices : [];
  let einvoices = 0;
  for (const [done, invoice] of enclosed.entries()) {
    // Told before each PDF, so done is the number already finished: with 3 invoices it reports 0,
    // 1 and 2 of 3.
    onProgress(done, invoices.length);
    await nextTask();
    entries.push({ name: `Belege/${fileName(invoice)}`, data: await pdfOf(invoice) });
    if (hasEinvoice(invoice)) einvoices++;
  }
  // Must follow the loop, which counts the e-invoices. The number under pdfs has to stand after
  // the spread, since it replaces the yes or no of the options.
  entries.push({
    name: "Hinweise_fuer_den_Steuerberater.txt",
    data: notes(content, settings, {
      ...options,
      pdfs: enclosed.length,
      einvoices,
      version: VERSION,
      now,
    }),
  });
  const name = `DATEV_${fileSafe(settings.company.name) || "Export"}_${tag}.zip`;
  await store(name, zip(withOwnNames(entries)), invoices.length);
  // A failed save throws before this, so the earlier record stays. The time is the one that went
  // into the notes.
  firm().settings.datev.last = { at: now, from, to, invoices: invoices.length };
  save();
}

async function store(name: string, file: Uint8Array<ArrayBuffer>, n: number): Promise<void> {
  if (host()) {
    const path = await native.saveFile(`Export/DATEV/${name}`, file);
    native.saved(path, t("DATEV-Export gespeichert."));
  } else {
    await download(file, name, "application/zip");
    toast(t("DATEV-Export erstellt: {n} Rechnungen.", { n }));
  }
}
