/*
 * Enters the demo firm in the built page, looks at its screens, and checks that a firm of the
 * user's own outlives the visit. The first test starts from the opening screen, the second sets up
 * a firm and keeps its data to compare after signing in again. Both work on the page that usePage
 * provides and poll after a change of firm, because the page needs time to build the demo.
 */
import { expect, test } from "vitest";
import { customer } from "../src/core/documents/fixtures.ts";
import type { Kx } from "./page.ts";
import { loaded, setUpFirm, signIn } from "./page.ts";
import { data, fill, go, page, press, texts, usePage } from "./screen.ts";

declare const KX: Kx;

usePage();

/**
 * The mark on the firm is not enough: #view must be drawn too, or the next click would come too
 * early.
 */
const isDemo = () =>
  page.evaluate(() => Boolean(KX.S.meta?.demo && document.querySelector("#view")));

test("every screen of the demo firm has something to show", async () => {
  // At night and on Sundays nobody is at work.
  await page.clock.setSystemTime(new Date("2027-03-16T10:00"));
  await page.getByText("Demo ansehen").click();
  await expect.poll(() => texts(".overview .figure-label"), { timeout: 40_000 }).toHaveLength(4);
  const addresses = await page
    .locator("#side a[href^='#/']")
    .evaluateAll((links) => links.map((link) => link.getAttribute("href")?.slice(1) ?? ""));
  expect(addresses.length).toBeGreaterThan(15);
  for (const address of addresses) {
    await go(address);
    await page.waitForSelector("#view h1");
    expect(await page.locator("#view .empty").count(), address).toBe(0);
  }
  // Their phones are known to no service that would have to be asked.
  await go("/mitarbeiter?tab=liste");
  await page.locator("tbody tr", { hasText: "Luan Berisha" }).locator("button").last().click();
  await page.getByRole("menuitem", { name: "Löschen" }).click();
  await press("Löschen");
  await expect.poll(async () => (await data()).employees.length).toBe(6);
  // Pictures follow while the first screens are looked at already.
  const illustrated = async () =>
    (await data()).sites.filter(({ photos }) => photos.length > 0).length;
  await expect.poll(illustrated, { timeout: 40_000 }).toBeGreaterThan(8);
});

test("who comes back from the demo finds his own firm as it was", async () => {
  await setUpFirm(page);
  await fill({ customers: [customer()] }, "/einstellungen/firmen");
  await page.evaluate(() => KX.session.flush());
  const own = await data();
  await page.getByRole("button", { name: "Demo-Firma ansehen" }).click();
  // A call into the page fails while it is being loaded anew; such a failure counts as not yet and
  // is asked again.
  await expect.poll(() => isDemo().catch(() => false), { timeout: 40_000 }).toBe(true);

  await page.getByRole("button", { name: "Eigene Firma anlegen" }).click();
  await page.waitForSelector("#pw");
  await loaded(page);
  await signIn(page);
  expect(await data()).toMatchObject(own);

  // The demo's own login tells the password.
  await page.evaluate(() => void KX.profiles.open(KX.profiles.demo()?.id ?? ""));
  await page.getByText("Demo-Zugang").waitFor();
  await page.locator("#pw").press("Enter");
  await page.waitForSelector("#view");

  // Months later its dates are brought to that day.
  const made = await page.evaluate(() => {
    // Sets back the day in meta by 60 days of 86,400,000 ms and leaves the one in data alone. The
    // latter is returned as the mark that a newly made demo has to exceed.
    if (KX.S.meta) KX.S.meta.createdAt -= 60 * 86_400_000;
    KX.app.refreshBanner();
    return KX.S.data?.createdAt ?? 0;
  });
  await page.getByText("sind 60 Tage alt").waitFor();
  await page.getByRole("button", { name: "Auf heute bringen" }).click();
  await press("Neu anlegen");
  const createdAt = () => page.evaluate(() => KX.S.data?.createdAt ?? 0).catch(() => 0);
  await expect.poll(createdAt, { timeout: 40_000 }).toBeGreaterThan(made);
  expect(await isDemo()).toBe(true);
});
