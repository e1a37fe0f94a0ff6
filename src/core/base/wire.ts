// How requests and answers travel between page and host: JSON with bytes kept as bytes.
//
//   uint32 length of the head | head: {"value": …, "parts": [length, …]} | part | part | …

const JSON_BYTES = Symbol.for("JsonBytes");

/** What a `Blob` has: bytes that lie outside of the page, so that it need not halt to copy them. */
interface Sized {
  readonly size: number;
}

/** A value whose JSON text is already written, so that nobody parses or writes it again on the way. */
export class JsonBytes<Bytes extends Uint8Array | Sized = Uint8Array> {
  readonly bytes: Bytes;
  readonly [JSON_BYTES] = true;

  constructor(bytes: Bytes) {
    this.bytes = bytes;
  }

  /** The page and the bridge are built apart, so each has its own copy of this class. */
  static [Symbol.hasInstance](value: unknown): value is JsonBytes {
    return typeof value === "object" && value !== null && JSON_BYTES in value;
  }
}

// No record of ours has a member with this sign in its name.
const PART = "\u0000part";

interface PartRef {
  [PART]: number;
  kind: "bytes" | "json";
}

export function pack(value: unknown): Uint8Array[];
export function pack<Large extends Sized>(value: unknown): (Uint8Array | Large)[];
export function pack(value: unknown): (Uint8Array | Sized)[] {
  const parts: (Uint8Array | Sized)[] = [];
  function refer(this: Record<string, unknown>, name: string, json: unknown): unknown {
    // Node's buffers have turned into lists here already; the holder still has them whole.
    const member = this[name];
    if (member instanceof JsonBytes) {
      return { [PART]: parts.push(member.bytes) - 1, kind: "json" } satisfies PartRef;
    }
    if (!(member instanceof Uint8Array)) return json;
    return { [PART]: parts.push(member) - 1, kind: "bytes" } satisfies PartRef;
  }
  // Members are written in order, so the lengths are asked for when every part is known.
  const message = {
    value,
    get parts() {
      return parts.map((part) => ("size" in part ? part.size : part.length));
    },
  };
  const head = new TextEncoder().encode(JSON.stringify(message, refer));
  const size = new Uint8Array(4);
  new DataView(size.buffer).setUint32(0, head.length);
  return [size, head, ...parts];
}

/** Parts of the result are views into `message`. */
export function unpack(message: Uint8Array): unknown {
  const size = new DataView(message.buffer, message.byteOffset).getUint32(0);
  const text = new TextDecoder().decode(message.subarray(4, 4 + size));
  let at = 4 + size;
  const parts = (JSON.parse(text) as { parts: number[] }).parts.map((length) => {
    const start = at;
    at += length;
    return message.subarray(start, at);
  });
  if (at !== message.length) throw new Error("The message is cut off.");
  if (parts.length === 0) return (JSON.parse(text) as { value: unknown }).value;
  const resolve = (_name: string, member: unknown): unknown => {
    if (typeof member !== "object" || member === null || !(PART in member)) return member;
    const { [PART]: index, kind } = member as PartRef;
    const bytes = parts[index] ?? new Uint8Array();
    return kind === "json" ? new JsonBytes(bytes) : bytes;
  };
  return (JSON.parse(text, resolve) as { value: unknown }).value;
}
