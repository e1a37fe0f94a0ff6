// "Comment je fais une facture ?", "Si e boj një faturë?": the verb of who asks how something is done, as the tables have it.

import { BEGINS, BEGINS_IN_FRENCH, DO, DO_IN_FRENCH } from "./askedHow.ts";
import { anyStem, anyWord, everyPattern, everyWord, lines, pattern } from "./patterns.ts";

const HOW = anyWord`wie, wo, comment, où, si, qysh, ku`;

const ASK = lines`
  (?:
    we[rnm]|was|wie|wo|wann|welche\p{L}*|warum|ich|wir|muss|müssen|soll|sollen|kann|können|darf
    |haben|habe|ist|sind
  )(?!\p{L})`;

const FRENCH = "(?:(?:je|on|nous|tu|vous) |j['’])";
const ASKING = "(?:[- ](?:t-)?(?:on|je|nous))?";
/** "Comment on fait pour …" makes nothing. */
const MADE = "(?= (?:un|une|des|la|le|les|ma|mon|mes|notre|nos)(?!\\p{L}))";
const AWAY = "(?=.*(?<!\\p{L})(?:cong[ée]|vacances|arr[êe]t|absen|malad|pushim|mjek[eë]sor))";

const french = (said: string, meant: string) =>
  [new RegExp(`(?<!\\p{L})${FRENCH}?(?:${said})${ASKING}(?!\\p{L})`, "giu"), meant] as const;

const VERBS: readonly (readonly [RegExp, string])[] = [
  // "An andere Kunden" changes nothing.
  [/(?<!\p{L})andere[nmrs]? (?!(?:ich|man|wir)(?!\p{L}))(?=\p{L})/giu, ""],
  [
    new RegExp(
      `(?<!\\p{L})(?:${FRENCH}|se )?(?:fais|fait|faisons|faites)${ASKING}(?!\\p{L})${MADE}`,
      "giu",
    ),
    "créer",
  ],
  french("r?ajoute|r?ajoutons|rajouter", "ajouter"),
  french("enregistre|enregistrons", "enregistrer"),
  french("modifie|modifions", "modifier"),
  french("supprime|supprimons", "supprimer"),
  [
    new RegExp(`(?<!\\p{L})${FRENCH}?(?:mettre|mets|met|mettons)${ASKING}(?!\\p{L})${AWAY}`, "giu"),
    "ajouter",
  ],
  [/(?<!\p{L})leg(?:t man| ich)(?!\p{L})/giu, "lege ich"],
  [/(?<!\p{L})tr(?:ägt man|ag ich)(?!\p{L})/giu, "trage ich"],
  [/(?<!\p{L})g(?:ibt man|eb ich)(?!\p{L})/giu, "gebe ich"],
  [
    everyPattern`
      (?<!\p{L})(?:notier|buch|plan|schreib)(?:e? ich|en wir|e?t man)(?!\p{L})(?=
        .*(?<!\p{L})(?:stunden|arbeitszeit|urlaub|ferien|krank)
      )`,
    "trage ich",
  ],
  [
    everyPattern`
      (?<!\p{L})(?:auf|rein|hinein)?(?:schreiben|notieren|buchen|planen)(?!\p{L})(?<=
        (?<!\p{L})(?:stunden|arbeitszeit|urlaub|ferien|krank\p{L}*)(?: \p{L}+)*
      )`,
    "eintragen",
  ],
  [/(?<!\p{L}|rechnung(?:en)? )löschen(?!\p{L})/giu, "lösche ich"],
  [/(?<!\p{L})(?:ab|zu)schicken(?!\p{L})/giu, "verschicken"],
  // "Wie gebe ich ein Angebot ab?", "Si e jap një ofertë?"
  [
    /(?<!\p{L})g(?:ebe? ich|ibt man|eben wir)(?= (?:\p{L}+ )*(?:angebot|offerte)(?: ab)?(?!\p{L}))/giu,
    "mache ich",
  ],
  [/(?<=(?:angebot|offerte)) ab(?=\W*$)/giu, ""],
  [/(?<=(?:angebot|offerte) )abgeben/giu, "machen"],
  [
    /(?<!\p{L})(?:me )?(?:[eiu] |ia )?(?:jap(?:im|i)?|dh[aeë]n[eë]?)(?= (?:nj[eë] )?ofert)/giu,
    "bej",
  ],
  french("établis|établissons|établir|remets|remet|remettre", "créer"),
  // "Wie stelle ich einen Mitarbeiter ein?"
  [
    /(?<!\p{L})stell(?:e? ich|t man|en wir)(?= (?:\p{L}+ )*(?:mitarbeiter|leute|arbeiter|lehrling|azubi)\p{L}* ein(?!\p{L}))/giu,
    "lege ich",
  ],
  [
    everyPattern`
      (?<!\p{L})(?:(?:je|on|nous) )?(?:
        rentre|rentrer|mets?|mettre|mettons|inscris|inscrit
      )(?= (?:les|mes|ses|des) heures)`,
    "noter",
  ],
  // "Wie mache ich das mit den Stunden?"
  [
    /(?<!\p{L})mach(?:e? ich|t man|en wir) das mit (?=\p{L}+ (?:stunden|arbeitszeit))/giu,
    "trage ich ",
  ],
  [new RegExp(`(?<!\\p{L})(?:déclare|déclarer|pose|poser)(?!\\p{L})${AWAY}`, "giu"), "noter"],
  [/(?<!\p{L})éditer?(?= (?:une|la|les|des) factures?)/giu, "créer"],
  [
    /(?<!\p{L})(?:me )?(?:[eiu] |m?i |ia )?(?:nd[eë]?rr[ou]\p{L}*|ndreq\p{L}*)(?= (?:or[eë]|nj[eë] fatur|fatur|nj[eë] ofert|ofert))/giu,
    "ndryshoj",
  ],
  [/(?<!\p{L})(?:me )?(?:[eiu] |m?i )?fu[ts](?= or[eë])/giu, "shkruaj"],
  [/(?<!\p{L})(?:me )?(?:[eiu] )?kriju(?!\p{L})/giu, "krijoj"],
  // "Si me i çu ofertën klientit?"
  [
    /(?<!\p{L})(?:me |t[eë] )?(?:[eiu] |m?i |[ij]a )?[cçq](?:u|oj|ojm[eë]|ohet)(?= (?:\p{L}+ )?(?:ofert|fatur|dokument|v[eë]rejtj|kujtes|e-?mail))/giu,
    "dërgoj",
  ],
  [/(?<!\p{L})meld(?:et man| ich)(?!\p{L})/giu, "melde ich"],
  [/(?<!\p{L})(erfass|füg|änder|lösch|mach|stell|schreib)(?:t man| ich)(?!\p{L})/giu, "$1e ich"],
  [
    /(?<!\p{L})(?:korr?igier|berichtig|bearbeit|verbesser)(?:e ich|e?t man|en wir)(?!\p{L})/giu,
    "ändere ich",
  ],
  [everyWord`korrigieren, berichtigen, bearbeiten, verbessern`, "ändern"],
  french("corrige|corrigeons|corriger|rectifie|rectifier", "modifier"),
  [/(?<!\p{L})(?:me )?(?:[eiu] |m?i |ia )?(?:korr?igj|p[eë]rm[ie]r[eë]?s)\p{L}*/giu, "ndryshoj"],
  // "Si mi shti orët", as people put them into a notebook
  [
    /(?<!\p{L})(?:me )?(?:[eiu] |m?i |ia )?sht(?:i|ij|in[eë]?|im[eë]?|ijm[eë]?)(?= or[eë])/giu,
    "shkruaj",
  ],
  [
    /(?<!\p{L})(?:me )?(?:[eiu] |m?i |ia )?sht(?:i|ij|in[eë]?|im[eë]?|ijm[eë]?)(?!\p{L})/giu,
    "shtoj",
  ],
  [
    /(?<!\p{L})(?:me )?(?:[eiu] |m?i |ia )?shkru(?:jt?|jm[eë]?|jn[eë]?|ajm[eë]?)?(?!\p{L})/giu,
    "shkruaj",
  ],
  [/(?<!\p{L})b[oaëe](?:j(?:a|n[aë]?|m[eëi]?)?|het)(?!\p{L})/giu, "bej"],
  [/(?<!\p{L})shtoj(?:n[aë]?|m[eë]?)(?!\p{L})/giu, "shtoj"],
  // "Wie beginne ich ein Angebot?"
  [
    /(?<!\p{L})(?:beginn|fang|start)(?:e? ich|e?t man|en wir)(?= (?:eine?|die|das) (?:neuen?s? )?(?:rechnung|angebot|offerte)(?!\p{L}))/giu,
    "mache ich",
  ],
  [/(?<!\p{L})commencer(?= une? (?:nouve\p{L}+ )?(?:facture|devis|offre)(?!\p{L}))/giu, "créer"],
  [/(?<!\p{L})filloj(?= (?:nj[eë] )?(?:fatur|ofert))/giu, "krijoj"],
  // "Si e bëj një kantier të ri?", "Comment ouvrir un chantier ?", "Wie mache ich einen neuen Kunden?"
  [
    /(?<!\p{L})(?:bej|hap|caktoj|regjistroj)(?= (?:nj[eë] )?(?:klient|kantier|punisht|termin|takim|pun[eë]tor|puntor|punonj[eë]s)\p{L}*)/giu,
    "krijoj",
  ],
  [
    /(?<!\p{L})(?:faire|ouvrir)(?= une? (?:nouve\p{L}+ )?(?:client|chantier|rendez-vous|rdv|salarié|employé|ouvrier)(?!\p{L}))/giu,
    "créer",
  ],
  [
    /(?<!\p{L})(?:mach|erstell|eröffn)(?:e? ich|t man|en wir)(?= (?:eine?n? )?(?:neuen? )?(?:kunden?|baustelle|termin|mitarbeiter)(?!\p{L}))/giu,
    "lege ich",
  ],
  [new RegExp(`(?<!\\p{L})(?:qes|qit|vendos|fus|qoj)(?!\\p{L})${AWAY}`, "giu"), "shtoj"],
];

/** "Wo schreibe ich eine Rechnung?", "Wo stelle ich eine aus?" and "Comment je peux faire un devis ?" ask how it is done. */
const TASK: readonly (readonly [RegExp, string])[] = [
  // "Wo kann ich Fliesen bestellen?" asks for a shop: nothing is ordered here.
  [
    pattern`
      ^(\W*)wo (?:
        (?:kann|könnte|soll) (?:ich|man)|(?:können|könnten|sollen) wir
      ) (.+) (?:ein|nach)?(?:kaufen|bestellen|besorgen)(?=\W*$)`,
    "$1wo kaufe ich $2",
  ],
  [
    pattern`
      ^(\W*)où (?:
        (?:
          peut-on|puis-je|pouvons-nous
          |est-ce qu(?:e |['’])(?:(?:je|on) (?:peux|peut) |j['’]|on |je )|(?:on|je) (?:peut|peux)
          |on|j['’]
        ) ?
      )?(?:ach[eè]t|command)\p{L}*`,
    "$1où acheter",
  ],
  // "Wo kann ich die Termine sehen?", "Wo kann ich eine Rechnung drucken?"
  [
    pattern`
      ^(\W*)(wo|wie) (?:
        kann (?:ich|man)|können wir
      ) (.+) (?:an|ein|nach)?(?:sehen|schauen)(?=\W*$)`,
    "$1$2 sehe ich $3",
  ],
  [
    /^(\W*)wo(?= (?:kann (?:ich|man)|können wir) .* (?:anlegen|erstellen|schreiben|machen|(?:ver)?schicken|(?:ver)?senden|(?:aus)?drucken)\W*$)/iu,
    "$1wie",
  ],
  [
    /^(\W*)ku(?= (?:[eiu] |ia |t[eëai] )?(?:krijoj|b[eëo]j|shkruaj|d[eë]rgoj|lidh|printoj|shtyp|shtoj (?:nj[eë] )?kontakt)(?!\p{L}))/iu,
    "$1si",
  ],
  [
    /^(\W*)ku (?:(?:mund|muj)\p{L}* )?(?:me |t[eëai] |ta )?(?:[eiu] )?porosi\p{L}*/iu,
    "$1ku të blej",
  ],
  [/^(\W*)wo(?= stell(?:e? ich|t man|en wir)(?!\p{L}).* aus\W*$)/iu, "$1wie"],
  [
    /^(\W*)wo(?= (?:schreib|mach|erstell|schick|verschick|send|druck)(?:e? ich|t man|en wir)(?!\p{L}))/iu,
    "$1wie",
  ],
  [
    /^(\W*)où(?= (?:faire|facturer|envoyer|écrire|créer|commencer|convertir|imprimer|annuler|ajouter un contact)(?!\p{L}))/iu,
    "$1comment",
  ],
  [
    /(?<=(?<!\p{L})comment )(?:est-ce qu(?:e |['’]))?(?:(?:je|on|nous) (?:peux|peut|pouvons) |(?:puis-je|peut-on|pouvons-nous) )/iu,
    "",
  ],
  [
    /^(\W*)ku (?:muj|mundem|mundemi|mund)(?= (?:me|t[eë]|t[ai]) (?!(?:[eiu] )?(?:bl[ei]|gje|pa(?!\p{L})|sh[io]h)))/iu,
    "$1si",
  ],
];

/** "Stunden eintragen", "envoyer un rappel": a task alone asks how it is done. */
const BARE = pattern`
  ^\W*(?!${BEGINS}(?!\p{L}))(?:(?!${ASK}|nicht |bitte )[\p{L}-]+ ){1,4}${DO}(?:
    (?: (?:von|für|bei|an))? \p{L}+
  )?\W*$`;
const BARE_FRENCH = pattern`
  ^\W*(?!${BEGINS_IN_FRENCH})${DO_IN_FRENCH}(?: [\p{L}'’-]+){1,7}\W*$`;
const BARE_ALBANIAN = pattern`
  ^\W*(?:me (?:[eiu] |ia )?(?:
    sht[ij]\p{L}*|shtu|sh[eë]nu|regjistru|ndrr?[ou]\p{L}*|ndryshu|fshi|shtyp|printu|d[eë]rgu
    |eksportu|anulu|kopju|korr?igju
  ))(?: \p{L}+){1,3}[.!]*$`;
const BARE_TASKS = [
  [BARE, "wie "],
  [BARE_FRENCH, "comment "],
  [BARE_ALBANIAN, "si "],
] as const;

/** "Wo sehe ich die Arbeitsberichte?" asks for them where the help has no more to tell. */
export const SEES = pattern`
  ^\W*(?:
    w(?:o|ie) seh(?:e? ich|t man|en wir)
    |(?:où|comment) (?:est-ce qu(?:e |['’]))?(?:(?:je|on|nous) )?(?:(?:peux|peut) )?
      (?:voir|vois|voit|voyons|suivre)
    |je (?:veux|voudrais|souhaite) voir
    |(?:ku|si|qysh) (?:mund\p{L}* )?(?:me |t[eëai] )?(?:[eiu] )?sh(?:oh(?:im)?|of|ihe[nt])
    |(?:(?:ku|si|qysh) )?(?:(?:mund|muj|du|dua|dona|desh)\p{L}* )?(?:me (?:[eiu] )?shoh|t['’]?[eëiau] shoh)
  )(?:,| si| ob)? `;

export function plainHow(typed: string): string {
  const how = BARE_TASKS.find(([task]) => task.test(typed))?.[1] ?? "";
  const question = how + typed;
  if (!HOW.test(question)) return question;
  return [...TASK, ...VERBS].reduce((text, [said, meant]) => text.replace(said, meant), question);
}

/** "Zahlen wir dort schon drauf?" pays nobody, and "Legen wir bei Faller drauf?" lays nothing. */
const AT = "(?:bei|beim|auf|mit|an|am)(?: (?:der|dem))? \\p{L}+";
const LOSES = everyPattern`
  (?<!\p{L})(
    zahl|leg(?=\p{L}+ (?:(?:wir|ich|noch|schon|da|dort|dabei|${AT}) ){1,9}drauf)
  )(?:e|en|t) ((?:\p{L}+ ){0,6})drauf(?!\p{L})`;
export const unsplit = (question: string) => question.replace(LOSES, "$2drauf$1en");

const ABSENCE = anyWord`
  abwesenheit(?:en)?, urlaub(?:stage?)?, ferien(?:tage?)?, krank(?:meldung|heit)?, absen\p{L}*,
  cong[ée]s?, vacances, arr[êe]ts?(?: de travail| maladie), malad(?:i?es?),
  pushim(?:i|in|e|et)?(?: mjek[eë]sor)?, munges[eë]n?, i s[eë]mur[eë]?`;
const LOOKS = anyStem`seh, voir, voi[st], shoh, druck, imprim, shtyp, print`;

/** "Comment ajouter une absence pour un ouvrier ?" asks for no new one. */
export const entersAbsence = (question: string) => ABSENCE.test(question) && !LOOKS.test(question);
