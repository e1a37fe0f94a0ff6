// What Albanians only tell beside their works: who lives there, what was done before, how it should turn out.

import { isFacade, isVerb } from "../../library/index.ts";
import { meant } from "../../library/meant.ts";
import { form, says } from "../../words/lexicon.ts";
import { words } from "../../words/text.ts";
import { isThing, namesPlace } from "../roles.ts";
import { namesAddress } from "../sender/address.ts";
import { AMOUNT } from "./figures.ts";
import { FEW, isTask, isTaskNoun } from "./verbs.ts";

const TASK =
  /(?<!\p{L})me (?:(?:[eiu]|m[aieu]|na|[ij]a) )*((?!\p{L}+ime(?!\p{L}))\p{L}{2,})|(?<!\p{L})(\p{L}{2,}(?:imi?n?|j[ae]n?))(?= (?:[ei] )?\p{L}{3})/giu;
const AMOUNTS = new RegExp(`(?<!\\p{L})${AMOUNT}`, "iu");
/** "Me e zgjat strehën", whatever that is */
const DOES_IT = /(?<!\p{L})me (?:[eiu]|i?a) (?!pa)\p{L}{3}/iu;
/** "Janë dy në kuzhinë" */
const SO_MANY = new RegExp(`(?<!\\p{L})(?:jan[ëe]?|kemi|kam) (?:rreth )?(?:\\d|${FEW})`, "iu");
const ordersWork = (text: string) =>
  AMOUNTS.test(text) ||
  SO_MANY.test(text) ||
  DOES_IT.test(text) ||
  [...text.matchAll(TASK)].some(([, verb, noun]) => (noun ? isTaskNoun(noun) : isTask(verb)));

// ---- Whole sentences ----

/** "Kemi blerë", "na ka lënë", "duhet të jetë e bardhë", "po e rregullojmë vetë" */
const TELLS = new RegExp(
  [
    "(?<!\\p{L})(?:k[ao]m|kemi|kena|ka|kan[ëe]|pat[ëe]m) (?:\\p{L}+ ){0,2}?(?!vet|nj[ëe]r|t?jet[ëe]r)\\p{L}{2,}(?:uar|ur|[ëe]r[ëe]?|[rnl][ëe])(?!\\p{L})",
    "(?<!\\p{L})t[ëe] (?:jen?[ëe]?t?[ëe]?|mbe(?:s|t)\\p{L}*)(?!\\p{L})",
    "(?<!\\p{L})nuk (?:ka )?ngut",
    "(?<!\\p{L})kujdese[tn] ",
  ].join("|"),
  "iu",
);
const DUE = /(?<!\p{L})duhe[tn](?!\p{L})/iu;
const SENTENCE = /(?<=^|\n|[.!?] )\p{L}(?:[^.!?\n]|\.(?=\d))+[.!?]+(?=\s|$)/gu;
/** Who he is, and where */
const INTRODUCED =
  /(?<!\p{L})(?:(?:n[ëe]|nga|prej|n['’]) ?\p{Lu}|[Jj][ao]m |[Qq]uhem |[Ee]mri |\p{Lu}\p{Ll}+ \p{Lu})/u;

/** "Na vizitojnë 60 klientë", "traktori hyn" */
const HAPPENS =
  /(?<!\p{L})(?:\p{L}{3,}(?:oj|ojm[ëe]|ojn[ëe])|[ëe]sht[ëe]|jan[ëe]|jam|jemi|k[ao]m|kemi|ka|kan[ëe]|\p{L}{2,}(?:yn|on|in))(?!\p{L})/iu;
const PRICE = /\d €/u;

/** What is there or happens on the way to the work: "rruga është e ngushtë" */
const ASIDE =
  /^(?:kujdes,|lift|ashensor|rrug|traktor|kamion|parking|qeni|fqinj|mjesht[ëe]r?i|sigurim|inspektim|[çc]el[ëe]s)\p{L}* /iu;
/** Whose lift doesn't work, that isn't wanted mended. */
const LIFT = /^(?:lift|ashensor)/iu;
/** "Materialin e sjellni ju" belongs to the offer. */
const GOODS = /(?<!\p{L})material/iu;

function isOnlyTold(sentence: string): boolean {
  // "Rruga B nr. 3, Prishtinë."
  if (namesAddress(sentence)) return false;
  const isBroken = (["fault", "worn"] as const).some((list) => says(list, meant(sentence)));
  if (ASIDE.test(sentence) && !ordersWork(sentence) && (!isBroken || LIFT.test(sentence)))
    return true;
  const rest = meant(sentence.replace(TELLS, " ").replace(DUE, " "));
  const isWish = (["asks", "fault", "worn", "new"] as const).some((list) => says(list, rest));
  const isOpen = ordersWork(sentence) || [PRICE, INTRODUCED, GOODS].some((it) => it.test(sentence));
  const isOfWork = words(rest).some((word) => isThing(word) || isFacade(word));
  const isTold = TELLS.test(sentence) || (HAPPENS.test(sentence) && !isOfWork);
  return isTold && !isWish && !isOpen;
}

// ---- Dictated ----

/** Where people begin to speak of something else without a pause: "… 20 metra jemi në shtëpi pas orës 16" */
const STARTS = [
  "hajt|n[ëe]se|kur|un[ëe]|ju lut|pres|kujdes|k[ëe]saj here|p[ëe]r pyetje",
  "kemi|kam|jemi|jam|(?:m[ëe]|na) ka|mund t[ëe]|do t[ëe]|nuk ngut\\p{L}*",
  "shuma|ofert[ae]n?|pages[ae]n?|avanc\\p{L}*|viti\\p{L}*|[çc]el[ëe]si\\p{L}*|parking\\p{L}*",
  // "Rruga është e ngushtë", "mjeshtri i parë na la", "motra ime punon"
  "\\p{L}{3,}[iua] (?:(?:[ei] \\p{L}+ )?(?:[ëe]sht[ëe]|nuk|na|ka)|(?:e|i|im|ime|juaj) \\p{L}+(?:n|os))",
].join("|");
const GOING_ON = new RegExp(
  `(?<=(?:[^\\s.,;:!?]+ ){9}[^\\s.,;:!?]+) (?=((?:${STARTS})(?!\\p{L})[^.,;:!?\\n]+))`,
  "gimu",
);
const NO_WISH = /^(?:n[ëe]se|shum[ae]|buxhet|un[ëe] |kemi nj[ëe] (?:qen|mac)|nuk ngut)/iu;
const NEXT_WORK = /(?<!\p{L})(?:e?dhe|pastaj) (?=me |\p{L}+(?:im|j[ae]))/iu;

const withPauses = (letter: string) =>
  letter.replace(GOING_ON, (said, behind: string) => {
    const [own = ""] = behind.split(NEXT_WORK);
    // "Ta shihni vendin" is no place where something is done, "nëse ju duhen fotografi" no wish.
    const isWork = (word: string) =>
      !word.startsWith("vend") && (isThing(word) || isVerb(word) || namesPlace(word));
    const isWish = (says("asks", own) || says("fault", meant(own))) && !NO_WISH.test(own);
    const isOpen = ordersWork(own) || isWish;
    return words(own).some(isWork) || isOpen ? said : ". ";
  });

/** Where nothing else is ordered, it may be what he writes for. */
export const withoutTold = (letter: string) =>
  ordersWork(letter)
    ? withPauses(letter).replace(SENTENCE, (said) => {
        const [greeting = ""] = GREETING.exec(said) ?? [];
        return isOnlyTold(said.slice(greeting.length)) ? greeting.replace(", ", ".") : said;
      })
    : letter;
const GREETING = new RegExp(`^${form("greeting")}(?: \\p{L}+){0,2}, `, "iu");
