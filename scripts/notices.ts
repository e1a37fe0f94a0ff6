// What the program owes to others: NOTICES.md with the whole licence texts below, to travel with every copy.

import { readdirSync, readFileSync } from "node:fs";
import { basename, join } from "node:path";
import { ROOT } from "./tools.ts";

const read = (...path: string[]) => readFileSync(join(ROOT, ...path), "utf8").trim();

export function notices(): string {
  const licences = Object.keys(dependencies())
    .flatMap(licencesOf)
    .map((file) => `${file}\n\n${read("node_modules", file)}`);
  return `${[read("NOTICES.md"), ...licences].join(`\n\n${"=".repeat(78)}\n\n`)}\n`;
}

export function dependencies(): Record<string, string> {
  return JSON.parse(read("package.json")).dependencies;
}

/** Fonts and programs within a package have licences of their own. */
function licencesOf(name: string): string[] {
  return readdirSync(join(ROOT, "node_modules", name), { recursive: true, encoding: "utf8" })
    .filter((file) => /^(licen[cs]e|notice)/i.test(basename(file)))
    .map((file) => `${name}/${file.replaceAll("\\", "/")}`)
    .sort();
}
