// What passes between the firm and a phone. The service carries it and can read none of it.

import type { Blob64 } from "../../../core/data/meta.ts";
import { decrypt, encrypt } from "../../base/sec.ts";
import { linkKey } from "../linkKey.ts";

/** To the firm, or to the phone. */
export type Direction = "in" | "profile";

/** The app on the phone knows it too. */
const LABEL = "pelmor-v1";

/** What was meant for somebody else, or for the other direction, doesn't open. */
const about = (direction: Direction, member: string) => `${LABEL}:${direction}:${member}`;

export async function seal(
  key: string,
  direction: Direction,
  member: string,
  value: unknown,
): Promise<Blob64> {
  return encrypt(await linkKey(key), value, about(direction, member));
}

export async function open(
  key: string,
  direction: Direction,
  member: string,
  sealed: Blob64,
): Promise<unknown> {
  return decrypt(await linkKey(key), sealed, about(direction, member));
}
