// "Ich möchte ein Backup machen", "Hilf mir beim Stornieren": however people begin, they ask how something is done.

import { lines, pattern } from "./patterns.ts";

/** What is done in the program. */
export const TASKS = lines`
  (?:
    (?:ein|nach)tragen|(?:hoch|ein)laden|abgeben|einreichen|erfassen|eingeben|aufschreiben|reinschreiben
    |notieren|buchen|planen|verschieben|abschließen|abschliessen|ändern|korrigieren|bearbeiten
    |löschen|(?:aus)?drucken|(?:ab|ver|zu)?schicken|versenden|anlegen|hinzufügen|einfügen|kopieren
    |duplizieren|stornieren|exportieren|importieren|mahnen|einrichten|verbinden|koppeln|installieren
  )`;
/**
 * Infinitives, since the French request pattern wants one right behind the wish: "je veux modifier
 * la facture" becomes "comment modifier la facture".
 */
export const TASKS_IN_FRENCH = lines`
  (?:
    modifier|changer|corriger|supprimer|imprimer|envoyer|ajouter|créer|noter|saisir|entrer
    |enregistrer|copier|dupliquer|relancer|annuler|mettre|rentrer|déclarer|exporter|déplacer
    |clôturer|poser|configurer|installer|connecter|inviter|importer|charger
  )`;

/** These make something, too: alone they begin it at once. */
const DO = `(?:${TASKS}|machen|erstellen|schreiben|senden|geben|wechseln|(?:ab)?sichern|speichern|umwandeln|(?:aus)?messen)`;
/**
 * The lookahead that uses this forbids a further letter behind the verb, so an infinitive has to
 * stand there as a whole word. Some of these verbs also make a document, which is why wishes are
 * checked against BEGINS_IN_FRENCH first.
 */
const DO_IN_FRENCH = `(?:${TASKS_IN_FRENCH}|faire|écrire|établir|donner|convertir|transformer|sauvegarder|mesurer|signer)`;

/**
 * Counts only with "bei", "zu" or "mit" and a further word behind it: "Hilfe bei der
 * Datensicherung" becomes "wie funktioniert Datensicherung", while "Hilfe" alone stays as it is.
 */
const HELP = lines`
  (?:
    (?:(?:ich|wir) brauchen? )?(?:bitte )?hilfe|hilf (?:mir|uns)(?: bitte)?|helfen sie mir(?: bitte)?
  )`;
/**
 * Serves two entries, told apart by what follows. A verb asks for the way: "Aidez-moi à exporter
 * les factures" becomes "comment exporter les factures". A noun with its article asks for an
 * explanation: "Besoin d'aide avec les devis" becomes "comment marche les devis".
 */
const HELP_IN_FRENCH =
  "(?:(?:j['’]ai |nous avons )?besoin d['’]aide|aide(?:z)?(?:[- ](?:moi|nous))?)";
/**
 * Stands beside "dua" and the like before a verb: "Më ndihmo të ndryshoj çmimin" becomes "si të
 * ndryshoj çmimin". With "për" and a noun it asks how that works.
 */
const HELP_IN_ALBANIAN =
  "(?:(?:kam nevoj[eë] p[eë]r |m[eë] duhet )?ndihm[eë]|(?:m[eë] |na )?ndihmo(?:m[eë]|ni)?)";

/** "Ich möchte eine Rechnung schreiben" begins it. */
const BEGINS = lines`
  (?:.*(?:rechnung|angebot|offerte) (?:.+ )?(?:machen|erstellen|schreiben|anlegen)\W*$)`;
/**
 * Keeps "Je veux créer une facture" as it is, while "Je veux créer des factures" becomes "comment
 * créer des factures". The guard sits behind wishes alone, so "Aide-moi à créer une facture" still
 * asks how.
 */
const BEGINS_IN_FRENCH =
  "(?:(?:faire|créer|écrire|établir) une? (?:nouve\\p{L}+ )?(?:facture|devis|offre)(?!\\p{L}))";
/**
 * The leading word takes in "të" or "me", as in "Dua të bëj një faturë", which this keeps from
 * turning into a question. The nouns are stems, so their endings are free.
 */
const BEGINS_IN_ALBANIAN =
  "(?:\\S+ (?:b[eë]j|bo|b[eë]r[eë]|krijoj|kriju|shkruaj|shkru) (?:nj[eë] )?(?:fatur|ofert))";

/**
 * The first entry that fits wins. Most patterns replace just the beginning and leave the rest to a
 * lookahead; "$1" carries over what has to be kept, such as the verb. None may have the g flag,
 * for test() would then remember its place between questions.
 */
const REQUESTS = [
  // Nothing else is said.
  [
    pattern`
      ^\W*(?:
        (?:die |eine )?(?:bedienungs)?anleitung|(?:das )?handbuch|(?:le )?(?:mode d['’]emploi|manuel)
        |udh[eë]zim\p{L}*
      )(?=\W*$)`,
    "wie funktioniert das programm",
  ],
  [
    pattern`
      ^\W*(?:ich|wir) (?:will|wollen|möchten?|würden? gerne?) (?!${BEGINS})(?=(?:\S+ )+${DO}\W*$)`,
    "wie kann ich ",
  ],
  [
    pattern`
      ^\W*(?:
        (?:
          (?:je|on|nous) (?:veux|veut|voulons|voudrais|voudrait|voudrions|souhaite|souhaitons)
          |j['’]aimerais
        )(?! ${BEGINS_IN_FRENCH})
        |${HELP_IN_FRENCH} (?:pour|à)|où (?:puis-je|peut-on|est-ce que je peux)
      ) (?=${DO_IN_FRENCH}(?!\p{L}))`,
    "comment ",
  ],
  [
    pattern`
      ^\W*(?:dua|du|duam|dona|dojna|doja|d[eë]shiroj|${HELP_IN_ALBANIAN}) (?!${BEGINS_IN_ALBANIAN})(?=
        (?:me|t[eëai]|t['’]ia?) (?:[eiu] )?(?!di|dij|dit|pa|shoh|sho[fh]|ble|fol|thirr)\p{L}
      )`,
    "si ",
  ],
  // "Ändere den Termin", "Shto klient"
  [
    /^\W*((?:änder|lösch|bearbeit|korrigier|kopier|duplizier|verschieb)e) (?=(?:de[nmr]|die|das|eine?n?|meine?n?) )/iu,
    "wie $1 ich ",
  ],
  [
    /^\W*((?:shto|ndrysho|anulo|printo|regjistro|kopjo|importo|eksporto)) (?=\p{L})/iu,
    "si të $1j ",
  ],
  [/^\W*(lidh|fshij) (?=\p{L})/iu, "si të $1 "],
  [
    /^\W*(ajout|modifi|chang|supprim|annul|imprim|copi|enregistr|configur|connect)ez? (?=(?:une?|les?|la|mon|mes) |l['’])/iu,
    "comment $1er ",
  ],
  // "Hilfe bei der Datensicherung", "Ich verstehe die Nachkalkulation nicht"
  [pattern`^\W*${HELP} (?:beim?|zu[mr]?|mit) (?:de[rmn] )?(?=\p{L})`, "wie funktioniert "],
  [
    pattern`^\W*(?:kannst du|können sie|könntest du) mir (?:bitte )?(?:beim?|mit) (?:de[rm] )?(.+) helfen(?=\W*$)`,
    "wie funktioniert $1",
  ],
  [/^\W*ich verstehe? (.+) nicht(?=\W*$)/iu, "wie funktioniert $1"],
  [
    /^\W*erkläre?(?: (?:mir|uns))?(?: (?:mal|bitte))? (?=(?:die|das|den) \p{L}+\W*$)/iu,
    "wie funktioniert ",
  ],
  [
    pattern`
      ^\W*(?:${HELP_IN_FRENCH} (?:pour|avec|sur)|je ne comprends pas|explique[rz]?(?:[- ](?:moi|nous))?) (?=(?:les? |la |l['’]|mes |mon )\p{L})`,
    "comment marche ",
  ],
  [
    pattern`^\W*(?:${HELP_IN_ALBANIAN} (?:me|p[eë]r|te)|nuk e kuptoj|shpjego(?:m[aeë]?|ni)?) (?=\p{L})`,
    "si funksionon ",
  ],
] as const;

/**
 * Rewrites a request once at most: unlike the chain in plainly, the result isn't given to the
 * entries that follow. What fits none comes back unchanged.
 */
export const asTask = (question: string): string => {
  // The empty list stands in when nothing is found, so that both names are undefined instead of
  // the destructuring failing.
  const [said, meant] = REQUESTS.find(([request]) => request.test(question)) ?? [];
  return said ? question.replace(said, meant ?? "") : question;
};
