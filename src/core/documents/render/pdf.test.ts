/*
 * Writes small documents and has PDF tools read them back, so that text, attachments, QR codes and
 * archive faults are judged from the finished file. A second group skips the file and compares the
 * operators that `content` returns for single items; the last test looks at the dates of `stamp`
 * alone. The fonts are shared state: the first group puts them in place and takes them out again,
 * and the plain file tested after it depends on their absence.
 */
import { afterAll, beforeAll, describe, expect, test, vi } from "vitest";
import { fontFiles } from "../../../../scripts/fontFiles.ts";
import { archiveFaults } from "../../../../scripts/pdfArchive.ts";
import {
  attachment,
  attachmentNames,
  damage,
  qrText,
  savePdf,
  words,
} from "../../../../scripts/pdfTools.ts";
import { b64ToBytes } from "../../base/bytes.ts";
import type { Page, PageItem } from "../page.ts";
import { encode } from "../qr.ts";
import { useFonts } from "../ttf.ts";
import { content, UsedCharacters } from "./content.ts";
import { type PdfInfo, pdf, pdfa } from "./index.ts";
import { stamp } from "./xmp.ts";

/**
 * `more` is spread last, so it wins over these defaults.
 */
const text = (v: string, more: Partial<PageItem> = {}): PageItem =>
  ({ t: "text", x: 50, y: 100, v, s: 10, f: "R", c: "#000000", a: "l", ...more }) as PageItem;

/**
 * `JPEG()` runs while the module loads. That works because function declarations are hoisted; a
 * `const` further down would throw here.
 */
const red = { w: 4, h: 2, data: b64ToBytes(JPEG()) };

/**
 * Parentheses, a control character, `&` and `<` all need care in PDF strings or in XML. The
 * attachments are out of order by name, the bytes 0, 255, 10 are not valid UTF-8, and
 * `zugferd.file` matches the second attachment. Months count from 0, so 2 is March.
 */
const invoice: PdfInfo = {
  title: "Rechnung „(1)“\u0007",
  author: "Müller & Söhne",
  subject: "Küche <neu>",
  lang: "de-CH",
  date: new Date(2026, 2, 29, 1, 5, 9),
  zugferd: { file: "factur-x.xml", level: "EN 16931" },
  attachments: [
    { name: "zeiten.bin", data: Uint8Array.of(0, 255, 10) },
    { name: "factur-x.xml", data: "<a>ü</a>", mime: "text/xml", rel: "Alternative" },
  ],
};

/** Every character that the fonts can show, in words that no reader joins or splits. */
function allCharacters(): string[] {
  const decoder = new TextDecoder("windows-1252");
  // 0xdf codes from 0x21 on end exactly at 0xff. The plain blank, 0x20, stays out because it would
  // separate words.
  const codes = Array.from({ length: 0xdf }, (_, i) => i + 0x21);
  // 0x7f is a control character, 0xa0 a blank, and the other five have no character in
  // Windows-1252. That leaves 216.
  const shown = codes.filter((code) => ![0x7f, 0x81, 0x8d, 0x8f, 0x90, 0x9d, 0xa0].includes(code));
  return shown.map((code) => decoder.decode(Uint8Array.of(code)));
}

describe("with fonts at hand", () => {
  // `pdf` asks for the fonts on each call, so they must be set before the first test runs.
  beforeAll(() => useFonts(fontFiles));
  afterAll(() => useFonts({}));

  test("every character reaches poppler and mupdf, in a sound archive file", () => {
    const characters = allCharacters();
    // A grid of 25 to a row for each style: character 30 of the first style lands at x = 40 + 5 *
    // 20 = 140, y = 50 + 20 = 70. The 216 characters fill nine rows, 160 points from first to
    // last, so blocks 250 apart don't touch.
    const items = (["R", "B", "I"] as const).flatMap((f, style) =>
      characters.map((v, i) =>
        text(v, { f, x: 40 + (i % 25) * 20, y: 50 + style * 250 + Math.floor(i / 25) * 20 }),
      ),
    );
    const path = savePdf(pdf([{ items }, { items: [text("12,50\u00a0€")] }], invoice));
    expect(damage(path)).toBe("");
    expect(archiveFaults(path)).toEqual([]);
    // A soft hyphen is drawn, and read, as a hyphen.
    const page = characters.map((char) => char.replace("\u00ad", "-"));
    // The three styles follow each other on the first page. The no-break blank on the second still
    // parts the amount from its currency sign.
    const expected = [...page, ...page, ...page, "12,50", "€"];
    expect(words(path, "mupdf")).toEqual(expected);
    expect(words(path, "poppler")).toEqual(expected);
  });

  test("a page that needs no plain blank still shows its narrow one", () => {
    // The font is built from the characters used, here without a plain blank or a plain hyphen.
    const path = savePdf(pdf([{ items: [text("1\u00a0\u00ad")] }]));
    expect(archiveFaults(path)).toEqual([]);
  });

  test("attachments come out as they went in", () => {
    const path = savePdf(pdf([{ items: [] }], invoice));
    expect(archiveFaults(path)).toEqual([]);
    // By name, not in the order in which `invoice` lists them.
    expect(attachmentNames(path)).toEqual(["factur-x.xml", "zeiten.bin"]);
    expect(attachment(path, "factur-x.xml").toString()).toBe("<a>ü</a>");
    expect([...attachment(path, "zeiten.bin")]).toEqual([0, 255, 10]);
  });

  test("a QR code can be read from the page", () => {
    // The umlaut, the line break and the euro sign must all survive the symbol.
    const v = "Müller\nRE-1 €";
    const item: PageItem = { t: "qr", m: encode(v, "M"), x: 60, y: 60, size: 70 };
    expect(qrText(savePdf(pdf([{ items: [item] }])))).toBe(v);
  });

  test("a picture is stored once, a missing one leaves its place empty", () => {
    // "Plan 1/2" holds signs that a PDF name must escape, and "toString" exists on every plain
    // object without being a picture of its own.
    const show = (id: string): Page => ({ items: [{ t: "img", id, x: 0, y: 0, w: 40, h: 20 }] });
    const pages = [show("Plan 1/2"), show("Plan 1/2"), show("toString")];
    const file = pdf(pages, { images: { "Plan 1/2": red, unused: red } });
    const path = savePdf(file);
    expect(damage(path)).toBe("");
    expect(archiveFaults(path)).toEqual([]);
    // One character for each byte, so that the text parts of a binary file can be searched.
    const source = new TextDecoder("latin1").decode(file);
    // `split` gives one piece more than there are hits: one stored picture, and below two places
    // that draw it. In the name, #20 is the blank and #2F the slash.
    expect(source.split("/Subtype /Image")).toHaveLength(2);
    expect(source.split("/ImPlan#201#2F2 Do")).toHaveLength(3);
  });

  test("the same pages give the same file but for its id", () => {
    const write = () => {
      const file = new TextDecoder("latin1").decode(pdf([{ items: [text("Hallo")] }], invoice));
      // The lookbehind leaves "/ID " in the first piece and the group keeps the id itself, so
      // index 1 is the id and the rest stands around it. The fixed date of `invoice` keeps the
      // rest equal.
      return file.split(/(?<=\/ID )(.*) >>/);
    };
    const [first, second] = [write(), write()];
    // `\1` demands the same id twice.
    expect(first[1]).toMatch(/^\[<([\dA-F]{32})> <\1>\]$/);
    expect(first[1]).not.toBe(second[1]);
    expect(first.toSpliced(1, 1)).toEqual(second.toSpliced(1, 1));
  });
});

test("without fonts a plain file is written, which can't carry an invoice", () => {
  expect(pdfa()).toBe(false);
  // The same `invoice` as above, but its attachments don't get into a plain file.
  const file = pdf([{ items: [text("Größe"), text("12 €", { f: "B", y: 120 })] }], invoice);
  const path = savePdf(file);
  expect(new TextDecoder("latin1").decode(file)).toMatch(/^%PDF-1\.4\n/);
  expect(damage(path)).toBe("");
  expect(words(path, "poppler")).toEqual(["Größe", "12", "€"]);
  expect(attachmentNames(path)).toEqual([]);
});

describe("drawing operators", () => {
  // PDF counts y from the bottom, so 100 becomes 841.89 - 100 = 741.89. An "A" of size 10 is 6.67
  // wide: ending at 500 it starts at 493.33. Colours are parts of 255: 0x1c is 28 / 255 = 0.11.
  // The euro sign is byte 0x80, octal 200. In the QR case a module is 6 / 3 = 2 wide, so the first
  // two dark ones make one bar of 4 by 2.
  const cases: [name: string, item: PageItem, operators: string][] = [
    [
      "text with signs that strings need for themselves",
      text("a(b)\\€", { c: "#1c2380", f: "I" }),
      "BT /F3 10 Tf 0.11 0.137 0.502 rg 50 741.89 Td (a\\(b\\)\\\\\\200) Tj ET",
    ],
    [
      "text that ends at its place",
      text("A", { a: "r", x: 500 }),
      "BT /F1 10 Tf 0 0 0 rg 493.33 741.89 Td (A) Tj ET",
    ],
    [
      "text around its place",
      text("A", { a: "c", x: 500, f: "B" }),
      "BT /F2 10 Tf 0 0 0 rg 496.39 741.89 Td (A) Tj ET",
    ],
    ["text of which nothing can be shown", text("\u200b\u0301"), ""],
    [
      "a line in its usual width",
      { t: "line", x1: 1, y1: 1.89, x2: 9.999, y2: 841.894, c: "#ffffff" },
      "0.5 w 1 1 1 RG 1 840 m 10 0 l S",
    ],
    ["a signature of one dot", { t: "poly", pts: [[1, 1]], c: "#000000" }, ""],
    [
      "a signature",
      {
        t: "poly",
        c: "#000000",
        pts: [
          [1, 1.89],
          [2, 2.89],
          [3, 1.89],
        ],
      },
      "q 1 J 1 j 1 w 0 0 0 RG 1 840 m 2 839 l 3 840 l S Q",
    ],
    [
      "a box, filled first",
      { t: "rect", x: 10, y: 1.89, w: 20, h: 10, fill: "#ff0000", stroke: "#0000ff", lw: 2 },
      "1 0 0 rg 10 830 20 10 re f\n2 w 0 0 1 RG 10 830 20 10 re S",
    ],
    [
      "a box with round corners",
      { t: "rect", x: 0, y: 21.89, w: 30, h: 20, r: 10, fill: "#000000" },
      "0 0 0 rg 10 800 m 20 800 l 25.52 800 30 804.48 30 810 c 30 810 l 30 815.52 25.52 820 20 820 c 10 820 l 4.48 820 0 815.52 0 810 c 0 810 l 0 804.48 4.48 800 10 800 c h f",
    ],
    [
      "a QR symbol in bars",
      {
        t: "qr",
        x: 0,
        y: 1.89,
        size: 6,
        m: {
          size: 3,
          mod: [
            [1, 1, 0],
            [0, 0, 0],
            [1, 0, 1],
          ],
        },
      },
      "0 0 0 rg\n0 838 4 2 re\n0 834 2 2 re\n4 834 2 2 re\nf",
    ],
    [
      "a colour that is none",
      { t: "line", x1: 0, y1: 0, x2: 0, y2: 0, c: "red" },
      "0.5 w 0 0 0 RG 0 841.89 m 0 841.89 l S",
    ],
    ["a kind of item from a newer version", { t: "arc" } as unknown as PageItem, ""],
  ];
  test.each(cases)("%s", (_, item, operators) => {
    // Fresh characters and an empty picture map for each case, so none depends on another.
    expect(content({ items: [item] }, new UsedCharacters(), new Map())).toBe(operators);
  });
});

test("dates carry their zone", () => {
  const date = new Date(2026, 6, 1, 9, 5, 3);
  // Holds where local time is two hours ahead of UTC in July, so the zone of the machine matters.
  expect(stamp(date)).toEqual({ pdf: "D:20260701090503+02'00'", xmp: "2026-07-01T09:05:03+02:00" });
  const offset = vi.spyOn(date, "getTimezoneOffset");
  // The method counts minutes west of UTC: 210 means three and a half hours behind, hence the
  // minus.
  offset.mockReturnValue(210);
  expect(stamp(date).xmp).toBe("2026-07-01T09:05:03-03:30");
  offset.mockReturnValue(0);
  expect(stamp(date).pdf).toBe("D:20260701090503+00'00'");
});

/** Four pixels by two. */
function JPEG() {
  // The line breaks and indents of the template are no part of the Base64 and are stripped.
  return `/9j/4AAQSkZJRgABAQAAAQABAAD/2wBDAA0JCgsKCA0LCgsODg0PEyAVExISEyccHhcgLikxMC4pLSwzOko+MzZG
    NywtQFdBRkxOUlNSMj5aYVpQYEpRUk//2wBDAQ4ODhMREyYVFSZPNS01T09PT09PT09PT09PT09PT09PT09PT09PT09P
    T09PT09PT09PT09PT09PT09PT09PT09PT0//wAARCAACAAQDAREAAhEBAxEB/8QAFAABAAAAAAAAAAAAAAAAAAAABv/E
    ABoQAAAHAAAAAAAAAAAAAAAAAAABAgMTU5L/xAAVAQEBAAAAAAAAAAAAAAAAAAABBv/EAB0RAAAGAwEAAAAAAAAAAAAA
    AAABAgRT0RQVkZL/2gAMAwEAAhEDEQA/AA071q9GLzXM4k+SoGe6lV07H//Z`.replace(/\s+/g, "");
}
