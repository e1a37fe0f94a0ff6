// A customer may be called "Klein" or "Preisig". Where such a word of a question is a name, it carries a sign: the tables of
// words don't know it then, and whoever compares names reads it as it was typed.

/** A small letter that no language here has */
const SIGN = "ƾ";
const SIGNED = new RegExp(`\\p{L}${SIGN}\\p{L}*`, "gu");

export const signed = (word: string) => word.slice(0, 1) + SIGN + word.slice(1);
export const isSigned = (word: string) => word.includes(SIGN);
export const signedIn = (text: string): readonly string[] =>
  isSigned(text) ? (text.match(SIGNED) ?? []).map(unsigned) : [];
export const unsigned = (text: string) => text.replaceAll(SIGN, "");

/** Somebody stands there, whoever it is. */
export const withoutSigned = (text: string) => (isSigned(text) ? text.replace(SIGNED, "nn") : text);
