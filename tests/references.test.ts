// The reference catalog in the built page.

import { expect, test } from "vitest";
import type { FirmData } from "../src/core/data/firm.ts";
import { site } from "../src/core/documents/fixtures.ts";
import type { Kx } from "./page.ts";
import { fill, go, page, texts, useFirm } from "./screen.ts";

declare const KX: Kx & { photos: typeof import("../src/app/sites/photos/index.ts") };

useFirm();

const done = { status: "fertig", end: "2026-03-20", refConsent: true } as const;

/** Photos as they come from a camera, a site each. */
function photograph(siteId: string, ...phases: ("vorher" | "nachher")[]): Promise<void> {
  // The function runs in the browser and can't see this scope, so the site and the phases travel
  // along as arguments. Each photo is awaited before the next, which keeps them in the order of
  // the phases.
  return page.evaluate(
    async ([siteId, phases]) => {
      for (const phase of phases) {
        const canvas = new OffscreenCanvas(40, 30);
        // A canvas without a context can't be encoded: convertToBlob would reject.
        canvas.getContext("2d");
        const file = new File([await canvas.convertToBlob()], "a.png", { type: "image/png" });
        await KX.photos.add(siteId, [file], phase);
      }
    },
    [siteId, phases] as const,
  );
}

const preview = () => page.locator(".desk .paper");

test("finished sites whose customer agreed become a catalog, in three forms and two languages", async () => {
  // Each site meets the rules differently: Bad has both phases and ends in May, Dach has one
  // photo, Flur has one but no consent, and Tor has none.
  const sites = [
    site({ ...done, id: "bad", name: "Bad", end: "2026-05-02" }),
    site({ ...done, id: "dach", name: "Dach" }),
    site({ ...done, id: "flur", name: "Flur", refConsent: false }),
    site({ ...done, id: "tor", name: "Tor" }),
  ];
  await fill({ sites, ui: { refs: { year: "2026" } } } as Partial<FirmData>);
  await photograph("bad", "vorher", "nachher");
  await photograph("dach", "nachher");
  await photograph("flur", "nachher");
  await go("/referenzen");
  await expect.poll(() => preview().count()).toBe(3);
  expect(await texts(".ref-rows .t")).toEqual(["Bad", "Dach", "Flur", "Tor"]);
  // The rows keep sites that the catalog leaves out and give the reason: Flur lacks the consent,
  // Tor the photos.
  expect(await texts(".ref-rows .badge")).toEqual(["ohne Einverständnis", "ohne Fotos"]);

  await page.getByText("Zwei Fotos nebeneinander").click();
  await expect.poll(() => preview().count()).toBe(1);
  // Dach has only a photo from afterwards, so this form drops it too. The two images on the one
  // paper are the pair of Bad.
  expect((await texts(".ref-rows .badge"))[0]).toBe("ohne Vorher/Nachher");
  await expect.poll(() => preview().locator("image").count()).toBe(2);

  await page.locator(".pane select").last().selectOption("fr");
  expect(await page.locator(".pane").getByLabel("Titel").getAttribute("placeholder")).toBe(
    "Avant – après",
  );
  // Listening starts before the click, or a quick download could be missed.
  const saved = page.waitForEvent("download");
  await page.getByRole("button", { name: "PDF speichern" }).click();
  expect((await saved).suggestedFilename()).toBe("Avant_–_après_Wehnhardt_Ausbau.pdf");

  await page.getByText("Monat", { exact: true }).first().click();
  const month = page.locator(".pane select").first();
  expect(await month.locator("option").allTextContents()).toEqual(
    expect.arrayContaining(["Mai 2026", "März 2026"]),
  );
  // Bad ended on 2026-05-02, so March leaves the three that ended on 2026-03-20.
  await month.selectOption("2026-03");
  await expect.poll(() => texts(".ref-rows .t")).toEqual(["Dach", "Flur", "Tor"]);

  await page.getByText("Auswahl", { exact: true }).click();
  await page.getByText("Nichts zu zeigen.").waitFor();
  await page.getByRole("checkbox", { name: "Dach" }).check();
  // Checking one site must not shorten the list, or the others could no longer be chosen.
  await expect.poll(() => texts(".ref-rows .t")).toEqual(["Dach", "Flur", "Tor"]);
});

test("a photo whose file is lost is named with its site", async () => {
  // The site carries the record of this photo, but photograph is not called, so no picture was
  // added for it.
  const lost = { id: "x", phase: "nachher", title: "", date: "2026-03-01", w: 4, h: 3 } as const;
  const sites = [site({ ...done, id: "bad", name: "Bad", photos: [lost] })];
  const refs = { mode: "auswahl", sel: ["bad"] };
  await fill({ sites, ui: { refs } } as Partial<FirmData>, "/referenzen");
  await page.getByText("Foto nicht gefunden: Bad").waitFor();
});
