// The firm's records whose names stand in a question. Nobody finds here what his role may not see.

import { conceptsIn, isTopic } from "../../../core/assistant/questions/concepts.ts";
import {
  type Called,
  withoutEveryday,
  withSigns,
} from "../../../core/assistant/questions/everyday.ts";
import type { Found } from "../../../core/assistant/questions/intent/intents.ts";
import {
  essence,
  findFullest,
  findName,
  findNamesakes,
  thingsIn,
} from "../../../core/assistant/questions/names.ts";
import { period } from "../../../core/assistant/questions/period/period.ts";
import { MONTHS } from "../../../core/assistant/questions/period/tables.ts";
import { matchesAny, norm, words } from "../../../core/assistant/words/text.ts";
import { byId } from "../../../core/base/records.ts";
import { joined } from "../../../core/base/text.ts";
import { custName } from "../../../core/sales/customer.ts";
import { empName } from "../../../core/staff/employee.ts";
import { canView } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import { namesOfSupplier } from "./billers.ts";
import { docNamed, siteNumbered } from "./papers.ts";

export const seesCustomers = () => canView("customers") || canView("list");
export const seesStaff = () => canView("staff") || canView("sites");

/** Before these a word names a time, whoever is called so. */
const IN =
  "im|in|am|an|ab|bis|seit|vom|zum|ende|anfang|mitte|nächste[nmr]?|letzte[nmr]?|en|avant|début|fin|depuis|dès|n[eë]|deri|muajin";
const DURING = new RegExp(`(?<!\\p{L})(?:${IN})\\s\\p{L}+`, "giu");

/** "Stunden von Jan im August" */
const withoutTimes = (question: string) =>
  question.replace(DURING, (said) => (period(said) ? " " : said));

/** Customers' first names that are months, too, where these don't fit: "Was schuldet uns Jan?", but not "Umsatz Jan" */
export function calledLikeMonth(question: string): readonly string[] {
  const said = words(withoutTimes(question));
  const hasTime = (word = "") =>
    [...conceptsIn(word)].some((subject) => isTopic(subject) && subject !== "contact");
  return said.filter(
    (word, i) =>
      matchesAny([` ${word}`], MONTHS.flat()) &&
      ![said[i - 1], said[i + 1]].some(hasTime) &&
      firm().customers.some(({ firstName }) => norm(firstName) === word),
  );
}

/** The records that bear a name which stands in the question. */
export function foundIn(question: string): Found {
  const found: Found = {};
  const people = withNames(withoutTimes(question));
  if (seesCustomers()) found.cust = findFullest(people, customers());
  if (seesStaff()) found.emp = findName(people, employees());
  if (canView("sites"))
    found.site = findName(question, sites()) ?? siteNumbered(question)?.id ?? null;
  if (canView("editor")) found.doc = docNamed(question)?.id;
  return found;
}

/** The question without words that are only by chance the names of people here. */
export const withNames = (question: string) => withoutEveryday(question, people);

/** The question with a sign on the names of people here. */
export const asNames = (question: string) => withSigns(question, people);

let known: Called | undefined;
/** They are read once a question: many firms have thousands of customers. */
export function forgetPeople(): void {
  known = undefined;
}
const people = (): Called => (known ??= readPeople());

function readPeople(): Called {
  const { customers: buyers, employees: staff } = firm();
  const firms = buyers.flatMap(({ company }) => company || []);
  const all = [...buyers, ...staff].map(({ firstName, lastName }) =>
    [firstName, lastName].map(plain),
  );
  const single = [...all.flat(), ...firms.map(essence)].filter((name) => !name.includes(" "));
  const capitals = firms.flatMap((company) => company.match(CAPITALS) ?? []);
  return {
    names: [...all.map((names) => joined(" ", ...names)), ...firms.map(plain)],
    single: new Set(single),
    first: new Set(staff.map(({ firstName }) => plain(firstName))),
    short: new Set(capitals.filter((word) => essence(word))),
  };
}
const plain = (name = "") => (/^[a-z]*$/i.test(name) ? name.toLowerCase() : norm(name));
const CAPITALS = /(?<!\p{L})\p{Lu}{3,}(?!\p{L})/gu;

/** Whether somebody or something is called so whom the user's role may see. */
export const isName = (word: string) =>
  lists().some(
    ([list, sees]) =>
      sees && list.some(({ names }) => names.some((name) => norm(name).includes(word))),
  );

/** The firm's lists, each with whether the user's role may see it. */
const lists = () =>
  [
    [customers(), seesCustomers(), firm().customers],
    [employees(), seesStaff(), firm().employees],
    [sites(), canView("sites"), firm().sites],
  ] as const;

export const seesAll = () => lists().every(([, sees]) => sees);

/** "K1004" is "K-1004" and "k 1004". */
export const bare = (text: string) => text.toUpperCase().replace(/[^\p{L}\d]/gu, "");

/** Numbers of one list look alike: "BS-0099" as "BS-0001", "2026/21" as "2026/04". */
const shapeOf = (number: string) =>
  /\p{L}/u.test(number) ? bare(number).replace(/\d{3,}/g, "000") : number.replace(/\d/g, "0");

/** "2025/26", "2026-10", "10/2026" */
function isTime(number: string): boolean {
  const [, year, then] = /^20(\d\d)[-/](\d{1,2}|20\d\d)$/.exec(number) ?? [];
  const isNext = Number(then) === Number(year) + 1;
  return isNext || Number(then) <= 12 || Number(then) > 2000 || /^[01]?\d[-/]20\d\d$/.test(number);
}

/** A number as the firm gives them to those of one of its lists, whether one bears it or not. "1001" may be anything. */
const isNumberOf = (number: string, list: readonly { number: string }[]) =>
  /\D/.test(number) &&
  number.replace(/\D/g, "").length > 2 &&
  !isTime(number) &&
  list.some((one) => shapeOf(one.number) === shapeOf(number));

/** What looks like the number of a record: "BS-0099". */
export const recordNumber = (question: string): string =>
  question.match(NUMBER)?.find((said) => lists().some(([, , list]) => isNumberOf(said, list))) ??
  "";
const NUMBER = /(?<![\p{L}\d])(?:\p{Lu}{1,4} )?(?:[\p{L}\d]+[-/.])*\p{L}*\d[\p{L}\d]*/gu;

/** Whether it is a number of a list that the user's role may not see. By a name he would learn that somebody bears it. */
export const isUnseen = (number: string) =>
  lists().some(([, sees, list]) => !sees && isNumberOf(number, list));

/** Whether nobody and nothing bears a number of the lists that the user sees. */
export const isUnborne = (number: string) =>
  lists().some(
    ([named, sees, list]) => sees && isNumberOf(number, list) && !findName(number, named),
  );

/**
 * How a question names a record. Firms number as they like, and not at all: only "BS-0005" can't be taken for something
 * else, such as the year in "K-2026-004". Others are called by their place in the list.
 */
const codeOf = (number: string, kind: string, place: number) =>
  /^\p{L}+-(?!20\d\d$)\d+$/u.test(number) ? number : `${kind}-${String(place).padStart(4, "0")}`;

/** Of sites and customers, the first name is the whole one, and the last their code. */
export const sites = () =>
  firm().sites.map(({ id, name, number }, i) => ({ id, names: [name, codeOf(number, "QS", i)] }));

export const customers = () =>
  firm().customers.map((customer, i) => {
    const { id, company, firstName, lastName } = customer;
    const person = joined(" ", firstName, lastName);
    const number = codeOf(customer.number, "QK", i);
    return { id, names: [custName(customer), company, lastName, person, number] };
  });

export const namesOfCustomer = (id?: string | null) =>
  customers().find((one) => one.id === id)?.names ?? [];

/** Who still works here goes first. */
export const employees = () =>
  [true, false].flatMap((isHere) =>
    firm()
      .employees.filter(({ active }) => (active !== false) === isHere)
      .map((employee) => {
        const { id, firstName, lastName, number } = employee;
        return { id, names: [empName(employee), firstName, lastName, number], isHere };
      }),
  );

export type Person = Pick<Found, "cust" | "emp">;

/** Who else may be meant by the name under which one was found. */
export function namesakesOf(
  question: string,
  { cust, emp }: Person,
): { said: string; all: Person[] } {
  const text = withNames(question);
  if (cust && !emp) {
    // Whom to ask for at "Müller Bau GmbH" is no namesake of a customer.
    const companies = new Map(firm().customers.map(({ id, company }) => [id, company]));
    const called = customers().map(({ id, names }) => {
      const company = companies.get(cust) ? "" : companies.get(id);
      return { id, names: company ? [company] : names };
    });
    const { said, all } = findNamesakes(text, called, cust);
    return { said, all: all.map(({ id }) => ({ cust: id })) };
  }
  const { said, all } = findNamesakes(text, employees(), emp ?? "");
  const here = all.filter(({ isHere }) => isHere === all[0]?.isHere);
  return { said, all: here.map(({ id }) => ({ emp: id })) };
}

/** Those of the records of which an answer speaks: their names or links stand in it. */
export function toldIn(told: string, found: Found): Found {
  const { customers, employees, sites } = firm();
  const isTold = (id = "", name = "") => told.includes(id) || (name !== "" && told.includes(name));
  const site = byId(sites, found.site);
  const cust = byId(customers, found.cust);
  const emp = byId(employees, found.emp);
  const hasEmp = emp && isTold(emp.id, empName(emp));
  // Where somebody is tells where he isn't, and a site is its customer's.
  const hasSite =
    site && (hasEmp || isTold(site.id, site.name) || isTold(site.customerId ?? site.id));
  const ofCust = sites.filter(({ customerId }) => customerId === cust?.id);
  const hasCust =
    cust &&
    (isTold(cust.id, custName(cust)) ||
      (hasSite && site.customerId === cust.id) ||
      ofCust.some(({ id }) => isTold(id)));
  return {
    ...found,
    cust: hasCust ? cust.id : null,
    emp: hasEmp ? emp.id : null,
    site: hasSite ? site.id : null,
  };
}

/** Who is called "Jan" or "Montag" names no time by it. */
export function withoutNames(question: string, found: Found): string {
  const names = words(namesOf(found));
  const isName = (word: string) => names.includes(norm(word)) && period(word) !== null;
  return question.replace(WORD, (word) => (isName(word) ? " " : word));
}
const WORD = new RegExp(`(?<!(?<!\\p{L})(?:${IN})\\s)(?<!\\p{L})\\p{L}+`, "giu");

/** All names of the records that a question is about. */
export function namesOf({ cust, emp, site, supplier, town }: Found): string {
  const { sites } = firm();
  const people = [...customers(), ...employees()].filter(({ id }) => id === cust || id === emp);
  const place = sites.find(({ id }) => id === site);
  const all = [
    ...people.flatMap(({ names }) => names),
    place?.name,
    thingsIn(place?.name ?? ""),
    place?.street,
    place?.city,
    town ?? "",
  ];
  return joined(" ", ...all, town ?? "", supplier ? namesOfSupplier(supplier) : "");
}
