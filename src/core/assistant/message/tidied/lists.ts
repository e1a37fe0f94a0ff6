// Lists, forms and chats, as they are copied: each line of a list begins with one mark.

import { form } from "../../words/lexicon.ts";
import type { Rewording } from "../../words/reworded.ts";
import { oneOf } from "../../words/text.ts";
import { BULLET, INTRO } from "../marks.ts";

/** "2. Stock", "1. März" */
const ORDINAL = `${oneOf(`
  stock, stockwerk, etage, eg, og, ug, (?:ober|unter|erd)?geschoss, [ée]tage, kati?n?, januar, februar, m[äa]rz, april, mai, juni, juli, august,
  september, oktober, november, dezember, janvier, f[ée]vrier, mars, avril, juin, juillet, ao[ûu]t, septembre, octobre,
  novembre, d[ée]cembre, janar, shkurt, prill, maj, qershor, korrik, gusht, shtator, tetor, n[ëe]ntor, dhjetor`)}(?!\\p{L})`;

/** "1. Rollrasen 2. Zaun 20 m 3. Hecke", on one line */
const IN_A_LINE = [2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12].map((n): [RegExp, string] => [
  new RegExp(
    `,? ${n}\\. (?<=^ *${n - 1}\\. [^\\n]*\\S ${n}\\. )(?!${ORDINAL})(?=\\p{L}|\\d)`,
    "gimu",
  ),
  `\n${n}. `,
]);

const POSITION = "Pos(?:ition)?\\.? ?\\d[\\d.]*(?: ?[:)] | (?=\\p{Lu}|\\d))";

/** "Küche: 10 m² Fliesen" */
const PLACE_WITH_WORK =
  "(?:\\d\\. )?\\p{L}[^.,:;!?\\n]{1,40}: ?\\d[\\d.,]* (?=(?:[^\\s.,:]{1,3} )*\\p{L}{3})[^.,:;!?\\n]*";
const PLACES = `${PLACE_WITH_WORK}(?:, ${PLACE_WITH_WORK})*`;

// biome-ignore format: a line each
export const LISTS: Rewording = [
  // "Danke. Gruss Sandra.": behind the last one nothing follows.
  [/(?<=\p{L}{3})[.!]+\s*$/u, ""],
  // "[12.01.27, 18:22:10] Beat Kunz: Hoi", as chats are copied
  [/^\[?(?=[^\]\n]{0,12}\d:\d\d)[\d.:/, ]{10,22}\]?(?: -)? ([^:\n]{2,40}): /gmu, "Von: $1\n"],
  // As the forms of web pages write it
  [/^ *(?:Nachricht|Anliegen|Message|Demande|Mesazhi?) ?: (?=\S)/gimu, ""],
  // "Vous faites les façades ? La mienne …"
  [/(?<=\S) (?=[?!])/g, ""],
  // "Küche: 10 m² Fliesen, Wohnzimmer: 25 m² Parkett": each place has its own work.
  [new RegExp(`(?<=(?:^|[.!?] )${PLACES}), (?=${PLACES}(?:[.!?]|$))`, "gimu"), "\n"],
  // "Pos. 1: 3 Türen Pos. 2: 14 m² Laminat", as copied from a PDF
  [new RegExp(`,? (?=${POSITION})(?:(?<=${POSITION}.*)|(?=.+${POSITION}))`, "gu"), "\n"],
  [new RegExp(`(?<=:) ?1\\. (?!${ORDINAL})(?=[\\p{L}\\d][^\\n]* 2\\. (?!${ORDINAL})[\\p{L}\\d])`, "giu"), "\n1. "],
  ...IN_A_LINE,
  // "- Rinne", "2. Ziegel", "b) Kamin", "Pos. 3: Gaube", but not "2. Stock 4 Fenster"
  [new RegExp(`^ *(?:[-–*•·]|\\(?\\d{1,2}(?:\\.?\\)|\\.(?!\\s+(?!kat)${ORDINAL}))|0\\d(?= \\p{L})|[a-h]\\)|(?:Pos(?:ition)?\\.?|Los) ?\\d[\\d.]*(?: ?[:)])?)\\s+(?=\\p{L}|\\d)`, "gimu"), BULLET],
  // "- Trennwand: 34 m²," and the next one: what parts them says nothing.
  [new RegExp(`(?<=^${BULLET}.*[^\\s.,;:!?])[.,;]+ ?(?=\\n(?:${BULLET}|\\n)|(?![^]))`, "gmu"), ""],
  // "Wir suchen jemanden für die Trockenbauarbeiten. Es geht um:"
  [/(?<=\p{L}{3})[.!]\s+(?:es (?:geht|handelt sich|ginge) um|il s['’]agit d(?:e|['’])|b[ëe]het fjal[ëe] p[ëe]r) ?:/giu, ":"],
  [/:\s*$/gm, `:${INTRO}`],
  // "Steckdosen: 6, Schalter: 3"
  [/(?<=\p{L}{4}) ?:(?= \d{1,3}[,;] \p{L}{4,} ?: \d{1,3}(?:[,;.\s]|$)(?! ?m))|(?<=\p{L}{4} ?: \d{1,3}[,;] \p{L}{4,}) ?:(?= \d{1,3}(?:[,;.\s]|$)(?! ?m))/gu, ""],
  // "Blocs-portes : 3 u"
  [/(?<=\d ?)u(?=\s*$)/gimu, "Stk"],
  // "Trennwand, doppelt beplankt, mit Dämmung: 34 m²": what it is made with has no size of its own.
  [new RegExp(`^(${BULLET}?[^,:\\n\\d]+), ((?:[^,:\\n\\d]+, )*(?:mit|inkl\\.?|inklusive|ohne|avec|sans|pa|me(?! [eiu] )) [^,:\\n\\d]+?)(?: ?:|,) (\\d[\\d.,]* ?(?:m²|m2|qm|m|lfm|ml))(?=[ .]*$)`, "gimu"), "$1 $3 ($2)"],
  // "Bad fliesen inkl. Abdichtung, 20 m²"
  [new RegExp(`^(${BULLET}?[^,:\\n\\d]+?) ((?:inkl\\.?|inklusive|samt|y compris|p[ëe]rfshir[ëe]) [^,:\\n\\d]+?)(?: ?:|,)? (\\d[\\d.,]* ?(?:m²|m2|qm|m|lfm|ml|stück|stk|pièces|cop[ëe]))(?=[ .]*$)`, "gimu"), "$1 $3 ($2)"],
  // "Parquet, chêne massif : 22 m²"
  [/(?<=,[^:\n]*) ?: (?=\d[^\n:,]*$)/gmu, ", "],
  // "Travaux : pose de portes", "Nombre : 4"
  [/(?<=\p{L})[ .]*\n(?:Nombre|Quantit[ée]|Qt[ée]|Anzahl|Stückzahl|Menge|Sasia|Numri) ?: ?(\d{1,3})(?=\s*$)/gimu, ", $1 Stück"],
  // "Installer les prises (6 au total)"
  [/(?<=\(\d{1,3}) (?:au total|en tout|insgesamt|gesamt|gjithsej)(?=\))/giu, " Stück"],
  // "Türen der Kabinen streichen (8 Türen)", "repeindre les portes des cabines (8 portes)", but not "20 Meter Zaun und die Hecke (32 Meter)"
  [new RegExp(`(?<!\\p{L}|\\d ?)(?!${form("rooms", "home", "place", "wall", "time")})(\\p{L}{4,}?)(\\p{L}{0,2} [^.,;:!?()\\d\\n]*\\(\\d{1,3}) \\1\\p{L}{0,2}(?=\\))`, "giu"), "$1$2 Stück"],
  // "Pouvez-vous chiffrer les points suivants : 2 lavabos et 3 portes"
  [/(?<=(?<!\p{L})(?:suivante?s|ci-dessous|pr[ée]vus|à (?:faire|réaliser|prévoir)|folgendes?|folgende (?:arbeiten|punkte|positionen|leistungen)|t[ëe] m[ëe]poshtme)) ?: ?(?=[\p{L}\d])/giu, `:${INTRO}\n`],
  // "• Trennwand 4 x 2,75 m, doppelt beplankt, mit Dämmung": how it is made
  [new RegExp(`^(${BULLET}(?:[^,:\\n]|,(?=\\d))*\\d ?(?:m²|m2|qm|m|lfm|ml|stk|stück)), ((?:[^,\\d\\n]+, )*(?:mit|inkl\\.?|ohne|avec|sans) (?!\\p{L}*(?:gerüst|[ée]chafaud))[^,\\d\\n]+)$`, "gimu"), "$1 ($2)"],
  // "Laminat in folgenden Räumen:", "parquet dans les pièces suivantes :"
  [/ (?:in|für|an|dans|pour|n[ëe]) (?:(?:den|die|les|k[ëe]to) )?(?:folgenden? \p{L}+|\p{L}+ suivante?s|dhoma(?: n[ëe] vazhdim)?)(?=\s*:)/giu, ""],
  // "1) Rinne reinigen 2) Ziegel ersetzen", but not "Fenster (insgesamt 12) putzen"
  [/(?<=\s)(?<!\([^()\n]*)\d{1,2}\)\s+/g, `\n${BULLET}`],
];
