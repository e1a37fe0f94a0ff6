// Breakdowns, damages and accidents of a vehicle.

import { type ISODate, todayISO } from "../base/dates.ts";
import { uid } from "../base/records.ts";
import type { Label } from "../data/tables.ts";
import type { StoredFile } from "../dossiers/file.ts";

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
