// Which company, shop or office wrote a message.

import { norm, oneOf } from "../../words/text.ts";
import { namesPlace } from "../roles.ts";
import { CAPITAL, GREETED, isReached, isTown, namesAddress, TOWN } from "./address.ts";
import {
  A_FIRM,
  FORM_FIRST,
  isPerson,
  isTalk,
  JOBS,
  KINDS,
  LEGAL_FORM,
  type Person,
} from "./nameForms.ts";

/** "Den Strom macht Kunz Elektro AG" is a sentence. */
const SAID =
  " (?:macht|baut|liefert|montiert|kommt|hat|haben|ist|sind|wird|wir|ich|von|bei|fait|est|sont|a|ont|on|nous|je|par|chez) ";
/** A line of its own, below the text. */
export const COMPANY = new RegExp(
  `^(?!.*(?:geehrte|hallo|guten|bonjour|${SAID}))(?:\\p{Lu}.{1,60}(?<!\\p{L})${LEGAL_FORM}(?: & Co\\. ?KG)?|${FORM_FIRST}(?:[ ](?:& )?${CAPITAL}){1,3})$`,
  "u",
);

const SHOP = new RegExp(
  `^(?:\\p{L}+(?:lich|isch)e |l[ae]s? |l['’])?${KINDS} |[ ]${oneOf(`
    (?:[&+]|und|et|dhe) (?:partner|s[öo]hne?|co|cie|fils|associ[ée]s)(?: \\p{L}\\p{L}+)?, conseils?, assurances, immobilien, immobilier, treuhand, archite[ck]t\\p{L}*,
    \\p{L}*(?:technik|consulting|ing[ée]nierie|logistik|transporte|metallbau|holzbau|maschinenbau|medien|beratung|betrieb|anw[äa]lte|notare|versicherungen)`)}$`,
  "iu",
);
/** "Zahnarztpraxis", "Cabinet dentaire": a line between a name and its address */
export const ONLY_KIND = new RegExp(`^(?=\\p{Lu})${KINDS}(?: \\p{Ll}{4,})?$`, "iu");
/** "Zahnrad Fahrradladen", "Fechner & Ost Steuerberater" */
const ENDS_IN_KIND = new RegExp(`^([\\p{L}'’]+)(?: (?:[&+] )?[\\p{L}-]+)? (${KINDS})$`, "iu");
function isShopName(name: string): boolean {
  const [, first = "", kind = ""] = ENDS_IN_KIND.exec(name) ?? [];
  // But "Angebotsanfrage Büro"
  const isNamed = first !== "" && isTown(first) && !isTalk(first) && !namesPlace(norm(kind));
  return SHOP.test(name) || isNamed;
}
export const isFirm = (name: string) => COMPANY.test(name) || isShopName(name);
/** "Cabinet dentaire Dr Morel", "Café de la Poste" */
export const REST_OF_NAME =
  "[\\p{L}'’-]*(?:[ ](?:d['’]|de )?\\p{Ll}{5,})?(?:[ ](?:(?:de|du|des|la|le|les|zum|zur|am|im|für|pour|&|\\+|und|et|dhe|e)[ ]|[dl]['’])*\\p{Lu}[\\p{L}.'’-]*){1,4}";
const OWN_NAME = `\\p{Lu}${REST_OF_NAME}`;
const OWN = new RegExp(`^${OWN_NAME}$`, "u");
/** "Je suis gérante du Café de la Poste", "c'est Nadia de la boutique Fil & Laine" */
const OWNED = new RegExp(
  `(?<!\\p{L})${oneOf(`
    (?:gérante?|propriétaire|patronne?|concierge|secrétaire|responsable) (?:du|de la|de l['’]), Inhaber(?:in)? (?:der|des|vom),
    [Ww]ir (?:sind|von)(?: de[rm]| das| die)?,
    (?:[Ii]ch bin|[Hh]ier(?: ist)?|[Dd]a is(?:t|ch)|[Cc]['’]est|[Ii]ci|[Jj]e suis|[Jj]am|[Kk][ëe]?tu)(?: der?| die)?(?: \\p{Lu}\\p{L}+)?(?: \\p{Lu}\\p{L}+)? (?:von der|vom|du|de la|de l['’]|nga),
    [Dd]e la part (?:du|de la|de l['’]|des?),
    (?:Team|équipe) (?:der|des|vom|du|de la),
    (?<=^(?:\\p{L}+\\P{L}+)?(?:\\p{L}+\\P{L}+)?)(?:[Cc]['’]est|[Ii]ci|[Nn]ous sommes|[Hh]ier(?: ist)?) (?:la|le|l['’]|die|das|der),
    [Pp]our la(?= (?:copropriété|mairie|commune|crèche) ), für die(?= WEG),
    p[ëe]r(?= bashk[ëe]pronësinë)`)}(?: |(?<=['’]))((?:mairie|commune|crèche) (?:de |du )?${CAPITAL}|(?:copropriété )?\\p{L}${REST_OF_NAME})`,
  "gu",
);

/** "Hallo, hier Metzgerei Ochsner aus Chur", but not "hier ist Garage Tor kaputt" */
const SHOP_HERE = new RegExp(
  `^\\P{L}*(?:\\p{L}+\\P{L}+){0,2}[Hh]ier (?:ist )?(${OWN_NAME})(?=\\s*(?:[,.!\\n]|$)| (?:aus|us|in|von|wir|ich) )`,
  "u",
);

/** "Inhaber des Geschäfts „Moda Lira“" */
const QUOTED = new RegExp(
  `(?<!\\p{L})${oneOf(`
    [Ii]nhaber, [Bb]esitzer, [Gg]esch[äa]ftsf, [Gg][ée]rant, [Pp]ropri[ée]taire, [Pp]atron, [Rr]esponsable, [Pp]ronar, [Dd]rejtor`)}[^\\n.!?"„“«]{0,40}["„“«] ?(\\p{Lu}[^"”“»\\n]{1,40}?) ?["”“»]`,
  "u",
);

/** "Carolin Maurer / Blütenzauber Maurer / Marktplatz 6", "Wehrle Bau": beside her name and above her street stands her shop. */
export function ownShop(letter: string, { firstName, lastName }: Person): string | undefined {
  if (!lastName) return undefined;
  const lines = letter.split(/\s*\n\s*/);
  // "Sven Albrecht / Albrecht Immobilien", also without an address
  const below = letter
    .split(/\s*\n\s*|, /)
    .find(
      (part, at, parts) =>
        part.startsWith(`${lastName} `) &&
        part !== `${lastName} ${firstName}` &&
        OWN.test(part) &&
        parts[at - 1]?.endsWith(`${firstName} ${lastName}`),
    );
  if (below) return below;
  return lines.find((line, at) => {
    const [shop = "", ...others] = line.split(" ");
    const isShop = !isTown(shop) || shop.length > LONGEST_FIRST_NAME;
    const isBeside = [lines[at - 1], lines[at + 1]].some((it) => it?.endsWith(` ${lastName}`));
    const isAbove = lines.slice(at + 1, at + 3).some(namesAddress);
    const isNamed =
      (others.at(-1) === lastName && isShop) || (shop === lastName && others.length > 0);
    return isNamed && OWN.test(line) && isBeside && isAbove;
  });
}
const LONGEST_FIRST_NAME = 10;

/** "Hier ist die Firma Kunz Elektro AG", "wir sind die Firma Keller" */
const FIRM_HERE = new RegExp(
  `(?<!\\p{L})${oneOf(`
    [Hh]ier(?: ist| schreibt| spricht)?(?: die| der)?, [Ww]ir sind(?: die)?, [Ii]ci, [Nn]ous sommes, [Kk][ëe]?tu, [Jj]emi`)}(?:(?: \\p{Lu}\\p{L}+){1,2} (?:nga|vom|von der|de la|du|de))?(?:(?: (?:Firma|firma|(?:la )?société|l['’]entreprise|kompania))? (${CAPITAL}(?:[ ](?:& )?${CAPITAL}){0,3}[ ]${LEGAL_FORM})| (${FORM_FIRST}[ ]${CAPITAL}(?:[ ]${CAPITAL})?))(?!\\p{L})`,
  "u",
);

/** "Offerte für Schule Emmen: 4 Türen" */
const OFFERED = new RegExp(
  `(?<!\\p{L})(?:(?:[Oo]fferte|[Aa]ngebot|[Kk]ostenvoranschlag|[Nn]achtrag|[Dd]evis|[Oo]ffre|[Oo]fert[ëe]?) (?:(?:machen|schreiben|schicken) )?(?:für|pour|p[ëe]r)(?: die| das| den| la| le| l['’])?|(?:[Ff]ür|[Pp]our|[Pp][ëe]r) (?:[Oo]fferte|[Aa]ngebot|[Dd]evis|[Oo]fert[ëe]n?)|[Kk]und(?:e|in)(?: ist|:)?)[ ]*(${OWN_NAME})(?=\\s*(?:[:,\\n]|$)| (?:in|will|m[öo]chte|hat|braucht) )`,
  "u",
);

/** "Oferta në emër të Tech Solutions LLC", "für Offerte Müller AG Dietikon" */
const FOR_FIRM = new RegExp(
  `(?<!\\p{L})(?:(?:[Oo]fferte|[Aa]ngebot|[Rr]echnung|[Dd]evis|[Oo]ffre|[Ff]acture|[Oo]fert\\p{L}*|[Ff]atur\\p{L}*) (?:für|pour|p[ëe]r|n[ëe] em[ëe]r t[ëe])(?: die| la)?|[Ff]ür (?:[Oo]fferte|[Aa]ngebot)) (${CAPITAL}(?:[ ](?:& )?${CAPITAL}){0,3}[ ]${LEGAL_FORM})(?!\\p{L})`,
  "u",
);

const SIDE =
  / (?:nord|s[üu]d|ost|west|est|ouest|links|rechts|oben|unten|\p{L}*geschoss|gauche|droite)$/iu;

/** "Elektro Flur" heads a list, "Autohaus Keller" doesn't. */
function isInRoom(part: string): boolean {
  const [trade = "", ...name] = part.split(" ");
  return !isTown(trade) && namesPlace(norm(name.at(-1)));
}

/** Nobody paints an "Agence Sud". */
const AGENCY =
  /^(?:agen[cz]|r[ée]gie|g[ée]rance|syndic|fiduciaire|(?:haus|liegenschafts)?verwaltung|treuhand|agjenci)/iu;

export const SENT_TO =
  "(?:(?:[Oo]fferte|[Aa]ngebot|[Kk]ostenvoranschlag|[Rr]echnung)(?: bitte)? an(?: die| das)?|(?:[Dd]evis|[Oo]ffre|[Ff]acture) à(?: la)?|[Vv]ertreten durch(?: die)?|[Rr]eprésentée?s? par(?: la| le)?|[Pp][ëe]rfaq[ëe]suar nga|[Ii]m (?:Namen|Auftrag) (?:von|der)(?: Firma)?|[Aa]u nom de(?: la)?|(?:[Oo]fert\\p{L}* )?[Nn][ëe] em[ëe]r t[ëe]|[Rr]echnung für(?: die| das)?|[Ff]acture pour(?: la société| la| le)?|[Ff]atur[aëe]n? (?:p[ëe]r|n[ëe])(?: firm[ëe]n| kompanin[ëe])?)";
/** "Rechnung bitte an WEG Schulstr. 17", or on a line of its own: the owners of a house are called by its street. */
const OWNERS = new RegExp(
  `(?:(?<!\\p{L})${SENT_TO} |\\n|[.!?] |[Gg]r[üu](?:ss|ß)(?:en?)? )((?:St)?WEG \\p{Lu}[\\p{L}.-]+(?: \\p{L}+)? \\d+[a-z]?)(?=\\s*(?:[,.\\n]|$))`,
  "u",
);
const CLOSING =
  "(?:lg|vg|mfg|(?:(?:mit )?(?:freundliche|beste|viele|liebe|herzliche|sch[öo]ne)[nr]? )?gr[uü](?:ss|ß)(?:e|en)?|cdt|(?:bien )?cordialement|(?:(?:meilleures|sinc[èe]res) |avec (?:mes|nos) )?salutations(?: distingu[ée]es)?|flm|me (?:shum[ëe] )?(?:respekt|nderime)|p[ëe]rsh[ëe]ndetje)";
const PARTED = new RegExp(
  // What parts them is looked for before what stands around it.
  `(?=[\\s.,():])(?:${[
    "\\s*\\n\\s*|[,()]\\s*|: | [–|/·-] ",
    "(?<=(?:(?<!str)(?<=\\p{L}{3})|\\d{2}|m[²2]|\\d ?(?:qm|m|lfm|stk|€))\\.|[!?])\\s+",
    // "Rechnung an Kunz Elektro AG. Gruss, Eva"
    "(?<= (?:GmbH|AG|KG|UG|SE|eG|SA|SAS|S[àa]rl|SARL|shpk))\\.\\s+(?=\\p{Lu}|\\d)",
    // "Kunz Elektro AG hier", "Hotel Krone hier,"
    `(?<=[ ]${LEGAL_FORM})\\s+(?=(?:hier|ici|k[ëe]?tu)(?!\\p{L}))`,
    "(?<=[ ]\\p{L}{3,})\\s+(?=(?:hier|ici|k[ëe]?tu)[,.!])",
    // "LG Bäckerei Lang", "Mit freundlichen Grüssen Bauer Hausverwaltung GmbH"
    `(?<=(?:^|[.,!?\\n]\\s*)${CLOSING})\\s+(?=\\p{Lu})`,
    // "Bitte Offerte an Immo Seetal AG"
    `(?<=${SENT_TO})\\s+(?=\\p{Lu})`,
  ].join("|")})`,
  "iu",
);

/** Before a name that ends a letter: "Gruss Architekturbüro Frey", "Anna Keller, Salon Lila" */
const ALONE = new RegExp(
  `[.!?\\n]\\s*(?:(?:${CLOSING}|merci d['’]avance|(?:vielen |besten )?dank)[ ,]+)?(?:\\p{Lu}[\\p{L} ]+[,(]\\s*){0,2}$`,
  "iu",
);

/** "Leiterin Betrieb" */
const ROLE = new RegExp(`^${oneOf(JOBS)}(?!\\p{L})`, "iu");
const TOWN_BELOW = new RegExp(`(?:,|\\s*\\n)\\s*${TOWN}$`, "u");

/** "Hausverwaltung Kern, Tel. 0621 334455, info@kern.example" */
const REACHED_BEHIND =
  /[,|·]?\s*(?:(?:[Tt][ée]l|[Tt]elefon|[Mm]obil|[Hh]andy|[Nn]atel|[Ee]?-?[Mm]ail)\.?:? ?)?(?:[+0][\d ()/-]{6,}|\S+@\S+|www\.\S+)[\s.]*$/u;
function withoutReach(letter: string): string {
  const rest = letter.replace(REACHED_BEHIND, "");
  return rest === letter ? letter : withoutReach(rest);
}

/** "Le syndic Gestimmo souhaite un devis pour la copropriété Les Tilleuls": who writes, not for whom */
const WISHING = new RegExp(
  `(?<!\\p{L})((?:[Ss]yndic|[Rr]égie|[Gg]érance|[Aa]gence|[Hh]ausverwaltung|[Vv]erwaltung|[Aa]dministrata)) (${CAPITAL}(?:[ ]${CAPITAL}){0,2}) (?:souhaite|désire|voudrait|aimerait|cherche|demande|wünscht|m[öo]chte|bittet|sucht|br[äa]ucht|dëshiron|k[ëe]rkon|don)(?!\\p{L})`,
  "u",
);
function wishingIn(letter: string): string | undefined {
  const [, kind = "", name = ""] = WISHING.exec(letter) ?? [];
  if (!name) return undefined;
  // On a line of its own below the letter stands how it calls itself.
  const isSigned = letter.trimEnd().endsWith(`\n${name}`);
  return isSigned ? name : `${kind.charAt(0).toUpperCase()}${kind.slice(1)} ${name}`;
}

/** "Architekt: Büro Stein": who plans it, not who writes */
const PLANNER = new RegExp(
  `(?<!\\p{L})(?:[Aa]rchite[ck]t|[Aa]rkitekt|[Bb]auleit|[Ff]achplan|[Ss]tatik|[Ii]ng[ée]nieur)\\p{L}* ?: (${CAPITAL}(?: (?:& )?${CAPITAL}){1,3})(?=\\s*(?:[.,;\\n]|$))`,
  "gu",
);
export const withoutPlanner = (letter: string) =>
  letter.replace(PLANNER, (said, name) => (isFirm(name) ? "" : said));

/** "Blütenzauber", and below it "info@bluetenzauber.de" */
function isDomain(part: string, letter: string): boolean {
  const [, domain = ""] = /@([\w-]+)\.\p{L}/u.exec(letter) ?? [];
  const plain = (text: string) => norm(text).replace(/(?<=[aou])e|[^a-z]/g, "");
  return /^\p{Lu}\P{N}{3,}$/u.test(part) && plain(part) === plain(domain) && !isPerson(part);
}

/** "Malerei Brunner", and below it "Sehr geehrter Herr Brunner" */
const ADDRESSEE =
  /^.*(?:[Hh]err|[Ff]rau|[Mm]onsieur|[Mm]adame|[Zz]oti|[Zz]onja) (\p{Lu}[\p{L}-]+)/u;

/** "… von der Firma Kunz Elektro", "kompania Alfa", and the full stop behind it */
const BESIDES_NAME = new RegExp(
  `^(?:.*\\s)?Firma\\s+(?=\\S+ )|^${A_FIRM} |(?<=\\p{Ll}{3})\\.$`,
  "gu",
);

const ownedIn = (letter: string) =>
  [...letter.matchAll(OWNED), SHOP_HERE.exec(letter) ?? []].find(([, name = ""]) =>
    SHOP.test(name),
  )?.[1];

export function companyIn(message: string): string | undefined {
  const letter = withoutPlanner(message);
  // Who is addressed stands above the greeting, the sender there too, but before.
  const start = Math.max(0, letter.search(GREETED));
  const own = letter.slice(start);
  const [first = "", ...others] = letter.slice(0, start).trim().split("\n");
  const [, addressee] = ADDRESSEE.exec(own) ?? [];
  const head = addressee && first.includes(addressee) ? "" : first;
  // Its address stands there only where no other one is below.
  const address = own.split("\n").some(namesAddress) ? "" : (others.find(namesAddress) ?? "");
  const parts = `${head}\n${address}\n${own}`.split(PARTED).filter(Boolean);
  const isBeside = (part: string, at: number, is: (text: string) => boolean) =>
    parts.slice(Math.max(0, at - 2), at + 3).some((beside) => beside !== part && is(beside));
  // "Hotel Dardania / Prishtinë", "Gruss, Anna (Café Luna)"
  const end = withoutReach(letter)
    .replace(/\)[\s.!]*$/u, "")
    .trimEnd()
    .replace(TOWN_BELOW, "");
  const isLast = (part: string) =>
    end.endsWith(part) && ALONE.test(letter.slice(0, letter.lastIndexOf(part)));
  // "Elektro Küche", and below it "5 Steckdosen"
  const isHeading = (next = "") => /^\d/.test(next) && !isReached(next);
  const isShop = (part: string, at: number) =>
    OWN.test(part) &&
    !isHeading(parts[at + 1]) &&
    !ROLE.test(part) &&
    isShopName(part) &&
    (isBeside(part, at, namesAddress) ||
      /^(?:hier|ici|k[ëe]?tu)$/iu.test(parts[at + 1] ?? "") ||
      // But "Büro Nord" is to be painted.
      ((!SIDE.test(part) || AGENCY.test(part)) &&
        ((!isInRoom(part) && isBeside(part, at, isPerson)) || isLast(part))));
  const isKind = (part: string, at: number) =>
    ONLY_KIND.test(part) && isPerson(parts[at - 1] ?? "") && namesAddress(parts[at + 1] ?? "");
  const signed = parts.findLast(
    (part, at) =>
      ((COMPANY.test(part) || isDomain(part, letter)) &&
        (at > 0 || start > 0 || namesAddress(parts[1] ?? ""))) ||
      isShop(part, at) ||
      isKind(part, at),
  );
  // "… von der Hausverwaltung Nord. In der Lindenallee"
  return (
    signed?.replace(BESIDES_NAME, "") ??
    wishingIn(letter) ??
    ownedIn(letter)?.replace(/(?<=\p{L}{3})\..*$/u, "") ??
    QUOTED.exec(letter)?.[1] ??
    FIRM_HERE.exec(letter)?.slice(1).find(Boolean) ??
    FOR_FIRM.exec(letter)?.[1] ??
    OWNERS.exec(letter)?.[1] ??
    [OFFERED.exec(letter)?.[1]].find((name) => name && SHOP.test(name) && !SIDE.test(name))
  );
}

/** The firm itself, as it stands above the greeting of a letter */
export const addresseesIn = (message: string) =>
  message
    .slice(0, Math.max(0, message.search(GREETED)))
    .split("\n")
    .map((line) => line.trim())
    .filter((line) => OWN.test(line) && isFirm(line));
