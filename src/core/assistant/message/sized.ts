// German letters tell the size of a work in many places: "Umfang: 40 m²" below it, "8 m² vorne und 12 m² hinten", or
// before it. Here each gets the place where the other steps look for it, behind what is done.

import { isVerb } from "../library/index.ts";
import { form } from "../words/lexicon.ts";
import { COUNT, unitNamed } from "../words/quantities.ts";
import { type Rewording, type Rules, reworded } from "../words/reworded.ts";
import { folded, norm, words } from "../words/text.ts";
import { isPlace, isThing, namesSurface, serviceIn } from "./roles.ts";

const SMALL =
  "zwei|drei|vier|fünf|sechs|sieben|acht|neun|zehn|elf|zwölf|(?:drei|vier|fünf|sech|sieb|acht|neun)zehn|zwanzig|dreißig|dreissig|vierzig|fünfzig|sechzig|siebzig|achtzig|neunzig";
const NUMBER = `(?:\\d+(?:[.,]\\d+)?|(?:${SMALL})(?!\\p{L}))`;
const UNIT =
  "(?:m²|m2|m³|m3|qm|cbm|lfm|(?:quadrat|kubik|lauf|laufende[rn]? )?metern?|m|stück|stk\\.?)(?![\\p{L}\\d²³])";
const ABOUT =
  "(?:(?:ca\\.?|circa|etwa|rund|ungefähr|grob|bummelig|maximal|höchstens|mindestens|vielleicht|geschätzt|schätzungsweise|nach meiner (?:messung|schätzung)|laut plan|sagen wir|so|um die|gut|knapp|insgesamt|gesamt|alles in allem|in summe|dann|das wären|es sind) )*";
const PRODUCT = `${NUMBER}(?: ?m)? ?(?:[x×*]|mal|auf) ?${NUMBER} ?${UNIT}`;
const SIZE = `${ABOUT}(?:${PRODUCT}|${NUMBER} ?${UNIT})`;

const AREA = "(?:m²|m2|qm)(?![\\p{L}\\d])";
const SIDE =
  "(?:(?:im |in der )?(?:vorne?|hinten|seitlich|links|rechts|oben|unten|innen|au(?:ss|ß)en|mitte|erdgeschoss|obergeschoss|untergeschoss|dachgeschoss|zwischengeschoss|EG|OG|UG|DG|[1-4]\\. ?(?:OG|stock)))(?!\\p{L})";
const JOINT = "(?:,? (?:und|sowie|plus) |, ?| ?\\+ ?| )(?:dann |einmal |noch )*";
/** "Vorne 8 m² und hinten 12 m²", "8 m² vorne, 12 m² hinten" */
const ON_SIDES = new RegExp(
  `(?<!\\p{L})(?:${SIDE}:? ${ABOUT}\\d+(?:[.,]\\d+)? ?${AREA}(?:${JOINT}${SIDE}:? ${ABOUT}\\d+(?:[.,]\\d+)? ?${AREA})+|(?:einmal )?\\d+(?:[.,]\\d+)? ?${AREA} ${SIDE}(?:${JOINT}${ABOUT}\\d+(?:[.,]\\d+)? ?${AREA} ${SIDE})+)`,
  "giu",
);
/** "Putz innen 400 m², außen 260 m²": inside and outside are two services of it. */
const IN_OR_OUT =
  "((?:(?:von |à l['’])?(?:innen|au(?:ss|ß)en|(?:int|ext)[ée]rieure?)|m?brenda|jasht[ëe]?)(?!\\p{L}))";
const AND = `(?:,| ${form("and")}) `;
const IN_AND_OUT: Rules = [
  [new RegExp(`(${SIZE}) ${IN_OR_OUT}${AND}(${SIZE}) ${IN_OR_OUT}`, "giu"), "$2 $1, $4 $3"],
  [
    new RegExp(
      `(\\p{L}{4,}(?: \\p{L}+){0,2})[:,]? ${IN_OR_OUT}:?(?: (${SIZE}))?${AND}${IN_OR_OUT}[:,]? (${SIZE}|${NUMBER})(?=\\s*(?:[.,;!?\\n]|$))`,
      "gimu",
    ),
    (said, work = "", one = "", size, other = "", more = "") => {
      const sides = [one, other].map((side) => side.replace(/^m(?=brenda)/iu, ""));
      const [first, second] = sides.map((side) => serviceIn(`${work} ${side}`));
      // But doors are painted on both sides.
      const isOfBoth = !size && /m²|m2|qm/iu.test(more);
      if (!first || !second || first === second || !(size || isOfBoth)) return said;
      // "Verputz innen und aussen 116 m²": how much of it is inside, nobody knows.
      const last = isOfBoth ? more.replace(/^\D*/u, "0-") : more;
      const unit = /\p{L}/u.test(more) ? "" : " m²";
      return `${work} ${sides[0]} ${size ?? last}, ${work} ${sides[1]} ${last}${unit}`;
    },
  ],
];
const EACH = new RegExp(`(\\d+(?:[.,]\\d+)?) ?${AREA}`, "giu");
function inAll(sizes: string, ...found: unknown[]): string {
  const [at, letter] = found.slice(-2) as [number, string];
  // "Vorne 8 m², hinten 12 m² Laminat"
  if (/^ \p{Lu}\p{Ll}/u.test(letter.slice(at + sizes.length))) return sizes;
  const sum = [...sizes.matchAll(EACH)].reduce((sum, [, size]) => sum + amount(size), 0);
  return written(sum, "m²");
}

/** "Die Einfahrt ist 40 m² groß und uneben. Bitte neu pflastern", "… Sie soll gepflastert werden" */
const PLACE_IS = `(?<=^|[.!?\\n] ?)((?:die|der|das|unsere?|meine?) \\p{L}{3,}) (?:ist|hat|misst) (${ABOUT}${NUMBER} ?${AREA})(?: gro(?:ss|ß))?(?:,? und (?!soll|m[üu]ss|${form("place", "wet", "balcony", "article")}|${COUNT})(?:\\p{L}+ ){0,2}\\p{L}{3,})?[.,;!]`;
const IT = "(?:sie|ihn|es|die|den|das)";
const SIZED_PLACES: Rewording = [
  `${PLACE_IS} (?:bitte|(?:wir|ich) (?:möchten?|wollen|will|würden?) ${IT}|könn(?:t?en sie|t?et? ihr) ${IT}) (?!(?:die|den|das|alle|eine?n?) )(?=(?:(?:\\p{L}+|\\d+ ?[cm]m) ){0,4}\\p{L}{3,}(?:en|ern|eln)(?:\\s*(?:[.,;!?\\n]|$)| und ))`,
  `${PLACE_IS} (?:sie|er|es|die|der|das) (?=(?:soll|m[üu](?:ss|ß))\\p{L}* )`,
].map((said) => [new RegExp(said, "gimu"), "$1 ($2) "]);
/** "7 Fenster putzen und oben 5" */
const MORE_THERE = new RegExp(
  `(?<![\\d.,])(\\d{1,3}) (\\p{Lu}\\p{L}+(?: \\p{Ll}+){0,4}),? und ${SIDE} (?:noch |weitere |auch )*(\\d{1,3})(?=\\s*(?:[.,;!?\\n]|$))`,
  "gu",
);

const LABEL =
  "(?:umfang|menge|anzahl|stückzahl|wie ?viel|grö(?:ss|ß)e|grö(?:ss|ß)enordnung|fläche|ausma(?:ss|ß)|fläche bzw\\. menge)";
/** "Umfang: 40 m²" below or behind what is done */
const LABELLED = new RegExp(
  `(?<=\\p{L}[^\\n\\d]*)(?:[.?!,]? *\\n[-*•]? *|[.?!,;]? +)(?:(?:der|die|das) )?${LABEL}(?: ?:| (?:ist|wäre|beträgt))? (${SIZE})`,
  "giu",
);
/** "Was: Fenster putzen" */
const TASK = /^([-*•] ?)?(?:leistung|was|arbeit|tätigkeit|auftrag|gewerk|aufgabe) ?: (?=\p{L})/gimu;
/** "Wir reden von 40 m²" */
const TALKED = new RegExp(
  `(?<!\\p{L})(?:wir (?:reden|sprechen) (?:hier |da )?(?:von|über)|(?:da |hier )?(?:reden|sprechen) wir (?:von|über)|(?:das|es) (?:dürften|müssten|werden) (?:wohl )?(?=[^.,\\n]* sein)|bitte(?: das| es)? sind|ich schätze|(?:nach)?gemessen (?:habe ich|haben wir)) (?=${SIZE})`,
  "giu",
);
/** "Macht ihr auch Türen ich hab 3 Stück", as people dictate */
const I_HAVE = new RegExp(
  `(?<=\\p{L}),? (?:ich hab(?:e)?|wir haben)(?: da| hier)* (${SIZE})(?=\\s*(?:[.,!?\\n]|$)| (?:und|au(?:ss|ß)erdem|dann|was|danke|rufen|das wäre)(?!\\p{L}))`,
  "giu",
);
/** "Die Hecke hat 20 m und muss …" */
const IS_AND = new RegExp(
  `(?<=\\p{L}) (?:hat|haben|misst|messen|ist|sind) (${SIZE})(?: groß| gross| lang)?,? und (?=(?:m[üu](?:ss|ß)|soll)\\p{L}* )`,
  "giu",
);
/** "Rindenmulch verteilen: etwa sechs Kubikmeter" */
const COLON = new RegExp(
  `(?<=^(?:\\d{1,2}[.)] ?)?[^\\n:\\d]{4,60}\\p{Ll}(?:en|ern|eln|ung)): (?=${ABOUT}(?:${SMALL}) ?${UNIT}[ .]*$)`,
  "gimu",
);
/** "Parkett – 20 m² – schleifen" */
const BETWEEN = new RegExp(`(?<=\\p{L}) [–—-] (${SIZE}) [–—-] (?=\\p{Ll}{4})`, "giu");
const LINE = "(?<=^(?:[-–*•+] ?|\\d[.)] ?|\\p{Ll}\\) ?)?\\p{L}[^\\n:.,;\\d()/]{2,40})";
const VERB_LAST =
  "(?=(\\p{Ll})\\p{Ll}{2,}(?:en|ern|eln)(?:[ .]*$|, (?:in|mit|aus|innen|weiß) [^\\n\\d]*$))";
/** "Parkett, 20 m², schleifen", "Parkett (20 m²): schleifen" */
const IN_LINE = new RegExp(
  `${LINE}(?:[:,] | \\(| )(${SIZE})(?:,|\\)? ?:) (?:bitte )?${VERB_LAST}`,
  "gimu",
);
/** "Parkett / schleifen / 20 m²" */
const SLASHES = new RegExp(`${LINE} ?[/;] (\\p{Ll}{3,}(?:en|ern|eln)) ?[/;] (?=${SIZE})`, "gimu");
/** "… gestrichen werden, und zwar 20 m²" */
const NAMELY = new RegExp(`,? und zwar (?=${SIZE})`, "giu");
/** "20 m²: Parkett schleifen" */
const FIRST = new RegExp(
  `(?<=(?:^|\\n|[;:+/] )(?:[-*•]|\\d[.)])? ?)(${SIZE}): (\\p{L}[^\\n;+/.,:\\d]{3,60}?)(?=\\s*(?:[\\n;+/.,]|$))`,
  "giu",
);
/** "Parkett: schleifen, 20 m²", but "Küche: streichen" tells where */
const DONE =
  /(?<=^(?:[-*•]|\d[.)]|\p{Ll}\))? ?|[;+/] )([^\n:.,;+/\d]{3,40}): (?=(\p{Ll}+)(?:,? \p{Ll}+)*\s*(?:[,(–-]|\d|$))/gmu;
/** "Schleifen: Parkett, 20 m²", but "Streichen: Wände 80 m², Decke 20 m²" is a heading */
const VERB_FIRST = new RegExp(
  `(?<=^(?:[-–*•+>]|\\d[.)]|\\p{Ll}\\))? ?)(\\p{L}{4,}(?:en|ern|eln)): ([^\\n:.,;\\d]{3,40})(?=,? \\(?${SIZE}\\)?[ .]*$)`,
  "gmu",
);
/** "Putzen: 31 Fenster, innen und außen", but not "Streichen: 80 m² Wände, 20 m² Decke" */
const VERB_COUNTED = new RegExp(
  `(?<=^(?:[-–*•+>]|\\d[.)])? ?)(\\p{L}{4,}(?:en|ern|eln)): (${ABOUT}${NUMBER}[^\\n:.,;\\d]{3,50})(?=[ .]*$|, [^\\n\\d]+$)`,
  "gimu",
);
/** "Voici les travaux : peinture 40 m²" */
const ANNOUNCED = /^(?:hier|voici|voil[àa]|ja|k[ëe]to)(?!\p{L})/iu;
const isDone = (verb: string) =>
  isVerb(norm(verb)) || (/\p{L}{3}(?:en|ern|eln)$/u.test(verb) && !NO_VERB.test(verb));
const NO_VERB =
  /^(?:offen|vorhanden|trocken|eben|selten|neben|zwischen|gegen|unten|oben|au(?:ss|ß)en|innen|hinten|morgen|\p{L}+(?:chen|ünden|olden)|sollen|müssen|können|wollen|haben|werden|wurden|waren)$/u;

const LENGTH = "(\\d+(?:[.,]\\d+)?) ?(m²|m2|qm|m|meter|lfm)(?![\\p{L}\\d²³])";
const PLACE = "(?:an|am|zum|zur|zu den|hinter|vor|neben|entlang|Richtung) [^.,;:()\\n\\d]{3,30}?";
/** "Zaun 18 m plus 12 m", but "Laminat 45 m² plus 12 m² Fliesen" are two works, and so are 45 m² and 38 m. */
const PLUS = new RegExp(
  `(?<![\\p{L}\\d.,]|[x×] ?)(\\d+(?:[.,]\\d+)?)(?: ?(m²|m2|qm|m|meter|lfm))? ?(?:\\+|plus) ?${LENGTH}`,
  "giu",
);
function added(sizes: string, ...found: unknown[]): string {
  const [one, unit, other, unit2] = found as string[];
  const [at, letter] = found.slice(-2) as [number, string];
  const [before = ""] = /(?<![^.;:!?\n])[^.;:!?\n]*$/u.exec(letter.slice(0, at)) ?? [];
  const [behind = ""] = /^[^.,;:!?\n\d]*/u.exec(letter.slice(at + sizes.length)) ?? [];
  const areAlike = !unit || unitNamed(folded(unit)) === unitNamed(folded(unit2 ?? ""));
  return areAlike && !(namesWork(before) && namesWork(behind))
    ? written(amount(one) + amount(other), unit2)
    : sizes;
}
const namesWork = (text: string) => words(text).some((word) => isThing(word) || namesSurface(word));
/** "eine Seite 18 m, die andere 12 m", "18 m an der Straße und 12 m zum Nachbarn" */
const TWO = [
  `(?:die|der|das) (?:vordere|linke|erste|eine|obere|große|größere) (?:ist |hat |misst )?${LENGTH}(?: lang| hoch)?,? (?:und )?(?:die|der|das) (?:hintere|rechte|zweite|andere|untere|kleine|kleinere) (?:ist |hat |misst )?${LENGTH}`,
  `(?:die |auf der )?einen? (?:seite|hälfte) ${LENGTH},? (?:und )?(?:die|auf der) anderen? ${LENGTH}`,
  `${LENGTH} ${PLACE} (?:und|plus|,) ${LENGTH} ${PLACE}(?=\\s*(?:[.,;:)!?\\n]|$|\\p{Ll}+(?:en|ern|eln)(?!\\p{L})))`,
].map((two) => new RegExp(two, "giu"));
/** "3 Flächen à 12 m²", "3 Abschnitte mit je 12 m²" */
const ALIKE = new RegExp(
  `(?<![\\d.,])(\\d{1,2}) (?:flächen|abschnitte|stücke|teile|felder|bereiche|seiten|bahnen) (?:à|je|zu je|mit je|von je|mit) ${LENGTH}(?! (?:mal|x|×))`,
  "giu",
);
const amount = (said = "") => Number(said.replace(",", "."));
const written = (size: number, unit = "m") =>
  `${String(Math.round(size * 100) / 100).replace(".", ",")} ${unit}`;

/** "Pos. 2) 6 Stück – Austausch der Fenster" */
const NUMBERED = /^[ \t]*Pos(?:ition)?\.? ?\d{1,2}[.):]* +(?=[\p{L}\d])/gmu;
/** "12 m (geschätzt)" */
const ROUGH_ONLY =
  / \((?:(?:grob )?geschätzt|schätzung[^()\d]*|[^()\d]*(?:abgezogen|eingerechnet|berücksichtigt|gemessen)|nachmessen|ungefähr|circa|ca\.?|bitte (?:prüfen|nachmessen))\)/giu;
/** "Laminat verlegen inkl. Material, 35 m²" */
const WITH_MATERIAL = new RegExp(
  `( (?:inkl\\.?|inklusive|einschließlich|ohne|mit) material), (${SIZE})(?=\\s*(?:[.\\n]|$))`,
  "giu",
);
/** "12 Stück sind das bestimmt" */
const SURELY =
  /(?<=\d ?(?:m|m²|m2|qm|lfm|Meter|Quadratmeter|Stück)) (?:sind|wären) (?:das|es)(?: (?:bestimmt|sicher|wohl|schon|etwa))*(?=\s*[.,!\n])/giu;
/** "Was kostet Türen lackieren bei 4 Stück?" */
const AT_SIZE = new RegExp(`(?<=\\p{Ll}(?:en|ern|eln)) bei (?=${SIZE}\\s*(?:[.,!?\\n]|$))`, "giu");
/** "Laminat (5 x 5 m), in Eiche hell", "Fenster putzen, 12 Stück, innen und außen" */
const MADE_LAST = new RegExp(
  `( \\(${SIZE}\\)|, ${SIZE}(?=, innen)), ((?:in|aus) (?!de|unse|mein)[^,\\n\\d]{3,30}|innen und au(?:ss|ß)en)(?=[ .]*$)`,
  "gimu",
);
/** "1x Rasen mähen, 300 m²" */
const ONCE = new RegExp(
  `(?<=^(?:[-*•] ?|\\d{1,2}[.)] ?)?)1 ?x (?=\\p{L}[^\\n\\d]*, ${SIZE}\\s*$)`,
  "gimu",
);
/** "Hinter dem Haus – Hecke schneiden" */
const THERE_DASH =
  /(?<=^(?:[-*•] ?|\d{1,2}[.)] ?)?(?:draußen|draussen|drinnen|vorne?|hinten|oben|unten|(?:i[mn]|a[mn]|auf|hinter|neben|vor)(?: de[rmn])? [\p{L}. ]{2,30})) [–—-] (?=\p{L})/gimu;
/** "6 Stück – Austausch der Fenster" */
const BEFORE_DASH = new RegExp(
  `(?<=^(?:[-*•] ?|\\d{1,2}[.)]? ?)?)(${SIZE})(?: [–—-] (?=\\p{L})|, (?=\\p{L}[^\\n\\d]*$))`,
  "gimu",
);

const SMILEYS =
  "(?: ?(?:\\p{Emoji_Presentation}|\\p{Extended_Pictographic}\\uFE0F)[\\p{Emoji_Modifier}\\u200D\\uFE0F]*)+";
const SMILEY = new RegExp(`${SMILEYS} *`, "gu");

/** "→ Boden verlegen [20 m²]", "Boden -> verlegen | 20 m²", "Boden (verlegen), 20 m²" */
export const inPlainSigns = (letter: string) =>
  letter
    // "3 Fenster,2 Türen"
    .replace(/(?<=\p{L}|[²³]|\d ?m[23]),(?=\d)/gu, ", ")
    // "3xTüren"
    .replace(/(?<=(?<![\p{L}\d.,])\d{1,3})x(?=\p{L}{2})/giu, "x ")
    .replace(/(?<=:[ \t]*\n(?:>[^\n]*\n)*)> ?(?=[\p{L}\d])/gu, "- ")
    .replace(/^[ \t]*(?:\+(?= )|→|->|=>|➤|►|✔|✓|✅|☑)\uFE0F? *(?=[\p{L}\d])/gmu, "- ")
    .replace(SMILEY, " ")
    .replace(
      /(?<=[\p{L})]) (?:->|→|=>|=|\|) (?=\d|ca|etwa|rund|so |um |grob |max|vielleicht )/gu,
      ", ",
    )
    .replace(/(?<=\p{L}) (?:->|→|=>) (?=\p{Ll})/gu, " ")
    .replace(/(?<=\d ?(?:m|m²|m2|qm|lfm|Meter|Quadratmeter|Stück)) (?:->|→|\|) (?=\p{L})/gu, ": ")
    .replace(/(?<=^|\n|[.!?] )\[ ?[xX]?\] ?/g, "- ")
    .replace(/ \[([^\]\n]{1,60})\]/g, " ($1)")
    .replace(ROUGH_ONLY, "")
    .replace(WITH_MATERIAL, ", $2$1")
    .replace(SURELY, "")
    .replace(MADE_LAST, " $2$1")
    .replace(AT_SIZE, ", ")
    .replace(ONCE, "")
    .replace(
      /(?<=(?:\d|\p{L}) (?:stück|stk\.?)) (?:insgesamt|gesamt|zusammen|ungefähr|etwa|circa)(?!\p{L})/giu,
      "",
    )
    .replace(NUMBERED, "- ")
    .replace(THERE_DASH, ": ")
    .replace(BEFORE_DASH, "$1: ")
    .replace(/ \((\p{Ll}{4,}(?:en|ern|eln))\)(?=,? )/gu, (said, verb: string) =>
      isVerb(norm(verb)) ? ` ${verb}` : said,
    )
    .replace(/(?<!\p{L})(?:insg|ges)\.(?= \d)/giu, "insgesamt")
    .replace(/(?<=\d) an der Zahl(?!\p{L})/gu, " Stück")
    .replace(
      /(?<=[,(–-] ?\d{1,3}) ?x(?=\s*(?:[.;)\n]|$|,(?! ?\d[\d.,]* ?(?:m|qm)(?!\p{L}))))/gu,
      " Stück",
    )
    .replace(
      /(?<=\d ?(?:m|m²|m2|qm|lfm|Meter|Quadratmeter)) (?:laut Plan|in etwa|ungefähr)(?!\p{L}| \d)/giu,
      "",
    );

/** "Geschätzt 40 m²", "alles in allem 40 m²" */
const ROUGHLY = new RegExp(
  `(?<!\\p{L})(?:(?:geschätzt|schätzungsweise|alles in allem|in summe|bummelig|maximal|höchstens|mindestens|(?:mind|min|max|maks)\\.|nach meiner (?:messung|schätzung)|laut plan|grö(?:ss|ß)enordnung) )+(?:(?:ca\\.?|circa|etwa|rund|ungefähr|gut|knapp|so um die) )?(?=${NUMBER}(?![\\d.,’']| ?(?:€|stunden?)))`,
  "giu",
);

const BEHIND: Rules = [
  ...SIZED_PLACES,
  [ALIKE, (_, count, size, unit) => written(Number(count) * amount(size), unit)],
  [PLUS, added],
  ...TWO.map(
    (two) =>
      [
        two,
        (_: string, one: string, unit: string, other: string, unit2: string) =>
          written(amount(one) + amount(other), unit2 || unit),
      ] as const,
  ),
  ...IN_AND_OUT,
  [ON_SIDES, inAll],
  [MORE_THERE, (_, one, thing, more) => `${Number(one) + Number(more)} ${thing}`],
  [TASK, "$1"],
  [TALKED, "das sind "],
  [LABELLED, ", $1"],
  [COLON, ", "],
  [IS_AND, " ($1) "],
  [I_HAVE, ", $1"],
  [
    /(?<=^[^\p{L}\n]*\p{L}[^\n:.,;\d]{2,40}), (?=(?:soll|m[üu](?:ss|ß))\p{L}* \p{Ll}+ werden)/gmu,
    " ",
  ],
  [
    VERB_COUNTED,
    (said, verb, thing) => (isVerb(norm(verb)) ? `${thing} ${verb.toLowerCase()}` : said),
  ],
  [
    VERB_FIRST,
    (said, verb, thing) =>
      isVerb(norm(verb)) && !isPlace(thing) ? `${thing} ${verb.toLowerCase()}` : said,
  ],
  [NAMELY, ", "],
  [SLASHES, " $1, "],
  // But "Innenputz, 80 m², Abbrucharbeiten" are two.
  [IN_LINE, (said, size, first = "") => (/\p{Lu}/u.test(first) ? said : ` (${size}) `)],
  [BETWEEN, " ($1) "],
  [FIRST, "$2, $1"],
  [
    DONE,
    (said, thing, verb) =>
      isDone(verb) && !isPlace(thing) && !ANNOUNCED.test(thing) ? `${thing} ` : said,
  ],
  [ROUGHLY, "ca. "],
];

export const withSizesBehind = (letter: string) => reworded(letter, BEHIND);
