// One customer, one document.

import { has, hasAny } from "../../../core/assistant/questions/concepts.ts";
import { staffOn } from "../../../core/assistant/questions/crew.ts";
import { extremeIn } from "../../../core/assistant/questions/extreme.ts";
import { isNobody } from "../../../core/assistant/questions/intent/intents.ts";
import {
  answersFor,
  isLeader,
  leadersIn,
  leads,
  livesIn,
} from "../../../core/assistant/questions/intent/phrases.ts";
import { leftOut } from "../../../core/assistant/questions/leftOut.ts";
import { alike, findName, findPart, withoutName } from "../../../core/assistant/questions/names.ts";
import { anyWord, pattern } from "../../../core/assistant/questions/patterns.ts";
import type { Period } from "../../../core/assistant/questions/period/asked.ts";
import { shortNames } from "../../../core/assistant/questions/shortNames.ts";
import { stems, words } from "../../../core/assistant/words/text.ts";
import { fmtDate, type ISODate, toISO } from "../../../core/base/dates.ts";
import { cents, fmtMoney } from "../../../core/base/money.ts";
import { callLink } from "../../../core/base/phone.ts";
import { byId } from "../../../core/base/records.ts";
import { joined } from "../../../core/base/text.ts";
import { type BookRow, all as inAddressBook } from "../../../core/contacts/book.ts";
import { CATS } from "../../../core/contacts/contact.ts";
import { status } from "../../../core/data/index.ts";
import { type Doc, STATUS } from "../../../core/documents/doc.ts";
import { totalsOf } from "../../../core/documents/totals.ts";
import { type Surveyed, survey } from "../../../core/overview/survey.ts";
import { custName } from "../../../core/sales/customer.ts";
import type { Subcontractor } from "../../../core/sites/phase.ts";
import { CONTACT_ROLES, type SiteContact } from "../../../core/sites/task.ts";
import { byText, label } from "../../../core/sites/trades.ts";
import { empName } from "../../../core/staff/employee.ts";
import { t, tn, tWord, tWordOf, withColon } from "../../base/i18n.ts";
import { canView } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import type { Answer, AnswerRow } from "../answer.ts";
import { docsIn } from "../found/papers.ts";
import { namesOfCustomer } from "../found/records.ts";
import {
  type Asked,
  customerOf,
  employeeLink,
  listed,
  nameOn,
  netOf,
  opening,
  plabel,
  seenIn,
  siteName,
  sitesLink,
  sitesMeant,
  sumText,
  thisYear,
  within,
} from "./common.ts";
import { crew } from "./crew.ts";
import { noteRows } from "./notes.ts";
import { reminderOf } from "./payments.ts";
import { staffContacts } from "./people.ts";
import { revenue } from "./revenue.ts";
import { siteOf, sitesActive } from "./sites.ts";

/**
 * Answers questions about one customer, one document, or people the firm deals with, mostly as a
 * card of rows with a link. The customer answer takes the customer named or the one of the site,
 * and hands what it can't settle to the list of customers, the sites, the staff or the revenue.
 * The functions for the address book, subcontractors, contacts and leaders return null when the
 * question isn't theirs, so a caller can try another. Contact rows are built in one place for
 * customers and address book alike, and several documents in one question become a chain of
 * answers.
 */
export const customer = seenIn(["customers", "list"], (asked) => {
  const { found, text } = asked;
  const person = customerOf(found.cust ?? siteOf(asked)?.customerId);
  // "Wem gehört die Baustelle in Kehl?"
  if (!person && has(text, "site") && !has(text, "contact")) return sitesActive(asked);
  const isPhoneList = PHONE_LIST.test(text);
  // "Kontakt" alone asks about one customer, so it doesn't lead to the list of all, unless the
  // question is where they live or wants a phone list.
  const asksForAll = !has(text, "contact") || livesIn(text) || isPhoneList;
  if (!person && has(text, "customer") && asksForAll) return all(asked);
  const isOfStaff = has(text, "people") || isPhoneList;
  if (!person && isOfStaff && !has(text, "customer")) return staffContacts(asked);
  // From here on one customer is certain; the group questions had to be sorted out before.
  if (!person) return { say: t("Welchen Kunden meinen Sie? Schreiben Sie den Namen.") };
  // "Wie viel haben wir 2026 mit ihm gemacht?"
  if (asked.period && (has(text, "count") || has(text, "what"))) return revenue(asked);
  const { id, number, company, firstName, lastName, street, zip, city } = person;
  const asksForPerson = hasAny(text, "responsible", "person");
  // Only a company has a contact person of its own; for a private customer the name is already in
  // the sentence.
  const contact = company && asksForPerson ? joined(" ", firstName, lastName) : "";
  const rows: AnswerRow[] = contact ? [{ t: t("Ansprechpartner"), v: contact }] : [];
  rows.push(...waysTo(person));
  rows.push(...noteRows(text, person.notes, custName(person)));
  const address = joined(", ", street, joined(" ", zip, city));
  if (address) rows.push({ t: t("Adresse"), v: address });
  // Money shows only with the right to the list of documents; the rest of the card doesn't depend
  // on it.
  if (canView("list")) rows.push(...moneyOf(person.id, asked.today));
  return {
    say: joined(" · ", custName(person), number),
    rows: rows.length > 0 ? rows : [{ t: t("Keine Kontaktdaten eingetragen.") }],
    more: { label: t("Öffnen"), href: `#/kunden/${id}` },
  };
});

/** Whose isn't said: that of the firm has its people. */
const PHONE_LIST = anyWord`
  (?:telefon|handy|nummern|kontakt)listen?, liste (?:de |des |du )?(?:t[eé]l[eé]phon|num[eé]ro|contact)\p{L}*,
  list[eë]?[an]? (?:e |me )?(?:telefon|numra|kontakt)\p{L}*`;

const SHOWN = 10;

const NEW = anyWord`neue?[nrs]?, nouveaux?, t[eë] rinj, i ri, nj[eë] klient t[eë] ri`;

/** "Welche Kunden haben wir in Offenburg?", "Neue Kunden dieses Jahr" */
function all({ text, period, today }: Asked): Answer {
  // "Wer ist unser neuester Kunde?"
  const days = firm().customers.map(({ createdAt }) => toISO(new Date(createdAt)));
  const extreme = extremeIn(text);
  const at = extreme === "newest" ? -1 : 0;
  // ISO days sort as text, so the first is the oldest and the last the newest. The day then serves
  // as a span of one day, and all customers added on it are listed together. With no customers it
  // stays undefined.
  const last = extreme === "newest" || extreme === "oldest" ? days.sort().at(at) : undefined;
  // "Neue Kunden" without a period means this year. A period without a word for new doesn't narrow
  // the list.
  const isNew = NEW.test(text) ? (period ?? thisYear(today)) : null;
  const span: Period | null = last ? { key: "days", from: last, to: last } : isNew;
  const customers = firm().customers.filter(
    ({ createdAt }) => !span || within(span, toISO(new Date(createdAt))),
  );
  const said = words(text);
  // Towns narrow the list only if at least one fits. For "Welche Kunden haben wir in Offenburg?"
  // with nobody there, all customers of the span are shown and counted.
  const near = customers.filter(({ city }) => words(city).some((word) => said.includes(word)));
  const own = near.length > 0 ? near : customers;
  return {
    say: joined(
      " ",
      tn(own.length, "{n} Kunde", "{n} Kunden"),
      span ? `(${joined(" ", t("neu"), plabel(span))})` : "",
    ),
    ...listed(own, SHOWN, (person) => ({
      ...{ t: custName(person), href: `#/kunden/${person.id}` },
      v: PHONE_LIST.test(text) ? person.phone || person.mobile || "–" : person.city,
    })),
    more: { label: t("Kunden"), href: "#/kunden" },
  };
}

/**
 * The order is fixed, phone, mobile, e-mail, and empty ways get no row, so the result may be
 * empty.
 */
function waysTo({ phone, mobile, email }: Reachable): AnswerRow[] {
  const rows: AnswerRow[] = [];
  if (phone) rows.push({ t: t("Telefon"), v: phone, href: callLink(phone) });
  if (mobile) rows.push({ t: t("Mobil"), v: mobile, href: callLink(mobile) });
  if (email) rows.push({ t: t("E-Mail"), v: email, href: `mailto:${email}` });
  return rows;
}
/**
 * Just the three fields that are read, so that a customer fits as well as a row of the address
 * book.
 */
type Reachable = Pick<BookRow, "phone" | "mobile" | "email">;

/**
 * Each line gathers words of several languages for one role. A question in French can thus find an
 * entry whose role is written in German: the role that alike returns is looked up among the names
 * of the book.
 */
const ALIKE = [
  "hauswart, hausmeister, concierge, gardien, kujdestar",
  "buchhaltung, steuerberater, treuhand, treuhander, comptab, fiduciaire, kontabilist",
  "werkstatt, garage, autoservis, servis",
  "=bank, banke, bankes, =banka, banques, =banque, kreisbank, sparkasse, volksbank, raiffeisenbank, caisse d epargne",
  "architekt, architektin, architecte, arkitekt",
  "elektriker, elektro, =strom, electricien, electricite, elektricist, =rrym, =rryma, =rrymen",
  "gerustbauer, gerustbau, gerust, echafaudeur, echafaudages, skel",
  "vermieter, proprietaire, bailleur, qiradhenes",
].map(stems);

/** "Nummer vom Elektriker": who works on the firm's sites. */
const subs = (): BookRow[] =>
  firm().subs.map(({ id, name, contact, trade, phone, email }) => ({
    ...{
      src: "own",
      id,
      cat: "baustelle",
      company: name,
      name: contact,
      role: tWord(label(trade)),
    },
    ...{ phone, email, mobile: "", note: "", where: "" },
  }));
/** The subcontractor who is named, or the one of his trade. */
export function subIn(text: string): Subcontractor | undefined {
  // A full name is tried before a part of one, and the trade counts only if no name was found and
  // the question has a word for a craftsman.
  const { subs } = firm();
  const named = subs.map(({ id, name, contact }) => ({ id, names: [name, contact] }));
  const id = findName(text, named) ?? findPart(text, named, shortNames(text));
  const trade = CRAFTSMAN.test(text) ? byText(text) : undefined;
  // One match or none: with two electricians among the subcontractors "Elektriker" gives undefined
  // rather than the first of them.
  const [only, ...others] = subs.filter((sub) => (id ? sub.id === id : sub.trade === trade));
  return others.length === 0 ? only : undefined;
}

/** "Elektriker", "Gerüstbauer", but no "Elektroarbeiten" */
const CRAFTSMAN = pattern`
  \p{L}{4,}(?:iker|bauer|leger|setzer|decker|maurer|ateur|icien|eur|ist(?:i|it|in)?)(?!\p{L})
  |(?<!\p{L})(?:maler|installateur|zimmermann)(?!\p{L})`;

/** "Nummer der Werkstatt": whom the firm calls and who is no customer. */
export function inBook({ text, found }: Asked): Answer | null {
  if (!canView("contacts")) return null;
  // The rights go into the book itself, so rows that may not be seen can't be matched either.
  // Subcontractors need the right to see sites.
  const everybody = [
    ...inAddressBook(firm(), { insurance: canView("insurance"), sites: canView("sites") }),
    ...(canView("sites") ? subs() : []),
  ];
  // Without the customer's name, which could otherwise match an entry of the book although it only
  // says whose architect is meant.
  const plain = withoutName(text, namesOfCustomer(found.cust));
  // "Wer ist der Architekt auf der Büroetage?", "… von Steinbrenner?"
  const places = found.site || found.cust ? sitesMeant(found).map(({ id }) => id) : [];
  const role = alike(plain, ALIKE);
  // A named site always narrows the search to its own people. A customer does so only if he has
  // sites and the question names a role, as in "der Architekt von Steinbrenner".
  const isThere = found.site || (places.length > 0 && role !== "");
  const book = isThere ? everybody.filter(({ id }) => places.includes(id)) : everybody;
  // The position in the book serves as id, because rows that belong to one site carry that site's
  // id and couldn't be told apart by it. The general label of building sites is left out of the
  // names, so such a row isn't found by that word.
  const named = book.map(({ company, name, role, cat }, i) => ({
    id: String(i),
    names: [company, name, role, cat === "baustelle" ? "" : t(CATS[cat])],
  }));
  // Company and person alone, without role and category, for the first search over the whole
  // question.
  const called = named.map(({ id, names }) => ({ id, names: names.slice(0, 2) }));
  const whole = findName(text, called) ?? findName(plain, named);
  // A question about a customer is left to others unless an entry was named in full or the search
  // is already narrowed to his sites.
  if (!whole && !isThere && (found.cust || has(text, "customer"))) return null;
  const part = found.cust ? null : findPart(text, named, shortNames(text));
  // From strict to loose: a full name, then a part of one, then the role. The ids are texts, so
  // "0" for the first row counts as found in the test that follows; a number 0 would not.
  const at = whole ?? part ?? findPart(role, named);
  const row = at ? book[Number(at)] : undefined;
  if (!row) return null;
  // The link depends on where the row comes from: a subcontractor leads to the sites, anybody else
  // to the address book.
  return {
    say: joined(" · ", row.company, row.name, tWordOf(CONTACT_ROLES, row.role), row.where),
    rows: [...waysTo(row), ...noteRows(text, row.note, joined(" ", row.company, row.name))],
    more: byId(firm().subs, row.id)
      ? sitesLink()
      : { label: t("Adressbuch"), href: "#/adressbuch" },
  };
}

/** "Welche Subunternehmer haben wir?" */
export function allSubs({ text, found }: Asked): Answer | null {
  const { subs } = firm();
  // With somebody named, or without any subcontractor entered, the question is passed on instead
  // of being answered with an empty list.
  const isMeant = has(text, "subs") && isNobody(found) && canView("sites") && subs.length > 0;
  if (!isMeant) return null;
  return {
    say: t("Subunternehmer"),
    ...listed(subs, SHOWN, ({ name, contact, trade, phone }) => ({
      ...{ t: name, v: phone || "–", sub: joined(" · ", tWord(label(trade)), contact) },
      href: phone ? callLink(phone) : undefined,
    })),
    more: sitesLink(),
  };
}

/** "Die Mailadresse von Tankhof Süd": who is known by his bills alone has none. */
export function billerCalled({ found }: Asked): Answer | null {
  // Rests on the supplier found in the question alone; no contact data is looked up, so the one
  // row is fixed.
  if (!found.supplier) return null;
  return {
    say: found.supplier,
    rows: [{ t: t("Keine Kontaktdaten eingetragen.") }],
    more: { label: t("Eingangsrechnungen"), href: "#/eingang" },
  };
}

/** "Qui est le contact sur place ?" */
const CONTACT_THERE = pattern`
  (?<!\p{L})(?:
    kontakt\p{L}*|ansprech\p{L}*|contacts?|interlocut\p{L}*|personne à (?:contacter|appeler)
  ) (?:\p{L}+ ){0,2}(?:
    vor ort|dort|sur place|sur (?:le|ce) chantier|là-bas|n[eë] vend|atje|n[eë] kantier\p{L}*
    |auf der baustelle
  )(?!\p{L})`;

/** "Wer ist für die Büroetage verantwortlich?" */
export function contactsAt(asked: Asked): Answer | null {
  const { text, found } = asked;
  const site = byId(firm().sites, found.site);
  const people = canView("sites") ? (site?.contacts ?? []).filter(({ name }) => name) : [];
  // A looser wording such as "verantwortlich" counts as a question for the lead only if the site
  // has no people entered; otherwise they are listed as contacts.
  const isNamed = leads(text) || (people.length === 0 && answersFor(text));
  const asksForLead = isNamed && site !== undefined && canView("sites");
  const asksForContact = has(text, "responsible") || CONTACT_THERE.test(text);
  // Past this line the site is known: either the lead was asked for, which needs a site, or there
  // are people, who come from one.
  if (!asksForLead && (!asksForContact || people.length === 0)) return null;
  // If the lead was asked for and none is entered, the sentence says so, but the rows still show
  // the other contacts.
  const hasLead = people.some(isLead);
  const c = tWord("Bauleitung");
  return {
    say:
      asksForLead && !hasLead
        ? t("{d}: kein Eintrag „{c}“.", { d: siteName(site), c })
        : joined(" · ", siteName(site), t("Ansprechpartner")),
    rows: people.map(({ name, role, phone }) => ({
      ...{ t: name, v: tWordOf(CONTACT_ROLES, role), sub: phone },
      href: phone ? callLink(phone) : undefined,
    })),
    more: { label: t("Öffnen"), href: `#/baustellen/${site?.id}` },
    // A site has no foreman: who is there can tell as much.
    also: crew({ ...asked, found: { site: found.site ?? null }, period: null }),
  };
}

/** "Wer ist bei uns Polier?": whom the sites in work name as such, and whose job it is. */
export function leaders({ text, found, today }: Asked): Answer | null {
  // Nothing of the question may remain beside the words for a leader, and nobody may be named;
  // otherwise it asks for something narrower than this list.
  const said = leadersIn(text);
  const isMeant = said && leftOut(text, said).length === 0 && isNobody(found);
  if (!isMeant || !canView("sites")) return null;
  // Finished sites are skipped. Somebody entered at two sites gets a row for each, and one more if
  // his job says the same.
  const atSites = firm()
    .sites.filter(({ status }) => status !== "fertig")
    .flatMap((site) =>
      (site.contacts ?? []).filter(isLead).map(({ name, role, phone }) => ({
        ...{ t: name, v: tWordOf(CONTACT_ROLES, role), sub: siteName(site) },
        href: phone ? callLink(phone) : undefined,
      })),
    );
  const byJob = staffOn(firm(), today)
    .filter(({ job }) => isLeader(job))
    .map((person) => ({ t: empName(person), v: person.job, href: employeeLink(person) }));
  const rows = [...atSites, ...byJob];
  const c = tWord("Bauleitung");
  return {
    say: rows.length > 0 ? withColon(c) : t("{d}: kein Eintrag „{c}“.", { d: t("Baustellen"), c }),
    rows,
    more: sitesLink(),
  };
}

/**
 * Compares with the German role as it is stored; translation happens only for display. A role
 * without a name doesn't count.
 */
const isLead = ({ name, role }: SiteContact) =>
  Boolean(name) && (role === "Bauleitung" || role === "Polier");

function moneyOf(cust: string, today: ISODate): AnswerRow[] {
  const isOwn = ({ doc }: Surveyed) => doc.customerId === cust;
  // One survey gives both figures: open invoices of any year, and revenue, which is cut down to
  // this year.
  const { open, revenue } = survey(firm(), today);
  const owed = open.filter(isOwn);
  const year = thisYear(today);
  const billed = revenue.filter(
    (invoice) => isOwn(invoice) && within(year, invoice.doc.date) && invoice.sums.net !== 0,
  );
  const rows: AnswerRow[] = [];
  if (owed.length > 0) {
    const bad = owed.some(({ status }) => status === "ueberfaellig");
    rows.push({ t: t("Offen"), v: sumText(owed, "open"), bad });
  }
  const v = sumText(billed, "net");
  // Compares the finished texts: if the sum reads the same as that of no invoices at all, the row
  // is left out.
  if (v !== sumText([], "net")) rows.push({ t: t("Umsatz {p}", { p: plabel(year) }), v });
  return rows;
}

/** "Sind RE-2026-0029 und RE-2026-0030 bezahlt?" */
export const doc = seenIn(["editor"], (asked) => {
  const doc = byId(firm().docs, asked.found.doc);
  // The caller has to make sure that a document was found; without one this throws instead of
  // answering.
  if (!doc) throw new Error("Only a question that names a document comes here.");
  const others = docsIn(asked.typed).filter(({ id }) => id !== doc.id);
  // Built from the end, so the first document is the outer answer and each next one hangs in its
  // "also": A, B and C become A with B, and B with C. The list holds at least one document, which
  // reduceRight needs without a start value.
  return [doc, ...others]
    .map((one): Answer => docAnswer(one, asked))
    .reduceRight((also, answer) => ({ ...answer, also }));
});

/**
 * The last condition binds only "ht": "Nettobetrag" is found, while "ht" with a letter after it is
 * not.
 */
const NET = /(?<!\p{L})(?:nett?o|hors taxes?|ht(?!\p{L}))/iu;

function docAnswer(doc: Doc, { text, today }: Asked): Answer {
  const { id, type, number, date, dueDate, land } = doc;
  const sums = totalsOf(doc);
  // The status is worked out for today, so an invoice can read as overdue. Whether something is
  // owed is decided further down by the stored one.
  const state = status(doc, today, sums);
  const rows: AnswerRow[] = [
    { t: t("Status"), v: tWord(STATUS[state]?.label ?? state), bad: state === "ueberfaellig" },
    {
      ...{ t: t("Betrag (brutto)"), v: fmtMoney(sums.gross, land) },
      sub: NET.test(text) ? netOf(doc, sums) : undefined,
    },
  ];
  // "Wie viel MwSt ist in Rechnung 28?"
  if (has(text, "tax"))
    rows.push({ t: t("USt."), v: fmtMoney(cents(sums.gross - sums.net), land) });
  // Drafts and cancelled invoices show no open amount, even if their sums would leave one. The due
  // date depends on that row, so a paid invoice has none.
  const isOwed = doc.status !== "entwurf" && doc.status !== "storniert";
  if (type === "rechnung" && isOwed && sums.open > 0) {
    rows.push({ t: t("Offen"), v: fmtMoney(sums.open, land) });
    if (dueDate) rows.push({ t: t("fällig am {d}", { d: fmtDate(dueDate) }) });
  }
  // "Rechnung 28 schon gemahnt?"
  const asksForReminder = hasAny(text, "overdue", "reminder", "reminded");
  // False for an offer or if no reminder is asked for, which leaves out the row. Otherwise it is a
  // text in each case, also when no reminder was sent.
  const reminder = type === "rechnung" && asksForReminder && (reminderOf(doc) || t("ohne Mahnung"));
  if (reminder) rows.push({ t: opening(reminder) });
  // "Bis wann gilt Angebot 17?"
  if (type === "angebot" && doc.validUntil && hasAny(text, "valid", "deadline", "runs", "when"))
    rows.push({ t: t("gültig bis {d}", { d: fmtDate(doc.validUntil) }) });
  // "Wann wurde sie bezahlt?"
  for (const { amount, date } of hasAny(text, "paid", "payin") ? doc.payments : [])
    rows.push({ t: joined(" ", t("Bezahlt"), fmtDate(date)), v: fmtMoney(amount, land) });
  const kind = type === "angebot" ? t("Angebot") : t("Rechnung");
  return {
    say: joined(" · ", `${kind} ${number}`, nameOn(doc), fmtDate(date)),
    rows,
    more: { label: t("Öffnen"), href: `#/dokument/${id}` },
  };
}
