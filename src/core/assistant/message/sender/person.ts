// Which person or couple wrote a message, rather than whom it speaks of.

import { joined } from "../../../base/text.ts";
import { langOf } from "../../words/language.ts";
import { form, says } from "../../words/lexicon.ts";
import { quick } from "../../words/quick.ts";
import { oneOf } from "../../words/text.ts";
import { addressIn, CAPITAL, capital, isTown } from "./address.ts";
import { isFirstName, isGiven } from "./firstName.ts";
import {
  BEGINS,
  DEGREE,
  DEGREES,
  FOREIGN,
  GERMAN,
  isTalk,
  NAME,
  NO_NAME,
  NOBLE,
  nameAt,
  PAPER,
  PERSON,
  type Person,
  SALUTATIONS,
  TITLED,
  TITLES,
} from "./nameForms.ts";
import { signedBy } from "./signed.ts";
import { isKnownTown } from "./towns.ts";

/** "Sehr geehrter Herr Weiss" is the firm, and "Ihre Nummer von Familie Krämer" names a neighbour. */
const ADDRESSED = new RegExp(
  `(?<!\\p{L})${oneOf(`
    geehrte[rs]?, liebe[rs]?, hallo, hoi, salü, guten (?:tag|morgen|abend), gr[üu]e?zi, bonjour, bonsoir, cher, chère,
    monsieur, p[ëe]rsh[ëe]ndetje, tung, mirdita, [ie] nderuar, an, für, bei, chez, meine?,
    (?:nummer|adresse|empfehlung|tipp) von, (?:mir|uns|été \\p{L}+) (?:von|par), \\p{L}*mieter(?:in)?, nachbar(?:in)?, locataire, voisine?, qiramarr\\p{L}*,
    fqinj\\p{L}*`)}(?:[ ,]*| (?:ist|hei(?:ss|ß)t|est|s['’]appelle|quhet|[ëeao]sht[ëe]?) )$`,
  "iu",
);

/** But "Offerte für Familie Müller" is that customer's, where nobody signed. */
const OFFERED =
  /(?<!\p{L})(?:offert|angebot|kostenvoranschlag|devis|offre|ofert)\p{L}* (?:bitte )?(?:für|pour|p[ëe]r) $/iu;
/** "Për banjën e Müllerit" */
const OWNER =
  /(?<!\p{L})p[ëe]r (?:banj|banes|sht?[ëe]?pi|kuzhin|zyr|dyqan)\p{L}* (?:e|t[ëe]) (\p{Lu}\p{Ll}{2,}?)(?:it|ut)(?!\p{L})/u;

/** "Mein Name ist Dr. Velani": his degree is no name. */
const DEGREED = `${DEGREES}(?!(?:Dr|Prof)(?!\\p{L}))`;
/** "Ich heisse Anna", "hier ist der Thomas Berger", "jam Agron nga Prishtina", "c'est Sophie du 2e" */
const INTRODUCED = new RegExp(
  `(?<!\\p{L})(?:${oneOf(`
    [Mm]ein [Nn]ame ist, [Ii]ch hei(?:ss|ß)e, [Jj]e m['’]appelle, [Mm]on nom est, [Mm]oi c['’]est, [Mm][ëe] quajn[ëe], [Qq]uhem,
    [Hh]ier (?:schreibt|spricht)(?: der| die)?, (?:[Ii]ch bin['’]?s?|[Hh]ier(?: ist)?|[Dd]a is(?:t|ch))(?: die| der?)?(?= ${DEGREE}| \\p{L}+ (?:von|aus|vom) ), [Cc]['’]est moi, [Ee]mri(?: im)?(?: [ëeoa]sht[ëe]?)?,
    (?<=^|\\n|, )[Kk]ontakt:?`)}[ ]+(?!(?:${TITLES})[ ])${DEGREED}(?=${CAPITAL})|${oneOf(`
    [Cc]['’]est, [Ii]ci, [Jj]e suis, [Jj]am`)}[ ]+${DEGREED}(?=${CAPITAL}(?:[,.]|[ ](?:du|de la)[ ]))|${oneOf(`
    [Hh]ier(?: ist)?(?: der| die)?, [Ii]ch bin(?: der| die)?, [Jj]e suis, [Cc]['’]est, [Ii]ci, [Uu]n[ëe] jam, [Jj]am,
    [Kk][ëe]?tu(?: [ëeoa]sht[ëe]?)?`)}[ ]+${DEGREED}(?=${CAPITAL}[ ](?:\\p{Lu}|aus|nga|prej|${FOREIGN})|${CAPITAL}, \\p{Lu}\\p{L}+ (?:bei|chez|te|tek|von)[ ]))((?:(?:${TITLES})[ ]+)?${CAPITAL}(?:[ ]${FOREIGN}?${CAPITAL}){0,2})`,
  "u",
);
/** "Moin, Jan hier, …" */
const HERE = new RegExp(
  `(?:^|[,.!]\\s)((?:(?:${TITLES})[ ])?${CAPITAL}(?:[ ]${CAPITAL})?) (?:hier|ici|k[ëe]?tu)(?=[,.!\\n]| (?:aus|vom?|de|nga|prej) )`,
  "mu",
);
/** "Hallo, hier ist Besim, …", "ja hallo hier ist der Jürgen ich wollte …" */
const GREETED_BY = new RegExp(
  `^(?:(?:[Hh]ier|[Ii]ci|[Kk][ëe]?tu)(?: ist| [ëeoa]sht[ëe]?)?(?: der| die)?|[Ii]ch bin d(?:er|ie)|[Cc]['’]est) (${CAPITAL})(?=[,.\\n]| (?:ich|wir|je|nous|on|kam|dua) )`,
  "u",
);
/** For whom somebody writes: "sie heisst Erika Weber" */
const CALLED = new RegExp(
  `(?<!\\p{L})(?:(?:[Ss]ie|[Ee]r) hei(?:ss|ß)t|(?:[Ee]lle|[Ii]l) s['’]appelle) (${CAPITAL}[ ]${CAPITAL})`,
  "u",
);

/** "Die Mieterin heisst Anna Weber, 079 123 45 67, Dorfweg 3": her telephone and address aren't the sender's. */
export const withoutOthers = (message: string) =>
  message.replace(OTHER, " ").replace(THERE, " ").replace(CALL_THEM, " ").replace(AT_OTHERS, " ");
/** "Die Mieterin in der Schillerstr. 9 zieht aus", but not "ich bin die Mieterin" */
const THERE =
  /(?<!(?<!\p{L})(?:bin|als|suis|jam)(?: \p{L}{2,3})? )(?<!\p{L})(?:\p{L}*mieter(?:in)?|locataire|qiramarr\p{L}*) (?:(?:in|an|aus) der|i[mn]|am|du|de la|au|n[ëe]) (?:[^.!?\n]|\.(?=\S| \d))*/giu;
/** "Die Schlüssel liegen bei meiner Schwester, Frau Bauer, Tel. 0851 44120" */
const AT_OTHERS =
  /(?<!\p{L})(?:bei (?:meine|unsere)[rm]?|chez (?:m[ao]n?|notre|nos)|tek?(?= \p{L}+ (?:im|jon)))(?:,? (?!ich|mich|mir|unter|je|moi|au |mua|un[ëe])\p{L}+){1,6}[ .,:(]+[+0]\d[\d /()-]{7,}/giu;
/** "Bitte mit dem Mieter einen Termin machen, 0176 5550912" */
const CALL_THEM =
  /(?<!\p{L})(?:mit (?:dem|der)|beim|bei der|avec (?:la |le |l['’])|chez (?:la |le |l['’])|me) ?(?:\p{L}*mieter(?:in)?|nachbar(?:in)?|hauswart(?:in)?|hausmeister(?:in)?|locataire|voisine?|concierge|gardien(?:ne)?|qiramarr\p{L}*|fqinj\p{L}*)(?: (?!ich|mich|mir|je|moi|mua|un[ëe])\p{L}+){0,5}[ ,:(]+(?:tel\.? ?|tél\.? ?)?[+0]\d[\d /()-]{7,}/giu;
const OTHER = new RegExp(
  `(?<!(?:[Ii]hr|[Vv]otre)e? )(?<!\\p{L})${oneOf(`
    \\p{L}*[Mm]ieter(?:in)?, [Nn]achbar(?:in)?, [Hh]auswart(?:in)?, [Ll]ocataire, [Vv]oisine?, [Cc]oncierge, [Gg]ardien(?:ne)?,
    [Ee]igent[üu]mer(?:in)?, [Pp]ropri[ée]taire, (?:[Kk]ontakt|[Aa]nsprechpartner(?:in)?) vor [Oo]rt, [Cc]ontact sur place,
    [Qq]iramarr\\p{L}*, [Ff]qinj\\p{L}*`)}[ ,:(]+(?:(?:ist|hei(?:ss|ß)t|est|s['’]appelle|quhet|[ëeoa]sht[ëe]?) )?(?:(?:${TITLES})[ ]+)?${CAPITAL}(?:[^\\n.!?]|[.](?!\\s+\\p{Lu}))*`,
  "gu",
);

/** "War gestern", "j'étais hier", "isha dje" */
export const WAS =
  "(?:(?:[Ii]ch |[Ww]ir |[Jj]e |[Jj]['’]|[Nn]ous |[Oo]n |[Uu]n[ëe] )?(?:[Ww]ar(?:en)?|[Bb]in|[Ss]ind|[ÉéEe]tais|[ÉéEe]tions|[Ss]uis|[Ss]ommes|[Pp]assé|[Ii]sha|[Ii]shim|[Jj]am|[Jj]emi|[Kk](?:am|emi) qen[ëe])(?: \\p{Ll}+){0,3})";
const AT = "(?:[Bb]ei(?: de[rm])?|[Bb]i|[Cc]hez|[Tt]ek?|[Kk]e)";
const CALL = "(?:[Aa]nruf|[Tt]elefon|[Aa]ppel|[Tt]hirrje) (?:von|vo|de|nga)";
const MEETING =
  "(?:RDV|[Rr]endez-vous|[Tt]ermin|[Bb]esichtigung|[Vv]isite|[Tt]akim)(?: \\p{Ll}+){0,2} (?:avec|mit|me)";
const CLIENT = "(?:[Kk]unde|[Kk]undin|[Bb]auherr|[Cc]liente?|[Kk]lienti|[Kk]lientja)(?: ist|:)?";
const CALLED_US =
  "(?: (?:aus|de|nga|in|à|n[ëe]) \\p{Lu}\\p{L}+)? (?:(?:hat|a|ka) )?(?:gerade |eben |vorhin )?(?:angerufen|telefoniert|appelé|téléphoné|thirr\\p{L}*)";
const CUSTOMER = `(?:(?:${TITLES})[ ]+)?${DEGREES}${NAME}`;
export const WANTS =
  "(?:will|m[öo]chte|hat|br[äa]ucht|w[üu]nscht|sagt|veut|souhaite|a|do|don|k[ëe]rkon)";
/** "War gestern bei Frau Keller in Dietikon", "Bad bei Müller:", "Kunde Müller": whoever does the work notes for whom. */
const VISITED = new RegExp(
  `^(?:${[
    `(?:(?:(?:${WAS}|\\p{L}+) )?${AT}|${CALL}|${MEETING}|${CLIENT}|(?:[Ff]ür|[Pp]our|[Pp][ëe]r)(?= (?:${TITLES}) )) (?:la |l['’])?(${CUSTOMER})(?=\\s*(?:[.,:;\\n\\d]|$|(?:in|à|n[ëe]|ist|isch|est|[ëe]sht[ëe]|osht|gewesen|gsi|${WANTS})(?!\\p{L})))`,
    `(?=(?:${TITLES}) )(${CUSTOMER})(?=${CALLED_US})`,
  ].join("|")})`,
  "u",
);
/** "Neue Kunde Meier Zürich will ein Bad", "Offerte für Baustelle, Familie Keller:": told apart from who writes it */
const NOTED = quick(
  new RegExp(
    [
      `(?<!\\p{L}|[Mm]ein |[Uu]nser )${CLIENT} (${CUSTOMER})(?=\\s*(?:[.,:;\\n]|$|(?:in|à|n[ëe]|${WANTS})(?!\\p{L})))`,
      `(?=(?:${TITLES}) )(?<=^|[\\n,.] *|(?:[Ff]ür|[Pp]our|[Pp][ëe]r) )(${CUSTOMER})(?=(?: (?:in|à|n[ëe]) \\p{Lu}\\p{L}+)? ?:[ ]*(?:\\n|$))`,
      // "Verwaltung: Frau Nägeli 044 555 12 12"
      `(?=(?:${TITLES}) )(?<=(?:[Vv]erwaltung|[Bb]auherr|[Aa]uftraggeber|[Rr][ée]gie)[^.\\n]{0,40})(${CUSTOMER})(?=,? (?:[Tt]el\\.? ?)?[+(]?0\\d)`,
      `(?:[Ee]igent[üu]mer(?:in)?|[Pp]ropri[ée]taire|[Pp]ronar\\p{L}*) (?:hei(?:ss|ß)t|ist|est|s['’]appelle|quhet|[ëe]sht[ëe]) (${CUSTOMER})(?=\\s*(?:[,.\\n]|$))`,
      // "3 Fenster für Frau Huber"
      `(?=(?:${TITLES}) )(?<=\\S (?:für|bei|pour|chez|p[ëe]r|tek?) )(${CUSTOMER})(?=[\\s.!]*$|,? (?:\\d|(?:und|et|e?dhe|à|zu|me|für|pour|p[ëe]r) \\d))`,
      // "Dach von Herr Lüthi, Langenthal"
      `(?=(?:${TITLES}) )(?<=\\S (?:von|bei|für|pour|chez|p[ëe]r) )(${CUSTOMER})(?=, \\p{Lu}\\p{L}+(?:[.,\\n]|$))`,
    ].join("|"),
    "u",
  ),
);
/** But whoever wants something himself, or signs with his whole name, is a customer. */
const OWN_WISH =
  /(?<!\p{L})(?:(?:ich|wir) (?:möcht|br[äa]uch|hätt|woll|will|such)|(?:möcht|br[äa]uch|hätt|woll|such)\p{L}* (?:ich|wir)|(?:je|nous|on) (?:voudr|aimer|souhait|cherch)|duam?(?!\p{L})|(?:m[ëe]|na) duhe[tn]|(?:kam|kemi) nevoj)/iu;
const GREETING = new RegExp(`^\\s*(?:ja |allo )?(?:${form("greeting")}[\\s,!]+)+`, "iu");
/** "Grüezi Herr Osmani, bei Familie Frei ist …" */
const ADDRESSEE = new RegExp(`^(?:(?:${TITLES}) )?${CAPITAL}[,!] `, "u");
/** "Offerte an Frau Bucher Emmen schicken", "bei Müller Dietlikon Küche fertig" */
const IN_TOWN = new RegExp(
  `(?<!\\p{L})(?:${CLIENT}|[Bb]ei|[Aa]n|[Ff]ür) ((?:(?:${TITLES}) )?)(?!(?:${TITLES}) )(${PERSON}(?: ${PERSON}){1,2})`,
  "gu",
);
function withTown(message: string): string | undefined {
  for (const [, title, named = ""] of message.matchAll(IN_TOWN)) {
    const said = named.split(" ");
    const at = said.findIndex((word, at) => isKnownTown(word) && hasSurname(said.slice(0, at)));
    if (at > 0) return title + said.slice(0, at).join(" ");
  }
  return undefined;
}

function visitedIn(message: string): string | undefined {
  const noted = NOTED.exec(message)?.slice(1).find(Boolean) ?? withTown(message);
  const name =
    noted ??
    VISITED.exec(message.replace(GREETING, "").replace(ADDRESSEE, ""))?.slice(1).find(Boolean);
  // "Dusche bei Kindern:"
  const isOther = (word: string) =>
    !isTown(word) || isTalk(word) || says("around", word) || says("kin", word);
  const isName = name && !NO_NAME.test(name) && (name.search(TITLED) === 0 || !isOther(name));
  const isOwn = !noted && OWN_WISH.test(message);
  return isName && !isOwn && !signedBy(message)?.includes(" ") ? besidesTown(name) : undefined;
}
/** "Kunde Meier Zürich", "bei Familie Meier Kunde will …" */
const besidesTown = (name: string) =>
  name.replace(/(?<=\S) (\p{Lu}[\p{L}-]+)$/u, (all, last, at: number) => {
    const before = name.slice(0, at).replace(TITLE, "").split(" ");
    return last.startsWith("Kund") || (isKnownTown(last) && hasSurname(before)) ? "" : all;
  });
const TITLE = new RegExp(`^(?:${TITLES})(?: |$)`, "u");
/** "Frau Roth" and "Herr Hans Roth" are called so, and live nowhere. */
const hasSurname = (names: readonly string[]) =>
  names.some((name) => /^\p{Lu}[^.]*$/u.test(name) && !isGiven(name));

/** The head of a forwarded mail */
const FROM = new RegExp(`^(?:Von|De|From|Nga) ?: "?(${NAME})"?[ ]*(?:<|\\[|$)`, "mu");

const FROM_TOWN = new RegExp(`^(?:${TITLES}) ${CAPITAL} (?:à|in|aus|nga|prej|n[ëe]) \\p{Lu}`, "u");

/** "Vorname: Peter", as the forms of web pages write it */
const FILLED = ["Vorname|Prénom|Emri", "Name|Nachname|Nom|Mbiemri"].map(
  (labels) => new RegExp(`^(?:${labels}) ?: *(${NAME})[ ]*$`, "mu"),
);

/** "Adresse: Rosa Hürlimann, Seestrasse 41", signed by her son Daniel: the address is hers. */
function livingThere(message: string): string | undefined {
  const { street } = addressIn(message);
  const before = street ? message.slice(0, message.indexOf(street)) : "";
  const [, name] = LIVES_AT.exec(before) ?? [];
  const [first = "", ...others] = name?.replace(/^(?:Herrn?|Frau|Mme|M\.) /u, "").split(" ") ?? [];
  // "Haus Sonnenblick"
  const isHouse = !isTown(first) || isTalk(first) || says("around", first) || says("home", first);
  return others.length > 0 && !isHouse && !signedBy(message)?.includes(" ") ? name : undefined;
}
const LIVES_AT = new RegExp(
  `(?<!\\p{L})(?:[Aa]dress?[ea]|[Aa]nschrift)\\s*:\\s*(${CUSTOMER})[\\s,]*$`,
  "u",
);

/** "z. B. Küche", "z. Hd. Frau Meier": only Albanians call a man "z.", and sign so. */
const SHORTENED = /(?<!\p{L})z\.\s+(?=(?:B|T|Hd|Zt)\.)/gu;
const isSigned = (letter: string) => /[.!?\n]\s*z\. /.test(letter);

/** "Ich bin Paul", but not "ich bin die Nachbarin von Frau Keller". A whole name at the end is surer than one word here. */
function introducedIn(message: string, signed = ""): string | undefined {
  const [said, greeted, here] = [
    INTRODUCED.exec(message),
    GREETED_BY.exec(message.replace(GREETING, "")),
    HERE.exec(message),
  ].map((found) => found?.[1] ?? "") as [string, string, string];
  return [
    PAPER.test(said) ? "" : said,
    isTown(greeted) ? greeted : "",
    isTown(here) && !NO_NAME.test(here) ? here : "",
  ].find((name) => name.includes(" ") || (name && !signed.includes(" ") && !NO_NAME.test(name)));
}

/** Who signed, rather than whom he writes about: "die Wohnung von Frau Maier". */
export function personIn(letter: string): Person {
  const lang = langOf(letter) ?? (isSigned(letter) ? "sq" : null);
  const message = lang === "sq" ? letter : letter.replace(SHORTENED, "z.");
  const titled = [...message.matchAll(TITLED)].find(({ index }) => {
    const before = message.slice(Math.max(0, index - 40), index);
    // "Bonjour, Mme Favre à Lausanne": nobody tells the firm where it is.
    const isFrom = FROM_TOWN.test(message.slice(index));
    return !ADDRESSED.test(before) || OFFERED.test(before) || isFrom;
  });
  const filled = joined(" ", ...FILLED.map((field) => field.exec(message)?.[1]));
  const from = nameAt(FROM, message);
  const ending = signedBy(message);
  // "Gruss Anna", and in the head "Anna Keller"
  const signed = ending && from?.startsWith(`${ending} `) ? from : ending;
  const name =
    (filled || undefined) ??
    visitedIn(message) ??
    introducedIn(message, signed) ??
    livingThere(message) ??
    signed ??
    titled?.[1] ??
    CALLED.exec(message)?.[1] ??
    OWNER.exec(message)?.[1] ??
    from ??
    nameAt(CALL_BACK, message) ??
    dictatedIn(message);
  if (!name) return {};
  const [, title = "", plain = ""] = PARTS.exec(name.replace(WHAT_HE_IS, "")) ?? [];
  // "M. Frei": in a German letter it is the beginning of a first name, but not in "M. Jean Dupont".
  if (title === "M." && !plain.includes(" ") && GERMAN.test(message))
    return { salutation: "", ...namesOf(`M. ${plain}`) };
  // "C'est monsieur Rochat de Morges"
  const isSpoken = title !== "" && !SALUTATIONS[title];
  const salutation = SALUTATIONS[title] ?? SALUTATIONS[capital(title)] ?? "";
  // "Herr Otto", "Familie Walter"
  if (salutation && !plain.includes(" ")) return { salutation, lastName: plain };
  return { salutation, ...namesOf(isSpoken ? plain.replace(/ de .*/, "") : plain) };
}

/** "merci de me rappeler Sylvie Arnaud", dictated without a full stop */
const CALL_BACK = new RegExp(
  `(?<!\\p{L})${oneOf(`
    rappeler, recontacter, contacter, [Rr][üu]ckruf, zur[üu]ckrufen, anrufen, melden, [Aa]ntwort, (?:m[ëe]|m['’])? ?t(?:h[ie]rrni|elefono\\p{L}*),
    [Mm]erci, [Mm]erci d['’]avance, [Dd]anke, [Ff]aleminderit, [Ff]lm`)} (${PERSON} ${PERSON})(?=[\\s.]*$|,? (?:(?:au|unter|n[ëe]|[Tt][ée]l\\.?) )?[+0]\\d)`,
  "u",
);

/** "merci mr lopez toulouse", "cdt fred", as people write in chats */
function dictatedIn(message: string): string | undefined {
  const [, title = "", ...names] = DICTATED.exec(message.trimEnd()) ?? [];
  const name = names.find(Boolean);
  if (!name || !isFirstName(name)) return undefined;
  return joined(" ", title && capital(title), capital(name));
}
const DICTATED = new RegExp(
  [
    "(?<!\\p{L})(mr|mme|monsieur|madame|herr|frau) (\\p{L}{3,})(?: \\p{Ll}{3,})?[\\s.]*$",
    "(?<!\\p{L})(?:cdt|cdlt|cordialement|bises?|gruss|gruß|lg|mfg|flm) (\\p{Ll}{3,12})[\\s.]*$",
    "[.!?] (\\p{Ll}{3,12}) 0\\d[\\d .]+$",
  ].join("|"),
  "u",
);
/** "Kunde Herr Brunner", but neither "Anna M. Keller" nor "Herr und Frau Keller" */
const WHAT_HE_IS = new RegExp(
  `^(?!(?:${TITLES}) )(?:\\p{L}+ )+?(?!\\p{L}\\. )(?=(?:${TITLES}) )`,
  "u",
);
const PARTS = new RegExp(`^(?:(${TITLES})[ ]+)?${DEGREES}(.+)$`, "u");

const LAST_NAME = new RegExp(`^(?:(.+?)[ ])??((?:${NOBLE}|${BEGINS})?[^ ]+)$`, "u");

/** "Mia & Tom" */
const TWO_FIRST = new RegExp(`^${PERSON} (?:und|&|et|dhe) ${PERSON}$`, "u");

function namesOf(name: string): Person {
  if (TWO_FIRST.test(name)) return { lastName: name };
  const [, firstName, lastName = ""] = LAST_NAME.exec(name) ?? [];
  // "Merci, Léa"
  return !firstName && isGiven(lastName) ? { firstName: lastName } : { firstName, lastName };
}
