import { toHex } from "./bytes.ts";

// Lists of records in the firm database.

const places = new WeakMap<object, Map<string, number>>();

/** A screen asks for the same few records at every key press, so each one's place in a long list is remembered. */
export function byId<R extends { id: string }>(
  records: readonly R[] | null | undefined,
  id: string | null | undefined,
): R | undefined {
  if (!id || !records) return undefined;
  let known = places.get(records);
  if (!known) {
    known = new Map();
    places.set(records, known);
  }
  const there = records[known.get(id) ?? -1];
  if (there?.id === id) return there;
  const at = records.findIndex((record) => record.id === id);
  known.set(id, at);
  return records[at];
}

export function uid(): string {
  if (crypto.randomUUID) return crypto.randomUUID();
  return toHex(crypto.getRandomValues(new Uint8Array(16)));
}

export function clone<T>(data: T): T {
  return structuredClone(data);
}

/** Without blanks around its texts. */
export function trimmed<R extends object>(record: R): R {
  const entries = Object.entries(record);
  return Object.fromEntries(
    entries.map(([name, value]) => [name, typeof value === "string" ? value.trim() : value]),
  ) as R;
}

/** An object that came from outside: anything but null, lists and plain values. */
export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === "object" && value !== null && !Array.isArray(value);
}

/** The same data always gives the same text, byte for byte: stored hashes rest on it. */
export function stableJSON(value: unknown): string {
  if (Array.isArray(value)) return `[${Array.from(value, stableJSON).join(",")}]`;
  if (isRecord(value)) {
    const members = Object.keys(value)
      .filter((name) => value[name] !== undefined)
      .sort()
      .map((name) => `${JSON.stringify(name)}:${stableJSON(value[name])}`);
    return `{${members.join(",")}}`;
  }
  return JSON.stringify(value) ?? "null";
}

/** Adds what is missing, at any depth. A value that is there stays, except null in place of a list or a structure. */
export function complete(own: object, defaults: object): void {
  const values = own as Record<string, unknown>;
  for (const [key, value] of Object.entries(defaults)) {
    const present = values[key];
    const isMissing = present === undefined || (present === null && typeof value === "object");
    if (isMissing) values[key] = value;
    else if (isRecord(present) && isRecord(value)) complete(present, value);
  }
}
