// Reads what a phone tells. Nothing of it has been checked: whatever can't be meant counts as missing.

import { b64ToBytes } from "../../../base/bytes.ts";
import { addDays, type ISODate, parseISO, todayISO, toISO } from "../../../base/dates.ts";
import { rounded } from "../../../base/money.ts";
import { isRecord } from "../../../base/records.ts";
import { sha256 } from "../../../base/sha256.ts";
import type { Figure } from "../../../fleet/vehicle.ts";
import type { Message, Told } from "../message.ts";

const isTyped = (value: unknown): value is string | number =>
  typeof value === "string" || typeof value === "number";

export function text(value: unknown, most = 300): string {
  return isTyped(value) ? String(value).trim().slice(0, most) : "";
}

export function date(value: unknown): ISODate | "" {
  const day = text(value);
  return /^\d{4}-\d\d-\d\d$/.test(day) && toISO(parseISO(day)) === day ? day : "";
}

/** A day on which something has happened. Tomorrow may have begun where the phone is. */
export function day(value: unknown): ISODate {
  const told = date(value);
  return told && told <= addDays(todayISO(), 1) ? told : todayISO();
}

const MOST = 1e9;

export function positive(value: unknown): Figure {
  const number = isTyped(value) ? rounded(Number(value), 2) : 0;
  return number > 0 && number < MOST ? number : "";
}

export function between(value: unknown, least: number, most: number): number | null {
  if (!isTyped(value) || value === "") return null;
  const number = Number(value);
  return number >= least && number <= most ? number : null;
}

/** A name of the table. */
export function oneOf<Name extends string, Other>(
  names: Readonly<Record<Name, unknown>>,
  value: unknown,
  other: Other,
): Name | Other {
  return typeof value === "string" && Object.hasOwn(names, value) ? (value as Name) : other;
}

export function rows(value: unknown, most: number): Record<string, unknown>[] {
  return Array.isArray(value) ? value.slice(0, most).filter(isRecord) : [];
}

// ---- Ids and times ----

/** An id that a phone has given, as far as it can be one. */
export function phoneId(value: unknown): string {
  return typeof value === "string" && /^[a-z\d-]{8,64}$/i.test(value) ? value : "";
}

/**
 * What a message becomes has the message's id: where two computers have fetched it, it is one record in the end. Ids
 * also name files, so an odd one is replaced.
 */
export function recordId({ id }: Pick<Message, "id">): string {
  return /^[a-z\d][\w-]{0,63}$/i.test(id) ? id : sha256(id).slice(0, 32);
}

const AHEAD = 5 * 60_000;

/** When the phone made the message. Its clock may run ahead. */
export function timeOf({ message, receivedAt }: Pick<Told, "message" | "receivedAt">): number {
  return Math.min(message.at || receivedAt, receivedAt + AHEAD);
}

// ---- Pictures ----

/** Type of a picture → extension of its file. */
export const IMG = { "image/jpeg": "jpg", "image/png": "png", "image/webp": "webp" } as const;

const MOST_SIGNS = 12_000_000;

export interface Picture {
  type: keyof typeof IMG;
  bytes: Uint8Array<ArrayBuffer>;
}

export function pictures({ files }: Pick<Message, "files">, most: number): Picture[] {
  return rows(files, most).flatMap(({ mime, b64 }) => {
    const type = oneOf(IMG, mime, null);
    if (!type || typeof b64 !== "string" || b64.length > MOST_SIGNS) return [];
    try {
      return { type, bytes: b64ToBytes(b64) };
    } catch {
      return [];
    }
  });
}
