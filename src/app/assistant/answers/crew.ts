// Who is where, on one day or on several.

import { has, hasAny } from "../../../core/assistant/questions/concepts.ts";
import {
  type Away,
  type DayPlan,
  dayPlan,
  type Stay,
  staffOn,
  stays,
} from "../../../core/assistant/questions/crew.ts";
import {
  asksForAddress,
  isEnoughPeople,
  isListOnly,
  isUnplanned,
} from "../../../core/assistant/questions/intent/phrases.ts";
import { anyWord, everyWord } from "../../../core/assistant/questions/patterns.ts";
import type { Period } from "../../../core/assistant/questions/period/asked.ts";
import { fmtDate, type ISODate } from "../../../core/base/dates.ts";
import { byId } from "../../../core/base/records.ts";
import { address } from "../../../core/sites/site.ts";
import { type Employee, empName } from "../../../core/staff/employee.ts";
import { type TextKey, t, tn, withColon } from "../../base/i18n.ts";
import { canView } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import type { Answer, AnswerRow } from "../answer.ts";
import {
  type Asked,
  dayName,
  leading,
  opening,
  plabel,
  seenIn,
  siteName,
  sitesMeant,
  whose,
} from "./common.ts";

/**
 * The keys are the absence codes and the values are text keys, so a value must go through t before
 * it is shown. The satisfies clause makes the compiler demand a text for each member of Away and
 * refuse a key that is not one.
 */
export const AWAY = {
  U: "Urlaub",
  K: "krank",
  A: "Unfall",
  M: "Militär / Zivilschutz",
} as const satisfies Record<Away, TextKey>;
/**
 * Object.keys is typed as string[], hence the cast. It holds because AWAY is checked against Away
 * in both directions.
 */
export const CODES = Object.keys(AWAY) as Away[];

/**
 * The Set compares employee objects, not names: somebody listed twice appears once, while two
 * people of the same name both stay. Nobody gives an empty string, which callers use to drop a row
 * or to show a dash.
 */
const names = (people: readonly Employee[]) => [...new Set(people)].map(empName).join(", ");
export const daysText = (days: number) => tn(days, "{n} Tag", "{n} Tage");

/**
 * Expects the days in ascending order and at least one of them, as only the two ends are read. The
 * count is of the listed days, not of the calendar span: the 1st, 2nd and 4th give "1st – 4th"
 * with 3 days.
 */
export function spanText(days: readonly ISODate[]): string {
  const [first, last] = [days[0], days.at(-1)];
  return first === last
    ? fmtDate(first)
    : `${fmtDate(first)} – ${fmtDate(last)} · ${daysText(days.length)}`;
}

/**
 * A function, not a constant, so that the role and the language are read anew for each answer.
 */
export const planLink = () =>
  canView("att") ? { label: t("Einsatzplan"), href: "#/anwesenheit" } : undefined;

const placeRow = (id: string) => ({
  t: siteName(byId(firm().sites, id)),
  href: `#/baustellen/${id}`,
});

/**
 * "Wen kann ich am Montag nach Kehl schicken?" and "Wer kann für Luan einspringen?" ask for others than those who are
 * there. Who is there "zur Zeit" needs no time.
 */
export function seeksOthers({ text }: Asked): boolean {
  const plain = text.replace(NOW, " ");
  const isSought = hasAny(plain, "may", "free", "helps");
  const isForThem = isSought || WHO_CAN.test(text) || isUnplanned(text);
  // The question must name a person or people as well; a word for being free or allowed is not
  // enough by itself.
  return (has(text, "person") || has(text, "people")) && isForThem;
}

const NOW = everyWord`zur zeit, n[eë] k[eë]t[eë] koh[eë]`;

/** "Wer kann mir sagen, wer dort ist?" seeks nobody. */
const WHO_CAN = anyWord`
  wer kann(?! mir), qui (?:peut|pourrait)(?! me), kush (?:mund|muj)\p{L}*(?! me m)`;

/** Who is free is told where somebody is sought. */
type IsSought = ((employee: Employee) => boolean) | null;

const sitesIn = ({ found }: Pick<Asked, "found">) => sitesMeant(found).map(({ id }) => id);

export const crew: (asked: Asked) => Answer = seenIn(["sites", "calendar"], (all) => {
  if (isEnoughPeople(all.text)) return enoughPeople(all);
  // The order matters below: isSought keeps the id of the person named, and only then is found
  // emptied. With found left in place, onDay would tell where that person or site is instead of
  // who could step in. If nobody is named, the filter lets everybody pass.
  const isForOthers = seeksOthers(all);
  // Nobody stands in for himself.
  const isSought = isForOthers ? ({ id }: Employee) => id !== all.found.emp : null;
  const asked = isForOthers ? { ...all, found: {} } : all;
  const { period, text, today } = asked;
  // "Wie viele Mitarbeiter hatten wir im Januar?"
  const isCount = has(text, "people") && has(text, "count") && !has(text, "site");
  // Only a period that has ended before today is answered by a head count; one still running or
  // ahead goes on to the plan.
  if (period && isCount && period.to < today && !asked.found.emp) return staffIn(period);
  // A period of a single day has equal ends and goes to onDay, as does a question without a
  // period, which means today.
  return period && period.from < period.to
    ? onDays(asked, period, isSought)
    : onDay(asked, period?.from ?? today, isSought);
});

/** "Haben wir nächste Woche genug Leute für die Büroetage?" needs both: who is there, and who is free. */
function enoughPeople(asked: Asked): Answer {
  // Calls crew again with a fixed question, keeping the period. Neither fixed text may match
  // isEnoughPeople, or the two functions would call each other without end. The emptied found
  // makes this part look at the whole firm.
  const free = crew({ ...asked, text: "Wer ist frei?", found: {} });
  const isAt = sitesIn(asked).length > 0;
  return isAt ? { ...crew({ ...asked, text: "Wer ist dort?" }), also: free } : free;
}

function staffIn(period: Period): Answer {
  // Counts the staff of the period's last day alone, whereas onDays also takes in those of the
  // first day and whoever has a stay in between.
  const staff = staffOn(firm(), period.to);
  const href = canView("staff") ? "#/mitarbeiter" : undefined;
  const rows = staff.map((person) => ({ t: empName(person), href }));
  return { say: `${t("{n} Mitarbeiter", { n: staff.length })} (${plabel(period)})`, rows };
}

function onDay(asked: Asked, day: ISODate, isSought: IsSought): Answer {
  const { text, period, today } = asked;
  const d = dayName(day, today);
  const plan = dayPlan(firm(), day);
  const { places, inFirm, absent, free } = plan;
  const more = planLink();
  // A named person comes before named sites: if the question has both, the answer is about the
  // person.
  if (asked.found.emp) return { ...whereabouts(plan, asked.found.emp, d, text), more };
  const sites = sitesIn(asked);
  if (sites.length > 0) return { ...atSites(plan, asked, d), more };
  const away = absent.map(({ employee, code }) => `${empName(employee)} (${t(AWAY[code])})`);
  const unplanned = {
    t: t("Ohne Einsatz"),
    v: names(isSought ? free.filter(isSought) : free),
  };
  // Empty groups are dropped. When somebody is sought, the unplanned are left out here because
  // they head the final rows instead, with a dash if there are none.
  const others = [
    { t: t("In der Firma"), v: names(inFirm) },
    { t: t("Abwesend"), v: away.join(", ") },
    ...(isSought ? [] : [unplanned]),
  ].filter(({ v }) => v);
  const onSites = [...places.values()].flat().length;
  const n = onSites + inFirm.length;
  // Adds up all four groups, so each employee must stand in just one of them. With 5 on sites, 1
  // in the firm, 2 absent and 3 free, n is 6 and m is 11; a count of those on sites says 5 of 11.
  const m = n + absent.length + free.length;
  const sayOnSites = t("{d}: {n} von {m} Mitarbeitenden auf Baustellen.", { d, n: onSites, m });
  // "Wer ist heute nicht auf der Baustelle?"
  if (has(text, "not") && has(text, "site") && !isSought)
    return { say: sayOnSites, rows: others, more };
  // "Welche Baustelle hat die meisten Leute?"
  const isRanked = has(text, "site") && hasAny(text, "most", "best");
  // With no site occupied there is nothing to rank, and the general answer below is given.
  if (isRanked && places.size > 0 && !isSought) return { ...byNumber(plan, d), more };
  const planned = countsOnSites(asked)
    ? sayOnSites
    : t("{d}: {n} von {m} Mitarbeitenden eingeplant.", { d, n, m });
  // "Wie viele Mitarbeiter haben wir?" asks for no day: on a Sunday nobody is planned.
  const asksForAll = !period && (hasAny(text, "count", "list", "which") || isListOnly(text));
  const isStaff = asksForAll && has(text, "people") && !isSought && !has(text, "site");
  return {
    say: isStaff ? `${t("{n} Mitarbeiter", { n: m })}. ${planned}` : planned,
    rows: [
      ...(isSought ? [{ ...unplanned, v: unplanned.v || "–" }] : []),
      ...[...places].map(([id, people]) => ({ ...placeRow(id), v: names(people) })),
      ...others,
    ],
    more,
  };
}

/** In a town with several sites none of them stands for all. */
const nobodyHere = ({ found }: Asked, d: string): Answer => ({
  say: t("{d}: Hier ist niemand eingeplant.", { d }) + (found.town ? whose(found) : ""),
  rows: found.town ? [] : sitesIn({ found }).slice(0, 1).map(placeRow),
});

function atSites({ places }: DayPlan, asked: Asked, d: string): Answer {
  // Sites that are meant but have nobody that day get no row; only if none is left does nobodyHere
  // answer.
  const here = sitesIn(asked).filter((id) => places.has(id));
  if (here.length === 0) return nobodyHere(asked, d);
  const people = names(here.flatMap((id) => places.get(id) ?? []));
  return { say: `${withColon(d)} ${people}.`, rows: here.map(placeRow) };
}

function byNumber({ places }: DayPlan, d: string): Answer {
  // Spreading the map makes a new array, so sorting leaves the plan untouched. Sites with equal
  // numbers keep the plan's order.
  const sorted = [...places].sort(([, a], [, b]) => b.length - a.length);
  const first = leading(sorted, ([, own]) => own.length).map(([id]) => placeRow(id).t);
  const n = sorted[0]?.[1].length ?? 0;
  return {
    say: `${withColon(d)} ${first.join(", ")} (${t("{n} Mitarbeiter", { n })})`,
    rows: sorted.map(([id, people]) => ({ ...placeRow(id), v: names(people) })),
  };
}

/** "Wie viele Leute sind morgen auf Baustellen?" leaves out who is in the firm. */
const countsOnSites = ({ text }: Asked) => has(text, "site") && has(text, "count");

/** Where one of them is. */
function whereabouts(
  { places, inFirm, absent }: DayPlan,
  id: string,
  d: string,
  text: string,
): Answer {
  const isMeant = (employee: Employee) => employee.id === id;
  const say = (where: string) =>
    `${withColon(d)} ${empName(byId(firm().employees, id))} – ${where}`;
  // The defaults cover a person who is on no site: place is then undefined and the search goes on
  // with absences, then the firm. Somebody on several sites would be told at the first one only.
  const [place, people = []] = [...places].find(([, people]) => people.some(isMeant)) ?? [];
  if (place) {
    const site = byId(firm().sites, place);
    const rows = [{ ...placeRow(place), v: names(people) }];
    const where = site && asksForAddress(text) ? [{ t: t("Adresse"), v: address(site) }] : [];
    return { say: say(siteName(site)), rows: [...rows, ...where] };
  }
  const away = absent.find(({ employee }) => isMeant(employee));
  if (away) return { say: say(t(AWAY[away.code])) };
  return { say: say(inFirm.some(isMeant) ? t("In der Firma") : t("Ohne Einsatz")) };
}

// ---- Several days ----

function onDays(asked: Asked, period: Period, isSought: IsSought): Answer {
  const { emp } = asked.found;
  const d = opening(plabel(period));
  const all = stays(firm(), period);
  const more = planLink();
  if (emp) {
    // One person may have several stays, each becoming a row with its own span; the name alone is
    // said then, as the rows tell the rest.
    const own = all.filter(({ employee }) => employee.id === emp);
    const name = empName(byId(firm().employees, emp));
    const say = `${withColon(d)} ${own.length > 0 ? name : `${name} – ${t("Ohne Einsatz")}`}`;
    const rows = own.map((stay) => ({
      ...{ ...placeOf(stay), v: beside(stay, all), sub: spanText(stay.days) },
    }));
    return { say, rows, more };
  }
  const sites = sitesIn(asked);
  if (sites.length > 0) {
    const here = all.filter(({ site = "" }) => sites.includes(site));
    if (here.length === 0) return { ...nobodyHere(asked, d), more };
    // The sentence names each person once, while the rows below keep one per stay, so somebody
    // with two stays has two rows.
    const people = names(here.map(({ employee }) => employee));
    const rows = here.map((stay) => ({
      ...{ ...placeOf(stay), v: empName(stay.employee), sub: spanText(stay.days) },
    }));
    return { say: `${withColon(d)} ${people}.`, rows, more };
  }
  const away = all.filter(({ code }) => code);
  const working = all.filter(({ code }) => !code);
  // Keyed by site, so stays without one share the key undefined and end up in a single row for the
  // firm.
  const places = new Map(working.map((stay) => [stay.site, placeOf(stay)]));
  const rows = [...places].map(([id, row]) => ({
    ...row,
    v: names(working.flatMap((stay) => (stay.site === id ? stay.employee : []))),
  }));
  const isCounted = ({ site }: Stay) => Boolean(site) || !countsOnSites(asked);
  // Counts people, not stays: somebody on two sites in the same week adds 1. Stays in the firm
  // count too, unless the question is how many are on sites.
  const n = new Set(working.filter(isCounted).map(({ employee }) => employee)).size;
  // Whoever came or left in it was there, too.
  const staff = [
    ...new Set([
      ...[period.from, period.to].flatMap((day) => staffOn(firm(), day)),
      ...all.map(({ employee }) => employee),
    ]),
  ];
  const m = staff.length;
  // Free means without any stay in the whole period. One planned or absent day is enough to be
  // left out, even if the other days are open.
  const free = staff.filter((one) => !all.some(({ employee }) => employee === one));
  const unplanned = { t: t("Ohne Einsatz"), v: names(isSought ? free.filter(isSought) : free) };
  return {
    say: countsOnSites(asked)
      ? t("{d}: {n} von {m} Mitarbeitenden auf Baustellen.", { d, n, m })
      : t("{d}: {n} von {m} Mitarbeitenden eingeplant.", { d, n, m }),
    rows: [
      ...(isSought ? [{ ...unplanned, v: unplanned.v || "–" }] : []),
      ...rows,
      ...away.map((stay) => ({
        ...{ t: placeOf(stay).t, v: empName(stay.employee), sub: spanText(stay.days) },
      })),
      ...(isSought || !unplanned.v ? [] : [unplanned]),
    ],
    more,
  };
}

/** Who is at the same site on these days, and on how many of them if not on all. */
function beside({ site, days }: Stay, all: readonly Stay[]): string {
  // Adds up the shared days per colleague over all his stays at this site. For a stay of 5 days, a
  // colleague with 2 and 1 days in common is shown with 3 days, one with all 5 without a number.
  // The stay itself is in the list as well, so its own employee is named too. Without a site
  // nothing matches and the text is empty.
  const shared = new Map<Employee, number>();
  for (const other of all.filter((one) => site && one.site === site)) {
    const n = other.days.filter((day) => days.includes(day)).length;
    if (n > 0) shared.set(other.employee, (shared.get(other.employee) ?? 0) + n);
  }
  return [...shared]
    .map(([one, n]) => empName(one) + (n < days.length ? ` (${daysText(n)})` : ""))
    .join(", ");
}

/**
 * A site takes precedence over a code; with neither, the stay counts as being in the firm.
 */
const placeOf = ({ site, code }: Stay): AnswerRow =>
  site ? placeRow(site) : { t: code ? t(AWAY[code]) : t("In der Firma") };
