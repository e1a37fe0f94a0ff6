/*
 * Tries the parts of the user interface in a small page of their own, with real mouse, keyboard
 * and focus. The page is built once and loaded anew for each test, so no dialog, notice or stored
 * value carries over. Handlers that run in the page push what happened to `told`, and the fields
 * of the page store their values in `record`; the tests read both back through evaluate. Many
 * waits and delays are part of what is tested, since the order of redraw, focus and second click
 * decides the result.
 */
import type { FileChooser } from "playwright-core";
import { beforeAll, beforeEach, expect, test } from "vitest";
import { buildTestPage } from "./buildPage.ts";
import { browser, lookAt, page, useBrowser } from "./screen.ts";

/**
 * Taken for its types alone. The names declared below exist as globals of the page, so they may be
 * used only in functions that evaluate sends there.
 */
type Kit = typeof import("../src/app/ui/index.tsx");
declare const ui: Kit;
declare const h: typeof import("preact").h;
declare const told: unknown[];
declare const record: Record<string, unknown>;

let address: string;
beforeAll(async () => {
  address = `file://${await buildTestPage("kit")}`;
});
useBrowser();
beforeEach(async () => {
  lookAt(await browser.newPage({ viewport: { width: 1460, height: 940 } }));
  // Registered before the page loads, so that an error thrown while loading fails the test as
  // well.
  page.on("pageerror", (error) => expect.unreachable(error.message));
  await page.goto(address);
  await page.waitForFunction(() => "ui" in globalThis);
});

/**
 * Names the focused element by its id, or by its text if it has none, as with the entries of a
 * menu.
 */
const focused = () =>
  page.evaluate(() => document.activeElement?.id || document.activeElement?.textContent);

test("notices stay as long as their kind, action or time says", async () => {
  await page.clock.install({ time: 0 });
  // From here time stands still and moves only through runFor, so the checks don't depend on the
  // speed of the computer.
  await page.clock.pauseAt(60_000);
  await page.evaluate(() => {
    // Records how many notices are open when the action runs. The 0 expected below means that the
    // notice closes before its action begins.
    const action = { label: "Öffnen", fn: () => told.push(ui.$$(".toast.open").length) };
    ui.toast("gut", { timeout: 0 });
    ui.toast("falsch <b>", { kind: "err" });
    ui.toast("falsch, mit Aktion", { kind: "err", action });
    ui.toast("eigene Zeit", { timeout: 500 });
    // What is said again stays longer in place of standing there twice.
    setTimeout(() => ui.toast("gut"), 2000);
  });
  const left = async (ms: number) => {
    await page.clock.runFor(ms);
    return page.locator(".toast p").allTextContents();
  };
  // The checks stand at 1,000, 4,000 and 7,300 ms. By the first, the notice with 500 ms has gone.
  // At the second, "gut" stands there once although it was said again at 2,000 ms. By the third,
  // only the error with an action is left.
  expect(await left(1000)).toEqual(["gut", "falsch <b>", "falsch, mit Aktion"]);
  expect(await left(3000)).toEqual(["gut", "falsch <b>", "falsch, mit Aktion"]);
  expect(await left(3300)).toEqual(["falsch, mit Aktion"]);
  await page.click(".toast .act");
  expect(await page.evaluate(() => told)).toEqual([0]);
  expect(await left(300)).toEqual([]);
});

test("long notices leave the buttons of a dialog free, also in a small window", async () => {
  await page.setViewportSize({ width: 800, height: 540 });
  const question = () => ui.confirm({ title: "Kunde löschen?", text: "Endgültig.", ok: "Löschen" });
  const notices = () => {
    for (let i = 0; i < 2; i++) ui.toast("Speichern fehlgeschlagen. ".repeat(7), { kind: "err" });
  };
  const short = () => ui.toast("Speichern fehlgeschlagen.", { kind: "err" });
  const growing = () => {
    const dialog = ui.modal({ title: "Seiten werden gelesen …" });
    const body = h("div", { style: { height: "600px" } });
    // The buttons arrive when the notice is already there, and a body of 600 px in a window of 540
    // px pushes them to the lower edge.
    setTimeout(() => dialog.update({ body, actions: [{ label: "Löschen" }] }), 100);
  };
  // The notices come before the dialog, after it, or before it grows. Each order has to make room
  // by itself.
  for (const steps of [
    [notices, question],
    [question, notices],
    [short, growing],
  ] as const) {
    // The function goes over as source text, so it can use names of the page but none of this
    // test. void keeps evaluate from waiting for the answer to the question.
    for (const step of steps) await page.evaluate(`void (${step})()`);
    // Playwright clicks only when the button itself would receive the press. A notice lying over
    // it makes this time out.
    await page.getByRole("button", { name: "Löschen" }).click({ timeout: 5000 });
    await expect.poll(() => page.locator(".scrim").count()).toBe(0);
    await page.evaluate(() => ui.$("#toasts")?.replaceChildren());
  }
});

test("whoever picks another file no longer reads what was wrong with the last", async () => {
  const notices = page.locator(".toast.open p");
  const pick = async () => {
    // The wait starts before the file is asked for, otherwise the event could pass unheard.
    const choosing = page.waitForEvent("filechooser");
    await page.evaluate(() => void ui.pickFile().then((file) => told.push(file?.name)));
    return choosing;
  };
  await page.evaluate(() => {
    ui.toast("Das ist keine Bankdatei.", { kind: "err" });
    ui.toast("Gespeichert");
  });
  const chooser = await pick();
  await page.evaluate(() => ui.toast("Der Datenträger ist voll.", { kind: "err" }));
  // All three are still there, so opening the choice alone clears nothing.
  await expect.poll(() => notices.count()).toBe(3);
  // Choosing the file removes the error from before the choice. The one that came while the choice
  // was open has nothing to do with the last file and stays.
  await chooser.setFiles({ name: "bank.xml", mimeType: "text/xml", buffer: Buffer.from("<a/>") });
  await expect.poll(() => notices.allTextContents()).not.toContain("Das ist keine Bankdatei.");
  expect(await notices.allTextContents()).toContain("Der Datenträger ist voll.");
});

test("a dialog asks what leaving costs, and takes its question along when its work is done", async () => {
  await page.evaluate(() => {
    const question = () => ({ title: "Anlegen abbrechen?", ok: "Abbrechen" });
    const dialog = ui.modal({ title: "Anlegen", hasChanges: () => true, question });
    // Kept on the page so that the dialog can be closed from code while its question is open, as
    // finished work would do it.
    Object.assign(globalThis, { finish: () => dialog.close() });
  });
  await page.keyboard.press("Escape");
  await page.getByText("Anlegen abbrechen?").waitFor();
  await page.evaluate("finish()");
  // Both backdrops must go. A question left behind would ask about a dialog that no longer exists.
  await expect.poll(() => page.locator(".scrim").count()).toBe(0);
});

test("a dialog takes the keys, gives them back, and only the uppermost closes", async () => {
  // The focus starts here so that the end of the test can see it come back.
  await page.focus("#save");
  await page.evaluate(() => {
    const field = (id: string, more = {}) => h("input", { id, ...more });
    // The first field is disabled and can't take the focus, so the next one has to get it.
    ui.modal({
      title: "unten",
      body: [field("locked", { disabled: true }), field("first"), field("second")],
      onClose: () => told.push("unten zu"),
    });
  });
  await expect.poll(focused).toBe("first");
  await page.keyboard.press("Shift+Tab");
  await page.keyboard.press("Shift+Tab");
  // Going backwards past the first field may leave the dialog, but must not land in the page
  // behind it.
  expect(await page.evaluate(() => document.activeElement?.closest("#app"))).toBeNull();

  await page.focus("#first");
  await page.evaluate(() => {
    // A field with autofocus goes before the first one.
    const fields = [h("input", {}), h("input", { id: "wanted", autofocus: true })];
    ui.modal({ body: fields, actions: [{ label: "Weiter", id: "on" }] });
  });
  await expect.poll(focused).toBe("wanted");
  // The upper dialog has no title, and then it has no closing button either.
  expect(await page.locator(".dialog").last().getByLabel("Schließen").count()).toBe(0);
  await page.evaluate(() => ui.menu(ui.$("#on") as HTMLElement, [{ label: "Eins" }]));
  // Escape is taken by the uppermost layer alone: first the menu, then the second dialog. The
  // lower dialog stays, and its onClose hasn't run.
  await page.keyboard.press("Escape");
  expect(await page.locator(".menu").count()).toBe(0);
  await expect.poll(() => page.locator(".scrim.open").count()).toBe(2);
  await page.keyboard.press("Escape");
  await expect.poll(() => page.locator(".scrim").count()).toBe(1);
  expect(await focused()).toBe("first");
  expect(await page.evaluate(() => told)).toEqual([]);

  // A press that starts inside and ends on the backdrop is a selection of text, not a farewell.
  const box = await page.locator(".dialog").boundingBox();
  if (!box) throw new Error("no dialog");
  await page.mouse.move(box.x + 40, box.y + 20);
  await page.mouse.down();
  await page.mouse.move(5, 5);
  await page.mouse.up();
  expect(await page.locator(".scrim.open").count()).toBe(1);
  // Pressed and released on the backdrop, this one does close the dialog.
  await page.mouse.click(5, 5);
  await expect.poll(() => page.locator(".scrim").count()).toBe(0);
  expect(await page.evaluate(() => told)).toEqual(["unten zu"]);
  expect(await focused()).toBe("save");
});

test("who has chosen a field or scrolled before the dialog could stays there", async () => {
  await page.evaluate(() => {
    ui.modal({ body: [h("input", { id: "first" }), h("input", { id: "second" })] });
    // The field is chosen before the dialog sets its own focus, which comes later. The look after
    // 100 ms shows that the dialog then leaves it alone.
    ui.$("#second")?.focus();
    setTimeout(() => told.push(document.activeElement?.id), 100);
  });
  await expect.poll(() => page.evaluate(() => told)).toEqual(["second"]);
  await page.evaluate(() => {
    const { el } = ui.modal({ body: [h("input", {}), h("div", { style: "height: 3000px" })] });
    const body = el.querySelector(".dialog-body");
    // Focusing the first field now would scroll the body back to the top.
    body?.scrollTo(0, 500);
    setTimeout(() => told.push(body?.scrollTop), 100);
  });
  await expect.poll(() => page.evaluate(() => told)).toEqual(["second", 500]);
});

test("a dialog that may not be dismissed is left by its buttons only, and each runs once", async () => {
  await page.evaluate(() => {
    ui.modal({
      title: "Neuer Code",
      dismiss: false,
      actions: [
        {
          label: "Fertig",
          onClick: async (close) => {
            told.push("Fertig");
            // The dialog is still open when the second click arrives, so only a button that
            // ignores presses during its work keeps `told` at one entry.
            await new Promise((done) => setTimeout(done, 100));
            close();
          },
        },
      ],
    });
  });
  await page.keyboard.press("Escape");
  await page.mouse.click(5, 5);
  expect(await page.getByLabel("Schließen").count()).toBe(0);
  await page.getByText("Fertig").dblclick();
  await expect.poll(() => page.locator(".scrim").count()).toBe(0);
  expect(await page.evaluate(() => told)).toEqual(["Fertig"]);

  // What goes wrong behind a button is not kept from whoever pressed it.
  await page.evaluate(() => {
    // The handler's promise rejects, and the button has to show the message itself, as nobody else
    // awaits it.
    const onClick = () => Promise.reject(new Error("Der Datenträger ist voll."));
    ui.modal({ title: "Sichern", actions: [{ label: "Sichern!", onClick }] });
  });
  await page.getByText("Sichern!").click();
  await page.locator(".toast.err", { hasText: "Der Datenträger ist voll." }).waitFor();
});

test("the second click of a double click never meets what the first one has brought", async () => {
  await page.evaluate(() => {
    const rows = ["Eins", "Zwei", "Drei"];
    const remove = (row: string) => {
      rows.splice(rows.indexOf(row), 1);
      // `list` is declared further down. That works because remove runs only on a click, when the
      // dialog exists.
      list.update();
    };
    const list = ui.modal({
      body: () =>
        rows.map((row) =>
          h("p", { key: row }, h(ui.Button, { onClick: () => remove(row) }, "Weg")),
        ),
      actions: [{ label: "Mehr", onClick: () => void ui.modal({ title: "Neu", size: "sm" }) }],
    });
  });
  // Once the first row is gone, the second one lies under the mouse. Without protection the second
  // click would remove that too and leave one row, not two.
  await page.getByText("Weg").first().dblclick({ delay: 30 });
  expect(await page.getByText("Weg").count()).toBe(2);
  await page.getByText("Mehr").dblclick({ delay: 30 });
  // Gives a dialog that the second click had closed by mistake the time to disappear before the
  // count.
  await page.waitForTimeout(300);
  expect(await page.locator(".scrim").count()).toBe(2);

  // Neither a box that moved up, nor a row that took over the button of the one before it.
  for (const key of ["row", "place"]) {
    await page.evaluate((key) => {
      const rows = ["Eins", "Zwei", "Drei"];
      const take = (row: string) => {
        rows.splice(rows.indexOf(row), 1);
        list.update();
      };
      const list = ui.modal({
        title: key,
        body: () =>
          h(
            "ul",
            { style: "height: 300px" },
            rows.map((row, i) =>
              h("li", { key: key === "row" ? row : i }, [
                h(ui.Check, { checked: false, onChange: () => take(row), children: row }),
                h(ui.Button, { onClick: () => take(row) }, "Fort"),
              ]),
            ),
          ),
      });
    }, key);
    const list = page.locator(".scrim").last();
    const first = list.locator(key === "row" ? "input" : "li button").first();
    await first.dblclick({ delay: 30 });
    expect(await list.locator("li").count()).toBe(2);
  }

  // Nor the next step that the same button says by then.
  await page.evaluate(() => {
    const steps = ["Sichern", "Zahlen", "Fertig"];
    // One button carries all the steps. If the second click counted, it would show "Fertig" at
    // once, and the press on "Zahlen" below would find nothing.
    const next = () => {
      steps.shift();
      dialog.update();
    };
    const dialog = ui.modal({ body: () => h(ui.Button, { onClick: next }, steps[0]) });
  });
  await page.getByText("Sichern", { exact: true }).dblclick({ delay: 30 });
  await page.getByText("Zahlen").click();
  await page.getByText("Fertig").waitFor();

  // What it opens stays open.
  await page.evaluate(() => {
    // The browser itself opens and closes details at every click, with no button of the kit in
    // between, so a double click would normally end closed.
    ui.modal({ body: h("details", {}, h("summary", {}, "Einleitung"), "Sehr geehrte Frau Ohm") });
  });
  await page.getByText("Einleitung").dblclick({ delay: 30 });
  const isOpen = () => page.locator("details").evaluate(({ open }: HTMLDetailsElement) => open);
  expect(await isOpen()).toBe(true);
  // A separate click later must work again, so the protection may not outlast the double click.
  await page.getByText("Einleitung").click();
  expect(await isOpen()).toBe(false);
});

test("a double click writes one file, and asks for one", async () => {
  await page.evaluate(() => {
    // The work is done at once, so the button isn't busy any more when the second click comes. It
    // has to be ignored all the same.
    const write = async () => void told.push("PDF");
    const ask = () => void ui.pickFile().then((file) => told.push(file?.name ?? ""));
    ui.modal({
      body: [
        h(ui.Button, { onClick: write }, "Schreiben"),
        h(ui.Button, { onClick: ask }, "Lesen"),
      ],
    });
  });
  const done = () => page.evaluate(() => told);
  await page.getByText("Schreiben").dblclick({ delay: 60 });
  expect(await done()).toEqual(["PDF"]);
  const asked: FileChooser[] = [];
  // Every choice that opens is collected, so a second one would show in the count.
  page.on("filechooser", (chooser) => asked.push(chooser));
  await page.getByText("Lesen").dblclick({ delay: 60 });
  // Both clicks ask for a file. One request ends without any, noted as an empty name, and the
  // other waits for the single choice that is open.
  await expect.poll(done).toEqual(["PDF", ""]);
  expect(asked).toHaveLength(1);
  await asked[0]?.setFiles({ name: "konto.xml", mimeType: "text/xml", buffer: Buffer.from("") });
  await expect.poll(done).toEqual(["PDF", "", "konto.xml"]);
});

test("who doubles a press adds one record; his next step isn't kept from him", async () => {
  await page.evaluate(() => {
    const field = h("input", { id: "amount" });
    const add = () => {
      const { value } = ui.$("#amount") as HTMLInputElement;
      if (value) told.push(value);
      // Tells the button whether a record was added. After false it accepts the next press at
      // once, after true it ignores presses for a while.
      return value !== "";
    };
    const next = () => void told.push("weiter");
    const buttons = [
      h(ui.Button, { adds: true, onClick: add }, "Zahlung erfassen"),
      h(ui.Button, { onClick: next }, "Weiter"),
    ];
    ui.modal({ body: [field, ...buttons] });
  });
  const add = page.getByText("Zahlung erfassen");
  // Reads the list and empties it in one go, so each check sees only what came since the last.
  const done = () => page.evaluate(() => told.splice(0));
  // What was refused is pressed again as soon as it is mended.
  await add.click();
  await page.fill("#amount", "50");
  await add.focus();
  // Three presses of Enter add 50 once. The same quick presses on "Weiter", which lacks `adds`,
  // all count.
  for (const _ of [1, 2, 3]) await page.keyboard.press("Enter");
  await page.getByText("Weiter").focus();
  for (const _ of [1, 2]) await page.keyboard.press("Enter");
  expect(await done()).toEqual(["50", "weiter", "weiter"]);
  // After this wait the button adds again. The field still holds 50, so the double click brings
  // one more 50 and not two.
  await page.waitForTimeout(1100);
  await add.dblclick({ delay: 30 });
  expect(await done()).toEqual(["50"]);
});

test("only the confirming button confirms", async () => {
  const ask = async (answer: () => Promise<unknown>) => {
    // Not awaited here, because the promise settles only when the question is answered. The text
    // with its tags must appear letter by letter.
    const result = page.evaluate(() => ui.confirm({ text: "<i>x</i>", ok: "Löschen" }));
    await page.getByText("<i>x</i>").waitFor();
    await answer();
    await expect.poll(() => page.locator(".scrim").count()).toBe(0);
    return result;
  };
  expect(await ask(() => page.getByText("Löschen").click())).toBe(true);
  expect(await ask(() => page.getByText("Abbrechen").click())).toBe(false);
  expect(await ask(() => page.keyboard.press("Escape"))).toBe(false);
  expect(await ask(() => page.mouse.click(5, 5))).toBe(false);
});

test("a menu stays in the window and is worked by keys", async () => {
  const boxAt = (style: string) =>
    page.evaluate((css) => {
      // A small button pinned to a corner leaves the menu no room on two sides, so it has to move
      // to stay visible.
      const anchor = document.createElement("button");
      anchor.style.cssText = `position:fixed;width:20px;height:20px;${css}`;
      document.body.append(anchor);
      ui.menu(anchor, [{ label: "Eins" }, null, { label: "Zwei" }]);
      const { left, right, top, bottom } = (ui.$(".menu") as HTMLElement).getBoundingClientRect();
      return { left, right, top, bottom };
    }, style);
  // 1452 is the width of 1460 less a margin of 8. 26 is the button's 20 px and a gap of 6.
  expect(await boxAt("right:0;top:0")).toMatchObject({ right: 1452, top: 26 });
  // At the lower edge the menu stands above the button, with the same gap: 940 - 26 = 914.
  expect(await boxAt("left:0;bottom:0")).toMatchObject({ left: 8, bottom: 940 - 26 });
  // Two menus were opened, but the second has replaced the first.
  expect(await page.locator(".menu").count()).toBe(1);

  await page.focus("#more");
  await page.keyboard.press("Enter");
  await expect.poll(focused).toBe("PDF herunterladen");
  // From the first entry, ArrowUp goes round to the last.
  await page.keyboard.press("ArrowUp");
  expect(await focused()).toBe("Löschen");
  await page.keyboard.press("Enter");
  expect(await page.evaluate(() => told)).toEqual(["delete"]);
  // The focus returns to the button that opened the menu, so work by keys can go on from there.
  expect(await focused()).toBe("more");

  await page.click("#more");
  await page.locator(".menu.open").waitFor();
  // When the page scrolls, the button moves away from under its menu, so the menu closes.
  await page.locator("#app .view").evaluate((view) => view.scrollTo(0, 50));
  await expect.poll(() => page.locator(".menu").count()).toBe(0);
});

test("a number field tells what was typed, and nothing else", async () => {
  const price = page.locator("#price");
  const stored = () => page.evaluate(() => record.price);
  await price.focus();
  await page.keyboard.press("Tab");
  // Walking through the field mustn't store the shortened number it shows in place of the exact
  // one.
  expect(await stored()).toBe(9.805);
  await price.fill("1.234,567");
  expect(await stored()).toBe(1234.567);
  await price.blur();
  // The page did not draw the field again.
  expect(await price.inputValue()).toBe("1.234,57");
  // The point between the thousands is the program's: nobody has to look after it.
  const edits: [from: string, keys: string[], stored: number][] = [
    ["1500", ["End", ...Array(4).fill("Backspace")], 150],
    ["1500", ["Home", "2"], 21500],
    ["1,5", ["Control+a", "1", ".", "2", "3", "4", "5"], 1.2345],
  ];
  for (const [from, keys, wanted] of edits) {
    await price.fill(from);
    // Leaving and entering the field makes it write the number in its own form, which the keys
    // then work on.
    await price.blur();
    await price.focus();
    for (const key of keys) await page.keyboard.press(key);
    expect(await stored(), keys.join(" ")).toBe(wanted);
  }
  await price.fill("");
  expect(await stored()).toBeNull();
  // What can't be read changes nothing of what stood there.
  await price.fill("-");
  // The field hasn't been left since the last of the edits, where it held 1,5 on entering. What
  // can't be read returns to that value, not to the null stored a moment ago.
  expect(await stored()).toBe(1.5);
});

test("a date is typed digit by digit, shortened, refused or picked", async () => {
  const day = page.locator("#day");
  const stored = () => page.evaluate(() => record.day);
  // The Swedish format writes year, month and day with hyphens, like the stored value, and uses
  // the local day of the page.
  const today = await page.evaluate(() => new Date().toLocaleDateString("sv"));
  const [year, month, date] = today.split("-");
  // The order of the cases matters. April has no 31st, so the last one keeps the date stored by
  // the case before it, while the field goes on showing what was typed.
  const cases: [typed: string, stored: string, shown: string][] = [
    ["24.12.2027", "2027-12-24", "24.12.2027"],
    ["01032026", "2026-03-01", "01.03.2026"],
    [`${date}.${month}`, today, `${date}.${month}.${year}`],
    ["3/4/27", "2027-04-03", "03.04.2027"],
    ["31.04.2027", "2027-04-03", "31.04.2027"],
  ];
  for (const [typed, iso, shown] of cases) {
    await day.selectText();
    // Typed key by key, as the field may react to each digit; fill would set the text in one step.
    await day.pressSequentially(typed);
    await page.keyboard.press("Tab");
    expect([await stored(), await day.inputValue()]).toEqual([iso, shown]);
  }
  expect(await page.getByText("„31.04.2027“ ist kein Datum.").count()).toBe(1);

  await day.focus();
  await page.keyboard.press("ArrowDown");
  await page.getByText("April 2027").waitFor();
  // From 3 April 2027, PageDown leads to 3 May, ArrowDown to 10 May and ArrowLeft to 9 May, which
  // Enter takes.
  for (const key of ["PageDown", "ArrowDown", "ArrowLeft", "Enter"]) await page.keyboard.press(key);
  expect(await stored()).toBe("2027-05-09");
  expect(await focused()).toBe("day");
  await day.fill("");
  // An emptied date is stored as an empty text, while an emptied number is null.
  expect(await stored()).toBe("");
});

test("a value that is filled in replaces what can't be read, not what is being typed", async () => {
  const [price, day] = [page.locator("#price"), page.locator("#day")];
  const shown = async () => [await price.inputValue(), await day.inputValue()];
  /** As another part of the screen does it, while the focus stays. */
  const fillIn = (fields: object) =>
    page.evaluate((fields) => {
      Object.assign(record, fields);
      // The switch makes the page draw again. A click from code doesn't move the focus, so the
      // date field still counts as being typed in.
      document.querySelector<HTMLElement>('[role="switch"]')?.click();
    }, fields);
  await price.fill("zwölf");
  await day.fill("32.12.2026");
  await page.getByText("„zwölf“ ist keine Zahl.").waitFor();
  // Drawing again without new values must not wipe out what was typed.
  await fillIn({});
  expect(await shown()).toEqual(["zwölf", "32.12.2026"]);
  // Both fields get new values, but the focus is on the date. The price shows its new value at
  // once, and the date keeps the typed text while the record already holds the new day.
  await fillIn({ price: 12.5, day: "2026-12-01" });
  await expect.poll(shown).toEqual(["12,50", "32.12.2026"]);
  expect(await price.getAttribute("aria-invalid")).toBe("false");
  await day.blur();
  await page.getByText("„32.12.2026“ ist kein Datum.").waitFor();
  expect(await page.evaluate(() => record.day)).toBe("2026-12-01");
  // The field has been left by now, so the next value replaces the text and takes the message
  // away.
  await fillIn({ day: "2027-01-01" });
  await expect.poll(shown).toEqual(["12,50", "01.01.2027"]);
  expect(await page.getByRole("alert").getByText("ist kein").count()).toBe(0);
});

test("a dialog waits for what can't be read, and its button stays under the mouse", async () => {
  await page.evaluate(() => {
    const onChange = (value: unknown) => told.push(value);
    // The field shows 5.008 with two decimals as 5,01. The test depends on this difference further
    // down.
    const price = h(ui.NumberInput, { id: "fee", value: 5.008, most: 2, onChange } as never);
    const due = h(ui.DateInput, { id: "due", value: "2026-10-15", onChange });
    ui.modal({
      title: "Farbton",
      enter: true,
      body: [price, due],
      actions: [{ label: "Speichern", cls: "btn-primary", onClick: () => told.push("Speichern") }],
    });
  });
  const save = page.locator(".dialog").getByText("Speichern");
  await expect.poll(focused).toBe("fee");
  await page.locator("#fee").fill("12 Stück zu 3");
  const { y } = (await save.boundingBox()) ?? {};
  await save.hover();
  // Pressing the mouse takes the focus from the field. If its message appeared at that moment, the
  // button would slide away before the release and the click would be lost.
  await page.mouse.down();
  await page.waitForTimeout(50);
  expect((await save.boundingBox())?.y).toBe(y);
  await page.mouse.up();
  await page.getByText("„12 Stück zu 3“ ist keine Zahl.").waitFor();
  // The refused button puts the focus into the field that can't be read.
  expect(await focused()).toBe("fee");
  // Back to the number that stood there, with the decimals that nobody saw.
  await page.locator("#fee").fill("5,01");
  // November has 30 days. The fee is readable by now, so the focus goes to the date this time.
  await page.locator("#due").fill("31.11.");
  await page.keyboard.press("Enter");
  await page.getByText("„31.11.“ ist kein Datum.").waitFor();
  expect(await focused()).toBe("due");
  await page.locator("#due").fill("30.11.2026");
  await page.keyboard.press("Enter");
  const all = await page.evaluate(() => told);
  // Looks from just before the first "Speichern" to the end. Had one of the refused attempts run
  // the action, the list would be longer.
  expect(all.slice(all.indexOf("Speichern") - 1)).toEqual(["2026-11-30", "Speichern"]);
  // Typing 5,01 again gives back the 5.008 behind it, so an untouched price isn't changed by
  // rounding.
  expect(all.findLast((value) => typeof value === "number")).toBe(5.008);
});

test("a table of 5,000 rows draws those in view, and keys walk through it", async () => {
  const view = page.locator("#app .view");
  const rows = page.locator("tbody tr[data-row]");
  expect(await rows.count()).toBeLessThan(80);
  // Taking 48 px for a row, this goes to 120,000 px, about the middle of the list.
  await view.evaluate((element) => element.scrollTo(0, 48 * 2500));
  await page.getByText("RE-2026-2500").waitFor();
  expect(await rows.count()).toBeLessThan(80);
  await view.evaluate((element) => element.scrollTo(0, element.scrollHeight));
  await page.getByText("RE-2026-5000").waitFor();
  const last = page.locator('[data-row="RE-2026-5000"]');
  await last.focus();
  // Forty steps lead from row 5000 to row 4960, far more than the window shows, so the list has to
  // draw new rows and carry the focus into them.
  for (let n = 4999; n >= 4960; n--) {
    // The next row is drawn in the frame after the list has moved.
    await page.locator(`[data-row="RE-2026-${n}"]`).waitFor({ state: "attached" });
    await page.keyboard.press("ArrowUp");
  }
  await page.keyboard.press("Enter");
  // The menu button lies inside the row, but pressing it must not open the row as well. `told`
  // therefore holds a single "open", from Enter.
  await page.locator('[data-row="RE-2026-4960"] .row-menu').click();
  await page.getByRole("menuitem", { name: "Drucken" }).click();
  expect(await page.evaluate(() => told)).toEqual([
    ["open", "RE-2026-4960"],
    ["print", "RE-2026-4960"],
  ]);
});

test("a password can be shown, a choice moved by arrows, a picture waited for", async () => {
  await page.fill("#pw", "geheim");
  await page.locator(".peek button").click();
  expect(await page.locator("#pw").getAttribute("type")).toBe("text");
  // Showing the password changes the type of the field and must not empty it.
  expect(await page.inputValue("#pw")).toBe("geheim");
  // A press beside its dialog doesn't take it away.
  await page.evaluate(() => {
    ui.modal({ body: h(ui.PwField, { id: "asked", onChange: () => undefined }) });
  });
  await page.fill("#asked", "geheim");
  // A typed password would be lost by a stray press, so the backdrop doesn't close this dialog,
  // while Escape still does.
  await page.mouse.click(5, 5);
  expect(await page.locator(".scrim.open").count()).toBe(1);
  await page.keyboard.press("Escape");
  await expect.poll(() => page.locator(".scrim").count()).toBe(0);
  await page.getByRole("radio", { name: "Bau & Ausbau" }).focus();
  // The arrow moves the focus and chooses at once; the record changes without a further key.
  await page.keyboard.press("ArrowRight");
  expect(await page.evaluate(() => record.branch)).toBe("garten");
  // These bytes are no picture. The promise has to reject with a readable message, or whoever
  // waits for the picture would wait forever.
  const failed = page.evaluate(() => ui.loadImg("data:image/png;base64,AAAA"));
  await expect(failed).rejects.toThrow("Bild konnte nicht geladen werden");
});
