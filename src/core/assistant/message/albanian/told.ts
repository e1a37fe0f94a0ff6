// What Albanians only tell beside their works: who lives there, what was done before, how it should turn out.

import { isVerb } from "../../library/index.ts";
import { meant } from "../../library/meant.ts";
import { says } from "../../words/lexicon.ts";
import { norm, words } from "../../words/text.ts";
import { isThing, namesPlace } from "../roles.ts";
import { AMOUNT } from "./figures.ts";
import { isTask } from "./verbs.ts";

const TASK =
  /(?<!\p{L})me (?:[eiu] )?(\p{L}{2,})|(?<!\p{L})(\p{L}{2,}(?:imi?n?|j[ae]n?))(?= (?:[ei] )?\p{L}{3})/giu;
const AMOUNTS = new RegExp(`(?<!\\p{L})${AMOUNT}`, "iu");
const ordersWork = (text: string) =>
  AMOUNTS.test(text) ||
  [...text.matchAll(TASK)].some(([, verb, noun]) => (noun ? isVerb(norm(noun)) : isTask(verb)));

// ---- Whole sentences ----

/** "Kemi blerë", "na ka lënë", "duhet të jetë e bardhë", "po e rregullojmë vetë" */
const TELLS = new RegExp(
  [
    "(?<!\\p{L})(?:k[ao]m|kemi|kena|ka|kan[ëe]|pat[ëe]m) (?:\\p{L}+ ){0,2}?(?!vet|nj[ëe]r|t?jet[ëe]r)\\p{L}{2,}(?:uar|ur|[ëe]r[ëe]?|[rn][ëe])(?!\\p{L})",
    "(?<!\\p{L})t[ëe] (?:jen?[ëe]?t?[ëe]?|mbe(?:s|t)\\p{L}*)(?!\\p{L})",
    "(?<!\\p{L})nuk (?:ka )?ngut",
  ].join("|"),
  "iu",
);
const DUE = /(?<!\p{L})duhe[tn](?!\p{L})/iu;
const SENTENCE = /(?<=^|\n|[.!?] )\p{L}(?:[^.!?\n]|\.(?=\d))+[.!?]+(?=\s|$)/gu;
const TOWN = /\s(?:n[ëe]|nga) \p{Lu}/u;

const PRICE = /\d ?(?:€|eur|chf|fr)/iu;

function isOnlyTold(sentence: string): boolean {
  const rest = meant(sentence.replace(TELLS, " ").replace(DUE, " "));
  const isWish = (["asks", "fault", "worn", "new"] as const).some((list) => says(list, rest));
  const isOpen = ordersWork(sentence) || PRICE.test(sentence) || TOWN.test(sentence);
  return TELLS.test(sentence) && !isWish && !isOpen;
}

// ---- Dictated ----

/** Where people begin to speak of something else without a pause: "… 20 metra jemi në shtëpi pas orës 16" */
const GOING_ON =
  /(?<=(?:[^\s.,;:!?]+ ){9}[^\s.,;:!?]+) (?=(?:hajt|n[ëe]se|(?:m[ëe]|na) ka|kemi|kam|jemi|jam|mund t|nuk ngut|do t|kur|ju lut|pres|p[ëe]r pyetje|ofert[ae]n?|pages[ae]n?|viti\p{L}*|[çc]el[ëe]si\p{L}*|parking\p{L}*)(?!\p{L})([^.,;:!?\n]+))/gimu;
const NEXT_WORK = /(?<!\p{L})(?:e?dhe|pastaj) (?=me |\p{L}+(?:im|j[ae]))/iu;

const withPauses = (letter: string) =>
  letter.replace(GOING_ON, (said, behind: string) => {
    const [own = ""] = behind.split(NEXT_WORK);
    const isWork = (word: string) => isThing(word) || isVerb(word) || namesPlace(word);
    const isOpen = ordersWork(own) || says("asks", own) || says("fault", meant(own));
    return words(own).some(isWork) || isOpen ? said : ". ";
  });

export const withoutTold = (letter: string) =>
  withPauses(letter).replace(SENTENCE, (said) => (isOnlyTold(said) ? "" : said));
