// Services and offer categories in the built page.

import { beforeEach, expect, test } from "vitest";
import type { CatalogItem } from "../src/core/sales/service.ts";
import type { Kx } from "./page.ts";
import { closed, dialog, EVIL, go, page, press, texts, useFirm } from "./screen.ts";

/**
 * KX exists in the page, not in the test process, so it may be used only inside functions handed
 * to `page.evaluate`. The two entries added here are types alone and import nothing at run time.
 */
declare const KX: Kx & {
  cats: typeof import("../src/app/sales/categories/index.ts");
  region: typeof import("../src/core/base/region.ts");
};

useFirm();
// Each test starts from the same three services, and the row numbers, counts and indexes below
// rest on that.
beforeEach(async () => {
  await page.evaluate(() => {
    const { S, db } = KX;
    const data = S.data as NonNullable<typeof S.data>;
    data.catalog = db.seedCatalog("garten").slice(0, 3);
  });
});

const input = (name: string) => dialog().locator(`[name=${name}]`);
/**
 * Answers a serialized copy, so changing it leaves the page's catalogue as it was. To change a
 * service, a test must do so within `page.evaluate`.
 */
const catalog = () => page.evaluate(() => KX.S.data?.catalog as CatalogItem[]);

/**
 * `row` counts from zero among the rows on display, so a filter changes which service it means.
 */
async function choose(row: number, entry: string) {
  await page.locator("tbody .row-menu").nth(row).click();
  await page.getByRole("menuitem", { name: entry }).click();
}

test("sample prices are confirmed one by one or all at once", async () => {
  await go("/leistungen");
  const samples = () => page.locator(".sample").count();
  expect(await samples()).toBe(3);
  // Saving the dialog unchanged is enough to confirm a price: three samples become two.
  await page.locator("tbody tr").first().press("Enter");
  await press("Speichern");
  await closed();
  expect(await samples()).toBe(2);
  await page.getByRole("button", { name: "Preise sind geprüft" }).click();
  await expect.poll(samples).toBe(0);
  expect(await page.getByText("Beispielpreise").count()).toBe(0);
  // `in` asks for the key itself, so a `seed` that was merely set to false would still fail here.
  expect((await catalog()).some((service) => "seed" in service)).toBe(false);
});

test("a service is made, copied and deleted; its name harms nothing", async () => {
  await go("/leistungen");
  await page.getByRole("button", { name: "Neue Leistung" }).click();
  await press("Speichern");
  await dialog().getByText("Bitte eine Bezeichnung eingeben.").waitFor();
  // The keys go to whatever has the focus, so this works only if the refused save has put the
  // cursor into the name field.
  await page.keyboard.type(EVIL);
  await input("desc").fill(EVIL);
  await input("price").fill("keiner");
  await input("cat").fill(EVIL);
  await press("Speichern");
  expect(await dialog().getByRole("alert").first().textContent()).toBe("„keiner“ ist keine Zahl.");
  // German notation: the point groups thousands and the comma starts the decimals, so this is
  // stored as 1234.5678 with all four decimals.
  await input("price").fill("1.234,5678");
  await press("Speichern");
  await closed();
  expect((await catalog())[3]).toMatchObject({ name: EVIL, cat: EVIL, price: 1234.5678, vat: 19 });

  expect(await page.evaluate(() => KX.session.flush())).toBe(true);

  // With the new category's filter on, its one service is row 0, and after copying the duplicate
  // is row 1.
  await page.locator(".chips").getByText(EVIL).click();
  await choose(0, "Duplizieren");
  await expect
    .poll(() => texts("tbody td:first-child"))
    .toEqual([EVIL + EVIL, `${EVIL} (Kopie)${EVIL}`]);
  await choose(1, "Löschen");
  expect(await dialog().locator("p").textContent()).toBe(`${EVIL} (Kopie)`);
  await press("Löschen");
  await closed();
  expect(await page.locator("img[src=x]").count()).toBe(0);
  // The last service of a category takes its filter along.
  await choose(0, "Löschen");
  await press("Löschen");
  // Three rows are the samples again; had the filter outlived its category, none of them would
  // show.
  await expect.poll(() => page.locator("tbody tr").count()).toBe(3);
});

test("a Swiss firm gives a whole category its cost-plan number, and takes it back", async () => {
  await page.evaluate(() => {
    KX.region.set("CH");
    if (KX.S.data) KX.S.data.settings.company.land = "CH";
  });
  const numbers = async () => (await catalog()).map(({ bkp }) => bkp);
  await go("/leistungen");
  // Both rounds save the first row alone, yet all three services must follow. The emptied field
  // has to come back as undefined, not as an empty string.
  for (const [typed, expected] of [
    ["421 Gärtner", ["421 Gärtner", "421 Gärtner", "421 Gärtner"]],
    ["", [undefined, undefined, undefined]],
  ] as const) {
    await page.locator("tbody tr").first().click();
    await input("bkp").fill(typed);
    await dialog().getByText("für alle Leistungen dieser Kategorie übernehmen").click();
    await press("Speichern");
    await closed();
    expect(await numbers()).toEqual(expected);
  }
  // The sample came with the German rate; the dialog offers Swiss ones alone.
  expect((await catalog()).map(({ vat }) => vat).sort()).toEqual([19, 19, 8.1]);
});

test("a search from elsewhere opens the list narrowed, with the texts of both languages", async () => {
  await page.evaluate(() => {
    if (KX.S.data) KX.S.data.settings.docLang = "fr";
  });
  const [first] = await catalog();
  // Moves the second service into a category of its own. Its filter then hides the first one, so
  // the search below finds that only if it drops the filter.
  await page.evaluate(() => Object.assign(KX.S.data?.catalog[1] ?? {}, { cat: "Material" }));
  await go("/leistungen");
  await page.locator(".chips").getByText("Material").click();
  await go(`/leistungen?q=${encodeURIComponent(first?.nameFr ?? "")}`);
  // The search term is taken out of the address once it has been applied.
  expect(await page.evaluate(() => location.hash)).toBe("#/leistungen");
  const subs = () => texts("tbody td:first-child .sub");
  expect(await subs()).toEqual([first?.desc, `FR · ${first?.nameFr}`]);
  await page.getByRole("button", { name: "FR", exact: true }).click();
  await expect.poll(subs).toEqual([first?.descFr, `DE · ${first?.name}`]);
  // What a narrow window cuts is read there.
  const tip = page.locator("tbody td").first().getAttribute("title");
  expect(await tip).toBe(`${first?.nameFr}\n${first?.descFr}`);
});

test("a unit of the user's own stays as it is typed", async () => {
  await page.evaluate(() => KX.app.setLang("fr"));
  await go("/leistungen");
  await page.locator("tbody tr").first().click();
  await input("unit").fill("");
  // Typed key by key, because `fill` would set the text in one go and skip the states in between.
  await input("unit").pressSequentially("Stk.");
  expect(await input("unit").inputValue()).toBe("Stk.");
  // Wallpaper comes in rolls, and users have one, too.
  await input("unit").fill("Rolle");
  // Leaving the field is the other moment at which the unit could be replaced.
  await input("price").focus();
  expect(await input("unit").inputValue()).toBe("Rolle");
});

test("offer categories are named once, painted, opened as an offer and deleted", async () => {
  // `evaluate` waits for a promise that its function returns; `void` withholds the result, so the
  // test can go on while the dialog is open.
  await page.evaluate(() => void KX.cats.manage());
  await dialog().getByText("Noch keine Kategorien.").waitFor();
  const nameField = dialog().getByPlaceholder("z. B. Badsanierung");
  const name = async (text: string) => {
    await press("Neue Kategorie");
    await nameField.fill(text);
    await press("Anlegen");
  };
  await name(EVIL);
  // Capitals and outer spaces don't make a name new. The refusal leaves the field open, and the
  // next name goes straight into it.
  await name(` ${EVIL.toUpperCase()} `);
  await dialog().getByText("Diese Kategorie gibt es schon.").waitFor();
  await nameField.fill("Badsanierung");
  await page.keyboard.press("Enter");
  await expect.poll(() => texts(".cats b")).toEqual([EVIL, "Badsanierung"]);

  await page.evaluate(() => {
    const { S, cats, db } = KX;
    const data = S.data as NonNullable<typeof S.data>;
    const [category] = cats.all();
    // The title is no position, so these two entries are counted as one in the line expected
    // below.
    const items = [db.newItem(data, "title"), db.newItem(data, "item", { name: "Hecke" } as never)];
    const offer = { ...db.newDoc(data, "angebot"), number: "AN-7", items, cat: category?.id };
    // The same offer goes in twice under different ids, which gives the two offers of the count.
    data.docs.push(offer, { ...offer, id: "2" });
    if (category) cats.keep(category, offer);
  });
  const facts = "1 Position im Katalog · 2 Angebote · aus AN-7";
  await expect.poll(() => texts(".cats small")).toContain(facts);
  await dialog().getByRole("button", { name: "Löschen" }).first().click();
  expect(await dialog().locator("p").textContent()).toBe(
    `„${EVIL}“ und ihr Katalog werden gelöscht. Die 2 Angebote bleiben erhalten, nur ohne Kategorie.`,
  );
  await press("Löschen");
  await expect.poll(() => texts(".cats b")).toEqual(["Badsanierung"]);
  // Two answers show that both offers are still there, and each false that the key is gone rather
  // than emptied.
  expect(await page.evaluate(() => KX.S.data?.docs.map((doc) => "cat" in doc))).toEqual([
    false,
    false,
  ]);
  expect(await page.locator("img[src=x]").count()).toBe(0);
  // `exact` keeps longer texts that merely contain the word from matching.
  await dialog().getByText("Angebot", { exact: true }).click();
  await closed();
  expect(await page.evaluate(() => location.hash)).toMatch(/^#\/neu\/angebot\?kat=/);
});
