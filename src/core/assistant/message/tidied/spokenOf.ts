// A thing is spoken of in one sentence, and the next tells two things that are done to it: "Die Fassade ist schmutzig.
// Bitte reinigen und streichen". They are read best in one.

import type { Rewording } from "../../words/reworded.ts";

/** But "der Schlüssel ist beim Nachbarn" */
const STATE = "(?!(?:bei|beim|im|in|chez|dans|au|tek?|n[ëe]) )[^.,:;!?\\n\\d]{3,40}";
const GERMAN_VERB = "\\p{Ll}{2,}(?:en|ern|eln)(?!\\p{L})";
const GERMAN_THING = [
  // "Wir haben einen Zaun."
  "(?:[Ww]ir haben|[Ii]ch habe) (eine?n? \\p{Lu}[\\p{L}-]{3,})(?=[.:!,])",
  // "Die Fassade ist schmutzig", "den Zaun neu machen"
  `((?:(?:[Dd](?:ie|e[rn]|as)|[Uu]nsere?n?|[Mm]eine?n?) )?\\p{Lu}[\\p{L}-]{3,}) (?:neu machen|erneuern|renovieren|(?:soll|m[üu](?:ss|ß))\\p{L}* neu gemacht werden|(?:ist|sind|sieht|sehen) ${STATE})`,
].join("|");

const FRENCH_VERB = "\\p{L}{3,}(?:er|ir|re)(?!\\p{L})";
const FRENCH_ONE = "(?:(?:les?|la|notre|nos|m[ao]n|mes) |l['’])\\p{L}{4,}";

const ALBANIAN_VERB = "me (?:[eiu] )?\\p{L}{2,}";

export const SPOKEN_OF: Rewording = [
  [
    new RegExp(
      `(?<!\\p{L})(?:${GERMAN_THING})[^\\p{L}\\d]{1,4}(?:(?:[Bb]itte|[Ee]inmal|[Ee]rst(?:mal)?|[Zz]uerst|[Zz]unächst|[Uu]nd zwar|[Aa]lso) )*(\\p{L}${GERMAN_VERB}(?:,| und)(?: dann| danach| anschlie(?:ss|ß)end)? \\p{Ll}${GERMAN_VERB})`,
      "gu",
    ),
    "$1$2 $3",
  ],
  // "Fasada është e ndyrë. Duhet me pastru edhe me ly"
  [
    new RegExp(
      `(?<!\\p{L})(?:(?:me )?(?:rregullu|meremetu|rinovu) |(?=\\p{L}{4,} [ëeao]sht[ëe]? ))(\\p{L}{4,})(?: [ëeao]sht[ëe]? ${STATE})?[^\\p{L}\\d]{1,4}(?:(?:nj[ëe]her[ëe]|s[ëe] pari|fillimisht|duhe[tn]) )*(${ALBANIAN_VERB})(?:,| e| edhe| dhe)*(?: pastaj| mandej)? (${ALBANIAN_VERB})(?=\\s*(?:[.,;:!?(\\n]|$))`,
      "giu",
    ),
    "$1 $2 edhe $3",
  ],
];

/** "Refaire la façade : d'abord nettoyer, ensuite peindre" */
export const SPOKEN_OF_IN_FRENCH: Rewording = [
  [
    new RegExp(
      `(?<!\\p{L})(?:(?:refaire|r[ée]nover|rafra[iî]chir) |(?=${FRENCH_ONE} (?:est|sont) ))(${FRENCH_ONE})(?: (?:est|sont) ${STATE})?[^\\p{L}\\d]{1,4}(?:(?:d['’]abord|il fau(?:t|drait)|merci de|veuillez|donc|les?|la) )*(${FRENCH_VERB})(?:,| et| puis)+(?: ensuite| puis| apr[èe]s)? (${FRENCH_VERB})(?=\\s*(?:[.,;:!?(\\n]|$))`,
      "giu",
    ),
    "$2 et $3 $1",
  ],
];
