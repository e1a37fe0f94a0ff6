/*
 * Deletes a customer after a question, but only one without documents; for the others a notice
 * explains the refusal. Documents are looked for before the question and again after it, because
 * the data may change during the wait. Only then is the record removed and saved, and the caller's
 * `then` runs last.
 */
import { custName } from "../../../core/data/index.ts";
import type { Customer } from "../../../core/sales/customer.ts";
import { hasDocs, removeCustomer } from "../../../core/sales/customers.ts";
import { t } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";
import { save } from "../../data/session.ts";
import { confirm, toast } from "../../ui/index.tsx";
import { mayChange } from "./dialog.tsx";

/** Asks first. `then` follows when the customer is gone. */
export async function remove(customer: Customer, then?: () => unknown): Promise<void> {
  if (!mayChange()) return;
  if (hasDocs(firm(), customer.id)) return refuse();
  const isSure = await confirm({
    title: t("Kunde löschen?"),
    text: t("„{n}“ wird endgültig gelöscht.", { n: custName(customer) }),
    ok: t("Löschen"),
    danger: true,
  });
  if (!isSure) return;
  // Another computer may have sent an invoice while the question stood.
  if (hasDocs(firm(), customer.id)) return refuse();
  removeCustomer(firm(), customer);
  save();
  toast(t("Gelöscht."));
  then?.();
}

async function refuse(): Promise<void> {
  // The question dialog serves as a plain notice: its answer is dropped, so both buttons merely
  // close it.
  await confirm({
    title: t("Löschen nicht möglich"),
    text: t(
      "Für diesen Kunden gibt es Angebote oder Rechnungen. Kunden mit Dokumenten können nicht gelöscht werden.",
    ),
    ok: t("Verstanden"),
    cancel: t("Schließen"),
  });
}
