// Records that a question calls by their whole names. No word of such a name says anything else: neither is a site with
// a house number an order, nor does the comma in its name part two questions.

import { numbered } from "../../../core/assistant/questions/names.ts";
import { words } from "../../../core/assistant/words/text.ts";
import { canView } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import { customers, seesCustomers, sites } from "./records.ts";

/** Those whose whole names stand in a question. Who has the longest name goes first. */
export function calledIn<One extends { name: string }>(question: string, all: readonly One[]) {
  const said = ` ${words(question).join(" ")} `;
  return all
    .map((one) => ({ ...one, name: words(one.name).join(" ") }))
    .filter(({ name }) => name && said.includes(` ${name} `))
    .sort((a, b) => b.name.length - a.name.length);
}

/** Each with its number, as it may stand in a question instead of the name. A plate alone tells no vehicle. */
function records() {
  const vehicles = (firm().vehicles ?? []).flatMap(({ name, plate }) =>
    plate ? { names: [name, `Fahrzeug-${plate.replaceAll(" ", "-")}`] } : [],
  );
  return [
    ...(canView("sites") ? sites() : []),
    ...(seesCustomers() ? customers() : []),
    ...(canView("fleet") ? vehicles : []),
  ].map(({ names }) => ({ name: names[0] ?? "", number: names.at(-1) ?? "" }));
}

/** "Budget Badsanierung Weingartenstraße 15" is "Budget BS-0009". A single word may have its usual sense. */
export function byNumber(typed: string): string {
  const called = calledIn(typed, records()).filter(({ name }) => name.includes(" "));
  const isOnly = (name: string) => called.filter((one) => one.name === name).length === 1;
  return called
    .filter(({ name }) => isOnly(name))
    .reduce((text, { name, number }) => numbered(text, name, number), typed.replace(LABEL, ""));
}
/** "Baustelle Nr. BS-0009" asks for no telephone. */
const LABEL = /(?<!\p{L})(?:nr\.?|n[°o]\.?|nummer|num[eé]ro|numri) (?=\p{L}{1,3}-\d)/giu;

/** The same the other way round: what is quoted of a question has the names that were typed. */
export const byName = (text: string) =>
  text.replace(CODE, (code) => records().find(({ number }) => number === code)?.name ?? code);
const CODE = /(?<![\p{L}\d-])\p{L}+-[\p{L}\d-]*\d/gu;
