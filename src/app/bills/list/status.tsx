// The state of a bill's payment, which a click changes where it stands.

import { type Bill, PAY, type PayState } from "../../../core/bills/bill.ts";
import { setStatus } from "../../../core/bills/change.ts";
import { type QuickState, quick } from "../../../core/bills/state.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { Badge, confirm, Icon, type MenuItem, menu } from "../../ui/index.tsx";
import { payDialog } from "../editor/payment.tsx";
import { billOf, change, mayChange, userName } from "../records.ts";

interface Props {
  bill: Pick<Bill, "id" | "kind">;
  state: PayState;
}

/**
 * Credit notes and users who may not change bills get a plain badge without a menu. The right is
 * only asked while drawing here; `change` asks again before it writes.
 */
export function PayBadge({ bill: { id, kind }, state }: Props) {
  const { label, tone } = PAY[state];
  if (kind === "gutschrift" || !mayChange()) return <Badge tone={tone}>{t(label)}</Badge>;
  return (
    <button
      type="button"
      class={`badge ${tone}`}
      title={t("Status ändern")}
      aria-haspopup="menu"
      onClick={({ currentTarget }) => openMenu(currentTarget, id)}
    >
      {t(label)}
      <Icon name="chevronDown" />
    </button>
  );
}

/**
 * The bill is looked up at the click, not taken from the drawing, because sync may have replaced
 * or removed it since; if it is gone, no menu opens.
 */
function openMenu(anchor: HTMLElement, id: string): void {
  const bill = billOf(id);
  if (!bill) return;
  // Decides which entry carries the check mark. A paid bill's own entry gets no `onClick`, so the
  // payment dialog isn't offered a second time.
  const now = quick(firm(), bill);
  const items: MenuItem[] = [
    {
      label: t("Prüfung ausstehend"),
      icon: now === "pruefung" ? "check" : "clock",
      onClick: () => set(id, "pruefung"),
    },
    {
      label: t("Unbezahlt"),
      icon: now === "offen" ? "check" : "x",
      onClick: () => setUnpaid(id),
    },
    now === "bezahlt"
      ? { label: t("Bezahlt"), icon: "check" }
      : { label: t("Bezahlt …"), icon: "euro", onClick: () => payDialog(id) },
  ];
  menu(anchor, items, { alignLeft: true });
}

/**
 * `removed` holds the ids of the payments to delete and is left out when nothing was asked about
 * them.
 */
function set(id: string, state: QuickState, removed?: readonly string[]): void {
  change(id, (bill) => setStatus(firm(), bill, state, { by: userName(), removed }));
}

/**
 * The ids are gathered before the question, and `setStatus` gets just these. Without payments
 * there is nothing to lose, so nobody is asked.
 */
async function setUnpaid(id: string): Promise<void> {
  const payments = billOf(id)?.payments.map((payment) => payment.id) ?? [];
  const n = payments.length;
  const isSure =
    n === 0 ||
    (await confirm({
      title: t("Als unbezahlt markieren?"),
      text:
        n === 1
          ? t("Die erfasste Zahlung wird gelöscht.")
          : t("Die {n} erfassten Zahlungen werden gelöscht.", { n }),
      ok: t("Unbezahlt"),
      danger: true,
    }));
  // One that arrives while the question is open stays.
  if (isSure) set(id, "offen", payments);
}
