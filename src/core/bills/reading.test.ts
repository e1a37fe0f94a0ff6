/*
 * Follows supplier bills from pieces of text on a page, rows of a scan, plain text and e-invoice
 * XML to the fields of a bill. Small layouts go through pageLines() or scanLines(), and some of
 * their lines on to parse(); long tables of texts go straight to parse(), and XML to einv(). Where
 * the shared data folder holds sample bills, whole files take the same way and end in applyText(),
 * which fills a blank bill; without them those tests are skipped. The two largest tables become
 * one test per entry while the file loads.
 */
import { readdirSync, readFileSync } from "node:fs";
import { getDocument } from "pdfjs-dist/legacy/build/pdf.mjs";
import { createWorker, PSM } from "tesseract.js";
import { afterAll, describe, expect, test } from "vitest";
import type { Cents } from "../base/money.ts";
import { type Bill, blank } from "./bill.ts";
import { type EInvoice, einv } from "./einvoice.ts";
import { applyText } from "./fill.ts";
import {
  amount,
  dateIn,
  linesOf,
  type OwnFirm,
  pageLines,
  parse,
  scanLines,
  type TextFields,
} from "./invoiceText.ts";
import type { Piece } from "./lines.ts";
import { xmlText } from "./xml.ts";

// linesOf() makes one blank of no-break spaces, tabs and runs of blanks, and drops empty lines.
// pageLines() gets its pieces in disorder: it has to sort them, and to see baselines from 0 to 3
// as one line, since the letters are 10 high.
test("lines have single blanks, and columns of a page stay apart", () => {
  expect(linesOf(" Total\u00a0  CHF \r\n\n 5\t6")).toEqual(["Total CHF", "5 6"]);
  const piece = (text: string, x: number, y: number, w = 10): Piece => ({ text, x, y, w, h: 10 });
  // Bold print may be the same word set twice, here half a unit apart. It must come out once.
  const bold = [piece("unten", 0, 40), piece("unten", 0.5, 40)];
  // "Pos" ends at 10, where "fl" begins, and "fl" ends at 20, where "icht" begins, so the three
  // join to one word. "1" begins 3 behind it, which is 0.3 letter sizes and gives a blank. "P"
  // begins 17 behind the "1", 1.7 letter sizes, and gets a column of its own.
  const pieces = [...bold, piece("P", 60, 3), piece("fl", 10, 0), piece("Pos", 0, 2)];
  expect(pageLines([...pieces, piece("icht", 20, 1), piece("1", 33, 1)])).toEqual([
    "Posflicht 1\tP",
    "unten",
  ]);
});

test("columns may stand close together, and running text may have wide blanks", () => {
  // Lays the texts side by side in one line, 50 wide and 10 high, with `gaps[i]` in front of the
  // text at i. A gap of 12 is thus 1.2 letter sizes.
  const row = (gaps: number[], texts: string[]) => {
    let x = 0;
    return pageLines(
      texts.map((text, i) => {
        x += gaps[i] ?? 0;
        const piece = { text, x, y: 0, w: 50, h: 10 };
        x += 50;
        return piece;
      }),
    );
  };
  // Gaps of 20, 9 and 14 are 2, 0.9 and 1.4 letter sizes, so even the narrowest lies above the 0.8
  // of COLUMN in pieces.ts. With three equal gaps the heads must still stay apart: none of them
  // begins in small letters or ends in a comma, as words of running text would.
  const head = ["Rechnung", "Datum", "Kunde", "Fällig am"];
  expect(row([0, 20, 9, 14], head)).toEqual([head.join("\t")]);
  expect(row([0, 12, 12, 12], head)).toEqual([head.join("\t")]);
  // The same wide gaps within a sentence. Two of its words begin in small letters, and the gaps
  // differ by 0.01 letter sizes, so this is justified text and gets single blanks. A gap alone
  // can't decide between the two cases.
  const text = ["Bitte", "überweisen", "Sie", "bis", "12.05.2026"];
  expect(row([0, 12, 12.1, 12, 12], text)).toEqual([text.join(" ")]);
});

test("cells of a narrow table stay apart where they stand above others, a typewriter's words don't", () => {
  // Columns begin 55 apart. Those at even places are 2 % narrower than the others, so the gaps in
  // a row differ a little. In the head they are 0.65 and 0.55 letter sizes, too narrow for columns
  // by themselves; the values below are 40 wide at most and leave gaps of 1.5 and more. The head
  // has to be parted because of what stands below it.
  const line = (y: number, texts: string[], w: number) =>
    texts.map((text, i) => ({ text, x: 55 * i, y, w: w * (i % 2 ? 1 : 0.98), h: 10 }));
  const head = ["Nummer", "Datum", "Fällig am"];
  const values = ["44718", "12.05.2026", "26.05.2026"];
  expect(pageLines([...line(0, head, 49.5), ...line(12, values, 40)])).toEqual([
    head.join("\t"),
    values.join("\t"),
  ]);
  // Gives the pieces of a row one width, which undoes the 2 % of line(). At a width of 49 each gap
  // is 0.6 letter sizes, in the table here as well as in the typed name further down.
  const equal = (y: number, texts: string[], w: number) =>
    line(y, texts, w).map((piece) => ({ ...piece, w }));
  expect(
    pageLines([...equal(0, ["Nummer", "Kunden"], 49), ...equal(12, ["44718", "10045"], 49)]),
  ).toEqual(["Nummer\tKunden", "44718\t10045"]);
  // Each of the columns ends where its head does.
  const rightAligned = [
    ...[["Rechnungsnummer", 0, 90, 0] as const, ["Belegdatum", 96, 64, 0] as const],
    ...[["44718", 60, 30, 12] as const, ["12.05.2026", 110, 50, 12] as const],
  ].map(([text, x, w, y]) => ({ text, x, w, y, h: 10 }));
  // Both columns are flush right: head and value end at 90 in the first and at 160 in the second,
  // while the values begin at 60 and 110. The heads are only 0.6 letter sizes apart, so the common
  // right edges must do what common left edges do in the tables above.
  expect(pageLines(rightAligned)).toEqual(["Rechnungsnummer\tBelegdatum", "44718\t12.05.2026"]);
  // The counterpart to the table above, with the same gaps of 0.6 in two equal rows. These are the
  // words of a name, and no column may arise from their standing exactly below each other.
  const typed = (y: number) => equal(y, ["Kern", "Holz", "GmbH"], 49);
  expect(pageLines([...typed(0), ...typed(12)])).toEqual(["Kern Holz GmbH", "Kern Holz GmbH"]);
});

test("what stands beside an address follows it, or comes before where it begins above", () => {
  // Sets texts below each other in steps of 12, with letters of 8. `from` is the baseline of the
  // first one, so two columns can be moved against each other.
  const column = (x: number, from: number, texts: string[]) =>
    texts.map((text, i) => ({ text, x, y: from + 12 * i, w: 80, h: 8 }));
  const address = ["Holz Kern GmbH", "Lindenweg 14", "80339 München"];
  const beside = ["Rechnungsnummer", "44718", "Datum", "12.05.2026", "Kunde", "118"];
  // The second column begins level with the address or half a line lower. Level rows tempt most:
  // "Lindenweg 14" and "44718" then share a baseline, yet belong to different blocks. The address
  // comes first when it begins at 100, and the other column when the address begins at 112, below
  // the other's first line.
  for (const off of [0, 6]) {
    const first = pageLines([...column(50, 100, address), ...column(300, 100 + off, beside)]);
    expect(first, `${off}`).toEqual([...address, ...beside]);
    const second = pageLines([...column(50, 112, address), ...column(300, 100 + off, beside)]);
    expect(second, `${off}`).toEqual([...beside, ...address]);
  }
  // Labels above an address keep their values, and so do prices beside a town.
  const labels = ["Rechnungsnummer", "Datum", ...address, "Netto", "80339 Anfahrt"];
  // The values lie at 100, 112, 160 and 172, level with the labels and with the two prices, but
  // not with the address between them at 124 to 148. So rows are joined above and below the
  // address while it stays whole. "80339 Anfahrt" is written like a postcode with its town, but is
  // a position with a price.
  const values = [
    ...column(300, 100, ["44718", "12.05.2026"]),
    ...column(300, 160, ["9,00", "1,00"]),
  ];
  expect(pageLines([...column(50, 100, labels), ...values])).toEqual([
    ...["Rechnungsnummer\t44718", "Datum\t12.05.2026", ...address],
    ...["Netto\t9,00", "80339 Anfahrt\t1,00"],
  ]);
});

/**
 * The baseline, a row whose cells are set apart by blanks, and the size of its letters, 10 where
 * none is given.
 */
type Row = readonly [y: number, row: string, size?: number];

/** A cell lies as far from the left as it stands in its row here. */
function page(...rows: readonly Row[]): string[] {
  // Two or more blanks part cells, a single one belongs to the cell. A place in the string is 6
  // units wide and a letter half its size, so at size 10 "Kunde" at place 11 lies from 66 to 91.
  // Aligning columns in the strings of a test therefore aligns them on the page.
  return pageLines(
    rows.flatMap(([y, row, h = 10]) =>
      Array.from(row.matchAll(/\S+(?: \S+)*/g), ({ 0: text, index }) => {
        return { text, x: 6 * index, y, w: 0.5 * h * text.length, h };
      }),
    ),
  );
}

test("a table keeps its columns, whatever stands beside it", () => {
  // `beside` is the piece that doesn't belong to the table. It stands level with the heads, then
  // level with the values, and at last among the heads with nothing below it. In each case it
  // becomes a line of its own in front, and the table keeps four cells in both rows; a fifth cell
  // in one of them would set the values below the wrong heads.
  const cases: [beside: string, heads: string, values: string][] = [
    [
      "Rechnung",
      "Rechnung   Kunde   Nummer   Bearbeiter   Datum",
      "           118     44718    Frau Huber   12.05.2026",
    ],
    [
      "Tel. 089 118",
      "               Kunde   Nummer   Bearbeiter   Datum",
      "Tel. 089 118   118     44718    Frau Huber   12.05.2026",
    ],
    [
      "Zeichen",
      "Kunde   Nummer   Zeichen   Bearbeiter   Datum",
      "118     44718              Frau Huber   12.05.2026",
    ],
  ];
  for (const [beside, heads, values] of cases) {
    expect(page([0, heads], [12, values])).toEqual([
      beside,
      "Kunde\tNummer\tBearbeiter\tDatum",
      "118\t44718\tFrau Huber\t12.05.2026",
    ]);
  }
  // The title lies at 6, exactly between heads at 0 and values at 12. It may neither join one of
  // them nor come between the two.
  const halfway = page([0, "       Kunde   Nummer"], [6, "Titel"], [12, "       118     44718"]);
  expect(halfway).toEqual(["Titel", "Kunde\tNummer", "118\t44718"]);
  // Here a piece without a head above it does stay in its row, because it names the sums beside
  // it. The second total has "100.–" instead of decimals, so cells of that form have to count as
  // amounts, too.
  for (const total of [
    "Gesamtbetrag   100,00   19,00   119,00",
    "Gesamtbetrag   100.–    19.–    119.–",
  ]) {
    const sums = page([0, "               Netto    MwSt    Brutto"], [12, total]);
    expect(sums).toEqual(["Netto\tMwSt\tBrutto", total.replace(/ +/g, "\t")]);
  }
});

test("labels above an address keep their values, though a letterhead stands beside them", () => {
  // The customer's address begins at 46 at the same place as the labels, so the right-hand column
  // holds labels first and an address below. Treating it as one block would tear "Nummer" from
  // "44718". The letterhead on the left may share the lines, as long as each label is followed by
  // its value.
  const lines = page(
    [0, "Holz Kern                Nummer     44718"],
    [12, "Weg 1                    Kunde      118"],
    [24, "Telefon 118              Bearbeiter Huber"],
    [46, "                         Pelz AG"],
    [52, "Danke"],
    [58, "                         Seeweg 4"],
    [70, "                         8004 Zürich"],
  );
  expect(lines.slice(0, 2)).toEqual(["Holz Kern\tNummer\t44718", "Weg 1\tKunde\t118"]);
});

test("a letterhead parts no label in the first line below it from its value", () => {
  // Each word is combined with each label, 16 pages in all. The word is set in letters of 16 above
  // the place of the labels, and some of the words are titles of a bill themselves.
  for (const word of ["Fenster und Tore", "Steinmetz", "Rechnung", "Carreleur"]) {
    for (const label of ["Rechnungs-Nr.", "Rechnung", "N° de facture", "Fattura n."]) {
      // padEnd() brings the number to place 46 whatever the length of its label, straight above
      // the date in the next row. Number and date thus make up one column, which the sender's line
      // on the left and the large word above must not disturb.
      const lines = page(
        [0, `KERN                                   ${word}`, 16],
        [28, `Kern GmbH, Weg 1, 3600 Thun   ${label.padEnd(16)}44718`],
        [40, "                              Datum           12.05.2026"],
        [52, "Pelz AG"],
      );
      expect(parse(lines), lines.join("\n")).toMatchObject({ number: "44718", date: "2026-05-12" });
    }
  }
  // The title may stand above the labels.
  const titled = page(
    [0, "KERN                          RECHNUNG", 16],
    [28, "Kern GmbH, Weg 1, 3600 Thun   Rechnungs-Nr.     44718"],
    [40, "                              Kunden-Nr.        118"],
    [52, "Pelz AG"],
  );
  expect(parse(titled)).toMatchObject({ number: "44718" });
});

// The title lies 12.7 above the heads, while the values lie 14.3 below them. The title is thus
// nearer to the heads than the heads are to their values, and distance alone would make it the
// upper line of the first head. It must stand alone in the first line, and number and date must
// still be found below their heads.
test("a title close above a table is no part of its heads", () => {
  const cases = [
    ["FACTURE", "N° de facture   Date         N° client"],
    ["RECHNUNG", "Rechnungs-Nr.   Datum        Kunde"],
  ] as const;
  for (const [title, heads] of cases) {
    const lines = page([0, title], [12.7, heads], [27, "FA0441820       10.12.2026   C20811"]);
    expect(lines[0]).toBe(title);
    expect(parse(lines)).toMatchObject({ number: "FA0441820", date: "2026-12-10" });
  }
});

test("number and days in the margin stay together, whatever text stands beside them", () => {
  const text = ["Rechnung", "Wir berechnen Ihnen:", "Bretter   1   100,00", "Latten    1   200,00"];
  const margin = ["Nummer", "44718", "Datum", "12.05.2026"];
  // The margin begins at place 30 and lies 5 lower than the text, whose rows are 14 apart, so its
  // lines fall between those of the text. They have to come out in one block behind the title.
  // Sorted by height alone, "44718" would follow a sentence instead of its label "Nummer".
  const rows = [text, margin].flatMap((column, at) =>
    column.map((row, i): Row => [14 * i + 5 * at, " ".repeat(30 * at) + row]),
  );
  const lines = text.map((row) => row.replace(/ {2,}/g, "\t"));
  expect(page(...rows)).toEqual([lines[0], ...margin, ...lines.slice(1)]);
  // Values in two lines each stand beside their labels.
  const values = ["RE-2026-", "118", "12. Mai", "2026"].map(
    (row, i): Row => [12 * i, `         ${row}`],
  );
  // Each label lies halfway between the two lines of its value: "Nummer" at 6 between 0 and 12,
  // "Datum" at 30 between 24 and 36. The parts of the number are joined without a blank, as the
  // first ends in a hyphen, whereas "12. Mai" and "2026" need one to remain a date.
  expect(page(...values, [6, "Nummer"], [30, "Datum"])).toEqual([
    ...["Nummer\tRE-2026-118", "Datum\t12. Mai 2026"],
  ]);
});

test("the lines of a cell stay together, in the head of a table and below it", () => {
  // Two of the heads have two lines, at 0 and 12, and the other two have one line halfway at 6.
  // Read by height this would give three rows; instead "exkl." goes to "Betrag" and "CHF" to
  // "MWST", and the result has four heads above four values.
  const middle = page(
    [0, "Betrag            MWST"],
    [6, "          Fracht         Total"],
    [12, "exkl.             CHF"],
    [30, "100.00    20.00   9.72   129.72"],
  );
  expect(middle).toEqual(["Betrag exkl.\tFracht\tMWST CHF\tTotal", "100.00\t20.00\t9.72\t129.72"]);
  // Here the heads are aligned at the top: "facture" continues the first one, while "Echeance" has
  // a single line. The second row of the page holds one cell and still belongs to the head.
  const top = page([0, "Date de      Echeance"], [12, "facture"], [30, "12/05/2026   12/06/2026"]);
  expect(top).toEqual(["Date de facture\tEcheance", "12/05/2026\t12/06/2026"]);
  // The middle cell has lines at 18, 30 and 42, and its neighbours just the one at 30. All three
  // make up one value. As above, a hyphen at the end of a line takes no blank, so the number reads
  // "CHE-107.787.577".
  const values = page(
    [0, "Nummer   MWST-Nr.       Datum"],
    [18, "         CHE-"],
    [30, "44718    107.787.577    12.05.2026"],
    [42, "         MWST"],
  );
  expect(values[1]).toBe("44718\tCHE-107.787.577 MWST\t12.05.2026");
  // Beside a title may stand a letterhead.
  const letterhead = page([0, "           Tel. 118"], [6, "Rechnung"], [12, "           Weg 1"]);
  // The same heights of 0, 6 and 12 as in the heads above, but without a table. The lines beside
  // the title are two of a letterhead, and joining them would be wrong, so the halfway line just
  // keeps its place between them.
  expect(letterhead).toEqual(["Tel. 118", "Rechnung", "Weg 1"]);
  // Two rows that stand close are two.
  const close = page([0, "Nummer   44718"], [7.5, "Kunde    118"]);
  // The baselines lie 7.5 apart, less than the letters are high. Each row has a label and a value,
  // and merging them as lines of one cell would give "Nummer Kunde" and "44718 118".
  expect(close).toEqual(["Nummer\t44718", "Kunde\t118"]);
});

test("a name in large letters stays whole beside a table, and sums beside their labels", () => {
  // "GmbH" lies at 20, between the table's rows at 13 and 26, and "Holz Kern" almost level with
  // the first row. The larger letters tell that both belong together, so the name comes first and
  // the table follows undivided.
  const name = page(
    [0, "Holz Kern", 18],
    [1, "                        Nummer   44718"],
    [13, "                        Kunde    118"],
    [20, "GmbH", 18],
    [26, "                        Datum    12.05.2026"],
  );
  expect(name).toEqual(["Holz Kern", "GmbH", "Nummer\t44718", "Kunde\t118", "Datum\t12.05.2026"]);
  // Large letters alone don't part a piece from its row. Five lines of size 10 come first, then
  // sums in size 18, and here each label must keep the amount beside it.
  const sums = page(
    ...[0, 12, 24, 36, 48].map((y): Row => [y, "Holz"]),
    [70, "Netto              100,00", 18],
    [92, "Gesamt             119,00", 18],
  );
  expect(sums.slice(-2)).toEqual(["Netto\t100,00", "Gesamt\t119,00"]);
});

test("letters that stand apart are a word", () => {
  // Within a piece a single blank follows each letter, and those blanks go: "B R A N D" becomes
  // one word. Between the pieces lie gaps of 5, which is 0.5 letter sizes; that is more than WORD
  // and less than COLUMN in pieces.ts, so the words get one blank each.
  const pieces = ["B R A N D", "&", "K E R N", "A G"].map((text, i) => {
    return { text, x: 60 * i, y: 0, w: 55, h: 10 };
  });
  expect(pageLines(pieces)).toEqual(["BRAND & KERN AG"]);
  // Now all words lie in one piece, and no wider blank tells where one ends. closed() in pieces.ts
  // finds the start of a word by a capital behind a small letter. The H in "GmbH" is the
  // exception, as no letter follows it, and "&" gets its blanks back.
  const close = { text: "H o l z K e r n G m b H & C o . K G", x: 0, y: 0, w: 250, h: 10 };
  expect(pageLines([close])).toEqual(["Holz Kern GmbH & Co. KG"]);
});

test("a row of a scan is one line, however askew it lies and whatever was seen as a column", () => {
  // One recognised row with a single word: its baseline runs from (x0, y0) to (x1, y1), so unequal
  // heights mean that the scan is askew. The row height of 20 takes the place of the letter size.
  const row = (text: string, x0: number, y0: number, x1: number, y1: number) => ({
    baseline: { x0, y0, x1, y1 },
    rowAttributes: { rowHeight: 20 },
    words: [{ text, bbox: { x0, x1 } }],
  });
  // The first label sinks by 8 over 400 units, a slope of 0.02. Carried on to 900, its baseline
  // lies at 118, next to the amount at 119. "Skonto" is too short to show a slope, as it runs flat
  // at 130, but with the slope of the page it reaches 148 at 900, where its amount begins. By
  // height alone, 119 lies nearer to "Skonto" at 130 than to its own label at 100.
  const labels = [row("Rechnungsbetrag", 0, 100, 400, 108), row("Skonto", 0, 130, 60, 130)];
  const amounts = [row("119,00", 900, 119, 960, 118), row("2,38", 900, 148, 940, 149)];
  expect(scanLines([...labels, ...amounts])).toEqual(["Rechnungsbetrag\t119,00", "Skonto\t2,38"]);
  // The baselines lie just 6 apart at a row height of 20, but both words begin at the left edge.
  // Pieces that lie above each other can't follow each other in one line, so these remain two.
  const close = [row("Datum", 0, 100, 60, 100), row("Annahme", 0, 106, 80, 106)];
  expect(scanLines(close)).toEqual(["Datum", "Annahme"]);
  // A recogniser may give "&" where an accented "é" is printed. It is put right behind or before
  // small letters, in "Electricit&" and "P&choux"; an "&" that stands alone and the one between
  // the capitals of "B&W" have to stay as they are.
  const misread = ["Electricit&", "P&choux", "Müller", "&", "Sohn", "B&W"];
  const name = misread.map((text, i) => row(text, 200 * i, 100, 200 * i + 190, 100));
  expect(scanLines(name)).toEqual(["Electricité Péchoux Müller & Sohn B&W"]);
});

test("a letter that stands alone on a scan stays with its words, wherever the engine sees it", () => {
  const line = (...words: [text: string, x0: number, x1: number][]) => ({
    baseline: { x0: 0, y0: 100, x1: 400, y1: 100 },
    rowAttributes: { rowHeight: 24 },
    words: words.map(([text, x0, x1]) => ({ text, bbox: { x0, x1 } })),
  });
  // The letter covers just 81 to 91, so 24 units lie in front of it, a whole row height, and 10
  // behind. The wide blank may not make a column of it, whereas the gap of 60 in front of "Seite"
  // does part two cells.
  const half = line(["Dach", 0, 57], ["W", 81, 91], ["GmbH", 101, 173], ["Seite", 233, 290]);
  expect(scanLines([half])).toEqual(["Dach W GmbH\tSeite"]);
  // Here the box of the letter begins at 88, before the word in front of it ends at 95. The
  // overlap may not change the order of the words. The last letter stands alone as well, but 60
  // units behind the rest, so it is a cell of its own: being a single letter doesn't bind it to
  // its neighbour at any distance.
  const covered = line(["Huber", 0, 95], ["A", 88, 102], ["GmbH", 102, 174], ["B", 234, 248]);
  expect(scanLines([covered])).toEqual(["Huber A GmbH\tB"]);
});

test("a page that lies on its side is read in its own direction, and notes along the edge come last", () => {
  const texts = ["Rechnung", "A-100", "Datum", "12.05.2026"];
  const note = { text: "AGB", x: 5, y: 300, w: 20, h: 0 };
  const side = texts.map((text, i) => [text, 60 * (i % 2), 12 * Math.floor(i / 2)] as const);
  const piece = (text: string, x: number, y: number, by: number) => {
    return { text, x, y, w: 40, h: 0, turned: { by, size: 10 } };
  };
  const lines = ["Rechnung\tA-100", "Datum\t12.05.2026", "AGB"];
  // Turned by one quarter the text runs downwards, so a place further right becomes a larger y,
  // and the next line lies further left, at 488 instead of 500. Turned by three quarters both are
  // reversed: the text runs upwards from 500, and the next line lies at 62, right of the one at
  // 50. The reading must be the same for both.
  const down = side.map(([text, x, y]) => piece(text, 500 - y, 50 + x, 1));
  const up = side.map(([text, x, y]) => piece(text, 50 + y, 500 - x, 3));
  // The note lies upright on the sheet, which makes it the odd one beside four turned pieces. It
  // is handed over first and still comes last, since the turned text sets the direction of the
  // page.
  expect(pageLines([note, ...down])).toEqual(lines);
  expect(pageLines([note, ...up])).toEqual(lines);
});

test("a typewriter's wide blanks part no columns", () => {
  // Words of 100 stand 117 apart, so the gaps are 17 at a row height of 20. That is 0.85, slightly
  // more than the 0.8 that COLUMN in pieces.ts asks for; the regular step shows that these are the
  // blanks of a typewriter.
  const line = (y: number, words: string[]) => ({
    baseline: { x0: 0, y0: y, x1: 900, y1: y },
    rowAttributes: { rowHeight: 20 },
    words: words.map((text, i) => ({ text, bbox: { x0: 117 * i, x1: 117 * i + 100 } })),
  });
  // The last word doesn't keep to the step of the others, so it is added by hand. It begins at
  // 260, which is 43 behind "EUR", and this gap is a real one: the amount gets a column while
  // "Gesamt EUR" stays together. Both rules thus have to work within the same row.
  const sum = { ...line(40, []), words: [...line(40, ["Gesamt", "EUR"]).words] };
  sum.words.push({ text: "119,00", bbox: { x0: 260, x1: 340 } });
  expect(scanLines([line(0, ["Rechnung", "Nr.", "118", "vom", "12.05.2026"]), sum])).toEqual([
    "Rechnung Nr. 118 vom 12.05.2026",
    "Gesamt EUR\t119,00",
  ]);
});

test("amounts and dates are read however they are written", () => {
  // Groups may be parted by an apostrophe of either form, a narrow blank, a point or a comma, and
  // the result is in cents. Where two amounts stand in one text, as in the last one, the first
  // counts.
  for (const text of ["1'234.50", "1’234.50", "1\u202f234,50", "1.234,50", "CHF 1,234.50 1.00"]) {
    expect(amount(text), text).toBe(123450);
  }
  // The amount has a blank behind its first digit, so a number in the label could run into it: "12
  // 1 234.50" has to give 1234.50 and not a figure that begins with 12. Nor may the letters at the
  // end of words such as "location" or "Casino" be taken for a short "n°" or "no".
  for (const label of ["Zu zahlen", "Total location", "Casino", "Rechnungsnr. 12", "Lot n° 3"]) {
    expect(amount(`${label} 1 234.50`), label).toBe(123450);
  }
  // A dash in place of the cents stands for none, and a leading minus is kept. A rate, a number
  // without decimals and a date are no amounts. For these the result is undefined, not 0, which
  // would be an amount.
  expect(["234.–", "Fr......234.—", "-5,00", "19,00 %", "5", "12.05.2026"].map(amount)).toEqual([
    ...[23400, 23400, -500],
    ...[undefined, undefined, undefined],
  ]);
  // What surrounds a date may not leak into it: a page number or a lot in front of it, or a second
  // date behind it, where the first one counts. An empty text means that none was found. This is
  // so for 31 February, and the day that follows it isn't taken instead; it is so for a day in
  // 1999, and for a count of pieces beside a year.
  const dates = {
    "vom 3. 2. 26": "2026-02-03",
    "2026-02-03": "2026-02-03",
    "1er février 2026": "2026-02-01",
    "3 Sept. 2026": "2026-09-03",
    "February 28, 2026": "2026-02-28",
    "31.02.2026, 1.3.2026": "",
    "1.1.1999": "",
    "5 Stück 2026": "",
    "Seite 1 / 10.12.2026": "2026-12-10",
    "Lot 5/10/12/26": "2026-12-10",
    "01.12.26/15.12.26": "2026-12-01",
    "8. Dez. 26": "2026-12-08",
    "8.Dez.2026": "2026-12-08",
    "2026/12/08": "2026-12-08",
    "8.12.'26": "2026-12-08",
    "2 Set 20": "",
  };
  for (const [text, day] of Object.entries(dates)) expect(dateIn(text), text).toBe(day);
});

test("neither the small print nor the only position tells the invoice's date", () => {
  // Holds an amount, a rate and a term, but no date of its own, so a date that parse() gives must
  // come from the line that a test adds.
  const sums = "Netto\t500,00 €\n19 % MwSt.\t95,00 €\nGesamtbetrag\t595,00 €\n14 Tage netto";
  // The dates of general terms, certificates and new bank accounts are no day of the invoice.
  // Although nothing else on the page looks like a date, the field has to stay out rather than be
  // filled with one of them.
  for (const small of [
    ...["Es gelten unsere AGB, Stand 01.03.2024", "Freistellungsbescheinigung vom 01.03.2024"],
    ...["Neue Bankverbindung ab 01.03.2024", "CGV, version du 01/03/2024", "Version 01.03.2024"],
  ])
    expect(parse(`Rechnung 12/26-44\n${sums}\n${small}`), small).not.toHaveProperty("date");
  const position = "07.12.2026\tAutokran\t500,00";
  // The position has a day of its own, 7 December. Where the title's row tells 10 December, that
  // one wins. Without it the position's day is the best that the page offers and is taken, so a
  // day in a list is weaker than one in the heading, but not worthless.
  const dateOf = (title: string) => parse(`${title}\n${position}\n${sums}`).date;
  expect(dateOf("Rechnung 26-8815\tKunde 118\t10.12.2026")).toBe("2026-12-10");
  expect(dateOf("Rechnung 26-8815")).toBe("2026-12-07");
  // The date shares its row with a register's number but stands in another cell. What a
  // neighbouring cell is about may not rule it out.
  const beside = `Rechnung 118\nHandelsregister 4711\t10.12.2026\n${sums}`;
  expect(parse(beside).date).toBe("2026-12-10");
  // "2026/12/08" could be read as a day, but right behind the heading it is the number. The date
  // then has to come from the line with the place.
  const numbered = parse("Rechnung 2026/12/08\nBerlin, 10.12.2026");
  expect(numbered).toMatchObject({ number: "2026/12/08", date: "2026-12-10" });
});

test("a day printed behind the days to pay counts, and short words are read", () => {
  // The bill is dated 1 December 2026, so 30 days end on 31 December and 45 days on 15 January.
  // The first two terms print a day that differs from this count, the 16th and the 4th of January,
  // and the printed day wins.
  const sums = "Montage\t500,00\nNetto\t500,00 €\n19 % MwSt.\t95,00 €\nGesamtbetrag\t595,00 €";
  const dueOf = (terms: string) => parse(`Rechnung 4410\nDatum: 01.12.2026\n${sums}\n${terms}`).due;
  expect(dueOf("Paiement à 45 jours, soit le 16/01/2027")).toBe("2027-01-16");
  expect(dueOf("30 Tage netto, d. h. bis zum 04.01.2027")).toBe("2027-01-04");
  // In this line and the next a printed day stands behind days as well, but it ends a delivery or
  // a discount. It may not be taken for the 30 days of the whole amount, which give 31 December.
  expect(dueOf("Lieferung in 14 Tagen, also am 20.12.2026\n30 Tage netto")).toBe("2026-12-31");
  expect(dueOf("2 % à 10 jours, soit le 11/12/2026, 30 jours net")).toBe("2026-12-31");
  expect(dueOf("30 T. netto")).toBe("2026-12-31");
  // Less usual titles and short forms in front of the same number. One names the invoice together
  // with a delivery note, and the number that both share is still the invoice's.
  for (const title of [
    ...["Liquidation P-4410-26", "Duplikat Rechnung P-4410-26", "Fakt.-Nr. P-4410-26"],
    ...["Fact. n° P-4410-26", "Facture / Bon de livraison n° P-4410-26"],
  ])
    expect(parse(`${title}\n${sums}`).number, title).toBe("P-4410-26");
});

/**
 * The firm that reads the bills. Its name and its account stand on some of the pages below, and
 * neither may be taken for the supplier's.
 */
const OWN: OwnFirm = {
  ownName: "Zimmerei Harkwald GmbH & Co. KG",
  ownIban: "DE67 9995 0000 0088 0011 22",
  ownUid: "CHE-900.000.128",
};

/**
 * Name, text, expected fields and, in the fourth place, fields that have to be missing. Tabs part
 * cells and line ends part rows, as pageLines() gives them, and amounts are in cents. In the first
 * entry 1'081.00 less 1'000.00 leaves a tax of 81.00, hence the rate of 8.1 that the text doesn't
 * name. Just the listed fields are compared, so an entry should name those that its text is about;
 * whether `unsure` is set goes unnoticed unless it is listed or ruled out.
 */
const texts: [name: string, text: string, expected: TextFields, absent?: (keyof TextFields)[]][] = [
  [
    "with and without tax",
    "Total inkl. MWST 1'081.00\nTotal exkl. MWST 1'000.00",
    { total: 108100, net: 100000, vat: 8100, rate: 8.1 },
    ["unsure"],
  ],
  [
    "colons in a column of their own",
    "Bestellt am\t:\t02.05.2026\nRechnungsdatum\t:\t12.05.2026\nFällig am\t:\t12.06.2026",
    { date: "2026-05-12", due: "2026-06-12" },
  ],
  [
    "sums below their words, the rate beside the prices",
    "Holz\t19 %\t1.340,00\nFarbe\t19 %\t260,00\nNettobetrag\tUmsatzsteuer\tRechnungsbetrag\n1.600,00\t304,00\t1.904,00 €",
    { total: 190400, net: 160000, rate: 19 },
    ["unsure"],
  ],
  [
    "a sentence about the number, and the foot below it",
    "Belegnummer\t4711\nBitte zahlen Sie unter Angabe der Rechnungsnummer.\nHolz Kern\tUSt-IdNr. DE812345678",
    { number: "4711" },
  ],
  [
    "a label at the end of a row",
    "Rechnung 4711\tDatum 12.05.2026\tFällig am\n12.06.2026\tKunde 118",
    { number: "4711", date: "2026-05-12", due: "2026-06-12" },
  ],
  [
    "labels and values that go on below",
    "Rechnungs-\tRE-\nNr.:\t4711\nRechnungsdatum\t12. Mai\n/ Invoice date:\t2026\nZahlbar bis\t12.06.2026\nspätestens:",
    { number: "RE-4711", date: "2026-05-12", due: "2026-06-12" },
  ],
  [
    "a year that stands below, in a table",
    "N° de facture\tDate de facture\tPaiement\n4711\tmardi 12 mai\tVirement\n2026",
    { number: "4711", date: "2026-05-12" },
  ],
  [
    "an invoice's number among heads",
    "Page\tPayable le\tNuméro\n1/1\t12/06/2026\t4711",
    { number: "4711" },
  ],
  ["a scan's street beside the number", "Rechnungsnummer TorstraßeBerlin19", {}, ["number"]],
  ["a subtotal is none", "Subtotal 1'000.00\nSous-total 1'000.00", {}, ["total"]],
  ["a rate without a net", "Total 100.00\nTVA 20 %", { total: 10000, net: 8333, vat: 1667 }],
  [
    "the number of a tax is no rate",
    "MWST-Nr. CHE-123.456.789\nMWST 8.1 % von 1'000.00",
    { rate: 8.1, uid: "CHE-123.456.789" },
  ],
  [
    "two rates",
    "Netto 19 % 190,45\nMwSt. 19 % 36,19\nNetto 7 % 166,92\nMwSt. 7 % 11,68\nGesamtbetrag 405,24",
    { total: 40524, net: 35737, rate: 19 },
  ],
  [
    "a total that only adds up",
    "Zwischensumme 567,50\n19 % Umsatzsteuer 107,83\nBitte 675,33",
    { total: 67533, net: 56750 },
  ],
  [
    "the order is larger",
    "Auftragssumme brutto 59.500,00\nNetto 10.000,00\nzzgl. 19 % MwSt. 1.900,00\nBrutto 11.900,00",
    { total: 1190000 },
  ],
  [
    "a table with a tax that was not recognised",
    "MwSt Netto MwSt Brutto\n19 % 532,77 101723 634,00\n7 % 11,21 0,78 11,99\nSumme 543,98 102,01 645,99\nRechnungsbetrag 645,99",
    { total: 64599, net: 54398 },
  ],
  [
    "a table of rates without their sign",
    "C MWST Netto MWST Brutto\n1 8.10 812.40 65.80 878.20\n2 2.60 120.50 3.13 123.63\n0 0.00 40.00 0.00 40.00\nTotal CHF 1'041.85",
    { total: 104185, net: 97290 },
  ],
  [
    "rates without their sign, and pallets",
    "Isolant (TVA 10 %) 432,60\nTaux TVA Base HT Montant TVA\n20,00 2158,28 431,66\n10,00 432,60 43,26\nConsignes 90,00\nNET A PAYER 3155,80",
    { total: 315580, net: 268088, rate: 20 },
  ],
  [
    "pallets, and a tax that was not recognised",
    "Total HT 2590,88\nTotal TVA 474,92\n20,00 2158,28 ÄSTee\nTVA 10 % 432,60 43,26\nConsignes 90,00\nNET A PAYER 3155,80",
    { total: 315580, net: 268088 },
  ],
  [
    "a receipt's table without net, with a rate without its sign",
    "Total CHF 137.30\nMWST-Code % Total MWST\nA 8.10 137.30 10.29",
    { total: 13730, net: 12701, rate: 8.1 },
  ],
  [
    "a discount is no rate",
    "Netto 1.000,00 MwSt 19% 190,00\nRechnungsbetrag 1.190,00 abzgl. 3 % Skonto 35,70 = 1.154,30",
    { total: 119000, net: 100000, rate: 19 },
  ],
  [
    "a code before the rate, and a discount behind the terms",
    "Summe 2.196,00\nMwSt.-Schlüssel 1 19,00% Steuerbetrag 417,24\nRechnungsendbetrag 2.613,24\n14 Tage 2 % Skonto (2.560,98), 30 Tage rein netto",
    { total: 261324, net: 219600 },
  ],
  [
    "a rate before the net",
    "Trinkwasser 7 % netto 200,00 USt 14,00\nAbwasser (ohne USt) 300,00\nGesamtbetrag 514,00",
    { total: 51400, net: 50000, rate: 7 },
  ],
  [
    "the sum of one rate, where the total was not recognised",
    "MwSt% Netto MwSt Brutto\nA 19,00 35,56 6,76 42,32\nB 7,00 7,47 0,52 7,99",
    { rate: 19 },
    ["total"],
  ],
  [
    "a table with a part that bears no tax",
    "Gesamtbetrag 318,00\nKurbeitrag (steuerfrei) 9,00\nMwSt-Satz Netto MwSt Brutto\n7 % 249,53 17,47 267,00\n19 % 35,29 6,71 42,00",
    { total: 31800, net: 29382 },
  ],
  [
    "less for whoever pays early, in a table",
    "MwSt % MwSt EUR Rechnungsbetrag netto\n19,00 19,00 119,00 100,00\nZahlbar bis\tSkonto\tZahlbetrag\n13.11.2026\t2,38\t116,62\n03.12.2026\t0,00\t119,00",
    { total: 11900, net: 10000, due: "2026-12-03" },
  ],
  [
    "what is left after a deposit",
    "Montant HT 1322,68\nTVA 20,00% 264,54\nMontant TTC 1587,22\nAcompte -300,00\nReste à payer 1287,22",
    { total: 158722, net: 132268, unsure: true },
  ],
  [
    "more was paid than is owed",
    "Netto 1.000,00\nMwSt 19 % 190,00\nRechnungsbetrag 1.190,00\nabzüglich Abschläge 1.300,00\nGuthaben 110,00",
    { total: 119000, net: 100000, unsure: true },
  ],
  [
    "nothing was paid before",
    "Netto 1.000,00\nMwSt 19 % 190,00\nGesamtbetrag 1.190,00\nNoch zu zahlen 1.190,00\nIhr neuer Abschlag: 99,00",
    { total: 119000 },
    ["unsure"],
  ],
  [
    "a tax that is only called so",
    "Total HT 100,00\nTaxes 20,00\nTotal TTC 120,00",
    { total: 12000, net: 10000, rate: 20 },
    ["unsure"],
  ],
  [
    "a part of the work, without tax",
    "Leistung netto 5.400,00\ndavon 90 % 4.860,00\nAbschlagsbetrag 4.860,00\nSteuerschuldnerschaft des Leistungsempfängers",
    { total: 486000, net: 486000 },
    ["unsure"],
  ],
  [
    "a discount beside the total",
    "Betrag inkl. 19 % MwSt\nTotal 119,00 Skonto 2,38 Rest 116,62",
    { total: 11900, net: 10000 },
  ],
  ["paid at once", "MwSt 19 %\nTotal 119,00 bezahlt 119,00 offen 0,00", { net: 10000 }],
  [
    "a receipt with the tax of each rate",
    "TOTAL CHF 101.40\nMAESTRO 101.40\nSatz Total MWST\n8.1% 96.60 7.24\n2.6% 4.80 0.12",
    { total: 10140, net: 9404, rate: 8.1 },
  ],
  [
    "a first part of the order",
    "Gesamtbetrag netto 10.000,00\n19 % MwSt 1.900,00\nGesamtbetrag brutto 11.900,00\nAnzahlung netto 3.000,00\n19 % MwSt 570,00\nZu zahlen 3.570,00",
    { total: 357000, net: 300000 },
  ],
  [
    "a deposit bears no tax",
    "Netto 100,00\nMwSt 19 % 19,00\nPfand 25,00\nRechnungsbetrag 144,00",
    { total: 14400, net: 12500, vat: 1900 },
  ],
  [
    "a price as high as the tax of the whole total",
    "Netto 73,00\n19 % MwSt 13,87\nZulassungsgebühr 370,34\nGesamt 457,21",
    { total: 45721, vat: 1387, unsure: true },
  ],
  [
    "the same in the line of the tax",
    "Netto 73,00\nMwSt 19 % auf 73,00 13,87\nZulassungsgebühr 370,34\nGesamt 457,21",
    { total: 45721, vat: 1387, unsure: true },
  ],
  [
    "a fee as high as the net of the whole total",
    "Netto 10,00\n19 % MwSt 1,90\nZulassungsgebühr 62,63\nGesamt 74,53",
    { total: 7453, vat: 190, unsure: true },
  ],
  [
    "a deposit above the rest",
    "Miete 450,00\nKaution 500,00\n19 % MwSt aus 450,00 85,50\nRechnungsbetrag 1.035,50",
    { total: 103550, net: 95000, rate: 19 },
  ],
  [
    "a receipt's table of taxes",
    "Steuer % Netto Steuer Brutto\nA= 19,0% 5,03 0,96 5,99\nB= 7,0% 6,39 0,45 6,84\nSumme 12,83",
    { total: 1283, net: 1142, rate: 7 },
  ],
  [
    "French words with points",
    "Total H.T. 1 250,00\nT.V.A. 10,00 % 125,00\nTotal T.T.C. 1 375,00",
    { total: 137500, net: 125000, rate: 10 },
  ],
  [
    "a shop's prices with shipping",
    "Zwischensumme 313,79 €\nVersand 4,95 €\nGesamtsumme 318,74 €\nDarin enthaltene USt. 19% 50,89 €",
    { total: 31874, net: 26785, vat: 5089 },
  ],
  [
    "a shop's prices with two taxes",
    "Zwischensumme 100,00\nVersand 5,00\nGesamtbetrag 105,00\nenthält 19 % MwSt 11,18\nenthält 7 % MwSt 2,29",
    { total: 10500, net: 9153, rate: 19 },
  ],
  [
    "a total in francs rounded to five cents",
    "Sous-total 1'980.00\nRabais -99.00\nTotal HT 1'881.00\nTVA 8,1 % 152.36\nTotal 2'033.36\nTotal arrondi CHF 2'033.35",
    { total: 203335, net: 188100, rate: 8.1 },
  ],
  [
    "less for whoever pays early, and a scanned paragraph",
    "Rechnungsbetrag 119,00\nZahlbar in 10 Tagen mit 2 % Skonto, Zahlbetrag 116,62\nKein Ausweis der Umsatzsteuer, 8 19 Abs. 1 UStG",
    { total: 11900, net: 11900, rate: 0 },
  ],
  [
    "what was paid for the customer",
    "Netto 42,01\nUmsatzsteuer 19 % 7,98\nRechnungsbetrag 49,99\nLeistungen anderer Anbieter 5,00\nZu zahlen 54,99",
    { total: 5499, net: 4701 },
  ],
  [
    "other large amounts",
    "Gesamtfahrleistung, Kaufpreis 41.950,00\nVersicherungssumme gesamt 3.000.000,00\nNetto 100,00\nMwSt 19 % 19,00\nSumme 119,00",
    { total: 11900, net: 10000 },
  ],
  ["no money", "Total 2'748.67 kWh\nTotal km 1'880.00\nTotal CHF 799.55", { total: 79955 }],
  [
    "no tax",
    "Gesamtbetrag 80,00\nNach § 19 UStG wird keine Umsatzsteuer berechnet.",
    { net: 8000, vat: 0, rate: 0 },
  ],
  [
    "the customer owes the tax",
    "Auftragssumme 68.400,00 netto\nRechnungsbetrag netto 17.750,00\nSteuerschuldnerschaft des Leistungsempfängers",
    { total: 1775000, net: 1775000, rate: 0 },
  ],
  [
    "the only amount of a letter",
    "Für Juni berechne ich pauschal\n550,00 €\nGemäß § 19 UStG wird keine Umsatzsteuer berechnet.",
    { total: 55000, vat: 0, unsure: true },
  ],
  ["an office's fee", "Beitragsbescheid\nGesamtbetrag 345,00", { total: 34500, vat: 0 }],
  [
    "a chamber's",
    "Grundbeitrag 180,00\nZusatzbeitrag (0,8 % aus 25.750,00) 206,00\nKammerbeitrag 386,00",
    { total: 38600, vat: 0 },
  ],
  ["the tax on a car", "Verkehrssteuer 2027\nTotal CHF 309.00", { total: 30900, vat: 0 }],
  ["an insurance", "Police Nr. 18.220\nTotal Prämie CHF 2'864.80", { total: 286480, vat: 0 }],
  [
    "an insurance's own tax in a table",
    "Versicherungsnummer KR 88\nBeitrag netto Steuer 19 % Beitrag\nVollkasko 136,89 26,01 162,90\nZu zahlen 162,90",
    { total: 16290, net: 16290 },
  ],
  [
    "small signs on a scan",
    "11,12.2026\nTotal 2'°926.55\nIBAN DEO9 9995 0000 0007 7882 10",
    { date: "2026-12-11", total: 292655, iban: "DE09999500000007788210" },
  ],
  [
    "a used machine",
    "Gesamtbetrag 250,00\nDifferenzbesteuerung nach § 25a UStG",
    { net: 25000, vat: 0, rate: 0 },
  ],
  [
    "a premium",
    "Prämie 1'200.00\nStempelabgabe 34.00\nGesamtprämie CHF 1'234.00",
    { total: 123400 },
  ],
  [
    "and not when the next inspection is",
    "Datum: 04.12.2026\nZahnriemenwechsel fällig am 09.12.2028\nFällig am 23.12.2026",
    { date: "2026-12-04", due: "2026-12-23" },
  ],
  [
    "days until it is due",
    "Datum: 03.02.2026\nzahlbar innert 30 Tagen",
    { date: "2026-02-03", days: 30, due: "2026-03-05" },
  ],
  [
    "a period for payment",
    "Datum: 03.02.2026\nZahlungsfrist: 30 Tage",
    { date: "2026-02-03", due: "2026-03-05" },
  ],
  [
    "days in front of the total",
    "Datum: 16.03.2026\nZahlbar innert 30 Tagen\t5'405.00",
    { due: "2026-04-15" },
  ],
  [
    "days with a discount, then without",
    "Zahlungsbedingungen: 14 Tage 2 % Skonto\n30 Tage netto",
    { days: 30 },
  ],
  [
    "a discount in the same sentence",
    "Datum 01.07.2026\nbei 2 % Skonto bis 10.07.2026, netto bis 31.07.2026",
    { due: "2026-07-31" },
  ],
  [
    "a day for the discount, days for the whole amount",
    "Datum 10.12.2026\nBei Zahlung bis 20.12.2026 gewähren wir 2 % Skonto, sonst 30 Tage netto",
    { due: "2027-01-09" },
  ],
  [
    "the invoice's day below a period",
    "Leistung vom 02.11. bis 20.11.2026\nUslar, 25.11.2026\nZahlbar innerhalb von 14 Tagen",
    { date: "2026-11-25", due: "2026-12-09" },
  ],
  [
    "the end of another time in the line above",
    "Datum 10.12.2026\nLeistungszeitraum: 01.11.2026 bis 30.11.2026\nZahlbar innerhalb von 30 Tagen",
    { due: "2027-01-09" },
  ],
  [
    "the end of another time in the line below",
    "Datum 10.12.2026\nZahlbar innerhalb von 30 Tagen\nFreistellungsbescheinigung gültig bis 31.12.2028",
    { due: "2027-01-09" },
  ],
  [
    "the whole amount below the one with a discount",
    "Datum 19.11.2026\nBei Zahlung bis 29.11.2026 2 % Skonto\nZahlbetrag bis 29.11.2026: 1.496,70\nZahlbetrag bis 19.12.2026: 1.527,25",
    { due: "2026-12-19" },
  ],
  [
    "fewer days for a complaint",
    "Datum 03.02.2026\nReklamationen innert 8 Tagen, Konditionen: 30 Tage",
    { due: "2026-03-05" },
  ],
  ["days for a cheque", "Date : 03/02/2026\nChèque à 30 jours", { due: "2026-03-05" }],
  [
    "French terms",
    "Date : 03/02/2026\nConditions : 30 jours date de facture",
    { due: "2026-03-05" },
  ],
  [
    "days that count from the date of the invoice",
    "FACTURE N° 26-55 DU 31-10-2026\nRèglement 45 jours date de facture, soit le 15/12/2026",
    { date: "2026-10-31", due: "2026-12-15" },
  ],
  [
    "free until the month ends",
    "Date : 03/02/2026\nRèglement à 30 jours fin de mois",
    { date: "2026-02-03", due: "2026-03-31" },
  ],
  [
    "some days into the next month",
    "Date : 03/02/2026\nVirement 30 jours fin de mois le 10",
    { due: "2026-04-10" },
  ],
  [
    "the day of the debit",
    "Datum 01.02.2026\nDer Rechnungsbetrag wird am 05.02.2026 von Ihrem Konto eingezogen.",
    { date: "2026-02-01", due: "2026-02-05" },
  ],
  [
    "the day of the debit behind its amount",
    "Datum 01.02.2026\nDie Rate von 108,00 € wird zum 05.02.2026 von Ihrem Konto abgebucht.",
    { due: "2026-02-05" },
  ],
  [
    "the day of the debit behind a discount",
    "Der Betrag von 1.795,44 EUR (abzüglich 3 % Skonto 55,53)\nwird am 10.11.2026 von Ihrem Konto eingezogen.",
    { due: "2026-11-10" },
  ],
  [
    "French words as the German letters have them",
    "N® de facture 10118\nPrei&vement automatique le 06/11/2026",
    { number: "10118", due: "2026-11-06" },
  ],
  [
    "a French garage on a scan",
    "Ne6goce Auto SAS\nFACTUREN®\t260731\nDate\t08/09/2026\nO.R. n°\t11820 du 04/09/2026\nDate 6cheance\t30/09/2026",
    { supplier: "Négoce Auto SAS", number: "260731", date: "2026-09-08", due: "2026-09-30" },
  ],
  [
    "small signs of a French scan",
    "FACTURE\nN' 2026-014\nIBAN FRO08 9999 9009 9900 0003 0211 860",
    { number: "2026-014", iban: "FR0899999009990000030211860" },
  ],
  [
    "an l that was read as an i, and digits as letters",
    "Datum 19.06.2026\nZahibar innert 30 Tagen\nIBAN DES4 9995 0000 0000 0652 30",
    { due: "2026-07-19", iban: "DE54999500000000065230" },
  ],
  [
    "the reader's address between a label and its value",
    "Rechnungsnummer\ti\nZimmerei Harkwald GmbH & Co. KG\nAm Sägewerk 4\n37308 Heiligenstadt\n8 204 118 447",
    { number: "8 204 118 447" },
  ],
  ["a subject", "Objet : facture F2026/031 – intervention du 19/05/2026", { number: "F2026/031" }],
  [
    "the first day of the debit",
    "Der Betrag wird nicht vor dem 18.05.2026 von Ihrem Konto abgebucht.",
    { due: "2026-05-18" },
  ],
  ["the day before its word", "Der Betrag ist bis zum 16.11.2026 fällig.", { due: "2026-11-16" }],
  [
    "holidays below the days",
    "Datum: 11.12.2026\nZahlungsziel: 14 Tage netto\nVom 24.12.2026 bis 08.01.2027 haben wir Betriebsferien.",
    { due: "2026-12-25" },
  ],
  [
    "days for returns above those without a discount",
    "Datum: 10.12.2026\nPaletten nehmen wir innerhalb von 60 Tagen zurück.\n30 Tage netto, 10 Tage 2 % Skonto",
    { due: "2027-01-09" },
  ],
  [
    "a Swiss time for complaints",
    "Datum: 10.12.2026\nZahlbar innert 10 Tagen.\nAllfällige Beanstandungen innert 30 Tagen.",
    { due: "2026-12-20" },
  ],
  [
    "a number that looks like a day",
    "Facture n° 2026-12-07 du 18/12/2026\nPaiement à 30 jours",
    { number: "2026-12-07", date: "2026-12-18", due: "2027-01-17" },
  ],
  [
    "a short number that stands in the date, too",
    "Rechnung Nr. 12\nHöxter, 12.12.2026\nZahlbar innerhalb von 14 Tagen",
    { number: "12", date: "2026-12-12", due: "2026-12-26" },
  ],
  [
    "a short number that ends the year, too",
    "Rechnung Nr. 26\nDatum 18.12.2026\nZahlbar innerhalb von 14 Tagen",
    { number: "26", date: "2026-12-18", due: "2027-01-01" },
  ],
  [
    "a date before the number below their head",
    "Rechnungsdatum Rechnungsnummer\n2026-12-18 4711\nZahlbar innerhalb von 14 Tagen",
    { number: "4711", date: "2026-12-18" },
  ],
  [
    "a day in the number above the place and day",
    "Rechnung Nr. RE-2026-12-07\nHöxter, 18.12.2026\nZahlbar innerhalb von 14 Tagen",
    { number: "RE-2026-12-07", date: "2026-12-18", due: "2027-01-01" },
  ],
  [
    "the next inspection beside the date",
    "Erstzulassung: 14.03.2021\nNächste HU: 03/2027 | Rechnungsdatum: 10.12.2026\nZahlbar innerhalb von 10 Tagen",
    { date: "2026-12-10", due: "2026-12-20" },
  ],
  [
    "terms in small letters below another time",
    "Datum: 10.12.2026\nPaletten nehmen wir innerhalb von 60 Tagen frachtfrei zurück.\nzahlbar innerhalb von 14 Tagen ohne Abzug",
    { due: "2026-12-24" },
  ],
  [
    "terms below a time without a full stop",
    "Datum: 10.12.2026\nLeergut wird innerhalb von 60 Tagen zurückgenommen\nZahlbar innerhalb 14 Tagen ohne Abzug",
    { due: "2026-12-24" },
  ],
  [
    "running text that breaks before its days",
    "Datum: 10.12.2026\nLieferdatum gleich Rechnungsdatum. Zahlbar innerhalb von 10 Tagen mit 2 % Skonto, innerhalb von 30\nTagen netto. Gewährleistung bis\n08.12.2031.",
    { date: "2026-12-10", due: "2027-01-09" },
  ],
  [
    "a day for less and one for all",
    "Bei Bezahlung bis 22.11.2026: 98,00 €\nBei Bezahlung bis 12.12.2026: 100,00 €",
    { due: "2026-12-12" },
  ],
  ["too many days", "Datum: 03.02.2026\nzahlbar innert 200 Tagen", { days: 200 }, ["due"]],
  [
    "the discount ends first",
    "Zahlbar bis 11.04.2026 mit 2 % Skonto, bis 01.05.2026 netto",
    { due: "2026-05-01" },
  ],
  [
    "a direct debit",
    "Datum 03.06.2026\nDen Betrag ziehen wir frühestens am 15.06.2026 von Ihrem Konto ein.",
    { date: "2026-06-03", due: "2026-06-15" },
  ],
  [
    "the number in the sentence that asks for the money",
    "Rechnungsnummer: 44718\nDatum: 12.05.2026\nBitte überweisen Sie unter Angabe der Rechnungsnummer 44718 bis zum 26.05.2026.",
    { number: "44718", date: "2026-05-12", due: "2026-05-26" },
  ],
  [
    "three dates in a table",
    "Rechnungsnr.\tLieferdatum\tFällig am\tDatum\n44718\t08.05.2026\t26.05.2026\t12.05.2026",
    { number: "44718", date: "2026-05-12", due: "2026-05-26" },
  ],
  [
    "the date of an order beside its number",
    "Auftrag:\t771204 vom 04.05.2026\nRechnung:\t44718 vom 12.05.2026",
    { number: "44718", date: "2026-05-12" },
  ],
  [
    "other words behind the date, and days in the list below",
    "Rechnung 44718\n12.05.2026, Einsatzort Schulstr. 14 Esslingen, Besteller Frau Kern\nDatum\tGerät\tStd\t€\n07.05.2026\tLTM 1070\t8,0\t1.320,00\n08.05.2026\tLTM 1070\t6,0\t990,00\n08.05.2026\tTransport Ballast\t390,00",
    { number: "44718", date: "2026-05-12" },
  ],
  [
    "an order's number between the invoice's and the date",
    "Facture FV-0091\tCommande 4410\tLe 12/05/2026\nPaiement à 30 jours",
    { number: "FV-0091", date: "2026-05-12", due: "2026-06-11" },
  ],
  [
    "the same in one line",
    "Rechnung 44718 / Auftrag 5512 / 12.05.2026",
    { number: "44718", date: "2026-05-12" },
  ],
  [
    "the only date within a sentence",
    "Rechnung 44718\nSehr geehrte Frau Kern, am 12.05.2026 berechnen wir Ihnen wie folgt",
    { date: "2026-05-12" },
  ],
  [
    "no date but those of a talk, a register and the work",
    "Rechnung 44718\nLaut Besprechung vom 04.05.2026 mit Frau Kern auf der Baustelle\nEingetragen im Handelsregister am 12.03.2014 beim Amtsgericht\nNous avons réalisé les travaux le 08/05/2026 dans la maison",
    {},
    ["date"],
  ],
  [
    "a count in front of the invoice's number, and the source of its term",
    "2. Abschlagsrechnung – Rechnung 26-118/2\nDatum 12.05.2026\nZahlungsfrist gem. VOB/B 30 Tage",
    { number: "26-118/2", due: "2026-06-11" },
  ],
  [
    "the count of a progress bill",
    "Facture de situation n° 3 – N° 2026-31\nDate 12/05/2026",
    { number: "2026-31" },
  ],
  ["no date but that of the delivery", "Lieferdatum: 08.05.2026", {}, ["date"]],
  [
    "another invoice below the heading",
    "Schlussrechnung 44718\nDuderstadt, 12.05.2026\nAbschlagsrechnung Nr. 44102 vom 04.04.2026",
    { number: "44718", date: "2026-05-12" },
  ],
  [
    "the strokes of a table on a scan",
    "FACTURE N° | DATE | CLIENT | ÉCHÉANCE\n118844 | 08/04/2026 | 00418 | 08/05/2026",
    { number: "118844", date: "2026-04-08", due: "2026-05-08" },
  ],
  [
    "no date but those of a car and its repair",
    "O.R. n° 11820 du 25/03/2026\nVéhicule\t1&re mise en circ.\tKilométrage\nMaster\t18/09/2020\t121 480 km\nContrôle technique à faire avant le 18/09/2026",
    {},
    ["date"],
  ],
  [
    "the invoice that a credit note is for",
    "Gutschrift\nBelegnummer\tG-260177\nzu Rechnung\nNr. R-2604118 vom 29.04.2026",
    { credit: true, number: "G-260177" },
    ["date"],
  ],
  [
    "number and date under one label",
    "N° de facture / Date : 44718 - 12/05/2026",
    { number: "44718", date: "2026-05-12" },
  ],
  [
    "a town behind the heading",
    "RECHNUNG\t37308 Heiligenstadt\nRechnungs-Nr.\t44718",
    { number: "44718" },
  ],
  ["a year behind the heading", "Jahresrechnung 2026\nNr. 44718", { number: "44718" }],
  [
    "a number in groups, in capitals",
    "FACTURE N° F 26 0188 DU 24/04/2026",
    { number: "F 26 0188" },
  ],
  ["a number in groups", "Facture n° 10 118 442 du 12/05/2026", { number: "10 118 442" }],
  [
    "a number in groups below its label",
    "N° facture\tDate\tClient\n10 118 442\t12/05/2026\t88 204",
    { number: "10 118 442", date: "2026-05-12" },
  ],
  ["a month behind the heading", "Rechnung 05/2026\nRechnungs-Nr.: 44718", { number: "44718" }],
  [
    "the fifth one of the year, and the fourth",
    "Schlussrechnung 5/2026\nabzüglich Rechnung Nr. 4/2026",
    { number: "5/2026" },
  ],
  [
    "a year behind a word that ends like 'n°'",
    "Facture de cotisation 2026\nFacture n°\tCOT26-02204",
    { number: "COT26-02204" },
  ],
  ["a hint behind the label", "Rechnungsnummer (bitte angeben): 44718", { number: "44718" }],
  [
    "when the car was registered and brought",
    "Rechnung\t1. Zulassung\tAnnahme\tDatum\n44718\t14.05.2021\t30.07.2026\t07.08.2026",
    { number: "44718", date: "2026-08-07" },
  ],
  [
    "a letter's head with an empty cell",
    "Ihr Zeichen\tIhre Bestellung vom\tUnser Zeichen\tDatum\n26.07.2026\tkl-me\t19.08.2026",
    { date: "2026-08-19" },
  ],
  [
    "a list with one day",
    "Worbis, 20.05.2026\nDatum\tTätigkeit\tBetrag\n12.05.2026\tDacharbeiten\t400,00",
    { date: "2026-05-20" },
  ],
  [
    "an amount beside the dates",
    "Rechnungsdatum\tRechnungsbetrag\tFällig am\n12.05.2026\t119,00\t26.05.2026",
    { date: "2026-05-12", due: "2026-05-26" },
  ],
  ["no number but a day", "Rechnung\t14. Juli 2026\nNr. 44718", { number: "44718" }],
  ["the first one of the year", "Rechnung Nr. 1\nWorbis, 05.01.2026", { number: "1" }],
  [
    "the days of a rent",
    "Datum: 12.05.2026\nGerüst 30 Tage netto 450,00\nZahlbar innerhalb von 14 Tagen",
    { due: "2026-05-26" },
  ],
  [
    "the same in francs",
    "Datum: 12.05.2026\nGerüst 30 Tage netto\tCHF 450.00\nZahlbar innerhalb von 14 Tagen",
    { due: "2026-05-26" },
  ],
  [
    "the same below a box with the total",
    "Betrag 595,00\nDatum: 12.05.2026\n20 Tage 25,00 netto\t500,00\n19 % MwSt 95,00\nGesamt 595,00\nZahlbar innerhalb von 14 Tagen",
    { due: "2026-05-26" },
  ],
  ["the number below its label", "Rechnungsnummer:\n2026-0415", { number: "2026-0415" }],
  [
    "the number in a table",
    "Datum\tRechnungs-Nr.\tKunde\n12.02.2026\t4711-26\t10045",
    { number: "4711-26", date: "2026-02-12" },
  ],
  ["the second part of three", "Teilrechnung 2/3\tNr. 26-30117", { number: "26-30117" }],
  ["the number of a part", "1. Abschlagsrechnung 26-14\nzu Auftrag 4711", { number: "26-14" }],
  [
    "a corrected invoice",
    "Rechnungskorrektur RK-3\nzu Rechnung R-1",
    { credit: true, number: "RK-3" },
  ],
  ["a number of two words", "Rechnung RE 100233", { number: "RE 100233" }],
  [
    "a hyphen in the last group",
    "Sammelrechnung Nr. 8800 4471 26-12",
    { number: "8800 4471 26-12" },
  ],
  [
    "the customer's number below both heads",
    "Rechnung\n9026118447\nDatum\n09.12.2026\nRechnung\tKunde\n44718",
    { number: "9026118447" },
  ],
  [
    "the number of a part, and its own",
    "FACTURE DE SITUATION N° 2 – réf. 2612-118 – 11/12/2026",
    { number: "2612-118", date: "2026-12-11" },
  ],
  ["a premium", "APPEL DE PRIME AP-4471182", { number: "AP-4471182" }],
  [
    "a fee below the value of what it is for",
    "Gegenstandswert\tBetrag EUR\n450.000,00\t231,00\nAuslagen\t769,50\nSumme der Gebühren\t1.000,50\nUmsatzsteuer 19 %\t190,10\nGesamtvergütung\t1.190,60",
    { total: 119060 as Cents },
  ],
  ["the final invoice in French", "Facture de solde F-2026-88", { number: "F-2026-88" }],
  ["that of a deposit", "Facture d'acompte n° FAC26-07", { number: "FAC26-07" }],
  ["no number but a month", "Facture de janvier 2026\nNuméro : F-33", { number: "F-33" }],
  ["no number but an amount", "Gutschrift 20,00\nRechnung 4711", { number: "4711" }],
  ["nor one in francs", "Rechnung 2'316.05\nNummer 77", { number: "77" }],
  ["no number but a town", "RECHNUNG AN 80331 MÜNCHEN\nNr. 55", { number: "55" }],
  [
    "a number in groups below its label and a street",
    "Rechnungsnummer\nLindenweg 14\nM26 0504 118 8827",
    { number: "M26 0504 118 8827" },
  ],
  ["a first group of one digit", "Rechnungs-Nr.\t5 118 044 772", { number: "5 118 044 772" }],
  ["the year behind a stroke", "Rechnung Nr. 118 / 26\nUder, 12.03.2026", { number: "118 / 26" }],
  ["which part it is", "Facture de situation n° 2 - FA118447", { number: "FA118447" }],
  ["a part with a zero", "Abschlagsrechnung Nr. 02\nRechnungs-Nr. 26-118", { number: "26-118" }],
  ["a French word for it", "Facture\nN° de pièce : FC118447", { number: "FC118447" }],
  ["only a reference", "FACTURE\tRéf. : 118447", { number: "118447" }],
  ["what a statement bills", "Relevé-facture CC-118204", { number: "CC-118204" }],
  [
    "a French credit note on a scan",
    "Avoirn® AV26-0118\nSur facture n° FA26-4471",
    { credit: true, number: "AV26-0118" },
  ],
  [
    "an insurance's number for its customer",
    "Abrechnungs-Nr.\t118.044\nRechnungsnummer\t7.118.204\nZu unseren Gunsten CHF\t4'125.00",
    { number: "7.118.204", total: 412500 },
  ],
  ["the number below the heading", "Rechnung\n26-44\n01.09.2026", { number: "26-44" }],
  [
    "the letterhead between the heading and the number",
    "Facture de location\nLoc'Alsace Matériel\nLA-F-0026118",
    { number: "LA-F-0026118" },
  ],
  ["a spaced heading", "G U T S C H R I F T\nNr. G-7", { credit: true, number: "G-7" }],
  ["a credit note in French", "Facture d’avoir FA-3", { credit: true, number: "FA-3" }],
  ["a number of letters", "Rechnung Nr. ABC\nRechnung Nr. 17", {}, ["number"]],
  [
    "the number with its date",
    "Bestellt am 1.5.2026\nRechnung 2026-1187 vom 12. Mai 2026",
    { number: "2026-1187", date: "2026-05-12" },
  ],
  [
    "a credit note names another invoice",
    "Zu Rechnungsnummer R-1\nGutschrift Nr. G-2\nGesamtbetrag -119,00",
    { credit: true, number: "G-2", total: 11900 },
  ],
  [
    "a credit among the positions",
    "Gutschrift Treuebonus -5,00\nGutschrift\t-5,00",
    {},
    ["credit"],
  ],
  ["as many francs as euros", "CHF 5 EUR 5", { cur: "CHF" }],
  [
    "the own account, a wrong one and a word behind the right one",
    "DE67 9995 0000 0088 0011 22\nDE29 9995 0000 0004 4177 00\nFR76 9999 9009 9900 0033 0087 106 BIC",
    { iban: "FR7699999009990000330087106" },
  ],
  [
    "an account that goes on in the next line",
    "Konto DE71 9995 0000\n0009 1003 77 bei der Bank",
    { iban: "DE71999500000009100377" },
  ],
  [
    "the supplier among others",
    "Zimmerei Harkwald GmbH\nSparkasse Nord AG\nHolz AG & Co. KG, Weg 1, 80339 München",
    { supplier: "Holz AG & Co. KG" },
  ],
  [
    "a company of advisors",
    "Kern & Partner Beratung mbH",
    { supplier: "Kern & Partner Beratung mbH" },
  ],
  [
    "the reader, whose name is cut short",
    "Zimmerei Harkwald GmbH\nAm Sägewerk 4\nHolz AG, HRB 1",
    { supplier: "Holz AG" },
  ],
  [
    "the own name, broken on the page",
    "Zimmerei\nHarkwald GmbH & Co. KG\nHolz AG",
    { supplier: "Holz AG" },
  ],
  [
    "a number behind its title, with the day",
    "RECHNUNG\n4405518 / 10.12.2026",
    { number: "4405518" },
  ],
  [
    "a number and its day in one column",
    "Kunde\tRechnung / Datum\n447\t118 / 12.12.2026",
    { number: "118", date: "2026-12-12" },
  ],
  ["a number behind a label in brackets", "Auftrag (Rechnungsnummer): 2612", { number: "2612" }],
  ["the number of a receipt", "Kasse 3 Bon-Nr. 4471", { number: "4471" }],
  ["the number of a notice", "Avis n°\t7 447 118", { number: "7 447 118" }],
  ["a seller on a marketplace", "Verkauft von Holz AG", { supplier: "Holz AG" }],
  [
    "a supplier without legal form",
    "Malerei Huber · Weg 1 · 80339 München",
    { supplier: "Malerei Huber" },
  ],
  [
    "a letterhead without legal form",
    "Menuiserie Klein\n4 rue Haute\n67000 Strasbourg",
    { supplier: "Menuiserie Klein" },
  ],
  [
    "a trade beside the address",
    "Malermeister Jens Huber\nMeisterbetrieb · Weg 1 · 80339 München",
    { supplier: "Malermeister Jens Huber" },
  ],
  [
    "a firm of the reader's trade",
    "Zimmerei Roth\nWeg 1\n80339 München",
    { supplier: "Zimmerei Roth" },
  ],
  [
    "whoever stands below a stamp",
    "EINGEGANGEN\nAlois Brandl\nWeg 1\n80339 München",
    { supplier: "Alois Brandl" },
  ],
  [
    "the bill's own number below that of an archive",
    "Dokument-Nr. 4711\nAlois Brandl\n80339 München\nRechnung Nr. 26118",
    { number: "26118" },
  ],
  [
    "a letterhead beside the title",
    "Facture\t12 bis, rue Haute\nN° client\t118\nN° facture\tF-44718",
    { number: "F-44718" },
  ],
  [
    "a phone beside the title",
    "Rechnung\t089 / 123 45 67\nRechnungsnummer\t44718",
    { number: "44718" },
  ],
  [
    "a town beside the title, and no number",
    "Rechnung\t80339 München\nDatum\t12.05.2026",
    { date: "2026-05-12" },
    ["number"],
  ],
  [
    "labels with their values in a row that goes on in the next",
    "Kunden-Nr.: 118\tRechnungs-Nr.:\n44718\tDatum: 12. Mai\n2026\tFällig\nam: 26.05.2026\tSeite: 1",
    { number: "44718", date: "2026-05-12", due: "2026-05-26" },
  ],
  [
    "a number in two lines",
    "Rechnungsnummer:\tRE-2026-\n118\nDatum: 12.05.2026",
    { number: "RE-2026-118", date: "2026-05-12" },
  ],
  [
    "a sender in two lines",
    "Weg 1\n80339 München\nTelefon 089 118\nHolz Kern · Weg 1 · 80339\nMünchen\nZimmerei Harkwald GmbH & Co. KG",
    { supplier: "Holz Kern" },
  ],
  ["heads in capitals", "KUNDE\tRECHNUNG NR.\tKOMMISSION\n118\t44718\tMüller", { number: "44718" }],
  [
    "a table with the word 'Rechnung' above the number",
    "Rechnung\nKd.-Nr.\tObjekt\tRechnung\n118\tWaldweg 7\t44718",
    { number: "44718" },
  ],
  [
    "the number between strokes",
    "Rechnung\nKunde 118 / Rechnung 44718 / Datum 12.05.2026",
    { number: "44718" },
  ],
  ["an unusual word for the number", "RgNr.\t44718", { number: "44718" }],
  [
    "no letterhead, but a table above the address",
    "Kunde\tVerkäufer\n118\tKeller\nKontaktperson:\tHuber\nZahlart\tKarte\nHolz Kern · Weg 1 · 80339 München",
    { supplier: "Holz Kern" },
  ],
  [
    "a label at the end of a line, and its date in the next",
    "Rechnung Nr. 44718 / Datum 12.05.2026 / Fälligkeit\n26.05.2026 / Kunde 118",
    { number: "44718", date: "2026-05-12", due: "2026-05-26" },
  ],
  [
    "a legal form that goes on in the next line",
    "Holz Kern GmbH & Co.\nKG\nWeg 1\n80339 München",
    { supplier: "Holz Kern GmbH & Co. KG" },
  ],
  [
    "a name in three lines",
    "Holzhandel\nKern\nGmbH\nRechnung 118\nHolzhandel Kern GmbH, Weg 1, 80339 München",
    { supplier: "Holzhandel Kern GmbH" },
  ],
  [
    "a period beside the date",
    "Datum\tLeistungszeitraum\n12.05.2026\t01.05. - 08.05.2026",
    { date: "2026-05-12" },
  ],
  [
    "whoever works at a site or in a basement",
    "Elektro Brandt\nWeg 1\n80339 München\nRechnung für BV Kita Waldweg\nTrockenbau UG 100,00",
    { supplier: "Elektro Brandt" },
  ],
  [
    "a trade above whoever carries it on",
    "Schreinerei\nAlois Brandl\nWeg 1\n80339 München",
    { supplier: "Schreinerei Alois Brandl" },
  ],
  [
    "a letterhead below the rest of a logo",
    "p\nMenuiserie Klein\n67000 Strasbourg",
    { supplier: "Menuiserie Klein" },
  ],
  [
    "whoever stands above his owner",
    "Hotel Ross\nInh. P. Zander e.K. - Markt 1 - 04720 Döbeln",
    { supplier: "Hotel Ross" },
  ],
  [
    "a letterhead of four lines with something beside it",
    "Kévin Morel Plâtrerie\tFacture\nEntrepreneur\tn° F2026-019\n4 impasse du Lac\tdu 02/10/2026\n67170 Brumath",
    { supplier: "Kévin Morel Plâtrerie" },
  ],
  [
    "a title that the foot repeats",
    "TREUHAND KUNZ\nRechnung 118\nTreuhand Kunz, Marktgasse 9, Winterthur",
    { supplier: "Treuhand Kunz" },
  ],
  ["a legal form without blanks", "Bau Roth GmbH&Co.KG, Uder", { supplier: "Bau Roth GmbH&Co.KG" }],
  [
    "a name below the address beside it",
    "Oberstrasse 4\n3550 Langnau\nElektro Gerber\nZimmerei Harkwald GmbH & Co. KG\nForstweg 3",
    { supplier: "Elektro Gerber" },
  ],
  [
    "an office above its town",
    "Stadt Dingelstädt\nDer Bürgermeister\nOrdnungsamt\nSchulstr. 28\n37351 Dingelstädt",
    { supplier: "Stadt Dingelstädt" },
  ],
  [
    "a letterhead in two lines",
    "Schreinerei Ludwig Ebert\nMühlgasse 9 37318 Uder",
    { supplier: "Schreinerei Ludwig Ebert" },
  ],
  [
    "a partnership's short form",
    "Lenz + Partner PartGmbB\nRechnung 118\nKern AG",
    { supplier: "Lenz + Partner PartGmbB" },
  ],
  [
    "the owner below the firm's name",
    "Serrurerie Haas\nPierre Haas, 10 rue des Forges, 68100 Mulhouse\nFacture 118",
    { supplier: "Serrurerie Haas" },
  ],
  [
    "a surname as a logo",
    "Widmann\nHeizung Sanitär Widmann, Inh. Paul Widmann\nBachstr. 2 · 73249 Wernau\nRechnung 118",
    { supplier: "Heizung Sanitär Widmann" },
  ],
  [
    "a firm behind a sentence",
    "Einzug per Lastschrift. Eilpaket GmbH, 60314 Frankfurt",
    { supplier: "Eilpaket GmbH" },
  ],
  ["a letter to the owner", "Ilse Harkwald\nAm Sägewerk 4\n37308 Heiligenstadt", {}, ["supplier"]],
  [
    "a legal form on the next line",
    "Mietprofi Kessling\nGmbH",
    { supplier: "Mietprofi Kessling GmbH" },
  ],
  [
    "a legal form behind a comma",
    "Facture\nBois Klein, SA, 67000 Strasbourg",
    { supplier: "Bois Klein" },
  ],
  ["any legal form there", "Warenhandel Bogen\neG", { supplier: "Warenhandel Bogen eG" }],
  [
    "a name in capitals above its trade",
    "REHBEIN & KOLLEGEN\nSteuerberatungsgesellschaft mbH\nRehbein & Kollegen StBG mbH · Weg 1 · 80636 München",
    { supplier: "Rehbein & Kollegen Steuerberatungsgesellschaft mbH" },
  ],
  [
    "a name in two lines that stands whole in the foot",
    "Dachdeckermeister\nUwe Franke GmbH\nDachdeckermeister Uwe Franke GmbH, Ringstr. 8",
    { supplier: "Dachdeckermeister Uwe Franke GmbH" },
  ],
  [
    "a logo above the name that begins with it",
    "KERN\nKernbau GmbH\nWeg 1, 80339 München",
    { supplier: "Kernbau GmbH" },
  ],
  [
    "an owner whose first name is cut short above the address",
    "Schreinerei Ludwig Ebert\nL. Ebert · Mühlgasse 9 · 82110 Germering",
    { supplier: "Schreinerei Ludwig Ebert" },
  ],
  [
    "the department in a French name",
    "Plomberie Klein 67\n3 rue du Stade\n67300 Schiltigheim",
    { supplier: "Plomberie Klein 67" },
  ],
  [
    "an l that was read as a stroke",
    "Mutuelle de |'Est\n4 rue Haute\n67000 Strasbourg",
    { supplier: "Mutuelle de l'Est" },
  ],
  ["a Sàrl on a scan", "Menuiserie du Lac Särl", { supplier: "Menuiserie du Lac Särl" }],
  ["a legal form with points", "Bois du Ried S.A.R.L.", { supplier: "Bois du Ried S.A.R.L." }],
  [
    "the name above the capital",
    "L'Atelier du Fil\nSARL au capital de 8 000 € – 67500 Haguenau",
    { supplier: "L'Atelier du Fil" },
  ],
  [
    "a name above the capital in the foot",
    "Menuiserie Klein\n5 rue du Moulin\n67350 Pfaffenhoffen\nTél. 03 88 07 11 80\nSARL au capital de 30 000 € – SIRET 338 118 820 00011",
    { supplier: "Menuiserie Klein" },
  ],
  [
    "a name in front of the capital",
    "Votre facture\nLieu de consommation : Atelier, 12 rue Haute, 67290 Wingen\nÉnergie du Ried – SA au capital de 12 000 000 €",
    { supplier: "Énergie du Ried" },
  ],
  ["a partnership", "Statik Kern + Ross PartG mbB", { supplier: "Statik Kern + Ross PartG mbB" }],
  ["a building site", "Baustelle Kunz, Weg 3, 37308 Heiligenstadt", {}, ["supplier"]],
  [
    "a head whose columns are a list's",
    "Sammelrechnung vom 31.05.2026\nDatum\tStation\tLiter\n04.05.26\tWorbis\t61,40",
    { date: "2026-05-31" },
  ],
  [
    "a list by its days",
    "Du : 30/06/2026\nDate\tBon\n04/06/2026\tB118\n19/06/2026\tB131",
    { date: "2026-06-30" },
  ],
  [
    "a head with number, date and due date",
    "Einsatz am 11.06.2026\nRechnung\tDatum\tFällig\n260077\t17.06.2026\t01.07.2026",
    { number: "260077", date: "2026-06-17", due: "2026-07-01" },
  ],
  [
    "a date that is not the order's",
    "Ihre Bestellung vom 02.04.2026\nHalle, 08.04.2026\nPayment terms: Net 30",
    { date: "2026-04-08", due: "2026-05-08" },
  ],
  [
    "days, and a day behind them",
    "Datum 02.07.2026\nZahlungsziel 21 Tage. Die Bescheinigung gilt bis 31.12.2027.",
    { due: "2026-07-23" },
  ],
  [
    "a typed letter",
    "09. Oktober 2026\nZahlung erbeten in 14 Tagen.",
    { date: "2026-10-09", due: "2026-10-23" },
  ],
  [
    "a day without its year",
    "Worbis, 17.12.2026\nIch bitte um Überweisung bis zum 04.01. ohne Abzug.",
    { due: "2027-01-04" },
  ],
  [
    "an account between the day and its word",
    "Der Betrag ist bis zum 15.05.2026 auf das Konto der Stadtkasse, IBAN DE30 8209 9901 0000 0011\n88, zu überweisen.",
    { due: "2026-05-15" },
  ],
  ["a polite day", "Wir bitten um Ausgleich bis zum 24.09.2026.", { due: "2026-09-24" }],
  [
    "an office's day and number",
    "Kassenzeichen 5.0118.2\nDer Betrag ist bis zum 22.06.2026 unter Angabe des Kassenzeichens zu überweisen.",
    { number: "5.0118.2", due: "2026-06-22" },
  ],
  ["a debit", "Einzug am 10.09.2026", { due: "2026-09-10" }],
  ["a weekday", "Bitte überweisen Sie bis Freitag, den 20.11.2026", { due: "2026-11-20" }],
  [
    "what was paid before",
    "Ihre letzte Zahlung am 14.01.2026\nBitte überweisen Sie den Betrag bis zum 20.03.2026",
    { due: "2026-03-20" },
  ],
  ["a day to pay", "Zu zahlen am 15.11.2026: 412,00 €", { due: "2026-11-15" }, ["date"]],
  ["a French debit", "Prélèvement au 10/08/2026", { due: "2026-08-10" }],
  ["a last day", "A régler au plus tard le 17/09/2026", { due: "2026-09-17" }],
  ["a last day to pay", "Paiement au plus tard le 04/07/2026", { due: "2026-07-04" }],
  [
    "a debit that names its mandate",
    "Einzug per Lastschrift (Mandatsreferenz TK-20417-1, Gläubiger-ID DE98ZZZ09999999911) am 08.07.2026",
    { due: "2026-07-08" },
  ],
  ["a premium", "Der Beitrag ist am 01.01.2027 fällig.", { due: "2027-01-01" }],
  [
    "what is due another time",
    "Zahlung innerhalb von zwei Wochen, spätestens am 27.02.2026\nNeuer Abschlag 409,00 €, fällig am 15.03.2026\nNächste Wartung fällig am 01.02.2027",
    { due: "2026-02-27" },
  ],
  [
    "a notice of payment",
    "Avis d'échéance n° AC-55410\nÉmis le 02/01/2026\nPériode du 01/01/2026\nÀ régler avant le 31/01/2026",
    { number: "AC-55410", date: "2026-01-02", due: "2026-01-31" },
  ],
  ["a notice of an office", "Bescheid-Nr. B-2026-118", { number: "B-2026-118" }],
  ["a Swiss word for it", "Faktura 118442", { number: "118442" }],
  ["a short word for its number", "Rg.-Nr. 26-9918", { number: "26-9918" }],
  ["'Nr.' on a scan", "Rechnung N9\tNA 40012", { number: "NA 40012" }],
  ["the same in small print", "Gebührenrechnung NQ 11-26", { number: "11-26" }],
  [
    "a scanned paragraph is no dollar",
    "$ 33 Abs. 1 StBVV\n$ 13b UStG\nTotal 857,99 Euro",
    { cur: "EUR" },
  ],
  [
    "a Swiss tax rounded to five cents, behind a rebate",
    "Netto CHF 3'418.60\n2 % Rabatt -68.35\nTotal exkl. MWST 3'350.25\nMWST 8.1 % 271.35\nTotal 3'621.60",
    { total: 362160, net: 335025 },
  ],
  [
    "a credit for scrap metal",
    "Kupfer 816,00\nSteuerschuldnerschaft des Leistungsempfängers\nAuszahlungsbetrag 816,00",
    { total: 81600, net: 81600 },
  ],
  [
    "a tax of some of it only",
    "Total CHF 474.00\nTaxe de séjour 9.00\nTVA incluse 3.8 % sur 465.00  17.02",
    { total: 47400, vat: 1702 },
  ],
  [
    "a fee without tax among gross prices",
    "Inspektion 119,00\nHU-Gebühr 159,00\nGesamtbetrag 278,00\ninkl. 19 % MwSt. 19,00",
    { total: 27800, net: 25900, vat: 1900, rate: 19 },
    ["unsure"],
  ],
  [
    "the same in French, with a subtotal",
    "Révision 120,00\nCarte grise 45,00\nMontant 165,00\nTotal TTC 165,00\nDont TVA 20 % 20,00",
    { total: 16500, vat: 2000 },
    ["unsure"],
  ],
  [
    "a tip that happens to be the tax of the total",
    "Öl 26,43\nTrinkgeld 5,00\nGesamtbetrag 31,43\ninkl. 19 % MwSt. 4,22",
    { total: 3143, vat: 422 },
    ["unsure"],
  ],
  [
    "a discount that happens to be the tax of the tax",
    "Öl 8,95\nFilter 12,90\nTrinkgeld 5,00\nGesamtbetrag 26,85\nIm Rechnungsbetrag sind 19 % MwSt. enthalten: 3,49\n2 % Skonto inkl. MwSt. 0,54",
    { total: 2685, vat: 349 },
    ["unsure"],
  ],
  [
    "a discount that happens to be the tax of a price",
    "Öl 15,44\nFilter 10,99\nPorto 9,50\nGesamtbetrag 35,93\nEnthält 19 % gesetzliche MwSt. in Höhe von 4,22 €\n2 % Skonto inkl. MwSt. 0,72",
    { total: 3593, vat: 422, rate: 19 },
    ["unsure"],
  ],
  [
    "a printed tax that no price explains",
    "Öl 59,50\nHU-Gebühr 159,00\nFilter 59,50\nGesamtbetrag 278,00\ninkl. 19 % MwSt. 19,00",
    { total: 27800, vat: 1900, unsure: true },
  ],
  [
    "labour costs with their tax, which is none of the total",
    "Arbeit 416,50\nMaterial 178,50\nGesamtbetrag inkl. 19 % MwSt. 595,00\nLohnanteil (enthaltene MwSt. 66,50) 416,50",
    { total: 59500, vat: 9500 },
    ["unsure"],
  ],
  [
    "a road toll",
    "Mautbetrag 186,40\nServicegebühr 10,00\nMwSt. 19 % 1,90\nRechnungsbetrag 198,30",
    { total: 19830, vat: 190 },
  ],
  ["contributions", "AHV/IV/EO 10.6%\nTotal 4'824.40", { total: 482440, net: 482440, rate: 0 }],
  [
    "who speaks of no tax but for its number",
    "Strassenverkehrsamt CHE-112.330.871 MWST\nLieferwagen 612.00\nAnhänger 222.00\nFälliger Betrag CHF 834.00",
    { total: 83400, net: 83400, rate: 0 },
    ["unsure"],
  ],
  [
    "a price in the row below the head of a list",
    "Artikel\tAnzahl\tGesamt inkl. MwSt.\nSäge\t1\t229,00\nSchiene\t1\t44,99\nGutschein\t-30,00\nVersand\t5,90\nGesamtsumme\t249,89\nenthaltene MwSt. (19 %)\t39,90",
    { total: 24989, net: 20999 },
    ["unsure"],
  ],
  [
    "rates in a column, and an insurance without tax",
    "Position\tNetto\tUSt %\tUSt\tBrutto\nRate\t389,00\t19\t73,91\t462,91\nService\t42,50\t19\t8,08\t50,58\nVersicherung (steuerfrei)\t62,90\t0\t0,00\t62,90\nGesamt\t494,40\t81,99\t576,39",
    { total: 57639, net: 49440, rate: 19 },
    ["unsure"],
  ],
  [
    "a part that is held back, without tax",
    "Montant de la situation HT 6 840,00\nRetenue de garantie 342,00\nNet à payer 6 498,00\nAutoliquidation de la TVA",
    { total: 684000, net: 684000 },
  ],
  [
    "a total with a digit too much, without tax",
    "Zirbe 3.776,00\nFracht 88,20\nGesamt netto 3.864,20\n0 % USt 0,00\nRechnungsbetrag 23.864,20\nsteuerfrei",
    { total: 386420, net: 386420 },
  ],
  [
    "a total that nothing makes up",
    "Netto 100,00\nMwSt 19 % 19,00\nRechnungsbetrag 179,00",
    { total: 17900, unsure: true },
  ],
  [
    "a total some cents beside its net and tax",
    "Netto 100,00\nMwSt 19 % 19,00\nRechnungsbetrag 119,08",
    { total: 11908, unsure: true },
  ],
  [
    "another amount to pay",
    "Netto 100,00\nMwSt 19 % 19,00\nGesamt 119,00\nZu zahlen 191,00",
    { total: 11900, unsure: true },
  ],
  [
    "half of an order, asked for in advance",
    "Netto 1.000,00\nMwSt 19 % 190,00\nAuftragssumme 1.190,00\n50 % Anzahlung zu zahlen: 595,00",
    { total: 59500, net: 50000, unsure: true },
  ],
  [
    "a letter too much in the tax's name, on a scan",
    "Nettobetrag\tMwsSt.-Satz\tMwsSt.-Betrag\tRechnungsbetrag EUR\n3.664,00\t19,00 %\t696,16\t4.360,16",
    { total: 436016, net: 366400, rate: 19 },
    ["unsure"],
  ],
  [
    "a tax that was misread beside its net",
    "Nettobetrag 2.488,10\n19% MwSt. 1472,74\nEndbetrag 2.960,84",
    { total: 296084, net: 248810 },
    ["unsure"],
  ],
  [
    "number and date under one label, without blanks",
    "Rechnungsnr./Datum 118220/12.05.2026",
    { number: "118220", date: "2026-05-12" },
  ],
  [
    "the date before the number",
    "Rechnungsdatum / Nr. 06.06.2026 / 4411882",
    { number: "4411882", date: "2026-06-06" },
  ],
  [
    "two days under one label",
    "Datum / Fällig am\n12.05.2026 / 11.06.2026",
    { date: "2026-05-12", due: "2026-06-11" },
  ],
  [
    "two languages",
    "Rechnung Nr. / Facture n° 26-118\nDatum / Date 12/05/2026",
    { number: "26-118", date: "2026-05-12" },
  ],
  ["two numbers below their heads", "Rechnungsnummer Kunde\n118220 10045", { number: "118220" }],
  ["a number in groups", "Rechnung Nr.\t118'204\nTotal CHF 1'250.00", { number: "118'204" }],
  ["groups below a head", "Rechnung Nr.\tDatum\n118'204\t11.12.2026", { number: "118'204" }],
  ["an N of its own", "Facture N3D-118 du 09/12/2026", { number: "N3D-118" }],
  ["an N for 'number'", "Facture N 118 du 09/12/2026", { number: "118" }],
  ["a long first group", "Rechnung Nr. 118220 331", { number: "118220 331" }],
  ["a long last group", "Rechnungs-Nr. 2027 0004711", { number: "2027 0004711" }],
  ["letters before it", "Rechnungsnummer M 260512 118", { number: "M 260512 118" }],
  [
    "another label behind its groups",
    "Rechnungsnummer 900 118 22 Kundennummer 44 718",
    { number: "900 118 22" },
  ],
  [
    "an account in a narrow column",
    "HRB 44 Worbis, USt-ID\tIBAN DE81 7015 0000 0091\nDE201188733\t2200 33",
    { iban: "DE81701500000091220033" },
  ],
  ["a lawyer's bill", "Kostennote Nr. 88/26", { number: "88/26" }],
  ["the same in Italian", "Nota d'onorario n. 118/2026", { number: "118/2026" }],
  [
    "a number with letters between",
    "Facture N° 2612 A 118 du 07/12/2026",
    { number: "2612 A 118" },
  ],
  [
    "a number in groups",
    "N° de facture 0012 3456 78 26L1-2C12\nDate 07/12/2026",
    { number: "0012 3456 78 26L1-2C12" },
  ],
  [
    "a number behind the date",
    "Facture du 07/12/2026 N° 10 118 447 204",
    { number: "10 118 447 204", date: "2026-12-07" },
  ],
  ["a number with a name", "Rechnung 118-Müller-Groß", { number: "118-Müller-Groß" }],
  ["a number of one digit", "Abschlagsrechnung AR 3\nDatum 07.12.2026", { number: "AR 3" }],
  ["a number called so in English", "Rechnungs-ID: 4711-B", { number: "4711-B" }],
  ["a receipt", "Quittung 4711", { number: "4711" }],
  ["a currency without a blank", "Total EUR1.190,00", { cur: "EUR", total: 119000 }],
  [
    "a charitable firm",
    "Förderwerk Uder gGmbH\nZimmerei Harkwald GmbH & Co. KG",
    { supplier: "Förderwerk Uder gGmbH" },
  ],
  ["a sender in brackets", "(Alpha Zeta AG)\n8000 Zürich", { supplier: "Alpha Zeta AG" }],
  [
    "a trade name before the firm",
    "Kernholz (Alpha Zeta AG)\n8000 Zürich",
    { supplier: "Kernholz (Alpha Zeta AG)" },
  ],
  [
    "a net and a total, but no line for the tax",
    "Total HT 100,00\nTotal TTC 120,00",
    { total: 12000, net: 10000, rate: 20 },
    ["unsure"],
  ],
  [
    "prices that hold the tax, and only its rate",
    "Arbeit 345.00\nMaterial 218.60\nTotal inkl. 8.1 % MWST 563.60",
    { total: 56360, net: 52137 },
    ["unsure"],
  ],
  [
    "the same with a total that they don't make up",
    "Arbeit 345.00\nMaterial 218.60\nTotal inkl. 8.1 % MWST 573.60",
    { total: 57360, unsure: true },
  ],
] as never;
/** Beside the terms of payment, with days on which nobody pays. */
const OTHER_TIMES = [
  "Leistungszeitraum: 19.10.2026 bis 30.11.2026",
  "Freistellungsbescheinigung gültig bis 31.12.2028",
  "Zählerstand abgelesen bis 31.10.2026",
  "Nächste Wartung fällig am 12.11.2027",
  "Widerspruch ist innerhalb von 60 Tagen ab Rechnungsdatum möglich, Archivierung bis 31.12.2036",
  "Période du 01/11/2026 au 30/11/2026",
  "Sie kommen in Verzug, wenn Sie nicht innerhalb von 60 Tagen nach Fälligkeit und\nZugang der Rechnung zahlen.",
  "Lieferdatum entspricht Rechnungsdatum.",
  "Votre contrat arrive à échéance le 31/12/2026.",
  "HU fällig am 31.12.2026",
  "Premier versement le 02/11/2026",
];
/**
 * Terms of payment with the day on which all is due. The loop below dates each page 12 November
 * 2026, so 30 days end on 12 December, 30 days to the end of the month on the 31st, and 0 days on
 * the date itself. Where one day goes with a discount and another without, the latter is expected.
 * Entries without a second value have no due date: "sofort" names no day, and days for an
 * exchange, a delivery, a rental or work say nothing about payment.
 */
const terms: [terms: string, due?: string][] = [
  ["Zahlbar bis 22.11.2026 mit 2 % Skonto\nbis 12.12.2026 rein netto", "2026-12-12"],
  ["Skontofälligkeit: 22.11.2026\nNettofälligkeit: 12.12.2026", "2026-12-12"],
  ["2 % Skonto bei Zahlung in 8 Tagen, nach 30 Tagen fällig", "2026-12-12"],
  ["Zahlungsart: Lastschrift\nWir buchen den Betrag am 20.11.2026 ab", "2026-11-20"],
  ["Règlement : prélèvement\nMontant prélevé le 20/11/2026", "2026-11-20"],
  ["Prélèvement le\t: 20/11/2026", "2026-11-20"],
  ["Wir bitten um Einzahlung bis 27. November 2026", "2026-11-27"],
  ["Der Rechnungsbetrag ist nach Erhalt sofort zahlbar"],
  ["Fälligkeit: sofort"],
  ["Zahlungsziel : 10 Tage", "2026-11-22"],
  ["Merci de régler cette facture d'ici au 27 novembre 2026", "2026-11-27"],
  ["Zahlungsbedingungen: 2 % 10 Tage, netto 30 Tage", "2026-12-12"],
  ["Zahlbar innerhalb von zwei Wochen", "2026-11-26"],
  ["Conditions de règlement : 30 jours", "2026-12-12"],
  ["LCR au 15/12/2026", "2026-12-15"],
  ["Abbuchungsdatum: 20.11.2026", "2026-11-20"],
  ["Zahlbar\t20.11.2026", "2026-11-20"],
  ["Bei Zahlung bis 22.11.2026 2 % Skonto, ohne Abzug bis zum 12. Dezember\n2026", "2026-12-12"],
  ["Zahlbar innert 30 Tg. netto", "2026-12-12"],
  ["Zahlbar innerhalb eines Monats", "2026-12-12"],
  ["Règlement à 30 j. fin de mois", "2026-12-31"],
  ["Nous vous remercions de votre versement dans les 30 jours", "2026-12-12"],
  ["Versement à effectuer jusqu'au 12 décembre 2026", "2026-12-12"],
  ["Zahlbar sofort netto, 0 Tage", "2026-11-12"],
  ["Zahlbar innert zehn Tagen", "2026-11-22"],
  ["Zahlbar bis Ende Januar 2027", "2027-01-31"],
  ["À régler avant fin janvier 2027", "2027-01-31"],
  ["Condizioni: 30 giorni netti", "2026-12-12"],
  ["Voglia versare l'importo entro 30 giorni", "2026-12-12"],
  ["30 giorni data fattura fine mese", "2026-12-31"],
  ["Da pagare entro il 12 dicembre 2026", "2026-12-12"],
  ["Termine di pagamento: 12.12.2026", "2026-12-12"],
  ["Terms: Net 30", "2026-12-12"],
  ["Please pay by 12 December 2026", "2026-12-12"],
  ["Zahlbar bis 30.06.2027, 2 % Skonto in 10 Tagen", "2027-06-30"],
  ["Bar bezahlt\nUmtausch innerhalb von 14 Tagen nur mit Rechnung"],
  ["Zahlungsbedingungen\tInnert 30 Tagen", "2026-12-12"],
  ["Konditionen:\nInnerhalb von 30 Tagen nach Rechnungsdatum", "2026-12-12"],
  ["Kunde\tConditions de paiement\tSuivi\n4711\tÀ 30 jours\tMme Kern", "2026-12-12"],
  ["Skonto 2 %\tInnert 10 Tagen\nNetto\tInnert 30 Tagen", "2026-12-12"],
  ["Total 100.00\nInnert 30 Tagen", "2026-12-12"],
  ["Zahlung per Lastschrift\nMietdauer\t30 Tage"],
  ["Lieferzeit\nInnert 30 Tagen"],
  ["Zahlbar bis\tSamstag, 12. Dezember 2026", "2026-12-12"],
  ["Fälligkeit\tnetto 12.12.2026", "2026-12-12"],
  ["Zu bezahlen bis\nSamstag, den 12. Dezember 2026", "2026-12-12"],
  ["Total 595,00\n8 Tage 3 % Skonto 577,15\n30 Tage netto 595,00", "2026-12-12"],
  ["Total 595,00\n8 Tage\t3 %\t577,15 €\n30 Tage\tnetto\t595,00 €", "2026-12-12"],
  ["Zahlbar 30 Tage\t595,00", "2026-12-12"],
  ["Payable 30 jours 1 595,00", "2026-12-12"],
  ["Konditionen\tLieferzeit\n30 Tage netto\t45 Tage", "2026-12-12"],
  ["Lieferzeit\tZahlungsziel\tVertreter\n45 Tage\t30 Tage\tMaier", "2026-12-12"],
  ["Rechnungsbetrag, 30 Tage netto\tCHF 702.65", "2026-12-12"],
  ["Montant à payer dans les 30 jours\tCHF 540.50", "2026-12-12"],
  ["Net à payer à 30 jours\t600,00 €", "2026-12-12"],
  ["Conditions de paiement : 30 jours\t600,00", "2026-12-12"],
  ["Konditionen: 30 Tage netto\nEUR 595,00", "2026-12-12"],
  ["Skontofrist 10 Tage, Nettofrist 30 Tage", "2026-12-12"],
  [
    "Total 595,00\nConditions\tTaux\tMontant\n8 jours\t2 %\t583,10\n30 jours\t0 %\t595,00",
    "2026-12-12",
  ],
  ["Total 595,00\n30 Tage", "2026-12-12"],
  ["Lieferzeit 45 Tage\t30 Tage netto", "2026-12-12"],
  ["Malerarbeiten 5 Tage\t595,00\nTotal 595,00"],
  ["Zahlung bar\n5 Tage à 20,00\t100,00\nTotal 595,00"],
  ["Total 595,00\nMiete 5 Tage netto\t595,00"],
  [
    "Konditionen\tZahlbar bis\tBetrag\n2 % Skonto\t22.11.2026\t221,58\nnetto\t12.12.2026\t226,10",
    "2026-12-12",
  ],
  ["Zahlbar bis\tAbzug\tBetrag\n22.11.2026\t2 %\t221,58\n12.12.2026\t0 %\t226,10", "2026-12-12"],
  ["Fällig am\tBetrag\n12.12.2026\t300,00\n12.01.2027\t295,00", "2026-12-12"],
  ["Verfall: 12.12.2026", "2026-12-12"],
];
for (const [text, due] of terms) {
  // A test runs 33 pages: the terms are combined with each of the eleven other times, which stand
  // in the line below, behind a comma in the same line, and in the line above. The words right
  // next to a day must decide what it is for, and not its place on the page.
  test(`whatever else ends then: ${text}`, () => {
    for (const other of OTHER_TIMES) {
      for (const rows of [`${text}\n${other}`, `${text}, ${other}`, `${other}\n${text}`]) {
        // The first line sets the day from which the days to pay are counted. It is compared as
        // well, so a foreign day that slips into `date` is noticed even where the due date is
        // printed and would still be right.
        const read = parse(`Worbis, 12.11.2026\n${rows}`);
        expect([read.date, read.due], rows).toEqual(["2026-11-12", due]);
      }
    }
  });
}

test("the bill's own terms count, not those for all customers", () => {
  // Terms that a firm prints for its customers in general. They speak of payment in the same words
  // as a bill's own terms, and with longer times, so neither the wording nor the later day can
  // tell them apart.
  const small = [
    "Allgemeine Geschäftsbedingungen\nZahlungen sind innerhalb von 60 Tagen ab Rechnungsdatum zu leisten.",
    "Conditions générales de vente\nNos factures sont payables à 45 jours fin de mois.",
    "Unsere Rechnungen sind innerhalb von 60 Tagen zahlbar, sofern der Käufer Kaufmann ist.",
  ];
  // Three ways to ask for payment on 26 November, 14 days behind the date of the bill. Each stands
  // above the small print and has to win against it.
  const own: [terms: string, due?: string][] = [
    ["Zahlbar innerhalb 14 Tagen netto", "2026-11-26"],
    ["Paiement à 14 jours", "2026-11-26"],
    ["Fällig: 26.11.2026", "2026-11-26"],
  ];
  for (const print of small) {
    for (const [terms, due] of own) {
      expect(parse(`Rechnung 118 vom 12.11.2026\n${terms}\n${print}`).due, print).toBe(due);
    }
    // With nothing else on the page the small print does count. 60 days from 12 November end on 11
    // January 2027, and 45 days to the end of the month on 31 December 2026, hence a pattern that
    // allows both years.
    expect(parse(`Rechnung 118 vom 12.11.2026\n${print}`).due, print).toMatch(/^202[67]-/);
  }
  // Payment at once gives no day, but it is a term of the bill's own. The 60 days below may not
  // fill the gap.
  const atOnce = `Rechnung 118 vom 12.11.2026\nZahlbar sofort ohne Abzug\n${small[0]}`;
  expect(parse(atOnce)).not.toHaveProperty("due");
});

test("the day of a discount isn't the one on which all is due", () => {
  // The whole amount is due on 12 December and the discount ends on 22 November, in changing order
  // and within one sentence, two sentences or two lines. Taking the first date fails for the
  // second text and taking the last one for the first, so each day has to be tied to the words of
  // its own sentence.
  const terms = [
    "Bitte überweisen Sie bis 12.12.2026. Bei Zahlung bis 22.11.2026 gewähren wir 2 % Skonto.",
    "2 % Skonto bei Zahlung bis 22.11.2026.\nDen Betrag erwarten wir bis zum 12.12.2026 auf dem Konto.",
    "Merci de virer le montant avant le 12/12/2026. Escompte de 2 % pour paiement avant le 22/11/2026.",
    "Merci de payer jusqu'au 12/12/2026.\nPour tout règlement avant le 22/11/2026, escompte de 2 %.",
    "Zahlung bis 12.12.2026 ohne Abzug\n2 % Skonto bis 22.11.2026 = 2,38 €",
    "Zahlbar sofort, spätestens bis zum 12.12.2026, 2 % Skonto bei Zahlung bis 22.11.2026",
  ];
  for (const text of terms) {
    expect(parse(`Worbis, 12.11.2026\n${text}`).due, text).toBe("2026-12-12");
  }
});

test("no bill is due before its own date", () => {
  // The printed day lies ten days before the bill's own, so it can't be when payment is due and is
  // left out. A later line with a possible day is still used, which means that the search goes on
  // behind a day that was refused.
  const bill = "Rechnung 118 vom 12.11.2026\nZahlbar bis 02.11.2026";
  expect(parse(bill)).not.toHaveProperty("due");
  expect(parse(`${bill}\nFällig am 26.11.2026`).due).toBe("2026-11-26");
});

test("the date may stand below the number, with the site", () => {
  // The line below the number begins with the date and goes on with a site or a place. One of them
  // also names the day of an order, 2 April, and one writes the day with the degree sign of an
  // Italian ordinal. The number has to stay 118 even where it shares its line with the date.
  const heads = [
    "Rechnung Nr. 118\nvom 12.05.2026 zum Bauvorhaben Kita Altdorf",
    "Rechnung Nr. 118\n12.05.2026 / Bauvorhaben Kita / Ihr Auftrag vom 02.04.2026",
    "RECHNUNG\n118 vom 12.05.2026 über Malerarbeiten im Objekt",
    "Facture n° 118\ndu 12/05/2026 – Chantier Anse, lot peinture",
    "Fattura 118\nLugano, 12° maggio 2026",
  ];
  for (const head of heads) {
    expect(parse(`${head}\nNetto 100,00`), head).toMatchObject({
      number: "118",
      date: "2026-05-12",
    });
  }
});

test("whatever other dates are about, the invoice's day is that of its place", () => {
  // The foreign day is 8 May in all of them, four days before the invoice's. Some have a label,
  // some a time of day, and one is a span of two days.
  const other = [
    "Reparatur am 08.05.2026",
    "Mietbeginn: 08.05.2026",
    "Votre appel du 08/05/2026",
    "Auftragsdatum\t08.05.2026",
    "Miete bis\t08.05.2026",
    "Mietzeitraum: 08.05.2026 07:00 Uhr bis 09.05.2026 17:00 Uhr",
    "Départ : 08/05/2026 08:00",
  ];
  for (const text of other) {
    // With the seven texts above this makes 70 pages. The foreign day stands in front of the
    // invoice's or behind it, in a line of its own or in the same one. The invoice's day may have
    // a label, a place in front of it, or nothing but its position below or beside the number. So
    // neither the first nor the last date of a page may be taken blindly.
    for (const rows of [
      `${text}\nRechnung 44718\nDuderstadt, 12.05.2026`,
      `Rechnung 44718\n${text}\tDuderstadt, den 12.05.2026`,
      `Saverne, le 12/05/2026\nFacture n° 44718, ${text}`,
      `Rechnung 44718\n${text}\nDatum: 12.05.2026`,
      `Rechnung 44718\n${text}\n12.05.2026`,
      `Rechnungsnummer\t44718\n${text}\n12.05.2026`,
      `Rechnung / Lieferschein 44718\n12.05.2026\n${text}`,
      `Weg 4\tRechnung Nr. 44718\n77656 Offenburg\t12.05.2026\n${text}`,
      `Facture n° 44718\n${text}\nStrasbourg le 12/05/2026`,
      `Rechnung Nr. 44718 – Kunde 4711 – 12.05.2026\n${text}`,
    ]) {
      expect(parse(rows).date, rows).toBe("2026-05-12");
    }
  }
  // Here the time of day goes with the return of what was rented, so the date without a time is
  // the bill's. The receipt below is the opposite case: the time belongs to its own day, and the
  // later date ends a guarantee. A time alone thus proves neither.
  const rent = "Rechnung 118\n12.05.2026\nRückgabe: 08.05.2026 17:00\nBezahlt mit EC-Karte";
  expect(parse(rent).date).toBe("2026-05-12");
  // A receipt's own day has the time.
  expect(parse("Bon-Nr. 118\n12.05.2026 10:44\nGarantie bis\n12.05.2028").date).toBe("2026-05-12");
});

test("a scan's strokes and blanks hide no date", () => {
  const written = [
    ...["12|03|2026", "12l03I2026", "12:03.2026", "12.03..2026", "18/05|26"],
    ...["12.03.20 26", "12.03.202 6", "12.0 3.2026", "1 2.03.2026", "l2.O3.2026", "|2.03.2026"],
    ...["12 03 2026", "12.032026"],
  ];
  for (const day of written) {
    const date = day.startsWith("18") ? "2026-05-18" : "2026-03-12";
    // The day stands behind a label in the same cell, in the next cell, and behind the number of
    // the bill. The loop then reads it as a due date as well, so both kinds of date have to bear
    // the same errors.
    for (const text of [`Datum: ${day} Kunde 118`, `Date\t${day}`, `Rechnung 44718 vom ${day}`]) {
      expect(parse(text).date, text).toBe(date);
    }
    expect(parse(`Zahlbar bis ${day}`).due, day).toBe(date);
  }
  // Where the tolerance ends: a time with seconds, a 36th day, and a position's number in front of
  // a count of 2026 pieces. Each differs by a sign or two from a spelling that is accepted above.
  for (const text of ["Datum 12:03:26", "Datum 36|03|2026", "Pos. 12.03: 2026 Dübel"]) {
    expect(parse(text), text).not.toHaveProperty("date");
  }
  // A number that looks like a spoiled date remains the number behind its own label.
  expect(parse("Rechnungsnummer 12/03-2026").number).toBe("12/03-2026");
});

test("a firm's legal form, its register and its supervision are no name", () => {
  // What firms print about their legal form, their register or their supervision. Several begin
  // with the same word as a firm's name may, and many of them stand in the places where a name
  // stands, so they can only be told by their wording.
  const sentences = [
    "Société d'assurance mutuelle à cotisations fixes",
    "Société anonyme au capital de 12 000 000 €",
    "Société à responsabilité limitée",
    "Entreprise régie par le Code des assurances",
    "Mutuelle soumise au livre II du Code de la mutualité",
    "Autorité de contrôle prudentiel et de résolution",
    "Versicherungsverein auf Gegenseitigkeit",
    "Gesellschaft mit beschränkter Haftung",
    "Eingetragene Genossenschaft",
    "Anstalt des öffentlichen Rechts",
    "Eingetragen im Handelsregister Jena",
    "Aufsichtsbehörde: Bundesanstalt für Finanzdienstleistungsaufsicht",
  ];
  const address = "4 rue Haute – 67000 Strasbourg";
  // Three short rows without meaning close the list. In the third layout they keep the name in the
  // foot away from the heading.
  const list = "Facture 118\nDatum 12.05.2026\nx\ny\nz";
  for (const text of sentences) {
    // Both names begin with a word that some of the sentences begin with, too, so a first word
    // rules nothing out. The sentence stands above the name, between name and address, and in a
    // foot in front of the address. With twelve sentences this makes 72 pages.
    for (const name of ["Mutuelle du Ried", "Société Coopérative du Ried"]) {
      for (const page of [
        `${text}\n${name}\n${address}\n${list}`,
        `${name}\n${text}\n${address}\n${list}`,
        `${list}\n${name}\n${text} – ${address}`,
      ]) {
        expect(parse(page).supplier, page).toBe(name);
      }
    }
    // With the name gone, the sentence stands directly above an address, the best place for a
    // supplier. The field still has to be missing.
    expect(parse(`${text}\n${address}\n${list}`), text).not.toHaveProperty("supplier");
  }
});

test("a name is whole in a letterhead, and what a firm says of itself is none", () => {
  const list = "Rechnung 118\nDatum 12.05.2026\nHolz\t100,00";
  // The first three heads begin with a line that praises the firm or lists its work and has to go.
  // In the next two the lines belong together: a trade above a name, and a legal form broken in
  // its middle. The last one loses just its comma. The number of lines is the same in most of
  // them, so it can't be the measure.
  const heads = {
    "Meisterbetrieb der Innung\nSchreinerei Eibl": "Schreinerei Eibl",
    "Ihr Partner vor Ort\nSchreinerei Eibl": "Schreinerei Eibl",
    "Vente & réparation\nGarage Felder": "Garage Felder",
    "Elektrotechnik\nSenger e.K.": "Elektrotechnik Senger e.K.",
    "Statik Falk PartG\nmbB": "Statik Falk PartG mbB",
    "Schreinerei Eibl,": "Schreinerei Eibl",
  };
  for (const [head, name] of Object.entries(heads)) {
    expect(parse(`${head}\nWeg 1\n84028 Landshut\n${list}`).supplier, head).toBe(name);
  }
  // The self-description alone, right above street and town. As it is no name, a missing supplier
  // is the expected result.
  const nameless = `Meisterbetrieb\nWeg 1\n84028 Landshut\n${list}`;
  expect(parse(nameless)).not.toHaveProperty("supplier");
});

test("a letter's last words are no part of its sender's name", () => {
  // Greetings and thanks in front of the firm, in German and French. The possessive, the
  // preposition or the department in front of the name has to go, while the legal form stays. The
  // last entry begins with an article that belongs to the name and must keep it.
  const closings = {
    "Mit freundlichen Grüßen\nIhre Nordtal Wasser AG": "Nordtal Wasser AG",
    "Freundliche Grüsse Ihr Kundendienst der Nordtal AG": "Nordtal AG",
    "Vielen Dank für Ihren Einkauf bei der Nordtal GmbH!": "Nordtal GmbH",
    "Cordialement, votre Mutuelle Nordtal SA": "Mutuelle Nordtal SA",
    "L’équipe de l’Étoile SARL": "Étoile SARL",
    "Merci pour votre commande chez Nordtal SA": "Nordtal SA",
    "Le Relais du Bois SARL": "Le Relais du Bois SARL",
  };
  // Names no sender at all, so the closing line that follows is the one place from which a
  // supplier can come.
  const letter = "Rechnung 118\nDatum 12.05.2026\nHolz 100,00\nGesamtbetrag 119,00";
  for (const [closing, supplier] of Object.entries(closings)) {
    expect(parse(`${letter}\n${closing}`).supplier, closing).toBe(supplier);
  }
  // The same possessive as in the closings, but in the first line of the page. There it belongs to
  // a letterhead and is kept, so the place decides about the word.
  const baker = "Ihr Bäcker Schüren GmbH";
  expect(parse(`${baker}\n${letter}`).supplier).toBe(baker);
  // A town with its postcode stands behind the name of a building project. It is where the work
  // was done, so what stands around it is no letterhead and no supplier may come out.
  const ofSite =
    "Rechnung Nr. 118\nDatum: 14.05.2026\nBauvorhaben: Umbau, 77656 Offenburg\nArbeit 1,00";
  expect(parse(ofSite).supplier).toBeUndefined();
});

test("a credit note is known by its heading, and the invoice it is for stays out of it", () => {
  // The credit note has the number 118 in each heading, and the invoice that it is for, where
  // named, has 4711. The foreign number comes before or behind the own one, and in some cases
  // under a full label such as "Rechnungsnummer", while the own one has a bare "Nr." or nothing. A
  // number that belongs to an order and a count of returned pieces may not win either.
  const headings = [
    "Gutschrift zur Rechnung Nr. 4711 vom 12.04.2026\nBelegnummer: 118",
    "Rechnungskorrektur zu Rechnung RE-4711\nNummer: 118",
    "Korrekturrechnung Nr. 118",
    "Storno-Rechnung Nr. 118\nzu Rechnung 4711 vom 12.04.2026",
    "Storno der Rechnung 4711\nStornonummer 118",
    "Ihre Gutschrift wegen Rücksendung\nNr. 118",
    "Warengutschrift\nNummer\t118",
    "Gutschrift: 118",
    "Avoir sur facture FA4711 du 12/04/2026\nN° 118",
    "Facture avoir n° 118",
    "Votre avoir 118 annule la facture FA4711",
    "Gutschrift-Nr. 118\nRechnungsnummer: 4711\nRechnungsdatum: 12.04.2026",
    "GUTSCHRIFT\n118\nRechnung vom 12.04.2026",
    "Avoir\nN° d'avoir : 118\nFacture n° F-4711 du 12/04/2026",
    "Avoir pour retour de marchandises n° 118\nDate de la facture : 12/04/2026",
    "Avoir pour retour commande n° 771\nNuméro de l'avoir\t118",
    "Gutschrift für Rücksendungen 47 Stück\nGutschrift Nr. 118",
    "Avoir de fin d'année\nN° 118",
    "Facture d'avoir\nN° de facture : 118",
    "Facture d’annulation\nN° d’annulation : 118\nFacture n° 4711 du 12/04/2026",
  ];
  const sums = "Netto 100,00\nMwSt 19 % 19,00\nGesamtbetrag 119,00";
  for (const heading of headings) {
    // Sums of a credit may be printed with or without a minus. The pattern puts one before digits
    // that a comma follows, so "100,00" becomes "-100,00" while the 19 of the rate stays. Both
    // must give the same positive amounts in cents, as the direction of the money is held by
    // `credit` alone.
    for (const amounts of [sums, sums.replace(/\d+,/g, "-$&")]) {
      const text = `Holz Kern AG\n${heading}\nDatum 12.05.2026\n${amounts}`;
      expect(parse(text), text).toMatchObject({
        ...{ credit: true, number: "118", date: "2026-05-12", total: 11900, net: 10000 },
      });
    }
  }
  // The credit's own day is 12 May. "Rechnungsdatum" may mean either document: it is the credit's
  // where no other label or place offers a day, as in the first and the last text, and the older
  // invoice's where one does.
  const dates = [
    "Rechnungsdatum 12.05.2026\nRetoure vom 12.04.2026",
    "Gutschriftsdatum 12.05.2026\nRechnungsdatum 12.04.2026",
    "Rechnungsdatum\tBelegdatum\n12.04.2026\t12.05.2026",
    "Worbis, 12.05.2026\nRechnungsdatum 12.04.2026",
    "Date de l'avoir : 12/05/2026\nDate de facture : 12/04/2026",
    "Date de facture : 12/05/2026",
  ];
  for (const day of dates) expect(parse(`Gutschrift Nr. 118\n${day}`).date, day).toBe("2026-05-12");
  // An unusual title, with a minus before the total. The amount is again positive in the result.
  expect(parse("Rückvergütung 118\nGesamtbetrag -119,00")).toMatchObject({
    credit: true,
    total: 11900,
  });
  // Words for a credit or a cancellation within the bill: in a position, in terms, or as a remark
  // on an earlier note that was set off. The page has a title and a number of its own, so it stays
  // an invoice, and the amount of the position isn't its total.
  const positions = [
    "Gutschrift zu Rechnung 4711\n1 Stück\t-20,00",
    "Treuegutschrift\nMai\t-20,00",
    "Korrektur\nMai\t-20,00",
    "Stornierung bis 24 Stunden vorher kostenlos",
    "Total Rabatt\t-20,00",
    "Gutschrift Nr. 4711 vom 12.04.2026 ist verrechnet",
    "Avoir n° 4711 du 12/04/2026 déduit",
  ];
  for (const position of positions) {
    const read = parse(`Rechnung Nr. 118\n${position}\n${sums}`);
    expect(read, position).toMatchObject({ number: "118", total: 11900 });
    expect(read, position).not.toHaveProperty("credit");
  }
});

test("whoever wants money has written an invoice, whatever he has corrected or names in it", () => {
  const sums = "Netto 100,00\nMwSt 19 % 19,00\nGesamtbetrag 119,00";
  // A corrected invoice asks for money, and others name a credit note below their sums. Number and
  // total must be those of the title, and `credit` has to be missing. As the page carries words
  // for both kinds, the result is marked as unsure in each of these cases.
  const invoices: [head: string, foot: string][] = [
    ["Korrekturrechnung Nr. 118", "Bitte überweisen Sie den Betrag innerhalb von 14 Tagen."],
    ["Rechnungskorrektur Nr. 118", "ersetzt Rechnung 112, bitte zahlen Sie bis 26.05.2026"],
    ["Korrekturrechnung Nr. 118 zur Stromabrechnung 2025", "Nachzahlung fällig am 26.05.2026"],
    ["Facture n° 118 du 12/05/2026", "Avoir n° AV-77 du 01/05/2026"],
    ["Rechnung Nr. 118", "Gutschrift Nr. 77"],
    ["Rechnungsnummer: 118", "Gutschrift Nr. 77\nZahlbar 14 Tage netto"],
  ];
  for (const [head, foot] of invoices) {
    const read = parse(`${head}\n${sums}\n${foot}`);
    expect(read, head).toMatchObject({ number: "118", total: 11900, unsure: true });
    expect(read, head).not.toHaveProperty("credit");
  }
  // The opposite cases. Nothing is due any more, or the sender transfers the money himself, which
  // turns a correction into a credit. A clear title outweighs the usual terms below it. Where
  // invoice and credit note both have a number in the head, above the sums, the credit note is the
  // document; above, the same words stood in the foot and changed nothing.
  const credits: [head: string, foot: string][] = [
    ["Rechnungskorrektur Nr. 118", "Der Rechnungsbetrag ist nicht mehr fällig."],
    ["Rechnungskorrektur Nr. 118", "Wir überweisen den Betrag innerhalb von 14 Tagen."],
    ["Gutschrift Nr. 118", "Zahlbar 14 Tage netto"],
    ["Rechnung Nr. 112 vom 01.05.2026\nGutschrift Nr. 118 vom 12.05.2026", ""],
    ["Facture n° 112 du 01/05/2026\nAvoir n° 118", "Montant à rembourser 119,00"],
  ];
  for (const [head, foot] of credits) {
    const read = parse(`${head}\n${sums}\n${foot}`);
    expect(read, foot).toMatchObject({ credit: true, number: "118", total: 11900 });
  }
});

test("without a tax, or with one of 0, the net is all", () => {
  // Sentences that tell in German, French or Italian that no tax is charged, and a rate or a tax
  // of 0. One names a VAT number in the next line, which speaks of tax and yet charges none.
  const sentences = [
    ...["0 % MwSt. 0,00", "MWST 0.00", "MWST 0 %", "ohne MWST", "MwSt.-frei", "TVA 0 %"],
    ...["Umsatzsteuer fällt nicht an", "Kein Umsatzsteuerausweis", "Nicht der MWST unterstellt"],
    ...["Innergemeinschaftliche Lieferung\nUSt-IdNr. DE123456789", "Livraison intracommunautaire"],
    ...["Franchise en base de TVA", "Association non assujettie à la TVA", "Dispensé de TVA"],
    ...["Exclu du champ de la TVA", "Pas de TVA", "Non soggetto a IVA"],
    ...["TVA due par le preneur", "Die Umsatzsteuer schuldet der Leistungsempfänger"],
  ];
  const expected = { total: 176900, net: 176900, vat: 0, rate: 0 };
  for (const sentence of sentences) {
    // The total stands alone or above it two positions that make it up, 1.700,00 and 69,00. In
    // both cases the net has to equal the total, with tax and rate at 0 rather than missing.
    for (const sums of ["Gesamtbetrag 1.769,00", "Holz 1.700,00\nFracht 69,00\nTotal 1.769,00"]) {
      expect(parse(`${sums}\n${sentence}`), sentence).toMatchObject(expected);
    }
  }
  const printed = parse("Netto 1.769,00\nMwSt 0 % 0,00\nBrutto 1.769,00");
  expect(printed).toMatchObject(expected);
  expect(printed).not.toHaveProperty("unsure");
  // The counterparts: a remark that prices are without tax, although a tax follows, and a second
  // rate with a tax of 0. Neither makes the bill free of tax, and the rate is the one that yields
  // the 19,00.
  const taxed = [
    "Preise ohne MwSt.\nSumme 100,00\nMwSt. 19,00\nGesamt 119,00",
    "Netto 100,00\nUSt 7 % 0,00\nUSt 19 % 19,00\nGesamtbetrag 119,00",
  ];
  for (const text of taxed) expect(parse(text), text).toMatchObject({ net: 10000, rate: 19 });
  // The 0 % belongs to a rebate. The total is said to hold a tax of unknown rate, so no rate may
  // be taken from it.
  expect(parse("Total inkl. MWST 119.00\nRabatt 0 %")).not.toHaveProperty("rate");
});

test("a total that may hold a tax is no net, unless who asks for it charges none", () => {
  // The words tell that the total holds a tax, or leave it possible, but no rate is named. 120,00
  // would be 100,00 net at 20 % and 109,09 at 10 %, so a net can only be guessed. Net and rate
  // therefore have to be missing, and the total is marked. A title for contributions doesn't help
  // where the total itself is called TTC.
  const texts = [
    ...["Total TTC 120,00\nNet à payer 120,00", "Net à payer 120,00\nN° TVA FR12345678901"],
    ...[
      "Montant toutes taxes comprises 120,00",
      "Totale ivato 120,00",
      "Gesamtbetrag brutto 120,00",
    ],
    ...["Bruttobetrag 120,00\nBruttobetrag 120,00", "Vis\tPrix TTC\nBois\t120,00\nTotal 120,00"],
    ...["Holz 50,00\nNägel 70,00\nGesamtbetrag 120,00 inkl. MwSt.", "Cotisation\nTotal TTC 120,00"],
  ];
  for (const text of texts) {
    const read = parse(text);
    expect(read, text).toMatchObject({ total: 12000, unsure: true });
    expect(read, text).not.toHaveProperty("net");
    expect(read, text).not.toHaveProperty("rate");
  }
  // Fees of an office, insurance premiums and membership dues come without such words. Here the
  // bare total is the net at a rate of 0, and no mark is wanted.
  for (const title of ["Gebührenbescheid", "Prämienrechnung", "Cotisation annuelle"]) {
    const read = parse(`${title}\nTotal 120,00\nTotal 120,00`);
    expect(read, title).toMatchObject({ net: 12000, rate: 0 });
    expect(read, title).not.toHaveProperty("unsure");
  }
});

test("money that bills can't have leaves the amounts empty; the sign beside the total tells it", () => {
  // Names, codes and signs of money other than francs and euros, in front of the total, behind it
  // or in the head of its column. Two texts name the euro as well, for an account or a converted
  // sum in brackets; what stands beside the total outweighs it.
  const others = [
    ...["Total 1 230,00 PLN", "Razem 1 230,00 zł\nNetto 1 000,00 zł\nVAT 23 % 230,00 zł"],
    ...["Gesamtbetrag\t1.250,00 Kč", "Total DKK 1.250,00\nKonto: EUR, EUR", "Total: SEK 1,250.00"],
    ...["Amount (NOK)\nWork\t1,250.00\nTotal\t1,250.00", "Total 45 000 Ft", "Total ¥12,000"],
    ...["Totali 12.000,00 Lekë", "Total ALL 12'000.00", "Total 3.000,00 den", "Total 1.250,00 ₺"],
    "Total PLN 1.230,00 (EUR 285,00)",
  ];
  for (const text of others) {
    // Checked on the bill that applyText() fills and not on the result of parse(). Both amounts
    // must still be 0 there, so that a sum in another money doesn't get into the books as if it
    // were euros.
    const bill = applyText(blank({}), parse(text));
    expect([bill.gross, bill.net], text).toEqual([0, 0]);
  }
  // The other way round: a foreign code stands in a remark about fees, in a price elsewhere or
  // behind an account, and must not empty the amounts. Words can look like codes, too: "den" and
  // "ALL" stand for money in the list above, and here for an article and for an English word.
  const euros = [
    "Total 120,00 €\nZahlung in PLN auf Anfrage, Gebühr 12 PLN",
    "Total 120,00\nPreis in Polen: PLN 510,00\nIBAN PL61 1090 1014 0000 0712 1981 2874 (PLN)\nEUR",
    "Rechnungsbetrag 120,00 EUR\nBitte zahlen Sie den 120,00 EUR hohen Betrag bis den 12.05.2026",
    "TOTAL ALL ITEMS 120.00\nEUR",
  ];
  for (const text of euros) expect(parse(text), text).toMatchObject({ total: 12000, cur: "EUR" });
});

test("the money is that of the total, whatever currencies the rest of a page names", () => {
  const sums = "MWST 8.1 % 81.00\nNetto 1'000.00";
  // Names the euro far more often than the total names the franc, in accounts, rates of exchange
  // and fees. Counting the signs on a page would therefore give the wrong money for each of the
  // totals below.
  const footer = "EUR-Konto DE12\nZahlungen in €\n1 EUR = 0.95\nUSD, EUR, EUR\nGebühr 5.00 EUR";
  // Spellings of the franc beside the total, with or without a point or a blank, and twice not
  // directly beside it: in front of the words about the tax, and in the head of the column where
  // the amount stands.
  const francs = [
    ...["Total Fr. 1'081.00", "Total\tFr.\t1'081.00", "Total SFr. 1'081.00", "Total Fr 1'081.00"],
    ...["Total 1'081.00 Franken", "Total Frs. 1'081.00", "Total Fr.1'081.00", "Total CHF1'081.00"],
    ...["Total CHF inkl. MWST\t1'081.00", "Artikel\tPreis CHF\nTotal\t1'081.00"],
  ];
  for (const total of francs) {
    const read = parse(`${total}\n${sums}\n${footer}`);
    expect(read, total).toMatchObject({ total: 108100, cur: "CHF" });
    expect(read, total).not.toHaveProperty("unsure");
  }
  // "Fr." also shortens Friday and a form of address. It stands here beside opening hours, dates
  // and a name, so that the figures behind it look like amounts in francs. None of this may
  // outweigh the euro of the totals below.
  const opening =
    "Mo.-Fr. 8.00-17.00 Uhr\nFr. 7.30 - 12.00\nLiefertermin Fr. 30.01.2026, Fr. 6.2.2026\nFr. Meier";
  // The sign stands at the total, at one of the prices, or in a sentence about the prices. Each is
  // enough to be sure.
  const euros = [
    "Total 1'081.00 €",
    "Total 1'081.00\nHolz 500.00 €",
    "Preise in Euro\nTotal 1'081.00",
  ];
  for (const total of euros) {
    const read = parse(`${total}\n${sums}\n${opening}`);
    expect(read, total).toMatchObject({ total: 108100, cur: "EUR" });
    expect(read, total).not.toHaveProperty("unsure");
  }
  // Not enough to be sure: prices in both kinds of money, a sentence about payments rather than
  // prices, and one account for each currency. The test asks for the mark alone and leaves open
  // which currency is given.
  const open = [
    "Holz 500.00 €\nLehm 81.00 €\nGips CHF 500.00",
    "Zahlungen in €",
    "Konto CHF\nKonto EUR",
  ];
  for (const text of open) {
    expect(parse(`Total 1'081.00\n${sums}\n${text}`), text).toMatchObject({ unsure: true });
  }
});

test("money back is known by any minus; a dash that parts two words is none", () => {
  const tax = "Netto 100,00\nMwSt 19 % 19,00";
  // A minus may stand before or behind the amount, before or behind the currency, and be a hyphen,
  // a dash or the mathematical sign. The title says invoice and nothing else speaks of a credit,
  // so the sign alone has to turn the bill into one, with a positive total.
  const minus = [
    ...[
      "-119,00",
      "119,00-",
      "–119,00",
      "\u2212119,00",
      "\t– 119,00",
      "\t- 119,00 €",
      "119,00- EUR",
    ],
    ...["-€119,00", "-EUR 119,00", "€ -119,00", "EUR - 119,00", ": – 119,00", "119,00 €-"],
  ];
  for (const total of minus) {
    const read = parse(`Rechnung Nr. 118\nGesamtbetrag ${total}`);
    expect(read, total).toMatchObject({ credit: true, total: 11900 });
  }
  // Net and tax are printed without a minus while the total has one. The two contradict each
  // other, so the mark is needed whichever way the sign is taken.
  expect(parse(`Rechnung Nr. 118\n${tax}\nTotal: – 119,00`)).toMatchObject({ unsure: true });
  // A dash between "Total" and its amount may be a minus or just part the two. Net and tax speak
  // for a bill, so it isn't a credit, but the doubt is marked. A second line with the plain amount
  // settles it. In the last two texts the dash leads over to the discount behind it and raises no
  // doubt at all.
  const billed: [total: string, isUnsure: boolean][] = [
    ["Total – 119,00", true],
    ["Total – 119,00\nZahlbetrag 119,00", false],
    ["Total 119,00 - 2 % Skonto", false],
    ["Total 119,00- 2 % Skonto", false],
  ];
  for (const [total, isUnsure] of billed) {
    const read = parse(`Rechnung Nr. 118\n${tax}\n${total}`);
    expect([read.total, read.credit, Boolean(read.unsure)], total).toEqual([
      11900,
      undefined,
      isUnsure,
    ]);
  }
});

test("a tax in the total isn't taken for the total", () => {
  // The sentence has a word for the total right beside the tax, so 19,00 could be taken for the
  // total. The real one stands in the line above under a weaker name such as "Pauschal". 119,00
  // less 19,00 gives the net of 100,00, which confirms the reading, so no mark is expected.
  const texts = [
    "Summe 119,00 €\nIm Rechnungsbetrag sind 19 % MwSt. in Höhe von 19,00 € enthalten.",
    "Pauschal 119,00 €\nIm Gesamtbetrag ist die gesetzliche MwSt. von 19 % (19,00 €) enthalten",
    "Festpreis 119,00 €\nIm Gesamtpreis sind 19,00 € MwSt. bereits enthalten.",
    "Montant 119,00 €\nLe montant total comprend la TVA de 19 % soit 19,00 €",
  ];
  for (const text of texts) {
    expect(parse(text), text).toMatchObject({ total: 11900, net: 10000, rate: 19 });
    expect(parse(text), text).not.toHaveProperty("unsure");
  }
});

test("small amounts that happen to add up are no total", () => {
  // Six positions of 100,00. With 500,00 more the net is 1.100,00; 20 % of the 600,00 are 120,00
  // and 10 % of the 500,00 are 50,00, which makes the total of 1.270,00 in the fourth text.
  const works = "Holz 100,00\n".repeat(6);
  // Some of the prices look like a small bill of their own: 10,00 and 1,90 make 11,90, just like a
  // net with 19 % tax, and 10,00 and 2,00 make 12,00. In the last text 100,00 and 20,00 give the
  // total as if 20,00 were its tax, but the printed taxes are 9,09 and 3,33, which leaves 107,58.
  // The labelled total has to win without a mark.
  const texts: [text: string, total: number, net: number][] = [
    ["A 10,00\nB 1,90\nC 11,90\nD 95,20\nSumme 119,00 €\ninkl. 19 % MwSt. 19,00 €", 11900, 10000],
    ["A 12,00\nB 10,00\nC 2,00\nD 150,00\nMontant TTC 174,00\ndont TVA 20 % 29,00", 17400, 14500],
    ["A 12,00\nB 10,00\nC 2,00\nD 150,00\nSomme TTC 174,00\ndont TVA 20 % 29,00", 17400, 14500],
    [
      `${works}Bois 500,00\nTotal TVA 20 % 120,00\nTotal TVA 10 % 50,00\nMontant TTC 1 270,00`,
      ...([127000, 110000] as const),
    ],
    [
      "Gesamt Dach 300,00\nGesamt Fassade 500,00\nNetto 800,00\nMwSt 19 % 152,00\nSumme 952,00",
      ...([95200, 80000] as const),
    ],
    ["Bois 100,00\nBac 20,00\nTotal 120,00\nTVA 10 % 9,09\nTVA 20 % 3,33", 12000, 10758],
  ];
  for (const [text, total, net] of texts) {
    const read = parse(text);
    expect(read, text).toMatchObject({ total, net });
    expect(read, text).not.toHaveProperty("unsure");
  }
  // Here the sum that adds up is 11,90, and a price of 500,00 stands beside it that it can't
  // contain. No label tells which is the total, so the result is marked.
  const larger = "Netto 10,00\nMwSt 19 % 1,90\nPauschale 500,00\nEs ergeben sich 11,90";
  expect(parse(larger)).toMatchObject({ unsure: true });
});

test("a scan's decimal sign may be another one, and times of day are no amounts", () => {
  // A colon or a letter stands where the decimal comma was, and even the sign between groups may
  // be lost: "1:160:25" is 1.160,25. The sums bear it out, as 975,00 and 185,25 make just that. In
  // the last text "12:35" could be a time of day, but with 20,00 it adds up to the net of 32,35.
  const texts: [text: string, total: number, net: number][] = [
    ["Netto 975,00 €\nMwSt 19 % 185,25 €\nGesamtbetrag 1:160:25 €", 116025, 97500],
    ["Total exkl. MWST CHF 1'000:00\nMWST 8.1 % CHF 81:00\nTotal CHF 1'081:00", 108100, 100000],
    ["Netto 65,45 €\nMwSt 19 % 12,43 €\nGesamtbetrag 77L88€", 7788, 6545],
    ["Latten\t12:35\nBretter\t20,00\nNetto\t32,35\nMwSt 19 %\t6:15\nGesamt\t38:50", 3850, 3235],
  ];
  for (const [text, total, net] of texts) {
    const read = parse(text);
    expect(read, text).toMatchObject({ total, net });
    expect(read, text).not.toHaveProperty("unsure");
  }
  // These are written exactly like the amounts above, and "gesamt" even stands beside them as it
  // does beside a total. The words for a duration tell the difference, so the total is 4,50 and
  // not 17,30.
  for (const time of ["Dauer gesamt\t17:30", "Zeit gesamt 17:30 EUR 4,50"]) {
    expect(parse(`Parken\t4,50\n${time}\nBetrag\t4,50`), time).toMatchObject({ total: 450 });
  }
});

test("where nobody can read the total, it is the net and its tax, and marked", () => {
  // The digits of the total can't be recovered, so it is made of net and tax: 65,45 and 12,43 give
  // 77,88. In the last text there are two rates, and all four sums are needed: 100,00, 200,00,
  // 19,00 and 14,00 make 333,00. Such a total was worked out and not read, hence the mark on each
  // of them.
  const texts: [text: string, total: number, net: number][] = [
    ["Summe netto 65,45 €\n19 % MwSt 12,43 €\nGesamtbetrag 7?,8B €", 7788, 6545],
    ["Total HT\t100,00\nTVA 20 %\t20,00\nTotal TTC\t12O OO", 12000, 10000],
    [
      "Netto 19 %\t100,00\nNetto 7 %\t200,00\nMwSt 19 %\t19,00\nMwSt 7 %\t14,00\nGesamt\t33B,OO",
      ...([33300, 30000] as const),
    ],
  ];
  for (const [text, total, net] of texts) {
    expect(parse(text), text).toMatchObject({ total, net, unsure: true });
  }
  // A net with a rate but without the tax itself isn't enough. 119,00 could be computed, but no
  // total is given.
  expect(parse("Netto 100,00 €\nMwSt 19 %")).not.toHaveProperty("total");
});

test("what a photo leaves of handwriting is no supplier", () => {
  // Above a town stands where a letterhead would have its name. A torn word with a stray sign in
  // it is no name, so that place alone may not make it one.
  expect(parse("Hint‘erm\n80339 München\nQuittung")).not.toHaveProperty("supplier");
});

test("whatever is taken off below the total or added there, the bill is marked", () => {
  // A bill that is complete and adds up, so that a mark in the test can only come from the lines
  // put below it.
  const sums = "Netto 100,00\nMwSt 19 % 19,00\nRechnungsbetrag 119,00\n";
  // What stands below leads away from the total of 119,00. 20,00 off leaves 99,00, and so do 15,00
  // and 5,00 together; an older debt of 50,00 makes 169,00; payments of 204,00 leave a credit of
  // 85,00. The words differ in each case and come from several languages, so the sums have to be
  // recognised rather than the words.
  const changed = [
    ...["Zu zahlen 99,00", "abzgl. Gutschrift 20,00\nZu zahlen 99,00", "Bonus -20,00\nOffen 99,00"],
    ...["Avoir n° 12 20,00\nNet à payer 99,00", "Prime CEE 20,00\nSolde 99,00"],
    ...["./. acconto 20,00\nTotale da pagare 99,00", "Deposit 20,00\nAmount due 99,00"],
    ...["Gutschein 15,00\nVerrechnung 5,00\nZahllast 99,00", "Guthaben 20,00, Rest 99,00"],
    ...[
      "Bereits bezahlt 119,00\nOffener Betrag 0,00",
      "Saldovortrag 50,00\nGesamtforderung 169,00",
      "abzüglich geleistete Zahlungen -204,00\nIhr Guthaben -85,00",
    ],
  ];
  for (const text of changed) expect(parse(sums + text), text).toMatchObject({ unsure: true });
  // These add up in the same manner, yet change nothing: 2,38 and 116,62 are the total less a
  // discount that nobody has to take, and 150,00 less 31,00 is cash with its change. The table
  // repeats the discount by day and ends with the whole amount.
  const same = [
    ...["Zu zahlen 119,00", "2 % Skonto 2,38, Zahlbetrag 116,62", "Bar 150,00\nRückgeld 31,00"],
    "Zahlbar bis\tSkonto\tZahlbetrag\n13.11.2026\t2,38\t116,62\n03.12.2026\t0,00\t119,00",
  ];
  for (const text of same) expect(parse(sums + text), text).not.toHaveProperty("unsure");
});

test("the reader is no supplier, however his name is written", () => {
  // The reader's name as others write it: without its trade, in another order, with the legal form
  // in front, or with "u." for "&". None of these equals the name in the settings, so comparing
  // whole texts would miss them.
  const firms = {
    "Zimmerei Harkwald GmbH & Co. KG": [
      ...["Firma Harkwald GmbH & Co. KG", "Zimmerei Harkwald GmbH u. Co. KG", "Harkwald GmbH"],
      ...["Harkwald Zimmerei GmbH & Co. KG", "Rechnung an Zimmerei Harkwald GmbH & Co. KG"],
    ],
    "Berger Haustechnik AG": ["Berger AG", "Haustechnik Berger AG", "Firma Berger Haustechnik"],
    "Menuiserie Klein SARL": ["SARL Menuiserie Klein", "Klein Menuiserie SARL", "SARL Klein"],
  };
  const address = "Lindenweg 14\n80339 München";
  for (const [ownName, names] of Object.entries(firms)) {
    for (const name of names) {
      const reader = `${name}\nDorfstrasse 4\n3550 Langnau`;
      // Either one stands on top, so being first isn't enough to be the supplier. The second name
      // shares its trade with one of the readers above and has a legal form as well; a single
      // common word may not turn a supplier into the reader.
      for (const supplier of ["Malergeschäft Lüthi", "Lüthi Haustechnik AG"]) {
        for (const page of [
          `${supplier}\n${address}\n${reader}`,
          `${reader}\n${supplier}\n${address}`,
        ]) {
          expect(parse(page, { ownName }).supplier, page).toBe(supplier);
        }
      }
    }
  }
  // Names that share a word and the legal form, but belong to two firms. The reader's full name
  // stands on the page as well, below the address, so the similar one on top has to be kept as the
  // supplier.
  const alike = { "Müller Bau GmbH": "Müller GmbH", "Müller GmbH": "Elektro Müller GmbH" };
  for (const [ownName, supplier] of Object.entries(alike)) {
    expect(parse(`${supplier}\n${address}\n${ownName}`, { ownName }).supplier).toBe(supplier);
  }
});

test("a supplier's bank, insurer or carrier has written no bill, unless it is their own", () => {
  const account = "CH58 0079 1123 0008 8901 2";
  // Other firms that a bill may mention: the bank of the account, an insurer and a carrier. They
  // have a legal form and partly a town, whereas the supplier below has none, so the
  // strongest-looking name on the page is the wrong one.
  const others = [
    `Konto: Raiffeisen Schweiz Genossenschaft, ${account}`,
    `Zahlbar 30 Tage auf UBS Switzerland AG, ${account}`,
    `Pagamento: PostFinance SA, ${account}`,
    `Nordgeld AG\n${account}`,
    "Assurance décennale : Nordia IARD SA, 92727 Nanterre, contrat n° 118",
    "Betriebshaftpflicht: Nordia Allgemeine Versicherung AG, Hannover",
    "Versand: Nordpaket Deutschland GmbH",
  ];
  const reader = `${OWN.ownName}\nWeg 1\n3600 Thun`;
  const list = "Rechnung 118\nHolz 100,00";
  for (const other of others) {
    // The supplier stands in a letterhead on top, or at the very end, behind the other firm. In
    // the second layout the reader is the first name on the page and the other firm the second, so
    // the order can't help either.
    for (const page of [
      `Malergeschäft Ryf\nDorfstrasse 8\n3532 Zäziwil\n${reader}\n${list}\n${other}`,
      `${reader}\n${list}\n${other}\nMalergeschäft Ryf\nDorfstrasse 8, 3532 Zäziwil`,
    ]) {
      expect(parse(page, OWN).supplier, page).toBe("Malergeschäft Ryf");
    }
    // Now the supplier has a legal form, too, and comes directly behind the other firm. The full
    // address in its line is what marks it.
    const firm = `${reader}\n${list}\n${other}\nRyf Farben AG, Dorfstrasse 8, 3532 Zäziwil`;
    expect(parse(firm, OWN).supplier, other).toBe("Ryf Farben AG");
  }
  // Firms of the same kinds, this time as the ones that charge. What tells them apart is how they
  // stand there: in a letterhead, with their own postal address, behind the word for the insurer,
  // or as the one to whom payment is made.
  const own = {
    "UBS Switzerland AG": `UBS Switzerland AG\nPostfach\n8098 Zürich\n${reader}\n${list}\nKonto: ${account}`,
    "Nordia IARD SA": `${reader}\n${list}\nAssurance décennale\nNordia IARD SA, 313 rue Haute, 92727 Nanterre`,
    "Nordia Versicherungs-AG": `${reader}\nBeitragsrechnung 118\nVersicherer: Nordia Versicherungs-AG`,
    "Ryf Farben AG": `${reader}\n${list}\nZahlbar an: Ryf Farben AG, ${account}`,
  };
  for (const [name, page] of Object.entries(own)) expect(parse(page, OWN).supplier).toBe(name);
});

test("a bill to another firm of the reader isn't taken for that firm's", () => {
  const street = "Dorfstrasse 4\n3550 Langnau";
  const address = `Berger Holzbau AG\n${street}`;
  const list = "Rechnung 118\nHolz 100,00";
  // The same customer on each page, with a legal form and a full address, while the sender has no
  // legal form. The customer's address comes between the sender's name and its address, beside
  // other columns, or in front of a payment slip whose payee bears a similar name. Those would be
  // the easy places to take the wrong name.
  const pages = {
    "below the letterhead": `Garage Felder\nWeg 1\n3600 Thun\n${address}\n${list}`,
    "with a person": `Garage Felder, Weg 1, 3600 Thun\nBerger Holzbau AG\nHerr Berger\n${street}\n${list}`,
    "beside the number": `Garage Felder\nNr. 118\tBerger Holzbau AG\nSeite 1\tWeg 4\nThun\t3550 Langnau\n${list}`,
    "above the sender's address": `Garage Felder\n${address}\nGarage Felder\nWeg 1\n3600 Thun\n${list}`,
    "above an address without name": `Garage Felder\n${address}\nWeg 1\n3600 Thun\n${list}`,
    "above a payment slip": `Garage Felder, Weg 1, 3600 Thun\n${address}\n${list}\nZahlbar an\nReto Felder\nWeg 1\n3600 Thun`,
  };
  for (const [where, page] of Object.entries(pages)) {
    // Neither of the two names for the reader fits the customer on the page. The comparison with
    // the own name can't help here, so the addressee has to be known by his place.
    for (const ownName of ["", "Dachbau Sonnhalde GmbH"]) {
      expect(parse(page, { ownName }).supplier, where).toBe("Garage Felder");
    }
  }
  // A receipt has no other address than the shop's, also below a logo.
  for (const page of [
    `${address}\n${list}\nKartenzahlung\nNordpay GmbH`,
    `BERGER HOLZBAU\n${address}\n${list}`,
  ]) {
    // Without a second address the same firm is the supplier: on a receipt, where just the payment
    // service is named besides, and below its own name in capitals. So an address isn't taken for
    // the customer's as long as there is nobody else who could have sent the bill.
    expect(parse(page, { ownName: "Dachbau Sonnhalde GmbH" }).supplier).toBe("Berger Holzbau AG");
  }
});

test("a label may speak to the customer, and its number stands below; a sentence has none there", () => {
  for (const label of [
    "Ihre Rechnungsnummer",
    "Votre numéro de facture",
    "Numéro de votre facture",
  ]) {
    // The possessive turns the label into something that sounds like a sentence. It still has to
    // count as a label, first with a number in groups below it and then as a head between two
    // others, where the customer's number 118 stands in the neighbouring column.
    expect(parse(`${label}\n2612 7718 204`).number).toBe("2612 7718 204");
    expect(parse(`Ihre Kundennummer\t${label}\tDatum\n118\tF-447\t12.12.2026`).number).toBe(
      "F-447",
    );
  }
  // The middle line is the same as the first label above, but the sentence goes on below it with
  // words. The number at its end belongs to the customer, so none may be given.
  const sentence = "Bitte geben Sie\nIhre Rechnungsnummer\nund die Kundennummer 4711 an.";
  expect(parse(sentence).number).toBeUndefined();
});

test("sums in one row get the words above them, with a rate, a charge or a discount among these", () => {
  // Goods for 100,00 and 10,00 for transport make a net of 110,00; 19 % of it are 20,90, and the
  // total is 130,90. A net is printed in the third table alone. Heads and sums have to be matched
  // by their columns: a rate may be part of a head or have a column of its own, where 19,00 is no
  // amount, and 2,62 behind the total is just the discount.
  const tables = [
    "Nettowarenwert\tVersand\tMwSt. 19%\tRechnungsbetrag\n100,00 €\t10,00 €\t20,90 €\t130,90 €",
    "Warenwert\tPorto\tUSt 19 %\tEndbetrag\tSkonto 2%\n100,00 €\t10,00 €\t20,90 €\t130,90 €\t2,62 €",
    "Warenwert\tFracht\tNetto\tMwSt %\tMwSt\tEndbetrag inkl. MwSt. EUR\n100,00\t10,00\t110,00\t19,00\t20,90\t130,90",
    "Total HT\tÉco-part.\tTVA 19,00 %\tTotal\n100,00 €\t10,00 €\t20,90 €\t130,90 €",
  ];
  const sums = { total: 13090, net: 11000, vat: 2090, rate: 19 };
  for (const table of tables) {
    expect(parse(table)).toMatchObject(sums);
    expect(parse(table)).not.toHaveProperty("unsure");
  }
});

test("a table of taxes below the total tells nothing new, unless it contradicts it or something is paid", () => {
  // Adds up by itself: 150,00 and 22,50 make 172,50. The last row is the head of a table of taxes,
  // to which each case below adds its rows.
  const bill = "Holz 150,00\nNetto 150,00\nMwSt 22,50\nGesamtbetrag EUR 172,50\nSatz\tNetto\tMwSt";
  // The two nets make 150,00 and the two taxes 22,50, as in the sums above. The rows repeat what
  // is known, although amounts below a total otherwise speak of payments.
  const rates = "19 %\t100,00\t19,00\n7 %\t50,00\t3,50";
  const sure = [rates, `${rates}\nSumme\t150,00\t22,50`];
  for (const table of sure) expect(parse(`${bill}\n${table}`), table).not.toHaveProperty("unsure");
  // A voucher of 20,00 leaves 152,50. The second text has the same two amounts as a harmless row
  // of sums, but is called a payment. In the third, another 1,40 makes the taxes 23,90 instead of
  // 22,50. Each of them needs a look, so each is marked.
  const open = [
    `${rates}\nGutschein 20,00\nOffen 152,50`,
    `${rates}\nZahlung\t150,00\t22,50`,
    `${rates}\n7 %\t20,00\t1,40`,
  ];
  for (const table of open) expect(parse(`${bill}\n${table}`).unsure, table).toBe(true);
  // Above the list it stands there for the first time, and below it come prices.
  const shop =
    "Zahlbetrag 23,80 €\nArtikel\tMenge\tPreis\nBits\t1\t20,00 €\t19 %\t23,80 €\nVersand\t0,00 €";
  // The total stands above the list, so the prices that follow it aren't payments. 20,00 and 3,80
  // in the last row make up the 23,80.
  expect(parse(`${shop}\n19 % MwSt.\t20,00 €\t3,80 €`)).not.toHaveProperty("unsure");
});

test("a sentence tells the currency of all amounts", () => {
  // Has no currency anywhere, so the sentence below is the one thing that tells it. Unlike a
  // remark about payments, it speaks of the amounts themselves and leaves no doubt: `unsure` has
  // to be missing.
  const bill = "Pose 100,00\nTotal HT 100,00\nTVA 20 % 20,00\nTotal TTC 120,00";
  for (const [sentence, cur] of [
    ["Montants exprimés en euros.", "EUR"],
    ["Alle Angaben in Euro, Preise netto.", "EUR"],
    ["Tutti gli importi in CHF.", "CHF"],
  ]) {
    const read = parse(`${bill}\n${sentence}`);
    expect([read.cur, read.unsure], sentence).toEqual([cur, undefined]);
  }
});

test("neither who sells nor who owns the firm is part of its name, a trade below it is", () => {
  const reader = "Weg 1\n3600 Thun\nRechnung 118\nHolz 100,00";
  // Heads of a page with the supplier that is expected from them. Words such as "Fournisseur" are
  // labels and go, and the line of the owner adds nothing to the firm above it. A trade with a
  // legal form does belong to the name in the line above. Where the foot repeats the whole name in
  // another order, that order is taken.
  const names = {
    "Verkauft von Holz Kern GmbH\nKunde\tVerkauft von\nHuber\tHolz Kern GmbH": "Holz Kern GmbH",
    "Fournisseur\nBois Klein SARL\nFournisseur Bois Klein SARL": "Bois Klein SARL",
    "WALTER MAURER\nSanitär GmbH": "WALTER MAURER Sanitär GmbH",
    "Walter Maurer\nStahl- und Metallbau GmbH": "Walter Maurer Stahl- und Metallbau GmbH",
    "KERN & KUNZ\nRECHTSANWÄLTE PartG mbB\nRechtsanwälte Kern & Kunz PartG mbB, Weg 2, 3600 Thun":
      "Rechtsanwälte Kern & Kunz PartG mbB",
    "Schlüsseldienst Roth – Tag und Nacht – 0781 55 112\nInh. Peter Roth, Weg 3, 77652 Offenburg":
      "Schlüsseldienst Roth",
    "Schlüsseldienst Roth\nTel. 0781 55112\nInh. Peter Roth, Weg 3, 77652 Offenburg":
      "Schlüsseldienst Roth",
  };
  for (const [head, name] of Object.entries(names)) {
    expect(parse(`${head}\n${reader}`, OWN).supplier, head).toBe(name);
  }
});

// One test for each entry, so a failure is reported under the entry's name. The loop over `absent`
// is needed because toMatchObject() accepts fields that the expectation doesn't list.
for (const [name, text, expected, absent = []] of texts) {
  test(`an invoice's text: ${name}`, () => {
    const read = parse(text, OWN);
    expect(read).toMatchObject(expected);
    for (const field of absent) expect(read).not.toHaveProperty(field);
  });
}

test("e-invoices are read by their elements, whatever program wrote them", () => {
  // A small UBL document with several traps. A comment and a reference to an older bill hold an ID
  // ahead of the bill's own; some elements have a prefix and others none, and the root has one
  // that is unusual. `head` goes between the reference and the supplier, and `kind` names the
  // root.
  const ubl = (kind: string, head: string) =>
    `<?xml version="1.0"?><!-- <ID>0</ID> --><u:${kind} xmlns:u="urn:oasis:names:specification:ubl:x">
    <cac:BillingReference><cbc:ID>old</cbc:ID></cac:BillingReference>${head}
    <cac:AccountingSupplierParty><cbc:Name>Holz &#38; &amp;lt; <![CDATA[<S&hne>]]></cbc:Name></cac:AccountingSupplierParty>
    <LegalMonetaryTotal><TaxInclusiveAmount currencyID="EUR">119.00</TaxInclusiveAmount></LegalMonetaryTotal></u:${kind}>`;
  // The number is that of `head`, neither the one in the comment nor the one of the older bill. In
  // the name each escape is resolved once: "&#38;" becomes "&", "&amp;lt;" becomes "&lt;" and not
  // "<", and the CDATA part stays as it is written. The root alone makes it a credit.
  expect(einv(ubl("CreditNote", "<cbc:ID>17</cbc:ID>"))).toMatchObject({
    kind: "ubl",
    number: "17",
    total: 11900 as Cents,
    credit: true,
    supplier: "Holz & &lt; <S&hne>",
  } satisfies Partial<EInvoice>);
  // The net is 100.00 and the total 119.00. A tax of 19.00 closes the sum; one of 9.00 gives
  // 109.00, and the invoice is marked even though it is structured data.
  for (const [tax, unsure] of [
    ["19.00", false],
    ["9.00", true],
  ] as const) {
    const sums = `<TaxTotal><TaxAmount>${tax}</TaxAmount></TaxTotal>`;
    // Ends with the beginning of the element that it replaces, so the net is put in front of the
    // total and the rest of that element stays intact.
    const net = "<TaxExclusiveAmount>100.00</TaxExclusiveAmount><TaxInclusive";
    expect(einv(ubl("Invoice", sums).replace("<TaxInclusive", net))).toMatchObject({ unsure });
  }
  const part = (rate: number, tax: number) =>
    `<TaxSubtotal><TaxAmount>${tax}</TaxAmount><Percent>${rate}</Percent></TaxSubtotal>`;
  // Three parts with taxes of 0, 18 and 1, which make up the 19.00. The rate expected is that of
  // the largest tax and not the first one listed, which is 0 %.
  const taxes = `<TaxTotal><TaxAmount>19.00</TaxAmount>${part(0, 0)}${part(19, 18)}${part(7, 1)}</TaxTotal>`;
  const paid = "<PayableAmount>69.00</PayableAmount></LegalMonetaryTotal>";
  expect(einv(ubl("Invoice", taxes))).toMatchObject({ rate: 19, unsure: false });
  // The pattern is greedy and removes all three parts at once. What is left is a tax of 19.00 in a
  // total of 119.00, so on a net of 100.00 the rate is 19.
  expect(einv(ubl("Invoice", taxes.replace(/<TaxSubtotal>.*<.TaxSubtotal>/, "")))?.rate).toBe(19);
  // 69.00 of 119.00 are still to be paid. The total stays the whole invoice, the rest goes to
  // `open`, and the difference is marked.
  expect(einv(ubl("Invoice", "").replace("</LegalMonetaryTotal>", paid))).toMatchObject({
    ...{ total: 11900, open: 6900, unsure: true },
  });
  const wide = Buffer.from(`\ufeff${ubl("Invoice", "<ID>17</ID>")}`, "utf16le");
  // The same text with its byte order mark, without it, and with the bytes of each sign swapped.
  // swap16() works in place, and subarray() shares its memory with `wide`; without the copy the
  // first two entries would be swapped as well.
  for (const bytes of [wide, wide.subarray(2), Buffer.from(wide).swap16()]) {
    expect(einv(xmlText(bytes))).toMatchObject({ number: "17", total: 11900 });
  }
  // The invoice is dated 12 November 2026. Terms may be plain words or coded lines of days and
  // percent, where the line with 0.00 is the one for the whole amount. If a discount is all that
  // is coded, there is no due date, and the 14 days may not be used for one.
  for (const [terms, due] of [
    ["30 Tage", "2026-12-12"],
    ["#SKONTO#TAGE=14#PROZENT=2.00#\n#SKONTO#TAGE=30#PROZENT=0.00#", "2026-12-12"],
    ["#SKONTO#TAGE=14#PROZENT=2.00#BASISBETRAG=119.00#", ""],
  ] as const) {
    const note = `<PaymentTerms><Note>${terms}</Note></PaymentTerms>`;
    const dated = ubl("Invoice", `<IssueDate>2026-11-12</IssueDate>${note}`);
    expect(einv(dated), terms).toMatchObject({ date: "2026-11-12", due });
  }
  const tax = (sum: string, cur: string) =>
    `<TaxTotal><TaxAmount currencyID="${cur}">${sum}</TaxAmount></TaxTotal>`;
  const means = `<PaymentMeans/><PaymentMeans><PayeeFinancialAccount><ID>DE81</ID></PayeeFinancialAccount></PaymentMeans>`;
  // The tax comes in francs first and then in euros, the currency of the document, so 19.00 is
  // right and not the first value. The first means of payment is empty, and the account has to be
  // found in the second. The net stays undefined, as no element tells it.
  const two = `<DocumentCurrencyCode>EUR</DocumentCurrencyCode>${tax("17.90", "CHF")}${tax("19.00", "EUR")}${means}`;
  expect(einv(ubl("Invoice", two))).toMatchObject({ net: undefined, vat: 1900, iban: "DE81" });
  const term = (day: string) =>
    `<SpecifiedTradePaymentTerms><DueDateDateTime>${day}</DueDateDateTime></SpecifiedTradePaymentTerms>`;
  const settled = `<CrossIndustryInvoice><ExchangedDocument><ID>1</ID></ExchangedDocument>
    <ApplicableHeaderTradeSettlement><InvoiceCurrencyCode>EUR</InvoiceCurrencyCode>${term("20261211")}${term("20261231")}
    <SpecifiedTradeSettlementHeaderMonetarySummation><TaxBasisTotalAmount>100.00</TaxBasisTotalAmount>
    <TaxTotalAmount currencyID="CHF">17.90</TaxTotalAmount><TaxTotalAmount currencyID="EUR">19.00</TaxTotalAmount>
    <GrandTotalAmount>119.00</GrandTotalAmount></SpecifiedTradeSettlementHeaderMonetarySummation>
    </ApplicableHeaderTradeSettlement></CrossIndustryInvoice>`;
  // Two terms without amounts: the later day is when all is due. The tax in the invoice's own
  // currency counts again, and with 100.00 net it makes the total of 119.00, so there is no mark.
  expect(einv(settled)).toMatchObject({ due: "2026-12-31", vat: 1900, unsure: false });
  // Gives each of the two terms an amount of 59.50, which together are the 119.00. They are now
  // instalments, and the first one sets the day. The text "<Due" occurs in opening tags alone, so
  // closing tags aren't touched.
  const inParts = settled.replaceAll(
    "<Due",
    "<PartialPaymentAmount>59.50</PartialPaymentAmount><Due",
  );
  expect(einv(inParts)).toMatchObject({ due: "2026-12-11" });
  // A 13th month with a 99th day, zeros, and 30 February, with and without hyphens. They must give
  // an empty text for both fields, rather than a date that was rolled over into another month.
  for (const day of ["20261399", "00000000", "2026-02-30"]) {
    const head = `<ID>1</ID><IssueDate>${day}</IssueDate><DueDate>${day}</DueDate>`;
    expect(einv(ubl("Invoice", head)), day).toMatchObject({ date: "", due: "" });
  }
  const cii = `<r:CrossIndustryInvoice><r:ExchangedDocument><r:ID>18</r:ID></r:ExchangedDocument>
    </r:CrossIndustryInvoice>`;
  // Both kinds of invoice may come inside an envelope. The XML declaration is cut from the first,
  // since it may stand at the very beginning of a document and nowhere else.
  for (const [invoice, number] of [
    [ubl("Invoice", "<ID>17</ID>").replace(/^<\?.*?\?>/, ""), "17"],
    [cii, "18"],
  ] as const) {
    // The envelope's header has an ID of its own, 0, which comes before the invoice. It may not be
    // taken for the number.
    const header =
      "<s:StandardBusinessDocumentHeader><s:ID>0</s:ID></s:StandardBusinessDocumentHeader>";
    const sent = `<s:StandardBusinessDocument>${header}${invoice}</s:StandardBusinessDocument>`;
    expect(einv(sent)).toMatchObject({ number });
  }
  // The code for the type decides in both formats: 381 and 261 are credits, 380 isn't. In the UBL
  // case the root is still called Invoice, so the code has to outweigh the name of the root.
  for (const [type, credit] of [
    ["380", false],
    ["381", true],
    ["261", true],
  ] as const) {
    const head = `<r:ExchangedDocument><r:TypeCode>${type}</r:TypeCode>`;
    expect(einv(cii.replace("<r:ExchangedDocument>", head)), type).toMatchObject({ credit });
    const code = `<InvoiceTypeCode>${type}</InvoiceTypeCode>`;
    expect(einv(ubl("Invoice", code)), type).toMatchObject({ credit });
  }
  // A negative total under the root Invoice and without any code. It becomes a credit with a
  // positive amount, as on the bills that are read from text.
  const corrected = ubl("Invoice", "").replace("119.00", "-119.00");
  expect(einv(corrected)).toMatchObject({ total: 11900, credit: true });
  // Whatever isn't an invoice gives undefined and throws nothing: no text, an element that isn't
  // closed, an invoice without content, an order, and signs that just look like markup. The
  // hundred thousand nested elements are there because a function that calls itself for each level
  // would run out of stack.
  const nothing = [
    "",
    "<a>",
    "<Invoice/>",
    ubl("Order", ""),
    `${"<a>".repeat(1e5)}<b/>`,
    "a < b > c",
  ];
  for (const text of nothing) expect(einv(text)).toBeUndefined();
});

/**
 * The slash at the end is needed. Without it, a path resolved against this URL would replace
 * "data" instead of going into it.
 */
const REFERENCE = new URL("../../../../shared/data/", import.meta.url);

/**
 * A folder that can't be read counts as an empty one. It is asked while the file loads, so an
 * exception here would fail the whole file and not just the tests that need the samples.
 */
function filesIn(folder: string): string[] {
  try {
    return readdirSync(new URL(folder, REFERENCE));
  } catch {
    return [];
  }
}

const messages = filesIn("samples/e-invoice/");
test.skipIf(!messages.length)("the published e-invoices give total, number and date", () => {
  for (const file of messages) {
    const read = einv(readFileSync(new URL(`samples/e-invoice/${file}`, REFERENCE), "utf8"));
    // A net or tax that is missing counts as 0, so the sum falls short and the comparison shows
    // it. A missing total fails as well, because undefined equals no sum.
    expect(read?.total, file).toBe((read?.net ?? 0) + (read?.vat ?? 0));
    expect([read?.number, read?.date, read?.supplier].every(Boolean), file).toBe(true);
  }
});

/** What is true of each of the sample bills. */
interface Truth {
  file: string;
  kind: Bill["kind"];
  supplier: string;
  number: string;
  date: string;
  /**
   * null where the bill has none; the test turns it into the empty text that a bill has then.
   */
  due: string | null;
  currency: string;
  /**
   * In cents, as it is compared directly with the amounts of the bill.
   */
  net: Cents;
  gross: Cents;
  iban: string | null;
  /**
   * The key in `recipients` of truth.json, where the test finds the reader's name and numbers.
   */
  recipient: string;
  /**
   * Where set, the test wants a gross amount of 0 and compares nothing else.
   */
  hand?: boolean;
}

const isThere = filesIn("bills/").length > 0;
const bytesOf = (file: string) => new Uint8Array(readFileSync(new URL(`bills/${file}`, REFERENCE)));
/**
 * The empty object stands in when the samples are absent. The body of a skipped describe() is
 * still run to collect its tests, so `truth.bills` is asked for in either case.
 */
const truth = isThere ? JSON.parse(new TextDecoder().decode(bytesOf("truth.json"))) : {};

describe.skipIf(!isThere)("the sample bills", () => {
  const models = new URL(
    "../../../node_modules/@tesseract.js-data/deu/4.0.0_best_int",
    import.meta.url,
  );
  // Started once and shared by the tests, as loading the language data takes time. It is a
  // promise, so its users await it. The models come from the installed package, and nothing is
  // kept in a cache. Without samples no worker is started, though the code around it runs.
  const recogniser = isThere
    ? createWorker("deu", 1, { langPath: models.pathname, cacheMethod: "none" })
    : undefined;
  afterAll(async () => (await recogniser)?.terminate());

  async function recognise(file: string): Promise<string[]> {
    const worker = await recogniser;
    await worker?.setParameters({ tessedit_pageseg_mode: PSM.AUTO });
    // The third argument asks for the layout beside the plain text. scanLines() needs the
    // baseline, height and words of each row, which the text alone doesn't have.
    const result = await worker?.recognize(Buffer.from(bytesOf(file)), {}, { blocks: true });
    const blocks = result?.data.blocks ?? [];
    // The rows of all blocks go in together. A label and its amount may have been seen as two
    // columns and lie in different blocks, and scanLines() can only join them when it gets both.
    return scanLines(blocks.flatMap((block) => block.paragraphs.flatMap(({ lines }) => lines)));
  }

  async function readPdf(file: string): Promise<{ lines: string[]; xml: string }> {
    const pdf = await getDocument({ data: bytesOf(file), useSystemFonts: true, verbosity: 0 })
      .promise;
    const lines: string[] = [];
    for (let number = 1; number <= pdf.numPages; number++) {
      const page = await pdf.getPage(number);
      const { height } = page.getViewport({ scale: 1 });
      const { items } = await page.getTextContent();
      const pieces = items.flatMap((item) => {
        // Marks of structure come between the pieces of text and have no `str`, so they are left
        // out.
        if (!("str" in item)) return [];
        const [, , , h, x, y] = item.transform;
        // The transform holds the height of the letters and the start of the baseline. A PDF
        // counts y from the bottom of the page, but a piece counts from the top, hence the
        // difference to the page's height at scale 1.
        return [{ text: item.str, x, y: height - y, w: item.width, h }];
      });
      // Called page by page, because y begins anew on each of them. Given together, lines of
      // different pages would fall into one.
      lines.push(...pageLines(pieces));
    }
    // The first attachment is taken for the invoice's data. A file without attachments leaves
    // `xml` empty, and the text of the pages is read instead.
    const [attached] = [...((await pdf.getAttachments()) ?? [])];
    const xml = attached && (await pdf.getAttachmentContent(attached[0]));
    return { lines, xml: xml ? new TextDecoder().decode(xml) : "" };
  }

  for (const bill of (truth.bills ?? []) as Truth[]) {
    test(bill.file, async () => {
      const { name, iban, uid, vatId } = truth.recipients[bill.recipient];
      // A recipient has either of two kinds of number, and `uid` goes first where both are given.
      const own = { ownName: name, ownIban: iban, ownUid: uid ?? vatId };
      const { lines, xml } = bill.file.endsWith(".pdf")
        ? await readPdf(bill.file)
        : {
            lines: [],
            xml: bill.file.endsWith(".xml") ? new TextDecoder().decode(bytesOf(bill.file)) : "",
          };
      // A PDF gives its own text and an XML file its data. What yields neither, such as a picture,
      // has to be recognised, which is much slower and therefore comes last.
      const text = lines.length || xml ? lines : await recognise(bill.file);
      // A fixed day, so that the result doesn't depend on when the tests run.
      const today = "2027-06-01";
      // Structured data goes before text: parse() is called just when einv() finds no invoice.
      // Both results go through applyText(), so the comparison below is made with a bill as the
      // program keeps it.
      const read = applyText(blank({ today }), einv(xml) ?? parse(text, own), today);
      if (bill.hand) return expect(read.gross).toBe(0);
      // An account that is missing or empty becomes null, as the samples write it.
      expect({ ...read, iban: read.pay?.iban || null }).toMatchObject({
        ...{ kind: bill.kind, supplier: bill.supplier, number: bill.number, date: bill.date },
        ...{ due: bill.due ?? "", cur: bill.currency, net: bill.net, gross: bill.gross },
        iban: bill.iban,
      });
      // An XML file has no lines of text, so there is nothing to read a second time.
      if (text.length === 0) return;
      // The same lines again, now for a reader whom the bill isn't addressed to. The supplier has
      // to stay the same, so the customer on the page must be recognised without the help of his
      // name in the settings.
      expect(parse(text, { ownName: "Dachbau Sonnhalde GmbH" }).supplier).toBe(bill.supplier);
    });
  }
});
