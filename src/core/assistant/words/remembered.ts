// Reading a message again at each key asks the same of the same texts.

const MOST = 5000;
/** A whole letter is not kept. */
const LONGEST = 200;

/** The function, with what it found for the latest texts. */
export function remembered<T>(find: (text: string) => T): (text: string) => T {
  const known = new Map<string, T>();
  return (text) => {
    let found = known.get(text);
    if (found === undefined) {
      found = find(text);
      if (known.size >= MOST) known.clear();
      if (text.length <= LONGEST) known.set(text, found);
    }
    return found;
  };
}
