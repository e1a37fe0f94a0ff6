// Bank files after ISO 20022 from e-banking, Swiss and SEPA alike: account statements (camt.053) and notifications of
// single payments (camt.054).

import type { ISODate } from "../base/dates.ts";
import { ibanClean } from "../base/iban.ts";
import { type Cents, toCents } from "../base/money.ts";
import { sha256 } from "../base/sha256.ts";
import { norm } from "../base/text.ts";
import { Failure } from "../failures.ts";
import { lasting, type Movement, type Party } from "./takenBack.ts";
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
  /** How the key was written before: firms may have stored it. */
  formerKey?: string;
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
  const file = readWholeXml(text);
  if (!file) throw new Failure("bank:damaged");
  const account = ibanClean(textAt(file, "Acct", "Id", "IBAN"));
  const movements = findAll(file, "Ntry").flatMap((entry, number) =>
    isBooked(entry) ? movementsOf(entry, number, account) : [],
  );
  return {
    kind,
    account,
    entries: lasting(withOwnKeys(movements.filter(({ amount }) => amount > 0))),
  };
}

/** Other files may speak of bank files, too, such as the page from which they are downloaded. */
function kindOf(text: string): BankFile["kind"] | undefined {
  if (!/^\s*</.test(text)) return undefined;
  const message =
    /<(?:[\w.-]+:)?(?:Document\b[^<>]*camt\.05([234])|BkToCstmr(Stmt|AcctRpt|DbtCdtNtfctn)\b)/;
  const [found, version, content] = message.exec(text) ?? [];
  if (!found) return undefined;
  return version === "4" || content === "DbtCdtNtfctn" ? "camt.054" : "camt.053";
}

/** Not only announced. */
function isBooked(entry: Element): boolean {
  return !["PDNG", "INFO", "FUTR"].includes(textAt(entry, "Sts"));
}

function movementsOf(entry: Element, number: number, account: string): Movement[] {
  const dir = dirOf(entry) ?? "out";
  const date = dateAt(entry, "BookgDt") || dateAt(entry, "ValDt");
  const whole = find(entry, "Amt");
  const entryKey = reference(entry, "AcctSvcrRef");
  const formerKey = `${date}|${textAt(whole)}|${number}`;
  const info = textAt(entry, "AddtlNtryInf");
  const isReversal = ["true", "1"].includes(textAt(entry, "RvslInd"));
  const parts = findAll(entry, "TxDtls");
  if (parts.length === 0) {
    const about = { date, ...money([whole]), dir, ref: "", msg: info, name: "", iban: "" };
    return [
      {
        ...(entryKey ? { key: entryKey } : { key: keyOf(about, info), formerKey }),
        ...about,
        back: isReversal ? "reversal" : undefined,
        refs: referencesIn(entry),
        parties: [],
      },
    ];
  }
  const isOnly = parts.length === 1;
  // A collective credit may hold a payment that went back. Where all parts differ from the entry, the bank has marked
  // them as the other side sees them.
  const isMarked = parts.some((part) => dirOf(part) === dir);
  return parts.map((part, i) => {
    const own = (isMarked && dirOf(part)) || dir;
    const texts = findAll(part, "Ustrd").map((element) => textAt(element));
    const about = {
      date,
      ...money([
        find(part, "AmtDtls", "TxAmt", "Amt"),
        child(part, "Amt"),
        find(part, "AmtDtls", "Amt"),
        isOnly ? whole : undefined,
      ]),
      dir: own,
      ref: reference(part, "RmtInf", "Strd", "CdtrRefInf", "Ref").replace(/\s/g, "").toUpperCase(),
      msg: texts.join(" ").trim().slice(0, 200) || info,
      ...partyIn(part, own === "in" ? "Dbtr" : "Cdtr"),
    };
    const bankKey = reference(part, "Refs", "AcctSvcrRef") || entryKey;
    const place = isOnly ? "" : `#${i}`;
    const isReturn = find(part, "RtrInf") !== undefined;
    return {
      ...(bankKey
        ? { key: bankKey + place }
        : { key: keyOf(about, info), formerKey: formerKey + place }),
      ...about,
      back: isReversal ? "reversal" : isReturn ? "return" : undefined,
      refs: [about.ref, ...referencesIn(entry, part)].filter(Boolean),
      // Some banks exchange the two sides when money goes back, others don't.
      parties: [partyIn(part, "Dbtr"), partyIn(part, "Cdtr")].filter(
        ({ iban }) => !iban || iban !== account,
      ),
    };
  });
}

const child = ({ children }: Element, wanted: string) =>
  children.find(({ name }) => name === wanted);

function dirOf(element: Element): BankBooking["dir"] | undefined {
  const mark = textAt(child(element, "CdtDbtInd"));
  return mark === "CRDT" ? "in" : mark === "DBIT" ? "out" : undefined;
}

function partyIn(part: Element, role: "Dbtr" | "Cdtr"): Party {
  const parties = find(part, "RltdPties");
  return {
    name: textAt(parties, role, "Nm"),
    iban: ibanClean(textAt(parties, `${role}Acct`, "Id", "IBAN")),
  };
}

/** What banks write into a reference that they don't know: "NOT PROVIDED", "N/A", "000000". */
const FILLER =
  /^(?:0*|x+|(?:no|non|not|keine?|ohne|sans|without)(?:ref(?:eren[cz])?e?|provided|avail(?:able)?|applicable|known|specified|given|fournie?|communiquee?|disponible|angabe)*|none|null|nil|na|nv|unknown|unbekannt)$/;

function reference(from: Element, ...path: string[]): string {
  const text = textAt(from, ...path);
  return FILLER.test(norm(text).replace(/[^a-z\d]/g, "")) ? "" : text;
}

/** By which other bookings can name this one. */
function referencesIn(entry: Element, part?: Element): string[] {
  const names = ["AcctSvcrRef", "EndToEndId", "TxId", "InstrId", "UETR"];
  const own = part ? names.map((name) => reference(part, "Refs", name)) : [];
  return [reference(entry, "AcctSvcrRef"), ...own].filter(Boolean);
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

/**
 * Without a reference of the bank. Says nothing of the place in the file: another period has it elsewhere; and of the
 * bank's own words only when there are no others: statement and notice tell the same payment in different ones.
 */
function keyOf({ date, amount, dir, ref, name, msg }: Omit<BankBooking, "key">, info: string) {
  const own = msg === info ? "" : msg;
  const told = ref || (name || own ? `${name}\n${own}` : info);
  return `${date}|${amount}|${dir}|${sha256(told).slice(0, 12)}`;
}

/** Several bookings may have the same key: whoever takes one over must still be offered the others. */
function withOwnKeys(movements: readonly Movement[]): Movement[] {
  const counts = new Map<string, number>();
  return movements.map((movement) => {
    if (movement.back === "reversal") return movement;
    const count = (counts.get(movement.key) ?? 0) + 1;
    counts.set(movement.key, count);
    return count === 1 ? movement : { ...movement, key: `${movement.key}|${count}` };
  });
}
