// Hours that are told day by day are those of one work: "Mo 4 Std, Di 6 Std, Mi 5 Std Fliesen gelegt".

import { isVerb } from "../../library/index.ts";
import { form } from "../../words/lexicon.ts";
import { COUNT, numberOf } from "../../words/quantities.ts";
import { BULLET, INTRO } from "../marks.ts";
import { isThing, naming } from "../roles.ts";

const DATE = "\\d{1,2}\\.\\s?\\d{1,2}\\.(?:\\d{2,4})?";
const DATED = `,? (?:(?:den|le) )?${DATE}`;
const NAMED = [
  "(?:mo|di|mi|do|fr|sa|so)\\.?",
  "(?:mon|diens|donners|frei|sams|sonn)tags?|mittwochs?",
  "(?:lun|mar|mer|jeu|ven|sam|dim)\\.?|(?:lun|mar|mercre|jeu|vendre|same)di|dimanche",
  "h[ëe]n[ëe]n?|mart[ëe]n?|m[ëe]rkur[ëe]n?|enjten?|premten?|shtun[ëe]n?|diele?n?",
].join("|");
const DAY = `(?<!\\p{L})(?:(?:am|den|vom|le|du|m[ëe]|e|t[ëe]) )?(?:(?:${NAMED})(?![\\p{L}])(?:${DATED}|(?!${DATED}))|${DATE}(?!\\d))`;
/** "Mo, Mi und Fr", "të hënën dhe të premten" */
export const SEVERAL_DAYS = `${DAY}(?:(?:,| ${form("and")}) ${DAY})+`;
/** "Mo-Fr je 8 Std" */
export const FROM_DAY = new RegExp(`${DAY}\\s?(?:[-–]|bis|au|a|deri)\\s?${DAY}`, "iu");

const TIME = "(?:std|stunden?|h|heures?|or[ëe])(?!\\p{L})\\.?";
const HOURS = `\\d{1,2}(?:[.,]\\d{1,2})?\\s?${TIME}`;
const JOINT = `(?: {0,9}[,;+/|\\n][\\s${BULLET}]{0,9}| {1,9})(?:${form("and")}\\s+)?`;

const ENTRIES = [`${DAY}\\s*[:,(]?\\s*${HOURS}\\)?`, `${HOURS}\\s*\\(?${DAY}\\)?`];
const DONE = "[^\\d,;.:\\n]{3,60}?";
const END = "(?=\\s*(?:$|[.,;\\n]|(?:à|zu|je|me|nga) \\d))";
const IN_ALL = `(?:${form("together")}|macht|sind|ergibt|soit|donc|[çc]a fait|dmth|d\\.?m\\.?th\\.?|=)`;
/** "Insgesamt 10 Std", also behind what was done */
const sumBehind = (done = "") =>
  `(?:${done}[\\s,;:.(–-]{0,9}(?:(?:das|also) )*(?:${IN_ALL}[\\s:]*(?<sum>${HOURS})|(?<all>${HOURS}) ${form("together")})\\)?)?`;
/** "4 Std Mo, 6 Std Di" isn't "Mo, 6 Std". */
const BEGINS = `(?<!${HOURS}\\s*)`;
const ROWS = ENTRIES.flatMap((entry) => [
  // "Mo 4 Std Fliesen gelegt, Di 6 Std"
  new RegExp(`${BEGINS}${entry}(?<done> ${DONE})(?:${JOINT}${entry})+${sumBehind()}${END}`, "giu"),
  // "Malerarbeiten:", and the days below it
  new RegExp(
    `(?<below>(?<=:${INTRO}?)[\\s${BULLET}]+)?${BEGINS}${entry}(?:${JOINT}${entry})+${sumBehind(`(?<done> ${DONE})?`)}`,
    "giu",
  ),
]);
const HOUR = new RegExp(`(\\d{1,2}(?:[.,]\\d{1,2})?)\\s?(${TIME})`, "giu");
const LONGEST_DAY = 12;
const NEAR = 100;

/** "4:30 Std", "2h30" */
const MINUTES = new RegExp(
  `(?<![\\d.,:])(\\d{1,2})(?::([0-5]\\d)\\s?${TIME}|h([0-5]\\d)(?![\\d\\p{L}]))`,
  "giu",
);
/** "Mo 9 h", "lundi 8h" */
const HOUR_OF_DAY = new RegExp(
  `(?<=${DAY}[\\s:,(]+)(\\d{1,2}) ?h(?![\\p{L}\\d])(?! (?:par|pro|je|am) )`,
  "giu",
);
const FRENCH = /(?:(?:lun|mar|mercre|jeu|vendre|same)di|dimanche)[\s:,(]+$/iu;
/** "Ich bin Mo 9 h und Di 10 h zu Hause", but "wir sind fertig mit Malen, Mo 9 h" */
const IS = /(?<!\p{L})(?:bin|sind|suis|sommes|est|jam|jemi)(?!\p{L})[^.;\n]*$/iu;
/** "Joignable lundi 8h" */
const THERE =
  /(?<!\p{L})(?:dispo\p{L}*|libres?|frei|erreichbar|joignables?|termin\p{L}*|rendez-vous|rdv|besichtig\p{L}*|visite\p{L}*|takim\p{L}*|passe[rz]?|r?appel\p{L}*|komm\p{L}*|ven\p{L}+)(?!\p{L})[^.;\n]*$/iu;
const AT =
  /(?<!\p{L})(?:um|ab|bis|gegen|vor|nach|[àa]|vers|d[èe]s|avant|apr[èe]s|ora|n[ëe] or[ëe]n)\s+$/iu;

const before = (text: string, at: number) => text.slice(Math.max(0, at - NEAR), at);
const isClock = (text: string, at: number) =>
  [THERE, AT].some((there) => there.test(before(text, at))) ||
  ([IS, FRENCH].some((there) => there.test(before(text, at))) && !isWorked(text, at));

/** Whether something is done there: "Peinture : lundi 8h", but neither "lundi 8h" nor "parquet 30 m², lundi 8h" */
function isWorked(text: string, at: number): boolean {
  const [own = ""] = /(?:[^.!?;]|[.](?=\S))*$/u.exec(before(text, at)) ?? [];
  const [behind = ""] = /^[^.!?;\n]*/u.exec(text.slice(at, at + NEAR)) ?? [];
  const said = own + behind;
  return (
    !/\d ?(?:m²|m2|m)(?!\p{L})/iu.test(said) &&
    naming(said).some((word) => isThing(word) || isVerb(word))
  );
}

const asWritten = (hours: number) => String(hours).replace(".", ",");

/** Hours of work as "4,5 h", times of day as "8h00", which nobody counts */
const withClocks = (letter: string) =>
  letter
    .replace(HOUR_OF_DAY, (said, hour: string, at: number) =>
      isClock(letter, at) ? `${hour}h00` : said,
    )
    .replace(MINUTES, (said, hour: string, german, french, at: number, text: string) => {
      const minutes: string = german ?? french;
      const isLong = french !== undefined && Number(hour) > LONGEST_DAY;
      if (isLong || /^\d+h00/.test(said) || isClock(text, at)) return `${hour}h${minutes}`;
      const hours = Math.round(100 * (Number(hour) + Number(minutes) / 60)) / 100;
      const unit = /\p{L}+\.?$/u.exec(said)?.[0] ?? "h";
      return `${asWritten(hours)} ${unit}`;
    });

/** "2 Leute je 5 Stunden", "2 hommes 5 heures chacun": whoever reads the hours counts the people too. */
const PEOPLE = `(?<![\\p{L}\\d.,])${COUNT}\\d?\\s+${form("people")}\\p{L}*`;
const EACH = [
  new RegExp(`(${PEOPLE}),? (?:(?:zu )?je|jeweils|à) (?=${HOURS})`, "giu"),
  new RegExp(`(${PEOPLE},? ${HOURS}) (?:je|jeweils|chacune?)(?!\\p{L})`, "giu"),
];

const AN_HOUR = new RegExp(`\\d\\s?${TIME}`, "iu");

/** Writes their sum where the days stand. */
export const withDays = (letter: string) => (AN_HOUR.test(letter) ? inAll(letter) : letter);

const inAll = (letter: string) =>
  ROWS.reduce(
    (text, row) =>
      text.replace(row, (said: string, ...found) => {
        const [at, whole, groups] = found.slice(-3) as [number, string, Record<string, string>];
        if (isClock(whole, at)) return said;
        const { below, done = "", sum = groups.all } = groups;
        const hours = [...said.matchAll(HOUR)].map(([, one = ""]) => numberOf(one));
        const days = sum ? hours.slice(0, -1) : hours;
        if (Math.max(...days) > LONGEST_DAY) return said;
        const total = Math.round(100 * days.reduce((all, one) => all + one, 0)) / 100;
        const unit = [...said.matchAll(HOUR)][0]?.[2];
        // Where he adds up otherwise, it is one or the other.
        const other = sum && hours.at(-1) !== total ? `-${asWritten(hours.at(-1) ?? 0)}` : "";
        return `${below ? " " : ""}${asWritten(total)}${other} ${unit}${done}`;
      }),
    EACH.reduce((text, each) => text.replace(each, "$1 "), withClocks(letter)),
  );
