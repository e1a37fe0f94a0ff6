// Dialogs work on a copy, while sync and phones go on changing the record.

import { byId, stableJSON } from "./records.ts";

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

/** The same for a short list whose rows have no ids: what others added stays, and what they removed stays away. */
export function carryRows<R>(opened: readonly R[], edited: readonly R[], now: readonly R[]): R[] {
  const isIn = (rows: readonly R[], row: R) =>
    rows.some((other) => stableJSON(other) === stableJSON(row));
  return [
    ...edited.filter((row) => !isIn(opened, row) || isIn(now, row)),
    ...now.filter((row) => !isIn(opened, row) && !isIn(edited, row)),
  ];
}

/** Puts what a dialog has made or changed into its list. Nothing when somebody removed the record, or the whole list. */
export function storeIn<R extends { id: string }>(
  records: R[] | undefined,
  entered: R,
  opened: R | undefined,
): R | undefined {
  if (opened) {
    const record = byId(records ?? [], opened.id);
    return record && carryOver(opened, entered, record);
  }
  records?.push(entered);
  return records && entered;
}
