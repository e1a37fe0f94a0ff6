// What the office plans and decides in attendance: the week, requests, bad weather, rules, and where places lie.

import { readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { addDays, todayISO } from "../src/core/base/dates.ts";
import { newAccess } from "../src/core/cloud/phones/access.ts";
import { employee, site } from "../src/core/documents/fixtures.ts";
import { at, byMonth, stamped } from "../src/core/staff/attendance/fixtures.ts";
import type { BadWeather, StampRequest } from "../src/core/staff/attendance/index.ts";
import type { Kx } from "./page.ts";
import {
  button,
  closed,
  data,
  dialog,
  EVIL,
  field,
  fill,
  page,
  press,
  texts,
  toasts,
  useFirm,
} from "./screen.ts";

/**
 * Declares the type alone. The object lives in the browser page, so KX can be used just inside
 * functions handed to page.evaluate.
 */
declare const KX: Kx;

useFirm();

const YESTERDAY = addDays(todayISO(), -1);
const phone = { mobile: newAccess({ role: "", id: "phone", key: "", invite: null }) };
const anna = employee({ id: "a", firstName: "Anna", lastName: "Zenz" });
const roof = site({ id: "s", name: "Dach", street: "Am Wall 1", zip: "38440", city: "Wolfsburg" });

test("a week is planned day by day, from Monday on, or like the week before", async () => {
  // The plan is kept by day, then employee. The 18th is the Monday of the week before the one
  // shown, and Bert's holiday there is what "Vorwoche übernehmen" has to bring along.
  const plan = { "2026-05-18": { b: { k: "urlaub" } } } as const;
  // The page itself makes the empty event, so it has all the fields the program expects. It is
  // then set on Saturday, the last day of the planned week.
  const event = {
    ...(await page.evaluate(() => KX.db.newEvent())),
    siteId: "s",
    empIds: ["a"],
    date: "2026-05-30",
  };
  await fill(
    {
      employees: [anna, employee({ id: "b", firstName: "Bert", ...phone })],
      sites: [roof, site({ name: "Alt", status: "fertig" })],
      plan,
      events: [event],
    },
    "/anwesenheit?tab=plan&datum=2026-05-27",
  );
  // The address names a Wednesday, the 27th. The week shown runs from its Monday to Saturday.
  expect(await texts(".period-nav b")).toEqual(["25.05.2026 – 30.05.2026"]);
  expect(await texts(".plan td small")).toEqual(["Termin: Dach"]);
  const repeat = button("Mo → Fr").first();
  // With no choice on Monday there is nothing to repeat, so the button answers with a hint and
  // leaves the plan as it is.
  await repeat.click();
  await expect.poll(toasts).toEqual(["Zuerst den Montag wählen."]);

  const monday = page.getByLabel("Anna Zenz, 25.05.2026");
  await monday.focus();
  const choices = () => monday.locator("option").allTextContents();
  // The finished site "Alt" must not be offered. The list is polled after the focus, so it may
  // also be filled just then.
  await expect.poll(choices).toEqual(["—", "Firma", "Urlaub", "Krank", "Dach"]);
  await monday.selectOption("Dach");
  await repeat.click();
  // These two changes come after the repetition, which would otherwise write "Dach" over them.
  await page.getByLabel("Anna Zenz, 27.05.2026").selectOption("Krank");
  await page.getByLabel("Anna Zenz, 29.05.2026").selectOption("—");
  await button("Vorwoche übernehmen").click();
  // Anna's Monday is repeated up to Friday; then Wednesday becomes "krank" and Friday is emptied.
  // So the 25th, 26th and 28th keep the site, and the 29th has no entry at all, not even an empty
  // one. Bert's holiday moves from the 18th to the 25th.
  const onSite = { a: { k: "site", site: "s" } };
  await expect
    .poll(async () => (await data()).plan)
    .toEqual({
      ...plan,
      "2026-05-25": { ...onSite, b: { k: "urlaub" } },
      "2026-05-26": onSite,
      "2026-05-27": { a: { k: "krank" } },
      "2026-05-28": onSite,
    });
  // A second time finds nothing missing, so it says so instead of copying again.
  await button("Vorwoche übernehmen").click();
  await expect
    .poll(toasts)
    .toContain("In der Vorwoche ist nichts eingeplant, das hier noch fehlt.");
});

test("a forgotten end is taken over, and the day becomes hours; another request is refused", async () => {
  // The request was sent at 20:00 for an end at 16:00. The time asked for has to count, not the
  // time of sending.
  const request: StampRequest = {
    id: "1",
    emp: "a",
    at: at(YESTERDAY, "20:00"),
    rx: at(YESTERDAY, "20:00"),
    date: YESTERDAY,
    time: "16:00",
    st: "end",
    site: "firm",
    why: EVIL,
    status: "offen",
  };
  // The second request is sent a moment earlier and stands below the first. Its different time,
  // 17:00, would show in the hours if the wrong one were taken over.
  await fill(
    {
      employees: [anna],
      sites: [roof],
      stamps: byMonth(stamped("a", YESTERDAY, ["08:00", "start", "s"])),
      stampReqs: [request, { ...request, id: "2", at: request.at - 1, time: "17:00" }],
    },
    "/anwesenheit?tab=antraege",
  );
  expect((await texts(".register small"))[0]).toContain(`Grund: ${EVIL} · gesendet `);
  await button("Übernehmen").first().click();
  await expect.poll(toasts).toEqual(["Stempel übernommen."]);
  const { time } = await data();
  // The day starts with the stamp at 08:00 and ends with the request at 16:00. The site comes from
  // the start, although the request names the firm. The day is looked up as a number, because "05"
  // is not the key 5.
  expect(time[YESTERDAY.slice(0, 7)]?.a?.[Number(YESTERDAY.slice(8))]).toMatchObject([
    { site: "s", from: "08:00", to: "16:00", src: "stempel" },
  ]);

  await button("Ablehnen").click();
  // The blanks around the answer must be gone in the line shown afterwards.
  await field("Antwort an die Person").fill(" bitte melden ");
  await press("Ablehnen");
  await closed();
  await expect.poll(() => texts(".register .badge")).toEqual(["übernommen", "abgelehnt"]);
  expect((await texts(".register small"))[1]).toMatch(
    / · abgelehnt von Maren Wehnhardt – bitte melden$/,
  );
  // Both requests are decided, so no tab has a number of open things left.
  expect(await texts(".tabs .cnt")).toEqual([]);
});

test("bad weather is looked up, decided and handed on as a table", async () => {
  const report: BadWeather = {
    id: "w",
    emp: "a",
    at: at(YESTERDAY, "07:10"),
    rx: 0,
    site: "s",
    reason: "sturm",
    note: "Gerüst gesperrt",
    lat: null,
    lon: null,
    acc: null,
    status: "neu",
    docs: [],
    wx: null,
    by: "Anna Zenz",
  };
  // The route below reads this at each request, so changing it is enough to turn the failing
  // weather service into a working one.
  let isThere = false;
  await page.route("https://api.brightsky.dev/**", (route) => {
    // Three equal hours give "4 bis 4 °C" and gusts up to 90 km/h. No rain is given at all, which
    // has to read as "trocken".
    const weather = ["07", "08", "09"].map((hour) => ({
      timestamp: `${YESTERDAY}T${hour}:00:00+02:00`,
      temperature: 4,
      wind_gust_speed: 90,
      icon: "wind",
    }));
    // The page asks a foreign origin, and without this header the browser would keep the answer
    // from it.
    const headers = { "access-control-allow-origin": "*" };
    return isThere ? route.fulfill({ headers, json: { weather } }) : route.abort();
  });
  await fill({ employees: [anna], sites: [roof], badWeather: [report] }, "/anwesenheit?tab=wetter");
  await button("Laden").click();
  // A failed request leaves the report as it was, and the same button can simply be pressed again.
  await expect.poll(toasts).toEqual(["Das Wetter konnte nicht geladen werden."]);
  isThere = true;
  await button("Laden").click();
  const line = "Windig, 4 bis 4 °C, trocken, Böen bis 90 km/h";
  await expect
    .poll(() => texts(".register small"))
    .toEqual(["Sturm · Gerüst gesperrt", `DWD: ${line}`]);

  await button("Anerkennen").click();
  await expect.poll(() => texts(".register .badge")).toEqual(["Ausfall anerkannt"]);
  const [download] = await Promise.all([page.waitForEvent("download"), button("CSV").click()]);
  expect(download.suggestedFilename()).toBe(`Schlechtwetter_${todayISO()}.csv`);
  // The weather was stored with the report, so the table repeats the very line shown on the page,
  // next to the decision.
  expect(readFileSync(await download.path(), "utf8")).toContain(
    `;07:10;Anna Zenz;Dach;Sturm;Gerüst gesperrt;${line};Ausfall anerkannt;0`,
  );
  // Taking the decision back makes the report an open one again, which the tab must count.
  await button("Zurücksetzen").click();
  await expect.poll(() => texts(".tabs .cnt")).toEqual(["1"]);
});

test("rules hold for the firm, or for one employee; a radius stays within its bounds", async () => {
  await fill({ employees: [{ ...anna, ...phone }] }, "/anwesenheit?tab=regeln");
  const radius = page.getByLabel("Radius (Meter)", { exact: true });
  // Too small a radius is raised to 50, too large a one lowered to 50000, and an empty field falls
  // back to 1000. The last pair is within the bounds and stays; the checks below build on its
  // 1234.
  for (const [typed, shown] of [
    ["20", "50"],
    ["99999", "50000"],
    ["", "1000"],
    ["1234", "1234"],
  ] as const) {
    await radius.fill(typed);
    // Leaving the field is what makes the program take the number and correct it.
    await radius.press("Tab");
    await expect.poll(() => radius.inputValue()).toBe(shown);
  }
  const rule = page.getByLabel("Anna Zenz: Zonenprüfung");
  const attRule = async () => (await data()).employees[0]?.attRule;
  // The firm's 1234 metres are shown rounded, as 1,2 km, while the exact number stays stored.
  expect(await texts(".register .what small")).toContain("Radius 1,2 km · wie Firma");
  await rule.selectOption("Eigener Radius");
  await page.getByLabel("Anna Zenz: Radius (Meter)").fill("800");
  // Moves the focus out of the radius field, so that the 800 is taken over.
  await rule.focus();
  await expect.poll(attRule).toEqual({ mode: "radius", radius: 800 });
  await expect.poll(() => texts(".register .flag")).toEqual(["800 m"]);
  await rule.selectOption("Ohne Zonenprüfung");
  await expect.poll(attRule).toEqual({ mode: "free" });
  await rule.selectOption("Wie Firma (1,2 km)");
  // Following the firm means having no rule of one's own. The rule is removed, not stored as a
  // copy that would miss later changes of the firm's.
  await expect.poll(attRule).toBeUndefined();

  // Switching the check off hides the radius field but keeps its number: 1234 is still in the
  // settings below.
  await page.getByLabel("Zonenprüfung für alle").selectOption("off");
  await expect.poll(() => radius.count()).toBe(0);
  await page.getByLabel("Stempeln mit dem Handy").click();
  await expect
    .poll(async () => (await data()).settings.att)
    .toEqual({ radius: 1234, zone: "off", on: false });
});

test("a place is found by its address or told by hand", async () => {
  // Records the searched addresses, and its length tells the route which request it is answering:
  // the first gets an error, later ones the hit.
  const asked: string[] = [];
  const hit = { lat: "52.42212345", lon: "10.7865", display_name: "Am Wall 1, Wolfsburg" };
  await page.route("https://nominatim.openstreetmap.org/**", (route) => {
    asked.push(new URL(route.request().url()).searchParams.get("q") ?? "");
    const headers = { "access-control-allow-origin": "*" };
    // The error carries the header too. Without it the page could not read the status and so could
    // not name the 503.
    return asked.length === 1
      ? route.fulfill({ headers, status: 503 })
      : route.fulfill({ headers, json: [hit] });
  });
  await fill({ sites: [roof] }, "/anwesenheit?tab=regeln");
  // The last button belongs to the site. Another place above it has no position either and still
  // shows "fehlt" at the end.
  await button("Festlegen").last().click();
  await press("Speichern");
  const errors = () => dialog().locator(".error").allTextContents();
  await expect.poll(errors).toEqual(["Noch kein Standort."]);
  await press("Adresse suchen (OpenStreetMap)");
  await expect.poll(toasts).toEqual(["OpenStreetMap antwortet nicht (503)."]);
  await press("Adresse suchen (OpenStreetMap)");
  // Saving before the hit has arrived and is selected would bring up "Noch kein Standort." once
  // more.
  await dialog().getByRole("radio", { checked: true }).waitFor();
  await press("Speichern");
  await closed();
  expect(asked[1]).toBe("Am Wall 1, 38440 Wolfsburg, Deutschland");
  const geo = async () => (await data()).sites[0]?.geo;
  // The service sends its coordinates as text. They are stored as numbers with six decimals, so
  // 52.42212345 becomes 52.422123, along with who set them and the name that was found.
  expect(await geo()).toMatchObject({
    lat: 52.422123,
    lon: 10.7865,
    src: "osm",
    by: "Maren Wehnhardt",
    name: hit.display_name,
  });

  await button("Ändern").click();
  await field("Koordinaten").fill("irgendwo");
  await press("Übernehmen");
  await expect.poll(errors).toEqual(["Keine Koordinaten erkannt."]);
  // Whoever forgets to take them over has told them all the same.
  await field("Koordinaten").fill("48,1374 11,5755");
  await press("Speichern");
  await closed();
  // Commas are read as decimal signs and the blank as the separator. The new position replaces the
  // found one, and its source changes from "osm" to "manual".
  expect(await geo()).toMatchObject({ lat: 48.1374, lon: 11.5755, src: "manual" });
  await expect.poll(() => texts(".register .badge")).toEqual(["fehlt", "von Hand"]);

  await button("Ändern").click();
  await press("Entfernen");
  await closed();
  // Removing takes the whole position away, rather than leaving one with empty coordinates.
  expect(await geo()).toBeUndefined();
});
