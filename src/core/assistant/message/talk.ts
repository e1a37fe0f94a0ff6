// What German customers tell beside their works: where to park, that the lift is broken, when they are away.

import { isVerb } from "../library/index.ts";
import { says } from "../words/lexicon.ts";
import { words } from "../words/text.ts";
import { isThing } from "./roles.ts";

const TOPICS = [
  "(?:hunde?|katzen?)(?!\\p{L})",
  "(?:aufzug|fahrstuhl|(?:der|kein(?:en)?|ein(?:en)?|ohne) lift)(?!\\p{L})",
  // But "12 Parkplätze markieren"
  "(?:parken|parkpl[aä]tz\\p{L}{0,2}(?!.*markier)|parkmöglichkeit\\p{L}*)(?!\\p{L})",
  "(?:wären|sind|bin|wäre) (?:wir|ich) (?:\\p{L}+ ){0,4}(?:weg|verreist|unterwegs|nicht da|im urlaub|in den ferien)",
  "(?:mehr|teurer) als [\\d.’']+ ?€ \\p{L}+ es nicht",
  "(?:bin|sind|ist) (?:\\p{L}+ ){0,3}zu ?hause(?!\\p{L})",
  "briefe?(?!\\p{L})",
  "(?:niemand|keiner|jemand) (?:da|vor ort|zu hause)(?!\\p{L})",
  "als \\p{L}+ (?:be)?nutzen(?!\\p{L})",
  "zu welche[mn] (?:preis|kosten)",
  "es gibt (?:nur|leider)(?!\\p{L})",
  "mit ?(?:anpacken|helfen)(?!\\p{L})",
  "farbe \\p{L}+ (?:noch |uns |mir )*(?:offen|egal)",
  "mit (?:was|wie ?viel|welchen kosten|welchem preis) (?:\\p{L}+ ){1,4}rechnen",
].join("|");
const TALK = new RegExp(`(?<!\\p{L})(?:${TOPICS})`, "iu");
const WISH =
  /(?<!\p{L})(?:bitte|brauch\p{L}*|benötig\p{L}*|such\p{L}*|möcht\p{L}*|soll|sollen|muss|müssen|gern\p{L}*|angebot|preis|neue[nrs]?)(?!\p{L})|\d ?(?:m|qm|m²|m2|m³|lfm|stück|stk)(?!\p{L})/iu;
/** Whose lift is, that isn't wanted mended. */
const BROKEN = /(?<!\p{L})(?:kaputt|defekt|geht nicht)(?!\p{L})/giu;
/** A sentence, but "15. März" is in the midst of one. */
const SENTENCE = /(?<=^|\n|[.!?] )(?:[^.!?\n]|(?<=\d)\.|(?<!\d)\.(?=\d))+[.!?]+(?=\s|$)/gu;

/** "Bezahlung gern bar" wishes nothing that is to be done. */
const PAYING =
  /(?<!\p{L})(?:bar(?:zahlung)?|überweisung|(?:be)?zahl(?:en|ung)|steuerlich)(?!\p{L})/iu;
/** "Im Winter ist ein Rohr geplatzt, das ist inzwischen repariert" */
const OVER =
  /, (?:aber )?(?:das|der|die|es) (?:ist|sind|wurden?|haben wir) (?:\p{Ll}+ )*(?:inzwischen|schon|bereits|längst|mittlerweile|wieder) (?:\p{Ll}+ )*(?:repariert|behoben|erledigt|gemacht|gerichtet|beseitigt|in ordnung)(?: worden)?[.!\s]*$/iu;
/** "Bitte nicht vor 8 Uhr klingeln", "bitte Schuhe ausziehen" */
const AT_THE_DOOR =
  /^\s*(?:bitte )?(?:nicht (?:vor|nach|zwischen) \d|(?:[^,.]* )?(?:klingeln|schuhe ausziehen|vorher anrufen)(?=[.,!\s]))/iu;
/** "Unser alter Maler ist leider in Rente gegangen" */
const OF_PEOPLE =
  /(?<!\p{L})(?:ist|sind|war|waren) .*(?:gestürzt|gestorben|gegangen|gezogen|erkrankt|operiert(?: worden)?|aufgetaucht|geworden|da|hier|krank)[.!\s]*$/iu;
const isOfPeople = (said: string) =>
  OF_PEOPLE.test(said) &&
  !WISH.test(said) &&
  words(said).some((word) =>
    (["kin", "people", "tradesman"] as const).some((list) => says(list, word)),
  );
/** "Zaun für den Hund", "Winterdienst Parkplatz", "Parkplatz asphaltieren" */
function namesWork(said: string): boolean {
  const [before = "", ...behind] = said.split(TALK);
  const done = behind.join(" ").replace(NOUN, "");
  return words(`${before} ${done}`).some(isThing);
}
const NOUN = /\p{Lu}\p{L}*/gu;

export const isSmallTalk = (said: string) =>
  (OVER.test(said) && !WISH.test(said)) ||
  (AT_THE_DOOR.test(said) && !WISH.test(said.replace(AT_THE_DOOR, ""))) ||
  isOfPeople(said) ||
  (PAYING.test(said) && !/\d/.test(said) && !words(said).some(isVerb)) ||
  (TALK.test(said) &&
    !WISH.test(said) &&
    !words(said.replace(BROKEN, "")).some(isVerb) &&
    !namesWork(said));

/** "Hier ist der Meier vom Schuhladen ähm …", "Schneider mein Name also …", as people dictate */
const INTRODUCED =
  /(?<=(?<!\p{L})(?:(?:hier (?:ist|spricht)|ich bin|mein name ist) [^.,!?\n\d]{3,50}|mein name)) (?:ähm?|äh|also|und zwar)(?= )/giu;
const HESITATING =
  /(?<![\p{L}-])(?:ähm?|öhm?|hm+|naja|tja|halt(?= (?:auch|mal|noch|so)))(?: ja)?,?(?: und)?,? /giu;

export const withoutTalk = (letter: string) =>
  letter
    .replace(INTRODUCED, ".")
    .replace(HESITATING, "")
    .replace(SENTENCE, (said) => (isSmallTalk(said) ? "" : said));
