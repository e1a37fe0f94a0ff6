// Measures what has to stay fast, on a firm of real size, and prints ratios that hold on any machine. Each file in
// `scripts/bench` measures one thing; names after the command run these alone.

import { readdirSync } from "node:fs";
import { basename, join } from "node:path";

/** How often something may take as long as what it is compared with, and how often it did. */
export interface Ratio {
  name: string;
  ratio: number;
  limit: number;
}

const FOLDER = join(import.meta.dirname, "bench");

const wanted = process.argv.slice(2);
const names = readdirSync(FOLDER).map((file) => basename(file, ".ts"));
let isFast = true;
for (const name of wanted.length > 0 ? wanted : names) {
  const { bench } = (await import(join(FOLDER, `${name}.ts`))) as { bench(): Promise<Ratio[]> };
  for (const { name, ratio, limit } of await bench()) {
    const isOver = ratio > limit;
    if (isOver) isFast = false;
    console.log(
      `${ratio.toFixed(2).padStart(6)} × of ${limit} ×  ${name}${isOver ? "  too slow" : ""}`,
    );
  }
}
process.exit(isFast ? 0 : 1);
