// What the firm has to pay itself.

import { has } from "../../../core/assistant/concepts.ts";
import { essence } from "../../../core/assistant/names.ts";
import { fmtDate } from "../../../core/base/dates.ts";
import { compare, joined } from "../../../core/base/text.ts";
import { type Bill, CATS } from "../../../core/bills/bill.ts";
import { sums } from "../../../core/bills/list.ts";
import { totalsIn } from "../../../core/bills/state.ts";
import { amountOf } from "../../../core/deadlines/deadline.ts";
import { t, tn, tWordOf } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import type { Answer, AnswerRow } from "../answer.ts";
import { type Asked, isPast, plabel, seenIn, within } from "./common.ts";
import { dueIn, tell } from "./deadlines.ts";

const SHOWN = 10;
/** Of a supplier to whom nothing is owed. */
const PAID_SHOWN = 3;
const A_YEAR = 365;

export const bills = seenIn(["bills"], (asked) => ({
  ...(has(asked.text, "check") ? tell(dueIn(asked, A_YEAR, "eingang")) : owed(asked)),
  more: { label: t("Eingangsrechnungen"), href: "#/eingang" },
}));

function owed(asked: Asked): Answer {
  const { found, period, today } = asked;
  const { supplier } = found;
  const totalsOf = totalsIn(firm());
  const all = (firm().bills ?? []).filter(
    (bill) =>
      (!supplier || essence(bill.supplier) === essence(supplier)) &&
      // "Die Miete vom Dezember", but "Was ist diese Woche zu zahlen?"
      (!period || (isPast(asked) ? within(period, bill.date) : bill.due && bill.due <= period.to)),
  );
  const open = all
    .filter((bill) => totalsOf(bill).open > 0)
    .sort((a, b) => compare(a.due || "9999", b.due || "9999"));
  const p = joined(", ", supplier ?? "", period ? plabel(period) : "");
  const whose = p && ` (${p})`;
  const name = ({ supplier: own, number }: Bill) =>
    joined(" ", supplier ? t("Rechnung") : own, number);
  const kind = ({ cat }: Bill) => tWordOf(CATS, cat);
  if (open.length === 0) {
    const paid = all.sort((a, b) => compare(b.date, a.date)).slice(0, supplier ? PAID_SHOWN : 0);
    const rows = paid.map((bill): AnswerRow => {
      const last = bill.payments.at(-1)?.date;
      const sub = joined(" · ", kind(bill), last && joined(" ", t("Bezahlt"), fmtDate(last)));
      return { t: name(bill), v: amountOf(bill, bill.gross), sub, href: `#/eingang/${bill.id}` };
    });
    return { say: t("Keine offenen Rechnungen.") + whose, rows };
  }
  const s = [...sums(firm(), open)].map(([cur, { open }]) => amountOf({ cur }, open)).join(" + ");
  const one = "{n} offene Rechnung, zusammen {s}.";
  const many = "{n} offene Rechnungen, zusammen {s}.";
  return {
    say: tn(open.length, one, many, { s }) + whose,
    rows: open.slice(0, SHOWN).map((bill) => ({
      t: name(bill),
      v: amountOf(bill, totalsOf(bill).open),
      sub: joined(" · ", kind(bill), bill.due && t("fällig am {d}", { d: fmtDate(bill.due) })),
      href: `#/eingang/${bill.id}`,
      bad: Boolean(bill.due) && bill.due < today,
    })),
  };
}
