import { readdirSync, readFileSync } from "node:fs";
import { afterEach, expect, test } from "vitest";
import type { Cents } from "../base/money.ts";
import * as region from "../base/region.ts";
import { bill, customer, invoice } from "../documents/fixtures.ts";
import { qrr, scor } from "../documents/qrbill.ts";
import type { PayTo } from "./bill.ts";
import { type BankBooking, parse } from "./camt.ts";
import { match, type OwnInvoices, remember, sameName } from "./matching.ts";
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
    ["2026-03-05|12.5|3", 1250],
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
  expect(parse("<Document/>")).toBeUndefined();
});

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
  ...{ key: `k${++keys}`, date: "2026-03-05", amount: 5000 as Cents, cur: "EUR", dir: "out" },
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
      const { id = "", why = "", sure } = matches.find(({ e }) => e === entry) ?? {};
      return [id, why, sure && "sure"].filter(Boolean).join(" ");
    });
    expect(found).toEqual(expected);
    expect(rest).toHaveLength(expected.filter((each) => !each).length);
  });
}

test("names are alike when they share more than their legal form", () => {
  expect(sameName("Muster GmbH", "Beispiel GmbH")).toBe(false);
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
