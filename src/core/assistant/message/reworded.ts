// People say one thing in many ways, and the word lists know one of them.

export type Rewording = readonly (readonly [said: RegExp, meant: string])[];

/** The letter after all these rules, one after another. */
export const reworded = (letter: string, rules: Rewording) =>
  rules.reduce((text, [said, meant]) => text.replace(said, meant), letter);
