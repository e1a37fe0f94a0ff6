// The firm's database as the bytes of its JSON text. Screens change records in place and tell nobody which, so every
// record is written anew for each save and compared with its text of the last one; only what changed is turned into
// bytes again.

import { isRecord } from "../../../core/base/records.ts";

interface Kept {
  text: string;
  bytes: Uint8Array;
}

const encoder = new TextEncoder();
const COMMA = encoder.encode(",");

export class Snapshot {
  private kept = new WeakMap<object, Kept>();

  /** Brings the kept texts up to date record by record, so that the caller can rest in between. Yields what changed. */
  *refresh(data: object): Generator<object | null> {
    for (const part of parts(data)) {
      if (typeof part === "object") yield this.keep(part) ? part : null;
    }
  }

  /** Answers whether it has changed. */
  keep(record: object): boolean {
    const text = JSON.stringify(record);
    if (this.kept.get(record)?.text === text) return false;
    this.kept.set(record, { text, bytes: encoder.encode(text) });
    return true;
  }

  /** The whole text at this moment, in pieces that no later change touches. */
  pieces(data: object): Uint8Array[] {
    return Array.from(parts(data), (part) =>
      typeof part === "string" ? bytesBetween(part) : this.bytesOf(part),
    );
  }

  /** One that came after `refresh` isn't kept: the next one has to tell it as new. */
  private bytesOf(record: object): Uint8Array {
    return this.kept.get(record)?.bytes ?? encoder.encode(JSON.stringify(record));
  }
}

function bytesBetween(text: string): Uint8Array {
  return text === "," ? COMMA : encoder.encode(text);
}

/** Lists down to this level are split into their records, structures above it into their members. */
const DEPTH = 2;

/** Records as they are, and the text between them: together what `JSON.stringify` writes. */
function* parts(value: unknown, depth = 0): Generator<object | string> {
  if (Array.isArray(value) && depth <= DEPTH) {
    yield "[";
    for (let i = 0; i < value.length; i++) {
      if (i > 0) yield ",";
      yield whole(value[i]);
    }
    yield "]";
  } else if (isRecord(value) && depth < DEPTH) {
    let sign = "{";
    for (const [name, member] of Object.entries(value)) {
      if (member === undefined) continue;
      yield `${sign}${JSON.stringify(name)}:`;
      yield* parts(member, depth + 1);
      sign = ",";
    }
    yield sign === "{" ? "{}" : "}";
  } else {
    yield whole(value);
  }
}

function whole(value: unknown): object | string {
  const isPlain = typeof value !== "object" || value === null;
  return isPlain ? (JSON.stringify(value) ?? "null") : value;
}
