// Albanian has a form of the verb for everybody: "të montoj", "ta montoni", "të montohen", "për ta montuar". Here they
// all become "me montu", as people speak in Kosovo and the word lists have it.

import { isFacade, isRemoval, isVerb } from "../../library/index.ts";
import { says } from "../../words/lexicon.ts";
import { norm, words } from "../../words/text.ts";
import { isThing, namesPlace, namesSurface } from "../roles.ts";
import { AMOUNT } from "./figures.ts";

/** Those that aren't formed like "montoj" */
const OTHERS: readonly (readonly [said: RegExp, meant: string])[] = [
  [/^ly(?:ej|ejm[eë]|eni|he[tn]|er|en)$/, "ly"],
  [/^(?:heq|heqim|hiqni|hiqe[tn]|hequr|hek|hjek)$/, "heq"],
  [/^(?:pres|presim|prisni|prite[tn]|prer[eë])$/, "pre"],
  [/^la(?:jm[eë]|ni|he[tn]|r[eë])$/, "pastru"],
  [/^(vendos|krasit|kosit|prish)(?:im|ni|e[tn]|ur)?$/, "$1"],
  [/^(krasi|kosi)s(?:im)?$/, "$1t"],
  [/^(?:mjell|mbjell|mbjellim|mbillni|mbille[tn]|mbjell[eë])$/, "mbjell"],
  [/^fshi(?:j|jm[eë]|ni|he[tn]|r[eë])$/, "fshi"],
];
/** "Ndertu" and "bo" are said of all works. */
export const isTask = (word = "") => isVerb(norm(word)) || says("anyhow", word);
/** "Izolimin", "prerjen" */
export const isTaskNoun = (word = "") =>
  (isVerb(norm(word)) && !/uesj/.test(word)) ||
  isTask(norm(word).replace(/imi?n?$|rj[ae]n?$/, (end) => (end[0] === "i" ? "u" : "")));
const REGULAR = /(?:oj|ojm[eë]|oni|ohe[tn]|uar)$/;

/** Nothing for what isn't known to be a work: "të kontaktoj" */
function infinitive(verb: string): string | null {
  const other = OTHERS.find(([said]) => said.test(verb));
  if (other) return verb.replace(...other);
  const plain = verb.replace(REGULAR, "u");
  return plain !== verb && isTask(plain) ? plain : null;
}

const PASSIVE = /e[tn]$/iu;
const CLAUSE =
  /(?<!\p{L})(?:(?:p[ëe]r|q[ëe]) )?(t[ëe]|ta|t['’`´]?i|t['’`´]?u|(?:ma|m['’`´]?i)(?= \p{L}+ni )) (\p{L}{2,})(?!\p{L}| sa )/giu;

/** "Ju lutem montoni dritaret", "duhen montuar dritaret" */
const ORDERED =
  /(?<=(?:^|[.!?:;,]|(?<!\p{L})(?:ju lutem|mundeni|e?dhe|pastaj))\s*)(\p{L}{2,}ni)(?= \p{L}{2}|\s*(?:[.,!?]|$))/gimu;
const DUE =
  /(?<=(?<!\p{L})duhe[tn]) (\p{L}{2,}(?:(?<=(?:q[ëe]|gjitha|krejt) duhe[tn] \p{L}+)uar|ur|er|r[ëe]|ll[ëe]))(?!\p{L})/giu;

/** "Me i la xhamat", but not "na la në baltë" */
const WASHED = /(?<=(?<!\p{L})me (?:[eiu] )?)la(?!\p{L}| n[ëe] )/giu;
const withInfinitives = (written: string) =>
  written
    .replace(WASHED, "pastru")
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
      // "Një derë të prishur"
      if (!plain || (/^t[ëe]$/iu.test(clitic) && /ur$/u.test(verb))) return said;
      // "A mund ta largoni?"
      if (/^[tm]a$/iu.test(clitic)) return `me e ${plain}`;
      // "Të ndërrohet parketi": somebody does it.
      return `${PASSIVE.test(verb) ? "me u" : "me"} ${plain}`;
    });

/** "Muret janë 48 m² e ato të korridorit 30 m², me i ly": both are painted. */
function isOfAll(letter: string, at: number): boolean {
  const sentence = letter.slice(0, at).split(/[\n;:]|[.!?] /);
  const before = sentence.at(-1) ?? "";
  return /\d/.test(before) && !words(before).some(isVerb);
}

/** "Oluqet, 19 m, me i pastru", "dyert, 3 copë me montu": the verb stands with its thing. */
const VERB_LAST = new RegExp(
  `(?<=\\p{L}{2}),? ?\\(?(${AMOUNT})\\)?,? (me (?:[eiu] )?\\p{L}{2,})(?=\\s*(?:[.,;!?)+]|$)| \\d[\\d.,]* €| (?:e?dhe|si dhe|pastaj|masnej|mandej)(?!\\p{L}))`,
  "gimu",
);
const withTheirThings = (letter: string) =>
  letter.replace(VERB_LAST, (said, amount: string, task: string, at: number) =>
    !isOfAll(letter, at) && isTask(/\p{L}+$/u.exec(task)?.[0]) ? ` ${task}, ${amount}` : said,
  );

/** "Ndërtimin e murit", but not "pas ndërtimit" or "material ndërtimi" */
const BUILDING =
  /(?<!\p{L}|(?:pas|para|n[ëe]|material\p{L}*|firm\p{L}*|mbetje\p{L}*) )nd[ëe]rtim(?:in e|i i|)(?= (?!(?:[ei] )?(?:ri|re|vjet)|i |e |[ao]sht|[ëe]sht)\p{L}{3})/giu;

/** "Një", "katër" */
export const FEW =
  "(?:nj[ëei]|ni|dy|tr[ei]|kat[ëe]r|pes[ëe]|gjasht[ëe]|shtat[ëe]|tet[ëe]|n[ëe]nt[ëe]|dhjet[ëe])(?!\\p{L})";
const SIZE = `(?:${FEW}|(?:rreth )?\\d[\\d.,]*(?: ?(?:m[²³23]?|metra|met[ëe]r|cop[ëe]))?(?!\\p{L}))`;
/** "Muret e jashtme", "laminati në sallon", "3 dyer": the last thing of what stands before a verb */
const LAST_THING = new RegExp(
  `(?<![\\p{L}/])(?:(${SIZE}) )?((\\p{L}[\\p{L}-]+)(?<!ve|[ëe]s|[iu]t)(?: \\p{L}{4,}(?:or|ik|al)e?)?(?: (?:[ei]|t[ëe]|s[ëe]|prej) \\p{L}+){0,3}(?: (?:n[ëe]|tek?) \\p{L}+(?: (?:[ei]|t[ëe]|s[ëe]) \\p{L}+)?)?) (?:p[ëe]r |dua?m? )?$`,
  "iu",
);
/** "Muret me u ly", "26 m² laminat me e shtru": in the order of most */
const VERB_BEHIND = new RegExp(
  `((?:(?!me [eiu] )[^\\s.,;:!?()]+(?:[.,]\\d+)? ){1,9})(me (?:[eiu] )?)(\\p{L}{2,})(?=\\s*(?:[.,;:!?()–-]|$)| (?:${AMOUNT}|e?dhe|si dhe|e|pastaj|n[ëe]|tek?|prej|krejt|gjithsej|lart|posht[ëe]) )`,
  "gimu",
);
const inOrder = (letter: string) =>
  letter.replace(VERB_BEHIND, (said, written: string, me: string, verb: string, at, all) => {
    const before = written.replace(AND_THING, (and, thing: string) =>
      namesObject(norm(thing)) ? ` dhe ${thing} ` : and,
    );
    const [found = "", size = "", thing = "", head] = LAST_THING.exec(before) ?? [];
    // "Duhet trëndafilat me u mbjell": whatever it is, it is what is done to.
    const isObject = namesObject(norm(head)) || (me !== "me " && DEFINITE.test(head ?? ""));
    // "4 dyer me çmontim": new ones, and the old ones go.
    const isNoun = isRemoval(norm(verb)) && /(?:im|je)(?:in|n)?$/iu.test(verb);
    if (!head || !isTask(verb) || isNoun || !isObject || isOfAll(all, at)) return said;
    const rest = before.slice(0, -found.length);
    // "Kulmin, janë 120 m² tjegullat me i hek": it is the roof that was measured.
    if (size && !leadsToCount(rest)) return said;
    const isMeasured = /\d.*[\p{L}²³]/u.test(size);
    return isMeasured
      ? `${rest}${me}${verb} ${thing}, ${size}`
      : `${rest}${me}${verb} ${size && `${size} `}${thing}`;
  });
/** "Tepihët e banesa me u pastru" are two, "dritaret e banesës" aren't. */
const AND_THING = / e (\p{L}{3,})(?<!ve|[ëe]s|[iu]t) $/iu;
/** "Janë 120 m² tjegullat" */
const leadsToCount = (text: string) =>
  !/(?<!\p{L})(?:j[ao]n[ëe]?|[ëeao]sht[ëe]?|ka|ti?|(?:[çc]do|secil\p{L}*) \p{L}+) $/iu.test(text) &&
  !words(text.split(/(?<!\p{L})(?:e?dhe|e) /iu).at(-1)).some(isThing);
const DEFINITE = /^(?!duhe)\p{L}{3,}(?:at|[ëe]t|ja)$/iu;
const namesObject = (word: string) =>
  isThing(word) || namesPlace(word) || isFacade(word) || says("wet", word);

/** "Kemi 3 dyer dhe duam me i ly", "kemi shkallë që duhen pastruar" */
const THERE_IS =
  /(?<=^|[.!?;:,\n]\s*|(?:e?dhe|pastaj|ashtu) )(?:[ei] )?(?:kemi|kam|kom|kena|jan[ëe]|jon[ëe]) (?:e?dhe )?([^.!?;:\n]{3,60}?) (?:e?dhe (?:duam|dua|du|don[ai]?|duhet) |q[ëe] duhe[tn] |(?=me u ))me (?:[eiu] )?(\p{L}{2,})(?=\s*(?:[.,;!?]|$)| e?dhe )/gimu;
const withWishes = (letter: string) =>
  letter.replace(THERE_IS, (said, thing: string, verb: string) =>
    isTask(verb) && !words(thing).some(isVerb) ? `dua me ${verb} ${thing}` : said,
  );

/** "Fasada është 140 m², duhet izoluar", "terraca është 30 m² e e pabarabartë. Ju lutem shtroni me pllaka" */
const SIZE_BEFORE = new RegExp(
  `(?<=^|[.!?;:\\n]\\s*|(?:pastaj|ashtu|edhe) )(?!pastaj |po ashtu |edhe )(\\p{L}[^.!?;:,\\n\\d]{2,50}?),? (?:(?:[ëeao]sht[ëe]?|jan[ëe]|jon[ëe]) )?(${AMOUNT})(?: e?dhe [ei] \\p{L}+)?(?:,? (?:kjo |k[ëe]to )?duhe[tn]|\\. ju lutem(?= me )) (?:me (?:[eu] )?)?(\\p{L}{2,})(?: me (kub[ëe]z|pllak|behaton)\\p{L}*)?(?=\\s*(?:[.,;!?]|$))`,
  "gimu",
);
const IS = /(?<!\p{L})(?:[ëeao]sht[ëe]?|j[ao]n[ëe]?) \p{L}* ?\d/iu;
const withSizeBehind = (letter: string) =>
  letter.replace(SIZE_BEFORE, (said, thing: string, amount: string, done: string, stones = "") => {
    // "Muri 14 m² duhet suvatuar" can be read as it stands.
    if (!IS.test(said) && !/, (?:\p{L}+ )?duhe/iu.test(said)) return said;
    const verb = infinitive(done.toLowerCase()) ?? done;
    const laid = stones && `${stones}a`;
    return isTask(verb)
      ? `me ${verb} ${laid || thing.charAt(0).toLowerCase() + thing.slice(1)}, ${amount}`
      : said;
  });

/** "Kubëzat janë 33 m². A mundeni me i shtru?" */
const SIZED_FIRST = new RegExp(
  `(?<=^|[.!?;:\\n]\\s*)(\\p{L}[^.!?;:,\\n\\d]{2,50}?) (?:jan[ëe]|[ëe]sht[ëe]) (${AMOUNT})[.,!] ?((?:\\p{L}+ ){0,4})(me [ei] )(\\p{L}{2,})(?=\\s*(?:[.,;!?]|$))`,
  "gimu",
);
const withThingsBehind = (letter: string) =>
  letter.replace(SIZED_FIRST, (said, thing: string, size: string, lead: string, me, verb) =>
    isTask(verb) && !words(lead).some(isThing)
      ? `${lead}${me}${verb} ${thing.charAt(0).toLowerCase()}${thing.slice(1)}, ${size}`
      : said,
  );

/** "3 zyra nga 12 m², të gjitha duhen pastruar" */
const ALL_OF_THEM = new RegExp(
  `(?<!\\p{L})(\\d+ \\p{L}+ (?:nga|me nga) ${AMOUNT}),? (?:t[ëe] gjitha|krejt) (?:duhen )?me (?:[eiu] )?(\\p{L}{2,})(?!\\p{L})`,
  "giu",
);
const withAllOfThem = (letter: string) =>
  letter.replace(ALL_OF_THEM, (said, things: string, verb: string) =>
    isTask(verb) ? `me ${verb} ${things}` : said,
  );

/** "Një herë në muaj duhet të pastrohen edhe dritaret": also these. But "muret me i ly edhe tavanin" are two. */
const ALSO =
  /(?<=(?<!\p{L})(?:duhe[tn]|duam?|lutem|mundeni|muni) me (?:[eiu] )?\p{L}{2,}) edhe (?=\p{L}{3,}[tn](?!\p{L}))/giu;
const besidesAlso = (letter: string) =>
  letter.replace(ALSO, (said, at: number) => {
    const [before = ""] = /(?<![^.!?;:\n])[^.!?;:\n]*$/u.exec(letter.slice(0, at)) ?? [];
    const isNamed = (word: string) => isThing(word) || namesPlace(word) || namesSurface(word);
    return words(before).some(isNamed) ? said : " ";
  });

/** Each step reads what those before it have written. */
const STEPS = [
  withInfinitives,
  besidesAlso,
  withSizeBehind,
  withThingsBehind,
  withAllOfThem,
  withWishes,
  inOrder,
  (letter: string) => letter.replace(BUILDING, "ndërtu"),
  withTheirThings,
] as const;

export const withVerbs = (letter: string) => STEPS.reduce((text, step) => step(text), letter);
