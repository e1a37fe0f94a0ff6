// What the second of two questions takes from the first: whom, when and where it is about.

import { periodOf } from "../../../core/assistant/questions/ahead.ts";
import { type Concept, has, hasAny } from "../../../core/assistant/questions/concepts.ts";
import { intent } from "../../../core/assistant/questions/intent/intent.ts";
import { aims, type Found } from "../../../core/assistant/questions/intent/intents.ts";
import { isUnplanned } from "../../../core/assistant/questions/intent/phrases.ts";
import { leftOut } from "../../../core/assistant/questions/leftOut.ts";
import { anyWord, pattern } from "../../../core/assistant/questions/patterns.ts";
import type { Period } from "../../../core/assistant/questions/period/asked.ts";
import { period } from "../../../core/assistant/questions/period/period.ts";
import { oneOf } from "../../../core/assistant/words/text.ts";
import { addDays, type ISODate, todayISO } from "../../../core/base/dates.ts";
import { byId } from "../../../core/base/records.ts";
import type { Doc } from "../../../core/documents/doc.ts";
import { empName } from "../../../core/staff/employee.ts";
import { firm } from "../../base/state.ts";
import type { Answer } from "../answer.ts";
import { vehicleIn } from "../answers/fleet.ts";
import { type Ask, both, type Context, hasTopic, isPair, named } from "./shared.ts";

/** "… et qui n'ont pas été acceptés" is no question: that would ask for somebody. */
export const ASKS = oneOf(`
  wer, wen, wem, was, (?:um )?wie(?: ?viele?)?, wo, wann, welche, auf welche\\p{L}*, bei wem,
  qui(?! (?:ne |n['’])?(?:ont|sont|avaient|étaient)), que, qu['’]est-ce, (?:les)?quel\\p{L}*, combien, comment, quand, où, (?:sur|dans|chez) quel\\p{L}*,
  kush, kujt, kend, kënd, sa, si, qysh, kur, ku, (?:n[eë] )?cil(?:i|a|in|ën|en|it|[eë]t|at)?, çka, cka, qka, çfarë, cfare,
  a (?:ka|kan[eë]?|kam|kemi|kena|kon|[eëoa]shte?|[eë]sht[eë]|jan[eë]?|jon|po|e|i|ia|na|mund|duhet)`);

export const BEGINS = new RegExp(`^${ASKS}(?!\\p{L})`, "iu");

/** They draft, or hand on what is said. */
const WHOLE = aims(null, "offer.draft", "buy");

/** "Was ist noch offen?" is a question; "offen" beside "und" alone is none. */
export const isWhole = (half: string, isQuestion: boolean) =>
  (!WHOLE.has(intent(half)) || asksForSite(half) || (isQuestion && asksForPerson(half))) &&
  (isQuestion || hasTopic(half));

/** "Wie steht die Büroetage?" asks by a name alone, as does "Wer ist bei Faller?", and "Si hyhet brenda?" without one. */
function asksForSite(half: string): boolean {
  // "Muss morgen jemand auf die Büroetage?"
  const isAsked = BEGINS.test(half) || has(half, "person");
  if (!isAsked || intent(half) !== null) return false;
  const { site, town, cust } = named(half);
  return Boolean(site || town || (has(half, "person") && cust)) || has(half, "access");
}

/** "Ist Luan heute da?" */
export function asksForPerson(half: string, found = named(half)): boolean {
  const aim = intent(half, found);
  // Whatever else is said of somebody would be answered by his telephone number.
  const isTold = aim !== "employee" || has(half, "personal") || hasTopic(half);
  return Boolean(found.emp) && !WHOLE.has(aim) && isTold;
}

/** "Wann ist Tobias im Urlaub und wann Nadine?" asks the same of another one. */
export function likewise(first: string, second: string): string | null {
  const namesIn = (half: string) =>
    (half.match(/\p{L}{3,}/gu) ?? []).map((word) => ({
      ...{ word, found: named(word), vehicle: has(word, "vehicle") ? vehicleIn(word) : undefined },
    }));
  const others = namesIn(second);
  for (const { word, found, vehicle } of namesIn(first)) {
    const other = others.find(
      (one) =>
        isPair(found, one.found) || (vehicle && one.vehicle && vehicle.id !== one.vehicle.id),
    );
    if (other) return first.replace(word, other.word);
  }
  return null;
}

/** "Wer ist am Freitag frei und wer am Montag?", "… diese Woche und welche nächste?" */
export function ofAnotherTime(first: string, second: string): Context | null {
  if (!ONLY_WHEN.test(second) || !period(first)) return null;
  const unit = /(?:woche|monat|jahr)(?!\p{L})/iu.exec(first)?.[0] ?? "";
  const said = second.replace(/(?<=(?:nächste|letzte|vorige)[nrs]?)[?!. ]*$/iu, ` ${unit}`);
  const other = periodOf(said, intent(first), todayISO());
  return other && leftOut(said, "").length === 0
    ? { found: {}, period: other, isInstead: true }
    : null;
}

const ONLY_WHEN = pattern`
  ^(?:
    wer|wen|welche[rs]?|wo|was|qui|lesquel(?:le)?s|où|quoi|kush|cil[aeë]t?|ku|[cçq]ka
  )(?: (?:am|im|in|an|der|die|das|den|le|la|les|en|au|n[eë]|t[eë]))*(?: \p{L}+\.?){1,3}[?!. ]*$`;

/** "Welche Kunden haben wir in Lahr und was schulden sie?" */
export function ofTheirs(first: string, second: string, ask: Ask): Answer | null {
  const isOfThem = intent(first) === "customer" || (has(first, "customer") && THEY.test(second));
  if (!isOfThem || !SALES.has(intent(second)) || named(first).cust || named(second).cust)
    return null;
  const answer = ask(first);
  // Of those whom it leaves out nothing is known here.
  if (answer.unseen) return null;
  const ids = (answer.rows ?? []).flatMap(({ href = "" }) => {
    const [, place, id] = href.split("/");
    return (place === "dokument" ? byId(firm().docs, id)?.customerId : id) ?? [];
  });
  const isTheirs = ({ customerId }: Doc) => ids.includes(customerId ?? "");
  return both(answer, ask(second, { found: {}, period: null, isTheirs }));
}

const THEY = anyWord`sie, diese, ils, elles, ata, k[ao]n[eë]?`;

const SALES = aims("inv.open", "inv.overdue", "invoices", "revenue");

/** "Wann ist das Aufmaß und wer geht hin?" */
export function withPeople(first: string, second: string, ask: Ask): Answer | null {
  if (intent(first) !== "calendar" || !WHO_GOES.test(second)) return null;
  const answer = ask(first, { found: {}, period: null, withPeople: true });
  const told = JSON.stringify(answer.rows ?? []);
  const isTold = firm().employees.some((person) => told.includes(empName(person)));
  return isTold ? answer : null;
}

const WHO_GOES = pattern`
  ^(?:
    wer (?:geht|kommt|fährt|ist|macht)(?: (?:da|dort|alles))?(?: (?:hin|mit|dabei|es|das))?
    |qui (?:y va|vient|y sera|le fait)|kush (?:shkon|vjen|eshte|osht)(?: (?:aty|me))?
  )[?!. ]*$`;

/** "Wer darf Lkw fahren und wer den Anhänger?" */
export const ofLicence = (first: string, second: string) =>
  intent(first) === "licence" && has(second, "vehicle") && !has(second, "licence")
    ? `${second.replace(/[?!. ]+$/, "")} permis`
    : null;

/** "Wie viele Fahrzeuge haben wir und welche müssen in den Service?" */
export function ofVehicles(first: string, second: string): string | null {
  const named = first.match(/\p{L}{3,}/gu)?.find((word) => has(word, "vehicle"));
  const isDue = hasAny(second, ...DUE);
  return named && isDue && !has(second, "vehicle")
    ? `${second.replace(/[?!. ]+$/, "")} ${named}`
    : null;
}

const DUE = ["garage", "inspection", "tyres", "deadline"] as const satisfies Concept[];

/** "Offene Rechnungen von Faller und welche Angebote?", but "wer schuldet uns noch Geld?" asks for all. */
export function contextOf(other: string, own: string): Context {
  const aim = intent(own);
  const found = named(other);
  if (aim === "crew" && AT_PLACES.has(intent(other, found)))
    return OF_ALL.test(own) || isUnplanned(own)
      ? { found: {}, period: periodOf(other, "calendar", todayISO()) }
      : { found, period: has(own, "past") ? null : comingIn(other, found) };
  // "Was kostet die Büroetage, und was haben wir dafür angeboten?"
  const owner = OF_CUSTOMERS.has(aim) && !found.cust ? customerAt(found.site) : null;
  if (owner) return { found: { cust: owner }, period: null };
  const isForAll = has(own, "person") && aim !== "contact";
  // "… edhe a ka pase pushim?" asks for the days off in the same month.
  const isOfThen =
    SUMS.has(aim) ||
    aim === "vehicle" ||
    (aim === "bills" && hasAny(own, "expenses", "spent", "paid")) ||
    (OFF.has(aim) && has(own, "past")) ||
    (SUMS.has(intent(other)) && asksBack(own));
  // "… et est-ce qu'il reste quelque chose à payer ?" asks for what is so now.
  const isOfNow = (has(own, "left") || has(own, "still")) && !has(own, "past");
  return { found: isForAll ? {} : found, period: isOfThen && !isOfNow ? period(other) : null };
}

const OF_CUSTOMERS = aims("offer.open", "offer.rate", "invoices", "inv.open");

const customerAt = (site: Found["site"]) => byId(firm().sites, site)?.customerId ?? null;

/** "Welche Baustelle fängt als nächstes an und wer ist dort eingeplant?" */
export function atThatSite(first: string, second: string, ask: Ask): Context | null {
  const { site: own, cust } = named(first);
  if (!THERE.test(second) || cust) return null;
  if (own) return isWhole(second, true) ? null : { found: { site: own }, period: null };
  const [only, ...others] = ask(first).rows ?? [];
  const site = firm().sites.find(({ id }) => only?.href === `#/baustellen/${id}`);
  if (!site || others.length > 0) return null;
  const today = todayISO();
  const from = beginning(site.id, today);
  return { found: { site: site.id }, period: { key: "days", from, to: addDays(from, A_WEEK) } };
}

function beginning(id: Found["site"], today: ISODate): ISODate {
  const start = byId(firm().sites, id)?.start;
  return start && start > today ? start : today;
}

const THERE = anyWord`
  dort, dorthin, hin, vor ort, sur place, n[eë] vend, là-bas, y (?:va|vont|travaill\p{L}*|sera),
  aty, atje`;

const A_WEEK = 6;

/** "Wer arbeitet morgen und wer hat Urlaub?" */
export function onThatDay(first: string, second: string): Context | null {
  const one = intent(first, named(first));
  const other = intent(second, named(second));
  const isOfStaff = STAFF.has(one) && STAFF.has(other) && has(second, "person");
  const day = isOfStaff && !period(second) ? periodOf(first, one, todayISO()) : null;
  return day && { found: {}, period: day };
}

export const STAFF = aims("crew", "absent");

/** "Wann kommen wir zu Faller und wer kommt?", but "wer arbeitet heute wo?" and "wer ist frei?" ask for all. */
const AT_PLACES = aims("calendar", "sites.active", "site", "site.hours", "site.budget");

const OF_ALL = anyWord`wo, où, ku, frei, libres?, dispo\p{L}*, lir[eë]?`;

/** Who asks when the others come means the next days, or the first ones there. */
function comingIn(other: string, { site }: Found): Period | null {
  const today = todayISO();
  const from = beginning(site, today);
  const soon: Period = { key: "days", from, to: addDays(from, TWO_WEEKS) };
  return periodOf(other, "calendar", today) ?? (has(other, "when") ? soon : null);
}

const TWO_WEEKS = 14;

/** "Und auf welchen Baustellen?", but not "und wo ist er jetzt?" */
const asksBack = (half: string) => has(half, "past") || (has(half, "site") && !has(half, "comes"));

/** "Wie viele gingen letzte Woche raus und wie viele wurden bezahlt?" */
const SUMS = aims("payments", "revenue", "hours");

export const OFF = aims("absent", "vacation.left");
