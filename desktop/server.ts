// Answers the program's own page over HTTP on this computer: databases, pictures and files travel as bytes, many
// times faster than through the window's debugging pipe.

import { createHash, randomBytes, timingSafeEqual } from "node:crypto";
import type { IncomingMessage, ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
import { isRecord } from "../src/core/base/records.ts";
import { pack, unpack } from "../src/core/base/wire.ts";
import type { Channels, HostMessages, PageMessages } from "../src/core/channels.ts";
import { codeOf, type PlainFailure, toPlain } from "../src/core/failures.ts";

// An import would load everything that the module could offer, and the program would start 25 ms later.
const { createServer } = process.getBuiltinModule("node:http");

export interface PageServer {
  /** Holds the secret: a request with a header of its own takes browsers half as long again. */
  readonly address: string;
  /** False when there is no page to hear it. */
  send<Name extends keyof HostMessages>(message: Name, content: HostMessages[Name]): boolean;
  on<Name extends keyof PageMessages>(
    message: Name,
    listener: (content: PageMessages[Name]) => void,
  ): void;
  close(): void;
}

/** A page from disk has no origin of its own; browsers write that as "null". */
const ORIGIN = "null";

export async function servePage(handlers: Channels, onNewPage: () => void): Promise<PageServer> {
  const token = randomBytes(32).toString("base64url");
  const listeners = new Map<string, (content: never) => void>();
  const pages = new Set<string>();
  let current = "";
  let stream: ServerResponse | undefined;

  /** A page that was reloaded away has no say any more, whatever it still sends. */
  function isCurrent(page: string): boolean {
    if (!pages.has(page)) {
      pages.add(page);
      current = page;
      stream?.end();
      onNewPage();
    }
    return page === current;
  }

  async function answer(request: IncomingMessage, response: ServerResponse) {
    if (request.headers.origin !== ORIGIN || request.headers.host !== host) {
      return end(response, 403, { error: { message: "forbidden" } });
    }
    const [, secret = "", page = ""] = request.url?.split("/") ?? [];
    if (!isSame(secret, token)) return end(response, 401, { error: { message: "unauthorized" } });
    response.setHeader("access-control-allow-origin", ORIGIN);
    if (!isCurrent(page)) {
      return end(response, 410, { error: { message: "This page was reloaded." } });
    }
    if (request.method === "GET") {
      stream = response;
      response.writeHead(200, { "content-type": "application/x-ndjson" }).flushHeaders();
      return;
    }
    try {
      const value = await handle(unpack(await readBody(request)));
      end(response, 200, { value: Buffer.isBuffer(value) ? plain(value) : value });
    } catch (error) {
      // Its way through the program is known only here.
      if (!codeOf(error)) console.error(error);
      end(response, 200, { error: toPlain(error) });
    }
  }

  async function handle(letter: unknown): Promise<unknown> {
    if (!isRecord(letter)) throw new Error("Not a request.");
    const { channel, args, message, content } = letter;
    if (typeof message === "string") return listeners.get(message)?.(content as never);
    if (typeof channel !== "string" || !Object.hasOwn(handlers, channel) || !Array.isArray(args)) {
      throw new Error(`There is no channel "${channel}".`);
    }
    const handler = handlers[channel as keyof Channels] as (...args: unknown[]) => unknown;
    return handler(...args);
  }

  const server = createServer(answer);
  // The page keeps its connections for as long as it lives.
  server.keepAliveTimeout = 0;
  await new Promise<void>((resolve, reject) => {
    server.once("error", reject).listen(0, "127.0.0.1", resolve);
  });
  const host = `127.0.0.1:${(server.address() as AddressInfo).port}`;

  return {
    address: `http://${host}/${token}/`,
    send(message, content) {
      if (!stream || stream.destroyed || stream.writableEnded) return false;
      stream.write(`${JSON.stringify([message, content])}\n`);
      return true;
    },
    on(message, listener) {
      listeners.set(message, listener);
    },
    close() {
      server.close();
      server.closeAllConnections();
    },
  };
}

function end(
  response: ServerResponse,
  status: number,
  answer: { value: unknown } | { error: PlainFailure },
) {
  const parts = pack(answer);
  const length = parts.reduce((sum, part) => sum + part.length, 0);
  response.writeHead(status, { "content-length": length });
  for (const part of parts) response.write(part);
  response.end();
}

async function readBody(request: IncomingMessage): Promise<Uint8Array> {
  const body = Buffer.allocUnsafeSlow(Number(request.headers["content-length"]));
  let length = 0;
  for await (const chunk of request as AsyncIterable<Buffer>) length += chunk.copy(body, length);
  return body.subarray(0, length);
}

/** JSON turns Node's own buffers into a list of numbers before anybody else has a look at them. */
const plain = ({ buffer, byteOffset, length }: Buffer) =>
  new Uint8Array(buffer, byteOffset, length);

/** Takes the same time wherever the two differ. */
export function isSame(given: string, expected: string): boolean {
  const digest = (text: string) => createHash("sha256").update(text).digest();
  return timingSafeEqual(digest(given), digest(expected));
}
