// Everything one firm keeps, decrypted: one structure, stored as one encrypted value.

import type { Bill } from "../bills/bill.ts";
import type { CloudAccount } from "../cloud/account.ts";
import type { Phones } from "../cloud/phones/access.ts";
import type { SyncState } from "../cloud/sync/state.ts";
import type { Contact } from "../contacts/contact.ts";
import type { Doc } from "../documents/doc.ts";
import type { SealChain } from "../documents/gobd.ts";
import type { Gear } from "../fleet/gear.ts";
import type { Vehicle } from "../fleet/vehicle.ts";
import type { OfferCategory } from "../sales/categories.ts";
import type { Customer } from "../sales/customer.ts";
import type { CatalogItem } from "../sales/service.ts";
import type { JobCosting } from "../sites/costing.ts";
import type { DrawingNotice } from "../sites/drawing.ts";
import type { CalendarEvent } from "../sites/event.ts";
import type { CalendarFeed } from "../sites/feed.ts";
import type { Subcontractor } from "../sites/phase.ts";
import type { Choices } from "../sites/references.ts";
import type { WorkReport } from "../sites/report.ts";
import type { Site } from "../sites/site.ts";
import type { TimeGrid } from "../sites/time.ts";
import type { WeekPlan } from "../staff/attendance/plan.ts";
import type { BadWeather, StampRequest } from "../staff/attendance/requests.ts";
import type { StampsByMonth } from "../staff/attendance/stamps.ts";
import type { Employee } from "../staff/employee.ts";
import type { InsuranceOffice } from "../staff/offices.ts";
import type { Access } from "./access.ts";
import type { Settings } from "./settings.ts";

export interface FirmData {
  v: 1;
  settings: Settings;
  customers: Customer[];
  catalog: CatalogItem[];
  catalogVersion: number;
  docs: Doc[];
  /** Final invoices of earlier versions are marked, see `isRestTaxed`. */
  restsKept?: boolean;
  employees: Employee[];
  time: TimeGrid;
  /** Document id → what its job costs. */
  calcs: Record<string, JobCosting>;
  sites: Site[];
  subs: Subcontractor[];
  events: CalendarEvent[];
  reports: WorkReport[];
  ui: { onboardingDone?: boolean; catalogReviewed?: boolean; refs?: Choices };
  createdAt: number;

  // Made by the first migration, or by their owners on first use.
  /** Stays on this computer: each has users and passwords of its own. */
  access?: Access;
  /** Document id → path of its PDF in the firm folder. */
  files?: Record<string, string>;
  /** Ids of documents whose PDF was not ready when the window closed. */
  pdfsLeft?: string[];
  /** Ids of documents that went to the user's own mail program, until he says whether they were sent. */
  handedOver?: string[];
  offerCats?: OfferCategory[];
  vehicles?: Vehicle[];
  insurances?: InsuranceOffice[];
  notices?: DrawingNotice[];
  bills?: Bill[];
  contacts?: Contact[];
  gear?: Gear;
  stamps?: StampsByMonth;
  plan?: WeekPlan;
  stampReqs?: StampRequest[];
  badWeather?: BadWeather[];
  gobd?: SealChain;
  /** The bank bookings that were taken over, oldest first. */
  bankSeen?: string[];
  /** The damage of the database after which this computer has begun anew with the others. */
  damage?: string;
  /** Stay on this computer. */
  calFeeds?: CalendarFeed[];
  mobile?: Phones;
  cloud?: CloudAccount;
  sync?: SyncState;
}
