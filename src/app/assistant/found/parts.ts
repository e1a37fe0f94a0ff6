// Whom a question means by a part of a name: nobody types "Renovierung Wohnung 7, 2. OG rechts".

import { hasAny, withoutPhrases } from "../../../core/assistant/questions/concepts.ts";
import { intent } from "../../../core/assistant/questions/intent/intent.ts";
import { aims, type Found, type Intent } from "../../../core/assistant/questions/intent/intents.ts";
import { answersFor, areThere, leads } from "../../../core/assistant/questions/intent/phrases.ts";
import { findName, findPart, findParts } from "../../../core/assistant/questions/names.ts";
import { shortNames } from "../../../core/assistant/questions/shortNames.ts";
import { isKnown } from "../../../core/assistant/questions/spelling.ts";
import { signedIn } from "../../../core/assistant/words/signed.ts";
import { norm, words } from "../../../core/assistant/words/text.ts";
import { byId } from "../../../core/base/records.ts";
import { canView } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import {
  calledLikeMonth,
  customers,
  employees,
  type Person,
  seesCustomers,
  seesStaff,
  withNames,
} from "./records.ts";
import { siteIn, siteOfCustomer, townIn } from "./sites.ts";
import { findSupplier, supplierIn, supplierToReach } from "./suppliers.ts";

/** What may be asked of a customer, and of an employee: elsewhere words of their names have their usual sense. */
export const OF_CUSTOMERS = aims(
  null,
  "inv.open",
  "inv.overdue",
  "invoices",
  "revenue",
  "payments",
  "offer.open",
  "offer.waiting",
  "offer.rate",
  "hours",
  "crew",
  "reports",
  "contact",
  "calendar",
  "deadlines",
  "sites.active",
);

export const OF_STAFF = aims(
  null,
  "crew",
  "absent",
  "hours",
  "vacation.left",
  "clothes",
  "deadlines",
  "contact",
);

/** These are told of all that is in a town. */
const OF_TOWNS = aims("calendar", "crew", "hours", "site.hours", "reports", "deadlines");

function isOfTown(question: string, town: string): boolean {
  const aim = intent(question, { town });
  // "Sind wir morgen in Lahr?", but "Wann sind wir in Lahr fertig?" asks for the work there.
  const isVisit = areThere(question) && !hasAny(question, "done", "ends", "long");
  // Each site has its own people to ask.
  if (leads(question) || answersFor(question)) return false;
  return OF_TOWNS.has(aim) || (aim === "site" && isVisit);
}

export function withParts(question: string, found: Found): Found {
  const aim = intent(question, found);
  // "Was schulden wir Elektro Müller?" asks for no customer or employee of that name.
  const creditor = aim === "bills" && findSupplier(question);
  if (creditor) return { supplier: creditor };
  const own = siteOfCustomer(question, aim, found);
  if (own !== undefined) return { ...found, site: own };
  if (found.cust || found.site || found.doc) return found;
  // "La régie a payé ?" speaks of a customer, "en régie" of work.
  const isPayer = aim !== "reports" && /(?<!\p{L})la régie(?!\p{L})/iu.test(question);
  const named = signedIn(question).map(norm);
  const months = calledLikeMonth(question);
  const said = words(withoutPhrases(withNames(question))).filter(
    (word) =>
      !isKnown(word) ||
      named.includes(word) ||
      (isPayer && word === "regie") ||
      months.includes(word),
  );
  const short = [...shortNames(question), ...months];
  const isOfStaff = !found.emp && OF_STAFF.has(aim) && seesStaff();
  const emp = isOfStaff && findPart(said.join(" "), employees(), short);
  if (emp) return { ...found, emp };
  // "Téléphone cabinet Hurst" is no "Cabinet Faller".
  const reached = aim === "contact" && !found.emp && supplierToReach(question);
  if (reached) return { supplier: reached };
  // "Matériaux du Ried" is no "Foyers du Ried" where the address book has it.
  const customer = () =>
    seesCustomers() && !contactCalled(question) ? customerIn(said, short) : null;
  // "Wann müssen die Kinzigwerke zahlen?" asks for what they owe.
  const cust = (OF_CUSTOMERS.has(aim) || aim === "bills") && customer();
  if (cust) return { ...found, cust };
  const supplier = supplierIn(question, aim, found);
  if (supplier) return { supplier };
  const town = found.emp && aim !== "hours" ? null : townIn(question, aim, short);
  if (town && isOfTown(question, town)) return { ...found, town };
  const site = siteIn(question, aim, short);
  if (site) return { ...found, site };
  // "Budget Wohnhöfe": that of the customer's site
  const owner = aim === "site.budget" && customer();
  return owner ? { ...found, cust: owner } : found;
}

/** The firm whose whole name in the address book stands in the question. */
export function contactCalled(question: string): string | null {
  const { contacts = [] } = firm();
  const named = contacts.filter(({ company }) => words(company).length > 1);
  return canView("contacts")
    ? findName(
        question,
        named.map(({ company }) => ({ id: company, names: [company] })),
      )
    : null;
}

/** By a part of his name. A city is the home of many. */
function customerIn(said: readonly string[], short: readonly string[]): string | null {
  const cities = firm().customers.flatMap(({ city }) => words(city));
  const name = said.filter((word) => !cities.includes(word)).join(" ");
  const [only, ...others] = findParts(name, customers(), short);
  // "Telefon Anna": whoever it is, somebody is meant.
  const { firstName } = byId(firm().customers, only?.id) ?? {};
  const isCalled = (id: string) => byId(firm().customers, id)?.firstName === firstName;
  const isName = firstName && words(name).includes(norm(firstName));
  return only && (others.length === 0 || (isName && others.every(({ id }) => isCalled(id))))
    ? only.id
    : null;
}

/** All who are called so, where that leaves open who is meant. A city is the home of many. */
export function namesakes(name: string, aim: Intent | null): Person[] {
  const { customers: all } = firm();
  if (all.some(({ city }) => words(city).includes(norm(name)))) return [];
  const staff = OF_STAFF.has(aim) && seesStaff() ? findParts(name, employees(), [name]) : [];
  const buyers = seesCustomers() ? findParts(name, customers(), [name]) : [];
  const found = [
    ...staff.map(({ id }) => ({ emp: id })),
    ...buyers.map(({ id }) => ({ cust: id })),
  ];
  return found.length > 1 ? found : [];
}
