// Hours, wages, and when somebody came and went.

import { expect, test } from "vitest";
import { fmtDate } from "../../../core/base/dates.ts";
import { translate } from "../../../core/base/i18n.ts";
import { fmtMoney, fmtNum, toCents } from "../../../core/base/money.ts";
import type { FirmData } from "../../../core/data/firm.ts";
import { crew } from "../../../core/overview/crew.ts";
import { result } from "../../../core/sites/result.ts";
import type { Site } from "../../../core/sites/site.ts";
import { type Stamp, tappedAt } from "../../../core/staff/attendance/stamp.ts";
import { ofDay } from "../../../core/staff/attendance/stamps.ts";
import { hm } from "../../../core/staff/attendance/times.ts";
import { type Employee, empName } from "../../../core/staff/employee.ts";
import { calc } from "../../../core/staff/estimate.ts";
import { sumMonth } from "../../../core/staff/payroll.ts";
import { S } from "../../base/state.ts";
import { answered, costing, type Firm, linkTo, nameOf, staffAt } from "./cases.ts";
import {
  ask,
  BATHS,
  KIEFER,
  LUAN,
  MAREK,
  NADINE,
  OFFICE,
  open,
  says,
  TOBIAS,
  TODAY,
} from "./firm.ts";

/**
 * Gives the September figures of the employee at the given place in the list. Several entries
 * below share it, so the expected hours come from the time sheet of the opened firm and follow it
 * when the demo data changes.
 */
const september = ({ data }: Firm, employee: number) => {
  // The index has to lie within the list. The cast hides a missing employee from the type checker,
  // and reading his id would then throw.
  const person = data.employees[employee] as Employee;
  // The time sheet is keyed by month first and by employee id second. If the month has no record
  // at all, undefined is what sumMonth is given.
  return sumMonth(person, data.time["2026-09"]?.[person.id], "2026-09");
};

/** From when to when somebody worked on a day of October. */
const timesOn = ({ employees, time }: FirmData, employee: number, day: number) => {
  // The third key is the day of the month as a plain number, so 9 stands for the ninth of October.
  // Each step may be missing, in which case cell is undefined.
  const cell = time["2026-10"]?.[employees[employee]?.id ?? ""]?.[day];
  // A cell need not be a list; anything else counts as no entry. Of several entries on one day
  // only the first is used, so this suits days that were worked in one stretch.
  const [entry] = Array.isArray(cell) ? cell : [];
  // A day without an entry gives "undefined–undefined", which no sensible answer contains, so a
  // wrong day or employee makes the test fail instead of passing unnoticed.
  return `${entry?.from}–${entry?.to}`;
};

// Figures taken from crew, sumMonth, calc or result follow the demo data by themselves. Those
// written out, such as 175 h, 40 h or the dates of last week, have to be changed by hand when the
// demo data or its current day changes.
answered([
  {
    // The period runs from the first of October to the twelfth, which is yesterday in the demo
    // firm. Today is left out, since its hours may still be entered.
    tells: (firm) => [
      translate("{n}: Für {d} sind alle Stunden eingetragen.", {
        ...{ n: nameOf(firm, MAREK), d: "01.10.2026 – 12.10.2026" },
      }),
    ],
    de: ["Fehlen bei Marek Stunden im Oktober?"],
    sq: ["a ka Marek ore te pa shkrume ne tetor"],
    fr: [],
  },
  {
    // "Si ka" is no "how".
    tells: ({ data }) => (crew(data, TODAY)?.missing ?? []).map(empName),
    de: [],
    sq: ["kush si ka shkru oret dje", "kush si ka fut oret dje", "puntoret qe si kan shkru oret"],
    fr: [],
  },
  {
    // Who is on holiday has that entered.
    tells: ({ data }) => [
      fmtDate(TODAY),
      ...data.employees.filter((_, i) => i !== TOBIAS).map(empName),
    ],
    de: ["Wer hat heute noch keine Stunden eingetragen?", "fehlende Stunden heute"],
    sq: ["Kush s'i ka shënuar orët sot?"],
    fr: ["Qui n'a pas encore saisi ses heures aujourd'hui ?"],
  },
  {
    // The questions that name no day expect the same names as those that say yesterday, so
    // yesterday is what is meant by default. The entry above, with "heute" in its questions,
    // expects a different list.
    tells: ({ data }) => (crew(data, TODAY)?.missing ?? []).map(empName),
    de: [
      "Wer hat seine Stunden noch nicht eingetragen?",
      "Welche Arbeiter haben gestern keine Stunden eingetragen?",
      "welcher mitarbeiter hat vergessen seine stunden einzutragen",
      "fehlende stunden",
      "Haben alle ihre Stunden drin?",
      "Wer hat gestern nichts eingetragen?",
      "Wer muss seine Stunden noch eintragen?",
    ],
    sq: [
      "Kush nuk i ka shënuar orët?",
      "oret qe mungojne",
      "a i kan shenu krejt oret",
      "cilët punonjës nuk i kanë plotësu orët dje",
    ],
    fr: [
      "Qui n'a pas saisi ses heures ?",
      "heures manquantes",
      "Qui n'a rien saisi hier ?",
      "quels salariés n'ont pas rempli leurs heures hier",
      "quels collaborateurs n'ont pas rempli leurs heures",
      "tout le monde a saisi ses heures ?",
    ],
  },
  {
    // In the demo firm it is October, so "letzten Monat" and "September" have to give the same
    // hours. First name and surname must lead to the same person, too.
    tells: (firm) => [nameOf(firm, LUAN), fmtNum(september(firm, LUAN).worked, 1)],
    de: [
      "Stunden Berisha September",
      "Kannst du mir sagen, wie viele Stunden Luan letzten Monat gearbeitet hat?",
    ],
    sq: ["Orët e Luanit muajin e kaluar", "sa ore ka punu Luani ne shtator"],
    fr: ["Combien d'heures Luan a fait le mois dernier ?", "heures de Berisha septembre"],
  },
  {
    // Hours on one site come from its costing and not from the monthly sums, since a month may be
    // spread over several sites.
    tells: (firm) => {
      const entries = costing(firm, BATHS).entries.filter(
        ({ emp }) => emp === firm.data.employees[LUAN]?.id,
      );
      // The costing keeps minutes, so they are added up first and turned into hours once at the
      // end: 450 and 480 minutes make 930, which is 15.5 hours.
      const minutes = entries.reduce((sum, { min }) => sum + min, 0);
      return [nameOf(firm, LUAN), `${fmtNum(minutes / 60, 1)} h`, linkTo(firm, BATHS)];
    },
    de: ["Wie viele Stunden hat Luan auf Haus C gearbeitet?", "Wer war im Oktober auf Haus C?"],
    sq: ["sa ore ka punu Luani te Haus C"],
    fr: ["combien d'heures a fait Luan au bâtiment C"],
  },
  {
    // Without a month the hourly rate is told. It goes through toCents first, as fmtMoney is given
    // amounts in cents.
    tells: ({ data }) => [fmtMoney(toCents(data.employees[LUAN]?.hourlyRate))],
    de: [
      "Was verdient Luan?",
      "Wie viel verdient Luan pro Stunde?",
      "Wo ändere ich den Lohn von Luan?",
    ],
    sq: ["sa e ka rrogen Luani", "sa e ka pagen per ore Luani"],
    fr: ["combien gagne Luan", "où changer le salaire de Luan"],
  },
  {
    // With a month named, the same verb asks for what was earned in that month, so the gross pay
    // worked out by calc is expected in place of the hourly rate.
    tells: ({ data }) => {
      const luan = data.employees[LUAN] as Employee;
      return [
        fmtMoney(
          calc(luan, "2026-09", data.time["2026-09"]?.[luan.id], data.settings.payroll).gross,
        ),
      ];
    },
    de: ["Was hat Luan im September verdient?"],
    sq: ["sa e ka pas rrogen Luani ne shtator"],
    fr: ["salaire de Luan en septembre"],
  },
  {
    // Three of the employees stand for the whole staff. Even who worked the most is answered with
    // the hours of the others beside his.
    tells: (firm) =>
      [LUAN, MAREK, NADINE].map((at) => `${fmtNum(september(firm, at).worked, 1)} h`),
    de: [
      "stunden september",
      "Wie viele Stunden haben alle im September gearbeitet?",
      "Wer hat im September am meisten gearbeitet?",
    ],
    sq: [
      "oret shtator",
      "oret e te gjithve ne shtator",
      "kush ka punu ma se shumti ne shtator",
      "kush ka punu ma se shumti muajin e kalum",
    ],
    fr: ["heures septembre", "qui a travaillé le plus en septembre"],
  },
  {
    // Joins two sources: the total comes from the time sheet of the month, the sites from the
    // entries in their costings. Both kinds of question, with and without "wie viele Stunden",
    // expect the total as well as the links.
    tells: (firm) => {
      // Keeps the entries of one employee on one site whose date lies in September. Dates are ISO
      // texts, so comparing the beginning is enough.
      const own = (site: Site) =>
        result(site, firm.data).entries.filter(
          ({ emp, iso }) => emp === firm.data.employees[LUAN]?.id && iso.startsWith("2026-09"),
        );
      // A site counts as soon as he has a single entry there in that month.
      const sites = firm.data.sites.filter((site) => own(site).length > 0);
      return [
        fmtNum(september(firm, LUAN).worked, 1),
        ...sites.map(({ id }) => `#/baustellen/${id}`),
      ];
    },
    de: [
      "Auf welchen Baustellen hat Luan letzten Monat gearbeitet?",
      "Wie viele Stunden hat Luan letzten Monat gearbeitet und auf welchen Baustellen?",
    ],
    sq: ["në cilat kantiere ka punu Luani muajin e kaluar"],
    fr: [
      "sur quels chantiers Luan a travaillé le mois dernier",
      "Luan a travaillé combien d'heures en tout le mois dernier et sur quels chantiers ?",
    ],
  },
  {
    // Where no hours were kept, nobody has the most.
    tells: () => [translate("Keine Stunden eingetragen: {p}.", { p: `${translate("Jun")} 2026` })],
    de: ["Wer hat im Juni am meisten gearbeitet?", "Überstunden im Juni"],
    sq: ["kush ka punu ma shumë në qershor"],
    fr: ["heures sup de l'équipe en juin"],
  },
  {
    // When each of them began
    tells: ({ data }) =>
      data.employees.flatMap(({ id }) => {
        // The first stamp of the day is taken as the beginning. This relies on ofDay giving the
        // stamps in the order of time.
        const [first] = ofDay(data, TODAY, id);
        // Whoever has not stamped today gives an empty list, which flatMap drops, so neither id
        // nor time is expected for him here.
        return first ? [id, hm(tappedAt(first))] : [];
      }),
    de: [
      "wer ist eingestempelt",
      "Wer hat heute schon gestempelt?",
      "Ist heute jemand zu spät gekommen?",
    ],
    sq: ["kush ka stemplu sot", "a ka ardh kush me vonesë sot"],
    fr: ["tout le monde a pointé ce matin ?", "Qui est arrivé en retard aujourd'hui ?"],
  },
  {
    // The other half of the staff: the ids of those without any stamp today, and a dash where the
    // others have a time.
    tells: ({ data }) => [
      ...data.employees.filter(({ id }) => ofDay(data, TODAY, id).length === 0).map(({ id }) => id),
      '"v":"–"',
    ],
    de: ["Wer hat heute noch nicht gestempelt?"],
    sq: ["kush s'ka stemplu sot"],
    fr: ["qui n'a pas encore pointé ?"],
  },
  {
    // Whether he has begun and whether he was late are both answered by the time of his first
    // stamp. The cast requires that Luan has stamped today in the demo data.
    tells: ({ data }) => [
      hm(tappedAt(ofDay(data, TODAY, data.employees[LUAN]?.id ?? "")[0] as Stamp)),
    ],
    de: ["Hat Luan heute schon angefangen?", "War Luan heute zu spät?"],
    sq: ["a ka fillu Luani sot", "a ka ardh Luani me vonesë sot"],
    fr: ["Luan a déjà commencé aujourd'hui ?", "Luan est arrivé en retard aujourd'hui ?"],
  },
  {
    // As they stamped, not as it was planned
    tells: ({ data }) => [timesOn(data, NADINE, 9)],
    de: ["Um wieviel Uhr hat Nadine am Freitag angefangen?"],
    sq: ["ne sa ora ka fillu Nadine te premten"],
    fr: ["À quelle heure Élodie a commencé vendredi ?"],
  },
  {
    // Day 12 is yesterday. The constants are places in the list and not names, so MAREK is asked
    // for as João in the French firm and still means the same entry.
    tells: ({ data }) => [timesOn(data, MAREK, 12)],
    de: ["Von wann bis wann hat Marek gestern gearbeitet?"],
    sq: ["prej kur deri kur ka punu Mareku dje"],
    fr: ["De quand à quand João a travaillé hier ?"],
  },
  {
    // Adds up the months of all employees. The closing quote at the end of the piece means that
    // the text stops right after the total.
    tells: (firm) => {
      const all = firm.data.employees.map((_, employee) => september(firm, employee).worked);
      return [`${fmtNum(all.reduce((sum, hours) => sum + hours, 0))} h"`];
    },
    de: ["Wie viele Stunden haben wir im September insgesamt gearbeitet?"],
    sq: ["sa ore kemi punu gjithsej ne shtator"],
    fr: ["Combien d'heures avons-nous faites en septembre au total ?"],
  },
  {
    tells: (firm) => {
      // Strictly more than 175, so somebody with exactly 175 hours is not expected.
      const most = firm.data.employees.filter((_, i) => september(firm, i).worked > 175);
      // The names stand in the order of the staff list and run straight into the closing quote and
      // the rows, so no further name may follow the last one.
      return [">", "175 h", `${most.map(empName).join(", ")}","rows"`];
    },
    de: ["Wer hat im September mehr als 175 Stunden?"],
    sq: ["kush ka ma shume se 175 ore ne shtator"],
    fr: ["Qui a fait plus de 175 heures en septembre ?"],
  },
  {
    // Last week is told from Monday to Friday. The tenth and eleventh, a weekend, must not show up
    // as days on which hours are missing.
    tells: () => ["05.10.2026 – 09.10.2026"],
    de: ["Wer hat letzte Woche keine Stunden eingetragen?"],
    sq: ["kush nuk i ka shënu orët javën e kaluar"],
    fr: ["Qui n'a pas saisi ses heures la semaine dernière ?"],
  },
  {
    // Who, and for how long
    tells: (firm) => staffAt(firm, "2026-10-12", OFFICE).flatMap((name) => [name, "8 h"]),
    de: ["Wer war gestern auf der Büroetage und wie lange?"],
    sq: ["kush ka qene dje ne Büroetage edhe sa gjate"],
    fr: ["qui était aux bureaux hier et combien de temps"],
  },
  {
    // Asking who worked longest is about the sum of the week and not about the longest day: five
    // days of 8 hours make 40.
    tells: (firm) => [" (40 h)", nameOf(firm, LUAN)],
    de: ["Wer hat letzte Woche am längsten gearbeitet?"],
    sq: ["kush ka punu ma gjate javen e fundit"],
    fr: ["Qui a travaillé le plus longtemps la semaine dernière ?"],
  },
  {
    // No period is named, so more than yesterday has to be counted: 16 h here, where the entry
    // about yesterday expects 8 h for each person.
    tells: (firm) => [...staffAt(firm, TODAY, OFFICE), '"v":"16 h"'],
    de: ["Wer hat am meisten auf der Büroetage gearbeitet?"],
    sq: ["kush ka punu ma shume ne Büroetage"],
    fr: ["Qui a travaillé le plus sur les bureaux ?"],
  },
  {
    // Whoever shares the first place is named with him.
    tells: (firm) => [
      `${[LUAN, MAREK]
        .map((at) => nameOf(firm, at))
        .sort()
        .join(", ")} (40 h)`,
    ],
    de: ["Wer hat letzte Woche am meisten gearbeitet?"],
    sq: ["kush ka punu ma se shumti javen e kaluar"],
    fr: ["Qui a le plus travaillé la semaine dernière ?"],
  },
  {
    // Two employees with 40 hours each make the 80 in the text. Name and hours are written as one
    // piece, so the 40 h have to stand in that person's own row.
    tells: (firm) => [
      ": 80 h",
      ...[LUAN, MAREK].map((at) => `"t":"${nameOf(firm, at)}","v":"40 h"`),
    ],
    de: ["Ich brauche die Stunden von jedem Mitarbeiter letzte Woche auf Haus C"],
    sq: ["Më duhet lista e punëtorëve që kanë punuar javën e kaluar te Haus C, me orët e secilit"],
    fr: ["heures de chaque ouvrier au bâtiment C la semaine dernière"],
  },
  {
    // On a Sunday nobody's are missing.
    tells: () => [translate("Für {d} sind bei allen Stunden eingetragen.", { d: "09.10.2026" })],
    isWhole: true,
    de: ["Wer hat am Sonntag keine Stunden eingetragen?"],
    sq: ["Kush nuk i ka shënuar orët të dielën?"],
    fr: ["Qui n'a pas saisi ses heures dimanche ?"],
  },
  {
    // Next month is November, seen from October. A month that has not begun gets the same sentence
    // as a past one without hours.
    tells: () => [translate("Keine Stunden eingetragen: {p}.", { p: `${translate("Nov")} 2026` })],
    de: ["Wie viele Stunden nächsten Monat?"],
    sq: ["Sa orë muajin tjetër?"],
    fr: ["Combien d'heures le mois prochain ?"],
  },
  {
    // What is planned stands behind what was worked.
    tells: (firm) => [
      translate("{n}: {h} Stunden {p}.", {
        ...{ n: nameOf(firm, LUAN), h: 0, p: translate("morgen") },
      }),
      linkTo(firm, BATHS),
    ],
    de: ["Stunden Luan morgen"],
    sq: ["Orët e Luanit nesër"],
    fr: ["Heures de Luan demain"],
  },
]);

// A question in the first person can only be answered if the user who is signed in bears the name
// of an employee. Until then the assistant has to ask back.
test("whose hours and holidays are meant by who asks is known by his name", () => {
  open("de");
  // The second question is Albanian, but the firm is open in German, so the reply has to be
  // German: the language of the program counts and not that of the question.
  for (const question of [
    "Wie viele Stunden habe ich im September gearbeitet?",
    "sa orë kam punu në shtator",
  ])
    expect(says(question)).toBe("Für wen? Schreiben Sie den Namen des Mitarbeiters dazu.");
  // Renames the signed-in user in the shared state. If nobody were signed in, the name would go to
  // a throwaway object and the comparisons below would fail.
  Object.assign(S.user ?? {}, { name: "Luan Berisha" });
  expect(says("Wie viele Stunden habe ich im September gearbeitet?")).toBe(
    says("Stunden Luan September"),
  );
  // The expected text is the answer for Luan by name, so the French question must find both the
  // person and the subject and still be answered in German.
  expect(says("Combien de congés me reste-t-il ?")).toBe(says("Resturlaub Luan"));
});

// Keeps the answers given under ordinary names, renames the people to months and weekdays, and
// expects the same answers with just the name exchanged.
test("who is called like a time is no time, and the time is nobody", () => {
  const { employees, customers } = open("de");
  // These are the objects in the firm's own lists, so renaming them below changes what the
  // assistant reads.
  const [jan, august] = [employees[LUAN], employees[MAREK]];
  // Has to be asked before the renaming, as these are the texts the later answers are measured
  // against.
  const plain = [says("Stunden Luan"), says("Wo ist Luan?"), says("Umsatz Kiefer")];
  // Here August is still the month, since nobody bears that name yet.
  const ofAugust = [says("Umsatz August"), says("Stunden Luan August")];
  Object.assign(jan ?? {}, { firstName: "Jan" });
  Object.assign(august ?? {}, { firstName: "August" });
  Object.assign(customers[KIEFER] ?? {}, { lastName: "Montag" });
  // If "Jan" were read as January, the hours of another period would come back and the texts would
  // differ in more than the name. Only the first occurrence is exchanged by replace, so each text
  // may bear the name once.
  expect([says("Stunden Jan"), says("Wo ist Jan?"), says("Umsatz Montag")]).toEqual(
    plain.map((text) => text?.replace("Luan", "Jan").replace("Kiefer", "Montag")),
  );
  // "Julia" begins like the month of July. The surname is put back at the same time, so that the
  // question about Kiefer has somebody to find.
  Object.assign(customers[KIEFER] ?? {}, { firstName: "Julia", lastName: "Kiefer" });
  expect(says("Was schuldet uns Julia?")).toBe(says("Was schuldet uns Kiefer?"));
  // Now an employee is called August, and the month must still win where turnover is asked for. In
  // the second question Jan is the person and August the month.
  expect([says("Umsatz August"), says("Stunden von Jan im August")]).toEqual(
    ofAugust.map((text) => text?.replace("Luan", "Jan")),
  );
});

test("whether somebody has entered his hours is not told by what he stamped", () => {
  for (const [lang, question] of [
    ["de", "Hat Nadine gestern ihre Stunden eingetragen?"],
    ["de", "Hat Nadine gestern etwas aufgeschrieben?"],
    ["sq", "A i ka shënuar Nadine orët dje?"],
    ["fr", "Élodie a-t-elle saisi ses heures hier ?"],
  ] as const) {
    // Opened anew for each question, as the language changes and Nadine is called Élodie in
    // French.
    const { employees } = open(lang);
    // The comparison covers all rows: one row with her name and the link to the staff, and no time
    // at which she stamped.
    expect(ask(question)?.rows).toEqual([{ t: empName(employees[NADINE]), href: "#/mitarbeiter" }]);
  }
  open("de");
  // The opposite case: Luan did enter his hours, so the answer begins with his name and the 8
  // hours.
  expect(says("Hat Luan gestern seine Stunden eingetragen?")).toMatch(/^Luan Berisha: 8 Stunden/);
});
