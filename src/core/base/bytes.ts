export function toHex(bytes: Uint8Array): string {
  return Array.from(bytes, (byte) => byte.toString(16).padStart(2, "0")).join("");
}

// Divisible by 3, so the pieces join without padding in between.
const B64_CHUNK = 3 * 8192;

export function bytesToB64(bytes: Uint8Array): string {
  if (bytes.toBase64) return bytes.toBase64();
  const parts: string[] = [];
  for (let at = 0; at < bytes.length; at += B64_CHUNK) {
    parts.push(btoa(String.fromCharCode(...bytes.subarray(at, at + B64_CHUNK))));
  }
  return parts.join("");
}

export function b64ToBytes(text: string): Uint8Array<ArrayBuffer> {
  if (Uint8Array.fromBase64) return Uint8Array.fromBase64(text);
  const binary = atob(text);
  const bytes = new Uint8Array(binary.length);
  for (let at = 0; at < binary.length; at++) bytes[at] = binary.charCodeAt(at);
  return bytes;
}

declare global {
  // Newer than the language version that the compiler knows; older browsers take the loop above.
  interface Uint8Array {
    toBase64?(): string;
  }
  interface Uint8ArrayConstructor {
    fromBase64?(text: string): Uint8Array<ArrayBuffer>;
  }
}
