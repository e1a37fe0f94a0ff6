// A firm of eight people as of this morning, for whoever wants to try the program: everything that a firm keeps, tied
// together as in a real one. The firm's own functions write it, so its sums and numbers are what they would be.

import { addDays, toISO } from "../base/dates.ts";
import type { CountryCode } from "../base/money.ts";
import type { FirmData } from "../data/firm.ts";
import { applyCountry, emptyData, newCustomer, takeNumber } from "../data/index.ts";
import type { DocLang } from "../data/settings.ts";
import { sealAll } from "../documents/gobd.ts";
import { newChoices } from "../sites/references.ts";
import { dayInfo, holidays } from "../staff/payroll.ts";
import { photosOf, plansOf, type SitePhoto, type SitePlan } from "./albums.ts";
import { at, type Book, price, say } from "./book.ts";
import { calculate, writeDocuments } from "./documents.ts";
import { clothe, noteContacts, parkVehicles, receiveBills } from "./office.ts";
import { type Paper, papersOf } from "./papers.ts";
import {
  hireSubs,
  openSites,
  plannedFor,
  positionOf,
  reportWork,
  run,
  siteToday,
} from "./sites.ts";
import { fillAbsences, hire, insure, stamp } from "./staff.ts";
import { WORLDS } from "./world.ts";

export type { Paper } from "./papers.ts";
export { PHOTO, PLAN } from "./pictures.ts";

export interface Made {
  land: CountryCode;
  lang: DocLang;
  /**
   * Milliseconds, as Date.now() gives them. A fixed value pins today, the day from which the
   * tables of the demo count back.
   */
  now?: number;
}

export interface Demo {
  data: FirmData;
  /** Pictures of its sites, which are stored beside the data. */
  photos: readonly SitePhoto[];
  plans: readonly SitePlan[];
  papers: readonly Paper[];
}

/**
 * The steps share one Book and write into its data, so their order matters: customers and
 * employees must exist before a job names them by position, sites before vehicles are booked to
 * them, and vehicles before the garage's contact lists their ids.
 */
export function build({ land, lang, now = Date.now() }: Made): Demo {
  const data = emptyData("bau");
  applyCountry(data, land, lang);
  const world = WORLDS[land];
  const today = toISO(new Date(now));
  const book: Book = { data, world, land, lang, today, now, owner: world.company.owner };
  found(book);
  meetClients(book);
  hireSubs(book);
  hire(book);
  const offers = writeDocuments(book);
  fillAbsences(book, daysOff(book));
  const sites = openSites(book, offers);
  run(book, sites);
  plannedFor(book, sites);
  stamp(book, (employeeId) => siteToday(book, employeeId));
  reportWork(book, sites);
  calculate(book);
  receiveBills(book);
  parkVehicles(book, sites);
  clothe(book);
  noteContacts(book);
  insure(book);
  // In January a catalog of this year would be empty.
  const shown = data.sites.filter(({ refConsent }) => refConsent).map(({ end }) => end);
  // Takes the latest end among the sites with refConsent; ISO dates sort correctly as text.
  // Without such a site it passes undefined.
  data.ui.refs = newChoices(lang, shown.sort().at(-1));
  // Stands below the steps that fill and date the records. A step moved under it would change data
  // that is already sealed.
  sealAll(data);
  return { data, photos: photosOf(sites), plans: plansOf(book, sites), papers: papersOf(book) };
}

function found(book: Book): void {
  const { data, world } = book;
  const { settings } = data;
  const { company, bank, tax, costs } = settings;
  Object.assign(company, world.company, { slogan: say(book, "Trockenbau · Fliesen · Sanierung") });
  const geo = positionOf(book, company.zip, 0);
  if (geo) company.geo = geo;
  Object.assign(bank, world.bank, { holder: company.name });
  Object.assign(tax, world.tax);
  Object.assign(settings.fr, world.fr);
  Object.assign(costs, {
    billingRate: price(book, costs.billingRate),
    laborRate: price(book, costs.laborRate),
  });
  for (const service of data.catalog) {
    service.price = price(book, service.price);
    // Swiss spelling writes ss for ß. The service names in jobs.ts contain no ß, so this
    // replacement does not touch them.
    if (book.land === "CH") {
      service.name = service.name.replaceAll("ß", "ss");
      service.desc = service.desc.replaceAll("ß", "ss");
    }
    delete service.seed;
  }
  // Replaces ui as a whole. build adds refs to it later, and running found after that would drop
  // them.
  data.ui = { onboardingDone: true, catalogReviewed: true };
}

/**
 * Keeps the order of world.clients, because Job.who and the rows of PAST are positions in this
 * list: 3 means the fourth client.
 */
function meetClients({ data, world, today }: Book): void {
  for (const { company = "", who, at: place, ...client } of world.clients) {
    const [firstName, lastName] = who;
    const [street, zip, city] = place;
    const number = takeNumber(data, "kunde");
    const type = company ? "firma" : "privat";
    // The oldest invoice in PAST is 729 days old, so 740 makes every customer older than his
    // documents.
    const createdAt = at(addDays(today, -740), "09:00");
    data.customers.push({
      ...newCustomer(),
      ...client,
      ...{ number, type, company, firstName, lastName, street, zip, city, createdAt },
    });
  }
}

/** The public holidays that are paid: those on a weekend are not. */
function daysOff({ today }: Book): string[] {
  // The window can span New Year. On 10 February it reaches back to 6 December, so the holidays of
  // two years are needed; within one year the Set leaves a single entry and no day comes twice.
  const years = [addDays(today, -66), today].map((day) => Number(day.slice(0, 4)));
  return [...new Set(years)]
    .flatMap((year) => [...holidays(year).keys()])
    .filter((day) => day >= addDays(today, -66) && day <= today)
    .filter((day) => !dayInfo(day.slice(0, 7), Number(day.slice(8))).weekend);
}
