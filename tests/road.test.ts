// The whole road in the real program, as a craftsman walks it: from a customer's first call to the paid invoice in the
// yearly archive.

import { execFileSync } from "node:child_process";
import { existsSync, readdirSync, readFileSync, statSync } from "node:fs";
import { join } from "node:path";
import { afterAll, beforeAll, expect, test } from "vitest";
import { archiveFaults } from "../scripts/pdfArchive.ts";
import { attachmentNames, words } from "../scripts/pdfTools.ts";
import { ROOT } from "../scripts/tools.ts";
import type { FirmData } from "../src/core/data/firm.ts";
import { emptyData } from "../src/core/data/index.ts";
import { firm } from "../src/core/documents/fixtures.ts";
import { openMailbox, TRUST, useMail } from "./mail.ts";
import { type Kx, setUpFirm, topDialog } from "./page.ts";
import { type Program, startProgram } from "./program.ts";

declare const KX: Kx;

useMail();
let mailbox: Awaited<ReturnType<typeof openMailbox>>;
// One mailbox serves all countries: it opens before the first walk, and its account goes into the
// settings of each firm.
beforeAll(async () => {
  mailbox = await openMailbox();
});
afterAll(() => mailbox.server.close());

// 12.5 hours at 33.33, in advance 30 % of it.
const WITHIN = { timeout: 20_000 };

/**
 * The sums are those of deposit, final invoice, copy and cancellation. In Germany 12.5 × 33.33 is
 * 416.63 net, with 19 % 495.79; 30 % of the net are 124.99, with tax 148.74, which leaves 347.05.
 * The copy is billed in full and the cancellation takes the same sum back. Words and sums stand in
 * the order of the sorted file names, since they are matched by index.
 */
const COUNTRIES = [
  {
    land: "DE",
    place: { PLZ: "79098", Ort: "Freiburg" },
    sums: ["148,74 €", "347,05 €", "495,79 €", "–495,79 €"],
    words: ["Abschlagsrechnung", "Schlussrechnung", "Rechnung", "Stornorechnung"],
  },
  {
    land: "CH",
    place: { PLZ: "8400", Ort: "Winterthur" },
    sums: ["CHF 135.11", "CHF 315.27", "CHF 450.38", "CHF –450.38"],
    words: ["Abschlagsrechnung", "Schlussrechnung", "Rechnung", "Stornorechnung"],
  },
  {
    land: "FR",
    place: { PLZ: "67000", Ort: "Strasbourg" },
    sums: ["149,99 €", "349,97 €", "499,96 €", "–499,96 €"],
    words: ["Facture d’acompte", "Facture finale", "Facture", "Facture d’annulation"],
  },
] as const;

test.each(COUNTRIES)(
  "from the first call to the yearly archive in $land",
  async (country) => {
    const program = await startProgram({ env: TRUST });
    try {
      const folder = await walk(program, country);
      // They are written beside whoever goes on working.
      const files = () => readdirSync(join(folder, "Rechnungen")).sort();
      await expect
        .poll(() => files().map((name) => name.replace(/_RE-\d+-000\d_Ott\.pdf$/, "")), WITHIN)
        .toEqual(["Rechnung", "Rechnung", "Rechnung", "Stornorechnung"]);
      const invoices = files();
      // Sorting puts the three invoices in the order of their numbers and the cancellation last,
      // so the index picks the right word and sum.
      for (const [index, name] of invoices.entries()) {
        const path = join(folder, "Rechnungen", name);
        const text = words(path, "poppler").join(" ");
        expect(text).toContain(`${country.words[index]} RE-`);
        expect(text).toContain(country.sums[index]);
        // Switzerland has no electronic invoice.
        expect(attachmentNames(path)).toEqual(country.land === "CH" ? [] : ["factur-x.xml"]);
        expect(archiveFaults(path)).toEqual([]);
      }
      // The search for traces comes after quitting, so that it also covers what the program writes
      // while it closes.
      await program.quit();
      expect(traces(program.home, ["Am Hang 3", "Terrasse erneuern", "Beleuchtung"])).toEqual([]);
    } finally {
      // Runs after a failure too, so that no program is left behind.
      await program.close();
    }
  },
  180_000,
);

/** The files beside papers and exports in which somebody else could read what was typed. */
function traces(home: string, typed: readonly string[]): string[] {
  // Text may lie on the disk in either encoding, so each phrase is searched for as UTF-8 and as
  // UTF-16.
  const texts = typed.flatMap((text) => [Buffer.from(text), Buffer.from(text, "utf16le")]);
  return readdirSync(home, { recursive: true, encoding: "utf8" }).filter((name) => {
    const path = join(home, name);
    // Names are relative to the home folder. Left out are the unpacked archive, any path with
    // Export in it and all PDFs, since those are meant to hold the text; folders can't be read as
    // files.
    if (/^unpacked|Export|\.pdf$/.test(name) || !statSync(path).isFile()) return false;
    const content = readFileSync(path);
    return texts.some((text) => content.includes(text));
  });
}

/** Answers the folder into which the archive was unpacked. */
async function walk(program: Program, { land, place }: (typeof COUNTRIES)[number]) {
  const { page, firmFolder } = program;
  await page.setViewportSize({ width: 1460, height: 940 });
  const settings = firm(land);
  Object.assign(settings.mail, mailbox.account);
  const data: FirmData = { ...emptyData("bau"), settings };
  await setUpFirm(page, { land, data });
  await page.evaluate(() => KX.app.go("/kunden?neu=1"));
  const dialog = topDialog(page);
  // Press looks for a button in the top dialog, click on the whole page. Both want the exact name,
  // so "Speichern" does not match a longer label.
  const press = (name: string) => dialog.getByRole("button", { name, exact: true }).click();
  const click = (name: string) => page.getByRole("button", { name, exact: true }).click();
  const choose = (entry: string) => page.getByRole("menuitem", { name: entry }).click();
  // Saving is over only when the mark of the draft has gone; sending or going on before that would
  // work on an unfinished document.
  const save = async () => {
    await page.click("#doc-save");
    await page.waitForSelector("text=vorläufig", { state: "detached" });
  };
  const mail = async () => {
    await click("Weitere Ausgaben");
    await choose("Per E-Mail senden");
    await press("Senden");
    await dialog.waitFor({ state: "detached" });
  };
  const bill = async (part: string) => {
    // The first document has to be the offer, which holds because it is created before all others.
    // Each bill therefore starts from the offer, whatever is open at the time.
    await page.evaluate(() => KX.app.go(`/dokument/${KX.S.data?.docs[0]?.id}`));
    await click("Weitere Aktionen");
    await choose("Angebot abrechnen …");
    await dialog.getByText(part, { exact: true }).click();
    await press("Rechnung erstellen");
    await page.waitForSelector("text=aus Angebot", { state: "attached" });
    await save();
    await mail();
  };

  // A call: who it is, and where.
  const contact = { Nachname: "Ott", Straße: "Am Hang 3", ...place, "E-Mail": "ott@example.org" };
  // The labels are the keys, so PLZ and Ort come from the country. Where a label occurs more than
  // once, the first field is meant.
  for (const [label, text] of Object.entries(contact)) {
    await dialog.getByLabel(label).first().fill(text);
  }
  await press("Speichern");
  await page.getByText("Neues Angebot", { exact: true }).click();

  // The offer: a title, a position with a picture, and one that the customer may leave out.
  await page.locator("#doc-subject").fill("Terrasse erneuern");
  // Looks up the last position anew on each call, so after another one is added the same call
  // means the new one.
  const last = (label: string) => page.locator(".pos").last().getByLabel(label, { exact: true });
  await click("Überschrift");
  await last("Überschrift").fill("Vorbereitung");
  for (const [name, quantity, price] of [
    ["Fläche abtragen", "12,5", "33,33"],
    ["Beleuchtung", "1", "900"],
  ] as const) {
    await click("Position");
    await last("Bezeichnung").fill(name);
    await last("Menge").fill(quantity);
    await last(`Einzelpreis ${land === "CH" ? "CHF" : "€"}`).fill(price);
  }
  // This marks the lighting at 900. It is in none of the expected sums, as the customer leaves it
  // out.
  await last("Optional").check();
  // The wait begins before the menu is opened, or the chooser could appear unnoticed.
  const chooser = page.waitForEvent("filechooser");
  // The heading is number 0, so number 1 is the first real position.
  await page.locator(".pos").nth(1).locator(".row-menu").click();
  await choose("Bild einfügen …");
  await (await chooser).setFiles(join(ROOT, "scripts/pictures/slabs.jpg"));
  await press("Übernehmen");
  await dialog.waitFor({ state: "detached" });
  await save();
  await page.locator(".doc-head .status").click();
  await choose("Angenommen");

  await bill("30 %");
  await click("Als bezahlt markieren");

  // The rest is paid in two steps, with a reminder between them.
  await bill("Schlussrechnung");
  // Part of the rest is paid, so the invoice is still open when the reminder is written; only
  // afterwards is it marked as paid.
  await click("Zahlung erfassen");
  await dialog.getByLabel("Betrag").fill("100");
  await press("Zahlung speichern");
  await click("Zahlungserinnerung / Mahnung");
  await press("Trotzdem erinnern");
  await press("PDF erstellen");
  await click("Als bezahlt markieren");

  // Copied and sent by mistake, then cancelled.
  await click("Weitere Aktionen");
  await choose("Duplizieren");
  await save();
  await mail();
  await click("Weitere Aktionen");
  await choose("Stornieren");
  await press("Stornorechnung erstellen");
  await page.waitForSelector("text=Stornorechnung RE");
  await mail();
  // In the order of creation: offer, deposit, final invoice, the cancelled copy and its
  // cancellation.
  const stored = await page.evaluate(() => KX.S.data?.docs.map((doc) => KX.db.status(doc)));
  expect(stored).toEqual(["angenommen", "bezahlt", "bezahlt", "storniert", "storno"]);

  await page.evaluate(() => KX.app.go("/einstellungen?tab=erechnung"));
  await click("Archiv erstellen");
  const exported = join(firmFolder, "Export");
  // While it is written it has another name.
  const archive = () => existsSync(exported) && readdirSync(exported).join();
  await expect.poll(archive).toMatch(/\.zip$/);
  const unpacked = join(program.home, "unpacked");
  execFileSync("unzip", ["-q", join(exported, archive() || ""), "-d", unpacked]);
  return unpacked;
}
