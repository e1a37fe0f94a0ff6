// The vehicles as the screens change them. Sync and phones may replace one while its page or a dialog is open, so it is
// looked for again whenever something is written.

import { byId } from "../../core/base/records.ts";
import { Failure } from "../../core/failures.ts";
import type { Vehicle } from "../../core/fleet/vehicle.ts";
import { empName } from "../../core/staff/employee.ts";
import { canView, readOnly, roleOf } from "../base/roles.ts";
import { firm, S } from "../base/state.ts";
import { save } from "../data/session.ts";

export function mayChange(): boolean {
  return canView("fleet") && !readOnly();
}

/** Master data, states and permissions are the office's. */
export function mayManage(): boolean {
  return mayChange() && ["admin", "user"].includes(roleOf());
}

export function vehicles(): Vehicle[] {
  const data = firm();
  data.vehicles ??= [];
  return data.vehicles;
}

export function vehicleOf(id: string | undefined): Vehicle | undefined {
  return byId(vehicles(), id);
}

/** For dialogs, which save by themselves. Answers what `run` has stored; nothing when the vehicle is gone. */
export function write<Stored>(
  id: string,
  run: (vehicle: Vehicle) => Stored | undefined,
): Stored | undefined {
  const vehicle = vehicleOf(id);
  const stored = vehicle && run(vehicle);
  if (vehicle && stored) vehicle.updatedAt = Date.now();
  return stored;
}

/** Every change of a vehicle from its page passes here. */
export function change(id: string, run: (vehicle: Vehicle) => unknown): void {
  if (!mayChange()) return;
  const vehicle = vehicleOf(id);
  if (!vehicle) throw new Failure("record:gone");
  run(vehicle);
  vehicle.updatedAt = Date.now();
  save();
}

/** The same for what only the office may change. */
export function manage(id: string, run: (vehicle: Vehicle) => unknown): void {
  if (mayManage()) change(id, run);
}

/** Who is at work here, for the history. */
export function userName(): string {
  return S.user?.name ?? "";
}

export function nameOf(employeeId: string | undefined): string {
  return empName(byId(firm().employees, employeeId));
}
