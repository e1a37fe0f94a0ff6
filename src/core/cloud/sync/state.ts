// What a computer keeps about its exchange with the other computers of the firm. It never leaves this computer but
// inside backups.

import { uid } from "../../base/records.ts";
import type { FirmData } from "../../data/firm.ts";
import type { Spread } from "./spread.ts";

/** One changed record: its path and its value as JSON text, null when it was deleted. */
export interface Op {
  p: string;
  v: string | null;
  /** Hash of the version that this one replaces, "" for none. Whoever has another one by then leaves the change out. */
  b?: string;
}

/** What was changed on two computers at once: the version that did not stay. */
export interface Conflict {
  id: string;
  p: string;
  kept: "local" | "remote";
  /** Null when that version is a deletion. */
  other: string | null;
  /** The version that stayed, of a record that is merged entry by entry: it tells which of them were in question. */
  stayed?: string;
  /** Nobody changed the same record: another one has its number too, and both are out already. */
  isTwin?: true;
  at: number;
  /** The other computer; may be empty. */
  dev: string;
}

export interface SyncState {
  on: boolean;
  /** The firm's channel on the service. */
  ch: string;
  /** The computer that this state belongs to. */
  dev: string;
  /** The seal chain that this computer writes. A copy of its data begins one of its own. */
  chain: string;
  /** The last entry read of the log that all computers write to, and the sign by which it is known again. */
  seq: number;
  tip: string;
  /** Path → hash of each record as the log has it up to `seq`. */
  base: Spread<string>;
  /** The same as text, for records that are merged entry by entry. */
  texts: Record<string, string>;
  /** Of records that hold much more, in place of the text: that hash, and the signs of their parts. */
  signs?: Spread<string>;
  /** Path → hash of what is on its way into the log. */
  sent: Record<string, string>;
  /** Range → numbers set aside for this computer, ascending; and its own number among the computers. */
  pool: Record<string, number[]>;
  /** This computer has taken over the firm's state. */
  joined: boolean;
  /** Newest first. */
  conflicts: Conflict[];
  /** Batches sent since the last snapshot. */
  count: number;
  /** Of the last run that succeeded, and why the last one failed. */
  at: number;
  err: string;
  snapAt: number;
  /** Files that wait to be sent, oldest first; files that the service has; why the last one was not sent. */
  fpend: string[];
  fdone: Record<string, 1>;
  ferr: string;
  /** Files that were deleted here, and when: the service keeps them for a while. */
  fgone?: Record<string, number>;
}

export const newSync = (): SyncState => ({
  on: false,
  ch: "",
  dev: "",
  chain: uid(),
  seq: 0,
  tip: "",
  base: [],
  texts: {},
  sent: {},
  pool: {},
  joined: false,
  conflicts: [],
  count: 0,
  at: 0,
  err: "",
  snapAt: 0,
  fpend: [],
  fdone: {},
  ferr: "",
});

/**
 * The data came with a backup of another computer. Its numbers and files are its own; where it stood in the log holds
 * for the copy too. The firm's version goes first until this computer has caught up.
 */
export function moveTo(sync: SyncState, dev: string): void {
  if (sync.dev === dev) return;
  Object.assign(sync, { dev, chain: uid(), pool: {}, fpend: [], fgone: {}, joined: false });
}

/** Older data, without what this computer did since: it goes on like a copy on another one. */
export function beginAnew({ sync }: FirmData): void {
  if (sync) sync.dev = "";
}
