// What keeps the computers of a firm alike. Until it is there, the settings offer copies only.

import { signal } from "../base/signal.ts";

/** Tells that the exchange has come further. */
export const synced = signal();

export interface Conflict {
  id: string;
  /** There is no other version to take. */
  isTwin?: true;
}

export interface SyncStatus {
  on: boolean;
  /** Last successful run, or 0. */
  at: number;
  err: string;
  /** Changes that are still to be sent. */
  pending: number;
  /** While this computer takes over the firm's state. */
  joining?: { done: number; all: number } | null;
}

export interface Joins {
  sync: {
    enable(): Promise<unknown>;
    disable(): unknown;
    status(): SyncStatus;
    /** Newest first. */
    conflicts(): readonly Conflict[];
    label(conflict: Conflict): string;
    /** Which version stands, and what the other one is. */
    outcome(conflict: Conflict): string;
    resolve(id: string, takesOther: boolean): unknown;
  };
  /** Only with a firm folder. */
  files: {
    status(): { waiting: number; err: string };
    /** Bytes; nothing without an answer. */
    usage(): Promise<{ used: number; max: number; count: number } | null>;
  };
}

export const joins: Partial<Joins> = {};

export function join(parts: Partial<Joins>): void {
  Object.assign(joins, parts);
}
