// Which customer wrote a message.

import { endsAlike, isSameNumber } from "../../../base/phone.ts";
import { byId } from "../../../base/records.ts";
import { joined, norm } from "../../../base/text.ts";
import { type Customer, custName } from "../../../sales/customer.ts";
import { namesService } from "../../library/index.ts";
import { isEveryday } from "../../questions/everyday.ts";
import { findName } from "../../questions/names.ts";
import { oneOf, words } from "../../words/text.ts";
import { byCompany } from "./called.ts";
import type { Contact } from "./contact.ts";
import { isGiven } from "./firstName.ts";
import { LEGAL_FORM } from "./nameForms.ts";
import { WANTS } from "./person.ts";
import { isInitial, isSameFirst } from "./sameName.ts";
import { nameOf } from "./signature.ts";

/** His id, or nothing. His own address tells more than a name that stands somewhere. */
export function senderOf(
  customers: readonly Customer[],
  message: string,
  contact: Contact,
): string {
  const { email, phone } = contact;
  const atEmail = email ? customers.filter((customer) => norm(customer.email) === norm(email)) : [];
  const atPhone = (isSame: typeof isSameNumber) => (customer: Customer) =>
    phone && [customer.phone, customer.mobile].some((number) => number && isSame(number, phone));
  // "0211 555 01 23" ends like "0221 555 01 23": there the name has to fit.
  const isLike = (customer: Customer) =>
    atPhone(endsAlike)(customer) && !isOther(contact, customer);
  const reached =
    [atEmail, customers.filter(atPhone(isSameNumber)), customers.filter(isLike)].find(
      (all) => all.length > 0,
    ) ?? [];
  const [first, second] = reached;
  // A couple may share both.
  if (first) return (second && byName(reached, message, contact)) || first.id;
  // Whoever writes from an unknown address is new himself, but may say for whom it is.
  const isNew = email && !joined("", contact.company, contact.firstName, contact.lastName);
  const said = isNew ? (message.match(SAID_FOR) ?? []).join("\n") : message;
  return byName(customers, said, contact);
}

const NAME = "\\p{L}[\\p{L}.'’-]+";
/** "Für Familie Huber", "Huber braucht …", but not "Huber hat Sie empfohlen"; a name with a line of its own or in the address */
const SAID_FOR = new RegExp(
  [
    `(?<!\\p{L})${oneOf("für, an, bei, auftrag von, pour, chez, p[ëe]r, tek?")} ${NAME}(?: ${NAME}){0,3}`,
    `^${NAME}(?: ${NAME})?(?=[,:]|$| ${WANTS} (?!sie |ihre|euch|dich|uns|mi|vous|nous|ju ))`,
    "(?<!\\p{L})\\p{L}{3,}[._-]\\p{L}{3,}(?=@)",
  ].join("|"),
  "gimu",
);

function byName(customers: readonly Customer[], message: string, contact: Contact): string {
  const letter = message.replace(ADDRESSED, "$1");
  const { company, firstName, lastName } = contact;
  return (
    named(customers, letter, contact) ||
    // "Juergen Mueller" is Jürgen Müller.
    (SPELT_OUT.test(letter)
      ? named(customers, withoutE(letter), {
          company: withoutE(company),
          firstName: withoutE(firstName),
          lastName: withoutE(lastName),
        })
      : "")
  );
}

/** But not in "Bauer", "Manuel" */
const SPELT_OUT = /(?<![aeiouq])([aou])e(?=\p{L})/iu;
const withoutE = <T extends string | undefined>(text: T) =>
  text?.replace(new RegExp(SPELT_OUT, "giu"), "$1") as T;

function named(customers: readonly Customer[], letter: string, contact: Contact): string {
  const possible = mentioned(customers, letter);
  const whole = possible.map((customer) => ({
    id: customer.id,
    names: namesOf(customer).filter((name) => name.trim().includes(" ")),
  }));
  return (
    findName(nameOf(contact), whole) ??
    findName(
      letter,
      whole.filter(({ id }) => !isOther(contact, byId(possible, id))),
    ) ??
    byLastName(possible, letter, contact) ??
    byCompany(customers, letter, contact) ??
    ""
  );
}

/** "Katrin Seger hat Sie empfohlen", and Peter Huber signs */
function isOther({ firstName, lastName }: Contact, customer: Customer | undefined): boolean {
  if (!customer || customer.company) return false;
  if (!lastName)
    return Boolean(firstName && customer.firstName && !isSameFirst(firstName, customer.firstName));
  const signed = words(joined(" ", firstName, lastName));
  return !words(customer.lastName || customer.firstName).some((word) => signed.includes(word));
}

const FORM = new RegExp(`\\s+${LEGAL_FORM}(?!\\p{L}).*$`, "u");

/** As people write them: a company also without its legal form. */
export const namesOf = (customer: Customer) =>
  [
    custName(customer),
    customer.company,
    customer.company.replace(FORM, ""),
    customer.firstName && `${customer.firstName} ${customer.lastName}`,
  ].filter(Boolean);

/** "Hallo Frau Berger," is the firm, but not "Liebe Grüsse Keller". */
const ADDRESSED =
  /((?<!\p{L})(?:geehrte[rs]?|liebe[rs]?|hallo|hoi|sal[üu]|guten (?:tag|morgen|abend)|gr[üu]e?zi|bonjour|bonsoir|ch[eè]re?|p[ëe]rsh[ëe]ndetje|tung|mir[ëe]?dita))\s+(?!gr[üu])(?:(?:Herr|Frau|Monsieur|Madame|M\.|Mme|Zoti|Zonja)\s+)?\p{Lu}[\p{L}'’-]+(?:\s\p{Lu}[\p{L}'’-]+)?(?=\s*(?:[,!.\n]|$))/giu;

/** Those whose names may stand in the message: of thousands, few. */
function mentioned(customers: readonly Customer[], message: string): Customer[] {
  const beginnings = new Set<string>();
  for (const word of words(message)) {
    for (let n = 1; n <= Math.min(word.length, LONGEST_NAME); n++) beginnings.add(word.slice(0, n));
  }
  return customers.filter((customer) => firstWords(customer).some((word) => beginnings.has(word)));
}

const LONGEST_NAME = 40;

type Names = Pick<Customer, "company" | "firstName" | "lastName">;
const read = new WeakMap<Customer, Names & { first: string[] }>();

function firstWords(customer: Customer): string[] {
  const { company, firstName, lastName } = customer;
  const known = read.get(customer);
  const isSame =
    known?.lastName === lastName && known.firstName === firstName && known.company === company;
  if (known && isSame) return known.first;
  const first = [company, firstName, lastName].flatMap((name) => words(name).slice(0, 1));
  read.set(customer, { company, firstName, lastName, first });
  return first;
}

/** Nothing when several bear the name, or when the first name is another one. */
function byLastName(
  customers: readonly Customer[],
  message: string,
  contact: Contact,
): string | null {
  const { firstName, lastName } = inOrder(customers, contact);
  const possible = customers.filter((customer) => {
    const first = firstName ?? givenBefore(customer.lastName, message);
    return !first || !customer.firstName || isSameFirst(first, customer.firstName);
  });
  // "Léa", who told no other name
  const ownName = (customer?: Customer) => norm(customer?.lastName || customer?.firstName);
  const named = possible.map((customer) => ({
    id: customer.id,
    names: [ownName(customer), customer.company],
  }));
  const found = findName(lastName ?? firstName ?? withoutThings(message), named);
  const name = ownName(byId(customers, found));
  const isAlone = !possible.some(
    (customer) => customer.id !== found && name !== "" && ownName(customer) === name,
  );
  return isAlone ? found : null;
}

/** "Weber Jonas" and "Dupont M." wrote their last names first, where only these are known as such. "Martin L." didn't. */
function inOrder(customers: readonly Customer[], { firstName, lastName }: Contact): Contact {
  const isLast = (name: string) => customers.some((one) => norm(one.lastName) === norm(name));
  const isTurned =
    firstName &&
    lastName &&
    isLast(firstName) &&
    !isLast(lastName) &&
    !(isInitial(lastName) && isGiven(firstName));
  return isTurned ? { firstName: lastName, lastName: firstName } : { firstName, lastName };
}

/** "Laminat für Hans Roth" is not for Eva Roth. */
const givenBefore = (lastName: string, message: string) =>
  words(message).find((word, at, all) => isGiven(word) && all[at + 1] === norm(lastName));

/** "Im Keller die Wände weiss streichen" names neither Mrs. Keller nor Mr. Weiss. */
function withoutThings(message: string): string {
  const text = message
    .replace(BEHIND_ARTICLE, (noun) => (isCapital(noun) || isEveryday(norm(noun)) ? " " : noun))
    .replace(BEHIND_FRENCH, (noun) => (!isCapital(noun) && isEveryday(norm(noun)) ? " " : noun))
    .replace(QUALITY, (word) => (isEveryday(norm(word)) ? " " : word));
  const named = text.replace(THING, "$1 ");
  const names = named.match(/\p{Lu}[\p{L}'’-]+/gu);
  // Who writes no capitals writes names without them too.
  if (!names || !/\s\p{Lu}/u.test(message)) return named;
  const atEnd = (named.match(AT_END) ?? []).filter((word) => !namesService(norm(word)));
  const small = [...(named.match(CALLED) ?? []), ...atEnd];
  return [...names, ...small.filter((name) => !isEveryday(words(name).at(-1) ?? ""))].join(" ");
}

const isCapital = (word: string) => /^\p{Lu}/u.test(word);
const behind = (list: string) =>
  new RegExp(`(?<=(?<!\\p{L})${oneOf(list)} )\\p{L}[\\p{L}-]+`, "giu");
/** "Im Winter", "Unser Schreiner", "Nächsten Sommer", "Ab Herbst" */
const BEHIND_ARTICLE = behind(`
  ab, am, anfang, bis, das, de[mnrs], die, ende, gegen, im, ins, mitte, seit, vom, vor, zum, zur, (?:[mks]?ein|unser)(?:e[mnrs]?)?,
  (?:alt|dies|jed|kommend|letzt|n[äa]chst|neu|vergangen)e[mnrs]?`);
/** "Un petit devis", but "Le Gall" is a name */
const BEHIND_FRENCH = behind(
  "au, aux, ce, cet, cette, des, du, la, le, les, [mst]on, notre, votre, une?, k[ëe]t[ëe], nj[ëe]",
);

/** "Kurze Frage" */
const QUALITY = /(?<!\p{L})\p{Lu}\p{Ll}+e[ns]?(?= \p{Lu})/gu;

/** "Laminat für Keller", "Angebot Weiss: …", "Stein, …": without an article it is no cellar. */
const FOR_SOMEBODY = `${oneOf("für, bei, pour, chez, p[ëe]r, tek?")}\\s+\\p{L}+(?=\\s*(?:[,.:;!?\\n\\d]|$)|\\s+(?:und|et|e?dhe)\\s+\\d)`;
const OFFER_OF = `${oneOf("angebot, offerte, rechnung, devis, offre, facture, ofert[ëe]?, fatur[ëe]?")}\\s+\\p{L}+(?=\\s*[:,]|\\s+\\d)`;
/** Also surnames; behind a title they are. */
const THING = new RegExp(
  `((?:Herrn?|Frau|Fam(?:ilie|\\.)|M\\.|Mme|Famille)\\s+\\p{L}+|(?<!\\p{L})(?:${FOR_SOMEBODY}|${OFFER_OF})|^\\p{L}+(?=,))|(?<!\\p{L})${oneOf(`
    keller, stock, haus, hof, garten, bad, platz, wiese, wald, b[aä]ume?, busch, steine?, holz, stahl, acker, berg, bach,
    see, graben, brunnen, kamin, ofen, maison, jardin, cour, salle, sol, mur, pierre, bois, four, porte, guri, gurit, dera,
    kulla, mali, bari, weiss, wei(?:ß|sse?), schwarz, braun, grau, gr[uü]n, blanc, noir, gris, brun`)}(?!\\p{L})`,
  "giu",
);

/** "Laminat für weber", "Offerte weber, …", "weber braucht 20 m² Laminat": in small letters too */
const CALLED = new RegExp(`(?<!\\p{L})(?:${FOR_SOMEBODY}|${OFFER_OF})|^\\p{L}+`, "giu");
/** But "30 m² Parkett, kiefer" is of pine. */
const AT_END = /(?<=\n|, )\p{L}+$/gu;
