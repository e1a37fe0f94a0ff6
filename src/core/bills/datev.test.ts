/*
 * Runs sample invoices through build() and compares the bookings, debtors and warnings, then the
 * raw CSV, with what DATEV import files should hold. data() makes the firm, ask() an invoice for
 * its usual customer, and short() and fieldsOf() bring the result into a form that can be
 * compared. The fixtures take whole currency units while the rows count cents: work(1000) with 19
 * % comes out as 119000. Settings are changed directly on the firm that data() returns, before the
 * next build. The country set for the region is shared by the whole module, so the test that
 * changes it has to put it back.
 */
import { spawnSync } from "node:child_process";
import { existsSync, mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { fileURLToPath } from "node:url";
import { expect, test } from "vitest";
import { set as setCountry } from "../base/region.ts";
import type { FirmData } from "../data/firm.ts";
import { emptyData } from "../data/index.ts";
import { customer, invoice, paid, work } from "../documents/fixtures.ts";
import { totalsOf } from "../documents/totals.ts";
import { build, check, type DatevExport } from "./datev.ts";
import { COLS, cp1252, DEB_COLS, wjBegin } from "./extf.ts";
import { notes } from "./notes.ts";

/**
 * Months count from 0 in Date.UTC: this is 2 April 2026, 07:05:09.042 UTC. The header of the file
 * is expected to say 09:05:09.042, two hours later, as in German summer time.
 */
const MARCH = { from: "2026-03-01", to: "2026-03-31", now: Date.UTC(2026, 3, 2, 7, 5, 9, 42) };

/**
 * Both numbers reappear in the header of the bookings and on the sheet for the advisor, so a
 * change here breaks those expectations too.
 */
function data(fields: Partial<FirmData> = {}): FirmData {
  const firm = { ...emptyData(), ...fields };
  Object.assign(firm.settings.datev, { berater: "29098", mandant: "55003" });
  return firm;
}

/**
 * The blank behind "EL" is on purpose: the debtor's line must have the country and the digits in
 * two separate fields.
 */
const baum = customer({ id: "baum", vatId: "EL 123456789" });
const ask = (fields: object = {}) => invoice({ cust: baum, items: [work(1000)], ...fields });

/** The filled fields of a line by the names of its columns. */
function fieldsOf(csv: string | undefined, line: number, names = COLS): Record<string, string> {
  const fields = csv?.split("\r\n")[line]?.match(/"(?:[^"]|"")*"|[^;"]+|(?<=;)(?=;|$)/g) ?? [];
  // A missing file or line gives no fields at all and fails here, instead of passing as an empty
  // record.
  expect(fields).toHaveLength(names.length);
  const named = names.map((name, i) => [name, fields[i]]);
  return Object.fromEntries(named.filter(([, field]) => field && field !== '""'));
}

const short = ({ rows }: DatevExport) =>
  rows.map(({ sh, amount, konto, gegen, text }) => `${sh} ${amount} ${konto} ${gegen} ${text}`);

test("an invoice with two rates is two bookings, its cancellation takes both back", () => {
  const items = [work(100, { vat: 7 }), work(1000)];
  // The cancelled invoice must still be booked, because its cancellation books the same amounts on
  // the other side.
  const doc = ask({ status: "storniert", items });
  const storno = ask({
    ...{ number: "RE-2026-0043", isStorno: true, refNumber: doc.number, serviceDate: "" },
    items: items.map((item) => ({ ...item, qty: -1 })),
  });
  // The cancellation is handed over first, yet the invoice's bookings are expected in front of it.
  // Its quantities of -1 become positive amounts under "H", never negative ones under "S".
  const result = build(data({ docs: [storno, doc], customers: [baum] }), MARCH);
  expect(short(result)).toEqual([
    "S 119000 11001 8400 Miriam Baum",
    "S 10700 11001 8300 Miriam Baum",
    "H 119000 11001 8400 Storno Miriam Baum",
    "H 10700 11001 8300 Storno Miriam Baum",
  ]);
  expect(result).toMatchObject({ soll: 129700, haben: 129700, warn: [], errors: [] });
  // Quotes are left on text fields, so this also checks which columns are written as text and
  // which as bare figures. "1403" is day and month only, 14 March.
  expect(fieldsOf(result.csv, 2)).toEqual({
    "Umsatz (ohne Soll/Haben-Kz)": "1190,00",
    "Soll/Haben-Kennzeichen": '"S"',
    "WKZ Umsatz": '"EUR"',
    Konto: "11001",
    "Gegenkonto (ohne BU-Schlüssel)": "8400",
    Belegdatum: "1403",
    "Belegfeld 1": '"RE-2026-0042"',
    Buchungstext: '"Miriam Baum"',
    Festschreibung: "0",
    Leistungsdatum: "12032026",
    "Datum Zuord. Steuerperiode": "12032026",
  });
  expect(fieldsOf(result.csv, 4)).toMatchObject({ "Belegfeld 2": '"RE-2026-0042"' });
  expect(fieldsOf(result.csv, 4)).not.toHaveProperty("Leistungsdatum");
  expect(result.csv).toMatch(
    /^"EXTF";700;21;"Buchungsstapel";13;20260402090509042;;"RE";"";"";29098;55003;20260101;4;20260301;20260331;"RE 01\.03\.2026 bis 31\.03\.2026";"";1;0;0;"EUR";;"";;;"03";;;"";""\r\n/,
  );
  expect(result.csv.endsWith("\r\n")).toBe(true);
});

test("the account follows from the tax; what is unusual is said", () => {
  // Has the same digits in its number as the usual customer, so both would get account 11001. The
  // warning must come although Roth's only invoice is dated in April and isn't booked.
  const other = customer({ id: "other", number: "1001", lastName: "Roth" });
  const docs = [
    ask({ number: "1", taxMode: "reverse" }),
    ask({ number: "2", taxMode: "kleinunternehmer" }),
    ask({ number: "3", items: [work(100, { vat: 16 })] }),
    ask({ number: "4", items: [work(0)] }),
    ask({ number: "5", cust: null, items: [work(100, { vat: 0 })] }),
    ask({ number: "6", cust: customer({ id: "x", number: "K" }) }),
    ask({ number: "7 b", items: [work(0)] }),
    ask({ number: "8", land: "CH", payments: [paid(5, { date: "2026-03-02" })] }),
    ask({ number: "9", status: "entwurf" }),
    ask({ number: "10", date: "2026-04-01", cust: other }),
  ];
  const firm = data({ docs, customers: [baum, other] });
  // Five digits where the others have four: the account is used as it stands, but the last warning
  // must name it with both lengths.
  firm.settings.datev.accounts.rc = "83370";
  const result = build(firm, { ...MARCH, payments: true });
  expect(short(result)).toEqual([
    "S 100000 11001 83370 Miriam Baum",
    "S 100000 11001 8195 Miriam Baum",
    "S 11600 11001 8400 Miriam Baum",
    "S 10000 10000 8200 Kunde",
    "S 119000 10000 8400 Miriam Baum",
  ]);
  // Numbers 1 to 7: the one in CHF, the draft and the one of April drop out. The two over 0 count
  // as invoices here but leave no booking, hence only five rows.
  expect(result.invoices).toHaveLength(7);
  const words = [
    ["8", "CHF"],
    ["3", "16 %", "8400"],
    ["6", "10000"],
    ["11001", "Baum", "Roth"],
    ["83370", "5", "4"],
  ];
  // The exact count matters as much as the words: the invoice without a customer goes to 10000
  // without a warning of its own.
  expect(result.warn).toHaveLength(words.length);
  for (const [i, parts] of words.entries()) {
    for (const part of parts) expect(result.warn[i]).toContain(part);
  }
});

test("a payment is booked in the month in which it came", () => {
  const docs = [
    ask({ date: "2026-02-20", payments: [paid(500, { date: "2026-03-15" }), paid(-1)] }),
    ask({ date: "2026-03-15", number: "RE-2026-0050" }),
    ask({ date: "2026-03-16", number: "RE-2026-0051" }),
  ];
  expect(short(build(data({ docs }), MARCH))).toHaveLength(2);
  // Rows follow the date, and on 15 March the invoice comes before the payment. The invoice of
  // February isn't booked again, only its 500 of March; paid(-1) leaves no row.
  expect(short(build(data({ docs }), { ...MARCH, payments: true }))).toEqual([
    "S 119000 11001 8400 Miriam Baum",
    "S 50000 1200 11001 Zahlung Miriam Baum",
    "S 119000 11001 8400 Miriam Baum",
  ]);
  // Only the invoice of February remains, now a Swiss one. Nothing of it falls into March but the
  // payment, so the warning about CHF may appear only where payments are asked for.
  const abroad = docs.map((doc) => ({ ...doc, land: "CH" as const })).slice(0, 1);
  expect(build(data({ docs: abroad }), MARCH).warn).toEqual([]);
  expect(build(data({ docs: abroad }), { ...MARCH, payments: true }).warn).toEqual([
    expect.stringContaining("CHF"),
  ]);
});

test("customers become debtors", () => {
  const maker = customer({
    ...{ id: "maker", number: "K-2", type: "firma", company: `Bau "Süd"\n${"x".repeat(50)}` },
    ...{ vatId: "CHE-123.456.789", country: "Suisse", salutation: "Herr" },
  });
  const docs = [
    ask({ cust: { ...baum, country: " " } }),
    ask({ cust: maker }),
    ask({ number: "2" }),
  ];
  const { debCsv, debtors } = build(data({ docs }), MARCH);
  expect([...debtors.keys()]).toEqual(["11001", "10002"]);
  // The line break becomes a blank, and the name is cut to 50 characters before its quotes are
  // doubled: 10 up to the blank and 40 times "x". The short name is cut to 15 in the same way. The
  // Swiss VAT number fills no EU field, and a company gets no "Anrede".
  expect(fieldsOf(debCsv, 2, DEB_COLS)).toEqual({
    Konto: "10002",
    "Name (Adressatentyp Unternehmen)": `"Bau ""Süd"" ${"x".repeat(40)}"`,
    Adressatentyp: '"2"',
    Kurzbezeichnung: '"Bau ""Süd"" xxxxx"',
    ...{
      Adressart: '"STR"',
      Straße: '"Lindenweg 4"',
      Postleitzahl: '"79098"',
      Ort: '"Freiburg"',
      Land: '"CH"',
    },
  });
  expect(fieldsOf(debCsv, 3, DEB_COLS)).toMatchObject({
    "Name (Adressatentyp natürl. Person)": '"Baum"',
    Adressatentyp: '"1"',
    "EU-Land": '"EL"',
    "EU-UStID": '"123456789"',
    Anrede: '"Frau"',
    Land: '"DE"',
  });
  const collective = data({ docs });
  collective.settings.datev.debMode = "sammel";
  expect(build(collective, MARCH)).toMatchObject({ debCsv: undefined, warn: [] });
});

test("settings and period are checked, and a fiscal year may begin in any month", () => {
  // A year that begins in July: 15 March still belongs to the one begun in 2025, while 1 July
  // itself opens the next.
  expect([wjBegin("2026-03-15", 7), wjBegin("2026-07-01", 7)]).toEqual([
    "2025-07-01",
    "2026-07-01",
  ]);
  const { datev } = data().settings;
  // December to January lies within a fiscal year from July, but crosses the border of one from
  // January.
  const turn = ["2025-12-01", "2026-01-31"] as const;
  expect(check({ ...datev, wjStart: 7 }, ...turn)).toEqual([]);
  expect(check(datev, ...turn)).toHaveLength(1);
  expect(check(datev, "2026-02-01", "2026-01-31")).toHaveLength(1);
  const accounts = { ...datev.accounts, bank: "12", klein: "" };
  const all = check({ ...datev, berater: "1000", mandant: "0", accounts }, "", "");
  // Only the first word and a quoted account name are compared, so the rest of a message may be
  // reworded. The order counts: numbers, period, accounts.
  expect(all.map((text) => /^\S+ ?(?:„\w+“)?/.exec(text)?.[0].trim())).toEqual([
    ...["Beraternummer", "Mandantennummer", "Bitte"],
    ...["Konto „bank“", "Konto „klein“"],
  ]);
});

test("every character is one byte", () => {
  // What the code page lacks becomes one "?" (0x3f). The emoji is two UTF-16 units but must give a
  // single one, so the text has to be walked by characters.
  expect([...cp1252("a€„ž–ł😀\u0081ÿ")]).toEqual([
    ...[0x61, 0x80, 0x84, 0x9e, 0x96],
    ...[0x3f, 0x3f, 0x3f, 0xff],
  ]);
});

test("figures in place of texts, and customers without a number, stop no export", () => {
  const { number: _, ...nameless } = customer({ id: "none" });
  // ask() takes any object, so these numbers get past the type check just as stored data could.
  const figures = { ...baum, number: 1001, zip: 79098, street: 4 };
  const docs = [ask({ number: 42, cust: figures }), ask({ number: 7, cust: nameless })];
  const firm = data({ docs });
  Object.assign(firm.settings.datev.accounts, { r19: 8400 });
  const { csv, debCsv, warn } = build(firm, MARCH);
  expect(fieldsOf(csv, 2)).toMatchObject({ Konto: "11001", "Belegfeld 1": '"42"' });
  expect(fieldsOf(csv, 3)).toMatchObject({ Konto: "10000", "Belegfeld 1": '"7"' });
  expect(fieldsOf(debCsv, 2, DEB_COLS)).toMatchObject({ Postleitzahl: '"79098"', Straße: '"4"' });
  expect(warn).toEqual([expect.stringContaining("Rechnung 7: Kunde ohne gültige Kundennummer")]);
});

/**
 * Leads out of the folder that holds "src"; where the tool isn't there, the next test is skipped.
 */
const CHECKER = fileURLToPath(new URL("../../../../shared/tools/datev.mjs", import.meta.url));

test.skipIf(!existsSync(CHECKER))(
  "300 invoices keep to the published format, and their sums to the cent",
  () => {
    // The name has letters outside the code page, quotes and a semicolon, all of which could upset
    // a line of CSV.
    const customers = Array.from({ length: 60 }, (_, i) =>
      customer({
        ...{ id: `c${i}`, number: `K-${1001 + i}`, type: i % 3 ? "privat" : "firma" },
        ...{ company: `Łódź & Söhne „${i}“; GmbH 😀`, vatId: i % 2 ? "" : "ATU12345678" },
      }),
    );
    // Crooked quantities, thirds and discounts of 0 to 6 % over three tax rates provoke
    // differences of a cent between the bookings and the invoice's total.
    const docs = Array.from({ length: 300 }, (_, i) =>
      ask({
        ...{
          number: `RE-2026-${String(i).padStart(4, "0")}`,
          date: `2026-03-${String(1 + (i % 31)).padStart(2, "0")}`,
        },
        ...{
          cust: customers[i % 60],
          customerId: `c${i % 60}`,
          discount: { type: "percent", value: i % 7 },
        },
        items: [work(33.33 + i, { qty: 1.37 }), work(i / 3, { vat: 7 }), work(i % 5, { vat: 0 })],
        payments: [paid(12.34, { date: "2026-03-31" })],
      }),
    );
    const result = build(data({ docs, customers }), { ...MARCH, payments: true });
    // Payments are debits too, at the bank, so the 1234 cents of each invoice's payment add to its
    // gross total.
    const asked = docs.reduce((sum, doc) => sum + totalsOf(doc).gross + 1234, 0);
    const folder = mkdtempSync(join(tmpdir(), "datev-"));
    try {
      const files = [result.csv, result.debCsv ?? ""].map((csv, i) => {
        const file = join(folder, `EXTF_${i}.csv`);
        writeFileSync(file, cp1252(csv));
        return file;
      });
      const soll = `--soll=${(asked / 100).toFixed(2).replace(".", ",")}`;
      const { status, stdout } = spawnSync(process.execPath, [CHECKER, soll, ...files], {
        encoding: "utf8",
      });
      // Compared before the exit status, so that a failure shows the checker's own lines and not
      // just a number.
      const findings = stdout.split("\n").filter((line) => /^ *(?:fault|doubt)/.test(line));
      // DATEV knows 254 columns of a debtor; the others may be left away.
      expect(findings).toEqual([expect.stringContaining("only 20 of 254 columns")]);
      expect(status).toBe(0);
    } finally {
      rmSync(folder, { recursive: true });
    }
  },
);

test("the sheet for the tax advisor's office tells what is there, and what isn't", () => {
  const firm = data({ docs: [ask({ items: [work(10, { vat: 5.5 })] })], customers: [baum] });
  // Builds anew at each call, so it sees whatever has been changed on the firm in between.
  // `options` comes last and may override the counts of enclosed files.
  const sheet = (options: object) => {
    const content = build(firm, { ...MARCH, ...options });
    const about = { ...MARCH, pdfs: 1, einvoices: 1, version: "1.0", ...options };
    return notes(content, firm.settings, about).split("\r\n");
  };
  expect(sheet({ payments: true })).toEqual(
    expect.arrayContaining([
      "Berater-Nr. 29098, Mandanten-Nr. 55003, Kontenrahmen SKR 03, Wirtschaftsjahr ab 01.01.2026",
      "  1 Buchungen aus 1 Rechnungen; Soll 10,55\u00a0€, Haben 0,00\u00a0€.",
      "- EXTF_Debitoren_*.csv: Stammdaten von 1 Debitoren (Konto = 10000 + Kundennummer).",
      "- Zahlungseingänge: Bank 1200 an Debitor",
      expect.stringContaining("Steuersatz 5.5 %"),
    ]),
  );
  const enclosed = (pdfs: number, einvoices: number) =>
    sheet({ pdfs, einvoices }).find((line) => line.startsWith("- Belege/"));
  expect(enclosed(2, 2)).toContain("PDF/A-3 mit eingebetteten Rechnungsdaten");
  expect(enclosed(2, 1)).toContain("1 von 2 mit eingebetteten Rechnungsdaten");
  expect(enclosed(2, 0)).toBe("- Belege/: die Rechnungen als PDF.");

  // Only a payment, on the customer's own account; and the firm has moved since.
  firm.docs = [ask({ land: "DE", date: "2026-02-01", payments: [paid(5, { date: MARCH.from })] })];
  // The invoice keeps its own "DE", so the sums must stay in euros although the region is now
  // Switzerland.
  setCountry("CH");
  try {
    const moved = sheet({ payments: true });
    expect(moved).toContain("- Debitoren: Konto = 10000 + Kundennummer; ohne Stammdaten.");
    expect(moved.join()).toContain("Soll 5,00\u00a0€, Haben 0,00\u00a0€");
  } finally {
    setCountry("DE");
  }
  firm.settings.datev.debMode = "sammel";
  // Neither payments nor PDFs this time: the sheet must say that the payments are left out, and
  // not mention the folder of documents.
  const plain = sheet({ pdfs: 0 }).join("\n");
  expect(plain).toContain("- Debitoren: Sammeldebitor 10000.");
  expect(plain).toContain("nicht enthalten (Kontoauszüge bucht die Kanzlei)");
  expect(plain).not.toContain("Belege/");
});
