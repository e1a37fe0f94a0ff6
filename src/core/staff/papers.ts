// What an employee's dossier lets choose: permits, licences and sizes of work clothes.

import * as region from "../base/region.ts";
import type { Employee } from "./employee.ts";

export const PERMITS = {
  CH: "Schweizer/in",
  C: "Ausweis C (Niederlassung)",
  B: "Ausweis B (Aufenthalt)",
  L: "Ausweis L (Kurzaufenthalt)",
  G: "Ausweis G (Grenzgänger)",
  Ci: "Ausweis Ci",
  F: "Ausweis F (vorläufig aufgenommen)",
  N: "Ausweis N (Asylsuchende)",
  S: "Ausweis S (Schutzstatus)",
  EU: "EU/EFTA ohne Bewilligung (DE)",
  other: "Andere",
} as const;

type Permit = keyof typeof PERMITS;

/** Those that the firm chooses from, and the one that is stored since it was in another country. */
export function permits({ permitType }: Employee): Permit[] {
  const all = Object.keys(PERMITS) as Permit[];
  const isOffered = (key: Permit) => key === "EU" || key === "other" || key === permitType;
  return region.code() === "CH" ? all : all.filter(isOffered);
}

export function permitOf({ permitType = "" }: Employee): (typeof PERMITS)[Permit] | undefined {
  return Object.hasOwn(PERMITS, permitType) ? PERMITS[permitType as Permit] : undefined;
}

/** Whether a foreign driving licence counts in Switzerland. */
export const RECOGNITION = {
  ja: "In der Schweiz anerkannt",
  umtausch: "Umtausch nötig",
  nein: "Nicht anerkannt",
  pruefen: "Zu prüfen",
} as const;

export const SIZES = ["XS", "S", "M", "L", "XL", "XXL", "XXXL"] as const;
export const SHOE_SIZES = Array.from({ length: 14 }, (_, i) => String(36 + i));
