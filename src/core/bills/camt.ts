// Bank files after ISO 20022 from e-banking, Swiss and SEPA alike: account statements (camt.053) and notifications of
// single payments (camt.054).

import type { ISODate } from "../base/dates.ts";
import { ibanClean } from "../base/iban.ts";
import { type Cents, toCents } from "../base/money.ts";
import { Failure } from "../failures.ts";
import { type Element, find, findAll, readWholeXml, textAt } from "./xml.ts";

export interface BankFile {
  kind: "camt.053" | "camt.054";
  /** The firm's account; empty when the file names none. */
  account: string;
  entries: BankBooking[];
}

export interface BankBooking {
  /** The same whenever the same booking is read. */
  key: string;
  date: ISODate | "";
  amount: Cents;
  cur: string;
  dir: "in" | "out";
  /** The reference of a payment slip. */
  ref: string;
  msg: string;
  /** The other side. */
  name: string;
  iban: string;
}

/** Nothing for a text of another kind. Fails with "bank:damaged" when a part is missing. */
export function parse(text: string): BankFile | undefined {
  const kind = kindOf(text);
  if (!kind) return undefined;
  const root = readWholeXml(text);
  if (!root) throw new Failure("bank:damaged");
  const entries = findAll(root, "Ntry").flatMap((entry, number) =>
    isBooked(entry) ? bookings(entry, number) : [],
  );
  return {
    kind,
    account: ibanClean(textAt(root, "Acct", "Id", "IBAN")),
    entries: withOwnKeys(entries.filter(({ amount }) => amount > 0)),
  };
}

function kindOf(text: string): BankFile["kind"] | undefined {
  if (/camt\.054|BkToCstmrDbtCdtNtfctn/.test(text)) return "camt.054";
  return /camt\.05[23]|BkToCstmrStmt/.test(text) ? "camt.053" : undefined;
}

/** Neither taken back nor only announced. */
function isBooked(entry: Element): boolean {
  const isReversal = ["true", "1"].includes(textAt(entry, "RvslInd"));
  return !isReversal && !["PDNG", "INFO", "FUTR"].includes(textAt(entry, "Sts"));
}

function bookings(entry: Element, number: number): BankBooking[] {
  const dir = textAt(entry, "CdtDbtInd") === "CRDT" ? "in" : "out";
  const date = dateAt(entry, "BookgDt") || dateAt(entry, "ValDt");
  const whole = find(entry, "Amt");
  const key = reference(entry, "AcctSvcrRef") || `${date}|${textAt(whole)}|${number}`;
  const info = textAt(entry, "AddtlNtryInf");
  const parts = findAll(entry, "TxDtls");
  if (parts.length === 0) {
    return [{ key, date, ...money([whole]), dir, ref: "", msg: info, name: "", iban: "" }];
  }
  const isOnly = parts.length === 1;
  const role = dir === "in" ? "Dbtr" : "Cdtr";
  return parts.map((part, i) => {
    const party = find(part, "RltdPties");
    const texts = findAll(part, "Ustrd").map((element) => textAt(element));
    return {
      key: (reference(part, "Refs", "AcctSvcrRef") || key) + (isOnly ? "" : `#${i}`),
      date,
      ...money([
        find(part, "AmtDtls", "TxAmt", "Amt"),
        part.children.find(({ name }) => name === "Amt"),
        find(part, "AmtDtls", "Amt"),
        isOnly ? whole : undefined,
      ]),
      dir,
      ref: reference(part, "RmtInf", "Strd", "CdtrRefInf", "Ref").replace(/\s/g, "").toUpperCase(),
      msg: texts.join(" ").trim().slice(0, 200) || info,
      name: textAt(party, role, "Nm"),
      iban: ibanClean(textAt(party, `${role}Acct`, "Id", "IBAN")),
    };
  });
}

/** Some banks fill the field in when they know no reference. */
function reference(from: Element, ...path: string[]): string {
  const text = textAt(from, ...path);
  return /^(?:nonref|notprovided)$/i.test(text) ? "" : text;
}

function dateAt(entry: Element, name: string): ISODate | "" {
  return textAt(entry, name).slice(0, 10);
}

/** Of the first element that has an amount: its currency belongs to it. */
function money(elements: readonly (Element | undefined)[]): Pick<BankBooking, "amount" | "cur"> {
  const amount = (element: Element | undefined) => toCents(textAt(element));
  const stated = elements.find((element) => amount(element) > 0);
  return {
    amount: amount(stated),
    cur: /\bCcy\s*=\s*["']([A-Z]{3})["']/.exec(stated?.attributes ?? "")?.[1] ?? "",
  };
}

/** A bank may give several bookings the same reference: whoever takes one over must still be offered the others. */
function withOwnKeys(entries: readonly BankBooking[]): BankBooking[] {
  const counts = new Map<string, number>();
  return entries.map((entry) => {
    const count = (counts.get(entry.key) ?? 0) + 1;
    counts.set(entry.key, count);
    return count === 1 ? entry : { ...entry, key: `${entry.key}|${count}` };
  });
}
