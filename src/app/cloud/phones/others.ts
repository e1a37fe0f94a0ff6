// What this computer doesn't know may be new on another one of the firm: a phone that was just invited, a site that was
// just entered.

import { guarded } from "../../frame/router.tsx";
import { active, current } from "../sync/computer.ts";
import { runAnew } from "../sync/index.ts";

/** Whether this computer knows by now what the others have stored; while a document is written it waits for that. */
async function isUpToDate(): Promise<boolean> {
  const exchange = current();
  if (!exchange) return true;
  const begun = Date.now();
  await runAnew("timer");
  return exchange.joined && !exchange.err && exchange.at >= begun;
}

/** Fails as long as another computer may have it. */
export async function lookUp<Thing>(
  find: () => Thing | undefined | Promise<Thing | undefined>,
): Promise<Thing | undefined> {
  const found = await find();
  if (found !== undefined) return found;
  if (!(await isUpToDate())) throw new Error("Another computer may know what this is about.");
  return find();
}

/** While a document is written this computer learns nothing from the others: their plans and records are newer. */
export const isBehind = () => guarded && active();
