import type { TabProps } from "./state.ts";

export function PlanTab(_: TabProps) {
  return null;
}
