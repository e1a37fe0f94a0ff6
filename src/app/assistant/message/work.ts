// What the dialog for a customer's message holds, and who may draft from it.

import type { Reading } from "../../../core/assistant/message/draft.ts";
import type { DocType } from "../../../core/documents/doc.ts";
import { canView, readOnly } from "../../base/roles.ts";
import type { Signal } from "../../base/signal.ts";

export interface Work {
  message: string;
  reading: Reading | null;
  /** How often the message was read */
  times: number;
  /** Another reading takes its time. */
  isComing: boolean;
  /** Tells whenever one of these has changed */
  changed: Signal;
  /** An id, `NEW` for the sender, or "" for nobody. */
  customer: string;
  /** The user chose him: another reading doesn't replace him. */
  isChosen: boolean;
  type: DocType;
}

export const NEW = "new";

export const mayDraft = () => canView("editor") && !readOnly();
