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

const protocols = async (): Promise<Protocol[]> =>
  (await page.evaluate(() => (KX.S.data as FirmData).sites[0]?.pvs)) ?? [];

function begin(): Promise<void> {
  const contacts = [{ role: "Bauherr", name: "Miriam Baum", phone: "", email: "" }];
  const tasks = [newTask("Gerüst abbauen", "2026-11-16", "")];
  const own = site({ id: "s", customerId: "c", contacts, tasks });
  return fill({ customers: [customer({ id: "c" })], sites: [own] }, "/baustellen/s");
}

test("protocol 2 takes over the open points of protocol 1, which is closed", async () => {
  await begin();
  await button("Neues Protokoll").click();
  await button("1 offene Aufgabe übernehmen").click();
  await button("Punkt hinzufügen").click();
  const points = page.locator(".pv-points > li");
  await points.nth(1).getByLabel("Feststellung").fill("Beton bestellen");
  await points.nth(1).getByLabel("Status").selectOption("Erledigt");
  await points.nth(1).getByLabel("Nach oben").click();
  expect((await protocols())[0]?.points.map(({ ref, status }) => [ref, status])).toEqual([
    ["1.2", "erledigt"],
    ["1.1", "offen"],
  ]);
  await expect.poll(() => texts(".sheets .paper").then(String)).toContain("Beton bestellen");

  await button("Mehr").click();
  await page.getByRole("menuitem", { name: "Abschließen" }).click();
  await press("Abschließen");
  await expect.poll(() => page.getByLabel("Gegenstand").isDisabled()).toBe(true);
  expect(await button("Punkt hinzufügen").count()).toBe(0);

  await button("Mehr").click();
  await page.getByRole("menuitem", { name: "Nächstes Protokoll anlegen" }).click();
  await expect.poll(() => texts(".doc-head h1")).toEqual(["Protokoll Nr. 2"]);
  expect(await points.count()).toBe(1);
  expect(await points.textContent()).toContain("aus Protokoll Nr. 1");
  await button("Aus Kontakten übernehmen").click();
  expect(await toasts()).toContain("Alle Kontakte sind schon dabei.");
});

test("functions are stored in German, and a replaced site keeps what is typed", async () => {
  await begin();
  await button("Neues Protokoll").click();
  await page.evaluate(() =>
    KX.app.setLang("fr").then(() => {
      KX.app.shell();
      KX.app.render();
    }),
  );
  const roles = page.locator(".people").getByLabel("Fonction");
  expect(await roles.nth(1).inputValue()).toBe("Maître d'ouvrage");
  await page.evaluate(() => {
    const data = KX.S.data as FirmData;
    data.sites = structuredClone(data.sites);
  });
  await roles.nth(1).fill("Architecte");
  expect((await protocols())[0]?.attendees[1]?.role).toBe("Architekt");
});
