// The supplier bills as the screens change them. Sync and bank files may replace one while its page or a dialog is open,
// so it is looked for again whenever something is written.

import { todayISO } from "../../core/base/dates.ts";
import { type Cents, fmtAmount, fmtMoney } from "../../core/base/money.ts";
import { byId } from "../../core/base/records.ts";
import * as region from "../../core/base/region.ts";
import { joined } from "../../core/base/text.ts";
import { type Bill, blank, list } from "../../core/bills/bill.ts";
import { month } from "../../core/bills/list.ts";
import { fileName } from "../../core/bills/rows.ts";
import { locked } from "../../core/bills/state.ts";
import { Failure } from "../../core/failures.ts";
import { t } from "../base/i18n.ts";
import { firm, S } from "../base/state.ts";
import { canView, readOnly, save } from "../data/session.ts";
import type { DocCategory } from "../files/dossier/index.tsx";
import * as files from "../files/index.ts";
import { go, guardOk } from "../frame/router.tsx";

export function mayChange(): boolean {
  return canView("bills") && !readOnly();
}

export function billOf(id: string | undefined): Bill | undefined {
  return byId(list(firm()), id);
}

/** Every change of a bill passes here. */
export function change(id: string, run: (bill: Bill) => unknown): void {
  if (!mayChange()) return;
  const bill = billOf(id);
  if (!bill) throw new Failure("record:gone");
  run(bill);
  bill.updatedAt = Date.now();
  save();
}

export function userName(): string {
  return S.user?.name ?? "";
}

// ---- How it is told ----

/** An amount in foreign money names its currency. */
export function money(amount: Cents, cur: string): string {
  const isOwn = !cur || cur === region.get().currency;
  return isOwn ? fmtMoney(amount) : `${fmtAmount(amount)}\u00a0${cur}`;
}

export function label(bill: Pick<Bill, "supplier" | "number" | "docs">): string {
  return joined(" · ", bill.supplier || t("Ohne Lieferant"), bill.number || fileName(bill));
}

// ---- Its files ----

export const BILL_DOCS: readonly DocCategory[] = [
  { id: "original", label: "Originalrechnung", desc: "PDF, Scan oder Foto der Rechnung." },
  {
    id: "payment",
    label: "Zahlungsbelege",
    desc: "Belege der Zahlungen, z. B. einer pro Teilzahlung.",
  },
];

/** In the firm folder. */
export function folderOf(bill: Bill): string {
  return `Eingangsrechnungen/${month(bill) || month({ date: todayISO() })}`;
}

// ---- New and gone ----

/** A credit note may belong to a bill, and then begins like it. */
export async function create(kind: Bill["kind"] = "rechnung", ref?: string): Promise<void> {
  // Who stays where he is must not leave an empty bill in the list.
  if (!mayChange() || !(await guardOk())) return;
  const { currency, vat } = region.get();
  const rate = firm().settings.tax.defaultVat || vat[0] || 0;
  const bill = blank({ kind, cur: currency, rate, by: userName() });
  const lowered = billOf(ref);
  if (lowered) {
    const { id, supplier, cur, rate, cat } = lowered;
    Object.assign(bill, { ref: id, supplier, cur, rate, cat });
  }
  list(firm()).push(bill);
  save();
  go(`/eingang/${bill.id}`);
}

/** Answers how many: booked ones stay. Their credit notes stay too, without them. */
export async function remove(ids: readonly string[]): Promise<number> {
  if (!mayChange()) return 0;
  const data = firm();
  const wanted = new Set(ids);
  const gone = list(data).filter((bill) => wanted.has(bill.id) && !locked(bill));
  const goneIds = new Set(gone.map(({ id }) => id));
  data.bills = list(data).filter(({ id }) => !goneIds.has(id));
  for (const bill of data.bills) {
    if (!goneIds.has(bill.ref)) continue;
    bill.ref = "";
    bill.updatedAt = Date.now();
  }
  save();
  await Promise.all(gone.flatMap(({ docs }) => docs).map(files.remove));
  return gone.length;
}
