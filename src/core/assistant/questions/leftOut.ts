// What a question speaks of and its answer doesn't: all payments say nothing of "Ist die Miete bezahlt?"

import { strength } from "../words/content.ts";
import { isSigned } from "../words/signed.ts";
import {
  inParts,
  matchesAny,
  norm,
  unbound,
  unlikeTermin,
  WITHOUT_TAX,
  withUmlauts,
  words,
} from "../words/text.ts";
import { unitOf } from "../words/units.ts";
import { CONCEPTS, type Concept, conceptsIn, isTopic } from "./concepts.ts";
import { unranked } from "./extreme.ts";
import { FILLERS } from "./fillers.ts";
import { type Intent, tells } from "./intent/intents.ts";
import { OF_HIM } from "./names.ts";
import { everyWord } from "./patterns.ts";
import { period } from "./period/period.ts";
import { PERIODS } from "./period/tables.ts";
import { shortWords } from "./shortNames.ts";
import { isAsked, isNear } from "./spelling.ts";

/** "Chiffre" and "affaires", which only count together, are understood too. */
const PHRASED = new Set(
  [CONCEPTS, PERIODS].flatMap((table) => Object.values(table).flat().join(" ").split(/[ =]+/)),
);

/** "Über 10000 Euro", but not "2026". */
const AMOUNT = /^(?!20\d\d$|0)[\d.'’ ]{4,}$/;
/** Albanian ones stand where nouns do: "i ndërrojmë". */
const VERB = /(?:jme|jne|oj)$/;
/** "Gefliest" is told by "Fliesenarbeiten". */
const DONE = /^ge(.{4,})t$/;
const LEAST = 4;
const ENDING_LENGTH = 3;

const isPlain = (word: string) =>
  PHRASED.has(word) || isAsked(word) || matchesAny([` ${word}`], FILLERS);

/** Whether a word is one of those that questions are made of, and tells nothing more. */
export const isUsual = (word: string) =>
  [word, withUmlauts(word)].some((one) => partsOf(one).every(isPlain));

const STEMS = [...new Set(Object.values(CONCEPTS).flat())].flatMap((stem) => {
  const plain = stem.replace("=", "").trim();
  return plain.length >= LEAST && !plain.includes(" ") ? plain : [];
});
/** "Zahlungseingänge", "facturables" */
const ENDING = /^(?:.{0,4}|ungen|lich.*|[aei]ments?|[ai]ble[sr]?|ations?|antes?|issent)$/;
const LINK = /^(?:en|es|er|s|n|e)(?=.{4})/;

/** What is free has nothing to do with them. */
const RELEASED = /^freig[ae]/;

/** "Arbeitskleidung" speaks of work and of something else, "Telefonrechnung" of a telephone, too. */
function partsOf(word: string): readonly string[] {
  if (RELEASED.test(word)) return [word];
  const known = STEMS.filter((stem) => word.startsWith(stem));
  if (known.some((stem) => ENDING.test(word.slice(stem.length)))) return [word];
  const [, parted = ""] = inParts(` ${word}`);
  const parts = parted.trim().split(" ");
  if (parts.length > 1) return parts;
  const ends = known.flatMap((stem) => {
    const end = word.slice(stem.length);
    return [[stem, end] as const, [stem, end.replace(LINK, "")] as const];
  });
  return ends.find(([, end]) => isPlain(end)) ?? ends[0] ?? [word];
}

/** Where somebody waits for the answer, or a report for its invoice; "par rapport à" is no report, who comes "rein" no money, and a "Kalenderwoche" no calendar. */
const ASIDE = everyWord`
  (?<=(?:ohne|keine|sans|pa|(?:nuk |s)ka(?:n[eë]?)?) )(?:rechnung|facture|fatur[eë]),
  par rapport, sur place, vor ort, kalender(?:jahr|woche)\p{L}*, (?<=wie komm.*\s)rein,
  (?:im |zur? )?(?:gleiche|selbe)[nrms]? (?:zeitraum|zeitpunkt|zeit|tag|woche|monat|quartal|jahr)\p{L}*,
  nj[eë]jt[eëi]?n? (?:periudh|jav|muaj|tremujor|vit)\p{L}*, à la même (?:période|date),
  wenn (?:alle|sie) (?:pünktlich )?(?:be)?zahlen,
  si (?:tout le monde|tous|ils) (?:paie|paye)\p{L}*(?: à temps)?,
  n[eë]se (?:t[eë] gjith[eë] )?paguajn[eë](?: n[eë] koh[eë])?,
  warten wir, wir warten, warten(?= (?:\p{L}+ ){0,3}auf (?:\p{L}+ )?rechnung), (?<=auf (?:\p{L}+ )?rechnung )warten,
  pret(?= (?:\p{L}+ )?raport), am telefon, au téléphone, n[eë] telefon,
  (?<=[cçq](?:ka|far[eë]) (?:po )?)b[eë]n`;

/** As answers say that a sum is without taxes. */
const NET = /(?<!\p{L})(?:nett?o|HT)(?!\p{L})/u;
/** They are short, but nobody means them in passing. */
const TAXES = new Set(["tva", "ust", "pv"]);
const GROSS = new Set(["brutto", "bruto", "ttc"]);

/** A container is ordered, too, and asked for. The "métré" is no "mètre". */
function isMeasure(word: string): boolean {
  const unit = unitOf(word);
  return !METRE.test(word) && unit !== null && unit !== "Container" && unit !== "Sack";
}

/** `told` is the answer to `aim`, with all names of those whom it is about. */
export function leftOut(question: string, told: string, aim?: Intent): string[] {
  const isNet = NET.test(told);
  const plainly = unlikeTermin(unranked(question)).replace(ASIDE, " ");
  const asked = isNet ? plainly.replace(WITHOUT_TAX, " ") : plainly;
  const said = new Set(unbound(asked).match(/\d{1,3}(?:[.'’ ]\d{3})+(?!\d)|[\p{L}\d]+/gu));
  // The "Werkzeugkontor" is a "Werkzeug-Kontor".
  const answered = [...words(told), ...(told.match(HYPHENED) ?? []).map(unhyphened)];
  const names = new Set(shortWords(question));
  const figures = told.replace(/(?<=\d)[.'’\s](?=\d)/g, "");
  const isHeeded = (word: string) =>
    answered.some((other) => isTold(word, other) || isTold(word.replace(DONE, "$1"), other));
  const missed = [...said].filter((word) => {
    const plain = norm(word);
    if (/\d/.test(plain)) return AMOUNT.test(word) && !figures.includes(word.replace(/\D/g, ""));
    if (GROSS.has(plain)) return isNet && !answered.includes(plain);
    const isShort =
      plain.length < LEAST && !TAXES.has(plain) && !names.has(word) && !isSigned(word);
    if (isShort || VERB.test(plain) || isMeasure(word) || isHeeded(plain)) return false;
    const [first = plain] = partsOf(plain);
    return (
      isSigned(word) ||
      !isUsual(plain) ||
      (aim && isElsewhere(first, aim) && !isMeasure(first) && !isHeeded(first))
    );
  });
  return missed;
}

/** The "métré" */
export const METRE = /(?<!\p{L})m[ée]tré(?!\p{L})/iu;

const HYPHENED = /\p{L}{3,}(?:-\p{L}{3,})+/gu;
const unhyphened = (word: string) => norm(word.replaceAll("-", ""));

/** "Dach" is told by "Dachgeschoss", and "Treppenhäusern" by "Treppenhaus", but not "Hausmeister" by "Haus". */
const isTold = (word: string, other: string) =>
  word.length > other.length + ENDING_LENGTH
    ? false
    : strength(word, other) > 0 ||
      (other.length > 5 && (isNear(word, other) || isNear(word.replace(OF_HIM, ""), other)));

/** Lists are chosen by them, but the figures of a site say nothing of its insurance, nor of a deposit. */
const NOT_OF_SITES: ReadonlySet<Concept> = new Set<Concept>([
  ...([
    "insured",
    "garage",
    "inspection",
    "paper",
    "deposit",
    "reminder",
    "leased",
    "damaged",
  ] as const),
]);

/** Whether a word is known, but as a subject of other answers. */
function isElsewhere(word: string, aim: Intent): boolean {
  if (aim === "site" && [...conceptsIn(word)].some((subject) => NOT_OF_SITES.has(subject)))
    return true;
  // "Baustellen" names the same as "Baustelle", and "Arbeitsschuhe" are shoes.
  const all = [...conceptsIn(word)].filter((subject) => subject !== "sites");
  const subjects = all.filter((subject) => subject !== "work" || all.length === 1);
  return (
    subjects.length > 0 &&
    subjects.every((subject) => isTopic(subject) && !tells(aim, subject)) &&
    period(word) === null
  );
}
