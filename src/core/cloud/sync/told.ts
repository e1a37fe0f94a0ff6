// The service tells every computer by itself who has opened an offer's link and what he answered.

import { stableJSON } from "../../base/records.ts";
import type { Doc } from "../../documents/doc.ts";

const ANSWERS = new Set(["online-accept", "online-decline"]);

/** Of two versions of an offer that differ only in this, the one that knows more. Else nothing: people are in question. */
export function betterTold(path: string, own: string, other: string): string | undefined {
  if (!path.startsWith("a/docs/")) return undefined;
  const [mine, theirs] = [JSON.parse(own) as Doc, JSON.parse(other) as Doc];
  if (!mine.online || !theirs.online || typed(mine) !== typed(theirs)) return undefined;
  return known(mine) > known(theirs) ? own : other;
}

/** A status that somebody chose stands in the history too. */
function typed({ online, history = [], status, updatedAt, ...rest }: Doc): string {
  const events = history.filter(({ ev }) => !ANSWERS.has(ev));
  return stableJSON({ ...rest, link: online?.id, events });
}

const known = ({ online }: Doc) =>
  (online?.answer ? Number.MAX_SAFE_INTEGER / 2 : 0) + (online?.views ?? 0);
