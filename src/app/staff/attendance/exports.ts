// Attendance as files: in the personnel folder of the firm, in a browser as a download.

import type { ISODate } from "../../../core/base/dates.ts";
import * as region from "../../../core/base/region.ts";
import { fileSafe } from "../../../core/base/text.ts";
import { sheet } from "../../../core/documents/layout/index.ts";
import * as lists from "../../../core/staff/attendance/lists.ts";
import { host } from "../../base/host.ts";
import { firm } from "../../base/state.ts";
import { ctx, pdfBytes, prepareLogo } from "../../sales/delivery/index.ts";
import * as native from "../../sales/native.ts";
import { download } from "../../ui/index.tsx";

/**
 * Shared by both CSV exports below; the PDF passes its own type to saveFile.
 */
export const CSV = "text/csv;charset=utf-8";

/** Hands a finished file to the user. */
export async function saveFile(
  name: string,
  content: string | Uint8Array<ArrayBuffer>,
  type: string,
): Promise<void> {
  // Without a host the name and type go to the browser's download and the function ends there, so
  // the folder path below plays no part.
  if (!host()) {
    await download(content, name, type);
    return;
  }
  // The file is written before it is opened, and each step is awaited: open gets the same path
  // that saveFile was given.
  const path = `Personal/Anwesenheit/${name}`;
  native.saved(await native.saveFile(path, content));
  await native.open(path);
}

function daysOf(from: ISODate, to: ISODate): lists.StaffDay[] {
  // The current time and whether the region is Switzerland go in from here, so the CSV and the PDF
  // of one period count their days by the same settings.
  return lists.stampedDays(firm(), from, to, Date.now(), region.code() === "CH");
}

/**
 * A single day is named once: 2024-05-06 to 2024-05-06 gives "2024-05-06", while 2024-05-06 to
 * 2024-05-10 gives "2024-05-06_2024-05-10".
 */
const nameOf = (from: ISODate, to: ISODate) => (from === to ? from : `${from}_${to}`);

export function saveDays(from: ISODate, to: ISODate): Promise<void> {
  const content = lists.daysCsv(firm(), daysOf(from, to));
  return saveFile(`Anwesenheit_${nameOf(from, to)}.csv`, content, CSV);
}

/**
 * Does not go through daysOf: the list gets the firm and the two dates, with neither the clock nor
 * the region.
 */
export function saveStamps(from: ISODate, to: ISODate): Promise<void> {
  const content = lists.stampsCsv(firm(), from, to);
  return saveFile(`Stempel_${nameOf(from, to)}.csv`, content, CSV);
}

export async function savePdf(from: ISODate, to: ISODate): Promise<void> {
  // Awaited first, so that the sheet is not laid out while the logo is still being prepared.
  await prepareLogo();
  const { docLang } = firm().settings;
  const spec = lists.daysSheet(firm(), daysOf(from, to), from, to, docLang);
  // The string pattern replaces just the first spaced dash of the title; fileSafe then works on
  // the result. The PDF itself keeps the unchanged title.
  const name = fileSafe(spec.title.replace(" – ", "_"));
  const content = await pdfBytes(sheet(spec, ctx({ items: [] })), spec.title);
  await saveFile(`${name}.pdf`, content, "application/pdf");
}
