// JSON as bytes: big values are cut out of one file and put into the next without being written anew.

import { isUtf8 } from "node:buffer";
import { JsonBytes } from "../src/core/base/wire.ts";

/** undefined when the bytes are no JSON. */
export function parseJson(bytes: Buffer): unknown {
  if (!isUtf8(bytes)) return undefined;
  const text = bytes.toString();
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** The members of an object, each as the bytes it is written in. The text has to be valid. */
export function members(object: Buffer): Map<string, Buffer> {
  const found = new Map<string, Buffer>();
  let at = object.indexOf('"');
  while (at >= 0) {
    const nameEnd = endOfText(object, at);
    const name: string = JSON.parse(object.toString("utf8", at, nameEnd));
    const start = object.indexOf(":", nameEnd) + 1;
    const end = endOfValue(object, start);
    found.set(name, object.subarray(start, end));
    at = object.indexOf('"', end);
  }
  return found;
}

/** The reverse of `members`, in pieces for one file. */
export function joinMembers(members: Iterable<readonly [string, Uint8Array]>): Uint8Array[] {
  const pieces: Uint8Array[] = [];
  for (const [name, value] of members) {
    const sign = pieces.length === 0 ? "{" : ",";
    pieces.push(Buffer.from(`${sign}${JSON.stringify(name)}:`), value);
  }
  if (pieces.length === 0) pieces.push(Buffer.from("{"));
  return [...pieces, Buffer.from("}")];
}

export function toJson(value: unknown): Uint8Array {
  return value instanceof JsonBytes ? value.bytes : Buffer.from(JSON.stringify(value));
}

/** The place of the comma or bracket behind the value. */
function endOfValue(json: Buffer, start: number): number {
  let depth = 0;
  for (let at = start; at < json.length; at++) {
    switch (json[at]) {
      case 0x22: // "
        at = endOfText(json, at) - 1;
        break;
      case 0x5b: // [
      case 0x7b: // {
        depth++;
        break;
      case 0x5d: // ]
      case 0x7d: // }
        if (depth === 0) return at;
        depth--;
        break;
      case 0x2c: // ,
        if (depth === 0) return at;
    }
  }
  return json.length;
}

function endOfText(json: Buffer, quote: number): number {
  let at = quote;
  let backslashes: number;
  do {
    at = json.indexOf('"', at + 1);
    backslashes = 0;
    while (json[at - 1 - backslashes] === 0x5c) backslashes++;
  } while (backslashes % 2 === 1);
  return at + 1;
}
