// Types of every layer, format and lint.

import { ROOT, runTool } from "./tools.ts";

const LAYERS = ["src/core", "src", "desktop", "cloud", "cloud/customer", "."];

export function check(): boolean {
  // Results are collected before they are combined in the return, so a failed layer doesn't keep
  // the rest from running.
  const types = LAYERS.map((layer) => runTool("typescript/bin/tsc", ["-p", layer]));
  const style = runTool("@biomejs/biome/bin/biome", ["check", ROOT]);
  return style && types.every(Boolean);
}

if (import.meta.main) process.exit(check() ? 0 : 1);
