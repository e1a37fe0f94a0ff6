// Compares names of people and firms as invoices, banks and users write them.

import { norm } from "../base/text.ts";

/** Titles and legal forms: half of all names share them. */
const COMMON = new Set(
  `familie family famille familja familje herr herrn frau eheleute herren monsieur madame messieurs mademoiselle
  zoti zonja signor signora firma firme ditta kompania entreprise societe gesellschaft aktiengesellschaft
  einzelfirma einzelunternehmen inhaber inhaberin
  gmbh ggmbh sarl sagl eurl sasu eirl`.split(/\s+/),
);

/** One name within the other, or a word that both have. */
export function sameName(a: string, b: string): boolean {
  const [words, others] = [wordsOf(a), wordsOf(b)];
  const [one, other] = [words.join(""), others.join("")];
  if (!one || !other) return false;
  if (one.includes(other) || other.includes(one)) return true;
  const known = new Set(words.filter((word) => word.length >= 4));
  return others.some((word) => known.has(word));
}

function wordsOf(name: string): string[] {
  return norm(name)
    .split(/[^a-z\d]+/)
    .filter((word) => word && !COMMON.has(word));
}
