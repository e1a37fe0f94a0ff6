// The firm's cloud account: signing in, backups, a new computer, and offers that customers answer online.

import type { Page } from "playwright-core";
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, test } from "vitest";
import { type Cloud, startCloud } from "../cloud/index.ts";
import { customer, item, offer } from "../src/core/documents/fixtures.ts";
import { type Kx, openPage, PASSWORD, topDialog } from "./page.ts";
import {
  become,
  browser,
  button,
  closed,
  data,
  dialog,
  field,
  fill,
  go,
  leaveTraces,
  page,
  press,
  texts,
  toasts,
  useFirm,
} from "./screen.ts";

declare const KX: Kx;

/**
 * One service runs for all tests of this file. Its accounts, backups and list of heard requests
 * carry over from test to test, so tests compare counts before and after instead of expecting
 * fixed totals.
 */
let cloud: Cloud;
beforeAll(async () => {
  cloud = await startCloud({ listens: true });
});
// Puts back every fault that a test can switch on, even when that test fails halfway; otherwise
// the next one would meet a full or silent service.
afterEach(() => Object.assign(cloud.trouble, { loses: "", delay: 0, isFull: false }));
afterAll(() => cloud.close());

useFirm();

const SECRET = "ganz-geheim-7";
/**
 * Counts up for each account, giving firma1, firma2 and so on. The service keeps its accounts
 * between tests, and a second sign-up with the same address is refused.
 */
let accounts = 0;

/** Makes an account for the open firm, past the screen. */
async function connect(): Promise<string> {
  const email = `firma${++accounts}@example.org`;
  // The callback runs in the browser and can't see variables of the test, so address, e-mail and
  // password are handed over as an argument. As a const tuple they keep their types and order.
  await page.evaluate(
    ([address, email, secret]) => KX.cloud.connect(address, email, secret, true),
    [cloud.address, email, SECRET] as const,
  );
  return email;
}

describe("the account", () => {
  const label = (name: string) => page.getByLabel(name, { exact: false }).first();
  const fault = () => page.locator(".settings .err-box");

  async function enter(email: string, password: string, address = cloud.address) {
    await label("E-Mail").fill(email);
    await label("Cloud-Passwort").fill(password);
    const server = page.locator("details.server");
    // An open details element has the attribute with an empty string, a closed one gives null. The
    // comparison with null matters, as the empty string would count as false and the click would
    // then close the field again.
    if (!(await server.getAttribute("open").then((open) => open !== null))) {
      await server.locator("summary").click();
    }
    await server.locator("input").fill(address);
  }

  test("what is missing is told before anybody is asked", async () => {
    await go("/einstellungen/cloud");
    const asked = cloud.heard.length;
    // Each case has a single fault: an address that is not accepted, an e-mail without a dot in
    // its domain, and a password of 9 characters where 10 are needed. The rest of each row is
    // valid, so the message must come from that one fault.
    const cases: [email: string, password: string, address: string, fault: string][] = [
      ["a@b.org", SECRET, "http://cloud.example.org", "Bitte die Server-Adresse angeben"],
      ["a@b", SECRET, cloud.address, "Bitte eine gültige E-Mail-Adresse angeben."],
      ["a@b.org", "123456789", cloud.address, "mindestens 10 Zeichen"],
    ];
    for (const [email, password, address, text] of cases) {
      await enter(email, password, address);
      await button("Anmelden").click();
      await fault().getByText(text).waitFor();
    }
    // The service heard nothing in the meantime, so the messages came from the page's own checks.
    expect(cloud.heard.length).toBe(asked);
  });

  test("a firm makes one, signs out and in again", async () => {
    await go("/einstellungen/cloud");
    // The account is made with capitals in the address and used in small letters from then on.
    // That the second sign-up is refused and the later sign-in works shows that case makes no
    // difference.
    await enter("Buero@Wehnhardt.example", SECRET);
    await button("Konto erstellen").click();
    await page.locator(".badge", { hasText: "Verbunden" }).waitFor();
    await expect.poll(toasts).toContain("Mit Pelmor Cloud verbunden.");
    // Waits for the backup that follows the sign-up by itself. It is the one version listed next,
    // and the one made by hand raises the list to 2.
    await expect.poll(() => texts(".told dd")).not.toContain("noch keine");
    await button("Versionen").click();
    const versions = () => texts(".versions tbody td:nth-child(2)");
    await expect.poll(versions).toEqual(["Wehnhardt Ausbau"]);
    await button("Jetzt sichern").click();
    await expect.poll(versions).toHaveLength(2);

    await page.locator(".settings-tab").getByRole("button", { name: "Abmelden" }).click();
    await enter("buero@wehnhardt.example", SECRET);
    await button("Konto erstellen").click();
    await fault().getByText("Für diese E-Mail gibt es bereits ein Konto.").waitFor();
    await enter("buero@wehnhardt.example", "ganz-falsch-7");
    await button("Anmelden").click();
    await fault().getByText("E-Mail oder Passwort falsch.").waitFor();
    await enter("buero@wehnhardt.example", SECRET);
    // The form must also be sent by the Enter key from the field filled last, without a click on
    // the button.
    await page.keyboard.press("Enter");
    await page.locator(".badge", { hasText: "Verbunden" }).waitFor();
  });

  test("a backup that fails is told and tried no sooner than a good one", async () => {
    await connect();
    const backups = () => cloud.heard.filter((request) => request.startsWith("PUT /v1/backups"));
    // The first backup has to be through before the service is made full. If it were still on its
    // way, it could fail in place of the one started by hand, or be counted late.
    await expect.poll(() => backups().length).toBeGreaterThan(0);
    cloud.trouble.isFull = true;
    await go("/einstellungen/cloud");
    await button("Jetzt sichern").click();
    await page.locator(".failed", { hasText: "Der Speicher in Pelmor Cloud ist voll." }).waitFor();
    const tried = backups().length;
    // Saves, waits until the data is written and then runs the step that follows a save. Although
    // the last backup failed, no new request goes out: a failure starts the same waiting time as a
    // success.
    await page.evaluate(async () => {
      KX.session.save();
      await KX.session.flush();
      await KX.cloud.afterSave();
    });
    expect(backups().length).toBe(tried);
  });

  test("another one has a log of its own for the computers of the firm", async () => {
    // Gives the position of the latest matching request in the order heard, or -1 if there is
    // none. Comparing two positions tells which came later.
    const last = (request: RegExp) => cloud.heard.findLastIndex((heard) => request.test(heard));
    const share = async () => {
      await connect();
      await go("/einstellungen/cloud");
      const toggle = page.getByRole("switch", { name: "Computer abgleichen" });
      // The first account has turned the comparison of computers on, yet the second starts with it
      // off. The setting therefore belongs to the account and is not carried along by the page.
      await expect.poll(() => toggle.isChecked()).toBe(false);
      await toggle.click();
      await expect.poll(() => texts(".told dt")).toContain("Zuletzt abgeglichen");
      await expect.poll(() => texts(".told dd")).not.toContain("noch nicht");
      // What a new computer begins with tells it to take part.
      await expect
        .poll(() => last(/^PUT \/v1\/backups/))
        .toBeGreaterThan(last(/^PUT \/v1\/sync\/.*snapshot/));
      expect(await texts(".failed")).toEqual([]);
    };
    // This is the service's own collection and not a copy, so its size grows while the accounts
    // are made. Two accounts must add two channels; a shared log would add one.
    const { channels } = cloud.state;
    const before = channels.size;
    await share();
    await share();
    expect(channels.size).toBe(before + 2);
  });

  test("one without room for the other computers says so when they are to agree", async () => {
    await connect();
    await go("/einstellungen/cloud");
    // The service is filled after the account exists, so it is turning the switch on that fails.
    // The exact list also requires that the fault is told once.
    cloud.trouble.isFull = true;
    await page.getByRole("switch", { name: "Computer abgleichen" }).click();
    await expect.poll(toasts).toEqual(["Der Speicher in Pelmor Cloud ist voll."]);
  });

  test("one that the service has forgotten asks to sign in, wherever the user is", async () => {
    await connect();
    cloud.forget("sessions");
    // This backup is bound to fail, since the service no longer knows the session. Its rejection
    // is swallowed because it would otherwise end the test before the toast can be checked.
    await page.evaluate(() => KX.cloud.backupNow(true).catch(() => undefined));
    await page.locator(".toast", { hasText: "nicht mehr bei Pelmor Cloud angemeldet" }).waitFor();
    await button("Anmelden").click();
    await page.getByLabel("Cloud-Passwort").waitFor();
  });
});

test("a new computer gets the firm back with the account's password", async () => {
  await fill({ customers: [customer({ lastName: "Quellmalz" })] });
  const email = await connect();
  // The customer is filled in before this backup is made, so that the newest version holds the
  // name looked for at the end.
  await page.evaluate(() => KX.cloud.backupNow(true));

  // A second page that knows nothing of the firm stands for the new computer. Everything it shows
  // later must have come through the service.
  const other = await openPage(browser);
  const there = () => topDialog(other);
  const begin = async () => {
    await other.getByRole("button", { name: "Sicherung wiederherstellen" }).click();
    await there().getByRole("button", { name: "Aus Pelmor Cloud" }).click();
  };
  const enter = async (password: string) => {
    await there().getByLabel("Server-Adresse").fill(cloud.address);
    await there().getByLabel("E-Mail").fill(email);
    await there().getByLabel("Cloud-Passwort").fill(password);
    await there().getByRole("button", { name: "Anmelden" }).click();
  };
  await begin();
  await enter("ganz-falsch-7");
  await there().getByText("E-Mail oder Passwort falsch.").waitFor();
  await enter(SECRET);
  await there().getByRole("radio", { checked: true }).waitFor();
  // Alters the backups where the service stores them, replacing the first match in each text. The
  // version can be read there without the password, so a backup of a later format can be imitated
  // and undone again.
  const rewrite = (from: string, to: string) => {
    for (const backup of cloud.state.backups.values()) {
      backup.text = Buffer.from(backup.text.toString().replace(from, to));
    }
  };
  // A version of 9 is beyond what the page knows, so restoring must stop with a message. That ends
  // the dialog, which is why the steps start over, sign-in included, once the number is back to 1.
  rewrite('"v":1,', '"v":9,');
  await there().getByRole("button", { name: "Wiederherstellen" }).click();
  await other.getByText("mit einer neueren Version von Pelmor gespeichert").waitFor();

  rewrite('"v":9,', '"v":1,');
  await begin();
  await enter(SECRET);
  await there().getByRole("radio", { checked: true }).waitFor();
  await there().getByRole("button", { name: "Wiederherstellen" }).click();
  await there().getByText("Sicherung wiederherstellen?").waitFor();
  await there().getByRole("button", { name: "Wiederherstellen" }).click();
  // The restored firm is opened with its own password. The cloud password served just to fetch the
  // backup.
  await other.locator("#pw").fill(PASSWORD);
  await other.getByRole("button", { name: "Anmelden" }).click();
  await other.locator("#view").waitFor();
  const names = () => other.evaluate(() => KX.S.data?.customers.map(({ lastName }) => lastName));
  expect(await names()).toEqual(["Quellmalz"]);
  // It is signed in to the same account.
  expect(await other.evaluate(() => KX.cloud.connected())).toBe(true);
});

describe("an offer that is accepted online", () => {
  const email = "eva.baum-quellmalz@architektur-und-innenausbau.example";
  const eva = customer({ firstName: "Eva", lastName: "Baum", email });
  // One item of 42 at 68 makes 2856 net; with 19 % tax, 542.64, the customer sees 3398.64 gross.
  // The fields given come last and override the draft.
  const made = (fields = {}) =>
    offer({
      customerId: eva.id,
      cust: eva,
      status: "entwurf",
      items: [item({ name: "Trockenbauwand stellen", qty: 42, price: 68 })],
      ...fields,
    });
  let doc = made();

  // Each test gets a new offer and a new account, so no link or answer of an earlier one is found.
  // The variable is filled on declaration too, which spares the tests a check for undefined.
  beforeEach(async () => {
    doc = made();
    await connect();
    await fill({ customers: [eva], docs: [doc] }, `/dokument/${doc.id}`);
  });

  const stored = async () => (await data()).docs[0];

  /** Makes the link in its dialog and opens it as the customer does. */
  async function share(): Promise<Page> {
    await button("Weitere Aktionen").click();
    await page.getByRole("menuitem", { name: "Online zur Annahme senden" }).click();
    await press("Link erstellen");
    return openLink();
  }

  async function openLink(): Promise<Page> {
    const link = await field("Link für den Kunden").inputValue();
    // The link opens in a context of its own, without the cookies and storage of the firm's page.
    // The customer's view has to manage with the link alone.
    const view = await (await browser.newContext({ locale: "de-DE" })).newPage();
    await view.goto(link);
    return view;
  }

  async function sign(view: Page): Promise<void> {
    await view.getByLabel("Ihr Name").fill("Eva Baum");
    // The mouse works in coordinates of the window, so the pad must be in view before its box is
    // measured. A box taken earlier would point to the wrong place after scrolling.
    await view.locator("svg").scrollIntoViewIfNeeded();
    const box = await view.locator("svg").boundingBox();
    if (!box) throw new Error("There is no pad.");
    await view.mouse.move(box.x + 40, box.y + 40);
    await view.mouse.down();
    // Eight steps give moves between start and end, so that the stroke consists of several points
    // as one drawn by hand does.
    await view.mouse.move(box.x + 240, box.y + 90, { steps: 8 });
    await view.mouse.up();
    await view.getByRole("button", { name: "Angebot annehmen" }).click();
    await view.getByText("Vielen Dank!").waitFor();
  }

  test("comes back signed, and a change afterwards is not signed for", async () => {
    const view = await share();
    await view.getByText("Trockenbauwand stellen").waitFor();
    await expect.poll(() => view.locator(".gross.amount").textContent()).toMatch(/3\.398,64/);
    // Sending the link alone has moved the offer from draft to open. The customer has not answered
    // yet.
    expect((await stored())?.status).toBe("offen");
    // However long the customer's address is, nothing lies on the button.
    await press("Kopieren");
    await sign(view);
    // The answer waits at the service until the page asks for it; this button does so without
    // waiting for the next regular check.
    await press("Status prüfen");
    await expect
      .poll(toasts)
      .toContain(`Eva Baum hat das Angebot ${doc.number} online angenommen.`);
    await page.keyboard.press("Escape");
    await closed();
    await page.locator(".note.ok.answered .signed polyline").waitFor();
    expect((await stored())?.status).toBe("angenommen");

    // Stores the accepted offer again with another end of validity. The status and the signature
    // are kept, but the content is no longer what was signed, and the page has to say so.
    await fill({ docs: [{ ...((await stored()) ?? doc), validUntil: "2027-12-31" }] });
    await go(`/dokument/${doc.id}`);
    await page.getByText("Die Unterschrift gilt nicht für die aktuelle Fassung.").waitFor();
  });

  test("comes back with a question", async () => {
    const view = await share();
    await view.getByLabel("Nachricht oder Frage").fill("Geht es auch ohne Container?");
    await view.getByRole("button", { name: "Ablehnen" }).click();
    await view.getByText("Sie haben das Angebot abgelehnt.").waitFor();
    // Whoever takes back his link learns of the answer first.
    await press("Link zurückziehen");
    // The first button asks, this one confirms. Withdrawing finds the answer at the service, and
    // instead of discarding it the page stores the refusal and its question with the offer.
    await press("Zurückziehen");
    await expect.poll(toasts).toContain("Das Angebot ist bereits beantwortet.");
    expect(await stored()).toMatchObject({
      status: "abgelehnt",
      online: { answer: { kind: "decline", note: "Geht es auch ohne Container?" } },
    });
  });

  test("has one link: a new one ends the old, and none is shown when that fails", async () => {
    const first = await share();
    await first.getByText("Trockenbauwand stellen").waitFor();
    const old = (await stored())?.online?.id;
    // Lets the link run out by setting its end to the present moment in the firm's own data. The
    // dialog then offers a new one.
    await page.evaluate(() => {
      const online = KX.S.data?.docs[0]?.online;
      if (online) online.expiresAt = Date.now();
    });
    await press("Status prüfen");
    await dialog().getByText("Bitte erstellen Sie einen neuen.").waitFor();
    await press("Neuen Link erstellen");
    await expect.poll(async () => (await stored())?.online?.id).not.toBe(old);
    await first.reload();
    await first.getByText("Dieses Angebot ist nicht mehr verfügbar.").waitFor();
    // The service takes nothing more now, so making another link fails. The offer must then hold
    // no link at all, or the dialog would go on showing one that leads nowhere.
    cloud.trouble.isFull = true;
    await press("Neuen Link erstellen");
    await expect.poll(toasts).toContain("Der Speicher in Pelmor Cloud ist voll.");
    await expect
      .poll(() => dialog().getByRole("button", { name: "Link erstellen" }).count())
      .toBe(1);
    expect((await stored())?.online).toBeNull();
  });

  test("keeps its link whoever only reads it", async () => {
    await share();
    const id = (await stored())?.online?.id ?? "";
    await page.keyboard.press("Escape");
    await closed();
    await become("buchhaltung");
    await page.getByText("Online zur Annahme gesendet").waitFor();
    expect(await button("Link anzeigen").count()).toBe(0);
    // The missing button is not enough: the call itself has to refuse this role as well.
    // Afterwards the share is still found at the service, so nothing was ended before the refusal.
    const ending = page.evaluate((id) => KX.share.withdraw({ id }), doc.id);
    await expect(ending).rejects.toThrow();
    const link = cloud.state.shares.get(id);
    if (!link) throw new Error("The link is gone.");

    // Nor is the answer told to somebody who may not see offers.
    link.answer = { kind: "decline", at: Date.now(), data: { iv: "AAAA", ct: "AAAA" } };
    const news = `Eva Baum hat das Angebot ${doc.number} abgelehnt.`;
    await become("bauleiter");
    // This role's check for answers must stay silent and must not use the answer up, for the next
    // check by a user with more rights still has to report it.
    await page.evaluate(() => KX.share.sync());
    expect(await toasts()).not.toContain(news);
    await become("user");
    await page.evaluate(() => KX.share.sync());
    await expect.poll(toasts).toContain(news);
  });

  test("is deleted offline too: its link ends as soon as the service is there again", async () => {
    await share();
    const id = (await stored())?.online?.id ?? "";
    // Requests get lost before the service acts on them. Giving up therefore clears the link in
    // the offer at once, while the share stays at the service until a later sync ends it.
    cloud.trouble.loses = "requests";
    await page.evaluate((id) => KX.share.giveUp({ id }), doc.id);
    expect((await stored())?.online).toBeNull();
    expect(cloud.state.shares.has(id)).toBe(true);
    cloud.trouble.loses = "";
    await page.evaluate(() => KX.share.sync());
    expect(cloud.state.shares.has(id)).toBe(false);
    // With no link open there is nothing to ask for.
    const asked = () => cloud.heard.filter((request) => request.includes(" /v1/shares")).length;
    // The count is taken after the share is gone. A further sync then has to add no request about
    // shares.
    const before = asked();
    await page.evaluate(() => KX.share.sync());
    expect(asked()).toBe(before);
  });

  test("an answer that nobody can read changes no status", async () => {
    const view = await share();
    await view.getByText("Trockenbauwand stellen").waitFor();
    const share_ = cloud.state.shares.get((await stored())?.online?.id ?? "");
    // An acceptance whose data can't be read must not count as one. The offer stays open and the
    // page reports the unreadable answer, although the service calls it accepted.
    if (share_)
      share_.answer = { kind: "accept", at: Date.now(), data: { iv: "AAAA", ct: "AAAA" } };
    await press("Status prüfen");
    await expect.poll(async () => (await toasts()).join()).toContain("ist nicht lesbar");
    expect((await stored())?.status).toBe("offen");
  });
});

test("nothing that the firm has written leaves the computer readable", async () => {
  // Made-up words that won't turn up by chance. The first three go into name, notes and street of
  // the customer, the other 17 into items, so that different kinds of fields are covered.
  const words = Array.from({ length: 20 }, (_, i) => `Xylophon${i}Quarz`);
  await connect();
  const buyer = customer({ lastName: words[0], notes: words[1], street: words[2] });
  const items = words.slice(3).map((name) => item({ name }));
  const doc = offer({ customerId: buyer.id, cust: buyer, items });
  await fill({ customers: [buyer], docs: [doc] });
  // Backup and offer link are the two ways out tried here. Both have to finish before the requests
  // are searched.
  await page.evaluate(async (id) => {
    await KX.cloud.backupNow(true);
    await KX.share.send({ id });
  }, doc.id);
  const sent = cloud.heard.join("\n");
  // Proves that the offer really was sent. Without this, an empty list of found words could simply
  // mean that nothing left the page.
  expect(sent).toContain("POST /v1/shares");
  // Words could hide in encoded text, so runs of at least 16 characters are decoded and searched
  // too. Reading the bytes as latin1 gives one character per byte, which keeps plain words
  // findable whatever surrounds them.
  const base64 = [...sent.matchAll(/[\w+/]{16,}/g)].map(([text]) => Buffer.from(text, "base64"));
  const all = sent + Buffer.concat(base64).toString("latin1");
  // Comparing the list of words found, not a yes or no, makes a failure name what got out.
  expect(words.filter((word) => all.includes(word))).toEqual([]);
});

test("the settings say how the computers agree, and what is to be decided", async () => {
  leaveTraces();
  await connect();
  await page.evaluate(() => {
    const conflicts = Array.from({ length: 25 }, (_, i) => {
      return { id: `c${i}`, kept: "local" as const, at: Date.now() - i };
    });
    let on = false;
    KX.cloud.join({
      sync: {
        enable: async () => {
          on = true;
        },
        disable: () => {
          on = false;
        },
        status: () => ({ on, at: Date.now(), err: "", pending: 14 }),
        conflicts: () => conflicts,
        label: ({ id }) => `Kunde: ${id}`,
        outcome: () => "Behalten",
        resolve: (id) => {
          // Empties the array and refills it in place. It is a constant that conflicts() hands
          // out, so the entries have to change within it.
          conflicts.splice(0, conflicts.length, ...conflicts.filter((other) => other.id !== id));
          KX.session.save();
        },
      },
    });
  });
  await go("/einstellungen/cloud");
  const toggle = page.getByRole("switch", { name: "Computer abgleichen" });
  // A backup is made before counting, so that one already due is not mistaken for the one that
  // turning the switch on must bring about.
  await page.evaluate(() => KX.cloud.backupNow(true));
  const backups = () => cloud.heard.filter((request) => request.startsWith("PUT /v1/backups"));
  const before = backups().length;
  await toggle.click();
  await page.getByText("25 Konflikte: auf zwei Computern gleichzeitig geändert").waitFor();
  // Else a computer that is set up now would begin without it.
  await expect.poll(() => backups().length).toBeGreaterThan(before);
  // All 25 are counted in the heading, but the list stops at 20. Settling the first one lowers the
  // count to 24.
  expect(await page.locator(".conflicts li").count()).toBe(20);
  await page.locator(".conflicts li").first().getByRole("button", { name: "Passt so" }).click();
  await page.getByText("24 Konflikte").waitFor();
  await page.getByText("werden im Browser nicht abgeglichen").waitFor();
  // A refused question leaves it on.
  await toggle.click();
  await press("Abbrechen");
  await closed();
  await expect.poll(() => toggle.isChecked()).toBe(true);
  // Turning off asks first. Cancelled above, the switch stayed on; confirmed here, the page says
  // that the computers are no longer compared.
  await toggle.click();
  await press("Ausschalten");
  await page.getByText("kein Abgleich zwischen Computern").waitFor();
});
