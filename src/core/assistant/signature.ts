// Who signed a message: a person, a couple or a company.

import { joined } from "../base/text.ts";
import {
  addressIn,
  CAPITAL,
  capital,
  EMAIL,
  GREETED,
  isTown,
  namesAddress,
  PHONE,
  phoneIn,
  TOWN,
} from "./address.ts";
import type { Contact } from "./contact.ts";
import { QUALITIES, says, TALK } from "./lexicon.ts";
import { norm, oneOf } from "./text.ts";
import { STOP } from "./words.ts";

type Person = Pick<Contact, "salutation" | "firstName" | "lastName">;

/** The town only when it stands behind the name. */
export function signatureIn(message: string): Person & Pick<Contact, "company" | "city"> {
  const letter = apart(written(message));
  const named = companyIn(letter);
  // "Atelier Besson" is nobody's name.
  const person = personIn(named ? letter.replace(named, "") : letter);
  const company = named ?? ownShop(letter, person);
  return { ...person, company, city: townOf(letter, nameOf(person)) ?? townOf(letter, company) };
}

/** "Josef Huber Kirchplatz 4", as it is dictated: the street begins a line of its own. */
function apart(letter: string): string {
  const { street } = addressIn(letter);
  const at = street ? letter.indexOf(` ${street}`) : -1;
  return /\p{Lu}\p{Ll}+$/u.test(letter.slice(0, Math.max(0, at)))
    ? `${letter.slice(0, at)}\n${letter.slice(at + 1)}`
    : letter;
}

export const nameOf = ({ firstName, lastName }: Contact) => joined(" ", firstName, lastName);

/** "Christine Aubert, Neuchâtel", "Beat Kunz aus Olten", "Café de la Poste à Yverdon" */
function townOf(letter: string, name = ""): string | undefined {
  if (!name) return undefined;
  const at = letter.lastIndexOf(name);
  const behind = BEHIND_NAME.exec(letter.slice(at + name.length))
    ?.slice(1)
    .find(Boolean);
  const before = BEFORE_NAME.exec(letter.slice(0, Math.max(0, at)))?.[1];
  const town = (behind ?? before)?.replace(ENDING, "");
  const isColour = town !== undefined && says("colour", town);
  return town && isTown(town) && !isColour && !NO_NAME.test(town) ? town : undefined;
}
/** "Nga Winterthuri", "prej Winterthurit" */
const ENDING = /(?<=\p{Lu}\p{L}+[gkh])ut$|(?<=\p{L}{4}[^aeiouy])(?:it?|ut)$|-\p{Ll}{1,2}$/u;
const BEHIND_NAME = new RegExp(
  [
    `^(?:it|ut)?,?[ ](?:aus|us|in|à|de|nga|prej|n[ëe])[ ](${TOWN})`,
    `^,[ ](${TOWN})(?=[.!\\s]*(?:\\n|$))`,
    // On a line of its own, at the end
    `^[ ]*\\n\\s*(${TOWN})(?=[.!\\s]*(?:$|\\n\\s*(?:[Tt][eé]l|[+\\d]|\\S+@)))`,
  ].join("|"),
  "u",
);

/** "Grüsse aus Basel, Reto" */
const BEFORE_NAME = new RegExp(`[ ](?:aus|us|de|nga|prej)[ ](${TOWN})[ ,.!\\n]*$`, "u");

// ---- Names in small letters ----

/** As they are dictated, or typed in a chat */
const SMALL = [
  /(?<=(?<!\p{L})(?:mein name ist|ich hei(?:ss|ß)e|je m['’]appelle|m[ëe] quajn[ëe]|quhem|emri im [ëeoa]sht[ëe]?) )\p{Ll}{3,}(?: \p{Ll}{3,})?/giu,
  // "Hier ist frau keller"
  /(?<=(?<!\p{L})(?:hier ist|c['’]est|jam) (?:(?:der|die) )?(?:herr|frau|familie|monsieur|madame|zoti|zonja) )\p{Ll}{3,}/giu,
  // "Jam fatmire berisha nga gossau", "hier ist der thomas berger ich bräuchte", "sie heißt erika weber"
  /(?<=(?<!\p{L})(?:hier ist|^\P{N}{0,25}hier|ici|jam|k[ëe]?tu) (?:(?:der|die) )?)\p{Ll}{3,} \p{Ll}{3,}(?= (?:(?:nga|prej|aus|de) (?!de[mnr] )\p{L}{3}|(?:ich|wir|je|nous|on|po|dua|kam|kemi|na|me)(?!\p{L})))/giu,
  /(?<=(?<!\p{L})(?:(?:sie|er) hei(?:ss|ß)t|(?:elle|il) s['’]appelle|quhet) )\p{Ll}{3,} \p{Ll}{3,}/giu,
  /(?<=(?<!\p{L})(?:hier(?: ist)?|ici|jam|k[ëe]?tu) (?:\p{Ll}+ )?\p{Lu}\p{Ll}+(?: \p{Lu}\p{Ll}+)? (?:nga|prej|aus|de) )(?:(?:sankt|st\.?|sh[ëe]n|bad|la|le) )?\p{Ll}{3,}/gu,
  // "Danke tobi"
  /(?<=(?<!\p{L})(?:[Dd]anke|[Mm]erci|[Ff]aleminderit),? )\p{Ll}{3,}(?=[\s.!]*$)/gu,
  // "Grüße ben"
  /(?<=(?<!\p{L})(?:gr[uü](?:ss|ß)e?|lg|vg|mfg|flm|me t[ëe] mira|cordialement),? (?:(?:aus|us|nga|de) \p{L}+,? )?)\p{Ll}{3,}(?: \p{Ll}{3,})?(?=[\s.!]*$)/giu,
  // "Vg sabine klein, offenburg"
  /(?<=(?<!\p{L})(?:gr[uü](?:ss|ß)e?|lg|vg|mfg|flm|cordialement),? )\p{Ll}{3,} \p{Ll}{3,}(?=, \p{L}{3,}[\s.!]*$)/giu,
];

export const LEGAL_FORM =
  "(?:g?GmbH|mbH|AG|KG|eG|GbR|OHG|UG|SE|PartG(?: ?mbB)?|mbB|e\\. ?[VK]\\.?|e\\. ?K(?:fr|fm)\\.?|Ltd\\.?|SA|SASU?|S[Aàa][Rr][Ll]|EURL|SNC|SCOP|SELARL|S[Hh]\\.?[Pp]\\.?[Kk]\\.?)";

/** "MARTIN Claire", on a line of its own */
const LAST_FIRST = /^(\p{Lu}{3,}) (\p{Lu}\p{Ll}+)$/gmu;
/** "Sylvie GARNIER", but not "Bau Kern GMBH" */
const LOUD = new RegExp(
  `(?<=(?<!\\p{L})(?:\\p{Lu}\\p{Ll}+|M\\.) )(?!(?:GMBH|SCI|${LEGAL_FORM})(?!\\p{L}))\\p{Lu}{3,}(?!\\p{L})`,
  "gu",
);

/** What somebody is, beside or below his name */
const JOBS = `
  assisten[zt]\\p{L}*, gesch[äa]ftsf?\\p{L}*, \\p{L}*leit(?:er|erin|ung), direktor, directeur, directrice, gérante?,
  archite[ck]t(?:e|in)?, hauswart\\p{L}*, hausmeister\\p{L}*, inhaber\\p{L}*, eigent[üu]mer\\p{L}*, \\p{L}*mieter(?:in)?,
  nachbar\\p{L}*, \\p{L}*(?:management|manager|manager?in|verwalter|verwalterin), einkauf, vertrieb, buchhaltung, comptab\\p{L}+,
  secr[ée]tai?r\\p{L}+, pr[ée]sident\\p{L}*, propri[ée]taire, responsable, drejt\\p{L}+, menaxh\\p{L}+, pronar\\p{L}*, sekretar\\p{L}*`;
/** "Architektin Maren Holthaus", on a line of its own */
const JOB_BEFORE = new RegExp(
  `(?<=^(?:(?:Dipl|Dr|Prof)\\.(?:-Ing\\.)? )?)${oneOf(JOBS)} (?=${CAPITAL} ${CAPITAL}\\s*(?:$|,))`,
  "gimu",
);

const written = (message: string) =>
  SMALL.reduce(
    (text, small) =>
      text.replace(small, (name) =>
        name.replace(/\p{L}+/gu, (word, at: number) => {
          // "Mfg kevin lange"
          const isSurname =
            at > 0 && NAME_ENDS.test(text.split(name)[1] ?? "") && !NO_NAME.test(word);
          const isName = isTown(word) && (isSurname || !isTalk(word));
          return isName || PLACE_BEGINS.test(word) ? capital(word) : word;
        }),
      ),
    message
      .replace(LAST_FIRST, "$2 $1")
      .replace(LOUD, (name) => capital(name.toLowerCase()))
      .replace(JOB_BEFORE, ""),
  );

const NAME_ENDS = /^[\s.!]*(?:$|,| (?:und |et |dhe )?(?:ich|wir|je|nous|on|un[ëe])(?!\p{L}))/u;

/** "Sankt Gallen", "Bad Ragaz" */
const PLACE_BEGINS = /^(?:sankt|sh[ëe]n|bad)$/iu;

const isTalk = (word: string) =>
  [TALK, STOP].some((known) => known.has(norm(word))) || NO_NAME.test(word);

// ---- Companies ----

/** A line of its own, below the text. */
const COMPANY = new RegExp(
  `^(?!.*(?:geehrte|hallo|guten|bonjour))\\p{Lu}.{1,60}(?<!\\p{L})${LEGAL_FORM}(?: & Co\\. ?KG)?$`,
  "u",
);

/** What shops, offices and houses of several owners are called, which have no legal form */
const KINDS = oneOf(`
  \\p{L}*(?:verwaltung|b[üu]ro|praxis|kanzlei|handlung|werkstatt|gemeinschaft|genossenschaft|verein|stiftung|schule|apotheke|drogerie|salon|studio|laden|erei|erie|werke),
  (?:schuh|auto|mode|gast|m[öo]bel|kauf|sanit[äa]ts|pfarr)haus, gasthof, caf[ée], kafe\\p{L}*, restaurant,
  restorant\\p{L}*, hotel, h[ôo]tel, pension, bistro, garage, coiff\\p{L}+, kita, kindergarten, gemeinde, hv, (?:st)?weg, immo\\p{L}*, treuhand,
  ppe, r[ée]gie, cabinet, boutique, atelier, agence, bureau, copropri[ée]t[ée], syndic, fiduciaire, [ée]tude, pharmacie,
  association, fondation, [ée]cole, cr[èe]che, mairie, commune, sci, dyqani?, shkolla, farmaci\\p{L}*`);
const SHOP = new RegExp(
  `^${KINDS} |[ ]${oneOf(`
    [&+] (?:partner|s[öo]hne?|co|cie|fils|associ[ée]s)(?: \\p{L}\\p{L}+)?, immobilien, immobilier, treuhand, archite[ck]t\\p{L}*,
    \\p{L}*(?:technik|consulting|logistik|transporte|metallbau|holzbau|maschinenbau|medien|beratung|betrieb|anw[äa]lte|notare|versicherungen)`)}$`,
  "iu",
);
/** "Cabinet dentaire Dr Morel", "Café de la Poste" */
const OWN_NAME =
  "\\p{Lu}[\\p{L}'’-]*(?:[ ](?:d['’])?\\p{Ll}{5,})?(?:[ ](?:(?:de|du|des|la|le|les|zum|zur|am|im|für|pour|&|\\+|dhe|e)[ ])*\\p{Lu}[\\p{L}.'’-]*){1,4}";
const OWN = new RegExp(`^${OWN_NAME}$`, "u");
/** "Je suis gérante du Café de la Poste" */
const OWNED = new RegExp(
  `(?<!\\p{L})${oneOf(`
    (?:gérante?|propriétaire|patronne?) (?:du|de la), Inhaber(?:in)? (?:der|des|vom),
    [Ww]ir (?:sind|von)(?: de[rm]| das| die)?, (?:[Ii]ch bin|[Hh]ier(?: ist)?)(?: \\p{Lu}\\p{L}+)?(?: \\p{Lu}\\p{L}+)? (?:von der|vom), pour la(?= (?:copropriété|mairie|commune|crèche) ), für die(?= WEG),
    p[ëe]r(?= bashk[ëe]pronësinë)`)} ((?:mairie|commune|crèche) (?:de |du )?${CAPITAL}|(?:copropriété )?${OWN_NAME})`,
  "gu",
);

/** "Inhaber des Geschäfts „Moda Lira“" */
const QUOTED = new RegExp(
  `(?<!\\p{L})${oneOf(`
    [Ii]nhaber, [Bb]esitzer, [Gg]esch[äa]ftsf, [Gg][ée]rant, [Pp]ropri[ée]taire, [Pp]atron, [Rr]esponsable, [Pp]ronar, [Dd]rejtor`)}[^\\n.!?"„“«]{0,40}["„“«] ?(\\p{Lu}[^"”“»\\n]{1,40}?) ?["”“»]`,
  "u",
);

/** "Carolin Maurer / Blütenzauber Maurer / Marktplatz 6": beside her name and above her street stands her shop. */
function ownShop(letter: string, { lastName }: Person): string | undefined {
  if (!lastName) return undefined;
  const lines = letter.split(/\s*\n\s*/);
  return lines.find((line, at) => {
    const [shop = "", ...others] = line.split(" ");
    const isShop = !isTown(shop) || shop.length > LONGEST_FIRST_NAME;
    const isBeside = [lines[at - 1], lines[at + 1]].some((it) => it?.endsWith(` ${lastName}`));
    const isAbove = lines.slice(at + 1, at + 3).some(namesAddress);
    return others.at(-1) === lastName && OWN.test(line) && isShop && isBeside && isAbove;
  });
}
const LONGEST_FIRST_NAME = 10;

/** "Hier ist die Firma Kunz Elektro AG" */
const FIRM_HERE = new RegExp(
  `(?<!\\p{L})${oneOf(`
    [Hh]ier(?: ist| schreibt| spricht)?(?: die)?, [Ww]ir sind(?: die)?, [Ii]ci, [Nn]ous sommes, [Kk][ëe]?tu, [Jj]emi`)}(?: (?:Firma|firma|la société|l['’]entreprise))? (${CAPITAL}(?:[ ](?:& )?${CAPITAL}){0,3}[ ]${LEGAL_FORM})(?!\\p{L})`,
  "u",
);

const SIDE =
  / (?:nord|s[üu]d|ost|west|est|ouest|links|rechts|oben|unten|\p{L}*geschoss|gauche|droite)$/iu;

const SENT_TO =
  "(?:(?:[Oo]fferte|[Aa]ngebot|[Kk]ostenvoranschlag|[Rr]echnung)(?: bitte)? an(?: die| das)?|(?:[Dd]evis|[Oo]ffre|[Ff]acture) à(?: la)?)";
const PARTED = new RegExp(
  [
    "\\s*\\n\\s*|[,()]\\s*|: | – ",
    "(?<=(?:(?<!str)(?<=\\p{L}{3})|\\d{2}|m[²2]|\\d ?(?:qm|m|lfm|stk))\\.|[!?])\\s+",
    // "Kunz Elektro AG hier"
    `(?<=[ ]${LEGAL_FORM})\\s+(?=(?:hier|ici|k[ëe]?tu)(?!\\p{L}))`,
    // "Bitte Offerte an Immo Seetal AG"
    `(?<=${SENT_TO})\\s+(?=\\p{Lu})`,
  ].join("|"),
  "iu",
);

function companyIn(letter: string): string | undefined {
  // Who is addressed stands above the greeting, the sender there too, but before.
  const start = Math.max(0, letter.search(GREETED));
  const [head = ""] = letter.slice(0, start).trim().split("\n");
  const parts = `${head}\n${letter.slice(start)}`.split(PARTED).filter(Boolean);
  const isBeside = (part: string, at: number, is: (text: string) => boolean) =>
    parts.slice(Math.max(0, at - 2), at + 3).some((beside) => beside !== part && is(beside));
  const isLast = (part: string) =>
    letter.trimEnd().endsWith(part) &&
    /[.!?\n]\s*(?:\p{Lu}\p{L}+,\s*)?$/u.test(letter.slice(0, letter.lastIndexOf(part)));
  const isShop = (part: string, at: number) =>
    OWN.test(part) &&
    SHOP.test(part) &&
    (isBeside(part, at, namesAddress) ||
      // But "Büro Nord" is to be painted.
      (!SIDE.test(part) && (isBeside(part, at, isPerson) || isLast(part))));
  const signed = parts.findLast(
    (part, at) => (COMPANY.test(part) && (at > 0 || start > 0)) || isShop(part, at),
  );
  const owned = [...letter.matchAll(OWNED)].find(([, name = ""]) => SHOP.test(name))?.[1];
  // "… von der Hausverwaltung Nord. In der Lindenallee"
  return (
    signed?.replace(/^(?:.*\s)?Firma\s+/u, "") ??
    owned?.replace(/(?<=\p{L}{3})\..*$/u, "") ??
    QUOTED.exec(letter)?.[1] ??
    FIRM_HERE.exec(letter)?.[1]
  );
}

/** The firm itself, as it stands above the greeting of a letter */
export const addresseesIn = (message: string) =>
  message
    .slice(0, Math.max(0, message.search(GREETED)))
    .split("\n")
    .map((line) => line.trim())
    .filter((line) => COMPANY.test(line) && OWN.test(line));

// ---- Persons ----

const SALUTATIONS: Readonly<Record<string, string>> = {
  Herr: "Herr",
  Herrn: "Herr",
  "M. et Mme": "Familie",
  "Mr et Mme": "Familie",
  "Monsieur et Madame": "Familie",
  "Herr und Frau": "Familie",
  "M.": "Herr",
  "Mr.": "Herr",
  Mr: "Herr",
  Monsieur: "Herr",
  "Hr.": "Herr",
  Zoti: "Herr",
  "z.": "Herr",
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
/** "Olaf Brinkmann Tel 0172 334" */
const PERSON =
  "(?!(?:Tel|Telefon|Natel|Handy|Mobile?)(?!\\p{L}))\\p{Lu}(?:\\p{Ll}|['’]\\p{L})[\\p{L}'’-]*";
/** "Urs von Arx", "Jan van der Berg" */
const NOBLE = "(?:(?:von|van|zu|de|di|da|dos|das|del|della)[ ](?:(?:der|den|la)[ ])?)";
/** They don't also tell where somebody is from: "Anna da Silva". */
const FOREIGN = "(?:(?:van|da|dos|del|della)[ ](?:(?:der|den)[ ])?)";
/** "Vincent Le Goff", "Sandra Dos Santos" */
const BEGINS = "(?:Le|La|De|Du|Di|Da|Das|Dos|Dal|Dalla|Del|Della|Van|Von|El)[ ]";
const NAME = `(?:\\p{Lu}\\.[ -]?){0,2}${NOBLE}?${PERSON}(?:[ ]${NOBLE}?${PERSON}){0,2}`;
const DEGREES =
  "(?:(?:Prof|Dr|Ing|Mag|med|dent|vet|iur|phil|Dipl|Ark|Arch)\\.(?:-Ing\\.)?[ ]+|Dr[ ]|ETH[ ]|FH[ ])*";
/** "Monsieur", in speech also "monsieur" */
const TITLES = Object.keys(SALUTATIONS)
  .map((title) => title.replaceAll(".", "\\."))
  .map((title) =>
    /^\p{L}{4,}$/u.test(title) ? `[${title[0]}${title[0]?.toLowerCase()}]${title.slice(1)}` : title,
  )
  .join("|");
const TITLED = new RegExp(`(?<!\\p{L})((?:${TITLES})[ ]+${DEGREES}${NAME})`, "gu");
const isPerson = (text: string) =>
  text.search(TITLED) === 0 || nameAt(SIGNED, text)?.includes(" ") === true;

/** "Sehr geehrter Herr Weiss" is the firm, and "Ihre Nummer von Familie Krämer" names a neighbour. */
const ADDRESSED = new RegExp(
  `(?<!\\p{L})${oneOf(`
    geehrte[rs]?, liebe[rs]?, hallo, hoi, salü, guten (?:tag|morgen|abend), gr[üu]e?zi, bonjour, bonsoir, cher, chère,
    monsieur, p[ëe]rsh[ëe]ndetje, tung, mirdita, [ie] nderuar, an, für, bei, chez, meine?,
    (?:nummer|adresse|empfehlung|tipp) von, \\p{L}*mieter(?:in)?, nachbar(?:in)?, locataire, voisine?, qiramarr\\p{L}*,
    fqinj\\p{L}*`)}[ ,]*$`,
  "iu",
);

/** But "Offerte für Familie Müller" is that customer's, where nobody signed. */
const OFFERED =
  /(?<!\p{L})(?:offert|angebot|kostenvoranschlag|devis|offre|ofert)\p{L}* (?:bitte )?(?:für|pour|p[ëe]r) $/iu;
/** "Për banjën e Müllerit" */
const OWNER =
  /(?<!\p{L})p[ëe]r (?:banj|banes|sht?[ëe]?pi|kuzhin|zyr|dyqan)\p{L}* (?:e|t[ëe]) (\p{Lu}\p{Ll}{2,}?)(?:it|ut)(?!\p{L})/u;

/** "Ich heisse Anna", "hier ist der Thomas Berger", "jam Agron nga Prishtina", "c'est Sophie du 2e" */
const INTRODUCED = new RegExp(
  `(?<!\\p{L})(?:${oneOf(`
    [Mm]ein [Nn]ame ist, [Ii]ch hei(?:ss|ß)e, [Jj]e m['’]appelle, [Mm]on nom est, [Mm]oi c['’]est, [Mm][ëe] quajn[ëe], [Qq]uhem,
    [Hh]ier schreibt, [Hh]ier spricht, (?:[Ii]ch bin['’]?s?|[Hh]ier(?: ist)?)(?: die| der)?(?= \\p{L}+ (?:von|aus|vom) ), [Cc]['’]est moi, [Ee]mri im [ëeoa]sht[ëe]?,
    (?<=^|\\n|, )[Kk]ontakt:?`)}[ ]+(?=${CAPITAL})|${oneOf(`
    [Cc]['’]est, [Ii]ci, [Jj]am`)}[ ]+(?=${CAPITAL}(?:[,.]|[ ](?:du|de la)[ ]))|${oneOf(`
    [Hh]ier(?: ist)?(?: der| die)?, [Ii]ch bin(?: der| die)?, [Jj]e suis, [Cc]['’]est, [Ii]ci, [Uu]n[ëe] jam, [Jj]am,
    [Kk][ëe]?tu(?: [ëeoa]sht[ëe]?)?`)}[ ]+(?=${CAPITAL}[ ](?:\\p{Lu}|aus|nga|prej|${FOREIGN})))(${CAPITAL}(?:[ ]${FOREIGN}?${CAPITAL}){0,2})`,
  "u",
);
/** "Moin, Jan hier, …" */
const HERE = new RegExp(
  `(?:^|[,.!]\\s)(${CAPITAL}(?:[ ]${CAPITAL})?) (?:hier|ici|k[ëe]?tu)(?=[,.!\\n]| (?:aus|vom?|de|nga|prej) )`,
  "mu",
);
/** For whom somebody writes: "sie heisst Erika Weber" */
const CALLED = new RegExp(
  `(?<!\\p{L})(?:(?:[Ss]ie|[Ee]r) hei(?:ss|ß)t|(?:[Ee]lle|[Ii]l) s['’]appelle) (${CAPITAL}[ ]${CAPITAL})`,
  "u",
);

/** "Die Mieterin heisst Anna Weber, 079 123 45 67, Dorfweg 3": her telephone and address aren't the sender's. */
export const withoutOthers = (message: string) => message.replace(OTHER, " ");
const OTHER = new RegExp(
  `(?<!(?:[Ii]hr|[Vv]otre)e? )(?<!\\p{L})${oneOf(`
    \\p{L}*[Mm]ieter(?:in)?, [Nn]achbar(?:in)?, [Hh]auswart(?:in)?, [Ll]ocataire, [Vv]oisine?, [Cc]oncierge, [Gg]ardien(?:ne)?,
    [Ee]igent[üu]mer(?:in)?, [Pp]ropri[ée]taire, (?:[Kk]ontakt|[Aa]nsprechpartner(?:in)?) vor [Oo]rt, [Cc]ontact sur place,
    [Qq]iramarr\\p{L}*, [Ff]qinj\\p{L}*`)}[ ,:(]+(?:(?:ist|hei(?:ss|ß)t|est|s['’]appelle|quhet|[ëeoa]sht[ëe]?) )?(?:(?:${TITLES})[ ]+)?${CAPITAL}(?:[^\\n.!?]|[.](?!\\s+\\p{Lu}))*`,
  "gu",
);

/** The head of a forwarded mail */
const FROM = new RegExp(`^(?:Von|De|From|Nga) ?: "?(${NAME})"?[ ]*(?:<|\\[|$)`, "mu");

/** "Grüß Gott" begins letters. */
const CLOSING = new RegExp(
  `(?<!\\p{L})${oneOf(`
    gr[üu]e?(?:ss|ß)(?:e|en|li)?(?! (?:gott|dich|sie|euch)), lg, vg, mfg, danke?, voraus, bis (?:dann|bald|morgen), tsch[üu]ss, herzlich(?:st)?, alles (?:gute|liebe),
    hochachtungsvoll, schöne[ns]? (?:tag|abend|woche|wochenende), ciao, cordialement, cdl?t, salutations, sl?ts, remerciements,
    merci, avance, [àa] bient[ôo]t, [àa] plus, a\\+, bien à (?:vous|toi), amicalement, bises?, bisous, biz,
    bonne (?:journée|soirée|semaine|réception|fin de \\p{L}+), belle (?:journée|soirée), bon week-?end, faleminderit, flm,
    respekt, nderime?, t[ëe] fala, mir[ëe] u pafshim, t[ëe] mira(?:t|n)?, (?:t[ëe]|ju) p[ëe]rsh[ëe]ndes\\p{L}*, p[ëe]rsh[ëe]ndetje`)}(?!\\p{L})[ ,.!]*`,
  "giu",
);
/** "Grüsse aus Basel, Reto" */
const SENT_FROM = /^(?:aus|us|de|nga|prej) \p{Lu}[\p{L}-]+[ ,.!]*/u;
/** "Përshëndetje prej Arlindës", "prej Besimit" */
const SENT_BY = new RegExp(`^(?:nga|prej) (${CAPITAL})[\\s.!]*$`, "u");
/** "Flm flet, Genti", "merci beaucoup Léa" */
const MORE_THANKS =
  /^(?!(?:de|pour|fürs?|an|à|dass|wenn|si|p[ëe]r) )(?:\p{Ll}{2,}[ ,.!]+){1,2}(?=\p{Lu}\p{Ll}+(?:[\s.!]*$| \(| (?:aus|us|nga|prej|de) \p{Lu}))/u;
/** "Pershendetje zoti Gashi" also begins letters. */
const GREETING =
  /^\s*[Pp][ëe]rsh[ëe]ndetje(?:[ ,]+(?:[Zz]oti|[Zz]onja|[Zz]n?j?\.|(?:[ie]|t[ëe]) nderuar|\p{Lu}\p{L}+))*/u;
/** "Marie und Jonas Feldmann", "Franziska Ott & Paul Neumann" */
const COUPLE = `(?:${PERSON}[ ](?:${PERSON}[ ])?(?:und|&|et|dhe)[ ])?`;
const FROM_TOWN = "(?:aus|us|nga|prej|de)[ ]\\p{Lu}";
/** Also "Nadia B." and "Frau Signer" */
const SIGNED = new RegExp(
  `^(?:[ip]\\. ?[AVop]\\. ?|(?:Ihre?|Eure?|Euer|Deine?|Votre|Ton|Ta) )?((?:(?:${TITLES})[ ]+)?${DEGREES}${COUPLE}${NAME}(?:[ ]\\p{Lu}\\.)?)[ ]*(?=$|[,;·|(+]|0\\d|Tel|${FROM_TOWN})`,
  "u",
);

/** Behind the greeting at the end, in its line or the next, or above the address. */
function signedBy(message: string): string | undefined {
  const lines = message
    .replace(GREETING, "")
    .split(/\s*\n\s*/)
    .filter((line) => line && !COMPANY.test(line) && !ROLE.test(line));
  const pairs = lines
    .map((line, at) => [line, lines[at + 1] ?? "", lines.slice(at + 1, at + 4)] as const)
    .reverse();
  const { zip, street } = addressIn(message);
  for (const [line, next] of pairs) {
    // "Gruss Tom, bis bald"
    for (const closing of [...line.matchAll(CLOSING)].toReversed()) {
      const greeting = line.slice(closing.index + closing[0].length);
      const behind =
        (next === "" &&
          SENT_BY.exec(greeting)?.[1]
            ?.replace(/[eë]s$/, "a")
            .replace(/it$/, "")) ||
        greeting.replace(SENT_FROM, "").replace(MORE_THANKS, "");
      // "Gruss Jens Otto Am Hang 3"
      const [signed = ""] = (behind || next).split(street ?? "\n");
      const name = nameAt(SIGNED, signed);
      // "Beste Grüsse / Jonas", and below "Jonas Albrecht"
      const whole = lines.map((other) => nameAt(SIGNED, other));
      if (name) return whole.find((other) => other?.startsWith(`${name} `)) ?? name;
    }
  }
  for (const [line, next, below] of pairs) {
    const name = nameAt(SIGNED, line);
    const before = next === "" ? (lines.at(-2) ?? "") : "";
    const isBelow = before !== "" && !ITEM.test(before) && isStranger(line);
    const isAbove = isReached(next) || (isWhole(name, line) && endsInAddress(below));
    // "I. A. Petra Schneider": for her firm
    if (name && FOR_FIRM.test(line)) return name;
    const isSigned = name?.includes(" ") || (isBelow && ONLY_CLOSING.test(before));
    if (name && isSigned && (isBelow || isAbove)) return name;
  }
  // "Merci vilmal, Trudi Ammann, Oberdorfstrass 3, 8810 Horgen"
  for (const place of [street, zip, phoneIn(message)]) {
    const before = place && message.slice(0, message.indexOf(place)).replace(LABEL, "");
    const name = before && nameEnding(before, true);
    if (name) return name;
    // "3 portes svp, Karim, 06 12 34 56 78": in German it may be a thing.
    const [, first] =
      (before && !GERMAN.test(message) && /, (\p{Lu}\p{Ll}{2,})$/u.exec(before)) || [];
    if (first && isTown(first) && !isTalk(first)) return first;
  }
  // "… bis morgen. Besa Morina, besa@example.com"
  const end = message
    .replace(EMAIL, "")
    .replace(PHONE, ". ")
    .replace(/[\s,.]+$/, "");
  return nameEnding(end, false) ?? firstNameAt(end);
}

const isReached = (line: string) =>
  namesAddress(line) || EMAIL.test(line) || phoneIn(line) !== undefined;
/** "Julien Marchetti", on a line of its own */
const isWhole = (name = "", line: string) =>
  line.endsWith(name) && name.split(" ").every((word) => isTown(word) && !isTalk(word));
/** "Office manager", "12 rue du Lac": what somebody is stands between his name and his address. */
function endsInAddress(below: readonly string[]): boolean {
  const end = below.findIndex(isReached);
  return end > 0 && below.slice(0, end).every((line) => !/\d/.test(line) && isStranger(line));
}

const FOR_FIRM = /^(?:i\. ?[AV]|p\. ?[op])\. ?(?=\p{Lu})/iu;
/** "Dans l'attente,": also where nobody knows the words. */
const ONLY_CLOSING = /(?:^|[.!?] )\D{3,40},$/;
/** "Pergola": the next line is one more. */
const ITEM = /^\p{Lu}[\p{L}-]+(?: \p{L}+)?$/u;

/** "Fitore B.", but not "Flur West" or "Korkboden Eiche" */
const isStranger = (line: string) =>
  (line.match(/\p{L}{2,}/gu) ?? []).slice(0, 1).every((word) => isTown(word) && !isTalk(word));

/** "Mein Natel 079 444 55 66. Yves", but not "inkl. Zargen" */
function firstNameAt(end: string): string | undefined {
  const [, name] = FIRST_NAME.exec(end) ?? [];
  return name && !isTalk(name) && isTown(name) ? name : undefined;
}
const FIRST_NAME = new RegExp(
  `(?<!(?:inkl|exkl|ca|evtl|bzw|env|incl|Nr))[.!?]\\s+(\\p{Lu}\\p{Ll}{2,})(?: (?=${FROM_TOWN})\\p{Ll}+ \\p{L}+|, ${CAPITAL})?$`,
  "u",
);

const ROLES = oneOf(
  `${JOBS}, archite[ck]t\\p{L}*, sekretariat, abteilung, liegenschaften, \\p{L}*amt`,
);
const ROLE = new RegExp(`^${ROLES}(?!\\p{L})`, "iu");

/** What also begins with capitals where a name may stand: "Beste Grüsse", "Vielen Dank". */
const NO_NAME = new RegExp(
  `(?<!\\p{L})(?:${KINDS}|${ROLES}|${oneOf(`
    gr[üu]e?(?:ss|ß)(?:e|en|li)?, dank, danke, merci, dir, euch, ihnen, tag, abend, woche, wochenende, feierabend, keine?,
    bitte, farbe, couleur, postfach, s[àa]rl, gmbh, ag, sas?, kg, bonne, journée, soirée, salutations, telefon, tel,
    faleminderit, beaucoup, bien, schön, sehr, vielmals?, vilmal, shum[ëe]?, avance, voraus`)})(?!\\p{L})`,
  "iu",
);

/** "Im Treppenhaus", "Flur West" */
const NO_BEGINNING =
  /^(?:Die|Der|Das|Ihre?|I[mn]|A[mn]|Auf|Beim?|Für|Le|La|Les|Votre|Dans|Au|Flur|Gang|Küche|Bad|Eingang|Cage|Cuisine|Salon|Chambre|Entrée|Hall) /;

function nameAt(form: RegExp, text: string): string | undefined {
  const name = form.exec(text)?.[1];
  return name && !NO_NAME.test(name) && !NO_BEGINNING.test(name) ? name : undefined;
}

const LABEL = /[\s,]*(?:(?:tel(?:efon)?|natel|handy|mobile?|t[ée]l)\b[.:]*)?\s*$/iu;
const ENDED = new RegExp(
  `(?:[.!?,:]|${SENT_TO})\\s+(?:Ihre? |Eure? |Euer |Votre )?((?:${TITLES})[ ]+${DEGREES}${NAME}|${DEGREES}${COUPLE}(?:${PERSON}|\\p{Lu}\\.)[ ](?:(?:${NOBLE}|${BEGINS})?${PERSON}|\\p{Lu}\\.))(?:, ${CAPITAL}|[ ](?=${FROM_TOWN})\\p{Ll}+[ ]${CAPITAL})?[\\s,.]*$`,
  "u",
);

/** But "ausserdem Fensterbänke" and "neue Türen" are works. Who is called Stein is known by his greeting. */
function nameEnding(text: string, isReached: boolean): string | undefined {
  const name = nameAt(ENDED, text);
  if (!name || name.search(TITLED) === 0) return name;
  const [first = "", ...others] = name.split(" ");
  const isWork =
    !isStranger(first) ||
    QUALITIES.has(norm(first)) ||
    MORE.some((it) => says(it, first)) ||
    (!isReached && !isTown(others.at(-1) ?? ""));
  return isWork ? undefined : name;
}
const MORE = ["joint", "also", "new", "old", "colour", "one", "letter"] as const;

const GERMAN = /(?<!\p{L})(?:gr[uü](?:ss|ß)e?|danke?|bitte|und|wir|ich)(?!\p{L})/iu;

/** "Vorname: Peter", as the forms of web pages write it */
const FILLED = ["Vorname|Prénom|Emri", "Name|Nachname|Nom|Mbiemri"].map(
  (labels) => new RegExp(`^(?:${labels}) ?: *(${NAME})[ ]*$`, "mu"),
);

/** Who signed, rather than whom he writes about: "die Wohnung von Frau Maier". */
function personIn(message: string): Person {
  const titled = [...message.matchAll(TITLED)].find(({ index }) => {
    const before = message.slice(Math.max(0, index - 40), index);
    return !ADDRESSED.test(before) || OFFERED.test(before);
  });
  const filled = joined(" ", ...FILLED.map((field) => field.exec(message)?.[1]));
  const said =
    (filled || undefined) ??
    INTRODUCED.exec(message)?.[1] ??
    [HERE.exec(message)?.[1]].find((name) => name && isTown(name)) ??
    signedBy(message) ??
    titled?.[1] ??
    CALLED.exec(message)?.[1] ??
    OWNER.exec(message)?.[1] ??
    nameAt(FROM, message);
  if (!said) return {};
  const [, title = "", plain = ""] = PARTS.exec(said) ?? [];
  // In a German letter it is the beginning of a first name.
  if (title === "M." && GERMAN.test(message)) return { salutation: "", ...namesOf(`M. ${plain}`) };
  // "C'est monsieur Rochat de Morges"
  const isSpoken = title !== "" && !SALUTATIONS[title];
  const salutation = SALUTATIONS[title] ?? SALUTATIONS[capital(title)] ?? "";
  return { salutation, ...namesOf(isSpoken ? plain.replace(/ de .*/, "") : plain) };
}
const PARTS = new RegExp(`^(?:(${TITLES})[ ]+)?${DEGREES}(.+)$`, "u");

const LAST_NAME = new RegExp(`^(?:(.+?)[ ])??((?:${NOBLE}|${BEGINS})?[^ ]+)$`, "u");

/** "Mia & Tom" */
const TWO_FIRST = new RegExp(`^${PERSON} (?:und|&|et|dhe) ${PERSON}$`, "u");

function namesOf(name: string): Person {
  if (TWO_FIRST.test(name)) return { lastName: name };
  const [, firstName, lastName] = LAST_NAME.exec(name) ?? [];
  return { firstName, lastName };
}
