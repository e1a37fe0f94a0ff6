// What this computer knows of the phones of the staff, and whether it is the one that speaks to them.

import * as access from "../../../core/cloud/phones/access.ts";
import type { Vehicle } from "../../../core/fleet/vehicle.ts";
import type { Employee } from "../../../core/staff/employee.ts";
import { firm } from "../../base/state.ts";
import { computerId } from "../sync/computer.ts";

/** Made on first use. */
export function M(): access.Phones {
  const data = firm();
  data.mobile ??= access.newPhones();
  return data.mobile;
}

/** One computer fetches the messages: the first that has invited somebody. */
export function isHost(): boolean {
  const { host } = M();
  return !host || host === computerId();
}

export type WithPhone = Employee & { mobile: access.PhoneAccess };

export const hasPhone = (employee: Employee): employee is WithPhone => Boolean(employee.mobile?.id);

/** Empty without an open invitation. */
export const link = (employee: Employee) => access.inviteLink(M(), employee);

export const vehicleLink = (vehicle: Vehicle) => access.vehicleLink(M(), vehicle);
