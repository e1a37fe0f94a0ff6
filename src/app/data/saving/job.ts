// The part of saving that needs no page: encrypts the database's bytes and, in the browser, stores them too.

import { bytesToB64 } from "../../../core/base/bytes.ts";
import type { Meta } from "../../../core/data/meta.ts";
import { writeValues } from "../../base/idb.ts";
import type { Sealed } from "../../base/sec.ts";

export interface Job {
  dek: CryptoKey;
  plain: Uint8Array<ArrayBuffer>;
  /** The browser's database to write to, together with this record. */
  into?: { database: string; holder?: string; meta: Meta | null };
}

export interface Result {
  /** The memory of `plain`, to be used again. */
  plain: ArrayBuffer;
  /** The encrypted value as JSON text; absent when it is stored already. */
  json?: Blob;
}

/** Divisible by 3, so the pieces join without padding in between. */
const CHUNK = 3 * 2 ** 14;
const encoder = new TextEncoder();

export async function run({ dek, plain, into }: Job): Promise<Result> {
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const ct = new Uint8Array(await crypto.subtle.encrypt({ name: "AES-GCM", iv }, dek, plain));
  if (into) {
    const data: Sealed = { iv: bytesToB64(iv), ct: new Blob([ct]) };
    await writeValues(into.database, { data, meta: into.meta }, into.holder);
    return { plain: plain.buffer };
  }
  return { plain: plain.buffer, json: toJson(bytesToB64(iv), ct) };
}

/** Used again for every save: fresh memory costs more than the copy. */
let memory = new Uint8Array();

export function toJson(iv: string, ct: Uint8Array): Blob {
  const head = `{"iv":"${iv}","ct":"`;
  const length = head.length + Math.ceil(ct.length / 3) * 4 + 2;
  if (memory.length < length) memory = new Uint8Array(Math.ceil(length * 1.2));
  let end = 0;
  const append = (text: string) => {
    end += encoder.encodeInto(text, memory.subarray(end)).written;
  };
  append(head);
  for (let at = 0; at < ct.length; at += CHUNK) append(bytesToB64(ct.subarray(at, at + CHUNK)));
  append('"}');
  return new Blob([memory.subarray(0, length)]);
}
