// Photos, PDFs and whatever else people attach, as pictures of positions and as pages behind a document.

import { execFileSync } from "node:child_process";
import { readdirSync, readFileSync, rmSync } from "node:fs";
import { join } from "node:path";
import type { Page as Window } from "playwright-core";
import { afterAll, beforeAll, beforeEach, expect, onTestFinished, test } from "vitest";
import { fontFiles } from "../scripts/fontFiles.ts";
import { damage, picture as drawPdf, savePdf, words } from "../scripts/pdfTools.ts";
import type { Doc, Item } from "../src/core/documents/doc.ts";
import { customer, firm, item, offer } from "../src/core/documents/fixtures.ts";
import { pdf } from "../src/core/documents/render/index.ts";
import { useFonts } from "../src/core/documents/ttf.ts";
import { type Kx, launch, openPage, setUpFirm, signIn } from "./page.ts";
import { type Program, startProgram } from "./program.ts";

/**
 * Types for the global inside the page; the modules named here are used from within evaluate
 * callbacks.
 */
declare const KX: Kx & {
  docimg: typeof import("../src/app/sales/pictures/index.ts");
  out: typeof import("../src/app/sales/delivery/index.ts");
  native: typeof import("../src/app/sales/native.ts");
  views: { editor: typeof import("../src/app/sales/editor/index.tsx") };
};

interface Picked {
  name: string;
  mimeType: string;
  buffer: Buffer;
}

/**
 * Shared by the tests: the program starts once, and each test gets a fresh offer from beforeEach.
 * The helpers drawing and colourAt work in this page even when a test drives another window.
 */
let program: Program;
let page: Window;

beforeAll(async () => {
  program = await startProgram();
  page = program.page;
  await page.setViewportSize({ width: 1460, height: 940 });
  await setUpFirm(page);
});
// If the start itself failed, program is still undefined and there is nothing to close.
afterAll(() => program?.close());
beforeEach(() => openOffer(page));

const cust = customer({ id: "miriam" });
/**
 * Each name is also the id of its position, which is how menu finds a row by data-id.
 */
const NAMES = ["Tor", "Lampe", "Zaun"];

async function openOffer(window: Window): Promise<void> {
  const items = NAMES.map((name) => item({ id: name, name }));
  const doc = offer({ id: "offer", customerId: cust.id, cust, items });
  // Replaces customers, documents and files as a whole, so nothing a test before put into them
  // carries over.
  const data = { settings: firm(), customers: [cust], docs: [doc], files: {} };
  await window.evaluate((data) => {
    Object.assign(KX.S.data ?? {}, data);
    KX.app.go("/");
  }, data);
  // The editor of the test before has to be gone first. Otherwise its .doc-head would satisfy the
  // wait below, and the test would go on with the old offer on screen.
  await window.waitForSelector(".doc-head", { state: "detached" });
  await window.evaluate(() => KX.app.go("/dokument/offer"));
  await window.waitForSelector(".doc-head");
}

// ---- What people pick ----

/** A drawing of two colours, one above the other, as a picture file. */
async function drawing(type: string, w: number, h: number, colours: string[]): Promise<Buffer> {
  // The picture leaves the page as base64: of a data URL such as "data:image/png;base64,AAAA" the
  // part behind the comma is kept. The colour "transparent" paints nothing, so that half stays
  // clear.
  const text = await page.evaluate(
    async ([type, w, h, [upper = "", lower = ""]]) => {
      const canvas = new OffscreenCanvas(w, h);
      const pen = canvas.getContext("2d") as OffscreenCanvasRenderingContext2D;
      pen.fillStyle = upper;
      pen.fillRect(0, 0, w, h / 2);
      pen.fillStyle = lower;
      pen.fillRect(0, h / 2, w, h / 2);
      const address = await KX.ui.readDataURL(await canvas.convertToBlob({ type }));
      return address.split(",")[1] ?? "";
    },
    [type, w, h, colours] as const,
  );
  return Buffer.from(text, "base64");
}

/** Phones write the pixels as the sensor lies, and a note of how to turn them: here a quarter to the right. */
function turned(jpeg: Buffer): Buffer {
  const note =
    "ffe10022457869660000" + "4d4d002a00000008" + "0001" + "011200030000000100060000" + "00000000";
  // The note goes behind the first two bytes of the JPEG; the pixels themselves are not turned.
  return Buffer.concat([jpeg.subarray(0, 2), Buffer.from(note, "hex"), jpeg.subarray(2)]);
}

function pdfOf(count: number): Buffer {
  useFonts(fontFiles);
  const text = { t: "text", x: 50, y: 100, s: 30, f: "R", c: "#000000", a: "l" } as const;
  // Each page carries its own words, "Blatt 1", "Blatt 2" and so on, so it would show if they
  // reached the finished PDF as text.
  const pages = Array.from({ length: count }, (_, i) => ({
    items: [{ ...text, v: `Blatt ${i + 1}` }],
  }));
  return Buffer.from(pdf(pages, { title: "Plan" }));
}

function locked(file: Buffer): Buffer {
  // qpdf works on files, so the PDF is saved first and the result is written beside it. The first
  // password is the one for opening, so the file can't be read without it; the second belongs to
  // the owner. qpdf has to be installed.
  const path = savePdf(file);
  execFileSync("qpdf", ["--encrypt", "geheim", "chef", "256", "--", path, `${path}.locked`]);
  return readFileSync(`${path}.locked`);
}

/** The start of a photo as newer phones take it; no browser reads on. */
const HEIC = Buffer.from("0000001866747970686569630000000068656963", "hex");

async function pick(window: Window, press: () => Promise<void>, ...files: Picked[]): Promise<void> {
  // The wait begins before press opens the chooser, or the event could slip by.
  const chooser = window.waitForEvent("filechooser");
  await press();
  await (await chooser).setFiles(files);
}

async function menu(window: Window, row: string, entry: string): Promise<void> {
  await window.locator(`.pos[data-id="${row}"] .row-menu`).click();
  await window.getByRole("menuitem", { name: entry }).click();
}

const dialog = (window: Window) => window.locator(".img-dialog");
const apply = async (window: Window) => {
  await dialog(window).getByRole("button", { name: "Übernehmen" }).click();
  // A closed dialog is the sign that the choice was taken; the tests read files and chips straight
  // after this.
  await dialog(window).waitFor({ state: "detached" });
};
/**
 * A copy of the positions as they are at this moment; call it again after a change.
 */
const items = (): Promise<Item[]> =>
  page.evaluate(() => (KX.S.data?.docs[0]?.items ?? []) as Item[]);
const save = async (window: Window) => {
  // Without exact, a name matches any button that contains the word, in upper or lower case.
  await window.getByRole("button", { name: "Speichern", exact: true }).click();
  await window.getByText("gespeichert.").first().waitFor();
};

/** The colour of a picture file at a place, in shares of its width and height. */
function colourAt(path: string, x: number, y: number): Promise<number[]> {
  // The file is read here in Node and handed to the page as a data URL, since the page does the
  // decoding.
  return page.evaluate(
    async ([text, x, y]) => {
      const bitmap = await createImageBitmap(await (await fetch(text)).blob());
      const pen = new OffscreenCanvas(bitmap.width, bitmap.height).getContext("2d");
      pen?.drawImage(bitmap, 0, 0);
      const [red = 0, green = 0, blue = 0] =
        pen?.getImageData(x * bitmap.width, y * bitmap.height, 1, 1).data ?? [];
      // Rounds each channel to the nearest multiple of 51, so that compression and printing may
      // shift a colour a little: 250 becomes 255 and 20 becomes 0.
      return [red, green, blue].map((value) => Math.round(value / 51) * 51);
    },
    [`data:image/*;base64,${readFileSync(path).toString("base64")}`, x, y] as const,
  );
}

const RED = [255, 0, 0];
const BLUE = [0, 0, 255];
const WHITE = [255, 255, 255];

// ---- Pictures of positions ----

test("photos become small upright JPEGs on white, and are printed in the chosen form", async () => {
  // Blue lies above red. A quarter turn to the right brings the lower half to the left, so red is
  // expected at the left and blue at the right, and 4000 × 3000 ends as 1200 × 1600.
  const photo = turned(await drawing("image/jpeg", 4000, 3000, ["#00f", "#f00"]));
  const choose = (row: string) => () => menu(page, row, "Bild einfügen …");
  await pick(page, choose("Tor"), { name: "IMG_1.JPG", mimeType: "image/jpeg", buffer: photo });
  await dialog(page).getByText("1200 × 1600 px").waitFor();
  await dialog(page).getByRole("button", { name: "Groß · 8 cm" }).click();
  await apply(page);
  // The clear upper half shows later whether the ground became white.
  const logo = await drawing("image/png", 300, 200, ["transparent", "#f00"]);
  await pick(page, choose("Lampe"), { name: "logo.png", mimeType: "image/png", buffer: logo });
  await dialog(page).getByText("300 × 200 px").waitFor();

  // A border half red and half white is no plain ground.
  await dialog(page).getByRole("button", { name: "Hintergrund entfernen" }).click();
  // The removal gives up and the dialog stays usable; applying keeps the picture whole, which is
  // why its mode is "orig" below.
  await dialog(page).getByText("das Originalfoto bleibt.").waitFor();
  await apply(page);
  await pick(page, choose("Zaun"), { name: "IMG_2.HEIC", mimeType: "", buffer: HEIC });
  await page.getByText("„IMG_2.HEIC“ lässt sich nicht öffnen.").waitFor();
  // The same bytes as before under another name and type. The message differs, so the kind is
  // judged by name or type before the content is tried.
  await pick(page, choose("Zaun"), { name: "a.txt", mimeType: "text/plain", buffer: HEIC });
  await page.getByText("Bitte ein Bild wählen (JPG, PNG, WebP).").waitFor();

  await save(page);
  const [gate, lamp, fence] = await items();
  expect(gate?.img).toMatchObject({ w: 1200, h: 1600, sz: "L", mode: "orig", mime: "image/jpeg" });
  // No size was chosen for this one, so "M" is what a picture gets by itself.
  expect(lamp?.img).toMatchObject({ w: 300, h: 200, sz: "M", mode: "orig" });
  expect(fence?.img).toBeUndefined();
  // The path kept with a picture is relative to the firm's folder. Without an argument this is the
  // gate's.
  const inFolder = (image = gate?.img) => join(program.firmFolder, image?.rel ?? "");
  expect(await colourAt(inFolder(), 0.2, 0.5)).toEqual(RED);
  expect(await colourAt(inFolder(), 0.8, 0.5)).toEqual(BLUE);
  expect(await colourAt(inFolder(lamp?.img), 0.5, 0.2)).toEqual(WHITE);

  const path = await page.evaluate(() => KX.native.saveDoc(KX.S.data?.docs[0] ?? null));
  // The written PDF is drawn as a picture again, so the two colours are looked up on the page: red
  // left of blue at the same height, as in the stored photo.
  const printed = drawPdf(join(program.firmFolder, path ?? ""));
  expect(await colourAt(printed, 0.22, 0.6)).toEqual(RED);
  expect(await colourAt(printed, 0.4, 0.6)).toEqual(BLUE);
});

test("an object is cut out once for each strength", async () => {
  const files = () => readdirSync(join(program.firmFolder, "Dokumente/Bilder")).length;
  // A dark block of 100 × 50 on an even light ground, which can be told apart, unlike the logo's
  // border. The picture enters through fromFile and editItems, without the file chooser.
  const lamp = await page.evaluate(async () => {
    const pen = new OffscreenCanvas(400, 300).getContext("2d") as OffscreenCanvasRenderingContext2D;
    pen.fillStyle = "#eee";
    pen.fillRect(0, 0, 400, 300);
    pen.fillStyle = "#246";
    pen.fillRect(100, 100, 100, 50);
    const file = new File([await pen.canvas.convertToBlob({ type: "image/jpeg" })], "lampe.jpg");
    const img = await KX.docimg.fromFile(file);
    KX.views.editor.editItems((items) =>
      items.map((item) => (item.id === "Lampe" ? { ...item, img } : item)),
    );
    return img;
  });
  // Counted once the original is stored, so the differences below are cutouts alone.
  const before = files();
  const chip = page.locator('.pos[data-id="Lampe"] .img-chip');
  const ground = () => dialog(page).getByRole("button", { name: "Hintergrund entfernen" });

  await chip.click();
  await ground().click();
  // The pattern allows 110 to 119 by 60 to 69 px: the block plus 10 to 19 px in each direction,
  // far less than the full 400 × 300.
  await dialog(page)
    .getByText(/Hintergrund entfernt · 11\d × 6\d px/)
    .waitFor();
  await apply(page);
  await expect.poll(() => chip.textContent()).toBe("Mittel · freigestellt");
  expect(files()).toBe(before + 1);

  await chip.click();
  await dialog(page).getByRole("button", { name: "Klein · 3 cm" }).click();
  await apply(page);
  expect(await chip.textContent()).toBe("Klein · freigestellt");
  // Another print size uses the cutout that is already there.
  expect(files()).toBe(before + 1);

  await chip.click();
  await dialog(page).getByRole("slider").fill("60");
  await apply(page);
  // Another strength needs a cutout of its own, the second.
  expect(files()).toBe(before + 2);
  await save(page);
  const [, { img } = item()] = await items();
  // The id is still that of the original after two cutouts, so the photo itself stays attached to
  // the position.
  expect(img).toMatchObject({ id: lamp.id, sz: "S", mode: "cut", cut: { tol: 60 } });

  await chip.click();
  // Exact is needed here: "Entfernen" would otherwise also match "Hintergrund entfernen".
  await dialog(page).getByRole("button", { name: "Entfernen", exact: true }).click();
  await chip.waitFor({ state: "detached" });
  await save(page);
  expect((await items())[1]).not.toHaveProperty("img.id");
});

// ---- Attachments ----

test("attachments are pages of the PDF; what can't be one is named and travels beside it", {
  timeout: 180_000,
}, async () => {
  const plan = pdfOf(2);
  // The order matters for what follows. Plan brings 2 pages and Handbuch 60, of which 38 still fit
  // into forty; that is why the messages speak of page 39.
  const attached = [
    { name: "Plan.pdf", mimeType: "application/pdf", buffer: plan },
    { name: "Vertrag.pdf", mimeType: "application/pdf", buffer: locked(plan) },
    { name: "IMG_2.HEIC", mimeType: "", buffer: HEIC },
    { name: "Liste.txt", mimeType: "text/plain", buffer: Buffer.from("1 Tor") },
    { name: "Handbuch.pdf", mimeType: "application/pdf", buffer: pdfOf(60) },
  ];
  const card = page.locator("#doc-annex");
  const attach = () => card.getByRole("button", { name: "Dokument anhängen" }).click();
  await pick(page, attach, ...attached);
  const message = page.getByText("Nicht im PDF, sondern eigener Anhang der E-Mail:");
  // Forty pages are drawn first.
  expect(await message.textContent({ timeout: 120_000 })).toMatch(
    /: Vertrag\.pdf, IMG_2\.HEIC, Handbuch\.pdf \(ab Seite 39\)$/,
  );
  // The part before the colon is enough to tell the faults apart. Liste.txt has none, though it
  // isn't drawn either.
  const notes = await card.locator(".fault").allTextContents();
  expect(notes.map((note) => note.split(":")[0])).toEqual([
    "Mit Passwort geschützt",
    "Nicht darstellbar",
    "Ab Seite 39 nicht im PDF",
  ]);

  await save(page);
  // Saves the offer as a PDF again and gives its full path; called after each change to see the
  // effect on the pages.
  const write = async () => {
    const path = await page.evaluate(() => KX.native.saveDoc(KX.S.data?.docs[0] ?? null));
    return join(program.firmFolder, path ?? "");
  };
  const whole = await write();
  expect(damage(whole)).toBe("");
  // The labels of neighbouring pages follow each other without "Blatt 1" between them, because
  // attached pages are drawn as pictures and bring no words. Handbuch is number 4 although only
  // Plan precedes it here: files that couldn't be drawn can still take a number.
  const text = words(whole, "poppler").join(" ");
  expect(text).toContain("Anlage 1 – Plan (1/2) Anlage 1 – Plan (2/2) Anlage 4 – Handbuch (1/60)");
  // 2 pages of Plan and 38 of Handbuch.
  expect(text.match(/Anlage \d/g)).toHaveLength(40);

  // The firm's own mail account sends the others along.
  await page.evaluate(() => {
    const account = { on: true, host: "localhost", user: "bau@example.com", pass: "a" };
    Object.assign(KX.S.data?.settings.mail ?? {}, account);
  });
  // Not awaited yet: the promise settles when the dialog is closed, so waiting here would block
  // the test. Escape below ends it with false.
  const sent = page.evaluate(() => KX.out.email(KX.S.data?.docs[0] as Doc));
  await page.locator(".mail-files").waitFor();
  // The offer comes first. Plan.pdf is missing because all its pages are inside the PDF;
  // Handbuch.pdf is listed because part of it is not.
  expect(await page.locator(".mail-files .name").allTextContents()).toEqual([
    "Angebot_AN-2026-0017_Miriam_Baum.pdf",
    "Vertrag.pdf",
    "IMG_2.HEIC",
    "Liste.txt",
    "Handbuch.pdf",
  ]);
  await page.keyboard.press("Escape");
  expect(await sent).toBe(false);

  // A file that somebody deleted can't travel by mail either.
  const contract = await page.evaluate(() => KX.S.data?.docs[0]?.docs?.[1]?.rel ?? "");
  // The record in the offer stays and just the file on disk goes, so the next write runs into it
  // and names it.
  rmSync(join(program.firmFolder, contract));
  await write();
  await page.getByText("Anhang kann nicht gelesen werden: Vertrag.pdf").waitFor();

  // With the others gone there is room for the whole manual, and the plan goes by mail alone.
  const row = (name: string) => card.locator("li", { hasText: name });
  await row("Plan").getByRole("checkbox").uncheck();
  await row("Vertrag").getByRole("button", { name: "Entfernen" }).click();
  await save(page);
  const left = words(await write(), "poppler").join(" ");
  expect(left).not.toContain("Plan");
  // Page 40 is in, where 38 was the last before. With Vertrag removed and Plan unticked the manual
  // also moves from number 4 to 2.
  expect(left).toContain("Anlage 2 – Handbuch (40/60)");
  expect(await page.evaluate(() => KX.docimg.appended(KX.S.data?.docs[0] as Doc))).toEqual([]);
});

// ---- Without the host ----

test("in the browser pictures are there again after a new start, and a lost one stops nothing", async () => {
  const browser = await launch();
  // Registered at once, so that the browser is closed even when a later step fails.
  onTestFinished(() => browser.close());
  const window = await openPage(browser);
  await setUpFirm(window);
  await openOffer(window);
  for (const [row, colour] of [
    ["Tor", "#f00"],
    ["Zaun", "#00f"],
  ] as const) {
    // Both halves get the same colour, so the exact spot looked at in the print hardly matters.
    const buffer = await drawing("image/png", 80, 60, [colour, colour]);
    const file = { name: `${row}.png`, mimeType: "image/png", buffer };
    await pick(window, () => menu(window, row, "Bild einfügen …"), file);
    await apply(window);
  }
  await save(window);
  await window.evaluate(async () => {
    // What is still waiting to be written goes first, so that it can't overwrite the null. That
    // null takes the place of the stored picture of the third position, Zaun.
    await KX.session.flush();
    await KX.store.put(`file:${KX.S.data?.docs[0]?.items[2]?.img?.id}`, null);
  });
  // A reload empties the memory, so whatever shows afterwards was read from the store.
  await window.reload();
  await signIn(window);
  await window.evaluate(() => KX.app.go("/dokument/offer"));
  await window.locator(".img-chip .lost").waitFor();
  // Tor has its picture and Zaun is marked as lost; the preview, too, draws just the one.
  await expect.poll(() => window.locator(".img-chip img").count()).toBe(1);
  await expect.poll(() => window.locator(".paper image").count()).toBe(1);

  const download = window.waitForEvent("download");
  await window.evaluate(() => KX.out.pdfDownload(KX.S.data?.docs[0] as Doc));
  const printed = drawPdf(await (await download).path());
  // The lost picture doesn't keep the PDF from being made, and Tor is printed in it.
  expect(await colourAt(printed, 0.25, 0.5)).toEqual(RED);

  // A category still shows the picture when the offer is gone, so backups have to carry it.
  const isKept = await window.evaluate(async () => {
    const { data } = KX.S;
    // Fetched before the documents are emptied below; the same positions then live on in the
    // category alone.
    const items = data?.docs[0]?.items ?? [];
    const cat = {
      id: "gate",
      name: "Tore",
      color: "",
      lang: "de",
      from: "",
      updatedAt: 0,
    } as const;
    Object.assign(data ?? {}, { docs: [], offerCats: [{ ...cat, items }] });
    // A missing id falls back to an empty name, which the export doesn't hold, so the check fails
    // instead of passing by accident.
    return (items[0]?.img?.id ?? "") in ((await KX.files.exportAll()) ?? {});
  });
  expect(isKept).toBe(true);
});
