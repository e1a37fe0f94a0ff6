/*
 * Checks with real timers that debounced calls collapse into the last one; the waits of 20 ms
 * outlast the delay of 5 ms.
 */
import { expect, test } from "vitest";
import { debounce } from "./queue.ts";

test("a debounced call runs once, with the last arguments", async () => {
  const runs: string[] = [];
  const call = debounce((text: string) => runs.push(text), 5);
  call("a");
  call("b");
  await new Promise((done) => setTimeout(done, 20));
  call("c");
  // Drops the pending "c", so only "d" runs.
  call.flush("d");
  call("e");
  call.cancel();
  await new Promise((done) => setTimeout(done, 20));
  expect(runs).toEqual(["b", "d"]);
});
