// Records that a question calls by their whole names. No word of such a name says anything else: neither is a site with
// a house number an order, nor does the comma in its name part two questions.

import { has } from "../../../core/assistant/questions/concepts.ts";
import { numbered } from "../../../core/assistant/questions/names.ts";
import { words } from "../../../core/assistant/words/text.ts";
import { literal } from "../../../core/base/text.ts";
import { canView } from "../../base/roles.ts";
import { firm } from "../../base/state.ts";
import { docNamed, numberIn } from "./papers.ts";
import { bare, customers, seesCustomers, sites } from "./records.ts";

/** Those whose whole names stand in a question. Who has the longest name goes first. */
export function calledIn<One extends { name: string }>(question: string, all: readonly One[]) {
  const said = ` ${words(question).join(" ")} `;
  return all
    .map((one) => ({ ...one, name: words(one.name).join(" ") }))
    .filter(({ name }) => name && said.includes(` ${name} `))
    .sort((a, b) => b.name.length - a.name.length);
}

/** Each with its code, as it may stand in a question instead of the name. A plate alone tells no vehicle. */
function records() {
  const vehicles = (firm().vehicles ?? []).flatMap(({ name, plate }) =>
    plate ? { names: [name, `Fahrzeug-${plate.replaceAll(" ", "-")}`] } : [],
  );
  return [
    ...(canView("sites") ? sites() : []),
    ...(seesCustomers() ? customers() : []),
    ...(canView("fleet") ? vehicles : []),
  ].map(({ names }) => ({ name: names[0] ?? "", code: names.at(-1) ?? "" }));
}

/** "Offene Rechnungen K1004", but "Rechnung 2026-0004" is that invoice. */
function withCodes(typed: string): string {
  if (!/\d/.test(typed)) return typed;
  const buyers = seesCustomers() ? coded(firm().customers, customers()) : [];
  const places = canView("sites") ? coded(firm().sites, sites()) : [];
  // A site and a customer may have one number.
  const all = has(typed, "site") ? [...places, ...buyers] : [...buyers, ...places];
  const text = bare(typed);
  const paper = docNamed(typed) && numberIn(typed);
  return all
    .filter(({ number }) => /\d/.test(number) && /\D/.test(number) && text.includes(bare(number)))
    .reduce(
      (said, { number, code }) =>
        said.replace(asWritten(number), (own) => (own === paper ? own : code)),
      typed,
    );
}
const coded = (
  list: readonly { number: string }[],
  called: readonly { names: readonly (string | undefined)[] }[],
) => list.map(({ number }, i) => ({ number, code: called[i]?.names.at(-1) ?? "" }));

/** "K1004" is "K-1004", too, but "2026/21" is only that. "Il y a 112 jours" names no A112. */
function asWritten(number: string): RegExp {
  const link = /^\p{L}{2}/u.test(number) ? "[-–/. ]?" : "[-–/.]?";
  const own = /\p{L}/u.test(number) ? number.match(/\p{L}+|\d+/gu)?.join(link) : literal(number);
  return new RegExp(`(?<![\\p{L}\\d]|[\\p{L}\\d][-–/.])${own}(?![\\p{L}\\d]|[-–/.,]\\d)`, "giu");
}

/** "Budget Badsanierung Weingartenstraße 15" is "Budget BS-0009". A single word may have its usual sense. */
export function byNumber(typed: string): string {
  const called = calledIn(typed, records()).filter(({ name }) => name.includes(" "));
  const isOnly = (name: string) => called.filter((one) => one.name === name).length === 1;
  const text = called
    .filter(({ name }) => isOnly(name))
    .reduce((said, { name, code }) => numbered(said, name, code), typed.replace(LABEL, ""));
  return withCodes(text);
}
/** "Baustelle Nr. BS-0009" asks for no telephone. */
const LABEL = /(?<!\p{L})(?:nr\.?|n[°o]\.?|nummer|num[eé]ro|numri) (?=\p{L}{1,3}-\d)/giu;

/** The same the other way round: what is quoted of a question has the names that were typed. */
export const byName = (text: string) =>
  text.replace(CODE, (said) => records().find(({ code }) => code === said)?.name ?? said);
const CODE = /(?<![\p{L}\d-])\p{L}+-[\p{L}\d-]*\d/gu;
