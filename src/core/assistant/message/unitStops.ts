// "24 qm. Wandfliesen, 8 qm. Bodenfliesen": a full stop behind a unit ends no sentence where the thing follows its number.

import { namesService } from "../library/index.ts";
import { form, says } from "../words/lexicon.ts";
import { hasPrice } from "../words/prices.ts";
import { NUMBER, UNIT, unitNamed } from "../words/quantities.ts";
import { remembered } from "../words/remembered.ts";
import { folded, words } from "../words/text.ts";
import { hasFigure, namesPlace, serviceIn } from "./roles.ts";
import { LABOUR } from "./works/hours.ts";

/** "8 qm. " before a word, also "ca. 8 qm. " and "3 " of "3 Türen" */
const COUNTED = new RegExp(
  `(?<![\\p{L}\\d]|\\d[.,])(?:${form("about")}\\s*){0,3}${NUMBER}(?: ?(${UNIT}))? (?=\\p{L})`,
  "gu",
);
const MORE = "(?:(?:noch|encore) )?";
const AND = `${form("and")} ?$`;
/** "Küche ", "im Bad " */
const ROOM = `(?:\\p{L}+ ){0,2}\\p{L}*${form("place", "wet")}\\p{L}* `;
/** "Wandfliesen, ", "Laminat, Küche ": what is counted, and behind it the next one */
const GOES_ON = new RegExp(
  `^[^.,:;!?\\d]*\\p{L}\\)? ?(?:[.,] ?(?:${ROOM})?$|${form("and")} ?${MORE}(?:${ROOM})?$)`,
  "u",
);
const ENDS_IN_AND = new RegExp(AND, "u");
/** "Wände streichen, 60 qm. Decke": the next one */
const nextBehind = (room: string) =>
  new RegExp(
    `^[^.,:;!?\\d]+(?:,|${form("and")}) ?${room}(?:${form("about")}\\s*){0,3}${NUMBER} ?(${UNIT}) (?=\\p{L})`,
    "u",
  );
const NEXT = nextBehind("");
/** "Wohnzimmer 40 qm. Laminat, Küche 12 qm. Fliesen" */
const NEXT_IN_ROOM = nextBehind(ROOM);
const IN_ROOM = new RegExp(`(?:^|[.,:;!?-])\\s*${ROOM}$`, "u");

const names = (text: string) => words(text).some((word) => namesService(word) || namesPlace(word));

/** "Joignable après 17 h. ": a time of day */
const TIME_NEXT = new RegExp(`${form("when")} $`, "u");
/** "Hallo, ", "wir brauchen ", but not "Altbau, " */
const isOpening = (before: string) =>
  !names(before) &&
  !TIME_NEXT.test(before) &&
  (["greeting", "asks", "need", "wish", "office", "joint"] as const).some((list) =>
    says(list, /[^.,:!?]*[.,:!?]*\s*$/.exec(before)?.[0] ?? ""),
  );

/** "Wände streichen 40 m², 3 Stk. Türen lackieren", "Rasen mähen, 4 Std. Regie": what follows has no other size. */
function isFurther(before: string, unit: string, rest: string): boolean {
  const [next = ""] = CLAUSE.exec(rest) ?? [];
  if (!JOINED.test(before) || hasFigure(next)) return false;
  const [last = ""] = /(?:[^.,;:!?]|[.,](?=\d))*[\s.]*$/.exec(before.replace(JOINED, "")) ?? [];
  const isByHour = unitNamed(unit) === "Std" && serviceIn(next)?.unit === "Std";
  return isByHour || hasFigure(last) || hasPrice(last);
}
/** With its size behind a comma, but without "und noch 3 Türen" */
const CLAUSE = new RegExp(
  `^(?:(?! ${form("joint")} ${MORE}\\d)[^.,;:!?])*(?:[,:] ?(?=\\d)[^.;:!?]*)?`,
  "u",
);
const JOINED = new RegExp(`(?:, ?|[\\s,.]${form("joint")} ?)${MORE}$`, "u");

/** "Bad fliesen", and below it "20 m²." */
const isSizedBelow = (above: string) =>
  names(above) && !hasFigure(above) && !/[.:!?]\s*$/.test(above);

export const withoutUnitStops = (letter: string) =>
  letter
    .split("\n")
    .map((line, at, lines) => inLine(`${lines[at - 1] ?? ""}\n${line}`))
    .join("\n");

/** A line with the one above it */
const inLine = remembered((lines) => {
  const [above = "", line = ""] = lines.split("\n");
  const text = folded(line);
  const stops: number[] = [];
  const none = { to: text.length, unit: "" };
  let last = none;
  for (const { 0: said, 1: unit = "", index } of text.matchAll(COUNTED)) {
    const to = index + said.length;
    const before = text.slice(0, index);
    const rest = text.slice(to);
    const between = text.slice(last.to, index);
    // "3 Wände, 24 m²" is one work.
    const isNext =
      (GOES_ON.test(between) && (last.unit !== "" || ENDS_IN_AND.test(between))) ||
      isFurther(before, unit, rest);
    // "Wohnung: 120 qm. Wände, 60 qm. Decke": a single size is that of the flat.
    const isList =
      unitNamed(NEXT.exec(rest)?.[1]) === unitNamed(unit) &&
      (/: ?$/.test(before) || (/, ?$/.test(before) && !names(before)));
    const isRoomList = IN_ROOM.test(before) && !says("home", before) && NEXT_IN_ROOM.test(rest);
    const isFirst = /\p{L}/u.test(before)
      ? isOpening(before) || (unit !== "" && (isList || isRoomList))
      : !isSizedBelow(above);
    const [next = "", afterNext = ""] = words(rest.split(/[.,:;!?]/)[0]);
    const isCounted =
      !says("wish", next) &&
      (unitNamed(unit) === "kg" ||
        (unitNamed(unit) === "Std" && LABOUR.test(rest)) ||
        names(`${next} ${afterNext}`));
    last = (isNext || isFirst) && isCounted ? { to, unit } : none;
    if (last !== none && unit.endsWith(".")) stops.push(to - 2);
  }
  return stops.reduceRight((kept, at) => kept.slice(0, at) + kept.slice(at + 1), line);
});
