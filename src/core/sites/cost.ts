// What a site has cost beside the hours: purchases and work of others.

import type { ISODate } from "../base/dates.ts";
import type { StoredFile } from "../dossiers/file.ts";

export const costKinds = {
  material: "Material",
  fremd: "Fremdleistung / Subunternehmer",
  maschine: "Maschinen & Geräte",
  entsorgung: "Entsorgung",
  sonstiges: "Sonstiges",
} as const;

export interface CostEntry {
  id: string;
  date: ISODate;
  /** A key of `costKinds`. */
  kind: string;
  text: string;
  /** Net, in currency units. */
  amount: number;
  trade?: string;
  /** Its receipt. */
  docs?: StoredFile[];
  /** Who sent it from his phone. */
  by?: string;
  via?: "handy";
}
