// The firm's account on the cloud service. Each computer keeps its own; it travels inside backups.

import { isRecord } from "../base/records.ts";
import type { FirmData } from "../data/firm.ts";

export interface CloudAccount {
  /** Address of the service, without a slash at its end. */
  url: string;
  email: string;
  /** Proves the sign-in; without one the firm is not connected. */
  token: string;
  /** Whether a backup goes up by itself after changes. */
  auto: boolean;
  lastBackup: number;
  lastError: string;
  /** Links of offers that have ended here while the service was out of reach. */
  ended?: string[];
}

export const newAccount = (url: string): CloudAccount => ({
  url,
  email: "",
  token: "",
  auto: true,
  lastBackup: 0,
  lastError: "",
});

/** People write it with capitals and blanks; it is one account all the same. */
export const cleanEmail = (email: string) => email.trim().toLowerCase();

export const cleanAddress = (address: string) => address.trim().replace(/\/+$/, "");

/** Unencrypted a service is reached only on this computer or in the firm's own network. */
const PRIVATE =
  /^http:\/\/(localhost|127(\.\d+){3}|10(\.\d+){3}|192\.168(\.\d+){2}|172\.(1[6-9]|2\d|3[01])(\.\d+){2}|169\.254(\.\d+){2}|\[(::1|f[cd][\da-f]{2}:[\da-f:]+|fe80:[\da-f:]+)\])(:\d+)?(\/|$)/i;

export const isSafeAddress = (address: string) =>
  /^https:\/\/[^/@\s]+(\/\S*)?$/i.test(address) || PRIVATE.test(address);

export const isEmail = (text: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text);

// ---- Stored backups ----

export interface StoredBackup {
  id: string;
  createdAt: number;
  firm: string;
  /** Bytes. */
  size: number;
}

/** As the service lists them. */
export function readBackups(answer: unknown): StoredBackup[] {
  const items =
    isRecord(answer) && Array.isArray(answer.items) ? answer.items.filter(isRecord) : [];
  return items.map(({ id, createdAt, firm, size }) => ({
    id: String(id),
    createdAt: typeof createdAt === "string" ? Date.parse(createdAt) : Number(createdAt),
    firm: String(firm ?? ""),
    size: Number(size) || 0,
  }));
}

// ---- Backups that go up by themselves ----

const PAUSE = 30 * 60_000;

/** A failed one waits as long as a good one: it ends with a save, which would start the next at once. */
export function isBackupDue(account: CloudAccount, lastTry: number, now: number): boolean {
  // A clock that was ahead keeps no backup waiting until that day comes.
  const rests = (since: number) => Math.abs(now - since) < PAUSE;
  return account.auto !== false && !rests(account.lastBackup) && !rests(lastTry);
}

// ---- An older state of the firm ----

/**
 * Takes the place of the current one, but the computer goes on where it stands with its account and with the others:
 * only so do they learn what has changed. A backup of another computer begins anew with them.
 */
export function goOnOnline(older: FirmData, current: FirmData): void {
  const { cloud, sync, damage } = current;
  older.damage = damage;
  if (cloud) older.cloud = cloud;
  const madeOn = older.sync?.dev;
  if (sync && (!madeOn || madeOn === sync.dev)) older.sync = sync;
}
