// Writes one state after another until it is killed. Prints the state it found, then each that is confirmed.

import { writeSync } from "node:fs";
import { flushCompileCache } from "node:module";
import { JsonBytes } from "../../src/core/base/wire.ts";
import { openHost } from "./host.ts";

// Whoever is killed leaves no cache behind otherwise, and the next start takes twice as long.
flushCompileCache();

const BALLAST = "x".repeat(300_000);

const { handlers } = await openHost(process.argv[2] as string);

async function stateOf(key: string): Promise<number> {
  const value = await handlers["store:get"](key);
  return value instanceof JsonBytes ? JSON.parse(Buffer.from(value.bytes).toString()).state : 0;
}

let state = await stateOf("data");
if (state !== (await stateOf("meta"))) throw new Error("Half a write");
while (true) {
  writeSync(1, `${state}\n`);
  state++;
  await handlers["store:putAll"]({ meta: { state }, data: { state, BALLAST } });
}
