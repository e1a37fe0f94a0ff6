// Whether a word may be what somebody is called, rather than the beginning of a wish.

import { QUALITIES, says } from "../../words/lexicon.ts";
import { norm } from "../../words/text.ts";
import { isTown } from "./address.ts";
import { isTalk } from "./nameForms.ts";

/** But "ausserdem Fensterbänke" and "neue Türen" are works. */
export const isFirstName = (word: string) =>
  isTown(word) && !isTalk(word) && !QUALITIES.has(norm(word)) && !MORE.some((it) => says(it, word));
const MORE = ["joint", "also", "new", "old", "colour", "one", "letter", "office"] as const;

/** "Hans Peter Vogt", "Anna Maria Berg": no one's surname, even where the last word is a village too */
export const SECOND =
  /^(?:Peter|Paul|Otto|Josef|Georg|Franz|Heinz|Maria|Marie|Anna|Luise|Pierre|Claude|Luc|Louis|Jacques|Michel|Claire)$/u;
