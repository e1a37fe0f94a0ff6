// "3 neue Fenster:", and below it "120 x 100 cm", a line each: one row, with their sizes.

import { form, says } from "../words/lexicon.ts";
import { inEuros } from "../words/money.ts";
import { hasPrice } from "../words/prices.ts";
import { figuresIn, UNIT } from "../words/quantities.ts";
import { folded, words } from "../words/text.ts";
import {
  hasFigure,
  hasMeasure,
  hasVerb,
  isPlace,
  isThing,
  loneFigure,
  naming,
  serviceIn,
} from "./roles.ts";

const SIDE = "\\d{2,4}(?:[.,]\\d)? ?(?:[cm]m)?";
const TIMES = "(\\d{1,2}) ?(?:x|×|mal|st(?:k|ück)?\\.?|pi[èe]ces?|cop[ëe]) ?";
/** "2 Stk 120 x 100 cm", "Küche 80x60" */
const SIZE = `(?:[-–*•·] ?)?(?:\\p{L}[^\\d\\n,;:]{1,25}:? ?)?(?:${TIMES})?${SIDE} ?[x×] ?${SIDE}`;
const LISTED = new RegExp(
  `^([^\\n:]*\\p{L})(?: ?:\\s*|\\n)(${SIZE}(?:[ .,;]*[\\n,;] *${SIZE})*)[ .,;]*$`,
  "gimu",
);
const COUNTED = new RegExp(`${TIMES}(?=${SIDE} ?[x×])`, "iu");
const MEASURES = /,? (?:ma(?:ss|ß)e?|gr[öo](?:ss|ß)en?|dimensions?|mesures|masat|p[ëe]rmasat)$/iu;

/** "Fliesen 20 m²:", and below or behind it "weiss, matt" or the rooms: it introduces no other works. */
const SIZED = /^([^\n:]*\p{L}[^\n:]*\d[^\n:\d]*?) ?:(\s*)(?=([^\s\d][^\n:\d]*)$)/gmu;
const ENDS_IN_SIZE = new RegExp(`\\d ?${UNIT}$`, "u");
/** "Mit Trittschall" */
const QUALITY = new RegExp(`(?<!\\p{L})${form("quality")} [^,]*`, "giu");
const withDetails = (said: string, work: string, space: string, details: string) =>
  serviceIn(work) &&
  ENDS_IN_SIZE.test(folded(work)) &&
  !hasVerb(details) &&
  !words(details.replace(QUALITY, "")).some((word) => isThing(word) && !says("material", word))
    ? `${work}${space.includes("\n") ? "\n" : ", "}`
    : said;

/** "Laminat verlegen:", and below it only "20 m²"; "Bad:" and "6 m²" before what is done there; "Budget:" and "500 €" */
const LONE = /^([^\n:]*[\p{L}²]) ?:\s*\n\s*(?:[-–*•·] ?)?([^\n:]*\d[^\n:]*)$/gmu;
const withLone = (said: string, heading: string, value: string) => {
  const isAmount = naming(value).length === 0 && hasPrice(inEuros(value).text);
  const isWork = serviceIn(heading) !== null || hasVerb(heading);
  const isCount = isWork && /^\d{1,3}$/.test(value);
  if (!isAmount && (hasFigure(heading) || !(isCount || loneFigure(value)))) return said;
  return isPlace(heading) && hasMeasure(value) ? `${heading} (${value}):` : `${heading}: ${value}`;
};

const inOneLine = (letter: string) => letter.replace(LONE, withLone).replace(SIZED, withDetails);

export const withSizesBelow = (letter: string) =>
  inOneLine(letter).replace(LISTED, (said, above: string, below: string) => {
    const heading = above.replace(MEASURES, "");
    // "Fenster ersetzen", and below it "Haustür 100 x 210 cm"
    if (serviceIn(heading)?.unit !== "Stk" || words(below).some(isThing)) return said;
    const sizes = below.split(/[ .]*[\n,;]+ */).map((size) => size.replace(/^[-–*•·] ?/, ""));
    const count = sizes.reduce((sum, size) => sum + Number(COUNTED.exec(size)?.[1] ?? 1), 0);
    const isCounted = figuresIn(heading).some(({ kind }) => kind === "count");
    // "2 Stk" in it would be taken for the number of all.
    const told = sizes.map((size) => size.replace(COUNTED, "$1x ")).join(", ");
    return `${heading} (${told})${isCounted ? "" : `, ${count} Stück`}`;
  });
