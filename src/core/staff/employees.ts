// The list of employees: who stands in it, what the dialog may store, and what goes with somebody who is deleted.

import { storeIn } from "../base/changes.ts";
import type { FirmData } from "../data/firm.ts";
import { takeNumber } from "../data/numbers.ts";
import type { Employee } from "./employee.ts";
import { byName, isActive } from "./month.ts";

/** Whoever has left stands at the end. */
export function listed(employees: readonly Employee[]): Employee[] {
  return employees.toSorted((a, b) => Number(isActive(b)) - Number(isActive(a)) || byName(a, b));
}

/** A new employee takes his number here. */
export function storeEmployee(
  data: FirmData,
  entered: Employee,
  opened: Employee | undefined,
): Employee | undefined {
  if (!opened) entered.number = takeNumber(data, "mitarbeiter");
  return storeIn(data.employees, entered, opened);
}

/** His hours go with him, in every month. */
export function removeEmployee(data: FirmData, id: string): void {
  data.employees = data.employees.filter((employee) => employee.id !== id);
  for (const month of Object.values(data.time)) delete month[id];
}
