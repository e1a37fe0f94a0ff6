// Reading a message again at each key asks the same of the same texts.

/** Letters of all texts together */
const MOST = 1_000_000;
/** What an answer takes beside them */
const ANSWER = 200;

/** The function, with what it found for the latest texts. */
export function remembered<T>(find: (text: string) => T): (text: string) => T {
  const known = new Map<string, T>();
  let size = 0;
  return (text) => {
    let found = known.get(text);
    if (found === undefined) {
      found = find(text);
      if (size > MOST) {
        known.clear();
        size = 0;
      }
      size += text.length + ANSWER;
      known.set(text, found);
    }
    return found;
  };
}
