// Photos of a site in the built page.

import { expect, test } from "vitest";
import type { FirmData } from "../src/core/data/firm.ts";
import { site } from "../src/core/documents/fixtures.ts";
import type { Kx } from "./page.ts";
import {
  closed,
  dialog,
  fill,
  leaveTraces,
  page,
  press,
  texts,
  toasts,
  useFirm,
} from "./screen.ts";

/**
 * The callbacks handed to page.evaluate run inside the page, where KX is a global; this
 * declaration gives it a type and creates nothing. Such callbacks can't see the test's own
 * variables, so values go in as an argument.
 */
declare const KX: Kx & { photos: typeof import("../src/app/sites/photos/index.ts") };

useFirm();

/**
 * Reads the first site's photos out of the page's state. The result is a serialised copy, so
 * changing it leaves the page alone; without a site it is an empty list.
 */
const photos = async () =>
  (await page.evaluate(() => (KX.S.data as FirmData).sites[0]?.photos)) ?? [];

/** Red at the left, green at the right; a PNG lacks its lower half. */
async function picture(w: number, h: number, type: string): Promise<Buffer> {
  // The bytes leave the page as a plain array of numbers, from which Buffer.from builds the file
  // again.
  const bytes = await page.evaluate(
    async ([w, h, type]) => {
      const canvas = new OffscreenCanvas(w, h);
      const pen = canvas.getContext("2d") as OffscreenCanvasRenderingContext2D;
      // For a PNG of 80 × 60 the paint stops at row 30 and the rest stays transparent, which the
      // check for a white ground needs. JPEG knows no transparency, so there the full height is
      // painted.
      const height = type === "image/png" ? h / 2 : h;
      pen.fillStyle = "#f00";
      pen.fillRect(0, 0, w / 2, height);
      pen.fillStyle = "#0f0";
      pen.fillRect(w / 2, 0, w / 2, height);
      const blob = await canvas.convertToBlob({ type });
      return [...new Uint8Array(await blob.arrayBuffer())];
    },
    [w, h, type] as const,
  );
  return Buffer.from(bytes);
}

/** As a phone marks how it was held. */
function held(jpeg: Buffer, orientation: number): Buffer {
  const tags = Buffer.from("4d4d002a00000008000101120003000000010000000000000000", "hex");
  // The template holds zeros at offset 18; the orientation replaces them, high byte first.
  tags.writeUInt16BE(orientation, 18);
  const exif = Buffer.concat([Buffer.from("Exif\0\0", "latin1"), tags]);
  // The length of a JPEG segment counts its own two bytes but not the marker: 32 bytes of exif
  // give 34. It is written as a zero and one byte, so the sum has to stay below 256.
  const head = Buffer.from([0xff, 0xe1, 0, exif.length + 2]);
  // The segment goes directly behind the two bytes that start a JPEG. The pixels stay as they
  // were, so a reader that ignores the mark sees the picture lying on its side.
  return Buffer.concat([jpeg.subarray(0, 2), head, exif, jpeg.subarray(2)]);
}

/** The colour of a stored photo at a place, as shares of its sides. */
function colour(at: number, x: number, y: number): Promise<string> {
  // Decodes the stored bytes rather than looking at the tile, and gives an empty string if there
  // is no photo at that index.
  return page.evaluate(
    async ([at, x, y]) => {
      const photo = (KX.S.data as FirmData).sites[0]?.photos[at];
      if (!photo) return "";
      const drawn = await createImageBitmap(new Blob([await KX.photos.bytes(photo)]));
      const canvas = new OffscreenCanvas(drawn.width, drawn.height);
      const pen = canvas.getContext("2d") as OffscreenCanvasRenderingContext2D;
      pen.drawImage(drawn, 0, 0);
      // Shares have to stay below 1: at exactly 1 the pixel lies outside the canvas and reads as
      // 0, 0, 0.
      const [r = 0, g = 0, b = 0] = pen.getImageData(x * drawn.width, y * drawn.height, 1, 1).data;
      // One digit for each channel, so that small shifts from JPEG compression don't matter: 254,
      // 3, 0 becomes "100".
      return [r, g, b].map((part) => (part > 128 ? 1 : 0)).join("");
    },
    [at, x, y] as const,
  );
}

async function upload(phase: string, files: { name: string; mimeType: string; buffer: Buffer }[]) {
  // The wait starts before the click and is awaited after it; started later, it could miss the
  // event.
  const chooser = page.waitForEvent("filechooser");
  await page
    .getByRole("region", { name: phase })
    .getByRole("button", { name: "Fotos hinzufügen" })
    .click();
  await (await chooser).setFiles(files);
}

test("photos come in upright, small and on white; what is none is named", async () => {
  await fill({ sites: [site({ id: "s" })] }, "/baustellen/s");
  const jpeg = await picture(2000, 1500, "image/jpeg");
  const png = await picture(80, 60, "image/png");
  const junk = Buffer.from("not a picture");
  await upload("Vorher", [
    { name: "held.jpg", mimeType: "image/jpeg", buffer: held(jpeg, 6) },
    { name: "b.pdf", mimeType: "application/pdf", buffer: junk },
    { name: "IMG_1.HEIC", mimeType: "", buffer: junk },
    { name: "clear.png", mimeType: "image/png", buffer: png },
  ]);
  // Another computer's site takes the place of this one meanwhile.
  await page.evaluate(() => {
    // The clone replaces the site object while the upload may still be at work. Photos added to
    // the old object would be missing from the state that photos() reads.
    const data = KX.S.data as FirmData;
    data.sites = structuredClone(data.sites);
  });
  await expect.poll(async () => (await toasts()).join()).toContain("b.pdf, IMG_1.HEIC");
  // Read once, straight after the toast, so both pictures have to be in the state by the time the
  // failures are named.
  const sizes = (await photos()).map(({ w, h, phase }) => [w, h, phase]);
  expect(sizes).toEqual([
    [1200, 1600, "vorher"],
    [80, 60, "vorher"],
  ]);
  // Orientation 6 asks for a quarter turn clockwise: 2000 × 1500 becomes 1500 × 2000, is reduced
  // to 1200 × 1600, and the red left side ends up on top.
  expect([await colour(0, 0.5, 0.1), await colour(0, 0.5, 0.9)]).toEqual(["100", "010"]);
  // This spot lies in the half left transparent; a black ground would give "000".
  expect(await colour(1, 0.5, 0.9)).toBe("111");
  await expect.poll(() => page.locator(".photo-tile img").count()).toBe(2);
});

test("a missing file is named, and the cover stays the cover in another phase", async () => {
  const record = { title: "", date: "2026-03-14", w: 4, h: 3 };
  const album = [
    { ...record, id: "a", phase: "vorher" },
    { ...record, id: "b", phase: "nachher" },
  ] as const;
  await fill({ sites: [site({ id: "s", photos: [...album] })] }, "/baustellen/s");
  const chosen = () => page.evaluate(() => (KX.S.data as FirmData).sites[0]?.coverPhoto);
  // Confirming without a change writes down the photo that already shows as cover, here "b" from
  // the phase "nachher".
  await page.locator(".photo-tile:has(.cover)").click();
  await press("Übernehmen");
  await closed();
  expect(await chosen()).toBe("b");
  await page.locator(".photo-tile:has(.cover)").click();
  // The records came without bytes, so the dialog reports the photo missing, yet its fields can
  // still be changed and applied.
  await dialog().getByText("Foto nicht gefunden").waitFor();
  await dialog().getByLabel("Zeitpunkt").selectOption("Während der Arbeit");
  await press("Übernehmen");
  await closed();
  const covers = page.getByRole("region", { name: "Während der Arbeit" }).locator(".cover");
  await expect.poll(() => covers.count()).toBe(1);
});

test("a full disk is not taken for a wrong kind of photo", async () => {
  leaveTraces();
  await fill({ sites: [site({ id: "s" })] }, "/baustellen/s");
  // Flushed while put still works; the replacement on the prototype then makes any later put in
  // this page throw.
  await page.evaluate(() => KX.session.flush());
  await page.evaluate(() => {
    IDBObjectStore.prototype.put = () => {
      throw new Error("Der Speicher ist voll.");
    };
  });
  const buffer = await picture(8, 6, "image/png");
  await upload("Vorher", [{ name: "a.png", mimeType: "image/png", buffer }]);
  await expect.poll(toasts).toContain("Nicht übernommen: a.png: Der Speicher ist voll.");
});

test("photos of a site that is gone are not lost in silence", async () => {
  await fill({ sites: [site({ id: "s" })] }, "/baustellen/s");
  await page.evaluate(() => {
    // The site goes before the upload starts, while its page is still open to take files.
    (KX.S.data as FirmData).sites = [];
  });
  const buffer = await picture(8, 6, "image/png");
  await upload("Vorher", [{ name: "a.png", mimeType: "image/png", buffer }]);
  await expect.poll(toasts).toContain("Dieser Eintrag wurde inzwischen gelöscht.");
});

test("a photo is described and moved, becomes the cover, and goes with its bytes", async () => {
  await fill({ sites: [site({ id: "s" })] }, "/baustellen/s");
  const buffer = await picture(80, 60, "image/png");
  const file = (name: string) => ({ name, mimeType: "image/png", buffer });
  await upload("Vorher", [file("a.png"), file("b.png")]);
  await expect.poll(() => page.locator(".photo-tile").count()).toBe(2);
  await page.locator(".photo-tile").nth(1).click();
  await dialog().getByLabel("Beschreibung").fill("Dusche");
  await dialog().getByLabel("Zeitpunkt").selectOption("Nachher");
  await dialog().locator(".check input").check();
  await press("Übernehmen");
  await closed();
  // The change of phase leaves the photo's place in the list alone, so it is still the second.
  const [, second] = await photos();
  expect(second).toMatchObject({ title: "Dusche", phase: "nachher" });
  expect(await texts(".photo-tile:has(.cover)")).toEqual(["Titelbild"]);

  await page.getByRole("button", { name: "Dusche" }).click();
  await press("Löschen");
  await press("Löschen");
  await closed();
  await expect.poll(async () => (await photos()).length).toBe(1);
  // The record was copied before the deletion and now serves to ask for its bytes. A rejection
  // becomes its message; bytes that were still there would become a string without it and fail the
  // check.
  const gone = await page.evaluate(
    (photo) => KX.photos.bytes(photo).then(String, ({ message }: Error) => message),
    second as NonNullable<typeof second>,
  );
  expect(gone).toContain("Foto nicht gefunden");
});
