// Who signed a message: a person, a couple or a company.

import { joined, literal } from "../../../base/text.ts";
import { says } from "../../words/lexicon.ts";
import { addressIn, BEFORE_WORKS, CAPITAL, capital, isTown, TOWN } from "./address.ts";
import { companyIn, isFirm, ONLY_KIND, ownShop, REST_OF_NAME } from "./company.ts";
import type { Contact } from "./contact.ts";
import { A_FIRM, isTalk, type Person } from "./nameForms.ts";
import { personIn } from "./person.ts";
import { isKnownTown, townNamed } from "./towns.ts";
import { written } from "./written.ts";

/** The town only when it stands behind the name. */
export function signatureIn(message: string): Person & Pick<Contact, "company" | "city"> {
  const letter = withFirm(apart(written(message)));
  const named = companyIn(letter);
  // "Atelier Besson" is nobody's name. "Inès Caron - Boutique Lila" has one before it.
  const firm = literal(named ?? "");
  const besides = new RegExp(
    `(?: [-–|/·] |, (?:${A_FIRM} )?(?=${firm}(?:[,.!]|$))| ?\\((?=${firm}\\)))?${firm}(?:\\)| [-–|/·] (?=${CAPITAL} ${CAPITAL}$))?`,
    "mu",
  );
  const person = personIn(named ? letter.replace(besides, "") : letter);
  const company = named ?? ownShop(letter, person);
  const town = townOf(letter, nameOf(person)) ?? townOf(letter, company);
  // "Nathalie Garnier", and below it "Gestimmo"
  const city = town === company ? undefined : town;
  // "Hotel Dardania / Prishtinë"
  const isTownOnly = company && !person.firstName && person.lastName === city;
  return { ...(isTownOnly ? {} : person), company: company && capital(company), city };
}

/** "Blerta nga Dardania Shpk", "Merci, Sophie de la boulangerie Perret": her firm behind a comma */
const withFirm = (letter: string) =>
  letter.replace(OF_FIRM, (said, name: string, firm: string) =>
    // But "Régie du Lac SA" is one name.
    isFirm(firm) && !ONLY_KIND.test(name) ? `, ${capital(firm)}` : said,
  );
const OF_FIRM = new RegExp(
  `(?<=(?:^|[\\n.!?,] ?|[Gg]r[uü](?:ss|ß)e? )${CAPITAL}(?:[ ]${CAPITAL}){0,2}(?<=(?<!\\p{L})(${CAPITAL}))) (?:nga|prej|vo[nm](?: der)?|du|de(?: la| chez)?|de l['’](?=\\p{L}))(?: ?(?:[Ff]irma|soci[ée]t[ée]|entreprise|kompania))? ?(\\p{L}${REST_OF_NAME})(?=[\\s.!]*(?:$|[,(+\\d]))`,
  "gmu",
);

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
  return (
    townAt(letter, name, letter.lastIndexOf(name)) ?? townAt(letter, name, letter.indexOf(name))
  );
}
function townAt(letter: string, name: string, at: number): string | undefined {
  const rest = letter.slice(at + name.length);
  // "Kunde Meier Zürich will …"
  const [, next = ""] = /^,? (\p{Lu}[\p{L}-]+)/u.exec(rest) ?? [];
  const behind = isKnownTown(next) ? next : BEHIND_NAME.exec(rest)?.slice(1).find(Boolean);
  const before = BEFORE_NAME.exec(letter.slice(0, Math.max(0, at)))?.[1];
  const said = behind ?? before;
  const town = said && townNamed(said);
  const isColour = town !== undefined && says("colour", town);
  return town && isTown(town) && !isColour && !isTalk(town) ? town : undefined;
}
const BEHIND_NAME = new RegExp(
  [
    `^(?:it|ut)?,?[ ](?:aus|us|in|à|de|nga|prej|n[ëe])[ ](${TOWN})`,
    // "Agim Rexhepi, Ferizaj, 049 331 220"
    `^,[ ](${TOWN})(?=[.!\\s]*(?:\\n|$)|${BEFORE_WORKS}|,[ ](?:möcht|will|br[äa]ucht|wünsch|veut|voudr|souhait|don |d[ëe]shir)|[,.;]?\\s+(?:[Tt][eé]l|[Nn]atel|[Hh]andy|[Mm]obil|\\(?[+0]\\d|\\S+@))`,
    // On a line of its own, at the end
    `^[ ]*\\n\\s*(${TOWN})(?=[.!\\s]*(?:$|\\n\\s*(?:[Tt][eé]l|[+\\d]|\\S+@)))`,
  ].join("|"),
  "u",
);

/** "Grüsse aus Basel, Reto" */
const BEFORE_NAME = new RegExp(
  `[ ](?:aus|us|de|nga|prej|[Bb]austelle|[Cc]hantier)[ ](${TOWN})[ ,.!\\n]*$`,
  "u",
);
