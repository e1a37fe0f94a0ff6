// The register of a site's drawings in the built page.

import { expect, test } from "vitest";
import type { FirmData } from "../src/core/data/firm.ts";
import { customer, site } from "../src/core/documents/fixtures.ts";
import type { Drawing, DrawingNotice } from "../src/core/sites/drawing.ts";
import type { Kx } from "./page.ts";
import {
  button,
  closed,
  data,
  dialog,
  field,
  fill,
  leaveTraces,
  page,
  press,
  texts,
  toasts,
  useFirm,
} from "./screen.ts";

declare const KX: Kx;

useFirm();

/** Two empty pages. */
const PDF = Buffer.from(`%PDF-1.4
1 0 obj<</Type/Catalog/Pages 2 0 R>>endobj
2 0 obj<</Type/Pages/Count 2/Kids[3 0 R 4 0 R]/MediaBox[0 0 842 595]>>endobj
3 0 obj<</Type/Page/Parent 2 0 R>>endobj
4 0 obj<</Type/Page/Parent 2 0 R>>endobj
trailer<</Root 1 0 R>>`);

/**
 * Both password entries of this encryption are 32 bytes long, so the text is repeated to that
 * length.
 */
const sum = "0".repeat(32);
const lock = `/Encrypt<</Filter/Standard/V 1/R 2/P -4/O(${sum})/U(${sum})>>/ID[(a)(a)]`;
/**
 * Just the trailer contains "<</Root", so the lock lands there and the rest of the file stays the
 * same.
 */
const LOCKED = Buffer.from(String(PDF).replace("<</Root", `<<${lock}/Root`));

test("a new version archives the one before it and is told to the others", async () => {
  await fill({ sites: [site({ id: "s" })], notices: [] }, "/baustellen/s");
  // The wait for the file chooser starts before the click, as the event could otherwise be over
  // before somebody listens.
  const first = page.waitForEvent("filechooser");
  await button("Plan hochladen").click();
  // One file is good, and the others fail in different ways: contents that are no PDF, an ending
  // that isn't allowed although the contents are a PDF, and a password. The first two are named
  // together in one message, the last gets its own.
  await (await first).setFiles([
    { name: "Grundriss.pdf", mimeType: "application/pdf", buffer: PDF },
    { name: "Kaputt.pdf", mimeType: "application/pdf", buffer: Buffer.from("no") },
    { name: "Liste.xlsx", mimeType: "", buffer: PDF },
    { name: "Geheim.pdf", mimeType: "", buffer: LOCKED },
  ]);
  await expect.poll(async () => (await toasts()).join()).toContain("Kaputt.pdf, Liste.xlsx.");
  expect(await toasts()).toContain("Geheim.pdf: Die PDF-Datei ist mit einem Passwort geschützt.");
  // A single new plan opens at once.
  await dialog().getByLabel("Schließen").click();
  await closed();
  expect(await texts(".plan-rows b")).toEqual(["Grundriss"]);
  expect(await texts(".plan-rows small").then(String)).toContain("2 Seiten");

  // Follows the way through the menu of the plan's row, which needs exactly one row. It stops with
  // the dialog open, so the caller decides whether to upload or to cancel.
  const replace = async (name: string, buffer: Buffer) => {
    const next = page.waitForEvent("filechooser");
    await page.locator(".plan-rows").getByLabel("Aktionen").click();
    await page.getByRole("menuitem", { name: "Neue Version hochladen" }).click();
    await (await next).setFiles({ name, mimeType: "", buffer });
  };
  await replace("kaputt.png", Buffer.from("no"));
  await press("Hochladen");
  // The unreadable picture is refused inside the dialog, which stays open until it is cancelled.
  // The plan before it is not archived by the attempt.
  await dialog().getByText("Erlaubt sind PDF, JPG, PNG und WebP bis 40 MB.").waitFor();
  await press("Abbrechen");
  await closed();
  await replace("b.pdf", PDF);
  expect(await dialog().getByLabel("Revision").inputValue()).toBe("B");
  await dialog().getByLabel("Was ist neu?").fill("Wand verschoben");
  await press("Hochladen");
  await closed();
  const { sites, notices = [] } = await data();
  // The old version stays in the list before the new one, and prev holds its id. The new one keeps
  // the title "Grundriss" although its file is called b.pdf.
  const [old, current] = sites[0]?.plans ?? [];
  expect(old).toMatchObject({ title: "Grundriss", status: "archiviert" });
  expect(current).toMatchObject({ title: "Grundriss", rev: "B", prev: old?.id });
  expect(notices.map(({ isNew, note }) => [isNew, note])).toEqual([
    [true, ""],
    [false, "Wand verschoben"],
  ]);
  // Whoever uploaded the plans isn't told about them himself, although both notices are stored.
  expect(await page.locator(".plan-notices").count()).toBe(0);

  // Somebody else sees both until he says so.
  await page.evaluate(() => {
    // Giving the notices another sender is enough to make them news for the user who is signed in.
    for (const notice of (KX.S.data as FirmData).notices ?? []) notice.byId = "somebody";
    KX.session.save();
  });
  await expect.poll(() => page.locator(".plan-notices .note").count()).toBe(2);
  await button("Gesehen").first().click();
  await expect.poll(() => page.locator(".plan-notices .note").count()).toBe(1);
  // Many of them leave room for the work of the day.
  await page.evaluate(() => {
    const { notices = [] } = KX.S.data as FirmData;
    for (let i = 0; i < 30; i++) {
      // Each copy needs its own id, and an empty seen makes it unread again even if the one it is
      // copied from has been seen. Thirty of them and the one left over make 31.
      notices.push({ ...(notices[0] as DrawingNotice), id: String(i), seen: {} });
    }
    KX.session.save();
  });
  await expect.poll(() => page.locator(".plan-notices .note").count()).toBe(31);
  const { height = 0 } = (await page.locator(".plan-notices").boundingBox()) ?? {};
  // All 31 are there, yet the box stays below 300 pixels, so it can't grow with their number.
  expect(height).toBeLessThan(300);
});

test("whoever closes the window at once finds every plan that was on its way", async () => {
  leaveTraces();
  await fill({ sites: [site({ id: "s" })] }, "/baustellen/s");
  await page.locator(".plans").waitFor();
  const kept = await page.evaluate(async (pdf) => {
    // A drop can't be made with the mouse from outside the browser, so the event is built by hand
    // with three files. It must bubble and be cancelable, as a real one is.
    const dataTransfer = new DataTransfer();
    for (const name of ["EG", "OG", "DG"]) {
      dataTransfer.items.add(new File([pdf], `${name}.pdf`, { type: "application/pdf" }));
    }
    const drop = new DragEvent("drop", { bubbles: true, cancelable: true, dataTransfer });
    document.querySelector(".plans")?.dispatchEvent(drop);
    let kept: unknown;
    // The callback runs when the session is ready to be left. What it reads there shows whether
    // leaving waited for the three uploads; read any earlier, the list could still be short or
    // missing.
    await KX.session.leave(() => {
      kept = (KX.S.data as FirmData).sites[0]?.plans?.map(({ title }) => title);
    });
    // The file travels as latin1 text, which turns each byte into one character. As this PDF is
    // plain ASCII, the browser writes the same bytes again.
    return kept;
  }, PDF.toString("latin1"));
  expect(kept).toEqual(["EG", "OG", "DG"]);
});

test("a new version stays out when the plan before it went meanwhile, and is waited for when it comes", async () => {
  leaveTraces();
  const plan = {
    ...{ id: "p", title: "Grundriss", kind: "pdf", ext: "pdf", size: 1, pages: 1 },
    ...{ date: "2026-03-05", scale: {}, marks: [], status: "gueltig" },
  } as const satisfies Drawing;
  await fill({ sites: [site({ id: "s", plans: [plan] })] }, "/baustellen/s");
  const chooser = page.waitForEvent("filechooser");
  await page.locator(".plan-rows").getByLabel("Aktionen").click();
  await page.getByRole("menuitem", { name: "Neue Version hochladen" }).click();
  await (await chooser).setFiles({ name: "b.pdf", mimeType: "application/pdf", buffer: PDF });
  const send = dialog().getByRole("button", { name: "Hochladen" });

  // Click and removal happen in one go inside the page. Whatever the upload does after its first
  // wait therefore finds the plan gone, which separate calls from here couldn't guarantee.
  await send.evaluate((button: HTMLElement) => {
    button.click();
    const [site] = (KX.S.data as FirmData).sites;
    if (site) site.plans = [];
  });
  await dialog().getByText("gelöscht").waitFor();
  // The new version isn't stored on its own either: without the plan it replaces, nothing is
  // added.
  expect((await data()).sites[0]?.plans).toEqual([]);

  // The dialog is still open after the refusal, so the same button tries again with the plan put
  // back. Leaving follows at once and has to wait for the upload: the old plan is archived by then
  // and the new one valid.
  const kept = await send.evaluate(async (button: HTMLElement, plan) => {
    const [site] = (KX.S.data as FirmData).sites;
    if (site) site.plans = [plan];
    button.click();
    let kept: unknown;
    await KX.session.leave(() => {
      kept = site?.plans?.map(({ status }) => status);
    });
    return kept;
  }, plan);
  expect(kept).toEqual(["archiviert", "gueltig"]);
});

interface Sheet {
  /** As it is looked at: 720 × 360 points. An inch at 1:100 is 2.54 m. */
  content: string;
  /** How the page lies in the file, and what lays its content there. */
  box?: string;
  /**
   * Drawing operators put before the content. "0 1 -1 0 360 0 cm", for example, turns it by a
   * quarter, to match a page that the file shows with /Rotate 90.
   */
  turn?: string;
}

/**
 * Objects 1 to 4 are shared; sheet i becomes object 5 + 2i and its content the one after it. Three
 * sheets are thus 5, 7 and 9, with their contents in 6, 8 and 10. The files have no table of
 * object positions, so the reader has to find the objects itself.
 */
function pdfOf(...sheets: Sheet[]): Buffer {
  const pages = sheets.map(({ content, box = "/MediaBox[0 0 720 360]", turn = "" }, i) => {
    const id = 5 + 2 * i;
    const drawn = `${turn} ${content}`;
    // The stream's length is counted in characters, which equals its bytes as long as the content
    // is plain ASCII.
    return `${id} 0 obj<</Type/Page/Parent 2 0 R/Contents ${id + 1} 0 R${box}
/Resources<</Font<</F 3 0 R>>/XObject<</Huge 4 0 R>>>>>>endobj
${id + 1} 0 obj<</Length ${drawn.length}>>stream
${drawn}
endstream endobj`;
  });
  // Has to follow the same numbering as the pages above, or the page list would point at contents.
  const kids = sheets.map((_, i) => `${5 + 2 * i} 0 R`).join(" ");
  return Buffer.from(`%PDF-1.4
1 0 obj<</Type/Catalog/Pages 2 0 R>>endobj
2 0 obj<</Type/Pages/Count ${sheets.length}/Kids[${kids}]>>endobj
3 0 obj<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>endobj
4 0 obj<</Type/XObject/Subtype/Image/Width 60000/Height 60000/BitsPerComponent 8
/ColorSpace/DeviceRGB/Length 3>>stream
abc
endstream endobj
${pages.join("\n")}
trailer<</Root 1 0 R>>`);
}

/**
 * Uploads a single plan, which then opens by itself; the tests below continue in the open viewer.
 */
async function show(file: Buffer, name = "EG.pdf"): Promise<void> {
  await fill({ sites: [site({ id: "s" })], notices: [] }, "/baustellen/s");
  const chooser = page.waitForEvent("filechooser");
  await button("Plan hochladen").click();
  await (await chooser).setFiles({ name, mimeType: "", buffer: file });
}

test("scale and rooms are read; what is measured becomes an offer, to the last decimal", async () => {
  const content = "BT /F 12 Tf 72 100 Td (M 1:100) Tj 0 60 Td (Bad 6,455 m2) Tj ET";
  await show(pdfOf({ content }));
  // The list rounds 6,455 to two decimals. The offer at the end of this test has to get the value
  // as it was read.
  await expect.poll(() => texts(".plan-rooms li").then(String)).toContain("Bad 6,46 m²");
  // Whoever moves the plan with the arrow keys keeps its scale.
  await page.locator(".plan-stage:focus").waitFor();
  const sheet = page.locator(".plan-sheet");
  // Turns points of the sheet, counted from its top left, into positions on the screen. The sheet
  // is measured anew at each call because zooming and moving change it. Width serves for both
  // directions, as the sheet keeps its proportions.
  const at = async (x: number, y: number) => {
    const box = await sheet.boundingBox();
    if (!box) throw new Error("No sheet");
    return [box.x + (x * box.width) / 720, box.y + (y * box.width) / 720] as const;
  };
  const click = async (x: number, y: number) => page.mouse.click(...(await at(x, y)));

  await button("Fläche").click();
  // Two inches by one, at 1:100 that is 5,08 m by 2,54 m. The fifth click lands one point beside
  // the first corner and closes the area, so four points are stored and not five.
  for (const [x, y] of [
    [72, 72],
    [216, 72],
    [216, 144],
    [72, 144],
    [73, 73],
  ] as const) {
    await click(x, y);
  }
  await button("Länge").click();
  await click(300, 72);
  // The double click sets the second point and ends the line. Its second half must not add a third
  // point.
  await page.mouse.dblclick(...(await at(372, 72)));
  const marks = async () => (await data()).sites[0]?.plans?.[0]?.marks ?? [];
  expect((await marks()).map(({ type, pts, label }) => [type, pts.length, label])).toEqual([
    ["area", 4, "Fläche 1"],
    ["len", 2, "Länge 1"],
  ]);
  // What lies beside a label never covers it.
  const order = await page
    .locator(".overlay")
    .evaluate((svg) =>
      Array.from(svg.querySelectorAll("polygon, polyline, text"), ({ tagName }) => tagName),
    );
  // Shapes come first and texts after them, since in an SVG what comes later is painted on top.
  expect(order).toEqual(["polygon", "polyline", "text", "text"]);
  // The ground of a label is as long as its words, also in capitals.
  await page.locator(".marks-list input").first().fill("WOHNZIMMER MIT WINTERGARTEN");
  // How far the ground reaches beyond the right end of its words. The ground is the element just
  // before the text; a negative result would mean that the words stick out.
  const left = () =>
    page
      .locator(".overlay text")
      .first()
      .evaluate((text) => {
        const { right = 0 } = text.previousElementSibling?.getBoundingClientRect() ?? {};
        return right - text.getBoundingClientRect().right;
      });
  await expect.poll(left).toBeGreaterThan(0);
  // Escape ends the open line only.
  await click(400, 72);
  await page.keyboard.press("Escape");
  expect(await sheet.count()).toBe(1);

  // Turned too far, the wheel takes hold again at once.
  const zooms = await page.locator(".plan-stage").evaluate(async (stage) => {
    const { x, y } = stage.getBoundingClientRect();
    const zooms: number[] = [];
    // Pairs of how often the wheel turns and how far. The second pair turns on at the lower limit,
    // and the third shows that a single turn back works at once, so turns beyond the limit aren't
    // saved up.
    for (const [times, deltaY] of [
      [60, 100],
      [9, 100],
      [1, -100],
      [60, -100],
      // Fingers on a touchpad
      [10, 4],
    ] as const) {
      const turn = { ctrlKey: true, deltaY, clientX: x + 300, clientY: y + 300 };
      for (let i = 0; i < times; i++) stage.dispatchEvent(new WheelEvent("wheel", turn));
      // Gives the page time to draw the new size before it is measured.
      await new Promise((done) => setTimeout(done));
      const { width = 0 } = stage.querySelector(".plan-sheet")?.getBoundingClientRect() ?? {};
      // The sheet is 720 points wide, so dividing by 7.2 gives percent.
      zooms.push(Math.round(width / 7.2));
    }
    return zooms;
  });
  // The limits are 5 and 1200 percent. Ten small turns of 4 lead from 1200 to 804, so the step
  // depends on how far the wheel turns and not just on its direction.
  expect(zooms).toEqual([5, 5, 6, 1200, 804]);
  // A button let go outside holds the plan no longer.
  const [right, top] = await page.locator(".plan-stage").evaluate((stage) => {
    const { right, top } = stage.getBoundingClientRect();
    return [right, top];
  });
  await page.mouse.move(right - 3, top + 200);
  await page.mouse.down();
  // The button is released outside the stage, where the stage itself doesn't get the event. If it
  // went on dragging, the move back without a button would shift the sheet.
  await page.mouse.move(right + 50, top + 200);
  await page.mouse.up();
  const before = await at(0, 0);
  await page.mouse.move(right - 200, top + 100);
  expect(await at(0, 0)).toEqual(before);
  await button("Einpassen").click();

  // The point below the pointer stays there.
  const [x, y] = await at(216, 144);
  await page.mouse.move(x, y);
  await page.keyboard.down("Control");
  for (let i = 0; i < 8; i++) await page.mouse.wheel(0, -100);
  await page.keyboard.up("Control");
  // Eight steps of zoom may shift the point by less than three pixels in sum. Polled, because the
  // sheet is redrawn after the wheel events.
  await expect
    .poll(async () => {
      const [nowX, nowY] = await at(216, 144);
      return Math.hypot(nowX - x, nowY - y) < 3;
    })
    .toBe(true);

  // Meanwhile somebody names the customer, who reads French.
  await page.evaluate(
    (cust) => {
      const { customers, sites } = KX.S.data as FirmData;
      customers.push(cust);
      for (const site of sites) site.customerId = cust.id;
    },
    customer({ lang: "fr" }),
  );
  await button("Als Aufmaß in neues Angebot").click();
  // Four rows for three positions: one row has no field for the unit and stands before the length,
  // which is the third name but the second unit.
  await expect.poll(() => page.locator(".pos").count()).toBe(4);
  await expect
    .poll(async () => (await toasts()).join())
    .toContain("3 Positionen aus dem Plan übernommen");
  expect(await page.locator(".pos").getByLabel("Menge").last().inputValue()).toBe("6,455");
  // The mark was stored as "Länge 1". The name is put into the customer's language when the offer
  // is made, although he was assigned after measuring.
  expect(await page.locator(".pos .name").nth(2).inputValue()).toBe("Longueur 1");
  const units = await page.locator(".pos").getByLabel("Einheit").all();
  expect(await Promise.all(units.map((unit) => unit.inputValue()))).toEqual(["m²", "lfm", "m²"]);
});

test("rings lie on their rooms, also on pages that are turned or cut", async () => {
  const room = "BT /F 30 Tf 200 200 Td (Bad) Tj 0 -40 Td (6,45 m2) Tj ET";
  // The same room on an upright page, on one that the file turns, and on one cut out of a larger
  // area. Looked at, all three are 720 by 360 points with the words in the same place.
  await show(
    pdfOf(
      { content: `${room} BT /F 9 Tf 9 9 Td (1:100) Tj ET` },
      { content: room, box: "/MediaBox[0 0 360 720]/Rotate 90", turn: "0 1 -1 0 360 0 cm" },
      {
        content: room,
        box: "/MediaBox[-90 -90 990 990]/CropBox[100 50 820 410]",
        turn: "1 0 0 1 100 50 cm",
      },
    ),
    "Grundriss Dachgeschoss mit Gauben und Treppenhaus.pdf",
  );
  // In a small window only the title gives way.
  await page.setViewportSize({ width: 980, height: 640 });
  // Counts buttons that begin more than two pixels before their left neighbour ends. The first has
  // no neighbour and is compared with 0.
  const covered = await page.locator(".viewer-bar button").evaluateAll((buttons) => {
    const edges = buttons.map((button) => button.getBoundingClientRect());
    return edges.filter(({ left }, i) => left < (edges[i - 1]?.right ?? 0) - 2).length;
  });
  expect(covered).toBe(0);
  for (let number = 1; number <= 3; number++) {
    await page.getByText(`Seite ${number} von 3`).waitFor();
    await expect.poll(() => texts(".plan-rooms li")).toEqual(["Bad 6,45 m²"]);
    await page.locator(".plan-rooms li").hover();
    const ring = await page.locator(".ring").evaluate((ring) => {
      // Rounded to steps of five points, so that small differences in letter widths don't matter.
      return ["cx", "cy"].map((name) => Math.round(Number(ring.getAttribute(name)) / 5));
    });
    // The ring lies on the line with the area. That line starts at 200 and is about 108 points
    // wide, so its middle is near 254; its height is 360 − 160 = 200, counted from the top.
    // Divided by five this gives 51 and 40.
    expect(ring, String(number)).toEqual([51, 40]);
    // Whoever takes a scale away that was read doesn't get it again.
    if (number === 1) await page.locator(".measures select").selectOption("— wählen —");
    if (number < 3) await page.getByLabel("Nächste Seite").click();
  }
  // One click for each character of the text, so two clicks lead from page 3 back to page 1.
  for (const _ of "21") await page.getByLabel("Vorherige Seite").click();
  await expect.poll(() => texts(".plan-rooms li")).toEqual(["Bad 6,45 m²"]);
  // The page still contains "1:100", but the choice made by hand outlasts leaving and coming back.
  expect(await texts(".measures section p").then(String)).toContain("Kein Maßstab.");
});

test("a known distance gives the scale, also when another computer replaced the site meanwhile", async () => {
  await show(pdfOf({ content: "" }));
  await page.getByText("kein lesbarer Text").waitFor();
  await button("Kalibrieren").click();
  const { x = 0, y = 0, width = 0 } = (await page.locator(".plan-sheet").boundingBox()) ?? {};
  await page.mouse.click(x + 10, y + 10);
  // Half the sheet's width is 360 points, however large the sheet is shown.
  await page.mouse.click(x + 10 + width / 2, y + 10);
  await page.evaluate(() => {
    const data = KX.S.data as FirmData;
    // The open viewer now may hold a site that no longer belongs to the data. The scale has to be
    // written to the plan in the new list, which is read again at the end.
    data.sites = structuredClone(data.sites);
  });
  // A length of zero would make every measure zero, so it is refused and the field stays open for
  // another value.
  await field("Länge in Metern").fill("0");
  await press("Übernehmen");
  await page.getByText("Bitte eine Länge größer 0 angeben.").waitFor();
  await field("Länge in Metern").fill("3,6");
  await press("Übernehmen");
  await page.getByText("Kalibriert mit einer bekannten Strecke.").waitFor();
  // Half the page, 360 points, is 3.6 m.
  const [plan] = (await data()).sites[0]?.plans ?? [];
  // 3,6 m over 360 points are 0,01 m per point, stored under the page's number. The tolerance
  // covers clicks that land on whole pixels.
  expect(plan?.scale[1]).toEqual({ m: expect.closeTo(0.01, 4), cal: true });
  expect((await toasts()).join()).not.toContain("Noch kein Maßstab");
});

test("what is measured for a French customer is named in his language", async () => {
  await page.evaluate(() => {
    // Set before the plan is shown, since show fills sites and notices but not the settings. Here
    // the firm's own document language decides; no customer has been given one.
    (KX.S.data as FirmData).settings.docLang = "fr";
  });
  await show(pdfOf({ content: "BT /F 12 Tf 72 100 Td (F: 3 m2) Tj ET" }));
  // The text has an area but no room name, so the program supplies the word "Pièce".
  await expect.poll(() => texts(".plan-rooms li")).toEqual(["Pièce 3,00 m²"]);
  await button("Länge").click();
  const { x = 0, y = 0 } = (await page.locator(".plan-sheet").boundingBox()) ?? {};
  await page.mouse.click(x + 10, y + 10);
  await page.mouse.click(x + 90, y + 10);
  // Enter ends the line as a double click does, and the mark gets its name at that moment.
  await page.keyboard.press("Enter");
  await expect.poll(() => page.locator(".marks-list input").inputValue()).toBe("Longueur 1");

  // It is drawn only where it belongs: not before the page is there.
  await dialog().getByLabel("Schließen").click();
  await closed();
  // Opens the plan and looks again and again inside the page, so that the lines are counted in the
  // moment the sheet appears. A second call from here would come too late to see it.
  const early = await button("Öffnen").evaluate(async (button: HTMLElement) => {
    button.click();
    while (!document.querySelector(".plan-sheet")) await new Promise((done) => setTimeout(done));
    return document.querySelectorAll(".plan-sheet polyline").length;
  });
  expect(early).toBe(0);
  await page.locator(".plan-sheet polyline").waitFor({ state: "attached" });
});

test("a plan that can't be drawn says so", async () => {
  // Replaces the page's clock before the plan is opened, so that timers started while drawing can
  // be moved forward by hand.
  await page.clock.install();
  // The picture claims 60000 by 60000 pixels in three colours, about 10,8 GB unpacked, while its
  // data are three bytes.
  await show(pdfOf({ content: "/Huge Do" }));
  await page.getByText("kein lesbarer Text").waitFor();
  // It would be drawn for ever.
  await expect
    .poll(async () => {
      // Moves on by 70 seconds with each attempt. It is repeated because the time limit counts
      // only from the moment the drawing has started.
      await page.clock.fastForward(70_000);
      return texts(".plan-stage").then(String);
    })
    .toContain("Plan konnte nicht geöffnet werden: Die PDF-Datei ist zu aufwendig.");
});

test("what a plan is called changes nothing else that happened to it meanwhile", async () => {
  const plan: Drawing = {
    ...{ id: "p", title: "Grundriss", kind: "pdf", ext: "pdf", size: 1, pages: 1 },
    ...{ date: "2026-03-05", scale: {}, marks: [] },
  };
  await fill({ sites: [site({ id: "s", plans: [plan] })], notices: [] }, "/baustellen/s");
  await page.locator(".plan-rows").getByLabel("Aktionen").click();
  await page.getByRole("menuitem", { name: "Planangaben" }).click();
  await field("Bezeichnung").fill("Dachgeschoss");
  // The dialog was opened while the plan had no status. Saving must write just what was edited
  // there; writing back the whole plan as it was on opening would undo the archiving.
  await page.evaluate(() => {
    const [plan] = (KX.S.data as FirmData).sites[0]?.plans ?? [];
    if (plan) plan.status = "archiviert";
  });
  await press("Speichern");
  await closed();
  const { sites, notices } = await data();
  expect(sites[0]?.plans).toMatchObject([{ title: "Dachgeschoss", status: "archiviert" }]);
  // Renaming is no new version, so the others get no notice of it.
  expect(notices).toEqual([]);
});
