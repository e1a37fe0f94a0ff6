/*
 * Compares what attendance exports with the exact text expected: both tables for spreadsheets and
 * the sheet to sign. firm() builds the same small data anew for each test, so a test may change
 * the settings without disturbing another. Days are first collected by stampedDays and then handed
 * to daysCsv or daysSheet, while stampsCsv reads the stamps itself. Rows are compared in order, so
 * their sorting is tested along with their wording.
 */
import { expect, test } from "vitest";
import { emptyData } from "../../data/index.ts";
import { employee, site } from "../../documents/fixtures.ts";
import { at, byMonth, stamped } from "./fixtures.ts";
import { daysCsv, daysSheet, stampedDays, stampsCsv } from "./lists.ts";

const DAY = "2026-03-02";

function firm() {
  const data = emptyData("bau");
  // Bea stands before Ali here, so the order expected in the table of days can't come from this
  // list.
  data.employees = [
    employee({ id: "b", firstName: "Bea", lastName: "Zorn" }),
    employee({ id: "a", firstName: "Ali", lastName: "Weiss" }),
  ];
  // One name needs both treatments: the leading = gets an apostrophe, the semicolon and the quotes
  // force quoting.
  data.sites = [site({ id: "s", name: '=Dach; "Nord"' })];
  const edit = { at: at(DAY, "18:00"), by: "Maren", what: "geändert", why: "vertippt" };
  const phone = { dist: 1400, acc: 18.4 };
  // Bea's refused start doesn't count, so her day runs from 07:05 to 14:10: 425 minutes, shown as
  // 7:05 and 7,08. The stamp of "gone" has no employee: it is missing among the days but keeps its
  // row, without a name, among the stamps.
  data.stamps = byMonth(
    stamped(
      "b",
      DAY,
      ["07:00", "start", "s", { ...phone, ok: false, flags: ["far"] }],
      ["07:05", "start", "s", { flags: ["late", "wide"] }],
      ["14:10", "end", "firm", { via: "buero", by: "Maren", del: true, edits: [edit] }],
      ["14:10", "end"],
    ),
    stamped("a", DAY, ["07:00", "start"]),
    stamped("gone", DAY, ["07:00", "material", "", { src: "lager", site: "s" }]),
  );
  return data;
}

const lines = (csv: string) => csv.replace("\ufeff", "").split("\r\n").slice(1);

test("days and stamps become tables that a spreadsheet can't run", () => {
  const data = firm();
  const days = stampedDays(data, DAY, "2026-03-08");
  expect(lines(daysCsv(data, days))).toEqual([
    "02.03.2026;Ali Weiss;07:00;;0:00;0,00;0;0;0;0;;Feierabend fehlt.",
    `02.03.2026;Bea Zorn;07:05;14:10;7:05;7,08;0;0;0;0;"'=Dach; ""Nord"" 7:05";Pause zu kurz: bei mehr als 6 Stunden mindestens 30 Minuten (§ 4 ArbZG).`,
  ]);
  const site = `"'=Dach; ""Nord"""`;
  expect(lines(stampsCsv(data, DAY, DAY))).toEqual([
    `02.03.2026;07:00;Bea Zorn;Arbeitsbeginn;${site};1400;18;abgelehnt;Ausserhalb der Zone;Handy;02.03.2026 07:00;`,
    "02.03.2026;07:00;Ali Weiss;Arbeitsbeginn;;;;gültig;;Handy;02.03.2026 07:00;",
    '02.03.2026;07:00;;Material holen;"Lager → =Dach; ""Nord""";;;gültig;;Handy;02.03.2026 07:00;',
    `02.03.2026;07:05;Bea Zorn;Arbeitsbeginn;${site};;;gültig;Nachgereicht, Erweiterter Radius;Handy;02.03.2026 07:05;`,
    "02.03.2026;14:10;Bea Zorn;Feierabend;Firma;;;gelöscht;;Büro (Maren);02.03.2026 14:10;02.03.2026 18:00 Maren: geändert – vertippt",
    "02.03.2026;14:10;Bea Zorn;Feierabend;;;;gültig;;Handy;02.03.2026 14:10;",
  ]);
});

// The last row has both switches off: without a location the zone no longer matters.
test.each([
  [{}, "Pflicht, Radius 1000 m um Firma und Baustellen"],
  [{ zone: "off" }, "Pflicht, ohne Zonenprüfung"],
  [{ zone: "off", gps: false }, "ohne Standort"],
] as const)("the list to sign tells how places are tested: %o", (att, text) => {
  const data = firm();
  data.settings.att = att;
  const spec = daysSheet(data, stampedDays(data, DAY, DAY), DAY, DAY, "fr");
  expect(spec.title).toBe("Anwesenheit 02.03.2026");
  expect(spec.info).toContainEqual(["Standortprüfung", text]);
  // The paper speaks its own language, whatever the screen does.
  expect(JSON.stringify(spec.blocks)).toContain('{"own":"fin manquante"}');
});
