// Answers AI assistants on this computer over HTTP: POST /v1/<method> with the key, and JSON both ways.

import type { IncomingMessage, Server } from "node:http";
import { isSame } from "../server.ts";
import type { Ask } from "./relay.ts";

// As in `server.ts`: an import would make every start longer.
const { createServer } = process.getBuiltinModule("node:http");

/** Characters. */
const LONGEST_BODY = 256 * 1024;

type Answer = [status: number, content: { result: unknown } | { error: string }];

/** Fails when the port is taken. */
export async function openEndpoint(port: number, token: string, ask: Ask): Promise<Server> {
  const server = createServer(async (request, response) => {
    // A request may break off on its way.
    const answer = await answerTo(request, token, ask).catch(() => null);
    if (!answer) return response.destroy();
    const [status, content] = answer;
    response
      .writeHead(status, {
        "content-type": "application/json; charset=utf-8",
        "cache-control": "no-store",
      })
      .end(JSON.stringify(content));
  });
  await new Promise<void>((resolve, reject) => {
    server.once("error", reject).listen(port, "127.0.0.1", resolve);
  });
  return server;
}

/** null ends the connection without a word. */
async function answerTo(request: IncomingMessage, token: string, ask: Ask): Promise<Answer | null> {
  const { headers, method, url = "" } = request;
  // Every page in the user's browser could reach this port.
  if (headers.origin !== undefined) return [403, { error: "forbidden" }];
  const key = headers.authorization?.replace(/^bearer\s+/i, "") ?? "";
  if (!isSame(key, token)) return [401, { error: "unauthorized" }];
  const [, name] = /^\/v1\/([a-z.]+)$/i.exec(url) ?? [];
  if (!name || method !== "POST") return [404, { error: "not found" }];

  const body = await readText(request);
  if (body === null) return null;
  let params: unknown;
  try {
    params = JSON.parse(body || "{}");
  } catch {
    return [400, { error: "invalid json" }];
  }
  const reply = await ask(name, params);
  if (!("error" in reply)) return [200, { result: reply.result }];
  const { error, code } = reply;
  const isStatus = typeof code === "number" && code >= 400 && code <= 599;
  return [isStatus ? code : 400, { error }];
}

async function readText(request: IncomingMessage): Promise<string | null> {
  let text = "";
  for await (const part of request.setEncoding("utf8")) {
    text += part;
    if (text.length > LONGEST_BODY) return null;
  }
  return text;
}
