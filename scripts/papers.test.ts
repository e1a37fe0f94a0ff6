// Papers that take words from the screens' tables: each speaks its own language, whatever the user's is.

import { afterAll, beforeAll, expect, test } from "vitest";
import areas from "../src/app/texts/index.ts";
import { addTexts, LANGS, setLang } from "../src/core/base/i18n.ts";
import { toCents } from "../src/core/base/money.ts";
import { emptyData } from "../src/core/data/index.ts";
import type { DocLang } from "../src/core/data/settings.ts";
import { texts } from "../src/core/documents/doclang/index.ts";
import { customer, employee, firm, site, vehicle } from "../src/core/documents/fixtures.ts";
import * as layout from "../src/core/documents/layout/index.ts";
import { read } from "../src/core/documents/layout/inspect.ts";
import type { Page } from "../src/core/documents/page.ts";
import { newBooking } from "../src/core/fleet/booking.ts";
import { G, newRequest } from "../src/core/fleet/gear.ts";
import { orderSheet } from "../src/core/fleet/gearSheet.ts";
import { protocolSheet } from "../src/core/fleet/protocol.ts";
import { create, DUE, point } from "../src/core/sites/meeting.ts";
import { ROLES, STATUS } from "../src/core/sites/protocol.ts";
import { createReport, forCustomer } from "../src/core/sites/reporting.ts";
import { at, byMonth, stamped } from "../src/core/staff/attendance/fixtures.ts";
import { daysSheet, stampedDays } from "../src/core/staff/attendance/lists.ts";
import { sumMonth } from "../src/core/staff/payroll.ts";

// The screens' words must be in the tables before the first paper is drawn.
beforeAll(() => {
  for (const area of areas) addTexts(area);
});
// The language is shared state, and each test leaves it at the last of LANGS.
afterAll(() => setLang("de"));

const DAY = "2026-05-01";
/**
 * "Zz" marks what comes from the data and not from a table. SAME_IN_BOTH lets lines with it pass,
 * so a new typed text without it would count as an untranslated word.
 */
const cust = customer({ id: "zz", firstName: "Zz", lastName: "Zz", street: "Zz", city: "Zz" });
const place = site({
  id: "zz",
  number: "",
  name: "Zz",
  street: "Zz",
  city: "Zz",
  customerId: "zz",
});
const worker = employee({ id: "zz", number: "", firstName: "Zz", lastName: "Zz", job: "Zz" });

/** Every name and every typed text is "Zz". */
function firmOfZz() {
  const data = emptyData("bau");
  data.settings = firm("CH");
  Object.assign(data.settings.company, { name: "Zz", owner: "Zz", street: "Zz", city: "Zz" });
  data.settings.bank.name = "Zz";
  // The site is copied for each firm, so that a paper which writes into it doesn't change the next
  // one.
  Object.assign(data, { customers: [cust], sites: [structuredClone(place)], employees: [worker] });
  return data;
}

type Data = ReturnType<typeof firmOfZz>;

/**
 * Each entry builds its record from a fresh firm and draws it. What a paper does with `lang`
 * differs: some pass it on, others leave it to the context and the customer.
 */
const PAPERS: Record<string, (data: Data, lang: DocLang, ctx: layout.Ctx) => Page[]> = {
  "work report": (data, _, ctx) => {
    const report = createReport(data, { siteId: "zz", date: DAY, from: "07:00", to: "15:00" });
    // The weather is German and has no "Zz", so a French report that prints it as it stands fails
    // the test.
    Object.assign(report, { work: "Zz", notes: "Zz", weather: "Regen, 6 bis 9 °C, trocken" });
    report.lines = [
      {
        id: "1",
        kind: "arbeit",
        name: "Arbeitszeit Zz",
        desc: "Zz",
        qty: 1,
        unit: "Std",
        price: 9,
      },
      { id: "2", kind: "material", name: "Zz", desc: "", qty: 1, unit: "Stk", price: 9 },
    ];
    return layout.report(forCustomer(data, report), { ...ctx, site: place, prices: true });
  },
  "site protocol": ({ sites: [site = place], ...data }, lang, ctx) => {
    // The default only satisfies the type: firmOfZz() always has one site.
    const protocol = create(site, data, { by: "Zz", lang });
    const [role = "", due = ""] = [ROLES[0], DUE[0]];
    // One point for each status, so that the words of all of them are drawn.
    protocol.points = (Object.keys(STATUS) as (keyof typeof STATUS)[]).map((status) =>
      point(protocol, { text: "Zz", group: role, resp: role, status, due }),
    );
    return layout.pv(protocol, { ...ctx, site }).pages;
  },
  "time sheets": (_data, _, ctx) => {
    // Five days with a different letter each, to bring as many kinds of absence onto the sheet.
    const cells = { 1: "U", 2: "K", 3: "F", 4: "A", 5: "M" };
    const pay = { hourly: true, rate: 9, gross: toCents(9) };
    // The fixed pay stands last and replaces what sumMonth() worked out for the same fields.
    const res = { ...sumMonth(worker, cells, "2026-05"), ...pay };
    return layout.timesheets([{ emp: worker, cells, res }], "2026-05", ctx);
  },
  "list of stamps": (data, lang, ctx) => {
    // The first day is complete. The second has a start but no end, so the list has to show an
    // open day too.
    data.stamps = byMonth(
      stamped("zz", DAY, ["07:00", "start", "zz"], ["18:00", "end"]),
      stamped("zz", "2026-05-04", ["07:00", "start", "zz"]),
    );
    // A fixed moment on the day after, so that the result doesn't depend on the clock.
    const now = at("2026-05-05", "12:00");
    const days = stampedDays(data, DAY, "2026-05-04", now, true);
    return layout.sheet(daysSheet(data, days, DAY, "2026-05-04", lang), ctx);
  },
  "vehicle handover": (data, lang, ctx) => {
    const booking = { ...newBooking("ausleihe"), from: DAY, to: DAY, siteId: "zz", empId: "zz" };
    const car = vehicle({ name: "Zz", plate: "Zz" });
    return layout.sheet(protocolSheet(data, car, booking, lang), ctx);
  },
  "order of clothes": (data, _, ctx) => {
    const gear = G(data);
    // Every piece in the firm's gear list gets a line, so each of their names is put to the test.
    const lines = gear.items.map(({ id, name }) => ({
      itemId: id,
      name,
      qty: 1,
      size: "Zz",
      issued: [],
    }));
    return layout.sheet(orderSheet(gear, { ...newRequest("zz"), lines }, "Zz"), ctx);
  },
};

/**
 * Lines that may be equal in German and French: those without a letter, such as "01.05.2026",
 * those with a marker, a currency or an address, and a few words that both languages share.
 * "Datum" alone would not pass.
 */
const SAME_IN_BOTH = /^(\P{L}+|.*\b(Zz|CHF|IBAN)\b.*|.*@.*|www.*|Pause|Pos\.|Info)$/u;

test.each(Object.entries(PAPERS))("no word of another language: %s", (_, draw) => {
  // Each call starts from new data, as drawing may change it. The language goes in through the
  // texts, the context and the customer, since papers take it from different places.
  const write = (lang: DocLang) => {
    const data = firmOfZz();
    const s = { ...data.settings, texts: texts(data.settings, lang) };
    data.customers = [{ ...cust, lang }];
    return read(draw(data, lang, { s, lang, cust, logo: null })).split("\n");
  };
  // Drawn before the loop sets any language; these two are what all later drawings are compared
  // with.
  const [german, french] = [write("de"), write("fr")];
  // Comparing with an empty list makes a failure show the lines themselves.
  expect(french.filter((text) => german.includes(text) && !SAME_IN_BOTH.test(text))).toEqual([]);
  for (const lang of LANGS) {
    setLang(lang);
    // Now the user's language changes and the papers' languages don't, so the whole text must stay
    // the same, line by line.
    expect([write("de"), write("fr")]).toEqual([german, french]);
  }
});
