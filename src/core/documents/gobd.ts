// The seal chain: every issued invoice is sealed with a hash of its content, and each seal holds the hash of the
// one before. A later change leaves a new seal behind; nothing is overwritten.

import { stableJSON } from "../base/records.ts";
import { sha256 } from "../base/sha256.ts";
import type { FirmData } from "../data/firm.ts";
import type { Doc } from "./doc.ts";
import { byDate } from "./order.ts";

/** What is sealed. Payments, status, history and notes change legitimately afterwards. */
const FIELDS = [
  "type",
  "number",
  "date",
  "dueDate",
  "payDays",
  "serviceMode",
  "serviceDate",
  "serviceFrom",
  "serviceTo",
  "subject",
  "reference",
  "taxMode",
  "discount",
  "items",
  "cust",
  "addrUse",
  "addr",
  "isStorno",
  "refNumber",
  "refDate",
  "intro",
  "outro",
  "partial",
  "agreed",
  "deductions",
] as const satisfies readonly (keyof Doc)[];

export interface Verification {
  ok: boolean;
  entries: number;
  invoices: number;
  /** Number of the entry, with its computer's id and a colon before it where there is one; or "head". */
  brokenLinks: string[];
  /** Numbers of invoices whose seal does not hold. */
  changed: string[];
  unsealed: string[];
  checkedAt: number;
}

/** With sync each computer has a chain of its own; "" is the single chain of a firm without. */
let device = "";

export function setDevice(computerId: string | null | undefined): void {
  device = computerId ?? "";
}

export function issued(doc: Doc): boolean {
  return doc.type === "rechnung" && Boolean(doc.number) && doc.status !== "entwurf";
}

export function contentHash(doc: Doc): string {
  return sha256(stableJSON(Object.fromEntries(FIELDS.map((field) => [field, doc[field]]))));
}

/** Whether an invoice must be sealed (again) with the next save. */
export function needsSeal(doc: Doc): boolean {
  return issued(doc) && doc.seal?.hash !== contentHash(doc);
}

/** Seals what was issued or changed; `docs` are those to look at. Returns the number of new seals. */
export function sweep(data: FirmData, docs: readonly Doc[] = data.docs): number {
  const seal = sealer(data);
  return docs.filter((doc) => issued(doc) && seal(doc, Date.now())).length;
}

/** The first seals of a firm whose invoices were issued before it had a chain. Returns the number of its invoices. */
export function sealAll(data: FirmData): number {
  const invoices = data.docs.filter(issued).sort(byDate);
  const seal = sealer(data);
  for (const invoice of invoices) seal(invoice, invoice.updatedAt || Date.now());
  return invoices.length;
}

/** Appends to this computer's chain; answers false for an invoice whose seal still holds. */
function sealer(data: FirmData): (doc: Doc, at: number) => boolean {
  data.gobd ??= { chain: [], head: "", startedAt: Date.now() };
  const gobd = data.gobd;
  let last = lastEntry(gobd, device);
  return (doc, at) => {
    const hash = contentHash(doc);
    if (doc.seal?.hash === hash) return false;
    const ver = (doc.seal?.ver ?? 0) + 1;
    const n = (last?.n ?? 0) + 1;
    const body = {
      n,
      docId: doc.id,
      number: doc.number,
      ver,
      at,
      hash,
      ...(device && { dev: device }),
    };
    const link = linkHash(last?.link ?? "", body);
    last = { ...body, link };
    gobd.chain.push(last);
    setHead(gobd, device, link);
    doc.seal = { n, ver, at, hash, link };
    doc.history ??= [];
    doc.history.push({ at, ev: "sealed", by: "", info: ver > 1 ? `Version ${ver}` : "" });
    return true;
  };
}

function lastEntry(gobd: SealChain, computer: string): SealEntry | undefined {
  return gobd.chain
    .filter(({ dev }) => (dev ?? "") === computer)
    .reduce<SealEntry | undefined>(
      (last, entry) => (last && last.n > entry.n ? last : entry),
      undefined,
    );
}

function setHead(gobd: SealChain, computer: string, link: string): void {
  if (computer) gobd.heads = { ...gobd.heads, [computer]: link };
  else gobd.head = link;
}

function linkHash(previous: string, entry: Omit<SealEntry, "link">): string {
  const { dev, n, docId, number, ver, at, hash } = entry;
  return sha256([previous, ...(dev ? [dev] : []), n, docId, number, ver, at, hash].join("|"));
}

/** Works everything out anew. Faults are reported, never repaired. */
export function verify(data: FirmData): Verification {
  const { chain = [], head = "", heads = {} } = data.gobd ?? {};
  const invoices = data.docs.filter(issued);
  const entriesByDoc = Map.groupBy(chain, ({ docId }) => docId);
  const chains = Map.groupBy(chain, ({ dev }) => dev ?? "");
  if (!chains.has("")) chains.set("", []);
  const brokenLinks = [...chains].flatMap(([dev, entries]) =>
    brokenIn(entries, dev ? heads[dev] : head).map((place) => (dev ? `${dev}:${place}` : place)),
  );
  const changed = invoices.filter((doc) => doc.seal && !holds(doc, entriesByDoc.get(doc.id) ?? []));
  return {
    ok: brokenLinks.length === 0 && changed.length === 0,
    entries: chain.length,
    invoices: invoices.length,
    brokenLinks,
    changed: changed.map(({ number }) => number),
    unsealed: invoices.filter(({ seal }) => !seal).map(({ number }) => number),
    checkedAt: Date.now(),
  };
}

/** A computer's end is unknown until its head has arrived. */
function brokenIn(entries: readonly SealEntry[], head: string | undefined): string[] {
  const broken: string[] = [];
  let previous = "";
  for (const entry of entries.toSorted((a, b) => a.n - b.n)) {
    if (linkHash(previous, entry) !== entry.link) broken.push(String(entry.n));
    previous = entry.link;
  }
  if (head !== undefined && head !== previous) broken.push("head");
  return broken;
}

function holds(doc: Doc, entries: readonly SealEntry[]): boolean {
  const { seal } = doc;
  const entry = entries.find(({ link }) => link === seal?.link);
  if (!seal || !entry || entries.some(({ ver }) => ver > seal.ver)) return false;
  return entry.hash === seal.hash && contentHash(doc) === seal.hash;
}

/**
 * A computer joins a firm whose single chain was built elsewhere: its own entries become the chain of this computer,
 * behind what that chain already holds. Returns the number of entries moved.
 */
export function rehome(data: FirmData, computerId: string): number {
  const { gobd } = data;
  const moved = gobd?.chain.filter(({ dev }) => !dev).sort((a, b) => a.n - b.n) ?? [];
  if (!gobd || moved.length === 0) return 0;
  let last = lastEntry(gobd, computerId);
  const docsById = new Map(data.docs.map((doc) => [doc.id, doc]));
  for (const entry of moved) {
    entry.dev = computerId;
    entry.n = (last?.n ?? 0) + 1;
    entry.link = linkHash(last?.link ?? "", entry);
    last = entry;
    const seal = docsById.get(entry.docId)?.seal;
    if (seal?.ver === entry.ver) Object.assign(seal, { n: entry.n, link: entry.link });
  }
  setHead(gobd, computerId, last?.link ?? "");
  gobd.head = "";
  return moved.length;
}

export interface SealEntry {
  n: number;
  docId: string;
  number: string;
  ver: number;
  at: number;
  hash: string;
  /** The computer that sealed; only with sync. */
  dev?: string;
  link: string;
}

export interface SealChain {
  chain: SealEntry[];
  head: string;
  heads?: Record<string, string>;
  startedAt: number;
}
