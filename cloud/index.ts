// A small cloud service for tests and for `npm start -- --cloud`. The real one lies outside the project; this one
// speaks its language and can be made to fail.

import { createServer, type IncomingMessage, type ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
import { setTimeout as sleep } from "node:timers/promises";
import { isRecord } from "../src/core/base/records.ts";
import { type Content, Refusal, type Request, ROUTES } from "./routes.ts";
import { newState, type State } from "./state.ts";

/** What goes wrong, from the moment it is set. */
export interface Trouble {
  /** Connections break: before the service has heard the request, or after it has done it. */
  loses: "" | "requests" | "answers";
  /** Milliseconds that every answer takes longer. */
  delay: number;
  isFull: boolean;
}

export interface Cloud {
  readonly address: string;
  readonly trouble: Trouble;
  /** All it knows, also to be looked at. */
  readonly state: State;
  /** Every request so far, a text each: method, path and body. */
  readonly heard: string[];
  /** Loses a part of what it knows, or everything. */
  forget(part?: keyof State): void;
  close(): Promise<void>;
}

export interface CloudOptions {
  port?: number;
  /** What an earlier one knew. */
  state?: State;
  /** Keeps every request in `heard`, which takes memory. */
  listens?: boolean;
}

const CORS = {
  "access-control-allow-origin": "*",
  "access-control-allow-methods": "GET, POST, PUT, DELETE",
  "access-control-allow-headers": "authorization, content-type, x-pelmor-version, x-pelmor-device",
  "access-control-max-age": "7200",
};

const PATTERNS = Object.entries(ROUTES).map(([name, route]) => {
  return { pattern: new RegExp(`^${name.replaceAll("*", "([^/]+)")}$`), route };
});

const contentOf = (answer: unknown): Content =>
  isRecord(answer) && "content" in answer
    ? (answer as unknown as Content)
    : { type: "application/json", content: JSON.stringify(answer) };

export async function startCloud(options: CloudOptions = {}): Promise<Cloud> {
  const { port = 0, state = newState(), listens = false } = options;
  const trouble: Trouble = { loses: "", delay: 0, isFull: false };
  const heard: string[] = [];

  async function answer(request: IncomingMessage, response: ServerResponse) {
    const { method = "", url = "" } = request;
    if (trouble.loses === "requests") return request.socket.destroy();
    if (method === "OPTIONS") return response.writeHead(204, CORS).end();
    const pieces: Buffer[] = [];
    for await (const piece of request as AsyncIterable<Buffer>) pieces.push(piece);
    const body = Buffer.concat(pieces);
    if (listens) heard.push(`${method} ${url} ${body.toString("latin1")}`);
    const { status, answer } = respond(request, body);
    if (trouble.delay) await sleep(trouble.delay);
    if (trouble.loses === "answers") return request.socket.destroy();
    response.writeHead(status, { ...CORS, "content-type": answer.type });
    response.end(answer.content);
  }

  function respond(request: IncomingMessage, body: Buffer): { status: number; answer: Content } {
    try {
      return { status: 200, answer: contentOf(handle(request, body) ?? {}) };
    } catch (error) {
      if (!(error instanceof Refusal)) console.error(error);
      const { status = 500, code, message } = error as Partial<Refusal>;
      return { status, answer: contentOf({ error: message, code }) };
    }
  }

  function handle({ method, url = "", headers }: IncomingMessage, body: Buffer) {
    const { pathname, searchParams: query } = new URL(url, address);
    for (const { pattern, route } of PATTERNS) {
      const match = pattern.exec(`${method} ${pathname}`);
      if (!match) continue;
      const token = headers.authorization?.replace("Bearer ", "") ?? "";
      const owner = state.sessions.get(token) ?? "";
      if (!owner && !route.isOpen) throw new Refusal(401, "Bitte neu anmelden.");
      if (trouble.isFull && route.stores) {
        throw new Refusal(507, "Der Speicher in Pelmor Cloud ist voll.", "full");
      }
      const path = match.slice(1).map(decodeURIComponent);
      const asked: Request = { state, owner, token, origin: address, path, query, body };
      return route.answer(asked);
    }
    throw new Refusal(404, "Nicht gefunden");
  }

  const server = createServer((request, response) => {
    // Whoever asked may be gone by now.
    answer(request, response).catch(() => request.socket.destroy());
  });
  await new Promise<void>((resolve, reject) => {
    server.once("error", reject).listen(port, "127.0.0.1", resolve);
  });
  const address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;

  return {
    address,
    trouble,
    state,
    heard,
    forget(part) {
      for (const things of part ? [state[part]] : Object.values(state)) things.clear();
    },
    close() {
      const closed = new Promise<void>((resolve) => server.close(() => resolve()));
      server.closeAllConnections();
      return closed;
    },
  };
}
