// What the firm chose for the words of earlier messages.

import type { FirmData } from "../../../data/firm.ts";
import { isCleaning, isVerb, namesService } from "../../library/index.ts";
import { content } from "../../words/content.ts";
import { says } from "../../words/lexicon.ts";
import { norm, words } from "../../words/text.ts";
import { isColour, namesPlace, namesRoom, naming, serviceIn } from "../roles.ts";
import { actOf, isAlike } from "./acts.ts";
import { usual } from "./fit.ts";
import { reading } from "./reading.ts";

/** A service of the catalog by its id, one of the library by its German name, or the customer's own words. */
export type Choice = { c: string } | { lib: string } | { free: 1 };

/** `at` is when it was chosen. */
export type Learned = Choice & { at: number };

/** By the key of the words. */
export type LearnedChoices = Record<string, Learned>;

const MOST_WORDS = 4;

/** The things that are named, and what is done to them besides the usual; where no thing is, all that says something. */
export function learnKey(text: string): string {
  const said = [...telling(text)];
  const things = said.filter((word) => namesService(word) && !isVerb(word));
  const about = [...things, ...othersIn(text)];
  const doings = doingsIn(text).filter((word) => !isDoneAsIn(word, about.join(" ")));
  const key = things.length > 0 ? [...new Set([...doings, ...about])] : anywhere(said);
  return key.sort().slice(0, MOST_WORDS).join(" ");
}

/** "Hof pflastern", "Wohnzimmer tapezieren": without the room, unless another work is known by that */
function anywhere(said: string[]): string[] {
  const done = said.filter((word) => !namesRoom(word));
  const service = serviceIn(done.join(" "));
  const isSame = service !== null && service === serviceIn(said.join(" "));
  return isSame && !isCleaning(service.de) ? done : said;
}

/** A spyhole in a door is no door. */
const othersIn = (text: string) =>
  naming(text).filter(
    (word) =>
      telling(text).has(word) &&
      !(namesService(word) || namesPlace(word) || isColour(word) || doingsIn(text).includes(word)),
  );

const doingsIn = (text: string): readonly string[] => {
  const unknown = norm(UNKNOWN_VERB.exec(text)?.[0]);
  return [...telling(text)].filter(
    (word) => isVerb(word) || word === unknown || says("fault", word),
  );
};
/** "4 Türen kürzen", "2 portes à raccourcir", "raboter les portes": no service is known by them. */
const UNKNOWN_VERB = new RegExp(
  [
    "(?<= )\\p{Ll}{3,}(?:en|ern|eln)(?=\\P{L}*$)",
    "(?<= à )\\p{Ll}{3,}(?:er|ir|re)(?!\\p{L})",
    "^\\p{L}{3,}(?:ir(?= )|(?:er|dre|ttre)(?= (?:les?|la|des|une?) ))",
  ].join("|"),
  "u",
);

/** A door is mounted and sand delivered, said or not. But who has screed ground pays for no new one. */
function isDoneAsIn(verb: string, chosen: string): boolean {
  const act = actOf(verb);
  const done = usual(reading(chosen), serviceIn(chosen));
  return words(chosen).includes(verb) || (act !== null && done.some((it) => isAlike(it, act)));
}

/** Also short names such as "WC". */
function telling(text: string): ReadonlySet<string> {
  const long = new Set(content(text));
  return new Set(
    words(text).filter((word) => (long.has(word) && !saysNothing(word)) || isShortName(word)),
  );
}

const saysNothing = (word: string) => says("old", word) || says("also", word);
const isShortName = (word: string) => word.length === 2 && namesService(word);

/** A choice, and whether it was made for another thing with the same words */
export type Remembered = Learned & { isOther: boolean };

/** The choice whose words all stand in the text, unless something else is done; the one with the most of them. */
export function learnedFor(text: string, learned: LearnedChoices | undefined): Remembered | null {
  const key = learnKey(text);
  const own = learned?.[key];
  const said = telling(text);
  const doings = doingsIn(text);
  let best: Learned | null = own ?? null;
  let most: readonly string[] = own ? key.split(" ") : [];
  for (const [key, choice] of Object.entries(learned ?? {})) {
    const sought = key.split(" ");
    if (!sought[0] || sought.length <= most.length || !sought.every((word) => said.has(word)))
      continue;
    // "Montieren" alone doesn't stand for everything that is mounted, nor "streichen" for all that is painted.
    const isThing = sought.some((word) => !doings.includes(word));
    const isSame = isThing || (namesService(key) && serviceIn(key) === serviceIn(text));
    if (!isSame || !doings.every((word) => isDoneAsIn(word, key))) continue;
    best = choice;
    most = sought;
  }
  if (!best || best === own) return best && { ...best, isOther: false };
  const about = [...othersIn(text), ...reading(text).heads.map(({ word }) => word)];
  const isOther =
    most.length < MOST_WORDS && about.some((word) => said.has(word) && !most.includes(word));
  return { ...best, isOther };
}

const MOST_CHOICES = 400;

/** The oldest choices make room. */
export function remember({ settings }: FirmData, key: string, choice: Choice, now = Date.now()) {
  if (!key) return;
  const learned = { ...settings.ruvoLearn, [key]: { ...choice, at: now } };
  const byAge = Object.keys(learned).sort((a, b) => ageOf(learned[b]) - ageOf(learned[a]));
  for (const old of byAge.slice(MOST_CHOICES)) delete learned[old];
  settings.ruvoLearn = learned;
}

const ageOf = (choice: Learned | undefined) => choice?.at ?? 0;
