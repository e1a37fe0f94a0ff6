// The period that a question asks for: "gestern", "muajin e kaluar", "mars 2024".

import { addDays, type ISODate, mondayOf, pad, todayISO, toISO } from "../base/dates.ts";
import { matchesAny, readings, stems } from "./text.ts";

/** Both days count. */
export type Period = { from: ISODate; to: ISODate } & (
  | { key: "today" | "yesterday" | "tomorrow" | "week" | "lastWeek" | "nextWeek" | "month" }
  | { key: "monthOf"; m: number; y: number }
  | { key: "yearOf"; y: number }
);

const MONTHS = [
  "janar, januar, =jan, janvier",
  "shkurt, februar, =feb, fevrier",
  "mars, marz, maerz",
  "prill, april, =apr, avril",
  "=maj, majin, majit, =mai",
  "qershor, juni, =jun, juin",
  "korrik, juli, =jul, juillet",
  "gusht, august, =aug, aout",
  "shtator, september, =sep, =sept, septembre",
  "tetor, oktober, =okt, octobre",
  "nentor, november, =nov, novembre",
  "dhjetor, dezember, =dez, decembre",
].map(stems);

/** In this order: "letzte Woche" holds "Woche" too. */
const PERIODS = {
  lastWeek: stems(`
    javen e kaluar, javes se kaluar, jave e kaluar, java e kaluar, letzte woche, letzten woche, vorwoche,
    semaine derniere, semaine passee`),
  nextWeek: stems(`
    javen tjeter, javen e ardhshme, javes tjeter, nachste woche, naechste woche, kommende woche,
    semaine prochaine`),
  week: stems(`
    kete jave, kesaj jave, kjo jave, diese woche, dieser woche, cette semaine, =javen, =javes, =woche, =semaine`),
  lastMonth: stems(`
    muajin e kaluar, muajit te kaluar, muaji i kaluar, muajin qe kaloi, letzten monat, letzter monat, vormonat,
    mois dernier, mois passe`),
  month: stems(
    "kete muaj, ketij muaji, ky muaj, =muajin, diesen monat, dieser monat, diesem monat, im monat, ce mois",
  ),
  lastYear: stems(`
    vitin e kaluar, vitit te kaluar, viti i kaluar, =vjet, letztes jahr, letzten jahr, vorjahr, annee derniere,
    annee passee, lannee derniere, lannee passee, lan dernier, lan passe`),
  year: stems(`
    kete vit, ketij viti, ky vit, =vitin, =sivjet, dieses jahr, diesem jahr, dieses jahres, im jahr, cette annee,
    =cet an`),
  yesterday: stems("=dje, gestern, =hier"),
  tomorrow: stems("=neser, =morgen, demain"),
  today: stems("=sot, heute, aujourdhui, aujourd, jetzt, tani, maintenant"),
};

export function period(text: string, today: ISODate = todayISO()): Period | null {
  const read = readings(text);
  const [y = 0, m = 0] = today.split("-").map(Number);
  const written = Number(/ (20\d\d)(?= |$)/.exec(read[0] ?? "")?.[1]) || undefined;

  const named = MONTHS.findIndex((names) => matchesAny(read, names)) + 1;
  if (named) return monthOf(written ?? (named > m ? y - 1 : y), named);

  const key = (Object.keys(PERIODS) as (keyof typeof PERIODS)[]).find((each) =>
    matchesAny(read, PERIODS[each]),
  );
  // "Im Jahr 2024" is not this year.
  if (written && (!key || key === "year" || key === "lastYear")) return yearOf(written);
  const monday = mondayOf(today);
  switch (key) {
    case undefined:
      return null;
    case "today":
      return { key, from: today, to: today };
    case "yesterday":
      return { key, from: addDays(today, -1), to: addDays(today, -1) };
    case "tomorrow":
      return { key, from: addDays(today, 1), to: addDays(today, 1) };
    case "week":
      return { key, from: monday, to: addDays(monday, 6) };
    case "lastWeek":
      return { key, from: addDays(monday, -7), to: addDays(monday, -1) };
    case "nextWeek":
      return { key, from: addDays(monday, 7), to: addDays(monday, 13) };
    case "month":
      return { key, ...monthDays(y, m) };
    case "lastMonth":
      return m === 1 ? monthOf(y - 1, 12) : monthOf(y, m - 1);
    case "year":
      return yearOf(y);
    case "lastYear":
      return yearOf(y - 1);
  }
}

const monthDays = (y: number, m: number) => ({
  from: `${y}-${pad(m)}-01`,
  to: toISO(new Date(y, m, 0)),
});
const monthOf = (y: number, m: number): Period => ({ key: "monthOf", m, y, ...monthDays(y, m) });
const yearOf = (y: number): Period => ({ key: "yearOf", y, from: `${y}-01-01`, to: `${y}-12-31` });
