// As people dictate, without punctuation: talk in the midst of works is a sentence of its own.

import { isVerb } from "../../library/index.ts";
import { says } from "../../words/lexicon.ts";
import { hasPrice } from "../../words/prices.ts";
import { COUNT } from "../../words/quantities.ts";
import { oneOf, words } from "../../words/text.ts";
import { hasFigure, hasVerb, scoreOf, THING } from "../roles.ts";

/** "Il y a aussi 6 fenêtres", "es hat noch einen Keller" */
const ONE_MORE =
  "(?:il (?:y a|faut|faudrait|me faut)|es (?:gibt|hat|braucht)|(?:ich|wir) br[äa]uch\\p{L}*|(?:me|na) duhe[tn]|duhe[tn]|on a|nous avons|j['’]ai|(?:ich|wir) hab\\p{L}*|kemi|kam) (?:aussi|encore|également|auch|noch|edhe) ";
const IS_MORE = new RegExp(`^${ONE_MORE}`, "iu");

/** "Farbe haben wir schon", "die Kabel liegen schon", "das Waschbecken bleibt", "les fenêtres restent": said of the rest, not of the work */
const OURS =
  "(?:(?:die|das|der|les?|la) |l['’])(?:(?:alte|ancien|vieil)\\p{L}* )?\\p{L}{3,} (?:bleib(?:t|en)|restent?)(?!\\p{L})|\\p{L}{3,}(?:a|i|u|t) mb[ei](?:t(?:et|en)?|s(?:in)?)(?!\\p{L})|(?:(?:die|das|den|der|les?|la) |l['’])?(?:(?:alte|ancien|vieil)\\p{L}* )?\\p{L}{3,} (?:hab(?:en?)? (?:ich|wir)|liegt|liegen|steht|stehen|ist|sind|est|sont|je l['’]ai|on l['’]a|[ei] (?:kam|kemi)) (?:schon|bereits|da|d[ée]j[àa]|ble|tashm[ëe])(?!\\p{L})|(?:den|die|das) \\p{L}{3,} \\p{Ll}+en? (?:wir|ich) (?:selbst|selber)(?!\\p{L})";
const IS_OURS = new RegExp(`^(?:${OURS}|(?:j['’]ai|on a|nous avons) d[ée]j[àa] )`, "iu");

/** Where somebody begins to speak of himself, of the place or to the firm */
const STARTS = [
  // "Vous me dites combien", "ça serait bien", but not "le plafond on le laisse"
  "(?:vous|tu|on|je|nous|ça) (?!(?:les?|la|nous en) |l['’]|[sm]['’]en )\\p{L}+",
  "(?:c['’](?:est|était)|j['’]\\p{L}+|dites[- ](?:moi|nous|le)|il n['’]y a)",
  // But "die Möbel räumen wir weg", "Fliesen hab ich"
  "(?<!n\\s+)wir \\p{Ll}+",
  "ich (?:bin|hab|h[äa]tt|wohn|arbeit|zieh|freu|br[äa]uch|m[öo]cht|w[üu]rd|muss|kann|woll|will|denk|glaub|wei(?:ss|ß))\\p{L}*",
  `(?:das|es|die|sie) (?:ist|sind|w[äa]ren?|hat|haben)(?! ${COUNT})`,
  "(?<!parken )(?:k[öo]nn\\p{L}+|ch[öo]n\\p{L}+|h[äa]tte\\p{L}*|w[üu]rde\\p{L}*|wann|was|wie|ist|w[äa]re|geht|ginge|passt|ruf\\p{L}*|meld\\p{L}*) (?:\\p{L}+ )?(?:sie|ihr|du|das|es|mich)",
  // "Der Schlüssel liegt beim Nachbarn", "mon mari est là le soir"
  "(?:der|die|das|meine?|unsere?|les?|la|m[ao]n|notre) \\p{L}+ (?:ist|isch|hat|liegt|kann|wird|est|sera|peut) ",
  ONE_MORE,
  OURS,
  // "Rechnung bitte an …", "letztes Mal hat das …"
  "(?:rechnung|antwort|rückruf) (?:bitte|gerne?) ",
  "letztes (?:mal|jahr) |bitte keine ",
  "(?:a|kur|sa) (?:mun|mund|keni|ki|kushton|del)\\p{L}*",
  "(?:un[ëe] )?(?:jam|jemi|banoj\\p{L}*) ",
].join("|");
const JOINING = "(?:(?:et|puis|und|dann|dhe|edhe|voilà|alors|donc|bon|also|ja) )*";
/** What follows them belongs to what stands before: "quand vous voulez". */
const INNER = oneOf(`
  que, qui, quand, si, comme, dont, où, ce, pour, combien, parce, lorsque, der, die, das, den, dass, wenn, weil, ob, was,
  wie, wo, wann, bis, qe, që, nese, kur, sa, alte, alter, altes, alten, ancien, ancienne, vieil, vieille, vieux`);
const BEGINS = new RegExp(
  `(?<=(?<!(?<!\\p{L})${INNER})(?:[\\p{L}\\d]\\p{L}|\\d(?: m)?|[²)]))\\s+(?=${JOINING}(?:${STARTS}))`,
  "iu",
);

/** It names nothing that somebody may want. */
const isTalk = (text: string) =>
  !hasFigure(text) &&
  scoreOf(text) < THING &&
  !words(text).some(isVerb) &&
  !(["new", "old", "colour", "material", "fault", "worn", "repair", "taken"] as const).some(
    (list) => says(list, text),
  );

/** "… 35 m² ich würde gern die Dachrinne erneuern lassen" */
const IS_WISH =
  /^(?:(?:ich|wir) (?:w[üu]rd|m[öo]cht|woll|will)\p{L}* |es (?:soll|m[üu](?:ss|ß))\p{L}* )/iu;
const isNextWish = (clause: string, last: string) =>
  IS_WISH.test(clause) && [clause, last].every((it) => hasVerb(it) && scoreOf(it) >= THING);

/** What goes on for so long without a full stop is one already: asked again with each word, it would take seconds. */
const ENDLESS = 300;
const isWhole = (text: string) =>
  text.length > ENDLESS || hasFigure(text) || hasVerb(text) || IS_MORE.test(text);

/** "Für das Tapezieren hatte Ihr Kollege mir 14 € genannt": what the price is for */
const FOR_IT = /^\s*(?:f[üu]rs?|pour|p[ëe]r) [^,\d]+$/iu;

export function clausesOf(sentence: string): string[] {
  // "Für unser Haus in Olten suchen wir:"
  if (/:\W*$/.test(sentence)) return [sentence];
  const [first = "", ...others] = sentence.split(BEGINS);
  const clauses = [first];
  let isAfterTalk = false;
  for (const clause of others) {
    const last = clauses.at(-1) ?? "";
    const isAside = isTalk(clause) && !(FOR_IT.test(last) && hasPrice(clause));
    const isOwn =
      isNextWish(clause, last) ||
      IS_MORE.test(clause) ||
      (IS_OURS.test(clause) && scoreOf(last) >= THING);
    if (isAfterTalk || ((isAside || isOwn) && isWhole(last))) clauses.push(clause);
    else clauses.splice(-1, 1, `${last} ${clause}`);
    isAfterTalk = isAside && clauses.at(-1) === clause;
  }
  return clauses;
}
