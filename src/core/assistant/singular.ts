// Whether a text names one definite thing: "Badewanne ausbauen", "changer le robinet", "wc e re".

import type { Lang } from "../base/i18n.ts";
import { says } from "./lexicon.ts";
import { carries, isVerb, type LibraryService } from "./library/index.ts";
import { norm } from "./text.ts";

/** "Der", "die" and "den" also stand before several things. */
const ONE_GERMAN = /^(?:das|dem|s|dieser|dieses|diesen|mein|unser|meinen|unseren|meinem|unserem)$/;
/** No German plural ends like this. */
const SINGULAR = /[^aenrlsy]$/;
/** "Le robinet", "remplacement du lavabo" */
const ONE_FRENCH = /^(?:le|la|l|du|au|mon|ma|notre|votre|ce|cet|cette)$/;
/** "Rubinetin", "bojleri", but not "dritaret" */
const DEFINITE = /(?:[^aeiou]i|in|[eë]n)$/;
const NEW_OR_OLD = /^(?:i|e) (?:ri|re|vjet[eë]r)$/;

/** Of what a lamp or a socket is one, there may be many: "Beleuchtung", "robinetterie". */
const COLLECTIVE = /(?:ung|licht|erie|age|werk|zeug)$/;

export function isSingular(text: string, service: LibraryService, lang: Lang | null): boolean {
  if (says("all", text) || EVERY.test(text)) return false;
  const said = text.match(/[\p{L}\d]+/gu)?.map(norm) ?? [];
  const at = said.findIndex((word) => carries(word, service) && !isVerb(word));
  const thing = said[at];
  if (!thing || COLLECTIVE.test(thing)) return false;
  const [first = "", before = ""] = [said[at - 2], said[at - 1]];
  if (lang === "fr") {
    // "Remplacement du lavabo", but not "les robinets du lavabo"
    const link = [before, first].findIndex((word) => /^(?:du|de)$/.test(word));
    const isPart = link >= 0 && !isVerb(said[at - link - 2] ?? "");
    return !/[sx]$/.test(thing) && !isPart && [before, first].some((word) => ONE_FRENCH.test(word));
  }
  if (lang === "sq")
    return DEFINITE.test(thing) || NEW_OR_OLD.test(`${said[at + 1]} ${said[at + 2]}`);
  return (
    SINGULAR.test(thing) ||
    says("single", thing) ||
    [before, first].some((word) => ONE_GERMAN.test(word))
  );
}
const EVERY = /(?<!\p{L})(?:jede|pro|alle|chaque|par|toutes?|tous|[cç]do|secil)/iu;
