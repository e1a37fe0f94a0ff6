// Brings what a phone shows up to date, and wakes it when somebody should look.

import { createQueue } from "../../../core/base/queue.ts";
import { hashOf, isNews, profileOf, toldBy } from "../../../core/cloud/phones/profile.ts";
import type { Employee } from "../../../core/staff/employee.ts";
import { firm } from "../../base/state.ts";
import { ask } from "../account.ts";
import { seal } from "./envelope.ts";
import { pathOf } from "./members.ts";

/** An older profile must not arrive after a newer one. */
const inQueue = createQueue();

/** False: the phone shows all of it already. */
export function publish(employee: Employee, force = false): Promise<boolean> {
  return inQueue(() => publishNow(employee, force));
}

async function publishNow(employee: Employee, force: boolean): Promise<boolean> {
  const { mobile } = employee;
  if (!mobile?.id || mobile.gone) return false;
  const profile = profileOf(firm(), employee);
  const ph = hashOf(profile);
  if (!force && ph === mobile.ph) return false;
  const { id, key } = mobile;
  await ask("PUT", `${pathOf(id)}/profile`, await seal(key, "profile", id, profile));
  // Invited anew or locked meanwhile: that phone is told everything, or nothing more.
  if (employee.mobile?.id !== id || employee.mobile.key !== key) return true;
  const told = toldBy(profile);
  const wakes = mobile.ph !== "" && mobile.push && isNews(mobile, told);
  Object.assign(mobile, told, { ph, pubAt: Date.now() });
  if (wakes) await ask("POST", `${pathOf(id)}/push`).catch(console.warn);
  return true;
}
