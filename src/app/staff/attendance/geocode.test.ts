/*
 * Tests the address search with a stubbed fetch and fake timers, so no request goes out and the
 * pauses between searches take no real time. A test sets the answer, starts its search, lets the
 * timers run and only then awaits the result. That order is needed: a search may be waiting for
 * its turn, and the wait ends only when the fake clock moves.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { codeOf } from "../../../core/failures.ts";
import { geocode } from "./geocode.ts";

/** The times at which requests left, in milliseconds since the first. */
let left: number[];
/**
 * The stub reads it at each call, so a test can replace it after beforeEach has set the empty
 * list.
 */
let answer: () => Promise<Response>;

beforeEach(() => {
  vi.useFakeTimers();
  left = [];
  answer = async () => Response.json([]);
  vi.stubGlobal("fetch", (_: string) => {
    left.push(performance.now());
    return answer();
  });
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test("searches wait for each other, however many come at once", async () => {
  const searches = Promise.all([geocode("a"), geocode("b"), geocode("c")]);
  await vi.runAllTimersAsync();
  await searches;
  // The geocoder keeps its next free time across tests, so the first request need not leave at
  // zero. Times are therefore measured from the first one.
  const [first = 0] = left;
  expect(left.map((time) => time - first)).toEqual([0, 1100, 2200]);
});

// Digits are rounded to six places, so 47.37688651 becomes 47.376887. The place at 0, 0, the one
// without coordinates and the null entry all drop out.
test("only places that lie somewhere are found", async () => {
  answer = async () =>
    Response.json([
      { lat: "47.37688651", lon: "8.5416941", display_name: "Bahnhofstrasse 1, Zürich" },
      { lat: "0", lon: "0", display_name: "Nirgends" },
      { display_name: "Ohne Ort" },
      null,
    ]);
  const search = geocode("Bahnhofstrasse 1");
  await vi.runAllTimersAsync();
  expect(await search).toEqual([
    { lat: 47.376887, lon: 8.541694, name: "Bahnhofstrasse 1, Zürich" },
  ]);
});

// The third case answers with status 200 but no JSON, so it passes the status check and fails
// while the body is read.
test.each<[name: string, answer: () => Promise<Response>, code: string]>([
  ["busy", async () => new Response("", { status: 429 }), "address:http"],
  ["away", () => Promise.reject(new TypeError("Failed to fetch")), "address:away"],
  ["a page of a hotel's network", async () => new Response("<html>"), "address:away"],
])("what went wrong has words: %s", async (_, given, code) => {
  answer = given;
  // The catch is attached before the timers run; otherwise the search could reject while nobody
  // handles it.
  const search = geocode("a").catch(codeOf);
  await vi.runAllTimersAsync();
  expect(await search).toBe(code);
});
