// Text as the assistant compares it, and the notation of its word tables.

import { norm as plain } from "../../base/text.ts";
import { remembered } from "./remembered.ts";
import { unsigned, withoutSigned } from "./signed.ts";

export { apart } from "./remembered.ts";

/** Soft hyphens and marks without a width, as web pages and chats have them */
const INVISIBLE = /[\u00ad\u200b\u200e\u200f\u2060\ufeff]/g;

/** A text as it was written, however it was typed or copied: patterns know one blank and whole letters. */
export const cleaned = (text: string) =>
  text
    .normalize("NFC")
    .replace(INVISIBLE, "")
    .replace(/[^\S\n]+/g, " ")
    .trim();

/** Lower case, no accents, no apostrophes, one blank between words: "S'ka paguar?" is "ska paguar". */
export function norm(text: unknown): string {
  return unsigned(plain(text))
    .replaceAll("œ", "oe")
    .replace(/['’`´]/g, "")
    .replace(/[^\p{L}\p{N}%@]+/gu, " ")
    .trim();
}

/** Without accents and capitals, letter for letter, so that places in it are those of the text. */
export const folded = (text: string) =>
  text.replace(/[À-ž]/g, (letter) => letter.normalize("NFD").charAt(0)).toLowerCase();

/** French words keep their sense behind "l'", "d'" and "qu'": "d'heures" is about hours. */
export const unbound = (text: unknown) =>
  String(text ?? "").replace(/(?<![\p{L}\d])([dlm]|qu)['’`´](?=\p{L})/giu, "$1 ");

export const words = (text: unknown): readonly string[] => wordsOf(String(text ?? ""));

const wordsOf = remembered((text) => norm(unbound(text)).split(" ").filter(Boolean));

/** A table of stems, parted by commas: see `matches`. */
export const stems = (list: string): readonly string[] => list.trim().split(/,\s*/);

/** A pattern for one of several words or phrases. */
export const oneOf = (list: string) => `(?:${stems(list).join("|")})`;

/** "Ça va ?" asks for no "CA", the French turnover. */
const CELA = /(?<!\p{L})(?:ça|ca(?=\s+(?:va|se|fait|marche)(?!\p{L})))(?!\p{L})/giu;

/** "À quelle heure" and "à 10 heures" ask for no hours of work. */
const CLOCK = /(?<!\p{L})(?:um wie ?viel uhr|quelle heure|à \d{1,2} heures?)(?!\p{L})/giu;

/** "Rappelle-moi les factures ouvertes" asks for no reminders. */
const REMIND_ME =
  /(?<!\p{L})(?:rappel(?:le|ez)[- ]moi|me rappeler|erinner\p{L}* mich(?: an)?|(?<=mich (?:\p{L}+ )?)erinnern|ma? kujto)(?!\p{L})/giu;

/** "Mot" is the weather in Albanian. */
const PASSWORD = /(?<!\p{L})mots? de passe(?!\p{L})/giu;

/** "Den Weg pflastern": nobody is away. */
const PATH = /(?<!\p{L})(?:de[mnr]|des|eine?[mns]?) weg(?:e?s)?(?!\p{L})/giu;

/** "Nettoyage de fin de chantier", "regard de visite", "Baustellentoilette": neither sites nor appointments */
const SERVICES = new RegExp(
  [
    "(?<=(?<!\\p{L})nettoyages? (?:de )?)fin de chantier",
    "(?<=(?<!\\p{L})(?:déchets?|gravats|installations?|clôtures?|barrières?|toilettes?|wc|panneaux?) )de chantier",
    "(?<=(?<!\\p{L})regards? )de visite",
    "(?<!\\p{L})baustellen(?=einricht|reinigung|toilette|wc|zaun|zäun|absperr|schild|container)",
  ].join("|"),
  "giu",
);

/** It compares, and is no report. */
const COMPARED = /(?<!\p{L})par rapport(?!\p{L})/giu;

/** Who speaks with somebody asks for no number, and a sum without taxes for no taxes. */
const ON_PHONE =
  /(?<!\p{L})(?:am telefon|(?:ich )?telefoniere(?: gerade| grad)?|au téléphone|n[eë] telefon)(?!\p{L})/giu;
export const WITHOUT_TAX =
  /(?<!\p{L})(?:hors (?:taxes?|tva)|(?:ohne|exkl\.?|zzgl\.?) (?:mwst|ust|steuern?|mehrwertsteuer|umsatzsteuer)|pa tvsh)(?!\p{L})/giu;

/** "Les chantiers qui se terminent" asks for nobody: who is asked for is one. */
const RELATIVE =
  /(?<=\p{L}{4} )(?<!(?:savoir|dire|demande|sais|voir) )qui(?= (?:ne |n['’])?(?:se |s['’])?(?!\p{L}*(?:vient|tient)(?!\p{L}))\p{L}*(?:ent|ont)(?!\p{L}))/giu;

const FINISHES =
  /(?<!\p{L})(?:termin(?:ent|er|era|eront|ons)|(?<=(?<!\p{L})(?:on|se|je|il|elle|qui) )termine)(?!\p{L})/giu;
const FINISHED =
  /(?<!\p{L})(?:termin(?:ée?s?|es)|(?<=(?<!\p{L})(?:est|sont|avons) )termine)(?!\p{L})/giu;

/** "Ils terminent" and "terminé" have nothing to do with the German "Termin". */
export const unlikeTermin = (text: string) =>
  text.normalize("NFC").replace(FINISHES, "finit").replace(FINISHED, "fini");

/**
 * What a German compound is, stands at its end: "Quadratmeterpreis", "Jahresumsatz". "Projektstatus" has its sense from
 * both parts, but a "Restaurant" and a "Projektbau GmbH" are names.
 */
const COMPOUND =
  /(?<= \p{L}{3,})(?<! (?:lohn|gehalts?)ab)(?=(?:preise?n?|umsatz\p{L}{0,2}|rechnung(?:en)?|angebote?n?|urlaub|termine?n?|baustellen?|adressen?|stunden?|entwurfe?|fuhrerscheine?|jacken?|hosen?|schuhen?|reifen|quoten?|listen?|ubersicht(?:en)?|betrage?|summen?|wetter)(?: |$))|(?<= baustellen)(?=kosten(?: |$))|(?<= (?:gewinn|projekt|rest))(?!ant|aur|bau|entwickl|er|lich|material|spiel)(?=\p{L}{4})/gu;

/** Both as it is and with its compounds parted. */
export const inParts = (reading: string) => [reading, reading.replace(COMPOUND, " ")];

/** What isn't "encore signé" isn't signed. */
const YET = /(?<=(?:^| )pas) encore(?= )|(?<=(?:^| )nuk \p{L}+) ende(?= )/gu;

/** "Faellig" is "fällig". */
export const withUmlauts = (plain: string) => plain.replace(/([aou])e/g, "$1");

/** The ways in which a text can be read, each with a blank before its first word: "ue" may stand for "ü". */
export const verbatim = remembered((text): readonly string[] => {
  const parted = norm(unbound(text));
  const all = new Set([norm(text), parted, withUmlauts(parted), parted.replace(YET, "")]);
  return [...new Set([...all].flatMap((reading) => inParts(` ${reading}`)))];
});

/** The same without phrases that mean something else than their words. They may be names: "Weg AG", "Terminer SA". */
export const readings = remembered((typed) =>
  verbatim(
    unlikeTermin(withoutSigned(typed).replace(RELATIVE, " "))
      .replace(REMIND_ME, " ")
      .replace(ON_PHONE, " ")
      .replace(WITHOUT_TAX, " ")
      .replace(PASSWORD, "passwort")
      .replace(PATH, " ")
      .replace(COMPARED, "compare")
      .replace(SERVICES, " ")
      .replace(CELA, "cela")
      .replace(CLOCK, "quand"),
  ),
);

/**
 * A stem begins a word: "fatur" stands in "faturat". "=wo" is a whole word, "shi " has another one behind it,
 * "%" stands anywhere.
 */
export function matches(read: readonly string[], stem: string): boolean {
  if (stem === "%") return read.some((text) => text.includes("%"));
  return stem.startsWith("=")
    ? read.some((text) => `${text} `.includes(` ${stem.slice(1)} `))
    : read.some((text) => text.includes(` ${stem}`));
}

export const matchesAny = (read: readonly string[], list: readonly string[]) =>
  list.some((stem) => matches(read, stem));
