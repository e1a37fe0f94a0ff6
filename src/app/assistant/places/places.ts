// Where in the program something is entered or changed: "Wo ändere ich die Bankverbindung?"

import { has, hasAny } from "../../../core/assistant/questions/concepts.ts";
import type { Found } from "../../../core/assistant/questions/intent/intents.ts";
import { pattern } from "../../../core/assistant/questions/patterns.ts";
import { period } from "../../../core/assistant/questions/period/period.ts";
import { matchesAny, stems } from "../../../core/assistant/words/text.ts";
import { host } from "../../base/host.ts";
import { t } from "../../base/i18n.ts";
import type { Answer } from "../answer.ts";
import { CHOSEN, helpAnswer } from "../help.ts";
import { pageFor, taskIn } from "../tasks.ts";
import { unknown } from "../unanswered.ts";
import { article } from "./articles.ts";
import { type PlaceAsked, placeAsked } from "./asked.ts";
import { exported, imported } from "./files.ts";
import { type NamedPlace, namedIn, type Place, placeAt } from "./place.ts";
import { copied, recordIn } from "./records.ts";
import { APPEARANCE, asksForLanguage, isOffered, SETTINGS } from "./settings.ts";
import { payslips, stamps, timeSheets, wages } from "./staff.ts";

/** The first that knows answers. */
const STEPS: readonly ((asked: PlaceAsked) => Answer | null | undefined | false)[] = [
  ...[wages, timeSheets, stamps, task, imported, exported, folder, payslips],
  ...[setting, supplierBills, ownRecords, allSettings, record, article, ownPage],
];

/**
 * Reads the question once and passes the same result to each step, in the order of STEPS. The
 * first truthy answer wins; null, undefined and false all mean that the next step may try. A step
 * that answers too broadly therefore hides those behind it, so the broad ownPage stands last.
 */
export function placeOf(text: string, found: Found): Answer | null {
  const asked = placeAsked(text, found);
  for (const step of STEPS) {
    const answer = step(asked);
    if (answer) return answer;
  }
  return null;
}

/**
 * Looks for a help article on a task, but leaves two kinds of question to later steps: those that
 * name a setting without a vehicle, and those that ask whether an employee may be planned
 * differently in some period. The settings are compared here without the isOffered filter, so one
 * that isn't offered also holds the task back.
 */
function task({ text, read, found }: PlaceAsked): Answer | null {
  // "Wie klebe ich den QR-Code auf das Auto?"
  const isSetting = !has(text, "vehicle") && namedIn(read, SETTINGS);
  // "Kann ich Arben nächste Woche anders einteilen?" asks for his plan.
  const isOfPlan = Boolean(found.emp) && period(text) !== null && has(text, "may");
  const title = isSetting || isOfPlan ? undefined : taskIn(text, Boolean(found.emp));
  return title ? helpAnswer(t(title as never), CHOSEN) : null;
}

/**
 * The phrases tie the folder to documents or invoices; "Ordner" or "dossier" alone isn't enough.
 */
const FOLDER = stems(`
  dokumentenordner, dokumentordner, ordner mit den dokument, ordner der dokument, dateien von meinen rechnung,
  dateien meiner rechnung, dateien der rechnung, pdfs der rechnung, pdfs von den rechnung, fichiers de mes facture,
  fichiers des facture, skedaret e faturave, dossier des document, dossier de document, dossier avec les document,
  dosja e dokument, dosjen e dokument`);
const DOC_FOLDER: Place = {
  way: ["Einstellungen", "Datensicherung", "Dokumentenordner"],
  href: "#/einstellungen/sicherung",
};

/** Only the desktop program keeps documents in one. */
function folder({ read }: PlaceAsked): Answer | null {
  if (!matchesAny(read, FOLDER)) return null;
  // Without the desktop host the answer is unknown() rather than null, which keeps the setting
  // step from taking the question.
  return host() ? placeAt(DOC_FOLDER) : unknown();
}

/** "Wie kommt das Logo auf die Rechnung?" */
const ON_PAPER = pattern`
  (?<!\p{L})(?:auf|aufs|in|unter|sur|dans|n[eë]) (?:\p{L}+ )?(?:
    rechnung|angebot|offerte|dokument|brief|facture|devis|offre|document|fatur|ofert
  )`;

/** "Unsere IBAN" */
const OWN_NUMBERS = pattern`
  (?<!\p{L})(?:unsere?|meine?|notre|mon|jon[eë]|ton[eë])(?!\p{L}).*(?<!\p{L})(?:
    iban|bic|ust-?id\p{L}*|ust-id-?n\p{L}*|steuernummer|siret|siren|num[eé]ro de tva
    |numri(?:n)? fiskal
  )
  |(?<!\p{L})(?:iban(?:i|in)?|numri fiskal) (?:yn[eë]|jon[eë])(?!\p{L})`;

function setting({ text, read, isOurs, asksWhere, changes }: PlaceAsked): Answer | null {
  // Words for paper count only in a where-question, while an own number is enough by itself:
  // "Unsere IBAN" passes with neither a verb nor a question word.
  const isSet = changes || (asksWhere && ON_PAPER.test(text)) || OWN_NUMBERS.test(text);
  if (!isOurs || !isSet) return null;
  const named = namedIn(read, SETTINGS.filter(isOffered));
  // Language is tried only after no offered setting was named. Without a place the question goes
  // on, and allSettings may still catch it.
  const place = named ?? (asksForLanguage(text) ? APPEARANCE : undefined);
  return place ? placeAt(place) : null;
}

/**
 * These words are kept apart from SUPPLIER_BILLS in files.ts and differ from them, so a word added
 * to one list doesn't reach the other.
 */
const BILLS: NamedPlace = {
  way: ["Eingangsrechnungen"],
  href: "#/eingang",
  words: stems(`
    lieferantenrechnung, eingangsrechnung, facture fournisseur, factures fournisseur, facture dun fournisseur,
    facture d un fournisseur, fature furnitor, faturen e furnitor, faturat e furnitor, fature hyrese`),
};

function supplierBills({ read, enters }: PlaceAsked): Answer | null {
  // Needs the wish to enter something: "Wo erfasse ich eine Lieferantenrechnung?" has it through
  // "erfass", while merely naming such a bill passes on.
  return enters && namedIn(read, [BILLS]) ? placeAt(BILLS) : null;
}

const PHOTOS: NamedPlace = {
  way: ["Baustellen", "Fotos"],
  href: "#/baustellen",
  words: stems("=foto, =fotos, =bild, =bilder, =photo, =photos, =fotot, =fotografi"),
};

/**
 * Takes where-questions and may-questions only. A task recognised by asksHow alone sets isTask but
 * doesn't get in here. What copied finds goes ahead of the photos.
 */
function ownRecords({ text, read, isOurs, asksWhere, asksWhether }: PlaceAsked): Answer | null {
  if (!isOurs || !(asksWhere || asksWhether)) return null;
  const place = copied(text, read) ?? namedIn(read, [PHOTOS]);
  return place ? placeAt(place) : null;
}

/** What isn't found among the settings is set there all the same: nobody begins an invoice by it. */
const SETS = /(?<!\p{L})(?:stell(?:e|t|en) (?:ich|man|wir)(?!\p{L}).* ein|einstellen)[?!. ]*$/iu;
const ALL_SETTINGS: Place = { way: ["Einstellungen"], href: "#/einstellungen" };

/**
 * Runs after setting, so it gets only what no named setting has answered. "Wo stelle ich das ein?"
 * fits because the sentence ends with "ein" after "stelle ich".
 */
function allSettings({ text, isOurs, asksWhere }: PlaceAsked): Answer | null {
  return isOurs && asksWhere && SETS.test(text) ? placeAt(ALL_SETTINGS) : null;
}

function record({ text, read, found, isOurs, isTask, isCount }: PlaceAsked): Answer | null {
  // A question about somebody in particular is let through only when it names a calendar, an offer
  // or a contact; one that names nobody needs none of these.
  const isKept = isOurs || hasAny(text, "calendar", "offer", "contact");
  const place = isTask && isKept && !isCount && recordIn(text, read, found);
  return place ? placeAt(place) : null;
}

function ownPage({ text, isOurs }: PlaceAsked): Answer | null {
  // Somebody named in the question rules this page out, and as the last step its null makes
  // placeOf return null.
  const page = isOurs ? pageFor(text, true) : undefined;
  return page ? placeAt(page) : null;
}

/** Where neither a setting nor an article tells more. */
export function pageAt(text: string): Answer | null {
  // Unlike ownPage this passes false and doesn't check whether somebody is named. It isn't among
  // STEPS, so a caller has to ask for it separately, after placeOf.
  const page = pageFor(text, false);
  return page ? placeAt(page) : null;
}
