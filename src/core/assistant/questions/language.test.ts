/*
 * Feeds German, French and Albanian sentences to the functions that read a question and compares
 * what comes back. The checks climb from plain text and units to the intent, the domain, the
 * period, the names, the spelling and the ranking of the catalog. Names reach the intent as ids
 * beside the question, while the date is passed in as text, so that no result hangs on the day of
 * the run. Many rows come in near pairs, where one small difference changes the answer: a change
 * to a word list has to keep both sides.
 */
import { describe, expect, test } from "vitest";
import type { CatalogItem } from "../../sales/service.ts";
import { content } from "../words/content.ts";
import { rank } from "../words/ranking.ts";
import { norm } from "../words/text.ts";
import { unitOf } from "../words/units.ts";
import { domain } from "./domain.ts";
import { intent } from "./intent/intent.ts";
import { findName, findPart } from "./names.ts";
import { period } from "./period/period.ts";
import { spelled } from "./spelling.ts";

test("text is compared without case, accents, apostrophes and signs", () => {
  // An apostrophe closes up ("S'ka" becomes "ska"), while dash, comma and exclamation mark leave
  // one gap at most. "ß" becomes "ss", but "m²" keeps its sign.
  expect(norm("  S'ka PAGUAR – 25 m², à l’Hôtel Weiß! ")).toBe("ska paguar 25 m² a lhotel weiss");
  // The amount goes together with its unit, and so do "Bitte", "im" and "d'un". What is left keeps
  // its order.
  expect(content("Bitte 30 m2 Fliesen im Bad, pose d'un carrelage")).toEqual([
    "fliesen",
    "bad",
    "pose",
    "carrelage",
  ]);
  // "ml" is the running metre here, not a millilitre, and "ore" is the Albanian hour. An unknown
  // measure gives null instead of a guess.
  expect(["Qm", "mètre carré", "ml", "ore", "Sack", "Eimer"].map(unitOf)).toEqual([
    "m²",
    "m²",
    "lfm",
    "Std",
    "Sack",
    null,
  ]);
});

// Each row stands for a question in which no name was recognised. Null means that no intent fits,
// as for a greeting: "Comment ça va ?" must stay null although "ca octobre" asks for the revenue.
test.each([
  ["Welche Rechnungen sind überfällig?", "inv.overdue"],
  ["Sa fatura jane te pa paguara?", "inv.open"],
  ["Quelles factures sont impayées ?", "inv.open"],
  ["Kush punon sot ku?", "crew"],
  ["Erstelle ein Angebot", "offer.draft"],
  ["50% Angebote angenommen?", "offer.rate"],
  ["Guten Tag", null],
  ["Kunden aus Offenburg", "customer"],
  ["Sind alle Rechnungen bezahlt?", "inv.open"],
  ["wer is heut da", "crew"],
  ["wer ist hier", "crew"],
  ["sa veta punojne sot", "crew"],
  ["qui est planifié le 20 octobre", "crew"],
  ["Comment ça va ?", null],
  ["ca octobre", "revenue"],
  ["wie viel ist offen", "inv.open"],
  ["Wie viele Baustellen sind offen?", "sites.active"],
  ["Wann kommt der Transporter in die Werkstatt?", "deadlines"],
  // Names begin like words of other topics.
  ["Telefon Restaurant Sonne", "contact"],
  ["Adresse Ferienhaus Alpina", "contact"],
  ["Telefon Krankenhaus Lahr", "contact"],
  ["Baustelle Regensburg", "sites.active"],
  ["Kunden in Frankenthal", "customer"],
  // So do things of the trade.
  ["Was kostet ein Mobilheim?", "price"],
  ["Was kostet es, den Weg zu pflastern?", "price"],
  ["Combien coûte une ouverture dans un mur ?", "price"],
  ["Combien coûte un rouleau de peinture ?", "price"],
  ["Sa kushtojnë mobiljet?", "price"],
  ["Où acheter un plan de travail ?", "buy"],
])("%s → %s", (question, expected) => {
  expect(intent(question)).toBe(expected);
});

// The ids only have to be there; their values play no part in what is expected.
test("a name in the question sharpens what it asks", () => {
  expect(intent("Est-ce que Velani a réglé sa facture ?", { cust: "c" })).toBe("inv.open");
  // With a site, even a question about money leads to the site itself.
  expect(intent("combien a rapporté BS-1", { site: "s" })).toBe("site");
  // A single document wins over the lists: without the id, questions about open invoices end at
  // "inv.open".
  expect(intent("Rechnung RE-1", { doc: "d" })).toBe("doc");
  expect(intent("Ist die Rechnung RE-1 offen?", { doc: "d" })).toBe("doc");
  // The hours keep an intent of their own, whereas the bare name of the site below gives the
  // general one.
  expect(intent("Stunden auf der Baustelle Dach", { site: "s" })).toBe("site.hours");
  expect(intent("Baustelle Dach", { site: "s" })).toBe("site");
  // A name can belong to a customer and an employee at once. The customer wins, in line with
  // withoutPattern, which turns to the customer before it falls back to the employee.
  expect(intent("Velani", { cust: "c", emp: "e" })).toBe("customer");
});

test("work words win over others", () => {
  expect(domain("Wer wird Fussball-Meister?")).toBe("off");
  // "pflastern" outweighs the football that made the question above "off".
  expect(domain("Fussball-Platz pflastern")).toBe("work");
  // A known customer counts as work even without a word of the trade.
  expect(domain("Fussball mit Velani", { cust: "c" })).toBe("work");
  expect(domain("Hallo")).toBe("unknown");
});

// Unless told to look ahead, a time without a year is the latest one that has begun: "tetor" is
// October 2025, "Montag" the 9th, and "le 20" is in February because 20 March is still to come.
// The running month counts in full, up to 31 March. Names and things that merely resemble a time,
// such as "Jansen", "Wintergarten" or "Herr März", must give null.
describe("periods, asked on Saturday, 14 March 2026", () => {
  // First and last day are written out in each row, so the length of a month is not worked out by
  // the same means that are being checked. `m` counts from 1.
  const month = (y: number, m: number, from: string, to: string) => ({
    key: "monthOf",
    m,
    y,
    from,
    to,
  });
  // With one date the period is a single day: "le 5/02" starts and ends on 2026-02-05.
  const days = (from: string, to = from) => ({ key: "days", from, to });
  test.each([
    ["letzte Woche", { key: "lastWeek", from: "2026-03-02", to: "2026-03-08" }],
    ["Stunden diese Woche", { key: "week", from: "2026-03-09", to: "2026-03-15" }],
    ["tetor", month(2025, 10, "2025-10-01", "2025-10-31")],
    ["shkurt", month(2026, 2, "2026-02-01", "2026-02-28")],
    ["mars 2024", month(2024, 3, "2024-03-01", "2024-03-31")],
    ["Umsatz im Jahr 2024", { key: "yearOf", y: 2024, from: "2024-01-01", to: "2024-12-31" }],
    ["2025", { key: "yearOf", y: 2025, from: "2025-01-01", to: "2025-12-31" }],
    ["wer ist morgen da", { key: "tomorrow", from: "2026-03-15", to: "2026-03-15" }],
    ["Rechnung 20260314", null],
    ["Stunden am Montag", days("2026-03-09")],
    ["dje", { key: "yesterday", from: "2026-03-13", to: "2026-03-13" }],
    ["le 5/02", days("2026-02-05")],
    ["Umsatz Q4", days("2025-10-01", "2025-12-31")],
    ["letztes Quartal", days("2025-10-01", "2025-12-31")],
    ["die letzten 30 Tage", days("2026-02-13", "2026-03-14")],
    ["November bis Januar", days("2025-11-01", "2026-01-31")],
    ["Umsatz Februar und Januar", days("2026-01-01", "2026-02-28")],
    ["Umsatz 3. Quartal 2025", days("2025-07-01", "2025-09-30")],
    ["ca premier semestre 2025", days("2025-01-01", "2025-06-30")],
    ["tremujori i pare", days("2026-01-01", "2026-03-31")],
    ["gjysma e dyte 2025", days("2025-07-01", "2025-12-31")],
    ["Umsatz im Sommer", days("2025-06-01", "2025-08-31")],
    ["chiffre d'affaires en été 2024", days("2024-06-01", "2024-08-31")],
    ["Umsatz im Winter", days("2025-12-01", "2026-02-28")],
    ["le chantier a été payé", null],
    ["Februar letztes Jahr", month(2025, 2, "2025-02-01", "2025-02-28")],
    ["vorletztes Jahr", { key: "yearOf", y: 2024, from: "2024-01-01", to: "2024-12-31" }],
    ["vorletzte Woche", days("2026-02-23", "2026-03-01")],
    ["il y a deux mois", month(2026, 1, "2026-01-01", "2026-01-31")],
    ["Umsatz vor einem Jahr", { key: "yearOf", y: 2025, from: "2025-01-01", to: "2025-12-31" }],
    ["Umsatz Mär 2025", month(2025, 3, "2025-03-01", "2025-03-31")],
    ["Qarkullimi Shk 2026", month(2026, 2, "2026-02-01", "2026-02-28")],
    ["chiffre d'affaires janv. 2026", month(2026, 1, "2026-01-01", "2026-01-31")],
    ["Arbeitszeit Jan", month(2026, 1, "2026-01-01", "2026-01-31")],
    ["Umsatz Jansen", null],
    ["Stunden Julia und Julien", null],
    ["orët e Shkurtes, Marsidës dhe Julianit", null],
    ["Wer arbeitet in Marzahn?", null],
    ["kush punon në Junik", null],
    ["orët në mars", month(2026, 3, "2026-03-01", "2026-03-31")],
    ["faturat e shkurtit", month(2026, 2, "2026-02-01", "2026-02-28")],
    ["Rechnungen an Müller junior", null],
    ["Juliabrechnung", month(2025, 7, "2025-07-01", "2025-07-31")],
    ["Umsatz Dez. 24", month(2024, 12, "2024-12-01", "2024-12-31")],
    ["chiffre d'affaires 3/24 ?", month(2024, 3, "2024-03-01", "2024-03-31")],
    ["Stunden Marek 24", null],
    ["Umsatz Herr März", null],
    ["Wer ist gerade hier?", null],
    ["seit 5. Februar", days("2026-02-05", "2026-03-14")],
    ["5. Februar bis 9. März", days("2026-02-05", "2026-03-09")],
    ["letztes Wochenende", days("2026-03-07", "2026-03-08")],
    ["para nje jave", days("2026-03-02", "2026-03-08")],
    ["der letzten drei Monate", days("2025-12-15", "2026-03-14")],
    ["Umsatz seit Februar", days("2026-02-01", "2026-03-14")],
    ["qarkullimi prej janarit", days("2026-01-01", "2026-03-14")],
    ["pagesat nga Velani ne shkurt", month(2026, 2, "2026-02-01", "2026-02-28")],
    ["bis Ende Februar", days("2026-01-01", "2026-02-28")],
    ["Montag bis Mittwoch", days("2026-03-09", "2026-03-11")],
    ["vom 1.12.2025 bis 15.1.", days("2025-12-01", "2026-01-15")],
    ["du 1er au 15 février", days("2026-02-01", "2026-02-15")],
    ["vom 1. bis 15. Dezember", days("2025-12-01", "2025-12-15")],
    ["Umsatz 1.-15. Februar", days("2026-02-01", "2026-02-15")],
    ["Oktober 2024 bis März 2025", days("2024-10-01", "2025-03-31")],
    ["Umsatz Dezember und Januar", days("2025-12-01", "2026-01-31")],
    ["Umsatz Q3/2025", days("2025-07-01", "2025-09-30")],
    ["im letzten Quartal 2024", days("2024-10-01", "2024-12-31")],
    ["im vergangenen Jahr", { key: "yearOf", y: 2025, from: "2025-01-01", to: "2025-12-31" }],
    ["le mois précédent", month(2026, 2, "2026-02-01", "2026-02-28")],
    ["Umsatz KW 2", days("2026-01-05", "2026-01-11")],
    ["diese Woche 40 Stunden", { key: "week", from: "2026-03-09", to: "2026-03-15" }],
    ["heures semaine 53 2020", days("2020-12-28", "2021-01-03")],
    ["09/2025", month(2025, 9, "2025-09-01", "2025-09-30")],
    ["1.2.25", days("2025-02-01")],
    ["Wer war am 5. da?", days("2026-03-05")],
    ["Qui était là le 20 ?", days("2026-02-20")],
    ["Rechnungen vom 2. bis 6.", days("2026-03-02", "2026-03-06")],
    ["les factures du 2 au 6", days("2026-03-02", "2026-03-06")],
    ["faturat prej 2 deri 6", days("2026-03-02", "2026-03-06")],
    ["factures avant le 10 mars", days("2026-01-01", "2026-03-10")],
    ["qui était là lundi 9", days("2026-03-09")],
    ["Montag 8 Stunden", days("2026-03-09")],
    ["Wer arbeitet am 3. OG?", null],
    ["chantier le 17 rue du Moulin", null],
    ["on rentre comment au 5 quai de l'Ill", null],
    ["me 5 punëtorë", null],
    ["Wann ist die Montage?", null],
    ["15 Tage Urlaub", null],
    ["Guten Morgen, wer arbeitet wo?", null],
    ["ku jan punetoret", null],
    ["cilat fatura jan hapur", null],
    ["Umsatz im Wintergarten", null],
    ["Factures rue de la Montagne", null],
    ["Les sept factures ouvertes", null],
  ])("%s", (text, expected) => {
    // Weeks run from Monday to Sunday, and week 53 of 2020 reaches into January 2021. Spans that
    // lead up to now include today: the last 30 days are 16 in February and 14 in March.
    expect(period(text, "2026-03-14")).toEqual(expected);
  });

  test("plans look ahead", () => {
    // The third argument turns the search round, from the latest time that has begun to the next
    // one.
    const ahead = (text: string, today: string) => period(text, today, true);
    expect(ahead("Termine im Februar", "2026-03-14")).toEqual(
      month(2027, 2, "2027-02-01", "2027-02-28"),
    );
    // Looking back, the same weekday is the 9th.
    expect(ahead("te hënën", "2026-03-14")).toEqual(days("2026-03-16"));
    // An end without a start begins today.
    expect(ahead("bis Freitag", "2026-03-14")).toEqual(days("2026-03-14", "2026-03-20"));
    // Asked on a Friday, "bis Freitag" means the one a week later, not the same day.
    expect(ahead("bis Freitag", "2026-03-13")).toEqual(days("2026-03-13", "2026-03-20"));
    expect(ahead("am 5.1.", "2025-12-31")).toEqual(days("2026-01-05"));
    // 5 March is over, so the day moves on to April. "Wer war am 5. da?" stays in March, as it
    // looks back.
    expect(ahead("Was habe ich am 5. vor?", "2026-03-14")).toEqual(days("2026-04-05"));
    expect(ahead("Kush punon më 20 në Lahr?", "2026-03-14")).toEqual(days("2026-03-20"));
    // Weekday and number have to agree: 15 March is a Sunday, and the next 15th on a Wednesday is
    // in April.
    expect(ahead("la remorque est libre mercredi 15 ?", "2026-03-14")).toEqual(days("2026-04-15"));
    expect(ahead("Wer ist am Montag, den 16. da?", "2026-03-14")).toEqual(days("2026-03-16"));
    // April has no 31st, so the month is skipped rather than running over into 1 May.
    expect(ahead("Termine am 31.", "2026-04-02")).toEqual(days("2026-05-31"));
    expect(ahead("bis zum 20. erledigen", "2026-03-14")).toEqual(days("2026-03-14", "2026-03-20"));
    // The 12th is already past, but the span still contains today and therefore is not moved to
    // April.
    expect(ahead("vom 12. bis 18. im Urlaub", "2026-03-14")).toEqual(
      days("2026-03-12", "2026-03-18"),
    );
    // For the same reason the start goes back into the old year, while the end stays in the new
    // one.
    expect(ahead("28.12. bis 8.1.", "2026-01-05")).toEqual(days("2025-12-28", "2026-01-08"));
  });

  // Stepping back from month 1 has to change the year as well.
  test("last month of January is December", () => {
    expect(period("letzten Monat", "2026-01-31")).toEqual(
      month(2025, 12, "2025-12-01", "2025-12-31"),
    );
  });
});

test("the longest name is found, also with an Albanian ending", () => {
  const people = [
    { id: "short", names: ["Velani", "", "12", "4711"] },
    { id: "long", names: ["Velani Bau", "K-1001"] },
  ];
  // "Velanit" is Velani with a case ending.
  expect(findName("fatura e Velanit", people)).toBe("short");
  // Both names occur in the question, and the longer one decides.
  expect(findName("Was schuldet Velani Bau?", people)).toBe("long");
  expect(findName("k 1001", people)).toBe("long");
  // "Velanikaner" is more than a name with an ending, and names made only of digits don't count,
  // though both stand in the question.
  expect(findName("Velanikaner 4711 12", people)).toBeNull();
});

test("a part of a name is enough where it can only be one", () => {
  const sites = [
    { id: "b", names: ["Fliesenarbeiten Bäder, Haus B"] },
    { id: "c", names: ["Fliesenarbeiten Bäder, Haus C"], isFirst: true },
    { id: "flat", names: ["Renovierung Wohnung 7"] },
  ];
  expect(findPart("Wie läuft Haus B?", sites)).toBe("b");
  // Two sites share the word, so `isFirst` settles it.
  expect(findPart("Bäder", sites)).toBe("c");
  expect(findPart("a ka fitim Wohnung 7", sites)).toBe("flat");
  // Without `isFirst` two equal candidates give null, not the first in the list.
  expect(findPart("Haus", sites.slice(0, 1).concat({ id: "d", names: ["Haus D"] }))).toBeNull();
  // A legal form in common is no match.
  expect(findPart("Firma Huber GmbH", [{ id: "x", names: ["Maier GmbH"] }])).toBeNull();
});

test("typing errors are mended, names are not", () => {
  // The name is compared in lower case, although the question writes it with a capital.
  const names = (word: string) => word === "rechnunger";
  // A mended word comes back as a plain stem, without umlauts or ending. The others stay as they
  // were typed.
  expect(spelled("Ofene Rechnugen und überfälige von Rechnunger", names)).toBe(
    "Ofene rechnung und uberfallig von Rechnunger",
  );
  expect(spelled("wo ist Nadine am Montg, Dinstag, mitwoch", names)).toBe(
    "wo ist Nadine am montag, dienstag, mittwoch",
  );
  // These words are right but lie close to known ones, as "Montagny" does to "Montag". They must
  // survive even when no name is known.
  const right =
    "Der Kamin, Montage in Montagny, vergangene Woche Rasen mähen, weitere Ständerwand der Schule";
  expect(spelled(right, () => false)).toBe(right);
});

test("the catalog is ranked by the words that fit, then by unit", () => {
  // The id is the name, so both "Fliesen verlegen" share one. That is why results are compared as
  // objects below.
  const item = (name: string, unit = "m²", nameFr = "") =>
    ({ id: name, name, unit, nameFr }) as CatalogItem;
  const catalog = [item("Rasen mähen"), item("Fliesen verlegen"), item("Fliesen verlegen", "Stk")];
  // "Bad" fits nothing in the item, which keeps the score below 1.
  expect(rank("Fliesen verlegen Bad", catalog)[0]?.score).toBeCloseTo(0.867, 3);
  // Albanian words find the German item, and the unit decides between the two of the same name.
  expect(rank("me shtru pllaka", catalog, "Stk")[0]?.c).toBe(catalog[2]);
  expect(rank("Bitte und mit", catalog)).toEqual([]);
  expect(rank("Fliesen")).toEqual([]);

  const [lawn] = catalog as [CatalogItem];
  // The item was ranked under its old name before. Whatever is remembered between calls must not
  // outlive a change of name.
  lawn.name = "Hecke schneiden";
  expect(rank("Hecke", catalog)[0]?.c).toBe(lawn);
});
