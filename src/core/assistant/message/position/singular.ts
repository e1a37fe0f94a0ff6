// Whether a text names one definite thing: "Badewanne ausbauen", "changer le robinet", "wc e re".

import type { Lang } from "../../../base/i18n.ts";
import { carries, isContextOf, isVerb, type LibraryService } from "../../library/index.ts";
import { says } from "../../words/lexicon.ts";
import { norm } from "../../words/text.ts";

/** "Der", "die" and "den" also stand before several things, "neues" before one. */
const ONE_GERMAN =
  /^(?:(?:neu|alt|klein|gross|defekt|kaputt)es|das|dem|s|dieser|dieses|diesen|mein|unser|meinen|unseren|meinem|unserem)$/;
/** No German plural ends like this. */
const SINGULAR = /[^aenrlsy]$/;
/** "Le robinet", "remplacement du lavabo" */
const ONE_FRENCH = /^(?:le|la|l|du|au|mon|ma|notre|votre|ce|cet|cette)$/;
/** "Rubinetin", "bojleri", but not "dritaret" */
const DEFINITE = /(?:[^aeiou]i|in|[eë]n|[^s]it|ut|[^aeiou]es)$/;
const NEW_OR_OLD = /^(?:i|e) (?:ri|re|vjet[eë]r)$/;

/** Of what a lamp or a socket is one, there may be many: "Beleuchtung", "robinetterie". */
const COLLECTIVE = /(?:ung|licht|erie|age|werk|zeug)$/;

export function isSingular(text: string, service: LibraryService, lang: Lang | null): boolean {
  if (says("all", text) || EVERY.test(text)) return false;
  const written = text.match(/[\p{L}\d]+/gu) ?? [];
  const said = written.map(norm);
  // "Peindre la porte d'entrée", but a staircase isn't painted at the price of a door.
  const isIts = (word: string) =>
    carries(word, service) || (isContextOf(word, service) && !STAIRS.test(word));
  const at = said.findIndex((word) => isIts(word) && !isVerb(word) && !says("where", word));
  const thing = said[at];
  if (!thing || says("byMetre", thing)) return false;
  if (COLLECTIVE.test(thing) && !says("single", thing)) return false;
  // "Das alte Fenster", "la vieille porte", but not "für das Bad Fenster"
  const isQuality = lang === "fr" ? FRENCH_QUALITY : /^\p{Ll}/u;
  const start = isQuality.test(written[at - 1] ?? "") ? at - 2 : at - 1;
  const isAfter = (articles: RegExp) =>
    [said[at - 1], said[start]].some((word = "") => articles.test(word));
  if (lang === "sq")
    return (
      DEFINITE.test(thing) ||
      NEW_OR_OLD.test(`${said[at + 1]} ${said[at + 2]}`) ||
      // "WC-në"
      (thing === "wc" && /(?<!\p{L})wc-(?:ja|n[ëe]|s[ëe])(?!\p{L})/iu.test(text)) ||
      // "Dera e hyrjes", "montim kabine"
      (thing.endsWith("a") && /^(?:e|ka)$/.test(said[at + 1] ?? "")) ||
      (/(?:im|je)$/.test(said[at - 1] ?? "") && /(?<!dritar)e$/.test(thing))
    );
  if (lang !== "fr") return SINGULAR.test(thing) || says("single", thing) || isAfter(ONE_GERMAN);
  // "Remplacement du lavabo", but not "les robinets du lavabo"
  const owner =
    said[start] === "du" ? said[start - 1] : said[start - 1] === "de" ? said[start - 2] : null;
  const isPart = owner !== null && !isVerb(owner ?? "");
  return (
    (isAfter(ONE_FRENCH) || /^neu(?:f|ve)$/.test(said[at + 1] ?? "")) &&
    !isPart &&
    !/[sx]$/.test(thing)
  );
}
const STAIRS = /trepp|escalier|shkall/;
const EVERY = /(?<!\p{L})(?:jede|pro|alle|chaque|par|toutes?|tous|[cç]do|secil)/iu;
const FRENCH_QUALITY = /^(?:petit|grand|vieux|vieil|ancien|nouv)/iu;
