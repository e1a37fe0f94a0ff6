// The settings in the built page and in the whole program: every field, who may change it, and what must never be lost.

import { existsSync, readdirSync, rmSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { afterAll, beforeAll, beforeEach, describe, expect, test } from "vitest";
import { newSync } from "../src/core/cloud/sync/state.ts";
import type { Settings } from "../src/core/data/settings.ts";
import { valueAt } from "../src/core/settings/paths.ts";
import { type Kx, loaded, PASSWORD, setUpFirm, signIn, storedUi } from "./page.ts";
import { type Program, startProgram } from "./program.ts";
import { become, closed, dialog, lookAt, page, texts, toasts, useFirm, usePage } from "./screen.ts";

/**
 * Adds the parts of the page's global that these tests need. The imports are types and bring no
 * code of the program into the test.
 */
declare const KX: Kx & {
  store: typeof import("../src/app/data/store.ts");
  region: typeof import("../src/core/base/region.ts");
  views: { settings: typeof import("../src/app/settings/index.tsx") };
};

const go = (tab: string) => page.evaluate((tab) => KX.app.go(`/einstellungen/${tab}`), tab);
/**
 * The name must match exactly, or "Entfernen" would also find "Aus der Liste entfernen". Where
 * several buttons share a name, the last one in the document is pressed.
 */
const press = (name: string) => page.getByRole("button", { name, exact: true }).last().click();
/**
 * Each field carries the dotted path of its setting in data-s, for example "bank.iban", so the
 * same text finds the field here and the value in stored().
 */
const field = (path: string) => page.locator(`[data-s="${path}"]`);
/**
 * The object comes over from the page as a copy. A state taken before some steps therefore stays
 * as it was and can be compared afterwards.
 */
const settings = () => page.evaluate(() => KX.S.data?.settings as Settings);

/**
 * Choosing another country asks for confirmation first. Waiting for the dialog to close keeps
 * later clicks from landing in it.
 */
async function moveTo(country: string) {
  await go("firma");
  await page.getByLabel("Land der Firma").selectOption({ label: country });
  await dialog().getByRole("button", { name: "Umstellen" }).click();
  await closed();
}

const TABS =
  "firma bank dokumente erechnung datev texte kosten personal benutzer email sicherung cloud firmen assistent darstellung info".split(
    " ",
  );

const stored = async (path: string) => valueAt(await settings(), path);

/** Changes every field of the shown tab; answers how many there are, and those that store something else. */
function changeAll(round: number): Promise<{ count: number; faults: string[] }> {
  // Runs entirely in the page: it changes one field after the other and reads the setting right
  // after the events, so a setting has to be stored at once and not after a delay.
  return page.evaluate((round) => {
    const read = (path: string) =>
      path
        .split(".")
        .reduce((part, name) => (part as never)?.[name], KX.S.data?.settings as unknown);
    const fields = [...document.querySelectorAll<HTMLInputElement>("#view [data-s]")];
    const faults: string[] = [];
    for (const [i, place] of fields.entries()) {
      const path = place.dataset.s ?? "";
      const before = read(path);
      // Numbers grow by 2, so 19 becomes 21. Texts are made of the round and the position, "17"
      // for field 7 in round 1, so neighbouring fields get different values and a mix-up shows.
      let wanted: unknown = typeof before === "number" ? before + 2 : `${round}${i}`;
      if (typeof before === "boolean") {
        wanted = !before;
        // For a yes or no the marked element surrounds the real input. A click on that one raises
        // its own events, so this branch sends none.
        place.querySelector("input")?.click();
      } else {
        if (place instanceof HTMLSelectElement) {
          // Takes the next option and starts over after the last: with three options, index 2
          // becomes (2 + 1) % 3 = 0. A list with a single option stays where it is and is reported
          // as a fault below.
          place.selectedIndex = (place.selectedIndex + 1) % place.options.length;
          wanted = typeof before === "number" ? Number(place.value) : place.value;
        } else {
          // A colour input accepts nothing but the form #rrggbb and turns other texts into black.
          if (place.type === "color") wanted = "#123456";
          place.value = String(wanted);
        }
        // Setting a value by script raises no events, so both are sent by hand. They bubble, so
        // listeners further up receive them too.
        place.dispatchEvent(new Event("input", { bubbles: true }));
        place.dispatchEvent(new Event("change", { bubbles: true }));
      }
      // Two things count as a fault: a value that did not change, because then nothing was tested,
      // and a setting that differs from what the field was given.
      if (wanted === before || read(path) !== wanted) faults.push(`${path}: ${read(path)}`);
    }
    return { count: fields.length, faults };
  }, round);
}

// These tests share one program and one firm and build on each other in this order. The first
// leaves the firm in France, the second moves it back and changes the folder, and the third looks
// for its files in that folder.
describe("the desktop program", () => {
  let program: Program;
  beforeAll(async () => {
    await start();
    await setUpFirm(page);
  });
  afterAll(() => program?.close());

  // Without a home the program starts with a new one; with the home of an earlier run it finds
  // that run's data. lookAt turns the shared page to the new window, so all helpers act on it.
  async function start(home?: string) {
    program = await startProgram({ home });
    lookAt(program.page);
    await page.setViewportSize({ width: 1460, height: 940 });
  }

  test("every field of every tab is found again after a restart", async () => {
    let count = 0;
    for (const [round, country] of ["Deutschland", "Schweiz", "Frankreich"].entries()) {
      if (country !== "Deutschland") await moveTo(country);
      // Germany goes through all tabs. For the other two countries the bank tab is enough, as it
      // also holds the tax fields that differ from country to country.
      for (const tab of country === "Deutschland" ? TABS : ["bank"]) {
        await go(tab);
        const { count: found, faults } = await changeAll(round);
        expect(faults, tab).toEqual([]);
        count += found;
      }
    }
    // No faults would also be the result if no fields were found, so their number is checked as
    // well.
    expect(count).toBeGreaterThan(140);
    // The last round left the firm in France, hence the French label. It is stored under the same
    // mode as its German counterpart, "kleinunternehmer".
    await page.getByRole("radio", { name: "Franchise en base de TVA" }).click();
    await go("erechnung");
    await page.getByRole("radio", { name: "Nur PDF" }).click();
    await go("email");
    // The provider comes first because choosing it fills in the host. The port typed afterwards
    // has to stay 2525, also when the field is left.
    await page.getByLabel("Anbieter").selectOption({ label: "IONOS" });
    await page.getByLabel("E-Mail-Adresse").fill("info@wehnhardt.example");
    await page.getByLabel("Passwort", { exact: true }).fill("geheim 1");
    await page.getByLabel("Port").fill("2525");
    await page.getByLabel("Port").blur();
    expect(await page.getByLabel("Port").inputValue()).toBe("2525");
    const before = await settings();
    expect([before.tax.mode, before.einvoice.format]).toEqual(["kleinunternehmer", "pdf"]);
    expect(before.mail).toMatchObject({
      host: "smtp.ionos.de",
      port: 2525,
      user: "info@wehnhardt.example",
      pass: "geheim 1",
    });
    await program.quit();

    // The second start gets the home of the first, so everything compared below was read from
    // disk.
    await start(program.home);
    await signIn(page);
    expect(await settings()).toEqual(before);
  });

  test("folders and backups: what the host did is what the screen tells", async () => {
    // The test before ended in France, and the German folder name expected below needs the move
    // back.
    await moveTo("Deutschland");
    await go("sicherung");
    await press("Jetzt sichern");
    await expect.poll(toasts).toContain("Sicherung gespeichert.");
    expect(readdirSync(join(program.firmFolder, "Sicherungen"))).toHaveLength(1);
    // The start page stops asking for one.
    await expect.poll(() => page.evaluate(() => KX.S.meta?.backup.last)).toBeGreaterThan(0);

    // Nobody chose a folder.
    await press("Zusätzlichen Ordner wählen");
    // No answer was prepared for the folder dialog, which counts as cancelled, so the page goes on
    // showing that there is none.
    await page.getByText("keiner", { exact: true }).waitFor();
    // Prepares what the host's next folder dialog will return; the press below uses it up.
    program.user.answers(join(program.home, "usb"));
    await press("Zusätzlichen Ordner wählen");
    await page.getByText(join(program.home, "usb")).waitFor();
    // Choosing the folder is enough to put something into it, without another press on the backup
    // button.
    expect(readdirSync(join(program.home, "usb"))).not.toEqual([]);
    // Without its stick the folder is no place for a backup, and nobody may believe there is one.
    rmSync(join(program.home, "usb"), { recursive: true });
    // A plain file takes the folder's name. A folder that was merely missing could be created
    // again, but under a file nothing can be written, so the second copy has to fail.
    writeFileSync(join(program.home, "usb"), "");
    await press("Jetzt sichern");
    await expect.poll(toasts).toContainEqual(expect.stringContaining("nicht im zusätzlichen"));
    await press("Entfernen");
    await page.getByText("keiner", { exact: true }).waitFor();

    await page.getByLabel("Sprache der Ordnernamen").selectOption("fr");
    await expect.poll(toasts).toContain("Die Ordner wurden umbenannt.");
    // The notice comes before the host is asked for the new names.
    await expect.poll(() => texts(".pairs dt")).toContain("Sauvegardes");
    // The screen has told the new name; this looks whether the folder on disk really bears it.
    expect(existsSync(join(program.firmFolder, "Sauvegardes"))).toBe(true);

    // A dialog that was cancelled leaves a page that goes on saving.
    await press("Ordner ändern …");
    // The waiting notice has to go away after the cancelled dialog, otherwise the page would stay
    // blocked for the steps that follow.
    await page.getByText("Bitte warten …").waitFor({ state: "detached" });
    await go("firma");
    await field("company.owner").fill("Nora Ott");
    // An answer of true means that the change was really written, so the cancelled move has not
    // left saving switched off.
    expect(await page.evaluate(() => KX.session.flush())).toBe(true);

    const moved = join(program.home, "moved");
    program.user.answers(moved);
    await go("sicherung");
    await press("Ordner ändern …");
    // After a real move the program loads anew and asks for the password. The owner checked below
    // was typed before the move, so it shows that the latest data went along.
    await loaded(page);
    await signIn(page);
    await go("sicherung");
    expect(await texts(".path")).toEqual([moved]);
    expect((await settings()).company.owner).toBe("Nora Ott");
  });

  test("documents are written anew and go into the archive; deleting the firm leaves them", async () => {
    await page.evaluate(() => {
      const data = KX.S.data as NonNullable<typeof KX.S.data>;
      const doc = KX.db.newDoc(data, "rechnung");
      // Number and date are fixed, so the results don't depend on today: 2025 is the one year
      // offered for the archive, part of its file name and the name of the folder with the PDF.
      data.docs.push({ ...doc, number: "RE-1", status: "offen", date: "2025-03-01" });
      KX.session.save();
    });
    const folder = join(program.home, "moved");
    // No tab is opened first, because the test before ended at "sicherung", where this button is.
    await press("Alle PDFs neu erstellen");
    await expect.poll(toasts).toContain("1 PDF-Datei gespeichert.");
    await go("erechnung");
    await press("Jetzt prüfen");
    await page.getByText("1 Rechnungen geprüft, 1 Siegel").waitFor();
    expect(await page.getByLabel("Jahr").locator("option").allTextContents()).toEqual(["2025"]);
    await press("Archiv erstellen");
    // The archive is written some time after the click, so the folder is read again and again
    // until the name fits.
    await expect
      .poll(() => readdirSync(join(folder, "Export"))[0])
      .toMatch(/^Pelmor_Archiv_.*_2025.zip$/);

    await go("sicherung");
    await press("Alle Daten löschen …");
    // Small letters and a blank in front are accepted as confirmation.
    await page.getByLabel("Zur Bestätigung LÖSCHEN eingeben").fill(" löschen");
    await page.getByLabel("Ihr Passwort").fill(PASSWORD);
    await press("Endgültig löschen");
    await page.getByText("Willkommen bei Pelmor").waitFor();
    await loaded(page);
    // The folder is called "Factures" because the test before chose French folder names. The PDF
    // in it has outlived the firm's data.
    expect(readdirSync(join(folder, "Factures", "2025"))).toHaveLength(1);
  });
});

describe("the page", () => {
  useFirm();

  const current = () => texts(".settings-nav [aria-current]");

  test("typing goes on while the firm's new name moves through the frame", async () => {
    await go("firma");
    await field("company.name").fill("Ott & Söhne");
    // Tab leads on to the owner's field and End to the end of its text, so the first four letters
    // go behind "Maren Wehnhardt".
    await page.keyboard.press("Tab");
    await page.keyboard.press("End");
    const slow = "nora ott, malermeisterin";
    // The pause of 60 milliseconds for each letter stretches the typing, so that the new name
    // reaches the frame while letters are still coming.
    for (const [i, letter] of [...slow].entries()) {
      await page.keyboard.type(letter, { delay: 60 });
      // In the middle of the text, where a lost caret shows.
      if (i === 3) await page.keyboard.press("Home");
    }
    // "nora" was typed at the end, then Home moved the caret to the front, where the rest
    // followed. Had a redraw lost the caret, part of the rest would stand somewhere else.
    expect(await field("company.owner").inputValue()).toBe(
      " ott, malermeisterinMaren Wehnhardtnora",
    );
    await expect.poll(() => page.evaluate(() => KX.profiles.active().name)).toBe("Ott & Söhne");
    expect(await texts(".firm b")).toEqual(["Ott & Söhne"]);
    expect(await page.evaluate(() => document.activeElement?.getAttribute("data-s"))).toBe(
      "company.owner",
    );
  });

  test("rates, options and untouched texts follow the country there and back; own texts stay", async () => {
    // Collects what a country decides, together with the different tax rates found in the
    // catalogue. The set makes a single entry of equal rates, so [8.1] means that all services
    // have been changed over.
    const state = async () => {
      const { company, tax, options, texts, docLang } = await settings();
      const rates = await page.evaluate(() => [
        ...new Set(KX.S.data?.catalog.map(({ vat }) => vat)),
      ]);
      return { company, tax, options, texts, docLang, rates };
    };
    await go("texte");
    await page.getByLabel("Schlusstext").first().fill("Bis bald auf der Baustelle!");
    // Taken after the own closing text was typed, so the comparison at the end also proves that
    // this text made the whole journey.
    const german = await state();

    await go("firma");
    const country = page.getByLabel("Land der Firma");
    await country.selectOption("CH");
    // Cancelling has to undo two things: the list shows Germany again although Switzerland was
    // already picked, and not one setting has changed.
    await dialog().getByRole("button", { name: "Abbrechen" }).click();
    await closed();
    expect(await country.inputValue()).toBe("DE");
    expect(await state()).toEqual(german);

    await moveTo("Schweiz");
    const swiss = await state();
    // The greeting was untouched and follows the country, while the closing text typed above stays
    // German.
    expect(swiss).toMatchObject({
      company: { land: "CH" },
      tax: { defaultVat: 8.1 },
      options: { giroCode: false, foldMarks: true },
      rates: [8.1],
      texts: { quoteOutro: "Bis bald auf der Baustelle!", greeting: "Freundliche Grüsse" },
    });
    expect(await texts(".settings-nav a")).not.toContain("DATEV & Steuerberater");
    await go("bank");
    await page.getByRole("heading", { name: "MWST" }).waitFor();

    await moveTo("Frankreich");
    expect(await state()).toMatchObject({ docLang: "fr", rates: [20], tax: { defaultVat: 20 } });
    await go("texte");
    expect(await page.getByLabel("Grußformel").inputValue()).toBe("Cordialement");
    await moveTo("Deutschland");
    // Compares the complete state and not selected values, so nothing Swiss or French may be left
    // behind.
    expect(await state()).toEqual(german);
  });

  test("in a low window the list of tabs shows the open one, wherever a link came from", async () => {
    await page.setViewportSize({ width: 980, height: 640 });
    // The order jumps between the lower and the upper end of the list, so it has to scroll in both
    // directions.
    for (const tab of ["info", "firma", "sicherung", "bank"]) {
      await go(tab);
      const isSeen = await page.locator(".settings-nav").evaluate((nav) => {
        const { top, bottom } = nav.getBoundingClientRect();
        const link = nav.querySelector("[aria-current]")?.getBoundingClientRect();
        // Both edges of the link must lie within the visible part of the list. Without a marked
        // link the answer is not true either, and the check fails.
        return link && link.top >= top && link.bottom <= bottom;
      });
      expect(isSeen, tab).toBe(true);
    }
  });

  test("patterns of numbers can be read whole, however narrow the window", async () => {
    await go("dokumente");
    const pattern = field("numbers.rechnung.pattern");
    for (const width of [683, 745, 768, 980]) {
      await page.setViewportSize({ width, height: 640 });
      // The width of the content minus the visible width is the part that is cut off; 0 means that
      // the pattern can be read to its end.
      const hidden = await pattern.evaluate((input) => input.scrollWidth - input.clientWidth);
      expect(hidden, `${width}`).toBe(0);
    }
  });

  test("an IBAN is put in order when its field is left, a wrong one stays as typed", async () => {
    await go("bank");
    const iban = field("bank.iban");
    await iban.fill("de89 37040044 0532013000");
    await page.getByText("IBAN gültig").waitFor();
    // The verdict appears while typing, but the text itself is left alone until the field is left,
    // since regrouping would disturb whoever is still typing.
    expect(await iban.inputValue()).toBe("de89 37040044 0532013000");
    await iban.blur();
    await expect.poll(() => iban.inputValue()).toBe("DE89 3704 0044 0532 0130 00");
    // Shown in groups of four, stored without blanks. The incomplete number below is not put in
    // order and keeps the blank that was typed.
    expect(await stored("bank.iban")).toBe("DE89370400440532013000");
    await iban.fill("DE89 3704");
    await page.getByText("IBAN ungültig").waitFor();
    await iban.blur();
    expect(await stored("bank.iban")).toBe("DE89 3704");
  });

  test("a mail address is printed as it was typed, with its umlauts", async () => {
    await go("firma");
    // The blanks around the address are dropped, while the domain keeps its umlauts and is not
    // turned into the "xn--" form.
    await field("company.email").fill(" info@müller-söhne.de ");
    expect(await stored("company.email")).toBe("info@müller-söhne.de");
  });

  test("numbers show at once how they will look", async () => {
    await go("dokumente");
    // {JJ} stands for the last two digits of the year and {NR} for the number filled up to four
    // digits, so 41 in 2026 would read 26/0041.
    await field("numbers.rechnung.pattern").fill("{JJ}/{NR}");
    await field("numbers.rechnung.next").fill("41");
    const year = String(new Date().getFullYear()).slice(2);
    await page
      .getByRole("cell", { name: `${year}/0041` })
      .first()
      .waitFor();
    // Numbers below that are set aside for computers are given out no more.
    const typed = await page.evaluate(() => KX.S.data?.settings.numbers.rechnung.typed);
    expect(typed).toMatchObject({ next: 41 });

    // Before the first invoice of a new year the number typed is the one that counts.
    const next = field("numbers.rechnung.next");
    await next.blur();
    // Setting the range back by a year gives the state in which a new year finds it. The number
    // typed for the old year then no longer counts, and the field falls back to 1.
    await page.evaluate(() => {
      const range = KX.S.data?.settings.numbers.rechnung;
      if (range) range.year -= 1;
      KX.session.save();
    });
    await expect.poll(() => next.inputValue()).toBe("1");
    await next.fill("57");
    await page
      .getByRole("cell", { name: `${year}/0057` })
      .first()
      .waitFor();
    await next.blur();
    // Leaving the field must not bring back the 1 with which the new year began.
    expect(await next.inputValue()).toBe("57");

    // The placeholder counts in capitals only. In small letters it is ordinary text, so every
    // invoice would get the same number and the page warns.
    await field("numbers.rechnung.pattern").fill("RE-{nr}");
    await page.getByText("Ohne {NR} bekommen alle dieselbe Nummer.").waitFor();

    // Money has its cents.
    await go("personal");
    // An amount is shown with two decimals even if the last is a zero, a rate just with those it
    // has.
    expect(await field("payroll.minWage").inputValue()).toBe("13,90");
    expect(await field("payroll.rv").inputValue()).toBe("18,6");
  });

  test("each role finds its tabs, and no operation changes more than it may", async () => {
    const before = await settings();
    for (const role of ["bauleiter", "buchhaltung"] as const) {
      await become(role);
      // The address of a tab that the role may not see leads to the first one that it may.
      await go("bank");
      expect(await current()).toEqual(["Benutzer & Sicherheit"]);
      expect(await texts(".settings-nav a")).toEqual([
        "Benutzer & Sicherheit",
        "Sprache & Darstellung",
        "Über",
      ]);
      expect(await texts(".settings h2")).not.toContain("Alle Benutzer");
      expect(await page.getByRole("button", { name: "Neuen Code erzeugen" }).count()).toBe(0);
    }
    await become("user");
    // Unlike the two roles above, this one may look at the tab, but its fields are switched off.
    await go("bank");
    await page.getByText("Diese Einstellungen kann nur ein Administrator ändern.").waitFor();
    expect(await field("bank.iban").isDisabled()).toBe(true);
    // Whoever switches the fields on again still changes nothing.
    await page.evaluate(() => document.querySelector(".cards")?.removeAttribute("disabled"));
    // The next error is wanted, so the listeners registered so far are taken off the page.
    page.removeAllListeners("pageerror");
    // The wait begins before the field is filled, or the error could come and go unnoticed.
    const refusal = page.waitForEvent("pageerror");
    await field("bank.iban").fill("DE00");
    expect((await refusal).message).toBe("Das darf nur ein Administrator.");
    expect(await settings()).toEqual(before);
    await go("sicherung");
    expect(await texts(".settings h2")).not.toContain("Alle Daten löschen");
    // Names that belong to no tab end at the first tab, also when two of them follow each other.
    await go("wo-auch-immer");
    await go("unbekannt");
    expect(await current()).toEqual(["Firma & Logo"]);
  });

  test("the demo firm is offered in the menu of the firms and in the settings", async () => {
    await go("firmen");
    await page.locator(".firm").click();
    // Once in the opened menu and once on the page below it.
    await expect.poll(() => page.getByText("Demo-Firma ansehen").count()).toBe(2);
  });

  test("a logo is made smaller; a file that is none changes nothing", async () => {
    await go("firma");
    // The wait for the file dialog has to begin before the click that opens it. The button changes
    // its name once there is a logo, so the pattern allows both.
    const choose = async (name: string, buffer: Buffer) => {
      const chooser = page.waitForEvent("filechooser");
      await page.getByRole("button", { name: /^Logo (hochladen|ändern)$/ }).click();
      await (await chooser).setFiles({ name, mimeType: "image/svg+xml", buffer });
    };
    // Asks for the picture's own size and not for the space it takes on the page, so it shows what
    // was really stored.
    const size = () =>
      page.locator(".logo-view img").evaluate((image: HTMLImageElement) => {
        return [image.naturalWidth, image.naturalHeight];
      });
    const svg = (attributes: string) =>
      Buffer.from(
        `<svg xmlns="http://www.w3.org/2000/svg" ${attributes}><path d="M0 0h9v9z"/></svg>`,
      );
    await choose("logo.svg", svg('width="3000" height="1000"'));
    await expect.poll(toasts).toContain("Logo gespeichert.");
    // The longer side comes down from 3000 to 900, a factor of 0.3, and the height follows from
    // 1000 to 300.
    expect(await size()).toEqual([900, 300]);
    await choose("logo.svg", Buffer.from("kein Bild"));
    await expect.poll(toasts).toContain("Das Bild konnte nicht gelesen werden.");
    expect(await size()).toEqual([900, 300]);

    await press("Musterrechnung ansehen");
    await dialog().getByText("RE-").first().waitFor();
    const before = await page.evaluate(() => KX.S.data?.settings.numbers.rechnung.next);
    // The sample shows a number in the style of a real invoice, but looking at it uses none up.
    expect(before).toBe(1);
    await page.keyboard.press("Escape");
    await closed();
    await press("Logo entfernen");
    await page.getByText("Noch kein Logo").waitFor();
  });

  test("services of further trades come once; the last vehicle stays", async () => {
    await go("firma");
    await page.getByLabel("Bau & Ausbau", { exact: true }).check();
    const seed = "Beispiel-Leistungen der gewählten Branchen hinzufügen";
    await press(seed);
    await expect.poll(toasts).toContainEqual(expect.stringMatching(/^\d+ Beispiel-Leistungen/));
    // The second press finds every service present already, so it adds no duplicates and says so.
    await press(seed);
    await expect.poll(toasts).toContain("Alle Beispiel-Leistungen sind schon vorhanden.");
    await page.getByLabel("Hauptbranche").selectOption("bau");
    // The main trade may not be listed among the further ones at the same time. Choosing "bau"
    // takes it out of there.
    expect(await settings()).toMatchObject({ company: { branch: "bau", branches: [] } });

    await go("kosten");
    const remove = page.getByRole("button", { name: "Entfernen" });
    // Two removals leave a single vehicle, and that one has no button for removing it.
    await remove.first().click();
    await remove.first().click();
    await expect.poll(() => remove.count()).toBe(0);
    await press("Fahrzeug hinzufügen");
    const name = field("costs.vehicles.1.name");
    // The name of the new vehicle receives the focus and its text is selected: what is typed below
    // replaces "Neues Fahrzeug" and is not added to it.
    await expect.poll(() => name.evaluate((input) => input === document.activeElement)).toBe(true);
    expect(await name.inputValue()).toBe("Neues Fahrzeug");
    expect(await field("costs.vehicles.1.wear").inputValue()).toBe("0,15");
    await page.keyboard.type("Kipper");
    expect((await settings()).costs.vehicles.map(({ name }) => name)).toEqual(["PKW", "Kipper"]);
  });

  test("language, hints and look hold at once and after the next start", async () => {
    await go("darstellung");
    // In German there is no switch for the German hints; it appears once another language is
    // chosen.
    expect(await page.getByRole("switch").count()).toBe(0);
    await page.getByRole("radio", { name: "Shqip" }).click();
    const hints = () => page.locator(".settings-nav .de-hint").count();
    await expect.poll(hints).toBeGreaterThan(10);
    await page.getByRole("switch").uncheck();
    await expect.poll(hints).toBe(0);
    await page.emulateMedia({ colorScheme: "dark" });
    // The label is Albanian because the page changed its language a few steps before.
    await page.getByRole("radio", { name: "Si Windows" }).click();
    const look = () => page.evaluate(() => document.documentElement.dataset.theme);
    expect(await look()).toBe("dark");
    // The page stays open while the system's colours change, so the look has to follow without a
    // new start.
    await page.emulateMedia({ colorScheme: "light" });
    await expect.poll(look).toBe("light");
    // The choice is stored a little later than it shows. Loading anew before that could lose it.
    await expect.poll(() => storedUi(page)).toMatchObject({ theme: "system" });
    await page.reload();
    await loaded(page);
    expect(await page.evaluate(() => KX.S.meta?.ui)).toMatchObject({
      lang: "sq",
      hints: false,
      theme: "system",
    });
  });

  test("the tax advisor's card tells the last export and makes the next one", async () => {
    await page.evaluate(() => {
      // The entry is laid directly into the data without saving, which is enough, as the tab reads
      // it when it opens.
      const last = { at: 0, from: "2026-01-01", to: "2026-03-31", invoices: 12 };
      if (KX.S.data) KX.S.data.settings.datev.last = last;
    });
    await go("datev");
    await page.getByText("Zuletzt exportiert: 01.01.2026 – 31.03.2026").waitFor();
    const number = page.getByLabel("Beraternummer");
    await number.focus();
    // The text arrives in one piece, as from the clipboard. The blanks have to go before it is cut
    // to seven digits: the first seven signs as typed hold just five digits.
    await page.keyboard.insertText(" 123 456 789 ");
    await expect.poll(() => number.inputValue()).toBe("1234567");
    await press("DATEV-Export erstellen");
    await page.getByRole("heading", { name: "DATEV-Export für den Steuerberater" }).waitFor();
    await page.getByText("Mandantennummer fehlt").waitFor();
    // The adviser's number typed before is accepted by the export, so just the client's number is
    // reported as missing.
    expect(await page.getByText("Beraternummer fehlt").count()).toBe(0);
  });

  test("the door for assistants: switched, its key renewed, its configuration copied", async () => {
    await go("assistent");
    await page.getByText("gibt es nur im Windows-Programm").waitFor();
    // The object is built inside the page, because functions can't be handed over as arguments of
    // evaluate. It plays the host's part for the three calls that the tab makes.
    await page.evaluate(() => {
      const status = {
        enabled: false,
        running: true,
        port: 47821,
        file: "agent.json",
        exe: "C:\\node.exe",
        mcp: "C:\\mcp.js",
      };
      const kxNative = {
        agentInfo: async () => status,
        agentSet: async (enabled: boolean) => ({ ...status, enabled }),
        agentRotate: async () => ({ ...status, enabled: true }),
      };
      Object.assign(window, { kxNative });
    });
    // Going to another tab and back makes the assistant's tab ask for its state again, now with a
    // host present.
    await go("info");
    await go("assistent");
    // The status says that the door is running but not enabled, and the text goes by enabled.
    await page.getByText("Ausgeschaltet. Es ist keine Verbindung von außen möglich.").waitFor();
    await page.getByRole("switch").check();
    await page.getByText("http://127.0.0.1:47821").waitFor();
    // The text is parsed and not compared as it stands, so the backslashes in the paths must have
    // been escaped properly for whoever copies it.
    expect(JSON.parse((await page.locator("pre").textContent()) ?? "")).toEqual({
      mcpServers: {
        pelmor: {
          command: "C:\\node.exe",
          args: ["C:\\mcp.js"],
          env: { PELMOR_AGENT_FILE: "agent.json" },
        },
      },
    });
    await press("Neuen Schlüssel erzeugen");
    await expect.poll(toasts).toContainEqual(expect.stringContaining("Neuer Schlüssel erzeugt."));
  });
});

describe("users, keys and older states", () => {
  let recoveryCode: string;
  // Stands before the hook below because that one needs an open page, and hooks run in the order
  // in which they are registered.
  usePage();
  beforeEach(async () => {
    recoveryCode = await setUpFirm(page);
  });

  /** After the next click the page loads anew and asks for a password. */
  async function signInAgain(password?: string) {
    await page.evaluate(() => KX.app.logout());
    await loaded(page);
    await signIn(page, password);
  }

  test("a new user gets a name to sign in with, a role and rights; the recovery code is renewed", async () => {
    await go("benutzer");
    await press("Benutzer hinzufügen");
    const input = (label: string) => dialog().getByLabel(label, { exact: true });
    await input("Name").fill("Élise Weiß");
    // The suggestion is the first name in small letters, without its accent.
    expect(await input("Benutzername").inputValue()).toBe("elise");
    await input("Benutzername").fill("Maren");
    await input("Name").fill("Élise Groß");
    // Once the username was typed by hand, a change of the name no longer replaces it.
    expect(await input("Benutzername").inputValue()).toBe("Maren");
    const add = dialog().getByRole("button", { name: "Hinzufügen" });
    const fault = async () => (await dialog().getByRole("alert").allTextContents()).join("");
    await add.click();
    await expect.poll(fault).toBe("Das Passwort muss mindestens 4 Zeichen lang sein.");
    // The cursor is where something has to be typed.
    await page.keyboard.type("1234");
    // Enter sends the form from the password field, where the failed attempt has put the cursor.
    await page.keyboard.press("Enter");
    await expect.poll(fault).toBe("Benutzername ist bereits vergeben.");
    // The cursor now stands in the username, the field at fault. Selecting all of it first makes
    // the single letter replace the old text, and one letter is too short.
    await page.keyboard.press("Control+A");
    await page.keyboard.type("e");
    await add.click();
    await expect.poll(fault).toBe("Bitte Name und gültigen Benutzernamen angeben.");
    await dialog().locator("[name=username]").fill("E.Gross");
    // Whoever left meanwhile would take the user for not added. The work ends only after the attempt.
    await page.evaluate(() => {
      const { subtle } = crypto;
      // Holds back the next derivation of a key until a key is released on the keyboard, which
      // gives the test time to look at the dialog at work. Deleting the own property uncovers the
      // browser's method again, so later derivations run undisturbed.
      const deriveKey = async (...given: Parameters<typeof subtle.deriveKey>) => {
        await new Promise((resolve) => addEventListener("keyup", resolve, { once: true }));
        Reflect.deleteProperty(subtle, "deriveKey");
        return subtle.deriveKey(...given);
      };
      Object.assign(subtle, { deriveKey });
    });
    await add.click();
    expect(await dialog().getByRole("button", { name: "Abbrechen" }).isDisabled()).toBe(true);
    // Pressing the key must not close the dialog during the work, and releasing it lets the held
    // derivation go on. The dialog then closes by itself because the user has been added.
    await page.keyboard.press("Escape");
    await closed();

    const row = page.locator(".users tbody tr").last();
    await row.getByText("Personaldossiers und Sozialversicherungen").click();
    await row.getByRole("combobox").selectOption({ label: "Bauleiter" });
    await expect.poll(toasts).toContain("Rolle geändert: Bauleiter");

    await press("Neuen Code erzeugen");
    await dialog().getByLabel("Ihr aktuelles Passwort").fill("falsch");
    await page.keyboard.press("Enter");
    await expect.poll(fault).toBe("Passwort falsch. Bitte erneut versuchen.");
    await dialog().getByLabel("Ihr aktuelles Passwort").fill(PASSWORD);
    await page.keyboard.press("Enter");
    await dialog().getByText("Der alte Code ist ab sofort ungültig.").waitFor();
    // Escape must not take away the new code before it was noted; the next line still finds it in
    // the dialog.
    await page.keyboard.press("Escape");
    const code = (await dialog().locator("output").textContent()) ?? "";
    await press("Fertig");
    const answers = await page.evaluate(
      ([old, code]) => {
        const id = KX.S.user?.id ?? "";
        const recover = (code: string) =>
          KX.session.recover(code, id, "Neues Schloss").then(
            () => "ok",
            ({ message }) => message,
          );
        // One after the other and the old code first: it has to fail while the new one, which also
        // sets another password, has not yet been used.
        return recover(old).then(async (first) => [first, await recover(code)]);
      },
      [recoveryCode, code] as const,
    );
    expect(answers).toEqual(["Passwort falsch. Bitte erneut versuchen.", "ok"]);

    await page.reload();
    await loaded(page);
    // After the reload the users come from storage. The first is the administrator, so slice(1)
    // leaves the one added here.
    const users = await page.evaluate(() => KX.S.meta?.users.slice(1));
    expect(users).toMatchObject([
      { name: "Élise Groß", username: "e.gross", role: "bauleiter", perms: { hr: true } },
    ]);
  });

  test("the own password is changed by whoever knows it", async () => {
    await go("benutzer");
    await press("Passwort ändern");
    const [current, next, again] = [
      "Aktuelles Passwort",
      "Neues Passwort oder PIN",
      "Passwort wiederholen",
    ];
    const fill = (label = "", text = "") => dialog().getByLabel(label).fill(text);
    const save = () => dialog().getByRole("button", { name: "Speichern" }).click();
    // Two things are wrong at once, the current password and the repetition. The wrong current
    // password is the one that is told.
    await fill(current, "falsch");
    await fill(next, "4711");
    await fill(again, "4712");
    await save();
    await dialog().getByText("Das aktuelle Passwort ist falsch.").waitFor();
    await fill(current, PASSWORD);
    await save();
    await dialog().getByText("Die Passwörter stimmen nicht überein.").waitFor();
    // The fields keep their contents after a refusal, so correcting the repetition is enough.
    await fill(again, "4711");
    await save();
    await closed();
    await signInAgain("4711");
  });

  /** What can't be copied can't be stored. */
  const breakStore = (isBroken: boolean) =>
    page.evaluate((isBroken) => {
      // A function can't be cloned, so storing the record in IndexedDB throws. With undefined in
      // its place it can be stored again.
      Object.assign(KX.S.meta ?? {}, { fault: isBroken ? () => 0 : undefined });
    }, isBroken);

  test("users and codes that could not be stored don't turn up later", async () => {
    await go("benutzer");
    await breakStore(true);
    await press("Neuen Code erzeugen");
    await dialog().getByLabel("Ihr aktuelles Passwort").fill(PASSWORD);
    await page.keyboard.press("Enter");
    await closed();
    await expect.poll(toasts).toHaveLength(1);
    const failures = await page.evaluate(async () => {
      const { addUser, setPassword } = KX.session;
      const tries = [
        addUser({ name: "Luan", username: "luan", password: "1234" }),
        setPassword(KX.S.user?.id ?? "", "1234"),
      ];
      // Waits for both attempts whether they fail or not, and passes on just the outcome, since
      // the errors themselves don't matter here.
      return (await Promise.allSettled(tries)).map(({ status }) => status);
    });
    expect(failures).toEqual(["rejected", "rejected"]);
    await breakStore(false);
    // Signs in with the old password, so the change that failed above must not have been written
    // along with a later save.
    await signInAgain();
    // The code from setting up the firm still works, so neither the lost new code nor the user
    // Luan has reached the store.
    const found = await page.evaluate(async (code) => {
      await KX.session.recover(code, KX.S.user?.id ?? "", "Neues Schloss");
      return KX.S.meta?.users.length;
    }, recoveryCode);
    expect(found).toBe(1);
  });

  test("yesterday's state comes back whole, or nothing changes", async () => {
    await go("sicherung");
    await press("Stand von gestern laden");
    await expect.poll(toasts).toContain("Kein älterer Stand vorhanden.");
    // The copy of the older state is made when somebody signs in, so there is one from here on,
    // taken before the changes below.
    await signInAgain();
    // The sync state is built in the test and handed in, with a sequence number of 7 that the
    // loaded older state must not set back. Each taken number moves its counter on by one, to 2
    // and 1002.
    await page.evaluate(
      (sync) => {
        const data = KX.S.data as NonNullable<typeof KX.S.data>;
        data.customers.push(KX.db.newCustomer());
        data.sync = sync;
        KX.db.takeNumber(data, "rechnung");
        KX.db.takeNumber(data, "kunde");
        KX.db.applyCountry(data, "CH");
        KX.session.save();
      },
      { ...newSync(), on: true, seq: 7 },
    );
    const load = async () => {
      await go("sicherung");
      await press("Stand von gestern laden");
      await dialog().getByText("Das gilt für alle Computer dieser Firma.").waitFor();
      await dialog().getByRole("button", { name: "Laden" }).click();
    };
    const state = () =>
      page.evaluate(() => [
        KX.S.data?.customers.length,
        KX.region.code(),
        KX.S.data?.sync?.seq,
        KX.S.data?.settings.numbers.rechnung.next,
        KX.S.data?.settings.numbers.kunde.next,
      ]);

    await breakStore(true);
    await load();
    await expect.poll(toasts).toContainEqual(expect.stringContaining("Speichern fehlgeschlagen"));
    // After the failed save everything stands as before: the customer, the region in use and the
    // counters. Nothing may be half exchanged.
    await expect.poll(state).toEqual([1, "CH", 7, 2, 1002]);
    expect(await toasts()).not.toContain("Älterer Stand geladen.");
    await breakStore(false);

    await load();
    await expect.poll(toasts).toContain("Älterer Stand geladen.");
    // The invoice that took a number is gone, but a customer may have it; and his own is in the tax advisor's books.
    expect(await state()).toEqual([0, "DE", 7, 2, 1002]);
    // The same values after a fresh sign-in show that the older state was stored and not just
    // displayed.
    await signInAgain();
    expect(await state()).toEqual([0, "DE", 7, 2, 1002]);
  });

  test("a deleted firm leaves nothing in the browser, and its neighbour everything", async () => {
    // Adds a photo and notes to the first firm, records outside its data and meta, to see later
    // that they outlive the neighbour and go with their own firm.
    await page.evaluate(async () => {
      await KX.store.put("photo:1", { iv: "AAAA", ct: "AAAA" });
      localStorage.setItem("pelmor:notes:main", "{}");
    });
    await go("firmen");
    await press("Neue Firma anlegen");
    await page.getByText("Willkommen bei Pelmor").waitFor();
    await loaded(page);
    await setUpFirm(page);
    await go("sicherung");
    await press("Alle Daten löschen …");
    const word = dialog().getByLabel("Zur Bestätigung LÖSCHEN eingeben");
    // The spelling with OE is refused, while small letters and a blank at the end are accepted. A
    // wrong password still stops the deletion after the right word.
    await word.fill("LOESCHEN");
    await press("Endgültig löschen");
    await dialog().getByText("Bitte LÖSCHEN eingeben.").waitFor();
    await word.fill("löschen ");
    await dialog().getByLabel("Ihr Passwort").fill("falsch");
    await press("Endgültig löschen");
    await dialog().getByText("Passwort falsch. Bitte erneut versuchen.").waitFor();
    await dialog().getByLabel("Ihr Passwort").fill(PASSWORD);
    await press("Endgültig löschen");
    await page.getByText("Willkommen bei Pelmor").waitFor();
    await loaded(page);

    // Opened without a version, the database is taken as it is and not upgraded. getAllKeys
    // answers in sorted order, so the lists below have to be sorted too.
    const keys = () =>
      page.evaluate(
        () =>
          new Promise((resolve) => {
            indexedDB.open(KX.store.databaseInUse()?.database ?? "").onsuccess = ({ target }) => {
              const { result } = target as IDBOpenDBRequest;
              const request = result.transaction("kv").objectStore("kv").getAllKeys();
              request.onsuccess = () => resolve(request.result);
            };
          }),
      );
    expect(await keys()).toEqual(["window"]);
    await page.evaluate(() => KX.profiles.open("main"));
    // Waiting for the password field first makes sure that the page of the first firm has come and
    // the wizard of the deleted one is gone.
    await page.waitForSelector(".gate #pw");
    await loaded(page);
    expect(await keys()).toEqual(["data", "meta", "photo:1", "window"]);
    await signIn(page);

    await go("firmen");
    // Deleting the data leaves the second firm in the list, from which it is removed separately.
    expect(await page.getByRole("button", { name: "Aus der Liste entfernen" }).count()).toBe(1);
    await press("Aus der Liste entfernen");
    await dialog().getByRole("button", { name: "Entfernen" }).click();
    await closed();
    expect(await texts(".people b")).toEqual(["Wehnhardt Ausbau"]);

    await go("sicherung");
    await press("Alle Daten löschen …");
    await dialog().getByLabel("Zur Bestätigung LÖSCHEN eingeben").fill("LÖSCHEN");
    await dialog().getByLabel("Ihr Passwort").fill(PASSWORD);
    await press("Endgültig löschen");
    await page.getByText("Willkommen bei Pelmor").waitFor();
    await loaded(page);
    expect(await keys()).toEqual(["window"]);
    // The notes of the first firm are gone from localStorage as well. What stays is the language
    // and the list of firms, which belong to no single firm.
    expect(await page.evaluate(() => Object.keys(localStorage).sort())).toEqual([
      "pelmor:lang",
      "pelmor:profiles",
    ]);
  });
});
