// How a new thing comes: who orders "Parkett, geölt" or "portes laquées" has nothing oiled or painted.

import { isVerb } from "../library/index.ts";
import { form, says } from "../words/lexicon.ts";
import { words } from "../words/text.ts";
import { hasFigure, isColour, naming, serviceIn } from "./roles.ts";

const SHADE = `(?:${form("colour")}\\p{L}*|(?:(?:seiden|ultra)?matte?|mate?s?|hell|dunkel|natur|farblos)(?!\\p{L}))`;
const AND = `(?:,| ${form("and")}| e)`;
/** Albanian has a small word before it: "dyer të lyera", but "dyer me i lyer" are to be painted. */
const FINISH = `(?:(?<!(?<!\\p{L})(?:me|duhe[tn])) (?:[ei]|t[ëe]))? ${form("finish")}`;
const HOW = `(?: ${SHADE})*${FINISH}(?:${AND}${FINISH})*(?:(?: in| en| [ei]| (?:n[ëe] )?t[ëe])? ${SHADE}| in RAL \\d+| me vaj)*`;
const FINISHED = new RegExp(`(?<=\\p{L}{3})(,?)${HOW}(?=[\\s.)]*(?:$|,)| ${form("with")} )`, "iu");

/** "Weiss lackiert", "laquées blanc" */
export const isFinish = (text: string) => ONLY_FINISH.test(` ${text.trim()}`);
const ONLY_FINISH = new RegExp(`^${HOW}[\\s.]*$`, "iu");

/** "Eiche" behind "3 Türen", but not behind "2 Linden schneiden" */
export const isMadeOf = (thing: string, text: string) =>
  MADE.test(serviceIn(thing)?.de ?? "") &&
  !hasFigure(text) &&
  says("material", text) &&
  naming(text).every((word) => says("material", word) || isColour(word) || says("finish", word));

/** The thing without it. "5 Türen lackiert" is open: that may be what was done. */
export function besidesFinish(
  text: string,
  details = "",
): { thing: string; isOpen: boolean } | null {
  const [said, comma] = FINISHED.exec(text) ?? [];
  if (said === undefined) return null;
  const thing = text.replace(said, "");
  const service = serviceIn(thing);
  // Walls are there already.
  const isThere = words(thing).some(isDone) || IS_SO.test(`${thing}, ${details}`);
  const isNew = service !== null && MADE.test(service.de) && !isThere;
  return isNew ? { thing, isOpen: !comma && GERMAN.test(said) } : null;
}
const MADE = /(?:verleg|montier|einbau|bau)en$|^Treppe$/;
/** "Unser Parkett, geölt, hat Kratzer" */
const IS_SO =
  /(?<!\p{L})(?:ist|sind|hat|haben|est|sont|ont|a(?= \p{L})|ka|kan[ëe]|[ëe]sht[ëe]|jan[ëe])(?!\p{L})/iu;
const GERMAN = /(?:t|en)$/u;
const isDone = (word: string) => isVerb(word) && !/^(?:mont|einbau|verleg|pose|inst)/.test(word);
