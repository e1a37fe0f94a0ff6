// Who wrote a message: the address, the telephone and the name that stand in it.

import { joined } from "../base/text.ts";
import { figuresIn } from "./quantities.ts";
import { oneOf, stems } from "./text.ts";

/** Each part only when the message has it. */
export interface Contact {
  email?: string;
  phone?: string;
  zip?: string;
  city?: string;
  street?: string;
  /** "Herr", "Frau" or "Familie"; empty for a name without one. */
  salutation?: string;
  firstName?: string;
  lastName?: string;
  company?: string;
}

export function contact(message: string): Contact {
  const place = placeIn(message);
  const found = {
    email: EMAIL.exec(message)?.[0],
    phone: phoneIn(message),
    ...place,
    street: streetIn(message, place.zip),
    ...personIn(message),
    company: companyIn(message),
  };
  return Object.fromEntries(Object.entries(found).filter(([, value]) => value !== undefined));
}

/** The rest of the message; where an address stood, a line ends. */
export function withoutAddress(
  message: string,
  { email, phone, zip, city, street }: Contact,
): string {
  const parts = [email, phone, street, zip && `${zip} ${city}`];
  return parts.reduce<string>((text, part) => {
    if (!part) return text;
    const escaped = part.replace(/[.*+?^${}()|[\]\\]/g, "\\$&").replace(/\s+/g, "\\s+");
    // "Die Klingel im Haus Blumenweg 7 ist defekt"
    return text.replace(new RegExp(`${escaped}( ?(?:\\p{Ll}|:))?`, "gu"), (_, more = "\n") => more);
  }, message);
}

const EMAIL = /(?<![\w.+-])[\w.+-]+@[\w-]+(?:\.[\w-]+)+/;

// ---- Telephone ----

const BLANK = "[ \\t\\u00a0\\u202f]";
const PHONE = new RegExp(
  `(?<![\\p{L}\\d.,+])(?:\\+|00|\\(?0)\\d?(?:\\d|${BLANK}|[()/.-]){6,20}\\d(?!\\d|[.,]\\d)`,
  "gu",
);
const DATE = /^\d{1,2}\.\s?\d{1,2}\.\s?\d{2,4}(?!\.?\d)/;

function phoneIn(message: string): string | undefined {
  for (const [number] of message.matchAll(PHONE)) {
    const digits = number.replace(/\D/g, "").length;
    if (digits < 9 || digits > 15 || DATE.test(number)) continue;
    return number.replace(/\s+/g, " ").trim();
  }
  return undefined;
}

// ---- Postcode and city ----

const CAPITAL = "\\p{Lu}[\\p{L}'’-]+";
const NO_CITY = `(?!(?:${stems(`
  Tel, Telefon, Natel, Handy, Mobil, Mobile, Deutschland, Schweiz, Suisse, France, Frankreich, Germany, Zvicer,
  Gjermani, Euro, Eur, CHF, Fr, Franken, Stk, Stück, Stunden, Uhr, Meter, Quadratmeter, Liter, Kilo, Tonnen, E-Mail,
  Email, Mail`).join("|")})(?![\\p{L}-]))`;
const PLACE = new RegExp(
  `(?<![\\p{L}\\d.,'’+/-])(?:(?:D|CH|F|A|FL)-)?(\\d{4,5})${BLANK}+${NO_CITY}((?:Ste?\\.? )?${CAPITAL}(?:[ ]${NO_CITY}${CAPITAL})?)`,
  "gu",
);
/** What stands before a postcode that is one: a line, a comma, a street, a word such as "in". */
const BEFORE_PLACE =
  /(?:^|[\n,;(·|]|(?<!\p{L})(?:rue|avenue|chemin|route|boulevard|place|quai) [\p{L}'’ -]{2,40}|(?<!\p{L})(?:in|aus|nach|à|a|de|ne|në|nga))[ \t]*$/iu;

function placeIn(message: string): Pick<Contact, "zip" | "city"> {
  for (const { 1: zip, 2: city, index } of message.matchAll(PLACE)) {
    const before = message.slice(Math.max(0, index - 50), index);
    if (BEFORE_PLACE.test(before) || BEHIND_HOUSE.test(before)) return { zip, city };
  }
  return {};
}

// ---- Street ----

const KINDS =
  "stra(?:ss|ß)e|str\\.?|weg|gasse|platz|allee|ring|damm|ufer|halde|rain|steig|chaussee";
const HOUSE = "\\d{1,4}(?:[ ]?[a-k](?![\\p{L}\\d²³]))?(?![\\d²³]|[.,]\\d)";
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
const OLD = "(?:(?:Alt|Neu|Ober|Unter|Hinter|Vorder)e[rs]?|Am|Im|\\p{Lu}\\p{L}+er)[ ]";
const RUE = oneOf(`
  [Rr]ue, [Cc]hemin, [Cc]h\\., [Aa]v(?:enue|\\.), [Rr]oute, [Rr]te, [Pp]lace, [Bb]oulevard, [Bb]d, [Aa]llée, [Ii]mpasse,
  [Qq]uai, [Cc]ours, [Rr]ruga, [Rr]r\\.`);
/** "Bahnhofstr. 9 89073 Ulm", "Am Hang 3 89073 Ulm" */
const BEHIND_HOUSE = new RegExp(
  `(?:\\p{L}(?:${KINDS})|(?<!\\p{L})(?:Am|Im|Zum|Zur|An|Auf|${RUE})[ ][\\p{L}'’ .-]{2,40})[ ]*${HOUSE}[ ]+$`,
  "u",
);
const STREETS = [
  // "Hauptstrasse 12", "Alte Landstrasse 7"
  `(?<!\\p{L})(?:${OLD})?\\p{Lu}[\\p{L}.'’-]*(?<=\\p{L})(?:${KINDS})[ ]*${HOUSE}`,
  // "Berliner Str. 4a"
  `(?<!\\p{L})\\p{Lu}[\\p{L}-]+[ ](?:Str(?:\\.|asse|aße)|Gasse|Allee|Platz)[ ]*${HOUSE}`,
  // "12 bis, rue du Moulin"
  `(?<![\\p{L}\\d])\\d{1,4}(?:[ ]?(?:bis|ter|[a-d]))?,?[ ]${RUE}[ ][\\p{L}'’ .-]{2,40}(?=$|[\\n,;\\d])`,
  // "Rue du Moulin 12", "Rruga e Drinit 5"
  `(?<!\\p{L})${RUE}[ ][\\p{L}'’ .-]{2,40}?[ ]${HOUSE}(?! \\p{Ll}{4})`,
].map((form) => new RegExp(form, "gmu"));

/** The one above the postcode: others may tell where the work is. */
function streetIn(message: string, zip?: string): string | undefined {
  const above = zip ? message.slice(0, message.indexOf(zip)).split("\n").slice(-2).join("\n") : "";
  const nearest =
    (above && streetIn(above)) || AT_PLACE.exec(above)?.[1] || ABOVE_PLACE.exec(above)?.[1];
  if (nearest) return nearest;
  for (const form of STREETS) {
    for (const { 0: street, index } of message.matchAll(form)) {
      // "Gartenweg 12 m" is work.
      const rest = message.slice(index, index + street.length + 12).split("\n")[0] ?? "";
      if (!figuresIn(rest).some(({ unit }) => unit)) return street.trim().replace(/,$/, "");
    }
  }
  return undefined;
}

// ---- Person ----

const SALUTATIONS: Readonly<Record<string, string>> = {
  Herr: "Herr",
  Herrn: "Herr",
  "M. et Mme": "Familie",
  "Herr und Frau": "Familie",
  "M.": "Herr",
  Monsieur: "Herr",
  "Hr.": "Herr",
  Zoti: "Herr",
  Frau: "Frau",
  Mme: "Frau",
  Madame: "Frau",
  Zonja: "Frau",
  "Znj.": "Frau",
  Familie: "Familie",
  "Fam.": "Familie",
  Famille: "Familie",
  Familja: "Familie",
};
const PERSON = "\\p{Lu}(?:\\p{Ll}|['’]\\p{L})[\\p{L}'’-]*";
/** "Urs von Arx", "Jan van der Berg" */
const NOBLE = "(?:(?:von|van|zu|de|di)[ ](?:(?:der|den|la)[ ])?)";
const NAME = `(?:\\p{Lu}\\.[ -]?){0,2}${NOBLE}?${PERSON}(?:[ ]${NOBLE}?${PERSON}){0,2}`;
const DEGREES = "(?:(?:Prof|Dr|Ing|Mag|med|Dipl\\.-Ing)\\.[ ]+)*";
const TITLED = new RegExp(
  `(?<![\\p{L}])(${Object.keys(SALUTATIONS).join("|").replaceAll(".", "\\.")})[ ]+${DEGREES}(${NAME})`,
  "gu",
);
/** "Sehr geehrter Herr Weiss" is the firm, and "Ihre Nummer von Familie Krämer" names a neighbour. */
const ADDRESSED = new RegExp(
  `(?<!\\p{L})${oneOf(`
    geehrte[rs]?, liebe[rs]?, hallo, hoi, salü, guten (?:tag|morgen|abend), gr[üu]e?zi, bonjour, bonsoir, cher, chère,
    monsieur, p[ëe]rsh[ëe]ndetje, tung, mirdita, [ie] nderuar, an, für, bei, chez,
    (?:nummer|adresse|empfehlung|tipp) von`)}[ ,]*$`,
  "iu",
);

/** "Ich heisse Anna Keller", "hier ist …", "je m'appelle …" */
const INTRODUCED = new RegExp(
  `(?<!\\p{L})${oneOf(`
    [Mm]ein Name ist, [Ii]ch hei(?:ss|ß)e, [Hh]ier(?: ist| schreibt)?, [Ii]ch bin, [Jj]e m['’]appelle, [Jj]e suis, [Cc]['’]est, [Ii]ci,
    [Uu]n[ëe] jam, [Jj]am, [Mm][ëe] quajn[ëe]`)}[ ]+(${CAPITAL}(?:[ ]${CAPITAL}){1,2})`,
  "u",
);

/** The head of a forwarded mail */
const FROM = new RegExp(`^(?:Von|De|From|Nga) ?: "?(${NAME})"?[ ]*(?:<|\\[|$)`, "mu");

const CLOSING = new RegExp(
  `(?<!\\p{L})${oneOf(`
    gr[üu]e?(?:ss|ß)(?:e|en|li)?, lg, vg, mfg, danke?, cordialement, salutations, remerciements, merci, avance, voraus,
    faleminderit, flm, respekt, t[ëe] fala, mir[ëe] u pafshim, t[ëe] mirat, bis dann, bis bald, à bientôt, bien à vous,
    bonne journée, bonne soirée, ciao`)}(?!\\p{L})[ ,.!]*`,
  "giu",
);
/** "Marie und Jonas Feldmann" */
const COUPLE = `(?:${PERSON}[ ](?:und|&|et|dhe)[ ])?`;
const PAIR = `${COUPLE}${NAME}`;
const SIGNED = new RegExp(`^(?:Dr\\.? |i\\. ?[AV]\\. )?(${PAIR})[ ]*(?=$|[,;·|(+]|0\\d|Tel)`, "u");

/** Behind the greeting at the end, in its line or the next, or above the address. */
function signedBy(message: string): string | undefined {
  const lines = message.split(/\s*\n\s*/).filter((line) => line && !COMPANY.test(line));
  const pairs = lines.map((line, at) => [line, lines[at + 1] ?? ""] as const).reverse();
  const { zip } = placeIn(message);
  const street = streetIn(message, zip);
  for (const [line, next] of pairs) {
    const closing = [...line.matchAll(CLOSING)].at(-1);
    if (!closing) continue;
    const behind = line.slice(closing.index + closing[0].length);
    // "Gruss Jens Otto Am Hang 3"
    const [signed = ""] = (behind || next).split(street ?? "\n");
    const name = nameAt(SIGNED, signed);
    if (name) return name;
  }
  for (const [line, next] of pairs) {
    const name = nameAt(SIGNED, line);
    if (name?.includes(" ") && (streetIn(next) || placeIn(next).zip || phoneIn(next))) return name;
  }
  // "Merci vilmal, Trudi Ammann, Oberdorfstrass 3, 8810 Horgen"
  for (const place of [street, zip, phoneIn(message)]) {
    const before = place && message.slice(0, message.indexOf(place)).replace(LABEL, "");
    const name = before && nameAt(ENDED, before);
    if (name) return name;
  }
  // "… bis morgen. Besa Morina, besa@example.com"
  const end = message.replace(EMAIL, "").replace(PHONE, "").trimEnd();
  return nameAt(ENDED, end);
}

/** What also begins with capitals where a name may stand: "Beste Grüsse", "Vielen Dank". */
const NO_NAME = new RegExp(
  `(?<!\\p{L})${oneOf(`
    gr[üu]e?(?:ss|ß)(?:e|en|li)?, dank, danke, merci, dir, euch, ihnen, tag, abend, woche, wochenende, feierabend, keine?,
    bitte, postfach, assisten[zt]\\p{L}*, gesch[äa]ftsf?\\p{L}*, \\p{L}*leit(?:er|erin|ung), sekretariat, \\p{L}*verwaltung, stiftung,
    genossenschaft, verein, \\p{L}*b[üu]ro, bureau, restaurant, hotel, praxis, boutique, s[àa]rl, gmbh, ag, sas?, kg, gemeinde, schule, fondation, direktor,
    directeur, directrice, gérante?, bonne, journée, soirée, salutations, telefon, tel, faleminderit`)}(?!\\p{L})`,
  "iu",
);

/** "Im Treppenhaus" */
const NO_BEGINNING = /^(?:Die|Der|Das|Ihre?|I[mn]|A[mn]|Auf|Beim?|Für|Le|La|Les|Votre|Dans|Au) /;

function nameAt(form: RegExp, text: string): string | undefined {
  const name = form.exec(text)?.[1];
  return name && !NO_NAME.test(name) && !NO_BEGINNING.test(name) ? name : undefined;
}

const LABEL = /[\s,]*(?:(?:tel(?:efon)?|natel|handy|mobile?|t[ée]l)\b[.:]*)?\s*$/iu;
const ENDED = new RegExp(
  `[.!?,:]\\s+(?:Dipl\\.-Ing\\.[ ]|Dr\\.[ ])?(${COUPLE}${PERSON}[ ]${PERSON})(?:, ${CAPITAL})?[\\s,.]*$`,
  "u",
);

const GERMAN = /(?<!\p{L})(?:gr[uü](?:ss|ß)e?|danke?|bitte|und|wir|ich)(?!\p{L})/iu;

function personIn(message: string): Pick<Contact, "salutation" | "firstName" | "lastName"> {
  for (const { 1: title = "", 2: name = "", index } of message.matchAll(TITLED)) {
    if (ADDRESSED.test(message.slice(Math.max(0, index - 20), index))) continue;
    // In a German letter it is the beginning of a first name.
    const isInitial = title === "M." && GERMAN.test(message);
    if (isInitial) return { salutation: "", ...namesOf(`M. ${name}`) };
    return { salutation: SALUTATIONS[title], ...namesOf(name) };
  }
  const name = INTRODUCED.exec(message)?.[1] ?? signedBy(message) ?? nameAt(FROM, message);
  return name ? { salutation: "", ...namesOf(name) } : {};
}

/** A line of its own, below the text. */
const COMPANY =
  /^(?!.*(?:geehrte|hallo|guten|bonjour))\p{Lu}.{1,60}(?<!\p{L})(?:GmbH|mbH|AG|KG|eG|GbR|OHG|UG|e\. ?V\.|SA|SAS|SARL|Sàrl|Sh\.p\.k\.?)(?: & Co\. ?KG)?$/u;

function companyIn(message: string): string | undefined {
  const [, ...parts] = message
    .split(/\s*\n\s*|,\s+|(?<=(?:\p{L}{3}|\d{2}|m²)\.)\s+/u)
    .filter(Boolean);
  return parts
    .findLast((part) => COMPANY.test(part))
    ?.replace(/^\p{L}+:\s*|^(?:.*\s)?Firma\s+/u, "");
}

const LAST_NAME = new RegExp(`^(?:(.+?)[ ])??(${NOBLE}?[^ ]+)$`, "u");

function namesOf(name: string): Pick<Contact, "firstName" | "lastName"> {
  const [, firstName, lastName] = LAST_NAME.exec(name) ?? [];
  return { firstName, lastName };
}

export const nameOf = ({ firstName, lastName }: Contact) => joined(" ", firstName, lastName);
