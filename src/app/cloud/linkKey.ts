// Keys that reach somebody outside the firm in a link, behind the "#": no server gets to see them.

import { b64ToBytes, bytesToB64 } from "../../core/base/bytes.ts";

const KEY_BYTES = 32;

/** As it stands in the link: 43 signs that need no escaping. */
export function newLinkKey(): string {
  const text = bytesToB64(crypto.getRandomValues(new Uint8Array(KEY_BYTES)));
  return text.replaceAll("+", "-").replaceAll("/", "_").replace(/=+$/, "");
}

export function linkKey(text: string): Promise<CryptoKey> {
  const bytes = b64ToBytes(`${text.replaceAll("-", "+").replaceAll("_", "/")}=`);
  return crypto.subtle.importKey("raw", bytes, "AES-GCM", false, ["encrypt", "decrypt"]);
}
