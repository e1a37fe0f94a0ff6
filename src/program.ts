// Everything behind the login screen, which loads it while the user types the password.

import * as agent from "./app/assistant/agent.ts";
import * as ruvo from "./app/assistant/index.ts";
import * as build from "./app/base/build.ts";
import { fontFiles } from "./app/base/fontFiles.ts";
import { t, th, tn } from "./app/base/i18n.ts";
import * as kept from "./app/base/kept.ts";
import * as sec from "./app/base/sec.ts";
import { S } from "./app/base/state.ts";
import * as bankin from "./app/bills/bank/index.tsx";
import * as datevExport from "./app/bills/datev/index.tsx";
import * as bills from "./app/bills/index.tsx";
import * as ocr from "./app/bills/recognition/index.ts";
import * as billin from "./app/bills/upload/index.tsx";
import * as cloud from "./app/cloud/index.ts";
import * as share from "./app/cloud/offers/index.ts";
import * as mobile from "./app/cloud/phones/index.ts";
import * as syncFiles from "./app/cloud/sync/files.ts";
import * as sync from "./app/cloud/sync/index.ts";
import { speak } from "./app/data/appearance.ts";
import * as backup from "./app/data/backup.tsx";
import * as profiles from "./app/data/profiles.ts";
import * as session from "./app/data/session.ts";
import * as store from "./app/data/store.ts";
import * as docbox from "./app/files/dossier/index.tsx";
import * as files from "./app/files/index.ts";
import * as pdfReader from "./app/files/pdfReader/index.ts";
import * as contacts from "./app/fleet/contacts/index.tsx";
import * as deadlines from "./app/fleet/deadlines/index.tsx";
import * as gear from "./app/fleet/gear/index.tsx";
import * as fleet from "./app/fleet/index.tsx";
import * as notify from "./app/frame/notify/index.ts";
import * as support from "./app/frame/support/index.tsx";
import * as help from "./app/help/index.tsx";
import * as mail from "./app/mail/index.ts";
import * as banner from "./app/overview/banner/index.ts";
import * as dashboard from "./app/overview/index.tsx";
import * as archives from "./app/sales/archive.ts";
import * as catalog from "./app/sales/catalog/index.tsx";
import * as cats from "./app/sales/categories/index.ts";
import * as customers from "./app/sales/customers/index.tsx";
import * as out from "./app/sales/delivery/index.ts";
import * as docs from "./app/sales/documents/index.ts";
import * as editor from "./app/sales/editor/index.tsx";
import * as list from "./app/sales/list/index.tsx";
import * as native from "./app/sales/native.ts";
import * as docimg from "./app/sales/pictures/index.ts";
import * as settings from "./app/settings/index.tsx";
import * as calfeed from "./app/sites/calendar/feeds.ts";
import * as calendar from "./app/sites/calendar/index.tsx";
import * as costing from "./app/sites/costing/index.tsx";
import * as drawings from "./app/sites/drawings/index.ts";
import * as sites from "./app/sites/index.tsx";
import * as photos from "./app/sites/photos/index.ts";
import * as karte from "./app/sites/plan/index.tsx";
import * as protocols from "./app/sites/protocols/index.tsx";
import * as refs from "./app/sites/references/index.tsx";
import * as reportViews from "./app/sites/reports/index.tsx";
import * as weatherService from "./app/sites/weather.ts";
import "./app/staff/cases/index.ts";
import * as attendance from "./app/staff/attendance/index.tsx";
import * as staff from "./app/staff/index.tsx";
import * as insurance from "./app/staff/offices/index.tsx";
import * as app from "./app/start/app.ts";
import "./app/start/demo/index.ts";
import * as auth from "./app/start/index.ts";
import texts from "./app/texts/index.ts";
import * as ui from "./app/ui/index.tsx";
import * as bytes from "./core/base/bytes.ts";
import * as dates from "./core/base/dates.ts";
import * as engine from "./core/base/i18n.ts";
import * as iban from "./core/base/iban.ts";
import * as money from "./core/base/money.ts";
import { debounce } from "./core/base/queue.ts";
import * as records from "./core/base/records.ts";
import * as region from "./core/base/region.ts";
import { sha256 } from "./core/base/sha256.ts";
import * as text from "./core/base/text.ts";
import * as zip from "./core/base/zip.ts";
import * as catalogFr from "./core/data/catalogFr.ts";
import * as db from "./core/data/index.ts";
import * as calc from "./core/documents/calc.ts";
import * as doclang from "./core/documents/doclang/index.ts";
import * as farbton from "./core/documents/editing/farbton.ts";
import * as fonts from "./core/documents/fonts.ts";
import * as gobd from "./core/documents/gobd.ts";
import * as layout from "./core/documents/layout/index.ts";
import * as qr from "./core/documents/qr.ts";
import * as qrbill from "./core/documents/qrbill.ts";
import * as renderers from "./core/documents/render/index.ts";
import * as ttf from "./core/documents/ttf.ts";
import * as xrechnung from "./core/documents/xrechnung/index.ts";
import { costKinds } from "./core/sites/cost.ts";
import * as costs from "./core/sites/costing.ts";
import * as diagram from "./core/sites/diagram.ts";
import * as geo from "./core/sites/geo.ts";
import * as ics from "./core/sites/ics/index.ts";
import * as pv from "./core/sites/protocol.ts";
import * as reports from "./core/sites/report.ts";
import { hourCost, result } from "./core/sites/result.ts";
import * as site from "./core/sites/site.ts";
import * as time from "./core/sites/time.ts";
import * as trades from "./core/sites/trades.ts";
import * as weather from "./core/sites/weather.ts";
import * as workday from "./core/sites/workday.ts";
import * as att from "./core/staff/attendance/index.ts";
import * as estimate from "./core/staff/estimate.ts";
import * as kvg from "./core/staff/insurers.ts";
import { lohnsteuer2026 } from "./core/staff/lohnsteuer2026.ts";
import * as payroll from "./core/staff/payroll.ts";

// Loading this module runs its statements once and makes the program ready for use: fonts and
// texts go to the core, the core gets a way to reach the open firm, and the modules are gathered
// into one object on the global scope. The core modules take what they need through calls such as
// `useFonts`, `addTexts` and `setOpenFirm`. Two wrappers, for rendering and for language, replace
// copied exports by accessors, so that a reader outside gets the present value. The imports are
// evaluated before any statement here, so an imported module must not count on fonts, texts or the
// open firm while it is itself being loaded.
ttf.useFonts(fontFiles);
// Each area is added to the same engine that the language accessors below read. A text looked up
// before this loop has run finds nothing from these areas.
for (const area of texts) engine.addTexts(area);

/**
 * Spreading the module copies its exports into a plain object, which is what allows `pdfa` to be
 * redefined. The accessor has to stand after the spread, or the copied function of the same name
 * would replace it.
 */
const render = {
  ...renderers,
  // Outside, `KX.render.pdfa` is read as a value, while the renderers export a function. The call
  // happens at each read, not when this module loads, so the result isn't frozen at that moment.
  // Writing `pdfa()` on the wrapper would call the result instead of the function.
  get pdfa() {
    return renderers.pdfa();
  },
};

/**
 * The same pattern as `render`: the engine's exports come first, and `t`, `th` and `tn` of the app
 * come later, so they win over any engine exports of the same names. Don't spread this object into
 * another one, since a spread would read the accessors once and keep plain values.
 */
const i18n = {
  ...engine,
  t,
  th,
  tn,
  // Asks the engine at each read, so a change of language made elsewhere in the program shows here
  // too.
  get lang() {
    return engine.getLang();
  },
  // Assigning goes through `speak` of the app, not straight to the engine as with the hints. The
  // value is `unknown` because it comes from outside, where no compiler has checked it.
  set lang(code: unknown) {
    speak(code);
  },
  get hints() {
    return engine.getHints();
  },
  // Without a setter, an assignment from outside would throw, as module code runs in strict mode
  // and the property would have a getter alone.
  set hints(on: unknown) {
    engine.setHints(on);
  },
  get locale() {
    return engine.locale();
  },
};

// A function is handed over, not the data, so the core gets whatever `S.data` holds at the time of
// the call. Passing `S.data` itself would tie the core to the value present while this module
// loads.
db.setOpenFirm(() => S.data);

/** Every module by its name, for support and for tests from outside. The program itself imports. */
const KX = {
  ...build,
  S,
  kept,
  store,
  sec,
  profiles,
  session,
  ui,
  auth,
  app,
  out,
  backup,
  cloud,
  share,
  mobile,
  agent,
  ruvo,
  native,
  mail,
  gobd: { ...gobd, ...archives },
  files,
  docbox,
  ocr,
  billin,
  bankin,
  datevExport,
  banner,
  cats,
  docs,
  docimg,
  photos,
  plans: drawings,
  protocols,
  pdfReader,
  support,
  notify,
  views: {
    dashboard,
    list,
    editor,
    customers,
    customer: customers.customer,
    catalog,
    sites,
    costs: costing,
    karte,
    reports: reportViews,
    refs,
    calendar,
    settings,
    staff,
    dossier: staff.dossier,
    insurance,
    fleet,
    bills,
    att: attendance,
    gear,
    contacts,
    deadlines,
    help,
  },
  util: { ...money, ...dates, ...text, ...iban, ...bytes, ...records, debounce, sha256 },
  region,
  i18n,
  db,
  catalogFr,
  fontFiles,
  fonts,
  ttf,
  render,
  qr,
  qrbill,
  calc,
  doclang,
  farbton,
  layout,
  xrechnung,
  geo,
  sites: {
    ...site,
    ...time,
    ...workday,
    costKinds,
    hourCost,
    result,
    isRevenue: db.isRevenue,
  },
  costs,
  weather: { ...weather, ...weatherService },
  trades,
  diagram,
  ics,
  calfeed,
  reports,
  pv,
  sync: { ...sync, files: syncFiles },
  att,
  payroll: { ...payroll, ...estimate },
  lohnsteuer2026,
  kvg,
  zip,
};

// Constants of a module aren't visible outside it, so they are put on the global object by hand.
// This comes last: whoever finds `KX` there can rely on the fonts, the texts and the open firm
// being connected. The tests reach into it by key, for example `KX.store`, `KX.sec` and
// `KX.session`, so a renamed key breaks them although the program still compiles. `render` and
// `i18n` are held by reference, which keeps their accessors working.
Object.assign(globalThis, { KX, t, th, tn });
