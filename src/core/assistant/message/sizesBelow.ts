// "3 neue Fenster:", and below it "120 x 100 cm", a line each: one row, with their sizes.

import { figuresIn } from "../words/quantities.ts";
import { words } from "../words/text.ts";
import { isThing, serviceIn } from "./roles.ts";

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

export const withSizesBelow = (letter: string) =>
  letter.replace(LISTED, (said, above: string, below: string) => {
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
