// Spans of time as people name them: each has the revenue of its invoices, and no other beside it.

import { expect, test } from "vitest";
import { addDays, fmtDate } from "../../../core/base/dates.ts";
import { fmtMoney } from "../../../core/base/money.ts";
import { sumOf, survey } from "../../../core/overview/survey.ts";
import { allDeadlines, ask, LUAN, open, says, TODAY } from "./firm.ts";

/**
 * Each entry has the first day, the last day and the ways to say it. Both days belong to the span,
 * and spans that are still running end with TODAY. That day counts, too: the last seven days run
 * from the 7th to the 13th of October, and twenty-one days start on the 23rd of September. Vague
 * words have fixed limits, such as the first ten days for the beginning of a month and the last
 * quarter for the end of a year.
 */
const SPANS: readonly (readonly [string, string, Record<"de" | "sq" | "fr", readonly string[]>])[] =
  [
    [
      "2024-01-01",
      "2024-12-31",
      {
        de: ["im Jahr 2024", "im vorletzten Jahr", "vor zwei Jahren", "vor 2025"],
        sq: ["i vitit 2024", "para dy viteve", "parvjet"],
        fr: ["de l'année 2024", "d'il y a deux ans", "de l'avant-dernière année"],
      },
    ],
    [
      "2025-01-01",
      "2025-12-31",
      {
        de: ["Jahr 2025", "im Kalenderjahr 2025", "im Vorjahr", "2025 Euro", "im Jahr davor"],
        sq: ["gjatë vitit 2025", "vjet", "vitin që kaloi"],
        fr: ["de l'exercice 2025", "de l'année dernière", "de l'année écoulée"],
      },
    ],
    [
      "2024-01-01",
      "2025-12-31",
      {
        de: ["zwischen 2024 und 2025", "letztes und vorletztes Jahr", "2024 und 2025 zusammen"],
        sq: ["mes 2024 dhe 2025"],
        fr: ["entre 2024 et 2025"],
      },
    ],
    [
      "2025-01-01",
      TODAY,
      {
        de: ["seit letztem Jahr", "seit Anfang 2025", "von Januar 2025 bis heute"],
        sq: ["prej vitit të kaluar", "prej janarit 2025"],
        fr: ["depuis l'année dernière", "depuis janvier 2025"],
      },
    ],
    [
      "2026-01-01",
      TODAY,
      {
        de: ["seit Anfang des Jahres", "seit Anfang Jahr", "von Januar bis heute", "seit Jan"],
        sq: ["nga fillimi i vitit"],
        fr: ["depuis le début de l'année", "depuis début d'année"],
      },
    ],
    [
      "2026-01-01",
      "2026-06-30",
      {
        de: ["bis Juni", "vor Juli", "im ersten und zweiten Quartal"],
        sq: ["deri në qershor", "para korrikut", "tremujori i parë dhe i dytë"],
        fr: ["jusqu'à juin", "avant juillet", "du premier et du deuxième trimestre"],
      },
    ],
    [
      "2026-07-01",
      TODAY,
      {
        de: ["seit Juli", "nach Juni", "seit letztem Quartal"],
        sq: ["prej 1 korrikut", "pas qershorit"],
        fr: ["après juin", "de juillet à aujourd'hui"],
      },
    ],
    [
      "2026-10-07",
      TODAY,
      {
        de: ["der letzten sieben Tage"],
        sq: ["i shtatë ditëve të fundit"],
        fr: ["des sept derniers jours"],
      },
    ],
    [
      "2026-09-23",
      TODAY,
      {
        de: ["der letzten einundzwanzig Tage"],
        sq: ["i njëzet e një ditëve të fundit"],
        fr: ["des vingt et un derniers jours"],
      },
    ],
    ["2026-06-01", TODAY, { de: ["seit dem Sommer"], sq: ["prej verës"], fr: ["depuis l'été"] }],
    [
      "2026-09-01",
      "2026-09-10",
      { de: ["Anfang September"], sq: ["në fillim të shtatorit"], fr: ["début septembre"] },
    ],
    [
      "2026-09-16",
      "2026-09-30",
      {
        de: ["zweite Septemberhälfte"],
        sq: ["gjysma e dytë e shtatorit"],
        fr: ["de la seconde quinzaine de septembre"],
      },
    ],
    [
      "2026-01-01",
      "2026-04-02",
      { de: ["vor Ostern"], sq: ["para Pashkëve"], fr: ["avant Pâques"] },
    ],
    [
      "2026-09-14",
      "2026-09-20",
      { de: ["Kalenderwoche 38", "38. KW"], sq: ["java 38"], fr: ["semaine 38"] },
    ],
    [
      "2026-03-01",
      "2026-05-31",
      { de: ["Frühling", "im Frühjahr"], sq: ["i pranverës"], fr: ["du printemps"] },
    ],
    [
      "2026-04-01",
      "2026-06-30",
      {
        de: ["Quartal 2", "vorletztes Quartal"],
        sq: ["në tremujorin e dytë"],
        fr: ["de l'avant-dernier trimestre", "T2"],
      },
    ],
    [
      "2025-01-01",
      "2025-06-30",
      {
        de: ["H1 2025", "1. Halbjahr 2025", "erste Jahreshälfte 2025"],
        sq: ["H1 2025"],
        fr: ["du S1 2025", "de la première moitié de 2025"],
      },
    ],
    [
      "2025-03-01",
      "2025-06-30",
      {
        de: ["zwischen März und Juni 2025", "von März bis Juni letztes Jahr"],
        sq: ["ndërmjet marsit dhe qershorit 2025"],
        fr: ["entre mars et juin 2025"],
      },
    ],
    [
      "2026-03-01",
      "2026-05-15",
      {
        de: ["zwischen dem 1. März und dem 15. Mai"],
        sq: ["mes 1 marsit dhe 15 majit"],
        fr: ["entre le 1er mars et le 15 mai"],
      },
    ],
    [
      "2026-08-01",
      "2026-08-31",
      {
        de: ["im vorletzten Monat"],
        sq: ["muajin e parakaluar"],
        fr: ["de l'avant-dernier mois"],
      },
    ],
    [
      "2025-10-01",
      "2025-12-31",
      { de: ["Ende 2025"], sq: ["në fund të vitit 2025"], fr: ["fin 2025"] },
    ],
    [
      "2026-09-01",
      "2026-09-15",
      {
        de: ["1. September bis 15. September", "zwischen dem 1. und dem 15. September", "1.-15.9."],
        sq: ["mes 1 dhe 15 shtatorit", "prej 1 shtatorit deri 15 shtatorit"],
        fr: ["du 1er septembre au 15 septembre", "du 1/9 au 15/9", "du 1/9/2026 au 15/9/2026"],
      },
    ],
    [
      "2026-09-28",
      "2026-10-03",
      { de: ["28.-3.10.", "28. bis 3.10."], sq: ["28.9. deri 3.10."], fr: ["du 28/9 au 3/10"] },
    ],
    [
      "2026-09-01",
      TODAY,
      { de: ["seit dem 1.9."], sq: ["prej 1 shtatorit"], fr: ["depuis le 1/9"] },
    ],
    [
      "2025-06-01",
      "2026-06-30",
      {
        de: ["Juni 2025 bis Juni 2026"],
        sq: ["qershor 2025 deri qershor 2026"],
        fr: ["de juin 2025 à juin 2026"],
      },
    ],
    [
      "2025-10-01",
      "2026-03-31",
      {
        de: ["zwischen Oktober 2025 und März 2026"],
        sq: ["mes tetorit 2025 dhe marsit 2026"],
        fr: ["d'octobre 2025 à mars 2026"],
      },
    ],
    ["2025-10-01", "2026-12-31", { de: ["Ende 2025 bis Ende 2026"], sq: [], fr: [] }],
  ];

/**
 * These words begin the question and are also expected at the start of the answer. The French one
 * is typed here with a straight apostrophe, while the answer may have the curved one, which is why
 * the pattern below allows both.
 */
const REVENUE = { de: "Umsatz", sq: "Qarkullimi", fr: "Chiffre d'affaires" };

test.each(["de", "sq", "fr"] as const)("the revenue of a span of time, in %s", (lang) => {
  // The revenue is read once, for nothing in the loop changes the firm.
  const { revenue } = survey(open(lang), TODAY);
  for (const [from, to, { [lang]: spans }] of SPANS) {
    // Dates written as year, month and day sort as text in the order of time, so plain comparisons
    // do. Both limits are included.
    const own = revenue.filter(({ doc }) => doc.date >= from && doc.date <= to);
    for (const span of spans) {
      // The question is put together from two parts, such as "Umsatz" and "im Jahr 2024". It is
      // also handed to each expectation as its message, since otherwise a failure wouldn't say
      // which of the many wordings it was.
      const question = `${REVENUE[lang]} ${span}`;
      const answer = ask(question);
      expect(answer?.say, question).toContain(fmtMoney(sumOf(own, "net")));
      // What it doesn't heed it says first.
      expect(answer?.say, question).toMatch(
        new RegExp(`^(?:${REVENUE[lang]}|Chiffre d’affaires) `),
      );
      // A second reading offered beside the answer counts as a failure, even when the sum is
      // right.
      expect(answer?.also, question).toBeUndefined();
    }
  }
});

/** Without an end they go as far as anything is planned. */
const AHEAD: typeof SPANS = [
  [
    "2026-10-19",
    "",
    {
      de: ["ab Montag", "ab nächster Woche", "ab dem 19. Oktober", "nach dem 18.10."],
      sq: ["prej të hënës", "nga e hëna", "prej javës tjetër"],
      fr: ["dès lundi", "à partir de lundi", "à partir du 19 octobre"],
    },
  ],
  [
    "2026-10-21",
    "2026-10-23",
    {
      de: ["von 21. bis 23. Oktober"],
      sq: ["prej 21 deri 23 tetor"],
      fr: ["du 21/10 au 23/10"],
    },
  ],
  [
    "2026-10-14",
    "2026-10-16",
    {
      de: ["von Mittwoch bis Freitag"],
      sq: ["prej të mërkurës deri të premten"],
      fr: ["de mercredi à vendredi", "du mercredi au vendredi"],
    },
  ],
  [
    "2026-10-19",
    "2026-10-25",
    { de: ["in der folgenden Woche"], sq: ["javën që vjen"], fr: ["la semaine qui vient"] },
  ],
  [
    "2027-01-01",
    "2027-03-31",
    { de: ["im nächsten Quartal"], sq: ["tremujorin tjetër"], fr: ["le trimestre prochain"] },
  ],
  ["2026-11-01", "", { de: ["ab November"], sq: ["prej nëntorit"], fr: ["à partir de novembre"] }],
  [
    TODAY,
    "2026-10-31",
    {
      de: ["bis Ende Monat", "bis Ende des Monats"],
      sq: ["deri në fund të muajit"],
      fr: ["jusqu'à la fin du mois", "d'ici la fin du mois"],
    },
  ],
  [
    TODAY,
    "2026-11-30",
    { de: ["bis Ende November"], sq: ["deri në fund të nëntorit"], fr: ["d'ici fin novembre"] },
  ],
  [
    TODAY,
    "2026-12-31",
    { de: ["bis Ende Jahr"], sq: ["deri në fund të vitit"], fr: ["d'ici la fin de l'année"] },
  ],
];

/**
 * The star marks where the span goes. The order is appointments, deadlines, absences, and the test
 * below takes the three apart by place.
 */
const PLANNED = {
  de: ["Termine *", "Fristen *", "Wer ist * im Urlaub?"],
  sq: ["Terminet *", "Afatet *", "Kush është në pushim *?"],
  fr: ["Rendez-vous *", "Échéances *", "Qui est en congé * ?"],
};

test.each(["de", "sq", "fr"] as const)("what is planned in a span of time, in %s", (lang) => {
  const data = open(lang);
  const { events, employees } = data;
  // The days are spread so that the spans differ in what they hold: the one from the 21st to the
  // 23rd of October has only the first, the one until the end of November the first two, and the
  // next quarter only the third.
  const daysOff = ["2026-10-22", "2026-11-24", "2027-01-12"];
  for (const date of daysOff) {
    // Each copy gets an id and a date of its own, and its end is overwritten so that it doesn't
    // keep that of the event it was copied from.
    events.push({ ...events[0], id: date, date, endDate: "" } as (typeof events)[number]);
    // The plan is replaced by a copy in which the whole day is set anew, so on each of these days
    // only this one employee is entered.
    data.plan = { ...data.plan, [date]: { [employees[LUAN]?.id ?? ""]: { k: "urlaub" } } };
  }
  for (const [from, last, { [lang]: spans }] of AHEAD) {
    // A span without an end reaches a year ahead: 365 days from 2026-10-19 lead to 2027-10-19.
    const to = last || addDays(from, 365);
    const isIn = ({ date }: { date: string }) => from <= date && date <= to;
    // Deadlines that have passed stay due, so they count in every span, even one that starts next
    // year. Those without a date are left out.
    const due = allDeadlines().filter((one) => one.date && (one.date < TODAY || isIn(one)));
    for (const span of spans) {
      const [dates, deadlines, absent] = PLANNED[lang].map((one) => one.replace("*", span));
      // The blank after the number keeps a 3 from matching an answer that begins with 3 and
      // another digit.
      expect(says(dates ?? ""), dates).toMatch(new RegExp(`^${events.filter(isIn).length} `));
      expect(says(deadlines ?? ""), deadlines).toMatch(new RegExp(`^${due.length} `));
      const told = JSON.stringify(ask(absent ?? "")?.rows);
      // The rows are searched as text for each of the three days, written as the screens write
      // dates.
      const away = daysOff.filter((day) => told.includes(fmtDate(day)));
      // Comparing the lists as a whole finds both a day that is missing and one that lies outside
      // the span.
      expect(away, absent).toEqual(daysOff.filter((date) => isIn({ date })));
    }
  }
});

test("what stands behind 'nach' and 'pas' isn't always a time", () => {
  const data = open("de");
  const of2025 = survey(data, TODAY).revenue.filter(({ doc }) => doc.date.startsWith("2025"));
  // Here "nach" means "by": the months only divide the revenue, so the whole of 2025 has to be
  // told and not what came after it.
  expect(ask("Umsatz nach Monaten 2025")?.say).toContain(fmtMoney(sumOf(of2025, "net")));
  // Here it does mean "after", and the 20th itself is not included.
  expect(ask("Termine nach dem 20. Oktober")?.say).toContain("21.10.2026");
  open("sq");
  // "Kemi pas" is "have had", so "pas" belongs to the verb and January itself is asked for. The
  // whole answers are compared, not just their sums.
  expect(ask("sa qarkullim kemi pas ne janar")).toEqual(ask("qarkullimi janar"));
});
