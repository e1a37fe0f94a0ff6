// The name below a message, or beside its address.

import { isVerb } from "../../library/index.ts";
import { langOf } from "../../words/language.ts";
import { says } from "../../words/lexicon.ts";
import { CLEAR } from "../../words/services.ts";
import { norm, oneOf } from "../../words/text.ts";
import { scoreOf, THING } from "../roles.ts";
import {
  addressIn,
  CAPITAL,
  EMAIL,
  isReached,
  isTown,
  PHONE,
  phoneIn,
  TOWN,
  WEBSITE,
} from "./address.ts";
import { COMPANY, ONLY_KIND, SENT_TO } from "./company.ts";
import { isFirstName, isGiven, SECOND } from "./firstName.ts";
import {
  BEGINS,
  COUPLE,
  DEGREE,
  DEGREES,
  FROM_TOWN,
  GERMAN,
  isTalk,
  NAME,
  NOBLE,
  nameAt,
  PERSON,
  QUARTER,
  ROLE_OF,
  ROLES,
  SIGNED,
  TITLED,
  TITLES,
  MORE_THANKS as VERY_MUCH,
} from "./nameForms.ts";
import { isKnownTown } from "./towns.ts";

/** "Grüß Gott" begins letters. */
const CLOSING = new RegExp(
  `(?<!\\p{L})${oneOf(`
    gr[üu]e?(?:ss|ß)(?:e|en|li)?(?! (?:gott|dich|sie|euch)), lg, vg, mfg, danke?, voraus, bis (?:dann|denn|bald|morgen|(?:mon|diens|donners|frei|sams)tag|mittwoch|sp[äa]ter|die tage), tsch[üu]ss, herzlich(?:st)?, alles (?:gute|liebe),
    hochachtungsvoll, schöne[ns]? (?:tag|abend|woche|wochenende), ciao, cordialement, cdl?t, salutations, sl?ts, remerciements,
    merci, avance, [àa@] ?\\+, [àa] (?:plus|bient[ôo]t|toute|demain|(?:lun|mar|mercre|jeu|vendre|same)di|tr[èe]s (?:vite|bient[ôo]t)), bien à (?:vous|toi), amicalement, bises?, bisous, biz,
    bonne (?:journée|soirée|semaine|réception|fin de \\p{L}+), belle (?:journée|soirée), bon week-?end, faleminderit, flm, shn[ëe]t,
    tung, salut, servus, tschau, cheers, thanks, regards, rr?espekt, kalo mir[ëe]?, kalofsh\\p{L}* mir[ëe]?, nderime?, rrofsh(?:in?)?, t[ëe] fala, mir[ëe] u pafshim, shihemi, t[ëe] mira(?:t|n)?, (?:t[ëe]|ju) p[ëe]rsh[ëe]ndes\\p{L}*, p[ëe]rsh[ëe]ndetje`)}(?!\\p{L})[ ,.!]*`,
  "giu",
);
/** "Grüsse aus Basel, Reto" */
const SENT_FROM = /^(?:aus|us|de|nga|prej) (?:de[mr] (?:\p{Ll}+ )?)?\p{Lu}[\p{L}-]+[ ,.!]*/u;
/** "Grüsse vom Bodensee", and below it who sends them. But "Gruss vom Hans" */
const FROM_THERE = /^vom \p{Lu}[\p{L}-]+$/u;
/** "Përshëndetje prej Arlindës", "prej Besimit" */
const SENT_BY = new RegExp(`^(?:nga|prej) (${CAPITAL})[\\s.!]*$`, "u");
/** "Flm flet, Genti", "merci beaucoup Léa" */
const MORE_THANKS =
  /^(?!(?:de|pour|fürs?|an|à|dass|wenn|si|p[ëe]r) )(?:(?!(?:m(?:onsieur|adame|me|r)|herr|frau|fam\p{L}*|zoti|zonja) )\p{Ll}{2,}[ ,.!]+){1,2}(?=(?:\p{Ll}{4,} )?\p{Lu}\p{Ll}+(?: \p{Lu}\p{Ll}+){0,2}(?:[\s,.!]*$| \(| (?:aus|us|nga|prej|de|à|in) \p{Lu}| \d))/u;
/** "Merci beaucoup", and below it the name */
const ONLY_THANKS = new RegExp(`^(?:${VERY_MUCH}[ ,.!]*)+$`, "iu");
/** "Pershendetje zoti Gashi" and "Salut Marc" also begin letters. */
const GREETING =
  /^\s*(?:[Pp][ëe]rsh[ëe]ndetje|[Tt]ung|[Ss]alut|[Ss]ervus|[Tt]schau|[Cc]iao)(?!\p{L})(?:[ ,]+(?:[Zz]oti|[Zz]onja|[Zz]n?j?\.|(?:[ie]|t[ëe]) nderuar|\p{Lu}\p{L}+))*/u;

/** Behind the greeting at the end, in its line or the next, or above the address. */
export function signedBy(letter: string): string | undefined {
  const message = letter.replace(IN_QUARTER, "");
  const { zip, street, city } = addressIn(message);
  // "Anna Meier, Hauptstrasse 12, 8000 Zürich", and nothing else
  const [first = "", ...reached] = message.trim().split(", ");
  const isName = reached.length > 0 || isGiven(first.split(" ")[0] ?? "");
  if (isName && reached.every((part) => isReachedAt(first, part)) && isFull(first)) return first;
  const all = message
    .replace(GREETING, "")
    .split(/\s*\n\s*/)
    // "Fushë Kosovë" below the street is nobody's name.
    .filter((line) => !city || line.replace(/[ .,]+$/, "") !== city);
  const lines = all.filter(
    (line) => line && ![COMPANY, ONLY_KIND, ROLE, HAMLET].some((other) => other.test(line)),
  );
  const pairs = lines
    .map((line, at) => [line, lines[at + 1] ?? "", lines.slice(at + 1, at + 4)] as const)
    .reverse();
  for (const [line, next] of pairs) {
    // "Gruss Tom, bis bald": up to the next one
    const closings = [...line.matchAll(CLOSING)];
    for (const [at, closing] of [...closings.entries()].toReversed()) {
      const greeting = line.slice(closing.index + closing[0].length, closings[at + 1]?.index);
      const behind =
        (next === "" &&
          SENT_BY.exec(greeting)?.[1]
            ?.replace(/[eë]s$/, "a")
            .replace(/it$/, "")) ||
        (next ? greeting.replace(FROM_THERE, "") : greeting)
          .replace(SENT_FROM, "")
          .replace(MORE_THANKS, "")
          .replace(ONLY_THANKS, "");
      // "Gruss Jens Otto Am Hang 3"
      const [signed = ""] = (behind || next).split(street ?? "\n");
      // "Danke Thomas Meier Freiburg"
      const name = nameAt(SIGNED, withoutEnd(signed.replace(NUMBER, "").replace(LABEL, "")));
      // "Beste Grüsse / Jonas", and below "Jonas Albrecht"
      const whole = lines.map((other) => nameAt(SIGNED, other));
      const between = greeting.slice(0, Math.max(0, greeting.indexOf(behind)));
      const isApart =
        behind !== "" &&
        !SENDS.test(closing[0]) &&
        (between ? !/, $/.test(between) : /[.!]\s*$/.test(closing[0]));
      if (name && isSignature(name, isApart))
        return whole.find((other) => other?.startsWith(`${name} `)) ?? name;
    }
  }
  for (const [line, next, below] of pairs) {
    const name = nameAt(SIGNED, line);
    const before = next === "" ? (lines.at(-2) ?? "") : "";
    const isBelow = before !== "" && !ITEM.test(before) && isStranger(line);
    const isAbove =
      isReachedAt(line, next) ||
      (next === lines.at(-1) && isPlace(next)) ||
      (isWhole(name, line) && endsInAddress(below));
    const isSigned = name?.includes(" ") || (isBelow && ONLY_CLOSING.test(before));
    if (name && isSigned && (isBelow || isAbove) && !namesWork(name)) return name;
  }
  // "Petra Keller", and below it "Office Manager"
  const titled = all.find((line, at) => at > 0 && JOB.test(all[at + 1] ?? "") && isFull(line));
  if (titled) return titled;
  // "Merci vilmal, Trudi Ammann, Oberdorfstrass 3, 8810 Horgen"
  for (const place of [street, zip, phoneIn(message)]) {
    const before = place && withoutEnd(message.slice(0, message.indexOf(place)).replace(LABEL, ""));
    const name = before && nameEnding(before, true);
    if (name) return name;
    // "3 portes svp, Karim, 06 12 34 56 78": in German it may be a thing.
    const [, first] = (before && (GERMAN.test(message) ? ALONE : LISTED).exec(before)) || [];
    // "9000 St. Gallen, 079 123 45 67"
    if (city?.endsWith(` ${first}`)) continue;
    if (first && isTown(first) && !isTalk(first) && !says("around", first)) return first;
  }
  // "… bis morgen. Besa Morina, besa@example.com"
  const end = message
    .replace(EMAIL, "")
    .replace(WEBSITE, "")
    .replace(PHONE, ". ")
    // But "Caroline D."
    .replace(/(?<! \p{Lu})[\s,.]+$/u, "")
    // "Ich wohne in der Bergstrasse 5 in Heilbronn, Monika"
    .replace(`${city}, `, `${city}. `);
  return nameEnding(end, false) ?? nameEnding(withoutEnd(end), false) ?? firstNameAt(end);
}

/** "LG! Huber" */
const SENDS = /^(?:gr|[lv]g|mfg|cor|cd|salutations)/iu;
/** "Danke Kowalczyk", but not "Danke! Urgent" or "Danke und frohe Ostern": there, one word has to be known as a name. */
const isSignature = (name: string, isApart: boolean) =>
  name.includes(" ") || (isApart ? isKnown(name) : !isTalk(name));
/** Also "Besniku" */
const isKnown = (name: string) => isGiven(name) || isGiven(name.replace(/[iu]$/u, ""));

const IN_QUARTER = new RegExp(`(?<=\\p{Lu}\\p{L}+), ${QUARTER}(?=[\\s.]*$)`, "iu");

/** "Jeton Sopi Prishtinë", "Ismet, Klinë", "Haxhi Thaqi, fsh. Komoran", "Kaltrina Dema, menaxhere": what follows a name */
const withoutEnd = (text: string) =>
  text
    .replace(ENDING_ROLE, "")
    // But "Petra Vogt", which is a village too
    .replace(
      /(?:, ?|(?<=\p{Lu}\p{L}+ (\p{Lu}\p{L}+)) )(?:fsh\. ?)?((?:Fush[ëe] )?\p{Lu}[\p{L}-]+)[\s,.]*$/u,
      (all, before, town) => (isKnownTown(town) && !SECOND.test(before) ? "" : all),
    );
const ENDING_ROLE = new RegExp(`, ${ROLE_OF}[\\s.]*$`, "iu");

/** "Fam. Vogel": the full stop is that of the title. But in Albanian, "vet." ends a sentence. */
const NO_TITLE = `(?<!(?<!\\p{L})(?:${TITLES}|(?!vet)${DEGREE}))`;
const LISTED = new RegExp(`[,.!?\\n]${NO_TITLE} ?(\\p{Lu}\\p{Ll}{2,})$`, "u");
/** "4 Türen. Müller, Dorfstr. 3" */
const ALONE = new RegExp(`[.!?\\n]${NO_TITLE} ?(\\p{Lu}\\p{Ll}{2,})$`, "u");

/** "Julien Marchetti", on a line of its own */
const isWhole = (name = "", line: string) =>
  line.endsWith(name) && name.split(" ").every((word) => isTown(word) && !isTalk(word));
const JOB = new RegExp(`^(?:\\p{L}+ )?${ROLES}[\\s.]*$`, "iu");
const isFull = (line: string) =>
  line.includes(" ") &&
  nameAt(SIGNED, line) === line &&
  // "Anna Keller"
  (isWhole(line, line) || isGiven(line.split(" ")[0] ?? ""));
/** Below a name, "Kiesweg 12" is a street. */
const isReachedAt = (name: string, line: string) =>
  isReached(line) || (line !== "" && !isReached(name) && isReached(`${name}\n${line}`));
/** "Office manager", "12 rue du Lac": what somebody is stands between his name and his address. */
function endsInAddress(below: readonly string[]): boolean {
  const end = below.findIndex(isReached);
  return end > 0 && below.slice(0, end).every((line) => !/\d/.test(line) && isStranger(line));
}

/** "Shpresa Kelmendi", and below it "Rahovec" */
const isPlace = (line: string) => /^\p{Lu}\p{L}{3,}$/u.test(line) && isTown(line) && !isTalk(line);

/** "Dans l'attente,": also where nobody knows the words. */
const ONLY_CLOSING = /(?:^|[.!?] )\D{3,40},$/;
/** "Pergola": the next line is one more. */
const ITEM = /^\p{Lu}[\p{L}-]+(?: \p{L}+)?$/u;

/** "Fitore B.", but not "Flur West" or "Korkboden Eiche" */
const isStranger = (line: string) =>
  (line.match(/\p{L}{2,}/gu) ?? []).slice(0, 1).every((word) => isTown(word) && !isTalk(word));

/** "Neuer Zaun", "Faux Plafond", but not "Max Zaun" */
function namesWork(name: string): boolean {
  const [first = ""] = name.split(" ");
  const isWish = !isFirstName(first) || isVerb(norm(first));
  return scoreOf(name) >= (isWish && !COLOUR_NAME.test(first) ? THING : CLEAR);
}

/** "Mein Natel 079 444 55 66. Yves", but not "inkl. Zargen" */
function firstNameAt(end: string): string | undefined {
  const [, name] = FIRST_NAME.exec(end) ?? [];
  // "Wohnzimmer streichen. Wände und Decke."
  const said = name?.split(/ (?:et|und|&|dhe) /) ?? [];
  return said.every(isKnown) ? name : undefined;
}
const FIRST_NAME = new RegExp(
  `(?<!(?:inkl|exkl|ca|evtl|bzw|env|incl|Nr|(?<!\\p{L})Ste?))[.!?]${NO_TITLE}\\s+(\\p{Lu}\\p{Ll}{2,}(?: (?:et|und|&|dhe) \\p{Lu}\\p{Ll}{2,})?)(?: (?=${FROM_TOWN})\\p{Ll}+ ${TOWN}|, ${TOWN})?$`,
  "u",
);

/** Where somebody lives, not what he is called */
const HAMLET = /^(?:lieu-?dit|hameau|résidence|lotissement|quartier|domaine) /iu;
const ROLE = new RegExp(`^${ROLES}(?!\\p{L})`, "iu");

/** "Arben Gashi Ferizaj 044 555 123" */
const NUMBER = /[+0]\d[\d ()/-]{6,}.*$/u;
const LABEL =
  /[\s,]*(?:(?<!\p{L})(?:tel(?:efon)?|natel|handy|mobile?|t[ée]l|au|unter|n[ëe])(?!\p{L})[.:]*)?\s*$/iu;
const ENDED = new RegExp(
  `(?:[.!?,:]${NO_TITLE}(?<!(?:${TITLES}) (?:${DEGREE} ?)+)|${SENT_TO})\\s+(?:Ihre? |Eure? |Euer |Votre )?((?:${TITLES})[ ]+${DEGREES}${NAME}|${DEGREES}${COUPLE}(?:${PERSON}|\\p{Lu}\\.)[ ](?:(?:${NOBLE}|${BEGINS})?${PERSON}|\\p{Lu}\\.))(?:, ${TOWN}|[ ](?=${FROM_TOWN})\\p{Ll}+[ ]${TOWN})?[\\s,.]*$`,
  "u",
);

/** Who is called Stein is known by his greeting. */
function nameEnding(text: string, isReached: boolean): string | undefined {
  const name = nameAt(ENDED, text);
  if (!name || name.search(TITLED) === 0) return name;
  // "Mimoza, Fushë Kosovë"
  if (isKnownTown(name)) return undefined;
  const [first = "", ...others] = name.replace(ITS_DEGREES, "").split(" ");
  if (others.length > 0 && COLOUR_NAME.test(first)) return name;
  const isWork =
    !isFirstName(first) ||
    // "Votre tarif ? Sophie Keller": in French it is no cellar.
    (!isReached && !isTown(others.at(-1) ?? "") && langOf(text) !== "fr");
  return isWork ? undefined : name;
}
const ITS_DEGREES = new RegExp(`^${DEGREES}`, "u");
/** Women are called so too. */
const COLOUR_NAME = /^(?:Claire|Blanche)$/;
