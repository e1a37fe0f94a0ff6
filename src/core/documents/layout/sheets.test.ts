// The printed sheets that are no letters.

import { afterAll, beforeAll, describe, expect, test } from "vitest";
import { fontFiles } from "../../../../scripts/fontFiles.ts";
import * as samples from "../../../../scripts/sampleRecords.ts";
import type { Protocol } from "../../sites/protocol.ts";
import type { WorkReport } from "../../sites/report.ts";
import type { Page } from "../page.ts";
import { useFonts } from "../ttf.ts";
import { BOTTOM, CW } from "./geometry.ts";
import * as layout from "./index.ts";
import { collisions, read, textsOf } from "./inspect.ts";

// The fonts are handed over once for all tests below and replaced by an empty set at the end.
// Heights, line counts and collisions are checked here, so text has to be measured with real
// fonts.
beforeAll(() => useFonts(fontFiles));
afterAll(() => useFonts({}));

/**
 * Firm and context come from one call, so the records that a test builds from `firm` match the
 * settings and customers in `ctx`. `as const` keeps "de" a literal type.
 */
function german() {
  const firm = samples.sampleFirm("DE", "de");
  return { firm, ctx: { s: firm.s, lang: "de", cust: firm.cust, logo: null } as const };
}

/**
 * With an array, `toContain` compares whole lines, not parts of them: "Entwurf" does not match a
 * line "Arbeitsbericht (Entwurf)".
 */
const linesOf = (pages: readonly Page[]) => read(pages).split("\n");

describe("time sheets", () => {
  // `cells` replaces the days of the sample as a whole, while `res` is merged into the sample's
  // result. The sums are printed as given and not worked out from the cells, so a test can set one
  // without the other.
  const draw = (month: string, cells = {}, res = {}) => {
    const { firm, ctx } = german();
    const [first] = samples.sampleTimeSheets(firm).list;
    if (!first) throw new Error("There is no sample time sheet.");
    const sheet = { ...first, cells, res: { ...first.res, ...res } };
    return layout.timesheets([sheet], month, { ...ctx, sites: [samples.sampleSite(firm)] });
  };

  test.each([
    ["2028-02", 29],
    ["2026-12", 31],
  ])("%s has a row for each day, all on one page", (month, days) => {
    // `A: 1` brings in the extra row "Unfall / Militär" and makes the block of sums longer, which
    // leaves less space above the signatures.
    const pages = draw(month, {}, { A: 1 });
    expect(pages.length).toBe(1);
    const [year, number] = month.split("-");
    // A date ends in ".02.2028", for example, while the title names the month in words and is not
    // counted. February 2028 has 29 days as a leap year.
    expect(linesOf(pages).filter((line) => line.endsWith(`.${number}.${year}`)).length).toBe(days);
    const sums = textsOf(pages[0] as Page).find(({ v }) => v === "Bruttolohn");
    // `BOTTOM - 22` is the height at which the signatures are drawn. If the label is missing, `y`
    // is undefined and the comparison fails as well.
    expect(sums?.y).toBeLessThan(BOTTOM - 22);
    expect(pages.flatMap(collisions)).toEqual([]);
  });

  test("a day tells its hours, its site, or why there are none", () => {
    const times = [
      { site: "site-1", from: "07:00", to: "12:00", pause: 15, note: "Regen" },
      { site: "site-1", from: "13:00", to: "15:30" },
    ];
    // Keys are days of the month. Day 1 has entries with times, day 2 a bare number of hours and
    // day 7 a code; day 3 has no cell, so its remark can come from the calendar alone.
    const pages = draw("2026-04", { 1: times, 2: 7.5, 7: "U" });
    // All texts of a day share one baseline, so those with the same `y` as the date make up the
    // row, in the order in which they were drawn. A date that is not found gives an empty list.
    const row = (day: string) => {
      const texts = textsOf(pages[0] as Page);
      const y = texts.find(({ v }) => v === day)?.y;
      return texts.filter((text) => text.y === y).map(({ v }) => v);
    };
    const spans = "07:00–12:00, 13:00–15:30";
    const note = "BS-0012 Garten Baum · Regen";
    // 07:00 to 12:00 and 13:00 to 15:30 are 5 + 2,5 hours; less the break of 15 minutes that
    // leaves 7,25. Both entries name the same site, which is printed once.
    expect(row("01.04.2026")).toEqual(["01.04.2026", "Mi", spans, "15 Min.", "7,25", note]);
    expect(row("02.04.2026")).toEqual(["02.04.2026", "Do", "7,50"]);
    expect(row("03.04.2026")).toEqual(["03.04.2026", "Fr", "Karfreitag"]);
    expect(row("07.04.2026")).toEqual(["07.04.2026", "Di", "Urlaub"]);
  });

  test("pay that nobody entered is left out, not printed as nothing", () => {
    expect(linesOf(draw("2026-04", {}, { hourly: true, rate: 19.5 }))).toContain("Stundenlohn");
    expect(linesOf(draw("2026-04", {}, { hourly: true, rate: 0 }))).not.toContain("Stundenlohn");
  });

  test("nobody gives one page with the firm's footer", () => {
    // The list is empty, so no step that draws a sheet runs, and the page comes from the document
    // itself.
    const pages = layout.timesheets([], "2026-04", german().ctx);
    expect(pages.length).toBe(1);
    expect(linesOf(pages)).toContain("Bankverbindung");
  });
});

describe("work reports", () => {
  // `fields` overrides the sample report one level deep: passing `lines` replaces the whole list.
  // Prices are off unless a test asks for them.
  const draw = (fields: Partial<WorkReport> = {}, prices = false) => {
    const { firm, ctx } = german();
    return linesOf(layout.report({ ...samples.sampleReport(firm), ...fields }, { ...ctx, prices }));
  };

  test("a signed one names the signer and when", () => {
    const lines = draw();
    expect(lines).toEqual(
      expect.arrayContaining([
        "Arbeitsbericht AB-2026-0007",
        "Unterschrieben",
        "Miriam Baum · 16.04.2026 16:42",
        "Arbeitsstunden gesamt: 16,50 Std.",
      ]),
    );
    expect(lines).not.toContain("Einzelpreis");
  });

  test("prices add up to the net sum", () => {
    const lines = draw({}, true);
    // The net sum holds 371,25 twice: 2 × 371,25 + 139,20 + 270,00 = 1.151,70. `toContain` is
    // content with one match and does not show how often an amount is printed.
    for (const price of ["371,25 €", "139,20 €", "270,00 €", "Summe netto 1.151,70 €"]) {
      expect(lines).toContain(price);
    }
  });

  test("a draft leaves room to sign", () => {
    // Both fields are emptied: the title then says "Entwurf" in place of a number, and a line to
    // sign on takes the place of the signer's name and time.
    const lines = draw({ number: "", signature: null });
    expect(lines).toContain("Arbeitsbericht (Entwurf)");
    expect(lines).toContain("Datum, Unterschrift Auftraggeber");
    expect(lines).not.toContain("Unterschrieben");
  });

  test("long names stay on the paper, and no amount or unit is cut in two", () => {
    const firm = samples.sampleFirm("CH", "de");
    Object.assign(firm.s.company, {
      name: "Müller & Söhne Garten- und Landschaftsbau GmbH & Co. KG",
      street: "Industriestrasse Nord 112",
      email: "info@mueller-landschaftsbau.example",
      web: "www.mueller-landschaftsbau.example",
    });
    const record = samples.sampleReport(firm);
    // 40 × 1234.56 gives 49'382.40, a wide amount for its column, and "pauschal" is a long unit
    // for a narrow one.
    const lines = record.lines.map((line) => ({
      ...line,
      qty: 40,
      price: 1234.56,
      unit: "pauschal",
    }));
    const site = { ...samples.sampleSite(firm), name: "Gartenanlage ".repeat(8) };
    const ctx = { s: firm.s, cust: firm.cust, logo: { w: 720, h: 320 }, site, prices: true };
    const pages = layout.report({ ...record, lines }, ctx);
    // An amount or unit that was wrapped would come out as two lines, and neither would equal the
    // expected text.
    expect(linesOf(pages)).toEqual(expect.arrayContaining(["CHF 49'382.40", "pauschal"]));
    expect(pages.flatMap(collisions)).toEqual([]);
  });

  test("the name of a group stays with its row, and a signature with what it confirms", () => {
    const { firm, ctx } = german();
    const record = samples.sampleReport(firm);
    const [work] = record.lines;
    const material = record.lines.find(({ kind }) => kind === "material");
    if (!work || !material) throw new Error("The sample report has no lines.");
    // Adding one row at a time moves the end of the table down the page, so that the page break
    // falls at many different places, among them right at the group's name and right at the
    // signature.
    for (let count = 1; count < 60; count++) {
      for (const notes of ["", "Tor klemmt"]) {
        const lines = [...Array(count).fill(work), { ...material, name: "Splitt", desc: "" }];
        const pages = layout.report(
          { ...record, lines, work: "", notes },
          { ...ctx, prices: true },
        );
        // The marker between pages breaks up the text wherever a new page begins. The patterns
        // below ask for directly following lines, so they fail if a break separates what belongs
        // together.
        const text = pages.map((page) => read([page])).join("\n---\n");
        const name = `${count} lines, "${notes}"`;
        expect(text, name).toMatch(/Material und Geräte\n\d+\nSplitt/);
        // Notes, when there are any, are the last thing above the sentence that is signed; without
        // them it is the net sum.
        const confirmed = notes || "Summe netto 1?.*";
        expect(text, name).toMatch(RegExp(`${confirmed}\nDie oben aufgeführten`));
      }
    }
  });

  test("lines without a quantity are left out, and people without a name are counted", () => {
    const [line] = samples.sampleReport(german().firm).lines;
    if (!line) throw new Error("The sample report has no lines.");
    const nameless = { ...line, empId: "" };
    // Two nameless lines have a quantity and give "2". The third has a quantity of 0 and must not
    // show up among the people.
    const lines = draw({ lines: [nameless, { ...nameless, qty: 0.125 }, { ...line, qty: 0 }] });
    expect(lines[lines.indexOf("Personen") + 1]).toBe("2");
    // What is billed is what was signed.
    expect(lines).toContain("0,125");
    // With no line left that has a quantity, the heading of the section goes too.
    expect(draw({ lines: [{ ...line, qty: 0 }] })).not.toContain("Arbeitszeit und Material");
  });
});

describe("site protocols", () => {
  const draw = (fields: Partial<Protocol> = {}, extra = {}) => {
    const { firm, ctx } = german();
    return layout.pv({ ...samples.sampleProtocol(firm), ...fields }, { ...ctx, ...extra });
  };
  // Group, person and date are empty, so that little more than number and text is printed. The
  // status "offen" is what the count of open points in the next test relies on.
  const point = (id: string, text: string) => ({
    id,
    ref: id,
    group: "",
    text,
    resp: "",
    status: "offen" as const,
    due: "",
    from: 3,
  });

  test("a draft with one open point says so; a final one is no draft", () => {
    const points = [point("3.1", "Platten bestellen")];
    expect(linesOf(draw({ points }).pages)).toEqual(
      expect.arrayContaining(["1 offener Punkt", "Entwurf"]),
    );
    expect(linesOf(draw({ final: { at: 1, by: "Eva" } }).pages)).not.toContain("Entwurf");
  });

  test("points stand below whom they concern, with where they came from", () => {
    const lines = linesOf(draw().pages);
    const order = ["Info", "Bauherr", "aus Protokoll Nr. 2", "DRINGEND", "Atelier Nord"];
    // The search begins at the heading, so the same words further up, say among the participants,
    // are not taken for those in the table. The positions must then already be in rising order.
    const places = order.map((text) => lines.indexOf(text, lines.indexOf("Besprochene Punkte")));
    expect(places).toEqual(places.toSorted((a, b) => a - b));
    expect(lines).not.toContain("aus Protokoll Nr. 3");
  });

  test("long tables repeat their header, and even the longest point is printed whole", () => {
    const long = Array.from({ length: 150 }, (_, line) => `Satz ${line}`).join("\n");
    // The long point is number 20 of 0 to 29, so there are rows before and after it. Finding
    // "3.29" shows that the table goes on once the long text has ended.
    const points = Array.from({ length: 30 }, (_, i) => point(`3.${i}`, i === 20 ? long : "Kurz"));
    const { pages } = draw({ points, planning: [] });
    const lines = linesOf(pages);
    for (const sentence of ["Satz 0", "Satz 75", "Satz 149", "3.29"]) {
      expect(lines).toContain(sentence);
    }
    for (const page of pages) {
      const texts = textsOf(page).map(({ v }) => v);
      // Pages without rows of this table need no header, so a page is checked when one of its
      // texts begins like a point.
      if (texts.some((text) => /^(Satz|Kurz)/.test(text))) {
        expect(texts).toContain("Feststellung / Beschluss");
      }
      expect(collisions(page)).toEqual([]);
    }
  });

  test("photos are asked for in the size of their boxes, plans get a page each", () => {
    const photos = [{ p: { id: "a" }, cap: "Aushub" }, { p: { id: "b" } }];
    const note = "Leitungen beachten\n".repeat(50);
    const annex = [{ key: "plan", w: 2000, h: 1000, title: "Grundriss", note }];
    const { pages, req } = draw({}, { photos, annex });
    // The keys count the photos from 0 while the captions count from 1. The plan is not among the
    // requests, as its key was passed in ready.
    expect(req.map(({ key, photo }) => [key, photo.id])).toEqual([
      ["ph0", "a"],
      ["ph1", "b"],
    ]);
    expect(linesOf(pages)).toEqual(expect.arrayContaining(["Foto 1 – Aushub", "Foto 2"]));
    const plan = pages.at(-1)?.items.find((item) => item.t === "img");
    // The plan is 2000 by 1000, so at the full width `CW` it is half as high. The 50 lines of
    // notes must neither shrink it nor push it off the last page.
    expect(plan).toMatchObject({ id: "plan", w: CW, h: CW / 2 });
    expect(linesOf(pages)).toContain("Anhang 1 – Grundriss");
  });
});

describe("the reference catalog", () => {
  // The id of a photo is made of site and phase, so a request such as "A-vorher" tells which
  // picture was chosen.
  const site = (name: string, place: string, phases: string[]) => ({
    name,
    work: "",
    place,
    when: "Mai 2026",
    photos: phases.map((phase) => ({ id: `${name}-${phase}`, phase })),
  });

  test("before and after shows only sites that have both", () => {
    // Site A lists its photos in the wrong order on purpose, as the result must put "vorher"
    // first. Site B has no "nachher" and drops out.
    const sites = [site("A", "", ["nachher", "vorher"]), site("B", "", ["vorher", "waehrend"])];
    const { pages, req } = layout.catalog(sites, german().ctx, { tpl: "vorher" });
    expect(req.map(({ photo }) => photo.id)).toEqual(["A-vorher", "A-nachher"]);
    expect(linesOf(pages)).not.toContain("B");
  });

  test("the cover counts sites and names six places at most", () => {
    const cover = (count: number) => {
      const sites = Array.from({ length: count }, (_, i) => site(`S${i}`, `Ort ${i}`, ["nachher"]));
      const { pages } = layout.catalog(sites, german().ctx);
      // One page for the cover and one for each site; the slice below keeps the cover alone, so
      // names on later pages cannot satisfy the test.
      expect(pages.length).toBe(count + 1);
      return linesOf(pages.slice(0, 1));
    };
    expect(cover(1)).toContain("1 Projekt · Ort 0");
    expect(cover(8)).toContain("8 Projekte · Ort 0, Ort 1, Ort 2, Ort 3, Ort 4, Ort 5");
  });

  test("a text that is too long says that it goes on", () => {
    const long = { ...site("A", "", ["nachher", "vorher"]), work: "Fugen gezogen. ".repeat(90) };
    for (const [tpl, lines] of [
      ["jahr", 8],
      ["monat", 1],
      ["vorher", 1],
    ] as const) {
      const { pages } = layout.catalog([long], german().ctx, { tpl });
      const text = linesOf(pages).filter((line) => /Fugen|gezogen/.test(line));
      expect(text.length, tpl).toBe(lines);
      // The last line must end in a whole word, perhaps with its full stop, then a space and the
      // ellipsis.
      expect(text.at(-1), tpl).toMatch(/\w\.? …$/);
    }
  });
});

test("nobody signs a form's page on which nothing else stands", () => {
  const { ctx } = german();
  const sign = ["Datum, Unterschrift Mitarbeiter"];
  for (let lines = 1; lines < 60; lines++) {
    const rows = Array.from({ length: lines }, () => ["Gurt"]);
    const text = Array(lines).fill("Gurt").join("\n");
    const first = { title: "Zubehör", cols: [{ label: "Teil" }], rows };
    // A table, a text, and a table followed by a text: all three end in "Gurt", so the same
    // pattern can check what stands right above the signature on the last page.
    for (const blocks of [[first], [{ text }], [first, { title: "Hinweis", text: "Gurt" }]]) {
      const pages = layout.sheet({ title: "Übergabe", blocks, sign }, ctx);
      expect(read(pages.slice(-1)), `${lines} lines`).toMatch(/Gurt\nDatum, Unterschrift/);
    }
  }
});

test("an internal form fills empty tables and leaves out empty rows", () => {
  // "Farbe" has no value and "Schäden" has no rows: the first is to vanish, the second to show a
  // dash, so that the reader sees it was not forgotten.
  const spec: layout.SheetSpec = {
    title: "Übergabeprotokoll",
    info: [
      ["Fahrzeug", "Transporter"],
      ["Farbe", ""],
      ["Datum", "16.04.2026"],
    ],
    blocks: [
      { title: "Schäden", cols: [{ label: "Teil" }], rows: [] },
      {
        title: "Zubehör",
        cols: [{ label: "Teil" }, { label: "Menge", a: "r" }],
        rows: [["Gurt", 4]],
      },
    ],
    sign: ["Datum, Unterschrift Mitarbeiter"],
  };
  const pages = layout.sheet(spec, german().ctx);
  const lines = linesOf(pages);
  expect(lines).toEqual(expect.arrayContaining(["Transporter", "—", "Gurt", "4"]));
  expect(lines).not.toContain("Farbe");
  const bands = pages[0]?.items.filter((item) => item.t === "rect" && item.fill === "#f4f6f5");
  expect(bands?.length, "every other row is filled").toBe(1);
});
