// The offices as the screens change them. Other computers may replace one while its page or a dialog is open, so it is
// looked for again whenever something is written.

import { byId } from "../../../core/base/records.ts";
import { Failure } from "../../../core/failures.ts";
import { type Employee, empName } from "../../../core/staff/employee.ts";
import { byName } from "../../../core/staff/month.ts";
import type { InsuranceOffice } from "../../../core/staff/offices.ts";
import { canView, readOnly } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import { save } from "../../data/session.ts";

export function mayChange(): boolean {
  return canView("insurance") && !readOnly();
}

export function offices(): InsuranceOffice[] {
  const data = firm();
  data.insurances ??= [];
  return data.insurances;
}

export function officeOf(id: string | undefined): InsuranceOffice | undefined {
  return byId(offices(), id);
}

/** Every change of an office from its page passes here. */
export function change(id: string, run: (office: InsuranceOffice) => unknown): void {
  if (!mayChange()) return;
  const office = officeOf(id);
  if (!office) throw new Failure("record:gone");
  run(office);
  office.updatedAt = Date.now();
  save();
}

/** To choose an employee from, by name; those who have left too. */
export function staffChoices(): [id: string, name: string][] {
  return firm()
    .employees.toSorted(byName)
    .map((employee: Employee) => [employee.id, empName(employee)]);
}
