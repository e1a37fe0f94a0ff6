// Albanian as people in Kosovo speak and write it, in the forms that the word tables have.

import { langOf } from "./language.ts";
import { saysAre } from "./months.ts";
import { remembered } from "./remembered.ts";
import { type Rewording, reworded } from "./reworded.ts";
import { norm, words } from "./text.ts";

/** "S'janë" and "s'i ka", also in one word: "sjon". French has "s'il" and "s'est". */
const NOT =
  /(?<!\p{L})s(?:['’`´]\s?(?=(?:i|e|u|ia|ua|na|me|t[eë]|ju)(?!\p{L}))|(?:['’`´]\s?)?(?=(?:jam|jom|jemi|jena|jeni|jan[eë]?|jon[eë]?|[oea]sht[eë]?|[eë]sht[eë]|kam?|kom|ke|kemi|kena|keni|kan[eë]?|kon[eë]?|po|duhet|mund\p{L}*|muj\p{L}*|pagu\p{L}*|puno\p{L}*|vjen|vijn[eë])(?!\p{L})))/giu;

/** "Ma s'shumti", "ma s'paku" */
const MOST = /(?<=(?<!\p{L})m[aeë] )s['’`´]\s?(?=\p{L})/giu;

const FORMS: readonly (readonly [said: RegExp, meant: string])[] = [
  [/^j[ao]n$/, "janë"],
  [/^(?:[oea]sht|[oa]shte)$/, "është"],
  [/^k[ao]n$/, "kanë"],
  [/^kom$/, "kam"],
  [/^jom$/, "jam"],
  [/^ke(?:na|m)$/, "kemi"],
  [/^jena$/, "jemi"],
  [/^ket$/, "këtë"],
  [/^ketij?$/, "këtij"],
  [/^nji$/, "një"],
  [/^hapun$/, "hapur"],
  [/^hala$/, "ende"],
  // "Sa pushim i ka met?"
  [/^met$/, "mbet"],
  // "Muajin e kalum", "javen e kalume"
  [/^kalum[eit]?$/, "kaluar"],
  // "Orë të pa shkrume"
  [/^(fatur|pag|shkr)ume$/, "$1uar"],
  [/^planifiku[mn]e?$/, "planifikuar"],
  [/^(?:vrejt|opomen)/, "vërejt"],
  [/^vjeq/, "vjeç"],
  [/^kpuc/, "këpuc"],
  [/^pantoll/, "pantall"],
  [/^patent[eë]?shofer/, "patentë shofer"],
  // In French it is a work.
  [/^depos$/, "depoje"],
];

/** What customers write of their works; what follows a beginning stays. */
const WORKS: readonly (readonly [said: RegExp, meant: string])[] = [
  [/^ni$/, "një"],
  [/^her$/, "herë"],
  [/^cop$/, "copë"],
  [/^jav$/, "javë"],
  [/^bashk$/, "bashkë"],
  [/^hymj/, "hyrj"],
  [/^(?:du|due|doja|doj?m[ei]?|doj?na|desht?a|deshem|dishem|deshiroj(?:m[ei]?)?)$/, "dua"],
  [/^(?:duhn?a|dyhe[nt]|lype[nt]|vy(?:j?ne?|ene?)|nevojite[nt])$/, "duhet"],
  [/^pes$/, "pesë"],
  [/^gjasht$/, "gjashtë"],
  [/^shtat$/, "shtatë"],
  [/^tet$/, "tetë"],
  [/^na(?:n|nt|nd)$/, "nëntë"],
  [/^dhj?et$/, "dhjetë"],
  [/^nji?zet$/, "njëzet"],
  // In Swiss German it is three.
  [/^dru$/, "druri"],
  [/^qe[sz]m/, "çezm"],
  [/^q(?=mim|ati|elik|eles|elsa|arsha)/, "ç"],
  [/^dyr(?=t|$)/, "dyer"],
  [/^mur(?:na|nat|at)$/, "muret"],
  // Verbs in all their forms
  [/^ly(?:e|n|ni|m|ej|en|h?e[nt]|jm|jme|jne|eni|ejme?)?$/, "lyer"],
  [/^mall?te?r(?=[uo]|im)/, "suvat"],
  [/^boj(?:os|is)?(?:u|n|ni|m|ej|en|jm[ei]?|jne)$/, "ngjyros"],
  [/^hj?ek(?=j)/, "heq"],
  [/^(?:hj?ek|heq|hiq)(?:i|ni?|i[mn]|imi|un?|en?|et)?$/, "hequr"],
  [/^nxj?err?/, "nxjerr"],
  [/^n(?:de)?rr(?=[ou])/, "ndërr"],
  [/^rreg(?=ll)/, "rregu"],
  [/^(?:mjell|mbill)/, "mbjell"],
  [/^mledh/, "mbledh"],
  [/^g[eë]rrm/, "germ"],
  [/^pemt$/, "pemet"],
  [/^llak(?:ue|uar|uem|ojm?e?|os.*)$/, "llaku"],
  [/^kubza/, "kubeza"],
  [/^dor[ei]?zojm?e?$/, "dorezojme"],
  [/^dorz(?!oj)/, "dorez"],
  [/^le?shojm?e?$/, "leshojme"],
  // "Plafon i varun", but not "shtegun"
  [/(?<=^\p{L}{2,}[^aeioukgh])un$/u, "ur"],
];

/** "N'oborr", "t'vjeter", "shpija jon", but "jon 4 dyer" */
const BOUND: Rewording = [
  [/(?<!\p{L})n['’`´](?=\p{L})/giu, "në "],
  [/(?<!\p{L})t['’`´](?=\p{L}{2})/giu, "të "],
  // "1 der te hyrjes", "me ndrru der", but "der te premten" is until then.
  [
    /(?<=(?<!\p{L})(?:\d+|nj[ëei]|ni|dy|tri|tre|kat[ëe]r|(?:pes|gjasht|shtat|tet|dhjet)[ëe]?|me (?:[eiu] )?n?d[ëe]?rr\p{L}*) )der(?!\p{L})/giu,
    "derë",
  ],
  // "Çdo 3 muj", but "nuk muj" is "I can't".
  [
    /(?<=(?<!\p{L})(?:n[ëe]|[cç]do|p[ëe]r|\d+|nj[ëi]|dy|tri|tre|gjasht[ëe]?) )muj(?!\p{L})/giu,
    "muaj",
  ],
  // "Nuk punon hiq": not at all
  [
    /(?<=(?<!\p{L})nuk (?:\p{L}+ ){1,4})hiq (?=\p{L})|(?<=(?<!\p{L})nuk(?: \p{L}+){1,4}) hiq(?=\W*$)/gimu,
    "",
  ],
  // "Vaska jashte", but "muret jashte" are outside.
  [
    /(?<=(?<!\p{L})(?:vask|kad|tepi[hs]|laminat|parket|wc|lavaman|tapet|kuzhin)\p{L}* (?:(?:e|i|t[eë]) vjet\p{L}+ )?)jasht[eë]?(?!\p{L})/giu,
    "hequr",
  ],
  // "Dush kabina mrena": in with it
  [
    /(?<=(?<!\p{L})(?:dush|kabin|vask|kad|lavaman|kuzhin)\p{L}* (?:(?:e|i|t[eë]) re?\p{L}* )?)(?:mrena|brenda)(?=\s*(?:[,.!?]|$))/gimu,
    "me vendos",
  ],
  // "Listat anash", around a floor
  [
    /(?<!\p{L})list(?:[eë]|a|at|ela|elat)(?= (?:anash|rreth|p[eë]rreth|muri|t[eë] (?:dyshem|parket|laminat))\p{L}*)/giu,
    "llajsne",
  ],
  // A gate for cars is no door.
  [
    /(?<!\p{L})port\p{L}{1,2}(?= (?:(?:e|t[eë]|n[eë]|p[eë]r|metalike) )*(?:madhe|oborr|kopsht|vetur|kerr|makin))/giu,
    "kapi",
  ],
  // "Mundesh me ardh se mu ka prish brava"
  [/(?<=(?<!\p{L})me ardh\p{L}*(?: \p{L}+){0,2}) (?:se|sepse|mbasi) (?=\p{L})/giu, ". "],
  // "Me kqyr oxhakun" and "shikone oxhakun" are tasks, "me kqyr shpin" a visit.
  [
    /(?<!\p{L})(?:me (?:[eiu] )?(?:kqyr|shiku)\p{L}*|(?:shiko|kqyr)(?:n[ei]|j[aei]|[ei])?)(?: pak)? (?:edhe )?(?=(?!sht?[eë]?pi|banes|vend|pun|objekt|dhom|gjendj|situat|mas|foto|plan|video)\p{L}{3,}(?:[iuaeë]n|t[eë]?)(?!\p{L}))/giu,
    "me i kontrollu ",
  ],
  // "Me ma qit një çmim për rrethojën": to make an offer is no work.
  [
    /(?<!\p{L})me (?:(?:ma|na|m[ei]) )?(?:qit|b[oë]|jep|dhan|dh[ëe]n|d[ëe]rg[ou]|qu)\p{L}* (?=(?:nj[ëei] )?(?:[cçq]mim|ofert)\p{L}* p[ëe]r )/giu,
    "",
  ],
  // "Pa ndërru asgjë"
  [/,? pa (?:\p{L}+ )?(?:asgj[aëe]|kurgjo)(?!\p{L})/giu, ""],
  // "Një pemë që po e rrezikon kulmin, me e pre": not the roof
  [/ q[ëe] po (?:[ei] |na )?\p{L}{3,}(?:on|en) \p{L}{3,}(?:in|[ëe]n|t)(?=,)/giu, ""],
  // "Letrat e murit" are wallpaper.
  [
    /(?<!\p{L})let(?:[ëe]r|ra|rat)((?: (?:e|t[ëe]) vjet\p{L}+)?) (?:e|t[ëe]) mur(?:it|eve)(?!\p{L})/giu,
    "tapetat$1",
  ],
  // "Tapeti" is wallpaper, but on a floor, or where only floors are spoken of, a carpet.
  [
    /(?<!\p{L})tapet(?=(?:in?|it)?(?: (?:i|e|t[ëe]) vjet\p{L}+)? (?:(?:nga|prej|n[ëe]|i|e|t[ëe]) )+(?:dyshem|podi|tok))/giu,
    "tepih",
  ],
  [
    /(?<!\p{L})tapet(?=(?:in?|it)(?!\p{L}))(?<=^(?=[\s\S]*(?:laminat|parket|vinil|dyshem))(?![\s\S]*(?:mur|(?<!\p{L})ly|ngjyr|boj|glet|letr))[\s\S]*)/giu,
    "tepih",
  ],
  // "Një kamion me dhe të zi" is soil, but "i bardhë dhe i zi" two colours.
  [
    /(?<=(?:^|[.,;!?\n]|(?<!\p{L})(?:me|duhe[tn]|kamion\p{L}*|m[³3]|kub|pak)) *)dhe(?= (?:i|t[ëe]) zi(?!\p{L}))/giu,
    "dheu",
  ],
  // "A e pastroni edhe tepihin?": can you?
  [
    /(?<=(?:^|[.,!?\n] *|(?<!\p{L})a )(?:po )?)([ei] (?:pastr|nd[ëe]rr|rregull|shamp))oni (?:edhe )?(?=\p{L}{3,}[^.!?\n]{0,30}\?)/giu,
    "me $1u ",
  ],
  [
    /(?<=(?:^|[.,!?\n] *|(?<!\p{L})a )(?:po )?)([ei] (?:pre|ly))(?:ni|eni) (?:edhe )?(\p{L}{3,})(?: edhe ju)?(?= ?\?)/giu,
    "me $1 $2",
  ],
  // "Me e bo prej fillimit": anew
  [/(?<!\p{L})(?:prej fillimit|nga fillimi)(?!\p{L})/giu, "krejt të re"],
  // "Trungjet mundesh me i lan": leave them
  [/(?<=(?<!\p{L})me (?:[eiu]|ia) )lan(?!\p{L})/giu, "lënë"],
  // "Po ashtu një dritare"
  [/(?<=(?:^|[.,;!?\n])\s*)po ?ashtu(?= \p{L})/giu, "gjithashtu"],
  [/(?<=\p{L} )po ?ashtu (?=\p{L})/giu, ""],
  // "Na bëni edhe një ofertë": also, not "and"
  [/(?<=(?<!\p{L})(?:na|m[aeë]|mi) \p{L}{2,}n[ie] )edhe (?=nj[eëi] |ofert)/giu, ""],
  // "Duhet dikush me e kqyr e me e izolu"
  [/(?<!\p{L})me (?:[eiu] )?(?:kqyr|shiku)\p{L}* (?:e|e?dhe) (?=me )/giu, ""],
  // "Divanat me i la": in French the word is an article.
  [/(?<=(?<!\p{L})me (?:[ieu]|m[ai]) )la(?!\p{L})/giu, "pastru"],
  // "Në mes të pllakave"
  [/(?<!\p{L})n[ëe] mes (?:t[ëe] )?(?=\p{L}{3})/giu, "mes "],
  // "Spo mbyllet"
  [/(?<!\p{L})spo(?= \p{L})/giu, "nuk po"],
  // "Po i bojm dhomën" says that they do it up, not that they paint.
  [/(?<=(?<!\p{L})po (?:[ieau] |ia )?)bojm\p{L}*/giu, "bëjmë"],
  // "Kisha pas dasht nje oferte", "kishim dasht me i ndrru"
  [/(?<!\p{L})kish\p{L}*(?: pas[ëe]?)? d[ae]sht?\p{L}*(?!\p{L})/giu, "dua"],
  // "Plafonin me gips me e mbyll": with boards
  [
    /(?<=(?<!\p{L})(?:(?:ri)?gips|knauf|plafon|tavan)\p{L}* me (?:[eiu] )?)mbyll\p{L}*/giu,
    "vendos",
  ],
  // "Kisha pas nevoj per", "kishe mujt me"
  [/(?<!\p{L})kisha(?: pas[ëe]?)? (?=nevoj)/giu, "kam "],
  // "Me kqyr edhe oxhakun": also, not "and"
  [
    /(?<=(?<!\p{L})me (?!(?:[eiu]|ia|ua) )\p{L}{2,} )edhe (?=\p{L}{4,}(?:n|t[ëe]?)(?!\p{L}| me (?:[eiu]|ia) ))/giu,
    "",
  ],
  [/(?<=(?<!\p{L})me [eiu] )tha(?!\p{L})/giu, "tharë"],
  // "Tepihu me dal, laminat me hi", but not "para se me hi brenda" or "kur mundesh me dal me pa"
  [
    /(?<=(?<!(?:se|nis|fillu\p{L}*|mun\p{L}*) )(?<!\p{L})me )dal[eë]?(?!\p{L}| me (?:[eiu] )?(?:pa|kqyr|shi[kqh]|mat)| (?:tek?|deri) )/giu,
    "hequr",
  ],
  [/(?<=(?<!se )(?<!\p{L})me )h[iy](?!\p{L})/giu, "vendos"],
  // "Bari o nja 300 m2"
  [/(?<=\p{L}{3} )o(?= (?:(?:nja|rreth|afro|dikun|ca\.?) )?\d)/giu, "është"],
  // "Muret e plafonat", but not "muret e banjos"
  [
    /(?<=(?<!\p{L})(?:mur|plafon|tavan)\p{L}* )e(?= (?:mur|plafon|tavan|dyshem|dyer|dritar)(?!\p{L}*(?:it|ve|s)(?!\p{L})))/giu,
    "dhe",
  ],
  // New soil, not "and new"
  [/(?<!\p{L})dhe(?= (?:t[eë]|i) ri(?!\p{L}))/giu, "humus"],
  // "I need", not "with"
  [/(?<!\p{L})m[eë] (?=duhe[tn]|nevoj)/giu, "na "],
  // "Me ma bo": for me
  [/(?<=(?<!\p{L})me )(?:ma|na|m[iu]|ia) (?=b[oëea](?:j|n|r[eë]?)? (?!(?:nj[ei] )?ofert))/giu, ""],
  // "Me m'i montu"
  [/(?<=(?<!\p{L})me )m['’`´](?=[iu](?!\p{L}))/giu, "m"],
  [/(?<!\p{L})izolim(?=\p{L}* (?:(?:t[eë]|i|e|n[eë]|p[eë]r) )*(?:dush|banj))/giu, "hidroizolim"],
  [/(?<=\p{L}{3}a )jon(?!\p{L}| ?\d)/giu, "jonë"],
];

/** "N'pushim", "m'ndihmu": no vowel behind it, as in French */
const PREFIXED = /(?<!\p{L})([nmt])['’`´](?=[^aeiouyhéèêàâîë\W])/giu;

/** "Umsatz Jan" is German. */
const ALBANIAN =
  /(?<!\p{L})(?:nuk|kush|kujt|k[eë]nd|kur|cil\p{L}{1,3}|[cçq]ka|[cçq]far[eë]?|[oea]sht[eë]?|hala|kena|kem|sa or|k[ei]t (?:jav|muj|vit)\p{L}*|kpuc\p{L}*|vrejtj\p{L}*|opomen\p{L}*|pantoll\p{L}*|pagu\p{L}*|fatur(?:a|at|[eë]n|[eë]s)|ofert(?:at|[eë]n|[eë]s)|muaj\p{L}*|jav\p{L}*|qarkullim\p{L}*)(?!\p{L})/iu;

/** Who works where in a week, not how many hours. */
const TIMETABLE =
  /(?<!\p{L})[Oo]rari(n?) (?:[ie] )?(?=[Jj]av[eëo]|sot|nes[eë]r|(?<=[ie] )\p{Lu})/gu;

/** "Sa kohë ka Tobiasi që punon te ne?", "Kur ka ardhë Tobiasi në firmë?" */
const SINCE = /(?<!\p{L})sa koh[eë] ka (\p{L}+) q[eë](?!\p{L})/giu;
const JOINED = /(?<!\p{L})(ka ardh[eë]?|ardhi) (\p{L}+) (n[eë] firm\p{L}*)/giu;

/** "Termini i parë": "pare" is money, too. */
const FIRST =
  /(?<=(?<!\p{L})(?:termin|takim|fatur|ofert|kantier|punisht|klient|pun[eë]tor)\p{L}* )(?:[ei]|t[eë]) par[eëa](?!\p{L})/giu;

/** In letters they may be something else. */
const SHORT: typeof FORMS = [
  [/^kit$/, "këtë"],
  [/^shum$/, "shumë"],
  [/^skadu[mn]e?$/, "skaduar"],
  [/^fitu[aeë]?m$/, "kemi fituar"],
  [/^jav$/, "javë"],
  [/^or$/, "orë"],
  [/^dit$/, "ditë"],
  [/^pun$/, "punë"],
  [/^von$/, "vonë"],
  // "Faturat e pagume"
  [/(?<=^(?:pag|papag|pran|refuz|fatur|anul|d[eë]rg))um[eit]?$/, "uar"],
];
const ASKED: typeof FORMS = [
  // "Çka kemi na me pagu?", "sa kam unë me marrë": who is meant is said by the verb.
  [
    /(?<=(?<!\p{L})(?:k[ea]m|k[eo]mi|kena|jemi|jena|duhet) )(?:na|un[eë]|ne(?= me(?!\p{L}))) (?=\p{L})/giu,
    "",
  ],
  // "Kush o sot n'pun?"
  [/(?<=(?<!\p{L})(?:kush|ku|kur|[cçq]ka|sa|a|cil\p{L}+) )o(?= \p{L})/giu, "është"],
  // "Kit muj", but "nuk muj" is "I can't".
  [
    /(?<=(?<!\p{L})(?:k[ei]t[eë]?|n[eë]|p[eë]r|\d+|nj[ëi]|dy|tri|tre|[cç]do) )muj(?!\p{L})/giu,
    "muaj",
  ],
];

/** Names stay as they are: somebody may be called Jan. */
export function standard(text: string, isName: (word: string) => boolean): string {
  const whole = text
    .replace(MOST, "së ")
    .replace(NOT, "nuk ")
    .replace(TIMETABLE, "plani$1 i ")
    .replace(FIRST, "i pari")
    .replace(SINCE, "qe sa kohe $1")
    .replace(JOINED, "$2 $1 $3");
  if (!ALBANIAN.test(whole) && langOf(whole) !== "sq") return whole;
  const parted = ASKED.reduce(
    (read, [said, meant]) => read.replace(said, meant),
    whole.replace(PREFIXED, "$1ë "),
  );
  // So short a word stands in many a name.
  return written(
    written(parted, shortForm, () => false),
    usualForm,
    isName,
  );
}

/** A customer's letter. In it names have capitals. */
export function standardLetter(letter: string): string {
  const lang = langOf(letter);
  // Albanian has neither ü nor é.
  const isOther = lang ? lang !== "sq" : /[äöüßéèàêô]/iu.test(letter);
  if (isOther || (!lang && !WORKS.some(([said]) => words(letter).some((it) => said.test(it)))))
    return letter;
  const parted = reworded(letter, BOUND);
  return written(parted, formInLetters, (_, rest) => /^\p{Lu}\p{L}*(?:\s+\p{Lu}|\s*$)/u.test(rest));
}

/** Gives the words of a text back as the letter has them: "heq tapetat" was read as "hequr tapetat". */
export function spokenIn(letter: string): (text: string) => string {
  const own = new Set(letter.match(/\p{L}+/gu));
  const said = new Map<string, string>();
  for (const word of own) {
    const meant = written(word, formInLetters, () => false);
    if (!own.has(meant) && !said.has(meant)) said.set(meant, word);
    const carpet = word.replace(/^tapet/iu, "tepih");
    if (!own.has(carpet)) said.set(carpet, word);
  }
  return (text) => text.replace(/\p{L}+/gu, (word) => said.get(word) ?? word);
}

const formIn = (forms: typeof FORMS) =>
  remembered((word) => forms.find(([said]) => said.test(word)) ?? null);
const shortForm = formIn(SHORT);
const usualForm = formIn(FORMS);
const formInLetters = formIn([...FORMS, ...WORKS]);

function written(
  text: string,
  formOf: ReturnType<typeof formIn>,
  isName: (word: string, rest: string) => boolean,
): string {
  // "Hôtel d'Or" has no hours.
  return text.replace(/(?<!\p{L}|(?<!\p{L})d['’])\p{L}+/giu, (word, at: number) => {
    const plain = norm(word);
    const form = formOf(plain);
    const isMonth = plain === "jan" && !saysAre(text);
    return form && !isMonth && !isName(plain, text.slice(at, at + LONGEST_NAME))
      ? plain.replace(...form)
      : word;
  });
}
const LONGEST_NAME = 40;
