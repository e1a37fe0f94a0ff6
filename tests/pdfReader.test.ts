// The reader of PDF files in the page as it is opened from disk.

import { execFileSync } from "node:child_process";
import { readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { fontFiles } from "../scripts/fontFiles.ts";
import { savePdf } from "../scripts/pdfTools.ts";
import { pdf } from "../src/core/documents/render/index.ts";
import { useFonts } from "../src/core/documents/ttf.ts";
import { page, usePage } from "./screen.ts";

/**
 * Exists in the browser only: the type lets callbacks given to `page.evaluate` name the page's
 * global, while a use outside such a callback would compile and then fail in Node.
 */
declare const KX: { pdfReader: typeof import("../src/app/files/pdfReader/index.ts") };

// Stands above `plan`, which is rendered while this module loads and not within a test, so the
// fonts are there by then.
useFonts(fontFiles);

usePage();

const word = {
  t: "text",
  x: 50,
  y: 100,
  v: "Bad 6,45 m²",
  s: 10,
  f: "R",
  c: "#000000",
  a: "l",
} as const;
const black = { t: "rect", x: 0, y: 0, w: 300, h: 200, fill: "#000000" } as const;
const plan = pdf([{ items: [word] }, { items: [black] }], {
  title: "Plan",
  attachments: [{ name: "zeiten.bin", data: Uint8Array.of(1, 2, 3) }],
});

/** With qpdf's options for the way a file is changed. */
function changed(file: Uint8Array, ...options: string[]): Uint8Array {
  const path = savePdf(file);
  execFileSync("qpdf", [path, ...options, `${path}.changed`]);
  return readFileSync(`${path}.changed`);
}

/** A page that is one scanned picture, as copiers send it: eight black pixels a row in the coding of fax machines. */
function scan(): Uint8Array {
  const picture = "\xff\x00\x10\x01";
  const decoding =
    "/Filter /CCITTFaxDecode /DecodeParms << /K -1 /Columns 8 /Rows 8 /BlackIs1 true >>";
  const draw = "q 200 0 0 200 0 0 cm /I Do Q";
  // One byte for each character in latin1: both `/Length` values are string lengths, and UTF-8
  // would turn `\xff` into two bytes. There is no cross-reference table, so the reader has to find
  // the objects without one.
  return Buffer.from(
    `%PDF-1.4
1 0 obj << /Type /Catalog /Pages 2 0 R >> endobj
2 0 obj << /Type /Pages /Count 1 /Kids [3 0 R] >> endobj
3 0 obj << /Type /Page /Parent 2 0 R /MediaBox [0 0 200 200] /Contents 4 0 R
/Resources << /XObject << /I 5 0 R >> >> >> endobj
4 0 obj << /Length ${draw.length} >> stream\n${draw}\nendstream endobj
5 0 obj << /Type /XObject /Subtype /Image /Width 8 /Height 8 /BitsPerComponent 1
/ColorSpace /DeviceGray ${decoding} /Length ${picture.length} >> stream\n${picture}\nendstream endobj
trailer << /Root 1 0 R >>`,
    "latin1",
  );
}

/**
 * Gives either the code of a refused opening or what was found in the file. The bytes travel as a
 * plain array, since the callback runs in the browser and shares no memory with the test.
 */
const read = (file: Uint8Array) =>
  page.evaluate(async (bytes) => {
    const opening = KX.pdfReader.openPdf(Uint8Array.from(bytes));
    // Only a failed opening becomes a string; an error later, while drawing or reading text,
    // rejects and fails the test.
    const pdf = await opening.catch(({ code }): string => code);
    if (typeof pdf === "string") return pdf;
    const files = await pdf.attachments();
    const pages = [];
    for (let number = 1; number <= pdf.pageCount; number++) {
      const drawing = await pdf.draw(number, { scale: 2, use: "print" });
      const pen = new OffscreenCanvas(drawing.width, drawing.height).getContext("2d");
      pen?.drawImage(drawing, 0, 0);
      // `corner` is the red value at pixel 20, 20, which at scale 2 is 10 points from both edges:
      // 255 on white paper, 0 on black.
      pages.push({
        size: await pdf.size(number),
        drawn: [drawing.width, drawing.height],
        corner: pen?.getImageData(20, 20, 1, 1).data[0],
        text: await pdf.text(number),
      });
    }
    pdf.close();
    return { pages, files: files.map(({ name, data }) => [name, ...data]) };
  }, Array.from(file));

test("pages are drawn on white, their words stand where they are seen", async () => {
  const near = (value: number) => expect.closeTo(value, 1);
  // Twice 595.3 by 841.9, rounded: 1190.6 gives 1191 and 1683.8 gives 1684.
  const drawn = [1191, 1684];
  expect(await read(plan)).toEqual({
    files: [["zeiten.bin", 1, 2, 3]],
    pages: [
      {
        size: { w: near(595.3), h: near(841.9) },
        drawn,
        corner: 255,
        text: [{ text: word.v, x: near(50), y: near(100), w: near(54.5), h: near(10) }],
      },
      { size: expect.anything(), drawn, corner: 0, text: [] },
    ],
  });
  // A quarter turn clockwise: x becomes the old height less y, 841.9 - 100 = 741.9, and y becomes
  // the old x, 50. `{}` lets the second page be anything, but it must exist.
  const turned = await read(changed(plan, "--rotate=90"));
  expect(turned).toMatchObject({
    pages: [{ size: { w: near(841.9) }, text: [{ x: near(741.9), y: near(50) }] }, {}],
  });
});

test("scanned pages are decoded; locked and damaged files are told apart", async () => {
  expect(await read(scan())).toMatchObject({ pages: [{ corner: 0 }] });
  expect(await read(changed(plan, "--encrypt", "geheim", "chef", "256", "--"))).toBe("pdf:locked");
  expect(await read(Buffer.from("%PDF-1.4 and nothing more"))).toBe("pdf:damaged");
});

test("a large page with many see-through parts is drawn", async () => {
  // Each of the 26 parts is a half-transparent group as large as the page, which is 3000 by 3000
  // pixels at scale 15; the expected width shows that the drawing is not made smaller.
  const content = "/G gs /Part Do ".repeat(26);
  const file = Buffer.from(`%PDF-1.4
1 0 obj << /Type /Catalog /Pages 2 0 R >> endobj
2 0 obj << /Type /Pages /Count 1 /Kids [3 0 R] >> endobj
3 0 obj << /Type /Page /Parent 2 0 R /MediaBox [0 0 200 200] /Contents 4 0 R
/Resources << /XObject << /Part 5 0 R >> /ExtGState << /G << /ca .5 >> >> >> >> endobj
4 0 obj << /Length ${content.length} >> stream\n${content}\nendstream endobj
5 0 obj << /Type /XObject /Subtype /Form /BBox [0 0 200 200] /Group << /S /Transparency >>
/Length 16 >> stream\n0 0 200 200 re f\nendstream endobj
trailer << /Root 1 0 R >>`);
  const width = await page.evaluate(async (bytes) => {
    const pdf = await KX.pdfReader.openPdf(Uint8Array.from(bytes), { longest: 100_000 });
    const drawing = await pdf.draw(1, { scale: 15 });
    pdf.close();
    return drawing.width;
  }, Array.from(file));
  expect(width).toBe(3000);
});

test("a drawing that nobody waits for any more stops, and the next one is made", async () => {
  const result = await page.evaluate(async (bytes) => {
    const pdf = await KX.pdfReader.openPdf(Uint8Array.from(bytes));
    const leaving = new AbortController();
    // Aborted in the same turn as it was asked for. The draw at scale 1 must still work on the
    // same document.
    const first = pdf.draw(1, { scale: 8, signal: leaving.signal });
    leaving.abort();
    const reason = await first.catch((error) => error.name);
    const next = await pdf.draw(1, { scale: 1 });
    // The `catch` is attached before `close`, which ends the worker under a drawing in progress;
    // the message is awaited only afterwards.
    const last = pdf.draw(1, { scale: 8 }).catch((error) => error.message);
    pdf.close();
    return [reason, next.width, await last];
  }, Array.from(plan));
  expect(result).toEqual(["AbortError", 595, "The worker has ended."]);
});
