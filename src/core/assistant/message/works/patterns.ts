// Patterns that are put together from several.

/** What stands for any of these patterns, wherever it is in a text. */
export const anyOf = (...patterns: readonly string[]) => new RegExp(patterns.join("|"), "iu");
