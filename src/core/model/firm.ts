// Everything one firm keeps, decrypted: one structure, stored as one encrypted value.

import type { Customer } from "./customers.ts";
import type { CatalogItem, Doc, Item } from "./documents.ts";
import type { DocLang, Settings } from "./settings.ts";
import type { CalendarEvent, Site, TimeGrid, WorkReport } from "./sites.ts";
import type { Employee } from "./staff.ts";

/** A record whose own domain gives it its type. */
export interface OpenRecord {
  id: string;
  [field: string]: unknown;
}

export interface OfferCategory {
  id: string;
  name: string;
  color: string;
  items: Item[];
  lang: DocLang;
  /** Number of the offer that the positions were taken from. */
  from: string;
  updatedAt: number;
}

export interface SealEntry {
  n: number;
  docId: string;
  number: string;
  ver: number;
  at: number;
  hash: string;
  /** The computer that sealed; only with sync. */
  dev?: string;
  link: string;
}

export interface SealChain {
  chain: SealEntry[];
  head: string;
  heads?: Record<string, string>;
  startedAt: number;
}

export interface FirmData {
  v: 1;
  settings: Settings;
  customers: Customer[];
  catalog: CatalogItem[];
  catalogVersion: number;
  docs: Doc[];
  employees: Employee[];
  time: TimeGrid;
  calcs: Record<string, unknown>;
  sites: Site[];
  subs: OpenRecord[];
  events: CalendarEvent[];
  reports: WorkReport[];
  ui: { onboardingDone?: boolean; catalogReviewed?: boolean; [field: string]: unknown };
  createdAt: number;

  // Made by the first migration, or by their owners on first use.
  /** Document id → path of its PDF in the firm folder. */
  files?: Record<string, string>;
  offerCats?: OfferCategory[];
  vehicles?: OpenRecord[];
  insurances?: OpenRecord[];
  notices?: OpenRecord[];
  bills?: OpenRecord[];
  contacts?: OpenRecord[];
  gear?: unknown;
  stamps?: unknown;
  plan?: unknown;
  stampReqs?: OpenRecord[];
  badWeather?: OpenRecord[];
  gobd?: SealChain;
  bankSeen?: unknown;
  calFeeds?: OpenRecord[];
  mobile?: unknown;
  cloud?: Record<string, unknown>;
  sync?: Record<string, unknown>;
}
