// The exchange works beside whoever uses the program: never longer at a stretch than a key press may wait.

import type { Pause } from "../../../core/cloud/sync/changes.ts";
import type { FirmData } from "../../../core/data/firm.ts";
import { nextTask } from "../../base/nextTask.ts";
import { S } from "../../base/state.ts";

const SLICE = 8;

/** The firm was closed, or another state of it was loaded: what was on its way is for nobody. */
export class Left extends Error {}

export function stay(data: FirmData): void {
  if (S.data !== data) throw new Left();
}

/** `told` hears of every rest. */
export function inSlices(data: FirmData, told = () => {}): Pause {
  let end = 0;
  const rest = async () => {
    await nextTask();
    stay(data);
    told();
    end = performance.now() + SLICE;
  };
  return () => (performance.now() < end ? undefined : rest());
}
