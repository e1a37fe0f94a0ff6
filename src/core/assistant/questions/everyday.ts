// Surnames that are everyday words, too: whoever is called Lange isn't asked for by "Wie lange …?"

import { norm, stems, words } from "../words/text.ts";
import { has } from "./concepts.ts";
import { isBrief, TO_NAME } from "./shortNames.ts";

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

/** Behind these it is a thing, a time or a quality, and behind all forms of "ein" and its like. */
const TO_THING = new Set(
  stems(`
    ab, am, anfang, ans, au, aux, bis, ce, cet, cette, das, dem, den, der, des, die, du, en, ende, est, ganz, im, in,
    ins, kete, kjo, la, le, les, ma, me, mitte, moins, ne, nje, nos, notre, plus, quel, quelle, quels, schon, sehr,
    seit, si, so, tres, trop, un, une, vom, wie, zu, zum, zur`),
);
const ANY = new Set(stems("dies, ein, jed, kein, letzt, mein, nachst, unser, welch"));
/** "Links Urlaub" is that of Link, but "Wohnung 3 links" isn't his. */
const SIDES = /(?<=\s)(?:links|rechts)(?!\p{L})/gu;
/** "Më e madhe" */
const LINKS = new Set(["e", "i", "te"]);

const TO_HIM = new RegExp(`(?:${TO_NAME}|(?<!\\p{L})(?:de|m|mme|fam|kundin)\\.?\\s)$`, "iu");

const WORD = /\p{L}+/gu;

/** The question without the words that only look like a name of these people. */
export function withoutEveryday(
  typed: string,
  people: () => readonly { names: readonly (string | undefined)[] }[],
): string {
  const question = typed.replace(SIDES, " ");
  const said = [...question.matchAll(WORD)];
  const hasCapitals = /(?!^)\p{Lu}\p{Ll}/u.test(question);
  // Of thousands of customers, they are read only once, and only where such a word stands.
  let all: readonly string[] | undefined;
  const isNamed = (word: string, at: number, i: number) => {
    const plain = norm(word);
    all ??= people().flatMap(({ names }) => names.map(norm));
    const called = all.filter((name) => name.includes(plain)).map(words);
    if (!called.some((name) => name.includes(plain))) return false;
    const before = question.slice(0, at);
    const beside = [said[i - 1], said[i + 1]].map((other) => norm(other?.[0]));
    // "Eva Lange"
    const isWhole = (name: readonly string[]) =>
      name.includes(plain) && beside.some((other) => name.includes(other));
    if (called.some(isWhole)) return true;
    if (TO_HIM.test(before)) return true;
    const [last = "", ...earlier] = words(before).toReversed();
    const lead = LINKS.has(last) ? (earlier[0] ?? "") : last;
    if (TO_THING.has(lead) || isOf(ANY, lead)) return false;
    const isNoun = isOf(NOUNS, plain);
    const isCapital = /^\p{Lu}\p{Ll}/u.test(word);
    return (
      (isCapital && (isNoun || i > 0)) ||
      (isNoun && !hasCapitals) ||
      (isBrief(question) && i === said.length - 1) ||
      has(question, "contact")
    );
  };
  let i = 0;
  return question.replace(WORD, (word, at: number) => {
    const place = i++;
    return isEveryday(norm(word)) && !isNamed(word, at, place) ? " " : word;
  });
}
