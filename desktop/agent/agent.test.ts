import { once } from "node:events";
import { existsSync, readFileSync, statSync } from "node:fs";
import { createServer } from "node:http";
import { dirname, join } from "node:path";
import { expect, onTestFinished, test, vi } from "vitest";
import type { AgentRequest } from "../../src/core/channels.ts";
import { openConfig } from "../config.ts";
import { Disk } from "../files.ts";
import { newHome } from "../testing/home.ts";
import { type Agent, createAgent } from "./index.ts";
import { createRelay } from "./relay.ts";

/** Its page answers with what it was asked. */
async function openAgent(port = "0") {
  // A fresh home and config for each agent, so no test finds the key or the open door of another.
  const userData = await newHome();
  const config = await openConfig(new Disk(), join(userData, "config.json"));
  const env = { PELMOR_AGENT_PORT: port };
  // The reply is heard before `send` has returned. That works because the relay enters its waiter
  // before it calls `send`.
  const send = ({ id, method, params }: AgentRequest) => {
    // The parameters of "refuse" come back as the error's code, so a test picks the code with its
    // body.
    if (method === "refuse") agent.hear({ id, error: "Gesperrt", code: params });
    else agent.hear({ id, result: [method, params] });
    return true;
  };
  const agent: Agent = createAgent({ config, env, userData, script: "mcp.js", send });
  onTestFinished(() => agent.close());
  // With nothing stored yet, starting leaves the door shut and writes no access file.
  await agent.start();
  return { ...agent.handlers, file: join(userData, "agent.json") };
}

const accessOf = (file: string) => JSON.parse(readFileSync(file, "utf8"));

type Access = { url: string; token: string };

/**
 * The headers are merged last, so a case replaces just the ones it names. It must write them in
 * lower case: "Authorization" beside "authorization" would be joined into one value by fetch.
 */
async function ask({ url, token }: Access, path: string, init: RequestInit = {}) {
  const response = await fetch(url + path, {
    method: "POST",
    ...init,
    headers: { authorization: `Bearer ${token}`, ...init.headers },
  });
  return [response.status, await response.json()];
}

test("only whoever has the key of today comes in, and no website", async () => {
  const agent = await openAgent();
  expect(await agent["agent:info"]()).toMatchObject({ enabled: false, running: false });
  expect(existsSync(agent.file)).toBe(false);

  expect(await agent["agent:set"](true)).toMatchObject({ enabled: true, running: true });
  const first = accessOf(agent.file);
  // Windows has no such permission bits. The config is checked too, since it stores the same key.
  if (process.platform !== "win32") {
    const config = join(dirname(agent.file), "config.json");
    for (const file of [agent.file, config]) expect(statSync(file).mode & 0o777).toBe(0o600);
  }
  // 24 random bytes make 32 characters in base64url, as each character carries 6 bits.
  expect(first).toEqual({
    url: expect.stringMatching(/^http:\/\/127\.0\.0\.1:\d+$/),
    token: expect.stringMatching(/^[\w-]{32}$/),
    app: "Pelmor",
  });
  const json = { body: '{"query":"Weiß"}' };
  // The endpoint checks origin, key, path and method, then body, so a request with the right key
  // and an origin still gets 403. An empty body counts as {}. fetch resolves "/v1/../config.json"
  // to "/config.json" before sending. A refusal's code becomes the status only from 400 to 599:
  // 423 passes, 200 turns into 400.
  const cases: [path: string, init: RequestInit, status: number, answer: unknown][] = [
    ["/v1/customers.search", json, 200, { result: ["customers.search", { query: "Weiß" }] }],
    ["/v1/status", {}, 200, { result: ["status", {}] }],
    ["/v1/status", { headers: { authorization: first.token } }, 200, { result: ["status", {}] }],
    ["/v1/status", { headers: { origin: "null" } }, 403, { error: "forbidden" }],
    ["/v1/status", { headers: { authorization: "" } }, 401, { error: "unauthorized" }],
    ["/v1/status", { headers: { authorization: "Bearer x" } }, 401, { error: "unauthorized" }],
    ["/v1/status", { method: "GET" }, 404, { error: "not found" }],
    ["/v1/../config.json", {}, 404, { error: "not found" }],
    ["/v1/status", { body: "{" }, 400, { error: "invalid json" }],
    ["/v1/refuse", { body: "423" }, 423, { error: "Gesperrt" }],
    ["/v1/refuse", { body: "200" }, 400, { error: "Gesperrt" }],
  ];
  for (const [path, init, ...answer] of cases) {
    expect(await ask(first, path, init), `${path} ${JSON.stringify(init)}`).toEqual(answer);
  }
  // The two quotation marks bring 262,144 characters to 262,146, just over the limit. The endpoint
  // then drops the connection without an answer, which fetch reports as a failure.
  const tooLong = { body: JSON.stringify("x".repeat(256 * 1024)) };
  await expect(ask(first, "/v1/status", tooLong)).rejects.toThrow("fetch failed");

  await agent["agent:rotate"]();
  const second = accessOf(agent.file);
  // The old key is tried at the new address, because port 0 lets the system pick a port at each
  // restart.
  expect(await ask({ ...second, token: first.token }, "/v1/status")).toMatchObject([401, {}]);
  expect(await ask(second, "/v1/status")).toMatchObject([200, {}]);

  await agent["agent:set"](false);
  expect(existsSync(agent.file)).toBe(false);
  await expect(ask(second, "/v1/status")).rejects.toThrow("fetch failed");
  await agent["agent:set"](true);
  // Opening the door again keeps a key that exists; only rotating replaces it.
  expect(accessOf(agent.file).token).toBe(second.token);
});

test("a taken port is told, and the program goes on", async () => {
  vi.spyOn(console, "error").mockReturnValue();
  const other = createServer().listen(0, "127.0.0.1");
  onTestFinished(() => void other.close());
  // The port is known only once the server listens.
  await once(other, "listening");
  const { port } = other.address() as { port: number };
  const agent = await openAgent(String(port));
  // The user's wish stays stored although the door could not open, and the port told is the one
  // that was tried.
  expect(await agent["agent:set"](true)).toMatchObject({ enabled: true, running: false, port });
});

test("nobody waits for a page that is away or silent, and late replies are nobody's", async () => {
  const away = createRelay(() => false);
  expect(await away.ask("status", {})).toEqual({ error: "Pelmor ist nicht geöffnet.", code: 503 });

  // The clock must be faked before anything is asked, or the relay would start real timers.
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const silent = createRelay(() => true);
  // Both requests are registered at once, with ids 1 and 2, so the reply on the next line already
  // finds its waiter.
  const answers = Promise.all([silent.ask("status", {}), silent.ask("status", {})]);
  silent.hear({ id: 2, result: "second" });
  // Exactly the relay's patience: request 1 gives up here, while the timer of request 2 was
  // cleared by its reply.
  vi.advanceTimersByTime(15_000);
  silent.hear({ id: 1, result: "late" });
  expect(await answers).toEqual([{ error: "Zeitüberschreitung", code: 504 }, { result: "second" }]);
});
