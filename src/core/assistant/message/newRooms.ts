// Rooms that are ordered like things: "eine Küche und 2 Türen" is read as "eine Küche montieren und 2 Türen".

import { isCleaning, isMaking, isVerb, namesService } from "../library/index.ts";
import { form, says } from "../words/lexicon.ts";
import { type Rewording, reworded } from "../words/reworded.ts";
import { words } from "../words/text.ts";
import { isHome, namesPlace } from "./roles.ts";

/**
 * A colon ends a piece too, so a heading such as "Malerarbeiten:" never belongs to the sentence it
 * introduces.
 */
const SENTENCE = /[^.!?;:\n]+/gu;
const ONE = `(?:${form("one")}|1|neue[ns]?)(?: neue[ns]?| nouvelles?)?`;
/**
 * Only looks ahead, so the separator stays behind the added verb. In "1 Küche streichen" a verb
 * follows instead, and nothing matches.
 */
const END = "(?=\\s*(?:$|[,+&]|1 St|\\)|(?:und|et|e?dhe|sowie) ))";

/** "Garten, 8 Stunden" */
const HOURS =
  "(?=,? (?:\\p{L}+\\.? )?\\d+(?:[.,]\\d+)? ?(?:std|stunden?|h|heures?|or[ëe])(?!\\p{L}))";

/**
 * The rows run in turn on one text: "1 Bad und 2 Türen" becomes "1 Bad sanieren und 2 Türen".
 */
const ROOMS: readonly (readonly [said: RegExp, done: string])[] = [
  [new RegExp(`(?<!\\p{L})(?:${ONE} küche|küche(?=,? 1 St))${END}`, "giu"), "$& montieren"],
  [new RegExp(`(?<!\\p{L})${ONE} cuisine(?: neuve)?${END}`, "giu"), "$& à poser"],
  [new RegExp(`(?<!\\p{L})${ONE} kuzhin[ëe](?: (?:e|t[ëe]) re)?${END}`, "giu"), "$& me montu"],
  [
    new RegExp(`(?<!\\p{L})(?:${ONE} bad(?:ezimmer)?|bad(?:ezimmer)? komplett)${END}`, "giu"),
    "$& sanieren",
  ],
  [new RegExp(`(?<!\\p{L})${ONE} salle de bains?${END}`, "giu"), "$& à rénover"],
  [
    new RegExp(
      `(?<!\\p{L})(?:${ONE} banjo(?: (?:e|t[ëe]) re)?|banjo (?:e re|komplet))${END}`,
      "giu",
    ),
    "$& me renovu",
  ],
];

/** "Garten, 8 Stunden", "jemanden für den Garten, 8 Stunden" */
const ALONE =
  "(?<=(?:^|[.!?:\\n])\\s*(?:(?:[^.!?:,\\n]* )?(?:jemand\\p{L}*|quelqu['’]un|dik\\p{L}*) (?:für|pour|p[ëe]r) (?:\\p{L}+ )?)?)";
/**
 * The leading lookahead finds the word first, so the long lookbehind runs only there. "Garten, 8
 * Stunden" becomes "Garten pflegen, 8 Stunden".
 */
const GARDENS: Rewording = [
  [new RegExp(`(?=garten)${ALONE}garten${HOURS}`, "giu"), "$& pflegen"],
  [new RegExp(`(?=jardin)${ALONE}jardin${HOURS}`, "giu"), "$& à entretenir"],
  [new RegExp(`(?=kopsht)${ALONE}kopsht\\p{L}{0,2}${HOURS}`, "giu"), "$& me mirëmbajt"],
];

/** Where nothing else is done in rooms */
export const withNewRooms = (written: string) => {
  const letter = reworded(written, GARDENS);
  // The offset counts in the reworded letter, so what stands before must be cut from that and not
  // from the text as written.
  return letter.replace(SENTENCE, (sentence, at: number) => {
    const done = ROOMS.reduce((text, [said, done]) => text.replace(said, done), sentence);
    if (done === sentence || NOT_WANTED.test(sentence) || isHome(sentence)) return sentence;
    // Without the exception for rooms, the ordered room could count as a place and block its own
    // rewording.
    const isPlace = (word: string) => namesPlace(word) && !ROOM.test(word);
    // Tests the sentence as it was, since the verb added in "done" could itself pass for other
    // work.
    if (words(sentence).some((word) => isPlace(word) || isOther(word))) return sentence;
    // "Malerarbeiten: eine Küche und ein Bad", but not "Wände streichen. Wir brauchen auch eine Küche."
    const before = letter.slice(0, at);
    // The last heading holds until the next colon, even across full stops and line breaks.
    const heading = HEADING.exec(before)?.[0] ?? "";
    const isClear = says("new", sentence) || says("need", sentence);
    // A sentence that tells of something new or needed ignores work named earlier, but its heading
    // still counts.
    const isTold = words(isClear ? "" : before).some(isOther) || words(heading).some(isTrade);
    return isTold ? sentence : done;
  });
};

const isOther = (word: string) =>
  isCleaning(word) || (isVerb(word) && !isMaking(word) && !says("whole", word));
/**
 * Wider than the test within a sentence, because a heading often names its trade with a noun and
 * no verb.
 */
const isTrade = (word: string) => isOther(word) || namesService(word);
const HEADING = /[^.!?:\n]*:(?=[^:]*$)/u;
const ROOM = /^(?:kuche|cuisine|kuzhine|bad|badezimmer|salles?|bains?|banjo)$/;
/** What somebody has, or what something else is for: "Steckdosen für eine neue Küche" */
const NOT_WANTED =
  /(?<!\p{L})(?:hat|habe[nt]?|gibt|avons|on a|y a|j['’]ai|ka|kam|kemi)(?!\p{L}| (?:nevoj|besoin))|(?<!(?:angebot|offerte?|devis|prix|ofert\p{L}*|nevoj[ëe])) (?:für|mit|in|pour|avec|dans|p[ëe]r|me|n[ëe]) (?:\p{L}+ |1 ){0,2}(?:küche|bad|cuisine|salle|kuzhin|banjo)/iu;
