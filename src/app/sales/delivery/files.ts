// Documents as files: into the firm folder on the desktop, as downloads in the browser.

import { todayISO } from "../../../core/base/dates.ts";
import type { Doc } from "../../../core/documents/doc.ts";
import { host } from "../../base/host.ts";
import { download } from "../../ui/index.tsx";
import * as native from "../native.ts";
import { csvString, fileName, pdfOf, type Variant } from "../output/index.ts";

const KEEP_ADDRESS = 120_000;

/** Answers the file name. */
export async function pdfDownload(
  doc: Doc,
  variant?: Variant,
  as = (record: Doc) => record,
): Promise<string> {
  const name = fileName(doc, variant);
  const path = await native.saveDoc(doc, variant, as);
  if (path) {
    native.saved(path);
    await native.open(path);
  } else {
    // A document without a number has no place in the firm folder yet.
    await download(await pdfOf(as(doc), variant), name, "application/pdf");
  }
  return name;
}

/** Shows the PDF; in the browser in a window of its own. */
export async function pdfOpen(doc: Doc, variant?: Variant): Promise<string> {
  if (host()) return pdfDownload(doc, variant);
  const name = fileName(doc, variant);
  const pdf = new Blob([await pdfOf(doc, variant)], { type: "application/pdf" });
  const address = URL.createObjectURL(pdf);
  setTimeout(() => URL.revokeObjectURL(address), KEEP_ADDRESS);
  if (!window.open(address)) await download(pdf, name, "application/pdf");
  return name;
}

export async function csvInvoices(invoices: readonly Doc[]): Promise<void> {
  const name = `Rechnungsausgangsbuch_${todayISO()}.csv`;
  await exportFile(name, csvString(invoices), "text/csv;charset=utf-8");
}

/** A file for others: on the desktop into the firm's folder for exports. */
export async function exportFile(
  name: string,
  content: string | Uint8Array<ArrayBuffer>,
  type: string,
): Promise<void> {
  if (host()) native.saved(await native.saveFile(`Export/${name}`, content));
  else await download(content, name, type);
}

/** A PDF with a place in the firm folder, where it is shown at once. */
export async function storePdf(path: string, content: Uint8Array<ArrayBuffer>): Promise<void> {
  if (host()) {
    native.saved(await native.saveFile(path, content));
    await native.open(path);
  } else {
    await download(content, path.slice(path.lastIndexOf("/") + 1), "application/pdf");
  }
}
