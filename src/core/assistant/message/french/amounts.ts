// How much there is: the size behind its work, whatever the French say around it.

import { form } from "../../words/lexicon.ts";
import { COUNT } from "../../words/quantities.ts";
import type { Rewording } from "../../words/reworded.ts";
import {
  AMOUNT,
  END,
  NEARLY,
  ONE_SIZE,
  SIZE,
  START,
  TASK,
  TASK_NOUN,
  TASKS,
  UNIT,
  WISH,
} from "./words.ts";

const ROUGHLY =
  "(?:en gros|grosso modo|[àa] la louche|[àa] vue de nez|(?:un peu|l[ée]g[èe]rement) (?:plus|moins)|approximativement)";

/** "La surface est de", "comptez", "il y en a pour" */
const THERE_ARE = [
  "le m[ée]tr[ée] (?:donne|indique|fait|est de)|(?:(?:d['’]apr[èe]s|selon|sur) )(?:les?|mes|mon|nos|notre) (?:plans?|m[ée]tr[ée]|bail|cadastre)(?: ?[,:]| il y a| [çc]a fait)?|c['’]est grand ?[:,]?",
  "(?:la |une |pour une |sur une )?(?:surface|superficie|longueur)(?: totale| au sol)?(?: (?:est|fait|mesure|d['’]environ|de))*",
  "compte[zr]?|comptons|on parle d(?:e |['’])|disons",
  "il (?:y )?en (?:a|aurait)(?: pour)?|il y a(?:urait)?|il doit y (?:en )?avoir|(?:j['’]|on |nous )(?:en )?(?:ai|a|avons|aurais?|aurions)(?: mesur[ée]| compt[ée])?",
  "c['’]est|[çc]a (?:fait|ferait|repr[ée]sente|donne)|cela (?:fait|ferait|repr[ée]sente|donne)|ce qui (?:fait|repr[ée]sente|donne)",
].join("|");

/** Behind a comma, only such words may stand before the size: "d'après mes mesures", "je dirais", "pour un total de". */
const SMALL =
  "(?:il|elles?|y|en|an?|ai|aurai[st]?|doi(?:t|vent)|avoir|être|d|apr[èe]s|mes|nos|les?|la|l|mesur(?:es?|é|er)|je|j|on|nous|crois|pens(?:e|ons)|dirais?|estime|c|est|ce|sont|sera(?:it)?|parle|de|du|pour|une?|totale?|selon|moi|plans?|au|tout|compte[zr]?|disons|soit|[çc]a|cela|fai(?:t|re)|faut|qui|repr[ée]sente|donne|peut-[êe]tre|sans|doute|s[ûu]rement|presque|facilement|bien|surface|superficie|longueur|taille|sur|plut[ôo]t|max(?:imum)?|min(?:imum)?|quasi(?:ment)?|quelque|chose|comme|qt[ée]|quantit[ée]|genre|compt[ée]|mesur[ée]s|si|trompe|souviens|bonne|m[ée]moire)";

const ROOM = `((?:les? |la |l['’]|notre |mon |ma )${form("place", "wet", "balcony")}\\p{L}*(?: (?:[àa] manger|de bains?))?)`;

/** One of them is French, and tells that it is a size. */
const TELLING =
  "(?:fait|mesur\\p{L}*|totale?|surface|superficie|longueur|compte[zr]?|parle|avoir|donne|repr[ée]sente|disons|dirais?|crois|pens\\p{L}+|estime|selon|apr[èe]s|doute|s[ûu]rement|soit|plut[ôo]t|max(?:imum)?|min(?:imum)?|presque|quasi(?:ment)?|quelque|qt[ée]|quantit[ée]|genre|compt[ée]|bien|c['’]est|il y|j['’]ai)(?!\\p{L})";

const OLD_THING = "(?<!\\p{L})((?:vieux|vieil|ancien)\\p{L}* [^.,;:!?\\n\\d]{3,40}, )";
const HAS_TO_GO = "(?:doit|devra|devrait) (?:être enlevée?|partir)(?!\\p{L})";
const HAVE_TO_GO = "(?:doivent|devront|devraient) (?:être enlevée?s|partir)(?!\\p{L})";

/** "Environ 20 m²", in all its forms */
// biome-ignore format: a line each
export const ROUGH: Rewording = [
  // "~20 m²"
  [/[~≈] ?(?=[\p{L}\d])/gu, "ca. "],
  // "Approx. 20 m²", "comptez bien 20 m²"
  [new RegExp(`(?<!\\p{L})(?:plus ou moins|approx(?:imativement)?\\.?|±|\\+/-|bien|presque|quasi(?:ment)?) (?=${AMOUNT})`, "giu"), "ca. "],
  // "Pourriez-vous s'il vous plaît poser …", "un devis svp pour …"
  [/,? (?:svp|stp|s['’]il (?:vous|te) pla[iî]t)(?!\p{L})/giu, ""],
  // As people write on their phones
  [/(?<!\p{L})(?:qqn|qqun|kelkun|quelqu?un)(?!\p{L})/giu, "quelqu'un"],
  [new RegExp(`(?<!\\p{L})pr (?=${TASK}|(?:les?|la|une?|mes|nos|mon|notre|\\d+) )`, "giu"), "pour "],
  // "Les vitres doivent etre nettoyees"
  [new RegExp(`(?<=(?<!\\p{L})[êe]tre (?!\\p{L}*(?:fait|peint))(?=${TASKS})\\p{L}{3,})(?<![eé])e(?=e?s?(?!\\p{L}))`, "giu"), "é"],
  // "Une vieille moquette, elle doit partir"
  [new RegExp(`${OLD_THING}(?:il|elle) ${HAS_TO_GO}`, "giu"), "$1il faut l'enlever"],
  [new RegExp(`${OLD_THING}(?:ils|elles) ${HAVE_TO_GO}`, "giu"), "$1il faut les enlever"],
  // "Livrer et poser du gazon": one work
  [new RegExp(`(?<!\\p{L})(livrer|fournir) et (?=(?:${TASK}|[ée]pandre|[ée]taler|r[ée]pandre)(?!\\p{L}))`, "giu"), "$1/"],
  // "Une paire de spots", but shutters are counted by pairs.
  [/(?<!\p{L})une (?:petite )?paire d(?:e |['’])(?!volet|persienn|gants)/giu, "2 "],
  // "Un peu plus de 20 m²", "dans les 24 m2"
  [new RegExp(`(?<!\\p{L}|['’])(?:${ROUGHLY}(?: de| d['’])?|(?:pas loin|pr[èe]s|aux alentours|autour) de|dans les|quelque) (?=(?:environ )?${AMOUNT})`, "giu"), "ca. "],
  // "240 m² à vue de nez"
  [new RegExp(`(?<=\\d ?${UNIT}) (?:${ROUGHLY}|environ|[àa] peu pr[èe]s|plus ou moins)(?!\\p{L}| \\d)`, "giu"), ""],
  [new RegExp(`(?<=\\d ?${UNIT}) env(?:\\.(?!\\s*(?:$|\\p{Lu}))|(?=\\.))`, "gmu"), ""],
  // "Merci de prévoir la pose de parquet, à raison de 20 m²"
  [new RegExp(`,? ?à raison d(?:e |['’])(?=${SIZE})`, "giu"), ", "],
  // "Sur les 80 m² au total, 50 m² de parquet sont à poser"
  [new RegExp(`${START}sur (?:les|un total de) ${SIZE}(?: (?:au total|en tout))?, `, "gimu"), ""],
  [/(?<!\p{L})tant qu['’][àa] (?:faire|y être),? /giu, ""],
];

// biome-ignore format: a line each
export const AMOUNTS: Rewording = [
  // "Une haie de 30 mètres sur 2 m de haut"
  [/(?<=(?<!\p{L})haies?(?!\p{L})[^.;:\n]*\d ?(?:m|ml|m[èe]tres?)) sur (\d[\d.,]* ?(?:m|m[èe]tres?))(?: de haut(?:eur)?)?(?![\p{L}\d])/giu, ", $1 de haut"],
  // "La moquette qui fait 41 m²", "une haie d'une longueur de 30 m", "pour un total de 12 m²"
  [new RegExp(`,? (?:qui (?:fait|font|mesurent?)|d['’]une (?:surface|superficie|longueur|taille)(?: totale)? (?:de|d['’])|(?:pour|soit) un total (?:de|d['’])) ?(?=${NEARLY}${AMOUNT}${END})`, "giu"), ", "],
  // "Tailler la haie, comptez 34 m", "… la terrasse. La surface est de 20 m²", "… ? Il y en a pour 12 m²"
  [new RegExp(`(?<=[\\p{L})]) ?[.?!] +(?:${THERE_ARE}) ?:? ?(?=${NEARLY}${AMOUNT}${END}${ONE_SIZE})`, "giu"), ". Ça fait "],
  [new RegExp(`(?<=[\\p{L})]) ?(?:[,;:]| [-–=]| et(?= [çc]a))? *(?<!\\p{L})(?:${THERE_ARE}) ?:? ?(?=${NEARLY}${AMOUNT}${END}${ONE_SIZE})`, "giu"), ", "],
  [new RegExp(`(?<=\\p{L}{3}),? (?:pour|sur|soit) (?=${NEARLY}\\d[\\d.,]* ?(?:m²|m2|m[èe]tres? carr[ée]s?)${END})`, "giu"), ", "],
  [new RegExp(`(?<=[\\p{L})]), (?=[^,;.\\d]*(?<!\\p{L})${TELLING})(?:${SMALL}(?:['’] ?| |, ))+(?=${NEARLY}${AMOUNT}${END}${ONE_SIZE})`, "giu"), ", "],
  // "72 m² : ponçage du parquet"
  [new RegExp(`(?<=^|[.!?\\n] ?|[-–*•] )(${NEARLY}${AMOUNT})(?: en tout| au total)?(?: ?: ?| [-–—] ?)((?:${TASK}|${TASK_NOUN}) [^.,:;!?\\n\\d]*)`, "gimu"), "$2, $1"],
  // "Sur 30 m², poncer le parquet", "il faut compter 30 m² pour poncer le parquet", "(30 m²) ponçage du parquet"
  [new RegExp(`(?<=^|[.!?\\n] ?)(?:sur|pour) (${NEARLY}${AMOUNT}), ((?:${TASK}|${TASK_NOUN}) [^.,:;!?\\n\\d]*)`, "gimu"), "$2, $1"],
  [new RegExp(`(?<!\\p{L})(?:(il fau\\p{L}+) )?compte[rz] (${NEARLY}${AMOUNT}) (?:pour|de) (${TASK} [^.,:;!?\\n\\d]*)`, "giu"), "Il faudrait $3, $2"],
  [new RegExp(`(?<=^|\\n|[-–*•] )\\((${NEARLY}${AMOUNT})\\) ?:? ?((?:${TASK}|${TASK_NOUN}) [^.,:;!?()\\n\\d]*)`, "gimu"), "$2, $1"],
  // "La tonte porterait sur 300 m²"
  [new RegExp(`(?<=\\p{L}{3}) (?:concerne(?:rait)?|port(?:e|erait) sur|s['’][ée]tend(?:rait)? sur|couvr(?:e|irait)|repr[ée]sente(?:rait)?),? (?=${NEARLY}${AMOUNT}${END})`, "giu"), ", "],
  // "Poncer le parquet et peindre le plafond, soit respectivement 30 et 20 m²"
  [new RegExp(`(?<!\\p{L})((?:${TASK}|${TASK_NOUN}) [^.,:;!?()\\n\\d]+?) et ((?:${TASK}|${TASK_NOUN}) [^.,:;!?()\\n\\d]+?),? (?:(?:soit|pour|sur|de) )?respectivement (${AMOUNT}) et (${AMOUNT})(?! et )`, "giu"), "$1, $3, et $2, $4"],
  [new RegExp(`(?<!\\p{L})((?:${TASK}|${TASK_NOUN}) [^.,:;!?()\\n\\d]+?) et ((?:${TASK}|${TASK_NOUN}) [^.,:;!?()\\n\\d]+?),? (?:(?:soit|pour|sur|de) )?respectivement (\\d[\\d.,]*) et (\\d[\\d.,]* ?)(${UNIT})`, "giu"), "$1, $3 $5, et $2, $4$5"],
  [new RegExp(`(?<!\\p{L})((?:${TASK}|${TASK_NOUN}) [^.,:;!?()\\n\\d]+?)(?:,| et) ((?:${TASK}|${TASK_NOUN}) [^.,:;!?()\\n\\d]+?) et ((?:${TASK}|${TASK_NOUN}) [^.,:;!?()\\n\\d]+?),? (?:(?:soit|pour|sur|de) )?respectivement (${AMOUNT})(?:,| et) (${AMOUNT}),? et (${AMOUNT})`, "giu"), "$1, $4, $2, $5, et $3, $6"],
  // "Poser des dalles parce que la terrasse est glissante, 29 m²"
  [new RegExp(`(?<=(?<!\\p{L})${TASK} [^.,:;!?()\\n\\d]{3,60}?),? (?:parce qu|puisqu|vu qu|car )[^.,;:!?()\\n\\d]+(?=, ${NEARLY}${AMOUNT}${END})`, "giu"), ""],
  // "(surface : 20 m²)"
  [new RegExp(`(?<=\\()(?:surface|superficie|longueur)(?: totale| au sol)? ?:? ?(?=${NEARLY}${AMOUNT}\\))`, "giu"), ""],
  // "Poser les portes, au nombre de quatre", "changer les lavabos (x3)", "mes rosiers, j'en ai 13"
  [new RegExp(`,? au nombre d(?:e |['’])(${COUNT}\\d*)(?![\\p{L}\\d])`, "giu"), ", $1 Stück"],
  [/(?<=\p{L}{3})(?<!m[èe]tres?) \(?x ?(\d{1,3})\)?(?=\s*(?:$|[;!?\n]|[,.](?!\d)))/gimu, " ($1 Stück)"],
  [new RegExp(`,? (?:j['’]en ai|on en a|nous en avons)(?: compt[ée])? (${COUNT}\\d*)${END}`, "giu"), ", $1 Stück"],
  [new RegExp(`,? (?:nb(?:re)?|nombre|qt[ée]|quantit[ée]) ?:? ?(\\d{1,3})${END}`, "giu"), ", $1 Stück"],
  // "130 m² d'après le plan"
  [new RegExp(`(?<=\\d ?${UNIT}),? (?:(?:d['’]apr[èe]s|selon) (?:les?|mes|nos|l['’]) ?\\p{L}+|mesur[ée]s?|compt[ée]s?)(?=\\s*(?:$|[,;.!?)\\n]))`, "gimu"), ""],
  // "Refaire, sur 6 m, les joints"
  [new RegExp(`(?<!\\p{L})(${TASK}(?: et ${TASK})?), (?:(?:sur|soit) )?(${NEARLY}${AMOUNT}), ((?:les? |la |l['’]|du |des |une? |nos )[^.,;:!?\\n\\d]+)`, "giu"), "$1 $3, $2"],
  // "Lavabos : 2 à changer"
  [new RegExp(`(?<=^|[\\n.,] ?|[-–*•] )(\\p{L}{3,}(?: (?:de |d['’])?\\p{L}+)?) ?[:=] ?(\\d{1,3})(?: pi[èe]ces?| pces)? (?=à ${TASK})`, "gimu"), "$2 $1 "],
  [/(?<!\p{L})(?:il|nous|me) (?:nous |me )?rest(?:e|erait) (?=\d)/giu, "il y a "],
  // "Repeindre le salon. Cela représente 85 m² de murs et 32 m² de plafond"
  [new RegExp(`${START}(?:cela|[çc]a) (?:fait|ferait|repr[ée]sente(?:rait)?|donne) (?=${SIZE} (?:de |d['’]))`, "gimu"), "Il y a "],
  // "Changer les robinets et poser du parquet : salon 20 m², bureau 12 m²": the rooms are those of the last work.
  [new RegExp(`(?<=^(?:[^.:!?\\n]|(?:ca|env)\\.|\\.\\d)+)(?:,| et| puis| ainsi que)+ ((?:la |le |les |l['’])?(?:${TASK}|${TASK_NOUN})(?:[^.,:!?\\n\\d](?! (?:et|puis|ainsi que) ))*?) ?: ?(?=(?:(?:la |le |les |l['’])?\\p{L}+(?: [àa] manger| de bains?)?) \\(?${AMOUNT})`, "gimu"), ". $1 : "],
  // "Salon (60 m²) : poser du parquet"
  [new RegExp(`(?<=^|[.!?\\n] ?|[-–*•] )(${form("place", "wet", "balcony")}\\p{L}*(?: (?:[àa] manger|de bains?))?) \\((${AMOUNT})\\) ?: ?(${TASK} [^.,;:!?\\n\\d]+)`, "gimu"), "$3, $1 $2"],
  // "Le bureau fait 34 m², on voudrait y poser du parquet"
  [new RegExp(`(?<!\\p{L})${ROOM} (?:fait|mesure) (${AMOUNT}),? (?:et )?(${WISH}) y (${TASK} [^.,;:!?\\n\\d]+)`, "giu"), "$3 $4 dans $1 ($2)"],
  // "Dans le salon (31 m²), couler une chape"
  [new RegExp(`(?<=^|[.!?\\n] ?|[-–*•] )dans ${ROOM} \\((${AMOUNT})\\) ?[,:] ?((?:${WISH} )?${TASK} [^.,;:!?\\n\\d]+)`, "gimu"), "$3 dans $1 ($2)"],
];
