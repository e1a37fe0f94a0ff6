// Two periods beside each other.

import { expect, test } from "vitest";
import { ask, open, says } from "./firm.ts";

// Puts questions that name two periods to `ask` and checks that the answer comes as a chain, the
// first period in `say` and the second in `also`, while a phrase like "im Jahr 2025" starts no
// such chain. Sums are not written out: `says` asks a short question for one period, and its text
// has to turn up again in the chain. So the tests fix how a question is read, whatever the amounts
// are. `open` has to run before asking, since it sets the data and the language.
test("two periods beside each other have a sum each", () => {
  // The plain question is `sum` with a year behind it. Albanian "sivjet" and "vitin e kaluar" come
  // out as 2026 and 2025 because the clock stands at 13 October 2026. `as const` keeps `lang` a
  // literal that `open` accepts.
  for (const [lang, sum, question] of [
    ["de", "Umsatz", "Haben wir 2026 mehr Umsatz gemacht als 2025?"],
    ["fr", "chiffre", "On a fait combien de chiffre en 2026 par rapport à 2025 ?"],
    ["sq", "qarkullimi", "Sa është qarkullimi sivjet krahasuar me vitin e kaluar?"],
  ] as const) {
    open(lang);
    // `toMatchObject` leaves the other fields of the answer open, such as its rows.
    expect(ask(question)).toMatchObject({
      say: says(`${sum} 2026`),
      also: { say: says(`${sum} 2025`) },
    });
  }
  // A month counts for both sides wherever it stands: "Mehr Umsatz als letztes Jahr im September?"
  // expects "Umsatz September 2026" and then "Umsatz September 2025". Last month, asked in
  // October, is September as well.
  for (const [lang, sum, question] of [
    ["de", "Umsatz September", "Haben wir im September mehr Umsatz gemacht als letztes Jahr?"],
    ["fr", "chiffre septembre", "chiffre de septembre par rapport à l'année dernière"],
    ["sq", "qarkullimi shtator", "qarkullimi i muajit te kalum krahasu me vjet"],
    ["de", "Umsatz September", "Vergleich Umsatz September Vorjahr"],
    ["de", "Umsatz September", "Mehr Umsatz als letztes Jahr im September?"],
    ["fr", "devis acceptés", "comparer les devis acceptés cette année et l'année dernière"],
  ] as const) {
    open(lang);
    expect(ask(question)).toMatchObject({
      say: says(`${sum} 2026`),
      also: { say: says(`${sum} 2025`) },
    });
  }
  // Both plain questions are written out, as the second period isn't just the first with another
  // year. They keep the order of the question, so "Q3 2025 und Q3 2026" has the older one first.
  // On 13 October last week is 05.10. to 11.10., and the week before it 28.09. to 04.10. A name
  // said once, such as Faller, holds for both sides.
  for (const [lang, sum, other, question] of [
    ["de", "Umsatz August", "Umsatz Juli", "Haben wir im August mehr Umsatz gemacht als im Juli?"],
    // The one before is told from the first, not from today.
    [
      "de",
      "Umsatz September",
      "Umsatz August",
      "Haben wir im letzten Monat mehr umgesetzt als im Monat davor?",
    ],
    ["de", "Umsatz August", "Umsatz Juli", "Umsatz August gegenüber Vormonat"],
    [
      "de",
      "Umsatz 2025",
      "Umsatz 2024",
      "Haben wir letztes Jahr mehr umgesetzt als im Jahr davor?",
    ],
    [
      "de",
      "Umsatz 3. Quartal",
      "Umsatz 2. Quartal",
      "Umsatz im 3. Quartal und im Quartal davor im Vergleich",
    ],
    [
      "fr",
      "combien d'heures la semaine dernière",
      "combien d'heures du 28.09. au 04.10.",
      "on a fait plus d'heures la semaine dernière que la semaine d'avant ?",
    ],
    [
      "sq",
      "qarkullimi shtator",
      "qarkullimi gusht",
      "A kemi faturu muajin e kaluar ma shume se muajin para tij?",
    ],
    [
      "de",
      "Umsatz vom 1.1.2026 bis 13.10.2026",
      "Umsatz vom 1.1.2025 bis 13.10.2025",
      "Haben wir mehr Umsatz als letztes Jahr zur gleichen Zeit?",
    ],
    [
      "de",
      "Umsatz vom 1.1.2026 bis 13.10.2026",
      "Umsatz vom 1.1.2025 bis 13.10.2025",
      "Sind wir besser als letztes Jahr?",
    ],
    [
      "de",
      "Umsatz Q3 2026",
      "Umsatz Q3 2025",
      "Haben wir im dritten Quartal mehr verrechnet als letztes Jahr im gleichen Quartal?",
    ],
    // "Und" holds them beside each other, too.
    ["de", "Umsatz Q3 2025", "Umsatz Q3 2026", "Umsatz Q3 2025 und Q3 2026"],
    ["de", "Umsatz Q3 2025", "Umsatz Q3 2026", "Umsatz Q3 2025, Q3 2026"],
    ["de", "Umsatz diesen Monat", "Umsatz September", "Umsatz diesen und letzten Monat"],
    ["de", "Umsatz diesen Monat", "Umsatz 2026", "Umsatz diesen Monat und dieses Jahr"],
    ["de", "Umsatz September 2025", "Umsatz Oktober 2025", "Umsatz September und Oktober 2025"],
    ["de", "Umsatz Faller 2025", "Umsatz Faller 2026", "Umsatz mit Faller 2025 und 2026"],
    ["de", "Umsatz September 2025", "Umsatz September", "September 2025 gegen September 2026"],
    ["fr", "CA ce mois", "CA septembre", "CA de ce mois et du mois dernier"],
    ["fr", "CA ce mois", "CA septembre", "ce mois et le mois dernier"],
    ["fr", "CA septembre 2025", "CA septembre", "CA septembre 2025 contre septembre 2026"],
    [
      "sq",
      "qarkullimi shtator 2025",
      "qarkullimi shtator",
      "qarkullimi shtator 2025 kundër shtator 2026",
    ],
    ["sq", "orët Luani gusht", "orët Luani shtator", "orët e Luanit gusht dhe shtator"],
    [
      "sq",
      "qarkullimi qershor",
      "qarkullimi korrik",
      "ku kemi faturu ma shum n'qershor apo n'korrik",
    ],
    // Each is asked for.
    [
      "de",
      "Stunden Luan August",
      "Stunden Luan September",
      "Wie viele Stunden hat Luan im August gearbeitet und wie viele im September?",
    ],
    [
      "fr",
      "chiffre août",
      "chiffre septembre",
      "combien on a facturé en août et combien en septembre",
    ],
    [
      "sq",
      "orët Luani shtator",
      "orët Luani gusht",
      "sa ore ka bo Luani ne shtator edhe sa ne gusht",
    ],
    [
      "sq",
      "qarkullimi gusht",
      "qarkullimi korrik",
      "A kemi pas ma shumë qarkullim në gusht se në korrik?",
    ],
  ] as const) {
    open(lang);
    // The question is the message too, so a failure tells which row it was.
    expect(ask(question), question).toMatchObject({ say: says(sum), also: { say: says(other) } });
  }
  // The last row above was Albanian, so German has to be set again.
  open("de");
  // These join two times into a single period: "zusammen" adds the months up, two days of one
  // month belong together, and "bis" makes a range. A second answer would split what was asked as
  // one.
  for (const one of ["Juli und August zusammen", "am 3. und 4. September", "Q3 2025 bis Q2 2026"])
    expect(ask(`Umsatz ${one}`)?.also, one).toBeUndefined();
  // Three years nest one deeper: 2024 is the answer, 2025 its `also`, and 2026 the `also` of that.
  expect(ask("Umsatz 2024, 2025 und 2026")?.also?.also?.say).toBe(says("Umsatz 2026"));
});

// The word for "year" must not count as a period of its own beside the number, nor may "vom" in
// "vom Jahr 2024" open a range.
test("a year that is called one stands alone", () => {
  for (const [lang, plain, question] of [
    ["de", "Umsatz 2025", "Umsatz im Jahr 2025"],
    ["de", "Umsatz 2024", "Umsatz Jahr 2024"],
    ["de", "Umsatz 2024", "Umsatz vom Jahr 2024"],
    ["de", "Zahlungen 2025", "Zahlungen im Jahr 2025"],
    ["de", "Beste Kunden 2025", "Beste Kunden im Jahr 2025"],
    ["de", "Stunden 2025", "Stunden im Jahr 2025"],
    ["de", "Angebotsquote 2025", "Angebotsquote im Jahr 2025"],
    ["fr", "chiffre d'affaires 2024", "chiffre d'affaires de l'année 2024"],
    ["fr", "paiements 2025", "paiements pour l'année 2025"],
    ["sq", "qarkullimi 2024", "qarkullimi në vitin 2024"],
    ["sq", "pagesat 2025", "pagesat e vitit 2025"],
  ] as const) {
    open(lang);
    const answer = ask(question);
    // The whole answer is compared, rows included, and not just its text.
    expect(answer, question).toEqual(ask(plain));
    // Equality alone would also hold if both questions had the same second answer.
    expect(answer?.also, question).toBeUndefined();
  }
});
