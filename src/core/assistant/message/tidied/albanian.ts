// What Albanians write otherwise than it is meant, as the readers of works want it.

import type { Rewording } from "../../words/reworded.ts";

// biome-ignore format: a line each
export const ALBANIAN: Rewording = [
  // "Na u prish dera": it is broken, and nobody is to take it down.
  [/(?<=(?:^|[.,!?\n]|(?<!\p{L})(?:na|m['’]?|mu|e?dhe|se)) ?)u prish(?= \p{L}{3,}[aiu](?!\p{L}))/gimu, "është prish"],
  // "Dikush që më ndihmon 3 orë në kopsht"
  [/(?<!\p{L})dik(?:ush|[ëe]) q[ëe] (?:(?:m[ëe]|na) )?ndihmon(?!\p{L})/giu, "ndihmë"],
  // "Pastrim pas ndërtimit, 95 m². Janë 7 dritare": they have them.
  [/(?<=(?:^|[.!?\n]) ?)jan[ëe]? (?=\d{1,2} (?!dhom|kat|oda|shkall|cop|m[²2]? )\p{L}{4})/gimu, "Kemi "],
  // "Mbeturinat i largoni ju": they are to go.
  [/(?<=(?:^|[.!?,\n]) ?)(mbeturin\p{L}*|plehrat|deg[ëe]t) [ei] (?:larg|merr|hiq|bart)\p{L}*ni ju(?!\p{L})/gimu, "$1 me i largu"],
  // "Myk në mur, 3 m². Ju lutem largoni": what stands before it
  [/(?<=[.!?] ?(?:(?:ju lutem|dua) )?)me (?=\p{L}{3,}\s*(?:[.!?\n]|$))/giu, "me e "],
  // "Suvaja po bjen, duhet me e hjek"
  [/(?<=(?:^|[.!?\n] ?)\p{L}{3,}[ai]) po (?:bjen|bie|shkoqet|[çc]ohet),? (?:duhet )?(?=me [ei] \p{L}{3})/gimu, " "],
  // All around, not about
  [/rreth e rreth/giu, "përreth"],
  // "Me ndërru rubinetin dhe bojlerin që po pikon"
  [/(?<=(?<!\p{L})(me (?:[ei] )?nd[ëe]?rr\p{L}*) (?:(?! e?dhe )[^.,!?\n\d]){3,60} e?dhe )(?=\p{L}{4,} q[ëe] (?:po )?(?:pik|rrjedh)\p{L}*)/giu, "$1 "],
  // "4 m i gjat edhe 2.6 i nalt"
  [/(?<= \d{1,2}(?:[.,]\d+)?)(?= (?:(?:t?e|i) )?(?:nalt|lart|gjat|gj[ae][nr])[eë]?(?:si)?(?!\p{L}))/giu, " m"],
  // Who has it connected has nothing cleaned.
  [/(?<!\p{L})makin[ëe]s? (?:e |s[ëe] |t[ëe] )?larjes(?!\p{L})/giu, "lavatriçe"],
  [/(?<!\p{L})makin[ëe]n (?:e )?larjes(?!\p{L})/giu, "lavatriçen"],
  // "Agron Morina, fshati Rahovec"
  [/(?<=\p{Lu}\p{L}+, ?)(?:nga )?fshat(?:i|it)? (?=\p{Lu}\p{L}+[\s.]*$)/gu, ""],
  // "Muret e sallonit edhe ato te korridorit"
  [/(?<=(?<!\p{L})(\p{L}{3,}[eai]t) e \p{L}+[^.\n;]*? (?:e|e?dhe) )at[oa](?= (?:e|t[ëe]|n[ëe]) )/giu, "$1"],
  // "Era na ka hjek 20 tjegulla": nobody is to take them down.
  [/(?<!\p{L})(?:era|stuhia|bresh[ëe]ri) (?:(?:na|m[ai]|i|e) )*ka (?:hjek|heq|marr|rr[ëe]?z)\p{L}* (?=[^.,;!?\n]*tjegull)/giu, "mungojnë "],
  // "Lavamanin e blejmë vetë, duhet vetëm me e montu"
  [/(?<=(?<!\p{L})\p{L}{3,}(?:n|t)) [ei] (?:blej|marr)\p{L}* vet[ëe]?, (?:duhet )?(?:vet[ëe]m|ve[çc]) (?=me )/giu, " vetëm "],
  // "Dyert jo me i ndërru, po me i ly"
  [/(?<!\p{L})(?:jo|mos) me [ei] \p{L}+,? (?:po|por|ve[çcq]) (?=me [ei] )/giu, ""],
  // "Një banesë me qira": who pays for it makes no other one of it.
  [/(?<=(?:banes|sht[ëe]pi|lokal)\p{L}* )me qira(?!\p{L}) ?/giu, ""],
  // "Rubinet i ri sa kushton", "sa kish me kushtu krejt"
  [/(?<=[\p{L}\d²]{2}) sa (?:(?:me|ju|do|kish|kishte) )*(?:kusht\p{L}*|del|b[oë]n|bo|ban)(?: (?:kjo|krejt|pun[eë]|gjith\p{L}*|me ju))*(?=[\s?.!]*$)/gimu, ""],
  // "Fasadën e shtëpisë, 210 m² me stiropor 10 cm": one work
  [/(?<=\p{L}{3}), (\d[\d.,]* ?m[²2])( me \p{L}{3,}(?:a|or|et|at|im|[ëe])(?: \d+ ?cm)?)(?=\s*(?:[.,\n]|$))/giu, "$2, $1"],
  // "5 dritare me 3 xhama"
  [/(?<!\p{L})me (?:3|tri|tre) xham\p{L}*/giu, "trefishe"],
  [/(?<!\p{L})me (?:2|dy) xham\p{L}*/giu, "dyfishe"],
  // "Falemnderit", "faliminderit", as people type it
  [/(?<!\p{L})(f)al[ei]m(?:i?nd?|i?d)[ei]r(?:im|in)?[ie]t(?!\p{L})/giu, "$1aleminderit"],
];
