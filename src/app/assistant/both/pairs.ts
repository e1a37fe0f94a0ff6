// "Was schulden uns Faller und Brandner?", "Hat Luan mehr gearbeitet als Marek?": the same question of two.

import { OR } from "../../../core/assistant/questions/compared.ts";
import { has } from "../../../core/assistant/questions/concepts.ts";
import { intent } from "../../../core/assistant/questions/intent/intent.ts";
import { aims } from "../../../core/assistant/questions/intent/intents.ts";
import { pattern } from "../../../core/assistant/questions/patterns.ts";
import type { Answer } from "../answer.ts";
import { vehicleIn } from "../answers/fleet.ts";
import { supplierFor } from "../found/billers.ts";
import { ALSO, type Ask, behind, both, isPair, NAME, named, SMALL } from "./shared.ts";

/**
 * matchAll() throws without the g flag. Both names are captured, and small words may stand before
 * the second: "Faller und für Brandner".
 */
const TWO = new RegExp(`${NAME}(?: ${ALSO}| ${OR}) (?:${SMALL} )*${NAME}`, "giu");

/** "Offene Posten Faller, Seger" */
const BESIDE = new RegExp(`${NAME}, ${NAME}`, "giu");

/**
 * Has no g flag, with which exec() would carry its position over from one question to the next.
 */
const THREE = new RegExp(`${NAME}, ${NAME},? (?:${ALSO}|${OR}) (?:${SMALL} )*${NAME}`, "iu");

/**
 * Puts each name in place of the whole listing and asks again: "Was schulden uns Faller?", then
 * "Was schulden uns Brandner?" Three names are tried first, as the patterns for two would take
 * only two of them.
 */
export function ofTwo(typed: string, ask: Ask): Answer | null {
  const [all = "", ...three] = THREE.exec(typed) ?? [];
  const [one = {}, two = {}, last = {}] = three.map(named);
  // First and last are compared too, or "Faller, Seger und Faller" could pass. The answers are
  // chained from the end: the third behind the second, then these behind the first.
  if (isPair(one, two) && isPair(two, last) && isPair(one, last))
    return three
      .map((name) => ask(typed.replace(all, name)))
      .reduceRight((also, first) => behind(first, also));
  for (const [said, ...names] of [...typed.matchAll(TWO), ...typed.matchAll(BESIDE)]) {
    const [first = {}, second = {}] = names.map(named);
    if (!isPair(first, second) && !areBilled(typed, names) && !areVehicles(names)) continue;
    const [one = "", other = ""] = names.map((name) => typed.replace(said, name));
    return both(ask(one), ask(other));
  }
  return null;
}

/**
 * The lookbehind keeps "mehr" out of the match, so that only " als Marek" is cut from the text.
 */
const THAN = pattern`
  (?<=
    (?<!\p{L})(?:mehr|weniger|länger|plus|moins|ma|më)(?!\p{L}).*
  )\s(?:als|que|se)\s(?:${SMALL} )*${NAME}`;

/**
 * "Hat Luan mehr gearbeitet als Marek?" is asked as "Hat Luan mehr gearbeitet?" and "Hat Marek
 * mehr gearbeitet?"
 */
export function besideAnother(typed: string, ask: Ask): Answer | null {
  const [said = "", name = ""] = THAN.exec(typed) ?? [];
  const other = name && named(name);
  // Without a match other is empty, so no word is found and the result is null.
  const one = typed
    .split(said)[0]
    ?.match(/\p{L}{3,}/gu)
    ?.find((word) => other && isPair(named(word), other));
  if (!one) return null;
  const first = typed.replace(said, "");
  return both(ask(first), ask(first.replace(one, name)));
}

/** "Was haben wir für Diesel und Miete bezahlt?" */
function areBilled(typed: string, names: readonly string[]): boolean {
  const [first, second] = names.map(supplierFor);
  return Boolean(first && second) && first !== second && COSTS.has(intent(typed));
}

const COSTS = aims("bills", "price", "site.budget");

/** "Ist der Transporter oder der Pritschenwagen frei?" */
function areVehicles(names: readonly string[]): boolean {
  const [first, second] = names.map((name) => (has(name, "vehicle") ? vehicleIn(name) : undefined));
  return Boolean(first && second) && first !== second;
}
