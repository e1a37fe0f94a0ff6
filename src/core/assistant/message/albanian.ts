// Albanian has a form of the verb for everybody: "të montoj", "ta montoni", "të montohen", "për ta montuar". Here they
// all become "me montu", as people speak in Kosovo and the word lists have it. Around figures only the figure stays.

import { isCleaning, isVerb } from "../library/index.ts";
import { form, says } from "../words/lexicon.ts";
import { COUNT } from "../words/quantities.ts";
import { norm, words } from "../words/text.ts";
import { isThing, namesPlace } from "./roles.ts";

/**
 * A piece of pattern that others build on, hence the doubled backslashes. Its groups don't
 * capture: AMOUNT is embedded in patterns whose callbacks and "$1" count their groups, so a
 * capturing group in here would shift them all. It has no guard for the start of a word either;
 * where that matters, the pattern around it brings its own.
 */
const ABOUT =
  "(?:~|rreth|nja|afro|af[ëe]r|diku(?: te)?|dikun|dikur(?: te)?|mbi|p[ëe]raf[ëe]rsisht|af[ëe]rsisht|ca\\.?|cirka|pak a shum[ëe])";
/**
 * The look ahead keeps the bare "m" from matching the beginning of a word: in "7 me 6 metra" the
 * "7 m" is no amount, because an "e" follows.
 */
const UNIT = "(?:m[²³23]?|met[ëe]?r[aë]?|cop[ëe]?)(?!\\p{L})";
/**
 * Takes "40 m²", "rreth 40 m²" and "4 x 5 m". The unit is a must, so a bare "7" is no amount. The
 * digits may run on through dots and commas, but what comes next has to be the unit, so a comma
 * that ends a clause doesn't get in. It captures nothing; whoever needs the text puts it in
 * brackets.
 */
const AMOUNT = `(?:${ABOUT} )*\\d[\\d.,]*(?: x \\d[\\d.,]*)? ?${UNIT}`;
/** What may follow an amount without being counted */
const JOINT =
  "(?:e?dhe|e|si|me|p[ëe]r|n[ëe]|t[ëe]|pas|para|krejt|gjith\\p{L}*|secil\\p{L}*)(?!\\p{L})";
/**
 * A lone "krejt" counts only straight behind a comma and a space. That is a look behind, so a
 * pattern that has already taken the comma, as TOTAL does, still finds it.
 */
const IN_ALL = "(?:gjithsejt?|n[ëe] total|krejt bashk[ëe]|(?<=, )krejt|t[ëe] gjitha bashk[ëe])";
// biome-ignore format: a line each
const FIGURES: readonly (readonly [said: RegExp, meant: string])[] = [
  // "40 m/2"
  [/(?<=\d ?)m ?[/^] ?([23])(?!\d)/gu, "m$1"],
  [/(?<=\d ?)(?:(?:m|met\p{L}{0,3}) (?:ka?t?r\p{L}{1,5}|ka\p{L}{2,5}r|kv|k[uv]adrat)|k[uv]adrat)[ëea]?(?!\p{L})/giu, "m²"],
  [/(?<=\d ?)(?:metra linear[ëe]?|ml)(?!\p{L})/giu, "m"],
  // "~20 m", "muret = 40 m²", "në sallon: 57 m"
  [/~ ?(?=\d)/g, "rreth "],
  [new RegExp(`(?<=\\p{L}\\)?) ?[:=] ?(?=${AMOUNT}\\s*(?:[.,;!?)]|$| (?:${JOINT})))`, "gimu"), ", "],
  // "Me 15 euro metrin katror"
  [/(?:,? ?(?<!\p{L})me )?(?<![\d.,])(\d[\d.,]*) ?(euro|eur|€|franga|chf) (?:p[ëe]r |n[ëe] )?metrin k\p{L}{2,6}r(?!\p{L})/giu, " $1 $2/m²"],
  // "7 me 6 metra"
  [/(?<![\d.,])(\d{1,2}(?:[.,]\d+)?) me (\d{1,2}(?:[.,]\d+)?) ?(?:m|metra)(?![\p{L}²³\d])/giu, "$1 x $2 m"],
  [/(?<![\d.,])(\d{1,2}(?:[.,]\d+)?) ?[x×*] ?(\d{1,2}(?:[.,]\d+)?) ?(?:m|metra)(?![\p{L}²³\d])/giu, "$1 x $2 m"],
  [/(?<![\d.,])(\d{1,2}(?:[.,]\d+)?) ?(?:m|metra) (?:i|e|t[ëe]) gjat\p{L}*,? (?:e?dhe|e) (\d{1,2}(?:[.,]\d+)?) ?(?:m|metra) (?:i|e|t[ëe]) gjer\p{L}*/giu, "$1 x $2 m"],
  // "Gardhi, 12 metra i gjatë"
  [/(?<=,? \d[\d.,]* ?(?:m|metra)) (?:i|e|t[ëe]) gjat\p{L}*(?=\s*(?:[.;!?)]|,(?! \d)|$)| (?:e?dhe|si dhe) \p{L})/gimu, ""],
  // "Terrasën - 52 m²" is one work.
  [new RegExp(`(?<=\\p{L}{3}) ?[-–] (?=${AMOUNT})`, "giu"), ", "],
  // "30 metra gjatësi"
  [/(?<=\d ?(?:m|metra)) gjat[ëe]?si(?!\p{L}| (?:dhe |edhe |e |me )?\d)/giu, ""],
  [new RegExp(`,? ?(?<!\\p{L})(?:(?:b[ëe]het|osht|[ëe]sht[ëe]) fjala?[ëe]? p[ëe]r|me sip[ëe]rfaqe(?: prej| nga)?) (?=(?:${ABOUT} )*${COUNT})`, "giu"), ", "],
  // "Llambat, gjithsej 7"
  [/(?<=\p{L}), (?:gjithsej|i kemi|i kam|jan[ëe]?|jon) (\d{1,3})(?=\s*(?:[;!?)]|[.,](?!\d)|$)| (?:e?dhe|si dhe|e|pastaj) )/gimu, ", $1 copë"],
  // "Barin, oborri është 300 m²"
  [new RegExp(`(?<=,) (?:(?:oborri|kopshti) (?=\\p{L}))?(?:jan[ëe]?|jon|[ëe]sht[ëe]|osht|asht) (?=${AMOUNT}(?! (?!${JOINT})\\p{L}))`, "giu"), " "],
  [new RegExp(`(?<!\\p{L}|rreth e )(?:${ABOUT} )+(?=${COUNT})`, "giu"), "rreth "],
];

/** "Parketi, dalin 50 m²", "dimensionet 4 x 5 m": what only leads to the figure */
const LEADING = new RegExp(
  `(?<=\\p{L}{2}\\)?), ((?:\\p{L}+ ){1,3})(?=${AMOUNT}(?! (?!${JOINT})\\p{L}))`,
  "giu",
);
/**
 * True for a word that says nothing of its own about the work, like "dalin". A thing, a verb or a
 * place may be what the figure belongs to, and the lists hold words that change how it is read, so
 * each of these keeps the text as it is.
 */
const isLeading = (word: string) =>
  !isThing(word) &&
  !isVerb(word) &&
  !namesPlace(word) &&
  !(
    [
      "dimension",
      "wet",
      "where",
      "and",
      "each",
      "first",
      "other",
      "total",
      "together",
      "about",
      "around",
      "article",
      "link",
    ] as const
  ).some((list) => says(list, word));
/**
 * All the words between comma and figure have to be empty of meaning; a single one that isn't
 * keeps the whole. One-letter words pass without being looked up. The figure itself is only looked
 * at, not taken, so "Parketi, dalin 50 m²" becomes "Parketi, 50 m²".
 */
const withoutLeading = (letter: string) =>
  letter.replace(LEADING, (said, between: string) =>
    words(between).every((word) => isLeading(word) || word.length < 2) ? ", " : said,
  );

/** "Muret 20 m² dhe tavani 15 m², gjithsej 35 m²" adds them up, "parketi, gjithsej 50 m²" is only that. */
const TOTAL = new RegExp(`,? (?<!\\p{L})${IN_ALL} (?=${AMOUNT})`, "giu");
/**
 * Finds the total said after its figure. Turned round, "parketi 50 m² gjithsej" is "parketi,
 * gjithsej 50 m²", and TOTAL has one order to deal with.
 */
const TOTAL_BEHIND = new RegExp(`,? ?(${AMOUNT}) gjithsejt?(?!\\p{L})`, "giu");
/**
 * A comma or an "and" between things. The looks to both sides keep the "e" inside a word from
 * counting. Without the flag "g", test() starts from the beginning each time.
 */
const AND = /,|(?<!\p{L})(?:dhe|e?dhe|e)(?!\p{L})/iu;

function withoutTotals(written: string): string {
  const letter = written.replace(TOTAL_BEHIND, ", gjithsej $1");
  // The offset counts in the letter as TOTAL_BEHIND left it, so the slice below must be taken from
  // that text and not from what came in.
  return letter.replace(TOTAL, (said, at: number) => {
    // The sentence so far. A full stop ends it only with a space behind, so that "4.5" stays in
    // one piece.
    const line =
      letter
        .slice(0, at)
        .split(/[\n;:]|[.!?] /)
        .at(-1) ?? "";
    // What stands between the last figure and the total, without the "dhe" or comma that merely
    // ties it to what was before. Without that cut, " dhe tavani" would look like two things.
    const own = (line.split(/\d[\d.,]* ?\S+/u).at(-1) ?? "").replace(
      /^[\s,)]*(?:si )?(?:e?dhe )?/iu,
      "",
    );
    // "Muret dhe tavani, gjithsej 35 m²" names two things, so the word for the total stays. For
    // "parketi, gjithsej 50 m²" there is one, and the result is "parketi, 50 m²".
    return AND.test(own) ? said : ", ";
  });
}

// ---- Verbs ----

/** Those that aren't formed like "montoj" */
const OTHERS: readonly (readonly [said: RegExp, meant: string])[] = [
  [/^ly(?:ej|ejm[eë]|eni|he[tn]|er|en)$/, "ly"],
  [/^(?:heq|heqim|hiqni|hiqe[tn]|hequr|hek|hjek)$/, "heq"],
  [/^(?:pres|presim|prisni|prite[tn]|prer[eë])$/, "pre"],
  [/^(vendos|krasit|kosit)(?:im|ni|e[tn]|ur)?$/, "$1"],
  [/^(krasi|kosi)s(?:im)?$/, "$1t"],
  [/^(?:mbjell|mbjellim|mbillni|mbille[tn]|mbjell[eë])$/, "mjell"],
  [/^fshi(?:j|jm[eë]|ni|he[tn]|r[eë])$/, "fshi"],
];
/**
 * The endings that give way to "u": "montoj", "montoni", "montohen" and "montuar" all come out as
 * "montu".
 */
const REGULAR = /(?:oj|ojm[eë]|oni|ohe[tn]|uar)$/;

/** Keeps what was written for each verb, so that it can be shown again. */
function infinitive(verb: string): string | null {
  // The irregular ones go first and are taken without asking the library. They are written in
  // small letters, as is REGULAR, so callers have to lower the word before.
  const other = OTHERS.find(([said]) => said.test(verb));
  // May give back the very word that came in, as with "vendos"; that still counts as a verb.
  if (other) return verb.replace(...other);
  const plain = verb.replace(REGULAR, "u");
  // Many words that aren't verbs end the same way, so the result has to be known to the library or
  // stand in the list "anyhow".
  const isDone = isVerb(norm(plain)) || says("anyhow", plain);
  // Null tells the callers to leave their text alone. A word without one of the endings is
  // unchanged and ends here too.
  return plain !== verb && isDone ? plain : null;
}

/**
 * The small word for the object lives on in the new form: "ta montoni" is "me e montu". A plain
 * "të" isn't listed, as it carries no object.
 */
const CLITICS: readonly (readonly [said: RegExp, meant: string])[] = [
  [/^t['’`´]?i$/iu, "me i"],
  [/^ta$/iu, "me e"],
  [/^t['’`´]?u$/iu, "me u"],
];
/**
 * Must be tested on the verb as written, since infinitive() takes this ending off.
 */
const PASSIVE = /e[tn]$/iu;
/**
 * A "për" or "që" in front is taken along, so "për ta montuar" leaves no "për" behind. The verb
 * has to be matched to its last letter.
 */
const CLAUSE =
  /(?<!\p{L})(?:(?:p[ëe]r|q[ëe]) )?(t[ëe]|ta|t['’`´]i|t['’`´]u) (\p{L}{2,})(?!\p{L}| sa )/giu;

/** "Ju lutem montoni dritaret", "duhen montuar dritaret" */
const ORDERED =
  /(?<=(?:^|[.!?:;,]|(?<!\p{L})(?:ju lutem|mundeni|e?dhe|pastaj))\s*)(\p{L}{2,}ni)(?= \p{L}{2})/gimu;
/**
 * The space before the verb is part of the match and has to be written again. "Duhen montuar
 * dritaret" becomes "duhen me u montu dritaret".
 */
const DUE = /(?<=(?<!\p{L})duhe[tn]) (\p{L}{2,}(?:ur|er|r[ëe]|ll[ëe]))(?!\p{L})/giu;

/**
 * Three ways to say what is to be done: as an order, behind "duhet", and as a clause with "të".
 * Each asks infinitive() and leaves the words alone if it knows no verb.
 */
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
      // "Të" also stands before adjectives: "të bukur" gives no verb and stays.
      if (!plain) return said;
      // "Të ndërrohet parketi": somebody does it.
      const usual = PASSIVE.test(verb) ? "me u" : "me";
      // An object word from CLITICS wins over the ending of the verb. With plain "të" the ending
      // decides: "të ndërrohet" is "me u ndërru", "të montoj" is "me montu".
      const before = CLITICS.find(([form]) => form.test(clitic))?.[1] ?? usual;
      return `${before} ${plain}`;
    });

/** "Oluqet, 19 m, me i pastru", "dyert, 3 copë me montu": the verb stands with its thing. */
const VERB_LAST = new RegExp(
  `(?<=\\p{L}{3}),? ?\\(?(${AMOUNT})\\)?,? (me (?:[eiu] )?\\p{L}{2,})(?=\\s*(?:[.,;!?)+]|$)| \\d[\\d.,]* ?(?:euro|eur|€|chf|franga)| (?:e?dhe|si dhe|pastaj|masnej|mandej)(?!\\p{L}))`,
  "gimu",
);
/**
 * Swaps figure and verb: "Oluqet, 19 m, me i pastru" becomes "Oluqet me i pastru, 19 m". Brackets
 * around the figure are dropped.
 */
const withVerbs = (letter: string) =>
  letter.replace(VERB_LAST, (said, amount: string, task: string, at: number) => {
    // "Muret janë 48 m² e ato të korridorit 30 m², me i ly": both are painted.
    const before =
      letter
        .slice(0, at)
        .split(/[\n;:]|[.!?] /)
        .at(-1) ?? "";
    // An earlier figure in the sentence with no verb yet is still waiting for one, so the verb at
    // the end belongs to both and must not move. If a verb came before, the earlier figure is
    // served and the swap is fine.
    const isOfAll = /\d/.test(before) && !words(before).some(isVerb);
    // The task is "me i pastru"; its last word is what the library is asked about.
    return !isOfAll && isVerb(norm(/\p{L}+$/u.exec(task)?.[0])) ? ` ${task}, ${amount}` : said;
  });

/** Who has the material, and what he likes: nothing that is done */
const GOODS = new RegExp(
  `,? ?\\(?(?<!\\p{L})(?:${[
    "material\\p{L}* (?:[ei] )?(?:kemi|kam|kom|kena|blej|blejm[ëe]|ble|sjell|sjellim|siguroj|marr|marrim)(?: (?:ne|vet[ëe]?|un[ëe]?|gati|tashm[ëe]))*",
    "materiali?n? nga (?:ju|ne|un[ëe])",
    "(?:me )?(?:kualitet|cil[ëe]si)(?: (?:i|e|t[ëe]))? (?:mir|lart)[ëe]",
    "di[çcq]ka (?:(?:jo|e|t[ëe]) )+(?:shum[ëe] )?(?:(?:e|t[ëe]) )?(?:shtrenjt|lir|mir)\\p{L}*",
    "(?:se|sepse|pasi|meq[ëe]|mbasi) (?:po |do )?(?:(?:na|m[ëe]|[ei]|t[ëe]) )*(?:vijn[ëe]|vjen|l[ëe]shoj\\p{L}*|shes\\p{L}*|shp[ëe]rngul\\p{L}*|martoh\\p{L}*|festoj\\p{L}*)(?: me qira| (?!e?dhe |me |p[ëe]r t)\\p{L}+){0,3}",
    "(?:n[ëe] )?kati (?:i )?\\d\\.?(?:-?t[ëe])? pa ashensor",
    "gjendja [ëeao]sht[ëe]?(?: [ei])? \\p{L}+",
    "(?:[ëeao]sht[ëe]?|jan[ëe]?) (?:goxha|mjaft|shum[ëe]|krejt) (?:i|e|t[ëe]) vjet[ëe]?r\\p{L}*",
    "me (?:material (?:t[ëe] )?mir[ëe]|garan[cs]ion\\p{L}*)",
    "nuk (?:ka ngut|ka nxitim|ngutemi)\\p{L}*",
    "ngjyr[aëe]n? RAL \\d{4}",
    "si[çcq] (?:e |i )?(?:kemi|kam|patëm|patem) \\p{L}+",
    "puna t[ëe] jet[ëe] (?:[ei] )?\\p{L}+",
    "(?<=[,(] ?)(?:n[ëe] )?kati(?:n)? (?:[ei] )?(?:\\d\\.?(?:-?t[ëe])?|par[ëe]|dyt[ëe]|tret[ëe]|kat[ëe]rt|p[ëe]rdhes)(?: pa ashensor)?",
    "si[çcq] (?:u mor[ëe]m|jemi marr[ëe]|u mar[ëe]m) vesh",
  ].join("|")})(?!\\p{L})\\)?`,
  "giu",
);

// ---- Several things or verbs ----

const AND_THEN = "(?:,? (?:si )?e?dhe|,? e| si dhe)";
/** "Pastrimin e xhamave, 20 m² dhe dyshemeve, 40 m²": each with its verb */
const MORE_OF_IT = new RegExp(
  `(?<!\\p{L})((me (?:[eiu] )?)((?!duhe|desh|nj[ëe])\\p{L}{2,})|(\\p{L}{3,}(?:im(?:in|i)?|j[ae]n?))( [ei])?) ([^.;:\\n]*?${AMOUNT}\\)?)(${AND_THEN}) (?!(?:me|n[ëe]|te|p[ëe]r|jan[ëe]|[ëe]sht[ëe]|nj[ëe]|n[ëe]) |\\p{L}{3,}(?:im|j[ae])(?:n|i|in)? )(?=[^.;:,\\n\\d]{3,40},? ?\\(?${AMOUNT})`,
  "giu",
);
/** "Gletim dhe lyerje muresh, 40 m²", "me i glet e me i ly muret": both are done to it */
const BOTH = new RegExp(
  `(?<!\\p{L})(?:(me (?:[eiu] )?)((?!duhe|desh|nj[ëe])\\p{L}{2,})|(\\p{L}{3,}(?:im(?:in|i)?|j[ae]n?))(?: [ei])?)(?:,| e?dhe| e) (?:(me (?:[eiu] )?)((?!duhe|desh|nj[ëe])\\p{L}{2,})|(\\p{L}{3,}(?:im(?:in|i)?|j[ae]n?)))( (?:(?!e?dhe |e |me |po |jan|[ëe]sht)[^\\s.;:,\\d]+ ?){1,4},? ?\\(?${AMOUNT}\\)?| ${AMOUNT} mure?)`,
  "giu",
);
/**
 * A group that took no part in a match is undefined; the default makes it an empty word.
 */
const isTask = (word = "") => isVerb(norm(word));

/**
 * "Gletim dhe lyerje muresh, 40 m²" becomes "Gletim muresh, 40 m² dhe lyerje muresh, 40 m²": thing
 * and figure are written out for both tasks, provided both are known. The second step repeats the
 * task instead, and for cleaning alone: "Pastrimin e xhamave, 20 m² dhe dyshemeve, 40 m²" gets a
 * second "Pastrimin e" before "dyshemeve". The space at the end of its result replaces the one
 * that the match took.
 */
const withEach = (letter: string) =>
  letter
    .replace(BOTH, (said, me = "", verb, noun, too = "", other, next, rest: string) =>
      isTask(verb ?? noun) && isTask(other ?? next)
        ? `${me}${verb ?? noun}${rest} dhe ${too}${other ?? next}${rest}`
        : said,
    )
    .replace(MORE_OF_IT, (said, _, me = "", verb, noun, of = "", first, and) =>
      isTask(verb ?? noun) && isCleaning(verb ?? noun)
        ? `${me}${verb ?? noun}${of} ${first}${and} ${me && "me "}${verb ?? noun}${of} `
        : said,
    );

// ---- Talk ----

const POLITE = "(?:i|e|t[ëe]) nderuar\\p{L}*(?: (?:zot[ëe]ri|zoti|zonj[ëe]|znj|z))?";
/** As people dictate: what they say before and behind the works is a sentence of its own. */
const TALKED: readonly (readonly [said: RegExp, meant: string])[] = [
  [
    new RegExp(
      `^\\s*((?:(?:hej|o) )?(?:${form("greeting")}|${POLITE}|si jeni)(?: z\\.? ?\\p{L}+)?) (?=(?:kam|kemi|kena|jam|jemi|sa|du|dua|duhe[tn]|k[ëe]rkoj|d[ëe]shiroj|interesohem|m[ëe]|na|ju|do|un[ëe]|e) )`,
      "iu",
    ),
    "$1. ",
  ],
  [/(?<!\p{L})sa do t[ëe] kusht\p{L}+(?= \p{L})/giu, "sa kushton"],
  [
    new RegExp(
      `(?<=[\\p{L}\\d²³]) (?=(?:${[
        "(?:ju )?faleminderit(?: paraprakisht)?",
        "gjith[ëe] t[ëe] mirat",
        "me respekt",
        "p[ëe]rsh[ëe]ndetje",
        "mbes n[ëe] pritje",
        "ju lutem (?:m[ëe]|na) (?:lajm[ëe]ro|kontakto|shkrua|thirr|trego)\\p{L}*",
        "sa kushton krejt",
        "kur (?:mund|keni|kishit)",
        "do t[ëe] ishte mir[ëe]",
        "mund[ëe]sisht deri",
        "mund t[ëe] vini",
        "nuk (?:dua|du) me (?:kalu|pagu|shpenzu)",
        "buxheti (?:yn[ëe]|im|jon[ëe]?)",
        "nj[ëe] firm[ëe] tjet[ëe]r",
        "\\p{L}{5,}[iau] [ëe]sht[ëe] (?:para|pas|e vitit|i vitit)",
        "fotot (?:ua|jua|i)",
        "\\p{L}{4,}t i (?:larg|heq|kry|b[ëe]j|ly)\\p{L}* vet",
        "e kemi (?:pak |shum[ëe] )?urgjent",
        "jemi n[ëe] katin",
      ].join("|")})(?!\\p{L}))`,
      "giu",
    ),
    ". ",
  ],
];
/** Where somebody begins to ask, if nothing that he wants stands before */
const ASKING =
  /(?<=[\p{L}\d]) (?=(?:(?:po )?k[ëe]rkoj(?:m[ëe])?|interesohem|jam i interesuar|d[ëe]shiroj(?:m[ëe])?|a mund\p{L}*|a keni|a kishit|sa kushton|sa merrni|ju lutem|kam k[ëe]to|kam nevoj[ëe]|m[ëe] duhet|na duhe[tn]|kisha|dua|du(?= me)|punët) )/giu;

/** Whoever asks in another way wants the same. */
const INTERESTED =
  "interesohemi?|ja(?:m|mi|emi|mi) (?:i|e|t[ëe]) interesuar|desh\\p{L}* (?:me |t['’`´]?)ju pyet\\p{L}*|m[ëe] intereson (?:nj[ëe] )?(?:ofert[ëe]|preventiv|[çcq]mimi?)|ju lutem [çcq]mimin";
const SEEKING =
  "(?:(?:po )?k[ëe]rkoj(?:m[ëe])?|ka(?:m|mi|emi) nevoj[ëe] p[ëe]r|(?:na|m[ëe]) duhet) (?:nj[ëe] )?(?:mjesht[ëe]r|firm[ëe]|kompani|dik[ëe]|dikush|njeri)";
/**
 * Tells a clause with a verb, "për të montuar", from a noun, "për montimin".
 */
const TO_DO = "(?:p[ëe]r (?:t[ëe]|ta|me|t['’`´][iu])|me|q[ëe])(?!\\p{L})";
/**
 * The order counts. "Sa merrni për" must be "sa kushton për" before the rule that drops "më thoni"
 * looks for it. And the rule with TO_DO goes before the one for a bare "për", which would match
 * "për të" as well: "Kërkoj mjeshtër për të montuar" is to become "Dua për të montuar", while
 * "Kërkoj firmë për montimin" becomes "Dua ofertë për montimin".
 */
const ASKED: readonly (readonly [said: RegExp, meant: string])[] = [
  [
    /(?<!\p{L})sa (?:[ei] )?(?:merrni|merr|k[ëe]rkoni|b[oë]ni?|del|vjen|do t[ëe] kusht\p{L}+)(?= (?:p[ëe]r |me |t['’]|ta |t[ëe] |\p{L}{3,}(?:im|j[ae])))/giu,
    "sa kushton",
  ],
  [
    /(?<!\p{L})(?:a )?(?:kishit|kishe|keni|kini|ke|ki) (?:mujt|mund[ëe]?si)(?: q[ëe])?(?= \p{L})/giu,
    "a muni",
  ],
  [
    new RegExp(
      `(?<!\\p{L})(?:${INTERESTED}|${SEEKING}|(?:m[ëeu]|na) desh(?:t|ti)|(?:ka(?:m|mi)|kemi) (?:nd[ëe]rmend|qejf|planifiku\\p{L}*|vendosur)|planifikoj(?:m[ëe])?)(?= ${TO_DO})`,
      "giu",
    ),
    "dua",
  ],
  [new RegExp(`(?<!\\p{L})(?:${INTERESTED}|${SEEKING})(?= p[ëe]r\\s)`, "giu"), "dua ofertë"],
  [
    /(?<!\p{L})(?:m[ëe]|na) (?:thoni|thuaj\p{L}*|tregoni|kallx\p{L}+) sa kushton(?= \p{L})/giu,
    "sa kushton",
  ],
  [
    /(?<!\p{L})(?:(?:ka(?:m|mi)|kemi) planifiku\p{L}*|na nevojitet)(?= \p{L}{3,}(?:imi?n?|j[ae]n?)(?!\p{L}))/giu,
    "dua",
  ],
];
/** With the capital of what was written: a sentence begins there. */
const asked = (letter: string) =>
  ASKED.reduce(
    (text, [said, meant]) =>
      text.replace(said, (found) =>
        /^\p{Lu}/u.test(found) ? meant.charAt(0).toUpperCase() + meant.slice(1) : meant,
      ),
    letter,
  );

/** "Lyerje (mure)", "muret – lyerje", "muret e pastaj tavani" */
const JOINED: readonly (readonly [said: RegExp, meant: string])[] = [
  [/(?<=(?<!\p{L})\p{L}{3,}(?:im|j[ae])) \((\p{L}+(?: \p{L}+){0,2})\)/giu, " $1"],
  [/(?<=\p{L}{3}) [-–] (?=\p{L}{3,}(?:im|j[ae])(?!\p{L}))/giu, " "],
  [/,? (?:e|e?dhe) (?:pastaj|mandej|masnej|masandej) /giu, " dhe "],
  [/(?<=\p{L}|[²³]|\d) plus (?=\p{L}|\d)/giu, " dhe "],
];

/**
 * The wording is evened out first, because ASKING looks for "dua" and "sa kushton", which the
 * rules before it may have just written.
 */
const withSentences = (letter: string) =>
  TALKED.reduce((text, [said, meant]) => text.replace(said, meant), asked(letter)).replace(
    ASKING,
    (said, at: number, whole: string) => {
      // What was said since the last pause, taken from the text as it is at this step.
      const before =
        whole
          .slice(0, at)
          .split(/[\n.,;:!?]/u)
          .at(-1) ?? "";
      // Two words or fewer are too little for a sentence. A figure, a thing, a verb or a place may
      // belong to the wish that follows, and a word like "tregoni" or "dhe" at the end leads
      // straight into the question, so a full stop there would tear them apart.
      const isOnlyTalk =
        words(before).length > 2 &&
        !/\d|(?<!\p{L})(?:th[uo]\p{L}*|trego\p{L}*|kallx\p{L}*|di|dit\p{L}*|dhe|edhe|q[ëe]|se)$/iu.test(
          before,
        ) &&
        !words(before).some((word) => isThing(word) || isVerb(word) || namesPlace(word));
      return isOnlyTalk ? ". " : said;
    },
  );

/** "Ndërtimin e murit", but not "pas ndërtimit" or "material ndërtimi" */
const BUILDING =
  /(?<!\p{L}|(?:pas|para|n[ëe]|material\p{L}*|firm\p{L}*|mbetje\p{L}*) )nd[ëe]rtim(?:in e|i i|)(?= (?!(?:[ei] )?(?:ri|re|vjet)|i |e |[ao]sht|[ëe]sht)\p{L}{3})/giu;

/**
 * Each step relies on the wording of those before it, so new rules have to go where their input
 * already has the right form. The result is for reading by rules, not for showing to anybody.
 */
export function plainAlbanian(letter: string): string {
  // To be read from the inside out: GOODS, JOINED, the sentences, then FIGURES. What GOODS drops
  // may hold numbers, as in "ngjyra RAL" with its four digits, and these have to be gone before
  // figures are looked for.
  const figures = FIGURES.reduce(
    (text, [said, meant]) => text.replace(said, meant),
    withSentences(
      JOINED.reduce((text, [said, meant]) => text.replace(said, meant), letter.replace(GOODS, "")),
    ),
  );
  // The patterns for totals and leading words need the units as FIGURES writes them. BUILDING
  // handles a noun, which infinitive() doesn't know.
  const plain = withInfinitives(withoutLeading(withoutTotals(figures))).replace(BUILDING, "ndërtu");
  // The verbs must have their "me" by now: "Oluqet, 19 m, t'i pastroni" can be swapped only once
  // it says "me i pastru". The last step writes figures twice, and withVerbs judges by the figures
  // earlier in a sentence, so it has to run before.
  return withEach(withVerbs(plain));
}
