// Services of the firm's catalog that a question calls by their whole names.

import { conceptsIn, has, isTopic } from "../../../core/assistant/questions/concepts.ts";
import { leftOut } from "../../../core/assistant/questions/leftOut.ts";
import { norm } from "../../../core/assistant/words/text.ts";
import type { CatalogItem } from "../../../core/sales/service.ts";
import { firm } from "../../base/state.ts";

/** The one with the longest name, and the question without it. */
function calledIn(question: string) {
  const said = ` ${norm(question)} `;
  let [service, called]: [CatalogItem | undefined, string] = [undefined, ""];
  for (const each of firm().catalog)
    for (const name of [norm(each.name), norm(each.nameFr)])
      if (name.length > called.length && said.includes(` ${name} `))
        [service, called] = [each, name];
  return service && { service, called, rest: said.replace(called, " ") };
}

export const serviceCalled = (question: string) => calledIn(question)?.service;

/** "Was kostet Transporter / Pritsche?" and "Fertigparkett", but not "Wo ist der Transporter?" */
export function asksForService(question: string): boolean {
  const { called = "", rest = "" } = calledIn(question) ?? {};
  if (!called) return false;
  // "Arbeitsstunde" alone asks for the hours of all.
  if (!rest.trim()) return called.includes(" ") || ![...conceptsIn(called)].some(isTopic);
  const isOther = [...conceptsIn(rest)].some((one) => isTopic(one) && one !== "price");
  return has(rest, "price") && !isOther && leftOut(rest, "").length === 0;
}
