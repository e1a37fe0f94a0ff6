// Which computer this is, and whether it exchanges data with the others of the firm.

import { uid } from "../../../core/base/records.ts";
import type { SyncState } from "../../../core/cloud/sync/state.ts";
import { host } from "../../base/host.ts";
import { S } from "../../base/state.ts";
import { connected } from "../account.ts";

const ITEM = "pelmor:computer";

let id = "";

/** Asks for the id of this computer once; a browser gives itself one. */
export async function knowComputer(): Promise<string> {
  id ||= (await host()?.computerId()) ?? browserId();
  return id;
}

function browserId(): string {
  try {
    const known = localStorage.getItem(ITEM) ?? uid();
    localStorage.setItem(ITEM, known);
    return known;
  } catch {
    return uid();
  }
}

/** Empty until it is known. */
export const computerId = () => id;

/** False for a copy of what another computer has. */
export const isOurs = ({ dev }: SyncState) => id !== "" && dev === id;

/** The state of the exchange, while it is switched on and possible. */
export function current(): SyncState | undefined {
  const { data, dek } = S;
  const sync = data?.sync;
  return sync?.on && sync.ch && dek && connected() ? sync : undefined;
}

export const active = () => current() !== undefined;

/** Until something in it could be read, the channel may be that of another firm in the same account. */
export const isFirms = ({ joined, seq }: SyncState) => joined || seq > 0;
