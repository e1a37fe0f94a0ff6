// Dialogs work on a copy, while sync and phones go on changing the record.

import { stableJSON } from "./records.ts";

/**
 * Brings what changed between the two versions of a dialog's copy into the record as it is by now. What others wrote
 * into its other fields meanwhile stays.
 */
export function carryOver<R extends object>(opened: R, edited: R, record: R): R {
  const names = new Set([...Object.keys(opened), ...Object.keys(edited)]) as Set<keyof R>;
  for (const name of names) {
    const value = edited[name];
    if (stableJSON(value) === stableJSON(opened[name])) continue;
    if (value === undefined) delete record[name];
    else record[name] = value;
  }
  return record;
}
