// Several things that are told in one phrase: "Entsorgung von 3 Schränken und 2 Matratzen", "Wallbox mit 15 m Kabel".
// Each gets what is done to it, and how much there is of it.

import { isVerb } from "../../library/index.ts";
import { form } from "../../words/lexicon.ts";
import { COUNT, UNIT } from "../../words/quantities.ts";
import type { Rules } from "../../words/reworded.ts";
import { words } from "../../words/text.ts";
import { namesDoing, namesPlace, namesRoom, serviceIn } from "../roles.ts";

const AND = form("and");
const AMOUNT = `(?:${COUNT}\\d*|${form("one")})`;
const THING = `(?!${UNIT}|${form("new", "and")})\\p{L}{3,}`;
const DOING = `\\p{L}{4,}(?:(?:/| ${AND} )\\p{L}{4,})?`;

const ANDS: Readonly<Record<string, string>> = { mit: "und", avec: "et", me: "dhe" };
const LENGTH = `(?:${form("about")} )?\\d[\\d.,]* ?(?:m|meter|m[èe]tres?|metra) (?:de |d['’])?`;

export const OF_EACH: Rules = [
  [
    new RegExp(
      `((?!${form("new")})\\S+ |)((?:${form("new")}\\p{L}* )?${THING}) (${form("with")}) (?=${LENGTH}${form("byMetre")})`,
      "giu",
    ),
    (said, before = "", thing = "", joint = "") => {
      const isMeasured = ["m²", "lfm"].includes(serviceIn(thing)?.unit ?? "");
      const isFirst = /^$|[.,:!?] $/.test(before);
      return isMeasured
        ? said
        : `${before}${isFirst ? "1 " : ""}${thing} ${ANDS[joint.toLowerCase()]} `;
    },
  ],
  // No water comes to it.
  [
    /((?:wallbox|ladestation|steckdose|lampe|leuchte)\p{L}*[^.!?\n]{0,40}\d ?m )leitung(?!\p{L})/giu,
    "$1Stromleitung",
  ],
  [
    new RegExp(
      `(${DOING}) (von|de|[ei]) ((?:${AMOUNT} )?${THING}(?:, ${AMOUNT} ${THING})*) ${AND} (?:de )?(${AMOUNT} ${THING})(?=\\s*(?:[.;!?\\n]|$))`,
      "gimu",
    ),
    (said, doing = "", of = "", things = "", last = "") => {
      const isTold = words(doing).every((word) => isDoing(word) || AND_ONLY.test(word));
      const each = [...things.split(", "), last];
      // "Reinigung von 3 Zimmern und 2 Bädern" is one work.
      const areRooms = each.some((thing) => words(thing).some(namesRoom));
      return isTold && !areRooms ? each.map((thing) => `${doing} ${of} ${thing}`).join(", ") : said;
    },
  ],
];
/** "Montage", "Entsorgung", but not "Wohnung" */
const isDoing = (word: string) => (isVerb(word) || namesDoing(word)) && !namesPlace(word);
const AND_ONLY = new RegExp(`^${AND}$`, "iu");
