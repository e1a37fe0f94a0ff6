// The phones of the staff as the office sees them: the invitation, what phones have sent, the labels of vehicles.

import { readFileSync } from "node:fs";
import { afterAll, beforeAll, beforeEach, describe, expect, test } from "vitest";
import { type Cloud, startCloud } from "../cloud/index.ts";
import { openPhone } from "../cloud/phone.ts";
import { qrText, savePdf } from "../scripts/pdfTools.ts";
import { todayISO } from "../src/core/base/dates.ts";
import { employee, site, vehicle } from "../src/core/documents/fixtures.ts";
import { G } from "../src/core/fleet/gear.ts";
import type { Kx } from "./page.ts";
import {
  button,
  closed,
  data,
  fill,
  go,
  leaveTraces,
  page,
  press,
  texts,
  toasts,
  useFirm,
} from "./screen.ts";

/**
 * `Kx` has no `mobile`, so the type is widened here for the callbacks that run in the browser.
 */
declare const KX: Kx & { mobile: typeof import("../src/app/cloud/phones/index.ts") };

let cloud: Cloud;
beforeAll(async () => {
  cloud = await startCloud();
});
afterAll(() => cloud.close());

useFirm();

/**
 * One service serves the whole file, so each test registers an account of its own: handy1, handy2
 * and so on.
 */
let accounts = 0;
beforeEach(async () => {
  const email = `handy${++accounts}@example.org`;
  await page.evaluate(
    ([address, email]) => KX.cloud.connect(address, email, "ganz-geheim-7", true),
    [cloud.address, email] as const,
  );
  // Reports of bad weather would ask for it outside.
  await page.evaluate(() => {
    if (KX.S.data) KX.S.data.settings.weather.on = false;
  });
});

const TAB = "/mitarbeiter/nils?tab=handy";
const nils = employee({ id: "nils", phone: "0151 234 56 78" });

const PIXEL =
  "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==";

/** The link as it arrives in a message. */
async function sentLink(): Promise<string> {
  // Keeps the page from opening a window and notes the address on `body`, where the test, which
  // runs in another process, can read it.
  await page.evaluate(() => {
    window.open = (address) => {
      document.body.dataset.opened = String(address);
      return null;
    };
  });
  leaveTraces();
  await button("Per WhatsApp senden").click();
  const { pathname, searchParams } = new URL(
    (await page.locator("body").getAttribute("data-opened")) ?? "",
  );
  // The number of `nils` in international form: the leading 0 has become 49 and the blanks are
  // gone.
  expect(pathname).toBe("/491512345678");
  return searchParams.get("text") ?? "";
}

test("an employee is invited, and each kind of message appears where the office looks for it", async () => {
  const gear = G({});
  const garden = site({ id: "garden", name: "Garten Baum" });
  const van = vehicle({ id: "van", name: "Transporter" });
  await fill({ employees: [nils], sites: [garden], vehicles: [van], gear }, TAB);
  // Chosen before the access is set up, so the phone gets the role `lead`; a phone without it has
  // its tasks refused.
  await button("Bauleiter").click();
  await button("Handy-Zugang einrichten").click();
  const phone = await openPhone(await sentLink());
  expect(await phone.profile()).toMatchObject({ role: "lead", emp: { id: "nils" } });

  const files = [{ mime: "image/png", b64: PIXEL }];
  const [vehicleId, place] = ["van", "garden"];
  const lines = [{ itemId: gear.items[0]?.id, qty: 1, size: "42" }];
  // The program fetches by itself too; here all of it arrives in one go.
  await page.route("**/v1/mobile/inbox", (route) => route.abort());
  // The phone runs in the test's own process, so the blocked route holds up the page and not what
  // is sent. Thirteen messages go out; the notice and the list below count ten, and the consent is
  // looked for in `.known` instead.
  await phone.send("expense", { vehicleId, kind: "tanken", amount: 78.4 }, { files });
  await phone.send("take", { vehicleId, note: "Schlüssel klemmt" });
  await phone.send("return", { vehicleId, damage: "Spiegel ab" }, { files });
  await phone.send("damage", { vehicleId, text: "Reifen verliert Luft" });
  await phone.send("gear", { lines });
  await phone.send("stamp", { st: "start", mode: "site", zone: place });
  await phone.send("request", { date: todayISO(), time: "00:00", st: "end", why: "Vergessen" });
  await phone.send("weather", { site: place, reason: "sturm", note: "Gerüst gesperrt" });
  await phone.send("sitephoto", { site: place, cap: "Mauer fertig" }, { files });
  await phone.send("cost", { site: place, amount: 31.5, text: "Dübel" }, { files });
  await phone.send("task", { site: place, title: "Treppe abdecken" });
  await phone.send("pv", { site: place, points: [{ text: "Wasser fehlt" }], close: true });
  await phone.send("consent", { v: 1, lang: "de" });
  await page.unroute("**/v1/mobile/inbox");
  await button("Jetzt abholen").click();
  await expect.poll(toasts).toContain("10 Meldungen vom Handy übernommen.");
  expect(await texts(".sent li")).toHaveLength(10);
  await page.locator(".known dd", { hasText: "bestätigt am" }).waitFor();

  // The program gives the protocol its id, so the address for it below can only be built from the
  // stored data.
  const [protocol] = (await data()).sites[0]?.pvs ?? [];
  const looks: [address: string, text: string][] = [
    ["/fuhrpark/van?tab=kosten", "78,40"],
    ["/fuhrpark/van?tab=einsaetze", "Nils Ohm"],
    ["/fuhrpark/van?tab=schaeden", "Spiegel ab"],
    ["/fuhrpark/van?tab=schaeden", "Reifen verliert Luft"],
    ["/ausruestung", "Sicherheitsschuhe"],
    ["/anwesenheit?tab=tag", "Nils Ohm"],
    ["/anwesenheit?tab=antraege", "Vergessen"],
    ["/anwesenheit?tab=wetter", "Gerüst gesperrt"],
    ["/baustellen/garden", "Dübel"],
    ["/baustellen/garden", "Treppe abdecken"],
    [`/baustellen/garden/protokoll/${protocol?.id}`, "Wasser fehlt"],
  ];
  for (const [address, text] of looks) {
    await go(address);
    // A text may stand in several places, some of them hidden; without `visible` and `first` the
    // wait would fail on more than one match or settle on a hidden one.
    await page.locator("#view").getByText(text).filter({ visible: true }).first().waitFor();
  }
  await go("/baustellen/garden");
  await page.locator("#site-photos img").first().waitFor();
});

test("a lost phone is locked, and what it has sent stays in view", async () => {
  await fill({ employees: [nils] }, TAB);
  await button("Handy-Zugang einrichten").click();
  // The button for the link appears once the access is set up; only then is the tab left.
  await button("Link kopieren").waitFor();
  // On another computer the invitation may arrive before the address of the app.
  await go("/");
  await page.evaluate(() => Object.assign(KX.mobile.M(), { appUrl: "" }));
  await go(TAB);
  const phone = await openPhone(await sentLink());
  // Not fetched by hand before the lock: that it is listed afterwards shows that locking does not
  // lose it. It names no site, and its line ends in a dash.
  await phone.send("weather", { reason: "frost" });
  await button("Zugang sperren").click();
  await press("Sperren");
  await expect.poll(toasts).toContain("Zugang gesperrt.");
  // The service no longer accepts anything from this phone and answers with 404.
  await expect(phone.send("weather")).rejects.toThrow("404");
  await page.locator(".sent", { hasText: "Schlechtwetter gemeldet: —" }).waitFor();
  await button("Handy-Zugang einrichten").waitFor();
});

describe("the invitation", () => {
  test("a phone in use keeps its access until another one takes the new code", async () => {
    await fill({ employees: [nils] }, TAB);
    await button("Handy-Zugang einrichten").click();
    const first = await openPhone(await sentLink());
    await button("Jetzt abholen").click();
    await button("Neues Handy verbinden").click();
    await press("Neue Einladung");
    await closed();
    // Sent after the new invitation was made but before anybody opened it, so the old access has
    // to be still valid.
    await first.send("weather", { reason: "frost" });
    await button("Jetzt abholen").click();
    await page.locator(".sent", { hasText: "Schlechtwetter gemeldet" }).waitFor();
    const second = await openPhone(await sentLink());
    expect((await second.profile()).emp.id).toBe("nils");
    // The new code takes over the same member instead of adding one.
    expect(second.member).toBe(first.member);
  });

  test("what the service refuses changes nothing and is told", async () => {
    await fill({ employees: [nils] }, TAB);
    // Makes the service lose requests until it is reset below. No hook of this file does that, and
    // the service is shared with later tests.
    cloud.trouble.loses = "requests";
    await button("Handy-Zugang einrichten").click();
    await expect.poll(toasts).toContainEqual(expect.stringMatching(/nicht erreichbar/));
    cloud.trouble.loses = "";
    const { employees, mobile } = await data();
    // Nothing may be half recorded: neither an access for the employee nor this computer as the
    // one that fetches. A missing `host` and an empty one count the same.
    expect([employees[0]?.mobile, mobile?.host ?? ""]).toEqual([undefined, ""]);
  });
});

test("nine vehicles get labels on two sheets, and a code leads to its own", async () => {
  const vehicles = Array.from({ length: 9 }, (_, i) =>
    vehicle({ id: `van-${i}`, name: `Bus ${i}` }),
  );
  await fill({ vehicles }, "/fuhrpark");
  // Waiting begins before the click, as a download that starts earlier than the listener would be
  // missed.
  const downloading = page.waitForEvent("download");
  await button("QR-Etiketten").click();
  const download = await downloading;
  expect(download.suggestedFilename()).toBe("QR_Fahrzeuge.pdf");
  const path = savePdf(readFileSync(await download.path()));
  // Ids run from `van-0` to `van-8`. The second sheet holds the ninth label alone, so eight fit on
  // the first.
  expect(qrText(path, 2).trim()).toBe(`${cloud.address}/team#fz=van-8`);
  // Without a vehicle there would be a sheet that nothing can open.
  await page.locator("#view input").first().fill("Kran");
  await expect.poll(() => button("QR-Etiketten").isDisabled()).toBe(true);
});
