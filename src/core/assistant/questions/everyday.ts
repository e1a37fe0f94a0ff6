// Surnames that are everyday words, too: whoever is called Lange isn't asked for by "Wie lange …?"

import { isSigned, signed } from "../words/signed.ts";
import { norm, stems, words } from "../words/text.ts";
import { has } from "./concepts.ts";
import { period } from "./period/period.ts";
import { isBrief, TO_NAME } from "./shortNames.ts";
import { isWord } from "./spelling.ts";

/** German ones that have a capital letter in any case. */
const NOUNS = new Set(
  stems(`
    acker, bach, bauer, berg, boden, brunnen, busch, dachdecker, decker, engel, feld, fliesenleger, freitag, garten,
    gartner, glaser, graben, haus, herbst, hof, holz, kaiser, keller, koch, konig, maler, maurer, montag, platz, sander,
    schlosser, schmied, schreiner, see, sommer, sonntag, stahl, stein, tischler, wald, wand, wiese, winter, zimmermann`),
);

const OTHERS = new Set(
  stems(`
    alt, beau, berger, blanc, blau, bon, boulanger, braun, brun, charpentier, court, dera, ernst, fest, fontaine, fort,
    frei, fruh, gelb, gjata, grand, grau, gris, gros, gross, grun, guri, gut, hart, haut, hoch, jardin, jeune, joli, jung,
    klein, kodra, kurz, lang, long, longue, macon, maison, mali, marchand, moulin, neu, noir, petit, reich, riche, rot, rouge,
    scharf, schnell, schon, schwarz, spat, stark, still, vera, vert, vieux, weiss`),
);

/** "Kleinsten", "größere", "petites" */
const ENDING = /^(?:er|e?st)?(?:e[mnrs]?)?s?$/;

const isOf = (list: ReadonlySet<string>, word: string) =>
  [...word].some((_, i) => list.has(word.slice(0, i + 1)) && ENDING.test(word.slice(i + 1)));

export const isEveryday = (word: string) => isOf(NOUNS, word) || isOf(OTHERS, word);

const isPlain = (word: string) => isEveryday(word) || isWord(word);

/** Behind these it is a thing, a time or a quality, and behind all forms of "ein" and its like. */
const TO_THING = new Set(
  stems(`
    ab, am, anfang, ans, au, aux, bis, ce, cet, cette, das, dem, den, der, des, die, du, en, ende, ganz, im, in,
    ins, kete, kjo, la, le, les, ma, me, mitte, moins, ne, nje, nos, notre, plus, quel, quelle, quels, schon, sehr,
    seit, si, so, tres, trop, un, une, viel, viele, vom, wie, wieviel, zu, zum, zur`),
);
const ANY = new Set(stems("dies, ein, jed, kein, letzt, mein, nachst, unser, welch"));
/** "Links Urlaub" is that of Link, but "Wohnung 3 links" isn't his. */
const SIDES = /(?<=\s)(?:links|rechts)(?!\p{L})/gu;
/** "Më e madhe" */
const LINKS = new Set(["e", "i", "te"]);

const TO_HIM = new RegExp(`(?:${TO_NAME}|(?<!\\p{L})(?:de|m|mme|fam|kundin)\\.?\\s)$`, "iu");

const WORD = /\p{L}+/gu;

/** Behind a name, and not behind what is said of a thing: "Klein a payé ?", "Kurz schuldet uns …" */
const HE_DOES = new Set(
  stems(`
    a, arbeitet, asht, doit, est, eshte, hat, hatte, ist, ka, kommt, na, nous, osht, schuldet, travaille, war, zahlt`),
);

const INFLECTED = /(?<=.{3})(?:e[nrs]?|i[nt]?|[nst])$/;
const isOfTables = (word: string) =>
  isPlain(norm(word)) || isPlain(norm(word).replace(INFLECTED, ""));

/** How the firm's people are called. */
export interface Called {
  /** All names in full, of firms too */
  names: readonly string[];
  /** What is enough to call somebody: a surname, a first name, a firm of one word */
  single: ReadonlySet<string>;
  first: ReadonlySet<string>;
  /** "WEG" of "WEG Lindenallee 12" */
  short: ReadonlySet<string>;
}

/** The question with a sign on each word that is somebody's name there. */
export function withSigns(question: string, people: () => Called): string {
  const isNamed = namedIn(question, people);
  let i = 0;
  return question.replace(WORD, (word, at: number) => {
    const place = i++;
    // Who is called "August" is told from the month when the time is read.
    const isTime = () => period(`Umsatz ${word}`) !== null;
    const isName = !isSigned(word) && isNamed(word, at, place) && !isTime();
    return isName ? signed(word) : word;
  });
}

/** The question without the words that only look like a name of these people. */
export function withoutEveryday(typed: string, people: () => Called): string {
  const question = typed.replace(SIDES, " ");
  const isNamed = namedIn(question, people);
  let i = 0;
  return question.replace(WORD, (word, at: number) => {
    const place = i++;
    const isThing = !isSigned(word) && isOfTables(word) && isNamed(word, at, place) === false;
    return isThing ? " " : word;
  });
}

function namedIn(question: string, people: () => Called) {
  const said = [...question.matchAll(WORD)];
  const hasCapitals = /(?!^)\p{Lu}\p{Ll}/u.test(question);
  /** Undefined where nobody is called so, or no table has the word. */
  return (word: string, at: number, i: number): boolean | undefined => {
    const { names, single, first, short } = people();
    const isCapital = /^\p{Lu}\p{Ll}/u.test(word);
    // "Ku është Fitimi?", but "fitimi" is what is earned.
    const typed = norm(word);
    const bare = typed.replace(OF_HIM, "");
    const plain = isCapital && !single.has(typed) && single.has(bare) ? bare : typed;
    if (short.has(word) && /\p{Ll}/u.test(question)) return true;
    const isEvery = isEveryday(plain);
    // "Reste" is no Rest, though Albanian gives names such endings.
    if (!single.has(plain) && !isEvery)
      return isOfTables(plain) && single.has(plain.replace(INFLECTED, "")) ? false : undefined;
    const called = names.filter((name) => name.includes(plain)).map(words);
    // "La plus petite" isn't Petit.
    if (!called.some((name) => name.includes(plain))) return isEvery ? false : undefined;
    const before = question.slice(0, at);
    if (isPlain(plain) && LETTER.test(question.slice(at + word.length))) return false;
    const [previous, next] = [said[i - 1], said[i + 1]].map((other) => norm(other?.[0]));
    // "Eva Lange"
    const isBeside = (other = "") =>
      called.some((name) => name.includes(plain) && name.includes(other));
    if (isBeside(previous) || isBeside(next) || TO_HIM.test(before)) return true;
    const [last = "", ...earlier] = words(before).toReversed();
    const lead = LINKS.has(last) ? (earlier[0] ?? "") : last;
    const isThing = TO_THING.has(lead) || isOf(ANY, lead);
    // "Der Manuel ist krank", but not "den Drucker"
    if (!isPlain(plain)) {
      const isHis = isCapital ? !isThing || first.has(plain) : !isThing && !hasCapitals;
      return isHis || undefined;
    }
    if (isThing) return false;
    const isNoun = isOf(NOUNS, plain);
    return (
      (isCapital && (isNoun || i > 0 || HE_DOES.has(next ?? ""))) ||
      (isNoun && !hasCapitals) ||
      (isBrief(question) && (i === said.length - 1 || (i === 0 && MANY.test(next ?? "")))) ||
      has(question, "contact")
    );
  };
}

/** "Haus C" */
const LETTER = /^ \p{Lu}(?![\p{L}.])/u;
const OF_HIM = /(?<=.{3})(?:i[nt]?|s)$/;

/** "Klein Rechnungen": small ones would be "kleine", and "petites". */
const MANY = /^(?:rechnung|angebot|stund|factur|heur).*(?:en|e|s)$/;
