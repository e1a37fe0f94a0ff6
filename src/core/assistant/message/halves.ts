// Things that share a word: "Wand- und Bodenfliesen", "carrelage mural et au sol", "dyer të brendshme dhe të jashtme".

import { isCleaning } from "../library/index.ts";
import { says } from "../words/lexicon.ts";
import { type Rules, reworded } from "../words/reworded.ts";
import { removes } from "./roles.ts";

/** What both are. A firm's "Maler- und Gipserarbeiten" stay one trade. */
const ENDS =
  "(?:fliesen|platten|t[üu]r(?:en)?|fenster|tore?|rahmen|anstriche?|bel[äa]ge?|verkleidung(?:en)?|d[äa]mmung|lampen|leuchten)";
const ROOMS = "(?:zimmer|r[äa]ume?|b[üu]ros?|geschosse?)";
const AND = "(?: (?:und|oder|sowie|u\\.|bzw\\.|beziehungsweise|&|\\+) | ?/ ?)";
const NUMBER = "\\d{1,3}(?:[.,]\\d+)?";
const UNIT = "(?:m²|m2|qm|Quadratmeter|Stück|Stk\\.?)(?!\\p{L})";
const OTHER = `(?:${NUMBER} ?(?:${UNIT} )?)?(?:(?:neuen?|die|das|der) )?`;
const HALF = new RegExp(
  `(?<![\\p{L}-])(\\p{L}{3,})-(?=(?:(?:, ?|${AND})${OTHER}\\p{L}{3,}-)*${AND}${OTHER}\\p{L}{3,}?(${ENDS}|${ROOMS})(?![\\p{L}-]))`,
  "giu",
);
/** "Parkett im Wohn- und Esszimmer": one floor, but not where each has its size */
const IN_ROOMS = new RegExp(
  `(?<=(?<!\\p{L})im )(\\p{L}{3,})- (?:und|&|\\+) (?=\\p{L}{3,}?(${ROOMS})(?![\\p{L}-])(?! ?\\(| je(?:weils)? |, je(?:weils)? ))`,
  "giu",
);
const JOINT = new RegExp(
  `(?<=\\p{L}{3}(${ENDS}))(?: (?:u\\.|&|\\+) | ?/ ?)(?=\\p{L}{3,}\\1(?!\\p{L}))`,
  "giu",
);

/** "Boden- und Wandfliesen verlegen, 6 m² und 20 m²", "…: Wand 20 m², Boden 6 m²" */
const EACH = new RegExp(
  `(?<!\\d ?(?:${UNIT} )?)(?<!\\p{L})(\\p{L}{3,}?)(${ENDS}) und (\\p{L}{3,}?)\\2((?: \\p{L}+){0,4})(?:,|:| \\() ?(\\p{L}{3,} )?(${NUMBER}) ?(${UNIT})?(?:,| und| bzw\\.| ?/) (\\p{L}{3,} )?(${NUMBER}) ?(${UNIT})?(?![\\p{L}\\d]| ?[x×])\\)?`,
  "giu",
);
function withSizes(said: string, ...found: (string | undefined)[]): string {
  const [one = "", end = "", other = "", behind = "", first, size, unit, last, more, its] = found;
  const isOf = (half: string, name = half) => name.toLowerCase().startsWith(half.toLowerCase());
  const isTurned = first !== undefined && isOf(other, first) && isOf(one, last);
  if (!isTurned && !(isOf(one, first) && isOf(other, last))) return said;
  const usual = /fliesen|platten|anstrich|bel|d.mmung/i.test(end) ? "m²" : "Stück";
  const sizes = [`${size} ${unit ?? its ?? usual}`, `${more} ${its ?? unit ?? usual}`];
  const [its1, its2] = isTurned ? sizes.toReversed() : sizes;
  return `${its1} ${one}${end} und ${its2} ${other}${end}${behind}`;
}

/** "Wand- und Bodenfliesen abschlagen", "Innen- und Außentüren lackieren": one work for both */
const BOTH = new RegExp(
  `(?<!\\p{L})(\\p{L}{3,}?)(${ENDS}) und (?=\\p{L}{3,}?\\2(?!\\p{L}))`,
  "giu",
);
function together(said: string, half: string, end: string, at: number, text: string): string {
  const [before = ""] = text.slice(0, at).split(CLAUSE).slice(-1);
  const [behind = ""] = text.slice(at + said.length).split(CLAUSE);
  const doing = before + behind;
  const isOne = removes(doing) || isCleaning(doing) || says("repair", doing) || PAINTS.test(doing);
  return isOne && !ONE.test(end) ? `${half}${end}/` : said;
}
/** "Garagentor und Gartentor" are two. */
const ONE = /^(?:t[üu]r|tor|anstrich|verkleidung)$/i;
const CLAUSE = /[.,;:!?\n]/;
const PAINTS = /lackier|streich|gestrich|schleif|geschliff/i;

/** "Wandfliesen 20, Bodenfliesen 10", but not "Bodenfliesen 60, grau, 20 m²" */
const BARE =
  /(?<=(?<!\p{L})(?:(?:wand|boden)(?:fliesen|platten)|carrelage (?:mural|(?:au |de |du )?sol)|fa[ïi]ence|pllaka (?:muri|dyshemeje)) ?:? )(\d{1,3}(?:,\d+)?)(?=\s*(?:$|[;)]|[.,](?!\d)|(?:und|et|dhe) \p{L}))(?!(?:(?!fliesen|platten|carrelage|pllaka|fa[ïi]ence)[^.\n])*\d ?(?:m²|m2|qm))/gimu;

const SIDE =
  "(?:mura(?:l|ux)|(?:(?:de |du |des |au |aux |pour |sur )?(?:les? )?(?:murs?|sols?)))(?!\\p{L})";
/** What goes is one work: "Démolition de l'ancien carrelage au sol et aux murs" */
const STAYS =
  "(?<!(?:d[ée]mol|d[ée]pos|enl[eè]v|retir|arrach|cass|ancien|vieux|he[kq]|hjek|largo|vjet|pei[gn]|vern|laqu|nettoy|r[ée]par|lye|(?<!\\p{L})ly(?!\\p{L})|ngjyr)[^.\\n]{0,40})(?![^.,\\n]*(?:pei[gn]|vern|laqu|nettoy|r[ée]par|enlever|d[ée]poser))";
const TILES = new RegExp(`${STAYS}(?<!\\p{L})(carrelages?) (${SIDE}) et (?=${SIDE})`, "giu");
const WHERE = "(?:p[ëe]r |n[ëe] |t[ëe] |[ei] )?(?:mur|dysheme)";
const SIDES = new RegExp(
  `${STAYS}(?<!\\p{L})(pllaka\\p{L}*) (${WHERE}\\p{L}*) e?dhe (?=${WHERE})`,
  "giu",
);
const OUTWARD = "(?:(?:int|ext)[ée]rieures|t[ëe] (?:brendshme|jashtme))";
const DOORS = new RegExp(
  `${STAYS}(?<!\\p{L})((?:portes|fenêtres|dyer\\p{L}*|dritare\\p{L}*)(?: t[ëe] reja)?) (${OUTWARD}) (et|e?dhe) (?=${OUTWARD})`,
  "giu",
);

/** "Wand- und Deckenflächen" are walls and ceilings. */
const SURFACES = new RegExp(
  `(?<!\\p{L})(wand|decken)-${AND}(wand|decken)fl[äa]chen?(?!\\p{L})`,
  "giu",
);
const surface = (half: string) => (/^w/i.test(half) ? "Wände" : "Decken");

const HALVES: Rules = [
  [SURFACES, (_, one, other) => `${surface(one)} und ${surface(other)}`],
  [IN_ROOMS, "$1$2/"],
  [HALF, (_, half, end) => half + end.toLowerCase()],
  [JOINT, " und "],
  [EACH, withSizes],
];
const KINDS: Rules = [
  [TILES, "$1 $2 et $1 "],
  [SIDES, "$1 $2 dhe $1 "],
  [DOORS, "$1 $2 $3 $1 "],
  [BARE, "$1 m²"],
];

/** Each with its whole name */
export const inWholeWords = (text: string) =>
  reworded(reworded(text, HALVES).replace(BOTH, together), KINDS);

const KIND = new RegExp(
  `\\p{L}{3}(${ENDS})(?!\\p{L})|(?<!\\p{L})(carrelages?|pllaka|portes|dyer)(?!\\p{L})`,
  "iu",
);
/** What two things have in common: "fliesen" */
export function kindOf(text: string): { kind: string; at: number } | undefined {
  const found = KIND.exec(text);
  return found ? { kind: (found[1] ?? found[2] ?? "").toLowerCase(), at: found.index } : undefined;
}
