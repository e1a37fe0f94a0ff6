// What phones send.

import { isRecord } from "../../base/records.ts";
import type { Vehicle } from "../../fleet/vehicle.ts";
import type { Site } from "../../sites/site.ts";
import type { Employee } from "../../staff/employee.ts";
import type { PhoneEvent } from "./access.ts";

/** About a vehicle. */
export const VEH = ["expense", "take", "return", "damage"] as const;
/** About a site, and only from who leads the work there. */
export const LEAD = ["sitephoto", "cost", "task", "pv"] as const;
const OWN = ["gear", "stamp", "request", "weather", "consent"] as const;

export type VehicleKind = (typeof VEH)[number];
export type SiteKind = (typeof LEAD)[number];
export type MessageKind = VehicleKind | SiteKind | (typeof OWN)[number];

/** Nothing in it has been checked. */
export type Payload = Readonly<Record<string, unknown>>;

export interface Message {
  id: string;
  kind: MessageKind;
  /** When the phone made it, which may be long before it arrives; 0 when it doesn't tell. */
  at: number;
  d: Payload;
  files: unknown;
}

/** Any text but one that no table can hold. */
const ID = /^(?!__proto__$).{1,200}$/s;

/** Null for what this program doesn't know. */
export function readMessage(value: unknown): Message | null {
  if (!isRecord(value)) return null;
  const { id, kind, at, d, files } = value;
  if (typeof id !== "string" || !ID.test(id) || !isKind(kind)) return null;
  const time = typeof at === "number" && Number.isFinite(at) && at > 0 ? at : 0;
  return { id, kind, at: time, d: isRecord(d) ? d : {}, files };
}

const KINDS: readonly unknown[] = [...VEH, ...LEAD, ...OWN];
const isKind = (kind: unknown): kind is MessageKind => KINDS.includes(kind);

export const isVehicleKind = (kind: MessageKind): kind is VehicleKind =>
  (VEH as readonly MessageKind[]).includes(kind);
export const isSiteKind = (kind: MessageKind): kind is SiteKind =>
  (LEAD as readonly MessageKind[]).includes(kind);

/** All others change one that the firm has already, or count on from one. */
export const makesRecord = (kind: MessageKind) => ["stamp", "request", "weather"].includes(kind);

// ---- What becomes of them ----

export interface Told {
  employee: Employee;
  /** What the message says. */
  d: Payload;
  message: Message;
  /** When the service got it. */
  receivedAt: number;
}

type Subject<Kind> = Kind extends VehicleKind
  ? { vehicle: Vehicle }
  : Kind extends SiteKind
    ? { site: Site }
    : unknown;

/** With nothing but a warning the message is refused. */
export interface Outcome extends Partial<Pick<PhoneEvent, "text" | "ref" | "href" | "warn">> {
  /** The office need not hear of it. */
  silent?: boolean;
}

/**
 * Changes the firm's data in memory. Pictures are stored first: until they are, nothing may have changed, and whatever
 * was found before may have been replaced.
 */
export type Handler<Kind extends MessageKind> = (
  told: Told & Subject<Kind>,
) => Outcome | Promise<Outcome>;

export type Handlers = { [Kind in MessageKind]: Handler<Kind> };

/** What a run has brought. */
export interface Result extends Omit<PhoneEvent, "href"> {
  href?: string;
  silent?: boolean;
}
