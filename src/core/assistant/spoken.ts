// Albanian as people in Kosovo speak and write it, in the forms that the word tables have.

import { langOf } from "./letter.ts";
import { norm } from "./text.ts";

/** "S'janë" and "s'i ka", also in one word: "sjon". French has "s'il" and "s'est". */
const NOT =
  /(?<!\p{L})s(?:['’`´]\s?(?=(?:i|e|u|ia|ua|na|me|t[eë]|ju)(?!\p{L}))|(?:['’`´]\s?)?(?=(?:jam|jom|jemi|jena|jeni|jan[eë]?|jon[eë]?|[oea]sht[eë]?|[eë]sht[eë]|kam?|kom|ke|kemi|kena|keni|kan[eë]?|kon[eë]?|po|duhet|mund\p{L}*|muj\p{L}*|pagu\p{L}*|puno\p{L}*|vjen|vijn[eë])(?!\p{L})))/giu;

const FORMS: readonly (readonly [said: RegExp, meant: string])[] = [
  [/^j[ao]n$/, "janë"],
  [/^(?:[oea]sht|[oa]shte)$/, "është"],
  [/^k[ao]n$/, "kanë"],
  [/^kom$/, "kam"],
  [/^jom$/, "jam"],
  [/^kena$/, "kemi"],
  [/^jena$/, "jemi"],
  [/^ket$/, "këtë"],
  [/^ketij?$/, "këtij"],
  [/^nji$/, "një"],
  [/^hala$/, "ende"],
  // "Sa pushim i ka met?"
  [/^met$/, "mbet"],
  // "Muajin e kalum", "javen e kalume"
  [/^kalum[eit]?$/, "kaluar"],
];

/** "Umsatz Jan" is German. */
const ALBANIAN =
  /(?<!\p{L})(?:nuk|kush|kujt|k[eë]nd|kur|cil\p{L}{1,3}|[cçq]ka|[cçq]far[eë]?|[oea]sht[eë]?|hala|kena|pagu\p{L}*|fatur(?:a|at|[eë]n|[eë]s)|muaj\p{L}*|jav\p{L}*|qarkullim\p{L}*)(?!\p{L})/iu;

/** Who works where in a week, not how many hours. */
const TIMETABLE =
  /(?<!\p{L})[Oo]rari(n?) (?:[ie] )?(?=[Jj]av[eëo]|sot|nes[eë]r|(?<=[ie] )\p{Lu})/gu;

/** "Sa kohë ka Tobiasi që punon te ne?", "Kur ka ardhë Tobiasi në firmë?" */
const SINCE = /(?<!\p{L})sa koh[eë] ka (\p{L}+) q[eë](?!\p{L})/giu;
const JOINED = /(?<!\p{L})(ka ardh[eë]?|ardhi) (\p{L}+) (n[eë] firm\p{L}*)/giu;

/** Names stay as they are: somebody may be called Jan. */
export function standard(text: string, isName: (word: string) => boolean): string {
  const whole = text
    .replace(NOT, "nuk ")
    .replace(TIMETABLE, "plani$1 i ")
    .replace(SINCE, "qe sa kohe $1")
    .replace(JOINED, "$2 $1 $3");
  if (!ALBANIAN.test(whole) && langOf(whole) !== "sq") return whole;
  return whole.replace(/\p{L}+/gu, (word) => {
    const plain = norm(word);
    const meant = FORMS.find(([said]) => said.test(plain))?.[1];
    return meant && !isName(plain) ? meant : word;
  });
}
