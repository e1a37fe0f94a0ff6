// Fetches numbers for this computer ahead of time, and hands them out.

import { createQueue } from "../../../core/base/queue.ts";
import { isRecord } from "../../../core/base/records.ts";
import { sha256 } from "../../../core/base/sha256.ts";
import { fill, pooled, poolKey, refills } from "../../../core/cloud/sync/pool.ts";
import { setNumberPool } from "../../../core/data/index.ts";
import { changed } from "../../base/changes.ts";
import { readOnly } from "../../base/roles.ts";
import { S } from "../../base/state.ts";
import { guarded } from "../../frame/router.tsx";
import { ask } from "../account.ts";
import { current, isFirms, isOurs } from "./computer.ts";

const KEY_LENGTH = 40;
/** More than that nobody sets aside at a time. */
const MOST = 1000;
/** After one that failed. */
const PAUSE = 10_000;

/** When the service was asked and did not answer; 0 as soon as it has. */
let failedAt = 0;

setNumberPool((data, kind, date, take) => {
  const { sync } = data;
  if (data !== S.data || !sync || !isOurs(sync) || !data.settings.numbers[kind]) return null;
  // Else new ones are on their way: nobody sees an ending that the invoice won't have.
  const on = sync.on && (take || failedAt > 0 || !current());
  const next = pooled(data, { ...sync, on }, kind, date, take);
  sync.pool[poolKey(data, kind, date)] ??= [];
  if (Date.now() > failedAt + PAUSE) refill(date).catch(console.warn);
  return next;
});

const inTurn = createQueue();

/** Answers whether it asked for any. */
export function refill(date?: string): Promise<boolean> {
  return inTurn(async () => {
    const before = failedAt;
    const isNew = await fetchMissing(date).catch((error) => {
      failedAt = Date.now();
      if (!before) changed();
      throw error;
    });
    if (isNew) {
      failedAt = 0;
      changed();
    }
    return isNew;
  });
}

async function fetchMissing(date?: string): Promise<boolean> {
  const { data } = S;
  const sync = current();
  if (!data || !sync || !isFirms(sync) || !isOurs(sync) || readOnly()) return false;
  const wanted = refills(data, sync, date, guarded);
  for (const { key, min, count } of wanted) {
    // The service learns neither kind nor year.
    const secret = sha256(`${sync.ch}:${key}`).slice(0, KEY_LENGTH);
    const path = `/v1/sync/${encodeURIComponent(sync.ch)}/numbers`;
    const answer = await ask("POST", path, { key: secret, min, count });
    const { from, to } = isRecord(answer) ? answer : {};
    const isRight = Number.isSafeInteger(from) && Number.isSafeInteger(to);
    if (isRight && Number(from) >= min && Number(to) - Number(from) < MOST) {
      fill(sync, key, Number(from), Number(to));
    }
  }
  return wanted.length > 0;
}
