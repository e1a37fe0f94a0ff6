// Which employee's phone has access, and what the firm keeps of what phones have sent.

export type PhoneRole = "" | "lead";

export interface PhoneInvite {
  id: string;
  expires: number;
  /** When it was made. */
  at: number;
}

/** One computer changes it all the time, so it travels between computers by itself. */
export interface PhoneAccess {
  role: PhoneRole;
  /** What the service knows the phone by. */
  id: string;
  /** 32 bytes in base64url: only the firm and the link of the invitation hold them. */
  key: string;
  /** The keys before it, newest first: what their phone has sealed still opens. */
  old: string[];
  createdAt: number;
  invite: PhoneInvite | null;

  // As the service tells
  activatedAt: number | null;
  lastSeen: number | null;
  device: string;
  /** Whether it can be woken. */
  push: boolean;
  pending?: number;
  /** The service no longer knows it. */
  gone?: boolean;

  // What the phone shows, as far as it decides whether it has to be told anew
  /** Hash of all of it; empty sends it once more. */
  ph: string;
  pubAt?: number;
  /** Ids of the notices of plans. */
  told: string[];
  /** Number of a clothing request → its status. */
  rs: Record<string, string>;
  /** Monday and hash of the week plan. */
  wk?: string;
  /** Request for a stamp → its status. */
  aq?: Record<string, string>;
  /** The last messages that were taken, each with its reference: several computers may fetch them. */
  done?: (readonly [id: string, ref: string])[];
}

type NewAccess = Pick<PhoneAccess, "role" | "id" | "key" | "invite">;

export const newAccess = (given: NewAccess): PhoneAccess => ({
  ...given,
  old: [],
  createdAt: Date.now(),
  activatedAt: null,
  lastSeen: null,
  device: "",
  push: false,
  ph: "",
  told: [],
  rs: {},
});

/** What an employee has read about the test of his position, and when. */
export interface Consent {
  at: number;
  v: number;
  lang: string;
}

type Holder = { mobile?: PhoneAccess };

export const isLead = ({ mobile }: Holder) => mobile?.role === "lead";

// ---- What each computer keeps ----

export interface PhoneEvent {
  at: number;
  /** Message, or what the service calls one that can't be read. */
  mid: string;
  empId: string;
  kind: string;
  text: string;
  /** What the phone shows beside its message. */
  ref: string;
  /** Where its result is shown. */
  href: string;
  warn: string;
}

export interface Phones {
  /** The computer that fetches; empty until one has invited somebody. */
  host: string;
  /** When it last did. */
  hostAt?: number;
  /** Address of the app that phones open. */
  appUrl: string;
  /** Message → when it was taken. */
  seen: Record<string, number>;
  /** Oldest first. */
  log: PhoneEvent[];
}

export const newPhones = (): Phones => ({ host: "", appUrl: "", seen: {}, log: [] });

const MOST_EVENTS = 300;

export function logEvent({ log }: Phones, event: Omit<PhoneEvent, "at">): PhoneEvent {
  const entry = { at: Date.now(), ...event };
  log.push(entry);
  log.splice(0, log.length - MOST_EVENTS);
  return entry;
}

const MOST_DONE = 40;

/** The phone learns that a message has arrived. */
export function noteDone({ mobile }: Holder, id: string, ref: string): void {
  if (mobile && ref) mobile.done = allDone(mobile.done, [[id, ref]]);
}

/** Two computers may have taken messages of one phone. */
export function allDone(...lists: PhoneAccess["done"][]): NonNullable<PhoneAccess["done"]> {
  return [...new Map(lists.flatMap((list) => list ?? []))].slice(-MOST_DONE);
}

const KEEP_SEEN = 180 * 86_400_000;

/** Answers whether anything was forgotten. */
export function forgetSeen({ seen }: Phones, now = Date.now()): boolean {
  const old = Object.keys(seen).filter((id) => (seen[id] ?? 0) < now - KEEP_SEEN);
  for (const id of old) delete seen[id];
  return old.length > 0;
}

// ---- Links ----

type App = Pick<Phones, "appUrl">;

/** What follows the "#" never leaves the phone. */
export function inviteLink({ appUrl }: App, { mobile }: Holder): string {
  return mobile?.invite ? `${appUrl}#i=${mobile.invite.id}&k=${mobile.key}` : "";
}

export const vehicleLink = ({ appUrl }: App, { id }: { id: string }) => `${appUrl}#fz=${id}`;
