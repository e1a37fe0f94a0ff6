// "Ich möchte ein Backup machen", "Hilf mir beim Stornieren", "Shto klient": all of them ask how something is done.

import { oneOf } from "../words/text.ts";
import { anyWord, pattern } from "./patterns.ts";

/** What is done in the program. */
export const DO = oneOf(`
  abgeben, abrechnen, abschicken, abschließen, abschliessen, ändern, anlegen, aufschreiben, ausdrucken, ausmessen,
  bearbeiten, berechnen, buchen, drucken, duplizieren, einfügen, eingeben, einladen, einreichen, einrichten, einteilen,
  eintragen, erfassen, erstellen, exportieren, freigeben, geben, hinzufügen, hochladen, importieren, installieren,
  kopieren, koppeln, korrigieren, löschen, machen, mahnen, markieren, melden, messen, nachkalkulieren, nachtragen, notieren, planen,
  reinschreiben, scannen, schicken, schreiben, senden, sichern, speichern, stempeln, stornieren, übernehmen, umwandeln,
  unterschreiben(?: lassen)?, verbinden, verschicken, verschieben, versenden, verwandeln, wählen, wechseln,
  wiederherstellen, zurücksetzen, zuschicken`);
/**
 * Entries are regex sources, so "faire le point" and "relancer les devis" are ruled out by
 * lookaheads. The backslash is doubled here because `oneOf` is called with an ordinary string;
 * inside the tagged `pattern` templates a single one does.
 */
export const DO_IN_FRENCH = oneOf(`
  affecter, ajouter, annuler, changer, charger, clôturer, configurer, connecter, convertir, copier, corriger, créer,
  déclarer, déplacer, donner, dupliquer, écrire, enregistrer, entrer, envoyer, établir, exporter, facturer,
  faire(?! (?:le|un) point), imprimer, importer, insérer, installer, inviter, marquer, mesurer, mettre, modifier, noter, planifier,
  pointer, poser, relancer(?! (?:\\p{L}+ )?(?:offres?|devis)), rentrer, restaurer, saisir, sauvegarder, scanner, signaler, signer, suivre, supprimer,
  transformer`);
/** "Berechnen" is nobody's name. */
export const TASK_VERB = anyWord`${DO}, ${DO_IN_FRENCH}`;
/** Who wants to see, to know, to buy or to talk asks for no way to do it. */
const NO_TASKS_IN_ALBANIAN = oneOf("di, pa, shoh, shof, ble, fol, fla, thirr");

const PAPER = oneOf("rechnung, angebot, offerte, facture, devis, offre, fatur, ofert");
/** "Rechnung schreiben" begins one at once, but "Stornorechnung erstellen" asks how. */
const MAKE = oneOf("anlegen, erstellen, machen, schreiben");
/**
 * All four are in DO_IN_FRENCH too, so without the BEGINS_IN_FRENCH check "je veux créer une
 * facture" would turn into "comment créer une facture".
 */
const MAKE_IN_FRENCH = oneOf("créer, écrire, établir, faire");
const MAKE_IN_ALBANIAN = oneOf("b[eë]je?, b[eë]r[eë], bo, krijoj?e?, kriju, shkruaje?, shkru");

/**
 * The lookbehind wants the paper to start a word. "ich möchte eine Rechnung schreiben" fits and is
 * left as typed, while in "ich möchte eine Stornorechnung erstellen" the paper is only the tail of
 * a compound, so it becomes "wie kann ich eine Stornorechnung erstellen".
 */
export const BEGINS = `.*(?<![\\p{L}-])${PAPER}(?:en|e)? (?:.+ )?${MAKE}`;
/**
 * A "facture d'annulation" or "facture électronique" doesn't count as begun, so wishing to create
 * one still becomes a "comment" question.
 */
export const BEGINS_IN_FRENCH = `${MAKE_IN_FRENCH} (?:une? )?(?:nouve\\p{L}+ )?${PAPER}(?! d['’]annul| [ée]lectr)`;
/**
 * Here "anulim" may come anywhere later in the text, not just right after the paper.
 */
const BEGINS_IN_ALBANIAN = `${MAKE_IN_ALBANIAN} (?:nj[eë] )?${PAPER}(?!.*anulim)`;

/**
 * A wish alone is not enough: one of the DO verbs has to end the question, so "ich möchte Kunden
 * importieren" is rewritten and "ich möchte Kunden" is not.
 */
const WANTS = oneOf(`
  ich will, ich möchte, ich würde gerne?, wir wollen, wir möchten, wir würden gerne?`);
const WANTS_IN_FRENCH = oneOf(`
  (?:je|on|nous) (?:veux|veut|voulons|voudr\\p{L}+|souhait\\p{L}+), j['’]aimerais`);
const WANTS_IN_ALBANIAN = oneOf("dua, du, duam, dona, dojna, doja, d[eë]shiroj");

const HELP = oneOf(`
  hilfe, zeige? mir die hilfe, (?:ich )?brauche? hilfe, wir brauchen hilfe, hilf mir, hilf uns, hilf mir bitte,
  helfen sie mir, helfen sie mir bitte`);
const HELP_IN_FRENCH = oneOf(`
  aide, aide[- ]moi, aidez[- ]moi, aidez[- ]nous, besoin d['’]aide, j['’]ai besoin d['’]aide`);
const HELP_IN_ALBANIAN = oneOf(`
  ndihm[eë], kam nevoj[eë] p[eë]r ndihm[eë], m[eë] duhet ndihm[eë], ndihmom[eë], (?:m[eë] |na )?ndihmo(?:ni)?`);

/**
 * Needs "zu" before the closing verb, which is dropped: "geht es, Kunden zu importieren" becomes
 * "wie kann ich Kunden importieren".
 */
const MAY = oneOf("ist es möglich, geht es");
/**
 * Unlike wishes and CAN_IN_FRENCH, these are not checked against BEGINS_IN_FRENCH: "est-il
 * possible de créer une facture" does become "comment créer une facture".
 */
const MAY_IN_FRENCH = oneOf(`
  est-il possible de, c['’]est possible de, où puis-je, où peut-on, où est-ce que je peux`);

/** "Kann ich eine …" asks how it is done, "Kann ich Faller …" whether. */
const CAN = `(?:k(?:ann|önnte) (?:ich|man)|könnt?en wir)(?= ${oneOf(`
  hier, auch, eine?[nmrs]?, die, das, de[rnm], meine?n?, aus, im, in, urlaub, ${PAPER}en`)} )`;
const CAN_IN_FRENCH = oneOf(`
  (?:est-ce qu(?:e |['’]))?(?:je|on|nous) (?:peux|peut|pouvons), puis-je, peut-on, pouvons-nous`);
/**
 * Must be followed by a verb from the two Albanian order lists, whereas a wish or a call for help
 * takes other verbs too, except those of NO_TASKS_IN_ALBANIAN.
 */
const CAN_IN_ALBANIAN = "a m(?:und|uj)\\p{L}*";

/**
 * Rewritten only before an article and one single word: "erkläre mir die Stempeluhr" becomes "wie
 * funktioniert die Stempeluhr", but with an adjective in between it stays.
 */
const EXPLAIN = oneOf("erkläre?, erkläre? mir, erkläre? uns, erkläre? mir bitte, erkläre? mir mal");
/**
 * Relies on the order of REQUESTS. "Aide pour créer un client" is caught earlier, by its verb, as
 * "comment créer un client"; "aide pour les devis" has none and gets here, as "comment fonctionne
 * les devis".
 */
const EXPLAIN_IN_FRENCH = oneOf(`
  explique[- ]moi, expliquez[- ]moi, je ne comprends pas, ${HELP_IN_FRENCH} (?:avec|pour|sur)`);
const EXPLAIN_IN_ALBANIAN = oneOf(`
  shpjego(?:m[aeë]?|ni)?, nuk e kuptoj, ${HELP_IN_ALBANIAN} (?:me|p[eë]r|te)`);

/**
 * Keeps "Hilfe öffnen" from being read as a topic, which would give "wie funktioniert öffnen".
 */
const OPEN = oneOf("an, öffnen, (?:an)?zeigen, anschauen, ouvrir, afficher, hap, trego, shfaq");
/**
 * Alone it asks for the program as a whole; with a topic behind it, as in "Anleitung Einsatzplan",
 * the last request makes it "wie funktioniert Einsatzplan".
 */
const MANUAL = oneOf(`
  (?:die |eine )?(?:bedienungs)?anleitung, (?:das |ein )?handbuch, (?:le |un )?mode d['’]emploi, (?:le |un )?manuel,
  (?:la |une )?notice, udh[eë]zim\\p{L}*`);
/**
 * Kept out of GUIDE because the first request takes GUIDE after SHOWS, but help itself only alone
 * or after FINDS. Merged, "zeig mir die Hilfe" would be rewritten as well.
 */
const HELP_ITSELF = oneOf("(?:die )?hilfe, (?:de l['’]|l['’]|une )?aide, ndihm[eë]n?");
/**
 * Has to be the whole question: "ich habe ein Problem" asks about the program, but one that goes
 * on to name the problem doesn't fit.
 */
const GUIDE = oneOf(`
  ${MANUAL}, (?:de[rn] |le )?support, (?:die |la )?hotline, ich habe? ein problem, j['’]ai un probl[eè]me,
  kam nj[eë] problem`);
const SHOWS = oneOf("öffne, zeige?(?: mir)?, ouvre, montre(?:[- ]moi)?, hap, trego(?:m[aeë])?");
const FINDS = oneOf(`
  wo (?:ist|gibt es|finde ich|bekomme ich|kriege ich), gibt es, habt ihr, où (?:est|trouver), y a-t-il,
  il y a, avez-vous, ku (?:[eë]sht[eë]|gjej|ka), a k(?:a|eni)`);

/** The stems of orders */
const ORDERS = oneOf(
  "änder, bearbeit, duplizier, kopier, korrigier, lösch, mahn, verschick, verschieb",
);
/**
 * Stems of verbs in -er, since the request puts "er" back: "annulez la facture" becomes "comment
 * annuler la facture". A stem with another infinitive would come out misspelt. "Relancez les
 * devis" is left alone.
 */
const ORDERS_IN_FRENCH = oneOf(`
  ajout, annul, chang, configur, connect, copi, enregistr, imprim, modifi, relanc(?!\\p{L}* (?:\\p{L}+ )?(?:offres?|devis)), supprim`);
/**
 * A "je" or "ji" at the end is dropped: "shtoje klientin" becomes "si të shto klientin".
 */
const ORDERS_IN_ALBANIAN = oneOf(
  "anulo, d[eë]rgo, eksporto, faturo, fto, importo, instalo, konverto, kopjo, ndrysho, ngarko, planifiko, printo, regjistro, sh[eë]no, shto, skano",
);
/**
 * Apart from the orders above because these can begin a paper: "krijo faturë" stays as typed,
 * while "krijo klient" becomes "si të krijo klient".
 */
const TASKS_IN_ALBANIAN = oneOf(
  "b[eë]j, fshij, krijo, kthe, lidh, mat, n[eë]nshkruaj, ngjit, p[eë]rdor, ruaj, shkruaj",
);

/** The first that fits. "Ich möchte eine Rechnung schreiben" begins one, and asks for no way. */
const REQUESTS: readonly (readonly [RegExp, string])[] = [
  // "Zeig mir Hilfe" opens its page.
  [
    pattern`^\W*(?:(?:${FINDS} )?(?:${GUIDE}|${HELP_ITSELF})|${SHOWS} ${GUIDE})(?=\W*$)`,
    "wie funktioniert das programm",
  ],
  [pattern`^\W*(?:${WANTS}|${CAN}) (?!${BEGINS}\W*$)(?=(?:\S+ )+${DO}\W*$)`, "wie kann ich "],
  [pattern`^\W*(?:${MAY}|${HELP}),? (.+) zu (?=${DO}\W*$)`, "wie kann ich $1 "],
  [
    pattern`
      ^\W*(?:
        ${WANTS_IN_FRENCH}(?! ${BEGINS_IN_FRENCH})
        |${CAN_IN_FRENCH}(?! ${BEGINS_IN_FRENCH})
        |${HELP_IN_FRENCH} (?:pour|à)|${MAY_IN_FRENCH}
      ) (?=(?:${DO_IN_FRENCH}|voir|vérifier)(?!\p{L}))`,
    "comment ",
  ],
  [
    pattern`
      ^\W*${CAN_IN_ALBANIAN} (?!\S+ ${MAKE_IN_ALBANIAN} (?:nj[eë] )?${PAPER})(?=
        (?:me|t[eëai]|t['’]ia?) (?:[eiu] )?(?:${ORDERS_IN_ALBANIAN}|${TASKS_IN_ALBANIAN})
      )`,
    "si ",
  ],
  [
    pattern`
      ^\W*(?:${WANTS_IN_ALBANIAN}|${HELP_IN_ALBANIAN}) (?!\S+ ${MAKE_IN_ALBANIAN} (?:nj[eë] )?${PAPER})(?=
        (?:me|t[eëai]|t['’]ia?) (?:[eiu] )?(?!${NO_TASKS_IN_ALBANIAN})\p{L}
      )`,
    "si ",
  ],
  // "Leg einen Kunden an", but an offer is begun.
  [pattern`^\W*lege? (?=eine?n? (?!.*${PAPER}).* an\W*$)`, "wie lege ich "],
  [pattern`^\W*(${ORDERS}e) (?=(?:de[nmr]|die|das|eine?n?|meine?n?|${PAPER}) )`, "wie $1 ich "],
  [
    pattern`^\W*(${ORDERS_IN_FRENCH})ez? (?=(?:une?|les?|la|mon|mes|${PAPER}) |l['’])`,
    "comment $1er ",
  ],
  [pattern`^\W*(${ORDERS_IN_ALBANIAN})(?:j[ei])? (?=\p{L})`, "si të $1j "],
  [pattern`^\W*(?!${BEGINS_IN_ALBANIAN})(${TASKS_IN_ALBANIAN})e? (?=\p{L})`, "si të $1 "],
  [pattern`^\W*${HELP} (?:beim?|zu[mr]?|mit) (?:de[rmn] )?(?=\p{L})`, "wie funktioniert "],
  // "Brauche Hilfe: den Einsatzplan"
  [
    pattern`
      ^\W*(?:${HELP}|${HELP_IN_FRENCH}|${HELP_IN_ALBANIAN}) ?: (?!
        (?:ich|wir|wie|was|wo|je|on|comment|où|si|qysh|ku)(?!\p{L})
      )(?=\p{L})`,
    "wie funktioniert ",
  ],
  // "Wie geht das mit den Fahrzeugen?"
  [pattern`^\W*wie geht (?:das|es) mit (?=\p{L})`, "wie funktioniert "],
  [
    pattern`^\W*comment (?:[cç]a )?marche(?:nt)?(?: (?:avec|pour))? (?=(?:[«“"] ?)?\p{L})`,
    "comment fonctionne ",
  ],
  [
    pattern`
      ^\W*(?:kannst du|könntest du|können sie) mir (?:bitte )?(?:beim?|mit) (?:de[rm] )?(.+) helfen(?=\W*$)`,
    "wie funktioniert $1",
  ],
  [pattern`^\W*ich verstehe? (.+) nicht(?=\W*$)`, "wie funktioniert $1"],
  [pattern`^\W*${EXPLAIN} (?=(?:die|das|den) \p{L}+\W*$)`, "wie funktioniert "],
  [pattern`^\W*${EXPLAIN_IN_FRENCH} (?=(?:les?|la|mes|mon) \p{L}|l['’])`, "comment fonctionne "],
  [pattern`^\W*${EXPLAIN_IN_ALBANIAN} (?=\p{L})`, "si funksionon "],
  // "Hilfe Einsatzplan", "Aide : annulation de facture", "Ndihmë dërgim"
  [
    pattern`^\W*(?:(?:${SHOWS}|${FINDS}) )?(?:${MANUAL}|${HELP_ITSELF})(?: ?:|,(?= (?:wie|comment|si|qysh) ))? (?!(?:ich|wir|mir|je|on|moi|nous) |${OPEN}\W*$)(?=\p{L})`,
    "wie funktioniert ",
  ],
];

/**
 * Tries REQUESTS from the top and applies just the first that fits, so a narrower request must
 * stand before a broader one. A question that fits none comes back unchanged.
 */
export function asHow(question: string): string {
  const [said, meant = ""] = REQUESTS.find(([request]) => request.test(question)) ?? [];
  // Only the matched opening is swapped. What a lookahead saw is kept, so "Wo finde ich das
  // Handbuch?" becomes "wie funktioniert das programm?" with its question mark.
  return said ? question.replace(said, meant) : question;
}
