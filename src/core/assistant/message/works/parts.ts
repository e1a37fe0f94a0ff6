// The parts of a sentence: each names one thing, with its figures.

import { isAbout, isCleaning, isRemoval, isVerb } from "../../library/index.ts";
import { STOP } from "../../words/content.ts";
import { form, says, TALK } from "../../words/lexicon.ts";
import { behindPrice, cutPrice } from "../../words/prices.ts";
import { COUNT, figuresIn } from "../../words/quantities.ts";
import { folded, norm, words } from "../../words/text.ts";
import { unitOf } from "../../words/units.ts";
import {
  FRENCH,
  hasFigure,
  hasMeasure,
  hasVerb,
  isOnlyVerb,
  isPlace,
  isSurface,
  isThing,
  isUnknownVerb,
  loneFigure,
  namesRoom,
  namesSurface,
  naming,
  OBJECT,
  scoreOf,
  serviceIn,
} from "../roles.ts";
import { isNotOurs } from "./refused.ts";

export interface Part {
  text: string;
  /** What parts it from the one before. */
  joint: string;
  /** "Laminat raus, neues rein": it replaces what the one before removes. */
  isRenewed?: boolean;
  /** "Material 350 €": a thing with its price and no quantity */
  isSold?: boolean;
  /** "Nachlass 50 €" */
  isAmount?: boolean;
}

/** A part that somebody may want. */
export interface Heard {
  text: string;
  /** What it became, where that is only shown. */
  beside: Work | undefined;
  isListed?: boolean;
  /** "Ach ja, und die Garage": the first thing of its sentence, and one more */
  isMore?: boolean;
  /** It stands below the greeting at the end. */
  isSigned?: boolean;
}

export interface Work {
  text: string;
  /** Somebody wants it. Others are talk, unless they hold a figure or name a service of the catalog. */
  isAsked: boolean;
  /** Its quantity is that of the rooms: "Zimmer 20 m², Flur 12 m², beide Laminat". */
  isSum?: boolean;
  /** The next one is done on the same thing: "Wände spachteln und streichen, 28 m²". */
  isShared?: boolean;
  /** "Wände streichen, 4 Türen": new ones, or painted too? */
  isOpen?: boolean;
  /** What follows tells it in parts: "2 Bäder fliesen, Boden je 6 m², Wände je 22 m²". */
  isTold?: boolean;
  /** It only names the whole of what follows: "ein Angebot für die Gartenpflege". Until all is read: it may. */
  isIntro?: boolean;
  /** How it is. Its figures count nothing. */
  details?: string;
  /** "Une lampe dans le couloir et une dans la cave": another one of the same */
  isOther?: boolean;
  /** It is only shown beside the work before: "Flur auch". */
  isBeside?: boolean;
  /** It is there already, or stays as it is. */
  isThere?: boolean;
  /** Introduces what follows. */
  isHeading?: boolean;
  /** "Murs 110 m²" below "peintre": the work without its surface. */
  core?: string;
}

const AND = form("and");
const JOINT = form("joint");

/** "Plus d'eau chaude" */
const NO_MORE = "(?!plus d(?:['’]|e (?!la |l['’])))";

/** "Parkett schleifen und ölen im Flur", "poncer et vitrifier le parquet" are one work. */
const FLOOR = "(?:par[kq]u?ett?|dielen|holzb[oö]den|plancher)\\p{L}*";
const SANDED = "(?:(?:ab)?schl[ei]if+en|pon(?:cer|[çc]age)|(?:shlajf|zmeril|l[ëe]m)\\p{L}*)";
const SEALED =
  "\\s+(?:und|et|e?dhe|e)\\s+(?:(?:neu|à|zu|la|le|me(?: [eu])?) |l['’])?(?:(?:ge|ver)?(?:öl|siegel|lackier|lasier|wachs)|huil|vern[iu]|vitrif|cir(?:er|age)|l?lak|vajos)";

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
  // "3 prises en plus"
  "(?<!\\p{L})en",
].join("|");

/** "5 portes et leurs cadres", "Türen und deren Rahmen", "dyert dhe kornizat e tyre" */
const ITS = "(?:leurs?|deren(?! [ei] )|dessen)\\s|\\p{L}+\\s(?:e|t[ëe])\\styre";

/** Behind them stands why something is done. */
export const REASON =
  "(?:weil|parce qu(?:e|['’]\\p{L}+)|car|sepse|mbasi|se (?:po|ka|kan[ëe]?|jan[ëe]?|[ëe]sht[ëe]))(?!\\p{L})";

/** "La moquette je l'enlève" */
const BY_US = "(?:je|nous|on)\\s(?:les?\\s|la\\s|l['’]|m['’]en|nous en|s['’]en)";
const THE_OLD =
  "(?:l['’]|les? |la )(?:(?:ancien|vie(?:il|ux))\\p{L}*(?: \\p{L}+)?|\\p{L}+)|(?:de[nr]|die|das) (?:alte[ns]? )?\\p{L}+|\\p{L}{3,}(?:n|t)(?: (?:e|t[ëe]) vjet\\p{L}+)?";

const JOINTS = new RegExp(
  `(${[
    `,\\s+(?:${NO_MORE}${JOINT}\\s+)?`,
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
    `(?<=\\d ?(?:m|m[²2]|qm|meter|m[èe]tres?(?: carr[ée]s?)?|metra?))\\s+(?=(?:${THE_OLD}) (?:${BY_US}|(?:est|sont) d[ée]j|\\p{Ll}{2,}en? (?:ich|wir)\\s|(?:ist|sind) (?:schon|bereits)\\s|[ei] \\p{L}{3,} (?:vet[ëe]?|un[ëe]|ne|na)(?!\\p{L})))`,
  ].join("|")})`,
  "iu",
);

/** "Wände und Decken" belong together rather than what a comma parts. */
export const isClose = (joint: string) => CLOSE.test(joint);
const CLOSE = new RegExp(
  `^\\s*(?:[&+]|\\s(?:${AND}(?:\\s+(?:dann|auch|puis))?|sowie|ainsi que|si (?:dhe|edhe)|e)\\s)\\s*$`,
  "iu",
);

/** "Parkett im Flur und Wohnzimmer", "Fliesen an Wand und Boden" */
const inBoth = (before: string, start = "\\s") =>
  new RegExp(
    `(?<=${start}(?:an|auf|f[üu]r|im|in|in der|aux?|sur|dans|dans le|dans la|n[ëe]) )(\\p{L}+) ${AND} ${before}(\\p{L}+)(?![\\p{L}-]| (?:\\d|(?:nuk|po|ka|[ëe]sht[ëe]|ist|hat|läuft|est|ne|fuit)(?!\\p{L})))`,
    "giu",
  );
const IN_BOTH = inBoth("(?:(?:dans )?(?:la|les?) )?");
/** "Wände im Flur und im Büro, zusammen 95 m²" */
const TOGETHER = inBoth("(?:(?:(?:dans )?(?:la|les?)|im|in der|n[ëe]) )?", "(?:^|\\s)");

/** "Peinture 2 couches murs et plafonds : 240 m²": one size for both */
const SIDES = new RegExp(
  `(?<=^\\D*\\p{L}[^,;]* )(\\p{L}+) ${AND} (${form("article")} )?(\\p{L}+)(?![\\p{L}-])(.*)$`,
  "iu",
);

/** "Den Flur streichen, 40 m², Wände und Decke": what the size is for, in one row */
const BOTH_SIDES = new RegExp(
  `(?<=, (?:${form("article")} )?)(\\p{L}+) ${AND} (${form("article")} )?(\\p{L}+)(?=[\\s.?!]*(?:$|,)| ${AND} )`,
  "iu",
);

/** "Pour le lot cloisons / doublages": a trade, whose works are told elsewhere */
const LOT = /(?<!\p{L})(?:lots?|gewerke?) \p{L}+(?:\s+(?:\/|et|und)\s+\p{L}+)+(?=[\s.:]*$)/iu;

/** "Den Boden, 45 m² PVC, erneuern lassen" */
const APPOSED =
  /(?<=(?:den|die|das|unseren?|meinen?) \p{Lu}\p{L}+), ((?:ca\.? |etwa |rund )?\d+ ?(?:m²|m2|qm|m|Quadratmeter|Meter)(?: \p{Lu}\p{L}+)?), (?=(?:neu |bitte )?\p{Ll}{4,}(?:en|ern|eln)(?: lassen)?[\s.]*$)/gu;

/** "Les stores, 6 pièces, sont aussi à nettoyer", "die Storen, 6 Stück, müssen gereinigt werden" */
const COUNTED_IN_IT = new RegExp(
  `(?<=(?:^\\s*|, |\\s${AND} )(?:${form("article")} |l['’])?\\p{L}+(?: \\p{L}+){0,4}), ((?:${form("about")} )?${COUNT}\\d*(?:[.,]\\d+)? ?\\p{L}+[²³2]?\\.?), (?=(?:sont|est|seraient|doivent|devraient|sind|ist|m[üu](?:ss|ß)\\p{L}*|soll\\p{L}*|duhe[tn]|jan[ëe]) )`,
  "giu",
);

/** "Wohnzimmer 28 m² Schlafzimmer 16 m²", as people write in chats */
const NEXT_ROOM =
  /(?<=\d ?(?:m²|m2|qm)) (\p{L}{3,})(?=(?: \p{L}+){0,2} \d[\d.,]* ?(?:m²|m2|qm)(?!\p{L}))/gu;

/** "Notre garage (2 portes) est à crépir, 45 m²", "salon (3 fenêtres) à peindre 40 m²": which one it is */
const ITS_DOORS =
  /(?<=(?:garage|garazh\p{L}*|hall[ei]|hangar|schuppen|schopf|d[ée]p[ôo]t?|fassaden?|fa[çc]ades?|fasad\p{L}*|\p{L}*zimmer|stube|k[üu]che|b[üu]ro|raum|salon|s[ée]jour|chambre|cuisine|bureau|pi[èe]ce|dhom\p{L}*|kuzhin\p{L}*|w[äa]nde?|murs?|muret?)) \((?:(?:mit|avec|me) )?\d+ (?:tor|t[üu]r|port|der|dyer|fen|dritar)\p{L}*\)(?=.*\d ?(?:m²|m2|qm))/giu;

/** "Einbauschrank mit 6 Türen und 4 Schubladen": they are its own. */
const INSIDE =
  "(?:\\p{L}*t[üu]r|portes?|der[aëe]|dyer|schubl|tiroir|sirtar|f[aä]ch|\\p{L}*b[oö]den|haken|crochet|casier|tablar|tablette|[ée]tag[èe]re|rayon|rafte|ndarje|spiegel|miroir|pasqyr|kleiderstange|penderie)\\p{L}*";
const PART = `(?:${form("each")} )?(?:${COUNT}\\d*|${form("one")}) (?:\\p{L}+ )?${INSIDE}`;
const OF_FURNITURE = new RegExp(
  `(${form("furniture")}\\p{L}*(?: sur mesures?| nach ma(?:ss|ß)| me mas[ëe])?)( \\p{L}{3,}(?:en|ern|eln))?,? (?:(?:${form("with")}|à) |\\()(${PART}(?:(?:,| ${AND}) ${PART})*)(?:\\)|(?=[\\s.]*$|,| \\p{L}{3,}(?:en|ern|eln)(?:[\\s.]*$|,)| (?:à|me)(?: [eiu])? \\p{L}{4,}(?:[\\s.]*$|,)))`,
  "giu",
);

export function partsOf(sentence: string): Part[] {
  const split = sentence
    .replace(ITS_DOORS, "")
    .replace(
      OF_FURNITURE,
      (_, thing, verb = "", parts) => `${thing} (${parts.split(LISTED).join("/")})${verb}`,
    )
    .replace(/\(([^()]*)\)(\s*(?=[\p{L}\d]))?/gu, aside)
    .replace(APPOSED, " ($1) ")
    .replace(COUNTED_IN_IT, " ($1) ")
    .replace(NEXT_ROOM, (said, room, at, whole) => {
      const before =
        whole
          .slice(0, at)
          .split(/\d[\d.,]* ?(?:m²|m2|qm)/u)
          .at(-2) ?? "";
      const areRooms = namesRoom(norm(room)) && words(before).some(namesRoom);
      return areRooms ? `, ${said.trimStart()}` : said;
    })
    .replace(LOT, (said) => said.replace(/\s+(?:\/|et|und)\s+/gu, "/"))
    .replace(says("together", sentence) ? TOGETHER : IN_BOTH, (said, first, second) => {
      // But "priza në banjo edhe plafon i varur"
      const both = [first, second];
      const isWhere = both.every((word) => namesRoom(norm(word))) || both.every(isSurface);
      return isWhere ? `${first}/${second}` : said;
    })
    .replace(SIDES, (said, first, article = "", second, behind) => {
      const areSides = [first, second].every((word) => namesSurface(norm(word)));
      const [size, ...more] = figuresIn(behind).filter(({ unit }) => unit === "m²");
      if (!areSides || !size || more.length > 0) return said;
      const before = behind.slice(0, size.from);
      // "Murs et plafonds, 28 m² de parquet"
      const [next = ""] = behind.slice(size.to).split(JOINTS);
      const isOther = words(before + next).some(isThing) || EACH_BEFORE.test(before);
      return isOther ? said : `${first}/${article}${second}${behind}`;
    })
    .replace(BOTH_SIDES, (said, first, article = "", second) => {
      const areSides =
        [first, second].every((word) => namesSurface(norm(word))) && says("ceiling", said);
      const sizes = figuresIn(sentence).filter(({ unit }) => unit === "m²");
      // "Wohnzimmer (28 m²) und Flur streichen, Wände und Decke": of the corridor nobody knows.
      const isOne = sizes.length === 1 && words(sentence).filter(namesRoom).length < 2;
      return areSides && isOne ? `${first}/${article}${second}` : said;
    })
    .split(JOINTS);
  const parts: Part[] = [];
  for (let at = 0; at < split.length; at += 2) {
    const [first = "", ...more] = byWishes(split[at] ?? "", hasMeasure(split[at - 2] ?? ""))
      .flatMap(byArticles)
      .flatMap(byContents)
      .flatMap(byFigures);
    parts.push({ text: first, joint: split[at - 1] ?? "" });
    for (const text of more) parts.push({ text, joint: " " });
  }
  return renewed(gathered(framed(parts.filter(({ text }) => text.trim()))));
}

/** "5 Innentüren inkl. Zargen lackieren", "les 5 portes et leurs cadres" */
function framed(parts: readonly Part[]): Part[] {
  const all: Part[] = [];
  for (const part of parts) {
    const last = all.at(-1);
    const isIts = last && FRAME.test(part.text) && !(hasVerb(last.text) && hasVerb(part.text));
    // "Tür 350 €, Zarge 120 €"
    const arePaid = [last, part].every((it) => it && cutPrice(it.text).price !== null);
    if (isIts && !arePaid && !hasFigure(part.text) && words(last.text).some(isThing))
      last.text += part.joint + part.text;
    else all.push({ ...part });
  }
  return all;
}
const FRAME = new RegExp(`^\\s*(?:${form("article")}\\s+|leurs?\\s+)?${form("frame")}`, "iu");

/** "Mauer (12 m lang, 1,5 m hoch)" is one part, "Küche (Wände 38 m², Decke 14 m²)" names several. */
function aside(whole: string, told: string, behind = ""): string {
  // "Aussenlampe montieren (Lampe haben wir schon)"
  if (isNotOurs(told) || GETTING.test(told)) return `, ${told}${behind && ", "}`;
  const each = told.split(LISTED);
  // "Sanitäranlagen (4 WC, 2 Urinale)": also what nobody knows beside it
  const isWork = (part: string) => scoreOf(part) > 0 || isSurface(part);
  const areWorks =
    each.every(
      (part) => hasFigure(part) && (isWork(part) || (!isPlace(part) && !hasMeasure(part))),
    ) && each.some(isWork);
  if (areWorks && each.length > 1) return `, ${told}${behind}`;
  return whole.replace(/,\s+/g, "; ").replace(LISTED, "/");
}
const GETTING = new RegExp(
  `(?<!\\p{L})(?:wir|ich|nous|je|on) .*${form("gets")}|${form("gets")}\\p{L}* (?:wir|ich)`,
  "iu",
);
/** "12 m², 8 m² und 5 m²" */
export const LISTED = new RegExp(`,\\s+|\\s+${AND}\\s+`, "iu");

/**
 * "Me i hek pllakat me e nxjerr vasken", "enlever la baignoire carreler le sol", as people speak. Behind one measured
 * room the next one is more of the same: "… 28 m² et dans le couloir 7 m² il faut enlever la moquette".
 */
function byWishes(text: string, isMeasured: boolean): string[] {
  const parts: string[] = [];
  let from = 0;
  for (const { index } of text.matchAll(WISH)) {
    const before = text.slice(Math.max(from, index - NEAR), index);
    const behind = text.slice(index + 1, index + NEAR);
    const areWhole = [before, behind].every(
      (it) => naming(it).some((word) => !isVerb(word)) || hasFigure(it),
    );
    const isNext = NEEDED.test(behind)
      ? isTold(before) || (isMeasured && hasMeasure(before))
      : hasVerb(before) && isNextWish(before, behind);
    if (!areWhole || !isNext) continue;
    parts.push(text.slice(from, index));
    from = index + 1;
  }
  return [...parts, text.slice(from)];
}
const INFINITIVE = `(?:${FRENCH}|(?:re)?faire)`;
/** "Une terrasse de 5 m sur 4 il faut enlever les vieilles lames", "es müssen die alten Dielen raus" */
const MUST = [
  `(?:il (?:me |nous )?)?(?:faut|faudrait|faudra) (?:aussi |d['’]abord |encore )?${INFINITIVE}${OBJECT}`,
  "(?:man|es|dann) (?:m[üu](?:ss|ß)|soll)\\p{L}* (?:auch |noch |zuerst )?(?:die|das|der|den|eine?n?|alles?|neue[nrs]?) \\p{L}",
  "duhe[tn] (?:edhe )?me (?:(?:i|e|u|ia) )*\\p{L}{3,} (?:t[ëe] )?\\p{L}{3}",
].join("|");
const NEEDED = new RegExp(`^(?:${MUST})`, "u");
/** But "refaire la salle de bain il faut enlever la baignoire" and "muri që u rrëzu duhet me e ndërtu" are one. */
function isTold(text: string): boolean {
  const said = naming(text);
  const isWet = (word: string) => says("wet", word) || /^bains?$/.test(word);
  const isOnlyRoom =
    said.some((word) => namesRoom(word) || isWet(word)) &&
    !said.some((word) => isThing(word) && !isWet(word));
  const isSize = hasFigure(text) && said.length === 0;
  return (isSize || hasVerb(text)) && !isOnlyRoom && !/(?<!\p{L})q[ëe] [^,\d]*$/iu.test(text);
}
const WISH = new RegExp(
  [
    `\\s(?=${MUST})`,
    "\\s(?=me (?:(?:i|e|u|ia) )*\\p{L}{3,} \\p{L}{3})",
    `\\s(?=${INFINITIVE}${OBJECT})`,
    "(?<=\\p{Ll}(?:en|ern|eln)|\\s(?:raus|rein|weg|runter))\\s(?=\\p{L}{3}|\\d+ \\p{L}{4})",
    // "Rasen mähen 200 m² den Baum fällen"
    "(?<=\\d ?(?:m|m[²2]|qm))\\s(?=(?:die|das|den|eine?n?) \\p{L})",
  ].join("|"),
  "gu",
);

/** Whether another thing is done behind, and what stands there is no more of the first one. */
function isNextWish(before: string, behind: string): boolean {
  const last = words(before).at(-1) ?? "";
  const [next = "", then = ""] = words(behind);
  // "Për me pastru", "ça ne doit pas dépasser 2000 francs"
  if (STOP.has(last) || TALK.has(last) || last === "pas") return false;
  if (next === "me") return /^me (?:i|e|u|ia) /.test(behind) || isVerb(then);
  // "Mettre une douche", but not "pour mettre", "faire poser" or "le miroir"
  const isNoun = (word: string) => isThing(word) || namesRoom(word) || namesSurface(word);
  if (DOING_FIRST.test(behind)) {
    const isOpen = ONLY_INFINITIVE.test(last) && !isNoun(last);
    return !isNoun(next) && !isOpen;
  }
  // "Badewanne ausbauen Boden fliesen", but not "alte fliesen entfernen"
  const isObject = GERMAN.test(behind) || isNoun(next);
  const isEnd = isVerb(last) || unitOf(last) !== null;
  return isEnd && !isVerb(next) && !unitOf(then) && isObject && hasVerb(behind);
}
const DOING_FIRST = new RegExp(`^${INFINITIVE}${OBJECT}`, "u");
const ONLY_INFINITIVE = new RegExp(`^${INFINITIVE}$`, "u");
const GERMAN = /^(?:(?:die|das|den|eine?n?|neue[nrs]?|alte[nrs]?|\d+) |\p{Lu})/u;

/** "6 prises un interrupteur", "eine Wallbox fürs Auto das Kabel sind 15 m", as people speak. */
function byArticles(text: string): string[] {
  for (const { 0: all, 1: before = "", 2: thing = "", index } of text.matchAll(BOTH)) {
    if ([before, thing].every((word) => serviceIn(word)?.unit === "Stk"))
      return [text.slice(0, index + before.length), text.slice(index + all.length - thing.length)];
  }
  for (const { 1: before = "", 2: thing = "", index } of text.matchAll(ARTICLE)) {
    const at = index + before.length;
    // "Arroser la haie"
    const isDone = hasVerb(` ${before}`) || DOING.test(text.slice(index));
    const isWhole = scoreOf(before) > 0 && !isDone && !INSTEAD.test(text.slice(0, index));
    if (isWhole && isThing(norm(thing)))
      return [text.slice(0, at), ...byArticles(text.slice(at).trimStart())];
  }
  return [text];
}
/** "Statt der Badewanne eine Dusche" tells what has to go. */
const INSTEAD =
  /(?<!\p{L})(?:(?:an)?statt|anstelle|au lieu|[àa] la place|n[ëe] vend)(?: (?:von|de|du|de la|t[ëe]|der|des|dem|den|einer|eines))*\s*$/iu;
const ARTICLE = new RegExp(
  `(?<!\\p{L})(\\p{L}+)\\s+(?:${form("one")}|das|die|la|les?)\\s+(?=(\\p{L}+))`,
  "giu",
);
const DOING = /^\p{L}{2,}(?<!i)(?:er|ir|dre|ttre|ment)\s+(?:une?|la|les?)\s/iu;
/** "Wc e lavaman", but not "pllaka e dyshemes" */
const BOTH = /(?<!\p{L})(\p{L}+)\s+e\s+(\p{L}+(?<!ve|s|it|ut))(?!\p{L})/giu;

/** "Eine Decke mit 12 Spots" is two works, but not a staircase with 16 steps. */
function byContents(text: string): string[] {
  const [, one = "", first = "", more = "", next = ""] = ONE_THEN.exec(text) ?? [];
  const two = [first, next].map((word) => serviceIn(word));
  // "Une porte 3 prises", as people speak
  if (two[0] !== two[1] && two.every((service) => service?.unit === "Stk")) return [one, more];
  const [, fence = "", door = "", gate = ""] = WITH_GATE.exec(text) ?? [];
  if (hasMeasure(fence)) return [fence, door || `1 ${gate}`];
  const [, cleaned = "", joint = "", windows = ""] = WITH_WINDOWS.exec(text) ?? [];
  const isTold = words(windows).length > 1 || hasVerb(windows);
  if (isCleaning(cleaned) && hasMeasure(cleaned))
    return [cleaned, isTold ? windows : joint + windows];
  const [, whole = "", count = "", thing = ""] = CONTENTS.exec(text) ?? [];
  const [service, other] = [serviceIn(whole), serviceIn(thing)];
  // "Lackieren der Holztreppe mit 15 Stufen", "Treppe mit 15 Stufen lackieren"
  const own = serviceIn(words(whole).at(-1) ?? "");
  const isIts = own === other || own === serviceIn(words(thing)[0] ?? "");
  const isOther = service !== null && other?.unit === "Stk" && other !== service && !isIts;
  return isOther ? [whole, `${count} ${thing}`] : [text];
}
/** "Zaun 20 m mit Tor": the gate has a price of its own. */
const WITH_GATE =
  /^(.*(?:zaun|cl[ôo]ture|grillage|gardh|rrethoj)(?!\p{L}* (?:i|e|t[ëe]) gj).*?) (?:((?:mit einer|avec une|me nj[ëei]) (?:t[üu]re?|porte|der[ëe]))|(?:mit|avec|me) ((?:garten)?tor|gartent[üu]re?|portail|portillon|der[ëe]|kapi[jac]?\p{L}*))[\s.]*$/iu;
const ONE_THEN = new RegExp(
  `^(.*(?<!\\p{L})${form("one")} (\\p{L}+)) ((?:${COUNT})\\d? (\\p{L}+).*)$`,
  "iu",
);
/** "Nettoyage maison 140 m² avec les vitres": they are paid apart. */
const WITH_WINDOWS = new RegExp(
  `^(.+) (${form("with")} )(?:(?:den|allen|toutes|les) )*((?:fenster|fen[êe]tre|vitre|dritar)\\p{L}*.*)$`,
  "iu",
);
const CONTENTS = new RegExp(
  `^(.+?) ${form("with")} (${COUNT}\\d?|${form("one")}) (\\p{L}.*)$`,
  "iu",
);

/** "6 Steckdosen 3 Schalter" and "Wand 8 m² Boden 20 m²" are two works each. */
function byFigures(text: string): string[] {
  const [first, second] = figuresIn(text)
    .filter(({ kind }) => kind !== "product" && kind !== "lump")
    .sort((a, b) => a.from - b.from);
  if (!first || !second) return [text];
  const [before, between, behind] = [
    text.slice(0, first.from),
    text.slice(first.to, second.from),
    text.slice(second.to, second.to + NEAR),
  ].map((part) => scoreOf(part) > 0 || words(part).some(namesSurface));
  // "5 Fenster mit 3 Scheiben": `byContents` knows which are works.
  const isOfEach = [first, second].every(({ kind }) => kind === "count");
  if (isOfEach && WITH.test(text.slice(first.to, second.from))) return [text];
  // "Zwei Wände (zusammen 24 m²) verkleiden"
  if (/\([^()]*$/.test(text.slice(first.to, second.from))) return [text];
  // "Kabel 25 m 10 Steckdosen"
  const isNext = text.slice(first.to, second.from).trim() === "";
  if (!between) return isNext && before && behind ? cutAt(text, second.from) : [text];
  // "Pflaster, 55 m² mit Randsteinen 24 m"
  const unit = before ? null : serviceIn(text.slice(first.to, second.from))?.unit;
  if (unit && unit === second.unit && unit !== first.unit && first.kind === "measure")
    return cutAt(text, first.to);
  if (before && first.kind !== "count") return cutAt(text, behindPrice(text, first.to));
  return behind ? cutAt(text, second.from) : [text];
}

/** Within so many letters a list names its next work. */
const NEAR = 200;

const WITH = new RegExp(`${form("with")}\\s*$`, "iu");

const cutAt = (text: string, at: number) => [text.slice(0, at), ...byFigures(text.slice(at))];

/** "Teppich im Büro (20 m²) und im Flur (9 m²) entfernen": the verb behind the last room belongs to the carpet. */
function gathered(parts: readonly Part[]): Part[] {
  const all = parts.map((part) => ({ ...part }));
  for (const [at, part] of all.entries()) {
    const thing = all.slice(0, at).findLast(({ text }) => !isPlace(text));
    const [size] = figuresIn(part.text);
    if (!thing || !size || ![thing, part].every(({ text }) => hasMeasure(text))) continue;
    const end = size.to + (part.text[size.to] === ")" ? 1 : 0);
    // "28 m² Parkett im Zimmer und 12 m² im Flur schleifen"
    const [own = part.text, room = own.slice(0, end), verb = own.slice(end)] =
      DONE_THERE.exec(part.text) ?? [];
    const isThere = room.length > end;
    // "Kabel 20 m à 2 €, 3 Stunden Verlegen à 55 €"
    const isLabour = size.unit === "Std" && cutPrice(verb).price !== null;
    if (hasVerb(thing.text) || !isPlace(room) || !isDoing(verb) || isLabour) continue;
    // "Laminat 8 m² und Flur 40 m² streichen"
    const service = serviceIn(thing.text + verb);
    if (
      ![null, service].includes(serviceIn(isThere ? room : own)) ||
      !words(thing.text).some((word) => isAbout(word, service))
    )
      continue;
    thing.text += verb;
    part.text = room;
    // "… abschleifen und versiegeln"
    const next = all[at + 1];
    if (!next || !isClose(next.joint) || !isOnlyVerb(next.text)) continue;
    thing.text += next.joint + next.text;
    next.text = "";
  }
  return all.filter(({ text }) => text);
}

const isDoing = (text: string) => isOnlyVerb(text) || isUnknownVerb(text);
const DONE_THERE =
  /^(\s*\d[\d.,]* ?(?:m²|m2|qm|m|meter|m[èe]tres?|metra) .*\S)( (?:neu )?\p{Ll}{4,}(?:en|ern|eln)(?: lassen)?| à \p{Ll}+(?:er|re)| me (?:[eiu] )+\p{Ll}+)[\s.]*$/u;

/** "Alte Fliesen raus, neue verlegen": what is new is what was old. */
function renewed(parts: readonly Part[]): Part[] {
  let thing = "";
  const renewal = (said: string) =>
    /^(?:t.*|neu)$/i.test(said) ? `${thing} ${said}` : `${said} ${thing}`;
  return parts.map((part) => {
    const text = thing && scoreOf(part.text) === 0 ? part.text.replace(NEW, renewal) : part.text;
    if (text !== part.text) return { ...part, text, isRenewed: true };
    // "Der Putz muss runter, 12 m², und neu gemacht werden"
    if (thing && loneFigure(part.text)) return part;
    const said = part.text.match(/\p{L}+/gu) ?? [];
    const isOld = said.some((word) => isRemoval(norm(word)));
    const things = isOld ? said.filter((word) => isThing(norm(word))) : [];
    // "Die Wand ist feucht, der Putz muss runter"
    thing = things.find((word) => !namesSurface(norm(word))) ?? things[0] ?? "";
    return part;
  });
}

/** "Neu" alone, "neu machen", "neue verlegen", "la refaire", "të reja", "du nouveau 30 m²" */
const NEW =
  /(?<!\p{L})(?:(?<=^\s*)[Nn]eu(?=\W*$| (?:machen|bauen|aufbauen|erstellen)\W*$)|(?<=^\s*(?:(?:puis|il faut) )?)(?:l[ae]s? )?refaire(?: (?:à|en) neuf)?(?=\W*$)|(?<=krejt )t[ëe] r[ei](?=\W*$)|[Nn]eu(?:e[nrs]?|s)(?= (?:\p{Ll}{4,}|hin|ine|rein|drauf)(?!\p{L}))|[Tt][ëe] rejat?(?!\p{L})|(?:[Dd]u|[Uu]n|[Ll]e|[Dd]es?) nouve\p{L}+(?=[\s,.]*(?:\d|$)))/u;

// ---- "Je 6 m²" ----

const EACH = form("each");
export const EACH_BEFORE = new RegExp(
  `(?<!(?<!\\p{L})(?:y|en|on|il|elle) |jusqu['’])${EACH}\\s*(?:(?:ca\\.?|ka|hat|fait|mit|avec|me)\\s*)?$`,
  "iu",
);
/** "35 m² de murs chacune". But "30 m à tailler" is no "à 30 m", and "je 22 €" a price. */
const EACH_BEHIND = new RegExp(
  `^(\\s*(?:de \\p{L}+ )?)(?!à\\s)(?:${EACH}|(?:pro|par)(?!\\p{L}))(?!\\s*(?:€|chf|fr|\\d[\\d.,'’]*\\s?(?:€|eur|chf|fr)))`,
  "iu",
);

const IN_ROOMS = /(?<!\p{L})(?:in|dans|n[ëe]) ((?:(?:allen|den|les|t[ëe]) )?\S+ \p{L}+)/iu;

/** How many there are of what a text speaks of: "2 Bäder fliesen". */
export function countIn(text: string): number {
  if (/(?<!\p{L})(?:beiden?|les deux)\s/iu.test(text)) return 2;
  for (const { 1: number = "", 2: thing = "" } of folded(text).matchAll(COUNTED)) {
    if (!unitOf(thing)) return figuresIn(`${number} Fenster`)[0]?.qty ?? 1;
  }
  return 1;
}
const COUNTED = new RegExp(
  `(?<![\\p{L}\\d.,'’/x])(${COUNT}\\d?)\\s+(?!${form("time")}|chf|eur|franken|francs)(\\p{L}{3,})`,
  "gu",
);

/** "Je 6 m²" of two bathrooms are 12 m². */
export function multiplied(text: string, count: number, isEach: boolean): string {
  const [figure] = figuresIn(text);
  if (figure?.kind !== "measure" && figure?.kind !== "count") return text;
  const [before, behind] = [text.slice(0, figure.from), text.slice(figure.to)];
  // "3 Decken (je 20 m²)" are read as 60 m² already, "3 Zimmer mit je 4 Steckdosen" aren't.
  const own = countIn(before);
  const isOpen = figure.kind === "count" || figure.unit === "Stk" || EACH_BEHIND.test(behind);
  const said = Number.parseFloat(text.slice(figure.from, figure.to).replace(",", "."));
  // "3 étages à 25 m² chacun" too
  const isTaken = own > 1 && said * own === figure.qty;
  // "Je 2 Steckdosen in 4 Zimmern"
  const [, rooms = ""] = IN_ROOMS.exec(behind) ?? [];
  const there = EACH_BEFORE.test(before) ? Math.max(count, countIn(rooms)) : count;
  const each = own === 1 ? there : isOpen && !isTaken ? own : 1;
  if (each < 2 || !(isEach || EACH_BEFORE.test(before) || EACH_BEHIND.test(behind))) return text;
  const qty = String(Math.round(figure.qty * each * 100) / 100).replace(".", ",");
  return `${before.replace(EACH_BEFORE, "")} ${qty} ${figure.unit ?? ""} ${behind.replace(EACH_BEHIND, "$1")}`;
}
