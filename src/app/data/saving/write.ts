// One write of the firm's database: what changed → seals → encryption → store.

import { JsonBytes } from "../../../core/base/wire.ts";
import type { FirmData } from "../../../core/data/firm.ts";
import type { Doc } from "../../../core/documents/doc.ts";
import { needsSeal, sweep } from "../../../core/documents/gobd.ts";
import { nextTask } from "../../base/nextTask.ts";
import { S } from "../../base/state.ts";
import { databaseInUse, inTurn, putAll } from "../store.ts";
import { encryptApart } from "./encrypt.ts";
import type { Job } from "./job.ts";
import { Snapshot } from "./snapshot.ts";

/** Milliseconds that the page works at a stretch. A key that is pressed meanwhile waits no longer. */
const SLICE = 8;

const snapshot = new Snapshot();
const changedRecords = new Set<object>();
const unsealed = new Set<Doc>();
/** For the whole text, used again for every save: fresh memory costs more than the copy. */
let memory = new ArrayBuffer();

export interface Calm {
  /** Somebody changed the data since this write began. */
  isStale(): boolean;
  /** Settles when the changes have come to rest. */
  quiet(): Promise<void>;
}

/**
 * Writes database and "meta" together and answers true. With `calm` the page stays fluent meanwhile, but a change
 * between two slices would leave a database that is half old and half new: then nothing is written.
 */
export async function writeDatabase(data: FirmData, dek: CryptoKey, calm?: Calm): Promise<boolean> {
  if (calm) {
    await inSlices(findChanges(data), calm.isStale);
    await calm.quiet();
    if (calm.isStale()) return false;
  } else {
    for (const _ of findChanges(data));
  }
  seal(data);
  const plain = await join(snapshot.pieces(data));
  const place = databaseInUse();
  if (place) {
    // The worker stores the value itself, in its turn among the page's own writes.
    await inTurn(async () => {
      await encrypt({ dek, plain, into: { ...place, meta: S.meta } });
    });
  } else {
    await putAll({ data: new JsonBytes(await encrypt({ dek, plain })), meta: S.meta });
  }
  return true;
}

/** The database as it is now, encrypted: the JSON text of its envelope. */
export async function encryptDatabase(data: FirmData, dek: CryptoKey): Promise<Blob> {
  for (const _ of findChanges(data));
  return encrypt({ dek, plain: await join(snapshot.pieces(data)) });
}

async function encrypt(job: Job): Promise<Blob> {
  const { plain, json = new Blob() } = await encryptApart(job);
  memory = plain;
  return json;
}

async function join(pieces: readonly Uint8Array[]): Promise<Uint8Array<ArrayBuffer>> {
  const length = pieces.reduce((sum, piece) => sum + piece.length, 0);
  if (memory.byteLength < length) memory = new ArrayBuffer(Math.ceil(length * 1.2));
  const text = new Uint8Array(memory, 0, length);
  await inSlices(copy(pieces, text));
  return text;
}

function* copy(pieces: readonly Uint8Array[], into: Uint8Array): Generator<void> {
  let end = 0;
  for (const piece of pieces) {
    into.set(piece, end);
    end += piece.length;
    yield;
  }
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

async function inSlices(steps: Iterable<void>, isStale = () => false): Promise<void> {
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
  for (const invoice of invoices) snapshot.keep(invoice);
  unsealed.clear();
}
