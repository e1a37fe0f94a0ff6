// Numbers as people dictate them: "fünfunddreißig", "cent vingt". Simple ones are words of `quantities.ts`.

import { namesService } from "../library/index.ts";
import { COUNT, isNumber, numberOf, unitNamed } from "../words/quantities.ts";
import { folded, norm, stems } from "../words/text.ts";

const numbered = (word: string) => (word === "ein" ? 1 : isNumber(word) ? numberOf(word) : 0);

/** "Zweihundertfünfundsechzig", "zweitausend" */
const GERMAN =
  /^(?:(\p{L}*)tausend(?:und)?)?(?:(\p{L}*)hundert(?:und)?)?(?:(\p{L}+)und)?(\p{L}*)$/u;
const COMPOUND =
  /(?<!\p{L})(?:\p{L}+(?:hundert|tausend)(?!\p{L})|\p{L}*(?:hundert|tausend|(?:ein|zwei|drei|vier|nf|chs|ben|cht|eun)und)\p{L}+)/giu;

function german(written: string): string {
  const [, thousands, hundreds, units = "", rest = ""] = GERMAN.exec(norm(written)) ?? [];
  const parts = [units, rest].filter(Boolean).map(numbered);
  const times = [thousands, hundreds].map((said) => (said === "" ? 1 : numbered(said ?? "0")));
  const [thousand = 0, hundred = 0] = times;
  if (parts.includes(0) || (thousands && !thousand) || (hundreds && !hundred)) return written;
  return String(parts.reduce((sum, value) => sum + value, thousand * 1000 + hundred * 100));
}

const FRENCH = `(?:${stems(`un, deux, trois, quatre, cinq, six, sept, huit, neuf, dix, onze, douze, treize, quatorze, quinze, seize,
  vingts?, trente, quarante, cinquante, soixante, septante, huitante, nonante, cents?, mille`).join(
  "|",
)})`;
const SMALL = new Map([
  ["un", 1],
  ["neuf", 9],
  ["mille", 1000],
]);
const french = (word: string) => SMALL.get(word) ?? numbered(word.replace(/(?<=vingt|cent)s$/, ""));

/** "Neuf prises", but not "du parquet neuf" */
const withNine = (text: string) =>
  text.replace(/(?<![\p{L}-])neuf(?= (\p{L}+))/giu, (neuf, thing) => {
    const isCounted = /[sx]$/.test(thing) && namesService(norm(thing));
    return isCounted || unitNamed(folded(thing)) ? "9" : neuf;
  });

const DIGITS = stems(
  "nj[ei], dy, tr[ei], kat(?:er|ra), pese?, gjashte?, shtate?, tete?, n[ea]n[dt]?e?",
);
const ALBANIAN = `(?:(?:${DIGITS.join("|")})?(?:mb?e?dhj?ete?|dhj?ete?|zet|qind|mije)|${DIGITS.join("|")})`;

/** "Pesëmbëdhjetë", "tridhet", "dyzet", "treqind" */
function albanian(word: string): number {
  const [, digit = "", ending = ""] =
    /^(.*?)(mb?e?dhj?ete?|dhj?ete?|zet|qind|mije)?$/.exec(word) ?? [];
  const value = DIGITS.findIndex((said) => new RegExp(`^${said}$`).test(digit)) + 1;
  if (ending.startsWith("m") && ending !== "mije") return 10 + value;
  const times = ending && { d: 10, z: 20, q: 100, m: 1000 }[ending.charAt(0)];
  return times ? Math.max(value, 1) * times : value;
}

const rowOf = (word: string, and: string) =>
  new RegExp(`(?<![\\p{L}-])${word}(?:[ -](?:${and}[ -])?${word})*(?![\\p{L}-])`, "gu");
const ROWS = [
  [rowOf(FRENCH, "et"), french],
  [rowOf(ALBANIAN, "e"), albanian],
] as const;

/** Whether both are one number: "soixante-douze", "dix-huit", "njëzet e pesë" */
function isMore(last: number, value: number): boolean {
  if (last === 10) return value > 6 && value < 10;
  if (last === 60 || last === 80) return value < 20;
  return last > 99 ? value < last : last > 19 && value < 10;
}

/** "Deux cent cinquante", but "deux trois prises" are two or three. */
const sumOf = (value: (word: string) => number) => (row: string) => {
  const said = row.split(/[ -]/).filter((word) => !/^et?$/.test(word));
  // "Vingt" is known as it stands.
  if (said.length === 1 && (isNumber(row) || value(row) < 11)) return null;
  let [thousands, sum, last] = [0, 0, 0];
  for (const word of said) {
    const more = value(word);
    if (more === 1000) [thousands, sum] = [thousands + Math.max(sum, 1) * more, 0];
    else if (more === 100 && sum < 10) sum = Math.max(sum, 1) * more;
    else if (more === 20 && last === 4) sum += 76;
    else if (last > 0 && !isMore(last, more)) return null;
    else sum += more;
    last = more === 20 && last === 4 ? 80 : more;
  }
  return thousands + sum;
};

const ONES = new Map([["null", 0], ["zero", 0], ["eins", 1], ["nje", 1], ...SMALL]);

// ---- Decimals ----

const SPOKEN = `(?:${COUNT}\\d*|une?|eins?|nj[ei])`;
const worthOf = (said: string) =>
  said.startsWith("un") ? 1 : Number(said) || (ONES.get(said) ?? numbered(said));

/** "Siebzehn Komma fünf", "deux mètres et demi", "dy orë e gjysmë" */
const DECIMAL = new RegExp(
  `(?<![\\p{L}\\d.,])(${SPOKEN}) (?:(?:komma|virgule|presje) (${SPOKEN})(?![\\p{L}\\d])|(\\p{L}+ )?(?:et demie?|e gjys[em]\\p{L}*)(?!\\p{L}))`,
  "gu",
);
function decimal(row: string): string {
  const [, whole = "", part = "", unit = ""] = new RegExp(DECIMAL.source, "u").exec(row) ?? [];
  return `${worthOf(whole)},${part ? worthOf(part) : 5}${unit && ` ${unit.trim()}`}`;
}

/** "Zweieinhalb", but not "innerhalb" */
const HALF = /(?<!\p{L})(?:(\p{L}+?)einhalb|anderthalb)(?!\p{L})/giu;
const half = (written: string, whole: string | undefined) => {
  const value = whole === undefined ? 1 : numbered(norm(whole));
  return value ? `${value},5` : written;
};

// ---- Telephones ----

const DIALLED = new RegExp(
  `(?<![\\p{L}\\d])(?:null|zero)(?:[ -](?:(?:${[...ONES.keys()].join("|")}|${FRENCH})(?!\\p{L})|\\d+|${COUNT})){1,20}`,
  "gu",
);
const LEAST_DIGITS = 9;

/** "Zéro six quarante deux dix huit trente cinq onze" */
function telephone(row: string): string | null {
  const parts: number[] = [];
  for (const word of row.split(/[ -]/)) {
    const value = ONES.get(word) ?? (/^\d/.test(word) ? Number(word) : numbered(word));
    const last = parts.at(-1) ?? 0;
    // "Quarante deux", "soixante douze", "dix huit"
    const isTens = last >= 20 && last % 10 === 0;
    const isMore = last === 10 ? value > 6 : isTens && value < ([60, 80].includes(last) ? 20 : 10);
    if (last === 4 && word.startsWith("vingt")) parts.splice(-1, 1, 80);
    else if (isMore && value < 20 && IS_FRENCH.test(word)) parts.splice(-1, 1, last + value);
    else parts.push(value);
  }
  const arePairs = parts.slice(2).every((part) => part > 9);
  const number = parts.map((part) => (arePairs && part > 9 ? ` ${part}` : part)).join("");
  return number.replace(/ /g, "").length < LEAST_DIGITS ? null : number;
}
const IS_FRENCH = new RegExp(`^${FRENCH}$`);

// ---- Lengths ----

/** What may stand behind a length that ends in its centimetres: no thing that they could count */
const BEHIND = stems(`
  hoch, lang, breit, tief, und, mit, auf, mal, bitte, danke, de, et, avec, sur, par, pour, merci, puis, en, dans, edhe, dhe, me,
  ne, te, e, i, per, flm, x`).join("|");

/** "Acht Meter lang", "zwei Meter zwanzig hoch", "deux mètres cinquante de haut", "2 m 50 avec une porte" */
const LENGTH = new RegExp(
  `(?<![\\p{L}\\d.,]|\\p{L}(?:zet|dhjete) e )(?:${COUNT}|\\d{1,2}|un|ein|nje) (?:meter|metres?|metra|m(?= \\d{2}(?!\\d)))(?: (?:e )?(?:${COUNT}|\\d{2})(?=\\s*(?:$|[,.)](?!\\d)|(?:${BEHIND})(?!\\p{L}))))?(?![\\p{L}\\d]| (?:carre|cub|katror|kub))`,
  "gimu",
);

function length(row: string): string | null {
  const [metres = 0, more] = row
    .split(" ")
    .filter((word) => /^\d/.test(word) || worthOf(word) > 0)
    .map(worthOf);
  // "12 Meter" can be read as it stands, and so can "un mètre".
  if (more === undefined ? metres === 1 || /^\d/.test(row) : more < 10) return null;
  return `${metres}${more ? `,${more}` : ""} m`;
}

/** Writes figures for the rows of number words that it can read. */
function replaced(text: string, rows: RegExp, read: (row: string) => number | string | null) {
  const found = [...folded(text).matchAll(rows)].toReversed();
  return found.reduce((text, { 0: row, index }) => {
    const number = read(row);
    return number === null
      ? text
      : `${text.slice(0, index)}${number}${text.slice(index + row.length)}`;
  }, text);
}

/** "Auf 1,80 zurückschneiden", "rabattre à 1,80": a height, though nobody wrote metres */
const TO_HEIGHT = new RegExp(
  [
    "(?<=(?<!\\p{L})auf (?:ca\\.? |etwa |rund )?\\d[.,]\\d\\d?)(?= (?:(?:\\p{Ll}+ )?(?:zur[üu]ck|runter|herunter|ab|ein)?(?:ge)?(?:schn[ei]+(?:d|tt)|k[üu]rz|st[uü]tz)))",
    "(?<=(?<!\\p{L})(?:taill|rabatt|coup|[ée]t[êe]t|raccourc|rabaiss)\\p{L}+ (?:[^.,;\\n]* )?à (?:environ )?\\d[.,]\\d\\d?)(?!\\d| ?(?:c?m|[èe]tre|€)|[.,]\\d)",
    "(?<=(?<!\\p{L})(?:shkurt|pre)\\p{L}* (?:[^.,;\\n]* )?n[ëe] (?:rreth )?\\d[.,]\\d\\d?)(?!\\d| ?(?:c?m|€)|[.,]\\d)",
  ].join("|"),
  "giu",
);

/** "Hecke schneiden, Länge 30": nobody measures it in centimetres. */
const BARE_LENGTH =
  /(?<=(?:hecke|zaun|haie|cl[ôo]ture|gardh)[^.\n]{0,60}(?<!\p{L})(?:l[äa]nge|longueur|gjat[ëe]si[aë]?):? (?:ca\.? |etwa |environ |rreth )?\d{1,2})(?=\s*(?:[.,;)](?!\d)|$))/gimu;

/** "2 Meter 50 Zaun", "une longueur de 2 mètres 50 à poser", but not "3 Meter 12 Fliesen" */
const BEFORE_THING =
  /(?<![\d.,])(\d{1,2}) (?:Meter|m[èe]tres?|metra) ([1-9][05])(?= (?:(?:neue[nr]? )?(?:\p{L}*(?:zaun|mauer|hecke|rinne|gel[äa]nder|handlauf|leisten?|regal|arbeitsplatte))|gardh\p{L}*|ulluk\p{L}*|parmak\p{L}*|mur)(?!\p{L})| (?:à )?\p{Ll}{3,}(?:en|ern|eln|er|re)(?!\p{L}))/giu;

/** "HECKE 30 M. RASEN 200 M2": no Monsieur */
const IN_CAPITALS = /(?<=\p{Lu}{3} \d[\d.,]* ?)M(?=\.?(?:\s|$))/gu;

export const withLengths = (text: string) =>
  replaced(text.replace(IN_CAPITALS, "m").replace(BEFORE_THING, "$1,$2 m"), LENGTH, length)
    .replace(TO_HEIGHT, " m")
    .replace(BARE_LENGTH, " m");

export function inFigures(text: string): string {
  const whole = text.replace(COMPOUND, german).replace(HALF, half);
  const rows = ROWS.reduce(
    (read, [row, value]) => replaced(read, row, sumOf(value)),
    replaced(whole, DIALLED, telephone),
  );
  return replaced(withNine(rows), DECIMAL, decimal);
}
