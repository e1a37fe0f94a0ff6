// Where the sender of a message is reached: mail, telephone, postcode, town and street.

import { city as cityOf } from "../../../sites/geo.ts";
import { isSpelt, isVerb } from "../../library/index.ts";
import { says } from "../../words/lexicon.ts";
import { figuresIn, isNumber, numberOf } from "../../words/quantities.ts";
import { quick } from "../../words/quick.ts";
import { remembered } from "../../words/remembered.ts";
import { norm, oneOf, stems, words } from "../../words/text.ts";
import { isThing, namesPlace, serviceIn } from "../roles.ts";
import type { Contact } from "./contact.ts";
import { FORM_FIRST, isPerson, isTalk, KINDS, PERSON, TITLED, TITLES } from "./nameForms.ts";
import { FRENCH, isKnownTown, isPostcodeOf } from "./towns.ts";

export const capital = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

const BLANK = "[ \\t\\u00a0\\u202f]";
export const CAPITAL = "\\p{Lu}[\\p{L}'’-]+";

// ---- Mail and telephone ----

export const EMAIL = /(?<![\w.+-])[\w.+-]+@[\w-]+(?:\.[\w-]+)+/;
/** But "www.keller.ch/türen" shows what is wanted. */
export const WEBSITE =
  /(?<![\w@.-])(?:https?:\/\/)?www\.[\w-]+(?:\.[\w-]+)+\/?(?=\.? *(?:[\n,;)]|$))/;

/** "044 123 45 67 / 079 123 45 67": behind nine digits begins another one. */
const NEXT_PHONE = `(?<=(?:\\d[^\\d\\n]{0,3}){9})(?:${BLANK}*[/-]${BLANK}*(?:\\+|\\(?0)|${BLANK}+(?:\\+|0\\d\\d))(?:[^\\d\\n]{0,3}\\d){6}`;
/** But "079 123 45 67. 4 Türen" ends at the full stop. */
export const PHONE = new RegExp(
  `(?<![\\p{L}\\d.,+])(?:\\+|00|\\(?0)\\d?(?:(?!${NEXT_PHONE})(?:\\d|${BLANK}|[()/-]|\\.(?!${BLANK}))){6,20}\\d(?!\\d|[.,]\\d)`,
  "gu",
);
const DATE = /^\d{1,2}\.\s?\d{1,2}\.\s?\d{2,4}(?!\.?\d)/;

export const phonesIn = (message: string) =>
  [...message.matchAll(PHONE)].flatMap(({ 0: number, index }) => {
    const digits = number.replace(/\D/g, "").length;
    const isShort = digits < (IN_TOWN.test(number) ? 8 : 9);
    const isOther =
      DATE.test(number) || ARTICLE.test(message.slice(Math.max(0, index - 20), index));
    return isShort || digits > 15 || isOther ? [] : [number];
  });
/** "089 12345" */
const IN_TOWN = /^\(?0\d{2,4}\)?[ /.-]+\d{3}/;
/** "Art.-Nr. 030 12345" */
const ARTICLE =
  /(?<!\p{L})(?:art\p{L}*|ral|typ|modell|r[ée]f|code|kunden|offerte|angebot|auftrag|rechnung|devis|facture)[. -]*(?:nr|nummer|n°)?[.: ]*$/iu;
export const phoneIn = (message: string) =>
  phonesIn(message)[0]
    ?.replace(/^\((?!.*\))/, "")
    .replace(/\s+/g, " ")
    .trim();

// ---- Postcode, town and street ----

/** Something that a message names, and where it begins there. */
interface Found<T> {
  found: T;
  index: number;
}
type Place = Required<Pick<Contact, "zip" | "city">>;

/** Who manages houses writes about their addresses. */
export function addressIn(
  message: string,
  isManager = false,
): Pick<Contact, "zip" | "city" | "street"> {
  const places = placesIn(message);
  const place = ownOf(places, message, isManager);
  if (!place) {
    const street = ownOf(streetsIn(message), message, isManager);
    if (!street) return {};
    const { found } = street;
    return {
      street: DICTATED.test(found) ? capital(found) : found,
      city: townBehind(message, street),
      ...townAtEnd(found),
    };
  }
  const { found, index } = place;
  const { zip, city } = found;
  const behind = message.slice(index + zip.length + city.length + 1).split("\n")[0] ?? "";
  const street =
    streetAbove(message.slice(0, index)) ??
    streetsIn(behind)[0]?.found ??
    // With two towns it would be that of the other one.
    (places.length > 1 || isManager ? undefined : streetsIn(message)[0]?.found);
  return { zip, city, street };
}

/** All streets and towns with a postcode, whosever they are. */
export const addressesIn = (message: string): string[] => [
  ...streetsIn(message).map(({ found }) => found),
  ...(message.match(IN_CARE) ?? []),
  ...placesIn(message).flatMap(({ found: { zip, city }, index }) => {
    const street = streetAbove(message.slice(0, index));
    return [...(street ? [street] : []), `${zip} ${city}`];
  }),
];

/** Whether a line tells where somebody lives. */
export const namesAddress = (line: string) =>
  POST.test(line) || streetsIn(line).length > 0 || placesIn(line).length > 0;
/** Or by which number or mail. */
export const isReached = (line: string) =>
  namesAddress(line) || EMAIL.test(line) || WEBSITE.test(line) || phoneIn(line) !== undefined;
/** "c/o Verwaltung Seidel" */
const IN_CARE = /(?<!\p{L})(?:c\/o|p\. ?a\.) [^\n,]+/giu;
const POST = /^(?:postfach|case postale|c\/o|p\. ?a\.)/iu;
/** "Postfach 1120", "case postale", and nothing else */
export const isPostBox = (text: string) =>
  /^\s*(?:postfach|case postale|kutia postare)(?: \d[\d ]*)?[\s.,]*$/iu.test(text);

// ---- Whose it is ----

export const GREETED =
  /^.*(?:geehrte|guten tag|gr[üu]e?zi|hallo|madame|monsieur|bonjour|nderuar)(?!@)/imu;
/** Behind them stands where the work is. */
const SITE = new RegExp(
  `(?<!\\p{L})${oneOf(`
    \\p{L}*baustelle, objekt, liegenschaft, \\p{L}*wohnung, \\p{L}*haus, wohnanlage, [em]fh, \\p{L}*umbau, neubau, projekt, arbeiten, betrifft, betreff,
    \\p{L}*eigent[üu]mergemeinschaft, copropri[ée]t[ée], concerne, objet, chantier, appartement, immeuble, r[ée]sidence, villa, maison, travaux, objekti?n?, banes\\p{L}*,
    nd[ëe]rtes\\p{L}*, kantier\\p{L}*`)}(?!\\p{L})[^\\n]*$`,
  "iu",
);

/** Who lets or manages a house lives elsewhere. */
const LET =
  /(?<!\p{L})(?:(?:wir|ich) verwalte|(?:mein|unser)e?[nmrs]? (?:\p{L}+ )?mieter|(?:die|das|den|dem|der) (?:wir|ich) vermiete|(?:nous|je) g[èée]r|(?:mon|ma|mes|notre|nos|(?<!suis )l[ae]s?) locataire|que (?:je|nous|on) lou(?:e|ons)(?!\p{L})|administroj|qiramarr\p{L}* (?:im|jon|ton))/iu;

/** The sender's own stands below his letter, or above the greeting. Others may tell where the work is. */
function ownOf<T>(
  all: readonly Found<T>[],
  message: string,
  isManager: boolean,
): Found<T> | undefined {
  const before = ({ index }: Found<T>) => message.slice(Math.max(0, index - 80), index);
  // "Der Mieter hat kein Licht in der Wohnung. Gruss, Anna Keller, Dorfweg 3"
  const isLet = (it: Found<T>) =>
    (isManager || LET.test(message)) &&
    SITE.test(
      before(it)
        .split(/[.!?]\s|gr[uü](?:ss|ß)|merci/iu)
        .at(-1) ?? "",
    );
  if (all.length < 2) return all.find((it) => !isLet(it));
  const own = all.filter((it) => !SITE.test(before(it)));
  const start = message.search(GREETED);
  return own.findLast(({ index }) => index > start) ?? own[0] ?? all.find((it) => !isLet(it));
}

// ---- Postcode and town ----

const NO_CITY = `(?!(?:${stems(`
  Tel, Telefon, Natel, Handy, Mobil, Mobile, Deutschland, Schweiz, Suisse, France, Frankreich, Germany,
  Zvic[eë]?rr?\\p{L}*, Gjermani\\p{L}*, (?<!Fush[ëe] )Kosov[aëe]\\p{L}*, Euro, Eur, CHF, Fr, Franken, Stk, Stück, Stunden, Uhr, Meter, Quadratmeter, Liter, Kilo, Tonnen, E-Mail,
  Email, Mail, PS`).join("|")})(?![\\p{L}-]))`;
/** "Frankfurt am Main", "Langnau i. E.", "Muri b. Bern", and whatever stands behind a town on its own line */
const REGION =
  "(?:[ ](?:(?<=(?:^|\\n)(?:\\p{Lu}{1,3}-)?\\d{4,5} [\\p{L}-]+ )(?:a[mn]|an der|auf der|im|in der|ob der|unter|vor der) \\p{Lu}\\p{L}+(?=\\s*(?:$|\\n))|a[mn] (?:Main|Rhein|Neckar|Inn|Lech|Albis|Rheinfall|[\\p{L}]*[Ss]ee)|an der (?:Ruhr|Oder|Havel|Saale|Donau|Elbe|Aare|Isar|Spree|Weser|Wein(?:ss|s)tra(?:ss|ß)e)|ob der Tauber|unter Teck|(?:sur|sous|l[èe]s) \\p{Lu}\\p{L}+|im (?:Breisgau|Allgäu|Emmental|Schwarzwald)|(?:bei|b\\.) \\p{Lu}\\p{L}+(?=[\\s,.]*(?:$|\\n))|[aiod]\\. ?(?:d\\. ?)?\\p{Lu}\\p{Ll}{0,2}\\.|[ei] (?:Veri|Jug)ut)(?!\\p{L}))?";
const PLACE = new RegExp(
  `(?<![\\p{L}\\d.,'’+/-])(?:(?:D|CH|F|A|FL)[ -]{1,3})?(\\d{4,5})${BLANK}+${NO_CITY}((?:(?:Ste?|Hann|Bergisch|Gem|Kr)\\.? )?${CAPITAL}(?:[ ]${NO_CITY}${CAPITAL})?${REGION})`,
  "gu",
);
/** What stands before a postcode that is one: a line, a comma, a street, a word such as "in". */
const BEFORE_PLACE = /(?:^|[\n,;:(·|]|(?<!\p{L})(?:in|aus|nach|à|a|de|ne|në|nga))[ \t]*$/iu;

function placesIn(message: string): Found<Place>[] {
  return [...message.matchAll(PLACE)].flatMap(({ 0: all, 1: zip = "", 2: city = "", index }) => {
    const before = message.slice(Math.max(0, index - 50), index);
    // "Gruss Eva Lang 80331 München"
    const isPlace =
      BEFORE_PLACE.test(before) || BEHIND_HOUSE.test(before) || isPostcodeOf(zip, city);
    const behind = /^[^,.;:\n]*/.exec(message.slice(index + all.length))?.[0] ?? "";
    const isCount = BEGINNING.test(before) && isCounted(zip, city, behind);
    return isPlace && !isCount ? [{ found: { zip, city }, index }] : [];
  });
}

/** "2000 Pflastersteine", "1000 Tulpen pflanzen": but Genf and Genève are one town. */
function isCounted(zip: string, city: string, behind: string): boolean {
  const [first = ""] = city.split(" ");
  if (isKnownTown(city) || isKnownTown(first)) return false;
  const isDone = words(behind).some(isVerb);
  if (zip.length > 4) return isDone && !isTown(first);
  const there = norm(cityOf(zip, "CH"));
  const isOther = (letters: number) => !norm(first).startsWith(there.slice(0, letters) || "-");
  return (!isTown(first) && isOther(3)) || (isDone && zip.endsWith("00") && isOther(1));
}
const BEGINNING = /(?:^|[\n,;:.])[ \t]*$/;

/** "Bad Ragaz", "Fushë Kosovë", "Han i Elezit", "Frankfurt am Main" */
export const TOWN = `(?:(?:Bad|Neu|St\\.?|Sankt|Sh[ëe]n|Fush[ëe]|Novi|Bajram|Hani? i|La|Le|Les)[ ])?${NO_CITY}${CAPITAL}${REGION}`;
/** "Dorfweg 2, Aarau, 4 Türen" */
export const BEFORE_WORKS = ",[ ]\\d{1,3}[ ](?!St[üu]?c?k|m|x|h|[Pp]i[èe]ces?|cop)\\p{L}{3}";
/** "Rosenstr. 5 in Freiburg", "rue de Carouge 88, Genève." */
const BEHIND_STREET = new RegExp(
  `^(?:,?[ ](?:in|à|n[ëe])[ ](${TOWN})|,?[ ](${TOWN})(?=\\s*(?:[.;:!?)\\n]|$)|,[ ](?:[Tt]el|[+0]\\d|(?:${TITLES})[ ]\\p{Lu}|${CAPITAL}[ ]${CAPITAL}[\\s.]*$|${CAPITAL}[ ](?:${CAPITAL}[ ])?[+0]\\d)|${BEFORE_WORKS}))`,
  "u",
);

/** "Jens Adler / Bahnhofstr. 3 / Kassel": without a name above it may also be one that signed. */
const BELOW_STREET = new RegExp(`^[ ,]*\\n\\s*(${TOWN})(?=[ .,]*(?:\\n|$))`, "u");
function townBelow(before: string, rest: string): string | undefined {
  const town = BELOW_STREET.exec(rest)?.[1];
  const above = before.trimEnd().split("\n").at(-1)?.trim() ?? "";
  return town && !isTalk(town) && (isKnownTown(town) || isPerson(above)) ? town : undefined;
}

/** "Chantier à Bulle, rue de Gruyères 17" */
const BEFORE_STREET = new RegExp(`(?<!\\p{L})(?:in|à|n[ëe])[ ](${TOWN}),[ ]?$`, "u");

/** "Nous avons une maison à Tours", "c'est à Rennes", "banesë në Dietikon" */
export function townOfHome(letter: string, isCompany: boolean): string | undefined {
  const message = letter.replace(ROUTE, " ");
  // A company may write about a house elsewhere.
  const form = isCompany ? IS_IN : LIVES_IN;
  const town = form.exec(message)?.slice(1).find(Boolean);
  if (town && isTown(town) && !LET.test(message)) return town;
  const known = [...message.matchAll(isCompany ? SHOP_IN : HOME_OR_SHOP_IN)]
    .map(([, town = ""]) => capital(town))
    // "80 m² in rot"
    .find((town) => isKnownTown(town) && isTown(town) && !isTalk(town) && !says("colour", town));
  return LET.test(message) ? undefined : known;
}
/** "Me bart shpinë prej Peje në Prishtinë": nobody lives there yet. */
const ROUTE = /(?<!\p{L})(?:von|prej|nga|de) \p{Lu}\p{L}+ (?:nach|n[ëe]|à) \p{Lu}\p{L}+/gu;
const HOME = oneOf(`
  [Mm]aison, [Aa]ppart(?:ement)?, [Vv]illa, [Ss]tudio, pi[èe]ces, [Cc]['’]est, [Hh]abit(?:e|ons), [Rr][ée]sidence secondaire,
  [Ww]ohnen?, [Bb]anes\\p{L}*, [Bb]anoj\\p{L}*, [Ss]ht?[ëe]?pi\\p{L}*, [Oo]borr\\p{L}*, [Kk]opsht\\p{L}*, [Ll]okal\\p{L}*, [Vv]endi, [Dd]epo\\p{L}*, [Ss]allon\\p{L}*, [Kk]antier\\p{L}*`);
export const LIVING = oneOf(`
  [Ww]ir sind, [Jj]e suis, [Oo]n est, [Nn]ous sommes, [Jj]['’]habite, [Oo]n habite, [Nn]ous habitons, [Ii]ch wohne, [Ww]ir wohnen,
  [Jj]am, [Jj]emi, [Bb]anoj, [Bb]anojm[ëe]`);
const NO_TOWN = "(?!No[ëe]l|P[âa]ques|Kosov|M(?:adame|onsieur|me)(?!\\p{L}))";
const IN_QUARTER = `(?:n[ëe] lagj\\p{L}*|im Quartier|(?:au|dans le) quartier)(?: d(?:e la|es|u|e))? ${CAPITAL}(?:, | (?:à|in|n[ëe]) )`;
const IS_IN = new RegExp(
  // "Wir sind in Zürich Altstetten.", "jam në lagjen Dardania, Prishtinë"
  `(?<!\\p{L})${LIVING} (?:(?:à|in|n[ëe]) |${IN_QUARTER})${NO_TOWN}(${TOWN}(?:[ ]${CAPITAL}(?=\\s*(?:[.,!\\n]|$)))?)`,
  "u",
);
const LIVES_IN = new RegExp(
  [
    `(?<!\\p{L})${HOME}(?: (?!\\p{Lu})[\\p{L}\\d]+){0,4}? (?:[àa]|in|n[ëe]) ${NO_TOWN}(${TOWN})`,
    IS_IN.source,
    // "Un appart de 4.5 pièces (110 m2) pour le 30 juin à Nyon ?", but not "à demander à Luc."
    `(?<!\\p{L})${HOME}(?:[^.!?\\n]|\\.(?=\\d)){0,100}(?<!e[rz]) (?:à|n[ëe]) ${NO_TOWN}(${TOWN})(?=\\s*(?:[.!?\\n]|$))`,
  ].join("|"),
  "u",
);
const SHOP = `${KINDS}|${oneOf(`
  b[üu]ros, bureaux, magasin, zimmer, (?:unser|mein)\\p{L}* (?:lokal|gesch[äa]ft), lokal\\p{L}* (?:ton|tim|tem)\\p{L}*, zyr\\p{L}*, dyqan\\p{L}*, furr\\p{L}*,
  (?<=hab\\p{L}* eine?n? (?:\\p{L}+ )?)\\p{L}*(?:hof|haus)`)}`;
const knownIn = (places: string) =>
  new RegExp(
    `(?:(?<!\\p{L})(?:${places})|\\d ?(?:m²|m2|qm))(?: [\\p{L}\\d²]+){0,3}? (?:in|à|n[ëe]) (?!de[rmn] )(${TOWN})`,
    "giu",
  );
/** "Unsere Büros in Kassel", "une boulangerie à Fribourg", "3.5 Zimmer 85 m² in Bern", "zyrat tona në Prishtinë" */
const SHOP_IN = knownIn(SHOP);
/** "Per oborrin tem ne peje", as it is dictated */
const HOME_OR_SHOP_IN = knownIn(
  `${SHOP}|${HOME}|(?:unser|mein)\\p{L}* (?:haus|wohnung|garten)|(?:mon|notre) jardin`,
);

function townBehind(message: string, { found, index }: Found<string>): string | undefined {
  const rest = message.slice(index + found.length);
  const form = DICTATED.test(found) ? /^ in (\p{L}{4,})/u : BEHIND_STREET;
  const before = message.slice(0, index);
  const [, within, behind] = form.exec(rest) ?? BEFORE_STREET.exec(before) ?? [];
  const town = within ?? behind ?? townBelow(before, rest);
  // "9 rue du Stade à Muret": it isn't a wall there.
  const isSure = within && /^\p{Lu}/u.test(within) && !namesPlace(norm(within));
  return town && (isSure || isTown(town)) ? capital(town) : undefined;
}

/** "Hauptstr. 8, Küche". But Markus is no misspelt "Markise". */
export function isTown(written: string): boolean {
  const word = norm(written.replace(/^Bad /u, ""));
  const service = serviceIn(word);
  const isMistyped = service !== null && !isSpelt(word, service);
  const isPlace = namesPlace(word) && word !== "baden";
  if (GIVEN_NAME.test(written)) return true;
  return !isPlace && (isMistyped || !isThing(word)) && !says("thanks", word);
}
/** First names that are also words for things: light, stones, snow */
const GIVEN_NAME = /^(?:Lisa|Pierre|Drita|Dafina|Lule|Bora|Guri)$/;

/** "Mozartstraße 9 in 55118 mainz", as it is dictated */
const withCapitals = (message: string) =>
  message
    .replace(HOUSE_SAID, (said) => (isNumber(norm(said)) ? String(numberOf(norm(said))) : said))
    .replace(SMALL_ADDRESS, (_, street, zip, town) => `${capital(street)}, ${zip} ${capital(town)}`)
    .replace(SMALL_TOWN, (said, zip, town) =>
      isPostcodeOf(zip, town) ? `${zip} ${capital(town)}` : said,
    );
/** "Mühlenstraße sieben in Lüneburg" */
const HOUSE_SAID =
  /(?<=\p{L}(?:stra(?:ss|ß)e|gasse|weg) )\p{L}{3,}(?=\s*(?:[,.\n]|$)| in \p{L}| \d{4,5} )/giu;
/** "84503 altötting" */
const SMALL_TOWN = /(?<![\p{L}\d.,])(\d{4,5}) (\p{Ll}{3,})(?!\p{L})/gu;
const SMALL_ADDRESS =
  /(?<!\p{L})(\p{Ll}{3,}(?:stra(?:ss|ß)e|gasse|weg|platz|allee) \d{1,3}[a-f]?),? (?:in )?(\d{4,5}) (\p{Ll}{3,})/gu;

/** "Hans Velani • Hauptstr. 5 • 8000 Zürich": what stands in one line, as if it had commas */
const withCommas = (message: string) =>
  message.replace(/^.*\S[ \t]+[•·|/–-][ \t].*$/gmu, (line) => {
    const parts = line.split(BETWEEN);
    return parts.some(isOnlyAddress) ? parts.join(", ") : line;
  });
/** But "0781 / 12 34 56" is one number. */
const BETWEEN =
  /(?<=\S)(?!(?<=(?<!\d)0\d{2,4})[ \t]+[/–-][ \t]+\d)[ \t]+[•·|/–-][ \t]+(?!\d{1,4}[ \t]*$)/u;
const isOnlyAddress = (part: string) =>
  [phoneIn(part), EMAIL.exec(part)?.[0], streetsIn(part)[0]?.found].includes(part) ||
  placesIn(part).some(({ found: { city } }) => /^\P{Ll}*\d{4}/u.test(part) && part.endsWith(city));

/** 'Restaurant "Zur Linde"' is called Restaurant Zur Linde. */
const QUOTED = new RegExp(
  `(?<=(?<!\\p{L})(?:${KINDS}|${FORM_FIRST}) )["„“«][ ]?(\\p{L}[^"”“»\\n]{1,40}?)[ ]?["”“»]`,
  "giu",
);

export const withPlainAddress = (message: string) =>
  withCommas(withCapitals(message.replace(QUOTED, "$1")));

// ---- Street ----

/** "In der gartenstraße 5 in fulda" */
const DICTATED = /^\p{Ll}{3,}(?:stra(?:ss|ß)e|gasse) /u;

const WAYS = "stra(?:ss|ß)e|str\\.?|weg|gasse|platz|allee|ring|damm|ufer|halde|rain|steig|chaussee";
/** "12", "4a", "4 B", "4-8", but neither "30 cm" nor "3eme etage" */
const HOUSE =
  "\\d{1,4}(?:(?:[ ]?[a-k]|[A-K]|[ ][A-K](?![.-]))(?![\\p{L}\\d²³])|[-–/]\\d{1,3})?(?![\\d²³]|[.,]\\d|[ ]?[cm]?m(?!\\p{L})|(?:[èe]me|[èe]re?|e [ée]tage)(?!\\p{L}))";
/** Whatever it is called: "Am Hang 3". */
const ABOVE_PLACE = new RegExp(
  `(?:^|[\\n,:.;])\\s*(\\p{Lu}[\\p{L}'’-]*(?:[ ][\\p{L}'’.-]+){0,4}[ ]${HOUSE})[\\s,]*(?:(?:D|CH|F|A|FL)-)?$`,
  "u",
);
/** Also behind a name: "Jens Otto Am Hang 3". */
const AT_PLACE = new RegExp(
  `(?<!\\p{L})((?:Am|Im|Zum|Zur|An|Auf)[ ](?:de[rmn][ ])?\\p{Lu}[\\p{L}-]+[ ]${HOUSE})[\\s,]*$`,
  "u",
);
/** "Mainzer Landstrasse", but not "Josef Huber Kirchplatz" */
const OLD =
  "(?:(?:Alt|Neu|Ober|Unter|Hinter|Vorder)e[rs]?|Am|Im|\\p{Lu}\\p{L}+er(?= (?:Land|Heer|Ring)))[ ]";
const RUES = stems(`
  rue, chemin, ch\\., av(?:enue|\\.), route, rte, place, boulevard, bulevardi?n?, bul\\., bd, allée, impasse, quai, cours, square, passage, ruelle, venelle,
  sentier, montée, faubourg, hameau, lotissement, résidence, promenade, esplanade, rrug(?:a|[ëe]n), rr\\.`);
const RUE = `(?:${RUES.flatMap((word) => [word, capital(word), word.toUpperCase()]).join("|")})`;
/** Ends no sentence: "rue du Dr. Roux", but "rue du Four. Merci" */
const SHORTENED = "(?<=(?<!\\p{L})(?:Ste?|Dr|Prof|G[ae]l|G[ée]n|Mal|Cdt|Pdt|\\p{Lu}))";
/** "Rue du 8 Mai 1945", "Rruga 28 Nëntori" */
const DAY =
  "(?<=(?: d[ue]|DU|[Rr]ruga|[Bb]ulevardi|[Ss]heshi) )\\d{1,2}(?:er)?[ -]\\p{L}{3,}(?:[ -]1[89]\\d\\d(?!\\d))?";
const OF_RUE = `(?:[\\p{L}'’ -]|${SHORTENED}\\.|${DAY}){2,40}`;
const BEFORE_RUE = "\\d{1,4}(?:[ ]?(?:bis|ter|BIS|TER|[a-dA-D]))?,?[ ]";
/** "Bahnhofstr. 9 89073 Ulm", "Am Hang 3 89073 Ulm", "5 allée des Pins 33700 Pessac" */
const BEHIND_HOUSE = new RegExp(
  `(?:\\p{L}(?:${WAYS})|(?<!\\p{L})(?:Am|Im|Zum|Zur|An|Auf|${RUE})[ ]${OF_RUE})[ ]*${HOUSE}[ ]+$|(?<!\\p{L})${RUE}[ ]${OF_RUE}$`,
  "u",
);
/** Quarters of Prishtina, where houses have a number but no street */
const QUARTER = oneOf(`
  [Ll]agj(?:j?[ae]|ja e|\\.) \\p{Lu}\\p{L}+, Ulpian[aëe], Dardani[aëe]?, Bregu i Diellit, Arb[ëe]ri[aë]?, Velani[aë]?, Kalabri[aë]?, Lakrisht[ëe],
  Dragodan, Mati`);
const STREETS = [
  // "Ulpiana D-7, Prishtinë"
  `(?<!\\p{L})${QUARTER},?[ ](?:\\p{Lu}[ -]?\\d{1,3}(?![\\d²³])|${HOUSE})(?=\\s*(?:[,.;\\n]|$))`,
  // "Hauptstrasse 12", "Alte Landstrasse 7"
  `(?<!\\p{L})(?:${OLD})?\\p{Lu}[\\p{L}.'’-]*(?<=\\p{L})(?:${WAYS})[ ]*${HOUSE}`,
  // "In der gartenstraße 5"
  `(?<!\\p{L})\\p{Ll}{3,}(?:stra(?:ss|ß)e|gasse)[ ]${HOUSE}`,
  // "Berliner Str. 4a", "Karl-Marx-Str. 7", "St. Galler Strasse 12"
  `(?<!\\p{L})(?:(?:(?:St|Dr|Prof)\\.|Sankt|Bad)[ -]{1,2})?\\p{Lu}[\\p{L}-]+[ -](?:Str(?:\\.|asse|aße)?|Weg|Gasse|Allee|Platz)[ ]*${HOUSE}`,
  // "Am Bach 2", on its own
  `(?<=(?:^|[\\n,:])[ ]*)(?:Am|Im|Zum|Zur)[ ]\\p{Lu}\\p{L}+[ ]${HOUSE}(?=\\s*(?:,|$)|[ ]in[ ]${CAPITAL}[\\s.]*$)`,
  // "Rruga Agim Ramadani, Prishtinë"
  `(?<=(?:^|[,\\n])[ ]*)(?:[Rr]ruga|[Rr]r\\.|[Bb]ulevardi|[Ss]heshi)[ ]\\p{Lu}[\\p{L}'’ ]{0,30}(?:[ ]${HOUSE})?(?=,[ ]${TOWN}[\\s.]*$)`,
  // "Fshati Llapushnik, Drenas"
  `(?<=(?:^|[,.:!?\\n])[ ]*)(?:[Ff]sh(?:ati|\\.)|[Ll]agj(?:j?[ae]|ja e|\\.))[ ]\\p{Lu}\\p{L}+(?=,[ ]${TOWN}\\s*(?:[.;!?]|$))`,
  // "Lagjja Dardania, hyrja 3, kati 4", "Rruga B, hyrja 3"
  `(?<!\\p{L})(?:[Rr]ruga|[Rr]r\\.|[Ll]agj(?:j?[ae]|\\.))[ ]\\p{Lu}[\\p{L} ]{0,30}(?:,? (?:[Nn]r\\.?|[Hh]yrja|[Kk]ati|[Bb]anesa|[Nn]d[ëe]rtesa|[Oo]bjekti) ?\\p{L}?\\d{0,3})+`,
  // "Immeuble Beauregard 3 à Neuchâtel", "im Haus Sonnenhof 3, Thun"
  `(?<=(?<!\\p{L})(?:[Ii]mmeuble|[Rr]ésidence|[Mm]aison|[Hh]aus|[Ll]iegenschaft|[Oo]bjekt|[Nn]dërtes[aë]|[Oo]bjekti[tn]?)[ ])\\p{Lu}[\\p{L}'’ -]{2,30}[ ]${HOUSE}(?=(?:,| in| à| n[ëe])[ ]\\p{Lu})`,
  // "12 bis, rue du Moulin", "3 rue Pasteur à Angers"
  `(?<![\\p{L}\\d]|\\d )${BEFORE_RUE}${RUE}[ ]${OF_RUE}?(?=[ ]*(?:$|[\\n,;|/•·–!?]|(?!${DAY})\\d|-[ ])|(?!${SHORTENED})\\.|[ ]à[ ]\\p{Lu})`,
  // "C'est Michel du chemin des Vignes"
  `(?<=(?<!\\p{L})[Cc]['’]est (?:\\p{Lu}\\p{L}+[ ]){1,2}(?:du|de la|de l['’])[ ]?)${RUE}[ ]${OF_RUE}?(?=[,.!?\\n]|$)`,
  // "Notre boutique rue Sainte-Catherine à Bordeaux", "im Laden an der Bahnhofstrasse in Zug"
  `(?<!\\p{L}|sur (?:la |le |l['’]))${RUE}[ ](?:(?:de la|du|des|de|e)[ ]|(?:de )?[ld]['’])?${CAPITAL}(?:[ ]${CAPITAL})*(?=[ ](?:à|n[ëe])[ ]\\p{Lu})`,
  `(?<=[ ](?:an|in)[ ]der[ ])\\p{Lu}\\p{L}+(?:stra(?:ss|ß)e|gasse)(?=[ ]in[ ]\\p{Lu})`,
  // "Rue du Moulin 12", "Rruga e Drinit nr. 5"
  `(?<!\\p{L})${RUE}[ ]${OF_RUE}?[ ](?!${DAY})(?:[Nn]r\\.?[ ])?${HOUSE}(?! \\p{Ll}{4})`,
  // "18 Grand-Rue", "5, Grand'Rue"
  `(?<![\\p{L}\\d]|\\d )${BEFORE_RUE}(?:[Gg]rande?|[Pp]etite|[Hh]aute|[Bb]asse)[ '’-][Rr]ue(?![\\p{L}-])`,
].map((form) => quick(new RegExp(form, "gmu")));

const streetsIn = remembered((message): readonly Found<string>[] => {
  const all = STREETS.flatMap((form) =>
    [...message.matchAll(form)].flatMap(({ 0: street, index }) => {
      // "Gartenweg 12 m" and "Stellplatz 5 pflastern" are work.
      const rest = message.slice(index, index + street.length + 12).split("\n")[0] ?? "";
      const thing = NAMED.exec(street)?.slice(1).find(Boolean);
      const isWork =
        (GROUNDS.test(street) && !isBelowName(message, index, street)) ||
        (thing && !isTown(thing)) ||
        figuresIn(rest).some(({ unit, from }) => unit && from < street.length);
      return isWork ? [] : [{ found: street.trim().replace(/,$/, ""), index }];
    }),
  );
  // "12 rue Pasteur 3" is one.
  const isPart = ({ index }: Found<string>) =>
    all.some((it) => it.index < index && index < it.index + it.found.length);
  return all.filter((it) => !isPart(it)).sort((a, b) => a.index - b.index);
});

/** "Im Haus Küche 3" is no street either. */
const NAMED = new RegExp(`^(?:(?:Am|Im|Zum|Zur) (\\p{L}+) |(\\p{L}+)(?<!${WAYS}) \\d)`, "u");
/** "Anna Keller, Kiesweg 12", but not "Herr Keller, Parkplatz 5 neu markieren" */
function isBelowName(message: string, at: number, street: string): boolean {
  const [, name = "", first = ""] = NAME_ABOVE.exec(message.slice(0, at)) ?? [];
  if (!/^ *(?:[,.;\n]|$)/.test(message.slice(at + street.length))) return false;
  return name.search(TITLED) === 0 || (first !== "" && isTown(first) && !isTalk(first));
}
const NAME_ABOVE = new RegExp(`(?<!\\p{L})((${PERSON}) ${PERSON})(?:,|\\s*\\n)\\s*$`, "u");
const GROUNDS = /^(?:park|stell|sitz|spiel|lager)platz|^(?:geh|kies|platten|zufahrts)weg/iu;

/** The one right before a postcode. */
function streetAbove(before: string): string | undefined {
  // "Am Stadtpark 1–9 in 90409 Nürnberg"
  const above = before
    .split("\n")
    .slice(-2)
    .join("\n")
    .replace(/ (?:in|à|n[ëe]) $/, "");
  const named = [AT_PLACE, ABOVE_PLACE, NO_NUMBER, INDUSTRY, RUE_ONLY].map(
    (form) => form.exec(above)?.[1],
  );
  const [, numbered, thing = ""] = NUMBERED.exec(above) ?? [];
  return (
    streetsIn(above).at(-1)?.found ?? named.find(Boolean) ?? (isTown(thing) ? numbered : undefined)
  );
}
/** "Postfach", "Lieu-dit La Borie", "Le Bourg", "Résidence Les Cèdres, Bât. C" */
const NO_NUMBER =
  /(?:^|\n)((?:Postfach|Case postale|(?:Lieu-?dit|Hameau|Weiler|Chez|Les?|La|Aux?|Résidence|Domaine|Quartier|Lotissement|Immeuble) \p{Lu}[\p{L}'’ -]+(?:, ?(?:[Bb]ât|[Bb]at|[Ee]sc|[Aa]pp?t|[Ee]ntrée)\p{L}*\.? ?[\p{L}\d]{1,3})?))[\s,]*$/u;
/** "Industriegebiet Nord", "Zona Industriale", "ZI de la Plaine" */
const INDUSTRY =
  /(?:^|[\n,])\s*((?:(?:Industrie|Gewerbe)(?:gebiet|park|zone)|Zona [Ii]ndustriale|Zone (?:[Ii]ndustrielle|[Aa]rtisanale|d['’]activités?)|Z\.?[AI]\.?)(?: (?:de |du |des |la |les? |[ld]['’])*\p{Lu}[\p{L}'’-]*){0,3})[\s,]*$/u;
/** "Route de la Plage, 34300 Agde" */
const RUE_ONLY = new RegExp(`(?:^|[\\n,])\\s*(${RUE}[ ]${OF_RUE})[\\s,]*$`, "u");
/** "2 venelle du Port", but not "4 portes" */
const NUMBERED =
  /(?:^|\n)(\d{1,4}(?: ?(?:bis|ter|[a-d]))?,? (\p{L}{4,})(?: (?:\p{L}{1,3}['’ ]){0,2}\p{Lu}[\p{L}'’-]+){1,9})[\s,]*$/u;

/** "12 rue des Lilas Lyon", but not "12 rue de Lyon": nothing else tells where the name of the street ends. */
function townAtEnd(written: string): { street: string; city: string } | undefined {
  const [, street = "", city = ""] = BEHIND_RUE.exec(written) ?? [];
  return city ? { street, city: capital(city) } : undefined;
}
const BEHIND_RUE = new RegExp(
  `^(\\d+\\S*(?: (?:bis|ter))?,? ${RUE} .*\\p{L}{2}(?<! (?:de|du|des|la|les?|et|aux?|sur|vieux)))[ ](${FRENCH})$`,
  "iu",
);
