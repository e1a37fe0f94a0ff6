// An answer keeps to what the question says, and tells what it leaves out.

import { expect, test } from "vitest";
import { fmtDate } from "../../../core/base/dates.ts";
import { cents, fmtMoney } from "../../../core/base/money.ts";
import { payState } from "../../../core/bills/state.ts";
import type { FirmData } from "../../../core/data/firm.ts";
import { sumOf, survey } from "../../../core/overview/survey.ts";
import { S } from "../../base/state.ts";
import { ask, BRANDNER, open, says, TODAY, UNKNOWN } from "./firm.ts";

// Puts questions to the German demo firm that say more than a plain list would answer. What an
// answer can't use it has to name at its front, and what it does use has to narrow the rows or
// show in the text. Expected values are fixed texts, counts taken from the firm's records, or the
// answer to a simpler question that means the same. The records themselves are left as `open`
// built them.
test("an answer tells what it leaves out of the question", () => {
  open("de");
  // Returns the words that the answer says it left out, as in "skonto" from "Nicht berücksichtigt:
  // „skonto“. 3 offene …". The pattern asks for more text behind the note, so a note without an
  // answer gives undefined, just as an answer without a note does.
  const missed = (question: string) =>
    /^Nicht berücksichtigt: „(.+?)“\. ./.exec(says(question) ?? "")?.[1];
  expect(missed("Ist die Stromrechnung schon bezahlt?")).toBe("Stromrechnung");
  // The word comes back as it was typed, here small and in the next question with its capital.
  expect(missed("offene rechnungen mit skonto")).toBe("skonto");
  expect(missed("Wie mache ich Skonto auf eine Rechnung?")).toBe("Skonto");
  // The offer is found, but no reason is on record, so the question word itself is told.
  expect(missed("Warum wurde das Angebot an Kiefer abgelehnt?")).toBe("Warum");
  // The words are found in French and Albanian questions too, while the note stays in German, the
  // language that is set.
  expect(missed("Est-ce que l'électricité est payée ?")).toBe("électricité");
  expect(missed("Kush ka pagu rrymën?")).toBe("rrymën");
  // Subjects of other answers, what a compound is about, records and periods
  expect(missed("Welche Baustellen haben bezahlt?")).toBe("Baustellen");
  expect(missed("offene Rechnungen ohne MwSt")).toBe("MwSt");
  expect(missed("hat zumstein schon bezahlt")).toBe("zumstein");
  expect(missed("Was haben wir dieses Jahr für Arbeitskleidung ausgegeben?")).toBe(
    "Arbeitskleidung",
  );
  // Several words that were left out stand in one note, with a comma between them.
  expect(missed("Welche Arbeitsgeräte hat Nadine bestellt?")).toBe("Arbeitsgeräte, bestellt");
  expect(missed("Welche Autos müssen zum abc?")).toBe("abc");
  // Nothing is left out here: a note that appears without need would be as wrong as one that is
  // missing.
  expect(missed("Sa na ka kushtuar kantieri Büroetage?")).toBeUndefined();
  expect(missed("Welche Termine sind gebucht?")).toBeUndefined();
  expect(missed("Wichtigste Termine heute")).toBe("Wichtigste");
  expect(missed("Wer arbeitet morgen in Freiburg?")).toBe("Freiburg");
  expect(missed("Umsatz in den Sommerferien")).toBe("Sommerferien");
  // A record number that doesn't exist is told as not found, which is more than not heeded:
  // figures for all records would be no answer.
  expect(says("Umsatz BS-0099")).toContain("„BS-0099“ finde ich nicht");
  // What only some of the rows have by chance, and what would change nothing
  expect(missed("Welche Fristen haben mit Gipskarton zu tun?")).toBe("Gipskarton");
  expect(missed("welche positionen hat rechnung 2026-0019")).toBe("positionen");
  expect(missed("welche kunden mussten wir schon zweimal mahnen")).toBe("zweimal");
  expect(missed("welcher kunde hat noch nie eine rechnung bekommen")).toBe("nie");
  expect(missed("kush osht vetem ne objekt neser")).toBe("vetem");
  expect(missed("rechnungen mit skonto")).toBe("skonto");
  expect(missed("stornierte Baustellen")).toBe("stornierte");
  expect(missed("alte Angebote")).toBe("alte");
  expect(missed("Nachtrag Büroetage")).toBe("Nachtrag");
  expect(missed("Versicherung Wohnung 7")).toBe("Versicherung");
  // The adjective belongs to the question word, so both are told together.
  expect(missed("Wie groß ist die Wohnung 7?")).toBe("Wie groß");
  // They are no reservations, and a key that nobody noted isn't told by the figures of the site.
  expect(missed("y a-t-il des réserves sur Wohnung 7")).toBe("réserves");
  expect(says("Wo ist der Schlüssel vom Dachgeschoss?")).toContain("kein Eintrag „Schlüssel“");
  expect(says("Parkplatz Wohnung 7")).toContain("kein Eintrag „Parkplatz“");
  expect(says("rechnung 2026-0099 bezahlt?")).toContain("„2026-0099“ finde ich nicht");
  // In the middle of a sentence, too, and without a capital
  expect(missed("Was hat Luan letzte Woche ausgeliehen?")).toBe("ausgeliehen");
  // The site exists, but the list of best customers can't be narrowed to it, so its name is told
  // as left out.
  expect(missed("Wer sind unsere besten Kunden in der Büroetage?")).toBe("Büroetage");
  // A period may be told by what it was worked out to be: last month, asked in October, is "Sep
  // 2026".
  expect(missed("Telefonnummer Kiefer letzten Monat")).toBe("Sep 2026");
  // A time that isn't over is no "now", and a year stands in every date.
  expect(missed("Überfällige Rechnungen diesen Monat")).toBe("diesen Monat");
  expect(missed("Wie weit sind die Baustellen dieses Jahr?")).toBe("2026");
  // "Since August" runs from its first day up to today.
  expect(missed("qui nous doit de l'argent depuis août et combien")).toBe(
    "01.08.2026 – 13.10.2026",
  );
  expect(missed("Wie viele Stunden hat Luan gestern Vormittag gearbeitet?")).toBe("Vormittag");
  expect(missed("Welche Fristen gibt es vormittags?")).toBe("vormittags");
  // The evening belongs to the greeting and is no part of the day that was asked about.
  expect(missed("Guten Abend, wie viel Umsatz haben wir heute gemacht?")).toBeUndefined();
  // One of the requests was made on that very day.
  expect(missed("Wer braucht am Montag Arbeitskleidung?")).toBe("am 12.10.2026");
  // The year is understood, but not used for the profit of a site.
  expect(missed("Gewinn Büroetage 2025")).toBe("2025");
  // Here the period does decide the answer, so no note may stand before it.
  for (const question of ["Wem fehlen die Stunden im Februar?", "Fristen 2025"])
    expect(missed(question)).toBeUndefined();
  // Neither bills nor sites tell it.
  for (const question of ["Wie viel Lohn zahlen wir im September?", "Was kostet uns Luan?"])
    expect(says(question)).toBe(UNKNOWN);
  // Where nothing else was understood, the next appointments would answer something else.
  expect(says("Wann ist Feiertag?")).toBe(UNKNOWN);
  expect(says("Was hat uns der Sand gekostet?")).toContain("„Sand“ finde ich nicht");
});

test("an answer is about the part of a list that is asked for", () => {
  const { docs, sites, customers } = open("de");
  // Titles of the rows, or an empty list if there is no answer or it has no rows.
  const rows = (question: string) => ask(question)?.rows?.map(({ t }) => t) ?? [];
  const [offer] = docs.filter(({ subject }) => subject.startsWith("Vinylboden"));
  // Exactly one row, with the number of that offer somewhere in its title.
  expect(rows("Angebot Vinylboden")).toEqual([expect.stringContaining(offer?.number ?? "")]);
  expect(rows("Wurde das Vinylboden-Angebot angenommen?")).toEqual(rows("Angebot Vinylboden"));
  // The day is taken from the offer itself, so the question still fits if the demo data changes.
  const ends = offer?.validUntil ?? "";
  expect(rows(`Welche Angebote laufen am ${fmtDate(ends)} ab?`)).toEqual(
    rows("Angebot Vinylboden"),
  );
  expect(says("Ist die Rechnung vom Dachgeschoss bezahlt?")).toMatch(
    /^1 offene .*\(Dachgeschoss\)$/,
  );
  // Amounts are in cents: 1,000,000 are 10,000 euros.
  const large = survey(S.data as FirmData, TODAY).open.filter(({ sums }) => sums.open > 1_000_000);
  expect(rows("Welche offenen Rechnungen sind über 10.000 Euro?")).toHaveLength(large.length);
  expect(rows("klientët me ma shumë se 30 ditë vonesë")).toHaveLength(1);
  // The number says how many are wanted. It is neither an amount nor a day, and no note may come
  // first.
  expect(says("Top 20 Kunden 2025")).toMatch(/^Ihre größten Kunden/);
  // Where the year leaves nothing, the answer says so, names the year, and then adds what it would
  // tell without it.
  expect(says("offene rechnungen von 2024")).toBe(
    `Keine offenen Rechnungen. (2024) Insgesamt: ${says("Offene Rechnungen")}`,
  );
  // Asked simply, the sites in a town are the active ones; with "alle" below, their state no
  // longer matters.
  const inLahr = sites.filter(({ city, status }) => city === "Lahr" && status === "aktiv");
  expect(rows("Welche Baustellen haben wir in Lahr?")).toHaveLength(inLahr.length);
  const allInLahr = sites.filter(({ city }) => city === "Lahr");
  expect(rows("Alle Baustellen in Lahr")).toHaveLength(allInLahr.length);
  expect(says("Welche Baustellen laufen schon lange?")).toMatch(
    /^Nicht berücksichtigt: „schon lange“/,
  );
  expect(says("Hat Kiefer die Rechnung vom September bezahlt?")).toMatch(/^Keine Rechnungen Sep/);
  // Who has no open offers may ask what became of the others.
  expect(ask("Was ist aus dem Angebot für Brandner geworden?")?.rows?.[0]?.sub).toContain(
    "Angenommen",
  );
  expect(says("Termine heute und morgen")).toContain("13.10.2026 – 14.10.2026");
  // Today is a Tuesday, so the next Monday is the 19th. The Tuesday named after it is the one that
  // follows, the 20th, and not today.
  expect(says("Termine Montag und Dienstag")).toContain("19.10.2026 – 20.10.2026");
  expect(says("Termine heute, morgen")).toBe(says("Termine heute und morgen"));
  expect(rows("Zeig mir die Termine von morgen")).toEqual(rows("Termine morgen"));
  expect(says("hab ich morgen was")).toBe(says("Termine morgen"));
  expect(says("Wer ist am Montag nicht da?")).toMatch(/abwesend/);
  expect(says("A ka pagu Brandner sivjet diçka?")).toContain("2026: ");
  expect(says("Was ist mit dem Geld von Steinbrenner?")).toBe(says("Was schuldet Steinbrenner?"));
  expect(says("Ist auf der Wohnung 7 noch Geld da?")).toBe(says("Budget Wohnung 7"));
  // Two months back from October is August, and the French question gives the same answer as the
  // German one.
  expect(says("le CA d'il y a deux mois")).toBe(says("Umsatz August"));
  expect(says("Wen kann ich morgen noch schicken?")).toBe(says("Wer arbeitet morgen?"));
  // That week begins on Monday 28.09. and is cut at the end of the month, although its Sunday is
  // 04.10.
  expect(says("Umsatz in der letzten Septemberwoche")).toContain("28.09.2026 – 30.09.2026");
  expect(says("Urlaub übernächste Woche")).toContain("26.10.2026 – 01.11.2026");
  expect(says("Was ist am 20. los?")).toContain("20.10.2026");
  // The first year counts from its first day and the second up to its last, even though that lies
  // ahead.
  expect(says("Umsatz von 2025 bis 2026")).toContain("01.01.2025 – 31.12.2026");
  expect(says("Welche Baustellen haben wir 2025 abgeschlossen?")).toMatch(/^0 .*2025/);
  // Invoices that are paid, drafts, offers that were refused
  const ofBrandner = docs.filter(
    ({ type, customerId }) => type === "rechnung" && customerId === customers[BRANDNER]?.id,
  );
  // All his invoices are expected, whatever their state, since the question names none.
  expect(rows("Rechnungen an Brandner")).toHaveLength(ofBrandner.length);
  const paid = docs.find(({ subject }) => subject === "Fassadenanstrich Haus D");
  expect(rows("Rechnung Fassadenanstrich Haus D")).toEqual([
    expect.stringContaining(paid?.number ?? ""),
  ]);
  // The state is the first part of a row's second line, before the dot.
  const statesOf = (question: string) =>
    ask(question)?.rows?.map(({ sub }) => sub?.split(" · ")[0]);
  expect(statesOf("Welches Angebot ist noch nicht rausgeschickt?")).toEqual(["Entwurf"]);
  // A set, because several offers may be refused: each row has to have this state, and an empty
  // list would fail.
  expect(new Set(statesOf("Welche Angebote wurden abgelehnt?"))).toEqual(new Set(["Abgelehnt"]));
  expect(rows("Wer schuldet uns mehr als 10 tausend Euro?")).toHaveLength(large.length);
  expect(rows("factures impayées depuis plus d'un mois")).toHaveLength(1);
  expect(statesOf("Welche Angebote muss ich noch fertig machen?")).toEqual(["Entwurf"]);
  expect(rows("Was haben wir für Fassadenanstrich Haus D berechnet?")).toEqual(
    rows("Rechnung Fassadenanstrich Haus D"),
  );
  expect(says("Welche Rechnung ist für Wohnung 4?")).toMatch(/^1 .*\(Wohnung 4\)$/);
  // "Noch" starts the week today, on the 13th, and not on its Monday.
  expect(says("Was steht diese Woche noch an?")).toContain("13.10.2026 – 18.10.2026");
  // With "von" in front, three months are one span, not three sums beside each other.
  expect(says("Umsatz von Juli, August und September")).toContain("01.07.2026 – 30.09.2026");
  expect(rows("Welche Prüfungen stehen bei den Fahrzeugen an?")).toContain("Fahrzeugprüfung");
  // Today counts as the last day, so three months begin on 14.07. and not on the 13th.
  expect(says("Umsatz seit 3 Monaten")).toContain("14.07.2026 – 13.10.2026");
  // Two weeks include the 14th day itself, which is the same as more than 13 days.
  expect(rows("Wer hat seit zwei Wochen nicht bezahlt?")).toEqual(
    rows("Welche Rechnungen sind seit mehr als 13 Tagen überfällig?"),
  );
  expect(says("Rechnungen an Brandner über 100.000 Euro")).toContain("Keine Rechnungen");
  const active = sites.filter(({ status }) => status === "aktiv");
  // "Über" sets no amount here, so the list isn't cut down: the active sites are all shown.
  expect(rows("Welche Baustelle liegt über dem Budget?")).toHaveLength(active.length);
  expect(rows("Welche Rechnung habe ich zuletzt geschrieben?")).toHaveLength(1);
  expect(says("Wer bekommt noch eine Rechnung?")).toBe(says("Was können wir noch abrechnen?"));
  expect(says("Hat Sven heute Geburtstag?")).toBe(says("Wann hat Sven Geburtstag?"));
  // A customer stands for his sites
  const there = "Wer ist heute auf der Büroetage?";
  // Steinbrenner is the customer of that site, so naming him asks the same as naming it.
  expect(says("Wer ist heute bei Steinbrenner?")).toBe(says(there));
  expect(ask("Stunden von Arben bei Seger")?.rows).toEqual(ask("Stunden Arben Dachgeschoss")?.rows);
  expect(says("Was macht Sven am 14. Oktober?")).toBe(says("Wo ist Sven morgen?"));
  expect(says("Was macht Sven am 14.?")).toBe(says("Wo ist Sven morgen?"));
  // The question speaks of the past and of Friday; the day it asks about is the one to come.
  expect(says("Sven war krank, kommt er Freitag wieder?")).toContain("16.10.2026");
  expect(says("War Sven im September wieder krank?")).toContain("Sep 2026");
  expect(says("Wann fängt die nächste Baustelle an?")).toBe(says("geplante Baustellen"));
});

test("what is more, less or older than the question says is left out, or it says that it wasn't heeded", () => {
  const data = open("de");
  const { bills = [] } = data;
  // Supplier bills that are paid are left out although the question doesn't say so. 50,000 cents
  // are 500 euros.
  const large = bills.filter(
    (bill) => payState(data, bill, TODAY) !== "bezahlt" && bill.gross > 50_000,
  );
  expect(
    ask("Welche Lieferantenrechnungen sind über 500 Euro?")?.rows?.map(({ href }) => href),
  ).toEqual(large.map(({ id }) => `#/eingang/${id}`));
  // "2000" is no year.
  expect(ask("Rechnungen 2025 über 2000 Euro")).not.toHaveProperty("also");
  const owed = survey(S.data as FirmData, TODAY).open.filter(({ sums }) => sums.open < 200_000);
  // The text is compared in full: the count, the sum of just these invoices, and the limit in
  // brackets as a sign that it was used.
  expect(says("Welche Rechnungen unter 2000 Euro sind noch offen?")).toBe(
    `${owed.length} offene Rechnungen, zusammen ${fmtMoney(sumOf(owed, "open"))}. (< ${fmtMoney(cents(200_000))})`,
  );
  // No open offer is that old, so the limit is told and the two open ones are named as the total.
  expect(says("Welche Angebote sind älter als 30 Tage und noch offen?")).toMatch(
    /^Keine offenen Angebote. \(> 30 Tage\) Insgesamt: 2 offene/,
  );
  // Two limits hold at once and stand in the same brackets, with the weeks turned into 14 days.
  // `\s` also matches a space that doesn't break.
  expect(says("Welche Angebote über 5000 Euro sind seit mehr als zwei Wochen offen?")).toMatch(
    /^Keine offenen Angebote. \(> 5.000,00\s€, > 14 Tage\)/,
  );
  // An empty list is an answer, too: nobody has that many days left, and all the others must not
  // be shown instead.
  expect(ask("Wer hat noch mehr als 28 Urlaubstage?")?.rows).toEqual([]);
  // Days of sickness aren't narrowed by this limit, so the whole phrase is told and not just its
  // number.
  expect(says("Wer war mehr als 3 Tage krank?")).toMatch(
    /^Nicht berücksichtigt: „mehr als 3 Tage“/,
  );
  expect(says("Welche Kunden schulden uns mehr als 10000 Euro und sind überfällig?")).toContain(
    "1 Rechnung ist überfällig",
  );
});
