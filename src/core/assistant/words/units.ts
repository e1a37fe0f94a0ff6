// Units as people write them in questions and messages.

import type { Unit } from "../../data/tables.ts";
import { UNITS, usualUnit } from "../../documents/doclang/words.ts";
import { remembered } from "./remembered.ts";
import { norm, stems } from "./text.ts";

/**
 * The strictest of the lists: unitOf knows these forms alone, while standardUnit reads them
 * together with the two lists below. So "quadrat" is "m²" in a field, but null for unitOf. A form
 * added here counts in both, so it should be one that means a unit even when it stands alone.
 */
export const UNIT_FORMS: readonly (readonly [Unit, readonly string[]])[] = [
  [
    "m²",
    stems("m2, m², qm, mq, quadratmeter, metra katror, meter katror, metre carre, metres carres"),
  ],
  ["m³", stems("m3, m³, cbm, kubikmeter, metra kub, metre cube, metres cubes")],
  [
    "lfm",
    // "ml" is the French "mètre linéaire".
    stems(
      `lfm, lm, ml, m, mtr, meter, metra, meter linear, metre, metres, metre lineaire, metres lineaires,
      lfdm, lfd m, lfd meter, laufmeter`,
    ),
  ],
  ["Stk", stems("stk, stck, stuck, stueck, st, cope, copa, pcs, pce, pces, piece, pieces, pc, x")],
  ["Std", stems("std, stunde, stunden, h, ore, ora, heure, heures")],
  ["kg", stems("kg, kilo, kilogramm")],
  ["t", stems("t, to, tonne, tonnen, tonnes, ton")],
  ["l", stems("l, liter, litra, litre, litres")],
  ["pauschal", stems("pauschal, pauschale, psch, pausch, pa, forfait, pausal")],
  ["Sack", stems("sack, sacke, saecke, thes, thase, sac, sacs")],
  ["Tag", stems("tag, tage, dite, dit, jour, jours")],
  ["km", stems("km")],
  ["Container", stems("container, kontejner, benne, mulde")],
];

/** What else stands for a unit behind a number or in a field for it. Alone, such a word may be a thing: "Einsatz". */
export const COUNTED_FORMS: readonly (readonly [Unit, readonly string[]])[] = [
  [
    "m²",
    stems(`m^2, m 2, quadratmetern, quadrat, m carre, m carres, metre carree, metra katrore, meter katrore,
      quadrat meter, quatratmeter, quatratmetter, m katror, m katrore, katror, katrore, metri katror,
      metri katrore, sqm`),
  ],
  [
    "m³",
    stems(`m^3, kubikmetern, kubik, kub, m cube, m cubes, meter kub, m kub, kubik meter, metra kubik, meter kubik,
      metri kubik, metra kube, metri kub, m kubik`),
  ],
  [
    "lfm",
    stems(`lfd. meter, laufmetern, laufende meter, laufender meter, lfd. m, metern, metrash, m lin, m lineaire,
      m lineaires, metra linear, metra lineare, metra gjatesi, metri`),
  ],
  ["Stk", stems("stucke, stuecke, unite, unites")],
  [
    "Std",
    stems("stund, stundn, stdn, oresh, arbeitsstunde, arbeitsstunden, mannstunde, mannstunden"),
  ],
  ["kg", stems("kilogram, kilogramme, kilogrammes, kilos, kile, kilogrami")],
  ["t", stems("tone, tonelat, tonelata, tonelate")],
  ["Tag", stems("journee, journees, arbeitstag, arbeitstage")],
  ["Monat", stems("monat, monate, monaten, mois, muaj")],
  ["Einsatz", stems("einsatz, einsatze, einsatzen")],
  ["Fahrt", stems("fahrt, fahrten, trajet, trajets")],
  ["l", stems("litern")],
  ["pauschal", stems("forfaitaire")],
];

/**
 * Forms are kept here as listed, without the cut that singular makes for fields. Plurals must
 * therefore be written out: "stunden" is found because it is in the list, not because it is
 * derived from "stunde".
 */
const unitsByForm = new Map<string, Unit>();
for (const [unit, forms] of UNIT_FORMS) {
  // A form listed under two units stays with the first, so the order of UNIT_FORMS settles such a
  // tie.
  for (const form of forms) if (!unitsByForm.has(form)) unitsByForm.set(form, unit);
}

/**
 * Takes whatever a caller has: null and undefined become an empty text, a number its digits. It
 * uses a constant declared after it, which works because it is called only once the module has
 * loaded that far.
 */
export const unitOf = (word: unknown): Unit | null => unitNamed(String(word ?? ""));
const unitNamed = remembered((word) => unitsByForm.get(norm(word)) ?? null);

// ---- In a field of its own ----

/** What can be nothing else there. Assistants of others think in English, and French tenders abbreviate. */
const FIELD_FORMS: readonly (readonly [string, readonly string[]])[] = [
  ["Std", stems("hour, hr")],
  ["m²", stems("sq m, sq meter, sq metre, square meter, square metre")],
  ["m³", stems("cubic meter, cubic metre")],
  ["lfm", stems("running meter, running metre, linear meter, linear metre, lin m, m l")],
  ["Stk", stems("einheit, einheiten, unit, each, ea, u")],
  ["pauschal", stems("lump sum, flat rate, ls, pauschalpreis, festpreis, ens, ensemble")],
  ["Tag", stems("day")],
  ["Woche", stems("week")],
  ["Monat", stems("month")],
  ["Saison", stems("season, sezon")],
  ["Fahrt", stems("trip, udhetim, udhetime")],
  ["Sack", stems("bag")],
  ["Baum", stems("baume, tree, peme")],
  ["Container", stems("skip")],
  ["km", stems("kilometer, kilometre")],
];

/** "Hours", "déplacements", "Stunde(n)" */
const singular = (unit: string) => norm(unit).replace(/(?<=..)(?:s| (?:s|n|e|en))$/, "");

/**
 * The keys have gone through singular, so a lookup must do the same. "mois" is stored as "moi",
 * which does no harm as long as both sides are cut alike.
 */
const unitsInField = new Map<string, string>();
const addForms = (unit: string, forms: readonly string[]) => {
  // The first unit to claim a form keeps it, so later calls only fill gaps. Different spellings
  // may fall together here: "pcs" and "pc" are one key, while "ls" stays whole, as singular wants
  // two characters before the "s" it drops.
  for (const form of forms.map(singular)) if (!unitsInField.has(form)) unitsInField.set(form, unit);
};
// Has to run before the loop over UNITS, which looks up what is stored here.
for (const [unit, forms] of [...UNIT_FORMS, ...COUNTED_FORMS, ...FIELD_FORMS])
  addForms(unit, forms);
for (const [german, french] of Object.entries(UNITS)) {
  // If the French name is already known, the German one joins the same unit; otherwise both stand
  // for the German name. A German form stored earlier keeps its unit in either case.
  addForms(unitsInField.get(singular(french)) ?? german, [german, french]);
}

/** Firms write the units of their services as they like, or as documents do: "m2", "m lin.". Damaged services have none. */
export const standardUnit = (unit: string | null | undefined) => ownUnit(unit ?? "");
const ownUnit = remembered((unit): string => {
  // The default turns an undefined from usualUnit into an empty text, so that singular gets a
  // string.
  const known = (form = "") => unitsInField.get(singular(form));
  // The unit as written goes first, then its form from usualUnit. "Hours" is cut to "hour" and
  // gives "Std" at the first try. What neither knows comes back unchanged, where unitOf would give
  // null, so a firm's own unit is not lost.
  return known(unit) ?? known(usualUnit(unit)) ?? unit;
});
