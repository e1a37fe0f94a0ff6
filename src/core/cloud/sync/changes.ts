// What of the firm's data is new to the other computers, and what of theirs is new here. All computers read one log;
// `base` is the firm as that log has it. A record that differs from it was changed here.

import { uid } from "../../base/records.ts";
import type { FirmData } from "../../data/firm.ts";
import { needsSeal } from "../../documents/gobd.ts";
import { hasParts, isAccess, isMerged, type Known, merge, type Side, signsOf } from "./merge.ts";
import { hash, put, read, recordsOf } from "./records.ts";
import { drop, entryOf, keep, keysOf } from "./spread.ts";
import type { Conflict, Op, SyncState } from "./state.ts";
import { betterTold } from "./told.ts";

/** More are kept only as long as somebody may still ask for them. */
const CONFLICTS_KEPT = 200;
const ASKED_FOR = 90 * 86_400_000;

/** Is called after each record, and answers something to wait for when others should have their turn. */
export type Pause = () => Promise<void> | undefined;

export const hashOf = (value: string | null) => (value === null ? "" : hash(value));

/** In the order in which others can take them: what is gone first, fields after their records. */
export async function changes(data: FirmData, sync: SyncState, pause: Pause): Promise<Op[]> {
  const { base } = sync;
  const records: Op[] = [];
  const fields: Op[] = [];
  const seen = new Set<string>();
  for (const [p, v] of recordsOf(data)) {
    seen.add(p);
    const b = entryOf(base, p) ?? "";
    if (hash(v) !== b && !waitsForSeal(p, v)) {
      (p.startsWith("f/") ? fields : records).push({ p, v, b });
    } else if (hasParts(p) && !entryOf(sync.signs ?? [], p)?.startsWith(b)) {
      // Here stands the log's version, but it has no signs yet: see `knownAt`.
      noteParts(sync, p, v);
    }
    const rest = pause();
    if (rest) await rest;
  }
  const gone: Op[] = [];
  for (const p of keysOf(base)) {
    // One that came while others had their turn was not seen.
    if (!seen.has(p) && read(data, p) === null) {
      gone.push({ p, v: null, b: entryOf(base, p) ?? "" });
    }
    const rest = pause();
    if (rest) await rest;
  }
  return [...gone, ...records, ...fields];
}

/** An invoice gets its seal with the next save. Without one, every computer would seal it. */
const waitsForSeal = (path: string, text: string) =>
  path.startsWith("a/docs/") && needsSeal(JSON.parse(text));

/** The log has this version of the record now. `isKnown`: what stands here was made from it. */
export function note(sync: SyncState, { p, v }: Op, isKnown = true): void {
  if (v === null) drop(sync.base, p);
  else keep(sync.base, p, hash(v));
  if (hasParts(p)) noteParts(sync, p, isKnown ? v : null);
  else if (v !== null && isMerged(p)) sync.texts[p] = v;
  else delete sync.texts[p];
}

function noteParts(sync: SyncState, p: string, v: string | null): void {
  sync.signs ??= [];
  if (v === null) drop(sync.signs, p);
  else keep(sync.signs, p, [hash(v), ...partsOf(v)].join(" "));
}

/**
 * What a record is merged with. There are no signs of a version that this computer only put aside, nor where an older
 * version of the program has gone on since.
 */
function knownAt({ base, texts, signs = [] }: SyncState, p: string): string | Known | undefined {
  if (!hasParts(p)) return texts[p];
  const [version, ...parts] = entryOf(signs, p)?.split(" ") ?? [];
  return version && version === entryOf(base, p) ? new Set(parts) : undefined;
}

/** Whether a change holds: its computer knew the version that it replaces. */
export function isValid({ base }: SyncState, { p, v, b }: Op): boolean {
  const before = entryOf(base, p) ?? "";
  return (b ?? before) === before && hashOf(v) !== before;
}

export interface Origin {
  at: number;
  dev: string;
  /** Which version stays where both computers changed a record: the firm's while this one joins, else its own. */
  prefer: Side;
}

/** Refused: what stands here stays as it is, and the change is put aside for somebody to decide. */
type Outcome = "same" | "changed" | "refused";

/** Takes over a change from the log, and answers whether it changed anything here. */
export function receive(data: FirmData, sync: SyncState, op: Op, origin: Origin): boolean {
  const { p, v } = op;
  const sent = sync.sent[p];
  const isBack = sent === hashOf(v);
  if (isBack) delete sync.sent[p];
  if (!isValid(sync, op)) return false;
  // What was changed again since it was sent is newer than what comes back.
  const wasSent = sent !== undefined;
  const outcome = isBack ? "same" : apply(data, sync, op, { ...origin, wasSent });
  note(sync, op, outcome !== "refused");
  return outcome === "changed";
}

function apply(
  data: FirmData,
  sync: SyncState,
  { p, v }: Op,
  { prefer, at, dev, wasSent }: Origin & { wasSent: boolean },
): Outcome {
  const own = read(data, p);
  const before = entryOf(sync.base, p) ?? "";
  if (own === v) {
    dropOlder(sync, { p, v }, before, dev);
    return "same";
  }
  if (hashOf(own) === before && !wasSent) {
    put(data, p, v);
    return "changed";
  }
  // A phone that was locked stays locked, whatever was noted of it meanwhile.
  if (isAccess(p) && (own === null || v === null)) {
    put(data, p, null);
    return own === null ? "same" : "changed";
  }
  const told = own !== null && v !== null && betterTold(p, own, v);
  if (told) {
    dropOlder(sync, { p, v }, before, dev);
    if (told === own) return "same";
    put(data, p, told);
    return "changed";
  }
  const known = knownAt(sync, p);
  const isJoint = own !== null && v !== null && isMerged(p) && (known || !hasParts(p));
  const versions = {
    local: isJoint ? merge(p, known, own, v, "local") : own,
    remote: isJoint ? merge(p, known, own, v, "remote") : v,
  };
  const kept = versions[prefer];
  const other = versions[prefer === "local" ? "remote" : "local"];
  if (prefer === "local") dropOlder(sync, { p, v }, isJoint ? undefined : before, dev);
  // Where the PDFs lie follows from the documents: nobody can decide it.
  if (kept !== other && p !== "o/files") {
    const stayed = kept !== null && other !== null && isMerged(p) ? { stayed: kept } : {};
    list(sync, { id: uid(), p, kept: prefer, other, ...stayed, at, dev });
  }
  if (kept === own) return isJoint ? "same" : "refused";
  put(data, p, kept);
  return "changed";
}

function list(sync: SyncState, conflict: Conflict): void {
  sync.conflicts.unshift(conflict);
  // Whoever joins with data of his own finds all of it, also later.
  if (!sync.joined || sync.conflicts.length <= CONFLICTS_KEPT) return;
  const oldest = Date.now() - ASKED_FOR;
  sync.conflicts = sync.conflicts.filter(
    ({ at, kept }, i) => i < CONFLICTS_KEPT || at > oldest || kept === "remote",
  );
}

/**
 * Of what others changed several times meanwhile their last version is enough: they made it from those before. One that
 * was merged holds only what of it was in question, and what this computer has sent itself replaces nobody's.
 */
function dropOlder(sync: SyncState, op: Op, before: string | undefined, dev: string): void {
  if (!sync.joined || dev === sync.dev) return;
  const older = sync.conflicts.findIndex(
    (conflict) =>
      conflict.p === op.p &&
      conflict.kept === "local" &&
      !conflict.isTwin &&
      (hashOf(conflict.other) === before || isSettled(sync, op, conflict)),
  );
  if (older >= 0) sync.conflicts.splice(older, 1);
}

/** Whether others had all that was in question of a merged record, and have replaced it since. */
function isSettled(sync: SyncState, { p, v }: Op, { other, stayed }: Conflict): boolean {
  if (!stayed) return false;
  const known = knownAt(sync, p);
  const had = typeof known === "string" ? new Set(partsOf(known)) : known;
  const [has, kept] = [new Set(partsOf(v)), new Set(partsOf(stayed))];
  const asked = partsOf(other).filter((part) => !kept.has(part));
  return asked.every((part) => had?.has(part) && !has.has(part));
}

const partsOf = (text: string | null) => signsOf(JSON.parse(text ?? "null"));

/**
 * The other version takes the place of the one that stayed. What has changed since in other entries stays, and so does
 * an entry that only one of the two has: a photo or a cost is not in question.
 */
export function takeOther(data: FirmData, { p, other, stayed, isTwin }: Conflict): void {
  if (isTwin) return;
  const own = read(data, p);
  if (own === null || other === null || !isMerged(p)) {
    put(data, p, other);
    return;
  }
  const before = stayed ?? own;
  const taken = merge(p, undefined, before, other, "remote");
  put(data, p, merge(p, before, own, taken, "remote"));
}
