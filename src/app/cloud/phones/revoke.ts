// The end of a phone's access: it is lost, or its employee leaves.

import { byId } from "../../../core/base/records.ts";
import { codeOf, Failure } from "../../../core/failures.ts";
import type { Employee } from "../../../core/staff/employee.ts";
import { firm } from "../../base/state.ts";
import { save } from "../../data/session.ts";
import { ask } from "../account.ts";
import { syncAnew } from "./inbox.ts";
import { mayManage } from "./invite.ts";
import { pathOf } from "./members.ts";

/** Enough for weeks in which nobody has fetched anything. */
const MOST_RUNS = 20;

export async function revoke({ id, mobile }: Employee): Promise<void> {
  if (!mobile) return;
  if (!mayManage()) throw new Failure("user:rights");
  // What he has sent until now can be read only as long as his key is known.
  for (let i = 0; i < MOST_RUNS; i++) {
    const taken = await syncAnew({ stepsIn: true });
    if (taken.length === 0) break;
  }
  if (mobile.id && !mobile.gone) {
    await ask("DELETE", pathOf(mobile.id)).catch((error) => {
      if (codeOf(error) !== "cloud:missing") throw error;
    });
  }
  const employee = byId(firm().employees, id);
  if (!employee) return;
  delete employee.mobile;
  employee.updatedAt = Date.now();
  save();
}
