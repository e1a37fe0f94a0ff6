// Who is away and how often, and the vacation that is left.

import { type Concept, has, hasAny } from "../../../core/assistant/questions/concepts.ts";
import {
  type Absence,
  type Away,
  absences,
  staffOn,
  sumOf,
} from "../../../core/assistant/questions/crew.ts";
import { leftOut } from "../../../core/assistant/questions/leftOut.ts";
import { limitIn } from "../../../core/assistant/questions/limit.ts";
import { anyStem, anyWord, pattern } from "../../../core/assistant/questions/patterns.ts";
import type { Period } from "../../../core/assistant/questions/period/asked.ts";
import { addDays, type ISODate } from "../../../core/base/dates.ts";
import { getLang } from "../../../core/base/i18n.ts";
import { fmtNum } from "../../../core/base/money.ts";
import { joined } from "../../../core/base/text.ts";
import { empName } from "../../../core/staff/employee.ts";
import { isWorkday, sym } from "../../../core/staff/payroll.ts";
import { t, withColon } from "../../base/i18n.ts";
import { canView } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import type { Answer } from "../answer.ts";
import {
  type Asked,
  dayName,
  deny,
  employeeLink,
  employeeOf,
  forWhom,
  opening,
  plabel,
  seenIn,
  staffLink,
  thisYear,
  whose,
  within,
} from "./common.ts";
import { AWAY, CODES, crew, daysText, planLink, spanText } from "./crew.ts";
import { isKept, ofMine } from "./hours.ts";

/**
 * In days: how far the searches here reach back or ahead where the question itself sets no bound.
 */
const A_YEAR = 365;

/**
 * Counts only together with a person asked for and a time, since words like "zurück" alone say
 * little.
 */
const COMES_BACK = anyWord`
  zurück, wieder (?:da|zurück), revien(?:t|nent), de retour, kthe(?:het|hen), vjen prap[eë]`;

/**
 * The last day of an absence is itself never the answer: the search begins on the day after. With
 * a Friday as the last day and a free weekend it gives Monday.
 */
function nextWorkday(last: ISODate): ISODate {
  let day = addDays(last, 1);
  while (!isWorkday(day)) day = addDays(day, 1);
  return day;
}

/**
 * The narrower readings come first, and each gives null when the question isn't its own or it
 * finds nothing to tell. `awayIn` takes whatever is left and has an answer in every case, so it
 * must stay last.
 */
export const absent: (asked: Asked) => Answer = seenIn(["sites", "calendar", "staff"], (asked) => {
  return mayGo(asked) ?? comingBack(asked) ?? sinceWhen(asked) ?? awayIn(asked);
});

/** "Kann ich Sven nächste Woche Urlaub geben?" needs to know where he is planned, and who else is away. */
function mayGo(asked: Asked): Answer | null {
  const { text, period, today, found } = asked;
  // A time that is already over can't be granted any more; one that has begun and still runs can.
  if (!found.emp || !period || period.to < today || !MAY_GO.test(text)) return null;
  // This comes back to `absent` with the same period but without the employee, so `mayGo` gives
  // null on the second round and the calls end there.
  const others = absent({ ...asked, text: "Wer ist abwesend?", found: {} });
  // The fixed text makes `crew` tell where he is planned, without the words about vacation. Who
  // else is away follows as a second block.
  return { ...crew({ ...asked, text: "Einsatz" }), also: others };
}

/** "Wer kommt am Montag aus dem Urlaub zurück?" was away until then. */
function comingBack({ text, period, found }: Asked): Answer | null {
  if (found.emp || !period || !has(text, "person") || !COMES_BACK.test(text)) return null;
  // Reaches back a year before the period, as an absence that ends just before it lies outside the
  // period itself.
  const before = absences(firm(), { from: addDays(period.from, -A_YEAR), to: period.to });
  // Asked about Monday, an absence whose last day was the Friday before is found if Monday is the
  // next workday. The last day alone would not fall within the period.
  const back = before.filter(({ days }) => within(period, nextWorkday(days.at(-1) ?? "")));
  const say = t("{d} wieder da:", { d: opening(plabel(period)) });
  // The heading of `away` is replaced, so it gets an empty one. With nobody coming back the
  // question goes on to the next reading.
  return back.length > 0 ? { ...away(back, ""), say } : null;
}

/** "Wer hat heute Urlaub und wie lange?" */
function sinceWhen({ text, period, today, found: { emp } }: Asked): Answer | null {
  // "Since" is enough by itself. "How long" is answered here only if no employee is named; with
  // one, `awayIn` has it.
  if (!has(text, "since") && (!has(text, "long") || emp)) return null;
  const codes = codesIn(text);
  const then = period ?? { from: today, to: today };
  // Searched a year to both sides, so that a vacation that began last week and ends next week is
  // told with its whole span, not just the day asked for.
  const around = { from: addDays(then.from, -A_YEAR), to: addDays(then.to, A_YEAR) };
  // Of that wide search only absences with at least one day in the time asked for remain.
  const now = absences(firm(), around).filter(
    ({ employee, days, code }) =>
      (!emp || employee.id === emp) &&
      codes.includes(code) &&
      days.some((day) => within(then, day)),
  );
  return now.length > 0 ? away(now, period ? plabel(period) : t("heute")) : null;
}

function awayIn(asked: Asked): Answer {
  const { text, period, today } = asked;
  const { emp } = asked.found;
  const codes = codesIn(text);
  // "Wann hat er Urlaub?" and "Urlaub Luan" ask ahead, "Wie oft war er krank?" for the year.
  const asksAhead =
    has(text, "when") || has(text, "left") || NEXT.test(text) || (emp && has(text, "vacation"));
  // A named time or a question about the past outweighs the words that ask ahead.
  const isAhead = !period && !has(text, "past") && Boolean(asksAhead);
  // "Wer hatte die meisten Krankheitstage?"
  const isRanked = hasAny(text, "best", "most", "least", "oldest");
  // A ranking needs everybody's sums, so it leaves before a single span is chosen. With an
  // employee named there is nobody to compare.
  if (!emp && (isRanked || OFTEN.test(text)) && !isAhead) return byDays(asked);
  const span = period ?? usualSpan(asked, isAhead);
  const isDay = span.from === span.to;
  // A sum makes sense for one person over several days. "How long" is told by the spans instead.
  const isCounted = Boolean(emp) && has(text, "count") && !has(text, "long") && !isDay;
  // Who is away is everybody's business; how much somebody was ill stands in the hours.
  if (isCounted && !canView("staff")) return deny();
  if (emp && isDay) return hereOrAway(asked, span.from);
  // Both lists are kept: `all` tells whether somebody is away at all, `ofReason` whether it is for
  // the reason named.
  const all = absences(firm(), span).filter(({ employee }) => !emp || employee.id === emp);
  const ofReason = all.filter(({ code }) => codes.includes(code));
  const d = opening(isAhead ? t("ab heute") : isDay ? dayName(span.from, today) : plabel(span));
  // "Wer war dieses Jahr noch nie krank?"
  if (!emp && codes !== CODES && has(text, "person") && NEVER.test(text))
    return neverAway(ofReason, d, asked);
  // "Wer ist krank?" is told by all who are away on that day, each with the reason.
  const found = isDay ? all : ofReason;
  // If others are away for another reason, the answer denies just the reasons named. If nobody is
  // away, passing `CODES` gives the plain sentence that nobody is.
  if (found.length === 0) return nobodyAway(all.length > 0 ? codes : CODES, d, asked);
  if (!isCounted) return away(found, d, isDay);
  // "Wie viele Tage hat Hugo gefehlt?" asks for none that are only planned.
  const counted = found
    .map((one) => ({ ...one, days: one.days.filter((day) => day <= today || !has(text, "past")) }))
    .filter((one) => one.days.length > 0);
  // The rows show the days after the cut above, so they add up to the figure in the sentence. If
  // all of them were planned ahead, there are no rows and the sum is 0.
  const answer = away(counted, d);
  const days = counted.flatMap((one) => one.days);
  const n = empName(employeeOf(asked));
  const p = isAhead ? t("ab heute") : plabel(span);
  return { ...answer, say: `${withColon(joined(" ", n, p))} ${daysText(days.length)}` };
}

/** What is meant where no time is named. */
function usualSpan({ text, today, found: { emp } }: Asked, isAhead: boolean): Period {
  const days = (from: ISODate, to: ISODate): Period => ({ key: "days", from, to });
  // Ahead means from today through the same number of days that other searches look back.
  if (isAhead) return days(today, addDays(today, A_YEAR));
  // "Wer ist krank?" means now, so the span is today alone, which `awayIn` then treats as a single
  // day.
  if (!emp || !hasAny(text, "count", "past")) return days(today, today);
  // "Wann war er zuletzt krank?"
  const isLast = has(text, "past") && !has(text, "count");
  // "When last" looks back 365 days, across the turn of the year; in January the current year
  // would hold almost nothing. A count such as "Wie oft war er krank?" takes the current year.
  return isLast ? days(addDays(today, -A_YEAR), today) : thisYear(today);
}

function neverAway(found: readonly Absence[], d: string, { text, today }: Asked): Answer {
  // Starts from the staff of today, so those who have left aren't praised for it. Employees are
  // compared as objects, not by id: both lists must come from the same firm data.
  const others = staffOn(firm(), today).filter(
    (person) => !found.some(({ employee }) => employee === person),
  );
  const none = t("{d}: kein Eintrag „{c}“.", { d, c: codesText(codesIn(text)) });
  // The sentence "no entry" becomes a heading: its full stop goes, a colon comes, and the names
  // follow.
  return {
    say: `${withColon(none.replace(/\.$/, ""))} ${others.map(empName).join(", ")}`,
    rows: others.map((person) => ({ t: empName(person), href: employeeLink(person) })),
    more: planLink(),
  };
}

/** Who is away for another reason than those that are named isn't said to be here. */
function nobodyAway(codes: readonly Away[], d: string, asked: Asked): Answer {
  // Empty when the question names no employee, which picks the sentence about nobody.
  const n = empName(employeeOf(asked));
  const none = n
    ? t("{d} ist {n} nicht als abwesend eingetragen.", { d, n })
    : t("{d} ist niemand als abwesend eingetragen.", { d });
  const c = codesText(codes);
  const other = joined(" ", t("{d}: kein Eintrag „{c}“.", { d, c }), n && `(${n})`);
  // Compared by identity: `CODES` itself means that no reason was named. A copy with the same
  // codes would be told as a list of reasons.
  return codes === CODES ? { say: none } : { say: other, more: planLink() };
}

/**
 * Wants a verb of being allowed and, after it, a word for time off, in German, French or Albanian.
 * The checks for `\p{L}` mark the ends of words, as `\b` would see one at letters like "ë" or "é".
 */
const MAY_GO = pattern`
  (?<!\p{L})(?:kann|könnte|darf|können)(?!\p{L}).*(?:urlaub|ferien|frei)(?!\p{L})
  |(?<!\p{L})(?:peu[tx]|puis|pourrait|pouvons)(?!\p{L}).*(?:congés?|vacances|libre|repos)(?!\p{L})
  |(?<!\p{L})(?:mund|muj)\p{L}*(?!\p{L}).*(?:pushim\p{L}*|lir[eë])(?!\p{L})`;

/** "Qui est le prochain en congé ?" */
const NEXT = anyWord`
  als nächste[rs]?, prochaine?(?! (?:semaine|année|fois)), i (?:ardhsh[eë]m|radh[eë]s)`;

/** "Wer war am häufigsten krank?" */
const OFTEN = anyStem`am (?:häufigst|öftest)en, le (?:plus|moins) souvent, m[aeë] shpesh`;

/** "Wer hat dieses Jahr am meisten gefehlt?" is told by everybody's days until today. */
function byDays(asked: Asked): Answer {
  // How much somebody was away is for those who may see the staff, as with the count in `awayIn`.
  if (!canView("staff")) return deny();
  const { text, today } = asked;
  const { from, to } = asked.period ?? thisYear(today);
  const isOfYear = !asked.period || asked.period.key === "yearOf" || has(text, "past");
  // A year still going on is cut at today: asked on 10 June, vacation entered for July doesn't
  // count. A named month keeps its full length unless the question is about the past.
  const isRunning = isOfYear && from <= today && today < to;
  const span: Period = isRunning
    ? { key: "days", from, to: today }
    : (asked.period ?? { key: "days", from, to });
  const codes = codesIn(text);
  const all = absences(firm(), span).filter(({ code }) => codes.includes(code));
  const isLeast = has(text, "least");
  const isOften = OFTEN.test(text);
  // For "least" the whole staff takes part, as those without any entry have the smallest number,
  // 0, and appear in no absence. The set keeps those found in both lists from counting twice.
  const people = new Set([
    ...(isLeast ? staffOn(firm(), isRunning ? today : to) : []),
    ...all.map(({ employee }) => employee),
  ]);
  const sums = [...people]
    .map((person) => {
      const own = all.filter(({ employee }) => employee === person);
      const days = own.reduce((sum, one) => sum + one.days.length, 0);
      // `n` decides the order. Three single days against one absence of ten days: by "how often"
      // it is 3 to 1, by days 3 to 10, so the first place changes hands.
      return { person, own, days, n: isOften ? own.length : days };
    })
    .sort((a, b) => (isLeast ? a.n - b.n : b.n - a.n));
  const [first] = sums;
  const what = codes === CODES ? "" : codesText(codes);
  const d = opening(joined(", ", plabel(span), isOften ? t("am häufigsten") : ""));
  if (!first)
    return {
      say: what
        ? t("{d}: kein Eintrag „{c}“.", { d, c: what })
        : t("{d} ist niemand als abwesend eingetragen.", { d }),
      more: planLink(),
    };
  // All who share the first place are named, not just the one who happens to be sorted first.
  const names = sums.filter(({ n }) => n === first.n).map(({ person }) => empName(person));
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
  // Looks for any reason, not just the one asked about, so that somebody on vacation isn't said to
  // be present when asked whether he is ill.
  const isAway = absences(firm(), { from: day, to: day }).some(
    ({ employee: { id } }) => id === found.emp,
  );
  const answer = crew(asked);
  // If he is away, or no reason was named, what `crew` says stands. Otherwise its rows stay and
  // the sentence says that he isn't entered as away.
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
 * For a single day the span and the link to the plan are left out. `opening` is applied here as
 * well, since `sinceWhen` hands over its label as it is.
 */
const away = (found: readonly Absence[], d: string, isDay = false): Answer => ({
  say: t("{d} abwesend:", { d: opening(d) }),
  rows: found.map(({ employee, code, days }) => ({
    t: empName(employee),
    v: t(AWAY[code]),
    sub: isDay ? undefined : spanText(days),
  })),
  more: isDay ? undefined : planLink(),
});

/**
 * Holds plain negations too, such as "nicht" and "pas". `awayIn` therefore heeds it only where a
 * reason and a person are asked for and no employee is named.
 */
const NEVER = anyWord`
  nie, niemals, nicht, keinen?, jamais, pas, asnj[eë]her[eë]?, kurr[eë], nuk, s['’]?ka`;

/**
 * These phrases contain a word for vacation, so `codesIn` tests them before it looks for single
 * concepts.
 */
const SICK_LEAVE = anyStem`congés? (?:de )?maladie, pushim\p{L}* mjek[eë]sor`;

/** "Wer war krank?" asks for no holidays. */
function codesIn(text: string): readonly Away[] {
  // "Qui est en congé maladie ?"
  if (SICK_LEAVE.test(text)) return ["K", "A"];
  const of = (concept: Concept, ...codes: Away[]) => (has(text, concept) ? codes : []);
  // Several reasons in one question add up: illness and vacation together give K, A and U.
  const named = [...of("ill", "K", "A"), ...of("vacation", "U"), ...of("military", "M")];
  // Must hand out `CODES` itself, not a copy: callers recognize "no reason named" by identity.
  return named.length > 0 ? named : CODES;
}

const EVERYBODY = anyWord`jede[mnrs]?, allen?, chacun, tous, secili\p{L}*, t[eë] gjith\p{L}*, krejt`;

/** "Wer hat noch am meisten Urlaub?" */
function vacationOfAll(y: string, { text, today }: Asked): Answer {
  // Turns the order round: 1 puts the fewest days left first, -1 the most.
  const sign = has(text, "least") ? 1 : -1;
  const left = staffOn(firm(), today).map((employee) => {
    const { U: u } = sumOf(firm(), employee, { from: `${y}-01-01`, to: `${y}-12-31` });
    const a = Number(employee.vacationDays) || 0;
    // Whoever took 27 of 25 days has 0 left, not -2. A missing or unreadable allowance counts as 0
    // as well.
    const r = Math.max(0, a - u);
    const v = `${fmtNum(r, 1)} / ${fmtNum(a, 1)}`;
    return { r, row: { t: empName(employee), v, href: employeeLink(employee) } };
  });
  const isRanked = hasAny(text, "best", "most", "least");
  // "Wer hat noch mehr als 10 Urlaubstage?"
  const limit = limitIn(text);
  // The bound itself is out on both sides: with "mehr als 10", somebody with exactly 10 days left
  // isn't listed.
  const meant = left.filter(({ r }) => !limit || (limit.isLeast ? r > limit.n : r < limit.n));
  // Without a word of ranking the order of the staff stays.
  const shown = isRanked ? meant.toSorted((a, b) => sign * (a.r - b.r)) : meant;
  const bound = limit ? `${limit.isLeast ? ">" : "<"} ${daysText(limit.n)}` : "";
  // With nobody left the bound becomes a heading followed by "niemand", so that the empty list
  // explains itself.
  const who = shown.length > 0 ? bound : `${withColon(bound)} ${t("niemand")}`;
  return {
    say: joined(" ", t("Urlaubstage {y}, die noch übrig sind:", { y }), limit ? who : ""),
    rows: shown.map(({ row }) => row),
    note: t("Gezählt werden die Tage mit „{c}“ in den Stunden.", { c: sym("U") }),
    more: staffLink(),
  };
}

export const vacationLeft: (asked: Asked) => Answer = seenIn(["staff"], (asked) => {
  // Gets this very function to answer with; where it gives nothing, the question is taken as it
  // stands.
  const mine = ofMine(asked, vacationLeft);
  if (mine) return mine;
  const employee = employeeOf(asked);
  // Days that are entered ahead count too.
  const y = (asked.period?.from ?? asked.today).slice(0, 4);
  const year = { from: `${y}-01-01`, to: `${y}-12-31` };
  // Before the firm kept its hours here, nobody has all his days left.
  if (!isKept(year) && !asked.today.startsWith(y))
    return {
      say: t("Keine Stunden eingetragen: {p}.", { p: y }) + whose({ emp: employee?.id }),
      more: staffLink(),
    };
  if (!employee) {
    const isOfAll =
      EVERYBODY.test(asked.text) || hasAny(asked.text, "person", "people", "best", "most", "least");
    // A question about everybody is answered only if no word of it is left over. Otherwise it may
    // have meant somebody who wasn't recognized, and the answer asks for whom.
    const isMeant = isOfAll && leftOut(asked.text, "").length === 0;
    return isMeant ? vacationOfAll(y, asked) : forWhom();
  }
  const { U: u } = sumOf(firm(), employee, year);
  const { period } = asked;
  // The allowance is for a year, so the sentence keeps to the whole year even when a month was
  // named. The days taken in that month get a row of their own.
  const isPart = period && period.key !== "yearOf";
  const a = Number(employee.vacationDays) || 0;
  const r = Math.max(0, a - u);
  return {
    say: t("{n}: {u} von {a} Urlaubstagen {y} genommen, {r} übrig.", {
      ...{ n: empName(employee), u, a: fmtNum(a, 1), y, r: fmtNum(r, 1) },
    }),
    // "Wie viele Urlaubstage hat Sven im Dezember genommen?"
    rows: isPart
      ? [
          {
            t: joined(" ", t(AWAY.U), plabel(period)),
            v: daysText(sumOf(firm(), employee, period).U),
          },
        ]
      : [],
    note: t("Gezählt werden die Tage mit „{c}“ in den Stunden.", { c: sym("U") }),
  };
});
