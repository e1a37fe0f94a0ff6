// What the search looks through. A kind is searched only when the role may open its screen.

import { fmtDate } from "../../../core/base/dates.ts";
import { fmtMoney, toCents } from "../../../core/base/money.ts";
import { numberMatcher } from "../../../core/base/phone.ts";
import { compare, norm } from "../../../core/base/text.ts";
import { custName } from "../../../core/data/index.ts";
import type { Doc } from "../../../core/documents/doc.ts";
import type { Customer } from "../../../core/sales/customer.ts";
import { address } from "../../../core/sites/site.ts";
import { onChange } from "../../base/changes.ts";
import { t } from "../../base/i18n.ts";
import { canView, type ViewName } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import { tUnit } from "../../base/words.ts";
import type { IconName } from "../../ui/index.tsx";

/**
 * Sections get both forms: `norm` is compared with the prepared texts of the records, `text`
 * serves the matching of phone numbers.
 */
export interface Query {
  /** As it was typed, without blanks around it. */
  text: string;
  /** The same without case and accents. */
  norm: string;
}

export interface Hit {
  /**
   * Used as the key of the row, so it has to be unique within its group.
   */
  id: string;
  icon: IconName;
  title: string;
  sub: string;
  /** The end of the small line, which is never cut. */
  date?: string;
  /** The document whose status is shown. */
  doc?: Doc;
  /** Where the hit opens. */
  path: string;
}

export interface Section {
  view: ViewName;
  /**
   * Called only if the role may open `view`. Each section limits and orders its own hits; `search`
   * takes them as they come.
   */
  find(query: Query): Hit[];
}

/** In this order they are shown. */
const HEADINGS = ["Kunden", "Dokumente", "Baustellen", "Adressbuch", "Leistungen"] as const;

export type Heading = (typeof HEADINGS)[number];

/**
 * One section per heading: registering a second one under the same heading replaces the first. The
 * order of registration does not matter for display.
 */
const sections = new Map<Heading, Section>();

export function addSection(heading: Heading, section: Section): void {
  sections.set(heading, section);
}

export interface Group {
  heading: Heading;
  hits: Hit[];
}

/** Sections without a hit are left out. */
export function search(text: string): Group[] {
  const query = { text, norm: norm(text) };
  return HEADINGS.flatMap((heading) => {
    const section = sections.get(heading);
    // A heading without a section and one whose screen is closed to the role both count as having
    // no hits.
    const hits = section && canView(section.view) ? section.find(query) : [];
    return hits.length > 0 ? [{ heading, hits }] : [];
  });
}

/** Puts the texts of all records together, so that the first key press finds them ready. */
export function prepare(): void {
  // The search is run only for its side effect on `texts`; the result is thrown away. A character
  // that records are not expected to hold is sought, because a match would let `first` stop at its
  // limit and leave the remaining records unprepared.
  search("\0");
}

// ---- Looking through records ----

interface Text {
  raw: string;
  norm: string;
  /**
   * The value of `changes` when `raw` was last compared with the record.
   */
  checkedAt: number;
}

/**
 * Keyed by the record object: an entry disappears with its record, and a record replaced by a new
 * object is put together anew.
 */
const texts = new WeakMap<object, Text>();
/**
 * Any change at all makes every text stale, not only that of the changed record. This is needed
 * because texts borrow from other records: a document and a site hold their customer's name.
 */
let changes = 0;
onChange(() => changes++);

/** Putting a text together costs more than searching it, and taking off its accents still more. */
function holds(record: object, parts: () => (string | undefined)[], { norm: query }: Query) {
  let text = texts.get(record);
  // Three cases. With an equal count the stored text is used and `parts` is not even called. After
  // a change, say from 7 to 8, the parts are joined again; if they give the same `raw`, the old
  // `norm` is kept and only the count moves on. Only a text that really differs is normalised
  // again.
  if (text?.checkedAt !== changes) {
    const raw = parts().join(" ");
    text = { raw, norm: text?.raw === raw ? text.norm : norm(raw), checkedAt: changes };
    texts.set(record, text);
  }
  return text.norm.includes(query);
}

/**
 * Keeps the order of `rows` and stops as soon as the limit is reached, so the result is the first
 * matches, not the best ones.
 */
function first<Row>(rows: readonly Row[], limit: number, matches: (row: Row) => boolean): Row[] {
  const found: Row[] = [];
  for (const row of rows) {
    if (matches(row)) found.push(row);
    if (found.length === limit) break;
  }
  return found;
}

/**
 * Leaves out empty parts together with their dot: a number without a city gives just the number.
 */
const dotted = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(" · ");

function textsOf(customer: Customer): string[] {
  const { number, firstName, lastName, company } = customer;
  const { city, street, email, phone, mobile } = customer;
  const names = [custName(customer), firstName, lastName, company];
  return [number, ...names, city, street, email, phone, mobile];
}

addSection("Kunden", {
  view: "customer",
  find(query) {
    // Built once per search, not once per customer. It gives phone numbers a second way to match
    // besides the joined text.
    const isSought = numberMatcher(query.text);
    const found = first(
      firm().customers,
      6,
      (customer) =>
        holds(customer, () => textsOf(customer), query) ||
        isSought(customer.phone) ||
        isSought(customer.mobile),
    );
    return found.map((customer) => ({
      id: customer.id,
      icon: "user",
      title: custName(customer),
      sub: dotted(customer.number, customer.city),
      path: `/kunden/${customer.id}`,
    }));
  },
});

addSection("Dokumente", {
  view: "editor",
  find(query) {
    const { customers, docs } = firm();
    // Filled only when a document without its own `cust` needs a name. While the prepared texts
    // are current and nothing matches, it is never built.
    let byId: Map<string, (typeof customers)[number]> | undefined;
    const nameOf = ({ cust, customerId }: Doc) => {
      // The customer data held in the document goes before the customer record.
      if (cust) return custName(cust);
      byId ??= new Map(customers.map((customer) => [customer.id, customer]));
      return custName(byId.get(customerId ?? ""));
    };
    // All matches are sorted, newest first, before the cut to 8; cutting earlier could lose the
    // newest. `filter` has made a new array, so the sorting leaves the firm's own list in its
    // order.
    return docs
      .filter((doc) => holds(doc, () => [doc.number, doc.subject, nameOf(doc)], query))
      .sort((a, b) => compare(b.date, a.date))
      .slice(0, 8)
      .map((doc) => ({
        id: doc.id,
        icon: doc.type === "angebot" ? "quote" : "invoice",
        title: dotted(doc.number || t("Entwurf"), nameOf(doc)),
        sub: doc.subject,
        date: fmtDate(doc.date),
        doc,
        path: `/dokument/${doc.id}`,
      }));
  },
});

addSection("Baustellen", {
  view: "sites",
  find(query) {
    const { customers, sites } = firm();
    const byId = new Map(customers.map((customer) => [customer.id, customer]));
    const found = first(sites, 4, (site) => {
      const { number, name, street, city, customerId } = site;
      // A function, called only inside the parts, so the name is looked up only when the text of
      // the site is put together anew.
      const customer = () => custName(byId.get(customerId ?? ""));
      return holds(site, () => [number, name, street, city, customer()], query);
    });
    return found.map((site) => ({
      id: site.id,
      icon: "helmet",
      title: dotted(site.number, site.name),
      sub: address(site),
      path: `/baustellen/${site.id}`,
    }));
  },
});

addSection("Leistungen", {
  view: "catalog",
  find(query) {
    // The price is shown in the hit but is not part of the searched text.
    const found = first(firm().catalog, 4, (item) =>
      holds(item, () => [item.name, item.desc], query),
    );
    // A catalogue item has no address of its own, so the hit opens the list with the name as `q`.
    // The name is encoded because a sign such as "&" would otherwise end the value early.
    return found.map((item) => ({
      id: item.id,
      icon: "leaf",
      title: item.name,
      sub: `${fmtMoney(toCents(item.price))} / ${tUnit(item.unit)}`,
      path: `/leistungen?q=${encodeURIComponent(item.name)}`,
    }));
  },
});
