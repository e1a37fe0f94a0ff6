// Writes every printed document from sample records into `out/samples`, to be looked at.

import { mkdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import texts from "../src/app/texts/index.ts";
import { bytesToB64 } from "../src/core/base/bytes.ts";
import { addTexts } from "../src/core/base/i18n.ts";
import type { CountryCode } from "../src/core/base/money.ts";
import * as region from "../src/core/base/region.ts";
import type { DocLang } from "../src/core/data/settings.ts";
import * as calc from "../src/core/documents/calc.ts";
import type { Doc } from "../src/core/documents/doc.ts";
import { texts as wordingOf } from "../src/core/documents/doclang/index.ts";
import * as layout from "../src/core/documents/layout/index.ts";
import type { Page, PdfImage } from "../src/core/documents/page.ts";
import * as render from "../src/core/documents/render/index.ts";
import { useFonts } from "../src/core/documents/ttf.ts";
import * as xrechnung from "../src/core/documents/xrechnung/index.ts";
import { fontFiles } from "./fontFiles.ts";
import {
  letters,
  type SampleFirm,
  sampleFirm,
  sampleProtocol,
  sampleReferences,
  sampleReport,
  sampleSheet,
  sampleSite,
  sampleTimeSheets,
} from "./sampleRecords.ts";
import { ROOT } from "./tools.ts";

/**
 * Emptied at the start of each run, so nothing that is to be kept may lie here.
 */
const OUT = join(ROOT, "out", "samples");

// ---- Pictures ----

const picture = (name: string, w: number, h: number): PdfImage => ({
  data: new Uint8Array(readFileSync(join(import.meta.dirname, "pictures", `${name}.jpg`))),
  w,
  h,
});

/**
 * Read while the module loads, before the old samples are deleted: a missing picture stops the run
 * and leaves them in place. The sizes are given by hand and have to match the files.
 */
const PICTURES = new Map([
  ["logo", picture("logo", 720, 320)],
  ["slabs", picture("slabs", 900, 500)],
  ["before", picture("before", 800, 600)],
  ["work", picture("work", 800, 600)],
  ["after", picture("after", 800, 600)],
  ["plan", picture("plan", 800, 600)],
]);

/** Image id on the page → name of the picture. The program itself would cut photos to their boxes. */
type Names = Readonly<Record<string, string>>;

const namesOf = (requests: readonly layout.PhotoRequest[]): Names =>
  Object.fromEntries(requests.map(({ key, photo }) => [key, photo.id]));

/**
 * `logo` and `dislabs` are offered to each document; `names` adds to them or replaces them. An id
 * whose name isn't in `PICTURES` is dropped, so the result holds no undefined images.
 */
function images(names: Names): Record<string, PdfImage> {
  const all = { logo: "logo", dislabs: "slabs", ...names };
  return Object.fromEntries(
    Object.entries(all).flatMap(([id, name]) => {
      const image = PICTURES.get(name);
      return image ? [[id, image]] : [];
    }),
  );
}

// ---- Files ----

function write(firm: SampleFirm, name: string, pages: Page[], names: Names = {}, invoice?: Doc) {
  // Country and language both go into the name, as Switzerland is written twice: `CH_de` and
  // `CH_fr`.
  const folder = join(OUT, `${firm.land}_${firm.lang}`);
  mkdirSync(folder, { recursive: true });
  const pictures = images(names);
  // Undefined for documents that aren't invoices and for invoices that `einvoice` turns down. The
  // spread below then adds neither the attachment nor the `zugferd` entry, and the PDF is written
  // without them.
  const xml = invoice && einvoice(firm, invoice);
  const pdf = render.pdf(pages, {
    title: name,
    author: firm.s.company.name,
    subject: name,
    creator: "Pelmor",
    lang: `${firm.lang}-${firm.land}`,
    images: pictures,
    ...(xml && {
      attachments: [
        {
          name: "factur-x.xml",
          data: xml,
          mime: "text/xml",
          desc: "Rechnungsdaten nach EN 16931 (ZUGFeRD / Factur-X)",
          rel: "Alternative",
        },
      ],
      zugferd: { file: "factur-x.xml", level: "EN 16931" },
    }),
  });
  writeFileSync(join(folder, `${name}.pdf`), pdf);

  // The SVG files carry their pictures inside as data URLs, so each can be opened without other
  // files.
  const sources = Object.fromEntries(
    Object.entries(pictures).map(([id, { data }]) => [
      id,
      `data:image/jpeg;base64,${bytesToB64(data)}`,
    ]),
  );
  pages.forEach((page, index) => {
    writeFileSync(join(folder, `${name}-${index + 1}.svg`), render.svg(page, sources));
  });
}

/**
 * Depends on the current country, so it has to run before `sampleFirm` sets the next one. Any
 * finding of `check` means no XML, without a message; check and build must use the same profile.
 */
function einvoice({ s }: SampleFirm, invoice: Doc): string | undefined {
  const isUsed = region.has("einvoice") && render.pdfa();
  if (!isUsed || xrechnung.check(invoice, s, invoice.cust, "en16931").length > 0) return undefined;
  return xrechnung.build(invoice, s, invoice.cust, { profile: "en16931" });
}

// ---- Documents ----

function writeFirm(land: CountryCode, lang: DocLang): void {
  const firm = sampleFirm(land, lang);
  const { s, cust } = firm;
  const logo = { w: 720, h: 320 };
  // A copy, so that `firm.s` keeps its own texts for `write` and the sample functions.
  const wording = { ...s, texts: wordingOf(s, lang) };
  const base = { s: wording, lang, logo, cust };
  // The customer has to come from the document: the invoices of `company` would otherwise be laid
  // out with the private customer in `base`.
  const ctx = (doc: Doc) => ({ ...base, cust: doc.cust, tot: calc.totals(doc) });

  const set = letters(firm);
  write(firm, "Angebot", layout.quote(set.offer, ctx(set.offer)));
  const order = { ...ctx(set.offer), variant: "ab", abDate: "2026-03-06" } as const;
  write(firm, "Auftragsbestaetigung", layout.quote(set.offer, order));
  // The keys become the file names. Only these documents are handed to `write` as invoices and can
  // get XML.
  const invoices = {
    Rechnung: set.invoice,
    Rechnung_lang: set.long,
    Anzahlungsrechnung: set.downPayment,
    Schlussrechnung: set.final,
    Stornorechnung: set.cancellation,
  };
  for (const [name, doc] of Object.entries(invoices)) {
    write(firm, name, layout.invoice(doc, ctx(doc)), {}, doc);
  }
  for (const reminder of set.reminders) {
    const pages = layout.reminder(set.invoice, reminder, ctx(set.invoice));
    write(firm, `Mahnung_Stufe_${reminder.level}`, pages);
  }

  const site = sampleSite(firm);
  const { month, list } = sampleTimeSheets(firm);
  const noCustomer = { ...base, cust: null };
  write(firm, "Stundennachweis", layout.timesheets(list, month, { ...noCustomer, sites: [site] }));
  const report = sampleReport(firm);
  write(firm, "Arbeitsbericht", layout.report(report, { ...base, site, prices: true }));
  // The same report before it is finished: no number, no signature and, in the call below, no
  // `prices`.
  const open = { ...report, number: "", signature: null };
  write(firm, "Arbeitsbericht_offen", layout.report(open, { ...base, site }));

  const photos = ["before", "work", "after"].map((id) => ({
    p: { id },
    cap: id === "work" ? site.name : "",
  }));
  const annex = [{ key: "plan", w: 800, h: 600, title: site.name }];
  const protocol = layout.pv(sampleProtocol(firm), { ...base, site, photos, annex });
  // The request list covers the photos; the plan comes from `annex` and is added by its key.
  write(firm, "Protokoll", protocol.pages, { ...namesOf(protocol.req), plan: "plan" });

  for (const tpl of ["jahr", "monat", "vorher"] as const) {
    const catalog = layout.catalog(sampleReferences(firm), noCustomer, { tpl });
    write(firm, `Referenzen_${tpl}`, catalog.pages, namesOf(catalog.req));
  }
  write(firm, "Bestellschein", layout.sheet(sampleSheet(firm), noCustomer));
}

// French documents borrow words from the French interface.
for (const area of texts) addTexts(area);
useFonts(fontFiles);
rmSync(OUT, { recursive: true, force: true });
// One firm after the other, since they share the current country. The fonts and interface texts
// above have to be in place first.
writeFirm("DE", "de");
writeFirm("CH", "de");
writeFirm("CH", "fr");
writeFirm("FR", "fr");
console.log(`The sample documents are in ${OUT}`);
