// A letter of any length reads well on every page: nothing stands alone, nothing is lost.

import { afterAll, beforeAll, expect, test } from "vitest";
import { fontFiles } from "../../../../scripts/fontFiles.ts";
import { type CountryCode, fmtAmount, fmtMoney } from "../../base/money.ts";
import * as region from "../../base/region.ts";
import type { Settings } from "../../data/settings.ts";
import * as calc from "../calc.ts";
import type { Doc, Item } from "../doc.ts";
import { customer, firm, invoice, item, offer, title } from "../fixtures.ts";
import type { Page, PageItem } from "../page.ts";
import { useFonts } from "../ttf.ts";
import { BOTTOM, CONT_TOP, H, ML, MM } from "./geometry.ts";
import * as layout from "./index.ts";
import { collisions, read, rightEdge, type TextItem, textsOf } from "./inspect.ts";

// Wrapping and page breaks depend on measured text widths, so the fonts have to be there before
// any layout runs. They are taken away again afterwards, as they are set for the whole module.
beforeAll(() => useFonts(fontFiles));
afterAll(() => useFonts({}));

/**
 * The slip takes up the lowest 105 mm of the page; y grows downwards, so larger values lie inside
 * it.
 */
const SLIP_TOP = H - 105 * MM;
const SLIP_TEXTS = ["Empfangsschein", "Zahlteil", "Referenz", "Währung", "Betrag", "Annahmestelle"];

/** Positions of very different height, with or without titles between them. */
function positions(count: number, hasTitles: boolean): Item[] {
  // The text is repeated 0, 2, 4, 1, 3 times and then from the start again, so that neighbouring
  // rows differ in height and page ends fall at many different places.
  return Array.from({ length: count }, (_, index) => {
    const position = item({
      desc: "Sorgfältig ausgeführt und sauber hinterlassen. ".repeat((index * 7) % 5),
      qty: index + 1,
    });
    // A title precedes the positions with index 0, 4, 8 and so on, numbered "Gewerk 1", "Gewerk
    // 2", "Gewerk 3". The last section may have fewer than four positions.
    const isFirst = hasTitles && index % 4 === 0;
    return isFirst ? [title(`Gewerk ${index / 4 + 1}`), position] : [position];
  }).flat();
}

const GREETINGS = ["Mit freundlichen Grüßen", "Freundliche Grüsse"];

interface Row {
  kind: "position" | "title" | "section sum" | "total";
  /** "2.3" for a position, "2" for a title and its sum. */
  number: string;
  y: number;
}

/** The rows of a page's table and totals, from top to bottom. */
function rowsOf(page: Page): Row[] {
  const texts = textsOf(page);
  // A row is recognised by its number, which stands 5 to the right of the margin. The tolerance
  // absorbs rounding, and the column's own heading "Pos." is left out. If the table's inner margin
  // changes, this has to change with it.
  const atLeft = (text: TextItem) => Math.abs(text.x - (ML + 5)) < 0.01 && text.v !== "Pos.";
  return texts
    .flatMap((text): Row[] => {
      const { v, y, f } = text;
      if (atLeft(text)) return [{ kind: f === "B" ? "title" : "position", number: v, y }];
      // Sums of sections have no number in the first column, so it is read from their label:
      // "Summe 2 Gewerk" gives "2".
      const sum = /^Summe (\d+) Gewerk/.exec(v);
      if (sum) return [{ kind: "section sum", number: sum[1] ?? "", y }];
      // Only the label of an invoice is known as a total, so `check` suits invoices and not
      // quotes.
      return v === "Rechnungsbetrag" ? [{ kind: "total", number: "", y }] : [];
    })
    .sort((a, b) => a.y - b.y);
}

function check(document: Doc, pages: readonly Page[], name: string): void {
  const rows = pages.map(rowsOf);
  const tot = calc.totals(document);
  const numbers = Object.values(calc.positions(document.items));
  // Sums and the total are left out, since a section sum bears the same number as its title.
  // Comparing the whole list in order catches a row that is lost, printed twice or out of place.
  const printed = rows.flat().filter(({ kind }) => kind === "position" || kind === "title");
  expect(
    printed.map(({ number }) => number),
    `${name}: every row once`,
  ).toEqual(numbers);

  pages.forEach((page, index) => {
    const where = `${name}, page ${index + 1}`;
    expect(collisions(page), where).toEqual([]);
    // What stands above `CONT_TOP` is the header and what stands below `BOTTOM` the footer, and
    // neither makes a page count as filled. On a page with a slip the texts of the slip count too,
    // so that it may stand alone.
    const body = textsOf(page).filter(({ y }) => y > CONT_TOP && y < (page.slip ? H : BOTTOM));
    expect(body.length, `${where} is not empty`).toBeGreaterThan(0);

    const own = rows[index] ?? [];
    const hasHeader = textsOf(page).some(({ v }) => v === "Bezeichnung");
    // This works both ways: a page with any row, even just the total, must repeat the table's
    // header, and a page without rows must not show one.
    expect(hasHeader, `${where}: header with rows`).toBe(own.length > 0);
    own.forEach(({ kind, number }, row) => {
      const before = own[row - 1];
      const after = own[row + 1];
      // A title that ends its page has no next row, so the kind is undefined and the check fails.
      if (kind === "title") expect(after?.kind, `${where}: title ${number}`).toBe("position");
      if (kind === "section sum") {
        // The row above sum "2" has to be a position such as "2.3" on the same page.
        expect(before?.number, `${where}: sum ${number}`).toMatch(RegExp(`^${number}\\.`));
      }
      if (kind === "total") expect(before, `${where}: the total has company`).toBeDefined();
    });
  });

  const end = pages.findLast((page) => textsOf(page).some(({ v }) => GREETINGS.includes(v)));
  // On the page with the slip, the letter ends where the slip begins; its texts must not pass for
  // company of the closing.
  const foot = end?.slip ? SLIP_TOP : BOTTOM;
  const letter = textsOf(end as Page).filter(({ y }) => y > CONT_TOP && y < foot);
  // The closing itself is reckoned as two texts, or three with an outro. The page has to hold more
  // than that.
  const closing = document.outro ? 3 : 2;
  expect(letter.length, `${name}: the closing has company`).toBeGreaterThan(closing);

  const last = pages.find((page) => rowsOf(page).some(({ kind }) => kind === "total"));
  // Net, tax and gross must all be found on the page that bears the total's label, so the block of
  // sums is never split.
  const sums = textsOf(last as Page).map(({ v }) => v);
  expect(sums, `${name}: all sums on one page`).toEqual(
    expect.arrayContaining([fmtMoney(tot.net), fmtMoney(tot.vat), fmtMoney(tot.gross)]),
  );
  const all = pages.flatMap((page) => textsOf(page).map(({ v }) => v));
  // Each line's net amount has to turn up on some page; which one doesn't matter here.
  for (const net of Object.values(tot.lines)) expect(all).toContain(fmtAmount(net));
}

function checkSlip(pages: readonly Page[], name: string): void {
  const slips = pages.filter(({ slip }) => slip);
  // Comparing with a list of one page checks two things at once: there is exactly one slip, and it
  // is on the last page.
  expect(slips, `${name}: one slip, on the last page`).toEqual([pages.at(-1)]);
  const [page] = slips as [Page];
  const texts = textsOf(page);
  const inSlip = texts.filter(({ y }) => y > SLIP_TOP).map(({ v }) => v);
  expect(inSlip, name).toEqual(expect.arrayContaining(SLIP_TEXTS));
  expect(page.items.filter(({ t }) => t === "qr").length, name).toBe(1);
  // Small print up to size 7 is ignored. The 0 keeps the maximum finite when nothing stands above
  // the slip, as on a page of its own. The distance of 8 is the limit that `qrBill` itself applies
  // before it moves to a new page.
  const above = texts.filter(({ y, s }) => y <= SLIP_TOP && s > 7).map(({ y }) => y);
  expect(Math.max(0, ...above), `${name}: the letter ends above the slip`).toBeLessThan(
    SLIP_TOP - 8,
  );
}

for (const land of ["DE", "CH", "FR"] satisfies CountryCode[]) {
  test(`invoices with 1 to 60 positions, ${land}`, () => {
    const s = firm(land);
    for (let count = 1; count <= 60; count++) {
      for (const hasTitles of [false, true]) {
        // Odd counts are laid out without a closing text, even ones with that of the fixture, so
        // both forms meet many page ends.
        const outro = count % 2 ? { outro: "" } : {};
        const document = invoice({ items: positions(count, hasTitles), ...outro });
        const name = `${count} positions${hasTitles ? " with titles" : ""}`;
        // In German also for France: the checks read the labels.
        const pages = layout.invoice(document, { s, lang: "de", cust: document.cust });
        check(document, pages, name);
        if (land === "CH") checkSlip(pages, name);
        else expect(pages.some(({ slip }) => slip)).toBe(false);
      }
    }
  });
}

test("amount, code and greeting of 200 letters with 2 to 7 positions stand on one page", () => {
  // A fixed seed makes the same 200 letters in every run, so a failing number can be looked into
  // again. One more or one less call of `random` shifts all letters after it.
  let state = 7;
  const random = (below: number) => {
    // `Math.imul` and `>>> 0` keep the state a whole number from 0 to 2^32 - 1. Divided by 2^32 it
    // stays below 1, so `random(9)` gives 0 to 8.
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) >>> 0;
    return Math.floor((state / 2 ** 32) * below);
  };
  const lands = ["DE", "CH", "FR"] as const;
  const settings = lands.map((land) => firm(land));
  for (let run = 0; run < 200; run++) {
    const s = settings[run % 3] as Settings;
    // All settings were built before the loop, and the layouts read the region from the module, so
    // it must be set again for each letter to fit its firm.
    region.set(lands[run % 3] as CountryCode);
    const position = () => item({ desc: "Sorgfältig ausgeführt. ".repeat(random(9)) });
    // `position` is called anew for each entry, so every item draws a text length of its own; the
    // count runs from 2 to 7.
    const items = Array.from({ length: 2 + random(6) }, position);
    if (random(3) === 0) items.unshift(title("Garten"));
    const cust = random(2) ? customer() : customer({ type: "firma", company: "Wohnbau GmbH" });
    const ctx = { s, cust, lang: "de" } as const;
    const outro = "Wir bedanken uns für die gute Zusammenarbeit. ".repeat(random(4));
    const letter = { items, cust, outro };
    // The layouts are wrapped in functions so that only the drawn one is carried out.
    const pages = [
      () => layout.invoice(invoice(letter), ctx),
      () => layout.quote(offer(letter), ctx),
      () => layout.quote(offer(letter), { ...ctx, variant: "ab" }),
    ][random(3)]?.() as Page[];

    const greets = (page: Page) => textsOf(page).some(({ v }) => GREETINGS.includes(v));
    // Only pages with the greeting are read, so the match below fails when the sum's label and
    // amount stand on a page before it.
    const text = read(pages.filter(greets));
    const name = `letter ${run} of ${pages.length} pages`;
    expect(text, name).toMatch(/(Rechnungsbetrag|Angebotssumme|Auftragssumme)\n.*\d/);
    const hasCode = pages.some((page) => page.items.some(({ t }) => t === "qr"));
    if (hasCode) expect(read(pages.slice(-1)), name).toMatch(/GiroCode|Zahlteil/);
    expect(read(pages.slice(-1)), `${name}: the last one names an amount`).toMatch(
      /(Rechnungsbetrag|Angebotssumme|Auftragssumme|Betrag\nCHF)\n.*\d/,
    );
  }
});

test("wherever a table ends, the sum takes the greeting along, and no page is empty", () => {
  const s = firm("FR");
  const pause = item({ kind: "break" });
  const letter = (lines: number, fields: Partial<Doc>) => {
    const pages = layout.invoice(invoice(fields), { s, cust: null });
    // The line breaks around the text demand a line of its own, not a mention within a sentence.
    // The result is the index of the first such page, or -1.
    const has = (text: string) => pages.findIndex((page) => read([page]).includes(`\n${text}\n`));
    for (const page of pages) {
      const body = textsOf(page).filter(({ y }) => y > CONT_TOP && y < BOTTOM);
      expect(body.length, `${lines} lines`).toBeGreaterThan(0);
    }
    return { sum: has("Rechnungsbetrag"), greeting: has("Mit freundlichen Grüßen") };
  };
  for (let lines = 1; lines < 60; lines++) {
    const long = item({ desc: Array(lines).fill("Zeile").join("\n") });
    // Each round makes the last row one line higher, so the end of the table moves down the page
    // step by step.
    const { sum, greeting } = letter(lines, { items: [item(), pause, long], outro: "" });
    expect(greeting, `${lines} lines`).toBe(sum);
    // The number of payment terms shifts the height below the table as well. `letter` uses this
    // same settings object, and what matters here is its own check that no page is empty.
    for (const terms of ["", "1", "1\n2", "1\n2\n3"]) {
      s.fr.discount = terms;
      letter(lines, { items: [item(), pause], outro: Array(lines).fill("Bedingung").join("\n") });
    }
  }
});

test("a letter without a payment text never ends with a page of nothing but the closing", () => {
  const s = firm("DE");
  // The options are copied, because the order confirmations in this test still use the unchanged
  // settings.
  const codeless = { ...s, options: { ...s.options, giroCode: false } };
  const firmCustomer = customer({ type: "firma", company: "Wohnbau GmbH" });
  // Private customers can get the note on labour costs and firms can't, so the two letters differ
  // in height below the totals.
  for (const cust of [customer(), firmCustomer]) {
    for (let count = 1; count <= 60; count++) {
      const items = Array.from({ length: count }, () => item({ desc: "" }));
      const letters = [
        layout.quote(offer({ items }), { s, cust, variant: "ab" }),
        layout.invoice(invoice({ items, payText: "" }), { s: codeless, cust }),
      ];
      for (const pages of letters) {
        const body = textsOf(pages.at(-1) as Page).filter(({ y }) => y > CONT_TOP && y < BOTTOM);
        expect(body.length, `${count} positions, ${cust.type}`).toBeGreaterThan(3);
      }
    }
  }
});

test("a note below the totals is read on one page, wherever that ends", () => {
  const s = firm("DE");
  for (let lines = 1; lines < 30; lines++) {
    for (const desc of ["", "Beschreibung"]) {
      // The growing intro pushes the notes down line by line, so that the page ends before, within
      // and after them.
      const intro = Array(lines).fill("Zeile").join("\n");
      const document = invoice({ intro, items: [item({ desc })] });
      const pages = layout.invoice(document, { s, cust: document.cust });
      // The notes are wrapped when drawn, and a dot in a pattern matches no line break, so the
      // lines are joined with spaces.
      const parts = pages.map((page) => read([page]).replaceAll("\n", " "));
      // Each pattern spans its note from near the start to the last words. A note divided between
      // two pages matches on neither, which gives 0 instead of 1.
      for (const note of [/§ 35a EStG.*USt\. = 57,12 €\./, /verpflichtet.*Satz 5 UStG\)\./]) {
        const name = `${lines} lines, "${desc}"`;
        expect(parts.filter((part) => note.test(part)).length, `${name}, ${note}`).toBe(1);
      }
    }
  }
});

test("a short invoice stays on one page, its closing beside the code if need be", () => {
  const s = firm("DE");
  for (const outro of ["", "Wir bedanken uns für die gute Zusammenarbeit. ".repeat(2)]) {
    for (let count = 1; count <= 3; count++) {
      const items = Array.from({ length: count }, () => item());
      const document = invoice({ items, outro });
      const pages = layout.invoice(document, { s, cust: document.cust });
      const name = `${count} positions, "${outro}"`;
      check(document, pages, name);
      expect(pages.length, name).toBe(1);

      const [page] = pages as [Page];
      const code = page.items.find(({ t }) => t === "qr") as Extract<PageItem, { t: "qr" }>;
      // The captions in the code's box are centred, so asking for left-aligned texts leaves just
      // the writing beside it. The extra 20 takes in the lower part of the box.
      const beside = textsOf(page).filter(
        ({ a, y }) => a === "l" && y > code.y && y < code.y + code.size + 20,
      );
      const right = Math.max(...beside.map(rightEdge));
      // The code stands 8 inside its box, so this limit is the box's left edge.
      expect(right, `${name}: nothing runs into the code`).toBeLessThan(code.x - 8);
    }
  }
});

test("a long closing text keeps its last line with the greeting and the box to sign", () => {
  const s = firm("DE");
  for (let lines = 10; lines < 60; lines++) {
    const outro = Array(lines).fill("Bedingung").join("\n");
    const letters = [
      layout.invoice(invoice({ outro }), { s, cust: null }),
      layout.quote(offer({ outro }), { s, cust: null }),
    ];
    for (const pages of letters) {
      // Counting over all pages shows that no line is lost or repeated at a page break.
      expect(read(pages).match(/Bedingung/g)?.length).toBe(lines);
      expect(read(pages.slice(-1)), `${lines} lines`).toMatch(/Bedingung\nMit freundlichen Grüßen/);
    }
  }
});

test("a large picture in the last position doesn't leave the first page empty", () => {
  const s = firm("DE");
  const img = {
    id: "p",
    ext: "jpg",
    mime: "image/jpeg",
    size: 0,
    w: 500,
    h: 900,
    sz: "L",
  } as const;
  // The picture's row comes first in the table, right after a title, and after another position:
  // in each case it has to start on the first page, and the letter may take no more than two.
  for (const items of [
    [item({ img })],
    [title("Garten"), item({ img })],
    [item(), item({ img })],
  ]) {
    const document = invoice({ items });
    const pages = layout.invoice(document, { s, cust: document.cust });
    expect(pages[0]?.items.some(({ t }) => t === "img")).toBe(true);
    expect(pages.length).toBe(2);
  }
});
