// People ask for an offer in many ways: "Hätten Sie Kapazität für 3 Türen?" is read as "Angebot für 3 Türen".

const ADVERBS =
  "(?:(?:bitte|gerne?|auch|noch|mal|vielleicht|eventuell|evtl|kurz|gleich|denn|dann|zufällig|aktuell|gerade|momentan|dafür|ungefähr|etwa|so|ein|eine|einen|mir|uns|ihr|euer|unverbindlich\\p{L}*|schriftlich\\p{L}*) )*";
const OFFER =
  "(?:(?:preis|kosten)?(?:angebot|anfrage|offerte|kostenvoranschlag|voranschlag|schätzung|preis|kosten|kv)|angebotsanfrage|preisvorstellung)(?!\\p{L})";
const WE = "(?:ich|wir)";
const YOU = "(?:sie|ihr|du)";
const FOR = "(?:für|über|zu[rm]?|betreffend|bezüglich|von)";

const OPENINGS = [
  // "Hätten Sie noch Kapazität für"
  `(?:haben|hätten|habt|hättet|hast|hättest) ${YOU} ${ADVERBS}(?:zeit|kapazität(?:en)?|luft|termine?) ${FOR}`,
  // "Was würden Sie verlangen für", "was nehmt ihr für"
  `(?:was|wie ?viel) (?:würden? |würdet )?(?:(?:verlang|nehm|berechn)\\p{L}* )?${YOU} ${ADVERBS}(?:(?:verlangen|nehmen|berechnen) )?${FOR}`,
  `${WE} interessieren? (?:mich|uns) ${ADVERBS}für (?:ein ${OFFER} ${FOR})?`,
  `anfrage ${FOR}`,
  "(?:machen|macht|bieten) (?:sie|ihr) (?:auch )?(?:so ?(?:et)?was|sowas|dinge|sachen|arbeiten) (?:an )?wie",
  `was (?:kostet|kosten) (?:(?:denn|so|das) )?bei (?:ihnen|euch|dir)`,
];

const START = "(?<=^|[.!?,:\\n]\\s*|\\p{L} )(?<!\\p{L})";
const OPENING = `${START}(?:${OPENINGS.join("|")}) (?=[\\p{L}\\d])(?!(?:eine? )?(?:kleine? )?(?:sache|anfrage|frage|projekt|auftrag))`;

const FOLLOWING = "folgende[sm]?(?: (?:arbeit|leistung|punkt|position|sache|ding)\\p{L}*)?";
/** "Es sind ca. 35 m²" */
const SIZE =
  "(?=(?:(?:ca\\.?|circa|etwa|rund|ungefähr|so|um die|gut|knapp|insgesamt) )*\\d[\\d.,]*(?: ?[x×] ?\\d[\\d.,]*)? ?(?:m|m²|m2|m³|m3|qm|cbm|lfm|(?:quadrat|kubik|laufende )?meter)\\s*(?:[.,!?\\n]|$))";

// biome-ignore format: a line each
const MEANT: readonly (readonly [said: RegExp, meant: string])[] = [
  [new RegExp(OPENING, "giu"), "\nAngebot für "],
  // "Was kostet es, die Hecke zu schneiden?", "wäre es möglich, ein Gartentor zu montieren?"
  [new RegExp(`${START}(?:(?:was|wie ?viel) (?:kostet|würde|wird|verlang\\p{L}*|nehm\\p{L}*|berechn\\p{L}*)(?: (?:es|das|mich|uns|sie|ihr|dafür|ungefähr|etwa|kosten))*|(?:wäre|ist) es möglich|(?:könnten|können) (?:sie|wir) (?:uns |mir )?anbieten), ([^.,!?\\n]{3,80} )zu (?=\\p{L}+(?:en|ern|eln)(?!\\p{L}))`, "giu"), "\nAngebot für $1"],
  [new RegExp(`${START}(?:was|wie ?viel) (?:kostet|würde|wird|verlang\\p{L}*|nehm\\p{L}*|berechn\\p{L}*)(?: (?:es|das|mich|uns|sie|ihr|dafür|ungefähr|etwa|kosten))*, (?=[^.,!?\\n]{3,80} (?:ab|an|auf|aus|ein|nach|raus|weg)zu\\p{L}+(?:en|ern|eln)(?!\\p{L}))`, "giu"), "\nAngebot für "],
  // "Könnten Sie mir ein Angebot für Folgendes machen?", and below it the list
  [new RegExp(`(?<=${FOLLOWING}(?: \\p{L}+){0,2}) ?[?.](?=\\s*\\n)`, "giu"), ":"],
  // "Wir planen Folgendes: 3 Türen …"
  [new RegExp(`(?<=(?<!\\p{L})${FOLLOWING}(?: \\p{L}+){0,3}:) (?=[\\p{L}\\d])`, "giu"), "\n"],
  [new RegExp(`${START}bitte anbieten: ?(?=[\\p{L}\\d])`, "giu"), "\nAngebot für "],
  // "Die Einfahrt soll gepflastert werden. Es handelt sich um 60 m²."
  [new RegExp(`(?<!\\p{L})(?:es handelt sich (?:dabei |hier |hierbei )?um|(?:die |unsere )?(?:gesamt)?(?:fläche|länge|menge|grösse|größe)(?: (?:ist|beträgt|wäre|misst|liegt bei))) ${SIZE}`, "giu"), "Das sind "],
  [/(?<!\p{L})(?:des weiteren|weiters|weiterhin|darüber hinaus|ferner)(?!\p{L})/giu, "Außerdem"],
  [/ (?:ebenfalls|ebenso)(?= (?:neu )?\p{Ll}+(?:t|en) werden)/giu, ""],
  // "… wäre super wenn Sie sich melden", as people dictate
  [/(?<!\p{L})(?:(?:es|das) )?wäre (?:\p{L}+ )?(?:super|toll|schön|nett|klasse|prima|gut|lieb|cool),? wenn (?:sie|ihr|du) (?:sich|euch|dich|mich|uns|mir)(?: \p{L}+){0,3} (?:meld|zurückruf|anruf|kontaktier)\p{L}*(?: (?:würd|könnt)\p{L}*)?/giu, ""],
];

export const asAnOffer = (letter: string) =>
  MEANT.reduce((text, [said, meant]) => text.replace(said, meant), letter);
