// One write of the firm's database: what changed → seals → encryption → store.

import { JsonBytes } from "../../core/base/wire.ts";
import { needsSeal, sweep } from "../../core/documents/gobd.ts";
import type { Doc } from "../../core/model/documents.ts";
import type { FirmData } from "../../core/model/firm.ts";
import { nextTask } from "../nextTask.ts";
import { S } from "../state.ts";
import { databaseInUse, inTurn, putAll } from "../store.ts";
import { encryptApart } from "./encrypt.ts";
import { Snapshot } from "./snapshot.ts";

/** Milliseconds that the page works at a stretch. A key that is pressed meanwhile waits no longer. */
const SLICE = 8;

const snapshot = new Snapshot();
const changedRecords = new Set<object>();
const unsealed = new Set<Doc>();
/** Memory of the last result, to be used again. */
let spare: ArrayBuffer | undefined;

/**
 * Writes database and "meta" together and answers true. With `isStale` the page stays fluent meanwhile, but a change
 * between two slices would leave a database that is half old and half new: then nothing is written.
 */
export async function writeDatabase(
  data: FirmData,
  dek: CryptoKey,
  isStale?: () => boolean,
): Promise<boolean> {
  if (isStale) {
    await inSlices(findChanges(data), isStale);
    if (isStale()) return false;
  } else {
    for (const _ of findChanges(data));
  }
  seal(data);
  const plain = snapshot.join(data);
  const database = databaseInUse();
  if (database) {
    // The worker stores the value itself, in its turn among the page's own writes.
    await inTurn(async () => {
      const job = { dek, plain, into: { database, meta: S.meta } };
      snapshot.giveBack((await encryptApart(job)).plain);
    });
  } else {
    const json = await encryptJson(dek, plain);
    await putAll({ data: new JsonBytes(json), meta: S.meta });
    spare = json.buffer;
  }
  return true;
}

/** The database as it is now, encrypted, as the JSON text of its envelope. */
export async function encryptDatabase(
  data: FirmData,
  dek: CryptoKey,
): Promise<Uint8Array<ArrayBuffer>> {
  for (const _ of findChanges(data));
  return encryptJson(dek, snapshot.join(data));
}

async function encryptJson(
  dek: CryptoKey,
  plain: Uint8Array<ArrayBuffer>,
): Promise<Uint8Array<ArrayBuffer>> {
  const result = await encryptApart({ dek, plain, spare });
  spare = undefined;
  snapshot.giveBack(result.plain);
  return result.json ?? new Uint8Array();
}

/** Small steps: the caller may let others work after each. */
function* findChanges(data: FirmData): Generator<void> {
  for (const record of snapshot.refresh(data)) {
    if (record) changedRecords.add(record);
    yield;
  }
  for (const doc of data.docs) {
    if (!changedRecords.has(doc)) continue;
    if (needsSeal(doc)) unsealed.add(doc);
    yield;
  }
  changedRecords.clear();
}

async function inSlices(steps: Iterable<void>, isStale: () => boolean): Promise<void> {
  let end = performance.now() + SLICE;
  for (const _ of steps) {
    if (performance.now() < end) continue;
    await nextTask();
    if (isStale()) return;
    end = performance.now() + SLICE;
  }
}

function seal(data: FirmData): void {
  if (unsealed.size === 0) return;
  const invoices = data.docs.filter((doc) => unsealed.has(doc));
  sweep(data, invoices);
  for (const invoice of invoices) snapshot.forget(invoice);
  unsealed.clear();
}
