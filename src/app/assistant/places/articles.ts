// What an article of the help tells better than a place does.

import { has, hasAny } from "../../../core/assistant/questions/concepts.ts";
import { anyWord, pattern } from "../../../core/assistant/questions/patterns.ts";
import { matchesAny, stems } from "../../../core/assistant/words/text.ts";
import { type TextKey, t } from "../../base/i18n.ts";
import { asksForEInvoice, CHOSEN, E_INVOICE, helpAnswer } from "../help.ts";
import type { PlaceAsked } from "./asked.ts";

/**
 * Picks the title of one help article for a question that placeAsked has already read, and hands
 * it to helpAnswer. Each list pairs a title with the words that call for it, and the first row
 * that matches wins, so row order decides where words overlap. The rows count only under a
 * condition: ARTICLES when something is entered, WAYS when the question asks where or how. The
 * remaining titles come from patterns tried after these lists.
 */
type Titled = readonly (readonly [title: TextKey, words: readonly string[]])[];

/** What is entered */
const ARTICLES: Titled = [
  ["Kunde, Baustelle oder Termin anlegen", stems("termin, rendez vous, =rdv, takim")],
  [
    "Einsatzplan der Woche",
    stems("urlaub, =ferien, =krank, krankmeld, conge, vacances, maladie, pushim, semur"),
  ],
  ["Zahlung erfassen", stems("=zahlung, zahlungseingang, paiement, pagese, pagesa")],
  ["Fahrzeuge mit QR-Code", stems("=schaden, degat, demtim")],
  [
    "Stunden der Mitarbeiter",
    stems(
      "=stunden, arbeitszeit, arbeitsstunden, =heures, =ore, =oret, temps de travail, kohen e pun",
    ),
  ],
];

/** They are asked for in many words: "Wie bekommen die Leute die App aufs Handy?" */
const WAYS: Titled = [
  [
    "Handy eines Mitarbeiters verbinden (Pelmor Team)",
    stems("=app, lapp, application sur, aplikacion"),
  ],
  [
    "Rabatt gewähren",
    stems("rabatt, preisnachlass, nachlass, =remise, =rabais, =reduction, zbritj"),
  ],
];

/** "Trag für Luan morgen Urlaub ein", "Schick Brandner eine Mahnung": it isn't done here. */
const REMINDERS = stems(`
  =mahne, =mahnen, mahnt man, mahnung, zahlungserinner, =erinnerung, =erinnere, erinnert man, un rappel,
  rappel de paiement, relancer, =relance, kunden erinner, rappeler un client, rappeler le client, kujtu nje klient,
  kujtoj nje klient, kujtes, vertejtje, verejtje, paralajmer, kujtu klient, kujtoj klient, kujtu kons, kujtoj kons`);

/**
 * The order has to open the sentence, with at most "bitte" before it, and the reminder comes later
 * after a space. "Schick Brandner eine Mahnung" fits: "schick" is followed by no letter, and the
 * last word is "Mahnung". The closing lookahead refuses a longer word such as "Mahnungen".
 */
const REMINDS = pattern`
  ^\W*(?:bitte )?(?:
    schreibe?|schicke?|sende?|mache?|[eé]cris|envoie|fais|d[eë]rgo|shkruaj|b[eë]j
  )(?!\p{L}).* (?:mahnung|zahlungserinnerung|rappel|relance|kujtes[eë]|v[eë]rejtje)(?!\p{L})`;

/** "Der Kunde zahlt nicht, was tun?" */
const WHAT_NOW = pattern`
  (?<!\p{L})(?:zahlt|paie|paye|pagua[nj])(?!\p{L}).*(?<!\p{L})(?:
    was (?:tun|nun|jetzt|mach\p{L}* (?:ich|wir))|que faire|(?:je|on) fait? quoi
    |[cçq]ka (?:me )?b\p{L}+
  )(?!\p{L})
  |^\W*(?:
    was (?:tun|mach\p{L}* (?:ich|wir))|que faire|[cçq]ka (?:me )?b\p{L}+
  )\W+(?:
    wenn|falls|si|quand|kur|n[eë]se
  )(?!\p{L}).*(?:nicht|pas|nuk)(?!\p{L}).*(?:zahlt|paie|paye|pagua[nj])(?!\p{L})
  |^\W*(?:que faire|was (?:tun|mach\p{L}* (?:ich|wir)))\W.*(?:paie|paye) pas(?!\p{L})`;
/** "Das Angebot als PDF" */
export const AS_FILE = /(?<!\p{L})pdf(?!\p{L})/iu;
/** "Die Rechnung ist falsch, was nun?" */
const IS_WRONG = anyWord`falsch, verkehrt, fausse, erreur, gabim`;

export function article({ text, read, asksWhere, isTask, enters }: PlaceAsked) {
  const titleIn = (list: Titled) => list.find(([, words]) => matchesAny(read, words))?.[0];
  const [isInvoice, isOffer] = [has(text, "invoice"), has(text, "offer")];
  // The first condition that holds gives the title, so the e-invoice goes ahead of the general
  // lists. A where-question that names an offer skips the REMINDERS words and can reach printing
  // instead. The last three conditions need no question word, which lets a bare "Das Angebot als
  // PDF" through once the offer is recognised.
  const title =
    (isTask && hasAny(text, "create", "send") && asksForEInvoice(text) && E_INVOICE) ||
    (enters && titleIn(ARTICLES)) ||
    (asksWhere && titleIn(WAYS)) ||
    (asksWhere && !isOffer && matchesAny(read, REMINDERS) && "Mahnen") ||
    (asksWhere && isOffer && has(text, "print") && "Dokumente drucken") ||
    ((REMINDS.test(text) || WHAT_NOW.test(text)) && "Mahnen") ||
    ((isInvoice || isOffer) && AS_FILE.test(text) && "Dokumente drucken") ||
    (isInvoice && IS_WRONG.test(text) && "Rechnung stornieren");
  // A failed chain leaves false or undefined, and both become undefined, so placeOf goes on to
  // ownPage.
  return title ? helpAnswer(t(title as never), CHOSEN) : undefined;
}
