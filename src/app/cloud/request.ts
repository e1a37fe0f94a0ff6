// Every request to the cloud service. What it refuses and what doesn't reach it are failures with a code of `cloud:`.

import { isRecord } from "../../core/base/records.ts";
import { cleanAddress, isSafeAddress } from "../../core/cloud/account.ts";
import { Failure, type FailureCode } from "../../core/failures.ts";
import { VERSION } from "../base/build.ts";

export type Method = "GET" | "POST" | "PUT" | "DELETE";

export interface RequestOptions {
  token?: string;
  /** Text and files go as they are, bytes too; anything else becomes JSON. A file without a type is JSON. */
  body?: unknown;
  /** The id of this computer, which only files need. */
  device?: string;
}

/** Until the service begins to answer, and between two pieces of it; what is sent gets time of its own. */
const PATIENCE = 60_000;
const SLOWEST_BYTES_PER_MS = 20;

const CODES: Record<number, FailureCode> = {
  401: "cloud:login",
  404: "cloud:missing",
  409: "cloud:taken",
};
/** The service is busy, or whoever stands before it didn't reach it. It may be there again in a moment. */
const PASSING = [502, 503, 504];

export async function request(
  server: string,
  method: Method,
  path: string,
  { token, body, device }: RequestOptions = {},
): Promise<Response> {
  const address = cleanAddress(server);
  if (!isSafeAddress(address)) throw new Failure("cloud:address");
  const content = body === undefined ? undefined : asContent(body);
  const headers = new Headers({ "X-Pelmor-Version": VERSION });
  if (token) headers.set("Authorization", `Bearer ${token}`);
  if (device) headers.set("X-Pelmor-Device", device);
  if (content) headers.set("Content-Type", content.type);

  const abort = new AbortController();
  let timer: ReturnType<typeof setTimeout>;
  const wait = (patience: number) => {
    clearTimeout(timer);
    timer = setTimeout(() => abort.abort(), patience);
  };
  // A connection may also fall silent in the middle of an answer.
  const watch = new TransformStream<Uint8Array, Uint8Array>({
    transform(piece, out) {
      wait(PATIENCE);
      out.enqueue(piece);
    },
    flush: () => clearTimeout(timer),
  });
  wait(PATIENCE + (content?.size ?? 0) / SLOWEST_BYTES_PER_MS);
  try {
    const heard = await fetch(`${address}${path}`, {
      method,
      headers,
      body: content,
      signal: abort.signal,
      // An answer of yesterday is none.
      cache: "no-store",
      credentials: "omit",
      // It could lead to an unencrypted address.
      redirect: "error",
    });
    wait(PATIENCE);
    const response = new Response(heard.body?.pipeThrough(watch), heard);
    if (response.ok) return response;
    throw await refusal(response);
  } catch (error) {
    throw error instanceof Failure ? error : away(error);
  }
}

/** The answer, read as JSON; null when it is none. */
export async function api(
  server: string,
  method: Method,
  path: string,
  options?: RequestOptions,
): Promise<unknown> {
  const text = await textOf(await request(server, method, path, options));
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

/** A connection may still break while the answer arrives. */
export const textOf = (response: Response) => response.text().catch(failAway);
export const bytesOf = (response: Response) => response.arrayBuffer().catch(failAway);

function failAway(cause: unknown): never {
  throw away(cause);
}

const away = (cause: unknown) => new Failure("cloud:away", "", { cause });

function asContent(body: unknown): Blob {
  if (body instanceof Blob) return new Blob([body], { type: body.type || "application/json" });
  if (body instanceof Uint8Array) {
    return new Blob([body as Uint8Array<ArrayBuffer>], { type: "application/octet-stream" });
  }
  const text = typeof body === "string" ? body : JSON.stringify(body);
  return new Blob([text], { type: "application/json" });
}

async function refusal(response: Response): Promise<Failure> {
  const answer: unknown = await response.json().catch(() => null);
  const { error, code } = isRecord(answer) ? answer : {};
  const told = typeof error === "string" ? error : "";
  const words = told || `HTTP ${response.status}`;
  if (code === "full") return new Failure("cloud:full", words);
  if (PASSING.includes(response.status)) {
    return told ? new Failure("cloud:busy", told) : away(words);
  }
  return new Failure(CODES[response.status] ?? "cloud:refused", words);
}
