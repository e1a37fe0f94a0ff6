/*
 * Checks which code and words a failed request ends with, over real connections to local servers.
 * The first test talks to the cloud service itself, the next two to tiny servers that fall silent
 * or answer with an error status. A table at the end checks which addresses may go without
 * encryption. Each server is closed through `onTestFinished`, so also after a failed expectation.
 */
import { once } from "node:events";
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { expect, onTestFinished, test, vi } from "vitest";
import { startCloud } from "../../../cloud/index.ts";
import { isSafeAddress } from "../../core/cloud/account.ts";
import { api, request, textOf } from "./request.ts";

test("what goes wrong with the service has a code, and its own words", async () => {
  const cloud = await startCloud();
  onTestFinished(cloud.close);
  const { address, trouble } = cloud;
  const body = { email: "a@example.org", authKey: "key", firm: "Muster" };
  const { token } = (await api(`${address}/`, "POST", "/v1/accounts", { body })) as {
    token: string;
  };
  const file = { token, body: new Uint8Array(3) };

  // The same account a second time: the detail is the sentence of the service, not one made here.
  const again = api(address, "POST", "/v1/accounts", { body });
  await expect(again).rejects.toMatchObject({
    code: "cloud:taken",
    detail: "Dieses Konto gibt es schon.",
  });
  await expect(api(address, "GET", "/v1/backups")).rejects.toMatchObject({ code: "cloud:login" });
  const missing = api(address, "GET", "/v1/sync/c/snapshot", { token });
  await expect(missing).rejects.toMatchObject({ code: "cloud:missing" });
  // `trouble` changes the running service and stays set, so the ordinary refusals come before it.
  trouble.isFull = true;
  const full = api(address, "PUT", "/v1/sync/c/files/f", file);
  await expect(full).rejects.toMatchObject({ code: "cloud:full" });
  trouble.loses = "answers";
  await expect(api(address, "GET", "/v1/sync", { token })).rejects.toMatchObject({
    code: "cloud:away",
  });
});

test("a connection that falls silent in the middle of an answer ends", async () => {
  // The headers go out but the answer never ends, so `request` resolves while its text stays
  // pending.
  const server = createServer((_, response) => response.flushHeaders()).listen(0, "127.0.0.1");
  await once(server, "listening");
  // Only these two are faked, and only once the server listens; the connection itself still needs
  // real time.
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  onTestFinished(() => {
    vi.useRealTimers();
    // `close` alone would wait for the silent connection.
    server.close().closeAllConnections();
  });
  const address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  // The text is not awaited here, or the test would hang before the clock is moved.
  const text = textOf(await request(address, "GET", "/"));
  // Exactly the patience that `request` set anew when the headers came.
  vi.advanceTimersByTime(60_000);
  await expect(text).rejects.toMatchObject({ code: "cloud:away" });
});

test("whoever stands before the service may not reach it, and the service may be busy", async () => {
  // The page of a gateway has no `error` to quote and counts as away; the JSON has one and counts
  // as busy.
  const answers = [
    [502, "<h1>Bad Gateway</h1>"],
    [503, '{ "error": "Wartung bis 14 Uhr" }'],
  ] as const;
  const server = createServer((_, response) => {
    // `asked` is declared further down, which works because no request comes before that line has
    // run.
    const [status, body] = answers[asked++] ?? [200, ""];
    response.writeHead(status).end(body);
  }).listen(0, "127.0.0.1");
  let asked = 0;
  await once(server, "listening");
  onTestFinished(() => void server.close().closeAllConnections());
  const address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  await expect(api(address, "GET", "/")).rejects.toMatchObject({ code: "cloud:away", detail: "" });
  await expect(api(address, "GET", "/")).rejects.toMatchObject({
    code: "cloud:busy",
    detail: "Wartung bis 14 Uhr",
  });
});

/**
 * The refused ones include a name that only begins like a private address, one just past a private
 * range, and `localhost` as a mere user name.
 */
const addresses: [address: string, isSafe: boolean][] = [
  ["https://cloud.example.org", true],
  ["http://localhost:8787", true],
  ["http://192.168.1.20:8080/pelmor", true],
  ["http://[fd12:3456::1]:80", true],
  ["http://cloud.example.org", false],
  ["http://10.0.0.1.example.org", false],
  ["http://172.32.0.1", false],
  ["http://localhost@example.org", false],
  ["cloud.example.org", false],
  ["", false],
];

test.each(addresses)("unencrypted only within the firm: %s", (address, isSafe) => {
  expect(isSafeAddress(address)).toBe(isSafe);
});
