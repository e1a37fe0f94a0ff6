// What French letters say in many ways, in one of them: that something is wanted, and how much of it there is.

import { form } from "../words/lexicon.ts";
import { COUNT } from "../words/quantities.ts";
import { type Rewording, reworded } from "./reworded.ts";

/** What tradesmen do, and the names of it */
const TASKS =
  "(?!couloir|lavoir|planche)(?:re)?(?:pein|pos|chang|remplac|mont|install|nettoy|taill|tond|coup|isol|r[ée]par|fai|constru|plant|abatt|arrach|enlev|d[ée]mont|d[ée]mol|d[ée]pos|d[ée]coll|pon[cç]|vitrifi|carrel|coul|rogn|am[ée]nag|r[ée]nov|cr[ée]|lav|mett|vir|rafra[iî]ch|d[ée]broussaill|d[ée]sherb|fabriqu|fix|shampou|raval|[ée]limin|cass|branch|raccord|d[ée]plac|lessiv|tapiss|pav|vid|d[ée]barrass|balay|d[ée]neig|agrandi|d[ée]bouch|[ée]lagu|scarifi|ramon|ajout|trait|crép|s[ée]m|retir|[ée]vacu|endui|doubl(?!e)|d[ée]cap|d[ée]sinf|gravillonn|b[ée]tonn|[ée]tal|perc(?=er)|lasur|vern|huil(?=er)|d[ée]mouss|d[ée]capit|d[ée]raci|ragr[ée]|rejoint|jointoy|[ée]tanch|d[ée]poussi|cir(?=er)|brûl|laqu|habill|recouvr|remblay|creus|terrass(?=er)|semer|bin(?=er)|bêch|[ée]curer|curer|aspir|moquett|r[ée]cur(?=er|age)|a[ée]r(?=er|at)|d[ée]tartr|d[ée]graiss|d[ée]truir)\\p{L}*";
const TASK = `${TASKS}(?:er|ir|re)(?!\\p{L})`;
const TASK_NOUN =
  "(?:d?[ée]?pose|r[ée]fection|taille|tonte|coupe|peinture|cr[ée]ation|remise|mise (?:en|[àa]|hors)|\\p{L}{3,}(?:age|ement|[aie]tion|[ue]ction))(?!\\p{L})";
/** They only end like one. */
const THING =
  "(?:carrel|chauff|[ée]tage|garage|[ée]chafaud|vitrage|[ée]quip|b[âa]tim|appart|log|rev[êe]t|gr?illage)";
const A_TASK = `(?:${TASK}|(?:la |le |l['’]|une? |des )${TASK_NOUN})`;

const UNIT =
  "(?:m[²³]|m[23]|m[èe]tres?(?: carr[ée]s?| lin[ée]aires?| cubes?)?|st[èe]res?|ml|m|pi[èe]ces?|pces?|unit[ée]s?)(?![\\p{L}\\d²³])";
/** "7 m sur 6", "7m x 6m", "7 par 6 mètres" */
const SIDES =
  "\\d[\\d.,]* ?(?:(?:m|m[èe]tres?) ?(?:[x×]|par|sur) ?\\d+(?:[.,]\\d+)?(?: ?(?:m|m[èe]tres?))?|(?:[x×]|par|sur) ?\\d[\\d.,]* ?(?:m|m[èe]tres?))(?![\\p{L}\\d²]| (?:de )?(?:haut|larg|prof|long))";
const AMOUNT = `(?:${SIDES}|${COUNT}[\\p{L}\\d-]*(?:[.,]\\d+)?(?: ?[x×] ?\\d[\\d.,]*)? ?${UNIT})`;
/** "Le salon", "nos volets du premier" */
const THING_SAID =
  "((?:les? |la |l['’]|nos |notre |m[ao]n |mes |ces? |cette )\\p{L}[^.,;:!?()\\n\\d]{2,60}?)";
const NEARLY = "(?:(?:ca\\.|env\\.|environ|[àa] peu pr[èe]s) ?)*";
/** Nothing else stands behind it. */
const END =
  "(?=\\s*(?:$|[,;:!?)\\n]|\\.(?!\\d)|(?:et|puis|ainsi que|voil[àa]|alors|donc|merci|je|on|nous|vous|est|sont|serai(?:en)?t)\\s|à \\d))";
const ONE_SIZE = "(?!,? (?:et )?(?:hauteur|largeur|profondeur|\\d[\\d.,]* ?m))";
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
  "(?:il|elles?|y|en|an?|ai|aurai[st]?|doi(?:t|vent)|avoir|être|d|apr[èe]s|mes|nos|les?|la|l|mesur(?:es?|é|er)|je|j|on|nous|crois|pens(?:e|ons)|dirais?|estime|c|est|ce|sont|sera(?:it)?|parle|de|du|pour|une?|totale?|selon|moi|plans?|au|tout|compte[zr]?|disons|soit|[çc]a|cela|fai(?:t|re)|faut|qui|repr[ée]sente|donne|peut-[êe]tre|sans|doute|s[ûu]rement|presque|facilement|bien|surface|superficie|longueur|taille|sur|plut[ôo]t|max(?:imum)?|min(?:imum)?|presque|quasi(?:ment)?|quelque|chose|comme|qt[ée]|quantit[ée]|genre|compt[ée]|mesur[ée]s|si|trompe|souviens|bonne|m[ée]moire)";
const ROOM = `((?:les? |la |l['’]|notre |mon |ma )${form("place", "wet", "balcony")}\\p{L}*(?: (?:[àa] manger|de bains?))?)`;

const WISH =
  "(?:(?:on|nous|je) (?:voudr|souhait|aimer|v[eo]u)\\p{L}*|j['’]aimerais|il (?:faut|faudrait))";

/** One of them is French, and tells that it is a size. */
const TELLING =
  "(?:fait|mesur\\p{L}*|totale?|surface|superficie|longueur|compte[zr]?|parle|avoir|donne|repr[ée]sente|disons|dirais?|crois|pens\\p{L}+|estime|selon|apr[èe]s|doute|s[ûu]rement|soit|plut[ôo]t|max(?:imum)?|min(?:imum)?|presque|quasi(?:ment)?|quelque|qt[ée]|quantit[ée]|genre|compt[ée]|bien|c['’]est|il y|j['’]ai)(?!\\p{L})";

// biome-ignore format: a line each
const PLAIN: Rewording = [
  // "~20 m²"
  [/[~≈] ?(?=[\p{L}\d])/gu, "ca. "],
  // "Approx. 20 m²", "comptez bien 20 m²"
  [new RegExp(`(?<!\\p{L})(?:plus ou moins|approx(?:imativement)?\\.?|±|\\+/-|bien|presque|quasi(?:ment)?) (?=${AMOUNT})`, "giu"), "ca. "],
  // "Pourriez-vous s'il vous plaît poser …", "un devis svp pour …"
  [/,? (?:svp|stp|s['’]il (?:vous|te) pla[iî]t)(?!\p{L})/giu, ""],

  // As people write on their phones
  [/(?<!\p{L})(?:qqn|qqun|kelkun)(?!\p{L})/giu, "quelqu'un"],
  [new RegExp(`(?<!\\p{L})pr (?=${TASK}|(?:les?|la|une?|mes|nos|mon|notre|\\d+) )`, "giu"), "pour "],

  // ---- How much there is ----
  // "Une paire de spots", but shutters are counted by pairs.
  [/(?<!\p{L})une (?:petite )?paire d(?:e |['’])(?!volet|persienn|gants)/giu, "2 "],
  // "Un peu plus de 20 m²", "dans les 24 m2"
  [new RegExp(`(?<!\\p{L}|['’])(?:${ROUGHLY}(?: de| d['’])?|(?:pas loin|pr[èe]s|aux alentours|autour) de|dans les|quelque) (?=(?:environ )?${AMOUNT})`, "giu"), "ca. "],
  // "Une haie de 30 mètres sur 2 m de haut"
  [/(?<=(?<!\p{L})haies?(?!\p{L})[^.;:\n]*\d ?(?:m|ml|m[èe]tres?)) sur (\d[\d.,]* ?(?:m|m[èe]tres?))(?: de haut(?:eur)?)?(?![\p{L}\d])/giu, ", $1 de haut"],
  // "240 m² à vue de nez"
  [new RegExp(`(?<=\\d ?${UNIT}) (?:${ROUGHLY}|environ|[àa] peu pr[èe]s|plus ou moins)(?!\\p{L}| \\d)`, "giu"), ""],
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
  // "Poncer le parquet, c'est combien pour 30 m² ?"
  [new RegExp(`(?<=\\p{L}{3}),? (?:c['’]est|[çc]a (?:fait|co[ûu]te)) combien(?: environ)? pour (?=${NEARLY}${AMOUNT}${END})`, "giu"), ", "],
  // "Poncer le parquet et peindre le plafond, soit respectivement 30 et 20 m²"
  [new RegExp(`(?<!\\p{L})((?:${TASK}|${TASK_NOUN}) [^.,:;!?()\\n\\d]+?) et ((?:${TASK}|${TASK_NOUN}) [^.,:;!?()\\n\\d]+?),? (?:(?:soit|pour|sur|de) )?respectivement (${AMOUNT}) et (${AMOUNT})(?! et )`, "giu"), "$1, $3, et $2, $4"],
  [new RegExp(`(?<!\\p{L})((?:${TASK}|${TASK_NOUN}) [^.,:;!?()\\n\\d]+?) et ((?:${TASK}|${TASK_NOUN}) [^.,:;!?()\\n\\d]+?),? (?:(?:soit|pour|sur|de) )?respectivement (\\d[\\d.,]*) et (\\d[\\d.,]* ?)(${UNIT})`, "giu"), "$1, $3 $5, et $2, $4$5"],
  [new RegExp(`(?<!\\p{L})((?:${TASK}|${TASK_NOUN}) [^.,:;!?()\\n\\d]+?)(?:,| et) ((?:${TASK}|${TASK_NOUN}) [^.,:;!?()\\n\\d]+?) et ((?:${TASK}|${TASK_NOUN}) [^.,:;!?()\\n\\d]+?),? (?:(?:soit|pour|sur|de) )?respectivement (${AMOUNT})(?:,| et) (${AMOUNT}),? et (${AMOUNT})`, "giu"), "$1, $4, $2, $5, et $3, $6"],
  // "Poser des dalles parce que la terrasse est glissante, 29 m²"
  [new RegExp(`(?<=(?<!\\p{L})${TASK} [^.,:;!?()\\n\\d]{3,60}?),? (?:parce qu|puisqu|vu qu|car )[^.,;:!?()\\n\\d]+(?=, ${NEARLY}${AMOUNT}${END})`, "giu"), ""],
  // "Peinture de la façade = 150 m²", "pose de bordures - 28 m"
  [new RegExp(`(?<=\\p{L}) (?:=|[-–]) (?=${NEARLY}${AMOUNT}${END})`, "giu"), ", "],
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

  // "Un devis pour la pose d'un faux plafond : 19 m²"
  [new RegExp(`(?<=(?:devis pour|voudr\\p{L}+|aimer\\p{L}+|faut|faudrait|faire|d[’']une entreprise pour) [^.:!?\\n\\d]*) ?: ?(?=${NEARLY}${AMOUNT}${END})`, "giu"), ", "],

  // "Changer les robinets et poser du parquet : salon 20 m², bureau 12 m²": the rooms are those of the last work.
  [new RegExp(`(?<=^(?:[^.:!?\\n]|(?:ca|env)\\.|\\.\\d)+)(?:,| et| puis| ainsi que)+ ((?:la |le |les |l['’])?(?:${TASK}|${TASK_NOUN})(?:[^.,:!?\\n\\d](?! (?:et|puis|ainsi que) ))*?) ?: ?(?=(?:(?:la |le |les |l['’])?\\p{L}+(?: [àa] manger| de bains?)?) \\(?${AMOUNT})`, "gimu"), ". $1 : "],

  // ---- Rooms first ----
  // "Salon (60 m²) : poser du parquet"
  [new RegExp(`(?<=^|[.!?\\n] ?|[-–*•] )(${form("place", "wet", "balcony")}\\p{L}*(?: (?:[àa] manger|de bains?))?) \\((${AMOUNT})\\) ?: ?(${TASK} [^.,;:!?\\n\\d]+)`, "gimu"), "$3, $1 $2"],
  // "Le bureau fait 34 m², on voudrait y poser du parquet"
  [new RegExp(`(?<!\\p{L})${ROOM} (?:fait|mesure) (${AMOUNT}),? (?:et )?(${WISH}) y (${TASK} [^.,;:!?\\n\\d]+)`, "giu"), "$3 $4 dans $1 ($2)"],
  // "Dans le salon (31 m²), couler une chape"
  [new RegExp(`(?<=^|[.!?\\n] ?|[-–*•] )dans ${ROOM} \\((${AMOUNT})\\) ?[,:] ?((?:${WISH} )?${TASK} [^.,;:!?\\n\\d]+)`, "gimu"), "$3 dans $1 ($2)"],

  // ---- That it is wanted ----
  // "… avec aussi 4 prises à installer", "mais surtout la haie à tailler", "d'une part la pose …", "et après poser …"
  [new RegExp(`(?<!(?:meuble|armoire|placard|commode|buffet|[ée]tag[èe]re|biblioth[èe]que)),? avec (?:(?:aussi|également|en plus|encore) (?=${COUNT}|une? |les? |la |l['’]|des |du )|(?=(?:${COUNT}\\d*|une?) [^,.;:!?()\\n]{3,40} à ${TASK}))`, "giu"), " et "],
  [/,? (?:mais|et) (?:surtout|principalement|avant tout) (?=\p{L}|\d)/giu, " et "],
  [/(?<!\p{L})(?:d['’]une part|d['’]autre part|d['’]un c[ôo]t[ée]|de l['’]autre(?! c[ôo]t[ée]))(?!\p{L}),? ?/giu, ""],
  [new RegExp(`(?<=(?:et|puis) )apr[èe]s,? (?=${TASK})`, "giu"), ""],
  // "L'an passé vous aviez fait la cuisine, cette fois c'est poser du parquet"
  [/(?<=^|[.!?\n] ?)(?:l['’]ann?[ée]*e? (?:pass[ée]e?|derni[èe]re?),? )?vous (?:aviez|avez) [^.,:;!?\n\d]{3,60}, (?=(?:et )?(?:cette fois|maintenant|l[àa] ))/gimu, ""],
  [new RegExp(`(?:et )?(?:cette fois(?:-ci)?|maintenant|là),? (?:c['’]est|ce serait|il s['’]agit de)(?: pour)? (?=${TASK})`, "giu"), "il faut "],
  // "Ça m'intéresserait de poser du parquet", "il est prévu de …"
  [/(?<!\p{L})(?:(?:[çc]a|cela) (?:m['’]|nous )int[ée]ress\p{L}+ (?:de |d['’])|il est pr[ée]vu (?:de |d['’]))(?=\p{L})/giu, "nous voudrions "],
  [/(?<!\p{L})(?:quel(?:le)? (?:est|serait) )?(?:le |votre |un ordre de )(?:co[ûu]t|tarif|prix|montant) (?:pour|de) (?=(?:la |le |les |l['’])\p{L})/giu, "un devis pour "],
  [new RegExp(`(?<!\\p{L})(?:pou[vr]\\p{L}+-vous|merci de|veuillez) (?:me |nous )?chiffrer (?=${COUNT}|${A_TASK})`, "giu"), "un devis pour "],
  // "Vous confier la taille de la haie", "vous occuper du nettoyage"
  [new RegExp(`(?<=\\p{L})(?: vous|-vous vous) (?:confier|mandater pour|charger d[eu]|occuper d[eu]) (?=(?:la |le |les |l['’])?${TASK_NOUN})`, "giu"), " "],
  // "J'aimerais que vous posiez du parquet"
  [/(?<= que vous (?:me |nous )?)(re)?peigniez(?!\p{L})/giu, "$1peindre"],
  [/(?<= que vous (?:me |nous )?)(re)?fassiez(?!\p{L})/giu, "$1faire"],
  [/(?<= que vous (?:me |nous )?)(\p{L}*(?:[td]ond|batt|mett|f[eo]nd))iez(?!\p{L})/giu, "$1re"],
  [/(?<= que vous (?:me |nous )?)(\p{L}*(?:dui|trui))siez(?!\p{L})/giu, "$1re"],
  [/(?<= que vous (?:me |nous )?)(\p{L}*ouvr)iez(?!\p{L})/giu, "$1ir"],
  [/(?<= que vous (?:me |nous )?)(\p{L}*(?:mol|fin|blanch|garn|crép|vern|élarg|agrand|rafraîch))issiez(?!\p{L})/giu, "$1ir"],
  [/(?<!\p{L})(?:ce serait|il serait) (?:bien|bon|super|temps|parfait|id[ée]al|utile|souhaitable)(?= que vous )/giu, "il faudrait"],
  [new RegExp(`(?<= que vous (?:me |nous )?)(${TASKS}?)iez(?= )`, "giu"), "$1er"],
  [new RegExp(`(?<=${WISH}) que vous (?:me |nous )?(?=${TASK})`, "giu"), " "],
  // "Est-ce que l'isolation des combles c'est dans vos cordes ?"
  [new RegExp(`est-ce que (${A_TASK}[^.?!\\n]*?),? c['’]est (?:dans vos cordes|possible|faisable|envisageable|quelque chose que vous faites)`, "giu"), "nous voudrions $1"],
  // "Votre prix au m² pour la pose de pavés ?"
  [/(?<=(?:prix|tarif|co[ûu]t)s?) (?:au (?:m[èe]tre(?: carr[ée])?|m²|m2|m)|(?:par|à la) pi[èe]ce|par m[èe]tre|unitaire)(?= pour )/giu, ""],
  // "Il faudrait que vous puissiez tailler la haie", "mon mari voudrait poser du parquet"
  [new RegExp(`(?<=${WISH}) que vous (?:puissiez|pourriez) (?:(?:nous|me) )?(?=${TASK})`, "giu"), " "],
  [new RegExp(`(?<!\\p{L})(?:m[ao]n |notre |ma )${form("kin")}\\p{L}* (?:voudrait|veut|aimerait|souhaite(?:rait)?) (?:aussi |également )?(?=${A_TASK})`, "giu"), "nous voudrions "],
  [/(?<!\p{L})(?:(?:nous avons|on a|on aurait|nous aurions) |j['’](?:ai|aurais) )(?:bien |très )?envie (?:de |d['’])(?=\p{L})/giu, "nous voudrions "],
  // "Nous voudrions que 4 lavabos soient changés"
  [new RegExp(`(?<!\\p{L})${WISH} (?:(?:aussi|également|bien) )*que ([^.,;:!?\\n]{3,60}?) soi(?:t|ent) (?=\\p{L}+[ée]e?s?|\\p{L}+ts?(?!\\p{L}))`, "giu"), "$1 doivent être "],
  [/(?<=\p{L}) (?:serait|seraient) (?:bien(?:venue?s?)?|super|top|parfaite?s?)(?=\s*(?:[.,;!?\n]|$))/giu, ""],
  // "J'aimerais connaître votre tarif pour …", "à combien reviendrait …"
  [/(?<!\p{L})(?:conna[iî]tre|savoir|avoir|recevoir|obtenir) (?:(?:votre|vos|le|un|les|une) )?(?:tarif|prix|co[ûu]t|estimation)s? (?:pour|de|d['’]) ?(?=(?:la |le |les |l['’])\p{L})/giu, "un devis pour "],
  [/(?<!\p{L})(?:[àa] )?combien (?:(?:me|nous) )?(?:reviendrai(?:t|ent)|revient|co[ûu]te(?:nt|rai(?:t|ent))?|serait|(?:prenez|prendriez|demandez|demanderiez|facturez)-vous pour) (?=(?:la |le |les |l['’])\p{L})/giu, "un devis pour "],
  // "Nous sommes intéressés par la pose d'un parquet"
  [/(?<!\p{L})(?:nous (?:sommes|serions)|je (?:suis|serais)|on (?:est|serait)) (?:(?:très|aussi|également) )?int[ée]ress[ée]e?s? par (?=(?:la |le |les |l['’]|une? |des )\p{L})/giu, "nous voudrions "],
  // "Objet : nettoyage des gouttières", in the midst of a letter
  [new RegExp(`(?:(?<=[.!?] )objet ?: ?(?=${TASK_NOUN})|(?<=^ *)objet ?: ?(?=${TASK_NOUN}[^.!?\\n\\d]*(?:[,(]|\\. Ça fait) ?${NEARLY}${AMOUNT}))`, "gimu"), "Un devis pour "],
  // "Mon voisin m'a dit que vous pourriez aussi laver les stores"
  [new RegExp(`(?<=^|[.!?\\n] ?)[^.,;:!?\\n\\d]{3,30} (?:m['’]a|nous a|m['’]ont|nous ont) (?:dit|conseill|recommand|sugg[ée]r|confirm|assur)\\p{L}* que vous (?:pourriez|pouvez|sauriez|savez|saviez) (?:(?:aussi|également) )?(?=${TASK})`, "gimu"), "Nous voudrions "],
  // "Nous sommes à la recherche d'un professionnel capable de poser du parquet"
  [new RegExp(`(?<!\\p{L})(?:(?:nous sommes|je suis|on est) à la recherche d(?:e |['’])|(?:nous |je |on )?(?:recherch|cherch)\\p{L}+ |il (?:nous|me) (?:faut|faudrait) |j['’]ai besoin d(?:e |['’])|nous (?:avons|aurions) besoin d(?:e |['’]))(?:une? |quelqu['’]un (?!pour |qui ))[^.,;:!?()\\n\\d]{0,40}?(?:capable d(?:e |['’])|[àa] m[êe]me d(?:e |['’])|susceptible d(?:e |['’])|pouvant |qui (?:puisse|pourrait|peut|sache|saurait) |(?<= )pour )(?=${TASK})`, "giu"), "nous voudrions "],
  // "Seriez-vous disponibles pour tailler la haie ?"
  [new RegExp(`(?<!\\p{L})(?:(?:est-ce que )?(?:vous (?:seriez|êtes)|tu (?:serais|es))|(?:seriez|êtes)-vous) (?:disponible|libre|partant|int[ée]ress[ée])e?s? pour (?=${A_TASK})`, "giu"), "nous voudrions "],
  [new RegExp(`(?<!\\p{L})il (?:est|serait) (?:grand )?temps (?:de |d['’])(?=${TASK})`, "giu"), "il faudrait "],
  // "Ce serait pour la pose de 3 portes"
  [new RegExp(`(?<=^|[.!?\\n] ?)ce serait (?:aussi |également )?pour (?=${A_TASK})`, "gimu"), "Un devis pour "],
  // "Nous envisageons la pose d'un parquet", "on a prévu de refaire la cuisine"
  [new RegExp(`(?<!\\p{L})(?:(?:nous|on|je) |j['’])(?:envisag\\p{L}+|pr[ée]vo(?:yons|it|is)|projet(?:ons|te|tes)|compt(?:ons|e)|pens(?:ons|e|ais?|ait|ions)|song(?:eons|e)|(?:avons|a|ai) (?:pr[ée]vu|d[ée]cid[ée]|l['’]intention))(?: de | d['’]| à | )(?:faire (?=${TASK}))?(?=${A_TASK})`, "giu"), "nous voudrions "],
  // "Nous devons changer les volets"
  [new RegExp(`(?<!\\p{L})(?:nous|on|je) (?:dev(?:ons|rions|rait|rais)|doi[ts]) (?:(?:aussi|également|encore|vite|rapidement|absolument|bientôt) )*(?:faire )?(?=${TASK})`, "giu"), "il faut "],
  // "Est-ce que vous faites la taille de la haie ?"
  [new RegExp(`(?<!\\p{L})(?:est-ce que )?(?:vous (?:faites|proposez)|(?:faites|proposez)-vous) (?:aussi |également )?(?=(?:la |le |l['’])${TASK_NOUN}(?:[^.?!\\n\\d]*(?:[,?(]|\\. Ça fait) ?${NEARLY}${AMOUNT}| (?:de |d['’])${COUNT}))`, "giu"), "nous voudrions "],
  // "Quelqu'un qui pourrait tailler la haie"
  [new RegExp(`(?<=quelqu['’]un) qui (?:pourrait|peut|puisse|sache|saurait|pourra) (?:(?:me|nous|m['’]) ?)?(?=${TASK})`, "giu"), " pour "],
  // "J'aimerais bien poser du parquet"
  [/(?<=(?<!\p{L})(?:aimer|voudr|souhaiter)(?:ais?|ait|ions)) (?:bien|beaucoup|vraiment|juste)(?= \p{L}+(?:er|ir|re) )/giu, ""],
  // "La pose de pavés est à faire", "… serait aussi à prévoir"
  [new RegExp(`(?<=(?<!\\p{L})(?!${THING})${TASK_NOUN} (?:de |du |des |d['’])[^.,;:!?\\n]*) (?:est|sont|serait|seraient|sera|seront) (?:(?:aussi|également|encore) )?(?:à (?:faire|pr[ée]voir|r[ée]aliser|chiffrer|effectuer)|n[ée]cessaires?|pr[ée]vue?s?|souhait[ée]e?s?)(?!\\p{L})`, "giu"), ""],
  // "La haie (30 m) a besoin d'un coup de neuf : à tailler"
  [new RegExp(`,? (?:a|ont|aurait|auraient) (?:bien )?besoin d['’]un (?:bon |petit )?(?:coup de \\p{L}+|rafra[iî]chissement) ?[:,] ?(?=à ${TASK})`, "giu"), " "],
  // "3 radiateurs sont à remplacer", "5 portes ont besoin d'être peintes"
  [new RegExp(`(?<=\\p{L}) (?:est|sont|serait|seraient|sera|seront) (?:(?:aussi|également) )?(?=à ${TASK})`, "giu"), " "],
  [/(?<=[\p{L})²]) (?:(?:a|ont|auraient?|aurait) (?:(?:bien|vraiment|grand) )?besoin d['’]|m[ée]rit\p{L}+ d['’]|attend\p{L}* d['’]|demand\p{L}+ [àa] |(?:doi(?:t|vent)|devrai(?:t|ent)) (?:(?:absolument|imp[ée]rativement|vraiment|vite|rapidement|urgemment|bient[ôo]t|enfin) )*)[êe]tre (?:(?:enfin|vite|rapidement|enti[èe]rement|compl[èe]tement) )*(?=\p{L}+[éeitu]e?s?(?!\p{L}))/giu, " doit être "],
  // "Crépir : le mur du jardin"
  [new RegExp(`(?<=^|\\n|[-–*•] )(${TASK}) ?: ?(?=(?:les? |la |une? |du |des |\\d+ )\\p{L}|l['’]\\p{L})`, "gimu"), "$1 "],
  // "Nous avons 5 stores qu'il faudrait laver"
  [new RegExp(`(?<!\\p{L})(?:nous avons|on a|j['’]ai|il y a) (${COUNT}[\\p{L}\\d-]* [^.,;:!?()\\n\\d]{3,40}?) qu(?:['’]il (?:faut|faudrait)|e (?:nous|je) (?:voudr|souhait|aimer)\\p{L}+|['’]on (?:voudr|souhait|aimer)\\p{L}+) (${TASK})(?=\\s*(?:$|[,;.!?(\\n]))`, "giu"), "Il faudrait $2 $1"],
  // "La terrasse : à nettoyer, 30 m²"
  [new RegExp(`(?<=^|[.!?\\n] ?|[-–*•] )(?:((?:une? |des |du |de la |de l['’])[^.,;:!?()\\n\\d]{3,50}?)|${THING_SAID}) ?: ?(?:à )?(${TASK})(?=\\s*(?:$|[,;.!?(\\n]))`, "gimu"), "$3 $1$2"],
  // "C'est la haie (30 m) qu'il faudrait tailler"
  [new RegExp(`(?<=^|[.!?\\n] ?)c['’]est ${THING_SAID}((?:,? | ?\\()${NEARLY}${AMOUNT}\\)?,?)? qu(?:['’]il (?:faut|faudrait)|e (?:je|nous) (?:voudr|souhait|aimer)\\p{L}+|['’]on (?:voudr|souhait|aimer)\\p{L}+) (${TASK})(?=\\s*(?:$|[,;.!?(\\n]))`, "gimu"), "Il faudrait $3 $1$2"],
  // "La palissade fait 13 m². Vous pourriez la lasurer ?", "pour la halle, 600 m², nous voulons la nettoyer"
  [new RegExp(`(?<=^|[.!?\\n] ?)${THING_SAID} (?:fait|font|mesurent?) (${NEARLY}${AMOUNT})[.,;]? (?:et )?(?:vous (?:pourriez|pouvez)|pou(?:rriez|vez)-vous|(?:il (?:faut|faudrait)|(?:on|nous|je) (?:voudr|aimer|souhait)\\p{L}+)) (?:(?:nous|me|aussi) )?(?:les? |la |l['’])(${TASK})(?=\\s*(?:$|[,;.!?(\\n]))`, "gimu"), "Il faudrait $3 $1, $2"],
  [new RegExp(`(?<=^|[.!?\\n] ?)pour ${THING_SAID}(?:, | \\()(${NEARLY}${AMOUNT})\\)?, (?:il (?:faut|faudrait)|(?:on|nous|je) (?:voudr|voul|veu|aimer|souhait)\\p{L}+) (?:les? |la |l['’])(${TASK})(?=\\s*(?:$|[,;.!?(\\n]))`, "gimu"), "Il faudrait $3 $1, $2"],
  // "Les hottes : il y en a 5, toutes à dégraisser"
  [new RegExp(`(?<=^|[.!?\\n] ?|[-–*•] )(?:les |nos )?(\\p{L}{3,}s(?: \\p{L}+s)?) ?[:,] ?(?:il y en a|on en a|nous en avons|j['’]en ai) (${COUNT}[\\p{L}\\d-]*),? (?:(?:tou(?:te)?s|le tout) )?à (${TASK})`, "gimu"), "Il faudrait $3 $2 $1"],
  // "La cour qui fait 180 m² est à paver"
  [new RegExp(`(?<=^|[.!?\\n] ?)${THING_SAID}(?:,? | \\()(${NEARLY}${AMOUNT})\\)?,? (?:est|sont|serait|seraient) (?:(?:aussi|également) )?à (${TASK}(?: et (?:à )?${TASK})?)(?=\\s*(?:$|[.,;!?\\n]))`, "gimu"), "Il faudrait $3 $1, $2"],
  // "La cour ne ressemble plus à rien, il faudrait la paver (162 m²)"
  [new RegExp(`(?<=^|[.!?\\n] ?)${THING_SAID} ((?:est|sont|a|ont|ne|fait|font|se|y|laisse|commence|tombe|part|perd|date|devien|manque|s['’]|n['’])(?:nt|ent|t|nent)?(?:(?<=['’])| )[^.;:!?()\\n\\d]{3,60}),? (?:et |donc |alors )?(?:il (?:faut|faudrait)|(?:on|nous|je) (?:voudr|aimer|souhait)\\p{L}+) (?:(?:aussi|donc|vraiment) )?(?:les? |la |l['’])(${TASK})(?=\\s*(?:$|[.,;!?(\\n]))`, "gimu"), "Il faudrait $3 $1"],
  // "La haie est en mauvais état (30 m), il faudrait la tailler"
  [new RegExp(`(?<=^|[.!?\\n,:-] ?|(?<!\\p{L})et )((?:(?:les?|la|nos|notre|m[ao]n|mes) |l['’])[^.,;:!?()\\n\\d]{3,40}?) (?:est|sont) ([^.,;:!?()\\n\\d]{3,40}) \\(([^()\\n]*)\\),? (?:et |donc )?il (?:faut|faudrait) (?:aussi |donc )?(?:les? |la |l['’])(${TASK})((?: et)? )?(?:(?:les? |la |l['’])(${TASK}))?( au? [^.,;!?\\n\\d]{3,20})?(?=\\s*(?:$|[.,;!?\\n]))`, "gimu"), "il faudrait $4$5$6 $1$7 ($3, $2)"],

  // ---- Talk ----
  // "Nettoyer les vitres. Plus les stores (5)"
  [/(?<=[.!?]\s+)Plus (?=(?:les? |la |l['’]|\d+ )[^.!?\n]*(?:[.!?\n]|$))/gu, "Et "],
  // "Il a 15 ans donc je voudrais le remplacer"
  [/(?<=\p{L}{3}),? (?:ils?|elles?) (?:(?:a|ont) (?:(?:déjà|environ|plus de|bien|au moins|presque) )*\d+ ans|dat(?:e|ent) de (?:19|20)\d\d)(?=\s*(?:[.,!?;\n]|$|(?:et|donc|alors) ))/giu, ""],
  // "La façade est fissurée. Il faudrait reboucher les fissures"
  ...["la |l['’]", "les ", "le "].map((article, at): [RegExp, string] => [new RegExp(`(?<=^|[.!?,\\n] ?)(${article})([^.,:;!?\\n\\d()]{3,40}?) (?:est|sont) (?:toute?s? )?fissurée?s?[.,;] ((?:[^.!?\\n]*? )?(?:rebouch|répar|trait|combl)\\p{L}+ les fissures)`, "gimu"), ["$3 de $1$2", "$3 des $2", "$3 du $2"][at] ?? ""]),
  // "Le chauffe-eau ne marche plus donc je voudrais le remplacer"
  [/(?<=(?:ne |n['’])\p{L}+ (?:plus|pas)(?: bien)?) (?:donc|alors|du coup) (?=(?:(?:je|on|nous|il) (?:voudr|aimer|souhait|fau)|j['’]aimer)\p{L}* (?:bien )?(?:les? |la |l['’]))/giu, ", "],
  // "Une cloison avec une porte, pour séparer le bureau"
  [/(?<=(?<!\p{L})(?:cloison|mur|muret|paroi|cl[ôo]ture|palissade|haie|claustra|brise-vue|portail|b[âa]che|panneau)[sx]?(?!\p{L})[^.;:!?\n]{0,60}),? (?:afin de |pour (?:mieux |bien )?)(?:séparer|délimiter|diviser|cacher|masquer|protéger|abriter|gagner|éviter|empêcher) (?:(?:les?|la|nos|notre|mon|ma|des?|du|une?) |l['’]|d['’])?(?:[^.,;:!?()\n\d ]+(?: (?:de|du|des|et|la|le|à|au|en) )?){1,4}(?=\s*(?:[.,;!?\n]|$))/giu, ""],
  // "C'est au troisième sans ascenseur.", "nous fournissons l'eau et l'électricité."
  [/(?<=^|[.!?\n] ?)(?:c['’]est|nous sommes|on est|j['’]habite|nous habitons) (?:au|à l['’]) ?[^.!?\n\d]*(?:[ée]tage|ascenseur)[^.!?\n\d]*(?:[.!]|$)/gimu, ""],
  [/(?<=^|[.!?\n] ?)(?:(?:nous|on|je) (?:vous )?fourni\p{L}+ |(?:vous (?:aurez|avez|trouverez)|il y a) )(?:l['’]|le |la |du |de l['’])(?:eau|courant|[ée]lectricit[ée])(?: et (?:l['’]|le |la |du |de l['’])(?:eau|courant|[ée]lectricit[ée]))?(?: sur place| dehors)?(?:[.!]|$)/gimu, ""],
  // "Réponse souhaitée d'ici le 20 janvier"
  [/(?<=^|[.!?\n] ?)(?:r[ée]ponse|offre|devis) (?:souhait|attendu|demand)\p{L}+ (?!pour|de |d['’]un|concern)[^.!?\n]*(?:[.!]|$)/gimu, ""],
  // "… à vous confier", "ça irait chercher dans les combien ?"
  [/(?<=\p{L}{3}),? à vous confier(?!\p{L})/giu, ""],
  [/,? (?:(?:[çc]a|cela) (?:irait|va|peut aller) chercher dans les combien|c['’]est combien|(?:[çc]a|cela) (?:co[ûu]te|ferait|fait|co[ûu]terait) combien|combien (?:[çc]a|cela) (?:co[ûu]te|ferait|co[ûu]terait))(?=\s*(?:[?.!]|$))/gimu, ""],
  // "…, à voir sur place", "pour que ce soit prêt à Noël"
  [/,? à (?:voir|discuter|confirmer|v[ée]rifier|d[ée]finir) (?:sur place|ensemble|avec vous)(?!\p{L})/giu, ""],
  [/,? pour que (?:ce|tout|[çc]a) soit (?:pr[êe]t|fini|termin[ée]|fait)(?: (?:[àa]|pour|avant|d['’]ici|en) ?(?:la |le |l['’])?\p{L}+)?(?!\p{L})/giu, ""],
  // "Hello Pierre" isn't about a stone.
  [/(?<=^[ ]*(?:bonjour|bonsoir|salut|hello|coucou|bjr|slt)) (?:(?:m|mr|mme|monsieur|madame)\.? )?\p{Lu}\p{Ll}+(?: \p{Lu}\p{Ll}+)?(?=\s*$)/gimu, ","],
  // "C'est accessible par l'arrière."
  [/(?<=^|[.!?\n] ?)(?:c['’]est|(?:le|la|l['’]) ?\p{L}+ est) (?:facilement |bien )?accessible[^.!?\n\d]*(?:[.!]|$)/gimu, ""],
  // "On n'est pas pressés."
  [/(?<=^|[.!?\n] ?)(?:on n['’]est|nous ne sommes|je ne suis|rien ne|[çc]a ne) (?:pas )?press\p{L}*(?:[.!]|$)/gimu, ""],
  // "Comme discuté au téléphone ce matin."
  [/(?<=^|[.!?\n] ?)comme (?:discut|conven|vu|dit|évoqu|abord|expliqu|promis)\p{L}*(?: [^.,:!?\n\d]*)?[.,] ?/gimu, ""],
  [/(?<=^|[.!?\n] ?)(?:on s['’]est|nous nous sommes) (?:crois|rencontr|vus?|parl|connus?)[^.!?\n\d]*(?:[.!]|$)/gimu, ""],
  // "Tenez-moi au courant", "faites-nous signe"
  [/(?<=^|[.!?\n] ?)(?:merci de (?:me|nous) tenir au courant|(?:tenez|tiens|faites|fais|dites|dis)-(?:moi|nous) (?:au courant|signe|savoir|ce que vous en pensez))[^.!?\n\d]*(?:[.!]|$)/gimu, ""],
  [/(?<=^|[.!?\n] ?)[^.!?\n\d]{3,40} (?:m['’]a|nous a) (?:dit|conseillé|recommandé|suggéré) de vous (?:écrire|contacter|appeler|demander)[^.!?\n\d]*(?:[.!]|$)/gimu, ""],
  [/(?<=^|[.!?\n] ?)(?:le |les )?(?:prix|tarif|budget|coût)s? (?:doi(?:t|vent)|devrai(?:t|ent)) rester [^.!?\n\d]*(?:[.!]|$)/gimu, ""],
  // "L'électricité a déjà été refaite l'an dernier.", "le chauffage est coupé en ce moment."
  [/(?<=^|[.!?\n] ?)(?:(?:la |les? |nos |notre )|l['’])[^.,:!?\n]{3,40} (?:a|ont) (?:d[ée]j[àa]|r[ée]cemment|tout juste) [ée]t[ée] [^.,:!?\n]*(?:[.!]|$)/gimu, ""],
  [/(?<=^|[.!?\n] ?)(?:(?:la |les? |nos |notre )|l['’])[^.,:!?\n\d]{3,30} (?:est|sont) (?:coup|ferm|arr[êe]t|[ée]tei?n|vid)\p{L}+ (?:en ce moment|actuellement|pour l['’]instant|pour le moment)(?:[.!]|$)/gimu, ""],
];

export const inPlainFrench = (letter: string) =>
  reworded(
    // The sentence begins behind it.
    letter.replace(OPENING, (_, about = "", next: string) =>
      about ? `Un devis pour ${next}` : next.toUpperCase(),
    ),
    PLAIN,
  ).replace(MOVED, (article) => article.toLowerCase());

/** "Autre chose : …", "par ailleurs, …", "voici les travaux : …", "avant d'emménager, il faut …" */
const OPENING = new RegExp(
  `(?<=^|[.!?\\n] ?|[-–*•] )(?:${[
    "(?:autre (?:chose|point|question)|petite (?:demande|question)(?: de (?:mon|notre) c[ôo]t[ée])?|(?:voilà|voici) (?:(?:la|ma|notre|les?|mes|nos) )?[^.,:!?\\n\\d]{3,30}) ?[:.,]",
    "(?:par (?:ailleurs|contre)|en (?:outre|revanche|plus)|d['’]ailleurs|de plus|sinon|enfin|pour finir|au passage),",
    "(?:(?:oui|alors|voil[àa]|donc|en fait|bon|ben|euh|du coup|bref),? ?)+(?=(?:on|nous|je|il|j['’]) ?\\p{L})",
    "si (?:vous êtes|vous seriez|tu es) (?:disponible|libre|int[ée]ress[ée]|d['’]accord)e?s?,",
    "avant (?:de |d['’]|notre |l['’])[^,.:!?\\n\\d]{3,30},(?= (?:il |nous |on |je |j['’]))",
  ].join("|")})\\s?((?:ce serait|il s['’]agirait|il s['’]agit) (?:pour|de) )?(\\p{L}|(?=\\d))`,
  "gimu",
);
/** "Refaire Les joints": what stood first */
const MOVED = new RegExp(
  `(?<=(?:${TASK}|dans|fissures de) )(?:(?:Les?|La|Nos|Notre|Mes|M[ao]n|Une?|Des|Du|De la) |L['’])`,
  "gu",
);
