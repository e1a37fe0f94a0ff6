// What Albanians say around a figure. Only the figure stays, behind its thing: "parketi, 50 m²".

import { isFacade, isVerb } from "../../library/index.ts";
import { form, says } from "../../words/lexicon.ts";
import { COUNT, isNumber, numberOf } from "../../words/quantities.ts";
import { type Rewording, reworded } from "../../words/reworded.ts";
import { norm, words } from "../../words/text.ts";
import { isThing, namesPlace } from "../roles.ts";

const ABOUT =
  "(?:~|plus[- ]minus|\\+ ?/ ?-|rreth|nja|afro|af[ëe]r|diku(?: te)?|dikun|dikah|dikur(?: te)?|(?<!jo )mbi|p[ëe]raf[ëe]rsisht|af[ëe]rsisht|tahminisht|ca\\.?|cirka|pak a shum[ëe])";
const UNIT = "(?:m[²³23]?|qm|met[ëe]?r[aë]?|cop[ëea]?)(?!\\p{L})";
/** "Rreth 40 m²", "4 x 5 m" */
export const AMOUNT = `(?:${ABOUT} )*\\d[\\d.,]*(?: x \\d[\\d.,]*)? ?${UNIT}`;
/** What may follow an amount without being counted */
const JOINT =
  "(?:e?dhe|e|si|me|p[ëe]r|n[ëe]|t[ëe]|pas|para|krejt|gjith\\p{L}*|secil\\p{L}*)(?!\\p{L})";
const IN_ALL = "(?:gjithsejt?|n[ëe] total|krejt bashk[ëe]|(?<=, )krejt|t[ëe] gjitha bashk[ëe])";
// biome-ignore format: a line each
const FIGURES: Rewording = [
  // "40 m/2"
  [/(?<=\d ?)m ?[/^] ?([23])(?!\d)/gu, "m$1"],
  [/(?<=\d ?)(?:(?:m|met\p{L}{0,3}) (?:ka?t?r\p{L}{1,5}|ka\p{L}{2,5}r|kv|k[uv]adrat)|k[uv]adrat)[ëea]?(?!\p{L})/giu, "m²"],
  [/(?<=\d ?)(?:metra linear[ëe]?|ml)(?!\p{L})/giu, "m"],
  [/(?<=\d ?)(?:(?:m|met\p{L}{0,3}) )?kub[ëei]?(?!\p{L})/giu, "m³"],
  // "~20 m", "muret = 40 m²", "në sallon: 57 m"
  [new RegExp(`(?<=\\p{L}\\)?) ?[:=] ?(?=${AMOUNT}\\s*(?:[.,;!?)]|$| (?:${JOINT})))`, "gimu"), ", "],
  // "Me 15 euro metrin katror"
  [/(?:,? ?(?<!\p{L})me )?(?<![\d.,])(\d[\d.,]*) € (?:p[ëe]r |n[ëe] )?metrin k\p{L}{2,6}r(?!\p{L})/giu, " $1 €/m²"],
  // "7 me 6 metra"
  [/(?<![\d.,])(\d{1,2}(?:[.,]\d+)?) (?:me|her[ëe]) (\d{1,2}(?:[.,]\d+)?) ?(?:m|metra)(?![\p{L}²³\d])/giu, "$1 x $2 m"],
  // "Salloni 7x6", but "pllaka 60x60" or "10x10, 40 m²"
  [/(?<!\p{L}|[\d.,x×*] ?)(\d(?:[.,]\d+)?) ?[x×*] ?(\d(?:[.,]\d+)?)(?! ?(?:[€\p{L}²³\dx×*]|[.,]\d)|[^.;\n]*m[²23])/giu, "$1 x $2 m"],
  [/(?<![\d.,])(\d{1,2}(?:[.,]\d+)?) ?[x×*] ?(\d{1,2}(?:[.,]\d+)?) ?(?:m|metra)(?![\p{L}²³\d])/giu, "$1 x $2 m"],
  [/(?<![\d.,])(\d{1,2}(?:[.,]\d+)?) ?(?:m|metra) (?:(?:i|e|t[ëe]) )?gjat\p{L}*,? (?:e?dhe|e) (\d{1,2}(?:[.,]\d+)?) ?(?:m|metra) (?:(?:i|e|t[ëe]) )?gjer\p{L}*/giu, "$1 x $2 m"],
  // "Terrasën - 52 m²" is one work.
  [new RegExp(`(?<=\\p{L}{3}) ?[-–] (?=${AMOUNT})`, "giu"), ", "],
  // "30 metra gjatësi"
  [/(?<=\d ?(?:m|metra)) gjat[ëe]?si(?!\p{L}| (?:dhe |edhe |e |me )?\d)/giu, ""],
  [new RegExp(`,? ?(?<!\\p{L})(?:(?<=\\p{L} |, )(?:b[ëe]het|osht|[ëe]sht[ëe]) fjala?[ëe]? p[ëe]r|(?:me|n[ëe] nj[ëe]) sip[ëe]rfaqe(?: prej| nga)?|sip[ëe]rfaqja(?: [ëe]sht[ëe]| osht)?) (?=(?:${ABOUT} )*${COUNT})`, "giu"), ", "],
  // "Tapetat, krejt bëhen 65 m²"
  [/(?<=, )krejt (?:b[oëe]h[ei]n|dalin|jan[ëe]?|jon) (?=\d|rreth)/giu, ""],
  // "Llambat, gjithsej 7", "llambat krejt bashkë 4", "llambat, 7 gjithsej"
  [new RegExp(`(?<=\\p{L}{3})(?:,? ${IN_ALL}|, (?:i kemi|i kam|jan[ëe]?|jon)) (\\d{1,3})(?: cop[ëea])?(?=\\s*(?:[;!?)]|[.,](?!\\d)|$)| (?:e?dhe|si dhe|e|pastaj) )`, "gimu"), ", $1 copë"],
  [new RegExp(`(?<=\\p{L}{3}),? (\\d{1,3})(?: cop[ëea])? ${IN_ALL}(?!\\p{L}| \\d)`, "giu"), ", $1 copë"],
  // "Barin, oborri është 300 m²"
  [new RegExp(`(?<=,) (?:(?:oborri|kopshti) (?=\\p{L}))?(?:jan[ëe]?|jon|[ëe]sht[ëe]|osht|asht) (?=${AMOUNT}(?! (?!${JOINT})\\p{L}))`, "giu"), " "],
  [new RegExp(`(?<!\\p{L}|rreth e )(?:${ABOUT} )+(?=${COUNT})`, "giu"), "rreth "],
];

/** "Parketi, dalin 50 m²", "dimensionet 4 x 5 m": what only leads to the figure */
const LEADING = new RegExp(
  `(?<=\\p{L}{2}\\)?)(?<!(?:^|[.!?]\\s*)${form("greeting")}(?: \\p{L}+){0,2}), ((?:\\p{L}+ ){1,3})(?=${AMOUNT}(?! (?!${JOINT})\\p{L}))`,
  "gimu",
);
const isLeading = (word: string) =>
  !isThing(word) &&
  !isFacade(word) &&
  !isVerb(word) &&
  !namesPlace(word) &&
  !/^(?:jashte?|m?brenda)$/.test(word) &&
  !(
    [
      "dimension",
      "wet",
      "where",
      "and",
      "each",
      "first",
      "other",
      "total",
      "together",
      "around",
      "article",
      "link",
    ] as const
  ).some((list) => says(list, word));
const withoutLeading = (letter: string) =>
  letter.replace(LEADING, (said, between: string) =>
    words(between).every((word) => isLeading(word) || word.length < 2) ? ", " : said,
  );

/** "Sa kushton lyerja e mureve? Bëhen 45 m²", "… Sipas planit 34 m.": a sentence that tells only the size of the one before */
const SIZE_AFTER = new RegExp(
  `(?<=(?:^|[.!?;:\\n]) ?[^.!?;:\\n\\d]{8,}\\p{L}{2}\\)?)\\s*[.?!][\\s,]+((?:\\p{L}+,? ){0,5})(${AMOUNT})(?=\\s*(?:[.;!?](?!\\d)|\\n|$))`,
  "giu",
);
const LEADS =
  /^(?:[ei]|te|rreth|per|prej|nga|jane?|eshte|behe[nt]|dalin|del|vijne|flasim|fjal\p{L}*|gjithsejt?|krejt|total|kom|besoj|qe|mas[ae]t?|siperfaq\p{L}*|gjatesi\p{L}*|sipas|planit|kam|kemi|matur|matje\p{L}*|aty|vetem)$/u;
const withSizes = (letter: string) =>
  letter.replace(SIZE_AFTER, (said, leading: string, amount: string) =>
    words(leading).every((word) => LEADS.test(word)) ? `, ${amount}` : said,
  );

/** "Muret 20 m² dhe tavani 15 m², gjithsej 35 m²" adds them up, "parketi, gjithsej 50 m²" is only that. */
const TOTAL = new RegExp(`,? (?<!\\p{L})${IN_ALL} (?=${AMOUNT})`, "giu");
const TOTAL_BEHIND = new RegExp(`,? ?(${AMOUNT}) gjithsejt?(?!\\p{L})`, "giu");
const AND = /,|(?<!\p{L})(?:dhe|e?dhe|e)(?!\p{L})/iu;

function withoutTotals(written: string): string {
  const letter = written.replace(TOTAL_BEHIND, ", gjithsej $1");
  return letter.replace(TOTAL, (said, at: number) => {
    const line =
      letter
        .slice(0, at)
        .split(/[\n;:]|[.!?] /)
        .at(-1) ?? "";
    const own = (line.split(/\d[\d.,]* ?\S+/u).at(-1) ?? "").replace(
      /^[\s,)]*(?:si )?(?:e?dhe )?/iu,
      "",
    );
    const before = line.match(new RegExp(AMOUNT, "giu")) ?? [];
    return AND.test(own) || before.length > 1 ? said : ", ";
  });
}

/** "Pesëdhjetë metra", "llambat, gjithsej katër" */
const IN_LETTERS = new RegExp(
  `(?<!\\p{L})\\p{L}{2,}(?= (?:met\\p{L}{1,3}|m[²2³3]?|cop[ëea]?|k[uv]adrat|${IN_ALL})(?!\\p{L}))|(?<=(?<!\\p{L})${IN_ALL} )\\p{L}{2,}`,
  "giu",
);
export const withDigits = (letter: string) =>
  letter.replace(IN_LETTERS, (word) =>
    isNumber(norm(word)) ? String(numberOf(norm(word))) : word,
  );

/** "54 + 13 m²" */
const ADDED = /(?<![\d.,+]\s?)(\d+(?:,\d+)?(?: ?\+ ?\d+(?:,\d+)?)+)(?= ?m[²2³]?(?!\p{L}))/giu;
const added = (letter: string) =>
  letter.replace(ADDED, (row) => {
    const sum = row
      .split("+")
      .reduce((sum, part) => sum + Number(part.trim().replace(",", ".")), 0);
    return String(Math.round(sum * 100) / 100).replace(".", ",");
  });

/** "31 m² - heqja e tapisonit", on a line of its own */
const SIZE_FIRST = new RegExp(
  `((?:^|[;\\n]) *(?:(?:[-–+*•]|\\d+[.)]) +)?)(${AMOUNT}) ?[-–] (\\p{L}[^;\\n,\\d]{4,60}?)(?=\\s*(?:[;\\n]|$))`,
  "gimu",
);

export function withFigures(letter: string): string {
  const plain = reworded(added(letter), FIGURES).replace(SIZE_FIRST, "$1$3, $2");
  return withoutLeading(withoutTotals(withSizes(plain)));
}
