// Appointments, deadlines, contracts and reports.

import { expect, test } from "vitest";
import { addDays, fmtDate } from "../../../core/base/dates.ts";
import { translate } from "../../../core/base/i18n.ts";
import { fmtNum } from "../../../core/base/money.ts";
import { compare } from "../../../core/base/text.ts";
import { eventsOn } from "../../../core/sites/event.ts";
import { readyToBill, totals } from "../../../core/sites/report.ts";
import { withColon } from "../../base/i18n.ts";
import { answered, dues, nameOf } from "./cases.ts";
import {
  allDeadlines,
  ask,
  FALLER,
  LUAN,
  OFFICE,
  open,
  STAIRS,
  says,
  TODAY,
  TOMORROW,
  WOHNHOEFE,
} from "./firm.ts";

// Asks about whatever has a date, and compares the answers with what the core functions work out
// from the same demo firm. The table holds one meaning per case, asked in German, Albanian and
// French, with `tells` for the parts that are expected. These are functions because no firm is
// open and no language chosen while the list is built. The tests after the table open the German
// firm themselves. Some then change its records before asking, which works because `open` returns
// the very object it puts into the state.
answered([
  {
    // A fortnight ahead ends on 27.10.2026. There is no lower bound, so what is overdue counts as
    // well. ISO dates can be compared as plain strings.
    tells: () => [
      allDeadlines().filter(({ date }) => date <= addDays(TODAY, 14)).length,
      "#/fristen",
    ],
    de: ["Welche Fristen laufen bald ab?", "Was läuft bald ab?", "Welche Fristen stehen an?"],
    sq: ["Cilat afate skadojnë së shpejti?", "çka skadon"],
    fr: ["Quelles échéances approchent ?", "qu'est-ce qui expire bientôt"],
  },
  {
    // Late ones are so whatever time is named.
    tells: () => [
      `"say":"${translate("{n} Frist ist fällig oder läuft bald ab:", { n: 1 })}"`,
      "08.10.2026",
    ],
    de: ["Welche Fristen hatten wir im August?"],
    sq: ["Afatet në gusht"],
    fr: ["Échéances en août"],
  },
  {
    // Asked without "soon", the vehicles' deadlines reach a whole year ahead, to 13.10.2027, and
    // not just a fortnight.
    tells: () => [
      allDeadlines().filter(({ area, date }) => area === "fahrzeug" && date <= addDays(TODAY, 365))
        .length,
      "#/fristen",
    ],
    de: ["Welche Fristen haben die Fahrzeuge?"],
    sq: ["afatet e automjeteve"],
    fr: ["échéances des véhicules"],
  },
  {
    // "MFK", "Prüfung" and "TÜV" are different words for the same inspection and have to lead to
    // the same kind of deadline.
    tells: () => dues("Fahrzeugprüfung"),
    de: ["wann ist mfk", "Was muss zur Prüfung?", "Wann müssen die Lastwagen zum TÜV?"],
    sq: ["kur e ka makina kontrollin teknik", "kur e kanë kamionët kontrollin teknik"],
    fr: [
      "quel véhicule doit passer au contrôle technique",
      "prochain controle technique des camions",
    ],
  },
  {
    // Insurances and a lease, and neither tasks nor bills
    tells: () => {
      // Titles are compared with the translated kind, so this has to run while the language of the
      // question is set.
      const ends = allDeadlines().filter(({ title }) =>
        ["Versicherung", "Leasing oder Miete"].some((kind) => title === translate(kind)),
      );
      // The quotation mark before the number and the space behind it frame it: a count of 3 is not
      // found in 13 or 30.
      return [`"say":"${ends.length} `, ...ends.map(({ date }) => fmtDate(date))];
    },
    de: ["Welche Verträge laufen bald aus?"],
    sq: ["cilat kontrata skadojnë së shpejti"],
    fr: ["contrats qui se terminent bientôt"],
  },
  {
    // The site is taken by its place in the list, since its name depends on the firm. Albanian
    // questions are put to the German firm and so say "Büroetage", while the French ones have a
    // firm of their own and say "bureaux".
    tells: ({ data }) => dues("", data.sites[OFFICE]?.name),
    de: [
      "Was ist an der Büroetage noch zu erledigen?",
      "Was bleibt dort auf der Büroetage zu tun?",
    ],
    sq: ["afatet e kantierit Büroetage", "cka ka mbet me bo te Büroetage"],
    fr: [
      "Qu'est-ce qu'il reste à faire sur le chantier des bureaux ?",
      "qu'est ce qui reste a faire aux bureaux",
    ],
  },
  {
    // "Was mache ich heute" is a question for the calendar, so the count is that of the day's
    // events and the link opens that day.
    tells: ({ data }) => [eventsOn(data.events, TODAY).length, `#/termine?d=${TODAY}`],
    de: ["Termine heute", "was mache ich heute"],
    sq: ["terminet sot", "cka kam sot"],
    fr: ["rendez-vous aujourd'hui"],
  },
  {
    // Tomorrow is Wednesday, 14.10.2026. It has to be found by the word, the full date, the day
    // without a month and the weekday, even with a letter missing as in "Mitwoch".
    tells: ({ data }) => [eventsOn(data.events, TOMORROW).length, `#/termine?d=${TOMORROW}`],
    de: [
      "Was steht morgen an?",
      "Termine am 14.10.",
      "Was habe ich am 14. vor?",
      "Termine am Mitwoch",
    ],
    sq: ["cka kemi neser", "termine me 14.10.", "Çka kam më 14 për termine?"],
    fr: [
      "Qu'est-ce qui est prévu demain ?",
      "rdv le 14 octobre",
      "Qu'est-ce qu'on a mercredi 14 ?",
    ],
  },
  {
    // Many of these questions speak of invoices, yet they mean reports that still wait for one. So
    // the count, the numbers and the links are those of `readyToBill`, and not of any invoices.
    tells: ({ data }) => [
      `"say":"${readyToBill(data).length} `,
      ...readyToBill(data).flatMap(({ id, number }) => [number, `#/berichte/${id}`]),
    ],
    de: [
      "Welche Berichte haben noch keine Rechnung?",
      "Unterschriebene Berichte ohne Rechnung",
      "Unterschriebene Arbeitsberichte",
      "Offene Regie",
      "Welche Arbeitsberichte sind noch nicht abgerechnet?",
      "was muss ich noch abrechnen",
      "Welche Rechnungen muss ich noch schreiben?",
      "Wartet ein Arbeitsbericht auf die Rechnung?",
      "Wie viele Arbeitsberichte warten auf die Rechnung?",
      "Welche Arbeitsberichte müssen noch verrechnet werden?",
    ],
    sq: [
      "Cilat raporte pune s'janë faturuar ende?",
      "cilat punime nuk jane faturu",
      "Cilat raporte duhet t'i faturojmë?",
      "Cilat raporte s'kanë faturë?",
      "cka duhet me faturu",
      "Cilat fatura duhet me i bo ende?",
      "Raportet që presin faturën",
      "Cilat raporte duhet ende t'i faturoj?",
    ],
    fr: [
      "Quels rapports ne sont pas encore facturés ?",
      "factures à faire",
      "Quelles factures dois-je encore faire ?",
      "Quels rapports sont non facturés ?",
      "Rapports signés non facturés",
      "Rapports signés",
      "travaux en régie",
      "Quels rapports n'ont pas encore été facturés ?",
      "Rapports sans facture",
      "Qu'est-ce que je dois facturer ?",
      "Rapports en attente de facture",
      "Quels rapports faut-il encore facturer ?",
      // A "Régie des Eaux" is among the customers.
      "Régie à facturer",
    ],
  },
  {
    // Not all hours, nor those of the "Régie des Eaux"
    tells: ({ data }) => {
      // Hours are added up over the reports alone; the time sheets of the employees play no part
      // in this sum.
      const h = data.reports.reduce((sum, report) => sum + totals(report).hours, 0);
      return [
        `"say":"${data.reports.length} `,
        `${withColon(translate("Stunden"))} ${fmtNum(h, 1)} h`,
      ];
    },
    de: ["Wie viele Regiestunden haben wir?"],
    sq: ["Sa orë regji kemi?"],
    fr: ["Combien d'heures de régie avons-nous ?"],
  },
  {
    // A signature that is missing and one that is empty both count as not signed. The number and
    // the link of such a report are expected, but no total.
    tells: ({ data }) =>
      data.reports
        .filter(({ signature }) => !signature)
        .flatMap(({ id, number }) => [number, `#/berichte/${id}`]),
    de: [
      "Welche Arbeitsberichte hat der Kunde noch nicht unterschrieben?",
      "Welche Berichte müssen noch unterschrieben werden?",
    ],
    sq: ["Cilat raporte nuk janë nënshkru?", "a ka raporte për nënshkrim"],
    fr: ["Quels rapports ne sont pas signés ?", "Y a-t-il des rapports à faire signer ?"],
  },
  {
    // Two things are asked at once, when and who, so the day and the name both have to be told.
    tells: (firm) => ["15.10.2026", nameOf(firm, LUAN)],
    de: ["Wann ist das Aufmaß und wer geht hin?"],
    sq: ["kur eshte Aufmaß edhe kush shkon"],
    fr: ["quand est le métré et qui y va"],
  },
  {
    // All that is due by then, not on that day
    tells: () => {
      // The Friday after Tuesday the 13th is the 16th, and the bound includes it. The check for an
      // empty date is needed because an empty string sorts before any date and would count as due.
      const due = allDeadlines().filter(({ date }) => date && date <= "2026-10-16");
      return [`"say":"${due.length} `];
    },
    de: ["Was muss ich vor Freitag erledigen?"],
    sq: ["cka duhet me kry para te premtes"],
    fr: ["quelles échéances avant vendredi"],
  },
  {
    tells: ({ data }) => {
      // Both days are answered as one span, so the events of the 13th and the 14th are added up to
      // a single number.
      const days = [TODAY, TOMORROW].map((day) => eventsOn(data.events, day).length);
      return [`"say":"${days.reduce((sum, n) => sum + n, 0)} `];
    },
    de: ["Hab ich heute oder morgen Termine?"],
    sq: ["a kam takime sot apo neser"],
    fr: ["J'ai des rendez-vous aujourd'hui ou demain ?"],
  },
  {
    tells: ({ data }) => {
      // Days of work on a site are no appointments here. Date and time joined, as in
      // "2026-10-1408:00", sort in order of time. `filter` has made a new array, so sorting leaves
      // the firm's own list as it was.
      const [next] = data.events
        .filter(({ kind, date }) => kind !== "einsatz" && date >= TODAY)
        .sort((a, b) => compare(a.date + a.from, b.date + b.from));
      return [`${withColon(translate("Nächster Termin"))} ${next?.title}`];
    },
    de: ["Wann ist der nächste Termin?"],
    sq: ["takimi i ardhshem"],
    fr: ["Quel est le prochain rendez-vous ?"],
  },
  {
    // A time that is called the next one is no question for the next appointment.
    tells: () => [`"say":"${translate("Keine Termine {p}.", { p: `${translate("Nov")} 2026` })}"`],
    isWhole: true,
    de: ["Termine nächsten Monat"],
    sq: ["Takimet muajin tjetër"],
    fr: ["Rendez-vous le mois prochain"],
  },
  {
    // What is to be done on a site that day stands in no calendar.
    tells: ({ data }) => {
      // A site may have no tasks at all, hence the empty default. The first one due today has to
      // be told along with the link to the calendar.
      const tasks = data.sites.flatMap(({ tasks = [] }) => tasks);
      return [tasks.find(({ due }) => due === TODAY)?.title, `#/termine?d=${TODAY}`];
    },
    de: ["Was steht heute an?"],
    sq: ["cka kemi sot"],
    fr: ["Qu'est-ce qu'on a aujourd'hui ?"],
  },
  {
    // Only those of a part of the day, by their number
    tells: ({ data }) => {
      // Times are compared as strings, which works for two-digit hours. An appointment that begins
      // at 12:00 sharp is no longer in the morning.
      const early = eventsOn(data.events, TOMORROW).filter(({ from }) => from < "12:00");
      return [`"say":"${early.length} `, translate("bis 12 Uhr")];
    },
    de: ["Habe ich morgen früh Zeit?", "Termine morgen Vormittag"],
    sq: ["A kam kohë nesër në mëngjes?", "a kam diqka neser paradite"],
    fr: ["Ai-je du temps demain matin ?"],
  },
  {
    tells: ({ data }) => {
      // The evening goes by the end and not by the start: one from 16:00 to 18:00 counts, one that
      // ends at 17:00 sharp doesn't.
      const late = eventsOn(data.events, TOMORROW).filter(({ to }) => to > "17:00");
      return [`"say":"${late.length} `, late[0]?.title];
    },
    de: ["Habe ich morgen Abend einen Termin?"],
    sq: ["a kam takim neser ne mbremje"],
    fr: ["J'ai un rendez-vous demain soir ?"],
  },
  {
    // All that the list of deadlines has for the week, and not only the tasks of sites
    tells: () => {
      // Next week runs from Monday 19.10. to Sunday 25.10.2026, so this takes all that is due up
      // to its end.
      const due = allDeadlines().filter(({ date }) => date && date <= "2026-10-25");
      // What is due in the rest of this week is dropped again, but what is late stays in. Of the
      // 8th, the 16th and the 20th, the 8th and the 20th are kept.
      const own = due.filter(({ date }) => date < TODAY || date >= "2026-10-19");
      // The deadlines are the second answer and so are looked for in `also`; the first is left to
      // the appointments.
      return [`"also":{"say":"${own.length} `, ...own.map(({ href }) => href)];
    },
    de: ["Was steht nächste Woche alles an?"],
    sq: ["çka kemi javën tjetër"],
    fr: ["Qu'est-ce qu'on a la semaine prochaine ?"],
  },
  {
    tells: ({ data }) => {
      const own = data.sites.filter(({ customerId }) => customerId === data.customers[FALLER]?.id);
      // A deadline is matched to the customer by way of his sites: it is his if its link contains
      // the id of one of them.
      const due = allDeadlines().filter(({ href }) => own.some(({ id }) => href.includes(id)));
      return [`"say":"${due.length} `, ...due.map(({ title }) => title)];
    },
    de: ["Welche Fristen gibt es für Faller?"],
    sq: ["afatet per Faller"],
    fr: ["échéances pour Faller"],
  },
  {
    // A day of work at his place is no meeting with him.
    tells: () => [`"say":"${translate("Keine Termine {p}.", { p: translate("ab heute") })} (`],
    de: ["Wann haben wir den Termin mit Faller?"],
    sq: ["kur e kemi takimin me Faller"],
    fr: ["quand est le rendez-vous avec Faller"],
  },
  {
    // One of two sites in that town, and not the one where work goes on
    tells: ({ data }) => [data.sites[STAIRS]?.name],
    de: [
      "Haben wir nächste Woche Termine in Lahr?",
      "Wer arbeitet nächste Woche in Lahr?",
      "Sind wir nächste Woche in Lahr?",
    ],
    sq: ["terminet ne Lahr javën tjetër", "Kush punon në Lahr javën tjetër?"],
    fr: ["Rendez-vous à Mulhouse la semaine prochaine", "Qui travaille à Mulhouse le 22 octobre ?"],
  },
]);

// The expected visits are taken from all events without a look at the date. So the demo firm's
// visits have to lie in this week and in the order in which they are told.
test("who asks for visits is told of no other appointments, nor of what is due", () => {
  const { events } = open("de");
  const visits = events.filter(({ kind }) => kind === "besichtigung");
  const answer = ask("Besichtigungen diese Woche");
  expect(answer?.rows?.map(({ t }) => t)).toEqual(visits.map(({ title }) => title));
  // Tasks and deadlines of the week would come as a second answer, and nobody asked for them.
  expect(answer?.also).toBeUndefined();
});

test("a vehicle's deadline is told apart from those of other kinds", () => {
  open("de");
  // None of them is called soon that is months away.
  expect(ask("Welches Fahrzeug muss bald zum TÜV?")?.rows).toHaveLength(1);
  // Without "bald" the limit falls away, and the same question has three rows instead of one.
  expect(says("Welches Fahrzeug muss zum TÜV?")).toBe("3 Fristen, nach Datum:");
  // A vehicle with nothing due in the month that is named gets a plain no, not its next date in
  // some other month.
  expect(says("Muss der Transporter im April zum TÜV?")).toMatch(/^Nichts läuft ab/);
  // Where the vehicle is known but the kind isn't recorded, the answer names both.
  expect(says("Wann läuft die Versicherung vom Anhänger ab?")).toMatch(
    /^Anhänger: kein Eintrag „Versicherung“/,
  );
});

test("somebody's deadlines are his own, however far away", () => {
  const { employees } = open("de");
  // `LUAN` is the first place in the list, so this takes him and the one after him.
  const [own, other] = employees.slice(LUAN);
  const paper = { id: "p", title: "Führerschein", name: "f.pdf", remind: 0 };
  // The other employee's paper runs out within a week, his own in 2029. Were the answer sorted or
  // limited by date alone, it would tell the wrong one.
  for (const [employee, expires] of [
    [own, "2029-03-01"],
    [other, "2026-10-20"],
  ] as const) {
    Object.assign(employee ?? {}, { docs: [{ ...paper, expires }] });
  }
  const answer = ask("Wann läuft der Führerschein von Luan ab?");
  // An array has to match in length too, so the other's paper must not appear as a second row.
  expect(answer?.rows).toMatchObject([{ t: "Führerschein", v: "01.03.2029" }]);
});

test("the appointments of a busy week stand in order of time", () => {
  const { events } = open("de");
  // The start is overwritten but not the end, which stays that of the copied event. That is why
  // the expected text runs from 16:15 to 16:00.
  const meeting = { ...events[0], id: "m", kind: "kunde", date: "2026-10-12", from: "16:15" };
  // It goes to the end of the list although it is on the Monday, so keeping the order of the list
  // wouldn't do.
  events.push(meeting as (typeof events)[number]);
  const times = ask("Welche Termine haben wir diese Woche?")?.rows?.map(({ v }) => v);
  expect(times).toContain("12.10.2026 16:15–16:00");
  // `toSorted` returns a copy, so the rows are compared with their own sorted order. Sorting text
  // that starts with the day works here because the week lies within one month.
  expect(times).toEqual(times?.toSorted());
});

test("an appointment of several days is told with all of them", () => {
  const { events } = open("de");
  // The 14th is neither its first day nor its last, so it is found only if the days between count.
  const fair = { ...events[0], id: "f", date: "2026-10-12", endDate: "2026-10-15", title: "Messe" };
  events.push({ ...fair, from: "08:00", to: "17:00" } as (typeof events)[number]);
  // Other events of that day may be in the list, so the row is picked by its title.
  const told = ask("Termine am 14.10.")?.rows?.find((row) => row.t === "Messe");
  expect(told?.v).toBe("12.10.2026 08:00 – 15.10.2026 17:00");
});

test("an appointment without a site is in the town where it says, or where the customer lives", () => {
  const { events, customers } = open("de");
  const visit = { ...events[0], siteId: "", kind: "besichtigung", date: TOMORROW } as const;
  // Both events share this customer, so that what differs between them is the place.
  const at = { place: "", customerId: customers[WOHNHOEFE]?.id ?? "" };
  // Nothing but the customer's address can tell the town of this one.
  events.push({ ...visit, ...at, id: "a", title: "Begehung" } as (typeof events)[number]);
  events.push({
    ...visit,
    ...at,
    id: "b",
    title: "Messe",
    place: "Halle 3, Kehl",
  } as (typeof events)[number]);
  const titles = (question: string) => ask(question)?.rows?.map((row) => row.t);
  expect(titles("Termine in Lahr")).toContain("Begehung");
  // A place that is written down goes before the customer's town: this one is in Kehl, although he
  // lives in Lahr.
  expect(titles("Termine in Lahr")).not.toContain("Messe");
  expect(titles("Termine in Kehl")).toContain("Messe");
});

test("a day that no month has is told", () => {
  open("de");
  // The day is repeated as it was asked, with or without its year. French and Albanian questions
  // are answered in German here, as the language that is set decides and not that of the question.
  for (const [question, day] of [
    ["Rechnungen am 31.11.2026", "31.11.2026"],
    ["Wer arbeitet am 31.11.?", "31.11."],
    ["Qui travaille le 31 novembre 2026 ?", "31.11.2026"],
    ["Kush punon me 31 nëntor?", "31.11."],
    ["Termine am 29.02.2027", "29.02.2027"],
  ])
    expect([question, says(question ?? "")]).toEqual([
      question,
      `Den ${day} gibt es nicht.`.replace("..", "."),
    ]);
  // 2028 is a leap year, so the same day is an ordinary date there.
  expect(says("Termine am 29.02.2028")).toMatch(/29\.02\.2028/);
});
