// What parts the things of a sentence: commas, "und", and where people speak on without either.

import { form } from "../../words/lexicon.ts";

export const AND = form("and");
const JOINT = form("joint");

/** "Plus d'eau chaude" */
const NO_MORE = "(?!plus d(?:['’]|e (?!la |l['’])))";

/** "Parkett schleifen und ölen im Flur", "poncer et vitrifier le parquet" are one work. */
const FLOOR = "(?:par[kq]u?ett?|dielen|holzb[oö]den|plancher)\\p{L}*";
const SANDED = "(?:(?:ab)?schl[ei]if+en|pon(?:cer|[çc]age)|(?:shlajf|zmeril|brus|l[ëe]m)\\p{L}*)";
const SEALED =
  "\\s+(?:und|et|e?dhe|e)\\s+(?:(?:neu|à|zu|la|le|me(?: [eu])?) |l['’])?(?:(?:ge|ver)?(?:öl|siegel|lackier|lasier|wachs)|huil|vern[iu]|vitrif|cir(?:er|age)|l?lak|vajos)";

/** "Abdecken und schützen", "masquer et protéger" */
const COVERING = "(?:ab(?:zu)?(?:deck|kleb)|schütz|masqu|prot[ée]g|mbul|mbroj)\\p{L}*";

/** "Die Wand zwischen Küche und Bad", "es muss raus und neu", "qui ne ferme plus" */
const ONE_THING = [
  // "Trois prises en plus"
  "(?<!\\p{L})(?:(?:en|de)(?=\\s+plus)|bis(?=\\s+dann))",
  "(?<![\\p{L}'’])(?:zwischen|entre|mes|midis)\\s+(?:\\p{L}+\\s+){0,2}(?:[\\d,.]+|\\p{L}+(?!\\s+\\S+\\s+(?:\\d|zwei|drei|vier|deux|trois|dy|tre)(?!\\p{L})))",
  // "Silikon um Badewanne und Waschbecken, 7 m", "rreth vaskës dhe lavamanit"
  `(?<!\\p{L})(?:silikon|silicone|fuge|joint)\\p{L}* (?:um|autour d\\p{L}+) (?:\\p{L}+ )?\\p{L}+(?=\\s+(?:und|et)\\s+(?:(?:das|die|den|du|de la|la|le) )?\\p{L}+\\s*(?:,|$))`,
  "(?<!\\p{L})(?:p[ëe]r)?rreth\\s+\\p{L}+(?=\\s+e?dhe\\s+\\p{L}+(?:it|ut|[eë]s|ve)(?!\\p{L}))",
  // "Plus tard", "une porte plus large"
  "\\p{L}(?=\\s+plus\\s+(?:tard|t[ôo]t|vite|grand|petit|haut|bas|larg|long|court|[ée]pais|clair|fonc|moderne|solide))",
  "m[üu]ss(?:en)?|soll(?:en)?",
  // "Hapja e një dere"
  "\\p{L}{2}(?:j[ae]|jen|jes|imi[nt]?)(?=\\s+e\\s+nj[ëe]\\s)",
  // "Kemi edhe 3 tepihë": also, not "and"
  "(?<!\\p{L})(?:kam|kemi|duhe[tn]|dua|duam|dojm[ëe]|dojna)(?=\\s+edhe\\s)",
  // "Jede Woche danach nur den Saal"
  "(?:jede[nrs]? (?:woche|monat|tag)|chaque (?:semaine|mois|jour)|[çc]do (?:jav[ëe]|muaj|dit[ëe]))(?=\\s+(?:danach|nachher|dann|puis|ensuite|pastaj|mandej)\\s)",
  // "Grilat 10 copë gjithashtu me i ly"
  "(?<![\\p{L}\\d]|(?<!\\p{L})me [eiu] )[\\p{L}\\d]{2,}(?=\\s+gjithashtu\\s+me\\s+[eiu]\\s)",
  "(?<!\\p{L})(?:ne\\s+(?:se\\s+|s['’])?|n['’])\\p{L}+(?=\\s+plus\\s)",
  "innen(?=\\s+und\\s+(?:von\\s+)?au)|inne(?=\\s+und\\s+us)|drinnen(?=\\s+und\\s+drau)|brenda(?=\\s+e?dhe\\s+jasht)",
  "int[ée]rieure?s?(?=\\s+et\\s+(?:(?:à\\s+)?l['’])?ext)|dedans(?=\\s+et\\s+dehors)",
  "(?<!\\p{L})de\\s+part(?=\\s+et\\s+d['’]autre)",
  `${FLOOR}[^,;]{0,60} ${SANDED}(?=${SEALED})`,
  `${SANDED}(?=${SEALED}\\p{L}*\\s+(?:(?:le|du|les|des|i|e) |(?:\\p{L}+\\.? )?\\d[\\d.,]* ?(?:m²|m2|m[èe]tres? carr[ée]s) de )?${FLOOR})`,
  `${COVERING}(?=\\s+(?:und|et|e?dhe|e)\\s+(?:(?:zu|me|[àeiu]) )*${COVERING})`,
  // "Kies liefern und auf dem Weg verteilen", "livrer et étaler": paid once
  "liefer[nt](?=\\s+und\\s+(?:\\p{L}+\\s+){0,3}verteil)|livr(?:er|ée?s?|aison)(?=\\s+et\\s+(?:l['’])?(?:étal|épand|répart))",
  // "3 prises en plus"
  "(?<!\\p{L})en",
].join("|");

/** "5 portes et leurs cadres", "Türen und deren Rahmen", "dyert dhe kornizat e tyre" */
const ITS = "(?:leurs?|deren(?! [ei] )|dessen)\\s|\\p{L}+\\s(?:e|t[ëe])\\styre";

/** Behind them stands why something is done. */
export const REASON =
  "(?:weil|da (?:sie|er|es)|parce qu(?:e|['’]\\p{L}+)|car|sepse|mbasi|se (?:po|nuk|s['’]?\\p{L}+|ka|kan[ëe]?|jan[ëe]?|[ëe]sht[ëe]))(?!\\p{L})";

/** "La moquette je l'enlève" */
const BY_US = "(?:je|nous|on)\\s(?:les?\\s|la\\s|l['’]|m['’]en|nous en|s['’]en)";
const THE_OLD =
  "(?:l['’]|les? |la )(?:(?:ancien|vie(?:il|ux))\\p{L}*(?: \\p{L}+)?|\\p{L}+)|(?:de[nr]|die|das) (?:alte[ns]? )?\\p{L}+|\\p{L}{3,}(?:n|t)(?: (?:e|t[ëe]) vjet\\p{L}+)?";

export const JOINTS = new RegExp(
  `(${[
    `,\\s+(?:(?:${NO_MORE}${JOINT}|sondern)\\s+)?`,
    ",(?=\\p{L})",
    "\\s*[+&]\\s*",
    "\\s+/\\s+",
    `(?<!${ONE_THING})\\s+${NO_MORE}(?:${JOINT}|e(?= (?:me|nj[ëe]) ))\\s+(?!${ITS})`,
    // But "dritaret janë 120x140" is one.
    `(?<!(?:^|,)\\s*\\p{L}+)\\s+(?=${form("amounts")}\\s(?!(?:t[ëe]|[ei]|shum[ëe]) |z[aë]n|bllok|prish))`,
    // "30 mètres de long sur les deux faces", "30 m beidseitig"
    "(?<=\\d ?(?:m|meter|m[èe]tres|metra)(?: lang| de long)?)\\s+(?=(?:(?:auf |von |sur |nga )?(?:den |les |des |t[ëe] )?(?:beiden?|deux|dy) (?:seiten|faces|c[ôo]t[ée]s|an[ëe]t)|beidseitig)[\\s.]*(?:$|,))",
    // "Couper les branches car elles tombent", "se po bien ne kulm"
    `\\s+(?=${REASON}\\s\\p{L})`,
    // "Kein Garten, sondern eine Terrasse"
    "\\s+(?:sondern|mais)\\s+",
    // "Können Sie es richten oder brauchen wir ein neues?"
    "\\s+(?:oder(?=\\s(?:brauch|muss|soll|lohnt))|ou(?=\\s(?:faut|vaut|est-ce))|apo(?=\\sduhet))\\s?",
    // "Eine Steckdose fürs Mähroboter das Kabel hab ich schon", as people speak
    "(?<=\\p{L}{3})\\s+(?=(?:das|die|den)\\s\\p{L}+\\s(?:hab|mach|kauf|\\p{Ll}{2,}en?)\\s(?:ich|wir)\\s)",
    "(?<=\\p{L}{3})\\s+(?=(?:die|der|sie)\\s(?:m[üu](?:ss|ß)\\p{L}*|soll\\p{L}*)\\s\\p{Ll})",
    `(?<=\\p{L}{3})\\s+(?=(?:les?|la)\\s\\p{L}+\\s${BY_US})`,
    // "Noch den Wintergarten das Glasdach ist etwa 20 m² gross"
    `(?<=(?:den|das|die|ein|eine|einen) \\p{L}{4,})\\s+(?=(?:das|die|der)\\s\\p{L}{4,}\\s(?:ist|sind|hat|misst)\\s(?:${form("about")}\\s)?\\d)`,
    // "Les plinthes 24 m l'ancienne moquette je l'enlève moi-même", "24 Meter den alten Teppich nehme ich raus"
    // But "20 m² Laminat brauchen wir nicht" is one.
    `(?<=\\p{L}{4}[^,;]* \\d[\\d.,]* ?(?:m|m[²2]|qm|meter|m[èe]tres?(?: carr[ée]s?)?|metra?))\\s+(?=(?:${THE_OLD}) (?:${BY_US}|(?:est|sont) d[ée]j|\\p{Ll}{2,}en? (?:ich|wir)\\s|(?:ist|sind) (?:schon|bereits)\\s|[ei] \\p{L}{3,} (?:vet[ëe]?|un[ëe]|ne|na)(?!\\p{L})))`,
  ].join("|")})`,
  "iu",
);

/** "Wände und Decken" belong together rather than what a comma parts. */
export const isClose = (joint: string) => CLOSE.test(joint);
const CLOSE = new RegExp(
  `^\\s*(?:[&+]|\\s(?:${AND}(?:\\s+(?:dann|auch|puis))?|sowie|ainsi que|si (?:dhe|edhe)|e)\\s)\\s*$`,
  "iu",
);
/** What comes next is another work. */
export const THEN = /(?<!\p{L})(?:dann|danach|puis|ensuite|pastaj|mandej)(?!\p{L})/iu;
/** "Innentüren inkl. Zargen" */
export const isIncluding = (joint: string) => /inkl|compris|bashk[ëe]/iu.test(joint);
/** "12 m², 8 m² und 5 m²" */
export const LISTED = new RegExp(`,\\s+|\\s+${AND}\\s+`, "iu");
