// The plan of a site: which trade works there when, and who does the work.

import type { ISODate } from "../base/dates.ts";

export interface Phase {
  id: string;
  trade: string;
  /** Older phases may lack their dates. */
  from: ISODate;
  to: ISODate;
  /** Net, in currency units; null takes the trade's share of the offer. */
  budget: number | null;
  /** The id of a subcontractor, or empty for the firm itself. */
  by: string;
  note: string;
}

export interface Subcontractor {
  id: string;
  name: string;
  trade: string;
  contact: string;
  phone: string;
  email: string;
  notes: string;
  createdAt?: number;
}
