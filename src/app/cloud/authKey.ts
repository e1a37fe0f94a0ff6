// What the cloud service sees in place of the account's password. It can't open anything with it.

import { bytesToB64 } from "../../core/base/bytes.ts";
import { cleanEmail } from "../../core/cloud/account.ts";

/** With another salt or other rounds nobody could sign in to his account any more. */
const SALT = "qemrix-vault-k7:";
const ROUNDS = 210_000;

export async function authKey(email: string, password: string): Promise<string> {
  const bytes = (text: string) => new TextEncoder().encode(text);
  const secret = bytes(password.normalize("NFKC"));
  const base = await crypto.subtle.importKey("raw", secret, "PBKDF2", false, ["deriveBits"]);
  const salt = bytes(SALT + cleanEmail(email));
  const rule = { name: "PBKDF2", hash: "SHA-256", salt, iterations: ROUNDS };
  return bytesToB64(new Uint8Array(await crypto.subtle.deriveBits(rule, base, 256)));
}
