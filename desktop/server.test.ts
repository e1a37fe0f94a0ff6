/*
 * Runs the page server on a local port with three stub channels and sends it requests over plain
 * HTTP, as the page would. All tests share one server, which remembers the pages it has met, so
 * their order matters. The earlier ones write as page "first"; the last one brings in "second",
 * after which "first" is turned away.
 */
import { once } from "node:events";
import { type IncomingMessage, request } from "node:http";
import { buffer } from "node:stream/consumers";
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { pack, unpack } from "../src/core/base/wire.ts";
import type { Channels } from "../src/core/channels.ts";
import { Failure } from "../src/core/failures.ts";
import { type PageServer, servePage } from "./server.ts";

const handlers = {
  "file:exists": async (path: string) => path === "a",
  "file:read": async () => Buffer.from([1, 2]),
  "root:open": async () => {
    throw new Failure("file:path");
  },
} as unknown as Channels;
const onNewPage = vi.fn();

let server: PageServer;
beforeAll(async () => {
  server = await servePage(handlers, onNewPage);
});
afterAll(() => server.close());

/**
 * Headers given by a test replace the usual ones. The address ends in a slash, so the name of the
 * page becomes the last part of the path.
 */
async function post(
  letter: unknown,
  { page = "first", address = server.address, ...headers }: Record<string, string> = {},
) {
  const sent = request(address + page, { method: "POST", headers: { origin: "null", ...headers } });
  const body = new Uint8Array(Buffer.concat(pack<never>(letter)));
  // The server sizes its buffer for the body by this header.
  sent.setHeader("content-length", body.length).end(body);
  const [response] = (await once(sent, "response")) as [IncomingMessage];
  return { status: response.statusCode, answer: unpack(new Uint8Array(await buffer(response))) };
}

const isThere = { channel: "file:exists", args: ["a"] };

test("answers the page", async () => {
  const answers = [isThere, { channel: "file:read", args: [] }, { channel: "root:open", args: [] }];
  // A Buffer arrives as a plain Uint8Array, and a thrown Failure as its code with the words for
  // it.
  expect(await Promise.all(answers.map(async (letter) => (await post(letter)).answer))).toEqual([
    { value: true },
    { value: new Uint8Array([1, 2]) },
    { error: { code: "file:path", detail: "", message: "Ungültiger Pfad" } },
  ]);
});

test("has only the channels of the table", async () => {
  // The server logs errors that have no code of their own, which is expected here.
  vi.spyOn(console, "error").mockReturnValue();
  // Every plain object inherits the last two names, so a simple look into the table would find
  // them.
  for (const channel of ["file:missing", "toString", "__proto__"]) {
    expect((await post({ channel, args: [] })).answer).toHaveProperty("error");
  }
});

/**
 * Changes only the last character of the secret: "x/" becomes "A/", and "A/" becomes "B/", so it
 * differs for certain and keeps its length.
 */
const wrongSecret = (address: string) =>
  address.replace(/.\/$/, (end) => (end[0] === "A" ? "B/" : "A/"));
/**
 * The options are functions because this table is built before beforeAll has started the server
 * and given it an address. Origin and host are checked ahead of the secret, hence 403 before 401.
 */
const strangers: [who: string, request: () => Record<string, string>, status: number][] = [
  ["a website", () => ({ origin: "https://example.org" }), 403],
  ["a website under a name that leads here", () => ({ host: "example.org" }), 403],
  ["a program without origin", () => ({ origin: "" }), 403],
  ["another page from disk", () => ({ address: new URL("/", server.address).href }), 401],
  ["another page that guesses", () => ({ address: wrongSecret(server.address) }), 401],
];
for (const [who, options, status] of strangers) {
  test(`refuses ${who}`, async () => {
    expect(await post(isThere, options())).toMatchObject({
      status,
      answer: { error: { message: /./ } },
    });
  });
}

test("a page that was loaded anew silences the one before", async () => {
  // Forgets the call that "first" caused in the tests before.
  onNewPage.mockClear();
  expect((await post(isThere, { page: "second" })).status).toBe(200);
  // Works only because "first" is known by now; run alone, this test would see it accepted as a
  // new page.
  expect(await post(isThere, { page: "first" })).toMatchObject({ status: 410 });
  expect((await post(isThere, { page: "second" })).status).toBe(200);
  expect(onNewPage).toHaveBeenCalledTimes(1);
});
