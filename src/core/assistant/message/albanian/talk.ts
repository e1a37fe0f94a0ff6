// What Albanians say around their works: how they ask, who has the material, and what else they tell.

import { isVerb } from "../../library/index.ts";
import { form } from "../../words/lexicon.ts";
import { type Rewording, reworded } from "../../words/reworded.ts";
import { words } from "../../words/text.ts";
import { isThing, namesPlace } from "../roles.ts";

/** Who has the material, and what he likes: nothing that is done */
const GOODS = new RegExp(
  `,? ?\\(?(?<!\\p{L})(?:${[
    "material\\p{L}* (?:[ei] )?(?:kemi|kam|kom|kena|blej|blejm[ëe]|ble|sjell|sjellim|siguroj|marr|marrim)(?: (?:ne|vet[ëe]?|un[ëe]?|gati|tashm[ëe]))*",
    "materiali?n? nga (?:ju|ne|un[ëe])",
    "(?:me )?(?:kualitet|cil[ëe]si)(?: (?:i|e|t[ëe]))? (?:mir|lart)[ëe]",
    "di[çcq]ka (?:(?:jo|e|t[ëe]) )+(?:shum[ëe] )?(?:(?:e|t[ëe]) )?(?:shtrenjt|lir|mir)\\p{L}*",
    "(?:se|sepse|pasi|meq[ëe]|mbasi) (?:po |do )?(?:(?:na|m[ëe]|[ei]|t[ëe]) )*(?:vijn[ëe]|vjen|l[ëe]shoj\\p{L}*|shes\\p{L}*|shp[ëe]rngul\\p{L}*|martoh\\p{L}*|festoj\\p{L}*|ke(?:mi|na) (?:mysafir|musafir|fest|dasm|aheng|vizit)\\p{L}*)(?: me qira| (?!e?dhe |me |p[ëe]r t)\\p{L}+){0,3}",
    "(?:n[ëe] )?kati (?:i )?\\d\\.?(?:-?t[ëe])? pa ashensor",
    "(?:[ëeao]sht[ëe]?|jan[ëe]?|jon[ëe]?) n[ëe] gjendje (?:t[ëe] )?\\p{L}+",
    "sa (?:do t[ëe] )?kusht\\p{L}+(?=\\?)(?<=, sa .*)",
    "gjendja [ëeao]sht[ëe]?(?: [ei])? \\p{L}+",
    "(?:[ëeao]sht[ëe]?|jan[ëe]?) (?:goxha|mjaft|shum[ëe]|krejt) (?:i|e|t[ëe]) vjet[ëe]?r\\p{L}*",
    "me (?:material (?:t[ëe] )?mir[ëe]|garan[cs]ion\\p{L}*)",
    "nuk (?:ka ngut|ka nxitim|ngutemi)\\p{L}*",
    "ngjyr[aëe]n? RAL \\d{4}",
    "si[çcq] (?:e |i )?(?:kemi|kam|patëm|patem) \\p{L}+",
    "(?:na|m[ëe]) duhet (?:edhe )?(?:nj[ëe] )?fatur\\p{L}*[^.;\\n]*",
    "por nuk (?:e |i )?(?!duhe|mund|ka(?:m|n[ëe])?(?!\\p{L})|kemi)\\p{L}+(?=\\s*(?:[.;!\\n]|$))",
    "\\p{L}{4,}(?: (?:i|e|t[ëe]) \\p{L}+){0,2} (?:[ëeao]sht[ëe]?|jan[ëe]) (?:[eit][ëe]? )?\\p{L}{2,}(?:uar|ur|er|r[ëe]) (?:tashm[ëe]|ve[çc](?:se)?|m[ëe] par[ëe])",
    "pres(?:im)? (?:nj[ëe] )?(?:p[ëe]rgjigj|ofert)\\p{L}*(?: (?:tuaj|t[ëe]nde|nga ju))?",
    "ka (?:shum[ëe] |disa )?vite (?:q[ëe]|pa) [^,.!?\\n\\d]*",
    "a mund\\p{L}* (?:edhe )?m[aëe] lir[ëe]",
    "(?:andaj )?pa zhurm[ëe]",
    "puna t[ëe] jet[ëe] (?:[ei] )?\\p{L}+",
    "(?<=[,(] ?)(?<!hyrja \\d, ?)(?:n[ëe] )?kati(?:n)? (?:[ei] )?(?:\\d\\.?(?:-?t[ëe])?|par[ëe]|dyt[ëe]|tret[ëe]|kat[ëe]rt|p[ëe]rdhes)(?: pa ashensor)?",
    // "Me përfundu deri në fund të muajit"
    "(?:afat\\p{L}* |duhet |p[ëe]r )*(?:(?:me|t[ëe]) (?:[eiu] )?(?:p[ëe]rfundu|mbaru|kry)\\p{L}*|afat\\p{L}*|m[ëe] s[ëe] (?:largu|voni)\\p{L}*)(?: (?:m[ëe] s[ëe] (?:largu|voni)\\p{L}*|[ëeao]sht[ëe]?))* (?:deri|brenda|para)(?: (?!e?dhe |me (?!\\d))[\\p{L}\\d]+){1,5}",
    "si[çcq]? (?:u (?:mor|mar|marr|muar)[ëe]m|jemi marr[ëe]) vesh(?: (?:dje|sot|(?:me|n[ëe]) telefon))*",
  ].join("|")})(?!\\p{L})\\)?`,
  "giu",
);

const POLITE = "(?:i|e|t[ëe]) nderuar\\p{L}*(?: (?:zot[ëe]ri|zoti|zonj[ëe]|znj|z))?";
/** As people dictate: what they say before and behind the works is a sentence of its own. */
const TALKED: Rewording = [
  // "Muret me të bardhë": in white
  [
    /(?<=\p{L}{4} )me (?=t[ëe] (?:bardh|kuq|zez|zi|kalt[ëe]r|gjelb[ëe]r|verdh|hirt)[ëe]?(?!\p{L}))/giu,
    "",
  ],
  // "O Besnik qysh je, a munesh …"
  [/^\s*(?:o|ore|hej) \p{L}{3,}(?: (?:qysh|si) (?:je|jeni))?, /iu, "Tung, "],
  [
    new RegExp(
      `^\\s*((?:(?:hej|o) )?(?:${form("greeting")}|${POLITE}|si jeni)(?: z\\.? ?\\p{L}+)?) (?=(?:kam|kemi|kena|jam|jemi|sa|du|dua|duhe[tn]|k[ëe]rkoj|d[ëe]shiroj|interesohem|m[ëe]|na|ju|do|un[ëe]|e) )`,
      "iu",
    ),
    "$1. ",
  ],
  [
    new RegExp(
      `(?<=[\\p{L}\\d²³)]),? (?=(?:${[
        "(?:ju )?faleminderit(?: paraprakisht)?",
        "gjith[ëe] t[ëe] mirat",
        "me respekt",
        "ju p[ëe]rsh[ëe]ndes",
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
        "sa kish(?:te)? me kusht\\p{L}*",
        "kur (?:ki|ke) (?:koh|vakt)\\p{L}*",
        "mos u b[oë]\\p{L}* merak",
        "sht?[ëe]?pi[aj]a? [ëaoe]sht[ëe]? n[ëe]",
        "thirr(?:em|ni|na)",
        "deri (?:jav|muaj|n[ëe] fund)\\p{L}*",
        "(?:jom|jam|jemi) n[ëe] \\p{Lu}",
        "(?:p[ëe]rsh[ëe]ndetje|gr[uü](?:ss|ß)e?|tung) \\p{L}+\\s*$",
        "hajt(?: \\p{L}+)?\\s*$",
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
  "interesohemi?|ja(?:m|mi|emi) (?:i|e|t[ëe]) interesuar|desh\\p{L}* (?:me |t['’`´]?)ju pyet\\p{L}*|m[ëe] intereson (?:nj[ëe] )?(?:ofert[ëe]|preventiv|[çcq]mimi?)|ju lutem [çcq]mimin|si [ëeao]sht[ëe]? [çcq]mimi";
const SEEKING =
  "(?:(?:po )?k[ëe]rkoj(?:m[ëe])?|ka(?:m|mi|emi) nevoj[ëe] p[ëe]r|(?:na|m[ëe]) duhet) (?:nj[ëe] )?(?:ndihm[ëe](?= me )|mjesht[ëe]r|firm[ëe]|kompani|dik[ëe]|dikush|njeri)";
const TO_DO =
  "(?:(?:p[ëe]r )?(?:t[ëe](?! (?:r[ei]|mir|lir|shtrenjt|sakt))|ta|me|t['’`´][iu])|q[ëe])(?!\\p{L})";
const ASKED: Rewording = [
  [/(?<!\p{L})zhvendosemi?(?!\p{L})/giu, "shpërngulemi"],
  // "Jam pronare e një zyre": whoever runs an office has one.
  [
    /(?<!\p{L})jam (?:pronar|qiramarr[ëe]s|drejtor|menaxher|administrator|udh[ëe]heq[ëe]s|p[ëe]rgjegj[ëe]s)\p{L}* [ei] (?=nj[ëe]i? )/giu,
    "kam ",
  ],
  // "A din kush", "ki vakt", "po du"
  [
    /(?<!\p{L})(?:a din (?:kush|najkush|dikush)|[çc]ka (?:kemi|kam|kena) p[ëe]r me b[oëe]|a kish(?:te)? (?:mujt )?(?:najkush|dikush|kush)(?: mujt)?|(?:a )?ki(?:ni)? vakt|a b[oë]n|po du|na vyn|hajde(?:ni)?|qe [cçq]ka (?:du|dua))(?= (?!p[ëe]r |me ma )|:)/giu,
    "du",
  ],
  [
    /(?<!\p{L})sa (?:[ei] )?(?:merrni|merr|k[ëe]rkoni|b[oë]ni?|del|vjen|do t[ëe] kusht\p{L}+)(?= (?:p[ëe]r |me |t['’]|ta |t[ëe] |\p{L}{3,}(?:im|j[ae])))/giu,
    "sa kushton",
  ],
  [
    /(?<!\p{L})(?:a )?(?:kishit|kishe|keni|kini|ke|ki) (?:mujt|mund[ëe]?si)(?: q[ëe])?(?= \p{L})/giu,
    "a muni",
  ],
  [
    /(?<!\p{L})(?:a merreni (?:edhe )?me|a b[ëe]ni(?: edhe)?)(?= \p{L}{3,}(?:imin|jen) e )/giu,
    "dua",
  ],
  [
    new RegExp(
      `(?<!\\p{L})(?:${INTERESTED}|${SEEKING}|(?:ju )?kisha lutur|do t['’]ju lutesha|k[ëe]rkohet|(?:[ëe]sht[ëe] )?planifikuar|ka(?:m|mi)? parapar[ëe]|kemi parapar[ëe]|do t[ëe] duhej|donim|(?:m[ëeu]|na) desh(?:t|ti)|(?:ka(?:m|mi)|kemi) (?:nd[ëe]rmend|qejf|planifiku\\p{L}*|vendosur)|planifikoj(?:m[ëe])?)(?=\\s+(?:[-*•] ?)?${TO_DO})`,
      "giu",
    ),
    "dua",
  ],
  [
    /(?<!\p{L})(?:ju )?kisha lutur p[ëe]r (?:nj[ëe] )?(?:ofert|[çc]mim|preventiv)\p{L}*(?: lidhur me)?(?= )/giu,
    "dua ofertë për",
  ],
  [
    new RegExp(
      `(?<!\\p{L})(?:${INTERESTED}|${SEEKING}|shkruaj(?= p[ëe]r \\p{L}{3,}(?:imin|jen) ))(?= p[ëe]r\\s)`,
      "giu",
    ),
    "dua ofertë",
  ],
  [
    /(?<!\p{L})(?:m[ëe]|na) (?:thoni|thuaj\p{L}*|tregoni|kallx\p{L}+) sa kushton(?= \p{L})/giu,
    "sa kushton",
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
const JOINED: Rewording = [
  // "Me qit dhe të zi": soil
  [/(?<!\p{L})dhe (?=t[ëe] zi(?!\p{L}))/giu, "dheu "],
  // "Kam një banjo 5 x 2,5 m edhe dua me i ndërru pllakat"
  [
    /(?<=(?<!\p{L})(?:kam|kom|kemi|kena) (?:[^.,!?\n]|[.,](?=\d))*\d ?(?:m[²2]?|metra)) e?dhe (?=du(?:a|am)? me (?:[ei] )?\p{L}{2,} (?:pllak|qeramik|dyshem|parket|laminat)\p{L}*)/giu,
    ". ",
  ],
  // "Pllakat duhet me i hjek edhe me i bart": they are rubble then.
  [
    /(?<=(?:hjek|heq|largu|thy|rr[ëe]nu)) e?dhe me [ei] (?:bart|hudh|hedh|gjujt)(?=\s*(?:[.,;!?\n]|$))/giu,
    " edhe me largu mbeturinat",
  ],
  // "Për vilën në Brezovicë: ndërrimi i ulluqeve"
  [/(?<=^p[ëe]r [^:,.\n\d]{3,40} n[ëe] (?=\p{Lu})\p{L}+): (?=\p{L})/gimu, ".\n"],
  // "57 m² krejt"
  [/(?<=\d ?(?:m[²2³3]?|metra|cop[ëe]?)) krejt(?=\s*(?:[.,;!?)\n]|$)| (?:e?dhe|e) )/gimu, ""],
  [/(?<!\p{L})(?:na|m[ëe]) duhet ndihm[ëe](?=:)/giu, "dua"],
  [/(?<=^(?:i|e|t[ëe]) )dashur(?=\p{L}* \p{L}+[,!])/gimu, "nderuar"],
  // "Me e shiku kulmin, janë thy nja 20 tjegulla": these are broken, not the roof.
  [
    /(?<!\p{L})((?:jan[ëe]?|[ëe]sht[ëe]|[ao]sht|(?:m['’]|na )?[iu]|kan[ëe]?|ka) (?:t[ëe] )?(?:thy|plas|kris|prish|k[ëe]put|shtremb|kalb|r[ëe]?n[ëe]|ra)\p{L}*) ((?:(?:nja|rreth|af[ëe]r|af[ëe]rsisht|ca|dikun) )*\d+ \p{L}{3,})/giu,
    "$2 $1",
  ],
  // "Tapisoni hiqet dhe në vend të tij vjen laminat"
  [
    /(?<!\p{L})n[ëe] vend t[ëe] (?:tij|saj|tyre) (?:vjen|vijn[ëe]|vendoset|vendosen|shtrohet|duam|dua)(?= \p{L})/giu,
    "me vendos",
  ],
  // "Lyerjen e tavanit e heqjen e pllakave": only "and" stands before a noun that has its own object.
  [/(?<=\p{L}{2}|[\d²³)]) e (?=\p{L}{2,}(?:(?:imin|jen|ja) e|imi i) [\p{L}\d]{2})/giu, " dhe "],
  [/(?<=(?<!\p{L})\p{L}{3,}(?:im|j[ae])) \((\p{L}+(?: \p{L}+){0,2})\)/giu, " $1"],
  [/(?<=\p{L}{3}) [-–] (?=\p{L}{3,}(?:im|j[ae])(?!\p{L}))/giu, " "],
  [
    /(?<=[\p{L}\d²³)]),? (?:(?:e|e?dhe) )?(?:pastaj|mandej|masan[de]*j|masn[ea]j|masandej) (?=\p{L}|\d)/giu,
    " dhe ",
  ],
  // "… 40 m² e behatonin 20 m²", "… e me i montu"
  [/(?<=\d ?(?:m[²2³3]?|qm|metra|meter|cop[ëe]?)) e (?=\d)/giu, " dhe "],
  [
    /(?<=\d ?(?:m[²2³3]?|qm|metra|meter|cop[ëe]?)) e (?!gj[aeë]|lart|nalt|trash|\p{L}+(?:ume|uara?|ura)(?!\p{L}))(?=\p{L}{3})/giu,
    " dhe ",
  ],
  [/(?<=\p{L}|[²³]|\d) plus (?!minus)(?=\p{L}|\d)/giu, " dhe "],
];

/** "… 20 m² Çelësi është te fqinja": a sentence begins with a capital, also where nothing ends the one before. */
const NEXT =
  /(?<=\p{Ll}{4}|[\d²³)]) (?=\p{Lu}\p{Ll}{3,} (?:\p{Ll}+ )?(?:[ëe]sht[ëe]|jan[ëe]|b[ëe]het|i larg\p{L}+|e blej) )/gu;

/** "Hapim një sallon në gusht", "e mora numrin te kojshia": how somebody came to write. His name may stand behind "jam". */
const INTRODUCED =
  /(?<=^|[.!?,\n]\s*)(?:hapim|punoj(?:m[ëe])? si|jetoj(?:m[ëe])?|(?:e )?mora numrin|ju gjeta|ju shkruaj|ju shqet[ëe]soj|shpresoj q[ëe]|u takuam)(?!\p{L})[^.!?\n\d]*(?=[.!?\n]|$)/gimu;
const withoutIntro = (letter: string) =>
  letter.replace(INTRODUCED, (said) =>
    words(said).some((word) => isThing(word) || isVerb(word)) ||
    /\p{L}[-@]|firm|kompani/u.test(said)
      ? said
      : "",
  );

const withSentences = (letter: string) =>
  reworded(asked(letter), TALKED).replace(ASKING, (said, at: number, whole: string) => {
    const before =
      whole
        .slice(0, at)
        .split(/[\n.,;:!?]/u)
        .at(-1) ?? "";
    const isOnlyTalk =
      words(before).length > 2 &&
      !/\d|(?<!\p{L})(?:th[uo]\p{L}*|trego\p{L}*|kallx\p{L}*|di|dit\p{L}*|dhe|edhe|q[ëe]|se)$/iu.test(
        before,
      ) &&
      !words(before).some((word) => isThing(word) || isVerb(word) || namesPlace(word));
    return isOnlyTalk ? ". " : said;
  });

/** "arben gashi\nrr. agim ramadani 12, prizren": names have capitals. */
const SIGNED =
  /(?<=(?:respekt\p{L}*|p[ëe]rsh[ëe]nd\p{L}*|p[ëe]rgjigj\p{L}* tuaj|tung|flm|falem\p{L}*|mirat)[.,!]*\s+)\p{Ll}{3,} \p{Ll}{3,}(?:, \p{Ll}{3,})?\s*$/u;
const ADDRESS = /^\p{Ll}+ \p{Ll}+\n(?:rr|rruga)\.? \p{Ll}[^\n\d]* \d+\p{L}?,? \p{Ll}+\s*$/gmu;
const withNames = (letter: string) => letter.replace(SIGNED, capitals).replace(ADDRESS, capitals);
const capitals = (lines: string) =>
  lines.replace(/(?<!\p{L})\p{Ll}/gu, (first) => first.toUpperCase());

export function withoutTalk(letter: string): string {
  const own = withoutIntro(withNames(letter).replace(NEXT, ". ")).replace(GOODS, "");
  return withSentences(reworded(own, JOINED));
}
