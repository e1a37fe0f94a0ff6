/** The order of names. The first screen does without this file: making a collator takes 15 ms and more. */
export const german = new Intl.Collator("de");
