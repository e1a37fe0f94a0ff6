// The phones of the staff: what they send arrives once, and what they show follows the firm.

import { afterAll, afterEach, beforeAll, beforeEach, expect, test } from "vitest";
import { type Cloud, startCloud } from "../cloud/index.ts";
import { openPhone, type Phone } from "../cloud/phone.ts";
import { addDays, todayISO } from "../src/core/base/dates.ts";
import { employee, site } from "../src/core/documents/fixtures.ts";
import { cellOf } from "../src/core/sites/cells.ts";
import { at, byMonth, stamped } from "../src/core/staff/attendance/fixtures.ts";
import { ADDRESS, type Kx, loaded, signIn } from "./page.ts";
import {
  become,
  button,
  data,
  dialog,
  fill,
  go,
  leaveTraces,
  page,
  press,
  toasts,
  useFirm,
} from "./screen.ts";

declare const KX: Kx & { mobile: typeof import("../src/app/cloud/phones/index.ts") };

let cloud: Cloud;
beforeAll(async () => {
  cloud = await startCloud({ listens: true });
});
afterEach(() => Object.assign(cloud.trouble, { loses: "", delay: 0 }));
afterAll(() => cloud.close());

useFirm();

const ana = employee({ id: "ana", firstName: "Ana", lastName: "Berisha" });
const ben = employee({ id: "ben", firstName: "Ben", lastName: "Zenz" });
const roof = site({ id: "roof", name: "Dach", status: "aktiv" });

let accounts = 0;

beforeEach(async () => {
  await page.evaluate(
    ([address, email]) => KX.cloud.connect(address, email, "ganz-geheim-7", true),
    [cloud.address, `handy${++accounts}@example.org`] as const,
  );
  await fill({ employees: [ana, ben], sites: [roof] });
});

/** Gives somebody a phone, past the screen. */
async function phoneOf(id: string): Promise<Phone> {
  return openPhone(await page.evaluate((id) => KX.mobile.invite({ id }), id));
}

/** The program fetches by itself too: what counts is where that leads. */
const sync = () => page.evaluate(() => KX.mobile.syncAnew());
/**
 * Looks at the whole service, over the accounts of all tests in this file. A letter left behind
 * would therefore be counted by the next test.
 */
const inbox = () => [...cloud.state.inbox.values()];
const count = (request: string) => cloud.heard.filter((heard) => heard.startsWith(request)).length;

/** What is sent meanwhile arrives in one go. */
async function away(send: () => Promise<unknown>): Promise<void> {
  // Only requests of the page are aborted; phones send from the test's process and get through.
  // The block is lifted at the end, and the callers then start a run themselves.
  await page.route("**/v1/mobile/inbox", (route) => route.abort());
  await sync();
  await send();
  await page.unroute("**/v1/mobile/inbox");
}

/** Lets the firm keep consents in a way that shows how often one was taken. */
function countConsents(): Promise<void> {
  leaveTraces();
  return page.evaluate(() =>
    KX.mobile.handle({
      // Adds the id and a blank each time, so a message taken once reads `m1 ` and one taken twice
      // `m1 m1 `. The `ref` comes back to the phone in `done`, the `text` is shown to the office,
      // and `href` is where its notice leads.
      consent({ employee, message }) {
        employee.notes += `${message.id} `;
        return { text: "Gelesen", ref: "7", href: "#/mitarbeiter" };
      },
    }),
  );
}

const notesOf = async (i: number) => (await data()).employees[i]?.notes;

test("a message is taken once, also when the program ends before the service has heard of it", async () => {
  const phone = await phoneOf("ana");
  await countConsents();
  // Blocks the acknowledgement alone: the message is fetched and taken, yet stays at the service,
  // as if the program had ended in between.
  await page.route("**/v1/mobile/inbox/ack", (route) => route.abort());
  await phone.send("consent", {}, { id: "m1" });
  await sync();
  expect(await notesOf(0)).toBe("m1 ");
  expect(inbox()).toHaveLength(1);

  await page.unroute("**/v1/mobile/inbox/ack");
  await page.reload();
  await loaded(page);
  await signIn(page);
  // The handler lives in the page's memory and went with the reload, so it is registered anew
  // before the next run. Were the message taken a second time, the notes would read `m1 m1 `.
  await countConsents();
  await sync();
  expect(inbox()).toEqual([]);
  expect(await notesOf(0)).toBe("m1 ");
  // The phone learns that it has arrived.
  await expect.poll(async () => (await phone.profile()).done).toEqual({ m1: "7" });
});

test("what can't be stored is not deleted at the service", async () => {
  const phone = await phoneOf("ana");
  await countConsents();
  // Every message from the page to a worker now throws, which makes saving fail. The original is
  // kept in a closure, and `repair` is put on `globalThis` because a later `evaluate` can't see
  // the variables of this one.
  await page.evaluate(() => {
    const { postMessage } = Worker.prototype;
    Worker.prototype.postMessage = () => {
      throw new Error("Kein Speicherplatz mehr");
    };
    const repair = () => Object.assign(Worker.prototype, { postMessage });
    Object.assign(globalThis, { repair });
  });
  await phone.send("consent", {}, { id: "m1" });
  await sync();
  // Taken already, and still not on the disk.
  await sync();
  // The service may drop a message only when the firm's data with its effect is stored; until then
  // it holds the one lasting copy.
  expect(inbox()).toHaveLength(1);
  await page.evaluate(() => (globalThis as unknown as { repair(): void }).repair());
  await sync();
  expect(inbox()).toEqual([]);
  expect(await notesOf(0)).toBe("m1 ");
});

test("who asks for what is new is told when its pictures can't be stored", async () => {
  const phone = await phoneOf("ana");
  leaveTraces();
  await page.evaluate(() => {
    KX.mobile.handle({
      weather() {
        throw Object.assign(new Error(), { code: "file:full" });
      },
    });
  });
  await phone.send("weather");
  await go("/mitarbeiter/ana?tab=handy");
  await button("Jetzt abholen").click();
  await expect.poll(toasts).toContainEqual(expect.stringContaining("Kein Speicherplatz mehr"));
  expect(await toasts()).not.toContain("Nichts Neues vom Handy.");
  expect(inbox()).toHaveLength(1);
  // The refused letter would otherwise stay in the service that the following tests count in.
  cloud.forget("inbox");
});

test("the stamps of eight phones over a week become hours without a hand", async () => {
  const crew = Array.from({ length: 8 }, (_, i) => employee({ id: `e${i}`, firstName: `E${i}` }));
  await fill({ employees: crew });
  // From five days ago to yesterday: `i - 5` runs from -5 to -1, so no day is still going on.
  const days = Array.from({ length: 5 }, (_, i) => addDays(todayISO(), i - 5));
  for (const { id } of crew) {
    const phone = await phoneOf(id);
    for (const day of days) {
      await phone.send(
        "stamp",
        { st: "start", zone: "firm", mode: "firm" },
        { at: at(day, "07:00") },
      );
      await phone.send("stamp", { st: "site", site: "roof" }, { at: at(day, "07:30") });
      await phone.send("stamp", { st: "pause" }, { at: at(day, "12:00") });
      await phone.send("stamp", { st: "resume" }, { at: at(day, "12:45") });
      await phone.send("stamp", { st: "end", zone: "roof" }, { at: at(day, "16:15") });
    }
  }
  // More than one run takes.
  while (inbox().length > 0) await sync();
  const { time } = await data();
  // The five stamps of a day become one entry: from the start at 07:00, which was at the firm, to
  // 16:15, all of it on the site reached at 07:30, with the break from 12:00 to 12:45 as 45
  // minutes.
  const booked = { site: "roof", from: "07:00", to: "16:15", pause: 45, src: "stempel" };
  for (const { id } of crew) {
    for (const day of days) expect(cellOf(time, id, day)).toMatchObject([booked]);
  }
});

test("a forged or foreign message changes nothing", async () => {
  const [phone, other] = [await phoneOf("ana"), await phoneOf("ben")];
  await countConsents();
  await page.evaluate(() => {
    // Refusals have to come before a handler is called: a task from a phone that is not a lead's
    // and a vehicle that doesn't exist must not reach these.
    const never = () => {
      throw new Error("This must not be taken.");
    };
    KX.mobile.handle({ task: never, take: never });
  });
  const before = JSON.stringify(
    await data().then(({ employees, sites }) => [employees.map(({ notes }) => notes), sites]),
  );
  await away(async () => {
    await phone.send("consent", {}, { id: "stolen" });
    // This is the service's own object and no copy, so setting `member` below changes the letter
    // where it lies.
    const [letter] = inbox();
    if (!letter) throw new Error("Nothing was sent.");
    // In another one's name, by nobody of the firm, changed on its way.
    letter.member = other.member;
    cloud.state.inbox.set("stranger", { ...letter, id: "stranger", member: "nobody" });
    // Swaps the first sign for a different one in any case: A becomes B, anything else becomes A.
    const ct = letter.data.ct.replace(/^./, (sign) => (sign === "A" ? "B" : "A"));
    cloud.state.inbox.set("bent", {
      ...letter,
      id: "bent",
      member: phone.member,
      data: { ...letter.data, ct },
    });
    await phone.send("task", { site: "roof", title: "Kaffee" });
    // `__proto__` here and `toString` as a kind below are names that plain objects inherit, so a
    // lookup that doesn't ask for own keys would find something.
    await phone.send("take", { vehicleId: "__proto__" });
    await phone.post({ id: "new", kind: "toString", d: {} });
    await phone.post("nonsense");
  });
  await sync();
  expect(inbox()).toEqual([]);
  const { employees, sites, mobile } = await data();
  expect(JSON.stringify([employees.map(({ notes }) => notes), sites])).toBe(before);
  // Seven messages came, four are logged. The one in another's name is listed under that member,
  // `ben`; the one from `nobody` has no employee to be listed under.
  expect(mobile?.log.map(({ empId, text }) => [empId, text])).toEqual([
    ["ben", "Meldung vom Handy nicht lesbar"],
    ["ana", "Meldung vom Handy nicht lesbar"],
    ["ana", "Nur für Bauleiter in Pelmor Team."],
    ["ana", "Fahrzeug nicht gefunden"],
  ]);
});

test("what a phone of nobody has sent is left to another firm in the account, if there is one", async () => {
  const phone = await phoneOf("ana");
  // The firm goes on with a backup from before it had this phone.
  await fill({ employees: [ana, ben] });
  await phoneOf("ben");
  // The account now holds a backup of this firm alone, so no other firm could claim the letter and
  // it is dropped.
  await page.evaluate(() => KX.cloud.backupNow(true));
  await phone.send("stamp", { st: "start" });
  await sync();
  expect(inbox()).toEqual([]);

  const [backup] = [...cloud.state.backups.values()].slice(-1);
  if (!backup) throw new Error("There is no backup.");
  // A backup under a second firm name is what makes the account look shared; from now on an
  // unknown phone's letter has to stay.
  cloud.state.backups.set("theirs", { ...backup, firm: "Nachbar GmbH" });
  await phone.send("stamp", { st: "start" });
  await sync();
  const [letter] = inbox();
  if (!letter) throw new Error("The other firm has lost it.");
  // Nobody comes for it.
  letter.at -= 4 * 86_400_000;
  await sync();
  expect(inbox()).toEqual([]);
});

test("the office is told what arrived, and led to it", async () => {
  const phone = await phoneOf("ana");
  await countConsents();
  const told = () => page.evaluate(() => KX.mobile.fetchNow()).then(toasts);
  await phone.send("consent");
  await expect.poll(told).toContain("Ana Berisha (Handy): Gelesen");
  await button("Öffnen").click();
  await expect.poll(() => new URL(page.url()).hash).toBe("#/mitarbeiter");
  // Two of the three are counted as taken. The task is refused, as this phone is not a lead's, and
  // gets a notice with its reason.
  await away(() => {
    return Promise.all([phone.send("consent"), phone.send("consent"), phone.send("task")]);
  });
  await expect.poll(told).toContain("2 Meldungen vom Handy übernommen.");
  expect(await toasts()).toContain(
    "Ana Berisha (Handy): Nur für Bauleiter in Pelmor Team. – Nicht übernommen.",
  );
});

test("a phone is told what changed, and nothing when nothing did", async () => {
  const phone = await phoneOf("ana");
  await sync();
  const published = () => count("PUT /v1/mobile/members");
  const before = published();
  for (let i = 0; i < 10; i++) await sync();
  expect(published()).toBe(before);

  // Nobody waits for the next run: a change of the office brings one soon.
  const pushes = () => cloud.state.members.get(phone.member)?.pushes;
  expect(pushes()).toBe(0);
  // Ten kicks in a row must end in one push to the phone and one request to publish.
  await page.evaluate((today) => {
    if (KX.S.data) KX.S.data.plan = { [today]: { ana: { k: "site", site: "roof" } } };
    for (let i = 0; i < 10; i++) KX.mobile.kick();
  }, todayISO());
  await expect.poll(async () => (await phone.profile()).sites).toMatchObject([{ name: "Dach" }]);
  await expect.poll(pushes).toBe(1);
  expect(published()).toBe(before + 1);
});

test("a window that has given the firm away tells phones nothing any more", async () => {
  const phone = await phoneOf("ana");
  // A page in the same context shares the stored firm; signing in there takes it away from the
  // first window.
  const newer = await page.context().newPage();
  await newer.goto(ADDRESS);
  await loaded(newer);
  await signIn(newer);
  await page.getByText("In einem anderen Fenster geöffnet").waitFor();
  await page.evaluate(() => {
    if (KX.S.data) KX.S.data.settings.company.name = "Veraltet";
  });
  await sync();
  expect((await phone.profile()).firm.name).toBe("Wehnhardt Ausbau");
});

test("a locked phone has its last messages taken, and an employee with one is deleted only after that", async () => {
  const phone = await phoneOf("ana");
  await countConsents();
  // The firm has moved to this computer, and nobody has asked it to fetch yet.
  await page.evaluate(() => Object.assign(KX.mobile.M(), { host: "replaced" }));
  await phone.send("consent", {}, { id: "last" });
  await go("/mitarbeiter?tab=liste");
  const remove = async () => {
    await page.locator("tbody tr", { hasText: "Ana Berisha" }).locator("button").last().click();
    await page.getByRole("menuitem", { name: "Löschen" }).click();
    await press("Löschen");
  };
  // The lock fails at the service, yet the fetching before it succeeds: the last message is taken,
  // and the employee stays until a second try gets through.
  await page.route("**/v1/mobile/members/*", (route) => route.abort());
  await remove();
  await expect
    .poll(toasts)
    .toContainEqual(expect.stringMatching(/^Handy-Zugang: .*nicht erreichbar/));
  expect(await notesOf(0)).toBe("last ");
  expect((await data()).employees).toHaveLength(2);

  await page.unroute("**/v1/mobile/members/*");
  await remove();
  await expect.poll(async () => (await data()).employees.length).toBe(1);
  await expect(phone.send("consent")).rejects.toThrow("404");
});

test("a phone is locked when all that it has sent is taken, however much that is", async () => {
  const phone = await phoneOf("ana");
  await countConsents();
  await away(() => Promise.all(Array.from({ length: 120 }, () => phone.send("consent"))));
  await page.evaluate(() => {
    const [ana] = KX.S.data?.employees ?? [];
    // The program fetches by itself, too.
    for (let i = 0; i < 2; i++) void KX.mobile.syncAnew();
    return ana && KX.mobile.revoke(ana);
  });
  expect((await notesOf(0))?.trim().split(" ")).toHaveLength(120);
});

test("where another computer fetches, that is told, and an administrator takes over", async () => {
  const phone = await phoneOf("ana");
  await countConsents();
  await page.evaluate(() => {
    Object.assign(KX.mobile.M(), { host: "broken", hostAt: new Date(2026, 4, 7).getTime() });
    for (const { mobile } of KX.S.data?.employees ?? []) delete mobile?.pubAt;
  });
  await phone.send("consent", {}, { id: "m1" });
  await sync();
  await go("/anwesenheit");
  await become("user");
  await page.evaluate(() => KX.mobile.fetchNow());
  await expect.poll(toasts).toContainEqual(expect.stringContaining("Ein anderer Computer holt"));
  expect(inbox()).toHaveLength(1);

  await become("admin");
  await go("/anwesenheit");
  await page.locator(".alert", { hasText: "zuletzt am 07.05.2026" }).waitFor();
  await button("Hier abholen").click();
  await dialog().getByText("zuletzt am").waitFor();
  await press("Hier abholen");
  await expect.poll(() => notesOf(0)).toBe("m1 ");

  // After a holiday nobody has fetched for days either, but this computer is about to.
  await page.evaluate(() => {
    // One millisecond after the start of 1970, so the last fetch looks long past although `host`
    // is this computer by now. Saved and flushed, or the reload would bring the old value back.
    KX.mobile.M().hostAt = 1;
    for (const { mobile } of KX.S.data?.employees ?? []) delete mobile?.pubAt;
    KX.session.save();
    return KX.session.flush();
  });
  await page.reload();
  await loaded(page);
  await signIn(page);
  await page.getByRole("heading", { name: "Anwesenheit" }).waitFor();
  // `count` doesn't wait, so the heading is awaited first; otherwise 0 would also be true of a
  // page not drawn yet.
  expect(await page.getByText("Ein anderer Computer holt").count()).toBe(0);
});

test("where people were is forgotten after 90 days, also when no phone is left", async () => {
  const here = { lat: 48.1, lon: 8.2, acc: 20 };
  const positions = async () =>
    Object.values((await data()).stamps ?? {}).flatMap((of) => of.map(({ lat }) => lat));
  // One day on either side of the limit. The older stamp itself stays and loses its position,
  // hence `null` before 48.1.
  const days = [91, 89].map((ago) => addDays(todayISO(), -ago));
  await fill({
    stamps: byMonth(...days.map((day) => stamped("ana", day, ["07:00", "start", "roof", here]))),
  });
  await sync();
  expect(await positions()).toEqual([null, 48.1]);
});
