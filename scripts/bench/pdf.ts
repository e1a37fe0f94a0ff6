// Writes the same page of 40 positions with our writer and with PDFKit: same texts, places and fonts.

import PDFDocument from "pdfkit";
import type { FontStyle, Page, PageItem } from "../../src/core/documents/page.ts";
import { pdf } from "../../src/core/documents/render/index.ts";
import { useFonts } from "../../src/core/documents/ttf.ts";
import { fontFiles } from "../fontFiles.ts";

const ROUNDS = 200;
const TEXT = "#1c231f";

/**
 * Made once, when the module loads, and shared by all writers and rounds, so that building the
 * input is in none of the times.
 */
const page = invoicePage();
const xml = invoiceXml();

export async function bench(): Promise<{ name: string; ratio: number; limit: number }[]> {
  // The same files that writeWithPdfkit registers. Our writer gets them once, before the clock
  // runs, while PDFKit registers them for each document.
  useFonts(fontFiles);
  const writers = {
    pdfkit: writeWithPdfkit,
    plain: () => pdf([page], { title: "Rechnung" }),
    invoice: () =>
      pdf([page], {
        title: "Rechnung",
        zugferd: { file: "factur-x.xml", level: "EN 16931" },
        attachments: [{ name: "factur-x.xml", data: xml, mime: "text/xml", rel: "Alternative" }],
      }),
  };
  const times = { pdfkit: [] as number[], plain: [] as number[], invoice: [] as number[] };
  // In turns, so that a busy moment of the machine hits all of them.
  for (let round = 0; round < ROUNDS; round++) {
    for (const name of ["pdfkit", "plain", "invoice"] as const) {
      const start = performance.now();
      // PDFKit hands out its bytes in events, so its time has to run until the promise resolves.
      await writers[name]();
      times[name].push(performance.now() - start);
    }
  }
  // Both of our times are divided by this one. Below 1 we are faster than PDFKit; the e-invoice
  // may take half as long again, for its attachment.
  const base = median(times.pdfkit);
  return [
    { name: "a page as PDF, against PDFKit", ratio: median(times.plain) / base, limit: 1 },
    {
      name: "a page as e-invoice, against PDFKit's plain one",
      ratio: median(times.invoice) / base,
      limit: 1.5,
    },
  ];
}

function median(values: number[]): number {
  // For 200 values this is index 100, the upper of the two in the middle. The sorted copy leaves
  // the measured order alone, and an empty list gives 0.
  return values.toSorted((a, b) => a - b)[values.length >> 1] ?? 0;
}

function invoicePage(): Page {
  const items: PageItem[] = [];
  // With "r" as the last argument, x is the right edge of the text, not its start.
  const text = (x: number, y: number, v: string, f: FontStyle = "R", a: "l" | "r" = "l") =>
    items.push({ t: "text", x, y, v, s: 9, f, c: TEXT, a });
  for (let i = 1; i <= 40; i++) {
    // The baselines go from 97 to 760 in steps of 17, so all 40 rows fit on one A4 page, which is
    // 842 points high.
    const y = 80 + i * 17;
    text(75, y, String(i));
    text(100, y, `Wandfläche ${i} spachteln und streichen`, "B");
    text(355, y, `${i},50`, "R", "r");
    text(365, y, "m²");
    text(465, y, "18,90", "R", "r");
    text(533, y, `${i * 18},45 €`, "B", "r");
    items.push({ t: "line", x1: 71, y1: y + 5, x2: 538, y2: y + 5, w: 0.5, c: "#dde3de" });
  }
  return { items };
}

/** About as long as the data of an invoice with these positions. */
function invoiceXml(): string {
  // 30 names in each of 40 positions make 1,200 elements.
  const line = `<ram:IncludedSupplyChainTradeLineItem>${"<ram:Name>Wandfläche</ram:Name>".repeat(30)}</ram:IncludedSupplyChainTradeLineItem>`;
  return `<?xml version="1.0" encoding="UTF-8"?>\n<rsm:CrossIndustryInvoice>${line.repeat(40)}</rsm:CrossIndustryInvoice>`;
}

function writeWithPdfkit(): Promise<Buffer> {
  // Our files are not compressed either.
  const doc = new PDFDocument({
    size: "A4",
    margin: 0,
    compress: false,
    info: { Title: "Rechnung" },
  });
  const parts: Buffer[] = [];
  // The listeners stand before anything is drawn, so no part is lost. The promise resolves only
  // after doc.end() below.
  const done = new Promise<Buffer>((resolve) => {
    doc.on("data", (part: Buffer) => parts.push(part));
    doc.on("end", () => resolve(Buffer.concat(parts)));
  });
  // Registered under the style itself, so that doc.font(item.f) finds "R" and "B" by these names.
  for (const [style, file] of Object.entries(fontFiles)) doc.registerFont(style, Buffer.from(file));
  for (const item of page.items) {
    if (item.t === "text") {
      doc.font(item.f).fontSize(item.s).fillColor(item.c);
      // PDFKit starts a text at its left edge, so a right-aligned one moves back by its width.
      // Font and size have to be set before, since the width depends on them.
      const left = item.a === "r" ? item.x - doc.widthOfString(item.v) : item.x;
      // The y of an item is its baseline, where PDFKit would otherwise put the top of the line.
      // Without line breaks no text wraps into the next row.
      doc.text(item.v, left, item.y, { lineBreak: false, baseline: "alphabetic" });
    } else if (item.t === "line") {
      doc.lineWidth(item.w ?? 0.5).strokeColor(item.c);
      doc.moveTo(item.x1, item.y1).lineTo(item.x2, item.y2).stroke();
    }
  }
  doc.end();
  return done;
}
