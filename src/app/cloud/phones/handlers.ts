// What the program does with the messages of phones, by their kind.

import type { Handlers } from "../../../core/cloud/phones/message.ts";

export const APPLY: Partial<Handlers> = {};

export function handle(kinds: Partial<Handlers>): void {
  Object.assign(APPLY, kinds);
}
