// Patterns that are ready sooner. One with "\p{L}" for both cases takes ten times as long to prepare as one with the
// letters themselves, and a message is held against thousands.

/** Latin, Greek and Cyrillic; then more Latin ones, as in "Nguyễn" or "STRAẞE"; then "ﬁ", as PDFs have it */
const SCRIPTS = [
  [0x0, 0x52f],
  [0x1e00, 0x1eff],
  [0xfb00, 0xfb06],
] as const;

const known = new Map<string, string>();

/** The same pattern for texts in these scripts. */
export const quick = ({ source, flags }: RegExp) => new RegExp(quickly(source, flags), flags);

/** For a part of other patterns */
export function quickly(source: string, flags = "iu"): string {
  let isInClass = false;
  return source.replace(/\\p\{L[lu]?\}|\\.|[[\]]/g, (sign) => {
    if (sign === "[" || sign === "]") isInClass = sign === "[";
    if (!sign.startsWith("\\p")) return sign;
    const signs = signsOf(sign, flags.includes("i") ? "iu" : "u");
    return isInClass ? signs : `[${signs}]`;
  });
}

/** What "\p{L}" stands for, as the inside of a class */
function signsOf(property: string, flags: string): string {
  const key = property + flags;
  let signs = known.get(key);
  if (signs === undefined) {
    const one = new RegExp(property, flags);
    signs = SCRIPTS.map(([from, to]) => rangesOf(one, from, to)).join("");
    known.set(key, signs);
  }
  return signs;
}

function rangesOf(one: RegExp, from: number, to: number): string {
  const all = Array.from({ length: to - from + 1 }, (_, at) => String.fromCharCode(from + at));
  const marks = all.map((sign) => (one.test(sign) ? sign : " ")).join("");
  return marks.replace(/(\S)\S*(\S)/g, "$1-$2").replaceAll(" ", "");
}
