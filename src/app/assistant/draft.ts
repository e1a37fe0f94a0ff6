// What a customer wants done becomes a draft: "Angebot für Kiefer, 12 m² Wandfliesen".

import { addressee, isForInvoice, isShortOrder } from "../../core/assistant/message/order.ts";
import { has, hasAny } from "../../core/assistant/questions/concepts.ts";
import { period } from "../../core/assistant/questions/period/period.ts";
import { todayISO } from "../../core/base/dates.ts";
import { t } from "../base/i18n.ts";
import { canView, readOnly } from "../base/roles.ts";
import type { Answer } from "./answer.ts";
import { customerOf, deny } from "./answers/common.ts";
import { foundIn } from "./found/records.ts";

/** "Angebot für Kiefer, 12 m² Wandfliesen", but not "… suchen" */
export function isOrder(typed: string): boolean {
  const isSought = hasAny(typed, "nav", "paid", "open", "late", "sent", "count", "price");
  // "Rechnung für Kiefer, 5 Stunden vom 12. Oktober", "Rechnung Kiefer: …": the day is that of the work.
  const isTold = addressee(typed) !== "" || typed.includes(":");
  // "Angebot Laminat 20 m² vom September"
  const isOver = !isTold && (period(typed)?.from ?? "9999") < todayISO();
  return !isSought && !isOver && isShortOrder(typed, customerOf(foundIn(typed).cust));
}

export function draft(message: string): Answer {
  if (!canView("editor") || readOnly()) return deny();
  // "Rechnung bitte an …" further down in a letter orders none.
  const [order = ""] = message.split(/[\n.:]/, 1);
  const isInvoice =
    (hasAny(order, "create", "fresh") && has(order, "invoice") && !has(order, "offer")) ||
    isForInvoice(message, customerOf(foundIn(order).cust));
  return {
    say: t(
      "Ich habe „Aus Nachricht“ geöffnet. Prüfen Sie die Positionen, dann entsteht ein Entwurf.",
    ),
    message,
    ...(isInvoice && { type: "rechnung" }),
  };
}
