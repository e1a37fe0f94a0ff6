// All deadlines that the signed-in user may see.

import { todayISO } from "../../../core/base/dates.ts";
import { type Deadline, collect as gather } from "../../../core/deadlines/deadline.ts";
import { canView } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import { allTasks } from "../../staff/offices/index.tsx";
import { mayApprove } from "../gear/records.ts";

export function collect(): Deadline[] {
  return gather(firm(), {
    today: todayISO(),
    canView,
    approves: mayApprove(),
    matters: allTasks,
  });
}

/** What is late, or will be soon. */
export function due(): Deadline[] {
  return collect().filter(({ state }) => state !== "ok");
}
