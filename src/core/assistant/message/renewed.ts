// "Alte Fliesen runter, 22 m² an der Wand und 6 am Boden, dann neue drauf" is read as "Fliesen ersetzen, 22 m² …".

import { hasFigure, namesSurface, naming } from "./roles.ts";
import { replacing } from "./works/replaced.ts";

/** Up to the new ones only their sizes are told. */
const SIZES = "([^!?;\\n]{3,90}?)";

const RENEWALS: readonly (readonly [said: RegExp, meant: string])[] = [
  [
    new RegExp(
      `(?<!\\p{L})alten? ([\\p{L}-]{4,}) (?:(?:sollen|m[üu]ssen|kommen) )?(?:runter|raus|weg|ab|abschlagen|entfernen)(?!\\p{L})${SIZES}[,.]? (?:(?:und|dann|danach|anschlie(?:ss|ß)end) )+neue (?:drauf|dran|hin|rein|verlegen)(?!\\p{L})`,
      "giu",
    ),
    "$1 ersetzen",
  ],
  [
    new RegExp(
      `(?<!\\p{L})(?:enlever|retirer|d[ée]poser|arracher|casser) (?:l['’]ancien|le vieux) ([\\p{L}-]{4,})${SIZES}[,.]? (?:(?:et|puis|ensuite) )+(?:re)?(?:poser|mettre) (?:du|un) (?:neuf|nouveau)(?!\\p{L})`,
      "giu",
    ),
    "remplacer le $1",
  ],
  [
    new RegExp(
      `(?<!\\p{L})(?:hiq\\p{L}*|hequr|largo\\p{L}*|(?:me|t[ëe]) (?:i )?(?:hjek|heq|largu)\\p{L}*) ([\\p{L}]{4,}) e vjet[ëe]?ra${SIZES}[,.]? (?:(?:dhe|edhe|e|pastaj|mandej) )+(?:(?:me )?(?:i )?(?:vendos|qit)\\p{L}* )?t[ëe] reja(?!\\p{L})`,
      "giu",
    ),
    "ndërroni $1",
  ],
];

const SIZED = /^[^.!?;\n]*\d/;

/** "Das sind so 22 m² an der Wand und 6 am Boden" */
const THERE_ARE = /^[\s,]*(?:(?:das sind|[çc]a fait|jan[ëe]) (?:so )?)?/iu;

export const renewed = (letter: string) =>
  RENEWALS.reduce(
    (text, [said, meant]) =>
      text.replace(said, (whole, thing: string, sizes: string, at: number) => {
        const work = meant.replace("$1", thing);
        const where = naming(sizes);
        // "… neue verlegen, Boden 6 m², Wand 16 m²" is told by what follows.
        const isTold = where.length > 0 || !SIZED.test(text.slice(at + whole.length));
        return replacing(work) && hasFigure(sizes) && where.every(namesSurface) && isTold
          ? `${work}, ${sizes.replace(THERE_ARE, "")}`
          : whole;
      }),
    letter,
  );
