// Lists of records in the firm database.

const places = new WeakMap<object, Map<string, number>>();

/** A screen asks for the same few records at every key press, so each one's place in a long list is remembered. */
export function byId<R extends { id: string }>(
  records: readonly R[],
  id: string | null | undefined,
): R | undefined {
  if (!id) return undefined;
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
