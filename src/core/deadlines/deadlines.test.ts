/*
 * Checks the gathering of deadlines against one made-up firm on a fixed day. The firm holds
 * records for every source, some of which must show up and others, such as finished tasks or old
 * papers, that must not. A helper builds the firm afresh and collects it for a reader who may see
 * everything, unless a test overrides part of that reader. The tests then look at the full ordered
 * list, at the effect of missing permissions, and at the filters.
 */
import { expect, test } from "vitest";
import { toCents } from "../base/money.ts";
import { emptyData } from "../data/index.ts";
import { bill, employee, site, vehicle } from "../documents/fixtures.ts";
import type { StoredFile } from "../dossiers/file.ts";
import { type Departure, newBooking } from "../fleet/booking.ts";
import { newDeadline } from "../fleet/deadline.ts";
import { G, newRequest } from "../fleet/gear.ts";
import { newTask } from "../sites/task.ts";
import { newOffice } from "../staff/offices.ts";
import { collect, type Deadline, find, type Reader } from "./deadline.ts";

const TODAY = "2026-05-29";

/**
 * With remind left at 0, a paper falls back to the usual span of its source.
 */
const paper = (title: string, expires: string, fields: Partial<StoredFile> = {}) =>
  ({ id: title, title, expires, remind: 0, old: false, ...fields }) as StoredFile;

/**
 * Built anew on each call, so no test sees what another has done to the data.
 */
function firm() {
  const data = emptyData();
  const besnik = employee({
    id: "besnik",
    firstName: "Besnik",
    lastName: "Krasniqi",
    docs: [
      paper("Staplerschein", "2026-05-12"),
      paper("Ausweis", "2026-06-29"),
      paper("Ausweis alt", "2026-01-01", { old: true }),
    ],
  });
  // The second employee has left, so a pass that ran out in January must not turn up as overdue.
  data.employees = [besnik, employee({ active: false, docs: [paper("Pass", "2026-01-01")] })];
  // Should have been back two days before TODAY. It is used twice below: once as a vehicle still
  // on the road, which is overdue, and once as a cancelled booking, which must stay silent.
  const out = { ...newBooking("ausleihe"), from: "2026-05-01", to: "2026-05-27" } as const;
  const departure: Departure = {
    date: out.from,
    meter: "",
    fuel: "",
    condition: "",
    material: [],
    note: "",
  };
  data.vehicles = [
    vehicle({
      id: "v1",
      plate: "HH-WA 481",
      deadlines: [
        { ...newDeadline(), date: TODAY, label: "Prüfung", resp: "Henrik" },
        { ...newDeadline(), date: "2026-01-01", status: "erledigt" },
      ],
      bookings: [
        { ...out, status: "unterwegs", out: departure, borrower: { name: "Sven" } },
        { ...out, status: "storniert", out: departure },
      ],
    }),
  ];
  // Chosen on both sides of the 60 days for contracts: 2026-07-28 is exactly 60 days after TODAY
  // and gives "warn", the day after gives "ok".
  data.insurances = [
    { ...newOffice("bg", "BG BAU"), id: "bg", notice: "2026-07-28", validTo: "2026-07-29" },
  ];
  // Two tasks stand on either side of the usual reminder for sites: 7 days ahead is "warn", 8 days
  // ahead is "ok".
  data.sites = [
    site({
      id: "s1",
      number: "BS-14",
      name: "Kita",
      tasks: [
        { ...newTask("Gerüst", "2026-06-05", ""), remind: 0 },
        { ...newTask("Muster", "2026-06-06", ""), remind: 0 },
        { ...newTask("Getan", "2026-01-01", ""), status: "erledigt" },
      ],
    }),
  ];
  G(data).requests = [newRequest(), newRequest()];
  // Supplier and number are empty so that the title has to fall back to the general word, and the
  // francs show how a foreign currency is written.
  data.bills = [
    bill({ id: "b1", supplier: "", number: "", due: "2026-06-20", cur: "CHF", gross: toCents(90) }),
  ];
  return data;
}

function read(fields: Partial<Reader> = {}): Deadline[] {
  return collect(firm(), {
    today: TODAY,
    canView: () => true,
    approves: true,
    // One matter must appear; the closed one and the one without a date must not.
    matters: () => [
      { status: "offen", due: "2026-06-12", title: "Lohn", resp: "D", ref: { emp: "besnik" } },
      { status: "erledigt", due: "2026-01-01", title: "Alt", resp: "", ref: { ins: "bg" } },
      { status: "offen", due: "", title: "Irgendwann", resp: "", ref: { ins: "bg" } },
    ],
    ...fields,
  });
}

test("every source tells its dates, the oldest first, each with the way to its record", () => {
  expect(
    read().map(({ date, state, title, sub, href }) => [date, state, title, sub, href]),
  ).toEqual([
    ["2026-05-12", "bad", "Staplerschein", "Besnik Krasniqi", "#/mitarbeiter/besnik"],
    [
      "2026-05-27",
      "bad",
      "Rückgabe überfällig",
      "Transporter 1 · Sven",
      "#/fuhrpark/v1?tab=einsaetze",
    ],
    [TODAY, "warn", "Prüfung", "Transporter 1 · HH-WA 481 · Henrik", "#/fuhrpark/v1?tab=fristen"],
    [TODAY, "warn", "2 Anträge für Kleidung warten auf Genehmigung", "", "#/ausruestung"],
    ["2026-06-05", "warn", "Gerüst", "BS-14 · Kita", "#/baustellen/s1"],
    ["2026-06-06", "ok", "Muster", "BS-14 · Kita", "#/baustellen/s1"],
    ["2026-06-12", "warn", "Lohn", "D", "#/mitarbeiter/besnik?tab=cases"],
    ["2026-06-20", "ok", "Eingangsrechnung", "offen: 90,00 CHF", "#/eingang/b1"],
    ["2026-06-29", "ok", "Ausweis", "Besnik Krasniqi", "#/mitarbeiter/besnik"],
    ["2026-07-28", "warn", "Kündigungsfrist: BG BAU", "", "#/versicherungen/bg"],
    ["2026-07-29", "ok", "Vertragsende: BG BAU", "", "#/versicherungen/bg"],
  ]);
});

test("nobody reads here what he may not read there", () => {
  // The screen for clothing may be opened, yet its area is missing from the result, since this
  // reader approves nothing.
  const views = ["fleet", "gear", "sites"];
  const entries = read({ canView: (view) => views.includes(view), approves: false });
  expect(new Set(entries.map(({ area }) => area))).toEqual(new Set(["fahrzeug", "baustelle"]));
});

test("the list is narrowed by state, area and words", () => {
  const entries = read();
  const count = (fields: Partial<Parameters<typeof find>[1]>) =>
    find(entries, { filter: "alle", area: "", q: "", ...fields }).length;
  // Of the 11 entries, 2 are "bad", 5 "warn" and 4 "ok", which gives 7, 2 and 4 for the three
  // filters. The query in capitals, without umlaut and with blanks around it, must still find
  // "Gerüst". "besnik" finds the two papers but not his insurance matter, where his id stands only
  // in the link.
  expect([
    count({}),
    count({ filter: "faellig" }),
    count({ filter: "ueberfaellig" }),
    count({ filter: "spaeter" }),
    count({ area: "fahrzeug" }),
    count({ q: " GERUST " }),
    count({ q: "besnik" }),
  ]).toEqual([11, 7, 2, 4, 2, 1, 2]);
});
