// Packs lists of postcodes into the program: node scripts/postcodes.ts de.csv ch.csv
//
// A list has a row for each postcode, in ascending order, with the columns postcode, place, canton (Switzerland only),
// lat and lon. NOTICES.md names where the present ones come from.

import { readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import type { Packed } from "../src/core/sites/geo.ts";
import { ROOT } from "./tools.ts";

/** Lines end behind the next word. */
const LINE = 100;

export function pack(csv: string): Packed {
  const [head = "", ...rows] = csv.trim().split(/\r?\n/);
  const columns = head.split(",");
  const names = new Index();
  const cantons = new Index();
  let last = [0, 0, 0];
  const entries = rows.map((row) => {
    const cells = row.split(",");
    const cell = (name: string) => cells[columns.indexOf(name)] ?? "";
    const hundredths = (name: string) => Math.round(Number(cell(name)) * 100);
    const now = [Number(cell("postcode")), hundredths("lat"), hundredths("lon")];
    const entry = now.map((number, i) => number - (last[i] ?? 0));
    last = now;
    entry.push(names.of(cell("place")));
    if (cell("canton")) entry.push(cantons.of(cell("canton")));
    return entry.map((number) => number.toString(36)).join(",");
  });
  return {
    n: names.text(),
    ...(cantons.text() && { k: cantons.text() }),
    e: entries.join(";"),
  };
}

class Index {
  #places = new Map<string, number>();

  of(word: string): number {
    const place = this.#places.get(word) ?? this.#places.size;
    this.#places.set(word, place);
    return place;
  }

  text(): string {
    return [...this.#places.keys()].join("|");
  }
}

function write(name: string, constant: string, packed: Packed): void {
  const parts = Object.entries(packed).map(([part, text]) => `  ${part}: \`${broken(text)}\`,\n`);
  writeFileSync(
    join(ROOT, `src/core/sites/postcodes/${name}.ts`),
    `// Written by scripts/postcodes.ts.

import type { Packed } from "../geo.ts";

export const ${constant}: Packed = {
${parts.join("")}};
`,
  );
}

/** A backslash at the end of a line joins it to the next one. */
function broken(text: string): string {
  return text.replace(new RegExp(`.{${LINE}}[^|;]*[|;]`, "g"), "$&\\\n");
}

if (import.meta.main) {
  const [de = "", ch = ""] = process.argv.slice(2);
  write("de", "plzData", pack(readFileSync(de, "utf8")));
  write("ch", "plzDataCH", pack(readFileSync(ch, "utf8")));
}
