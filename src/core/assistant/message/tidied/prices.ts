// Prices and sums that belong to no work of their own: taxes, subtotals, and what is paid today.

import { HEARSAY } from "../../words/prices.ts";
import type { Rewording } from "../../words/reworded.ts";

const SUM = "(\\d[\\d.,'’]*(?: €)?)";

/** "Est-ce que 900 francs c'est possible ?", "geht das für 900 Franken?": asked of all that is to be done */
const ASKED_SUM = (
  [
    [
      "Zusammen",
      "(?:(?:sind|w[äa]ren?|gehen) (?:ca\\.? |etwa )?|(?:geht|ginge|klappt|machen sie|macht ihr) (?:das|es) (?:auch )?(?:f[üu]r|mit|um) (?:ca\\.? |etwa )?)",
      "(?: (?:m[öo]glich|machbar|drin|okay?|in ordnung|realistisch))",
    ],
    [
      "Au total",
      "(?:(?:est[- ]ce que|c['’]est (?:possible|faisable|jouable) (?:pour|à|avec)|est[- ]ce (?:possible|faisable) (?:pour|à|avec)) (?:environ )?)",
      "(?:,? (?:(?:c['’]est|ce serait|ça serait|est-ce) )?(?:possible|faisable|jouable|ok|bon)|,? ça (?:va|irait|joue|passe))",
    ],
    [
      "Gjithsej",
      "(?:a (?:bon|b[ëe]n|mundet|mund t[ëe] b[ëe]het|bohet)(?: (?:me|p[ëe]r))? )",
      "(?: (?:a )?(?:mundet|bon|b[ëe]n|bohet|[ëe]sht[ëe] (?:mir[ëe]|mundshme)))",
    ],
  ] as const
).map(([all, asks, possible]): [RegExp, string] => [
  new RegExp(
    `(?<=[.!?\\n] ?)(?:(?:und|et|e?dhe) )?(?:${asks}${SUM}${possible}?|${SUM}${possible}) ?(?=\\?)`,
    "giu",
  ),
  `${all} $1$2`,
]);

/** "Bisher zahlen wir 85 € pro Fensterreinigung" asks for no other one. */
const PAID_TODAY = (
  [
    ["\\p{L}*reinigung", "Einsatz"],
    ["nettoyage(?: d(?:es?|u) \\p{L}+)?", "passage"],
    ["(?:pastrim|larje)", "herë"],
  ] as const
).map(([cleaning, visit]): [RegExp, string] => [
  new RegExp(
    `(?<=(?<!\\p{L})(?:bisher|bislang|bis jetzt|derzeit|aktuell|momentan|im moment|zurzeit|actuel|jusqu|deri tash|zahlen|payons|paie|paguaj)[^.!?\\n]{0,40}\\d € (?:pro|je|par|p[ëe]r) )${cleaning}(?!\\p{L})`,
    "giu",
  ),
  visit,
]);

/** "Wir haben 2000 € für alles", "on a 3000 € pour le tout", "kemi rreth 4500 € për krejt": what may be spent */
// biome-ignore format: a line each
const TO_SPEND: Rewording = [
  [new RegExp(`(?:wir|ich) hab(?:en?)? (?=(?:(?:ca|etwa|rund|so|nur)\\.? )*${SUM} für (?:alles|das ganze))`, "giu"), "Budget "],
  [new RegExp(`(?:on a|nous avons|j['’]ai) (?=(?:environ |à peu près )?${SUM} pour (?:le )?tout)`, "giu"), "Budget "],
  [new RegExp(`(?:kemi|kam|kena) (?=(?:rreth |nja |dikun )*${SUM} p[ëe]r (?:krejt|gjith))`, "giu"), "Buxheti "],
];

// biome-ignore format: a line each
export const PRICES: Rewording = [
  ...TO_SPEND,
  [/,? ?\(?(?<!\p{L})(?:(?:zzgl\.?|zuz[üu]glich|exkl\.?|ohne|plus|\+|hors|pa)(?: die| la)?(?: \d[\d.,]* ?%)? ?(?:MwSt|MWST|USt|Mehrwertsteuer|TVA|TVSH)(?!\p{L})|(?<=€\S{0,4} )HT(?!\p{L}))(?:\.?\))?/giu, ""],
  // "Gesamtpreis: 480 €"
  [/(?<=(?<!\p{L})(?:(?:Gesamt|Fest|Pauschal)?(?:preis|summe|betrag)|Prix(?: (?:total|unitaire))?|Total|[ÇC]mimi|Gjithsej)) ?:(?= ?\d)/giu, ""],
  // "120 m² à 9,50 € = 1.140,00 €", and the sums below, but not "40 m² = 480 €"
  [/ ?=(?<=(?:€|(?<!\p{L})(?:à|a|x|je|zu) \d)[^\n]*=) ?\d[\d.,'’ ]*€/giu, ""],
  [/^ *(?:(?:Zwischen|Gesamt|End)?(?:summe|betrag)|Gesamt|(?:Sous-)?Total|MwSt|MWST|USt|TVA|TVSH|Netto|Brutto|Gjithsej)(?!\p{L})(?<=(?:€|à \d)[\s\S]*)[^\n]*\d[.,]\d\d(?: €)?[ .]*$/gimu, ""],
  ...ASKED_SUM,
  // "D'après un voisin, cela coûte 25 € le m²" is one sentence.
  [new RegExp(`(${HEARSAY}), (?=[^.!?\\n]*\\d €)`, "giu"), "$1 "],
  // "Wir zahlen bisher 60 Euro pro Mal"
  [/(?<!\p{L})wir (zahlen|bezahlen) (bisher|bislang|bis jetzt|derzeit|aktuell|momentan|im moment|zurzeit) (?=[^.!?\n]*\d)/giu, "$2 $1 wir "],
  ...PAID_TODAY,
];
