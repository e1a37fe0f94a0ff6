/*
 * Cancels an issued invoice by storing a second one that reverses it, and links the two. The user
 * is asked first, with a warning for each final invoice that deducts this one; then the invoice is
 * looked up and checked again, because it may have changed during the question. The number is
 * taken next, and only then is anything stored.
 */
import { addHistory, takeNumber } from "../../../core/data/index.ts";
import { deductedBy } from "../../../core/documents/actions/billing.ts";
import { canCancel, cancellation } from "../../../core/documents/actions/cancel.ts";
import type { Doc } from "../../../core/documents/doc.ts";
import { t } from "../../base/i18n.ts";
import { firm, S } from "../../base/state.ts";
import { readOnly } from "../../data/session.ts";
import { confirm, tellFailure, toast } from "../../ui/index.tsx";
import * as native from "../native.ts";
import { find, note, patch, type Ref } from "./store.ts";

/** Answers the new cancellation invoice; nothing when the user declines or the invoice can't be cancelled. */
export async function storno({ id }: Ref): Promise<Doc | null> {
  const asked = find(id);
  if (!asked || readOnly() || !canCancel(asked)) return null;
  const isSure = await confirm({
    title: t("Rechnung stornieren?"),
    text: [
      t(
        "Für die Rechnung {n} wird eine Stornorechnung mit negativen Beträgen erstellt. Die Rechnung wird als „storniert“ markiert. Dies kann nicht rückgängig gemacht werden.",
        { n: asked.number },
      ),
      ...deductedBy(firm().docs, asked).map(({ number }) =>
        t(
          "Die Schlussrechnung {n} zieht diese Rechnung ab. Danach verlangt sie zu wenig und muss berichtigt werden.",
          { n: number },
        ),
      ),
    ].join(" "),
    ok: t("Stornorechnung erstellen"),
    cancel: t("Nein, behalten"),
    danger: true,
  });
  // False after a declined question, and nothing when the invoice has gone meanwhile; both end
  // quietly.
  const invoice = isSure && find(id);
  if (!invoice) return null;
  // Another computer may have been faster: an invoice is cancelled once.
  if (!canCancel(invoice)) {
    toast(t("Diese Rechnung ist inzwischen storniert."), { kind: "err" });
    return null;
  }
  const data = firm();
  const doc = cancellation(data, invoice);
  try {
    // Taken after the question and the checks, so declining uses up no number. A failure here
    // leaves before the new document is stored or the old one marked.
    doc.number = takeNumber(data, "rechnung", doc.date);
  } catch (error) {
    tellFailure(error);
    return null;
  }
  addHistory(doc, "created", S.user?.name ?? "", `Storno zu ${invoice.number}`);
  data.docs.push(doc);
  patch(id, (invoice) => {
    invoice.status = "storniert";
    invoice.cancelledBy = doc.id;
    note(invoice, "storno", doc.number);
  });
  native.autoSave(doc);
  toast(t("Stornorechnung {n} erstellt.", { n: doc.number }));
  return doc;
}
