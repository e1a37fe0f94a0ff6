// Payments that a bank has taken back: the booking and the one that undoes it cancel each other.

import { compare, norm } from "../base/text.ts";
import type { BankBooking } from "./camt.ts";
import { sameName } from "./names.ts";

export type Party = Pick<BankBooking, "name" | "iban">;

/** A booking, with what tells whether it undoes another one. */
export interface Movement extends BankBooking {
  /** A reversal is never a payment of its own; a return may be one when it undoes nothing in the file. */
  back: "reversal" | "return" | undefined;
  refs: readonly string[];
  /** Whoever takes part besides the firm's account. */
  parties: readonly Party[];
}

/** The bookings that count, in their order. */
export function lasting(movements: readonly Movement[]): BankBooking[] {
  const gone = new Set<Movement>();
  const earlier: Movement[] = [];
  for (const movement of inTime(movements)) {
    const undone = movement.back ? undoneBy(movement, earlier, gone) : [];
    for (const each of undone) gone.add(each);
    if (undone.length > 0 || movement.back === "reversal") gone.add(movement);
    else earlier.push(movement);
  }
  return movements
    .filter((movement) => !gone.has(movement))
    .map(({ back: _, refs: __, parties: ___, ...booking }) => booking);
}

/** Some banks write the newest first. */
function inTime(movements: readonly Movement[]): Movement[] {
  const isNewestFirst = compare(movements[0]?.date, movements.at(-1)?.date) > 0;
  return (isNewestFirst ? movements.toReversed() : movements).toSorted((a, b) =>
    compare(a.date, b.date),
  );
}

function undoneBy(
  back: Movement,
  earlier: readonly Movement[],
  gone: ReadonlySet<Movement>,
): Movement[] {
  const latest = earlier
    .filter(({ dir, cur }) => dir !== back.dir && cur === back.cur)
    .filter((movement) => !gone.has(movement))
    .reverse();
  const named = latest.filter(({ refs }) => refs.some((ref) => back.refs.includes(ref)));
  const equal = named.find(({ amount }) => amount === back.amount);
  if (equal) return [equal];
  // A collective payment goes back in one sum, and a bank may add its fee.
  const sum = named.reduce((total, { amount }) => total + amount, 0);
  const isWhole = sum === back.amount || (named.length === 1 && sum < back.amount);
  if (isWhole) return named;

  const alike = latest.filter(({ amount }) => amount === back.amount);
  const same = alike.find((movement) => back.parties.some((party) => isSame(movement, party)));
  if (same) return [same];
  const isKnown = ({ name, iban }: Party) => Boolean(name || iban);
  const unknown = back.parties.some(isKnown) ? alike.filter((each) => !isKnown(each)) : alike;
  return back.back === "reversal" && unknown.length === 1 ? unknown : [];
}

/** Accounts of one firm may have its names in several spellings; names alone have to be the same. */
function isSame(one: Party, other: Party): boolean {
  if (one.iban && other.iban) {
    const isUnnamed = !one.name || !other.name;
    return one.iban === other.iban && (isUnnamed || sameName(one.name, other.name));
  }
  return one.name !== "" && norm(one.name) === norm(other.name);
}
