// Albanian has a form of the verb for everybody: "të montoj", "ta montoni", "të montohen", "për ta montuar". Here they
// all become "me montu", as people speak in Kosovo and the word lists have it.

import { isVerb } from "../../library/index.ts";
import { says } from "../../words/lexicon.ts";
import { norm, words } from "../../words/text.ts";
import { isThing } from "../roles.ts";
import { AMOUNT } from "./figures.ts";

/** Those that aren't formed like "montoj" */
const OTHERS: readonly (readonly [said: RegExp, meant: string])[] = [
  [/^ly(?:ej|ejm[eë]|eni|he[tn]|er|en)$/, "ly"],
  [/^(?:heq|heqim|hiqni|hiqe[tn]|hequr|hek|hjek)$/, "heq"],
  [/^(?:pres|presim|prisni|prite[tn]|prer[eë])$/, "pre"],
  [/^(vendos|krasit|kosit)(?:im|ni|e[tn]|ur)?$/, "$1"],
  [/^(krasi|kosi)s(?:im)?$/, "$1t"],
  [/^(?:mjell|mbjell|mbjellim|mbillni|mbille[tn]|mbjell[eë])$/, "mbjell"],
  [/^fshi(?:j|jm[eë]|ni|he[tn]|r[eë])$/, "fshi"],
];
/** "Ndertu" and "bo" are said of all works. */
export const isTask = (word = "") => isVerb(norm(word)) || says("anyhow", word);
const REGULAR = /(?:oj|ojm[eë]|oni|ohe[tn]|uar)$/;

/** Nothing for what isn't known to be a work: "të kontaktoj" */
function infinitive(verb: string): string | null {
  const other = OTHERS.find(([said]) => said.test(verb));
  if (other) return verb.replace(...other);
  const plain = verb.replace(REGULAR, "u");
  return plain !== verb && isTask(plain) ? plain : null;
}

const CLITICS: readonly (readonly [said: RegExp, meant: string])[] = [
  [/^t['’`´]?i$/iu, "me i"],
  [/^ta$/iu, "me e"],
  [/^t['’`´]?u$/iu, "me u"],
];
const PASSIVE = /e[tn]$/iu;
const CLAUSE =
  /(?<!\p{L})(?:(?:p[ëe]r|q[ëe]) )?(t[ëe]|ta|t['’`´]i|t['’`´]u) (\p{L}{2,})(?!\p{L}| sa )/giu;

/** "Ju lutem montoni dritaret", "duhen montuar dritaret" */
const ORDERED =
  /(?<=(?:^|[.!?:;,]|(?<!\p{L})(?:ju lutem|mundeni|e?dhe|pastaj))\s*)(\p{L}{2,}ni)(?= \p{L}{2})/gimu;
const DUE = /(?<=(?<!\p{L})duhe[tn]) (\p{L}{2,}(?:ur|er|r[ëe]|ll[ëe]))(?!\p{L})/giu;

const withInfinitives = (written: string) =>
  written
    .replace(ORDERED, (said) => {
      const plain = infinitive(said.toLowerCase());
      return plain ? `${/^\p{Lu}/u.test(said) ? "Me" : "me"} ${plain}` : said;
    })
    .replace(DUE, (said, verb: string) => {
      const plain = infinitive(verb.toLowerCase());
      return plain ? ` me u ${plain}` : said;
    })
    .replace(CLAUSE, (said, clitic: string, verb: string) => {
      const plain = infinitive(verb.toLowerCase());
      if (!plain) return said;
      // "Të ndërrohet parketi": somebody does it.
      const usual = PASSIVE.test(verb) ? "me u" : "me";
      const before = CLITICS.find(([form]) => form.test(clitic))?.[1] ?? usual;
      return `${before} ${plain}`;
    });

/** "Muret janë 48 m² e ato të korridorit 30 m², me i ly": both are painted. */
function isOfAll(letter: string, at: number): boolean {
  const sentence = letter.slice(0, at).split(/[\n;:]|[.!?] /);
  const before = sentence.at(-1) ?? "";
  return /\d/.test(before) && !words(before).some(isVerb);
}

/** "Oluqet, 19 m, me i pastru", "dyert, 3 copë me montu": the verb stands with its thing. */
const VERB_LAST = new RegExp(
  `(?<=\\p{L}{3}),? ?\\(?(${AMOUNT})\\)?,? (me (?:[eiu] )?\\p{L}{2,})(?=\\s*(?:[.,;!?)+]|$)| \\d[\\d.,]* ?(?:euro|eur|€|chf|franga)| (?:e?dhe|si dhe|pastaj|masnej|mandej)(?!\\p{L}))`,
  "gimu",
);
const withTheirThings = (letter: string) =>
  letter.replace(VERB_LAST, (said, amount: string, task: string, at: number) =>
    !isOfAll(letter, at) && isTask(/\p{L}+$/u.exec(task)?.[0]) ? ` ${task}, ${amount}` : said,
  );

/** "Ndërtimin e murit", but not "pas ndërtimit" or "material ndërtimi" */
const BUILDING =
  /(?<!\p{L}|(?:pas|para|n[ëe]|material\p{L}*|firm\p{L}*|mbetje\p{L}*) )nd[ëe]rtim(?:in e|i i|)(?= (?!(?:[ei] )?(?:ri|re|vjet)|i |e |[ao]sht|[ëe]sht)\p{L}{3})/giu;

/** "26 m² laminat me e shtru": in the order of most */
const AMOUNT_FIRST = new RegExp(
  `(?<=^\\s*(?:[-*•] ?)?|[.,;:]\\s+| e?dhe | du | duhet )(${AMOUNT}) (?!(?:i|e|t[ëe]|si|dhe|edhe|pastaj|me|n[ëe]) )((?:(?! me | e?dhe |[.,;:\\n\\d]).){3,50}) (me (?:[eiu] )?)(\\p{L}{2,})(?!\\p{L}| \\p{L}{2,}(?:n|t)(?!\\p{L}))`,
  "gimu",
);
/** "4 priza me i montu, me …" */
const COUNT_FIRST =
  /(?<=^\s*(?:[-*•] ?)?|[.,;:]\s+| e?dhe | du | kom | vakt )(\d{1,3} (?:(?! me | e?dhe |[.,;:\n\d]).){3,40}) (me (?:[eiu] )?)(\p{L}{2,})(?=\s*(?:[.,;!?]|$)| e?dhe )/gimu;
const inOrder = (letter: string) =>
  letter
    .replace(
      COUNT_FIRST,
      (said, things: string, me: string, verb: string, at: number, all: string) =>
        isTask(verb) && words(things).some(isThing) && !isOfAll(all, at)
          ? `${me}${verb} ${things}`
          : said,
    )
    .replace(AMOUNT_FIRST, (said, amount: string, thing: string, me: string, verb, at, all) =>
      isTask(verb) && words(thing).some(isThing) && !isOfAll(all, at)
        ? `${me}${verb} ${thing}, ${amount}`
        : said,
    );

export const withVerbs = (letter: string) =>
  withTheirThings(inOrder(withInfinitives(letter)).replace(BUILDING, "ndërtu"));
