// Tells what an answer doesn't heed of its question. Where nothing else was understood, there is no answer.

import { TASK_VERB } from "../../core/assistant/questions/askedHow.ts";
import { conceptsIn, hasAny, isTopic } from "../../core/assistant/questions/concepts.ts";
import {
  aims,
  type Found,
  type Intent,
  isNobody,
} from "../../core/assistant/questions/intent/intents.ts";
import { isBooked, isListOnly, keptIn } from "../../core/assistant/questions/intent/phrases.ts";
import { leftOut } from "../../core/assistant/questions/leftOut.ts";
import { isSince, limitIn } from "../../core/assistant/questions/limit.ts";
import { alike } from "../../core/assistant/questions/names.ts";
import { partOfDay } from "../../core/assistant/questions/partOfDay.ts";
import { anyWord, lines } from "../../core/assistant/questions/patterns.ts";
import type { Period } from "../../core/assistant/questions/period/asked.ts";
import { stems } from "../../core/assistant/words/text.ts";
import { fmtDate } from "../../core/base/dates.ts";
import { byId } from "../../core/base/records.ts";
import { joined } from "../../core/base/text.ts";
import { custName } from "../../core/sales/customer.ts";
import { empName } from "../../core/staff/employee.ts";
import { t } from "../base/i18n.ts";
import { canView } from "../base/roles.ts";
import { firm } from "../base/state.ts";
import type { Answer, AnswerRow } from "./answer.ts";
import {
  type Asked,
  customerOf,
  deny,
  employeeLink,
  forWhom,
  listed,
  plabel,
  siteName,
  sitesLink,
  staffLink,
} from "./answers/common.ts";
import { seeksOthers } from "./answers/crew.ts";
import { namesOfVehicle } from "./answers/fleet.ts";
import { isMine } from "./answers/hours.ts";
import { alikeNoted } from "./answers/notes.ts";
import { noProfit } from "./answers/revenue.ts";
import { siteRow } from "./answers/sites.ts";
import { byName } from "./found/called.ts";
import { namesakes } from "./found/parts.ts";
import { namesakesOf, namesOf, type Person, seesAll, toldIn } from "./found/records.ts";
import { ROOMS, siteOfHis, sitesNamed, WORKS } from "./found/sites.ts";
import { ofProgram } from "./screens.ts";

/** These rank what is said, or hand it on whole. */
const WHOLE = aims("price", "buy", "offer.draft");

/** They are those of the customer who is asked for, also where there is none. */
const NAMELESS = aims("inv.overdue", "offer.open", "offer.waiting");

/** They are lists of days, and take those of the period. */
const OF_DAYS = aims("calendar", "deadlines");

/** Appointments have an hour, and who is planned or away for a day is so in the morning, too. */
const TOLD_BY_DAY = aims("calendar", "crew", "absent", "deadlines", "vehicle", "contact");

/** The answer may have another word for them. */
const ALIKE = [
  ...ROOMS,
  ...WORKS,
  stems("material, materiel, materiaux"),
  stems("foto, photo, bild"),
];

const RESULT = "Nachkalkulation Kalkulation Rentabilität rentabilité calcul kalkulimi";

/** A site has one, but its telephone is that of its customer. */
const ADDRESS = "Adresse Anschrift Bauadresse adresa adresë";

const SITE = "Baustelle Projekt chantier projet kantieri objekti punishte";

/** "Numri i këpucëve" is a size, and "chaussures de sécurité" are shoes. */
const SIZE = "Größe Nummer taille numéro pointure madhësia numri masa mase sécurité siguri";

/** "Patentë shofer, kategoria C" */
const CLASS = "Kategorie catégorie kategoria shofer";
const AREA = anyWord`
  wie gro(?:ß|ss),
  (?:wie ?viele?|combien de|sa) (?:m2|m²|quadratmeter|mètres carrés|metra katror[eë]?),
  quelle (?:taille|surface), sa e madhe`;
const BOOKED = /\p{L}*(?:r[eé]serv|rezerv)\p{L}*|(?:ge|ver)buch(?:t|ung)\p{L}*/giu;
const isSize = ({ t: label }: AnswerRow) =>
  label === t("Kleidergrösse") || label === t("Schuhgrösse");

/** Whoever is meant has to be named. */
const ASKS_BACK = aims("contact", "site.budget", "site.hours", "vacation.left", "payments");

export const notFound = (n: string): Answer => ({
  say: t("„{n}“ finde ich nicht unter Ihren Kunden, Mitarbeitern und Baustellen.", { n }),
});

/** Whoever may not see all lists is told the same of every name: he would learn who stands in the others. */
export const notFoundOrHidden = (n: string) => (seesAll() ? notFound(n) : deny());

/** Asks back where a name is borne by several: the figures of the whole firm are those of none. */
export function whoOf(
  said: readonly string[],
  aim: Intent | null,
  { typed, found }: Pick<Asked, "typed" | "found">,
): Answer | null {
  if (!isNobody(found)) return null;
  const [n, all] = said
    .map((name) => [name, namesakes(name, aim)] as const)
    .find(([, bearers]) => bearers.length > 0) ?? ["", []];
  return all.length > 0 ? which(n, all, typed) : whichSite(said, aim, typed);
}

function whichSite(said: readonly string[], aim: Intent | null, typed: string): Answer | null {
  const [n, all] = said
    .map((name) => [name, sitesNamed(name, aim)] as const)
    .find(([, sites]) => sites.length > 1) ?? ["", []];
  if (all.length === 0) return null;
  const names = all.slice(0, CHIPS).map(({ name }) => name);
  return {
    say: t("Welche Baustelle meinen Sie? Schreiben Sie den Namen oder die Nummer."),
    ...listed(all, SHOWN, siteRow),
    more: sitesLink(),
    chips: names.map((name) => typed.replace(wordOf(n), () => name)),
  };
}

const wordOf = (name: string) => new RegExp(`(?<!\\p{L})${name}(?!\\p{L})`, "iu");

/** Asks back, too, where others bear the name under which somebody was found. */
export function whichOf(typed: string, { cust, emp, doc }: Found): Answer | null {
  const { said, all } = doc ? { said: "", all: [] } : namesakesOf(typed, { cust, emp });
  return all.length > 1 ? which(said, all, typed) : null;
}

function which(n: string, all: readonly Person[], typed: string): Answer {
  const people = all.map(({ cust, emp }): AnswerRow => {
    const person = customerOf(cust);
    const employee = byId(firm().employees, emp);
    const href = employee ? employeeLink(employee) : canView("customer") ? `#/kunden/${cust}` : "";
    return {
      t: custName(person) || empName(employee),
      sub: person && joined(", ", person.street, joined(" ", person.zip, person.city)),
      ...(href && { href }),
    };
  });
  const names = [...new Set(people.map(({ t: name }) => name))];
  // Whose names are the same, too, are told apart by where they live.
  const isTold = names.length === people.length;
  return {
    say: t("„{n}“ heißen mehrere. Wen meinen Sie?", { n }),
    ...listed(people, SHOWN, (row) => row),
    more: all.some(({ cust }) => cust) ? { label: t("Kunden"), href: "#/kunden" } : staffLink(),
    chips: isTold ? names.slice(0, CHIPS).map((name) => typed.replace(wordOf(n), () => name)) : [],
  };
}

const SHOWN = 8;
const CHIPS = 4;

/** The answer with what it leaves out; nothing when it would be one to another question. */
export function heeded(answer: Answer, aim: Intent, asked: Asked): Answer | null {
  if (WHOLE.has(aim) || answer.say === deny().say) return answer;
  const { text, found } = asked;
  // "Für wen?" heeds all that "Wie viele Stunden habe ich letzte Woche?" says.
  if (answer.say === forWhom().say && isMine(text)) return answer;
  const told = JSON.stringify(answer);
  // It says itself what it doesn't know.
  if (told.includes(noProfit())) return answer;
  const names = namesTold(answer, told, aim, asked);
  // "Was hat der Diesel gekostet?" names no site, and "Ist der Strom bezahlt?" no customer.
  if (ASKS_BACK.has(aim) && !answer.rows?.length) {
    // A customer without a site is known all the same.
    const missed = leftOut(text, told + names + namesOf({ cust: asked.found.cust }));
    const unknown = missed.filter((word) => !TASK_VERB.test(word));
    // "Nachkalkulation" alone asks for that of a site.
    if (unknown.length === 0 || (aim === "site.budget" && isListOnly(text))) return answer;
    // "Zeig mir die Nachkalkulation" asks for nobody of that name.
    const said = unknown.join(" ");
    const explained = unknown.map((word) => ofProgram(asked.typed, word)).find(Boolean);
    return whoOf(unknown, aim, asked) ?? explained ?? notFoundOrHidden(said);
  }
  const missed = missedIn(answer, names, aim, asked);
  const part = partMissed(aim, asked);
  if (missed.length === 0) return part ? without(part, answer) : answer;
  const who = whoOf(missed, aim, asked);
  if (who) return who;
  // "Dis donc mon pote, qui travaille demain ?" is a question all the same.
  const [called = ""] = CALLS.exec(text) ?? [];
  // What is broken may be a heating: of that no vehicle tells.
  const isAbout =
    !isNobody(found) ||
    [...conceptsIn(text)].some((subject) => isTopic(subject) && subject !== "condition") ||
    missed.every((word) => called.includes(word) || isPlace(word, text));
  return isAbout ? without(joined(", ", ...missed, part), answer) : null;
}

/** By what else a question may name that of which the answer tells. */
function namesTold(answer: Answer, told: string, aim: Intent, asked: Asked): string {
  const { text, found } = asked;
  // Who is free is so for any site, and of nothing open nobody's name is told.
  const isOfAny = aim === "crew" && seeksOthers(asked);
  const isNone = NAMELESS.has(aim) && !answer.rows?.length;
  const heard = isOfAny || isNone ? found : toldIn(told, found);
  const own = joined(" ", namesOf(heard), namesOfVehicle(text, told));
  // "Ist die Baustelle Dachgeschoss Seger bezahlt?" is told by the invoices of that one.
  const place = siteOfHis(text, found.cust);
  const isOfPlace = place !== null && told.includes(siteName(byId(firm().sites, place)));
  return joined(
    " ",
    isOfPlace ? SITE : "",
    aim === "site" ? ADDRESS : "",
    own,
    alike(own, ALIKE),
    // "Nachkalkulation Büroetage" is told by the figures of the site.
    aim === "site.budget" && (heard.site || answer.rows?.length) ? RESULT : "",
    answer.rows?.some(isSize) ? SIZE : "",
    aim === "licence" ? CLASS : "",
    // "War Luan gestern in Lahr?"
    ...(aim === "crew"
      ? firm()
          .sites.filter(({ id }) => told.includes(id))
          .map(({ city }) => city)
      : []),
    ...(aim === "employee" ? keptIn(text).map(({ said }) => said) : []),
    // Who has a vehicle tells whether it is reserved, and what is in the calendar is so.
    (aim === "vehicle" || aim === "calendar") && isBooked(text)
      ? (text.match(BOOKED) ?? []).join(" ")
      : "",
    alikeNoted(text, told),
  );
}

function missedIn(answer: Answer, names: string, aim: Intent, asked: Asked): string[] {
  const { text, period } = asked;
  const left = [
    ...new Set(
      tellings(answer).flatMap((one) => leftOut(text, one + names + alike(one, ALIKE), aim)),
    ),
  ];
  // An answer that heeds "mehr als 10 Tage" tells it as "> 10 Tage".
  const limit = limitIn(text);
  const isLimit = limit && !/[<>] /.test(answer.say) && !isSince(limit.said);
  const missed = isLimit
    ? [limit.said, ...left.filter((word) => !limit.said.includes(word))]
    : left;
  // How large a site is stands in no answer.
  const [area = ""] = (aim === "site" && AREA.exec(text)) || [];
  if (area) missed.push(area);
  // The year in the number of a document is no time, and "Die Adresse von Faller für morgen" is that of today.
  const isTimeless = aim === "doc" || (aim === "contact" && period && period.from >= asked.today);
  if (period && !isTimeless && !OF_DAYS.has(aim) && !tells(answer, period, asked))
    missed.push(plabel(period));
  return missed;
}

/** "Wer hat heute Morgen gestempelt?" is told from the morning on, and what is due in a time has no hour. */
function partMissed(aim: Intent, { text, period }: Asked): string | undefined {
  const isOneDay = period !== null && period.from === period.to;
  const isOfDay =
    (TOLD_BY_DAY.has(aim) && (aim !== "deadlines" || isOneDay)) ||
    (aim === "hours" && !hasAny(text, "hours", "work"));
  return isOfDay ? undefined : partOfDay(text)?.said;
}

/** "Wer arbeitet morgen in Freiburg?" */
const isPlace = (word: string, text: string) =>
  /^\p{Lu}/u.test(word) && new RegExp(`\\s(?:in|nach|à|n[eë])\\s${word}`, "iu").test(text);

/** Each row of a list with what is said of all: a word that only some of them have by chance isn't heeded. */
export function tellings(answer: Answer): string[] {
  const { rows = [] } = answer;
  const isListed = ({ href = "" }: AnswerRow) => href.startsWith("#/");
  const listed = rows.filter(isListed);
  // Several fields of one record are no list.
  if (new Set(listed.map(({ href }) => href)).size < 2) return [JSON.stringify(answer)];
  const others = rows.filter((row) => !isListed(row));
  return listed.map((row) => JSON.stringify({ ...answer, rows: [...others, row] }));
}

export const ASK = lines`
  (?<!\p{L})(?:
    we[rnm]|wo|wann|was|wie|welche\p{L}*|qui|où|quand|quel\p{L}*|combien|kush|ku|kur|sa|cil\p{L}*
    |[çcq]ka
  )(?!\p{L})`;
/** Who is spoken to, before the question itself. */
const CALLS = new RegExp(
  `^(?:(?:(?!${ASK})[^,?]){1,40},\\s*|\\W*(?:o|oj|hej|hey|hallo|h[eé])\\s\\p{L}+\\s)(?=${ASK})`,
  "iu",
);

export const without = (w: string, answer: Answer): Answer => ({
  ...answer,
  say: `${t("Nicht berücksichtigt: „{w}“.", { w: byName(w) })} ${answer.say}`,
});

/** Whether it says that nobody is called so. */
export function isNotFound(say: string): boolean {
  const [, end = ""] = notFound("\n").say.split("\n");
  return end !== "" && say.endsWith(end);
}

/** Whether an answer begins with what it doesn't heed. */
export function isPartial(say: string): boolean {
  const [start = ""] = t("Nicht berücksichtigt: „{w}“.", { w: "\n" }).split("\n");
  return say.startsWith(start);
}

/** What is so now is so today, and still so or to be done this week. Of a longer time it has to tell. */
function tells(answer: Answer, period: Period, { today, text }: Asked): boolean {
  const { key, from, to } = period;
  const told = JSON.stringify(answer);
  // "Qui nous doit de l'argent depuis août ?" asks for no time to come.
  const isSince = key === "days" && from < today && to === today;
  const isNow =
    from <= today && today <= to && (from === to || (!isSince && hasAny(text, "obliged", "still")));
  // "2026" is told by none of its days, nor by the number of an invoice.
  const plain = key === "yearOf" ? told.replace(/[\d.-]+[.-]20\d\d|20\d\d-\d+/g, "") : told;
  const hasName = plain.toLowerCase().includes(plabel(period).toLowerCase());
  // One of many rows may have that day by chance.
  const { rows = [], say } = answer;
  const hasDay = (text: string) => [from, to].some((day) => text.includes(fmtDate(day)));
  const isOfDays = rows.length > 0 && rows.every((row) => hasDay(JSON.stringify(row)));
  // "Sind die Treppenhäuser nächsten Monat fertig?"
  const hasSpan = rows.some(({ t: label }) => label === t("Zeitraum"));
  return hasSpan || isNow || hasName || hasDay(say) || isOfDays;
}
