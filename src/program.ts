// Everything behind the login screen, which loads it while the user types the password.

import * as app from "./app/app.ts";
import { speak } from "./app/appearance.ts";
import * as archives from "./app/archive.ts";
import * as auth from "./app/auth/index.ts";
import * as backup from "./app/backup.tsx";
import * as banner from "./app/banner/index.ts";
import * as build from "./app/build.ts";
import * as cats from "./app/cats/index.ts";
import * as docbox from "./app/docbox/index.tsx";
import "./app/docs/billing/index.ts";
import * as docimg from "./app/docimg/index.ts";
import * as docs from "./app/docs/index.ts";
import * as files from "./app/files.ts";
import { fontFiles } from "./app/fontFiles.ts";
import { t, th, tn } from "./app/i18n.ts";
import * as mail from "./app/mail/index.ts";
import * as native from "./app/native.ts";
import * as notify from "./app/notify/index.ts";
import * as out from "./app/out/index.ts";
import * as pdfReader from "./app/pdfReader/index.ts";
import * as profiles from "./app/profiles.ts";
import * as sec from "./app/sec.ts";
import * as session from "./app/session.ts";
import { S } from "./app/state.ts";
import * as store from "./app/store.ts";
import * as support from "./app/support/index.tsx";
import texts from "./app/texts/index.ts";
import * as ui from "./app/ui/index.tsx";
import * as catalog from "./app/views/catalog/index.tsx";
import * as customers from "./app/views/customers/index.tsx";
import * as dashboard from "./app/views/dashboard/index.tsx";
import * as editor from "./app/views/editor/index.tsx";
import * as help from "./app/views/help/index.tsx";
import * as list from "./app/views/list/index.tsx";
import * as settings from "./app/views/settings/index.tsx";
import * as engine from "./core/base/i18n.ts";
import * as region from "./core/base/region.ts";
import * as util from "./core/base/util.ts";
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
import * as geo from "./core/sites/geo.ts";
import * as pv from "./core/sites/pv.ts";
import * as reports from "./core/sites/reports.ts";
import * as sites from "./core/sites/sites.ts";
import * as trades from "./core/sites/trades.ts";
import * as payroll from "./core/staff/payroll.ts";

ttf.useFonts(fontFiles);
for (const area of texts) engine.addTexts(area);

const render = {
  ...renderers,
  get pdfa() {
    return renderers.pdfa();
  },
};

const i18n = {
  ...engine,
  t,
  th,
  tn,
  get lang() {
    return engine.getLang();
  },
  set lang(code: unknown) {
    speak(code);
  },
  get hints() {
    return engine.getHints();
  },
  set hints(on: unknown) {
    engine.setHints(on);
  },
  get locale() {
    return engine.locale();
  },
};

db.setOpenFirm(() => S.data);

/** Every module by its name, for support and for tests from outside. The program itself imports. */
const KX = {
  ...build,
  S,
  store,
  sec,
  profiles,
  session,
  ui,
  auth,
  app,
  out,
  backup,
  native,
  mail,
  gobd: { ...gobd, ...archives },
  files,
  docbox,
  banner,
  cats,
  docs,
  docimg,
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
    settings,
    help,
  },
  util,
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
  sites,
  trades,
  reports,
  pv,
  payroll,
  zip,
};

Object.assign(globalThis, { KX, t, th, tn });
