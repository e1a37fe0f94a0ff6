// Who wrote a message: the address, the telephone and the name that stand in it.

import { literal } from "../../../base/text.ts";
import { oneOf } from "../../words/text.ts";
import {
  addressesIn,
  addressIn,
  CAPITAL,
  EMAIL,
  LIVING,
  phoneIn,
  phonesIn,
  townOfHome,
  WEBSITE,
} from "./address.ts";
import { addresseesIn } from "./company.ts";
import { withoutOthers } from "./person.ts";
import { signatureIn } from "./signature.ts";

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

export function contact(letter: string): Contact {
  const message = letter.replace(REACHED_BY, "");
  const signature = signatureIn(message);
  const others = withoutOthers(message);
  const isOwn = (name: string) =>
    name.includes(signature.lastName ?? "") && name.includes(signature.firstName ?? "");
  const besides = signature.lastName
    ? others
        .replace(THEIR_HOME, " ")
        .replace(THEIR_ADDRESS, (said, name: string) => (isOwn(name) ? said : " "))
    : others;
  // "Eigentümer heisst Thomas Wyss, thomas@…": for him, where a site manager writes
  const own = besides.includes(signature.lastName ?? "") ? besides : message;
  const address = addressIn(own, MANAGER.test(signature.company ?? ""));
  const found = {
    ...signature,
    ...address,
    city: address.city ?? signature.city ?? townOfHome(own, signature.company !== undefined),
    email: EMAIL.exec(own)?.[0],
    phone: phoneIn(own),
  };
  return Object.fromEntries(Object.entries(found).filter(([, value]) => value !== undefined));
}

/** "Erreichbar unter 0171 …", "Joignable au 06 …", "Numri im 044 …": what a number is, not who wrote */
const REACHED_BY = new RegExp(
  `(?<=(?:^|[.!?,;(\\n])\\s*)${oneOf(`
    \\p{L}*nummer, erreichbar, festnetz, privat, gesch[äa]ft(?:lich)?, zuhause, anruf(?:en)?, r[üu]ck(?:ruf|fragen), kontakt\\p{L}*, whats ?app, viber,
    tel, telefon\\p{L}*, handy, natel, mobile?, joignables?, portable, t[ée]l[ée]phone, contact, num[ée]ro, domicile, fixe, r?appele[rz],
    num[ëe]?r\\p{L}*, celular\\p{L}*, thirr\\p{L}*`)}(?!\\p{L})(?:[ .:,]+(?:unter|bin|ist|ich|mich|abends|tagsüber|privat|au|est|le|moi|im|n[ëe]|[ëe]sht[ëe])(?!\\p{L}))*[\\s.:,]*(?=[+(]?\\d[\\d ()/.-]{6})`,
  "giu",
);

/** "Ma mère … Elle habite 12 rue du Lac", but not where her own name stands before it */
const THEIR_HOME =
  /(?<!(?:hei(?:ss|ß)t|s['’]appelle|quhet) [\s\S]*)(?<!\p{L})(?:(?:[Ss]ie|[Ee]r) wohnt|(?:[Ee]lle|[Ii]l) habite|(?:[Aa]i|[Aa]jo) banon)(?!\p{L})(?:[^.!?\n]|\.(?=\S| \d))*/gu;

/** "Adresse: Hanna Zbinden, Dorfstrasse 17, 3110 Münsingen", and below it "Gruss, Beat Zbinden" */
const THEIR_ADDRESS = new RegExp(
  `(?<!\\p{L})(?:[Aa]dress?[ea]|[Aa]nschrift) ?: (${CAPITAL}(?:[ ]${CAPITAL}){1,2}),(?=[^.!?\\n]*\\d)(?:[^.!?\\n]|\\.(?=\\S| \\d))*`,
  "gu",
);

const MANAGER =
  /verwaltung|immobili|treuhand|archite[ck]t|arkitekt|(?<!\p{L})(?:immo|hv|r[ée]gie|g[ée]rances?|syndic|fiduciaire)(?!\p{L})/iu;

/** "Objekt: Schillerstr. 9, 04109 Leipzig", "sie wohnt in der Parkstraße 2" */
const LABELLED =
  "(?<!\\p{L})(?:(?:[Ss]ie|[Ee]r) wohnt (?:(?:in|an) de[rm]|i[nm]|am) |(?:[Ee]lle|[Ii]l) habite (?:au )?(?=\\d)|(?:Objekt|Liegenschaft|Gebäude|Haus|Baustelle|Einsatzort|Immeuble|Bâtiment|Chantier|Lieu|Objekti|Ndërtesa|Vendi) ?: *)";

/** The rest of the message; where an address stood, a line ends. */
export function withoutAddress(letter: string, { phone, street, city }: Contact): string {
  const message = letter.replace(REACHED_BY, "");
  const all = [
    ...(message.match(new RegExp(EMAIL, "g")) ?? []),
    phone,
    street,
    WEBSITE.exec(message)?.[0],
    ...[phonesIn, addressesIn, addresseesIn].flatMap((found) => found(message)),
  ];
  const pattern = (part: string) => literal(part).replace(/\s+/g, "\\s+");
  const parts = [...new Set(all.filter((part) => part !== undefined))].map(pattern);
  // "Je suis à Annecy"
  if (city) parts.push(`(?<!\\p{L})${LIVING} (?:à|in|n[ëe]) ${pattern(city)}(?!\\p{L})`);
  if (parts.length === 0) return message;
  const any = parts.join("|");
  const town = city ? `|(?:in |à |n[ëe] )?${pattern(city)}(?!\\p{L})` : "";
  // "Die Klingel im Haus Blumenweg 7 ist defekt", "Bergstrasse 17, 6010 Kriens:"
  const address = new RegExp(
    `(?:${LABELLED})?(?:(?<!\\p{L})${LIVING} (?=(?:au|in|an|im|am|te|tek|n[ëe]|\\d)(?!\\p{L})))?(?:(?<!\\p{L})(?:[Ff]ür die Liegenschaft|[Ii]n der Liegenschaft|[Pp]our l['’]immeuble|[Ii]n der|[Aa]n der|[Aa]us der|[Ii]m|[Aa]m|[Aa]u|[Nn][ëe]) )?(?:${any})(?:[\\s,]*(?:${any}${town}))*( ?(?:\\p{Ll}|:|\\((?=[^()\\n]*\\) \\p{Ll})))?`,
    "gu",
  );
  return message.replace(address, (_, more = "\n") => more).replace(/ {2,}/g, " ");
}
