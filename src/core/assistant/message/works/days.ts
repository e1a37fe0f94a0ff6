// Hours that are told day by day are those of one work: "Mo 4 Std, Di 6 Std, Mi 5 Std Fliesen gelegt".

import { form } from "../../words/lexicon.ts";
import { COUNT, numberOf } from "../../words/quantities.ts";
import { BULLET, INTRO } from "../letter.ts";

const DATE = "\\d{1,2}\\.\\s?\\d{1,2}\\.(?:\\d{2,4})?";
const NAMED = [
  "(?:mo|di|mi|do|fr|sa|so)\\.?",
  "(?:mon|diens|donners|frei|sams|sonn)tags?|mittwochs?",
  "(?:lun|mar|mer|jeu|ven|sam|dim)\\.?|(?:lun|mar|mercre|jeu|vendre|same)di|dimanche",
  "h[ëe]n[ëe]n?|mart[ëe]n?|m[ëe]rkur[ëe]n?|enjten?|premten?|shtun[ëe]n?|diele?n?",
].join("|");
const DAY = `(?<!\\p{L})(?:(?:am|den|vom|le|du|m[ëe]|e|t[ëe]) )?(?:(?:${NAMED})(?![\\p{L}])(?:,? (?:(?:den|le) )?${DATE})?|${DATE}(?!\\d))`;
const HOURS = "\\d{1,2}(?:[.,]\\d{1,2})?\\s?(?:std|stunden?|h|heures?|or[ëe])(?!\\p{L})\\.?";
const JOINT = `(?:\\s*[,;+\\n][\\s${BULLET}]*(?:${form("and")}\\s+)?|\\s+${form("and")}\\s+)`;

const ENTRIES = [`${DAY}\\s*[:,(]?\\s*${HOURS}\\)?`, `${HOURS}\\s*\\(?${DAY}\\)?`];
const DONE = "[^\\d,;.:\\n]{3,60}?";
const END = "(?=\\s*(?:$|[.,;\\n]|(?:à|zu|je|me|nga) \\d))";
const ROWS = ENTRIES.flatMap((entry) => [
  // "Mo 4 Std Fliesen gelegt, Di 6 Std"
  new RegExp(`${entry}(?<done> ${DONE})(?:${JOINT}${entry})+${END}`, "giu"),
  // "Malerarbeiten:", and the days below it
  new RegExp(`(?<below>(?<=:${INTRO}?)[\\s${BULLET}]+)?${entry}(?:${JOINT}${entry})+`, "giu"),
]);
const HOUR = /(\d{1,2}(?:[.,]\d{1,2})?)\s?((?:std|stunden?|h|heures?|or[ëe])(?!\p{L})\.?)/giu;
const LONGEST_DAY = 12;
const NEAR = 100;
/** "Ich bin Mo 9 h und Di 10 h zu Hause" */
const THERE =
  /(?<!\p{L})(?:bin|sind|suis|sommes|est|jam|jemi|dispo\p{L}*|libres?|frei|termin\p{L}*|rendez-vous|takim\p{L}*|passe[rz]?|komm\p{L}*|ven\p{L}+)(?!\p{L})[^.;\n]*$/iu;

/** "2 Leute je 5 Stunden", "2 hommes 5 heures chacun": whoever reads the hours counts the people too. */
const PEOPLE = `(?<![\\p{L}\\d.,])${COUNT}\\d?\\s+${form("people")}\\p{L}*`;
const EACH = [
  new RegExp(`(${PEOPLE}),? (?:(?:zu )?je|jeweils|à) (?=${HOURS})`, "giu"),
  new RegExp(`(${PEOPLE},? ${HOURS}) (?:je|jeweils|chacune?)(?!\\p{L})`, "giu"),
];

/** Writes their sum where the days stand. */
export const withDays = (letter: string) =>
  ROWS.reduce(
    (text, row) =>
      text.replace(row, (said: string, ...found) => {
        const [at, whole, groups] = found.slice(-3) as [number, string, Record<string, string>];
        const hours = [...said.matchAll(HOUR)].map(([, one = ""]) => numberOf(one));
        if (Math.max(...hours) > LONGEST_DAY || THERE.test(whole.slice(Math.max(0, at - NEAR), at)))
          return said;
        const sum = Math.round(100 * hours.reduce((all, one) => all + one, 0)) / 100;
        const unit = [...said.matchAll(HOUR)][0]?.[2];
        return `${groups.below ? " " : ""}${String(sum).replace(".", ",")} ${unit}${groups.done ?? ""}`;
      }),
    EACH.reduce((text, each) => text.replace(each, "$1 "), letter),
  );
