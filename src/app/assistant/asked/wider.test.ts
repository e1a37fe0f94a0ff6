// What there is besides, where nothing was found or a list is cut.

import { expect, test } from "vitest";
import { ask, BRANDNER, isSent, KIEFER, open, says, TODAY } from "./firm.ts";

// Follows an answer past the point where nothing was found or not all is shown: it must then tell
// what there is in total, or how much is left out. The expected counts are filtered from the
// opened data with conditions of their own, so they move with the sample. `open` comes before
// `ask` or `says` in each test, as it sets both the data and the language that they answer from.
test("who finds nothing in a period, or of a state, sees what there is besides", () => {
  const { docs, customers, events } = open("de");
  const [kiefer, brandner] = [customers[KIEFER]?.id, customers[BRANDNER]?.id];
  const none = ask("Rechnungen an Brandner im Mai 2024");
  // Of any date and state, as the total drops the period that was asked for.
  const own = docs.filter(({ type, customerId }) => type === "rechnung" && customerId === brandner);
  expect(none?.say).toContain("Umsatz Mai 2024: ");
  // Cut before the ending, so it fits "Rechnung" and "Rechnungen" alike.
  expect(none?.say).toContain(`Insgesamt: ${own.length} Rechnung`);
  // What is expected stays what is expected, and what was paid what was paid.
  expect(says("Welche Zahlungen kommen im Dezember noch rein?")).toContain(
    `Insgesamt: ${says("Offene Rechnungen")}`,
  );
  expect(says("Was haben wir im Mai 2024 für Diesel bezahlt?")).toContain("Insgesamt: Bezahlt ");
  // A draft isn't accepted, but it is there.
  const draft = docs.find(
    ({ customerId, status }) => customerId === kiefer && status === "entwurf",
  );
  // The draft's own subject is put into the question, so just the state "accepted" fails to fit.
  const accepted = ask(`Hat Kiefer das Angebot für ${draft?.subject} angenommen?`);
  expect(accepted?.rows?.[0]).toMatchObject({ href: `#/dokument/${draft?.id}` });
  // Work on a site is no appointment with a customer, and today is left out since the total looks
  // ahead.
  const withCustomers = events.filter(
    ({ customerId, kind, date }) => customerId && kind !== "einsatz" && date > TODAY,
  );
  const free = ask("Haben wir am Sonntag Kundentermine?");
  expect(free?.say).toMatch(/^Keine Termine am 18\.10\.2026 \(Kundentermin\)\. Insgesamt: /);
  // The exact count holds while there are few enough for the list to show them all.
  expect(free?.rows).toHaveLength(withCustomers.length);
  expect(says("Rechnung Abbruch nächste Woche")).toMatch(
    /^Keine Rechnungen \(Abbruch, nächste Woche\)\. Insgesamt: 1 Rechnung /,
  );
  expect(says("Gibt es offene Rechnungen vom Sommer?")).toContain("(01.06.2026 – 31.08.2026)");
});

test.each([
  ["de", "Zahlungen heute", "Was haben wir heute bezahlt?", "Zahlungen diese Woche"],
  ["sq", "A ka pagu dikush sot?", "Sa kemi pagu sot?", "Pagesat këtë javë"],
  [
    "fr",
    "Paiements aujourd'hui",
    "Qu'est-ce qu'on a payé aujourd'hui ?",
    "Paiements cette semaine",
  ],
] as const)("a day or a week without payments has no sum, in %s", (lang, ...questions) => {
  // Once for each language, before its three questions.
  open(lang);
  // `\D+` allows no digit up to the full stop, so a sum of 0 or a date would fail. The three
  // beginnings cover the three languages.
  for (const question of questions)
    expect(says(question)).toMatch(/^(?:Keine Zahlungen|Asnjë pagesë|Aucun paiement) \D+\.$/);
});

test("what a long list leaves out is counted", () => {
  const { docs, events, catalog } = open("de");
  const isOf2026 = ({ date }: { date: string }) => date.startsWith("2026");
  // Drafts aren't issued yet and don't count as invoices here.
  const invoices = docs.filter(({ type, status }) => type === "rechnung" && status !== "entwurf");
  const week = events.filter(({ date }) => date >= "2026-10-12" && date <= "2026-10-18");
  for (const [question, count] of [
    ["Alle Rechnungen 2026", invoices.filter(isOf2026).length],
    ["Welche Angebote haben wir dieses Jahr verschickt?", docs.filter(isSent).length],
    ["Termine diese Woche", week.length],
    ["Welche Leistungen bieten wir an?", catalog.length],
  ] as const) {
    const { rows = [], unseen = 0, more } = ask(question) ?? {};
    // What is shown and what is left out must add up to all there are: of 23 with 8 shown,
    // `unseen` has to be 15. The question stands in the pair so that a failure names it.
    expect([question, rows.length + unseen]).toEqual([question, count]);
    // Proves that the list is really cut; were all rows shown, the sum above would hold without
    // testing anything.
    expect(unseen).toBeGreaterThan(1);
    expect(more).toHaveProperty("href");
  }
  // "Mit wem?" is answered by those with somebody.
  const [row, ...others] = ask("Mit wem habe ich am Mittwoch den Termin?")?.rows ?? [];
  // The sentence isn't looked at, just the one row, whose second line names the customer.
  expect(row?.sub).toContain("Kiefer");
  expect(others).toEqual([]);
});
