/*
 * Starts the small cloud on a free port and talks to it over real HTTP, once to see that firms
 * share within themselves and stay apart, once to see its failures. `openCloud` gives each test
 * its own service, closed at the end, with one account signed in. The token is shared state: after
 * another `signIn`, `ask` speaks for the new account.
 */
import { expect, onTestFinished, test } from "vitest";
import { startCloud } from "./index.ts";

async function openCloud() {
  const cloud = await startCloud();
  onTestFinished(cloud.close);
  let token = "";
  const ask = async (method: string, path: string, body?: unknown) => {
    const response = await fetch(`${cloud.address}${path}`, {
      method,
      headers: { authorization: `Bearer ${token}` },
      body: JSON.stringify(body),
    });
    return { status: response.status, ...(await response.json()) };
  };
  const signIn = async (email: string) => {
    ({ token } = await ask("POST", "/v1/accounts", { email, authKey: "key", firm: "Muster" }));
  };
  await signIn("a@example.org");
  return { cloud, ask, signIn };
}

const sealed = { iv: "iv", ct: "ct" };

test("computers of one firm share a log and numbers, and no other firm reads them", async () => {
  const { ask, signIn } = await openCloud();
  const items = Array(150).fill(sealed);
  expect(await ask("POST", "/v1/sync/c/ops", { dev: "a", items })).toMatchObject({ last: 150 });
  const rest = await ask("GET", "/v1/sync/c/ops?after=100");
  // Entries 101 to 150 remain, fewer than one answer may hold, so `more` is false.
  expect(rest).toMatchObject({ more: false, last: 150, items: { length: 50, 0: { seq: 101 } } });
  const numbers = (min: number) => {
    return ask("POST", "/v1/sync/c/numbers", { key: "r", min, count: 3 });
  };
  expect(await numbers(10)).toMatchObject({ from: 10, to: 12 });
  // The counter stands at 12, so the lower `min` has no effect and 13 comes next.
  expect(await numbers(1)).toMatchObject({ from: 13, to: 15 });
  await signIn("b@example.org");
  expect(await ask("GET", "/v1/sync/c/ops?after=0")).toMatchObject({ status: 404 });
  expect(await ask("GET", "/v1/sync")).toMatchObject({ items: [] });
});

test("it loses connections, runs full and forgets", async () => {
  const { cloud, ask } = await openCloud();
  const add = () => ask("POST", "/v1/sync/c/ops", { dev: "a", items: [sealed] });
  cloud.trouble.loses = "requests";
  await expect(add()).rejects.toThrow();
  cloud.trouble.loses = "answers";
  await expect(add()).rejects.toThrow();
  cloud.trouble.loses = "";
  // The lost request left nothing behind, the lost answer left its entry; this one is the second.
  expect(await add()).toMatchObject({ last: 2 });
  cloud.trouble.isFull = true;
  expect(await add()).toMatchObject({ status: 507, code: "full" });
  cloud.forget("sessions");
  // The service is still full, but it checks the session first.
  expect(await add()).toMatchObject({ status: 401 });
});
