// What a vehicle costs: fuel, power and everything else, each with its receipt.

import { type ISODate, todayISO } from "../base/dates.ts";
import { uid } from "../base/records.ts";
import type { StoredFile } from "../dossiers/file.ts";
import type { Figure } from "./vehicle.ts";

export const EXP = {
  tanken: "Betankung",
  laden: "Ladevorgang",
  andere: "Andere Ausgabe",
} as const;

export interface Expense {
  id: string;
  kind: keyof typeof EXP;
  date: ISODate;
  /** Currency units. */
  amount: number;
  /** Litres or kWh. */
  qty: Figure;
  meter: Figure;
  siteId: string;
  empId: string;
  note: string;
  /** "uebermittelt" once the accountant has it. */
  state: "offen" | "uebermittelt";
  docs: StoredFile[];
  by: string;
  /** Told from a phone. */
  via?: "handy";
}

export function newExpense(by: string): Expense {
  return {
    id: uid(),
    kind: "tanken",
    date: todayISO(),
    amount: 0,
    qty: "",
    meter: "",
    siteId: "",
    empId: "",
    note: "",
    state: "offen",
    docs: [],
    by,
  };
}
