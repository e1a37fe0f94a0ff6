// Services of the firm's catalog that a question calls by their whole names.

import { conceptsIn, has, isTopic } from "../../../core/assistant/questions/concepts.ts";
import { leftOut } from "../../../core/assistant/questions/leftOut.ts";
import { numbered } from "../../../core/assistant/questions/names.ts";
import { firm } from "../../base/state.ts";
import { calledIn } from "./called.ts";

const called = (question: string) =>
  calledIn(
    question,
    firm().catalog.flatMap((service) =>
      [service.name, service.nameFr ?? ""].map((name) => ({ name, service })),
    ),
  )[0];

export const serviceCalled = (question: string) => called(question)?.service;

/** "Was kostet Transporter / Pritsche?" and "Fertigparkett", but not "Wo ist der Transporter?" */
export function asksForService(question: string): boolean {
  const { name = "" } = called(question) ?? {};
  if (!name) return false;
  const rest = numbered(question, name, " ");
  // "Arbeitsstunde" alone asks for the hours of all.
  if (!/\p{L}/u.test(rest)) return name.includes(" ") || ![...conceptsIn(name)].some(isTopic);
  const isOther = [...conceptsIn(rest)].some((one) => isTopic(one) && one !== "price");
  return has(rest, "price") && !isOther && leftOut(rest, "").length === 0;
}
