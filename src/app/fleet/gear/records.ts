// The firm's clothing as the screens change it. Other computers and phones replace all of it at once, so a request is
// looked for again whenever something is written.

import { byId } from "../../../core/base/records.ts";
import {
  type Gear,
  type GearItem,
  type GearRequest,
  G as gearOf,
} from "../../../core/fleet/gear.ts";
import type { Employee } from "../../../core/staff/employee.ts";
import { canView, readOnly, roleOf } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import { flush, save } from "../../data/session.ts";
import { joins } from "../../staff/joins.ts";
import { toast } from "../../ui/index.tsx";
import { nameOf } from "../records.ts";

export function G(): Gear {
  return gearOf(firm());
}

export function mayChange(): boolean {
  return canView("gear") && !readOnly();
}

/** The office decides on requests; site managers write them and hand out. */
export function mayApprove(): boolean {
  return mayChange() && ["admin", "user"].includes(roleOf());
}

export function requestOf(id: string): GearRequest | undefined {
  return byId(G().requests, id);
}

export function employeeOf({ empId }: Pick<GearRequest, "empId">): Employee | undefined {
  return byId(firm().employees, empId);
}

export function personOf({ empId }: Pick<GearRequest, "empId">): string {
  return nameOf(empId);
}

export function ownSize({ size }: GearItem, employee: Employee | undefined): string {
  return size === "model" ? "Standard" : (employee?.sizes?.[size] ?? "");
}

/** Saves what was changed; the phones learn of it soon. */
export async function keepChange(done: string): Promise<void> {
  save();
  joins.phones?.kick();
  if (await flush()) toast(done);
}
