// Site protocols in the built page: from one meeting to the next.

import { expect, test } from "vitest";
import type { FirmData } from "../src/core/data/firm.ts";
import { customer, site } from "../src/core/documents/fixtures.ts";
import type { Protocol } from "../src/core/sites/protocol.ts";
import { newTask } from "../src/core/sites/task.ts";
import type { Kx } from "./page.ts";
import { button, fill, page, press, texts, toasts, useFirm } from "./screen.ts";

declare const KX: Kx;

useFirm();

/**
 * Hands over a copy of the first site's protocols as they are at this moment. Each check has to
 * call it again, and changing the result would not reach the page. A site without protocols gives
 * an empty list.
 */
const protocols = async (): Promise<Protocol[]> =>
  (await page.evaluate(() => (KX.S.data as FirmData).sites[0]?.pvs)) ?? [];

/**
 * Every test starts from the same site, with a customer, one contact and one open task, and on the
 * page of that site. The contact later stands second among the attendees, hence the index 1 below.
 */
function begin(): Promise<void> {
  const contacts = [{ role: "Bauherr", name: "Miriam Baum", phone: "", email: "" }];
  const tasks = [newTask("Gerüst abbauen", "2026-11-16", "")];
  const own = site({ id: "s", customerId: "c", contacts, tasks });
  return fill({ customers: [customer({ id: "c" })], sites: [own] }, "/baustellen/s");
}

test("protocol 2 takes over the open points of protocol 1, which is closed", async () => {
  await begin();
  // A double click begins one, however long the next screen takes.
  await button("Neues Protokoll").evaluate((button) => {
    // All four events are sent in one go, so the page has no time to draw the next screen between
    // the clicks, and the second one still hits the same button.
    for (const detail of [1, 2]) {
      for (const type of ["mousedown", "click"]) {
        button.dispatchEvent(new MouseEvent(type, { detail, bubbles: true, cancelable: true }));
      }
    }
  });
  await expect.poll(() => texts(".doc-head h1")).toEqual(["Protokoll Nr. 1"]);
  await button("1 offene Aufgabe übernehmen").click();
  // Whoever types at once writes into the new point.
  const isReady = await button("Punkt hinzufügen").evaluate(async (button: HTMLElement) => {
    // Click and check share one call in the page and are a single timeout apart. Asking from the
    // test would give the focus more time than somebody who types at once.
    button.click();
    await new Promise((done) => setTimeout(done));
    return document.activeElement?.localName;
  });
  expect(isReady).toBe("textarea");
  const points = page.locator(".pv-points > li");
  await points.nth(1).getByLabel("Feststellung").fill("Beton bestellen");
  await points.nth(1).getByLabel("Status").selectOption("Erledigt");
  await points.nth(1).getByLabel("Nach oben").click();
  // The points have changed places but kept their numbers: a number belongs to its point and not
  // to its position.
  expect((await protocols())[0]?.points.map(({ ref, status }) => [ref, status])).toEqual([
    ["1.2", "erledigt"],
    ["1.1", "offen"],
  ]);
  // Joins the texts of the sheets into one string. On a list, toContain would look for an entry
  // that equals the words, not for one that contains them.
  await expect.poll(() => texts(".sheets .paper").then(String)).toContain("Beton bestellen");

  await button("Mehr").click();
  await page.getByRole("menuitem", { name: "Abschließen" }).click();
  await press("Abschließen");
  await expect.poll(() => page.getByLabel("Gegenstand").isDisabled()).toBe(true);
  expect(await button("Punkt hinzufügen").count()).toBe(0);

  await button("Mehr").click();
  await page.getByRole("menuitem", { name: "Nächstes Protokoll anlegen" }).click();
  await expect.poll(() => texts(".doc-head h1")).toEqual(["Protokoll Nr. 2"]);
  // Of the two points, 1.2 is done and stays behind; 1.1 is open and moves on, with a note of
  // where it comes from.
  expect(await points.count()).toBe(1);
  expect(await points.textContent()).toContain("aus Protokoll Nr. 1");
  await button("Aus Kontakten übernehmen").click();
  expect(await toasts()).toContain("Alle Kontakte sind schon dabei.");
});

test("functions are stored in German, and a replaced site keeps what is typed", async () => {
  await begin();
  await button("Neues Protokoll").click();
  // The texts of the new language have to be loaded before the frame and the content are drawn
  // again, so both calls wait for setLang.
  await page.evaluate(() =>
    KX.app.setLang("fr").then(() => {
      KX.app.shell();
      KX.app.render();
    }),
  );
  const roles = page.locator(".people").getByLabel("Fonction");
  expect(await roles.nth(1).inputValue()).toBe("Maître d'ouvrage");
  // Puts equal but new objects in place of the sites. A form that held on to the old object would
  // from then on write into one that no longer belongs to the data.
  await page.evaluate(() => {
    const data = KX.S.data as FirmData;
    data.sites = structuredClone(data.sites);
  });
  await roles.nth(1).fill("Architecte");
  // Typed in French and stored in German, so the protocol does not depend on the language of
  // whoever wrote it.
  expect((await protocols())[0]?.attendees[1]?.role).toBe("Architekt");
  // A word of the user's own may begin with a usual one.
  await roles.nth(1).fill("");
  // Typed key by key, the word passes through "Bauherr", a usual function. Filling it in at once
  // would skip that state.
  await roles.nth(1).pressSequentially("Bauherrschaft");
  expect((await protocols())[0]?.attendees[1]?.role).toBe("Bauherrschaft");
});

test("a French protocol proposes what it prints", async () => {
  await begin();
  // The language of the customer decides what is proposed. The program itself stays German, as the
  // label "Bemerkungen" shows.
  await page.evaluate(() => {
    const [customer] = (KX.S.data as FirmData).customers;
    if (customer) customer.lang = "fr";
  });
  await button("Neues Protokoll").click();
  expect(await page.getByLabel("Bemerkungen").inputValue()).toContain("Sans remarque écrite");
  const groups = await page.locator("#pv-groups option").evaluateAll((options) => {
    return options.map((option) => (option as HTMLOptionElement).value);
  });
  // The proposals are written with the curved apostrophe, unlike the function in the field of an
  // attendee, which has the straight one.
  expect(groups).toEqual(["Entreprise – Wehnhardt Ausbau", "Maître d’ouvrage – Miriam Baum"]);
  expect(await page.locator("#pv-due option").first().getAttribute("value")).toBe("immédiatement");
});

test("a drawing without ground is appended on white, and keeps its name when it is archived", async () => {
  await begin();
  const clear = await page.evaluate(async () => {
    const canvas = new OffscreenCanvas(60, 40);
    // Nothing is drawn, so the picture stays transparent, but without a context the canvas could
    // not be turned into a file.
    canvas.getContext("2d");
    return [...new Uint8Array(await (await canvas.convertToBlob()).arrayBuffer())];
  });
  const chooser = page.waitForEvent("filechooser");
  await button("Plan hochladen").click();
  await (await chooser).setFiles(
    ["Schnitt", "Ansicht"].map((name) => {
      return { name: `${name}.png`, mimeType: "image/png", buffer: Buffer.from(clear) };
    }),
  );
  await expect.poll(() => texts(".plan-rows b")).toEqual(["Schnitt", "Ansicht"]);
  await button("Neues Protokoll").click();
  await button("Plan anhängen").click();
  const picture = page.locator(".sheets image");
  await picture.waitFor({ state: "attached" });
  // Drawn again at every pause in typing, the page only names its pictures.
  expect(await picture.evaluate((image) => image.outerHTML)).toContain('"blob:');
  // Reads the red value of the top left pixel. On a transparent picture it would be 0; 255 fits
  // the white ground put beneath it.
  const corner = await picture.evaluate(async (image) => {
    const src = image.getAttribute("href") ?? image.getAttribute("xlink:href") ?? "";
    const drawing = await createImageBitmap(await (await fetch(src)).blob());
    const pen = new OffscreenCanvas(1, 1).getContext("2d");
    pen?.drawImage(drawing, 0, 0);
    return pen?.getImageData(0, 0, 1, 1).data[0];
  });
  expect(corner).toBe(255);
  // Archives the plan that is already attached. It has to remain the chosen one and go on showing
  // its name.
  await page.evaluate(() => {
    const [plan] = (KX.S.data as FirmData).sites[0]?.plans ?? [];
    if (plan) plan.status = "archiviert";
    KX.session.save();
  });
  const choice = page.getByRole("combobox", { name: "Plan", exact: true });
  await expect.poll(() => choice.locator("option").count()).toBe(2);
  expect(await choice.locator("option:checked").textContent()).toBe("Schnitt");
});
