// Who works where, who is away, and everybody's hours.

import { type Concept, has } from "../../../core/assistant/concepts.ts";
import {
  type Absence,
  type Away,
  absences,
  overtimeOf,
  staffOn,
  sumOf,
  withoutHours,
} from "../../../core/assistant/crew.ts";
import { rankIn } from "../../../core/assistant/extreme.ts";
import { asksForNewStaff, isLateAtWork } from "../../../core/assistant/intent.ts";
import { leftOut } from "../../../core/assistant/leftOut.ts";
import { limitIn } from "../../../core/assistant/limit.ts";
import type { Period } from "../../../core/assistant/period.ts";
import { matchesAny, readings, stems, words } from "../../../core/assistant/text.ts";
import { addDays, fmtDate, type ISODate } from "../../../core/base/dates.ts";
import { getLang } from "../../../core/base/i18n.ts";
import { fmtMoney, fmtNum } from "../../../core/base/money.ts";
import { callLink } from "../../../core/base/phone.ts";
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
import { isWorkday, sym } from "../../../core/staff/payroll.ts";
import { t, tn, tWord, withColon } from "../../base/i18n.ts";
import { canView, isAdmin } from "../../base/roles.ts";
import { firm, S } from "../../base/state.ts";
import { payOf } from "../../staff/pay.ts";
import { payRows } from "../../staff/state.ts";
import type { Answer, AnswerRow } from "../answer.ts";
import {
  type Asked,
  dayName,
  deny,
  employeeLink,
  forWhom,
  opening,
  plabel,
  seenIn,
  siteName,
  thisMonth,
  thisYear,
  whose,
  within,
} from "./common.ts";
import { AWAY, crew, daysText, planLink, spanText } from "./crew.ts";

/**
 * In days. It bounds how far absences are searched back and ahead, and how far the list of
 * birthdays runs.
 */
const A_YEAR = 365;
/**
 * Compared by identity further down: codesIn hands out this very array when no kind of absence is
 * named, and `codes === CODES` then means "any kind". Returning a copy from there would make such
 * questions read as if somebody had named every kind.
 */
const CODES = Object.keys(AWAY) as Away[];

/**
 * Takes hours, not minutes. Site entries are kept in minutes, so their sums are divided by 60
 * before they come here.
 */
const hoursText = (hours: number) => `${fmtNum(hours, 1)} h`;

const employeeOf = ({ found: { emp } }: Asked) => byId(firm().employees, emp);

/**
 * Goes from the most particular question to the plain list, and each branch that fits returns. The
 * order matters: "how long" is tried before any span is chosen, and the ranking leaves for byDays
 * before the span of a single day is considered.
 */
export const absent = seenIn(["sites", "calendar", "staff"], (asked) => {
  const { text, period, today } = asked;
  const { emp } = asked.found;
  const codes = codesIn(text);
  // "Wer hat heute Urlaub und wie lange?"
  if (has(text, "since") || (has(text, "long") && !emp)) {
    // Two spans work together here. `then` decides who is meant, and `around` reaches a year
    // further on both sides, so that the full length of an absence is known. Asked on the 10th,
    // somebody away from the 3rd to the 14th is told with all those days, not with the 10th alone.
    const then = period ?? { from: today, to: today };
    const around = { from: addDays(then.from, -A_YEAR), to: addDays(then.to, A_YEAR) };
    const now = absences(firm(), around).filter(
      ({ employee, days, code }) =>
        (!emp || employee.id === emp) &&
        codes.includes(code) &&
        days.some((day) => within(then, day)),
    );
    // Nobody found is no answer yet: the question goes on to the branches below, which have the
    // wording for an empty result.
    if (now.length > 0) return away(now, period ? plabel(period) : t("heute"));
  }
  // "Wann hat er Urlaub?" and "Urlaub Luan" ask ahead, "Wie oft war er krank?" for the year.
  const asksAhead =
    has(text, "when") || has(text, "left") || NEXT.test(text) || (emp && has(text, "vacation"));
  // A period that is named wins over the looking ahead, and so does a word for the past.
  const isAhead = !period && !has(text, "past") && asksAhead;
  // Unless the question looks ahead, this is today alone: `from` and `to` are the same then, which
  // makes isDay true below.
  const coming: Period = {
    key: "days",
    from: today,
    to: addDays(today, isAhead ? A_YEAR : 0),
  };
  // "Wann war er zuletzt krank?"
  const past: Period = { key: "days", from: addDays(today, -A_YEAR), to: today };
  // "Zuletzt" looks back over the last 365 days, so that an illness of last December is still
  // found in January. A question that counts stays within this year, even when it is put in the
  // past.
  const own = has(text, "past") && !has(text, "count") ? past : thisYear(today);
  // "Wer hatte die meisten Krankheitstage?"
  const isRanked = (["best", "most", "least", "oldest"] as const).some((one) => has(text, one));
  // byDays chooses its own span from the period, so nothing that is worked out below applies to a
  // ranking.
  if (!emp && (isRanked || OFTEN.test(text)) && !isAhead) return byDays(asked);
  const asksBack = (emp || isRanked) && !isAhead && (has(text, "count") || has(text, "past"));
  // The period named in the question comes first, then the look back, then today or the year
  // ahead.
  const span = period ?? (asksBack ? own : coming);
  const isDay = span.from === span.to;
  // For one person on one day it is worth telling where he is, not just that no absence was found.
  if (emp && isDay) return hereOrAway(asked, span.from);
  // Kept apart from `found`, which is narrowed to the kinds asked for. The difference tells "away,
  // but for another reason" from "not away at all" when `found` is empty.
  const all = absences(firm(), span).filter(({ employee }) => !emp || employee.id === emp);
  const found = all.filter(({ code }) => codes.includes(code));
  const d = opening(isAhead ? t("ab heute") : isDay ? dayName(span.from, today) : plabel(span));
  // "Wer war dieses Jahr noch nie krank?"
  if (!emp && codes !== CODES && has(text, "person") && NEVER.test(text)) {
    // People are compared as objects, so staffOn and absences have to hand out the same employee
    // records. With copies, everybody would be listed as never having been ill.
    const others = staffOn(firm(), today).filter(
      (person) => !found.some(({ employee }) => employee === person),
    );
    const c = codesText(codes);
    // The sentence for "no entry" is used as a heading here: its full stop goes, so that a colon
    // and the names can follow.
    return {
      say: `${withColon(t("{d}: kein Eintrag „{c}“.", { d, c }).replace(/\.$/, ""))} ${others.map(empName).join(", ")}`,
      rows: others.map((person) => ({ t: empName(person), href: employeeLink(person) })),
      more: planLink(),
    };
  }
  if (found.length === 0) {
    const n = empName(employeeOf(asked));
    // There are absences in the span, but of other kinds. To say that nobody is entered as absent
    // would be untrue, so the kind that was looked for is named instead.
    if (all.length > 0) {
      const c = codesText(codes);
      const say = joined(" ", t("{d}: kein Eintrag „{c}“.", { d, c }), n && `(${n})`);
      return { say, more: planLink() };
    }
    return {
      say: emp
        ? t("{d} ist {n} nicht als abwesend eingetragen.", { d, n })
        : t("{d} ist niemand als abwesend eingetragen.", { d }),
      more: planLink(),
    };
  }
  const answer = away(found, d, isDay);
  // The total of days is told for one person over more than one day. All other questions are
  // answered by the list itself.
  if (!emp || !has(text, "count") || has(text, "long") || isDay) return answer;
  // "Wie viele Tage hat Hugo gefehlt?" asks for none that are only planned.
  const days = found.flatMap((one) => one.days).filter((day) => day <= today || !has(text, "past"));
  // The days were summed after cutting off the future where the question is in the past. With
  // today the 10th and an absence from the 8th to the 12th, "gefehlt" counts 3 days, and a
  // question without the past counts 5.
  const n = empName(employeeOf(asked));
  const p = isAhead ? t("ab heute") : plabel(span);
  return { ...answer, say: `${withColon(joined(" ", n, p))} ${daysText(days.length)}` };
});

/** "Qui est le prochain en congé ?" */
const NEXT =
  /(?<!\p{L})(?:als nächste[rs]?|prochaine?(?! (?:semaine|année|fois))|i (?:ardhsh[eë]m|radh[eë]s))(?!\p{L})/iu;

/** "Wer war am häufigsten krank?" */
const OFTEN = /(?<!\p{L})(?:am (?:häufigst|öftest)en|le (?:plus|moins) souvent|m[aeë] shpesh)/iu;

/** "Wer hat dieses Jahr am meisten gefehlt?" is told by everybody's days until today. */
function byDays(asked: Asked): Answer {
  const { text, today } = asked;
  const { from, to } = asked.period ?? thisYear(today);
  // A year counts as running if none is named, if a year is named, or if the question is in the
  // past. For a period such as next month, planned days stay in.
  const isOfYear = !asked.period || asked.period.key === "yearOf" || has(text, "past");
  // A span that ends today needs no cutting, hence `today < to`. For a year asked about on 10
  // March, the count runs from 1 January to 10 March, and holidays planned for summer do not lift
  // anybody to the top.
  const isRunning = isOfYear && from <= today && today < to;
  const span: Period = isRunning
    ? { key: "days", from, to: today }
    : (asked.period ?? { key: "days", from, to });
  const codes = codesIn(text);
  const all = absences(firm(), span).filter(({ code }) => codes.includes(code));
  const isLeast = has(text, "least");
  const isOften = OFTEN.test(text);
  // For "least", whoever has no absence must be in the list with 0, or the answer would name
  // somebody who was in fact away. For "most", those with an absence are enough. The set keeps a
  // person once, however many absences he has.
  const people = new Set([
    ...(isLeast ? staffOn(firm(), isRunning ? today : to) : []),
    ...all.map(({ employee }) => employee),
  ]);
  // `n` is what the ranking goes by, and `days` is what the rows show. Two absences of 1 and 5
  // days give n = 2 for "how often" and n = 6 for "how much", while days is 6 either way.
  const sums = [...people]
    .map((person) => {
      const own = all.filter(({ employee }) => employee === person);
      const days = own.reduce((sum, one) => sum + one.days.length, 0);
      return { person, own, days, n: isOften ? own.length : days };
    })
    .sort((a, b) => (isLeast ? a.n - b.n : b.n - a.n));
  const [first] = sums;
  // Empty when no kind was named, and the sentences below then leave out the bracket with the
  // kinds.
  const what = codes === CODES ? "" : codesText(codes);
  const d = opening(joined(", ", plabel(span), isOften ? t("am häufigsten") : ""));
  if (!first)
    return {
      say: what
        ? t("{d}: kein Eintrag „{c}“.", { d, c: what })
        : t("{d} ist niemand als abwesend eingetragen.", { d }),
      more: planLink(),
    };
  // Everybody who shares the first place is named: with 6, 6 and 4 days, the first two are.
  const names = sums.filter(({ n }) => n === first.n).map(({ person }) => empName(person));
  // Taking the number from `first` is enough, because all who are named have the same n, which is
  // the days unless the question is "how often".
  const much = isOften ? `${first.n}×` : daysText(first.days);
  const say = t("{d} abwesend:", { d: joined(" ", d, what && `(${what})`) });
  return {
    say: `${say} ${names.join(", ")} (${much})`,
    rows: sums.map(({ person, own, days }) => ({
      t: empName(person),
      v: daysText(days),
      sub: [...Map.groupBy(own, ({ code }) => code)]
        .map(([code, spans]) => `${t(AWAY[code])} ${spans.length}×`)
        .join(" · "),
    })),
    more: planLink(),
  };
}

/** "Ist Nadine krank?" is answered by no, and by where she is. */
function hereOrAway(asked: Asked, day: ISODate): Answer {
  const { text, found, today } = asked;
  // Looks for an absence of any kind, not just the one asked for: somebody on holiday is not to be
  // told as present when the question was whether he is ill.
  const isAway = absences(firm(), { from: day, to: day }).some(
    ({ employee: { id } }) => id === found.emp,
  );
  const answer = crew(asked);
  // The answer of crew stands if he is away, or if no kind was named and the question was just
  // where he is. Otherwise the sentence is replaced by the "no", and the rows of crew stay below
  // it.
  if (isAway || codesIn(text) === CODES) return answer;
  const d = dayName(day, today);
  const say = t("{d} ist {n} nicht als abwesend eingetragen.", {
    d,
    n: empName(employeeOf(asked)),
  });
  return { ...answer, say };
}

/** Only the Germans write a noun large within a sentence. */
const codesText = (codes: readonly Away[]) =>
  codes
    .map((code, i) => (i > 0 && getLang() !== "de" ? t(AWAY[code]).toLowerCase() : t(AWAY[code])))
    .join(" / ");

/**
 * On a single day the span is left out of the rows. The default is false, so callers that want the
 * length shown need not say so.
 */
const away = (found: readonly Absence[], d: string, isDay = false): Answer => ({
  say: t("{d} abwesend:", { d: opening(d) }),
  rows: found.map(({ employee, code, days }) => ({
    t: empName(employee),
    v: t(AWAY[code]),
    sub: isDay ? undefined : spanText(days),
  })),
  more: planLink(),
});

/**
 * The borders are written with \p{L} because \b knows ASCII letters alone and would see no word
 * end after the "ë" of "kurrë". They also keep "nie" from being found within "Daniel". Plain words
 * for "not" count as well, which is why absent asks for a person and a named kind besides.
 */
const NEVER =
  /(?<!\p{L})(?:nie|niemals|nicht|keinen?|jamais|pas|asnj[eë]her[eë]?|kurr[eë]|nuk|s['’]?ka)(?!\p{L})/iu;

/**
 * Tried before the single concepts, so that the word for leave within these phrases does not bring
 * holidays into the answer.
 */
const SICK_LEAVE = /(?<!\p{L})(?:congés? (?:de )?maladie|pushim\p{L}* mjek[eë]sor)/iu;

/** "Wer war krank?" asks for no holidays. */
function codesIn(text: string): readonly Away[] {
  // "Qui est en congé maladie ?"
  if (SICK_LEAVE.test(text)) return ["K", "A"];
  // Gives the codes if the concept is in the text and nothing otherwise, so several kinds add up:
  // illness and holidays in one question give K, A and U.
  const of = (concept: Concept, ...codes: Away[]) => (has(text, concept) ? codes : []);
  const named = [...of("ill", "K", "A"), ...of("vacation", "U"), ...of("military", "M")];
  // It has to be CODES itself and no copy, since the callers compare with `===`.
  return named.length > 0 ? named : CODES;
}

/**
 * Three readings: a longer span with no word for gaps asks for the sums, a longer span with such a
 * word asks for gaps day by day, and all else is about one day.
 */
export const hoursMissing = seenIn(["staff"], (asked) => {
  const { today, text, period } = asked;
  // "Die Stunden von allen im Februar"
  const asksForSum = period && period.from !== period.to;
  // "Sind alle Stunden eingetragen?" names no gap, yet it can be answered only by looking for
  // gaps, so ENTERED counts like "missing" and "not".
  const isWhole = has(text, "missing") || has(text, "not") || ENTERED.test(text);
  if (asksForSum && !isWhole) return hours(asked);
  if (asksForSum) return missingIn(period, asked);
  // "Wer hat am Freitag keine eingetragen?"
  const day = period && period.from < today ? period.from : lastWorkday(today);
  // From here on `day` counts, not the period: one that starts today or later has been replaced by
  // what lastWorkday gives.
  const d = fmtDate(day);
  const { emp } = asked.found;
  const missing = withoutHours(firm(), day).filter(({ id }) => !emp || id === emp);
  if (missing.length === 0) {
    // Nothing is missing for the one who was asked about, so his hours of that day are the more
    // useful answer. The period is set to `day`, as the one asked for may have been another.
    if (emp) return hours({ ...asked, period: { key: "days", from: day, to: day } });
    return {
      say: t("Für den {d} sind bei allen Stunden eingetragen.", { d }),
      more: { label: t("Mitarbeiter"), href: "#/mitarbeiter" },
    };
  }
  const one = "Für den {d} fehlen bei {n} Person die Stunden:";
  const many = "Für den {d} fehlen bei {n} Personen die Stunden:";
  return {
    say: tn(missing.length, one, many, { d }),
    rows: missing.map((employee) => ({ t: empName(employee), href: "#/mitarbeiter" })),
    more: { label: t("Stunden erfassen"), href: "#/mitarbeiter" },
  };
});

/** "Sind alle Stunden vom September eingetragen?" */
const ENTERED =
  /(?<!\p{L})(?:eingetragen|erfasst|drin|vollständig|komplett|saisi\p{L}*|notées|complètes|komplet|t[eë] plota|sh[eë]nu\p{L}*)(?!\p{L})/iu;

/** On which workdays somebody has nothing entered. */
function missingIn({ from, to }: Period, { today, found: { emp } }: Asked): Answer {
  // Workdays before today alone, since today's hours may still be entered. Asked on a Wednesday
  // about the running week, this holds Monday and Tuesday if both are workdays. ISO dates sort as
  // text, so `<` and `<=` compare them rightly.
  const days: ISODate[] = [];
  for (let day = from; day <= to && day < today; day = addDays(day, 1))
    if (isWorkday(day)) days.push(day);
  // One pair for each day and person with a gap. They are grouped by person below, so the heading
  // counts people and not gaps.
  const found = days.flatMap((day) => withoutHours(firm(), day).map((person) => ({ day, person })));
  const own = found.filter(({ person }) => !emp || person.id === emp);
  // Map.groupBy compares its keys by identity: this needs withoutHours to give the same employee
  // object for each day, or a person would appear once per day.
  const people = [...Map.groupBy(own, ({ person }) => person)];
  // The set joins first and last day into one date when they are the same. If the period has no
  // workday before today, its first day stands in for both.
  const d = [...new Set([days[0] ?? from, days.at(-1) ?? from])].map(fmtDate).join(" – ");
  const one = "Für den {d} fehlen bei {n} Person die Stunden:";
  const many = "Für den {d} fehlen bei {n} Personen die Stunden:";
  return {
    say: people.length
      ? tn(people.length, one, many, { d })
      : t("Für den {d} sind bei allen Stunden eingetragen.", { d }),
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
  // Without a period every entry of these sites counts, from whatever year.
  const booked = sites
    .flatMap(({ id }) => siteEntries(firm(), id))
    .filter(({ iso }) => !period || within(period, iso));
  // A person who was named keeps his row even with 0 hours, as that is the answer to the question.
  // Without a name, those with at least one entry here are listed.
  const people = only
    ? [only]
    : firm().employees.filter(({ id }) => booked.some(({ emp }) => emp === id));
  const sums = people.map((employee) => {
    const own = booked.filter(({ emp }) => emp === employee.id);
    return { employee, minutes: own.reduce((sum, { min }) => sum + min, 0) };
  });
  // Without a ranking the rows keep the order of the firm's employees.
  const isRanked = has(text, "best") || has(text, "most");
  const rows = (isRanked ? sums.toSorted((a, b) => b.minutes - a.minutes) : sums).map(
    ({ employee, minutes }) => ({
      ...{ t: empName(employee), v: hoursText(minutes / 60), href: employeeLink(employee) },
    }),
  );
  const what = period ? t("Stunden {p}", { p: plabel(period) }) : t("Stunden");
  // A customer can bring several sites: the hours are of all of them together, while the link
  // leads to the first. hours calls this with at least one site.
  return {
    say: what + whose({ site: found.site, cust: found.cust }),
    rows: rows.length > 0 ? rows : [{ t: t("Stunden"), v: hoursText(0) }],
    more: { label: t("Öffnen"), href: `#/baustellen/${sites[0]?.id}` },
  };
}

/** "Wie viele Stunden habe ich gearbeitet?" */
const OF_MINE =
  /(?<!\p{L})(?:(?:hab|habe|hatte) ich|j['’]ai(?! besoin)|ai[- ]je|(?:il )?me reste|kam (?:punu|b[oëe]|pas|ende)\p{L}*|m[ëe] ka(?:n[ëe])? (?:mbet|met)\p{L}*)(?!\p{L})/iu;

export const isMine = (text: string) => OF_MINE.test(text);

/** Nobody but the one who asks is meant: he is known where he is called as he signs in. */
function ofMine(asked: Asked, reply: (asked: Asked) => Answer): Answer | null {
  // null means that the question is not about the one who asks, and the caller goes on by itself.
  // Anybody or anything named in the question rules that out, even with an "ich" in it.
  const { text, found, today } = asked;
  if (found.emp || found.site || found.cust || !isMine(text)) return null;
  const own = staffOn(firm(), today).find((person) => empName(person) === S.user?.name);
  // The same question is put again with the employee filled in. As found.emp is set then, the
  // second call gets null from here and does not go round in circles. Without an employee of that
  // name, the user is asked whom he means.
  return own ? reply({ ...asked, found: { emp: own.id } }) : forWhom();
}

/** "Wie viele Stunden hat Luan mehr als geplant gearbeitet?" */
const OVER_PLAN =
  /(?<!\p{L})(?:mehr (?:\p{L}+ )*als (?:geplant|vorgesehen)|plus (?:\p{L}+ )*que prévu|m[aeë] shum[eë]? (?:\p{L}+ )*se (?:\p{L}+ )*planifik\p{L}*)/iu;

/** "Auf welchen Baustellen war er?", "Was hat er gemacht?", but not "Combien d'heures a-t-il fait ?" */
const asksWhere = (text: string) =>
  has(text, "site") || has(text, "where") || (has(text, "what") && !has(text, "hours"));

/**
 * The type is written out because the function is named within its own value, and TypeScript
 * cannot infer it then. The readings are tried in this order: one's own hours, stamps, nothing
 * entered, overtime, sites, one person, and last the whole firm.
 */
export const hours: (asked: Asked) => Answer = seenIn(["staff"], (asked) => {
  const mine = ofMine(asked, hours);
  if (mine) return mine;
  const { today } = asked;
  // asked.period is still needed beside this one: for sites, no period means all time, while for
  // people it means this month.
  const period = asked.period ?? thisMonth(today);
  const p = plabel(period);
  const employee = employeeOf(asked);
  const { site, cust } = asked.found;
  const isLate = isLateAtWork(asked.text);
  const hasQuit = has(asked.text, "quit");
  // Comes before the look at the hours, because on a running day there may be stamps while no
  // hours are entered yet.
  if (!employee && (isLate || hasQuit || has(asked.text, "stamped"))) return stamped(asked);
  // Days of absence count as something entered, too: a month spent wholly on holiday has 0 hours,
  // but is not an empty one.
  const isAny = (person: Employee) => Object.values(sumOf(firm(), person, period)).some(Boolean);
  // Nothing entered is no day off: the firm may not have kept its hours here by then.
  if (!site && !cust && !(employee ? [employee] : firm().employees).some(isAny)) {
    // "Hat Luan heute schon angefangen?"
    const times = employee ? timesOf(employee, period) : [];
    // timesOf gives rows for a single day alone, so for a longer period this is skipped and the
    // answer is that nothing is entered.
    if (employee && times.length > 0) {
      const n = empName(employee);
      const more = { label: n, href: employeeLink(employee) };
      return { say: withColon(`${n} ${p}`), rows: times, more };
    }
    return {
      say: t("Keine Stunden eingetragen: {p}.", { p }) + whose({ emp: employee?.id }),
      more: employee
        ? { label: empName(employee), href: employeeLink(employee) }
        : { label: t("Mitarbeiter"), href: "#/mitarbeiter" },
    };
  }
  // "More than planned" is read as overtime only if a person is named. The word for overtime
  // itself is enough for the whole firm.
  const isOver = has(asked.text, "overtime") || (employee && OVER_PLAN.test(asked.text));
  if (isOver) return overtime(period, asked);
  // A site that is named wins over a customer. With neither, the filter lets nothing through and
  // the question goes on to the person or the firm.
  const sites = firm().sites.filter(({ id, customerId }) =>
    site ? id === site : cust && customerId === cust,
  );
  if (sites.length > 0) return hoursAt(sites, asked, employee);
  if (employee) {
    // `h` is taken out, so that `days` holds the number of days under each code of absence.
    const { h, ...days } = sumOf(firm(), employee, period);
    const n = empName(employee);
    return {
      say: t("{n}: {h} Stunden {p}.", { n, h: fmtNum(h, 1), p }),
      rows: [
        ...timesOf(employee, period),
        ...(asksWhere(asked.text) ? hoursOfSites(period, employee).map(rowOf) : []),
        ...CODES.filter((code) => days[code] > 0).map((code) => ({
          t: t(AWAY[code]),
          v: daysText(days[code]),
        })),
      ],
      more: { label: n, href: employeeLink(employee) },
    };
  }
  // "Welche Baustelle hat die meisten Stunden?"
  // "Was haben wir letzte Woche gemacht?"
  const asksForWork = has(asked.text, "made") && has(asked.text, "what");
  // "Was haben wir gemacht?" is answered by the sites worked on. A word for a person turns the
  // list back to the staff.
  const isBySite = (has(asked.text, "site") || asksForWork) && !has(asked.text, "person");
  // Sites get the period as it was asked, so null reaches them and means all time. The staff get
  // the one that falls back on this month.
  const all = isBySite ? hoursOfSites(asked.period) : hoursOfStaff(period, today);
  // "A kemi punu ma shumë se javën e kaluar?" asks for the sums.
  const isRanked =
    !(asked.isCompared && !has(asked.text, "person")) &&
    (["best", "most", "least", "oldest"] as const).some((one) => has(asked.text, one));
  // For sorting: 1 puts the fewest hours first, -1 the most. A limit without a ranking word sorts
  // by most as well.
  const sign = has(asked.text, "least") ? 1 : -1;
  // "Wer hat mehr als 40 Stunden?"
  const limit = limitIn(asked.text);
  // The limit itself is outside on both sides: with 40, somebody who has exactly 40 hours is
  // neither above nor below.
  const isMeant = ({ h }: Hours) => !limit || (limit.isLeast ? h > limit.n : h < limit.n);
  // A limit that is meant in days says nothing about hours and is passed over.
  const hasLimit = limit && !limit.isDays;
  const meant = hasLimit ? all.filter(isMeant) : all;
  const shown = isRanked || hasLimit ? meant.toSorted((a, b) => sign * (a.h - b.h)) : meant;
  const rows = shown.map(rowOf);
  const [first] = rows;
  const bound = hasLimit ? `${limit.isLeast ? ">" : "<"} ${hoursText(limit.n)}` : "";
  const what =
    isBySite && !asked.period
      ? withColon(t("Stunden"))
      : t("Stunden {p}:", { p: joined(", ", p, bound) });
  const sum = hoursText(all.reduce((total, { h }) => total + h, 0));
  const most = first ? `${first.t} (${first.v})` : "–";
  const who = rows.map((row) => row.t).join(", ") || t("niemand");
  // A limit is answered by the names, a ranking by the first row, all else by the sum. If a
  // question has both limit and ranking, the names win and the ranking shows in the order of the
  // rows.
  return {
    say: `${what} ${hasLimit ? who : isRanked ? most : sum}`,
    rows,
    more: isBySite
      ? { label: t("Baustellen"), href: "#/baustellen" }
      : { label: t("Mitarbeiter"), href: "#/mitarbeiter" },
  };
});

/** "Wer hat heute noch nicht gestempelt?" */
function stamped({ period, text, today }: Asked): Answer {
  // Stamps are told for one day: of a longer period the first day is taken.
  const day = period?.from ?? today;
  const staff = staffOn(firm(), day).map((person) => {
    const all = ofDay(firm(), day, person.id).filter(isValid);
    // First and last are taken by position, so this relies on ofDay giving the stamps in order of
    // time.
    const [first, last] = [all[0], all.at(-1)];
    // With one stamp, first and last are the same object, and there is no second time to show.
    const isMore = last && last !== first;
    return {
      person,
      hasQuit: last?.st === "end",
      v: first ? hm(tappedAt(first)) : "",
      sub: isMore ? joined(" ", tWord(ST[last.st].label), hm(tappedAt(last))) : "",
    };
  });
  const n = staff.filter(({ v }) => v).length;
  // Goes by the last stamp of the day, so whoever stamped out and came back is not among those who
  // left.
  const gone = staff.filter(({ hasQuit }) => hasQuit).map(({ person }) => empName(person));
  const whoQuit = `${dayName(day, today)} · ${withColon(tWord(ST.end.label))} ${gone.join(", ") || t("niemand")}`;
  // Without "not" those with a stamp are kept, with "not" those without. The count in the sentence
  // is taken from all staff before this, so it stays the same for both.
  const meant = staff.filter(({ v }) => Boolean(v) !== has(text, "not"));
  // `v` is the time of the first stamp: whoever began latest comes first.
  const shown = isLateAtWork(text) ? meant.toSorted((a, b) => compare(b.v, a.v)) : meant;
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
  staffOn(firm(), within(period, today) ? today : period.to);

/**
 * People without hours stay in with 0, so a question for the least can name them.
 */
const hoursOfStaff = (period: Period, today: ISODate) =>
  staffIn(period, today).map((employee) => ({
    t: empName(employee),
    h: sumOf(firm(), employee, period).h,
    href: employeeLink(employee),
  }));

/** From when to when somebody worked on a day. Today he has only stamped. */
function timesOf({ id }: Employee, { from, to }: Period): AnswerRow[] {
  // A cell belongs to one day, so for a longer period there is none and the result is an empty
  // list.
  const cell = from === to ? cellOf(firm().time, id, from) : undefined;
  if (from === to && !cell)
    return ofDay(firm(), from, id)
      .filter(isValid)
      .map((stamp) => ({ t: tWord(ST[stamp.st].label), v: hm(tappedAt(stamp)) }));
  // A cell that is no list, such as a day of absence, gives no rows, and neither do entries
  // without times. `from` and `to` are times of day in here and hide the dates of the same name.
  return (isList(cell) ? cell : []).filter(hasTimes).map(({ site, from, to }) => ({
    t: site ? siteName(byId(firm().sites, site)) : t("In der Firma"),
    v: `${from}–${to}`,
  }));
}

/** Of all time when none is named: a site lasts longer than a month. */
const hoursOfSites = (period: Period | null, only?: Employee) =>
  firm().sites.flatMap((site) => {
    const own = siteEntries(firm(), site.id).filter(
      ({ emp, iso }) => (!period || within(period, iso)) && (!only || emp === only.id),
    );
    const h = own.reduce((sum, { min }) => sum + min, 0) / 60;
    // Sites without hours in the period are dropped: flatMap makes nothing of an empty list.
    return h > 0 ? { t: siteName(site), h, href: `#/baustellen/${site.id}` } : [];
  });

/**
 * The hours stay a number until sorting and limits are done. rowOf turns them into text last,
 * because as text "9" would sort behind "10".
 */
type Hours = Record<"t" | "href", string> & { h: number };
/**
 * `t` is the title of the row in here and hides the function that translates.
 */
const rowOf = ({ t, h, href }: Hours): AnswerRow => ({ t, v: hoursText(h), href });

/** Whoever has most comes first. */
function overtime(period: Period, asked: Asked): Answer {
  const only = employeeOf(asked);
  const staff = only ? [only] : staffIn(period, asked.today);
  const rows = staff
    .map((employee) => ({
      ...{ t: empName(employee), href: employeeLink(employee) },
      h: overtimeOf(firm(), employee, period),
    }))
    .sort((a, b) => b.h - a.h);
  const what = withColon(`${opening(t("Überstunden"))} ${plabel(period)}`);
  // "Nobody" is said if the whole staff was asked about and none is above 0. For one person his
  // row tells the figure, even if it is 0.
  return {
    say: only || rows.some(({ h }) => h > 0) ? what : `${what} ${t("niemand")}`,
    rows: rows.map(rowOf),
    note: t("Gezählt werden die Stunden über dem Tagessoll."),
    more: { label: t("Mitarbeiter"), href: "#/mitarbeiter" },
  };
}

/** "Wer hat noch am meisten Urlaub?" */
function vacationOfAll(y: string, { text, today }: Asked): Answer {
  const sign = has(text, "least") ? 1 : -1;
  const left = staffOn(firm(), today).map((employee) => {
    // Counts the whole calendar year, days to come included if they are in the hours already.
    const { U: u } = sumOf(firm(), employee, { from: `${y}-01-01`, to: `${y}-12-31` });
    // Whatever is not a number, or is left empty, counts as no entitlement.
    const a = Number(employee.vacationDays) || 0;
    // Never below 0: with 25 days granted and 27 taken, 0 are left and not -2.
    const r = Math.max(0, a - u);
    return { r, row: { t: empName(employee), v: `${r} / ${a}`, href: employeeLink(employee) } };
  });
  const isRanked = (["best", "most", "least"] as const).some((one) => has(text, one));
  // "Wer hat noch mehr als 10 Urlaubstage?"
  const limit = limitIn(text);
  // Strict as with the hours: "mehr als 10" leaves out whoever has exactly 10 days left.
  const meant = left.filter(({ r }) => !limit || (limit.isLeast ? r > limit.n : r < limit.n));
  const shown = isRanked ? meant.toSorted((a, b) => sign * (a.r - b.r)) : meant;
  const bound = limit ? `${limit.isLeast ? ">" : "<"} ${daysText(limit.n)}` : "";
  // With matches the limit alone completes the sentence, as the rows hold the names. Without any,
  // "niemand" follows, so that an empty list is not left unexplained.
  const who = shown.length > 0 ? bound : `${withColon(bound)} ${t("niemand")}`;
  return {
    say: joined(" ", t("Urlaubstage {y}, die noch übrig sind:", { y }), limit ? who : ""),
    rows: shown.map(({ row }) => row),
    note: t("Gezählt werden die Tage mit „{c}“ in den Stunden.", { c: sym("U") }),
    more: { label: t("Mitarbeiter"), href: "#/mitarbeiter" },
  };
}

export const vacationLeft: (asked: Asked) => Answer = seenIn(["staff"], (asked) => {
  const mine = ofMine(asked, vacationLeft);
  if (mine) return mine;
  const employee = employeeOf(asked);
  // Days that are entered ahead count too.
  const y = (asked.period?.from ?? asked.today).slice(0, 4);
  if (!employee) {
    // If leftOut still finds something in the question, it may be a name that was not recognised.
    // It is better to ask back than to answer for everybody.
    return leftOut(asked.text, "").length > 0 ? forWhom() : vacationOfAll(y, asked);
  }
  const { U: u } = sumOf(firm(), employee, { from: `${y}-01-01`, to: `${y}-12-31` });
  // What the plan has for days to come stands in no hours yet.
  const isNow = asked.today.startsWith(y);
  // In the running year the plan is read from today on, in any other year from its first to its
  // last day.
  const ahead = { from: isNow ? asked.today : `${y}-01-01`, to: `${y}-12-31` };
  const away = absences(firm(), ahead).filter(
    (absence) => absence.employee.id === employee.id && absence.code === "U",
  );
  // Holidays ahead may be in the hours already, and those are part of `u`. They are taken off, so
  // that no day is told twice: 5 days ahead with 2 of them in the hours leave 3 as planned.
  const planned = away.flatMap(({ days }) => days).length - sumOf(firm(), employee, ahead).U;
  const { period } = asked;
  // For a month or a few days the sentence still gives the figures of the whole year, and a row
  // adds what falls into that part. This row then takes the place of the planned days.
  const isPart = period && period.key !== "yearOf";
  const a = Number(employee.vacationDays) || 0;
  const r = Math.max(0, a - u);
  return {
    say: t("{n}: {u} von {a} Urlaubstagen {y} genommen, {r} übrig.", {
      ...{ n: empName(employee), u, a, y, r },
    }),
    // "Wie viele Urlaubstage hat Sven im Dezember genommen?"
    rows: isPart
      ? [
          {
            t: joined(" ", t(AWAY.U), plabel(period)),
            v: daysText(sumOf(firm(), employee, period).U),
          },
        ]
      : planned > 0
        ? [{ t: t("Urlaub geplant"), v: daysText(planned) }]
        : [],
    note: t("Gezählt werden die Tage mit „{c}“ in den Stunden.", { c: sym("U") }),
    more: { label: t("Öffnen"), href: employeeLink(employee) },
  };
});

/** What he earns, and what that came to in a month that is asked for. */
function payRowsOf(person: Employee, { period }: Asked) {
  // Checks no rights itself: employee refuses the question about wages to anybody but an admin
  // before it comes here.
  const rows = [{ t: t("Lohn"), v: payOf(person) }];
  // Gross pay is worked out by month, so for any other period the wage alone is shown.
  if (period?.key !== "monthOf" && period?.key !== "month") return rows;
  // payRows is asked by year and month, the first seven characters of the date: "2025-03-01" gives
  // "2025-03".
  const own = payRows(period.from.slice(0, 7)).find(({ employee }) => employee.id === person.id);
  const gross = own ? fmtMoney(own.result.gross) : "–";
  return [...rows, { t: joined(" ", t("Bruttolohn"), plabel(period)), v: gross }];
}

/** Of all who work here, the next one first. */
function birthdays({ period, today }: Asked): Answer {
  if (!canView("dossier")) return deny();
  // Both ends count, so a day less than the year keeps somebody whose birthday is today from being
  // listed again at the end.
  const span = period ?? { from: today, to: addDays(today, A_YEAR - 1) };
  const year = Number(span.from.slice(0, 4));
  // Each birthday is tried in two years, because the span may run past New Year. From 10 November
  // 2025 on, a birthday on 3 February falls outside in 2025 and inside in 2026. People without a
  // date of birth are dropped by the filter, after the slice, so the field has to be a string even
  // when empty.
  const days = staffOn(firm(), today)
    .flatMap((person) =>
      [year, year + 1].map((y) => ({ person, day: `${y}${person.birthDate.slice(4)}` })),
    )
    .filter(({ person, day }) => person.birthDate && within(span, day))
    .sort((a, b) => compare(a.day, b.day));
  const p = period ? plabel(period) : t("ab heute");
  return {
    say: days.length > 0 ? t("Geburtstage {p}:", { p }) : t("Kein Geburtstag {p}.", { p }),
    rows: days.map(({ person, day }) => ({
      ...{ t: empName(person), v: fmtDate(day), href: employeeLink(person) },
    })),
  };
}

/** "Wer ist der jüngste Mitarbeiter?" Who came first is told, too: either may be meant. */
function ages({ text, today }: Asked): Answer {
  if (!canView("dossier")) return deny();
  // The youngest have the latest date of birth, so for them the order is turned round.
  const sign = has(text, "youngest") ? -1 : 1;
  const rows = staffOn(firm(), today)
    .filter(({ birthDate }) => birthDate)
    .sort((a, b) => sign * compare(a.birthDate, b.birthDate))
    .map((person) => ({
      ...{ t: empName(person), v: fmtDate(person.birthDate), href: employeeLink(person) },
      sub: person.startDate ? joined(" ", t("Eintritt"), fmtDate(person.startDate)) : undefined,
    }));
  const [first] = rows;
  return {
    say: `${withColon(t("Geburtsdatum"))} ${first ? `${first.t} (${first.v})` : "–"}`,
    rows,
    more: { label: t("Mitarbeiter"), href: "#/mitarbeiter" },
  };
}

/** What somebody has to have for a lorry or for a trailer. */
const CLASSES: readonly (readonly [letter: string, names: readonly string[]])[] = [
  ["C", stems("lkw, lastwagen, poids lourd, camion, kamion")],
  ["E", stems("anhanger, remorque, rimorki, rimorkj")],
];

/** "Wer darf mit Anhänger fahren?" */
export const licence = seenIn(["staff"], (asked) => {
  if (!canView("dossier")) return deny();
  // Letters come from two sources: the words for vehicles, where "Anhänger" gives E, and classes
  // typed in capitals, such as "CE". The pattern for these takes no small letters, or single
  // letters of ordinary words would be read as classes.
  const read = readings(asked.text);
  // "Qui a le permis C ?"
  const wanted = CLASSES.flatMap(([letter, names]) =>
    matchesAny(read, names) ? letter : [],
  ).concat(asked.typed.match(/(?<![\p{L}\d])(?:[BCD]1?E?|[ELT])(?![\p{L}\d])/gu) ?? []);
  const only = employeeOf(asked);
  // With letters named, each one has to be found in the categories. With none, any category at all
  // will do. They are looked for within the text, so E is found in "be" as well.
  const isLicensed = ({ licence }: Employee) =>
    wanted.length > 0
      ? wanted.every((letter) => licence?.cats.toUpperCase().includes(letter))
      : Boolean(licence?.cats);
  // "Wer hat keinen Führerschein?"
  const isForOthers = !only && has(asked.text, "not");
  // The `!==` turns the filter round for "Wer hat keinen?": the list then holds those without the
  // licence. For one named person it is not turned, and an empty list means that he has none.
  const licensed = (only ? [only] : staffOn(firm(), asked.today)).filter(
    (person) => isLicensed(person) !== isForOthers,
  );
  const c = wanted.join(" + ");
  // Without a letter the gap in the sentence would leave two spaces, which become one here.
  const none = t("Kein Führerschein {c} eingetragen.", { c }).replace(/ {2,}/, " ");
  const lacking = licensed.map(empName).join(", ") || t("niemand");
  const who = whose({ emp: only?.id });
  return {
    say: isForOthers
      ? `${withColon(none.replace(/\.$/, ""))} ${lacking}`
      : licensed.length > 0
        ? withColon(joined(" ", t("Führerschein"), c) + who)
        : none + who,
    rows: licensed.map((person) => ({
      ...{ t: empName(person), v: person.licence?.cats, href: employeeLink(person) },
    })),
    more: { label: t("Mitarbeiter"), href: "#/mitarbeiter" },
  };
});

/** Who has been here for longest comes first, or who came last. */
function entries({ text, today, period }: Asked): Answer {
  if (!canView("dossier")) return deny();
  // Without a word for the newest, whoever has been here longest comes first.
  const sign = rankIn(text) === "newest" ? -1 : 1;
  const rows = staffOn(firm(), today)
    .filter(({ startDate }) => startDate && (!period || within(period, startDate)))
    .sort((a, b) => sign * compare(a.startDate, b.startDate))
    .map((person) => ({
      ...{ t: empName(person), v: fmtDate(person.startDate), href: employeeLink(person) },
    }));
  const [first] = rows;
  // With a period all who came in it are named, otherwise just the first of the list.
  return {
    say: period
      ? `${withColon(`${t("Eintritt")} ${plabel(period)}`)} ${rows.map((row) => row.t).join(", ") || t("niemand")}`
      : withColon(t("Eintritt")) + (first ? ` ${first.t} (${first.v})` : " –"),
    rows,
    more: { label: t("Mitarbeiter"), href: "#/mitarbeiter" },
  };
}

/** "Wer wohnt in Kehl?" */
function homes({ text, today }: Asked): Answer {
  if (!canView("dossier")) return deny();
  const said = words(text);
  const staff = staffOn(firm(), today).filter(({ city }) => city);
  // One word in common is enough, so a town of several words is found by a part of its name.
  const near = staff.filter(({ city }) => words(city).some((word) => said.includes(word)));
  // If nobody fits the place, the sentence names no one and the rows show where everybody lives.
  const own = near.length > 0 ? near : staff;
  return {
    say: joined(" ", withColon(t("Mitarbeiter")), near.map(empName).join(", ")),
    rows: own.map((person) => ({
      ...{ t: empName(person), v: joined(" ", person.zip, person.city) },
      href: employeeLink(person),
    })),
  };
}

/**
 * Without a person the question may still be about the whole staff, so birthdays, ages, entries
 * and homes are tried before asking whom it is about. With a person, all of it is answered from
 * his own record.
 */
export const employee = seenIn(["staff"], (asked) => {
  const person = employeeOf(asked);
  if (!person && has(asked.text, "birthday")) return birthdays(asked);
  const isOfAge = has(asked.text, "eldest") || has(asked.text, "youngest");
  if (!person && isOfAge) return ages(asked);
  if (!person && (has(asked.text, "withUs") || asksForNewStaff(asked.text))) return entries(asked);
  if (!person && has(asked.text, "contact")) return homes(asked);
  if (!person) return forWhom();
  const asksForPay = has(asked.text, "wage");
  // The whole question is refused, not just the row with the pay left out. Dates and address are
  // handled the other way: without the right to see them, they are missing from the rows without a
  // word.
  if (asksForPay && !isAdmin()) return deny();
  const month = thisMonth(asked.today);
  const { phone, email, job, birthDate, startDate, street, zip, city } = person;
  // "Wann hat er Geburtstag?", "Seit wann ist er bei uns?"
  const asksForDates = (["personal", "began", "came", "long", "withUs"] as const).some((one) =>
    has(asked.text, one),
  );
  // Shown when the question is about dates and the user may see the dossier. A date that is not
  // entered gives no row.
  const dates = [
    { t: t("Geburtsdatum"), v: fmtDate(birthDate) },
    { t: t("Eintritt"), v: fmtDate(startDate) },
  ].filter(({ v }) => asksForDates && canView("dossier") && v);
  const address = canView("dossier") ? joined(", ", street, joined(" ", zip, city)) : "";
  // Hides the exported function of the same name within this one. This row is there whatever was
  // asked.
  const hours = {
    t: t("Stunden {p}", { p: plabel(month) }),
    v: hoursText(sumOf(firm(), person, month).h),
  };
  return {
    say: joined(" · ", empName(person), job),
    rows: [
      ...(asksForPay ? payRowsOf(person, asked) : []),
      ...dates,
      ...(phone ? [{ t: t("Telefon"), v: phone, href: callLink(phone) }] : []),
      ...(email ? [{ t: t("E-Mail"), v: email, href: `mailto:${email}` }] : []),
      ...(address ? [{ t: t("Adresse"), v: address }] : []),
      hours,
    ],
    more: { label: t("Öffnen"), href: employeeLink(person) },
  };
});
