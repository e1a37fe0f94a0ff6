// Inside `src/app` each room takes only from those before it. A later one joins through a list that the earlier one
// offers.

import { readFileSync } from "node:fs";
import { glob } from "node:fs/promises";
import { dirname, join, relative, sep } from "node:path";
import { expect, test } from "vitest";
import { ROOT } from "./tools.ts";

/**
 * The place in the list is the rank: `sales` (7) may import from `base` (1), but not the other way
 * round. The inner arrays only group names; spreading makes the list flat.
 */
const ROOMS = [
  ...["texts", "base", "ui"],
  "data",
  "frame",
  ...["files", "mail"],
  "sales",
  ...["staff", "sites", "bills", "fleet", "cloud", "assistant"],
  ...["overview", "help", "settings", "start"],
];
const APP = join(ROOT, "src", "app");

/**
 * The first folder below `src/app` decides. An unlisted folder, or a file directly in `src/app`,
 * gives -1.
 */
function roomOf(file: string): number {
  const [room = ""] = relative(APP, file).split(sep);
  return ROOMS.indexOf(room);
}

test("no room of the page takes from a later one", async () => {
  const faults: string[] = [];
  for await (const name of glob("**/*.{ts,tsx}", { cwd: APP })) {
    const file = join(APP, name);
    const text = readFileSync(file, "utf8");
    const room = roomOf(file);
    if (room < 0) faults.push(`${name} stands in no room`);
    // Only paths that start with a dot count, so packages are skipped. `[^;"]*` also crosses line
    // breaks, which long import lists need.
    for (const [, to = ""] of text.matchAll(/^(?:import|export)[^;"]*"(\.[^"]+)"/gm)) {
      const target = join(dirname(file), to);
      if (target.startsWith(APP) && roomOf(target) > room) faults.push(`${name} takes from ${to}`);
    }
  }
  expect(faults).toEqual([]);
});
