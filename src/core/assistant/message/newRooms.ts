// Rooms that are ordered like things: "eine Küche und 2 Türen" is read as "eine Küche montieren und 2 Türen".

import { isMaking, isVerb } from "../library/index.ts";
import { form } from "../words/lexicon.ts";
import { words } from "../words/text.ts";
import { isHome, namesPlace } from "./roles.ts";

const SENTENCE = /[^.!?;:\n]+/gu;
const ONE = `(?:${form("one")}|1|neue[ns]?)(?: neue[ns]?| nouvelles?)?`;
const END = "(?=\\s*(?:$|[,+&]|1 St|\\)|(?:und|et|e?dhe|sowie) ))";
/** "Steckdosen für eine neue Küche" */
const BESIDE = `(?<!(?<!angebot|offerte?|devis|prix|ofert\\p{L}*) (?:für|pour|p[ëe]r) )(?<!(?<!\\p{L})(?:mit|in|avec|dans|me|n[ëe]) )(?<!\\p{L})`;

const ROOMS: readonly (readonly [said: RegExp, done: string])[] = [
  [new RegExp(`${BESIDE}(?:${ONE} küche|küche(?=,? 1 St))${END}`, "giu"), "$& montieren"],
  [new RegExp(`${BESIDE}${ONE} cuisine(?: neuve)?${END}`, "giu"), "$& à poser"],
  [new RegExp(`${BESIDE}${ONE} kuzhin[ëe](?: (?:e|t[ëe]) re)?${END}`, "giu"), "$& me montu"],
  [
    new RegExp(`${BESIDE}(?:${ONE} bad(?:ezimmer)?|bad(?:ezimmer)? komplett)${END}`, "giu"),
    "$& sanieren",
  ],
  [new RegExp(`${BESIDE}${ONE} salle de bains?${END}`, "giu"), "$& à rénover"],
  [
    new RegExp(`${BESIDE}(?:${ONE} banjo(?: (?:e|t[ëe]) re)?|banjo (?:e re|komplet))${END}`, "giu"),
    "$& me renovu",
  ],
];

/** Where nothing else is done in rooms, in its sentence and in the heading above it */
export const withNewRooms = (letter: string) =>
  letter.replace(SENTENCE, (sentence, at: number) => {
    const done = ROOMS.reduce((text, [said, done]) => text.replace(said, done), sentence);
    if (done === sentence || HAVE.test(sentence) || isHome(sentence)) return sentence;
    const isOther = (word: string) =>
      (isVerb(word) && !isMaking(word)) || (namesPlace(word) && !ROOM.test(word));
    const heading = HEADING.exec(letter.slice(0, at))?.[0] ?? "";
    return words(heading + sentence).some(isOther) ? sentence : done;
  });
const HEADING = /[^.!?:\n]*:(?=[^:]*$)/u;
const HAVE = /(?<!\p{L})(?:hat|habe[nt]?|gibt|avons|on a|y a|j['’]ai|ka|kam|kemi)(?!\p{L})/iu;
const ROOM = /^(?:kuche|cuisine|kuzhine|bad|badezimmer|salles?|bains?|banjo)$/;
