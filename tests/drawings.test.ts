// The register of a site's drawings in the built page.

import { expect, test } from "vitest";
import type { FirmData } from "../src/core/data/firm.ts";
import { site } from "../src/core/documents/fixtures.ts";
import type { Kx } from "./page.ts";
import { closed, dialog, fill, page, press, texts, toasts, useFirm } from "./screen.ts";

declare const KX: Kx;

useFirm();

const data = () => page.evaluate(() => KX.S.data as FirmData);
const button = (name: string) => page.getByRole("button", { name, exact: true });

/** Two empty pages. */
const PDF = Buffer.from(`%PDF-1.4
1 0 obj<</Type/Catalog/Pages 2 0 R>>endobj
2 0 obj<</Type/Pages/Count 2/Kids[3 0 R 4 0 R]/MediaBox[0 0 842 595]>>endobj
3 0 obj<</Type/Page/Parent 2 0 R>>endobj
4 0 obj<</Type/Page/Parent 2 0 R>>endobj
trailer<</Root 1 0 R>>`);

test("a new version archives the one before it and is told to the others", async () => {
  await fill({ sites: [site({ id: "s" })], notices: [] }, "/baustellen/s");
  const first = page.waitForEvent("filechooser");
  await button("Plan hochladen").click();
  await (await first).setFiles([
    { name: "Grundriss.pdf", mimeType: "application/pdf", buffer: PDF },
    { name: "Kaputt.pdf", mimeType: "application/pdf", buffer: Buffer.from("no") },
    { name: "Liste.xlsx", mimeType: "", buffer: PDF },
  ]);
  await expect.poll(async () => (await toasts()).join()).toContain("Kaputt.pdf, Liste.xlsx");
  expect(await texts(".plan-rows b")).toEqual(["Grundriss"]);
  expect(await texts(".plan-rows small").then(String)).toContain("2 Seiten");

  const next = page.waitForEvent("filechooser");
  await page.locator(".plan-rows").getByLabel("Aktionen").click();
  await page.getByRole("menuitem", { name: "Neue Version hochladen" }).click();
  await (await next).setFiles({ name: "b.pdf", mimeType: "application/pdf", buffer: PDF });
  expect(await dialog().getByLabel("Revision").inputValue()).toBe("B");
  await dialog().getByLabel("Was ist neu?").fill("Wand verschoben");
  await press("Hochladen");
  await closed();
  const { sites, notices = [] } = await data();
  const [old, current] = sites[0]?.plans ?? [];
  expect(old).toMatchObject({ title: "Grundriss", status: "archiviert" });
  expect(current).toMatchObject({ title: "Grundriss", rev: "B", prev: old?.id });
  expect(notices.map(({ isNew, note }) => [isNew, note])).toEqual([
    [true, ""],
    [false, "Wand verschoben"],
  ]);
  expect(await page.locator(".plan-notices").count()).toBe(0);

  // Somebody else sees both until he says so.
  await page.evaluate(() => {
    for (const notice of (KX.S.data as FirmData).notices ?? []) notice.byId = "somebody";
    KX.session.save();
  });
  await expect.poll(() => page.locator(".plan-notices .note").count()).toBe(2);
  await button("Gesehen").first().click();
  await expect.poll(() => page.locator(".plan-notices .note").count()).toBe(1);
});
