// Who does the work of a trade: the firm itself or a subcontractor.

import { byId } from "../../../core/base/records.ts";
import { branchOf } from "../../../core/data/index.ts";
import type { Phase, Subcontractor } from "../../../core/sites/phase.ts";
import { forBranch, label } from "../../../core/sites/trades.ts";
import { t, tWord } from "../../base/i18n.ts";
import { firm } from "../../base/state.ts";

/**
 * Finds subcontractors in the current firm and offers the trades of its branch with their labels;
 * byLabel uses subOf to name who does a phase.
 */
export function subOf(id: string): Subcontractor | undefined {
  return byId(firm().subs, id);
}

/**
 * An id without a record gives the general word, so the own firm is named just for an empty by.
 */
export function byLabel({ by }: Pick<Phase, "by">): string {
  if (!by) return t("Eigene Firma");
  return subOf(by)?.name ?? t("Subunternehmer");
}

export function tradeChoices(): [trade: string, label: string][] {
  return forBranch(branchOf(firm())).map((trade) => [trade, tWord(label(trade))]);
}
