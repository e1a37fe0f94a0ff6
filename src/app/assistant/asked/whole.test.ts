// What whoever asks for a whole list is told: these words and rows, and nothing besides.

import { expect, test } from "vitest";
import { addDays, fmtDate } from "../../../core/base/dates.ts";
import { fmtMoney, toCents } from "../../../core/base/money.ts";
import * as region from "../../../core/base/region.ts";
import type { FirmData } from "../../../core/data/firm.ts";
import type { Doc } from "../../../core/documents/doc.ts";
import { totalsOf } from "../../../core/documents/totals.ts";
import { custName } from "../../../core/sales/customer.ts";
import { empName } from "../../../core/staff/employee.ts";
import type { Answer } from "../answer.ts";
import { ask, KIEFER, open, TODAY, TOMORROW } from "./firm.ts";

/**
 * Checks answers as a whole, with sentence, rows, note and link, where other tests look for
 * pieces. `small` cuts the firm down to three documents whose sums and dates can be followed by
 * hand, and each test changes the opened data before it asks, since `ask` takes nothing but the
 * question. The later tests look at where lists are cut, at hours and plans without a site, and at
 * the currency of older documents. The last one changes the region, which is shared, and has to
 * put it back.
 */
const INVOICES = { label: "Alle Rechnungen", href: "#/rechnungen" };
const OFFERS = { label: "Alle Angebote", href: "#/angebote" };
const OVERVIEW = { label: "Übersicht", href: "#/" };

const labelOf = ({ number, cust }: Doc) => `${number} · ${custName(cust)}`;
const net = (doc: Doc) => fmtMoney(totalsOf(doc).net);
const gross = (doc: Doc) => fmtMoney(totalsOf(doc).gross);

/** One invoice that is late and paid in part, one offer that waits, and one from today. */
function small(): { data: FirmData; invoice: Doc; waiting: Doc; fresh: Doc } {
  // `ask` answers from what was opened last, so the changes below are made in this very object.
  const data = open("de");
  const [invoice, offer] = ["RE-2026-0030", "AN-2026-0017"].map((number) =>
    data.docs.find((doc) => doc.number === number),
  ) as [Doc, Doc];
  // Due on 12 October, the invoice is one day late on `TODAY`, which is the 13th.
  Object.assign(invoice, { date: "2026-10-01", dueDate: "2026-10-12" });
  // 1 September lies 42 days back, well past the 14 after which an offer counts as waiting.
  // History and online state are emptied, so nothing of the sample can pass for an answer.
  const waiting = { ...offer, id: "w", date: "2026-09-01", history: [], online: undefined };
  // Copied from `waiting`, so both offers have the same sum and the same `validUntil`; number, id
  // and date tell them apart.
  const fresh = { ...waiting, id: "f", number: "AN-2026-0018", date: TODAY };
  data.docs = [invoice, waiting, fresh];
  return { data, invoice, waiting, fresh };
}

test("a whole list is told in the words and with the rows of the list", () => {
  const { data, invoice, waiting, fresh } = small();
  // `slice` and the destructuring together take the one customer at the index `KIEFER`.
  const [kiefer] = data.customers.slice(KIEFER);
  const late = {
    ...{ t: labelOf(invoice), v: gross(invoice), sub: "seit 1 Tag überfällig", bad: true },
    href: `#/dokument/${invoice.id}`,
  };
  const rowOf = (doc: Doc, sub: string) => ({
    ...{ t: labelOf(doc), v: net(doc), sub, href: `#/dokument/${doc.id}` },
  });
  const valid = `gültig bis ${fmtDate(waiting.validUntil)}`;
  // Twice a sum in cents is a plain number: 12345 gives 24690, divided by 100 that is 246.90, and
  // `toCents` makes it money again.
  const sum = fmtMoney(toCents((2 * totalsOf(waiting).net) / 100));
  // `toEqual` passes over fields that are undefined but not over an empty list, so `rows: []`
  // under "Zahlungen September" differs from an answer without rows. The offers are expected with
  // the newest first, though `small` puts the older one first.
  const answers: Readonly<Record<string, Answer>> = {
    "Offene Rechnungen": {
      say: `1 offene Rechnung, zusammen ${gross(invoice)}.`,
      ...{ rows: [late], unseen: 0, more: INVOICES },
    },
    "Überfällige Rechnungen von Kiefer": { say: "Keine überfälligen Rechnungen." },
    "Offene Rechnungen von Kiefer": { say: `${custName(kiefer)} hat keine offenen Rechnungen.` },
    "Umsatz Oktober": {
      say: `Umsatz Okt 2026: ${net(invoice)} netto aus 1 Rechnung.`,
      note: "Gezählt werden ausgestellte Rechnungen nach Rechnungsdatum, ohne Entwürfe und Stornos.",
      more: OVERVIEW,
    },
    "Zahlungen September": { say: "Keine Zahlungen Sep 2026.", rows: [] },
    "Offene Angebote": {
      say: `2 offene Angebote über ${sum} netto.`,
      ...{ rows: [rowOf(fresh, valid), rowOf(waiting, valid)], unseen: 0, more: OFFERS },
    },
    "Offene Angebote von Kiefer": { say: "Keine offenen Angebote." },
    "Angebote ohne Antwort": {
      say: "1 Angebot wartet seit 14 Tagen oder länger auf Antwort.",
      ...{ rows: [rowOf(waiting, "seit 42 Tagen ohne Antwort")], unseen: 0, more: OVERVIEW },
    },
    "Wie viele Angebote wurden angenommen?": {
      say: "2026 wurde noch kein Angebot angenommen oder abgelehnt.",
    },
    "Termine am Sonntag": { say: "Keine Termine am 18.10.2026." },
    Resturlaub: { say: "Für wen? Schreiben Sie den Namen des Mitarbeiters dazu." },
  };
  // All questions are asked in one go and compared as one object, so a failure shows each answer
  // that differs, under its question.
  expect(Object.fromEntries(Object.keys(answers).map((one) => [one, ask(one)]))).toEqual(answers);
});

test("appointments and invoices are cut where their lists are, in their order", () => {
  const { data, invoice } = small();
  // Nine copies with ids of their own: eight are shown and one is left to `unseen`.
  data.docs = Array.from({ length: 9 }, (_, i) => ({ ...invoice, id: `${i}` }));
  expect(ask("Offene Rechnungen")).toMatchObject({ rows: { length: 8 }, unseen: 1 });
  const week = data.events
    .filter(({ date }) => date >= "2026-10-12" && date <= "2026-10-18")
    .map(({ date, from, title }) => `${date}${from}${title}`);
  const shown = ask("Termine diese Woche")?.rows ?? [];
  // Appointments are cut after ten, not after eight as the invoices are.
  const first = week.toSorted((a, b) => (a.slice(0, 15) < b.slice(0, 15) ? -1 : 1)).slice(0, 10);
  expect(shown.map(({ t }) => t)).toEqual(first.map((one) => one.slice(15)));
});

test("hours without a site are no work in the firm, and who is planned at a deleted site is there", () => {
  const data = open("de");
  const [luan, other] = data.employees.map(({ id }) => id) as [string, string];
  // Without appointments, plan and hours alone decide where somebody is.
  data.events = [];
  // Eight hours on the 14th, which is `TOMORROW`, with no site beside them.
  data.time = { "2026-10": { [luan]: { 14: 8 } } };
  data.plan = { [TOMORROW]: { [other]: { k: "site", site: "gone" } } };
  const rows = ask("Wer arbeitet morgen wo?")?.rows ?? [];
  const nameOf = (id: string) => empName(data.employees.find((one) => one.id === id));
  // A site that no longer exists has no name to show, so the row falls back to "Baustelle".
  expect(rows.map(({ t }) => t)).toEqual(["Baustelle", "Ohne Einsatz"]);
  expect(rows[0]?.v).toBe(nameOf(other));
  // Others without work stand in this row too, hence `toContain`; the row of the site has to hold
  // one name and no more.
  expect(rows[1]?.v).toContain(nameOf(luan));
});

test("what was issued before the firm changed its currency is summed in the old one", () => {
  const { data, invoice } = small();
  for (const doc of data.docs) doc.land = "DE";
  // Paid yesterday, so "Zahlungen" has something to sum and a currency to show.
  invoice.payments = [{ id: "p", date: addDays(TODAY, -1), amount: toCents(9), method: "" }];
  region.set("CH");
  try {
    for (const question of [
      ...["Offene Rechnungen", "Offene Angebote", "Umsatz", "Zahlungen", "Rechnungen von Seger"],
      ...["Wer sind unsere größten Kunden?", "Wer schuldet uns am meisten?", "Umsatz nach Monaten"],
    ]) {
      // As JSON the sentence, the rows and the note are searched together.
      const told = JSON.stringify(ask(question));
      expect([question, told.includes("€"), told.includes("CHF")]).toEqual([question, true, false]);
    }
  } finally {
    // In `finally`, as the region would otherwise stay Swiss for later tests when a check fails.
    region.set("DE");
  }
});
