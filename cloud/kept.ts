// The service of `npm start -- --cloud`: always at the same address, and what it knew is there again next time.

import { mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { dirname } from "node:path";
import { deserialize, serialize } from "node:v8";
import { startCloud } from "./index.ts";
import type { State } from "./state.ts";

const PORT = 8787;

export async function startKeptCloud(file: string): Promise<string> {
  const { address, state } = await startCloud({ port: PORT, state: readState(file) });
  process.once("exit", () => {
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, serialize(state));
  });
  return address;
}

function readState(file: string): State | undefined {
  try {
    return deserialize(readFileSync(file));
  } catch {
    // The first time there is none.
    return undefined;
  }
}
