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

/** How a thing is, before what somebody wants done to it: "… ist von 1978 und wir möchten" */
const thenWished = (is: string, and: string, wish: string) =>
  `( (?:${is}) [^.,:;!?\\n]{2,40}(?:[.,]|(?= ${and} )) ?(?: ?${and} )?(?:${wish}) )`;

export const SPOKEN_OF: Rewording = [
  // "Unser Bad ist alt und wir möchten es sanieren": the thing in place of "es"
  [
    new RegExp(
      `(?<!\\p{L})(?:(?:[Uu]nsere?|[Mm]eine?|[Dd](?:er|ie|as))(?: \\p{Ll}+)? )?(\\p{Lu}[\\p{L}-]{2,})${thenWished("ist|sind|sieht|sehen", "und", "(?:[Ww]ir|[Ii]ch) (?:m[öo]cht|woll|will|würd)\\p{L}*")}(?:es|sie|ihn|das|die|den) (?:gerne? )?(?=(?:\\p{Ll}+ )*${GERMAN_VERB})`,
      "gu",
    ),
    "Das$2$1 ",
  ],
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
  // "Notre salle de bain date de 1978 et nous aimerions la refaire"
  [
    new RegExp(
      `(?<!\\p{L})((?:les?|la|notre|nos|m[ao]n|mes) \\p{L}{3,}(?: de bains?)?)${thenWished("est|sont|date(?:nt)?", "et", "(?:nous|je|on) (?:aimer|voudr|souhait)\\p{L}*")}(?:les? |la |l['’])(${FRENCH_VERB})`,
      "giu",
    ),
    "$1$2$3 $1",
  ],
  [
    new RegExp(
      `(?<!\\p{L})(?:(?:refaire|r[ée]nover|rafra[iî]chir) |(?=${FRENCH_ONE} (?:est|sont) ))(${FRENCH_ONE})(?: (?:est|sont) ${STATE})?[^\\p{L}\\d]{1,4}(?:(?:d['’]abord|il fau(?:t|drait)|merci de|veuillez|donc|les?|la) )*(${FRENCH_VERB})(?:,| et| puis)+(?: ensuite| puis| apr[èe]s)? (${FRENCH_VERB})(?=\\s*(?:[.,;:!?(\\n]|$))`,
      "giu",
    ),
    "$2 et $3 $1",
  ],
];
