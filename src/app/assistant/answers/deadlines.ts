// What has to be done by a day.

import { OR } from "../../../core/assistant/questions/compared.ts";
import {
  type Concept,
  conceptsIn,
  has,
  hasAny,
} from "../../../core/assistant/questions/concepts.ts";
import { isNobody } from "../../../core/assistant/questions/intent/intents.ts";
import { isLeaving } from "../../../core/assistant/questions/intent/phrases.ts";
import { isUsual } from "../../../core/assistant/questions/leftOut.ts";
import { findPart } from "../../../core/assistant/questions/names.ts";
import { anyWord, pattern } from "../../../core/assistant/questions/patterns.ts";
import type { Period } from "../../../core/assistant/questions/period/asked.ts";
import { norm, oneOf, words } from "../../../core/assistant/words/text.ts";
import { addDays, fmtDate, type ISODate, todayISO } from "../../../core/base/dates.ts";
import { byId } from "../../../core/base/records.ts";
import { compare, joined } from "../../../core/base/text.ts";
import type { Area, Deadline } from "../../../core/deadlines/deadline.ts";
import { custName } from "../../../core/sales/customer.ts";
import { empName } from "../../../core/staff/employee.ts";
import { type TextKey, t, tn, withColon } from "../../base/i18n.ts";
import { canView } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import { collect } from "../../fleet/deadlines/gather.ts";
import type { Answer } from "../answer.ts";
import { without } from "../heeded.ts";
import {
  type Asked,
  listed,
  nothing,
  plabel,
  seenIn,
  siteName,
  sitesMeant,
  within,
} from "./common.ts";
import { isVehicle, vehicleIn } from "./fleet.ts";
import { licence } from "./people.ts";

/** What is told of one. */
type Due = Pick<Deadline, "title" | "sub" | "date" | "href">;

const SHOWN = 10;
/** Days ahead, when the question names no period. */
const SOON = 14;
const A_YEAR = 365;
const EVER = 36_500;

export const deadlines = seenIn(["deadlines"], (asked) => {
  const { text, period } = asked;
  // "Wann ist die Meldung an die SOKA fällig?"
  const isOther = !isNobody(asked.found) || has(text, "vehicle") || isVehicle(text);
  const called = isOther || !asksForDay(text) ? null : deadlineCalled(asked);
  if (called) return called;
  const { n, isMeant: isHis } = whose(asked);
  // "Welche Fristen sind überfällig?"
  const isOver = OVER.test(text);
  const isMeant = (due: Due) => isHis(due) && (!isOver || due.date < todayISO());
  const w = joined(", ", n, period ? plabel(period) : "");
  // "Haben wir eine Wartung oder eine andere Frist?"
  const isAny = OR_ANY.test(text);
  if (isAny) return tell(inTime(asked, n).filter(isMeant), w);
  const asksForKind = KINDS.some(([concept]) => has(text, concept));
  if ((has(text, "contract") || isLeaving(text)) && !asksForKind) {
    const own = contracts(asked).filter(isMeant);
    const isOfStaff = asked.found.emp || asksForStaff(text);
    return own.length === 0 && isOfStaff
      ? none(n || t("Mitarbeiter"), t("Austritt"), period)
      : tell(own, w);
  }
  if (!has(text, "vehicle") && !asksForKind) {
    const due = inTime(asked, n).filter(isMeant);
    // "Was müssen wir noch bestellen?"
    const [said] = ORDER.exec(text) ?? [];
    const orders = said ? due.filter(({ title }) => ORDER.test(title)) : [];
    if (orders.length > 0) return tell(orders, joined(", ", said, w));
    if (said) return without(said, tell(due, w));
    const paper = has(text, "licence")
      ? t("Führerschein")
      : has(text, "paper") && t("Ausweise und Nachweise");
    // Most are for life: "Wann läuft sein Führerschein ab?"
    const held = due.length === 0 && has(text, "licence") ? (licence(asked).rows ?? []) : [];
    if (held.length > 0)
      return { ...none(joined(" – ", t("Führerschein"), n), t("Gültig bis"), period), rows: held };
    if (due.length === 0 && paper) return none(n || t("Mitarbeiter"), paper, period);
    return n || isOver || paper ? tell(due, w) : allOf(due, period);
  }
  // Who asks for a vehicle's inspection wants its day, however far that is.
  const all = dueIn(asked, n ? EVER : A_YEAR, "fahrzeug").filter(isMeant);
  // In the period that is asked for there may be none.
  const kind = kindIn(text, dueIn({ ...asked, period: null }, EVER, "fahrzeug").filter(isMeant));
  const named = KINDS.filter(([concept]) => has(text, concept)).map(([, title]) => t(title));
  const isNamed = ({ title }: Due) => named.some((one) => title.startsWith(one));
  const isOfSeveral = named.length > 1 && all.some(isNamed);
  const ofKind = isOfSeveral
    ? all.filter(isNamed)
    : kind
      ? all.filter(({ title }) => title === kind)
      : all;
  const near = has(text, "soon") && !isOfSeveral ? ofKind.filter(({ date }) => isSoon(date)) : [];
  const due = near.length > 0 ? near : ofKind;
  // "Wann läuft die Versicherung vom Anhänger ab?", when none is entered
  const lacking = KINDS.filter(([concept]) => has(text, concept)).map(([, title]) => t(title));
  if (kind || lacking.length === 0 || due.length === 0) return tell(due, w);
  const c = lacking.join(" / ");
  const told = tell(due, n && period ? plabel(period) : n ? "" : w);
  return n
    ? { ...told, say: `${t("{d}: kein Eintrag „{c}“.", { d: n, c })} ${told.say}` }
    : without(c, told);
});

const ORDER = anyWord`(?:nach|zu)?(?:zu)?bestell\p{L}*, abrufen, (?:re)?commander, porosit\p{L}*`;

/** Other deadlines, beside the kind that is named */
const TERM = oneOf(
  "(?:andere )?(?:fristen|frist|termine?), échéances?, délais?, afate?, afatet?, détyra",
);
const OR_ANY = pattern`
  (?<!\p{L})${OR} (?:\p{L}+ ){0,2}${TERM}(?!\p{L})
  |(?<!\p{L})${TERM} ${OR}(?!\p{L})`;

/** "Bei wem läuft der Vertrag aus?" */
const asksForStaff = (text: string) => hasAny(text, "whom", "people", "work") || WHOSE.test(text);
const WHOSE = anyWord`
  wessen, (?:bei|von) (?:irgend)?(?:jemand|wem)\p{L}*, (?:chez|de) quelqu['’]un,
  (?:te |i )?diku(?:sh|jt), arbeitsvertr\p{L}*, contrats? de travail,
  kontrat\p{L}* (?:e |t[eë] )?pun[eë]s`;

/** Of one kind there are none, though others may be due. */
const none = (n: string, c: string, period: Period | null): Answer => ({
  say: joined(" ", t("{d}: kein Eintrag „{c}“.", { d: n, c }), period ? `(${plabel(period)})` : ""),
  more: LINK(),
});

const OVER = anyWord`
  überfällig\p{L}*, verpasst\p{L}*, versäumt\p{L}*, abgelaufen\p{L}*, dépassée?s?, expirée?s?,
  échues?, en retard, me vones[eë], t[eë] kaluara?, kan[eë]? (?:kalu|skadu)\p{L}*,
  ka (?:kalu|skadu)\p{L}*, t[eë] skaduara?`;

/** Leases, insurances and whatever is called so, however far away; and who leaves the firm. */
function contracts(asked: Asked): Due[] {
  const span = asked.period ?? { from: asked.today, to: addDays(asked.today, EVER) };
  // "Bei wem läuft der Vertrag aus?"
  const isOfStaff = asksForStaff(asked.text);
  const usual = [t("Versicherung"), t("Leasing oder Miete"), t("Kündigungsfrist: {n}", { n: "" })];
  // Nor are the tasks of an office contracts, nor what is to be done for somebody who is ill.
  const isContract = ({ title, area }: Deadline) =>
    has(title, "contract")
      ? !isOfStaff || area === "personal"
      : !isOfStaff && usual.some((name) => title.startsWith(name.trim()));
  const leaving = firm().employees.flatMap((employee): Due[] => {
    const { id, endDate: date } = employee;
    if (!date || !within(span, date)) return [];
    return [
      {
        date,
        title: t("Austritt"),
        sub: empName(employee),
        href: `#/mitarbeiter/${id}`,
      },
    ];
  });
  return [...dueIn(asked, EVER).filter(isContract), ...(canView("staff") ? leaving : [])].sort(
    (a, b) => compare(a.date, b.date),
  );
}

/** "Bei wem läuft ein Schein ab?" asks for those of people, however far away. */
const inTime = (asked: Asked, n: string) =>
  has(asked.text, "paper") || has(asked.text, "licence")
    ? dueIn(asked, EVER, "personal")
    : dueIn(asked, n ? EVER : SOON);

/** "Bis wann muss die Meldung an die SOKA raus?" names what is due, "Wer ist Ersthelfer?" a paper of somebody. */
export function deadlineCalled(asked: Asked): Answer | null {
  if (!canView("deadlines")) return null;
  // "Lohnnachweis" is one of them, though "Lohn" and "Nachweis" are usual words.
  const isOwn = (word: string) =>
    !isUsual(word) || (word.length > LONG && conceptsIn(word).size === 0);
  const said = [
    ...words(asked.text).filter((word) => word.length >= LEAST && isOwn(word)),
    // "Wann ist die nächste Frist bei der BG?"
    ...(asked.typed.match(/(?<!\p{L})\p{Lu}{2,3}(?!\p{L})/gu) ?? []).map(norm),
  ];
  const calledBy = ({ title, sub }: Deadline) => {
    const own = words(`${title} ${sub}`);
    // "Duschrinnen nachbestellen"
    const isSaid = (word: string) =>
      own.some((other) => other === word || (word.length > LEAST && other.endsWith(word)));
    return said.filter(isSaid).length;
  };
  const all = asksForDay(asked.text) ? dueIn(asked, A_YEAR) : [];
  const most = Math.max(1, ...all.map(calledBy));
  // "Wer muss die Rinnen bestellen?"
  const isTask = has(asked.text, "obliged");
  const named = asksForDay(asked.text)
    ? all.filter((due) => calledBy(due) === most)
    : has(asked.text, "person")
      ? dueIn(asked, EVER, isTask ? undefined : "personal").filter(
          (due) => calledBy(due) === said.length,
        )
      : [];
  return said.length > 0 && named.length > 0 ? tell(named) : null;
}
const LEAST = 4;
const LONG = 9;

/** "Frist SOKA-BAU", "Afati i SOKA-BAU" */
const asksForDay = (text: string) => has(text, "when") || ONE_TERM.test(text);
const ONE_TERM = anyWord`frist, (?:abgabe|melde)(?:frist|termin), délai, échéance, afati[nt]?`;

/** In the period that is asked for, else in the days ahead; and what is late, whatever is asked for. */
export function dueIn({ period, today }: Asked, ahead: number, only?: Area): readonly Deadline[] {
  const span = period ?? { from: today, to: addDays(today, ahead) };
  return collect().filter(
    ({ date, area }) => date && (!only || area === only) && (date < today || within(span, date)),
  );
}

const isSoon = (date: ISODate) => date <= addDays(todayISO(), SOON);

const soonText = (n: number) =>
  tn(n, "{n} Frist ist fällig oder läuft bald ab:", "{n} Fristen sind fällig oder laufen bald ab:");

/** Whatever is due, of no kind and of nobody. */
function allOf(due: readonly Due[], period: Period | null): Answer {
  const told =
    due.length > 0
      ? listOf(soonText(due.length), due)
      : { say: t("Nichts läuft ab und nichts ist überfällig.") };
  const p = period ? joined(", ", plabel(period), lateText(due)) : "";
  return p ? { ...told, note: `${withColon(t("Zeitraum"))} ${p}` } : told;
}

const lateText = (due: readonly Due[]) => {
  const n = due.filter(({ date }) => date < todayISO()).length;
  return n > 0 ? t("{n} überfällig", { n }) : "";
};

const LINK = () => ({ label: t("Fristen"), href: "#/fristen" });

const listOf = (say: string, due: readonly Due[]): Answer => ({
  say,
  ...listed(due, SHOWN, ({ title, sub, date, href }) => ({
    ...{ t: title, v: fmtDate(date), sub, href, bad: date < todayISO() },
  })),
  more: LINK(),
});

export function tell(due: readonly Due[], n = ""): Answer {
  if (due.length === 0) return nothing(t("Nichts läuft ab und nichts ist überfällig."), n, LINK());
  const isLate = due.every(({ date }) => date < todayISO());
  const p = joined(", ", n, n && !isLate ? lateText(due) : "");
  const say = isLate
    ? tn(due.length, "{n} Frist ist überfällig:", "{n} Fristen sind überfällig:")
    : due.every(({ date }) => isSoon(date))
      ? soonText(due.length)
      : tn(due.length, "{n} Frist:", "{n} Fristen, nach Datum:");
  return listOf(p ? withColon(`${say.replace(/\s?:$/, "")} (${p})`) : say, due);
}

interface Owner {
  /** His name, empty when the question names nobody. */
  n: string;
  isMeant(deadline: Due): boolean;
}

/** The vehicle, the site or the person whose deadlines are asked for. */
function whose({ text, found }: Asked): Owner {
  const at =
    (address: string) =>
    ({ href }: Due) =>
      href.split("?")[0] === address;
  const all = { n: "", isMeant: () => true };
  // "Wann ist beim Transit die nächste Wartung?"
  if (has(text, "vehicle") || (isNobody(found) && isVehicle(text))) {
    const vehicle = vehicleIn(text);
    return vehicle ? { n: vehicle.name, isMeant: at(`#/fuhrpark/${vehicle.id}`) } : all;
  }
  const site = byId(firm().sites, found.site);
  if (site) return { n: siteName(site), isMeant: at(`#/baustellen/${site.id}`) };
  const employee = byId(firm().employees, found.emp);
  // "Welche Fristen gibt es für Faller?" asks for those of his sites.
  const own = sitesMeant(found);
  if (!employee && (found.cust || found.town))
    return {
      n: found.town || custName(byId(firm().customers, found.cust)),
      isMeant: (due) => own.some(({ id }) => at(`#/baustellen/${id}`)(due)),
    };
  if (!employee) return all;
  const n = empName(employee);
  const isOwn = at(`#/mitarbeiter/${employee.id}`);
  return { n, isMeant: (deadline) => isOwn(deadline) || deadline.sub.split(" · ").includes(n) };
}

/** "TÜV" is called otherwise in the list. */
const KINDS = [
  ["inspection", "Fahrzeugprüfung"],
  ["insured", "Versicherung"],
  ["garage", "Wartung und Service"],
  ["tyres", "Reifenwechsel"],
  ["leased", "Leasing oder Miete"],
] as const satisfies [Concept, TextKey][];

/** "Wann ist Reifenwechsel?" */
function kindIn(text: string, due: readonly Deadline[]): string | null {
  const named = KINDS.filter(([concept]) => has(text, concept)).map(([, title]) => t(title));
  const titles = [...new Set(due.map(({ title }) => title))];
  // The "Vignette" is an "Autobahnvignette".
  const said = words(text).filter((word) => word.length > 5);
  const compounds = words(titles.join(" ")).filter((word) =>
    said.some((end) => word.endsWith(end)),
  );
  const asked = [text, ...named, ...compounds].join(" ");
  const found = findPart(
    asked,
    titles.map((title) => ({ id: title, names: [title] })),
  );
  // A paper of the vehicle may tell it, too: "Versicherungspolice".
  return found ?? titles.find((title) => named.some((kind) => title.startsWith(kind))) ?? null;
}
