// The words of French works, sizes and wishes, as patterns of the rules beside this file.

import { COUNT } from "../../words/quantities.ts";

/** What tradesmen do, and the names of it */
export const TASKS =
  "(?!couloir|lavoir|planche)(?:r[eé])?(?:pein(?!ture)|pos|chang|remplac|mont|install|nettoy|taill|tond|coup|isol|r[ée]par|fai|constru|plant|abatt|arrach|enlev|d[ée]mont|d[ée]mol|d[ée]pos|d[ée]coll|pon[cç]|vitrifi|carrel|coul|rogn|am[ée]nag|r[ée]nov|cr[ée]|lav|mett|vir|rafra[iî]ch|d[ée]broussaill|d[ée]sherb|fabriqu|fix|shampou|raval|[ée]limin|cass|branch|raccord|d[ée]plac|lessiv|tapiss|pav|vid|d[ée]barrass|balay|d[ée]neig|agrandi|d[ée]bouch|[ée]lagu|scarifi|ramon|ajout|trait|crép|s[ée]m|retir|[ée]vacu|endui|doubl(?!e)|d[ée]cap|d[ée]sinf|gravillonn|b[ée]tonn|[ée]tal|perc(?=er)|lasur|vern|huil(?=er)|d[ée]mouss|d[ée]capit|d[ée]raci|ragr[ée]|rejoint|jointoy|[ée]tanch|d[ée]poussi|cir(?=er)|brûl|laqu|habill|recouvr|remblay|creus|terrass(?=er)|semer|bin(?=er)|bêch|[ée]curer|curer|aspir|moquett|r[ée]cur(?=er|age)|a[ée]r(?=er|at)|d[ée]tartr|d[ée]graiss|d[ée]truir)\\p{L}*";

export const TASK = `${TASKS}(?:er|ir|re)(?!\\p{L})`;

export const TASK_NOUN =
  "(?:d?[ée]?pose|ajout|r[ée]fection|taille|tonte|coupe|peinture|cr[ée]ation|remise|mise (?:en|[àa]|hors)|\\p{L}{3,}(?:age|ement|[aie]tion|[ue]ction))(?!\\p{L})";

/** They only end like one. */
export const THING =
  "(?:carrel|chauff|[ée]tage|garage|[ée]chafaud|vitrage|[ée]quip|b[âa]tim|appart|log|rev[êe]t|gr?illage)";

/** "Poser", "la pose" */
export const A_TASK = `(?:${TASK}|(?:la |le |l['’]|une? |des )${TASK_NOUN})`;

export const UNIT =
  "(?:m[²³]|m[23]|m[èe]tres?(?: carr[ée]s?| lin[ée]aires?| cubes?)?|st[èe]res?|ml|m|pi[èe]ces?|pces?|unit[ée]s?)(?![\\p{L}\\d²³])";

/** "7 m sur 6", "7m x 6m", "7 par 6 mètres" */
const SIDES =
  "\\d[\\d.,]* ?(?:(?:m|m[èe]tres?) ?(?:[x×]|par|sur) ?\\d+(?:[.,]\\d+)?(?: ?(?:m|m[èe]tres?))?|(?:[x×]|par|sur) ?\\d[\\d.,]* ?(?:m|m[èe]tres?))(?![\\p{L}\\d²]| (?:de )?(?:haut|larg|prof|long))";

export const AMOUNT = `(?:${SIDES}|${COUNT}[\\p{L}\\d-]*(?:[.,]\\d+)?(?: ?[x×] ?\\d[\\d.,]*)? ?${UNIT})`;

export const NEARLY = "(?:(?:ca\\.|env\\.|environ|[àa] peu pr[èe]s) ?)*";

export const SIZE = `${NEARLY}${AMOUNT}`;

/** Nothing else stands behind a size. */
export const END =
  "(?=\\s*(?:$|[,;:!?)\\n]|\\.(?!\\d)|(?:et|puis|ainsi que|voil[àa]|alors|donc|merci|je|on|nous|vous|est|sont|serai(?:en)?t)\\s|à \\d))";

export const ONE_SIZE = "(?!,? (?:et )?(?:hauteur|largeur|profondeur|\\d[\\d.,]* ?m))";

/** Where a sentence or a line begins */
export const START = "(?<=^|[.!?\\n] ?|(?<!\\p{L})[-–*•] ?|^\\d[.)] )(?! )";

/** Behind them something isn't to be done, or not by the firm, or was done. */
export const NOT_ASKED =
  /(?<!\p{L})(?:ne|n['’]\p{L}+|pas|jamais|d[ée]j[àa]|sans|avant|apr[èe]s|lorsque|quand|cadre|lieu|plut[ôo]t|train|fini|termin\p{L}*|afin|impossible|incapable|\p{L}+-m[êe]mes?|va|vais|vont|allons|vien[st]|venons|garde|occup(?:e|ons))(?!\p{L})/iu;

export const WISH =
  "(?:(?:on|nous|je) (?:voudr|souhait|aimer|v[eo]u)\\p{L}*|j['’]aimerais|il (?:faut|faudrait))";
