/*
 * Drives the built page through its addresses and checks which screen opens, with which
 * parameters, and who is sent elsewhere. A visit sets the hash as a link would, lets redirections
 * run, and answers the address, the name of the route and its parameters. The tests share one
 * page, so a case starts from wherever the last one ended. The last two tests replace screens with
 * small ones of their own, to watch leaving and failing without the real content.
 */
import { expect, test } from "vitest";
import type { Role } from "../src/core/data/meta.ts";
import type { Kx } from "./page.ts";
import { leaveTraces, page, useFirm } from "./screen.ts";

declare const KX: Kx;

useFirm();

const place = () => page.evaluate(() => [location.hash, KX.app.route?.name, KX.app.route?.params]);

async function visit(hash: string) {
  await page.evaluate((address) => {
    location.hash = address;
  }, hash);
  // Redirections follow in events of their own.
  await page.evaluate(() => new Promise((done) => setTimeout(done, 20)));
  return place();
}

test("an address leads to its screen, with its parameters", async () => {
  // The last two have no screen of their own: one breaks off in the middle of an escape and can't
  // be decoded, the other is unknown. Both must end at the dashboard without parameters.
  const cases: [hash: string, view: string, params: object][] = [
    ["#/rechnungen?f=offen", "list", { type: "rechnung", f: "offen" }],
    ["#/dokument/abc?id=xyz", "editor", { id: "xyz" }],
    ["#/neu/angebot", "editor", { create: "angebot" }],
    ["#/baustellen/a-1/protokoll/b_2", "sites", { id: "a-1", pv: "b_2" }],
    ["#/einstellungen", "settings", { tab: "firma" }],
    ["#/einstellungen/firmen", "settings", { tab: "firmen" }],
    ["#/adressbuch?q=M%C3%BCller%20%26%20S%C3%B6hne", "contacts", { q: "Müller & Söhne" }],
    ["#/%E0%A4%A", "dashboard", {}],
    ["#/gibt/es/nicht", "dashboard", {}],
  ];
  for (const [hash, view, params] of cases) {
    expect((await visit(hash)).slice(1)).toEqual([view, params]);
  }
});

test("a role lands where it may go", async () => {
  const cases: [role: Role, hr: boolean, hash: string, lands: string][] = [
    ["bauleiter", false, "#/rechnungen", "#/baustellen"],
    ["bauleiter", false, "#/", "#/baustellen"],
    ["bauleiter", false, "#/berichte", "#/berichte"],
    ["buchhaltung", false, "#/neu/rechnung", "#/"],
    ["buchhaltung", false, "#/dokument/a", "#/dokument/a"],
    ["buchhaltung", false, "#/leistungen", "#/"],
    ["user", false, "#/mitarbeiter", "#/"],
    ["user", true, "#/mitarbeiter", "#/mitarbeiter"],
    ["admin", false, "#/anwesenheit", "#/anwesenheit"],
  ];
  for (const [role, hr, hash, lands] of cases) {
    // The user is changed in place. Each case sets both role and right, so nothing carries over
    // from the case before.
    await page.evaluate((changes) => Object.assign(KX.S.user ?? {}, changes), {
      role,
      perms: { hr },
    });
    // Role and address are on both sides only so that a failure names its case.
    expect([role, hash, (await visit(hash))[0]]).toEqual([role, hash, lands]);
  }
});

test("unsaved work is asked about once, and its address stays when the answer is no", async () => {
  leaveTraces();
  await page.evaluate(() => {
    KX.app.registerView("editor", {
      mount() {
        KX.app.setGuard(() => KX.ui.confirm({ title: "Verwerfen?", ok: "Verwerfen" }));
      },
    });
    KX.app.registerView("help", { mount: (area) => area.append("Hilfe!") });
  });
  await visit("#/neu/angebot");
  const question = page.getByRole("dialog", { name: "Verwerfen?" });
  // The second address comes while the question about the first is still open; it must not open
  // another.
  for (const address of ["#/hilfe", "#/kunden"]) await visit(address);
  expect(await question.count()).toBe(1);
  await question.getByText("Abbrechen").click();
  await question.waitFor({ state: "detached" });
  expect((await place()).slice(0, 2)).toEqual(["#/neu/angebot", "editor"]);

  // Another firm is a farewell too.
  const opened = page.evaluate(() => KX.profiles.openNew({ name: "", demo: false }));
  await question.getByText("Abbrechen").click();
  // Refusing makes the opening answer false instead of leaving it waiting.
  expect(await opened).toBe(false);
  await question.waitFor({ state: "detached" });

  // The same address again is a redraw, not a farewell.
  await page.evaluate(() => KX.app.go("/neu/angebot"));
  expect(await question.count()).toBe(0);
  await visit("#/hilfe");
  await question.getByRole("button", { name: "Verwerfen" }).click();
  await page.getByText("Hilfe!").waitFor();
  // The guard belongs to the screen that was left. If it stayed, the next screen would ask about
  // work that is gone.
  expect(await page.evaluate(() => KX.app.guarded)).toBe(false);
});

test("a screen that fails says so and leaves the rest usable", async () => {
  leaveTraces();
  await page.evaluate(() => {
    KX.app.registerView("karte", {
      mount() {
        // Thrown while the screen is being built; the title must appear all the same.
        throw new Error("keine Karte");
      },
      title: () => "Karte",
    });
    KX.app.registerView("help", { mount: (area) => area.append("wieder da") });
  });
  await visit("#/karte");
  await page.getByText("Fehler beim Anzeigen: keine Karte").waitFor();
  expect(await page.title()).toBe("Karte · Pelmor");
  await visit("#/hilfe");
  // An exact match: the message of the failed screen has to be gone, not just joined by new text.
  expect(await page.locator("#view").textContent()).toBe("wieder da");
});
