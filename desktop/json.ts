// JSON as bytes: big values are cut out of one file and put into the next without being written anew.

import { isAscii, isUtf8 } from "node:buffer";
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

/** Encrypted data are one text of many megabytes, which a parser needs longer for than a start may take. */
const LONG = 2 ** 16;

/** `parseJson`, just as strict, but long texts come out empty. */
export function parseOutline(json: Buffer): unknown {
  const pieces: Buffer[] = [];
  let start = 0;
  for (let quote = json.indexOf('"'); quote >= 0; ) {
    const end = endOfText(json, quote);
    if (end - quote > LONG && isPlain(json.subarray(quote + 1, end - 1))) {
      pieces.push(json.subarray(start, quote + 1));
      start = end - 1;
    }
    quote = json.indexOf('"', end);
  }
  return parseJson(Buffer.concat([...pieces, json.subarray(start)]));
}

const ESCAPED = [...Array(0x20).keys(), 0x5c];

/** Between quotes nothing can be wrong with it. */
function isPlain(text: Buffer): boolean {
  return isAscii(text) && !ESCAPED.some((sign) => text.includes(sign));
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
    if (at < 0) return json.length;
    backslashes = 0;
    while (json[at - 1 - backslashes] === 0x5c) backslashes++;
  } while (backslashes % 2 === 1);
  return at + 1;
}
