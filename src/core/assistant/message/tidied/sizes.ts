// How people tell sizes and numbers: "3 auf 4 Meter" is 3 x 4 m, and the size stands behind its thing.

import { form } from "../../words/lexicon.ts";
import { COUNT } from "../../words/quantities.ts";
import type { Rewording } from "../../words/reworded.ts";
import { LENGTH } from "../lengths.ts";
import { BULLET, INTRO } from "../marks.ts";

const LONG = `(?:Länge|longueur|gjatësia):? ${LENGTH}(?:,| und| et| e?dhe) `;

const LINEAR = "(?:hecke|zaun|z[äa]une|haie|cl[ôo]ture|grillage|palissade|gardh)\\p{L}*";

/** "2,5 m de hauteur et 18 m de longueur": the length first, as most people write it */
const HIGH_FIRST = (
  [
    ["(?:in der )?(?:hoch|Höhe)", "(?:in der )?(?:lang|Länge)", "$2 m lang $1 m hoch"],
    ["(?:(?:de|en) )?haut(?:eur)?", "(?:(?:de|en) )?long(?:ueur)?", "$2 m de long $1 m de haut"],
    [
      "(?:(?:[ei]|t[ëe]) )?(?:lart|nalt)(?:[ëe]si|[ëe])?",
      "(?:(?:[ei]|t[ëe]) )?gjat(?:[ëe]si|[ëe])?",
      "$2 m i gjatë $1 m i lartë",
    ],
  ] as const
).flatMap(([high, long, by]): [RegExp, string][] => {
  const joint =
    "(?:,| und| et| sur| par| x| e?dhe)*(?: (?:de|mit|me|ca\\.?|env\\.?|etwa|rund|environ|rreth))*";
  // "Plus de 2 m de hauteur" stays together.
  const first = `(?<![\\d.,]|(?:plus de|moins de|jusqu['’]à|bis|über|unter|mehr als|deri(?: n[ëe])?|mbi|n[ëe]n) )${LENGTH} ${high}(?!\\p{L})${joint}`;
  // A fence has no second height: "Zaun 1,80 m hoch, 20 m"
  const rest = `(?<=${LINEAR}(?:[^.\\n]|\\.(?=\\d))*)${LENGTH}(?=\\s*(?:[.,;)](?!\\d)|$))`;
  return [
    [new RegExp(`${first} ${LENGTH} ${long}(?!\\p{L})`, "giu"), by],
    // "Zaun 20 m Höhe 1,20 m": that is how long it is.
    [new RegExp(`(?!\\d\\d)${first} ${rest}`, "gimu"), by],
  ];
});

/** "Für zwei Wochen 2 Bautrockner", "pour deux semaines il nous faut une nacelle": how long stands behind the thing. */
const FOR_WEEKS = (
  [
    ["für", "wochen", "(?:brauchen|bräuchten) wir"],
    ["pour", "semaines", "il (?:nous|me) faut"],
    ["p[ëe]r", "jav[ëe]", "na duhe[tn]"],
  ] as const
).map(([by, weeks, need]): [RegExp, string] => [
  new RegExp(
    `(?<!\\p{L})${by} (${COUNT}\\d* ${weeks}),? ((?:${need} )?(?:${COUNT}\\d*|${form("one")}) \\p{L}[^.,;!?\\n]*)`,
    "giu",
  ),
  `$2 ${by.replace("[ëe]", "ë")} $1`,
]);

/** "Doppelt beplankt", "Eiche hell", "chêne clair", "lis i hapur": how a thing is made */
const WOOD =
  "(?:eiche|buche|nussbaum|esche|fichte|lärche|ahorn|kiefer|ch[êe]ne|h[êe]tre|noyer|fr[êe]ne|m[ée]l[èe]ze|pin|lis|ah|arr[ëe])";

const FINISH =
  "(?:hell|dunkel|natur|matt|massiv|gebürstet|clair|fonc[ée]|naturel|massif|bross[ée]|i (?:hapur|[çc]el[ëe]t|err[ëe]t)|natyral|masiv)";

const MADE = `(?:(?:doppelt|einfach|zweifach|beidseitig) )*beplankt|(?:feuer)?verzinkt|rektifiziert|(?:double|simple) (?:peau|parement)|galvanis[ée]e?s?|rectifi[ée]e?s?|(?:(?:[ei]|t[ëe]) )?(?:galvanizuar|rektifikuar)a?|${WOOD}(?: ${FINISH}){0,2}`;

/** "Teppich raus, Eiche hell 30 m²": that is the new floor. */
const GONE =
  "(?:raus|weg|runter|entfern|streich|enlev|d[ée]pos|retir|arrach|peindre|hiq|heq|hjek|larg)";

const RUBBLE = "(?:bauschutt|schutt|gravats|mbetur\\p{L}*(?: t[ëe] nd[ëe]rtimit)?)";
const RUBBLE_GOES = `${RUBBLE} \\p{L}+en|(?:[ée]vac|[ée]limin|larg|entsorg)\\p{L}* (?:des |de |[ei] |von )?${RUBBLE}`;

/** Behind them stands what the sentence before is about. */
const IT_IS_ABOUT =
  "(?:il s['’]agit|ce (?:serait|sont|seraient)|(?:cela|[çc]a) concerne(?:rait)?|es (?:geht|handelt sich|ginge) um|(?:das|es) (?:w[äa]ren?|betrifft)|betroffen (?:ist|sind)|b[ëe]het fjal[ëe] p[ëe]r)";

/** "J'en ai deux à faire", "ich habe fünf davon", "j'en aurais un de 40 m²", behind a question */
const HAVING =
  "(?:j['’]en (?:ai|aurais)|on en a|nous en avons|(?:ich|wir) (?:habe?n?|hätten?)|[ei] (?:kam|kemi))(?: (?:une?|eine?n?|nj[ëe]) (?:de|von|mit|prej))?";

const HAD =
  "(\\d+|deux|trois|quatre|cinq|six|sept|huit|zwei|drei|vier|fünf|sechs|sieben|acht|dy|tri|tre|kat[ëe]r|pes[ëe])";

const SIDE =
  "((?:von )?(?:au(?:ss|ß)en|innen|vorne?|hinten|oben|unten)|(?:à l['’])?(?:ext|int)érieur|jasht[ëe]?|brenda)";

/** All that is painted of a flat, however many rooms were named before */
const ALL_WALLS =
  "(?:alle|s[äa]mtliche|tous les|krejt|t[ëe] gjitha) (?:w[äa]nde|murs|muret)(?!\\p{L})";

const THERE_ARE = "(?:(?:es |das )?(?:sind|w[äa]ren)|il y a|[çc]a fait|jan[ëe])(?: das)?";

// biome-ignore format: a line each
export const SIZES: Rewording = [
  // "Eine Wand von 4 m Länge und 2,60 Höhe": metres too
  [new RegExp(`(${LENGTH} Länge(?:,| und) \\d+[.,]\\d+) (?=Höhe)`, "giu"), "$1 m "],
  // "Raumhöhe 2,50" is in metres too.
  [/(?<=(?:raum|zimmer)h[öo]he:? )([2-5][.,]\d{1,2})(?=\s*(?:[.,;)](?!\d)|$))/gimu, "$1 m"],
  // "Raumhöhe überall 2,45 m"
  [/(h[öo]he|hauteur(?: sous plafond)?|lart[ëe]sia)(?: (?:ist|est|[ëe]sht[ëe]))? (?:überall|in (?:allen|den) \p{L}+|partout|dans toutes les \p{L}+|kudo|n[ëe] krejt \p{L}+)(?= \d)/giu, "$1"],
  ...FOR_WEEKS,
  // "Bauschutt entsorgen, 1 Mulde": one work
  [new RegExp(`(?<!\\p{L})(${RUBBLE_GOES}),? \\(?(\\d{1,2} (?:mulden?|container|bennes?|kontejner\\p{L}*))\\)?(?=\\s*(?:[.;!?\\n]|$))`, "giu"), "$2 $1"],
  // "Die Hecke ist 20 m lang und knapp 2 m hoch"
  [new RegExp(`(?<=(?:lang|de long(?:ueur)?|gjat[ëe])(?:,| und| et| e?dhe| e) )(?:${form("about")} ){1,3}(?=${LENGTH} (?:hoch|de haut(?:eur)?|(?:t?[ei]|t[ëe]) (?:lart|nalt)[ëe]?)(?!\\p{L}))`, "giu"), ""],
  // "Me gips një mur ndarës 4 x 2,7 m", "mit Gipskarton eine Trennwand 4 x 2,7 m": what it is made of behind it
  [/(?<!\p{L})[Mm](it|e) ((?:[Gg]ips|[Kk]nauf|[Zz]iegel|[Hh]olz|tull|blloq|dru)\p{L}*) ((?:eine?n?|nj[ëe]) \p{L}{3,}(?: ndar[ëe]s\p{L}*)?)(?=(?: von)? \d)/gu, "$3 m$1 $2"],
  [/(?<!\p{L})[Ee]n ((?:placo|brique|bois)\p{L}*) (une? \p{L}{3,})(?=(?: de)? \d)/gu, "$2 en $1"],
  // "Die Wohnung streichen? Es sind 3 Zimmer und der Flur, alle Wände 180 m²"
  [new RegExp(`(?<=\\p{L}{3}) ?([?,])\\s+(?:${THERE_ARE} )?(?:\\d+ \\p{L}+(?:,| ${form("and")}| e)(?: (?:der|die|das|le|la))? ?(?:l['’])?\\p{L}+, )?(?=${ALL_WALLS})`, "giu"), ", "],
  [new RegExp(`(?<=(?<!\\p{L})${ALL_WALLS}), (?=(?:${form("about")} ){0,3}\\d)`, "giu"), " "],
  // "Hecke schneiden? Sind so 25 Meter, 2 m hoch"
  [new RegExp(`(?<=\\p{L}{3}) ?\\?\\s+(?:${THERE_ARE} )?(?=(?:${form("about")} ){0,3}\\d[\\d.,]* ?(?:m|meter|m[èe]tres?|metra), )`, "giu"), ", "],
  // "Parkett abschleifen, 14 m². Im Gang 9 m²."
  [new RegExp(`(?<=\\p{L}{3}[^.!?\\n]* \\(?\\d[\\d.,]* ?(?:m²|m2|qm)\\)?)\\. ((?:im|in der|dans (?:la |le |l['’])|n[ëe]) ?${form("place")}\\p{L}* (?:(?:etwa|ca\\.?|environ|rreth) )?\\d[\\d.,]* ?(?:m²|m2|qm))(?=\\s*(?:[.!\\n]|$))`, "giu"), ", $1"],
  [/(?<=\d ?(?:m²|m2|qm)\)?, )Im (?=\p{L}+ (?:etwa |ca\.? )?\d)/gu, "im "],
  [/(?<=\d ?(?:m²|m2)\)?, )Dans (?=l)/gu, "dans "],
  // "18 m lang und 1,2 breit"
  [/(?<=\d ?m(?:eter|[èe]tres?)? (?:lang|de long|de longueur|(?:[ei] |t[ëe] )?gjat[ëe])(?:,| und| et| e| e?dhe)? )(\d{1,2}(?:[.,]\d{1,2})?) (?=(?:breit|hoch|tief|de large|de haut|de largeur|(?:[ei] |t[ëe] )?(?:gjer|gj[ëe]r|lart))(?:[ëe]|eur)?(?!\p{L}))/giu, "$1 m "],
  // "Die Schaufenster, 4 grosse Scheiben": so many windows, but "6 Fenster, 2 Scheiben" are two
  [/(?<=(?<!\d \p{L}*)(?:fenster|vitrines?|vitrinat?)), (\d{1,3}) (?:(?:gro(?:ss|ß)|klein)en? |grandes |petites )?(?:scheiben|vitres|xhama)(?=\s*(?:[.,;!?\n]|$))/giu, ", $1 Stück"],
  // "Laminat in drei Zimmern: Wohnzimmer 5 x 4 m, Flur 6 m²": each room has its own size.
  [
    /(?<=\p{L}{4}) (?:in|dans|n[ëe]) (?:\d|zwei|drei|vier|fünf|deux|trois|quatre|cinq|dy|tri|tre|kat[ëe]r|pes[ëe]) (?:zimmern|räumen|pièces|chambres|dhoma)(?=\s*:\s*(?!je |jeweils |chac|par |nga |secil)\p{L}[^.;\n]*\d[^.;\n]*\d ?m)/giu,
    "",
  ],
  // "La moquette du bureau, 30 m2, a besoin d'un shampoing"
  [/(?<=\p{L}{3}), ((?:(?:ca\.?|etwa|environ|env\.?|rreth) )?\d[\d.,]* ?(?:m²|m2|qm|m)), (?=(?:a|ont|aurai(?:en)?t) besoin d|(?:braucht|bräuchte|benötigt) |ka(?:n[ëe])? nevoj)/giu, " ($1) "],
  // Its full stop ends no sentence: "im 2. Stock", "ab 1. März".
  [/(\d\.)\s+(?=(?:Stock|Etage|OG|UG|Ober|Unter|Geschoss|Jan|Feb|März|April|Mai|Jun|Jul|Aug|Sept|Okt|Nov|Dez))/g, "$1"],
  // "Zement 25 kg, 20 Säcke": so much is in each.
  [/(?<![\d.,])(\d[\d.,]* ?(?:kg|l|liter|litres?|lit[ëe]r)) ?[,:] (\d+ (?:s[äa]cke?|eimer|sacs?|seaux|thas[ëe]|kova))(?!\p{L})/giu, "$2 à $1"],
  // "3m50"
  [/(\d)m(\d\d)(?![\d²³\p{L}]|[.,]\d)/gu, "$1,$2 m"],
  // "Nous voudrions refaire les peintures. Il s'agit du salon (28 m²), de deux chambres …": where that is
  [new RegExp(`(?<=[.!?]\\s+)${IT_IS_ABOUT} (?:(?:pour|de|du|des|das|die|den|der|la|les?) |l['’])*(?=(?:${COUNT} )?(?!\\p{L}*(?:t[üu]r|fenster|tor)(?:en|e|s)?(?!\\p{L}))\\p{L}*${form("place", "wet")})`, "giu"), ""],
  // "Wir möchten die Türen streichen. Es geht um die Haustür und 5 Zimmertüren": to them
  [new RegExp(`(?<=(?<!\\p{L})(?:m[öo]cht|woll|soll|voudr|aimer|souhait|faudr|dua)[^.!?:\\n\\d]*)[.!?]\\s+${IT_IS_ABOUT} (?!\\p{L}+ (?:Seiten|Wände|Stellen|c[ôo]t[ée]s|endroits|an[ëe]))(?=(?:pour )?(?:du|de la|des|les?|la|das|die|den) |(?:de )?${COUNT})`, "giu"), ` :${INTRO}\n`],
  // "Maison de 1985, 160 m² habitables"
  [/(?<=\d ?(?:m²|m2)) (?:habitables?|disponibles?)(?!\p{L})/giu, ""],
  // "5 ou 6 lames"
  [/(?<![\d.,])(\d{1,2}) (?:ou|oder|apo) (\d{1,2})(?=\)| \p{L}{4})/gu, "$1-$2"],
  // "Repeindre les plafonds (50 m² au total)": of one thing there is no other sum.
  [/(?<=(?:(?<!\p{L})\p{L}{2,}(?:er|ir|re) (?:tous )?(?:les|nos)|(?:^|[.!?\n] ?)(?:Die|Unsere)) \p{L}+ \(\d+(?:[.,]\d+)? ?(?:m²|m2|qm|m)) (?:au total|en tout|insgesamt|gesamt)(?=\))/gmu, ""],
  // "Chambre : 2 prises. Garage : un point lumineux"
  [new RegExp(`(?<=: [^:\\n]*\\d \\p{L}{4,}[^:\\n\\d]{0,30}[.;\\n] ?${form("place", "wet")}\\p{L}* ?: )(?:une?|eine?n?|nj[ëe]) (?![^,.;\\n]*${form("wall", "ceiling", "floor", "fault")})(?=\\p{L}{4,}(?: \\p{L}+){0,3}(?<!(?:er|en|ern))(?:[,.;\\n]|$))`, "gimu"), "1 "],
  // "Une fenêtre de 60 par 80"
  [/(?<=(?:de|fait|mesure) )(?<!(?:terrain|jardin|parcelle|pelouse)[^.\n]{0,40})([4-9]\d|\d{3}) (?:par|sur) ([4-9]\d|\d{3})(?![.,]?\d| ?(?:m|m[èe]tres?|cm)(?!\p{L}))/giu, "$1 x $2 cm"],
  // "Une terrasse de 6 par 3", "la pièce fait 5 m sur 4"
  [/(?<=(?:de|fait|mesure) )(\d{1,2}(?:[.,]\d+)?)(?: ?m)? (?:par|sur) (\d{1,2}(?:[.,]\d+)?)(?![\d.,]*\d| ?(?:m|m[èe]tres?|cm|fois|h|jours?|ans?|mois|étages?)(?!\p{L}))/giu, "$1 x $2 m"],
  // "Papier peint, 1 seul mur, 4 m sur 2,5"
  [/(?<!\p{L})(?:1|un) seul mur,? (?=\d)/giu, "mur "],
  [/(?<!\p{L})(?:1|eine) einzige wand,? (?=\d)/giu, "Wand "],
  ...HIGH_FIRST,
  // "18 m de longueur et 2,5 m de hauteur"
  [new RegExp(`${LENGTH} (?:de|en) longueur,? (?:(?:et|sur|par) )?(?:de )?${LENGTH} (?:de|en) hauteur`, "giu"), "$1 m de long $2 m de haut"],
  // "Länge 4,5 m, Höhe 2,8 m"
  [new RegExp(`${LONG}(?:Höhe|hauteur|lartësia):? ${LENGTH}(?!\\p{L})`, "giu"), "$1 m lang, $2 m hoch"],
  [new RegExp(`${LONG}(?:Breite|Tiefe|largeur|gjerësia):? ${LENGTH}(?!\\p{L})`, "giu"), "$1 x $2 m"],
  // "8 m Länge, 2 m Höhe", "8 m gjatsi 1.5 m lartsi"
  [new RegExp(`${LENGTH} (?:Länge|longueur|gjat[ëe]?si),? (?:und |et |e?dhe )?${LENGTH} (?:Höhe|Breite|hauteur|largeur|(?:lart|gjer)[ëe]?si|(?:[ei] )?(?:nalt|lart)[eë]?)(?!\\p{L})`, "giu"), "$1 x $2 m"],
  // "Les murs font environ 110 m²", "muret janë rreth 120 m2"
  [/(?<=(?:murs?|plafonds?|muret?|tavanet?) )(?:font|fait|mesurent?|jan[ëe]?|[ëe]sht[ëe]) (?=(?:environ |env\.? |rreth |afro )?\d)/giu, ""],
  // "Die Wandfläche beträgt zusammen etwa 95 m²", "die Wandfläche beträgt im Flur 40 m²"
  [/(?<=(?:w[aä]nde?|decken?|(?:wand|decken)flächen?) )(?:haben|hat|sind|ist|messen|misst|betragen|beträgt) (?:zusammen |insgesamt )?(?=(?:(?:im|in der) \p{L}+ )?(?:(?:etwa|ca\.?|rund|ungefähr) )*\d[\d.,]* ?(?:m²|m2|qm))/giu, ""],
  // "Die Wände im Salon sind 48 m²", "les murs du salon font environ 48 m²"
  [/(?<=(?<!\p{L})(?:w[äa]nde|decken?|b[öo]den|murs|plafonds?|sols?|muret|tavanet?|dyshem\p{L}+) (?:im|in der|vom|du|de la|des|[ei]) \p{L}+) (?:sind|ist|hat|haben|messen|misst|betragen|beträgt|font|fait|mesurent?|jan[ëe]?|[ëe]sht[ëe]|osht) (?=(?:(?:env(?:iron|\.)|etwa|ca\.?|rund|ungefähr|rreth|afro) )?\d[\d.,]* ?(?:m²|m2|qm))/giu, " "],
  // "5 m² par terre et 18 aux murs", "unten 6 m² und an den Wänden 21"
  [/(?<!\p{L})par terre(?=[ ,][^.\n]*murs?(?!\p{L}))/giu, "au sol"],
  [/(?<!\p{L})unten(?= (?:(?:etwa|ca\.?|rund) )?\d[\d.,]* ?(?:m²|m2|qm)?,? (?:und )?(?:(?:an )?(?:den|der|die) )?w[äa]nd)/giu, "am Boden"],
  // "Wallbox 11 kW inkl. Zuleitung 15 m": one device, however long its cable is
  [/(?<=^(?:[-–*•] ?)?)(?=\p{L}[\p{L}-]{3,}(?<!en|s|körper)(?: de \p{L}+)? \d+(?:[.,]\d+)? ?kW(?!\p{L}| (?:mit|avec|me) ))/gimu, "1 "],
  // "Trennwand 20 m², beidseitig doppelt beplankt": no wall has one side only.
  [/(?<=\d ?(?:m|m²|m2|qm)(?: (?:lang|hoch|breit))?, )beidseitig (?=doppelt beplankt)/giu, ""],
  // "Höhe 1,25 m, Länge 60 m"
  [new RegExp(`(?:Höhe|hauteur):? ${LENGTH}(?:,| und| et) (?:Länge|longueur):? ${LENGTH}(?!\\p{L})`, "giu"), "$2 m lang, $1 m hoch"],
  // "Zaun Höhe 1,20 m, 25 m"
  [new RegExp(`(?<=${LINEAR}[^.\\n\\d]*)(?:Höhe|hauteur|lartësia):? ${LENGTH}, ${LENGTH}(?=\\s*(?:[.,;)](?!\\d)|$))`, "gimu"), "$2 m lang, $1 m hoch"],
  [new RegExp(`(${LENGTH} (?:lang|hoch)) mit (?=${COUNT}\\d* \\p{Lu})`, "giu"), "$1, "],
  // "Ein Zaun, 18 m lang, 1,60 m hoch mit einem Tor"
  [new RegExp(`(${LENGTH} (?:lang|hoch|de (?:long|haut)(?:u?eur)?)) (?:mit|avec) (?:eine[mr]|une?) (?=\\p{L}{3,}(?:\\s*(?:[.,;!?)\\n]|$)| (?:und|et|e?dhe|aus|en|prej)(?!\\p{L})))`, "giu"), "$1, 1 "],
  // "Boden komplett, Wände nur in der Dusche, das sind 6 m²": the size is that of the walls.
  [/,(?= (?:(?:die|les) )?(?:w[äa]nde|murs|muret) (?:nur|seulement|uniquement|vet[ëe]m) (?:[^.\n]|(?<=ca|env)\.)*\d ?(?:m²|m2|qm))/giu, "."],
  // "Kinderzimmer 1 hat 14 m²"
  [new RegExp(`(?<=(?<!\\p{L})\\p{L}*${form("place")}\\p{L}* \\d{1,2}) (?:hat|ist|misst|a|fait|mesure|ka|[ëe]sht[ëe]|[ao]sht) (?=(?:${form("about")} ){0,3}\\d[\\d.,]* ?(?:m²|m2|qm))`, "giu"), ": "],
  // "Können Sie die Rollläden reparieren? Das sind zwei im Schlafzimmer": of what was named before
  [new RegExp(`(?<!\\p{L})((?:(?:das|es) (?:sind|wären)|c['’]est|ce sont|il y en a|jan[ëe]) (?:${form("about")} )?(?!une? |eine? |nj[ëe] )${COUNT}\\d?)(?=\\s*(?:[.,](?!\\d)|[!?;)]|$)| ${form("where")} \\p{L}| (?:oben|unten|en haut|en bas|lart|posht[ëe])(?!\\p{L}))`, "gimu"), "$1 Stück"],
  // "Wohnzimmer streichen (32 m² Grundfläche, Wände 68 m²)": to a painter only the walls matter
  [new RegExp(`(?<=(?:streich|maler|pein|lye?r)[^\\n]*\\()(?<!(?:laminat|par[kq]u?et|teppich|moquet|vin[iy]l|flies|carrel|pllak)[^\\n]*)(?:${form("about")} )?[\\d.,]+ ?(?:m²|m2|qm) (?:(?:grund|boden|wohn)fläche|au sol|dysheme), (?=(?:${form("article")} )?${form("wall")}[^()\\d]*\\d)(?![^\\n]*(?:laminat|par[kq]u?et|teppich|moquet|vin[iy]l|flies|carrel|pllak))`, "giu"), ""],
  // "Wohnzimmer streichen, Grundfläche 28 m², Wandfläche 62 m²", but the ceiling is as large as the floor
  [/(?<=(?:streich|maler)[^\n]*)(?<!(?:decke|boden|laminat|parkett|teppich|vinyl|flies)[^\n]*)(?:\d[\d.,]* ?(?:m²|m2|qm) (?:grund|boden)fläche|(?:grund|boden)fläche:? \d[\d.,]* ?(?:m²|m2|qm)), (?=(?:die )?wandfläche:? [^,.\d]{0,12}\d)(?![^\n]*(?:decke|boden|laminat|parkett|teppich|vinyl|flies))/giu, ""],
  // "Repeindre le salon (28 m² au sol)"
  [/(?<=(?:pein|lye?r?)[^\n]*\(\D{0,8}\d[\d.,]* ?(?:m²|m2|qm)) (?:au sol|de surface(?: au sol)?|(?:n[ëe] )?dysheme)(?=\))/giu, ""],
  [/(?<=pein[^\n]*\d ?(?:m²|m2|qm)) au sol(?=[,;]? (?:et )?(?:hauteur|\d[\d.,]* ?m (?:de haut|sous)))/giu, ""],
  // "Flur 12 m² Grundfläche", "der Balkon ist 2 m tief und 5 m lang"
  [/(?<=\d ?(?:m²|m2|qm)) (?:grund|boden)fläche(?!\p{L})/giu, ""],
  [new RegExp(`${LENGTH} (?:tief|breit|lang)(?:,| und|, aber) ${LENGTH} (?:tief|breit|lang)(?!\\p{L})`, "giu"), "$1 x $2 m"],
  // "Gipskartonwand, doppelt beplankt 18 m²": the size is that of the wall.
  [new RegExp(`(?<=(?:^|[\\n,;:.]|${BULLET})[^,;:.\\n\\d]*\\p{L}{3})(?<!${GONE}[^,;:.\\n]*), (${MADE}) (?=(?:${form("about")} )?\\d[\\d.,]* ?(?:m²|m2|qm|m|lfm|ml|stk|stück)(?!\\p{L}))`, "gimu"), " ($1) "],
  // "Estrich 32 m², darauf Fliesen, gleiche Fläche"
  [/(\d[\d.,]* ?(?:m²|m2|qm))((?:(?!\d ?(?:m²|m2|qm))[^\n])*?)(?<!\p{L})(?:(?:pour )?la |auf der |die |sur la )?(?:m[êe]me (?:surface|taille)|(?:gleichen?|selben?) (?:fläche|größe|grösse)|e nj[ëe]jta sip[ëe]rfaqe)(?!\p{L})/giu, "$1$2$1"],
  // "Vous changez les serrures ? J'en ai deux à faire", "vous posez du carrelage ? J'en ai 25 m²"
  [new RegExp(`(?<=\\p{L}{3}) ?\\?\\s+${HAVING} ${HAD} ?(m²|m2|qm|m)(?: davon| à faire)?(?=[\\s.,!?]*$|[.,!?]| (?:dans|im|in|au|n[ëe]) )`, "gimu"), " $1 $2"],
  // "Vous faites les volets roulants ? J'en ai 4 à remplacer dont 2 électriques"
  [new RegExp(`(^|[.,!\\n]\\s*)(?:(?:est-ce que )?vous faites (?:aussi )?)?([^?.,!\\n]{4,60}) ?\\?\\s+${HAVING} ${HAD}(?: davon)? (?=à (?!faire)\\p{L}+(?:er|ir|re)(?!\\p{L})|zu(?:m|r)? \\p{L}+en(?!\\p{L})|(?:p[ëe]r )?(?:me|t['’]i|t[ëe] i) (?:[iu] )?\\p{L}{3})`, "gimu"), "$1$2 $3 Stück "],
  [new RegExp(`(^|[.,!\\n]\\s*)(?:(?:est-ce que )?vous faites (?:aussi )?)?([^?.,!\\n]{4,60}) ?\\?\\s+${HAVING} ${HAD} ?(m²|m2|qm|m) (?=à (?!faire)\\p{L}+(?:er|ir|re)(?!\\p{L})|zu(?:m|r)? \\p{L}+en(?!\\p{L})|(?:p[ëe]r )?(?:me|t['’]i|t[ëe] i) (?:[iu] )?\\p{L}{3})`, "gimu"), "$1$2 $3 $4 "],
  [new RegExp(`(?<=\\p{L}{3}) ?\\?\\s+${HAVING} ${HAD}(?: davon| Stück| à faire| pièces?| cop[ëe]){1,2}(?=[\\s.,!?]*$|[.,!?]| (?:dans|im|in|au|n[ëe]) )`, "gimu"), " $1 Stück"],
  // "Ein Dach mit 160 m², die Ziegel sind von 1974"
  [/(?<=\d ?(?:m²|m2|qm)), (?:die|der|das|les?|la) \p{L}+ (?:ist|sind|date(?:nt)?) (?:von|aus|de) (?:19|20)\d\d(?=[.,])/giu, ""],
  // "Ein Grundstück mit 900 m², davon 600 m² Rasen": who has the lawn mown pays for no more.
  [new RegExp(`(?:${form("article")} )?(?:garten|grundstück|parzelle|terrain|jardin|parcelle|kopsht\\p{L}*|oborr\\p{L}*)(?: \\p{L}+){0,2} (?:ca\\.? )?\\d[\\d.]* ?(?:m²|m2|qm),? ${form("partOf")} (?:sind |ist |ca\\.? )*(?=\\d)`, "giu"), ""],
  // "Das Büro hat 90 m², ein Bad und eine kleine Küche": they are in the 90 m².
  [new RegExp(`(?<=(?<!\\p{L})(?:hat|haben|fait|font|ka|kan[ëe]?) (?:${form("about")} )?\\d[\\d.,]* ?(?:m²|m2|qm))(?:(?:,| ${form("and", "with")})+ (?:${form("one")}|${COUNT}\\d?) (?:\\p{L}+ )?${form("place", "wet")}\\p{L}*(?: de bains?| t[ëe] \\p{L}+)?)+(?=\\s*(?:[.!?\\n]|$))`, "gimu"), ""],
  // "Filiale A 120 m²" is no "à 120 m²".
  [/(?<=\p{L}{3} )A(?= \d)/gu, "A:"],
  // "Die Garage verputzen lassen, aussen, ca. 55 m²", "peindre la maison, extérieur, 155 m²": one work
  [new RegExp(`(?<= )(\\p{Ll}{3,}(?:en|ern|eln)(?: lassen)?), ${SIDE}(?=[,.])`, "giu"), "$2 $1"],
  [new RegExp(`(?<=\\p{L}{3}), ${SIDE}(?=, (?:\\p{L}+\\.? )?\\d)`, "giu"), " $1"],
  // "Schlafzimmer 4,20 x 3,80"
  [/(?<=(?:zimmer|küche|bad|flur|diele|raum|keller|büro|garage|terrasse|balkon|salon|s[ée]jour|chambre|cuisine|couloir|dhom\p{L}*|kuzhin\p{L}*|korridor\p{L}*|(?<!\p{L})mur(?: \p{L}+)?|wand)(?: \d)?:? \(?)(\d{1,2}(?:[.,]\d{1,2})? ?[x×*] ?\d{1,2}[.,]\d{1,2})(?=[.,;)]*(?:\s*$| (?!c?m(?!\p{L})|=)))/gimu, "$1 m"],
  // "Wand rausreissen, 3,50 x 2,60": nobody writes a price so.
  [/(?<![\d.,]|[x×*€] ?)(1?\d[.,]\d{1,2} ?[x×*] ?1?\d[.,]\d{1,2})(?=[.,;)]*(?:\s*$| (?!c?m(?!\p{L})|=|[x×*€])))/gimu, "$1 m"],
  // "3 auf 4 Meter", but not "von 3 auf 4 Meter verlängern"
  [/(?<![\d.,]|(?<!\p{L})(?:von|de|nga) )(\d{1,2}(?:[.,]\d+)?) (?:auf|sur|par|me) (\d{1,2}(?:[.,]\d+)?) ?(?:m|meter|m[èe]tres?|metra)(?![\p{L}²³\d]|[^.\n]{0,40}(?:kürz|schneid|stutz|erhöh|verläng|verbreit))/giu, "$1 x $2 m"],
  // "Laminat auf 5 x 4 Metern"
  [/(?<=\d ?[x×*] ?\d+(?:[.,]\d+)?) ?Metern(?!\p{L})/giu, " m"],
  // "Terrasse 3 mal 4 pflastern", "dhoma 4 me 5"
  [/(?<=(?:zimmer|küche|bad|flur|diele|raum|keller|büro|garage|terrasse|balkon|salon|s[ée]jour|chambre|cuisine|couloir|pi[èe]ce|dhom\p{L}*|kuzhin\p{L}*|korridor\p{L}*|teras\p{L}*|terrac\p{L}*|ballkon\p{L}*),?:? (?:(?:ist|hat|misst|mit|von|de|fait|mesure|ka|[ëe]sht[ëe]|ca\.|etwa|environ|rreth) )*)(\d{1,2}(?:[.,]\d+)?) (?:mal|auf|sur|par|me) (\d{1,2}(?:[.,]\d+)?)(?: ?(?:m|meter|m[èe]tres?|metra)(?![\p{L}²³\d]))?(?=\s*(?:$|[;:)!?]|[.,](?!\d))| (?:\p{Ll}{3,}(?:en|ern)|à|et|und|e?dhe|me)(?!\p{L}))/gimu, "$1 x $2 m"],
  [/(?<!\p{L})(?:plus ou moins|mehr oder weniger|pak a shum[ëe])(?= \d)/giu, "ca."],
  [/(?<!\p{L})(?:ein(?:em)? halbes?n? Dutzend|une demi[- ]douzaine(?: de| d['’])?)(?= ?\p{L})/giu, "6"],
  [/(?<=(?<![\d.,])\d{1,3}) ?(?:aren?|ares|ari)(?!\p{L})/giu, "00 m²"],
  // "Il y en a 9"
  [/(?<!\p{L})(il y en a|ce sont|(?:es|das) (?:sind|w[äa]ren)|jan[eë]?) ((?:environ |etwa |ca\.? |rreth )?\d{1,3})(?=\s*(?:[,.](?!\d)|[!?)]|$)| (?:on|je|nous|vous|ça|wir|ich|das|un[ëe]|et|und|e?dhe) \p{L}| [cj]['’])/gimu, "$1 $2 Stück"],
  // "Büros (4 Stück, je 20 m²)"
  [/(?<=(?<![\d.,])\d{1,2}) (?:Stück|Stk\.?),? (?:je|à) (?=\d+(?:,\d+)? ?(?:m²|m2|qm)(?!\p{L}))/gu, " x "],
  // "18, 22 und 15 m²"
  [/(?<=[ (])(\d{1,3}(?:,\d+)?)(?=(?:, \d{1,3}(?:,\d+)?)* (?:und|et|e?dhe|e) \d{1,3}(?:[.,]\d+)? ?(m²|m2|qm))/giu, "$1 $2"],
  // "12 m lang 80 cm breit", but a worktop is paid by its length
  [/(?<!(?:platte|plan de travail)[^.\n]*)(?<=\d ?m(?:eter|[eè]tres?|etra)? (?:lang|de long|(?:t?e|i) gjat[eë]?))(?:,| und| et| sur| e?dhe)* (\d\d) ?cm(?= (?:breit|de large|(?:t?e|i) gj[ae][nr][eë]?)(?!\p{L}))/giu, ", 0,$1 m"],
  // "12 m lang und 3,5 m breit"
  [new RegExp(`${LENGTH} (?:lang|de long|(?:t?e|i) gjat[eë]?) ?(?:(?:,|und|et|sur|e?dhe|e|x) ?)?(?:ca\\.? ?)?${LENGTH} (?:breit|tief|de large|(?:t?e|i) gj[ae][nr][eë]?)(?!\\p{L})`, "giu"), "$1 x $2 m"],
  // "Ein Weg zum Gartenhaus, 12 x 0,8 m aus Kies": it is made of that
  [/(?<=\p{L}{3}), (\d+(?:[.,]\d+)? ?x ?\d+(?:[.,]\d+)? m),? ((?:aus|en|prej) (?!de)\p{L}{3,})(?=\s*(?:[.;!?\n]|$))/gimu, " $2, $1"],
  // "3,5 m lang und 60 cm hoch"
  [/(?<=\d ?m(?:eter|[eè]tres?|etra)?(?: (?:lang|breit|de (?:long|large)|(?:t?e|i) gj\p{L}+))?,? (?:(?:und|et|sur|x|e?dhe) )?)(\d\d) ?cm(?= (?:hoch|de haut|(?:t?e|i) (?:lart|nalt)))/giu, "0,$1 m"],
  // "8 m de long sur 2 m de haut" stay together.
  [new RegExp(`(${LENGTH} (?:lang|de long|(?:t?e|i) gjat[eë]?))(?:,? (?:sur|pour|par|x|und|et|e?dhe|e)|,) (?:ca\\.? ?)?(?=${LENGTH} (?:hoch|de haut|(?:t?e|i) (?:lart|nalt)[eë]?)(?!\\p{L}))`, "giu"), "$1 "],
  // "Die Mauer ist 8 m lang 1,5 m hoch und muss verputzt werden"
  [new RegExp(` (?:ist|est|[ëe]sht[ëe]|fait) (${LENGTH} (?:lang|de long|[ei] gjat[ëe]) ${LENGTH} (?:hoch|de haut|[ei] lart[ëe])),? (?:und|et|e?dhe) (?=m[üu](?:ss|ß)|soll|doi|duhe)`, "giu"), ", $1, "],
  // "Schaufenster putzen, 120 m² Glas"
  [/ (?:Glas(?:fl[äa]chen?)?|de (?:verre|vitrage)|xham)(?=[\s.]*$)(?<=(?:fenster|scheiben|vitr|v[ée]randa|dritar)[^.!?\n]*, (?:ca\.? |etwa |rund |env(?:iron|\.) |rreth )?\d[\d.,]* ?(?:m²|m2|qm) \p{L}+(?: \p{L}+)?)/gimu, ""],
  // "3,80 x 2,50 m, nicht tragend"
  [/, ((?:\p{L}+\.? )?\d[\d.,]*(?: ?m? ?[x×] ?\d[\d.,]*)? ?(?:m|m²|m2|qm)), ((?:nicht|non|jo) (?:tragend|porteu|mbajt[ëe]s)\p{L}*)(?=\s*(?:[.,;!?\n]|$))/gimu, " ($2), $1"],
  // "2½ Stunden", "1/2 Tag"
  [/(?<![\d/.,])1\/2(?=\s*\p{L})/gu, "½"],
  [/(?<!\d ?)[½¼¾]/g, "0$&"],
  [/ ?½/g, ",5"],
  [/ ?¼/g, ",25"],
  [/ ?¾/g, ",75"],
];
