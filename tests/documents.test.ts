import { join } from "node:path";
import { chromium } from "playwright-core";
import { expect, test } from "vitest";
import { buildPageIfOld } from "../scripts/build.ts";
import { archiveFaults } from "../scripts/pdfArchive.ts";
import { attachmentNames, savePdf, words } from "../scripts/pdfTools.ts";
import { ROOT } from "../scripts/tools.ts";
import type * as renderers from "../src/core/documents/render/index.ts";
import type { Page } from "../src/core/model/pages.ts";

declare const KX: { render: Omit<typeof renderers, "pdfa"> & { pdfa: boolean } };

test("the built page brings its fonts along and writes archive files", async () => {
  await buildPageIfOld();
  const browser = await chromium.launch({
    executablePath: "/usr/bin/chromium",
    args: ["--no-sandbox"],
  });
  try {
    const page = await browser.newPage();
    await page.goto(`file://${join(ROOT, "dist/Pelmor.html")}`);
    const text = { t: "text", x: 50, y: 100, s: 10, f: "B", c: "#000000", a: "l" } as const;
    const letter: Page = { items: [{ ...text, v: "Größe 12,50 €" }] };
    const result = await page.evaluate((letter) => {
      const attachments = [{ name: "factur-x.xml", data: "<a/>", mime: "text/xml" }];
      const file = KX.render.pdf([letter], { title: "Rechnung", attachments });
      return { isArchive: KX.render.pdfa, bytes: Array.from(file) };
    }, letter);
    const path = savePdf(Uint8Array.from(result.bytes));
    expect(result.isArchive).toBe(true);
    expect(archiveFaults(path)).toEqual([]);
    expect(attachmentNames(path)).toEqual(["factur-x.xml"]);
    expect(words(path, "mupdf")).toEqual(["Größe", "12,50", "€"]);
  } finally {
    await browser.close();
  }
});
