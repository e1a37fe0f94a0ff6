// What people tell beside their works in every language: since when, how old, "wie gesagt".

import { form } from "../../words/lexicon.ts";
import { COUNT } from "../../words/quantities.ts";
import type { Rewording } from "../../words/reworded.ts";

/** Who wants them looked at wants a visit, or has sent them. "Schauen Sie auch den Kamin an" is a task. */
const VISITED = `(?:${form("place")}|fotos?|photos?|bilde?r|pl[aä]n|sache|bau|schaden|situation|objekt|arbeit|ganze|video|dokument|travaux|chantier|d[ée]g[âa]t|ensemble|tout|pi[èe]ce)`;

const ITS = "(?:de[nr]|die|das|unsere?n?|meine?n?)";

const LATER = "(?: (?:sie|ihr|euch|mal|bitte|auch|noch|gleich|kurz))*";

/** "Ab dem 1. April", "à partir de lundi", "prej 1 prillit" */
const DAY = `(?:${[
  "januar|februar|m[äa]rz|april|mai|juni|juli|august|september|oktober|november|dezember|janvier|f[ée]vrier|mars|avril|juin|juillet|ao[ûu]t|septembre|octobre|novembre|d[ée]cembre",
  "(?:janar|shkurt|mars|prill|maj|qershor|korrik|gusht|shtator|tetor|n[ëe]ntor|dhjetor)(?:i|it)?",
  "(?:mon|diens|donners|frei|sams|sonn)tag|mittwoch|(?:lun|mar|mercre|jeu|vendre|same)di|dimanche|(?:n[äa]chste[nr]?|kommende[nr]?) (?:woche|monat)|(?:la semaine|le mois) prochaine?",
].join("|")})(?!\\p{L})`;

const REMOVAL =
  "(?:ausbau|abbau|demontage|rückbau|abbruch|abriss|d[ée]montage|d[ée]pose|heqj[ae]n?|(?:çmont|demol)im\\p{L}*)";

const TAKEN =
  "(?:entsorgung|abfuhr|abtransport|[ée]vacuation|enl[èe]vement|ramassage|largim\\p{L}*)";
const GREEN =
  "(?:gr[üu]n(?:schnitt|gut|abf)|schnittg|d[ée]chets (?:verts|de taille)|branch|[äa]ste|deg[ëe])";

/** It has a price of its own, unless one is named for all. */
const SCAFFOLD = "(?:\\p{L}*gerüst|[ée]chafaudage|skel\\p{L}*)(?!\\p{L})(?![^.\\n]*€)";
const MEASURED = "(?<=\\d ?(?:m²|m2|qm)(?:(?! €)[^.,;\\n])*)";

/** "Ausführung ab März" */
const BEGIN =
  "(?:ausf[üu]hrung|umsetzung|(?:bau|arbeits)?(?:beginn|start)|d[ée]but|d[ée]marrage|ex[ée]cution|r[ée]alisation|fillimi|realizimi)(?: (?:des travaux|der arbeiten|i punimeve))?(?: (?:ist|w[äa]re|m[öo]glich|gew[üu]nscht|souhait[ée]\\p{L}*|possible))*:? ";

const SINCE = new RegExp(
  `,? ?(?<!\\p{L})(?:${BEGIN})?(?:(?:ab|dès|(?:à|a) (?:partir|compter|dater) d[eu]?)(?: |(?<=d)['’])|(?:prej|nga)(?: dat[ëea]s?n?)? (?=\\d))(?:(?:dem|den|le|la) )*(?:(?:\\d{1,2}(?:er|\\.)? ?)?${DAY}(?: 20\\d\\d)?|\\d{1,2}[./]\\d{1,2}[./](?:(?:20)?\\d\\d)?)(?! (?:bis|jusqu|au|deri))`,
  "giu",
);

const TIME = "\\d{1,2}(?:[:.]\\d\\d)?";
const HOUR = "\\d{1,2} ?(?:h(?:\\d\\d)?|heures?)(?!\\p{L})(?! (?:de |par )| d['’])";
/** "Zwischen 8 und 12 Uhr 2 Lampen montieren", "në orën 9": times belong to no work. But "2 hommes à 8 heures" work so long. */
const CLOCK = new RegExp(
  `,? ?(?<![\\p{L}\\d.,])(?:(?:${[
    `(?:(?:von|zwischen|so|um|ab|gegen|vor|nach|bis) )*${TIME}(?: ?(?:[-–]|uhr bis|bis|und|oder) ?${TIME})? ?uhr`,
    `(?:vers|dès|avant|après|(?<=${DAY} )à|(?<=ven(?:ir|ez) )à) ${HOUR}`,
    `(?:(?:n[ëe]|nga|prej|pas|para|rreth|deri(?: n[ëe])?) )?or(?:a|[ëe]n|[ëe]s) ${TIME}(?: deri (?:n[ëe] )?(?:or[ëe]n )?${TIME})?`,
  ].join("|")})(?= [\\p{L}\\d])|(?:entre|de) \\d{1,2}(?: ?h(?:\\d\\d)?)? (?:et|à) ${HOUR})`,
  "giu",
);

const AS_SAID =
  "(?:wie (?:(?:schon|eben|vorhin|gestern|heute|bereits|telefonisch|am telefon) )*(?:gesagt|besprochen|vereinbart|abgemacht)|comme (?:dit|convenu|discuté)(?: (?:hier|au t[ée]l[ée]phone|tout à l['’]heure|par t[ée]l[ée]phone))*|si[çc] (?:thash[ëe]|fol[ëe]m)(?: (?:dje|sot|n[ëe] telefon))*)";

// biome-ignore format: a line each
const HOW_OLD: Rewording = [
  [/,? (?:der|die|das|er|sie|es) (?:ist|sind|stammt|stammen) (?:(?:noch|schon|jetzt|auch|ja|bereits|ca\.?|etwa|über|mindestens|fast) )*(?:(?:von|aus|aus dem jahr|baujahr) (?:19|20)\d\d|\d+ jahre alt)(?=\s*(?:[.,!?;\n]|$))/giu, ""],
  [/(?<=\p{L}{3}),? (?:(?:ai|ajo) )?(?:i ka|e ka|ka|[ëeao]sht[ëe]?) (?:(?:tash|qe|rreth|mbi) )*(?:\d+ vjet|(?:i|e) vitit (?:19|20)\d\d)(?=\s*(?:[.,!?;\n]|$))/giu, ""],
];

/** "Zahlbar 30 Tage netto", "paiement à 30 jours", "afati i pagesës 30 ditë" */
const PAID =
  "(?:zahlbar|(?:be)?zahlung(?:s(?:ziel|frist|bedingung|kondition)\\p{L}*)?|payables?|(?:(?:conditions?|d[ée]lai|termes?) de )?(?:paiement|r[èe]glement)|(?:(?:afati|kushtet) [ei] )?pages\\p{L}*)";
const IN_DAYS = "\\d+ ?(?:tage?n?|jours?|dit\\p{L}*)(?!\\p{L})(?:[^.,;!?\\n\\d]|\\d+ ?%)*";

/** Who cleaned there until now, and went */
const CLEANER =
  "(?:\\p{L}*reinigungs(?:firma|kraft|dienst|unternehmen)|putz(?:frau|hilfe|mann|firma)|(?:soci[ée]t[ée]|entreprise|femme|dame) de (?:nettoyage|m[ée]nage)|firma e pastrimit|pastrues\\p{L}*)";
const GOES =
  "(?:gek[üu]ndigt|aufgeh[öo]rt|h[öo]rt|geht|verl[äa]sst|f[äa]llt|schlie(?:ss|ß)t|krank|weg|urlaub|rente|quitte(?:nt)?|arr[êe]te(?:nt)?|part(?:ent|ie?)?|ferme(?:nt)?|d[ée]missionn\\p{L}+|l[âa]che|malade|cong[ée]s?|retraite|la|l[ëe]|iku|shkoi|shkon|ndal\\p{L}*|mbyll\\p{L}*|s[ëe]mur\\p{L}*)(?!\\p{L})";
const CLEANER_GOES = `(?:(?:unsere?|meine?|die|notre|ma|mon|la) )?(${CLEANER})(?: jon[ëe]| ime| im)? [^.,;!?\\n\\d]*(?<!\\p{L})${GOES}[^.,;!?\\n\\d]*`;

/** "Bügeln wäre super, aber kein Muss", "serait bien mais pas obligatoire": wished all the same */
const WELCOME =
  "(?:gerne?|(?:w[äa]re?n?|serai(?:t|ent)|do (?:t[ëe] )?(?:ishte|kish\\p{L}* qen[ëe]))(?: \\p{L}+){1,3}?)";
const NO_MUST =
  "(?:kein muss|nicht (?:(?:unbedingt|zwingend) )?(?:n[öo]tig|notwendig|sein)|pas (?:une )?(?:obligat|indispensable|n[ée]cessaire)\\p{L}*|(?:[ei] )?(?:domosdo|detyr|obligat|nevoj)\\p{L}*)";

const WOOD = "(?<!\\p{L})(?:(?:brenn)?holz|bois|b[ûu]ches|dru(?:t[ëe]|nj?t[ëe]|ri)?)(?!\\p{L})";
const TO_BURN =
  "(?:zum|f[üu]r (?:den|unseren|meinen)|pour (?:les?|la|m[ao]n|notre)|p[ëe]r) (?:kamin\\p{L}*|ofen|heizen|verheizen|chemin[ée]e|po[êe]le(?: à bois)?|chauffage|chauffer|stuf\\p{L}*|oxhak\\p{L}*|zjarr\\p{L}*)";

/** What has joints of silicone around it */
const BASIN =
  "(?:(?:die|der|das|l[ae]) )?((?:dusch|(?:bade)?wanne|waschbecken|waschtisch|douche|baignoire|lavabo|dush|vask|lavaman)\\p{L}*)";

const HOURS =
  "(?=(?:(?:ca\\.?|etwa|so|environ|rreth) )?\\d+(?:[.,]\\d+)? ?(?:h|std\\.?|stunden?|heures?|or[ëe])(?!\\p{L}))";

// biome-ignore format: a line each
export const TOLD: Rewording = [
  // "Sie hatten 48 € die Stunde gesagt"
  [/(?<!\p{L})(?:sie|ihr|du) (?:hatten|haben|hattet|habt|hattest|hast) (?:mir |uns )?(\d[\d.,]* € [^.,!?\n\d]{3,20}?) (?:gesagt|genannt)(?!\p{L})/giu, "$1"],
  [/(?<!\p{L})(?:vous (?:m['’]|nous )?av(?:i?ez) (?:dit|annonc[ée])|(?:ju )?(?:m[ëe] |na )?keni th[ëe]n[ëe]?) (?=\d[\d.,]* €)/giu, ""],
  // "Comptez 8 heures", "ich denke, mit 10 Stunden kommen wir hin"
  [new RegExp(`(?<!\\p{L})(?:comptez|compter|(?:rechnen sie|rechnet|ich (?:denke|schätze|rechne|meine),?)(?: mit)?|llogaritni|(?:je|on) (?:pense|compte)) ${HOURS}`, "giu"), ""],
  [/(stunden?|heures|or[ëe]),? (?:kommen (?:wir|sie) hin|(?:sollten|müssten|dürften)? ?reichen|devraient suffire|suffisent|mjaftojnë)(?=\s*(?:[.,;!?\n]|$))/gimu, "$1"],
  // "Ich bin's, Thomas Krause", "c'est moi, Luc"
  [/(?<!\p{L})(ich bin)['’]?s,? (?=\p{L})/giu, "$1 "],
  [/(?<!\p{L})([Cc]['’]est) moi,? (?=\p{Lu})/gu, "$1 "],
  [/(?<!\p{L})([Jj]am) un[ëe],? (?=\p{Lu})/gu, "$1 "],
  // "Sie waren letztes Jahr da wegen dem Dach, jetzt ist es so, dass 3 Steckdosen fehlen"
  [/(?<!\p{L})(?:sie waren|ihr wart) (?:\p{Ll}+ ){0,6}(?:da|hier|bei (?:uns|mir)) wegen (?:\p{Ll}{2,6} )?\p{L}+/giu, ""],
  [/,? (?:jetzt|nun) ist(?: es|['’]?s) so,? dass (?=\p{L}|\d)/giu, ". "],
  // "Da ist alte Tapete drauf", "il y a du vieux papier peint dessus": it is there, and nobody puts it on.
  [/(?<!\p{L})((?:ist|sind|klebt|kleben|liegt|liegen|il y a) [^.,;:!?\n\d]{3,40}) (?:dr?auf|dran|dessus)(?=\s*(?:[.,;!?\n]|$))/gimu, "$1"],
  // "Kontakti Besa Morina 044 123 456": a name follows.
  [/(?<!\p{L})(Kontakti?|Contact|Ansprechpartner(?:in)?|Ansprechperson) (?=\p{Lu}\p{Ll}+ (?:\p{Lu}\p{Ll}+ )?[+\d(])/gu, "$1: "],
  // "Familie Lorenz, bei denen Sie im Frühjahr gestrichen haben": that is done
  [/,? (?:bei|für) (?:denen|dem|der) (?:sie|ihr|du) [^.,;!?\n\d]*(?:haben|habt|hast|hatten)(?=\s*(?:[.,;!?\n]|$))/giu, ""],
  [/,? (?:chez|pour) (?:qui|lesquels) (?:vous avez|tu as|vous aviez) [^.,;!?\n\d]*(?=[.,;!?\n]|$)/gimu, ""],
  [/,? (?:tek?|p[ëe]r) (?:t[ëe]|ta|[ie]) cil\p{L}+ (?:ju )?(?:keni|ke|e keni|ia keni) [^.,;!?\n\d]*(?=[.,;!?\n]|$)/gimu, ""],
  // "Silikonfugen erneuern. Dusche und Badewanne.": where they are
  [new RegExp(`(?<!\\p{L})((?:silikon|fugen(?!\\p{L})|joints?(?: (?:de |en )?silicone)?(?!\\p{L}))\\p{L}*)(?=[^.!?:\\n]*(?:neu|mach|ersetz)|(?<=(?:refai|remplac|chang|nd[ëe]?rr)[^.!?:\\n]*))([^.!?:\\n\\d]*)[.,:]\\s+${BASIN}(?: und| et| e?dhe| ?[+&/]) ?${BASIN}(?=\\s*(?:[.!?\\n]|$))`, "gimu"), "$1 $3/$4$2"],
  [new RegExp(`,? ${WELCOME},? (?:aber|mais|por|po)(?: (?:es|das|ist|muss|ce|c['’]est|n['’]est|jo|s['’][ëe]sht[ëe]|nuk|[ëe]sht[ëe]))* ${NO_MUST}(?!\\p{L}| (?:ist|sind|est|sont) )`, "giu"), " (Option)"],
  // "Das Holz behalten wir, zum Kaminofen": nobody wants a stove.
  [new RegExp(`(?<=${WOOD}[^.,;!?\\n\\d]*), (?:c['’]est )?${TO_BURN}(?=\\s*(?:[.,;!?\\n]|$))`, "gimu"), ""],
  [new RegExp(`,? ?(?<!\\p{L})${PAID}(?!\\p{L})[^.,;!?\\n\\d]{0,30}${IN_DAYS}(?:, (?:\\d+ ?% [^.,;!?\\n\\d]*)?${IN_DAYS})*`, "giu"), ""],
  // "Unsere Reinigungsfirma hat gekündigt. Wir brauchen eine neue": that is what they need, and why
  [new RegExp(`(?:(?<=^|[.!?,\\n] ?)|(,? (?:und|et|e?dhe) ))${CLEANER_GOES}([.,;!?\\n][^.!?\\n\\d]*?(?:eine neue|ersatz|jemand(?:en)?|une (?:nouvelle|autre)|quelqu['’]un|nj[ëe] (?:t[ëe] re|tjet[ëe]r)|dik[ëe]|(?= \\d+ ?(?:std|stunden|h|heures?|or[ëe])(?!\\p{L}))))(?! (?:reinig|putz|entre|soci|femme|firm|pastr))`, "gimu"), "$3 $2"],
  [new RegExp(`(?:(?<=^|[.!?,\\n] ?)${CLEANER_GOES}(?=[.,;!?\\n]+\\s*[\\p{L}\\d])|,? (?:und|et|e?dhe) ${CLEANER_GOES}(?=[.,;!?\\n]|$))`, "gimu"), ""],
  // "Der Sicherungskasten muss neu, der ist noch von 1972"
  ...HOW_OLD,
  // "Der Kirschbaum muss weg, der ist morsch": why it goes, and no work of its own
  [new RegExp(`(?<=(?:weg|raus|runter|ab|fort|entfernt|gefällt)(?: werden)?), (der|die|das|er|sie|es) (ist|sind) ((?:(?:schon|ganz|total|völlig|leider|komplett) )*${form("fault")}\\p{L}*)(?=\\s*(?:[.,!;\\n]|$))`, "gimu"), ", weil $1 $3 $2"],
  [/(?<=(?:hek|heq|hjek|hiq|larg)\p{L}*), (?=(?:[ëe]sht[ëe]|[ao]sht|jan[ëe]?) (?:[ei]|t[ëe]) \p{L}+\s*(?:[.,!;\n]|$))/gimu, ", se "],
  // "L'électricien m'a dit qu'il n'est plus aux normes": the thing, not who says so
  [/(?<=^|[.!?,] |(?<!\p{L})(?:et|mais|car|und|aber|e?dhe|por) )(?:(?! (?:et|mais|car|und|aber|e?dhe|por) )[^.!?,\n\d]){2,40} (?:(?:m['’]a|nous a|m['’]ont|nous ont) (?:dit|expliqué|signalé|confirmé) qu(?:e |['’])(?=(?:ils?|elles?|ce) |c['’])|h(?:at|aben) (?:(?:mir|uns) )?(?:gesagt|gemeint|erklärt), (?:dass )?(?=(?:er|sie|es|der|die|das|unsere?|meine?) )|(?:m[ëe]|na) (?:ka )?th(?:a|oshte|[ëe]n[ëe]) (?:se|q[ëe]) (?=(?:\p{L}{3,} )?(?:nuk|duhe[tn]|[ëe]sht[ëe]|jan[ëe]) ))/gimu, ""],
  // "Les plans sont en pièce jointe"
  [/(?<=^|[.!?] )[^.!?\n\d]{0,50}(?:sont|est|trouverez|se trouve|se trouvent|liegen|liegt|finden sie|janë) [^.!?\n\d]{0,30}(?:en pi[èe]ces? jointes?|ci-joint\p{L}*|en annexe|im anhang|in der beilage|bashk[ëe]ngjitur)[^.!?\n\d]*[.!]?/gimu, ""],
  // "Pour notre restaurant nous avons besoin d'un nettoyage de la hotte"
  [/(?<=^|[.!?,\n] ?)pour ((?:notre|mon|ma) \p{L}+),? ((?:nous avons|j['’]ai|on a) besoin d(?:e |['’])[^.,!?\n\d]+?)(?= et |[.,!?\n]|$)/gimu, "$2 pour $1"],
  // "Les vitres à fond, 9 fenêtres": how many there are
  [/(?<=(?<!\p{L})vitres(?: \p{L}+){0,4}), (\d+) fen[êe]tres(?=\s*(?:[.,;!?\n]|$|et ))/gimu, ", $1 Stk"],
  // "Nettoyage de fin de bail, remise des clés le 31": said of the day, in a sentence of its own
  [/(?<=[\p{L}\d²]), (?=(?:remise des cl[ée]s|[ée]tat des lieux|schl[üu]ssel[üu]bergabe|wohnungs(?:[üu]ber|ab)gabe|dor[ëe]zimi i [çc]el[ëe]sa\p{L}*) (?:(?:ist|est|sera|[ëe]sht[ëe]) )?(?:le|am|me|m[ëe]) \d)/giu, ". "],
  // "Die Möbel sind noch nicht drin"
  [/(?<!\p{L})(?:(?:(?:die |unsere )?möbel (?:sind|stehen|kommen)|(?:les|nos) meubles (?:ne )?(?:sont|seront|arrivent)|(?:mobiljet|orendit[ëe]) (?:tona |nuk |s['’])*jan[ëe]?) (?:\p{L}+ ){0,2}(?:drin|drinnen|da|dort|später|là|arriv[ée]s|livr[ée]s|sortis|aty|brenda|mbrenda)) ?(?:\.|$)/gimu, ""],
  // "Je vous prie d'agréer, Madame, Monsieur, mes salutations distinguées"
  [/(?<!\p{L})(?:(?:je|nous) vous (?:prie|prions) (?:d['’]agréer|de (?:croire|recevoir))|(?:veuillez|vous voudrez bien) (?:agréer|croire|recevoir)|agréez|recevez)[^.\n\d]*(?:salutations|sentiments|considération|hommages)(?: (?:les|plus|très|distingu|meilleur|respect|cordial|sincère|dévoué)\p{L}*)*/giu, "\nCordialement\n"],
  // "Putzhilfe für unsere Wohnung (70 m²), 3 Stunden pro Woche" is paid by the hour.
  [/(?<=(?:putz|reinig|m[ée]nage|nettoy|pastr)[^.\n]*(?:wohnung|haus|appart(?:ement)?|maison|banes\p{L}*|sht[ëe]pi\p{L}*|shpi\p{L}*)),? (?:\(|(?:de|mit|von|me) )?(?:ca\.? |env(?:iron|\.) )?\d[\d.,]* ?(?:m²|m2|qm)\)?,?(?= (?:(?:ca\.?|etwa|environ|rreth) )?\d+(?:,\d+)? ?(?:std|stunden?|h|heures?|or[ëe])\.? (?:pro|in der|alle|jede|par|toutes|chaque|n[ëe]|[çc]do)(?!\p{L}))/giu, ""],
  // "Ich melde mich wegen der Terrassentür: die lässt sich kaum noch schieben"
  [/(?<=(?:^|[.!?] )[^:.,\n\d]{4,60}) ?: (?=(?:sie|er|elle|il(?! f| y)|nuk|(?:die|der|das) (?:lässt|schlie|klemm|geht|ist))(?!\p{L}{4}) ?\p{L})/gimu, ", "],
  // "Es eilt ein bisschen, es tropft schon"
  [/(?<=^|[.!?\n] ?)(?:es eilt|es ist (?:\p{L}+ )?(?:dringend|eilig)|c['’]est (?:\p{L}+ )?urgent|(?:[oaeë]sht[ëe]?) (?:\p{L}+ )?urgjent\p{L}*)(?: (?:ein bisschen|ein wenig|etwas|sehr|leider|pak|shum[ëe]|quand m[êe]me))?, (?=\p{L})/giu, ""],
  [/(?<!\p{L})(?:einschl(?:\.|ie(?:ss|ß)lich)|in[ck]l|incl\.|inclusive)(?= )/giu, "inkl."],
  // "Taille de la haie avec évacuation des déchets verts": it has a price of its own.
  [new RegExp(`(?<=[\\p{L}\\d²³)]) (?:mit|samt|avec|me) (?=${TAKEN} (?:\\p{L}{1,3} )?${GREEN})`, "giu"), ", "],
  // "3 Türen mit Demontage", "3 portes, dépose comprise", "4 dritare përfshirë çmontimin"
  [new RegExp(`(?<=\\d (?:(?:m²|m2|qm|m|Stk|Stück|neue) )*\\p{L}+) (?:mit|samt) (?=${REMOVAL}(?!\\p{L}))`, "giu"), " inkl. "],
  [new RegExp(`(?<=\\d [^.,\\n]*),? (${REMOVAL}) (?:comprise?|incluse?)(?!\\p{L})`, "giu"), " y compris $1"],
  [new RegExp(`(?<=\\d [^.,\\n]*),? (?:(?:duke )?p[ëe]rfshir[ëe]|me) (?=${REMOVAL}(?!\\p{L}))`, "giu"), " bashkë me "],
  // "Brauchen 3 Männer und Transporter"
  [new RegExp(`(?<=(?<!\\p{L})(?:brauch|such|ben[öo]tig|faut|besoin|duhe[nt]|dua|nevoj)\\p{L}* (?:\\p{L}{2,5} )?${COUNT}\\d? (?:starke |kräftige )?)(?:männer|mann|leute|hommes|burra)(?!\\p{L})`, "giu"), "Helfer"],
  // "Fassade streichen 140 m², mit Gerüst", "160 m², échafaudage compris"
  [new RegExp(`${MEASURED},? (?:mit|samt|avec|me) (?:(?:dem|un|l['’]) ?)?(?=${SCAFFOLD})`, "giu"), " plus "],
  [new RegExp(`${MEASURED},? (?:l['’])?(${SCAFFOLD}) (?:comprise?|incluse?)(?!\\p{L})`, "giu"), " plus $1"],
  // "56 m² à 45 € comme convenu, nettoyer les pavés": the comma stays.
  [new RegExp(`(?<=[\\p{L}\\d²³)€]) ${AS_SAID}(?=[,.])`, "giu"), ""],
  // "Also wie gesagt 25 m Hecke", "comme convenu"
  [new RegExp(`(?<!\\p{L})${AS_SAID}(?!\\p{L}),? ?`, "giu"), ""],
  [/(?<!\p{L})(?:merci,? si|faleminderit,? n[ëe]se) (?=\p{L})/giu, ""],
  // "Wände und Decke, alles weiß", "murs et plafond, tout en blanc"
  [new RegExp(`(?<=${form("wall", "ceiling", "floor")}), ${form("all")} (?=(?:(?:in|en|me|[ei]|t[ëe]) )?${form("colour")})`, "giu"), " "],
  // "Bei der Gelegenheit auch die Rinne reinigen", "tant que vous y êtes"
  [/(?<!\p{L})(?:bei (?:der|dieser) gelegenheit|im (?:gleichen|selben) zuge?|(?:wenn|wo) (?:sie|ihr|du) (?:(?:schon|eh|sowieso|gerade|mal) )+(?:da|dabei|vor ort|hier) (?:sind|seid|bist)|(?:par la|à la) même occasion|(?:tant que|pendant que|puisque) vous (?:y êtes|êtes (?:là|sur place))|me k[ëe]t[ëe] rast|en m[êe]me temps|du m[êe]me coup|dans la foul[ée]e|gleichzeitig|zur gleichen zeit|nj[ëe]koh[ëe]sisht)(?!\p{L}),? ?/giu, ""],
  [new RegExp(`(?<!\\p{L})schau(?:en|t)?${LATER} (${ITS} (?!${VISITED})\\p{L}{4,}) an(?!\\p{L})`, "giu"), "bitte $1 kontrollieren"],
  [new RegExp(`(?<!\\p{L})(${ITS} (?!${VISITED})\\p{L}{4,})${LATER} an(?:schau|seh|guck)en(?!\\p{L})`, "giu"), "$1 kontrollieren"],
  // "Pouvez-vous chiffrer la rénovation de la salle de bain ?"
  [/(?<!\p{L})(?:pou[vr]\p{L}*[- ]vous|merci de|veuillez) (?:bien vouloir )?(?:me |nous )?chiffrer (?=l[ae]s? |l['’]|une? )/giu, "Devis pour "],
  // "Böden saugen und wischen" is one work.
  [/(?<!\p{L})(saugen|fegen|kehren|aspirer|balayer) (?:und|et) (?=(?:feucht |nass )?(?:auf)?(?:wischen|laver|nettoyer)(?!\p{L}))/giu, "$1/"],
  // "Den Schrank brauchen wir nicht mehr. Bitte entsorgen": that one
  [/(?<=(?<!\p{L})(?:nicht mehr|plus besoin|nuk na duhe[tn])(?!\p{L})[^.!?\n]{0,40})[.!] (?=(?:bitte|merci de|ju lutem) [^.!?\n]{0,20}(?:entsorg|mitnehm|abhol|emport|enlever|merr))/giu, ", "],
  [CLOCK, ""],
  [SINCE, ""],
  // "De préférence le week-end", "mundsisht fundjave"
  [/,? (?:de préférence|idéalement|si possible|mundësisht|mundsisht|am liebsten|wenn möglich) (?:(?:le|la|en|un|am|ein|n[ëe]) )?(?:week-?end|wochenende|samedi|dimanche|samstags?|soir|matin|abends?|vormittags?|fundjav\p{L}*|t[ëe] sht[uo]n\p{L}*)(?!\p{L})/giu, ""],
  [new RegExp(`(?<!\\p{L})(?:(?:nach)?(?:schau|guck|seh)|prüf|kontrollier)(?:en|t|e)?${LATER},? ob (${ITS} \\p{L}{4,}(?: (?:im|in der|am|an der|auf dem) \\p{L}+)?)(?: (?!zu )\\p{L}+){1,3} (?:ist|sind|isch)(?!\\p{L})`, "giu"), "$1 kontrollieren"],
  [new RegExp(`(?<!\\p{L})(?:regarde[rz]?|jete[rz] un (?:coup d['’])?(?:œ|oe)il (?:à|sur))(?: aussi)? (?=(?:l[ae]s?|nos|notre|m[ao]n) (?!${VISITED})\\p{L}{4})`, "giu"), "contrôler "],
  // "J'ai une offre à 11 000 €, pouvez-vous faire mieux ?"
  [/(?:(?:pou[vr]|peu)\p{L}*[- ](?:vous|tu) )faire (?:mieux|moins cher|un geste|un effort)(?!\p{L})/giu, ""],
  // "Ausbau und Entsorgung der alten": one work
  [new RegExp(`(?<!\\p{L})(${REMOVAL}) (?:und|et|dhe|edhe) (?=(?:entsorgung|abtransport|[ée]vacuation|largim)\\p{L}* (?:der|des|von|de|du|[ei]) )`, "giu"), "$1/"],
  // "Lieferung und Montage von 14 Heizkörpern"
  [/(?<!\p{L})(Lieferung|fourniture|livraison|furnizim) (?:und|et|dhe|edhe) (?=\p{L})/giu, "$1/"],
];
