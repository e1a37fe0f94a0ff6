// Who may know what, and what is opened.

import { expect, test } from "vitest";
import { translate } from "../../../core/base/i18n.ts";
import type { Doc } from "../../../core/documents/doc.ts";
import { S } from "../../base/state.ts";
import { pages } from "../../frame/nav.ts";
import { ask, FLAT, KIEFER, OFFICE, open, opened, says } from "./firm.ts";

// The role is fixed by open, and ask and says take only the question, so each check below speaks
// for the role opened last before it.
test("nobody learns what his role may not see", () => {
  const { sites } = open("de", "bauleiter");
  const refusal = "Das darf Ihre Benutzerrolle nicht sehen.";
  // Invoices, revenue, one person's hours, prices, birthdays and a ranking of overtime: a
  // different kind of knowledge each, and all must end in the same sentence, so that the refusal
  // gives away nothing about the figures.
  const hidden = [
    "Offene Rechnungen",
    "Offene Rechnungen in Lahr",
    "Umsatz von Roth",
    "Umsatz 2025",
    "Umsatz 2025 und 2026",
    "Stunden von Luan",
    "Was kosten Fliesen?",
    "Wer hat diesen Monat Geburtstag?",
    "Wer hat die meisten Überstunden?",
  ];
  // Comparing two lists of equal length shows in a failure which question got through. Since says
  // is handed straight to map, a second parameter added to it would receive the index.
  expect(hidden.map(says)).toEqual(hidden.map(() => refusal));
  expect(says("Schreib ein Angebot über 30 m² Fliesen")).toBe(refusal);

  // A site manager does get an answer about a site, but cut down to these two rows. The list is
  // compared whole, so a row with money added later fails here.
  const site = ask(`Wie steht ${sites[OFFICE]?.number}?`);
  expect(site?.rows?.map((row) => row.t)).toEqual(["Status", "Stunden"]);
  expect(site?.note).toBeUndefined();
  // The question asks for money outright. Searching the whole answer as text catches an amount
  // wherever it stands, be it in the sentence, a row or a note.
  const costs = ask(`Lohnkosten und Material ${sites[OFFICE]?.number}`);
  expect(JSON.stringify(costs)).not.toMatch(/€/);
  expect(JSON.stringify(ask("Was haben wir im September für Material ausgegeben?"))).not.toMatch(
    /€/,
  );
  expect(says("Wer arbeitet heute wo?")).toContain("6 von 7");
  // The total of the hours may be told, but not how it is split among people: the sentence is
  // exact, and a worker's name must not turn up anywhere else in the answer.
  const atLahr = ask("Stunden auf der Baustelle in Lahr");
  expect(atLahr?.say).toBe("Stunden (Lahr): 236 h");
  expect(JSON.stringify(atLahr)).not.toContain("Luan");
  // Who is away is told, but not who was ill how often.
  expect(says("Wer ist diesen Monat im Urlaub?")).toBe("Diesen Monat abwesend:");
  // The question says "krank", the answer only "abwesend", so the heading doesn't confirm an
  // illness. Counting one person's days of illness, or ranking people by them, is refused below.
  expect(says("Wer war im September krank?")).toBe("Sep 2026 abwesend:");
  const ill = ["Wie viele Tage war Marek krank?", "Wer war am häufigsten krank?"];
  expect(ill.map(says)).toEqual(ill.map(() => refusal));

  // Who may see the staff may not see the pay.
  open("de", "user");
  // Changes the signed-in user in place, so it has to come after open. It grants the permission
  // for staff alone, which is enough for the telephone number and not for the wage.
  Object.assign(S.user ?? {}, { perms: { hr: true } });
  expect(says("Telefon Luan")).toContain("Luan");
  expect(says("Was verdient Luan?")).toBe(refusal);

  const isWritten = "Ist die Rechnung für die Büroetage schon geschrieben?";
  // Matches a row by its link alone, whatever its other fields say, so the same matcher can demand
  // the row for one role and forbid it for the next.
  const siteRow = expect.objectContaining({ href: expect.stringMatching(/baustellen/) });
  expect(ask(isWritten)?.rows).toContainEqual(siteRow);
  open("de", "buchhaltung");
  expect(ask(isWritten)?.rows).not.toContainEqual(siteRow);
  // Seeing invoices is one right, writing them another: bookkeeping is refused here although it
  // got an answer to the question about an invoice just before.
  expect(says("Erstelle eine Rechnung")).toBe(refusal);
  expect(ask("Angebot aus einer Kundennachricht")).toMatchObject({ more: undefined });
  expect(says("Stunden von Luan")).toBe(refusal);
  expect(says("Telefonnummer von Luan")).toBe(refusal);
  expect(says("Adresse Turnhalle")).toBe(refusal);
});

test("what is asked for is opened, if the role may open it", () => {
  const { sites, docs, customers } = open("de");
  // The question carries the number of the site, the path its id. A site's invoices have no
  // address of their own here, so the page of the site is opened.
  ask(`Öffne die Rechnungen der Baustelle ${sites[FLAT]?.number}`);
  expect(opened).toHaveBeenLastCalledWith(`/baustellen/${sites[FLAT]?.id}`);
  for (const kind of ["das Projekt", "die Baustelle Nr."]) {
    // Both wordings lead to the same path as the question before. Without clearing, the check on
    // the last call would still pass on the old one if nothing were opened.
    opened.mockClear();
    ask(`Öffne ${kind} ${sites[FLAT]?.number}`);
    expect(opened).toHaveBeenLastCalledWith(`/baustellen/${sites[FLAT]?.id}`);
  }
  // A number that doesn't exist is quoted back as it was typed, so the user can spot a slip.
  expect(says("Öffne die Baustelle BS-0099")).toContain("„BS-0099“ finde ich nicht");
  // Picked before further documents are pushed below, so it stays the firm's own last invoice.
  const invoice = docs.findLast(({ type }) => type === "rechnung");
  // His page shows all of them.
  ask("Öffne die Angebote von Kiefer");
  expect(opened).toHaveBeenLastCalledWith(`/kunden/${customers[KIEFER]?.id}`);
  // Number drops the leading zeros of the last four digits: from "0012" the question becomes
  // "Rechnung 12", the way people say it.
  ask(`zeig mir Rechnung ${Number(invoice?.number.slice(-4))}`);
  expect(opened).toHaveBeenLastCalledWith(`/dokument/${invoice?.id}`);
  // From the series of one computer.
  const own = { ...(invoice as Doc), id: "own", number: `${invoice?.number}-2` };
  // Two traps: the first number contains the whole of the real invoice's number and ends in "-2",
  // the second ends in "0002". "Rechnung 2" must find the second, and the full number of the real
  // invoice must not land on its longer twin.
  docs.push(own, { ...own, id: "second", number: "RE-2026-0002" });
  for (const [question, id] of [
    [`zeig mir ${own.number}`, "own"],
    [`zeig mir ${invoice?.number}`, invoice?.id],
    ["zeig mir Rechnung 2", "second"],
    [`Öffne das Dokument ${invoice?.number}`, invoice?.id],
  ]) {
    // The fallback is for the type checker: the optional ids in the table make each entry possibly
    // undefined.
    ask(question ?? "");
    expect(opened).toHaveBeenLastCalledWith(`/dokument/${id}`);
  }
  for (const question of ["Zeig mir die Rechnungen", "mach mal die rechnungen auf"]) {
    opened.mockClear();
    expect(says(question)).toBe("Geöffnet.");
    expect(opened).toHaveBeenLastCalledWith("/rechnungen");
  }

  open("de", "bauleiter");
  // The last check of this test wants no call at all, and the calls made above under the other
  // role would count against it.
  opened.mockClear();
  for (const hidden of ["Zeig mir die Rechnungen", "Öffne Kunden", "Öffne Mitarbeiter"])
    expect(says(hidden)).toBe("Das darf Ihre Benutzerrolle nicht sehen.");
  expect(opened).not.toHaveBeenCalled();
});

// Each row is a language, a question and the path it must open. They cover synonyms, dialect,
// verbs at the end, filler words, and pages that lie under a tab or a part of the settings.
test.each([
  ["de", "Öffne das Adressbuch", "/adressbuch"],
  ["de", "Öffne die Offerten", "/angebote"],
  ["de", "Öffne Versicherungen", "/versicherungen"],
  ["de", "Zeig mir Hilfe", "/hilfe"],
  ["de", "Wo finde ich die Arbeitsberichte?", "/berichte"],
  ["fr", "Ouvre le carnet d'adresses", "/adressbuch"],
  ["fr", "Où trouver les rapports de travail ?", "/berichte"],
  ["fr", "Où trouver le planning ?", "/anwesenheit?tab=plan"],
  ["fr", "Où trouver le catalogue ?", "/leistungen"],
  ["fr", "Où trouver mes anciens devis ?", "/angebote"],
  ["fr", "Où trouver mes anciens chantiers ?", "/baustellen"],
  ["sq", "Hap librin e adresave", "/adressbuch"],
  ["sq", "Hap punonjësit", "/mitarbeiter"],
  ["sq", "Hap punëtorët", "/mitarbeiter"],
  ["sq", "Shko te punëtorët", "/mitarbeiter"],
  ["sq", "Trego punëtorët", "/mitarbeiter"],
  ["de", "Öffne das Personal", "/mitarbeiter"],
  ["fr", "Ouvre le personnel", "/mitarbeiter"],
  ["fr", "Ouvre les réglages", "/einstellungen"],
  ["sq", "Hap parkun e automjeteve", "/fuhrpark"],
  ["sq", "Hap veturat", "/fuhrpark"],
  ["de", "Öffne die Einstellungen für E-Mail", "/einstellungen/email"],
  ["fr", "Ouvre les paramètres de messagerie", "/einstellungen/email"],
  ["sq", "Hap cilësimet e emailit", "/einstellungen/email"],
  ["de", "Öffnest du die Rechnungen?", "/rechnungen"],
  ["de", "Öffne das Auto", "/fuhrpark"],
  ["fr", "Ouvre l'accueil", "/"],
  ["fr", "Va aux devis", "/angebote"],
  // What their page can't leave out doesn't keep anybody from it.
  ["de", "Öffne die Seite Rechnungen", "/rechnungen"],
  ["sq", "Trego klientët e vitit 2025", "/kunden"],
  ["fr", "Ouvre maintenant les factures", "/rechnungen"],
  ["fr", "Montre-moi toutes les factures", "/rechnungen"],
  ["sq", "Hap krejt ofertat", "/angebote"],
  ["fr", "Affiche tous les rendez-vous", "/termine"],
  ["de", "Zeig mir die Stempelzeiten", "/anwesenheit"],
  ["de", "Hilfe öffnen", "/hilfe"],
  ["de", "Öffne Benutzer & Sicherheit", "/einstellungen/benutzer"],
  ["de", "Öffne den Reiter Benutzer in den Einstellungen", "/einstellungen/benutzer"],
  ["de", "Kunden anzeigen", "/kunden"],
  ["de", "Zeig mir die Kunden ohne Faller", "/kunden"],
] as const)("a page that is named alone is opened, in %s: %s", (lang, question, path) => {
  open(lang);
  ask(question);
  // Stricter than looking at the last call: exactly one page is opened, with the path as the only
  // argument.
  expect(opened.mock.calls).toEqual([[path]]);
});

test.each([
  ["de", "Öffne"],
  ["sq", "Hap"],
  ["fr", "Ouvre"],
] as const)("every page of the menu opens by its name, in %s", (lang, verb) => {
  open(lang);
  // The names come from the menu itself, so a page added there is tried in all three languages
  // without touching this test.
  for (const { label, nav } of pages()) {
    ask(`${verb} ${translate(label)}`);
    // The start page is the exception to the pattern: "dashboard" lies at "/", while a nav of
    // "kunden" gives "/kunden".
    expect(opened).toHaveBeenLastCalledWith(nav === "dashboard" ? "/" : `/${nav}`);
  }
});

test("who may not open an invoice or a list is told so, whether he names it or asks where they are", () => {
  open("fr", "bauleiter");
  // Translated after open, because the sentence has to be in the language that open has set.
  const refusal = translate("Das darf Ihre Benutzerrolle nicht sehen.");
  // German verbs stand among the French ones on purpose of the check: the refusal must hold for
  // them too while the program speaks French.
  const hidden = [
    "Ouvre RE-2025-0001",
    "Öffne RE-2025-0001",
    "Où trouver les factures ?",
    "Öffne Leistungen",
  ];
  expect(hidden.map(says)).toEqual(hidden.map(() => refusal));
  expect(opened).not.toHaveBeenCalled();
});

test.each([
  ["buchhaltung", "Öffne Arben"],
  ["buchhaltung", "Öffne BS-0012"],
  ["bauleiter", "Öffne Faller"],
  // Nor does he learn by it who stands in lists that he doesn't see.
  ["bauleiter", "Öffne Zumstein"],
  ["buchhaltung", "Stunden von Zumstein"],
] as const)("who may not open somebody isn't told that there is nobody: %s", (role, question) => {
  open("de", role);
  // "Not found" would itself be an answer, as it tells who is in the list and who isn't. So the
  // refusal must come whether or not the name exists.
  expect(says(question)).toBe("Das darf Ihre Benutzerrolle nicht sehen.");
  expect(opened).not.toHaveBeenCalled();
});

test("a number that the role may not look up is nobody's name", () => {
  open("de", "buchhaltung");
  // If the number were passed over as unreadable, it could be taken for a customer's name and be
  // reported as unknown. The refusal has to win over that.
  expect(says("Wie steht die Baustelle BS-0012 und was kostet sie?")).toBe(
    "Das darf Ihre Benutzerrolle nicht sehen.",
  );
});
