// Units as people write them in questions and messages.

import type { Unit } from "../../data/tables.ts";
import { remembered } from "./remembered.ts";
import { norm, stems } from "./text.ts";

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

const unitsByForm = new Map<string, Unit>();
for (const [unit, forms] of UNIT_FORMS) {
  for (const form of forms) if (!unitsByForm.has(form)) unitsByForm.set(form, unit);
}

export const unitOf = (word: unknown): Unit | null => unitNamed(String(word ?? ""));
const unitNamed = remembered((word) => unitsByForm.get(norm(word)) ?? null);

/** A firm writes the units of its services its own way: "m2", "Stück". Damaged services have none. */
export const standardUnit = (unit: string | null | undefined) => ownUnit(unit ?? "");
const ownUnit = remembered((unit): string => unitOf(unit) ?? unit);
