// Attendance in the built page: the office looks at stamps, mends them, and makes hours of them.

import { readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { addDays, fmtDate, todayISO } from "../src/core/base/dates.ts";
import { employee, site } from "../src/core/documents/fixtures.ts";
import { cellOf } from "../src/core/sites/cells.ts";
import { byMonth, stamped } from "../src/core/staff/attendance/fixtures.ts";
import {
  button,
  closed,
  data,
  dialog,
  EVIL,
  field,
  fill,
  go,
  page,
  press,
  texts,
  toasts,
  useFirm,
} from "./screen.ts";

useFirm();

/**
 * All dates are worked out from today, so yesterday stays a recent day whenever the tests run.
 */
const YESTERDAY = addDays(todayISO(), -1);
/** The hours of such a day are no longer looked at by themselves. */
const LONG_AGO = addDays(todayISO(), -20);
const nils = employee({ id: "nils" });
const dach = site({ id: "dach", name: "Dach" });
/**
 * Serves both as the place of a stamp and as the place of a site, so a stamp made here lies
 * exactly on the site.
 */
const here = { lat: 48.1, lon: 8.2, acc: 20 };

/** What stands in the hours of that day. */
async function booked(day: string): Promise<unknown> {
  // A day booked in periods is a list and becomes text, such as ["07:00–12:00"]. A day typed in as
  // plain hours is returned as it stands, such as 8, so one comparison can tell the two kinds
  // apart.
  const cell = cellOf((await data()).time, "nils", day);
  return Array.isArray(cell) ? cell.map(({ from, to }) => `${from}–${to}`) : cell;
}

/**
 * Finds an entry by any text in it, so the word "gelöscht" works as well as a time. After a
 * correction the entry has to be looked up by its new time.
 */
const stamp = (time: string) => page.locator(".stamps li", { hasText: time });

test("a corrected stamp keeps its history, and the hours follow at once", async () => {
  const shift = stamped(
    "nils",
    LONG_AGO,
    ["07:00", "start", "dach", here],
    ["12:00", "end", "dach", here],
  );
  // The site gets the same position as the two stamps, and "as const" keeps "osm" as a literal
  // instead of widening it to a string.
  const sites = [{ ...dach, geo: { ...here, src: "osm", at: 0, by: "" } as const }];
  const records = { employees: [nils], sites, stamps: byMonth(shift) };
  await fill(records, `/anwesenheit?datum=${LONG_AGO}`);
  await page.locator(".line").click();
  await stamp("12:00").getByRole("button", { name: "Bearbeiten" }).click();
  // A point between hours and minutes is accepted: "11.30" comes back as 11:30 below.
  await field("Zeit").fill("11.30");
  await press("Speichern");
  // Without a reason nothing is saved and the dialog stays open with the typed time, which is why
  // only the reason is filled in before the second try.
  expect(await dialog().locator(".error").textContent()).toBe("Bitte den Grund angeben.");
  await field("Grund").fill("Früher gegangen");
  await press("Speichern");
  await closed();
  // Nobody has pressed a button to take over this day. Correcting the stamp alone has to book the
  // hours, even for a day this old.
  expect(await booked(LONG_AGO)).toEqual(["07:00–11:30"]);
  const log = await stamp("11:30").locator("small").last().textContent();
  // The old time, status and site stay readable in the last small line of the entry, and the $
  // makes sure that the reason ends it.
  expect(log).toMatch(/geändert \(vorher: 12:00, Feierabend, Dach\) – Früher gegangen$/);
  await expect.poll(() => texts(".line .green")).toEqual(["in Stunden"]);

  // Without its end the day holds just the start at 07:00, so the line must turn to "Feierabend
  // fehlt".
  await stamp("11:30").getByRole("button", { name: "Löschen" }).click();
  await field("Grund").fill("Doppelt");
  await press("Löschen");
  await closed();
  await expect.poll(() => texts(".line .red")).toEqual(["Feierabend fehlt"]);
  // A deleted stamp remains in the list, marked as such, and can be brought back. The warning then
  // has to vanish again.
  await stamp("gelöscht").getByRole("button", { name: "Wiederherstellen" }).click();
  await expect.poll(() => texts(".line .red")).toEqual([]);
});

test("a forgotten stamp is added for a chosen employee, with a site where it needs one", async () => {
  await fill({ employees: [nils], sites: [dach] }, `/anwesenheit?datum=${YESTERDAY}`);
  await button("Stempel nachtragen").click();
  await field("Grund").fill("Akku leer");
  await field("Status").selectOption("Auf der Baustelle");
  // "Firma" does not go with the status "Auf der Baustelle". The reason is already given, so
  // exactly two errors are left, and both must be shown at once.
  await field("Ort").selectOption("Firma");
  await press("Speichern");
  expect(await dialog().locator(".error").allTextContents()).toEqual([
    "Bitte den Mitarbeiter wählen.",
    "Bitte die Baustelle wählen.",
  ]);
  await field("Mitarbeiter").selectOption("Nils Ohm");
  await field("Ort").selectOption("BS-1001 · Dach");
  // A bare hour is enough: "7" is stored as 07:00.
  await field("Zeit").fill("7");
  await press("Speichern");
  await closed();
  await page.locator(".line").click();
  await expect.poll(() => texts(".stamps time")).toEqual(["07:00"]);
  expect(await texts(".stamps .what span")).toEqual(["Auf der Baustelle · Dach"]);
  expect(await texts(".stamps .flag")).toEqual(["Im Büro nachgetragen"]);
});

test("a week is booked once, and leaves the program as a table and as a list to sign", async () => {
  const monday = "2026-03-02";
  // This day has stamps for one hour, but also 8 hours entered by hand in the time records below.
  // The entered ones must win.
  const own = stamped("nils", "2026-03-03", ["07:00", "start", "dach"], ["08:00", "end"]);
  // A start without an end can't become hours, so this day is counted as open.
  const late = stamped("nils", "2026-03-04", ["07:00", "start", "dach"]);
  const first = stamped("nils", monday, ["07:00", "start", "dach"], ["12:00", "end"]);
  const stamps = byMonth(first, own, late);
  // Hours are kept by month, then employee, then day of the month as a plain number: 3 is the
  // third of March.
  const time = { "2026-03": { nils: { 3: 8 } } };
  const address = `/anwesenheit?tab=woche&datum=${monday}`;
  await fill({ employees: [nils], sites: [dach], stamps, time }, address);
  // The second round repeats the first, and neither the booked Monday nor the typed 8 hours may
  // change by it.
  for (const _ of ["first", "second"]) {
    await button("Woche in Stunden übernehmen").click();
    await press("Übernehmen");
    await closed();
    expect([await booked(monday), await booked("2026-03-03")]).toEqual([["07:00–12:00"], 8]);
  }
  expect(await toasts()).toEqual([
    "1 Tag übernommen. 1 Tag mit eigenen Stunden nicht überschrieben. 1 Tag noch offen (Feierabend fehlt).",
  ]);

  const exported = async (entry: string) => {
    await button("Export").click();
    // The wait begins before the click that starts the download and is not awaited yet; begun
    // afterwards, it could miss the event.
    const download = page.waitForEvent("download");
    await page.getByRole("menuitem", { name: entry }).click();
    return download;
  };
  const days = await exported("Tage (CSV für Excel)");
  expect(days.suggestedFilename()).toBe("Anwesenheit_2026-03-02_2026-03-08.csv");
  expect(readFileSync(await days.path(), "utf8")).toContain("02.03.2026;Nils Ohm;07:00;12:00;5:00");
  const list = await exported("PDF zum Unterschreiben");
  expect(list.suggestedFilename()).toBe("Anwesenheit_02.03.2026_08.03.2026.pdf");

  // The day without an end counts as 0:00. Its button leads from the week to that single day, with
  // its one stamp.
  await page.getByRole("button", { name: "0:00" }).click();
  await expect.poll(() => texts(".attendance h2")).toContain("Tag: 04.03.2026");
  expect(await texts(".stamps time")).toEqual(["07:00"]);
});

test("a refused try shows where a site lies; words from phones stay words", async () => {
  // A stamp refused because the site has no position, though the phone sent its own. EVIL is used
  // as the note here and as the site's name below.
  const tried = { ...here, ok: false, why: "nocoords", note: EVIL } as const;
  const stamps = byMonth(stamped("nils", YESTERDAY, ["07:00", "site", "dach", tried]));
  const sites = [{ ...dach, name: EVIL }];
  await fill({ employees: [nils], sites, stamps }, `/anwesenheit?datum=${YESTERDAY}`);
  // A day that is none is ignored.
  await go("/anwesenheit?datum=2.3.2026");
  await expect.poll(() => page.url()).toMatch(/#\/anwesenheit$/);
  expect(await page.getByLabel("Datum").inputValue()).toBe(fmtDate(YESTERDAY));
  expect(await texts(".alert b")).toContain("1 Baustelle ohne Standort");
  await page.locator(".line").click();
  const what = `Auf der Baustelle · ${EVIL} · abgelehnt`;
  // The texts are compared as read from the page, so EVIL must appear letter by letter. Had it
  // been taken for markup, the text would differ.
  await expect.poll(() => texts(".stamps .what span")).toEqual([what]);
  expect(await texts(".stamps small")).toEqual([`Handy · ± 20 m · ${EVIL}`]);
  // The position of the refused stamp becomes that of the site, with "stempel" as its source, and
  // the notice about the site without a position goes away.
  await button("Als Standort").click();
  await press("Übernehmen");
  await closed();
  await expect.poll(() => texts(".alert b")).not.toContain("1 Baustelle ohne Standort");
  expect((await data()).sites[0]?.geo).toMatchObject({
    lat: here.lat,
    lon: here.lon,
    src: "stempel",
  });
});
