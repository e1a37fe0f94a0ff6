// What is done to a thing: whoever wants his gutter cleaned pays for no new one.

import { isMaking, isPainting, isRemoval, type LibraryService } from "../../library/index.ts";
import { remembered } from "../../words/remembered.ts";

/** The first that fits a word tells what is done. */
// biome-ignore format: an act is a line
const ACTS = {
  disinfect: /^(?:desinf|dezinf)/,
  sweep: /^(?:(?:ge)?kehr(?:en|t)$|balay|feg(?:en|t)$)/,
  clean: /^(?:(?:ge)?reinig|(?:ge)?putz(?:en|t|hilfe)$|(?:ge)?sauber|(?:ge)?waschen$|nettoy|lav(?:er|age)|pastr|verstopf|entstopf|spul(?:en|ung)|(?:de)?bouch|zhbllok|bllokua|menage)/,
  grind: /^(?:(?:ge)?schl(?:ei|i)ff?(?!en?stein)|ponc|shl[ai]j?f|shmirgl|[sz]meril)/,
  coat: /^(?:(?:ge)?ol(?:en|t)$|versieg|impragn|vitrif|huil|verni)/,
  vent: /^(?:entluft|purge)/,
  move: /^(?:versetz|verschieb|zhvendos)/,
  check: /^(?:(?:uber)?pruf(?:en|t|ung)$|kontroll(?:e|ieren|iert|uar?|oj)$|controle[rs]?$|inspe[kc]|verifi)/,
  polish: /^(?:poli(?:er|t|ssage)|lustr(?:er|age)$|polir$)/,
  feed: /^(?:dung(?:en|t|ung)$|fertilis|engrais$|pleher)/,
  aerate: /^(?:vertikutier|scarifi|aerat|aerer$)/,
  spread: /^(?:verteil(?:en|t)$|andeck|etal(?:er|age)$|epand|shperndaj|shperndar)/,
  weld: /^(?:schweiss(?:en|t)$|soud(?:er|ure)|saldu|saldim)/,
  descale: /^(?:entkalk|detartr)/,
  mow: /^(?:(?:ge)?mah(?:en|t)$|tont|tond|kosit)/,
  cut: /^(?:(?:ge)?schn(?:eid|itt)|(?:ge)?stutz(?:en|t)$|trimm|(?:ge)?kurz(?:en|t)$|taill|krasit|raccourc|(?:ge)?sag(?:en|t)$|scier$|elag|couper$|shkurt|prer(?:j[ae]?)?$|pre$)/,
  fell: /^(?:(?:ge)?fall(?:en|t|ung)?$|abatt|abholz)/,
  remove: /^(?:abbruch|demont|ruckbau|abriss|entfern|klopf|spitz|stemm|losen$|kratz|reissen$|rod(?:en|ung)$|gerodet|dessouch)/,
  mill: /^(?:(?:ge)?fras|rogn)/,
  seal: /^(?:(?:ge)?dicht(?:en|et|ung)|abdicht|etanche(?:r|ite)|h[iy]droizol)/,
  joint: /^(?:verfug|rejoint)/,
  insulate: /^(?:(?:ge)?damm(?:en|t|ung)|warmedamm|isol|izol)/,
  lacquer: /^(?:lackier|lackarb|laqu|l?lak(?:u|im|oj|oh))/,
  paint: /^(?:(?:ge)?str(?:ei|i)ch(?!putz)|lasi|lasur|mal(?:er|en$|t$)|gemalt|weiss?el|pein[dt]|ngjyr|ly(?:er|ej|e$|rj|he|m)|boj(?!l)|moler)/,
  repair: /^(?:(?:ge)?richte(?:n|t)$|repar|besser|(?:ge)?flick|sanier|renov|instand|ripar|rregull|ndreq|refection|einstell|justier|regl(?:er|age))/,
  tend: /^(?:pfleg|unterhalt$|(?:ge)?wart(?:en|ung|et)$|entret|mirembaj)/,
  take: /^(?:raum(?:en|t|ung)$|debarras|deneig|(?:weg|fort)(?:ge|zu)?(?:bring|brach|schaff|fahr)|entsorg|evacu|transport|abfuhr|hol(?:en|t|ung)$|(?:wegge)?worfen$|wegwerf|jeter$|h[ei]dh(?!r)|entrumpel)/,
  bring: /^(?:bringen$|gebracht$|(?:ge)?liefer|livr|fournit)/,
  sow: /^(?:(?:ge)?sa(?:en|at|t)$|semi?s$|semer|engazon)/,
  make: /^(?:mont|(?:ver|ge)?leg(?:en|t|ung)$|verleg|(?:ge)?bau(?:en|t)?$|ersetz|ersatz|(?:ge)?tausch|(?:ge)?wechs|erneuer|(?:ge)?stell|(?:ge)?setz|install|pose$|remplac|chang|refai|shtr|deck(?:en|ung)$|gedeckt|betonier|(?:ge)?pflanz|plant|mbjell|kleben$|tirage|auftrag|(?:an|auf|ein)(?:ge|zu)?br[ia][nc]|(?:re)?mettre$|giessen$)/,
} as const;

/**
 * The names come from the table's keys, so a new line there widens this type, and a pair in ALIKE
 * can only name an act that has a line.
 */
export type Act = keyof typeof ACTS;
/**
 * Keeps the order in which the table is written, which decides when a word fits two patterns. The
 * patterns are lower case without accents: "prufen" fits check, "prüfen" fits none.
 */
const ORDER = Object.entries(ACTS) as [Act, RegExp][];

/** "Abschleifen", "überstreichen", "repeindre": done to the same end */
const PREFIX =
  /^(?:(?:ruck|uber|ab|an|auf|aus|ein|vor|neu|um|ver(?!putz)|weg|zu)(?=\p{L}{4})|re(?=pein))+/u;
/** But here they turn it round. */
const AWAY =
  /^(?:auf(?:ge|zu)?(?:brech|broch|nehm)|(?:ab|aus|weg|(?:he)?raus|(?:he)?runter)(?:ge|zu)?(?:bau|klopf|spitz|stemm|los|kratz|trag|reiss|riss|brech|broch|nehm|mont|schlag))/;

export const actOf = remembered((word): Act | null => {
  // Comes before the table, because without its prefix "abbauen" would be left as "bauen" and
  // count as make. "abdecken" is compared as a whole word, so "abdeckung" goes on to the table.
  if (AWAY.test(word) || word === "abdecken") return "remove";
  const find = (word: string) => ORDER.find(([, said]) => said.test(word))?.[0];
  // The whole word goes first, since a prefix can carry the meaning: "einstellen" is repair, but
  // its rest "stellen" would be make. Only a word that fits nothing is tried again without its
  // prefixes, as "abschleifen" is by way of "schleifen".
  const act = find(word) ?? find(word.replace(PREFIX, "")) ?? null;
  // Make is the vaguest act and has to wait for the library's word on removal; any other act is
  // final here.
  if (act && act !== "make") return act;
  // Removal outranks a make from the table, and isMaking is asked only when the table knew
  // nothing. Null means that the word names no act.
  return isRemoval(word) ? "remove" : (act ?? (isMaking(word) ? "make" : null));
});

/** Other words for the same */
const ALIKE: readonly (readonly [Act, Act])[] = [
  ["mow", "cut"],
  ["tend", "cut"],
  ["tend", "mow"],
  ["tend", "clean"],
  ["fell", "remove"],
  ["spread", "make"],
  ["mill", "remove"],
  ["mill", "take"],
  ["take", "remove"],
  ["coat", "paint"],
  ["lacquer", "paint"],
  ["lacquer", "coat"],
  ["sow", "make"],
];

/**
 * Keyed by the service object itself, so keys or ctx changed after the first call are not noticed.
 */
const own = new Map<LibraryService, Set<Act>>();

/** All that a standard service stands for: a tree is felled, cut down or removed. */
export function actsOf(service: LibraryService): ReadonlySet<Act> {
  let acts = own.get(service);
  if (!acts) {
    // Words without an act become an empty list, which flatMap drops, so the set holds no null and
    // may be empty.
    acts = new Set([...service.keys, ...service.ctx].flatMap(({ k }) => actOf(k) ?? []));
    // "Papier peint"
    if (!isPainting(service)) acts.delete("paint");
    // Stored only after paint has been settled, as later calls return this same set unchecked.
    own.set(service, acts);
  }
  return acts;
}

/**
 * Works in either direction but follows no chain: tend is like clean and like cut, yet clean is
 * not like cut. The comparison at the start is needed for acts in no pair, such as weld.
 */
export const isAlike = (one: Act, other: Act) =>
  one === other || ALIKE.some((pair) => pair.includes(one) && pair.includes(other));

/** "Stutzen" and "Schnitt" */
export function isSameAct(one: string, other: string): boolean {
  const [act, like] = [actOf(one), actOf(other)];
  // Two words that both mean make prove nothing, as laying and replacing share that act. Only the
  // first word is barred from it, so the order of arguments counts: sow against make passes, make
  // against sow does not.
  return act !== null && act !== "make" && like !== null && isAlike(act, like);
}
