// Prices and sums that belong to no work of their own: taxes, subtotals, and what is paid today.

import { HEARSAY, WITH_TAX } from "../../words/prices.ts";
import { type Rewording, reworded } from "../../words/reworded.ts";

/** "900 €", and "850" where it is no time */
const SUM = "(\\d[\\d.,'’]*(?= €)|(?<!(?:um|à) )\\d{2,})(?: €)?";
const END = "(?=\\s*(?:[.!?\\n]|$))";
const ABOUT = "(?:(?:ca\\.?|etwa|environ|rreth) )?";

/** "Est-ce que 900 francs c'est possible ?", "geht das für 900?", "unë ju jap 900": said of all that is to be done */
const OFFERED = (
  [
    [
      "Zusammen",
      "(?:sind|w[äa]ren?|gehen|(?:geht|ginge|klappt|passt|(?:macht|machen|k[öo]nn\\p{L}+|w[üu]rd\\p{L}+) (?:ihr|sie)) (?:das|es) (?:auch )?(?:f[üu]r|mit|um)|(?:ich|wir) (?:zahlen?|geben?|bieten?) (?:dir|euch|ihnen))",
      "(?:m[öo]glich|machbar|drin|okay?|in ordnung|realistisch|machen|erledigen)",
    ],
    [
      "Au total",
      "(?:est[- ]ce que|(?:c['’]est|est[- ]ce) (?:possible|faisable|jouable) (?:pour|à|avec)|(?:vous|tu) (?:(?:pouvez|pourriez|peux) )?(?:l[ea]s? )?fai(?:tes|re|s) (?:ça )?pour|je (?:vous|te) (?:donne|propose|offre))",
      "(?:(?:c['’]est|ce serait|ça serait|est-ce) )?(?:possible|faisable|jouable|ok|bon)|ça (?:va|irait|joue|passe)",
    ],
    [
      "Gjithsej",
      "(?:a (?:e )?(?:bon|b[ëe]n|mundet|mund t[ëe] b[ëe]het|bohet)(?: (?:me|p[ëe]r))?|(?:un[ëe] )?(?:t[ëi]?|ju) jap(?:im)?)",
      "(?:a )?(?:mundet|bon|b[ëe]n|bohet|[ëe]sht[ëe] (?:mir[ëe]|mundshme))",
    ],
  ] as const
).flatMap(([all, asks, possible]): Rewording => {
  const asked = `(?:${asks} ${ABOUT}${SUM}(?:,? (?:${possible}))?|${SUM},? (?:${possible}))${END}`;
  return [
    // "3 Türen, geht das für 1500 €?": a sentence of its own
    [new RegExp(`, (?=${asked})`, "giu"), ". "],
    [new RegExp(`(?<=^|[.!?\\n] ?)(?:(?:und|et|e?dhe) )?${asked}`, "giu"), `${all} $1$2 €`],
  ];
});

/** The letter with what its customer offers for all as "Zusammen 900 €" */
export const withOffered = (letter: string) => reworded(letter, OFFERED);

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
  [new RegExp(`(?:(?:wir|ich) haben? |on a |nous avons |(?:kemi|kam) )?${SUM}(?: de)? (?:budget|buxhet)(?!\\p{L})`, "giu"), "Budget $1 €"],
  [new RegExp(`(?:wir|ich) hab(?:en?)? (?=(?:(?:ca|etwa|rund|so|nur)\\.? )*${SUM} für (?:alles|das ganze))`, "giu"), "Budget "],
  [new RegExp(`(?:on a|nous avons|j['’]ai) (?=(?:environ |à peu près )?${SUM} pour (?:le )?tout)`, "giu"), "Budget "],
  [new RegExp(`(?:kemi|kam|kena) (?=(?:rreth |nja |dikun )*${SUM} p[ëe]r (?:krejt|gjith))`, "giu"), "Buxheti "],
];

// biome-ignore format: a line each
export const PRICES: Rewording = [
  ...TO_SPEND,
  [/,? ?\(?(?<!\p{L})(?:(?:zzgl\.?|zuz[üu]glich|exkl\.?|ohne|plus|\+|hors|pa)(?: die| la)?(?: \d[\d.,]* ?%)? ?(?:MwSt|MWST|USt|Mehrwertsteuer|TVA|TVSH)(?!\p{L})|(?<=€\S{0,4} )HT(?!\p{L}))(?:\.?\))?/giu, ""],
  [new RegExp(`,? ?\\(?(?<=\\d €[^!?;\\n]{0,25})(?:${WITH_TAX}|(?<!\\p{L})netto(?!\\p{L}))(?:\\.?\\))?`, "giu"), ""],
  // "30 € die Stunde bar", but "bar" is also what Albanians mow.
  [/(?<=€(?:(?:\/| (?:pro|die|je|de l['’]) ?)\p{L}+)?) (?:(?:in )?bar|cash|kesh|en espèces|en liquide)(?=\s*(?:[.,;!?)\n]|$))/gu, ""],
  // "Gesamtpreis: 480 €"
  [/(?<=(?<!\p{L})(?:(?:Gesamt|Fest|Pauschal)?(?:preis|summe|betrag)|Prix(?: (?:total|unitaire))?|Total|[ÇC]mimi|Gjithsej)) ?:(?= ?\d)/giu, ""],
  // "120 m² à 9,50 € = 1.140,00 €", and the sums below, but not "40 m² = 480 €"
  [/ ?=(?<=(?:€|(?<!\p{L})(?:à|a|x|je|zu) \d)[^\n]*=) ?\d[\d.,'’ ]*€/giu, ""],
  [/^ *(?:(?:Zwischen|Gesamt|End)?(?:summe|betrag)|Gesamt|(?:Sous-)?Total|MwSt|MWST|USt|TVA|TVSH|Netto|Brutto|Gjithsej)(?!\p{L})(?<=(?:€|à \d)[\s\S]*)[^\n]*\d[.,]\d\d(?: €)?[ .]*$/gimu, ""],
  // "D'après un voisin, cela coûte 25 € le m²" is one sentence.
  [new RegExp(`(${HEARSAY}), (?=[^.!?\\n]*\\d €)`, "giu"), "$1 "],
  // "Pour la peinture, votre collègue m'avait dit 12 € le m²" too
  [/(?<=(?:^|[.!?\n]) *(?:f[üu]r|pour|p[ëe]r) [^,.!?\n\d]{3,30}),(?= [^,.!?\n\d]+\d[\d.,]* €)/giu, ""],
  // "Wir zahlen bisher 60 Euro pro Mal"
  [/(?<!\p{L})wir (zahlen|bezahlen) (bisher|bislang|bis jetzt|derzeit|aktuell|momentan|im moment|zurzeit) (?=[^.!?\n]*\d)/giu, "$2 $1 wir "],
  ...PAID_TODAY,
];
