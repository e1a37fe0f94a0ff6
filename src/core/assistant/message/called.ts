// Lines that name services of the firm and nothing else: each is a work of its own, whatever else its words may mean.

import { remembered } from "../words/remembered.ts";
import { words } from "../words/text.ts";
import { CALLED, inOneWord, MARKS, withNumbers } from "./marks.ts";
import type { CatalogIndex } from "./position/catalog.ts";

/** "- ", "2. " */
const SIGN = /^\s*(?:[-–*•·]|\d{1,2}[.)])\s+/u;

/** "Laminat verlegen 20 m², Sockelleisten montieren 18 m": its services, or none where it says anything else */
function servicesIn(line: string, { called }: CatalogIndex): readonly string[] {
  const said = line.replace(SIGN, "").replace(MARKS, "").trim();
  const parts = called(said) ? [said] : said.split(/[,;] /);
  // "Laminat verlegen:" above the rooms is a heading.
  return !said.endsWith(":") && parts.every(called) ? parts : [];
}

/** The letter in plain words, with these lines as they were written */
export function withCalled(
  letter: string,
  written: string,
  index: CatalogIndex,
  plain: (line: string) => string,
): string {
  const lines = new Map<string, string>();
  for (const line of written.split("\n")) {
    const services = servicesIn(line, index);
    if (services.length > 0)
      lines.set(
        keyOf(plain(line.replace(SIGN, ""))),
        services.map((service) => CALLED + inOneWord(service)).join("\n"),
      );
  }
  if (lines.size === 0) return letter;
  return letter
    .split("\n")
    .map((line) => lines.get(keyOf(line)) ?? line)
    .join("\n");
}
const keyOf = remembered((line) => words(withNumbers(line.replace(MARKS, ""))).join(" "));

/** "Zuschlag Kleinfläche" is nobody's name. */
export const besidesCalled = (text: string, index: CatalogIndex) =>
  text
    .split("\n")
    .filter((line) => servicesIn(line, index).length === 0)
    .join("\n");
