// What leaves the program as a file, or comes into it from one.

import { conceptsIn, has, isTopic } from "../../../core/assistant/questions/concepts.ts";
import { matchesAny, stems, words } from "../../../core/assistant/words/text.ts";
import * as region from "../../../core/base/region.ts";
import type { Answer } from "../answer.ts";
import { unknown } from "../unanswered.ts";
import type { PlaceAsked } from "./asked.ts";
import { type NamedPlace, namedIn, type Place, placeAt } from "./place.ts";

/**
 * Answers questions about files that leave the program or are read into it. Both ways first look
 * for a word of the direction, then for the thing that is moved, and take the first place in their
 * list that names it. Null hands the question on to the next step of placeOf, while unknown() is
 * itself an answer and ends the search there. These calendar words serve both directions, so a
 * change here affects exporting and importing alike.
 */
const CALENDAR = stems("termin, kalender, rendez vous, =rdv, calendrier, agenda, takim, kalendar");
/**
 * In EXPORTS these stand ahead of the general invoices: "facture fournisseur" also contains
 * "facture", and the first match wins.
 */
const SUPPLIER_BILLS = stems(`
  eingangsrechnung, lieferantenrechnung, facture fournisseur, factures fournisseur, factures des fournisseur,
  factures de fournisseur, faturat hyrese, faturat e furnitor, fature hyrese`);

/**
 * Tried before EXPORTS, and only where the region has DATEV. Elsewhere the word falls through to
 * the invoice list, which carries "datev" too.
 */
const DATEV: NamedPlace = {
  way: ["Rechnungen", "DATEV-Export"],
  href: "#/rechnungen",
  words: stems("datev"),
};

/** What is to be exported, each with its own list. The advisor gets the invoices when nothing is named. */
const EXPORTS: readonly NamedPlace[] = [
  {
    way: ["Anwesenheit", "Export"],
    href: "#/anwesenheit",
    words: stems(`
      stunden, arbeitszeit, stempel, anwesenheit, zeiten, heure, pointage, presence, temps de travail, =ore, =oret,
      =oreve, prezenc, kohen e pun`),
  },
  {
    way: ["Mitarbeiter", "Lohnübersicht (CSV)"],
    href: "#/mitarbeiter",
    words: stems(
      "=lohn, =lohne, lohnubersicht, lohndaten, lohnabrechn, gehalt, salaire, =paie, =paga, =pagat, rrog",
    ),
  },
  {
    way: ["Eingangsrechnungen", "CSV für Treuhänder / Steuerberater"],
    href: "#/eingang",
    words: SUPPLIER_BILLS,
  },
  {
    way: ["Termine", "Exportieren (.ics)"],
    href: "#/termine",
    words: CALENDAR,
  },
  {
    way: ["Rechnungen", "CSV für Steuerberater"],
    href: "#/rechnungen",
    words: stems(
      "rechnung, facture, fatur, umsatz, chiffre d affaire, qarkullim, buchhaltung, comptabilite, kontabilitet, datev",
    ),
  },
];
/**
 * A bare "excel" counts as export. "Aus Excel" contains it as well, which is why imported has to
 * run before exported.
 */
const TO_EXPORT = stems("export, eksport, =csv, excel");

/** What the program reads from a file. Nothing else is. */
const IMPORTS: readonly NamedPlace[] = [
  {
    way: ["Termine", "Importieren (.ics)"],
    href: "#/termine",
    words: CALENDAR,
  },
  {
    way: ["Eingangsrechnungen"],
    href: "#/eingang",
    words: [...SUPPLIER_BILLS, ...stems("=beleg, =belege")],
  },
  {
    way: ["Einstellungen", "Datensicherung"],
    href: "#/einstellungen/sicherung",
    words: stems("sicherung, backup, sauvegarde, kopj"),
  },
];
const TO_IMPORT = stems(`
  importier, importer, =importe, importoj, importoh, =importo, importu, aus excel, aus einer excel, aus meiner excel,
  depuis excel, depuis un excel, nga excel`);

/** "Wie importiere ich Kunden aus Excel?" */
export function imported({ read, isCount }: PlaceAsked): Answer | null {
  if (isCount || !matchesAny(read, TO_IMPORT)) return null;
  // A wish to import something outside the list ends with unknown(), so no later step sends the
  // asker to a page. "Kunden aus Excel" matches none of the three entries and takes this path.
  const place = namedIn(read, IMPORTS);
  return place ? placeAt(place) : unknown();
}

const ADVISOR = stems("steuerberat, treuhand, lohnburo, comptable, fiduciaire, kontabilist");

const GETS = stems("kriegt, bekommt, =gebe, donner, transmett, =jap");

/** "Wie schicke ich die Stunden an den Steuerberater?" */
export function exported(asked: PlaceAsked): Answer | null {
  const { text, read, isCount, isOurs, isTask } = asked;
  const isExport = matchesAny(read, TO_EXPORT);
  // Sending counts as export only towards an advisor and only in a task question. "Wie schicke ich
  // die Stunden an den Steuerberater?" has all three parts, and "stunden" then leads listOf to the
  // attendance export.
  const isSent =
    isTask && matchesAny(read, ADVISOR) && (has(text, "send") || matchesAny(read, GETS));
  // This is false for a count or without an export, and undefined when listOf finds nothing.
  // Either way the customer case below still gets its turn.
  const place = !isCount && (isSent || isExport) && listOf(asked);
  if (place) return placeAt(place);
  // "Wie exportiere ich die Kunden nach Excel?"
  return isOurs && isTask && isExport && has(text, "customer") ? unknown() : null;
}

function listOf({ text, read, isTask }: PlaceAsked): Place | undefined {
  if (region.has("datev") && namedIn(read, [DATEV])) return DATEV;
  // A contact doesn't count as a named topic, so a question whose only topic is a contact can
  // still fall back to the invoices.
  const isNamed = [...conceptsIn(text)].some(
    (concept) => isTopic(concept) && concept !== "contact",
  );
  // "Export für den Steuerberater"
  const isForAdvisor = !isNamed && (isTask || words(text).length < 2);
  // The fallback takes the last entry of EXPORTS, so the invoices must stay at the end. "Export"
  // alone is one word and names no list, hence it gets them; a longer text needs to be a task
  // without a named topic.
  return namedIn(read, EXPORTS) ?? (isForAdvisor ? EXPORTS.at(-1) : undefined);
}
