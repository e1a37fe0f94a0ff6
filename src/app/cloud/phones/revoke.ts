// The end of a phone's access: it is lost, or its employee leaves.

import { byId } from "../../../core/base/records.ts";
import { codeOf, Failure } from "../../../core/failures.ts";
import type { Employee } from "../../../core/staff/employee.ts";
import { firm } from "../../base/state.ts";
import { save } from "../../data/session.ts";
import { ask } from "../account.ts";
import { runAnew as exchange } from "../sync/index.ts";
import { syncAnew } from "./inbox.ts";
import { mayManage } from "./invite.ts";
import { pathOf } from "./members.ts";

/** Enough for weeks in which nobody has fetched anything. */
const MOST_RUNS = 20;

export async function revoke({ id }: Pick<Employee, "id">): Promise<void> {
  const employee = () => byId(firm().employees, id);
  if (!employee()?.mobile) return;
  if (!mayManage()) throw new Failure("user:rights");
  // Another computer may have given him a new one.
  await exchange("timer");
  // What he has sent until now can be read only as long as his key is known.
  for (let i = 0; i < MOST_RUNS; i++) {
    const taken = await syncAnew({ stepsIn: true });
    if (taken.length === 0) break;
  }
  const mobile = employee()?.mobile;
  if (mobile?.id && !mobile.gone) {
    await ask("DELETE", pathOf(mobile.id)).catch((error) => {
      if (codeOf(error) !== "cloud:missing") throw error;
    });
  }
  const locked = employee();
  if (!locked?.mobile) return;
  delete locked.mobile;
  locked.updatedAt = Date.now();
  save();
}
