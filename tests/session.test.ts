// Firms, users and saving in the built page, without the host: the data lie in the browser's own database.

import { readFileSync } from "node:fs";
import { expect, test } from "vitest";
import type { Meta, User } from "../src/core/data/meta.ts";
import type { Failure } from "../src/core/failures.ts";
import { ADDRESS, type Kx, loaded, setUpFirm, signIn as signInAtGate } from "./page.ts";
import { browser, page, usePage } from "./screen.ts";

/**
 * This only tells the type checker that a global exists. At run time KX belongs to the page, so
 * just the functions handed to page.evaluate can use it, and values of the test have to travel
 * there as arguments.
 */
declare const KX: Kx;

const HOUR = 3_600_000;

usePage();

/**
 * What is read after this came out of storage, because loading anew drops the page's memory. Work
 * that was not flushed before may be lost, so tests await KX.session.flush() first.
 */
async function reload() {
  await page.reload();
  await loaded(page);
}

/** Answers the recovery code. */
function setUp(): Promise<string> {
  // The blanks and the capital in the username are on purpose: the tests later find this user as
  // "joerg". The umlaut in the password matters too, since it can be written in two ways in
  // Unicode.
  return page.evaluate(() =>
    KX.session.setup({
      company: { name: "Garten Müller", owner: "Jörg Müller", land: "CH", docLang: "fr" },
      name: "Jörg Müller",
      username: "  Joerg ",
      password: "schöner Garten",
      branch: "garten",
    }),
  );
}

function signIn(password = "schöner Garten", name = "joerg"): Promise<string> {
  // Gives back the username after a success and the failure's code otherwise, so one expect can
  // check either outcome. Catching inside the page keeps the code; a rejected evaluate would reach
  // the test as an error with a text.
  return page.evaluate(
    async ([password, name]) => {
      // Login takes an id and not a name, so the name is looked up in the loaded record. An
      // unknown name ends as the id "".
      const user = KX.S.meta?.users.find(({ username }) => username === name);
      return KX.session.login(user?.id ?? "", password).then(
        ({ username }) => username,
        ({ code }: Failure) => code,
      );
    },
    [password, name] as const,
  );
}

test("a firm is set up, opens with its password, and is nowhere readable without", async () => {
  await setUp();
  await page.evaluate(async () => {
    const { data } = KX.S;
    data?.customers.push({ ...KX.db.newCustomer(), notes: "Schlüsselwort Apfelbaum" });
    // Saving is followed by an awaited flush, so the note is written before the page goes. Without
    // that the check of the stored records could pass simply because the note had not reached
    // them.
    KX.session.save();
    await KX.session.flush();
  });
  await reload();
  // One small letter instead of a capital is enough to be refused.
  expect(await signIn("schöner garten")).toBe("login:wrong");
  // The same umlaut as two signs.
  expect(await signIn("scho\u0308ner Garten")).toBe("joerg");
  const found = await page.evaluate(async () => {
    // Both records are fetched through the store and not from KX.S, so they are looked at in the
    // form in which they are kept, while the session beside them holds the opened data.
    const stored = JSON.stringify([await KX.store.get("data"), await KX.store.get("meta")]);
    const { settings, customers } = KX.S.data ?? {};
    return {
      isReadable: /Apfelbaum|Schl/.test(stored),
      notes: customers?.[0]?.notes,
      company: settings?.company,
      holder: settings?.bank.holder,
      docLang: settings?.docLang,
      firm: KX.profiles.active().name,
    };
  });
  // Some of these values were not typed anywhere: "Schweiz" follows from the land "CH", the holder
  // of the account from the owner, and the name in the list of firms from the company.
  expect(found).toMatchObject({
    isReadable: false,
    notes: "Schlüsselwort Apfelbaum",
    company: { name: "Garten Müller", land: "CH", country: "Schweiz", branch: "garten" },
    holder: "Jörg Müller",
    docLang: "fr",
    firm: "Garten Müller",
  });
  // The wizard hands docLang over inside company, but it belongs one level higher. toMatchObject
  // tolerates additional properties, so its absence needs a check of its own.
  expect(found.company).not.toHaveProperty("docLang");
});

test("a wizard that was left open does not replace the firm", async () => {
  await setUp();
  await expect(setUp()).rejects.toThrow("Diese Firma ist bereits eingerichtet.");
});

test("wrong passwords lock for longer and longer, also across a restart", async () => {
  // With the clock installed before the firm is set up, the page takes its time from the test, and
  // locks of up to 15 minutes pass without waiting.
  await page.clock.install();
  await setUp();
  // One wrong attempt, then the time left in whole seconds. Rounding swallows the milliseconds
  // that go by between the two calls.
  const tries = async () => {
    const answer = await signIn("falsch");
    return [answer, await page.evaluate(() => Math.round(KX.session.lockedFor() / 1000))];
  };
  for (let i = 0; i < 4; i++) expect(await tries()).toEqual(["login:wrong", 0]);
  // The fifth wrong password brings the first lock, and after that each further one does. The time
  // doubles from 30 to 480 seconds; 960 would be next, but 900 is the ceiling, which the repeated
  // last value proves.
  for (const seconds of [30, 60, 120, 240, 480, 900, 900]) {
    expect(await tries()).toEqual(["login:wrong", seconds]);
    // While the lock runs even the right password is refused, and this refusal must not lengthen
    // the lock: the next round expects plain doubling.
    expect(await signIn()).toBe("login:locked");
    // The page is loaded anew in the middle of the second lock. The following round still expects
    // 120 and not 30, so the count of failures has to be stored.
    if (seconds === 60) await reload();
    await page.clock.fastForward(seconds * 1000);
  }
  expect(await signIn()).toBe("joerg");
  // The successful sign-in set the count back, so there are four attempts without a lock again.
  for (let i = 0; i < 4; i++) expect(await tries()).toEqual(["login:wrong", 0]);
  // The clock was ahead and is put right.
  expect(await tries()).toEqual(["login:wrong", 30]);
  // The rounds have pushed the page's clock 2730 seconds ahead. Now it falls to a day before the
  // computer's time, so an end of the lock taken as a plain point in time would lie more than 24
  // hours off. The right password has to work at once.
  await page.clock.setSystemTime(Date.now() - 24 * HOUR);
  expect(await signIn()).toBe("joerg");
});

test("the recovery code opens the firm however it is typed, and a new one replaces it", async () => {
  const code = await setUp();
  // Six groups of four signs, from an alphabet without I, O, 0 and 1, which are easily mistaken
  // for each other on paper.
  expect(code).toMatch(/^([A-HJ-NP-Z2-9]{4}-){5}[A-HJ-NP-Z2-9]{4}$/);
  // Recovering sets a new password for the first user as well, so each "ok" changes what signIn
  // has to be given afterwards.
  const recover = (typed: string, password: string) =>
    page.evaluate(
      ([typed, password]) =>
        KX.session.recover(typed, KX.S.meta?.users[0]?.id ?? "", password).then(
          () => "ok",
          ({ code }: Failure) => code,
        ),
      [typed, password] as const,
    );
  // Small letters, and blanks in place of the hyphens, must lead to the same code.
  expect(await recover(code.toLowerCase().replaceAll("-", " "), "neu 1")).toBe("ok");
  expect(await signIn()).toBe("login:wrong");
  expect(await signIn("neu 1")).toBe("joerg");
  // The sign-in just before gives the session that a new code needs. From here on the old code is
  // refused like a wrong password.
  const next = await page.evaluate(() => KX.session.newRecovery());
  expect(await recover(code, "neu 2")).toBe("login:wrong");
  expect(await recover(next, "neu 2")).toBe("ok");
  expect(await signIn("neu 2")).toBe("joerg");

  // The flush comes first, so that no waiting save can write over the damaged record.
  await page.evaluate(async () => {
    await KX.session.flush();
    // Both parts are proper base64 and the iv has its twelve bytes, so the record has the right
    // form and fails only when it is decrypted. The code itself is correct, which is why the
    // answer is "firm:unreadable" and not "login:wrong".
    const damaged = { iv: btoa("twelve bytes"), ct: btoa("nothing that opens") };
    await KX.store.put("data", damaged);
  });
  expect(await recover(next, "neu 3")).toBe("firm:unreadable");
});

test("the state of yesterday is kept once in 20 hours, as it was read", async () => {
  await page.clock.install();
  await setUp();
  // The iv serves as the mark of a single write: a record that was copied as it was read still has
  // it, one encrypted anew has another.
  const kept = () =>
    page.evaluate(async () => {
      const previous = await KX.store.get("data_prev");
      return previous?.iv === (await KX.store.get("data"))?.iv;
    });
  await signIn();
  expect(await kept()).toBe(true);
  // This writes the data once more, so the kept copy is now one state behind and the next copy can
  // be told from none.
  await page.evaluate(async () => {
    KX.session.save();
    await KX.session.flush();
  });
  // The first sign-in made a copy. After 19 hours the next one must leave it alone; 2 hours later
  // 21 have passed, more than 20, and the sign-in copies again.
  await page.clock.fastForward(19 * HOUR);
  await signIn();
  expect(await kept()).toBe(false);
  await page.clock.fastForward(2 * HOUR);
  await signIn();
  expect(await kept()).toBe(true);
});

test("only an administrator changes users, and nobody his own role", async () => {
  await setUp();
  const outcome = await page.evaluate(async () => {
    const { addUser, login, removeUser, setPassword, setPerm, setRole } = KX.session;
    const told = (error: Error) => error.message;
    const [admin] = KX.S.meta?.users ?? [];
    const adminId = admin?.id ?? "";
    // The change of the own role is expected to do nothing and yet not to reject, as nothing
    // catches a rejection here. The same holds for setPerm on the administrator below.
    await setRole(adminId, "user");
    // " UTE " is stored as "ute", so "Ute" in the next line meets a name that is taken.
    const ute = await addUser({ name: "Ute", username: " UTE ", password: "1" });
    const again = await addUser({ name: "U", username: "Ute", password: "1" }).catch(told);
    await setPerm(adminId, "hr", false);
    const roles = [admin?.role, ute.role, admin?.perms];

    await login(ute.id, "1");
    // Functions and not promises, so that each attempt starts when the one before has been
    // refused.
    const attempts = [
      () => addUser({ name: "X", username: "x", password: "1" }),
      () => setRole(ute.id, "admin"),
      () => setPerm(ute.id, "hr", true),
      () => setPassword(adminId, "1"),
      () => removeUser(adminId),
      () => KX.session.newRecovery(),
    ];
    const refusals: unknown[] = [];
    // An attempt that got through would push its result instead of the message, and the set below
    // would have a second member.
    for (const attempt of attempts) refusals.push(await attempt().catch(told));
    // Her own password is the exception: Ute may change it without being an administrator, and the
    // sign-in that follows proves that it took effect.
    await setPassword(ute.id, "2");
    await login(ute.id, "2");
    const names = KX.S.meta?.users.map(({ username }) => username);
    return { again, roles, refusals: [...new Set(refusals)], names };
  });
  expect(outcome).toEqual({
    again: "Benutzername ist bereits vergeben.",
    roles: ["admin", "user", undefined],
    refusals: ["Das darf nur ein Administrator."],
    names: ["joerg", "ute"],
  });
});

test("nobody gets more rights, or in as somebody else, with a text editor", async () => {
  await setUp();
  const outcome = await page.evaluate(async () => {
    const { addUser, login, recover } = KX.session;
    const ute = { name: "Ute", username: "ute", password: "1234", role: "bauleiter" } as const;
    const { id } = await addUser(ute);
    const stored = await KX.store.get("meta");
    const [admin] = stored?.users ?? [];
    if (!stored || !admin) throw new Error("There is no firm.");
    const adminId = admin.id;
    const told = ({ code }: Failure) => code;
    /** Each begins with the record as the program has stored it. */
    const edit = async (change: (meta: Meta, own: User) => void) => {
      // Working on a copy keeps the edits apart, so each outcome has one cause. The loop also
      // meets a user whom the change has pushed, but that one has the id "new" and is passed over.
      const meta = structuredClone(stored);
      for (const own of meta.users) if (own.id === id) change(meta, own);
      await KX.store.put("meta", meta);
    };
    const signIn = (userId: string) => login(userId, "1234").then(({ role }) => role, told);

    // The role and the right are written straight into the stored record. Ute still signs in, but
    // as "bauleiter" and without "hr", so the record alone does not decide what she may do.
    await edit((_, own) => Object.assign(own, { role: "admin", perms: { hr: true } }));
    const ownRole = [await signIn(id), KX.session.can("hr")];
    // Ute's password opens her own wrap, which now stands at the administrator. "login:foreign"
    // and not "login:wrong" shows that it was opened and then recognised as somebody else's.
    await edit(({ users }, { wrap }) => Object.assign(users[0] ?? {}, { wrap }));
    const asAdmin = await signIn(adminId);
    await edit(({ users }, own) => users.push({ ...own, id: "new", role: "admin" }));
    const asNew = await signIn("new");
    // The same trick with the recovery code: her wrap takes its place, and her password is typed
    // as the code.
    await edit((meta, { wrap }) => Object.assign(meta, { recovery: wrap }));
    const byCode = await recover("1234", adminId, "1234").catch(told);
    await edit(() => {});
    const unchanged = await signIn(id);
    // Data of earlier versions say nothing about it: from the first sign-in on they do.
    const { data, dek } = KX.S;
    if (!data || !dek) throw new Error("Nobody is signed in.");
    // The data are encrypted with the firm's own key, so they open as usual and lack nothing but
    // access. Signing in has to fill it from the record, and the flush below stores it before the
    // role is edited again.
    await KX.store.put("data", await KX.sec.encrypt(dek, { ...data, access: undefined }));
    const older = await signIn(id);
    await KX.session.flush();
    await edit((_, own) => Object.assign(own, { role: "admin" }));
    return { ownRole, asAdmin, asNew, byCode, unchanged, older, afterwards: await signIn(id) };
  });
  expect(outcome).toEqual({
    ownRole: ["bauleiter", false],
    asAdmin: "login:foreign",
    asNew: "login:foreign",
    byCode: "login:wrong",
    unchanged: "bauleiter",
    older: "bauleiter",
    afterwards: "bauleiter",
  });
  expect(await signIn()).toBe("joerg");
});

test("what a role may open", async () => {
  await setUp();
  const rights = await page.evaluate(() => {
    const { can, canView, home, readOnly } = KX.session;
    const admin = KX.S.user;
    const seen = (["admin", "user", "bauleiter", "buchhaltung"] as const).map((role) => {
      // Only the user in memory is exchanged, without a sign-in for each role, since the functions
      // look at KX.S.user when they are called.
      if (admin) KX.S.user = { ...admin, role };
      const views = ["dashboard", "staff", "sites", "bills"] as const;
      return [role, views.filter(canView).join(), home(), can("hr"), readOnly()];
    });
    // A single right opens the view that belongs to it, here "staff", and no other: "contracts"
    // stays closed.
    if (admin) KX.S.user = { ...admin, role: "user", perms: { hr: true } };
    return [...seen, ["user with hr", canView("staff"), can("contracts")]];
  });
  expect(rights).toEqual([
    ["admin", "dashboard,staff,sites,bills", "/", true, false],
    ["user", "dashboard,sites,bills", "/", false, false],
    ["bauleiter", "sites", "/baustellen", false, false],
    ["buchhaltung", "dashboard,bills", "/", false, true],
    ["user with hr", true, false],
  ]);
});

test("firms of one browser are apart, and only a demo firm takes its data along", async () => {
  await setUp();
  const names = () =>
    page.evaluate(async () => (await indexedDB.databases()).map(({ name }) => name).sort());
  // Opening a firm loads the page anew and can cut off the evaluate that asked for it, so its
  // rejection is ignored. The wait decides instead, and asks for KX first because the fresh page
  // may not have it yet.
  const add = async (demo: boolean) => {
    await page
      .evaluate((demo) => KX.profiles.openNew({ name: "Zwei", demo }), demo)
      .catch(() => {});
    await page.waitForFunction(
      () => "KX" in globalThis && KX.profiles.active().name !== "Garten Müller",
    );
    return page.evaluate(() => KX.profiles.active().id);
  };
  const second = await add(false);
  expect(await page.evaluate(() => KX.S.meta)).toBe(null);
  expect(await names()).toEqual(["pelmor", `pelmor-${second}`]);
  await page.evaluate(() => KX.profiles.open("main")).catch(() => {});
  await page.waitForFunction(() => "KX" in globalThis && KX.S.meta !== null);

  const remove = (id: string) => page.evaluate((id) => KX.profiles.remove(id), id);
  expect(await remove("main")).toBe(false);
  expect(await remove("nobody")).toBe(false);
  expect(await remove(second)).toBe(true);
  // Removing a real firm takes it off the list and leaves its database where it is.
  expect(await names()).toEqual(["pelmor", `pelmor-${second}`]);
  // Lays a record beside a demo firm, removes the firm and counts the keys left with its id.
  // Creating a firm also makes it the active one, hence the step back to "main" before the
  // removal.
  const leftOfDemo = (meta: object) =>
    page.evaluate(async (meta) => {
      const { id } = await KX.profiles.create({ name: "", demo: true });
      localStorage.setItem(`kx:${id}:meta`, JSON.stringify(meta));
      await KX.profiles.activate("main");
      await KX.profiles.remove(id);
      return Object.keys(localStorage).filter((item) => item.includes(id)).length;
    }, meta);
  expect(await leftOfDemo({ demo: true })).toBe(0);
  // A backup of the real firm was restored in its place.
  expect(await leftOfDemo({})).toBe(1);
  // What can't be read may be one as well.
  const unreadable = await page.evaluate(async () => {
    const { id } = await KX.profiles.create({ name: "", demo: true });
    await new Promise<void>((done) => {
      // An IndexedDB database refuses to open for a version lower than its own, so raising it to 2
      // makes it unreadable for whoever asks for less. The connection is closed again because an
      // open one would itself hold up a deletion.
      const newer = indexedDB.open(`pelmor-${id}`, 2);
      newer.onsuccess = () => done(newer.result.close());
    });
    await KX.profiles.activate("main");
    await KX.profiles.remove(id);
    return `pelmor-${id}`;
  });
  expect(await names()).toContain(unreadable);

  // Another window adds a firm, and this one goes on with the list that it knows.
  const other = await page.context().newPage();
  // Loads the other window anew and answers the active firm followed by the whole list, as a fresh
  // start finds them in storage.
  const stored = async () => {
    await other.goto(ADDRESS);
    await loaded(other);
    return other.evaluate(() => [
      KX.profiles.active().name,
      ...KX.profiles.list().map((x) => x.name),
    ]);
  };
  await stored();
  await other.evaluate(() => KX.profiles.create({ name: "Drei", demo: false }));
  // Browsers tell each other's windows a moment later.
  await page.waitForFunction(() => localStorage.getItem("pelmor:profiles")?.includes("Drei"));
  await page.evaluate(() => KX.profiles.rename("main", "Garten Ott"));
  // The first "Drei" is the active firm of a new start, the other two are the list. Renaming from
  // the older list has neither dropped the new firm nor changed which one is active.
  expect(await stored()).toEqual(["Drei", "Garten Ott", "Drei"]);
  expect(await page.evaluate(() => KX.profiles.active().name)).toBe("Garten Ott");
  await other.close();
});

test("a new firm that was left at the wizard shows the way back, and the next start takes it", async () => {
  await setUp();
  await page.evaluate(() => void KX.profiles.openNew({ name: "", demo: false }));
  const back = page.getByRole("button", { name: "Zurück zu Garten Müller" });
  await back.waitFor();
  const next = await page.context().newPage();
  await next.goto(ADDRESS);
  await next.waitForSelector("#pw");
  // The new window went to the password of the existing firm, while this one stays at its wizard
  // even after loading anew and still offers the way back.
  await page.reload();
  await back.click();
  await page.waitForSelector("#pw");
});

test("whoever presses Escape while the page loads anew does not stay in the old one", async () => {
  const address = "http://localhost/Pelmor.html";
  const body = readFileSync(new URL(ADDRESS), "utf8");
  // Playwright asks the handler registered last first. The one below aborts a single request, and
  // after that this one answers again.
  await page.route(address, (route) => route.fulfill({ contentType: "text/html", body }));
  await page.goto(address);
  await setUpFirm(page);
  // The browser gives up the page that it has asked for.
  await page.route(address, (route) => route.abort("aborted"), { times: 1 });
  await page.evaluate(() => KX.session.logout());
  await page.waitForSelector("#pw");
});

test("a firm whose database can't be opened is not taken for a new one", async () => {
  await setUp();
  // Scripts added this way run before the page's own at the next load, hence the reload. The error
  // is no "SecurityError", the case in which other tests see the program turn to the string
  // storage.
  await page.addInitScript(() => {
    IDBFactory.prototype.open = () => {
      throw new DOMException("The disk is busy.", "UnknownError");
    };
  });
  await page.reload();
  await page.getByText("Daten können hier nicht gespeichert werden").waitFor();
});

test("a disk without room for the firm's data is called full, not broken", async () => {
  await setUp();
  const told = await page.evaluate(() => {
    // The name "DataError" says nothing about space; just the text hints at the disk.
    IDBObjectStore.prototype.put = () => {
      throw new DOMException("Failed to write blobs (IOError)", "DataError");
    };
    return KX.store.put("data_prev", { iv: "", ct: "" }).catch(({ message }) => message);
  });
  expect(told).toBe("Kein Speicherplatz mehr");
});

for (const mode of ["idb", "local"]) {
  test(`a firm in "${mode}" outlives the clearing of the browser's data while it is open`, async () => {
    if (mode === "local") {
      await page.addInitScript(() => {
        IDBFactory.prototype.open = () => {
          throw new DOMException("Blocked", "SecurityError");
        };
      });
      await reload();
    }
    await setUp();
    // The devtools session empties the storage from outside while the page goes on running and
    // knows nothing of it.
    const browserItself = await page.context().newCDPSession(page);
    const { frameTree } = await browserItself.send("Page.getFrameTree");
    const frame = { frameId: frameTree.frame.id };
    const { storageKey } = await browserItself.send("Storage.getStorageKeyForFrame", frame);
    const everything = { storageKey, storageTypes: "all" };
    await browserItself.send("Storage.clearDataForStorageKey", everything);
    const isSaved = await page.evaluate(async () => {
      // One small change has to bring everything back: the list of firms, the users and the data,
      // all of which are checked after the reload.
      KX.S.data?.customers.push(KX.db.newCustomer());
      KX.session.save();
      return KX.session.flush();
    });
    expect(isSaved).toBe(true);
    await reload();
    expect(await page.evaluate(() => KX.profiles.active().name)).toBe("Garten Müller");
    expect(await signIn()).toBe("joerg");
    expect(await page.evaluate(() => KX.S.data?.customers.length)).toBe(1);
    expect(await page.evaluate(() => KX.store.mode)).toBe(mode);
  });
}

test("without a database a small firm lives in the string storage, and stays there", async () => {
  const context = await browser.newContext();
  const small = await context.newPage();
  await small.addInitScript(() => {
    // The mark in sessionStorage survives the reload of this tab, so the second start has a
    // working database. The firm must still be found in "local", where it was set up.
    if (sessionStorage.getItem("fixed")) return;
    IDBFactory.prototype.open = () => {
      throw new DOMException("Blocked", "SecurityError");
    };
  });
  await small.goto(ADDRESS);
  await setUpFirm(small);
  await small.evaluate(async () => {
    KX.S.data?.customers.push({ ...KX.db.newCustomer(), notes: "im Kleinen" });
    KX.session.save();
    await KX.session.flush();
    sessionStorage.setItem("fixed", "1");
  });
  await small.reload();
  await signInAtGate(small);
  const found = await small.evaluate(() => [KX.store.mode, KX.S.data?.customers[0]?.notes]);
  expect(found).toEqual(["local", "im Kleinen"]);

  // Another firm's keys must not stay behind when its database does not fit.
  const refused = await small.evaluate(async () => {
    const meta = { ...KX.session.blankMeta(), users: [] };
    // Six million signs are more than localStorage takes, while the small meta would fit. If it
    // stayed behind, its empty list of users would replace the real one, and the sign-in at the
    // end would fail.
    const data = { iv: "", ct: "x".repeat(6e6) };
    return KX.store.putAll({ meta, data, data_prev: null }).catch((error) => error.message);
  });
  expect(refused).toBe("Kein Speicherplatz mehr");
  await small.reload();
  await signInAtGate(small);
  await context.close();
});
