// Breakdowns, damages and accidents of a vehicle.

import { storeIn } from "../base/changes.ts";
import { type ISODate, todayISO } from "../base/dates.ts";
import { uid } from "../base/records.ts";
import type { Label } from "../data/tables.ts";
import type { StoredFile } from "../dossiers/file.ts";
import { log, type Vehicle } from "./vehicle.ts";

export const DMG = {
  gemeldet: { label: "Gemeldet", tone: "red" },
  reparatur: { label: "In Reparatur", tone: "amber" },
  erledigt: { label: "Erledigt", tone: "green" },
} as const satisfies Record<string, Label>;

export interface Damage {
  id: string;
  date: ISODate;
  place: string;
  text: string;
  /** Whether the vehicle stays in use. */
  usable: boolean;
  status: keyof typeof DMG;
  /** The insurer's number of the claim. */
  ref: string;
  /** Workshop, appointment, costs. */
  repair: string;
  by: string;
  /** Photos. */
  docs: StoredFile[];
  /** Told from a phone. */
  via?: "handy";
}

export function newDamage(by: string): Damage {
  return {
    id: uid(),
    date: todayISO(),
    place: "",
    text: "",
    usable: true,
    status: "gemeldet",
    ref: "",
    repair: "",
    by,
    docs: [],
  };
}

export function isOpen({ status }: Damage): boolean {
  return status !== "erledigt";
}

const SHORT = 80;

/** Nothing when the report is gone. A vehicle that can't be used goes out of service until the damage is settled. */
export function storeDamage(
  vehicle: Vehicle,
  entered: Damage,
  opened: Damage | undefined,
  by: string,
): Damage | undefined {
  const damage = storeIn(vehicle.damages, entered, opened);
  if (!damage) return undefined;
  if (!damage.usable && isOpen(damage)) vehicle.status = "ausser";
  log(vehicle, by, opened ? "Meldung geändert" : "Problem gemeldet", damage.text.slice(0, SHORT));
  return damage;
}
