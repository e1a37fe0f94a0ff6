// The encryption: one random data key a firm, wrapped once for each password and once for the recovery code.

import { b64ToBytes, bytesToB64 } from "../../core/base/bytes.ts";
import type { Blob64, KeyWrap } from "../../core/data/meta.ts";

const ITER = 400_000;
/** Fewer rounds would make a password easy to guess; with more the sign-in would never end. */
const FEWEST_ROUNDS = 100_000;
const MOST_ROUNDS = 10_000_000;
export const REC_ITER = 150_000;

const AES = "AES-GCM";
const IV_BYTES = 12;
const SALT_BYTES = 16;

/** Without the signs that are easily mistaken for one another. */
const CODE_SIGNS = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";
const CODE_LENGTH = 24;

function subtle(): SubtleCrypto {
  const found = globalThis.crypto?.subtle;
  if (!found) {
    throw new Error(
      "WebCrypto nicht verfügbar – bitte die Datei mit Chrome, Edge oder Firefox öffnen.",
    );
  }
  return found;
}

function randomBytes(count: number): Uint8Array<ArrayBuffer> {
  return crypto.getRandomValues(new Uint8Array(count));
}

// ---- The data key ----

export async function newKey(): Promise<CryptoKey> {
  return subtle().generateKey({ name: AES, length: 256 }, true, ["encrypt", "decrypt"]);
}

function importKey(raw: Uint8Array<ArrayBuffer>): Promise<CryptoKey> {
  return subtle().importKey("raw", raw, AES, true, ["encrypt", "decrypt"]);
}

/** An umlaut may reach us as one sign or as two; both give the same key. */
async function keyOf(
  secret: unknown,
  salt: Uint8Array<ArrayBuffer>,
  iterations: number,
): Promise<CryptoKey> {
  const text = new TextEncoder().encode(String(secret ?? "").normalize("NFKC"));
  const base = await subtle().importKey("raw", text, "PBKDF2", false, ["deriveKey"]);
  const rule = { name: "PBKDF2", hash: "SHA-256", salt, iterations };
  return subtle().deriveKey(rule, base, { name: AES, length: 256 }, false, ["encrypt", "decrypt"]);
}

export async function wrap(dek: CryptoKey, secret: unknown, iter = ITER): Promise<KeyWrap> {
  const salt = randomBytes(SALT_BYTES);
  const key = await keyOf(secret, salt, iter);
  const raw = new Uint8Array(await subtle().exportKey("raw", dek));
  try {
    const { iv, ct } = await encryptBytes(key, raw);
    return { salt: bytesToB64(salt), iv, iter, ct };
  } finally {
    raw.fill(0);
  }
}

/** Fails when the secret is wrong or the wrap damaged. */
export async function unwrap(wrapped: KeyWrap, secret: unknown): Promise<CryptoKey> {
  if (!hasSaneRounds(wrapped.iter)) throw new Error("This key was not made by the program.");
  const key = await keyOf(secret, b64ToBytes(wrapped.salt), wrapped.iter);
  const raw = await decryptBytes(key, wrapped);
  try {
    return await importKey(raw);
  } finally {
    raw.fill(0);
  }
}

export function hasSaneRounds(iter: unknown): boolean {
  return typeof iter === "number" && iter >= FEWEST_ROUNDS && iter <= MOST_ROUNDS;
}

// ---- Values ----

/** Browsers refuse to store a text of more than some 130 MB; there the ciphertext is bytes. */
export interface Sealed {
  iv: string;
  ct: string | Blob;
}

/** What is named as `about` is not in the result, yet it opens only for whoever names the same. */
const ruleOf = (iv: Uint8Array<ArrayBuffer>, about?: string) => {
  const additionalData = new TextEncoder().encode(about);
  return { name: AES, iv, ...(about && { additionalData }) };
};

export async function encryptBytes(
  dek: CryptoKey,
  bytes: Uint8Array<ArrayBuffer>,
  about?: string,
): Promise<Blob64> {
  const iv = randomBytes(IV_BYTES);
  const ct = await subtle().encrypt(ruleOf(iv, about), dek, bytes);
  return { iv: bytesToB64(iv), ct: bytesToB64(new Uint8Array(ct)) };
}

export async function decryptBytes(
  dek: CryptoKey,
  { iv, ct }: Sealed,
  about?: string,
): Promise<Uint8Array<ArrayBuffer>> {
  const rule = ruleOf(b64ToBytes(iv), about);
  const bytes = typeof ct === "string" ? b64ToBytes(ct) : await ct.arrayBuffer();
  return new Uint8Array(await subtle().decrypt(rule, dek, bytes));
}

export async function encrypt(dek: CryptoKey, value: unknown, about?: string): Promise<Blob64> {
  return encryptBytes(dek, new TextEncoder().encode(JSON.stringify(value)), about);
}

export async function decrypt(dek: CryptoKey, blob: Sealed, about?: string): Promise<unknown> {
  return JSON.parse(new TextDecoder().decode(await decryptBytes(dek, blob, about)));
}

// ---- The recovery code ----

/** Six groups of four: "XXXX-XXXX-XXXX-XXXX-XXXX-XXXX". */
export function recoveryCode(): string {
  const signs = Array.from(randomBytes(CODE_LENGTH), (byte) => CODE_SIGNS[byte & 31]);
  return signs.join("").replace(/(.{4})(?=.)/g, "$1-");
}

/** Case, blanks and hyphens don't matter to whoever types a code. */
export function normRecovery(code: unknown): string {
  return String(code ?? "")
    .toUpperCase()
    .replace(/[^A-Z0-9]/g, "");
}
