// A French sentence that tells of one work with much besides: "les volets s'écaillent, on m'a conseillé de les repeindre,
// il y en a 5". It is put as works are read: "il faudrait repeindre 5 volets".

import { isFacade } from "../../library/index.ts";
import { form, says } from "../../words/lexicon.ts";
import { COUNT } from "../../words/quantities.ts";
import { quick } from "../../words/quick.ts";
import { remembered } from "../../words/remembered.ts";
import { words } from "../../words/text.ts";
import { FRENCH, isOfTalk, isThing, namesPlace, namesSurface, naming } from "../roles.ts";
import { SIZE, TASK } from "./words.ts";

/** Stands in place of the size and the verb while the rest is looked at. */
const MARK = "⌑";

const SIZES = new RegExp(`(?<![\\p{L}\\d-])(?:,? ?\\()?${SIZE}\\)?`, "giu");
/** "12 m de haut" is no quantity. */
const HIGH = new RegExp(`${SIZE} (?:de )?(?:haut|larg|long|prof|épais)`, "iu");

// ---- What is done ----

const ARTICLE =
  "(?:(?:les?|la|une?|des|du|m[ao]n|mes|notre|nos|votre|vos|s[ao]n|ses|cette|ces?) |l['’])";

/** "Les poncer et les vitrifier", but not "repeindre les murs et poser du parquet" */
const TASKS = new RegExp(
  `(?<![\\p{L}'’-])(?:[ld]['’])?(${TASK})(?:(?: et| ou|,) (?:(?:à|les?|la|de) |[ld]['’])?(${TASK})(?! (?:${ARTICLE}|aussi |\\d)))?`,
  "giu",
);
const SAYS_DOING = /^(?:faire|créer|mettre|peinture)$/iu;
/** Other verbs that say nothing of the work */
const SAID =
  /(?<!\p{L})(?:faire|refaire|avoir|savoir|pouvoir|falloir|être|dire|venir|passer|garder|laisser|tomber|voir|prévoir|donner|compter|chiffrer|profiter|hiver|plaisir)(?!\p{L})/giu;
const ANY_VERB = new RegExp(`(?<![\\p{L}-])${FRENCH}(?!\\p{L})`, "u");
export const hasVerb = (text: string) => ANY_VERB.test(text.replace(SAID, ""));

/** "Poser du parquet": others read that. */
const OBJECT = new RegExp(
  `^(?:${MARK}|\\s|\\(|env(?:iron|\\.)|ca\\.|(?:tou(?:te?s?|s)|bien|aussi|également|de) )*(?:${ARTICLE}|d['’](?!ici)|${COUNT})`,
  "iu",
);

/** "… doivent être repeints" */
const PARTICIPLE =
  /(?:être |ser(?:a|ont) |soi(?:en)?t )(?:(?:tou(?:te)?s|entièrement|aussi|bientôt|enfin|vite) )*(\p{L}+(?:é|i|u|t)e?s?)(?!\p{L}| et \p{L})/giu;
/** "La haie n'a pas été taillée depuis 3 ans, c'est le moment de le faire" */
const NOT_SINCE =
  /(?:n['’](?:a|ont) (?:pas|plus|jamais)|(?:a|ont)) été (\p{L}+) (?:depuis|il y a) [^.,;:!?()\n]{2,30}(?:, [^.()\n]*l[ae]s? faire(?!\p{L}))?/giu;
const IS_TASK = new RegExp(`^${TASK}$`, "iu");
function toDo(said: string, participle: string): string {
  const verb = participle
    .replace(/e?s?$/u, "")
    .replace(/é$/u, "er")
    .replace(/(?<=pei)nt$/u, "ndre")
    .replace(/(?<=fai)t$/u, "re")
    .replace(/(?<=[td])u$/u, "re")
    .replace(/i$/u, "ir");
  return IS_TASK.test(verb) ? `à ${verb}` : said;
}

// ---- What it is done to ----

const ADJECTIVE =
  "(?: (?:\\p{L}{3,}(?:ieure?|ique|ante?|oyenne?|ale|elle)|peint|(?!vous|nous|mais|puis|dans|sous|sans|plus|depuis|alors|toujours|jamais|après|\\p{L}+ons(?!\\p{L}))\\p{L}{3,}[^\\P{L}u]s)(?![\\p{L}'’]))";
const BEFORE_IT =
  "(?:(?:vie(?:ux|il|illes?)|ancien(?:ne)?s?|petite?s?|grande?s?|nouve\\p{L}+|faux|double|simple|premiers?|premières?|autres?) ){0,2}";
const QUALITY = new RegExp(`^${BEFORE_IT}`, "iu");
const NOUN = `(?!${TASK}|(?:tou(?:te?s?|s)|nombre)(?!\\p{L}))\\p{L}[\\p{L}-]+${ADJECTIVE}{0,2}`;
const OF_IT = `(?: (?:(?:de|en|à|aux?|dans|sur|sous|côté|du|des) |d['’])(?:(?:les?|la|nos|notre|m[ao]n|une?) |l['’])?${NOUN})`;
/** "Un sol vinyle, 20 m²", "le mur porteur est à abattre", but not "la haie dépasse, il faudrait la tailler" */
const LAST = `(?: (?!\\p{L}*(?<![aei]m)(?:ent|ait)(?!\\p{L})|${form("fault", "worn")})\\p{L}{4,}(?=\\s*(?:[,:(]?\\s*${MARK}|$)| (?:est|sont|a|ont|ne|qui|doi\\p{L}+|fai\\p{L}+|font|mesur\\p{L}+)(?!\\p{L})))?`;
/** Before a thing without an article */
const ALONE = "(?<=(?:^|[^\\p{L}\\s'’])\\s*)(?!(?:je|on|ils?|elles?|nous|vous|ce|ça|cela) )";
/** "Les 5 vieux volets roulants de la chambre" */
const THING = quick(
  new RegExp(
    `(?<![\\p{L}\\d'’])((?:(?:de |à )?${ARTICLE}|aux? |d['’]|de )(?:(?!une? )${COUNT}[\\p{L}\\d]* )?|(?!une? )${COUNT}[\\p{L}\\d]* |${ALONE})(${BEFORE_IT}${NOUN}${OF_IT}{0,3}${LAST})`,
    "giu",
  ),
);

export interface Thing {
  said: string;
  article: string;
  name: string;
  at: number;
}

const NAMES: readonly ((word: string) => boolean)[] = [
  (word) => isThing(word) || says("frame", word) || namesSurface(word) || isFacade(word),
  (word) => namesPlace(word) || says("wet", word) || says("balcony", word),
];

/** What a text names that may be wanted */
export function thingsIn(text: string): Thing[] {
  const isNamed = (word: string) => !isOfTalk(word) || NAMES.some((names) => names(word));
  return [...text.matchAll(THING)]
    .map(({ 0: said, 1: article = "", 2: name = "", index: at }) => ({ said, article, name, at }))
    .filter(({ name }) => naming(name.replace(QUALITY, "")).some(isNamed));
}

export const NUMBER = new RegExp(`(?<![\\p{L}\\d])(?!une?(?!\\p{L}))${COUNT}[\\p{L}\\d]*`, "iu");
const areMany = ({ article }: Thing) =>
  /(?:les|des|nos|mes|ses|aux|ces)\s/iu.test(article) || NUMBER.test(article);

/** "Il y en a 5", "5 en tout" */
const HOW_MANY = new RegExp(
  `(?:(?:il y |j['’]|on |nous )en (?:a|ai|avons|aurait)|au nombre de|en tout|ça (?:en )?fait)(?: compté)? (${COUNT}[\\p{L}\\d]*)|[(,] ?(\\d{1,3})(?: (?:pièces?|au total|en tout|unités))?\\)?(?=[\\s,.;)]*$)`,
  "iu",
);

// ---- The sentence ----

/** Who says so has it done by others, has a price for it, or doesn't want it. */
const REFUSED =
  /(?<!\p{L})(?:pas (?:besoin|à|de|encore|nécessaire)|ne (?:\p{L}+ )?pas|n['’]\p{L}+ pas|déjà|\p{L}+-mêmes?|(?:va|vais|vont|allons|ont|avons|aviez|viens?|venons) (?:\p{L}+ )?(?:l['’]|les? |la )?\p{L}+er|s['’]en occupe|francs?|chf|euros?|avant d|après|sans)(?!\p{L})|€/iu;
/** Between thing and verb stands another clause: "les murs que nous voudrions repeindre", "… sont sales : à repeindre". */
const CLAUSE = new RegExp(
  `(?<!\\p{L})(?:qu[ie]|en (?:fait|ai|a)|on a mesuré|fui\\p{L}+|ne|se|pour|(?:sont|est|ont|a) (?!à |aussi |également |encore )\\p{L}{3,})(?!\\p{L})|(?:[sn]|qu)['’]|^\\s*[àa]\\s+${MARK}\\s*:`,
  "iu",
);

/** "… à poser dans l'entrée" */
const WHERE = new RegExp(
  `^((?: (?:dans|sur|sous) (?:(?:les?|la|nos|notre|m[ao]n) |l['’])?${NOUN})?)(.*)$`,
  "isu",
);
/** "La moquette qui a des taches et qu'il faut nettoyer", "… a des taches de café, il faudrait la nettoyer" */
const AS_IT_IS =
  /(?<!\p{L})qui [^.,;:()\d]{3,50}? et (?=qu(?:e |['’]))|(?<!\p{L})(?:a|ont) (?:des|une?) (?:\p{L}+ )?(?:tache|trace|trou|rayure|fissure|cloque)s?(?: de \p{L}+)?(?!\p{L})/iu;

const inSentence = (text: string) =>
  text.replace(/^\p{Lu}(?=\p{Ll}|['’])/u, (first) => first.toLowerCase());
/** "Aux volets" → "les volets" */
const itself = (article: string) =>
  article
    .replace(/^(?:aux|des) /iu, "les ")
    .replace(/^(?:au|du) /iu, "le ")
    .replace(/^(?:à|de) (?=la |l['’])/iu, "")
    .replace(/^(?:d['’]|de )/iu, "");

function inOneWork(said: string): string {
  // A heading
  if (/:\s*$/u.test(said)) return said;
  if ([REFUSED, HIGH].some((it) => it.test(said.replace(NOT_SINCE, ""))) || says("others", said))
    return said;
  const own = said.replace(NOT_SINCE, toDo);
  const plain = own.replace(PARTICIPLE, toDo);
  const [size, ...more] = plain.match(SIZES) ?? [];
  const sizeless = size ? plain.replace(size, ` ${MARK} `) : plain;
  const [task, ...others] = [...sizeless.matchAll(TASKS)].filter(
    ([, verb = ""]) => !SAYS_DOING.test(verb),
  );
  if (more.length > 0 || !task || others.length > 0) return said;
  const before = sizeless.slice(0, task.index);
  const [, where = "", behind = ""] = WHERE.exec(sizeless.slice(task.index + task[0].length)) ?? [];
  // "Les murs sont sales, il faudrait les repeindre"
  const pronoun =
    /^l['’]/iu.exec(task[0])?.[0] ?? /(?<!\p{L})(?:les?|la) (?:faire )?$/iu.exec(before)?.[0];
  if (!pronoun && OBJECT.test(behind)) return said;
  const rest = `${before} ${MARK} ${behind}`.replace(AS_IT_IS, "");
  const things = thingsIn(rest);
  const thing = meantBy(pronoun, things, before.length);
  if (!thing) return said;
  const around = rest.replace(thing.said, ` ${MARK} `).replace(/[.!?;\s]+$/, "");
  if (!pronoun && own === said && !CLAUSE.test(around)) return said;
  // "… et la porte ferme mal": another work?
  const isOther = (it: Thing) => it !== thing && !/^(?:de |d['’])?$/iu.test(it.article);
  if (things.some(isOther) || hasVerb(around)) return said;
  const count = NUMBER.test(thing.article)
    ? ""
    : (HOW_MANY.exec(around)?.slice(1).find(Boolean) ?? "");
  // A number that nobody understands
  if (NUMBER.test(count ? around.replace(HOW_MANY, "") : around)) return said;
  const verbs = task.slice(1).filter(Boolean).join(" et ").toLowerCase();
  const whole = count
    ? `${count} ${thing.name}${where}`
    : `${inSentence(itself(thing.article))}${inSentence(thing.name)}${where}`;
  const measured = size ? `, ${size.replace(/^[ ,(]+|\)$/g, "")}` : "";
  return `Il faudrait ${verbs} ${whole}${measured}${/[.!?;]*\s*$/.exec(said)?.[0] ?? ""}`;
}

/** The thing that a verb is about, where only one can be meant. */
function meantBy(
  pronoun: string | undefined,
  things: readonly Thing[],
  verbAt: number,
): Thing | undefined {
  const isMeant = (thing: Thing) =>
    thing.at < verbAt && thing.article !== "" && areMany(thing) === /^les/iu.test(pronoun ?? "");
  const meant = pronoun ? things.filter(isMeant) : things;
  const known = NAMES.map((names) => meant.filter(({ name }) => words(name).some(names)));
  const [thing, ...others] = known.find(({ length }) => length > 0) ?? meant;
  // "Le bois peut rester, mais les branches, il faut les évacuer"
  const isNext = !pronoun || meant.at(-1) === thing;
  return others.length === 0 && isNext ? thing : undefined;
}

const LISTED = /^\s*(?:[-–*•]|\d{1,2}[.)])?\s*/u;
const plainly = remembered((line): string => {
  const [sign = ""] = LISTED.exec(line) ?? [];
  const said = line.slice(sign.length);
  const whole = inOneWork(said);
  return sign + (whole === said ? inTwoWorks(said) : whole);
});

/** "Le plafond est taché, 14 m² à repeindre, et la porte est à changer": each with its own verb */
function inTwoWorks(said: string): string {
  const halves = said.split(
    /,? et (?=(?:les? |la |l['’])\p{L}+(?: [\p{L}'’]+){0,5} (?:est|sont|se) )/iu,
  );
  const [first = "", second = ""] = halves;
  if (halves.length !== 2 || !halves.every((half) => HAS_TASK.test(half))) return said;
  const own = inOneWork(first);
  return own === first ? said : `${own}. ${inOneWork(second)}`;
}

const SENTENCES = /(?<=(?<!(?:^|[\s(])(?:env|ca|M|Mme|Mr|Dr|St))[.!?;]\s+)(?!\s)|(?<=\n)/u;
const PRONOUN = new RegExp(`(?<!\\p{L})(?:les? |la |l['’])(?:faire )?${TASK}`, "iu");
const HAS_TASK = new RegExp(TASK, "iu");

export function withOneWork(letter: string): string {
  const all: string[] = [];
  for (const sentence of letter.split(SENTENCES)) {
    const last = all.at(-1) ?? "";
    // "Nos combles font 80 m². Nous cherchons quelqu'un pour les isoler."
    const isOfLast = /[.!?;] $/u.test(last) && PRONOUN.test(sentence) && !HAS_TASK.test(last);
    const both = `${last.replace(/[.!?;] $/u, ", ")}${sentence}`;
    const own = plainly(sentence);
    const whole = isOfLast && own === sentence ? plainly(both) : both;
    if (whole !== both) all.splice(-1, 1, whole);
    else all.push(own);
  }
  return all.join("");
}
