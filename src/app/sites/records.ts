// The sites as the screens change them. Sync and phones may replace a record while its page or a dialog is open, so it
// is looked for again whenever something is written.

import { byId } from "../../core/base/records.ts";
import { Failure } from "../../core/failures.ts";
import type { CostEntry } from "../../core/sites/cost.ts";
import type { Site } from "../../core/sites/site.ts";
import type { Task } from "../../core/sites/task.ts";
import { firm } from "../base/state.ts";
import { canView, readOnly, save } from "../data/session.ts";

export function mayChange(): boolean {
  return canView("sites") && !readOnly();
}

export function siteOf(id: string | null | undefined): Site | undefined {
  return byId(firm().sites, id);
}

/** Every change of a site from its page passes here. */
export function change(id: string, run: (site: Site) => unknown): void {
  if (!mayChange()) return;
  const site = siteOf(id);
  if (!site) throw new Failure("record:gone");
  run(site);
  site.updatedAt = Date.now();
  save();
}

export function changeTask(siteId: string, taskId: string, run: (task: Task) => unknown): void {
  change(siteId, ({ tasks = [] }) => {
    const task = byId(tasks, taskId);
    if (!task) throw new Failure("record:gone");
    run(task);
  });
}

export function changeCost(siteId: string, costId: string, run: (cost: CostEntry) => unknown) {
  change(siteId, ({ costs }) => {
    const cost = byId(costs, costId);
    if (!cost) throw new Failure("record:gone");
    run(cost);
  });
}
