/** Compares three numbers; "1.37" counts as 1.37.0. */
export function newer(a: string, b: string): boolean {
  const read = (version: string) =>
    version.split(".").map((part) => Number.parseInt(part, 10) || 0);
  const [left, right] = [read(a), read(b)];
  for (const i of [0, 1, 2]) {
    const difference = (left[i] ?? 0) - (right[i] ?? 0);
    // The first differing part decides, compared as a number: "1.10" is newer than "1.9" because
    // 10 - 9 is positive.
    if (difference !== 0) return difference > 0;
  }
  return false;
}
