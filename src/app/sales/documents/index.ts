// What is done with stored offers and invoices. The lists, the editor and the customer's page share these actions. Each
// looks for the stored record by its id at the moment when it writes: other computers, bank files and answers of
// customers change it while a dialog is open.

import type { Doc } from "../../../core/documents/doc.ts";
import { typeLabel as labelOf } from "../../../core/documents/label.ts";
import { t } from "../../base/i18n.ts";

export { storno } from "./cancel.ts";
export { setOnlineLinks } from "./links.ts";
export { menuItems } from "./menu.ts";
export { type OutputKind, output, writesFile } from "./output.ts";
export { paymentDialog } from "./payment.tsx";
export { reminderDialog, reminderOut } from "./reminder.tsx";
export { remove } from "./remove.ts";
export { find, markPaid, patch, removePayment, setStatus } from "./store.ts";

export function typeLabel(doc: Doc): string {
  return t(labelOf(doc));
}
