// The writer's name where it stands among his wishes.

import { joined, literal } from "../../../base/text.ts";
import { quick } from "../../words/quick.ts";
import { oneOf, words } from "../../words/text.ts";
import { isPostBox } from "./address.ts";
import { SENT_TO } from "./company.ts";
import type { Contact } from "./contact.ts";
import { A_FIRM, CLOSED, DEGREES, QUARTER, ROLE_OF } from "./nameForms.ts";
import { WANTS, WAS } from "./person.ts";

export const isAddress = (text: string, sender: Contact) =>
  text.trim().length < 2 ||
  text.includes("@") ||
  isPostBox(text) ||
  FIRM.test(text) ||
  ONLY_QUARTER.test(text) ||
  // "Pierre et Julie Maret" asks for no stone, and "Hausverwaltung Brandt" for no house.
  words(text.replace(TITLE, "").replace(FROM, " ")).every((word) =>
    // "Prej Winterthurit"
    namesIn(sender).some((name) => name === word || (name.length > 4 && word.startsWith(name))),
  );
const ONLY_QUARTER = new RegExp(`^\\s*${QUARTER}[\\s.]*$`, "iu");
/** "Kunz Elektro AG, wir brauchen 3 Türen" */
const FIRM =
  /^\s*\p{Lu}[\p{L}-]*(?: (?:& )?\p{Lu}[\p{L}-]*){0,4} (?:GmbH|AG|KG|S[àa]rl|SARL|SAS)[\s.,]*$/u;
/** "Wir haben auch Kunz Elektro AG angefragt" asks for no wires. */
const OTHER_FIRM =
  /(?<=\p{Ll} )(?:\p{Lu}[\p{L}-]+ (?:& )?){1,3}(?:GmbH|AG|S[àa]rl|SARL|SAS?|shpk)(?![\p{L}-])/gu;
/** All are "Firma" to whoever reads the works; the accent tells which one it was. */
const ACCENTS = [..."áàâãåāăą"];
const ANY_FIRM = new RegExp(`Firm([${ACCENTS.join("")}])`, "giu");

/** The letter with a word for each other firm, and what gives a text of it their names back */
export function withoutFirms(letter: string, { company }: Contact) {
  const firms: string[] = [];
  const text = letter.replace(OTHER_FIRM, (firm) => {
    if (company?.includes(firm)) return firm;
    return `Firm${ACCENTS[firms.push(firm) - 1] ?? "a"}`;
  });
  const asWritten = (text: string) =>
    text.replace(ANY_FIRM, (_, accent: string) => firms[ACCENTS.indexOf(accent)] ?? "");
  return { text, asWritten };
}
const FROM = /\s(?:aus|nga|prej|de)\s/giu;
const namesIn = ({ company, firstName, lastName, city }: Contact) =>
  words(joined(" ", company, firstName, lastName, city));
const INTRODUCED = `${oneOf(`
  (?:je )?m['’]appelle, c['’]est, ici, (?:mein )?name:?(?: ist)?, (?:neu)?kund(?:e|in):?, cliente?(?: ?:)?, klient\\p{L}*:?, [ck]onta[ck]t\\p{L}*(?: ?:)?, ich bin, ich hei(?:ss|ß)e, (?:hier|da) (?:ist|isch|spricht|schreibt), hier,
  (?:un[ëe] )?jam, k[ëe]?tu, m[ëe] quajn[ëe], quhem, emri(?: im)?(?: [ëeoa]sht[ëe]?)?`)}`;

/** "Une jam Lulzim Gashi prej Sankt Gallen kam nevojë …", "Kunz AG hier", as people speak: a sentence of its own */
export function withoutName(
  letter: string,
  { company, firstName, lastName, city }: Contact,
): string {
  const names = [joined(" ", firstName, lastName), company ?? ""].filter(Boolean).map(literal);
  if (names.length === 0) return letter;
  const name = `(?:${names.join("|")})`;
  const town = city
    ? `(?:,? (?:(?:aus|us|nga|prej|de|à|in|n[eë]) )?${literal(city.replace(/a$/, ""))}\\p{L}{0,2})?`
    : "";
  const shop = company ? `${literal(company)}|` : "";
  const inTown = city ? `(?:,? ${literal(city)})?` : "";
  // "Bad bei Müller: 4 Türen", "Offerte für Schule Emmen: 4 Türen"
  const noted = quick(
    new RegExp(
      `(?<!\\p{L})(?:${WAS} )?${FOR_WHOM} (?:${THE}${SALUTATION} |${company ? THE : ""})${name}${inTown}(?: (?:ist|isch) so| schicken)?(?=\\s*(?:[:,.\\d]|$)| (?:in|à|n[ëe]|(?:und|et|e?dhe|zu|me|für|pour|p[ëe]r)(?= \\d)) )(?:[ ,]+$)?`,
      "imu",
    ),
  );
  const from = `(?: (?:de la|du|vom|von der|nga|prej) (?:${shop}(?:firma )?\\p{L}+(?: d(?:es?|u|e la) \\p{Lu}\\p{L}+)?))?${town}`;
  const sent = new RegExp(
    `(?:(?:je|nous) vous \\p{L}+ )?de la part d(?:e la |u |es |e l['’]|e |['’])${name}(?: pour)?`,
    "giu",
  );
  const introduced = [
    `${INTRODUCED} (?:der |die )?(?:${SALUTATION} |Firma )?${name}`,
    `${name} (?:hier|ici|k[ëe]?tu)`,
    `(?:voilà,? |${CLOSED})+(?:${SALUTATION} )?${name}`,
    // "4 Türen danke bitte um Rückruf Paul Martin"
    `(?:(?:merci|danke|bitte|faleminderit|flm),? )*(?:(?:de )?me (?:r(?:appeler|econtacter)|contacter)|um (?:\\p{L}+ )?(?:r[üu]ckruf|antwort)|zur[üu]ckrufen|anrufen|(?:m[ëe] )?th[ie]rrni) ${name}(?: (?:au|unter|n[ëe])(?=\\s*(?:\\n|$)))?`,
  ].join("|");
  const atEnd = `[,.!] (?:${name}${ROLE}(?=[\\s.,]*$)|${SALUTATION} ${name}(?=[ .,]*(?:\\n|$)))`;
  const onOwnLine = `(?<=\\n) *${DEGREES}${name}(?=[ .,]*(?:\\n|$))`;
  // "Fam. Meier: 3 Türen"
  const asHeading = `(?<=(?:^|\\n) *)${SALUTATION} ${name} ?:(?= *\\S)`;
  // "Frau Anna Meier möchte 3 Türen"
  const asSubject = `(?<=(?:^|[\\n.!?]) *)${SALUTATION} ${name}(?= ${WANTS}(?!\\p{L}))`;
  const named = quick(
    new RegExp(
      `(?<!\\p{L})(?:${introduced})${from}${ROLE}(?!\\p{L})|${atEnd}|${onOwnLine}|${asHeading}|${asSubject}`,
      "giu",
    ),
  );
  return letter.replace(sent, "").replace(noted, "").replace(named, "\n");
}

/** "LG Petra Wenzel, Leitung" asks for no pipe. */
const ROLE = `(?:, ${ROLE_OF}(?=[\\s.]*$))?`;
export const FOR_WHOM = `(?:${SENT_TO}|bei|chez|tek?|ke|(?:anruf |appel |telefon |thirrje )?(?:von|vo|de|nga)|für offerte|für|pour|p[ëe]r)`;
export const THE = "(?:die |das |den |la |le |l['’])?";
const TITLED =
  "(?:herrn?|hr|frau|fam(?:ilie|ille|iljan?|iljen)?|mr?|mme|madame|monsieur|zotin?|zonj(?:a|[ëe]n)|dr|prof|dipl)\\.?";
export const SALUTATION = `${TITLED}(?: (?:und|et|e?dhe|&) ${TITLED})?`;
/** "Je m'appelle Luc", "Familie Berisha", "kompania Alfa" */
const TITLE = new RegExp(`^\\s*(?:${INTRODUCED}|${A_FIRM})?\\s*(?:${SALUTATION}\\s+)*`, "iu");
