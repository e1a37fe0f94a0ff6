// Requests to the outside, encrypted on every step of the way. Only this computer is reached without.

import { codeOf, Failure } from "../src/core/failures.ts";

const MOST_REDIRECTS = 10;

export function isSecure({ protocol, hostname }: URL): boolean {
  const isHere = /^(localhost|127\.0\.0\.1|\[::1\])$/.test(hostname);
  return protocol === "https:" || (protocol === "http:" && isHere);
}

/** For whoever made a request and read its answer. */
export function explainNet(error: unknown): unknown {
  if (codeOf(error) || !(error instanceof Error)) return error;
  if (error.name === "TimeoutError") return new Failure("net:timeout", "", { cause: error });
  // A request that fails, and an answer that breaks off, hide their reason.
  return error.cause instanceof Error ? new Failure("net:away", "", { cause: error }) : error;
}

/** Follows redirections by itself, because any of them may lead to an unencrypted address. */
export async function request(address: string, init: RequestInit = {}): Promise<Response> {
  let url = URL.parse(address);
  for (let count = 0; count <= MOST_REDIRECTS; count++) {
    if (!url || !isSecure(url)) throw new Failure("net:url");
    const response = await fetch(url, { ...init, redirect: "manual" });
    const next = response.headers.get("location");
    if (response.status < 300 || response.status > 399 || !next) return response;
    await response.body?.cancel();
    url = URL.parse(next, url.href);
  }
  throw new Failure("net:away", address);
}

/** The whole body, or null as soon as it is longer than `most` bytes. */
export async function readBody(response: Response, most: number): Promise<Buffer | null> {
  const pieces: Uint8Array[] = [];
  let length = 0;
  for await (const piece of response.body ?? []) {
    length += piece.length;
    if (length > most) return null;
    pieces.push(piece);
  }
  return Buffer.concat(pieces);
}
