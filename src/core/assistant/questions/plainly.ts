// What people say as they speak, in the words that the tables have.

import { asHow } from "./askedHow.ts";
import { withLastAndNext } from "./lastAndNext.ts";
import { inFigures } from "./numerals.ts";
import { lines, pattern } from "./patterns.ts";

/** "Ähm, also welche …": they only begin to speak. */
const HESITATION = pattern`
  ^\W*(?:
    (?:ähm?|öhm?|hmm*|tja|also|naja|na ja|du,|euh|ben|eh[ëe]?|hëm)(?!\p{L})[\s,.…–-]*
  )+(?=\p{L})`;

/** "Ich muss wissen, welche …" is obliged to nothing. */
const ASKS = lines`
  (?:
    wer|we[nm]|was|wie|wo|wann|ob|welche\p{L}*|qui|quand|où|combien|quel\p{L}*|ce qu|kush|kujt|kur
    |ku|sa|cil\p{L}*|[cçq]ka|[cçq]far[eë]?
  )(?!\p{L})`;
const WANTS_IN_FRENCH = lines`
  (?:je (?:dois|veux|voudrais|souhaite)|j['’]aimerais|il (?:me )?faut|il faudrait) savoir
  |(?:tu|vous) (?:sais|savez)|(?:sais-tu|savez-vous)
  |(?:
    tu peux|peux-tu|vous pouvez|pouvez-vous|tu pourrais|pourrais-tu|pourriez-vous
  ) (?:me|nous) dire`;
/** "Dis-moi qui …", "Me thuj faturat …" */
const TELL_ME_IN_FRENCH = "(?:dis|dites)[- ](?:moi|nous)";
const TELL_ME = [
  "sag(?:e|t|en sie)? (?:mir|uns|mal)(?: (?:mal|doch|kurz|schnell))*",
  TELL_ME_IN_FRENCH,
  "(?:m[aeë]|na) (?:thuaj|thuj|thoni|thuani|kallxo|kallzo)(?: pak)?",
].join("|");
const PLEASE = "(?:,? (?:bitte|stp|svp|s['’]il (?:te|vous) pla[iî]t|(?:t[eë]|ju) lutem))?";
const WANTS_TO_KNOW = new RegExp(
  `^\\W*(?:(?:${[
    "ich (?:muss|müsste|will|möchte|würde)(?: \\p{L}+)? (?:wissen|erfahren)",
    WANTS_IN_FRENCH,
    "(?:m[eë] duhet|duhet|dua|du) (?:me (?:e )?(?:dit[eë]?|dijt[eë]?)|t[eë] (?:e )?di)",
  ].join("|")})(?=[,:]?\\s+${ASKS})|(?:${TELL_ME})${PLEASE})[,:]?\\s+(?=\\p{L})`,
  "iu",
);
/** "Tu sais si Faller a payé ?" asks for no way to do it. */
const WHETHER = new RegExp(
  `^\\W*(?:${WANTS_IN_FRENCH}|${TELL_ME_IN_FRENCH}${PLEASE})\\s+s(?:i\\s+|['’](?=ils?(?!\\p{L})))`,
  "iu",
);

/** "Was ist mit der Rechnung von Faller, ist die schon bezahlt?" only names first what it asks of. */
const WHAT_OF = pattern`
  ^\W*(?:
    was ist (?:\p{L}+ )?mit|wie (?:steht|sieht) (?:es|['’]?s) (?:\p{L}+ )?mit
    |qu['’]en est[- ]il (?:de|d['’])|[cçq]ka (?:u b[oëe]\p{L}*|ka) me
  )\s+(?=[^,?]+[,?]\s+(?:ist|sind|wurden?|hat|haben|est|sont|a-t|elle|il|a)(?!\p{L}))`;

/** "Mach mal die Rechnungen auf" opens them, "mach eine Rechnung auf" doesn't. */
const OPENS = pattern`
  (?<!\p{L})mach(?:en sie|e|st du|t)?(?!\p{L})(
    (?:\s(?!(?:eine?[nrs]?|neue?[nrs]?)(?!\p{L}))[^\s.?!]+)+?
  )\sauf(?=\W*$)`;

/** "Zeig mir wie ich eine Rechnung storniere" opens none. */
const SHOW_HOW = pattern`
  ^\W*(?:
    (?:zeige?|erkläre?)(?: (?:mir|uns))?(?: (?:mal|bitte))?
    |(?:kannst du|könntest du|können sie|könnten sie) (?:mir|uns) (?:bitte )?(?:zeigen|erklären)
    |(?:montre|explique)[rz]?(?:[- ](?:moi|nous))?|(?:trego|shpjego)(?:m[aeë]?|ni)?
  ),?\s+(?=(?:wie|comment|si|qysh)(?!\p{L}))`;

/** "Was hat die letzte Rechnung an Faller gekostet?" asks for no costs of a site. */
const PAPER = "\\p{L}*(?:rechnung|angebot|offerte|facture|devis|offre|fatur|ofert)";

/** "Setz ein Angebot für Faller auf", "Édite une facture", "Lësho një faturë": they make one. */
const MAKES = [
  [
    pattern`
      ^\W*(?:bereit|leg|setz|stell)(?:en sie|e|t)?(?= )(.* ${PAPER}(?: .+?)?) (?:an|auf|aus|vor|zusammen)(?=\W*$|[,;:])`,
    "erstelle$1",
  ],
  [
    pattern`
      ^\W*(?:
        (?:dress|édit|gén[eéè]r|lanc|mont)ez?|émet(?:s|tez)|sor(?:s|tez)|met(?:s|tez) (?:en place|sur pied)
      )(?:[- ](?:moi|nous))? (?=une? (?:\p{L}+ )?${PAPER})`,
    "fais ",
  ],
  [
    pattern`
      ^\W*(?:b[eë]|harto|l[eë]sho|nis|nxirr|p[eë]rpilo)(?:e|je|n[ai]|m[ai])? (?=nj[eë] (?:\p{L}+ )?${PAPER})`,
    "krijo ",
  ],
] as const;

const DAY = lines`
  (?:
    heute|(?:über)?morgen|(?:mon|diens|donners|frei|sams|sonn)tag|mittwoch|aujourd['’]hui|demain
    |lundi|mardi|mercredi|jeudi|vendredi|samedi|dimanche|sot|nes[eë]r
  )`;
const MONTH = lines`
  (?:
    jan(?:uar)?|feb(?:ruar)?|märz|april?|mai|juni?|juli?|aug(?:ust)?|sept(?:ember)?|okt(?:ober)?
    |nov(?:ember)?|dez(?:ember)?
  )`;
/** Hours that are ranked, and what takes them: their price is no matter. */
const MOST_HOURS = lines`
  (?:
    meisten?|wenigsten|mehr|le (?:plus|moins)|m[aeë] (?:shum|pak)[eë]?
  )(?: d['’]| de | t[eë] | )(?:\p{L}*stunden|heures|or[eë]t?)(?!\p{L})`;
const TAKES = lines`
  (?<!\p{L})(?:
    (?:ge)?kostet|frisst|gefressen|verschlingt|verschlungen|co[uû]t(?:e|[eé]e?)|mange|mangé
    |kushton|kushtu(?:ar)?
  )(?!\p{L})`;

/** What is told first was a mishap. */
const AFTER = "(?<=\\p{L}.*(?:[,;.!–-]|\\p{L})\\s*)";
const BEHIND = "(?<=\\p{L}.*\\s\\p{L}+),?\\s+";
const NOW = "(?: (?:jetzt|nun|dann|da|denn|bloß|maintenant|alors|tash|tani))*";

const PHRASES = [
  [/(?<!\p{L})com(?:ent|en|men|mant|ant)(?!\p{L})/giu, "comment"],
  // "Wer zahlt nicht pünktlich?"
  [/(?<!\p{L})(?:nicht (?:pünktlich|rechtzeitig)|unpünktlich)(?!\p{L})/giu, "zu spät"],
  // "Où est la page Clients ?"
  [
    /(?<=^\W*(?:wo|où|ku) \p{L}+ )(?:die |la )?(?:seite|page|faqja) (?:(?:der|des) )?(?!d['’ ]?accueil|kryesore)(?=\p{L})/iu,
    "",
  ],
  // "Öffnest du die Rechnungen?", "Tu me montres les clients ?"
  [/^\W*(zeig|öffn)(?:e?s?t (?:du|ihr)|en sie)(?= )/iu, "$1e"],
  [/^\W*(?:tu|vous) (?:(?:me |nous |m['’]))?(montre|ouvre|affiche)[sz](?= )/iu, "$1"],
  // "Hapi faturat", but not "Hapi i parë"
  [/^\W*hap(?:i|ini)(?= (?!i ))/iu, "hap"],
  // "Öffne jetzt die Rechnungen" asks for all.
  [
    pattern`
      ^(\W*(?:öffne|zeig|ouvr|affich|montr|hap|trego|shfaq)\p{L}*(?:\s.+)?)(?<!\s(?:bis|à|deri))\s(?:
        jetzt|nun|maintenant|tani|tash
      )(?!\p{L})`,
    "$1",
  ],
  // "Anzahl offene Rechnungen", "Quel est le nombre de salariés ?", "Numri i klientëve": how many there are
  [
    pattern`
      ^\W*(?:(?:wie (?:hoch |gro(?:ß|ss) )?|was )ist )?(?:die |unsere )?(?:
        (?:gesamt)?anzahl (?:(?:der|unserer|aller|an|von) )?|zahl (?:der|unserer|aller) 
      )(?=\p{L})`,
    "wie viele ",
  ],
  [
    /^\W*(?:unsere )?(mitarbeiter|angestellten|kunden|baustellen|fahrzeug)(?:an)?zahl(?=\W*$)/iu,
    "wie viele $1",
  ],
  [
    pattern`
      ^\W*(?:quel est )?(?:le |notre )?(?:nombre|nbre?|nb)(?: total)? (?:d(?:e nos |es |e |['’]))?(?=\p{L})`,
    "combien de ",
  ],
  [/^\W*(?:quel est )?(?:l['’]|notre )?effectifs?(?: total)?(?=\W*$)/iu, "combien de salariés"],
  [
    pattern`
      ^\W*(?:(?:sa|cili) (?:është|eshte|osht|asht) )?numri (?:total )?i (?:
        p[eë]rgjithsh[eë]m i 
      )?(?!k[eë]puc|telefon)(?=\p{L}+ve(?!\p{L}))`,
    "sa ",
  ],
  // "Durchschnittliche Zahlungsdauer von Faller"
  [
    pattern`
      ^\W*(?:(?:wie |was )(?:hoch |gut |lang )?ist )?(?:die |unsere )?(?:(?:durchschnittliche|mittlere) )?
      zahlungs(?:dauer|moral|geschwindigkeit)(?: im (?:durch)?schnitt)?(?!\p{L})`,
    "wie lange bis zur Zahlung",
  ],
  [
    pattern`
      ^\W*(?:quel est )?(?:le |notre )?(?:
        délai moyen (?:de|du) (?:paiement|règlement)|délai (?:de|du) (?:paiement|règlement) moyen
      )`,
    "combien de temps pour payer",
  ],
  // "Auftragsbestand Steinbrenner"
  [
    pattern`
      ^\W*(?:(?:wie (?:hoch |gro(?:ß|ss) )?|was )ist )?(?:der |unser )?auftragsbestand(?!\p{L})`,
    "angenommene Angebote noch nicht abgerechnet",
  ],
  [
    /^\W*(?:quel est |o[uù] en est )?(?:le |notre )?carnet de commandes(?!\p{L})/iu,
    "devis acceptés pas encore facturés",
  ],
  // "Qu'est-ce qu'on a fait comme factures ?"
  [/^\W*qu['’]est-ce qu(?:e\s|['’])(.+?) comme (\p{L}{4,}s)(?!\p{L})/iu, "quelles $2 $1"],
  // "Umsatzübersicht über 2025" sets no limit.
  [/(?<=(?:übersicht|überblick|auswertung|aufstellung|statistik|bericht) )über (?=20\d\d)/giu, ""],
  // "Rapporte September", but not "Qui rapporte le plus ?"
  [/^\W*rapporte(?=\W*\p{L}|\W*$)/iu, "Arbeitsberichte"],
  // "Die Rechnung ist falsch, was mache ich jetzt?" makes none, and asks for no day.
  [
    pattern`
      ${AFTER}(?:und )?was (?:
        (?:mach|tu)(?:e|en|n|t)? (?:ich|wir|man)${NOW}
        |(?:soll|muss|kann) (?:ich|man)${NOW}(?: (?:machen|tun))?|jetzt|nun
      )(?=\W*$)`,
    "was tun",
  ],
  [
    pattern`
      ${AFTER}(?:
        qu['’]est-ce qu(?:e je|['’]on) (?:fais|fait|dois faire|doit faire)
        |(?:je|on) (?:fais|fait) quoi|que (?:dois-je|faut-il|doit-on) faire|et maintenant
      )${NOW}(?=\W*$)`,
    "que faire",
  ],
  // "Le client veut payer en deux fois, je fais comment ?"
  [
    pattern`
      ${BEHIND}(?:(?:je|on) (?:fais|fait) comment|comment (?:je|on) (?:fais|fait))${NOW}(?=\W*$)`,
    ", comment faire",
  ],
  [
    pattern`
      ${BEHIND}wie (?:mach(?:e|en|t)? (?:ich|wir|man) (?:das|es)|geht das)${NOW}(?=\W*$)`,
    ", wie mache ich das",
  ],
  [
    pattern`
      ${BEHIND}(?:si|qysh) (?:me|t[eë]|ta|t['’]?[ij]a)(?: [eiu])? b[eëoa]j?${NOW}(?=\W*$)`,
    ", si ta bëj",
  ],
  // "Me sa e bojmë metrin katror?": for how much it is done, not painted
  [/(?<!\p{L})me sa (?:po )?(?:[eiu] )?b(?:o|[eë])j\p{L}*/giu, "sa kushton"],
  // "Ich steh vor Haus C und komm nicht rein": no money comes in.
  [
    /(?<!\p{L})(?:komme?|kommen wir|wir kommen) ((?:\p{L}+ ){0,5})nicht (?:he|hin)?rein(?!\p{L})/giu,
    "habe keinen Zugang $1",
  ],
  [
    pattern`
      ${AFTER}[cçq](?:ka|far[eë]) (?:
        (?:t[eë] |po )?b[eëoa]j(?:m[eë]?|n[aë]?)?|me b[oa]|tash|tani
      )${NOW}(?=\W*$)`,
    "çka të bëj",
  ],
  // "Wie krieg ich die Rechnung wieder weg?"
  [
    /(?<!\p{L})(?:krieg|bekomm)(?:e|en|t)? (ich|wir|man) ((?:\p{L}+ )+?)(?:wieder )?weg(?=\W*$)/giu,
    "lösche $1 $2",
  ],
  // "Meine Rechnungen sind weg": nobody is absent. "Weg AG" is a name.
  [
    /(?<=(?<!\p{L})(?:rechnung(?:en)?|angebote?|daten|dateien|dokumente?|fotos?|bilder|pläne?|alles)(?: \p{L}+){0,3} )weg(?=\W*$|[,;.?!]| (?:und|was|wie|nach|seit) )/iu,
    "verschwunden",
  ],
  // "Le programme ne démarre pas" asks for no appointments.
  [
    /(?<!\p{L})programme(?= (?:ne |n['’]|plante|est |sur (?:un|mon|le|l['’]|notre) ?\p{L}*ordinateur))|(?<=install\p{L}+ (?:le |ce |votre )?)programme(?!\p{L})/iu,
    "logiciel",
  ],
  // "USt September", but not "USt-ID"
  [/(?<!\p{L})ust(?!\p{L}|[-\s]*(?:id|nr|nummer))\.?/giu, "Umsatzsteuer"],
  // "Ich will die alten Angebote sehen"
  [/^\W*ich (?:will|möchte|muss) (.+) (?:an)?sehen(?=\W*$)/iu, "wo sehe ich $1"],
  // "Ku mundem me i pa ofertat?": to see them, not without them
  [/(?<=(?<!\p{L})me (?:[eiu] )?)pa(?!\p{L})/giu, "shoh"],
  // "Shtator 2025 kundër shtator 2026" speaks of no customer.
  [/(?<!\p{L})kund[eë]r(?!\p{L})/giu, "vs"],
  // "Wurde die Rechnung berichtigt?" asks for no report.
  [/(?<!\p{L})berichtig(?=\p{L})/giu, "korrigier"],
  // "Welche Baustelle kostet uns die meisten Stunden?"
  [new RegExp(`\\s${TAKES}(?:(?=.*${MOST_HOURS})|(?<=${MOST_HOURS}.*))`, "giu"), ""],
  // What was planned stands beside the hours of a site.
  [
    pattern`
      (?<=(?:stunden|heures|or[eë]).*),? (?:
        par rapport (?:à ce qui (?:était|est)|aux heures) prévue?s?
        |par rapport au (?:devis|budget|prévisionnel)
        |im vergleich zu[mr] (?:plan(?:ung)?|angebot|budget)
        |n[eë] krahasim me (?:planin|ofert[eë]n)
      )(?!\p{L})`,
    "",
  ],
  // "Welche Schuhnummer hat Arben?"
  [/(?<=(?<!\p{L})schuh)nummer(?!\p{L})/giu, "größe"],
  // "Wie ist die Nummer der letzten Rechnung?" asks for no telephone.
  [
    pattern`
      ^(
        \W*(?:\p{L}+ (?:ist|lautet|est|[eë]sht[eë]|osht) )?(?:die |le )?
      )(?:nummer|num[eé]ro|numri) (?:der|de la|de|du|[ei]|[st][eë]) (?=(?:\p{L}+ )?${PAPER})(?!
        .*(?:änder|stell|chang|modif|ndrysh|ndrr)
      )`,
    "$1",
  ],
  // "Sind die Mai-Rechnungen bezahlt?"
  [
    new RegExp(
      `(?<!\\p{L})(${MONTH})(?:-\\s?)?(rechnung(?:en)?|angebote?|offerten?)(?!\\p{L})`,
      "giu",
    ),
    "$2 vom $1",
  ],
  // "Termine Montag, Dienstag"
  [new RegExp(`(?<=(?<!\\p{L})${DAY}), (?=${DAY}(?!\\p{L}))`, "giu"), " und "],
  // "Kush si ka shkru orët?": who hasn't, not how
  [
    /(?<=(?<!\p{L})(?:kush|cil\p{L}+|q[eë])(?: \p{L}+)? )si (?=(?:[eiu] )?k[ao](?:n[eë]?)?(?!\p{L}))/giu,
    "nuk ",
  ],
  // "Sa kushton ora e Arbenit?" and "… e punës" ask for one hour, not for the time.
  [/(?<=(?<!\p{L})kushton )ora (?=e )/giu, "një orë "],
  [/(?<=(?<!\p{L})kushton një orë )e (?=pun)/giu, ""],
  // "Sa i merr ora Svenit?", "Was kriegt Sven die Stunde?": what he earns
  [/(?<=(?:was|viel) )(?:kriegt|bekommt)(?= \p{L}+ (?:die|in der|pro) stunde)/giu, "verdient"],
  [
    /(?<!\p{L})sa (?:[ie] )?merr(?= (?:\p{L}+ )?(?:ora|(?:n[eë]|p[eë]r) or[eë])(?!\p{L}))/giu,
    "sa fiton",
  ],
  // "A ka hy Nadine në punë sot?", "A u paraqit Nadine?": no money came in
  [/(?<!\p{L})(?:k[ao]n?[eë]? hyr?[eë]?(?= (?:\p{L}+ )?n[eë] pun)|u paraqit\p{L}*)/giu, "ka fillu"],
  // "Kur e kan harru me shtyp orën": to press the clock, not to print hours
  [/(?<!\p{L})me (?:[eiu] )?shtyp(?= or[eë]n(?!\p{L}))/giu, "me stemplu"],
  // "Wann fangen wir an und mit wem?"
  [
    /(?<=(?<!\p{L})(?:fang|beginn|start|los|commen|démarr|fillo)\p{L}*(?:\s.*)?) (?:und mit wem|et avec qui|e?dhe me k[eë](?:nd?)?)(?=\W*$)/iu,
    " und wer arbeitet dort",
  ],
  // "Qu'est-ce qui reste à faire ?" asks for nobody.
  [/(?<!\p{L})qu['’ ]?est[- ]ce qui(?!\p{L})/giu, "qu'est-ce que"],
  [
    new RegExp(
      `(?:was|wie ?viel) (?:hat|haben) (?=\\p{L}+ (?:\\p{L}+ )?${PAPER})(.*?)\\s?gekostet`,
      "iu",
    ),
    "wie hoch war $1",
  ],
  [
    new RegExp(`combien (?:a|ont) co[uû]tée?s? (?=\\p{L}+ (?:\\p{L}+ )?${PAPER})`, "iu"),
    "quel est le montant de ",
  ],
  [new RegExp(`sa (?:ka|kan[eë]) kushtu\\p{L}* (?=${PAPER})`, "iu"), "sa ishte "],
  // "Welche Baustellen sind über den Stunden?"
  [
    pattern`
      (?<=baustelle.*)(?<!\p{L})(?:
        über (?:den |die |ihren? )?(?:geplanten? |kalkulierten? )?stunden
        |(?:die |ihre )?stunden(?:budget)? (?:überschritten|überzogen|gesprengt)
      )(?!\p{L})`,
    "mehr Stunden als geplant",
  ],
  [
    pattern`
      (?<=chantier.*)(?<!\p{L})dépass\p{L}* (?:\p{L}+ )?(?:
        les |leurs |d['’]
      )?heures(?: prévues)?(?!\p{L})`,
    "plus d'heures que prévu",
  ],
  [
    pattern`
      (?<=(?:kantier|punisht).*)(?<!\p{L})(?:t[eë]j)?kalu\p{L}* (?:
        or[eë]t|planin e or[eë]ve
      )(?!\p{L})`,
    "më shumë orë se planifikuar",
  ],
] as const;

export const plainly = (question: string): string =>
  [...MAKES, ...PHRASES].reduce<string>(
    (text, [said, meant]) => text.replace(said, meant),
    asHow(
      withLastAndNext(inFigures(question))
        .replace(HESITATION, "")
        .replace(WHETHER, "est-ce que ")
        .replace(WANTS_TO_KNOW, "")
        .replace(SHOW_HOW, "")
        .replace(WHAT_OF, "")
        .replace(OPENS, "öffne$1"),
    ),
  );
