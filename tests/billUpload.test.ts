// Supplier bills come in: as PDF files, scans, photos and e-invoices.

import { existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterEach, beforeEach, describe, expect, test } from "vitest";
import { fontFiles } from "../scripts/fontFiles.ts";
import type { CountryCode } from "../src/core/base/money.ts";
import type { FirmData } from "../src/core/data/firm.ts";
import type { PageItem, PdfImage } from "../src/core/documents/page.ts";
import { encode } from "../src/core/documents/qr.ts";
import { payload } from "../src/core/documents/qrbill.ts";
import { pdf } from "../src/core/documents/render/index.ts";
import { useFonts } from "../src/core/documents/ttf.ts";
import { type Kx, setUpFirm } from "./page.ts";
import { type Program, startProgram } from "./program.ts";
import {
  become,
  closed,
  data,
  dialog,
  fill,
  lookAt,
  page,
  press,
  toasts,
  useFirm,
} from "./screen.ts";

/**
 * Only types are taken from the two modules, so Node loads nothing of them. The objects themselves
 * exist in the page, for code inside `page.evaluate`.
 */
declare const KX: Kx & {
  billin: typeof import("../src/app/bills/upload/index.tsx");
  ocr: typeof import("../src/app/bills/recognition/index.ts");
};

// Done while the module loads, before a test draws its first PDF file.
useFonts(fontFiles);

/** Many pages are drawn and recognised, one after the other. */
const LONG = 300_000;
/**
 * The slash at the end matters: without it, file names resolved against this address would replace
 * the last folder. The folder may be missing, in which case the test that needs it is skipped.
 */
const SAMPLES = new URL("../../shared/data/bills/", import.meta.url);

/**
 * What is known about a sample. The values are compared directly with the stored bill, so `net`
 * and `gross` are cents, and `file` is relative to the folder of the samples. A `due` of null
 * means that the paper names no date.
 */
interface Truth {
  file: string;
  recipient: string;
  kind: string;
  supplier: string;
  number: string;
  date: string;
  due: string | null;
  currency: string;
  net: number;
  gross: number;
  /** Written by hand: nobody expects it to be read. */
  hand?: boolean;
}

/**
 * A PDF file that can be opened and whose list of pages is empty. That is another case than a
 * damaged file, and it gets its own message.
 */
const NO_PAGES = `%PDF-1.4
1 0 obj << /Type /Catalog /Pages 2 0 R >> endobj
2 0 obj << /Type /Pages /Count 0 /Kids [] >> endobj
trailer << /Root 1 0 R >>`;

/**
 * A text is turned into bytes as UTF-8.
 */
type Upload = [name: string, content: Uint8Array | string];

const text = (v: string, y: number): PageItem => {
  return { t: "text", x: 60, y, v, s: 11, f: "R", c: "#000000", a: "l" };
};

/** A page that asks for an amount with a Swiss payment code. */
function paymentPart(name: string, amountCents: number): PageItem {
  // The lines of a Swiss payment code, joined by CR LF. "R-17" is the reference for the payment,
  // not the number of the bill: a bill made from this code alone has an empty number.
  const { lines } = payload({
    iban: "CH93 0076 2011 6238 5295 7",
    creditor: { name, street: "Weg 1", zip: "8000", city: "Zürich" },
    amountCents,
    reference: "R-17",
  });
  return { t: "qr", m: encode(lines.join("\r\n"), "M"), x: 190, y: 600, size: 130 };
}

/** The dialog stays open; `made` answers the numbers of the bills when it has closed. */
async function upload(files: readonly Upload[]): Promise<{ made(): Promise<string[]> }> {
  // Arguments are serialised on their way into the page, so the bytes travel as base64 and become
  // File objects there.
  const plain = files.map(([name, content]) => [name, Buffer.from(content).toString("base64")]);
  const made = await page.evaluateHandle((files) => {
    const picked = files.map(([name = "", content = ""]) => {
      return new File([Uint8Array.from(atob(content), (sign) => sign.charCodeAt(0))], name);
    });
    // The promise is wrapped in an object on purpose: returned by itself it would be awaited, and
    // `upload` would hang until the dialog closes. So the test gets its handle at once, uses the
    // dialog, and waits for the result through `made`.
    return { bills: KX.billin.uploadBills(picked) };
  }, plain);
  return {
    made: () => made.evaluate(async ({ bills }) => (await bills).map(({ number }) => number)),
  };
}

/**
 * Each card as one line: what stands on lines of its own is joined by "|", and fixed spaces become
 * plain ones. It reads what is there at this moment, so a test first waits for the button with the
 * expected count.
 */
const cards = async () =>
  (await dialog().locator(".bill-card").allInnerTexts()).map((card) =>
    card.replaceAll("\u00a0", " ").split(/\n+/).join("|"),
  );
/**
 * `exact`, because "2 Rechnungen anlegen" is also a part of "12 Rechnungen anlegen". Waiting for
 * this button thus means waiting for just this number of bills.
 */
const create = (name: string) => dialog().getByRole("button", { name, exact: true });

describe("in the browser", () => {
  useFirm({ land: "CH" });

  test("a scan is cut behind each payment part; cards are joined, cut and left out", async () => {
    await fill({ bills: [] });
    const scan = pdf(
      [
        { items: [text("Rechnung Nr. 26-17 vom 12.05.2026, Malerarbeiten im Büro", 100)] },
        { items: [paymentPart("Zürcher Söhne AG", 125050)] },
        { items: [] },
        { items: [paymentPart("Holz AG", 5000)] },
      ],
      { title: "Scan" },
    );
    const uploading = await upload([
      ["Scan.pdf", scan],
      ["leer.pdf", ""],
    ]);
    await create("2 Rechnungen anlegen").waitFor();
    // The first bill ends with the payment part on page 2. The empty page 3 stays with it, as the
    // back of a sheet, and doesn't begin the next bill. The empty file gets no card at all.
    expect(await cards()).toEqual([
      "Rechnung 1|QR-Rechnung gelesen|Zürcher Söhne AG · CHF 1'250.50 · Nr. 26-17|S. 1|S. 2|S. 3",
      "Rechnung 2|Zusammenfügen|QR-Rechnung gelesen|Holz AG · CHF 50.00|S. 4",
    ]);
    await press("Zusammenfügen");
    await create("1 Rechnung anlegen").waitFor();
    // Nothing but an empty page is a bill only for who wants it.
    for (const at of [2, 1]) await dialog().locator(".cut-here").nth(at).click();
    expect((await cards())[1]).toBe("Wird weggelassen|Zusammenfügen|S. 3");
    // The empty page, now alone on its card, was left out by itself. Taken back it counts as a
    // third bill, and the next step leaves it out again by hand.
    await press("Seite wieder aufnehmen");
    await create("3 Rechnungen anlegen").waitFor();
    // The third of these buttons belongs to page 3, as each of the four pages has one.
    await dialog().getByRole("button", { name: "Seite weglassen" }).nth(2).click();
    await create("2 Rechnungen anlegen").click();
    expect(await uploading.made()).toEqual(["26-17", ""]);

    const { bills = [] } = await data();
    const original = { cat: "original", mime: "application/pdf", ext: "pdf" };
    expect(bills).toMatchObject([
      {
        ...{ supplier: "Zürcher Söhne AG", date: "2026-05-12", cur: "CHF", gross: 125050 },
        ...{ review: true, docs: [{ ...original, name: "Zürcher_Söhne_AG_26-17.pdf" }] },
        history: [{ ev: "created" }, { ev: "upload", info: "qr,text" }],
      },
      { supplier: "Holz AG", gross: 5000, docs: [{ ...original, title: "Holz AG" }] },
    ]);
    // Looks into the stored files: the first holds pages 1 and 2, the second page 4. A file that
    // was merely attached whole would report four pages.
    const pages = await page.evaluate(async () => {
      const files = (KX.S.data?.bills ?? []).flatMap(({ docs }) => docs);
      const contents = await Promise.all(files.map((file) => KX.files.bytes(file)));
      return contents.map((bytes) => /\/Count (\d)/.exec(new TextDecoder().decode(bytes))?.[1]);
    });
    expect(pages).toEqual(["2", "1"]);
    expect((await toasts()).join()).toContain("2 Eingangsrechnungen angelegt");
  });

  test("an e-invoice is kept as it came, whatever is left out, joined or cut", async () => {
    await fill({ bills: [] });
    // The invoice data say 119,00, the payment code on the page says 50,00. So the stored amount
    // tells which of the two filled a bill.
    const xml = `<Invoice xmlns="urn:oasis:names:specification:ubl:x"><ID>E-5</ID>
      <LegalMonetaryTotal><TaxInclusiveAmount>119.00</TaxInclusiveAmount></LegalMonetaryTotal></Invoice>`;
    const pages = [{ items: [paymentPart("Holz AG", 5000)] }, { items: [text("AGB", 99)] }];
    const eInvoice = pdf(pages, { attachments: [{ name: "factur-x.xml", data: xml }] });
    const uploading = await upload([
      ["gekürzt.pdf", eInvoice],
      ["ergänzt.pdf", eInvoice],
      ["Lieferschein.pdf", pdf([{ items: [text("Lieferschein", 99)] }], {})],
      ["getrennt.pdf", eInvoice],
    ]);
    await create("4 Rechnungen anlegen").waitFor();
    const card = (at: number) => dialog().locator(".bill-card").nth(at);
    const leaveOut = (at: number) =>
      card(at).getByRole("button", { name: "Seite weglassen" }).last().click();
    const sources = () => dialog().locator(".bill-card .read").allInnerTexts();
    // The page left out is only the terms. The file still belongs to one bill, so its invoice data
    // stay valid.
    await leaveOut(0);
    // The delivery note moves to the card before it. After that, index 2 is "getrennt.pdf", which
    // the next click cuts in two.
    await card(2).getByRole("button", { name: "Zusammenfügen" }).click();
    await card(2).locator(".cut-here").click();
    const [whole, code] = ["E-Rechnung gelesen", "QR-Rechnung gelesen"];
    // Once other pages are joined, or the file is spread over two bills, the invoice data no
    // longer speak for one card, and the payment code is used instead. The fourth card holds the
    // terms alone and names no source.
    expect(await sources()).toEqual([whole, code, code]);
    // With its second half left out, the file belongs to one bill again, and its invoice data
    // return. Taking the page back undoes this.
    await leaveOut(3);
    expect(await sources()).toEqual([whole, code, whole]);
    await card(3).getByRole("button", { name: "Seite wieder aufnehmen" }).click();
    await create("4 Rechnungen anlegen").click();
    expect(await uploading.made()).toEqual(["E-5", "", "", ""]);
    // The original is known by its length in bytes; files put together from single pages are
    // called "pictures" here.
    const kept = ((await data()).bills ?? []).map(({ gross, docs }) => [
      gross,
      ...docs.map(({ name, size }) => (size === eInvoice.length ? name : "pictures")),
    ]);
    // The uncut file is stored as it came. Where pages were joined or cut, the bill gets a newly
    // made file and the original beside it. Of the two halves only the first carries the original.
    expect(kept).toEqual([
      [11900, "gekürzt.pdf"],
      [5000, "pictures", "ergänzt.pdf"],
      [5000, "pictures", "getrennt.pdf"],
      [0, "pictures"],
    ]);
  });

  test("e-invoices and files that hold no pages are kept as they are; nobody uploads who may only read", async () => {
    await fill({ bills: [] });
    const xml = `<Invoice xmlns="urn:oasis:names:specification:ubl:x"><ID>E-5</ID>
      <DocumentCurrencyCode>EUR</DocumentCurrencyCode>
      <LegalMonetaryTotal><TaxInclusiveAmount>119.00</TaxInclusiveAmount></LegalMonetaryTotal></Invoice>`;
    // The invoice data name no supplier. It comes from the payment code, while number and amount
    // come from the data.
    const withTerms = pdf(
      [{ items: [paymentPart("Holz AG", 11900)] }, { items: [text("AGB", 99)] }],
      {
        attachments: [{ name: "factur-x.xml", data: xml }],
      },
    );
    const uploading = await upload([
      ["e.xml", xml],
      ["kaputt.pdf", "%PDF"],
      ["ganz.pdf", withTerms],
      ["Brief.docx", "PK"],
      ["leer.pdf", NO_PAGES],
    ]);
    await create("5 Rechnungen anlegen").waitFor();
    expect(await cards()).toEqual([
      "Rechnung 1|E-Rechnung gelesen|119.00 EUR · Nr. E-5|e.xml|e",
      "Rechnung 2|Die PDF-Datei ist beschädigt.|kaputt.pdf|kaputt",
      "Rechnung 3|E-Rechnung gelesen|119.00 EUR · Nr. E-5|ganz|·|S. 1|ganz|·|S. 2",
      "Rechnung 4|Diese Dateiart ist nicht lesbar. Besser als PDF oder JPG hochladen.|Brief.docx|Brief",
      "Rechnung 5|Diese PDF-Datei hat keine Seiten.|leer.pdf|leer",
    ]);
    // These buttons stand on the four cards that have no pages, so 3 is "leer.pdf" and 2 is
    // "Brief.docx". Going backwards keeps the second index right after the first button is gone.
    for (const at of [3, 2]) {
      await dialog().getByRole("button", { name: "Datei weglassen" }).nth(at).click();
    }
    expect((await cards()).at(-2)).toBe("Wird weggelassen|Brief.docx|Brief");
    await create("3 Rechnungen anlegen").click();
    expect(await uploading.made()).toEqual(["E-5", "", "E-5"]);
    // The damaged file is stored with its four bytes unchanged, on a bill without an amount that
    // somebody can fill in.
    expect((await data()).bills).toMatchObject([
      { cur: "EUR", gross: 11900, docs: [{ name: "e.xml" }] },
      { gross: 0, docs: [{ name: "kaputt.pdf", size: 4 }] },
      { supplier: "Holz AG", gross: 11900, docs: [{ name: "ganz.pdf" }] },
    ]);

    await page.evaluate(async () => {
      // Made in the page, so that 31 MB needn't travel there. `start` refuses the file by its
      // size, with a message that gives its name.
      await KX.billin.start([new File([new Uint8Array(31 * 2 ** 20)], "groß.pdf")]);
    });
    expect(await toasts()).toContain("groß.pdf: größer als 30 MB.");

    // What has no state of payment isn't said to have one.
    const credited = await upload([["g.xml", xml.replaceAll("Invoice", "CreditNote")]]);
    await create("1 Rechnung anlegen").click();
    await credited.made();
    expect(await toasts()).toContain("1 Gutschrift angelegt.");
    await become("buchhaltung");
    // For this role the promise is fulfilled at once with an empty list, and no dialog opens.
    expect(await (await upload([["e.xml", xml]])).made()).toEqual([]);
    await closed();
  });

  test("the files of a dropped folder become bills, but for one that was moved away: its card stays and says so", async () => {
    await fill({ bills: [] }, "/eingang");
    const folder = mkdtempSync(join(tmpdir(), "pelmor-bills-"));
    try {
      // "2.pdf" has to come before "10.pdf", which plain sorting of texts would turn round. The
      // file in the subfolder counts too. ".DS_Store" gets the same content as the others, so only
      // its name can be the reason that it is left out.
      const names = ["2.pdf", "10.pdf", "mehr/1.pdf", ".DS_Store"];
      // The subfolder has to exist before a file is written into it.
      mkdirSync(join(folder, "mehr"));
      for (const name of names) {
        const items = [paymentPart(`Holz ${name}`, 5000)];
        writeFileSync(join(folder, name), pdf([{ items }], {}));
      }
      const { x = 0, y = 0 } = (await page.locator(".tip").boundingBox()) ?? {};
      // Scripts in a page can't drop a real folder. The debugging protocol of Chromium can: it
      // takes a path on the disk and sends the three events that a mouse would cause.
      const mouse = await page.context().newCDPSession(page);
      for (const type of ["dragEnter", "dragOver", "drop"] as const) {
        const data = { items: [], files: [folder], dragOperationsMask: 1 };
        await mouse.send("Input.dispatchDragEvent", { type, x: x + 5, y: y + 5, data });
      }
      await create("3 Rechnungen anlegen").waitFor();
      // The file vanishes after its card was made and before its bill is. The bytes are fetched
      // again when the button is pressed, which then fails for this file alone.
      rmSync(join(folder, "2.pdf"));
      await press("3 Rechnungen anlegen");
      // Two of the three are made and their cards go. The dialog stays open for the one that
      // failed, with the reason on its card.
      await create("1 Rechnung anlegen").waitFor();
      const reason =
        "Die Datei wurde inzwischen verschoben, geändert oder gelöscht. Bitte noch einmal auswählen.";
      expect(await cards()).toEqual([`Rechnung 1|${reason}|2|·|S. 1`]);
      expect(await toasts()).toContain(`2.pdf: ${reason}`);
      const suppliers = (await data()).bills?.map(({ supplier }) => supplier);
      expect(suppliers).toEqual(["Holz 10.pdf", "Holz mehr/1.pdf"]);
      await press("Seite weglassen");
      await create("0 Rechnungen anlegen").waitFor();
      expect(await create("0 Rechnungen anlegen").isDisabled()).toBe(true);
      await press("Abbrechen");
      await closed();
      // The message about what was made comes even though the dialog was left by cancelling.
      expect((await toasts()).join()).toContain("2 Eingangsrechnungen angelegt");
    } finally {
      // In `finally`, so that the folder goes when an expectation fails, too.
      rmSync(folder, { recursive: true });
    }
  });

  test("a page that lies on its side is read", async () => {
    await fill({ bills: [] });
    const lines = [
      ...["Holz Kern GmbH", "Hauptstrasse 5", "80339 Bonn", "Rechnung Nr. A-100"],
      ...["Datum: 12.05.2026", "Rechnungsbetrag CHF 108.10"],
    ];
    // The matrix `0 1 -1 0` turns the text by a quarter, and each line moves 16 points to the
    // right instead of down. The page itself isn't marked as turned, so the direction can be
    // learnt from the position of the text alone.
    const content = lines
      .map((line, i) => `BT /F 11 Tf 0 1 -1 0 ${60 + 16 * i} 50 Tm (${line}) Tj ET`)
      .join("\n");
    // The length of the content counts characters. That equals the bytes as long as the lines hold
    // nothing but ASCII.
    const file = `%PDF-1.4
1 0 obj << /Type /Catalog /Pages 2 0 R >> endobj
2 0 obj << /Type /Pages /Count 1 /Kids [3 0 R] >> endobj
3 0 obj << /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R
/Resources << /Font << /F << /Type /Font /Subtype /Type1 /BaseFont /Helvetica >> >> >> >> endobj
4 0 obj << /Length ${content.length} >> stream\n${content}\nendstream endobj
trailer << /Root 1 0 R >>`;
    await upload([["quer.pdf", file]]);
    await create("1 Rechnung anlegen").waitFor();
    expect(await cards()).toEqual([
      "Rechnung 1|Text gelesen|Holz Kern GmbH · CHF 108.10 · Nr. A-100|S. 1",
    ]);
  });
});

describe("on the desktop", () => {
  let program: Program;
  // A program of its own for each test: several of them replace `Worker`, `fetch` or the clock of
  // the window, and none of that may reach the next one.
  beforeEach(async () => {
    program = await startProgram();
    // Has to come before the firm is set up, because `page` and the helpers must look at the new
    // window first.
    lookAt(program.page);
    await setUpFirm(page, { land: "CH" });
  });
  afterEach(() => program.close());

  /** A picture of these lines, as a scanner makes it. */
  async function scan(lines: readonly string[], isUpsideDown = false): Promise<Upload> {
    // `evaluate` takes a single argument, so both values travel as one pair.
    const drawn = [lines, isUpsideDown] as const;
    const bytes = await page.evaluate(async ([lines, isUpsideDown]) => {
      const canvas = new OffscreenCanvas(1000, 1400);
      const pen = canvas.getContext("2d") as OffscreenCanvasRenderingContext2D;
      pen.fillStyle = "#fff";
      pen.fillRect(0, 0, 1000, 1400);
      // Turned by half a circle about the middle of the sheet: a point (80, 120) lands on (920,
      // 1280). The white ground is painted before, as it needs no turning.
      if (isUpsideDown) pen.setTransform(-1, 0, 0, -1, 1000, 1400);
      pen.fillStyle = "#000";
      pen.font = "28px sans-serif";
      for (const [row, line] of lines.entries()) pen.fillText(line, 80, 120 + row * 60);
      const blob = await canvas.convertToBlob({ type: "image/jpeg", quality: 0.9 });
      return [...new Uint8Array(await blob.arrayBuffer())];
    }, drawn);
    // Each scan has the same name. A test that needs another one takes the bytes alone.
    return ["IMG_1.jpg", Uint8Array.from(bytes)];
  }

  test("the text of a scan fills its bill; when the engine doesn't start, the scan is kept all the same", async () => {
    const lines = [
      ...["Malerei Huber AG", "Rechnung Nr. 2026-17", "Datum: 12.05.2026"],
      ...["Netto CHF 100.00", "MWST 8.1 % 8.10", "Rechnungsbetrag CHF 108.10"],
    ];
    const photo = await scan(lines);
    const reading = await upload([photo, photo]);
    await create("2 Rechnungen anlegen").waitFor();
    // In the dialog nothing has been recognised yet. The slow reading of a scan is put off until
    // the bills are made.
    const card = "Texterkennung beim Anlegen|IMG_1|·|S. 1";
    expect(await cards()).toEqual([`Rechnung 1|${card}`, `Rechnung 2|Zusammenfügen|${card}`]);
    // Whoever leaves at the second bill is asked, whichever way he takes, and keeps the first.
    const asked = page.evaluate(() => {
      const { promise, resolve } = Promise.withResolvers<string[]>();
      const watcher = new MutationObserver(() => {
        if (!document.querySelector(".upload-wait")?.textContent?.includes("2 von 2")) return;
        // Must come first, since the clicks below change the page and would call the watcher
        // again.
        watcher.disconnect();
        // The clicks take effect at once, so the last dialog in the page is the question that this
        // way brought up. Its text is taken after the answer; the element keeps it.
        const leave = (way: string, answer: string) => {
          document.querySelector<HTMLElement>(way)?.click();
          const question = [...document.querySelectorAll(".dialog")].at(-1);
          question?.querySelector<HTMLElement>(answer)?.click();
          return question?.textContent ?? "";
        };
        // The first way, the cross at the top, is answered with staying, or there would be nothing
        // left to cancel. The second answer ends the work. One bill is finished by then and stays.
        resolve([
          leave(".dialog-head button", ".btn-ghost"),
          leave(".dialog-foot .btn-secondary", ".btn-primary"),
        ]);
      });
      watcher.observe(document.body, { subtree: true, childList: true, characterData: true });
      return promise;
    });
    await press("2 Rechnungen anlegen");
    const question = expect.stringContaining("Schon angelegt: 1 von 2.");
    expect(await asked).toEqual([question, question]);
    expect(await reading.made()).toEqual(["2026-17"]);

    // Nothing is better than what nobody could read.
    const [, turned] = await scan(lines, true);
    const seen = page.evaluate((jpeg) => KX.ocr.text(Uint8Array.from(jpeg)), [
      ...turned,
    ] as number[]);
    // An upside-down page gives the engine letters that mean nothing. An empty text is expected
    // instead of them, as they could end up in a bill.
    expect(await seen).toMatchObject({ text: "" });

    // The engine has to take an image element as well as a canvas. Both are given to it at the
    // same time, so it must also keep two requests apart.
    const texts = await page.evaluate(
      async (jpeg) => {
        const image = new Image();
        image.src = URL.createObjectURL(new Blob([Uint8Array.from(jpeg)]));
        await image.decode();
        const canvas = document.createElement("canvas");
        Object.assign(canvas, { width: image.width, height: image.height });
        canvas.getContext("2d")?.drawImage(image, 0, 0);
        const read = await Promise.all([image, canvas].map(KX.ocr.text));
        return read.map(({ text }) => text);
      },
      [...photo[1]] as number[],
    );
    const isRead = expect.stringContaining("Malerei Huber AG");
    expect(texts).toEqual([isRead, isRead]);

    const keeping = await upload([photo]);
    await create("1 Rechnung anlegen").waitFor();
    // The running engine is ended first, since it would go on reading otherwise. Without `Worker`
    // no new one can start.
    await page.evaluate(() => {
      KX.ocr.stop();
      Reflect.set(window, "Worker", undefined);
    });
    await press("1 Rechnung anlegen");
    // The bill is made with an empty number, and from then on the recognition counts as not
    // available.
    expect(await keeping.made()).toEqual([""]);
    expect(await page.evaluate(() => KX.ocr.available())).toBe(false);

    const [read, kept] = (await data()).bills ?? [];
    expect(read).toMatchObject({ supplier: "Malerei Huber AG", gross: 10810, net: 10000 });
    expect(kept).toMatchObject({ gross: 0, review: true, docs: [{ name: "IMG_1.jpg" }] });
    // On the desktop the files lie in the firm's folder, sorted by month. `rel` is the path below
    // that folder, and the file must really be there.
    for (const { rel = "" } of [...(read?.docs ?? []), ...(kept?.docs ?? [])]) {
      expect(rel).toMatch(/^Eingangsrechnungen\/\d{4}-\d\d\/[\w-]+\.jpg$/);
      expect(existsSync(join(program.firmFolder, rel))).toBe(true);
    }
  });

  /** Workers that begin from now on miss this task so many `times`, beginning with the `from`-th. */
  function deafen(task: string, from = 1, times = Number.POSITIVE_INFINITY) {
    return page.evaluateHandle(
      ([task, from, times]) => {
        // Lives in the page. The test gets a handle to it and asks for its current values later.
        const seen = { running: new Set<Worker>(), asked: 0 };
        const { Worker } = window;
        // Only workers made after this moment are concerned; those that already run keep the old
        // class.
        window.Worker = class extends Worker {
          constructor(address: string | URL) {
            super(address);
            seen.running.add(this);
            const post = this.postMessage.bind(this);
            this.postMessage = (message: { name?: string; action?: string }, options?: object) => {
              // Two kinds of messages pass through here: some name their task in `name`, others in
              // `action`.
              const isMeant = (message.name ?? message.action) === task;
              if (isMeant) seen.asked++;
              // The request is counted before it is judged. With `from` 2 and `times` 1 the first
              // is passed on, the second is swallowed, and the third passes again. With `from` at
              // infinity nothing is swallowed and the requests are merely counted.
              if (!isMeant || seen.asked < from || seen.asked >= from + times) {
                post(message, options);
              }
            };
          }
          /**
           * Whatever is still in `running` was never ended. So a test can see whether a worker was
           * left behind.
           */
          override terminate() {
            seen.running.delete(this);
            super.terminate();
          }
        };
        return seen;
      },
      [task, from, times] as const,
    );
  }

  /** The host has no such file of the engine, or never answers, when it is asked for it the next `times`. */
  function withhold(file: string, reason: "missing" | "stuck", times: number) {
    return page.evaluateHandle(
      ([file, reason, times]) => {
        const seen = { asked: 0 };
        const { fetch } = window;
        window.fetch = async (address, options) => {
          // The name of the wanted file stands in the body of the request, not in its address. A
          // body that is no Blob counts as empty and passes.
          const letter = options?.body instanceof Blob ? await options.body.text() : "";
          if (!letter.includes(file) || seen.asked >= times) return fetch(address, options);
          seen.asked++;
          // A promise that nobody fulfils: the request neither fails nor ends, so only a time
          // limit of the program can help.
          if (reason === "stuck") return new Promise(() => {});
          // As many question marks as the name has letters, so the body keeps its length while it
          // asks for a file that doesn't exist.
          const body = letter.replace(file, "?".repeat(file.length));
          return fetch(address, { ...options, body });
        };
        return seen;
      },
      [file, reason, times] as const,
    );
  }

  test("a file of the engine that never comes keeps no bill from being made, and nobody who leaves waits for it", async () => {
    // Installed before the work begins, so that the time limits set later run by this clock and
    // can be jumped over.
    await page.clock.install();
    const photo = await scan(["Malerei Huber AG"]);
    // Stuck twice, once for each of the two uploads below.
    const file = await withhold("deu.traineddata.gz", "stuck", 2);
    const left = await upload([photo]);
    await create("1 Rechnung anlegen").click();
    await expect.poll(() => file.evaluate(({ asked }) => asked)).toBe(1);
    await press("Abbrechen");
    await press("Anlegen abbrechen");
    expect(await left.made()).toEqual([]);
    // Leaving says nothing about the engine. It must still be tried for the next upload.
    expect(await page.evaluate(() => KX.ocr.available())).toBe(true);

    const kept = await upload([photo]);
    await create("1 Rechnung anlegen").click();
    await expect.poll(() => file.evaluate(({ asked }) => asked)).toBe(2);
    // Past the time limit for starting. The bill is made without any text, and this time the
    // engine is given up.
    await page.clock.fastForward(40_000);
    expect(await kept.made()).toEqual([""]);
    expect(await page.evaluate(() => KX.ocr.available())).toBe(false);
  });

  test("only what filled a bill is named as its source", async () => {
    const lines = ["Einladung zum Sommerfest", "Wir freuen uns auf viele Gäste und gutes Wetter."];
    const items = lines.map((line, i) => text(line, 200 + 20 * i));
    // The same words once as text of a PDF file and once as a picture. Both can be read, but hold
    // nothing that belongs into a bill, so neither source may be named in the history.
    const uploading = await upload([["Text.pdf", pdf([{ items }], {})], await scan(lines)]);
    await create("2 Rechnungen anlegen").click();
    expect(await uploading.made()).toEqual(["", ""]);
    const sources = (await data()).bills?.map(({ history }) => history.at(-1));
    expect(sources).toMatchObject([{ info: "" }, { info: "" }]);
  });

  test("a page of a PDF file keeps its own text where the engine sees none, and a note on a scan takes no sum from it", async () => {
    const lines = ["Rechnungsdatum: 04.12.2026", "Material laut Liste, wie im Juni besprochen"];
    const picture: PageItem = { t: "rect", x: 90, y: 90, w: 300, h: 300, fill: "#224466" };
    // White on white: the engine can't see this line, while the text of the PDF file contains it.
    // The expected 357,00 of the first bill can come from here alone.
    const unseen: PageItem = { ...text("Gesamtbetrag 357,00 EUR", 40), c: "#ffffff" } as PageItem;
    const pages = [{ items: lines.map((line, i) => text(line, 200 + 20 * i)) }];
    // A wide gap, as between the label and the amount in a column of sums.
    const column = " ".repeat(40);
    const sums = ["Netto", "MwSt. 19 %", "Total inkl. MwSt."].map((sum, i) => {
      return `${sum}${column}${["100,00", "19,00", "119,00"][i]}`;
    });
    const [, jpeg] = await scan(["Holz Boll GmbH", "Rechnung Nr. B-118", ...sums]);
    // The picture has 1000 by 1400 pixels. Drawn at 595 by 833 points it keeps its proportions,
    // since 595 × 1.4 is 833.
    const images = { paper: { data: jpeg as Uint8Array, w: 1000, h: 1400 } };
    const paper: PageItem = { t: "img", id: "paper", x: 0, y: 0, w: 595, h: 833 };
    // Real text on top of the scan. It must not pass for the content of the page: number and sums
    // stand in the picture alone, and 100,00 + 19,00 = 119,00 proves the amount, so nothing is
    // unsure.
    const note = text("Bezahlt 15.05.2026 119,00 EUR", 600);
    const uploading = await upload([
      ["Summe.pdf", pdf([...pages, { items: [unseen, picture] }], {})],
      ["Notiz.pdf", pdf([{ items: [paper, note] }], { images })],
    ]);
    await create("2 Rechnungen anlegen").click();
    await uploading.made();
    expect((await data()).bills).toMatchObject([
      { date: "2026-12-04", gross: 35700 },
      { number: "B-118", gross: 11900, unsure: false },
    ]);
  });

  test("a page whose payment code can't be read in time costs the next ones nothing, and a blank one needs no text recognition", async () => {
    await page.clock.install();
    // The first search for a payment code gets no answer, the later ones work.
    const seen = await deafen("codes", 1, 1);
    const scan = pdf(
      [{ items: [paymentPart("Holz AG", 5000)] }, { items: [paymentPart("Maler AG", 6000)] }],
      { title: "Scan" },
    );
    await upload([
      ["Scan.pdf", scan],
      ["leer.pdf", pdf([{ items: [] }], { title: "Scan" })],
    ]);
    await expect.poll(() => seen.evaluate(({ asked }) => asked)).toBe(1);
    // Passes the limit for this one page. The second page is then searched as usual.
    await page.clock.fastForward(15_000);
    await create("1 Rechnung anlegen").waitFor();
    await press("Seite wieder aufnehmen");
    // Without its code the first page can't end a bill, so both pages make one, with the data of
    // the second. The empty file announces no text recognition, as there is nothing on it to
    // recognise.
    expect(await cards()).toEqual([
      "Rechnung 1|QR-Rechnung gelesen|Maler AG · CHF 60.00|Scan|·|S. 1|Scan|·|S. 2",
      "Rechnung 2|Zusammenfügen|Kein QR-Code – Angaben später ergänzen|leer|·|S. 1",
    ]);
  });

  test("a bill is read beside the window, which stays alive however long it takes", async () => {
    // The worker never hears this task, so the reading takes forever, and cancelling has to work
    // all the same.
    const seen = await deafen("readBill");
    const lines = ["Nordfunk GmbH", "Rechnung Nr. 2026-17 vom 12.05.2026", "Gesamt 119,00"];
    const items = lines.map((line, i) => text(line, 200 + 20 * i));
    const uploading = await upload([["Telefon.pdf", pdf([{ items }], {})]]);
    await expect.poll(() => seen.evaluate(({ asked }) => asked)).toBe(1);
    await press("Abbrechen");
    expect(await uploading.made()).toEqual([]);
    // Cancelling must also end the workers; otherwise the hopeless task would go on in the
    // background.
    expect(await seen.evaluate(({ running }) => running.size)).toBe(0);
  });

  test("an engine that takes too long is ended: what it read stays, and one that doesn't start is no longer asked", async () => {
    await page.clock.install();
    const [, photo] = await scan([
      "Malerei Huber AG, Rechnung Nr. 2026-17",
      "Anstrich der Fassade",
    ]);
    // Hands back a promise wrapped in an object, so that the test can move the clock while the
    // reading runs. A failure becomes its message, and both outcomes are compared as texts.
    const read = () =>
      page.evaluateHandle(
        (jpeg) => {
          const text = KX.ocr.text(Uint8Array.from(jpeg)).then(
            ({ text }) => text,
            ({ message }: Error) => message,
          );
          return { text };
        },
        [...photo] as number[],
      );
    // The first look at the page succeeds, the second gets no answer.
    const late = await deafen("recognize", 2, 1);
    const first = await read();
    // It looks at a page without a total once more.
    await expect.poll(() => late.evaluate(({ asked }) => asked)).toBe(2);
    // The time runs out during the second look. The text of the first one is kept, and the stuck
    // engine is ended.
    await page.clock.fastForward(60_000);
    expect(await first.evaluate(({ text }) => text)).toContain("Anstrich der Fassade");
    expect(await late.evaluate(({ running }) => running.size)).toBe(0);

    // The plain core does where the file of the fast one is missing.
    const fast = await withhold("tesseract-core-simd-lstm.wasm.js", "missing", 1);
    const plain = await read();
    expect(await plain.evaluate(({ text }) => text)).toContain("Anstrich der Fassade");
    expect(await fast.evaluate(({ asked }) => asked)).toBe(1);
    // Ends the engine that works, so that the next reading has to start a new one, which the count
    // below sees.
    await page.evaluate(() => KX.ocr.stop());

    // The first start succeeds, the later ones get no answer.
    const dead = await deafen("load", 2);
    const swiss = await read();
    expect(await swiss.evaluate(({ text }) => text)).toContain("Malerei Huber AG");
    // A German firm needs an engine with other languages, and none of the two starts.
    await page.evaluate(() => KX.region.set("DE"));
    const second = await read();
    // Two starts, one after the other, and each has to run into its limit before the next is
    // asked. So the clock moves on only when the request has been counted.
    for (const start of [2, 3]) {
      await expect.poll(() => dead.evaluate(({ asked }) => asked)).toBe(start);
      await page.clock.fastForward(40_000);
    }
    expect(await second.evaluate(({ text }) => text)).toBe("OCR timeout");
    expect(await dead.evaluate(({ running }) => running.size)).toBe(0);
    expect(await page.evaluate(() => KX.ocr.available())).toBe(false);
    // The count of failures is full: this reading is refused at once, with another message and
    // without moving the clock.
    const third = await read();
    expect(await third.evaluate(({ text }) => text)).toBe("The text recognition doesn't start.");
  });

  test("what lies behind a scanned bill and what an app writes on it doesn't become its own; a worker that dies takes one file along", async () => {
    // Writes the cents as fixed zeros, so only net amounts fit whose tax is a whole number: 2000
    // gives 380 and 2380, 100 gives 19 and 119.
    const taxed = (net: number) => {
      return [`Netto EUR ${net},00`, `MwSt. 19 % ${net * 0.19},00`, `Gesamt EUR ${net * 1.19},00`];
    };
    // The bill fills the first two pages. The third is a delivery note with sums and a number of
    // its own, which must not replace the 2380,00 and the number of the bill.
    const papers = [
      ["Holz Boll GmbH", "Rechnung Nr. B-99812", "Datum: 14.05.2026", "Latten 400,00"],
      ["Übertrag 400,00", "Bretter 1600,00", ...taxed(2000)],
      ["Holz Boll GmbH", "Lieferschein Nr. L-55", ...taxed(100)],
    ];
    papers[0]?.push("Bretter 600,00", "Übertrag 1000,00");
    const images: Record<string, PdfImage> = {};
    for (const [at, lines] of papers.entries()) {
      const [, jpeg] = await scan(lines);
      images[at] = { data: jpeg as Uint8Array, w: 1000, h: 1400 };
    }
    const pages = papers.map((_, at): { items: PageItem[] } => {
      const picture: PageItem = { t: "img", id: String(at), x: 0, y: 0, w: 595, h: 833 };
      // Stands as real text on each page, with a number and a date one day before that of the
      // bill. Neither may get into the bill.
      const stamp = "Beleg-Nr. 4711, mit der kostenlosen App Scan gescannt 13.05.2026";
      return { items: [picture, text(stamp, 830)] };
    });
    // The first worker that is asked to draw a picture reports an error instead, as one does that
    // runs out of memory. The flag falls with it, so all later requests get through.
    await page.evaluate(() => {
      const { Worker } = window;
      let isAlive = true;
      window.Worker = class extends Worker {
        override postMessage(message: { name?: string }, options?: object) {
          if (!isAlive || message.name !== "picture") return super.postMessage(message, options);
          isAlive = false;
          this.dispatchEvent(new ErrorEvent("error", { message: "out of memory" }));
        }
      };
    });
    const uploading = await upload([await scan(["Holz"]), ["Scan.pdf", pdf(pages, { images })]]);
    await create("2 Rechnungen anlegen").waitFor();
    // Only the file that the worker was busy with is lost. The scan after it is read by a new
    // start.
    expect((await cards())[0]).toContain("Die Datei ist beschädigt.");
    await press("2 Rechnungen anlegen");
    expect(await uploading.made()).toEqual(["", "B-99812"]);
    // 2000,00 and 19 per cent make 2380,00. The history names the recognition as the only source,
    // although the stamp was readable text.
    expect((await data()).bills?.[1]).toMatchObject({
      ...{ supplier: "Holz Boll GmbH", date: "2026-05-14", gross: 238000, unsure: false },
      history: [{ ev: "created" }, { ev: "upload", info: "ocr" }],
    });
  });

  test("of a bill with many pictures only the first and the last ones are searched for text", async () => {
    // Swallows nothing: the engine works as usual, and its requests are counted.
    const seen = await deafen("recognize", Number.POSITIVE_INFINITY);
    const picture: PageItem = { t: "rect", x: 90, y: 90, w: 300, h: 300, fill: "#224466" };
    const pictures = pdf(
      Array.from({ length: 7 }, () => ({ items: [picture] })),
      {},
    );
    const uploading = await upload([["Fotos.pdf", pictures]]);
    await create("1 Rechnung anlegen").click();
    expect(await uploading.made()).toEqual([""]);
    // Four requests for seven pages, so some pages in the middle were passed over.
    expect(await seen.evaluate(({ asked }) => asked)).toBe(4);
  });

  test.skipIf(!existsSync(SAMPLES))(
    "the sample bills are read as they are",
    { timeout: LONG },
    async () => {
      const { recipients, bills } = JSON.parse(
        readFileSync(new URL("truth.json", SAMPLES), "utf8"),
      );
      // One upload for each country, because the reading depends on the firm: its country, and its
      // own name and numbers, by which the recipient is told from the supplier.
      for (const [land, own] of Object.entries<Record<string, string>>(recipients)) {
        await page.evaluate(
          ([land, { name = "", iban = "", uid, vatId = "" }]) => {
            const firm = KX.S.data as FirmData;
            KX.db.applyCountry(firm, land as CountryCode);
            Object.assign(firm.settings.company, { name });
            Object.assign(firm.settings.bank, { iban });
            Object.assign(firm.settings.tax, { vatId: uid ?? vatId });
            // Emptied for each country, so that the place of a bill in the list is that of its
            // sample.
            firm.bills = [];
          },
          [land, own] as const,
        );
        // The order is kept from here to the stored bills, which are compared by their place.
        const truths: Truth[] = bills.filter(({ recipient }: Truth) => recipient === land);
        const reading = await upload(
          truths.map(({ file }) => [file, readFileSync(new URL(file, SAMPLES))]),
        );
        // The count in the button is a test by itself: each sample has to become exactly one bill.
        // The long limit covers the drawing of all pages.
        await create(`${truths.length} Rechnungen anlegen`).click({ timeout: LONG });
        await reading.made();
        const read = (await data()).bills ?? [];
        for (const [at, truth] of truths.entries()) {
          const { file, kind, supplier, number, date, due, currency, net, gross, hand } = truth;
          const found = { kind, supplier, number, date, due: due ?? "", cur: currency, net, gross };
          // A bill written by hand is right when nothing was made up: no amount, and no source in
          // its history.
          const untold = { gross: 0, history: [{}, { ev: "upload", info: "" }] };
          // The file name goes along as the message, so that a failure says which sample it was.
          expect(read[at], file).toMatchObject({ review: true, ...(hand ? untold : found) });
        }
      }
    },
  );
});
