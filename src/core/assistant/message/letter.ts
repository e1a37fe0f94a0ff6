// The customer's own letter, as the reader of messages wants it.

import { form } from "../words/lexicon.ts";
import { COUNT } from "../words/quantities.ts";
import { cleaned, oneOf } from "../words/text.ts";
import { inPlainFrench } from "./french.ts";

const LONGEST = 50_000;

/** Where the letter that is answered begins: a mail program's line, or the head of a copied mail. */
const ANSWERED = new RegExp(
  `\\n[ \\t]*(?:${[
    "[-_]{3,} ?(?:Urspr|Original|Message|Mesazh|Weitergel)",
    "(?:Am|Le|On|Më) [^\\n]{5,90}(?:\\n[^\\n]{0,60})?(?:schrieb|a écrit|wrote|shkroi)[^\\n]{0,90}:[ \\t]*(?:\\n|$)",
    "(?:Von|De|From|Nga) ?: [^\\n]+\\n[ \\t]*(?:Gesendet|Datum|Envoyé|Date|Sent|Dërguar|An|À|To) ?:",
  ].join("|")})`,
  "u",
);

/** Icons of web pages that look like our own marks */
const ICONS = /[\u0086\u0087\ue100-\ue2ff]/g;

/** What the customer wrote, however it was copied. A forwarded letter begins with its head. */
export function ownLetter(message: string): string {
  const text = cleaned(message.slice(0, LONGEST).replace(ICONS, " "));
  const at = text.search(ANSWERED);
  return inLines(at > 0 && text.slice(0, at).trim() ? text.slice(0, at) : text);
}

const SUM =
  "((?:(?:CHF|EUR|Fr\\.?|€) ?)?\\d[\\d.,'’]*(?: ?(?:CHF|EUR|Fr\\.?|€|euros?|francs?|franken|frang[aë]))?)";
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

/** Begins a line of a list: what stands there is wanted, also without a verb. */
export const BULLET = "\u0086";
/** Ends a line that only introduces the next ones. */
export const INTRO = "\u0087";
export const MARKS = /[\u0086\u0087]/g;

/** "Zimmer 2: 14 m²", "chambres 1 et 2 (26 m²)": a number that is a name */
const NUMBERED = new RegExp(
  `(?<=(?<![\\p{L}\\d]|${COUNT}\\d? )(?:${form("numbered")}|bad|salles? de bains?|banjo))( (?:n[°ºo]\\.? ?|Nr\\.? ?)?\\d{1,2}(?:(?: ${form("and")} | ?[+&/] ?)\\d{1,2})?)(?=\\s*:|\\s*\\((?!je|[àa] |chac)|,?\\s+\\d+(?:[.,]\\d+)? ?(?!\\/)[\\p{L}x])`,
  "giu",
);
const ROOM = "(?:[Zz]immer|[Rr]aum|[Bb]üro|[Ww]ohnung|[Hh]alle)";
const FRENCH_ROOM = "(?:chambre|bureau|salle|pièce|appartement|logement|local)";
const NUMBERS = `\\d{1,3}(?: ${form("and")} \\d{1,3})?`;
const ENDS = "\\s*(?:[.,;!?)](?!\\d)|\\n|$)";
/** "Waschbecken in Zimmer 12 versetzen", "changer la prise dans le bureau 3", but not "Steckdosen im Büro 3, im Flur 2" */
const IN_NUMBERED = new RegExp(
  [
    `(?<=(?<!\\p{L})(?:[Ii]n|(?:[Dd]as|[Dd]en|[Ee]ine?n?) [\\p{L}-]+ im) \\p{L}*${ROOM}) ${NUMBERS}(?=${ENDS}| (?:\\p{Ll}{3,}(?:en|ern|eln)|das|die|den|eine?n?|bitte|zwei|drei|vier|\\d+)(?!\\p{L}))`,
    `(?<=(?:^|[.,;:!?\\n]|[Bb]itte|[Dd]as) ?${ROOM}) ${NUMBERS}(?= \\p{Ll}{4,}(?:en|ern|eln)(?!\\p{L}))`,
    `(?<=(?:(?<!\\p{L})(?:[Ll]a|[Ll]e|[Uu]ne?|du) |[Ll]['’])[\\p{L}-]+ (?:dans|de) (?:la |le |l['’])${FRENCH_ROOM}) ${NUMBERS}(?=${ENDS})`,
    `(?<=\\p{L}(?:er|ir|re) (?:la |le |l['’])${FRENCH_ROOM}) ${NUMBERS}(?=${ENDS})`,
    `(?<=\\p{L}{3}(?:in|[ëe]n) (?:n[ëe]|e) (?:dhom|zyr|banes)[ëe]n?) ${NUMBERS}(?=${ENDS})`,
  ].join("|"),
  "gu",
);
/** "In Zimmer 12 klemmt die Tür", "dans la chambre 12 une vitre est cassée", but not "im Büro 3 neue Steckdosen" */
const ROOM_NUMBER = new RegExp(
  `(?<=(?<!\\p{L})(?:i[nm]|vom|aus|vor|dans|à|de|du|n[eë]|nga|te) (?:(?:der|dem|la|le) |l['’])?(?:${form("numbered")}|dhom[eë]n|zyr[eë]n|banes[eë]n|katin))( (?:n[°ºo]\\.? ?|Nr\\.? ?)?\\d{1,3})(?=,?\\s+(?:(?:(?:ist|sind|hat|haben|m[uü]ss\\p{L}*|soll\\p{L}*|\\p{L}{3,}t) )?(?:der|die|das|den|eine?n?|une?|les?|la|nj[eë]) |l['’]|il (?:y a|faut|manque) |(?:\\p{L}{3,}[ai] )?(?:est|ist|sind|[ëe]sht[ëe]|osht|po|nuk) |\\p{L}{4,}t(?: nicht)?\\s*(?:[.,!?]|$)))`,
  "giu",
);
/** "Für die Wohnanlage Am Mühlbach 2-8 bräuchten wir jemanden" */
const HOUSE_NUMBER =
  /(?<=(?<!\p{L})(?:Am|Im|An der|In der|Auf der|Auf dem|Zum|Zur) \p{Lu}\p{L}+)( \d+ ?[a-f]?(?: ?[-–/+] ?\d+ ?[a-f]?)?)(?=\s+(?:br[äa]uch|such|m[öo]cht|h[äa]tt|ben[öo]tig|woll|soll|m[uü]ss|steh|ist|sind|wird|werden)\p{Ll}* )/gu;
/** "Salle à manger": nothing is to be done there. Its end stays that of a word. */
const FOR_DINING =
  /(?<=(?<!\p{L})(?:salles?|coins?|espaces?|chambres?)) [àa] (?:mang|couch)(?=er(?!\p{L}))/giu;
/** Nobody reads such a number as a quantity, or such a room as a wish. `withNumbers` writes it again. */
export const withoutNumbers = (text: string) =>
  [NUMBERED, IN_NUMBERED, ROOM_NUMBER, HOUSE_NUMBER, FOR_DINING].reduce(
    (letter, hidden) =>
      letter.replace(hidden, (said) =>
        [...said].map((sign) => String.fromCharCode(HIDDEN + sign.charCodeAt(0))).join(""),
      ),
    text,
  );
export const withNumbers = (text: string) =>
  text.replace(new RegExp(NUMBER, "g"), (number) =>
    [...number].map((sign) => String.fromCharCode(sign.charCodeAt(0) - HIDDEN)).join(""),
  );
const HIDDEN = 0xe100;
export const NUMBER = "[\ue100-\ue2ff]+";

/** "4,5 m" */
const LENGTH = "(\\d+(?:[.,]\\d+)?) ?(?:m|meter|m[eè]tres?|metra)";
/** "Trennwand, 4,5 m lang und 2,8 m hoch", "Wand 5 m, 2,5 m hoch" */
export const UPRIGHT = new RegExp(
  `${LENGTH}(?: (?:lang|breit|de (?:long|large)|(?:t?e|i) gj(?:at|er|an)[eë]?))?[;, ]*(?:und|et|sur|par|e?dhe)? ?${LENGTH}? (?:hoch|de haut|(?:t?e|i) (?:lart|nalt)[eë]?)(?!\\p{L})`,
  "iu",
);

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
    [new RegExp(`${first} ${rest}`, "gimu"), by],
  ];
});

/** "2. Stock", "1. März" */
const ORDINAL = `${oneOf(`
  stock, stockwerk, etage, eg, og, ug, (?:ober|unter|erd)?geschoss, [ée]tage, kati?n?, januar, februar, m[äa]rz, april, mai, juni, juli, august,
  september, oktober, november, dezember, janvier, f[ée]vrier, mars, avril, juin, juillet, ao[ûu]t, septembre, octobre,
  novembre, d[ée]cembre, janar, shkurt, prill, maj, qershor, korrik, gusht, shtator, tetor, n[ëe]ntor, dhjetor`)}(?!\\p{L})`;
/** "1. Rollrasen 2. Zaun 20 m 3. Hecke", on one line */
const IN_A_LINE = [2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12].map((n): [RegExp, string] => [
  new RegExp(
    `,? ${n}\\. (?<=^ *${n - 1}\\. [^\\n]*\\S ${n}\\. )(?!${ORDINAL})(?=\\p{L}|\\d)`,
    "gimu",
  ),
  `\n${n}. `,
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

const CALLING = "(?<!\\p{L})(?:je vous (?:appelle|contacte)|j['’]appelle) pour";
const WORK_THERE =
  "(?:(?:alors|donc|voilà|en fait) )*(il (?:faut|faudrait) (?:enlever|retirer|changer|remplacer|refaire|réparer|nettoyer) (?:les?|la) (?:(?:vie\\p{L}+|ancien\\p{L}*|petit\\p{L}*) )?\\p{L}{3,})(?!\\p{L})";

/** Who wants them looked at wants a visit, or has sent them. "Schauen Sie auch den Kamin an" is a task. */
const VISITED = `(?:${form("place")}|fotos?|photos?|bilde?r|pl[aä]n|sache|bau|schaden|situation|objekt|arbeit|ganze|video|dokument|travaux|chantier|d[ée]g[âa]t|ensemble|tout|pi[èe]ce)`;
const ITS = "(?:de[nr]|die|das|unsere?n?|meine?n?)";
const LATER = "(?: (?:sie|ihr|euch|mal|bitte|auch|noch|gleich|kurz))*";

/** Behind them stands what the sentence before is about. */
const IT_IS_ABOUT =
  "(?:il s['’]agit|ce (?:serait|sont|seraient)|(?:cela|[çc]a) concerne(?:rait)?|es (?:geht|handelt sich|ginge) um|(?:das|es) (?:w[äa]ren?|betrifft)|betroffen (?:ist|sind)|b[ëe]het fjal[ëe] p[ëe]r)";

/** "Quinzaine" */
const AROUND_TEN = "((?:diz|douz|quinz|vingt|trent|quarant|cinquant|soixant|cent)aine)";

/** "J'en ai deux à faire", "ich habe fünf davon", behind a question */
const HAVING =
  "(?:j['’]en ai|on en a|nous en avons|(?:ich|wir) (?:habe?n?|hätten?)|[ei] (?:kam|kemi))";
const HAD =
  "(\\d+|deux|trois|quatre|cinq|six|sept|huit|zwei|drei|vier|fünf|sechs|sieben|acht|dy|tri|tre|kat[ëe]r|pes[ëe])";

const POSITION = "Pos(?:ition)?\\.? ?\\d[\\d.]*(?: ?[:)] | (?=\\p{Lu}|\\d))";
/** "Ab dem 1. April", "à partir de lundi", "prej 1 prillit" */
const DAY = `(?:${[
  "januar|februar|m[äa]rz|april|mai|juni|juli|august|september|oktober|november|dezember|janvier|f[ée]vrier|mars|avril|juin|juillet|ao[ûu]t|septembre|octobre|novembre|d[ée]cembre",
  "(?:janar|shkurt|mars|prill|maj|qershor|korrik|gusht|shtator|tetor|n[ëe]ntor|dhjetor)(?:i|it)?",
  "(?:mon|diens|donners|frei|sams|sonn)tag|mittwoch|(?:lun|mar|mercre|jeu|vendre|same)di|dimanche|(?:n[äa]chste[nr]?|kommende[nr]?) (?:woche|monat)|(?:la semaine|le mois) prochaine?",
].join("|")})(?!\\p{L})`;
const SINCE = new RegExp(
  `,? ?(?<!\\p{L})(?:(?:ab|dès|(?:à|a) (?:partir|compter|dater) d[eu]?)(?: |(?<=d)['’])|(?:prej|nga)(?: dat[ëea]s?n?)? (?=\\d))(?:(?:dem|den|le|la) )*(?:(?:\\d{1,2}(?:er|\\.)? ?)?${DAY}(?: 20\\d\\d)?|\\d{1,2}[./]\\d{1,2}[./](?:(?:20)?\\d\\d)?)(?! (?:bis|jusqu|au|deri))`,
  "giu",
);
const SIDE =
  "((?:von )?(?:au(?:ss|ß)en|innen|vorne?|hinten|oben|unten)|(?:à l['’])?(?:ext|int)érieur|jasht[ëe]?|brenda)";

const LONGEST_LINE = 1000;
/** Up to where a sentence, a part or at least a word ends */
const PIECE = new RegExp(
  `(${[
    ".{500,998}[.!?](?= \\p{Lu})",
    ".{500,998}[,;](?= \\p{L})",
    ".{500,998}[,;]",
    ".{500,998}\\p{L}(?= (?:und|et|e?dhe) )",
    // "3 Türen 2 Fenster", "12 m² Laminat 14 m² Parkett"
    ".{500,998}[²³](?= \\p{L})",
    ".{500,998}\\p{L}(?= \\d)",
    ".{500,998}\\p{L}(?= \\p{L})",
    ".{500,999}",
  ].join("|")}) `,
  "gu",
);

/** What is copied or dictated may come as one endless line, and reading one takes the longer the longer it is. */
function inLines(message: string): string {
  const text = message
    // A picture as text
    .replace(/\S{200,}/g, "…")
    .replace(/^ | $/gm, "")
    .replace(/ ?\| ?/g, ", ")
    .replace(/\n{4,}/g, "\n\n\n");
  const lines = text.split("\n");
  return lines
    .map((line) => (line.length > LONGEST_LINE ? line.replace(PIECE, "$1\n") : line))
    .join("\n");
}

/** "Vous lavez …", "lavez-vous …" */
const DO_YOU = "(?<=^|[.!?\\n] ?)(?:est-ce que )?(?:vous )?(?=\\p{L}+(?:(?<=vous \\p{L}+)|-vous) )";
const THESE =
  "(?:-vous)?(?: aussi| également)? (?=(?:les? |la |l['’]|des |mes |nos )[^.?!\\n]*\\?)";

const GERMAN_THING = "(?:der|die|das|unsere?|meine?|eine?) [\\p{L}-]{4,}";
const GERMAN_PLACE = "(?:im|am|vom|in der|an der|auf dem) [\\p{L}-]+";
/** "Leider kann der Maler nicht" */
const NO_FAULT =
  "(?:m[üu](?:ss|ß)|soll|k[aö]nn|d[aü]rf|br[äa]uch|m[öo]cht|will|woll|w[ie]rd|hat|hab|ist|sind|w[äa]r|gef[äa]ll|kost|geh[öo]r)";

// biome-ignore format: a line each
const HOW_OLD: readonly (readonly [found: RegExp, by: string])[] = [
  [/,? (?:der|die|das|er|sie|es) (?:ist|sind|stammt|stammen) (?:(?:noch|schon|jetzt|auch|ja|bereits|ca\.?|etwa|über|mindestens|fast) )*(?:(?:von|aus|aus dem jahr|baujahr) (?:19|20)\d\d|\d+ jahre alt)(?=\s*(?:[.,!?;\n]|$))/giu, ""],
  [/(?<=\p{L}{3}),? (?:(?:ai|ajo) )?(?:i ka|e ka|ka|[ëeao]sht[ëe]?) (?:(?:tash|qe|rreth|mbi) )*(?:\d+ vjet|(?:i|e) vitit (?:19|20)\d\d)(?=\s*(?:[.,!?;\n]|$))/giu, ""],
];

// biome-ignore format: a line each
const TIDYING: readonly (readonly [found: RegExp, by: string])[] = [
  // "Der Sicherungskasten muss neu, der ist noch von 1972"
  ...HOW_OLD,
  // "Parkett abschleifen, 14 m². Im Gang 9 m²."
  [new RegExp(`(?<=\\p{L}{3}[^.!?\\n]* \\(?\\d[\\d.,]* ?(?:m²|m2|qm)\\)?)\\. ((?:im|in der|dans (?:la |le |l['’])|n[ëe]) ?${form("place")}\\p{L}* (?:(?:etwa|ca\\.?|environ|rreth) )?\\d[\\d.,]* ?(?:m²|m2|qm))(?=\\s*(?:[.!\\n]|$))`, "giu"), ", $1"],
  [/(?<=\d ?(?:m²|m2|qm)\)?, )Im (?=\p{L}+ (?:etwa |ca\.? )?\d)/gu, "im "],
  [/(?<=\d ?(?:m²|m2)\)?, )Dans (?=l)/gu, "dans "],
  // "18 m lang und 1,2 breit"
  [/(?<=\d ?m(?:eter|[èe]tres?)? (?:lang|de long|de longueur|(?:[ei] |t[ëe] )?gjat[ëe])(?:,| und| et| e| e?dhe)? )(\d{1,2}(?:[.,]\d{1,2})?) (?=(?:breit|hoch|tief|de large|de haut|de largeur|(?:[ei] |t[ëe] )?(?:gjer|gj[ëe]r|lart))(?:[ëe]|eur)?(?!\p{L}))/giu, "$1 m "],
  // "Eine Trennwand mit Tür, um das Büro abzutrennen"
  [/(?<=(?<!\p{L})(?:\p{L}*wand|\p{L}*zaun|\p{L}*mauer|\p{L}*hecke|sichtschutz)(?!\p{L})[^.;:!?\n]{0,60}), um (?:[^.,;:!?\n\d ]+ ){1,4}(?:abzutrennen|abzugrenzen|abzuschirmen|zu (?:trennen|teilen|unterteilen|schützen|verdecken|verstecken|verbergen))(?=\s*(?:[.,;!?\n]|$))/giu, ""],
  // "Die Schaufenster, 4 grosse Scheiben": so many windows
  [/(?<=fenster|vitrines?|vitrinat?), (\d{1,3}) (?:(?:gro(?:ss|ß)|klein)en? |grandes |petites )?(?:scheiben|vitres|xhama)(?=\s*(?:[.,;!?\n]|$))/giu, ", $1 Stück"],
  // "Laminat in drei Zimmern: Wohnzimmer 5 x 4 m, Flur 6 m²": each room has its own size.
  [
    /(?<=\p{L}{4}) (?:in|dans|n[ëe]) (?:\d|zwei|drei|vier|fünf|deux|trois|quatre|cinq|dy|tri|tre|kat[ëe]r|pes[ëe]) (?:zimmern|räumen|pièces|chambres|dhoma)(?=\s*:\s*(?!je |jeweils |chac|par |nga |secil)\p{L}[^.;\n]*\d[^.;\n]*\d ?m)/giu,
    "",
  ],
  // "Danke. Gruss Sandra.": behind the last one nothing follows.
  [/(?<=\p{L}{3})[.!]+\s*$/u, ""],
  [/(?<=(?<!\p{L})merci )bcp(?!\p{L})/giu, "beaucoup"],
  // "[12.01.27, 18:22:10] Beat Kunz: Hoi", as chats are copied
  [/^\[?(?=[^\]\n]{0,12}\d:\d\d)[\d.:/, ]{10,22}\]?(?: -)? ([^:\n]{2,40}): /gmu, "Von: $1\n"],
  // As the forms of web pages write it
  [/^ *(?:Nachricht|Anliegen|Message|Demande|Mesazhi?) ?: (?=\S)/gimu, ""],
  // "L'électricien m'a dit qu'il n'est plus aux normes": the thing, not who says so
  [/(?<=^|[.!?,] |(?<!\p{L})(?:et|mais|car|und|aber|e?dhe|por) )(?:(?! (?:et|mais|car|und|aber|e?dhe|por) )[^.!?,\n\d]){2,40} (?:(?:m['’]a|nous a|m['’]ont|nous ont) (?:dit|expliqué|signalé|confirmé) qu(?:e |['’])(?=(?:ils?|elles?|ce) |c['’])|h(?:at|aben) (?:(?:mir|uns) )?(?:gesagt|gemeint|erklärt), (?:dass )?(?=(?:er|sie|es|der|die|das|unsere?|meine?) )|(?:m[ëe]|na) (?:ka )?th(?:a|oshte|[ëe]n[ëe]) (?:se|q[ëe]) (?=(?:\p{L}{3,} )?(?:nuk|duhe[tn]|[ëe]sht[ëe]|jan[ëe]) ))/gimu, ""],
  // "La moquette du bureau, 30 m2, a besoin d'un shampoing"
  [/(?<=\p{L}{3}), ((?:(?:ca\.?|etwa|environ|env\.?|rreth) )?\d[\d.,]* ?(?:m²|m2|qm|m)), (?=(?:a|ont|aurai(?:en)?t) besoin d|(?:braucht|bräuchte|benötigt) |ka(?:n[ëe])? nevoj)/giu, " ($1) "],
  // "Vous faites les façades ? La mienne …"
  [/(?<=\S) (?=[?!])/g, ""],
  // "Est ce que vous faites aussi les combles ?"
  [/(?<!\p{L})est[- ]ce que (?=(?:vous faites|tu fais) )/giu, ""],
  // "Pos. 1: 3 Türen Pos. 2: 14 m² Laminat", as copied from a PDF
  [new RegExp(`,? (?=${POSITION})(?:(?<=${POSITION}.*)|(?=.+${POSITION}))`, "gu"), "\n"],
  [new RegExp(`(?<=:) ?1\\. (?!${ORDINAL})(?=[\\p{L}\\d][^\\n]* 2\\. (?!${ORDINAL})[\\p{L}\\d])`, "giu"), "\n1. "],
  ...IN_A_LINE,
  // "- Rinne", "2. Ziegel", "b) Kamin", "Pos. 3: Gaube"
  [/^ *(?:[-–*•·]|\(?\d{1,2}(?:\.?\)|\.)|0\d(?= \p{L})|[a-hA-H]\)|(?:Pos(?:ition)?\.?|Los) ?\d[\d.]*(?: ?[:)])?)\s+(?=\p{L}|\d)/gmu, BULLET],
  // "- Trennwand: 34 m²," and the next one: what parts them says nothing.
  [new RegExp(`(?<=^${BULLET}.*[^\\s.,;:!?])[.,;]+ ?(?=\\n(?:${BULLET}|\\n)|(?![^]))`, "gmu"), ""],
  [/,? ?\(?(?<!\p{L})(?:(?:zzgl\.?|zuz[üu]glich|exkl\.?|ohne|plus|\+|hors|pa)(?: die| la)?(?: \d[\d.,]* ?%)? ?(?:MwSt|MWST|USt|Mehrwertsteuer|TVA|TVSH)(?!\p{L})|(?<=(?:€|EUR|CHF|Fr\.?)\S{0,4} )HT(?!\p{L}))(?:\.?\))?/giu, ""],
  // "Gesamtpreis: 480 €"
  [/(?<=(?<!\p{L})(?:(?:Gesamt|Fest|Pauschal)?(?:preis|summe|betrag)|Prix(?: (?:total|unitaire))?|Total|[ÇC]mimi|Gjithsej)) ?:(?= ?(?:CHF|EUR|€|Fr\.)? ?\d)/giu, ""],
  // "600 Fr. pauschal" is one sentence.
  [/(?<=\d ?Fr)\.(?= \p{Ll})/gu, ""],
  // "120 m² à 9,50 € = 1.140,00 €", and the sums below, but not "40 m² = 480 €"
  [/ ?=(?<=(?:€|CHF|EUR|Fr\.?|\.[-–]|(?<!\p{L})(?:à|a|x|je|zu) \d)[^\n]*=) ?(?:(?:CHF|EUR|€|Fr\.) ?\d[\d.,'’ ]*|\d[\d.,'’ ]* ?(?:CHF|EUR|€|Fr\.))(?:[-–]+)?/giu, ""],
  [/^ *(?:(?:Zwischen|Gesamt|End)?(?:summe|betrag)|Gesamt|(?:Sous-)?Total|MwSt|MWST|USt|TVA|TVSH|Netto|Brutto|Gjithsej)(?!\p{L})(?<=(?:€|CHF|EUR|Fr\.|à \d)[\s\S]*)[^\n]*\d[.,]\d\d(?: ?(?:CHF|EUR|€|Fr\.))?[ .]*$/gimu, ""],
  [/^\s*>.*$/gm, ""],
  [/:\s*$/gm, `:${INTRO}`],
  ...ASKED_SUM,
  // That isn't declined.
  [/(?<!\p{L})(?:(?:à|merci de|pri[èe]re de) )?ne (?:surtout )?pas oublier (?!de )/giu, "n'oubliez pas "],
  // "Ich möchte machen lassen: Zimmer 1 …"
  [/ (?:machen|erledigen|ausf[üu]hren) lassen ?(?=:)/giu, ""],
  // "La chasse d'eau fuit, en plus le robinet goutte": two works
  [/, en plus,? (?=(?:les?|la|nos|notre|mon|ma|une?) |l['’])/giu, " et "],
  // Its full stop ends no sentence: "im 2. Stock", "ab 1. März".
  [/(\d\.)\s+(?=(?:Stock|Etage|OG|UG|Ober|Unter|Geschoss|Jan|Feb|März|April|Mai|Jun|Jul|Aug|Sept|Okt|Nov|Dez))/g, "$1"],
  // All around, not about
  [/rreth e rreth/giu, "përreth"],
  // "Un devis pour l'entretien de mon jardin ?" above a list
  [new RegExp(`(?<=(?:devis|offre|angebot|offerte|kostenvoranschlag|ofert[eë]n?) [^.?!:\\n\\d]*) ?[.?!]\\s*\\n(?=${BULLET})`, "giu"), `:${INTRO}\n`],
  // "Blocs-portes : 3 u"
  [/(?<=\d ?)u(?=\s*$)/gimu, "Stk"],
  // "3m50"
  [/(\d)m(\d\d)(?![\d²³\p{L}]|[.,]\d)/gu, "$1,$2 m"],
  // "Trennwand, doppelt beplankt, mit Dämmung: 34 m²": what it is made with has no size of its own.
  [new RegExp(`^(${BULLET}?[^,:\\n\\d]+), ((?:[^,:\\n\\d]+, )*(?:mit|inkl\\.?|inklusive|ohne|avec|sans|pa|me(?! [eiu] )) [^,:\\n\\d]+?)(?: ?:|,) (\\d[\\d.,]* ?(?:m²|m2|qm|m|lfm|ml))(?=[ .]*$)`, "gimu"), "$1 $3 ($2)"],
  // "Bad fliesen inkl. Abdichtung, 20 m²"
  [new RegExp(`^(${BULLET}?[^,:\\n\\d]+?) ((?:inkl\\.?|inklusive|samt|y compris|p[ëe]rfshir[ëe]) [^,:\\n\\d]+?)(?: ?:|,)? (\\d[\\d.,]* ?(?:m²|m2|qm|m|lfm|ml|stück|stk|pièces|cop[ëe]))(?=[ .]*$)`, "gimu"), "$1 $3 ($2)"],
  // "Parquet, chêne massif : 22 m²"
  [/(?<=,[^:\n]*) ?: (?=\d[^\n:,]*$)/gmu, ", "],
  // "La toiture est à refaire. Il s'agit de remplacer les tuiles": what follows tells it.
  [/(?<=(?:chiffrer|devis|offre|angebot|offerte|kostenvoranschlag|ofert[eë]n?) [^.?!,\n\d]*)(?<! (?:et|und|e?dhe) [^.?!\n]*)[.?!]\s+(?:il s['’]agit (?:de |d['’])|concrètement,? (?:il faut |il faudrait )?|im (?:einzelnen|detail):? |konkret(?: geht es um)?:? |konkretisht:? )(?=\p{L}+(?:er|ir|re) |\p{Lu}|me )/giu, ` :${INTRO}\n`],
  // "Nous voudrions refaire les peintures. Il s'agit du salon (28 m²), de deux chambres …": where that is
  [new RegExp(`(?<=[.!?]\\s+)${IT_IS_ABOUT} (?:(?:pour|de|du|des|das|die|den|der|la|les?) |l['’])*(?=(?:${COUNT} )?(?!\\p{L}*(?:t[üu]r|fenster|tor)(?:en|e|s)?(?!\\p{L}))\\p{L}*${form("place", "wet")})`, "giu"), ""],
  // "Wir möchten die Türen streichen. Es geht um die Haustür und 5 Zimmertüren": to them
  [new RegExp(`(?<=(?<!\\p{L})(?:m[öo]cht|woll|soll|voudr|aimer|souhait|faudr|dua)[^.!?:\\n\\d]*)[.!?]\\s+${IT_IS_ABOUT} (?!\\p{L}+ (?:Seiten|Wände|Stellen|c[ôo]t[ée]s|endroits|an[ëe]))(?=(?:pour )?(?:du|de la|des|les?|la|das|die|den) |(?:de )?${COUNT})`, "giu"), ` :${INTRO}\n`],
  // "Chape 55 m², ép. 7 cm"
  [/(?<!\p{L})[ée]p\. ?(?=\d)/giu, "épaisseur "],
  // "Planter ensuite 6 lauriers", "il faut la changer directement"
  [/(?<=(?<!\p{L})\p{L}{2,}(?:er|ir|re)) (?:ensuite(?= (?:les?|la|des|une?|\d+) )|(?:directement|complètement|carrément)(?!\p{L}))/giu, ""],
  // "Je vous appelle pour la terrasse alors il faudrait enlever les vieilles dalles", as people dictate
  [new RegExp(`${CALLING} ((?:la |l['’])(?:terrasse|cour|cuisine|cave|façade|toiture|chambre|entrée|allée|véranda)),? ${WORK_THERE}`, "giu"), "$2 de $1"],
  [new RegExp(`${CALLING} le (jardin|garage|salon|toit|balcon|grenier|couloir),? ${WORK_THERE}`, "giu"), "$2 du $1"],
  // "Je vous contacte pour la pose d'une clôture"
  [/(?<!\p{L})(?:je|nous) vous (?:écris|écrivons|contacte|contactons|sollicite|sollicitons|appelle) (?:car |parce qu(?:e |['’])|pour |concernant |(?:au sujet|à propos) d(?:e |['’]))(?!avoir|savoir)/giu, ""],
  // "Maison de 1985, 160 m² habitables"
  [/(?<=\d ?(?:m²|m2)) (?:habitables?|disponibles?)(?!\p{L})/giu, ""],
  // "5 ou 6 lames"
  [/(?<![\d.,])(\d{1,2}) (?:ou|oder|apo) (\d{1,2})(?=\)| \p{L}{4})/gu, "$1-$2"],
  // "Travaux : pose de portes", "Nombre : 4"
  [/(?<=\p{L})[ .]*\n(?:Nombre|Quantit[ée]|Qt[ée]|Anzahl|Stückzahl|Menge|Sasia|Numri) ?: ?(\d{1,3})(?=\s*$)/gimu, ", $1 Stück"],
  // "Installer les prises (6 au total)"
  [/(?<=\(\d{1,3}) (?:au total|en tout|insgesamt|gesamt|gjithsej)(?=\))/giu, " Stück"],
  // "Pouvez-vous chiffrer les points suivants : 2 lavabos et 3 portes"
  [/(?<=(?<!\p{L})(?:suivante?s|ci-dessous|pr[ée]vus|à (?:faire|réaliser|prévoir)|folgendes?|folgende (?:arbeiten|punkte|positionen|leistungen)|t[ëe] m[ëe]poshtme)) ?: ?(?=[\p{L}\d])/giu, `:${INTRO}\n`],
  // "Je pensais à une douzaine de panneaux"
  [/(?<!\p{L})(?:je pensais|nous pensions|on pensait) à (?=une? |des )/giu, "Je voudrais "],
  [/(?:,? |^)si vous (?:faites|proposez) (?:ça|cela|aussi ça|aussi cela)(?!\p{L})/gimu, ""],
  [/(?<!\p{L})(?:avoir|recevoir|obtenir) (?:un |votre )(?:prix|tarif) (?=pour )/giu, "un devis "],
  // "Les plans sont en pièce jointe"
  [/(?<=^|[.!?] )[^.!?\n\d]{0,50}(?:sont|est|trouverez|se trouve|se trouvent|liegen|liegt|finden sie|janë) [^.!?\n\d]{0,30}(?:en pi[èe]ces? jointes?|ci-joint\p{L}*|en annexe|im anhang|in der beilage|bashk[ëe]ngjitur)[^.!?\n\d]*[.!]?/gimu, ""],
  [/(?<!\p{L})lave (?=vaisselle|linge)/giu, "lave-"],
  // "L'assurance demande un devis pour refaire le plafond"
  [/(?<!\p{L})(?:(?:l['’]|la |le |mon |ma |notre |mes |nos )\p{L}+ )(?:demande|veut|souhaite|réclame|exige|voudrait)(?:nt)? un devis (?:pour |de |d['’])/giu, "devis pour "],
  // "J'ai besoin qu'on me répare le portail"
  [/(?<!\p{L})(?:(?:(?:il )?fau(?:t|drait)|(?:j['’]ai|on a|nous avons)(?: \p{L}+)? besoin|(?:je |on |nous )?(?:veu|voudr|aimer)\p{L}+) )?qu['’]on (?:me |nous |m['’])?(?=(?:répar|rep[ei]+gn|chang|remplac|pos|install|mont|enlèv|nettoi|taill|coup|tond|vérifi|contrôl|refass)\p{L}*e(?!\p{L}))/giu, "il faut "],
  // "Pour ma cuisine faudrait brancher le lave-vaisselle"
  [new RegExp(`(?<!\\p{L})(?:pour|dans) ((?:m[ao]n?|la|le|notre) ${form("place", "wet")}\\p{L}*),? (?:il )?(fau(?:t|drait)) (\\p{L}+(?:er|ir|re) [^.,!?\\n\\d]+?)(?= et |[.,!?\\n]|$)`, "giu"), "il $2 $3 dans $1"],
  // "Pour notre restaurant nous avons besoin d'un nettoyage de la hotte"
  [/(?<=^|[.!?,\n] ?)pour ((?:notre|mon|ma) \p{L}+),? ((?:nous avons|j['’]ai|on a) besoin d(?:e |['’])[^.,!?\n\d]+?)(?= et |[.,!?\n]|$)/gimu, "$2 pour $1"],
  // "Pour notre restaurant il faudrait un nettoyage de la hotte"
  [/(?<=^|[.!?,\n] ?)(pour (?:notre|nos|mon|ma|mes) \p{L}+) (?=il (?:(?:me|nous) )?(?:fau(?:t|drait)|faudra) (?:aussi |encore )?(?:une?|des|les?|la|\d+) |il (?:(?:me|nous) )?(?:fau(?:t|drait)|faudra) l['’])/gimu, "$1, "],
  [/(?<=^|[.!?,\n] ?)(für (?:unser|mein)\p{L}* \p{L}+) (?=(?:br[äa]uch|ben[öo]tig)\p{L}* (?:wir|ich) (?:eine|die) \p{Lu}\p{L}+ung )/gimu, "$1, "],
  [/(?<=^|[.!?,\n] ?)(p[ëe]r \p{L}{3,}n(?: (?:ton|tim)\p{L}?)?) (?=(?:na|m[ëe]) duhet \p{L}+(?:imi|ja) )/gimu, "$1, "],
  // "Repeindre les plafonds (50 m² au total)": of one thing there is no other sum.
  [/(?<=(?:(?<!\p{L})\p{L}{2,}(?:er|ir|re) (?:tous )?(?:les|nos)|(?:^|[.!?\n] ?)(?:Die|Unsere)) \p{L}+ \(\d+(?:[.,]\d+)? ?(?:m²|m2|qm|m)) (?:au total|en tout|insgesamt|gesamt)(?=\))/gmu, ""],
  // "Deux chambres à peindre … les chambres 35 m² chacune"
  [/(?<=(?<![\p{L}\d])(deux|trois|quatre|[2-4]) (\p{L}{4,}s)(?!\p{L})[^\n]{1,120}?[,.] ?les )(?=\2 (?:(?:font|mesurent) )?(?:environ )?\d+(?:[.,]\d+)? ?(?:m²|m2) chacune?(?!\p{L}))/giu, "$1 "],
  // "Changer un robinet et le chauffe-eau qui fuit"
  [/(?<=(?<!\p{L})((?:chang|remplac|répar)er) (?:(?! et )[^.,!?\n\d]){3,60} et )(?=(?:les? |la |l['’])\p{L}[^.,!?\n]{2,30}? qui fui(?:t|ent)(?!\p{L}))/giu, "$1 "],
  [/(?<=(?<!\p{L})(me (?:[ei] )?nd[ëe]?rr\p{L}*) (?:(?! e?dhe )[^.,!?\n\d]){3,60} e?dhe )(?=\p{L}{4,} q[ëe] (?:po )?(?:pik|rrjedh)\p{L}*)/giu, "$1 "],
  // "Der Rasen, der ist auch schon wieder hoch, so 250 m²"
  [/(?<!\p{L})(?:der|unser) rasen,?(?: der)? ist (?:(?:auch|schon|wieder|sehr|viel|zu|so|ziemlich|recht) )*(?:hoch|lang)(?!\p{L})(?![\s\S]{0,150}(?:m[äa]h|(?<!\p{L})(?:schneid|geschnitt|k[üu]rz)))/giu, "Rasen mähen"],
  [/(?<!\p{L})(?:la pelouse|le gazon|l['’]herbe) est (?:(?:aussi|déjà|encore|très|trop|bien|de nouveau|assez) )*(?:hau|longu?)(?:te?|e)?(?!\p{L})(?![\s\S]{0,150}(?:ton[dt]|coup|fauch))/giu, "tondre la pelouse"],
  // "Die Möbel sind noch nicht drin"
  [/(?<!\p{L})(?:(?:(?:die |unsere )?möbel (?:sind|stehen|kommen)|(?:les|nos) meubles (?:ne )?(?:sont|seront|arrivent)|(?:mobiljet|orendit[ëe]) (?:tona |nuk |s['’])*jan[ëe]?) (?:\p{L}+ ){0,2}(?:drin|drinnen|da|dort|später|là|arriv[ée]s|livr[ée]s|sortis|aty|brenda|mbrenda)) ?(?:\.|$)/gimu, ""],
  // "Dans le cadre de la rénovation de l'appartement situé 8 quai Saint-Jean"
  [/(?<!\p{L})dans le cadre d(?:e |u |es |['’])[^,.\n\d]{5,60}? situ[ée]e?s? (?:au )?(?=\d)/giu, ""],
  // "Chambre : 2 prises. Garage : un point lumineux"
  [new RegExp(`(?<=: [^:\\n]*\\d \\p{L}{4,}[^:\\n\\d]{0,30}[.;\\n] ?${form("place", "wet")}\\p{L}* ?: )(?:une?|eine?n?|nj[ëe]) (?![^,.;\\n]*${form("wall", "ceiling", "floor", "fault")})(?=\\p{L}{4,}(?: \\p{L}+){0,3}(?<!(?:er|en|ern))(?:[,.;\\n]|$))`, "gimu"), "1 "],
  // "Pour le chantier Duval il me faut encore 6 sacs de colle"
  [/(?<=^|[.!?,\n] ?)pour (?:le |notre |mon )?chantier [^.,!?\n\d]{2,30}? (?=il (?:me |nous )?fau(?:t|drait) )/gimu, ""],
  // "Je pense qu'elle est pleine de feuilles"
  [/(?<!\p{L})(?:je|on|nous) (?:pense|pensons|crois|croit|croyons|suppose|supposons) qu['’](?=ils? |elles? )/giu, ""],
  // "Un appartement que nous venons de rénover"
  [/(?<=\p{L}) que (?:nous venons|je viens|on vient) d(?:e |['’])\p{L}+/giu, ""],
  // "Un entretien pour nos bureaux": they are cleaned.
  [/(?<=(?<!\p{L})un )entretien (?=(?:\p{L}+ )?(?:(?:\d|une?|deux|trois) fois par \p{L}+ )?(?:(?:de|pour) (?:nos|mes|notre|mon|les?) |des |du )(?:bureaux?|locaux|cabinet|magasin|boutique)(?!\p{L}))|(?<=(?:bureaux?|locaux|cabinet|magasin|boutique)(?!\p{L})[^\n]*(?<!\p{L})un )entretien (?=(?:\d|une?|deux|trois) (?:jours?|fois) par )/giu, "nettoyage "],
  // "Une fenêtre de 60 par 80"
  [/(?<=(?:de|fait|mesure) )(?<!(?:terrain|jardin|parcelle|pelouse)[^.\n]{0,40})([4-9]\d|\d{3}) (?:par|sur) ([4-9]\d|\d{3})(?![.,]?\d| ?(?:m|m[èe]tres?|cm)(?!\p{L}))/giu, "$1 x $2 cm"],
  // "Une terrasse de 6 par 3", "la pièce fait 5 m sur 4"
  [/(?<=(?:de|fait|mesure) )(\d{1,2}(?:[.,]\d+)?)(?: ?m)? (?:par|sur) (\d{1,2}(?:[.,]\d+)?)(?![\d.,]*\d| ?(?:m|m[èe]tres?|cm|fois|h|jours?|ans?|mois|étages?)(?!\p{L}))/giu, "$1 x $2 m"],
  // "Est-il possible de la reboucher ?"
  [/(?<!\p{L})(?:est-il|serait-il|est-ce|ce serait|est-ce que c['’]est) possible (?:de |d['’])/giu, "pouvez-vous "],
  // "Peut-être qu'il vaut mieux la changer"
  [/(?<!\p{L})(?:peut-être qu(?:e |['’]))?il (?:vaut|vaudrait)(?: peut-être)? mieux(?= )/giu, "il faut"],
  // "Pouvez-vous venir réparer ça ?"
  [/(?<=pou[vr]\p{L}+(?:[- ]vous)? )(?:venir|passer) (?=(?:(?:les? |la |l['’]|me |nous |y )?)(?:répar|chang|remplac|pos|instal|débouch|nettoy|taill|coup|tond|pein|mont|refai|dépann))/giu, ""],
  [/(?<!\p{L})(?:par contre|par ailleurs|en revanche|d['’]ailleurs)(?!\p{L}),? ?/giu, ""],
  // "Papier peint, 1 seul mur, 4 m sur 2,5"
  [/(?<!\p{L})(?:1|un) seul mur,? (?=\d)/giu, "mur "],
  [/(?<!\p{L})(?:1|eine) einzige wand,? (?=\d)/giu, "Wand "],
  [/(?<!\p{L})dans l['’]attente d[^,.\n\d]*(?:, ?|(?=\.|$))/gimu, ""],
  // "Je vous prie d'agréer, Madame, Monsieur, mes salutations distinguées"
  [/(?<!\p{L})(?:(?:je|nous) vous (?:prie|prions) (?:d['’]agréer|de (?:croire|recevoir))|(?:veuillez|vous voudrez bien) (?:agréer|croire|recevoir)|agréez|recevez)[^.\n\d]*(?:salutations|sentiments|considération|hommages)(?: (?:les|plus|très|distingu|meilleur|respect|cordial|sincère|dévoué)\p{L}*)*/giu, "\nCordialement\n"],
  ...HIGH_FIRST,
  // "18 m de longueur et 2,5 m de hauteur"
  [new RegExp(`${LENGTH} (?:de|en) longueur,? (?:(?:et|sur|par) )?(?:de )?${LENGTH} (?:de|en) hauteur`, "giu"), "$1 m de long $2 m de haut"],
  // "Länge 4,5 m, Höhe 2,8 m"
  [new RegExp(`${LONG}(?:Höhe|hauteur|lartësia):? ${LENGTH}(?!\\p{L})`, "giu"), "$1 m lang, $2 m hoch"],
  [new RegExp(`${LONG}(?:Breite|Tiefe|largeur|gjerësia):? ${LENGTH}(?!\\p{L})`, "giu"), "$1 x $2 m"],
  // "4 m i gjat edhe 2.6 i nalt"
  [/(?<= \d{1,2}(?:[.,]\d+)?)(?= (?:(?:t?e|i) )?(?:nalt|lart|gjat|gj[ae][nr])[eë]?(?:si)?(?!\p{L}))/giu, " m"],
  // "Edhe tepihat, i kemi 3"
  [/(?<=\p{L}{3}), i (?:kemi|kena|kam) (?=(?:rreth )?\d{1,3}(?:\s*(?:[,.](?!\d)|[!?]|$)| cop))/gimu, ", janë "],
  // "2 Türen müssten danach gekürzt werden"
  [/(?<=\p{Lu}\p{L}+ (?:m[üu](?:ss|ß)|soll)\p{L}*) (?:danach|dann|anschlie(?:ss|ß)end|nachher|hinterher)(?= (?:\p{L}+\.? ){0,2}\p{Ll}+(?:t|en) werden(?!\p{L}))/gu, ""],
  // "Wir zahlen bisher 60 Euro pro Mal"
  [/(?<!\p{L})wir (zahlen|bezahlen) (bisher|bislang|bis jetzt|derzeit|aktuell|momentan|im moment|zurzeit) (?=[^.!?\n]*\d)/giu, "$2 $1 wir "],
  // Who has it connected has nothing cleaned.
  [/(?<=(?:branch|raccord|install|pos|chang|remplac)er )(?:la|ma|notre) machine à laver(?!\p{L})/giu, "le lave-linge"],
  [/(?<=(?:branch|raccord|install|pos|chang|remplac)er )une machine à laver(?!\p{L})/giu, "un lave-linge"],
  [/(?<!\p{L})makin[ëe]s? (?:e |s[ëe] |t[ëe] )?larjes(?!\p{L})/giu, "lavatriçe"],
  [/(?<!\p{L})makin[ëe]n (?:e )?larjes(?!\p{L})/giu, "lavatriçen"],
  // "12 m e gjatë, 3 m e gjerë"
  [new RegExp(`${LENGTH} [ei] gjat[ëe]?,? (?:e |e?dhe )?${LENGTH} [ei] gjer[ëe]?(?!\\p{L})`, "giu"), "$1 x $2 m"],
  // "A ka mundësi me e zgjat strehën?"
  [/(?<!\p{L})a (?:ka|kish[ae]?) mund[ëe]si (?=me )/giu, "a muni "],
  // "Agron Morina, fshati Rahovec"
  [/(?<=\p{Lu}\p{L}+, ?)(?:nga )?fshat(?:i|it)? (?=\p{Lu}\p{L}+[\s.]*$)/gu, ""],
  // "Bisher zahlen wir 85 € pro Reinigung" asks for no other one.
  [/(?<=(?<!\p{L})(?:bisher|bislang|bis jetzt|derzeit|aktuell|momentan|im moment|zurzeit|actuel|jusqu|deri tash)[^.!?\n]{0,40}\d ?(?:€|eur|euros?|chf|fr\.?|franken|francs) (?:pro|je|par|p[ëe]r) )(?:reinigung|nettoyage|pastrim)(?!\p{L})/giu, "Einsatz"],
  // "Brancher la machine à laver": nobody washes anything.
  [/(?<!\p{L})de la machine à laver(?: le linge)?(?!\p{L})/giu, "du lave-linge"],
  [/(?<!\p{L})(l|m)a machine à laver(?: le linge)?(?!\p{L})/giu, "$1e lave-linge"],
  [/(?<!\p{L})(un)e machine à laver(?: le linge)?(?!\p{L})/giu, "$1 lave-linge"],
  // "8 m Länge, 2 m Höhe", "8 m gjatsi 1.5 m lartsi"
  [new RegExp(`${LENGTH} (?:Länge|longueur|gjat[ëe]?si),? (?:und |et |e?dhe )?${LENGTH} (?:Höhe|Breite|hauteur|largeur|(?:lart|gjer)[ëe]?si|(?:[ei] )?(?:nalt|lart)[eë]?)(?!\\p{L})`, "giu"), "$1 x $2 m"],
  // "Les murs font environ 110 m²", "muret janë rreth 120 m2"
  [/(?<=(?:murs?|plafonds?|muret?|tavanet?) )(?:font|fait|mesurent?|jan[ëe]?|[ëe]sht[ëe]) (?=(?:environ |env\.? |rreth |afro )?\d)/giu, ""],
  // "Die Wandfläche beträgt zusammen etwa 95 m²"
  [/(?<=(?:w[aä]nde?|decken?|(?:wand|decken)flächen?) )(?:haben|hat|sind|ist|messen|misst|betragen|beträgt) (?:zusammen |insgesamt )?(?=(?:(?:etwa|ca\.?|rund|ungefähr) )*\d[\d.,]* ?(?:m²|m2|qm))/giu, ""],
  // "Den Flur bitte gleich mitmachen", "bitte gleich mitmachen": with the other works
  [/(?<=(?<!\p{L})(?:den|die|das) \p{L}{3,}) (?:(?:bitte|gleich|auch|noch) )*mit(?:machen|erledigen)(?!\p{L})/giu, " auch"],
  [/(?<!\p{L})mit(?=(?:machen|erledigen|gemacht|erledigt)(?!\p{L}))/giu, ""],
  // "Der Schnitt soll mitgenommen werden", behind a hedge
  [/(?<=(?:hecke|b[äa]um|str[äa]uch|rasen)[^\n]*)(?<!\p{L})(?:de[rn] )?Schnitt(?= (?:\p{L}+ ){0,3}(?:mit(?:nehm|genomm|zunehm)|entsorg|abf[uü]hr|abtransport|weg))/giu, "das Schnittgut"],
  // "Putzhilfe für unsere Wohnung (70 m²), 3 Stunden pro Woche" is paid by the hour.
  [/(?<=(?:putz|reinig|m[ée]nage|nettoy|pastr)[^.\n]*(?:wohnung|haus|appart(?:ement)?|maison|banes\p{L}*|sht[ëe]pi\p{L}*|shpi\p{L}*)),? (?:\(|(?:de|mit|von|me) )?(?:ca\.? |env(?:iron|\.) )?\d[\d.,]* ?(?:m²|m2|qm)\)?,?(?= (?:(?:ca\.?|etwa|environ|rreth) )?\d+(?:,\d+)? ?(?:std|stunden?|h|heures?|or[ëe])\.? (?:pro|in der|alle|jede|par|toutes|chaque|n[ëe]|[çc]do)(?!\p{L}))/giu, ""],
  // "Ich melde mich wegen der Terrassentür: die lässt sich kaum noch schieben"
  [/(?<=(?:^|[.!?] )[^:.,\n\d]{4,60}) ?: (?=(?:sie|er|elle|il(?! f| y)|nuk|(?:die|der|das) (?:lässt|schlie|klemm|geht|ist))(?!\p{L}{4}) ?\p{L})/gimu, ", "],
  // "Es eilt ein bisschen, es tropft schon"
  [/(?<=^|[.!?\n] ?)(?:es eilt|es ist (?:\p{L}+ )?(?:dringend|eilig)|c['’]est (?:\p{L}+ )?urgent|(?:[oaeë]sht[ëe]?) (?:\p{L}+ )?urgjent\p{L}*)(?: (?:ein bisschen|ein wenig|etwas|sehr|leider|pak|shum[ëe]|quand m[êe]me))?, (?=\p{L})/giu, ""],
  [/(?<!\p{L})die wandfläche(?= (?:im|in der|vom) \p{L}+ (?:ist|sind|hat|misst|beträgt) )/giu, "Die Wände"],
  // "Die Wände im Salon sind 48 m²", "les murs du salon font environ 48 m²"
  [/(?<=(?<!\p{L})(?:w[äa]nde|decken?|b[öo]den|murs|plafonds?|sols?|muret|tavanet?|dyshem\p{L}+) (?:im|in der|vom|du|de la|des|[ei]) \p{L}+) (?:sind|ist|hat|haben|messen|misst|betragen|beträgt|font|fait|mesurent?|jan[ëe]?|[ëe]sht[ëe]|osht) (?=(?:(?:env(?:iron|\.)|etwa|ca\.?|rund|ungefähr|rreth|afro) )?\d[\d.,]* ?(?:m²|m2|qm))/giu, " "],
  // "Les murs du salon et ceux du couloir", "muret e sallonit edhe ato te korridorit"
  [/(?<=(?<!\p{L})(?:les|nos|mes) (\p{L}{3,}) (?:du|de la|des|de l['’]|dans) ?[^.\n;]*?(?:, | et (?:aussi )?))(?:ceux|celles)(?= (?:du|de|des|dans|en) )/giu, "les $1"],
  [/(?<=(?<!\p{L})(\p{L}{3,}[eai]t) e \p{L}+[^.\n;]*? (?:e|e?dhe) )at[oa](?= (?:e|t[ëe]|n[ëe]) )/giu, "$1"],
  // "5 m² par terre et 18 aux murs", "unten 6 m² und an den Wänden 21"
  [/(?<!\p{L})par terre(?=[ ,][^.\n]*murs?(?!\p{L}))/giu, "au sol"],
  [/(?<!\p{L})unten(?= (?:(?:etwa|ca\.?|rund) )?\d[\d.,]* ?(?:m²|m2|qm)?,? (?:und )?(?:(?:an )?(?:den|der|die) )?w[äa]nd)/giu, "am Boden"],
  // "Der Sturm hat 25 Dachziegel runtergeholt", "la tempête a arraché dix tuiles": nobody is to take them down.
  // "Bei uns hat der Sturm letzte Nacht 15 Ziegel vom Dach gerissen"
  [/(?<!\p{L})(?:(?:bei (?:uns|mir)|gestern|heute nacht|letzte (?:nacht|woche)) )*hat (?:(?:uns|mir|bei uns) )?der (sturm|wind|orkan|hagel)(?!\p{L})/giu, "Der $1 hat"],
  [/(?<!\p{L})(?:der )?(?:sturm|wind|orkan|hagel)(?: \p{Ll}+)? hat (?:(?:uns|mir|bei uns|gestern|heute nacht|letzte (?:nacht|woche)) )*(?:(?:ein paar|einige) )?([^.,;!?\n]*?) (?:vom dach )?\p{L}*(?:gerissen|geweht|geholt|gefegt|gehauen)(?!\p{L})/giu, "es fehlen $1"],
  [/(?<!\p{L})hat['’]?s (?:(?:uns|mir) )?(?:(?:beim|im) (?:sturm|wind|unwetter) )?(?:(?:ein paar|einige) )?([^.,;!?\n]*?) vom dach (?:gerissen|geweht|geholt|gefegt|gehauen)(?!\p{L})/giu, "fehlen $1"],
  [/(?<!\p{L})(?:la |le |l['’])?(?:temp[êe]te|vent|orage|gr[êe]le) (?:nous |m['’])?a (?:arrach|emport|enlev|soulev)é (?=[^.,;!?\n]*(?:tuile|ardoise))/giu, "il manque "],
  [/(?<!\p{L})(?:era|stuhia|bresh[ëe]ri) (?:(?:na|m[ai]|i|e) )*ka (?:hjek|heq|marr|rr[ëe]?z)\p{L}* (?=[^.,;!?\n]*tjegull)/giu, "mungojnë "],
  // "Der Termin in KW 18 passt uns"
  [/(?<!\d ?)(?<!\p{L})(?:(?:in|ab|bis|für) (?:der )?)?KW ?\d{1,2}(?!\d)(?: ?[-–/] ?\d{1,2})?(?= \p{Ll})/gu, ""],
  [/(?<!\p{L})(?:einschl(?:\.|ie(?:ss|ß)lich)|in[ck]l|incl\.|inclusive)(?= )/giu, "inkl."],
  // "Die Rückwand soll aus Glas sein"
  [/ soll(?:en|te|ten)? (aus \p{L}+) (?:sein|bestehen)(?!\p{L})/giu, " $1"],
  // "Trennwand 20 m², beidseitig doppelt beplankt": no wall has one side only.
  [/(?<=\d ?(?:m|m²|m2|qm)(?: (?:lang|hoch|breit))?, )beidseitig (?=doppelt beplankt)/giu, ""],
  // "• Trennwand 4 x 2,75 m, doppelt beplankt, mit Dämmung": how it is made
  [new RegExp(`^(${BULLET}(?:[^,:\\n]|,(?=\\d))*\\d ?(?:m²|m2|qm|m|lfm|ml|stk|stück)), ((?:[^,\\d\\n]+, )*(?:mit|inkl\\.?|ohne|avec|sans) [^,\\d\\n]+)$`, "gimu"), "$1 ($2)"],
  // "Abgabe eines Angebots über die Erneuerung des Daches"
  [/(?<=(?:angebote?s?|offerte|kostenvoranschlage?s?) )über (?=(?:die|das|den|eine?n?) )/giu, "für "],
  // "Höhe 1,25 m, Länge 60 m"
  [new RegExp(`(?:Höhe|hauteur):? ${LENGTH}(?:,| und| et) (?:Länge|longueur):? ${LENGTH}(?!\\p{L})`, "giu"), "$2 m lang, $1 m hoch"],
  [new RegExp(`(${LENGTH} (?:lang|hoch)) mit (?=${COUNT}\\d* \\p{Lu})`, "giu"), "$1, "],
  // "Keller 25 m² voll mit Möbeln und Kram"
  [/(?<=(?:\p{L}|\d ?(?:m²|m2|qm)),? )(?:ist )?(?:voll|vollgestellt) (?:mit|von) [^,.;\n\d]+/giu, ""],
  // "San ca. 35 m²", as they speak in Bavaria
  [/(?<!\p{L})san (?=(?:(?:ca|etwa|so|rund|ungefähr)\.? )*\d)/giu, "das sind "],
  // "Können Sie die Rollläden reparieren? Das sind zwei im Schlafzimmer": of what was named before
  [new RegExp(`(?<!\\p{L})((?:(?:das|es) (?:sind|wären)|c['’]est|ce sont|il y en a|jan[ëe]) (?:${form("about")} )?(?!une? |eine? |nj[ëe] )${COUNT}\\d?)(?=\\s*(?:[.,](?!\\d)|[!?;)]|$)| ${form("where")} \\p{L}| (?:oben|unten|en haut|en bas|lart|posht[ëe])(?!\\p{L}))`, "gimu"), "$1 Stück"],
  // "Wohnzimmer streichen (32 m² Grundfläche, Wände 68 m²)": to a painter only the walls matter
  [new RegExp(`(?<=(?:streich|maler|pein|lye?r)[^\\n]*\\()(?<!(?:laminat|par[kq]u?et|teppich|moquet|vin[iy]l|flies|carrel|pllak)[^\\n]*)(?:${form("about")} )?[\\d.,]+ ?(?:m²|m2|qm) (?:(?:grund|boden|wohn)fläche|au sol|dysheme), (?=(?:${form("article")} )?${form("wall")}[^()\\d]*\\d)(?![^\\n]*(?:laminat|par[kq]u?et|teppich|moquet|vin[iy]l|flies|carrel|pllak))`, "giu"), ""],
  // "Repeindre le salon (28 m² au sol)"
  [/(?<=(?:pein|lye?r?)[^\n]*\(\D{0,8}\d[\d.,]* ?(?:m²|m2|qm)) (?:au sol|de surface(?: au sol)?|(?:n[ëe] )?dysheme)(?=\))/giu, ""],
  [/(?<=pein[^\n]*\d ?(?:m²|m2|qm)) au sol(?=[,;]? (?:et )?(?:hauteur|\d[\d.,]* ?m (?:de haut|sous)))/giu, ""],
  // "Flur 12 m² Grundfläche", "der Balkon ist 2 m tief und 5 m lang"
  [/(?<=\d ?(?:m²|m2|qm)) (?:grund|boden)fläche(?!\p{L})/giu, ""],
  [new RegExp(`${LENGTH} (?:tief|breit|lang)(?:,| und|, aber) ${LENGTH} (?:tief|breit|lang)(?!\\p{L})`, "giu"), "$1 x $2 m"],
  // "Den Schimmel entfernen und die Wand danach streichen"
  [/(?<=(?:,|(?<!\p{L})und) )((?:die|das|den) \p{Lu}\p{L}+) (?:danach|dann|anschlie(?:ss|ß)end|nachher|hinterher) (?=(?:neu |wieder |weiss |weiß )?\p{Ll}{4,}(?:en|ern|eln)(?!\p{L}))/gu, "dann $1 "],
  // "Tu aurais le temps de me poser 2 étagères ?"
  [/(?<!\p{L})(?:t['’]aurais|tu aurais|vous auriez|auriez-vous|aurais-tu) le temps (?:de |d['’])(?:me |nous )?/giu, "Pouvez-vous "],
  // "Le salon fait 65 m² de murs"
  [/(?<!\p{L})(?:fait|font) ((?:environ |env\.? )?\d+(?:[.,]\d+)? ?(?:m²|m2)) de (murs|plafonds?)(?!\p{L})/giu, "$2 $1"],
  [/(?<!\p{L})l(?=anciens?(?!\p{L}))/giu, "l'"],
  // "Laminat in folgenden Räumen:", "parquet dans les pièces suivantes :"
  [/ (?:in|für|an|dans|pour|n[ëe]) (?:(?:den|die|les|k[ëe]to) )?(?:folgenden? \p{L}+|\p{L}+ suivante?s|dhoma(?: n[ëe] vazhdim)?)(?=\s*:)/giu, ""],
  // "56 m² à 45 € comme convenu, nettoyer les pavés": the comma stays.
  [/(?<=[\p{L}\d²³)€]) (?:wie (?:schon )?(?:gesagt|besprochen|vereinbart|abgemacht)|comme (?:dit|convenu|discuté)|si[çc] (?:thash[ëe]|fol[ëe]m))(?=,)/giu, ""],
  // "Also wie gesagt 25 m Hecke", "comme convenu"
  [/(?<!\p{L})(?:wie (?:schon )?(?:gesagt|besprochen|vereinbart|abgemacht)|comme (?:dit|convenu|discuté)|si[çc] (?:thash[ëe]|fol[ëe]m))(?!\p{L}),? ?/giu, ""],
  // "Nach der Renovierung brauchen wir eine Reinigung, und die Fenster, 24 m²": nobody renovates those.
  [/(?<!\p{L})nach (?:der|unserer|einer) (?:renovierung|sanierung|renovation)(?=[^.!?\n]*(?:reinig|putz))/giu, "nach dem Umbau"],
  [/(?<!\p{L})après (?:la|notre|une) (?:rénovation|renovation)(?=[^.!?\n]*(?:nettoy|ménage))/giu, "après les travaux"],
  // "Gipskartonwand, doppelt beplankt 18 m²": the size is that of the wall.
  [new RegExp(`(?<=(?:^|[\\n,;:.]|${BULLET})[^,;:.\\n\\d]*\\p{L}{3})(?<!${GONE}[^,;:.\\n]*), (${MADE}) (?=(?:${form("about")} )?\\d[\\d.,]* ?(?:m²|m2|qm|m|lfm|ml|stk|stück)(?!\\p{L}))`, "gimu"), " ($1) "],
  // "Das Waschbecken würden wir selbst besorgen, Sie müssten es nur montieren"
  [/(?<=(?<!\p{L})(?:de[nr]|die|das) \p{L}{3,}) (?:(?:würden|werden|wollen|möchten) wir (?:selbst|selber) (?:besorgen|kaufen|bestellen)|(?:besorgen|kaufen|bestellen) wir (?:selbst|selber)), (?:(?:sie|ihr) m[üu](?:ss|ß)\p{L}* (?:(?:ihn|sie|es|den|die|das) )?|bitte )(?:dann )?nur (?:noch )?(?=\p{Ll}{4,}(?:en|ern|eln)[\s.!]*(?:$|[.!\n]))/gimu, " nur "],
  [/(?<!\p{L})((?:les? |la |l['’])\p{L}{3,}),? (?:nous|on|je) (?:les? |la |l['’])(?:ach[èe]t|fourni|pren)\p{L}* (?:nous|moi)-m[êe]mes?, (?:il (?:faut|faudrait)|merci de|vous devrez) (?:juste|seulement|simplement) (?:les? |la |l['’])(\p{L}{3,}(?:er|re|ir))(?!\p{L})/giu, "$1 à $2 seulement"],
  [/(?<=(?<!\p{L})\p{L}{3,}(?:n|t)) [ei] (?:blej|marr)\p{L}* vet[ëe]?, (?:duhet )?(?:vet[ëe]m|ve[çc]) (?=me )/giu, " vetëm "],
  // "Raufaser tapezieren 110 m², danach weiss streichen": the same walls
  [/(?<=(?:tapezier|spachtel|verputz)\p{L}*,? (?:(?:ca\.?|etwa|rund) )?\d[\d.,]* ?(?:m²|m2|qm)), (?:und )?(?:danach|dann|anschlie(?:ss|ß)end) (?=(?:(?:wei(?:ss|ß)|neu) )?streichen(?!\p{L}| sie))/giu, " und "],
  [/(?<=(?:tapisser|enduire|lisser)[^.,\n\d]* \d[\d.,]* ?(?:m²|m2)), (?:et )?(?:puis|ensuite) (?=(?:re)?peindre(?: en \p{L}+)?\s*(?:[.,!?\n]|$))/giu, " et "],
  [/(?<=(?:glet|tapet|suvat)\p{L}*,? \d[\d.,]* ?(?:m²|m2)), (?:e?dhe )?(?:pastaj|mandej|masnej) (?=me (?:[ei] )?ly(?!\p{L}))/giu, " edhe "],
  // "Danke, wenn Sie das Schnittgut mitnehmen"
  [/(?<!\p{L})(?:danke|(?:vielen|besten|herzlichen) dank),? (?:wenn|falls) (?=sie|ihr|du)/giu, "bitte "],
  [/(?<!\p{L})(?:merci,? si|faleminderit,? n[ëe]se) (?=\p{L})/giu, ""],
  // "Bei der Gelegenheit auch die Rinne reinigen", "tant que vous y êtes"
  [/(?<!\p{L})(?:bei (?:der|dieser) gelegenheit|im (?:gleichen|selben) zuge?|(?:wenn|wo) (?:sie|ihr|du) (?:(?:schon|eh|sowieso|gerade|mal) )+(?:da|dabei|vor ort|hier) (?:sind|seid|bist)|(?:par la|à la) même occasion|(?:tant que|pendant que|puisque) vous (?:y êtes|êtes (?:là|sur place))|me k[ëe]t[ëe] rast|en m[êe]me temps|du m[êe]me coup|dans la foul[ée]e|gleichzeitig|zur gleichen zeit|nj[ëe]koh[ëe]sisht)(?!\p{L}),? ?/giu, ""],
  [new RegExp(`(?<!\\p{L})schau(?:en|t)?${LATER} (${ITS} (?!${VISITED})\\p{L}{4,}) an(?!\\p{L})`, "giu"), "bitte $1 kontrollieren"],
  [new RegExp(`(?<!\\p{L})(${ITS} (?!${VISITED})\\p{L}{4,})${LATER} an(?:schau|seh|guck)en(?!\\p{L})`, "giu"), "$1 kontrollieren"],
  // "Jemanden für unser Büro, 220 m², zweimal pro Woche": who comes so often cleans.
  [/(?<!\p{L})(?:jemand(?:en)?|wen|eine (?:firma|hilfe)) (?=für(?:s| (?:unser|mein|das|die|den|eine?)\p{L}*) (?:\p{L}+ )?\p{L}*(?:büros?|praxis|treppenhaus|laden|kanzlei|haushalt|räume|lokal)(?!\p{L})[^.\n]*(?:(?:pro|die|in der) woche|wöchentlich|im monat|monatlich|täglich))/giu, "Reinigung "],
  // "Jemanden für 3 Stunden", where cleaning is spoken of
  [/(?<=(?:putz|reinig|haushalt)[^\n]*)(?<!\p{L})(?:jemand(?:en)?|wen) (?=(?:für )?(?:(?:ca\.|etwa|rund|ungefähr) )?\d+(?:,\d+)? ?(?:std|stunden?|h)(?!\p{L}))/giu, "Putzhilfe "],
  [/(?<!\p{L})(?:jemand(?:en)?|wen) (?=(?:für )?(?:(?:ca\.|etwa|rund|ungefähr) )?\d+(?:,\d+)? ?(?:std|stunden?|h)(?!\p{L})[^.\n]*(?:putz|reinig|haushalt))/giu, "Putzhilfe "],
  [/(?<!\p{L})dik(?:[ëe]|ush) (?=(?:p[ëe]r )?(?:rreth )?\d+(?:,\d+)? ?or[ëe][^.\n]*(?:pastr|shpi|sht[ëe]pi))/giu, "pastrim "],
  // "Meine Mutter schafft das Putzen nicht mehr. Sie bräuchte jemanden für 3 Stunden"
  [/(?<![^.!?,\n])[^.!?,\n]*(?<!\p{L})(?:schaff|pack)\p{L}* (?:das putzen|den haushalt|die hausarbeit)[^.,\n]* nicht mehr[^.,\n]*[.,]\s+(?=[^.\n]*Putzhilfe )/giu, ""],
  // "Merci également de nettoyer la toiture"
  [/(?<=(?<!\p{L})merci )(?:également|egalement|aussi|encore|donc|bien) (?=d(?:e |['’]))/giu, ""],
  // "Jai 3 portes", "jen ai une"
  [/(?<!\p{L})j(?=(?:en )?ai(?!\p{L}))/giu, "$&'"],
  // "G une salle de bains a refaire", as people write in chats
  [/(?<!\p{L})g (?=(?:une?|des|deux|trois|\d+) )/giu, "j'ai "],
  // "Une prise qui marche plus", as people speak, but not "une porte qui ferme, plus une fenêtre"
  [/(?<=\p{L} )(?<!(?:ne|n['’]y) )(s['’]\p{L}+|(?:se |me )?(?:march|fonctionn|ferm|tien|coul|chauff|ouvr|d[ée]marr|tourn|r[ée]pond|sonn|[ée]clair|allum|mont|descend|bouge|d[ée]marre)\p{L}{0,3}) (plus|pas)(?!\p{L}| (?:une?|des|les?|la|du|\d+) )/giu, "ne $1 $2"],
  // "Estrich 32 m², darauf Fliesen, gleiche Fläche"
  [/(\d[\d.,]* ?(?:m²|m2|qm))((?:(?!\d ?(?:m²|m2|qm))[^\n])*?)(?<!\p{L})(?:(?:pour )?la |auf der |die |sur la )?(?:m[êe]me (?:surface|taille)|(?:gleichen?|selben?) (?:fläche|größe|grösse)|e nj[ëe]jta sip[ëe]rfaqe)(?!\p{L})/giu, "$1$2$1"],
  [/(?<=\p{L} )(?<!(?:ne|n['’]y) )(\p{L}{3,}(?:e|nt|t|d)) plus(?=\s*(?:[,.;!?)]|$)| (?:et|mais|depuis|du tout)(?!\p{L}))/gmu, "ne $1 plus"],
  [/(?<!\p{L})ne (?=[aeiouéèê]\p{L}* (?:plus|pas)(?!\p{L}))/giu, "n'"],
  // "Pouvez-vous chiffrer la rénovation de la salle de bain ?"
  [/(?<!\p{L})(?:pou[vr]\p{L}*[- ]vous|merci de|veuillez) (?:bien vouloir )?(?:me |nous )?chiffrer (?=l[ae]s? |l['’]|une? )/giu, "Devis pour "],
  // "Das Bad neu fliessen", but water flows
  [/(?<=(?<!\p{L})(?:bad|badezimmer|boden|böden|wand|wände|dusche|küche|balkon|terrasse)(?: (?:neu|auch|noch|bitte))* )flie(?:ss|ß)en(?!\p{L})/giu, "fliesen"],
  // "Das Bad neu plätteln", as the Swiss say
  [/(?<!\p{L})(?:ge|ver)plätt(?:el|le)t(?!\p{L})/gu, "gefliest"],
  [/(?<!\p{L})plätt(?:el|le)n(?!\p{L})/gu, "fliesen"],
  // "Die fliessen neu machen"
  [/(?<=(?<!\p{L})(?:die|alten?|neuen?) )flie(?:ss|ß)en(?= (?:neu|raus|weg|runter|rein|machen|verlegen|ersetzen|erneuern)(?!\p{L}))/giu, "fliesen"],
  // "D Heizig entlüfte", in Swiss German
  [/(?<!\p{L})(Heiz|Wohn|Lüft|Dämm|Leit|Sicher|Beleucht|Reinig|Dicht)ig(?=e?(?!\p{L}))/gu, "$1ung"],
  [/(?<=(?<!\p{L})(?:[Dd]|s|dr) \p{Lu}[\p{L}-]+ (?:\p{Ll}+ )?)(\p{Ll}{3,}[^aeiouäöü\W]e)(?=\s*(?:[,.!?]|$)| und )/gmu, "$1n"],
  // "Und s Tor au": no French ends with it.
  [/(?<=\p{L} )au(?=\s*(?:[.,!?;)]|$)| (?:no|grad|grade|gad)(?!\p{L}))|(?<=(?<!\p{L})und )au(?= \p{L})/gimu, "auch"],
  // "Büro 200 m². Dazu gehören 2 Toiletten"
  [/(?<!\p{L})dazu geh[öo]r(?:en|t) (?:(?:auch|noch) )*(?=\d|eine? |zwei |drei |vier )/giu, "dazu "],
  [/(?<!\p{L})(?:feucht|nass) aufnehmen(?!\p{L})/giu, "wischen"],
  // "Böden saugen und wischen" is one work.
  [/(?<!\p{L})(saugen|fegen|kehren|aspirer|balayer) (?:und|et) (?=(?:feucht |nass )?(?:auf)?(?:wischen|laver|nettoyer)(?!\p{L}))/giu, "$1/"],
  // "Un canapé a nettoyer"
  [/(?<=\p{L}{3} )a (?=(?:nettoy|pos|chang|remplac|r?e?peind|refai|répar|repar|taill|tond|coup|enlev|démont|demont|mont|install|isol|rénov|renov)\p{L}*(?:er|re)(?!\p{L}))/giu, "à "],
  // "Vous changez les serrures ? J'en ai deux à faire", "vous posez du carrelage ? J'en ai 25 m²"
  [new RegExp(`(?<=\\p{L}{3}) ?\\?\\s+${HAVING} ${HAD} ?(m²|m2|qm|m)(?: davon| à faire)?(?=[\\s.,!?]*$|[.,!?]| (?:dans|im|in|au|n[ëe]) )`, "gimu"), " $1 $2"],
  // "Il faudrait intervenir assez vite car ça coule dans le grenier"
  [/(?<!\p{L})(?:il faudrait|il faut|merci d['’]|(?:pouvez|pourriez)[- ]vous|veuillez) ?(?:pouvoir )?intervenir(?: (?:assez|tr[èe]s|le plus|au plus|plut[ôo]t|vite|t[ôo]t|rapidement|d['’]urgence|possible|en urgence))*(?=\s*(?:[.,!?\n]|$)| (?:car|parce|svp|merci))/giu, "C'est urgent"],
  // "Vous faites les volets roulants ? J'en ai 4 à remplacer dont 2 électriques"
  [new RegExp(`(^|[.,!\\n]\\s*)(?:(?:est-ce que )?vous faites (?:aussi )?)?([^?.,!\\n]{4,60}) ?\\?\\s+${HAVING} ${HAD}(?: davon)? (?=à (?!faire)\\p{L}+(?:er|ir|re)(?!\\p{L})|zu(?:m|r)? \\p{L}+en(?!\\p{L})|(?:p[ëe]r )?(?:me|t['’]i|t[ëe] i) (?:[iu] )?\\p{L}{3})`, "gimu"), "$1$2 $3 Stück "],
  [new RegExp(`(^|[.,!\\n]\\s*)(?:(?:est-ce que )?vous faites (?:aussi )?)?([^?.,!\\n]{4,60}) ?\\?\\s+${HAVING} ${HAD} ?(m²|m2|qm|m) (?=à (?!faire)\\p{L}+(?:er|ir|re)(?!\\p{L})|zu(?:m|r)? \\p{L}+en(?!\\p{L})|(?:p[ëe]r )?(?:me|t['’]i|t[ëe] i) (?:[iu] )?\\p{L}{3})`, "gimu"), "$1$2 $3 $4 "],
  [new RegExp(`(?<=\\p{L}{3}) ?\\?\\s+${HAVING} ${HAD}(?: davon| Stück| à faire| pièces?| cop[ëe]){1,2}(?=[\\s.,!?]*$|[.,!?]| (?:dans|im|in|au|n[ëe]) )`, "gimu"), " $1 Stück"],
  [SINCE, ""],
  // "De préférence le week-end", "mundsisht fundjave"
  [/,? (?:de préférence|idéalement|si possible|mundësisht|mundsisht|am liebsten|wenn möglich) (?:(?:le|la|en|un|am|ein|n[ëe]) )?(?:week-?end|wochenende|samedi|dimanche|samstags?|soir|matin|abends?|vormittags?|fundjav\p{L}*|t[ëe] sht[uo]n\p{L}*)(?!\p{L})/giu, ""],
  // "Vous faites les canapés ? J'en ai un 3 places"
  [/(?<=(canapé|sofa|divan)[^\n]*(?<!\p{L})un )(?=[2-6] places)/giu, "$1 "],
  [new RegExp(`(?<!\\p{L})(?:(?:nach)?(?:schau|guck|seh)|prüf|kontrollier)(?:en|t|e)?${LATER},? ob (${ITS} \\p{L}{4,}(?: (?:im|in der|am|an der|auf dem) \\p{L}+)?)(?: (?!zu )\\p{L}+){1,3} (?:ist|sind|isch)(?!\\p{L})`, "giu"), "$1 kontrollieren"],
  [new RegExp(`(?<!\\p{L})(?:regarde[rz]?|jete[rz] un (?:coup d['’])?(?:œ|oe)il (?:à|sur))(?: aussi)? (?=(?:l[ae]s?|nos|notre|m[ao]n) (?!${VISITED})\\p{L}{4})`, "giu"), "contrôler "],
  // "Eine neue Haustür wäre auch schön", "eine Wallbox hätte ich auch gern"
  [/ (?:wär(?:e|en)?|hätten?)(?: (?:ich|wir|uns|mir))?( auch)?(?: noch)?(?: (?:ganz|sehr))? (?:schön|gut|toll|super|prima|klasse|praktisch|gern|gerne|nicht schlecht)(?=\s*(?:[.,!?;)]|$))/gimu, "$1 brauchen"],
  [/,? (?:ce serait|[çc]a serait|ce s'rait) (?:aussi )?(?:bien|super|parfait|top|g[ée]nial|id[ée]al|cool)( aussi)?(?=\s*(?:[.,!?;)]|$))/gimu, "$1"],
  // "Eine Birke ist umgekippt, liegt jetzt auf dem Zaun. Bitte zersägen": the tree
  [/(?<=(?:umgekippt|umgefallen|umgestürzt|abgebrochen|entwurzelt)),? (?:und |(?:sie|er|es) )?(?:liegt|hängt|lehnt) [^.,\n\d]+(?=[.,])/giu, ""],
  // "Der Zaun ist kaputt, 6 Meter, bitte neu"
  [/(\p{Lu}\p{L}+) (?:ist|sind) ([^.,\n]*?)(?:kaputt|hin|morsch|defekt|durchgerostet)(,? [^.,\n]*\d[^.,\n]*)?,? (?:(?:der|die|das|und|bitte|auch|m[üu]ss\p{L}*|soll\p{L}*) )+neu(?=[\s.!?,]*$|[.!?,])/gmu, "$1 $2$3 erneuern"],
  // "Die Küche wird von Ikea geliefert und montiert"
  [/(?<!\p{L})livrée?s? et (?=\p{L}+ par \p{Lu})/gu, ""],
  [/(?<=(?:von|durch) \p{Lu}\p{L}+ )geliefert und (?=\p{L}+t(?!\p{L}))/gu, ""],
  // "J'ai une offre à 11 000 €, pouvez-vous faire mieux ?"
  [/(?:(?:pou[vr]|peu)\p{L}*[- ](?:vous|tu) )faire (?:mieux|moins cher|un geste|un effort)(?!\p{L})/giu, ""],
  // "Ein Dach mit 160 m², die Ziegel sind von 1974"
  [/(?<=\d ?(?:m²|m2|qm)), (?:die|der|das|les?|la) \p{L}+ (?:ist|sind|date(?:nt)?) (?:von|aus|de) (?:19|20)\d\d(?=[.,])/giu, ""],
  // "Im Schlafzimmer die Aussenwand streichen" is no façade.
  [/(?<=(?:zimmer|(?<!\p{L})bad|küche|flur)(?!\p{L})[^.\n]{0,60})au(?:ss|ß)enw([aä]nde?)(?!\p{L}| au(?:ss|ß)en)/giu, "W$1"],
  [/(?<!\p{L})au(?:ss|ß)enw([aä]nde?)(?= (?:im|vom|des) (?:\p{L}*zimmer|bad|flur)s?(?!\p{L}))/giu, "W$1"],
  // "Ein Grundstück mit 900 m², davon 600 m² Rasen": who has the lawn mown pays for no more.
  [new RegExp(`(?:${form("article")} )?(?:garten|grundstück|parzelle|terrain|jardin|parcelle|kopsht\\p{L}*|oborr\\p{L}*)(?: \\p{L}+){0,2} (?:ca\\.? )?\\d[\\d.]* ?(?:m²|m2|qm),? ${form("partOf")} (?:sind |ist |ca\\.? )*(?=\\d)`, "giu"), ""],
  // "Die 4 Türen nicht ersetzen, sondern lackieren", "ne pas remplacer mais repeindre les portes"
  [/ (?:nicht|nid|ned) \p{Ll}+(?:en|ern|eln|t),? (?:sondern|(?:aber )?nur|lediglich)(?= (?:neu |frisch )?\p{Ll}{4,}(?:en|ern|eln|t)(?!\p{L}))/giu, ""],
  [/(?<!\p{L})(?:ne )?pas \p{L}+(?:er|ir|re),? mais (?=\p{L}+(?:er|ir|re) (?:les?|la|\d))/giu, ""],
  [/(?<!\p{L})(?:jo|mos) me [ei] \p{L}+,? (?:po|por|ve[çcq]) (?=me [ei] )/giu, ""],
  // "Filiale A 120 m²" is no "à 120 m²".
  [/(?<=\p{L}{3} )A(?= \d)/gu, "A:"],
  // "Ausbau und Entsorgung der alten": one work
  [/(?<!\p{L})(ausbau|abbau|demontage|rückbau|abbruch|abriss|d[ée]montage|d[ée]pose|heqj[ae]|çmontim\p{L}*) (?:und|et|dhe|edhe) (?=(?:entsorgung|abtransport|[ée]vacuation|largim)\p{L}* (?:der|des|von|de|du|[ei]) )/giu, "$1/"],
  // "Lieferung und Montage von 14 Heizkörpern"
  [/(?<!\p{L})(Lieferung|fourniture|livraison|furnizim) (?:und|et|dhe|edhe) (?=\p{L})/giu, "$1/"],
  // "Një banesë me qira": who pays for it makes no other one of it.
  [/(?<=(?:banes|sht[ëe]pi|lokal)\p{L}* )me qira(?!\p{L}) ?/giu, ""],
  // "Die Garage verputzen lassen, aussen, ca. 55 m²", "peindre la maison, extérieur, 155 m²": one work
  [new RegExp(`(?<= )(\\p{Ll}{3,}(?:en|ern|eln)(?: lassen)?), ${SIDE}(?=[,.])`, "giu"), "$2 $1"],
  [new RegExp(`(?<=\\p{L}{3}), ${SIDE}(?=, (?:\\p{L}+\\.? )?\\d)`, "giu"), " $1"],
  // "Schlafzimmer 4,20 x 3,80"
  [/(?<=(?:zimmer|küche|bad|flur|diele|raum|keller|büro|garage|terrasse|balkon|salon|s[ée]jour|chambre|cuisine|couloir|dhom\p{L}*|kuzhin\p{L}*|korridor\p{L}*|(?<!\p{L})mur(?: \p{L}+)?|wand)(?: \d)?:? \(?)(\d{1,2}(?:[.,]\d{1,2})? ?[x×*] ?\d{1,2}[.,]\d{1,2})(?=[.,;)]*(?:\s*$| (?!c?m(?!\p{L})|=)))/gimu, "$1 m"],
  // "Wand rausreissen, 3,50 x 2,60": nobody writes a price so.
  [/(?<![\d.,]|[x×*€] ?)(1?\d[.,]\d{1,2} ?[x×*] ?1?\d[.,]\d{1,2})(?=[.,;)]*(?:\s*$| (?!c?m(?!\p{L})|=|[x×*€]|(?:chf|eur|fr)(?!\p{L}))))/gimu, "$1 m"],
  // "3 auf 4 Meter", but not "von 3 auf 4 Meter verlängern"
  [/(?<![\d.,]|(?<!\p{L})(?:von|de|nga) )(\d{1,2}(?:[.,]\d+)?) (?:auf|sur|par|me) (\d{1,2}(?:[.,]\d+)?) ?(?:m|meter|m[èe]tres?|metra)(?![\p{L}²³\d]|[^.\n]{0,40}(?:kürz|schneid|stutz|erhöh|verläng|verbreit))/giu, "$1 x $2 m"],
  // "Laminat auf 5 x 4 Metern"
  [/(?<=\d ?[x×*] ?\d+(?:[.,]\d+)?) ?Metern(?!\p{L})/giu, " m"],
  // "Terrasse 3 mal 4 pflastern", "dhoma 4 me 5"
  [/(?<=(?:zimmer|küche|bad|flur|diele|raum|keller|büro|garage|terrasse|balkon|salon|s[ée]jour|chambre|cuisine|couloir|pi[èe]ce|dhom\p{L}*|kuzhin\p{L}*|korridor\p{L}*|teras\p{L}*|terrac\p{L}*|ballkon\p{L}*),?:? (?:(?:ist|hat|misst|mit|von|de|fait|mesure|ka|[ëe]sht[ëe]|ca\.|etwa|environ|rreth) )*)(\d{1,2}(?:[.,]\d+)?) (?:mal|auf|sur|par|me) (\d{1,2}(?:[.,]\d+)?)(?: ?(?:m|meter|m[èe]tres?|metra)(?![\p{L}²³\d]))?(?=\s*(?:$|[;:)!?]|[.,](?!\d))| (?:\p{Ll}{3,}(?:en|ern)|à|et|und|e?dhe|me)(?!\p{L}))/gimu, "$1 x $2 m"],
  // "Seit gestern geht die Lampe im Flur nicht mehr": the thing first, as others tell it
  [new RegExp(`(?<=(?:^|[.,;:!?\\n]|(?<!\\p{L})und)\\s*)(?:(?:au(?:ss|ß)erdem|zudem|[üu]brigens|leider|auch|jetzt|nun|momentan|derzeit|seit (?:\\d+ )?\\p{L}+) )?((?:${GERMAN_PLACE} )?)(?!${NO_FAULT})(\\p{L}{2,}(?:t|en)) ((?:${GERMAN_PLACE} )?)(${GERMAN_THING}(?: ${GERMAN_PLACE})?) ((?:leider |auch |schon |wieder )*nicht(?: mehr)?(?: (?:richtig|auf|zu|an|ganz))*)(?=\\s*(?:[.,;!?\\n]|$))`, "gimu"), "$4 $1$3$2 $5"],
  [/(?<=\p{L} )I(?=(?:m|n der) [\p{L}-]+ \p{Ll}+(?:t|en) (?:\p{Ll}+ )*nicht(?!\p{L}))/gu, "i"],
  // No locksmith
  [/(?<!\p{L})Schlösser(?!\p{L})/giu, "Türschlösser"],
  // "Noch ne neue Dusche"
  [/(?<!\p{L})['’]?ne(?= neue(?!\p{L}))/giu, "eine"],
  [/(?<=(?<!\p{L})(?:hab|habe|haben|is|ist|isch|brauch|brauche|brauchen|noch|mal|für) )['’]?ne(?= \p{L}{4})/giu, "eine"],
  [/(?<=(?<!\p{L})(?:hab|habe|haben|hätte|brauch|brauche|brauchen|noch|mal|für|um|auf|und|da|wir|ich) )['’]?nen(?= \p{L}{3})|(?<!\p{L})['’]nen(?= \p{L}{3})/giu, "einen"],
  // "Rubinet i ri sa kushton", "sa kish me kushtu krejt"
  [/(?<=[\p{L}\d²]{2}) sa (?:(?:me|ju|do|kish|kishte) )*(?:kusht\p{L}*|del|b[oë]n|bo|ban)(?: (?:kjo|krejt|pun[eë]|gjith\p{L}*|me ju))*(?=[\s?.!]*$)/gimu, ""],
  // "5 neue Fenster mit 3 Scheiben"
  [/(?<!\p{L})mit (?:3|drei) (?:scheiben|gläsern?)/giu, "dreifach verglast"],
  [/(?<!\p{L})me (?:3|tri|tre) xham\p{L}*/giu, "trefishe"],
  [/(?<!\p{L})me (?:2|dy) xham\p{L}*/giu, "dyfishe"],
  [/(?<!\p{L})(?:plus ou moins|mehr oder weniger|pak a shum[ëe])(?= \d)/giu, "ca."],
  [/(?<!\p{L})(?:ein(?:em)? halbes?n? Dutzend|une demi[- ]douzaine(?: de| d['’])?)(?= ?\p{L})/giu, "6"],
  [/(?<!\p{L})(?:(?:pour |j['’])?en )?profite[rz]?(?:-en)? (?:aussi )?pour (?=\p{L})/giu, "Pouvez-vous "],
  // "Die Balkontür klemmt meine Mutter ist 82", as people dictate
  [new RegExp(`(?<!\\p{L})(?:meine?|unsere?) ${form("kin")}\\p{L}* (?:ist|isch) \\d{2}(?: jahre?(?: alt)?)?(?![\\d\\p{L}])`, "giu"), ""],
  [/(?<=(?<![\d.,])\d{1,3}) ?(?:aren?|ares|ari)(?!\p{L})/giu, "00 m²"],
  // "Il y en a 9"
  [/(?<!\p{L})(il y en a|ce sont|(?:es|das) (?:sind|w[äa]ren)|jan[eë]?) ((?:environ |etwa |ca\.? |rreth )?\d{1,3})(?=\s*(?:[,.](?!\d)|[!?)]|$)| (?:on|je|nous|vous|ça|wir|ich|das|un[ëe]|et|und|e?dhe) \p{L}| [cj]['’])/gimu, "$1 $2 Stück"],
  // "Une trentaine de prises", but "dans une quinzaine" is a date.
  [new RegExp(`(?<!\\p{L})(?:d['’])?(?:une |bonne )*${AROUND_TEN} d(?:e |['’] ?)(?=\\p{L})`, "giu"), "$1 "],
  [new RegExp(`(?<!(?:dans|sous) )(?<!\\p{L})une ${AROUND_TEN}(?=[\\s,.)]*(?:$| (?:je|env|\\p{L}+ron|peut|à peu)))`, "gimu"), "$1 Stk"],
  [new RegExp(`(?<!(?:dans|sous) )(?<!\\p{L})une ${AROUND_TEN}(?=\\)|\\.\\s)`, "gimu"), "$1 Stück"],
  // "Vous lavez aussi les vitres ? On a 12 fenêtres": as if somebody asked whether they can
  [new RegExp(`${DO_YOU}((?:re)?pei)gnez${THESE}`, "gimu"), "Pouvez-vous $1ndre "],
  [new RegExp(`${DO_YOU}(tond)ez${THESE}`, "gimu"), "Pouvez-vous $1re "],
  [new RegExp(`${DO_YOU}(lav|nettoy|taill|pon[cç]|répar|arros|élagu|rabot|isol|déneig|débouch|ramon)ez${THESE}`, "gimu"), "Pouvez-vous $1er "],
  // "Le carrelage, on l'a déjà acheté, 18 m², juste à poser"
  [/(?<=\p{L}{3}), (?=(?:on (?:l['’]|les )a|nous (?:l['’]|les )avons|je (?:l['’]|les )ai) (?:déjà )?(?:achet|command|re[çc]u)[^.!?\n]*(?:à (?:le |la |les )?|de (?:le |la |les )?)(?:pos|mont|install)er)/giu, " "],
  // "Einen Zaun, 60 m :) Stefan"
  [/ ?(?<=\p{L}|\d|[.!?] ?)[.!?]? ?[:;]-?[)D](?=\s+\p{Lu}|\s*$)/gmu, "."],
  // "Falemnderit", "faliminderit", as people type it
  [/(?<!\p{L})(f)al[ei]m(?:i?nd?|i?d)[ei]r(?:im|in)?[ie]t(?!\p{L})/giu, "$1aleminderit"],
  // "Büros (4 Stück, je 20 m²)"
  [/(?<=(?<![\d.,])\d{1,2}) (?:Stück|Stk\.?),? (?:je|à) (?=\d+(?:,\d+)? ?(?:m²|m2|qm)(?!\p{L}))/gu, " x "],
  // "18, 22 und 15 m²"
  [/(?<=[ (])(\d{1,3}(?:,\d+)?)(?=(?:, \d{1,3}(?:,\d+)?)* (?:und|et|e?dhe|e) \d{1,3}(?:[.,]\d+)? ?(m²|m2|qm))/giu, "$1 $2"],
  // "Il faudrait tondre aussi c'est 400 m²"
  [/(?<=\p{L}{3} )c['’]est (?=(?:environ |à peu près )?\d+(?:,\d+)? ?m)/giu, "ça fait "],
  // "12 m lang und 3,5 m breit"
  [new RegExp(`${LENGTH} (?:lang|de long|(?:t?e|i) gjat[eë]?) ?(?:,|und|et|sur|e?dhe|e|x) ?(?:ca\\.? ?)?${LENGTH} (?:breit|tief|de large|(?:t?e|i) gj[ae][nr][eë]?)(?!\\p{L})`, "giu"), "$1 x $2 m"],
  // "Der Putz muss runter und neu gemacht werden"
  [/(?<=(?<!\p{L})(?:[Dd]er|[Dd]ie|[Dd]as|[Dd]en) (?:alte[nrs]? )?)(\p{Lu}[\p{L}-]{3,}) ((?:m[üu](?:ss|ß)|soll)\p{L}* (?:\p{Ll}+ )?(?:runter|raus|weg|ab)) und (?:dann )?(?:wieder )?neu(?: (?:gemacht|hin|rein|drauf)(?: werden)?)?(?!\p{L}| \p{Ll}+t werden)/gu, "$1 $2, neue rein"],
  // "3,5 m lang und 60 cm hoch"
  [/(?<=\d ?m(?:eter|[eè]tres?|etra)?(?: (?:lang|breit|de (?:long|large)|(?:t?e|i) gj\p{L}+))?,? (?:(?:und|et|sur|x|e?dhe) )?)(\d\d) ?cm(?= (?:hoch|de haut|(?:t?e|i) (?:lart|nalt)))/giu, "0,$1 m"],
  // "8 m de long sur 2 m de haut" stay together.
  [new RegExp(`(${LENGTH} (?:lang|de long|(?:t?e|i) gjat[eë]?))(?:,? (?:sur|pour|par|x|und|et|e?dhe|e)|,) (?:ca\\.? ?)?(?=${LENGTH} (?:hoch|de haut|(?:t?e|i) (?:lart|nalt)[eë]?)(?!\\p{L}))`, "giu"), "$1 "],
  // "1) Rinne reinigen 2) Ziegel ersetzen", but not "Fenster (insgesamt 12) putzen"
  [/(?<=\s)(?<!\([^()\n]*)\d{1,2}\)\s+/g, `\n${BULLET}`],
  // "Schaufenster putzen, 120 m² Glas"
  [/ (?:Glas(?:fl[äa]chen?)?|de (?:verre|vitrage)|xham)(?=[\s.]*$)(?<=(?:fenster|scheiben|vitr|v[ée]randa|dritar)[^.!?\n]*, (?:ca\.? |etwa |rund |env(?:iron|\.) |rreth )?\d[\d.,]* ?(?:m²|m2|qm) \p{L}+(?: \p{L}+)?)/gimu, ""],
  // "2½ Stunden", "1/2 Tag"
  [/(?<![\d/.,])1\/2(?=\s*\p{L})/gu, "½"],
  [/(?<!\d ?)[½¼¾]/g, "0$&"],
  [/ ?½/g, ",5"],
  [/ ?¼/g, ",25"],
  [/ ?¾/g, ",75"],
];

/** With marks where lists begin. */
export const tidied = (letter: string) =>
  TIDYING.reduce((text, [found, by]) => text.replace(found, by), inPlainFrench(letter))
    .replace(
      THING_FIRST,
      (_, thing: string, wish, verb) =>
        `on ${wish} ${verb} ${thing.slice(0, 1).toLowerCase()}${thing.slice(1)}`,
    )
    .replace(
      TOLD_FIRST,
      (_, wish: string) => `. ${wish.slice(0, 1).toUpperCase()}${wish.slice(1)}`,
    );
/** "Je loue un appartement et je voudrais faire : chambre 1 …": what he tells of himself is no part of the first work. */
const TOLD_FIRST =
  /(?<=(?<!\p{L})(?:ich|wir|je|on|nous|kam|kemi) [^.!?:\n\d]*\p{L}\d?) (?:und|et|e?dhe) ((?:[^.,!?:\n\d]{0,40} )?(?:m[öo]chten?|wollen|will|(?:je|on|nous) (?:voudr|aimer|souhait)\p{L}+|dua|duam|dojm[ëe])(?: [^.!?:\n\d]{0,40})?:)/giu;
/** "Le sol en béton on aimerait le peindre aussi" */
const THING_FIRST =
  /(?<=^|[.!?,\n] ?)((?:(?:les?|la|nos|notre|mon|ma|mes) |l['’])\p{L}+(?: (?:en|de|du|à|de la|des) \p{L}+){0,2}),? (?:on|nous|je) ((?:aimer|voudr|souhait)\p{L}+) (?:bien )?(?:l[ae]s? |l['’])(?!garder|laisser|conserver)(\p{L}{3,}(?:er|ir|re))(?!\p{L})/gimu;

/** "In unserer Wohnung das Wohnzimmer (28 m²) und den Flur streichen": the rooms are meant. */
export const withoutHome = (letter: string) => letter.replace(HOME, "").replace(RENOVATED, "");

/** "Unsere Hecke schneiden? Ist Thuja, 25 m lang": it is the same hedge. */
export const withKind = (letter: string) =>
  letter.replace(KIND_OF_HEDGE, (said, hedge, between, kind) =>
    // "Unsere Hecke ist zu hoch. Es ist eine Thujahecke, 25 m lang": a sentence of its own
    IS_SO.test(between) ? said : `${hedge} (${kind})${between}`,
  );
const IS_SO = /^ (?:ist|est|[ëe]sht[ëe]|[ao]sht) /iu;
const KIND_OF_HEDGE =
  /(?<!\p{L})(hecke|haie|gardhi?n? (?:e |t[ëe] )?gjelb[ëe]r\p{L}*)([^\n.?!]{0,40}[.?!] )(?:(?:(?:sie|das|es) )?(?:ist|sind)|c['’]est|(?:[ëe]sht[ëe]|[oa]sht)) (?:(?:eine?|du|des|une?) )?((?:thu[jy]|tu[jy]|ligust|tro[èe]ne|\p{L}*lorbeer|laurier|\p{L}*buche|charm(?!ant)|eibe|buchs|buis)\p{L}*), (?=[^\n.?!]{0,20}\d)/giu;
const HOME =
  /(?<!\p{L})(?:(?:in|bei) (?:unsere[mr]|meine[mr]|der|dem)|dans (?:notre|mon|ma|l['’])|n[eë]) ?(?:\p{L}*(?:wohnung|haus)|maison|appartement|shtëpi|shtepi|banes[eë]|banesën) (?=(?:(?:das|den|die|les?|la) |l['’])\p{L}+,? \(?(?:ca\.? |etwa |env(?:iron|\.) )?\d)/giu;
/** "Banesa 85 m² u kry renovimi, na duhet pastrim", "l'appartement vient d'être rénové": the size is that of the flat. */
const RENOVATED = new RegExp(
  [
    "(?:(?<=^|[.,!?\\n]\\s*)| )u (?:kry|mbaru|p[ëe]rfundu)\\p{L}* (?:renovim|punim|nd[ëe]rtim)\\p{L}*(?: (?:i|e|n[ëe]) (?=banes|sht[ëe]pi|lokal|zyr))?",
    ",? (?:renovimi|punimet|nd[ëe]rtimi) (?:u|ka|kan[ëe]?) (?:kry|mbaru|p[ëe]rfundu)\\p{L}*",
    ",? (?:qui )?(?:vient|viennent) d['’]être (?:enti[èe]rement |compl[èe]tement )?(?:rénov|refait|repeint)\\p{L}*",
    ",? (?:die )?(?:renovierung|renovation|bauarbeiten) (?:ist|sind) (?:(?:nun|jetzt|endlich) )?(?:fertig|abgeschlossen|beendet|vorbei)",
    ",? (?:la r[ée]novation|les travaux) (?:est|sont) (?:enfin )?(?:termin|fini)\\p{L}*",
    " (?:wurde|ist) (?:(?:gerade|eben|frisch|neu|komplett) )+renoviert(?: worden)?",
  ].join("|"),
  "giu",
);
