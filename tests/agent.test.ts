// An AI assistant on this computer, connected the way the settings say, with the program in the background.

import { once } from "node:events";
import { readFile, writeFile } from "node:fs/promises";
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { Client } from "@modelcontextprotocol/client";
import { StdioClientTransport } from "@modelcontextprotocol/client/stdio";
import { afterAll, beforeAll, expect, onTestFinished, test } from "vitest";
import { emptyData } from "../src/core/data/index.ts";
import type { Role } from "../src/core/data/meta.ts";
import { customer } from "../src/core/documents/fixtures.ts";
import { type Kx, PASSWORD, setUpFirm } from "./page.ts";
import { type Program, startProgram } from "./program.ts";

/**
 * The tests talk to the running program from two sides: as an assistant, through a client started
 * with the configuration the settings page shows, and from inside the page, through the global
 * `KX`. One program, one client and one access file serve all tests, which therefore depend on
 * their order. The drafts stay, the fourth test ends with the access switched off, and the last
 * one overwrites the access file. Tool calls go through `call`, which returns data on success and
 * the plain message on failure.
 */
declare const KX: Kx;

let program: Program;
let assistant: Client;
let accessFile: string;
beforeAll(async () => {
  program = await startProgram({ env: { PELMOR_AGENT_PORT: "0" } });
  const { page } = program;
  const data = emptyData();
  // The second customer is French-speaking, which decides below which name of a catalogue item the
  // draft shows.
  data.customers = [
    customer(),
    customer({ id: "weiss", type: "privat", firstName: "Ida", lastName: "Weiß", lang: "fr" }),
  ];
  // Changes the first catalogue item in place, so that its price and both names are known.
  Object.assign(data.catalog[0] ?? {}, { name: "Zierfliesen", nameFr: "Frise", price: 57 });
  await setUpFirm(page, { data });
  await page.evaluate(() => KX.app.go("/einstellungen/assistent"));
  await page.getByRole("switch").check();
  // Taken from the page, so the test also proves that the shown configuration works as it stands.
  const config = JSON.parse((await page.locator("pre").textContent()) ?? "");
  accessFile = config.mcpServers.pelmor.env.PELMOR_AGENT_FILE;
  assistant = new Client({ name: "test", version: "1" });
  await assistant.connect(new StdioClientTransport(config.mcpServers.pelmor));
  // Comes last, after the clicks of the setup. From here on the program has to answer from the
  // background.
  await minimise();
});
afterAll(async () => {
  // If the setup fails halfway, these may still be undefined, and an error here would hide the
  // first one.
  await assistant?.close();
  await program?.close();
});

async function minimise() {
  // Playwright has no call for minimising a window, so this goes through the DevTools protocol,
  // which wants the window's id first.
  const session = await program.page.context().newCDPSession(program.page);
  const { windowId } = await session.send("Browser.getWindowForTarget");
  const bounds = { windowState: "minimized" } as const;
  await session.send("Browser.setWindowBounds", { windowId, bounds });
}

async function call(name: string, args: Record<string, unknown> = {}) {
  const { content, isError } = await assistant.callTool({ name, arguments: args });
  const [{ text }] = content as unknown as [{ text: string }];
  // An error comes as a sentence for the reader, a result as JSON. A refusal can thus be compared
  // with a string, and a success that isn't JSON fails here.
  return isError ? text : JSON.parse(text);
}

test("finds a customer and writes a draft that is stored at once", async () => {
  const [found] = await call("customers_search", { query: "weiss" });
  expect(found).toMatchObject({ id: "weiss", name: "Ida Weiß" });
  // The first item is found in the catalogue in spite of the small letter and takes its price from
  // there, the second brings its own. 12.5 × 57 = 712.50, and 40 for a quantity of 1 that isn't
  // given, make the 752.50 below.
  const items = [
    { name: "zierfliesen", qty: 12.5 },
    { name: "Sonderwunsch", unit: "Stk", price: 40 },
  ];
  const draft = await call("offers_createDraft", {
    customerId: found.id,
    subject: "Bad",
    items,
  });
  expect(draft).toMatchObject({
    number: null,
    status: "entwurf",
    net: "752.50",
    note: "Entwurf – bitte in Pelmor prüfen und speichern.",
    url: `pelmor://dokument/${draft.id}`,
  });
  const { page } = program;
  await page
    .getByText("Der KI-Assistent hat einen Angebotsentwurf für Ida Weiß angelegt.")
    .waitFor();
  await page.getByRole("button", { name: "Öffnen" }).click();
  await page.waitForURL(`**#/dokument/${draft.id}`);
  // Reads the sealed record from the store and decrypts it, because `KX.S.data` would show the
  // draft even if it had not been saved yet.
  const stored = await page.evaluate(async () => {
    const sealed = await KX.store.get("data");
    const data = KX.S.dek && sealed && (await KX.sec.decrypt(KX.S.dek, sealed));
    return (data as typeof KX.S.data)?.docs;
  });
  // The assistant asked for "zierfliesen", but the customer's language is French, so the item is
  // stored as "Frise".
  expect(stored).toMatchObject([
    { id: draft.id, items: [{ name: "Frise", qty: 12.5 }, { name: "Sonderwunsch" }] },
  ]);
});

test("each of several drafts in a row has a notice that opens it", async () => {
  const { page } = program;
  const items = [{ name: "Zierfliesen" }];
  const drafts = [];
  for (let i = 0; i < 3; i++) {
    drafts.push(await call("offers_createDraft", { customer: "Weiß", items }));
  }
  const notices = page.locator(".toast.open");
  await expect.poll(() => notices.count()).toBe(3);
  // The middle one shows that each notice keeps its own draft and not the latest.
  await notices.nth(1).getByRole("button", { name: "Öffnen" }).click();
  await page.waitForURL(`**#/dokument/${drafts[1].id}`);
  // Counted anew each time, since closing one shifts the others. Left open, they would spoil the
  // count in the next test.
  while ((await notices.count()) > 0) await notices.first().getByLabel("Schließen").click();
});

test("the notice of a draft waits until the window is looked at and unlocked", async () => {
  const { page } = program;
  // Timers now move only with the test, so an hour passes at once.
  await page.clock.install();
  // Makes the page believe that nobody is looking at it.
  await page.evaluate(() => Object.assign(document, { hasFocus: () => false }));
  await call("offers_createDraft", { customer: "Weiß", items: [{ name: "Zierfliesen" }] });
  // One that was closed before may still be fading.
  const notice = page.locator(".toast.open", { hasText: "Angebotsentwurf" });
  await page.clock.runFor(3_600_000);
  expect(await notice.count()).toBe(1);
  await page.evaluate(() => KX.auth.lock());
  // The window is looked at again but still locked, so the minute that follows must not use up the
  // notice's time.
  await page.evaluate(() => window.dispatchEvent(new Event("focus")));
  await page.clock.runFor(60_000);
  expect(await notice.count()).toBe(1);
  await page.fill("#lock-pw", PASSWORD);
  await page.keyboard.press("Enter");
  await page.locator(".lock").waitFor({ state: "detached" });
  // The time starts with unlocking: after 11 seconds the notice is still open, after 13 it is
  // gone.
  await page.clock.runFor(11_000);
  expect(await notice.count()).toBe(1);
  await page.clock.runFor(2_000);
  await expect.poll(() => notice.count()).toBe(0);
});

test("learns why it gets no answer", async () => {
  const { page } = program;
  // Sets just the flag, without the lock screen, so no password is needed to go back. `void` keeps
  // the state object from being sent to the test as a result.
  const lock = (locked: boolean) =>
    page.evaluate((locked) => void Object.assign(KX.S, { locked }), locked);
  await lock(true);
  expect(await call("status")).toBe("Pelmor ist gesperrt oder niemand ist angemeldet.");
  await lock(false);
  expect(await call("status")).toMatchObject({ firm: "Wehnhardt Ausbau", user: "Maren Wehnhardt" });
  const as = (role: Role) =>
    page.evaluate((role) => void Object.assign(KX.S.user ?? {}, { role }), role);
  const refusal = "Das darf Ihre Benutzerrolle nicht sehen.";
  await as("buchhaltung");
  expect(await call("invoices_open")).toEqual([]);
  // The item has no name either, yet the answer is about the role, so the role is checked first.
  expect(await call("offers_createDraft", { customer: "Weiß", items: [{}] })).toBe(refusal);
  await as("bauleiter");
  for (const name of ["customers_search", "catalog_search", "documents_list", "invoices_open"]) {
    expect(await call(name), name).toBe(refusal);
  }
  await as("admin");
  // While the firm moves into another folder, nothing more can be stored.
  await page.evaluate(() => {
    // A step that hangs until the test calls `goOn`, which rejects it. The move thus stays in
    // progress as long as needed and then fails, leaving the firm where it was.
    const step = () => new Promise((_, fail) => Object.assign(globalThis, { goOn: fail }));
    void KX.session.leave(step).catch(() => {});
  });
  // Without this wait the call below could arrive before the move has begun.
  await page.waitForFunction(() => "goOn" in globalThis);
  const late = { customer: "Weiß", items: [{ name: "Zierfliesen" }] };
  expect(await call("offers_createDraft", late)).toContain("ist gesperrt");
  await page.evaluate("goOn()");
  const { url, token } = JSON.parse(await readFile(accessFile, "utf8"));
  const headers = { authorization: `Bearer ${token}` };
  // Every JavaScript object inherits a property of this name, so a careless lookup would find a
  // method here. It is asked for directly, as the client offers just the known tools.
  const unknown = await fetch(`${url}/v1/constructor`, { method: "POST", headers });
  expect([unknown.status, await unknown.json()]).toEqual([
    404,
    { error: "Unbekannte Methode: constructor" },
  ]);
  // A new key is no trouble for whoever reads the access file.
  await page.evaluate(() => window.kxNative?.agentRotate());
  // The client was started with the old key and isn't restarted, so it must take the new one from
  // the file.
  expect(await call("invoices_open")).toEqual([]);
  await page.evaluate(() => window.kxNative?.agentSet(false));
  expect(await call("status")).toContain("ist ausgeschaltet");
});

test("tells when another program has the port", async () => {
  const answers = ["<p>Drucker</p>", '{"error":"unauthorized"}', "null"];
  // `pop` takes the answers from the end: first "null", then the refusal with status 401, last the
  // page of a printer. None of them may pass for Pelmor, even where the answer is valid JSON.
  const other = createServer((_, response) => {
    const text = answers.pop() ?? "";
    response.writeHead(text.includes("error") ? 401 : 200).end(text);
  }).listen(0, "127.0.0.1");
  onTestFinished(() => void other.close());
  // The port is chosen by the system and known only once the server listens.
  await once(other, "listening");
  const { port } = other.address() as AddressInfo;
  await writeFile(accessFile, JSON.stringify({ url: `http://127.0.0.1:${port}`, token: "x" }));
  // The loop ends when the server has given out all answers, so each call has to reach it.
  while (answers.length > 0) expect(await call("status")).toContain("ein anderes Programm");
});
