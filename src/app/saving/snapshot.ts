// The firm's database as the bytes of its JSON text. Screens change records in place and tell nobody which, so every
// record is written anew for each save and compared with its text of the last one; only what changed is turned into
// bytes again.

interface Kept {
  text: string;
  bytes: Uint8Array;
}

const encoder = new TextEncoder();

export class Snapshot {
  private kept = new WeakMap<object, Kept>();
  /** Used again for every save: fresh memory costs more than the copy. */
  private buffer = new Uint8Array(1 << 20);

  /** Brings the kept texts up to date record by record, so that the caller can rest in between. Yields what changed. */
  *refresh(data: object): Generator<object | null> {
    for (const part of parts(data)) {
      if (typeof part === "object") yield this.keep(part) ? part : null;
    }
  }

  private keep(record: object): boolean {
    const text = JSON.stringify(record);
    if (this.kept.get(record)?.text === text) return false;
    this.kept.set(record, { text, bytes: encoder.encode(text) });
    return true;
  }

  /** For a record that changed after `refresh`. */
  forget(record: object): void {
    this.kept.delete(record);
  }

  /** The whole text as it is kept. Whoever sends its memory away returns it through `giveBack`. */
  join(data: object): Uint8Array<ArrayBuffer> {
    let end = 0;
    for (const part of parts(data)) {
      const bytes = typeof part === "string" ? encoder.encode(part) : this.bytesOf(part);
      if (end + bytes.length > this.buffer.length) this.grow(end + bytes.length);
      this.buffer.set(bytes, end);
      end += bytes.length;
    }
    return this.buffer.subarray(0, end);
  }

  private bytesOf(record: object): Uint8Array {
    if (!this.kept.has(record)) this.keep(record);
    return this.kept.get(record)?.bytes ?? new Uint8Array();
  }

  private grow(needed: number): void {
    const larger = new Uint8Array(Math.ceil(needed * 1.5));
    larger.set(this.buffer);
    this.buffer = larger;
  }

  giveBack(memory: ArrayBuffer): void {
    this.buffer = new Uint8Array(memory);
  }
}

/** Lists down to this level are split into their records, structures above it into their members. */
const DEPTH = 2;

/** Records as they are, and the text between them: together what `JSON.stringify` writes. */
function* parts(value: unknown, depth = 0): Generator<object | string> {
  if (typeof value !== "object" || value === null) {
    yield JSON.stringify(value) ?? "null";
  } else if (Array.isArray(value) && depth <= DEPTH) {
    yield "[";
    for (const [index, element] of value.entries()) {
      if (index > 0) yield ",";
      yield* parts(element, DEPTH + 1);
    }
    yield "]";
  } else if (!Array.isArray(value) && depth < DEPTH) {
    let sign = "{";
    for (const [name, member] of Object.entries(value)) {
      if (member === undefined) continue;
      yield `${sign}${JSON.stringify(name)}:`;
      yield* parts(member, depth + 1);
      sign = ",";
    }
    yield sign === "{" ? "{}" : "}";
  } else {
    yield value;
  }
}
