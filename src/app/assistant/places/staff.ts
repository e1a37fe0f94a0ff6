// What of the staff is found where: their wages, time sheets and stamps.

import { has } from "../../../core/assistant/questions/concepts.ts";
import type { Found } from "../../../core/assistant/questions/intent/intents.ts";
import { matchesAny, stems } from "../../../core/assistant/words/text.ts";
import { byId } from "../../../core/base/records.ts";
import { joined } from "../../../core/base/text.ts";
import { empName } from "../../../core/staff/employee.ts";
import { type TextKey, t } from "../../base/i18n.ts";
import { isAdmin } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import { payOf } from "../../staff/pay.ts";
import type { Answer } from "../answer.ts";
import { employeeLink } from "../answers/common.ts";
import { AS_FILE } from "./articles.ts";
import type { PlaceAsked } from "./asked.ts";
import { type Place, placeAt } from "./place.ts";

/** What somebody earns stands with him. */
const WAGES = stems(`
  stundenlohn, monatslohn, =lohn, =gehalt, =salaire, =paga, =pagen, =rrogen`);

/**
 * Gives false instead of an answer as soon as one condition fails, so callers must test the
 * result. It needs the staff in general or a named employee besides a word for wages.
 */
export const wages = ({ read, found, isOurs, asksWhere, changes }: PlaceAsked) =>
  asksWhere &&
  changes &&
  (isOurs || Boolean(found.emp)) &&
  matchesAny(read, WAGES) &&
  wageOf(found);

function wageOf({ emp }: Found): Answer {
  // Without a named employee there is no person: the rows stay empty and the link goes to the list
  // of employees.
  const person = byId(firm().employees, emp);
  const p = joined(" → ", t("Mitarbeiter"), empName(person), t("Lohn"));
  // The way is told to everybody, but the pay itself is put into the rows only for an admin.
  return {
    say: t("Das finden Sie unter „{p}“.", { p }),
    rows: person && isAdmin() ? [{ t: t("Lohn"), v: payOf(person) }] : [],
    more: { label: t("Öffnen"), href: person ? employeeLink(person) : "#/mitarbeiter" },
  };
}

/** "Wie drucke ich den Stundenzettel?", "Kann ich die Stunden als PDF haben?" */
const SHEETS: Place = {
  way: ["Mitarbeiter", "Lohnübersicht", "Stundennachweise (PDF)"],
  href: "#/mitarbeiter",
};

/**
 * A question that counts is turned away unless it also asks where or whether. Questions about
 * reports are left to others even if they name hours and printing.
 */
export const timeSheets = ({ text, asksWhere, asksWhether, isCount }: PlaceAsked) =>
  has(text, "hours") &&
  (has(text, "print") || AS_FILE.test(text)) &&
  (asksWhere || asksWhether || !isCount) &&
  !has(text, "reports") &&
  placeAt(SHEETS);

/** A stamp that is missing or wrong. */
const STAMPS = stems(
  "stempel, gestempel, auszustempel, einzustempel, eingestempel, ausgestempel, stempl, gestempl, pointage, =pointer, =pointe, =pointee, =pointees, =badger, =badge",
);
const FORGOTTEN = stems(
  "vergess, nachtrag, trage ich, hinzu, fehlt, fehlen, oubli, manqu, ajout, harr, mungo, shto",
);
const WRONG = stems(`
  andere, andern, andert, falsch, verkehrt, losch, modifi, changer, supprim, faux, fausse, mauvais, erreur, trompe,
  ndrysh, ndrro, ndrru, gabim, rregull, fshi`);

/**
 * Needs a word for a stamp first, then one for what is wrong with it. With neither kind of mishap
 * it gives undefined, so that other answers can be tried.
 */
export function stamps({ read, isCount }: PlaceAsked): Answer | undefined {
  if (isCount || !matchesAny(read, STAMPS)) return undefined;
  // Missing stamps are looked for before wrong ones. "Ich habe den Stempel vergessen, wie ändere
  // ich das?" has words of both lists and leads to "Stempel nachtragen".
  if (matchesAny(read, FORGOTTEN)) return stampAt("Stempel nachtragen");
  return matchesAny(read, WRONG) ? stampAt("Stempel korrigieren") : undefined;
}

/**
 * Defined below its use, which works because stamps is called only after the module has loaded.
 */
const stampAt = (step: TextKey) => placeAt({ way: ["Anwesenheit", step], href: "#/anwesenheit" });

/**
 * The note goes with every answer made from this place, as the overview holds only an estimate and
 * not the binding payslip.
 */
const PAYROLL: Place = {
  way: ["Mitarbeiter", "Lohnübersicht"],
  href: "#/mitarbeiter",
  note: "Schätzung. Die verbindliche Lohnabrechnung erstellt Ihr Steuerberater oder Lohnbüro.",
};
const PAYSLIPS = stems(`
  lohnabrechnung, gehaltsabrechnung, lohnzettel, gehaltszettel, lohnubersicht, fiche de paie, fiches de paie,
  fiche de paye, fiches de paye, bulletin de paie, bulletins de paie, bulletin de salaire, bulletins de salaire,
  fiche de salaire, fiches de salaire, decompte de salaire, decomptes de salaire, lista e pag, listen e pag,
  flete page, fleten e pag, fleta e pag, fletepag, llogaritja e pag, llogaritjen e pag`);

/**
 * Counting questions give false before any word is compared, just as in stamps.
 */
export const payslips = ({ read, isCount }: PlaceAsked) =>
  !isCount && matchesAny(read, PAYSLIPS) && placeAt(PAYROLL);
