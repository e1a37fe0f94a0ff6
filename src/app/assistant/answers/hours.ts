// Everybody's hours: worked, missing, stamped and over the day's target.

import { has, hasAny } from "../../../core/assistant/questions/concepts.ts";
import {
  overtimeOf,
  staffOn,
  sumOf,
  withoutHours,
} from "../../../core/assistant/questions/crew.ts";
import { rankIn } from "../../../core/assistant/questions/extreme.ts";
import type { Found } from "../../../core/assistant/questions/intent/intents.ts";
import {
  areEntered,
  isFirstAtWork,
  isLateAtWork,
} from "../../../core/assistant/questions/intent/phrases.ts";
import { limitIn } from "../../../core/assistant/questions/limit.ts";
import { anyStem, says } from "../../../core/assistant/questions/patterns.ts";
import type { Period } from "../../../core/assistant/questions/period/asked.ts";
import { addDays, fmtDate, type ISODate } from "../../../core/base/dates.ts";
import { fmtNum } from "../../../core/base/money.ts";
import { byId } from "../../../core/base/records.ts";
import { compare, joined } from "../../../core/base/text.ts";
import { lastWorkday } from "../../../core/overview/crew.ts";
import { cellOf } from "../../../core/sites/cells.ts";
import type { Site } from "../../../core/sites/site.ts";
import { hasTimes, isList, siteEntries } from "../../../core/sites/time.ts";
import { isValid, ST, tappedAt } from "../../../core/staff/attendance/stamp.ts";
import { ofDay } from "../../../core/staff/attendance/stamps.ts";
import { hm } from "../../../core/staff/attendance/times.ts";
import { type Employee, empName } from "../../../core/staff/employee.ts";
import { isWorkday } from "../../../core/staff/payroll.ts";
import { t, tn, tWord, withColon } from "../../base/i18n.ts";
import { canView } from "../../base/roles.ts";
import { firm, S } from "../../base/state.ts";
import type { Answer, AnswerRow } from "../answer.ts";
import {
  type Asked,
  dayName,
  deny,
  employeeLink,
  employeeOf,
  forWhom,
  hoursText,
  leading,
  opening,
  plabel,
  seenIn,
  siteName,
  sitesLink,
  sitesMeant,
  staffLink,
  thisMonth,
  whose,
  within,
} from "./common.ts";
import { AWAY, CODES, crew, daysText, planLink } from "./crew.ts";

/**
 * A span of several days goes to hours when sums are wanted and to missingOn when gaps are. What
 * remains is a question about one day, answered from withoutHours.
 */
export const hoursMissing = seenIn(["staff"], (asked) => {
  const { today, text } = asked;
  // Nobody has entered the hours of days to come.
  const period = asked.period && asked.period.from > today ? null : asked.period;
  // "Die Stunden von allen im Februar"
  const asksForSum = period && period.from !== period.to;
  // A span such as a month reads as a wish for sums unless the question says that something is
  // missing, is not there or has been entered.
  const isWhole = has(text, "missing") || has(text, "not") || areEntered(text);
  if (asksForSum && !isWhole) return hours(asked);
  // The list is empty if the span holds no workday before today. The code then goes on with a
  // single day instead of reporting on no days at all.
  const days = asksForSum ? workdaysIn(period, today) : [];
  if (asksForSum && days.length > 0) return missingOn(days, period, asked);
  // Where no day is named, that of today may still come. On days off none are missing.
  const day = period && isWorkday(period.from) ? period.from : lastWorkday(period?.from ?? today);
  const d = fmtDate(day);
  const { emp } = asked.found;
  const missing = withoutHours(firm(), day).filter(({ id }) => !emp || id === emp);
  // Nobody is missing. For a single employee it is more useful to show the hours entered, so hours
  // is asked again with the period set to the very day that was checked.
  if (missing.length === 0) {
    if (emp) return hours({ ...asked, period: { key: "days", from: day, to: day } });
    return { say: missingText(0, d) };
  }
  return {
    say: missingText(missing.length, d),
    rows: missing.map((employee) => ({ t: empName(employee), href: "#/mitarbeiter" })),
    more: { label: t("Stunden erfassen"), href: "#/mitarbeiter" },
  };
});

/**
 * Zero is no plural form here but a different statement, that everybody's hours are entered, so it
 * is taken before tn.
 */
const missingText = (n: number, d: string) =>
  n > 0
    ? tn(
        n,
        "Für {d} fehlen bei {n} Person die Stunden:",
        "Für {d} fehlen bei {n} Personen die Stunden:",
        { d },
      )
    : t("Für {d} sind bei allen Stunden eingetragen.", { d });

/**
 * Today is left out because its hours may still be entered. For days 3 to 9 with today on day 6,
 * only the workdays among 3, 4 and 5 are checked.
 */
function workdaysIn({ from, to }: Period, today: ISODate): ISODate[] {
  const days: ISODate[] = [];
  for (let day = from; day <= to && day < today; day = addDays(day, 1))
    if (isWorkday(day)) days.push(day);
  return days;
}

/** On which of them somebody has nothing entered. */
function missingOn(days: readonly ISODate[], { from }: Period, { found: { emp } }: Asked): Answer {
  const found = days.flatMap((day) => withoutHours(firm(), day).map((person) => ({ day, person })));
  const own = found.filter(({ person }) => !emp || person.id === emp);
  // Map.groupBy compares its keys by identity, so the grouping relies on withoutHours giving the
  // same employee object for each day. With copies, one person would be counted once per day.
  const people = [...Map.groupBy(own, ({ person }) => person)];
  // The range ends at the last workday checked, not at the end of the period, so it claims nothing
  // about days that were skipped. The set folds equal dates into one, so a single day is not
  // written as a range.
  const d = [...new Set([from, days.at(-1) ?? from])].map(fmtDate).join(" – ");
  const only = byId(firm().employees, emp);
  if (only && own.length === 0)
    return {
      say: t("{n}: Für {d} sind alle Stunden eingetragen.", { n: empName(only), d }),
      more: linkTo(only),
    };
  // The heading counts people while the rows count days: two people with three gaps each give 2 in
  // the heading and three days in each row.
  return {
    say: missingText(people.length, d),
    rows: people.map(([person, own]) => ({
      ...{ t: empName(person), v: daysText(own.length), href: "#/mitarbeiter" },
      sub: own.map(({ day }) => fmtDate(day)).join(", "),
    })),
    more: { label: t("Stunden erfassen"), href: "#/mitarbeiter" },
  };
}

/** Whose hours a site has. */
function hoursAt(
  sites: readonly Site[],
  { found, period, text }: Asked,
  only: Employee | undefined,
): Answer {
  // The period here is the one asked for, without the default of this month that hoursOfPeople
  // uses elsewhere. With none named, the entries of all time are taken.
  const booked = sites
    .flatMap(({ id }) => siteEntries(firm(), id))
    .filter(({ iso }) => !period || within(period, iso));
  // A person who was named stays in the list even with no hours, which gives a row of zero.
  // Otherwise only employees with an entry at one of the sites appear.
  const people = only
    ? [only]
    : firm().employees.filter(({ id }) => booked.some(({ emp }) => emp === id));
  const sums = people.map((employee) => {
    const own = booked.filter(({ emp }) => emp === employee.id);
    return { employee, minutes: own.reduce((sum, { min }) => sum + min, 0) };
  });
  const isRanked = has(text, "best") || has(text, "most");
  const rows = (isRanked ? sums.toSorted((a, b) => b.minutes - a.minutes) : sums).map(
    ({ employee, minutes }) => ({
      ...{ t: empName(employee), v: hoursText(minutes / 60), href: employeeLink(employee) },
    }),
  );
  const what = period ? t("Stunden {p}", { p: plabel(period) }) : t("Stunden");
  // The person is taken out of what was found, since the row already carries the name and the
  // heading is to tell of the site or customer.
  const name = what + whose({ ...found, emp: null });
  const sum = sums.reduce((total, { minutes }) => total + minutes, 0);
  // The total is added only when there is more than one row, as it would merely repeat the figure
  // of a single one.
  return {
    say: rows.length > 1 ? `${withColon(name)} ${hoursText(sum / 60)}` : name,
    rows: rows.length > 0 ? rows : [{ t: t("Stunden"), v: hoursText(0) }],
    more: { label: t("Öffnen"), href: `#/baustellen/${sites[0]?.id}` },
  };
}

/** "Wie viele Stunden habe ich gearbeitet?" */
export const isMine = says`
  (?:hab|habe|hatte) ich, j['’]ai(?! besoin), ai[- ]je, (?:il )?me reste,
  kam (?:punu|b[oëe]|pas|ende)\p{L}*, m[ëe] ka(?:n[ëe])? (?:mbet|met)\p{L}*`;

/** Nobody but the one who asks is meant: he is known where he is called as he signs in. */
export function ofMine(asked: Asked, reply: (asked: Asked) => Answer): Answer | null {
  const { text, found, today } = asked;
  // Null means that the question is not about the one who asks, and the caller goes on with its
  // own answer. A named employee, site or customer takes precedence over "I".
  if (found.emp || found.site || found.cust || !isMine(text)) return null;
  const own = staffOn(firm(), today).find((person) => empName(person) === S.user?.name);
  // The reply is called with the employee filled in, so when hours comes back here the check above
  // returns null and the call does not loop. A user with no employee of the same name is asked
  // whom he means.
  return own ? reply({ ...asked, found: { emp: own.id } }) : forWhom();
}

/** "Wie viele Stunden hat Luan mehr als geplant gearbeitet?" */
const OVER_PLAN = anyStem`
  mehr (?:\p{L}+ )*als (?:geplant|vorgesehen), plus (?:\p{L}+ )*que prévu,
  m[aeë] shum[eë]? (?:\p{L}+ )*se (?:\p{L}+ )*planifik\p{L}*`;

/** "Auf welchen Baustellen war er?", "Was hat er gemacht?", but not "Combien d'heures a-t-il fait ?" */
const asksWhere = (text: string) =>
  has(text, "site") || has(text, "where") || (has(text, "what") && !has(text, "hours"));

/** The page of one, or of all. */
const linkTo = (employee: Employee | undefined) =>
  employee ? { label: empName(employee), href: employeeLink(employee) } : staffLink();

/** Whoever sees a site sees its hours, though not whose they are. */
export const hours = (asked: Asked): Answer => {
  const { text, found } = asked;
  // Hours count as those of a site only if neither an employee nor the word for a person is in the
  // question. Otherwise the answer would name people and needs the right to see the staff.
  const isOfSites = sitesMeant(found).length > 0 && !found.emp && !has(text, "person");
  return isOfSites && !canView("staff") ? hoursEach(asked) : hoursOfPeople(asked);
};

const hoursEach = seenIn(["sites"], ({ period, found }) => {
  const all = hoursOfSites(sitesMeant(found), period);
  const name = (period ? t("Stunden {p}", { p: plabel(period) }) : t("Stunden")) + whose(found);
  const sum = all.reduce((total, { h }) => total + h, 0);
  return { say: `${withColon(name)} ${hoursText(sum)}`, rows: all.map(rowOf), more: sitesLink() };
});

/**
 * The order matters: questions about oneself first, then stamps, then overtime, and only then
 * plain hours. Each of the earlier ones also contains words for hours and would be swallowed by
 * the last case.
 */
const hoursOfPeople = seenIn(["staff"], (asked) => {
  const mine = ofMine(asked, hours);
  if (mine) return mine;
  const { text } = asked;
  const { cust } = asked.found;
  const period = asked.period ?? thisMonth(asked.today);
  const employee = employeeOf(asked);
  const isOfStamps = isLateAtWork(text) || isFirstAtWork(text) || hasAny(text, "quit", "stamped");
  // Stamps are a list of the whole staff. For one employee the question goes on to hoursOf, which
  // shows that person's own stamps through timesOf.
  if (!employee && isOfStamps) return stamped(asked);
  if (has(text, "overtime") || (employee && OVER_PLAN.test(text))) return overtime(period, asked);
  const sites = sitesMeant(asked.found);
  // A customer was named but has no site to count. Without this exit the code would fall through
  // to the hours of the whole staff and present them as the answer.
  if (cust && !employee && sites.length === 0)
    return { say: t("Keine Baustelle in Arbeit.") + whose({ cust }), more: sitesLink() };
  const worked =
    sites.length > 0
      ? hoursAt(sites, asked, employee)
      : employee
        ? hoursOf(employee, period, text)
        : hoursOfAll(period, asked);
  // In a time to come hardly anybody has hours, but he may be planned.
  const plan = period.from > asked.today ? crew({ ...asked, text: "Einsatz" }) : deny();
  // The sentence of deny serves as the sign that there is no plan, both for a period that has
  // begun and for a user who may not see the plan. Only a real plan is attached beside the hours.
  return plan.say === deny().say ? worked : { ...worked, also: plan };
});

/** Nothing entered is no day off: the firm may not have kept its hours here by then. */
export const isKept = (period: Pick<Period, "from" | "to">) =>
  firm().employees.some((person) => Object.values(sumOf(firm(), person, period)).some(Boolean));

const noneEntered = (period: Period, found: Found): Answer => ({
  say: t("Keine Stunden eingetragen: {p}.", { p: plabel(period) }) + whose(found),
  more: linkTo(byId(firm().employees, found.emp)),
});

function hoursOf(employee: Employee, period: Period, text: string): Answer {
  // The hours are split from the rest, which holds the days of absence under the codes that the
  // rows below look up.
  const { h, ...days } = sumOf(firm(), employee, period);
  const [n, p] = [empName(employee), plabel(period)];
  // Times come back for a single day only. With no hours summed yet but times present, the day is
  // under way, and the heading leaves out the figure of zero.
  const times = timesOf(employee, period);
  // "Hat Luan heute schon angefangen?"
  const isRunning = h === 0 && times.length > 0 && !has(text, "hours");
  return {
    say: isRunning ? withColon(`${n} ${p}`) : t("{n}: {h} Stunden {p}.", { n, h: fmtNum(h, 1), p }),
    rows: [
      ...times,
      ...(asksWhere(text) ? hoursOfSites(firm().sites, period, employee).map(rowOf) : []),
      ...CODES.filter((code) => days[code] > 0).map((code) => ({
        t: t(AWAY[code]),
        v: daysText(days[code]),
      })),
    ],
    more: linkTo(employee),
  };
}

function hoursOfAll(period: Period, asked: Asked): Answer {
  const { text } = asked;
  // "Welche Baustelle hat die meisten Stunden?"
  // "Was haben wir letzte Woche gemacht?"
  const asksForWork = has(text, "made") && has(text, "what");
  const isBySite = (has(text, "site") || asksForWork) && !has(text, "person");
  // Sites get the period as asked, so that none named means all time, while staff get the one that
  // defaults to this month.
  const all = isBySite
    ? hoursOfSites(firm().sites, asked.period)
    : hoursOfStaff(period, asked.today);
  // "A kemi punu ma shumë se javën e kaluar?" asks for the sums.
  const isRanked =
    !(asked.isCompared && !has(text, "person")) && hasAny(text, "best", "most", "least", "oldest");
  // Descending is the default: with -1, 30 against 45 gives -1 * (30 - 45) = 15, so 45 comes
  // first. The word for least turns it to ascending.
  const sign = has(text, "least") ? 1 : -1;
  // "Wer hat mehr als 40 Stunden?"
  const limit = limitIn(text);
  // The bound itself is excluded both ways. With "more than 40", isLeast is set and 40.5 passes
  // while 40 does not.
  const isMeant = ({ h }: Hours) => !limit || (limit.isLeast ? h > limit.n : h < limit.n);
  // A limit given in days cannot be compared with hours, so it is ignored here.
  const hasLimit = limit && !limit.isDays;
  const meant = hasLimit ? all.filter(isMeant) : all;
  const shown = isRanked || hasLimit ? meant.toSorted((a, b) => sign * (a.h - b.h)) : meant;
  const rows = shown.map(rowOf);
  const [first] = rows;
  const bound = hasLimit ? `${limit.isLeast ? ">" : "<"} ${hoursText(limit.n)}` : "";
  const what =
    isBySite && !asked.period
      ? withColon(t("Stunden"))
      : t("Stunden {p}:", { p: joined(", ", plabel(period), bound) });
  // "Stunden September" lists them; "Wie viele Stunden haben wir gearbeitet?" asks for the sum.
  const isSum = isBySite || asked.isCompared || has(text, "count");
  // The sum runs over everybody, not over the rows left by a limit. It appears only when neither a
  // limit nor a ranking decides the heading.
  const sum = isSum ? hoursText(all.reduce((total, { h }) => total + h, 0)) : "";
  // If the firm has nothing at all entered for the period, a sum of zero or a ranking among zeros
  // would mislead, so the answer says that no hours are entered. A plain list is still shown.
  if ((isSum || isRanked || hasLimit) && !isKept(period)) return noneEntered(period, asked.found);
  // Several may share the top. They are compared by the text shown, so those with the same
  // displayed figure are named together, followed by that figure once.
  const most = first
    ? `${leading(rows, ({ v }) => v)
        .map((row) => row.t)
        .join(", ")} (${first.v})`
    : "–";
  const who = rows.map((row) => row.t).join(", ") || t("niemand");
  return {
    say: joined(" ", what, hasLimit ? who : isRanked ? most : sum),
    rows,
    more: isBySite ? sitesLink() : linkTo(undefined),
  };
}

/** "Wer hat heute noch nicht gestempelt?" */
function stamped({ period, text, today }: Asked): Answer {
  // Stamps are told for one day. A period of several days is not evaluated and today is taken
  // instead.
  const day = period && period.from === period.to ? period.from : today;
  const staff = staffOn(firm(), day).map((person) => {
    const all = ofDay(firm(), day, person.id).filter(isValid);
    // Taking the first and last as arrival and latest stamp relies on ofDay returning them in
    // order of time. With a single stamp both are the same object, and no second time is shown.
    const [first, last] = [all[0], all.at(-1)];
    const isMore = last && last !== first;
    // Only the last stamp decides whether somebody has left: one who ended and stamped in again is
    // back at work. An empty v stands for no valid stamp and is what the counts and filters below
    // test.
    return {
      person,
      hasQuit: last?.st === "end",
      v: first ? hm(tappedAt(first)) : "",
      sub: isMore ? joined(" ", tWord(ST[last.st].label), hm(tappedAt(last))) : "",
    };
  });
  const n = staff.filter(({ v }) => v).length;
  const gone = staff.filter(({ hasQuit }) => hasQuit).map(({ person }) => empName(person));
  const whoQuit = `${dayName(day, today)} · ${withColon(tWord(ST.end.label))} ${gone.join(", ") || t("niemand")}`;
  const isForOthers = has(text, "not") || has(text, "missing");
  // Keeps those who stamped, or for a question with "not" or "missing" the others. With v empty
  // and isForOthers true, false !== true holds and the person stays.
  const meant = staff.filter(({ v }) => Boolean(v) !== isForOthers);
  // "Wer hat heute zuletzt gestempelt?"
  const isLast = isLateAtWork(text) || rankIn(text) === "newest";
  const sign = isLast ? -1 : 1;
  const isRanked = isLast || isFirstAtWork(text);
  const shown = isRanked ? meant.toSorted((a, b) => sign * compare(a.v, b.v)) : meant;
  // The count in the heading refers to the whole staff of that day, even when the rows show only
  // those who have not stamped.
  return {
    say: has(text, "quit")
      ? whoQuit
      : t("{d}: {n} von {m} Mitarbeitenden haben gestempelt.", {
          ...{ d: dayName(day, today), n, m: staff.length },
        }),
    rows: shown.map(({ person, v, sub }) => ({
      ...{ t: empName(person), v: v || "–", sub, href: employeeLink(person) },
    })),
    more: planLink(),
  };
}

/** Who was there by then. */
const staffIn = (period: Period, today: ISODate) =>
  staffOn(firm(), period.to > today ? today : period.to);

/**
 * People without hours are kept with 0, unlike sites in hoursOfSites, so that a question for the
 * least or for fewer than a limit can name them.
 */
const hoursOfStaff = (period: Period, today: ISODate) =>
  staffIn(period, today).map((employee) => ({
    t: empName(employee),
    h: sumOf(firm(), employee, period).h,
    href: employeeLink(employee),
  }));

/** From when to when somebody worked on a day. Today he has only stamped. */
function timesOf({ id }: Employee, { from, to }: Period): AnswerRow[] {
  const cell = from === to ? cellOf(firm().time, id, from) : undefined;
  // Stamps are shown only while the day has no entry. Once there is one it takes over, and the two
  // are never mixed.
  if (from === to && !cell)
    return ofDay(firm(), from, id)
      .filter(isValid)
      .map((stamp) => ({ t: tWord(ST[stamp.st].label), v: hm(tappedAt(stamp)) }));
  // A cell that is not a list has no times and gives no rows. This is also the way out for a
  // period of several days, where no cell was looked up.
  return (isList(cell) ? cell : []).filter(hasTimes).map(({ site, from, to }) => ({
    t: site ? siteName(byId(firm().sites, site)) : t("In der Firma"),
    v: `${from}–${to}`,
  }));
}

/** Of all time when none is named: a site lasts longer than a month. */
const hoursOfSites = (sites: readonly Site[], period: Period | null, only?: Employee) =>
  sites.flatMap((site) => {
    const own = siteEntries(firm(), site.id).filter(
      ({ emp, iso }) => (!period || within(period, iso)) && (!only || emp === only.id),
    );
    const h = own.reduce((sum, { min }) => sum + min, 0) / 60;
    // A site without hours returns an empty array, which flatMap drops, so callers can take an
    // empty result as nothing worked.
    return h > 0 ? { t: siteName(site), h, href: `#/baustellen/${site.id}` } : [];
  });

/**
 * The hours stay a number until rowOf turns them into text. Sorting, limits and sums have to
 * happen before that step.
 */
type Hours = Record<"t" | "href", string> & { h: number };
const rowOf = ({ t, h, href }: Hours): AnswerRow => ({ t, v: hoursText(h), href });

/** Whoever has most comes first. */
function overtime(period: Period, asked: Asked): Answer {
  const only = employeeOf(asked);
  const staff = only ? [only] : staffIn(period, asked.today);
  // Checked before the rows are built, since a period without any entries would give zero for
  // everybody and read as if nobody had worked overtime.
  if (!isKept(period)) return noneEntered(period, asked.found);
  const rows = staff
    .map((employee) => ({
      ...{ t: empName(employee), href: employeeLink(employee) },
      h: overtimeOf(firm(), employee, period),
    }))
    .sort((a, b) => b.h - a.h);
  const what = withColon(`${opening(t("Überstunden"))} ${plabel(period)}`);
  // For the whole staff, "nobody" is added when no value is above zero. For one person the heading
  // stays plain and the row gives the figure.
  return {
    say: only || rows.some(({ h }) => h > 0) ? what : `${what} ${t("niemand")}`,
    rows: rows.map(rowOf),
    note: t("Gezählt werden die Stunden über dem Tagessoll."),
    more: staffLink(),
  };
}
