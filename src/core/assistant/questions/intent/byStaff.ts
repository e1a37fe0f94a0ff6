// Questions for when somebody came, went or began here.

import { limitIn } from "../limit.ts";
import { anyWord } from "../patterns.ts";
import { period } from "../period/period.ts";
import { type Aim, type Asked, isOfMost, isOneDay, isRankedBy } from "./asked.ts";
import { isFirstAtWork, isLateAtWork, isUnplanned, JOINED, keptIn, livesIn } from "./phrases.ts";

const PER_DAY = anyWord`(?:am|pro|je) tag, täglich, par jour, n[eë] dit[eë]`;

/** "Wer ist schon lange bei uns?" */
const LONG = anyWord`lange, longtemps, gjat[eë]`;

export function byStaff({ question, said, saysAny, cust, emp, site }: Asked): Aim {
  // "Caisse maladie de Luan" asks for no illness.
  if (emp && !site && !cust && keptIn(question).length > 0) return "employee";
  if (emp && !site && !cust && !said.has("calendar")) {
    const came = saysAny("began", "came");
    // "Um wie viel Uhr hat Nadine am Freitag angefangen?", "Von wann bis wann hat Marek gestern gearbeitet?"
    const asksForHour = saysAny("when", "count") && (came || saysAny("quit", "past"));
    // "Hat Luan heute schon angefangen?"
    const isBegin = asksForHour || said.has("began");
    if (isBegin && !said.has("absent") && isOneDay(question)) return "hours";
    // "Wann ist Tobias in die Firma gekommen?"
    const isOfFirm = saysAny("withUs", "hired") && saysAny("when", "count", "long");
    if (isOfFirm && !period(question) && (came || saysAny("hired", "personal"))) return "employee";
  }
  const isOfStaff = !cust && !site && saysAny("person", "people");
  // "Wer hat heute schon Feierabend?"
  const isOfWorkday = !saysAny("site", "invoice", "offer", "paid", "hours", "withUs");
  if (isOfStaff && !emp && said.has("quit") && isOfWorkday) return "hours";
  // "Wer ist da noch nicht eingeplant?"
  if (isOfStaff && !emp && isUnplanned(question)) return "crew";
  // "Wer wohnt in Kehl?"
  if (isOfStaff && !emp && !said.has("customer") && livesIn(question)) return "employee";
  // "Wer hat heute schon gestempelt?"
  if (said.has("stamped") && (emp || isOfStaff || saysAny("missing", "count", "all", "day")))
    return "hours";
  // "Wer ist heute zu spät gekommen?"
  const isLate =
    isLateAtWork(question) ||
    isFirstAtWork(question) ||
    (emp && said.has("late") && !cust && !site);
  if ((emp || isOfStaff) && isLate && !saysAny("invoice", "paid", "payin")) return "hours";
  // "Wer hat mehr als 40 Stunden gearbeitet?", but what it was on each day is told by no answer.
  if (isOfStaff && said.has("hours") && limitIn(question))
    return PER_DAY.test(question) ? null : "hours";
  // "Wer ist am längsten bei uns?", "Wer hat zuletzt bei uns angefangen?"
  const isRankedByEntry =
    said.has("withUs") &&
    (saysAny("oldest", "last", "personal", "first") || isRankedBy(said) || LONG.test(question));
  // "Wer hat dieses Jahr bei uns angefangen?"
  const isNewHere = !emp && isOfStaff && JOINED.test(question) && !isOneDay(question);
  if (isNewHere && !saysAny("customer", "invoice", "offer")) return "employee";
  const isOfDays =
    saysAny("absent", "customer", "free") || (said.has("past") && !said.has("began"));
  if (isOfStaff && !emp && isRankedByEntry && !isOfDays) return "employee";
  // "Wer hat dieses Jahr am meisten Urlaubstage genommen?"
  const isTaken = said.has("past") && !saysAny("hours", "still");
  if (isOfStaff && !emp && said.has("vacation") && isOfMost(said) && isTaken) return "absent";
  return undefined;
}
