// Supplier bills: their list, and a page for each.

import { billRows, needsWork } from "../../core/bills/rows.ts";
import { t } from "../base/i18n.ts";
import { firm } from "../base/state.ts";
import { addCounter, setBeginning } from "../frame/index.tsx";
import { type Params, registerView, type ScreenProps, screen } from "../frame/router.tsx";
import { join } from "../sales/list/joins.ts";
import { start as readBankFile } from "./bank/index.tsx";
import { open as exportDatev } from "./datev/index.tsx";
import { BillPage } from "./editor/index.tsx";
import { BillList } from "./list/index.tsx";
import { create } from "./records.ts";

export { create };

/**
 * The key makes another bill a new page, so nothing half typed or opened on one bill carries over
 * to the next.
 */
function Bills({ params: { id } }: ScreenProps) {
  return id ? <BillPage key={id} id={id} /> : <BillList />;
}

export const { mount } = screen(Bills);

export function title({ id }: Params): string {
  return id ? t("Eingangsrechnung") : t("Eingangsrechnungen");
}

/**
 * Counting needs no translated words, so String stands in for the translation.
 */
export function count(): number {
  return billRows(firm(), String).filter(needsWork).length;
}

registerView("bills", { mount, title });
// Wrapped, so that an argument from the caller isn't taken for the kind of bill. These
// registrations run once, when the module is loaded.
setBeginning("Neue Eingangsrechnung", () => create());
addCounter("eingang", () => ({
  n: count(),
  alert: true,
  title: t("überfällig, zu prüfen oder zu verbuchen"),
}));
join({ readBankFile: (then) => readBankFile(null, then), exportDatev });
