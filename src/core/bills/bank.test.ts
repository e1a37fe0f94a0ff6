import { readdirSync, readFileSync } from "node:fs";
import { afterEach, expect, test } from "vitest";
import type { Cents } from "../base/money.ts";
import * as region from "../base/region.ts";
import { bill, customer, invoice } from "../documents/fixtures.ts";
import { qrr, scor } from "../documents/qrbill.ts";
import type { PayTo } from "./bill.ts";
import { type BankBooking, parse } from "./camt.ts";
import { match, type OwnInvoices, remember } from "./matching.ts";
import { sameName } from "./names.ts";
import { xmlText } from "./xml.ts";

afterEach(() => {
  region.set("DE");
});

const amt = (value: number | string, cur = "CHF") => `<Amt Ccy="${cur}">${value}</Amt>`;
const entry = (content: string, dir = "CRDT") =>
  `<n:Ntry><CdtDbtInd>${dir}</CdtDbtInd><BookgDt><DtTm>2026-03-05T09:00:00</DtTm></BookgDt>${content}</n:Ntry>`;
const part = (content: string) => `<TxDtls>${content}</TxDtls>`;
const file = (...entries: string[]) =>
  parse(
    `<Document xmlns="urn:camt.052"><Acct><Id><IBAN>CH12 34</IBAN></Id></Acct>${entries.join("")}</Document>`,
  );

test("a bank file becomes a list of bookings", () => {
  const read = file(
    entry(`${amt(9)}<RvslInd>1</RvslInd>`),
    entry(`${amt(9)}<Sts><Cd>PDNG</Cd></Sts>`),
    entry(amt(0)),
    entry(
      `${amt("12.5")}<AcctSvcrRef>NONREF</AcctSvcrRef><AddtlNtryInf>Zins &#38; mehr</AddtlNtryInf>`,
    ),
    entry(`${amt(60)}<AcctSvcrRef>R</AcctSvcrRef>${part(amt(10))}${part(amt(20))}${part(amt(30))}`),
    entry(
      `${amt(99)}<AcctSvcrRef>S</AcctSvcrRef>${part(
        `${amt(99)}<AmtDtls><TxAmt>${amt(100, "EUR")}</TxAmt></AmtDtls>
        <RltdPties><Dbtr><Nm>Ich</Nm></Dbtr><Cdtr><Pty><Nm>Holz AG</Nm></Pty></Cdtr>
        <CdtrAcct><Id><IBAN>ch93 0076</IBAN></Id></CdtrAcct></RltdPties>
        <RmtInf><Ustrd>RE </Ustrd><Ustrd><![CDATA[<17>]]></Ustrd>
        <Strd><CdtrRefInf><Ref>rf 18</Ref></CdtrRefInf></Strd></RmtInf>`,
      )}`,
      "DBIT",
    ),
    entry(`${amt(7)}<AcctSvcrRef>S</AcctSvcrRef>`),
    entry(`${amt(80)}<AcctSvcrRef>T</AcctSvcrRef>${part(`<Chrgs>${amt("1.5")}</Chrgs>`)}`),
  );
  expect(read).toMatchObject({ kind: "camt.053", account: "CH1234" });
  expect(read?.entries.map(({ key, amount }) => [key, amount])).toEqual([
    [expect.stringMatching(/^2026-03-05\|1250\|in\|/), 1250],
    ["R#0", 1000],
    ["R#1", 2000],
    ["R#2", 3000],
    ["S", 10000],
    ["S|2", 700],
    ["T", 8000],
  ]);
  expect(read?.entries[0]).toMatchObject({ date: "2026-03-05", dir: "in", msg: "Zins & mehr" });
  expect(read?.entries[4]).toMatchObject({
    ...{ cur: "EUR", dir: "out", ref: "RF18", msg: "RE <17>" },
    ...{ name: "Holz AG", iban: "CH930076" },
  });
});

test("what only speaks of bank files is none", () => {
  const bank = '<Document xmlns="urn:camt.053"></Document>';
  const others = [
    "<Document/>",
    `PK\u0003\u0004 ${bank}`,
    "Datum;Text\n1.3.2026;camt.053",
    '<!DOCTYPE html><html><body><a href="camt.053.xml">camt.053<br></body></html>',
  ];
  for (const other of others) expect(parse(other)).toBeUndefined();
  expect(parse(`\uFEFF\n${bank}`)).toMatchObject({ kind: "camt.053" });
});

test("all messages of a file are read, and no filler is taken for a reference", () => {
  const fillers = ["NOREF", "Not Provided", "none", "N/A", "0000 0000", "-", "NONREF"];
  const message = (filler: string, i: number) =>
    `<?xml version="1.0"?><Document xmlns="urn:camt.054">${entry(
      `${amt(i + 1)}<AcctSvcrRef>${filler}</AcctSvcrRef>${part(
        `<RmtInf><Strd><CdtrRefInf><Ref>${filler}</Ref></CdtrRefInf></Strd></RmtInf>`,
      )}`,
    )}</Document>`;
  const { entries = [] } = parse(fillers.map(message).join("\n")) ?? {};
  expect(entries.map(({ amount, ref }) => [amount, ref])).toEqual(
    fillers.map((_, i) => [(i + 1) * 100, ""]),
  );
  for (const { key } of entries) expect(key).toMatch(/^2026-03-05\|/);
});

const told = (text: string) => `<AddtlNtryInf>${text}</AddtlNtryInf>`;

test("a booking without a reference is known again in the file of another period", () => {
  const rent = entry(amt(50) + told("Miete"));
  const month = [entry(amt(1)), rent, entry(amt(50) + told("Strom")), rent];
  const keysOf = (...entries: string[]) => file(...entries)?.entries.map(({ key }) => key) ?? [];
  const keys = keysOf(...month);
  expect(new Set(keys).size).toBe(4);
  expect(keysOf(entry(amt(7)), entry(amt(8)), ...month).slice(2)).toEqual(keys);

  // Notice and statement tell one payment in different words; another slip of the same amount is another payment.
  const slip = (ref: string, bank: string) =>
    entry(
      amt(9) +
        told(bank) +
        part(`<RmtInf><Strd><CdtrRefInf><Ref>${ref}</Ref></CdtrRefInf></Strd></RmtInf>`),
    );
  const [paid, again, other] = ["1 Gutschrift", "1 Sammler", "2 Sammler"].map((said) => {
    const [ref = "", bank = ""] = said.split(" ");
    return keysOf(slip(ref, bank))[0];
  });
  expect([again === paid, other === paid]).toEqual([true, false]);

  const { entries = [] } = file(...month) ?? {};
  const stored = { docs: [], bills: [], bankSeen: ["2026-03-05|50|1"] };
  expect(match(stored, entries, OWN).known).toEqual([entries[1]]);
});

test("a part of a collective booking goes its own way, if the bank marks it as the firm sees it", () => {
  const marked = (dir: string) => part(`${amt(5)}<CdtDbtInd>${dir}</CdtDbtInd>`);
  const ways = (...dirs: string[]) =>
    file(entry(amt(5) + dirs.map(marked).join("")))?.entries.map(({ dir }) => dir);
  expect(ways("CRDT", "DBIT", "")).toEqual(["in", "out", "in"]);
  expect(ways("DBIT", "DBIT")).toEqual(["in", "in"]);
});

const REVERSAL = "<RvslInd>true</RvslInd>";
const on = (day: number, content: string) => content.replace("03-05", `03-0${day}`);
const paidTo = (name: string, iban = "", more = "") =>
  part(`<Refs>${more}</Refs><RltdPties><Cdtr><Nm>${name}</Nm></Cdtr>
    <CdtrAcct><Id><IBAN>${iban}</IBAN></Id></CdtrAcct></RltdPties>`);
const sent = (day: number, value: number, about: string) =>
  on(day, entry(amt(value) + about, "DBIT"));
const back = (day: number, value: number, about: string) =>
  on(day, entry(amt(value) + REVERSAL + about));
const id = (reference: string) => `<EndToEndId>${reference}</EndToEndId>`;

const reversals: [name: string, entries: string[], ...left: [day: number, amount: number][]][] = [
  [
    "by their reference, also with a fee",
    [
      sent(1, 50, paidTo("Holz", "", id("A1"))),
      sent(2, 50, paidTo("Holz", "", id("A2"))),
      back(3, 53, paidTo("", "", id("A1"))),
    ],
    [2, 50],
  ],
  [
    "by amount, account and name, in files with the newest first too",
    [
      sent(4, 50, paidTo("Holz AG", "CH1")),
      back(3, 50, paidTo("Holz AG", "CH1")),
      sent(2, 50, paidTo("Kran AG", "CH2")),
      sent(2, 40, paidTo("Holz AG", "CH1")),
      sent(1, 50, paidTo("Holz AG", "CH1")),
    ],
    ...([
      [4, 50],
      [2, 50],
      [2, 40],
    ] as [number, number][]),
  ],
  [
    "a return without that mark only when it undoes something",
    [
      sent(1, 50, paidTo("Holz AG", "CH1")),
      on(2, entry(amt(50) + paidTo("Holz AG", "CH1").replace("<Refs>", "<RtrInf/><Refs>"))),
      on(2, entry(amt(60) + paidTo("Holz AG", "CH1").replace("<Refs>", "<RtrInf/><Refs>"))),
    ],
    [2, 60],
  ],
  [
    "never a payment that came later",
    [back(1, 50, paidTo("Holz AG")), sent(1, 50, paidTo("Holz AG"))],
    [1, 50],
  ],
  [
    "without any particulars only when there is no choice",
    [sent(1, 50, ""), sent(1, 60, ""), sent(2, 60, ""), back(3, 50, ""), back(3, 60, "")],
    ...([
      [1, 60],
      [2, 60],
    ] as [number, number][]),
  ],
];
for (const [name, entries, ...left] of reversals) {
  test(`a payment and its reversal cancel each other: ${name}`, () => {
    const read = file(...entries)?.entries ?? [];
    expect(read.map(({ date, amount }) => [Number(date.slice(-2)), amount / 100])).toEqual(left);
  });
}

test("a bank file is read whatever its quotes and letters, and a damaged one is taken for none", () => {
  const whole = `<?xml version='1.0' encoding='ISO-8859-1'?><Document xmlns="urn:camt.053"><Ntry>
    <Amt Ccy = 'CHF'>5</Amt><AddtlNtryInf>Müller</AddtlNtryInf></Ntry></Document>`;
  const western = Uint8Array.from(whole, (letter) => letter.charCodeAt(0));
  const utf8 = new TextEncoder().encode(whole);
  const central = new TextEncoder().encode(whole.replace("8859-1", "8859-2"));
  for (const bytes of [western, utf8, central, western.slice(whole.indexOf("<Document"))]) {
    expect(parse(xmlText(bytes))?.entries).toMatchObject([{ cur: "CHF", msg: "Müller" }]);
  }
  for (const damaged of [whole.slice(0, -5), whole.slice(0, 150), whole.replace("</Ntry>", "")]) {
    expect(() => parse(damaged)).toThrow("beschädigt");
  }
});

let keys = 0;
const booking = (fields: Partial<BankBooking>): BankBooking => ({
  ...{ key: `k${++keys}`, date: "2026-03-28", amount: 5000 as Cents, cur: "EUR", dir: "out" },
  ...{ ref: "", msg: "", name: "", iban: "" },
  ...fields,
});

const OWN: OwnInvoices = {
  open: ({ notes }) => Number(notes) as Cents,
  name: ({ subject }) => subject,
  refs: ({ number }) => [qrr(number), scor(number)],
};

const owed = (id: string, fields: object = {}) =>
  bill({ id, supplier: "", number: "", gross: 5000 as Cents, rate: 0, ...fields });
const payTo = (fields: Partial<PayTo>): PayTo => ({
  iban: "",
  refType: "",
  ref: "",
  uid: "",
  ...fields,
});
const asked = (id: string, number: string, fields: object = {}) =>
  invoice({ id, number, cust: customer(), notes: "5000", subject: "", ...fields });

const RENT = { pay: payTo({ iban: "DE1" }) };

type Case = [
  name: string,
  items: { bills?: object[]; docs?: object[] },
  bookings: object[],
  ...string[],
];

const cases: Case[] = [
  [
    "a bill by its reference, whatever the amount, in its own money",
    { bills: [owed("a", { pay: payTo({ ref: "00 17" }) })] },
    [
      { ref: "0017", amount: 1, cur: "CHF" },
      { ref: "0017", amount: 1 },
    ],
    ...["", "a ref sure"],
  ],
  [
    "a bill by account and amount",
    { bills: [owed("x"), owed("a", { pay: payTo({ iban: "DE 1" }) })] },
    [{ iban: "DE1", amount: 4999 }, { iban: "DE1" }],
    ...["", "a iban sure"],
  ],
  [
    "bills of the same amount by their names",
    { bills: [owed("a", { supplier: "Holz Krämer GmbH" }), owed("b", { supplier: "Kran AG" })] },
    [{ msg: "kran ag 4711" }, { name: "KRAEMER, HOLZ" }, {}],
    ...["b name", "a name", ""],
  ],
  [
    "a bill from after the booking, but only to be checked, and not if a later booking pays it",
    {
      bills: [
        owed("a", { pay: payTo({ iban: "DE 1" }) }),
        owed("b", { pay: payTo({ ref: "17" }), gross: 7 }),
      ],
    },
    [
      { iban: "DE1", date: "2026-02-28" },
      { ref: "17", amount: 7, date: "2026-02-28" },
      { iban: "DE1" },
    ],
    ...["", "b ref early", "a iban sure"],
  ],
  [
    "of equal bills the one whose number it tells",
    { bills: ["R-1", "R-2", "R-3"].map((number) => owed(number, { number, ...RENT })) },
    [
      { iban: "DE1", msg: "Miete" },
      { iban: "DE1", msg: "zu R-2" },
      { iban: "DE1", msg: "R-1" },
    ],
    ...["R-3 iban sure", "R-2 iban sure", "R-1 iban sure"],
  ],
  [
    "a bill by account and amount, but only to be checked when the booking names another one",
    {
      bills: [1, 2, 3, 4].map((gross) =>
        owed(`${gross}`, { gross, number: `R-06${gross}`, pay: payTo({ iban: "DE 1", ref: "6" }) }),
      ),
    },
    [
      { iban: "DE1", amount: 1, ref: "5" },
      { iban: "DE1", amount: 2, msg: "R-052" },
      { iban: "DE1", amount: 3, msg: "Rechnung 2026-12 Rate 1" },
      { iban: "DE1", amount: 4, msg: "Miete 02/2026 vom 12.2.26, Rechnung Februar" },
    ],
    ...["1 iban other", "2 iban other", "3 iban other", "4 iban sure"],
  ],
  [
    "a bill by account and amount, however its number is written",
    {
      bills: [
        "RE-2026-0815",
        "2026/1234",
        "710 000 1234 5678",
        "F-2026-88",
        "41187",
        "R-6",
        "R-7",
        "4711",
      ].map((number, i) => owed(number, { gross: i + 1, number, pay: payTo({ iban: "DE 1" }) })),
    },
    [
      { iban: "DE1", amount: 1, msg: "Rechnung 20260815", ref: "7" },
      { iban: "DE1", amount: 2, msg: "Rechnung 2026-1234" },
      { iban: "DE1", amount: 3, msg: "RG 71000012345678/16.03.26" },
      { iban: "DE1", amount: 4, msg: "Facture F2026-88" },
      { iban: "DE1", amount: 5, msg: "Kd-Nr 20411" },
      { iban: "DE1", amount: 6, msg: "Rechnung 16.12.2026, 100,00 EUR" },
      { iban: "DE1", amount: 7, msg: "Facture 01/2026-03/2026" },
      { iban: "DE1", amount: 8, msg: "RG 0004711" },
    ],
    "RE-2026-0815 iban sure",
    "2026/1234 iban sure",
    "710 000 1234 5678 iban sure",
    "F-2026-88 iban sure",
    "41187 iban sure",
    "R-6 iban sure",
    "R-7 iban sure",
    "4711 iban sure",
  ],
  [
    "of equal bills else the oldest, to be checked while there are several",
    {
      bills: [
        owed("new", RENT),
        owed("old", { ...RENT, date: "2026-01-10" }),
        owed("next", { ...RENT, date: "2026-04-10" }),
      ],
    },
    [{ iban: "DE1" }, { iban: "DE1" }, { iban: "DE1", date: "2026-01-01" }],
    ...["old iban several", "new iban several", "next iban early"],
  ],
  [
    "each month's bill, also when the newest booking comes first",
    { bills: [owed("feb", { ...RENT, date: "2026-02-01" }), owed("mar", RENT)] },
    [{ iban: "DE1" }, { iban: "DE1", date: "2026-02-04" }],
    ...["mar iban sure", "feb iban sure"],
  ],
  [
    "a guess leaves the bill to the booking that names it",
    { bills: [owed("a", { pay: payTo({ ref: "17" }) })] },
    [{}, { ref: "17" }],
    ...["", "a ref sure"],
  ],
  [
    "a guess by the amount alone leaves the bill to a similar name",
    { bills: [owed("a", { supplier: "Kran AG" })] },
    [{ name: "Holz" }, { name: "Kran" }],
    ...["", "a name"],
  ],
  ["one of two equal bills is not guessed", { bills: [owed("a"), owed("b")] }, [{}, {}], "", ""],
  [
    "what is paid, a credit note, and nothing twice",
    { bills: [owed("a", { gross: 0 }), owed("b", { kind: "gutschrift" }), owed("c")] },
    [{}, {}],
    ...["c amount", ""],
  ],
  [
    "an invoice by its whole number first, then by the name",
    { docs: [asked("a", "RE-2026-1", { subject: "Baum" }), asked("b", "RE-2026-12")] },
    [
      { dir: "in", name: "Baum", msg: "Rechnung re-2026-12." },
      { dir: "in", name: "Miriam Baum", msg: "RE-2026-123" },
    ],
    ...["b name sure", "a name"],
  ],
  [
    "an invoice from the series of one computer, and no other of the same digits",
    { docs: [asked("a", "15"), asked("b", "15-2"), asked("c", "152", { notes: "7" })] },
    [
      { dir: "in", amount: 7, ref: qrr("152") },
      { dir: "in", msg: "Rechnung 15-2" },
    ],
    ...["c ref sure", "b name sure"],
  ],
  [
    "an invoice by its reference alone, when the amount differs",
    { docs: [asked("a", "RE-2026-1")] },
    [
      { dir: "in", amount: 1000, msg: "RE-2026-1" },
      { dir: "in", cur: "CHF" },
      { dir: "in", amount: 1000, ref: qrr("RE-2026-1") },
    ],
    ...["", "", "a ref sure"],
  ],
  [
    "no draft, no cancelled invoice",
    { docs: [asked("a", "1", { status: "entwurf" }), asked("b", "2", { isStorno: true })] },
    [{ dir: "in" }],
    "",
  ],
];
for (const [name, { bills = [], docs = [] }, bookings, ...expected] of cases) {
  test(`a booking finds what it pays: ${name}`, () => {
    const entries = bookings.map(booking);
    const { matches, rest } = match({ bills, docs } as never, entries, OWN);
    const found = entries.map((entry) => {
      const { id = "", why = "", sure, doubt } = matches.find(({ e }) => e === entry) ?? {};
      return [id, why, sure && "sure", doubt].filter(Boolean).join(" ");
    });
    expect(found).toEqual(expected);
    expect(rest).toHaveLength(expected.filter((each) => !each).length);
  });
}

const numbers: [number: string, told: string[], other: string[]][] = [
  [
    "3",
    ["3", "Rechnung 3", "RG-Nr. 3 vom 5.3.2026", "Facture n° 3, merci", "fatura 3"],
    ["3.5.2026", "Rechnung 3.5.2026", "Rechnung vom 3. Mai", "Haus 3", "Abschlagsrechnung 3"],
  ],
  ["17", ["Re. 17"], ["Rechnung 17,50", "Rechnung 1'017", "17 EUR", "Rechnung 17 EUR", "RE-17-2"]],
  ["RE-7", ["Danke, RE-7"], ["RE-71", "WARE-7"]],
  ["2026", ["Rechnung 2026"], ["Garten 2026"]],
  ["4711", ["Garten 4711", "Rechnung 4711 Fr. Meier"], ["4711.50", "1.4711", "A4711"]],
  ["2026-0042", ["2026-0042/28.12.2026", "RG 2026-0042 v. 28.12.26"], ["AN-2026-0042"]],
  [
    "RE-2026-0042",
    [
      "RE-2026-0042-28.12.2026",
      "re 2026 0042",
      "Kd.1001,RE-2026-0042",
      "2026-0042",
      "FACTURE RE20260042DU28/12/2026",
    ],
    [
      "AN-2026-0042",
      "RE-2025-0042",
      "RE-2026-0042-2",
      "Haus 42",
      "Devis AN 2026-0042",
      "Rechnung zu Angebot Nr. 2026-0042",
    ],
  ],
  ["0878/2026", ["Rechnung 0878/2026", "0878/2026"], ["Rechnung 0877/2026"]],
  ["RE-2026/11-445", ["Facture RE-2026/11-445 du 3.12.2026"], ["RE-2026/11"]],
  ["26RE0612", ["Rechnung 26RE0612"], ["RE0612"]],
  ["1043", ["SVWZ+1043", "Nr.1043"], ["RG 1042 Malerarbeiten, 1043 Le Mont", "Offerte AN 1043"]],
  ["RE-2026-0042-2", ["RE-2026-0042-2/28.12.2026"], ["RE-2026-0042 2 Tage"]],
];
test.for(numbers)("the invoice number %s is told from other numbers", ([number, told, other]) => {
  const isSure = (msg: string) =>
    match({ docs: [asked("a", number)], bills: [] }, [booking({ dir: "in", msg })], OWN).matches[0]
      ?.sure;
  expect(told.filter((msg) => !isSure(msg))).toEqual([]);
  expect(other.filter(isSure)).toEqual([]);
});

const messages: [number: string, others: string[], fitting: string[]][] = [
  [
    "4711",
    [
      ...["RG4611", "RE-4611", "Re.4611", "Rechnung:4611", "4611", "SVWZ+RECHNUNGSNR4611KD55123"],
      ...["Rechnung 4611 50,00 EUR", "Rechnung 4611 EUR 50", "Rechnung vom 12.12.2026 Nr. 4611"],
      ...["Rechnung vom 12. Dezember 2026 Nr. 4611", "Rechnung für Holz Nr. 4611"],
      ...["FACTURE N° 4611 DU 12/12/2026", "Facture 4611 50,00 €", "Invoice no. 4611", "INV#4611"],
      "Rechnung 4611 Kundennummer4",
    ],
    ["RG4711VOM12.12.2026", "Rechnung 4711/2026", "Invoice 4711 Kd 4611", "Kd 20411"],
  ],
  [
    "RE-4711",
    ["Rechnung 4611 16.12.2026", "RE-4711-2"],
    [
      ...["Rechnung 4711 16.12.2026", "Rechnung Nr.4711", "Rechnung vom 5.12."],
      ...["Rechnung 12-2026", "Rechnung 10-12/2026", "Rechnung Q4/2026", "Rechnung Dez.2026"],
      "RECHNUNG 3. QUARTAL",
      ...["Facture T4 2026", "Facture du 1er décembre 2026", "Invoice 12 Dec 2026"],
      ...["Rechnung 100 EUR", "Rechnung 100.-", "Rechnung 1'250.00 CHF", "Facture 100,00€"],
    ],
  ],
  [
    "RE-2026-0815",
    ["RE2026-0715", "2026-0715", "RG 2025-0815", "Rechnung RE-2026-0714 Kunde 1", "Rechnung 15"],
    [
      ...["RG 2026-0815 15.12.2026", "Rechnung 0815", "Rechnung Kunde 1 RE-2026-08"],
      ...["Kunde 12, Rechnung RE-2026-08 15 vom 12.12.2026"],
    ],
  ],
  ["VR 1012345", ["Rechnung Nr. VR 1011234"], ["Rechnung VR 1012345"]],
  ["RF-2026/11-300", ["Rechnung RF-2026/11-311"], ["RF-2026/11-300"]],
  ["0001/2026", ["Rechnung 0001/2025", "0002/2026"], ["Rechnung 1/2026"]],
  [
    "12 345 67",
    ["Rechnung 12 345 68", "Nr. 12 345 68 vom 10.11.2026"],
    ["Rechnung 1234567", "Rechnung vom 1.12.2026 Nr. 12 345 67"],
  ],
  ["41002999", ["Monatsrechnung 41002345", "Rechnung, Nr. 41002345"], ["3. Abschlagsrechnung"]],
  ["10/2026", ["Rechnung Nr. 9/2026", "Rechnung vom 02.11.2026 Nr. 9/2026"], ["Rechnung 10/2026"]],
  ["12/2026", ["Rechnung 11/2026"], ["Rechnung 12/2026"]],
  ["118/26", ["Rechnung 117/26", "RG 117"], ["Rechnung 118/26", "RG 118/2026", "RG 118"]],
];
test.for(messages)("a message names the bill %s or another one", ([number, others, fitting]) => {
  const doubt = (msg: string) => {
    const data = { docs: [], bills: [owed("a", { ...RENT, number })] };
    return match(data, [booking({ iban: "DE1", msg })], OWN).matches[0]?.doubt;
  };
  expect(others.filter((msg) => doubt(msg) !== "other")).toEqual([]);
  expect(fitting.filter(doubt)).toEqual([]);
});

test("a French amount is not taken for a number, nor a number for a part of it", () => {
  const bills = [owed("a", { ...RENT, number: "117", gross: 125000 })];
  const doubts = ["Facture 1 250,00 EUR", "Facture 116 1 250,00 EUR"].map((msg) => {
    const paid = booking({ iban: "DE1", amount: 125000 as Cents, msg });
    return match({ docs: [], bills }, [paid], OWN).matches[0]?.doubt;
  });
  expect(doubts).toEqual([undefined, "other"]);
});

test("names are alike when they share more than a title or a legal form", () => {
  for (const common of ["GmbH", "Sàrl", "Familie", "Herr", "Firma", "Madame"]) {
    expect(sameName(`${common} Muster`, `Beispiel ${common}`), common).toBe(false);
    expect(sameName(common, `${common} Muster`), common).toBe(false);
  }
  expect(sameName("Familie Muster", "MUSTER HANS")).toBe(true);
  expect(sameName("Müller & Söhne AG", "Sohne Treuhand")).toBe(true);
  expect(sameName("", "Holz")).toBe(false);
});

test("what was taken over is never offered again, and the rest is", () => {
  const data = {
    bills: [owed("a"), owed("b")],
    docs: [],
    bankSeen: undefined as string[] | undefined,
  };
  const entries = [booking({ name: "x" }), booking({ amount: 7 as Cents })];
  remember(data, [entries[0]?.key ?? ""]);
  expect(match(data, entries, OWN)).toMatchObject({ known: [entries[0]], rest: [entries[1]] });
  const many = Array.from({ length: 5003 }, (_, i) => `n${i}`);
  remember(data, [...many, "n3"]);
  expect([data.bankSeen?.length, data.bankSeen?.[0]]).toEqual([5000, "n3"]);
});

const SAMPLES = new URL("../../../../shared/data/samples/camt/", import.meta.url);
const samples = (() => {
  try {
    return readdirSync(SAMPLES);
  } catch {
    return [];
  }
})();
test.skipIf(!samples.length)(
  "the sample files of the banks are read, each booking with its own key",
  () => {
    for (const name of samples) {
      const read = parse(readFileSync(new URL(name, SAMPLES), "utf8"));
      expect(name).toContain(read?.kind ?? "no bank file");
      expect(read?.entries.length, name).toBeGreaterThan(0);
      expect(new Set(read?.entries.map(({ key }) => key)).size, name).toBe(read?.entries.length);
      expect(
        read?.entries.every(({ cur }) => cur),
        name,
      ).toBe(true);
    }
  },
);
