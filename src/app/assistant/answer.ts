// What the assistant answers. The panel draws it; none of it is markup.

import type { DocType } from "../../core/documents/doc.ts";
import type { NewLabel } from "../frame/beginnings.ts";

export interface Answer {
  /** The first sentence, with the figure in it. */
  say: string;
  /** An article of the help. */
  text?: string;
  rows?: readonly AnswerRow[];
  /** How many there are besides the rows; `more` leads to them. */
  unseen?: number;
  /** What was counted, and what can't be known. */
  note?: string;
  more?: Way;
  /** Questions that could follow, in the user's language. */
  chips?: readonly string[];
  /** The panel opens "Aus Nachricht" with this text at once. */
  message?: string;
  /** The panel begins such a record at once, as the menu "Neu" does. */
  begins?: NewLabel;
  /** What is to become of it, where the user said it. */
  type?: DocType;
  /** What a second question in the same text is answered. */
  also?: Answer;
}

export interface AnswerRow {
  t: string;
  v?: string;
  sub?: string;
  /** "#/…", "tel:…" or "mailto:…" */
  href?: string;
  /** The value is a warning. */
  bad?: boolean;
}

/** Leads to a screen, or opens "Aus Nachricht" with a text. */
export type Way = { label: string; href: string } | { label: string; message: string };
