// Lines below each other that are a list, also without dashes.

import { isVerb } from "../../library/index.ts";
import { figuresIn } from "../../words/quantities.ts";
import { words } from "../../words/text.ts";
import { BULLET, MARKS } from "../marks.ts";
import {
  hasFigure,
  hasVerb,
  isPlace,
  isThing,
  namesDoing,
  namesPlace,
  scoreOf,
  serviceIn,
  THING,
} from "../roles.ts";
import { partsOf } from "./parts.ts";
import { isClosing } from "./thanks.ts";
import { isPartOf, namesWhole } from "./wholes.ts";

export const isShort = (line: string) => words(line).length <= MOST_WORDS && !hasVerb(line);

/** "Zimmer 14 m²", "Flur 5 m²", below each other: one work is meant for all of them. */
export function inOneLine(message: string): string {
  const isRoom = (line: string | undefined) => {
    const said = line?.replace(MARKS, "") ?? "";
    const isSized = figuresIn(said).some(({ kind, unit }) => kind === "measure" || unit === "m²");
    return isSized && isPlace(said) && partsOf(said).length === 1;
  };
  return message.split("\n").reduce((text, line, at, lines) => {
    const joint = isRoom(lines[at - 1]) && isRoom(line) ? ", " : "\n";
    return text + (at > 0 ? joint : "") + (joint === ", " ? line.replace(MARKS, "") : line);
  }, "");
}

/** "Dusche", "WC": below each other, or among works, they are a list, also without dashes. */
export function listed(message: string): string {
  const lines = message
    .split("\n")
    .filter((line) => line.trim())
    .map((line, at, all) => (isHeadingOf(all[at + 1] ?? "", line) ? `${line.trim()}:` : line));
  const end = lines.findIndex((line, at) => at > 0 && isClosing(line));
  const items = lines.map((line, at) => (end < 0 || at < end) && isItem(line));
  const isWork = (at: number) => {
    const line = lines[at] ?? "";
    return items[at] || hasFigure(line) || isNote(line);
  };
  return lines
    .map((line, at) => (items[at] && (isWork(at - 1) || isWork(at + 1)) ? BULLET + line : line))
    .join("\n");
}

/** "Elektro" above "- 8 Steckdosen" */
const isHeadingOf = (next: string, line: string) =>
  /^\s*\p{L}+\s*$/u.test(line) &&
  namesWhole(line) &&
  (next.startsWith(BULLET) ||
    // But a roof may be wanted beside its gutter.
    (serviceIn(line)?.unit === "pauschal" && hasFigure(next) && isPartOf(next, line)));

/** "Neues WC, wandhängend" */
const isNote = (line: string) =>
  line.length <= 1.5 * LONGEST_ITEM && !/[.?!,]\s*$/.test(line) && scoreOf(line) >= THING;

const LONGEST_ITEM = 40;

const MOST_WORDS = 6;
const isTaskOf = (line: string, first: string) =>
  !namesPlace(first) &&
  (scoreOf(first) >= THING || ((isVerb(first) || namesDoing(first)) && scoreOf(line) >= THING));

/** "Wasserhahn Küche", but "Elektro" is a heading. */
function isItem(line: string): boolean {
  if (line.length > LONGEST_ITEM || line.startsWith(BULLET)) return false;
  const said = words(line);
  // "Déneigement de l'allée en hiver"
  const isTask =
    said.length <= MOST_WORDS && !/[.?!,]\s*$/.test(line) && isTaskOf(line, said[0] ?? "");
  const isBare =
    isTask || (said.length < 4 && said.every((word) => isThing(word) || namesPlace(word)));
  return (
    isBare && said.some(isThing) && scoreOf(line) >= THING && serviceIn(line)?.unit !== "pauschal"
  );
}
