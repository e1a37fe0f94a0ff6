// Every interface text: German → Albanian, French. One file an area; a text stands in one file only.

import actions from "./actions.ts";
import answers from "./answers.ts";
import assistant from "./assistant.ts";
import attendance from "./attendance.ts";
import billPages from "./billPages.ts";
import bills from "./bills.ts";
import books from "./books.ts";
import calendar from "./calendar.ts";
import catalog from "./catalog.ts";
import clothing from "./clothing.ts";
import cloud from "./cloud.ts";
import contacts from "./contacts.ts";
import costing from "./costing.ts";
import customers from "./customers.ts";
import deadlines from "./deadlines.ts";
import docbox from "./docbox.ts";
import documents from "./documents.ts";
import dossier from "./dossier.ts";
import drawings from "./drawings.ts";
import editor from "./editor.ts";
import einvoice from "./einvoice.ts";
import firm from "./firm.ts";
import first from "./first.ts";
import fleet from "./fleet.ts";
import help from "./help.ts";
import holidays from "./holidays.ts";
import insurance from "./insurance.ts";
import mail from "./mail.ts";
import measuring from "./measuring.ts";
import news from "./news.ts";
import output from "./output.ts";
import overview from "./overview.ts";
import phones from "./phones.ts";
import photos from "./photos.ts";
import pictures from "./pictures.ts";
import plan from "./plan.ts";
import program from "./program.ts";
import protocols from "./protocols.ts";
import records from "./records.ts";
import references from "./references.ts";
import reports from "./reports.ts";
import safety from "./safety.ts";
import settings from "./settings.ts";
import sites from "./sites.ts";
import staff from "./staff.ts";
import sync from "./sync.ts";

/**
 * Gathers the text tables of all areas into one list and derives from it the type of every German
 * key. A new area needs its import and a place here, or its keys stay out of TextKey. `first` is
 * spread because it holds areas itself; unspread, it would add the keys of a list instead of its
 * texts. `as const` keeps each area's own type in the tuple.
 */
const texts = [
  ...first,
  help,
  news,
  documents,
  editor,
  pictures,
  actions,
  einvoice,
  output,
  mail,
  customers,
  catalog,
  overview,
  settings,
  program,
  firm,
  books,
  safety,
  staff,
  dossier,
  insurance,
  holidays,
  bills,
  billPages,
  contacts,
  fleet,
  clothing,
  deadlines,
  assistant,
  answers,
  sites,
  reports,
  photos,
  protocols,
  drawings,
  measuring,
  references,
  plan,
  calendar,
  costing,
  records,
  docbox,
  phones,
  cloud,
  attendance,
  sync,
] as const;

/**
 * Goes through the union area by area, because a conditional type distributes over a bare type
 * parameter. Plain `keyof` on the union would keep only keys common to all areas: for { An } | {
 * Port } it gives never, while this gives "An" | "Port".
 */
type KeysOf<Area> = Area extends unknown ? keyof Area : never;
/**
 * `& string` leaves only string keys. A key standing in two areas merges into one here, so the
 * type does not reveal the duplicate.
 */
export type TextKey = KeysOf<(typeof texts)[number]> & string;

/**
 * Exported as a list of separate tables, not as one merged object, so a reader has to go through
 * the areas to find a key.
 */
export default texts;
