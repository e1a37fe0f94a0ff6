// The yearly archive for the tax advisor or an audit: everything the firm sent in a year, with its seals.

import { parseISO } from "../../core/base/dates.ts";
import * as region from "../../core/base/region.ts";
import { fileSafe } from "../../core/base/text.ts";
import { build, type Entry } from "../../core/base/zip.ts";
import type { FirmData } from "../../core/data/firm.ts";
import type { Doc } from "../../core/documents/doc.ts";
import { verify } from "../../core/documents/gobd.ts";
import { byDate } from "../../core/documents/order.ts";
import { procedureText as procedureOf } from "../../core/documents/procedure.ts";
import * as xrechnung from "../../core/documents/xrechnung/index.ts";
import { VERSION } from "../base/build.ts";
import { t } from "../base/i18n.ts";
import { nextTask } from "../base/nextTask.ts";
import { firm } from "../base/state.ts";
import { flush } from "../data/saving/index.ts";
import { tellFailure } from "../ui/index.tsx";
import { exportFile } from "./delivery/index.ts";
import {
  csvString,
  custOf,
  fileName,
  inItsCountry,
  pdfBytes,
  pdfOf,
  reminderPages,
} from "./output/index.ts";

/** Answers the bytes of the ZIP file. */
export async function archive(
  year: string | number,
  onProgress: (done: number, total: number) => void = () => undefined,
): Promise<Uint8Array<ArrayBuffer>> {
  // Read once, so the register, the seal file and the procedure text all work from the same data
  // object as the list of documents.
  const data = firm();
  const docs = sentIn(data, String(year));
  const invoices = docs.filter(({ type }) => type === "rechnung");

  const entries: Entry[] = [];
  // One document after the other, not in parallel: the count handed to onProgress rises by one
  // each time and ends at docs.length. A year without documents never calls it. The wait after
  // each one gives other work a turn during a long year.
  for (const [index, doc] of docs.entries()) {
    entries.push(...(await filesOf(doc)));
    onProgress(index + 1, docs.length);
    await nextTask();
  }
  // These three are added even when the year holds no documents. The register and the seals get
  // invoices only, while the folders above also hold offers.
  entries.push(
    { name: `Rechnungsausgangsbuch_${year}.csv`, data: csvString(invoices) },
    { name: "Pruefkette.json", data: sealFile(data, year, invoices) },
    { name: "Verfahrensdokumentation.txt", data: procedureText(data, year) },
  );
  // Names are made distinct only now, when the entries of all documents are together, since two
  // documents can lead to the same name.
  return build(withOwnNames(entries));
}

/**
 * The year is compared as the beginning of the ISO date: "2024-03-01" belongs to "2024". Drafts
 * and documents without a number stay out. filter makes a new array, so sorting it leaves the
 * order of data.docs as it was.
 */
function sentIn(data: FirmData, year: string): Doc[] {
  return data.docs
    .filter(({ date, number, status }) => date.startsWith(year) && number && status !== "entwurf")
    .sort(byDate);
}

/**
 * One document can give several entries: its PDF, the XML where there is one, and a PDF for each
 * reminder. Only the first carries the document's date. Noon local time keeps that date on the
 * same calendar day even if it is later read in a time zone some hours away.
 */
async function filesOf(doc: Doc): Promise<Entry[]> {
  const date = parseISO(doc.date);
  date.setHours(12);
  // Whatever is not an offer goes to "Rechnungen", not just the type "rechnung".
  const folder = doc.type === "angebot" ? "Angebote" : "Rechnungen";
  const entries: Entry[] = [{ name: `${folder}/${fileName(doc)}`, data: await pdfOf(doc), date }];

  const xml = invoiceData(doc);
  if (xml) entries.push({ name: `XRechnung/${fileName(doc, "", "xml")}`, data: xml });
  for (const letter of doc.reminders ?? []) {
    const title = fileSafe(`Mahnung_${letter.level}_${doc.number}_${letter.date}`);
    const data = await pdfBytes(reminderPages(doc, letter), title);
    entries.push({ name: `Mahnungen/${title}.pdf`, data });
  }
  return entries;
}

/** Only German authorities ask for these files, and they always state euros. */
function invoiceData(doc: Doc): string | null {
  // The document's own country decides, not the one that the firm is set to now. The settings
  // handed to the callback are used for both the check and the build. An invoice with findings
  // gives null, so the archive goes on with its PDF alone instead of failing.
  const customer = custOf(doc);
  if (doc.type !== "rechnung" || !region.has("xrechnung", doc.land)) return null;
  return inItsCountry(doc, (settings) =>
    xrechnung.check(doc, settings, customer).length > 0
      ? null
      : xrechnung.build(doc, settings, customer),
  );
}

/** Two reminders of one day and level are two files. Windows takes "a" and "A" for one name. */
export function withOwnNames(entries: readonly Entry[]): Entry[] {
  // Holds names in lower case for the comparison; the entries keep their own spelling.
  const taken = new Set<string>();
  return entries.map((entry) => {
    // The first group is greedy, so the split is at the last dot: "Mahnungen/A.1.pdf" becomes
    // "Mahnungen/A.1" and ".pdf".
    const [, stem = "", ext = ""] = /^(.*)(\.\w+)$/.exec(entry.name) ?? [];
    let { name } = entry;
    // Counts on until a name is free: "a.pdf", "A.pdf", "a.pdf" become "a.pdf", "A_2.pdf",
    // "a_3.pdf". The third tries "a_2.pdf" first, which the second has already taken in lower
    // case.
    for (let n = 2; taken.has(name.toLowerCase()); n++) name = `${stem}_${n}${ext}`;
    taken.add(name.toLowerCase());
    return { ...entry, name };
  });
}

function sealFile(data: FirmData, year: string | number, invoices: readonly Doc[]): string {
  const ids = new Set(invoices.map(({ id }) => id));
  // Head and verification speak of the firm's whole chain, while the entries are narrowed to the
  // invoices of this year. Neighbours in this list need not be neighbours in the chain. Without a
  // chain the head is "" and the list is empty.
  const content = {
    firm: data.settings.company.name,
    year: String(year),
    createdAt: new Date().toISOString(),
    algorithm: "SHA-256",
    head: data.gobd?.head ?? "",
    verification: verify(data),
    entries: (data.gobd?.chain ?? []).filter(({ docId }) => ids.has(docId)),
  };
  return JSON.stringify(content, null, 2);
}

export function procedureText(data: FirmData, year: string | number): string {
  return procedureOf(data, { year: String(year), version: VERSION, now: Date.now() });
}

/** Makes the archive of a year and hands it over; the user hears how it went. */
export async function exportArchive(
  year: string | number,
  onProgress?: (done: number, total: number) => void,
): Promise<boolean> {
  try {
    // Comes before the archive is made; if flush answers false, nothing is built or handed over.
    if (!(await flush())) return false;
    const content = await archive(year, onProgress);
    const name = fileSafe(firm().settings.company.name) || "Firma";
    await exportFile(`Pelmor_Archiv_${name}_${year}.zip`, content, "application/zip");
    return true;
  } catch (error) {
    // A failure in building or in handing over ends here, so callers get false and not a rejected
    // promise.
    tellFailure(error, t("Archiv konnte nicht erstellt werden"));
    return false;
  }
}
