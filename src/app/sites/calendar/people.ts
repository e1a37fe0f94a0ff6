import { type Employee, empName } from "../../../core/staff/employee.ts";
import { firm } from "../../base/state.ts";

const german = new Intl.Collator("de");

/** Who can be sent somewhere, and whoever is chosen already. */
export function staff(chosen: readonly string[] = []): Employee[] {
  return firm()
    .employees.filter(({ id, active }) => active !== false || chosen.includes(id))
    .sort((a, b) => german.compare(empName(a), empName(b)));
}
