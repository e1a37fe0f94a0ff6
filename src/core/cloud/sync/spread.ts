// A map of many thousand entries, in pieces: the store writes a list piece by piece, and only what changed anew.

export type Spread<Value> = Record<string, Value>[];

const PIECES = 64;

function pieceOf<Value>(map: Spread<Value>, key: string): Record<string, Value> {
  let sum = 0;
  for (let i = 0; i < key.length; i++) sum = (Math.imul(sum, 31) + key.charCodeAt(i)) | 0;
  const place = (sum >>> 0) % PIECES;
  while (map.length <= place) map.push({});
  return map[place] as Record<string, Value>;
}

export function entryOf<Value>(map: Spread<Value>, key: string): Value | undefined {
  const piece = pieceOf(map, key);
  return Object.hasOwn(piece, key) ? piece[key] : undefined;
}

export function keep<Value>(map: Spread<Value>, key: string, value: Value): void {
  pieceOf(map, key)[key] = value;
}

export function drop<Value>(map: Spread<Value>, key: string): void {
  delete pieceOf(map, key)[key];
}

export function* keysOf(map: Spread<unknown>): Generator<string> {
  for (const piece of map) yield* Object.keys(piece);
}
