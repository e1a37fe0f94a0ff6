// "Die Dachrinne hängt durch. Bitte reparieren" in the words of an offer: "Dachrinne reparieren".

import { form } from "../../words/lexicon.ts";
import { norm } from "../../words/text.ts";
import { isThing, namesAppliance, naming } from "../roles.ts";

/** What a thing does or how it is, before what is to be done about it */
const STATE =
  "(?:ist|isch|sind|wird|war|hat|hatte|haben|geht|gehen|läuft|laufen|hängt|hängen|liegt|liegen|steht|wächst|wachsen|tropft|klemmt|chlemmt|schleift|fehlt|fehlen|wackelt|leckt|quietscht)";
const TOLD_THEN_DONE = new RegExp(
  `^(.*?)(?<!\\p{L})${STATE}(?!\\p{L})(.*)(?<!\\p{L})(?!\\p{Ll}{0,8}ge(?!stalt|nehm|ben|hen|gn)\\p{Ll}{3,}en(?!\\p{L}))(?!ge(?!stalt|nehm))(\\p{Ll}{3,}(?:en|ern|eln))(?: Sie[^,]*)?(,.*)?$`,
  "u",
);
/** They only end like one: "der wasserhahn tropft an der wand hinten". */
const NO_VERB =
  /(?<!\p{L})(?:hinten|oben|unten|(?:dr)?au(?:ss|ß)en|(?:dr)?innen|gestern|morgen|offen|trocken)(?!\p{L})/giu;

/** "Der griff wackelt an den haken" */
const AT_IT =
  /(?<!\p{L})(?:am|im|zum|zur|vom|beim|(?:an|in|auf|unter|über|neben|hinter|vor|bei|mit|von|zu|aus) (?:de[mnr]|die|das|eine[mnr]?))\s*$/iu;
const NOUN = /(?<=((?<!\p{L})eine?n? )?)(?<![\p{L}-])\p{L}[\p{L}-]+/gu;
/** "Wasserhahn in der Küche" */
const PLACE = new RegExp(`^ ${form("where")} (?:(?:der|dem|den) )?[\\p{L}-]+`, "iu");

/** "Die Sicherung fliegt raus, wenn die Waschmaschine läuft": nothing is done to what stands behind. */
export const withoutWhen = (text: string) => text.replace(WHEN, "");
const WHEN =
  /(?<!\p{L})(?:(?:immer )?wenn|sobald|w[äa]hrend|quand|lorsque|d[èe]s que|kur|sa her[ëe])(?!\p{L}) .*$/iu;

/** "Fensterbank bitte auch lackieren", "neues Waschbecken bräuchten wir auch noch": an offer doesn't ask. */
const ASKING =
  /(?<=[\p{L}\d)](?<! (?:das|die|der)),?) (?:bitte|svp|ju lutem|(?:br[äa]uch|h[äa]tt|m[öo]cht|w[üu]rd|woll)\p{L}* (?:wir|ich)|br[äa]uchten|m[öo]chten|w[üu]rden|wollen)(?: (?:gerne?|auch|gleich|noch|dann|mal|aussi|edhe))*(?=$| [\p{L}\d])/giu;

/** "2 Trennwände mit je 12 m² Gipskarton": the size stands beside it. */
const OF_EACH = / mit je(?=$|,| (?!\d))/giu;

/** Without what is told of a thing, where only a part of that would be left */
export function inShort(written: string): string {
  const text = written.replace(ASKING, "").replace(OF_EACH, "");
  const [, before = "", between = "", verb = "", more = ""] = TOLD_THEN_DONE.exec(text) ?? [];
  // "Im bad tropft der wasserhahn am waschbecken": without capitals a thing may end like a verb.
  if (naming(verb.replace(NO_VERB, "")).length === 0 || isThing(norm(verb)) || AT_IT.test(between))
    return text;
  const said = [before, between].map(withoutWhen).map(nounsIn);
  // Moss is on no list. Who writes no capitals has none for it either.
  const isNoun = /\p{Lu}/u.test(text) ? /^\p{Lu}/u : /^\p{L}{3}/u;
  const noun =
    said.map(thingOf).find(Boolean) ??
    said.flat().find(({ word }) => isNoun.test(word) && naming(word).length > 0);
  if (!noun) return text;
  const [place = ""] = PLACE.exec(noun.behind) ?? PLACE.exec(` ${before}`) ?? [];
  // "Ein Baum liegt im Garten zersägen und abfahren"
  const [first = ""] = DONE_FIRST.exec(between) ?? [];
  const where = place.replace(/^ \p{Lu}/u, (sign) => sign.toLowerCase());
  return `${noun.word}${where} ${first}${verb}${more}`;
}

const DONE_FIRST = /(?<!\p{L})(?:\p{Ll}{3,}(?:en|ern|eln) und )+$/u;

interface Noun {
  word: string;
  article: string | undefined;
  behind: string;
}

/** But not "auf der Terrasse" */
const nounsIn = (said: string): Noun[] =>
  [...said.matchAll(NOUN)]
    .filter(({ index }) => !AT_IT.test(said.slice(0, index)))
    .map(({ 0: word, 1: article, index }) => ({
      word,
      article,
      behind: said.slice(index + word.length),
    }));

const thingOf = (nouns: readonly Noun[]) =>
  nouns.findLast(({ word }) => isThing(norm(word)) || namesAppliance(norm(word))) ??
  // But "eine neue anschliessen" tells nothing.
  nouns.find(({ word, article }) => article && !/^(?:neue|andere)[nrs]?$/iu.test(word));
