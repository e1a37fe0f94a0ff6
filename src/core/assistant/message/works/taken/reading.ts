// A sentence while its works are read, and a part of it with the works around.

import type { Part, Work } from "../types.ts";
import type { Said } from "../wanted.ts";

/** A sentence while it is read. */
export interface Reading {
  /** Of the whole message. */
  works: Work[];
  /** Where the sentence begins among them. */
  start: number;
  parts: readonly Part[];
  /** Below a heading all is wanted. */
  isList: boolean;
  /** Rooms that wait for their work: "Zimmer 20 m², Flur 12 m², beide Laminat" */
  open: string;
  /** "Je 6 m²" is meant for each of so many. */
  count: number;
  isEach: boolean;
  /** The walls and ceilings of the heading */
  above: readonly Work[];
  /** "Alles schleifen": what the verb was for. Another one may follow. */
  all: readonly Work[];
  /** What a verb before its things reaches: "enlever le papier peint et la moquette". */
  leading: string | undefined;
}

/** A part of it, with the works around. */
export interface Told extends Said {
  /** The work before it, in the same sentence and in any. */
  last: Work | undefined;
  earlier: Work | undefined;
  /** "WC und Lavabo montieren": the verb that reaches it from behind. */
  behind: string | undefined;
  /** It stands at the end of a list without "und". */
  isListed: boolean;
}
