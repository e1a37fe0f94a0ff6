// The firm's log on the cloud service, which gets nothing readable: batches and snapshots are encrypted under the firm's
// data key.

import { isRecord } from "../../../core/base/records.ts";
import type { Batch, Entry, Log, Snapshot } from "../../../core/cloud/sync/exchange.ts";
import type { Op, SyncState } from "../../../core/cloud/sync/state.ts";
import type { FirmData } from "../../../core/data/firm.ts";
import { codeOf, Failure } from "../../../core/failures.ts";
import { decrypt, encrypt } from "../../base/sec.ts";
import { dataKey, S } from "../../base/state.ts";
import { encryptAlone } from "../../data/saving/encrypt.ts";
import { ask } from "../account.ts";
import { inSlices, stay } from "./slices.ts";

/**
 * What the service stores for a batch or a snapshot: `seq`, `dev` and `at` stand readable beside
 * the encrypted `ct`.
 */
interface SealedEntry {
  seq: number;
  dev: string;
  at: number;
  iv: string;
  ct: string;
}

/** What an answer of the service has to hold; anything else is no service of ours. */
function check<T>(isRight: boolean, answer: unknown): T {
  if (!isRight) throw new Failure("cloud:refused", "Unexpected answer");
  return answer as T;
}

const isEntry = (value: unknown): value is SealedEntry =>
  isRecord(value) &&
  typeof value.iv === "string" &&
  typeof value.ct === "string" &&
  isCount(value.seq);
/**
 * Zero counts too. Fractions, negative numbers and integers too large to be exact are refused.
 */
const isCount = (value: unknown) => Number.isSafeInteger(value) && Number(value) >= 0;
/**
 * A null `v` is a deletion and has to be there explicitly: an op without `v` is refused.
 */
const isOp = (op: unknown): op is Op =>
  isRecord(op) && typeof op.p === "string" && (op.v === null || typeof op.v === "string");

/**
 * Tells two failures apart: what the key doesn't open is "cloud:key", what opens but has the wrong
 * shape is "cloud:refused". A single bad op refuses the whole content.
 */
async function open<T extends { ops: Op[] }>(dek: CryptoKey, sealed: SealedEntry): Promise<T> {
  const content = await decrypt(dek, sealed).catch((cause) => {
    throw new Failure("cloud:key", "", { cause });
  });
  const isRight = isRecord(content) && Array.isArray(content.ops) && content.ops.every(isOp);
  return check(isRight, content);
}

/**
 * Bound to one loaded firm and the key it has at this moment. Once `S.data` is another object, the
 * methods end with `Left` at their next check, so a log must not be kept for a firm loaded later.
 */
export function logOf(data: FirmData, sync: SyncState): Log {
  const dek = dataKey();
  const path = `/v1/sync/${encodeURIComponent(sync.ch)}`;
  // Checks after the wait that the firm is still the loaded one, so no answer reaches a caller
  // whose firm was closed meanwhile. A failed request passes its own error on before that check.
  const request: typeof ask = async (...args) => {
    const answer = await ask(...args);
    stay(data);
    return answer;
  };
  return {
    async send(ops) {
      const batch: Batch = { at: Date.now(), by: S.user?.name ?? "", ops };
      const sealed = await encrypt(dek, batch);
      // Encrypting takes time as well: without this check a batch could still be sent for a firm
      // that was left meanwhile.
      stay(data);
      const answer = await request("POST", `${path}/ops`, { dev: sync.dev, items: [sealed] });
      const { last } = check<{ last: number }>(isRecord(answer) && isCount(answer.last), answer);
      // The id is the batch's `iv`. `read` hands out the same value as `id`, so a batch can be
      // matched with the one sent.
      return { last, id: sealed.iv };
    },

    async read(after) {
      const answer = await request("GET", `${path}/ops?after=${after}`);
      const isRight =
        isRecord(answer) &&
        isCount(answer.last) &&
        Array.isArray(answer.items) &&
        answer.items.every(isEntry);
      const found = check<{ items: SealedEntry[]; more?: boolean; last: number }>(isRight, answer);
      // Nothing is decrypted yet: each entry carries an `open` that does it on demand. A batch
      // that can't be opened therefore fails there and not for the whole page.
      const items = found.items.map((sealed): Entry => {
        const { seq, dev, at, iv } = sealed;
        const read = async () => {
          const batch = await open<Batch>(dek, sealed);
          stay(data);
          return batch;
        };
        return { seq, id: iv, dev, at, open: read };
      });
      return { items, more: found.more === true, last: found.last };
    },

    async load() {
      // A firm without a snapshot is a normal case and gives null. Other failures go on to the
      // caller.
      const answer = await request("GET", `${path}/snapshot`).catch((error) => {
        if (codeOf(error) === "cloud:missing") return null;
        throw error;
      });
      if (!answer) return null;
      const sealed = check<SealedEntry>(isEntry(answer), answer);
      const content = await open<Snapshot>(dek, sealed);
      stay(data);
      const { seq, dev, at } = sealed;
      // The order matters: the content has an `at` of its own, written by `keep`, and the one
      // beside the ciphertext replaces it.
      return { ...content, seq, dev, at };
    },

    async keep({ seq, id, ops }) {
      // The head is deliberately left open: `seal` adds the ops and the closing brace.
      const sealed = await seal(data, dek, `{"at":${Date.now()},"id":${JSON.stringify(id)}`, ops);
      // The sealed value begins with its brace.
      const head = `{"dev":${JSON.stringify(sync.dev)},"seq":${seq},`;
      // Cutting the first brace joins both parts to one object: {"dev":"b","seq":12, followed by
      // the sealed members. So `seq` can be read without the key, and the large sealed part never
      // has to become a text here.
      await request("PUT", `${path}/snapshot`, new Blob([head, sealed.slice(1)]));
    },
  };
}

/** A whole firm is far too much to be written and encrypted at a stretch, or by the page at all. */
async function seal(
  data: FirmData,
  dek: CryptoKey,
  head: string,
  ops: readonly Op[],
): Promise<Blob> {
  // `pause` rests only when its time slice is used up, and throws `Left` if the firm was changed
  // during the rest. That ends the work before anything is encrypted.
  const pause = inSlices(data);
  const encoder = new TextEncoder();
  const pieces = [encoder.encode(`${head},"ops":[`)];
  for (const [i, op] of ops.entries()) {
    pieces.push(encoder.encode((i > 0 ? "," : "") + JSON.stringify(op)));
    await pause();
  }
  pieces.push(encoder.encode("]}"));
  // The pieces are bytes already, so their lengths add up to the exact size, also with umlauts.
  // `end` is where the next piece goes.
  const plain = new Uint8Array(pieces.reduce((sum, { length }) => sum + length, 0));
  let end = 0;
  for (const piece of pieces) {
    plain.set(piece, end);
    end += piece.length;
    await pause();
  }
  return encryptAlone({ dek, plain });
}
