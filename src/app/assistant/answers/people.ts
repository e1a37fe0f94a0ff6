// What is known of those who work here: how to reach them, dates, licences and wages.

import { has, hasAny } from "../../../core/assistant/questions/concepts.ts";
import { staffOn, sumOf } from "../../../core/assistant/questions/crew.ts";
import { rankIn } from "../../../core/assistant/questions/extreme.ts";
import { asksForNewStaff, keptIn } from "../../../core/assistant/questions/intent/phrases.ts";
import { anyWord } from "../../../core/assistant/questions/patterns.ts";
import { matchesAny, norm, readings, stems, words } from "../../../core/assistant/words/text.ts";
import { addDays, fmtDate } from "../../../core/base/dates.ts";
import { fmtMoney, toCents } from "../../../core/base/money.ts";
import { callLink } from "../../../core/base/phone.ts";
import { compare, joined } from "../../../core/base/text.ts";
import { hourCost } from "../../../core/sites/result.ts";
import { type Employee, empName } from "../../../core/staff/employee.ts";
import { t, withColon } from "../../base/i18n.ts";
import { canView, isAdmin } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import { payOf } from "../../staff/pay.ts";
import { payRows } from "../../staff/state.ts";
import type { Answer, AnswerRow } from "../answer.ts";
import {
  type Asked,
  deny,
  employeeLink,
  employeeOf,
  forWhom,
  hoursText,
  leading,
  plabel,
  seenIn,
  staffLink,
  thisMonth,
  whose,
  within,
} from "./common.ts";

/**
 * Answers questions about staff with a sentence, rows and mostly a link. The employee answer looks
 * for one named person first; where there is none, the topic picks a list over the staff of today
 * instead: birthdays, ages, entries or homes. Contacts of everybody, certificates and licences
 * have exported answers of their own. Rights shape each path: pay is for admins only, while dates,
 * addresses, papers and licences ask for the dossier right. The staff is read anew from the firm
 * for the day of the question, so nothing is kept between calls.
 */
const A_YEAR = 365;
/**
 * The keys are both the fields that keptIn finds in a question and fields of the employee; the
 * values are German texts that go through t.
 */
const KEPT = { healthInsurer: "Krankenkasse", iban: "IBAN" } as const;

/**
 * A named person wins over the lists, so "Wann hat Luan Geburtstag?" gives his card and not the
 * calendar. Without a person the order of the checks settles questions that touch two topics:
 * birthday goes before age, age before entry, entry before contact. What fits none of them ends in
 * forWhom.
 */
export const employee = seenIn(["staff"], (asked) => {
  const person = employeeOf(asked);
  if (!person && has(asked.text, "birthday")) return birthdays(asked);
  const isOfAge = has(asked.text, "eldest") || has(asked.text, "youngest");
  if (!person && isOfAge) return ages(asked);
  if (!person && (has(asked.text, "withUs") || asksForNewStaff(asked.text))) return entries(asked);
  if (!person && has(asked.text, "contact")) return homes(asked);
  if (!person) return forWhom();
  // "Was kostet uns Luan in der Stunde?"
  const isCost = has(asked.text, "hours") && (has(asked.text, "price") || has(asked.text, "spent"));
  // Hours together with a price or spending mean the cost of an hour. That tells about pay as much
  // as the wage does, so both stand behind the admin check, which refuses the whole answer and not
  // just a row.
  const asksForPay = has(asked.text, "wage") || isCost;
  if (asksForPay && !isAdmin()) return deny();
  const kept = keptIn(asked.text);
  // An insurer or IBAN asked for without the right refuses everything, whereas dates and address
  // are merely left off the card.
  if (kept.length > 0 && !canView("dossier")) return deny();
  const month = thisMonth(asked.today);
  const { phone, email, job, birthDate, startDate, street, zip, city } = person;
  // "Wann hat er Geburtstag?", "Seit wann ist er bei uns?"
  const asksForDates = hasAny(asked.text, "personal", "began", "came", "hired", "long", "withUs");
  // Two of the three conditions are the same for both rows: they empty the list at once, while v
  // drops just the date that isn't entered.
  const dates = [
    { t: t("Geburtsdatum"), v: fmtDate(birthDate) },
    { t: t("Eintritt"), v: fmtDate(startDate) },
  ].filter(({ v }) => asksForDates && canView("dossier") && v);
  const asksForWays = has(asked.text, "contact");
  const address =
    asksForWays && canView("dossier") ? joined(", ", street, joined(" ", zip, city)) : "";
  // On each card, whatever was asked, and for the month of today even if the question names
  // another period.
  const hours = {
    t: t("Stunden {p}", { p: plabel(month) }),
    v: hoursText(sumOf(firm(), person, month).h),
  };
  return {
    say: joined(" · ", empName(person), job),
    rows: [
      ...(isCost ? [{ t: t("Lohnkosten je Stunde"), v: costOf(person) }] : []),
      ...(asksForPay ? payRowsOf(person, asked) : []),
      ...kept.map(({ field }) => ({ t: t(KEPT[field]), v: person[field] || "–" })),
      ...dates,
      ...(phone ? [{ t: t("Telefon"), v: phone, href: callLink(phone) }] : []),
      ...(asksForWays && email ? [{ t: t("E-Mail"), v: email, href: `mailto:${email}` }] : []),
      ...(address ? [{ t: t("Adresse"), v: address }] : []),
      hours,
    ],
    more: { label: t("Öffnen"), href: employeeLink(person) },
  };
});

/** With what the firm pays on top, as the costs of a site count it. */
const costOf = (person: Employee) => fmtMoney(toCents(hourCost(person, firm().settings.payroll)));

/** What he earns, and what that came to in a month that is asked for. */
function payRowsOf(person: Employee, { period }: Asked) {
  const rows = [{ t: t("Lohn"), v: payOf(person) }];
  // Only a period of one month adds the gross wage. With any other period, or none, the wage
  // stands alone.
  if (period?.key !== "monthOf" && period?.key !== "month") return rows;
  // Payroll is looked up by year and month: a period from 2026-03-01 gives 2026-03. Somebody
  // without a row in that month gets a dash.
  const own = payRows(period.from.slice(0, 7)).find(({ employee }) => employee.id === person.id);
  const gross = own ? fmtMoney(own.result.gross) : "–";
  return [...rows, { t: joined(" ", t("Bruttolohn"), plabel(period)), v: gross }];
}

/** Of all who work here, the next one first. */
function birthdays({ period, today }: Asked): Answer {
  if (!canView("dossier")) return deny();
  // Without a period the span covers 365 days with today as the first: from 2026-03-10 it ends on
  // 2027-03-09, so a birthday of today doesn't come again at the end.
  const span = period ?? { from: today, to: addDays(today, A_YEAR - 1) };
  const year = Number(span.from.slice(0, 4));
  // Each birthday is set into the first year of the span and the one after, as a span may cross
  // New Year. From 2026-12-20 to 2027-01-10, somebody born on 1990-01-05 yields 2026-01-05, which
  // is outside, and 2027-01-05, which stays. An empty birth date makes a bare year here and is
  // dropped by the filter.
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

/**
 * Needs rows in order, the wanted one first. The value of the first row follows once in brackets,
 * behind all names that leading picks by v.
 */
const firstOf = (rows: readonly AnswerRow[]) =>
  rows[0]
    ? `${leading(rows, ({ v }) => v)
        .map((row) => row.t)
        .join(", ")} (${rows[0].v})`
    : "–";

/** "Wer ist der jüngste Mitarbeiter?" Who came first is told, too: either may be meant. */
function ages({ text, today }: Asked): Answer {
  if (!canView("dossier")) return deny();
  const sign = has(text, "youngest") ? -1 : 1;
  // People without a birth date go first, since an empty text would sort before each real date and
  // be told as the eldest. For the youngest the sign turns the order: 2001-09-12 then comes before
  // 1970-05-01.
  const rows = staffOn(firm(), today)
    .filter(({ birthDate }) => birthDate)
    .sort((a, b) => sign * compare(a.birthDate, b.birthDate))
    .map((person) => ({
      ...{ t: empName(person), v: fmtDate(person.birthDate), href: employeeLink(person) },
      sub: person.startDate ? joined(" ", t("Eintritt"), fmtDate(person.startDate)) : undefined,
    }));
  return {
    say: `${withColon(t("Geburtsdatum"))} ${firstOf(rows)}`,
    rows,
    more: staffLink(),
  };
}

/** Who has been here for longest comes first, or who came last. */
function entries({ text, today, period }: Asked): Answer {
  if (!canView("dossier")) return deny();
  // Without "newest" in the question the earliest entry leads, also where no rank is asked for at
  // all.
  const sign = rankIn(text) === "newest" ? -1 : 1;
  const rows = staffOn(firm(), today)
    .filter(({ startDate }) => startDate && (!period || within(period, startDate)))
    .sort((a, b) => sign * compare(a.startDate, b.startDate))
    .map((person) => ({
      ...{ t: empName(person), v: fmtDate(person.startDate), href: employeeLink(person) },
    }));
  // With a period everybody who came in it is named; without one only the head of the list.
  return {
    say: period
      ? `${withColon(`${t("Eintritt")} ${plabel(period)}`)} ${rows.map((row) => row.t).join(", ") || t("niemand")}`
      : `${withColon(t("Eintritt"))} ${firstOf(rows)}`,
    rows,
    more: staffLink(),
  };
}

/** "Wer wohnt in Kehl?" */
function homes({ text, today }: Asked): Answer {
  if (!canView("dossier")) return deny();
  const said = words(text);
  const staff = staffOn(firm(), today).filter(({ city }) => city);
  // One shared word is enough for a town of several words. If nobody matches, the sentence names
  // no one and the rows show where everybody lives.
  const near = staff.filter(({ city }) => words(city).some((word) => said.includes(word)));
  const own = near.length > 0 ? near : staff;
  return {
    say: joined(" ", withColon(t("Mitarbeiter")), near.map(empName).join(", ")),
    rows: own.map((person) => ({
      ...{ t: empName(person), v: joined(" ", person.zip, person.city) },
      href: employeeLink(person),
    })),
  };
}

const MAIL = /mail|courriel/iu;
const HOME = /adres|anschrift/iu;

/** "Telefonnummern der Mitarbeiter" */
export const staffContacts = seenIn(["staff"], ({ text, today }) => {
  // "Mailadressen" matches both patterns, so mail has to rule out the home address. Only the home
  // address asks for the dossier right; phone and e-mail don't.
  const asksForHome = HOME.test(text) && !MAIL.test(text);
  if (asksForHome && !canView("dossier")) return deny();
  const reached = ({ phone, email, street, zip, city }: Employee) => {
    if (asksForHome) return joined(", ", street, joined(" ", zip, city));
    return MAIL.test(text) ? email : phone;
  };
  return {
    say: t("Mitarbeiter"),
    rows: staffOn(firm(), today).map((person) => ({
      ...{ t: empName(person), v: reached(person) || "–", href: employeeLink(person) },
    })),
    more: staffLink(),
  };
});

/** Papers that people have to show on a site */
const CERTIFICATE = anyWord`
  caces, (?:stapler|kran|bagger|hubarbeitsbühnen|schweißer|schweisser)schein,
  habilitations? [eé]lectriques?, ersthelfer\p{L}*, secouristes?, sst`;

/** "Qui a le CACES ?" is told by the papers of the staff, also where none of them has one. */
export function certified(asked: Asked): Answer | null {
  const { text, today, found } = asked;
  const [c] = CERTIFICATE.exec(text) ?? [];
  // Null instead of a refusal: the question is then not answered here.
  if (!c || !canView("dossier")) return null;
  // A named person narrows the list. One person can have several rows, one for each paper whose
  // title contains the word of the question, compared in normalised form.
  const rows = staffOn(firm(), today)
    .filter(({ id }) => !found.emp || id === found.emp)
    .flatMap((person) =>
      (person.docs ?? [])
        .filter(({ title }) => norm(title).includes(norm(c)))
        .map(({ title, expires }) => ({
          ...{ t: empName(person), v: title, href: employeeLink(person) },
          sub: expires ? joined(" ", t("Gültig bis"), fmtDate(expires)) : "",
        })),
    );
  const n = empName(employeeOf(asked)) || t("Mitarbeiter");
  return {
    say: rows.length > 0 ? withColon(c) : t("{d}: kein Eintrag „{c}“.", { d: n, c }),
    rows,
    more: staffLink(),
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
  const read = readings(asked.text);
  // "Qui a le permis C ?"
  const wanted = CLASSES.flatMap(([letter, names]) =>
    matchesAny(read, names) ? letter : [],
  ).concat(asked.typed.match(/(?<![\p{L}\d])(?:[BCD]1?E?|[ELT])(?![\p{L}\d])/gu) ?? []);
  const only = employeeOf(asked);
  // All wanted classes must be there: "Lkw mit Anhänger" needs both C and E. Both branches give a
  // real boolean, which the comparison with isForOthers relies on.
  const isLicensed = ({ licence }: Employee) =>
    wanted.length > 0
      ? wanted.every((letter) => licence?.cats.toUpperCase().includes(letter))
      : Boolean(licence?.cats);
  // "Wer hat keinen Führerschein?"
  const isForOthers = !only && has(asked.text, "not");
  // Keeps those with the licence, or for "keinen" those without. A named person is tested for
  // having it, even if the question has a "not".
  const licensed = (only ? [only] : staffOn(firm(), asked.today)).filter(
    (person) => isLicensed(person) !== isForOthers,
  );
  const c = wanted.join(" + ");
  // Without a class the placeholder leaves two spaces in a row, which become one.
  const none = t("Kein Führerschein {c} eingetragen.", { c }).replace(/ {2,}/, " ");
  const lacking = licensed.map(empName).join(", ");
  const who = whose({ emp: only?.id });
  const title = withColon(joined(" ", t("Führerschein"), c) + who);
  const some = isForOthers ? `${withColon(none.replace(/\.$/, ""))} ${lacking}` : title;
  // An empty list means the opposite in each case: nobody lacks the licence, or nobody has it.
  const nobody = isForOthers ? `${title} ${t("bei allen eingetragen")}` : none + who;
  return {
    say: licensed.length > 0 ? some : nobody,
    rows: licensed.map((person) => ({
      ...{ t: empName(person), v: person.licence?.cats, href: employeeLink(person) },
    })),
    more: staffLink(),
  };
});
