// What the dialog for a customer's message holds, and who may draft from it.

import type { Reading } from "../../../core/assistant/message/draft.ts";
import type { DocType } from "../../../core/documents/doc.ts";
import { canView, readOnly } from "../../base/roles.ts";

export interface Work {
  message: string;
  reading: Reading | null;
  /** Another reading that takes its time */
  coming?: Promise<void>;
  /** An id, `NEW` for the sender, or "" for nobody. */
  customer: string;
  /** The user chose him: another reading doesn't replace him. */
  isChosen: boolean;
  type: DocType;
}

export const NEW = "new";

export const mayDraft = () => canView("editor") && !readOnly();
