// Reads a customer's message of 40 lines against 2,000 services and 3,000 customers, after each of its changes.

import { library } from "../../src/core/assistant/library/index.ts";
import { read } from "../../src/core/assistant/message/draft.ts";
import { emptyData, seedItem } from "../../src/core/data/index.ts";
import type { Ratio } from "../bench.ts";
import { fillFirm } from "../firm.ts";

const READING = 100;
const SERVICES = 2000;
const LINES = 40;
const CHANGES = 20;
const ROUNDS = 5;

export async function bench(): Promise<Ratio[]> {
  const data = fillFirm(emptyData("bau"));
  const services = library();
  const serviceAt = (i: number) => services[i % services.length]?.de ?? "";
  // Counts on from the catalog that fillFirm made until 2,000 services are there. The names of the
  // library repeat once i passes its length, so the number at the end keeps them apart.
  for (let i = data.catalog.length; i < SERVICES; i++) {
    const name = `${serviceAt(i)} Ausführung ${i}`;
    data.catalog.push(seedItem([name, "", "m²", 10, "arbeit", "Sonstiges"]));
  }
  const lines = Array.from(
    { length: LINES },
    (_, i) => `- ${serviceAt(i * 3)} im Flur, ${i + 5} m²`,
  );
  // Not timed, so that the rounds below measure only reads that follow a change.
  read(data, lines.join("\n"));

  let longest = 0;
  for (let change = 0; change < CHANGES; change++) {
    // Other programs on the machine only ever add to it.
    const times = Array.from({ length: ROUNDS }, (_, round) => {
      lines[change] = `- ${serviceAt(change * 5)} im Keller ${change + 8 + round} m²`;
      const start = performance.now();
      read(data, lines.join("\n"));
      return performance.now() - start;
    });
    // The quietest round stands for a change, and the slowest change for the result.
    longest = Math.max(longest, Math.min(...times));
  }
  return [{ name: "reading a changed message, of 100 ms", ratio: longest / READING, limit: 1 }];
}
